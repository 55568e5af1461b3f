import type { SocialProfile } from '@velmo/contracts';
import { useState } from 'react';
import { useDisplay } from '../../../display/display-context';
import { Button } from '../../../ui/controls/Button';
import { Divider } from '../../../ui/controls/Divider';
import { TextLink } from '../../../ui/controls/TextLink';
import { WhyLink } from '../../../ui/guide/WhyLink';
import { Row } from '../../../ui/layout/Row';
import { Sheet } from '../../../ui/page/Sheet';
import type { Friendly } from '../friends-data';
import { Outcome } from '../Outcome';
import { Availability } from './Availability';
import { ProfileFields } from './ProfileFields';
import { SharingSwitches } from './SharingSwitches';
import { useProfileDraft } from './use-profile-draft';

export type PrivacySheetProps = { readonly friends: Friendly; readonly profile: SocialProfile };

/** All that friends see of the user. Each opening begins with what is saved. */
export function PrivacySheet({ friends, profile }: PrivacySheetProps) {
  const { isPrivacyOpen } = friends;
  const [opened, setOpened] = useState({ isOpen: isPrivacyOpen, times: 0 });
  if (opened.isOpen !== isPrivacyOpen) {
    setOpened({ isOpen: isPrivacyOpen, times: opened.times + Number(isPrivacyOpen) });
  }
  return <Editor key={opened.times} friends={friends} profile={profile} />;
}

function Editor({ friends, profile }: PrivacySheetProps) {
  const { text } = useDisplay();
  const { busy, isPrivacyOpen, closePrivacy } = friends;
  const edited = useProfileDraft(friends, profile, profile.username);
  const { draft, change, isNameUsable, save } = edited;
  return (
    <Sheet
      visible={isPrivacyOpen}
      title={text('مين يشوف إيه', 'Who sees what')}
      action={<WhyLink id="friendsPrivacy" />}
      footer={
        <>
          <Outcome friends={friends} />
          <Row>
            <Button
              title={text('احفظ', 'Save')}
              busy={busy}
              disabled={!isNameUsable}
              style={{ flex: 1 }}
              onPress={save}
            />
            <TextLink role="button" title={text('إلغاء', 'Cancel')} onPress={closePrivacy} />
          </Row>
        </>
      }
      onClose={closePrivacy}
    >
      <ProfileFields profile={edited} />
      <Divider />
      <SharingSwitches profile={edited} />
      <Divider />
      <Availability slots={draft.availability} onChange={(availability) => change({ availability })} />
    </Sheet>
  );
}
