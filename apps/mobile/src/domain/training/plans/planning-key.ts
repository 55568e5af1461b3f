import { localDay } from '@velmo/localisation';
import type { AppState } from '../../../state/app-state';
import { type PlanOptions, REGULAR_PLAN } from './plan-cache';
import { previewDependencies, previewKey } from './preview-key';

type Known = { readonly dependencies: readonly unknown[]; readonly key: string };

const MOST_KNOWN = 4;
let known: readonly Known[] = [];

/** The key of what a plan is made from. An unchanged state answers without hashing the log. */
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
