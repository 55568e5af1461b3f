/** What the exercise catalog knows about names that change from country to country. */
export type ExerciseNaming = {
  /** The country whose exercise names are used, or "standard". */
  readonly exerciseNameCountry: (
    languageTag: string,
    preference: string | undefined,
    activeCountry: string | undefined,
  ) => string;
  /** The country's name for the exercise that has exactly these two names, if there is one. */
  readonly exerciseNameForSource: (ar: string, en: string, country: string) => string | undefined;
  /** The exercises that a text names among other words: where in its Arabic, and what the country calls them. */
  readonly exerciseNamesWithin: (
    ar: string,
    en: string,
    country: string,
  ) => readonly { readonly start: number; readonly end: number; readonly name: string }[];
  readonly englishGymTerms: (text: string, region: string | undefined) => string;
};

let naming: ExerciseNaming = {
  exerciseNameCountry: () => 'standard',
  exerciseNameForSource: () => undefined,
  exerciseNamesWithin: () => [],
  englishGymTerms: (text) => text,
};

/** Texts are drawn before the catalog is there; the app hands its names over once, at start. */
export function setExerciseNaming(catalog: ExerciseNaming): void {
  naming = catalog;
}

export const exerciseNaming = (): ExerciseNaming => naming;
