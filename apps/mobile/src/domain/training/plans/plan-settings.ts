import { type BusyOverride, localDay, MS_PER_HOUR, remembered } from '@velmo/contracts';
import { NIGHT_ENDS, type PlanBundle } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { isPregnant } from '../../person/body/pregnancy';
import type { PlanBundleCache } from './plan-cache';
import { fingerprint } from './preview-key';

/**
 * The key of what the user has set and told, as far as plans follow from it. What holds for one day alone comes after the
 * rest, each with its day.
 */
export const planSettingsKey = (state: AppState): string => {
  const { profile, equipment, nextSessionOverride, feedback } = state;
  const lasting = settingsKeyOf(equipment, feedback, profile.preferenceVersion, isPregnant(state));
  return [lasting, ...ofOneDay(nextSessionOverride, equipment.busyOverrides)].join(' ');
};

const settingsKeyOf = remembered(
  (
    // What was taken during a workout is free after it.
    { busyOverrides: _busy, ...equipment }: AppState['equipment'],
    // The same answer given again changes nothing.
    { answeredAtUtc: _times, ...feedback }: AppState['feedback'],
    preferenceVersion: number,
    pregnant: boolean,
  ) =>
    // Plans on phones are kept with keys in which a wish for one day had the second place.
    fingerprint([equipment, undefined, feedback, preferenceVersion, ...(pregnant ? ['pregnant'] : [])]),
);

const ofOneDay = (
  wish: AppState['nextSessionOverride'],
  busy: readonly BusyOverride[] = [],
): readonly string[] => [
  ...(wish ? [`${wish.localDay}=${printOf(wish)}`] : []),
  ...busy
    .filter(({ sessionId }) => sessionId === null)
    .map(({ localDay: day, equipmentId }) => `${day}=${equipmentId}`),
];

const printOf = remembered((wish: object) => fingerprint(wish));

/** Whether the user has changed or told something since that plan came. A wish for yesterday says nothing of today's. */
export function isOlderThanSettings(
  bundle: PlanBundle,
  state: AppState,
  cache: PlanBundleCache,
  now: string,
): boolean {
  const settings = cache.bundles.find((stored) => stored.bundle === bundle)?.settings;
  if (settings === undefined) return false;
  const current = planSettingsKey(state);
  if (settings === current) return false;
  // In the night the evening's wishes still hold.
  const moments = [Date.parse(now), Date.parse(now) - NIGHT_ENDS * MS_PER_HOUR];
  const days = moments.map((moment) => localDay(moment, state.timezone));
  return asOf(days, settings) !== asOf(days, current);
}

const asOf = (days: readonly string[], key: string): string =>
  key
    .split(' ')
    .filter((part) => !part.includes('=') || days.some((day) => part.startsWith(`${day}=`)))
    .join(' ');
