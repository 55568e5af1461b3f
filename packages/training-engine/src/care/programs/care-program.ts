import type { CareArea, LocalizedText } from '@velmo/contracts';
import type { CareNoteKey } from '../care-notes';

/** The three stages of drills that look after one area. */
export type CareProgram<Area extends CareArea = CareArea> = {
  readonly area: Area;
  readonly title: LocalizedText;
  /** Which complaints the program is for, and on what condition. */
  readonly who: LocalizedText;
  readonly stages: Readonly<Record<1 | 2 | 3, CareProgramStage>>;
};

export type CareProgramStage = {
  readonly title: LocalizedText;
  readonly goal: LocalizedText;
  /** In the order of the session. */
  readonly entries: readonly CareEntry[];
};

/** One drill of a stage, dosed by exactly one of `reps`, `hold` and `minutes`. */
export type CareEntry = {
  readonly id: string;
  readonly sets: number;
  readonly reps?: number;
  /** Seconds a set. */
  readonly hold?: number;
  /** Length of the closing walk or ride. */
  readonly minutes?: number;
  readonly part: 'warmup' | 'main' | 'cooldown' | 'walk';
  readonly core?: true;
  /** May open a lifting session. */
  readonly primer?: true;
  /** Exercises that can take the drill's place. */
  readonly alt?: readonly string[];
  readonly note?: CareNoteKey;
};

export type CareProgramsOf<Area extends CareArea> = { readonly [Each in Area]: CareProgram<Each> };
