import { mkdtempSync, rmSync } from 'node:fs';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { createApi } from '@velmo/server';

export type MediaHost = Awaited<ReturnType<typeof startMediaHost>>;

/** The local server with its real clips, behind a line that a test can hold or cut. */
export async function startMediaHost() {
  const folder = mkdtempSync(join(tmpdir(), 'velmo-media-host-'));
  const api = await createApi({ folder, tell: () => {} });
  const requests: string[] = [];
  let isCut = (_path: string): boolean => false;
  let held = Promise.resolve();
  const server = createServer(async (request, response) => {
    const path = request.url?.slice(1) ?? '';
    requests.push(path);
    await held;
    if (isCut(path)) request.socket.destroy();
    else api.listener(request, response);
  });
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));

  return {
    url: `http://127.0.0.1:${(server.address() as AddressInfo).port}`,
    /** The paths that were asked for. */
    requests,

    /** Breaks off whatever is asked for at these paths. */
    cut(isAt: (path: string) => boolean): void {
      isCut = isAt;
    },
    /** Answers nothing until the function that it gives is called. */
    hold(): () => void {
      let release = () => {};
      held = new Promise((resolve) => {
        release = resolve;
      });
      return release;
    },
    reset(): void {
      requests.length = 0;
      isCut = () => false;
      held = Promise.resolve();
    },
    stop(): void {
      server.closeAllConnections();
      server.close();
      api.close();
      rmSync(folder, { recursive: true });
    },
  };
}
