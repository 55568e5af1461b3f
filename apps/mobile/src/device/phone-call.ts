import { Linking } from 'react-native';

/** Opens the phone's own dialler with the number. Rejects on a device that can't call. */
export const dial = (phoneNumber: string): Promise<unknown> => Linking.openURL(`tel:${phoneNumber}`);
