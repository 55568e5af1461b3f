import type { EaterRules } from '../../../domain/nutrition/foods/allowed-foods';
import type { PantryState } from '../../../domain/nutrition/planning/pantry';

/** What a part of the screen gets: what is at home, and a way to change it. */
export type PantryPartProps = EaterRules & {
  readonly pantry: PantryState;
  readonly onChange: (change: (pantry: PantryState) => PantryState) => void;
};
