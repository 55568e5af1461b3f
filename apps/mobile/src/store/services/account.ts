import { account as cloudAccount } from '../cloud';

/** What the store needs of the user's account. */
export type AccountService = {
  /** The local data belongs to this account: sessions of another aren't accepted. */
  readonly setAuthOwnerConstraint: (ownerId: string | null) => void;
};

export const account: AccountService = {
  setAuthOwnerConstraint: cloudAccount.setAuthOwnerConstraint,
};
