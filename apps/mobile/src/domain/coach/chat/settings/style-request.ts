import { resolveTrainingStyle, type TrainingProfile, type TrainingStyle } from '@velmo/contracts';
import { clausesOf } from '../clauses';
import { anyOf, without, wordOf } from '../phrases';
import { isQuestion } from '../questions';
import {
  BACK_TO_USUAL,
  CALISTHENICS_WORDS,
  GYM_WORDS,
  isTalk,
  MIXING_WORDS,
  STOP_WORDS,
  stanceOn,
  stylesIn,
  wantedStyle,
} from '../style-words';
import { isAboutOneSession, lastingClauses } from './lasting-clauses';

export type StyleRequest = {
  /** Null when the user trains that way already. */
  readonly style: TrainingStyle | null;
  /** The clauses that ask for it. */
  readonly used: readonly string[];
};

const HYBRID_PARTS = anyOf(CALISTHENICS_WORDS, GYM_WORDS, MIXING_WORDS);

/**
 * The style that the program is to change to for good. Clauses about one day are left out before; who names calisthenics
 * alone is understood by the reader of its settings.
 */
export function interpretStyleRequest(
  clauses: readonly string[],
  profile: TrainingProfile,
): StyleRequest | null {
  const current = resolveTrainingStyle(profile);
  const asked = clauses.filter((clause) => !isQuestion(clause) && !isTalk(clause));
  const answer = (style: TrainingStyle, used: readonly string[]) => ({
    style: style === current ? null : style,
    used,
  });
  // "Gym and calisthenics" came apart at its "and".
  const whole = asked.join(' and ');
  if (!STOP_WORDS.test(whole) && wantedStyle(stylesIn(whole)) === 'hybrid_calisthenics') {
    return answer(
      'hybrid_calisthenics',
      asked.filter((clause) => HYBRID_PARTS.test(clause)),
    );
  }

  const used: string[] = [];
  let chosen: TrainingStyle = current;
  for (const clause of asked) {
    const style = styleAfter(clause, current);
    if (!style) continue;
    chosen = style;
    used.push(clause);
  }
  return used.length > 0 ? answer(chosen, used) : null;
}

function styleAfter(clause: string, current: TrainingStyle): TrainingStyle | undefined {
  const styles = stylesIn(clause);
  const wanted = wantedStyle(styles);
  if (wanted) return wanted;
  if (current === 'weightlifting' || current === 'calisthenics') return undefined;
  const calisthenics = stanceOn(clause, CALISTHENICS_WORDS);
  if (calisthenics === 'wanted') return undefined;
  const isLeft =
    styles.get(current) === 'refused' || (current === 'hybrid_calisthenics' && leavesHybrid(clause));
  if (isLeft) return 'weightlifting';
  const isBack = styles.size === 0 && stanceOn(clause, BACK_TO_USUAL) === 'wanted';
  return isBack ? 'weightlifting' : undefined;
}

const SMALL_WORDS = anyOf(
  wordOf('i', 'me', 'doing', 'the', 'my', 'please', 'all', 'any', 'more', 'no', 'not', 'without'),
  wordOf('خالص', 'خلاص', 'تاني', 'انا', 'مش', 'بدون'),
);

/** Nothing else than "no more calisthenics": with a muscle beside it only that one is meant. */
const leavesHybrid = (clause: string): boolean =>
  stanceOn(clause, CALISTHENICS_WORDS) === 'refused' &&
  [CALISTHENICS_WORDS, STOP_WORDS, SMALL_WORDS].reduce(without, clause).trim() === '';

/** The gym as a place, and its weights as loads: "the gym is packed today" asks for no other workout. */
const NO_STYLE = anyOf(
  /(?:at|in|to|from|my|this|the|hotel|home) (?:the |a |my )?gym/,
  /gym(?:'s| (?:(?:today|tomorrow|tonight) )?(?:is|was|will|has|opens?|closes?|closed|busy|packed|crowded|full))/,
  /(?:heavier|lighter|heavy|light|more|less|which|what|the|my) weights/,
  /weights (?:are|feel|felt|were|up|down)/,
  /(?<!\p{L})(?:و|ف)?(?:بال|لل|ال)(?:جيم|اوزان)|في جيم/u,
  /جيم (?:(?:النهارده|بكره) )?(?:زحم|مقفول|قافل|مليان|فاضي)/,
  /اوزان (?:اتقل|اخف|تقيل|خفيف|اكتر|اقل)/,
);

/** Another style for today's or tomorrow's workout alone. */
export function interpretTodayStyle(text: string, profile: TrainingProfile): TrainingStyle | null {
  if (!isAboutOneSession(text) || isQuestion(text)) return null;
  const current = resolveTrainingStyle(profile);
  const clauses = clausesOf(text);
  // What changes for good needs no word about today.
  if (interpretStyleRequest(lastingClauses(clauses), profile)?.style) return null;
  const asked = clauses.filter((clause) => !isTalk(clause));
  const style = styleOfDay(asked.join(' and '), current);
  return style && style !== current ? style : null;
}

function styleOfDay(text: string, current: TrainingStyle): TrainingStyle | undefined {
  const named = wantedStyle(stylesIn(text));
  if (named) return named;
  if (stanceOn(text, CALISTHENICS_WORDS) === 'wanted') return 'calisthenics';
  if (current === 'weightlifting') return undefined;
  const isBack = stanceOn(text, BACK_TO_USUAL) === 'wanted';
  return isBack || stanceOn(without(text, NO_STYLE), GYM_WORDS) === 'wanted' ? 'weightlifting' : undefined;
}
