import type { EntityType } from '@velmo/contracts';

/** One synchronised record as every device gets it. A deleted one stays, without its payload. */
export type CloudEntity = {
  readonly entityId: string;
  readonly entityType: EntityType;
  readonly revision: number;
  readonly updatedAt: string;
  readonly deleted: boolean;
  readonly payload: unknown;
};

/** What became of one operation that a device sent. */
export type Receipt = {
  readonly operationId: string;
  readonly result: 'applied' | 'duplicate' | 'conflict' | 'rejected';
  readonly revision?: number;
  readonly authoritativeEntity?: CloudEntity;
  readonly errorCode?: string;
};
