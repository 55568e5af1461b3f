import { readdirSync, readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { transformWithOxc } from 'vite';
import { configDefaults, defineConfig } from 'vitest/config';

/** The icon font's package has JSX in files that end in `.js`. */
const jsxOfIcons = {
  name: 'jsx-of-icons',
  enforce: 'pre' as const,
  transform: (code: string, file: string) =>
    /vector-icons\/build\/.*\.js$/.test(file) ? transformWithOxc(code, `${file}x`) : undefined,
};

const unit = {
  environment: './apps/mobile/tests/node.ts',
  include: ['{packages,apps}/*/src/**/*.test.{ts,tsx}', 'scripts/**/*.test.mjs'],
  globalSetup: 'scripts/vitest-setup.mjs',
  setupFiles: 'apps/mobile/tests/each-file.ts',
  // A whole screen takes seconds on a computer that does other things beside the tests.
  testTimeout: 600_000,
  hookTimeout: 600_000,
  server: { deps: { inline: [/react-native/, /expo/, /flash-list/] } },
};

/**
 * Tests of the coach's chat, which must have learned its examples first. No other test loads what it learns, so all others
 * can run meanwhile.
 */
const CHAT = [
  'apps/mobile/src/domain/coach/chat/**/*.test.ts',
  'apps/mobile/src/screens/coach/**/*.test.tsx',
];

/** The test files whose text has this. */
const testsWith = (text: RegExp): string[] =>
  ['apps', 'packages']
    .flatMap((folder) => readdirSync(folder).map((name) => `${folder}/${name}/src`))
    .flatMap((folder) =>
      readdirSync(folder, { recursive: true, encoding: 'utf8' }).map((path) => `${folder}/${path}`),
    )
    .filter((path) => /\.test\.tsx?$/.test(path) && text.test(readFileSync(path, 'utf8')));

/**
 * Most files share the modules that they load, since loading the app takes far longer than testing it. These give a
 * module a fake of their own, or need one that nobody has used yet.
 */
const ALONE = testsWith(/\bvi\.(mock|resetModules)\(|\/phone\.testing'/);
/** These need a page, which files can share too. */
const VIEWS = testsWith(/@vitest-environment jsdom/).filter((file) => !ALONE.includes(file));
const unitTests = { ...unit, exclude: [...configDefaults.exclude, ...CHAT] };

/**
 * Tests and benchmarks run the app as a browser does, with the web twins of React Native and of device files.
 * A twin made for tests (`database.testing.ts`) goes before the browser's.
 */
export default defineConfig({
  plugins: [jsxOfIcons],
  assetsInclude: ['**/*.l10n'],
  define: { __DEV__: 'false', 'process.env.EXPO_OS': '"web"' },
  resolve: {
    alias: [
      // What Expo's libraries take from it is this; the rest starts an app.
      { find: /^expo$/, replacement: 'expo-modules-core' },
      // Nothing opens in the test of a view, which says where its view stands and sees where it leads.
      {
        find: /^expo-router(\/react-navigation)?$/,
        replacement: fileURLToPath(new URL('apps/mobile/src/ui/router.testing.ts', import.meta.url)),
      },
      { find: /^react-native$/, replacement: 'react-native-web' },
      // Its build would load React Native itself.
      { find: /^@shopify\/flash-list$/, replacement: '@shopify/flash-list/src/index.ts' },
      { find: /^react-native-svg$/, replacement: 'react-native-svg/lib/module/ReactNativeSVG.web.js' },
    ],
    mainFields: ['module', 'main'],
    extensions: ['.testing.ts', '.web.tsx', '.web.ts', '.web.js', '.tsx', '.ts', '.mjs', '.js', '.json'],
  },
  test: {
    // Else each run of a component test reads React Native's libraries anew, for seconds.
    experimental: { fsModuleCache: true },
    projects: [
      {
        extends: true,
        test: {
          ...unitTests,
          name: 'unit',
          isolate: false,
          exclude: [...unitTests.exclude, ...ALONE, ...VIEWS],
        },
      },
      { extends: true, test: { ...unitTests, name: 'unit-views', isolate: false, include: VIEWS } },
      { extends: true, test: { ...unitTests, name: 'unit-alone', include: ALONE } },
      { extends: true, test: { ...unit, name: 'chat', isolate: false, include: CHAT } },
      {
        test: {
          name: 'browser',
          include: ['apps/mobile/tests/**/*.test.ts'],
          globalSetup: 'apps/mobile/tests/setup.mjs',
          // For a computer that does much else; where nothing waits in vain, it costs no time.
          testTimeout: 1_800_000,
          expect: { poll: { timeout: 300_000 } },
        },
      },
    ],
  },
});
