import { activePackTag, catalogTag, setLanguagePack } from '@velmo/localisation';
import { useEffect, useReducer } from 'react';
import type { DisplaySettings } from '../../display/display-context';
import { nameExercisesByCountry } from '../../domain/basics/exercise-names';
import { hasLanguagePack, loadLanguagePack } from '../../domain/guide/region/language-packs';
import { attempt } from '../attempt';

type Language = Pick<DisplaySettings, 'locale' | 'languageTag'>;

/** Installs the translation of the language that the user reads, and draws the caller anew with its texts. */
export function useLanguagePack(language: Language): void {
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  const tag = packTag(language);

  useEffect(() => {
    let isCurrent = true;
    const install = (pack: Parameters<typeof setLanguagePack>[0]) => {
      if (!isCurrent) return;
      setLanguagePack(pack);
      redraw();
    };
    if (tag === undefined || !hasLanguagePack(tag)) {
      if (activePackTag() !== undefined) setTimeout(() => install(null));
    } else if (activePackTag() !== tag) {
      // Without its pack a language keeps the texts that the app has for it.
      attempt('language_pack', async () => {
        const pack = await loadLanguagePack(tag);
        // What stands on the screen is drawn anew only once, and names exercises too.
        if (tag === 'ar') nameExercisesByCountry();
        install(pack);
      });
    }
    return () => {
      isCurrent = false;
    };
  }, [tag]);
}

/** Egyptian Arabic is written in the app itself. */
function packTag({ locale, languageTag }: Language): string | undefined {
  if (locale === 'ar') return 'ar';
  return locale === 'en' ? catalogTag(languageTag ?? 'en') : undefined;
}
