import type { NetworkKind } from '../../../device/network';
import type { MediaPrefs } from '../../../state/records/media-prefs';

/** What the phone tells of its connection. Null and absent: it can't tell. */
export type MediaConnection = {
  readonly kind: NetworkKind;
  readonly metered?: boolean | null;
  readonly dataSaver?: boolean | null;
};

/** A kind alone is a connection of which nothing else is known. */
export type Connection = MediaConnection | NetworkKind;

/** Wi-Fi that costs nothing by the megabyte. */
export function isUnmetered(connection: Connection): boolean {
  const { kind, metered, dataSaver } = asRecord(connection);
  return kind === 'wifi' && metered !== true && dataSaver !== true;
}

/** Whether files may be fetched ahead of time. */
export const mayDownload = (
  connection: Connection,
  { mobileData }: Pick<MediaPrefs, 'mobileData'>,
): boolean => mayRunByItself(connection, mobileData);

/** Whether a clip may load and play before anybody asks for it. */
export const mayAutoplayRemote = (
  connection: Connection,
  { autoplayCellular }: Pick<MediaPrefs, 'autoplayCellular'>,
): boolean => mayRunByItself(connection, autoplayCellular);

/** Whether the download that the user started may run. The data saver holds back only what runs by itself. */
export const mayRunUserDownload = (connection: Connection, usesMobileData: boolean): boolean =>
  asRecord(connection).kind !== 'none' && (isUnmetered(connection) || usesMobileData);

const mayRunByItself = (connection: Connection, isAllowed: boolean): boolean =>
  mayRunUserDownload(connection, isAllowed && asRecord(connection).dataSaver !== true);

const asRecord = (connection: Connection): MediaConnection =>
  typeof connection === 'string' ? { kind: connection } : connection;
