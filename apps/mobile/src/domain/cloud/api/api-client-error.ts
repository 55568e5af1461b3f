/** A call of the app's server that failed, with the server's code or one of the phone's own. */
export class ApiClientError extends Error {
  override readonly name = 'ApiClientError';
  constructor(
    readonly code: string,
    /** The HTTP status; 0 when no answer came. */
    readonly status: number,
    message: string = code,
  ) {
    super(message);
  }
}
