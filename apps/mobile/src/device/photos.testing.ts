import type { Photo, PhotoAnswer, PickedAnswer } from './photos';

type TestPhotos = {
  answer: PhotoAnswer;
  picked: PickedAnswer;
  wantedFor: string | undefined;
  removed: string[];
  areAllRemoved: boolean;
};

/**
 * What a test says of the next photo, of the next picture from the gallery and of who waited for one when the app was
 * ended, and the photos that were removed.
 */
export const testPhotos: TestPhotos = {
  answer: { status: 'cancelled' },
  picked: { status: 'cancelled' },
  wantedFor: undefined,
  removed: [],
  areAllRemoved: false,
};

export const takePhoto = async (): Promise<PhotoAnswer> => testPhotos.answer;
export const pendingPhoto = async (): Promise<PhotoAnswer> => ({ status: 'cancelled' });
export const pickPicture = async (): Promise<PickedAnswer> => testPhotos.picked;
export const pendingPicture = async (): Promise<PickedAnswer> => testPhotos.picked;
export const copyOfPhoto = async (path: string): Promise<Photo> => ({ uri: path, base64: 'Y29weQ==' });
