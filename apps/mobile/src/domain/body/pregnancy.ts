import type { AppState } from '../../state/app-state';

/** Told where the daily targets are set up. */
export const isPregnant = ({ nutritionBody }: Pick<AppState, 'nutritionBody'>): boolean =>
  nutritionBody?.context === 'pregnancy';
