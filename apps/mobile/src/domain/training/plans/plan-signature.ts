import { hashes, Point, verify, verifyAsync } from '@noble/ed25519';
import { sha512 } from '@noble/hashes/sha2.js';
import {
  canonicalJson,
  hasOnlyFiniteNumbers,
  PLAN_BUNDLE_SIGNATURE_ALG,
  planBundlePayload,
} from '@velmo/contracts';
import { pause } from '../../basics/in-slices';
import type { PlanBundle } from './plan-bundle';

hashes.sha512 = sha512;
hashes.sha512Async = async (message) => {
  const hash = sha512(message);
  await pause();
  return hash;
};

// For the curve's base point the library first makes a table of 4,224 points, which pays for those who verify all day.
// A phone verifies a few plans a week, and would stand still for it. Any other point is multiplied without one.
const { multiply } = Point.prototype;
Point.prototype.multiply = function multiplied(this: Point, factor, isSecret) {
  return this === Point.BASE
    ? multiply.call(this.negate(), factor, isSecret).negate()
    : multiply.call(this, factor, isSecret);
};

const BASE64 = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789+/';
const KEY_BYTES = 32;
const SIGNATURE_BYTES = 64;
/** As the standard has it. */
const STRICT = { zip215: false };

/** Reads standard base64; undefined when the text holds anything else. */
export function base64ToBytes(text: string): Uint8Array | undefined {
  // An expression would try anew at every "=" of a long text.
  let end = text.length;
  while (text[end - 1] === '=') end--;
  const digits = text.slice(0, end);
  const bytes = new Uint8Array(Math.floor((digits.length * 6) / 8));
  let pending = 0;
  let bits = 0;
  let length = 0;
  for (const digit of digits) {
    const value = BASE64.indexOf(digit);
    if (value < 0) return undefined;
    pending = ((pending << 6) | value) & 0xffff;
    bits += 6;
    if (bits < 8) continue;
    bits -= 8;
    bytes[length] = (pending >> bits) & 0xff;
    length += 1;
  }
  return bytes;
}

/** The public keys of a build's setting: base64 texts with commas between them. What isn't a key is left out. */
export function trustedKeysFrom(setting: string | undefined): Uint8Array[] {
  const texts = (setting ?? '').split(',').map((text) => text.trim());
  return texts.flatMap((text) => {
    const key = base64ToBytes(text);
    return key?.length === KEY_BYTES ? [key] : [];
  });
}

/** Whether one of the keys has signed everything in the bundle. */
export function verifyPlanBundle(bundle: PlanBundle, trustedKeys: readonly Uint8Array[]): boolean {
  const signed = signedText(bundle);
  return signed !== undefined && trustedKeys.some((key) => isSignedWith(key, signed));
}

/** The same in several steps, between which the screen has its turn. */
export async function verifyPlanBundleInSteps(
  bundle: PlanBundle,
  trustedKeys: readonly Uint8Array[],
): Promise<boolean> {
  const signed = signedText(bundle);
  if (!signed) return false;
  for (const key of trustedKeys) {
    await pause();
    if (await verifyAsync(signed.signature, signed.message, key, STRICT).catch(() => false)) return true;
  }
  return false;
}

type Signed = { readonly signature: Uint8Array; readonly message: Uint8Array };

/** It comes from outside: what isn't even a bundle gives nothing. */
function signedText(bundle: PlanBundle): Signed | undefined {
  try {
    const { alg, value } = bundle.signature;
    const signature = base64ToBytes(value);
    if (alg !== PLAN_BUNDLE_SIGNATURE_ALG || signature?.length !== SIGNATURE_BYTES) return undefined;
    const payload = planBundlePayload(bundle);
    // JSON may hold 1e999, which is read as Infinity, and the signed text of that is the one of null.
    if (!hasOnlyFiniteNumbers(payload)) return undefined;
    return { signature, message: new TextEncoder().encode(canonicalJson(payload)) };
  } catch {
    return undefined;
  }
}

/** A key that isn't a point of the curve throws, and the next one may still be the right one. */
function isSignedWith(key: Uint8Array, { signature, message }: Signed): boolean {
  try {
    return verify(signature, message, key, STRICT);
  } catch {
    return false;
  }
}
