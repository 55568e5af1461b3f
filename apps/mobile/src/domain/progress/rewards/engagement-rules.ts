/** What training earns. */
export const ENGAGEMENT_RULES = Object.freeze({
  gemsPerWorkout: 10,
  gemsPerBadge: 25,
  /** The gems of the second level; each further one takes longer than the one before. */
  gemsPerLevelStep: 50,
});

/** The gems at which a level begins. */
export const gemsForLevel = (level: number): number => ENGAGEMENT_RULES.gemsPerLevelStep * (level - 1) ** 2;

/** The level that gems make, and the gems at which the next one begins. */
export function levelOfGems(gems: number): { readonly level: number; readonly nextLevelGems: number } {
  const level = Math.floor(Math.sqrt(gems / ENGAGEMENT_RULES.gemsPerLevelStep)) + 1;
  return { level, nextLevelGems: gemsForLevel(level + 1) };
}
