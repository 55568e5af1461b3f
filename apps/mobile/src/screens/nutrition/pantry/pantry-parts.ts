import type { Allergen } from '@velmo/contracts';
import type { PantryState } from '../../../domain/nutrition/pantry';

/** What a part of the screen gets: what is at home, and a way to change it. */
export type PantryPartProps = {
  readonly pantry: PantryState;
  /** Those that are saved, and those that a request named. */
  readonly allergies: readonly Allergen[];
  readonly onChange: (change: (pantry: PantryState) => PantryState) => void;
};
