/**
 * Gives default imports of .webp files a type.
 */
declare module '*.webp' {
  // Imported inline because a top-level import would turn this declaration into an augmentation.
  const picture: import('./built-in-picture').BuiltInPicture;
  export default picture;
}
