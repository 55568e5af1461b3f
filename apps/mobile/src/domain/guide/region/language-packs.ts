import arabicPack from '../../../../assets/l10n/ar.l10n';
import keyList from '../../../../assets/l10n/keys.l10n';
import type { AppAsset } from '../../../device/assets';
import { MEDIA_BASE_URL } from '../../../device/build-settings';
import { languagePackLoader } from './pack-loader';
import type { RemotePack } from './remote-packs';

/** The English texts of the app, by whose order the packs list their translations. */
export const PACK_KEYS: AppAsset = keyList;

/** The packs that ship with the app. */
export const PACK_ASSETS: Readonly<Record<string, AppAsset>> = Object.freeze({ ar: arabicPack });

/** The packs on the media host. None has been published yet. */
export const PACK_REMOTE: Readonly<Record<string, RemotePack>> = Object.freeze({});

export const { hasLanguagePack, loadLanguagePack } = languagePackLoader({
  keyList: PACK_KEYS,
  assets: PACK_ASSETS,
  remote: PACK_REMOTE,
  mediaBaseUrl: MEDIA_BASE_URL,
});
