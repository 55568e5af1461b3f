import { type CrossfitSkill, groupBy, type SetEvent } from '@velmo/contracts';
import type { ExerciseRecord } from '@velmo/exercise-catalog';
import { emptyBarKg, loadToKg, type PlanBlock, setsOfExercise } from '@velmo/training-engine';
import type { Demand } from '../lifting/demand';
import { loadAtHand } from '../lifting/loads-at-hand';
import { plainBlock } from '../plain-block';
import type { Today } from '../today';
import type { Athlete } from './athlete';
import { exercisesOfLastDays, type Movements, movementsFor, type PossibleMovement } from './movements';
import { wodLoadKg, writtenLoadKg } from './wod-load';

const REPS = 5;
const DAYS_OF_REST = 1.5;
const SMALLEST_STEP_KG = 0.5;
const SESSIONS_TO_WAIT = 4;
const DOSE = { sets: 3, restSeconds: 60, targetRir: 5, durationSeconds: null };

/** One of the lifts that take years to learn, light and while one is fresh; none where the place or the user has none. */
export function techniqueBlocks(
  today: Today,
  athlete: Athlete,
  movements: Movements,
  demand: Demand,
  taken: readonly ExerciseRecord[],
): PlanBlock[] {
  const isLearning = learnsLifts(athlete);
  const toPractise = isLearning ? movementsFor(today, withLifts(athlete)) : movements;
  const all = toPractise.forSlot(['olympic'], ['W'], []);
  // Whoever may use a bar learns nothing from a plate or a ball.
  const forSkilled = all.filter(({ movement }) => movement.minTier > 0);
  const lifts = forSkilled.length > 0 ? forSkilled : all;
  // Where there is only one of them, it comes every other day.
  const doneYesterday = exercisesOfLastDays(today, DAYS_OF_REST);
  const lift = lifts.find(({ exercise }) => !taken.includes(exercise) && !doneYesterday.has(exercise.id));
  if (!lift) return [];
  const { exercise, movement } = lift;
  const isFirst = isLearning && setsOfExercise(today.request.events, today.now, exercise.id).length === 0;
  const barKg = emptyBarKg(exercise, today.equipment);
  const lightKg =
    (isFirst && barKg > 0 && Math.max(barKg, loadAtHand(barKg, exercise, today))) ||
    wodLoadKg(
      exercise,
      movement,
      { inSet: REPS, withoutRest: REPS },
      withPractice(today),
      demand,
      asPractised(athlete),
    );
  const loadKg = lightKg && Math.max(lightKg, nextLoadKg(lift, today, athlete));
  return [
    {
      ...plainBlock(exercise, { ...DOSE, repRange: [REPS, REPS] }, today, [{ code: 'CROSSFIT_TECHNIQUE' }]),
      suggestedLoadKg: loadKg,
      role: 'skill',
    },
  ];
}

const LIFTS: CrossfitSkill = 'olympic_lifts';

/** Cleans with a bar are in no workout for who hasn't learnt them, and this is where that is done: with the empty bar first. */
const learnsLifts = ({ isNewcomer, level, settings }: Athlete): boolean =>
  level > 0 && !isNewcomer && !settings.skills.has(LIFTS);

const withLifts = ({ settings, ...athlete }: Athlete): Athlete => ({
  ...athlete,
  settings: { ...settings, skills: new Set([...settings.skills, LIFTS]) },
});

/** Who has the lifts begins with what goes for time without a log; who learns them lighter, and who learns everything with the least. */
const asPractised = (athlete: Athlete): Athlete => {
  const hasLifts = athlete.settings.skills.has(LIFTS) && !athlete.isNewcomer;
  return { ...athlete, level: hasLifts ? 2 : athlete.level === 0 ? 0 : 1 };
};

/**
 * What went easily in each set is practised with the next weight, up to what is written a level higher; what was hard for the
 * lift waits for some sessions. 0 for who hasn't found a light one yet.
 */
function nextLoadKg({ exercise, movement }: PossibleMovement, today: Today, athlete: Athlete): number {
  const { now, request } = today;
  const done = setsOfExercise(request.events, now, exercise.id).filter(({ kind }) => kind === 'technique');
  const sessions = [...groupBy(done, ({ sessionId }) => sessionId).values()].reverse().map(asPractice);
  const easyKg = sessions.find(({ isEasy }) => isEasy)?.kg ?? 0;
  if (easyKg === 0) return 0;
  const nextKg = loadAtHand(easyKg + SMALLEST_STEP_KG, exercise, today, 'up');
  const wasHard = sessions.slice(0, SESSIONS_TO_WAIT).some(({ isEasy, kg }) => !isEasy && kg >= nextKg);
  const writtenKg = writtenLoadKg(movement, exercise, { ...athlete, level: athlete.level === 0 ? 1 : 2 });
  const isLight = !writtenKg || nextKg <= loadAtHand(writtenKg, exercise, today);
  return isLight && !wasHard ? nextKg : easyKg;
}

const asPractice = (sets: readonly SetEvent[]) => ({
  kg: Math.min(...sets.map(({ load }) => loadToKg(load) ?? 0)),
  isEasy:
    sets.length >= DOSE.sets &&
    sets.every(({ reps, rir }) => (reps ?? 0) >= REPS && (rir ?? DOSE.targetRir) >= DOSE.targetRir),
});

/** A day on which practice tells of loads as much as work does: what was too heavy for it isn't asked again. */
const withPractice = (today: Today): Today => ({
  ...today,
  request: {
    ...today.request,
    events: today.request.events.map((set) => (set.kind === 'technique' ? { ...set, kind: 'working' } : set)),
  },
});
