import type { MuscleId } from '@velmo/contracts';

/** A muscle, `m`, and its path. */
export type MuscleShape = { readonly m: MuscleId; readonly d: string };
