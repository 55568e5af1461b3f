/*
 * Filters the catalog by a typed text and by each tool's own condition, then drops the groups left
 * empty. Query and tool texts go through the same folding, so they compare alike.
 */
import type { AppState } from '../../state/app-state';
import { foldSearch } from './settings/search-settings';
import { TOOL_GROUPS, type ToolEntry, type ToolGroup } from './tool-catalog';

/** The tools that a typed text may mean, in the catalog's order; all of them without one. */
export function visibleTools(state: AppState, query = ''): ToolGroup[] {
  const words = foldSearch(query).split(' ').filter(Boolean);
  const isMeant = (tool: ToolEntry, group: ToolGroup) => {
    const text = searchTextOf(tool, group);
    // With no words this is true, which is how an empty query keeps everything.
    return words.every((word) => text.includes(word));
  };
  return TOOL_GROUPS.map((group) => ({
    ...group,
    tools: group.tools.filter((tool) => (tool.when?.(state) ?? true) && isMeant(tool, group)),
  })).filter(({ tools }) => tools.length > 0);
}

const searchTextOf = ({ title, keywords }: ToolEntry, group: ToolGroup): string =>
  foldSearch([title.ar, title.en, keywords, group.title.ar, group.title.en].join(' '));
