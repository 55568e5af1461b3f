import type { LeaderboardProfile, LocalizedText } from '@velmo/contracts';
import { normalizeCountry } from '@velmo/localisation';
import { useCallback, useState } from 'react';
import { ApiClientError } from '../../domain/cloud/api/api-client-error';
import type { LeaderboardResult } from '../../domain/cloud/community/leaderboard';
import { useAppState } from '../../store/app-context';
import { leaderboard } from '../../store/cloud';
import { useLocaleText } from '../../ui/guide/use-locale-text';
import { useNewestLoad } from './use-newest-load';

export type BoardScope = 'global' | 'country';
export type Leaderboard = ReturnType<typeof useLeaderboard>;

/** What of the board the user looks at. */
type View = { readonly scope: BoardScope; readonly exerciseId: string | undefined };
type Draft = { readonly pseudonym?: string; readonly country?: string };

/** The public board, and how the user takes part in it. */
export function useLeaderboard(ownerId: string) {
  const shown = useLocaleText();
  const homeCountry = useAppState(({ region }) => (region ? normalizeCountry(region.country) : 'EG'));
  /** Undefined until it is known, null for somebody who never joined. */
  const [profile, setProfile] = useState<LeaderboardProfile | null>();
  /** What the user has typed and not saved. */
  const [draft, setDraft] = useState<Draft>({});
  const [view, setView] = useState<View>({ scope: 'global', exerciseId: undefined });
  const [answer, setAnswer] = useState<{ readonly view: View; readonly result: LeaderboardResult }>();
  const [error, setError] = useState<string>();
  const [loading, setLoading] = useState(false);

  const fail = useCallback(
    (reason: unknown) => {
      const code = reason instanceof ApiClientError ? reason.code : '';
      setError(shown(ERRORS[code] ?? UNREACHABLE));
    },
    [shown],
  );

  const load = useNewestLoad(
    useCallback(
      async (isNewest) => {
        setLoading(true);
        setError(undefined);
        try {
          const joined = await leaderboard.fetchProfile(ownerId);
          const country = view.scope === 'country' ? joined?.country : undefined;
          const result = joined?.optedIn
            ? await leaderboard.fetchBoard(ownerId, { country, exerciseId: view.exerciseId })
            : undefined;
          if (!isNewest()) return;
          setProfile(joined);
          setAnswer(result && { view, result });
        } catch (reason) {
          if (isNewest()) fail(reason);
        } finally {
          if (isNewest()) setLoading(false);
        }
      },
      [ownerId, view, fail],
    ),
  );

  const pseudonym = draft.pseudonym ?? profile?.pseudonym ?? '';
  const country = draft.country ?? profile?.country ?? homeCountry ?? '';

  return {
    profile,
    pseudonym,
    /** A code, or what was typed of one; empty until the user has chosen. */
    country,
    edit: (changes: Draft) => setDraft((known) => ({ ...known, ...changes })),
    view,
    look: (changes: Partial<View>) => setView((known) => ({ ...known, ...changes })),
    /** Absent until the board that the user looks at is there. */
    result: answer?.view === view ? answer.result : undefined,
    error,
    loading,
    load,

    /** Joins the board or changes how one stands there. Leaving keeps the name for another time. */
    async save(optedIn: boolean): Promise<void> {
      setLoading(true);
      setError(undefined);
      const typed = { pseudonym: pseudonym.trim(), country: country.trim().toUpperCase() };
      const saved = { ...typed, ...(!optedIn && profile), optedIn };
      try {
        await leaderboard.saveProfile(ownerId, saved);
      } catch (reason) {
        fail(reason);
        return setLoading(false);
      }
      setProfile(saved);
      setDraft({});
      setAnswer(undefined);
      await load();
    },
  };
}

const UNREACHABLE: LocalizedText = {
  ar: 'مقدرناش نجيب الترتيب. جرّب تاني.',
  en: "Couldn't load the board. Try again.",
};

const ERRORS: Readonly<Record<string, LocalizedText>> = {
  INVALID_REQUEST: {
    ar: 'اختار اسم مستعار من ٢ لـ٣٠ حرف، واكتب كود بلدك من حرفين.',
    en: "Choose a nickname of 2 to 30 characters, and enter your country's two-letter code.",
  },
  CONFIGURATION_REQUIRED: {
    ar: 'الترتيب لسه مش متاح.',
    en: "The consistency board isn't available yet.",
  },
};
