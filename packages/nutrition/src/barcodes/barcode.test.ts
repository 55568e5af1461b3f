/*
 * Checks how typed or scanned barcodes are cleaned, proved by their last digit, expanded and
 * brought to one form for comparing and searching. The later functions build on the earlier ones,
 * so the same lemonade code runs through most groups, short and long.
 */
import { describe, expect, it } from 'vitest';
import {
  barcodeQueryForms,
  canonicalBarcode,
  cleanBarcode,
  expandUpcE,
  gtinCheckValid,
  sameBarcode,
} from './barcode';

/** A lemonade's code on a can, and what it is short for. */
const UPC_E = '04252614';
const UPC_A = '042100005264';
/** Right both as an EAN-8 and as a UPC-E. */
const EITHER = '00000000';

// Only the plain hyphen is removed. The longer dash in the last row stays, and such a code later
// fails the test for digits.
it.each([
  ['622 3001-360124', '6223001360124'],
  ['٦٢٢٣٠٠١٣٦٠١٢٤', '6223001360124'],
  ['۶۲۲۳۰۰۱۳۶۰۱۲۴\u00a0\n', '6223001360124'],
  ['12–34', '12–34'],
])('cleans %j', (typed, code) => {
  expect(cleanBarcode(typed)).toBe(code);
});

it.each([
  ['96385074', true],
  ['96385075', false],
  [UPC_A, true],
  ['4006381333931', true],
  ['4006381333913', false],
  ['14006381333938', true],
  ['0000000000', false],
  ['4006381 333931', false],
])('proves the last digit of %s: %s', (code, isValid) => {
  expect(gtinCheckValid(code)).toBe(isValid);
});

// The sixth digit after the leading 0 says where the zeros go. In 04252614 it is 1, so 42, 1, 0000
// and 526 follow the 0, and the 4 ends it: 042100005264.
it.each([
  [UPC_E, UPC_A],
  ['01234531', '012300000451'],
  ['01234543', '012340000053'],
  ['01234565', '012345000065'],
  ['04252615', null],
  ['24252614', null],
  ['4252614', null],
])('expands %s to %s', (short, long) => {
  expect(expandUpcE(short)).toBe(long);
});

describe('the compared form', () => {
  it.each([
    [UPC_A, undefined, `0${UPC_A}`],
    ['4006381333931', undefined, '4006381333931'],
    ['04006381333931', undefined, '4006381333931'],
    ['14006381333938', undefined, '14006381333938'],
    ['96385074', undefined, '96385074'],
    [UPC_E, undefined, `0${UPC_A}`],
    [EITHER, undefined, EITHER],
    [EITHER, 'upc_e', '0000000000000'],
    [EITHER, 'org.gs1.UPC-E', '0000000000000'],
    [EITHER, 'upc_a', EITHER],
    ['96385075', undefined, '96385075'],
    ['1234567', undefined, null],
    ['400638133393a', undefined, null],
    ['', undefined, null],
  ])('of %s (%s) is %s', (code, type, canonical) => {
    expect(canonicalBarcode(code, type)).toBe(canonical);
  });

  it('tells which codes are one product', () => {
    expect(sameBarcode(UPC_A, `0${UPC_A}`)).toBe(true);
    expect(sameBarcode(EITHER, '0000000000000')).toBe(false);
    // Both have no canonical form, and two nulls must not count as a match.
    expect(sameBarcode('abc', 'abc')).toBe(false);
    expect(sameBarcode('', undefined)).toBe(false);
  });
});

it('asks for a product by each code that it may be listed under', () => {
  expect(barcodeQueryForms(UPC_A)).toEqual([UPC_A, `0${UPC_A}`]);
  expect(barcodeQueryForms('٠٤٢١٠٠٠٠٥٢٦٤')).toEqual([UPC_A, `0${UPC_A}`]);
  // The scanned form comes first, then 13 digits, then 12; repeated forms are dropped.
  expect(barcodeQueryForms(UPC_E, 'upc_e')).toEqual([UPC_E, `0${UPC_A}`, UPC_A]);
  expect(barcodeQueryForms('4006381333931')).toEqual(['4006381333931']);
  expect(barcodeQueryForms('12345')).toEqual([]);
});
