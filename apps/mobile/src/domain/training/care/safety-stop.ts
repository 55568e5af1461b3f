import type { LocalizedText } from '@velmo/contracts';
import { isTrainingStopped, type PlanDecision } from '@velmo/training-engine';

/** What is planned for everybody whom `isTrainingStopped` stops. */
export const SAFETY_STOP = Object.freeze({
  kind: 'safetyStop',
  copyKey: 'CARE_RED_FLAG_STOP',
}) satisfies PlanDecision;

export const SAFETY_STOP_TEXT = Object.freeze({
  title: { ar: 'وضع العناية متوقف مؤقتاً', en: 'Care mode is paused' },
  body: {
    ar: 'قلتلنا عن أعراض جديدة. روح لدكتور قبل أي تمرين. لو شديدة أو جت فجأة، كلّم الإسعاف (١٢٣ في مصر) أو روح الطوارئ.',
    en: "You reported a new symptom. See a doctor before any exercise; if it's severe or sudden, call emergency services (123 in Egypt) or go to an emergency department.",
  },
} satisfies Record<string, LocalizedText>);

/** For what is about to start a workout. Screens ask before, and so never come to the error. */
export function refuseWhenStopped(state: Parameters<typeof isTrainingStopped>[0]): void {
  if (isTrainingStopped(state)) throw new Error('SAFETY_STOP');
}
