/** On a phone the link of a mail opens the app's screen itself. */
export const onMailedLink =
  (_listener: (address: string) => void): (() => void) =>
  () => {};

/** A phone shows no address. */
export const forgetLinkInAddress = (): void => {};
