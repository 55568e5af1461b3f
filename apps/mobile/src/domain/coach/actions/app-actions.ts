import type { LocalizedText } from '@velmo/contracts';
import { countedText } from '@velmo/training-engine';
import { type ActionCheck, isEmpty, refused } from './action-check';
import { isEquipment } from './place-actions';

export const checkAppSettings: ActionCheck<'appSettings'> = (action) => {
  const { voiceCues, largeMode, mascot, workoutEffortScale } = action;
  if (isEmpty([voiceCues, largeMode, mascot, workoutEffortScale])) return refused('EMPTY');
  return {
    lines: [
      ...switchLine(voiceCues, VOICE, NO_VOICE),
      ...switchLine(largeMode, LARGE, REGULAR),
      ...switchLine(mascot, MASCOT, NO_MASCOT),
      ...(workoutEffortScale ? [EFFORT[workoutEffortScale]] : []),
    ],
  };
};

export const checkPhysiqueSettings: ActionCheck<'physiqueSettings'> = ({ everyWeeks, reminders }) => {
  if (isEmpty([everyWeeks, reminders])) return refused('EMPTY');
  return {
    lines: [
      ...(everyWeeks === null ? [] : [checkInLine(everyWeeks)]),
      ...switchLine(reminders, REMINDERS, NO_REMINDERS),
    ],
  };
};

/** The hints are for one workout; whoever starts it applies them. */
export const checkSession: ActionCheck<'session'> = ({ hints }, { source }) => {
  if (!hints.unavailableEquipmentIds.every(isEquipment)) return refused('UNKNOWN_EQUIPMENT');
  // Only the phone knows which days were missed, and which it is today.
  if (source === 'coach_ai' && (hints.makeUpDay || hints.restDays?.length)) {
    return refused('MAKEUP_DAY_ENGINE_ONLY');
  }
  return { lines: [hints.sessionDay === 'tomorrow' ? TOMORROW : TODAY] };
};

const switchLine = (value: boolean | null, on: LocalizedText, off: LocalizedText): LocalizedText[] =>
  value === null ? [] : [value ? on : off];

function checkInLine(everyWeeks: number): LocalizedText {
  const { ar, en } = countedText(everyWeeks, 'weeks');
  return { ar: `صور المتابعة كل ${ar}`, en: `Photo check-in every ${en}` };
}

const VOICE: LocalizedText = { ar: 'كيفو بيكلّمك بصوته وقت التمرين', en: 'Spoken help in workouts: on' };
const NO_VOICE: LocalizedText = { ar: 'كيفو مش هيكلّمك وقت التمرين', en: 'Spoken help in workouts: off' };
const LARGE: LocalizedText = { ar: 'خط وأزرار أكبر', en: 'Large text and buttons' };
const REGULAR: LocalizedText = { ar: 'خط وأزرار بالحجم العادي', en: 'Text and buttons in normal size' };
const MASCOT: LocalizedText = { ar: 'كيفو ظاهر', en: 'Kivo shown' };
const NO_MASCOT: LocalizedText = { ar: 'كيفو مخفي', en: 'Kivo hidden' };
const EFFORT: Readonly<Record<'rpe' | 'rir', LocalizedText>> = {
  rpe: { ar: 'المجهود بمقياس RPE', en: 'Effort as RPE' },
  rir: { ar: 'المجهود بالعدّات الاحتياطي (RIR)', en: 'Effort as reps in reserve' },
};
const REMINDERS: LocalizedText = { ar: 'تذكير صور المتابعة: شغّال', en: 'Progress photo reminders: on' };
const NO_REMINDERS: LocalizedText = { ar: 'من غير تذكير بصور المتابعة', en: 'Progress photo reminders: off' };
const TODAY: LocalizedText = { ar: 'لتمرين النهارده بس', en: "For today's workout only" };
const TOMORROW: LocalizedText = { ar: 'لتمرين بكرة بس', en: "For tomorrow's workout only" };
