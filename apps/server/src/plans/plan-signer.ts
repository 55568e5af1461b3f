import { createPrivateKey, createPublicKey, sign } from 'node:crypto';
import { canonicalJson, PLAN_BUNDLE_SIGNATURE_ALG, planBundlePayload } from '@velmo/contracts';

/** What stands before the 32 bytes of an Ed25519 key in its usual form (RFC 8410). */
const PRIVATE_KEY_HEAD = Buffer.from('302e020100300506032b657004220420', 'hex');
const PUBLIC_KEY_BYTES = 32;

export type PlanSigner = ReturnType<typeof createPlanSigner>;

/** Signs plans, so that phones take them from nobody else. */
export function createPlanSigner(seed: Uint8Array) {
  const key = createPrivateKey({
    key: Buffer.concat([PRIVATE_KEY_HEAD, seed]),
    format: 'der',
    type: 'pkcs8',
  });
  const publicKey = createPublicKey(key).export({ format: 'der', type: 'spki' }).subarray(-PUBLIC_KEY_BYTES);
  return {
    /** What builds of the app must know to trust the plans. */
    publicKey: publicKey.toString('base64'),

    signed: <Bundle extends object>(bundle: Bundle) => {
      const message = Buffer.from(canonicalJson(planBundlePayload(bundle)));
      const value = sign(null, message, key).toString('base64');
      return { ...bundle, signature: { alg: PLAN_BUNDLE_SIGNATURE_ALG, value } };
    },
  };
}
