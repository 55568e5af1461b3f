import { type ThemePalette, velmoThemes } from './palettes';

/**
 * The edge of what can be filled in or chosen. It stands out from any ground by 3:1, which `line` does in neither
 * palette.
 */
export const controlEdge = (theme: ThemePalette): string => (isLight(theme) ? theme.muted : EDGE_ON_DARK);

/** Fainter than the dark palette's `muted`, so that a page of choices stays calm. */
const EDGE_ON_DARK = '#737E74';

/** The outline of a mark in `accent`, which is too pale to stand on white alone. */
export const accentOutline = (theme: ThemePalette): string => (isLight(theme) ? theme.ink : 'none');

const isLight = (theme: ThemePalette) => theme === velmoThemes.light;

/** An edge or a ring in `accent`, likewise. */
export const accentEdge = (theme: ThemePalette): string => (isLight(theme) ? '#93AE2B' : theme.accent);

/** Letters and glyphs on `success`: the light palette's green is too deep for dark ones. */
export const onSuccess = (theme: ThemePalette): string => (isLight(theme) ? theme.onPrimary : '#04140D');

/** Letters and glyphs in `accent`, which white swallows. */
export const accentInk = (theme: ThemePalette): string => (isLight(theme) ? '#4F6510' : theme.accent);
