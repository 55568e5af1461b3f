import type { AppState } from '../../../state/app-state';
import { STARTING_TARGETS } from '../../../state/initial-state';

const KEYS = ['energyKcal', 'proteinG', 'carbG', 'fatG'] as const;

/** Whether nobody has set the targets yet. */
export const hasStartingTargets = ({ targets }: Pick<AppState, 'targets'>): boolean =>
  KEYS.every((key) => targets[key] === STARTING_TARGETS[key]);
