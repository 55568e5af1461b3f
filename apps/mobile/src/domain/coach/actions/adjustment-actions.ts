import type { LocalizedText, ProgramAdjustment } from '@velmo/contracts';
import {
  asWritten,
  endProgramAdjustments,
  isOverruled,
  pruneProgramAdjustments,
  resolveAdjustmentDraft,
} from '@velmo/training-engine';
import { focusWeeks } from '../../progress/physique/physique-focus';
import { type ActionCheck, type ActionOutcome, refused } from './action-check';
import { addAdjustment, END } from './add-adjustment';
import { trialLine } from './endless-changes';
import { exerciseNames, type LineOf, listLines, muscleNames } from './named-lines';
import { startEdit, write } from './profile-edit';
import { hasSparedMuscle, PROTECTED } from './protections';

const USUAL_CHECK_IN_WEEKS = 4;

export const checkAdjustment: ActionCheck<'adjustment'> = (
  { draft },
  { now, source, running: { profile } },
) => {
  const { adjustment, unresolvedNames } = resolveAdjustmentDraft(draft, { now, source });
  if (!adjustment) return refused(unresolvedNames.length > 0 ? 'UNKNOWN_EXERCISE' : 'INVALID_ADJUSTMENT');
  const isReplaced = (earlier: ProgramAdjustment) =>
    isSameWish(earlier, adjustment) || isOverruled(earlier, adjustment);
  const outcome = addAdjustment(adjustment, isReplaced, profile, now);
  return tellingMore(outcome, listLines(unresolvedNames.map(asWritten), NOT_FOUND));
};

/** Earlier ones from photos make way for it. */
export const checkPhysiqueFocus: ActionCheck<'physiqueFocus'> = (
  { muscles, weeks },
  { now, state: { physique }, running: { profile } },
) => {
  if (new Set(muscles).size < muscles.length) return refused('DUPLICATES');
  const usualWeeks = focusWeeks({ everyWeeks: physique?.everyWeeks ?? USUAL_CHECK_IN_WEEKS });
  const { adjustment } = resolveAdjustmentDraft(
    {
      kind: 'laggingMuscle',
      muscles,
      exerciseNames: [],
      exerciseIds: [],
      regions: [],
      weeks: weeks ?? usualWeeks,
    },
    { now, source: 'physique' },
  );
  if (!adjustment) return refused('INVALID_ADJUSTMENT');
  const outcome = addAdjustment(adjustment, ({ source }) => source === 'physique', profile, now);
  const isSeen = muscles.every((muscle) => physique?.lagging.includes(muscle));
  return tellingMore(outcome, [isSeen ? FROM_PHOTOS : FROM_WORDS]);
};

const tellingMore = (outcome: ActionOutcome, lines: readonly LocalizedText[]): ActionOutcome =>
  outcome.issues ? outcome : { ...outcome, lines: [...(outcome.lines ?? []), ...lines] };

const isSameWish = (a: ProgramAdjustment, b: ProgramAdjustment): boolean =>
  a.kind === b.kind &&
  holdSame(a.muscles, b.muscles) &&
  holdSame(a.regions, b.regions) &&
  holdSame(a.exerciseIds, b.exerciseIds);

const holdSame = (a: readonly string[], b: readonly string[]): boolean =>
  a.length === b.length && a.every((item) => b.includes(item));

/** An injury heals, or the user says so where its protection is shown; the coach never ends one. */
export const checkEndAdjustments: ActionCheck<'endAdjustments'> = (
  { value },
  { now, running: { profile } },
) => {
  const { programAdjustments: held = [] } = profile;
  const endable = value.kinds.filter((kind) => kind !== 'injury');
  const after = endProgramAdjustments(held, { ...value, kinds: endable }, now);
  const ended = held.filter((adjustment) => !after.includes(adjustment));
  if (ended.length === 0) {
    const wouldEnd = endProgramAdjustments(held, value, now).some((adjustment) => !held.includes(adjustment));
    return refused(wouldEnd ? PROTECTED : 'NOTHING_TO_END');
  }
  const exerciseIds = [...new Set(ended.flatMap((adjustment) => adjustment.exerciseIds))];
  const eased = ended.filter(({ kind }) => kind === 'reduceMuscle').flatMap(({ muscles }) => muscles);
  return {
    edit: write(startEdit(profile), { programAdjustments: pruneProgramAdjustments(after, now) }),
    lines: [
      END,
      ...listLines(muscleNames([...new Set(eased)]), MORE_WORK),
      ...listLines(exerciseNames(exerciseIds), BACK_IN_PLAN),
    ],
  };
};

export const checkTuning: ActionCheck<'tuning'> = ({ value }, { now, running: { profile } }) => {
  if (value.focusMuscles.length === 0) return refused('INVALID_TRAINING_TUNING');
  if (hasSparedMuscle(value.focusMuscles, profile, now)) return refused(PROTECTED);
  return {
    edit: write(startEdit(profile), { trainingTuning: value, trainingTuningStartedAtUtc: now }),
    lines: [trialLine(value)],
  };
};

export const BACK_IN_PLAN: LineOf = (names) => ({
  ar: `رجوع للخطة: ${names.ar}`,
  en: `Back in the plan: ${names.en}`,
});

const MORE_WORK: LineOf = (names) => ({
  ar: `رجوع للتمرين العادي: ${names.ar}`,
  en: `Back to normal training: ${names.en}`,
});
const NOT_FOUND: LineOf = (names) => ({ ar: `مش لاقي: ${names.ar}`, en: `Not found: ${names.en}` });
const FROM_PHOTOS: LocalizedText = { ar: 'من آخر صور متابعة', en: 'From your latest photo check-in' };
const FROM_WORDS: LocalizedText = {
  ar: 'من كلامك (مش من الصور)',
  en: 'From what you told me (not from photos)',
};
