// @vitest-environment jsdom
import { act, cleanup, fireEvent, screen } from '@testing-library/react';
import { exerciseById } from '@velmo/exercise-catalog';
import type { WorkoutSession } from '@velmo/training-engine';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import {
  TEST_SESSION,
  TEST_START,
  testBlock,
  testPlan,
  testSet,
} from '../../domain/workout/sample-workout.testing';
import { initialState } from '../../state/initial-state';
import { ViewSourceContext } from '../../store/app-context';
import { router } from '../router.testing';
import { renderWith } from '../testing';
import { ResumeBanner } from './ResumeBanner';

const BENCH = 'barbell_bench';

beforeEach(() => {
  vi.useFakeTimers({ now: Date.parse(TEST_START) });
});
afterEach(() => {
  cleanup();
  vi.useRealTimers();
});

const later = (seconds: number) => new Date(Date.parse(TEST_START) + seconds * 1000).toISOString();

function show(change: Partial<WorkoutSession> | undefined, exerciseId = BENCH) {
  const active: WorkoutSession = {
    id: TEST_SESSION,
    plan: testPlan([testBlock(exerciseId)]),
    startedAt: TEST_START,
    finishedAt: null,
    status: 'active',
    restEndsAt: null,
    pausedAt: null,
    note: '',
    ...change,
  };
  const state = {
    ...initialState(),
    sessions: change ? [active] : [],
    sets: [testSet(1, exerciseId, { completion: 'planned' })],
  };
  const view = { state, ready: true, error: null };
  renderWith(
    { locale: 'en' },
    <ViewSourceContext value={{ view: () => view, subscribe: () => () => {} }}>
      <ResumeBanner bottom={12} />
    </ViewSourceContext>,
  );
  expect(screen.queryByRole('button')).toBeNull();
  act(() => void vi.advanceTimersByTime(300));
  return screen.queryByRole('button')?.getAttribute('aria-label');
}

it.each<[string, Partial<WorkoutSession>, string]>([
  ['without a rest', {}, 'Return to workout'],
  ['in a rest', { restEndsAt: later(90) }, 'Return to workout, Rest 1:30 • Next BENCH'],
  ['at the end of a rest', { restEndsAt: later(0.5) }, 'Return to workout, Rest 0:01 • Next BENCH'],
  ['after a rest', { restEndsAt: later(-5) }, 'Return to workout'],
  ['in a pause', { restEndsAt: later(90), pausedAt: TEST_START }, 'Return to workout'],
])('tells what the workout waits for %s', (_case, workout, spoken) => {
  expect(show(workout)).toBe(spoken.replace('BENCH', exerciseById(BENCH)?.name.en ?? ''));
});

it('counts the rest down and leads back', () => {
  show({ restEndsAt: later(90) }, 'not_in_the_catalog');
  act(() => void vi.advanceTimersByTime(2000));
  fireEvent.click(screen.getByText('Rest 1:28'));
  expect(router.push).toHaveBeenCalledExactlyOnceWith('/workout');
});

it('is there only during a workout', () => {
  expect(show(undefined)).toBeUndefined();
});
