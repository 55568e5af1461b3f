import { useDisplay } from '../../display/display-context';
import { type ThemePalette, velmoThemes } from './palettes';

/** The palette in use; its view redraws when the setting or the phone changes it. */
export const useTheme = (): ThemePalette => velmoThemes[useDisplay().theme];
