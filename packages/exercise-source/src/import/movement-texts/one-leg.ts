/*
 * Rewrites a two-language step from wording for both legs to wording for one. A table of phrase
 * pairs holds the replacements, and one reduce carries the Arabic and the English through the
 * whole table, so each row works on the text that the rows before it left. The name pattern and
 * the rewriting are independent: the function never looks at a name, so the choice to call it has
 * to be made beforehand.
 */
import type { Phrase } from './phrases';

/**
 * What texts for both legs say, for an exercise that trains one at a time. Where the Egyptian is empty, it says the
 * same of one and of two.
 */
const ONE_LEG_SAYS: readonly (readonly [both: Phrase, one: Phrase])[] = [
  [
    [
      'ومشط رجليك على حرف المنصة وكعوبك في الهوا',
      'the balls of your feet on the edge of the platform and your heels hanging off it',
    ],
    [
      'ومشط رجل واحدة على حرف المنصة وكعبها في الهوا',
      'the ball of one foot on the edge of the platform and that heel hanging off it',
    ],
  ],
  [
    [
      'اقف ومشط رجليك على حرف درجة ثابتة وكعوبك في الهوا',
      'Stand with the balls of your feet on the edge of a steady step and your heels hanging off it',
    ],
    [
      'اقف على رجل واحدة ومشطها على حرف درجة ثابتة وكعبها في الهوا',
      'Stand with the ball of one foot on the edge of a steady step and your heel hanging off it',
    ],
  ],
  [
    ['حط مشط رجليك على حرف درجة ثابتة', 'Put the balls of your feet on the edge of a steady step'],
    ['حط مشط رجل واحدة على حرف درجة ثابتة', 'Put the ball of one foot on the edge of a steady step'],
  ],
  [
    [
      'اقعد ومشط رجليك على حرف درجة ثابتة والوزن على فخادك فوق الركبة بشوية',
      'Sit with the balls of your feet on the edge of a steady step and the weight on your thighs, just above your knees',
    ],
    [
      'اقعد ومشط رجل واحدة على حرف درجة ثابتة والوزن على فخدها فوق الركبة بشوية',
      'Sit with the ball of one foot on the edge of a steady step and the weight on that thigh, just above the knee',
    ],
  ],
  [
    [
      'ومشط رجليك على الطرف التحتاني للمنصة وركبك شبه مفرودة',
      'with the balls of your feet on the lower edge of the platform and your knees nearly straight',
    ],
    [
      'ومشط رجل واحدة على الطرف التحتاني للمنصة وركبتها شبه مفرودة',
      'with the ball of one foot on the lower edge of the platform and that knee nearly straight',
    ],
  ],
  [
    ['اقف وكعبك على حرف درجة ثابتة', 'Stand with your heels on the edge of a steady step'],
    [
      'اقف على رجل واحدة وكعبها على حرف درجة ثابتة',
      'Stand on one leg with its heel on the edge of a steady step',
    ],
  ],
  [
    ['ورجليك على المنصة بعرض كتافك', 'your feet on the platform, shoulder-width apart'],
    ['ورجل واحدة على المنصة', 'one foot on the platform'],
  ],
  [
    ['اتني ركبك بالراحة ناحية صدرك', 'Bend your knees slowly towards your chest'],
    ['اتني ركبتك بالراحة ناحية صدرك', 'Bend your knee slowly towards your chest'],
  ],
  [
    ['ووقّف قبل ما ركبك تتفرد', 'Push with your heels and stop just before your knees are straight'],
    ['ووقّف قبل ما ركبتك تتفرد', 'Push with your heel and stop just before your knee is straight'],
  ],
  [
    ['افرد ركبك على الآخر', 'Straighten your knees fully'],
    ['افرد ركبة واحدة على الآخر', 'Straighten one knee fully'],
  ],
  [
    ['', 'Lift the front of your feet towards your shins'],
    ['', 'Lift the front of your foot towards your shin'],
  ],
  [
    ['', 'Push the platform with the balls of your feet as far as you can'],
    ['', 'Push the platform with the ball of your foot as far as you can'],
  ],
  [
    ['ارفع كعوبك على قد', 'Lift your heels as high'],
    ['ارفع كعبك على قد', 'Lift your heel as high'],
  ],
  [
    ['', 'Lower your heels slowly'],
    ['', 'Lower your heel slowly'],
  ],
  [
    ['', 'until you feel a stretch in your calves'],
    ['', 'until you feel a stretch in your calf'],
  ],
];

/**
 * Expects a lower-case name, as there is no i flag: "single-leg curl", "one legged squat" and
 * "left leg raise" match, "Single leg curl" doesn't. After "one" or "single" a hyphen or a space
 * will do, but "left" and "right" need a space. The closing \b keeps out "left legs". Without a g
 * flag, repeated tests carry no position over.
 */
export const ONE_LEG = /\b(?:(?:one|single)[- ]leg(?:ged)?|(?:left|right) leg)\b/;

/**
 * The patterns are plain strings, so case and punctuation must match exactly and only the first
 * occurrence changes. "Lower your heels slowly until you feel a stretch in your calves." meets two
 * rows and becomes "Lower your heel slowly until you feel a stretch in your calf." Each language
 * is matched by itself: if a step is reworded in one of them alone, that one can stay plural while
 * the other turns singular. A step that meets no row keeps its words.
 */
export const forOneLeg = ([ar, en]: Phrase): Phrase =>
  ONE_LEG_SAYS.reduce<Phrase>(
    ([arabic, english], [both, one]) => [arabic.replace(both[0], one[0]), english.replace(both[1], one[1])],
    [ar, en],
  );
