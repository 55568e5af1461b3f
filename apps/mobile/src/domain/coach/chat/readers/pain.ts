import {
  type CoachAction,
  type LocalizedText,
  MS_PER_DAY,
  type PainRegion,
  type ProgramAdjustmentDraft,
} from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import {
  activeProgramAdjustments,
  avoidedExercises,
  CARE_STOP_PAIN,
  isCareFirst,
  isCareForAll,
  listedTexts,
  PAIN_REGION_TEXT,
  RUN_EXERCISES,
} from '@velmo/training-engine';
import { followUpsFor } from '../../actions/follow-up';
import { filledText } from '../../lines/filled-text';
import { ASKS_FOR_MOVES } from '../asked-of-pain';
import { hurtRegionsIn, isPersistent, musclesIn, regionsIn, tellsOfInjury } from '../body-words';
import { clausesOf } from '../clauses';
import { besideDeniedSigns } from '../danger/denied-signs';
import { dangersIn, painfulRegionIn } from '../danger/likeliest-danger';
import { seriousPartOf } from '../danger/serious-part';
import { exercisesNamedIn } from '../exercise-names';
import { usualExercisesIn } from '../exercise-nicknames';
import { nameOf, quoted } from '../exercise-texts';
import { adjusted } from '../heard/adjusted';
import { ON_PERIOD, ON_PERIOD_SIGNS } from '../heard/on-period';
import { ON_STIFFNESS } from '../heard/on-stiffness';
import { calledSo, isWellKnown, likeliestFirst } from '../likeliest-exercise';
import { painIn } from '../pain-words';
import { PERIOD } from '../period-words';
import { anyOf, bodyPartOf, wordOf } from '../phrases';
import { COMMAS, type Finding, joinTexts, type Message, type Reader } from '../reading';
import { INTENSE_WORDS, MILD_WORDS } from '../session-words';
import { parseWeeks, withoutFrequency } from '../time-words';
import { besideWantedParts } from '../wanted-parts';
import { asksOfPain } from './asks-of-pain';
import { nextSteps, usualPain } from './usual-pains';

const REST_WEEKS = 2;
/** Of those that are called as the one that hurts, which tell of the movement. */
const MOST_TOLD = 3;

/** An injury, or a pain that lasts: for some weeks no load goes there, once the user agrees. */
export const readInjury: Reader = (message) => {
  const { text, profile } = message;
  const serious = besideWantedParts(seriousPartOf(text));
  const isInjury = tellsOfInjury(serious);
  const weeks = parseWeeks(withoutFrequency(serious));
  const lasts = isPersistent(serious) || weeks !== undefined;
  if (asksOfPain(text) || (!isInjury && !(lasts && tellsOfPain(serious)))) return undefined;
  const flag = isInjury ? 'injury' : 'pain';
  const painRegions = hurtRegionsIn(serious);
  if (!isInjury && isCareForAll(profile, painRegions)) return undefined;
  const spared =
    painRegions.length > 0 ? adjusted('injury', message, { regions: painRegions, weeks }) : undefined;
  if (spared)
    return {
      ...spared,
      kind: 'proposal',
      safetyFlags: [flag],
      hints: { painRegions },
      // What is proposed stands below, in the same words.
      lines: [...(isInjury ? [] : stepsIn(text)), SPARE_IT, isSwollen(serious) ? HAVE_IT_SEEN : SEE_SOMEONE],
    };
  if (!isInjury) return undefined;
  return painRegions.length > 0
    ? {
        kind: 'safety',
        safetyFlags: [flag],
        hints: { painRegions },
        lines: [avoidedToday(false), IF_IT_STAYS],
      }
    : { kind: 'safety', safetyFlags: [flag], clarification: WHERE_INJURED };
};

/** A pain of today: its movements stay out of today's workout, and an exercise that was named may rest. */
export const readPain: Reader = ({ text, context, now, profile }) => {
  const serious = besideWantedParts(seriousPartOf(text) || (hurtsInExercise(text) ? text : ''));
  if (asksOfPain(text)) return undefined;
  // "My knee no longer hurts, may I squat again?" "My knee doesn't hurt, but my shoulder does."
  const rest = besideDeniedSigns(serious);
  const others = rest === serious ? [] : regionsIn(rest);
  const isOver = rest !== serious && others.length === 0;
  const told =
    clausesOf(isOver ? rest : serious).find(painIn) ??
    (!isOver && dangersIn(serious).has('pain') ? serious : undefined);
  if (told === undefined) return undefined;
  const named = others.length > 0 ? others : hurtRegionsIn(serious);
  const painRegions = named.length > 0 ? named : [painfulRegionIn(serious) ?? []].flat();
  // "Swap the bench, and why are my legs still sore?"
  const isElsewhere = painRegions.length === 0 && musclesIn(told).length > 0;
  if (isFromSitting(text, painRegions))
    return { kind: 'safety', safetyFlags: ['pain'], lines: [ON_STIFFNESS], place: '/care' };
  const painPattern = MOVEMENTS.find(([, words]) => words.test(isElsewhere ? told : serious))?.[0] ?? null;
  // "Period started, everything aches, no jumping": the jumps are a wish, and hurt nothing.
  if (painPattern && painRegions.length === 0 && PERIOD.test(text) && !isStrong(text)) return undefined;
  const isCare = isCareForAll(profile, painRegions);
  // Each session asks about the pain itself, so there is nothing to agree to.
  // "My shoulder hurts a bit at the bench", on a day of legs: there is nothing to leave out of it.
  const isMild = MILD_WORDS.test(told) && !INTENSE_WORDS.test(told);
  const restsToday =
    context.restsToday?.() === true || (isMild && painPattern !== null && !isAhead(painPattern, context));
  const onFoot = stepsIn(text);
  if (isCare && (restsToday || isStrong(text))) {
    return {
      kind: 'safety',
      safetyFlags: ['pain'],
      lines: [...onFoot, STILL.test(text) ? STILL_RESTING_CARE : RESTING_CARE],
    };
  }
  const usual = isCare || onFoot.length > 0 ? undefined : usualPain(text, painRegions);
  // Who reads twice in one answer when to see a doctor no longer reads it.
  const isDoctorNamed = usual?.en.includes('doctor') === true;
  const asksForGentle = !isCare && painRegions.length > 0 && ASKS_FOR_MOVES.test(text) && !INSTEAD.test(text);
  const finding: Finding = {
    kind: 'safety',
    safetyFlags: ['pain'],
    // After today's workout, and on a day of rest, nothing of today is left to change.
    ...(!restsToday && { hints: { painRegions, painPattern } }),
    lines: [
      ...onFoot,
      ...(usual ? [usual] : []),
      ...(asksForGentle ? [GENTLE_MOVES] : []),
      // Where care is all there is, the lighter session stands below.
      ...(isCare && isCareFirst(profile)
        ? [SPARE_IT, isSwollen(serious) ? HAVE_IT_SEEN : SEE_SOMEONE]
        : isCare
          ? [LIGHTER_CARE]
          : restsToday
            ? [REST_IT, TELL_ME, ...(isDoctorNamed ? [] : [IF_STRONG])]
            : [avoidedToday(painPattern !== null), ...(isDoctorNamed ? [] : [IF_IT_STAYS])]),
      ...(hurtsInside(serious) ? [INNER_TOO] : []),
    ],
    ...(asksForGentle && { place: '/care' as const }),
  };
  if (painRegions.length === 0 && !painPattern) {
    if (PERIOD.test(serious) && !INTENSE_WORDS.test(serious))
      return { ...finding, lines: [ON_PERIOD, ON_PERIOD_SIGNS] };
    return INNER_PAIN.test(serious)
      ? { ...finding, lines: [REST_FIRST] }
      : { ...finding, clarification: WHERE_IT_HURTS };
  }
  const runs = RUNNING.test(told) ? RUN_EXERCISES : [];
  // "Neither squats nor deadlifts."
  const several = usualExercisesIn(withoutRegions(told)).map(({ id }) => id);
  const called = likeliestFirst(exercisesNamedIn(withoutRegions(told))[0] ?? [], context);
  const exerciseIds = runs.length > 0 ? runs : several.length > 1 ? several : called;
  const [first] = exerciseIds;
  // A rare exercise is more likely a word of the sentence: "my neck hurts from sleeping".
  const isNamed =
    first !== undefined && (runs.length > 0 || several.length > 0 || isWellKnown(first, context));
  const held = { profile, now: new Date(Date.parse(now) + HELD_DAYS * MS_PER_DAY).toISOString() };
  if (!isNamed) return painPattern ? { ...finding, ...sparedFor(painRegions, [], finding, held) } : finding;
  // "My shoulder hurts a bit at the bench": nothing else is left out.
  if (!isOver && painPattern !== null && several.length < 2 && isMild)
    return restsToday || isOut([first], held)
      ? { ...finding, ...restFor([first], finding, [first], held) }
      : {
          ...finding,
          hints: { painPattern },
          lines: [
            ...[usualPain(text, painRegions) ?? []].flat(),
            filledText(ONLY_THIS_ONE, { name: nameOf(first) }),
          ],
        };
  const meant = several.length > 1 ? several : [first];
  const patterns = meant.map(patternOf);
  const alike = exerciseIds.filter((id) => patterns.includes(patternOf(id)));
  const spared =
    painRegions.length > 0
      ? sparedFor(painRegions, alike.slice(0, MOST_TOLD), finding, held)
      : restFor(calledSo(alike, context), finding, meant, held);
  return { ...finding, ...spared };
};
/** With a strong pain nobody is told to walk on. */
const stepsIn = (text: string): readonly LocalizedText[] =>
  isStrong(text) ? [] : [nextSteps(text) ?? []].flat();
/** "Squats hurt me" names no part of the body, and so sounds like no danger. */
const hurtsInExercise = (text: string): boolean =>
  SAYS_IT_HURTS.test(text) && usualExercisesIn(text).length > 0;
const SAYS_IT_HURTS =
  /(?<!\p{L})(?<!(?<!\p{L})(?:مش|مو|مب|ما|لا|لم|م[اب]{1,3}ق(?:ا|ت)ش|ما عاد|معاد|بطلت?|كانت?) )ب?[يت]وجعني(?!\p{L})|(?<!\p{L})(?<!(?:not|n'?t|no longer|never|stopped|to|what|where|if it) )hurts?(?: me)?(?= *$)/u;

/** Whether today's workout has such a movement, as far as anybody knows. */
function isAhead(pattern: string, { plan, comingPlan }: Message['context']): boolean {
  const blocks = (plan ?? comingPlan?.())?.blocks;
  return blocks === undefined || blocks.some(({ exerciseId }) => patternOf(exerciseId) === pattern);
}

const patternOf = (exerciseId: string) => exerciseById(exerciseId)?.pattern;

/** "12 hours in the driver's seat and my back is stiff, is there something I can do?": it wants to move. */
const isFromSitting = (text: string, regions: readonly PainRegion[]): boolean =>
  regions.length > 0 &&
  regions.every((region) => TIRES_OF_SITTING.has(region)) &&
  ASKS_FOR_MOVES.test(text) &&
  HELD_LONG.test(text) &&
  ![INTENSE_WORDS, HAD_ACCIDENT, RUNS_DOWN].some((words) => words.test(text)) &&
  !tellsOfInjury(text);
/** "Fell off my bike", "a driver hit me": such a back isn't turned before it was seen. */
const HAD_ACCIDENT =
  /(?<!\p{L})(?:fell|fallen|falling|slipped|crash\p{L}*|accident|whiplash|hit|knocked|lifted|lifting)(?!\p{L})|(?<!\p{L})[وف]?(?:وقعت|طحت|سقطت|اتزحلقت|تزحلقت|زلقت|اتخبطت|انضربت|ضربتني|خبطتني|صدمتني|شلت|رفعت|(?:ال)?حادث\p{L}*)(?!\p{L})/u;
const RUNS_DOWN =
  /(?:down|into|in) my (?:\p{L}+ )?(?:arm|leg|foot|hand)s?(?!\p{L})|(?:في|ل|الي|نازل\p{L}*|[يب]?[يتن]نزل\p{L}*|[يب]?[يت]سمع) (?:\p{L}+ )?(?:دراعي|ذراعي|ايدي|يدي|رجلي|ساقي)(?!\p{L})/u;
const INSTEAD =
  /(?<!\p{L})(?:instead|alternatives?|replace\p{L}*|swap|(?:ال)?بديل|بدل\p{L}*|بدال\p{L}*|غيره?ا?)(?!\p{L})/u;
const GENTLE_MOVES: LocalizedText = {
  ar: 'ولما الوجع يهدى، وضع العناية فيه تمارين هادية للمكان ده.',
  en: 'Once it has settled, Care mode has gentle exercises for it.',
};
const TIRES_OF_SITTING: ReadonlySet<PainRegion> = new Set(['neck', 'lower_back', 'shoulder']);
const HELD_LONG =
  /(?<!\p{L})(?:ال)?(?:sit(?:ting|s)?|sat|desk|laptop|computer|screen|driv\p{L}*|standing|office|chair|bike|sew\p{L}*|(?:ب|ن)?[اي]?قعد\p{L}*|قاعده?|قعده|كرسي|مكتب|لابتوب|كمبيوتر|كومبيوتر|عالكمبيوتر|شاشه|سواق\p{L}*|سايق|خياط\p{L}*|ماكينه|مكنه|[اب]?وقف|واقفه?|وقفه)(?!\p{L})/u;

const ONLY_THIS_ONE: LocalizedText = {
  ar: 'النهارده هنسيب {name}، وباقي تمرينك زي ما هو. لو الوجع رجع في حركة تانية، قولّي. ولو فضل كده أو زاد، روح لدكتور أو أخصائي علاج طبيعي.',
  en: "Today I'll leave out the {name}; the rest of your workout stays the same. If it hurts in other exercises too, tell me. If it stays like this or gets worse, see a doctor or physiotherapist.",
};

const tellsOfPain = (text: string): boolean => clausesOf(text).some(painIn);

/** Else "my knee hurts when I squat" names the knee push-up. */
const withoutRegions = (clause: string): string =>
  clause
    .replace(MY_LIMB, ' ')
    .split(' ')
    .filter((word) => regionsIn(word).length === 0)
    .join(' ');

const MY_LIMB =
  /(?<!\p{L})(?:my (?:left |right )?(?:hands?|arms?|legs?|foot|feet)|(?:ايد|يد|دراع|ذراع|رجل|قدم)(?:ي|يا|يه)(?: (?:ال)?(?:يمين|شمال|يمني|يسري|يسار))?)(?!\p{L})/gu;

/** What hurts on a run does so on the next one too. */
const RUNNING = anyOf(
  wordOf('run', 'runs', 'running', 'jog', 'jogging'),
  /(?:ب|ا|بت)جري|(?<!\p{L})(?:ال)?جري(?!\p{L})/u,
);

/** What is left out already: nobody agrees to that a second time, unless it ends before the pain may. */
const HELD_DAYS = 7;
type Held = Pick<Message, 'profile' | 'now'>;
const isOut = (exerciseIds: readonly string[], { profile, now }: Held): boolean => {
  const avoided = avoidedExercises(profile, now);
  return exerciseIds.every((id) => avoided.has(id));
};
const IS_OUT: LocalizedText = {
  ar: '{name} متشال من خطتك أصلاً.',
  en: '{name} is out of your plan already.',
};
const IS_SPARED: LocalizedText = {
  ar: 'خطتك أصلاً من غير الحركات اللي بتحمّل على {region}.',
  en: 'Your plan already leaves out what loads your {region}.',
};

/** A knee that hurts in squats does so in whatever else bends it under a load, be it a warm-up. */
function sparedFor(
  regions: readonly PainRegion[],
  exerciseIds: readonly string[],
  finding: Finding,
  held: Held,
): Finding {
  if (regions.length === 0) return finding;
  const region = listedTexts(regions.map((each) => PAIN_REGION_TEXT[each]));
  const isSpared = activeProgramAdjustments(held.profile, held.now).some(
    (each) =>
      each.kind === 'injury' &&
      regions.every((hurt) => each.regions.includes(hurt)) &&
      exerciseIds.every((id) => each.exerciseIds.includes(id)),
  );
  if (isSpared) return { lines: [...(finding.lines ?? []), filledText(IS_SPARED, { region })] };
  return offered(
    { kind: 'injury', regions: [...regions], exerciseIds: [...exerciseIds] },
    filledText(SPARE_REGION, { region }),
    finding,
  );
}

/** All that are called so rest with those that are named. */
function restFor(
  exerciseIds: readonly string[],
  finding: Finding,
  named: readonly string[],
  held: Held,
): Finding {
  const name = joinTexts(named.map(nameOf), COMMAS);
  if (isOut(named, held))
    return { lines: [...(finding.lines ?? []), filledText(IS_OUT, { name: quoted(name) })] };
  const offer = {
    ar: `لو تحب، أشيل ${quoted(name).ar} من خطتك أسبوعين، وبعدها أسألك عامل إيه.`,
    en: `If you like, I'll leave ${quoted(name).en} out for 2 weeks, and then ask how you are.`,
  };
  return offered({ kind: 'avoidExercise', exerciseIds: [...exerciseIds] }, offer, finding);
}

function offered(
  spared: Pick<ProgramAdjustmentDraft, 'kind'> & Partial<ProgramAdjustmentDraft>,
  offer: LocalizedText,
  { lines = [] }: Finding,
): Finding {
  const action: CoachAction = {
    kind: 'adjustment',
    draft: { muscles: [], exerciseNames: [], exerciseIds: [], regions: [], weeks: REST_WEEKS, ...spared },
  };
  return {
    lines: [...lines.filter((line) => line !== TELL_ME), offer],
    actions: {
      actions: [action],
      lines: [],
      followUps: followUpsFor([action]),
      remaining: '',
      reply: null,
      clarification: null,
    },
  };
}

/** No movement is to blame for these, and nobody needs to be asked where they are. */
const INNER_PAIN = anyOf(
  /headache|migraine|heartburn|(?:stomach|belly|tummy|tooth|ear).?aches?|(?:stomach|belly|tummy|head|tooth|teeth|throat) (?:\p{L}+ )?hurts?|cramps/u,
  wordOf('صداع', /مصدعه?/, 'مغص', 'حموضه'),
  bodyPartOf('بطن', 'معده', 'راس', 'دماغ', 'زور', 'ضرس', 'سنان', 'ودن'),
);

/** In a sentence of its own: who can't lift an arm over the head has no headache. */
const hurtsInside = (text: string): boolean =>
  clausesOf(text).some(
    (clause) => INNER_PAIN.test(clause) && hurtRegionsIn(clause).length === 0 && painIn(clause),
  );

const MOVEMENTS: readonly (readonly [string, RegExp])[] = [
  ['squat', anyOf(/squat/, /سكوات/, /قرفص/)],
  ['jump', anyOf(/jump/, /(?<!\p{L})(?:ال|ا|ب|بت|ن|بن)?(?:نط|قفز)(?!\p{L})/u)],
  ['lunge', anyOf(/lunge/, /لانج/)],
  ['hinge', anyOf(/deadlift|rdl/, /دي?د ?لي?فت|رفعه ميته/)],
  ['horizontal_push', anyOf(/bench|chest press|push.?up/, /بنش/)],
  ['dip', anyOf(wordOf(/dips?/), /متوازي/)],
  ['horizontal_adduction', anyOf(wordOf('fly', 'flyes', 'flies'), /تجميع/)],
  ['vertical_push', anyOf(/overhead|shoulder press|military/, /ضغط (?:فوق|كتف)/)],
  ['elbow_flexion', anyOf(/curl/, /كيرل|تبادل/)],
  ['knee_extension', anyOf(/leg extension/, /رفرفه امامي/)],
];

const avoidedToday = (hasMovement: boolean): LocalizedText => ({
  ar: `الألم مش جزء من التمرين. النهارده هنبعد عن الحركات اللي بتحمّل على المكان ده${hasMovement ? ' والحركة اللي ذكرتها' : ''}.`,
  en: `Pain isn't part of training. Today we'll avoid movements that load that area${hasMovement ? ' and the movement you named' : ''}.`,
});
const IF_IT_STAYS: LocalizedText = {
  ar: 'لو الألم مستمر أو بيزيد، روح لدكتور أو أخصائي علاج طبيعي. ده مش برنامج علاج.',
  en: 'If the pain stays or gets worse, see a doctor or physiotherapist. This is not a rehab plan.',
};
const REST_IT: LocalizedText = {
  ar: 'ألف سلامة عليك. ريّح المكان ده النهارده.',
  en: "Sorry you're hurting. Give that area a rest today.",
};
/** Where nothing is offered right away. */
const TELL_ME: LocalizedText = {
  ar: 'لو لسه بيوجعك قبل تمرينك الجاي، قولّي وأشيل الحركات اللي بتحمّل عليه.',
  en: "If it still hurts before your next workout, tell me and I'll leave out movements that load it.",
};
const IF_STRONG: LocalizedText = {
  ar: 'ولو الألم شديد أو بيزيد، روح لدكتور أو أخصائي علاج طبيعي.',
  en: 'If the pain is strong or gets worse, see a doctor or physiotherapist.',
};
const LIGHTER_CARE: LocalizedText = {
  ar: 'ألف سلامة عليك. أي جلسة عناية النهارده هتبقى أخف: مجموعة واحدة من كل تمرين. لو الألم مستمر أو بيزيد، روح لدكتور أو أخصائي علاج طبيعي.',
  en: "Sorry you're hurting. Any care session today will be lighter: one set of each exercise. If the pain stays or gets worse, see a doctor or physiotherapist.",
};
const RESTING_CARE: LocalizedText = {
  ar: 'ألف سلامة عليك. النهارده ريّح المكان اللي بيوجعك. الجلسة الجاية هتبدأ بسؤال عن ألمك. لو الألم مستمر أو بيزيد، روح لدكتور أو أخصائي علاج طبيعي.',
  en: "Sorry you're hurting. Give that area a rest today. Your next session starts with a question about your pain. If the pain stays or gets worse, see a doctor or physiotherapist.",
};
/** The pain with which there is no care session. */
function isStrong(text: string): boolean {
  const [, pain] =
    /(?<![\d.,٫])(\d+)(?:[.,٫]\d)? ?(?:\/|من|علي|over|out of|on a scale of) ?(?:10|ten|عشره)(?![\d\p{L}])/u.exec(
      text,
    ) ?? [];
  return pain === undefined ? INTENSE_WORDS.test(text) : Number(pain) >= CARE_STOP_PAIN;
}

/** It was told before. */
const STILL = anyOf(wordOf('still', 'لسه', 'لسا', 'لسة'), /(?:ما|لا) ?(?:ي|ت)?زال/);
const STILL_RESTING_CARE: LocalizedText = {
  ar: 'سلامتك. المكان ده لسه محتاج راحة النهارده. الجلسة الجاية هتبدأ بسؤال عن ألمك، وهتتظبط على حسب إجابتك. لو فضل كده كام يوم أو زاد، روح لدكتور أو أخصائي علاج طبيعي.',
  en: "I'm sorry it still hurts. That area needs rest today too. Your next session starts with a question about your pain and adapts to your answer. If it stays like this for a few days or gets worse, see a doctor or physiotherapist.",
};
const REST_FIRST: LocalizedText = {
  ar: 'ألف سلامة عليك. ده مش ألم نتمرن عليه: ارتاح لحد ما يروح. ولو شديد أو مستمر، روح لدكتور.',
  en: "Sorry you're hurting. Don't train through this pain: rest until it's gone. If it's strong or lasts, see a doctor.",
};
const INNER_TOO: LocalizedText = {
  ar: 'والوجع التاني: لو مضايقك، ارتاح النهارده. ولو شديد أو مستمر، روح لدكتور.',
  en: "As for the other pain, rest today if it bothers you. If it's strong or doesn't go away, see a doctor.",
};
const SPARE_REGION: LocalizedText = {
  ar: 'لو تحب، أشيل أسبوعين الحركة دي وأي حركة تانية بتحمّل على {region}، وبعدها أسألك عامل إيه.',
  en: "If you like, I'll leave out that movement and whatever else loads your {region} for 2 weeks, then ask how you are.",
};
export const SPARE_IT: LocalizedText = {
  ar: 'ألف سلامة عليك. نريّح الحتة دي شوية.',
  en: "Sorry you're hurting. Let's rest that area for a while.",
};
/** Said once, in the answer: the change that is proposed below only tells what it does. */
export const SEE_SOMEONE: LocalizedText = {
  ar: 'لو الألم شديد أو بيزيد أو ما راحش، أو فيه تورم، وقّف التمرين وروح لدكتور أو أخصائي علاج طبيعي.',
  en: "If the pain is severe, gets worse or doesn't go away, or there's swelling, stop and see a doctor or physiotherapist.",
};
/** "It hurts, but there's no swelling." */
const isSwollen = (text: string): boolean => SWOLLEN.test(besideDeniedSigns(text));
const SWOLLEN = anyOf(/swell|swollen|puffy/, /وارم|مورم|متورم|ورمت|ورمان|تورم/);
const HAVE_IT_SEEN: LocalizedText = {
  ar: 'طالما فيه تورّم، خلّي دكتور أو أخصائي علاج طبيعي يشوفه قبل ما تتمرن تاني.',
  en: "It's swollen, so have a doctor or physiotherapist look at it before you train again.",
};
const WHERE_INJURED: LocalizedText = {
  ar: 'الإصابة فين بالظبط (ركبة، كتف، ضهر…)؟ نقدر نبعد الضغط عن المكان ده لفترة.',
  en: 'Where exactly is the injury (knee, shoulder, back…)? We can keep load off it for a while.',
};
const WHERE_IT_HURTS: LocalizedText = {
  ar: 'الألم فين بالظبط، ومع أنهي حركة؟',
  en: 'Where exactly is the pain, and during which movement?',
};
