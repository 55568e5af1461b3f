import type { SocialProfile } from '@velmo/contracts';
import { useDisplay } from '../../../display/display-context';
import { usernameInText } from '../../../domain/person/username/username-check';
import { friendPush } from '../../../store/cloud';
import { Button } from '../../../ui/controls/Button';
import { SectionTitle } from '../../../ui/controls/SectionTitle';
import { TextLink } from '../../../ui/controls/TextLink';
import { MenuCard } from '../../../ui/menu/MenuCard';
import { MenuRow } from '../../../ui/menu/MenuRow';
import { linkTo } from '../../../ui/open-path';
import type { Friendly } from '../friends-data';
import { useLabelFor } from '../use-label-for';
import { CareHelpers } from './CareHelpers';

export type MoreTabProps = { readonly friends: Friendly; readonly profile: SocialProfile };

export function MoreTab({ friends, profile }: MoreTabProps) {
  const { text } = useDisplay();
  const { data, owner, busy, act, loadedAtMs, openPrivacy, refresh } = friends;
  const labelFor = useLabelFor();
  const unblock = text('فك الحظر', 'Unblock');
  return (
    <>
      <MenuCard>
        <MenuRow
          icon="podium"
          title={text('ترتيب الصحاب', 'Friends board')}
          subtitle={
            profile.friendBoard
              ? text(
                  'أيام التمرين بس • مع الصحاب اللي مشغّلين الترتيب',
                  'Training days only • with friends who also turned the board on',
                )
              : text('مقفول • شغّله من «مين يشوف إيه»', 'Off • turn it on in “Who sees what”')
          }
          onPress={linkTo('/leaderboard?mode=friends')}
        />
        <MenuRow
          icon="shield-checkmark"
          title={text('مين يشوف إيه', 'Who sees what')}
          subtitle={text('الخصوصية وأوقات فراغك', 'Privacy and the times you can train')}
          onPress={openPrivacy}
        />
        <MenuRow
          icon="refresh"
          title={text('تحديث', 'Refresh')}
          subtitle={text('هات آخر الطلبات والدعوات', 'Get the latest requests and invites')}
          onPress={refresh}
        />
      </MenuCard>
      <CareHelpers data={data} owner={owner} busy={busy} act={act} now={loadedAtMs} />
      <PhoneAlerts friends={friends} />
      {data.blocked.length > 0 && (
        <>
          <SectionTitle title={text('المحظورين', 'Blocked')} />
          <MenuCard>
            {data.blocked.map(({ userId, username }) => (
              <MenuRow
                key={userId}
                icon="ban"
                title={usernameInText(username)}
                trailing={
                  <TextLink
                    role="button"
                    size={14}
                    title={unblock}
                    label={labelFor(unblock, username)}
                    onPress={() => act({ action: 'block', userId, blocked: false })}
                  />
                }
              />
            ))}
          </MenuCard>
        </>
      )}
    </>
  );
}

function PhoneAlerts({ friends: { owner, say } }: { readonly friends: Friendly }) {
  const { text } = useDisplay();
  const enable = async () => {
    try {
      await friendPush.registerFriendPush(owner);
      say({ ar: 'تنبيهات الصحاب اشتغلت', en: 'Notifications about friends are on' }, 'success');
    } catch {
      say({
        ar: 'مقدرناش نشغّل التنبيهات. بتشتغل على الموبايل بس، وبإذن منك. لو الإذن موجود، جرّب بعدين.',
        en: "Couldn't turn on notifications. They need a phone and your permission. If you've given it, try again later.",
      });
    }
  };
  const disable = async () => {
    try {
      await friendPush.unregisterFriendPush(owner);
      say({ ar: 'وقّفنا تنبيهات الصحاب', en: 'Notifications about friends are off' }, 'success');
    } catch {
      say({
        ar: 'مقدرناش نوقّف التنبيهات. جرّب تاني لما النت يرجع.',
        en: "Couldn't turn off notifications. Try again when you're online.",
      });
    }
  };
  return (
    <>
      <SectionTitle title={text('تنبيهات الصحاب على الموبايل', 'Phone notifications about friends')} />
      <Button
        secondary
        icon="notifications"
        title={text('شغّل التنبيهات', 'Turn on notifications')}
        onPress={enable}
      />
      <TextLink
        role="button"
        title={text('وقّف التنبيهات على الموبايل ده', 'Turn off notifications on this phone')}
        onPress={disable}
      />
    </>
  );
}
