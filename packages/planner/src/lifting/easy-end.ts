import type { TrainingGoal } from '@velmo/contracts';
import { type PlanBlock, type ReasonToken, resolveTrainingMix } from '@velmo/training-engine';
import { cardioBlock } from '../light/cardio-session';
import { secondsOf } from '../session-plan';
import { styleOf, type Today } from '../today';

const SHORTEST_CARDIO_MINUTES = 10;
/** A workout is no longer because somebody has time. */
const MOST_CARDIO_MINUTES = 15;
/** Who trains for muscle or strength keeps their legs, and what they have eaten, for that. */
const LIFTING_GOALS: readonly TrainingGoal[] = ['hypertrophy', 'strength'];
const FOCUSES_LIKE_LIFTING: readonly string[] = ['strength', 'muscle'];
/** Who is done so much earlier wonders why. */
const WORTH_A_WORD_SECONDS = 600;

export type EasyEnd = { readonly blocks: readonly PlanBlock[]; readonly reasons: readonly ReasonToken[] };

/** What is shorter for a reason isn't filled up again. */
export const NO_END: EasyEnd = { blocks: [], reasons: [] };

/**
 * What a coach does with the time that the muscles have no more use for: some easy cardio, and a word on why the rest is free. Who
 * wants to lift and nothing else just goes home.
 */
export function easyEnd(today: Today, planned: readonly PlanBlock[], seconds: number): EasyEnd {
  const { warmupMinutes, cooldownMinutes } = resolveTrainingMix(today.profile, today.now);
  const wantsExtras = warmupMinutes + cooldownMinutes > 0;
  const cardio = wantsExtras ? easyCardio(today, planned, seconds) : [];
  const isEarly = seconds - secondsOf(cardio) >= WORTH_A_WORD_SECONDS;
  return { blocks: cardio, reasons: isEarly ? [{ code: 'ENOUGH_FOR_TODAY' }] : [] };
}

function easyCardio(today: Today, planned: readonly PlanBlock[], seconds: number): PlanBlock[] {
  const { goal } = today.profile;
  // Calisthenics is for strength, unless its user wants something else from it.
  const calisthenics = {
    ...(goal === 'calisthenics' && { focus: 'strength' }),
    ...today.profile.calisthenics,
  };
  // Who does CrossFit wants lungs along with the muscles.
  const isForLifting =
    styleOf(today) !== 'crossfit' &&
    (LIFTING_GOALS.includes(goal) || FOCUSES_LIKE_LIFTING.includes(calisthenics?.focus ?? ''));
  const minutes = Math.min(MOST_CARDIO_MINUTES, Math.floor(seconds / 60));
  const isWanted = !isForLifting && !planned.some(({ role }) => role === 'finisher');
  // Nobody leaves the gym for a walk where it has a treadmill or a bike.
  const inside = { ...today, eligible: today.eligible.filter(({ id }) => id !== 'walking') };
  const block =
    isWanted && minutes >= SHORTEST_CARDIO_MINUTES
      ? (cardioBlock(inside, 'easy', minutes) ?? cardioBlock(today, 'easy', minutes))
      : null;
  if (!block || planned.some(({ exerciseId }) => exerciseId === block.exerciseId)) return [];
  return [{ ...block, role: 'finisher', reasons: [{ code: 'EASY_CARDIO_AT_END' }] }];
}
