import { type AdjustmentKind, COACH_NOTICE_PATHS, type CoachNoticeTopic, MS_PER_DAY } from '@velmo/contracts';
import { activeProgramAdjustments, isTrainingStopped } from '@velmo/training-engine';
import type { AppState } from '../../../../state/app-state';
import type { CoachNotice, TrainingNotice } from '../../../../state/records/notices';
import { activeWorkout } from '../../../basics/log/active-workout';
import { holdsChanges } from '../../actions/kept-changes';
import { isAboutEnded, type OtherState } from '../../actions/others-for-now';
import { notificationPrefsOf } from '../notice-prefs';
import { endsTold } from './ends-told';

type Noticed = Pick<
  AppState,
  | 'notifications'
  | 'notificationPrefs'
  | 'onboardingDone'
  | 'sessions'
  | 'coachNotices'
  | 'profile'
  | 'changedByCoach'
  | 'careCheckIns'
  | 'timezone'
  | 'nutritionPlan'
> &
  Partial<OtherState>;

/** A message may have come due just before the phone is told of it. */
const GRACE_MS = 60_000;
const DAYS_AHEAD = 15;

/** The coach's waiting messages as notices that the phone shows by itself. */
export function coachNoticesDue(state: Noticed, now: string): TrainingNotice[] {
  const { notifications, onboardingDone, coachNotices = [] } = state;
  const isWelcome = notifications && notificationPrefsOf(state).coach !== false;
  if (!isWelcome || !onboardingDone || activeWorkout(state)) return [];
  const nowMs = Date.parse(now);
  const isStopped = isTrainingStopped(state);
  const isDue = ({ atUtc }: Pick<CoachNotice, 'atUtc'>): boolean => {
    const atMs = Date.parse(atUtc);
    return atMs > nowMs - GRACE_MS && atMs < nowMs + DAYS_AHEAD * MS_PER_DAY;
  };
  const messages = coachNotices
    // Who is to see a doctor first isn't called to train.
    .filter((notice) => isDue(notice) && !isOver(notice, state) && !(isStopped && notice.topic === 'workout'))
    .map(noticeOf);
  return isStopped ? messages : [...messages, ...endsTold(state, now).filter(isDue)];
}

/** Whoever has ended a change early isn't asked about it, nor told of its end. */
function isOver(
  { id, atUtc }: CoachNotice,
  state: Pick<Noticed, 'profile' | 'changedByCoach' | 'nutritionPlan'> & Partial<OtherState>,
): boolean {
  const { profile } = state;
  if (isAboutEnded(state, id)) return true;
  // Who gets no meals from here, as with far too low a weight, has no new ones either.
  if (id.startsWith('coach-nutrition-checkin')) return state.nutritionPlan === undefined;
  if (id.startsWith('coach-checkin-change'))
    return state.changedByCoach !== undefined && !holdsChanges(state);
  if (id.startsWith('coach-checkin-pain')) {
    return !activeProgramAdjustments(profile, atUtc).some(({ kind }) => SPARING.includes(kind));
  }
  if (!id.startsWith('coach-recovery-deload')) return false;
  const endMs = Date.parse(profile.deloadWeek?.endsAtUtc ?? '');
  return !(Math.abs(Date.parse(atUtc) - endMs) <= MS_PER_DAY);
}

/** What may keep a movement out that hurts. */
const SPARING: readonly AdjustmentKind[] = ['injury', 'avoidExercise'];

const noticeOf = ({ id, title, body, atUtc, path, topic, reason }: CoachNotice): TrainingNotice => ({
  id,
  title,
  body,
  atUtc,
  // What was stored may come from another version of the app, with other screens.
  path: COACH_NOTICE_PATHS.includes(path) ? path : '/recommendations',
  category: CATEGORY[topic],
  reason,
});

const CATEGORY: Readonly<Record<CoachNoticeTopic, NonNullable<TrainingNotice['category']>>> = {
  checkin: 'motivation',
  workout: 'workout',
  recovery: 'recovery',
  nutrition: 'nutrition',
  progress: 'progress',
  physique: 'progress',
  motivation: 'motivation',
};
