// @vitest-environment jsdom
import { cleanup, fireEvent, screen, waitFor } from '@testing-library/react';
import type { PhysiqueCheckRequest, PhysiqueCheckResult } from '@velmo/contracts';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { createFolder, downloadFile, fileNames, removeDocuments } from '../../device/files.testing';
import { testPhotos } from '../../device/photos.testing';
import { ApiClientError } from '../../domain/cloud/api/api-client-error';
import * as analysis from '../../domain/cloud/api/physique-analysis';
import { testCheck } from '../../domain/progress/physique/physique.testing';
import { PHOTO_FOLDER } from '../../domain/progress/physique/progress-photos';
import type { AppState } from '../../state/app-state';
import { initialState } from '../../state/initial-state';
import type { ProgressPhoto } from '../../state/records/physique';
import { sampleId } from '../../state/samples';
import { uuid } from '../../state/uuid';
import { answerAiConsent } from '../ai-consent.testing';
import { signInAs } from '../sign-in.testing';
import { button, closeApp, openInApp } from '../testing';
import { PhysiqueCheck } from './PhysiqueCheck';

/**
 * One spy serves all the tests. Its calls carry the request as second argument and the options
 * with the abort signal as third.
 */
const analyze = vi.spyOn(analysis, 'analyzePhysique');

const PICTURE = 'data:image/jpeg;base64,AAAA';
const daysAgo = (days: number) => new Date(Date.now() - days * 86_400_000).toISOString();
/** Whatever was done before with the photos has to end first. */
async function press(name: string): Promise<void> {
  await waitFor(() => expect(button(name).getAttribute('aria-disabled')).not.toBe('true'));
  fireEvent.click(button(name));
}
/**
 * Counts from 0, which holds only because the spy is reset before each test.
 */
const sent = (call: number): PhysiqueCheckRequest => analyze.mock.calls[call]?.[1] as PhysiqueCheckRequest;
/**
 * The uri is a bare file name. The record alone puts no file on the phone; a test that needs the
 * picture itself has to create it in `PHOTO_FOLDER`.
 */
const photo = (number: number, view: ProgressPhoto['view']): ProgressPhoto => ({
  id: sampleId(6, number),
  date: daysAgo(30),
  uri: `${sampleId(6, number)}.jpg`,
  view,
});

const OWNER = uuid();

/** An adult with an account who agreed to the analysis a while ago. */
const agreed = (changes: Partial<AppState> = {}): Partial<AppState> => ({
  profile: { ...initialState().profile, adult: true, birthYear: 1990 },
  cloudOwnerId: OWNER,
  physiqueSettings: { everyWeeks: 4, reminders: true, acknowledgedAt: daysAgo(30) },
  ...changes,
});

// Consent is answered and the account signed in before a test opens the screen. Each camera or
// gallery press gets the same picture, so tests tell photos apart by pose and not by content.
beforeEach(async () => {
  answerAiConsent(true);
  await signInAs(OWNER);
  testPhotos.answer = { status: 'taken', photo: { uri: PICTURE, base64: 'AAAA' } };
  testPhotos.removed = [];
  analyze.mockReset();
});
// The app is closed first, so that it is no longer running when its documents are removed.
afterEach(async () => {
  await closeApp();
  removeDocuments();
});

it('asks once more with the same photos after a failure, and keeps a check-in with what it was compared with', async () => {
  const front = photo(1, 'front');
  // The side photo's id has no record behind it, so of the earlier check only the front photo can
  // be used.
  const earlier = testCheck(daysAgo(30), {}, { photoIds: { front: front.id, side: sampleId(6, 9) } });
  const { current } = await openInApp(
    <PhysiqueCheck />,
    agreed({ physiqueChecks: [earlier], progressPhotos: [front] }),
  );
  // The earlier front photo has to exist as a file too, because its picture is read again for the
  // request.
  await createFolder(PHOTO_FOLDER);
  await downloadFile(PICTURE, `${PHOTO_FOLDER}/${front.uri}`);
  // Back is taken before front on purpose: the request further down must still list front first.
  await press('Take photo, Back');
  await screen.findByRole('button', { name: 'Retake, Back' });
  await press('Gallery, Front');
  await screen.findByRole('button', { name: 'Retake, Front' });

  // Fails once only; the second press gets the answer that is queued below.
  analyze.mockRejectedValueOnce(new ApiClientError('REQUEST_TIMEOUT', 0));
  await press('Analyse and compare');
  await screen.findByText(/^We can't analyse your photos right now/);
  // A failed analysis adds no check, and the pictures must stay because the next attempt sends
  // them again.
  expect(current().physiqueChecks).toEqual([earlier]);
  expect(testPhotos.removed).not.toContain(PICTURE);

  const { result } = testCheck(daysAgo(0), { summary: 'A good month.' });
  analyze.mockResolvedValueOnce(result);
  await press('Analyse and compare');
  await screen.findByText('A good month.');
  // The same id marks the second request as a repeat of the first. An answer that was received,
  // even an unusable one, leads to a new id, as the next test shows.
  expect(sent(1).requestId).toBe(sent(0).requestId);
  expect(sent(1)).toMatchObject({ current: [{ pose: 'front' }, { pose: 'back' }], baselineDays: 30 });
  // Back was taken today but has no earlier photo, and side has neither, which leaves front as the
  // only pose to compare.
  expect(sent(1).baseline.map(({ pose }) => pose)).toEqual(['front']);
  // Skips the front photo that was there from the start. What remains is in pose order: front at
  // 0, back at 1.
  const added = current().progressPhotos?.slice(1) ?? [];
  const check = current().physiqueChecks?.[1];
  // Check and photos point at each other: the check holds the photo ids by pose, each new photo
  // holds the check's id, and the check has the date of its first photo.
  expect(check).toMatchObject({ baselineCheckId: earlier.id, date: added[0]?.date });
  expect(check?.photoIds).toEqual({ front: added[0]?.id, back: added[1]?.id });
  expect(added.map(({ checkId }) => checkId)).toEqual([check?.id, check?.id]);
  // What was taken is gone from the cache; the copies stay.
  await waitFor(() => expect(testPhotos.removed.filter((uri) => uri === PICTURE)).toHaveLength(2));
  // Three files: the earlier front photo and the two that were just kept.
  expect(await fileNames(PHOTO_FOLDER)).toHaveLength(3);
});

it('keeps nothing of photos that couldn’t be read, and deletes them when the screen closes', async () => {
  const { current } = await openInApp(<PhysiqueCheck />, agreed());
  await press('Take photo, Side');
  await screen.findByRole('button', { name: 'Retake, Side' });
  // This is a proper answer that says the photos are too dark, not a failed call. It is given to
  // both presses, so the second one can be compared with the first.
  const { result } = testCheck(daysAgo(0), { canAssess: false, photoIssues: ['too_dark'] });
  analyze.mockResolvedValue(result);
  await press('Analyse my photos');
  await screen.findByText('Take these photos again');
  await press('Analyse my photos');
  await waitFor(() => expect(analyze).toHaveBeenCalledTimes(2));
  // The first request was answered, so asking again counts as a new one even with the same photo.
  expect(sent(1).requestId).not.toBe(sent(0).requestId);
  expect(current().physiqueChecks ?? []).toEqual([]);
  expect(current().progressPhotos ?? []).toEqual([]);
  // Nothing is deleted while the screen is open, since the user may still save or send the photo.
  expect(testPhotos.removed).toEqual([]);
  // Unmounts the screen here, ahead of `afterEach`, because it is the closing that has to delete
  // the picture.
  cleanup();
  await waitFor(() => expect(testPhotos.removed).toEqual([PICTURE]));
});

it('drops the answer when the user withdraws their consent meanwhile', async () => {
  const { current } = await openInApp(<PhysiqueCheck />, agreed());
  await press('Take photo, Front');
  await screen.findByRole('button', { name: 'Retake, Front' });
  // Holds the promise's resolve function, so the test decides when the answer comes. The promise
  // sets it as soon as it is made; the empty function is only there for the type.
  let answer = (_: PhysiqueCheckResult) => {};
  analyze.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  await press('Analyse my photos');
  await waitFor(() => expect(analyze).toHaveBeenCalled());
  fireEvent.click(screen.getByRole('switch', { name: 'Send the photos to AI for analysis' }));
  await waitFor(() => expect(current().physiqueSettings?.acknowledgedAt).toBeUndefined());
  // Withdrawing consent has to abort the running call as well as clear the stored agreement.
  expect(analyze.mock.calls[0]?.[2].signal?.aborted).toBe(true);
  // The answer still arrives after the abort, which is the case at stake: it must not be stored.
  answer(testCheck(daysAgo(0)).result);
  await waitFor(() => expect(screen.queryByText('Looking at your photos…')).toBeNull());
  expect(current().physiqueChecks ?? []).toEqual([]);
});

it('lets somebody under age keep photos on the phone, and offers no analysis whatever was granted', async () => {
  // Born 16 years ago but marked as an adult, and with the agreement from `agreed`: the birth year
  // has to outweigh both.
  const young = agreed({
    profile: { ...initialState().profile, adult: true, birthYear: new Date().getFullYear() - 16 },
  });
  const { current } = await openInApp(<PhysiqueCheck />, young);
  await press('Take photo, Front');
  await screen.findByRole('button', { name: 'Retake, Front' });
  screen.getByText(/^Photo analysis is for people 18 and over/);
  expect(screen.queryByTestId('physique.consent')).toBeNull();
  expect(screen.queryByTestId('physique.analyze')).toBeNull();
  // Saving needs no analysis, so it must work here too and store the photo under its pose.
  await press('Just save the photos');
  await screen.findByText('Saved to your progress photos on this phone.');
  expect(current().progressPhotos).toMatchObject([{ view: 'front' }]);
});

it('sends no photo that the phone has no room for', async () => {
  // Fills the phone to its limit of 48, so that even one more photo doesn't fit.
  const full = Array.from({ length: 48 }, (_, number) => photo(number, 'back'));
  const { current } = await openInApp(<PhysiqueCheck />, agreed({ progressPhotos: full }));
  await press('Take photo, Front');
  await screen.findByRole('button', { name: 'Retake, Front' });
  await press('Analyse my photos');
  await screen.findByText(/^This phone already holds 48 progress photos/);
  // The room is checked before anything is sent; otherwise the user would get an analysis whose
  // photos can't be kept.
  expect(analyze).not.toHaveBeenCalled();
  expect(current().progressPhotos).toHaveLength(48);
});

it('turns clearly seen muscles into a focus of the program, and ends it', async () => {
  // Both muscles are equally visible and equally developed, so the confidence is what sets them
  // apart: high for lats, low for calves.
  const reading = { development: 2, visibility: 'clear', change: null, note: 'Behind' } as const;
  const check = testCheck(daysAgo(3), {
    muscles: [
      { ...reading, muscle: 'lats' },
      { ...reading, muscle: 'calves' },
    ],
    lagging: [
      { muscle: 'lats', confidence: 'high', reason: 'Narrow' },
      { muscle: 'calves', confidence: 'low', reason: 'Small' },
    ],
  });
  const { current } = await openInApp(<PhysiqueCheck />, agreed({ physiqueChecks: [check] }));
  const [lats, calves] = screen.getAllByRole('checkbox');
  // The boxes follow the order of `lagging`. Lats start ticked without a press, calves can't be
  // chosen.
  expect([lats, calves].map((box) => box?.getAttribute('aria-checked'))).toEqual(['true', 'false']);
  // A press on the locked box must change nothing; the adjustment below proves it by holding lats
  // alone.
  if (calves) fireEvent.click(calves);
  await press('Add this focus to my program');
  await screen.findByText(/^Your program is focusing on Lats until/);
  const [adjustment] = current().profile.programAdjustments ?? [];
  expect(adjustment?.muscles).toEqual(['lats']);
  // The check remembers which adjustment came from it.
  expect(current().physiqueChecks?.[0]?.appliedAdjustmentId).toBe(adjustment?.id);
  await press('End this focus');
  // With the focus ended, the same check offers it again.
  await screen.findByRole('button', { name: 'Add this focus to my program' });
  // The first press only asks; the second confirms. This was the only check, so no result is left
  // to show.
  await press('Delete this result (photos stay under “Photos & measurements”)');
  await press('Delete');
  await waitFor(() => expect(screen.queryByText('Latest result')).toBeNull());
});
