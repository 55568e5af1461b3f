import { Directory, File, Paths } from 'expo-file-system';

/** Where the photo libraries leave their copies. */
const PICKED = 'ImagePicker';
const FOLDERS = [PICKED, 'ImageManipulator'];

/** Who waits for a photo. It lasts while Android ends the app to make room for the camera or the gallery. */
const WANTED = new File(Paths.cache, 'photo-wanted-for');

let wantedFor: string | undefined;
let wantedSince = Number.POSITIVE_INFINITY;

/** Whoever waited in the run before this one can still come for the photo; at the next start it is forgotten. */
export function photoWantedFor(): string | undefined {
  if (WANTED.exists) {
    wantedFor = WANTED.textSync();
    wantedSince = WANTED.lastModified ?? wantedSince;
    WANTED.delete();
  }
  return wantedFor;
}

/** What the camera wrote for whoever waited in the run before this one; the picker itself forgets it then. */
export function cameraFile(): string | undefined {
  const files = pickedFiles().map((uri) => new File(uri));
  return files.find(({ size, lastModified }) => size > 0 && (lastModified ?? 0) >= wantedSince)?.uri;
}

export function setPhotoWantedFor(purpose: string | undefined): void {
  wantedFor = purpose;
  if (purpose !== undefined) WANTED.write(purpose);
  else if (WANTED.exists) WANTED.delete();
}

/** The copies that the picker has made so far. */
export function pickedFiles(): readonly string[] {
  const folder = new Directory(Paths.cache, PICKED);
  return folder.exists ? folder.list().map(({ uri }) => uri) : [];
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
