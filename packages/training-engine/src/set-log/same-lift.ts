import type { SetEvent } from '@velmo/contracts';

type Lifted = Pick<SetEvent, 'exerciseId' | 'variantId' | 'equipmentInstanceId' | 'load'>;

/** Whether the loads of two sets can be compared: the same exercise, on the same machine, read the same way. */
export const isSameLift = (one: Lifted, other: Lifted): boolean =>
  one.exerciseId === other.exerciseId &&
  one.variantId === other.variantId &&
  one.equipmentInstanceId === other.equipmentInstanceId &&
  one.load.semantics === other.load.semantics &&
  one.load.equipmentCalibrationId === other.load.equipmentCalibrationId;

/** The same for sets by the thousand: equal for two that are the same lift. */
export const liftKey = ({ exerciseId, variantId, equipmentInstanceId, load }: Lifted): string =>
  [exerciseId, variantId, equipmentInstanceId, load.semantics, load.equipmentCalibrationId].join('|');
