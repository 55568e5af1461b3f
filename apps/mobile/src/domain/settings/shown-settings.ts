/*
 * Works out which settings to list for one viewer and one search text. viewerOf reduces the app
 * state to the three facts that the conditions need. shownSettings then keeps an entry when the
 * search lets it through, its page is built and its own condition, if it has one, holds. Groups
 * left without an entry are dropped.
 */
import type { AppState } from '../../state/app-state';
import { legalUrl } from '../cloud/legal-pages';
import { type AppPath, isBuilt } from '../navigation/paths';
import { entriesOf, searchSettings } from './search-settings';
import { SETTINGS_GROUPS, type SettingsEntry, type SettingsGroup } from './settings-index';

/** The settings that are pages of their own. */
export const SETTING_PAGES: Readonly<Record<string, AppPath | `${AppPath}?${string}`>> = Object.freeze({
  program: '/program',
  equipment: '/equipment',
  ramadan: '/training-modes?mode=schedule',
  redoSetup: '/onboarding',
  import: '/import-history',
  fitnessCheck: '/fitness-check',
  targets: '/nutrition-targets',
  health: '/health-connect',
  notifications: '/notifications',
  account: '/account',
  aiSharing: '/account',
  credits: '/credits',
  deleteAccount: '/account?delete=1',
});

type Viewer = Pick<AppState, 'locale'> & { readonly isSignedIn: boolean; readonly hasScans: boolean };

export const viewerOf = ({ locale, cloudOwnerId, scanHistory }: AppState): Viewer => ({
  locale,
  isSignedIn: Boolean(cloudOwnerId),
  hasScans: Boolean(scanHistory?.length),
});

export type ShownSettings = {
  /** Something was typed that could be looked for. */
  readonly isSearching: boolean;
  readonly count: number;
  /** Those with a setting to show, from top to bottom. */
  readonly groups: readonly (readonly [SettingsGroup, readonly SettingsEntry[]])[];
};

/** The settings that the user sees, or those of them that a search finds. */
export function shownSettings(query: string, viewer: Viewer): ShownSettings {
  // Null means that there was nothing to look for, which isn't the same as a search without hits:
  // null lets every entry go on to isOffered, while an empty result hides them all.
  const found = searchSettings(query);
  const isShown = ({ id }: SettingsEntry) => (found?.has(id) ?? true) && isOffered(id, viewer);
  const groups = SETTINGS_GROUPS.map((group) => [group, entriesOf(group).filter(isShown)] as const).filter(
    ([, entries]) => entries.length > 0,
  );
  const count = groups.reduce((sum, [, entries]) => sum + entries.length, 0);
  return { isSearching: found !== null, count, groups };
}

function isOffered(id: string, viewer: Viewer): boolean {
  // The query is cut off before the check, so '/account?delete=1' is looked up as '/account'. An
  // id without a page of its own gives undefined and passes this half of the test.
  const [page] = SETTING_PAGES[id]?.split('?') ?? [];
  return (page === undefined || isBuilt(page as AppPath)) && (OFFERED_IF[id]?.(viewer) ?? true);
}

const isArabic = ({ locale }: Viewer) => locale !== 'en';

/**
 * An id that isn't listed here needs no more than a built page, if it has one.
 */
const OFFERED_IF: Readonly<Record<string, (viewer: Viewer) => boolean>> = {
  terminology: isArabic,
  numerals: isArabic,
  restGames: () => isBuilt('/rest-games'),
  // Only an iPhone's lock screen can show it.
  liveRest: () => false,
  autoSync: ({ isSignedIn }) => isSignedIn,
  // Where no address exists for the viewer's language, the entry is hidden instead of leading
  // nowhere.
  privacyPolicy: ({ locale }) => legalUrl('privacy', locale) !== null,
  terms: ({ locale }) => legalUrl('terms', locale) !== null,
  clearScans: ({ hasScans }) => hasScans,
};
