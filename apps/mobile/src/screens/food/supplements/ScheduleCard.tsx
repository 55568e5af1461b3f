/*
 * Shows one scheduled supplement with its frequency, contents and a warning for a high dose, and
 * lets the user remove it. The schedule holds an id, so the product's name and nutrients are
 * looked up in the state. Removal saves first and then passes a message with an undo step to the
 * parent through onTell.
 */
import type { SupplementSchedule } from '@velmo/contracts';
import { number } from '@velmo/localisation';
import { findSupplement } from '@velmo/nutrition';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import {
  doseWarnings,
  frequencyOf,
  withoutSchedule,
  withScheduleBack,
} from '../../../domain/nutrition/supplements/supplements';
import { useAppActions, useAppState } from '../../../store/app-context';
import { IconButton } from '../../../ui/controls/IconButton';
import { QuietPill } from '../../../ui/controls/QuietPill';
import { Section } from '../../../ui/controls/Section';
import { foodName } from '../../../ui/food/food-name';
import { NUTRIENT_INFO, type NutrientKey, unitLabel } from '../../../ui/food/nutrients';
import { Icon } from '../../../ui/icon/Icon';
import { Row } from '../../../ui/layout/Row';
import { isSaved } from '../../../ui/plan/is-saved';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useTheme } from '../../../ui/theme/use-theme';
import type { Told } from '../use-told';
import { useFrequencyNames } from './use-frequency-names';

export type ScheduleCardProps = {
  readonly schedule: SupplementSchedule;
  /**
   * The message must live in the parent, because this card leaves the list as soon as its schedule
   * is removed.
   */
  readonly onTell: (told: Told) => void;
};

/** A supplement that the user takes: how often, what is in it, and whether it is too much. */
export function ScheduleCard({ schedule, onTell }: ScheduleCardProps) {
  const { locale, name, text } = useDisplay();
  const { error, muted } = useTheme();
  const { update } = useAppActions();
  const filled = useFilledText();
  const frequencies = useFrequencyNames();
  // Custom products are passed to the lookup so that one copied from a label can be found too. The
  // result may be missing, which the contents and the title below allow for.
  const product = useAppState(({ customSupplements }) =>
    findSupplement(schedule.supplementId, customSupplements),
  );
  // The selector returns a plain boolean, so the new timestamp made on each run doesn't itself
  // count as a changed value.
  const isHigh = useAppState((state) => doseWarnings(state, schedule, new Date().toISOString()).length > 0);
  // A nutrient without display info or without an amount yields an empty array, which flatMap
  // drops. The contents can thus be shorter than perUnit, and the line isn't rendered when nothing
  // is left. The amounts are those of one unit, not of the whole dose.
  const contents = Object.entries(product?.perUnit ?? {}).flatMap(([key, amount]) => {
    const info = NUTRIENT_INFO[key as NutrientKey];
    return info && amount !== undefined
      ? [`${name(info)} ${number(amount, locale, 2)} ${unitLabel(info.unit, locale)}`]
      : [];
  });
  // Without a product the raw id stands in as the title, so the schedule can still be seen and
  // removed.
  const title = product ? foodName(product, locale) : schedule.supplementId;
  // The name is taken from this render, so the message can still show it once the card is gone.
  const remove = async () => {
    // If the save fails, no message appears, as it would claim a removal and offer to undo
    // something that didn't happen.
    if (!(await isSaved(update((state) => withoutSchedule(state, schedule))))) return;
    onTell({
      message: filled('شلنا: {name}', 'Removed: {name}', { name: title }),
      undoLabel: text('تراجع عن الحذف', 'Put it back'),
      // Works on the state at the time of the undo, and puts back the very schedule kept in this
      // closure. Changes made in between are not rolled back.
      undo: (state) => withScheduleBack(state, schedule),
    });
  };
  return (
    <Section style={{ gap: 8, paddingVertical: 12 }}>
      <Row style={{ gap: 8 }}>
        <Label weight="semibold" style={{ flex: 1 }}>
          {title}
        </Label>
        <View>
          <QuietPill small title={frequencies[frequencyOf(schedule)]} />
        </View>
        <IconButton
          name="trash-outline"
          size={20}
          color={muted}
          label={text('شيل', 'Remove')}
          onPress={remove}
        />
      </Row>
      {contents.length > 0 && (
        <Label subtle size={13}>
          {contents.join(' · ')}
        </Label>
      )}
      {isHigh && (
        <Row style={{ alignItems: 'flex-start', gap: 8 }}>
          <Icon name="warning" size={18} color={error} />
          <Label size={14} color={error} style={{ flex: 1 }}>
            {text(
              'الجرعة دي عالية لو بتاخدها كل يوم لفترة طويلة. ما تاخدهاش غير بمتابعة دكتور.',
              "This is a high dose to take every day for a long time. Take it only under a doctor's care.",
            )}
          </Label>
        </Row>
      )}
    </Section>
  );
}
