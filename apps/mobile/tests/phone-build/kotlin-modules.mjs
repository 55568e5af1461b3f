/** Expo's native modules as their Kotlin declares them. They answer like a phone, and tell of calls that it refuses. */
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';

const ROOT = fileURLToPath(new URL('../../../../', import.meta.url));

/** These have real files and a real database behind them already. */
const REAL = /^(FileSystem|ExpoSQLite|ExponentConstants|ExpoAsset)$/;

const PICTURE = { uri: 'file:///phone/picture.jpeg', width: 4000, height: 3000, type: 'image' };
const GRANTED = { granted: true };
/** What the phone answers; nothing where it isn't listed. `make` makes an object of one of the module's classes. */
const ANSWERS = {
  'ExpoCamera.requestCameraPermissionsAsync': () => GRANTED,
  'ExponentImagePicker.requestCameraPermissionsAsync': () => GRANTED,
  'ExponentImagePicker.launchCameraAsync': () => ({ canceled: false, assets: [PICTURE] }),
  'ExponentImagePicker.launchImageLibraryAsync': () => ({ canceled: false, assets: [PICTURE] }),
  'ExponentImagePicker.getPendingResultAsync': () => null,
  'ExpoDocumentPicker.getDocumentAsync': () => ({ canceled: true, assets: null }),
  'ExpoImageManipulator.manipulate': (make) => make('Context'),
  'ExpoImageManipulator.Context#renderAsync': (make) => make('Image'),
  'ExpoImageManipulator.Image#saveAsync': () => ({ uri: 'file:///phone/small.jpg', base64: 'AA' }),
  'ExpoVideo.VideoPlayer#generateThumbnailsAsync': (make, times) => times.map(() => make('VideoThumbnail')),
  'ExpoNotificationScheduler.getAllScheduledNotificationsAsync': () => [],
  'ExpoNotificationPermissionsModule.getPermissionsAsync': () => GRANTED,
  'ExpoNotificationPermissionsModule.requestPermissionsAsync': () => GRANTED,
  'ExpoNotificationsEmitter.getLastNotificationResponse': () => null,
  'ExpoNetwork.getNetworkStateAsync': () => ({ type: 'WIFI', isConnected: true, isInternetReachable: true }),
  'ExpoLocalization.getLocales': () => [{ languageTag: 'ar-EG' }],
  'ExpoLocalization.getCalendars': () => [{ timeZone: 'Africa/Cairo' }],
  'ExpoCrypto.randomUUID': () => 'id',
  'VelmoExactAlarms.allowed': () => false,
  'VelmoRegion.countries': () => ({ network: 'eg', sim: null }),
  'VelmoNetwork.state': () => ({ metered: true, dataSaver: false }),
};
/** What the objects of those classes tell of themselves. */
const PROPERTIES = { width: 4000, height: 3000, duration: 12, status: 'readyToPlay' };

/** Puts them in the place of modules that take any call. `failed` hears of what the phone would refuse. */
export function installKotlinModules(failed) {
  const { expo } = globalThis;
  const installed = expo.modules;
  const declared = declaredModules();
  const modules = new Map();
  expo.modules = new Proxy(installed, {
    get: (_, name) => {
      if (REAL.test(String(name)) || !declared.has(name)) return installed[name];
      if (!modules.has(name)) modules.set(name, moduleOf(name, declared.get(name), failed));
      return modules.get(name);
    },
  });
}

function moduleOf(module, functions, failed) {
  class NativeObject extends globalThis.expo.SharedObject {
    listenerCount() {
      return 0;
    }
    removeListeners() {}
  }
  const call = (key) => {
    const declared = functions.get(key);
    if (!declared) return undefined;
    return (...args) => {
      for (const fault of refusals(declared.types, args)) failed(`${module}.${key}: ${fault}`);
      const answer = ANSWERS[`${module}.${key}`]?.((name) => new (classOf(name))(), ...args);
      return declared.isAsync ? Promise.resolve(answer) : answer;
    };
  };
  const classOf = (name) =>
    class extends NativeObject {
      constructor() {
        super();
        const find = (key) => PROPERTIES[key] ?? call(`${name}#${key}`);
        // biome-ignore lint/correctness/noConstructorReturn: only so does it know the names that it is asked for
        return answering(this, find);
      }
    };
  return answering(new NativeObject(), (key) => {
    if (/^[A-Z_]+$/.test(key)) return 1;
    return /^[A-Z]/.test(key) ? classOf(key) : call(key);
  });
}

const answering = (object, find) =>
  new Proxy(object, {
    get: (known, key) => (key in known || typeof key === 'symbol' ? known[key] : find(key)),
  });

/** The arguments that Kotlin can't take. */
function refusals(types, args) {
  const tooMany = args.length > types.length ? [`${args.length} arguments for (${types.join(', ')})`] : [];
  const wrong = types.flatMap((type, index) => {
    const value = args[index] ?? undefined;
    const kind = KINDS[type.replace('?', '')];
    const fits = value === undefined ? type.endsWith('?') : !kind || typeof value === kind;
    return fits ? [] : [`argument ${index + 1} is ${JSON.stringify(value)}, Kotlin wants ${type}`];
  });
  return [...tooMany, ...wrong];
}

const KINDS = {
  ...{ String: 'string', URI: 'string', Uri: 'string', Boolean: 'boolean', ReadableArguments: 'object' },
  ...{ Int: 'number', Long: 'number', Double: 'number', Float: 'number' },
};

/** By module, then by function: "speak", or "Image#saveAsync" for one of a class. */
function declaredModules() {
  const libraries = readdirSync(join(ROOT, 'node_modules')).filter((name) => name.startsWith('expo'));
  const own = join(ROOT, 'apps/mobile/modules');
  const folders = [
    ...libraries.map((name) => join(ROOT, 'node_modules', name)),
    ...readdirSync(own).map((name) => join(own, name)),
  ].map((folder) => join(folder, 'android/src/main'));
  const modules = new Map();
  for (const folder of folders.filter((each) => existsSync(each))) {
    for (const file of readdirSync(folder, { recursive: true }).filter((each) => each.endsWith('.kt'))) {
      const kotlin = readFileSync(join(folder, file), 'utf8');
      if (!kotlin.includes('ModuleDefinition {')) continue;
      const name = moduleName(kotlin);
      modules.set(name, new Map([...(modules.get(name) ?? []), ...declaredFunctions(kotlin)]));
    }
  }
  return modules;
}

/** Written out, as a constant, or left to the name of its class. */
function moduleName(kotlin) {
  const [, text, constant] = /\bName\(\s*(?:"([^"]+)"|(\w+))\s*\)/.exec(kotlin) ?? [];
  if (text) return text;
  if (constant) return new RegExp(`val ${constant}\\b[^"\n]*"([^"]+)"`).exec(kotlin)?.[1];
  return /class (\w+?)(Module)?\b/.exec(kotlin)?.[1];
}

/** A module's own functions stand before its classes. */
const DECLARATION = new RegExp(
  [
    /\bClass(?:<(?<type>\w+)>)?\((?:"(?<name>\w+)"|(?<kotlinClass>\w+)::class)?\)/,
    /\b(?<async>Async)?Function(?:<[^(]*>)?\(\s*"(?<key>\w+)"\s*(?:,\s*this@\w+::(?<method>\w+))?\)(?:\s*Coroutine)?\s*(?:\{(?<params>[^\n]*?)->)?/,
  ]
    .map(({ source }) => source)
    .join('|'),
  'g',
);

function declaredFunctions(kotlin) {
  const functions = new Map();
  let owner;
  for (const { groups } of kotlin.matchAll(DECLARATION)) {
    if (!groups.key) {
      owner = groups.name ?? groups.type ?? groups.kotlinClass;
      continue;
    }
    const ofMethod = groups.method && new RegExp(`fun ${groups.method}\\(([^)]*)\\)`).exec(kotlin)?.[1];
    const types = splitParameters(ofMethod ?? groups.params ?? '')
      .map((parameter) => parameter.slice(parameter.indexOf(':') + 1).trim())
      .filter((type) => type !== 'Promise');
    // The first one is the object itself.
    if (owner) types.shift();
    functions.set(owner ? `${owner}#${groups.key}` : groups.key, { isAsync: Boolean(groups.async), types });
  }
  return functions;
}

/** At the commas outside of brackets: "a: Map<String, Int>, b: Int" has two. */
function splitParameters(text) {
  const parts = [''];
  let depth = 0;
  for (const letter of text) {
    if ('<('.includes(letter)) depth++;
    if ('>)'.includes(letter)) depth--;
    if (letter === ',' && depth === 0) parts.push('');
    else parts[parts.length - 1] += letter;
  }
  return parts.filter((part) => part.trim());
}
