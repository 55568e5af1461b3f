import type { LocalizedText } from '@velmo/contracts';
import type { RecommendationCard } from '../../domain/coach/cards/recommendation-card';
import { linkTo, openPath } from '../../ui/open-path';

/** Opens the chat with something to say. */
export const askCoach = (prompt: string) => (): void => openPath('/coach', { prompt });

export type CardActions = { readonly onFoodDays: () => void };

/** What a card leads to. */
export const actionOf = (
  { action: { path, prompt }, asksOfFoodDays }: RecommendationCard,
  name: (text: LocalizedText) => string,
  { onFoodDays }: CardActions,
): (() => void) => (asksOfFoodDays ? onFoodDays : prompt ? askCoach(name(prompt)) : linkTo(path));
