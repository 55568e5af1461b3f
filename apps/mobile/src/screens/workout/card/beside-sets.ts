import { type FunctionComponent, memo } from 'react';
import type { CardFacts } from './use-card';

const OF_SETS = [
  'sets',
  'nextId',
  'isFolded',
  'isSkippedForPain',
  'hasWorkingSetDone',
  'told',
] as const satisfies (keyof CardFacts)[];

/** What stays as it is when a set is logged. */
export type FactsBesideSets = Omit<CardFacts, (typeof OF_SETS)[number]>;

/** A part of the card that tells nothing of its sets, and so isn't drawn anew when one is logged. */
export const besideSets = <Props extends { readonly card: FactsBesideSets }>(
  Part: FunctionComponent<Props>,
) =>
  memo(
    Part,
    ({ card, ...rest }, { card: nextCard, ...nextRest }) =>
      isSame(rest, nextRest) && isSame(card, nextCard, OF_SETS),
  );

const isSame = (one: object, other: object, except: readonly string[] = []): boolean => {
  const now = new Map(Object.entries(other));
  return Object.entries(one).every(([key, value]) => except.includes(key) || now.get(key) === value);
};
