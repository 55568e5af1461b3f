import { type ReactNode, type Ref, useMemo, useState } from 'react';
import { Animated, Platform, type ScrollView, View } from 'react-native';
import { useTheme } from '../theme/use-theme';
import { BottomDock } from './BottomDock';
import { ScrollPositionContext } from './HeldFoot';
import { useAndroidKeyboardInset } from './keyboard-inset';
import { Page, type PageProps, type PageScrollerParts } from './Page';

export type DockedPageProps = Omit<PageProps, 'scroller'> & {
  /** Stays at the foot of the page. */
  readonly dock?: ReactNode;
  /** The dock is a panel that lies over the page's end. */
  readonly dockFloats?: boolean | undefined;
  /** With another one the content is a new one, and starts at its top. */
  readonly contentKey?: string | undefined;
  readonly scrollerRef?: Ref<ScrollView> | undefined;
};

/** A page with something at its foot that always stays in reach. The content ends above it. */
export function DockedPage({
  dock,
  dockFloats = false,
  contentKey,
  scrollerRef,
  edges = ['top', 'bottom', 'left', 'right'],
  children,
  ...page
}: DockedPageProps) {
  const { bg } = useTheme();
  const [room, setRoom] = useState(0);
  const isDocked = dock !== undefined && dock !== null && dock !== false;
  const keyboard = useAndroidKeyboardInset();
  // The dock stands on the keyboard, and the page with it.
  const lift = isDocked && !dockFloats ? keyboard : 0;
  return (
    <View style={{ flex: 1, paddingBottom: lift, backgroundColor: bg }}>
      <Page
        {...page}
        edges={isDocked ? edges.filter((edge) => edge !== 'bottom') : edges}
        scroller={(parts) => (
          <Column
            key={contentKey}
            {...parts}
            scrollerRef={scrollerRef}
            room={dockFloats ? room : 0}
            lift={lift}
          >
            {children}
          </Column>
        )}
      />
      {isDocked && (
        <BottomDock floats={dockFloats} onHeight={setRoom}>
          {dock}
        </BottomDock>
      )}
    </View>
  );
}

type ColumnProps = PageScrollerParts &
  Pick<DockedPageProps, 'scrollerRef' | 'children'> & {
    /** Kept free under the content. */
    readonly room: number;
    /** How much of the keyboard's room is kept already. */
    readonly lift: number;
  };

function Column({ head, column, gap, room, lift, scrollerRef, children }: ColumnProps) {
  const [offset] = useState(() => new Animated.Value(0));
  const [height, setHeight] = useState(0);
  const position = useMemo(() => ({ offset, height }), [offset, height]);
  const onScroll = useMemo(
    () => Animated.event([{ nativeEvent: { contentOffset: { y: offset } } }], { useNativeDriver }),
    [offset],
  );
  const paddingBottom = Math.max(Number(column.paddingBottom) - lift, room + 12);
  return (
    <ScrollPositionContext value={position}>
      <Animated.ScrollView
        ref={scrollerRef ?? null}
        automaticallyAdjustKeyboardInsets
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={1}
        onScroll={onScroll}
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        contentContainerStyle={[column, { gap, paddingBottom }]}
      >
        {head}
        {children}
      </Animated.ScrollView>
    </ScrollPositionContext>
  );
}

/** A browser has none. */
const useNativeDriver = Platform.OS !== 'web';
