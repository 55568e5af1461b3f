import { attempt } from '../attempt';
import { keepLook } from '../last-look';
import { useStateEffect } from './use-state-effect';

/** The next start opens in the colours, the language and the text size of this one. */
export const useKeptLook = (): void => useStateEffect(keep);

const keep = (state: Parameters<typeof keepLook>[0]) => {
  attempt('last_look', () => keepLook(state));
};
