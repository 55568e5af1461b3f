import type { MediaPrefs } from '../../../state/records/media-prefs';
import { pickMotion, type RemoteFile, type RemoteTable } from './download-policy';
import { type Connection, isUnmetered, mayDownload } from './network-rules';
import type { RemoteMediaSpec } from './remote-media-spec';

/** One file to fetch. */
export type DownloadJob = RemoteFile & {
  /** The media key that it belongs to. */
  readonly spec: string;
  readonly kind: 'motion' | 'still';
  readonly pinned: true;
};

/** The files to fetch ahead of time, the most urgent first. */
export function downloadQueue({
  upcomingSpecs,
  remote,
  have,
  network,
  prefs,
}: {
  /** Media keys of the coming exercises, the next first. */
  readonly upcomingSpecs: readonly string[];
  readonly remote: RemoteTable;
  readonly have: ReadonlySet<string>;
  readonly network: Connection;
  readonly prefs: Pick<MediaPrefs, 'mobileData' | 'allStills'>;
}): readonly DownloadJob[] {
  if (!mayDownload(network, prefs)) return [];
  const coming = upcomingSpecs.flatMap((spec) => jobsOf(spec, remote[spec], network));
  const stills = prefs.allStills && isUnmetered(network) ? allStills(remote) : [];
  return missing([...coming, ...stills], have);
}

export type WeekDownloadPlan = {
  readonly jobs: readonly DownloadJob[];
  /** How many demonstrations the week has. */
  readonly movements: number;
  /** How many of them lack nothing. */
  readonly ready: number;
  readonly bytesToGet: number;
  readonly bytesAll: number;
};

/** What the week's exercises need, and what of it is missing. */
export function weekDownloadPlan({
  specs,
  remote,
  have,
  connection = 'wifi',
}: {
  readonly specs: readonly string[];
  readonly remote: RemoteTable;
  readonly have: ReadonlySet<string>;
  readonly connection?: Connection;
}): WeekDownloadPlan {
  const movements = [...new Set(specs)].filter((spec) => remote[spec]);
  const files = movements.flatMap((spec) => jobsOf(spec, remote[spec], connection));
  const jobs = missing(files, have);
  return {
    jobs,
    movements: movements.length,
    ready: movements.length - new Set(jobs.map(({ spec }) => spec)).size,
    bytesToGet: bytesOf(jobs),
    bytesAll: bytesOf(files),
  };
}

/** A demonstration's clip, then its still. */
function jobsOf(
  spec: string,
  row: RemoteMediaSpec | undefined,
  connection: Connection,
): readonly DownloadJob[] {
  if (!row) return [];
  return [{ spec, kind: 'motion', ...pickMotion(row, connection), pinned: true }, stillJob(spec, row)];
}

const allStills = (remote: RemoteTable): readonly DownloadJob[] =>
  Object.entries(remote)
    .map(([spec, row]) => stillJob(spec, row))
    .sort((a, b) => (a.spec < b.spec ? -1 : 1));

const stillJob = (spec: string, { still, stillBytes }: RemoteMediaSpec): DownloadJob => ({
  spec,
  kind: 'still',
  path: still,
  bytes: stillBytes,
  pinned: true,
});

/** Each file that isn't there, once. */
function missing(jobs: readonly DownloadJob[], have: ReadonlySet<string>): readonly DownloadJob[] {
  const seen = new Set(have);
  return jobs.filter(({ path }) => {
    const isNew = !seen.has(path);
    seen.add(path);
    return isNew;
  });
}

const bytesOf = (files: readonly RemoteFile[]): number => files.reduce((sum, { bytes }) => sum + bytes, 0);
