import { etc, Point } from '@noble/ed25519';
import { sha512 } from '@noble/hashes/sha2.js';
import {
  canonicalJson,
  hasOnlyFiniteNumbers,
  PLAN_BUNDLE_SIGNATURE_ALG,
  planBundlePayload,
} from '@velmo/contracts';
import type { PlanBundle } from '@velmo/training-engine';
import { pause } from '../../basics/in-slices';

const BASE64 = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789+/';
const KEY_BYTES = 32;
const SIGNATURE_BYTES = 64;
/** Within a signature, and in a key. */
const POINT_BYTES = 32;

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

/** Whether one of the keys has signed everything in the bundle. In several steps, between which the screen has its turn. */
export async function verifyPlanBundle(
  bundle: PlanBundle,
  trustedKeys: readonly Uint8Array[],
): Promise<boolean> {
  const signed = signedText(bundle);
  if (!signed) return false;
  for (const key of trustedKeys) {
    await pause();
    if (await isSignedWith(key, signed)) return true;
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

/**
 * RFC 8032, 5.1.7: [S]B = R + [k]A. The library's own check first makes a table of 4,224 multiples of B, which pays for those
 * who verify all day. A phone verifies a few plans a week, and would stand still for it; -B is multiplied without one.
 */
async function isSignedWith(key: Uint8Array, { signature, message }: Signed): Promise<boolean> {
  const commitment = signature.subarray(0, POINT_BYTES);
  try {
    const signer = Point.fromBytes(key);
    const committed = Point.fromBytes(commitment);
    if (signer.isSmallOrder()) return false;
    // Throws where S isn't below the order of the curve: another S would sign the same text.
    const minusSum = Point.BASE.negate().multiplyUnsafe(numberFrom(signature.subarray(POINT_BYTES)));
    const hash = sha512(etc.concatBytes(commitment, key, message));
    await pause();
    const challenge = etc.mod(numberFrom(hash), Point.CURVE().n);
    return committed.add(signer.multiplyUnsafe(challenge)).add(minusSum).clearCofactor().is0();
  } catch {
    // A key that isn't a point of the curve: the next one may still be the right one.
    return false;
  }
}

/** The first byte is the least. */
const numberFrom = (bytes: Uint8Array): bigint => BigInt(`0x${etc.bytesToHex(bytes.slice().reverse())}`);
