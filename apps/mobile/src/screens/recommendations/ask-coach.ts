import type { LocalizedText } from '@velmo/contracts';
import type { RecommendationCard } from '../../domain/coach/recommendation-card';
import { isBuilt } from '../../domain/navigation/paths';
import { linkTo, openPath } from '../../ui/open-path';

/** Opens the chat with something to say; nothing where there is no chat. */
export const askCoach = (prompt: string): (() => void) | undefined =>
  isBuilt('/coach') ? () => openPath('/coach', { prompt }) : undefined;

/** What a card leads to. */
export const actionOf = (
  { action: { path, prompt } }: RecommendationCard,
  name: (text: LocalizedText) => string,
): (() => void) | undefined => (prompt ? askCoach(name(prompt)) : linkTo(path));
