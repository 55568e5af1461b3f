import type { SocialAction } from '@velmo/contracts';
import type { Database } from '../database';
import { Refusal } from '../refusal';
import { createAlerts } from './alerts';
import { friendBoard } from './board';
import { createCare } from './care';
import { createFriends } from './friends';
import { createGroups } from './groups';
import { createInvitations } from './invitations';
import { createPeople } from './people';
import type { Profiles } from './profiles';
import { createTogether } from './together';
import { createWeeklyNotes } from './weekly-notes';

/** Friends, groups and helpers. */
export function createCommunity(database: Database, profiles: Profiles, tell: (line: string) => void) {
  const alerts = createAlerts(profiles, tell);
  const people = createPeople(database, profiles);
  const friends = createFriends(database, people, profiles, alerts);
  const groups = createGroups(database, people, alerts);
  const invitations = createInvitations(database, people, groups, alerts);
  const care = createCare(database, people, alerts);
  const together = createTogether(database, people, groups, alerts);
  const tellOfWeek = createWeeklyNotes(database, people, alerts);

  /** Gives whether everybody who should hear of it has been told. */
  function perform(accountId: string, action: SocialAction): boolean {
    switch (action.action) {
      case 'profile':
        profiles.save(accountId, action.profile);
        return true;
      case 'request':
        return friends.request(accountId, action);
      case 'respond':
        return friends.respond(accountId, action);
      case 'remove':
        return friends.remove(accountId, action);
      case 'mute':
        return friends.mute(accountId, action);
      case 'block':
        return friends.block(accountId, action);
      case 'report':
        return friends.report(accountId, action);
      case 'started':
        return friends.started(accountId);
      case 'ping':
        return invitations.ping(accountId, action);
      case 'reply':
        return invitations.reply(accountId, action);
      case 'group':
        return groups.group(accountId, action);
      case 'leave':
        return groups.leave(accountId, action);
      case 'challenge':
        return groups.challenge(accountId, action);
      case 'endChallenge':
        return groups.endChallenge(accountId, action);
      case 'careHelper':
        return care.careHelper(accountId, action);
      case 'careRespond':
        return care.careRespond(accountId, action);
      case 'careCheckIn':
        return care.careCheckIn(accountId, action);
      case 'careLeave':
        return care.careLeave(accountId, action);
      case 'careStatus':
        return care.careStatus(accountId, action);
      case 'together':
        return together.together(accountId, action);
      case 'togetherJoin':
        return together.togetherJoin(accountId, action);
      case 'togetherShare':
        return together.togetherShare(accountId, action);
      case 'togetherProgress':
        return together.togetherProgress(accountId, action);
      case 'togetherCheer':
        return together.togetherCheer(accountId, action);
      case 'push':
        // No push service works for this server, and nobody should believe that one does.
        if (action.enabled) throw new Refusal(503, 'CONFIGURATION_REQUIRED');
        return true;
    }
  }

  return {
    act: (accountId: string, action: SocialAction): boolean =>
      database.transaction(() => perform(accountId, action)),

    /** All that the user may see. Whoever has no profile yet has nobody either. */
    snapshotOf(accountId: string) {
      const profile = profiles.profileOf(accountId);
      if (!profile) return { friends: [], requests: [], pings: [], groups: [], blocked: [] };
      tellOfWeek(accountId);
      for (const id of people.friendsOf(accountId)) care.tellOfQuietDays(id);
      return {
        profile,
        friends: people.friendsOf(accountId).map((id) => people.seenBy(accountId, id)),
        requests: friends.requestsOf(accountId),
        pings: invitations.invitationsOf(accountId),
        groups: groups.groupsOf(accountId),
        blocked: friends.blockedBy(accountId),
        care: care.careOf(accountId),
        together: together.sessionsOf(accountId),
      };
    },

    boardOf: (accountId: string, days: number) =>
      profiles.profileOf(accountId)
        ? friendBoard(database, people, accountId, days)
        : { optedIn: false, rows: [], hidden: 0 },
  };
}
