import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { firstProfile } from '../../../domain/cloud/community/profile-draft';
import { usernameInText } from '../../../domain/person/username/username-check';
import { useAppActions, useAppState } from '../../../store/app-context';
import { Button } from '../../../ui/controls/Button';
import { Chip } from '../../../ui/controls/Chip';
import { Section } from '../../../ui/controls/Section';
import { KivoLine } from '../../../ui/guide/KivoLine';
import { Row } from '../../../ui/layout/Row';
import { DockedPage } from '../../../ui/page/DockedPage';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { Outcome } from '../Outcome';
import type { FriendsScreen } from '../use-friends';
import { ProfileFields } from './ProfileFields';
import { SharingSwitches } from './SharingSwitches';
import { type ProfileDraft, useProfileDraft } from './use-profile-draft';

/** Before anybody can be a friend, the user needs a name among them. */
export function FirstProfile({ friends }: { readonly friends: FriendsScreen }) {
  const { text } = useDisplay();
  const { current } = useAppActions();
  const edited = useProfileDraft(friends, firstProfile(current()));
  const { draft, isNameUsable, save } = edited;
  return (
    <DockedPage
      gap={14}
      edges={['bottom', 'left', 'right']}
      dock={
        <View style={{ gap: 12 }}>
          <Outcome friends={friends} />
          <Button
            title={text('احفظ وكمّل', 'Save and continue')}
            busy={friends.busy}
            disabled={!isNameUsable || draft.displayName.trim() === ''}
            onPress={save}
          />
        </View>
      }
    >
      <KivoLine
        mood="wave"
        text={text(
          'التمرين أسهل مع صاحب. اختار اسم مستخدم، وصحابك يضيفوك بيه أو بالـQR.',
          'Training is easier with a friend. Pick a username so that friends can add you by name or by QR code.',
        )}
      />
      <TakenDraft profile={edited} />
      <ProfileFields profile={edited} />
      <SharingSwitches isFirst profile={edited} />
      <Label subtle size={13}>
        {text(
          'تقدر بعدين تشغّل الملخص الأسبوعي والتشجيع وترتيب الصحاب من «مين يشوف إيه».',
          'Later, in “Who sees what”, you can turn on a weekly summary, encouragement between friends and the friends board.',
        )}
      </Label>
    </DockedPage>
  );
}

/** The name that was chosen before there was an account has gone to somebody else meanwhile. */
function TakenDraft({ profile: { draft, change } }: { readonly profile: ProfileDraft }) {
  const filled = useFilledText();
  const identity = useAppState((state) => state.identity);
  const { usernameDraft, usernameLastCheck, usernameSuggestions = [] } = identity ?? {};
  if (usernameLastCheck?.status !== 'taken' || !usernameDraft || draft.username !== usernameDraft)
    return null;
  return (
    <Section>
      <Label>
        {filled('{username} مش متاح. اختار واحد من دول:', '{username} is taken. Pick one of these:', {
          username: usernameInText(usernameDraft),
        })}
      </Label>
      <Row wrap>
        {usernameSuggestions.slice(0, 3).map((username) => (
          <Chip key={username} title={usernameInText(username)} onPress={() => change({ username })} />
        ))}
      </Row>
    </Section>
  );
}
