import {
  canonicalJson,
  type LocalizedText,
  MS_PER_DAY,
  shiftDate,
  type TrainingProfile,
} from '@velmo/contracts';
import { countMessage } from '@velmo/localisation';
import type { AppState } from '../../../state/app-state';
import type { CoachsChange } from '../../../state/records/changed-by-coach';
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
  en: 'The change starts as soon as you confirm. If you want it from {day} on, confirm it then.',
};

const UNTIL_CHANGED: LocalizedText = {
  ar: 'هيفضل كده لحد ما تقولّي أرجّعه.',
  en: 'It stays that way until you tell me to change it back.',
};
const ASKED_THEN: LocalizedText = {
  ar: 'المدة: {time}، وبعدها هسألك نرجّعه ولا لأ.',
  en: "That's for {time}; then I'll ask whether to change it back.",
};
const NOT_ASKED: LocalizedText = {
  ar: 'المدة: {time}، وبعدها قولّي وأرجّعه.',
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
        : { ar: 'نرجّع كل حاجة زي ما كانت قبل آخر تعديل؟ قولّي.', en: 'Shall I change it back? Tell me.' },
  };
}

/** Whether the time of a change is up that he can still change back: that is what he has asked about. */
export const asksToChangeBack = (state: Changed, now: string): boolean =>
  changesIn(state).some((change) => isOver(change, now));

/** What the coach changed and nobody has since, as it was before: whose time is up comes first, then the last. */
export function asItWas(state: Changed, now: string): CoachsChange['was'] | undefined {
  const changes = changesIn(state);
  const change = changes.find((each) => isOver(each, now)) ?? changes[0];
  return change && stillHeld(change, state.profile);
}

/** Those that still hold, the last first. */
const changesIn = ({ changedByCoach: last, profile }: Changed): readonly CoachsChange[] =>
  last
    ? [last, ...(last.earlier ?? [])].filter((change) => isOther(change) || stillHeld(change, profile))
    : [];

/** "Undo" is said of the last change, and brings back none before it. */
const isOther = ({ was }: CoachsChange): boolean => Object.keys(was).length === 0;
const OTHER: CoachsChange = { was: {}, became: {} };

const isOver = ({ endsAtUtc = '' }: CoachsChange, now: string): boolean =>
  Date.parse(endsAtUtc) <= Date.parse(now);

function stillHeld({ was, became }: CoachsChange, profile: TrainingProfile): CoachsChange['was'] | undefined {
  const fields = BACK.filter(
    (field) => was[field] !== undefined && isEqual(became[field], picked(profile, [field])[field]),
  );
  return fields.length > 0 ? picked(was, fields) : undefined;
}
type Changed = Pick<AppState, 'changedByCoach' | 'profile'>;
type Fields = readonly (typeof BACK)[number][];
const BACK = [
  'scheduledWeekdays',
  'durationMinutes',
  'goal',
  'split',
  'adaptiveLimits',
  'restrictedPatterns',
  'programAdjustments',
  'excludedExerciseIds',
  'favoriteExerciseIds',
  'lockedExerciseIds',
] as const;
/** Of a list only what it holds counts: what is brought back stands at its end. */
const isEqual = (one: unknown, other: unknown) => inAnyOrder(one) === inAnyOrder(other);
const inAnyOrder = (value: unknown): string =>
  canonicalJson(Array.isArray(value) ? value.map(canonicalJson).sort() : value);
/** Who never had limits or favourites has none, which a record can hold too. */
const picked = (settings: CoachsChange['was'], fields: Fields): CoachsChange['was'] =>
  Object.fromEntries(fields.map((field) => [field, settings[field] ?? NONE[field]]));
const NONE: Readonly<Partial<Record<Fields[number], object>>> = {
  adaptiveLimits: {},
  programAdjustments: [],
  lockedExerciseIds: [],
};

const MOST_KEPT = 4;

/** Keeps what a change replaces, and forgets what it changes back. Of several for some days it is what the first replaced. */
export function withAsItWas(after: AppState, before: AppState, days: number | null, now: string): AppState {
  const changed = BACK.filter((field) => !isEqual(after.profile[field], before.profile[field]));
  const kept = changesIn(before);
  if (changed.length === 0) {
    const isNew = after !== before && !(kept[0] && isOther(kept[0]));
    return isNew ? { ...after, ...keeping([OTHER, ...kept]) } : after;
  }
  const isBack = ({ was }: CoachsChange) =>
    changed.every((field) => field in was && isEqual(was[field], picked(after.profile, [field])[field]));
  const others = kept.filter((change) => !isBack(change));
  if (others.length < kept.length) return { ...after, ...keeping(others) };
  const [last, ...earlier] = kept;
  const running =
    days !== null && last && Date.parse(last.endsAtUtc ?? '') > Date.parse(now) ? last : undefined;
  const was = { ...picked(before.profile, changed), ...(running && stillHeld(running, before.profile)) };
  const became = picked(
    after.profile,
    BACK.filter((field) => field in was),
  );
  const endsAtUtc =
    days === null ? {} : { endsAtUtc: new Date(Date.parse(now) + days * MS_PER_DAY).toISOString() };
  return { ...after, ...keeping([{ was, became, ...endsAtUtc }, ...(running ? earlier : kept)]) };
}

function keeping(changes: readonly CoachsChange[]): Pick<AppState, 'changedByCoach'> {
  const [last, ...earlier] = changes
    .slice(0, MOST_KEPT)
    .map(({ was, became, endsAtUtc }) => ({ was, became, ...(endsAtUtc !== undefined && { endsAtUtc }) }));
  return last ? { changedByCoach: { ...last, ...(earlier.length > 0 && { earlier }) } } : {};
}

const TOLD = ['daysPerWeek', 'durationMinutes', 'goal', 'split'] as const;
const AS_IT_WAS: LocalizedText = {
  ar: 'قبل التعديل كان عندك {was}. نرجّعه؟ قولّي.',
  en: 'Before the change you had {was}. Shall I change it back? Tell me.',
};
