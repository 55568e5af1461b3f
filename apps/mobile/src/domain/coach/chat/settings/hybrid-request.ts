/*
 * Reads from a message which muscle groups go to bodyweight or to the gym and whether both kinds
 * share a day or alternate. Clauses about one day or about the state of gym and body are dropped
 * first, the rest is joined and read as one text, and the result is compared with the current
 * settings so that only differences remain. A second function guards the calisthenics settings, so
 * that a detail such as added weight does not end the hybrid.
 */
import {
  type CoachCalisthenicsSettings,
  type CoachSettingsChange,
  resolveTrainingStyle,
  type TrainingProfile,
  type TrainingStyle,
} from '@velmo/contracts';
import { HYBRID_PATTERNS, hybridSettings } from '@velmo/training-engine';
import { anyOf, without, wordOf } from '../phrases';
import { isQuestion } from '../questions';
import { sessionDayIn } from '../session-day';
import { CALISTHENICS_WORDS } from '../style-words';
import { assignments, BODYWEIGHT_KIND, GYM_KIND } from './hybrid-groups';

type HybridChange = NonNullable<CoachSettingsChange['hybridCalisthenics']>;

export type HybridRequest = {
  /** Empty when the user has it so already. */
  readonly change: HybridChange;
  /**
   * The clauses that speak of the split or the layout. The caller keeps them from the calisthenics
   * reader and cuts them out of the text.
   */
  readonly used: readonly string[];
};

/**
 * Kept as source to go into the pattern for "a day of this and a day of that", which wraps it in a
 * group to hold its alternatives together.
 */
const KIND_OF_DAY = anyOf(CALISTHENICS_WORDS, GYM_KIND).source;
const ALTERNATING = anyOf(
  wordOf(/alternat\p{L}*/u),
  /separate days|different days|every other day|one day (?:\p{L}+ )?(?:calisthenics|gym|weights)/u,
  wordOf('متبادل', 'متبادله', /(?:ايام|كل) منفصله?/, /يوم و ?يوم/),
  new RegExp(`يوم (?:${KIND_OF_DAY})\\s+و\\s*يوم (?:${KIND_OF_DAY})`, 'u'),
);
const SAME_DAY = anyOf(
  /same (?:day|session|workout)(?! (?:every|all))|together in one|mixed in/,
  /نفس (?:اليوم|التمرين|الحصه)(?! كل)|في يوم واحد/,
);

/** What the gym is like and how the user feels there is no wish for the program. */
const ONLY_TELLS = anyOf(
  wordOf(/busy|taken|broken|crowded|packed|closed|occupied|sore|tired|hurts?|there(?:'s| is| are)|i have/),
  wordOf(/مشغول(?:ه)?/, /زحم\p{L}+/u, 'مقفول', 'عطلان', /متكسر\p{L}*/u, 'تعبان', 'مفيش', 'معنديش', 'عندي'),
);

/** No muscle. */
const BACK_SOMEWHERE = /back (?=(?:at|to|in|from|on|home)\b)/;

/** Which groups the program is to train with bodyweight and which in the gym, and how the two share the week. */
export function interpretHybridRequest(
  clauses: readonly string[],
  profile: TrainingProfile,
  pendingStyle: TrainingStyle | null | undefined,
): HybridRequest | null {
  // "نفس اليوم" holds the word that alone means today, so a clause on the same day stays even when
  // a session day is found in it.
  const read = clauses.filter(
    (clause) => (sessionDayIn(clause) === null || SAME_DAY.test(clause)) && !ONLY_TELLS.test(clause),
  );
  // Joined by "and", so that a pair split over two clauses, a day of one kind and a day of the
  // other, can still match.
  const text = without(read.join(' و '), BACK_SOMEWHERE);
  if (text === '' || isQuestion(text)) return null;
  const isHybrid = (pendingStyle ?? resolveTrainingStyle(profile)) === 'hybrid_calisthenics';
  // Whoever is no hybrid yet has to name both kinds: "gym for legs" alone says nothing of
  // calisthenics.
  if (!isHybrid && !(GYM_KIND.test(text) && BODYWEIGHT_KIND.test(text))) return null;

  const current = hybridSettings(profile);
  const layout = layoutIn(text);
  const { groups, rest } = assignments(text);
  const isAssigned = groups.size > 0 || rest !== undefined;
  // A group named in the text goes first, then "the rest", then what is set now. With pull, push
  // and core on bodyweight, "pull gym" takes out pull and leaves push and core. The result keeps
  // the order of `HYBRID_PATTERNS`.
  const patterns = HYBRID_PATTERNS.filter((pattern) => {
    const kind = groups.get(pattern) ?? rest;
    return kind ? kind === 'bw' : current.bodyweightPatterns.includes(pattern);
  });
  // All four on one side are no hybrid.
  const isSplit = isHybrid || (patterns.length > 0 && patterns.length < HYBRID_PATTERNS.length);
  if (isAssigned && !isSplit && !layout) return null;

  // For somebody who is no hybrid yet, a named layout is new even when it equals the current one.
  const isNewLayout = layout !== undefined && !(isHybrid && layout === current.layout);
  const isNewSplit = isAssigned && isSplit && patterns.join() !== current.bodyweightPatterns.join();
  const change: HybridChange = {
    ...(isNewLayout && { layout }),
    ...(isNewSplit && { bodyweightPatterns: patterns }),
  };
  // A hybrid who asks for what is set already gets an empty change instead of null, so the clauses
  // still count as used.
  const isUnderstood = isNewLayout || isNewSplit || (isHybrid && (isAssigned || layout !== undefined));
  return isUnderstood ? { change, used: read.filter((clause) => SPEAKS_OF_IT.test(clause)) } : null;
}

const SPEAKS_OF_IT = anyOf(GYM_KIND, BODYWEIGHT_KIND, ALTERNATING, SAME_DAY);

function layoutIn(text: string): HybridChange['layout'] {
  if (ALTERNATING.test(text)) return 'alternating';
  return SAME_DAY.test(text) ? 'mixed' : undefined;
}

/** A detail of calisthenics takes nobody out of the hybrid; who names calisthenics may want to. */
export function hybridSafeCalisthenicsChange(
  change: CoachCalisthenicsSettings,
  used: readonly string[],
  profile: TrainingProfile,
  pendingStyle: TrainingStyle | null | undefined,
): CoachCalisthenicsSettings {
  const isHybrid = (pendingStyle ?? resolveTrainingStyle(profile)) === 'hybrid_calisthenics';
  // Without a mode there is nothing to guard. The clauses are searched, not the change, since
  // "weighted pull ups" can carry the mode too.
  if (!isHybrid || !change.mode || used.some((clause) => CALISTHENICS_WORDS.test(clause))) return change;
  const { mode: _left, ...details } = change;
  return details;
}
