/** What the media host has of one demonstration. Paths are relative to the host's address, sizes exact. */
export type RemoteMediaSpec = {
  readonly still: string;
  readonly motion: string;
  readonly stillBytes: number;
  readonly motionBytes: number;
  /** A smaller clip, for connections that cost money. */
  readonly motionSmall?: string;
  readonly motionSmallBytes?: number;
};
