import { activeCareMode } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';

/**
 * Whether care sessions stand in the place of the user's training. They tire no muscle by our count, and each asks how
 * it is.
 */
export const isCareFirst = ({ profile }: Pick<AppState, 'profile'>): boolean =>
  activeCareMode(profile)?.plan === 'careFirst';
