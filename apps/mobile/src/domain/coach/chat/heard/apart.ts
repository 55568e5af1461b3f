import { wantsAnswer } from '../questions';
import { erases } from '../readers/erasing';
import type { Message } from '../reading';
import { isUnderstood, resultOf } from '../result-of';
import { isWorry } from '../ways/dangers';
import type { Read } from '../ways/way';
import { likeliestWish } from '../wishes/likeliest-wish';
import { ONLY_TELLS } from '../wishes/meaning';
import { asidesIn } from './asides';
import { saidIn } from './asked';
import { ASKS, asksAnything, saysOnlyWhen } from './asks';
import { belongsToWish } from './one-question';
import { laterIn, partsOf, refersBack, SAYS_HOW } from './parts';
import { areOfOneKind, asDone, changesForGood, tellsOfWorkout, together } from './together';
import { isExplainedBy } from './understand';
import { type Done, KEPT } from './wish';
import { isAnswer, onceMoved, partOf } from './wished';

/** Who writes a whole list waits too long for each of its parts to be read by itself. */
const MOST_PARTS = 4;

/**
 * Two wishes that each say by themselves what they are get what each would get alone. Where one needs the other to be
 * understood, or both can't hold together, the message has to be read as a whole.
 */
export function readApart(message: Message, read: (part: Message) => Read): Read | undefined {
  const parts = partsOf(saidIn(message.text));
  if (parts.length < 2 || parts.length > MOST_PARTS) return undefined;
  if (laterIn(saidIn(message.text)).length > 0) return undefined;
  const asides = asidesIn(saidIn(message.text));
  const asking = parts
    .map(({ text }) => text)
    .filter((text) => !onlyTells(text) && !asides.includes(text) && !belongsToWish(text, message.text));
  if (asking.length < 2 || !asking.every(isPlain)) return undefined;
  const about = onceMoved(message);
  const done: Done[] = [];
  const ids: string[] = [];
  for (const text of asking) {
    const part = partOf(about, text);
    const alone = read(part);
    if (!isSure(alone, part)) return undefined;
    const own = alone.ids ?? [];
    const made = ofItsDay(asDone(alone.found), part);
    // "Why only 60 kg? I did 65 last time": beside what was asked, what is only told needs no answer and no change for good.
    const isMore = isAnswer(made) || changesForGood(made);
    if (isMore && !isAsking(text) && asking.some((other) => wantsAnswer(other))) return undefined;
    const isOneWish =
      own.some((id) => isExplainedBy(ids, id)) ||
      ids.some((id) => isExplainedBy(own, id)) ||
      // "No gym today, but I have dumbbells at home."
      ['dayoff', 'havekit'].every((id) => [...ids, ...own].includes(id)) ||
      done.some((other) => areOfOneKind(other, made));
    if (isOneWish) return undefined;
    // Whoever is full of energy and says what to do with it gives no reason.
    done.push(made.tellsOfMood && ASKS.test(text) ? { ...made, ...OF_THE_WORKOUT } : made);
    ids.push(...own);
  }
  return { found: together(done, message), ids };
}

/** "25 minutes today, tomorrow off": the free day is no day of the short workout. */
function ofItsDay(done: Done, { day }: Message): Done {
  const { sessionDay: _, ...hints } = done.hints ?? {};
  if (tellsOfWorkout(done) && day !== null) return { ...done, hints: { ...hints, sessionDay: day } };
  return hints.restDays?.length ? { ...done, hints } : done;
}

const OF_THE_WORKOUT = { tellsOfMood: false, isAboutSession: true };

function onlyTells(text: string): boolean {
  const { wish, score } = likeliestWish(text);
  return score >= PLAIN_TALK && ONLY_TELLS.test(wish) && !isAsking(text);
}
const PLAIN_TALK = 0;

const isAsking = (text: string): boolean => ASKS.test(text) || asksAnything(text);

/** Whether it says by itself what it wishes. */
function isPlain(text: string): boolean {
  if (erases(likeliestWish(text).wish)) return false;
  if (refersBack(text) || SAYS_HOW.test(text) || saysOnlyWhen(text) || !text.includes(' ')) return false;
  const { wish, score } = likeliestWish(text);
  if (isAsking(text)) return score >= PLAINLY_ASKED;
  return score >= (wish.startsWith('talk:') ? PLAINLY_TOLD_OF : PLAINLY_TOLD);
}
const PLAINLY_ASKED = -0.35;
const PLAINLY_TOLD = 0;
const PLAINLY_TOLD_OF = 0.1;

/** It leaves nothing to ask about, and is no reason for worry. */
const isSure = ({ found, options = [], open = [] }: Read, part: Message): boolean =>
  options.length === 0 &&
  open.length === 0 &&
  isUnderstood(found, part) &&
  found.kind !== 'clarify' &&
  !found.clarification &&
  !isWorry(found) &&
  resultOf(found, part).explanation.en !== KEPT.lines?.[0]?.en;
