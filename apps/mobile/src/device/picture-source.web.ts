/** A browser gets the folder of pictures as it is. */
export const builtInPictureSource = (name: string) => ({ uri: `/pictures/${name}.webp` });
