/*
 * Takes an age as free text and stores it as a year of birth, so the age moves on by itself each
 * year. The text lives in local state while it is typed; save turns it into a year and puts it in
 * the store on submit, on blur and when the screen goes. These can follow one another, so save
 * skips a year that is already stored.
 */
import { parseNumeric } from '@velmo/localisation';
import { OLDER_ADULT_AGE, profileAge } from '@velmo/training-engine';
import { type Ref, useState } from 'react';
import { type TextInput, View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { withBirthYear } from '../../domain/person/body/birth-year';
import { useAppActions, useAppState } from '../../store/app-context';
import { Field } from '../page/Field';
import { isSaved } from '../plan/is-saved';
import { Label } from '../text/Label';
import { useSavedOnLeaving } from './use-saved-on-leaving';

/**
 * The error text in AgeField spells out 18 and 100 in both languages, so it has to change along
 * with these.
 */
const AGES = { least: 18, most: 100 };

/**
 * save tells the two empty cases apart: undefined clears the stored year, null stops the save.
 */
export type TypedAge = number | null | undefined;

export type AgeFieldProps = {
  readonly ref?: Ref<TextInput>;
  /** Hears the age while it is typed: undefined when the field is empty, null when that is no age to train at. */
  readonly onTyped?: ((age: TypedAge) => void) | undefined;
};

/** The user's age, which is kept as a year of birth. It may stay empty. */
export function AgeField({ ref, onTyped }: AgeFieldProps) {
  const { text } = useDisplay();
  const { update } = useAppActions();
  const birthYear = useAppState(({ profile }) => profile.birthYear);
  const age = profileAge({ birthYear });
  // The stored age is read on the first render alone; a later change to birthYear does not rewrite
  // the text.
  const [typed, setTyped] = useState(age === null ? '' : String(age));
  const [isWrong, setIsWrong] = useState(false);

  const save = () => {
    const entered = typedAge(typed);
    setIsWrong(entered === null);
    // A refused age leaves the stored year as it was.
    if (entered === null) return;
    // In 2025 an entered 30 becomes 1995, while undefined passes through && and clears the year.
    const year = entered && new Date().getUTCFullYear() - entered;
    if (year === birthYear) return;
    isSaved(update((state) => (state.profile.birthYear === year ? state : withBirthYear(state, year))));
  };
  useSavedOnLeaving(save);

  return (
    <View style={{ gap: 6 }}>
      <Field
        ref={ref}
        label={text('سنك (اختياري)', 'Your age (optional)')}
        placeholder={text('مثلاً ٣٠', 'e.g. 30')}
        keyboardType="number-pad"
        returnKeyType="done"
        maxLength={3}
        value={typed}
        error={isWrong ? text('اكتب سن من ١٨ لـ١٠٠.', 'Enter an age from 18 to 100.') : undefined}
        onChangeText={(value) => {
          setTyped(value);
          setIsWrong(false);
          // Works from value, since typed still holds the previous text during this call.
          onTyped?.(typedAge(value));
        }}
        onBlur={save}
        onSubmitEditing={save}
      />
      {!isWrong && (
        <Label subtle size={13}>
          {age !== null && age >= OLDER_ADULT_AGE
            ? text(
                'من سن ٦٠: مجموعات أقل، وبتوقّف كل مجموعة وانت لسه قادر تكمّل.',
                'From age 60: fewer sets, and you stop each one while you could still do more reps.',
              )
            : text(
                'عشان نظبط تمرينك وسعراتك على سنك.',
                'We use this to fit your training and calories to your age.',
              )}
        </Label>
      )}
    </View>
  );
}

function typedAge(text: string): TypedAge {
  if (text.trim() === '') return undefined;
  const age = parseNumeric(text, AGES.least, AGES.most);
  // A fraction or unreadable text is no whole number and so becomes null.
  return Number.isInteger(age) ? age : null;
}
