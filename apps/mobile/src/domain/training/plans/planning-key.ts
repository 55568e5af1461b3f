import { localDay } from '@velmo/localisation';
import type { AppState } from '../../../state/app-state';
import { type PlanOptions, REGULAR_PLAN } from './plan-cache';
import { previewDependencies, previewKey } from './preview-key';

type Known = { readonly dependencies: readonly unknown[]; readonly key: string };

const MOST_KNOWN = 4;
let known: readonly Known[] = [];

/**
 * The key of what a plan is made from. An unchanged state answers without hashing the log.
 *
 * Whether a plan still holds is asked in four ways, each with a key of its own:
 * - Has anything changed that plans are made from? This one: then the week's plan is fetched anew.
 * - Has the user set or told something since a plan came? `planSettingsKey`, which is kept with the plan. What they log
 *   meanwhile leaves it as it is.
 * - Which plan on this phone is today's from? `planSourceTag`.
 * - May another workout stand in the place of the one on the screen? The key of `usePlan`: the first and the third, with the
 *   moment at which the user last came back to the app.
 */
export function planningKey(state: AppState, now: string, force: boolean, options: PlanOptions): string {
  const dependencies = [
    ...previewDependencies(state),
    localDay(now, state.timezone),
    force,
    JSON.stringify(options),
  ];
  const found = known.find((one) => one.dependencies.every((value, place) => value === dependencies[place]));
  if (found) return found.key;
  const key = previewKey(state, now, force, options);
  known = [{ dependencies, key }, ...known].slice(0, MOST_KNOWN);
  return key;
}

export const regularPlanningKey = (state: AppState, now: string): string =>
  planningKey(state, now, false, REGULAR_PLAN);
