import { type ThemePalette, velmoThemes } from '../theme/palettes';
import { useTheme } from '../theme/use-theme';

/** The palette opposite to the screen's, so that a bubble stands out from it. */
export const useBubbleTheme = (): ThemePalette =>
  useTheme() === velmoThemes.dark ? velmoThemes.light : velmoThemes.dark;

/** The lime of the coach, where it stands on the screen's own ground. */
export const useLime = (): string => (useTheme() === velmoThemes.light ? '#6F8A12' : '#D9EF78');
