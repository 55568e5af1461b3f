/**
 * Gives each `.l10n` import the type of an app asset.
 */
declare module '*.l10n' {
  // The type is imported inline, since an import at the top would make this a module and the
  // declaration an augmentation.
  const asset: import('../../../device/assets').AppAsset;
  export default asset;
}
