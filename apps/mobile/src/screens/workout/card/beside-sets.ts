import { type FunctionComponent, memo } from 'react';
import type { CardFacts } from './use-card';

const OF_SETS: ReadonlySet<string> = new Set<keyof CardFacts>([
  'sets',
  'nextId',
  'isFolded',
  'hasWorkingSetDone',
]);

/** A part of the card that tells nothing of its sets, and so isn't drawn anew when one is logged. */
export const besideSets = <Props extends { readonly card: CardFacts }>(Part: FunctionComponent<Props>) =>
  memo(
    Part,
    ({ card, ...rest }, { card: nextCard, ...nextRest }) =>
      isSame(rest, nextRest) && isSame(card, nextCard, OF_SETS),
  );

const isSame = (one: object, other: object, except?: ReadonlySet<string>): boolean => {
  const now = new Map(Object.entries(other));
  return Object.entries(one).every(([key, value]) => except?.has(key) || now.get(key) === value);
};
