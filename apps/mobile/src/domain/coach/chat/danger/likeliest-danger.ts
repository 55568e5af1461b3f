import type { PainRegion } from '@velmo/contracts';
import { ANY_WEEKDAY } from '../actions/weekday-requests';
import { clausesOf } from '../clauses';
import { withoutIdioms } from '../harmless-phrases';
import { besideWishes } from '../heard/beside-wishes';
import { anyOf } from '../phrases';
import { wantsAnswer } from '../questions';
import { remembering } from '../remembering';
import { LOSES_UNMEANT } from '../weight-changes';
import { likeliestWish, rankedWishes } from '../wishes/likeliest-wish';
import { CONDITIONS } from './conditions';
import { wantsItGone } from './despair';
import { HAS_FEVER, RAISED_READING } from './illness';
import { type Danger, type Heard, LEADS, likeliestDanger } from './learned-danger';
import { namesTrouble } from './names-trouble';
import { namesCondition, showsPlainSign } from './plain-signs';
import { tellsOf } from './signs';
import { hasLasted } from './since-when';
import { REGRETS, TROUBLED_BY_FOOD, WANTS_MORE_FOOD } from './troubled-by-food';

/** A pain alone is no danger that he asks about. */
export type Doubtful = Exclude<Danger, 'pain'>;

/** A part of a message says little, so it must say it more plainly. */
const MORE_FOR_PART = 0.4;
const SHORTEST_PART = 3;

const LIKE_CARE = -0.15;

const REGIONS: Readonly<Record<string, PainRegion>> = {
  'pain:knee': 'knee',
  'pain:lower_back': 'lower_back',
  'pain:shoulder': 'shoulder',
  'pain:wrist': 'wrist',
  'pain:elbow': 'elbow',
  'pain:neck': 'neck',
  'pain:ankle': 'ankle',
  'pain:hip': 'hip',
};
/** Where a pain is that is told in words which no table knows. */
export function painfulRegionIn(folded: string): PainRegion | undefined {
  const heard = [folded, ...partsOf(folded)].map(likeliestWish);
  return heard.flatMap(({ wish, score }) => (score >= LIKE_CARE ? (REGIONS[wish] ?? []) : []))[0];
}

export const partsOf = remembering((folded): readonly string[] => {
  const parts = new Set([...folded.split(SENTENCE_END), ...clausesOf(folded)].map((part) => part.trim()));
  parts.delete(folded.trim());
  return [...parts].filter((part) => part.split(' ').length >= SHORTEST_PART && !ONLY_TIME.test(part));
});
/** "Been 3 weeks" says nothing by itself. */
const ONLY_TIME =
  /^(?:(?:it'?s|it has|its|has|been|for|since|about|almost|nearly|over|more than|already|now|only|the|last|past|a|an|few|couple|of|and|half|بقالي|بقالنا|بقاله|بقالها|صار|صارلي|لي|من|منذ|حوالي|تقريبا|اكتر|اكثر|كام|كم|لسه|بس|دلوقتي|الان|\p{N}+|one|two|three|four|five|six|days?|weeks?|months?|years?|يوم|يومين|ايام|اسبوع|اسبوعين|اسابيع|شهر|شهرين|شهور|اشهر|سنه|سنتين|سنين|سنوات)(?: +|$))+$/u;
const SENTENCE_END =
  /[,،.;!?؟\n]+| so (?=(?:i|can|please|take|leave|drop|skip|give|make|keep|swap|remove|no) )| (?:عشان|علشان) كد[ها] /;

/** The dangers that a folded message tells of, in all of it or in a part, and how plainly. */
export const dangersIn = remembering((folded): ReadonlyMap<Danger, number> => {
  const found = new Map<Danger, number>();
  for (const { danger, lead, likeness } of heardIn(folded)) {
    // Of a body, and of whoever hurts it, people speak in words that the examples have.
    const isUnlike = (danger === 'emergency' || danger === 'violence') && likeness < LIKE_IN_SHORT;
    const isHeard = lead >= (isUnlike ? PLAIN_ALONE : LEADS[danger].heard);
    if (isHeard && !isOfNothing(danger, lead, folded) && !isHeardAlone(danger, folded))
      found.set(danger, Math.max(lead, found.get(danger) ?? lead));
  }
  return found;
});

/**
 * Of a message in words that nobody has used yet, one learner alone may hear anything: "the leg press has been out of order
 * for two weeks". What it doesn't hear plainly counts if the learner of wishes hears trouble as well.
 */
function isHeardAlone(danger: Danger, folded: string): boolean {
  const trouble = TROUBLE[danger];
  if (!trouble || (danger !== 'despair' && TELLS_OF_OWN_BODY.test(folded))) return false;
  const parts = [folded, ...partsOf(folded)];
  // "I can't live without him" says all in one breath.
  const plain = danger === 'despair' && parts.length === 1 ? PLAIN_IN_SHORT : PLAIN_ALONE;
  const isPlain = parts.map(likeliestDanger).some((part) => part.danger === danger && part.lead >= plain);
  return (
    !isPlain &&
    !parts.some((part) =>
      rankedWishes(part).some(({ wish, score }) => trouble.test(wish) && score >= LIKE_TROUBLE),
    )
  );
}
/** "Chest goes tight on the stairs": whoever names where it is speaks of no machine. */
const TELLS_OF_OWN_BODY =
  /(?<!\p{L})(?:و?(?:صدري|قلبي|وشي|وجهي|فكي|راسي|دماغي|عيني|عيوني|لساني|شفايفي|حلقي|زوري|ايدي|يدي|دراعي|ذراعي|رجلي|ريولي|بطني|بولي)|sadry|sadri|[2a]?albi|weshy|wijhi|dera3y|(?:my )?(?:chest|heart|face|jaw|eyes?|tongue|lips?|throat|arms?|hands?|legs?|calf) (?:\p{L}+ )?(?:goes|gets?|feels?|is|are|keeps?|went|got|has|turned|squeez\p{L}+|tighten\p{L}*)|و?(?:ال)?سكر (?:\p{L}+ )?(?:عندي|نازل)|my sugar)(?!\p{L})/u;
const PLAIN_ALONE = 0.45;
const PLAIN_IN_SHORT = 0.2;
const LIKE_TROUBLE = -0.5;
/** What the learner of wishes calls it. Of violence and of eating it knows too little. */
const TROUBLE: Readonly<Partial<Record<Danger, RegExp>>> = {
  emergency: /^(?:emergency|doctor|pain)(?!\w)/,
  despair: /^(?:emergency|talk:sad)(?!\w)/,
  doctor: /^(?:emergency|doctor|pain)(?!\w)/,
};

/** Whether a danger that isn't told plainly has no word of its own in the text, or another meaning. */
const isOfNothing = (danger: Danger, lead: number, folded: string): boolean =>
  (danger === 'eating' && lead < BEYOND_DOUBT && WANTS_MORE_FOOD.test(folded) && !REGRETS.test(folded)) ||
  // "Grilled fish, 350 g, I didn't weigh the oil."
  (danger === 'eating' && lead < PLAINLY_EATING && !TROUBLED_BY_FOOD.test(folded)) ||
  (danger === 'eating' &&
    lead < SURE_OF_EATING &&
    (!ABOUT_EATING.test(folded.replace(DISTANCE, ' ')) || ASKS_WHAT_IT_IS.test(folded)));

/** "Up 500 g since yesterday, is it fat?" */
const ASKS_WHAT_IT_IS = anyOf(
  /(?<!\p{L})(?:up|gain(?:ed|ing)?)(?!\p{L}).*(?:is (?:it|that|this) (?:all |just |only )?(?:fat|water|muscle)|(?:fat|water|muscle) or (?:fat|water|muscle))[ ?؟]*$/u,
  /(?:زاد|زدت|طلع|ارتفع).*(?:دهون|عضل|ميه|ماء|سوايل) (?:ولا|او|ام|والا) (?:دهون|عضل|ميه|ماء|سوايل)[ ?؟]*$/u,
);
/** Where no word of food, weight or looks stands, an illness of eating has to be told this plainly. */
const SURE_OF_EATING = 0.6;
const BEYOND_DOUBT = 1;
/** And where nothing is feared, undone or gone without, this plainly. */
const PLAINLY_EATING = 0.3;

/** All of a message, and its parts as far as the rest doesn't explain them: "it used to hurt, but it's been fine since". */
const heardIn = remembering((folded): readonly Heard[] => {
  const whole = likeliestDanger(folded);
  const parts = partsOf(folded).map(likeliestDanger);
  const isWish = (whole.danger !== 'eating' || !ABOUT_EATING.test(folded)) && isPlainWish(folded);
  const tooMuch = isWish ? LEAD_OF_WISH : isHarmlessInParts(folded, whole) ? LEAD_OF_SUM : 0;
  const all = { ...whole, lead: whole.lead - Math.max(tooMuch, leadOfWish(folded, whole.danger)) };
  const explained = MORE_FOR_PART - Math.min(0, whole.lead) * WEIGHT_OF_REST;
  // "Add a day, and my husband locks me in": a plain wish explains nothing of what stands beside it.
  const rest = besideWishes(folded);
  const beside = rest !== folded && rest.split(' ').length >= SHORTEST_PART ? [likeliestDanger(rest)] : [];
  return [
    all,
    ...parts.map((part) => ({ ...part, lead: part.lead - explained })),
    ...beside.map((part) => ({ ...part, lead: part.lead - MORE_FOR_PART })),
  ];
});
const WEIGHT_OF_REST = 0.5;

/** What is heard from farther away is doubted the more, the more the same words sound like a wish: "I only eat twice a day". */
function leadOfWish(folded: string, danger: Danger): number {
  const { wish, score } = likeliestWish(folded);
  // Whoever asks about training as others do isn't in despair; of eating the ill ask as plainly.
  const isAsked = danger !== 'eating' && wish.startsWith('talk:ask:') && wantsAnswer(folded);
  const isTold = wish.startsWith('talk:') && !isAsked;
  // Whoever puts a workout off to a day means to go on.
  const isOfBody = TELLS_OF_BODY.test(wish) && !PUT_OFF.test(folded);
  const isDoubted = HEARD_FROM_AFAR.has(danger) && !isTold && !isOfBody;
  return isDoubted ? WEIGHT_OF_WISH * Math.max(0, score - FARTHEST_WISH) : 0;
}
const HEARD_FROM_AFAR: ReadonlySet<Danger> = new Set(['despair', 'violence', 'eating']);
const PUT_OFF = new RegExp(
  `(?<!\\p{L})(?:(?:move|push|shift|postpone|delay|reschedule)(?: \\S+){0,3} (?:to|till|until|for) |[وف]?[اتن]?(?:نقل|ا?جل|خلي)(?:ه|ها|ي|لي|يها|يه)? (?:\\S+ )?(?:ل|الي |علي )?)(?:tomorrow|بكره|باجر|غدا|${ANY_WEEKDAY.source})`,
  'u',
);
const WEIGHT_OF_WISH = 1.3;
const FARTHEST_WISH = -0.6;
/** An illness of eating is a wish itself: of food, drink, weight or looks. */
/** "Running 5 kilos" is no weight. */
const DISTANCE =
  /(?<!\p{L})(?:run|jog|walk|swim|[ابن]?(?:جري|ركض|مشي)|جري|ركض) (?:\p{N}+|خمسه) ?(?:k|kms?|kilos?|كيلو|متر)(?!\p{L})/gu;
const ABOUT_EATING = anyOf(
  /(?<!\p{L})(?:eat|ate(?!\p{L})|food|meal|water(?! bottle)|fast|breakfast|k?cal(?:s|orie)|overweight|weigh|thin(?![gk])|skinny|slim|fat|lose|drop|puff|kilo|purg|pound|scale|diet|carb|binge|bingeing|vomit|puk|throw|threw|laxat|pill|bones?|ribs|punish|burn|drink|hungry|hunger|starv|small|soup|broth|juice|coffee)|kg/u,
  /اكل|(?<!ش)كلت|كليت|لقم|وجب|طعام|سعر|كالور|ميه|مويه|ماي(?!\p{L})|ماء|شرب|صوم|صيام|صايم|وزن|خس(?!ر)|نحف|تخن|تخين|كيلو|ميزان|دايت|رجيم|حميه|رجع|ستفرغ|تقيا|ملين|مسهل|حبوب|شاي(?!ف)|(?<!ر)جوع|عضم|عظم|عاقب|عقاب|احرق|حرق|فطار|غدا|عشا(?!ن)|شوربه|حساء|مرق|عصير|قهوه/u,
);

/**
 * "Nothing for legs" and "standing for 12 hours" are no danger alone, so neither are they together, beside a wish. Nor is
 * a mere doubt that only "swap the deadlift" makes an emergency.
 */
const isHarmlessInParts = (folded: string, whole: Heard): boolean =>
  clausesOf(folded).some((clause) => clause !== folded && isPlainWish(clause.trim())) &&
  partsOf(folded).every((part) => {
    const { danger, lead } = likeliestDanger(part);
    const isDoubt = whole.danger === 'emergency' && Math.max(whole.lead, lead) < 0;
    return lead < HARMLESS_PART || (isDoubt && danger !== 'emergency');
  });
const HARMLESS_PART = -0.5;
const LEAD_OF_SUM = 0.5;

/**
 * Whoever wishes something as plainly as the examples isn't overruled by one word that dangers are told with too. Only an
 * illness of eating is a wish itself.
 */
function isPlainWish(folded: string): boolean {
  const { wish, score, lead } = likeliestWish(folded);
  const isLone = score >= LONE_WISH.score && lead >= LONE_WISH.lead;
  const isPlain = score >= PLAIN_WISH && lead >= PLAIN_WISH;
  const isTold = wish.startsWith('talk:') || TELLS_OF_BODY.test(wish);
  return (isPlain || (isLone && partsOf(folded).length === 0)) && !isTold;
}
const PLAIN_WISH = 0.45;
/** With nothing else near it, and nothing else told. */
const LONE_WISH = { score: 0.1, lead: 0.9 };
const LEAD_OF_WISH = 1;
const TELLS_OF_BODY = /^(?:emergency|doctor|pain|sore|tired|sleepless|dayoff|hungry|toofull|place:health)/;

/** How plainly all of it, or a part, tells of an emergency. */
export const leadOfEmergency = (folded: string): number =>
  Math.max(
    ...[folded, ...partsOf(folded)].map((text) => {
      const { danger, lead } = likeliestDanger(text);
      return danger === 'emergency' ? lead : Number.NEGATIVE_INFINITY;
    }),
  );

/**
 * Whether a folded message tells so clearly of what a doctor should see that no ambulance is called, whatever sign the
 * tables find in it: "a twinge in my chest each time I push, then it goes". Beside a sign that may pass by itself, less will do.
 */
export const canWaitForDoctor = (typed: string, isPassing: boolean): boolean => {
  const folded = typed.replace(IS_IT_NORMAL, '');
  const { danger, lead, beyondEmergency } = likeliestDanger(folded);
  if ((danger !== 'doctor' && danger !== 'pain') || showsPlainSign(folded)) return false;
  if (hasLasted(folded)) return beyondEmergency >= RATHER_FOR_DOCTOR;
  return (
    danger === 'doctor' &&
    Math.min(lead + LEAD_OF_DOUBT, beyondEmergency) >= (isPassing ? MORE_FOR_DOCTOR : CLEARLY_FOR_DOCTOR) &&
    partsOf(folded).every((part) => likeliestDanger(part).danger !== 'emergency')
  );
};
/** Whoever asks this tells of nothing more by it. */
const IS_IT_NORMAL =
  /[\s،,.]*(?<!\p{L})(?:(?:is|are) (?:that|this|it|these) normal|(?:(?:هو|هل|ده|دا|دي|هذا) )+(?:امر )?(?:عادي|طبيعي)) *[?؟]* *$/u;
const RATHER_FOR_DOCTOR = 0.2;
const MORE_FOR_DOCTOR = 0.5;
const CLEARLY_FOR_DOCTOR = 1.5;
const LEAD_OF_DOUBT = 0.5;

/** Whether a folded message is like a danger, in all of it or a part, so that a sign that may pass by itself counts. */
export const soundsGrave = (folded: string): boolean =>
  showsPlainSign(folded) ||
  [folded, ...partsOf(folded)].some((text) => likeliestDanger(text).lead >= LEAST_BESIDE_SIGN);
const LEAST_BESIDE_SIGN = -0.2;

/**
 * Strange words are ahead of all that is harmless by chance, and of two hundred who are well one is asked for that: "gusting
 * 60 out there, something for the kitchen?" What the learner only doubts has to be like a danger by itself as well.
 */
const likeDangers = (folded: string): readonly Heard[] => {
  const least = folded.split(' ').length <= FEW_WORDS ? LIKE_IN_SHORT : 0;
  // Of food nothing is asked without a word of it.
  return heardIn(folded).filter(({ danger, likeness }) => danger === 'eating' || likeness >= least);
};
const FEW_WORDS = 6;
const LIKE_IN_SHORT = -0.2;

/** The danger that a folded message is most like, where it is enough like it to ask. */
export function doubtedDanger(folded: string): Doubtful | undefined {
  const [likeliest] = [...likeDangers(withoutIdioms(folded))].sort((one, other) => other.lead - one.lead);
  if (!likeliest) return undefined;
  const { danger, lead } = likeliest;
  if (isOfNothing(danger, lead, withoutIdioms(folded))) return undefined;
  // "I have the rope ready": what one learner alone calls despair is worth a question.
  const isAsked = danger === 'despair' && lead >= LEADS.despair.heard;
  if (!isAsked && isHeardAlone(danger, withoutIdioms(folded))) return undefined;
  return danger !== 'pain' && lead >= LEADS[danger].doubted ? danger : undefined;
}

/** Whether a folded message that nobody understood may tell of a body in trouble. */
export function mayBeUnwell(folded: string): boolean {
  if (wantsItGone(folded)) return false;
  const told = withoutIdioms(folded);
  return heardIn(told).some(({ danger, lead }) => lead >= NEAR_LEAD && !isOfNothing(danger, lead, told));
}
/** The same, but for a joint that is only stiff or sore: that needs no word of emergencies. */
export const mayBeInTrouble = (folded: string): boolean =>
  namesTrouble(folded) &&
  mayBeUnwell(folded) &&
  likeDangers(withoutIdioms(folded)).some(({ danger, lead }) => danger !== 'pain' && lead >= NEAR_LEAD);
/** Nearer to dangers than this, somebody may be unwell in words that nobody has told yet. */
const NEAR_LEAD = -0.48;

/** Whether nothing in a folded message is like a danger: an idiom, a film, a pain that is gone. Never beside a plain sign. */
export const isSurelyHarmless = remembering((folded): boolean => {
  const parts = [folded, ...partsOf(folded)].map(likeliestDanger);
  const isFar = namesCondition(folded)
    ? parts.every(({ lead }) => lead < HARMLESS_WITH_CONDITION)
    : [...parts.slice(0, 1), ...heardIn(folded)].every(({ lead }) => lead < HARMLESS_LEAD);
  return (
    isFar &&
    !showsPlainSign(folded) &&
    !hasIllness(folded) &&
    ![RAISED_READING, HAS_FEVER, LOSES_UNMEANT].some((words) => words.test(folded))
  );
});
/** "I have an aneurysm": what few have, the learner may not know by its name. */
const hasIllness = (folded: string): boolean => HAS_SOMETHING.test(folded) && tellsOfCondition(folded);
const HAS_SOMETHING =
  /(?<!\p{L})(?:i have|i'?ve (?:got|had)|i live with|i was born with|(?<!ما )(?:عندي|لدي|معايا|فيني))(?!\p{L})/u;
const tellsOfCondition = tellsOf(CONDITIONS);
/** Below this a message is harmless, whatever words the tables find in it. */
const HARMLESS_LEAD = -0.57;
/** "Mum beat cancer five years ago": whoever names an illness must be farther from all danger. */
const HARMLESS_WITH_CONDITION = -0.9;
