import { useLocalSearchParams } from 'expo-router';
import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { forgetLinkInAddress, onMailedLink } from '../../device/mailed-links';
import { useDisplay } from '../../display/display-context';
import type { AccountSession } from '../../domain/cloud/account/account-session';
import { AuthRequestError } from '../../domain/cloud/account/auth-errors';
import type { WaitingSignUp } from '../../domain/cloud/account/waiting-sign-up';
import { failureText } from '../../domain/cloud/failure-texts';
import { useAppActions, useAppState } from '../../store/app-context';
import { ACCOUNT_LINK, account, requestMissingPlan, signInWithData } from '../../store/cloud';
import { useSession } from '../../store/use-account-id';
import { type Task, TOP, useTask } from '../../ui/cloud/use-task';
import { goBack } from '../../ui/open-path';

/** What the user has typed anywhere on the page. It stays when an action fails. */
export type Typed = {
  readonly mode: 'login' | 'signup';
  readonly email: string;
  /** Of the form, and the new one after a reset. */
  readonly password: string;
  /** Confirms an export or the deletion. */
  readonly currentPassword: string;
};

export type AccountPage = Task & {
  readonly session: AccountSession | null;
  /** Nobody knows yet whether somebody is signed in. */
  readonly loading: boolean;
  /** The account that the phone's data belongs to. */
  readonly ownerId: string | null;
  /** The phone's data became the account's on this visit. */
  readonly isFirstSignIn: boolean;
  /** A link for another password was opened. */
  readonly recovery: boolean;
  readonly endRecovery: () => void;
  readonly typed: Typed;
  readonly type: (change: Partial<Typed>) => void;
  /** The account that was begun here, and waits for the link in its mail. */
  readonly waiting: WaitingSignUp | null;
  readonly signUp: () => Promise<void>;
  readonly forgetSignUp: () => void;
  /** With what is typed, or to the account that was made here: where the server refuses that, the form asks instead. */
  readonly signIn: (made?: WaitingSignUp) => Promise<void>;
  /** Something that needs an account led here, and waits behind this page. */
  readonly cameForMore: boolean;
};

const NOTHING_TYPED: Typed = {
  mode: 'login',
  email: '',
  password: '',
  currentPassword: '',
};

export function useAccountPage(): AccountPage {
  const task = useTask();
  const ownerId = useAppState(({ cloudOwnerId }) => cloudOwnerId);
  const isSetUp = useAppState(({ onboardingDone }) => onboardingDone);
  const stored = useSession();
  const session = stored ?? null;
  const email = session?.user.email;
  const [recovery, setRecovery] = useState(false);
  const { new: wantsMore } = useLocalSearchParams();
  // A mail's link opens the page without it.
  const [cameForMore, setCameForMore] = useState(wantsMore === '1');
  const [typed, setTyped] = useState<Typed>(() => ({
    ...NOTHING_TYPED,
    // Before the set-up only those come here who have an account.
    mode: !ownerId && (cameForMore || isSetUp) ? 'signup' : 'login',
  }));
  const type = useCallback((change: Partial<Typed>) => setTyped((before) => ({ ...before, ...change })), []);
  const { update } = useAppActions();
  const [isMadeHere, setIsMadeHere] = useState(false);
  const resume = useCallback(
    (signUp: WaitingSignUp) => {
      type({ mode: 'signup', email: signUp.email });
      if (signUp.cameForMore) setCameForMore(true);
    },
    [type],
  );
  const { waiting, ...begun } = useSignUp({ ...typed, cameForMore }, resume);
  const signIn = async (made?: WaitingSignUp) => {
    const { email, password } = made ?? typed;
    try {
      await signInWithData(email, password, ownerId, update);
    } catch (error) {
      const isRefused = error instanceof AuthRequestError && error.code === 'invalid_credentials';
      if (!made || !isRefused) throw error;
      type({ mode: 'login', email });
      begun.askInstead();
      return;
    }
    if (made) setIsMadeHere(true);
    type({ mode: 'login', password: '' });
    begun.forgetSignUp();
  };
  const tellFailure = useFailureTeller(task.tell);

  useEffect(() => {
    if (email) type({ email });
  }, [email, type]);
  useEffect(() => {
    let isOpen = true;
    const end = account.subscribeToAuth((_session, event) => {
      if (event === 'PASSWORD_RECOVERY') setRecovery(true);
    });
    // Renews what is stored. Without a network the user stays signed in, and hears why nothing else works.
    account.getSession().catch((error) => isOpen && tellFailure(error));
    return () => {
      isOpen = false;
      end();
    };
  }, [tellFailure]);

  useMailedLinks(task.tell, tellFailure, async () => {
    const made = waiting ?? (await account.waitingSignUp());
    // Who has just made the account here needn't type it all again.
    if (made && !account.storedSession()) await signIn(made);
    else type({ mode: 'login' });
  });
  const isFirstSignIn = useBinding(session?.user.id, ownerId, tellFailure);
  const isDone = isFirstSignIn && isMadeHere && cameForMore;
  useEffect(() => {
    if (isDone) goBack('/');
  }, [isDone]);

  return {
    ...task,
    session,
    loading: stored === undefined || waiting === undefined,
    ownerId,
    isFirstSignIn,
    recovery,
    endRecovery: () => {
      setRecovery(false);
      begun.forgetSignUp();
    },
    typed,
    type,
    waiting: waiting ?? null,
    ...begun,
    signIn,
    cameForMore,
  };
}

/** The account that was begun here, which goes on where the phone had closed the app; undefined until that is known. */
function useSignUp(
  { email, password, cameForMore }: WaitingSignUp,
  onResumed: (signUp: WaitingSignUp) => void,
) {
  const { locale } = useDisplay();
  const [waiting, setWaiting] = useState<WaitingSignUp | null>();
  useEffect(() => {
    account.waitingSignUp().then((begun) => {
      if (begun) onResumed(begun);
      setWaiting(begun);
    });
  }, [onResumed]);
  return {
    waiting,
    signUp: async () => {
      await account.signUp(email, password, locale, cameForMore);
      setWaiting({ email, password, cameForMore });
    },
    /** It is still kept, for the mail's link to go on with. */
    askInstead: () => setWaiting(null),
    forgetSignUp: () => {
      setWaiting(null);
      account.forgetSignUp();
    },
  };
}

/** Tells of what fails without having been asked for. */
function useFailureTeller(tell: Task['tell']) {
  const { text } = useDisplay();
  return useCallback(
    (error: unknown) => {
      const { ar, en } = failureText(error);
      tell({ tone: 'error', text: text(ar, en), place: TOP });
    },
    [tell, text],
  );
}

/** Follows the links of account mails, which open this screen. */
function useMailedLinks(
  tell: Task['tell'],
  tellFailure: (error: unknown) => void,
  onConfirmed: () => Promise<void>,
): void {
  const { text } = useDisplay();
  const { token, type: kind } = useLocalSearchParams<{ token?: string; type?: string }>();
  const follow = useEffectEvent(async (link: string) => {
    const { handled, recovery } = await account.completeAuthLink(link);
    if (!handled) return;
    if (!recovery) await onConfirmed();
    tell({
      tone: 'success',
      place: TOP,
      text: recovery
        ? text('الرابط اتفتح. اكتب كلمة سر جديدة.', 'The link worked. Enter a new password.')
        : account.storedSession()
          ? text('الإيميل اتأكد، ودخلت حسابك.', "Email confirmed, and you're signed in.")
          : text('الإيميل اتأكد. سجّل دخولك عشان تكمّل.', 'Email confirmed. Sign in to continue.'),
    });
  });
  useEffect(() => {
    if (!token) return;
    // The navigation writes the address once it stands, so that is cleared after the link.
    follow(`${ACCOUNT_LINK}?token=${encodeURIComponent(token)}&type=${kind}`)
      .catch(tellFailure)
      .finally(forgetLinkInAddress);
  }, [token, kind, tellFailure]);
  useEffect(() => onMailedLink((link) => follow(link).catch(tellFailure)), [tellFailure]);
}

/** The phone's data belongs to the first account that signs in, which then gets its plan. Tells whether that was now. */
function useBinding(
  userId: string | undefined,
  ownerId: string | null,
  tellFailure: (error: unknown) => void,
): boolean {
  const { current, update } = useAppActions();
  const [isBound, setIsBound] = useState(false);
  useEffect(() => {
    if (!userId || ownerId) return;
    update((state) => (state.cloudOwnerId ? state : { ...state, cloudOwnerId: userId })).then(() => {
      setIsBound(true);
      requestMissingPlan(current());
    }, tellFailure);
  }, [userId, ownerId, current, update, tellFailure]);
  return isBound;
}
