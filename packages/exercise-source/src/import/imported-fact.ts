/** What the app takes over of one exercise of an open dataset; words are the source's own. */
export type ImportedFact = readonly [
  /** The source and its number of the record: `wger_9`, `everkinetic_27`, `dataset_0001`. */
  id: string,
  name: string,
  primaryMuscles: readonly string[],
  secondaryMuscles: readonly string[],
  equipment: readonly string[],
  category: string,
  /** Credit and licence of the record; absent where the whole source has one. */
  contributor?: string,
  licence?: string,
];
