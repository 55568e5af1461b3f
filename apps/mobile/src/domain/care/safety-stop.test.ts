import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { newCareMode, type SessionPlan, withCareCheckIn, withCareMode } from '@velmo/training-engine';
import { afterEach, beforeEach, expect, test } from 'vitest';
import type { AppState } from '../../state/app-state';
import { initialState } from '../../state/initial-state';
import { sampleId, sampleSession } from '../../state/samples';
import { EMPTY_PLAN_CACHE, setPlanBundleCache } from '../plans/plan-cache';
import { plannerInputForState } from '../plans/planner-input';
import { routineFromPlan } from '../routines/routine';
import { refuseWhenStopped, SAFETY_STOP, SAFETY_STOP_TEXT } from './safety-stop';

const NOW = '2026-03-02T09:00:00.000Z';
const { plan } = sampleSession(1);
const DOMAIN = join(import.meta.dirname, '..');

type Path = (give: (...args: never[]) => unknown, state: AppState) => unknown;
const call = (give: (...args: never[]) => unknown, ...args: unknown[]) => give(...(args as never[]));
const fromState: Path = (give, state) => call(give, state, NOW);
const fromRoutine = () => routineFromPlan(plan, sampleId(6, 1), 'Chest', NOW);
const inputOf = (state: AppState) => plannerInputForState(state, NOW);

/** Every function that gives a workout, a session, or something to train in it. */
const GIVES_TRAINING: Readonly<Record<string, Path>> = {
  activeSessionPlan: (give, state) => call(give, state, NOW, { kind: 'cardio', minutes: 20 }),
  adaptRoutine: (give, state) => call(give, fromRoutine(), inputOf(state)),
  bundleDayFor: (give, state) => call(give, state, plan, NOW),
  careSessionPlan: fromState,
  chairSessionPlan: fromState,
  // On some day of the week there is one.
  currentNudge: (give, state) =>
    [2, 3, 4, 5, 6, 7, 8].map((day) => call(give, state, `2026-03-0${day}T09:00:00.000Z`)).find(Boolean) ??
    null,
  planForInput: (give, state) => call(give, state, inputOf(state)),
  planForState: fromState,
  readySession: (give, state) => call(give, state, NOW, { kind: 'mobility', minutes: 20 }),
  routineDecision: (give, state) => call(give, inputOf(state), fromRoutine()),
  shortVersionFor: fromState,
  swapBlock: (give, state) =>
    call(give, state, { plan, blockIndex: 0, replacementId: 'chest_press', now: NOW }),
  todaysBundleDay: fromState,
};

/** These only look through, or change, a plan or a day that they are handed. */
const HANDED_A_PLAN = [
  ...['applyRamadanPlan', 'planWithTrainingModes', 'previewPlanHistory', 'reorderWorkoutBlock'],
  ...['bundleSession', 'pickBundleDay', 'swapFromAlternative', 'withExerciseGroup', 'withGroupDuration'],
  ...['withAddedBlock', 'withBlockAt', 'withoutBlock', 'withoutExtraPart'],
];
/** They hold nothing to train: an empty plan, which can't be started, and the lack of one. */
const EMPTY = ['emptyPlan', 'planNeeded'];

const bundleWith = (workout: SessionPlan) => {
  const session = (kind: string) => ({ kind, minutes: 20, plan: workout });
  const day = {
    date: '2026-03-02',
    decision: { kind: 'workout' as const, plan: workout, reasons: [], versions: workout.versions },
    alternatives: workout.blocks.map((block) => [
      { exerciseId: 'chest_press', kind: 'busy', block: { ...block, exerciseId: 'chest_press' } },
    ]),
    sessions: ['cardio', 'chair', 'mobility', 'care'].map(session),
    short: workout,
  };
  return {
    schemaVersion: 1,
    bundleId: 'week',
    userId: sampleId(7, 1),
    scope: 'week',
    issuedAt: '2026-03-02T05:00:00.000Z',
    expiresAt: '2026-03-30T05:00:00.000Z',
    days: [day],
    signature: { alg: 'Ed25519', value: '' },
  };
};

const care = newCareMode({
  areas: ['knee'],
  plan: 'alongside',
  sessionsPerWeek: 2,
  sessionMinutes: 20,
  now: '2026-03-01T09:00:00.000Z',
});
const well = withCareMode({ ...initialState(), cloudOwnerId: sampleId(7, 1) }, care);
const chestPain = { sessionId: 'today', atUtc: NOW, painBefore: 0, painAfter: null, redFlag: true };
const warned = withCareCheckIn(well, chestPain);

beforeEach(() =>
  setPlanBundleCache({ ...EMPTY_PLAN_CACHE, bundles: [{ variant: '', bundle: bundleWith(plan) }] }),
);
afterEach(() => setPlanBundleCache(EMPTY_PLAN_CACHE));

/** The exported functions of the domain whose result holds a plan, with the file of each. */
function plansGiven(): Map<string, string> {
  const found = new Map<string, string>();
  const files = readdirSync(DOMAIN, { recursive: true, encoding: 'utf8' });
  for (const file of files.filter((each) => /(?<!\.test|\.testing|\.d)\.ts$/.test(each))) {
    for (const declared of readFileSync(join(DOMAIN, file), 'utf8').split(/\n(?=export )/)) {
      const name = /^export (?:async )?(?:function|const) (\w+)/.exec(declared)?.[1];
      const result = /\): (\{\n[\s\S]*?\n\}|[^\n]*)/.exec(declared)?.[1] ?? '';
      const givesPlan = /\b(SessionPlan|PlanDecision|PlanBundleDay|BundlePick|DailyNudge)\b/.test(result);
      if (name && (givesPlan || name === 'shortVersionFor')) found.set(name, file);
    }
  }
  return found;
}

test('every way to a workout is known, and asks whether training is stopped', () => {
  const known = [...Object.keys(GIVES_TRAINING), ...HANDED_A_PLAN, ...EMPTY];
  expect([...plansGiven().keys()].sort()).toEqual(known.sort());
});

test.each(Object.entries(GIVES_TRAINING))('%s gives nothing after a warning sign', async (name, path) => {
  const module = await import(join(DOMAIN, plansGiven().get(name) ?? ''));
  const given = (state: AppState) => path(module[name], state);
  expect(given(well)).toBeTruthy();
  expect(given(well)).not.toEqual(SAFETY_STOP);

  const { careMode: _removed, ...withoutCare } = warned.profile;
  const switchedOff = withCareMode(warned, { ...care, enabled: false });
  for (const stopped of [warned, switchedOff, { ...warned, profile: withoutCare }]) {
    expect([null, SAFETY_STOP]).toContainEqual(given(stopped));
  }
  expect(given(withCareMode(warned, { ...care, screenedAtUtc: '2026-03-02T10:00:00.000Z' }))).toBeTruthy();
});

test('a workout is refused, and the reason told', async () => {
  expect(() => refuseWhenStopped(warned)).toThrow('SAFETY_STOP');
  expect(() => refuseWhenStopped(well)).not.toThrow();
  const { noSessionText } = await import('../week/light-sessions');
  expect(noSessionText(warned, NOW)).toBe(SAFETY_STOP_TEXT);
});
