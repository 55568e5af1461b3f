import { afterEach, describe, expect, it } from 'vitest';
import { exerciseNaming, setExerciseNaming } from './exercise-names';
import { ARABIC_GYM_PACKS, regionalEnglish, regionalGymText } from './gym-words';

const withoutCatalog = exerciseNaming();
afterEach(() => setExerciseNaming(withoutCatalog));

it.each([
  ['Start Workout', 'ar-EG', 'ابدأ التمرين'],
  ['Biceps', 'arz', 'الباي'],
  ["Today's workout", 'ar-KW', 'تمرين اليوم'],
  ['How to log?', 'ar-KW', 'شلون تسجّل؟'],
  ['How to log?', 'ar-SA', 'كيف تسجّل؟'],
  ['Gym is crowded', 'ar-IQ', 'الجيم مزدحم'],
  ['Rest day', 'ar-IQ', 'يوم راحة'],
  ['Gym is crowded', 'apc', 'الجيم عجقة'],
  ['Instructions', 'ar-LY', 'كيف تدير التمرين؟'],
  ['Start workout', 'ar-LY', undefined],
  ['toString', 'ar-EG', undefined],
  ['Start workout', 'ar', undefined],
  ['Start workout', 'fr-FR', undefined],
])('%s for %s is %s', (english, tag, words) => {
  expect(regionalGymText(english, tag, 'EG')).toBe(words);
});

it('has its own words for every Arab country that the tables cover', () => {
  const sizes = Object.entries(ARABIC_GYM_PACKS).map(([country, words]) => [
    country,
    Object.keys(words).length,
  ]);
  expect(Object.fromEntries(sizes)).toMatchObject({
    KW: 43,
    SA: 43,
    IQ: 43,
    LB: 43,
    MA: 38,
    TN: 35,
    DZ: 35,
    YE: 3,
  });
});

describe('English', () => {
  it.each([
    ['Favorite colors', 'en-GB', undefined, 'Favourite colours'],
    ['COLOR', 'en-AU', undefined, 'COLOUR'],
    ['Colour', 'en-US', undefined, 'Color'],
    ['favorite2 my_color', 'en-GB', undefined, 'favorite2 my_color'],
    ['5 kilometers left', 'en', 'AU', '5 kilometres left'],
    ['Rest day', 'en', 'AU', undefined],
    ['Favorite', 'en', undefined, undefined],
    ['Favorite', 'en-CA', 'GB', 'Favorite'],
  ])('%j for %s, %s is %j', (english, tag, country, expected) => {
    expect(regionalGymText(english, tag, country)).toBe(expected);
  });

  it("adds the catalog's gym terms of the region", () => {
    const englishGymTerms = (text: string, region?: string) =>
      region === 'GB' ? text.replace('push-up', 'press-up') : text;
    setExerciseNaming({ ...withoutCatalog, englishGymTerms });
    expect(regionalGymText('My favorite push-up', 'en', 'GB')).toBe('My favourite press-up');
    expect(regionalEnglish('My favorite push-up', 'british')).toBe('My favourite push-up');
    expect(regionalEnglish('Two metres', 'american')).toBe('Two meters');
  });
});
