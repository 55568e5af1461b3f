import * as z from 'zod/mini';
import { closedRecord, countryCode, shownName } from '../ground/schema';

export const MAX_PSEUDONYM = 30;
export const MIN_PSEUDONYM = 2;

/** What the public board shows of somebody beside the score, once they have joined it. */
export const leaderboardProfileSchema = closedRecord({
  optedIn: z.boolean(),
  pseudonym: shownName(MIN_PSEUDONYM, MAX_PSEUDONYM),
  country: countryCode(),
});
export type LeaderboardProfile = z.infer<typeof leaderboardProfileSchema>;
