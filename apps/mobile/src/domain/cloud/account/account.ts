import { type AppLocale, isRecord } from '@velmo/contracts';
import { refusalOf, sendJson, TransportError } from '../../basics/send-json';
import { addressFault, withoutLastSlash } from '../api/server-address';
import { type AccountSession, sessionFrom } from './account-session';
import { AuthConfigurationError, AuthRequestError, otherAccount } from './auth-errors';
import { createLinkReader } from './auth-links';
import { createSessionKeeper } from './session-keeper';
import type { SessionStorage } from './session-storage';
import { createWaitingSignUp } from './waiting-sign-up';

export type AccountSettings = {
  readonly baseUrl: string;
  /** The addresses that links in account mails may open. */
  readonly appLink: string;
  readonly pageUrl: string;
  readonly storage: SessionStorage;
  /** Friends' messages must not reach a phone whose user has signed out. */
  readonly withdrawPushToken: (userId: string, accessToken: string) => Promise<unknown>;
};

export type Account = ReturnType<typeof createAccount>;

const TIMEOUT_MS = 20_000;
/** A token that ends sooner might not last until the request arrives. */
const REFRESH_BEFORE_END_SECONDS = 60;
/**
 * What refusals without a code mean. Any other comes from something on the way, or from another program at the address,
 * which has nothing against the user: they stay signed in.
 */
const CODES: Readonly<Record<number, string>> = { 401: 'AUTH_REQUIRED', 429: 'RATE_LIMITED' };
const PASSWORD_LENGTH = { min: 12, max: 128 };

/** The user's account on the app's server: who is signed in on this phone, and how that changes. */
export function createAccount(settings: AccountSettings) {
  const keeper = createSessionKeeper(settings.storage);
  const links = createLinkReader(settings);
  const waiting = createWaitingSignUp(settings.storage);
  let refreshing: Promise<AccountSession | null> | undefined;

  function getAuthConfiguration(): { readonly configured: boolean; readonly reason: string | null } {
    const fault = addressFault(settings.baseUrl);
    if (!fault) return { configured: true, reason: null };
    return {
      configured: false,
      reason:
        fault === 'missing'
          ? 'The API endpoint has not been configured.'
          : 'Authentication needs a secure API endpoint.',
    };
  }

  async function ask(name: string, body?: object, token?: string): Promise<unknown> {
    const { reason } = getAuthConfiguration();
    if (reason) throw new AuthConfigurationError(reason);
    const answer = await sendJson({
      url: `${withoutLastSlash(settings.baseUrl)}/v1/auth/${name}`,
      method: body ? 'POST' : 'GET',
      body,
      token: token ?? null,
      timeoutMs: TIMEOUT_MS,
      refusesRedirects: true,
    }).catch((error) => {
      const isLate = error instanceof TransportError && error.wasAborted;
      const code = isLate ? 'REQUEST_TIMEOUT' : 'NETWORK_UNAVAILABLE';
      throw new AuthRequestError(code, 'Could not reach authentication service.', error);
    });
    if (answer.ok) return answer.body;
    const code = refusalOf(answer.body).code ?? CODES[answer.status] ?? 'NETWORK_UNAVAILABLE';
    throw new AuthRequestError(code, 'Authentication request could not be completed.');
  }

  /** For answers that matter. What isn't JSON comes from something on the way, like the page of a café's network. */
  async function askRecord(...question: Parameters<typeof ask>): Promise<object> {
    const answer = await ask(...question);
    if (isRecord(answer)) return answer;
    throw new AuthRequestError('NETWORK_UNAVAILABLE', 'Could not reach authentication service.');
  }

  /** The user is signed out here either way; the server forgets the token when it can be reached. */
  const revoke = ({ refresh_token }: AccountSession): Promise<unknown> =>
    ask('logout', { refreshToken: refresh_token }).catch(() => undefined);

  async function getSession(): Promise<AccountSession | null> {
    if (!getAuthConfiguration().configured) return null;
    await keeper.read();
    const session = keeper.current();
    if (!session) return null;
    if (keeper.isForeign(session)) {
      await keeper.publish(null, 'SIGNED_OUT', keeper.nextGeneration());
      revoke(session);
      throw otherAccount();
    }
    if (session.expires_at - Date.now() / 1000 > REFRESH_BEFORE_END_SECONDS) return session;
    return refreshOnce(session);
  }

  function refreshOnce(session: AccountSession): Promise<AccountSession | null> {
    refreshing ??= refresh(session).finally(() => {
      refreshing = undefined;
    });
    return refreshing;
  }

  /** For a token that the server refuses: to a phone whose clock is behind, it seems good for long after its end. */
  async function renewSession(refusedToken: string): Promise<AccountSession | null> {
    const session = keeper.current();
    return session?.access_token === refusedToken ? refreshOnce(session) : getSession();
  }

  async function refresh({ refresh_token, user }: AccountSession): Promise<AccountSession | null> {
    const begun = keeper.generation();
    try {
      const session = sessionFrom(await askRecord('refresh', { refreshToken: refresh_token }));
      if (session.user.id !== user.id) {
        throw new AuthRequestError('AUTH_REQUIRED', 'Refresh account identity changed.');
      }
      await keeper.publish(session, 'TOKEN_REFRESHED', begun);
      return keeper.current();
    } catch (error) {
      const isRefused =
        error instanceof AuthRequestError && ['AUTH_REQUIRED', 'INVALID_REFRESH_TOKEN'].includes(error.code);
      // Of a session that was ended here meanwhile, this says so.
      if (isRefused) await keeper.publish(null, 'SIGNED_OUT', begun);
      throw error;
    }
  }

  /**
   * The server refuses a wrong password and a session that was ended elsewhere with the same code, but the latter can't
   * be renewed.
   */
  async function tellPassword(error: unknown, token: string): Promise<never> {
    if (!(error instanceof AuthRequestError) || error.code !== 'AUTH_REQUIRED') throw error;
    const renewed = await renewSession(token).catch((failure) => {
      if (keeper.current()) throw failure;
      return null;
    });
    throw renewed
      ? new AuthRequestError('WRONG_PASSWORD', 'The password is wrong.', error)
      : new AuthRequestError('SESSION_ENDED', 'The session was ended elsewhere.', error);
  }

  async function signOut(): Promise<void> {
    await keeper.read();
    const session = keeper.current();
    await keeper.publish(null, 'SIGNED_OUT', keeper.nextGeneration());
    links.forgetRecovery();
    await waiting.forget();
    if (!session) return;
    settings.withdrawPushToken(session.user.id, session.access_token).catch(() => undefined);
    await revoke(session);
  }

  return {
    getAuthConfiguration,
    getSession,
    /** Nobody's password stays longer than its mail's link, also where the account's page is never opened again. */
    readSession: async (): Promise<void> => {
      await Promise.all([keeper.read(), waiting.read()]);
    },
    storedSession: keeper.stored,
    renewSession,
    signOut,
    waitingSignUp: waiting.read,
    forgetSignUp: waiting.forget,
    setAuthOwnerConstraint: keeper.setOwner,
    subscribeToAuth: keeper.subscribe,

    getAccessToken: async (): Promise<string | null> => (await getSession())?.access_token ?? null,

    /** Asks the server, so that an account that was deleted or changed elsewhere is noticed. */
    async getVerifiedUser(): Promise<AccountSession['user'] | null> {
      const session = await getSession();
      if (!session) return null;
      const asked = await askRecord('me', undefined, session.access_token).catch(async (error) => {
        if (!(error instanceof AuthRequestError) || error.code !== 'AUTH_REQUIRED') throw error;
        // The refusal itself says best what the user can do.
        const renewed = await renewSession(session.access_token).catch(() => null);
        if (!renewed) throw error;
        return askRecord('me', undefined, renewed.access_token);
      });
      const { id, email, emailVerified } = asked as {
        readonly id?: unknown;
        readonly email?: unknown;
        readonly emailVerified?: unknown;
      };
      const isSame = id === session.user.id && keeper.current()?.user.id === id;
      if (emailVerified !== true || !isSame || typeof email !== 'string') {
        throw new AuthRequestError('AUTH_REQUIRED', 'Account verification or identity changed.');
      }
      return { id: session.user.id, email, email_confirmed_at: 'verified' };
    },

    async signIn(email: string, password: string, expectedOwnerId?: string): Promise<AccountSession> {
      const owner = expectedOwnerId ?? keeper.ownerId();
      if (!password) throw new AuthRequestError('invalid_credentials', 'Enter your password.');
      const begun = keeper.nextGeneration();
      const session = sessionFrom(await askRecord('login', { email: checkedEmail(email), password }));
      if (owner && session.user.id !== owner) {
        await revoke(session);
        throw otherAccount();
      }
      await keeper.publish(session, 'SIGNED_IN', begun);
      await waiting.forget();
      return session;
    },

    async signUp(email: string, password: string, locale: AppLocale = 'ar-EG', cameForMore = false) {
      const typed = { email: checkedEmail(email), password: checkedPassword(password) };
      await ask('register', { ...typed, locale });
      await waiting.keep({ ...typed, cameForMore });
      return { verificationRequired: true, session: null } as const;
    },

    async resendVerification(email: string, locale: AppLocale = 'ar-EG'): Promise<void> {
      await ask('resend-verification', { email: checkedEmail(email), locale });
    },

    async sendPasswordReset(email: string, locale: AppLocale = 'ar-EG'): Promise<void> {
      await ask('request-password-reset', { email: checkedEmail(email), locale });
    },

    async updatePassword(password: string): Promise<void> {
      const token = links.recoveryToken();
      if (!token) throw new AuthRequestError('AUTH_REQUIRED', 'Open your password reset link first.');
      await ask('reset-password', { token, password: checkedPassword(password) });
      await signOut();
    },

    /** Confirms the password before what can't be taken back. */
    async reauthenticate(password: string): Promise<AccountSession> {
      const session = await getSession();
      if (!session?.user.email) throw new AuthRequestError('AUTH_REQUIRED', 'Sign in first.');
      const begun = keeper.generation();
      const confirmed = sessionFrom(
        await askRecord('reauthenticate', { password }, session.access_token).catch((error) =>
          tellPassword(error, session.access_token),
        ),
      );
      if (confirmed.user.id !== session.user.id) {
        throw new AuthRequestError('AUTH_REQUIRED', 'Account identity changed unexpectedly.');
      }
      await keeper.publish(confirmed, 'SIGNED_IN', begun);
      return confirmed;
    },

    /** Follows a link from an account mail. */
    async completeAuthLink(link: string): Promise<{ readonly handled: boolean; readonly recovery: boolean }> {
      if (!getAuthConfiguration().configured) return { handled: false, recovery: false };
      return links.complete(link, {
        verify: (token) => ask('verify-email', { token }),
        recover: () => keeper.tell(keeper.current(), 'PASSWORD_RECOVERY'),
      });
    },
  };
}

function checkedEmail(typed: string): string {
  const email = typed.trim();
  if (!/^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(email)) {
    throw new AuthRequestError('invalid_email', 'Enter a valid email address.');
  }
  return email;
}

function checkedPassword(password: string): string {
  if (password.length < PASSWORD_LENGTH.min || password.length > PASSWORD_LENGTH.max) {
    throw new AuthRequestError('weak_password', 'Use a password of 12 to 128 characters.');
  }
  return password;
}
