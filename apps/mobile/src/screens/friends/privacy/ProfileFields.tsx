import { useDisplay } from '../../../display/display-context';
import { Field } from '../../../ui/page/Field';
import { UsernameField } from '../../../ui/username/UsernameField';
import type { ProfileDraft } from './use-profile-draft';

/** By which names friends know the user. */
export function ProfileFields({ profile }: { readonly profile: ProfileDraft }) {
  const { text } = useDisplay();
  const { draft, check, change } = profile;
  return (
    <>
      <UsernameField
        value={draft.username}
        displayName={draft.displayName}
        check={check}
        note={text('صحابك هيدوّروا عليك بالاسم ده', 'Friends find you by this name')}
        onChange={(username) => change({ username })}
      />
      <Field
        inColumn
        label={text('الاسم المعروض', 'Display name')}
        value={draft.displayName}
        maxLength={40}
        onChangeText={(displayName) => change({ displayName })}
      />
    </>
  );
}
