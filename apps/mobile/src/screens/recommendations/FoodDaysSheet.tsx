/*
 * Lists recent days of the food log in a sheet, where the user confirms which are complete. The
 * sheet keeps no state: each day comes in with its totals and its confirmation, a press reports
 * the new value to the caller, and the change shows once new days are passed in.
 */
import { number } from '@velmo/localisation';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import type { NutritionDay } from '../../domain/coach/cards/nutrition-days';
import { Chip } from '../../ui/controls/Chip';
import { formatDayOnly } from '../../ui/dates';
import { Row } from '../../ui/layout/Row';
import { Sheet } from '../../ui/page/Sheet';
import { Label } from '../../ui/text/Label';
import { useFilledText } from '../../ui/text/use-filled-text';
import { useTheme } from '../../ui/theme/use-theme';

export type FoodDaysSheetProps = {
  readonly visible: boolean;
  /** Yesterday first. */
  readonly days: readonly NutritionDay[];
  /**
   * Gets the day's own key and the value it should now have, not a signal to flip it.
   */
  readonly onConfirm: (day: string, isComplete: boolean) => void;
  readonly onClose: () => void;
};

/** Lets the user say of which days all food is logged. */
export function FoodDaysSheet({ visible, days, onConfirm, onClose }: FoodDaysSheetProps) {
  const { text } = useDisplay();
  return (
    <Sheet
      visible={visible}
      title={text('راجع سجل أكلك في آخر ٧ أيام', 'Check your food log for the last 7 days')}
      onClose={onClose}
    >
      <Label subtle size={14}>
        {text(
          'أكّد بس الأيام اللي سجّلت فيها كل الوجبات والمشروبات والزيوت والسناكس. لو عدّلت في يوم، أكّده تاني. النهارده لسه مش محسوب.',
          "Confirm a day only when all its meals, drinks, oil and snacks are logged. If you change a day, confirm it again. Today doesn't count yet.",
        )}
      </Label>
      {days.map((day) => (
        <FoodDay key={day.day} day={day} onConfirm={onConfirm} />
      ))}
    </Sheet>
  );
}

/**
 * One day and the callback, passed on unchanged, since the row itself supplies the key of its day.
 */
type FoodDayProps = Pick<FoodDaysSheetProps, 'onConfirm'> & { readonly day: NutritionDay };

/**
 * A day without entries shows neither totals nor a chip, only a line saying that it isn't counted,
 * so it can't be confirmed here.
 */
function FoodDay({ day, onConfirm }: FoodDayProps) {
  const { locale, text } = useDisplay();
  const filled = useFilledText();
  const { line } = useTheme();
  // The chip is a toggle built on this flag: pressing a confirmed day sends false and takes the
  // confirmation back, and pressing an open one sends true. Its icon, title and selected state all
  // follow the same flag, so they can't disagree.
  const { entries, energyKcal, proteinG, completeDayConfirmed: isComplete } = day;
  return (
    <View style={{ gap: 8, paddingTop: 12, borderTopWidth: 1, borderTopColor: line }}>
      <Row style={{ justifyContent: 'space-between' }}>
        <Label bold>{formatDayOnly(day.day, locale)}</Label>
        {entries > 0 && (
          <Label subtle size={13}>
            {filled('أصناف مسجّلة: {n}', 'Entries: {n}', { n: entries })}
          </Label>
        )}
      </Row>
      {entries > 0 && (
        <Label size={14}>
          {filled('{energy} سعرة • {protein} جم بروتين', '{energy} kcal • {protein} g protein', {
            energy: number(energyKcal, locale),
            protein: number(proteinG, locale),
          })}
        </Label>
      )}
      {entries > 0 ? (
        <Row>
          <Chip
            icon={isComplete ? 'checkmark-circle' : 'ellipse-outline'}
            title={
              isComplete
                ? text('أكّدت إن اليوم كامل', 'Confirmed as fully logged')
                : text('أكل اليوم كله اتسجّل', 'All food for this day is logged')
            }
            selected={isComplete}
            onPress={() => onConfirm(day.day, !isComplete)}
          />
        </Row>
      ) : (
        <Label subtle size={13}>
          {text('مفيش حاجة متسجّلة، فمش بنحسب اليوم ده.', "Nothing logged, so we don't count this day.")}
        </Label>
      )}
    </View>
  );
}
