import type { LocalizedText } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import { workoutElsewhere } from '../../actions/kit-of-day';
import { NEW_KIT_PHRASES, trainingAt } from '../../actions/place-requests';
import { ASKED_WITH, BENCH, equipmentIn, KIT_OF_LIFT } from '../../equipment-names';
import { anyOf } from '../../phrases';
import { wantsAnswer } from '../../questions';
import { foundAt, placeWith } from '../../readers/app-places';
import type { Message } from '../../reading';
import { isOfOthersOrPast } from '../../telling';
import { whenMeant } from '../when-meant';
import { type Done, wish } from '../wish';
import { HAS_NO_WEIGHTS, WITHOUT_WEIGHTS } from './first-week-questions';
import { WHEN_TAKEN } from './newcomers-questions';
import { isOfBothPlaces, PLACE_BY_DAY } from './time';

const nowThere = (kit: readonly string[]): Done => ({
  asks: { actions: [{ kind: 'equipment', present: [...kit], absent: [], areasOn: [], areasOff: [] }] },
});

const HAS =
  /(?<!\p{L})(?:has|have|got|there(?:'s| is| are)|فيه|عندي|عندنا|معايا|لدي|لدينا|موجوده?|موجودين|شغاله?|3andy|3andna)(?!\p{L})/u;
const NAMES_WHAT_IS_THERE = anyOf(HAS, NEW_KIT_PHRASES);
const TELLS_OF_HAVING = anyOf(
  NAMES_WHAT_IS_THERE,
  /arriv|deliver|install|(?:is|are|came) (?:\p{L}+ )?back|works? again|fixed|repaired|وصل|ركب|بقي|رجع|صلح|اشتغل/u,
);
const LACKS =
  /(?<!\p{L})(?:no|not|without|nothing|only|just|but|never|out|gone|rid|lost|sold|stol\p{L}*|broke\p{L}*|missing|remov\p{L}*|busy|taken|took|gave|lent|snapped|died|shut|closed|fell|broken?|بعت\p{L}*|سلفت\p{L}*|ضاع\p{L}*|سرق\p{L}*|ا[تن]سرق\p{L}*|ا[تن]كسر\p{L}*|ا[تن]قطع\p{L}*|وقع\p{L}*|طاح\p{L}*|شال\p{L}*|خد\p{L}*|اخذ\p{L}*|\p{L}+n't|dont|doesnt|hasnt|مش|مو|مب|ما|لا|لم|ليس|بس|فقط|غير|الا|بدون|من غير|مفيش|مافيش|م\p{L}+ش|مكسور\p{L}*|بايظ\p{L}*|خربان\p{L}*|عطلان\p{L}*|ناقص\p{L}*|مشغول\p{L}*|زحمه)(?!\p{L})/u;

const ALL_THERE_IS =
  /(?:nothing but|only|just|all i have|(?:but|بس|لكن) (?:there(?:'?s| is| are)|(?:it|we|i|they)(?: still)?(?:'ve| has| have| got)(?: still)?(?: got)?|still (?:have|got)|فيه|في|عندنا|عندي|عندهم|موجود)(?!\p{L})|(?:مفيش|مافيش|معنديش|ما في|ما عندي|ما بقي) (?:\p{L}+ )?(?:غير|الا)) .*/u;
/** "The gym has everything except a leg press." */
const ALL_BUT =
  /(?<!\p{L})(?:everything|all(?: \p{L}+){0,3}|every \p{L}+|كله|كل (?:ال)?\p{L}+)(?: \p{L}+){0,4}? (?:except|but|apart from|other than|الا|غير|(?:ما ?)?عدا|سوي|باستثناء) (.+)$/u;
/** What is missing where all else is there. */
function lackingBesideAll(text: string): Done | undefined {
  const missing = equipmentIn(ALL_BUT.exec(text)?.[1] ?? '');
  return missing.length > 0 ? missingFrom(missing) : undefined;
}
const swappedOnce = (): Done => ({ lines: [WHEN_TAKEN], isAboutSession: true });
const missingFrom = (missing: readonly string[], isBackSoon = false, isUnwanted = false): Done => ({
  hints: { unavailableEquipmentIds: [...missing] },
  lines: isUnwanted ? [AVOIDED] : [REPLACED, ...(isBackSoon ? [ONCE_BACK] : [])],
  isAboutSession: true,
});

/** "The bar broke, but the dumbbells are there." */
const STILL_THERE =
  /(?<!\p{L})(?:but|بس|لكن) (?:the |ال)?[^،,.]{2,30} (?:موجوده?|موجودين|شغاله?|سليمه?|(?:is|are) (?:still )?(?:there|fine|ok|okay|working))(?!\p{L})/u;
/** "Dumbbells only." */
const ONLY_THIS = /\p{L}+ (?:only|بس|فقط)(?= *$|[,،.])/u;
const NO_MACHINE =
  /(?:without|من غير|بدون|بلا) (?:a |any )?(?:machines?|equipment|kit|(?:اي )?(?:جهاز|اجهزه|ادوات|معدات))(?!\p{L})/u;
/** "I've moved house, the spare room has a treadmill." */
const ELSEWHERE =
  /(?<!\p{L})(?:at home|(?:my |the )?(?:garage|basement|spare room|living room|flat|apartment))(?!\p{L})|for (?:my |the )?(?:home|house|flat)|(?:في|ب|ل|لل) ?(?:ال)?(?:بيت|شقه|اوضه|غرفه|جراج|حوش|منزل|صاله)(?!\p{L})|(?<!\p{L})(?:بيتي|شقتي|اوضتي|غرفتي)(?!\p{L})|(?:عندي|فيه) (?:اوضه|غرفه)/u;
/** "No heavy dumbbells": there are some. "معنديش غير دمبلز": there are only these. */
const THERE_IS =
  /(?:go(?:es)? |only )up to|heaviest|lightest|اخرها?|اتقل|(?:دا?مبل\p{L}*|dumbbells?|طار\p{L}*) [0-9٠-٩]|(?:مفيش|مافيش) حد|no ?(?:body|one)(?!\p{L})|heav|تقيل|اتقل|[0-9٠-٩] ?(?:كيلو|كجم|kgs?|lbs?|pounds)|(?:is |are )?free(?! weights?)|فاضيه?|(?:anything|nothing) (?:but|except)|(?:مفيش|مافيش|ما?عنديش|ما?عندناش|مفيهوش) (?:غير|الا)/u;

/** "My dumbbells go up to 20." */
const UP_TO =
  /(?:go(?:es)? |only |(?:dumbbells?|weights?|plates?) )up to|heaviest|lightest|(?:اخرها?|اتقل\p{L}*|اثقل\p{L}*|لحد) (?:\S+ )?[0-9]|(?:دا?مبل\p{L}*|dumbbells?|طار\p{L}*|plates?)(?: \S+)? [0-9]+ ?(?:كيلو|كجم|ك|kgs?|lbs?|pounds)(?!\p{L})/u;
/** "There is no 7.5 kg dumbbell." */
const ONE_WEIGHT =
  /(?:دا?مبل\p{L}*|dumbbells?|طار\p{L}*|plates?) (?:ال)?[0-9]|[0-9] ?(?:kgs?|lbs?|كيلو) (?:dumbbells?|plates?|دا?مبل|طار)/u;
const tellsOfWeights = (text: string): boolean => ONE_WEIGHT.test(text) || UP_TO.test(text);
/** "I have 5 and 10 kg dumbbells", where dumbbells are ticked already. */
const tellsOnlyWeights = (kit: readonly string[], text: string, { equipment }: Message['context']): boolean =>
  tellsOfWeights(text) && kit.every((id) => equipment?.availability[id] === 'present');
const LOADS_THERE: LocalizedText = {
  ar: 'اختار هنا الأوزان اللي عندك: {path}، والتمارين هتمشي عليها بس.',
  en: 'Here you can pick the weights you have: {path}. Your workouts will use only those.',
};

/** "The bench is taken": it will be free again. */
const IS_BUSY =
  /(?<!\p{L})(?:busy|taken|occupied|in use|(?:ال)?زحم[هة]|مزحوم\p{L}*|زحام|مشغول\p{L}*|محجوز\p{L}*)(?!\p{L})/u;

const A_FEW_WORDS = 3;
const OF_KIT =
  /machine|equipment|kit|gym|(?<!\p{L})(?:ال|بال)?(?:جهاز|اجهزه|ماكين\p{L}*|معدات|ادوات|عده|جيم|نادي|صاله)(?!\p{L})/u;
const WHICH_MACHINE: LocalizedText = {
  ar: 'أنهي جهاز مش موجود؟ في التمرين دوس «بدّل» تحت الحركة، أو اكتبلي اسم الجهاز هنا.',
  en: "Which machine is missing? In the workout, tap “Swap” below its exercise, or tell me the machine's name.",
};
const ONCE_BACK: LocalizedText = {
  ar: 'لما الجهاز يرجع، قولّي اسمه، زي «الكيبل رجع»، وتمارينه ترجع لخطتك.',
  en: 'Once the machine is back, tell me its name, like “the cable is back”, and its exercises return to your plan.',
};
/** "No barbell exercises, please": the gym may well have it. */
const UNWANTED =
  /(?<!\p{L})(?:don'?t (?:want|like)|hate|can'?t stand|no (?:\p{L}+ )?(?:exercises|stuff)|(?:مش|مو|ما|لا) (?:عا[يو]زه?|[اب]?حب|ا?بي|ابغي|بدي|ودي|اريد)|م(?:بحب|ا?ب)[يا]?ش?|[اب]?كره|بلاش)(?!\p{L})/u;
const AVOIDED: LocalizedText = {
  ar: 'هبدّل تمارين الجهاز ده بتمارين تانية، بوزن تبدأ بيه. لما تحب ترجّعها، قولّي إن الجهاز رجع، مثلاً: «الكيبل رجع».',
  en: "I'll swap this machine's exercises for others, with a weight to start from. When the machine is back, tell me its name, for example “the cable is back”.",
};
const REPLACED: LocalizedText = {
  ar: 'هسجّل إن الجهاز مش موجود عندك، وأديك تمرين تاني بوزن تبدأ بيه.',
  en: "I'll note that you don't have this, and give you another exercise with a weight to start from.",
};

export const GYM = [
  wish({
    ids: ['missing'],
    name: { ar: 'جهاز مش موجود عندك', en: "a machine you don't have" },
    uses: ['kit', 'muscles', 'exercises', 'when'],
    needs: 'kit',
    isTold: true,
    does({ kit, when, exercises }, message) {
      const { text, context, span } = message;
      // What is out of order today is there again tomorrow.
      const isBackSoon = span?.end !== undefined && when !== 'always';
      const gone =
        when === 'today' || when === 'tomorrow' || IS_BUSY.test(text)
          ? swappedOnce
          : (missing: readonly string[]) => missingFrom(missing, isBackSoon, UNWANTED.test(text));
      // "Something without a machine" misses none.
      if (NO_MACHINE.test(text) && equipmentIn(text).length === 0) return undefined;
      const isNamed = equipmentIn(text).length > 0 || BENCH.test(text);
      // "No weights at home" is none of the things that farmers' walks are done with.
      if (!isNamed && HAS_NO_WEIGHTS.test(text))
        return { lines: [WITHOUT_WEIGHTS], place: '/equipment', isAboutSession: true };
      // "No barbell squats" are of an exercise, "an alternative with dumbbells" has them.
      const isOfOther = [ASKED_WITH, ...(exercises.length > 0 ? [KIT_OF_LIFT] : [])].some((words) => {
        const rest = text.replace(words, ' ');
        return rest !== text && equipmentIn(rest).length === 0;
      });
      if (isOfOther) return undefined;
      // "I'm broke this month" and "lunges kill my balance" are of no machine.
      const isOfKit = OF_KIT.test(text) || text.split(' ').length <= A_FEW_WORDS;
      if (!isNamed && !isOfKit && !LACKS.test(text)) return undefined;
      const butThis = lackingBesideAll(text);
      if (butThis) return butThis;
      const place = placeWith('equipment');
      if (place && tellsOfWeights(text)) return foundAt(place, LOADS_THERE);
      // "The gym has a rower and a rack" names what is there.
      if (NAMES_WHAT_IS_THERE.test(text) && !LACKS.test(text))
        return kit.length > 0 ? nowThere(kit) : undefined;
      // "The bar fell down, and there are only dumbbells now."
      const named = equipmentIn(
        [ALL_THERE_IS, STILL_THERE, ONLY_THIS].reduce((left, words) => left.replace(words, ' '), text),
      );
      const tellsWhatIs = [ALL_THERE_IS, STILL_THERE, ONLY_THIS].some((words) => words.test(text));
      // "No gym here, only a kettlebell."
      if (tellsWhatIs && named.length === 0 && kit.length > 0) return workoutElsewhere(message);
      if (THERE_IS.test(text) && (named.length === 0 || !ALL_THERE_IS.test(text))) return undefined;
      const lacking = tellsWhatIs ? named : kit.length > 0 ? kit : BENCH.test(text) ? ['bench'] : [];
      const missing = lacking.length > 0 ? lacking : equipmentOf(context.currentExerciseId);
      if (missing.length > 0) return gone(missing);
      return isOfKit ? { kind: 'clarify', clarification: WHICH_MACHINE } : undefined;
    },
  }),
  wish({
    ids: ['havekit'],
    name: { ar: 'جهاز جديد عندك', en: 'new equipment you have' },
    uses: ['isOfToday', 'kit', 'muscles', 'exercises', 'when', 'change'],
    needs: 'kit',
    isTold: true,
    does({ kit, isOfToday }, message) {
      const { text, context } = message;
      // Who is away tells what is there, for now; who only speaks of a machine has had it before.
      const butThis = lackingBesideAll(text);
      if (butThis) return butThis;
      if (isOfToday || !TELLS_OF_HAVING.test(text) || isOfOthersOrPast(text)) return undefined;
      const place = placeWith('equipment');
      if (place && (UP_TO.test(text) || tellsOnlyWeights(kit, text, context)))
        return foundAt(place, LOADS_THERE);
      // "I have a barbell this week."
      const when = whenMeant(message);
      if (message.day === 'today' || (when !== undefined && when !== 'later'))
        return workoutElsewhere(message);
      const isElsewhere =
        ELSEWHERE.test(text) && !AT_HOME.test(context.actionState?.().equipment?.name ?? '');
      return kit.length > 0 && !isElsewhere ? nowThere(kit) : place && foundAt(place);
    },
  }),
  wish({
    ids: ['place:equipment'],
    name: { ar: 'الأجهزة اللي عندك', en: 'your equipment' },
    uses: ['kit', 'muscles', 'exercises', 'when', 'change'],
    does({ kit }, { text, context }) {
      const place = placeWith('equipment');
      if (place && (UP_TO.test(text) || tellsOnlyWeights(kit, text, context)))
        return foundAt(place, LOADS_THERE);
      return kit.length > 0 && NEW_KIT_PHRASES.test(text) ? nowThere(kit) : place && foundAt(place);
    },
  }),
  wish({
    ids: ['athome', 'atgym'],
    name: { ar: 'مكان تمرينك', en: 'where you train' },
    uses: ['when', 'muscles', 'kit', 'weekdays', 'days'],
    does({ when, weekdays }, message, id) {
      const { profile, now, context, span } = message;
      const isForNow = when === 'today' || when === 'tomorrow' || when === 'thisWeek' || span !== undefined;
      // "Any workouts for home?" moves no plan.
      const isAsked = id === 'athome' && wantsAnswer(message.text);
      if (isForNow || isAsked) return id === 'athome' ? workoutElsewhere(message) : undefined;
      const state = context.actionState?.();
      const { reply, ...asks } = trainingAt(id === 'athome' ? 'home' : 'gym', { profile, now, state });
      const place = placeWith('equipment');
      // "Home on Tuesdays, the gym on all other days."
      const isOfSome = weekdays.length > 0 || isOfBothPlaces(message.text);
      if (place && isOfSome) return foundAt(place, PLACE_BY_DAY);
      if (asks.actions) return { asks };
      return place && foundAt(place, reply ? ADD_HOME : ALREADY_THERE);
    },
  }),
];

const ADD_HOME: LocalizedText = {
  ar: 'ضيف المكان بأجهزته هنا: {path}. خطتك كلها هتمشي عليه.',
  en: 'Add the place with its equipment here: {path}. Your whole plan will then use that equipment.',
};
const ALREADY_THERE: LocalizedText = {
  ar: 'خطتك ماشية أصلاً على أجهزة مكانك. لو هتتمرن في مكان جديد، ضيفه بأجهزته هنا: {path}.',
  en: "Your plan already uses the equipment at the place where you train. If you're going to train somewhere new, add that place with its equipment here: {path}.",
};

const AT_HOME = /home|بيت|منزل/i;

/** Never missing from a gym. */
const ALWAYS_THERE: ReadonlySet<string> = new Set([
  'bodyweight',
  'bench',
  'plates',
  'adjustable_bench',
  'wall',
  'calibrated_plates',
  'bumper_plates',
  'change_plates',
  'competition_bench',
]);

/** What the open exercise needs: its usual kit, or else anything that it can be done with. */
function equipmentOf(exerciseId: string | undefined): string[] {
  const [usual = [], ...others] = exerciseById(exerciseId ?? '')?.equipmentAlternatives ?? [];
  const canBeMissing = (id: string) => !ALWAYS_THERE.has(id);
  const first = usual.filter(canBeMissing);
  return first.length > 0 ? first : others.flat().filter(canBeMissing);
}
