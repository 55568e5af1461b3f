import type { CoachLocalResult } from '../local-result';
import type { Message } from '../reading';
import { askedIn } from './asked';
import { changesAnything, isAmong, isSame } from './is-same';
import { partsOf } from './parts';
import { idWithPart, KEPT } from './wish';
import { type Option, offersIn, partOf, type Wished } from './wished';

/** How like its examples a wish has to be, and how little behind the likeliest of the same words. */
type HowNear = { readonly least?: number; readonly farthest?: number };

/** What else a message or a part of it may mean, for who says that its answer missed the point: the likeliest first. */
export function optionsInstead(
  message: Message,
  answered: CoachLocalResult,
  { least = Number.NEGATIVE_INFINITY, farthest = Number.POSITIVE_INFINITY }: HowNear = {},
): readonly Option[] {
  const asked = askedIn(message);
  const parts = partsOf(asked.text).map(({ text }) => text);
  const isNew = (result: CoachLocalResult) => !isAmong(result, answered) && !isSame(answered, result);
  // Of two changes, one alone may have been meant.
  const isOther = (result: CoachLocalResult) =>
    changesAnything(result) ? !isSame(answered, result) : isNew(result);
  const nearIn = (wished: readonly Wished[]) => {
    const nearest = Math.max(...wished.map(({ score }) => score));
    return wished.filter(({ score }) => score >= Math.max(least, nearest - farthest));
  };
  const ofParts = parts.flatMap((text) => {
    const wished = offersIn(partOf(asked, text), asked);
    const isLost = parts.length > 1 && wished[0] !== undefined && isNew(wished[0].result);
    return nearIn(wished).map((one, place) => ({ ...one, of: text, isLost: isLost && place === 0 }));
  });
  // "Fewer days, and longer workouts": only its own part tells which way a wish goes.
  const ofWhole = nearIn(offersIn(asked))
    .filter(({ id }) => !ofParts.some((one) => one.id === id))
    .map((one) => ({ ...one, of: asked.text, isLost: false }));
  return [...ofParts, ...ofWhole]
    .filter(({ done, result }) => done !== KEPT && isOther(result))
    .sort((one, other) => Number(other.isLost) - Number(one.isLost) || other.score - one.score)
    .map((one) => ({ ...one, id: idWithPart(one.id, one.of) }))
    .filter(({ result }, place, all) => all.findIndex((other) => isSame(other.result, result)) === place);
}
