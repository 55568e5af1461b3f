/** A browser keeps a photo in memory, for as long as its address holds. */
export async function removePhoto(uri: string): Promise<void> {
  if (uri.startsWith('blob:')) URL.revokeObjectURL(uri);
}

export const removeAllPhotos = async (): Promise<void> => {};
export const pickedFiles = (): readonly string[] => [];

/** A browser never ends the page for the sake of its file chooser. */
export const photoWantedFor = (): string | undefined => undefined;
export const cameraFile = (): string | undefined => undefined;
export const setPhotoWantedFor = (_purpose: string | undefined): void => {};
