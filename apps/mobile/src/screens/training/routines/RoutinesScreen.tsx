/*
 * Shows either the list of routines or the editor for one of them, depending on whether `edited`
 * holds a routine. The route's parameters fill that state on the first render; after that the
 * list's callbacks set it and the editor's `onClose` clears it. A new routine is only a value in
 * this state until the editor saves it.
 */
import { useLocalSearchParams } from 'expo-router';
import { useState } from 'react';
import { useDisplay } from '../../../display/display-context';
import { activeWorkout } from '../../../domain/basics/log/active-workout';
import { newRoutine } from '../../../domain/training/routines/routine-editing';
import type { AppState } from '../../../state/app-state';
import { MAX_ROUTINES, type Routine } from '../../../state/records/routine';
import { uuid } from '../../../state/uuid';
import { useAppActions, useAppState } from '../../../store/app-context';
import { InlineAction } from '../../../ui/controls/InlineAction';
import { linkTo } from '../../../ui/open-path';
import { Page } from '../../../ui/page/Page';
import { RoutineEditor } from './editor/RoutineEditor';
import { RoutineList } from './RoutineList';

/** The user's routines: "/routines?id=…" opens one to edit, "/routines?new=1" a new one. */
export function RoutinesScreen() {
  const { text } = useDisplay();
  const { current } = useAppActions();
  const params = useLocalSearchParams<{ id?: string; new?: string }>();
  // The initialiser runs once per mount, so a new routine gets one id instead of another on each
  // render. Parameters that change later don't replace what is open.
  const [edited, setEdited] = useState(() => askedFor(current(), params));
  const hasWorkout = useAppState((state) => activeWorkout(state) !== undefined);
  const resume = hasWorkout ? linkTo('/workout') : undefined;
  // The editor is keyed by id because its draft takes `opened` only as a starting value; another
  // routine needs a fresh mount.
  if (edited) {
    const wasAskedFor = params.id !== undefined || params.new !== undefined;
    return (
      <RoutineEditor
        key={edited.id}
        opened={edited}
        isWholeScreen={wasAskedFor}
        onClose={() => setEdited(undefined)}
      />
    );
  }
  return (
    <Page gap={12} edges={['bottom', 'left', 'right']}>
      {resume && (
        <InlineAction
          icon="play"
          title={text('كمّل التمرين الحالي', 'Resume your workout')}
          onPress={resume}
        />
      )}
      <RoutineList onEdit={setEdited} onNew={() => setEdited(anotherRoutine(current()))} />
    </Page>
  );
}

/**
 * A stored routine with the given id wins over `new`. An id that matches nothing, without `new`,
 * gives undefined and so the list.
 */
const askedFor = (
  state: AppState,
  { id, new: isNew }: { readonly id?: string; readonly new?: string },
): Routine | undefined =>
  state.routines?.find((routine) => routine.id === id) ??
  (isNew === undefined ? undefined : anotherRoutine(state));

/** Nothing when there are as many as there may be. */
const anotherRoutine = ({ routines = [], profile }: AppState): Routine | undefined =>
  routines.length < MAX_ROUTINES ? newRoutine(profile, uuid(), new Date().toISOString()) : undefined;
