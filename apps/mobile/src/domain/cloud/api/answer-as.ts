import { readNewer } from '@velmo/contracts';
import type * as z from 'zod/mini';
import { ApiClientError } from './api-client-error';

/** The server's answer, if it has the form that was agreed on. What a newer app has added to it is left out. */
export function answerAs<Schema extends z.ZodMiniType>(schema: Schema, answer: unknown): z.infer<Schema> {
  const read = readNewer(schema, answer);
  if (!read) throw new ApiClientError('INVALID_RESPONSE', 0);
  return read.data;
}
