import type { TrainingExperience, TrainingProfile } from '@velmo/contracts';
import { says } from '../denials';
import { anyOf } from '../phrases';
import type { ClauseReader, Reading } from './reading';

/** Loads and exercises can be medium and advanced too, so the level must be the user's. */
const levelOf = (en: string, ar: string): RegExp =>
  anyOf(
    new RegExp(
      `(?:^| )i(?:'?| a)m (?:actually |just |still )*(?:an? )?(?:total |complete )?${en}(?![a-z]| in )`,
    ),
    new RegExp(
      `(?:انا|انني|اني|بقيت|اصبحت|مستوايا?|مستواي|مستوي)(?: (?:لسه|بقي|اصلا|فعلا))? (?:${ar})(?!\\p{L}| ال| في السن)`,
      'u',
    ),
    new RegExp(`^(?:${ar})$`),
  );

const EXPERIENCE_TERMS: readonly (readonly [TrainingExperience, RegExp])[] = [
  ['beginner', anyOf(levelOf('beginner', 'مبتديه?'), /لسه (?:ببتدي|بادي|مبتدي)/)],
  ['intermediate', levelOf('intermediate', 'متوسطه?')],
  ['advanced', levelOf('advanced', 'متقدمه?|محترفه?')],
];

export const experienceRequest: ClauseReader = (clause, { profile }) => {
  const experience = EXPERIENCE_TERMS.find(([, phrase]) => says(clause, phrase))?.[0];
  return experience && levelBecomes(experience, profile);
};

export const levelBecomes = (
  experience: TrainingExperience,
  profile: Pick<TrainingProfile, 'experience'>,
): Reading =>
  experience === profile.experience
    ? { reply: SAME_LEVEL }
    : { actions: [{ kind: 'program', goal: null, split: null, experience, preferUnilateral: null }] };

const SAME_LEVEL = { ar: 'ده أصلاً مستواك في البرنامج.', en: "That's already your level in the program." };
