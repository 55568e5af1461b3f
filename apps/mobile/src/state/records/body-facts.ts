import { checks } from '@velmo/contracts';
import * as z from 'zod/mini';

const { closedRecord, numberIn } = checks;

/** What the user told of their body in the first run or the settings. */
export const bodyFactsSchema = closedRecord({
  sex: z.optional(z.enum(['male', 'female', 'unspecified'])),
  heightCm: z.optional(numberIn(120, 230)),
});
export type BodyFacts = z.infer<typeof bodyFactsSchema>;
