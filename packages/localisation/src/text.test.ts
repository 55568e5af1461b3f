/*
 * Checks which text a user gets for a pair of Egyptian Arabic and English, from the settings
 * through to the separators and digits on the screen. The settings, the exercise naming and the
 * language pack are state of their modules, so they are put back around each test. What
 * `localized` remembers is not put back: a text is found again only under equal settings, pack
 * version and naming. Tests that need other exercise names spread the original naming and replace
 * single functions of it.
 */
import { afterEach, beforeEach, describe, expect, it } from 'vitest';
import { exerciseNaming, setExerciseNaming } from './exercise-names';
import { setLanguagePack } from './language-pack';
import { arabicSeparators, localized, spokenArabicSeparators, spokenLabel } from './text';
import { applyTextPreferences, setActiveCountry, type TextPreferences } from './text-settings';

/**
 * Has to be read while the module loads, before a test installs a naming of its own, as `reset`
 * puts this one back.
 */
const withoutCatalog = exerciseNaming();
const reset = () => {
  applyTextPreferences({ locale: 'ar-EG' });
  setExerciseNaming(withoutCatalog);
  setLanguagePack(null);
};
beforeEach(reset);
afterEach(reset);

/** As the store does it: settings first, then the texts with the state's own language. */
function shownTo(preferences: TextPreferences, ar: string, en: string): string {
  // Digits, terminology and country reach `localized` only through these settings, as the call
  // below passes just the locale and the tag. Without this line the row before would decide them.
  applyTextPreferences(preferences);
  return localized(ar, en, preferences.locale, preferences.languageTag ?? preferences.locale);
}

describe('localized', () => {
  const start = ['ابدأ', 'Start workout'] as const;
  const way = ['من هنا: كل الأدوات ← أطبخ إيه؟.', "It's here: All tools → What can I cook?."] as const;
  const toLog = ['من هنا: كل الأدوات ← سجّل أكلك.', "It's here: All tools → Log food."] as const;
  const offer = ['هتكسب ٣ شهور · ١٠ تمارين', 'Win 3 months · 10 workouts'] as const;
  // Two rows show the order of the steps. With western numerals, "٣ شهور · ١٠" becomes "3 شهور •
  // 10", as Arabic gets its separators and then its digits changed. The English row keeps its "·"
  // although it asks for Arabic numerals, because `chooseText` returns English before either step.
  it.each<[TextPreferences, readonly [string, string], string]>([
    [{ locale: 'ar-EG' }, start, 'ابدأ التمرين'],
    [{ locale: 'ar', languageTag: 'ar-LB' }, start, 'بلّش التمرين'],
    [{ locale: 'ar' }, ['فاضل معاك وقت قد إيه؟', 'How much time do you have left?'], 'كم بقي لديك من الوقت؟'],
    [{ locale: 'ar', languageTag: 'ar-SA' }, ['دوّر على أكلة', 'Find a food'], 'ابحث عن طعام'],
    [{ locale: 'ar' }, toLog, 'من هنا: كل الأدوات ← سجّل الطعام.'],
    [{ locale: 'ar', languageTag: 'ar-SA' }, toLog, 'من هنا: كل الأدوات ← سجّل أكلك.'],
    [{ locale: 'ar' }, ['زوّد ٥ دقايق بس', 'Just 5 more minutes'], 'زد ٥ دقائق فقط'],
    [{ locale: 'en' }, start, 'Start workout'],
    [{ locale: 'en', languageTag: 'fr-CA' }, start, 'Démarrer l’entraînement'],
    [{ locale: 'en', region: { country: 'GB' } }, ['المفضلة', 'Favorites'], 'Favourites'],
    [{ locale: 'en', region: { country: 'OTHER' } }, ['المفضلة', 'Favorites'], 'Favorites'],
    [{ locale: 'ar-EG' }, offer, 'هتكسب ٣ شهور • ١٠ تمارين'],
    [{ locale: 'ar-EG', numerals: 'western' }, offer, 'هتكسب 3 شهور • 10 تمارين'],
    [{ locale: 'en', numerals: 'arabic' }, offer, offer[1]],
    [{ locale: 'ar-EG' }, way, 'من هنا: كل الأدوات ← أطبخ إيه؟'],
    [{ locale: 'en' }, way, "It's here: All tools → What can I cook?"],
  ])('for %j shows %j as %j', (preferences, [ar, en], text) => {
    expect(shownTo(preferences, ar, en)).toBe(text);
    // The first drawing chose the text and remembered it; this one returns the remembered copy,
    // which must already have its full stop, digits and separators put right.
    expect(shownTo(preferences, ar, en), 'when drawn again').toBe(text);
  });

  it('follows the settings of the app where the caller names none', () => {
    // Morocco is among the countries with western digits, so no `numerals` are needed for the ٣
    // below to become 3.
    applyTextPreferences({ locale: 'ar', languageTag: 'ar-MA' });
    expect(localized('يوم راحة ٣', 'Rest day 3', 'ar')).toBe('يوم راحة 3');
    expect(localized('يوم راحة', 'Rest day', 'ar')).toBe('نهار الراحة');
    applyTextPreferences({ locale: 'en' });
    expect(localized('اللون', 'Color', 'en')).toBe('Color');
    // "Color" has just been remembered for this pair. The country is part of what a page is found
    // by, so the change leads to an empty page and the text is chosen again.
    setActiveCountry('AU');
    expect(localized('اللون', 'Color', 'en')).toBe('Colour');
  });

  it('names the ambulance of the country where the user is', () => {
    const call = ['كلّم الإسعاف (١٢٣ في مصر).', 'Call an ambulance (123 in Egypt).'] as const;
    const shownIn = (country: string | undefined, locale: 'ar-EG' | 'en') => {
      // Changes the country alone. The default argument of `localized` reads it anew at each call,
      // so the language stays the same while the number changes.
      setActiveCountry(country);
      return localized(...call, locale);
    };
    expect(['EG', 'SA', 'FR'].map((country) => shownIn(country, 'en'))).toEqual([
      'Call an ambulance (123).',
      'Call an ambulance (997).',
      'Call an ambulance (112).',
    ]);
    expect(shownIn('SA', 'ar-EG')).toBe('كلّم الإسعاف (٩٩٧).');
    // With no known country the Egyptian number stays, still marked as Egypt's, and 112 is added
    // for everywhere else.
    expect(shownIn(undefined, 'en')).toBe('Call an ambulance (123 in Egypt, 112 elsewhere).');
    expect(shownIn(undefined, 'ar-EG')).toBe('كلّم الإسعاف (١٢٣ في مصر، ١١٢ في غيرها).');
  });

  it("names no other country's police beside the ambulance", () => {
    const call = [
      'إسعاف (١٢٣ في مصر)، شرطة (١٢٢ في مصر)، نجدة الطفل (١٦٠٠٠ في مصر)',
      'Ambulance (123 in Egypt), police (122 in Egypt), child helpline (16000 in Egypt)',
    ] as const;
    const shownIn = (country: string, locale: 'ar-EG' | 'en') => {
      setActiveCountry(country);
      return localized(...call, locale);
    };
    expect(shownIn('SA', 'en')).toBe('Ambulance (997), police (999), child helpline (116111)');
    expect(shownIn('EG', 'ar-EG')).toBe('إسعاف (١٢٣)، شرطة (١٢٢)، نجدة الطفل (١٦٠٠٠)');
    // Where no number is at hand for the child helpline, the brackets go too, rather than leaving
    // Egypt's 16000 for somebody in France.
    expect(shownIn('FR', 'en')).toBe('Ambulance (112), police (112), child helpline');
  });

  it('keeps apart texts that share their English', () => {
    // Texts are remembered by their English, and those that share it form a chain. The second call
    // puts الضهر in front of رجوع, so the third passes over the first entry and finds its own
    // through `next`.
    const back = (ar: string) => localized(ar, 'Back', 'ar');
    expect([back('رجوع'), back('الضهر'), back('رجوع')]).toEqual(['رجوع', 'الظهر', 'رجوع']);
  });

  it('shows the texts of a language pack as soon as it is installed, and not after', () => {
    const draw = () => localized('أسبوع التخفيف', 'Lighter week', 'en', 'de');
    const pack = { v: 1, tag: 'de', coverage: 1, messages: { 'Lighter week': 'Entlastungswoche' } } as const;
    // This drawing is remembered too. The German text can appear below only because the pack
    // version belongs to the page, which makes the old entry unreachable.
    expect(draw()).toBe('Lighter week');
    setLanguagePack(pack);
    expect(draw()).toBe('Entlastungswoche');
    setLanguagePack(null);
    expect(draw()).toBe('Lighter week');
  });

  it("prefers the exercise's name in the user's country to gym words", () => {
    const names = new Map([
      ['pushup EG', 'ضغط أرضي'],
      ['pushup SA', 'بوش أب ١'],
    ]);
    setExerciseNaming({
      ...withoutCatalog,
      // Joins its arguments so that the next function can see what arrived. A terminology country
      // of SA gives a string that contains "SA" and so the Saudi name; "auto" without a country
      // gives the Egyptian one.
      exerciseNameCountry: (tag, preference, country) => `${tag}|${preference}|${country}`,
      exerciseNameForSource: (ar, en, country) =>
        ar === 'ضغط' && en === 'Biceps'
          ? names.get(`pushup ${country.includes('SA') ? 'SA' : 'EG'}`)
          : undefined,
    });
    expect(shownTo({ locale: 'ar-EG' }, 'ضغط', 'Biceps')).toBe('ضغط أرضي');
    expect(shownTo({ locale: 'ar-EG', exerciseTerminologyCountry: 'SA' }, 'ضغط', 'Biceps')).toBe('بوش أب ١');
    // The stub knows only ضغط and returns undefined for باي, so the choice falls through to the
    // gym words.
    expect(shownTo({ locale: 'ar-EG' }, 'باي', 'Biceps')).toBe('الباي');
  });

  it('lists an exercise by its name in the country, though a machine is called the same', () => {
    const name = 'سحب عالي';
    setExerciseNaming({
      ...withoutCatalog,
      // `end` is the index after the last letter. `withNames` puts a placeholder in this span
      // while the sentence round it is rewritten, so بيتحسّن becomes يتحسن but the gym words never
      // see the name. The country's name replaces the placeholder at the end.
      exerciseNamesWithin: (ar) => [
        { start: ar.indexOf(name), end: ar.indexOf(name) + name.length, name: 'تيراج عمودي' },
      ],
    });
    const list = [
      `بيتحسّن: بلانك، ${name}، عقلة.`,
      'Getting stronger: Plank, Lat pulldown, Pull-up.',
    ] as const;
    expect(shownTo({ locale: 'ar' }, ...list)).toBe('يتحسن: بلانك، تيراج عمودي، عقلة.');
  });

  it('chooses a text once, and forgets all when there are too many', () => {
    // Counts how often a text is really chosen, as a remembered one returns before the naming is
    // asked.
    let asked = 0;
    setExerciseNaming({
      ...withoutCatalog,
      exerciseNameForSource: () => {
        asked += 1;
        return undefined;
      },
    });
    const drawAll = () => {
      for (let weight = 0; weight < 12_000; weight += 1) localized('وزن', `Weight ${weight}`, 'ar-EG');
    };
    drawAll();
    expect(asked).toBe(12_000);
    localized('وزن', 'Weight 11999', 'ar-EG');
    expect(asked).toBe(12_000);
    // One more text than fits. The limit counts the texts of all pages, so those of earlier tests
    // decide when the memory is emptied. Either way the second round finds none of its own: 12,000
    // + 1 + 12,000 = 24,001 questions.
    localized('وزن', 'Weight 12000', 'ar-EG');
    drawAll();
    expect(asked).toBeGreaterThan(23_000);
  });
});

it('makes separators visible in Arabic, and speaks them as commas', () => {
  // A dot counts as a separator only with a space or an edge of the text on both sides, so "A·B"
  // stays one word.
  expect(['A · B', '· A', 'A·B', 'A ·'].map(arabicSeparators)).toEqual(['A • B', '• A', 'A·B', 'A •']);
  expect(['A · B • C', 'A·B'].map(spokenArabicSeparators)).toEqual(['A، B، C', 'A·B']);

  expect(spokenLabel('Bench · 3 sets')).toBe('Bench، 3 sets');
  // A single part that is empty or missing comes back as it is, so a caller can tell '' from
  // undefined.
  expect([spokenLabel(''), spokenLabel(undefined)]).toEqual(['', undefined]);
  applyTextPreferences({ locale: 'ar', languageTag: 'ar-MA' });
  expect(spokenLabel('بنش', '٣ من ١٢')).toBe('بنش، 3 من 12');
  applyTextPreferences({ locale: 'en' });
  expect(spokenLabel('Bench · 3 sets')).toBe('Bench · 3 sets');
});
