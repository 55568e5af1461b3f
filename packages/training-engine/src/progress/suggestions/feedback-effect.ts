/*
 * Translates the rating that a user taps after an exercise into an effort label, an offer to swap,
 * a change of preference and a message. `effect` fills in null for what an entry leaves out, so
 * the table names just what applies. The lookup accepts any string and falls back to the effect of
 * a fitting exercise, so a caller gets a complete object even for an unknown rating.
 */
import type { LocalizedText } from '@velmo/contracts';

/** What a quick answer after an exercise does. */
export type FeedbackEffect = {
  /**
   * Null where the answer says nothing about effort, as with `boring` or `enjoyed`.
   */
  readonly effortLabel: 'easy' | 'moderate' | 'hard' | null;
  /** Why to offer another exercise. */
  readonly offerSwap: 'tooHard' | 'pain' | 'bored' | null;
  /**
   * Independent of the offer to swap: `boring` sets both.
   */
  readonly preference: 'favorite' | 'rotateSooner' | null;
  readonly message: LocalizedText;
};

/**
 * The nulls come first so that `fields` can replace them.
 */
const effect = (
  message: LocalizedText,
  fields: Partial<Omit<FeedbackEffect, 'message'>>,
): FeedbackEffect => ({ effortLabel: null, offerSwap: null, preference: null, ...fields, message });

/**
 * `justRight` has no entry, because the fallback covers it.
 */
const EFFECTS: Readonly<Record<string, FeedbackEffect>> = {
  tooEasy: effect(
    {
      ar: 'تمام، المرة الجاية هيبقى أصعب شوية. لو فضل سهل، نقدر ننقلك لنسخة أصعب.',
      en: 'Got it: next time it gets a little harder. If it stays easy, we can give you a harder version.',
    },
    { effortLabel: 'easy' },
  ),
  tooHard: effect(
    {
      ar: 'المرة الجاية زي النهارده أو أخف. لو الحركة نفسها صعبة، فيه بديل أسهل.',
      en: 'Next time the exercise stays the same or gets lighter. If the movement itself is the problem, you can swap it for an easier one.',
    },
    { effortLabel: 'hard', offerSwap: 'tooHard' },
  ),
  uncomfortable: effect(
    {
      ar: 'مش لازم تكمّل حركة مش مريحة. اختار بديل بيشتغل على نفس العضلة بطريقة تانية.',
      en: "You don't have to go on with a movement that feels wrong. Pick an option that trains the same muscle another way.",
    },
    { offerSwap: 'pain' },
  ),
  enjoyed: effect(
    {
      ar: 'حلو! ضفناه للمفضلة، وهيظهرلك أكتر.',
      en: "Nice! It's in your favourites now, so you'll get it more often.",
    },
    { preference: 'favorite' },
  ),
  boring: effect(
    {
      ar: 'نقدر نبدّل التمرين بغيره لنفس الهدف، والتمارين الأساسية بتفضل ثابتة عشان تقيس تقدّمك.',
      en: 'We can swap it for another exercise that does the same job. Main lifts stay, so that you can measure your progress.',
    },
    { offerSwap: 'bored', preference: 'rotateSooner' },
  ),
};

const JUST_RIGHT = effect({ ar: 'تمام.', en: 'Great.' }, { effortLabel: 'moderate' });

/**
 * Without the check for an own key, 'toString' would find the function that objects inherit and
 * return that as an effect.
 */
export const exerciseFeedbackEffect = (rating: string): FeedbackEffect =>
  (Object.hasOwn(EFFECTS, rating) ? EFFECTS[rating] : undefined) ?? JUST_RIGHT;
