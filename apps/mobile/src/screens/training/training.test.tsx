// @vitest-environment jsdom
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { testBlock, testPlan, testSet } from '../../domain/workout/sample-workout.testing';
import { initialState } from '../../state/initial-state';
import type { Routine } from '../../state/records/routine';
import { sampleId, sampleSession } from '../../state/samples';
import { closeApp, openInApp, route, router } from '../testing';
import { MissedWorkoutCard } from './missed/MissedWorkoutCard';
import { PlannedCard } from './plan/PlannedCard';
import { StretchRecommendationCard } from './plan/StretchRecommendationCard';
import { TrainingScreen } from './TrainingScreen';

/** A Thursday. */
const NOW = '2026-03-05T12:00:00.000Z';
const { id: userId, profile } = initialState();

beforeEach(() => {
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(NOW) });
});
afterEach(async () => {
  await closeApp();
  vi.useRealTimers();
});

/** Roles would be worked out for the whole page, which takes long. */
const press = async (name: string | RegExp) =>
  fireEvent.click(await screen.findByLabelText(name, { selector: 'button' }));

describe('the tab', () => {
  it('opens on the segment that a link names, and then on the last one', async () => {
    route.params = { tab: 'library' };
    await openInApp(<TrainingScreen />);
    await screen.findByLabelText('Search the library');
    expect(router.setParams).toHaveBeenCalledWith({ tab: undefined });
    await closeApp();

    await openInApp(<TrainingScreen />);
    await screen.findByLabelText('Search the library');
    fireEvent.click(screen.getByLabelText('My plan'));
    await screen.findByText('Your week');
  });

  it.each([false, true])('shows at once what is trained today, with large letters: %s', async (largeMode) => {
    await openInApp(<TrainingScreen />, { largeMode });
    const today = await screen.findByTestId('training.today');
    const settings = screen.getByTestId('tour.train.context');
    const comesLater = today.compareDocumentPosition(settings) === Node.DOCUMENT_POSITION_FOLLOWING;
    expect(comesLater).toBe(largeMode);
  });

  it('starts an empty workout, and leads back to it', async () => {
    const { current } = await openInApp(<TrainingScreen />);
    await press(/^Empty workout/);
    await waitFor(() => expect(router.push).toHaveBeenCalledWith('/workout'));
    expect(current().sessions.map(({ plan }) => plan.title.en)).toEqual(['Freestyle workout']);
    await screen.findByText('In progress');
    await press(/^Empty workout/);
    expect(current().sessions).toHaveLength(1);
  });

  it('starts nothing after a warning sign, and says why', async () => {
    const { current } = await openInApp(<TrainingScreen />, {
      careCheckIns: [{ sessionId: 'care', atUtc: NOW, painBefore: 5, painAfter: null, redFlag: true }],
    });
    await screen.findByText('Care mode is paused');
    await press(/^Empty workout/);
    await within(await screen.findByRole('dialog')).findByText('Open Care mode');
    expect(current().sessions).toEqual([]);
  });
});

it('starts today’s workout once, however often it is tapped', async () => {
  const plan = testPlan(
    ['barbell_bench', 'barbell_squat', 'pullup', 'db_curl', 'plank', 'cable_row'].map((id) => testBlock(id)),
  );
  const { current } = await openInApp(<PlannedCard plan={plan} reasons={[]} now={NOW} />);
  await screen.findByText("Today's workout • Thursday");
  await screen.findByText(/\+2/);
  const start = screen.getByTestId('training.start');
  fireEvent.click(start);
  fireEvent.click(start);
  await waitFor(() => expect(router.push).toHaveBeenCalledWith('/workout'));
  expect(router.push).toHaveBeenCalledTimes(1);
  expect(current().sessions).toHaveLength(1);
});

describe('missed workouts', () => {
  it('are no matter after a warning sign', async () => {
    const warning = { sessionId: 'care', atUtc: NOW, painBefore: 5, painAfter: null, redFlag: true };
    const missed = {
      profile: { ...profile, scheduledWeekdays: [3] },
      sets: [{ ...testSet(1, 'barbell_bench', { occurredAtUtc: '2026-02-26T16:00:00.000Z' }), userId }],
      id: userId,
    };
    const { update } = await openInApp(<MissedWorkoutCard />, missed);
    await screen.findByText('You missed Wednesday');
    await act(() => update((state) => ({ ...state, careCheckIns: [warning] })));
    expect(screen.queryByText('You missed Wednesday')).toBeNull();
  });

  it('offers as many days as were missed, and then says that they are planned', async () => {
    const { current } = await openInApp(<MissedWorkoutCard />, {
      profile: { ...profile, scheduledWeekdays: [3] },
      sets: [{ ...testSet(1, 'barbell_bench', { occurredAtUtc: '2026-02-26T16:00:00.000Z' }), userId }],
      id: userId,
    });
    await screen.findByText('You missed Wednesday');
    await press(/^Add \w+ as a catch-up day$/);
    await screen.findByText(/is now a training day this week\.$/);
    expect(screen.queryByLabelText(/catch-up day/)).toBeNull();
    expect(current().profile.makeUpDays).toHaveLength(1);
    await press('Got it');
    await waitFor(() => expect(screen.queryByText('You missed Wednesday')).toBeNull());
  });

  it('moves a weekday that is missed often, unless it was just chosen, and back', async () => {
    const days = Array.from({ length: 8 }, (_, week) => [2 + week * 7, 4 + week * 7]).flat();
    const sessions = days.map((back, place) =>
      sampleSession(place, {
        status: 'completed',
        startedAt: new Date(Date.parse(NOW) - (back - 1) * 86_400_000).toISOString(),
      }),
    );
    const planned = { ...profile, scheduledWeekdays: [1, 3, 6], daysPerWeek: 3 };
    const { current, update } = await openInApp(<MissedWorkoutCard />, {
      timezone: 'UTC',
      profile: { ...planned, preferenceVersion: 2 },
      sessions,
    });
    expect(screen.queryByLabelText(/^Move to /)).toBeNull();
    // The workouts were planned from the first version.
    await act(() => update((state) => ({ ...state, profile: { ...planned, preferenceVersion: 1 } })));
    const before = current().profile.scheduledWeekdays;
    await press(/^Move to /);
    await screen.findByText(/^Workout moved to /);
    expect(current().profile.scheduledWeekdays).not.toEqual(before);
    await press('Undo');
    await waitFor(() => expect(current().profile.scheduledWeekdays).toEqual(before));
  });
});

describe('routines', () => {
  const routine: Routine = {
    id: sampleId(6, 1),
    name: 'Push day',
    durationMinutes: 45,
    updatedAtUtc: NOW,
    blocks: [
      { exerciseId: 'barbell_bench', sets: 3, repRange: [8, 12], restSeconds: 90, durationSeconds: null },
    ],
  };

  it('are reviewed, then started', async () => {
    route.params = { tab: 'routines' };
    const { current } = await openInApp(<TrainingScreen />, { routines: [routine] });
    await press('Check & start');
    const sheet = within(await screen.findByRole('dialog'));
    fireEvent.click(await sheet.findByLabelText('Start workout'));
    await waitFor(() => expect(router.push).toHaveBeenCalledWith('/workout'));
    expect(current().sessions[0]?.plan.title.en).toBe('Push day');
  });

  it('are deleted only after a question', async () => {
    route.params = { tab: 'routines' };
    const { current } = await openInApp(<TrainingScreen />, { routines: [routine] });
    await press('Routine options');
    await press('Delete');
    expect(current().routines).toHaveLength(1);
    await press('Delete routine');
    await screen.findByText(/^Save a list of exercises here/);
    expect(current().routines).toEqual([]);
  });
});

it('finds exercises in the library, twenty at a time', async () => {
  route.params = { tab: 'library' };
  await openInApp(<TrainingScreen />);
  const rows = () => screen.queryAllByTestId(/^exercise-media-/).length;
  await waitFor(() => expect(rows()).toBe(20));
  await press('Show more');
  await waitFor(() => expect(rows()).toBe(40));

  const search = screen.getByLabelText('Search the library');
  fireEvent.change(search, { target: { value: 'qqqqq' } });
  await screen.findByText('0 exercises');
  await press('Clear filters');
  expect(screen.getByLabelText('Instructions checked').getAttribute('aria-checked')).toBe('false');
  expect(screen.queryByLabelText('Clear filters')).toBeNull();
});

it('recommends a warm-up and a cool-down until both are on', async () => {
  const { current } = await openInApp(<StretchRecommendationCard />);
  fireEvent.click(screen.getByRole('button', { name: 'Stretch before or after training?' }));
  screen.getByText(/^Before training, /);
  fireEvent.click(screen.getByRole('button', { name: 'Turn on' }));
  await waitFor(() => expect(screen.queryByText('Turn on')).toBeNull());
  expect(current().profile.trainingMix).toMatchObject({ warmupMinutes: 5, cooldownMinutes: 5 });
});
