// @vitest-environment jsdom
import { fireEvent, screen, waitFor } from '@testing-library/react';
import type { SocialProfile, WorkoutPayload } from '@velmo/contracts';
import { expect, it } from 'vitest';
import type { AppState } from '../../state/app-state';
import { account, api, community } from '../../store/cloud';
import { signInForEachTest } from '../member.testing';
import { openInApp, route } from '../testing';
import { LeaderboardScreen } from './LeaderboardScreen';

const member = signInForEachTest();

/**
 * `member.ownerId` is read at the call, inside a test, and not while the module loads. `changes`
 * is spread last, so a test can replace the owner too.
 */
const open = (changes: Partial<AppState> = {}) =>
  openInApp(<LeaderboardScreen />, { cloudOwnerId: member.ownerId, ...changes });
const button = (name: string) => screen.findByRole('button', { name });
const press = async (name: string) => fireEvent.click(await button(name));

async function syncWorkout(): Promise<void> {
  // ISO text is in UTC, so its first ten characters are the right `localDate` for the timezone
  // given below. The device's own day could be another date near midnight.
  const at = new Date(Date.now() - 60_000).toISOString();
  const payload: WorkoutPayload = {
    startedAt: at,
    completedAt: at,
    title: '',
    status: 'completed',
    localDate: at.slice(0, 10),
    timezone: 'UTC',
    planVersion: null,
  };
  const operation = {
    operationId: crypto.randomUUID(),
    deviceId: crypto.randomUUID(),
    entityId: crypto.randomUUID(),
    entityType: 'workout',
    action: 'create',
    baseRevision: null,
    clientOccurredAt: at,
    schemaVersion: 1,
    payload,
  };
  // Goes straight to the service, past the state of the app, so an open screen learns of the
  // workout only when it loads again.
  await api.requestApi('/v1/sync/push', { method: 'POST', body: { operations: [operation] } });
}

it('ranks the user from the moment they join until they leave', async () => {
  // `OTHER` leads to no home country, so the field starts empty and the button stays disabled
  // although a nickname is typed. Without a region the hook would take `EG`.
  const region = { country: 'OTHER', foodPacks: [], englishExerciseSubtitles: false };
  await open({ region, countryPreference: 'manual' });
  fireEvent.change(await screen.findByLabelText('Nickname'), { target: { value: ' Early bird ' } });
  expect(await button('Join with this name')).toHaveProperty('disabled', true);
  await press('Another country…');
  fireEvent.change(screen.getByLabelText(/^Two-letter country code/), { target: { value: 'de' } });
  await press('Join with this name');
  // Joined with nothing synced, so there is a board but no rank yet.
  await screen.findByText(/^No rank yet/);

  await syncWorkout();
  await press('Refresh');
  await screen.findByText('#7');
  await screen.findByLabelText('Early bird, Rank 7, 1 day, you');
  await press('Your country');
  // The same single day that gives rank 7 among everyone gives rank 1 within the country, which
  // shows that the scope reaches the request.
  await screen.findByText('#1');
  expect(screen.getAllByText('Germany')).toHaveLength(2);
  // The synced workout names no exercise, so it counts for all training but not for leg press, and
  // that board is empty.
  fireEvent.change(screen.getByLabelText('Find an exercise'), { target: { value: 'leg press' } });
  await press('Leg press');
  await screen.findByText('Nobody is on this board yet.');

  await press('Taking part and your nickname');
  await press('Hide my rank and leave');
  await screen.findByText('Join to see your rank.');
  // The name was typed with blanks around it and comes back trimmed, from the profile that leaving
  // keeps.
  expect(screen.getByLabelText('Nickname')).toHaveProperty('value', 'Early bird');
});

it('shows friends to each other once both have turned that on', async () => {
  // Has to be set before `open`, because the screen reads `mode` only for its first state.
  route.params = { mode: 'friends' };
  await open();
  await screen.findByText(/^Only you and your friends see this board/);
  const profile: SocialProfile = {
    username: 'mona_lifts',
    displayName: 'Mona',
    timezone: 'UTC',
    availability: [],
    shareAvailability: false,
    shareWorkouts: true,
    shareStarts: false,
    receiveStarts: false,
    friendBoard: true,
  };
  await community.communityAction(member.ownerId, { action: 'profile', profile });
  await press('Refresh');
  await screen.findByText('No friends on the board yet. They need to turn it on too.');
  // No step accepts the request, yet the next refresh is expected to show this friend's row.
  await community.communityAction(member.ownerId, { action: 'request', username: 'sample_sara' });
  await press('Refresh');
  await screen.findByLabelText(/^سارة \(تجربة\), Rank 1, 1\d days$/);
  screen.getByLabelText('Mona, Rank 2, 0 days, you');

  fireEvent.click(screen.getByRole('tab', { name: 'Last 7 days' }));
  // The 30 days gave a count of ten or more, so three or four can come only from the answer for 7.
  await screen.findByLabelText(/^سارة \(تجربة\), Rank 1, [34] days$/);
  expect(screen.queryByLabelText(/1\d days$/)).toBeNull();
});

it('asks whoever has signed out to sign in again', async () => {
  await account.signOut();
  await open();
  await button('Sign in');
  // `Boards` renders the segments, which are tabs, so none may be left once the account is gone.
  await waitFor(() => expect(screen.queryByRole('tab')).toBeNull());
});
