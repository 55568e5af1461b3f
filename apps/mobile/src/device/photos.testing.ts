import type { PhotoAnswer } from './photos';

/** What a test says of the next photo, and the photos that were removed. */
export const testPhotos: { answer: PhotoAnswer; removed: string[] } = {
  answer: { status: 'cancelled' },
  removed: [],
};

export const takePhoto = async (): Promise<PhotoAnswer> => testPhotos.answer;
export const pendingPhoto = async (): Promise<PhotoAnswer> => ({ status: 'cancelled' });
