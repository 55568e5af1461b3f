import { remembered } from '@velmo/contracts';
import type { PlanBundle } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { isPregnant } from '../../person/body/pregnancy';
import type { PlanBundleCache } from './plan-cache';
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

/** Whether the user has changed or told something since that plan came. */
export function isOlderThanSettings(bundle: PlanBundle, state: AppState, cache: PlanBundleCache): boolean {
  const settings = cache.bundles.find((stored) => stored.bundle === bundle)?.settings;
  return settings !== undefined && settings !== planSettingsKey(state);
}
