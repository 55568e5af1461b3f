import type { LocalizedText } from '@velmo/contracts';
import type { SafetyFlag } from '../local-result';
import type { Finding } from '../reading';

/** An answer beside which nothing is changed, and what it is about. */
export const cautioned = (
  safetyFlags: readonly SafetyFlag[],
  ...lines: readonly LocalizedText[]
): Finding => ({
  kind: 'safety',
  safetyFlags,
  lines,
});
