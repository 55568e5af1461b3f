import { describe, expect, it } from 'vitest';
import { type PartPlace, partHeader, partNote, planHasParts } from './part-headers';

const titles = (places: readonly PartPlace[]) =>
  places.map((place, index) => partHeader({ previous: places[index - 1]?.role ?? null, ...place })?.en);

it('tells a plan with parts from one that is its main work alone', () => {
  expect(planHasParts([{}, { role: 'main' }])).toBe(false);
  expect(planHasParts([{}, { role: 'cooldown' }])).toBe(true);
});

describe('a header', () => {
  it('opens each part, but not the main work that a plan begins with', () => {
    expect(titles([{ role: 'warmup' }, {}, { role: 'main' }, { role: 'cooldown' }])).toEqual([
      'Warm-up',
      'Main workout',
      undefined,
      'Cool-down stretch',
    ]);
    expect(titles([{}, { role: 'finisher' }])).toEqual([undefined, 'Cardio at the end']);
    // Without a block before, and not even the start of a plan.
    expect([partHeader({}), partHeader({ role: 'skill' })?.en]).toEqual([undefined, 'Calisthenics skills']);
  });

  it.each<[string, PartPlace, string]>([
    ['care', { focus: 'care' }, 'Care exercises'],
    ['care', { care: true, role: 'finisher' }, 'Easy walk'],
    ['care', { care: true, role: 'warmup' }, 'Warm-up'],
    ['a stretching session', { focus: 'stretch', role: 'warmup' }, 'Easy warm-up'],
    ['a stretching session', { focus: 'stretch', role: 'cooldown' }, 'Stretches'],
    ['a stretching session', { focus: 'stretch', role: 'mobility' }, 'Mobility & balance'],
    ['a day for balance', { balance: true, role: 'skill' }, 'Balance'],
    ['a day with a workout of the day', { crossfit: true, role: 'skill' }, 'Skill / technique'],
    ['a day with a workout of the day', { crossfit: true }, 'Strength'],
    ['a day with a workout of the day', { crossfit: true, afterWod: true }, 'Support exercises & core'],
  ])('is named for its place in %s', (_, place, title) => {
    expect(partHeader({ previous: 'functional', ...place })?.en).toBe(title);
  });

  it('tells the workout of the day from a circuit beside it', () => {
    const circuit: PartPlace = { role: 'functional', previous: 'functional', crossfit: true };
    expect(partHeader({ ...circuit, wod: true })).toMatchObject({ en: 'WOD', glyph: 'flash' });
    expect(partHeader({ ...circuit, previousWod: true })?.en).toBe('Functional circuit');
    expect(partHeader({ ...circuit, wod: true, previousWod: true })).toBeUndefined();
  });
});

it('notes how long a part takes, and that it may be skipped', () => {
  expect(partNote(12, true)).toEqual({ ar: '١٢ د، اختياري', en: '12 min · optional' });
  expect([partNote(0, true)?.en, partNote(5, false)?.en, partNote(0, false)]).toEqual([
    'optional',
    '5 min',
    undefined,
  ]);
});
