import { BackHandler } from 'react-native';

/** Asks the listener first when the user goes back with the phone's own button or gesture. True: it has done that. */
export function onBackButton(listener: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
  return () => subscription.remove();
}
