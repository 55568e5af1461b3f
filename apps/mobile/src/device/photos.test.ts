import { beforeEach, expect, it, vi } from 'vitest';

const phone = vi.hoisted(() => ({
  wantedFor: undefined as string | undefined,
  launch: vi.fn(),
  pending: vi.fn(),
}));
vi.mock('expo-image-manipulator', () => ({}));
vi.mock('expo-image-picker', () => ({
  launchImageLibraryAsync: phone.launch,
  getPendingResultAsync: phone.pending,
}));
vi.mock('./photo-files', () => ({
  photoWantedFor: () => phone.wantedFor,
  setPhotoWantedFor: (purpose: string | undefined) => {
    phone.wantedFor = purpose;
  },
}));

// Tests of screens have a stand-in for this file; here it is the phone's own.
const { pendingPicture, pickPicture } = await vi.importActual<typeof import('./photos')>('./photos.ts');
const picked = { assets: [{ uri: 'file:///cache/1.jpg' }] };

beforeEach(() => {
  vi.clearAllMocks();
  phone.wantedFor = undefined;
});

it('gives a photo that Android interrupted to who asked for it, and to nobody else', async () => {
  phone.launch.mockReturnValueOnce(new Promise(() => {}));
  pickPicture('body', 0.6);
  phone.pending.mockResolvedValue(picked);
  expect(await pendingPicture('meal')).toEqual({ status: 'cancelled' });
  expect(phone.pending).not.toHaveBeenCalled();
  expect(await pendingPicture('body')).toEqual({ status: 'taken', photo: { uri: 'file:///cache/1.jpg' } });
  expect(await pendingPicture('body')).toEqual({ status: 'cancelled' });
});

it('leaves nothing to ask for once a photo has come, or has failed to', async () => {
  phone.launch.mockResolvedValueOnce(picked);
  expect(await pickPicture('body', 0.6)).toMatchObject({ status: 'taken' });
  phone.launch.mockRejectedValueOnce(new Error('No gallery'));
  expect(await pickPicture('body', 0.6)).toEqual({ status: 'failed' });
  expect(phone.wantedFor).toBeUndefined();
});
