import { MS_PER_DAY } from '@velmo/contracts';
import type { AppState } from '../../state/app-state';

type Dismissed = AppState['recommendationsDismissed'];

/** Screens share the list. With fewer, cards and questions that were answered long ago would come back. */
const MOST_DISMISSED = 200;

/** Remembers that the user has answered a card, or a question that is asked in the same way. */
export const withDismissed = (dismissed: Dismissed, id: string): Dismissed =>
  [...dismissed.filter((other) => other !== id), id].slice(-MOST_DISMISSED);

/** Counts spans of two weeks since 1970: what is put off in one may come back in the next. */
export const fortnightOf = (now: string): number => Math.floor(Date.parse(now) / (14 * MS_PER_DAY));
