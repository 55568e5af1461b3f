/*
 * Offers the kinds of challenge with their targets, picks those to show, and limits how many are
 * stored. Whether one is still active isn't read from the stored challenge but worked out from the
 * log for the given time. Adding one returns a new state and leaves the old list as it was.
 */
import type { LocalizedText } from '@velmo/contracts';
import {
  type PersonalChallenge,
  type PersonalChallengeStatus,
  personalChallengeStatus,
} from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';

export type ChallengeKind = PersonalChallenge['kind'];

type KindChoice = { readonly title: LocalizedText; readonly targets: readonly number[] };

export const CHALLENGE_KINDS: Readonly<Record<ChallengeKind, KindChoice>> = Object.freeze({
  training_days: {
    title: { ar: 'أيام تمرين', en: 'Training days' },
    targets: [3, 6, 8, 12, 16, 20],
  },
  sessions: { title: { ar: 'عدد التمارين', en: 'Workouts' }, targets: [3, 6, 10, 12, 20, 30] },
  cardio_minutes: { title: { ar: 'دقايق كارديو', en: 'Cardio minutes' }, targets: [60, 150, 300, 600] },
  mobility_minutes: { title: { ar: 'دقايق مرونة', en: 'Mobility minutes' }, targets: [30, 60, 120, 300] },
});

export const MOST_ACTIVE_CHALLENGES = 10;
const MOST_KEPT = 50;
/** How long an ended one is still shown. */
const RECENT_MS = 14 * 24 * 60 * 60 * 1000;

type ChallengeState = Pick<AppState, 'personalChallenges' | 'profile' | 'sets' | 'sessions'>;

/** The challenges that are going on, and after them those that ended lately. */
export function recentChallenges(
  { personalChallenges: challenges = [], profile, sets: events, sessions }: ChallengeState,
  now: string,
): readonly PersonalChallengeStatus[] {
  const isShown = ({ state, challenge }: PersonalChallengeStatus) =>
    state === 'active' || Date.parse(now) - Date.parse(challenge.endsAtUtc) < RECENT_MS;
  // Active ones come first, and within both groups the earliest end leads. The sort works in
  // place, but on the array that filter has just made.
  return personalChallengeStatus({ challenges, profile, events, sessions, now })
    .filter(isShown)
    .sort(
      (one, other) =>
        Number(other.state === 'active') - Number(one.state === 'active') ||
        Date.parse(one.challenge.endsAtUtc) - Date.parse(other.challenge.endsAtUtc),
    );
}

/** Adds a challenge. Where there are too many, the oldest go, and none that is going on before one that has ended. */
export function withChallenge<State extends Pick<AppState, 'personalChallenges'>>(
  state: State,
  challenge: PersonalChallenge,
): State {
  const { personalChallenges: kept = [] } = state;
  // Compared as text, which follows time as long as both are UTC timestamps of the same form. The
  // start of the new challenge serves as the present.
  const hasEnded = ({ endsAtUtc }: PersonalChallenge) => endsAtUtc < challenge.startsAtUtc;
  const byWorth = [...kept.filter(hasEnded), ...kept.filter((one) => !hasEnded(one))];
  // With 50 kept, 50 + 1 - 50 = 1 has to go; with 49 or fewer, none. Ended ones stand at the front
  // of byWorth, so a running one leaves only once they are used up. The set holds the objects
  // themselves, and the filter below keeps the stored order.
  const leaving = new Set(byWorth.slice(0, Math.max(0, kept.length + 1 - MOST_KEPT)));
  return { ...state, personalChallenges: [...kept.filter((one) => !leaving.has(one)), challenge] };
}
