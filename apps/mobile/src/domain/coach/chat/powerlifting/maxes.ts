/*
 * Reads training maxes and requests for a max test out of one clause of a chat message. A reader
 * returns the lines to answer with the settings to set or clear, or undefined when the clause
 * isn't about its subject; the settings themselves are changed elsewhere. Named maxes and those
 * estimated from a lifted set both pass through withMaxes, which merges them into the stored ones
 * in kilograms. Repetitions tell the two apart: readMax steps aside when it finds them, and
 * readLiftedSet works them into an estimate.
 */
import type { LocalizedText, PowerliftingLift } from '@velmo/contracts';
import { entryText } from '@velmo/localisation';
import { maxTestBlocker, powerliftingE1rm, powerliftingSettings, safetyKit } from '@velmo/training-engine';
import { says } from '../denials';
import { loadsIn, loadText, type NamedLoad, withoutOtherLoads } from '../load-words';
import { anyOf, wordOf } from '../phrases';
import type { Clause, ClauseReader, Finding } from './clause-reader';
import { LIFT_NAMES, LIFT_PHRASES, liftsIn } from './lift-words';

/**
 * Both limits count as a max themselves and are compared in kilograms, after a load in pounds has
 * been converted. They keep out figures such as "squat max 600".
 */
const LIGHTEST_MAX_KG = 20;
const HEAVIEST_MAX_KG = 500;

const MAX_WORDS = anyOf(wordOf(/max(?:es)?/, 'maximum', '1rm', 'one rep max'), /ماكس|ار ام|اقصي وزن/);
const TEST_WORDS = anyOf(
  /test (?:my |the |a )?(?:(?:squat|bench|deadlift) )?(?:max|1rm)|max test|test day|max(?:ing)? out/,
  /اختبر|اختبار|اجرب (?:ال)?(?:اقصي|ماكس)|تيست/,
);
const REP_TEST_WORDS = anyOf(
  /reps? test|rep.max test|amrap|test (?:my )?reps/,
  /(?:اختبار|تيست) (?:عدات|تكرارات)|اقصي عدات|امراب/,
);
const SINGLE_WORDS = anyOf(wordOf('single', 'سنجل'), /(?:true|real) (?:1rm|max)|ماكس حقيقي|ون ريب/);
const NO_TEST_WORDS = anyOf(
  /(?:cancel|skip|no|drop|don'?t want) (?:the |my |a )?(?:max |rep )?test/,
  /(?:الغي|بلاش|مش عايز|مش عاوز|شيل|لا اريد) (?:يوم )?(?:ال)?(?:اختبار|تيست)/,
);

/**
 * Answers only while a test is requested, so a "no test" with nothing stored falls through without
 * a reply. testKind is cleared along with the request when it is set, or an old kind would carry
 * over to the next test.
 */
export const readTestOff: ClauseReader = ({ text, settings: { testRequestedAtUtc, testKind } }) =>
  testRequestedAtUtc && NO_TEST_WORDS.test(text)
    ? { lines: [TEST_OFF], clear: testKind ? ['testRequestedAtUtc', 'testKind'] : ['testRequestedAtUtc'] }
    : undefined;

export const readTest: ClauseReader = (clause) => {
  const { text, profile, settings, now, equipment } = clause;
  const isRepTest = says(text, REP_TEST_WORDS);
  // A rep test needs no max word beside it, while any other test needs both a max word and a test
  // word: "test day" alone isn't enough.
  if (!isRepTest && !(MAX_WORDS.test(text) && says(text, TEST_WORDS))) return undefined;
  // "Skip the max test" holds the words of a request too. Without this check it could set the very
  // test that the user turns down.
  if (NO_TEST_WORDS.test(text)) return undefined;
  // The blocker comes before both kinds of test, so neither a rep test nor a single is stored for
  // somebody who may not test.
  const blocker = maxTestBlocker(profile, powerliftingSettings(profile, now));
  if (blocker) return { lines: [blocker === 'care' ? NO_TEST_IN_CARE : NO_TEST_YET] };
  // "Rep max test" also holds "max test", so the rep test has to return before the code for a
  // plain max test is reached.
  if (isRepTest) return { lines: [REP_TEST], set: { testRequestedAtUtc: now, testKind: 'rep_max' } };

  // A stored rep test turns into a single only when the user says so, as in "test my true max". A
  // plain "test my max" leaves testKind out of the change.
  const wantsSingle = settings.testKind === 'rep_max' && SINGLE_WORDS.test(text);
  const kit = equipment && safetyKit(equipment, settings);
  // Equipment that isn't known gives no kit and no warning. With a known kit, one unsafe lift of
  // the two is enough to add the line, and the test is requested all the same.
  const isUnsafe = kit !== undefined && !(kit.benchSafe && kit.squatSafe);
  return {
    lines: isUnsafe ? [MAX_TEST, NO_SAFETIES] : [MAX_TEST],
    set: { testRequestedAtUtc: now, ...(wantsSingle && { testKind: 'single' as const }) },
  };
};

/** A record is one's max, but a test of records is none. */
const OWN_MAX_WORDS = anyOf(MAX_WORDS, wordOf(/prs?/, /pbs?/), /رقمي|رقم قياسي/);
/** A whole clause such as "bench 120 kg". */
const LIFT_AND_LOAD = new RegExp(
  `^[وب]?(?:ال)?(?:${Object.values(LIFT_PHRASES)
    .map(({ source }) => source)
    .join('|')})(?: press)? *[:=]? *[\\d.]+ *\\p{L}*$`,
  'u',
);
/**
 * These words speak of a load by themselves. The vaguer ones in DID_WORDS may go with a count of
 * repetitions, which is why readLiftedSet checks them further.
 */
const LIFTED_WORDS = anyOf(
  wordOf('lifted', 'benched', 'squatted', 'deadlifted', 'pulled', 'pressed'),
  /شلت|رفعت/,
);
const DID_WORDS = anyOf(wordOf('did', 'got', 'hit'), /عملت/);
/** "Did 30 squats" counts squats. */
const COUNTED_LIFT = /^\s*(?:squats|bench(?:es)? press|deadlifts|ا?سكوات|قرفص|بنش|ديدلفت)/;
/**
 * Three forms fill three groups: "3 reps" the first, "3 x 100" the second and "100x3" the third.
 * The guards against neighbouring digits keep "100 x" from being read as 00 repetitions.
 */
const REPS = /(?<!\d)(?:(\d{1,2})\s*(?:عد|تكرار|reps?)|(\d{1,2})\s*[x×*])|[x×*]\s*(\d{1,2})(?!\d)/;
const EFFORT = /(?:rpe|ار بي اي)\s*(\d{1,2}(?:\.\d)?)/;

/** "Squat max 142.5", "maxes: squat 180, bench 120". */
export const readMax: ClauseReader = (clause) => {
  const { text, message, isQuestion, unit } = clause;
  const typed = entryText(text);
  // In "maxes: squat 180, bench 120" the second clause holds no max word of its own. It counts
  // because the message has one and the clause is nothing but a lift and a load.
  const isMaxNamed = OWN_MAX_WORDS.test(text) || (LIFT_AND_LOAD.test(typed) && OWN_MAX_WORDS.test(message));
  if (isQuestion || !isMaxNamed || REPS.test(typed)) return undefined;
  const heard = maxesIn(clause).map(([lift, { kg }]): HeardMax => {
    const [name, load] = [LIFT_NAMES[lift], loadText(kg, unit)];
    const line = { ar: `الماكس في ${name.ar}: ${load.ar}.`, en: `Your ${name.en} max: ${load.en}.` };
    return { lift, kg, line };
  });
  return withMaxes(clause, 'user', heard);
};

/** Each lift with its load, in the order in which they are named. */
function maxesIn({ text, lift, unit }: Clause): (readonly [PowerliftingLift, NamedLoad])[] {
  // Loads outside the limits go before anything is paired, so they count neither as the first load
  // nor towards the number of loads.
  const loads = loadsIn(withoutOtherLoads(text), unit).filter(isMax);
  const [load] = loads;
  const lifts = liftsIn(text);
  if (lifts.length < 2) return lift && load ? [[lift, load]] : [];
  // Lifts and loads are paired by place, which works only when there are as many of one as of the
  // other. Two lifts with one load give nothing, rather than a max for the wrong lift.
  if (lifts.length !== loads.length) return [];
  return lifts.flatMap((each, place) => {
    const own = loads[place];
    return own ? [[each, own] as const] : [];
  });
}

/** "Bench did 100 for 3 reps, RPE 8" tells of a max as well. */
export const readLiftedSet: ClauseReader = (clause) => {
  const { text, lift, unit, isQuestion } = clause;
  const isLifted = says(text, LIFTED_WORDS) || OWN_MAX_WORDS.test(text);
  if (!lift || isQuestion || !(isLifted || says(text, DID_WORDS))) return undefined;
  const typed = entryText(text);
  // In "did 30 squats" the 30 would pass as a load, since it is above the lightest max. It is
  // dropped because no unit follows it and the lift comes right after. "Did 30 kg squats" keeps
  // its load.
  const isCounted = ({ hasUnit, end }: NamedLoad) =>
    !isLifted && !hasUnit && COUNTED_LIFT.test(typed.slice(end));
  const load = loadsIn(text, unit).find((each) => isMax(each) && !isCounted(each));
  if (!load) return undefined;
  const [, named, after, before] = REPS.exec(typed) ?? [];
  const reps = Number(named ?? after ?? before ?? 1);
  const effort = EFFORT.exec(typed)?.[1];
  const estimate = powerliftingE1rm(load.kg, reps, effort === undefined ? null : Number(effort));
  const [name, told] = [LIFT_NAMES[lift], loadText(estimate, unit)];
  const line = {
    ar: `يعني الماكس بتاعك في ${name.ar} حوالي ${told.ar}.`,
    en: `That makes your ${name.en} max about ${told.en}.`,
  };
  // A set may be far from the most that one can do: it never takes the place of a max that was tested or typed.
  const known = clause.settings.maxes?.[lift];
  // An earlier estimate does get replaced, even by a lower one. With a max from any other source
  // the user is told the estimate and nothing is set.
  if (known && known.source !== 'e1rm') return { lines: [line] };
  // The saved max is rounded to half a kilogram: 115.9 doubles to 231.8, rounds to 232 and is
  // saved as 116. The line keeps the estimate before this rounding. An estimate of zero leaves the
  // list empty, and so gives no finding.
  return withMaxes(clause, 'e1rm', estimate > 0 ? [{ lift, kg: Math.round(estimate * 2) / 2, line }] : []);
};

type HeardMax = { readonly lift: PowerliftingLift; readonly kg: number; readonly line: LocalizedText };

function withMaxes(
  { settings: { maxes }, now }: Clause,
  source: 'user' | 'e1rm',
  heard: readonly HeardMax[],
): Finding | undefined {
  if (heard.length === 0) return undefined;
  const added = heard.map(({ lift, kg }) => [lift, { kg, source, atUtc: now }]);
  // The stored maxes are spread first, so lifts that aren't named keep theirs and a named one is
  // overwritten. Should a lift be heard twice, the later load wins.
  return { lines: heard.map(({ line }) => line), set: { maxes: { ...maxes, ...Object.fromEntries(added) } } };
}

const isMax = ({ kg }: NamedLoad): boolean => kg >= LIGHTEST_MAX_KG && kg <= HEAVIEST_MAX_KG;

/**
 * The readers above may use these constants before their place in the file, because they run only
 * after the module has loaded.
 */
const TEST_OFF: LocalizedText = {
  ar: 'اختبار الماكس اتلغى، وهنكمّل التمرين على الماكس المحسوب.',
  en: 'Max test cancelled; training continues from your estimated max.',
};
const NO_TEST_IN_CARE: LocalizedText = {
  ar: 'مفيش اختبار ماكس في وضع العناية: بنتمرن بالماكس المحسوب من مجموعاتك العادية.',
  en: 'No max test while Care mode is on: we train from the max estimated from your regular sets.',
};
const NO_TEST_YET: LocalizedText = {
  ar: 'مفيش اختبار ماكس دلوقتي: بنبني الأساس بأمان، وبنحسب الماكس من مجموعاتك العادية.',
  en: 'No max test for now: we build the base safely and estimate your max from regular sets.',
};
const REP_TEST: LocalizedText = {
  ar: 'تمام: يوم الاختبار هتعمل مجموعة واحدة من ٦ عدّات أو أكتر، وتوقّف وانت لسه تقدر على عدّة أو عدّتين. منها هحسب الماكس بتاعك، وبعدها هتعمل مجموعتين أخف. لازم حد يسندك أو حواجز الأمان (السيفتي) في البنش والسكوات.',
  en: "OK: on test day you do one set of 6 or more reps, and stop while you could still do 1 or 2 more. I calculate your max from that set. Then you do two lighter sets. Use a spotter or the rack's safety arms for bench and squat.",
};
const MAX_TEST: LocalizedText = {
  ar: 'تمام. لو الرفعة متسجّلة في ١٢ يوم تمرين على الأقل وعندك حد يسندك أو حواجز أمان، هتختبرها في يومها الجاي بعدّة واحدة في المرة (٩١٪ ← ٩٦٪ ← الهدف) بعد تسخين كامل. ولو لأ، هيبقى اختبار عدّات: تعمل ٦ أو أكتر وتوقّف قبل الفشل. البنش مش بيتختبر خالص من غير حد يسندك أو حواجز أمان.',
  en: "OK. If you've logged a lift on at least 12 days and have a spotter or safety arms, you'll test your max the next time you do that lift: one rep at a time after a full warm-up (91% → 96% → target). If not, you do a rep test: 6 or more reps, stopping before your last possible one. The bench press is never tested without a spotter or safety arms.",
};
const NO_SAFETIES: LocalizedText = {
  ar: 'ما قلتليش إن عندك حواجز أمان أو حد يسندك، فاختبار السكوات هيبقى بكذا عدّة، والبنش من غير اختبار.',
  en: "You haven't told me that you have safety arms or a spotter. So you'll test your squat with several reps instead of one, and you won't test your bench press.",
};
