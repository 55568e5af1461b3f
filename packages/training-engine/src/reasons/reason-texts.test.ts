/*
 * Pins down how reason codes become sentences: placeholders are filled in, unknown codes fall back
 * to a general text, and only cues for the sets reach an exercise. The check of the texts goes
 * through the source tables one by one, since the merged record in the renderer lets a later entry
 * hide an earlier one with the same code.
 */
import { expect, it } from 'vitest';
import { STARTING_LIFT_REASON_TEXT } from '../load/starting-lift-tables';
import {
  CALISTHENICS_REASON_TEXT,
  HYBRID_CALISTHENICS_REASON_TEXT,
} from '../styles/calisthenics/reason-texts';
import { CROSSFIT_REASON_TEXT } from '../styles/crossfit/reason-texts';
import { POWERLIFTING_REASON_TEXT } from '../styles/powerlifting/reason-texts';
import { CORE_REASON_TEXT } from './core-reason-texts';
import { blockCues, renderReasonTokens, SET_CUE_CODES } from './reason-texts';

const tables = [
  CORE_REASON_TEXT,
  STARTING_LIFT_REASON_TEXT,
  CALISTHENICS_REASON_TEXT,
  HYBRID_CALISTHENICS_REASON_TEXT,
  CROSSFIT_REASON_TEXT,
  POWERLIFTING_REASON_TEXT,
];

it('fills in what a reason is about, in the digits of its language', () => {
  const warning = [{ code: 'LOAD_JUMP_WARNING', args: { percent: 20, saferKg: 12.5 } }];
  expect(renderReasonTokens(warning)).toEqual([
    'الوزن ده أعلى بحوالي ٢٠٪ من مستواك الفترة دي. جرّب ١٢٫٥ كجم الأول.',
  ]);
  expect(renderReasonTokens(warning, 'en')).toEqual([
    "That's about 20% above your recent strength. Try 12.5 kg first.",
  ]);
  // What is filled in is taken as it is.
  expect(renderReasonTokens([{ code: 'CALI_LEVEL_UP', args: { toAr: '{toEn}' } }])[0]).toContain('{toEn}');
  // As a plain replacement string, $& would put the placeholder itself back in; the renderer's
  // callback returns it literally.
  expect(renderReasonTokens([{ code: 'CALI_LEVEL_UP', args: { toEn: '$&' } }], 'en')[0]).toContain('$&');
});

// Every object inherits a "constructor", so a plain lookup would find one; the renderer accepts
// own keys only.
it.each(['CROSSFIT_WOD', 'constructor', ''])('says something general for the unknown code "%s"', (code) => {
  expect(renderReasonTokens([{ code }])).toEqual(['الاقتراح ده من تفضيلاتك وسجلك.']);
  expect(renderReasonTokens([{ code }], 'en')).toEqual(['This comes from your preferences and your log.']);
});

it('has a text in both languages for every code, with the same arguments, and none twice', () => {
  const rows = tables.flatMap((table) => Object.entries(table));
  expect(new Set(rows.map(([code]) => code)).size).toBe(rows.length);
  // The language suffix is cut off, so {toAr} and {toEn} both count as "to"; sorting allows for a
  // different word order.
  const argumentsOf = (text: string) =>
    [...text.matchAll(/\{(\w+?)(?:Ar|En)?\}/g)].map(([, name]) => name).sort();
  for (const [code, { ar, en }] of rows) {
    expect([code, argumentsOf(ar)]).toEqual([code, argumentsOf(en)]);
    // Western digits may stand only inside placeholder names, as numbers filled into Arabic go
    // through arNum.
    expect(/[؀-ۿ]/.test(ar) && /[a-z]/.test(en) && !/[0-9]/.test(ar.replace(/\{\w+\}/g, '')), code).toBe(
      true,
    );
  }
  const codes = new Set(rows.map(([code]) => code));
  expect([...SET_CUE_CODES].filter((code) => !codes.has(code))).toEqual([]);
});

it('shows on an exercise only what helps to do its sets', () => {
  const reasons = [{ code: 'READINESS_IS_ESTIMATE' }, { code: 'LAST_SET_TO_FAILURE' }];
  expect(blockCues({ reasons }, 'en')).toEqual(renderReasonTokens(reasons.slice(1), 'en'));
  // Both codes are set cues, so the heavy day has to be dropped by asToldToday, before the filter.
  const eased = [{ code: 'UNDULATION_HEAVY_DAY' }, { code: 'HEAVY_LIFT_EASED_TODAY' }];
  expect(blockCues({ reasons: eased }, 'en')).toEqual([expect.stringContaining('Easier today')]);
});
