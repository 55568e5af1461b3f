/*
 * Lists the check-ins in a sheet, newest first, each with its day, the overall change if there is
 * one, and the muscles that lag. A tap only passes the id on: the parent selects the check-in and
 * closes the sheet.
 */
import { muscleText } from '@velmo/exercise-catalog';
import { useDisplay } from '../../display/display-context';
import { OVERALL_TEXT } from '../../domain/progress/physique/physique-texts';
import type { PhysiqueCheckRecord } from '../../state/records/physique';
import { useAppState } from '../../store/app-context';
import { RadioGroup } from '../../ui/controls/RadioGroup';
import { formatWithYear } from '../../ui/dates';
import { OptionRow } from '../../ui/page/OptionRow';
import { Sheet } from '../../ui/page/Sheet';

type HistorySheetProps = {
  readonly visible: boolean;
  /** Oldest first. */
  readonly checks: readonly PhysiqueCheckRecord[];
  readonly shownId: string | undefined;
  readonly onSelect: (id: string) => void;
  readonly onClose: () => void;
};

/** The earlier check-ins, to open one of them again. */
export function HistorySheet({ visible, checks, shownId, onSelect, onClose }: HistorySheetProps) {
  const { locale, name, text } = useDisplay();
  const timezone = useAppState((state) => state.timezone);
  const title = text('متابعاتك القديمة', 'Past check-ins');
  // The list is copied before it is turned round, because reverse() works in place and would
  // reorder the array that the parent still uses oldest first.
  return (
    <Sheet visible={visible} title={title} onClose={onClose}>
      <RadioGroup label={title}>
        {[...checks].reverse().map(({ id, date, result: { overallChange, lagging } }) => {
          const day = formatWithYear(date, locale, timezone);
          // With no lagging muscles the join gives an empty string, which is falsy, so the row
          // goes without a subtitle.
          const muscles = lagging.map(({ muscle }) => name(muscleText(muscle))).join(text('، ', ', '));
          return (
            <OptionRow
              key={id}
              title={overallChange ? `${day} • ${name(OVERALL_TEXT[overallChange])}` : day}
              subtitle={muscles ? `${text('محتاجة شغل: ', 'Needs work: ')}${muscles}` : undefined}
              selected={id === shownId}
              onPress={() => onSelect(id)}
            />
          );
        })}
      </RadioGroup>
    </Sheet>
  );
}
