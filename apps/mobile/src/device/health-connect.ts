import {
  aggregateRecord,
  getSdkStatus,
  initialize,
  insertRecords,
  openHealthConnectSettings,
  readRecords,
  requestPermission,
  SdkAvailabilityStatus,
} from 'react-native-health-connect';

/** Up to Android 13 the store is an app of its own, which may be missing: only its status tells that without a crash. */
const isInstalled = async (): Promise<boolean> =>
  (await getSdkStatus()) === SdkAvailabilityStatus.SDK_AVAILABLE;

/** Android's store of what all apps and watches know of the user's body. */
export const healthConnect = {
  initialize: async (): Promise<boolean> => (await isInstalled()) && (await initialize()),
  requestPermission,
  aggregateRecord,
  readRecords,
  insertRecords,
  openHealthConnectSettings: async (): Promise<void> => {
    if (!(await isInstalled())) throw new Error('This phone has no Health Connect');
    openHealthConnectSettings();
  },
};
