import type { CalisthenicsLadderId, CalisthenicsSkill } from '@velmo/contracts';
import { anyOf, stemOf, wordOf } from './phrases';

/** How people call the skills, ladders and movements of calisthenics. In every list the first match counts. */

const HANDSTAND = anyOf(
  /hand ?stands?(?! ?push)/,
  wordOf(/هاند ?ستاند(?! ?بوش)/, /(?:ال)?(?:وقفه|وقوف) (?:علي )?(?:ال)?(?:ايدين|ايديا|ايدي|يدين)/),
);
const PUSH_UP = anyOf(/push[ -]?ups?/, wordOf(/ضغط(?:ه|ات)?(?! (?:كتف|بنش|دم|عالي|واطي))/, /بوش ?اب/));
const PULL_UP = anyOf(/(?:pull|chin)[ -]?ups?/, wordOf(/عقل(?:ه|ات)/, /بول ?اب/));
const DIP = wordOf(/dips?/, 'متوازي', 'ديبس');
const SQUAT = wordOf(/squats?/, /ا?سكوات/, 'قرفصاء');

export const SKILL_WORDS: readonly (readonly [CalisthenicsSkill, RegExp])[] = [
  ['front_lever', anyOf(/front ?lever/, /فرونت ?لي?فر/)],
  ['back_lever', anyOf(/back ?lever/, /باك ?لي?فر/)],
  ['planche', anyOf(/planche?(?! ?(?:push|lean))(?!\p{L})/u, /بلانش/)],
  ['muscle_up', anyOf(/muscle[ -]?ups?/, /ما?سل ?اب/)],
  ['human_flag', anyOf(/human ?flag/, /هيومن ?فلاج/, /العلم البشري/)],
  ['handstand', HANDSTAND],
];

export const LADDER_WORDS: readonly (readonly [CalisthenicsLadderId, RegExp])[] = [
  ['overhead', anyOf(wordOf('pike', 'hspu', 'بايك'), /hand ?stand push/, /ضغط وقفه/)],
  ['push', PUSH_UP],
  ['pull', PULL_UP],
  ['row', wordOf(/(?<!in a )rows?/, 'تجديف')],
  ['dip', DIP],
  ['squat', anyOf(SQUAT, wordOf(/pistols?/, 'بيستول'))],
  ['hinge', wordOf('nordic', /bridges?/, /hamstrings?/, 'نورديك', 'بريدج')],
  ['l_sit', wordOf(/l[ -]?sits?/, 'ال سيت', 'ل سيت')],
  ['hanging', anyOf(/(?:leg|knee) raises?/, /toes to bar/, stemOf(/رفع (?:ال)?(?:رجل|ركب)/))],
  ['core', anyOf(wordOf(/planks?/, 'hollow'), /dragon flag/, stemOf('بلانك', 'هولو', 'دراجون'))],
];

/** What a user can place themselves with. */
export const PLACEMENT_WORDS = [
  ['handstand', HANDSTAND],
  ['hang', anyOf(wordOf(/hang(?:s|ing)?(?! (?:leg|knee))/), wordOf('تعليق', /[ابن]?ت?تعلق/))],
  ['push', PUSH_UP],
  ['pull', PULL_UP],
  ['dip', DIP],
  ['squat', SQUAT],
] as const;

export const FOCUS_WORDS = [
  [
    'endurance',
    anyOf(
      wordOf('endurance', 'stamina'),
      /high reps|lots of reps/,
      wordOf(/(?:ال)?تحمل/, 'عدات كتير', 'عدد كبير'),
    ),
  ],
  [
    'muscle',
    anyOf(
      /muscle(?![\p{L}-]| (?:up|group|sore|pain|ache))/u,
      /(?:build|gain|more|bigger) muscles/,
      /hypertroph/,
      wordOf('size'),
      wordOf('عضل', 'تضخيم', 'ضخامه', 'حجم'),
      /(?:ابني|بناء|اكبر) (?:ال)?عضل/,
    ),
  ],
  ['strength', anyOf(wordOf('strength', 'stronger'), /heavier progressions/, wordOf('قوه', 'اقوي'))],
] as const;

export const LEVEL_UP_WORDS = anyOf(
  /(?:move|level|bump)(?: me)? up|step me up|(?<!(?:with|do) )step up(?!s)/,
  /next (?:level|step|progression)/,
  /harder (?:level|step|progression|variation|version)/,
  wordOf('طلعني', /(?:ال)?مستوي (?:ال)?(?:جاي|تالي|اعلي|اصعب)/, 'خطوه لقدام'),
);
export const LEVEL_DOWN_WORDS = anyOf(
  /(?:move|level|step)(?: me)? down/,
  /previous (?:level|step)/,
  /easier (?:level|step|progression|variation|version)/,
  wordOf('نزلني', /رجعني خطوه/, /مستوي (?:اقل|اسهل|ادني)/, 'ارجع خطوه', 'خطوه لورا'),
);

/** More than the body's own weight. "عندي وزن زيادة" tells of the body. */
export const WEIGHTED_WORDS = anyOf(
  wordOf('weighted'),
  /added weight|add weight(?! (?:faster|slower|quick|slow))/,
  /dip belt|weight vest/,
  /(?:وزن|اوزان) اضافي(?:ه)?|(?<!عندي )وزن زياده|حزام اوزان|ستره اوزان/,
);

export const LEARN_WORDS = anyOf(
  wordOf('learn', 'want', 'goal', 'dream', 'add', 'work on', 'start', 'train', 'practice', 'program', 'plan'),
  wordOf(
    /[اي]تعلم/,
    /عايزه?/,
    /عاوزه?/,
    'اريد',
    'نفسي',
    'هدفي',
    'ضيف',
    'ابدا',
    'اتمرن علي',
    'اشتغل علي',
    'برنامج',
    'خطه',
  ),
);

/** The first of a list that a text names. */
export const namedIn = <Name extends string>(
  words: readonly (readonly [Name, RegExp])[],
  text: string,
): Name | undefined => words.find(([, phrase]) => phrase.test(text))?.[0];
