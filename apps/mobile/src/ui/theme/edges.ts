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

/** A glyph in one of the app's bright colours: the light palette's pages take a deeper one, at 3:1 or more. */
export const glyphInk = (theme: ThemePalette, color: string): string =>
  (isLight(theme) && DEEPER[color]) || color;

const DEEPER: Readonly<Record<string, string>> = {
  '#FF7A1A': '#C2560A',
  '#FF8A4C': '#C2560A',
  '#7CC4FF': '#1C78BD',
  '#8EB8FF': '#3F72CF',
  '#60A5FA': '#2C6FD1',
  '#8C9BFF': '#5465D6',
  '#FFC233': '#986800',
  '#F2C14E': '#986800',
  '#FBBF24': '#986800',
  '#34D399': '#0E7F58',
  '#A3E635': '#55800A',
  '#A78BFA': '#7A55DE',
  '#B07CFF': '#7F45DB',
};
