/** What a text wishes for and what it gives up. */
export type Directions<Named> = { readonly wanted: readonly Named[]; readonly unwanted: readonly Named[] };

const OUT =
  "no good (?:with|at)|not good (?:with|at)|can'?t use|don'?t know how|(?:ما|م)\\s?ا?ب?ا?عرفش?|لا اجيد|لا اعرف|لا اتقن|(?:tired|sick|bored|done) (?:of|with)|(?:تعبت|زهقت|زهقان|زهقانه|مليت|طفشت) من|instead of|rather than|over|swap|replace|(?:استبدل|بدل|ابدل|غير)\\p{L}*|remove|take out|drop|skip|without|no more|enough|stop(?: with)?|no|not|bin|ditch|don'?t (?:like|want)|dont (?:like|want)|hate|less|fewer|cut|قلل\\p{L}*|خفف\\p{L}*|نقص\\p{L}*|اقل|بدل|بدال|بدلا من|مكان|[اتن]?شيل\\p{L}*|شل|احذف\\p{L}*|الغ\\p{L}*|بلاش|بلا|من غير|بدون|دون|لا تحط\\p{L}*|مش عا[يو]ز\\p{L}*|ما ابي|مش|مو|مب|لا|كفايه|بطل\\p{L}*";
const IN =
  'for|with|i prefer|افضل|keep|leave|add|put|give me|have|want|i like|love|more|bring back|(?:[اتن]?(?:حط|ضيف|زيد|زود|كتر|كثر|رجع|خلي|سيب)|اضف|هات|خل)\\p{L}*|زد|اكتر|اكثر|عا[يو]زه?|ابي|ابغي|بدي|اريد|عطني';
const DIRECTION = new RegExp(`(?<!\\p{L})و?(?:(${OUT})|(${IN}))(?!\\p{L})`, 'gu');

/** "Stop with the quinoa and give me potatoes": each thing named goes the way of the words before it. */
export function directions<Named>(
  text: string,
  usual: keyof Directions<Named>,
  namedIn: (part: string) => readonly Named[],
): Directions<Named> {
  const found = { wanted: [] as Named[], unwanted: [] as Named[] };
  let way = usual;
  let from = 0;
  // "Rice for potatoes" is "الرز بالبطاطس".
  const asked = text.replace(ALLOWED, ' ');
  const said = EXCHANGED.test(text)
    ? asked.replace(/ ب(?!دون|دل|عد|لاش|كره)(?:ال)?(?=\p{L}{4})/gu, ' with ')
    : asked;
  for (const match of said.matchAll(DIRECTION)) {
    found[way].push(...namedIn(said.slice(from, match.index)));
    way = match[1] === undefined ? 'wanted' : 'unwanted';
    from = match.index + match[0].length;
  }
  found[way].push(...namedIn(said.slice(from)));
  return found;
}
/** "Chicken is fine" wishes for no more of it, nor less. */
export const ALLOWED =
  /(?<!\p{L})\p{L}+ (?:(?:is|are|r) )?(?:fine|ok|okay|allowed|عادي|تمام|ماشي|اوكي|مسموح)(?!\p{L})/gu;
const EXCHANGED = /(?<!\p{L})(?:استبدل|بدل|ابدل|غير)/u;
