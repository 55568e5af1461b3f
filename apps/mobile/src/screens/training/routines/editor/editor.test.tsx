// @vitest-environment jsdom
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { afterEach, expect, it } from 'vitest';
import { openDatabase } from '../../../../device/database.testing';
import type { Routine } from '../../../../state/records/routine';
import { sampleId } from '../../../../state/samples';
import { guard, navigation, setInFront } from '../../../../ui/router.testing';
import { closeApp, openInApp, route, router } from '../../../testing';
import { RoutinesScreen } from '../RoutinesScreen';

afterEach(closeApp);

/**
 * Valid as it stands, so a case can save it without filling anything in. Each place gives its own
 * id and name; the rest is the same.
 */
const routine = (place: number): Routine => ({
  id: sampleId(6, place),
  name: `Routine ${place}`,
  durationMinutes: 45,
  updatedAtUtc: '2026-03-02T17:00:00.000Z',
  blocks: [
    { exerciseId: 'barbell_bench', sets: 3, repRange: [8, 12], restSeconds: 90, durationSeconds: null },
  ],
});
/**
 * Waits for the button to appear, so it can follow a step that is still rendering.
 */
const press = async (name: string) =>
  fireEvent.click(await screen.findByLabelText(name, { selector: 'button' }));
const typeName = (name: string) =>
  fireEvent.change(screen.getByLabelText('Routine name'), { target: { value: name } });

it('makes a routine, and keeps what is typed while it is saved', async () => {
  route.params = { new: '1' };
  const { current } = await openInApp(<RoutinesScreen />);
  // The draft has neither name nor exercise at this point; the name is reported first.
  await press('Save routine');
  await screen.findByText('Give your routine a name.');

  typeName('  Push ');
  // Any edit clears a fault, even before the next attempt to save.
  expect(screen.queryByText('Give your routine a name.')).toBeNull();
  await press('Save routine');
  await screen.findByText('Add at least one exercise.');
  fireEvent.change(screen.getByLabelText('Search exercises'), { target: { value: 'plank' } });
  // Two datasets have one.
  const [plank] = await screen.findAllByLabelText('Plank', { selector: 'button' });
  // The check is for the type: an element taken from an array by destructuring may be undefined.
  if (plank) fireEvent.click(plank);
  await screen.findByText('Time per set');
  await press('Save routine');
  // Typed right after the press and before the save is reported. The stored name is the trimmed
  // "Push" from the moment of the press, while the field keeps the later text.
  typeName('Push and more');
  await screen.findByText('Routine saved.');
  await screen.findByText('Edit routine');
  expect(current().routines?.map(({ name }) => name)).toEqual(['Push']);
  expect(screen.getByLabelText('Routine name')).toHaveProperty('value', 'Push and more');
});

it('asks once before changes are lost, by the cross or on the way back', async () => {
  const stored = routine(1);
  route.params = { id: stored.id };
  await openInApp(<RoutinesScreen />, { routines: [stored] });
  // An untouched draft doesn't hold navigation back.
  expect(guard.isOn).toBe(false);
  // Lowers the upper end of 8 to 12 by one step, which is enough to make the draft differ from the
  // saved one.
  await press('Most reps −');
  expect(guard.isOn).toBe(true);
  await press('Close editor');
  await press('Keep editing');
  expect(router.back).not.toHaveBeenCalled();

  // At the end of a workout that was started from here, the editor comes back to ask.
  act(() => setInFront(false));
  // With the screen out of sight, the guard keeps the action and first brings the editor back to
  // the front.
  act(() => guard.ask({ data: { action: 'back' } }));
  expect(navigation.dispatch).toHaveBeenCalledWith('back to /');
  act(() => setInFront(true));
  await press('Leave');
  // The held action is sent from a timeout, hence the wait.
  await waitFor(() => expect(navigation.dispatch).toHaveBeenCalledWith('back'));
  expect(guard.isOn).toBe(false);
});

it('blames the limit only for what it stops', async () => {
  // Places 0 to 18, one routine short of the limit of 20.
  const stored = Array.from({ length: 19 }, (_, place) => routine(place));
  route.params = { id: sampleId(6, 1) };
  const { update } = await openInApp(<RoutinesScreen />, { routines: stored });
  const database = await openDatabase('velmo-v1.db');
  // Makes SQLite refuse the write itself. The limit isn't reached, so the message has to be the
  // general one.
  await database.script(
    "CREATE TRIGGER refuse BEFORE INSERT ON state_slices BEGIN SELECT RAISE(ABORT, 'the disk is full'); END",
  );
  typeName('Push');
  await press('Save routine');
  await screen.findByText("Couldn't save. Try again.");

  await database.script('DROP TRIGGER refuse');
  // Another phone has deleted this one and added two.
  const others = [...stored.filter(({ id }) => id !== sampleId(6, 1)), routine(20), routine(21)];
  // 19 less the edited one plus two makes 20, none of them the one being edited. Saving it would
  // make 21, and now the limit is the reason.
  await act(() => update((state) => ({ ...state, routines: others })));
  await press('Save routine');
  await screen.findByText("Couldn't save: you already have 20 routines, the most you can keep.");
});

it('opens the list when there is no room for another one', async () => {
  route.params = { new: '1' };
  // With 20 stored, no new routine is made and the screen falls back to the list, although the
  // route asks for a new one.
  await openInApp(<RoutinesScreen />, { routines: Array.from({ length: 20 }, (_, place) => routine(place)) });
  await screen.findByText("You've reached the limit of 20 routines");
});
