import type { ReactNode } from 'react';
import type { MixControls } from './use-mix-controls';

/** What the choices of one extra take. */
export type MixBodyProps = {
  readonly k: MixControls;
  /** Starts a session of this extra at once. */
  readonly start?: ReactNode;
  /** What stands above has said already what this is. */
  readonly isTitled?: boolean | undefined;
};

/** How long a warm-up and a cool-down may be. */
export const STRETCH_MINUTES: readonly number[] = Object.freeze([3, 5, 8]);
/** How long they are when they are switched on. */
export const USUAL_STRETCH_MINUTES = 5;
