import type { AppLocale, LocalizedText } from '@velmo/contracts';
import { useEffect, useRef } from 'react';
import { speakCue } from '../../domain/coach/spoken-cues';

export type RestCueProps = {
  /** Seconds that are left of the rest. */
  readonly rest: number;
  readonly enabled: boolean;
  readonly locale: AppLocale;
  readonly languageTag?: string | undefined;
  /** What to say when the rest is over. */
  readonly cue: LocalizedText | undefined;
};

/** Says when ten seconds are left, and then what comes next: nobody has to look at the phone. */
export function RestCue({ rest, enabled, locale, languageTag, cue }: RestCueProps): null {
  const previous = useRef(rest);
  const { ar, en } = cue ?? {};
  useEffect(() => {
    const before = previous.current;
    previous.current = rest;
    if (!enabled) return;
    const isNear = before > 10 && rest >= 1 && rest <= 10;
    if (isNear) speakCue(TEN_SECONDS, locale, languageTag);
    else if (before > 0 && rest === 0 && ar !== undefined && en !== undefined) {
      speakCue({ ar, en }, locale, languageTag);
    }
  }, [rest, enabled, locale, languageTag, ar, en]);
  return null;
}

const TEN_SECONDS: LocalizedText = { ar: 'فاضل عشر ثواني', en: 'Ten seconds' };
