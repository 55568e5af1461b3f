/** What the store needs of the user's account. */
export type AccountService = {
  /** The local data belongs to this account: sessions of another aren't accepted. */
  readonly setAuthOwnerConstraint: (ownerId: string | null) => void;
};

/** Nobody signs in to this build, so there is no session to refuse. */
export const account: AccountService = { setAuthOwnerConstraint: () => {} };
