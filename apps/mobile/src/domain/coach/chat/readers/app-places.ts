import type { LocalizedText } from '@velmo/contracts';
import { normalizeSearch } from '@velmo/exercise-catalog';
import type { AppLink } from '../../../basics/navigation/paths';
import { SCREENS, type ScreenLook } from '../../../basics/navigation/screens';
import { GROUP_TITLES, SETTINGS_INDEX } from '../../../guide/settings/settings-index';
import { TOOL_GROUPS } from '../../../guide/tool-catalog';
import { filledText } from '../../lines/filled-text';
import { hurtRegionsIn } from '../body-words';
import { foldMessage } from '../fold-message';
import { isBellyAfterBirth } from '../heard/after-birth';

import type { Finding } from '../reading';

/** Tells the way to a place, and lays a door to it beside. */
export const foundAt = ({ path, href }: Place, line = FOUND_HERE) =>
  ({ kind: 'explain', lines: [filledText(line, { path })], place: href }) as const satisfies Finding;

const FOUND_HERE: LocalizedText = { ar: 'من هنا: {path}.', en: "You'll find it here: {path}." };

/** "Legs on Monday." */
export const IN_ORDER: LocalizedText = {
  ar: 'تمارين خطتك بتيجي بالترتيب، ومش مربوطة بأيام. عشان تمرّن عضلة في يوم معيّن، اعمل لها روتين هنا: {path}، وابدأه في اليوم ده.',
  en: "Your plan's workouts come in order and aren't tied to weekdays. To train a muscle on a certain day, make a routine for it here: {path}, and start it on that day.",
};

/** A setting or a tool: the way there, as the screens are titled, and what leads to it. */
export type Place = {
  readonly title: LocalizedText;
  readonly path: LocalizedText;
  readonly href: AppLink;
};

const TABS: Readonly<Record<string, AppLink>> = { food: '/food', train: '/training' };

export function placeWith(id: string): Place | undefined {
  const tab = TOOL_GROUPS.find((group) => group.id === id);
  const tabPath = TABS[id];
  if (tab && tabPath) return { title: tab.title, path: tab.title, href: tabPath };
  // A tool opens what a setting of that name only leads to.
  const tool = TOOL_GROUPS.flatMap(({ tools }) => tools).find((entry) => entry.id === id);
  if (tool) {
    const { title, href } = tool;
    return {
      title,
      path: { ar: `الرئيسية ← كل الأدوات ← ${title.ar}`, en: `Home → All tools → ${title.en}` },
      href,
    };
  }
  const setting = SETTINGS_INDEX.find((entry) => entry.id === id);
  if (!setting) return undefined;
  const { title, group } = setting;
  const { ar, en } = GROUP_TITLES[group];
  const path = { ar: `الإعدادات ← ${ar} ← ${title.ar}`, en: `Settings → ${en} → ${title.en}` };
  return { title, path, href: `/settings?section=${group}` };
}

/** What the page is called that a link leads to. */
export function titleOfPage(link: AppLink): LocalizedText | undefined {
  const tools = TOOL_GROUPS.flatMap((group) => group.tools);
  const [path = ''] = link.split('?');
  const tab = TOOL_GROUPS.find(({ id }) => TABS[id] === link);
  const screen: ScreenLook | undefined = Object.entries(SCREENS).find(([route]) => path === `/${route}`)?.[1];
  const tool = tools.find(({ href }) => href === link) ?? tools.find(({ href }) => href === path);
  return tab?.title ?? tool?.title ?? screen?.title;
}

/** The way to a page is left out where a button below opens it, but for who asks where that page is. */
export function withoutWayTo(title: string, reply: string, message: string): string {
  if (LOOKS_FOR.test(foldMessage(message))) return reply;
  const [end] = ['← ', '→ ', 'هنا: ', 'here: '].flatMap((before) => {
    const at = reply.indexOf(before + title);
    const end = at + before.length + title.length;
    // The settings are long: which of them is meant is told all the same.
    const goesOn = before.endsWith(': ') && /^ [←→]/.test(reply.slice(end));
    return at < 0 || goesOn ? [] : [end];
  });
  const start = end === undefined ? -1 : reply.lastIndexOf(': ', end);
  // A way that stands within a sentence stays, and so does whatever is said before it.
  const isWay = start >= 0 && !/[.!?؟(،]/.test(reply.slice(start, (end ?? 0) - title.length));
  if (!isWay) return reply;
  const before = reply.slice(0, start);
  const after = reply.slice(end).replace(FURTHER_ON, '');
  // At the end it points at the button: "Set it here:".
  if (after === '') return `${before}:`;
  if (!/^\s/.test(after)) return before + after;
  return ONLY_HERE.test(before) ? before.replace(ONLY_HERE, '') + after.trimStart() : `${before}.${after}`;
}
/** "→ Shopping." */
const FURTHER_ON = /^(?: [←→] [^.\n]+)?\.?(?=\s|$)/;
/** Before other words it would point at them. */
const ONLY_HERE = /(?<=^|[.!?؟\n] ?)(?:من هنا|You'll find it here)$/;

/** The page behind a link doesn't ask again for what a message has told: what hurts, or what was eaten. */
export function withWhatWasTold(link: AppLink, message: string): AppLink {
  if (link === '/quick-log') return `/quick-log?text=${encodeURIComponent(message.replace(LOG_IT, ''))}`;
  if (link !== '/care') return link;
  const folded = foldMessage(message);
  const told = [...hurtRegionsIn(folded), ...(isBellyAfterBirth(folded) ? ['ab_separation'] : [])];
  return told.length > 0 ? `/care?hurts=${told.join()}` : link;
}

/** "…, log them": of that the page asks no food. */
const LOG_IT =
  /[\s،,.;]*(?:(?:and |please |can you )*(?:log|save|add|record|write down) (?:it|them|that|this|all)(?: for me| please)*|(?<!\p{L})و?(?:سج[ّ]?ل|احفظ|[اإ]كتب|ضيف)(?:ه|ها|هم|هو|هوم)?(?:ا?ل[يى])?(?: لو سمحت)?)[\s.!؟?]*$/iu;

export const LOOKS_FOR = new RegExp(
  [
    "(?<!\\p{L})(?:where(?:'?s| is| are| can i (?:find|see|get)| do i (?:find|see|get))|how (?:do|can) i (?:open|find|see|get to|reach|view)|(?:can'?t find|open|show me|take me to|go to))",
    '(?<!\\p{L})(?:مش لاقيه?|لا اجد|فين|وين|اين(?: اجد)?|الاقي فين|افتح(?:لي)?|وريني|ورين[يا]|اعرض(?:لي)?|فرجيني|وديني|(?:ازاي|كيف) (?:افتح|الاقي|اشوف|اوصل|اروح|اجد|اري)|عايزه? اشوف|اريد ان اري|ابي اشوف|بدي شوف)',
  ].join('|'),
  'u',
);
const SHORTEST_WORD = 3;

/** The setting or tool that a question for its place names by a word of its title, or else by one that people type. */
export function placeNamedIn(clause: string): string | undefined {
  const lead = LOOKS_FOR.exec(clause);
  if (!lead) return undefined;
  const words = clause
    .replace(lead[0], ' ')
    .split(/[^\p{L}\p{N}]+/u)
    .filter(isTelling)
    .map(withoutArticle);
  return words.map((word) => placesByWord().get(word)).find((id) => id !== undefined);
}

const isTelling = (word: string): boolean => word.length >= SHORTEST_WORD && !LITTLE.test(word);
const LITTLE = /^(?:the|and|for|you|all|can|app|من|علي|بتاع\S*|الخاص\S*|التطبيق|هنا|دي|ده|كل|الاقي\S*|اجد)$/;
const withoutArticle = (word: string): string => word.replace(/^(?:ال|لل|بال)(?=.{2})/, '');

let byWord: ReadonlyMap<string, string> | undefined;

function placesByWord(): ReadonlyMap<string, string> {
  if (byWord) return byWord;
  const found = new Map<string, string>();
  const places = [
    ...TOOL_GROUPS.flatMap(({ tools }) => tools),
    ...SETTINGS_INDEX.map((entry) => ({ ...entry, keywords: (entry.keywords ?? []).join(' ') })),
  ];
  const note = (text: string, id: string) => {
    for (const word of normalizeSearch(text).split(/[^\p{L}\p{N}]+/u)) {
      const bare = withoutArticle(word);
      if (isTelling(bare) && !found.has(bare)) found.set(bare, id);
    }
  };
  for (const { id, title } of places) note(`${title.ar} ${title.en}`, id);
  for (const { id, keywords } of places) note(keywords, id);
  byWord = found;
  return found;
}
