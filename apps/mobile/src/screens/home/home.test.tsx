// @vitest-environment jsdom
import { act, screen, waitFor } from '@testing-library/react';
import { MS_PER_DAY } from '@velmo/contracts';
import { RECOMMENDED_TRAINING_MIX } from '@velmo/training-engine';
import { Profiler } from 'react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import {
  PLAN_OWNER,
  planFromToday,
  REST_DAY,
  WORKOUT_DAY,
} from '../../domain/training/plans/sample-bundle.testing';
import { withTrainingMix } from '../../domain/training/week/training-week';
import { initialState } from '../../state/initial-state';
import { sampleSession, sampleSet } from '../../state/samples';
import { renderWith } from '../../ui/testing';
import { SampleStore } from '../developer/SampleStore';
import { closeApp, openInApp, press } from '../testing';
import { HomeScreen } from './HomeScreen';

const MINUTE = 60_000;

// Gives each test a workout day to begin with. Tests about rest call planFromToday again before
// they open the screen.
beforeEach(() => planFromToday(WORKOUT_DAY));
// Runs after a failed test too, so fake clocks don't leak into the next one. The app is closed
// first, while the clocks it was opened under are still in place.
afterEach(async () => {
  await closeApp();
  vi.useRealTimers();
});

/**
 * Waits in real time, inside act so that updates arriving meanwhile are applied. It works under
 * the fake clocks below as well, because setTimeout isn't among those replaced.
 */
const later = (ms: number) => act(() => new Promise((resolve) => setTimeout(resolve, ms)));

it('draws nothing anew while nothing changes', async () => {
  // The clocks of the screen are the test's; the store and the pauses between its tasks go on by themselves.
  const now = new Date().setMinutes(10, 0, 0);
  // The time is set to minute 10 of the hour, so the four minutes added later end at minute 14.
  // They cross neither an hour nor midnight, when a new drawing could be right.
  vi.useFakeTimers({ now, toFake: ['Date', 'setInterval', 'clearInterval'] });
  const drawn = vi.fn();
  await openInApp(
    <Profiler id="home" onRender={drawn}>
      <HomeScreen />
    </Profiler>,
    { cloudOwnerId: PLAN_OWNER, sessions: [sampleSession(1)], sets: [sampleSet(1, 1)] },
  );
  await screen.findByTestId('home.all-tools');
  // Repeats until a full 600 ms pass without a render, which means loading has settled. The last
  // round leaves the counter at zero, and the final expectation builds on that.
  do {
    drawn.mockClear();
    await later(600);
  } while (drawn.mock.calls.length > 0);
  // Lets the faked intervals of four minutes fire at once. They may run, but none may cause a
  // render.
  act(() => void vi.advanceTimersByTime(4 * MINUTE));
  expect(drawn).not.toHaveBeenCalled();
});

it('shows today’s workout before it reads years of training', () => {
  const sessions = Array.from({ length: 200 }, (_, number) => sampleSession(number));
  // 25 sets go to each session: sets 0 to 24 belong to session 0, and set 4999 to session 199.
  const log = Array.from({ length: 5000 }, (_, number) => sampleSet(number, Math.floor(number / 25)));
  // The limit is 1.1 × 5000 = 5500 reads, enough for one pass through the log and 500 more, but
  // not for two passes.
  let reads = 0;
  const sets = new Proxy(log, {
    get(target, key) {
      // Counts only keys that begin with a digit, which are the elements. Reading length or a
      // method such as map adds nothing, while reading one element twice adds two.
      if (typeof key === 'string' && /^\d/.test(key)) reads += 1;
      return Reflect.get(target, key);
    },
  });
  renderWith(
    { locale: 'en' },
    <SampleStore changes={{ cloudOwnerId: PLAN_OWNER, sessions, sets }}>
      <HomeScreen />
    </SampleStore>,
  );
  // Doesn't wait as findBy would, so the button has to be there straight after the first
  // rendering.
  screen.getByTestId('home.start');
  // Once, for the key under which the plan is remembered.
  expect(reads).toBeLessThan(1.1 * log.length);
});

it('takes away the tip about "Why this?" once that was opened', async () => {
  await openInApp(<HomeScreen />, { cloudOwnerId: PLAN_OWNER });
  // The tip has to be seen first, or its absence after the press would prove nothing.
  await screen.findByTestId('tip.home.whyToday');
  press('Why this?');
  await waitFor(() => expect(screen.queryByTestId('tip.home.whyToday')).toBeNull());
});

it('welcomes a newcomer on the first day alone', async () => {
  // Opens and closes the app within one call, so the second screen isn't mixed with the first. The
  // text is read out before closing.
  const opened = async (daysAgo: number) => {
    const onboardingStartedAtUtc = new Date(Date.now() - daysAgo * MS_PER_DAY).toISOString();
    await openInApp(<HomeScreen />, { cloudOwnerId: PLAN_OWNER, onboardingStartedAtUtc });
    const { textContent } = await screen.findByTestId('home.kivo');
    await closeApp();
    return textContent;
  };
  expect(await opened(0)).toContain("It's your first day");
  expect(await opened(9)).not.toContain("It's your first day");
});

it('tells who trains once a week whether that is done', async () => {
  const { profile } = initialState();
  // One moment serves as start, end and time of the set, so the session and its set can't fall
  // into different weeks.
  const open = (finishedAt: string) =>
    openInApp(<HomeScreen />, {
      cloudOwnerId: PLAN_OWNER,
      profile: { ...profile, daysPerWeek: 1, scheduledWeekdays: [1] },
      sessions: [{ ...sampleSession(1), status: 'completed', startedAt: finishedAt, finishedAt }],
      sets: [sampleSet(1, 1, { userId: profile.id, completion: 'completed', occurredAtUtc: finishedAt })],
    });
  // Eight days are longer than a week, so this workout lies outside the current one on whatever
  // weekday the test runs.
  await open(new Date(Date.now() - 8 * MS_PER_DAY).toISOString());
  await screen.findByText('0 of 1 workout');
  await closeApp();
  await open(new Date().toISOString());
  await screen.findByText('1 workout');
});

it('offers mobility once on a day of rest', async () => {
  const mobility = { activityId: 'mobility_flow', title: { ar: 'مرونة', en: 'Mobility' }, minutes: 10 };
  const open = async (options: readonly unknown[], cloudOwnerId: string | null = PLAN_OWNER) => {
    // The plan is set before the app opens, since the screen is drawn from it. The cast is needed
    // because the options come in as unknown.
    planFromToday({ ...REST_DAY, options } as typeof REST_DAY);
    await openInApp(<HomeScreen />, {
      cloudOwnerId,
      profile: { ...initialState().profile, scheduledWeekdays: [] },
    });
    await screen.findByTestId('home.all-tools');
  };
  await open([]);
  await screen.findByText('20-min mobility session?');
  await closeApp();
  await open([mobility]);
  // Seeing the option proves that the tiles are drawn, so the missing question in the next check
  // isn't just a screen still loading.
  screen.getByText('Mobility');
  expect(screen.queryByText('20-min mobility session?')).toBeNull();
  await closeApp();
  // Who has no account begins with a workout, whatever the day.
  await open([], null);
  // The start button is awaited first for the same reason: only a drawn screen can show that the
  // question is absent.
  await screen.findByTestId('home.start');
  expect(screen.queryByText('20-min mobility session?')).toBeNull();
});

it('offers a walk after a workout, but not to who is told to rest what hurts', async () => {
  const { profile } = withTrainingMix(initialState(), RECOMMENDED_TRAINING_MIX);
  const finishedAt = new Date().toISOString();
  const weeksAgo = new Date(Date.now() - 14 * MS_PER_DAY).toISOString();
  // The two runs differ in painReported alone, so the walk can vanish only because of the pain.
  const openAfter = async (painReported: boolean) => {
    const told = {
      painReported,
      userId: profile.id,
      completion: 'completed',
      occurredAtUtc: finishedAt,
    } as const;
    planFromToday(REST_DAY);
    await openInApp(<HomeScreen />, {
      cloudOwnerId: PLAN_OWNER,
      profile: { ...profile, scheduledWeekdays: [] },
      // On the last day of a week nobody is asked for more who begins on it.
      sessions: [weeksAgo, finishedAt].map((at, number) => ({
        ...sampleSession(number),
        status: 'completed',
        startedAt: at,
        finishedAt: at,
      })),
      sets: [sampleSet(0, 0, { ...told, occurredAtUtc: weeksAgo }), sampleSet(1, 1, told)],
    });
    await screen.findByTestId('home.all-tools');
  };
  await openAfter(false);
  // The pattern leaves the middle of the sentence open, so a change in the kind or length of the
  // walk doesn't break the test.
  await screen.findByText(/^End with a .* walk/);
  await closeApp();
  await openAfter(true);
  // Waiting for the advice shows that the report of pain has reached the screen before the walk is
  // looked for.
  await screen.findByText('Rest the part that hurts.');
  expect(screen.queryByText(/^End with a .* walk/)).toBeNull();
});

it('tells of a workout that was left open until the next day', async () => {
  // 1.2 days are 28.8 hours, more than a full day, so the start falls on an earlier date at
  // whatever hour the test runs.
  const startedAt = new Date(Date.now() - 1.2 * MS_PER_DAY).toISOString();
  // The only completed set, and thus the one that the message counts.
  const set = sampleSet(1, 1, { completion: 'completed', occurredAtUtc: startedAt });
  await openInApp(<HomeScreen />, {
    cloudOwnerId: PLAN_OWNER,
    sessions: [{ ...sampleSession(1), status: 'active', startedAt, finishedAt: null }],
    sets: [set],
  });
  // Matched from start to end, so the singular "1 set" and the full stop are checked too.
  await screen.findByText(/^Your last workout was still open, so we closed it\. Saved: 1 set\.$/);
});
