import { requireOptionalNativeModule } from 'expo';

/** The app's own native module: a countdown that goes on among the notifications. */
type VelmoRestTimer = {
  readonly show: (deadlineMs: number, label: string) => Promise<void>;
  readonly cancel: () => Promise<void>;
};

/** Browsers have none. */
export const restTimer = (): VelmoRestTimer | null =>
  requireOptionalNativeModule<VelmoRestTimer>('VelmoRestTimer');
