import type { LocalizedText, TrainingFormulaChange } from '@velmo/contracts';
import { resolveTrainingFormula } from '@velmo/training-engine';
import { describeFormulaChange } from '../../formula-lines';
import { interpretFormulaRequest } from '../formula/interpret-formula-request';
import { anyOf } from '../phrases';
import { COMMAS, type Finding, joinTexts, lastingPart, type Reader } from '../reading';
import { withoutFrequency } from '../time-words';

/** Reps, sets, rests and how hard it gets, for the whole program. */
export const readFormula: Reader = (message, { remaining, settings, switchesStyle, adjustsMuscles }) => {
  const text = switchesStyle ? '' : lastingPart(remaining, message);
  if (text === '') return undefined;
  const answer = interpretFormulaRequest(withoutFrequency(text), message.profile, {
    now: message.now,
    muscleSpecific: adjustsMuscles,
  });
  if (!answer) return undefined;
  const { variety, ...others } = answer.change;
  // Both the settings and the formula know "more variety": it changes once.
  const change = settings?.change.varietyPreference || variety === undefined ? others : answer.change;
  if (Object.keys(change).length === 0) return { usesMinutes: answer.consumedMinutes };
  return { ...formulaBecomes(change), usesMinutes: answer.consumedMinutes };
};

export function formulaBecomes(change: Partial<TrainingFormulaChange>): Finding {
  const { ar, en } = joinTexts(describeFormulaChange(change), COMMAS);
  return {
    patch: { trainingFormula: change },
    lines: [
      {
        ar: `إعدادات التمرين هتتغير بعد موافقتك: ${ar}.`,
        en: `Your workout settings change after you confirm: ${en}.`,
      },
    ],
  };
}

/** "No cardio" also means the minutes at the end of a workout. */
export const readCardioOff: Reader = (message, { patch, settings }) => {
  const { wishes: text, profile, now } = message;
  if (!CARDIO_OFF.test(text) || !CARDIO_OFF.test(lastingPart(text, message))) return undefined;
  const { trainingFormula } = patch;
  if (resolveTrainingFormula(profile, now).cardioFinisherMinutes > 0) {
    if (trainingFormula?.cardioFinisherMinutes !== undefined) return undefined;
    return {
      patch: { trainingFormula: { ...trainingFormula, cardioFinisherMinutes: 0 } },
      lines: [NO_FINISHER],
    };
  }
  return settings?.change.trainingMix || trainingFormula
    ? undefined
    : { kind: 'explain', lines: [NO_CARDIO_YET] };
};

const CARDIO_OFF = anyOf(
  /(?:stop|no|drop|remove|skip|cut|quit|without|hate) (?:the |my |any |all |doing )?cardio|cardio (?:off|no more)|(?:don'?t|do not) (?:like|want) (?:any |doing )?cardio/,
  /(?:بلاش|وقف|شيل|الغي|من غير|بدون|مش عايزه?|مش عاوزه?|لا اريد|بكره|اكره|مش بحب|مبحبش|(?:لا|ما) (?:ب?حب|احب|ابي|ابغي)) (?:تمارين )?(?:ال)?كارديو/,
);

const NO_FINISHER: LocalizedText = {
  ar: 'وكمان من غير كارديو في آخر التمرين.',
  en: 'No cardio finisher either.',
};
const NO_CARDIO_YET: LocalizedText = {
  ar: 'مفيش كارديو في خطتك دلوقتي: لا أيام كارديو ولا كارديو في آخر التمرين.',
  en: "There's no cardio in your plan right now: no cardio days and no finisher.",
};
