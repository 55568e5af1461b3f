import type { ExerciseDraft } from '@velmo/exercise-catalog/making';

/** What holds the body where a text speaks of it: any one of the items will do. */
const TOLD_KIT: readonly (readonly [text: RegExp, items: readonly string[]])[] = [
  // Whoever may also take the floor, a thigh or a ball needs nothing.
  [
    /\bbench(?:,| or) (?:on )?(?:the floor|ball|your thigh|couch)|\b(?:thighs?|ball|floor) or (?:on )?a bench\b|\bor rest your shoulders? on a bench\b/i,
    [],
  ],
  [/\bback-extension bench\b/i, ['roman_chair']],
  [/\bdecline bench\b/i, ['decline_bench']],
  [/\bincline bench\b/i, ['adjustable_bench']],
  [/\bbench or box\b|\bstable box\b/i, ['bench', 'plyo_box']],
  [/^(?:sit|put your hands)\b[^.]*\bbench\b/i, ['bench', 'chair']],
  [/\b(?:a|steady|the) bench\b/i, ['bench']],
  [/\bhang from a bar or support yourself\b/i, ['pullup_bar', 'dip_bars']],
  [/\bhold on from below\b/i, ['low_bar', 'suspension_trainer']],
  [/\bhang (?:from (?:the|a) bar|under the bar|with straight arms)\b/i, ['pullup_bar', 'gym_rings']],
];

/** Kit that can't hold anybody by itself. */
const LOOSE: ReadonlySet<string> = new Set([
  'bands',
  'barbell',
  'bodyweight',
  'cable',
  'dumbbells',
  'ez_bar',
  'kettlebell',
  'medicine_ball',
  'plates',
  'smith_machine',
]);

/** An imported exercise with the bench, box or bar that its text names and its source forgot. */
export function withToldKit(exercise: ExerciseDraft): ExerciseDraft {
  const { reviewStatus, instructions, equipmentAlternatives } = exercise;
  const text = instructions.en.join(' ');
  const items = TOLD_KIT.find(([words]) => words.test(text))?.[1] ?? [];
  const lacks = (kit: readonly string[]) => kit.every((item) => LOOSE.has(item));
  if (reviewStatus !== 'sourceImported' || items.length === 0 || !equipmentAlternatives.some(lacks)) {
    return exercise;
  }
  return {
    ...exercise,
    equipmentAlternatives: equipmentAlternatives.flatMap((kit) =>
      lacks(kit) ? items.map((item) => [...kit.filter((each) => each !== 'bodyweight'), item]) : [kit],
    ),
  };
}
