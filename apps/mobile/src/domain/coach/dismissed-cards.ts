import type { AppState } from '../../state/app-state';

type Dismissed = AppState['recommendationsDismissed'];

/** Screens share the list. With fewer, cards and questions that were answered long ago would come back. */
const MOST_DISMISSED = 200;

/** Remembers that the user has answered a card, or a question that is asked in the same way. */
export const withDismissed = (dismissed: Dismissed, id: string): Dismissed =>
  [...dismissed.filter((other) => other !== id), id].slice(-MOST_DISMISSED);
