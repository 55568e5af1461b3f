import type { TrainingExperience } from '@velmo/contracts';

/** What the user entered after the fitness check; an absent test was left out. */
export type FitnessTestInput = {
  readonly age?: number;
  readonly sex: 'male' | 'female' | 'unspecified';
  readonly stoppedForPain: boolean;
  readonly pushups?: { readonly count: number; readonly variant: 'full' | 'knee' };
  /** Full stands in 30 seconds. */
  readonly sitToStand?: number;
  readonly plankSeconds?: number;
};

export type FitnessTest = 'pushups' | 'sitToStand' | 'plank';
export type FitnessBand = 'low' | 'average' | 'high';

export type FitnessResult = {
  readonly bands: { readonly [Test in FitnessTest]?: FitnessBand };
  readonly overall: FitnessBand | null;
  readonly startingLoadMultiplier: number;
  readonly suggestedExperience: TrainingExperience;
  /** Of someone of 60 or more, who stood up less often than is usual. */
  readonly lowerBodyBelowNorm60: boolean;
  readonly suggestCare: boolean;
  readonly testsDone: number;
};

export type FitnessAssessment = FitnessTestInput & {
  readonly atUtc: string;
  readonly result: FitnessResult;
};
