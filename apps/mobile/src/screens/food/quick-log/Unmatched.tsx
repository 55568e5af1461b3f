/*
 * Shows the phrases of a described meal for which no food was found, and offers two ways on. One
 * hands the first phrase to `onSearch`; the other opens `/photo` in text mode with the whole
 * description and whatever `target.onward` carries. It keeps no state of its own: the caller
 * decides when it appears and what a search does.
 */
import { toLocaleDigits } from '@velmo/localisation';
import { useDisplay } from '../../../display/display-context';
import { Button } from '../../../ui/controls/Button';
import { Section } from '../../../ui/controls/Section';
import { Row } from '../../../ui/layout/Row';
import { openPath } from '../../../ui/open-path';
import { useAccountNote } from '../../../ui/plan/use-account-note';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import type { LogTarget } from '../use-log-target';

type UnmatchedProps = {
  readonly phrases: readonly string[];
  readonly description: string;
  readonly target: LogTarget;
  readonly onSearch: (phrase: string) => void;
};

/** What no food was found for, and who may know it. */
export function Unmatched({ phrases, description, target, onSearch }: UnmatchedProps) {
  const { locale, text } = useDisplay();
  const filled = useFilledText();
  const accountNote = useAccountNote();
  // For display only: the search button passes on the phrase as it came in, not this localised
  // form.
  const said = phrases.map((phrase) => toLocaleDigits(phrase, locale));
  // Every phrase is listed, but the button searches for one: of "qqq" and "zzz" that is "qqq". The
  // default keeps `first` a string for an empty list.
  const [first = ''] = phrases;
  return (
    <Section style={{ padding: 14 }}>
      <Label weight="semibold">{text('مش لاقيين:', "We couldn't find:")}</Label>
      <Label>
        {said.map((phrase) => filled('«{phrase}»', '“{phrase}”', { phrase })).join(text('، ', ', '))}
      </Label>
      <Row wrap>
        <Button
          compact
          secondary
          icon="search"
          title={text('دوّر', 'Search')}
          onPress={() => onSearch(first)}
        />
        <Button
          compact
          secondary
          icon="sparkles"
          title={[text('اسأل الـAI (لو الأكلة من كذا مكوّن)', 'Ask AI (for mixed dishes)'), accountNote]
            .filter(Boolean)
            .join(' · ')}
          onPress={() => openPath('/photo', { mode: 'text', text: description, ...target.onward })}
        />
      </Row>
    </Section>
  );
}
