import type { Phrase } from './phrases';

/** "Split squat left" is one half of what "Split squat" does on both sides. */
const HALF = /\b(left|right)\b/;

/** How a text for both sides goes over to the other one. */
const CHANGES_SIDES = [
  /،? و(?:بعدين |بعد ٨ عدّات )?بدّل (?:الناحية|رجلك)(?: لما تخلّص(?: العدّات)?)?(?=\.)|^خلّص عدّاتك وبدّل رجلك\.$| كرر على الناحية التانية\./,
  /, (?:and|then) (?:change|switch) (?:legs|sides)(?: after eight reps| after the set| when you finish(?: the set)?)?(?=\.)|^Finish your reps, then change legs\.$| Repeat (?:to|on) the other side\.| Then change sides\./,
] as const;

/** Where such a text leaves open which side begins, and how a half says it. */
const SIDES_NAMED: readonly (readonly [either: Phrase, named: Phrase])[] = [
  [
    ['اقف على رجل واحدة ومشطها', 'Stand with the ball of one foot'],
    ['اقف على رجلك {side} ومشطها', 'Stand with the ball of your {side} foot'],
  ],
  [
    ['على رجل واحدة والتانية', 'on one leg with the other'],
    ['على رجلك {side} والتانية', 'on your {side} leg with the other'],
  ],
  [
    ['خطوة واسعة على الجنب', 'a wide step to the side'],
    ['خطوة واسعة ناحية {side}', 'a wide step to the {side}'],
  ],
  [
    ['ركبة الرجل اللي اتحركت، والتانية', 'bend that knee'],
    ['ركبتك {side}، والرجل التانية', 'bend your {side} knee'],
  ],
  [
    ['حط مشط رجل على البنش', 'Rest one foot on the bench'],
    ['حط مشط رجلك {other} على البنش', 'Rest your {other} foot on the bench'],
  ],
  [
    ['اقف ورجل قدام التانية', 'Stand with one foot a long step'],
    ['اقف ورجلك {side} قدام التانية', 'Stand with your {side} foot a long step'],
  ],
  [
    ['نام على جنبك', 'Lie on your side'],
    ['نام على جنبك {side}', 'Lie on your {side} side'],
  ],
  [
    ['حط إيد ورا راسك', 'put one hand behind your head'],
    ['حط إيدك {side} ورا راسك', 'put your {side} hand behind your head'],
  ],
  [
    ['ارفع دراع واتنيه', 'Raise one arm'],
    ['ارفع دراعك {side} واتنيه', 'Raise your {side} arm'],
  ],
  [
    ['حط كفك عليها', 'with your palm on it'],
    ['حط كفك {side} عليها', 'with your {side} palm on it'],
  ],
];

const LEFT: Phrase = ['الشمال', 'left'];
const RIGHT: Phrase = ['اليمين', 'right'];

/** The steps of one half name its side and don't change to the other, which is an exercise of its own. */
export function forOneSide(name: string, steps: readonly Phrase[]): readonly Phrase[] {
  const half = HALF.exec(name)?.[1];
  if (!half) return steps;
  const [side, other] = half === 'left' ? [LEFT, RIGHT] : [RIGHT, LEFT];
  const told = (step: Phrase, language: 0 | 1): string =>
    SIDES_NAMED.reduce(
      (text, [either, named]) =>
        text.replace(
          either[language],
          named[language].replace('{side}', side[language]).replace('{other}', other[language]),
        ),
      step[language].replace(CHANGES_SIDES[language], ''),
    );
  return steps.map<Phrase>((step) => [told(step, 0), told(step, 1)]).filter(([, en]) => en);
}
