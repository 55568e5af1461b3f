/** What came of the last change. It stands where the user has just pressed. */
export type Told = { readonly text: string; readonly failed?: boolean };
