import { type ThemeSetting, useDisplay } from '../../display/display-context';
import { type ThemePalette, velmoThemes } from './palettes';

/** The palette in use; its view redraws when the setting or the phone changes it. */
export function useTheme(): ThemePalette {
  const { theme, phoneScheme } = useDisplay();
  return themeFor(theme, phoneScheme);
}

/** Dark, unless the user chose light or follows a phone that is light. */
export function themeFor(
  setting: ThemeSetting | undefined,
  phoneScheme: string | null | undefined,
): ThemePalette {
  const isDark = setting === 'system' ? phoneScheme !== 'light' : (setting ?? 'dark') === 'dark';
  return isDark ? velmoThemes.dark : velmoThemes.light;
}
