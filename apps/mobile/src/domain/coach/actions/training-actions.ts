/*
 * Turns two kinds of coach action, a change of settings and the start or end of a deload week,
 * into an edit of the profile with the lines that tell the user about it, or into a refusal. Both
 * checks read the profile from `running`, which holds what earlier actions in the same list
 * changed. They return the changed profile and save nothing themselves.
 */
import type { CoachSettingsChange, CrossfitSettings, LocalizedText, TrainingProfile } from '@velmo/contracts';
import { deloadWeekActive, endDeloadWeek, startDeloadWeek } from '@velmo/training-engine';
import { describeCoachSettingsChange } from '../lines/settings-lines';
import { type ActionCheck, refused } from './action-check';
import { OTHER_SETTINGS } from './named-lines';
import { isCaredFor, PROTECTED } from './protections';
import { validateCoachSettingsChange } from './settings-change';
import { splitLines } from './split-lines';

type MovementStyle = NonNullable<CrossfitSettings['movementStyle']>;

export const checkSettings: ActionCheck<'settings'> = (
  { change },
  { now, running: { profile, nutrition } },
) => {
  const check = validateCoachSettingsChange({ change, profile, now });
  if (!check.ok) return refused(...check.issues);
  const { movementStyle } = change.crossfit ?? {};
  // Only someone who is cared for is held to this; anyone else may move to a looser style. A
  // change without a movement style skips the test.
  if (movementStyle && !isAsCareful(movementStyle, profile) && isCaredFor(profile, now)) {
    return refused(PROTECTED);
  }
  return {
    edit: check,
    lines: [
      ...describeCoachSettingsChange(change, nutrition?.unit),
      ...splitLines(profile, check.profile),
      ...(hasUntold(change) ? [OTHER_SETTINGS] : []),
    ],
  };
};

/** Whether a style of movement keeps out all that the user's own does; low impact is without jumps, too. */
function isAsCareful(movementStyle: MovementStyle, { crossfit }: TrainingProfile): boolean {
  // Without a held style the profile counts as 'standard', and any style passes. From
  // 'no_jumping', 'low_impact' passes and 'standard' doesn't; from 'low_impact', even 'no_jumping'
  // is refused.
  const { movementStyle: held = 'standard' } = crossfit ?? {};
  const isStricter = held === 'no_jumping' && movementStyle === 'low_impact';
  return held === 'standard' || held === movementStyle || isStricter;
}

/** Whether something changes that would hide behind the lines of the rest. */
const hasUntold = ({ trainingMix = {}, crossfit = {} }: CoachSettingsChange): boolean =>
  UNTOLD_MIX.some((field) => trainingMix[field] !== undefined) ||
  crossfit.division !== undefined ||
  crossfit.focus !== undefined;

/**
 * These fields have no line of their own, so a change to one adds the general line. They are
 * compared with undefined, so `nudges: false` counts as a change.
 */
const UNTOLD_MIX = [
  'mobilitySessionMinutes',
  'stretchSessionMinutes',
  'functionalSessionMinutes',
  'weeklyMobilitySessions',
  'nudges',
] as const;

export const checkDeload: ActionCheck<'deload'> = ({ on }, { now, source, running: { profile } }) => {
  // One comparison covers both refusals: starting a week while one runs, and ending one when none
  // does.
  if (on === deloadWeekActive(profile, now)) return refused(on ? 'DELOAD_ACTIVE' : 'NO_DELOAD');
  const changed = on ? startDeloadWeek(profile, now, source) : endDeloadWeek(profile, now);
  return { edit: { profile: changed, keys: ['deloadWeek'] }, lines: [on ? DELOAD : NO_DELOAD] };
};

const DELOAD: LocalizedText = {
  ar: 'أسبوع تخفيف من النهارده: نص المجموعات وأوزان أخف بحوالي ١٠٪، وبعدها خطتك العادية بترجع لوحدها',
  en: 'A lighter week from today, with half the sets, and weights about 10% lighter; then your usual plan comes back by itself',
};
const NO_DELOAD: LocalizedText = { ar: 'وقّف أسبوع التخفيف دلوقتي', en: 'End the lighter week now' };
