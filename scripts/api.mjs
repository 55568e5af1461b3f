import { fileURLToPath } from 'node:url';
import { tsImport } from 'tsx/esm/api';

const DATA = fileURLToPath(new URL('../apps/server/data', import.meta.url));

/**
 * The API server of this computer. What it remembers lies in its folder; without that it begins afresh. Its AI is a
 * sample, which costs nothing and says what it is; `NO_AI=1` starts it without.
 */
export async function startApi({ folder = DATA, tell = console.log, ai = !process.env.NO_AI } = {}) {
  const { createApi } = await tsImport('../apps/server/src/index.ts', import.meta.url);
  return createApi({ folder, tell, ...(ai && { aiProvider: 'sample' }) });
}
