import type { AppState } from '../../state/app-state';
import { todaysBundleDay } from './bundle-days';
import type { PlanBundle } from './plan-bundle';

/** What was set when each plan came into sight first. */
const settingsOf = new WeakMap<PlanBundle, readonly unknown[]>();

/** Whether the user has changed or told something since today's plan came that it is made from. */
export function isPlanOutdated(state: AppState, now: string): boolean {
  const bundle = todaysBundleDay(state, now)?.bundle;
  if (!bundle) return false;
  const settings = [
    state.profile.preferenceVersion,
    state.equipment,
    state.nextSessionOverride,
    state.feedback,
  ];
  const known = settingsOf.get(bundle);
  if (!known) settingsOf.set(bundle, settings);
  return known?.some((value, place) => value !== settings[place]) ?? false;
}
