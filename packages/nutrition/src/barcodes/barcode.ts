/** Retail barcodes, typed or scanned, in one comparable form. */
import { latinDigits } from '@velmo/contracts';

const GAPS = /[\s\u0085-]/g;
const UPC_E = /upc[_-]?e$/i;

/** The code with plain digits, without spaces and dashes. */
export function cleanBarcode(text: string): string {
  return latinDigits(text).replace(GAPS, '');
}

/** Whether the last digit of an EAN-8, UPC-A, EAN-13 or GTIN-14 proves the others. */
export function gtinCheckValid(code: string): boolean {
  if (!/^(?:\d{8}|\d{12,14})$/.test(code)) return false;
  const digits = [...code].map(Number).reverse();
  const sum = digits.reduce((total, digit, place) => total + digit * (place % 2 === 0 ? 1 : 3), 0);
  return sum % 10 === 0;
}

/** The 12-digit UPC-A that an 8-digit UPC-E is short for. */
export function expandUpcE(code: string): string | null {
  const parts = /^([01])(\d)(\d)(\d)(\d)(\d)(\d)(\d)$/.exec(code)?.slice(1);
  if (!parts) return null;
  const [system, d1, d2, d3, d4, d5, d6, check] = parts;
  const upcA = [system, ...longForm(), check].join('');
  return gtinCheckValid(upcA) ? upcA : null;

  function longForm() {
    const last = Number(d6);
    if (last <= 2) return [d1, d2, d6, '0000', d3, d4, d5];
    if (last === 3) return [d1, d2, d3, '00000', d4, d5];
    if (last === 4) return [d1, d2, d3, d4, '00000', d5];
    return [d1, d2, d3, d4, d5, '0000', d6];
  }
}

/**
 * The form in which barcodes are compared: 13 digits for most, 8 for a short EAN, 14 for a carton. `barcodeType` is
 * what the scanner calls it; without it, eight digits that suit both an EAN-8 and a UPC-E are taken for the first.
 */
export function canonicalBarcode(text: string, barcodeType?: string): string | null {
  const code = cleanBarcode(text);
  if (!/^\d+$/.test(code)) return null;
  if (code.length === 8) return canonicalShortCode(code, barcodeType);
  if (code.length === 12) return `0${code}`;
  if (code.length === 13) return code;
  if (code.length === 14) return code.startsWith('0') ? code.slice(1) : code;
  return null;
}

function canonicalShortCode(code: string, barcodeType = ''): string {
  const isEan = gtinCheckValid(code) && !UPC_E.test(barcodeType);
  const upcA = isEan ? null : expandUpcE(code);
  return upcA ? `0${upcA}` : code;
}

/** The codes under which a product may be listed, the likeliest first. */
export function barcodeQueryForms(text: string, barcodeType?: string): string[] {
  const code = cleanBarcode(text);
  const canonical = canonicalBarcode(code, barcodeType);
  if (canonical === null) return [];
  const isUpcA = canonical.length === 13 && canonical.startsWith('0');
  return [...new Set([code, canonical, ...(isUpcA ? [canonical.slice(1)] : [])])];
}

/** Whether two codes name one product. */
export function sameBarcode(first: string | undefined, second: string | undefined): boolean {
  if (!first || !second) return false;
  const canonical = canonicalBarcode(first);
  return canonical !== null && canonical === canonicalBarcode(second);
}
