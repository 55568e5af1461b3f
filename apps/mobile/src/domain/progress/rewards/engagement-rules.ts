/** What training earns. */
export const ENGAGEMENT_RULES = Object.freeze({
  gemsPerWorkout: 10,
  gemsPerBadge: 25,
  /** The gems of the second level; each further one takes longer than the one before. */
  gemsPerLevelStep: 50,
});

/** The gems at which a level begins. */
export const gemsForLevel = (level: number): number => ENGAGEMENT_RULES.gemsPerLevelStep * (level - 1) ** 2;
