import { exerciseById } from '@velmo/exercise-catalog';
import { countMessage, number } from '@velmo/localisation';
import { mealKcal } from '@velmo/nutrition';
import { useMemo } from 'react';
import { useDisplay } from '../../display/display-context';
import { asInAccount } from '../../domain/cloud/sync/conflicts';
import { goalLabel, splitLabel } from '../../domain/training/program/program-choices';
import type { AppState } from '../../state/app-state';
import type { SyncConflict } from '../../state/records/cloud';
import { useAppActions } from '../../store/app-context';
import { mealName } from '../../ui/food/food-name';
import { useFilledText } from '../../ui/text/use-filled-text';
import { setLine } from '../../ui/workout/set-texts';

/** What a record is here and in the account, in a line each; nothing where a line doesn't tell them apart. */
export function useVersions(
  conflict: SyncConflict,
): { readonly here: string; readonly there: string } | undefined {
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
    const lineIn = (state: AppState | undefined): string | undefined => {
      if (conflict.entityType === 'preferences') return state && programIn(state);
      const isIt = ({ id }: { readonly id: string }) => id === conflict.entityId;
      const set = state?.sets.find(isIt);
      const exercise = set && exerciseById(set.exerciseId);
      // A set that was taken out of a finished workout stays on record.
      if (set?.deletedAtUtc) return deleted;
      if (state && set && exercise)
        return `${name(exercise.name)} • ${setLine(set, state, { locale, text })}`;
      const meal = state?.meals.find(isIt);
      return (
        meal &&
        `${mealName(meal, locale)} • ${filled('{kcal} سعرة', '{kcal} kcal', { kcal: number(mealKcal(meal), locale) })}`
      );
    };
    const state = current();
    const there = conflict.deleted ? deleted : lineIn(asInAccount(state, conflict));
    // What has a line there and none here is gone here.
    const here = lineIn(state) ?? deleted;
    if (!there || here === there) return undefined;
    return {
      here: `${text('هنا', 'Here')}: ${here}`,
      there: `${text('في السحابة', 'In the cloud')}: ${there}`,
    };
  }, [conflict, current, filled, locale, name, text]);
}
