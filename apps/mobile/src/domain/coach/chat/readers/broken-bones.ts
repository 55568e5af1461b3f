import type { LocalizedText, PainRegion } from '@velmo/contracts';
import { isOfAnother } from '../danger/of-another';
import { adjusted } from '../heard/adjusted';
import { anyOf } from '../phrases';
import type { Message } from '../reading';
import { parseWeeks, withoutFrequency } from '../time-words';

/** "The boot is off, when can I run again?" */
export const asksToRunAgain = (text: string): boolean =>
  OUT_OF_PLASTER.test(text) && RUNS.test(text) && ASKS_WHEN.test(text) && !isOfAnother(text);
const ASKS_WHEN = /(?<!\p{L})(?:when|can|may|should|امتي|متي|ينفع|ممكن|اقدر|هل)(?!\p{L})/u;
const OUT_OF_PLASTER = anyOf(
  /(?<!\p{L})(?:cast|boot|plaster)(?:'?s| is| came| comes)? (?:finally |now )?(?:off|removed)(?!\p{L})|(?:took|got|had) (?:the |my )?(?:cast|boot|plaster) (?:off|removed)/u,
  /(?<!\p{L})[وف]?(?:شلت|شالوا?|اتشال|فكيت|فكوا?|اتفك|فككت|ازلت|نزعت)(?: لي)? (?:ال)?(?:جبس|جبيره)(?!\p{L})/u,
);
const RUNS = anyOf(
  /(?<!\p{L})(?:run|running|jog|jogging)(?!\p{L})/u,
  /(?<!\p{L})(?:ال|لل)?[اب]?(?:جري|ركض)(?!\p{L})/u,
);
export const RUN_AGAIN: LocalizedText = {
  ar: 'اسأل الدكتور اللي شال الجبس أو الجبيرة إمتى ينفع تجري. لما يوافق، ابدأ بالمشي، وبعده خطة المشي والجري. ولو رجلك لسه مستبعدة من تمارينك، قولّي «رجلي خفّت» وأرجّع تمارينها.',
  en: "Ask the doctor who took off your cast or boot how soon you can run. Once they agree, begin with walking, then follow the run-walk plan. If your workouts still leave out your leg, tell me “my leg is better” and I'll add leg exercises again.",
};

export const BROKEN = anyOf(
  /fractur|(?<!\p{L})(?:broke|broken)(?!\p{L})|(?:in|have|got|with) (?:a |the )?(?:\p{L}+ )?(?:cast|boot)(?!\p{L})|(?:cast|boot) (?:stays|for|on)(?!\p{L})/u,
  /(?<!\p{L})(?:[وف]?(?:ال)?(?:كسر|كسور|جبس|جبيره|شرخ)|(?:ات|ان)كسر\p{L}*|(?:ات|ان)شرخ\p{L}*|كسرت|حذاءا? طبيا?|(?:ال)?حذاء الطبي)(?!\p{L})/u,
);
/** A bone needs weeks, not the rest of the day. */
const BONE_WEEKS = 6;

/** A leg in plaster carries nothing, wherever it broke. */
const OF_LEG =
  /(?<!\p{L})(?:legs?|boot|بوت|حذاءا?|(?:ال)?(?:رجل|ساق|قدم|قصبه(?! (?:ال)?(?:انف|هواي)))(?:ي|ه|ها)?)(?!\p{L})/u;

/** Leaves out for weeks what loads a broken bone; undefined where none is told of. */
export function sparedWhileItHeals(message: Message, serious: string, named: readonly PainRegion[]) {
  if (!BROKEN.test(serious)) return undefined;
  const regions: readonly PainRegion[] =
    named.length > 0 ? named : OF_LEG.test(serious) ? ['knee', 'ankle'] : [];
  const weeks = parseWeeks(withoutFrequency(serious)) ?? BONE_WEEKS;
  return regions.length > 0 ? adjusted('injury', message, { regions, weeks }) : undefined;
}
