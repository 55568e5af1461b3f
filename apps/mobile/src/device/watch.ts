import { requireOptionalNativeModule } from 'expo';
import { DeviceEventEmitter } from 'react-native';

/** The app's own native module; phones without it have no watch to talk to. */
type VelmoWear = { readonly publish: (state: string) => Promise<void> };

/** Where the native side puts the state for the watch, and where the watch puts its messages. */
export const WEAR_STATE_PATH = '/velmo/state';
export const WEAR_EVENT_PATH = '/velmo/event';
/** The native side hands a watch's message on under this name. */
export const WEAR_EVENT_NAME = 'VelmoWearEvent';

const wear = () => requireOptionalNativeModule<VelmoWear>('VelmoWear');

export const hasWatch = (): boolean => wear() !== null;

/** Hands a state to the watch. */
export async function publishToWatch(state: string): Promise<void> {
  await wear()?.publish(state);
}

/** Calls back with each message of the watch. Returns what ends it. */
export function onWatchMessage(listener: (payload: unknown) => void): () => void {
  if (!hasWatch()) return () => {};
  const subscription = DeviceEventEmitter.addListener(WEAR_EVENT_NAME, listener);
  return () => subscription.remove();
}
