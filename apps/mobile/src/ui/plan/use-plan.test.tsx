// @vitest-environment jsdom

import { act, waitFor } from '@testing-library/react';
import { localDay, shiftDate } from '@velmo/contracts';
import type { PlanDecision, SessionPlan } from '@velmo/training-engine';
import { useState } from 'react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { getPlanBundleCache, setPlanBundleCache } from '../../domain/training/plans/plan-cache';
import {
  PLAN_OWNER,
  planFromToday,
  REST_DAY,
  WORKOUT_DAY,
} from '../../domain/training/plans/sample-bundle.testing';
import { testPlan } from '../../domain/workout/sample-workout.testing';
import { initialState } from '../../state/initial-state';
import type { AppActions } from '../../store/app-context';
import { planFetcher } from '../../store/cloud';
import { closeApp, openInApp } from '../app-testing';
import { usePlan } from './use-plan';
import { useReadPlan } from './use-read-plan';

/**
 * The day by the time zone of the initial state, as `usePlan` reckons it from the state; by
 * another zone the two could differ around midnight.
 */
const today = localDay(Date.now(), initialState().timezone);

let seen: PlanDecision[];
/**
 * Counts on through all tests, so a test has to compare it with an earlier reading of its own.
 */
let timesDrawn = 0;
beforeEach(() => {
  seen = [];
  planFromToday(WORKOUT_DAY);
});
afterEach(closeApp);

/**
 * Notes a decision only where it is another record than the last one noted. The length of `seen`
 * thus tells how often the record changed, while `timesDrawn` goes up with each drawing.
 */
function Seen({ generation }: { readonly generation?: number }) {
  const decision = usePlan(false, undefined, generation);
  timesDrawn += 1;
  if (seen.at(-1) !== decision) seen.push(decision);
  return null;
}

const change = async ({ update }: AppActions, part: Parameters<AppActions['update']>[0]) =>
  act(() => update(part));

it('gives the same record until something else is planned, also while fasting makes the workout lighter', async () => {
  const ramadan = {
    enabled: true,
    startDate: today,
    endDate: today,
    iftarTime: '18:00',
    suhoorTime: '04:00',
    trainingTime: '20:00',
    demand: 'lighter' as const,
  };
  const app = await openInApp(<Seen />, { cloudOwnerId: PLAN_OWNER, ramadan });
  await change(app, (state) => ({ ...state, largeMode: true }));
  await change(app, (state) => ({ ...state, largeMode: false }));
  // Two changes of the state and the saving of the preview lie behind this, and still one record.
  expect(seen).toHaveLength(1);
  expect(seen[0]).toMatchObject({ plan: { ramadanDemand: 'lighter' } });
  // The very same plan object, not an equal one: `withPlan` gives back the decision untouched only
  // then, otherwise it would make a new record.
  expect(app.current().nextWorkoutPreview?.plan).toBe(seen[0]?.kind === 'workout' && seen[0].plan);
});

it('draws nothing anew for a change that has nothing to do with plans', async () => {
  const app = await openInApp(<Seen />, { cloudOwnerId: PLAN_OWNER });
  const before = timesDrawn;
  await change(app, (state) => ({ ...state, allergies: ['fish'] }));
  expect(timesDrawn).toBe(before);
});

it('shows the same workout again once a change of the day is undone', async () => {
  const app = await openInApp(<Seen />, { cloudOwnerId: PLAN_OWNER });
  const nextSessionOverride = { localDay: today, durationMinutes: 30 };
  await change(app, (state) => ({ ...state, nextSessionOverride }));
  // Leaves the field out altogether, so that the state has the same shape as before the change.
  await change(app, ({ nextSessionOverride: _undone, ...state }) => state);
  expect(seen.at(-1)).toMatchObject({ kind: 'workout', plan: seen[0]?.kind === 'workout' && seen[0].plan });
});

/** A rest from before the user told something. */
function planOldRest(today = REST_DAY, ...later: readonly PlanDecision[]) {
  planFromToday(today, ...later);
  const { bundles, ...cache } = getPlanBundleCache();
  // No real settings have this key, so the stored plan counts as made before a change and
  // `isOutdated` can become true.
  setPlanBundleCache({
    ...cache,
    bundles: bundles.map((stored) => ({ ...stored, settings: 'of before' })),
  });
}

// With a fetch under way `planNeeded()` takes the place of the old rest, hence the question; with
// none, the old rest is still the best there is.
it.each([
  [false, 'rest'],
  [true, 'needsClarification'],
])(
  'tells of no rest that may have ended while the newer plan is on its way: %s',
  async (isOnItsWay, kind) => {
    planOldRest();
    const isFetching = vi.spyOn(planFetcher, 'isFetching').mockReturnValue(isOnItsWay);
    await openInApp(<Seen />, { cloudOwnerId: PLAN_OWNER });
    expect(seen.at(-1)).toMatchObject({ kind });
    isFetching.mockRestore();
  },
);

it('leaves a day off that the user has asked for in sight, whatever plan is on its way', async () => {
  planOldRest();
  const isFetching = vi.spyOn(planFetcher, 'isFetching').mockReturnValue(true);
  // Today as a chosen day off makes `isRestWished` hold. The plan then doesn't count as outdated,
  // although its settings are old and the mock reports a fetch.
  const profile = { ...initialState().profile, restDays: [today] };
  await openInApp(<Seen />, { cloudOwnerId: PLAN_OWNER, profile });
  expect(seen.at(-1)?.kind).toBe('rest');
  isFetching.mockRestore();
});

/**
 * A workout by its kind, though without blocks; only its focus makes it a light one.
 */
const LIGHT_DAY = { ...WORKOUT_DAY, plan: { ...testPlan([]), focus: 'mobility' } } as PlanDecision;
it.each([
  ['rest', REST_DAY],
  ['a light session', LIGHT_DAY],
  ['the one from before a change', WORKOUT_DAY],
])('shows a workout in the place of %s only where the newer plan is slow to come', async (_of, ofDay) => {
  // The day in question comes first and a workout after it. With both days to be made up, even a
  // rest ends as a workout below, once the wait is over.
  planOldRest(ofDay, WORKOUT_DAY);
  const isFetching = vi.spyOn(planFetcher, 'isFetching').mockReturnValue(true);
  const setTimer = vi.spyOn(globalThis, 'setTimeout');
  const profile = { ...initialState().profile, makeUpDays: [today, shiftDate(today, 1)] };
  await openInApp(<Seen />, { cloudOwnerId: PLAN_OWNER, profile });
  expect(seen.map(({ kind }) => kind)).not.toContain('workout');
  // Picks the timer of `useIsSlow` out by its length and calls it by hand, so the test needn't
  // wait eight seconds. The number has to match `LONGEST_WAIT_MS`, or nothing ends the wait and
  // the last check fails.
  const endWait = setTimer.mock.calls.find(([, ms]) => ms === 8000)?.[0];
  act(() => endWait?.());
  expect(seen.at(-1)?.kind).toBe('workout');
  setTimer.mockRestore();
  isFetching.mockRestore();
});

const STORED = testPlan([]);
let show: (plan: SessionPlan) => void;
let tapped: () => SessionPlan;
/**
 * Hands its setter and the reader out to the test; `tapped` is replaced at each drawing, so it has
 * to be called through the variable.
 */
function Card() {
  const [plan, setPlan] = useState(STORED);
  show = setPlan;
  tapped = useReadPlan(plan);
  return null;
}

it('starts the workout that was read, not one that has taken its place just before the tap', async () => {
  const clock = vi.spyOn(Date, 'now');
  const startMs = Date.now();
  // The clock stands still between calls, and each time counts from the start of the test.
  const at = (ms: number) => clock.mockReturnValue(startMs + ms);
  at(0);
  const app = await openInApp(<Card />, { cloudOwnerId: PLAN_OWNER });
  // Shows a plan at one moment and taps at another. `act` lets the effect of `useReadPlan` run
  // while the clock still stands at `shownMs`, which becomes the plan's `sinceMs`.
  const tapAfter = (id: string, shownMs: number, tappedMs: number) => {
    at(shownMs);
    act(() => show({ ...testPlan([]), id }));
    at(tappedMs);
    return tapped().id;
  };
  // Nobody has read the first one.
  expect(tapAfter('today', 100, 200)).toBe('today');
  // 'today' was in sight from 100 to 5000, longer than the 1000 needed to read it, and 'newer' for
  // only 500 at the tap.
  expect(tapAfter('newer', 5000, 5500)).toBe('today');
  // 'newer' gave way after 600, unread, so what was read before it is carried on: still 'today'.
  expect(tapAfter('newest', 5600, 5900)).toBe('today');
  at(9000);
  // In sight since 5600, so 3400 have passed and 'newest' counts as read.
  expect(tapped().id).toBe('newest');
  // Another preference version changes `madeFrom`, which drops the plan read before. Without it
  // the tap 100 after the change would still give 'newest'.
  await change(app, (state) => ({
    ...state,
    profile: { ...state.profile, preferenceVersion: state.profile.preferenceVersion + 1 },
  }));
  expect(tapAfter('as wished', 9100, 9200)).toBe('as wished');
  clock.mockRestore();
});

it('shows the workout of an earlier week only where the new plan is slow to come', async () => {
  const { bundles, ...cache } = getPlanBundleCache();
  // Each day moves back by a week while the settings stay, so the week alone makes the plan an old
  // one.
  const earlier = bundles.map(({ bundle, ...stored }) => ({
    ...stored,
    bundle: { ...bundle, days: bundle.days.map((day) => ({ ...day, date: shiftDate(day.date, -7) })) },
  }));
  setPlanBundleCache({ ...cache, bundles: earlier });
  const isFetching = vi.spyOn(planFetcher, 'isFetching').mockReturnValue(true);
  const setTimer = vi.spyOn(globalThis, 'setTimeout');
  await openInApp(<Seen />, { cloudOwnerId: PLAN_OWNER });
  expect(seen.map(({ kind }) => kind)).not.toContain('workout');
  const endWait = setTimer.mock.calls.find(([, ms]) => ms === 8000)?.[0];
  act(() => endWait?.());
  expect(seen.at(-1)?.kind).toBe('workout');
  setTimer.mockRestore();
  isFetching.mockRestore();
});

it('tells a missing plan of the user’s own from a missing regular one', async () => {
  planFromToday();
  await openInApp(
    <>
      <Seen />
      <Seen generation={1} />
    </>,
    { cloudOwnerId: PLAN_OWNER },
  );
  // Both write to the same list in the order they are drawn: the regular one first, then the one
  // with a generation. Later drawings may add more, so only the first two count.
  expect(seen.slice(0, 2)).toMatchObject([
    { questionCode: 'PLAN_BUNDLE_NEEDED' },
    { questionCode: 'PLAN_CUSTOM_NEEDS_CONNECTION' },
  ]);
});

it('first shows what this phone had planned for the day, and then plans it again', async () => {
  // Only the date is faked; timers stay real, since `waitFor` needs them to go on.
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(`${today}T10:30:00Z`) });
  const before = await openInApp(<Seen />, { timezone: 'UTC' });
  const reasonsOf = (decision?: PlanDecision) => decision?.kind === 'workout' && decision.reasons.length;
  // The preview is saved after the drawing, and the second opening has nothing to show at first
  // without it.
  await waitFor(() => expect(before.current().nextWorkoutPreview).toBeDefined());
  const state = before.current();
  await closeApp();

  seen = [];
  // Two hours on, the decisions kept in memory no longer match, as they hold for one hour; the
  // saved preview has to step in.
  vi.setSystemTime(new Date(`${today}T12:30:00Z`));
  await openInApp(<Seen />, state);
  await waitFor(() => expect(reasonsOf(seen.at(-1))).toBeGreaterThan(0));
  // No reasons mark the remembered plan, as `asBefore` gives it an empty list; the one planned
  // anew has some.
  expect(reasonsOf(seen[0])).toBe(0);
  vi.useRealTimers();
});
