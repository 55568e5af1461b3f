import { randomUUID } from 'node:crypto';
import {
  type AppLocale,
  accountEmailSchema,
  accountLocaleSchema,
  accountPasswordSchema,
  accountTokenSchema,
  MS_PER_DAY,
} from '@velmo/contracts';
import { Hono } from 'hono';
import * as z from 'zod/mini';
import type { Database } from '../database';
import { readBody } from '../read-body';
import { Refusal } from '../refusal';
import { type SignedIn, signedIn } from '../signed-in';
import type { LinkType, Mailbox } from './mailbox';
import { isPassword, sealPassword } from './passwords';
import { digestOf, newSecret } from './secrets';
import type { Sessions } from './sessions';

type Account = {
  readonly id: string;
  readonly email: string;
  readonly password: string;
  readonly verified: number;
};

const LINK_LASTS_MS = MS_PER_DAY;

const credentials = { email: accountEmailSchema, password: accountPasswordSchema };
const registration = z.object({ ...credentials, locale: accountLocaleSchema });
const mailRequest = z.object({ email: accountEmailSchema, locale: accountLocaleSchema });
const login = z.object({
  email: accountEmailSchema,
  password: z.string().check(z.minLength(1), z.maxLength(1000)),
});
const nobodys = sealPassword(newSecret());
const ofRefreshToken = z.object({ refreshToken: z.string() });

/** Signing up and in, and everything else under `/v1/auth`. */
export function accountRoutes(database: Database, sessions: Sessions, mailbox: Mailbox) {
  const accountBy = (column: 'id' | 'email', value: string) =>
    database.get<Account>(`SELECT * FROM accounts WHERE ${column} = ?`, [value]);

  function sendLink({ id, email }: Account, type: LinkType, locale: AppLocale, appUrl: string): void {
    const token = newSecret();
    const expiresAt = new Date(Date.now() + LINK_LASTS_MS).toISOString();
    database.run('INSERT INTO links (digest, account_id, type, expires_at) VALUES (?, ?, ?, ?)', [
      digestOf(token),
      id,
      type,
      expiresAt,
    ]);
    mailbox.send(email, type, `${appUrl}/account?token=${token}&type=${type}`, locale);
  }

  /** The account that a link was made for. A link opens once. */
  function openLink(token: string, type: LinkType): string {
    const digest = digestOf(token);
    const link = database.get<{ account_id: string }>(
      'SELECT account_id FROM links WHERE digest = ? AND type = ? AND expires_at > ?',
      [digest, type, new Date().toISOString()],
    );
    if (!link) throw new Refusal(400, 'AUTH_LINK_INVALID');
    database.run('DELETE FROM links WHERE digest = ?', [digest]);
    return link.account_id;
  }

  return new Hono<SignedIn>()
    .post('/register', async (context) => {
      const { email, password, locale } = await readBody(context, registration);
      const sealed = await sealPassword(password);
      const before = accountBy('email', email);
      // The answer never tells whether the address has an account already.
      if (before?.verified) return context.json({});
      // Of two passwords for one address, one may be a stranger's: neither holds, and the mail asks for a new one.
      const isContested = before !== undefined && !(await isPassword(password, before.password));
      const kept = isContested ? await sealPassword(newSecret()) : sealed;
      const account = { id: before?.id ?? randomUUID(), email, password: kept, verified: 0 };
      database.run('INSERT OR REPLACE INTO accounts (id, email, password, verified) VALUES (?, ?, ?, 0)', [
        account.id,
        email,
        kept,
      ]);
      sendLink(account, isContested ? 'recovery' : 'signup', locale, new URL(context.req.url).origin);
      return context.json({});
    })

    .post('/verify-email', async (context) => {
      const { token } = await readBody(context, z.object({ token: accountTokenSchema }));
      database.run('UPDATE accounts SET verified = 1 WHERE id = ?', [openLink(token, 'signup')]);
      return context.json({});
    })

    .post('/resend-verification', async (context) => {
      const { email, locale } = await readBody(context, mailRequest);
      const account = accountBy('email', email);
      if (account && !account.verified) {
        sendLink(account, 'signup', locale, new URL(context.req.url).origin);
      }
      return context.json({});
    })

    .post('/request-password-reset', async (context) => {
      const { email, locale } = await readBody(context, mailRequest);
      const account = accountBy('email', email);
      if (account) sendLink(account, 'recovery', locale, new URL(context.req.url).origin);
      return context.json({});
    })

    .post('/reset-password', async (context) => {
      const { token, password } = await readBody(
        context,
        z.object({ token: accountTokenSchema, password: accountPasswordSchema }),
      );
      const sealed = await sealPassword(password);
      database.transaction(() => {
        const accountId = openLink(token, 'recovery');
        // The link came by mail, so the address is the user's own.
        database.run('UPDATE accounts SET password = ?, verified = 1 WHERE id = ?', [sealed, accountId]);
        sessions.endAll(accountId);
        // An older mail must not change it back.
        database.run('DELETE FROM links WHERE account_id = ?', [accountId]);
      });
      return context.json({});
    })

    .post('/login', async (context) => {
      const { email, password } = await readBody(context, login);
      const account = accountBy('email', email);
      // Nobody's password takes as long to check, so that the time doesn't tell whether an address is known.
      const isRight = await isPassword(password, account?.password ?? (await nobodys));
      if (!account || !isRight) throw new Refusal(401, 'invalid_credentials');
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
      const { accountId, sessionId } = context.var.claims;
      const account = accountBy('id', accountId);
      if (!account || !(await isPassword(password, account.password))) {
        throw new Refusal(401, 'AUTH_REQUIRED', 'This is not the password of the account.');
      }
      return context.json(await sessions.confirm(account, sessionId));
    })

    .get('/me', signedIn(sessions), (context) => {
      const account = accountBy('id', context.var.claims.accountId);
      if (!account) throw new Refusal(401, 'AUTH_REQUIRED');
      return context.json({ id: account.id, email: account.email, emailVerified: account.verified === 1 });
    });
}
