import type { PantryState } from '../../../domain/nutrition/pantry';

/** What a part of the screen gets: what is at home, and a way to change it. */
export type PantryPartProps = {
  readonly pantry: PantryState;
  readonly onChange: (change: (pantry: PantryState) => PantryState) => void;
};
