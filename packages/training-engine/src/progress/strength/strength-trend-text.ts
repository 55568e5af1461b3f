/*
 * Turns the status of a trend into the message for it, in Arabic and English. The rising and
 * falling texts take the percent, and the rising one alone takes the range. The wording tells the
 * direction, so the percent has to come without its sign.
 */
import type { LocalizedText } from '@velmo/contracts';
import { arNum } from '../../basics/numbers';
import type { KgRange } from './strength-outlook';

type Status = 'rising' | 'falling' | 'flat' | 'tooLittleData';

/** What a trend means, by how many percent it goes up or down a week, and where that may lead. */
export function strengthTrendText(
  status: Status,
  percent = 0,
  [lowKg, highKg]: KgRange = [0, 0],
): LocalizedText {
  // There is no default case: with strict null checks, a new status without a text here fails to
  // compile.
  switch (status) {
    // The 4 weeks are written out in both texts and have to follow `FEWEST_POINTS` in
    // strength-trend.ts.
    case 'tooLittleData':
      return {
        ar: 'سجّل التمرين ده في ٤ أسابيع مختلفة، وهتشوف تقدّمك فيه.',
        en: "Log this exercise in 4 different weeks, and you'll see how it's going.",
      };
    case 'rising':
      return {
        ar: `تقدير: أقصى وزن متوقع ليك بيزيد حوالي ${arNum(percent)}٪ في الأسبوع. لو كمّلت كده ممكن يبقى بين ${arNum(lowKg)} و${arNum(highKg)} كجم بعد ١٢ أسبوع (مش وعد).`,
        en: `Estimate: your max is rising about ${percent}% a week. At this pace it could be ${lowKg}–${highKg} kg in 12 weeks (not a promise).`,
      };
    case 'falling':
      return {
        ar: `تقدير: أقصى وزن متوقع ليك بينزل حوالي ${arNum(percent)}٪ في الأسبوع. السبب غالباً تعب أو قلة نوم أو قلة أكل. راجعهم قبل ما تزوّد الوزن.`,
        en: `An estimate: your max is dropping about ${percent}% a week. Usually it's tiredness, or too little sleep or food. Check those before you add weight.`,
      };
    case 'flat':
      return {
        ar: 'تقدير: القوة ثابتة الفترة دي. ده طبيعي لكام أسبوع، ولو طوّل نقدر نغيّر العدّات أو التمرين.',
        en: "Estimate: your strength is staying the same. That's normal for a few weeks; if it lasts, we can change the reps or the exercise.",
      };
  }
}
