import { type CoachAction, dayOrUtcDay, type LocalizedText, shiftDate } from '@velmo/contracts';
import { countMessage } from '@velmo/localisation';
import { formatDay } from '../../person/health/schedule-texts';
import { changeOf } from '../actions/coach-changes';
import type { CoachFollowUp } from '../actions/follow-up';
import { filledText } from '../lines/filled-text';

/** How what is agreed to for some time ends. */
export function endLine(
  end: number | 'open',
  actions: readonly CoachAction[],
  isToldThen: boolean,
): LocalizedText {
  if (end === 'open') return UNTIL_CHANGED;
  const unit = end % 7 === 0 ? 'weeks' : 'days';
  const count = end % 7 === 0 ? end / 7 : end;
  const time = { ar: countMessage(unit, count, 'ar-EG'), en: countMessage(unit, count, 'en') };
  return filledText(endsByItself(actions) ? BY_ITSELF : isToldThen ? ASKED_THEN : NOT_ASKED, { time });
}

/** The training settings go back by themselves; food and the like wait for the user. */
export const endsByItself = (actions: readonly CoachAction[]): boolean =>
  actions.every((action) => changeOf(action).touches === null);

const BY_ITSELF: LocalizedText = {
  ar: 'المدة: {time}، وبعدها كل حاجة بترجع لوحدها زي ما كانت.',
  en: 'This change is for {time}; then everything goes back to how it was.',
};

/** What is agreed to holds at once, also where it was wanted for later. */
export const beginsLine = (days: number, now: string, timezone: string): LocalizedText => {
  const day = shiftDate(dayOrUtcDay(now, timezone), days);
  return filledText(HOLDS_AT_ONCE, { day: { ar: formatDay(day, 'ar-EG'), en: formatDay(day, 'en') } });
};
const HOLDS_AT_ONCE: LocalizedText = {
  ar: 'التعديل بيبدأ أول ما توافق. لو عايزه من {day}، وافق عليه يومها.',
  en: 'The change starts as soon as you confirm. If you want it to start on {day}, confirm it on that day.',
};

const UNTIL_CHANGED: LocalizedText = {
  ar: 'التعديل ده هيفضل لحد ما تقولّي أرجّعه.',
  en: 'This change stays until you tell me to undo it.',
};
const ASKED_THEN: LocalizedText = {
  ar: 'المدة: {time}، وبعدها هسألك نرجّع كل حاجة زي ما كانت ولا لأ.',
  en: "This is for {time}. After that, I'll ask whether to change it back.",
};
const NOT_ASKED: LocalizedText = {
  ar: 'المدة: {time}، وبعدها قولّي وهرجّع كل حاجة زي ما كانت.',
  en: "This change is for {time}. When the time is up, tell me, and I'll change it back.",
};

/** What he asks when the time is up of something that doesn't go back by itself. */
export const askedAtEnd = (days: number): CoachFollowUp => ({
  idPrefix: 'coach-checkin-end',
  topic: 'checkin',
  path: '/coach',
  delayHours: 24 * days,
  reason: { ar: 'التعديل ده كان لفترة بس.', en: 'This change was only temporary.' },
  title: { ar: 'مدة التعديل خلصت', en: 'That change is over' },
  body: {
    ar: 'الفترة اللي اتفقنا عليها خلصت. لو عايز حاجة ترجع زي الأول، قولّي إيه هي.',
    en: 'The time we agreed on is over. If you want things as they were before, tell me what to change back.',
  },
});
