// @vitest-environment jsdom
import { fireEvent, screen } from '@testing-library/react';
import type { SocialAction } from '@velmo/contracts';
import { expect, it } from 'vitest';
import { account } from '../../store/cloud';
import { signInForEachTest } from '../member.testing';
import { closeApp, openInApp, press, route } from '../testing';
import { Friends } from './Friends';

const member = signInForEachTest();

/**
 * The account id without its hyphens, cut to 12 characters behind a letter: 13 characters that fit
 * the rules for usernames and differ between accounts.
 */
const nameOf = () => `u${member.ownerId.replaceAll('-', '').slice(0, 12)}`;
const open = async () => {
  const { current } = await openInApp(<Friends />, {
    cloudOwnerId: member.ownerId,
    identity: { firstName: 'Mona', usernameDraft: nameOf() },
  });
  return current;
};

/** Opens the screen, and saves the first profile as it is offered. */
async function begin() {
  // Waiting for the form and then for the code card proves that the profile was saved, so tests
  // can go on from an account that others can find by name.
  const current = await open();
  await screen.findByText('What will friends see?');
  press('Save and continue');
  await screen.findByText('Your friend code');
  return current;
}

/** Somebody else, who has a profile and does one thing. */
async function other(username: string, ...actions: SocialAction[]) {
  // A second account on the same server, driven by direct calls with its own token and without a
  // screen.
  const { accessToken } = await member.server.newAccount();
  const act = (action: SocialAction) => member.server.call('POST', '/v1/social/action', action, accessToken);
  const profile = {
    username,
    displayName: username,
    timezone: 'Africa/Cairo',
    availability: [],
    shareAvailability: false,
    shareWorkouts: false,
    shareStarts: false,
    receiveStarts: false,
  };
  // The profile goes first, as it gives the account the name by which it is known. The actions
  // then run one after another, because a later one may depend on an earlier one.
  await act({ action: 'profile', profile });
  for (const action of actions) await act(action);
  // Handed back so that a test can let this person act again later, between the user's own steps.
  return act;
}

it('begins with a name, finds a friend and invites them', async () => {
  const current = await begin();
  // Saving the profile also marks the name as reserved in the app's own state, not just on the
  // server.
  expect(current().identity).toMatchObject({ usernameDraft: nameOf(), usernameStatus: 'reserved' });

  // More than one button carries this name, so the first is taken.
  fireEvent.click(screen.getAllByRole('button', { name: 'Add a friend' })[0] as HTMLElement);
  const field = screen.getByLabelText('Username or link');
  // Covers the tidying of typed names: the @ and the capitals go. The link further down keeps its
  // capitals and is still found.
  fireEvent.change(field, { target: { value: '@Nobody_Here' } });
  expect(field).toHaveProperty('value', 'nobody_here');
  await screen.findByText(/^No one has that name/);
  expect(screen.getByRole('button', { name: 'Send friend request' })).toHaveProperty('disabled', true);
  fireEvent.change(field, { target: { value: 'velmo:///friends?add=Sample_Sara' } });
  await screen.findByText('Found');
  press('Send friend request');

  // Nothing in this test accepts the request: the sample friend turns up in the list and can be
  // invited at once.
  fireEvent.click(await screen.findByRole('button', { name: /^Gym\?/ }));
  await screen.findByText('Invite sent');
  fireEvent.click(screen.getByRole('button', { name: /^سارة/ }));
  screen.getByText('Every day • 5:00 PM–10:00 PM');
  press('Close');
  fireEvent.click(screen.getByRole('tab', { name: 'Requests' }));
  await screen.findByText("I'm in");
});

it("shows a request that came, and a friend's link that was followed", async () => {
  await begin();
  // Closing the app before the other person acts means that the request can only come from loading
  // at the next start.
  await closeApp();
  const act = await other('omar_lifts', { action: 'request', username: nameOf() });
  // One link asks for two things: the tab chosen at mounting, and the add sheet with the whole
  // link in its field.
  route.params = { tab: 'requests', add: 'velmo:///friends?add=omar_lifts' };
  await open();
  await screen.findByRole('tab', { name: 'Requests 1' });
  expect(screen.getByLabelText('Username or link')).toHaveProperty(
    'value',
    'velmo:///friends?add=omar_lifts',
  );
  press('Accept, omar_lifts');
  await screen.findByRole('tab', { name: 'Friends 1' });
  await closeApp();

  const share = { activity: true, pain: true, alerts: true };
  await act({ action: 'careHelper', userId: member.ownerId, enabled: true, share });
  // Emptied, or the earlier link would open the add sheet again.
  route.params = {};
  await open();
  await screen.findByText(/omar_lifts.* asked you to check on their training/);
});

it('lets go of somebody who has left meanwhile', async () => {
  await begin();
  const act = await other('zeina_runs', { action: 'request', username: nameOf() });
  // Returning to the app makes the screen load anew, which brings in a request sent while it was
  // open.
  document.dispatchEvent(new Event('visibilitychange'));
  fireEvent.click(await screen.findByRole('tab', { name: 'Requests 1' }));
  press('Accept, zeina_runs');
  fireEvent.click(await screen.findByRole('tab', { name: 'Friends 1' }));
  // The user's screen doesn't hear of this, so the friend and the invite button are still there
  // for the next press. The refused invite then explains itself, and the list is loaded again
  // without the friend.
  await act({ action: 'remove', userId: member.ownerId });
  press('Gym?, zeina_runs');
  await screen.findByText(/^That didn't work/);
  await screen.findByRole('tab', { name: 'Friends 0' });
});

it('asks to sign in again where the session has ended elsewhere', async () => {
  await begin();
  const { refresh_token: refreshToken } = account.storedSession() ?? {};
  // Ends the session on the server only. The app still holds its tokens and finds out when it next
  // saves.
  await member.server.call('POST', '/v1/auth/logout', { refreshToken });
  press('Who sees what');
  press('Save');
  await screen.findByRole('button', { name: 'Sign in' });
});

it('leaves what is being edited alone when friends are loaded anew', async () => {
  await begin();
  press('Who sees what');
  const field = screen.getByLabelText('Display name');
  fireEvent.change(field, { target: { value: 'Mona Lifts' } });
  document.dispatchEvent(new Event('visibilitychange'));
  // Gives the reload time to arrive. Without the wait, the check could pass before new data had
  // any chance to overwrite the field.
  await new Promise((resolve) => setTimeout(resolve, 200));
  expect(field).toHaveProperty('value', 'Mona Lifts');
  press('Save');
  await screen.findByText('Saved');
  // Opened again, the form has to start from the saved profile and not from the one it was first
  // given.
  press('Who sees what');
  expect(screen.getByLabelText('Display name')).toHaveProperty('value', 'Mona Lifts');
});
