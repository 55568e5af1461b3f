// @vitest-environment jsdom
import { fireEvent, screen } from '@testing-library/react';
import { PASSWORD } from '@velmo/server/testing';
import { beforeEach, expect, it } from 'vitest';
import { account } from '../../store/cloud';
import { signInForEachTest } from '../member.testing';
import { closeApp, openInApp, press, pressOnceThere, route } from '../testing';
import { AccountScreen } from './AccountScreen';

const member = signInForEachTest();
let email: string;

/** Somebody begins an account, and the phone closes the app while they read the mail. */
beforeEach(async () => {
  await account.signOut();
  email = `${crypto.randomUUID()}@velmo.example`;
  await openInApp(<AccountScreen />);
  fireEvent.click(await screen.findByRole('tab', { name: 'Create an account' }));
  fireEvent.change(screen.getByLabelText('Email'), { target: { value: email } });
  fireEvent.change(screen.getByLabelText('Password'), { target: { value: PASSWORD } });
  press('Create account');
  await screen.findByText(email);
  await closeApp();
});

it('is signed in by the mail’s link, also after the phone had closed the app', async () => {
  route.params = { token: member.server.mailedToken() ?? '', type: 'signup' };
  await openInApp(<AccountScreen />);
  await screen.findByText("Email confirmed, and you're signed in.");
  expect(account.storedSession()?.user).toMatchObject({ email });
});

it('asks for the password where the server doesn’t take what the phone kept', async () => {
  await openInApp(<AccountScreen />);
  await pressOnceThere('Opened the link in the email? Continue');
  await screen.findByText('Enter your password to sign in.');
  expect(screen.getByLabelText<HTMLInputElement>('Email').value).toBe(email);
  fireEvent.change(screen.getByLabelText('Password'), { target: { value: PASSWORD } });
  press('Sign in');
  await screen.findByText('Confirm your email first, with the link we sent you.');
});
