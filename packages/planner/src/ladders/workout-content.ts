import type { CalisthenicsLadderId } from '@velmo/contracts';
import { type ExerciseRecord, exerciseById } from '@velmo/exercise-catalog';
import { isBigLift, type LadderPosition, type PlanBlock } from '@velmo/training-engine';
import type { Demand } from '../lifting/demand';
import type { Suitability } from '../lifting/exercise-choice';
import { fillSession } from '../lifting/fill-session';
import type { MuscleNeed } from '../lifting/muscle-need';
import { mostExercisesOf } from '../lifting/person-limits';
import { type PlannedLift, secondsOfPicks, setsPlanned } from '../lifting/planned-lift';
import { targetsOf } from '../lifting/targets';
import { secondsOf } from '../session-plan';
import type { Today } from '../today';
import type { LadderDay } from './ladder-day';
import { easierPicks, ladderPicks, withMoreSets } from './ladder-picks';

/** How a workout shares its time between ladders and other exercises. */
export type LadderMix = {
  readonly ladders: ReadonlySet<CalisthenicsLadderId>;
  /** Of the time that skills leave. */
  readonly ladderShare: number;
  readonly others: readonly ExerciseRecord[];
  /** Exercises for the parts of the body that the ladders leave to the others. */
  readonly placesOfOthers?: number;
  /** What trains the muscles that the ladders pass over, and fills a workout that they leave half empty. */
  readonly spares?: readonly ExerciseRecord[];
  /** Whether the others only end the workout, with as little as this says. */
  readonly finisher?: { readonly exercises: number; readonly sets: number };
};

/** What a workout may hold, the most useful first. */
export type Candidates = {
  readonly skills: readonly PlanBlock[];
  readonly ladders: readonly LadderPosition[];
  readonly needs: readonly MuscleNeed[];
  readonly suitability: Suitability;
};

export type WorkoutContent = {
  readonly skills: readonly PlanBlock[];
  readonly ladders: readonly PlannedLift[];
  readonly others: readonly PlannedLift[];
  /** Whether there was time for more than the usual sets of the ladders. */
  readonly isFilled: boolean;
};

/** Practice is for the first minutes, and the strength work is what it rests on. */
const MOST_SKILL_SHARE = 0.4;

/** As much as the time holds, without the exercises that stand around the workout already. */
export function workoutContent(
  mix: LadderMix,
  candidates: Candidates,
  today: Today,
  day: LadderDay,
  demand: Demand,
  seconds: number,
  takenIds: readonly string[] = [],
): WorkoutContent {
  const content = contentOf(mix, candidates, today, day, demand, seconds, takenIds);
  const { skills, ladders, others } = content;
  const planned = [...ladders, ...others];
  const left = seconds - secondsOf(skills) - secondsOfPicks(planned);
  if (!mix.spares || left < MOST_SPARE * seconds) return content;
  const taken = [...takenIds, ...planned.map(({ exercise }) => exercise.id)];
  const open = mix.spares.filter(({ id }) => !taken.includes(id));
  const { needs, suitability } = candidates;
  const more = fillSession({ today, demand, suitability, needs, lifts: open, seconds: left, planned });
  return { ...content, others: [...others, ...more] };
}

const MOST_SPARE = 0.45;
/** A muscle that no ladder of the day trains, and that has had less than this, is trained with what else there is. */
const SHARE_OF_TARGET = 0.5;

function contentOf(
  mix: LadderMix,
  { needs, suitability, ...candidates }: Candidates,
  today: Today,
  day: LadderDay,
  demand: Demand,
  seconds: number,
  takenIds: readonly string[],
): WorkoutContent {
  const skills = fitting(candidates.skills, seconds * MOST_SKILL_SHARE, takenIds);
  const taken = new Set([...takenIds, ...skills.map(({ exerciseId }) => exerciseId)]);
  const time = seconds - secondsOf(skills);
  const open = candidates.ladders.filter(({ exerciseId }) => !taken.has(exerciseId));
  const mostLadders = mostExercisesOf(today, demand) - (mix.placesOfOthers ?? 0);
  const practice = skills.flatMap(({ exerciseId, sets }) => {
    const exercise = exerciseById(exerciseId);
    return exercise ? [{ exercise, dose: { sets } }] : [];
  });
  const usual = ladderPicks(open, today, day, demand, time * mix.ladderShare, practice).slice(0, mostLadders);
  const passedOver = needs.filter(
    ({ muscleId, doneSets, weeklySets }) =>
      setsPlanned(muscleId, usual) < 1 && doneSets < SHARE_OF_TARGET * weeklySets,
  );
  const isForPassedOver = ({ id }: ExerciseRecord) =>
    passedOver.some(({ muscleId }) => targetsOf(id).includes(muscleId));
  const lifts = [...new Set([...mix.others, ...(mix.spares ?? []).filter(isForPassedOver)])].filter(
    ({ id }) => !taken.has(id),
  );
  const othersBeside = (ladders: readonly PlannedLift[]) =>
    fillSession({
      ...{ today, demand, suitability, needs, lifts },
      seconds: time - secondsOfPicks(ladders),
      planned: ladders,
    });

  if (!mix.finisher) {
    const others = besideLadders(othersBeside(usual));
    const ladders = withMoreSets(usual, today, demand, time - secondsOfPicks([...usual, ...others]), [
      ...practice,
      ...others,
    ]);
    return { skills, ladders, others, isFilled: false };
  }
  const others = asFinisher(othersBeside(usual), mix.finisher, passedOver, usual);
  const longer = withMoreSets(usual, today, demand, time - secondsOfPicks([...usual, ...others]), [
    ...practice,
    ...others,
  ]);
  const spare = time - secondsOfPicks([...longer, ...others]);
  const planned = skills.length + longer.length + others.length;
  const room = Math.max(0, mostExercisesOf(today, demand) - planned);
  const isHalfEmpty = spare > MOST_SPARE * time;
  const easier = easierPicks(longer, today, day, demand, spare, [...practice, ...others], isHalfEmpty).slice(
    0,
    room,
  );
  const ladders = [...longer, ...easier];
  const isFilled = others.length > 0 || secondsOfPicks(ladders) > secondsOfPicks(usual);
  return { skills, ladders, others, isFilled };
}

/** Where the ladders hold all the big work, small exercises leave them the time for another set. */
const besideLadders = (others: readonly PlannedLift[]): readonly PlannedLift[] =>
  others.some(({ exercise }) => isBigLift(exercise))
    ? others
    : others.map((lift) => ({ ...lift, dose: { ...lift.dose, sets: Math.min(SMALL_SETS, lift.dose.sets) } }));
const SMALL_SETS = 2;

function fitting(blocks: readonly PlanBlock[], seconds: number, takenIds: readonly string[]): PlanBlock[] {
  let left = seconds;
  return blocks.filter(({ exerciseId, estimatedSeconds }) => {
    if (estimatedSeconds > left || takenIds.includes(exerciseId)) return false;
    left -= estimatedSeconds;
    return true;
  });
}

/** Where a muscle has nothing else, as many sets as the ladders have: four for the calves leave one for the squat. */
function asFinisher(
  lifts: readonly PlannedLift[],
  { exercises, sets }: NonNullable<LadderMix['finisher']>,
  passedOver: readonly MuscleNeed[],
  ladders: readonly PlannedLift[],
): PlannedLift[] {
  const mostOfLadders = Math.max(sets, ...ladders.map(({ dose }) => dose.sets));
  return lifts.slice(0, exercises).map((lift) => {
    const { dose, need } = lift;
    const isOnlyOne = passedOver.includes(need);
    return {
      ...lift,
      dose: {
        ...dose,
        sets: Math.min(isOnlyOne ? mostOfLadders : sets, dose.sets),
        reasons: [...(isOnlyOne ? [] : [{ code: 'CALI_FINISHER' }]), ...dose.reasons],
      },
    };
  });
}
