/*
 * Tells the user what follows from the reason they gave for a swap, and what to do when no
 * alternative is found. The reason picks the text; for those that take an exercise out of later
 * plans, the state also says for how long and which other exercises go with it. Nothing here
 * changes the plan: the texts describe what the swap code does, so the two have to stay in step.
 */
import { exerciseById } from '@velmo/exercise-catalog';
import { countMessage } from '@velmo/localisation';
import { textList } from '@velmo/training-engine';
import { useDisplay } from '../../../display/display-context';
import type { REST_WEEKS } from '../../../domain/training/program/adjustment-changes';
import { alsoOut, weeksOut } from '../../../domain/workout/live/replace-exercise';
import type { SwapReason } from '../../../domain/workout/live/swap-reasons';
import { useAppState } from '../../../store/app-context';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { accentInk } from '../../../ui/theme/edges';
import { useTheme } from '../../../ui/theme/use-theme';
import { useNow } from '../../../ui/use-now';

/**
 * Undefined when no reason was given: SwapNote then draws nothing, while NothingToSwap falls back
 * to its general text.
 */
type WhySwap = {
  readonly reason: SwapReason | undefined;
  /** Whether a lighter load is there for what is too hard, or a heavier one for what is too easy. */
  readonly hasOtherLoad: boolean;
};

/**
 * With forGood set no number of weeks is looked up, and the note says that the exercise stays out
 * permanently.
 */
type Gone = { readonly exerciseId: string; readonly forGood: boolean };

/** What comes of a reason to swap an exercise. */
export function SwapNote({ reason, hasOtherLoad, exerciseId, forGood }: WhySwap & Gone) {
  const { text } = useDisplay();
  const accent = accentInk(useTheme());
  switch (reason) {
    case 'busy':
      return (
        <Label subtle size={13}>
          {text('البديل ده لتمرين النهارده بس.', 'The swap is for this workout only.')}
        </Label>
      );
    case 'floor':
      return (
        <Label subtle size={13}>
          {text(
            'من هنا ورايح مفيش تمارين على الأرض. تمارين العناية بتتعمل على السرير. تقدر تغيّر ده من «وضع العناية».',
            "From now on you won't get exercises on the floor; you do your care exercises on a bed. You can change that under “Care mode”.",
          )}
        </Label>
      );
    // These four are passed on together because OutOfPlans takes only reasons that are keys of
    // REST_WEEKS; the compiler refuses one that has no rest period there.
    case 'tooHard':
    case 'tooEasy':
    case 'bored':
    case 'dislike':
      return <OutOfPlans {...{ reason, hasOtherLoad, exerciseId, forGood }} />;
    case 'pain':
      return (
        <Label size={14} color={accent}>
          {text(
            'بنعرض البدايل الأخف على جسمك بس. لو لسه بيوجعك، وقّف.',
            'We only offer exercises that are gentler on your body. If it still hurts, stop.',
          )}
        </Label>
      );
    default:
      return null;
  }
}

/**
 * Builds one paragraph from up to three parts: a hint to change the weight instead, how long the
 * exercise stays out, and what goes out with it. The spaces between them are inside the template
 * strings, after the hint and before the last part, so a part that is missing leaves no double
 * space.
 */
function OutOfPlans({
  reason,
  hasOtherLoad,
  exerciseId,
  forGood,
}: WhySwap & Gone & { readonly reason: keyof typeof REST_WEEKS }) {
  const { locale, name, text } = useDisplay();
  const filled = useFilledText();
  const now = useNow();
  // The ids are joined because a string compares by value, whereas a new array would look changed
  // whenever the selector ran. This relies on ids without spaces. For reasons other than tooHard
  // the list stays empty.
  const others = useAppState((state) =>
    reason === 'tooHard' ? alsoOut(state, exerciseId, now).join(' ') : '',
  );
  // Empty is handled apart, since ''.split(' ') gives [''] and not an empty list. Ids that the
  // catalogue doesn't know are dropped.
  const names = others === '' ? [] : others.split(' ').flatMap((id) => exerciseById(id)?.name ?? []);
  // Null stands for good from here on; a number is the count of weeks that the text names.
  const weeks = useAppState((state) => (forGood ? null : weeksOut(state, exerciseId, reason)));
  // A count of 4 goes through countMessage into {weeks}, so the plural follows the language. Where
  // weeks is null and the reason is tooEasy, the JSX below uses its own sentence instead, about
  // going on with harder exercises.
  const out =
    weeks === null
      ? text('مش هنحط التمرين ده في خطتك تاني.', 'This exercise stays out of your plan for good.')
      : filled('هنشيل التمرين ده من خطتك {weeks}.', 'This exercise stays out of your plan for {weeks}.', {
          weeks: countMessage('weeks', weeks, locale),
        });
  return (
    <Label subtle size={13}>
      {hasOtherLoad &&
        reason === 'tooHard' &&
        `${text('المشكلة في الوزن بس؟ خفّفه في المجموعة من غير تبديل.', 'Is it just too heavy? Lower the weight in the set instead.')} `}
      {hasOtherLoad &&
        reason === 'tooEasy' &&
        `${text('الوزن بس اللي خفيف؟ زوّده في المجموعة من غير تبديل.', 'Is it just too light? Add weight in the set instead.')} `}
      {weeks === null && reason === 'tooEasy'
        ? text(
            'هنشيل التمرين ده من خطتك، وتكمّل بالأصعب.',
            'This exercise leaves your plan, and you go on with harder ones.',
          )
        : out}
      {names.length > 0 &&
        ` ${filled(
          'ومعاه اللي في صعوبته أو أصعب: {names}.',
          'So does what is as hard for you or harder: {names}.',
          {
            names: name(textList(names)),
          },
        )}`}
    </Label>
  );
}

/** What to do where no other exercise suits the reason. */
export function NothingToSwap({ reason, hasOtherLoad }: WhySwap) {
  const { text } = useDisplay();
  // For tooHard and tooEasy the advice depends on hasOtherLoad: weight is mentioned only where
  // another load is there to take, and otherwise it is reps or time. Reasons without a case of
  // their own, such as busy or bored, and no reason at all share the last text.
  switch (reason) {
    case 'tooHard':
      return (
        <Label subtle size={14}>
          {hasOtherLoad
            ? text(
                'مفيش بديل أسهل هنا. خفّف الوزن أو قلّل العدّات.',
                'No easier exercise fits. Use less weight, or do fewer reps.',
              )
            : text(
                'مفيش بديل أسهل هنا. قلّل العدّات أو الوقت.',
                'No easier exercise fits. Reduce the reps or the time.',
              )}
        </Label>
      );
    case 'tooEasy':
      return (
        <Label subtle size={14}>
          {hasOtherLoad
            ? text(
                'مفيش هنا حاجة أصعب. زوّد الوزن أو العدّات.',
                'No harder exercise fits. Add weight, or do more reps.',
              )
            : text('مفيش بديل أصعب هنا. زوّد العدّات أو الوقت.', 'No harder exercise fits. Add reps or time.')}
        </Label>
      );
    // Advises leaving the exercise out, not doing it with less weight or fewer reps as for
    // tooHard, because the user has said that it hurts.
    case 'pain':
      return (
        <Label subtle size={14}>
          {text(
            'مفيش بديل هنا أخف على المكان اللي بيوجعك. تخطّى التمرين ده.',
            'No other exercise is gentler on the part that hurts. Leave this one out.',
          )}
        </Label>
      );
    default:
      return (
        <Label subtle size={14}>
          {text('مفيش بديل يناسبك هنا دلوقتي.', 'No other exercise suits you right now.')}
        </Label>
      );
  }
}
