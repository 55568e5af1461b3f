import { mkdtempSync, rmSync } from 'node:fs';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { SessionAnswer } from './accounts/sessions';
import { type ApiOptions, createApi } from './api';

export const PASSWORD = 'a long enough password';

export type Answer = { readonly status: number; readonly body: never };
export type TestServer = Awaited<ReturnType<typeof startTestServer>>;

/** A real server on a free port, with a fresh folder or the one of a server before it. */
export async function startTestServer(options: Partial<ApiOptions> = {}) {
  const folder = options.folder ?? mkdtempSync(join(tmpdir(), 'velmo-server-'));
  const lines: string[] = [];
  const api = await createApi({ tell: (line) => lines.push(line), ...options, folder });
  const server = createServer(api.listener);
  // A busy computer would close connections that are about to be used.
  server.keepAliveTimeout = 0;
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  const url = `http://localhost:${(server.address() as AddressInfo).port}`;

  async function call(method: string, path: string, body?: unknown, token?: string): Promise<Answer> {
    const response = await fetch(url + path, {
      method,
      headers: { 'content-type': 'application/json', ...(token && { authorization: `Bearer ${token}` }) },
      ...(body !== undefined && { body: JSON.stringify(body) }),
    });
    return { status: response.status, body: (await response.json()) as never };
  }

  /** What the link of the newest mail carries. */
  const mailedToken = () => new URL(api.mails()[0]?.link ?? '').searchParams.get('token');

  return {
    url,
    folder,
    lines,
    call,
    mailedToken,

    /** Signs up, opens the mail's link and signs in. */
    async newAccount(email = `${crypto.randomUUID()}@velmo.example`): Promise<SessionAnswer> {
      await call('POST', '/v1/auth/register', { email, password: PASSWORD, locale: 'ar-EG' });
      await call('POST', '/v1/auth/verify-email', { token: mailedToken() });
      return (await call('POST', '/v1/auth/login', { email, password: PASSWORD })).body;
    },

    /** The key that the server's plans are signed with. */
    planPublicKey: api.planPublicKey,

    /** The anonymous events that reached the server. */
    usageEvents: api.usageEvents,

    stop: () => {
      server.closeAllConnections();
      server.close();
      api.close();
    },
    remove: () => rmSync(folder, { recursive: true }),
  };
}
