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

/** Android's store of what all apps and watches know of the user's body. */
export const healthConnect = {
  /** Up to Android 13 the store is an app of its own, which may be missing: only its status tells that without a crash. */
  initialize: async (): Promise<boolean> =>
    (await getSdkStatus()) === SdkAvailabilityStatus.SDK_AVAILABLE && (await initialize()),
  requestPermission,
  aggregateRecord,
  readRecords,
  insertRecords,
  openHealthConnectSettings: async (): Promise<void> => openHealthConnectSettings(),
};
