/*
 * Draws one group as a card: its members with their training days, the best times and challenges,
 * the buttons that call everyone to train, and the way out. GroupCard takes the shared actions and
 * the load time from friends and hands them down, so the parts below act through the same
 * functions. Leave holds the only local state, which is whether the question about closing is
 * open.
 */
import { countMessage } from '@velmo/localisation';
import { useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import type { FriendGroup } from '../../../domain/cloud/community/snapshot';
import { Confirm } from '../../../ui/choices/Confirm';
import { Button } from '../../../ui/controls/Button';
import { Section } from '../../../ui/controls/Section';
import { TextLink } from '../../../ui/controls/TextLink';
import { Row } from '../../../ui/layout/Row';
import { isolated } from '../../../ui/text/isolated';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useTheme } from '../../../ui/theme/use-theme';
import type { Friendly } from '../friends-data';
import { FriendRow } from '../list/FriendRow';
import { KeepAway } from '../list/KeepAway';
import { useInvite } from '../list/use-invite';
import { GroupTogetherButton } from '../together/GroupTogetherButton';
import { GroupExtras } from './GroupExtras';

/**
 * GroupsTab and Leave derive their props from this type with Omit, so a new required field must be
 * supplied to them too or left out there.
 */
export type GroupCardProps = {
  readonly group: FriendGroup;
  readonly friends: Friendly;
  /** A live workout stands among the friends. */
  readonly onTogether: () => void;
};

/**
 * Members are drawn in the order in which they arrive; the ranking that the text describes isn't
 * worked out here. A trainingDays of null leaves the end of the row empty, while 0 is a real count
 * and is shown.
 */
export function GroupCard({ group, friends, onTogether }: GroupCardProps) {
  const { locale, text } = useDisplay();
  const { surface } = useTheme();
  // The button below gives this a groupId, where the friend's sheet gives it a userId. The card
  // has no time chooser of its own, as GroupsTab draws one above the cards.
  const invite = useInvite(friends);
  // owner is the user's own id, so their own row gets no KeepAway. loadedAtMs becomes the now of
  // the extras, which ties best times and finished challenges to the moment of loading.
  const { owner, busy, act, perform, loadedAtMs } = friends;
  return (
    <Section>
      <Label bold literal size={20}>
        {group.name}
      </Label>
      <Label subtle size={13}>
        {text(
          'الترتيب حسب أيام التمرين في آخر ٣٠ يوم، للي بيشاركوا تمارينهم بس. التحدي بيعدّ مرات التمرين بس، مش الأوزان ولا شكل الجسم.',
          'Members who share their workouts are ranked by their training days in the last 30 days. Challenges count only how often you train, never weights or looks.',
        )}
      </Label>
      {group.members.map((member) => (
        <View key={member.userId}>
          <FriendRow
            friend={member}
            ground={surface}
            trailing={
              member.trainingDays !== null && (
                <Label weight="semibold">{countMessage('days', member.trainingDays, locale)}</Label>
              )
            }
          />
          {member.userId !== owner && <KeepAway quiet act={act} person={member} />}
        </View>
      ))}
      <GroupExtras group={group} owner={owner} busy={busy} act={act} now={loadedAtMs} />
      <Row style={{ flexWrap: 'wrap' }}>
        <Button
          compact
          secondary
          icon="barbell"
          title={text('مين جاي؟', "Who's joining?")}
          busy={busy}
          onPress={() => invite({ groupId: group.id })}
        />
        <GroupTogetherButton groupId={group.id} busy={busy} perform={perform} onStarted={onTogether} />
      </Row>
      <Leave group={group} friends={friends} />
    </Section>
  );
}

/** Who started the group closes it for everybody, which can't be taken back. */
function Leave({
  group: { id, name, ownerId },
  friends: { owner, act, say },
}: Omit<GroupCardProps, 'onTogether'>) {
  const { text } = useDisplay();
  const filled = useFilledText();
  // Only the group's owner gets to see the question, but the hook must run before the early return
  // below, because React needs the same hooks in the same order on each render.
  const [isAsking, setIsAsking] = useState(false);
  // One request serves both cases and doesn't say which is meant; the texts around it differ by
  // who owns the group.
  const leave = () => act({ action: 'leave', groupId: id });
  // A member who didn't start the group leaves at the first press, without the question that the
  // owner gets.
  if (ownerId !== owner) {
    return (
      <TextLink role="button" tone="muted" title={text('اخرج من المجموعة', 'Leave group')} onPress={leave} />
    );
  }
  // Only cancelling sets isAsking back. Confirming leaves the question in place, so it stays on
  // screen for as long as this card does.
  return isAsking ? (
    <Confirm
      question={filled('تقفل «{group}» للكل؟', 'Close “{group}” for everyone?', {
        group: isolated(name),
      })}
      detail={text(
        'المجموعة مش هترجع تاني. صحابك زي ما هما.',
        "You can't bring the group back. Your friends stay your friends.",
      )}
      confirm={text('أيوه، اقفلها', 'Yes, close it')}
      onConfirm={leave}
      onCancel={() => setIsAsking(false)}
    />
  ) : (
    <TextLink
      role="button"
      tone="muted"
      title={text('اقفل المجموعة', 'Close the group')}
      onPress={() => {
        say(undefined);
        setIsAsking(true);
      }}
    />
  );
}
