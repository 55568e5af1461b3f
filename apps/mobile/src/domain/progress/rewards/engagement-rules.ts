import { arabicDigits, type LocalizedText } from '@velmo/contracts';
import { countedText } from '@velmo/training-engine';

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

/** What is missing for the next level, as the bar beside it shows it. */
export function toNextLevel(gems: number, level: number): LocalizedText {
  const missing = countedText(Math.max(0, gemsForLevel(level + 1) - gems), 'gems');
  return {
    ar: `فاضل ${missing.ar} للمستوى ${arabicDigits(String(level + 1))}`,
    en: `${missing.en} to level ${level + 1}`,
  };
}
