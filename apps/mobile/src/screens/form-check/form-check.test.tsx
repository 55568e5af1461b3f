// @vitest-environment jsdom

import { fireEvent, screen, waitFor } from '@testing-library/react';
import type { FormCheckResult } from '@velmo/contracts';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import * as clips from '../../device/clip-stills';
import type { FootageAnswer } from '../../device/footage';
import * as footage from '../../device/footage';
import * as photoFiles from '../../device/photo-files';
import { clearFormCheckMemory, loadFormCheckMemory } from '../../domain/workout/form-check/memory-store';
import type { AppState } from '../../state/app-state';
import { initialState } from '../../state/initial-state';
import { uuid } from '../../state/uuid';
import { api } from '../../store/cloud';
import { answerAiConsent } from '../ai-consent.testing';
import { signInAs } from '../sign-in.testing';
import { closeApp, openInApp, press, route } from '../testing';
import { FormCheck } from './FormCheck';

/**
 * A pretend phone that the mocks below share: answer is what filming returns next, stills is how
 * many pictures a clip yields, and files lists what is still in storage. Clean-up is checked by
 * looking at files.
 */
const phone = { answer: { status: 'cancelled' } as FootageAnswer, stills: 4, files: [] as string[] };
vi.spyOn(footage, 'takeFootage').mockImplementation(async () => phone.answer);
// Nothing is left over from an earlier session, so opening the screen picks up no footage by
// itself.
vi.spyOn(footage, 'pendingFootage').mockResolvedValue({ status: 'cancelled' });
vi.spyOn(clips, 'clipStills').mockImplementation(async () =>
  Array.from({ length: phone.stills }, (_, place) => {
    // The length is read anew for each still, so with only the clip in storage the names run
    // still-1-0, still-2-1 and so on.
    const uri = `still-${phone.files.length}-${place}`;
    phone.files.push(uri);
    return { uri, base64: 'QQ==' };
  }),
);
vi.spyOn(photoFiles, 'removePhoto').mockImplementation(async (uri) => {
  phone.files = phone.files.filter((file) => file !== uri);
});
const requestApi = vi.spyOn(api, 'requestApi');

const OWNER = uuid();
// The request mock is reset after signing in, so that calls made on the way in are not counted and
// no answer from an earlier test remains.
beforeEach(async () => {
  answerAiConsent(true);
  await signInAs(OWNER);
  route.params = { id: 'goblet_squat' };
  Object.assign(phone, { answer: { status: 'cancelled' }, stills: 4, files: [] });
  requestApi.mockReset();
});
// The app closes first, so that the screen is gone before the stored memory is cleared for the
// next test.
afterEach(async () => {
  await closeApp();
  await clearFormCheckMemory();
});

/** The week's plan comes by itself meanwhile. */
const reviewsAskedFor = () =>
  requestApi.mock.calls.filter(([path]) => path === '/v1/form-check').map(([, options]) => options);

const open = (changes: Partial<AppState> = {}) =>
  openInApp(<FormCheck />, { cloudOwnerId: OWNER, ...changes });

/**
 * The footage is set up before the press, because the mocks read it only when the button's handler
 * calls them.
 */
async function film(stills: number) {
  phone.files.push('clip');
  phone.stills = stills;
  phone.answer = { status: 'taken', footage: { kind: 'clip', clip: { uri: 'clip', lengthMs: 6000 } } };
  press('Record a clip');
}

/**
 * The tip is listed before the check on purpose of the ordering test: if the screen shows them the
 * other way round, sorting did it.
 */
const REVIEW: FormCheckResult = {
  canAssess: true,
  exerciseMatches: true,
  observations: [
    { cueKey: 'tempo', text: 'Lower it slowly', severity: 'tip', confidence: 'high', frames: [] },
    { cueKey: 'depth', text: 'Go a little deeper', severity: 'check', confidence: 'high', frames: [2, 4] },
  ],
  notVisible: [],
  summary: 'A steady set',
  schemaVersion: 1,
  status: 'unconfirmed',
  exerciseId: 'squat',
  group: 'squat',
  view: 'side',
  framesUsed: 4,
  locale: 'en',
  withheld: 0,
  safety: 'These notes cover only the frames.',
};

// Follows one whole visit: film, drop a picture, review, film again, close. Storage is counted at
// each stage.
it('sends the stills alone, shows what matters first, and leaves no picture behind', async () => {
  await open();
  await film(5);
  fireEvent.click(await screen.findByRole('button', { name: 'Picture 5, tap to remove' }));
  // The clip and five stills make six files, and removing one picture leaves five.
  await waitFor(() => expect(phone.files).toHaveLength(5));
  // Filming and removing pictures must not send anything before the user asks for a review.
  expect(reviewsAskedFor()).toEqual([]);
  expect(screen.getByText(/^AI provider: OpenAI\. The pictures show your body/)).toBeTruthy();

  requestApi.mockResolvedValue(REVIEW);
  press('Analyse my form');
  await screen.findByText('The one thing to focus on');
  // Four stills are left of five, and each mocked still has the same base64 text, so the body must
  // hold exactly four copies.
  expect(reviewsAskedFor()).toMatchObject([
    { expectedOwnerId: OWNER, body: { frames: Array(4).fill('QQ==') } },
  ]);
  const texts = screen.getAllByText(/deeper|slowly/).map(({ textContent }) => textContent);
  expect(texts).toEqual(['Go a little deeper', 'Lower it slowly']);
  expect(screen.getByText('Seen in pictures: 2, 4')).toBeTruthy();
  // The result is shown before the memory has been written, hence the wait.
  await waitFor(async () => expect(await loadFormCheckMemory()).toHaveLength(1));

  press('Film again');
  await waitFor(() => expect(phone.files).toEqual([]));
  await film(3);
  // Three stills are the minimum, so this removal is refused, and the clip with its three stills
  // still makes four files.
  fireEvent.click(await screen.findByRole('button', { name: 'Picture 1, tap to remove' }));
  expect(screen.getByText(/^We need at least 3 pictures/)).toBeTruthy();
  expect(phone.files).toHaveLength(4);
  await closeApp();
  expect(phone.files).toEqual([]);
});

// Neither failure may cost the user the stills already on screen.
it('keeps the stills when a film is too short, and when the answer is no review', async () => {
  await open();
  await film(4);
  await screen.findByRole('button', { name: /^Picture 4/ });
  // Both films use the URI "clip", so the old entry goes before film adds it again; otherwise it
  // would be listed twice.
  phone.files = phone.files.filter((file) => file !== 'clip');
  await film(2);
  await screen.findByText(/^We need at least 3 pictures/);
  expect(screen.getByRole('button', { name: /^Picture 4/ })).toBeTruthy();

  // A reply without observations must count as a failure: the error text appears, and nothing
  // enters the memory.
  requestApi.mockResolvedValue({ ...REVIEW, observations: undefined });
  press('Analyse my form');
  await screen.findByText("The AI check isn't working right now. Use the self-check above.");
  expect(screen.getByRole('button', { name: /^Picture 4/ })).toBeTruthy();
  expect(await loadFormCheckMemory()).toEqual([]);
});

it('sends nothing without a yes, and offers nobody under age to', async () => {
  answerAiConsent(false);
  await open();
  await film(4);
  await screen.findByRole('button', { name: /^Picture 4/ });
  expect(
    screen.getByRole('switch', { name: 'Send pictures of my movement to AI to be checked' }),
  ).toBeTruthy();
  press('Analyse my form');
  expect(reviewsAskedFor()).toEqual([]);
  await closeApp();

  answerAiConsent(true);
  const { profile } = initialState();
  // Born 15 years before the current year, the user is 14 or 15 whatever the month, so the test
  // does not age.
  await open({ profile: { ...profile, birthYear: new Date().getUTCFullYear() - 15 } });
  expect(screen.getByText(/^The AI check is for people 18 and over/)).toBeTruthy();
  expect(screen.queryByRole('button', { name: /Analyse|Record/ })).toBeNull();
  expect(screen.queryByRole('switch')).toBeNull();
  // The self-check has no age limit, so its six rows remain.
  expect(screen.getAllByRole('checkbox')).toHaveLength(6);
});
