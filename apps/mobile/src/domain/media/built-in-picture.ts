/** A picture that comes with the app: a number on a phone, in a browser its address and size. */
export type BuiltInPicture =
  number | { readonly uri: string; readonly width: number; readonly height: number };
