import { useCallback, useEffect, useState } from 'react';
import { activeWorkout } from '../../domain/basics/log/active-workout';
import { ApiClientError } from '../../domain/cloud/api/api-client-error';
import {
  heldUsername,
  isReservationDue,
  profileToReserve,
  withPostponedReservation,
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

/** Reserves the username that the user chose as soon as an account can hold it, and offers others where it was taken. */
export function useReservation(): Reservation {
  const { current, update } = useAppActions();
  const accountId = useAccountId();
  // Nobody is asked for a name between two sets.
  const isTraining = useAppState((state) => activeWorkout(state) !== undefined);
  const isDue = useAppState(isReservationDue) && !isTraining;
  const after = useAppState(({ identity }) => identity?.reservePromptAfterUtc);
  const [offer, setOffer] = useState<Offer>();
  const [isBusy, setIsBusy] = useState(false);

  const hold = useCallback(
    async (id: string, username: string) => {
      const profile = profileToReserve(username, current());
      await community.communityAction(id, { action: 'profile', profile });
      track('username_reserved', { outcome: 'ok' });
      await update((state) => withReservedUsername(state, username));
    },
    [current, update],
  );

  useEffect(() => {
    if (!isDue || !accountId || (after && Date.parse(after) > Date.now())) return;
    let isCurrent = true;
    const settle = async () => {
      const held = heldUsername(await community.getCommunity(accountId));
      const { usernameDraft } = current().identity ?? {};
      if (!isCurrent || !usernameDraft) return;
      if (held) return isSaved(update((state) => withReservedUsername(state, held)));
      // Who chose the name was told that it is reserved with the account; they are asked only where somebody was faster.
      await hold(accountId, usernameDraft).catch(async (error) => {
        const problem = isTaken(error) && (await otherNames(usernameDraft));
        if (problem && isCurrent) setOffer(problem);
      });
    };
    // Without an answer the next start of the app tries again.
    settle().catch(() => undefined);
    return () => {
      isCurrent = false;
      setOffer(undefined);
    };
  }, [isDue, accountId, after, current, update, hold]);

  const reserve = async () => {
    if (!accountId || !offer) return;
    const { username } = offer;
    setIsBusy(true);
    setOffer({ username, suggestions: [] });
    try {
      await hold(accountId, username);
      setOffer(undefined);
    } catch (error) {
      setOffer(
        isTaken(error) ? await otherNames(username) : { username, suggestions: [], problem: 'failed' },
      );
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
      isSaved(update((state) => withPostponedReservation(state, Date.now())));
    },
  };
}

const isTaken = (error: unknown): boolean =>
  error instanceof ApiClientError && error.code === 'USERNAME_TAKEN';

async function otherNames(username: string): Promise<Offer> {
  track('username_reserved', { outcome: 'taken_retry' });
  const answer = await fetchUsernameAvailability(username);
  return { username, problem: 'taken', suggestions: typeof answer === 'string' ? [] : answer.suggestions };
}
