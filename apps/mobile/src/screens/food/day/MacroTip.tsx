import { useDisplay } from '../../../display/display-context';
import { targetsForDay } from '../../../domain/nutrition/targets/planned-targets';
import { isStartingDay } from '../../../domain/nutrition/targets/starting-targets';
import { useAppState } from '../../../store/app-context';
import { InlineTip } from '../../../ui/guide/InlineTip';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useShownDay } from '../shown-day';

/** Whoever has logged so many has seen the bars fill. */
const NEWCOMERS_MEALS = 6;

/** What the three bars are, for who sees them for the first time. */
export function MacroTip() {
  const { locale, text } = useDisplay();
  const filled = useFilledText();
  const { day } = useShownDay();
  const proteinG = useAppState((state) => targetsForDay(state, day).proteinG);
  const protein = { protein: locale === 'en' ? String(proteinG) : proteinG };
  const goal = useAppState(({ nutritionBody }) => nutritionBody?.goal);
  const isStarting = useAppState((state) => isStartingDay(state, day));
  const isNew = useAppState(({ meals }) => meals.length < NEWCOMERS_MEALS);
  return (
    <InlineTip
      id="food.firstLog"
      when={isNew}
      title={text('البروتين', 'Protein')}
      body={
        isStarting
          ? text('أهم من الكارب والدهون لو بتتمرن.', 'matters more than carbs and fat when you train.')
          : goal === 'lose'
            ? filled(
                'أهم من الكارب والدهون: هدفك {protein} جم في اليوم عشان تحافظ على عضلك طول ما وزنك بينزل.',
                'matters more than carbs and fat: aim for {protein} g a day to keep your muscle while you lose weight.',
                protein,
              )
            : goal === 'maintain'
              ? filled(
                  'أهم من الكارب والدهون: هدفك {protein} جم في اليوم عشان تحافظ على عضلك.',
                  'matters more than carbs and fat: aim for {protein} g a day to keep your muscle.',
                  protein,
                )
              : filled(
                  'أهم من الكارب والدهون: هدفك {protein} جم بروتين في اليوم عشان تبني عضل.',
                  'matters more than carbs and fat: aim for {protein} g a day to build muscle.',
                  protein,
                )
      }
      why={{ id: 'macros', label: text('والباقي؟', 'And the others?') }}
    />
  );
}
