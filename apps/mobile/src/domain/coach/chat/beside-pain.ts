import { isRestrictiveAdjustment } from '@velmo/contracts';
import { restrictiveOnly } from '../actions/validate-actions';
import { asksOfTheSame, asksWhatNow } from './asked-of-pain';
import { askedIn } from './heard/asked';
import { ASKS, saysOnlyWhen } from './heard/asks';
import { type Part, partAt, partsOf, piecesIn, pointsBack } from './heard/parts';
import { asDone, together } from './heard/together';
import { understand } from './heard/understand';
import { partOf } from './heard/wished';
import { wishWith } from './heard/wishes';
import { isOfPain } from './local-result';
import { wantsAnswer } from './questions';
import { BROKEN } from './readers/broken-bones';
import { readInjury, readPain } from './readers/pain';
import { readSparedPart } from './readers/spared-part';
import { isOfNextSteps } from './readers/usual-pains';
import { type Found, type Message, readWith } from './reading';
import { asksForMuscles } from './wanted-parts';
import { rankedWishes } from './wishes/likeliest-wish';

type BesidePain = {
  readonly found: Found;
  /** What is asked for beside it, and waits. */
  readonly open: readonly Part[];
};

/** "My wrist hurts, and I only have bands": what hurts is spared, and what else is asked for is done, unless it adds load. */
export function besidePain(message: Message, pain: Found): BesidePain | undefined {
  if (pain.safetyFlags.length === 0 || !pain.safetyFlags.every(isOfPain)) return undefined;
  const asked = partsBesidePain(message);
  if (asked.length === 0) return undefined;
  const whole = doneBesidePain(partOf(message, asked.map(({ text }) => text).join(', ')));
  const all = whole ? [] : asked.map((part) => ({ part, done: doneBesidePain(partOf(message, part.text)) }));
  const done = [whole, ...all.map((each) => each.done)].filter((one) => one !== undefined);
  const found = together([...done, pain].map(asDone), message);
  const lines = [...pain.lines, ...done.flatMap((one) => one.lines)];
  return { found: { ...found, lines }, open: all.flatMap((each) => (each.done ? [] : each.part)) };
}

function doneBesidePain(part: Message): Found | undefined {
  // Whoever hurts and would rather train something else means today.
  const isOfToday = part.day === null && asksForMuscles(part.text);
  const today = /[ء-ي]/.test(part.text) ? 'النهارده' : 'today';
  const { found } = understand(askedIn(isOfToday ? partOf(part, `${part.text} ${today}`) : part));
  return found && found.kind !== 'clarify' && takesNoMore(found) ? found : undefined;
}

/** What stands together is told apart as in any other message. */
export function partsBesidePain(message: Message): readonly Part[] {
  const pieces = piecesIn(message.text);
  const areAsking = pieces.map(
    ({ text }) => !isOfNextSteps(text, message.text) && asksBesidePain(partOf(message, text)),
  );
  const runs = pieces.flatMap(({ start }, place) => {
    if (!areAsking[place] || areAsking[place - 1]) return [];
    const next = areAsking.indexOf(false, place);
    return [{ start, end: pieces[next]?.start ?? message.text.length }];
  });
  return runs.flatMap(({ start, end }) =>
    partsOf(message.text.slice(start, end)).map((part) =>
      partAt(message.text, start + part.start, start + part.end),
    ),
  );
}

function asksBesidePain(part: Message): boolean {
  // A medical boot is no question about shoes.
  if (BROKEN.test(part.text) || readWith([readSparedPart, readInjury, readPain], part).readers.length > 0)
    return false;
  if (asksForMuscles(part.text)) return true;
  // "My back hurts, is that normal?"
  if (
    saysOnlyWhen(part.text) ||
    pointsBack(part.text) ||
    ASKS_IF_SAFE.test(part.text) ||
    asksWhatNow(part.text)
  )
    return false;
  const [first] = rankedWishes(part.text);
  if (asksOfTheSame(part.text)) return false;
  if (ASKS.test(part.text) || wantsAnswer(part.text)) return true;
  // "I have a slow thyroid and don't lose weight" asks nothing beside it.
  return (
    first !== undefined &&
    first.score >= PLAINLY_WISHED &&
    !first.wish.startsWith('talk:ask:') &&
    wishWith(first.wish) !== undefined
  );
}

const PLAINLY_WISHED = -0.5;
/** "I have asthma, is it OK to run?": what is said of an illness tells what one may do with it. */
export const asksIfAllowed = (part: string): boolean => MAY_I_DO.test(part) && !OTHERWISE.test(part);
const MAY_I_DO =
  /^[\s،,.!]*(?:(?:so )?(?:(?:can|may|should) i (?:still )?|is it (?:ok|okay|safe|fine) (?:for me )?to )(?:do|try|run|jog|swim|cycle|walk|squat|deadlift|bench|box|dance)|(?:طب |و|هل )?(?:ينفع|ممكن|اقدر|بقدر|يصير|عادي|يمكنني|استطيع)(?: ان)? (?:ا?عمل|ا?جري|ا?سبح|ا?مشي|ا?ركض|العب|امارس))(?!\p{L})(?: \p{L}+){0,3}[\s؟?!.]*$/u;
/** "I'm diabetic, can I fast on Mondays?" */
export const asksToFast = (part: string): boolean => MAY_I_FAST.test(part);
const MAY_I_FAST =
  /(?<!\p{L})(?:(?:can|may|should) i (?:still )?|(?:ok|okay|safe|fine) (?:for me )?to )fast(?!\p{L})|(?<!\p{L})(?:ينفع|ممكن|اقدر|بقدر|يصير|عادي|يمكنني|استطيع|يجوز)(?: ان| لي)? ا?صوم(?!\p{L})/u;
/** "Can I do a shorter workout?" is a wish. */
const OTHERWISE =
  /(?<!\p{L})(?:instead|without|more|less|\p{L}+er|at home|بدل|من غير|بدون|اك[تث]ر|اقل|اقصر|اطول|اسهل|اصعب|اخف|(?:في|ف|ب)? ?(?:ال)?بيت)(?!\p{L})/u;
/** "My knee hurts, is this workout safe?": what is said of the pain tells. */
const ASKS_IF_SAFE = /(?<!\p{L})(?:safe|dangerous|harmful|امن|امنه|خطر|خطير|ي?ت?ضر|بي?ت?ضر)(?!\p{L})/u;

/** Whoever is in pain is given more load only when he asks for that alone. */
const takesNoMore = ({ patch, settings, actions, engine, plan, hints }: Found): boolean => {
  const { programAdjustments, ...others } = patch;
  return (
    Object.keys(others).length === 0 &&
    (programAdjustments?.add ?? []).every(isRestrictiveAdjustment) &&
    (actions?.actions ?? []).every(restrictiveOnly) &&
    (engine === undefined || engine.action.kind === 'deloadStart') &&
    !settings &&
    !plan &&
    hints.todayEnergy !== 'high' &&
    // It hurts today.
    hints.sessionDay !== 'tomorrow'
  );
};
