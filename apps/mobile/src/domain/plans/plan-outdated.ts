import { remembered } from '@velmo/training-engine';
import type { AppState } from '../../state/app-state';
import { isPregnant } from '../body/pregnancy';
import { todaysBundleDay } from './bundle-days';
import { getPlanBundleCache } from './plan-cache';
import { fingerprint } from './preview-key';

/** The key of what the user has set and told, as far as plans follow from it. */
export const planSettingsKey = (state: AppState): string => {
  const { profile, equipment, nextSessionOverride, feedback } = state;
  return settingsKeyOf(
    equipment,
    nextSessionOverride,
    feedback,
    profile.preferenceVersion,
    isPregnant(state),
  );
};

const settingsKeyOf = remembered(
  (
    equipment: AppState['equipment'],
    nextSessionOverride: AppState['nextSessionOverride'],
    // The same answer given again changes nothing.
    { answeredAtUtc: _times, ...feedback }: AppState['feedback'],
    preferenceVersion: number,
    pregnant: boolean,
  ) =>
    fingerprint([
      equipment,
      nextSessionOverride,
      feedback,
      preferenceVersion,
      ...(pregnant ? ['pregnant'] : []),
    ]),
);

/** Names today's plan for a wish, and the settings that it is older than. Undefined while it is up to date. */
export function outdatedPlan(state: AppState, now: string, variant = ''): string | undefined {
  const bundle = todaysBundleDay(state, now, variant)?.bundle;
  const stored = getPlanBundleCache().bundles.find((each) => each.bundle === bundle);
  const settings = planSettingsKey(state);
  if (stored?.settings === undefined || stored.settings === settings) return undefined;
  return `${stored.bundle.bundleId}:${settings}`;
}

/** Whether the user has changed or told something that today's plan is made from since it came. */
export const isPlanOutdated = (state: AppState, now: string): boolean =>
  outdatedPlan(state, now) !== undefined;
