/*
 * Builds the texts of a lift from its Arabic and English pairs. The setup and steps are used
 * twice: on their own, and joined into one instruction list that ends with the shared warnings.
 * The caller decides on safety and carry, since a Technique holds neither.
 */
import type { LocalizedText } from '@velmo/contracts';
import type { ExerciseDraft } from '@velmo/exercise-catalog/making';
import { listsOf, type TextPair } from '../text-pairs';
import type { Technique } from './powerlifting-row';

type TechniqueTexts = Required<
  Pick<ExerciseDraft, 'setup' | 'steps' | 'instructions' | 'cues' | 'breathing' | 'mistakes'>
>;

const SAFETY: TextPair = [
  'حط حواجز الأمان على ارتفاع مناسب، أو خلّي حد يسندك في المجموعات التقيلة.',
  'Set the safety arms at a sensible height or use a spotter for heavy sets.',
];
const PAIN: TextPair = ['وقّف لو حسيت بألم حاد.', 'Stop for sharp pain.'];

const BRACE_BREATHING: LocalizedText = {
  ar: 'خد نفس عميق وشد بطنك قبل كل عدّة، وطلّع النفس بعد أصعب جزء.',
  en: 'Take a big breath and tighten your belly before each rep; breathe out after the hardest part.',
};
/**
 * The tests recognise carries by the opening words of the English text.
 */
const CARRY_BREATHING: LocalizedText = {
  ar: 'خلّي بطنك مشدودة وانت ماشي أو واقف، وخد أنفاس قصيرة بس.',
  en: 'Keep your belly tight while you walk or stand, and take only short breaths.',
};

/** The texts of a lift, with what every heavy lift must say. */
export function techniqueTexts(
  { setup, steps, cue, mistakes }: Technique,
  { safety, carry }: { readonly safety: boolean; readonly carry: boolean },
): TechniqueTexts {
  // PAIN closes the instructions of every lift, and SAFETY comes just before it when asked for:
  // three steps give six lines with it, five without.
  return {
    setup: textOf(setup),
    steps: listsOf(steps),
    instructions: listsOf([setup, ...steps, ...(safety ? [SAFETY] : []), PAIN]),
    cues: textOf(cue),
    breathing: carry ? CARRY_BREATHING : BRACE_BREATHING,
    mistakes: listsOf(mistakes),
  };
}

const textOf = ([ar, en]: TextPair): LocalizedText => ({ ar, en });
