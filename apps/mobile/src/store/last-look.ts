import { accountLocaleSchema } from '@velmo/contracts';
import * as z from 'zod/mini';
import { readLastLook, writeLastLook } from '../device/last-look';
import type { AppState } from '../state/app-state';

const lookSchema = z.object({
  theme: z.optional(z.enum(['dark', 'light', 'system'])),
  locale: accountLocaleSchema,
  languageTag: z.optional(z.string()),
  largeMode: z.optional(z.boolean()),
});

/** Enough to open in the colours, the language and the text size that the user knows. */
export type Look = z.infer<typeof lookSchema>;

/** How the app looked last, which is known before the saved data is read. Nothing on the very first start. */
export function lastLook(): Look | undefined {
  try {
    return lookSchema.parse(JSON.parse(readLastLook()));
  } catch {
    return undefined;
  }
}

let kept: string | undefined;

export function keepLook({ theme, locale, languageTag, largeMode }: AppState): void {
  const look = JSON.stringify({ theme, locale, languageTag, largeMode } satisfies Record<
    keyof Look,
    unknown
  >);
  if (look === kept) return;
  writeLastLook(look);
  kept = look;
}
