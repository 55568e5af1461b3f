import { Directory, File, Paths } from 'expo-file-system';

/** Where the photo libraries leave their copies. */
const FOLDERS = ['ImagePicker', 'ImageManipulator'];

/** Who waits for a photo. It lasts while Android ends the app to make room for the camera or the gallery. */
const WANTED = new File(Paths.cache, 'photo-wanted-for');

export const photoWantedFor = (): string | undefined => (WANTED.exists ? WANTED.textSync() : undefined);

export function setPhotoWantedFor(purpose: string | undefined): void {
  if (purpose !== undefined) WANTED.write(purpose);
  else if (WANTED.exists) WANTED.delete();
}

export async function removePhoto(uri: string): Promise<void> {
  const file = new File(uri);
  if (file.exists) file.delete();
}

/** Leaves no copy of any photo that was chosen in the app. */
export async function removeAllPhotos(): Promise<void> {
  for (const name of FOLDERS) {
    const folder = new Directory(Paths.cache, name);
    if (folder.exists) folder.delete();
  }
}
