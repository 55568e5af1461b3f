/*
 * Turns what was read from a message into the coach's answer: the reply, its tone, and the review
 * of what the user may agree to, pick or open. Clarifications and emergencies leave early; after
 * them come the parts still open, the wishes that may be meant and the days that are free, which
 * both remaining paths share. A matter of health goes to safetyAnswer, which may have the leftover
 * parts answered one by one, and anything else becomes one reply with its change beside it. No
 * change is carried out here: tellsLater works out the state after one only to choose a line.
 */
import type { CoachAction, LocalizedText } from '@velmo/contracts';
import type { AppState } from '../../../../state/app-state';
import { awaitsTargets } from '../../../nutrition/targets/special-care';
import { changeOf } from '../../actions/coach-changes';
import { notificationPrefsOf } from '../../notices/notice-prefs';
import { FOR_EACH_WEEK } from '../actions/wished-week';
import { daysOff, IS_TO_REST } from '../days-off';
import { foldMessage, foldSurely } from '../fold-message';
import { beginsLine, endLine } from '../for-some-time';
import { ofFreeDays, timeOffIn } from '../heard/asked';
import { asksAnything } from '../heard/asks';
import { setByHand } from '../heard/set-by-hand';
import { ON_ITS_OWN_DAY } from '../heard/when-meant';
import { wishAndPart } from '../heard/wish';
import { unhandledParts } from '../interpret-coach-local';
import { type CoachLocalResult, isOfPain, type MeantWish } from '../local-result';
import { isEmergency } from '../readers/emergency';
import { isLow } from '../readers/medical';
import { sorrowIn } from '../readers/sorrow';
import { messageOf } from '../reading';
import { type CoachReview, isOpen } from '../review';
import { todayHints } from '../today-hints';
import { answerToIllness } from '../told-care';
import { answerToPregnancy } from '../told-pregnancy';
import { leavesRoomForWishes } from '../ways/dangers';
import { choicesFor } from '../which-is-meant';
import { type Asking, answer, type CoachAnswer, OR_THESE, paragraphs, THESE } from './coach-answer';
import { withoutPointer } from './nearest';

/** What is picked where a change is offered for every week. */
export const THIS_WEEK: MeantWish = { id: 'this-week', name: { ar: 'الأسبوع ده بس', en: 'This week only' } };

/** What he says and offers where he knows what is meant, with the parts of the message that this leaves open. */
export function answerOf(read: CoachLocalResult, asking: Asking, beside?: string): CoachAnswer {
  const { message, state, context, now } = asking;
  const { kind, clarification, explanation } = read;
  // A missing swap becomes null because saidOfRest compares with null: undefined would pass there
  // as a swap to agree to.
  const swap = read.swap ?? null;
  // The question is the whole reply, and its buttons are the reading's own. Leftover parts aren't
  // listed, since nothing has been settled yet.
  if (kind === 'clarify')
    return answer(clarification ?? explanation, { isRead: true, swap, choices: read.choices ?? [] }, 'info');
  // An emergency gets the explanation and its flag alone: no rest days, buttons, page or change
  // beside it. Any other safety reading goes on, to be answered by safetyAnswer.
  if (kind === 'safety' && isEmergency(foldSurely(message)))
    return answer(explanation, { isEmergency: true }, 'safety');
  const open = unhandledParts(message, state.profile, context);
  // The caller's part goes last, and only where it isn't listed yet: open parts [a] with b beside
  // them give [a, b], with a beside them still [a].
  const unhandled = beside === undefined || open.includes(beside) ? open : [...open, beside];
  // Once a wish has been picked, no further choices are offered, so a pick is never answered by
  // the same question again.
  const choices = context.meant === undefined ? choicesFor(asking, { done: read, open: unhandled }) : [];
  // Choices beside open parts are taken to be about those parts. The reply then ends with THESE
  // instead of OR_THESE, and nobody is asked to put the parts in other words.
  const isOfRest = choices.length > 0 && unhandled.length > 0;
  const folded = foldMessage(message);
  // For how long may stand in another part of the message.
  const isOff = kind === 'safety' ? IS_TO_REST.test(folded) : Boolean(read.hints.restDays?.length);
  const isGrieving = kind !== 'safety' && sorrowIn(folded) === 'grief';
  const wished = isGrieving ? timeOffIn(folded) : undefined;
  const picked = context.meant === undefined ? undefined : wishAndPart(context.meant).part;
  // The text that the days are read from: time off wished for in grief goes first, then the whole
  // message where it is about health. Otherwise it is the part that was picked, or the message
  // where none was, passed through ofFreeDays.
  const off = wished ?? (kind === 'safety' ? folded : ofFreeDays(picked ?? folded));
  const told = isOff ? daysOff(off, { ...state, now, weekend: context.weekend }) : [];
  // "My father died last week" tells of no week off.
  const isMourning = isGrieving && wished === undefined;
  // Here the days come from the reading itself and not from daysOff. Outside of mourning and
  // health an empty result stands: no days are then taken from the reading instead.
  const isFreed = isMourning || (kind === 'safety' && told.length === 0);
  const restDays = isFreed ? [...(read.hints.restDays ?? [])] : told;
  if (kind === 'safety') {
    // Who needs another person is offered nothing else instead.
    const isRead = !read.safetyFlags.includes('eating_disorder') && !isLow(folded);
    const leavesRoom = leavesRoomForWishes(read, folded);
    // Within this block the name hides the parameter of the same name, which has already gone into
    // unhandled above.
    const beside = { unhandled, choices, isRead, leavesRoom };
    // Each leftover part is asked as a message of its own, with forCloud off, so that the local
    // rules read it.
    const answerPart = (part: string) => asking.answerAlone({ message: part, now, forCloud: false });
    // Pregnancy goes before illness, and only one of them gives its line and place to the answer.
    const ofCare = answerToPregnancy(folded, state) ?? answerToIllness(message, state, now);
    return safetyAnswer(read, restDays, beside, ofCare, answerPart);
  }
  const { hints, proposal, settings = null, plan = null, engine = null, actions = null } = read;
  const { end, begins } = read;
  // Exercises are chosen and left out in many places, all else in one.
  const isOfExercises = Boolean(read.swap ?? proposal?.patch.programAdjustments);
  // One thing at a time: beside a change to agree to, nobody is sent to a page as well.
  const isUnsure = kind === 'session' && !isOfRest && choices.length > 0 && !isOfExercises;
  // A page for setting it by hand is looked for only where the session is in doubt and the reading
  // names no page. Otherwise the empty object leaves both byHand.place and byHand.line undefined.
  const byHand = isUnsure && !read.place ? setByHand(messageOf(message, state.profile, context)) : {};
  const page = read.place ?? byHand.place ?? null;
  // An end that isn't a number of days can't be carried in the review, but endLine still tells of
  // it in the reply.
  const endsInDays = typeof end === 'number' ? end : null;
  const changes = { proposal, settings, plan, engine, actions, endsInDays };
  // What spares a place for weeks spares it today too.
  const spared = (proposal?.patch.programAdjustments?.add ?? []).flatMap(({ regions }) => regions);
  // With pain in knee and back, and an added adjustment for the knee, only the back is left for
  // today's hints: the proposal already covers the knee.
  const painRegions = hints.painRegions.filter((region) => !spared.includes(region));
  const session = {
    hints: todayHints({ ...hints, restDays, painRegions }),
    missingEquipment: hints.unavailableEquipmentIds,
  };
  // "Make tomorrow harder": what is for how one feels waits for that day.
  const changesNothing = kind === 'session' && !session.hints && session.missingEquipment.length === 0;
  // Only a clear false counts. Where the context has no hasMealPlan, the plan is taken to be there
  // and the page stays.
  const lacksMealPlan = page === '/nutrition-plan' && context.hasMealPlan?.() === false;
  // None is made for who waits for a professional's targets.
  const mayHaveNone = lacksMealPlan && awaitsTargets(state, now);
  // Whoever waits for targets gets neither the page nor the line that invites them to make a plan.
  const place = mayHaveNone ? null : page;
  const reply = paragraphs(
    spoken(lacksMealPlan ? withoutPointer(explanation) : explanation) ??
      (lacksMealPlan ? undefined : changesNothing ? ON_ITS_OWN_DAY : UNDERSTOOD),
    begins === undefined ? undefined : beginsLine(begins, now, state.timezone),
    end === undefined
      ? undefined
      : endLine(end, actions?.actions ?? [], tellsLater(state, actions?.actions ?? [])),
    ...notActedOn(unhandled, message, isOfRest),
    byHand.line,
    lacksMealPlan && !mayHaveNone ? NO_MEAL_PLAN : undefined,
    isOfRest ? THESE : choices.length > 0 ? OR_THESE : undefined,
  );
  // The weekly offer is known only by its English sentence within the explanation. Whoever builds
  // that explanation has to use FOR_EACH_WEEK word for word, or the button for this week is lost.
  const isForEachWeek = explanation.en.includes(FOR_EACH_WEEK.en);
  // Spreading false adds nothing, so each group appears only for its kind. A proposal carries both
  // the changes and today's session, a session only the latter, and an explanation neither.
  const review = {
    isRead: true,
    unhandled,
    choices: isForEachWeek ? [THIS_WEEK, ...choices] : choices,
    swap,
    place,
    ...(read.isForMealPlan && { mealPlanText: message }),
    ...(kind === 'proposal' && changes),
    ...(kind !== 'explain' && session),
  };
  // Nobody smiles at a sorrow.
  return answer(reply, review, sorrowIn(folded) ? 'safety' : 'ok');
}

const NO_MEAL_PLAN: LocalizedText = {
  ar: 'لسه مفيش خطة أكل. افتح الصفحة ونعملها.',
  en: "You don't have a meal plan yet. Open the page and we'll make one.",
};

/** Whether he may write to the user some days later, once they have agreed to this. */
function tellsLater(state: AppState, actions: readonly CoachAction[]): boolean {
  const told = actions.filter(({ kind }) => kind === 'notifications');
  // The actions are applied one after the other, each on the outcome of the one before, so the
  // last word on notifications counts. With none among them, the settings as they are now decide.
  const then = told.reduce<AppState>((before, action) => changeOf(action).apply(before, action, ''), state);
  // A coach preference that was never set counts as allowed; only an explicit false forbids it.
  return then.notifications && notificationPrefsOf(then).coach !== false;
}

/** Pain leaves movements out of today's workout. Beside it nothing is done that adds load. */
function safetyAnswer(
  read: CoachLocalResult,
  restDays: string[],
  {
    unhandled,
    choices,
    isRead,
    leavesRoom,
  }: Pick<CoachReview, 'unhandled' | 'choices' | 'isRead'> & { readonly leavesRoom: boolean },
  ofCare: ReturnType<typeof answerToPregnancy>,
  answerPart: (part: string) => CoachAnswer | undefined,
): CoachAnswer {
  const { hints, safetyFlags, actions, proposal, engine = null, clarification, explanation } = read;
  // It hurts today, whichever day the message speaks of.
  const ofPain = todayHints({ ...hints, restDays, sessionDay: null });
  // Flags reach the review only together with actions to agree to, and of them only those of pain.
  // Without actions, neither key is set.
  const rests =
    actions && actions.actions.length > 0 ? { actions, safetyFlags: safetyFlags.filter(isOfPain) } : {};
  // This also holds for an empty list, so a safety reading without flags is treated as one of pain
  // and leaves room for the rest.
  const isOnlyPain = safetyFlags.every(isOfPain);
  const hasRoom = isOnlyPain || leavesRoom;
  const warning = paragraphs(
    spoken(explanation) ?? SEE_A_PROFESSIONAL,
    clarification ?? undefined,
    ofCare?.line,
  );
  // After the warning come three cases: nothing where there is no room, the open parts with a
  // question where buttons are offered, or else an answer to each part. The buttons are held back
  // by the same hasRoom, so that question and choices stay together.
  const said = answer(
    paragraphs(
      warning,
      ...(!hasRoom
        ? []
        : choices.length > 0
          ? [stillOpen(unhandled, true, isOnlyPain)]
          : saidOfRest(unhandled, isOnlyPain, answerPart)),
    ),
    {
      isRead,
      ...(hasRoom && { choices }),
      ...rests,
      proposal,
      engine,
      place: ofCare?.place ?? read.place ?? null,
      hints: ofPain,
      missingEquipment: hints.unavailableEquipmentIds,
    },
    'safety',
  );
  // Only the health text is marked as the warning. If the whole reply were, withWarning would
  // carry the leftover parts along into whatever replaces this answer.
  return { ...said, warning };
}

/**
 * Undefined lets ?? put another text in its place, which an object with two empty strings would
 * not.
 */
const spoken = (text: LocalizedText): LocalizedText | undefined => (text.ar || text.en ? text : undefined);

const inArabic = (parts: readonly string[]) => parts.map((part) => `«${part}»`).join('، ');
const inEnglish = (parts: readonly string[]) => parts.map((part) => `“${part}”`).join(', ');

/** Only what was to be done can be left undone: a question has no answer yet, and what is told needs none. */
function notActedOn(
  parts: readonly string[],
  message: string,
  isAsking: boolean,
): readonly (LocalizedText | undefined)[] {
  const open = parts.filter((part) => !TELLS_OF_ONESELF.test(foldMessage(part)));
  // "Are 10 minutes enough?": of a question, a few words may be left.
  const asked = open.filter(
    (part) => asksAnything(foldMessage(part)) || GOES_ON_ASKING.test(message.split(part)[1] ?? ''),
  );
  // Whatever isn't a question counts as something to be done, so each part that is still open is
  // told in just one of the two sentences.
  const ordered = open.filter((part) => !asked.includes(part));
  return [
    ordered.length > 0
      ? { ar: `ده ما اتعملش: ${inArabic(ordered)}.`, en: `I haven't done this: ${inEnglish(ordered)}.` }
      : undefined,
    notSureOf(asked, isAsking),
  ];
}
/**
 * Tested on what follows the part in the message. Of "Are 10 minutes enough?" with the part "10
 * minutes", " enough?" is left and matches. A comma, full stop or line break before the question
 * mark ends the search, as the question is then another one.
 */
const GOES_ON_ASKING = /^[^،,.!\n]*[?؟]/;
/**
 * "i slept badly" is told and dropped, also after "and"; "i want more sets" is a wish and stays,
 * because the lookahead after "i" keeps such verbs out.
 */
const TELLS_OF_ONESELF =
  /^(?:(?:and|but|so|because|بس|عشان|لان) |و)?(?:(?:i(?! (?:want|wanna|need|would|don'?t (?:want|eat|drink|like)))|i'?(?:m|ve)|my|it'?s|if i|لسه|فاضلي|باقيلي|بقالي|صارلي|كنت|لو)(?!\p{L})|(?:انا|عندي|معايا?) (?!عا[يو]ز|محتاج|حاب|ا?ب[يغ]ي|بدي|ودي)|ب(?:خلص|نام|لعب|تمرن|ا?كل|شرب|روح|صحي|شتغل|ذاكر|حس|تعب|جوع)(?!\p{L}))/u;

const notSureOf = (parts: readonly string[], isAsking = false): LocalizedText | undefined => {
  if (parts.length === 0) return undefined;
  // Where buttons follow, they are the way to go on, so the advice to use other words is left out.
  return isAsking
    ? { ar: `مش متأكد إني فهمت ده: ${inArabic(parts)}.`, en: `I'm not sure I got this: ${inEnglish(parts)}.` }
    : {
        ar: `مش متأكد إني فهمت ده: ${inArabic(parts)}. قوله بكلام تاني.`,
        en: `I'm not sure I got this: ${inEnglish(parts)}. Try it in other words.`,
      };
};

const stillOpen = (
  parts: readonly string[],
  isAsking: boolean,
  isOfPain: boolean,
): LocalizedText | undefined => {
  if (parts.length === 0) return undefined;
  // The Arabic and the English name of the subject are picked as a pair, so both languages speak
  // of the same thing.
  const [about, of] = isOfPain ? ['الألم', 'the pain'] : ['صحتك', 'your health'];
  return isAsking
    ? {
        ar: `ردّيت الأول على كلامك عن ${about}. لسه فاضل: ${inArabic(parts)}. تقصد كده؟`,
        en: `I answered the part about ${of} first. Still to answer: ${inEnglish(parts)}. Is that what you meant?`,
      }
    : {
        ar: `ردّيت الأول على كلامك عن ${about}. لسه فاضل: ${inArabic(parts)}. ابعته تاني ونكمّل.`,
        en: `I answered the part about ${of} first. Not answered yet: ${inEnglish(parts)}. Send that part again, and we'll go on.`,
      };
};

/** What stands beside a word on one's health: answered at once, or to be sent again where he then does something. */
function saidOfRest(
  parts: readonly string[],
  isOfPain: boolean,
  answerPart: (part: string) => CoachAnswer | undefined,
): readonly (LocalizedText | undefined)[] {
  const said = parts.map((part) => ({ part, answer: answerPart(part) }));
  const isGuess = ({ review }: CoachAnswer) => review.choices.length > 0 || review.unhandled.length > 0;
  // A part is known if its answer is about health, or leaves nothing to choose and nothing
  // unhandled. Parts without an answer, and mere guesses, drop out here and come back as unclear.
  const known = said.flatMap(({ part, answer }) =>
    answer && (answer.tone === 'safety' || !isGuess(answer)) ? { part, answer } : [],
  );
  const isToAgree = ({ review }: CoachAnswer) => isOpen(review) || review.swap !== null;
  // Answers about health count as known, so they aren't called unclear, but their text isn't added
  // beside the warning.
  const others = known.filter(({ answer }) => answer.tone !== 'safety');
  const unclear = parts.filter((each) => known.every(({ part }) => part !== each));
  // Of three parts, one with a plain answer gets its reply here, one whose answer needs agreement
  // is to be sent again, and one without an answer is named as not understood. A change is thus
  // never agreed to from within a health answer.
  return [
    ...others.filter(({ answer }) => !isToAgree(answer)).map(({ answer }) => answer.reply),
    stillOpen(
      others.filter(({ answer }) => isToAgree(answer)).map(({ part }) => part),
      false,
      isOfPain,
    ),
    notSureOf(unclear),
  ];
}

/**
 * Said only where a reading has no explanation and does change something; the review beside it
 * holds what is to be confirmed.
 */
export const UNDERSTOOD: LocalizedText = {
  ar: 'ده التعديل اللي فهمته. راجعه ووافق عليه.',
  en: "Here's the change as I understood it. Have a look and confirm it.",
};
/**
 * Stands in for an empty explanation, so that a safety answer never begins without a warning.
 */
const SEE_A_PROFESSIONAL: LocalizedText = {
  ar: 'لو حاجة بتوجعك، روح لدكتور أو أخصائي علاج طبيعي. ومن المكتبة تقدر تشيل الحركة اللي بتوجعك من خطتك، وقواعد الأمان بتفضل زي ما هي.',
  en: 'If something hurts, see a doctor or physiotherapist. To leave out a movement, open it in the library; the safety rules still apply.',
};
