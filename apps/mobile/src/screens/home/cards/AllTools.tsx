/*
 * Shows the tools of the catalog in titled groups, narrows them by a search field and opens the
 * one pressed. The query is held in AllTools: a change in the field sets it, visibleTools works
 * out the groups again from the state and the query, and Group and Tool draw what they are handed.
 * What a press does is also decided at the top and passed down as openerOf, so the tiles know
 * nothing of the tour. The column count is worked out once for all groups, so their tiles line up
 * with each other.
 */
import { spokenLabel } from '@velmo/localisation';
import { useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { TOOL_GROUPS, type ToolEntry, type ToolGroup } from '../../../domain/guide/tool-catalog';
import { visibleTools } from '../../../domain/guide/visible-tools';
import type { AppState } from '../../../state/app-state';
import { useAppState } from '../../../store/app-context';
import { Pressable } from '../../../ui/controls/Pressable';
import { Icon } from '../../../ui/icon/Icon';
import type { IconName } from '../../../ui/icon/mirrored-icon';
import { Row } from '../../../ui/layout/Row';
import { SearchField } from '../../../ui/list/SearchField';
import { linkTo } from '../../../ui/open-path';
import { useAccountNote } from '../../../ui/plan/use-account-note';
import { trackControl } from '../../../ui/telemetry';
import { Label } from '../../../ui/text/Label';
import { textSize } from '../../../ui/theme/sizes';
import { useTheme } from '../../../ui/theme/use-theme';

/** Every screen of the app by its name. */
export function AllTools({ onTour }: { readonly onTour: () => void }) {
  const { text } = useDisplay();
  const { primary } = useTheme();
  const [query, setQuery] = useState('');
  // visibleTools takes the state as a whole, so there is no smaller part to select here.
  const state = useAppState(whole);
  const { width } = useWindowDimensions();
  // A phone has room for one of them.
  const examples =
    width < ROOM_FOR_TWO
      ? text('دوّر على أداة، زي «الطارات»', 'Find a tool, e.g. “plates”')
      : text('دوّر على أداة… مثلاً «الطارات» أو «الصحاب»', 'Find a tool… e.g. “plates” or “friends”');
  // The tour's entry is told by its id and runs the caller's onTour; its href is not used. The
  // others get a handler that links to their own href.
  const openerOf = ({ id, href }: ToolEntry) => (id === 'tour' ? onTour : linkTo(href));
  // The query goes in as typed, without trimming. An empty list of groups brings up the hint to
  // try another word.
  const groups = visibleTools(state, query);
  const columns = useColumns();
  return (
    <View testID="home.all-tools" style={{ gap: 14 }}>
      <Row style={{ flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 0 }}>
        <Label bold size={24} role="heading">
          {text('كل الأدوات', 'All tools')}
        </Label>
        <Label size={13} weight="semibold" color={primary}>
          {text('هتلاقي كل حاجة باسمها', 'Find anything by name')}
        </Label>
      </Row>
      <SearchField
        label={text('دوّر على أداة', 'Find a tool')}
        placeholder={examples}
        testID="home.tools.search"
        value={query}
        onChange={setQuery}
      />
      {groups.length === 0 && (
        <Label subtle>
          {text(
            'مش لاقيين أداة بالاسم ده. جرّب كلمة تانية أو اسأل كيفو.',
            'No tool by that name. Try another word or ask Kivo.',
          )}
        </Label>
      )}
      {groups.map((group) => (
        <Group key={group.id} group={group} columns={columns} openerOf={openerOf} />
      ))}
      <Label subtle center size={12}>
        {text(
          'كل صفحة في التطبيق موجودة هنا بالاسم، حتى لو مكانها جوه صفحة تانية.',
          "Every page in the app is here by name, even if it's inside another page.",
        )}
      </Label>
    </View>
  );
}

/**
 * The window width from which the placeholder names two examples: at 439 it still shows one, at
 * 440 it shows both.
 */
const ROOM_FOR_TWO = 440;

/**
 * Stands outside the component so that each render passes the same selector function.
 */
const whole = (state: AppState): AppState => state;

/** As many as leave the longest word of all names whole. */
function useColumns(): number {
  // The large mode of the app and the font scale of the system both widen the letters, so both go
  // into the measure.
  const { enlarged, text } = useDisplay();
  const { width, fontScale } = useWindowDimensions();
  // Taken from the whole catalog and not from the groups found: the columns would otherwise jump
  // while somebody types. The names are those of the language in use, so a change of language can
  // change the count.
  const names = TOOL_GROUPS.flatMap(({ tools }) => tools.map(({ title }) => text(title.ar, title.en)));
  // A name may wrap at its spaces, so what has to fit is the longest single word and not the
  // longest name.
  const longest = Math.max(...names.flatMap((name) => name.split(' ')).map(({ length }) => length));
  // With a longest word of 12 letters, a font size of 12 and a font scale of 1, this is 12 × 0.51
  // × 12 + 4 + 8 = 85.44. A window 390 wide leaves 370, which holds 4.33 of them, so 4 columns. At
  // a font scale of 1.3 it is 107.47, and 3 columns remain.
  const needed = longest * LETTER * textSize(NAME_SIZE, enlarged).fontSize * fontScale + 2 * INSET + GAP;
  // Rounded down, as a part of a column is no use, then held between 2 and 4. The lower bound wins
  // over the measure: with very large text there are still two columns, even if the longest word
  // needs more room.
  return Math.max(2, Math.min(4, Math.floor((width - AROUND) / needed)));
}

/**
 * Used both for the label in Tool and for the measure in useColumns, which holds only as long as
 * the two agree.
 */
const NAME_SIZE = 12;
/** How wide a letter is, as a share of its size. */
const LETTER = 0.51;
/**
 * The tile's padding at its left and right; useColumns counts it twice per tile.
 */
const INSET = 2;
/** What the page leaves free at both sides, without the outer halves of the gaps. */
const AROUND = 20;

type GroupProps = {
  readonly group: ToolGroup;
  readonly columns: number;
  readonly openerOf: (tool: ToolEntry) => () => void;
};

/**
 * The gaps are made of padding: each tile has half a gap around it, and the row's negative margin
 * takes the outer halves back, so the tiles end flush with the heading. A plain gap on the row
 * would add to the percentage widths, and the last tile of a full line would wrap.
 */
function Group({ group: { icon, title, tools }, columns, openerOf }: GroupProps) {
  const { text } = useDisplay();
  const { muted } = useTheme();
  return (
    <View style={{ gap: 8 }}>
      <Row style={{ gap: 6 }}>
        <Icon name={icon as IconName} size={16} color={muted} />
        <Label bold subtle size={15}>
          {text(title.ar, title.en)}
        </Label>
      </Row>
      <Row style={{ flexWrap: 'wrap', alignItems: 'stretch', gap: 0, margin: -GAP / 2 }}>
        {tools.map((tool) => (
          <View key={tool.id} style={{ width: `${100 / columns}%`, padding: GAP / 2 }}>
            <Tool tool={tool} onPress={openerOf(tool)} />
          </View>
        ))}
      </Row>
    </View>
  );
}

/**
 * Half of it goes on each side of a tile. useColumns adds it once per column, so a change here
 * also moves the point at which a column is dropped.
 */
const GAP = 8;

function Tool({
  tool: { id, icon, title, needsAccount },
  onPress,
}: {
  readonly tool: ToolEntry;
  readonly onPress: () => void;
}) {
  const { text } = useDisplay();
  const { surface } = useTheme();
  // Asked for on every tile, as a hook can't be called only for the tools that need an account.
  const accountNote = useAccountNote();
  // Stays falsy for a tool that needs no account, and then both the spoken label and the tile
  // leave the note out.
  const note = needsAccount && accountNote;
  const name = text(title.ar, title.en);
  return (
    <Pressable
      role="button"
      aria-label={note ? spokenLabel(name, note) : name}
      testID={`home.tool.${id}`}
      onPress={() => {
        trackControl(`home_tool_${id}`);
        onPress();
      }}
      style={({ pressed }) => ({
        alignItems: 'center',
        justifyContent: 'center',
        gap: 6,
        flexGrow: 1,
        minHeight: 84,
        paddingHorizontal: INSET,
        paddingVertical: 6,
        borderRadius: 18,
        backgroundColor: surface,
        opacity: pressed ? 0.75 : 1,
      })}
    >
      <Icon name={icon as IconName} size={22} />
      <Label center size={NAME_SIZE} weight="semibold">
        {name}
      </Label>
      {note && (
        <Label center subtle size={11}>
          {note}
        </Label>
      )}
    </Pressable>
  );
}
