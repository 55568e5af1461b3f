import { defineConfig } from 'vitest/config';
import app from '../../../../vitest.config';

/** Plays lives as the unit tests run: with the phone's twins for tests, and without a browser. */
export default defineConfig({
  ...app,
  test: {
    include: ['apps/mobile/tests/lives/*.life.tsx'],
    environment: 'jsdom',
    setupFiles: 'apps/mobile/tests/each-file.ts',
    testTimeout: 3_600_000,
    disableConsoleIntercept: true,
    experimental: { fsModuleCache: true },
    server: { deps: { inline: [/react-native/, /expo/, /flash-list/] } },
  },
});
