import type { Message } from '../reading';
import { CONTRARY } from './alike';
import { askedIn } from './asked';
import { FARTHEST_OF_A_PART, LEAST_OF_A_PART, MOST_OF_A_PART } from './how-sure';
import { isSame } from './is-same';
import { type Done, idWithPart, KEPT, wishAndPart } from './wish';
import { doneWith, type Option, offersIn, partOf, wishesIn } from './wished';

/** What may be meant by a part of a message on which nothing acted, the likeliest first. */
export function optionsBeside(part: string, message: Message): readonly Option[] {
  const wished = offersIn(askedIn(partOf(message, part)), message).filter(
    ({ id, done }) => done !== KEPT && !id.startsWith(CONTRARY),
  );
  const least = Math.max(LEAST_OF_A_PART, (wished[0]?.score ?? 0) - FARTHEST_OF_A_PART);
  return wished
    .filter(({ score }) => score >= least)
    .filter(({ result }, place, all) => all.findIndex((other) => isSame(other.result, result)) === place)
    .slice(0, MOST_OF_A_PART)
    .map(({ id, result }) => ({ id: idWithPart(id, part), result }));
}

/** What comes of such a wish, once the user has picked it. */
export function pickedBeside(meant: string, message: Message): Done | undefined {
  const { wish: id, part: said } = wishAndPart(meant);
  if (said === undefined) return undefined;
  const part = askedIn(partOf(message, said));
  return wishesIn(part, message).find((one) => one.id === id)?.done ?? doneWith(id, part, message);
}
