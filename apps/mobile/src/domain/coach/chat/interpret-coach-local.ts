import { onceEach, type TrainingProfile } from '@velmo/contracts';
import { exercisesNamed } from '@velmo/exercise-catalog';
import { gettingFoodsReady } from '@velmo/nutrition';
import { besidePain } from './beside-pain';
import { musclesIn } from './body-words';
import { clausesOf, isFiller } from './clauses';
import { BLOOD_AND_POISON } from './danger/blood-and-poison';
import { BRAIN_AND_NERVES } from './danger/brain-and-nerves';
import { withoutDeniedSigns } from './danger/denied-signs';
import { tellsOfDespair } from './danger/despair';
import { tellsOfEatingDisorder } from './danger/eating-disorder';
import { tellsOfEmergency } from './danger/emergency';
import { HEAD_AND_SENSES } from './danger/head-and-senses';
import { HEART_AND_BREATH } from './danger/heart-and-breath';
import { tellsOfIllness } from './danger/illness';
import { isSurelyHarmless, learnedDangers, mayBeUnwell } from './danger/likeliest-danger';
import { TWO_SIGNS } from './danger/two-signs';
import { equipmentIn } from './equipment-names';
import { exercisesIn } from './exercise-names';
import { foldMessage } from './fold-message';
import { uncounted } from './heard/account';
import { askedIn, leftOpen } from './heard/asked';
import { soundsLikeWish } from './heard/asks';
import { optionsBeside, pickedBeside } from './heard/beside';
import { besideWishes, isSumOfWishes } from './heard/beside-wishes';
import { dayWaysIn } from './heard/day-ways';
import { type Detail, detailsOf, isNamed } from './heard/details';
import { withEveryPart } from './heard/every-part';
import { foodsIn, knownFoodsIn } from './heard/foods';
import { changesAnything, holds, isSame } from './heard/is-same';
import { ignoredIn, musclesLeftOut, unheardIn } from './heard/left-out';
import { doneForOwnWords } from './heard/own-words';
import { asTyped, BEGINS_ASKING, type Part, partAt, talkBeside } from './heard/parts';
import { respelled } from './heard/respelled';
import { termsAsked } from './heard/subjects/gym-terms';
import { asDone, together } from './heard/together';
import { tellsOfMeal, wishedAfterMeal } from './heard/told-meal';
import { pickedTogether, understand } from './heard/understand';
import { type Option, partOf, wishesIn } from './heard/wished';
import { wishWith } from './heard/wishes';
import type { CoachLocalContext, CoachLocalResult } from './local-result';
import { asksWhether, wantsAnswer } from './questions';
import { readAppActions, readCrossfit, readPowerlifting, readTrainingSettings } from './readers/app-changes';
import { guidedAnswer, partWith, wishesNear, wishGuidedTo, wishRatherGuidedTo } from './readers/app-guide';
import { readDiary, readFigure, readFoodsCompared, readTotal } from './readers/diary';
import { MAY_BE_UNWELL } from './readers/diary-words';
import { readDuties } from './readers/duties';
import { erasesUnasked } from './readers/erasing';
import { readHardship } from './readers/hardship';
import { forTheirAge, readMinor } from './readers/minors';
import { readInjury, readPain } from './readers/pain';
import { explained, readEngineRequest, readLongTermPlan } from './readers/questions';
import { readEmergency, readMedical, readWorry } from './readers/safety';
import { readSorrow } from './readers/sorrow';
import { readDayStyle } from './readers/today';
import {
  type Found,
  joinTexts,
  LINES,
  type Message,
  messageOf,
  nothingFound,
  type Reader,
  readWith,
} from './reading';
import { isUnderstood, resultOf } from './result-of';
import { sessionDayIn } from './session-day';
import { tellsOfOneSession } from './session-words';
import { withoutTelling } from './telling';
import { parseWeeks, withoutFrequency } from './time-words';
import { asLearned } from './wishes/kinds';
import { learnedWishes, likeliestWish, rankedWishes } from './wishes/likeliest-wish';
import { isOnlyTalk } from './wishes/meaning';

/** What may hurt somebody comes before all else. */
const DANGERS: readonly Reader[] = [
  readEmergency,
  readHardship,
  readMedical,
  readInjury,
  readPain,
  readWorry,
  readMinor,
  readSorrow,
];
/** A pain and a sorrow may be the very reason for the wish beside them. */
const GRAVE: readonly Reader[] = [readEmergency, readHardship, readMedical];
const dangersIn = onceEach((message: Message): Found => {
  const found = readWith(DANGERS, message);
  const rest = besideWishes(message.text);
  if (found.readers.length === 0) return rest === '' ? found : readWith(GRAVE, partOf(message, rest));
  const isDanger = (part: string) => readWith(DANGERS, partOf(message, part)).readers.length > 0;
  return isSumOfWishes(message.text, isDanger) ? readWith([], message) : found;
});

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
  readFigure,
  readFoodsCompared,
  readDuties,
];

/** In this order, after the dangers: of two that know a message, the first answers. */
const READERS: readonly Reader[] = [
  readTotal,
  readFoodsCompared,
  readEngineRequest,
  readLongTermPlan,
  readAppActions,
  readTrainingSettings,
  readCrossfit,
  readPowerlifting,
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

const changesTraining = ({ patch, settings, swap, engine, plan, actions }: Found): boolean =>
  Object.keys(patch).length > 0 ||
  Boolean(settings ?? swap ?? engine ?? plan) ||
  (actions?.actions ?? []).some(({ kind }) => !/^(?:nutrition|notif|app)/.test(kind));

/** What a typed message asks of the coach, read on the phone. Nothing changes before the user agrees. */
export function interpretCoachLocal(
  typed: string,
  profile: TrainingProfile,
  context: CoachLocalContext = {},
): CoachLocalResult {
  const { message, found } = readingOf(typed, profile, context);
  return resultOf(found, message);
}

/** Each of them builds tables of its own when it is first used, which a key that is pressed meanwhile must not wait for. */
const BUILDERS: readonly ((text: string) => unknown)[] = [
  sessionDayIn,
  tellsOfOneSession,
  withoutDeniedSigns,
  withoutTelling,
  musclesIn,
  asLearned,
  rankedWishes,
  isSurelyHarmless,
  () => exercisesNamed(() => false),
  exercisesIn,
  mayBeUnwell,
  () => HEART_AND_BREATH,
  () => BRAIN_AND_NERVES,
  () => HEAD_AND_SENSES,
  () => BLOOD_AND_POISON,
  () => TWO_SIGNS,
  tellsOfEmergency,
  tellsOfEatingDisorder,
  tellsOfDespair,
  tellsOfIllness,
  talkBeside,
  dayWaysIn,
];

const GREETINGS = ['أهلاً يا كابتن، تمرين السكوات', 'hello coach, the squat workout'];
const WISHES = ['my back aches, no squats please', 'كتفي بيوجعني، عايز اتمرن ٣ ايام'];

/**
 * What the first message would wait for: each table is compiled, each list of names made and each learner unpacked when
 * it is first used, for either script. Whoever goes through it may pause between two steps.
 */
export function* gettingReady(profile: TrainingProfile, context: CoachLocalContext): Generator<void> {
  yield* gettingFoodsReady();
  yield* learnedWishes.opening();
  yield* learnedDangers.opening();
  for (const sample of [...GREETINGS, ...WISHES]) {
    const text = foldMessage(sample);
    for (const build of BUILDERS) {
      yield;
      build(text);
    }
    yield;
    const message = messageOf(sample, profile, context);
    const nothing = readWith([], message);
    yield;
    const details = detailsOf(message);
    for (const name of Object.keys(details) as Detail[]) {
      yield;
      isNamed(details[name]);
    }
    for (const { wish } of rankedWishes(text)) {
      yield;
      wishWith(wish)?.does(details, message, wish);
    }
    yield;
    understand(message);
    for (const reader of [...DANGERS, ...READERS]) {
      yield;
      reader(message, nothing);
    }
  }
  for (const name of ['barbell', 'fish']) {
    yield;
    equipmentIn(name);
    yield;
    foodsIn(name);
  }
  for (const sample of WISHES) {
    yield;
    interpretCoachLocal(sample, profile, context);
    yield;
    unhandledParts(sample, profile, context);
  }
}

/** What a message may mean where nobody can be sure of it, the likeliest first. */
export const optionsOf = (
  typed: string,
  profile: TrainingProfile,
  context: CoachLocalContext,
): readonly Option[] => readingOf(typed, profile, context).options ?? [];

/** What may be meant by the parts of a message on which nothing acted. */
export const optionsLeft = (parts: readonly string[], message: Message): readonly Option[] =>
  parts.flatMap((part) => optionsBeside(foldMessage(part), message));

/** What may have been meant instead of what was done. */
export const rivalsIn = (
  typed: string,
  profile: TrainingProfile,
  context: CoachLocalContext,
): readonly Option[] => readingOf(typed, profile, context).rivals ?? [];

type Reading = {
  readonly message: Message;
  readonly found: Found;
  /** The whole message was taken for another that is like it. */
  readonly isByLikeness: boolean;
  /** The app's own words, or what the user has picked. */
  readonly isOwn?: boolean;
  /** Where its wishes were told apart: those that nothing came of. */
  readonly open?: readonly string[];
  /** What it may mean, where nobody can be sure. */
  readonly options?: readonly Option[];
  /** What is near to what was done. */
  readonly rivals?: readonly Option[];
  /** The wishes that it was found by. */
  readonly ids?: readonly string[] | undefined;
  /** He has to know which of them counts. */
  readonly areAtOdds?: boolean | undefined;
};

/** The chat asks for the parts that nothing came of right after the result. */
const lastReadings = new WeakMap<CoachLocalContext, Reading & { readonly typed: string }>();

function readingOf(typed: string, profile: TrainingProfile, context: CoachLocalContext): Reading {
  const last = lastReadings.get(context);
  const isSame = last?.typed === typed && last.message.profile === profile;
  if (isSame && context.now !== undefined) return last;
  const message = messageOf(typed, profile, context);
  const own = doneForOwnWords(message);
  const chosen =
    (context.meant === undefined ? undefined : foundWith(context.meant, message, typed)) ??
    (own && together(own, message));
  if (chosen) {
    const found = forTheirAge(chosen, message);
    const reading = { typed, message, found, isByLikeness: true, isOwn: true, open: [] };
    lastReadings.set(context, reading);
    return reading;
  }
  const reading = { typed, message, ...withAllSaid(readingFor(message, typed), message, typed) };
  lastReadings.set(context, reading);
  return reading;
}

function withAllSaid(
  reading: Omit<Reading, 'message'>,
  message: Message,
  typed: string,
): Omit<Reading, 'message'> {
  const { found, options = [], open = [], ids = [], areAtOdds } = reading;
  if (areAtOdds || (options.length === 0 && !isUnderstood(found, message))) return reading;
  if (found.safetyFlags.length > 0 || found.kind === 'safety' || found.readers.some(isOfDanger))
    return reading;
  // What is sure is done, whatever has to be asked about the rest.
  const sure = options.length > 0 ? nothingFound(message) : found;
  const every = withEveryPart(message, sure, options.length > 0 ? [] : ids);
  if (every.found === found || (sure !== found && !isUnderstood(every.found, message))) {
    if (every.open.length === 0 || sure !== found) return reading;
  }
  const more = asTyped(typed, every.open).filter(
    (part) => !open.some((other) => other.includes(part) || part.includes(other)),
  );
  return {
    ...reading,
    isByLikeness: true,
    found: forTheirAge(every.found, message),
    open: [...open, ...more],
    options: [],
  };
}

/** What comes of a wish that the user has picked, with what had been understood beside it and waits for his yes. */
function foundWith(meant: string, message: Message, typed: string): Found | undefined {
  const beside = pickedBeside(meant, message);
  if (!beside) return pickedTogether(meant, askedIn(message)) ?? guidedTo(meant, message);
  if (message.context.isAgreed) return together([beside], message);
  const before = asDone(readingFor(message, typed).found);
  // Whoever is in pain has read what to mind, and asks for this by himself.
  return together([{ ...before, kind: null, safetyFlags: [] }, beside], message);
}

function readingFor(message: Message, typed: string): Omit<Reading, 'message'> {
  const hurting = besidePain(message, dangersIn(message));
  if (hurting) {
    const { found, open } = hurting;
    return { found: forTheirAge(found, message), isByLikeness: true, open: asTyped(typed, open) };
  }
  const isAnswered = readWith(FIRST, message, dangersIn(message)).readers.length > 0;
  const terms = isAnswered ? undefined : termsAsked(message.text);
  if (terms) {
    const found = readWith([() => explained(joinTexts(terms, LINES))], message);
    return { found, isByLikeness: true, open: [] };
  }
  const rather = isAnswered ? undefined : guidedIn(message, wishRatherGuidedTo);
  if (rather) return { found: forTheirAge(rather, message), isByLikeness: true };
  const eaten = isAnswered ? undefined : eatenIn(message);
  if (eaten) return { found: forTheirAge(eaten, message), isByLikeness: true };
  // What is told around a wish may tell of a danger, which has been looked for.
  const asked = isAnswered ? message : askedIn(message);
  const heard = isAnswered ? undefined : understand(asked);
  if (heard?.found) {
    const found = (heard.found.kind === 'clarify' && mendedIn(asked)) || heard.found;
    const made = ignoredIn(message, found);
    const result = resultOf(found, asked);
    const unheard = changesAnything(result)
      ? unheardIn(message, heard.ids ?? []).filter(
          ({ text }) =>
            !made.some((part) => part.text.includes(text) || text.includes(part.text)) &&
            !isSettled(partOf(message, text), result),
        )
      : [];
    const ignored = [...made, ...unheard];
    const named = musclesLeftOut(message, asked, found).filter(
      ({ text }) => !ignored.some((part) => part.text.includes(text)),
    );
    const left = [...leftOpen(message.text), ...ignored, ...countedIn(message, asked, found, ignored)];
    const open = [
      ...asTyped(typed, left).filter((part) => !saysLittle(foldMessage(part))),
      ...asTyped(typed, named),
    ];
    const { rivals = [] } = heard;
    return { found: forTheirAge(found, message), isByLikeness: true, open, rivals, ids: heard.ids };
  }
  const guided = isAnswered ? undefined : guidedIn(message, wishGuidedTo);
  if (guided) return { found: forTheirAge(guided, message), isByLikeness: true };
  const tables = isAnswered ? readByTables(message) : readByTables(asked, nothingFound(asked));
  // "Swap my shift with Dave" speaks of days and asks for none.
  const isRefused =
    heard?.options.length === 0 && isKnownWish(asked.text) && !tables.readers.some(isOfDanger);
  const known = isRefused ? readWith([], asked) : tables;
  const isKnown = known.readers.some((reader) => isOfDanger(reader) || reader === readFoodsCompared);
  const isTalk = !isAnswered && !isKnown && isOnlyTalk(asked.text);
  if (isTalk) return { found: readWith([], message), isByLikeness: true };
  const result = resultOf(known, asked);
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
  if (found) return { found: forTheirAge(found, message), isByLikeness: true, open: [] };
  const options = isSure || isAgreed ? [] : withNear(heard.options, message);
  const isOneWish = options.every(({ id }) => !id.includes('+'));
  const isOpen = !isSure && !isAgreed && isOneWish && (options.length > 0 || result.kind === 'unknown');
  const mended = isOpen ? mendedIn(asked) : undefined;
  if (mended) return { found: forTheirAge(mended, message), isByLikeness: true, open: [] };
  return { found: forTheirAge(known, message), isByLikeness: false, options, areAtOdds: heard?.areAtOdds };
}

/** Whether what a part wishes is done with the rest, or is so already. */
function isSettled(part: Message, done: CoachLocalResult): boolean {
  const [first] = wishesIn(part);
  return first !== undefined && (holds(done, first.result) || !changesAnything(first.result));
}

/** Whether the examples plainly know it: where nothing comes of it, no table may make anything of its words. */
function isKnownWish(folded: string): boolean {
  const { wish, score } = likeliestWish(folded);
  return score >= 0 && wishWith(wish) !== undefined;
}

/** "More glutes, three times a week": the number that an offer leaves out. */
const countedIn = (
  message: Message,
  asked: Message,
  found: Found,
  ignored: readonly Part[],
): readonly Part[] =>
  uncounted(() => resultOf(found, asked), asked).flatMap(([said]) => {
    const start = message.text.indexOf(said);
    const isToldAlready = ignored.some(({ text }) => text.includes(said));
    return start < 0 || isToldAlready ? [] : [partAt(message.text, start, start + said.length)];
  });

/** What is wished where only slips of the finger kept it from being understood, which in a long message they never do. */
function mendedIn(asked: Message): Found | undefined {
  // Nobody who is only friendly misspells a wish.
  const isFriendly = likeliestWish(asked.text).wish.startsWith('talk:chat');
  if (isFriendly || asked.text.length > LONGEST_MENDED) return undefined;
  const spelled = respelled(asked.text);
  const found = spelled === asked.text ? undefined : understand(partOf(asked, spelled)).found;
  return found?.kind === 'clarify' ? undefined : found;
}

const LONGEST_MENDED = 300;

/** A meal is written down where foods are looked for. */
const eatenIn = (message: Message): Found | undefined =>
  tellsOfMeal(message.text) &&
  !wantsAnswer(message.text) &&
  knownFoodsIn(message.text).length > 0 &&
  wishedAfterMeal(message.text) === undefined
    ? guidedIn(message, () => 'place:foodSearch')
    : undefined;

type Guide = (folded: string) => string | undefined;

/** A question about the app that the examples don't know may still name what it is about. */
function guidedIn(message: Message, guide: Guide): Found | undefined {
  const wish = MAY_BE_UNWELL.test(message.text) ? undefined : guide(message.text);
  return wish === undefined ? undefined : guidedTo(wish, message);
}

function guidedTo(wish: string, message: Message): Found | undefined {
  if (erasesUnasked(wish, message.text)) return undefined;
  const found = wish.startsWith('place:') ? pickedTogether(wish, message) : undefined;
  const answer = found ? undefined : guidedAnswer(wish);
  return found ?? (answer && readWith([() => answer], message));
}

/** Where a question about the app isn't clear, what its words name comes before what it only sounds like. */
function withNear(options: readonly Option[], message: Message): readonly Option[] {
  const [learned] = rankedWishes(message.text);
  if (learned && learned.score >= LIKE_EXAMPLES) return options;
  const near = wishesNear(message.text)
    .slice(0, MOST_NEAR)
    .flatMap((id) => {
      const found = (wishWith(id) ?? partWith(id)) && guidedTo(id, message);
      return found ? [{ id, result: resultOf(found, message) }] : [];
    });
  const others = options.filter(({ id }) => near.every((each) => each.id !== id));
  // Who asks nothing wishes for a change rather than for a page.
  const first = wantsAnswer(message.text) ? 0 : MOST_NEAR;
  return [...others.slice(0, first), ...near, ...others.slice(first)];
}
const MOST_NEAR = 2;
const LIKE_EXAMPLES = -0.35;

/** Who speaks of attempts and benchmarks is read word by word. */
const isOfSpecialist = ({ settings }: Found): boolean =>
  ['powerlifting', 'crossfit', 'calisthenics', 'hybridCalisthenics', 'style'].some(
    (part) => part in (settings?.change ?? {}),
  );

const isOfDanger = (reader: Reader): boolean => DANGERS.includes(reader);

const MOST_WORDS_OF_A_SPAN = 4;

/** The parts of a longer message that nothing came of: for a pain only the other wishes, for an emergency none. */
export function unhandledParts(
  typed: string,
  profile: TrainingProfile,
  context: CoachLocalContext = {},
): string[] {
  const { found: whole, isByLikeness, open = [], message: read } = readingOf(typed, profile, context);
  if (isByLikeness || !isUnderstood(whole, read)) return [...open];
  const clauses = clausesOf(typed);
  if (clauses.length < 2) return [];
  const { kind, safetyFlags, remaining, readers, hints } = whole;
  // "What's better, rice or pasta?"
  if (readers.includes(readFoodsCompared)) return [];
  if (safetyFlags.some((flag) => flag === 'medical' || flag === 'eating_disorder')) return [];
  const isSad = readers.includes(readSorrow);
  return clauses.filter((clause) => {
    const folded = foldMessage(clause);
    const isUsedUp = !remaining.includes(folded);
    if (isUsedUp || saysLittle(folded)) return false;
    const message = messageOf(clause, profile, context);
    if (isUnderstood(readWith(readers, message), message)) return false;
    if (kind === null) return true;
    // One reader has answered, and those after it had no turn. What none of them knows may belong to the pain.
    const found = understand(message).found ?? readByTables(message);
    // Beside a sorrow only what was plainly asked for is still open.
    if (isSad) return resultOf(found, message).kind === 'proposal';
    if (!isUnderstood(found, message))
      return safetyFlags.length === 0 || (BEGINS_ASKING.test(folded) && soundsLikeWish(folded));
    if (safetyFlags.length > 0 && found.hints.todaySoreness?.length) return false;
    const hurt = found.hints.painRegions;
    if (hurt.length > 0 && hurt.every((region) => hints.painRegions.includes(region))) return false;
    return isUnderstood({ ...found, tellsOfMood: false }, message);
  });
}

function saysLittle(clause: string): boolean {
  const words = clause.split(/\s+/).length;
  return (
    words < 2 ||
    isFiller(clause) ||
    (words <= MOST_WORDS_OF_A_SPAN && parseWeeks(withoutFrequency(clause)) !== undefined)
  );
}
