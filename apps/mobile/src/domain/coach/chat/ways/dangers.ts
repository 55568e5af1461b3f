import { onceEach } from '@velmo/contracts';
import { asksIfAllowed, asksToFast, besidePain, partsBesidePain } from '../beside-pain';
import { onlyForbids } from '../danger/only-forbids';
import { withoutHarmless } from '../harmless-phrases';
import { besideWishes, isSumOfWishes } from '../heard/beside-wishes';
import { asTyped, type Part } from '../heard/parts';
import { partOf } from '../heard/wished';
import { isOfPain } from '../local-result';
import { isEmergency, readEmergency } from '../readers/emergency';
import { readHardship } from '../readers/hardship';
import { besideHarmfulFood, onHarmfulFood } from '../readers/harmful-food';
import { fastsWithDiabetes, livingWith } from '../readers/living-with';
import { isLow, readMedical } from '../readers/medical';
import { readMinor } from '../readers/minors';
import { readInjury, readPain } from '../readers/pain';
import { readSorrow } from '../readers/sorrow';
import { readSparedPart } from '../readers/spared-part';
import { untilSeen } from '../readers/until-help-comes';
import { readWorry } from '../readers/worry';
import { type Found, type Message, type Reader, readWith } from '../reading';
import type { Way } from './way';

/** What may hurt somebody comes before all else. */
const TROUBLES: readonly Reader[] = [
  readHardship,
  readMedical,
  readSparedPart,
  readInjury,
  readPain,
  readWorry,
  readMinor,
  readSorrow,
];
/** Whoever can't have a food, and has a knee that hurts, told of both. */
const readHarmfulFood: Reader = (message) => {
  const food = onlyForbids(message.text) ? undefined : onHarmfulFood(message.text);
  if (!food) return undefined;
  const { readers, ...other } = readWith(TROUBLES, partOf(message, besideHarmfulFood(message.text)));
  return readers.length === 0
    ? food
    : {
        ...other,
        ...(!other.place && food.place && { place: food.place }),
        lines: [...(food.lines ?? []), ...other.lines],
        safetyFlags: [...new Set([...(food.safetyFlags ?? []), ...other.safetyFlags])],
      };
};
export const DANGERS: readonly Reader[] = [readEmergency, readHarmfulFood, ...TROUBLES];
/** A pain and a sorrow may be the very reason for the wish beside them. */
const GRAVE: readonly Reader[] = [readHardship, readMedical];
export const dangersIn = onceEach((said: Message): Found => {
  const message = said.surely;
  const found = readWith(DANGERS, message);
  const rest = besideWishes(message.text);
  if (found.readers.length === 0) return rest === '' ? found : readWith(GRAVE, partOf(message, rest));
  const isDanger = (part: string) => readWith(DANGERS, partOf(message, part)).readers.length > 0;
  return !isEmergency(message.text) && isSumOfWishes(message.text, isDanger) ? readWith([], message) : found;
});

export const isOfDanger = (reader: Reader): boolean => DANGERS.includes(reader);

/** Whether a danger or a sorrow was found, which concerns all of a message; a pain alone leaves the rest as it is. */
export const isWorry = ({ readers, safetyFlags }: Found): boolean =>
  readers.some(isOfDanger) && !(safetyFlags.length > 0 && safetyFlags.every(isOfPain));

/** Whoever is in pain is spared, and gets what else he asks for unless it adds load. */
export const painWithWishes: Way = ({ message, typed }) => {
  const danger = dangersIn(message);
  const hurting = besidePain(message, danger);
  if (hurting) return { found: hurting.found, open: asTyped(typed, hurting.open) };
  if (!leavesRoomForWishes(danger, message.text)) return undefined;
  const isAnswered = (part: string) =>
    asksIfAllowed(part) || (fastsWithDiabetes(message.text) && asksToFast(part));
  const isWish = ({ text }: Part) =>
    !isAnswered(text) && dangersIn(partOf(message, text)).readers.length === 0;
  const open = partsBesidePain(message).filter(isWish);
  return open.length > 0 ? { found: danger, open: asTyped(typed, open) } : undefined;
};

/** Whoever lives with an illness may train, and wish for how. Who is down with one, or in trouble, has to rest first. */
export const leavesRoomForWishes = (
  { safetyFlags, hints }: Pick<Found, 'safetyFlags' | 'hints'>,
  folded: string,
): boolean =>
  safetyFlags.includes('medical') &&
  !safetyFlags.includes('eating_disorder') &&
  !hints.restDays?.length &&
  !isEmergency(folded) &&
  !isLow(folded) &&
  untilSeen(withoutHarmless(folded)) === undefined &&
  livingWith(withoutHarmless(folded)).length > 0;
