// @vitest-environment jsdom

import { act, fireEvent, screen, waitFor, within } from '@testing-library/react';
import { createDefaultEquipment } from '@velmo/exercise-catalog';
import { afterEach, expect, it } from 'vitest';
import { addGym } from '../../domain/person/places/gyms';
import { initialState } from '../../state/initial-state';
import { sampleSession } from '../../state/samples';
import { closeApp, openInApp, pressOnceThere } from '../testing';
import { Equipment } from './Equipment';

afterEach(closeApp);

/**
 * Takes over the id of the starting equipment, so tests can later check that the app is back at
 * this same place.
 */
const gym = { ...createDefaultEquipment(), id: initialState().equipment.id };
/**
 * Looks only inside one item's row, because every row has radios for the same three answers.
 */
const item = (id: string) => within(screen.getByTestId(`item-${id}`));
/**
 * Finds a count tile by the start of its name, as the count and the hint after the colon change
 * during a test.
 */
const counted = (label: string) => screen.getByRole('button', { name: new RegExp(`^${label}: `) });

it('marks what is there, missing or taken, and counts it', async () => {
  const { current } = await openInApp(<Equipment />, { equipment: gym });
  // Reads the state anew on each call. A value kept from before a click would never change, and
  // waitFor would run out of time.
  const status = (id: string) => current().equipment.availability[id];
  expect(counted('Missing').textContent).toContain('0');
  fireEvent.click(item('dumbbells').getByRole('radio', { name: 'Dumbbells: Missing' }));
  await waitFor(() => expect(status('dumbbells')).toBe('absent'));
  await waitFor(() => expect(counted('Missing').textContent).toContain('1'));
  // What is missing can't be busy, so the row no longer has a button to say so.
  expect(item('dumbbells').queryByRole('button')).toBeNull();

  fireEvent.click(item('rack').getByRole('button', { name: 'Squat rack: busy right now?' }));
  await waitFor(() => expect(item('rack').getByText('Busy now • this workout only')).toBeTruthy());
  // Busy is kept apart from availability: the rack stays present, and one override is added beside
  // it.
  expect([status('rack'), current().equipment.busyOverrides?.length]).toEqual(['present', 1]);

  fireEvent.click(counted('Busy now'));
  await waitFor(() => expect(screen.queryByTestId('item-barbell')).toBeNull());
  // Available looks chosen already, but the tap still counts and takes the override away. The
  // filter stays on busy, so the list is empty afterwards.
  fireEvent.click(item('rack').getByRole('radio', { name: 'Squat rack: Available' }));
  await waitFor(() => expect(screen.getByText('Nothing here.')).toBeTruthy());
  expect(current().equipment.busyOverrides).toEqual([]);
});

it('finds kit of areas that are off, and gives an area back as it was, also after a look elsewhere', async () => {
  const home = { id: 'home', name: 'Home', equipment: createDefaultEquipment('home', 'home') };
  const { current } = await openInApp(<Equipment />, {
    equipment: gym,
    gymProfiles: [{ id: gym.id, name: 'My gym', equipment: gym }, home],
  });
  fireEvent.click(screen.getByTestId('area-weights'));
  await waitFor(() => expect(current().equipment.availability.rack).toBe('absent'));
  // The area is switched off by now, and its rack must still turn up in a search.
  fireEvent.change(screen.getByLabelText('Search equipment'), { target: { value: 'squat r' } });
  await waitFor(() => expect(screen.getByText('1 result')).toBeTruthy());
  expect(item('rack').getByText('Free weights & benches')).toBeTruthy();
  // Goes to the other place and back before the area is switched on again. What the area held must
  // outlast that, or the rack would not return as present below.
  for (const name of ['Home', 'My gym']) {
    fireEvent.click(screen.getByRole('radio', { name }));
    await waitFor(() => expect(screen.getByText(`What's at ${name}?`)).toBeTruthy());
  }
  fireEvent.click(screen.getByTestId('area-weights'));
  await waitFor(() => expect(current().equipment.availability.rack).toBe('present'));
});

it('calls the first place of who trains at home by that name', async () => {
  // The first argument is the id and the second the kind of place. The id says gym here, so the
  // name on screen has to come from the kind.
  await openInApp(<Equipment />, { equipment: createDefaultEquipment('gym', 'home') });
  expect(screen.getByRole('radio', { name: 'Home' })).toBeTruthy();
});

it('goes on at a new place, keeps its name when that is refused, and deletes it when asked twice', async () => {
  const { current, update } = await openInApp(<Equipment />, { equipment: gym });
  fireEvent.click(screen.getByRole('button', { name: 'Add a place' }));
  fireEvent.click(screen.getByRole('button', { name: 'Work' }));
  expect(screen.getByText(/^Hotel gym: /)).toBeTruthy();
  const training = [sampleSession(1, { status: 'active', startedAt: new Date().toISOString() })];
  // The workout begins while the sheet is open already. With a workout from the start, there would
  // be no tile to open it with.
  await act(() => update((state) => ({ ...state, sessions: training })));
  const add = () => fireEvent.click(screen.getByRole('button', { name: 'Add place and train there' }));
  add();
  await waitFor(() => expect(screen.getByRole('alert')).toBeTruthy());
  // The refused attempt must leave the form as it was, so that the same press works once the
  // workout is gone.
  expect((screen.getByLabelText('Name') as HTMLInputElement).value).toBe('Work');
  await act(() => update((state) => ({ ...state, sessions: [] })));
  add();
  await waitFor(() => expect(current().equipment.name).toBe('Work'));
  await waitFor(() => expect(screen.getByText("What's at Work?")).toBeTruthy());

  fireEvent.click(screen.getByRole('button', { name: 'Rename or delete “Work”' }));
  fireEvent.click(screen.getByRole('button', { name: 'Delete this place' }));
  // One press has only armed the button, so both places are still there.
  expect(current().gymProfiles).toHaveLength(2);
  // The button has a new title after the first press, so the second looks for it under that name.
  await pressOnceThere('Yes, delete it');
  await waitFor(() => expect(current().equipment.id).toBe(gym.id));
});

it('stays at its place during a workout', async () => {
  // The added place becomes the current one, which is why the test expects to stay at home and
  // taps the other card.
  const two = addGym({ ...initialState(), equipment: gym }, 'home', 'Home', 'home');
  const { current } = await openInApp(<Equipment />, {
    equipment: two.equipment,
    profile: two.profile,
    ...(two.gymProfiles && { gymProfiles: two.gymProfiles }),
    sessions: [sampleSession(1, { status: 'active', startedAt: new Date().toISOString() })],
  });
  expect(screen.queryByRole('button', { name: 'Add a place' })).toBeNull();
  // The card is disabled during a workout, yet the tap must get an answer: the sheet opens and the
  // place stays.
  fireEvent.click(screen.getByRole('radio', { name: 'My gym' }));
  expect(screen.getByText('A workout is in progress')).toBeTruthy();
  expect(current().equipment.id).toBe('home');
});

it('asks a home for the weights of its dumbbells, and no gym', async () => {
  const home = { id: 'home', name: 'Home', equipment: createDefaultEquipment('home', 'home') };
  const { current } = await openInApp(<Equipment />, {
    unit: 'kg',
    unitPreference: 'manual',
    equipment: gym,
    gymProfiles: [{ id: gym.id, name: 'My gym', equipment: gym }, home],
  });
  expect(screen.queryByRole('button', { name: /^Your dumbbells/ })).toBeNull();
  fireEvent.click(screen.getByRole('radio', { name: 'Home' }));
  fireEvent.click(await screen.findByRole('button', { name: /^Your dumbbells/ }));
  const own = () => current().equipment.availableLoadsKg?.dumbbells;
  // Each press switches one weight on or off. The list stays sorted whatever the order of taps, so
  // 5 after 10 gives [5, 10]. Taking away the last weight leaves undefined and not an empty list.
  for (const [kg, after] of [
    ['10 kg', [10]],
    ['5 kg', [5, 10]],
    ['10 kg', [5]],
    ['5 kg', undefined],
  ] as const) {
    await pressOnceThere(kg);
    await waitFor(() => expect(own()).toEqual(after));
  }
  fireEvent.click(screen.getByRole('tab', { name: 'lb' }));
  await pressOnceThere('5 lb');
  // Weights are stored in kilograms whatever unit is shown: 5 lb × 0.45359 is about 2.268 kg.
  await waitFor(() => expect(own()?.[0]).toBeCloseTo(2.268, 3));
});
