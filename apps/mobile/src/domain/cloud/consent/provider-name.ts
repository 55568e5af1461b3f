/*
 * Gives each AI provider its name in Arabic and English; a provider added to `AiProvider` won't
 * compile without one here.
 */
import type { LocalizedText } from '@velmo/contracts';
import type { AiProvider } from './consents';

const NAMES: Readonly<Record<AiProvider, LocalizedText>> = {
  sample: { ar: 'سيرفر التجربة', en: 'the test server' },
  anthropic: { ar: 'Anthropic', en: 'Anthropic' },
  openai: { ar: 'OpenAI', en: 'OpenAI' },
};

/** Whom the user's words and photos go to. */
export const providerName = (provider: AiProvider): LocalizedText => NAMES[provider];
