import { type ThemePalette, velmoThemes } from './palettes';

/** The edge of what can be filled in or chosen. On the light palette's cards `line` is too faint to find one. */
export const controlEdge = (theme: ThemePalette): string => (isLight(theme) ? theme.muted : theme.line);

/** The outline of a mark in `accent`, which is too pale to stand on white alone. */
export const accentOutline = (theme: ThemePalette): string => (isLight(theme) ? theme.ink : 'none');

const isLight = (theme: ThemePalette) => theme === velmoThemes.light;
