import { type LocalizedText, shiftDate, type TrainingProfile } from '@velmo/contracts';
import { countMessage } from '@velmo/localisation';
import { formatDay } from '../../person/health/schedule-texts';
import type { CoachFollowUp } from '../actions/follow-up';
import { filledText } from '../lines/filled-text';
import { fieldLabel, valueLabel } from './change-labels';
import { COMMAS, joinTexts } from './reading';

/** What lasts until it is changed again ends only if somebody minds it. */
export function endLine(end: number | 'open', isToldThen: boolean): LocalizedText {
  if (end === 'open') return UNTIL_CHANGED;
  const unit = end % 7 === 0 ? 'weeks' : 'days';
  const count = end % 7 === 0 ? end / 7 : end;
  const time = { ar: countMessage(unit, count, 'ar-EG'), en: countMessage(unit, count, 'en') };
  return filledText(isToldThen ? ASKED_THEN : NOT_ASKED, { time });
}

/** What is agreed to holds at once, also where it was wanted for later. */
export const beginsLine = (days: number, now: string): LocalizedText => {
  const day = shiftDate(now.slice(0, 10), days);
  return filledText(HOLDS_AT_ONCE, { day: { ar: formatDay(day, 'ar-EG'), en: formatDay(day, 'en') } });
};
const HOLDS_AT_ONCE: LocalizedText = {
  ar: 'التعديل بيبدأ أول ما توافق. لو عايزه من {day}، وافق عليه يومها.',
  en: 'It starts as soon as you confirm. If you want it from {day} on, confirm it then.',
};

const UNTIL_CHANGED: LocalizedText = {
  ar: 'هيفضل كده لحد ما تقولّي أرجّعه.',
  en: 'It stays that way until you tell me to change it back.',
};
const ASKED_THEN: LocalizedText = {
  ar: 'المدة: {time}. لما تخلص هسألك نرجّعه ولا لأ.',
  en: "That's for {time}; then I'll ask whether to change it back.",
};
const NOT_ASKED: LocalizedText = {
  ar: 'المدة: {time}. لما تخلص قولّي وأرجّعه.',
  en: "That's for {time}; tell me then and I'll change it back.",
};

/** What the ids of such messages begin with. */
export const AT_END = 'coach-checkin-end';

/** What he asks when that time is up; the changes name what they write. */
export function askedAtEnd(days: number, before: TrainingProfile, changes: readonly object[]): CoachFollowUp {
  const changed = TOLD.filter((field) =>
    changes.some((change) => field in change && change[field as keyof typeof change] !== null),
  );
  const was = changed.map((field) => {
    const [about, value] = [fieldLabel(field), valueLabel(before[field])];
    return { ar: `${about.ar}: ${value.ar}`, en: `${about.en}: ${value.en}` };
  });
  return {
    idPrefix: AT_END,
    topic: 'checkin',
    path: '/coach',
    delayHours: 24 * days,
    reason: { ar: 'التعديل ده كان لفترة بس.', en: 'This change was only for a while.' },
    title: { ar: 'مدة التعديل خلصت', en: 'That change is over' },
    body:
      was.length > 0
        ? filledText(AS_IT_WAS, { was: joinTexts(was, COMMAS) })
        : { ar: 'نرجّع آخر تعديل زي ما كان؟ قولّي.', en: 'Shall I change it back? Tell me.' },
  };
}
const TOLD = ['daysPerWeek', 'durationMinutes', 'goal', 'split'] as const;
const AS_IT_WAS: LocalizedText = {
  ar: 'قبل التعديل كان عندك {was}. نرجّعه؟ قولّي.',
  en: 'Before the change you had {was}. Shall I change it back? Tell me.',
};
