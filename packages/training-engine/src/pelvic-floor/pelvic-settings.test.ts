/*
 * Checks how stored settings are completed and changed, which reminder times count, and which
 * safety notes come first for a situation.
 */
import { expect, test } from 'vitest';
import {
  activeReminderTimes,
  DEFAULT_PELVIC_FLOOR,
  pelvicSettings,
  reminderClock,
  setPelvicLevel,
} from './pelvic-settings';
import { PELVIC_SAFETY_NOTES, pelvicSafetyNotes } from './safety-notes';

test('a change of level fills in the defaults and keeps the rest', () => {
  const state = { unit: 'kg', pelvicFloor: { enabled: true, reminders: true } };
  // There is no level 6, so it ends as 5.
  const next = setPelvicLevel(state, 6, '2026-03-01T09:00:00Z');
  expect(next.unit).toBe('kg');
  expect(pelvicSettings(next)).toEqual({
    ...DEFAULT_PELVIC_FLOOR,
    enabled: true,
    reminders: true,
    level: 5,
    levelChangedAtUtc: '2026-03-01T09:00:00Z',
  });
});

test('reminders keep to real times, each once, as many as there are sets a day', () => {
  const reminderTimes = ['21:00', '09:00', '9:00', '21:00', '24:00', '07:30'];
  // The second 21:00 is a repeat, 9:00 and 24:00 aren't valid, and 07:30 is real but third, so the
  // limit of 2 cuts it. The stored order stays.
  expect(activeReminderTimes({ reminderTimes, setsPerDay: 2 })).toEqual(['21:00', '09:00']);
  // The last text ends in a line break, which $ without the m flag doesn't let pass.
  expect(['07:30', '7:30', '24:00', '12:60', '12:00\n'].map(reminderClock)).toEqual([
    { hour: 7, minute: 30 },
    undefined,
    undefined,
    undefined,
    undefined,
  ]);
});

test('the notes of the named situation come first', () => {
  const { first, rest } = pelvicSafetyNotes('leaks');
  expect(first.map(({ id }) => id)).toEqual(['retention', 'blood_fever', 'prolapse']);
  expect(rest.map(({ id }) => id)).toEqual(['postnatal_6w', 'pregnant', 'recent_surgery', 'pelvic_pain']);
  // Without a named situation, all notes are in the first group.
  expect(pelvicSafetyNotes('unsaid')).toEqual({ first: PELVIC_SAFETY_NOTES, rest: [] });
  expect(pelvicSafetyNotes()).toEqual({ first: PELVIC_SAFETY_NOTES, rest: [] });
});
