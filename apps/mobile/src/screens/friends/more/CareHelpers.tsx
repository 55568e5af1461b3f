import type { CareShare } from '@velmo/contracts';
import { useState } from 'react';
import { useDisplay } from '../../../display/display-context';
import type { CareLink } from '../../../domain/cloud/community/snapshot';
import { Button } from '../../../ui/controls/Button';
import { Chip } from '../../../ui/controls/Chip';
import { Section } from '../../../ui/controls/Section';
import { ToggleRow } from '../../../ui/controls/ToggleRow';
import { Row } from '../../../ui/layout/Row';
import { GroupHeading } from '../../../ui/menu/GroupHeading';
import { track } from '../../../ui/telemetry';
import { isolated } from '../../../ui/text/isolated';
import { Label } from '../../../ui/text/Label';
import type { FriendsData } from '../friends-data';
import { CaredForCard } from './CaredForCard';
import { QuietDays } from './QuietDays';
import { SHARED, useSharedLine, useShareTexts } from './share-texts';

const MOST = 3;

/** Who checks on the user, and on whom the user checks. */
export function CareHelpers({ data, owner, busy, act, now }: FriendsData) {
  const { text } = useDisplay();
  const { helpers = [], caringFor = [] } = data.care ?? {};
  const free = data.friends.filter(
    ({ userId }) => userId !== owner && !helpers.some((helper) => helper.userId === userId),
  );
  return (
    <>
      <GroupHeading icon="heart" title={text('حد يطمن عليك', 'Someone who checks on you')} />
      <Label subtle size={14}>
        {text(
          'اختار صاحب أو حد من العيلة بيستخدم فيلمو. هيشوف اللي انت تختاره بس، وعمره ما هيشوف أوزانك ولا ملاحظاتك ولا أرقام الألم. تقدر توقّف المشاركة في أي وقت. دي مش متابعة طبية.',
          "Pick a friend or family member who uses Velmo. They see only what you choose, never your weights, notes or pain numbers. You can stop at any time. This isn't medical monitoring.",
        )}
      </Label>
      {helpers.map((helper) => (
        <HelperCard key={helper.id} helper={helper} busy={busy} act={act} />
      ))}
      {helpers.length < MOST && <Invitation friends={free} busy={busy} act={act} />}
      {caringFor.length > 0 && <GroupHeading title={text('ناس بتطمن عليهم', 'People you check on')} />}
      {caringFor.map((link) => (
        <CaredForCard key={link.id} link={link} busy={busy} act={act} now={now} />
      ))}
    </>
  );
}

type HelperCardProps = Pick<FriendsData, 'busy' | 'act'> & { readonly helper: CareLink };

function HelperCard({ helper, busy, act }: HelperCardProps) {
  const { text } = useDisplay();
  const sharedLine = useSharedLine();
  const { userId, displayName, status, share } = helper;
  const standing =
    status === 'accepted' ? text('بيطمن عليك', 'checks on you') : text('لسه ما ردّش', "hasn't answered yet");
  const heading = `${isolated(displayName)} · ${standing}`;
  return (
    <Section>
      <Label weight="semibold">{heading}</Label>
      <Label subtle size={14}>
        {sharedLine(share, 'helper') || text('مش بيشوف حاجة', 'Sees nothing')}
      </Label>
      <QuietDays
        value={share.inactivityDays ?? null}
        onChange={(inactivityDays) => {
          track('caregiver_action', { action: `inactivity_${inactivityDays ?? 'off'}` });
          act({ action: 'careHelper', userId, enabled: true, share: { ...share, inactivityDays } });
        }}
      />
      <Button
        compact
        secondary
        title={text('وقّف المشاركة', 'Stop sharing')}
        busy={busy}
        onPress={() => {
          track('caregiver_action', { action: 'stop' });
          act({ action: 'careHelper', userId, enabled: false, share });
        }}
      />
    </Section>
  );
}

type InvitationProps = Pick<FriendsData, 'busy' | 'act'> & {
  readonly friends: readonly { readonly userId: string; readonly displayName: string }[];
};

const ALL: CareShare = { activity: true, pain: true, alerts: true, inactivityDays: null };

function Invitation({ friends, busy, act }: InvitationProps) {
  const { text } = useDisplay();
  const shareTexts = useShareTexts();
  const [isOpen, setIsOpen] = useState(false);
  const [share, setShare] = useState(ALL);
  if (!isOpen) {
    return (
      <Button
        secondary
        icon="heart-outline"
        title={text('اختار حد يطمن عليك', 'Choose someone to check on you')}
        onPress={() => setIsOpen(true)}
      />
    );
  }
  return (
    <Section>
      {SHARED.map((key) => (
        <ToggleRow
          key={key}
          title={shareTexts[key]}
          value={share[key]}
          onValueChange={(isOn) => setShare({ ...share, [key]: isOn })}
        />
      ))}
      <QuietDays
        value={share.inactivityDays ?? null}
        onChange={(inactivityDays) => setShare({ ...share, inactivityDays })}
      />
      <Row wrap>
        {friends.map(({ userId, displayName }) => (
          <Chip
            key={userId}
            icon="person-add"
            title={displayName}
            disabled={busy}
            onPress={() => {
              track('caregiver_action', { action: 'invite' });
              setIsOpen(false);
              act({ action: 'careHelper', userId, enabled: true, share });
            }}
          />
        ))}
      </Row>
      {friends.length === 0 && (
        <Label>
          {text(
            'ضيف حد لصحابك الأول، وبعدين اختاره هنا.',
            'Add someone as a friend first, then pick them here.',
          )}
        </Label>
      )}
      <Button compact variant="ghost" title={text('إلغاء', 'Cancel')} onPress={() => setIsOpen(false)} />
    </Section>
  );
}
