export type CommunityService = {
  /** Tells the user's friends and helpers. Gives the server's answer. */
  readonly communityAction: (ownerId: string, action: CommunityAction) => Promise<unknown>;
};

/** An action's name with its own fields. */
export type CommunityAction = { readonly action: string } & Readonly<Record<string, unknown>>;

/** This build knows no server that could pass it on. */
export const community: CommunityService = {
  communityAction: () => Promise.reject(new Error('This build has no community')),
};
