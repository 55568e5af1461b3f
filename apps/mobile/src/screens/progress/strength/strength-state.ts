/*
 * Names the app state fields that the strength sections need in one list, from which both
 * `strengthFields` and the type of `state` are derived, so the two can't drift apart.
 */
import type { AppState } from '../../../state/app-state';
import { partsOf } from '../../../state/parts-of';

/**
 * `as const` keeps the literal names that `Pick` needs, and `satisfies` rejects a name that
 * `AppState` lacks.
 */
const FIELDS = [
  'id',
  'sets',
  'sessions',
  'profile',
  'bodyweights',
  'strengthTable',
  'equipment',
  'feedback',
  'feedbackReportedAtUtc',
  'exerciseFeedbackLog',
  'recommendationsDismissed',
  'nutritionBody',
  'pregnancy',
  'timezone',
] as const satisfies readonly (keyof AppState)[];

export const strengthFields = partsOf(...FIELDS);

/** What the sections work their figures out of, and when. */
export type StrengthSectionProps = {
  readonly state: Pick<AppState, (typeof FIELDS)[number]>;
  readonly now: string;
};
