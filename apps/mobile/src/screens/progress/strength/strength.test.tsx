// @vitest-environment jsdom

import { fireEvent, screen, waitFor, within } from '@testing-library/react';
import { MS_PER_DAY, type SetEvent } from '@velmo/contracts';
import { afterEach, expect, it } from 'vitest';
import { initialState } from '../../../state/initial-state';
import { sampleId, sampleSet } from '../../../state/samples';
import { closeApp, openInApp } from '../../testing';
import { StrengthSegment } from './StrengthSegment';

// Runs after failed tests too, so a screen left open can't answer the queries of the next test.
afterEach(closeApp);

/**
 * The tests open the app with this `id`, and `lifted` stamps it on its sets. Without that match
 * the sets would count as someone else's.
 */
const { id, profile } = initialState();
/**
 * Never reset between tests, so each call of `lifted` builds its set from a different number.
 */
let count = 0;

/** A set of five, so many days ago. */
function lifted(exerciseId: string, kg: number, daysAgo: number, changes: Partial<SetEvent> = {}): SetEvent {
  count += 1;
  const at = new Date(Date.now() - daysAgo * MS_PER_DAY).toISOString();
  // `changes` is spread last, so a test can replace any of these values, such as the user or the
  // repetitions.
  const set = sampleSet(count, Math.round(daysAgo), {
    userId: id,
    exerciseId,
    variantId: exerciseId,
    occurredAtUtc: at,
    recordedAtUtc: at,
    reps: 5,
    ...changes,
  });
  // Unit and value are written over the sample's load at the very end, so they also win over a
  // load given in `changes`. Other fields of the load are kept.
  return { ...set, load: { ...set.load, unit: 'kg', value: kg } };
}

/**
 * Ratings divide by bodyweight, so the ranking test needs this entry for its lifts to be rated at
 * all.
 */
const weighed = [{ id: sampleId(5, 1), kg: 80, date: '2025-01-01T08:00:00.000Z' }];
const tab = (name: string) => fireEvent.click(screen.getByRole('tab', { name }));

// Two barbell lifts are logged and one more is asked for, so the overall rank takes three. The
// bench row is rated all the same, which shows that single lifts don't wait for the overall rank.
it('asks for a table, then shows the rank by it and what is still locked', async () => {
  const { current } = await openInApp(<StrengthSegment />, {
    unit: 'kg',
    id,
    bodyweights: weighed,
    sets: [lifted('barbell_bench', 100, 3), lifted('barbell_squat', 120, 3)],
  });
  fireEvent.click(await screen.findByRole('button', { name: "Men's table" }));
  expect(await screen.findByText('Not unlocked yet')).toBeTruthy();
  expect(screen.getByText('Log 1 more barbell lift to unlock your rank')).toBeTruthy();
  expect(current().strengthTable).toBe('men');
  // Found by its spoken label, which holds only title and tier; the sets are then looked for
  // inside that row.
  const bench = screen.getByRole('button', { name: 'Barbell bench press: Gold I' });
  expect(within(bench).getByText(/^100 kg × 5 • next rank: 100 kg × 6/)).toBeTruthy();
  expect(screen.getAllByText('Log a set of 10 reps or fewer to unlock your rank')).toHaveLength(3);
  // The pattern requires "Change" at the end, which tells this link from the picker's own button
  // named "Men's table".
  fireEvent.click(screen.getByRole('button', { name: /^Men's table.*Change$/ }));
  fireEvent.click(screen.getByRole('button', { name: "Women's table" }));
  await waitFor(() => expect(current().strengthTable).toBe('women'));
});

// The bench rises by 1 kg per session from 60 to 65, so its best is the one from two days ago. The
// other four exercises have their bests 80 days back, which is why only one record is marked as
// new. The stranger's squats must not show up, leaving five exercises for "All (5)".
it('lists the best of each exercise, of the user alone, the newest first', async () => {
  const stranger = { userId: sampleId(9, 9) };
  const others = ['barbell_row', 'barbell_ohp', 'lat_pulldown', 'db_curl'];
  await openInApp(<StrengthSegment />, {
    unit: 'kg',
    id,
    sets: [
      ...others.flatMap((exercise, place) => [lifted(exercise, 30, 90), lifted(exercise, 31 + place, 80)]),
      ...[20, 19, 18, 17, 13, 2].map((daysAgo, place) => lifted('barbell_bench', 60 + place, daysAgo)),
      lifted('barbell_squat', 60, 9, stranger),
      lifted('barbell_squat', 90, 8, stranger),
    ],
  });
  tab('Records');
  expect(await screen.findByText('65 kg × 5')).toBeTruthy();
  expect(screen.getAllByText('New')).toHaveLength(1);
  expect(screen.queryByText(/squat/)).toBeNull();
  fireEvent.click(screen.getByRole('button', { name: 'All (5)' }));
  expect(screen.getAllByText(/ kg × 5$/)).toHaveLength(5);
});

// The bench climbs from 79 kg seven weeks ago to 97 kg last week, while the squat stays at 100 kg.
// Both have 7 sessions, the first 49 and the last 7 days ago, hence "7 times • 42 days" twice.
it('tells where a lift is going, and leads on when one stands still', async () => {
  const weeks = [7, 6, 5, 4, 3, 2, 1];
  await openInApp(<StrengthSegment />, {
    unit: 'kg',
    id,
    sets: weeks.flatMap((week) => [
      lifted('barbell_bench', 100 - 3 * week, 7 * week),
      lifted('barbell_squat', 100, 7 * week),
    ]),
  });
  tab('Trends');
  expect(await screen.findByText('Improving')).toBeTruthy();
  expect(screen.getByText('Stalled')).toBeTruthy();
  expect(screen.getAllByText('7 times • 42 days')).toHaveLength(2);
  expect(screen.getByRole('link', { name: 'What might help?' })).toBeTruthy();
  expect(screen.getByText(/^At this pace: /)).toBeTruthy();
});

it('judges no lift in a pregnancy', async () => {
  await openInApp(<StrengthSegment />, {
    unit: 'kg',
    id,
    pregnancy: { toldAtUtc: new Date().toISOString() },
  });
  await screen.findByRole('tab', { name: 'Records' });
  expect(screen.queryByRole('tab', { name: 'Trends' })).toBeNull();
  // Waits for this section before looking for what should be absent. A check for absence would
  // pass on a screen that hasn't loaded yet and prove nothing.
  await screen.findByText('Muscles • 7 days');
  expect(screen.queryByText('How your lifts are going')).toBeNull();
});

// Calves have a target of 18 sets and get none from the bench press, so at least one muscle is
// short of work and the focus button appears.
it('adds the focus on a muscle once, and takes just that back', async () => {
  const { current } = await openInApp(<StrengthSegment />, {
    unit: 'kg',
    id,
    profile: { ...profile, weeklyTargets: { chest: 6, calves: 18 } },
    sets: Array.from({ length: 18 }, (_, day) => lifted('barbell_bench', 60, day + 1)),
  });
  tab('Muscles');
  fireEvent.click(await screen.findByRole('button', { name: /^How much you trained each muscle/ }));
  const [focus] = await screen.findAllByRole('button', { name: 'Focus for 4 weeks' });
  // Indexing may yield `undefined` as far as the type goes, so this narrows it for the click
  // below.
  if (!focus) throw new Error('No muscle is short of work');
  fireEvent.click(focus);
  // The same element is clicked twice with no wait in between, to show that a double tap adds one
  // adjustment and raises the version once.
  const confirm = screen.getByRole('button', { name: 'Confirm' });
  fireEvent.click(confirm);
  fireEvent.click(confirm);
  await waitFor(() => expect(current().profile.programAdjustments).toHaveLength(1));
  expect(current().profile.preferenceVersion).toBe(profile.preferenceVersion + 1);
  fireEvent.click(screen.getByRole('button', { name: 'Undo' }));
  await waitFor(() => expect(current().profile.programAdjustments).toEqual([]));
  // Undoing counts as a change of its own: the version goes up again, to 2 above the start, and
  // doesn't return to the earlier number.
  expect(current().profile.preferenceVersion).toBe(profile.preferenceVersion + 2);
});

it('takes up what answers taught once, however quickly it is tapped', async () => {
  // Each answer belongs to a different session, as the id is built from `daysAgo`. Two such
  // answers are enough for the suggestion to appear.
  const answer = (daysAgo: number) => ({
    exerciseId: 'barbell_bench',
    sessionId: sampleId(2, daysAgo),
    answer: 'boring' as const,
    atUtc: new Date(Date.now() - daysAgo * MS_PER_DAY).toISOString(),
  });
  const { current } = await openInApp(<StrengthSegment />, {
    unit: 'kg',
    id,
    exerciseFeedbackLog: [answer(3), answer(2)],
  });
  tab('Muscles');
  const rest = await screen.findByRole('button', { name: 'Leave it out for 4 weeks' });
  fireEvent.click(rest);
  fireEvent.click(rest);
  await waitFor(() => expect(current().profile.programAdjustments).toHaveLength(1));
  // The offer has to vanish once taken up, and the undo below must bring it back along with the
  // empty list of adjustments.
  expect(screen.queryByRole('button', { name: 'Leave it out for 4 weeks' })).toBeNull();
  fireEvent.click(screen.getByRole('button', { name: 'Undo' }));
  expect(await screen.findByRole('button', { name: 'Leave it out for 4 weeks' })).toBeTruthy();
  expect(current().profile.programAdjustments).toEqual([]);
});

it('shows the heart’s fitness only to those who log cardio', async () => {
  // Repetitions are set to null over the default of 5, and the set is measured by its 900 seconds
  // instead.
  const run = lifted('treadmill_run', 0, 1, { kind: 'cardio', reps: null, durationSeconds: 900 });
  // The same run marked as deleted, which must count as no cardio at all. The bench set beside it
  // gives the first app a log that isn't empty.
  const deleted = { ...run, deletedAtUtc: run.recordedAtUtc };
  await openInApp(<StrengthSegment />, { unit: 'kg', id, sets: [lifted('barbell_bench', 60, 1), deleted] });
  tab('Muscles');
  // Awaited first, so the missing cardio card on the next line is checked on a section that has
  // rendered.
  expect(await screen.findByText('Progress by type')).toBeTruthy();
  expect(screen.queryByText('Cardio fitness (estimate)')).toBeNull();
  // Closed by hand because this test opens a second app; otherwise both would be on the page and
  // the last query could match the wrong one.
  await closeApp();
  await openInApp(<StrengthSegment />, { unit: 'kg', id, sets: [run] });
  expect(await screen.findByText('Cardio fitness (estimate)')).toBeTruthy();
});
