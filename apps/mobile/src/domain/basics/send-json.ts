export type JsonRequest = {
  readonly url: string;
  readonly method: string;
  /** Sent as JSON; nothing is sent when it is undefined. */
  readonly body?: unknown;
  readonly token?: string | null;
  readonly timeoutMs: number;
  /** Ends the request early. */
  readonly signal?: AbortSignal | undefined;
  readonly refusesRedirects?: boolean;
};

export type JsonAnswer = {
  readonly status: number;
  readonly ok: boolean;
  /** Null when the answer isn't JSON. */
  readonly body: unknown;
};

/** No answer came: the time ran out, the caller gave up, or there is no way to the server. */
export class TransportError extends Error {
  constructor(
    readonly wasAborted: boolean,
    cause: unknown,
  ) {
    super('No answer', { cause });
  }
}

/** One request to the app's server. */
export async function sendJson(request: JsonRequest): Promise<JsonAnswer> {
  const { url, method, body, token, timeoutMs, signal, refusesRedirects } = request;
  const ending = new AbortController();
  const end = () => ending.abort();
  const timer = setTimeout(end, timeoutMs);
  if (signal?.aborted) end();
  signal?.addEventListener('abort', end);
  try {
    const response = await fetch(url, {
      method,
      headers: {
        accept: 'application/json',
        ...(body !== undefined && { 'content-type': 'application/json' }),
        ...(token && { authorization: `Bearer ${token}` }),
      },
      ...(body !== undefined && { body: JSON.stringify(body) }),
      ...(refusesRedirects && { redirect: 'error' }),
      signal: ending.signal,
    });
    return { status: response.status, ok: response.ok, body: parsed(await response.text()) };
  } catch (error) {
    throw new TransportError(ending.signal.aborted, error);
  } finally {
    clearTimeout(timer);
    signal?.removeEventListener('abort', end);
  }
}

function parsed(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return null;
  }
}

/** What a refused request says: inside `error` or, of older servers, beside it. */
export function refusalOf(body: unknown): {
  readonly code: string | undefined;
  readonly message: string | undefined;
} {
  const outer = (body ?? {}) as Record<string, unknown>;
  const inner = (outer.error ?? {}) as Record<string, unknown>;
  const textAt = (key: string) =>
    [inner[key], outer[key]].find((value): value is string => typeof value === 'string' && value !== '');
  return { code: textAt('code'), message: textAt('message') };
}
