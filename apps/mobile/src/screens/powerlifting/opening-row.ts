import type { Powerlifter } from './use-powerlifting';

/** What each of the rows gets that open, one at a time. */
export type OpeningRowProps = {
  readonly lifter: Powerlifter;
  readonly isOpen: boolean;
  readonly onPress: () => void;
};
