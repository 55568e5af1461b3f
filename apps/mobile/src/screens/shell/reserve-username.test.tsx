// @vitest-environment jsdom
import { act, screen, waitFor } from '@testing-library/react';
import { PASSWORD, startTestServer, type TestServer } from '@velmo/server/testing';
import { afterAll, afterEach, beforeAll, beforeEach, expect, it, vi } from 'vitest';
import { profileToReserve } from '../../domain/person/username/reserve-username';
import type { AppState } from '../../state/app-state';
import { initialState } from '../../state/initial-state';
import { sampleSession } from '../../state/samples';
import { account, community } from '../../store/cloud';
import { closeApp, goTo, openInApp, press, route, router } from '../testing';
import { ReserveUsernamePrompt } from './ReserveUsernamePrompt';

let server: TestServer;
/**
 * Kept before any test replaces the global fetch. Called through the global, the replacement would
 * call itself without end.
 */
const send = globalThis.fetch;
// One server serves all tests and isn't emptied between them, so a name taken in one stays taken
// in the next. Tests that reserve use names of their own; "hana" appears twice, but neither test
// gets as far as reserving it.
beforeAll(async () => {
  server = await startTestServer();
});
// Also brings the connection back after the test that goes offline.
beforeEach(() => goOnline());
// The app closes first, so that the prompt is gone before the account signs out.
afterEach(async () => {
  await closeApp();
  await account.signOut();
});
afterAll(() => {
  server.stop();
  server.remove();
});

/**
 * Sends each request to the test server whatever host it was meant for: path and query stay, the
 * origin is replaced.
 */
const goOnline = () =>
  vi.stubGlobal('fetch', (address: string, init: RequestInit) => {
    const { pathname, search } = new URL(address);
    return send(server.url + pathname + search, init);
  });
/**
 * Rejects with a TypeError, as the real fetch does when the network fails.
 */
const goOffline = () => vi.stubGlobal('fetch', () => Promise.reject(new TypeError('offline')));

/**
 * Makes a new account at each call and returns its id. A second call therefore plays another
 * person, which the test of a taken name relies on.
 */
async function signIn(): Promise<string> {
  const { user } = await server.newAccount();
  return (await account.signIn(user.email, PASSWORD)).user.id;
}
/**
 * Reserves a name through the community service directly, past the prompt, so that a test can
 * begin with the name already gone.
 */
const take = (accountId: string, name: string) =>
  community.communityAction(accountId, {
    action: 'profile',
    profile: profileToReserve(name, initialState()),
  });
/**
 * Opens the prompt on the food page, then goes to the home tab. The changes come last, so a test
 * can override any of the defaults, such as the finished workout.
 */
async function open(identity: NonNullable<AppState['identity']>, changes: Partial<AppState> = {}) {
  // It waits until they are back from what they came for.
  route.path = '/food';
  const app = await openInApp(<ReserveUsernamePrompt />, {
    identity,
    analyticsConsent: 'denied',
    sessions: [sampleSession(1)],
    // On the days of a workout it waits until that is done.
    profile: { ...initialState().profile, scheduledWeekdays: [] },
    ...changes,
  });
  act(() => goTo('/'));
  return app;
}

it('reserves the chosen name as soon as the user signs in, and shares nothing', async () => {
  const { current } = await open({ firstName: 'Nour', usernameDraft: 'nour' });
  expect(screen.queryByText('How can friends find you?')).toBeNull();
  // The app is already open here, so the prompt has to notice the sign-in by itself.
  const accountId = await act(signIn);
  await screen.findByText(/^Reserve @nour\?/);
  press('Reserve it');
  await waitFor(() =>
    expect(current().identity).toMatchObject({ usernameDraft: 'nour', usernameStatus: 'reserved' }),
  );
  expect(screen.queryByText('How can friends find you?')).toBeNull();
  // Asks the server, not the phone: the name is there, and both kinds of sharing are off.
  expect(await community.getCommunity(accountId)).toMatchObject({
    profile: { username: 'nour', displayName: 'Nour', shareWorkouts: false, shareStarts: false },
  });
});

it('offers other names when somebody was faster', async () => {
  // The first account takes the name; the second one, signed in after it, is the one that asks for
  // it.
  await take(await signIn(), 'karim');
  await signIn();
  const { current } = await open({ usernameDraft: 'karim' });
  await screen.findByText(/^Reserve @karim\?/);
  press('Reserve it');
  await screen.findByText('@karim was taken. Pick one of these:');
  // The taken name can't be sent again: the button stays disabled until another name is picked.
  expect(screen.getByRole('button', { name: 'Reserve it' }).ariaDisabled).toBe('true');
  press(/karim_fit/);
  press('Reserve it');
  await waitFor(() => expect(current().identity?.usernameDraft).toBe('karim_fit'));
});

it('keeps quiet about a name that the account has already', async () => {
  await take(await signIn(), 'salma');
  const { current } = await open({ usernameDraft: 'another' });
  // The name on the account wins over the draft on the phone: "another" becomes "salma" without a
  // question.
  await waitFor(() =>
    expect(current().identity).toMatchObject({ usernameDraft: 'salma', usernameStatus: 'reserved' }),
  );
  expect(screen.queryByText('How can friends find you?')).toBeNull();
});

it('asks once, and not before setup has ended', async () => {
  await signIn();
  const { current, update } = await open({ usernameDraft: 'hana' }, { onboardingStep: 'ready' });
  // Lets waiting effects and promises run first; otherwise the prompt could be missing merely
  // because it is early.
  await act(async () => undefined);
  expect(screen.queryByText('How can friends find you?')).toBeNull();
  // Drops the key altogether rather than setting it to undefined, which is how the setup counts as
  // left.
  await act(() => update(({ onboardingStep: _left, ...state }) => state));
  await screen.findByText(/^Reserve @hana\?/);
  press('Not now');
  await waitFor(() => expect(current().identity?.reservePromptAfterUtc).toBeDefined());
  expect(screen.queryByText('How can friends find you?')).toBeNull();
});

it('tells of a failure, and leads to where the name is changed', async () => {
  await signIn();
  await open({ usernameDraft: 'hana' });
  await screen.findByText(/^Reserve @hana\?/);
  // Only now, with the question on the screen, so that it is the reservation itself that fails.
  goOffline();
  press('Reserve it');
  await screen.findByText("Couldn't reserve it right now. Try again later.");
  press('Change it');
  expect(router.push).toHaveBeenCalledWith('/my-details');
});

// Nobody signs in here. The last check failed an hour ago (3,600,000 ms), so it is made again. No
// test takes "coach", yet the answer is 'reserved', along with three other names.
it('asks once more about a name that was chosen without a connection', async () => {
  const hourAgo = new Date(Date.now() - 3_600_000).toISOString();
  const { current } = await open({
    usernameDraft: 'coach',
    usernameLastCheck: { status: 'offline', atUtc: hourAgo },
  });
  await waitFor(() =>
    expect(current().identity).toMatchObject({
      usernameLastCheck: { status: 'reserved' },
      usernameSuggestions: ['coach_fit', 'coach_gym', 'coach_lifts'],
    }),
  );
});
