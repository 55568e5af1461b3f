import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';

export type ProductRequest = { readonly url: URL; readonly userAgent: string | undefined };

/** What the database answers to a path with its query; 404 where it knows nothing. */
export type ProductAnswers = (url: URL) => { readonly status?: number; readonly body: unknown } | undefined;

/**
 * Stands for the open database of packaged food on this computer. Until `close`, whatever the app asks of any host
 * comes here, and nothing leaves the computer.
 */
export async function startProductDatabase(answers: ProductAnswers) {
  const requests: ProductRequest[] = [];
  const server = createServer(({ url = '', headers }, response) => {
    const asked = new URL(url, 'http://here');
    requests.push({ url: asked, userAgent: headers['user-agent'] });
    const { status = 200, body } = answers(asked) ?? { status: 404, body: { status: 0 } };
    response.writeHead(status, { 'content-type': 'application/json' });
    response.end(typeof body === 'string' ? body : JSON.stringify(body));
  });
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  const { port } = server.address() as AddressInfo;
  const { fetch } = globalThis;
  globalThis.fetch = (address, options) => {
    const { pathname, search } = new URL(String(address));
    return fetch(`http://127.0.0.1:${port}${pathname}${search}`, options);
  };
  return {
    requests,
    close: async () => {
      globalThis.fetch = fetch;
      server.closeAllConnections();
      await new Promise((resolve) => server.close(resolve));
    },
  };
}

/** A product as the database lists it. */
export const listedProduct = (code: string, name: string, more: object = {}) => ({
  code,
  product_name: name,
  quantity: '100 g',
  nutriments: { 'energy-kcal_100g': 400, proteins_100g: 10, carbohydrates_100g: 50, fat_100g: 17.8 },
  ...more,
});
