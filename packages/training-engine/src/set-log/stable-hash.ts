import { canonicalJson } from '@velmo/contracts';

/** A fingerprint of 8 hexadecimal digits, whatever the order of the keys. */
export const stableHash = (value: unknown): string => textHash(canonicalJson(value));

/** A text in 8 hexadecimal digits: 32-bit FNV-1a over the code units. */
export function textHash(text: string): string {
  let hash = 2_166_136_261;
  for (let index = 0; index < text.length; index++) {
    hash = Math.imul(hash ^ text.charCodeAt(index), 16_777_619);
  }
  return (hash >>> 0).toString(16).padStart(8, '0');
}
