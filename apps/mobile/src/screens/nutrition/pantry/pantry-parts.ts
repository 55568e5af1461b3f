import type { PantryState } from '../../../domain/nutrition/planning/pantry';
import type { PantryEater } from '../../../domain/nutrition/planning/pantry-foods';

/** What a part of the screen gets: what is at home, and a way to change it. */
export type PantryPartProps = PantryEater & {
  readonly pantry: PantryState;
  readonly onChange: (change: (pantry: PantryState) => PantryState) => void;
};
