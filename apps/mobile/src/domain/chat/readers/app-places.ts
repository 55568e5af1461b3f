import type { LocalizedText } from '@velmo/contracts';
import { filledText } from '../../coach/filled-text';
import { TOOL_GROUPS } from '../../guide/tool-catalog';
import type { AppLink } from '../../navigation/paths';
import { GROUP_TITLES, SETTINGS_INDEX } from '../../settings/settings-index';
import { clausesOf } from '../clauses';
import { anyOf, wordOf } from '../phrases';
import type { Finding, Reader } from '../reading';

/** What the user does on a screen of its own: the reply names the way there, as the screens are titled. */
export const readAppPlace: Reader = ({ text }) => {
  const asked = clausesOf(text).find((clause) => ASKS.test(clause));
  const id = asked && THINGS.find(([, words]) => words.test(asked))?.[0];
  const place = id && placeWith(id);
  return place ? foundAt(place) : undefined;
};

/** Tells the way to a place, and lays a door to it beside. */
export const foundAt = ({ path, href }: Place, line = FOUND_HERE) =>
  ({ kind: 'explain', lines: [filledText(line, { path })], place: href }) as const satisfies Finding;

const FOUND_HERE: LocalizedText = { ar: 'هتلاقيها هنا: {path}.', en: "You'll find it here: {path}." };

const ASKS = anyOf(
  /i weigh [0-9]|بقيت [0-9٠-٩]+ ?كيلو|وزني (?:بقي |دلوقتي |ل ?)*[0-9٠-٩]/,
  /(?<!\p{L})(?:where|how (?:do|can|to)|change|switch|make|speak|talk|reply|answer|set|use|show|turn (?:on|off)|delete|export|download|log ?out|sign ?out|recover|reset|forgot|lost|want|need|please|pls)(?!\p{L})/u,
  wordOf(
    /(?:عايز|عاوز|حاب|محتاج)ه?/,
    'اريد',
    'ابي',
    'ابغي',
    'بدي',
    /نسيت|ضاع/,
    'فين',
    'وين',
    'اين',
    'ازاي',
    'كيف',
    /خلي/,
    /(?:كلمني|رد|اتكلم|تحدث)(?: معي| معايا| علي)?/,
    /[انتي]?(?:غير|حول|مسح|حذف|صدر|نزل|شغل)(?:لي|ي)?/,
    /ا(?:مسح|حذف)/,
  ),
);

/** The first that a clause names is meant. */
const THINGS: readonly (readonly [id: string, words: RegExp])[] = [
  ['deleteAccount', anyOf(/delete my (?:account|profile)/, /(?:مسح|حذف|الغي) (?:ال)?(?:حساب|اكونت)\p{L}*/u)],
  [
    'account',
    anyOf(
      /log ?out|sign ?out|(?:my |change |the )password|(?:my|the) (?:old )?account/,
      /كلمه (?:ال)?(?:سر|مرور)|الباسورد|(?:استعيد|استرجع|ارجع|ادخل|افتح|لقيت?) (?:علي )?(?:ال)?حساب|(?:اخرج|خروج) من (?:ال)?حساب/,
    ),
  ],
  ['export', anyOf(/(?:export|download) my data/, /(?:صدر|نزل)\p{L}* (?:كل )?بياناتي/u)],
  [
    'language',
    anyOf(
      /language|(?:to|in|app|it|everything) (?:english|arabic)(?!\p{L})/u,
      /(?:ال)?لغه|(?:ل|بال|لل)(?:انجليزي|عربي)/,
    ),
  ],
  [
    'units',
    anyOf(
      /(?:to|in|use) (?:pounds|lbs?|kilos?|kgs?|miles|inches)(?!\p{L})|units/u,
      /ب?(?:ل|ال)(?:رطل|باوند)|(?:ال)?وحد(?:ات|ه) (?:ال)?(?:وزن|قياس|طول)|الوحدات/,
    ),
  ],
  [
    'theme',
    anyOf(/(?:dark|light) (?:mode|theme)/, /(?:ال)?(?:وضع|مود) (?:ال)?(?:ليلي|داكن|غامق|فاتح)|دارك مود/),
  ],
  ['myDetails', anyOf(/my name/, /(?:اسمي|سني|طولي)(?= *$)/)],
  ['redoSetup', anyOf(/change my goal(?= *$)/, /[انت]?غير هدفي(?= *$)/)],
  [
    'foodSearch',
    anyOf(/(?:log|add) (?:a |my )?(?:food|meal|snack)/, /[انت](?:ضيف|سجل) (?:ال)?(?:اكل|وجب)\p{L}*/u),
  ],
  ['ranks', anyOf(/my (?:records|prs|stats|statistics)/, /(?:ارقامي|(?:ال)?احصاييات|(?:ال)?احصاءيات)/)],
  [
    'history',
    anyOf(
      /(?:past|old|previous) workouts|workout (?:history|log)/,
      /(?:تماريني|التمارين) القديمه|سجل (?:ال)?تمارين/,
    ),
  ],
  [
    'weight',
    anyOf(
      /(?:log|change|update) my weight|i weigh [0-9]/,
      /[انت]?(?:سجل|غير) وزني|وزني (?:بقي|دلوقتي|ل) ?[0-9٠-٩]|بقيت [0-9٠-٩]/,
    ),
  ],
  ['friends', anyOf(/add (?:a )?friends?/, /[انت]ضيف صاحب\p{L}*/u)],
];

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
