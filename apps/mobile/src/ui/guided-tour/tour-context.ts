import { createContext, useContext } from 'react';

/** What screens know of the guided tour, and how they start it. */
export type Tour = {
  /** A stop is shown, or rests while the user tries it. */
  readonly busy: boolean;
  /** The current stop, from 1; 0 without one. */
  readonly step: number;
  readonly total: number;
  /** What Home asks on a card. */
  readonly inlineOffer: 'whatsNew' | 'resume' | null;
  readonly start: () => void;
  readonly acceptInline: () => void;
  readonly declineInline: () => void;
};

const nothing = () => {};

export const TourContext = createContext<Tour>({
  busy: false,
  step: 0,
  total: 0,
  inlineOffer: null,
  start: nothing,
  acceptInline: nothing,
  declineInline: nothing,
});

export const useTour = (): Tour => useContext(TourContext);
