/**
 * Does what a tap starts on a phone (camera, sharing, speech, notifications and the like) with the phone's own form of
 * the device files and the libraries' real JavaScript. Finds what an upgrade of a library breaks: functions that its
 * Kotlin no longer has, arguments that it refuses, and tasks that never end. `npm test -- --phone` runs it on a bundle of
 * `device-files.js`:
 *
 *   node apps/mobile/tests/phone-build/call-devices.mjs BUNDLE.js
 */
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { runInThisContext } from 'node:vm';
import { installKotlinModules } from './kotlin-modules.mjs';
import { forgetComputer, installPlatform } from './platform.mjs';

const PICTURE = { longestSide: 800, compress: 0.6, quality: 0.7 };
const FOOTAGE = { seconds: 20, pictures: 5 };
const inMinutes = (minutes) => Date.now() + minutes * 60_000;

/** By file: what the app does with it. */
const USES = {
  'barcode-camera': ({ openCamera }) => openCamera(),
  'clip-stills': ({ clipStills }) =>
    clipStills({ uri: 'file:///phone/clip.mp4', lengthMs: 0 }, () => [1, 2], PICTURE),
  photos: async ({ takePhoto, pendingPhoto }) => {
    await takePhoto('meal', 'camera', { ...PICTURE, canCrop: true });
    await pendingPhoto('meal', PICTURE);
  },
  footage: async ({ takeFootage }) => {
    await takeFootage('form', 'camera', FOOTAGE);
    await takeFootage('form', 'pictures', FOOTAGE);
  },
  'pick-text-file': ({ pickTextFile }) => pickTextFile(),
  haptics: (haptics) => {
    haptics.savedSetFeedback(true);
    haptics.lightTouchFeedback();
    haptics.successFeedback();
    haptics.phaseFeedback();
  },
  'keep-awake': async ({ keepAwake }) => {
    const end = keepAwake();
    await pause(10);
    end();
  },
  notifications: async (phone) => {
    await phone.setChannel({ id: 'training', name: 'Training' });
    const notification = { id: 'a', title: 'Title', body: 'Text', data: { url: '/' }, hasSound: true };
    const atUtc = new Date(inMinutes(20)).toISOString();
    for (const trigger of [{ atUtc }, { seconds: 90 }, { hour: 8, minute: 30 }]) {
      await phone.scheduleNotification({ ...notification, trigger, channel: 'training' });
    }
    await phone.scheduledIds();
    await phone.cancelNotification('a');
    await phone.cancelAllNotifications();
    await phone.notificationsAllowed();
    await phone.askForNotifications();
    phone.showWhileOpen(() => true);
    phone.takeLaunchTap();
    phone.onNotificationTap(() => {})();
  },
  'exact-alarms': async ({ exactAlarmsAllowed, openAlarmSettings }) => {
    if (await exactAlarmsAllowed()) throw new Error('The phone refuses exact alarms');
    await openAlarmSettings();
  },
  'rest-timer': async ({ restTimer }) => {
    await restTimer().show(inMinutes(2), 'Rest');
    await restTimer().cancel();
  },
  'secure-store': async ({ secureStore }) => {
    await secureStore.set('velmo.auth.a', 'secret');
    await secureStore.get('velmo.auth.a');
    await secureStore.remove('velmo.auth.a');
  },
  region: ({ readRegionSignals }) => readRegionSignals(),
  network: async ({ networkKind, readNetworkSignals, onNetworkReport }) => {
    await networkKind();
    await readNetworkSignals();
    onNetworkReport(() => {})();
  },
  'share-file': async ({ shareJsonFile, shareCsvFile }) => {
    await shareJsonFile('a.json', '{}', 'Title');
    await shareCsvFile('a.csv', 'a', 'Title');
  },
  speech: async ({ say, hush }) => {
    await say('مرحبا', 'ar-EG', 1);
    hush();
  },
  random: ({ randomUUID }) => randomUUID(),
  watch: ({ hasWatch }) => hasWatch(),
};

const { setTimeout } = globalThis;
const folder = mkdtempSync(join(tmpdir(), 'velmo-phone-'));
const faults = new Set();
let file = 'the start';
const failed = (error) => faults.add(`${file}: ${error?.stack ?? error}`);
process.on('uncaughtException', failed).on('unhandledRejection', failed);

installPlatform(folder, failed);
installKotlinModules(failed);
const { log } = console;
Object.assign(console, { log() {}, info() {}, warn: failed, error: failed });
const build = readFileSync(process.argv[2], 'utf8');
forgetComputer();
runInThisContext(build, { filename: 'device.js' });
const files = globalThis.deviceFiles;
for (const [name, use] of Object.entries(USES)) {
  file = name;
  const path = files.keys().find((each) => each.startsWith(`./${name}.`));
  const work = Promise.resolve(files(path)).then(use);
  await Promise.race([work, pause(5000).then(() => Promise.reject(new Error('Never ends')))]).catch(failed);
}

rmSync(folder, { recursive: true });
log([...faults, `${Object.keys(USES).length} device files used, ${faults.size} faults`].join('\n\n'));
process.exit(faults.size > 0 ? 1 : 0);

function pause(ms) {
  return new Promise((resolve) => setTimeout(resolve, ms));
}
