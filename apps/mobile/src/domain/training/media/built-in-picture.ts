/** A picture that comes with the app, by its name in the folder of pictures: "thumbs/plank.1a2b3c4d". */
export type BuiltInPicture = { readonly builtIn: string };
