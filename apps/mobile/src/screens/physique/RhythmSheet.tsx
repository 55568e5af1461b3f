/*
 * Lets the user pick the number of weeks between check-ins and turn reminders on or off. Both
 * controls show what the app state holds and write straight back to it, so there is no draft to
 * confirm or throw away. A choice leaves the sheet open; closing it is left to the sheet and its
 * parent.
 */
import { countMessage } from '@velmo/localisation';
import { useDisplay } from '../../display/display-context';
import { withPhysiqueSettings } from '../../domain/progress/physique/physique-changes';
import { PHYSIQUE_EVERY_WEEKS, physiqueSettings } from '../../domain/progress/physique/physique-checks';
import { useAppActions, useAppState } from '../../store/app-context';
import { OptionChip } from '../../ui/controls/OptionChip';
import { RadioGroup } from '../../ui/controls/RadioGroup';
import { ToggleRow } from '../../ui/controls/ToggleRow';
import { Row } from '../../ui/layout/Row';
import { Sheet } from '../../ui/page/Sheet';
import { isSaved } from '../../ui/plan/is-saved';
import { useFilledText } from '../../ui/text/use-filled-text';

type RhythmSheetProps = { readonly visible: boolean; readonly onClose: () => void };

/** How often photos are due, and whether the app says so. */
export function RhythmSheet({ visible, onClose }: RhythmSheetProps) {
  const { locale, text } = useDisplay();
  const filled = useFilledText();
  const { update } = useAppActions();
  const everyWeeks = useAppState((state) => physiqueSettings(state).everyWeeks);
  const hasReminders = useAppState((state) => physiqueSettings(state).reminders);
  const title = text('كل قد إيه؟', 'How often?');
  // Each control passes just the setting it changes, such as { everyWeeks: 4 } or { reminders:
  // false }, and withPhysiqueSettings works it into the current state. The parameter type is taken
  // from that function, so the two can't drift apart.
  const change = (settings: Parameters<typeof withPhysiqueSettings>[1]) =>
    isSaved(update((state) => withPhysiqueSettings(state, settings)));
  // The chips come from PHYSIQUE_EVERY_WEEKS, and one is marked only if it equals the stored
  // number, so a stored value outside that list would leave them all unmarked.
  return (
    <Sheet visible={visible} title={title} onClose={onClose}>
      <RadioGroup label={title}>
        <Row wrap>
          {PHYSIQUE_EVERY_WEEKS.map((weeks) => (
            <OptionChip
              key={weeks}
              title={filled('كل {weeks}', 'Every {weeks}', { weeks: countMessage('weeks', weeks, locale) })}
              selected={weeks === everyWeeks}
              onPress={() => change({ everyWeeks: weeks })}
            />
          ))}
        </Row>
      </RadioGroup>
      <ToggleRow
        title={text(
          'فكّرني أتصوّر في ميعاد المتابعة ولما قوتي تزيد',
          "Remind me to take photos when they're due and when I get stronger",
        )}
        value={hasReminders}
        onValueChange={(reminders) => change({ reminders })}
      />
    </Sheet>
  );
}
