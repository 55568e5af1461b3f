import {
  MAX_PROGRAM_ADJUSTMENTS,
  type PainRegion,
  type ProgramAdjustment,
  remembered,
  shiftDate,
  type TrainingProfile,
} from '@velmo/contracts';
import { localDay } from '@velmo/localisation';
import {
  activeCareMode,
  harderDrills,
  likeWhatHurts,
  pruneProgramAdjustments,
  withPregnancy,
  withTummySpared,
} from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { localTimeOn } from '../../basics/clock/wall-clock';
import { isPregnant, isTummyHealing, type ToldPregnancy } from '../../person/body/pregnancy';
import { drillsThatHurtLately } from '../care/painful-drill';
import { wishesAt } from './session-override';

const NOTHING_HURTS: readonly PainRegion[] = [];

type Body = Pick<
  AppState,
  'profile' | 'timezone' | 'sets' | 'nextSessionOverride' | 'upcomingSessionOverride'
> &
  ToldPregnancy;

/**
 * The profile as the training of a day has to mind it: what hurts on that day is an injury until midnight, drills that
 * hurt and other forms of an exercise that hurts are out, a pregnancy keeps the lifting easy, and a belly
 * that heals after a birth is spared.
 */
export function bodyToday(state: Body, now: string): TrainingProfile {
  const { profile, sets, timezone } = state;
  const day = localDay(now, timezone);
  const hurts = wishesAt(state, now)?.painRegions ?? NOTHING_HURTS;
  // Without care there are none, and the log is long.
  const drills = activeCareMode(profile) ? drillsThatHurtLately(sets, now) : [];
  const alsoOut = [...likeWhatHurts(profile, sets, now), ...drills, ...harderDrills(profile, drills)].join(
    ' ',
  );
  const body = isTummyHealing(state) ? withTummySpared(profile) : profile;
  return profileOf(body, hurts, day, timezone, isPregnant(state), alsoOut);
}

const profileOf = remembered(
  (
    profile: TrainingProfile,
    hurts: readonly PainRegion[],
    day: string,
    timezone: string,
    pregnant: boolean,
    alsoOut: string,
  ): TrainingProfile => {
    const midnight = (of: string) => localTimeOn(of, timezone, '00:00');
    const sparing = alsoOut
      ? { ...profile, excludedExerciseIds: [...profile.excludedExerciseIds, ...alsoOut.split(' ')] }
      : profile;
    const hurt =
      hurts.length > 0 ? withPain(sparing, hurts, midnight(day), midnight(shiftDate(day, 1))) : sparing;
    return pregnant ? withPregnancy(hurt) : hurt;
  },
);

/** The profile as if what hurts were an injury. */
export function withPain(
  profile: TrainingProfile,
  regions: readonly PainRegion[],
  startsAtUtc: string,
  endsAtUtc: string | null = null,
): TrainingProfile {
  if (regions.length === 0) return profile;
  const pains = regions.map(
    (region): ProgramAdjustment => ({
      id: `today-${region}`,
      kind: 'injury',
      muscles: [],
      exerciseIds: [],
      regions: [region],
      startsAtUtc,
      endsAtUtc,
      source: 'user',
    }),
  );
  const all = [...(profile.programAdjustments ?? []), ...pains];
  const isTooMany = all.length > MAX_PROGRAM_ADJUSTMENTS;
  return { ...profile, programAdjustments: isTooMany ? pruneProgramAdjustments(all, startsAtUtc) : all };
}
