/*
 * Lists the options of one exercise filter as radio rows, headed by a row that removes the choice.
 * It only reports what was pressed; the caller stores the choice and closes the sheet.
 */
import { useDisplay } from '../../../display/display-context';
import { EXERCISE_FILTERS, type FilterKey } from '../../../domain/training/exercises/exercise-filters';
import { RadioGroup } from '../../../ui/controls/RadioGroup';
import { OptionRow } from '../../../ui/page/OptionRow';
import { Sheet } from '../../../ui/page/Sheet';

export type FilterSheetProps = {
  readonly visible: boolean;
  readonly filter: FilterKey;
  /**
   * Undefined means that the filter is off, which selects the "All" row.
   */
  readonly chosen: string | undefined;
  /**
   * Also called when the pressed row is already selected, and with undefined for "All".
   */
  readonly onChoose: (id: string | undefined) => void;
  readonly onClose: () => void;
};

/** The choices of one filter. */
export function FilterSheet({ visible, filter, chosen, onChoose, onClose }: FilterSheetProps) {
  const { name, text } = useDisplay();
  // A key that isn't in the list falls back to NO_FILTER, so the sheet still renders, with "All"
  // as its only row.
  const { title, options } = EXERCISE_FILTERS.find(({ key }) => key === filter) ?? NO_FILTER;
  return (
    <Sheet visible={visible} title={name(title)} onClose={onClose}>
      <RadioGroup label={name(title)} style={{ gap: 0 }}>
        <OptionRow
          title={text('الكل', 'All')}
          selected={chosen === undefined}
          onPress={() => onChoose(undefined)}
        />
        {options.map(({ id, label }) => (
          <OptionRow key={id} title={name(label)} selected={id === chosen} onPress={() => onChoose(id)} />
        ))}
      </RadioGroup>
    </Sheet>
  );
}

const NO_FILTER = { title: { ar: '', en: '' }, options: [] };
