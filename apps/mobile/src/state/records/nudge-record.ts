/** The nudge shown on one day, and what the user made of it. */
export type NudgeRecord = {
  /** Local. */
  readonly day: string;
  readonly kind: 'post_lift_walk' | 'rest_day_mobility';
  readonly outcome?: 'accepted' | 'dismissed';
};
