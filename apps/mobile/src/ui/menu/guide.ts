import type { ComponentType } from 'react';

/** What the app's guide lends to the kit: its persona and its tour. */
export type Guide = {
  /** Whether the persona shows itself. */
  readonly useKivoOn: () => boolean;
  readonly MascotAvatar: ComponentType<{ readonly size: number }>;
  /** Gives what starts the tour anew. It settles once that is saved. */
  readonly useRestartTour: () => (startedAtUtc: string) => Promise<void>;
};

/** Hands over the guide, once, before the first view is drawn. Without it there is no persona and no tour. */
export function setGuide(appGuide: Guide): void {
  guide = appGuide;
}

export const currentGuide = (): Guide => guide;

let guide: Guide = {
  useKivoOn: () => false,
  MascotAvatar: () => null,
  useRestartTour: () => () => Promise.reject(new Error('Guide missing')),
};
