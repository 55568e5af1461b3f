import { randomUUID } from 'node:crypto';
import {
  type AppLocale,
  accountEmailSchema,
  accountLocaleSchema,
  accountPasswordSchema,
  accountTokenSchema,
  MS_PER_DAY,
  MS_PER_HOUR,
  MS_PER_MINUTE,
} from '@velmo/contracts';
import { Hono } from 'hono';
import * as z from 'zod/mini';
import type { Database } from '../database';
import { readBody } from '../read-body';
import { Refusal } from '../refusal';
import { type SignedIn, signedIn } from '../signed-in';
import { createLimit } from './limit';
import type { LinkType, Mailbox } from './mailbox';
import { isPassword, sealPassword } from './passwords';
import { digestOf, newSecret } from './secrets';
import type { Sessions } from './sessions';

type Account = {
  readonly id: string;
  readonly email: string;
  /** Sealed. Empty while several have signed up with the address: then none of their passwords holds. */
  readonly password: string;
  readonly verified: number;
};

const LINK_LASTS_MS = MS_PER_DAY;
const MOST_GUESSES = 10;
const GUESSES_COUNT_MS = 15 * MS_PER_MINUTE;
const MOST_MAILS = 5;

const credentials = { email: accountEmailSchema, password: accountPasswordSchema };
const registration = z.object({
  ...credentials,
  locale: accountLocaleSchema,
  /** The SHA-256 of a secret that the phone keeps, in hexadecimal digits. */
  secretHash: z.optional(z.string().check(z.regex(/^[0-9a-f]{64}$/))),
});
const mailRequest = z.object({ email: accountEmailSchema, locale: accountLocaleSchema });
const login = z.object({
  email: accountEmailSchema,
  password: z.string().check(z.minLength(1), z.maxLength(1000)),
});
const ofRefreshToken = z.object({ refreshToken: z.string() });

/** Signing up and in, and everything else under `/v1/auth`. */
export function accountRoutes(database: Database, sessions: Sessions, mailbox: Mailbox) {
  const guessLimit = () => createLimit(MOST_GUESSES, GUESSES_COUNT_MS, 'RATE_LIMITED');
  const guesses = guessLimit();
  /** Counted apart: a stranger who guesses must not keep the owner from their data, or from deleting it. */
  const confirmations = guessLimit();
  const mailLimit = () => createLimit(MOST_MAILS, MS_PER_HOUR, 'over_email_send_rate_limit');
  const mails = mailLimit();
  /** Counted apart: whoever signs up with an owner's address again and again must not keep the owner out. */
  const resets = mailLimit();

  const accountBy = (column: 'id' | 'email', value: string) =>
    database.get<Account>(`SELECT * FROM accounts WHERE ${column} = ?`, [value]);

  /** The account of an address, if this is its password: also once the check, which takes its time, is over. */
  async function accountWith(email: string, password: string): Promise<Account | undefined> {
    const sealed = accountBy('email', email)?.password ?? '';
    const isRight = await isPassword(password, sealed);
    const account = accountBy('email', email);
    return isRight && account?.password === sealed ? account : undefined;
  }

  /** The same for whoever types a password, and may only be guessing. */
  async function guess(email: string, password: string, limit = guesses): Promise<Account | undefined> {
    limit.count(email);
    const account = await accountWith(email, password);
    if (account) limit.forget(email);
    return account;
  }

  /** What somebody with the secret of this digest may do for the account, for as long as a mail's link lasts. */
  function allow(digest: string, accountId: string, type: LinkType | 'phone'): void {
    const expiresAt = new Date(Date.now() + LINK_LASTS_MS).toISOString();
    // A phone's network may send a registration twice.
    database.run('INSERT OR REPLACE INTO links (digest, account_id, type, expires_at) VALUES (?, ?, ?, ?)', [
      digest,
      accountId,
      type,
      expiresAt,
    ]);
  }

  const accountThatAllows = (secret: string, type: LinkType | 'phone') =>
    database.get<Account>(
      `SELECT accounts.* FROM links JOIN accounts ON accounts.id = account_id
       WHERE digest = ? AND type = ? AND expires_at > ?`,
      [digestOf(secret), type, new Date().toISOString()],
    );

  /**
   * The link leads to the address that was asked for. A server for more than one computer must take that from a setting:
   * a request may name any.
   */
  function sendLink({ id, email, password }: Account, asked: LinkType, locale: AppLocale, url: string): void {
    const type = password ? asked : 'recovery';
    const token = newSecret();
    allow(digestOf(token), id, type);
    mailbox.send(email, type, `${new URL(url).origin}/account?token=${token}&type=${type}`, locale);
  }

  /** The account that a link was made for. */
  function accountOfLink(token: string, type: LinkType): Account {
    const account = accountThatAllows(token, type);
    if (!account) throw new Refusal(400, 'AUTH_LINK_INVALID');
    return account;
  }

  /**
   * The account that was begun on the phone with this secret, which takes the place of the password once: when the address
   * is confirmed. Until then, it is as wrong as any other.
   */
  function accountBegunWith(email: string, secret: string): Account | undefined {
    const account = accountThatAllows(secret, 'phone');
    if (!account?.verified || account.email !== email) return undefined;
    database.run('DELETE FROM links WHERE digest = ?', [digestOf(secret)]);
    return account;
  }

  return new Hono<SignedIn>()
    .post('/register', async (context) => {
      const { email, password, locale, secretHash } = await readBody(context, registration);
      mails.count(email);
      const sealed = await sealPassword(password);
      const isSame = (await accountWith(email, password)) !== undefined;
      const before = accountBy('email', email);
      // The answer never tells whether the address has an account already.
      if (before?.verified) return context.json({});
      // Of two passwords for one address, one may be a stranger's: neither holds, and only the new mail leads on.
      const isContested = before !== undefined && !isSame;
      const account = {
        id: before?.id ?? randomUUID(),
        email,
        password: isContested ? '' : sealed,
        verified: 0,
      };
      if (isContested) database.run('DELETE FROM links WHERE account_id = ?', [account.id]);
      database.run('INSERT OR REPLACE INTO accounts (id, email, password, verified) VALUES (?, ?, ?, 0)', [
        account.id,
        email,
        account.password,
      ]);
      if (secretHash && !isContested) {
        allow(Buffer.from(secretHash, 'hex').toString('base64url'), account.id, 'phone');
      }
      sendLink(account, 'signup', locale, context.req.url);
      return context.json({});
    })

    .post('/verify-email', async (context) => {
      const { token } = await readBody(context, z.object({ token: accountTokenSchema }));
      // The link stays good: a mail program may open it first, to look at the page.
      database.run('UPDATE accounts SET verified = 1 WHERE id = ?', [accountOfLink(token, 'signup').id]);
      return context.json({});
    })

    .post('/resend-verification', async (context) => {
      const { email, locale } = await readBody(context, mailRequest);
      mails.count(email);
      const account = accountBy('email', email);
      if (account && !account.verified) sendLink(account, 'signup', locale, context.req.url);
      return context.json({});
    })

    .post('/request-password-reset', async (context) => {
      const { email, locale } = await readBody(context, mailRequest);
      resets.count(email);
      const account = accountBy('email', email);
      if (account) sendLink(account, 'recovery', locale, context.req.url);
      return context.json({});
    })

    .post('/reset-password', async (context) => {
      const { token, password } = await readBody(
        context,
        z.object({ token: accountTokenSchema, password: accountPasswordSchema }),
      );
      const sealed = await sealPassword(password);
      database.transaction(() => {
        const { id, email } = accountOfLink(token, 'recovery');
        // The link came by mail, so the address is the user's own.
        database.run('UPDATE accounts SET password = ?, verified = 1 WHERE id = ?', [sealed, id]);
        sessions.endAll(id);
        guesses.forget(email);
        // Neither this mail nor an older one may change it again, and the phone of a former password isn't let in.
        database.run("DELETE FROM links WHERE account_id = ? AND type IN ('recovery', 'phone')", [id]);
      });
      return context.json({});
    })

    .post('/login', async (context) => {
      const { email, password } = await readBody(context, login);
      const account = (await guess(email, password)) ?? accountBegunWith(email, password);
      if (!account) throw new Refusal(401, 'invalid_credentials');
      if (!account.verified) throw new Refusal(403, 'email_not_confirmed');
      return context.json(await sessions.start(account));
    })

    .post('/refresh', async (context) => {
      const { refreshToken } = await readBody(context, ofRefreshToken);
      return context.json(await sessions.refresh(refreshToken));
    })

    .post('/logout', async (context) => {
      sessions.end((await readBody(context, ofRefreshToken)).refreshToken);
      return context.json({});
    })

    .post('/reauthenticate', signedIn(sessions), async (context) => {
      const { password } = await readBody(
        context,
        z.object({ password: z.string().check(z.maxLength(1000)) }),
      );
      const { claims } = context.var;
      const email = accountBy('id', claims.accountId)?.email ?? '';
      const account = await guess(email, password, confirmations);
      if (!account) throw new Refusal(401, 'AUTH_REQUIRED', 'This is not the password of the account.');
      return context.json(await sessions.confirm(account, claims));
    })

    .get('/me', signedIn(sessions), (context) => {
      const account = accountBy('id', context.var.claims.accountId);
      if (!account) throw new Refusal(401, 'AUTH_REQUIRED');
      return context.json({ id: account.id, email: account.email, emailVerified: account.verified === 1 });
    });
}
