import { remembered } from '@velmo/contracts';
import type { PlanDecision, ReasonToken } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { chosenAnswers } from '../../person/health/check-in';

type Workout = Pick<Extract<PlanDecision, { readonly kind: 'workout' }>, 'plan' | 'reasons'>;

/** Who was tired yesterday evening still has an easier plan, but reads nothing of how they feel today. */
export function toldToday<Planned extends Workout>(workout: Planned, state: AppState, now: string): Planned {
  if (!workout.reasons.some(isOfLowEnergy)) return workout;
  const { feedbackReportedAtUtc: told = now } = state;
  // A screen asks with the time at which it began to show the plan.
  const askedAt = told > now ? told : now;
  const isTired = chosenAnswers(state, askedAt).energy === 'low';
  return isTired ? workout : { ...workout, ...untold(workout.plan, workout.reasons) };
}

const LOW_ENERGY_CODES: readonly string[] = ['LOW_ENERGY_EXTRA_RESERVE', 'PL_LOW_ENERGY_DAY'];
const isOfLowEnergy = ({ code }: ReasonToken): boolean => LOW_ENERGY_CODES.includes(code);

const ELSE_EASED: readonly string[] = ['POOR_SLEEP_EXTRA_RESERVE', 'CYCLE_SYMPTOMS_EXTRA_RESERVE'];

const untold = remembered((plan: Workout['plan'], told: Workout['reasons']): Workout => {
  const reasons = told.filter((reason) => !isOfLowEnergy(reason));
  if (reasons.some(({ code }) => ELSE_EASED.includes(code))) return { plan, reasons };
  const blocks = plan.blocks.map((block) => ({
    ...block,
    reasons: block.reasons.filter(({ code }) => code !== 'HEAVY_LIFT_EASED_TODAY'),
  }));
  return { plan: { ...plan, blocks }, reasons };
});
