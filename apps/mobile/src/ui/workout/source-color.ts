import type { LoadSourceTone } from '../../domain/workout/loads/load-source';
import { type ThemePalette, velmoThemes } from '../theme/palettes';

/** Green for the user's own figures, amber for an estimate, each deep enough to be read in small letters. */
export function sourceColor(tone: LoadSourceTone, theme: ThemePalette): string {
  const isLight = theme === velmoThemes.light;
  if (tone === 'success') return isLight ? '#1E7A4C' : theme.success;
  return isLight ? '#A35A00' : '#F2A33A';
}
