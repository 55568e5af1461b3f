/*
 * Holds the fixed facts about the games: their names, icons and explanations in both languages,
 * and two lists that group them. The screens look a game up by its id and choose which texts to
 * show. The lists serve as rules too: the drawing and the spoken description both ask WALLED_GAMES
 * whether a 1 is a wall, so a game added there changes in both at once. Nothing here depends on a
 * round; scores and boards live in the save.
 */
import type { LocalizedText } from '@velmo/contracts';
import { type GameId, SWIPE_IDS } from '../../state/records/game-save';
import type { IconName } from '../../ui/icon/mirrored-icon';

/**
 * The optional texts follow how a game is played. On the open game, Hints shows `hint` and
 * `legend` for merge and the swipe games, and `rules` for the others. Rules given to a swipe game,
 * or a legend given to a tap puzzle, would not appear there.
 */
export type GameInfo = {
  /**
   * Also the heading above the open game, where it shares its row with the key back to the
   * library, so it should stay short.
   */
  readonly title: LocalizedText;
  /**
   * Typed by IconName, so a name outside that set fails the type check instead of leaving an empty
   * place on the screen.
   */
  readonly icon: IconName;
  /**
   * Required for each game, though the open game shows it only when the board is swiped. There it
   * has to explain how to play, as no rules are shown beside it.
   */
  readonly hint: LocalizedText;
  /** What the signs of the board mean. */
  readonly legend?: LocalizedText;
  /** How a tap puzzle goes; its hint only says what it is. */
  readonly rules?: LocalizedText;
};

/** Played with one thumb, in the order of the library. */
export const THUMB_GAMES: readonly GameId[] = Object.freeze(['merge', ...SWIPE_IDS]);

/** In these a 1 on the board is a wall. */
export const WALLED_GAMES: readonly GameId[] = Object.freeze(['ice', 'crates', 'gravity']);

/**
 * The Record type demands an entry for each GameId, so a lookup by id needs no check for a missing
 * one. The freeze covers only the outer object; the entries are guarded by their readonly types.
 * Some texts state facts that live elsewhere and must change with them: the three lives match the
 * three dots in ShieldArt, and "light green" is the accent colour of goals in GridArt. Keep
 * `{count}` in both languages of the words rules, since Hints fills it with the length of the
 * target.
 */
export const GAME_INFO: Readonly<Record<GameId, GameInfo>> = Object.freeze<Record<GameId, GameInfo>>({
  merge: {
    title: { ar: 'دمج الأرقام', en: 'Number merge' },
    icon: 'grid-outline',
    hint: {
      ar: 'اسحب في أي اتجاه. ادمج كل رقمين زي بعض لحد ما توصل لـ٢٠٤٨.',
      en: 'Swipe in any direction. Merge equal tiles until you reach 2048.',
    },
  },
  lanes: {
    title: { ar: 'طريق النجوم', en: 'Star lane' },
    icon: 'rocket-outline',
    hint: {
      ar: 'اسحب يمين وشمال عشان تبعد عن الصخور وتجمع النجوم، ولفوق أو لتحت عشان تتحرك في نفس المسار.',
      en: 'Swipe left or right to dodge rocks and collect stars. Swipe up or down to go straight on.',
    },
    legend: {
      ar: 'المثلث: انت · الدواير: صخور · المربعات المايلة: نجوم',
      en: 'Triangle: you · circles: rocks · diamonds: stars',
    },
  },
  snake: {
    title: { ar: 'ثعبان الجواهر', en: 'Gem snake' },
    icon: 'git-merge-outline',
    hint: {
      ar: 'كل سحبة خطوة. خلّي الثعبان ياكل الجواهر ويطول، من غير ما يخبط في نفسه أو في الحيطة.',
      en: 'One swipe, one step. Eat gems and grow without hitting your tail or the edge.',
    },
    legend: {
      ar: 'الدايرة: راس الثعبان · المربع المايل: جوهرة',
      en: "Circle: the snake's head · diamond shape: a gem",
    },
  },
  ice: {
    title: { ar: 'زحلقة الجليد', en: 'Ice slide' },
    icon: 'snow-outline',
    hint: {
      ar: 'اسحب وهتتزحلق لحد أول حيطة. خطّط وقفاتك لحد ما توصل للبوابة.',
      en: 'Swipe to slide until a wall stops you. Plan your stops and reach the portal.',
    },
    legend: {
      ar: 'الدايرة هي انت · الإطار اللموني هو البوابة',
      en: 'Circle: you · light green outline: portal',
    },
  },
  crates: {
    title: { ar: 'مخزن صغير', en: 'Pocket crates' },
    icon: 'cube-outline',
    hint: {
      ar: 'زق الصندوقين للأماكن اللموني. زق بس، ما تشدّش. لو اتحشرت، ابدأ تاني.',
      en: 'Push both crates into the light green outlines. You can push, but never pull. Stuck? Start again.',
    },
    legend: {
      ar: 'المربع: صندوق · الإطار اللموني: مكانه',
      en: 'Square: crate · light green outline: where it goes',
    },
  },
  lights: {
    title: { ar: 'اطفي نور المدينة', en: 'Lights out walk' },
    icon: 'bulb-outline',
    hint: {
      ar: 'كل خطوة بتقلب خانتك والأربع خانات اللي حواليها: المطفي ينوّر والمنوّر يطفى. اطفي النور كله.',
      en: 'Each step flips the light you land on and the four next to it. Switch all the lights off.',
    },
    legend: { ar: 'اللموني: نوره شغّال · الدايرة: انت', en: 'Pale green means lit · the circle is you' },
  },
  gravity: {
    title: { ar: 'جاذبية مزدوجة', en: 'Twin gravity' },
    icon: 'planet-outline',
    hint: {
      ar: 'اسحب عشان تميّل اللوحة. الكورتين بيتحركوا مع بعض؛ حط كل واحدة في بوابة.',
      en: 'Swipe to tilt the board. Both marbles slide together. Stop one in each portal.',
    },
    legend: {
      ar: 'الكورتين بيتزحلقوا لحد ما يخبطوا في حيطة أو في بعض',
      en: 'Marbles roll until they hit a wall or each other',
    },
  },
  shield: {
    title: { ar: 'درع الاتجاهات', en: 'Compass shield' },
    icon: 'shield-outline',
    hint: {
      ar: 'اسحب ناحية السهم اللي جايلك عشان تصدّه. لو صدّيت كذا مرة ورا بعض، نقطك تزيد. عندك ٣ فرص.',
      en: 'Swipe towards an arrow to block it. Block several in a row for more points. You have three lives.',
    },
    legend: { ar: 'اسحب ناحية السهم اللموني', en: 'Swipe towards the light green arrow' },
  },
  tower: {
    title: { ar: 'برج التوازن', en: 'Sky stack' },
    icon: 'layers-outline',
    hint: {
      ar: 'اسحب يمين وشمال عشان تحرّك القطعة، ولتحت عشان تنزّلها. الجزء اللي برا البرج بيقع. الهدف برج من ٥ أدوار.',
      en: 'Swipe left or right to line up the piece, and down to drop it. What sticks out falls off. Build five floors.',
    },
    legend: {
      ar: 'البرتقالي: قطعتك · اللموني: أعلى دور',
      en: 'Orange: your piece · light green: the top floor so far',
    },
  },
  trail: {
    title: { ar: 'خيط النجوم', en: 'Star thread' },
    icon: 'trail-sign-outline',
    hint: {
      ar: 'املا كل الخانات بخط واحد، من غير ما تعدّي على خانة مرتين. وصّل الأرقام بالترتيب: ١، ٢، ٣.',
      en: "Fill every tile in one unbroken path. Don't enter a tile twice. Go through 1, then 2, then 3.",
    },
    legend: { ar: 'امشي على النقط اللموني بالترتيب', en: 'Visit the light green checkpoints in order' },
  },
  sudoku: {
    title: { ar: 'سودوكو صغير', en: 'Mini Sudoku' },
    icon: 'apps-outline',
    hint: { ar: 'لغز أرقام هادي', en: 'A quiet number puzzle' },
    rules: {
      ar: 'كل رقم مرة واحدة في الصف والعمود والمربع. اختار خانة وبعدين رقم.',
      en: 'Each number appears once in every row, column and box. Select a cell, then a number.',
    },
  },
  blocks: {
    title: { ar: 'مربعات', en: 'Pocket blocks' },
    icon: 'shapes-outline',
    hint: { ar: 'رتّب الأشكال وكمّل الصفوف', en: 'Place the shapes and fill the lines' },
    rules: {
      ar: 'اختار شكل، وبعدين مكان ركنه اللي فوق على الشمال. كمّل صف أو عمود عشان يتمسح.',
      en: 'Choose a shape, then the cell for its top-left corner. Fill rows or columns to clear them.',
    },
  },
  words: {
    title: { ar: 'خمّن الكلمة', en: 'Guess the Arabic word' },
    icon: 'text-outline',
    hint: { ar: 'خمّن الكلمة العربية', en: 'Find the Arabic word' },
    rules: {
      ar: 'خمّن كلمة من {count} حروف. مربع أخضر: الحرف في مكانه. دايرة لموني: الحرف في الكلمة، بس في مكان تاني.',
      en: "Guess an Arabic word of {count} letters. Green box: the letter is in the right place. Light green circle: it's in the word, but in another place.",
    },
  },
  math: {
    title: { ar: 'حساب سريع', en: 'Maths sprint' },
    icon: 'flash-outline',
    hint: { ar: 'تحدي حساب في دقيقة', en: 'A one-minute maths challenge' },
  },
  memory: {
    title: { ar: 'ذاكرة', en: 'Memory pairs' },
    icon: 'copy-outline',
    hint: { ar: 'دوّر على كل صورتين زي بعض', en: 'Find the matching pairs' },
    rules: {
      ar: 'اقلب كارتين ودوّر على صورتين زي بعض. لو مختلفين، دوس على كارت تاني وكمّل.',
      en: "Turn over two cards to find a pair. If they don't match, tap another card to go on.",
    },
  },
});
