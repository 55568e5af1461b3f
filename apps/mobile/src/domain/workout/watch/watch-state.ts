/*
 * Turns the app's state and the running workout into the one record that the watch draws.
 * `buildWearState` picks the set that is next, `wearSet` puts it in the user's unit with its place
 * among its peers, and `restOf` adds the rest. Without a session, or while a check-in is awaited,
 * a bare inactive record comes out instead. Nothing is kept or sent here: the publisher encodes
 * the result, and its ids come back in the watch's `setDone` message.
 */
import type { EquipmentProfile, LocalizedText } from '@velmo/contracts';
import { type ExerciseRecord, exerciseById, loadIncrementKg } from '@velmo/exercise-catalog';
import { effectiveNumerals, knownCountry, localized } from '@velmo/localisation';
import { loadToKg, takesExternalLoad, type WorkoutSession } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { setsOfWorkout } from '../../basics/log/workout-in-log';
import { prefillLoad } from '../../basics/units/load-units';
import { waitsForCheckIn } from '../../training/care/care-session-advice';
import { isTimedExercise } from '../../training/exercises/how-to-log';
import { nextTrainingSet, type TrainingSetStep, trainingSetSequence } from '../set-order';

/** What the watch shows. The watch app reads this JSON. */
export type WearState =
  | { readonly v: 1; readonly active: false; readonly updatedAtMs: number }
  | {
      readonly v: 1;
      readonly active: true;
      /**
       * The publisher sets it to 0 before it compares, so a newer time by itself is no change.
       */
      readonly updatedAtMs: number;
      readonly locale: 'en' | 'ar';
      readonly arabicDigits: boolean;
      readonly sessionId: string;
      readonly title: string;
      /**
       * Null with `active` still true once no planned set is left, or when the catalog doesn't
       * know the exercise.
       */
      readonly set: WearSet | null;
      readonly nextExercise: string | null;
      readonly restEndsAtMs: number | null;
      /**
       * At most one of this and `restEndsAtMs` is set.
       */
      readonly restPausedSeconds: number | null;
    };

export type WearSet = {
  readonly eventId: string;
  readonly exercise: string;
  readonly kind: string;
  readonly side: 'left' | 'right' | null;
  /** Its place among the sets of its kind, from 1. */
  readonly index: number;
  readonly count: number;
  readonly timed: boolean;
  readonly reps: number | null;
  readonly seconds: number | null;
  /** In `unit`. */
  readonly load: number | null;
  readonly unit: 'kg' | 'lb';
  /** What one press of the watch's load buttons changes. */
  readonly loadStep: number;
  readonly takesLoad: boolean;
};

export const encodeWearState = (state: WearState): string => JSON.stringify(state);

export function buildWearState(
  state: AppState,
  session: WorkoutSession | undefined,
  updatedAtMs = Date.now(),
): WearState {
  // Nothing is done before the question about pain, and that is asked on the phone.
  if (!session || waitsForCheckIn(state, session)) return { v: 1, active: false, updatedAtMs };
  const { locale, languageTag, numerals } = state;
  const name = ({ ar, en }: LocalizedText) =>
    localized(
      ar,
      en,
      locale,
      languageTag,
      state.exerciseTerminologyCountry ?? 'auto',
      knownCountry(state.region?.country),
    );
  const sets = setsOfWorkout(state.sets, session.id);
  // A deleted set keeps its round in a superset, so it goes only once the sets are in order.
  const steps = trainingSetSequence(session.plan, sets).filter(({ event }) => !event.deletedAtUtc);
  const { excludedExerciseIds } = state.profile;
  const isPlanned = ({ event }: TrainingSetStep) =>
    event.completion === 'planned' && !excludedExerciseIds.includes(event.exerciseId);
  // Gets the deleted sets too, as the sequence above does: their rounds decide what comes next.
  const next = nextTrainingSet(session.plan, sets, excludedExerciseIds);
  // Passes over what is left of the same exercise: with two bench sets and then a plank, the plank
  // is named while the first bench set is next. Events are matched by identity, so both lists must
  // come from the same `sets`.
  const later = next
    ? steps
        .slice(steps.findIndex(({ event }) => event === next.event) + 1)
        .find((step) => isPlanned(step) && step.event.exerciseId !== next.event.exerciseId)
    : undefined;
  const exercise = next && exerciseById(next.event.exerciseId);
  const laterExercise = later && exerciseById(later.event.exerciseId);
  return {
    v: 1,
    active: true,
    updatedAtMs,
    locale: locale === 'en' ? 'en' : 'ar',
    arabicDigits:
      locale !== 'en' && effectiveNumerals(numerals, languageTag, state.region?.country) !== 'western',
    sessionId: session.id,
    title: name(session.plan.title),
    set: next && exercise ? wearSet(next, steps, exercise, name(exercise.name), state) : null,
    nextExercise: laterExercise ? name(laterExercise.name) : null,
    ...restOf(session, updatedAtMs),
  };
}

function wearSet(
  { event }: TrainingSetStep,
  steps: readonly TrainingSetStep[],
  exercise: ExerciseRecord,
  name: string,
  { unit, equipment }: AppState,
): WearSet {
  const isWarmup = event.kind === 'warmup';
  // Left and right are counted apart, and so are warm-ups and the rest: with two sets a side, the
  // first on the left is 1 of 2, not 1 of 4.
  const peers = steps.filter(
    ({ event: other }) =>
      other.exerciseId === event.exerciseId &&
      other.side === event.side &&
      (other.kind === 'warmup') === isWarmup,
  );
  const timed = isTimedExercise(exercise);
  const takesLoad = takesExternalLoad(exercise) && !timed;
  const { load } = event;
  // A load in the user's unit, or without any, goes through untouched; another is converted by way
  // of kg. So 100 kg reads 220 for a user of lb, not 220.46.
  const isShownAsStored = load.unit === null || load.unit === unit;
  const shownLoad = isShownAsStored ? load.value : prefillLoad(loadToKg(load), unit, load.semantics).value;
  return {
    eventId: event.id,
    exercise: name,
    kind: event.kind,
    side: event.side === 'left' || event.side === 'right' ? event.side : null,
    index: peers.findIndex((peer) => peer.event === event) + 1,
    count: peers.length,
    timed,
    reps: timed ? null : event.reps,
    seconds: timed ? event.durationSeconds : null,
    load: takesLoad ? shownLoad : null,
    unit,
    loadStep: loadStep(exercise, equipment, unit),
    takesLoad,
  };
}

/**
 * Goes by the first item of the first equipment alternative. An unknown increment counts as 0 and
 * ends in the default of 2.5 kg or 5 lb.
 */
function loadStep(exercise: ExerciseRecord, equipment: EquipmentProfile, unit: 'kg' | 'lb'): number {
  const main = exercise.equipmentAlternatives[0]?.[0];
  const stepKg = (main && loadIncrementKg(equipment, main)) || 0;
  // Steps in lb are chosen, not converted: 1.25 kg gives 2.5 lb, and 2.5 kg gives 5 lb.
  if (unit === 'lb') return stepKg > 0 && stepKg <= 1.25 ? 2.5 : 5;
  return stepKg > 0 ? stepKg : 2.5;
}

/** The watch counts the rest down by itself; in a pause it shows what is left. */
function restOf({ restEndsAt, pausedAt }: WorkoutSession, nowMs: number) {
  // Without a rest this is NaN, which fails both comparisons below, so null comes out in either
  // branch.
  const endsMs = restEndsAt === null ? Number.NaN : Date.parse(restEndsAt);
  if (pausedAt === null) return { restEndsAtMs: endsMs > nowMs ? endsMs : null, restPausedSeconds: null };
  // Measured from the start of the pause and not from now, so it stands still until the workout
  // goes on. Rounded up: 40.2 seconds are shown as 41.
  const left = Math.ceil((endsMs - Date.parse(pausedAt)) / 1000);
  return { restEndsAtMs: null, restPausedSeconds: left > 0 ? left : null };
}
