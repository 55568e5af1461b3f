import type { LocalizedText } from '@velmo/contracts';
import { activeCareMode } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { isBodySpared } from '../../person/body/pregnancy';
import { exercisesNamedIn } from './exercise-names';
import { foldMessage } from './fold-message';

/** Whoever asks for it says "drop" or "can you drop"; these want to know what the coach thinks of it. */
const SHALL_I_DROP =
  /^(?:(?:so|coach|kivo) )*(?:should i|shall i|do you think i should|is it (?:ok|okay|better) to) (?:just )?(?:drop|remove|cut(?: out)?|stop(?: doing)?|quit|leave out|ditch|give up) [^?؟]+[?؟]/u;
const SHALL_I_DROP_IN_ARABIC =
  /^(?:(?:يا|كوتش|كيفو|هل|طب|ينفع|ممكن|لازم) )*(?:[اه]{1,2}(?:شيل|حذف|لغي|سيب|بطل|وقف|ترك)) [^?؟]+[?؟]/u;

/** "Should I give up running with heart failure?" is no question of taste. */
const HAS_REASON =
  /(?<!\p{L})(?:with|because|since|after|due|having|i (?:have|had|got)|(?:ع|عل)شان|بسبب|بعد|مع|وانا|لاني|لان|و?عندي|ب?سبب)(?!\p{L})/u;

/**
 * "Should I drop squats?", "أشيل السكوات ولا لأ؟": what he thinks of it. Undefined for whatever else is asked, and for a body that
 * has to be spared.
 */
export function dropOrKeep(state: AppState, message: string): LocalizedText | undefined {
  const folded = foldMessage(message);
  if (HAS_REASON.test(folded) || isBodySpared(state) || activeCareMode(state.profile)) return undefined;
  const isAsked = SHALL_I_DROP.test(folded) || SHALL_I_DROP_IN_ARABIC.test(folded);
  return isAsked && exercisesNamedIn(folded).length === 1 ? KEEP_UNLESS : undefined;
}

const KEEP_UNLESS: LocalizedText = {
  ar: 'لو مش بيوجعك، خلّيه: لسه بيفيدك. لو صعب عليك أو زهقت منه، قول لي السبب وأحط مكانه حاجة لنفس العضلات.',
  en: "Unless it hurts, keep it: it still does you good. If it's too hard or bores you, tell me which, and I'll put something for the same muscles in its place.",
};
