// @vitest-environment jsdom
import { act, cleanup, fireEvent, screen } from '@testing-library/react';
import { afterEach, expect, test } from 'vitest';
import { positionOfPoints } from '../../domain/progress/strength/strength-position';
import type { AppState } from '../../state/app-state';
import { initialState } from '../../state/initial-state';
import { sampleId, sampleSet } from '../../state/samples';
import { type AppActions, AppActionsContext, ViewSourceContext } from '../../store/app-context';
import { renderWith } from '../testing';
import { StrengthRankCard } from './StrengthRankCard';
import { TierBadge } from './TierBadge';

// Unmounts what a test has rendered, so that the next one starts with an empty document.
afterEach(cleanup);

/** Shows the card over a state. */
function show(exerciseId: string, changes: Partial<AppState>) {
  // A small store in place of the app's: the card reads through `source` and writes through
  // `update`. The view has to be replaced before the listeners are told, or they would read the
  // old state.
  const listeners = new Set<() => void>();
  let view = { state: { ...initialState(), ...changes }, ready: true, error: null };
  // Works on the latest state, so one test can make several choices in a row. It returns a
  // promise, which is why the clicks below are awaited inside `act`.
  const update: AppActions['update'] = async (change) => {
    view = { ...view, state: change(view.state) };
    for (const listener of listeners) listener();
  };
  const source = {
    view: () => view,
    subscribe: (listener: () => void) => {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };
  renderWith(
    { locale: 'en' },
    <ViewSourceContext value={source}>
      <AppActionsContext value={{ update } as AppActions}>
        <StrengthRankCard exerciseId={exerciseId} />
      </AppActionsContext>
    </ViewSourceContext>,
  );
}

/**
 * The rating looks back from the present, so a fixed date would in time fall out of its range.
 */
const now = new Date().toISOString();
const set = sampleSet(1, 0, { reps: 3, occurredAtUtc: now, recordedAtUtc: now });
/**
 * One bench set of 3 × 100 kg at a bodyweight of 80 kg. No table is chosen, so the tests either
 * press a chip or pass `strengthTable` themselves.
 */
const lifter: Partial<AppState> = {
  id: set.userId,
  unit: 'kg',
  sets: [{ ...set, load: { ...set.load, value: 100 } }],
  bodyweights: [{ id: sampleId(5, 1), date: now, kg: 80 }],
};

test('tells loads and bodyweight in pounds to who uses them', async () => {
  show('barbell_bench', { ...lifter, unit: 'lb' });
  await act(async () => fireEvent.click(screen.getByRole('button', { name: "Men's table" })));
  // The state still holds kilograms, and only the wording changes: 110 kg is 242.5 lb and 80 kg is
  // 176.4 lb.
  expect(screen.getByText(/now 242.5 lb/)).toBeTruthy();
  expect(screen.getByText(/bodyweight 176.4 lb/)).toBeTruthy();
});

test('asks for the table, then rates by it and tells the next division', async () => {
  show('barbell_bench', lifter);
  expect(screen.getByText(/Choose the table to compare your lifts with/)).toBeTruthy();
  await act(async () => fireEvent.click(screen.getByRole('button', { name: "Men's table" })));
  expect(screen.getByRole('group', { name: 'Strength rank: Gold I' })).toBeTruthy();
  expect(screen.getByText('You reach the next rank at an estimated max of 120 kg (now 110 kg)')).toBeTruthy();
  // The bar counts within the division, not from zero: 110 of 120 kg would otherwise be about 92.
  expect(screen.getByRole('progressbar').getAttribute('aria-valuenow')).toBe('25');

  await act(async () => fireEvent.click(screen.getByRole('button', { name: "Women's table" })));
  expect(screen.getByRole('group', { name: 'Strength rank: Diamond' })).toBeTruthy();
  // Diamond is the top of the table, so there is no next rank and no bar.
  expect(screen.queryByRole('progressbar')).toBeNull();
});

test('says what is missing, and nothing of a lift that is not rated', () => {
  show('barbell_bench', { ...lifter, strengthTable: 'men', bodyweights: [] });
  expect(screen.getByText(/need your bodyweight/)).toBeTruthy();
  // Without this the first card would stay in the document beside the next, and the check for an
  // empty body at the end would fail.
  cleanup();
  // The state holds a bench set and none for the squat, so table and bodyweight are there but no
  // set counts.
  show('barbell_squat', { ...lifter, strengthTable: 'men' });
  expect(screen.getByText('Log a working set of 10 reps or fewer to see your rank.')).toBeTruthy();
  cleanup();
  // No table is chosen here either, yet the card stays empty: a lift that isn't rated must not ask
  // for one.
  show('plank', lifter);
  expect(document.body.textContent).toBe('');
});

test('each badge has its own colour', () => {
  renderWith(
    { locale: 'en' },
    <>
      <TierBadge position={positionOfPoints(0)} />
      <TierBadge position={positionOfPoints(12)} />
    </>,
  );
  expect(document.body.textContent).toBe('III◆');
  const ids = [...document.querySelectorAll('linearGradient')].map(({ id }) => id);
  // Two different ids show that the badges don't share a gradient; the fills must then name those
  // ids in the same order.
  expect(new Set(ids).size).toBe(2);
  const fills = [...document.querySelectorAll('polygon')].map((badge) => badge.getAttribute('fill'));
  expect(fills).toEqual(ids.map((id) => `url(#${id})`));
});
