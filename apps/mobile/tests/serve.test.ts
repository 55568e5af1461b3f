import { get, type IncomingMessage } from 'node:http';
import { expect, inject, test } from 'vitest';

/** Sends the path as it stands, where `fetch` would tidy it first. */
function ask(path: string): Promise<IncomingMessage> {
  const { port } = new URL(inject('app'));
  return new Promise((resolve, reject) => {
    get({ host: '127.0.0.1', port, path }, (response) => resolve(response.resume())).on('error', reject);
  });
}

test.each([
  ['/', 200, 'text/html; charset=utf-8'],
  ['/exercise/some.id', 200, 'text/html; charset=utf-8'],
  ['/metadata.json', 200, 'application/json'],
  ['/_expo/missing.js', 404, undefined],
  ['/pictures/missing.webp', 404, undefined],
  ['/.sources', 404, undefined],
  ['/%E0%A4%A', 404, undefined],
  ['/%00', 404, undefined],
  // Outside of the folder there is nothing to find: these are the app's own paths.
  ['/../../../../../../../../etc/passwd', 200, 'text/html; charset=utf-8'],
  ['/..%2f..%2f..%2f..%2f..%2f..%2f..%2fetc%2fpasswd', 200, 'text/html; charset=utf-8'],
])('%s is answered with %i', async (path, status, type) => {
  const { statusCode, headers } = await ask(path);
  expect([statusCode, headers['content-type']]).toEqual([status, type]);
  expect(headers['cross-origin-opener-policy']).toBe('same-origin');
});
