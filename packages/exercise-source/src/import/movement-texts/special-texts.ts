/*
 * Pairs words in an exercise's English name with the one thing that sets that variant apart, said
 * in Arabic and in English. An entry gives a full sentence for it and may also give replacement
 * pairs, which work the same point into wording that would otherwise contradict it, such as a
 * stance width. The short phrases at the top are shared by several entries and are read while the
 * table is being built, so they have to stay above it. The entries are data alone, and their order
 * counts, since a name can fit more than one.
 */
import type { Phrase, Tool } from './phrases';

/**
 * One variant and the ways to tell of it. `when` patterns are written in lower case without the
 * `i` flag, so they fit lower-case names only, and "3 4 sit-up" fits where "3/4 sit-up" doesn't. A
 * name such as "full squat pause" fits both the pause and the full squat entry, and the pause one
 * stands first. Pairs in `instead` hold both languages because one half may not be enough: the arm
 * blaster entry has the same Arabic twice, once for "elbow by your side" and once for "elbows by
 * your sides".
 */
type Special = {
  /** What the English name says. */
  readonly when: RegExp;
  /**
   * Narrows an entry whose name pattern is too loose by itself. "triangle" or "v grip" says
   * something about a handle only where there is one, so that entry is tied to cable and machine,
   * and "inner biceps" is tied to dumbbells because its sentence turns both forearms outwards. The
   * other entries leave this out, as their names are plain enough without it.
   */
  readonly tools?: readonly Tool[];
  /** What the text may have said of it already. */
  readonly told?: RegExp;
  /**
   * Arabic first, then English, each a whole sentence with its own full stop, so that it can stand
   * beside other sentences. It's required even where `instead` is given, because those pairs help
   * only when the text holds their exact words. The halves in `instead` are mostly pieces of a
   * sentence and keep just the punctuation of the place they fill, so the two kinds can't be
   * swapped.
   */
  readonly says: Phrase;
  /** Words that would say something else, and what stands there instead of the sentence. */
  readonly instead?: readonly (readonly [was: Phrase, is: Phrase])[];
};

/**
 * Both the words to look for and the beginning of what replaces them, in the entries for a cable
 * behind and in front of the body. The English becomes "hold its handle in the hand further from
 * it, so that the cable runs behind your back". It has no full stop because that clause is added
 * straight after it. The new text still contains the old, so putting the pair through twice would
 * add the clause twice.
 */
const FAR_HAND: Phrase = ['والمقبض في إيدك البعيدة', 'hold its handle in the hand further from it'];
/**
 * Stands on the "was" side of the narrow and the wide stance entries. "feet shoulder-width apart"
 * turns into "feet close together" in one and "feet wider than your shoulders" in the other. It
 * holds the width alone, without the feet or a verb, so the sentence around it still reads well
 * after the change. These are plain words and not a pattern, so a different spelling in the
 * movement's text wouldn't be found.
 */
const SHOULDER_WIDTH: Phrase = ['بعرض كتافك', 'shoulder-width apart'];
/**
 * The second width that both stance entries look for, since a starting position may be given by
 * the hips instead of the shoulders. Without it, a text that says "hip-width apart" would keep
 * that width and contradict the variant. For a wide stance it goes straight to "wider than your
 * shoulders", not merely wider than the hips.
 */
const HIP_WIDTH: Phrase = ['بعرض حوضك', 'hip-width apart'];
/**
 * Takes the place of either width in the narrow stance entry. Put after "feet" it gives "feet
 * close together", which that entry's own `told` pattern recognises, so the finished text counts
 * as having said it. Other wording here should still fit that pattern. The Arabic adjective agrees
 * with the feet, so it suits legs and feet but not every noun.
 */
const CLOSE: Phrase = ['قريبة من بعض', 'close together'];
/**
 * The end of a full sit-up, which the half, three-quarter and quarter sit-up entries replace. "to
 * sitting bit by bit" becomes "only halfway", for example. Adding the extra sentence alone would
 * leave a text that tells people to come all the way up and also to stop early. The whole phrase
 * goes, "bit by bit" included, because the new ending already says how far to go.
 */
const TO_SITTING: Phrase = ['فقرة فقرة لحد ما تقعد', 'to sitting bit by bit'];
/**
 * The English half starts with a space and "and" because it closes a list. When `feetAgainstAnd`
 * adds one more thing, that "and" has to move: "on the ball and your feet against the floor or a
 * wall" becomes "on the ball, your feet against the floor or a wall and your knees off the floor".
 * Matching the space too keeps one from being left before the comma. Arabic just adds another "و",
 * so its half is reused from here, but the English is written out again in the helper and must be
 * changed in both places.
 */
const FEET_AGAINST: Phrase = [
  'ورجليك ثابتة على الأرض أو الحيطة',
  ' and your feet against the floor or a wall',
];
/** How somebody lies who has his stomach on a ball and his feet held, with one thing more. */
const feetAgainstAnd = (ar: string, en: string): readonly [Phrase, Phrase] => [
  FEET_AGAINST,
  [`${FEET_AGAINST[0]} و${ar}`, `, your feet against the floor or a wall and your ${en}`],
];
/**
 * Takes the place of either width in the wide stance entry. That entry's `told` pattern is
 * `\bwide` with no word boundary at the end, so it also recognises the "wider" in this phrase; a
 * closing `\b` would miss it. The entry's `when` asks for a wide stance or a wide leg press, so a
 * name with only "wide grip" doesn't bring in this advice about the feet.
 */
const WIDE: Phrase = ['أوسع من كتافك', 'wider than your shoulders'];

/** What makes an exercise different from others that go like it; the first that fits is told. */
export const SPECIALS: readonly Special[] = [
  {
    when: /\barm blaster\b/,
    told: /\barm blaster\b/,
    says: ['اسند كوعك على مسند الكوع طول الوقت.', 'Keep your elbows against the arm blaster throughout.'],
    instead: [
      [
        ['وكوعك ثابت جنب جسمك', 'with your elbow by your side'],
        ['وكوعك على مسند الكوع', 'with your elbow against the arm blaster'],
      ],
      [
        ['وكوعك ثابت جنب جسمك', 'with your elbows by your sides'],
        ['وكوعك على مسند الكوع', 'with your elbows against the arm blaster'],
      ],
    ],
  },
  {
    when: /\bv[- ]?(?:bar|grip)\b|\btriangle\b/,
    tools: ['cable', 'machine'],
    told: /\bpalms facing\b/i,
    says: [
      'استخدم مقبض المثلث وكفوفك باصة لبعض.',
      'Use the V-shaped handle, with your palms facing each other.',
    ],
    instead: [
      [
        ['امسك المقبض، و', 'holding the handle.'],
        ['امسك مقبض المثلث، و', 'holding the V-shaped handle.'],
      ],
      [
        ['والمقبض في إيديك', 'holding the handle.'],
        ['ومقبض المثلث في إيديك', 'holding the V-shaped handle.'],
      ],
      [
        ['والمقبض في إيديك', 'holding the handle,'],
        ['ومقبض المثلث في إيديك', 'holding the V-shaped handle,'],
      ],
    ],
  },
  {
    when: /\bnarrow stance\b|\bleg presses? narrow\b|\bcloser\b/,
    told: /\bfeet (?:close|together)\b/i,
    says: ['قرّب رجليك من بعض.', 'Keep your feet close together.'],
    instead: [
      [SHOULDER_WIDTH, CLOSE],
      [HIP_WIDTH, CLOSE],
    ],
  },
  {
    when: /\bwide stance\b|\bleg presses? wide\b|\bleg wide press\b/,
    told: /\bwide/i,
    says: ['افتح رجليك أوسع من كتافك.', 'Set your feet wider than your shoulders.'],
    instead: [
      [SHOULDER_WIDTH, WIDE],
      [HIP_WIDTH, WIDE],
    ],
  },
  {
    when: /\bpause\b/,
    told: /\b(?:pause|hold)\b/i,
    says: [
      'في كل عدّة اثبت ثانيتين تحت قبل ما تطلع.',
      'On every rep, pause for two seconds at the bottom before you push up.',
    ],
  },
  {
    when: /\bdrag\b/,
    told: /\bclose to your body\b/i,
    says: ['خلّي إيديك قريبة من جسمك طول الحركة.', 'Keep your hands close to your body the whole time.'],
  },
  {
    when: /\bhalf sit-?up\b/,
    says: ['اطلع نص السكة بس.', 'Come up only halfway.'],
    instead: [[TO_SITTING, ['نص السكة بس', 'only halfway']]],
  },
  {
    when: /\b3 4 sit-?up\b/,
    says: ['اطلع تلات أرباع السكة بس.', 'Come up only three quarters of the way.'],
    instead: [[TO_SITTING, ['تلات أرباع السكة بس', 'only three quarters of the way']]],
  },
  {
    when: /\bquarter sit-?up\b/,
    says: ['اطلع ربع السكة بس.', 'Come up only a quarter of the way.'],
    instead: [[TO_SITTING, ['ربع السكة بس', 'only a quarter of the way']]],
  },
  {
    when: /\barms on chest\b/,
    told: /\bon your chest\b/i,
    says: ['خلّي إيديك على صدرك.', 'Keep your hands on your chest.'],
    instead: [
      [
        ['وركبك متنية وثبّت', 'with your knees bent. Put your feet under'],
        [
          'وركبك متنية وإيديك على صدرك، وثبّت',
          'with your knees bent and your hands on your chest. Put your feet under',
        ],
      ],
    ],
  },
  {
    when: /\b(?:hands|arms) overhead\b|\bcrunch\b.*\boverhead\b/,
    told: /\boverhead\b/i,
    says: [
      'خلّي دراعاتك ممدودة لورا جنب ودانك طول الحركة، وده بيصعّب التمرين.',
      'Keep your arms stretched out past your head, which makes it harder.',
    ],
    instead: [
      [
        ['وإيديك ورا ودانك أو على صدرك', 'and your hands behind your ears or on your chest'],
        ['ودراعاتك ممدودة ورا راسك', 'and your arms stretched out past your head'],
      ],
      [
        ['وركبك متنية وثبّت', 'with your knees bent. Put your feet under'],
        [
          'وركبك متنية ودراعاتك ممدودة ورا راسك، وثبّت',
          'with your knees bent and your arms stretched out past your head. Put your feet under',
        ],
      ],
    ],
  },
  {
    when: /\barms extended\b/,
    told: /\barms? out\b/i,
    says: ['خلّي دراعاتك ممدودة قدامك طول الوقت.', 'Keep your arms stretched out in front of you throughout.'],
    instead: [feetAgainstAnd('دراعاتك ممدودة قدامك', 'arms stretched out in front')],
  },
  {
    when: /\barms straight\b/,
    told: /\bstraight (?:arms?)\b|\barms? (?:straight|out)\b/i,
    says: ['خلّي دراعاتك مفرودة طول الوقت.', 'Keep your arms straight throughout.'],
    instead: [
      [
        ['ورجليك ثابتة على الأرض', ' and your feet flat on the floor'],
        [
          'ورجليك ثابتة على الأرض ودراعاتك مفرودة لفوق',
          ', your feet flat on the floor and your arms straight up',
        ],
      ],
    ],
  },
  {
    when: /\bknees off (?:the )?ground\b/,
    says: ['خلّي ركبك مرفوعة عن الأرض.', 'Keep your knees off the floor.'],
    instead: [feetAgainstAnd('ركبك مرفوعة عن الأرض', 'knees off the floor')],
  },
  {
    when: /\bstork stance\b/,
    says: ['بدّل رجلك في نص العدّات.', 'Change legs halfway through the set.'],
  },
  {
    when: /\bbehind the back\b|- back \(?cable/,
    told: /\bbehind\b/i,
    says: ['الكيبل بيعدّي من ورا ضهرك.', 'Let the cable run behind your back.'],
    instead: [
      [
        FAR_HAND,
        [`${FAR_HAND[0]}، والكيبل ورا ضهرك`, `${FAR_HAND[1]}, so that the cable runs behind your back`],
      ],
    ],
  },
  {
    when: /- front \(?cable/,
    told: /\bin front\b/i,
    says: ['الكيبل بيعدّي من قدام جسمك.', 'Let the cable run in front of your body.'],
    instead: [
      [
        FAR_HAND,
        [`${FAR_HAND[0]}، والكيبل قدام جسمك`, `${FAR_HAND[1]}, so that the cable runs in front of your body`],
      ],
    ],
  },
  {
    when: /\bpalms? rotational\b/,
    told: /\bturn your\b/i,
    says: ['لف كفك وانت بتسحب.', 'Turn your palm as you pull.'],
    instead: [
      [
        ['لوسطك وكوعك بيرجع', 'to your waist, moving your elbows back'],
        [
          'لوسطك ولف كفوفك مع السحبة، وكوعك بيرجع',
          'to your waist, turning your palms and moving your elbows back',
        ],
      ],
      [
        ['لبطنك وقرّب', 'to your stomach and bring'],
        ['لبطنك ولف كفوفك مع السحبة، وقرّب', 'to your stomach, turning your palms as you pull, and bring'],
      ],
    ],
  },
  {
    when: /\binternally rotated\b|\bextension\W+internal rotation\b/,
    says: ['خلّي كفوفك باصة لبعض طول الحركة.', 'Keep your palms facing in throughout.'],
  },
  {
    when: /\bexternally rotated\b/,
    says: ['خلّي كفوفك لافّة لبرا طول الحركة.', 'Keep your palms facing out the whole time.'],
  },
  {
    when: /\bleaning back\b/,
    told: /\blean\b/i,
    says: ['ميّل لورا شوية وخلّي ضهرك ثابت.', 'Lean back a little and keep your back still.'],
    instead: [
      [
        ['من غير ما ترمي ضهرك لورا', 'without throwing your body back'],
        ['وجسمك ثابت ومايل لورا شوية', 'your body still and leaning back a little'],
      ],
    ],
  },
  {
    when: /\bincline\b.*\bpull ?down\b|\bpull ?down\b.*\bincline\b/,
    told: /\bincline bench\b/i,
    says: ['خلّي ضهرك على البنش.', 'Keep your back on the bench.'],
    instead: [
      [
        ['من غير ما ترمي ضهرك لورا', 'without throwing your body back'],
        ['وضهرك على البنش', 'your back on the bench'],
      ],
    ],
  },
  {
    when: /\bno push[- ]ups?\b/,
    says: ['ما تنزلش بصدرك على الأرض.', "Don't lower your chest to the floor."],
    instead: [
      [
        [' عشان تصعّب التمرين، انزل بصدرك كمان.', ' To make it harder, lower your chest too.'],
        ['', ''],
      ],
    ],
  },
  {
    when: /\binverted row on bench\b/,
    says: ['اتني ركبك عشان التمرين يبقى أسهل.', 'Bend your knees to make it easier.'],
    instead: [
      [
        ['كل ما تقرّب من الوقوف، التمرين يبقى أسهل.', 'The more upright you are, the easier it gets.'],
        ['اتني ركبك عشان التمرين يبقى أسهل.', 'Bend your knees to make it easier.'],
      ],
    ],
  },
  {
    when: /\bfull (?:zercher )?squat\b/,
    says: ['انزل على قد ما تقدر وكعبك على الأرض.', 'Go as deep as you can with your heels on the floor.'],
    instead: [
      [
        ['رجليك لحد ما فخادك توازي الأرض', 'knees, until your thighs are parallel to the floor'],
        ['رجليك، على قد ما تقدر وكعبك على الأرض', 'knees, as deep as you can with your heels on the floor'],
      ],
    ],
  },
  {
    when: /\binner biceps\b/,
    tools: ['dumbbell'],
    says: [
      'وانت بترفع، خلّي سواعدك مايلين لبرا شوية.',
      'As you curl, let your forearms point outwards a little.',
    ],
    instead: [
      [
        ['وكوعك ثابت جنب جسمك', 'with your elbows by your sides'],
        [
          'وسواعدك مايلين لبرا شوية وكوعك ثابت جنب جسمك',
          'with your forearms pointing a little outwards and your elbows by your sides',
        ],
      ],
      [
        ['وكوعك ثابت ورا جسمك', 'keeping your elbows behind your body'],
        [
          'وسواعدك مايلين لبرا شوية وكوعك ثابت ورا جسمك',
          'with your forearms pointing a little outwards and your elbows behind your body',
        ],
      ],
    ],
  },
  {
    when: /\bfull range\b/,
    says: ['كمّل الحركة لآخرها في كل عدّة.', 'Do the full movement in every rep.'],
  },
  {
    when: /\b(?:frog crunch|groin crunch|butterfly sit)/,
    told: /\bsoles together\b/i,
    says: [
      'لزّق باطن رجليك في بعض وافتح ركبك.',
      'Put the soles of your feet together and let your knees drop out to the sides.',
    ],
    instead: [
      [
        ['وركبك متنية وإيديك', 'with your knees bent and your hands'],
        [
          'وباطن رجليك لازق في بعضه وركبك مفتوحة وإيديك',
          'with the soles of your feet together, your knees open and your hands',
        ],
      ],
    ],
  },
];
