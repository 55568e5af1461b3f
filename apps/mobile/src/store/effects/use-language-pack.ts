import { activePackTag, catalogTag, setLanguagePack } from '@velmo/localisation';
import { useEffect } from 'react';
import { hasLanguagePack, loadLanguagePack } from '../../domain/region/language-packs';
import type { AppState } from '../../state/app-state';
import { useApp } from '../app-context';

/** Installs the translation of the language that the user reads, and calls back once the texts are others. */
export function useLanguagePack(onChange: () => void): void {
  const tag = packTag(useApp().state);

  useEffect(() => {
    let isCurrent = true;
    const install = (pack: Parameters<typeof setLanguagePack>[0]) => {
      if (!isCurrent) return;
      setLanguagePack(pack);
      onChange();
    };
    if (tag === undefined || !hasLanguagePack(tag)) {
      if (activePackTag() !== undefined) setTimeout(() => install(null));
    } else if (activePackTag() !== tag) {
      // Without its pack a language keeps the texts that the app has for it.
      loadLanguagePack(tag).then(install, () => undefined);
    }
    return () => {
      isCurrent = false;
    };
  }, [tag, onChange]);
}

/** Egyptian Arabic is written in the app itself. */
function packTag({ locale, languageTag }: AppState): string | undefined {
  if (locale === 'ar') return 'ar';
  return locale === 'en' ? catalogTag(languageTag) : undefined;
}
