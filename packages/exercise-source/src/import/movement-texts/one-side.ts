import type { Phrase } from './phrases';

/** "Split squat left" is one half of what "Split squat" does on both sides. */
const HALF = /\b(left|right)\b/;

/** How a text for both sides goes over to the other one. */
const CHANGES_SIDES = [
  /،? و(?:بعد ٨ عدّات )?بدّل (?:الناحية|رجلك)(?: لما تخلّص)?(?=\.)|^خلّص عدّاتك وبدّل رجلك\.$| كرر على الناحية التانية\./,
  /, (?:and|then) change (?:legs|sides)(?: after eight reps| when you finish)?(?=\.)|^Finish your reps, then change legs\.$| Repeat to the other side\./,
] as const;

const ONLY: Readonly<Record<string, Phrase>> = {
  left: ['التمرين ده للناحية الشمال بس.', 'This exercise is for your left side only.'],
  right: ['التمرين ده للناحية اليمين بس.', 'This exercise is for your right side only.'],
};

/** The steps of one half end with its side, not with a change to the other, which is an exercise of its own. */
export function forOneSide(name: string, steps: readonly Phrase[]): readonly Phrase[] {
  const only = ONLY[HALF.exec(name)?.[1] ?? ''];
  if (!only || !steps.some(([, en]) => CHANGES_SIDES[1].test(en))) return steps;
  const kept = steps.map<Phrase>(([ar, en]) => [
    ar.replace(CHANGES_SIDES[0], ''),
    en.replace(CHANGES_SIDES[1], ''),
  ]);
  return [...kept.filter(([, en]) => en), only];
}
