import { Directory, File, Paths } from 'expo-file-system';

/** Where the photo libraries leave their copies. */
const FOLDERS = ['ImagePicker', 'ImageManipulator'];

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
