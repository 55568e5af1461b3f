import type { AppState } from '../../../state/app-state';
import { STARTING_TARGETS } from '../../../state/initial-state';
import type { Targeted } from './planned-targets';

const KEYS = ['energyKcal', 'proteinG', 'carbG', 'fatG'] as const;

/** Whether nobody has set the targets yet. */
export const hasStartingTargets = ({
  targets,
}: {
  readonly targets: Partial<AppState['targets']>;
}): boolean => KEYS.every((key) => (targets[key] ?? STARTING_TARGETS[key]) === STARTING_TARGETS[key]);

/** Whether a day goes by the numbers that everybody begins with. Nobody is measured by them. */
export const isStartingDay = (state: Targeted, day: string): boolean =>
  hasStartingTargets(state) && !state.nutritionPlan?.days.some((each) => each.day === day);
