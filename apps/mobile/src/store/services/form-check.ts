export type FormCheckService = {
  /** Forgets what earlier form checks found. */
  readonly clearFormCheckMemory: () => Promise<void>;
};

/** This build checks no form, so it remembers nothing of it. */
export const formCheck: FormCheckService = { clearFormCheckMemory: () => Promise.resolve() };
