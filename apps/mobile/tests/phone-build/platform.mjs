/**
 * What the phone's build finds on a phone, as far as it needs it to show its screens: React Native's and Expo's native
 * modules, with real files and a real SQLite database in a folder of their own. Nothing else answers.
 */
import { randomUUID } from 'node:crypto';
import {
  existsSync,
  mkdirSync,
  readdirSync,
  readFileSync,
  renameSync,
  rmSync,
  statSync,
  writeFileSync,
} from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath, pathToFileURL } from 'node:url';
import sqlite from 'node-sqlite3-wasm';
import { nativeFabricUIManager } from './screen-tree.mjs';

const APP = fileURLToPath(new URL('../../', import.meta.url));
const SCREEN = { width: 1080, height: 2400, scale: 3, fontScale: 1, densityDpi: 480 };
/** What only some builds have; asked for all the same. */
const ABSENT =
  /^(VelmoWear|ExpoGo|EXDevLauncher|Expo(nent)?Updates|ExpoDomWebViewModule|NativeUnimoduleProxy|NativePerformanceCxx)$/;
const REACT_NATIVE_VERSION = { major: 0, minor: 85, patch: 3 };

class EventEmitter {
  listeners = new Map();
  addListener(event, listener) {
    this.listeners.set(event, [...(this.listeners.get(event) ?? []), listener]);
    return { remove: () => {} };
  }
  emit(event, ...values) {
    for (const listener of this.listeners.get(event) ?? []) listener(...values);
  }
}
class SharedObject extends EventEmitter {
  release() {}
}

/** What this computer's engine has beyond a phone's, and what a phone's build must bring along. */
const BEYOND_PHONE = {
  Intl: 'PluralRules DisplayNames Locale ListFormat RelativeTimeFormat Segmenter',
  Object: 'groupBy',
  Map: 'groupBy',
  Promise: 'withResolvers try',
  'Set.prototype': 'union intersection difference symmetricDifference isSubsetOf isSupersetOf isDisjointFrom',
  'Iterator.prototype': 'map filter take drop flatMap reduce toArray forEach some every find',
  globalThis:
    'navigator crypto structuredClone fetch Headers Request Response FormData Blob File URL URLSearchParams ' +
    'TextDecoder AbortController AbortSignal Event EventTarget MessageChannel BroadcastChannel WebSocket',
};

/** From here on, the build finds only what a phone's engine has. */
export function forgetComputer() {
  const found = { 'Set.prototype': Set.prototype, 'Iterator.prototype': Object.getPrototypeOf(ITERATOR) };
  for (const [owner, names] of Object.entries(BEYOND_PHONE)) {
    for (const name of names.split(' ')) delete (found[owner] ?? globalThis[owner])[name];
  }
}

const ITERATOR = Object.getPrototypeOf([][Symbol.iterator]());

/** `failed` hears of every error that would end the app. */
export function installPlatform(folder, failed) {
  // React Native puts its own in the place of these, and calls the phone's.
  const { queueMicrotask, setImmediate, setTimeout, clearTimeout } = globalThis;
  const constants = {
    PlatformConstants: { reactNativeVersion: REACT_NATIVE_VERSION, Version: 34, uiMode: 'normal' },
    DeviceInfo: { Dimensions: { windowPhysicalPixels: SCREEN, screenPhysicalPixels: SCREEN } },
    SourceCode: { scriptURL: 'assets://index.android.bundle' },
    I18nManager: { isRTL: false, doLeftAndRightSwapInRTL: true },
    AppState: { initialAppState: 'active' },
  };
  const reactModules = {
    NativeMicrotasksCxx: { queueMicrotask },
    NativeDOMCxx: { getBoundingClientRect: nativeFabricUIManager.getBoundingClientRect },
    IntentAndroid: { getInitialURL: async () => null },
    Appearance: { getColorScheme: () => 'light' },
  };
  const reactModule = (name) =>
    ABSENT.test(name) ? null : silent({ getConstants: () => constants[name] ?? {}, ...reactModules[name] });

  Object.assign(globalThis, {
    nativeFabricUIManager,
    __turboModuleProxy: reactModule,
    nativeModuleProxy: new Proxy({}, { get: (_, name) => reactModule(String(name)) }),
    RN$Bridgeless: true,
    RN$registerCallableModule: (name, module) => callable.set(name, module),
    RN$handleException: (error) => {
      failed(error);
      return true;
    },
    requestAnimationFrame: (draw) => setTimeout(() => draw(performance.now()), 4),
    cancelAnimationFrame: clearTimeout,
    nativeRuntimeScheduler: scheduler(setImmediate, failed),
    expo: {
      EventEmitter,
      SharedObject,
      NativeModule: class extends EventEmitter {},
      SharedRef: class extends SharedObject {},
      modules: expoModules(folder),
      uuidv4: randomUUID,
      getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
    },
  });
}

const callable = new Map();

/** What the app offers to the phone. */
export const offered = (name) => callable.get(name)();

/** A module that does nothing but what is listed. */
const silent = (known) =>
  new Proxy(known, {
    get: (_, name) => (name in known || typeof name === 'symbol' || name === 'then' ? known[name] : () => {}),
  });

const scheduler = (setImmediate, failed) => ({
  unstable_scheduleCallback: (_priority, work) => {
    const task = { work };
    setImmediate(() => {
      try {
        for (let next = task.work; typeof next === 'function'; ) next = next(false);
      } catch (error) {
        failed(error);
      }
    });
    return task;
  },
  unstable_cancelCallback: (task) => {
    task.work = undefined;
  },
  unstable_shouldYield: () => false,
  unstable_requestPaint: () => {},
  unstable_now: () => performance.now(),
  unstable_getCurrentPriorityLevel: () => 3,
  unstable_ImmediatePriority: 1,
  unstable_UserBlockingPriority: 2,
  unstable_NormalPriority: 3,
  unstable_LowPriority: 4,
  unstable_IdlePriority: 5,
});

function expoModules(folder) {
  const documents = join(folder, 'documents');
  const cache = join(folder, 'cache');
  for (const each of [documents, cache]) mkdirSync(each, { recursive: true });
  const manifest = JSON.stringify(JSON.parse(readFileSync(join(APP, 'app.json'), 'utf8')).expo);
  const known = {
    ExpoSQLite: { NativeDatabase, NativeStatement, defaultDatabaseDirectory: documents },
    FileSystem: {
      FileSystemFile,
      FileSystemDirectory,
      documentDirectory: `${pathToFileURL(documents)}/`,
      cacheDirectory: `${pathToFileURL(cache)}/`,
    },
    // A phone names what ships with the app by its path: "assets_l10n_ar".
    ExpoAsset: {
      downloadAsync: async (name, _hash, type) =>
        `${pathToFileURL(join(APP, `${name.replaceAll('_', '/')}.${type}`))}`,
    },
    ExpoFontLoader: { getLoadedFonts: () => [], loadAsync: async () => {} },
    ExponentConstants: { manifest, executionEnvironment: 'bare' },
    ExpoLocalization: {
      getLocales: () => [{ languageTag: 'ar-EG', languageCode: 'ar', regionCode: 'EG' }],
      getCalendars: () => [{ timeZone: 'Africa/Cairo' }],
    },
    ExpoNetwork: { getNetworkStateAsync: async () => ({ type: 'NONE', isConnected: false }) },
    ExpoCrypto: { randomUUID },
    ExpoSecureStore: { getValueWithKeyAsync: async () => null },
    ExpoLinking: { getLinkingURL: () => null },
    ExpoNotificationScheduler: { getAllScheduledNotificationsAsync: async () => [] },
    ExpoNotificationPermissionsModule: { getPermissionsAsync: async () => ({ granted: true }) },
    ExpoNotificationsEmitter: { getLastNotificationResponse: () => null },
  };
  const modules = new Map();
  const moduleOf = (name) => {
    if (typeof name !== 'string' || ABSENT.test(name)) return undefined;
    if (!modules.has(name)) modules.set(name, expoModule(known[name] ?? {}));
    return modules.get(name);
  };
  return new Proxy({}, { get: (_, name) => moduleOf(name) });
}

/** Classes begin with a capital; whatever else isn't known is a task that gives nothing. */
function expoModule(known) {
  const module = Object.assign(new EventEmitter(), known);
  return new Proxy(module, {
    get: (_, name) => {
      if (name in module || typeof name === 'symbol' || name === 'then') return module[name];
      return /^[A-Z]/.test(name) ? class extends SharedObject {} : async () => undefined;
    },
  });
}

class NativeDatabase extends SharedObject {
  constructor(path) {
    super();
    this.path = path;
  }
  async initAsync() {
    this.connection = new sqlite.Database(this.path);
  }
  async execAsync(sql) {
    this.connection.exec(sql);
  }
  async prepareAsync(statement, sql) {
    statement.prepared = this.connection.prepare(sql);
    statement.reads = /^\s*(select|pragma|with)/i.test(sql);
  }
  async closeAsync() {
    this.connection.close();
  }
}

class NativeStatement extends SharedObject {
  async runAsync(_database, values) {
    const bound = Object.values(values);
    if (!this.reads) this.prepared.run(bound);
    this.rows = this.reads ? this.prepared.all(bound) : [];
    return { lastInsertRowId: 0, changes: 0, firstRowValues: Object.values(this.rows[0] ?? {}) };
  }
  async getAllAsync() {
    return this.rows.slice(1).map(Object.values);
  }
  async getColumnNamesAsync() {
    return Object.keys(this.rows[0] ?? {});
  }
  async finalizeAsync() {
    this.prepared.finalize();
  }
}

class FileSystemPath extends SharedObject {
  constructor(uri) {
    super();
    this.uri = uri;
  }
  get path() {
    return fileURLToPath(this.uri);
  }
  get exists() {
    return existsSync(this.path);
  }
  validatePath() {}
  delete() {
    rmSync(this.path, { recursive: true });
  }
}

class FileSystemFile extends FileSystemPath {
  get size() {
    return statSync(this.path).size;
  }
  textSync() {
    return readFileSync(this.path, 'utf8');
  }
  async text() {
    return this.textSync();
  }
  write(text) {
    writeFileSync(this.path, text);
  }
  moveSync(target) {
    renameSync(this.path, target.path);
  }
}

class FileSystemDirectory extends FileSystemPath {
  create() {
    mkdirSync(this.path, { recursive: true });
  }
  listAsRecords() {
    return readdirSync(this.path, { withFileTypes: true }).map((entry) => ({
      isDirectory: entry.isDirectory(),
      uri: `${pathToFileURL(join(this.path, entry.name))}`,
    }));
  }
}
