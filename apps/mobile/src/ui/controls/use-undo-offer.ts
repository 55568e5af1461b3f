import { useCallback, useEffect, useRef, useState } from 'react';
import { endAfter } from '../for-a-while';

type Offer<Undo> = { readonly undo: Undo; readonly key: number };

const OFFER_MS = 7000;

/** The way back from the latest change, for as long as it is offered. `takeBack` tells whether it could be saved. */
export function useUndoOffer<Undo>(takeBack: (undo: Undo) => Promise<boolean>) {
  const [offer, setOffer] = useState<Offer<Undo>>();
  const latest = useRef(0);
  useEffect(() => {
    if (offer) return endAfter(OFFER_MS, () => setOffer(undefined));
  }, [offer]);

  const show = useCallback((undo: Undo) => {
    latest.current += 1;
    setOffer({ undo, key: latest.current });
  }, []);
  const hide = useCallback(() => setOffer(undefined), []);
  const accept = async () => {
    if (!offer) return;
    setOffer(undefined);
    if (!(await takeBack(offer.undo))) setOffer((newer) => newer ?? offer);
  };
  return { offer, show, hide, accept };
}
