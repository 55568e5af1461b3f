/** The values that are offered, with the one that holds: it may have been told in the chat, or come from elsewhere. */
export const withHeld = (offered: readonly number[], held: number): readonly number[] =>
  offered.includes(held) ? offered : [...offered, held].sort((one, other) => one - other);
