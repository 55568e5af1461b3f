import { canonicalJson } from '@velmo/contracts';

/**
 * A short text that tells two values apart, whatever the order of their keys: two 32-bit hashes of the canonical
 * JSON, FNV-1a forwards and a second one with another prime, and the length.
 */
export function digest(value: unknown): string {
  const text = canonicalJson(value);
  let one = 2_166_136_261;
  let other = 1_540_483_477;
  for (let index = 0; index < text.length; index++) {
    const unit = text.charCodeAt(index);
    one = Math.imul(one ^ unit, 16_777_619);
    other = Math.imul(other ^ unit, 2_246_822_519) ^ (other >>> 15);
  }
  return [one >>> 0, other >>> 0, text.length].map((part) => part.toString(36)).join('.');
}
