/*
 * Answers someone who states a strength level or a load by sending them to the workout log, and
 * claims those clauses of the message. readStrengthClaim gives up early for calisthenics and for
 * named skills. Otherwise it cuts the text into clauses and marks those that state a level, aim at
 * a first rep or tell a load. isOwnLoad decides on loads, using the phrase lists below it. Those
 * lists are constants declared after the functions, which works because they are read only once a
 * message is handled.
 */
import { type LocalizedText, resolveTrainingStyle } from '@velmo/contracts';
import { SKILL_WORDS } from '../calisthenics-words';
import { type Clause, clauseSpans, clausesOf, leftOver } from '../clauses';
import { loadsIn } from '../load-words';
import { anyOf, wordOf } from '../phrases';
import { MEET_WORDS } from '../powerlifting/competition-words';
import { liftIn } from '../powerlifting/lift-words';
import { isQuestion } from '../questions';
import { heardIn, type Reader } from '../reading';
import { levelClaims } from '../settings/level-claims';
import { CALISTHENICS_WORDS, POWERLIFTING_WORDS } from '../style-words';

/** "I can do 5 pull-ups", "my bench is 80 kg": whoever trains in a gym asks for no other way to train by it. */
export const readStrengthClaim: Reader = (message, found) => {
  const { profile } = message;
  const remaining = heardIn(message, found);
  const style = resolveTrainingStyle(profile);
  const names = (phrase: RegExp) => phrase.test(remaining);
  // Profile or words, either settles it: a gym profile with a calisthenics word in the message
  // also ends here, so OR_LADDERS is not offered to somebody who already trains that way.
  if (style === 'calisthenics' || style === 'hybrid_calisthenics' || names(CALISTHENICS_WORDS))
    return undefined;
  if (SKILL_WORDS.some(([, phrase]) => names(phrase))) return undefined;
  const { used } = levelClaims(clausesOf(remaining));
  // For powerlifting, tellsLoad is false whatever the clause says, and only levels and first-rep
  // goals still count. One meet word in the message is enough, whatever the profile.
  const isPowerlifting = style === 'powerlifting' || names(POWERLIFTING_WORDS) || names(MEET_WORDS);
  const tellsLoad = ({ text }: Clause) => !isPowerlifting && isOwnLoad(text);
  const clauses = clauseSpans(remaining);
  const wantsFirst = clauses.some(({ text }) => FIRST_REP.test(text));
  // A level claim is found again by its exact text, so clausesOf and clauseSpans must cut and
  // spell clauses alike. Otherwise the claim goes unrecognised here.
  const isClaim = (clause: Clause) =>
    used.includes(clause.text) || FIRST_REP.test(clause.text) || tellsLoad(clause);
  if (!clauses.some(isClaim)) return undefined;
  // The ladder hint joins only for a stated level or a first-rep goal. A message with nothing but
  // a load gets LEARNS_FROM_LOG alone.
  return {
    lines: used.length > 0 || wantsFirst ? [LEARNS_FROM_LOG, OR_LADDERS] : [LEARNS_FROM_LOG],
    remaining: leftOver(remaining, clauses, isClaim),
    isAboutSession: true,
  };
};

/** Loads are changed where they are logged, set by set. */
const isOwnLoad = (clause: string): boolean =>
  !isQuestion(clause) &&
  (FELT_LOAD.test(clause) ||
    DONE_SETS.test(clause) ||
    (!WISHED.test(clause) &&
      (OTHER_LOAD.test(clause) || (OWN.test(clause) && loadsIn(clause).length > 0)) &&
      liftIn(clause) !== undefined));

/** "My first pull-up" is still to come. */
const FIRST_REP = anyOf(
  /(?:goal|want to|wanna|dream) .*[0-9]+ (?:pull|push|chin)[ -]?ups?/,
  /(?:هدفي|نفسي|عا[يو]زه?|اريد) .*[0-9٠-٩]+ (?:عقل|ضغط(?!\p{L})|ضغطات|متوازي)/u,
  /first (?:real |strict |full )?(?:pull|push|chin|muscle)[ -]?up|first dip/,
  /(?:اول|(?:اعمل|العب)(?: \p{L}+)?) (?:عقله|ضغطه|متوازي)(?: واحده)?(?!\p{L})/u,
);
/**
 * Marks a load as the speaker's own, but is not enough by itself. "my bench is 80 kg" fits through
 * "my bench is", and isOwnLoad still wants a load from loadsIn and a lift from liftIn. The ^ means
 * the start of a clause, since clauses are tested one by one.
 */
const OWN = anyOf(
  /^(?:i )?(?:just )?(?:hit|got|benched|squatted|deadlifted|pulled|lifted) /,
  wordOf('شلت', 'رفعت', 'جبت'),
  /(?<!\p{L})my (?:\p{L}+ )?(?:max )?(?:is|was|max)|(?<!\p{L})my (?:\p{L}+ ){1,2}is|^i (?:can )?(?:bench|squat|deadlift|press)/u,
  wordOf('max', '1rm', /prs?/, /pbs?/, /personal (?:best|record)/),
  wordOf('بتاعي', 'بتاعتي', 'بشيل', 'برفع', 'بلعب', 'وصلت', 'بعمل', 'ماكس', 'رقمي', 'اعلي وزن', 'اقصي وزن'),
);
/**
 * Asks to change a load. isOwnLoad needs no number for these, only a lift: "lower my bench" is
 * enough if liftIn knows it.
 */
const OTHER_LOAD = anyOf(
  /(?:add|drop|lower|increase|raise|take) .*(?:kgs?|kilos?|lbs?|pounds|weight) (?:to|from|off|on) /,
  /(?:bump|raise|increase|lower|drop|reduce) (?:up )?(?:my |the )?(?:bench|squat|deadlift|press)/,
  /(?:زود|نزل|قلل|خفف)\p{L}* (?:ال)?وزن .*(?:في|علي) /u,
  /(?:زود|نزل|قلل|خفف)\p{L}* (?:ال)?(?:بنش|ا?سكوات|ديدلفت) .*كيلو/u,
);
/** "The weight is too heavy": the next sets follow from how these are logged. */
const FELT_LOAD = anyOf(
  /(?:couldn'?t|could not|didn'?t) (?:finish|complete) (?:my |the |all )?(?:\p{L}+ )?(?:sets?|reps?)(?!\p{L})/u,
  /(?:لم استطع|مقدرتش|ما قدرت|معرفتش) (?:اكمل|اكمال|اخلص|انهي|انهاء) (?:ال)?(?:مجموع|سيت|عدات|تكرار)/,
  /(?<!\p{L})(?:زودت|رفعت|added) .*(?:كيلو|kgs?|kilos|pounds)/u,
  /(?:bench|squats?|deadlifts?|press|set|reps?) (?:felt|feels?|was|were) (?:\p{L}+ ){0,2}(?:easy|hard|light|heavy)(?!\p{L})|failed (?:on )?(?:my |the )?(?:last |first |[0-9]\p{L}* )?(?:sets?|reps?)/u,
  /(?:can'?t|cannot|couldn'?t) (?:lift|move|handle) (?:this|that|the) weight|(?:لا استطيع|مش قادره?|مقدرش|ما اقدر) (?:ارفع|اشيل|رفع|حمل) (?:هذا |ال)وزن/,
  /(?:weights?|loads?|bench|squats?|deadlifts?|press|dumbbells?) (?:is |are |feels? |felt |'s )(?:\p{L}+ ){0,2}(?:light|heavy)(?!\p{L})/u,
  /(?<!\p{L})(?:this|it|it'?s|that|these|they) (?:is |are |feels? |felt )?(?:way |much )?too (?:light|heavy)(?!\p{L})/u,
  /(?:الوزن|الاوزان|الاثقال|الدمبل|البار|الحديد) (?:ده |دي |بقي |بقت |لسه )?(?:خفيف|تقيل|ثقيل|سهل|صعب)ه?(?!\p{L})/u,
  /(?:بنش|ا?سكوات|ديدلفت) (?:بقي )?(?:تقيل|ثقيل|خفيف)(?!\p{L})/u,
  /(?:الوزن|وزن|اوزان) (?:ده )?(?:خفيف|تقيل|ثقيل)ه? (?:عليا|علي|عليي|زياده|اوي|قوي|جدا)(?!\p{L})/u,
);
/**
 * Counts without a named lift: "did 5x5 at 80 kg" fits by "did 5", the "x" and the later "kg".
 */
const DONE_SETS = anyOf(
  /(?:^|just )(?:i )?(?:did|done|finished) [0-9]+ ?(?:sets|x).*(?:kgs?|kilos?|lbs?|pounds)/,
  /(?:عملت|لعبت|خلصت) [0-9٠-٩]+ (?:مجموعات|سيتات).*كيلو/,
);
/**
 * A number that is hoped for was not lifted. "my goal is 100 kg on bench" fits OWN through "my
 * goal is", and "goal" rules it out here. FELT_LOAD and DONE_SETS are not held back by this.
 */
const WISHED = anyOf(
  /want|goal|target|hope|until|like to/,
  wordOf(/عا[يو]زه?/, 'نفسي', 'هدفي', 'اريد', 'اوصل', 'لحد'),
);

export const LEARNS_FROM_LOG: LocalizedText = {
  ar: 'الخطة بتتعلّم مستواك من اللي بتسجّله: سجّل أرقامك في التمرين، أو اعمل «اختبار لياقة سريع» من الإعدادات.',
  en: 'The plan learns your level from what you log: enter your numbers in a workout, or take the “Quick fitness check” in Settings.',
};
/**
 * The quoted sentence is one the user is told to type, so the chat has to keep understanding it.
 */
const OR_LADDERS: LocalizedText = {
  ar: 'ولو عايز سلّم تدرّج بوزن الجسم، قولّي «عايز كالستنكس».',
  en: 'For step-by-step bodyweight ladders, tell me “I want calisthenics”.',
};
