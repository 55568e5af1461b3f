import { asksOfTheSame } from '../asked-of-pain';
import { clausesOf } from '../clauses';
import { foldMessage } from '../fold-message';
import { soundsLikeTalk, soundsLikeWish } from '../heard/asks';
import { detailsOf } from '../heard/details';
import { changesAnything, holds, isSame } from '../heard/is-same';
import { saysLittle } from '../heard/left-out';
import { BEGINS_ASKING, leavesIt } from '../heard/parts';
import { pickedTogether, understand } from '../heard/understand';
import { wishWith } from '../heard/wishes';
import type { CoachLocalResult } from '../local-result';
import { asksWhether, wantsAnswer } from '../questions';
import { readAppActions, readCrossfit, readPowerlifting, readTrainingSettings } from '../readers/app-changes';
import { readDiary, readFigure, readFoodFits, readFoodsCompared, readTotal } from '../readers/diary';
import { readDuties } from '../readers/duties';
import { readEngineRequest, readLongTermPlan } from '../readers/questions';
import { readSorrow } from '../readers/sorrow';
import { readDayStyle, readMakeUp } from '../readers/today';
import { type Found, type Message, messageOf, nothingFound, type Reader, readWith } from '../reading';
import { isUnderstood, resultOf } from '../result-of';
import { likeliestWish } from '../wishes/likeliest-wish';
import { isOnlyTalk } from '../wishes/meaning';
import { dangersIn, isOfDanger } from './dangers';
import { readOwnStyle } from './own-style';
import { withNear } from './pages';
import type { Way } from './way';
import { mendedIn } from './wishes-heard';

/** They know what they are asked word for word. */
const FIRST: readonly Reader[] = [
  readTotal,
  readLongTermPlan,
  (message, found) => {
    const finding = readTrainingSettings(message, found);
    return finding?.settings?.change.hybridCalisthenics && finding;
  },
  (message, found) => {
    const finding = readPowerlifting(message, found);
    return finding?.settings?.change.powerlifting?.set?.weakPoints && finding;
  },
  readOwnStyle,
  readFigure,
  readFoodFits,
  readFoodsCompared,
  readDuties,
  readMakeUp,
];

/** In this order, after the dangers: of two that know a message, the first answers. */
export const READERS: readonly Reader[] = [
  readTotal,
  readFoodFits,
  readFoodsCompared,
  readEngineRequest,
  readLongTermPlan,
  readAppActions,
  readTrainingSettings,
  readCrossfit,
  readPowerlifting,
  readMakeUp,
  readDayStyle,
  readDuties,
  readFigure,
  readDiary,
];

/** Who speaks of food alone wishes nothing of the training, whatever a table makes of a word. */
function readByTables(message: Message, dangers = dangersIn(message)): Found {
  const found = readWith(READERS, message, dangers);
  const isMistaken =
    changesTraining(found) && !found.readers.some(isOfDanger) && detailsOf(message).subject === 'food';
  return isMistaken ? readWith([], message) : found;
}

/** Whether the tables make the same of a message. */
export function changesByTables(change: CoachLocalResult, asked: Message): boolean {
  const own = resultOf(readByTables(asked), asked);
  return holds(change, own) || holds(own, change);
}

const changesTraining = ({ patch, settings, swap, engine, plan, actions }: Found): boolean =>
  Object.keys(patch).length > 0 ||
  Boolean(settings ?? swap ?? engine ?? plan) ||
  (actions?.actions ?? []).some(({ kind }) => !/^(?:nutrition|notif|app)/.test(kind));

/** Whether one of those that come first knows it. */
export const isKnownWordForWord = (message: Message): boolean =>
  readWith(FIRST, message, dangersIn(message)).readers.length > 0;

/** What the tables make of a message, with what the examples know of it. */
export const wordByWord: Way = ({ message, asked, heard }) => {
  const tables = heard ? readByTables(asked, nothingFound(asked)) : readByTables(message);
  // "Swap my shift with Dave" speaks of days and asks for none.
  const isRefused =
    heard?.options.length === 0 && isKnownWish(asked.text) && !tables.readers.some(isOfDanger);
  const known = isRefused ? readWith([], asked) : tables;
  const isKnown = known.readers.some((reader) => isOfDanger(reader) || reader === readFoodsCompared);
  if (heard && !isKnown && isOnlyTalk(asked.text)) return { found: readWith([], message) };
  const result = resultOf(known, asked);
  if (heard && !isKnown && result.proposal && soundsLikeTalk(message.text))
    return { found: readWith([], message) };
  const isSure = !heard || known.readers.some(isOfDanger) || isOfSpecialist(known);
  // Found in two ways, it is meant.
  const likeliest = heard?.options.find(({ id }) => id !== 'talk:keep');
  const isOne = likeliest !== undefined && !likeliest.id.includes('+');
  const isWanted = !asksWhether(asked.text);
  const isAgreed = isOne && isWanted && isSame(likeliest.result, result);
  // Whoever asks something wants no change that only shares its words.
  const isAsked = isOne && likeliest.result.kind === 'explain' && wantsAnswer(asked.text);
  const more =
    !isSure &&
    isOne &&
    !isAgreed &&
    ((isWanted && holds(likeliest.result, result)) || (isAsked && changesAnything(result)));
  const found = more ? pickedTogether(likeliest.id, asked) : undefined;
  if (found) return { found };
  const offers = (result.kind === 'unknown' && heard?.offers?.()) || heard?.options;
  const options = isSure || isAgreed || !offers ? [] : withNear(offers, message);
  const isOneWish = options.every(({ id }) => !id.includes('+'));
  const isOpen = !isSure && !isAgreed && isOneWish && (options.length > 0 || result.kind === 'unknown');
  const mended = isOpen ? mendedIn(asked) : undefined;
  if (mended) return { found: mended };
  const isGuess = !isSure && !isAgreed && options.length === 0 && changesAnything(result);
  return { found: known, options, areAtOdds: heard?.areAtOdds, isWordByWord: true, isGuess };
};

/** Whether the examples plainly know it: where nothing comes of it, no table may make anything of its words. */
function isKnownWish(folded: string): boolean {
  const { wish, score } = likeliestWish(folded);
  return score >= 0 && wishWith(wish) !== undefined;
}

/** Who speaks of attempts and benchmarks is read word by word. */
const isOfSpecialist = ({ settings }: Found): boolean =>
  ['powerlifting', 'crossfit', 'calisthenics', 'hybridCalisthenics', 'style'].some(
    (part) => part in (settings?.change ?? {}),
  );

/** The parts of which the tables have used nothing: for a pain only the other wishes, for an emergency none. */
export function unusedByTables(typed: string, whole: Found, { profile, context }: Message): string[] {
  const clauses = [...new Set(clausesOf(typed))];
  if (clauses.length < 2) return [];
  const { kind, safetyFlags, remaining, readers, hints } = whole;
  // "What's better, rice or pasta?"
  if (readers.includes(readFoodsCompared) || readers.includes(readFoodFits)) return [];
  if (safetyFlags.some((flag) => flag === 'medical' || flag === 'eating_disorder')) return [];
  const isSad = readers.includes(readSorrow);
  return clauses.filter((clause) => {
    const folded = foldMessage(clause);
    const isUsedUp = !remaining.includes(folded);
    if (isUsedUp || saysLittle(folded) || leavesIt(folded)) return false;
    if (safetyFlags.length > 0 && asksOfTheSame(folded)) return false;
    const message = messageOf(clause, profile, context);
    if (isUnderstood(readWith(readers, message), message)) return false;
    if (kind === null) return true;
    // One reader has answered, and those after it had no turn. What none of them knows may belong to the pain.
    const found = understand(message).found ?? readByTables(message);
    // Beside a sorrow only what was plainly asked for is still open.
    if (isSad) return resultOf(found, message).kind === 'proposal' && likeliestWish(folded).score >= 0;
    if (!isUnderstood(found, message))
      return safetyFlags.length === 0 || (BEGINS_ASKING.test(folded) && soundsLikeWish(folded));
    if (safetyFlags.length > 0 && found.hints.todaySoreness?.length) return false;
    const hurt = found.hints.painRegions;
    if (hurt.length > 0 && hurt.every((region) => hints.painRegions.includes(region))) return false;
    return isUnderstood({ ...found, tellsOfMood: false }, message);
  });
}
