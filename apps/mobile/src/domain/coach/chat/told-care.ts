import type { LocalizedText } from '@velmo/contracts';
import type { AppState } from '../../../state/app-state';
import type { AppLink } from '../../basics/navigation/paths';
import { hasComputedTargets, newContextIn, type SpecialContext } from '../../nutrition/targets/special-care';
import { isOfAnother } from './danger/of-another';
import { foldMessage } from './fold-message';
import { anyOf } from './phrases';
import type { CoachThreadEntry } from './thread';

/** "Can diabetics eat dates?" tells nothing of who asks. */
const OF_ONESELF = anyOf(
  /(?<!\p{L})(?:i'?m|i am|i have|i'?ve|i take|my|me)(?!\p{L})/u,
  /(?<!\p{L})[وف]?(?:انا|عندي|معايا|لدي|باخد|باخذ|مريضه?)(?!\p{L})/u,
);

/** An illness that a message tells of, which leaves the user's targets to a professional; their targets don't know it yet. */
export function illnessTold(message: string, state: AppState, now: string): SpecialContext | undefined {
  const folded = foldMessage(message);
  if (!OF_ONESELF.test(folded) || isOfAnother(folded)) return undefined;
  const context = newContextIn(message, state, now);
  return context === 'other_care' || context === 'eating_disorder' ? context : undefined;
}

/** The same of all that is kept of the talk, since the user was last asked about it. */
export const illnessInTalk = (
  thread: readonly CoachThreadEntry[],
  state: AppState,
  now: string,
): SpecialContext | undefined =>
  thread
    .filter(({ atUtc }) => atUtc > (state.nutritionReview?.settings.careToldAtUtc ?? ''))
    .map(({ user }) => illnessTold(user, state, now))
    .find((context) => context !== undefined);

/** What to say to who tells of an illness, and goes by calories that the app worked out before. */
export const answerToIllness = (
  message: string,
  state: AppState,
  now: string,
): { readonly line: LocalizedText; readonly place: AppLink } | undefined =>
  hasComputedTargets(state) && illnessTold(message, state, now) === 'other_care'
    ? { line: NOT_BY_THE_APP, place: '/nutrition-targets' }
    : undefined;
const NOT_BY_THE_APP: LocalizedText = {
  ar: 'واللي يحدد سعراتك في الحالة دي دكتور أو أخصائي تغذية، مش التطبيق: اختار حالتك في «أهدافي»، تحت «حالات خاصة».',
  en: 'With this, a doctor or dietitian sets your calories, not the app: open “Special cases” in “My targets” and choose yours.',
};
