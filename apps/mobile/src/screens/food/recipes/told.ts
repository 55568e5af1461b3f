/** What the screen says of the last change. */
export type Told = { readonly text: string; readonly failed?: boolean };

/** Nothing takes the word back. */
export type OnTell = (told: Told | undefined) => void;
