/*
 * Shows a reserved username as it is, or else a form in which to draft one. The draft lives in the
 * form while it is typed and checked, and goes to the store when the button is pressed, together
 * with the result of the check and the time. Once the stored status becomes reserved, the form
 * gives way to the plain name.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { withUsernameDraft } from '../../domain/guide/onboarding/identity';
import type { UsernameCheck } from '../../domain/person/username/username-check';
import { useAppActions, useAppState } from '../../store/app-context';
import { Button } from '../../ui/controls/Button';
import { isSaved } from '../../ui/plan/is-saved';
import { Announcement } from '../../ui/text/Announcement';
import { Label } from '../../ui/text/Label';
import { ReservedUsername } from '../../ui/username/ReservedUsername';
import { UsernameField } from '../../ui/username/UsernameField';
import { useUsernameCheck } from '../../ui/username/use-username-check';

/** The name by which friends find the user. Once the account holds it, it is changed elsewhere. */
export function Username() {
  // The status decides and not the name, since a draft has a name in the store as well.
  const reserved = useAppState(({ identity }) =>
    identity?.usernameStatus === 'reserved' ? identity.usernameDraft : undefined,
  );
  return reserved === undefined ? <UsernameDraft /> : <ReservedUsername username={reserved} />;
}

/**
 * Results with which the draft cannot be saved. Checking is among them, so the button waits for an
 * answer. Any other result lets the draft through, and its kind is stored with it.
 */
const REFUSED: readonly UsernameCheck['kind'][] = ['taken', 'reserved', 'invalid', 'checking'];

function UsernameDraft() {
  const { text } = useDisplay();
  const { current, update } = useAppActions();
  const displayName = useAppState(({ identity }) => identity?.firstName ?? '');
  // Read once from the current state and not subscribed to, so a later change in the store does
  // not overwrite what is being typed.
  const [draft, setDraft] = useState(() => current().identity?.usernameDraft ?? '');
  // Holds the text that was saved and not a yes or no, so an edit takes the tick away without a
  // reset. After saving mona, typing mona2 hides it, and going back to mona shows it again.
  const [saved, setSaved] = useState<string>();
  const check = useUsernameCheck(draft, { enabled: draft !== '' });
  const isJustSaved = draft !== '' && saved === draft;
  const save = async () => {
    const now = new Date().toISOString();
    if (await isSaved(update((state) => withUsernameDraft(state, draft, check.kind, now)))) {
      // This is the draft as it was when the button was pressed. If the user typed on during the
      // save, the new text does not pass for saved.
      setSaved(draft);
    }
  };
  return (
    <View style={{ gap: 12 }}>
      <UsernameField value={draft} onChange={setDraft} check={check} displayName={displayName} />
      <Button
        secondary
        title={text('احفظ اسم المستخدم', 'Save username')}
        icon={isJustSaved ? 'checkmark-circle' : undefined}
        disabled={draft === '' || REFUSED.includes(check.kind)}
        onPress={save}
      />
      <Announcement>{isJustSaved ? text('اتحفظ', 'Saved') : ''}</Announcement>
      <Label subtle size={13}>
        {text(
          'بيتحجز لما تسجّل دخول وتعمل بروفايل للصحاب.',
          "It's reserved when you sign in and create a friends profile.",
        )}
      </Label>
    </View>
  );
}
