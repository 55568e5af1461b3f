import {
  CARDIO_MUSCLES,
  cardioOutings,
  olderAdult,
  resolveTrainingMix,
  runMinutes,
  type SessionPlan,
  type WeekPlanDay,
} from '@velmo/training-engine';
import { careAlternatives, careSession } from '../care-session';
import type { PlannedWorkout } from '../planned-workout';
import { secondsOf, withBlocks } from '../session-plan';
import type { Today } from '../today';
import { cardioSession } from './cardio-session';
import { functionalSession } from './circuit';
import { mobilityBlocks, mobilitySession, stretchSession } from './drill-sessions';

/** What a day is for. */
export type Purpose = Omit<WeekPlanDay, 'weekday' | 'legDay'>;

/** The session of a day that isn't for lifting; null when nothing fits the user. */
export function lightWorkout(today: Today, day: Purpose): PlannedWorkout | null {
  const mix = resolveTrainingMix(today.profile, today.now);
  switch (day.kind) {
    case 'care':
      return careDay(today);
    case 'cardio':
      return planned(cardioDay(today, day), 'CARDIO_DAY_PLANNED');
    case 'functional':
      return planned(functionalSession(today, mix.functionalSessionMinutes), 'FUNCTIONAL_DAY_PLANNED');
    case 'mobility':
      return planned(mobilitySession(today, mix.mobilitySessionMinutes), 'MOBILITY_DAY_PLANNED');
    case 'stretch':
      return planned(stretchSession(today, mix.stretchSessionMinutes), 'STRETCH_DAY_PLANNED');
    default:
      return null;
  }
}

function careDay(today: Today): PlannedWorkout | null {
  const workout = planned(careSession(today), 'CARE_DAY_PLANNED');
  return workout && { ...workout, alternatives: careAlternatives(workout.plan, today) };
}

const planned = (plan: SessionPlan | null, code: string): PlannedWorkout | null =>
  plan && { plan, alternatives: plan.blocks.map(() => []), reasons: [{ code }] };

const SORE = 2;

/** Nobody gains from hard rounds on a bad day. */
const isTiredToday = ({ feedback: { energy, sleep, soreness = {} } }: Today): boolean =>
  energy === 'low' || sleep === 'poor' || CARDIO_MUSCLES.some((muscle) => (soreness[muscle] ?? 0) >= SORE);

/** Heart, joints and pace get used to some steady sessions before anything hard. */
const STEADY_SESSIONS_FIRST = 2;
const isNewToCardio = ({ profile, now, request }: Today): boolean =>
  (profile.experience === 'beginner' || olderAdult(profile, now)) &&
  cardioOutings({ events: request.events, userId: profile.id, now }).length < STEADY_SESSIONS_FIRST;

/** No workout is planned for longer. */
const LONGEST_MINUTES = 120;

function cardioDay(today: Today, day: Purpose): SessionPlan | null {
  const { profile, now, request } = today;
  const mix = resolveTrainingMix(profile, now);
  const minutes = day.run
    ? runMinutes(day.run, profile, request.events, now)
    : (day.minutes ?? mix.cardioSessionMinutes);
  const isForIntervals = day.cardioStyle === 'intervals';
  const isEased = isForIntervals && isTiredToday(today);
  const isTooEarly = isForIntervals && !day.run && isNewToCardio(today);
  const reasons = [
    ...(isEased ? [{ code: 'INTERVALS_EASED_TODAY' }] : []),
    ...(isTooEarly && !isEased ? [{ code: 'INTERVALS_AFTER_STEADY' }] : []),
    ...(day.downgraded ? [{ code: 'INTERVALS_MOVED_BEFORE_LEG_DAY' }] : []),
    ...(day.capped ? [{ code: 'INTERVALS_WEEKLY_CAP' }] : []),
  ];
  const style = isEased || isTooEarly ? 'zone2' : (day.cardioStyle ?? 'zone2');
  const mobility = day.withMobility ? mobilityBlocks(today, mix.mobilitySessionMinutes * 60, 'mobility') : [];
  const room = LONGEST_MINUTES - Math.ceil(secondsOf(mobility) / 60);
  const time = Math.min(minutes, room);
  const plan = cardioSession(today, style, time, reasons, day.run);
  const ids = plan?.blocks.map(({ exerciseId }) => exerciseId);
  return (
    plan &&
    withBlocks(plan, [...plan.blocks, ...mobility.filter((drill) => !ids?.includes(drill.exerciseId))])
  );
}
