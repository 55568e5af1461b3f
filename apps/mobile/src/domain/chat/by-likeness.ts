import { interpretLocal } from './interpret-local';
import { foundAt, readAppPlace } from './readers/app-places';
import { readDiary, readFigure } from './readers/diary';
import { MAY_BE_UNWELL } from './readers/diary-words';
import { readExerciseTrouble } from './readers/exercise-trouble';
import { readAdjustment } from './readers/program';
import { readDuration, readTrainingDays } from './readers/schedule';
import { type Found, type Message, messageOf, type Reader, readWith } from './reading';
import { changesSomething, isUnderstood, resultOf } from './result-of';
import { smallTalkIn } from './small-talk';
import { meaningOf } from './wishes/meaning';

/**
 * Tables know words, and examples know how people talk: where a message is plainly like others, and the tables made
 * something else of it or nothing at all, it means what those mean. Danger and pain that a table has heard stay heard.
 */
export function meantInstead(
  known: Found,
  message: Message,
  read: (message: Message) => Found,
): Found | undefined {
  const { text, wishes, profile, context } = message;
  if (known.safetyFlags.length > 0 || smallTalkIn(text)) return undefined;
  const isGuessed = known.readers.length > 0 && known.readers.every((reader) => GUESSERS.has(reader));
  // What is no exercise by name may be no exercise at all.
  const asksForName = known.kind === 'clarify' && known.readers.some((reader) => NAMERS.has(reader));
  const isKnown =
    !isGuessed &&
    !asksForName &&
    (isUnderstood(known, message) || interpretLocal(text, profile).kind === 'proposal');
  const meant = meaningOf(text);
  if (!meant || (isKnown && !meant.isSure)) return undefined;
  if (meant.path && MAY_BE_UNWELL.test(text)) return undefined;
  if (meant.asksForNothing)
    return isKnown && resultOf(known, message).kind === 'proposal' ? readWith([], message) : undefined;
  const found: Found = meant.path
    ? { ...readWith([], message), kind: 'explain', lines: [foundAt(meant.path)] }
    : read(messageOf(meant.plain, profile, context));
  // Who only tells of something wants nothing changed.
  if (!/\p{L}/u.test(wishes) && changesSomething(resultOf(found, message))) return undefined;
  if (isLasting(found) && !meant.isLikely) return undefined;
  // What is said of today changes nothing for good.
  if (isLasting(found) && (message.day !== null || (isKnown && message.isAboutOneSession))) return undefined;
  return isKnown && agrees(known, found) ? undefined : found;
}

/** They take any length of time, and any word that stands on a screen, for a wish. */
const GUESSERS: ReadonlySet<Reader> = new Set([readDuration, readDiary, readAppPlace]);

/** They ask which exercise is meant. */
const NAMERS: ReadonlySet<Reader> = new Set([readAdjustment, readExerciseTrouble]);

/** Both are about the same, and the words of the message itself say more of it. */
const agrees = (known: Found, found: Found): boolean =>
  known.readers.includes(readFigure) ||
  // These are asked for in so many words.
  known.engine !== undefined ||
  known.readers.some((reader) => found.readers.includes(reader)) ||
  (known.adjustsMuscles && found.adjustsMuscles) ||
  (known.hints.todaySoreness?.length ?? 0) > 0 ||
  // How often somebody trains stands there as a number.
  known.readers.includes(readTrainingDays);

/** For good, or for one workout. */
const isLasting = ({ patch, actions, settings }: Found): boolean =>
  Object.keys(patch).length > 0 || (actions?.actions.length ?? 0) > 0 || Boolean(settings);
