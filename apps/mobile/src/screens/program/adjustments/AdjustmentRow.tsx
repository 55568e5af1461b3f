/*
 * Shows one running change with its name, a line on how long it lasts and a button that ends it.
 * The row decides nothing about how the change is ended: onEnd comes from the list that draws it.
 */
import type { LocalizedText } from '@velmo/contracts';
import { spokenLabel } from '@velmo/localisation';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { useAppState } from '../../../store/app-context';
import { Button } from '../../../ui/controls/Button';
import { formatDate } from '../../../ui/dates';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useTheme } from '../../../ui/theme/use-theme';

export type AdjustmentRowProps = {
  readonly name: LocalizedText;
  /** Null for what goes on until it is ended. */
  readonly endsAtUtc: string | null;
  readonly onEnd: () => void;
};

/**
 * The prop is renamed to change because useDisplay also gives a name, the function that picks the
 * text in the current language.
 */
export function AdjustmentRow({ name: change, endsAtUtc, onEnd }: AdjustmentRowProps) {
  const { locale, name, text } = useDisplay();
  const filled = useFilledText();
  const { line } = useTheme();
  // Applies to the printed date alone. Whether the time is up is judged by comparing instants, so
  // the timezone has no part in it. A change whose end has passed but which is still listed gets a
  // line of its own, in place of an "Until" with a past date.
  const timezone = useAppState((state) => state.timezone);
  const end = text('وقّفه', 'End');
  return (
    <Row
      style={{ alignItems: 'flex-start', paddingBottom: 10, borderBottomWidth: 1, borderBottomColor: line }}
    >
      <View style={{ flex: 1, gap: 2 }}>
        <Label size={15} weight="semibold">
          {name(change)}
        </Label>
        <Label subtle size={13}>
          {endsAtUtc === null
            ? text('لحد ما تغيّر رأيك', 'Until you change your mind')
            : Date.parse(endsAtUtc) < Date.now()
              ? text('مدته خلصت، ولسه شغّال', "Its time is up, but it's still on")
              : filled('لحد {date}', 'Until {date}', { date: formatDate(endsAtUtc, locale, timezone) })}
        </Label>
      </View>
      <Button
        compact
        variant="ghost"
        icon="close"
        title={end}
        label={spokenLabel(`${end}: ${name(change)}`)}
        onPress={onEnd}
      />
    </Row>
  );
}
