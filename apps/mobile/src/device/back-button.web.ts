/** A browser goes back through its own history. */
export const onBackButton = (_listener: () => boolean) => (): void => {};
