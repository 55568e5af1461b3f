import type { LocalizedText } from '@velmo/contracts';
import type { AppLink } from '../../../basics/navigation/paths';
import { GROUP_TITLES, SETTINGS_INDEX } from '../../../guide/settings/settings-index';
import { TOOL_GROUPS } from '../../../guide/tool-catalog';
import { filledText } from '../../filled-text';

import type { Finding } from '../reading';

/** Tells the way to a place, and lays a door to it beside. */
export const foundAt = ({ path, href }: Place, line = FOUND_HERE) =>
  ({ kind: 'explain', lines: [filledText(line, { path })], place: href }) as const satisfies Finding;

const FOUND_HERE: LocalizedText = { ar: 'هتلاقيها هنا: {path}.', en: "You'll find it here: {path}." };

/** A setting or a tool: the way there, as the screens are titled, and what leads to it. */
export type Place = { readonly path: LocalizedText; readonly href: AppLink };

export function placeWith(id: string): Place | undefined {
  const tab = TOOL_GROUPS.find((group) => group.id === id);
  if (tab && id === 'food') return { path: tab.title, href: '/food' };
  const setting = SETTINGS_INDEX.find((entry) => entry.id === id);
  if (setting) {
    const { title, group } = setting;
    const { ar, en } = GROUP_TITLES[group];
    const path = { ar: `الإعدادات ← ${ar} ← ${title.ar}`, en: `Settings → ${en} → ${title.en}` };
    return { path, href: `/settings?section=${group}` };
  }
  const tool = TOOL_GROUPS.flatMap(({ tools }) => tools).find((entry) => entry.id === id);
  if (!tool) return undefined;
  const { title, href } = tool;
  return { path: { ar: `الرئيسية ← كل الأدوات ← ${title.ar}`, en: `Home → All tools → ${title.en}` }, href };
}
