/*
 * Turns the plain instructions of an edited exercise into parts that can be followed one by one.
 * Each language is cut into sentences; the first becomes the setup and the rest the steps, while
 * breathing and mistakes are chosen by id, movement, load and modality. The setup has to be
 * settled before the steps, which fall back on it when there are too few sentences.
 */
import type { LocalizedText } from '@velmo/contracts';
import type { ExerciseDraft, ExerciseModality, LocalizedLists } from '@velmo/exercise-catalog/making';
import { EXERCISE_MISTAKES } from './exercise-mistakes';
import { PATTERN_MISTAKES } from './pattern-mistakes';

/** Gives an edited exercise its setup, steps, breathing and mistakes; what its table wrote stays. */
export function withTechnique(row: ExerciseDraft): ExerciseDraft {
  // Rows with any other status, coachReviewed included, come back as the same object.
  if (row.reviewStatus !== 'editorialReviewed') return row;

  const { instructions } = row;
  const sentences = inBoth((language) => sentencesOf(instructions[language]));
  // Safety sentences are already gone here, so a text that is nothing but a warning has none left.
  // Its raw first line then serves as the setup, and empty instructions give an empty string.
  const setup = row.setup ?? inBoth((language) => sentences[language][0] ?? instructions[language][0] ?? '');
  const steps = row.steps ?? inBoth((language) => stepsOf(sentences[language], setup, language));
  return {
    ...row,
    setup,
    steps,
    breathing: row.breathing ?? breathingOf(row),
    mistakes: row.mistakes ?? mistakesOf(row),
  };
}

type Language = keyof LocalizedText;

/**
 * Calls make for each language separately, so the Arabic and English lists may differ in length.
 */
const inBoth = <T>(make: (language: Language) => T): { ar: T; en: T } => ({ ar: make('ar'), en: make('en') });

/**
 * The lookbehind leaves the mark with its sentence, and the blank it asks for keeps a number such
 * as 2.5 whole.
 */
const SENTENCE_BREAK = /(?<=[.!?؟])\s+/;

/** The closing sentence of most tables; the instructions keep it, the steps have no use for it. */
const SAFETY_SENTENCE = /new pain|وجع جديد|ألم جديد/;

function sentencesOf(lines: readonly string[]): string[] {
  return lines
    .flatMap((line) => line.split(SENTENCE_BREAK))
    .map((sentence) => sentence.trim())
    .filter((sentence) => sentence !== '' && !SAFETY_SENTENCE.test(sentence));
}

/**
 * A single sentence would leave no step after the setup, so the setup is repeated as the first
 * step and the default one completes the rep.
 */
function stepsOf(sentences: readonly string[], setup: LocalizedText, language: Language): readonly string[] {
  return sentences.length > 1 ? sentences.slice(1) : [setup[language], COMPLETE_THE_REP[language]];
}

const COMPLETE_THE_REP: LocalizedText = {
  ar: 'كمّل العدّة بتحكم، وارجع لوضع البداية من غير اندفاع. اختار مدى مريح تقدر تكرره.',
  en: 'Complete the rep under control and return without momentum. Use a comfortable, repeatable range.',
};

function breathingOf({ id, pattern, loadSemantics, modality }: ExerciseDraft): LocalizedText {
  // The words may stand anywhere in the id, but count only for a barbell load; a dumbbell clean
  // gets its advice by modality.
  const barbellLift = loadSemantics === 'barTotal' && /jerk|clean|snatch/.test(id);
  if (pattern === 'olympic_lift' || barbellLift) return BRACED_BREATHING;
  return STEADY_MODALITIES.has(modality) ? STEADY_BREATHING : EFFORT_BREATHING;
}

/**
 * A modality that isn't listed here gets the advice to breathe out with the effort.
 */
const STEADY_MODALITIES: ReadonlySet<ExerciseModality> = new Set([
  'cardio',
  'stability',
  'balance',
  'stretch',
  'mobility',
  'rehab',
]);

const BRACED_BREATHING: LocalizedText = {
  ar: 'خد نفس كبير وشد بطنك قبل كل عدّة، وطلّع النفس لما توصل فوق أو بعد ما تستقبل الوزن.',
  en: "Take a big breath and tighten your belly before each rep; breathe out at the top or once you've caught the weight.",
};

const STEADY_BREATHING: LocalizedText = {
  ar: 'اتنفس بإيقاع مريح، وما تكتمش نفسك.',
  en: "Keep breathing at a comfortable rhythm, and don't hold your breath.",
};

const EFFORT_BREATHING: LocalizedText = {
  ar: 'ما تكتمش نفسك؛ طلّع النفس مع المجهود وخد نفس مع الرجوع. لو جسمك مش ثابت مع التنفس، اختار شكل أسهل للتمرين.',
  en: "Keep breathing: out on the hard part, in on the way back. If you can't stay steady while you breathe, choose an easier version.",
};

function mistakesOf({ id, pattern, loadSemantics }: ExerciseDraft): LocalizedLists {
  // A horizontal push without added load is taken for a push-up, because the movement's own text
  // speaks of bouncing and lowering a weight.
  const pushUp = pattern === 'horizontal_push' && loadSemantics === 'bodyweightOnly';
  const mistake =
    EXERCISE_MISTAKES[id] ?? (pushUp ? PUSH_UP_MISTAKE : PATTERN_MISTAKES[pattern]) ?? ANY_MISTAKE;
  return { ar: [mistake.ar], en: [mistake.en] };
}

const PUSH_UP_MISTAKE: LocalizedText = {
  ar: 'حوضك ينزل أو يطلع لفوق، أو تفتح كوعك لبرا على الآخر.',
  en: 'Letting your hips drop or rise, or letting your elbows point straight out to the sides.',
};

/**
 * The last resort for movements without an entry in PATTERN_MISTAKES, such as olympic_lift, so
 * that mistakesOf has a text to give for them too.
 */
const ANY_MISTAKE: LocalizedText = {
  ar: 'استخدام مقاومة أعلى من قدرتك على التحكم، أو الاستمرار مع ألم، أو تقليد مدى حركة شخص تاني.',
  en: "Using more resistance than you can control, continuing through pain or forcing someone else's range of motion.",
};
