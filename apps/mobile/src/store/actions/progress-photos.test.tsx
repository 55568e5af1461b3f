// @vitest-environment jsdom
import { renderHook, waitFor } from '@testing-library/react';
import { afterEach, beforeEach, expect, it } from 'vitest';
import { removeDatabases } from '../../device/database.testing';
import { createFolder, downloadFile, fileNames, removeDocuments } from '../../device/files.testing';
import { testPhotos } from '../../device/photos.testing';
import { PHOTO_FOLDER, photoPurpose } from '../../domain/progress/physique/progress-photos';
import { AppProvider } from '../AppProvider';
import { storeActions } from '../actions';
import { useApp } from '../app-context';
import { closeStorage } from '../storage';
import { createStore, type Store } from '../store';

/**
 * A data URI brings its own content, so no picture has to lie on the disk first.
 */
const PICTURE = 'data:image/jpeg;base64,AAAA';
let store: Store;

const photos = () => store.view().state.progressPhotos ?? [];
const files = () => fileNames(PHOTO_FOLDER);
/**
 * A photo with the id `x` must have the file `x.jpg`. The ids are random, so both sides are sorted
 * before they are compared.
 */
const filesOf = (ids: readonly { readonly id: string }[]) => ids.map(({ id }) => `${id}.jpg`).sort();

beforeEach(async () => {
  // This object outlives a single test. `picked` isn't set back here, so the test that changes it
  // does that itself.
  Object.assign(testPhotos, { wantedFor: undefined, removed: [], areAllRemoved: false });
  store = createStore();
  await store.load();
});
afterEach(async () => {
  // The storage lets go of the database before its files are removed.
  await closeStorage();
  removeDatabases();
  removeDocuments();
});

it('keeps a copy of a picked photo until it is deleted, and the gallery’s own not at all', async () => {
  const { addPickedPhoto, removeProgressPhoto } = storeActions(store);
  await addPickedPhoto(PICTURE, 'side');
  await addPickedPhoto(PICTURE, 'front');
  expect(photos().map(({ view }) => view)).toEqual(['side', 'front']);
  expect((await files()).sort()).toEqual(filesOf(photos()));
  // Both picks used the same address, so it's listed twice: `addPickedPhoto` removes the picked
  // file once the copy is made.
  expect(testPhotos.removed).toEqual([PICTURE, PICTURE]);
  // The record goes first. The clearing that follows then finds a file that no record names, and
  // deletes it.
  await removeProgressPhoto(photos()[0]?.id ?? '');
  expect(photos().map(({ view }) => view)).toEqual(['front']);
  expect(await files()).toEqual(filesOf(photos()));
});

it('leaves no file behind when one of several pictures can’t be read, or their record can’t be saved', async () => {
  const { addProgressPhotos } = storeActions(store);
  const good = { uri: PICTURE, view: 'front' } as const;
  // Pictures are copied in order, so the good one already has its file when the second fails. The
  // clearing after the failure has to take that file away again.
  await expect(addProgressPhotos([good, { uri: 'data:gone', view: 'back' }])).rejects.toThrow();
  const refuse = () => {
    throw new Error('Refused');
  };
  // Here the copy succeeds and the update throws, as `refuse` runs inside it. The same error must
  // come out after the clearing.
  await expect(addProgressPhotos([good], refuse)).rejects.toThrow('Refused');
  expect(photos()).toEqual([]);
  expect(await files()).toEqual([]);
});

it('deletes what no record names, but never a photo that is just being added', async () => {
  const { addPickedPhoto, clearStrayPhotos } = storeActions(store);
  await createFolder(PHOTO_FOLDER);
  await downloadFile(PICTURE, `${PHOTO_FOLDER}/stray.jpg`);
  // Nothing is known of the photos yet.
  await storeActions(createStore()).clearStrayPhotos();
  // A store that hasn't loaded isn't ready, so the clearing returns before it looks at the folder.
  // Otherwise its empty list would condemn every file.
  expect(await files()).toEqual(['stray.jpg']);
  // All three start at once but share one chain of steps. Without it, the clearing could run
  // between a copy and the saving of its record, and delete the new file.
  await Promise.all([addPickedPhoto(PICTURE, 'back'), clearStrayPhotos(), addPickedPhoto(PICTURE, 'back')]);
  expect(photos()).toHaveLength(2);
  expect((await files()).sort()).toEqual(filesOf(photos()));
});

it('takes in the photo that was being picked when Android ended the app', async () => {
  // The purpose carries the pose, which is how the photo ends up as a side view though no screen
  // asks for it in this run.
  testPhotos.wantedFor = photoPurpose('side');
  testPhotos.picked = { status: 'taken', photo: { uri: PICTURE } };
  const { result } = renderHook(useApp, { wrapper: AppProvider });
  await waitFor(() => expect(result.current.state.progressPhotos).toMatchObject([{ view: 'side' }]));
  testPhotos.picked = { status: 'cancelled' };
});

it('deletes at its start what earlier runs left, unless a screen waits for a photo of the camera', async () => {
  const { unmount } = renderHook(useApp, { wrapper: AppProvider });
  await waitFor(() => expect(testPhotos.areAllRemoved).toBe(true));
  unmount();
  // The first start has set the flag, so it must be lowered before the second one can show
  // anything.
  Object.assign(testPhotos, { wantedFor: 'meal', areAllRemoved: false });
  const { result } = renderHook(useApp, { wrapper: AppProvider });
  // Something that doesn't happen can't be waited for, so the check comes once the app is ready.
  await waitFor(() => expect(result.current.ready).toBe(true));
  expect(testPhotos.areAllRemoved).toBe(false);
});
