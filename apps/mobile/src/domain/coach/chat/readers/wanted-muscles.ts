/*
 * Answers a wish to train certain muscles: with a way to today's workout, already filled in if
 * muscles were named, or with directions for tomorrow.
 */
import type { LocalizedText, MuscleId } from '@velmo/contracts';
import { textList } from '@velmo/training-engine';
import { muscleNames } from '../../actions/named-lines';
import { filledText } from '../../lines/filled-text';
import { BUILDER } from '../actions/kit-of-day';
import type { Finding, Message } from '../reading';

/** A workout for the muscles that somebody wants to train on a day. */
export function workoutFor(muscles: readonly MuscleId[], day: Message['day']): Finding {
  // Tomorrow is settled first and carries no `place`: named muscles are dropped, and the line says
  // how to choose them then.
  if (day === 'tomorrow') return { lines: [TOMORROW], isAboutSession: true };
  const isNamed = muscles.length > 0;
  return {
    lines: [isNamed ? filledText(FOR_THESE, { muscles: textList(muscleNames(muscles)) }) : PICK],
    place: isNamed ? `/generate?muscles=${muscles.join()}&anyway=1` : '/generate?focus=selected',
    isAboutSession: true,
  };
}

/**
 * `{muscles}` must match the key given to `filledText`.
 */
const FOR_THESE: LocalizedText = {
  ar: 'هجهّزلك هنا تمرين النهارده على {muscles}. خطتك زي ما هي.',
  en: "I'll put today's workout together right here, for {muscles}. Your plan stays the same.",
};
const PICK: LocalizedText = {
  ar: 'اختار عضلات النهارده من هنا. خطتك زي ما هي.',
  en: "Choose today's muscles here. Your plan stays the same.",
};
/**
 * Quotes the button through `BUILDER`, so a renamed button stays right here.
 */
const TOMORROW: LocalizedText = {
  ar: `عضلات تمرين بكرة بتختارها بكرة: افتح صفحة التمرين ودوس «${BUILDER.ar}»، وبعدها «اختار العضلات». خطتك زي ما هي.`,
  en: `To choose the muscles for tomorrow's workout, open the Workout tab tomorrow, tap “${BUILDER.en}”, then “Choose the muscles”. Your plan stays the same.`,
};
