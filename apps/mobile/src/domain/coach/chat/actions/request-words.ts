import { anyOf, wordOf } from '../phrases';

/** Words that several readers of requests listen for. */
export const DAY_WORDS = wordOf(
  /todays?/,
  'tonight',
  'tomorrow',
  'النهارده',
  'النهاردا',
  'اليوم',
  'بكره',
  'بكرا',
  'غدا',
);

export const OFF_WORDS = anyOf(
  /(?:turn|switch) (?:\w+ ){0,3}off(?!\w)/,
  /disable/,
  wordOf('stop', 'no', 'hate', 'kill', 'shut up', 'mute', 'silence', 'without', 'quit', 'hide', 'remove'),
  /(?:don'?t|do not) want/,
  wordOf(
    /بلاش/,
    /وقف/,
    /اقفل/,
    /الغي?/,
    /شيل/,
    /كفايه/,
    /بطل/,
    /اخفي/,
    /اوقف/,
    /ايقاف/,
    /تعطيل/,
    /عطل/,
    /الغاء/,
    /اقفال/,
    /اغلق/,
    /بدون/,
  ),
  /من غير/,
  /مش (?:عايزه?|عاوزه?)/,
  /لا اريد|(?:مش|ملوش|ملهاش|غير) (?:لازم|ضروري|لازمه|محتاج)|don'?t need|لا (?:ترسل|تبعث|ترسلي|تذكرني|تنبهني)/,
  // Inside a denial it counts as denied: "متوقفش التذكير".
  /وقفش/,
);

export const ON_WORDS = anyOf(
  /(?:turn|switch) (?:\w+ ){0,3}on(?!\w)|bring back/,
  /enable/,
  wordOf('start', 'add'),
  /i want|give me|remind me/,
  wordOf(/شغل/, /فعل/, /عايزه?/, /عاوزه?/, /ابعتلي/, /فكرني/, /ذكرني/, /اريد/, /رجع/),
);
