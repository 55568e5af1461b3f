/*
 * Turns a wish about single exercises into a profile edit and the lines that tell the user what it
 * does. The ids asked for are first thinned out and checked, and a refusal at that stage leaves
 * the profile as it was. Then the three saved lists are worked out together, since a wish for one
 * list can take an id off another. Last, running adjustments that keep a wanted exercise out are
 * narrowed or ended, on top of the edit that already holds the new lists.
 */
import type { ProgramAdjustment, TrainingProfile } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import { endAdjustment, isAdjustmentActive, pruneProgramAdjustments } from '@velmo/training-engine';
import { type ActionCheck, type ActionOf, isEmpty, refused } from './action-check';
import { BACK_IN_PLAN } from './adjustment-actions';
import { exerciseNames, type LineOf, listLines } from './named-lines';
import { type ProfileEdit, startEdit, write } from './profile-edit';
import { hasGuardedExercise, PROTECTED } from './protections';

type ExercisesAction = ActionOf<'exercises'>;

export const checkExercises: ActionCheck<'exercises'> = (asked, { now, running: { profile } }) => {
  // "Squats again" names several, of which something else may keep one out.
  const isAllowed = (id: string) => !hasGuardedExercise([id], profile, now);
  const allowed = asked.include.filter(isAllowed);
  // When nothing in `include` is allowed, the wish stays as it was asked, so that the guard check
  // below answers PROTECTED. With an empty list it would look like a wish for nothing and be
  // refused as EMPTY.
  const action = allowed.length > 0 ? { ...asked, include: allowed } : asked;
  const { favorite, unfavorite, exclude, include, lock, unlock } = action;
  const lists = [favorite, unfavorite, exclude, include, lock, unlock];
  if (isEmpty(lists)) return refused('EMPTY');
  if (!lists.flat().every((id) => exerciseById(id))) return refused('UNKNOWN_EXERCISE');
  // Favourites and locks count as wanted too, but only `include` was thinned out above, so one
  // guarded favourite or lock refuses the whole wish.
  const wanted = [...include, ...favorite, ...lock];
  if (exclude.some((id) => wanted.includes(id))) return refused('CONFLICT');
  if (hasGuardedExercise(wanted, profile, now)) return refused(PROTECTED);
  return {
    edit: withoutAvoidance(write(startEdit(profile), listsAfter(action, profile)), wanted, now),
    lines: LINES.flatMap(([list, lineOf]) => listLines(exerciseNames(action[list]), lineOf)),
  };
};

function listsAfter(
  { favorite, unfavorite, exclude, include, lock, unlock }: ExercisesAction,
  { excludedExerciseIds, favoriteExerciseIds, lockedExerciseIds = [] }: TrainingProfile,
) {
  // Excluded ids go first, then the added ones join at the end, and the removed ones are dropped
  // last. With [a, b] saved, c added, a removed and b excluded, [c] is left. An id both added and
  // removed ends up out of the list.
  const change = (ids: readonly string[], added: readonly string[], removed: readonly string[]) =>
    [...new Set([...ids.filter((id) => !exclude.includes(id)), ...added])].filter(
      (id) => !removed.includes(id),
    );
  const wanted = [...include, ...favorite, ...lock];
  return {
    excludedExerciseIds: [...new Set([...excludedExerciseIds, ...exclude])].filter(
      (id) => !wanted.includes(id),
    ),
    favoriteExerciseIds: change(favoriteExerciseIds, favorite, unfavorite),
    lockedExerciseIds: change(lockedExerciseIds, lock, unlock),
  };
}

/**
 * So many ids of one adjustment wanted at once count as wanting back everything it keeps out.
 */
const WHOLE_KIND = 3;

/** Whoever wants an exercise avoids it no longer. */
function withoutAvoidance(edit: ProfileEdit, wanted: readonly string[], now: string): ProfileEdit {
  const { programAdjustments: held = [] } = edit.profile;
  const isHit = (adjustment: ProgramAdjustment) =>
    isAdjustmentActive(adjustment, now) && adjustment.exerciseIds.some((id) => wanted.includes(id));
  if (!held.some(isHit)) return edit;
  // An adjustment over five ids of which two are wanted goes on with the other three. If three are
  // wanted, 5 - 2 reaches WHOLE_KIND and it ends, though two of its ids were never named. It also
  // ends when no id is left.
  const after = held.map((adjustment) => {
    if (!isHit(adjustment)) return adjustment;
    const others = adjustment.exerciseIds.filter((id) => !wanted.includes(id));
    // "No squats" kept out all that are called so, and only the best known are named when they come back.
    const isAllBack = adjustment.exerciseIds.length - others.length >= WHOLE_KIND;
    const exerciseIds = isAllBack ? [] : others;
    return exerciseIds.length > 0 ? { ...adjustment, exerciseIds } : endAdjustment(adjustment, now);
  });
  return write(edit, { programAdjustments: pruneProgramAdjustments(after, now) });
}

/**
 * The order here is the order of the lines in the answer, whatever the order of the wish.
 */
const LINES: readonly (readonly [Exclude<keyof ExercisesAction, 'kind'>, LineOf])[] = [
  ['exclude', ({ ar, en }) => ({ ar: `مش هيتحط في خطتك تاني: ${ar}`, en: `Left out of your plan: ${en}` })],
  ['include', BACK_IN_PLAN],
  [
    'favorite',
    ({ ar, en }) => ({
      ar: `المفضلة (ليها الأولوية في الخطة): ${ar}`,
      en: `Favourites (your plan picks them first): ${en}`,
    }),
  ],
  ['unfavorite', ({ ar, en }) => ({ ar: `اتشال من المفضلة: ${ar}`, en: `Removed from favourites: ${en}` })],
  [
    'lock',
    ({ ar, en }) => ({
      ar: `ثابتة في كل تمرين لنفس العضلات: ${ar}`,
      en: `In every workout for the same muscles: ${en}`,
    }),
  ],
  ['unlock', ({ ar, en }) => ({ ar: `ما بقتش في كل تمرين: ${ar}`, en: `No longer in every workout: ${en}` })],
];
