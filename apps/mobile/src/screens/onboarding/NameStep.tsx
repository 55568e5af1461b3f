import { interpolateMessage } from '@velmo/localisation';
import { useDisplay } from '../../display/display-context';
import { cleanFirstName, LONGEST_FIRST_NAME, validFirstName } from '../../domain/guide/onboarding/first-name';
import { withGivenName } from '../../domain/guide/onboarding/identity';
import { nameScript } from '../../domain/person/username/name-script';
import { useAppActions, useAppState } from '../../store/app-context';
import { KivoBubble } from '../../ui/coach/KivoBubble';
import { Field } from '../../ui/page/Field';
import { isSaved } from '../../ui/plan/is-saved';
import { track } from '../../ui/telemetry';
import { Label } from '../../ui/text/Label';
import { SetupPage, type StepProps } from './SetupPage';

export function NameStep({ setup }: StepProps) {
  const { locale, text } = useDisplay();
  const { update } = useAppActions();
  const stored = useAppState(({ identity }) => identity?.firstName ?? '');
  const typed = setup.held.firstName ?? stored;
  const isValid = validFirstName(typed);
  const goOn = () => {
    const firstName = cleanFirstName(typed);
    isSaved(update((state) => withGivenName(state, firstName)));
    track('onboarding_name_entered', { script: nameScript(firstName) });
    setup.next('username');
  };
  return (
    <SetupPage
      setup={setup}
      footer={{
        title: text('نكمل', 'Continue'),
        disabled: !isValid,
        reason: text('اكتب اسمك أو دوس «تخطّى»', 'Type your name or tap Skip'),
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
              'عشان أناديك باسمك. بيفضل على موبايلك وفي نسخة حسابك، وصحابك بيشوفوه بس لو عملت بروفايل للصحاب.',
              "So I can talk to you by name. It stays on this phone and in your account's backup; friends see it only if you create a friends profile.",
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
        value={typed}
        error={
          typed.trim() && !isValid
            ? text('حروف بس، من غير أرقام ولا رموز.', 'Use letters only (no numbers or symbols).')
            : undefined
        }
        onChangeText={(firstName) => setup.hold({ firstName })}
        onSubmitEditing={() => isValid && goOn()}
      />
      <Label subtle size={14}>
        {text(
          'اسمك بيفضل على موبايلك وفي نسخة حسابك.',
          "Your name stays on this phone and in your account's backup.",
        )}
      </Label>
    </SetupPage>
  );
}
