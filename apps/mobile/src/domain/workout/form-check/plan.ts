/*
 * Works out, from an exercise's family, how to film it and what to check in the picture. The
 * family is first turned into a group, and that group alone decides the view, the checklist and
 * the tips. The plan's view and the first tip both come from recommendedFormView for the same
 * group, so they can't disagree.
 */
import {
  type FormCheckGroup,
  type FormCheckView,
  formGroupForFamily,
  type LocalizedText,
  recommendedFormView,
} from '@velmo/contracts';
import type { ExerciseRecord, MovementFamilyId } from '@velmo/exercise-catalog';
import { type ChecklistItem, FORM_CHECKLISTS } from './checklists';

export type FormCheckPlan = {
  /**
   * Null for an exercise without a family. The group is set even then, because formGroupForFamily
   * is asked with whatever the family is.
   */
  readonly family: MovementFamilyId | null;
  readonly group: FormCheckGroup;
  /** From where the movement shows best. */
  readonly view: FormCheckView;
  readonly checklist: readonly ChecklistItem[];
  readonly filming: readonly LocalizedText[];
};

/** What to film of an exercise, and what to look for. */
export function formCheckPlan({ family }: Pick<ExerciseRecord, 'family'>): FormCheckPlan {
  const group = formGroupForFamily(family);
  return {
    family: family ?? null,
    group,
    view: recommendedFormView(group),
    checklist: FORM_CHECKLISTS[group],
    filming: filmingTips(group),
  };
}

/** The first says from where. */
export const filmingTips = (group: FormCheckGroup): readonly LocalizedText[] => [
  VIEW_TIPS[recommendedFormView(group)],
  ...TIPS,
];

/**
 * Each view that recommendedFormView can return needs a tip here, since filmingTips looks it up
 * without a fallback.
 */
const VIEW_TIPS = {
  side: {
    ar: 'صوّر من الجنب بالظبط: كده العمق وزاوية الضهر ومسار البار يبانوا كويس.',
    en: 'Film from the side: that clearly shows how deep you go, the angle of your back and the path of the bar.',
  },
  front: {
    ar: 'صوّر من قدام عشان يبان اتجاه الركبة والتوازن والفرق بين الناحيتين.',
    en: 'Film from the front, to show your knees, your balance and any difference between left and right.',
  },
} as const;

/**
 * These follow the view's tip in this order, whatever the group.
 */
const TIPS: readonly LocalizedText[] = [
  {
    ar: 'حط الموبايل ثابت على ارتفاع وسطك وعلى بُعد ٢–٣ متر، وجسمك كله والوزن جوه الكادر.',
    en: 'Stand the phone at hip height, 2–3 m away, so that your whole body and the weight are in the picture.',
  },
  {
    ar: 'نور كويس ولبس مش واسع أوي عشان المفاصل تبان.',
    en: "Good light, and clothes that aren't too loose, so that the camera can see your joints.",
  },
  {
    ar: 'صوّر مجموعة واحدة من ٣ لـ٥ عدّات بوزن عادي، مش أقصى وزن.',
    en: 'Film one set of 3–5 reps at a normal working weight, not a max.',
  },
];
