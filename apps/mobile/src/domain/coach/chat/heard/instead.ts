import type { CoachLocalResult } from '../local-result';
import type { Message } from '../reading';
import { askedIn } from './asked';
import { heardIn } from './beside';
import { holds, isSame } from './is-same';
import { partsOf } from './parts';
import { KEPT } from './wish';
import { type Option, partOf, wishesIn } from './wished';

/** What else a message or a part of it may mean, for who says that its answer missed the point: the likeliest first. */
export function optionsInstead(message: Message, answered: CoachLocalResult): readonly Option[] {
  const asked = askedIn(message);
  const texts = new Set([asked.text, ...partsOf(asked.text).map(({ text }) => text)]);
  const isNew = (result: CoachLocalResult) => !holds(answered, result) && !isSame(answered, result);
  return [...texts]
    .flatMap((text) =>
      wishesIn(partOf(asked, text), asked).map((one) => ({ ...one, id: heardIn(text, one.id) })),
    )
    .filter(({ done, result }) => done !== KEPT && isNew(result))
    .sort((one, other) => other.score - one.score)
    .filter(({ result }, place, all) => all.findIndex((other) => isSame(other.result, result)) === place);
}
