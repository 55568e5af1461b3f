import type { LocalizedText, NutritionChange, NutritionPreferences } from '@velmo/contracts';
import type { ResolvedNutritionFormula } from '../targets/nutrition-targets';
import { says } from './said';

type ValueOf<Field extends 'preferences' | 'formula'> = Extract<
  NutritionChange,
  { readonly field: Field }
>['value'];

/** The preferences that a request is read against. */
export type RequestPreferences = Pick<
  NutritionPreferences,
  'budget' | 'kitchen' | 'snacks' | 'allergies' | 'intolerances'
> &
  Partial<Pick<NutritionPreferences, 'diet'>>;

export type NutritionRequest = {
  /** Folded. */
  readonly text: string;
  readonly typed: string;
  /** With what earlier rules changed. */
  readonly prefs: RequestPreferences;
  readonly formula: Pick<ResolvedNutritionFormula, 'proteinGPerKg' | 'rateKgPerWeek'>;
  readonly paceText: PaceText;
};

/** The kilograms of a week as the user reads them: "0.5 kg", "1.1 lb". */
export type PaceText = (rateKgPerWeek: number) => LocalizedText;

/** What a rule understood, with a line for the user to confirm each part. */
export type Understood = {
  readonly preferences?: ValueOf<'preferences'>;
  readonly formula?: ValueOf<'formula'>;
  readonly disliked?: readonly string[];
  readonly lines: readonly LocalizedText[];
};

/** "unclear" leaves the whole request to somebody who understands more. */
export type Rule = (request: NutritionRequest) => Understood | 'unclear' | undefined;

export type Choice = {
  readonly said: RegExp;
  /** What else must hold. */
  readonly when?: (text: string) => boolean;
  readonly change: Omit<Understood, 'lines'>;
  readonly ar: string;
  readonly en: string;
};

/** The first choice that a request names. */
export const oneOf =
  (...choices: readonly Choice[]): Rule =>
  ({ text }) => {
    const chosen = choices.find(({ said, when }) => says(text, said) && (when?.(text) ?? true));
    return chosen && { ...chosen.change, lines: [{ ar: chosen.ar, en: chosen.en }] };
  };
