import type { LocalizedText, MuscleId } from '@velmo/contracts';
import { MUSCLES, type Muscle } from '@velmo/exercise-catalog';

/** What a button of the app says to the coach, and what it names: the chat does just that, and guesses nothing. */
export type CoachPrompt = LocalizedText & { readonly does: PromptedAction };

export type PromptedAction =
  | { readonly kind: 'focus'; readonly muscle: MuscleId; readonly weeks: number }
  | { readonly kind: keyof typeof OTHERS };

const FOCUS_WEEKS = {
  two: { ar: 'أسبوعين', en: '2 weeks', count: 2 },
  four: { ar: '٤ أسابيع', en: '4 weeks', count: 4 },
};

export function focusPrompt({ id, name }: Muscle, length: keyof typeof FOCUS_WEEKS = 'two'): CoachPrompt {
  const { ar, en, count } = FOCUS_WEEKS[length];
  return {
    ar: `ركّز على ${name.ar} ${ar}`,
    en: `Focus on ${name.en.toLowerCase()} for ${en}`,
    does: { kind: 'focus', muscle: id, weeks: count },
  };
}

const OTHERS = {
  heavyAndLightDays: { ar: 'خلّي فيه يوم تقيل ويوم خفيف', en: 'I want heavy and light days' },
  moreProtein: { ar: 'خلّي خطة الأكل فيها بروتين أكتر', en: 'Make my meal plan higher in protein' },
  halfAnHour: { ar: 'خلّي التمرين ٣٠ دقيقة', en: 'Make my workouts 30 minutes' },
  easier: { ar: 'خلّي التمرين أسهل شوية', en: 'Make my workouts a bit easier' },
  nextBlock: { ar: 'خطّط المرحلة الجاية', en: 'Plan my next block' },
  recalibrate: { ar: 'ظبّط الخطة على اللي بعمله فعلاً', en: 'Fit my plan to what I actually do' },
} satisfies Record<string, LocalizedText>;

export const promptTo = (kind: keyof typeof OTHERS): CoachPrompt => ({ ...OTHERS[kind], does: { kind } });

export const COACH_PROMPTS: readonly CoachPrompt[] = [
  ...MUSCLES.flatMap((muscle) => [focusPrompt(muscle), focusPrompt(muscle, 'four')]),
  ...(Object.keys(OTHERS) as (keyof typeof OTHERS)[]).map(promptTo),
];
