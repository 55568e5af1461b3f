import { createReadStream, existsSync, readFileSync, statSync } from 'node:fs';
import { createServer } from 'node:http';
import { extname, join, normalize } from 'node:path';
import { pipeline } from 'node:stream';

const TYPES = {
  '.css': 'text/css',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript',
  '.json': 'application/json',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.wasm': 'application/wasm',
  '.webp': 'image/webp',
};

/** For whoever is there before the first build has ended. */
const BUILDING = '<!doctype html><p>فيلمو بيتجهّز… · Velmo is being built…</p>';

const API_PATHS = /^\/(v[13]\/|health$|mail$)/;

/**
 * Serves a built app on this machine only, and its API from the same address. Port 0 takes any free one; gives the
 * address.
 */
export function serve(folder, port, api) {
  const server = createServer((request, response) => {
    // Another name that leads to this computer is a foreign page's, which would read the mails.
    if (!/^(localhost|127\.0\.0\.1)(:\d+)?$/.test(request.headers.host ?? '')) {
      response.writeHead(403).end('Open this as localhost');
      return;
    }
    if (api && API_PATHS.test(request.url)) {
      api.listener(request, response);
      return;
    }
    // The browser's SQLite shares memory with its worker, which takes a page that is isolated from others.
    response.setHeader('Cross-Origin-Opener-Policy', 'same-origin');
    response.setHeader('Cross-Origin-Embedder-Policy', 'credentialless');
    const file = fileFor(folder, request.url);
    if (!file) {
      response.writeHead(404).end('Not found');
      return;
    }
    if (!existsSync(file)) {
      response.writeHead(503, { 'Content-Type': TYPES['.html'], Refresh: '3' }).end(BUILDING);
      return;
    }
    response.writeHead(200, {
      'Content-Type': TYPES[extname(file)] ?? 'application/octet-stream',
      'Cache-Control': extname(file) === '.webp' ? 'max-age=3600' : 'no-cache',
    });
    if (api && extname(file) === '.html') {
      response.end(pageOf(file, api));
      return;
    }
    pipeline(createReadStream(file), response, () => {});
  });
  return new Promise((resolve, reject) => {
    server.on('error', reject);
    server.listen(port, '127.0.0.1', () =>
      resolve({ server, url: `http://localhost:${server.address().port}` }),
    );
  });
}

/** The page tells the app whose plans to trust: each local server has a key of its own. */
function pageOf(file, { planPublicKey }) {
  const settings = `<script>velmo = ${JSON.stringify({ planPublicKeys: planPublicKey })}</script>`;
  return readFileSync(file, 'utf8').replace('<head>', `<head>${settings}`);
}

/** A path that names no file is one of the app's screens, which the one page shows. */
function fileFor(folder, url) {
  const path = pathOf(url);
  if (path === undefined) return undefined;
  const file = join(folder, path);
  if (statSync(file, { throwIfNoEntry: false })?.isFile()) return file;
  return /^\/(_expo|assets|pictures)\//.test(path) ? undefined : join(folder, 'index.html');
}

/** The path that was asked for, which can't lead out of the folder: "/../x" becomes "/x". */
function pathOf(url) {
  try {
    const path = normalize(`/${decodeURIComponent(new URL(url, 'http://localhost').pathname)}`);
    return /\0|\/\./.test(path) ? undefined : path;
  } catch {
    return undefined;
  }
}
