/*
 * Checks a request to change the goal, split, experience or one-sided training, and builds the
 * profile edit together with the lines that tell it. Each value that differs from the running
 * profile is written over the edit made so far. The goal must come first, because calisthenics can
 * change the split too and the split step compares with that result. Whether anything changed is
 * judged by the keys written, not by the lines.
 */
import type { LocalizedText, TrainingGoal, TrainingProfile } from '@velmo/contracts';
import { GOAL_WORDS, LEVEL_LABELS } from '../../training/style/training-labels';
import { type ActionCheck, isEmpty, refused } from './action-check';
import { type ProfileEdit, startEdit, write } from './profile-edit';
import { validateCoachSettingsChange } from './settings-change';
import { splitLines } from './split-lines';

export const checkProgram: ActionCheck<'program'> = (
  { goal, split, experience, preferUnilateral },
  { now, running: { profile } },
) => {
  if (isEmpty([goal, split, experience, preferUnilateral])) return refused('EMPTY');
  let edit = startEdit(profile);
  const lines: LocalizedText[] = [];
  if (goal && goal !== profile.goal) {
    const changed = withGoal(profile, goal, now);
    if (!changed.ok) return refused(...changed.issues);
    // Replaces the edit instead of adding to it, since `withGoal` starts again from the original
    // profile. That keeps the version one step on, but would lose anything written before the
    // goal.
    edit = changed;
    lines.push(goalLine(goal));
  }
  // Calisthenics may have changed the split already, asked or not.
  if (split && split !== edit.profile.split) {
    // A missing list of custom slots and an empty one both count as no custom split. The lines
    // gathered so far, such as the goal's, go back with the issue.
    if (split === 'custom' && !profile.customSlots?.length) return { issues: ['NO_CUSTOM_SPLIT'], lines };
    edit = write(edit, { split });
  }
  // Compares the original profile with the edited one, so that a split which came along with the
  // goal can be told too.
  lines.push(...splitLines(profile, edit.profile));
  if (experience && experience !== profile.experience) {
    edit = write(edit, { experience });
    const { ar, en } = LEVEL_LABELS[experience];
    lines.push({ ar: `المستوى: ${ar}`, en: `Level: ${en}` });
  }
  // Null means not asked; false is a real request, so a plain truth test would lose it.
  if (preferUnilateral !== null && preferUnilateral !== profile.preferUnilateral) {
    edit = write(edit, { preferUnilateral });
    lines.push(preferUnilateral ? ONE_SIDED : TWO_SIDED);
  }
  return edit.keys.length > 0 ? { edit, lines } : refused('NO_CHANGE');
};

/** Calisthenics is a style with settings of its own. */
const withGoal = (profile: TrainingProfile, goal: TrainingGoal, now: string) =>
  goal === 'calisthenics'
    ? validateCoachSettingsChange({ change: { style: 'calisthenics' }, profile, now })
    : ({ ok: true, ...write(startEdit(profile), { goal }) } satisfies { ok: true } & ProfileEdit);

const goalLine = (goal: TrainingGoal): LocalizedText => ({
  ar: `الهدف: ${GOAL_WORDS[goal].ar} (العدّات والراحة بتتغيّر معاه)`,
  en: `Goal: ${GOAL_WORDS[goal].en} (reps and rest change with it)`,
});

const ONE_SIDED: LocalizedText = {
  ar: 'تمارين بتشغّل كل ناحية لوحدها لما ينفع',
  en: 'One side at a time, where it fits',
};
const TWO_SIDED: LocalizedText = {
  ar: 'تمارين للناحيتين مع بعض، زي العادة',
  en: 'Both sides together, as usual',
};
