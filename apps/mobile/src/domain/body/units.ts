import type { AppState } from '../../state/app-state';

export type LengthUnit = NonNullable<AppState['lengthUnit']>;

/** Whoever hasn't chosen one gets the unit that goes with their weights. */
export const effectiveLengthUnit = ({
  lengthUnit,
  unit,
}: Pick<AppState, 'lengthUnit' | 'unit'>): LengthUnit =>
  lengthUnit ?? (unit === 'lb' ? 'imperial' : 'metric');
