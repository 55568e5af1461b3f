import { clausesOf } from './clauses';
import { withoutDeniedSigns } from './danger/denied-signs';
import { withoutHarmless } from './harmless-phrases';
import { interpretLocal } from './interpret-local';
import { foundAt, readAppPlace } from './readers/app-places';
import { readCommonQuestion } from './readers/common-questions';
import { readDayOff } from './readers/day-off';
import { readDiary, readFigure } from './readers/diary';
import { MAY_BE_UNWELL } from './readers/diary-words';
import { readExerciseTrouble } from './readers/exercise-trouble';
import { readAdjustment } from './readers/program';
import { readDuration, readTrainingDays } from './readers/schedule';
import { readSorrow } from './readers/sorrow';
import { type Found, type Message, messageOf, type Reader, readWith } from './reading';
import { isUnderstood, resultOf } from './result-of';
import { smallTalkIn } from './small-talk';
import { careIn, meaningOf, speaksOfLength } from './wishes/meaning';

/**
 * Tables know words, and examples know how people talk: where a message is plainly like others, and the tables made
 * something else of it or nothing at all, it means what those mean. Danger and pain that a table has heard stay heard.
 */
export function meantInstead(
  known: Found,
  message: Message,
  read: (message: Message) => Found,
): Found | undefined {
  const { text, profile, context } = message;
  const isAnswered =
    known.readers.some((reader) => ANSWERERS.has(reader)) ||
    known.settings?.change.hybridCalisthenics !== undefined;
  if (known.safetyFlags.length > 0 || isAnswered || smallTalkIn(text)) return undefined;
  const withCare = withCareInPlainWords(text);
  if (withCare !== undefined) return read(messageOf(withCare, profile, context));
  const isGuessed = known.readers.length > 0 && known.readers.every((reader) => GUESSERS.has(reader));
  // What is no exercise by name may be no exercise at all.
  const asksForName = known.kind === 'clarify' && known.readers.some((reader) => NAMERS.has(reader));
  const isKnown =
    !isGuessed &&
    !asksForName &&
    (isUnderstood(known, message) || interpretLocal(text, profile).kind === 'proposal');
  const found = likeOthers(isKnown ? known : undefined, message, read);
  if (found) return found;
  // Whoever slept two hours wants no workout of that length.
  return isGuessed && isLasting(known) && !speaksOfLength(text) ? readWith([], message) : undefined;
}

function likeOthers(
  known: Found | undefined,
  message: Message,
  read: (message: Message) => Found,
): Found | undefined {
  const { text, wishes, profile, context } = message;
  const meant = meaningOf(withoutDeniedSigns(text));
  if (!meant || (known && !meant.isSure)) return undefined;
  if (meant.place && MAY_BE_UNWELL.test(text)) return undefined;
  if (meant.asksForNothing) {
    const kind = known && resultOf(known, message).kind;
    const isTakenBack = kind === 'proposal' || (kind === 'session' && meant.isPlain);
    return isTakenBack ? readWith([], message) : undefined;
  }
  const found: Found = meant.place
    ? { ...readWith([], message), ...foundAt(meant.place) }
    : read(messageOf(meant.plain, profile, context));
  // Who only tells of something wants nothing changed.
  if (!/\p{L}/u.test(wishes) && resultOf(found, message).kind === 'proposal') return undefined;
  // One word is too little for more than today, unless it is about the open exercise.
  const isClear = meant.isLikely && (text.includes(' ') || found.swap !== undefined);
  if ((isLasting(found) || found.engine) && !isClear) return undefined;
  // What is said of today or this week changes nothing for good.
  const isForNow = message.day === 'today' || THIS_WEEK.test(text) || (known && message.isAboutOneSession);
  if (isLasting(found) && isForNow) return undefined;
  return known && agrees(known, found) ? undefined : found;
}

/** A pain that stands beside a wish is a small part of the whole message, and would be lost in it. */
function withCareInPlainWords(text: string): string | undefined {
  const clauses = clausesOf(withoutHarmless(text));
  if (clauses.length < 2) return undefined;
  const told = clauses.map((clause) => careIn(clause) ?? clause);
  return told.some((clause, place) => clause !== clauses[place]) ? told.join(', ') : undefined;
}

const THIS_WEEK = /(?:this|next) week|(?<!\p{L})(?:ه|هذا )?الاسبوع (?:ده|دا|هذا|الجاي)|هالاسبوع|هذا الاسبوع/u;

/** They know the very question, or the sorrow. */
const ANSWERERS: ReadonlySet<Reader> = new Set([readSorrow, readCommonQuestion]);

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
  // Who leaves out an exercise still trains.
  (found.readers.includes(readDayOff) && isLasting(known)) ||
  (known.hints.todaySoreness?.length ?? 0) > 0 ||
  // How often somebody trains stands there as a number.
  known.readers.includes(readTrainingDays);

/** For good, or for one workout. */
const isLasting = ({ patch, actions, settings }: Found): boolean =>
  Object.keys(patch).length > 0 || (actions?.actions.length ?? 0) > 0 || Boolean(settings);
