import type { LocalizedText } from '@velmo/contracts';
import { TAB_TITLES } from '../../ui/tab-header/tab-titles';
import { accentInk } from '../../ui/theme/edges';
import type { ThemePalette } from '../../ui/theme/palettes';

export type TabName = 'index' | keyof typeof TAB_TITLES;

export type Tab = {
  readonly title: LocalizedText;
  /** Its outline stands for the tab while another one is open. */
  readonly glyph: 'home' | 'barbell' | 'nutrition' | 'stats-chart' | 'person-circle';
  readonly tint: (theme: ThemePalette) => string;
};

/** The app's five places, from the side on which reading starts. */
export const TABS: Readonly<Record<TabName, Tab>> = Object.freeze({
  index: { title: { ar: 'الرئيسية', en: 'Home' }, glyph: 'home', tint: ({ primary }) => primary },
  training: { title: TAB_TITLES.training, glyph: 'barbell', tint: ({ primary }) => primary },
  food: { title: TAB_TITLES.food, glyph: 'nutrition', tint: () => '#FF5A5F' },
  progress: {
    title: TAB_TITLES.progress,
    glyph: 'stats-chart',
    tint: accentInk,
  },
  profile: { title: TAB_TITLES.profile, glyph: 'person-circle', tint: () => '#B07CFF' },
});
