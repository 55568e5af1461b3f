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
export function foldSearch(text: string): string {
  return text
    .toLowerCase()
    .replace(/[\u064B-\u065F\u0670\u0640]/g, '')
    .replace(/[أإآٱ]/g, 'ا')
    .replace(/ى/g, 'ي')
    .replace(/ة/g, 'ه')
    .replace(/ؤ/g, 'و')
    .replace(/ئ/g, 'ي')
    .replace(/[«»"'“”.,،؟?!()]/g, ' ')
    .replace(/\s+/g, ' ')
    .trim();
}

const searchTexts = new WeakMap<SettingsEntry, string>();

function searchTextOf(entry: SettingsEntry): string {
  const known = searchTexts.get(entry);
  if (known !== undefined) return known;
  const { title, subtitle, keywords = [], group } = entry;
  const groupTitle = GROUP_TITLES[group];
  const text = foldSearch(
    [title.ar, title.en, subtitle.ar, subtitle.en, ...keywords, groupTitle.ar, groupTitle.en].join(' '),
  );
  searchTexts.set(entry, text);
  return text;
}
