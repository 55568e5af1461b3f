import type {
  HealthConnectRecord,
  Permission,
  ReadRecordsOptions,
  ReadRecordsResult,
  RecordType,
} from 'react-native-health-connect';
import type { healthConnect as phoneStore } from './health-connect';

/** A browser has no health store: this one lasts as long as the page. */
export const healthStore = {
  records: [] as HealthConnectRecord[],
  /** What the user doesn't allow. */
  refused: new Set<RecordType>(),
  isMissing: false,
};

const startOf = (record: HealthConnectRecord): string => ('time' in record ? record.time : record.startTime);

const within = (type: RecordType, { startTime, endTime }: { startTime: string; endTime: string }) =>
  healthStore.records.filter(
    (record) => record.recordType === type && startOf(record) >= startTime && startOf(record) < endTime,
  );

type Range = { readonly startTime: string; readonly endTime: string };

export const healthConnect = {
  initialize: async () => !healthStore.isMissing,

  requestPermission: async (permissions: readonly Permission[]) =>
    permissions.filter(({ recordType }) => !healthStore.refused.has(recordType)),

  aggregateRecord: async ({
    recordType,
    timeRangeFilter,
  }: {
    recordType: RecordType;
    timeRangeFilter: Range;
  }) => {
    const records = within(recordType, timeRangeFilter);
    const total = (amountOf: (record: HealthConnectRecord) => number) =>
      records.reduce((sum, record) => sum + amountOf(record), 0);
    return {
      COUNT_TOTAL: total((record) => (record.recordType === 'Steps' ? record.count : 0)),
      ACTIVE_CALORIES_TOTAL: {
        inKilocalories: total((record) =>
          record.recordType === 'ActiveCaloriesBurned' ? record.energy.value : 0,
        ),
      },
    };
  },

  readRecords: async <Type extends RecordType>(
    type: Type,
    { timeRangeFilter, ascendingOrder = true, pageSize = 1000, pageToken = '0' }: ReadRecordsOptions,
  ) => {
    const records = within(type, timeRangeFilter as Range);
    if (!ascendingOrder) records.reverse();
    const from = Number(pageToken);
    const next = from + pageSize;
    return {
      records: records.slice(from, next),
      ...(next < records.length && { pageToken: String(next) }),
    } as unknown as ReadRecordsResult<Type>;
  },

  insertRecords: async (records: readonly HealthConnectRecord[]) => {
    const idOf = ({ metadata }: HealthConnectRecord) => metadata?.clientRecordId;
    const sent = new Set(records.map(idOf));
    healthStore.records = [...healthStore.records.filter((record) => !sent.has(idOf(record))), ...records];
    return records.map((record) => idOf(record) ?? '');
  },

  openHealthConnectSettings: async () => {
    throw new Error('A browser has no Health Connect');
  },
} as unknown as typeof phoneStore;
