import { type SetEvent, shiftDate, weekdayOf } from '@velmo/contracts';
import type { PlanBundleDay } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { initialState } from '../../../state/initial-state';
import { sampleId, sampleSession, sampleSet } from '../../../state/samples';
import { localTimeOn } from '../../basics/clock/wall-clock';
import { EMPTY_PLAN_CACHE, setPlanBundleCache, withStoredBundle } from '../../training/plans/plan-cache';

/** A Wednesday in Cairo, two hours ahead of UTC. */
export const TODAY = '2026-03-04';
export const at = (clock: string, day = TODAY): string => localTimeOn(day, 'Africa/Cairo', clock);

const OWNER = sampleId(7, 1);
const { plan } = sampleSession(1);

type Trained = { readonly daysAgo: number; readonly clock?: string; readonly kg?: number };

/** Somebody who trained on these days, three bench presses each time, and is to train on some weekdays. */
export function lifeOf(
  trained: readonly Trained[],
  changes: Partial<AppState> = {},
  scheduledWeekdays: readonly number[] = [1, 3, 5],
  focus = plan.focus,
): AppState {
  const state = initialState();
  const sessions = trained.map(({ daysAgo, clock = '18:00' }, index) => {
    const startedAt = at(clock, shiftDate(TODAY, -daysAgo));
    const finishedAt = new Date(Date.parse(startedAt) + 3_600_000).toISOString();
    return sampleSession(index, { startedAt, finishedAt });
  });
  const sets = trained.flatMap(({ kg = 60 }, index): SetEvent[] =>
    [1, 2, 3].map((set) => {
      const event = sampleSet(index * 3 + set, index);
      const occurredAtUtc = sessions[index]?.startedAt ?? event.occurredAtUtc;
      return { ...event, userId: OWNER, occurredAtUtc, load: { ...event.load, value: kg } };
    }),
  );
  planWeek(scheduledWeekdays, focus);
  return {
    ...state,
    id: OWNER,
    cloudOwnerId: OWNER,
    notifications: true,
    onboardingDone: true,
    timezone: 'Africa/Cairo',
    profile: {
      ...state.profile,
      id: OWNER,
      timezone: 'Africa/Cairo',
      daysPerWeek: scheduledWeekdays.length,
      scheduledWeekdays: [...scheduledWeekdays],
    },
    sessions,
    sets,
    ...changes,
  };
}

/** Puts the plan of the coming days onto the phone. */
function planWeek(scheduledWeekdays: readonly number[], focus: string): void {
  const days = [0, 1, 2, 3, 4, 5, 6].map((ahead): PlanBundleDay => {
    const date = shiftDate(TODAY, ahead);
    const decision = scheduledWeekdays.includes(weekdayOf(date))
      ? ({ kind: 'workout', plan: { ...plan, focus }, reasons: [], versions: plan.versions } as const)
      : ({ kind: 'rest', options: [], reasons: [], reconsiderAfter: null } as const);
    return { date, decision, alternatives: [], sessions: [] };
  });
  setPlanBundleCache(
    withStoredBundle(
      EMPTY_PLAN_CACHE,
      {
        variant: '',
        bundle: {
          schemaVersion: 1,
          bundleId: 'week',
          userId: OWNER,
          scope: 'week',
          issuedAt: at('00:05'),
          expiresAt: at('00:05', shiftDate(TODAY, 20)),
          days,
          signature: { alg: 'Ed25519', value: '' },
        },
      },
      at('00:05'),
    ),
  );
}
