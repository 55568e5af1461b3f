/*
 * Turns a change of coach settings into lines in Arabic and English, so that the user can read
 * what the change does. The main function gathers them in a fixed order: each field that the
 * change carries adds its lines, and a field left out adds an empty array. Calisthenics has a
 * describer of its own here, while the mix, the hybrid, CrossFit and powerlifting are handed to
 * imported ones. The wording sits in constant tables keyed by the setting's value, and nothing is
 * kept between calls.
 */
import type {
  CoachCalisthenicsSettings,
  CoachSettingsChange,
  LocalizedText,
  TrainingStyle,
} from '@velmo/contracts';
import { calisthenicsLadder, exerciseById } from '@velmo/exercise-catalog';
import { describeCrossfitCoachChange, describeHybridCoachChange, textList } from '@velmo/training-engine';
import type { LoadUnit } from '../../basics/units/load-units';
import { describeMix } from './mix-lines';
import { describePowerliftingCoachChange } from './powerlifting-lines';

/**
 * Asks for a text for each value of the union, so a value added to the contracts fails to
 * type-check here until it is worded in both languages.
 */
type Lines<Value extends string> = Readonly<Record<Value, LocalizedText>>;

/** What a valid change of settings does, a line for each. */
export function describeCoachSettingsChange(change: CoachSettingsChange, unit?: LoadUnit): LocalizedText[] {
  // The mix falls back to an empty object because it is read twice below, by describeMix and for
  // extrasInsideDuration, and the second read would throw on undefined.
  const { varietyPreference, tempoPreference, trainingMix = {}, calisthenics, style, powerlifting } = change;
  const { hybridCalisthenics, crossfit } = change;
  // The order here is the order on screen. Whether extras count inside the duration is told last,
  // apart from the rest of the mix, and is compared with undefined because false has a line too:
  // true gives EXTRAS_INSIDE, false EXTRAS_ON_TOP, a missing value nothing.
  return [
    ...(varietyPreference ? [VARIETY[varietyPreference]] : []),
    ...(tempoPreference ? [TEMPO[tempoPreference]] : []),
    ...describeMix(trainingMix),
    ...(style ? [describeStyleChange(style)] : []),
    ...(calisthenics ? describeCalisthenicsChange(calisthenics) : []),
    ...(hybridCalisthenics ? describeHybridCoachChange(hybridCalisthenics) : []),
    ...(crossfit ? describeCrossfitCoachChange(crossfit) : []),
    ...(powerlifting ? describePowerliftingCoachChange(powerlifting, unit) : []),
    ...(trainingMix.extrasInsideDuration === undefined
      ? []
      : [trainingMix.extrasInsideDuration ? EXTRAS_INSIDE : EXTRAS_ON_TOP]),
  ];
}

/**
 * STYLE is declared further down, which works because it is read when the function is called,
 * after the module has loaded. The coach's memory lines use this wording too.
 */
export const describeStyleChange = (style: TrainingStyle): LocalizedText => STYLE[style];

/**
 * A change may hold any part of these settings, and what it leaves out isn't mentioned. With mode
 * false and focus 'muscle' the result is two lines: the return to weights, then the muscle focus.
 */
export function describeCalisthenicsChange(change: CoachCalisthenicsSettings): LocalizedText[] {
  const { mode, skills, weighted, focus, levels = {} } = change;
  const lines: LocalizedText[] = [];
  // False means going back to weights and needs its own line, so a plain truthiness test would
  // lose it.
  if (mode !== undefined) lines.push(mode ? CALISTHENICS_ON : CALISTHENICS_OFF);
  // An empty list is truthy and gets through on purpose: it says that skills were turned off,
  // which differs from not being mentioned.
  if (skills) lines.push(skillsLine(skills));
  // Both true and false are told; undefined or null adds no line.
  if (typeof weighted === 'boolean') lines.push(weighted ? WEIGHTED : UNWEIGHTED);
  if (focus) lines.push(FOCUS[focus]);
  // Levels come as pairs of ladder id and step. A pair that levelLine can't name becomes an empty
  // array, which flatMap drops, so the other levels are still told.
  return [...lines, ...Object.entries(levels).flatMap(([ladderId, step]) => levelLine(ladderId, step) ?? [])];
}

function skillsLine(skills: readonly (keyof typeof SKILL)[]): LocalizedText {
  if (skills.length === 0) return { ar: 'من غير مهارات، قوة بس', en: 'Strength only, no skill training' };
  const { ar, en } = textList(skills.map((skill) => SKILL[skill]));
  return { ar: `المهارات: ${ar}`, en: `Skills: ${en}` };
}

/**
 * The step is an index into the ladder's steps and counts from zero, so step 2 names the third
 * exercise. An unknown ladder, or a step past its end, finds no exercise and gives undefined
 * rather than half a line.
 */
function levelLine(ladderId: string, step: number): LocalizedText | undefined {
  const ladder = calisthenicsLadder(ladderId);
  const exercise = exerciseById(ladder?.steps[step]?.exerciseId ?? '');
  if (!ladder || !exercise) return undefined;
  const { title } = ladder;
  return {
    ar: `${title.ar}: المستوى الجاي «${exercise.name.ar}»`,
    en: `${title.en}: next level “${exercise.name.en}”`,
  };
}

const VARIETY: Lines<NonNullable<CoachSettingsChange['varietyPreference']>> = {
  consistent: { ar: 'التنويع: نفس التمارين أغلب الوقت', en: 'Variety: mostly the same exercises' },
  balanced: {
    ar: 'التنويع: التمارين الأساسية ثابتة، والتمارين المساعدة بتتغيّر',
    en: 'Variety: main lifts stay, support exercises change',
  },
  varied: { ar: 'التنويع: تمارين مختلفة أكتر', en: 'Variety: a wider mix of exercises' },
};

const TEMPO: Lines<NonNullable<CoachSettingsChange['tempoPreference']>> = {
  off: { ar: 'سرعة العدّة (التيمبو): مخفية', en: 'Lifting tempo: hidden' },
  standard: {
    ar: 'سرعة العدّة (التيمبو): عادية، نزول في ثانيتين',
    en: 'Lifting tempo: standard (2 s on the way down)',
  },
  slow: {
    ar: 'سرعة العدّة (التيمبو): بطيئة، نزول في ٣ ثواني',
    en: 'Lifting tempo: slow (3 s on the way down)',
  },
};

const STYLE: Lines<TrainingStyle> = {
  weightlifting: { ar: 'أسلوب التمرين: حديد (جيم)', en: 'Training style: weightlifting' },
  calisthenics: { ar: 'أسلوب التمرين: كالستنكس', en: 'Training style: calisthenics' },
  hybrid_calisthenics: {
    ar: 'أسلوب التمرين: هايبرد حديد وكالستنكس',
    en: 'Training style: gym + calisthenics hybrid',
  },
  crossfit: { ar: 'أسلوب التمرين: كروس فت', en: 'Training style: CrossFit' },
  powerlifting: { ar: 'أسلوب التمرين: باور ليفتنج', en: 'Training style: powerlifting' },
};

const EXTRAS_INSIDE: LocalizedText = {
  ar: 'الإضافات جوه وقت التمرين (تمارين القوة أقل شوية)',
  en: 'Extras are part of the duration (slightly shorter strength workouts)',
};
const EXTRAS_ON_TOP: LocalizedText = {
  ar: 'الإضافات زيادة على وقت التمرين',
  en: 'Extras are added on top of the duration',
};

const CALISTHENICS_ON: LocalizedText = {
  ar: 'وضع الكالستنكس: سلّم تدرّج لكل حركة، ومهارات في أول التمرين',
  en: 'Calisthenics mode: a ladder for each movement, and skills first',
};
const CALISTHENICS_OFF: LocalizedText = {
  ar: 'الرجوع للتمرين العادي بالأوزان',
  en: 'Back to regular weight training',
};
const WEIGHTED: LocalizedText = {
  ar: 'عقلة ومتوازي بوزن إضافي لما يبقوا سهلين بوزن جسمك بس',
  en: 'Weighted pull-ups and dips once the bodyweight version is easy',
};
const UNWEIGHTED: LocalizedText = { ar: 'من غير أوزان إضافية', en: 'No added weight' };

const FOCUS: Lines<NonNullable<CoachCalisthenicsSettings['focus']>> = {
  strength: {
    ar: 'هدفك: القوة (عدّات أقل في مستوى أصعب)',
    en: 'Focus: strength (fewer reps at a harder level)',
  },
  muscle: {
    ar: 'هدفك: عضل (٨–١٢ عدّة أو ثبات ١٥–٣٠ ثانية)',
    en: 'Focus: muscle (8–12 reps or 15–30 s holds)',
  },
  endurance: {
    ar: 'هدفك: تحمّل (١٢–٢٠ عدّة أو ثبات ٣٠–٦٠ ثانية)',
    en: 'Focus: endurance (12–20 reps or 30–60 s holds)',
  },
};

/**
 * The keys also type the parameter of skillsLine, so a skill can't be passed there without a name
 * here.
 */
const SKILL: Lines<NonNullable<CoachCalisthenicsSettings['skills']>[number]> = {
  handstand: { ar: 'الوقفة على الإيدين', en: 'Handstand' },
  front_lever: { ar: 'الفرونت ليفر', en: 'Front lever' },
  back_lever: { ar: 'الباك ليفر', en: 'Back lever' },
  planche: { ar: 'البلانش', en: 'Planche' },
  muscle_up: { ar: 'الماسل أب', en: 'Muscle-up' },
  human_flag: { ar: 'الهيومن فلاج', en: 'Human flag' },
};
