import type { AppState } from '../../../state/app-state';
import { legalUrl } from './legal-pages';
import { entriesOf, searchSettings } from './search-settings';
import { SETTINGS_GROUPS, type SettingsEntry, type SettingsGroup } from './settings-index';

/** What decides on the settings that somebody sees. */
export type Viewer = Pick<AppState, 'locale'> & {
  readonly hasScans: boolean;
  readonly isSignedIn: boolean;
  /** This build has a place to send them to. */
  readonly sendsCrashes: boolean;
};

export type ShownSettings = {
  /** Something was typed that could be looked for. */
  readonly isSearching: boolean;
  readonly count: number;
  /** Those with a setting to show, from top to bottom. */
  readonly groups: readonly (readonly [SettingsGroup, readonly SettingsEntry[]])[];
};

/** The settings that the user sees, or those of them that a search finds. */
export function shownSettings(query: string, viewer: Viewer): ShownSettings {
  const found = searchSettings(query);
  const isShown = ({ id }: SettingsEntry) => (found?.has(id) ?? true) && isOffered(id, viewer);
  const groups = SETTINGS_GROUPS.map((group) => [group, entriesOf(group).filter(isShown)] as const).filter(
    ([, entries]) => entries.length > 0,
  );
  const count = groups.reduce((sum, [, entries]) => sum + entries.length, 0);
  return { isSearching: found !== null, count, groups };
}

const isOffered = (id: string, viewer: Viewer): boolean => OFFERED_IF[id]?.(viewer) ?? true;

const isArabic = ({ locale }: Viewer) => locale !== 'en';

const OFFERED_IF: Readonly<Record<string, (viewer: Viewer) => boolean>> = {
  terminology: isArabic,
  englishNames: isArabic,
  numerals: isArabic,
  // Only an iPhone's lock screen can show it.
  liveRest: () => false,
  autoSync: ({ isSignedIn }) => isSignedIn,
  crash: ({ sendsCrashes }) => sendsCrashes,
  privacyPolicy: ({ locale }) => legalUrl('privacy', locale) !== null,
  terms: ({ locale }) => legalUrl('terms', locale) !== null,
  clearScans: ({ hasScans }) => hasScans,
};
