import type { TrainingProfile } from '@velmo/contracts';
import type { ExerciseRecord, LoadSemantics } from '@velmo/exercise-catalog';
import type { Tempo } from '../basics/session';

/** Movements that only work fast. */
const EXPLOSIVE_ID = /jump|swing|clean|snatch|throw|slam|plyo|burpee|skater|bound/;
const MACHINE_LOADS: readonly LoadSemantics[] = ['machineStack', 'plateLoadedPerSide'];

/** The tempo of an exercise for a user who trains with one. */
export function tempoFor(
  exercise: Pick<ExerciseRecord, 'id' | 'modality' | 'logging' | 'loadSemantics'>,
  { tempoPreference = 'off' }: Pick<TrainingProfile, 'tempoPreference'>,
  { compound, older }: { readonly compound: boolean; readonly older: boolean },
): Tempo | undefined {
  if (tempoPreference === 'off' || !takesTempo(exercise)) return undefined;
  if (tempoPreference === 'slow') {
    if (!compound) return tempo(3, 1, 1, 1);
    return older ? tempo(3, 0, 'X', 0) : tempo(3, 1, 1, 0);
  }
  if (!compound) return tempo(2, 1, 1, 0);
  return MACHINE_LOADS.includes(exercise.loadSemantics) && !older ? tempo(2, 0, 1, 0) : tempo(2, 0, 'X', 0);
}

export function tempoSecondsPerRep({ eccentric, bottomPause, concentric, topPause }: Tempo): number {
  return eccentric + bottomPause + (concentric === 'X' ? 1 : concentric) + topPause;
}

/** As lifters write it: "3-1-X-0". */
export function formatTempo({ eccentric, bottomPause, concentric, topPause }: Tempo): string {
  return [eccentric, bottomPause, concentric, topPause].join('-');
}

const tempo = (
  eccentric: number,
  bottomPause: number,
  concentric: Tempo['concentric'],
  topPause: number,
): Tempo => ({ eccentric, bottomPause, concentric, topPause });

/** Makes a light load hard where there is nothing heavier. */
export const SLOW_LOWERING: Tempo = Object.freeze(tempo(4, 1, 1, 0));
/** Reps that go with it, as a share of those that go at the usual pace. */
export const SLOW_SHARE = 0.7;

/** The reps that would have gone without it. */
export const repsAtUsualPace = (slow: number): number => Math.round(slow / SLOW_SHARE);

export const isLoweredSlowly = (used: Tempo | undefined): boolean =>
  used !== undefined && used.eccentric >= SLOW_LOWERING.eccentric;

function takesTempo({ id, modality, logging }: Pick<ExerciseRecord, 'id' | 'modality' | 'logging'>): boolean {
  const countsReps = logging === 'repsLoad' || logging === 'reps';
  return modality === 'resistance' && countsReps && !EXPLOSIVE_ID.test(id);
}
