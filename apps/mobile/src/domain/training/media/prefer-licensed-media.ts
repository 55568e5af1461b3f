/** What there is for an exercise that the app's own set doesn't show. */
export type MediaChoice = {
  readonly bundledAnimation: boolean;
  readonly bundledPositions: boolean;
  readonly bundledKeltoMotion: boolean;
  /** The older set shows the exercise. */
  readonly kelto: boolean;
  readonly remoteConfigured: boolean;
  readonly remoteFailed: boolean;
};

/** Whether the licensed pictures are shown rather than the older set: they move, or the older one can't. */
export function preferLicensedMedia(choice: MediaChoice): boolean {
  const { bundledAnimation, bundledPositions, bundledKeltoMotion, kelto, remoteConfigured, remoteFailed } =
    choice;
  if (bundledAnimation || !kelto) return true;
  return bundledPositions && (remoteFailed || (!remoteConfigured && !bundledKeltoMotion));
}
