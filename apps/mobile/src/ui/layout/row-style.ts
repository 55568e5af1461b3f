import type { FlexStyle, ViewStyle } from 'react-native';

export type SplitRowStyle = { readonly outer: ViewStyle; readonly inner: ViewStyle };

/** The two styles of a right-to-left row: of the view that has its place, and of the one that lays out its children. */
export function splitRowStyle(style: ViewStyle | undefined): SplitRowStyle {
  const entries = Object.entries(style ?? {});
  const inner: ViewStyle = Object.fromEntries(entries.filter(([key]) => isLayoutKey(key)));
  const outer: ViewStyle = Object.fromEntries(entries.filter(([key]) => !isLayoutKey(key)));

  const wraps = inner.flexWrap === 'wrap' || inner.flexWrap === 'wrap-reverse';
  const across = wraps ? (inner.alignContent ?? 'flex-start') : (inner.alignItems ?? 'stretch');
  const hasOwnHeight = outer.height !== undefined || outer.minHeight !== undefined;
  return {
    outer: {
      ...outer,
      direction: style?.direction === 'ltr' ? 'ltr' : 'rtl',
      justifyContent: across === 'center' || across === 'flex-end' ? across : 'flex-start',
    },
    inner: across === 'stretch' && !wraps && hasOwnHeight ? { ...inner, flexGrow: 1 } : inner,
  };
}

/** As `splitRowStyle`, but made once: rows look alike, and are drawn again and again. */
export function rememberedRowStyle(style: ViewStyle): SplitRowStyle {
  const key = JSON.stringify(style);
  const known = splitStyles.get(key);
  if (known) return known;
  // Styles that follow a measure could go on for ever.
  if (splitStyles.size === MOST_STYLES) splitStyles.clear();
  const split = splitRowStyle(style);
  splitStyles.set(key, split);
  return split;
}

const splitStyles = new Map<string, SplitRowStyle>();
const MOST_STYLES = 500;

const LAYOUT_KEYS: ReadonlySet<string> = new Set<keyof FlexStyle>([
  'flexDirection',
  'flexWrap',
  'justifyContent',
  'alignItems',
  'alignContent',
  'gap',
  'rowGap',
  'columnGap',
  'direction',
]);

const isLayoutKey = (key: string) => LAYOUT_KEYS.has(key) || key.startsWith('padding');
