declare module '*.ttf' {
  /** What the app's bundle knows the font file by. */
  const font: number;
  export default font;
}
