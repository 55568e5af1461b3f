import { createHmac, randomUUID } from 'node:crypto';
import { MS_PER_DAY } from '@velmo/contracts';
import { jwtVerify, SignJWT } from 'jose';
import type { Database } from '../database';
import { Refusal } from '../refusal';
import { digestOf, newSecret } from './secrets';

/** What an access token says once its signature is checked. */
export type Claims = {
  readonly accountId: string;
  readonly sessionId: string;
  /** The password was typed again a moment ago. */
  readonly isConfirmed: boolean;
  /** The digest of the refresh token that came with it; tokens of earlier versions don't tell. */
  readonly cameWith: string | undefined;
};

/** What the app gets when somebody signs in. */
export type SessionAnswer = {
  readonly accessToken: string;
  readonly refreshToken: string;
  readonly expiresAt: string;
  readonly user: { readonly id: string; readonly email: string; readonly emailVerified: true };
};

const CONFIRMED_FOR_SECONDS = 600;
const UNUSED_FOR_MS = 90 * MS_PER_DAY;
/** A bad line may bring a request twice, or late. */
const ASKED_TWICE_WITHIN_MS = 60_000;

type Account = { readonly id: string; readonly email: string };

type SessionRow = Account & {
  readonly session_id: string;
  readonly refresh: string;
  readonly used_at: string | null;
};

export type Sessions = ReturnType<typeof createSessions>;

export function createSessions(database: Database, tokenSecret: Uint8Array, accessSeconds: number) {
  /**
   * Each answer brings the next refresh token. The one that the phone has stays good until the next one is used: the
   * answer may be lost on its way.
   */
  async function answer(
    account: Account,
    sessionId: string,
    {
      isConfirmed = false,
      askedWith,
    }: { readonly isConfirmed?: boolean; readonly askedWith?: string | undefined } = {},
  ): Promise<SessionAnswer> {
    const now = new Date().toISOString();
    const refreshToken = askedWith ? nextToken(sessionId, askedWith, now) : `${sessionId}.${newSecret()}`;
    database.run(
      `INSERT OR REPLACE INTO sessions (id, account_id, refresh, last_refresh, used_at)
       VALUES (?, ?, ?, COALESCE(?, (SELECT refresh FROM sessions WHERE id = ?)), ?)`,
      [sessionId, account.id, digestOf(refreshToken), askedWith ?? null, sessionId, now],
    );
    return withTokens(account, sessionId, refreshToken, isConfirmed);
  }

  /** Made from the one before, so that who asks twice at once gets the same one: of two, one would be worth nothing. */
  const nextToken = (sessionId: string, askedWith: string, at: string): string =>
    `${sessionId}.${createHmac('sha256', tokenSecret).update(`refresh ${askedWith} ${at}`).digest('base64url')}`;

  async function withTokens(
    account: Account,
    sessionId: string,
    refreshToken: string,
    isConfirmed = false,
  ): Promise<SessionAnswer> {
    const expiresAt = new Date(Date.now() + accessSeconds * 1000);
    const accessToken = await new SignJWT({
      sid: sessionId,
      rid: digestOf(refreshToken),
      ...(isConfirmed && { auth_time: nowSeconds() }),
    })
      .setProtectedHeader({ alg: 'HS256' })
      .setSubject(account.id)
      .setExpirationTime(expiresAt)
      .sign(tokenSecret);
    return {
      accessToken,
      refreshToken,
      expiresAt: expiresAt.toISOString(),
      user: { id: account.id, email: account.email, emailVerified: true },
    };
  }

  /** Ends a session by any token that it ever had. */
  const end = (refreshToken: string) =>
    database.run('DELETE FROM sessions WHERE id = ? OR ? IN (refresh, last_refresh)', [
      refreshToken.split('.')[0] ?? '',
      digestOf(refreshToken),
    ]);

  return {
    start: (account: Account) => answer(account, randomUUID()),

    /** Goes on with a session whose user has just typed the password again. */
    confirm: (account: Account, { sessionId, cameWith }: Claims) =>
      answer(account, sessionId, { isConfirmed: true, askedWith: cameWith }),

    async refresh(refreshToken: string): Promise<SessionAnswer> {
      const askedWith = digestOf(refreshToken);
      const session = database.get<SessionRow>(
        `SELECT sessions.id AS session_id, accounts.id, email, refresh, used_at
         FROM sessions JOIN accounts ON accounts.id = account_id
         WHERE ? IN (refresh, last_refresh) AND (used_at > ? OR used_at IS NULL)`,
        [askedWith, new Date(Date.now() - UNUSED_FOR_MS).toISOString()],
      );
      if (!session) {
        // A token that was replaced is in two hands: neither may go on with the session.
        end(refreshToken);
        throw new Refusal(401, 'INVALID_REFRESH_TOKEN');
      }
      const { session_id: sessionId, refresh, used_at: usedAt } = session;
      if (usedAt && Date.now() - Date.parse(usedAt) < ASKED_TWICE_WITHIN_MS) {
        const given = nextToken(sessionId, askedWith, usedAt);
        if (digestOf(given) === refresh) return withTokens(session, sessionId, given);
      }
      return answer(session, sessionId, { askedWith });
    },

    end,

    endAll: (accountId: string) => database.run('DELETE FROM sessions WHERE account_id = ?', [accountId]),

    /** Who sends a request, by its token alone: the session may have ended since. */
    async claimsOf(authorization: string | undefined): Promise<Claims> {
      const token = /^Bearer (.+)$/.exec(authorization ?? '')?.[1] ?? '';
      const verified = await jwtVerify(token, tokenSecret, { algorithms: ['HS256'] }).catch(() => undefined);
      const { sub, sid, rid, auth_time: confirmedAt = 0 } = verified?.payload ?? {};
      if (!sub || typeof sid !== 'string') throw new Refusal(401, 'AUTH_REQUIRED');
      const isConfirmed = nowSeconds() - Number(confirmedAt) < CONFIRMED_FOR_SECONDS;
      const cameWith = typeof rid === 'string' ? rid : undefined;
      return { accountId: sub, sessionId: sid, isConfirmed, cameWith };
    },

    isOpen: ({ accountId, sessionId }: Claims): boolean =>
      database.get('SELECT 1 FROM sessions WHERE id = ? AND account_id = ?', [sessionId, accountId]) !==
      undefined,
  };
}

const nowSeconds = (): number => Math.floor(Date.now() / 1000);
