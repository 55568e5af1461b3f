import { canonicalJson } from '@velmo/contracts';

/** A fingerprint of 8 hexadecimal digits, whatever the order of the keys: 32-bit FNV-1a over the code units. */
export function stableHash(value: unknown): string {
  const text = canonicalJson(value);
  let hash = 2_166_136_261;
  for (let index = 0; index < text.length; index++) {
    hash = Math.imul(hash ^ text.charCodeAt(index), 16_777_619);
  }
  return (hash >>> 0).toString(16).padStart(8, '0');
}
