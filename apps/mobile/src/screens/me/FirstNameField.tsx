/*
 * Edits the first name that the coach uses, starting from the stored identity. What is typed stays
 * in this field until it loses focus, is submitted or the user leaves, and then the same `save`
 * writes it through `update`. A name that fails the check shows an error and isn't written.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { cleanFirstName, LONGEST_FIRST_NAME, validFirstName } from '../../domain/guide/onboarding/first-name';
import { withFirstName } from '../../domain/guide/onboarding/identity';
import { useAppActions } from '../../store/app-context';
import { Field } from '../../ui/page/Field';
import { useSavedOnLeaving } from '../../ui/person/use-saved-on-leaving';
import { isSaved } from '../../ui/plan/is-saved';
import { Label } from '../../ui/text/Label';

/** How the coach calls the user. An empty name is forgotten. */
export function FirstNameField() {
  const { text } = useDisplay();
  const { current, update } = useAppActions();
  // Read once, so a later change of the stored name doesn't overwrite what is being typed.
  const [typed, setTyped] = useState(() => current().identity?.firstName ?? '');
  // An empty field is no error, or clearing it could not remove the stored name.
  const isWrong = typed.trim() !== '' && !validFirstName(typed);
  const save = () => {
    // A wrong name leaves the stored one as it was, also on leaving.
    if (!isWrong) isSaved(update((state) => withFirstName(state, cleanFirstName(typed))));
  };
  useSavedOnLeaving(save);
  return (
    <View style={{ gap: 6 }}>
      <Field
        label={text('الاسم الأول', 'First name')}
        value={typed}
        onChangeText={setTyped}
        onBlur={save}
        onSubmitEditing={save}
        maxLength={LONGEST_FIRST_NAME}
        returnKeyType="done"
        autoCapitalize="words"
        autoComplete="name-given"
        autoCorrect={false}
        error={isWrong ? text('حروف بس.', 'Use letters only.') : undefined}
      />
      <Label subtle size={13}>
        {text(
          'اسمك بيفضل على موبايلك وفي النسخة الاحتياطية لحسابك، وكيفو بيناديك بيه.',
          "Your name stays on this phone and in your account's backup. Kivo uses it when he talks to you.",
        )}
      </Label>
    </View>
  );
}
