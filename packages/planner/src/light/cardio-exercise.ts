import { type CareArea, MS_PER_DAY, onceEach, type SetEvent } from '@velmo/contracts';
import { type ExerciseRecord, exerciseById } from '@velmo/exercise-catalog';
import {
  activeCareMode,
  CARE_PROGRAMS,
  type CareStage,
  cardioOutings,
  careStage,
  ROOM_CARDIO,
  RUN_EXERCISES,
} from '@velmo/training-engine';
import type { Today } from '../today';

export type CardioStyle = 'easy' | 'zone2' | 'intervals';

/** What people new to cardio do first, by how hard it should be. */
const USUAL: Readonly<Record<CardioStyle, readonly string[]>> = {
  easy: ['walking', 'treadmill_walk', 'cycling', 'elliptical', 'rowing_cardio', 'air_bike_cardio'],
  zone2: ['cycling', 'elliptical', 'treadmill_walk', 'rowing_cardio', 'walking'],
  intervals: ['cycling', 'rowing_cardio', 'elliptical', 'air_bike_cardio', 'stair_climber_cardio', 'walking'],
};
/** Less of it beside other work is part of a workout of the day, and no choice of what to do for half an hour. */
const SHORTEST_BESIDE_WORK_SECONDS = 900;
/** Enough to take turns between. */
const TURNS = 3;

/** What the user likes or does anyway, else what most begin with. */
export function cardioExercise(
  today: Today,
  style: CardioStyle,
  isForRunning: boolean,
): ExerciseRecord | undefined {
  const { allows, eligible, profile } = today;
  const worked = workedSessions(today.request.events);
  const done = outingsOf(today)
    .filter(
      ({ sessionId, totalSeconds }) => totalSeconds >= SHORTEST_BESIDE_WORK_SECONDS || !worked.has(sessionId),
    )
    .map(({ exerciseId }) => exerciseId);
  const favourites = profile.favoriteExerciseIds;
  const lastDoneFirst = [...done, ...favourites].reverse();
  const wished = [
    ...(isForRunning ? [...lastDoneFirst.filter((id) => RUN_EXERCISES.includes(id)), ...RUN_EXERCISES] : []),
    ...(style === 'easy' ? [] : profile.goal === 'cardio' ? inTurns(favourites, done) : lastDoneFirst),
    ...careWalks(profile).flatMap(({ ids }) => ids),
    ...(profile.goal === 'cardio' ? inTurns([...done, ...USUAL[style].slice(0, TURNS)], done) : []),
    ...USUAL[style],
    ...ROOM_CARDIO,
  ];
  // They begin with a minute at a time, so that nobody is too new to them.
  const others = [...RUN_EXERCISES, ...ROOM_CARDIO]
    .flatMap((id) => exerciseById(id) ?? [])
    .filter((each) => allows(each, 'intermediate'));
  const possible = [...eligible.filter(({ modality }) => modality === 'cardio'), ...others];
  return wished.flatMap((id) => possible.find((exercise) => exercise.id === id) ?? [])[0];
}

const workedSessions = onceEach(
  (events: readonly SetEvent[]) =>
    new Set(events.flatMap(({ kind, sessionId }) => (kind === 'working' ? sessionId : []))),
);

/** Who trains for cardio alone does what was done longest ago: each machine tires other muscles. */
const inTurns = (exerciseIds: readonly string[], done: readonly string[]): string[] =>
  [...new Set(exerciseIds)].sort((one, other) => done.lastIndexOf(one) - done.lastIndexOf(other));

type CareWalk = {
  readonly area: CareArea;
  readonly ids: readonly string[];
  readonly minutes: number;
  readonly stage: CareStage;
};

/** Its sessions have no walk, yet each step is on it. */
const SORE_FEET: Omit<CareWalk, 'stage'> = {
  area: 'ankle_foot',
  ids: ['walking', 'treadmill_walk', ...RUN_EXERCISES],
  minutes: 15,
};

/** With what the care sessions of the user's areas end: mostly a walk, for some a ride. */
function careWalks(profile: Today['profile']): CareWalk[] {
  const care = activeCareMode(profile);
  if (!care) return [];
  return care.areas.flatMap((area) => {
    const stage = careStage(care, area);
    return CARE_PROGRAMS[area].stages[stage].entries.flatMap(({ id, alt = [], minutes = 0, part }) =>
      part === 'walk' ? [{ area, ids: [id, ...alt], minutes, stage }] : [],
    );
  });
}

/** By how much a walk that didn't hurt grows after a week. */
const WEEKLY_MINUTES_IN_CARE = 5;
const MS_PER_WEEK = 6.5 * MS_PER_DAY;

/**
 * Until a sore area is strong, a walk begins as long as those of its care sessions, or as the user is used to, and grows by a
 * few minutes a week. Who gets stronger gently has nothing sore.
 */
export function mostMinutesInCare({ id }: ExerciseRecord, today: Today): number {
  const care = activeCareMode(today.profile);
  const onFeet = care?.areas.includes(SORE_FEET.area)
    ? [{ ...SORE_FEET, stage: careStage(care, SORE_FEET.area) }]
    : [];
  const walks = [...careWalks(today.profile), ...onFeet].filter(
    ({ area, ids, stage }) => area !== 'gentle_strength' && stage < 3 && ids.includes(id),
  );
  if (walks.length === 0) return Number.POSITIVE_INFINITY;
  const outings = outingsOf(today).filter(({ exerciseId }) => exerciseId === id);
  const hasHurt = outings.at(-1)?.pain === true;
  const habits = outings.flatMap(({ at, longestSeconds, pain }) => {
    const isForLonger = !hasHurt && Date.parse(today.now) - Date.parse(at) >= MS_PER_WEEK;
    return pain ? [] : Math.round(longestSeconds / 60) + (isForLonger ? WEEKLY_MINUTES_IN_CARE : 0);
  });
  return Math.max(Math.min(...walks.map(({ minutes }) => minutes)), ...habits);
}

const outingsOf = ({ request }: Today) =>
  cardioOutings({ events: request.events, userId: request.profile.id, now: request.now });
