import { groupBy, MS_PER_DAY } from '@velmo/contracts';
import { crossfitMovement, type ExerciseRecord, exerciseById } from '@velmo/exercise-catalog';
import {
  BENCHMARKS,
  CARDIO_MUSCLES,
  isForTime,
  isRushed,
  type PlanBlock,
  performedSets,
  type ReasonToken,
  SHARE_OF_ROUND,
  setsSince,
  trainingDayNumber,
  WOD_TEMPLATES,
  type WodTemplate,
} from '@velmo/training-engine';
import { demandOf } from '../lifting/demand';
import { easyEnd, NO_END } from '../lifting/easy-end';
import { reasonsOfLimits } from '../lifting/reasons-of-limits';
import { fitsWeek } from '../lifting/room-in-week';
import { chooseDrills, drillBlock, drillsOfRole } from '../light/drills';
import type { PlannedWorkout } from '../planned-workout';
import { secondsOf, sessionPlan } from '../session-plan';
import type { Today } from '../today';
import { type Athlete, athleteOf } from './athlete';
import {
  DAYS_OF_REST,
  exercisesOfLastDays,
  hasPulledLately,
  type Movements,
  movementsFor,
  shuffled,
} from './movements';
import { strengthPiece } from './strength-piece';
import { techniqueBlocks } from './technique';
import { benchmarkWod, type WrittenWod, writtenWod } from './wod';
import { wodAlternatives, wodBlocks } from './wod-blocks';

type Kind = WodTemplate['days'][number];

/** What the days of some weeks are about, by what the user wants more of. */
const COURSES: Readonly<Record<Athlete['settings']['focus'], readonly Kind[]>> = {
  balanced: ['strength', 'gymnastics', 'engine', 'strength', 'long', 'gymnastics', 'strength', 'chipper'],
  strength: ['strength', 'gymnastics', 'strength', 'engine', 'strength', 'long'],
  engine: ['engine', 'strength', 'long', 'engine', 'gymnastics', 'chipper'],
  gymnastics: ['gymnastics', 'strength', 'gymnastics', 'engine', 'gymnastics', 'long'],
};

const WARMUP_SECONDS = 420;
const COOLDOWN_SECONDS = 240;
const LONGEST_WOD_MINUTES = 25;
/** Shorter sessions have no time to practise technique. */
const TECHNIQUE_MINUTES = 45;
/** Nobody changes clothes for two minutes. */
const WORTHWHILE_SECONDS = 240;
const TOO_SHORT = 10;
/** A muscle that has had its week gets no more from the workout of the day. */
const TOO_MUCH = 5;
/** Of two that are as good the one is taken that brings something new. */
const DAYS_OF_VARIETY = 12;
const NOTHING_NEW = 0.5;
/** Step-ups in place of lunges make no other workout of what was done for time a few days ago. */
const DAYS_BETWEEN_ALIKE = 6;
const ALIKE = 2;
const SHARE_OF_ALIKE = 0.6;
/** Where neither the last days nor the piece of strength had one. */
const NO_PULL = 1;
/** Another one with the same places for other movements feels like the last. */
const SAME_SHAPE = 0.75;
/** Nor does anybody want the same kind of workout twice in a row. */
const SAME_FORM = 1.5;
/** With fewer kinds of workouts than these, all of a month would be the same. */
const FEWEST_SHAPES = 6;
/** What the user wants more of gets its days. */
const OTHER_KIND = 0.5;

/** Warm-up, a piece of strength, the workout of the day, and stretching; null where no workout of the day is possible. */
export function crossfitSession(today: Today): PlannedWorkout | null {
  const athlete = athleteOf(today);
  const movements = movementsFor(today, athlete);
  const demand = demandOf(today);
  const minutes = today.profile.durationMinutes;
  const around = minutes > 20 ? WARMUP_SECONDS + COOLDOWN_SECONDS : WARMUP_SECONDS / 2;
  const roomMinutes = Math.min(LONGEST_WOD_MINUTES, minutes - around / 60, wishedMinutes(athlete));

  const found = wodOfTheDay(today, athlete, movements, roomMinutes);
  if (!found) return null;
  const { wod, reasons } = found;
  const inWod = wod.movements.map(({ exercise }) => exercise);
  const technique =
    minutes < TECHNIQUE_MINUTES ? [] : techniqueBlocks(today, athlete, movements, demand, inWod);
  const strength = strengthPiece(
    today,
    athlete,
    [...inWod, ...technique.flatMap(({ exerciseId }) => exerciseById(exerciseId) ?? [])],
    minutes * 60 - around - wod.estimatedSeconds - secondsOf(technique),
  );
  const lifts = strength.blocks.flatMap(({ exerciseId }) => exerciseById(exerciseId) ?? []);
  const worked = [...inWod, ...lifts].flatMap((exercise) => exercise.muscles.map(({ muscleId }) => muscleId));
  const muscles = worked.length > 0 ? worked : CARDIO_MUSCLES;
  const drills = (role: 'warmup' | 'cooldown', code: string, seconds: number): PlanBlock[] =>
    chooseDrills(today, drillsOfRole(today, role), seconds, muscles).map((drill) =>
      drillBlock(drill, role, [{ code }], today),
    );
  const before = drills('warmup', 'WARMUP_BLOCK', minutes > 20 ? WARMUP_SECONDS : WARMUP_SECONDS / 2);
  const after = minutes > 20 ? drills('cooldown', 'COOLDOWN_BLOCK', COOLDOWN_SECONDS) : [];
  const work = [...before, ...technique, ...strength.blocks, ...wodBlocks(wod, today, demand, athlete)];
  const left = minutes * 60 - secondsOf([...work, ...after]);
  const end = demand.fewerSets > 0 || minutes <= 20 ? NO_END : easyEnd(today, [...work, ...after], left);
  return {
    plan: sessionPlan(today, {
      focus: 'crossfit',
      title: { ar: 'كروس فت', en: 'CrossFit' },
      blocks: [...work, ...end.blocks, ...after],
      minutes,
    }),
    alternatives: [
      ...[...before, ...technique].map(() => []),
      ...strength.alternatives,
      ...wodAlternatives(wod, movements, today, demand, athlete),
      ...[...end.blocks, ...after].map(() => []),
    ],
    reasons: [
      ...athlete.reasons,
      ...reasons,
      ...('cap' in wod.args ? [{ code: 'CROSSFIT_TIME_CAP' }] : []),
      ...demand.reasons,
      ...reasonsOfLimits(today),
      ...end.reasons,
    ],
  };
}

/** The benchmarks that the user could do today in their session. */
export function benchmarksOf(today: Today): string[] {
  const athlete = athleteOf(today);
  const movements = movementsFor(today, athlete);
  return BENCHMARKS.filter((benchmark) => {
    const wod = benchmarkWod(benchmark, movements, athlete);
    return wod && fitsSession(wod, today);
  }).map(({ id }) => id);
}

/** One workout is over when the work is done, the next when the time is up. */
const isTurnOf = ({ format }: WodTemplate, { date, profile }: Today): boolean =>
  isForTime(format) === (trainingDayNumber(date, profile.scheduledWeekdays) % 2 === 1);

const fitsSession = ({ estimatedSeconds }: WrittenWod, { profile }: Today): boolean =>
  estimatedSeconds + WARMUP_SECONDS <= profile.durationMinutes * 60;

const wishedMinutes = ({ settings }: Athlete): number => settings.today?.minutes ?? Number.POSITIVE_INFINITY;

function wodOfTheDay(
  today: Today,
  athlete: Athlete,
  movements: Movements,
  roomMinutes: number,
): { readonly wod: WrittenWod; readonly reasons: readonly ReasonToken[] } | null {
  const { benchmarkId, format } = athlete.settings.today ?? {};
  const benchmark = BENCHMARKS.find(({ id }) => id === benchmarkId);
  const known = benchmark && benchmarkWod(benchmark, movements, athlete);
  if (known && fitsSession(known, today)) {
    return { wod: known, reasons: [{ code: 'CROSSFIT_BENCHMARK_DAY' }] };
  }
  const reasons = benchmarkId ? [{ code: 'CROSSFIT_BENCHMARK_UNAVAILABLE' }] : [];
  const lately = exercisesOfLastDays(today, DAYS_OF_REST);
  const doneLately = exercisesOfLastDays(today, DAYS_OF_VARIETY);
  const before = doneForTime(today);
  const isAlike = ({ movements: all }: WrittenWod) =>
    all.length > 1 &&
    before
      .map((done) => done.map(({ pattern }) => pattern))
      .some(
        (patterns) =>
          all.filter(({ exercise }) => patterns.includes(exercise.pattern)).length >=
          SHARE_OF_ALIKE * all.length,
      );
  const hasShapeOf = ({ slots }: WodTemplate) =>
    before.some(
      (done) =>
        done.length === slots.length &&
        done.every(({ id }, place) => slots[place]?.some((slot) => slot === crossfitMovement(id)?.slot)),
    );
  const isWithoutPull = !hasPulledLately(today);
  const kind = kindOfDay(today, athlete);
  const isPulled = ({ movements: all }: WrittenWod) => all.some(({ movement }) => movement.slot === 'pull');
  const templates = templatesFor(today, athlete, kind);
  const hasFewShapes =
    templates.filter((template) => writtenWod(template, movements, athlete, roomMinutes)).length <
    FEWEST_SHAPES;
  /** The first one that is worth the way, and repeats least of the last days. */
  const firstOf = (templates: readonly WodTemplate[]): WrittenWod | undefined => {
    let best: { readonly wod: WrittenWod; readonly faults: number } | undefined;
    for (const template of templates) {
      const wod = writtenWod(template, movements, athlete, roomMinutes, hasFewShapes);
      if (!wod) continue;
      const repeated = wod.movements.filter(({ exercise }) => lately.has(exercise.id)).length;
      const tooMuch = wod.movements.filter(
        ({ exercise }) => !fitsWeek(exercise, SHARE_OF_ROUND * wod.rounds, today),
      ).length;
      const faults =
        repeated +
        TOO_MUCH * tooMuch +
        (isAlike(wod) ? ALIKE : 0) +
        (hasShapeOf(template) ? SAME_SHAPE : 0) +
        (isWithoutPull && !isPulled(wod) ? NO_PULL : 0) +
        (format || isTurnOf(template, today) ? 0 : SAME_FORM) +
        (kind && !template.days.includes(kind) ? OTHER_KIND : 0) +
        (wod.movements.every(({ exercise }) => doneLately.has(exercise.id)) ? NOTHING_NEW : 0) +
        (wod.estimatedSeconds < WORTHWHILE_SECONDS ? TOO_SHORT : 0);
      if (!best || faults < best.faults) best = { wod, faults };
      if (faults === 0) break;
    }
    return best?.wod;
  };
  const wished = templates.filter((template) => template.format === format);
  const wod = firstOf(wished) ?? firstOf(templates);
  if (!wod) return null;
  const tiring = wod.movements.filter(({ exercise }) => movements.isTiring(exercise));
  const intervals =
    tiring.length > wod.movements.length / 2 &&
    firstOf(WOD_TEMPLATES.filter(({ slots }) => slots.flat().every((slot) => slot === 'mono')));
  return intervals
    ? { wod: intervals, reasons: [...reasons, { code: 'CROSSFIT_ENGINE_SWAP' }] }
    : { wod, reasons };
}

/** The movements of each of the last workouts for time. */
function doneForTime({ log, now }: Today): readonly (readonly ExerciseRecord[])[] {
  const sinceMs = Date.parse(now) - DAYS_BETWEEN_ALIKE * MS_PER_DAY;
  const rushed = setsSince(performedSets(log, now), sinceMs).filter(isRushed);
  return [...groupBy(rushed, ({ sessionId }) => sessionId).values()].map((sets) =>
    [...new Set(sets.map(({ exerciseId }) => exerciseId))].flatMap((id) => exerciseById(id) ?? []),
  );
}

function kindOfDay({ date, profile }: Today, { settings, isNewcomer }: Athlete): Kind | undefined {
  const isForLungs = profile.goal === 'cardio' && settings.focus === 'balanced';
  const course = COURSES[isForLungs ? 'engine' : settings.focus];
  return isNewcomer ? 'strength' : course[trainingDayNumber(date, profile.scheduledWeekdays) % course.length];
}

/** Those of the day's kind first, in an order of the day's own; the others stand in where none of them is possible. */
function templatesFor(
  { date, request }: Today,
  { level }: Athlete,
  kind: Kind | undefined,
): readonly WodTemplate[] {
  const order = (template: WodTemplate) =>
    (kind && template.days.includes(kind) ? 0 : 2) +
    shuffled(`${date} ${request.options.variant ?? ''} ${template.id}`);
  return WOD_TEMPLATES.filter(({ minTier }) => minTier <= level).sort((a, b) => order(a) - order(b));
}
