import { number } from '@velmo/localisation';
import { useDisplay } from '../display/display-context';
import { fromKg, unitWord } from '../domain/basics/units/load-units';
import { useAppState } from '../store/app-context';

/** Gives what writes a weight of so many kilograms in the user's own unit: "82.5 kg", "181.9 lb". */
export function useWeight(): (kg: number, decimals?: number) => string {
  const { locale, text } = useDisplay();
  const unit = useAppState((state) => state.unit);
  return (kg, decimals = 1) => `${number(fromKg(kg, unit), locale, decimals)} ${unitWord(unit, text)}`;
}

/** The parts of such a text, for two weights that share the unit: "82.5 / 100 kg". */
export function useWeightParts(): {
  readonly amount: (kg: number) => string;
  readonly unit: string;
} {
  const { locale, text } = useDisplay();
  const unit = useAppState((state) => state.unit);
  return { amount: (kg) => number(fromKg(kg, unit), locale, 1), unit: unitWord(unit, text) };
}
