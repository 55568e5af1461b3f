/** What other subjects do when the store asks. Each is absent until its subject provides it. */
export type StoreServices = {
  /** The local data belongs to this account: sessions of another aren't accepted. */
  readonly setAuthOwnerConstraint: (ownerId: string | null) => void;
  readonly communityAction: (ownerId: string, action: Readonly<Record<string, unknown>>) => Promise<unknown>;
  /** Records what was done, where the user agreed to that. */
  readonly track: (event: string, properties: Readonly<Record<string, unknown>>) => void;
  readonly telemetry: {
    /** This build has somewhere to send usage stats to. */
    readonly hasAnalytics: boolean;
    readonly configure: (settings: {
      readonly analytics: boolean;
      readonly crashReports: boolean;
      readonly distinctId: string;
      readonly context: { readonly locale: string; readonly unit: string };
    }) => void;
    /** A screen is shown. */
    readonly screen: (path: string) => void;
    readonly flush: () => void;
  };
  readonly cancelNotifications: () => Promise<void>;
  readonly clearFormCheckMemory: () => Promise<void>;
};

export const services: Partial<StoreServices> = {};

/** Hands over what a subject does for the store, once, at start. */
export const provideServices = (provided: Partial<StoreServices>): void => {
  Object.assign(services, provided);
};
