import { type LocalizedText, shiftDate } from '@velmo/contracts';
import { localDay } from '@velmo/localisation';
import type { WorkoutSession } from '@velmo/training-engine';
import type { AppState } from '../../state/app-state';
import { isInStrongPain } from '../person/health/strong-pain';
import { finishedSessions } from '../progress/history/session-rows';
import { scoreOf } from '../training/crossfit/wod-results';
import { sessionOverrideFor } from '../training/plans/session-override';
import { isEasyPlan, trainingToday } from '../training/week/today';
import { sessionTrouble } from '../workout/result/session-rating';
import { workoutProgress } from '../workout/workout-progress';

type DoneText = { readonly praise: LocalizedText; readonly reason?: LocalizedText };

/** A word for who is done for today: pain isn't praised, nor some stretching like a heavy workout. */
export function doneText(state: AppState): DoneText {
  const last = lastDone(state);
  if (wasLastPainful(state)) {
    // Whoever said so during the workout has read there when to see a doctor.
    const isToldAfter = last !== undefined && state.sessionRatings?.[last.id]?.reason === 'pain';
    return isToldAfter ? { ...HURT_DONE, reason: SEE_A_DOCTOR } : HURT_DONE;
  }
  if (last && isEasyPlan(last.plan)) return EASY_DONE;
  return wasCutShort(state) ? PART_DONE : HARD_DONE;
}

/** Whether most of the last workout was left undone. */
export function wasCutShort(state: Pick<AppState, 'profile' | 'sessions' | 'sets'>): boolean {
  const last = lastDone(state);
  if (!last || scoreOf(last.plan.id, state.profile)) return false;
  const { sets, setsDone } = workoutProgress(last, state.sets);
  return setsDone < sets / 2;
}

/** Whether the last workout was ended early, or made much shorter than they usually are. */
export function wasInHurry(state: Pick<AppState, 'profile' | 'sessions' | 'sets'>): boolean {
  const plannedMinutes = (lastDone(state)?.plan.estimatedSeconds ?? 0) / 60;
  return wasCutShort(state) || plannedMinutes < HURRIED_SHARE * state.profile.durationMinutes;
}

const HURRIED_SHARE = 0.75;

/** Whether the last workout left somebody in pain. */
export function wasLastPainful(state: Parameters<typeof sessionTrouble>[0]): boolean {
  const last = lastDone(state);
  return last !== undefined && sessionTrouble(state, last.id) !== null;
}

/**
 * Whether the last workout left somebody in pain who hasn't said since then what hurts. It is asked on that day and the next one;
 * who has nothing to say isn't asked a third time.
 */
export function isPainUntold(state: AppState, now: string): boolean {
  const last = lastDone(state);
  if (!last || !wasLastPainful(state)) return false;
  const yesterday = shiftDate(localDay(now, state.timezone), -1);
  if (localDay(last.finishedAt ?? last.startedAt, state.timezone) < yesterday) return false;
  const { programAdjustments = [] } = state.profile;
  const isSpared = programAdjustments.some(
    ({ kind, startsAtUtc }) => kind === 'injury' && startsAtUtc > (last.finishedAt ?? ''),
  );
  const ofToday = sessionOverrideFor(state, localDay(now, state.timezone))?.painPatterns ?? [];
  return !isSpared && ofToday.length === 0;
}

/** Whether what hurt today, or in a workout of yesterday, still has to rest. */
export function hurtLately(state: AppState, now: string): boolean {
  if (isInStrongPain(state, now)) return true;
  const { daysSinceLast } = trainingToday(state, now);
  return daysSinceLast !== undefined && daysSinceLast <= 1 && isPainUntold(state, now);
}

const lastDone = ({ sessions }: Pick<AppState, 'sessions'>): WorkoutSession | undefined =>
  finishedSessions(sessions).at(-1);

const HURT_DONE: DoneText = {
  praise: { ar: 'ريّح المكان اللي بيوجعك.', en: 'Rest the part that hurts.' },
};
const SEE_A_DOCTOR: LocalizedText = {
  ar: 'لو الألم استمر أو زاد، روح لدكتور أو أخصائي علاج طبيعي.',
  en: 'If the pain stays or gets worse, see a doctor or a physiotherapist.',
};
const EASY_DONE: DoneText = {
  praise: { ar: 'تمام كده. كل حركة بتفرق.', en: 'All done. Every bit of movement counts.' },
};
const PART_DONE: DoneText = {
  praise: { ar: 'اللي عملته اتحفظ.', en: 'What you did is saved.' },
};
const HARD_DONE: DoneText = {
  praise: { ar: 'شغل عالي! كُل كويس ونام كويس.', en: 'Strong work. Eat well and sleep well.' },
  reason: {
    ar: 'جسمك بيقوى وقت الراحة، مش وقت التمرين بس.',
    en: 'You get stronger while you rest, not only while you train.',
  },
};
