import { countMessage, number } from '@velmo/localisation';
import { useState } from 'react';
import { useDisplay } from '../../../display/display-context';
import { type FriendNews, friendNews } from '../../../domain/cloud/community/friend-news';
import type { SocialSnapshot } from '../../../ui/cloud/use-social-snapshot';
import { Button } from '../../../ui/controls/Button';
import { Row } from '../../../ui/layout/Row';
import { GroupHeading } from '../../../ui/menu/GroupHeading';
import { InitialDisc } from '../../../ui/menu/InitialDisc';
import { KivoFace } from '../../../ui/menu/KivoFace';
import { MenuCard } from '../../../ui/menu/MenuCard';
import { MenuRow } from '../../../ui/menu/MenuRow';
import { linkTo } from '../../../ui/open-path';
import { isolated } from '../../../ui/text/isolated';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useNow } from '../../../ui/use-now';

export type FriendsBlockProps = { readonly ownerId: string | null; readonly social: SocialSnapshot };

/** What friends are up to, and the way to more of them. */
export function FriendsBlock({ ownerId, social }: FriendsBlockProps) {
  const { locale, text } = useDisplay();
  const now = useNow();
  const openFriends = linkTo('/friends');
  const title = text('صحابي', 'Friends');
  const { data, enabled } = social;
  if (ownerId === null || !enabled) {
    return (
      <>
        <GroupHeading title={title} />
        <MenuCard>
          <MenuRow
            icon="people"
            title={text('إضافة الصحاب محتاجة حساب', 'You need an account to add friends')}
            subtitle={text(
              'دعوات تمرين ومجموعات صحاب • مكانك عمره ما بيتشارك',
              'Workout invites and groups • your location is never shared',
            )}
            onPress={linkTo('/account?new=1')}
          />
        </MenuCard>
      </>
    );
  }
  const news = data ? friendNews(data, ownerId, Date.parse(now)) : [];
  const groups = data?.groups ?? [];
  const isAlone = data !== null && data.friends.length === 0 && news.length === 0;
  return (
    <>
      <GroupHeading
        title={title}
        {...(data &&
          data.friends.length > 0 && {
            action: `${text('الكل', 'All')} • ${number(data.friends.length, locale)}`,
            onAction: openFriends,
          })}
      />
      {isAlone && (
        <MenuCard>
          <MenuRow
            leading={<KivoFace size={44} />}
            title={text('ضيف صاحبك باسم المستخدم أو الـQR.', 'Add a friend by their @username or QR code.')}
          />
        </MenuCard>
      )}
      {!isAlone && news.length + groups.length > 0 && (
        <MenuCard>
          {news.map((one) => (
            <NewsRow key={one.id} news={one} social={social} />
          ))}
          {groups.length > 0 && (
            <MenuRow
              icon="people-circle"
              title={text('مجموعات صحابي والتمرين سوا', 'My groups and workouts with friends')}
              subtitle={groups
                .slice(0, 2)
                .map(({ name }) => name)
                .join(' • ')}
              onPress={linkTo('/friends?tab=groups')}
            />
          )}
        </MenuCard>
      )}
      <Row style={{ flexWrap: 'wrap', gap: 10 }}>
        <Button
          secondary={news.some(({ kind }) => kind === 'invited')}
          icon="person-add"
          title={text('ضيف صاحب', 'Add a friend')}
          style={SHARE}
          onPress={linkTo('/friends?addSheet=1')}
        />
        <Button
          secondary
          icon="qr-code-outline"
          title={text('صوّر الـQR', 'Scan a QR code')}
          style={SHARE}
          onPress={linkTo('/friends?scan=1')}
        />
      </Row>
    </>
  );
}

/** Both in one line, unless a title would have to break for it. */
const SHARE = { flexGrow: 1 } as const;

function NewsRow({ news, social }: { readonly news: FriendNews; readonly social: SocialSnapshot }) {
  const { text } = useDisplay();
  const filled = useFilledText();
  const ago = useAgo();
  const { act, busy } = social;
  const [isUnsent, setIsUnsent] = useState(false);
  const name = news.name || text('صاحبك', 'A friend');
  const disc = <InitialDisc name={news.name} isAvailable={news.kind === 'available'} />;
  switch (news.kind) {
    case 'invited':
      return (
        <MenuRow
          leading={disc}
          title={name}
          subtitle={
            isUnsent
              ? text('ردك ما اتبعتش. جرّب تاني.', "Your reply wasn't sent. Try again.")
              : text('بيقولك: نتمرن؟', 'Wants to train with you')
          }
          trailing={
            <Button
              compact
              title={text('أنا جاي', "I'll be there")}
              busy={busy}
              onPress={async () => {
                const outcome = await act({ action: 'reply', id: news.pingId, reply: 'in' });
                setIsUnsent(outcome?.isDone === false);
              }}
            />
          }
        />
      );
    case 'trained':
      return (
        <MenuRow
          leading={disc}
          title={name}
          subtitle={filled('خلّص «{title}» {when}', 'Finished “{title}” {when}', {
            title: isolated(text(news.title, news.titleEn)),
            when: ago(news.hoursAgo),
          })}
        />
      );
    case 'available':
      return (
        <MenuRow
          leading={disc}
          title={name}
          subtitle={text('متاح دلوقتي', 'Available now')}
          trailing={
            <Button
              compact
              secondary
              title={text('نتمرن؟', 'Gym?')}
              busy={busy}
              onPress={() => act({ action: 'ping', userId: news.userId, kind: 'now' })}
            />
          }
        />
      );
  }
}

function useAgo(): (hours: number) => string {
  const { locale, text } = useDisplay();
  const filled = useFilledText();
  return (hours) => {
    if (hours < 1) return text('من شوية', 'just now');
    if (hours < 24) {
      return filled('من {hours}', '{hours} ago', { hours: countMessage('hours', hours, locale) });
    }
    if (hours < 48) return text('امبارح', 'yesterday');
    return filled('من {days}', '{days} ago', { days: countMessage('days', Math.round(hours / 24), locale) });
  };
}
