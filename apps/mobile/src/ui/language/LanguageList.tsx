/*
 * Lets the user pick a language tag by group, by search or by typing its code, and hands the tag
 * to the caller, who saves it. The query and the group live in the list component; the options get
 * a deferred copy of both, so typing redraws the search field first and the long set of chips
 * later. A query that isn't blank overrides the group. The field for a typed code keeps its own
 * state and calls the same callback.
 */
import {
  ARABIC_REGIONS,
  canonicalLanguageTag,
  ENGLISH_REGIONS,
  type LanguageGroup,
  languageOptions,
  matchesLanguage,
} from '@velmo/localisation';
import { memo, useDeferredValue, useMemo, useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { Button } from '../controls/Button';
import { Chip } from '../controls/Chip';
import { Row } from '../layout/Row';
import { SearchField } from '../list/SearchField';
import { Field } from '../page/Field';
import { Label } from '../text/Label';
import { LEFT_TO_RIGHT } from '../text/left-to-right';

export type LanguageListProps = {
  /** The chosen language tag, or "system". */
  readonly preference: string;
  readonly onChoose: (tag: string) => void;
};

/** All languages and dialects, in three groups and by a search, and a field for those that it doesn't know. */
export function LanguageList({ preference, onChoose }: LanguageListProps) {
  const { text } = useDisplay();
  const [query, setQuery] = useState('');
  const [group, setGroup] = useState<LanguageGroup>('arabic');
  const groups: readonly [LanguageGroup, string][] = [
    ['arabic', 'العربية ولهجاتها'],
    ['english', 'English'],
    ['other', text('لغات تانية', 'Other languages')],
  ];
  // The query has to go too: as long as it holds text it decides what is listed, and the group
  // just set would have no effect.
  const show = (next: LanguageGroup) => {
    setGroup(next);
    setQuery('');
  };
  // A long list mustn't hold up the key that is pressed.
  const shown = useDeferredValue(useMemo(() => ({ query, group }), [query, group]));
  // The search field and the group chips use the current state, while the options below may lag
  // behind by a render. No group chip looks selected during a search, since the results come from
  // all groups.
  return (
    <View style={{ gap: 14 }}>
      <SearchField
        label={text('دوّر على لغة', 'Search languages')}
        placeholder={text('دوّر على لغة', 'Search languages')}
        value={query}
        onChange={setQuery}
      />
      <Row wrap>
        {groups.map(([id, title]) => (
          <Chip key={id} title={title} selected={id === group && !query.trim()} onPress={() => show(id)} />
        ))}
      </Row>
      <Label subtle size={13}>
        {text(
          'فيه لغات ترجمتها لسه مش كاملة. بعد ما تختار هنقولك لو فيه كلام بالفصحى أو بالإنجليزي.',
          "Velmo isn't fully translated into every language. After you choose, we'll tell you if parts of the app stay in Standard Arabic or English.",
        )}
      </Label>
      <Options {...shown} preference={preference} onChoose={onChoose} />
      <TypedTag onChoose={onChoose} />
    </View>
  );
}

type OptionsProps = LanguageListProps & { readonly query: string; readonly group: LanguageGroup };

/**
 * Memoised so that a key press, which leaves the deferred pair and the other props as they were,
 * doesn't draw all chips again. The pair is spread into two plain props, so equal values compare
 * as equal.
 */
const Options = memo(function Options({ query, group, preference, onChoose }: OptionsProps) {
  const { text } = useDisplay();
  // Built on the first render and kept while the list is mounted, since it depends on constants
  // only.
  const [all] = useState(() => languageOptions(ARABIC_REGIONS, ENGLISH_REGIONS));
  const found = all.filter((option) =>
    query.trim() ? matchesLanguage(option, query) : option.group === group,
  );
  if (found.length === 0) {
    return (
      <Label subtle aria-live="polite">
        {text(
          'مش لاقيين لغة بالاسم ده. اكتب كودها تحت.',
          "We couldn't find that language. You can enter its code below.",
        )}
      </Label>
    );
  }
  return (
    <Row wrap>
      {found.map(({ tag, nativeName }) => (
        <Chip
          key={tag}
          title={`${nativeName} · ${tag}`}
          selected={tag === preference}
          onPress={() => onChoose(tag)}
        />
      ))}
    </Row>
  );
});

/** For whoever knows the code of their language. */
function TypedTag({ onChoose }: Pick<LanguageListProps, 'onChoose'>) {
  const { text } = useDisplay();
  const [typed, setTyped] = useState('');
  const [isWrong, setIsWrong] = useState(false);
  // The tag passed on is the canonical one, not the typed text: "ES-mx" is chosen as "es-MX".
  // Input that yields no tag, an empty field included, sets the error and never reaches the
  // callback.
  const choose = () => {
    const tag = canonicalLanguageTag(typed.trim());
    setIsWrong(!tag);
    return tag && onChoose(tag);
  };
  return (
    <View style={{ gap: 10 }}>
      <Field
        label={text(
          'لغة أو لهجة تانية (اكتب كودها، زي fr-CA)',
          'Another language or dialect (its code, such as fr-CA)',
        )}
        placeholder="es-MX"
        value={typed}
        onChangeText={(tag) => {
          setTyped(tag);
          // The error belongs to the text that was submitted, so the first edit removes it; the
          // new text is judged at the next submit.
          setIsWrong(false);
        }}
        onSubmitEditing={choose}
        autoCapitalize="none"
        autoCorrect={false}
        error={
          isWrong
            ? text('اكتب كود لغة صحيح، زي en-GB أو ar-EG.', 'Enter a language code, such as en-GB or ar-EG.')
            : undefined
        }
        style={LEFT_TO_RIGHT}
      />
      <Button compact secondary title={text('اختار اللغة', 'Select language')} onPress={choose} />
    </View>
  );
}
