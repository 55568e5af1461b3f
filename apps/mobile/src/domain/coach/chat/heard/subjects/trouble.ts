import { explainExercise } from '../../explain-exercise';
import { reasonIn, replaced } from '../../readers/exercise-trouble';
import { explained } from '../../readers/questions';
import { LEARNS_FROM_LOG } from '../../readers/strength-claims';
import { joinTexts, type Message } from '../../reading';
import { ASKS_WHICH } from '../../this-exercise';
import { type Done, wish } from '../wish';

const REASONS = { hard: 'tooHard', easy: 'tooEasy', bored: 'bored' } as const;

const LOAD = /heavy|weight|(?<!\p{L})(?:kgs?|kilos?)(?!\p{L})|تقيل|ثقيل|وزن|كيلو/u;
/** The next loads follow from what is logged. */
const BY_LOG: Done = { lines: [LEARNS_FROM_LOG], isAboutSession: true };

const asksWhich = (about: keyof typeof ASKS_WHICH): Done => ({
  kind: 'clarify',
  clarification: ASKS_WHICH[about],
});
const namedOrOpen = (exercises: readonly string[], { context }: Message): string | undefined =>
  exercises[0] ?? context.currentExerciseId;

/** An exercise that somebody doesn't get on with. */
export const TROUBLE = [
  wish({
    ids: Object.keys(REASONS),
    name: { ar: 'تمرين مش ماشي معاك', en: "an exercise that doesn't suit you" },
    uses: ['exercises', 'muscles', 'kit'],
    does({ exercises, muscles }, message, id) {
      // "Can't do legs today" isn't about the exercise that happens to be open.
      if (exercises.length === 0 && muscles.length > 0) return undefined;
      if (id !== 'bored' && LOAD.test(message.text)) return BY_LOG;
      const exerciseId = namedOrOpen(exercises, message);
      return exerciseId
        ? replaced(exerciseId, reasonIn(message.text) ?? REASONS[id as keyof typeof REASONS], message)
        : asksWhich('trouble');
    },
  }),
  wish({
    ids: ['whatweight'],
    name: { ar: 'تشيل وزن كام', en: 'how much to lift' },
    uses: ['exercises', 'muscles', 'kit', 'amount', 'change', 'when'],
    does: () => BY_LOG,
  }),
  wish({
    ids: ['whyexercise'],
    name: { ar: 'ليه التمرين ده', en: 'why you do an exercise' },
    uses: ['exercises', 'muscles', 'kit', 'amount'],
    does({ exercises, amount }, message) {
      // "Why is my squat only 90?"
      if (amount !== undefined) return BY_LOG;
      const exerciseId = namedOrOpen(exercises, message);
      const { profile, context } = message;
      return exerciseId
        ? explained(joinTexts(explainExercise(exerciseId, profile, context.plan ?? null)))
        : asksWhich('why');
    },
  }),
];
