import { countryInfo } from '@velmo/nutrition';
import { describe, expect, it } from 'vitest';
import { tierDescriptionFor } from './tier-description';

const NOTE =
  "This example leaves out foods you're allergic to or that don't fit your diet; your plan has others in their place.";
const STAPLES = 'Staples only: bread, rice/pasta, dried legumes, eggs.';

describe('the example day of a budget', () => {
  it.each([
    ['no wheat', STAPLES, ['wheat'], 'omnivore', `Staples only: dried legumes, eggs. ${NOTE}`],
    ['vegan', STAPLES, [], 'vegan', `Staples only: bread, rice/pasta, dried legumes. ${NOTE}`],
    ['everything', STAPLES, [], 'omnivore', STAPLES],
    ['nothing left', 'Eggs. Egg salad!', ['egg'], 'omnivore', NOTE],
    ['no peanuts', 'Peanut butter, bread.', ['peanut'], 'omnivore', `bread. ${NOTE}`],
    ['peanut butter is no milk', 'Peanut butter, bread.', ['milk', 'tree_nut'], 'omnivore', undefined],
    ['yogurt is', 'Greek yogurt, rice for 3,000.', ['milk'], 'omnivore', `rice for 3,000. ${NOTE}`],
  ] as const)('leaves out what the user does not eat: %s', (_case, description, allergies, diet, shown) => {
    expect(tierDescriptionFor(description, 'en', { allergies: [...allergies], diet })).toBe(
      shown ?? description,
    );
  });

  it('names no fish and no meat to a vegan, in any country', () => {
    const shown = Object.values(countryInfo)
      .flatMap(({ budgetTiers }) => budgetTiers)
      .map(({ descriptionAr }) => tierDescriptionFor(descriptionAr, 'ar', { allergies: [], diet: 'vegan' }));
    expect(shown.length).toBeGreaterThan(0);
    expect(shown.filter((each) => /فراخ|سمك|بيض|لحم/.test(each))).toEqual([]);
  });
});
