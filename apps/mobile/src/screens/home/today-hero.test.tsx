// @vitest-environment jsdom

import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import type { PlanDecision } from '@velmo/training-engine';
import { afterEach, expect, it, vi } from 'vitest';
import { openDatabase } from '../../device/database';
import { planNeeded } from '../../domain/training/plans/plan-needed';
import { testBlock, testPlan, testSet } from '../../domain/workout/sample-workout.testing';
import { initialState } from '../../state/initial-state';
import { sampleSession, sampleSet } from '../../state/samples';
import { closeApp, openInApp, router } from '../testing';
import { WeekCard } from './cards/WeekCard';
import { TodayHero } from './hero/TodayHero';

afterEach(closeApp);

const plan = testPlan([testBlock('barbell_bench')]);
/**
 * The decision carries the versions of its own plan, so the two can't disagree.
 */
const workout: PlanDecision = { kind: 'workout', plan, reasons: [], versions: plan.versions };
/**
 * The one option is titled Care, and later tests tell by that word whether the hero offers
 * something light. No reasons are given, so a test that needs one spreads this object and adds its
 * own.
 */
const rest: PlanDecision = {
  kind: 'rest',
  options: [{ activityId: 'care_session', title: { ar: 'عناية', en: 'Care' }, minutes: 10 }],
  reasons: [],
  reconsiderAfter: null,
};
const stop: PlanDecision = { kind: 'safetyStop', copyKey: 'CARE_RED_FLAG_STOP' };
const conflict: PlanDecision = { kind: 'constraintsConflict', conflicts: [], permittedChanges: [] };

/**
 * Forecast and first day are held fixed, so what a test sees depends on the decision, on doneToday
 * and on the state it opens the app with.
 */
const hero = (decision: PlanDecision, doneToday = false) => (
  <TodayHero decision={decision} forecast={null} firstDay={false} doneToday={doneToday} />
);

// Each row holds the name for the test's title, the decision, whether a workout was done today,
// and a text that must appear. Workout and rest come with both values of doneToday: the workout
// keeps its words, while rest changes from its usual line to praise.
it.each<[string, PlanDecision, boolean, string]>([
  ['a workout', workout, false, 'Start workout'],
  ['another workout after one', workout, true, 'Start workout'],
  ['rest', rest, false, 'Rest is part of progress'],
  ['rest for a pain', { ...rest, reasons: [{ code: 'PAIN_PLACE_UNKNOWN' }] }, false, 'Tell Kivo what hurts'],
  ['rest after a workout', rest, true, 'Strong work. Eat well and sleep well.'],
  ['a warning sign, also after a workout', stop, true, 'Care mode is paused'],
  ['no fitting workout', conflict, false, 'Adjust time or equipment'],
  ['no plan on the phone', planNeeded(), false, 'You need an account to get your plan'],
])('says what a day with %s is about', async (_day, decision, doneToday, text) => {
  await openInApp(hero(decision, doneToday));
  await screen.findByText(text);
});

// The decision is the same as in the next test, which adds only a care mode that is switched on.
// There the lead goes back to a workout without a plan.
it('leads who is in pain, and has no plan yet, to care mode instead of a workout of their own', async () => {
  await openInApp(hero(planNeeded()), { feedback: { soreness: {}, energy: 'normal', restRequested: true } });
  fireEvent.click(await screen.findByRole('button', { name: 'Start with Care mode' }));
  expect(router.push).toHaveBeenCalledWith({ pathname: '/care', params: { only: 1 } });
  // A query gives null where a find would throw, so absence can be checked. It comes after the
  // awaited button, when the hero has been drawn.
  expect(screen.queryByRole('button', { name: 'Train without a plan' })).toBeNull();
});

it('leads to a workout all the same once care mode waits for an account', async () => {
  const { profile } = initialState();
  await openInApp(hero(planNeeded()), {
    feedback: { soreness: {}, energy: 'normal', restRequested: true },
    profile: { ...profile, careMode: { enabled: true, areas: ['knee'], stages: {} } as never },
  });
  await screen.findByRole('button', { name: 'Train without a plan' });
  expect(screen.queryByRole('button', { name: 'Start with Care mode' })).toBeNull();
});

// The test ids follow the state: home.start is there before the tap, home.resume once a session is
// active.
it('starts the workout with one tap, and then leads back to it', async () => {
  const { current } = await openInApp(hero(workout));
  fireEvent.click(screen.getByTestId('home.start'));
  await waitFor(() => expect(router.push).toHaveBeenCalledWith('/workout'));
  expect(current().sessions.map(({ status }) => status)).toEqual(['active']);
  fireEvent.click(await screen.findByTestId('home.resume'));
  // The first push came from starting and the second from resuming. Only the count can show the
  // second, as a check of the path alone would already pass on the first.
  expect(router.push).toHaveBeenCalledTimes(2);
});

// A transaction is held open across the tap. The start has to come through once it ends, and just
// one session may result.
it('takes the tap on Start while something else is being saved', async () => {
  const { current, update } = await openInApp(hero(workout));
  const database = await openDatabase('velmo-v1.db');
  // The promise runs its callback at once, so release is already the real resolve when the
  // transaction begins. The empty function only gives the variable a value before that.
  let release = () => {};
  const released = new Promise<void>((resolve) => {
    release = resolve;
  });
  // Both are begun before the tap and awaited after the release. Awaiting the transaction any
  // earlier would hang, since it ends only when release is called.
  const others = [database.transaction(() => released), update((state) => ({ ...state, seenTips: ['a'] }))];
  fireEvent.click(screen.getByTestId('home.start'));
  release();
  await act(() => Promise.all(others));
  await waitFor(() => expect(router.push).toHaveBeenCalledWith('/workout'));
  expect(current().sessions).toHaveLength(1);
});

it('opens care in place of starting a session of it', async () => {
  const { current } = await openInApp(hero(rest));
  fireEvent.click(screen.getByText('Care'));
  expect(router.push).toHaveBeenCalledWith('/care');
  expect(current().sessions).toEqual([]);
});

// The same set is saved twice, first without pain and then with it, so the report of pain is all
// that can take the option away. The way to train anyway has to stay.
it('offers nothing light to who rests after a care session that hurt', async () => {
  const careMode = { enabled: true, areas: ['knee'], stages: {}, plan: 'only' } as never;
  const { update } = await openInApp(hero(rest), {
    profile: { ...initialState().profile, careMode },
    sessions: [sampleSession(1, { status: 'completed', finishedAt: new Date().toISOString() })],
    sets: [sampleSet(1, 1)],
  });
  expect(screen.getByText('Care')).toBeDefined();
  await act(() => update((state) => ({ ...state, sets: [sampleSet(1, 1, { painReported: true })] })));
  expect(screen.queryByText('Care')).toBeNull();
  expect(screen.getByText('I want to train anyway')).toBeDefined();
});

// The sixth of March 2026 is a Friday and weekday 3 is Wednesday, counted from Sunday as 0. The
// only set is from Thursday the 26th of February, so Wednesday the fourth went by without a
// workout. The make-up offer then stands alone, without the Care option.
it('leads by one way to the care session that was missed', async () => {
  // Only Date is faked. The timers stay real, because the finds and waits below poll with them.
  vi.useFakeTimers({ now: new Date('2026-03-06T09:00:00.000Z'), toFake: ['Date'] });
  const { id, profile } = initialState();
  const careMode = { enabled: true, areas: ['knee'], stages: {}, plan: 'careFirst' } as never;
  await openInApp(hero(rest), {
    profile: { ...profile, scheduledWeekdays: [3], careMode },
    sets: [testSet(1, 'barbell_bench', { userId: id, occurredAtUtc: '2026-02-26T16:00:00.000Z' })],
    id,
  });
  await screen.findByLabelText("Do Wednesday's workout today");
  expect(screen.queryByText('Care')).toBeNull();
  vi.useRealTimers();
});

it.each([
  ['free day', rest],
  ['day with nothing but easy cardio', { ...workout, plan: { ...workout.plan, focus: 'cardio' } }],
  ['day of care beside the training', { ...workout, plan: { ...workout.plan, focus: 'care' } }],
])(
  'offers the workout that was missed on the %s that suits it, and then speaks of it no more',
  async (_, decision) => {
    // One instant sets the clock and is handed to the week's card, so hero and card reckon from
    // the same day.
    const now = '2026-03-06T09:00:00.000Z';
    vi.useFakeTimers({ now: new Date(now), toFake: ['Date'] });
    const { id, profile } = initialState();
    // Hero and card share one app state here: the tap is made in the hero, and the card's line
    // about the missed day has to go because of it.
    const withWeek = (
      <>
        {hero(decision)}
        <WeekCard now={now} />
      </>
    );
    const { current } = await openInApp(withWeek, {
      profile: { ...profile, scheduledWeekdays: [3] },
      sets: [testSet(1, 'barbell_bench', { userId: id, occurredAtUtc: '2026-02-26T16:00:00.000Z' })],
      id,
    });
    await screen.findByText(/^You missed Wednesday/);
    const makeUp = await screen.findByLabelText("Do Wednesday's workout today");
    expect(screen.queryByText('I want to train anyway')).toBeNull();
    fireEvent.click(makeUp);
    // What is saved is the day the workout is moved to, Friday the sixth, and not the Wednesday
    // that was missed.
    await waitFor(() => expect(current().profile.makeUpDays).toEqual(['2026-03-06']));
    expect(screen.queryByText(/^You missed/)).toBeNull();
    vi.useRealTimers();
  },
);
