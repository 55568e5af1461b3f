import { beforeEach, expect, it, vi } from 'vitest';

const phone = vi.hoisted(() => ({
  wantedFor: undefined as string | undefined,
  launch: vi.fn(),
  pending: vi.fn(),
  files: [] as string[],
  byCamera: undefined as string | undefined,
}));
vi.mock('expo-image-manipulator', () => ({}));
vi.mock('expo-image-picker', () => ({
  launchImageLibraryAsync: phone.launch,
  getPendingResultAsync: phone.pending,
}));
vi.mock('./photo-files', () => ({
  pickedFiles: () => phone.files,
  cameraFile: () => phone.byCamera,
  removePhoto: async (uri: string) => {
    phone.files = phone.files.filter((file) => file !== uri);
  },
  photoWantedFor: () => phone.wantedFor,
  setPhotoWantedFor: (purpose: string | undefined) => {
    phone.wantedFor = purpose;
  },
}));

// Tests of screens have a stand-in for this file; here it is the phone's own.
const { pendingPicture, pickPicture, takePhoto } =
  await vi.importActual<typeof import('./photos')>('./photos.ts');
const picked = { assets: [{ uri: 'file:///cache/1.jpg' }] };

beforeEach(() => {
  vi.clearAllMocks();
  phone.wantedFor = undefined;
});

it('gives a photo that Android interrupted to who asked for it, and to nobody else', async () => {
  phone.launch.mockReturnValueOnce(new Promise(() => {}));
  pickPicture('body', 0.6);
  phone.pending.mockResolvedValue(picked);
  phone.files = ['file:///cache/1.jpg', 'file:///cache/camera.jpg'];
  expect(await pendingPicture('meal')).toEqual({ status: 'cancelled' });
  expect(phone.pending).not.toHaveBeenCalled();
  expect(await pendingPicture('body')).toEqual({ status: 'taken', photo: { uri: 'file:///cache/1.jpg' } });
  // The camera's own file isn't needed beside the copy.
  expect(phone.files).toEqual(['file:///cache/1.jpg']);
  expect(await pendingPicture('body')).toEqual({ status: 'cancelled' });
});

it('takes what the camera wrote where the picker has forgotten it with the app', async () => {
  phone.wantedFor = 'body';
  phone.pending.mockResolvedValue(null);
  phone.byCamera = 'file:///cache/camera.jpg';
  phone.files = ['file:///cache/old.jpg', phone.byCamera];
  expect(await pendingPicture('body')).toEqual({ status: 'taken', photo: { uri: phone.byCamera } });
  expect(phone.files).toEqual([phone.byCamera]);
});

it('leaves nothing to ask for once a photo has come, or has failed to', async () => {
  phone.launch.mockResolvedValueOnce(picked);
  expect(await pickPicture('body', 0.6)).toMatchObject({ status: 'taken' });
  phone.launch.mockRejectedValueOnce(new Error('No gallery'));
  expect(await pickPicture('body', 0.6)).toEqual({ status: 'failed' });
  expect(phone.wantedFor).toBeUndefined();
});

it('leaves no copy of a photo that was cut, and leaves alone what others picked', async () => {
  phone.files = ['file:///cache/clip.mp4'];
  phone.launch.mockImplementationOnce(async () => {
    phone.files = [...phone.files, 'file:///cache/cut.jpg', 'file:///cache/1.jpg'];
    return { assets: [{ uri: 'file:///cache/1.jpg', width: 100, height: 200 }] };
  });
  const size = { longestSide: 1024, quality: 0.8, compress: 0.7, canCrop: true } as const;
  // There is no library here that could make the photo smaller.
  expect(await takePhoto('body', 'library', size)).toEqual({ status: 'failed' });
  expect(phone.launch).toHaveBeenCalledWith(expect.objectContaining({ allowsEditing: true }));
  expect(phone.files).toEqual(['file:///cache/clip.mp4']);
});
