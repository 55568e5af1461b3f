import type { CalisthenicsSkill } from '@velmo/contracts';
import { type ExerciseRecord, exerciseById } from '@velmo/exercise-catalog';
import {
  estimateBlockSeconds,
  isStraightArmSkill,
  type LadderPosition,
  type SkillPlan,
  skillBlocks,
  trainingDayNumber,
} from '@velmo/training-engine';
import type { Demand } from '../lifting/demand';
import { fitsWeek } from '../lifting/room-in-week';
import type { Today } from '../today';
import { isGuess, type LadderDay } from './ladder-day';
import { stepsAround } from './steps-around';

/** Two days by the calendar, whatever the hour. */
const REST_DAYS = 1.5;
/** Everybody may learn to stand on their hands; who hasn't asked for it has other things to do on most days. */
const REST_DAYS_UNASKED = 2.5;
const DAYS_OF_HARD_WEEK = 5;
const USUAL_SETS = 3;

/** Skills whose turn it is, for the beginning of the workout. */
export function skillPractice(today: Today, day: LadderDay, demand: Demand, maxSkills?: number): SkillPlan {
  const { settings, signals, needs, daysSince, isSuitable } = day;
  const { date, now, profile, feedback, isFirst, request } = today;
  // Nobody walks up a wall on their hands because they called themselves intermediate.
  const begun = settings.skills.flatMap((skill) => {
    const position = day.positions[skill];
    const [below] = isGuess(position, day, today) ? stepsAround(position, day).below : [];
    return below ? [[skill, below] as const] : [];
  });
  const positions = { ...day.positions, ...Object.fromEntries(begun) };
  const isForMuscles = profile.split === 'custom' && isFirst && request.options.todayOnly === true;
  // Elbows and shoulders that were held straight under load need a day between, and nobody practises the same on six days.
  const isOnMostDays = profile.scheduledWeekdays.length >= DAYS_OF_HARD_WEEK;
  const isTiring = (skill: CalisthenicsSkill) =>
    (isOnMostDays && profile.experience !== 'advanced') ||
    isStraightArmSkill(skill) ||
    exerciseById(positions[skill].exerciseId)?.logging === 'reps';
  const hasRoom = ({ exerciseId, status }: LadderPosition) => {
    const exercise = exerciseById(exerciseId);
    // What gets somebody ready for a later step has to suit them as well as that step.
    const suits = (each: ExerciseRecord) => status !== 'locked' || isSuitable(each);
    return exercise !== undefined && suits(exercise) && fitsWeek(exercise, USUAL_SETS, today);
  };
  const restDays = (skill: CalisthenicsSkill) => {
    if (!profile.calisthenics) return REST_DAYS_UNASKED;
    return isTiring(skill) ? REST_DAYS : 0;
  };
  const rested = settings.skills.filter(
    (skill) =>
      hasRoom(positions[skill]) && (daysSince.get(skill) ?? Number.POSITIVE_INFINITY) >= restDays(skill),
  );
  const hasSeenOthers = isFirst && request.seenExerciseIds.size > 0;
  return skillBlocks({
    durationMinutes: profile.durationMinutes,
    settings: { skills: isForMuscles ? [] : rested },
    positions,
    lowEnergy: feedback.energy === 'low',
    maxSkills,
    ordinal: trainingDayNumber(date, profile.scheduledWeekdays) + Number(hasSeenOthers),
    feedback,
    readiness: (muscle) => (needs.get(muscle)?.state === 'taxed' ? 0 : undefined),
    deload: demand.fewerSets > 0,
    cautious: signals.cautious,
    now,
    estimate: estimateBlockSeconds,
  });
}
