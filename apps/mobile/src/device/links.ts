import * as Linking from 'expo-linking';

/** Hands over the address that the app was opened with, and each one that it is sent. Gives what ends it. */
export function followLinks(listener: (address: string) => void): () => void {
  let isEnded = false;
  Linking.getInitialURL().then((address) => {
    if (address && !isEnded) listener(address);
  });
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => {
    isEnded = true;
    subscription.remove();
  };
}
