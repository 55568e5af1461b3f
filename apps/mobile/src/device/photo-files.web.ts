/** A browser keeps a photo in memory, for as long as its address holds. */
export async function removePhoto(uri: string): Promise<void> {
  if (uri.startsWith('blob:')) URL.revokeObjectURL(uri);
}

export const removeAllPhotos = async (): Promise<void> => {};
