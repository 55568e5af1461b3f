/** What a typed request asks of the training engine. */
export type EngineRequest = 'endLighterWeek' | 'lighterWeek' | 'blockPlan' | 'recalibrate';

// All of these read texts as `normalizeSearch` leaves them.

const END_LIGHTER_WEEK = anyOf(
  /(?:end|stop|cancel|finish) (?:the |my )?(?:(?:light|lighter|easy|recovery) week|deload)/,
  /back to (?:normal|heavy) (?:training|weights|week)/,
  /(?:خلص|وقف|الغي|بطل) (?:ال)?(?:اسبوع (?:ال)?(?:خفيف|تخفيف|سهل)|ديلود)/,
  /رجعني للتقيل/,
);

/**
 * The `(?!s)` after "week" keeps talk such as "deload weeks are useless" from starting one, and
 * `(?! every)` does the same for "need a deload every". Some Arabic phrases open with `(?:^|\s)`,
 * since `\b` doesn't see Arabic letters as part of a word.
 */
const LIGHTER_WEEK = anyOf(
  /(?:light|lighter|easy|easier|recovery|deload|rest|break) week(?!s)/,
  /deload (?:now|this week)|(?:take|need|want|give me) (?:a |to )?deload(?! every)/,
  /(?:easy|light) on me this week|(?:go|take it) (?:easy|light) this week/,
  /i need a break from (?:heavy|lifting)/,
  /(?:^|\s)اسبوعا? (?:خفيف|راحه|للراحه|تخفيف|سهل|ديلود|هادي)/,
  /ديلود (?:دلوقتي|الاسبوع ده)|(?:عايزه?|عاوزه?|محتاجه?|اريد|احتاج|ابي|ابغي|بدي|اعمل|ناخد) ديلود/,
  /خفف(?:لي)? (?:عليا |علي |التمرين |التمارين )?(?:هذا )?الاسبوع/,
  /(?:^|\s)(?:الاسبوع (?:ده|دا|الجاي)|هذا الاسبوع) خفيف/,
);

/** Tired all week, not just today. */
const TIRED_WEEK = anyOf(
  /(?:exhausted|burn(?:ed|t) out|wiped|drained|tired) (?:all|this|the whole) week/,
  /(?:تعبان|مرهق|مهدود|خلصان)[^.،,]{0,20}(?:طول )?الاسبوع/,
);

const BLOCK_PLAN = anyOf(
  /(?:plan|start|build|what's|whats|show) (?:me )?(?:my |the )?next (?:training )?(?:block|phase|mesocycle)/,
  /block periodi[sz]ation|training block/,
  /(?:^|\s)(?:المرحله|الفتره) الجايه/,
  /خطط (?:المرحله|البلوك)|مراحل التمرين|بلوك (?:جديد|الجاي)/,
);

/**
 * The bare stem takes "recalibrate" and "recalibration" alike.
 */
const RECALIBRATE = anyOf(
  /recalibrat/,
  /(?:fit|match|adjust|fix) (?:my |the )?(?:plan|program) (?:to|with|around) (?:what i (?:actually|really) do|my (?:real|actual) (?:schedule|training|week))/,
  /(?:ظبط|عدل) (?:الخطه|البرنامج) علي (?:تمريني|اللي بعمله|وقتي الحقيقي)/,
  /الخطه (?:دي )?مش ماشيه مع/,
);

/** The first that matches decides, so that "end the deload week" starts none. */
export function engineRequestIn(text: string): EngineRequest | undefined {
  if (END_LIGHTER_WEEK.test(text)) return 'endLighterWeek';
  if (isLightWeekRequest(text)) return 'lighterWeek';
  if (BLOCK_PLAN.test(text)) return 'blockPlan';
  return RECALIBRATE.test(text) ? 'recalibrate' : undefined;
}

/**
 * This doesn't look for a wish to stop: "end the light week" is true here as well, and only the
 * order in `engineRequestIn` tells them apart.
 */
export const isLightWeekRequest = (text: string): boolean => LIGHTER_WEEK.test(text) || TIRED_WEEK.test(text);

/**
 * Only the sources are joined, so a flag on a single phrase would be lost. An alternation binds
 * loosest, so the phrases need no brackets around them. Without a `g` flag, `test` keeps no
 * position between calls.
 */
function anyOf(...phrases: readonly RegExp[]): RegExp {
  return new RegExp(phrases.map(({ source }) => source).join('|'));
}
