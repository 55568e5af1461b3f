import type { Photo, PhotoAnswer, PickedAnswer } from './photos';

/** What a test says of the next photo and of the next picture from the gallery, and the photos that were removed. */
export const testPhotos: { answer: PhotoAnswer; picked: PickedAnswer; removed: string[] } = {
  answer: { status: 'cancelled' },
  removed: [],
  picked: { status: 'cancelled' },
};

export const takePhoto = async (): Promise<PhotoAnswer> => testPhotos.answer;
export const pendingPhoto = async (): Promise<PhotoAnswer> => ({ status: 'cancelled' });
export const pickPicture = async (): Promise<PickedAnswer> => testPhotos.picked;
export const pendingPicture = async (): Promise<PickedAnswer> => testPhotos.picked;
export const copyOfPhoto = async (path: string): Promise<Photo> => ({ uri: path, base64: 'Y29weQ==' });
