/*
 * Lists the settings in groups and narrows them as the user types. The query and a few facts about
 * the user go through shownSettings, which gives back the groups to draw, the count of results and
 * whether a search is on. One task is made here and handed to each group card. A link can act on
 * the page in two ways: `section` scrolls to the group of that name once it has been laid out, and
 * `search=1` puts the focus in the search field.
 */
import { countMessage } from '@velmo/localisation';
import { useLocalSearchParams } from 'expo-router';
import { useEffect, useMemo, useRef, useState } from 'react';
import { type ScrollView, View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { shownSettings } from '../../domain/guide/settings/shown-settings';
import { useAppState } from '../../store/app-context';
import { services } from '../../store/services';
import { useAccountId } from '../../store/use-account-id';
import { useTask } from '../../ui/cloud/use-task';
import { EmptyState } from '../../ui/guide/EmptyState';
import { SearchField } from '../../ui/list/SearchField';
import { linkTo } from '../../ui/open-path';
import { DockedPage } from '../../ui/page/DockedPage';
import { track } from '../../ui/telemetry';
import { Label } from '../../ui/text/Label';
import { useFilledText } from '../../ui/text/use-filled-text';
import { SettingsGroupCard } from './SettingsGroupCard';

/** All that can be set, a group after the other. A link may open one of the groups, or the search. */
export function SettingsScreen() {
  const { locale } = useDisplay();
  // `section` is compared with the group names as it stands, so a name that matches no group
  // leaves the page at its top. `search` counts only when it is exactly "1".
  const { section, search } = useLocalSearchParams();
  const [query, setQuery] = useState('');
  const task = useTask();
  // Cut down to a boolean, so the memo below recomputes when the history goes from none to some or
  // back, not with each further scan. A missing history counts as none.
  const hasScans = useAppState(({ scanHistory }) => Boolean(scanHistory?.length));
  const isSignedIn = useAccountId() !== null;
  const { isSearching, count, groups } = useMemo(() => {
    const sendsCrashes = services.telemetryAvailable.crashReports;
    return shownSettings(query, { locale, hasScans, isSignedIn, sendsCrashes });
  }, [query, locale, hasScans, isSignedIn]);
  const { scroller, scrollTo } = useOpeningScroll();
  // Depends on the boolean and not on the query, so a search is tracked once when it begins, not
  // at each letter. Clearing the field and typing again counts as a new search.
  useEffect(() => {
    if (isSearching) track('ui_action', { control: 'settings_search', route: '/settings' });
  }, [isSearching]);
  return (
    <DockedPage
      scrollerRef={scroller}
      edges={['bottom', 'left', 'right']}
      gap={24}
      contentKey={isSearching ? 'found' : 'all'}
      header={<Search query={query} isOpened={search === '1'} onChange={setQuery} />}
    >
      {isSearching && (
        <Label subtle size={14} aria-live="polite">
          {countMessage('results', count, locale)}
        </Label>
      )}
      {count === 0 && <NothingFound query={query.trim()} onClear={() => setQuery('')} />}
      {groups.map(([group, entries]) => (
        <SettingsGroupCard
          key={group}
          group={group}
          entries={entries}
          hasFoot={!isSearching}
          task={task}
          onLayout={group === section ? ({ nativeEvent }) => scrollTo(nativeEvent.layout.y) : undefined}
        />
      ))}
    </DockedPage>
  );
}

/** Shows a part of the page when it opens, and leaves it to the user from then on. */
function useOpeningScroll() {
  const scroller = useRef<ScrollView>(null);
  // A ref and not state, since setting it must not draw the page again. A group reports its layout
  // anew whenever its place or size changes, and without this flag the page would jump back under
  // the user's finger.
  const isDone = useRef(false);
  // Stops 8 points above the group, and not above the top of the page: y = 300 scrolls to 292, y =
  // 5 to 0. The flag is set before the timer, so a second layout in the meantime starts no second
  // scroll.
  const scrollTo = (y: number) => {
    if (isDone.current) return;
    isDone.current = true;
    // What lies below isn't laid out yet.
    setTimeout(() => scroller.current?.scrollTo({ y: Math.max(0, y - 8), animated: false }));
  };
  return { scroller, scrollTo };
}

type SearchProps = {
  readonly query: string;
  readonly isOpened: boolean;
  readonly onChange: (query: string) => void;
};

function Search({ query, isOpened, onChange }: SearchProps) {
  const { text } = useDisplay();
  return (
    <View style={SEARCH}>
      <SearchField
        autoFocus={isOpened}
        label={text('دوّر في الإعدادات', 'Search settings')}
        placeholder={text('دوّر… مثلاً «رمضان»', 'Search… e.g. “Ramadan”')}
        value={query}
        onChange={onChange}
      />
    </View>
  );
}

const SEARCH = {
  alignSelf: 'center',
  width: '100%',
  maxWidth: 760,
  paddingHorizontal: 20,
  paddingBottom: 4,
} as const;

/** The coach may know what the search doesn't. */
function NothingFound({ query, onClear }: { readonly query: string; readonly onClear: () => void }) {
  const { text } = useDisplay();
  const filled = useFilledText();
  // The query is encoded for the link, so that a character such as & stays part of the prompt:
  // "rest & sets" becomes rest%20%26%20sets.
  return (
    <EmptyState
      mood="think"
      body={filled('قولّي «{query}» وأنا أظبطهولك.', "Tell me “{query}” and I'll set it for you.", { query })}
      primary={text('اسأل كيفو', 'Ask Kivo')}
      onPrimary={linkTo(`/coach?prompt=${encodeURIComponent(query)}`)}
      secondary={text('امسح البحث', 'Clear search')}
      onSecondary={onClear}
    />
  );
}
