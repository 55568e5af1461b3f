/*
 * Checks the edits that shape a program: the days of an own split, the goal, the number of days
 * and the weekdays. The helpers build small profiles on top of the default one and reduce a result
 * to its day names, so that an expectation shows order and content at once. Refusals are told
 * apart by their form: null for a day that can't be saved, the same object for a move that can't
 * be made, undefined for a weekday that can't be dropped.
 */
import type { TrainingProfile } from '@velmo/contracts';
import { createDefaultProfile, OFF_TRAINING_MIX, recommendedTrainingMix } from '@velmo/training-engine';
import { expect, it } from 'vitest';
import { sampleSession } from '../../../state/samples';
import { daysPatch, goalPatch, weekdayPatch } from './basics-changes';
import { moveCustomSlot, removeCustomSlot, saveCustomSlot } from './custom-slots';
import { haveWeekdaysStood } from './weekdays-stood';

const profile = (changes: Partial<TrainingProfile> = {}): TrainingProfile => ({
  ...createDefaultProfile(),
  ...changes,
});
const days = (...ids: string[]) =>
  profile({ split: 'custom', customSlots: ids.map((id) => ({ id, muscles: ['chest'] })) });
const names = (of: TrainingProfile | null) => of?.customSlots?.map(({ id }) => id);

it('adds, renames, moves and removes the days of an own split', () => {
  // The spaces around the name and the repeated muscle are both dropped before the day is stored.
  const added = saveCustomSlot(days('A'), '  Legs  ', ['glutes', 'glutes', 'calves']);
  expect(added?.customSlots?.[1]).toEqual({ id: 'Legs', muscles: ['glutes', 'calves'] });

  expect(names(saveCustomSlot(days('A', 'B'), 'C', ['chest'], 'A'))).toEqual(['C', 'B']);
  // A day may keep its own name while it is edited, since the check for duplicates skips the
  // edited id.
  expect(names(saveCustomSlot(days('A', 'B'), 'A', ['chest'], 'A'))).toEqual(['A', 'B']);
  // Names are compared exactly, so "A" and "a" are two days.
  expect(names(saveCustomSlot(days('A'), 'a', ['chest']))).toEqual(['A', 'a']);
  // When the edited day no longer exists, the day is appended as a new one.
  expect(names(saveCustomSlot(days('A'), 'B', ['chest'], 'gone'))).toEqual(['A', 'B']);

  expect(names(moveCustomSlot(days('A', 'B', 'C'), 'B', 1))).toEqual(['A', 'C', 'B']);
  const still = days('A', 'B');
  // There is no neighbour before the first day or after the last, so the order doesn't wrap round.
  expect(moveCustomSlot(still, 'A', -1)).toBe(still);
  expect(moveCustomSlot(still, 'B', 1)).toBe(still);
  expect(names(removeCustomSlot(still, 'A'))).toEqual(['B']);
});

it.each([
  ['no name', days('A'), ' ', undefined],
  ['a name that another day has', days('A', 'B'), 'B', 'A'],
  ['an eighth day', days('1', '2', '3', '4', '5', '6', '7'), '8', undefined],
])('refuses %s', (_case, of, name, edited) => {
  expect(saveCustomSlot(of, name, ['chest'], edited)).toBeNull();
});

it('cuts a long name at a whole character, without a space at its end', () => {
  const named = (name: string) => names(saveCustomSlot(profile(), name, ['chest']))?.[0];
  // The cut at 40 leaves 39 letters and a space, which only the second trim removes.
  expect(named(`${'a'.repeat(39)} b`)).toBe('a'.repeat(39));
  // The emoji takes two UTF-16 units, the 40th and 41st. A plain cut at 40 would keep half of it,
  // so it goes entirely.
  expect(named(`${'a'.repeat(39)}💪`)).toBe('a'.repeat(39));
});

it('knows weekdays that have stood for weeks, whatever else has changed in the program', () => {
  const startedAt = '2026-03-01T08:00:00.000Z';
  const stood = (weekdays: number[] | undefined, days = 28) => {
    const session = sampleSession(1, { startedAt, ...(weekdays && { weekdays }) });
    // The weekdays are out of order because only the set of them counts. The version matters just
    // for a session that doesn't record its weekdays.
    const of = {
      profile: profile({ scheduledWeekdays: [2, 0, 4], preferenceVersion: 9 }),
      sessions: [session],
    };
    return haveWeekdaysStood(of, days, '2026-03-29T08:00:00.000Z');
  };
  // The session is exactly 28 days old. That is enough for 28 days, as the limit itself counts as
  // past, but not for 29.
  expect([stood([0, 2, 4]), stood([0, 2, 4], 29), stood([1, 3]), stood(undefined)]).toEqual([
    true,
    false,
    false,
    false,
  ]);
});

it('takes up calisthenics for good, and keeps the last weekday', () => {
  const at = '2027-01-04T08:00:00.000Z';
  expect(goalPatch(profile({ style: 'crossfit' }), 'calisthenics', at)).toMatchObject({
    goal: 'calisthenics',
    style: undefined,
    calisthenics: { startedAtUtc: at },
  });
  // Taking away the only weekday gives no patch, so the schedule never becomes empty this way.
  expect(weekdayPatch({ scheduledWeekdays: [1] }, 1)).toBeUndefined();
  // A recommended mix is adjusted when the days change, down to no cardio days at six lifting
  // days; a mix that is off stays out of the patch.
  const proposed = profile({ daysPerWeek: 3, trainingMix: recommendedTrainingMix({}, at) });
  expect(daysPatch(proposed, 6).trainingMix).toMatchObject({ cardioDaysPerWeek: 0 });
  expect(daysPatch(profile({ daysPerWeek: 6, trainingMix: OFF_TRAINING_MIX }), 3)).not.toHaveProperty(
    'trainingMix',
  );
  // The new weekday is put in its place in the order, and the number of days follows from the
  // list: three weekdays, three days.
  expect(weekdayPatch({ scheduledWeekdays: [1, 5] }, 3)).toEqual({
    daysPerWeek: 3,
    scheduledWeekdays: [1, 3, 5],
  });
});
