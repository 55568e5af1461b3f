import type { PreferencePatch } from '@velmo/training-engine';

const OF_MUSCLES: ReadonlySet<string> = new Set(['focusMuscle', 'reduceMuscle', 'laggingMuscle']);

/** Whether only plans follow a change: the workout that a phone has without an account is put together in its own way. */
export const isForPlansAlone = ({
  programAdjustments,
  split,
  trainingFormula,
  trainingTuning,
}: PreferencePatch): boolean =>
  split !== undefined ||
  trainingFormula !== undefined ||
  trainingTuning !== undefined ||
  programAdjustments?.add?.some(({ kind }) => OF_MUSCLES.has(kind)) === true;
