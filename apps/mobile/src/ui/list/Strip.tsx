/*
 * Lays children out in a sideways scroller, brings the chosen one towards the middle and fades
 * each side beyond which more follows. Layout and scroll events report to a hook through
 * `measure`; once the view, the content and the chosen child have sizes, its effect scrolls there.
 * Positions are reckoned as distances from the reading side, and are turned into the scroller's
 * own offset, or back from it, just where they meet the scroller.
 */
import { Children, type ReactNode, useEffect, useId, useRef, useState } from 'react';
import { type LayoutRectangle, Platform, ScrollView, StyleSheet, View } from 'react-native';
import Svg, { Defs, LinearGradient, Rect, Stop } from 'react-native-svg';
import { useDisplay } from '../../display/display-context';
import { useTheme } from '../theme/use-theme';
import { useReducedMotion } from '../use-reduced-motion';
import { scrollToMiddle, stripOffset } from './strip-scroll';

export type StripProps = {
  readonly children: ReactNode;
  readonly gap?: number | undefined;
  /** Where children of different heights meet. */
  readonly align?: 'center' | 'flex-start' | undefined;
  /** The place of the chosen child, which is brought into sight. */
  readonly chosen?: number | undefined;
  /** How far it reaches over its parent's inset, so that it runs to the edge of the screen. */
  readonly bleed?: number | undefined;
  /** The colour that lies behind it: it fades into that where more follows. */
  readonly ground?: string | undefined;
  /** What a screen reader calls it. */
  readonly label?: string | undefined;
  readonly role?: 'group' | 'tablist' | undefined;
};

/** Children in one line that scrolls sideways, from the side on which one begins to read. */
export function Strip({
  children,
  gap = 8,
  align = 'center',
  chosen,
  bleed = 0,
  ground,
  label,
  role = 'group',
}: StripProps) {
  const { rtl } = useDisplay();
  const { bg } = useTheme();
  const { scroller, more, measure } = useStripScroll(chosen, rtl);
  // Where reading begins and where it ends: `more.before` belongs to the first, `more.after` to
  // the second.
  const [start, end] = rtl ? (['right', 'left'] as const) : (['left', 'right'] as const);
  return (
    <View role={role} aria-label={label} style={{ marginHorizontal: -bleed }}>
      <ScrollView
        ref={scroller}
        horizontal
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={32}
        onScroll={({ nativeEvent }) => measure.offset(nativeEvent.contentOffset.x)}
        onLayout={({ nativeEvent }) => measure.view(nativeEvent.layout.width)}
        onContentSizeChange={(width) => measure.content(width)}
        style={{ direction: rtl ? 'rtl' : 'ltr' }}
        contentContainerStyle={{ alignItems: align, gap, paddingHorizontal: bleed }}
      >
        {Children.toArray(children).map((child, place) => (
          <View
            // biome-ignore lint/suspicious/noArrayIndexKey: the child inside keeps its own key
            key={place}
            onLayout={({ nativeEvent }) => measure.child(place, nativeEvent.layout)}
            style={LEFT_TO_RIGHT}
          >
            {child}
          </View>
        ))}
      </ScrollView>
      {more.before && <Fade side={start} color={ground ?? bg} />}
      {more.after && <Fade side={end} color={ground ?? bg} />}
    </View>
  );
}

/**
 * Keeps what the strip has measured, scrolls to the chosen child and tells on which sides more
 * follows. It scrolls again when the child's place or width, the view, the content or the
 * direction changes, not when the user scrolls.
 */
function useStripScroll(chosen: number | undefined, rtl: boolean) {
  const reducedMotion = useReducedMotion();
  const scroller = useRef<ScrollView>(null);
  // Both are 0 until the first layout events come; the effect waits for that.
  const [widths, setWidths] = useState({ view: 0, content: 0 });
  // Three steps instead of the offset itself, so a scroll event changes the state only when the
  // strip reaches or leaves an end.
  const [place, setPlace] = useState<'start' | 'between' | 'end'>('start');
  const [chosenLayout, setChosenLayout] = useState<LayoutRectangle>();
  // Holds the layouts of all children without a render for each. When another child is chosen, its
  // place is already known here; `chosenLayout` is state so that a new layout of the chosen one
  // does cause a render.
  const layouts = useRef(new Map<number, LayoutRectangle>());
  const hasMoved = useRef(false);

  const { view, content } = widths;
  const layout = chosen === undefined ? undefined : (layouts.current.get(chosen) ?? chosenLayout);
  // A layout's x counts from the left. With content of 1000, a child at x 700 that is 100 wide
  // starts 1000 - 700 - 100 = 200 from the right.
  const start = layout && (rtl ? content - layout.x - layout.width : layout.x);
  const width = layout?.width ?? 0;
  useEffect(() => {
    // Nothing to do before all is measured, or when the content fits the view.
    if (start === undefined || view === 0 || content <= view) return;
    const target = scrollToMiddle({ start, width }, { view, content });
    // With a view of 300 and content of 1000, a child at 400 that is 100 wide gives a target of
    // 300. From right to left that becomes -300 in a browser and 1000 - 300 - 300 = 400 on a
    // phone.
    const x = stripOffset(target, { view, content }, rtl, IS_WEB);
    // The first scroll jumps, so the strip appears with its child in place; later ones glide,
    // unless motion is reduced.
    scroller.current?.scrollTo({ x, animated: hasMoved.current && !reducedMotion });
    hasMoved.current = true;
  }, [start, width, view, content, rtl, reducedMotion]);

  return {
    scroller,
    more: { before: place !== 'start', after: place !== 'end' && content > view + 1 },
    measure: {
      offset: (x: number) => {
        const distance = stripOffset(x, widths, rtl, IS_WEB);
        // One pixel of slack at both ends takes up fractions in the offset. With a view of 300 and
        // content of 1000, up to 1 is the start, below 699 is between, and the rest is the end.
        setPlace(distance <= 1 ? 'start' : distance < content - view - 1 ? 'between' : 'end');
      },
      // View and content report in separate events, so each builds on the last known state and
      // keeps the other's width.
      view: (next: number) => setWidths((known) => ({ ...known, view: next })),
      content: (next: number) => setWidths((known) => ({ ...known, content: next })),
      child: (place: number, next: LayoutRectangle) => {
        layouts.current.set(place, next);
        if (place === chosen) setChosenLayout(next);
      },
    },
  };
}

/** Shows that the strip goes on. */
function Fade({ side, color }: { readonly side: 'left' | 'right'; readonly color: string }) {
  // The gradient is found by its id, so two fades on one page need different ones.
  const id = useId();
  // The gradient runs from full colour at the outer edge to clear on the inside; on the right side
  // it is turned round.
  const [edge, inside] = side === 'left' ? ['0', '1'] : ['1', '0'];
  return (
    <View aria-hidden style={[styles.fade, { [side]: 0 }]}>
      <Svg width={FADE} height="100%">
        <Defs>
          <LinearGradient id={id} x1={edge} y1="0" x2={inside} y2="0">
            <Stop offset="0" stopColor={color} stopOpacity="1" />
            <Stop offset="1" stopColor={color} stopOpacity="0" />
          </LinearGradient>
        </Defs>
        <Rect width={FADE} height="100%" fill={`url(#${id})`} />
      </Svg>
    </View>
  );
}

const IS_WEB = Platform.OS === 'web';
const FADE = 28;
/**
 * The scroller's direction sets the order of the children. This keeps it from passing on into what
 * each child holds.
 */
const LEFT_TO_RIGHT = { direction: 'ltr' } as const;

const styles = StyleSheet.create({
  fade: { position: 'absolute', top: 0, bottom: 0, width: FADE, pointerEvents: 'none' },
});
