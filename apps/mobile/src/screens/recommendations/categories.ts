import type { LocalizedText } from '@velmo/contracts';
import type { RecommendationCard } from '../../domain/coach/cards/recommendation-card';
import type { IconName } from '../../ui/icon/mirrored-icon';

type Category = RecommendationCard['category'];

/** By which the list can be narrowed. */
export type Filter = Category | 'all';

export const CATEGORIES: Readonly<
  Record<Category, { readonly icon: IconName; readonly color?: string; readonly title: LocalizedText }>
> = Object.freeze({
  training: { icon: 'barbell', title: { ar: 'التمرين', en: 'Training' } },
  nutrition: { icon: 'nutrition', color: '#34D399', title: { ar: 'الأكل', en: 'Food' } },
  recovery: { icon: 'bed', color: '#B07CFF', title: { ar: 'الاستشفاء', en: 'Recovery' } },
});
