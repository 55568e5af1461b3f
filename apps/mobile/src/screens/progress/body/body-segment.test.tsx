// @vitest-environment jsdom
import { fireEvent, screen } from '@testing-library/react';
import { afterEach, expect, it } from 'vitest';
import { testCheck } from '../../../domain/progress/physique/physique.testing';
import { initialState } from '../../../state/initial-state';
import { sampleId } from '../../../state/samples';
import { closeApp, openInApp, router } from '../../testing';
import { BodySegment } from './BodySegment';
import { PhysiqueCard } from './PhysiqueCard';

// Runs after each test, so that one test's screen isn't left for the next.
afterEach(closeApp);

/**
 * Counts back from the real clock, because the components read the current time themselves; fixed
 * dates would drift out of range.
 */
const daysAgo = (days: number) => new Date(Date.now() - days * 86_400_000).toISOString();
/**
 * Spaces the weights five days apart, oldest first. Three of them fall 15, 10 and 5 days ago, and
 * a single one 5 days ago.
 */
const weights = (...kg: readonly number[]) =>
  kg.map((each, place) => ({ id: sampleId(5, place), date: daysAgo((kg.length - place) * 5), kg: each }));

it('leads to each of the body’s records, and says what a new user can do there', async () => {
  await openInApp(<BodySegment />);
  fireEvent.click(screen.getByRole('button', { name: 'Set a weight goal' }));
  fireEvent.click(screen.getByRole('button', { name: 'Side' }));
  fireEvent.click(screen.getByRole('button', { name: 'Measure' }));
  fireEvent.click(screen.getByRole('button', { name: /^Physique check-in with AI \(optional\), 3 photos/ }));
  // The whole list is compared, so the order of the clicks matters and an extra navigation would
  // fail the test.
  expect(router.push.mock.calls).toEqual([
    [{ pathname: '/weight', params: { goal: '1' } }],
    [{ pathname: '/body-progress', params: { pose: 'side' } }],
    [{ pathname: '/body-progress', params: { add: '1' } }],
    [{ pathname: '/physique', params: { from: 'progress' } }],
  ]);
});

// From 80 to 81 over ten days is 0.1 kg a day, hence 0.7 a week. A drop of 0.06 in the same time
// reads as steady, and a single weight shows its date. The dots in the pattern let one character
// stand on either side of the number.
it.each([
  [[80, 79.98, 79.94], 'Steady'],
  [[80, 80.5, 81], /^.\+0\.7. kg a week$/],
  [[81], /^\w{3} \d+$/],
])('says where weights of %j are going: %s', async (kg, line) => {
  await openInApp(<BodySegment />, { unit: 'kg', bodyweights: weights(...kg) });
  screen.getByText(line);
});

it.each([
  [undefined, null],
  [testCheck(daysAgo(3)), null],
  [testCheck(daysAgo(30)), 'Physique check-in due'],
])('speaks up in the summary only when photos are due', async (check, title) => {
  await openInApp(<PhysiqueCard onlyNudge />, check && { physiqueChecks: [check] });
  // A null title means the card must render no button: without a check, or with one from 3 days
  // ago, nothing is due.
  if (title) screen.getByText(title);
  else expect(screen.queryByRole('button')).toBeNull();
});

it('names the muscles that the latest photos found behind', async () => {
  const lagging = [{ muscle: 'calves', confidence: 'high', reason: 'Smaller.' }] as const;
  await openInApp(<PhysiqueCard />, { physiqueChecks: [testCheck(daysAgo(3), { lagging: [...lagging] })] });
  screen.getByText('Needs work: Calves • 25 days until the next check-in');
});

it('asks nobody under age for photos of their body', async () => {
  // The 30-day-old check would make photos due for an adult, as the test above shows, so an empty
  // screen here comes from the age.
  const profile = { ...initialState().profile, birthYear: new Date().getFullYear() - 16 };
  await openInApp(<PhysiqueCard />, { profile, physiqueChecks: [testCheck(daysAgo(30))] });
  expect(screen.queryByRole('button')).toBeNull();
});
