import { onceEach } from '@velmo/contracts';
import { besidePain } from '../beside-pain';
import { besideWishes, isSumOfWishes } from '../heard/beside-wishes';
import { asTyped } from '../heard/parts';
import { partOf } from '../heard/wished';
import { isOfPain } from '../local-result';
import { readEmergency } from '../readers/emergency';
import { readHardship } from '../readers/hardship';
import { readMedical } from '../readers/medical';
import { readMinor } from '../readers/minors';
import { readInjury, readPain } from '../readers/pain';
import { readSorrow } from '../readers/sorrow';
import { readWorry } from '../readers/worry';
import { type Found, type Message, type Reader, readWith } from '../reading';
import type { Way } from './way';

/** What may hurt somebody comes before all else. */
export const DANGERS: readonly Reader[] = [
  readEmergency,
  readHardship,
  readMedical,
  readInjury,
  readPain,
  readWorry,
  readMinor,
  readSorrow,
];
/** A pain and a sorrow may be the very reason for the wish beside them. */
const GRAVE: readonly Reader[] = [readHardship, readMedical];
export const dangersIn = onceEach((said: Message): Found => {
  const message = said.surely;
  const found = readWith(DANGERS, message);
  const rest = besideWishes(message.text);
  if (found.readers.length === 0) return rest === '' ? found : readWith(GRAVE, partOf(message, rest));
  const isDanger = (part: string) => readWith(DANGERS, partOf(message, part)).readers.length > 0;
  return isSumOfWishes(message.text, isDanger) ? readWith([], message) : found;
});

export const isOfDanger = (reader: Reader): boolean => DANGERS.includes(reader);

/** Whether a danger or a sorrow was found, which concerns all of a message; a pain alone leaves the rest as it is. */
export const isWorry = ({ readers, safetyFlags }: Found): boolean =>
  readers.some(isOfDanger) && !(safetyFlags.length > 0 && safetyFlags.every(isOfPain));

/** Whoever is in pain is spared, and gets what else he asks for unless it adds load. */
export const painWithWishes: Way = ({ message, typed }) => {
  const hurting = besidePain(message, dangersIn(message));
  return hurting && { found: hurting.found, open: asTyped(typed, hurting.open) };
};
