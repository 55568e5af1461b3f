import type * as z from 'zod/mini';
import { ApiClientError } from './api-client-error';

/** The server's answer, if it has the form that was agreed on. */
export function answerAs<Schema extends z.ZodMiniType>(schema: Schema, answer: unknown): z.infer<Schema> {
  const read = schema.safeParse(answer);
  if (!read.success) throw new ApiClientError('INVALID_RESPONSE', 0);
  return read.data;
}
