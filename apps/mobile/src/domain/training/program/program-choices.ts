/*
 * Builds the lists of goals and splits that a user can choose from, and names the ones a profile
 * has. Titles come from the shared label tables, so a choice and its label elsewhere read alike,
 * except for the automatic split, which brings its own title. Both label functions fall back to
 * the bare id in both languages, so they return a text even for an id without a label.
 */
import type { LocalizedText, TrainingGoal, TrainingProfile, TrainingSplit } from '@velmo/contracts';
import { selectSplit } from '@velmo/training-engine';
import { GOAL_LABELS, SPLIT_LABELS } from '../style/training-labels';

/**
 * The type parameter ties each list to the ids of the contracts: a mistyped id doesn't compile,
 * though one left out goes unnoticed.
 */
type Choice<Id extends string> = { readonly id: Id; readonly title: LocalizedText };

/** In the order in which they are offered. */
export const GOAL_CHOICES = Object.freeze(
  (
    [
      ['hypertrophy', 'barbell'],
      ['strength', 'trophy'],
      ['general', 'heart'],
      ['endurance', 'timer'],
      ['stability', 'body'],
      ['calisthenics', 'trophy'],
      ['cardio', 'bicycle'],
    ] as const
  ).map(([id, icon]) => ({ id, icon, title: GOAL_LABELS[id] }) as const),
) satisfies readonly Choice<TrainingGoal>[];

/**
 * The title is looked up by id unless one is passed, as only `auto` does here. The two texts in
 * the middle become the subtitle.
 */
const split = (
  id: TrainingSplit,
  ar: string,
  en: string,
  title: LocalizedText = SPLIT_LABELS[id],
): Choice<TrainingSplit> & { readonly subtitle: LocalizedText } => ({ id, title, subtitle: { ar, en } });

/** In the order in which they are offered. */
export const SPLIT_CHOICES = Object.freeze([
  split('auto', 'حسب أيامك واستشفائك', 'Based on your days and recovery', {
    ar: 'اختارلي',
    en: 'Choose for me',
  }),
  split('full_body', 'كل العضلات في كل تمرين', 'Every muscle in each workout'),
  split('upper_lower', 'يوم لنص جسمك اللي فوق ويوم للي تحت', 'Alternate upper and lower'),
  split('ppl', 'دفع، سحب، رجل', 'Push, pull, legs'),
  split('ppl_upper_lower', 'لـ٥ أيام في الأسبوع', 'For 5 days a week'),
  split('chest_back_arms', 'صدر وضهر، كتف ودراع، رجل', 'Chest & back, shoulders & arms, legs'),
  split('bro', 'عضلة أو اتنين في اليوم', 'One or two muscles a day'),
  split('anterior_posterior', 'عضلات الجسم من قدام ومن ورا', 'Front and back of the body'),
  split('minimalist', 'أقل وقت، أهم الحركات', 'Least time, key lifts'),
  split('custom', 'انت اللي تختار الأيام', 'You choose the days'),
]);

/** A goal that this version doesn't know is named by its id. */
export const goalLabel = ({ goal }: Pick<TrainingProfile, 'goal'>): LocalizedText =>
  GOAL_LABELS[goal] ?? { ar: goal, en: goal };

/** The split by which the user trains: of an automatic one, what it comes to. */
export function splitLabel(
  profile: Pick<TrainingProfile, 'split' | 'daysPerWeek' | 'customSlots' | 'goal' | 'style'>,
): LocalizedText {
  // The label is looked up by the id that `selectSplit` returns, not by `profile.split`, so the
  // days, goal and style have to come along with the split.
  const { id } = selectSplit(profile);
  return SPLIT_LABELS[id] ?? { ar: id, en: id };
}
