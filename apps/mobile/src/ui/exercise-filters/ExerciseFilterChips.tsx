/*
 * Shows one strip of chips for each entry of EXERCISE_FILTERS and, once a filter is set, a chip
 * that clears them all. The choice belongs to the parent: a tap goes from the strip through
 * withFilter, which works out the next filters, to onChange, and the chips change only when the
 * parent passes the new value back.
 */
import type { LocalizedText } from '@velmo/contracts';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import {
  EXERCISE_FILTERS,
  type ExerciseFilters,
  type FilterOption,
  hasFilters,
  withFilter,
} from '../../domain/training/exercises/exercise-filters';
import { Chip } from '../controls/Chip';
import { Row } from '../layout/Row';
import { Strip } from '../list/Strip';
import { Label } from '../text/Label';
import { useTheme } from '../theme/use-theme';

export type ExerciseFilterChipsProps = {
  readonly value: ExerciseFilters;
  /**
   * Gets the whole set of filters, not just the changed one; clearing passes an empty object.
   */
  readonly onChange: (filters: ExerciseFilters) => void;
};

/** Narrows a search for exercises, in a sheet. */
export function ExerciseFilterChips({ value, onChange }: ExerciseFilterChipsProps) {
  const { text } = useDisplay();
  return (
    <View style={{ gap: 12 }}>
      {EXERCISE_FILTERS.map(({ key, title, options }) => (
        <FilterStrip
          key={key}
          title={key === 'equipment' ? EQUIPMENT_TITLE : title}
          options={options}
          chosen={value[key]}
          onChoose={(id) => onChange(withFilter(value, key, id))}
        />
      ))}
      {hasFilters(value) && (
        <Row>
          <Chip icon="close" title={text('امسح الفلاتر', 'Clear filters')} onPress={() => onChange({})} />
        </Row>
      )}
    </View>
  );
}

/** Here one looks for a single exercise, and so for a single piece of equipment. */
const EQUIPMENT_TITLE: LocalizedText = { ar: 'الأداة', en: 'Equipment' };

type FilterStripProps = {
  readonly title: LocalizedText;
  readonly options: readonly FilterOption[];
  readonly chosen: string | undefined;
  /**
   * Undefined means that the line no longer narrows the search.
   */
  readonly onChoose: (id: string | undefined) => void;
};

/** Another tap on what is chosen lets go of it. */
function FilterStrip({ title, options, chosen, onChoose }: FilterStripProps) {
  const { name } = useDisplay();
  const { surface } = useTheme();
  // The Strip is told the position of the chosen chip, not its id. With nothing chosen, or an id
  // that is not among the options, findIndex gives -1, which is passed on as undefined.
  const place = options.findIndex(({ id }) => id === chosen);
  return (
    <View style={{ gap: 6 }}>
      <Label subtle size={13}>
        {name(title)}
      </Label>
      <Strip bleed={20} ground={surface} label={name(title)} chosen={place < 0 ? undefined : place}>
        {options.map(({ id, label }) => (
          <Chip
            key={id}
            title={name(label)}
            selected={id === chosen}
            onPress={() => onChoose(id === chosen ? undefined : id)}
          />
        ))}
      </Strip>
    </View>
  );
}
