// @vitest-environment jsdom
import { fireEvent, screen, waitFor } from '@testing-library/react';
import type { TrainingMix } from '@velmo/contracts';
import { RECOMMENDED_TRAINING_MIX } from '@velmo/training-engine';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { activeWorkout } from '../../domain/basics/log/active-workout';
import { PLAN_OWNER, planSessionToday } from '../../domain/training/plans/sample-bundle.testing';
import type { AppState } from '../../state/app-state';
import { initialState } from '../../state/initial-state';
import { services } from '../../store/services';
import { closeApp, openInApp } from '../app-testing';
import { router } from '../router.testing';
import { press } from '../testing';
import { TrainingMixEditor } from './TrainingMixEditor';
import { TrainingMixRows } from './TrainingMixRows';

/**
 * The spy has no implementation of its own, so the real method still runs and the calls are
 * recorded beside it.
 */
const track = vi.spyOn(services, 'track');
vi.spyOn(services, 'communityAction').mockResolvedValue(undefined);
// The spies are shared by the whole module. Without this, a call recorded in one test could
// satisfy an expectation in the next.
beforeEach(() => vi.clearAllMocks());
afterEach(closeApp);

/**
 * Gives the texts of the pressed buttons in one group. They are searched on the whole page and
 * then narrowed by the label of the nearest group, so an equal "5 min" elsewhere doesn't count. It
 * throws if no button on the page is pressed.
 */
const chosen = (choices: string) =>
  screen
    .getAllByRole('button', { pressed: true })
    .filter((chip) => chip.closest('[role=group]')?.getAttribute('aria-label') === choices)
    .map(({ textContent }) => textContent);

/**
 * Lays the given fields over the recommended mix, so a test names only those it depends on and
 * takes the rest as recommended.
 */
const withMix = (trainingMix: Partial<TrainingMix>): Partial<AppState> => {
  const { profile } = initialState();
  return { profile: { ...profile, trainingMix: { ...RECOMMENDED_TRAINING_MIX, ...trainingMix } } };
};

describe('the list of extras', () => {
  it('opens one at a time, and shows what is saved', async () => {
    const { current } = await openInApp(<TrainingMixRows />, withMix({}));
    // The name is made of the row's title and its value, so finding the row also proves that 5
    // minutes are shown while it is closed.
    press('Warm-up before training, 5 min');
    expect(chosen('Warm-up length')).toEqual(['5 min']);
    press('Cardio, 1/week');
    expect(screen.queryByText('Warm-up length')).toBeNull();

    press('10 min');
    // The new minutes change the row's title and value, yet it is still expanded, because the open
    // row is remembered by id and not by its text.
    await screen.findByRole('button', { name: 'Cardio after training, 10 min', expanded: true });
    // toEqual covers the whole formula: the change must add this one key and leave no others
    // behind.
    expect(current().profile.trainingFormula).toEqual({ cardioFinisherMinutes: 10 });
    screen.getByText(/about 65 min in all/);
    const change = { setting: 'cardioFinisherMinutes', value: 10, source: 'extras' };
    expect(track).toHaveBeenCalledWith('training_mix_changed', change);

    press('Cardio after training, 10 min');
    expect(screen.queryByText('How many days a week')).toBeNull();
  });

  it('switches all of them off at once', async () => {
    // Starts with three days of cardio, so that their absence at the end can only come from the
    // preset.
    await openInApp(<TrainingMixRows source="onboarding" />, withMix({ cardioDaysPerWeek: 3 }));
    fireEvent.click(screen.getByTestId('mix.preset-lifting'));
    await screen.findByText(/^All extras are off/);
    screen.getByText('Steady (you can talk while doing it) · no cardio-only days');
    expect(screen.queryByText('How should we count the time for extras?')).toBeNull();
    // The days of the strip are images labelled with their purpose. Finding none with cardio shows
    // that the planned week has followed the preset too.
    expect(screen.queryByRole('img', { name: /Cardio/ })).toBeNull();
  });
});

describe('the form of extras', () => {
  it('starts the session that comes nearest to what was set', async () => {
    planSessionToday('cardio', 'zone2');
    const changes = { ...withMix({}), cloudOwnerId: PLAN_OWNER };
    const { current } = await openInApp(<TrainingMixEditor source="program" />, changes);
    press('Start 30 min of cardio now');
    // The start is asynchronous, so the state is read only after the navigation has been seen.
    await waitFor(() => expect(router.push).toHaveBeenCalledWith('/workout'));
    expect(activeWorkout(current())).toBeDefined();
    const start = { kind: 'cardio', style: 'zone2', minutes: 30, source: 'training_mix' };
    expect(track).toHaveBeenCalledWith('active_session_started', start);
    // One workout at a time.
    expect(screen.queryByRole('button', { name: /^Start/ })).toBeNull();
  });

  it('starts nothing from other places', async () => {
    // No workout has been started here, so it is the source alone that holds the start buttons
    // back.
    await openInApp(<TrainingMixEditor source="onboarding" showTargets={false} />);
    expect(screen.queryByRole('button', { name: /^Start/ })).toBeNull();
    expect(screen.queryByText('Weekly health targets')).toBeNull();
  });
});
