/** How a workout went, by the user's own word. */
export type SessionRating = {
  /** 1 is rough, 2 okay, 3 good. */
  readonly rating: 1 | 2 | 3;
  readonly reason: 'none' | 'too_hard' | 'too_long' | 'confusing' | 'pain' | 'enjoyed';
};
