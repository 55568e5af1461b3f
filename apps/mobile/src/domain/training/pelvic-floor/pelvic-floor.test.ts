/*
 * Checks the guided set as a small state machine, and the choice of reminder times. The set never
 * reads a clock itself: each test passes times relative to START, so pauses, a clock set back and
 * a long sleep can be played without waiting. A level 1 plan lasts 105 seconds, which the
 * completion cases rely on.
 */
import { pelvicFloorPlan, recordPelvicFloorSession } from '@velmo/training-engine';
import { describe, expect, it } from 'vitest';
import { GuidedSet, rowOfMoment } from './guided-set';
import { toggledReminderTime } from './reminder-times';

const START = Date.parse('2026-03-02T21:58:00Z');
const LEVEL_1 = pelvicFloorPlan(1);

const started = (plan = LEVEL_1) => {
  const set = new GuidedSet();
  set.start(plan, 'first', START);
  return set;
};

describe('a guided set', () => {
  it('counts only the time in which it runs', () => {
    const set = started();
    set.tick(START + 2500);
    // Pausing ticks first, so the 100 ms since the last tick count too and 2600 is kept. The tick
    // a minute later is ignored because the set is paused.
    set.pause(START + 2600);
    set.tick(START + 60_000);
    expect(set.moment).toEqual({ status: 'paused', elapsedMs: 2600 });
    // Going on keeps the existing record, so the new id has no effect.
    set.start(LEVEL_1, 'other', START + 90_000);
    // The phone's clock was set back.
    set.tick(START);
    // The time since resuming would be negative here and counts as 0, leaving the 2600 from before
    // the pause.
    expect(set.moment.elapsedMs).toBe(2600);
    // One second after resuming at 90 seconds, 2600 + 1000 gives 3600.
    set.tick(START + 91_000);
    expect(set.moment).toEqual({ status: 'running', elapsedMs: 3600 });
    expect(set.record?.id).toBe('first');
  });

  it('belongs to the moment in which its last step ends, and can be saved then', () => {
    const set = started();
    // Saving has no effect while the set still runs.
    set.markSaved();
    set.tick(START + 105_000);
    // The set is complete by now, so this late tick moves neither the elapsed time nor the moment
    // of completion, 105 seconds after 21:58:00.
    set.tick(START + 900_000);
    expect(set.moment).toEqual({ status: 'complete', elapsedMs: 105_000 });
    const { record } = set;
    if (!record) throw new Error('nothing to save');
    expect(record.completedAtUtc).toBe('2026-03-02T21:59:45.000Z');
    expect(recordPelvicFloorSession({ pelvicFloorSessions: [] }, record).pelvicFloorSessions).toEqual([
      record,
    ]);
    // A complete set can't be started again; only a reset makes it idle.
    set.start(LEVEL_1, 'other', START + 900_000);
    expect(set.moment.status).toBe('complete');
    set.markSaved();
    set.reset();
    expect(set).toMatchObject({ moment: { status: 'idle', elapsedMs: 0 }, record: undefined });
  });

  it('is complete when the phone slept through its end', () => {
    const set = started();
    // The tick inside pause finds 200 seconds gone, more than the plan's 105, so the set completes
    // and never becomes paused.
    set.pause(START + 200_000);
    expect(set.moment.status).toBe('complete');
  });

  it('knows its row in the list of drills', () => {
    const plan = pelvicFloorPlan(3);
    // Gives the moment at which the step with this index begins, in milliseconds despite the name,
    // as rowOfMoment expects.
    const seconds = (count: number) =>
      plan.steps.slice(0, count).reduce((sum, step) => sum + step.seconds, 0) * 1000;
    const firstKnack = plan.steps.findIndex(({ drill }) => drill === 'pf_knack');
    expect(
      [0, firstKnack - 1, firstKnack, plan.steps.length].map((count) => rowOfMoment(plan, seconds(count))),
    ).toEqual([0, 2, 3, 4]);
  });
});

it('keeps as many reminders as there are sets', () => {
  const settings = { setsPerDay: 2, reminderTimes: ['09:00', '14:00'] };
  // A third time for two sets a day pushes out 09:00, while switching off a chosen time simply
  // shortens the list.
  expect(toggledReminderTime(settings, '17:00')).toEqual(['14:00', '17:00']);
  expect(toggledReminderTime(settings, '09:00')).toEqual(['14:00']);
  expect(toggledReminderTime({ ...settings, reminderTimes: [] }, '08:00')).toEqual(['08:00']);
});
