import { localDay, shiftDate, type TrainingProfile } from '@velmo/contracts';
import type { PlanDecision } from '@velmo/training-engine';
import { describe, expect, it } from 'vitest';
import { initialState } from '../../../state/initial-state';
import { sampleSession } from '../../../state/samples';
import { getPlanBundleCache, setPlanBundleCache } from '../plans/plan-cache';
import { planSettingsKey } from '../plans/plan-settings';
import { PLAN_OWNER, planFromToday } from '../plans/sample-bundle.testing';
import { comingDays } from './coming-days';

const base = initialState();

describe('the coming days', () => {
  const lifting = (focus: string) => {
    const plan = { ...sampleSession(1).plan, focus };
    return { kind: 'workout', plan, reasons: [], versions: plan.versions } satisfies PlanDecision;
  };
  const of = (changes: Partial<TrainingProfile> = {}) => ({
    ...base,
    cloudOwnerId: PLAN_OWNER,
    profile: { ...base.profile, split: 'ppl' as const, scheduledWeekdays: [0, 2, 4], ...changes },
  });
  const labels = (state = of()) =>
    comingDays(state, new Date().toISOString()).map(
      ({ weekday, kind, label }) => `${weekday} ${kind} ${label.en}`,
    );

  it('begin with today, and are named by their plan alone', () => {
    planFromToday(lifting('legs'), lifting('pull'), lifting('Beach'));
    const customSlots = [{ id: 'Beach', muscles: ['chest' as const] }];
    expect(labels(of({ customSlots })).slice(0, 3)).toEqual(['2 lift Legs', '3 lift Pull', '4 lift Beach']);
    planFromToday();
    expect(labels().filter((day) => day.includes('lift'))).toEqual([
      '2 lift Workout',
      '4 lift Workout',
      '0 lift Workout',
    ]);
  });

  it('rest where the workout has moved to another day', () => {
    planFromToday();
    const today = localDay(Date.now(), base.timezone);
    const [makeUpDays, restDays] = [[shiftDate(today, 1)], [shiftDate(today, 2)]];
    expect(labels(of({ makeUpDays, restDays })).slice(0, 3)).toEqual([
      '2 lift Workout',
      '3 lift Workout',
      '4 rest Rest',
    ]);
  });

  it('promise no order that a plan from before the last change would have', () => {
    planFromToday(lifting('upper'));
    const [stored] = getPlanBundleCache().bundles;
    if (!stored) throw new Error('No plan');
    const settings = planSettingsKey(of());
    setPlanBundleCache({ ...getPlanBundleCache(), bundles: [{ ...stored, settings }] });
    expect(labels()[0]).toBe('2 lift Upper');
    expect(labels(of({ preferenceVersion: 9 }))[0]).toBe('2 lift Workout');
  });
});
