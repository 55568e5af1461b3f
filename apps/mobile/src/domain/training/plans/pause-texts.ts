/*
 * Turns a plan decision that brings no workout into a title and a body in Arabic and English. The
 * kind of the decision picks the text, and a safety stop is split once more by its copy key,
 * because a stop from care mode has its own wording.
 */
import type { LocalizedText } from '@velmo/contracts';
import type { PlanDecision } from '@velmo/training-engine';
import { SAFETY_STOP, SAFETY_STOP_TEXT } from '../care/safety-stop';

type PauseText = { readonly title: LocalizedText; readonly body: LocalizedText };

/** A warning sign in care mode: a doctor comes before any exercise. */
export const isCareStop = (decision: PlanDecision): boolean =>
  decision.kind === 'safetyStop' && decision.copyKey === SAFETY_STOP.copyKey;

/** Why a day has no workout. */
export function pauseText(decision: PlanDecision): PauseText {
  switch (decision.kind) {
    case 'rest':
      return REST_PAUSE;
    case 'safetyStop':
      return isCareStop(decision) ? SAFETY_STOP_TEXT : PAIN;
    case 'needsClarification':
      return QUESTION;
    // A constraintsConflict ends up here, and so would a workout, so the kind has to be checked
    // before this is called.
    default:
      return CONFLICT;
  }
}

export const REST_PAUSE: PauseText = {
  title: { ar: 'الراحة جزء من التقدّم', en: 'Rest is part of progress' },
  body: {
    ar: 'حسب أيامك والمجهود اللي سجّلته، النهارده أنسب للراحة أو لحركة خفيفة.',
    en: 'Going by your week and your log, today is for rest or something light.',
  },
};

const PAIN: PauseText = {
  title: { ar: 'نوقّف التمارين دلوقتي', en: 'No training for now' },
  body: {
    ar: 'لو فيه ألم أو أعراض تقلق، وقّف الحركة اللي بتسببها وروح لدكتور أو أخصائي علاج طبيعي.',
    en: 'If something hurts or worries you, stop doing what causes it and see a doctor or physiotherapist.',
  },
};

const QUESTION: PauseText = {
  title: { ar: 'محتاجين معلومة بسيطة', en: 'We need one more detail' },
  body: {
    ar: 'اختار الأجهزة المتاحة أو عدّل مدة التمرين، ونحسب الخطة تاني.',
    en: 'To get another plan, check your equipment, or make your workouts longer or shorter.',
  },
};

/**
 * The body is shared with QUESTION because the way out is the same in both cases: other equipment
 * or another length. A change to that text shows in both.
 */
const CONFLICT: PauseText = {
  title: { ar: 'الوقت أو الأجهزة مش مناسبين للخطة', en: "The plan doesn't fit your time or equipment" },
  body: QUESTION.body,
};
