import {
  type ImagePickerAsset,
  type ImagePickerOptions,
  requestCameraPermissionsAsync,
} from 'expo-image-picker';
import { pendingPick, pick } from './picker';

export type Clip = {
  readonly uri: string;
  /** 0 when it isn't known. */
  readonly lengthMs: number;
};

export type Picture = { readonly uri: string; readonly width: number; readonly height: number };

/** A clip, or several pictures in the order in which they were chosen. The files lie in the cache until `removePhoto`. */
export type Footage =
  | { readonly kind: 'clip'; readonly clip: Clip }
  | { readonly kind: 'photos'; readonly pictures: readonly Picture[] };

export type FootageAnswer =
  | { readonly status: 'taken'; readonly footage: Footage }
  | { readonly status: 'cancelled' | 'refused' | 'failed' };

export type FootageLimits = { readonly seconds: number; readonly pictures: number };

/** A clip from the camera or the gallery, or pictures from there. */
export const takeFootage = (
  purpose: string,
  from: 'camera' | 'clips' | 'pictures',
  limits: FootageLimits,
): Promise<FootageAnswer> =>
  answered(async () => {
    if (from === 'camera' && !(await requestCameraPermissionsAsync()).granted) return { status: 'refused' };
    const options = from === 'pictures' ? pictures(limits.pictures) : clip(limits.seconds);
    return footage(await pick(purpose, from === 'camera' ? from : 'library', options));
  });

/** What was filmed or chosen when Android ended the app meanwhile. */
export const pendingFootage = (purpose: string): Promise<FootageAnswer> =>
  answered(async () => footage(await pendingPick(purpose)));

const clip = (seconds: number): ImagePickerOptions => ({
  mediaTypes: ['videos'],
  videoMaxDuration: seconds,
  quality: 0.6,
});

const pictures = (most: number): ImagePickerOptions => ({
  mediaTypes: ['images'],
  allowsMultipleSelection: true,
  orderedSelection: true,
  selectionLimit: most,
  quality: 0.7,
});

async function answered(ask: () => Promise<FootageAnswer>): Promise<FootageAnswer> {
  try {
    return await ask();
  } catch {
    return { status: 'failed' };
  }
}

function footage(assets: readonly ImagePickerAsset[]): FootageAnswer {
  const [first] = assets;
  if (!first) return { status: 'cancelled' };
  if (first.type !== 'video') return { status: 'taken', footage: { kind: 'photos', pictures: assets } };
  const { uri, duration } = first;
  return { status: 'taken', footage: { kind: 'clip', clip: { uri, lengthMs: duration ?? 0 } } };
}
