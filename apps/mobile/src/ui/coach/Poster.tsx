import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Section } from '../controls/Section';
import { BrandMark } from '../icon/BrandMark';
import { useTheme } from '../theme/use-theme';

export type PosterProps = {
  /** With the status bar, which lies on it. */
  readonly height: number;
  /** The coach. The card cuts him off at the belt. */
  readonly figure: ReactNode;
  /** From the poster's upper edge to his hair. */
  readonly figureTop: number;
  /** The app's mark stands above him. */
  readonly hasMark?: boolean | undefined;
  /** Lies on the poster's corner: the way back. */
  readonly corner?: ReactNode;
  /** What he says, on a card over the poster's lower edge. */
  readonly children: ReactNode;
};

/** The bright wall on which setup begins and ends. First in a page's column, it covers the page's inset. */
export function Poster({ height, figure, figureTop, hasMark = false, corner, children }: PosterProps) {
  const { accent, onAccent } = useTheme();
  const beside = Math.max(0, (useWindowDimensions().width - WIDEST_COLUMN) / 2);
  return (
    <View style={{ marginTop: -INSET }}>
      <View style={[styles.wall, { height, marginHorizontal: -INSET - beside, backgroundColor: accent }]}>
        {hasMark && (
          <View style={styles.mark}>
            <BrandMark size={44} ink={onAccent} />
          </View>
        )}
        <View style={[styles.figure, { top: figureTop }]}>{figure}</View>
        {corner}
      </View>
      <Section style={styles.card}>{children}</Section>
    </View>
  );
}

/** Of a page. */
const INSET = 20;
const WIDEST_COLUMN = 760;

const styles = StyleSheet.create({
  wall: { overflow: 'hidden' },
  mark: { position: 'absolute', top: 34, alignSelf: 'center' },
  figure: { position: 'absolute', left: 0, right: 0, alignItems: 'center' },
  card: { marginTop: -28, marginHorizontal: 16 - INSET },
});
