// @vitest-environment jsdom

import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import type { TrainingMix } from '@velmo/contracts';
import { localDay } from '@velmo/localisation';
import { RECOMMENDED_TRAINING_MIX } from '@velmo/training-engine';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { alerts } from '../../device/alert.testing';
import type { PlanBundle } from '../../domain/plans/plan-bundle';
import { EMPTY_PLAN_CACHE, setPlanBundleCache } from '../../domain/plans/plan-cache';
import { activeWorkout } from '../../domain/workout/active-workout';
import type { AppState } from '../../state/app-state';
import { initialState } from '../../state/initial-state';
import { sampleId, sampleSession } from '../../state/samples';
import { services } from '../../store/services';
import { TrainingMixRows } from '../../ui/plan/TrainingMixRows';
import { button, closeApp, openInApp, press } from '../testing';
import { NudgeCard } from './NudgeCard';
import { StretchRecommendationCard } from './StretchRecommendationCard';
import { TrainingMixEditor } from './TrainingMixEditor';
import { WeeklyTargetsPanel } from './WeeklyTargetsPanel';

/**
 * vi.mock is moved above the imports, so its factory can only use what vi.hoisted has made before
 * that. A plain constant would not exist yet.
 */
const router = vi.hoisted(() => ({ push: vi.fn() }));
vi.mock('expo-router', () => ({ router }));

/**
 * Only watches: the real method still runs. The community call below is replaced instead, so it
 * settles at once without doing its work.
 */
const track = vi.spyOn(services, 'track');
vi.spyOn(services, 'communityAction').mockResolvedValue(undefined);
beforeEach(() => {
  // Empties the shared array in place, because the module that fills it holds on to the same one.
  alerts.length = 0;
  vi.clearAllMocks();
});
afterEach(async () => {
  // The cache lives outside the app's state, so a plan left in it would reach the next test.
  setPlanBundleCache(EMPTY_PLAN_CACHE);
  await closeApp();
});

/**
 * The cached plan and the signed-in state both carry this id, which makes the plan belong to the
 * user of the test.
 */
const OWNER = sampleId(7, 1);
/**
 * Lists the texts of the pressed chips in one named group. Other groups may have pressed chips
 * too, so each is checked by the label of the group around it. It throws when nothing at all is
 * pressed.
 */
const chosen = (choices: string) =>
  screen
    .getAllByRole('button', { pressed: true })
    .filter((chip) => chip.closest('[role=group]')?.getAttribute('aria-label') === choices)
    .map(({ textContent }) => textContent);

/**
 * Starts from the recommended mix and lays the given choices over it, so a test names only what
 * matters to it.
 */
const withMix = (trainingMix: Partial<TrainingMix>): Partial<AppState> => {
  const { profile } = initialState();
  return { profile: { ...profile, trainingMix: { ...RECOMMENDED_TRAINING_MIX, ...trainingMix } } };
};

/** Puts a ready session of 25 minutes into today's plan. */
function planToday(kind: string, style?: string): void {
  // Read once, so the day and both ends of the plan's validity come from the same moment.
  const now = Date.now();
  // The date is the local day in the starting timezone. Near midnight the UTC date could be
  // another one, and the plan would then have nothing for today.
  const day = {
    date: localDay(new Date(now).toISOString(), initialState().timezone),
    decision: { kind: 'rest' },
    alternatives: [],
    sessions: [{ kind, minutes: 25, plan: sampleSession(1).plan, ...(style && { style }) }],
  };
  // Valid from a minute ago until a day from now, so the present lies well inside. The cast is
  // needed because only a part of a full plan is filled in.
  const bundle = {
    schemaVersion: 1,
    bundleId: 'a',
    userId: OWNER,
    scope: 'week',
    issuedAt: new Date(now - 60_000).toISOString(),
    expiresAt: new Date(now + 86_400_000).toISOString(),
    days: [day],
    signature: { alg: 'Ed25519', value: '' },
  } as unknown as PlanBundle;
  setPlanBundleCache({ ...EMPTY_PLAN_CACHE, bundles: [{ bundle, variant: '' }] });
}

describe('the list of extras', () => {
  it('opens one at a time, and shows what is saved', async () => {
    const { current } = await openInApp(<TrainingMixRows />, withMix({}));
    // The name of a row includes its present value, so finding it also checks what is shown.
    press('Warm-up before lifting, 5 min');
    expect(chosen('Warm-up length')).toEqual(['5 min']);
    press('Cardio after lifting, Off');
    // Opening the cardio row must have closed the warm-up row.
    expect(screen.queryByText('Warm-up length')).toBeNull();

    press('10 min');
    // The new value in the name shows that the choice has arrived, and the row must still be open
    // after it.
    await screen.findByRole('button', { name: 'Cardio after lifting, 10 min', expanded: true });
    // The minutes after lifting are kept in the training formula and not in the training mix,
    // where the other extras of these tests are.
    expect(current().profile.trainingFormula).toEqual({ cardioFinisherMinutes: 10 });
    screen.getByText(/about 65 min at the gym/);
    // The component got no source, so this is the one it falls back to.
    const change = { setting: 'cardioFinisherMinutes', value: 10, source: 'extras' };
    expect(track).toHaveBeenCalledWith('training_mix_changed', change);

    press('Cardio after lifting, 10 min');
    expect(screen.queryByText('How many days')).toBeNull();
  });

  it('switches all of them off at once', async () => {
    // Starts with three cardio days, so the text about no cardio-only days can only come from the
    // preset.
    await openInApp(<TrainingMixRows source="onboarding" />, withMix({ cardioDaysPerWeek: 3 }));
    fireEvent.click(screen.getByTestId('mix.preset-lifting'));
    await screen.findByText(/^All extras are off/);
    screen.getByText('Steady (you can talk while doing it) · no cardio-only days');
    expect(screen.queryByText('Where do extras count?')).toBeNull();
    expect(screen.queryByRole('img', { name: /Cardio/ })).toBeNull();
  });
});

describe('the nudge of the day', () => {
  // No weekday is scheduled, so today is a rest day whenever the test runs.
  const restDay = (): Partial<AppState> => {
    const { profile } = initialState();
    return { profile: { ...profile, scheduledWeekdays: [] }, cloudOwnerId: OWNER };
  };
  // One entry per nudge shown. An entry without an answer gives undefined, so [undefined] means
  // shown once and still open, while plain undefined means that there is no log.
  const outcomes = ({ nudgeLog }: AppState) => nudgeLog?.map(({ outcome }) => outcome);

  it('is noted once, when it is first shown', async () => {
    const { current } = await openInApp(<NudgeCard />, restDay());
    await waitFor(() => expect(outcomes(current())).toEqual([undefined]));
    screen.getByText('20-min mobility flow?');
    expect(track.mock.calls.filter(([event]) => event === 'nudge_shown')).toHaveLength(1);
  });

  it('starts the session that it offers', async () => {
    planToday('mobility');
    const { current } = await openInApp(<NudgeCard />, restDay());
    press("Let's go");
    // Pressed again before the first press is done. Only one session may start, so the app must go
    // to the workout just once.
    press("Let's go");
    await waitFor(() => expect(router.push).toHaveBeenCalledWith('/workout'));
    expect(router.push).toHaveBeenCalledTimes(1);
    expect(outcomes(current())).toEqual(['accepted']);
    expect(activeWorkout(current())).toBeDefined();
  });

  // No plan is cached here, so there is nothing to start. The nudge must not count as accepted, or
  // it would be gone without a workout.
  it('stays, and tells why, when there is no such session', async () => {
    const { current } = await openInApp(<NudgeCard />, restDay());
    press("Let's go");
    expect(alerts.map(({ title }) => title)).toEqual(['Connect once to get your plan']);
    await waitFor(() => expect(outcomes(current())).toEqual([undefined]));
    button("Let's go");
    expect(router.push).not.toHaveBeenCalled();
  });

  it('is gone for the day after a no, and for good when switched off', async () => {
    const { current, update } = await openInApp(<NudgeCard />, restDay());
    press('Not today');
    await waitFor(() => expect(screen.queryByText('20-min mobility flow?')).toBeNull());
    expect(outcomes(current())).toEqual(['dismissed']);

    // Takes the refusal away, so the nudge comes back and can be switched off for good.
    await act(() => update((state) => ({ ...state, nudgeLog: [] })));
    press(/^Turn these off/);
    await waitFor(() => expect(current().profile.trainingMix?.nudges).toBe(false));
    // Empties the log once more. Now only the setting can keep the nudge away, which is the point
    // of the last check.
    await act(() => update((state) => ({ ...state, nudgeLog: [] })));
    expect(screen.queryByText('20-min mobility flow?')).toBeNull();
  });
});

it('recommends a warm-up and a cool-down until both are on', async () => {
  const { current } = await openInApp(<StretchRecommendationCard />);
  press('Stretch before or after training?');
  screen.getByText(/^Before lifting/);
  press('Turn on');
  await waitFor(() => expect(screen.queryByText('Turn on')).toBeNull());
  // One press sets both, so warm-up and cool-down are 5 minutes each and the offer goes away.
  expect(current().profile.trainingMix).toMatchObject({ warmupMinutes: 5, cooldownMinutes: 5 });
});

it('lets the weekly targets be changed in place', async () => {
  await openInApp(<WeeklyTargetsPanel />);
  screen.getByText('0 of 150 min');
  press('Edit');
  press('225 min');
  // The progress line follows the new target while the choices are still open.
  await screen.findByText('0 of 225 min');
  press('Done');
  // A plain string must match the whole text, so the line with 0 of 225 min isn't found by this.
  // Only the chip would be, and it has to be gone.
  expect(screen.queryByText('225 min')).toBeNull();
});

describe('the form of extras', () => {
  it('starts the session that comes nearest to what was set', async () => {
    // The plan holds 25 minutes while the form asks for 30. No session fits exactly, so the
    // nearest one must be used.
    planToday('cardio', 'zone2');
    const changes = { ...withMix({}), cloudOwnerId: OWNER };
    const { current } = await openInApp(<TrainingMixEditor source="program" />, changes);
    press('Start 30-min cardio now');
    await waitFor(() => expect(router.push).toHaveBeenCalledWith('/workout'));
    expect(activeWorkout(current())).toBeDefined();
    // The event carries the 30 minutes that were asked for, not the 25 of the cached session.
    const start = { kind: 'cardio', style: 'zone2', minutes: 30, source: 'training_mix' };
    expect(track).toHaveBeenCalledWith('active_session_started', start);
    // One workout at a time.
    expect(screen.queryByRole('button', { name: /^Start/ })).toBeNull();
  });

  it('starts nothing from other places', async () => {
    // Any source but the program gets no start buttons, and showTargets set to false takes the
    // last section away.
    await openInApp(<TrainingMixEditor source="onboarding" showTargets={false} />);
    expect(screen.queryByRole('button', { name: /^Start/ })).toBeNull();
    expect(screen.queryByText('Weekly health targets')).toBeNull();
  });
});
