import type { Context } from 'hono';
import type { ContentfulStatusCode } from 'hono/utils/http-status';

/** A request that the server answers with an error: the code is what the app reads. */
export class Refusal extends Error {
  constructor(
    readonly status: ContentfulStatusCode,
    readonly code: string,
    message: string = code,
  ) {
    super(message);
  }
}

export const refusalAnswer = (context: Context, { status, code, message }: Refusal) =>
  context.json({ error: { code, message } }, status);
