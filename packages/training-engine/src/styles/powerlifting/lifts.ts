import { type PowerliftingLift, powerliftingLiftSchema, type SetEvent } from '@velmo/contracts';
import { POWERLIFTING_MOVEMENTS } from '@velmo/exercise-catalog';
import { showsStrength } from '../../load/one-rep-max';
import { loadToKg } from '../../set-log/set-log';
import { setsOfExercise } from '../../set-log/sets-by-exercise';

export type PerLift<T> = { readonly [Lift in PowerliftingLift]: T };

/** A set whose repetitions count. */
export type QualifyingSet = SetEvent & { readonly reps: number };

export const POWERLIFTING_LIFTS: readonly PowerliftingLift[] = Object.freeze(powerliftingLiftSchema.options);

export const perLift = <T>(make: (lift: PowerliftingLift) => T): PerLift<T> => ({
  squat: make('squat'),
  bench: make('bench'),
  deadlift: make('deadlift'),
});

/** Every way in which each lift may be done at a meet, as exercise ids. */
export const COMPETITION_MOVEMENT_IDS: PerLift<ReadonlySet<string>> = Object.freeze(
  perLift((lift) => {
    const movements = Object.entries(POWERLIFTING_MOVEMENTS);
    return new Set(
      movements.filter(([, m]) => m.lift === lift && m.role === 'competition').map(([id]) => id),
    );
  }),
);

/** The sets of these exercises up to `now` that tell of strength. */
export const qualifyingSets = (
  events: readonly SetEvent[],
  exerciseIds: Iterable<string>,
  now: string,
): QualifyingSet[] =>
  [...exerciseIds].flatMap((exerciseId) => setsOfExercise(events, now, exerciseId).filter(isQualifyingSet));

/** Whether a set is finished work that neither pain nor another technique held back. */
export const isQualifyingSet = (set: SetEvent): set is QualifyingSet =>
  !set.deletedAtUtc && showsStrength(set) && set.reps !== null && set.reps > 0;

/** What the whole bar of a set weighed; undefined when its load was told in another way. */
export function setLoadKg({ load }: Pick<SetEvent, 'load'>): number | undefined {
  return load.semantics === 'barTotal' ? loadToKg(load) || undefined : undefined;
}
