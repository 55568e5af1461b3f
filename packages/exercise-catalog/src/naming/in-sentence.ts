import type { LocalizedText } from '@velmo/contracts';

/** Words that English writes with a capital wherever they stand: peoples, places and who a lift is named after. */
const PROPER =
  /^(?:American|Arnold|Australian|Bosu|Bulgarian|Copenhagen|Cossack|Cuban|German|Hindu|Japanese|Jefferson|Korean|Maltese|Meadows|Nordic|Olympic|Pendlay|Roman|Romanian|Russian|Smith|Superman|Tate|Turkish|Zottman)\b/;

/** A name as it stands within a sentence: "your barbell squat", but "your Romanian deadlift" and "your T-bar row". */
export const inSentence = ({ ar, en }: LocalizedText): LocalizedText => ({
  ar,
  en: /^[A-Z][a-z]/.test(en) && !PROPER.test(en) ? en.charAt(0).toLowerCase() + en.slice(1) : en,
});
