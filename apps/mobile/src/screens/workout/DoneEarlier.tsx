import type { SetEvent } from '@velmo/contracts';
import { exerciseById, loadIncrementKg } from '@velmo/exercise-catalog';
import type { SessionPlan } from '@velmo/training-engine';
import { memo } from 'react';
import { useDisplay } from '../../display/display-context';
import { loggedOutsidePlan, setPlaces } from '../../domain/basics/log/workout-sets';
import { hasLoadField } from '../../domain/training/exercises/how-to-log';
import type { AppState } from '../../state/app-state';
import { useAppState } from '../../store/app-context';
import { Section } from '../../ui/controls/Section';
import { Label } from '../../ui/text/Label';
import { SetTable } from '../../ui/workout/SetTable';
import { setColumns } from '../../ui/workout/set-columns';
import { SetRow } from './card/SetRow';

export type DoneEarlierProps = {
  readonly plan: SessionPlan;
  readonly liveSets: readonly SetEvent[];
  readonly equipment: AppState['equipment'];
  readonly showEffort: boolean;
};

/** What was done of exercises that have left the workout since. */
export const DoneEarlier = memo(function DoneEarlier({
  plan,
  liveSets,
  equipment,
  showEffort,
}: DoneEarlierProps) {
  const { name, text } = useDisplay();
  const { unit, effortScale, hasKeypad } = useAppState((state) => ({
    unit: state.unit,
    effortScale: state.workoutEffortScale === 'rpe' ? ('rpe' as const) : ('rir' as const),
    hasKeypad: state.workoutKeypad !== false,
  }));
  const groups = loggedOutsidePlan(liveSets, plan);
  if (groups.length === 0) return null;
  return (
    <Section style={{ padding: 12 }}>
      <Label bold size={17} role="heading">
        {text('حركات تانية عملتها في التمرين ده', 'Done earlier in this workout')}
      </Label>
      {groups.map(({ exerciseId, sets }) => {
        const exercise = exerciseById(exerciseId);
        const item = exercise?.equipmentAlternatives[0]?.[0];
        const hasLoad = exercise !== undefined && hasLoadField(exercise);
        const places = setPlaces(sets);
        return (
          <SetTable key={exerciseId} columns={setColumns({ hasGhost: false, hasLoad })}>
            <Label weight="semibold">{exercise ? name(exercise.name) : exerciseId}</Label>
            {sets.map((set, at) => (
              <SetRow
                key={set.id}
                event={set}
                index={places[at] ?? at + 1}
                showRir={showEffort}
                effortScale={effortScale}
                gymIncrementKg={item === undefined ? undefined : loadIncrementKg(equipment, item)}
                unit={unit}
                hasKeypad={hasKeypad}
                canSkip={false}
              />
            ))}
          </SetTable>
        );
      })}
    </Section>
  );
});
