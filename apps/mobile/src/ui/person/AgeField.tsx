import { parseNumeric } from '@velmo/localisation';
import { OLDER_ADULT_AGE, profileAge } from '@velmo/training-engine';
import { useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { withBirthYear } from '../../domain/onboarding/birth-year';
import { useAppActions, useAppState } from '../../store/app-context';
import { Field } from '../page/Field';
import { isSaved } from '../plan/is-saved';
import { Label } from '../text/Label';
import { useSavedOnLeaving } from './use-saved-on-leaving';

const AGES = { least: 18, most: 100 };

/** The user's age, which is kept as a year of birth. It may stay empty. */
export function AgeField() {
  const { text } = useDisplay();
  const { update } = useAppActions();
  const birthYear = useAppState(({ profile }) => profile.birthYear);
  const age = profileAge({ birthYear });
  const [typed, setTyped] = useState(age === null ? '' : String(age));
  const [isWrong, setIsWrong] = useState(false);

  const save = () => {
    const entered = parseNumeric(typed, AGES.least, AGES.most);
    const isAge = entered !== null && Number.isInteger(entered);
    const isBlank = typed.trim() === '';
    setIsWrong(!isBlank && !isAge);
    if (!isBlank && !isAge) return;
    const year = isAge ? new Date().getUTCFullYear() - entered : undefined;
    if (year === birthYear) return;
    isSaved(update((state) => (state.profile.birthYear === year ? state : withBirthYear(state, year))));
  };
  useSavedOnLeaving(save);

  return (
    <View style={{ gap: 6 }}>
      <Field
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
        }}
        onBlur={save}
        onSubmitEditing={save}
      />
      {!isWrong && (
        <Label subtle size={13}>
          {age !== null && age >= OLDER_ADULT_AGE
            ? text(
                'من سن ٦٠: مجموعات أقل، وعدّة احتياطي على الأقل، ومفيش مجموعات للفشل.',
                '60 and over: fewer sets, at least 1 rep in reserve and no sets to failure.',
              )
            : text(
                'عشان نظبط حجم التمرين والمجهود على سنك بس.',
                'Used only to adjust training volume and effort for your age.',
              )}
        </Label>
      )}
    </View>
  );
}
