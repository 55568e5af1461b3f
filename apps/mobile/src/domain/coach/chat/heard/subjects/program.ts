/*
 * Turns what a user says about the whole program, or about today's muscles, into a change or an
 * answer. `PROGRAM` lists the wishes; a wish's `does` reads the raw text again, because the id
 * alone doesn't settle which way to go, and gives back a patch, something to ask, hints for the
 * session or plain lines. Undefined means that the wish makes nothing of the message. The patterns
 * below `PROGRAM` are used only inside its functions, so none of those may run before the module
 * has loaded.
 */
import type { LocalizedText, TrainingExperience } from '@velmo/contracts';
import { resolveTrainingFormula } from '@velmo/training-engine';
import { endOf } from '../../../actions/endless-changes';
import { experienceRequest, levelBecomes } from '../../actions/experience-requests';
import { ANY_WEEKDAY } from '../../actions/weekday-requests';
import { musclesIn } from '../../body-words';
import { eased, hardened } from '../../formula/formula-changes';
import { foundAt, IN_ORDER, placeWith } from '../../readers/app-places';
import { formulaBecomes } from '../../readers/formula';
import { endDrafted } from '../../readers/program';
import { explained, readLongTermPlan } from '../../readers/questions';
import { allWorkoutsLast, daysFinding } from '../../readers/schedule';
import { workoutFor } from '../../readers/wanted-muscles';
import { type Message, type Reader, readWith } from '../../reading';
import { FULL_BODY_ONCE, NEW_SPLIT, splitIn } from '../../splits';
import { minutesIn } from '../../time-words';
import { saidOfToday } from '../day-ways';
import { directions } from '../directions';
import { refusedMusclesIn } from '../muscle-ways';
import { asDone } from '../together';
import { type Done, wish } from '../wish';
import { howHardCareIs } from './care-program';
import { PAUSES } from './goals';
import { ONE_LENGTH } from './time';

/**
 * The keys double as the ids of the first wish and the values go into `patch.split`, so a pair
 * added here adds an id too.
 */
const SPLITS = { fullbody: 'full_body', upperlower: 'upper_lower', ppl: 'ppl', brosplit: 'bro' } as const;

/** What a reader makes of the message's own numbers. */
function readBy(reader: Reader, message: Message): Done | undefined {
  // Only this one reader runs, so an empty `readers` list means it found nothing, and undefined
  // lets a caller go on with `??`.
  const found = readWith([reader], message);
  return found.readers.length > 0 ? asDone(found) : undefined;
}

/** What the training engine answers. */
export function engineSays(asked: string, { context }: Message): Done | undefined {
  const answer = context.engine?.(asked);
  if (!answer) return undefined;
  // A draft wins over the reply: it becomes a proposal, told by its own explanation. The reply is
  // used only when there is no draft.
  const { draft, reply } = answer;
  return draft ? { kind: 'proposal', engine: draft, lines: [draft.explanation] } : explained(reply);
}

/** What all workouts are made of. */
export const PROGRAM = [
  wish({
    ids: Object.keys(SPLITS),
    name: { ar: 'تقسيمة التمرين', en: 'how your week is split' },
    uses: ['days', 'minutes', 'muscles', 'when'],
    does({ days: [counted], minutes, when: told }, { text, profile, day }, id) {
      // "I'm tired today, full body please."
      const when = told ?? (counted === undefined ? day : undefined);
      // A count of days speaks of the whole week, so the message's own `day` counts only without
      // one: "full body, 3 days" changes the split for good even if `day` is 'today'. For a single
      // day, only full body patches the split; the other ids go by the muscles named.
      if (when === 'today' || when === 'tomorrow')
        return id === 'fullbody'
          ? { patch: { split: 'full_body' }, scope: 'nextUnstartedSession', lines: [FULL_BODY_ONCE] }
          : workoutFor(musclesIn(text), when);
      // "More pulling, less pushing" keeps the split.
      if (id === 'ppl' && !splitIn(text) && MORE_OR_LESS.test(text)) return undefined;
      if (id === 'upperlower' && LONGER_OR_SHORTER.test(text)) return explained(ONE_LENGTH);
      // Who names one half of the body speaks of its muscles.
      if (id === 'upperlower' && !splitIn(text) && !BOTH_HALVES.test(text) && musclesIn(text).length > 0)
        return undefined;
      // A split named in the text beats the id, except for 'brosplit', where the id decides.
      const split = (id !== 'brosplit' && splitIn(text)) || SPLITS[id as keyof typeof SPLITS];
      const each = BOTH_HALVES.test(text) ? daysOfEach(text) : [];
      // "2 days upper and 2 days lower" gives [2, 2], so 4 days. A single count is no sum, and
      // `counted` stands. The length check also keeps `reduce`, which has no start value, from
      // throwing on an empty list.
      const days = each.length > 1 ? each.reduce((sum, count) => sum + count) : counted;
      const perWeek = days === undefined ? undefined : daysFinding(days, null, profile.daysPerWeek);
      const length = minutes === undefined ? undefined : allWorkoutsLast(minutes);
      // Split, days and length go out as one patch. What wasn't mentioned is undefined, and
      // spreading that adds nothing.
      return {
        patch: { split, ...perWeek?.patch, ...length?.patch },
        lines: [NEW_SPLIT, ...(perWeek?.lines ?? []), ...(length?.lines ?? [])],
      };
    },
  }),
  wish({
    ids: ['allhard', 'alleasy'],
    name: { ar: 'صعوبة البرنامج كله', en: 'how hard the whole program is' },
    uses: ['change', 'exercises'],
    does(_, { profile, now, text }, id) {
      // "I'm advanced, no beginner."
      const level = [experienceRequest(text, { profile, now, message: text }) ?? []].flat()[0];
      if (id === 'alleasy' && level?.actions) return { asks: level };
      const formula = resolveTrainingFormula(profile, now);
      // The ids tell how the program feels now, so 'allhard' is eased and 'alleasy' is hardened.
      // That holds when both patterns match or neither does; if just one matches, it beats the id,
      // so "make it easier" eases even under 'alleasy'.
      const [isEasier, isHarder] = [EASIER.test(text), HARDER.test(text)];
      // "Make it harder, it's become so easy" has both.
      const isEased = isEasier === isHarder ? id === 'allhard' : isEasier;
      return (
        howHardCareIs(profile, isEased) ??
        formulaBecomes(isEased ? eased(formula) : hardened(formula), formula)
      );
    },
  }),
  wish({
    ids: ['experience'],
    name: { ar: 'مستواك في التمرين', en: 'your training level' },
    uses: ['weeks', 'when'],
    isTold: true,
    does(_, { profile, now, text }) {
      // The request may be one, a list or nothing; wrapping and flattening makes all three a list,
      // of which the first counts.
      const [told] = [experienceRequest(text, { profile, now, message: text }) ?? []].flat();
      if (told) return { asks: told };
      const { wanted, unwanted } = directions(text, 'wanted', levelsIn);
      const [level = unwanted.length > 0 ? 'intermediate' : undefined] = wanted;
      return level && { asks: levelBecomes(level, profile) };
    },
  }),
  wish({
    ids: ['newplan'],
    name: { ar: 'خطة جديدة', en: 'a new plan' },
    uses: ['weeks', 'muscles', 'days', 'change', 'exercises', 'amount'],
    // "I don't want blocks any more."
    turnedDown: ({ profile, now }) => (endOf('blocks', profile, now) ? endDrafted('blocks') : undefined),
    // "Pause the program for a month."
    does: (_, message) =>
      PAUSES.test(message.text)
        ? undefined
        : (readBy(readLongTermPlan, message) ?? engineSays('plan my next block', message)),
  }),
  wish({
    ids: ['muscletoday', 'nomuscletoday'],
    name: { ar: 'عضلات تمرين النهارده', en: "which muscles today's workout trains" },
    uses: ['muscles', 'when', 'exercises', 'isAll'],
    does({ isAll }, message, id) {
      const text = saidOfToday(message.text);
      // If `saidOfToday` changed the text, the message spoke of two days: `day` is then fixed to
      // today, and tomorrow's lines are added at the end.
      const isOfTwoDays = text !== message.text;
      const day = isOfTwoDays ? 'today' : message.day;
      const refused = refusedMusclesIn(text);
      // Under 'nomuscletoday', muscles named without a refusal that could be read are all taken as
      // refused. Under 'muscletoday' only the refused ones are spared.
      const spared = refused.length > 0 || id === 'muscletoday' ? refused : musclesIn(text);
      // "Can we do legs on Friday instead?"
      const routines = placeWith('routines');
      if (routines && day === null && ANY_WEEKDAY.test(text)) return foundAt(routines, IN_ORDER);
      if (day === 'tomorrow') return workoutFor([], day);
      // "No abs at all" isn't for today.
      if (day === null && (!isAll || FOREVER.test(text))) return undefined;
      const wanted = musclesIn(text).filter((muscle) => !spared.includes(muscle));
      const then = isOfTwoDays ? (workoutFor([], 'tomorrow').lines ?? []) : [];
      // With "chest, but no triceps", `wanted` is chest alone. If all that was named is spared, no
      // other workout is looked for and only the hints below act.
      const others = wanted.length > 0 || spared.length === 0 ? workoutFor(wanted, day) : undefined;
      const lines = [...(others?.lines ?? []), ...then];
      // "Chest and triceps in half an hour."
      const minutes = minutesIn(text);
      if (spared.length === 0 && minutes !== undefined)
        return { ...others, lines, hints: { todayDurationMinutes: minutes }, isAboutSession: true };
      if (spared.length === 0) return { ...others, lines };
      return {
        ...others,
        hints: {
          todaySoreness: spared.map((muscleId) => ({ muscleId, level: AS_GOOD_AS_NONE })),
          ...(minutes !== undefined && { todayDurationMinutes: minutes }),
        },
        lines: [SPARED, ...lines],
        isAboutSession: true,
      };
    },
  }),
];

/**
 * The order matters: `levelsIn` keeps it, and the first wanted level wins. "new" and "pro" must
 * stand alone, or "program" would read as advanced.
 */
const LEVELS: readonly (readonly [TrainingExperience, RegExp])[] = [
  ['beginner', /beginner|newbie|(?<!\p{L})new(?!\p{L})|مبتدي|ببتدي|بادي|جديد|mobtad|bebted/u],
  ['intermediate', /intermediate|(?:متوسط|metwas)/],
  ['advanced', /advanced|experienced|(?<!\p{L})pro(?!\p{L})|متقدم|محترف|خبره|met2ad/u],
];
const levelsIn = (text: string): readonly TrainingExperience[] =>
  LEVELS.flatMap(([level, words]) => (words.test(text) ? level : []));

const BOTH_HALVES =
  /(?:upper|علوي|فوق).*(?:lower|legs?(?!\p{L})|سفلي|تحت|رجل)|(?:lower|legs?(?!\p{L})|سفلي|تحت|رجل).*(?:upper|علوي|فوق)/u;

const MORE_OR_LESS = /(?<!\p{L})(?:more|less|fewer)(?!\p{L})|زود|زيد|قلل|اك[تث]ر|اقل/u;
const LONGER_OR_SHORTER = /longer|shorter|اطول|اقصر/;

/** "Two days upper and two days lower". */
const daysOfEach = (text: string): readonly number[] =>
  [...text.matchAll(/(?<!\p{L})و?(?:(يومين|twice)|([1-5]) ?(?:days?|ايام|يوم))(?!\p{L})/gu)].map(
    ([, two, count]) => (two ? 2 : Number(count)),
  );

/**
 * Up to four words may stand between the verb and the adjective, as in "make my whole program
 * easier". The backslashes are doubled because this is a string for `new RegExp`, which needs the
 * 'u' flag for `\p{L}`.
 */
const MAKES = '(?:make|want|give|need|خلي\\p{L}*|خل|خله|اجعل|جعل|عا[يو]زه?|ابي|ابغي|اريد|بدي)(?: \\S+){0,4} ';
/** Not how it is, but how it shall be. */
const EASIER = new RegExp(
  `${MAKES}(?:easier|lighter|gentler|light|easy|اسهل|اخف|خفيفه?|سهله?)(?!\\p{L})`,
  'u',
);
const HARDER = new RegExp(
  `${MAKES}(?:harder|tougher|heavier|اصعب|اقوي|اتقل|اثقل|اشد|تقيله?|صعبه?)(?!\\p{L})`,
  'u',
);

const FOREVER = /(?<!\p{L})(?:at all|ever|never|any ?more|خالص|خلاص|ابدا|نهايي\p{L}*|تاني)(?!\p{L})/u;
/**
 * The soreness level given to each spared muscle. It goes out as a hint, not in a patch, so
 * `SPARED` can say that the program stays the same.
 */
const AS_GOOD_AS_NONE = 3;
const SPARED: LocalizedText = {
  ar: 'النهارده هنريّح العضلات دي على قد ما نقدر؛ برنامجك زي ما هو.',
  en: 'Today those muscles rest as much as possible; your program stays the same.',
};
