/** An account request that didn't succeed. Screens read its code: the server's own, or one of these. */
export class AuthRequestError extends Error {
  override readonly name = 'AuthRequestError';
  constructor(
    readonly code: string,
    message: string,
    cause?: unknown,
  ) {
    super(message, { cause });
  }
}

/** This build has no server that it could ask. */
export class AuthConfigurationError extends Error {
  override readonly name = 'AuthConfigurationError';
  readonly code = 'CONFIGURATION_REQUIRED';
}

export const otherAccount = () =>
  new AuthRequestError('LOCAL_ACCOUNT_MISMATCH', "This device contains another account's data.");
