/*
 * Checks the words for a day's purpose and that a note on easier cardio appears once, however many
 * days it concerns.
 */
import type { WeekPlanDay } from '@velmo/training-engine';
import { expect, it } from 'vitest';
import { dayPurpose, weekNotes } from './week-day-kinds';

const day = (changes: Partial<WeekPlanDay>): WeekPlanDay => ({ weekday: 0, kind: 'cardio', ...changes });

it('says what a day is for', () => {
  expect(dayPurpose(day({ kind: 'rest' }))).toMatchObject({ ar: 'راحة', en: 'Rest' });
  expect(dayPurpose(day({ cardioStyle: 'zone2', withMobility: true }))).toEqual({
    ar: 'كارديو هادي + مرونة',
    en: 'Cardio (steady) + mobility',
  });
});

it('explains once why cardio is easier than was asked for', () => {
  expect(weekNotes([day({}), day({ kind: 'lift' })])).toEqual([]);
  // Two capped days give one note, and the downgraded one comes first although its day is second.
  // The first words tell the notes apart.
  const notes = weekNotes([day({ capped: true }), day({ downgraded: true }), day({ capped: true })]);
  expect(notes.map(({ en }) => en.split(' ')[0])).toEqual(['On', 'Two']);
});
