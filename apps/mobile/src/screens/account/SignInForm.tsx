import { useRef } from 'react';
import type { TextInput } from 'react-native';
import { useDisplay } from '../../display/display-context';
import type { WaitingSignUp } from '../../domain/cloud/account/waiting-sign-up';
import { account } from '../../store/cloud';
import { TOP } from '../../ui/cloud/use-task';
import { Button } from '../../ui/controls/Button';
import { Section } from '../../ui/controls/Section';
import { Segmented } from '../../ui/controls/Segmented';
import { Field } from '../../ui/page/Field';
import { Label } from '../../ui/text/Label';
import { LEFT_TO_RIGHT } from '../../ui/text/left-to-right';
import { PasswordField } from './PasswordField';
import type { AccountPage } from './use-account-page';

/** Signs in, or makes a new account. */
export function SignInForm({ page }: { readonly page: AccountPage }) {
  const { text } = useDisplay();
  const { busy, typed, tell } = page;
  /** What was told of an answer goes with it. */
  const type: AccountPage['type'] = (change) => {
    page.type(change);
    if (page.told?.tone === 'error') tell(undefined);
  };
  const isNew = typed.mode === 'signup';
  const passwordField = useRef<TextInput>(null);
  const submit = useSubmit(page);
  if (page.waiting) return <MailSent page={page} waiting={page.waiting} />;

  return (
    <Section style={{ gap: 14 }}>
      <Segmented
        options={[
          { id: 'login', title: text('سجّل دخولك', 'Sign in') },
          { id: 'signup', title: text('اعمل حساب', 'Create an account') },
        ]}
        value={typed.mode}
        onChange={(mode) => {
          if (!busy && mode !== typed.mode) type({ mode });
        }}
      />
      <Field
        label={text('الإيميل', 'Email')}
        value={typed.email}
        onChangeText={(email) => type({ email })}
        keyboardType="email-address"
        autoCapitalize="none"
        autoCorrect={false}
        autoComplete="email"
        autoFocus={isNew && page.cameForMore}
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => passwordField.current?.focus()}
        style={LEFT_TO_RIGHT}
      />
      <PasswordField
        ref={passwordField}
        label={text('كلمة السر', 'Password')}
        isNew={isNew}
        value={typed.password}
        onChangeText={(password) => type({ password })}
        onSubmitEditing={submit}
      />
      {isNew && (
        <Label subtle size={14}>
          {text(
            '١٢ حرف على الأقل. هنبعتلك إيميل فيه رابط تأكيد.',
            "At least 12 characters. We'll email you a link to confirm your address.",
          )}
        </Label>
      )}
      <Button
        title={isNew ? text('اعمل حساب', 'Create account') : text('دخول', 'Sign in')}
        busy={busy}
        onPress={submit}
      />
      {!isNew && <MailActions page={page} />}
    </Section>
  );
}

/** The account waits for the link in its mail, which may be opened on another device. */
function MailSent({ page, waiting }: { readonly page: AccountPage; readonly waiting: WaitingSignUp }) {
  const { text } = useDisplay();
  const logIn = useLogIn(page, waiting);
  return (
    <Section style={{ gap: 14 }}>
      <Label weight="semibold">
        {text(
          'فاضل خطوة. افتح الرابط اللي بعتناه على إيميلك.',
          'Almost done. Open the link in the email we sent you.',
        )}
      </Label>
      <Label literal keepDigits style={LEFT_TO_RIGHT}>
        {waiting.email}
      </Label>
      <Label subtle size={14}>
        {text('الإيميل ما وصلش؟ بص في الـSpam.', "Didn't get the email? Look in your spam folder.")}
      </Label>
      <Button
        secondary
        title={text('فتحت الرابط من الإيميل؟ كمّل', 'Opened the link in the email? Continue')}
        busy={page.busy}
        onPress={logIn}
      />
      <MailActions page={page} />
      <Button
        compact
        variant="ghost"
        title={text('استخدم إيميل تاني', 'Use another email address')}
        onPress={page.forgetSignUp}
      />
    </Section>
  );
}

/** What sends another mail. */
function MailActions({ page: { busy, run, typed } }: { readonly page: AccountPage }) {
  const { text, locale } = useDisplay();
  const resetPassword = async () => {
    await account.sendPasswordReset(typed.email, locale);
    return text(
      'لو الإيميل ده مسجّل عندنا، هيوصلك عليه رابط تغيير كلمة السر.',
      "Done. If there's an account for this address, we've sent a link there to set a new password.",
    );
  };
  const resend = async () => {
    await account.resendVerification(typed.email, locale);
    return text(
      'لو الإيميل ده محتاج تأكيد، هتلاقي عليه رابط جديد.',
      "Done. If the address still needs confirming, there's a new link in your inbox.",
    );
  };
  const isNew = typed.mode === 'signup';
  return (
    <Button
      compact
      variant="ghost"
      title={
        isNew
          ? text('ابعت إيميل التأكيد تاني', 'Send the confirmation email again')
          : text('نسيت كلمة السر', 'Forgot password')
      }
      busy={busy}
      onPress={() => run(isNew ? resend : resetPassword)}
    />
  );
}

function useSubmit(page: AccountPage): () => void {
  const { busy, run, typed, signUp } = page;
  const logIn = useLogIn(page);
  // What comes next stands on the page.
  const begin = () => signUp().then(() => undefined);
  return () => {
    if (typed.mode === 'login') logIn();
    else if (!busy) run(begin);
  };
}

function useLogIn({ busy, run, tell, signIn }: AccountPage, waiting?: WaitingSignUp): () => void {
  const { text } = useDisplay();
  const logIn = async () => {
    await signIn(waiting);
    if (account.storedSession()) return text('دخلت على حسابك.', "You're signed in.");
    const ask = text('اكتب كلمة السر عشان تدخل.', 'Enter your password to sign in.');
    tell({ tone: 'info', text: ask, place: TOP });
    return undefined;
  };
  return () => {
    if (!busy) run(logIn);
  };
}
