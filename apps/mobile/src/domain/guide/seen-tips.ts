/** The tips that come once. Screens may mark others under names of their own. */
export const TIP_IDS = Object.freeze([
  'workout.firstSet',
  'workout.whyWeight',
  'workout.firstSave',
  'workout.firstRest',
  'workout.lateAlert',
  'workout.restGames',
  'recap.first',
  'food.methods',
  'food.firstLog',
  'pelvic.first',
  'style.first',
  'equipment.first',
  'coach.first',
  'friends.first',
  'leaderboard.first',
  'recovery.first',
  'physique.first',
  'formcheck.first',
] as const);

export const SEEN_TIPS_CAP = 200;

export const hasSeenTip = (seen: readonly string[] | undefined, id: string): boolean =>
  seen?.includes(id) ?? false;

/** The same list where the tip is known already. */
export const markTipSeen = (seen: readonly string[] | undefined, id: string): readonly string[] =>
  seen?.includes(id) ? seen : [...(seen ?? []), id].slice(-SEEN_TIPS_CAP);

export const resetTips = (): readonly string[] => [];
