import type { LocalizedText } from '@velmo/contracts';
import { accentInk } from '../../ui/theme/edges';
import type { ThemePalette } from '../../ui/theme/palettes';

export type TabName = 'index' | 'training' | 'food' | 'progress' | 'profile';

export type Tab = {
  readonly title: LocalizedText;
  /** Its outline stands for the tab while another one is open. */
  readonly glyph: 'home' | 'barbell' | 'nutrition' | 'stats-chart' | 'person-circle';
  readonly tint: (theme: ThemePalette) => string;
};

/** The app's five places, from the side on which reading starts. */
export const TABS: Readonly<Record<TabName, Tab>> = Object.freeze({
  index: { title: { ar: 'الرئيسية', en: 'Home' }, glyph: 'home', tint: ({ primary }) => primary },
  training: { title: { ar: 'التمرين', en: 'Workout' }, glyph: 'barbell', tint: ({ primary }) => primary },
  food: { title: { ar: 'الأكل', en: 'Food' }, glyph: 'nutrition', tint: () => '#FF5A5F' },
  progress: {
    title: { ar: 'التقدّم', en: 'Progress' },
    glyph: 'stats-chart',
    tint: accentInk,
  },
  profile: { title: { ar: 'أنا', en: 'Me' }, glyph: 'person-circle', tint: () => '#B07CFF' },
});
