/*
 * Gathers the changes in force for a profile into one list, each with a name in both languages, an
 * end time and a function that ends it. The order is fixed: program adjustments, the lighter week,
 * days off, settings changed by the coach, changes of food or notices, then those without an end.
 * Ending is split in two: `end` works out a patch from the profile and time it is handed, and the
 * caller has to apply it. `changeName` words a change of settings from its values before and
 * after.
 */
import {
  arabicDigits,
  dayOrUtcDay,
  type LocalizedText,
  type TrainingProfile,
  type Weeks,
  weekdaysInOrder,
} from '@velmo/contracts';
import {
  activeProgramAdjustments,
  deloadWeekActive,
  describeProgramAdjustment,
  isPlanned,
  OFF_TRAINING_MIX,
  textList,
} from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import type { CoachsChange } from '../../../state/records/changed-by-coach';
import { localTimeOn } from '../../basics/clock/wall-clock';
import { formatDay } from '../../person/health/schedule-texts';
import type { ProfilePatch } from '../../training/profile-patch';
import { withoutAdjustment } from '../../training/program/adjustment-changes';
import { fieldLabel, valueLabel } from '../chat/change-labels';
import { applyCoachEngineAction, deloadWeekAhead } from '../engine/engine-action';
import { describeFormulaChange } from '../lines/formula-lines';
import { describeCoachSettingsChange } from '../lines/settings-lines';
import { endlessChanges, endOf } from './endless-changes';
import { changedBack, changesForNow } from './kept-changes';
import { limitLines } from './limits-action';
import { OTHER_SETTINGS } from './named-lines';
import { type OtherState, othersForNow } from './others-for-now';
import { weekdayLines } from './schedule-action';

/** A change of the program that ends by itself, or that the user ends. */
export type RunningChange = {
  /**
   * The lighter week and the days off have fixed ids, `deload` and `daysOff`, as there is at most
   * one entry of each; endless changes use their kind.
   */
  readonly id: string;
  readonly name: LocalizedText;
  /** Null for what goes on until it is ended. */
  readonly endsAtUtc: string | null;
  /** It is of food or notices, which another way puts back. */
  readonly isOther?: true;
  /** What ends it now; undefined where it has ended meanwhile. */
  readonly end: (profile: TrainingProfile, now: string) => ProfilePatch | undefined;
};

/** All that runs now, whoever asked for it and on whichever page. */
export function runningChanges(
  state: Pick<AppState, 'profile' | 'changedByCoach'> & Partial<Pick<AppState, 'sets'> & OtherState>,
  now: string,
): readonly RunningChange[] {
  const { profile, sets } = state;
  const { deloadWeek } = profile;
  // A stored `deloadWeek` is not enough to be listed: the week must be on or still ahead.
  const isLighter = deloadWeekActive(profile, now) || deloadWeekAhead(profile, now);
  return [
    ...activeProgramAdjustments(profile, now).map((adjustment) => ({
      id: adjustment.id,
      name: describeProgramAdjustment(adjustment, undefined, now),
      endsAtUtc: adjustment.endsAtUtc,
      // Works on the profile at the moment of ending, not the one that was listed, so adjustments
      // made in between are not overwritten by an older list.
      end: (latest: TrainingProfile, at: string) => {
        const { programAdjustments } = withoutAdjustment(latest, adjustment.id, at);
        return { programAdjustments };
      },
    })),
    ...(deloadWeek && isLighter
      ? [
          {
            id: 'deload',
            name: LIGHTER_WEEK,
            endsAtUtc: deloadWeek.endsAtUtc,
            end: (latest: TrainingProfile, at: string) => {
              // `sets` stays as it was when the list was built, while the profile and time are
              // those of the ending. The engine returns a whole profile, of which only
              // `deloadWeek` goes into the patch; a refusal becomes undefined.
              const ended = applyCoachEngineAction(latest, { kind: 'deloadEnd' }, at, sets);
              return ended.ok ? { deloadWeek: ended.profile.deloadWeek } : undefined;
            },
          },
        ]
      : []),
    ...daysOff(profile, now),
    ...changesForNow(state).map((change) => ({
      id: change.id,
      name: changeName(change, profile),
      endsAtUtc: change.endsAtUtc,
      end: (latest: TrainingProfile) => changedBack(change, latest),
    })),
    ...othersForNow(state).map(({ id, name, endsAtUtc }) => ({
      id,
      name,
      endsAtUtc,
      isOther: true as const,
      // Undefined here does not mean that the change has ended, so a caller has to look at
      // `isOther` first.
      end: () => undefined,
    })),
    ...endlessChanges(profile, now).map(({ kind, name }) => ({
      id: kind,
      name,
      endsAtUtc: null,
      end: (latest: TrainingProfile, at: string) => endOf(kind, latest, at),
    })),
  ];
}

/** The coming days on which the user doesn't want to train; for today that is an answer like others. */
function daysOff(profile: TrainingProfile, now: string): readonly RunningChange[] {
  const { timezone } = profile;
  const today = dayOrUtcDay(now, timezone);
  // Days are compared as text, which follows the calendar as long as they are written as year,
  // month, day with leading zeros.
  const isAhead = (day: string) => day > today;
  // `filter` makes a new array, so sorting leaves the profile's own list as it was.
  const ahead = (profile.restDays ?? []).filter(isAhead).sort();
  // With today 2026-03-10 and rest days on the 9th, 10th, 12th and 14th, `ahead` holds the 12th
  // and 14th. The name then runs from the 12th to the 14th, and the end is 23:59 on the 14th in
  // the user's timezone.
  const [first, last] = [ahead[0], ahead.at(-1)];
  if (first === undefined || last === undefined) return [];
  // Days of rest on which nothing but a light session was planned, as after a workout that hurt, change nothing.
  const isChanged = (day: string) => isPlanned(day, { ...profile, restDays: [] });
  // `isChanged` asks about each day with the rest days emptied, to learn what would be planned
  // without them. Without scheduled weekdays the question is skipped and any rest day ahead is
  // listed.
  if (profile.scheduledWeekdays.length > 0 && !ahead.some(isChanged)) return [];
  // The set folds a single day, which is both first and last, into one name instead of a range
  // from a day to itself.
  const named = (language: 'ar-EG' | 'en') =>
    [...new Set([first, last])].map((day) => formatDay(day, language)).join(' – ');
  return [
    {
      id: 'daysOff',
      name: { ar: `أيام من غير تمرين: ${named('ar-EG')}`, en: `Days without training: ${named('en')}` },
      endsAtUtc: localTimeOn(last, timezone, '23:59'),
      // Takes out all days after the listed today, also ones added since the listing; today's rest
      // and past days stay.
      end: ({ restDays = [] }) => ({ restDays: restDays.filter((day) => !isAhead(day)) }),
    },
  ];
}

const LIGHTER_WEEK: LocalizedText = {
  ar: 'أسبوع تخفيف: مجموعات أقل وأوزان أخف',
  en: 'A lighter week: fewer sets and lighter weights',
};

const LABELLED = ['durationMinutes', 'goal', 'split', 'preferUnilateral'] as const;

/** What a change of the settings has made of them. */
export function changeName({ was, became }: CoachsChange, weeks: Weeks): LocalizedText {
  // The defaults let a setting that the change didn't touch pass through the steps below. Of
  // patterns, formula and mix only what is new gets told: going from one restricted pattern to
  // that one plus a second names just the second.
  const { restrictedPatterns = [], adaptiveLimits, trainingFormula = {}, trainingMix = {} } = became;
  const { style, tempoPreference, varietyPreference, scheduledWeekdays = [] } = became;
  const lines = [
    ...LABELLED.flatMap((field) => {
      // The labels are looked up before the test for undefined, so `valueLabel` must accept an
      // absent value. The test is against undefined because false, for `preferUnilateral`, still
      // deserves a line.
      const [about, value] = [fieldLabel(field), valueLabel(became[field])];
      return became[field] === undefined
        ? []
        : { ar: `${about.ar}: ${value.ar}`, en: `${about.en}: ${value.en}` };
    }),
    ...weekdayLines(weekdaysInOrder(weeks, scheduledWeekdays)),
    ...limitLines({
      restrictedPatterns: restrictedPatterns.filter((pattern) => !was.restrictedPatterns?.includes(pattern)),
      ...(adaptiveLimits && { adaptiveLimits }),
    }),
    ...describeFormulaChange(onlyNew(trainingFormula, was.trainingFormula)),
    ...describeCoachSettingsChange({
      ...(style && { style }),
      ...(tempoPreference && { tempoPreference }),
      ...(varietyPreference && { varietyPreference }),
      trainingMix: onlyNew(trainingMix, was.trainingMix ?? OFF_TRAINING_MIX),
    }),
  ];
  // A general name stands in when no part above has words for the change.
  if (lines.length === 0) return OTHER_SETTINGS;
  const { ar, en } = textList(lines);
  return { ar: arabicDigits(ar), en };
}

/** The members of a record that it didn't have before. */
const onlyNew = <Values extends object>(now: Values, before: Values | undefined): Partial<Values> =>
  Object.fromEntries(
    Object.entries(now).filter(([key, value]) => value !== before?.[key as keyof Values]),
  ) as Partial<Values>;
