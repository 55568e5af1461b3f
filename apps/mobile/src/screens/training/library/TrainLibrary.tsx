/*
 * Connects the search field, switches and filter chips to useLibrary and lists the exercises that
 * it finds. Each control calls the hook, which works out the matches again and returns the first
 * rows of them. The only state kept here is which filter sheet was opened last and whether it is
 * open. A choice made there goes through withFilter and narrow back into the hook.
 */
import { countedText } from '@velmo/training-engine';
import { useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { EMPTY_STATES } from '../../../domain/guide/empty-states';
import {
  EXERCISE_FILTERS,
  type FilterKey,
  hasFilters,
  withFilter,
} from '../../../domain/training/exercises/exercise-filters';
import { useAppState } from '../../../store/app-context';
import { Button } from '../../../ui/controls/Button';
import { TextLink } from '../../../ui/controls/TextLink';
import { EmptyState } from '../../../ui/guide/EmptyState';
import { InlineTip } from '../../../ui/guide/InlineTip';
import { Row } from '../../../ui/layout/Row';
import { SearchField } from '../../../ui/list/SearchField';
import { ExerciseRow } from '../../../ui/plan/ExerciseRow';
import { Label } from '../../../ui/text/Label';
import { DropChip } from './DropChip';
import { FilterSheet } from './FilterSheet';
import { ToggleChip } from './ToggleChip';
import { useLibrary } from './use-library';

/** Every exercise of the app, to be found by name, muscle or equipment. */
export function TrainLibrary() {
  const { locale, name, text } = useDisplay();
  // Needs the setting to be exactly true, so a missing region counts as off. An English interface
  // never gets the extra line, and a row whose two names are equal goes without it too.
  const showsEnglish = useAppState(
    ({ region }) => locale !== 'en' && region?.englishExerciseSubtitles === true,
  );
  // The count uses all matches in found, while rows holds just those on screen. With 57 matches
  // the list shows 20, then 40, then 57, after which showMore is undefined and its button goes.
  // Searching, flipping a switch or narrowing returns to 20. clearAll resets filters and switches
  // but keeps the typed query, and isNarrowed ignores the query, so a search without either offers
  // no clear action.
  const { query, search, switches, flip, filters, narrow, isNarrowed, clearAll, found, rows, showMore } =
    useLibrary();
  // Closing keeps the filter key and changes only isOpen. The sheet therefore stays mounted with
  // its title and options while it is being hidden, and it is undefined only before the first
  // opening.
  const [sheet, setSheet] = useState<{ readonly filter: FilterKey; readonly isOpen: boolean }>();
  const close = () => setSheet((last) => last && { ...last, isOpen: false });
  // Two controls share this text but do different work: the link beside the count empties the chip
  // filters alone, while the button in the empty state also turns off the switches.
  const clearText = text('امسح الفلاتر', 'Clear filters');
  // Pairs each filter with its chosen option. A filter without a choice, or with an id that its
  // options don't contain, has no option here, so its chip shows the title alone and the summary
  // leaves it out.
  const chosen = EXERCISE_FILTERS.map((filter) => ({
    ...filter,
    option: filter.options.find(({ id }) => id === filters[filter.key]),
  }));
  const count = countedText(found.length, 'exercises');
  // The empty arrays vanish in flatMap, so only chosen options follow the count. One choice gives
  // two parts with one bullet between them, and no choice gives the count alone.
  const summary = [
    text(count.ar, count.en),
    ...chosen.flatMap(({ option }) => (option ? name(option.label) : [])),
  ];
  return (
    <View style={{ gap: 12 }}>
      <SearchField
        label={text('دوّر في المكتبة', 'Search the library')}
        placeholder={text('دوّر على: بنش، سكوات…', 'Search: bench, squat…')}
        value={query}
        onChange={search}
      />
      <Row wrap>
        <ToggleChip
          icon="image"
          title={text('التمارين المصوّرة بس', 'Only with pictures')}
          on={switches.isPictured}
          onPress={() => flip('isPictured')}
        />
        <ToggleChip
          title={text('تمارين راجعنا شرحها', 'Instructions checked')}
          on={switches.isCore}
          onPress={() => flip('isCore')}
        />
        <ToggleChip
          icon="construct"
          title={text('بأجهزتي بس', 'My equipment only')}
          on={switches.isMine}
          onPress={() => flip('isMine')}
        />
      </Row>
      <Row wrap>
        {chosen.map(({ key, title, option }) => (
          <DropChip
            key={key}
            title={name(title)}
            value={option && name(option.label)}
            onPress={() => setSheet({ filter: key, isOpen: true })}
          />
        ))}
      </Row>
      <InlineTip
        id="library.core"
        body={text(
          'في الأول بتشوف بس التمارين اللي راجعنا شرحها بالعربي. شيل «تمارين راجعنا شرحها» عشان تشوف المكتبة كلها.',
          "At first you see only the exercises whose instructions we've checked. Turn off “Instructions checked” to see the whole library.",
        )}
      />
      <Row style={{ justifyContent: 'space-between', minHeight: 48 }}>
        <Label subtle size={14} role="status" aria-live="polite" style={{ flex: 1 }}>
          {summary.join(' • ')}
        </Label>
        {hasFilters(filters) && (
          <TextLink role="button" size={14} title={clearText} onPress={() => narrow({})} />
        )}
      </Row>
      {found.length === 0 && (
        <EmptyState
          copy={EMPTY_STATES.exerciseSearch}
          icon="search"
          body={text(
            'مفيش نتايج. جرّب كلمة أقصر أو شيل فلتر.',
            'No matches. Try a shorter word or remove a filter.',
          )}
          primary={clearText}
          onPrimary={isNarrowed ? clearAll : undefined}
        />
      )}
      {rows.map(({ id, name: pair }) => (
        <ExerciseRow
          key={id}
          exerciseId={id}
          title={text(pair.ar, pair.en)}
          subtitle={showsEnglish && pair.en !== pair.ar ? pair.en : undefined}
          isSubtitleName
        />
      ))}
      {showMore && <Button secondary title={text('اعرض أكتر', 'Show more')} onPress={showMore} />}
      <Label subtle center size={12}>
        {text(
          'دوّر بالاسم العربي أو الإنجليزي، أو بالعضلة أو الجهاز.',
          'Search by Arabic or English name, muscle, or equipment.',
        )}
      </Label>
      {sheet && (
        <FilterSheet
          visible={sheet.isOpen}
          filter={sheet.filter}
          chosen={filters[sheet.filter]}
          onChoose={(id) => {
            // Builds the new filters from those of this render and changes just the open sheet's
            // key. The "All" row passes undefined as the id. FilterSheet doesn't close itself, so
            // the call to close has to follow.
            narrow(withFilter(filters, sheet.filter, id));
            close();
          }}
          onClose={close}
        />
      )}
    </View>
  );
}
