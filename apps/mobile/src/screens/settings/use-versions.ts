/*
 * Puts both sides of a sync conflict into words. outcomesOf gives a state for each side, and
 * lineIn reduces either one to a line about the record in question, so both are worded by the same
 * code. Lines that come out equal are dropped, and differingSubjects then names what differs
 * between the same two states.
 */
import { exerciseById } from '@velmo/exercise-catalog';
import { countMessage, number } from '@velmo/localisation';
import { mealKcal } from '@velmo/nutrition';
import { useMemo } from 'react';
import { useDisplay } from '../../display/display-context';
import { outcomesOf } from '../../domain/cloud/sync/conflicts';
import { differingSubjects } from '../../domain/cloud/sync/differing-subjects';
import { goalLabel, splitLabel } from '../../domain/training/program/program-choices';
import type { AppState } from '../../state/app-state';
import type { SyncConflict } from '../../state/records/cloud';
import { useAppActions } from '../../store/app-context';
import { mealName } from '../../ui/food/food-name';
import { useFilledText } from '../../ui/text/use-filled-text';
import { setLine } from '../../ui/workout/set-texts';

/** What a record is here and in the account, in a line each where these tell them apart, and what else differs. */
export function useVersions(conflict: SyncConflict): readonly string[] {
  const { locale, name, text } = useDisplay();
  const filled = useFilledText();
  const { current } = useAppActions();
  return useMemo(() => {
    const deleted = text('اتمسح', 'Deleted');
    const programIn = ({ profile }: AppState): string =>
      [
        name(goalLabel(profile)),
        countMessage('days', profile.daysPerWeek, locale),
        countMessage('minutes', profile.durationMinutes, locale),
        name(splitLabel(profile)),
      ].join(' • ');
    const kcalText = (kcal: number) => filled('{kcal} سعرة', '{kcal} kcal', { kcal: number(kcal, locale) });
    const targetsIn = ({ targets: { energyKcal, proteinG } }: AppState): string =>
      `${kcalText(energyKcal)} • ${filled('{g} جم بروتين', '{g} g protein', { g: number(proteinG, locale) })}`;
    // Gives undefined if there is no state, or if it has neither a set with a known exercise nor a
    // meal under the conflict's id. The two sides treat that differently: here it becomes
    // “Deleted”, while for the account it means that no pair of lines is shown.
    const lineIn = (state: AppState | undefined): string | undefined => {
      if (conflict.entityType === 'preferences') return state && programIn(state);
      if (conflict.entityType === 'profile') return state && targetsIn(state);
      const isIt = ({ id }: { readonly id: string }) => id === conflict.entityId;
      const set = state?.sets.find(isIt);
      const exercise = set && exerciseById(set.exerciseId);
      // A set that was taken out of a finished workout stays on record.
      if (set?.deletedAtUtc) return deleted;
      if (state && set && exercise)
        return `${name(exercise.name)} • ${setLine(set, state, { locale, text })}`;
      const meal = state?.meals.find(isIt);
      return meal && `${mealName(meal, locale)} • ${kcalText(mealKcal(meal))}`;
    };
    const state = current();
    const outcomes = outcomesOf(state, conflict);
    const there = conflict.deleted ? deleted : lineIn(outcomes?.there);
    // What has a line there and none here is gone here.
    const here = lineIn(outcomes?.here ?? state) ?? deleted;
    // Both lines or none. Programs of 30 and 60 minutes give two lines; equal ones would only
    // repeat each other.
    const lines =
      there && here !== there
        ? [`${text('هنا', 'Here')}: ${here}`, `${text('في السحابة', 'In the cloud')}: ${there}`]
        : [];
    // Compares whole states, not lines, so it can find a difference that both lines leave out,
    // such as the level of experience. Without outcomes there is no pair to compare.
    const subjects = outcomes ? differingSubjects(outcomes.here, outcomes.there) : [];
    const what = subjects.map(name).join(text('، ', ', '));
    return what ? [...lines, filled('مختلف: {what}', 'Different: {what}', { what })] : lines;
  }, [conflict, current, filled, locale, name, text]);
}
