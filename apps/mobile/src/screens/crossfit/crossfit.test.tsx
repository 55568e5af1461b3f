// @vitest-environment jsdom

import { fireEvent, screen, waitFor, within } from '@testing-library/react';
import type { TrainingProfile } from '@velmo/contracts';
import { afterEach, expect, it } from 'vitest';
import { TEST_SESSION, testBlock, testPlan } from '../../domain/workout/sample-workout.testing';
import type { AppState } from '../../state/app-state';
import { initialState } from '../../state/initial-state';
import { closeApp, openInApp, pressOnceThere } from '../testing';
import { CrossFit } from './CrossFit';

// Each test mounts a whole app, so it is closed before the next one opens its own.
afterEach(closeApp);

/**
 * The base of each test's profile, and what the first test compares the new `preferenceVersion`
 * with.
 */
const { profile } = initialState();

/**
 * Counted back from the real clock, so the sessions stay recent whenever the tests run: 5 minutes
 * is 300,000 ms before now.
 */
const minutesAgo = (minutes: number) => new Date(Date.now() - minutes * 60_000).toISOString();

/**
 * With `wod`, the plan sits in a session that was completed 5 minutes ago; without it there are no
 * sessions. `changes` is spread last, so it can replace the experience as well.
 */
const open = (
  wod?: Readonly<Record<string, string | number>>,
  changes: Partial<TrainingProfile> = {},
  wodClock?: AppState['wodClock'],
) => {
  // The workout is carried by the reasons of a block: the first gives its tier and format, the
  // second the movement. `wod` is spread after the tier and may override it.
  const plan = testPlan([
    testBlock('goblet_squat', {
      reasons: [
        { code: 'CROSSFIT_WOD', args: { tier: 'scaled', ...wod } },
        { code: 'CROSSFIT_MOVE', args: { amount: 15, unit: 'reps', rxM: 43, rxF: 29, rxUnit: 'kg' } },
      ],
    }),
  ]);
  return openInApp(<CrossFit />, {
    timezone: 'UTC',
    ...(wodClock && { wodClock }),
    profile: { ...profile, experience: 'intermediate', ...changes },
    sessions: wod
      ? [
          {
            id: TEST_SESSION,
            plan: { ...plan, blocks: plan.blocks.map((block) => ({ ...block, suggestedLoadKg: null })) },
            status: 'completed',
            startedAt: minutesAgo(60),
            finishedAt: minutesAgo(5),
            restEndsAt: null,
            pausedAt: null,
            note: '',
          },
        ]
      : [],
  });
};

it('makes CrossFit the program, once', async () => {
  const { current } = await open();
  const use = await screen.findByRole('button', { name: 'Make CrossFit my program' });
  // Two presses in a row must come to one change, so the version may rise by 1 and not by 2.
  fireEvent.click(use);
  fireEvent.click(use);
  await screen.findByText(/^CrossFit is now your program\./);
  expect(current().profile).toMatchObject({
    style: 'crossfit',
    preferenceVersion: profile.preferenceVersion + 1,
  });
  await screen.findByText("Today's WOD");
});

it('stores the result of the workout of the day, and lets all of it be corrected', async () => {
  const { current } = await open({ format: 'amrap', minutes: 12 }, { style: 'crossfit' });
  await screen.findByText(/Rx 95\/65 lb/);
  await pressOnceThere('Log your score');
  const sheet = within(await screen.findByRole('dialog'));
  const more = sheet.getByRole('button', { name: 'Full rounds +' });
  fireEvent.click(more);
  fireEvent.click(more);
  fireEvent.click(sheet.getByRole('button', { name: 'Hard' }));
  fireEvent.click(sheet.getByRole('button', { name: 'Save score' }));
  await screen.findByText('Score saved.');
  // Two presses make 2 rounds; the extra reps were never touched and still have to be stored as 0.
  expect(current().profile.crossfit?.scores).toMatchObject([{ rounds: 2, reps: 0, effort: 'hard' }]);

  await pressOnceThere('Update score');
  const again = within(await screen.findByRole('dialog'));
  fireEvent.click(again.getByRole('button', { name: 'Easy' }));
  fireEvent.click(again.getByRole('button', { name: 'Update score' }));
  // `toMatchObject` also compares the length of an array, so this proves that the update replaced
  // the score and added no second one.
  await waitFor(() =>
    expect(current().profile.crossfit?.scores).toMatchObject([{ rounds: 2, reps: 0, effort: 'easy' }]),
  );
});

it('says what can be read as a time', async () => {
  const { current } = await open({ format: 'for_time', cap: 600 });
  await pressOnceThere('Log your score');
  const sheet = within(await screen.findByRole('dialog'));
  const time = sheet.getByLabelText('Your time (min:sec)');
  // 75 is no count of seconds within a minute, so the entry is refused and nothing is stored.
  fireEvent.change(time, { target: { value: '7:75' } });
  fireEvent.click(sheet.getByRole('button', { name: 'Save score' }));
  await sheet.findByText('Enter the time like this: 7:20.');
  expect(current().profile.crossfit?.scores).toBeUndefined();
  // Arabic digits with a decimal separator in place of the colon still count: 7 × 60 + 20 = 440
  // seconds.
  fireEvent.change(time, { target: { value: '٧٫٢٠' } });
  fireEvent.click(sheet.getByRole('button', { name: 'Save score' }));
  await waitFor(() => expect(current().profile.crossfit?.scores).toMatchObject([{ timeSeconds: 440 }]));
});

it('goes on with the clock that ran when the app was closed', async () => {
  // The clock belongs to a plan by its id, so this relies on `testPlan` giving the same id
  // whatever its blocks are.
  const running = { planId: testPlan([]).id, startedAtUtc: minutesAgo(5) };
  const { current } = await open({ format: 'amrap', minutes: 12 }, {}, running);
  // 12 minutes less the 5 that have passed leaves 7, or 6 and some seconds once a moment has gone
  // by.
  expect((await screen.findByRole('timer')).getAttribute('aria-label')).toMatch(/^[67]/);
  await pressOnceThere('Reset');
  await pressOnceThere('Start');
  await screen.findByRole('button', { name: 'Reset' });
  expect(current().wodClock?.startedAtUtc).not.toBe(running.startedAtUtc);
});
