import { type CrossfitSkill, type CrossfitTier, dayInZone, MS_PER_DAY } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import {
  activeCareMode,
  crossfitSettings,
  olderAdult,
  performedSets,
  type ReasonToken,
  type ResolvedCrossfitSettings,
  setsSince,
} from '@velmo/training-engine';
import { demandOf } from '../lifting/demand';
import { isStrengthWork } from '../lifting/lift-kinds';
import type { Today } from '../today';
import { chosenWod } from './chosen-wod';

/** Who the workout of the day is written for. */
export type Athlete = {
  readonly settings: ResolvedCrossfitSettings;
  readonly tier: CrossfitTier;
  /** 0 foundations, 1 scaled, 2 as written. */
  readonly level: 0 | 1 | 2;
  /** The first sessions teach the movements. */
  readonly isNewcomer: boolean;
  /** Who has trained in the last weeks, in whatever way, may ask for a benchmark on their first day. */
  readonly mayTakeBenchmarks: boolean;
  /** Share of the usual amounts: tendons and tired muscles need weeks to get used to them. */
  readonly share: number;
  /** Whether this week is for recovery, so that what goes by the clock is shorter too. */
  readonly isLight: boolean;
  readonly reasons: readonly ReasonToken[];
};

const TIERS: readonly CrossfitTier[] = ['foundations', 'scaled', 'rx'];
const NEWCOMER_SESSIONS = 2;
const RAMP_DAYS = 21;
const RAMP_SHARE = 0.75;
/** After so long without training the first sessions are light again. */
const BREAK_DAYS = 14;

export function athleteOf(today: Today): Athlete {
  const { profile, now, isFirst, request } = today;
  const stored = crossfitSettings(profile, now);
  // What was chosen for the next workout says nothing about those after it.
  const settings = { ...stored, today: isFirst ? chosenWod(profile, request.events, now) : null };
  const lastWeeksUtc = new Date(Date.parse(now) - RAMP_DAYS * MS_PER_DAY).toISOString();
  // Where the start isn't known, the last weeks tell who is new.
  const trainedDays = daysTrained(today, settings.startedAtUtc ?? lastWeeksUtc);
  const trainsLately = daysTrained(today, lastWeeksUtc).size >= NEWCOMER_SESSIONS;
  const isNewcomer = trainedDays.size < NEWCOMER_SESSIONS && !(trainsLately && hasLearntElsewhere(profile));
  const isRamp = isNewcomer || isInRamp(today, settings, [...trainedDays]);

  const wished = TIERS.indexOf(settings.today?.tier ?? settings.level);
  const isLight = demandOf(today).fewerSets > 0;
  const level = Math.min(wished, isNewcomer ? 0 : highestLevel(today, isRamp)) as Athlete['level'];
  return {
    settings,
    level,
    tier: TIERS[level] ?? 'foundations',
    isNewcomer,
    mayTakeBenchmarks: !isNewcomer || trainsLately,
    share: isRamp || isLight ? RAMP_SHARE : 1,
    isLight,
    reasons: [
      { code: 'CROSSFIT_MODE' },
      ...(isNewcomer ? [{ code: 'CROSSFIT_NEWCOMER_TASTER' }] : []),
      ...(isRamp && !isNewcomer ? [{ code: 'CROSSFIT_RAMP_GUARD' }] : []),
      ...(level < wished && !isNewcomer ? [{ code: 'CROSSFIT_TIER_CAPPED' }] : []),
    ],
  };
}

/** Nobody swings up to the bar or skips the rope twice a jump who hasn't done such workouts before. */
export const hasLearntElsewhere = ({ crossfit }: Today['profile']): boolean =>
  crossfit?.skills?.some((skill) => LEARNT_IN_BOX.includes(skill)) ?? false;
const LEARNT_IN_BOX: readonly CrossfitSkill[] = ['kipping', 'toes_to_bar', 'double_under'];

/** Written loads are for who has trained for years, or has chosen them and is past the first weeks; what hurts, and age, ask for less. */
function highestLevel({ profile, now }: Today, isRamp: boolean): number {
  if (activeCareMode(profile) || profile.experience === 'beginner') return 0;
  return olderAdult(profile, now) || (isRamp && profile.experience !== 'advanced') ? 1 : 2;
}

function isInRamp(
  { now }: Today,
  { startedAtUtc }: ResolvedCrossfitSettings,
  days: readonly string[],
): boolean {
  const daysSince = (instant: string) => (Date.parse(now) - Date.parse(instant)) / MS_PER_DAY;
  const last = [...days].sort().at(-1);
  return (
    (startedAtUtc !== null && daysSince(startedAtUtc) < RAMP_DAYS) ||
    (last !== undefined && daysSince(last) > BREAK_DAYS)
  );
}

function daysTrained({ log, now, request }: Today, since: string): Set<string> {
  const sets = setsSince(performedSets(log, now), Date.parse(since)).filter(({ exerciseId }) => {
    const exercise = exerciseById(exerciseId);
    // A walk between two sessions teaches no movement.
    return exercise !== undefined && isStrengthWork(exercise);
  });
  return new Set(
    sets.map(({ occurredAtUtc }) => dayInZone(request.timezone, Date.parse(occurredAtUtc)) ?? ''),
  );
}
