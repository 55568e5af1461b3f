import { type ReactNode, type RefObject, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { useSoon } from '../../display/use-soon';
import { TOUR_ANCHORS } from '../../domain/guide/tour-stops';
import type { WhyId } from '../../domain/guide/why-catalog';
import { WhyLink } from '../guide/WhyLink';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';
import { useTheme } from '../theme/use-theme';
import { InlineTourSlot } from '../tour/TourAnchor';
import { AskKivo } from './AskKivo';
import { EngagementWhySheet } from './EngagementWhySheet';
import { type EngagementWhy, StatChips } from './StatChips';
import { TAB_TITLES } from './tab-titles';

export type TabHeaderProps = {
  readonly title?: string | undefined;
  /** Explains the tab. */
  readonly why?: WhyId | undefined;
  /** The coach has something to propose. */
  readonly suggestion?: boolean | undefined;
  readonly testID?: string | undefined;
};

/** Stands on top of every tab: the coach, the tab's name, and what keeping at it has earned. */
export function TabHeader({ title, why, suggestion = false, testID = 'tab-header' }: TabHeaderProps) {
  const { bg } = useTheme();
  const [open, setOpen] = useState<EngagementWhy | null>(null);
  const hasTitle = title !== undefined;
  const [row, sizedRow] = useWidth(hasTitle);
  const [pill, sizedPill] = useWidth(hasTitle);
  const [chips, sizedChips] = useWidth(hasTitle);
  const [longest, sizedLongest] = useWidth(hasTitle);
  const { largeMode, name } = useDisplay();
  // A title would move when they come.
  const isSoon = useSoon();
  const areChipsDue = isSoon || hasTitle;

  // Where one tab's title has no room, all stand below: they keep their height from tab to tab.
  const wanted = longest + (why ? WHY_WIDTH : 0);
  const isTooLong = row > 0 && longest > 0 && wanted > row - pill - chips - GAPS;
  const isBelow = largeMode || isTooLong;
  const heading = hasTitle && (
    <Heading title={title} isCentered={!isBelow}>
      {why && <WhyLink iconOnly id={why} testID={`${testID}.why`} />}
    </Heading>
  );
  return (
    <View testID={testID} style={[styles.header, { backgroundColor: bg }]}>
      <View {...sizedRow}>
        <Row wrap style={{ justifyContent: 'space-between' }}>
          <View {...sizedPill}>
            <AskKivo suggestion={suggestion} testID={`${testID}.ask-kivo`} />
          </View>
          {!isBelow && heading}
          <View {...sizedChips}>{areChipsDue && <StatChips testID={testID} onOpen={setOpen} />}</View>
        </Row>
      </View>
      {isBelow && heading}
      {hasTitle && (
        <View aria-hidden importantForAccessibility="no-hide-descendants" style={styles.copy}>
          <View {...sizedLongest}>
            {[...new Set([title, ...Object.values(TAB_TITLES).map(name)])].map((each) => (
              <Label key={each} bold size={22} numberOfLines={1}>
                {each}
              </Label>
            ))}
          </View>
        </View>
      )}
      <InlineTourSlot anchor={TOUR_ANCHORS.askKivo} pointer="up" />
      {isSoon && <EngagementWhySheet open={open} onClose={() => setOpen(null)} />}
    </View>
  );
}

function Heading({
  title,
  isCentered,
  children,
}: {
  readonly title: string;
  readonly isCentered: boolean;
  readonly children: ReactNode;
}) {
  return (
    <Row style={[{ gap: 4 }, isCentered ? styles.centered : styles.below]}>
      <Label bold size={22} role="heading" numberOfLines={1} style={{ flexShrink: 1 }}>
        {title}
      </Label>
      {children}
    </Row>
  );
}

/**
 * A view's width in whole points, and the props that take it: before the first draw, else the title would be seen to move
 * to its own line, and whenever it changes. Measuring costs a part of the first draw, so it is done only for a title.
 */
function useWidth(isNeeded: boolean): [number, SizedProps] {
  const ref = useRef<View>(null);
  const [width, setWidth] = useState(0);
  useLayoutEffect(() => {
    if (isNeeded) setWidth(Math.round(ref.current?.getBoundingClientRect().width ?? 0));
  }, [isNeeded]);
  if (!isNeeded) return [width, { ref }];
  return [width, { ref, onLayout: ({ nativeEvent }) => setWidth(Math.round(nativeEvent.layout.width)) }];
}

type SizedProps = Pick<ViewProps, 'onLayout'> & { readonly ref: RefObject<View | null> };

/** What the link takes beside the title; the gaps of the first row, and what whole points hide of its three parts. */
const WHY_WIDTH = 36;
const GAPS = 18;

const styles = StyleSheet.create({
  header: { gap: 2, paddingTop: 6, paddingHorizontal: 14, paddingBottom: 8 },
  centered: { flex: 1, justifyContent: 'center' },
  /** In line with the page, which stands further in. */
  below: { paddingHorizontal: 6 },
  /** Out of sight, as wide as the titles would like to be. */
  copy: {
    position: 'absolute',
    top: -999,
    left: 0,
    flexDirection: 'row',
    width: 2000,
    opacity: 0,
    pointerEvents: 'none',
  },
});
