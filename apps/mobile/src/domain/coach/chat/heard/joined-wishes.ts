import { wantsAnswer } from '../questions';
import type { Found, Message } from '../reading';
import { resultOf } from '../result-of';
import { isAlike } from './alike';
import { askedIn, saidIn } from './asked';
import { ASKS, saysOnlyWhen } from './asks';
import { isAmong } from './is-same';
import { laterIn, type Part, partAt, partsOf, piecesIn, pointsBack, SAYS_HOW } from './parts';
import { isExplainedBy } from './understand';
import { KEPT } from './wish';
import { onceMoved, partOf, wishesIn } from './wished';

const MOST_PIECES = 6;
const LEAST_HEARD = -0.45;

/**
 * What was taken for one wish with its neighbour, though it asks for something else of which nothing came: "stretch at the
 * end, and shorten the warm-up".
 */
export function joinedIn(message: Message, found: Found, ids: readonly string[]): readonly Part[] {
  const said = saidIn(message.text);
  const pieces = piecesIn(said);
  if (pieces.length < 2 || pieces.length > MOST_PIECES) return [];
  const parts = [...partsOf(said).map(({ text }) => text), ...laterIn(said)];
  const about = onceMoved(message);
  const result = resultOf(found, message);
  return pieces
    .map(({ text }) => text)
    .filter((text) => !parts.includes(text) && (ASKS.test(text) || wantsAnswer(text)))
    .filter((text) => !pointsBack(text) && !saysOnlyWhen(text) && !SAYS_HOW.test(text))
    .filter((text) => {
      const [first] = wishesIn(askedIn(partOf(about, text)), message);
      return (
        first !== undefined &&
        first.score >= LEAST_HEARD &&
        first.done !== KEPT &&
        !ids.some((id) => isAlike(id, first.id)) &&
        !isExplainedBy(ids, first.id) &&
        !isAmong(first.result, result)
      );
    })
    .flatMap((text) => placeOf(text, message));
}

/** Where a part of what was said stands in the message. */
export function placeOf(text: string, message: Message): readonly Part[] {
  const start = message.text.indexOf(text);
  if (start < 0) return [];
  const next = message.text.slice(start + text.length).search(/[\p{L}\p{N}]/u);
  return [partAt(message.text, start, next < 0 ? message.text.length : start + text.length + next)];
}
