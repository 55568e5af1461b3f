import type { Friendly } from '../friends-data';

/** Invites a friend or a group for the chosen time. */
export function useInvite({ act, say, inviteTime }: Friendly) {
  return async (target: { readonly userId: string } | { readonly groupId: string }) => {
    const at = inviteTime.at(Date.now());
    if (at) await act({ action: 'ping', ...target, kind: 'planned', at });
    else if (inviteTime.moment === 'now') await act({ action: 'ping', ...target, kind: 'now' });
    else {
      say({
        ar: 'الميعاد ده فات. اختار وقت جاي، النهارده أو بكرة.',
        en: 'That time has passed. Pick a later time today, or pick tomorrow.',
      });
    }
  };
}
