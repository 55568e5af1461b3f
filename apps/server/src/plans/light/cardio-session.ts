import { type ExerciseRecord, exerciseById } from '@velmo/exercise-catalog';
import {
  activeCareMode,
  CARE_PROGRAMS,
  cardioOutings,
  careStage,
  type PlanBlock,
  progressCardio,
  type ReasonToken,
  type SessionPlan,
} from '@velmo/training-engine';
import { sessionPlan } from '../session-plan';
import type { Today } from '../today';

export type CardioStyle = 'easy' | 'zone2' | 'intervals';

/** What people new to cardio do first, by how hard it should be. */
const USUAL: Readonly<Record<CardioStyle, readonly string[]>> = {
  easy: ['walking', 'treadmill_walk', 'cycling', 'elliptical'],
  zone2: ['cycling', 'elliptical', 'treadmill_walk', 'rowing_cardio', 'walking'],
  intervals: ['cycling', 'rowing_cardio', 'elliptical', 'air_bike_cardio', 'stair_climber_cardio', 'walking'],
};
const TITLES = {
  easy: { ar: 'كارديو خفيف', en: 'Easy cardio' },
  zone2: { ar: 'كارديو هادي', en: 'Steady cardio' },
  intervals: { ar: 'كارديو فترات', en: 'Cardio intervals' },
};
/** Easy minutes before the first hard round. */
const EASY_START_MINUTES = 5;
const FEWEST_ROUNDS = 3;
/** Runs of five minutes or more are long. */
const LONG_RUN_SECONDS = 300;
/** They begin with a minute at a time, so that nobody is too new to them. */
const RUNS: readonly string[] = ['outdoor_run', 'treadmill_run'];

export function cardioSession(
  today: Today,
  style: CardioStyle,
  minutes: number,
  reasons: readonly ReasonToken[] = [],
): SessionPlan | null {
  const block = cardioBlock(today, style, minutes, reasons);
  if (!block) return null;
  return sessionPlan(today, { focus: 'cardio', title: TITLES[style], blocks: [block], minutes, style });
}

/** One bout, or the rounds of intervals, as far as the user has come with them. */
export function cardioBlock(
  today: Today,
  style: CardioStyle,
  minutes: number,
  reasons: readonly ReasonToken[] = [],
): PlanBlock | null {
  const exercise = cardioExercise(today, style);
  if (!exercise) return null;
  const { profile, request } = today;
  const most = mostMinutesInCare(exercise, today);
  const dose = progressCardio({
    exercise,
    profile,
    events: request.events,
    now: request.now,
    minutes: Math.min(minutes, most),
    style,
  });
  const shared = {
    exerciseId: exercise.id,
    repRange: [0, 0] as [number, number],
    targetRir: 5,
    suggestedLoadKg: null,
    sidePolicy: 'bilateral' as const,
    intensity: style,
    ...(dose.target && { cardioTarget: dose.target }),
  };
  const isRunWalk = dose.target?.runWalk !== undefined;
  const rounds = dose.intervals && roundsIn(dose.minutes, dose.intervals, isRunWalk);
  if (!dose.intervals || !rounds) {
    return {
      ...shared,
      sets: 1,
      restSeconds: 0,
      durationSeconds: dose.minutes * 60,
      estimatedSeconds: dose.minutes * 60,
      reasons: [
        ...reasons,
        ...EFFORT[style],
        ...(dose.intervals ? [] : dose.reasons),
        ...(most < minutes ? [{ code: 'CARDIO_AS_IN_CARE' }] : []),
      ],
    };
  }
  const { workSeconds, easySeconds } = dose.intervals;
  return {
    ...shared,
    sets: rounds,
    restSeconds: easySeconds,
    durationSeconds: workSeconds,
    estimatedSeconds: EASY_START_MINUTES * 60 + rounds * (workSeconds + easySeconds),
    reasons: [
      ...reasons,
      { code: 'INTERVALS_START_EASY', args: { minutes: EASY_START_MINUTES } },
      isRunWalk
        ? { code: 'RUN_WALK_ROUNDS', args: { rounds, run: workSeconds, walk: easySeconds } }
        : { code: 'CARDIO_INTERVALS', args: { rounds, work: workSeconds, easy: easySeconds } },
      ...(isRunWalk ? [] : EFFORT.intervals),
      ...dose.reasons,
    ],
  };
}

const EFFORT: Readonly<Record<CardioStyle, readonly ReasonToken[]>> = {
  easy: [{ code: 'CARDIO_EASY' }],
  zone2: [{ code: 'CARDIO_ZONE2' }],
  intervals: [{ code: 'INTERVALS_EFFORT' }],
};

/** Undefined when too few would fit. A run with walking breaks rather takes some minutes more than go without them. */
function roundsIn(
  minutes: number,
  { workSeconds, easySeconds }: { readonly workSeconds: number; readonly easySeconds: number },
  isRunWalk: boolean,
): number | undefined {
  const rounds = Math.floor(((minutes - EASY_START_MINUTES) * 60) / (workSeconds + easySeconds));
  if (isRunWalk) return Math.max(rounds, workSeconds >= LONG_RUN_SECONDS ? 3 : 4);
  return rounds >= FEWEST_ROUNDS ? rounds : undefined;
}

/** What the user likes or does anyway, else what most begin with. */
function cardioExercise(today: Today, style: CardioStyle): ExerciseRecord | undefined {
  const { allows, eligible, profile, request } = today;
  const outings = cardioOutings({
    events: request.events,
    userId: request.profile.id,
    now: request.now,
  });
  const done = outings.map(({ exerciseId }) => exerciseId);
  const own = style === 'easy' ? [] : [...done, ...profile.favoriteExerciseIds].reverse();
  const wished = [...own, ...careWalks(profile).flatMap(({ ids }) => ids), ...USUAL[style]];
  const runs = RUNS.flatMap((id) => exerciseById(id) ?? []).filter((run) => allows(run, 'intermediate'));
  const possible = [...eligible.filter(({ modality }) => modality === 'cardio'), ...runs];
  const id = wished.find((exerciseId) => possible.some((exercise) => exercise.id === exerciseId));
  return possible.find((exercise) => exercise.id === id);
}

/** With what the care sessions of the user's areas end: mostly a walk, for some a ride. */
function careWalks(profile: Today['profile']) {
  const care = activeCareMode(profile);
  return (care?.areas ?? []).flatMap((area) => {
    const stage = care ? careStage(care, area) : 1;
    return CARE_PROGRAMS[area].stages[stage].entries.flatMap(({ id, alt = [], minutes = 0, part }) =>
      part === 'walk' ? [{ ids: [id, ...alt], minutes, stage }] : [],
    );
  });
}

/** Until an area is strong, no walk is longer than those of its care sessions, or than what the user is used to. */
function mostMinutesInCare({ id }: ExerciseRecord, { profile, request }: Today): number {
  const walks = careWalks(profile).filter(({ ids, stage }) => stage < 3 && ids.includes(id));
  if (walks.length === 0) return Number.POSITIVE_INFINITY;
  const done = cardioOutings({ events: request.events, userId: request.profile.id, now: request.now });
  const habits = done.flatMap(({ exerciseId, longestSeconds, pain }) =>
    exerciseId === id && !pain ? Math.round(longestSeconds / 60) : [],
  );
  return Math.max(Math.min(...walks.map(({ minutes }) => minutes)), ...habits);
}
