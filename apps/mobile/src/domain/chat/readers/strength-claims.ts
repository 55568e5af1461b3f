import { type LocalizedText, resolveTrainingStyle } from '@velmo/contracts';
import { SKILL_WORDS } from '../calisthenics-words';
import { type Clause, clauseSpans, clausesOf, leftOver } from '../clauses';
import { loadsIn } from '../load-words';
import { anyOf, wordOf } from '../phrases';
import { liftIn } from '../powerlifting/lift-words';
import { isQuestion } from '../questions';
import { heardIn, type Reader } from '../reading';
import { levelClaims } from '../settings/level-claims';
import { CALISTHENICS_WORDS } from '../style-words';

/** "I can do 5 pull-ups", "my bench is 80 kg": whoever trains in a gym asks for no other way to train by it. */
export const readStrengthClaim: Reader = (message, found) => {
  const { profile } = message;
  const remaining = heardIn(message, found);
  const style = resolveTrainingStyle(profile);
  const names = (phrase: RegExp) => phrase.test(remaining);
  if (style === 'calisthenics' || style === 'hybrid_calisthenics' || names(CALISTHENICS_WORDS))
    return undefined;
  if (SKILL_WORDS.some(([, phrase]) => names(phrase))) return undefined;
  const { used } = levelClaims(clausesOf(remaining));
  const tellsLoad = ({ text }: Clause) => style !== 'powerlifting' && isOwnLoad(text);
  const clauses = clauseSpans(remaining);
  const isClaim = (clause: Clause) => used.includes(clause.text) || tellsLoad(clause);
  if (!clauses.some(isClaim)) return undefined;
  return {
    lines: used.length > 0 ? [LEARNS_FROM_LOG, OR_LADDERS] : [LEARNS_FROM_LOG],
    remaining: leftOver(remaining, clauses, isClaim),
    isAboutSession: true,
  };
};

/** Loads are changed where they are logged, set by set. */
const isOwnLoad = (clause: string): boolean =>
  !WISHED.test(clause) &&
  !isQuestion(clause) &&
  (DONE_SETS.test(clause) ||
    (liftIn(clause) !== undefined &&
      (OTHER_LOAD.test(clause) || (OWN.test(clause) && loadsIn(clause).length > 0))));

const OWN = anyOf(
  /(?<!\p{L})my (?:\p{L}+ )?(?:max )?(?:is|was|max)|(?<!\p{L})my (?:\p{L}+ ){1,2}is|^i (?:can )?(?:bench|squat|deadlift|press)/u,
  wordOf('بتاعي', 'بتاعتي', 'بشيل', 'برفع', 'بلعب', 'وصلت'),
);
const OTHER_LOAD = anyOf(
  /(?:add|drop|lower|increase|raise|take) .*(?:kgs?|kilos?|lbs?|pounds|weight) (?:to|from|off|on) (?:my|the)/,
  /(?:زود|نزل|قلل|خفف)\p{L}* (?:ال)?وزن .*(?:في|علي) /u,
);
const DONE_SETS = anyOf(
  /(?:this|the) weight (?:is |feels? )(?:\p{L}+ )?(?:light|heavy)|(?:bench|squats?|deadlifts?|press) feels? (?:\p{L}+ )?(?:light|heavy)/u,
  /(?:الوزن|وزن) (?:ده )?خفيف (?:اوي|عليا|جدا)/,
  /(?:^|just )(?:i )?(?:did|done|finished) [0-9]+ ?(?:sets|x).*(?:kgs?|kilos?|lbs?|pounds)/,
  /(?:عملت|لعبت|خلصت) [0-9٠-٩]+ (?:مجموعات|سيتات).*كيلو/,
);
const WISHED = anyOf(
  /want|goal|target|hope|until|like to/,
  wordOf(/عا[يو]زه?/, 'نفسي', 'هدفي', 'اريد', 'اوصل', 'لحد'),
);

const LEARNS_FROM_LOG: LocalizedText = {
  ar: 'الخطة بتتعلّم مستواك من اللي بتسجّله: سجّل أرقامك في التمرين، أو اعمل «اختبار لياقة سريع» من الإعدادات.',
  en: 'The plan learns your level from what you log: enter your numbers in a workout, or take the “Quick fitness check” in Settings.',
};
const OR_LADDERS: LocalizedText = {
  ar: 'ولو عايز سلّم تدرّج بوزن الجسم، قولّي «عايز كالستنكس».',
  en: 'For step-by-step bodyweight ladders, tell me “I want calisthenics”.',
};
