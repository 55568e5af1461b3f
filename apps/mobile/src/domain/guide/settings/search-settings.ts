import { onceEach } from '@velmo/contracts';
import { foldArabic } from '@velmo/localisation';
import {
  GROUP_TITLES,
  SETTINGS_GROUPS,
  SETTINGS_INDEX,
  type SettingsEntry,
  type SettingsGroup,
} from './settings-index';

export const isSettingsGroup = (value: unknown): value is SettingsGroup =>
  SETTINGS_GROUPS.some((group) => group === value);

export const entriesOf = (group: SettingsGroup): SettingsEntry[] =>
  SETTINGS_INDEX.filter((entry) => entry.group === group);

/** The ids of the settings that hold every word; null when nothing was typed that could be looked for. */
export function searchSettings(
  query: string,
  entries: readonly SettingsEntry[] = SETTINGS_INDEX,
): ReadonlySet<string> | null {
  const words = foldSearch(query).split(' ').filter(Boolean);
  if (words.length === 0) return null;
  const found = entries.filter((entry) => {
    const text = searchTextOf(entry);
    return words.every((word) => text.includes(word) || text.includes(withoutArticle(word)));
  });
  return new Set(found.map(({ id }) => id));
}

/** "الوزن" is looked for as "وزن" too. Of a short word, such as "الم", the first letters are its own. */
const withoutArticle = (word: string): string => word.replace(/^ال(?=.{3})/, '');

/** A text without what people leave out or write in more than one way. */
export const foldSearch = (text: string): string =>
  foldArabic(text.toLowerCase())
    .replace(/[«»"'“”.,،؟?!()\s]+/g, ' ')
    .trim();

const searchTextOf = onceEach(({ title, subtitle, keywords = [], group }: SettingsEntry): string => {
  const groupTitle = GROUP_TITLES[group];
  return foldSearch(
    [title.ar, title.en, subtitle.ar, subtitle.en, ...keywords, groupTitle.ar, groupTitle.en].join(' '),
  );
});
