/** What exercise pictures and clips may cost in data and storage. */
export type MediaPrefs = {
  /** Downloads ahead of time may use other networks than unmetered Wi-Fi. */
  readonly mobileData: boolean;
  /** Storage for files that aren't kept for good, in megabytes of 1,000,000 bytes. */
  readonly capMb: number;
  /** A clip may load and play by itself on such networks. */
  readonly autoplayCellular: boolean;
  /** Keep every picture. */
  readonly allStills: boolean;
  /** When the download of the week's exercises was suggested. */
  readonly weekSuggestedAt?: string;
};
