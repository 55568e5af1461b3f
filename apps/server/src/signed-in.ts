import type { MiddlewareHandler } from 'hono';
import type { Claims, Sessions } from './accounts/sessions';
import { Refusal } from './refusal';

export type SignedIn = { readonly Variables: { readonly claims: Claims } };

/** Lets only requests with a running session pass, and tells whose it is. */
export const signedIn =
  (sessions: Sessions): MiddlewareHandler<SignedIn> =>
  async (context, next) => {
    const claims = await sessions.claimsOf(context.req.header('authorization'));
    // It may take minutes to come: whoever signed out or deleted the account meanwhile leaves nothing more behind.
    await context.req.text();
    if (!sessions.isOpen(claims)) throw new Refusal(401, 'AUTH_REQUIRED');
    context.set('claims', claims);
    await next();
  };
