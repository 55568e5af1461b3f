import * as z from 'zod/mini';
import { AuthRequestError } from './auth-errors';

/** Who is signed in. Only sessions with a confirmed address are ever kept. */
export type AccountSession = {
  readonly access_token: string;
  readonly refresh_token: string;
  /** In seconds since 1970. */
  readonly expires_at: number;
  readonly user: {
    readonly id: string;
    readonly email: string;
    readonly email_confirmed_at: 'verified';
  };
};

const token = z.string().check(z.minLength(1));
const answerSchema = z.object({
  accessToken: token,
  refreshToken: token,
  expiresAt: z.string().check(z.refine((time) => Number.isFinite(Date.parse(time)))),
  user: z.object({ id: z.uuid(), email: z.string(), emailVerified: z.literal(true) }),
});

/** The session in an answer of the server. */
export function sessionFrom(answer: unknown): AccountSession {
  const read = answerSchema.safeParse(answer);
  if (!read.success)
    throw new AuthRequestError('AUTH_REQUIRED', 'The server did not return a verified session.');
  const { accessToken, refreshToken, expiresAt, user } = read.data;
  return {
    access_token: accessToken,
    refresh_token: refreshToken,
    expires_at: Date.parse(expiresAt) / 1000,
    user: { id: user.id, email: user.email, email_confirmed_at: 'verified' },
  };
}

const storedSchema = z.looseObject({
  access_token: z.string(),
  refresh_token: z.string(),
  expires_at: z.number(),
  user: z.looseObject({ id: z.string(), email_confirmed_at: token }),
});

/** The session that was stored; null when it can't be read. */
export function storedSession(text: string): AccountSession | null {
  try {
    const session: unknown = JSON.parse(text);
    return storedSchema.safeParse(session).success ? (session as AccountSession) : null;
  } catch {
    return null;
  }
}
