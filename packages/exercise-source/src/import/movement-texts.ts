import type { ExerciseDraft, LocalizedLists, MovementFamilyId } from '@velmo/exercise-catalog/making';
import { familyByName, PATTERN_FAMILIES } from '@velmo/exercise-catalog/making';
import { norm } from '../naming/norm';
import { DRILL_TEXTS } from './movement-texts/drill-texts';
import { FAMILY_TEXTS } from './movement-texts/family-texts';
import { HOLD_TEXTS, NAMED_TEXTS, TEXT_FAMILIES } from './movement-texts/named-texts';
import { forOneLeg, ONE_LEG } from './movement-texts/one-leg';
import { forOneSide } from './movement-texts/one-side';
import { OWN_STARTS } from './movement-texts/own-starts';
import type { FamilyTexts, Move, Phrase, Position, Tool } from './movement-texts/phrases';
import { SPECIALS } from './movement-texts/special-texts';
import { STRETCH_TEXTS } from './movement-texts/stretch-texts';
import { ONE_ARM, POSITIONS, STANDING_WITH, type Variant, variantOf } from './movement-texts/variant';

/** Short instructions for an imported exercise, made from what its movement, name and equipment tell. */
export function movementTexts(exercise: ExerciseDraft): LocalizedLists {
  const name = norm(exercise.name.en);
  const family = textFamily(exercise);
  const variant = variantOf(name, exercise.equipmentAlternatives[0] ?? [], family);
  const own = NAMED_TEXTS[exercise.id] ?? drillText(exercise, name, variant);
  const texts: FamilyTexts = own ? { moves: [own] } : ((family && FAMILY_TEXTS[family]) ?? { moves: [] });
  const move = texts.moves.find((each) => fits(each, name, variant)) ?? ANY_MOVE;

  const turns = own ? undefined : turnsOf(name, variant, move.steps);
  const start = OWN_STARTS[exercise.id] ?? startOf(texts, move, name, variant);
  const sentences = [
    filled(withHeld(start, texts, move, variant), variant),
    ...move.steps.map((phrase, index) => filled(phrase, turns?.[Math.min(index, 1)] ?? variant)),
  ];
  if (variant.tool === 'cable' && sentences[0]) sentences[0] = withCable(sentences[0]);
  if (/\bbench\b/.test(name) && sentences[0]) sentences[0] = onBench(sentences[0]);
  const told = own
    ? sentences
    : withSpecial(name, variant, [
        ...withLoad(name, sentences),
        ...(turns ? [SWITCH_ARMS] : remarksOn(name, sentences)),
      ]);
  const all = forOneSide(name, ONE_LEG.test(name) ? told.map(forOneLeg) : told);
  const inOwnWords = (text: string) =>
    bandOnce(
      (OWN_WORDS[variant.tool] ?? []).reduce((changed, [words, own]) => changed.replaceAll(words, own), text),
    );
  return { ar: all.map(([ar]) => inOwnWords(ar)), en: all.map(([, en]) => inOwnWords(en)) };
}

/** With a weight in each hand, arms that take turns lift one of them and then lower it. */
function turnsOf(name: string, variant: Variant, steps: readonly Phrase[]): readonly Variant[] | undefined {
  if (!/\balternat/.test(name) || tellsSwitch(steps)) return undefined;
  return ONE_OF_TWO[variant.tool]?.map((weight) => ({ ...variant, oneArm: true, weight }));
}

const ONE_OF_TWO: Readonly<Partial<Record<Tool, readonly [first: Phrase, later: Phrase]>>> = {
  dumbbell: [
    ['دمبل واحد', 'one dumbbell'],
    ['الدمبل', 'the dumbbell'],
  ],
  kettlebell: [
    ['كيتل بل واحد', 'one kettlebell'],
    ['الكيتل بل', 'the kettlebell'],
  ],
};

/** Forearms rest on the thighs or a bench, unless the name says on which. */
const onBench = ([ar, en]: Phrase): Phrase => [
  ar.replace(/ على فخا?دك أو(?= على بنش)/, '').replace(/قدام ركبت?ك أو برا حرف البنش/, 'برا حرفه'),
  en.replace(/\byour thighs? or (?=a bench\b)/, '').replace(/\byour knees? or (?=the edge\b)/, ''),
];

/** What is held hangs from a cable, which is low unless the place says where it is. */
const withCable = ([ar, en]: Phrase): Phrase =>
  /\b(?:cables?|pulldown)\b/.test(en)
    ? [ar, en]
    : [
        ar
          .replace(/ وال(مقبض|بار|حبل)(?= في إيد)/, ' و$1 الكيبل الواطي')
          .replace(/(?<=^| و)امسك ال(مقبض|بار|حبل)(?=[ ،])/, 'امسك $1 كيبل واطي'),
        en.replace(/\b(hold(?:ing)?) the (handle|bar|rope)\b/i, '$1 the $2 of a low cable'),
      ];

/** “Stand on the band, holding both ends”, without naming it again; «طرفيه» behind a bench would be the bench's. */
const bandOnce = (text: string): string =>
  text
    .replace(/(\b(?:a|the) band\b.* ends?) of the band\b/, '$1')
    .replace(/^((?:(?!بنش).)*أستيك(?:(?!بنش).)*) طرفين الأستيك/, '$1 طرفيه')
    .replace(/(أستيك(?:(?!بنش).)*) طرف الأستيك/, '$1 طرفه');

/** What texts for several tools say, for the one that is used here. */
const OWN_WORDS: Readonly<Partial<Record<Tool, readonly (readonly [words: string, own: string])[]>>> = {
  cable: [
    ['a cable, band or towel', 'a cable'],
    [' أو أستيك', ''],
    [' أو الأستيك', ''],
    ['cable or band', 'cable'],
    ['its end around', 'its strap around'],
    ['وامسك طرفه بإيديك الاتنين', 'وامسك مقبضه بإيديك الاتنين'],
    ['Hold its end', 'Hold its handle'],
  ],
  band: [
    ['كيبل أو أستيك أو فوطة متثبتة', 'أستيك متثبت'],
    ['a cable, band or towel', 'a band'],
    ['كيبل أو أستيك في', 'أستيك متثبت في'],
    ['كيبل أو أستيك عالي', 'أستيك متثبت فوق'],
    ['كيبل أو أستيك واطي', 'أستيك متثبت تحت'],
    ['كيبل عالي', 'أستيك متثبت فوق'],
    ['الكيبل أو الأستيك', 'الأستيك'],
    ['a cable or band at', 'a band attached at'],
    ['a high cable or band', 'a band attached high up'],
    ['a low cable or band', 'a band attached near the floor'],
    ['a high cable', 'a band attached high up'],
    ['the cable or band', 'the band'],
    ['the cable', 'the band'],
  ],
  // Each comes down beside the chest.
  dumbbell: [
    ['الدمبلين بالراحة لنص صدرك', 'الدمبلين بالراحة لحد جنبين صدرك'],
    ['الدمبل بالراحة لنص صدرك', 'الدمبل بالراحة لجنب صدرك'],
    ['dumbbells slowly to the middle of your chest', 'dumbbells slowly to the sides of your chest'],
    ['dumbbell slowly to the middle of your chest', 'dumbbell slowly to the side of your chest'],
  ],
  // Its hooks hold the bar until they are turned.
  smith: [
    ['افرد دراعاتك لفوق، ونزّل البار', 'فك البار وافرد دراعاتك لفوق، ونزّله'],
    [
      'Start with your arms straight up, then lower the bar',
      'Unhook the bar and straighten your arms. Lower the bar',
    ],
    ['افرد دراعاتك فوق صدرك، واتني', 'فك البار وافرد دراعاتك فوق صدرك، واتني'],
    [
      'Start with your arms straight over your chest,',
      'Unhook the bar and straighten your arms over your chest,',
    ],
    ['ابدأ والبار عند كتافك، وزقه', 'فك البار وهو عند كتافك، وزقه'],
    [
      'Start with the bar at your shoulders, and press it up',
      'Unhook the bar at your shoulders, and press it up',
    ],
    ['ارفع البار لفوق، ونزّله', 'فك البار وارفعه لفوق، ونزّله'],
    ['Raise the bar overhead,', 'Unhook the bar and raise it overhead,'],
  ],
};

const ANY_MOVE: Move = {
  start: [
    'خد وضع ثابت وضهرك مفرود وبطنك مشدودة.',
    'Take a steady position with a straight back and your belly tight.',
  ],
  steps: [
    ['اتحرك بالراحة في المدى اللي تقدر تتحكم فيه.', 'Move slowly through the range that you can control.'],
    ['ابدأ بأقل مقاومة، ووقّف لو حسيت بوجع.', 'Start with the least resistance, and stop if you feel pain.'],
  ],
};

/** The family whose texts fit, also for cardio, which trains no muscle and so has none of its own. */
function textFamily(exercise: ExerciseDraft): MovementFamilyId | undefined {
  return (
    TEXT_FAMILIES[exercise.id] ??
    familyByName({ ...exercise, modality: 'resistance' }) ??
    PATTERN_FAMILIES[exercise.pattern]
  );
}

/** What stretches, drills, cardio and holds do; exercises of a family have its texts. */
function drillText(exercise: ExerciseDraft, name: string, variant: Variant): Move | undefined {
  if (exercise.modality === 'stretch') return STRETCH_TEXTS.find((move) => fits(move, name, variant));
  if (TEXT_FAMILIES[exercise.id] || familyByName(exercise)) return undefined;
  return (
    HOLD_TEXTS[exercise.pattern] ??
    DRILL_TEXTS.find((move) => fits(move, name, variant)) ??
    STRETCH_TEXTS.find((move) => move.when?.test(name))
  );
}

function fits({ when, tools }: Pick<Move, 'when' | 'tools'>, name: string, variant: Variant): boolean {
  return (when?.test(name) ?? true) && (tools?.includes(variant.tool) ?? true);
}

function startOf(texts: FamilyTexts, move: Move, name: string, variant: Variant): Phrase {
  if (move.start) return chosenPlace(move.start, variant.position);
  const start = texts.starts?.find((each) => fits(each, name, variant));
  const [ar, en] = start?.at ?? placeOf(move, variant);
  if (start?.loaded || TELLS_HOLD.test(en)) return [`${ar}.`, `${en}.`];
  return [ar.includes('{take}') ? `${ar}.` : `${ar}{hold}.`, `${en}{hold}.`];
}

/** A start that leaves the choice between knees and seat keeps to the one that the exercise is named for. */
function chosenPlace([ar, en]: Phrase, position: Variant['position']): Phrase {
  if (position !== 'kneeling' && position !== 'seated') return [ar, en];
  const [arabic, english] = position === 'kneeling' ? ['انزل على ركبك', 'Kneel'] : ['اقعد', 'Sit'];
  return [
    ar.replace(/^(?:انزل على ركبك أو اقعد|اقعد أو انزل على ركبك)/, arabic),
    en.replace(/^(?:Kneel or sit|Sit or kneel)\b/, english),
  ];
}

const TELLS_HOLD = /\bh(?:e|o)ld(?:ing)?\b|\bhandle in\b|\{(?:take|weight)\}/;

function placeOf(move: Move, { tool, position }: Variant): Phrase {
  // A name that only says “standing” or “bent over” adds nothing to a place of its own.
  const saysLittle = position === undefined || position === 'standing' || position === 'bent';
  if (saysLittle && typeof move.at === 'object') return move.at;
  const isSeat = position === undefined || position === 'seated' || position === 'incline';
  if (tool === 'machine' && isSeat) return POSITIONS[move.at === 'chestOnPad' ? 'chestOnPad' : 'machine'];
  const place = position ?? (typeof move.at === 'string' ? move.at : 'standing');
  return (place === 'standing' ? STANDING_WITH[tool] : undefined) ?? POSITIONS[place];
}

const LYING: readonly Position[] = ['ballIncline', 'ballLying', 'decline', 'flat', 'floor', 'incline'];

/** A start with what is held in its {hold} or, where that is taken up before one gets into place, in its {take}. */
function withHeld(start: Phrase, texts: FamilyTexts, move: Move, variant: Variant): Phrase {
  const { tool, hold } = variant;
  const carried = tool === 'bar' || tool === 'smith' ? texts.barCarried : undefined;
  // Handles of a machine are within reach of the seat only, and a bar of who lies over it.
  const isReachedLast =
    (tool === 'machine' && !/\bpulldown\b/.test(start[1])) || (tool === 'bar' && LIES_OVER_IT.test(start[1]));
  const [ar, en] = carried || isReachedLast ? heldLast(start) : start;
  if (carried && en.includes('{hold}')) {
    return [ar.replace('{hold}', carried[0]), carrying(carried[1], en.replace('{hold}', ''))];
  }
  const [behindAr, behind] = holdOf(texts, move, variant);
  const [takeAr, take] =
    texts.emptyHands || !hold
      ? ['', '']
      : [`${hold[2] ?? hold[0]}{grip}، و`, `${hold[1].replace('holding', 'Hold')}{grip}. `];
  return [
    ar.replace('{take}', takeAr).replace('{hold}', behindAr),
    en.replace('{take}', take).replace('{hold}', behind),
  ];
}

const LIES_OVER_IT = /\blie (?:face down|with your chest) on\b/i;

const heldLast = ([ar, en]: Phrase): Phrase => {
  const moved = (text: string) =>
    text.includes('{take}') ? text.replace('{take}', '').replace(/\.$/, '{hold}.') : text;
  return [moved(ar), moved(en)];
};

/** “Stand with the bar on your upper back and your feet together” */
const carrying = (load: string, place: string): string =>
  / with /.test(place)
    ? place.replace(/ with ([^.]+)/, (_whole, rest: string) =>
        / and |, /.test(rest) ? ` with ${load}, ${rest}` : ` with ${load} and ${rest}`,
      )
    : place.replace(/\.|$/, `, with ${load}$&`);

/** The words behind a place that tell what is held, and how. */
function holdOf(texts: FamilyTexts, { at }: Move, variant: Variant): Phrase {
  const { tool, hold, oneArm } = variant;
  const position = variant.position ?? (typeof at === 'string' ? at : undefined);
  if (texts.emptyHands || hold === undefined) return ['', ''];
  const isLying = position !== undefined && LYING.includes(position);
  if (texts.cables && tool === 'cable' && isLying) return texts.cables[oneArm ? 'one' : 'both'];
  // A bench for the bar has a rack, from which it is taken once one lies there.
  const held = variant.grip || (tool === 'bar' && !oneArm && isLying) ? hold[2] : undefined;
  return [`، و${held ?? hold[0]}{grip}`, `, ${hold[1]}{grip}`];
}

/** A start that tells where the palms face has told the grip. */
const TELLS_GRIP = /\b(?:palm|thumb)s up\b|\bpalms (?:down|back)\b/;

function filled([ar, en]: Phrase, { grip, weight, oneArm }: Variant): Phrase {
  const fill = (text: string, gripWords: string, load: string, it: string) =>
    text.replace('{grip}', gripWords).replaceAll('{weight}', load).replaceAll('{it}', it);
  const [gripAr, gripEn] = (!TELLS_GRIP.test(en) && grip) || ['', ''];
  const arabic = fill(ar, gripAr, weight[0], pronounOf(weight[0]));
  const english = fill(
    en.replace('{a weight}', weight[1].replace(/^the (.+?)s?$/, 'a $1')),
    gripEn,
    weight[1],
    /s$/.test(weight[1]) ? 'them' : 'it',
  );
  const told: Phrase = [arabic, english.replace(SHORT_PLACE, inOneSentence)];
  return oneArm ? [arabicSingular(told[0]), singular(told[1])] : told;
}

/** A short place follows in the same sentence: “Hold the bar and bend forward.” */
const SHORT_PLACE = /\b(Hold (?!for )(?:(?! and |\.).)+)\. ([A-Z])((?:(?! and |[.,]).)+\.)$/;
const inOneSentence = (_whole: string, hold: string, first: string, place: string): string =>
  `${hold} and ${first.toLowerCase()}${place}`;

/** «امسكه»، «امسكها»، «امسكهم». */
const pronounOf = (weight: string): string =>
  /ين$|المقابض|الحبال/.test(weight) ? 'هم' : /ة$/.test(weight) ? 'ها' : 'ه';

/** One arm has one elbow, which touches the floor. */
const singular = (text: string): string =>
  text
    .replace(
      /\byour ((?:upper |straight |nearly straight )?)(arm|elbow|forearm|hand|palm|shoulder|thumb|wrist)s\b(?! and upper back)( (?:are|touch|hurt)\b)?/g,
      (_whole, kind: string, part: string, verb = '') =>
        `your ${kind}${part}${ONE_DOES[verb.trim()] ?? verb}`,
    )
    .replace(/\b(palm|thumb)s (up|down)\b/g, '$1 $2')
    .replace(/\b((?:your|the) (?:side|ear|back)|(?:on|of) your thigh|past your knee)s\b/g, '$1')
    .replace(/^(Hold .* in one hand\b.*?) your ((?:upper )?arm|elbow|forearm)\b/, '$1 that $2')
    .replace(/\bgrip (.+) firmly\b/, 'grip $1 firmly with one hand')
    .replace('Put your hand on the floor', 'Put one hand on the floor')
    .replace('with nearly straight arms', 'with a nearly straight arm')
    .replace('your shoulder blades together', 'your shoulder blade towards your spine')
    .replace(/(\brest one hand\b.* (?:with|in)) one hand\b/, '$1 the other');
const ONE_DOES: Readonly<Record<string, string>> = {
  are: ' is',
  hurt: ' hurts',
  touch: ' touches',
};

/** «دراعاتك مفرودة» of both arms is «دراعك مفرود» of one. */
const arabicSingular = (text: string): string =>
  text
    .replace(/دراعاتك((?: شبه| لسه| تبقى)?) ([^ ،.]+)ة(?=[ ،.]|$)/g, 'دراعك$1 $2')
    .replace(/دراعاتك (ب?)ت(?!اني|حت)/g, 'دراعك $1ي')
    .replace('وامسكه وضهرك', 'وامسكه بإيد واحدة وضهرك')
    .replace('وامسكه كويس', 'وامسكه كويس بإيد واحدة')
    .replaceAll('دراعاتك', 'دراعك')
    .replace('على الجنبين', 'على الجنب')
    .replace(/(?<=نزّل )كتافك(?= واسحب)/g, 'كتفك')
    .replace(/(?<= ل|لمستوى |عند |قدام | على |ناحية |لحد )كتافك/g, 'كتفك')
    .replace(/(?<=(?:كوعك|سواعدك) على )فخادك/, 'فخدك')
    .replaceAll('سواعدك', 'ساعدك')
    .replace('لوحين كتافك من بعض', 'لوح كتفك من عمودك الفقري')
    .replace('كل كوع على فخد ', 'كوعك على فخدك ')
    .replace('كل كوع', 'كوعك')
    .replace('لو كتافك وجعتك', 'لو كتفك وجعك')
    .replace(/كفوفك (?=لفوق|لتحت)/g, 'كفك ')
    .replace('كفوفك تبص', 'كفك يبص')
    .replace(/إيديك(?! الاتنين)/g, 'إيدك')
    .replace('وإيدك قدام ركبك أو', 'وإيدك قدام ركبتك أو')
    .replace(/(وإيدك قدام ركبتك أو .*)في إيد واحدة/, '$1في إيدك')
    .replace('جنب ودانك', 'جنب ودنك')
    .replace('كفوفك على الأرض تحت كتافك', 'إيد واحدة على الأرض تحت كتفك')
    .replace(/(اسند إيد .*)(و|ب|في )إيد واحدة/, '$1$2الإيد التانية');

const CHANGE_ARMS: Phrase = ['خلّص عدّاتك وبدّل إيدك.', 'Finish your reps, then change arms.'];
const CHANGE_LEGS: Phrase = ['خلّص عدّاتك وبدّل رجلك.', 'Finish your reps, then change legs.'];
const SWITCH_ARMS: Phrase = ['بدّل دراعك في كل عدّة.', 'Switch arms with every rep.'];

const afterLearning = (ar: string, en: string): Phrase => [
  `اتعلم الحركة من غير وزن الأول، وبعدين ${ar}`,
  `Learn the movement without weight first, then ${en}`,
];

/** Where the weight of a “weighted” exercise goes whose steps are those of the one without. */
const WEIGHT_GOES: readonly (readonly [name: RegExp, Phrase])[] = [
  [/twist/i, afterLearning('امسك الوزن بإيديك الاتنين.', 'hold a weight in both hands.')],
  [
    /plank/i,
    afterLearning('خلّي حد يحط الوزن على أعلى ضهرك.', 'have someone put a weight on your upper back.'),
  ],
  [/bench dip/i, afterLearning('خلّي حد يحط الوزن على فخادك.', 'have someone put a weight on your thighs.')],
  [/hanging/i, afterLearning('خلّي حد يحط الوزن بين كعوبك.', 'have someone put a weight between your feet.')],
  [
    /dip|(?:chin|pull|muscle)[ -]?up|calf/i,
    afterLearning('علّق الوزن في حزام حوالين وسطك.', 'hang a weight from a belt around your hips.'),
  ],
  [
    /sissy/i,
    afterLearning(
      'امسك الوزن على صدرك بإيدك الفاضية.',
      'hold a weight against your chest with your free hand.',
    ),
  ],
];

/** More than that nobody reads between two sets. */
const MOST_SENTENCES = 4;

/** The sentences with what sets this exercise apart, in its place or behind them. */
function withSpecial(name: string, { tool }: Variant, sentences: readonly Phrase[]): readonly Phrase[] {
  const special = SPECIALS.find(({ when, tools }) => when.test(name) && (tools?.includes(tool) ?? true));
  if (!special) return sentences;
  for (const [was, is] of special.instead ?? []) {
    if (sentences.some(([ar, en]) => ar.includes(was[0]) && en.includes(was[1]))) {
      return sentences.map(([ar, en]) => [ar.replace(was[0], is[0]), en.replace(was[1], is[1])]);
    }
  }
  const isTold = sentences.length > MOST_SENTENCES - 1 || sentences.some(([, en]) => special.told?.test(en));
  return isTold ? sentences : [...sentences, special.says];
}

const tellsSwitch = (sentences: readonly Phrase[]): boolean =>
  sentences.some(([, en]) => /\b(?:change|switch|other side|opposite|other arm|other waits)\b/i.test(en));

/** A weight that the steps don't tell of is taken before the first rep: on a belt at once, else in the starting position. */
function withLoad(name: string, sentences: readonly Phrase[]): readonly Phrase[] {
  const isTold = sentences.some(([, en]) => /weight|load|dumbbell|\bplates?\b|medicine ball/i.test(en));
  if (!/\bweighted\b/.test(name) || isTold) return sentences;
  const load = WEIGHT_GOES.find(([kind]) => kind.test(name))?.[1];
  if (!load) return sentences;
  const before = /\bbelt\b/.test(load[1]) ? 0 : 1;
  return [...sentences.slice(0, before), load, ...sentences.slice(before)];
}

/** A last sentence for a change of sides that the name tells and the steps don't. */
function remarksOn(name: string, sentences: readonly Phrase[]): readonly Phrase[] {
  if (tellsSwitch(sentences)) return [];
  if (ONE_ARM.test(name)) return [CHANGE_ARMS];
  return ONE_LEG.test(name) ? [CHANGE_LEGS] : [];
}
