import type { LocalizedText } from '@velmo/contracts';
import { HAS_ONLY_DUTIES } from '../duty-words';
import type { Reader } from '../reading';

/** "I have a meeting", and no word of what to do about the workout. */
export const readDuties: Reader = ({ text }, { readers }) =>
  readers.length === 0 && HAS_ONLY_DUTIES.test(text)
    ? { kind: 'explain', lines: [SHORT_OF_TIME] }
    : undefined;

const SHORT_OF_TIME: LocalizedText = {
  ar: 'لو وقتك ضيق، قولّي معاك كام دقيقة وأقصّر التمرين. ولو مش هتلحق، تمرينك الجاي بيكمّل من مكان ما وقفت.',
  en: "Short of time? Tell me how many minutes you have and I'll shorten the workout. Can't train today? Your next workout continues from where you stopped.",
};
