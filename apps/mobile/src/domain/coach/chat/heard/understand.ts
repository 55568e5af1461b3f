import { musclesIn } from '../body-words';
import { clausesOf } from '../clauses';
import { mayBeUnwell } from '../danger/likeliest-danger';
import { DENIALS } from '../denials';
import { usualExercisesIn } from '../exercise-nicknames';
import type { CoachLocalResult } from '../local-result';
import { anyOf } from '../phrases';
import { asksWhether, isQuestion, wantsAnswer } from '../questions';
import { erasesUnasked } from '../readers/erasing';
import { type Found, type Message, messageOf } from '../reading';
import { resultOf } from '../result-of';
import { sessionDayIn } from '../session-day';
import { SPLIT_WORDS } from '../style-words';
import { ASKS_WHY, isOfOthersOrPast } from '../telling';
import { minutesIn, trainingFrequencyIn } from '../time-words';
import { isDeniedWish } from '../wishes/denied-wish';
import { rankedWishes, type Scored } from '../wishes/likeliest-wish';
import { unusedBy, usesNothingOf } from './account';
import { CONTRARY, isAlike } from './alike';
import { type Detail, type Details, detailsOf, isNamed } from './details';
import { directions } from './directions';
import { knownFoodsIn } from './foods';
import { changesAnything, holds, isSame } from './is-same';
import { isOpposite } from './opposite';
import { finestPartsOf, type Part, partAt, partsOf, pointsBack } from './parts';
import { takenBack } from './taken-back';
import { areOfOneKind, changesForGood, together } from './together';
import { tellsOfMeal } from './told-meal';
import { forOneDay, tooWide } from './too-wide';
import { type Done, KEPT, question } from './wish';
import { subjectOf, wishWith } from './wishes';

/** A wish that a message may speak of, with what would come of it; of several wishes each by itself. */
export type Option = {
  readonly id: string;
  readonly result: CoachLocalResult;
  readonly each?: readonly Option[];
};

/** What the examples make of a message. */
export type Understood = {
  /** What it asks for, where nobody has to be asked. */
  readonly found?: Found | undefined;
  /** What it may mean instead, the likeliest first. */
  readonly options: readonly Option[];
};

/** How plainly a text has to speak for a wish, and how far others have to be behind. */
const CLEAR_SCORE = -0.4;
const CLEAR_LEAD = 0.15;
/** Of what is farther from the examples than this, half would be refused as a change for good: he asks before. */
const CLEAR_CHANGE = -0.3;
/** "A month of hard work, and the scale goes up!" asks for nothing by itself. */
const CLEAR_CHANGE_TOLD = -0.2;
/** With nothing else near it, a wish needn't be as plain. */
const LONE_SCORE = -0.45;
const LONE_LEAD = 0.4;
/** An answer changes nothing, so the nearest one to a question does no harm where it isn't the right one. */
const COMMON = 'talk:ask:';
const ANSWER_SCORE = -0.55;
const ANSWER_LEAD = 0.09;
/** What little is said beside talk is easily no wish. */
const BESIDE_TALK = -0.1;
/** What the whole message speaks of too, or what a part says as plainly as this, is a wish of its own. */
const LIKE_THE_REST = -0.7;
const PLAIN_PART = -0.2;
const ASKED_PART = -0.5;
/** Above it a message speaks of one wish, whatever its parts are like. */
const PLAIN_SCORE = 0.2;
/** A reason is easily taken for one more wish, or for a question. */
const LIKE_A_WISH = { change: -0.5, place: -0.3 };
const LEAST_OFFERED = -0.95;
/** As plain as the examples themselves. */
const AS_EXAMPLES = -0.2;
const COUNTS = /^(?:وجبتين|يومين|مرتين)$/;
/** Whatever it sounds like beside. */
const PLAINLY_SAID = 0.35;

/** So far ahead of all of a message, what a part of it says is what is meant. */
const MUCH_PLAINER = 0.8;

type Wished = Option & {
  readonly done: Done;
  readonly score: number;
  /** It is only told, or asked about: he never offers it unasked. */
  readonly isDoubtful: boolean;
};

/** Each part of a message is a wish that the examples know, with what it names. */
export function understand(message: Message): Understood {
  const all = wishesIn(message);
  const each = withoutAsides(withoutTimeOff(wishedParts(message, all)));
  const clear = each.map(({ part, wished }) => {
    const one = usually(clearOf(part, wished) ?? anyLength(wished), part, each);
    return one && { ...one, done: tooWide(one.id, one.done, part) ?? one.done };
  });
  if (clear.length > 1 && clear.every((one) => one !== undefined)) {
    // "Shorter workouts, 35 minutes": the number says how short.
    const counts = each.map(
      ({ part: { text } }) => !TOO_MUCH.test(text) && (minutesIn(text) !== undefined || /\p{N}/u.test(text)),
    );
    const meant = clear.filter(
      ({ done }, place) =>
        counts[place] || !clear.some((other, at) => counts[at] && areAtOdds(done, other.done)),
    );
    const found = allDone(meant, message);
    if (found)
      return {
        found: withLeftOver(
          meant.map(({ done }) => done),
          message,
        ),
        options: [],
      };
    const either = eitherOf(clear);
    if (either.length > 0) return { options: either };
  }
  const asBoth = optionsTogether(each, message);
  // "Full body please, my cat is grey."
  const beside = each.length === 1 && (clear[0]?.score ?? -1) >= BESIDE_TALK ? clear[0] : undefined;
  const asWhole = clearOf(message, all) ?? beside;
  // "How many calories are in a burger, and can I have one tonight?"
  const ofPart = each.length === 1 ? clear[0] : undefined;
  const isOfPart = asWhole && ofPart && ofPart.score > asWhole.score + MUCH_PLAINER;
  const told = isOfPart ? ofPart : asWhole;
  // "My program is fine as it is, I only want another reminder."
  const sole =
    told?.done === KEPT ? (clear.find((one) => one !== undefined) ?? besideDenied(message) ?? told) : told;
  // One question is one wish.
  const isOne = sole || asBoth.length > 0 || !JOINS.test(message.text) || wantsAnswer(message.text);
  const two = isOne ? [] : firstTwo(all, message);
  if (two[0]) return { found: pickedTogether(two[0].id, message), options: [] };
  // "Deadlifts out, hip thrusts in": what acts on all that is named needs no question about its parts.
  const isWhole = sole !== undefined && changesAnything(sole.result) && unusedBy(sole.result, message) === 0;
  const isOneOfTwo =
    asBoth.length > 0 && (sole?.score ?? 0) < PLAIN_SCORE && !(isWhole && namesAnything(message));
  if (sole && !isOneOfTwo) return { found: withLeftOver(withRest(sole, all, message), message), options: [] };
  const alone = [...all, ...each.flatMap(({ wished }) => wished)].filter(
    ({ id, done }) => done !== KEPT || id === 'talk:keep',
  );
  const ofAnswer = wantsAnswer(message.text) ? 0 : COST_OF_ANSWER;
  const worthOf = ({ done, score }: Wished) => score - (done.kind === 'explain' ? ofAnswer : 0);
  const unlike = alone
    .sort((one, other) => worthOf(other) - worthOf(one))
    .filter(({ id }, place, sorted) => sorted.findIndex((other) => other.id === id) === place);
  return { options: [...asBoth, ...unlike] };
}

/** "Not vegetarian, just no red meat." */
const besideDenied = (message: Message): Wished | undefined =>
  finestPartsOf(message.text)
    .filter((text) => text !== message.text && ASKS.test(text))
    .map((text) => partOf(message, text.replace(/^(?:just|only|but|بس|لكن) /u, '')))
    .map((part) => clearOf(part, wishesIn(part, message)))
    .find((one) => one && one.done !== KEPT && changesAnything(one.result));

/** "Away for a week, the hotel has dumbbells": whoever tells what there is trains there, and their gym stays as it is. */
const withoutTimeOff = (parts: readonly WishedPart[]): readonly WishedPart[] =>
  parts.some(({ wished: [first] }) => first && OF_KIT.test(first.id))
    ? parts.filter(({ wished: [first] }) => !(first && BESIDE_KIT.test(first.id)))
    : parts.some(({ wished: [first] }) => first?.id === 'missing')
      ? parts.filter(({ wished: [first] }) => !(first && WHAT_IS_THERE.test(first.id)))
      : parts;
const OF_KIT = /^(?:nokit|onlykit)$/;
const BESIDE_KIT = /^(?:dayoff|havekit|missing)$/;
/** "No barbell here, only machines." */
const WHAT_IS_THERE = /^(?:machines|freeweights|havekit)$/;

/** "I want to gain, but no belly": what nobody asked needs no answer beside a change. */
const withoutAsides = (parts: readonly WishedPart[]): readonly WishedPart[] => {
  const isAside = ({ part, wished: [first] }: WishedPart) =>
    first?.id.startsWith(COMMON) === true && isAnswer(first.done) && !wantsAnswer(part.text);
  const isChange = ({ wished: [first] }: WishedPart) => first !== undefined && changesAnything(first.result);
  // "No time in the mornings, make breakfast quick."
  const isOfFood = parts.some(({ wished: [first] }) => first && subjectOf(first.id) === 'food');
  const isReason = ({ part, wished: [first] }: WishedPart) =>
    isOfFood && first?.id === 'hurry' && part.day === null && minutesIn(part.text) === undefined;
  return parts.some(isChange) ? parts.filter((each) => !isAside(each) && !isReason(each)) : parts;
};

const COST_OF_ANSWER = 0.3;

/** "An hour is too long" names what is given up. */
const TOO_MUCH =
  /(?:\p{N}|hour|ساعه)(?: ?[\p{L}']+){0,4} (?:too (?:long|much|many|short)|(?:كتير|كثير|طويل|واجد|وايد)ه?)(?!\p{L})/u;

/** "35 minutes" beside another wish is how long workouts are, today or always. */
const anyLength = ([first, next]: readonly Wished[]): Wished | undefined =>
  [first, next].every((one) => one && OF_LENGTH.test(one.id) && !one.isDoubtful) ? first : undefined;
const OF_LENGTH = /^(?:minutes|length)$/;

/** "More back, and make it an hour": beside what stays, a length without a day is that of all workouts. */
function usually(one: Wished | undefined, part: Message, each: readonly WishedPart[]): Wished | undefined {
  const isForDay = one?.id === 'minutes' && part.day === null && one.done.hints !== undefined;
  const others = isForDay ? each.filter((other) => other.part !== part) : [];
  const done = others.some(({ wished: [other] }) => other && changesForGood(other.done))
    ? doneWith('length', part, part)
    : undefined;
  return one && done ? { ...one, id: 'length', done, result: resultOf(together([done], part), part) } : one;
}

/** "5 days a week, and 3 days a week": of what can't hold together he has to know which. */
function eitherOf(clear: readonly (Wished | undefined)[]): readonly Option[] {
  const changes = clear.flatMap((one, place) =>
    one && one.id !== 'dayoff' && changesAnything(one.result)
      ? [{ ...one, id: AND.repeat(place) + one.id + AND }]
      : [],
  );
  const [one, other] = changes;
  const areTwo = one && other && !holds(one.result, other.result) && !holds(other.result, one.result);
  return changes.length === clear.length && areTwo ? changes : [];
}

const namesAnything = ({ text, muscles }: Message): boolean =>
  muscles.length + usualExercisesIn(text).length + knownFoodsIn(text).length > 0;

/** "My bench is stuck, what now?" asks one thing. */
const ASKS_OF_THE_REST = new RegExp(
  `^[\\s،,.!]*(?:${[
    "(?:so )?(?:what (?:now|next|(?:should|do|can) i do)|where do i (?:start|begin)|any (?:tips|advice|ideas?)|why|is (?:that|this|it) (?:ok|okay|normal|bad|fine|worth it)|(?:(?:is (?:that|this|it) )?a )?(?:good|bad|smart) idea|yes or no|what'?s (?:wrong|the solution))",
    '(?:طب |و)?(?:(?:المفروض )?(?:ا?عمل|ا?سوي|افعل) (?:ايه|eh|ايش|شو)|(?:ايش|وش|شو|ماذا|ما) (?:ا?سوي|ا?عمل|افعل|العمل|الحل)|(?:ايه|وش|شو|ما) (?:هو )?الحل|ابدا (?:منين|بايه|من وين|من اين)|ليه|لماذا|ليش|(?:هو )?(?:ده |دا |هذا |هل هذا |هل هي |دي )?(?:عادي|طبيعي|صح|غلط|فكره (?:كويسه|حلوه|جيده|زينه))(?: ولا لا)?)',
  ].join('|')})[\\s؟?!.]*$`,
  'u',
);

/** "No floor work", "and add a stretch": such words ask for something, where a reason only tells. */
const ASKS = anyOf(
  /(?<!\p{L})(?:i (?:don'?t|do not|can'?t|never) (?:eat|drink|like)|no|more|less|fewer|without|avoid|add|give|want|wanna|need|put|make|drop|skip|swap|cut|keep|stop|remove|bring|change|set|turn|show|remind|please|pls)(?!\p{L})/u,
  /(?<!\p{L})(?:بلاش|بدون|من غير|بلا|لا|[اتن]?(?:شيل|زود|زيد|قلل|حط|ضيف|خلي|غير|بدل|وقف|لغي|رجع|نقص|كتر|كثر|خفف|فكر|ذكر|قفل)(?:ي|لي|يلي|ني|يني|ها|ه|هم)?|زد|شل|اضف|احذف|اجعل|ارجع|[اتن]?تجنبي?|عا[يو]زه?|محتاجه?|ا?ب[يغ][يا]?|بدي|ودي|اريد|ارغب|اود|ممكن|مش عا[يو]زه?|(?:مش |ما |لا )(?:ب?(?:شرب|اكل|حب)|اشرب|احب)|ما?ب(?:شرب|اكل|كل|حب)\p{L}*ش)(?!\p{L})/u,
);

/** Whether a text neither asks a question or a favour nor has a word of wishing. */
export function asksForNothing(folded: string): boolean {
  const [first] = rankedWishes(folded);
  const isFavour = first !== undefined && /^talk:(?:cannot|question)$/.test(first.wish);
  return !isFavour && !asksAnything(folded) && !ASKS.test(folded.replace(JOINED_AND, ''));
}
/** "What do I do with them?" can be asked with the last word. */
const asksAnything = (folded: string): boolean => wantsAnswer(folded) || ASKING_WORD.test(folded);
const ASKING_WORD =
  /[?؟]|(?<!\p{L})(?:what|how|why|where|when|which|ايه|eh|وش|ايش|شو|شنو|ماذا|مين|فين|وين|امتي|متي|ازاي|كيف|شلون)(?!\p{L})/u;
/** "واريد" wishes like "اريد". */
const JOINED_AND = /(?<!\p{L})[وف](?=\p{L}{3})/gu;

/** "Only this week" belongs to what is wished, and "today" alone asks for nothing. */
export const saysOnlyWhen = (folded: string): boolean => ONLY_WHEN.test(folded);
const ONLY_WHEN =
  /^(?:(?:just|only|for|بس|في|لمده) )*(?:(?:this|next|the coming) (?:week|month)|today|tonight|tomorrow|الليله|(?:(?:ال|هال|هذا ال)(?:اسبوع|شهر)|اليوم|النهارده|بكره)(?: (?:ده|دا|هذا|دي|الجاي|القادم))?)(?: (?:only|بس|فقط))?$/u;

type WishedPart = { readonly part: Message; readonly wished: readonly Wished[] };

/** The parts of a message that wish something, where there are several. */
function wishedParts(message: Message, all = wishesIn(message)): readonly WishedPart[] {
  const parts = partsOf(message.text).filter(
    ({ text }) => !ASKS_OF_THE_REST.test(text) && !saysOnlyWhen(text),
  );
  const isAsking = parts.some(({ text }) => wantsAnswer(text));
  const ofDay = parts.filter(({ text }) => sessionDayIn(text) !== null);
  return (parts.length > 1 ? parts : []).flatMap(({ text }) => {
    // "25 minutes today, and 40 from now on": of two lengths, one is of that day.
    const isOther = ofDay.length === 1 && ofDay[0]?.text !== text && minutesIn(text) !== undefined;
    const isUsual = isOther && ofDay.some((other) => minutesIn(other.text) !== undefined);
    const part = partOf(isUsual ? { ...message, day: null } : message, text);
    const wished = wishesIn(part, message);
    const [first] = wished;
    const least = first?.done.place ? LIKE_A_WISH.place : LIKE_A_WISH.change;
    // What the whole message hardly speaks of gives a reason: "five is plenty".
    const isOfWhole = all.some(({ id, score }) => score >= LIKE_THE_REST && first && isAlike(id, first.id));
    // "I trained the last 5 days, not today."
    const isTelling = first && changesForGood(first.done) && first.score < CLEAR_CHANGE && !ASKS.test(text);
    const isSaid =
      first &&
      ((isOfWhole && !isTelling) ||
        first.score >= PLAIN_PART ||
        (ASKS.test(text) && first.score >= ASKED_PART));
    // "Why only 100 kg? I did 105 last time", "remind me to drink, I'm a grown man".
    const isTold = first?.id.startsWith(COMMON) && !ASKS.test(text);
    const isReason = (isAsking || isTold) && first && isAnswer(first.done) && !wantsAnswer(text);
    const isWish = isSaid && !isReason && first.done !== KEPT && isFirst(first, part) && first.score >= least;
    return isWish && !isOfOtherMatter(first.id, part, message) ? [{ part, wished }] : [];
  });
}

/** "Cheaper and quicker dinners" ask for no quicker progress. */
const isOfOtherMatter = (id: string, { text }: Message, whole: Message): boolean =>
  ONLY_HOW.test(text) && subjectOf(id) !== subjectOf(rankedWishes(whole.text)[0]?.wish ?? id);
const ONLY_HOW =
  /^(?:and |و)?(?:(?:cheap|quick|fast|easi|light|heavi|hard|simpl|small|bigg|short|long|tasti|healthi)er|ا(?:سرع|رخص|سهل|خف|قصر|طول|صغر|كبر|بسط|حسن|صعب))$/u;

/** What an offer leaves over is read again by itself, and offered beside it. */
function withLeftOver(offered: readonly Done[], message: Message): Found {
  const pieces = [...new Set([...finestPartsOf(message.text), ...alsoRefusedIn(message.text)])];
  const isAsking = wantsAnswer(message.text);
  const isAnswered = offered.every((one) => isAnswer(one) && (isAsking || !one.place));
  const all = [...offered];
  const isSeveral = pieces.length > 1 && pieces.length <= MOST_PIECES;
  for (const [place, text] of (isSeveral && !isAnswered ? pieces : []).entries()) {
    if (pointsBack(text) || saysOnlyWhen(text) || IN_ITS_PLACE.test(pieces[place + 1] ?? '')) continue;
    if (wantsAnswer(text) || TELL_ME.test(text)) {
      const answer = answerBeside(partOf(message, text), all);
      if (answer) all.push(answer);
      continue;
    }
    if (isAsking) continue;
    // "And slim my belly" asks as plainly as the examples.
    const [learned] = rankedWishes(text);
    const isPlain = learned !== undefined && learned.score >= PLAINLY_LEFT && isWishOfChange(learned.wish);
    if (!isPlain && !ASKS.test(text)) continue;
    const part = partOf(message, text);
    const [first, ...others] = wishesIn(part, message);
    if (first && isOfOtherMatter(first.id, part, message)) continue;
    if (!first || !isLeftOver(first, part, all, message)) continue;
    const offer = resultOf(together(all, message), message);
    const isOffered = others.some(
      ({ score, result }) => score > first.score - CLEAR_LEAD && holds(offer, result),
    );
    if (!isOffered) all.push(first.done);
  }
  return together(all, message);
}

/** "Move it to Friday, and tell me what I'll train." */
function answerBeside(part: Message, offered: readonly Done[]): Done | undefined {
  const [asked] = wishesIn(part);
  const isPlain = asked && isAnswer(asked.done) && asked.score >= PLAINLY_LEFT && isFirst(asked, part);
  const isTold = offered.some(({ lines }) => lines?.[0]?.en === asked?.done.lines?.[0]?.en);
  return isPlain && !isTold ? asked.done : undefined;
}
const TELL_ME = /(?<!\p{L})(?:(?:tell|show) me|قول ?لي|وريني|عرفني|اخبرني|علمني)(?!\p{L})/u;

const PLAINLY_LEFT = 0.15;
const MOST_PIECES = 20;

/** "No jumps or running": what is refused of the first holds for the second. */
const alsoRefusedIn = (text: string): readonly string[] => {
  const isShort = text.length <= LONGEST_REFUSAL;
  const [, refused, last] = (isShort && !wantsAnswer(text) && REFUSES_EITHER.exec(text)) || [];
  return refused && last ? [`${refused} ${last}`] : [];
};
const LONGEST_REFUSAL = 100;
const REFUSES_EITHER = new RegExp(
  `^((?:.* )?(?<!\\p{L})(?:${DENIALS})(?: \\S+){0,5}?) \\S+ (?:or|nor|او|ولا) ([^،,.;!؟?\\n]+)`,
  'u',
);

/** "Drop the running, and the bike in its place." */
const IN_ITS_PLACE =
  /(?<!\p{L})(?:instead(?! of)|in (?:its|their) place|(?:بدال|مكان|بدل)(?:ه|ها|هم))(?!\p{L})/u;

function isLeftOver(one: Wished, part: Message, offered: readonly Done[], message: Message): boolean {
  const offer = resultOf(together(offered, message), message);
  const isNamed = unusedBy(offer, part) > 0;
  const least = isNamed ? ASKED_AND_NAMED : 0;
  return (
    one.score >= least &&
    !one.isDoubtful &&
    // "And not a wink of sleep" only tells.
    (isNamed || wishWith(one.id)?.isTold !== true) &&
    isFirst(one, part) &&
    !tooWide(one.id, one.done, part) &&
    changesAnything(one.result) &&
    (unusedBy(one.result, part) === 0 || one.score >= PLAINLY_SAID) &&
    !holds(offer, one.result) &&
    !offered.some((each) => areOfOneKind(each, one.done))
  );
}
const ASKED_AND_NAMED = -0.3;

/** Of two wishes that are as likely, both may be meant. */
function firstTwo([one, two]: readonly Wished[], message: Message): readonly Option[] {
  const areBoth = one && two && [one, two].every(({ score, done }) => score >= BOTH_SCORE && done !== KEPT);
  // Of two pages, one is enough.
  const areAnswers = one?.done.place && two?.done.place;
  const found = areBoth && !areAnswers && !isAlike(one.id, two.id) ? allDone([one, two], message) : undefined;
  if (!one || !two || !found) return [];
  return [{ id: `${one.id}${OF_ALL}${two.id}`, result: resultOf(found, message), each: [one, two] }];
}
const BOTH_SCORE = -0.45;

/** Between the wishes of several parts, and between those that one text may speak of. */
const AND = '+';
const OF_ALL = '&';

/** What is clear stays in each of them; what isn't changes from one to the next. */
function optionsTogether(parts: readonly WishedPart[], message: Message): readonly Option[] {
  const unclear = parts.findIndex(({ part, wished }) => !clearOf(part, wished));
  if (parts.length < 2 || unclear < 0) return [];
  return (parts[unclear]?.wished ?? []).flatMap((one) => {
    const each = parts.flatMap(({ wished }, place) => (place === unclear ? one : (wished[0] ?? [])));
    const found = allDone(each, message);
    const id = each.map((option) => option.id).join(AND);
    return found ? [{ id, result: resultOf(found, message), each }] : [];
  });
}

/** What comes of the wish that the user has picked, or of several. */
export function pickedTogether(ids: string, message: Message): Found | undefined {
  const parts = ids.includes(AND) ? wishedParts(message) : [];
  const done = ids.split(/[+&]/).flatMap((id, place) => {
    const part = parts[place]?.part ?? message;
    const made = doneWith(id, part, message);
    return made ? [{ done: made }] : [];
  });
  return done.length > 0 ? allDone(done, message) : undefined;
}

function doneWith(id: string, part: Message, whole: Message): Done | undefined {
  const [meant = '', refused] = id.split(CONTRARY);
  if (refused !== undefined) return wishWith(refused)?.turnedDown?.(part, refused);
  return wishWith(meant)?.does(detailsOf(part, whole), part, meant);
}

/** Those before it are wishes of which nothing comes: "why no squats?" leaves none out. */
const isFirst = ({ id }: Wished, { text }: Message): boolean => {
  const ranked = rankedWishes(text);
  return ranked
    .slice(
      0,
      ranked.findIndex(({ wish }) => wish === id),
    )
    .every(({ wish }) => wishWith(wish) || OF_PAIN.test(wish));
};

/** The wish that a text speaks of so plainly that it needs no question. */
function clearOf(part: Message, [first, ...others]: readonly Wished[]): Wished | undefined {
  if (!first || first.isDoubtful || !isFirst(first, part)) return undefined;
  const rivals = others.filter(
    ({ id, result, done }) =>
      // Who is tired and wants a free day gives the reason.
      !done.tellsOfMood && !isAlike(first.id, id) && !isSame(result, first.result),
  );
  // Whoever asks nothing rather wants the change.
  const cost = isAnswer(first.done) || wantsAnswer(part.text) ? 0 : COST_OF_ANSWER;
  const nearness = rivals.map(({ done, score }) => score - (isAnswer(done) ? cost : 0));
  const lead = first.score - Math.max(-1, ...nearness);
  const isAsked = ASKS.test(part.text) || /\p{N}/u.test(part.text) || namesAnything(part);
  const leastChange = isAsked ? CLEAR_CHANGE : CLEAR_CHANGE_TOLD;
  const least = changesForGood(first.done) ? leastChange : LONE_SCORE;
  const isClear = first.score >= Math.max(CLEAR_SCORE, least) && lead >= CLEAR_LEAD;
  const isLone = first.score >= least && lead >= LONE_LEAD;
  const isExplained = isAnswer(first.done) && first.id.startsWith(COMMON) && isQuestion(part.text);
  const isNearest = isExplained && first.score >= ANSWER_SCORE && lead >= ANSWER_LEAD;
  return isClear || isLone || isNearest ? first : undefined;
}

/** "Powerlifting, 4 days": what a wish has no use for belongs to another one. */
function withRest(sole: Wished, all: readonly Wished[], message: Message): readonly Done[] {
  const details = detailsOf(message);
  const isJoined = sole.id === all[0]?.id && JOINS.test(message.text);
  const uses: readonly Detail[] = wishWith(sole.id)?.uses ?? [];
  const others = all.filter(({ id, done, score }) => {
    const needs = wishWith(id)?.needs;
    const isUnused =
      needs !== undefined &&
      COUNTED.includes(needs) &&
      // "No fish on Fridays."
      !(subjectOf(sole.id) === 'food' && subjectOf(id) === 'training') &&
      !uses.includes(needs) &&
      // "3 exercises each" counts no days.
      !(needs === 'days' && uses.includes('numbers')) &&
      isNamed(details[needs]);
    // Who "missed Monday and Tuesday" wants them as no new days of training.
    const isTakenUp = needs !== undefined && uses.includes(needs);
    const isSecond = isJoined && !isTakenUp && id === all[1]?.id && score >= SECOND_SCORE;
    const isSaid = isUnused ? score >= LEAST_OF_REST : isSecond && hasPiece(id, sole.id, message.text);
    return (
      isSaid &&
      !isAlike(id, sole.id) &&
      done.kind !== 'clarify' &&
      done !== KEPT &&
      !done.place &&
      !tooWide(id, done, message) &&
      !areOfOneKind(done, sole.done) &&
      // One question has one answer.
      !(isAnswer(sole.done) && isAnswer(done))
    );
  });
  // "No squats today, my knees are tired."
  const isRefusing =
    !uses.includes('exercises') &&
    details.change !== 'less' &&
    usualExercisesIn(message.text).length > 0 &&
    directions(message.text, 'wanted', usualExercisesIn).unwanted.length > 0;
  const refused = isRefusing ? doneWith('exclude', message, message) : undefined;
  if (others.length === 0 && refused) return [sole.done, refused];
  const isCounted = !uses.includes('days') && !ASKS_WHY.test(message.text);
  const days = isCounted ? trainingFrequencyIn(message.text) : undefined;
  const counted = days && subjectOf(sole.id) === 'training' ? doneWith('days', message, message) : undefined;
  if (others.length === 0 && counted && !areOfOneKind(counted, sole.done)) return [sole.done, counted];
  if (others.length === 0) return [tooWide(sole.id, sole.done, partAbout(sole.id, message)) ?? sole.done];
  return [sole, ...others.slice(0, 1)].map(({ done }) => done);
}
/** "My hip was replaced, so two days a week" asks for no days for the hip. */
function partAbout(id: string, message: Message): Message {
  const parts = partsOf(message.text).filter(({ text }) => isAlike(rankedWishes(text)[0]?.wish ?? '', id));
  const [only, ...others] = parts;
  return only && others.length === 0 ? partOf(message, only.text) : message;
}
const SECOND_SCORE = -0.3;
/** Whether a piece of a text speaks of one wish rather than of another; a day that is listed speaks of none. */
const hasPiece = (id: string, other: string, text: string): boolean =>
  finestPartsOf(text).some((piece) => {
    const ranked = rankedWishes(piece);
    const scoreOf = (wish: string) => ranked.find((one) => isAlike(one.wish, wish))?.score ?? -1;
    return piece.includes(' ') && scoreOf(id) >= scoreOf(other) + CLEAR_LEAD;
  });
const JOINS =
  /(?<!\p{L})(?:and|n|plus|w)(?!\p{L})|&|\+|(?<!\p{L})و(?!زن|جب|جع|قت|قف|صل|رم|رك|احد|سط|اجد|ايد|ضع|صف|لا)\p{L}{3}/u;
const LEAST_OF_REST = -0.65;
const COUNTED: readonly Detail[] = ['days', 'minutes', 'weekdays'];

/** The wishes that a text may speak of and of which something comes, the likeliest first. */
function wishesIn(part: Message, whole = part): readonly Wished[] {
  const all = allWishesIn(part, whole);
  if (!wantsAnswer(part.text)) return all;
  // "I'm so sore, is that normal?" asks for no lighter workout.
  const asked = all.filter(({ done, score }) => isAnswer(done) || score >= PLAINLY_SAID);
  const [first] = asked;
  const isNear = first !== undefined && first.score >= (all[0]?.score ?? 0) - NEAR_ENOUGH;
  return isNear && !IS_PAGE.test(first.id) ? asked : all;
}
const NEAR_ENOUGH = 0.35;
/** Whoever is sent to one has no answer yet. */
const IS_PAGE = /^(?:place:|whattoeat$|mealswap$|wrongset$)/;

const isAnswer = (done: Done): boolean => done.kind === 'explain' && done !== KEPT;

const allWishesIn = (part: Message, whole: Message): readonly Wished[] =>
  rankedWishes(part.text)
    .filter(({ score }) => score >= LEAST_OFFERED)
    .flatMap((scored) => {
      const wished = wishedAs(scored, part, whole);
      const isGuess = wished?.isDoubtful && wished.done.isGuess;
      const other = isGuess ? wishedAs({ ...scored, wish: CONTRARY + scored.wish }, part, whole) : undefined;
      return [wished, other].filter((one) => one !== undefined);
    })
    .sort((one, other) => other.score - one.score);

function wishedAs({ wish: id, score }: Scored, part: Message, whole: Message): Wished | undefined {
  const made = doneOf({ wish: id, score }, part, whole);
  const done = (made?.isGuess && tooWide(id, made, part)) || made;
  if (!done || (ASKS_WHY.test(part.text) && (changesForGood(done) || done.hints || done.swap)))
    return undefined;
  const isPlain = score >= PLAINLY_SAID;
  const isUnsure =
    asksWhether(part.text) ||
    (!isPlain && (done.isGuess === true || wantsAnswer(part.text) || isOnlyTold(id, part, whole)));
  const isOfOthers = wishWith(id)?.isTold !== true && clausesOf(part.text).every(isOfOthersOrPast);
  const isDoubtful =
    (changesForGood(done) && (isUnsure || isOfOthers)) || (done.hints !== undefined && isOfOthers);
  const result = resultOf(together([done], part), part);
  // Whoever asks it for a part is sent to where that is done.
  const unused = tooWide(id, done, part) ? 0 : Math.min(2, unusedBy(result, part));
  // What is in force may be taken back, and nothing else.
  const isBack = takenBack(id, part) !== undefined;
  const worth = score - COST_OF_UNUSED * unused + (isBack ? WORTH_OF_BACK : 0);
  return result.kind === 'unknown' ? undefined : { id, score: worth, done, isDoubtful, result };
}

/** What leaves out a number or a name of the message is less likely meant. */
const COST_OF_UNUSED = 0.15;
const WORTH_OF_BACK = 0.3;

function doneOf({ wish: id, score }: Scored, part: Message, whole: Message): Done | undefined {
  if (id.startsWith(CONTRARY)) return doneWith(id, part, whole);
  const wish = wishWith(id);
  if (!wish || isOpposite(id, part.text) || erasesUnasked(id, whole.text)) return undefined;
  const back = takenBack(id, part);
  if (back) return back;
  if (isDeniedWish(id, part.text)) return wish.turnedDown?.(part, id) ?? KEPT;
  const details = detailsOf(part, whole);
  // "In no mood to cook today" asks for no free day, nor "faster meals" for faster progress.
  if (details.subject === 'food' && OF_WORKOUT.has(id) && score < PLAINLY_SAID) return undefined;
  const done =
    forToday(id, details, part) ??
    forOneMeal(id, details, part, whole) ??
    wish.does(details, part, id) ??
    forMuscles(id, details, part);
  // A number alone answers a question, and asks for no page.
  if (!done || (done.place && !/\p{L}/u.test(part.text))) return undefined;
  // Who lost weight "and doesn't know why" needs no page of the app.
  const isAllergy = id === 'place:allergies' && done.asks?.nutrition !== undefined;
  const isOfMeal = [part, whole].some(({ text }) => tellsOfMeal(text)) && !ASKS.test(part.text);
  if (isOfMeal && subjectOf(id) === 'food') return undefined;
  const isAside = done !== KEPT && !isAllergy && (done.kind === 'explain' || subjectOf(id) === 'food');
  if (isAside && score < AS_EXAMPLES && mayBeUnwell(whole.text)) return undefined;
  const isOfWeek = details.when === 'thisWeek' && typeof whole.span?.end !== 'number';
  const isForNow = details.when === 'today' || details.when === 'tomorrow' || isOfWeek;
  const isLasting = changesForGood(done) && !wish.isTold;
  // One word is too little for more than today, unless it counts, "وجبتين", or is "undo".
  const isEnough = whole.text.includes(' ') || COUNTS.test(whole.text) || id === 'undo';
  if (isLasting && !isEnough) return undefined;
  const isUnclear = isForNow && isLasting && !wish.uses.includes('when');
  return isUnclear ? (forOneDay(done, subjectOf(id)) ?? ONLY_NOW) : done;
}

/** What somebody else does, and what was, changes nothing. */
const isOnlyTold = (id: string, part: Message, whole: Message): boolean =>
  NAMES_WHY.test(part.text) ||
  (!wishWith(id)?.isTold && ![part, whole].every(({ wishes }) => /\p{L}/u.test(wishes)));

const OF_WORKOUT: ReadonlySet<string> = new Set(
  'dayoff movetomorrow missed tired energetic nomuscletoday muscletoday skipexercise fasterprogress'.split(
    ' ',
  ),
);

/** "Lighter today": how hard all workouts are stays, and so does the work for each muscle. */
function forToday(id: string, { when, change }: Details, part: Message): Done | undefined {
  const alone = OF_TODAY[id];
  if (alone !== undefined && part.day === 'today' && when === undefined)
    return wishWith(alone)?.does({ ...detailsOf(part), when: 'today' }, part, alone);
  const usual = INTENSITY[id];
  const isOfDay = when === 'today' || when === 'tomorrow' || (when === undefined && part.day !== null);
  if (usual === undefined || !isOfDay || usualExercisesIn(part.text).length > 0) return undefined;
  const isLess = change === 'less' || (change === undefined && ASKS_LIGHT.test(part.text));
  const energy = isLess ? 'tired' : change === undefined ? usual : 'energetic';
  return wishWith(energy)?.does(detailsOf(part), part, energy);
}
/** "A light workout?" complains of nothing easy. */
const ASKS_LIGHT =
  /(?<!\p{L})(?:light|lighter|easy|easier|gentle) (?:workout|session|training|one|day)|تمرين\p{L}* (?:خفيف|اخف|سهل)|(?<!\p{L})(?:خفيف|خفيفه|اخف) *[?؟]*$/u;
/** What is wished beside "today" is for today too. */
const OF_TODAY: Readonly<Record<string, string>> = {
  lessmuscle: 'nomuscletoday',
  length: 'minutes',
  longer: 'moretime',
};
const INTENSITY: Readonly<Record<string, 'tired' | 'energetic'>> = {
  hard: 'tired',
  allhard: 'tired',
  lightload: 'tired',
  lighterweek: 'tired',
  alleasy: 'energetic',
  heavyload: 'energetic',
};

/** "Add something for my shoulders", or leg extensions, asks for more than one workout has. */
function forMuscles(id: string, details: Details, part: Message): Done | undefined {
  const isAsked = id === 'addexercise' && ASKS.test(part.text) && !wantsAnswer(part.text);
  if (!isAsked || part.muscles.length === 0) return undefined;
  const wished = details.exercises.length > 0 ? 'favourite' : 'grow';
  return wishWith(wished)?.does(details, part, wished);
}

/** "A cheap lunch with protein" asks for something to eat; how all meals are stays. */
function forOneMeal(id: string, details: Details, part: Message, whole: Message): Done | undefined {
  const isOne = OF_ALL_MEALS.test(id) && details.when !== 'always' && ASKS_FOR_MEAL.test(whole.text);
  return isOne ? wishWith(WHAT_TO_EAT)?.does(details, part, WHAT_TO_EAT) : undefined;
}
const WHAT_TO_EAT = 'whattoeat';
const OF_ALL_MEALS =
  /^(?:quickfood|cheapfood|protein|kitchen|carbs|diet|mealsize|morefoodvariety|usualcooking|hungry|avoidfood|wantfood)$/;
const ASKS_FOR_MEAL = anyOf(
  /(?<!\p{L})(?:suggest|recommend|give me|gimme|want|need|fancy|looking for|any)(?: \p{L}+){0,5}? (?:lunch|dinner|breakfast|snack|meal|dish|recipe|something to eat)(?!s|\p{L}| plan)|(?<!\p{L})(?:lunch|dinner|breakfast|snack|meal) ideas?(?!\p{L})/u,
  /(?<!\p{L})(?:عا[يو]زه?|محتاجه?|نفسي في|ا?ب[يغ][يا]?|بدي|ودي|اريد|اود|[اد]{0,2}ديني|ا?عطني|اعطيني|هات\p{L}*|اقترح\p{L}*|قولي|قول لي|فكره|وصفه)(?: \p{L}+){0,2}? (?:غداء?ا?|عشاء?ا?|فطار|فطورا?|سحور|وجبه|سناك|اكله|طبخه)(?!\p{L})/u,
  /(?<!\p{L})(?:شي|حاجه|شيء|شييا)(?: \p{L}+){0,3}? (?:لل?)(?:غداء?|عشاء?|فطار|فطور|سحور)(?!\p{L})/u,
);

const NAMES_WHY = /(?<!\p{L})(?:why|how come|ليه|ليش|لماذا|لم|علاش)(?!\p{L})/u;

const ONLY_NOW = question('ده للنهارده بس ولا من هنا ورايح؟', 'Only for today, or from now on?');

/** A shorter or a free day leaves alone how long and how often one trains. */
const leavesAlone = (ofDay: Done, { patch, asks }: Done): boolean =>
  ofDay.hints !== undefined && !changesForGood(ofDay) && patch !== undefined && asks === undefined;

const areAtOdds = (one: Done, other: Done): boolean =>
  areOfOneKind(one, other) && !leavesAlone(one, other) && !leavesAlone(other, one);

/** Two answers to one matter are no two wishes. */
function allDone(wished: readonly Pick<Wished, 'done'>[], message: Message): Found | undefined {
  const all = wished.map(({ done }) => done);
  // Where each of two things is found can be told at once.
  const changes = all.map(({ place: _, ...change }) => change);
  const isClash = changes.some((one, place) =>
    changes.slice(place + 1).some((other) => areAtOdds(one, other)),
  );
  return isClash ? undefined : together(all, message);
}

/** A part of a message is about the day, and for the time, that another part names. */
export const partOf = (whole: Message, text: string): Message => {
  if (text === whole.text) return whole;
  const { profile, context, day, span } = whole;
  const part = messageOf(text, profile, context);
  return { ...part, day: part.day ?? day, span: part.span ?? span };
};

const isWishOfChange = (id: string): boolean => {
  const named = wishWith(id);
  return named !== undefined && named.isTold !== true;
};

/** The parts of a message that ask for something of which an offer has used nothing that they name. */
export function ignoredIn(message: Message, found: Found): readonly Part[] {
  const parts = partsOf(message.text);
  const result = parts.length > 1 ? resultOf(found, message) : undefined;
  // An answer to a question leaves nothing open.
  if (!result || (!changesAnything(result) && wantsAnswer(message.text))) return [];
  return parts.filter((part) => {
    const [first] = rankedWishes(part.text);
    if (!first || !isWishOfChange(first.wish)) return false;
    const isPlain = first.score >= PLAINLY_LEFT;
    const own = partOf(message, part.text);
    if (!isPlain && !ASKS.test(part.text)) return false;
    if (!isPlain && first.score < ASKED_PART) return usesNothingOf(result, own);
    const made = wishedAs(first, own, message);
    const isMade =
      made &&
      (holds(result, made.result) ||
        result.explanation.en.includes(made.result.explanation.en) ||
        areOfOneKind(made.done, found));
    const isLost = isPlain && made !== undefined && changesAnything(made.result);
    return !isMade && (isLost || usesNothingOf(result, own));
  });
}

/** "Bigger arms and a smaller belly", "20 minutes for my abs": the muscles that are asked for and of which an offer says nothing. */
export function musclesLeftOut(message: Message, asked: Message, found: Found): readonly Part[] {
  const { text, profile, context } = message;
  // "Shoulder press" names an exercise.
  const isNamed =
    asked.muscles.length > 0 && usualExercisesIn(asked.text).length === 0 && !SPLIT_WORDS.test(asked.text);
  // "الضهر" is noon to who speaks of food, and a page is for all that was named.
  const isOfFood = found.actions?.actions.some(({ kind }) => kind === 'nutrition');
  if (isOfFood || found.place) return [];
  const result = isNamed && !wantsAnswer(text) ? resultOf(found, message) : undefined;
  if (!result || !changesAnything(result) || unusedBy(result, asked) === 0) return [];
  return [...text.matchAll(/[\p{L}']+/gu)].flatMap(({ 0: word, index }) => {
    const isAsked = musclesIn(word).some((muscle) => asked.muscles.includes(muscle));
    const isLost = isAsked && usesNothingOf(result, messageOf(word, profile, context));
    return isLost ? [partAt(text, index, index + word.length)] : [];
  });
}

/** Whether all of a message asks plainly for something, which tells of no body in trouble. */
export const onlyAsks = (folded: string): boolean =>
  partsOf(folded).every(({ text }) => {
    const [first] = rankedWishes(text);
    const asked = first && wishWith(first.wish);
    const isWish = asked ? asked.isTold !== true : first?.wish === 'talk:cannot';
    return first !== undefined && isWish && first.score >= (ASKS.test(text) ? ASKED_PLAINLY : PLAIN_REQUEST);
  });
const PLAIN_REQUEST = -0.05;
const ASKED_PLAINLY = -0.2;

/** Whether it is worth asking what was meant: it is most like a wish, or nearly so and plainly asks for something. */
export function soundsLikeWish(folded: string): boolean {
  const ranked = rankedWishes(folded).filter(({ wish }) => !OF_PAIN.test(wish) && wish !== 'talk:keep');
  const [first] = ranked;
  const wished = ranked.find(({ wish }) => wishWith(wish) !== undefined);
  const isAsking = ASKS.test(folded) || asksAnything(folded);
  if (!first || !wished || wished.score < (isAsking ? LEAST_ASKED_FOR : LEAST_ASKED)) return false;
  return wished === first || wished.score >= first.score - (isAsking ? NEARLY_ASKED : NEARLY);
}
const LEAST_ASKED = -0.75;
const NEARLY = 0.25;
/** Whoever asks for something would rather choose than hear that he can't. */
const LEAST_ASKED_FOR = -0.9;
const NEARLY_ASKED = 0.5;
/** Whoever reads pain has had a turn before, and found none. */
const OF_PAIN = /^pain:/;
