import type { AppLocale } from '@velmo/contracts';
import fc from 'fast-check';
import { describe, expect, it } from 'vitest';
import { type CountKey, cardinalCategory, countMessage, interpolateMessage, pluralMessage } from './plurals';

describe('countMessage', () => {
  it.each<[CountKey, number, AppLocale, string]>([
    ['sets', 0, 'ar-EG', 'مفيش مجموعات'],
    ['sets', 1, 'ar-EG', 'مجموعة واحدة'],
    ['sets', 2, 'ar-EG', 'مجموعتين'],
    ['sets', 3, 'ar-EG', '٣ مجموعات'],
    ['sets', 99, 'ar-EG', '٩٩ مجموعة'],
    ['sets', 2.5, 'ar-EG', '٢٫٥ مجموعة'],
    ['days', 11, 'ar', '١١ يومًا'],
    ['days', 11, 'ar-EG', '١١ يوم'],
    ['days', 103, 'ar', '١٠٣ أيام'],
    ['sets', 1, 'en', '1 set'],
    ['sets', 1.5, 'en', '1.5 sets'],
    ['sets', 1000, 'en', '1,000 sets'],
    ['calories', 250, 'en', '250 cal'],
    ['calories', 2, 'ar-EG', 'سعرتين'],
    ['calories', 250, 'ar-EG', '٢٥٠ سعرة'],
    ['badges', 10, 'ar-EG', '١٠ أوسمة'],
    ['badges', 25, 'ar-EG', '٢٥ وسام'],
  ])('%s %d in %s', (key, count, locale, message) => {
    expect(countMessage(key, count, locale)).toBe(message);
  });
});

it('sorts numbers into plural categories as the platform does where it has them', () => {
  const locales = ['ar-EG', 'ar', 'en'] as const;
  const platform = new Map(locales.map((locale) => [locale, new Intl.PluralRules(locale)]));
  const thousandths = fc.integer({ min: -2_000_000, max: 2_000_000 }).map((n) => n / 1000);
  const counts = fc.oneof(fc.integer({ min: -1000, max: 1000 }), thousandths, fc.constant(1.0004));
  fc.assert(
    fc.property(counts, fc.constantFrom(...locales), (count, locale) => {
      expect(cardinalCategory(count, locale)).toBe(platform.get(locale)?.select(count));
    }),
    { numRuns: 2000 },
  );
});

describe('pluralMessage', () => {
  const forms = { one: '{name} has one', other: '{name} has {count}' };

  it('prefers a form for the exact count, and lets no value replace the count', () => {
    const values = { name: 'Mona', count: 'many' };
    expect(pluralMessage(0, forms, 'en', values, { '0': '{name} has none' })).toBe('Mona has none');
    expect(pluralMessage(1, forms, 'en', values)).toBe('Mona has one');
    expect(pluralMessage(2, forms, 'ar', values)).toBe('Mona has ٢');
  });

  it('refuses a count that is no number', () => {
    expect(() => pluralMessage(Number.NaN, forms, 'en')).toThrow(
      new RangeError('Message count must be finite'),
    );
  });
});

it('leaves placeholders without a value as written', () => {
  expect(interpolateMessage('{count} of {total} {constructor}', { total: 4 }, 'en')).toBe(
    '{count} of 4 {constructor}',
  );
});

it('says two of a thing in Standard Arabic as the word before asks for it', () => {
  const filled = (text: string, days: string) => interpolateMessage(text, { days }, 'ar');
  expect(filled('بقي {days}', countMessage('days', 2, 'ar'))).toBe('بقي يومان');
  expect(filled('بعد {days}', countMessage('days', 2, 'ar'))).toBe('بعد يومين');
});

it.each([
  ['بقي ١٥ جوهرة', 'بقيت ١٥ جوهرة'],
  ['بقي {sets}', 'بقيت ٣ مجموعات'],
  ['بقي ٣ أيام', 'بقي ٣ أيام'],
  ['٣ سعرة للحصة', '٣ سعرات للحصة'],
  ['٢ سعرة، 2 سعرة، حوالي ٢ سعرة، ١٢ سعرة', 'سعرتان، سعرتان، حوالي سعرتين، ١٢ سعرة'],
  ['10 سعرة، 1,108 سعرة', '10 سعرات، 1,108 سعرات'],
  ['١٣ سعرة، ١٬٩١٠ سعرة، ٤٠ سعرة', '١٣ سعرة، ١٬٩١٠ سعرات، ٤٠ سعرة'],
  ['٥ قدم و١١ بوصة، 6 قدم و2 بوصة', '٥ أقدام و١١ بوصة، 6 أقدام وبوصتان'],
])('lets Standard Arabic numbers and nouns agree: %s', (text, shown) => {
  expect(interpolateMessage(text, { sets: countMessage('sets', 3, 'ar') }, 'ar')).toBe(shown);
});
