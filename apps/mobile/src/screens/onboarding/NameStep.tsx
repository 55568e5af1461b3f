/*
 * Asks for the first name, age and sex, and checks the first two before the user may go on. The
 * typed name is held in setup while it is being edited and reaches the app state only on Continue,
 * through keepName. The age field reports what was typed to local state, which here serves only to
 * open or close Continue. Name and age may both be left empty, but what is typed has to be valid.
 */
import { interpolateMessage } from '@velmo/localisation';
import { profileAge } from '@velmo/training-engine';
import { useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { cleanFirstName, LONGEST_FIRST_NAME, validFirstName } from '../../domain/guide/onboarding/first-name';
import { withGivenName, withoutFirstName } from '../../domain/guide/onboarding/identity';
import { nameScript } from '../../domain/person/username/name-script';
import { useAppActions, useAppState } from '../../store/app-context';
import { KivoBubble } from '../../ui/coach/KivoBubble';
import { Field } from '../../ui/page/Field';
import { AgeField, type TypedAge } from '../../ui/person/AgeField';
import { SexChoice } from '../../ui/person/SexChoice';
import { isSaved } from '../../ui/plan/is-saved';
import { track } from '../../ui/telemetry';
import { SetupPage, type StepProps } from './SetupPage';

/** Who the user is, as far as they want to tell. */
export function NameStep({ setup }: StepProps) {
  const { locale, text } = useDisplay();
  const { update } = useAppActions();
  const stored = useAppState(({ identity }) => identity?.firstName ?? '');
  // An emptied field is held as an empty string, which ?? lets through. With || the stored name
  // would jump back as soon as the user cleared it.
  const typed = setup.held.firstName ?? stored;
  const isValid = validFirstName(typed);
  // Spaces alone count as no name, so they neither block Continue nor show an error under the
  // field.
  const isNameless = typed.trim() === '';
  // A missing age is turned into undefined, because null has a meaning of its own in the check
  // below.
  const storedAge = useAppState(({ profile }) => profileAge(profile) ?? undefined);
  const [age, setAge] = useState<TypedAge>(storedAge);
  // null stands for an entry that can't be used and blocks Continue. undefined means that no age
  // was given, and that is allowed.
  const isAgeRight = age !== null;
  const ageField = useRef<TextInput>(null);
  // Stores the cleaned name, or removes the stored one if the field was left empty. Input of two
  // spaces, for example, takes the withoutFirstName path and sends no event.
  const keepName = () => {
    const firstName = cleanFirstName(typed);
    isSaved(update((state) => (isNameless ? withoutFirstName(state) : withGivenName(state, firstName))));
    // Only the script of the name goes into the event, not the name itself.
    if (!isNameless) track('onboarding_name_entered', { script: nameScript(firstName) });
  };
  // Runs only when the footer is enabled, so keepName meets either a valid name or an empty one.
  // If both name and age are wrong, the footer gives the reason for the age, while the field shows
  // its own error for the name.
  const goOn = () => {
    keepName();
    setup.next();
  };
  return (
    <SetupPage
      setup={setup}
      footer={{
        title: text('نكمل', 'Continue'),
        disabled: !(isValid || isNameless) || !isAgeRight,
        reason: isAgeRight
          ? text('حروف بس، من غير أرقام ولا رموز.', 'Use letters only (no numbers or symbols).')
          : text('اكتب سن من ١٨ لـ١٠٠.', 'Enter an age from 18 to 100.'),
        onPress: goOn,
      }}
    >
      <KivoBubble
        mood={isValid ? 'nod' : 'think'}
        text={
          isValid
            ? interpolateMessage(
                text('أهلاً يا {name}!', 'Hi, {name}!'),
                { name: cleanFirstName(typed) },
                locale,
              )
            : text('أناديك بإيه؟', 'What should I call you?')
        }
        why={{
          lines: [
            text(
              'عشان أناديك باسمك. بيفضل على موبايلك وفي النسخة الاحتياطية لحسابك، وصحابك مش بيشوفوه إلا لو عملت بروفايل للصحاب.',
              "I'll call you by this name. It stays on this phone and in your account's backup; friends see it only if you create a friends profile.",
            ),
            text(
              'بنظبط حجم التمرين والمجهود على سنك، وبنخفّفهم من سن ٦٠.',
              'We use your age to set how much and how hard you train. From age 60, we go easier.',
            ),
            text(
              'بنسأل عن النوع عشان نحسب سعراتك ونقارن قوتك ولياقتك بناس زيك. أوزانك مش بتتحدد بيه، إلا في تمارين الكروس فت اللي ليها وزن للرجالة ووزن للستات.',
              "We use your sex to calculate your calories and to compare your strength and fitness with people like you. It doesn't decide the weights you lift, except in CrossFit workouts that have one weight for men and another for women.",
            ),
          ],
        }}
      />
      <Field
        autoFocus
        autoCapitalize="words"
        autoComplete="name-given"
        autoCorrect={false}
        label={text('الاسم الأول', 'First name')}
        placeholder={text('مثلاً نور', 'e.g. Nour')}
        maxLength={LONGEST_FIRST_NAME}
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => ageField.current?.focus()}
        value={typed}
        error={
          typed.trim() && !isValid
            ? text('حروف بس، من غير أرقام ولا رموز.', 'Use letters only (no numbers or symbols).')
            : undefined
        }
        onChangeText={(firstName) => setup.hold({ firstName })}
      />
      <AgeField ref={ageField} onTyped={setAge} />
      <SexChoice title={text('النوع', 'Sex')} />
    </SetupPage>
  );
}
