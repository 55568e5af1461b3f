import { MS_PER_DAY, type PowerliftingLift, type PowerliftingSettings } from '@velmo/contracts';
import { changedPowerlifting } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { withProfile } from '../profile-patch';

type WeakPoint = NonNullable<PowerliftingSettings['weakPoints']>[number];

const WEAK_POINT_DAYS = 42;

/** Some settings; or what makes them from the stored ones, where a setting is a list that several controls change. */
export type PowerliftingPatch =
  PowerliftingSettings | ((stored: PowerliftingSettings) => PowerliftingSettings);

/** Writes some of the powerlifting settings, and takes others out. The next workout is planned anew. */
export function withPowerlifting(
  state: AppState,
  patch: PowerliftingPatch,
  clear: readonly (keyof PowerliftingSettings)[],
  nowUtc: string,
): AppState {
  const { profile } = state;
  const before = profile.powerlifting ?? {};
  const changes = typeof patch === 'function' ? patch(before) : patch;
  const settings = { startedAtUtc: nowUtc, ...before, ...changes };
  for (const key of clear) delete settings[key];
  return withProfile(state, { ...profile, ...changedPowerlifting(profile, settings, nowUtc) });
}

/** The phases of training are counted from a start, which once wasn't written when the style was chosen. */
export const withPowerliftingStarted = (state: AppState, nowUtc: string): AppState =>
  state.profile.style === 'powerlifting' && !state.profile.powerlifting?.startedAtUtc
    ? withPowerlifting(state, {}, [], nowUtc)
    : state;

/** The weak points with another one for a lift, which counts for six weeks; with none when it was chosen already. */
export function toggledWeakPoint(
  { weakPoints = [] }: PowerliftingSettings,
  lift: PowerliftingLift,
  region: WeakPoint['region'],
  isChosen: boolean,
  nowUtc: string,
): WeakPoint[] {
  const others = weakPoints.filter((point) => point.lift !== lift);
  if (isChosen) return others;
  const untilUtc = new Date(Date.parse(nowUtc) + WEAK_POINT_DAYS * MS_PER_DAY).toISOString();
  return [...others, { lift, region, source: 'user', untilUtc }];
}
