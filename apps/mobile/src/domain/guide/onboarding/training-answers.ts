/*
 * Holds the cards for the questions about goal and level, and applies a chosen goal to the state.
 * The ids of the cards are the profile's own values, so a picked goal can go straight into
 * withGoal. That function has to keep goal and training style in step, because calisthenics is
 * both; trainingStylePatch works out the change of style, and withProfilePatch writes it.
 */
import {
  type LocalizedText,
  namedGoal,
  type TrainingExperience,
  type TrainingGoal,
  type TrainingProfile,
} from '@velmo/contracts';
import type { AppState } from '../../../state/app-state';
import { withProfilePatch } from '../../training/profile-patch';
import { trainingStylePatch } from '../../training/style/style-cards';
import { LEVEL_LABELS } from '../../training/style/training-labels';

/** An answer as its card shows it. */
type Answer<Id, Icon> = {
  readonly id: Id;
  readonly icon: Icon;
  readonly title: LocalizedText;
  readonly note: LocalizedText;
};
type GoalIcon = 'barbell' | 'trophy' | 'heart' | 'timer' | 'body' | 'bicycle';
type LevelIcon = 'leaf' | 'flash' | 'rocket';

export const GOAL_ANSWERS: readonly Answer<TrainingGoal, GoalIcon>[] = [
  {
    id: 'hypertrophy',
    icon: 'barbell',
    title: { ar: 'تبني عضل', en: 'Build muscle' },
    note: { ar: 'حجم العضل وشكله', en: 'Muscle size and shape' },
  },
  {
    id: 'strength',
    icon: 'trophy',
    title: { ar: 'تبقى أقوى', en: 'Get stronger' },
    note: { ar: 'تشيل أتقل', en: 'Lift heavier' },
  },
  {
    id: 'general',
    icon: 'heart',
    title: { ar: 'لياقة عامة', en: 'General fitness' },
    note: { ar: 'وزنك ينزل وتتحرك أكتر', en: 'Lose weight, move more' },
  },
  {
    id: 'endurance',
    icon: 'timer',
    title: { ar: 'تحمّل', en: 'Endurance' },
    note: { ar: 'تتحمّل وقت أطول', en: 'Keep going for longer' },
  },
  {
    id: 'stability',
    icon: 'body',
    title: { ar: 'اتزان', en: 'Stability' },
    note: { ar: 'توازن وتحكم', en: 'Balance and control' },
  },
  {
    id: 'cardio',
    icon: 'bicycle',
    title: { ar: 'كارديو', en: 'Cardio' },
    note: { ar: 'قلبك ونَفَسك', en: 'Heart and lungs' },
  },
  {
    id: 'calisthenics',
    icon: 'trophy',
    title: { ar: 'كالستنكس', en: 'Calisthenics' },
    note: { ar: 'عقلة وضغط ومهارات', en: 'Pull-ups, push-ups and skills' },
  },
];

/**
 * The ids are values of the profile's experience, and the order of steps depends on them: a
 * beginner goes from the level straight to the schedule. The titles are shared labels; just the
 * notes are written here.
 */
export const LEVEL_ANSWERS: readonly Answer<TrainingExperience, LevelIcon>[] = [
  {
    id: 'beginner',
    icon: 'leaf',
    title: LEVEL_LABELS.beginner,
    note: {
      ar: 'أقل من ٦ شهور • لسه بتتعلّم الحركات',
      en: 'Under 6 months • still learning the moves',
    },
  },
  {
    id: 'intermediate',
    icon: 'flash',
    title: LEVEL_LABELS.intermediate,
    note: {
      ar: 'من ٦ شهور لسنتين • بتعرف تلعب بنش وسكوات',
      en: '6 months to 2 years • you know bench and squat',
    },
  },
  {
    id: 'advanced',
    icon: 'rocket',
    title: LEVEL_LABELS.advanced,
    note: {
      ar: 'أكتر من سنتين • بتتابع أوزانك وبرنامجك',
      en: 'Over 2 years • you track your weights and program',
    },
  },
];

/**
 * Calisthenics is a style of training as well: the goal takes it up, and another goal leaves it, unless it was chosen as the
 * style for a goal.
 */
export function withGoal(state: AppState, goal: TrainingGoal, nowUtc: string): AppState {
  const { profile } = state;
  const isCalisthenics = profile.goal === 'calisthenics';
  // The stored goal can be calisthenics while namedGoal gives another one, which means that
  // calisthenics was chosen as the style for that goal. With "strength" named and "hypertrophy"
  // picked, this is true, so the style stays and the new goal goes into the patch.
  const isStyle = isCalisthenics && namedGoal(profile) !== 'calisthenics';
  if (goal === 'calisthenics' || isStyle) {
    // The new goal is set on the profile before the patch is made, so that the patch starts from
    // it and not from the goal being replaced.
    const patch = trainingStylePatch(withoutGoalBefore({ ...profile, goal }), 'calisthenics', nowUtc);
    return withProfilePatch(state, patch);
  }
  // Leaving calisthenics as a goal also leaves its style, for weightlifting. Between two other
  // goals the patch is empty and the style stays untouched.
  const patch = isCalisthenics ? trainingStylePatch(profile, 'weightlifting', nowUtc) : {};
  // The goal comes last, so it wins over one that the style patch may carry.
  return withProfilePatch(state, { ...patch, goal });
}

/** With the goal goes the focus that it had brought. */
function withoutGoalBefore(profile: TrainingProfile): TrainingProfile {
  const { calisthenics } = profile;
  if (!calisthenics?.goalBefore) return profile;
  // Both go together: a focus without a goalBefore has already been returned unchanged above.
  const { goalBefore: _outdated, focus: _brought, ...settings } = calisthenics;
  return { ...profile, calisthenics: settings };
}
