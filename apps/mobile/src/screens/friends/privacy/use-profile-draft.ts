import { type SocialProfile, socialProfileSchema } from '@velmo/contracts';
import { useState } from 'react';
import { isUsable } from '../../../domain/cloud/community/profile-draft';
import { useAppState } from '../../../store/app-context';
import { useUsernameCheck } from '../../../ui/username/use-username-check';
import type { FriendsScreen } from '../use-friends';

export type ProfileDraft = ReturnType<typeof useProfileDraft>;

/** A profile while it is edited. What the server sends meanwhile never touches it. */
export function useProfileDraft(
  { perform, say }: Pick<FriendsScreen, 'perform' | 'say'>,
  initial: SocialProfile,
  /** The name that the account has already, of which nothing needs to be asked. */
  ownName?: string,
) {
  const timezone = useAppState((state) => state.timezone);
  const [draft, setDraft] = useState(initial);
  const { username } = draft;
  const check = useUsernameCheck(username, { enabled: username !== '' && username !== ownName });
  return {
    draft,
    check,
    isNameUsable: isUsable(draft.username, check),
    change: (changes: Partial<SocialProfile>) => setDraft((latest) => ({ ...latest, ...changes })),
    save: async () => {
      const { data: profile } = socialProfileSchema.safeParse({ ...draft, timezone });
      if (profile) await perform({ action: 'profile', profile });
      else
        say({
          ar: 'راجع اسم المستخدم والاسم والمواعيد.',
          en: 'Check your username, your name and the times when you can train.',
        });
    },
  };
}
