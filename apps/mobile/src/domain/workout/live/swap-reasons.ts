import type { LocalizedText } from '@velmo/contracts';
import { type ExerciseRecord, IMPLIED_EQUIPMENT } from '@velmo/exercise-catalog';
import { needsFloor } from '@velmo/training-engine';

export type SwapReason = 'floor' | 'tooHard' | 'tooEasy' | 'bored' | 'busy' | 'missing' | 'pain' | 'dislike';
export type FeedbackAnswer = 'tooEasy' | 'justRight' | 'tooHard' | 'uncomfortable' | 'enjoyed' | 'boring';

/** Why an exercise is swapped, in the order in which it is asked. */
export const SWAP_REASONS = Object.freeze([
  { id: 'floor', icon: 'bed', title: { ar: 'صعب أنزل على الأرض', en: 'Hard to get down on the floor' } },
  { id: 'tooHard', icon: 'trending-down', title: { ar: 'صعب عليّا', en: 'Too hard' } },
  { id: 'tooEasy', icon: 'trending-up', title: { ar: 'سهل عليّا', en: 'Too easy' } },
  { id: 'bored', icon: 'shuffle', title: { ar: 'زهقت منه', en: 'Bored with it' } },
  { id: 'busy', icon: 'time', title: { ar: 'مشغول أو عطلان النهارده', en: 'Busy or broken today' } },
  { id: 'missing', icon: 'construct', title: { ar: 'مش موجود هنا', en: 'Not here' } },
  { id: 'pain', icon: 'medkit', title: { ar: 'بيوجعني', en: 'It hurts' } },
  { id: 'dislike', icon: 'thumbs-down', title: { ar: 'مش عاجبني', en: "Don't like it" } },
] as const satisfies readonly Choice<SwapReason>[]);

/** Whether a reason can be meant of an exercise: only some are on the floor, or take kit that can be taken or missing. */
export function canBeMeant(reason: SwapReason, exercise: ExerciseRecord | undefined): boolean {
  if (reason === 'floor') return exercise !== undefined && needsFloor(exercise);
  return (reason !== 'busy' && reason !== 'missing') || (exercise !== undefined && takesKit(exercise));
}

export const takesKit = ({ equipmentAlternatives }: Pick<ExerciseRecord, 'equipmentAlternatives'>): boolean =>
  !equipmentAlternatives.some((kit) => kit.every((item) => IMPLIED_EQUIPMENT.has(item)));

/** How an exercise was, in the order in which it is asked. */
export const FEEDBACK_ANSWERS = Object.freeze([
  { id: 'tooEasy', icon: 'trending-up', title: { ar: 'سهل', en: 'Too easy' } },
  { id: 'justRight', icon: 'checkmark', title: { ar: 'مظبوط', en: 'Just right' } },
  { id: 'tooHard', icon: 'trending-down', title: { ar: 'صعب', en: 'Too hard' } },
  { id: 'uncomfortable', icon: 'alert-circle', title: { ar: 'مش مريح', en: 'Uncomfortable' } },
  { id: 'enjoyed', icon: 'heart', title: { ar: 'حبيته', en: 'Loved it' } },
  { id: 'boring', icon: 'shuffle', title: { ar: 'ممل', en: 'Boring' } },
] as const satisfies readonly Choice<FeedbackAnswer>[]);

type Choice<Id> = { readonly id: Id; readonly icon: string; readonly title: LocalizedText };
