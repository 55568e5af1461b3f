import type { CrossfitSettings, CrossfitSkill, TrainingProfile } from '@velmo/contracts';
import { scheduleWeekdays } from '@velmo/training-engine';
import type { ProfilePatch } from '../profile-patch';

/** Changes of the settings. A field that is there without a value is removed. */
export type CrossfitPatch = {
  readonly [Key in keyof CrossfitSettings]?: CrossfitSettings[Key] | undefined;
};

/** How long a choice for the next workout lasts. */
export const NEXT_WOD_MS = 18 * 60 * 60 * 1000;

export const FEWEST_CROSSFIT_DAYS = 2;
export const MOST_CROSSFIT_DAYS = 5;

export function withCrossfitSettings(profile: TrainingProfile, patch: CrossfitPatch): TrainingProfile {
  const fields = Object.entries({ ...profile.crossfit, ...patch }).filter(([, value]) => value !== undefined);
  return { ...profile, crossfit: Object.fromEntries(fields) };
}

/** What makes CrossFit the program. `sex` tells whose written loads are shown. */
export function crossfitModePatch(
  { crossfit, goal }: Pick<TrainingProfile, 'crossfit' | 'goal'>,
  now: string,
  sex?: 'male' | 'female',
): ProfilePatch {
  const division = crossfit?.division ?? (sex && DIVISIONS[sex]);
  return {
    style: 'crossfit',
    ...(goal === 'calisthenics' && { goal: 'general' }),
    crossfit: { ...crossfit, startedAtUtc: crossfit?.startedAtUtc ?? now, ...(division && { division }) },
  };
}

const DIVISIONS = { male: 'men', female: 'women' } as const;

/** As many sessions a week as CrossFit plans. */
export const crossfitDays = (days: number): number =>
  Math.min(MOST_CROSSFIT_DAYS, Math.max(FEWEST_CROSSFIT_DAYS, Math.round(days)));

export function setCrossfitDays(profile: TrainingProfile, days: number): TrainingProfile {
  const daysPerWeek = crossfitDays(days);
  if (daysPerWeek === profile.daysPerWeek) return profile;
  return { ...profile, daysPerWeek, scheduledWeekdays: scheduleWeekdays(daysPerWeek) };
}

/** `current` are the skills that count now, which may only follow from the experience. */
export function toggleCrossfitSkill(
  profile: TrainingProfile,
  skill: CrossfitSkill,
  current: ReadonlySet<CrossfitSkill>,
): TrainingProfile {
  const others = [...current].filter((one) => one !== skill);
  return withCrossfitSettings(profile, { skills: current.has(skill) ? others : [...others, skill] });
}

/** Chooses a benchmark for the next workout, in place of whatever was chosen for it; null takes the choice back. */
export const setCrossfitToday = (
  profile: TrainingProfile,
  choice: { readonly benchmarkId: string } | null,
  now: string,
): TrainingProfile =>
  withCrossfitSettings(profile, {
    today: choice
      ? { ...choice, untilUtc: new Date(Date.parse(now) + NEXT_WOD_MS).toISOString() }
      : undefined,
  });
