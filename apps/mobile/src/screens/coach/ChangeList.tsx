/*
 * Draws proposed changes as a list under a dashed line, with room for further content such as
 * buttons below. Each line shows the new text alone, or the old and the new with an arrow between
 * them when the old one is given. Lines are keyed by their about and text together, so that pair
 * should be unique within a list.
 */
import { spokenLabel } from '@velmo/localisation';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { Icon } from '../../ui/icon/Icon';
import type { IconName } from '../../ui/icon/mirrored-icon';
import { Row } from '../../ui/layout/Row';
import { Label } from '../../ui/text/Label';
import { useTheme } from '../../ui/theme/use-theme';

export type ChangeLine = {
  readonly icon: IconName;
  /** What it is about, or why it changes. */
  readonly about?: string | undefined;
  readonly text: string;
  /** What stands there now. */
  readonly was?: string | undefined;
};

export type ChangeListProps = {
  readonly title: string;
  readonly lines: readonly ChangeLine[];
  readonly children?: ReactNode;
};

/** What a yes would change. It hangs under the coach's words by a torn edge: it isn't real yet. */
export const ChangeList = ({ title, lines, children }: ChangeListProps) => (
  <View style={{ gap: 12 }}>
    <TornEdge />
    <Label bold size={20} role="heading">
      {title}
    </Label>
    {lines.map((line) => (
      <Line key={`${line.about} ${line.text}`} {...line} />
    ))}
    {children}
  </View>
);

function Line({ icon, about, text, was }: ChangeLine) {
  const { rtl } = useDisplay();
  const { muted } = useTheme();
  // Joins the parts into one phrase, as the row is read out as a single element. With about
  // “Length”, was “45” and text “50” it gives “Length 45 → 50”; right to left, the arrow is
  // turned. Missing parts are filtered out and leave no stray spaces.
  const spoken = [about, was && (rtl ? `${was} ←` : `${was} →`), text].filter(Boolean).join(' ');
  return (
    <Row accessible aria-label={spokenLabel(spoken)} style={{ alignItems: 'flex-start', gap: 12 }}>
      <View style={{ width: 24, paddingTop: about ? 8 : 2 }}>
        <Icon name={icon} size={20} color={muted} />
      </View>
      <View style={{ flex: 1 }}>
        {about && (
          <Label subtle size={13}>
            {about}
          </Label>
        )}
        {was ? <FromTo was={was} text={text} /> : <Label weight="semibold">{text}</Label>}
      </View>
    </Row>
  );
}

/** A figure is short enough to be read from afar. */
const LONGEST_FIGURE = 5;

function FromTo({ was, text }: Required<Pick<ChangeLine, 'text'>> & { readonly was: string }) {
  const { muted } = useTheme();
  // Both sides must be short, or neither is enlarged: “45” and “50” get the large sizes, while
  // “45” and “50 minutes” stay at 16, since the second has 10 characters.
  const isFigure = was.length <= LONGEST_FIGURE && text.length <= LONGEST_FIGURE;
  return (
    <Row wrap style={{ justifyContent: 'flex-start' }}>
      <Label subtle size={isFigure ? 20 : 16}>
        {was}
      </Label>
      <Icon mirror name="arrow-forward" size={16} color={muted} />
      <Label bold size={isFigure ? 24 : 16} style={{ flexShrink: 1 }}>
        {text}
      </Label>
    </Row>
  );
}

const DASH = 5;

/**
 * Builds the dashed line from small views, as many as the measured width holds with gaps of about
 * the same length. At a width of 100 that is 100 / 10 = 10 dashes of 5, and the row's spacing
 * shares out the other 50 between them.
 */
function TornEdge() {
  const { muted } = useTheme();
  // Zero until the first layout, so the first render has no dashes. The edge has a fixed height,
  // so nothing below it moves when they appear.
  const [width, setWidth] = useState(0);
  // Phones draw a border of dashes only all around.
  const dashes = Array.from({ length: Math.floor(width / (2 * DASH)) }, (_, place) => place);
  return (
    <View aria-hidden onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)} style={styles.edge}>
      {dashes.map((place) => (
        <View key={place} style={{ width: DASH, height: 1, backgroundColor: muted, opacity: 0.6 }} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  edge: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    overflow: 'hidden',
    height: 1,
    marginTop: 4,
  },
});
