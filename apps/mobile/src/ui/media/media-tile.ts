import { useTheme } from '../theme/use-theme';

/** The sides of an exercise's small picture, in layout pixels. */
export const MEDIA_THUMB = Object.freeze({ strip: 40, row: 56, card: 64 });

export const mediaTileRadius = (size: number): number => Math.round(size * 0.25);

/** What lies behind every picture of an exercise. */
export function useMediaTile() {
  const { mediaTile, mediaRing } = useTheme();
  if (mediaRing === 'transparent') return { backgroundColor: mediaTile };
  return { backgroundColor: mediaTile, borderWidth: 1, borderColor: mediaRing };
}
