/*
 * Supplies the options for exercise variety and lifting tempo with their texts in both languages,
 * and reads or changes a profile's exercise lists and muscle weights. Emphasis has no flag of its
 * own: a muscle is emphasized when its weight is above 1, and both the list and the toggle go by
 * that test. A toggle returns a new profile and leaves the given one as it was.
 */
import type { LocalizedText, MuscleId, TrainingProfile } from '@velmo/contracts';
import { EXERCISES, type ExerciseRecord, MUSCLES } from '@velmo/exercise-catalog';

/**
 * With these types `satisfies` rejects an option whose id the profile doesn't know. It doesn't
 * notice when a known id has no option.
 */
type Variety = NonNullable<TrainingProfile['varietyPreference']>;
type Tempo = NonNullable<TrainingProfile['tempoPreference']>;

/** How often exercises change. `short` stands in a line with other settings. */
export const VARIETY_CHOICES = Object.freeze([
  {
    id: 'consistent',
    icon: 'repeat',
    title: { ar: 'ثابت', en: 'Consistent' },
    subtitle: {
      ar: 'نفس التمارين لفترة أطول عشان تتقنها',
      en: 'Keep familiar exercises longer so you master them',
    },
    short: { ar: 'نفس التمارين لفترة أطول', en: 'Keep the same exercises for longer' },
  },
  {
    id: 'balanced',
    icon: 'git-network',
    title: { ar: 'متوازن', en: 'Balanced' },
    subtitle: {
      ar: 'التمارين الأساسية ثابتة، والتمارين المساعدة بتتغيّر كل كام أسبوع',
      en: 'Main lifts stay; support exercises change every few weeks',
    },
    short: { ar: 'تنويع متوازن', en: 'Balanced variety' },
  },
  {
    id: 'varied',
    icon: 'shuffle',
    title: { ar: 'متنوع', en: 'Varied' },
    subtitle: {
      ar: 'تمارين جديدة أكتر، والأساسية تفضل ثابتة',
      en: 'More new exercises; the main lifts stay the same',
    },
    short: { ar: 'تنويع أكتر', en: 'More variety' },
  },
] as const) satisfies readonly { readonly id: Variety; readonly title: LocalizedText }[];

/**
 * The Arabic text wraps 2-0-X-0 in the invisible marks U+2066 and U+2069, which keep it left to
 * right; without them the right-to-left text around it could reorder its parts.
 */
export const TEMPO_CHOICES = Object.freeze([
  {
    id: 'off',
    icon: 'remove-circle',
    title: { ar: 'مقفول', en: 'Off' },
    subtitle: {
      ar: 'اتمرن بسرعتك الطبيعية وانت متحكم في الحركة. ده كفاية لمعظم الناس.',
      en: "Lift at your natural, controlled pace. That's enough for most people.",
    },
  },
  {
    id: 'standard',
    icon: 'speedometer',
    title: { ar: 'عادي', en: 'Standard' },
    subtitle: {
      ar: 'نزول في ثانيتين، وطلوع بسرعة. في التمرين بتشوفها كده: \u20662-0-X-0\u2069',
      en: 'Lower for 2 seconds, then lift fast. In workouts you see it as 2-0-X-0.',
    },
  },
  {
    id: 'slow',
    icon: 'hourglass',
    title: { ar: 'بطيء', en: 'Slow' },
    subtitle: {
      ar: 'نزول في ٣ ثواني ووقفة صغيرة. حلو لتعلّم الحركة أو لو مفاصلك حساسة. التمرين بيطول شوية.',
      en: '3 seconds down, with a short pause. Good for learning a lift, or for sensitive joints. Workouts take a bit longer.',
    },
  },
] as const) satisfies readonly { readonly id: Tempo; readonly title: LocalizedText }[];

/**
 * Has to stay above 1. Otherwise a muscle that was just toggled on wouldn't count as emphasized,
 * and the next toggle would set this weight again instead of taking it back.
 */
const EMPHASIS = 1.5;

/** The exercises that a list of the profile names. What the catalog no longer has isn't shown. */
export function listedExercises(ids: readonly string[] = []): ExerciseRecord[] {
  // Spares a pass over the whole catalog; a profile without the list ends here too, through the
  // default.
  if (ids.length === 0) return [];
  const wanted = new Set(ids);
  // Filtering the catalog gives its order, not that of the list, and an id listed twice appears
  // once.
  return EXERCISES.filter(({ id }) => wanted.has(id));
}

/**
 * A muscle without a weight counts as 1 and is left out. The result follows the order of
 * `MUSCLES`.
 */
export const emphasizedMuscles = ({ musclePriority }: Pick<TrainingProfile, 'musclePriority'>): MuscleId[] =>
  MUSCLES.filter(({ id }) => (musclePriority[id] ?? 1) > 1).map(({ id }) => id);

/** Gives a muscle more weight in the plan, or takes that back. */
export function toggleEmphasis(profile: TrainingProfile, muscle: MuscleId): TrainingProfile {
  const { musclePriority } = profile;
  // Taking emphasis back sets 1, not the earlier weight: 0.5 becomes 1.5 and then 1.
  const weight = (musclePriority[muscle] ?? 1) > 1 ? 1 : EMPHASIS;
  return { ...profile, musclePriority: { ...musclePriority, [muscle]: weight } };
}
