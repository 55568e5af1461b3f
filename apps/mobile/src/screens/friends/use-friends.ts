/*
 * Joins the loaded social snapshot with the sheets and messages of the friends page, and gives the
 * screen one object to work with. An action goes through perform, which clears the old message,
 * hands finish to social.act for the follow-up, and turns the outcome into a message or the
 * unknown-name flag. Opening or closing a sheet clears the message too, so it doesn't carry over
 * to the next one. While a live session is joined, a timer reloads the snapshot.
 */
import { friendCode, type LocalizedText, type SocialAction } from '@velmo/contracts';
import { useCallback, useEffect, useState } from 'react';
import { shareText } from '../../device/share-sheet';
import { withReservedUsername } from '../../domain/person/username/reserve-username';
import { useAppActions } from '../../store/app-context';
import { useSocialSnapshot } from '../../ui/cloud/use-social-snapshot';
import type { NoticeTone } from '../../ui/controls/Notice';
import { endAfter } from '../../ui/for-a-while';
import { isSaved } from '../../ui/plan/is-saved';
import { track } from '../../ui/telemetry';
import { doneMessage, failureMessage, type Message } from './action-messages';
import { useInviteTime } from './list/use-invite-time';

const RELOAD_WHILE_TOGETHER_MS = 30_000;
/** Long enough to read that something was done. What went wrong stays. */
const DONE_IS_SHOWN_MS = 7000;

export type FriendsScreen = ReturnType<typeof useFriends>;

export function useFriends(ownerId: string | null) {
  const { update } = useAppActions();
  const social = useSocialSnapshot(ownerId);
  const { data, failure, refresh } = social;
  const { message, say } = useMessage();
  const [isPrivacyOpen, setIsPrivacyOpen] = useState(false);
  const [isAddOpen, setIsAddOpen] = useState(false);
  const [isUnknown, setIsUnknown] = useState(false);
  const [friendId, setFriendId] = useState<string>();
  const inviteTime = useInviteTime();

  // An invitation that isn't accepted yet doesn't count, and neither does data that hasn't loaded,
  // so no timer runs for them.
  const isTogether = data?.together?.some(({ status }) => status === 'joined') ?? false;
  useEffect(() => {
    if (!isTogether) return;
    const timer = setInterval(refresh, RELOAD_WHILE_TOGETHER_MS);
    return () => clearInterval(timer);
  }, [isTogether, refresh]);

  // Follow-up of an action, by its kind: the sheet it was sent from closes, and a new username is
  // also written to the app's own state.
  const finish = (action: SocialAction) => {
    if (action.action === 'profile') {
      setIsPrivacyOpen(false);
      isSaved(update((state) => withReservedUsername(state, action.profile.username)));
    }
    if (action.action === 'request') {
      setIsAddOpen(false);
      setIsUnknown(false);
    }
    // Some actions have no groupId field at all, hence the check with "in". A groupId that is
    // present but undefined is tracked as a friend.
    const isForGroup = 'groupId' in action && action.groupId !== undefined;
    track('social_action', { action: action.action, target_kind: isForGroup ? 'group' : 'friend' });
  };

  /** Gives whether it was done. */
  const perform = async (action: SocialAction): Promise<boolean> => {
    // A second press while an action runs is dropped before say, so it doesn't touch the message.
    if (social.busy) return false;
    say(undefined);
    const outcome = await social.act(action, () => finish(action));
    if (!outcome) return false;
    if (outcome.isDone) {
      const { text, tone } = doneMessage(action, outcome.isTold, data);
      say(text, tone);
    } else fail(action, outcome.code);
    return outcome.isDone;
  };

  // An unknown name in a request sets a flag in place of a message. With NOT_FOUND on another
  // action the message is shown and the snapshot reloaded.
  const fail = (action: SocialAction, code: string | undefined) => {
    const isMissing = code === 'NOT_FOUND';
    if (isMissing && action.action === 'request') return setIsUnknown(true);
    say(failureMessage(action.action, code));
    // Whoever it was about has gone since the friends were loaded.
    if (isMissing) social.refresh();
  };

  const username = data?.profile?.username;
  return {
    ...social,
    /** Why what is shown may be old, or why there is nothing. */
    loadFailure: failure === undefined ? undefined : loadFailure(failure),
    message,
    say,
    perform,
    // Stands after the spread of social, so it replaces social.act: callers get the messages and
    // follow-up of perform, but not its result.
    act: async (action: SocialAction) => {
      await perform(action);
    },
    inviteTime,
    isPrivacyOpen,
    openPrivacy: () => {
      say(undefined);
      setIsPrivacyOpen(true);
    },
    closePrivacy: () => {
      say(undefined);
      setIsPrivacyOpen(false);
    },
    isAddOpen,
    openAdd: () => {
      say(undefined);
      setIsUnknown(false);
      setIsAddOpen(true);
    },
    closeAdd: () => {
      say(undefined);
      setIsAddOpen(false);
    },
    /** Nobody has the name that a request was sent to. */
    isUnknown,
    forgetUnknown: () => setIsUnknown(false),
    /** Whose sheet is open, as long as they are a friend. */
    friend: data?.friends.find(({ userId }) => userId === friendId),
    openFriend: (userId: string) => {
      say(undefined);
      // The id is kept, not the friend, so each render looks the friend up in the latest data.
      // When they are no longer in it, friend becomes undefined.
      setFriendId(userId);
    },
    closeFriend: () => {
      say(undefined);
      setFriendId(undefined);
    },
    shareCode: async () => {
      if (!username) return;
      try {
        await shareText(friendCode(username));
      } catch {
        // No tone is given, so it counts as an error and stays until another message or a clearing
        // replaces it.
        say({
          ar: 'المشاركة مش متاحة هنا. قول لصاحبك اسم المستخدم بتاعك.',
          en: "You can't share from here. Tell your friend your username.",
        });
      }
    },
  };
}

function useMessage() {
  const [message, setMessage] = useState<Message>();
  // Each call of say with a text makes a new object, so the time starts again even when the same
  // words are said twice.
  useEffect(() => {
    if (message && message.tone !== 'error') return endAfter(DONE_IS_SHOWN_MS, () => setMessage(undefined));
  }, [message]);
  // Without a text the message is cleared, whatever the tone. useCallback keeps the function the
  // same between renders.
  const say = useCallback(
    (text: LocalizedText | undefined, tone: NoticeTone = 'error') => setMessage(text && { text, tone }),
    [],
  );
  return { message, say };
}

const loadFailure = (code: string): LocalizedText =>
  code === 'CONFIGURATION_REQUIRED'
    ? {
        ar: 'صفحة الصحاب لسه مش متاحة.',
        en: "The Friends page isn't available yet.",
      }
    : {
        ar: 'صفحة الصحاب مش شغّالة دلوقتي. جرّب تاني.',
        en: "The Friends page isn't working right now. Try again.",
      };
