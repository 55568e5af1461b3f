// @vitest-environment jsdom
import { fireEvent, screen, waitFor, within } from '@testing-library/react';
import { afterEach, expect, it } from 'vitest';
import { closeApp, openInApp, route, router } from '../../testing';
import { Pantry } from './Pantry';

afterEach(closeApp);

it('goes from a sentence to a logged meal, without what the user is allergic to', async () => {
  route.params = { text: 'I only have chicken, rice and eggs, 50 g protein' };
  const { current } = await openInApp(<Pantry />, { allergies: ['egg'] });
  expect(screen.queryByText(/^Your basket/)).toBeNull();
  fireEvent.click(screen.getByTestId('pantry.understand'));
  expect(screen.getByText('Added 3 items. Check the amounts below.')).toBeDefined();
  expect(screen.getByText('Left out of the meals because of your allergy.')).toBeDefined();
  expect(screen.getByLabelText('Protein')).toHaveProperty('value', '50');

  fireEvent.click(screen.getByTestId('pantry.suggest'));
  const [first, ...others] = screen.getAllByTestId('pantry.idea');
  expect(others.length).toBeLessThan(4);
  expect(screen.queryByText(/Eggs \+|\+ Eggs/)).toBeNull();
  fireEvent.click(within(first as HTMLElement).getByTestId('pantry.log'));
  await waitFor(() => expect(router.dismissTo).toHaveBeenCalledWith('/food'));
  expect(current().meals).toHaveLength(1);
});

it('forgets its ideas once something changes', async () => {
  await openInApp(<Pantry />);
  fireEvent.click(screen.getByText('Eggs'));
  fireEvent.click(screen.getByTestId('pantry.suggest'));
  expect(screen.getAllByTestId('pantry.idea').length).toBeGreaterThan(0);
  fireEvent.change(screen.getByLabelText('Egg, hard-boiled: grams you have at home'), {
    target: { value: '20' },
  });
  expect(screen.queryAllByTestId('pantry.idea')).toEqual([]);
  fireEvent.click(screen.getByTestId('pantry.suggest'));
  expect(screen.getByText(/^What you have at home isn't enough/)).toBeDefined();
});
