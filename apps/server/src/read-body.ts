import type { Context } from 'hono';
import * as z from 'zod/mini';
import { Refusal } from './refusal';

/** The request's body, if it has the form of the schema. */
export async function readBody<Schema extends z.ZodMiniType>(
  context: Context,
  schema: Schema,
): Promise<z.infer<Schema>> {
  const body: unknown = await context.req.json().catch(() => undefined);
  const read = schema.safeParse(body);
  // The app's own texts don't tell what was wrong, so that the message must.
  if (!read.success) throw new Refusal(400, 'INVALID_REQUEST', z.prettifyError(read.error));
  return read.data;
}
