import { lacksProtein } from '@velmo/nutrition';
import { expect, it } from 'vitest';
import { bodyForProtein, type ProteinBody } from './body-for-protein';

const person = {
  bodyweights: [{ id: 'w', date: '2026-03-01T08:00:00.000Z', kg: 80 }],
  nutritionBody: {
    sex: 'male',
    heightCm: 180,
    birthYear: 1990,
    context: 'none',
    goal: 'lose',
    targetsMode: 'smart',
  },
} as const satisfies ProteinBody;

it.each<[string, Partial<ProteinBody>, boolean]>([
  ['is enough for who left the amount to the app', {}, false],
  [
    'is too little for who has numbers of their own, or a doctor’s',
    { nutritionBody: { ...person.nutritionBody, targetsMode: 'manual' } },
    true,
  ],
  ['is too little for who asked for more protein', { nutritionFormula: { proteinGPerKg: 2 } }, true],
  ['is too little where no weight is known', { bodyweights: [] }, true],
])('130 g of 160 %s', (_, changes, isShort) => {
  expect(lacksProtein(130, 160, bodyForProtein({ ...person, ...changes }))).toBe(isShort);
});
