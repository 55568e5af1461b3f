import type { ViewStyle } from 'react-native';

export type StripStyles = {
  readonly scroll: ViewStyle | undefined;
  readonly content: ViewStyle;
  readonly item: ViewStyle | undefined;
};

/** Styles of a strip that scrolls sideways. Android starts one at its right end only when the strip itself is right to left. */
export function mirroredStripStyles(rtl: boolean, platform: string): StripStyles {
  if (rtl && platform === 'android') {
    return { scroll: { direction: 'rtl' }, content: { flexDirection: 'row' }, item: { direction: 'ltr' } };
  }
  return { scroll: undefined, content: { flexDirection: rtl ? 'row-reverse' : 'row' }, item: undefined };
}
