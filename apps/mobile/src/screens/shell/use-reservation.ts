import { useEffect, useState } from 'react';
import { ApiClientError } from '../../domain/cloud/api/api-client-error';
import {
  heldUsername,
  isReservationDue,
  profileToReserve,
  withoutReservation,
  withReservedUsername,
} from '../../domain/person/username/reserve-username';
import { useAppActions, useAppState } from '../../store/app-context';
import { community, fetchUsernameAvailability } from '../../store/cloud';
import { useAccountId } from '../../store/use-account-id';
import { useTurn } from '../../ui/guide/use-turn';
import { openPath } from '../../ui/open-path';
import { isSaved } from '../../ui/plan/is-saved';
import { track } from '../../ui/telemetry';

/** A username that the user may reserve. */
type Offer = {
  readonly username: string;
  readonly problem?: 'taken' | 'failed' | undefined;
  /** What is free in place of a taken name. */
  readonly suggestions: readonly string[];
};

export type Reservation = {
  readonly offer: Offer | undefined;
  readonly isBusy: boolean;
  readonly reserve: () => Promise<void>;
  readonly pick: (username: string) => void;
  readonly change: () => void;
  readonly postpone: () => void;
};

/** Offers to reserve the username that the user chose, as soon as an account could hold it. */
export function useReservation(): Reservation {
  const { current, update } = useAppActions();
  const accountId = useAccountId();
  const isDue = useAppState(isReservationDue);
  const [offer, setOffer] = useState<Offer>();
  const [isBusy, setIsBusy] = useState(false);

  useEffect(() => {
    if (!isDue || !accountId) return;
    let isCurrent = true;
    const open = (answer: unknown) => {
      const { usernameDraft, reservePromptAfterUtc: refusedAt } = current().identity ?? {};
      if (!isCurrent || !usernameDraft) return;
      const held = heldUsername(answer);
      if (held) isSaved(update((state) => withReservedUsername(state, held)));
      else if (!refusedAt) setOffer({ username: usernameDraft, suggestions: [] });
    };
    // Without an answer the next start of the app asks again.
    community.getCommunity(accountId).then(open, () => undefined);
    return () => {
      isCurrent = false;
      setOffer(undefined);
    };
  }, [isDue, accountId, current, update]);

  const reserve = async () => {
    if (!accountId || !offer) return;
    const { username } = offer;
    const show = (changes: Partial<Offer>) => setOffer({ username, suggestions: [], ...changes });
    setIsBusy(true);
    show({});
    try {
      const profile = profileToReserve(username, current());
      await community.communityAction(accountId, { action: 'profile', profile });
      track('username_reserved', { outcome: 'ok' });
      await update((state) => withReservedUsername(state, username));
      setOffer(undefined);
    } catch (error) {
      const isTaken = error instanceof ApiClientError && error.code === 'USERNAME_TAKEN';
      if (!isTaken) return show({ problem: 'failed' });
      track('username_reserved', { outcome: 'taken_retry' });
      const answer = await fetchUsernameAvailability(username);
      show({ problem: 'taken', suggestions: typeof answer === 'string' ? [] : answer.suggestions });
    } finally {
      setIsBusy(false);
    }
  };

  const hasTurn = useTurn('username', offer !== undefined);

  return {
    offer: hasTurn ? offer : undefined,
    isBusy,
    reserve,
    pick: (username) => setOffer({ username, suggestions: [] }),
    change: () => {
      setOffer(undefined);
      openPath('/my-details');
    },
    postpone: () => {
      track('username_reserved', { outcome: 'later' });
      setOffer(undefined);
      isSaved(update((state) => withoutReservation(state, new Date().toISOString())));
    },
  };
}
