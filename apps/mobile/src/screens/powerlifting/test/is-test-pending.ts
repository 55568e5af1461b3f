/*
 * True as soon as one lift has a test waiting; keys that hold undefined do not count.
 */
import type { PowerliftingOverview } from '@velmo/training-engine';

export const isTestPending = ({ maxTest }: Pick<PowerliftingOverview, 'maxTest'>): boolean =>
  Object.values(maxTest.pending).some((mode) => mode !== undefined);
