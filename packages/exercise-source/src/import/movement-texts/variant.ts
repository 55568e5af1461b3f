/*
 * Turns an exercise's name, equipment ids and movement family into the facts and bilingual phrases
 * that describe its setup: tool, body position, one hand or two, which way the palms face, what is
 * held. variantOf drives it, settling the tool and the one-arm question first because the grip,
 * hold and weight choices depend on them. Choices come from ordered pattern tables and early
 * returns where the first match wins, so row order carries meaning. The patterns are lower case
 * without a case flag, so names must arrive lower-cased. No state is kept between calls.
 */
import type { MovementFamilyId } from '@velmo/exercise-catalog/making';
import type { Phrase, Position, Tool } from './phrases';

/** The words for what the hands hold; the last tell in Arabic to take it, unless the first do. */
type Held = readonly [ar: string, en: string, takeAr?: string];

/** What an exercise's name and equipment say of how it is set up. */
export type Variant = {
  readonly tool: Tool;
  /** Undefined when the name doesn't say. */
  readonly position: Position | undefined;
  readonly oneArm: boolean;
  /**
   * Undefined when the name tells neither width nor palm direction and the tool has no usual grip
   * for the family.
   */
  readonly grip: Phrase | undefined;
  /** The words for what the hands hold, and for the load itself. */
  readonly hold: Held | undefined;
  readonly weight: Phrase;
};

/**
 * A kettlebell pair outranks the one-arm test for hold and weight, so “alternating one arm
 * kettlebell press” still speaks of a kettlebell in each hand. With an empty kit and no tool in
 * the name, tool is 'none' and hold is undefined.
 */
export function variantOf(
  name: string,
  kit: readonly string[],
  family: MovementFamilyId | undefined,
): Variant {
  const tool = toolOf(name, kit);
  const oneArm = ONE_ARM.test(name);
  const pair = tool === 'kettlebell' && PAIR.test(name);
  const position = POSITION_NAMES.find(([words]) => words.test(name))?.[1];
  return {
    tool,
    position,
    oneArm,
    grip: gripOf(name, tool, oneArm, family, position),
    hold: pair ? KETTLEBELL_PAIR.hold : oneArm ? ONE_HAND[tool] : TWO_HANDS[tool],
    weight: pair ? KETTLEBELL_PAIR.weight : weightOf(name, tool, oneArm, family),
  };
}

/**
 * The word concentration counts only together with dumbbell, in either order. “single-arm row” and
 * “1 arm row” match, while “single leg squat” doesn't.
 */
export const ONE_ARM =
  /\b(?:one|single|1)[- ](?:arm|hand)(?:ed)?\b|\bunilateral\b|\bone-handed\b|\bkroc row\b|\bbayesian\b|\bdumbbell\b.*\bconcentration\b|\bconcentration\b.*\bdumbbell\b/;

/** A kettlebell is one for both hands unless the name says otherwise. */
const PAIR = /\bdouble\b|\btwo arm\b|\balternating\b|\bsee-?saw\b/;
const KETTLEBELL_PAIR: { readonly hold: Held; readonly weight: Phrase } = {
  hold: ['في كل إيد كيتل بل', 'holding a kettlebell in each hand', 'امسك كيتل بل في كل إيد'],
  weight: ['الكيتل بل الاتنين', 'the kettlebells'],
};

/**
 * These are tried on the name and beat whatever the kit says. The stem “suspen” has no word
 * boundary, so “suspended” and “suspension” both count.
 */
const TOOL_NAMES: readonly (readonly [RegExp, Tool])[] = [
  [/\btrx\b|suspen/, 'straps'],
  [/smith/, 'smith'],
];

/** In order of preference, since a bench or a ball often stands beside the load. */
const TOOL_KIT: readonly (readonly [RegExp, Tool])[] = [
  [/^smith_machine$/, 'smith'],
  [/^(?:barbell|ez_bar|trap_bar|source_olympic_barbell|source_barbell_or_dumbbell)$/, 'bar'],
  [/dumb/, 'dumbbell'],
  [/^kettlebell$/, 'kettlebell'],
  [/cable/, 'cable'],
  [/band/, 'band'],
  [/^medicine_ball$/, 'medicineBall'],
  [/^(?:plates|source_weight|source_weighted|source_weight_plate|source_hammer)$/, 'weight'],
  [
    /machine|press$|pec_deck|^(?:pulldown|row_machine|low_row|hack_squat|leg_curl|glute_kickback|torso_rotation|abductor|adductor|belt_squat|pendulum_squat|t_bar_row|assisted_\w+|(?:lying|seated|standing)_(?:leg_curl|calf))$/,
    'machine',
  ],
];

/**
 * The outer search runs over the table, not the kit, so the order of the ids in the kit doesn't
 * matter: ['dumbbell', 'barbell'] gives 'bar'. Specific rows must stay above the broad machine
 * row, or 'smith_machine' and 'cable_machine' would both become 'machine'.
 */
function toolOf(name: string, kit: readonly string[]): Tool {
  const named = TOOL_NAMES.find(([words]) => words.test(name));
  const carried = TOOL_KIT.find(([ids]) => kit.some((id) => ids.test(id)));
  return named?.[1] ?? carried?.[1] ?? 'none';
}

/**
 * Narrow rows stand above broad ones. “incline dumbbell press on exercise ball” must reach
 * 'ballIncline' before the plain incline row, and “seated dumbbell curl on exercise ball” must
 * reach 'ballSeated' before the row that lays the lifter on the ball. “seated bent over raise”
 * ends as 'seated', since that row precedes 'bent'. No row yields 'machine' or 'chestOnPad'.
 */
const POSITION_NAMES: readonly (readonly [RegExp, Position])[] = [
  [/\bfloor\b/, 'floor'],
  [/\b(?:seated|kneeling|hammer curl|curl)\b.* ball\b/, 'ballSeated'],
  [/\bincline\b.* (?:on|over) (?:exercise|stability) ball\b/, 'ballIncline'],
  [/\b(?:on|over) (?:exercise|stability) ball\b|\bsupine\b.*\bball\b|\bball supine\b/, 'ballLying'],
  [/\bprone\b/, 'prone'],
  [/\bdecline\b/, 'decline'],
  [/\bincline\b/, 'incline'],
  [/\bkneeling\b/, 'kneeling'],
  [/\b(?:seated|sitting|sitted|sedut)/, 'seated'],
  [/\bbent[- ]over\b/, 'bent'],
  [/\b(?:lying|laying|supine)\b/, 'flat'],
  [/\bstanding\b/, 'standing'],
];

/**
 * The lookahead keeps foot placement out of it: “wide stance squat” says nothing about the hands,
 * while “wide-grip” still matches.
 */
const GRIP_WIDTH: readonly (readonly [RegExp, Phrase])[] = [
  [/\b(?:close|narrow)\b(?! stance)/, ['ضيقة', 'close']],
  [/\bwide\b(?! stance)/, ['واسعة', 'wide']],
];
const UNDERHAND = 'underhand';
const NEUTRAL = 'neutral';
const OVERHAND = 'overhand';

/**
 * palmsGrip recognises this phrase by its English text, so no other palm phrase may use the same
 * words.
 */
const FACING_EACH_OTHER: Phrase = ['باصة لبعض', 'facing each other'];
const TOWARDS_HEAD: Phrase = ['ناحية راسك', 'facing your head'];
const TOWARDS_YOU: Phrase = ['ناحيتك', 'facing you'];
const FORWARDS: Phrase = ['لقدام', 'facing forward'];
const BACKWARDS: Phrase = ['لورا', 'facing back'];
const UPWARDS: Phrase = ['لفوق', 'facing up'];
const DOWNWARDS: Phrase = ['لتحت', 'facing down'];
const TOWARDS_FEET: Phrase = ['ناحية رجليك', 'facing your feet'];

/** Where the palms are in an underhand grip, which depends on where the arms are. */
function underhandPalms(
  name: string,
  tool: Tool,
  family: MovementFamilyId | undefined,
  position: Position | undefined,
): Phrase {
  if (family === 'vertical_pull') return TOWARDS_YOU;
  if (family?.endsWith('_press')) return TOWARDS_HEAD;
  // Palms up at the bottom of a curl point forward when the arms hang, but upward on a preacher
  // bench or with straps. “barbell curl” gives FORWARDS, “barbell preacher curl” UPWARDS.
  if (family === 'curl') return tool !== 'straps' && armsHangIn(name) ? FORWARDS : UPWARDS;
  if (family === 'triceps_extension') {
    // Overhead is tested before the tool, so an overhead cable extension faces back and not up.
    if (/\boverhead\b/.test(name)) return BACKWARDS;
    return tool === 'cable' ? UPWARDS : TOWARDS_HEAD;
  }
  // The incline test applies to every family that hasn't returned above, not just to rows.
  return (family === 'row_free' && !/\bvertical\b/.test(name)) || position === 'incline' ? FORWARDS : UPWARDS;
}

function overhandPalms(name: string, family: MovementFamilyId | undefined): Phrase {
  if (family === 'triceps_extension') return TOWARDS_FEET;
  // The suffix test takes in 'hammer_curl' as well as 'curl'. With no family this is undefined,
  // which falls through to DOWNWARDS.
  const armsHang = family === 'row_free' || (family?.endsWith('curl') && armsHangIn(name));
  return armsHang ? BACKWARDS : DOWNWARDS;
}

const armsHangIn = (curl: string): boolean => !/\b(?:preacher|peacher|scott)\b/.test(curl);

/** Told by what the palms do, since few know the words for grips. */
function palmsGrip(width: Phrase | undefined, [facingAr, facing]: Phrase, oneArm: boolean): Phrase {
  // This branch speaks of both palms without looking at oneArm. That holds because gripOf leaves
  // width undefined for one-arm work.
  if (width)
    return [` بقبضة ${width[0]} وكفوفك ${facingAr}`, ` with a ${width[1]} grip and your palms ${facing}`];
  if (!oneArm) return [` وكفوفك ${facingAr}`, ` with your palms ${facing}`];
  // A single palm has no other palm to face, so the neutral grip is reworded as facing in.
  return facing === FACING_EACH_OTHER[1]
    ? [' وكفك لجوه', ' with your palm facing in']
    : [` وكفك ${facingAr}`, ` with your palm ${facing}`];
}

/** “Reverse” turns the usual grip over, which for a curl is palms up. */
function gripOf(
  name: string,
  tool: Tool,
  oneArm: boolean,
  family: MovementFamilyId | undefined,
  position: Position | undefined,
): Phrase | undefined {
  // Nobody takes a dumbbell wide or close, or anything in one hand.
  const width =
    oneArm || tool === 'dumbbell' ? undefined : GRIP_WIDTH.find(([words]) => words.test(name))?.[1];
  // The name is asked first and the habit of the tool second. “barbell curl” names no grip, so the
  // bar makes it UNDERHAND and the phrase becomes “ with your palms facing forward”. A plain
  // dumbbell curl stays undefined, because dumbbells aren't in TAKEN_EITHER_WAY.
  const turned =
    turnedGrip(name, family === 'curl' || family === 'hammer_curl' || family === 'wrist') ??
    (family === 'curl' && TAKEN_EITHER_WAY.has(tool) ? UNDERHAND : undefined);
  if (turned === NEUTRAL) return palmsGrip(width, FACING_EACH_OTHER, oneArm);
  if (turned === UNDERHAND) return palmsGrip(width, underhandPalms(name, tool, family, position), oneArm);
  if (turned === OVERHAND) return palmsGrip(width, overhandPalms(name, family), oneArm);
  // Hands closer than that strain the wrists under a press.
  if (width?.[1] === 'close' && family?.endsWith('_press')) return [' على عرض كتافك', ' at shoulder width'];
  // Without a width this is undefined, so the variant has no grip phrase at all.
  return width && [` بقبضة ${width[0]}`, ` with a ${width[1]} grip`];
}

/** What is curled with the palms up, though hands take it from above as easily. */
const TAKEN_EITHER_WAY: ReadonlySet<Tool> = new Set(['bar', 'cable', 'smith', 'straps']);

/**
 * Neutral words win over the rest, and the curl reading of “reverse” must come before the general
 * one. “reverse grip curl” is therefore OVERHAND, while “reverse grip bench press” skips that test
 * and is UNDERHAND. A bare “reverse” outside the curl and wrist families, as in “reverse fly”,
 * tells nothing about the grip.
 */
function turnedGrip(
  name: string,
  reverseIsOverhand: boolean,
): typeof NEUTRAL | typeof OVERHAND | typeof UNDERHAND | undefined {
  if (/\bhammer\b|\bneutral\b|\bpalms?[- ]in\b|\bparallel grip\b/.test(name)) return NEUTRAL;
  if (/\bunderhand\b|\bsupinated\b|\bchin[- ]?ups?\b|\bbiceps\b.* pull/.test(name)) return UNDERHAND;
  if (/\boverhand\b|\bpronated?\b/.test(name)) return OVERHAND;
  if (reverseIsOverhand && /\brevers/.test(name)) return OVERHAND;
  if (/\brevers\w* grips?\b|\breverse-grip\b/.test(name)) return UNDERHAND;
  return undefined;
}

/**
 * The record must have an entry for each Tool, so a new tool won't compile until it is worded
 * here. {weight} and {a weight} are placeholders left in the text for later filling, and must be
 * kept as they are spelled.
 */
const TWO_HANDS: Readonly<Record<Tool, Held | undefined>> = {
  band: ['امسك طرفين الأستيك', 'holding both ends of the band'],
  bar: ['البار في إيديك', 'holding the bar', 'امسك البار'],
  cable: ['{weight} في إيديك', 'holding {weight}', 'امسك {weight}'],
  dumbbell: ['في كل إيد دمبل', 'holding a dumbbell in each hand', 'امسك دمبل في كل إيد'],
  kettlebell: ['الكيتل بل في إيديك', 'holding a kettlebell in both hands', 'امسك الكيتل بل بإيديك الاتنين'],
  machine: ['امسك المقابض', 'holding the handles'],
  medicineBall: [
    'الكورة الطبية في إيديك الاتنين',
    'holding a medicine ball in both hands',
    'امسك الكورة الطبية بإيديك الاتنين',
  ],
  none: undefined,
  smith: ['امسك بار السميث', 'holding the Smith bar'],
  straps: ['مقابض الحبال في إيديك', 'holding the handles', 'امسك مقابض الحبال'],
  weight: ['{weight} في إيديك الاتنين', 'holding {a weight} in both hands', 'امسك {weight} بإيديك الاتنين'],
};

/**
 * The spread comes first so that the entries below replace it. Tools not listed, 'medicineBall'
 * and 'none', keep their two-handed value, and the compiler won't point out a new tool that lacks
 * one-handed words.
 */
const ONE_HAND: Readonly<Record<Tool, Held | undefined>> = {
  ...TWO_HANDS,
  band: ['امسك طرف الأستيك بإيد واحدة', 'holding one end of the band in one hand'],
  bar: [
    'إيد واحدة ماسكة البار من نصه',
    'holding the middle of the bar in one hand',
    'امسك البار من نصه بإيد واحدة',
  ],
  cable: ['{weight} في إيد واحدة', 'holding {weight} in one hand', 'امسك {weight} بإيد واحدة'],
  dumbbell: ['في إيد واحدة دمبل', 'holding a dumbbell in one hand', 'امسك دمبل بإيد واحدة'],
  kettlebell: ['الكيتل بل في إيد واحدة', 'holding a kettlebell in one hand', 'امسك الكيتل بل بإيد واحدة'],
  machine: ['امسك المقبض بإيد واحدة', 'holding the handle in one hand'],
  smith: ['امسك بار السميث بإيد واحدة', 'holding the Smith bar in one hand'],
  straps: ['مقبض الحبال في إيد واحدة', 'holding one handle', 'امسك مقبض الحبال بإيد واحدة'],
  weight: ['{weight} في إيد واحدة', 'holding {a weight} in one hand', 'امسك {weight} بإيد واحدة'],
};

/**
 * These are the defaults for when weightOf finds nothing more exact; the dumbbell entry is plural
 * because one-arm work is caught earlier.
 */
const WEIGHTS: Readonly<Record<Tool, Phrase>> = {
  band: ['الأستيك', 'the band'],
  bar: ['البار', 'the bar'],
  cable: ['المقبض', 'the handle'],
  dumbbell: ['الدمبلين', 'the dumbbells'],
  kettlebell: ['الكيتل بل', 'the kettlebell'],
  machine: ['المقابض', 'the handles'],
  medicineBall: ['الكورة', 'the ball'],
  none: ['الوزن', 'the weight'],
  smith: ['البار', 'the bar'],
  straps: ['الحبال', 'the straps'],
  weight: ['الوزن', 'the weight'],
};

/** Both hands are far apart on a bar only; a V-bar is a handle. */
const HANGS_A_BAR = /(?<!\bv[- ])\bbar\b|\bwide\b(?! stance)/;

/** What both hands pull from one cable with the palms the same way, unless the name says otherwise. */
const PULLS_A_BAR =
  /^(?:curl|front_raise|shrug|straight_arm_pulldown|triceps_extension|upright_row|vertical_pull|wrist)$/;
/**
 * These names cancel the bar that the family would imply. “v-bar pushdown” as a triceps_extension
 * fails both bar tests and ends at “the handle”.
 */
const TAKES_A_HANDLE = /\b(?:hammer|neutral|v[- ]bar)\b/;

/**
 * The cable tests run from the most telling to the least. Rope has to precede the family test, or
 * “rope pushdown” as a triceps_extension would be given a bar. An undefined family is tested as an
 * empty string, which the anchored patterns can't match.
 */
function weightOf(name: string, tool: Tool, oneArm: boolean, family: MovementFamilyId | undefined): Phrase {
  if (
    tool === 'cable' &&
    !oneArm &&
    /^(?:(?:flat|incline|decline|overhead)_press|chest_fly)$/.test(family ?? '')
  ) {
    return ['المقبضين', 'the handles'];
  }
  if (tool === 'cable' && /\brope\b/.test(name)) return ['الحبل', 'the rope'];
  if (tool === 'cable' && /\b(?:handles|twin handle|stirrups)\b/.test(name))
    return ['المقبضين', 'the handles'];
  if (tool === 'cable' && !oneArm && HANGS_A_BAR.test(name)) return WEIGHTS.bar;
  if (tool === 'cable' && !oneArm && PULLS_A_BAR.test(family ?? '') && !TAKES_A_HANDLE.test(name))
    return WEIGHTS.bar;
  if (tool === 'weight' && /\bplates?\b/.test(name)) return ['الطارة', 'the plate'];
  if (tool === 'dumbbell' && oneArm) return ['الدمبل', 'the dumbbell'];
  if (tool === 'machine' && oneArm) return ['المقبض', 'the handle'];
  // A rollout done with a bar passes this by and is worded as “the bar”.
  if (tool !== 'bar' && family === 'rollout') return ['عجلة البطن', 'the ab wheel'];
  return WEIGHTS[tool];
}

/**
 * Keyed by each Position, including those the name patterns can't produce. Only 'bent' carries
 * {take}, a slot at the start of the sentence for the words that pick up the load.
 */
export const POSITIONS: Readonly<Record<Position, Phrase>> = {
  ballIncline: [
    'اسند ضهرك على كورة التوازن وحوضك نازل وصدرك باصص لفوق',
    'Lean back on a stability ball with your hips low and your chest up',
  ],
  ballLying: [
    'اسند كتافك وأعلى ضهرك على كورة التوازن وارفع حوضك',
    'Rest your shoulders and upper back on a stability ball with your hips lifted',
  ],
  ballSeated: [
    'اقعد على كورة التوازن ورجليك ثابتة على الأرض',
    'Sit on a stability ball with your feet flat on the floor',
  ],
  bent: [
    '{take}ميّل من حوضك بضهر مفرود وركبك متنية شوية',
    '{take}Bend forward at your hips with a flat back and your knees slightly bent',
  ],
  chestOnPad: [
    'اظبط الكرسي على طولك واقعد وصدرك لازق في المسند',
    'Set the seat to your height and sit with your chest against the pad',
  ],
  decline: [
    'نام على بنش مايل وراسك لتحت، وثبّت رجليك',
    'Lie on a decline bench with your feet hooked under the pads',
  ],
  flat: [
    'نام على ضهرك على بنش ورجليك ثابتة على الأرض',
    'Lie on your back on a bench with your feet flat on the floor',
  ],
  floor: ['نام على ضهرك على الأرض وركبك متنية', 'Lie on your back on the floor with your knees bent'],
  incline: ['اسند ضهرك على بنش مايل', 'Lean back on an incline bench'],
  kneeling: ['انزل على ركبك بضهر مفرود', 'Kneel with your back upright'],
  machine: [
    'اظبط الكرسي على طولك واقعد وضهرك لازق في المسند',
    'Set the seat to your height and sit with your back against the pad',
  ],
  prone: ['نام على بطنك على بنش مايل', 'Lie face down on an incline bench'],
  seated: ['اقعد على بنش وضهرك مفرود ورجليك ثابتة', 'Sit tall on a bench with your feet flat on the floor'],
  standing: ['اقف ورجليك بعرض حوضك', 'Stand with your feet hip-width apart'],
};

/** Standing with something that has to be fixed first. */
export const STANDING_WITH: Readonly<Partial<Record<Tool, Phrase>>> = {
  band: [
    'اقف على نص الأستيك ورجليك بعرض حوضك',
    'Stand on the middle of the band with your feet hip-width apart',
  ],
  cable: ['اقف قدام كيبل واطي', 'Stand facing a low cable'],
};
