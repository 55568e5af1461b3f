/** What the exercise catalog knows about names that change from country to country. */
export type ExerciseNaming = {
  /** The country whose exercise names are used, or "standard". */
  readonly exerciseNameCountry: (
    languageTag: string,
    preference: string | undefined,
    activeCountry: string | undefined,
  ) => string;
  /**
   * The country's name for the exercise that has exactly these two names, if there is one; a name that stands in a
   * sentence comes without its English.
   */
  readonly exerciseNameForSource: (ar: string, en: string | undefined, country: string) => string | undefined;
  readonly englishGymTerms: (text: string, region: string | undefined) => string;
};

let naming: ExerciseNaming = {
  exerciseNameCountry: () => 'standard',
  exerciseNameForSource: () => undefined,
  englishGymTerms: (text) => text,
};

/** Texts are drawn before the catalog is there; the app hands its names over once, at start. */
export function setExerciseNaming(catalog: ExerciseNaming): void {
  naming = catalog;
}

export const exerciseNaming = (): ExerciseNaming => naming;
