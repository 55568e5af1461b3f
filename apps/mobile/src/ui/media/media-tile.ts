import { velmoThemes } from '../theme/palettes';
import { useTheme } from '../theme/use-theme';

/** The sides of an exercise's small picture, in layout pixels. */
export const MEDIA_THUMB = Object.freeze({ strip: 40, row: 56, card: 64 });

export const mediaTileRadius = (size: number): number => Math.round(size * 0.25);

/** What lies behind every picture of an exercise. The white of a dimmed one doesn't glare on a dark screen. */
export function useMediaTile(dimmed = false) {
  const theme = useTheme();
  const { mediaTile, mediaRing } = theme;
  return {
    backgroundColor: mediaTile,
    ...(mediaRing !== 'transparent' && { borderWidth: 1, borderColor: mediaRing }),
    ...(dimmed && theme === velmoThemes.dark && { opacity: 0.85 }),
  };
}
