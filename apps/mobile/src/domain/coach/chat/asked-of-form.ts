import { usualExercisesIn } from './exercise-nicknames';
import { PAIN_WORDS } from './pain-words';
import { anyOf, bodyPartOf, wordOf } from './phrases';
import { remembering } from './remembering';

/** One thing that is asked about the way an exercise is done: where the elbows go, how far down. */
export type Matter = {
  /** What a folded message says who asks for it. */
  readonly asked: RegExp;
  /** The part of the body that it is of. */
  readonly part?: RegExp;
  /** The English lines of an exercise that tell it. */
  readonly told?: RegExp;
  /** The common question that answers it where the exercise says nothing of its own. */
  readonly about?: string;
  /** The one that knows more of squats and lunges than they say themselves. */
  readonly ofSquats?: string;
  /** Only what is often done wrong tells it. */
  readonly isOfMistakes?: true;
};

/** Where a part of the body goes, or how it is held. */
const HELD = anyOf(
  wordOf(
    /where|how (?:wide|far|close|high|low)|width|wider?|narrow(?:er)?|apart|close[rd]?|together/,
    /(?:in|out|up|down) (?:or|on|in|at|during|when|while|for)|tuck(?:ed)?|flared?|bent|bend(?:ing)?|straight(?:en)?|flat/,
    /round(?:ed|ing|s)?|arch(?:ed|ing)?|lean(?:ing)?|lock(?:ed|ing)?|(?:for|in|out)wards?|cav(?:e|ing)|point(?:ing)?/,
    /touch(?:ing)?|still|moving|position|placement|stay|come up|drop|sag|rise|lift off|off the (?:floor|ground|bench)/,
  ),
  wordOf(
    /فين|وين|اين|المسافه|اتجاه|وضع(?:يه)?|قد ايه|عرض/,
    /[اتيبن]{0,2}(?:وسع|ضيق|فتح|ضم|قفل|فرد|قوس|حني|ميل|تني|ثني|ثبت|تحرك|لمس|لامس|لزق|لصق|نزل|طلع|دخل|ترفع)(?:ه|ها|هم)?|[اب]قرب|[اب]بعد|ابقي/,
    /(?:واسع|ضيق|قريب|بعيد|لازق|لاصق|مفتوح|مقفول|مضموم|مفرود|مستقيم|مق?وس|متقوس|محني|منحني|مايل|متني|مثني|مرفوع|ثابت)(?:ه|ا|ين)?/,
    /جو[اه]|بر[اه]|داخل|خارج|قدام|امام|ورا|خلف/,
  ),
);

/** In this order: whoever asks how far the elbows go down asks of the elbows. */
const MATTERS: readonly Matter[] = [
  {
    asked: anyOf(
      /(?:past|over|beyond|in front of|ahead of) (?:my |the |your )?toes/,
      /(?:عدي|تجاوز|سبق|تخطي|قدام|امام) (?:\p{L}+ )?(?:ال)?(?:صوابع|اصابع)/u,
    ),
    about: 'squatdepth',
  },
  {
    asked: wordOf(
      /breath(?:e|ing)?|inhale|exhale/,
      /[بهتا]{0,2}تنفس|شهيق|زفير|(?:ا?خ[دذ]|اخرج|ا?طلع|[اب]?كتم|ا?حبس) (?:ال)?نفسي?/,
    ),
    about: 'breathe',
  },
  {
    asked: wordOf(
      /how (?:fast|slow(?:ly)?)|fast or slow|slow(?:ly)? or fast|tempo/,
      /(?:بسرعه|سريع|بالراحه|براحه|بشويش|ببطء?|بطيء?) (?:ولا|ام|او|والا) (?:بسرعه|سريع|بالراحه|براحه|بشويش|ببطء?|بطيء?)/,
    ),
    about: 'repspeed',
  },
  {
    asked: anyOf(
      /(?:swing|rock|jerk)(?:ing)? (?:my|the|a|back)|momentum|cheat(?:ing)? (?:reps|on|my|the)/,
      /مرجح|[اب]تارجح|[اب]هز جسمي/,
    ),
    told: /swing|throw|momentum/i,
    about: 'swinging',
  },
  {
    asked: wordOf(
      /squeez(?:e|ing)|pause|hold (?:it |the weight )?(?:at|on) (?:the )?top/,
      /[اب]?عصر(?:ها)?|[اب]?شد (?:ال)?(?:عضله|موخره|بطن)|[اب]?(?:ثبت|قف|وقف|ستني) (?:شويه |ثانيه |لحظه )?(?:فوق|في (?:الاعلي|القمه|الاخر))/,
    ),
    told: /squeez|pause/i,
    about: 'squeezing',
  },
  {
    asked: wordOf(
      /where (?:do|should|am) i (?:be )?look(?:ing)?|look (?:up|down|forward|ahead)/,
      /[اب]?بص|انظر|اطالع/,
    ),
    told: /\b(?:look|eyes|head|chin)\b/i,
    about: 'wherelook',
  },
  {
    asked: anyOf(
      /lock(?:ed|ing)?(?!\p{L})[^.]*(?:elbow|knee|arm)|(?:elbow|knee|arm)s?(?!\p{L})[^.]*(?:lock|straighten|fully straight)/u,
      /(?:قفل|فرد) (?:ال)?(?:كوع|مرفق|ركب|دراع|ذراع|رجل|ساق)/,
    ),
    about: 'lockout',
  },
  { part: anyOf(/elbow/, /كوع|كيعان|مرفق|مرافق/), asked: HELD, told: /elbow/i },
  { part: anyOf(/knee/, /ركب/), asked: HELD, told: /knee/i, ofSquats: 'squatdepth' },
  {
    part: anyOf(
      wordOf(/feet|foot|stance|heels?|toes|legs/),
      bodyPartOf('رجل', 'رجول', 'ساق', 'قدم', 'قدما', 'كعب', 'كعوب', 'وقفه'),
    ),
    asked: HELD,
    told: /\b(?:feet|foot|heels?|legs (?:apart|straight))\b/i,
    about: 'squatfeet',
  },
  {
    part: anyOf(wordOf(/back|spine|lean(?:ing)?/, /[اب]?(?:ميل|نحني|انحني)/), bodyPartOf('ضهر', 'ظهر')),
    asked: HELD,
    told: /\bback (?:flat|straight|supported|starts to round)|(?:flat|your|lower) back|\b(?:arch|lean|upright|stand tall)/i,
    about: 'straightback',
  },
  {
    part: anyOf(wordOf(/hips?|bum|butt/), bodyPartOf('وسط', 'حوض', 'موخرت', 'ورك')),
    asked: HELD,
    told: /\bhips?\b/i,
  },
  {
    part: anyOf(wordOf(/shoulders?/), bodyPartOf('كتف', 'كتاف', 'اكتاف')),
    asked: HELD,
    told: /\bshoulder(?:s\b|\sblade)/i,
  },
  {
    asked: wordOf(
      /how (?:low|deep|high|far down)|all the way (?:down|up)|(?:full|half) range|touch(?:es)? (?:my|the) (?:chest|floor|ground)|(?:chest|floor|ground) with the bar/,
      /لحد فين|لفين|لغايه فين|لوين|الي اي (?:عمق|حد|مدي|ارتفاع)|عمق|[ايت]?(?:لمس|لامس) (?:البار )?(?:ال|ب)?(?:صدر|ارض)ي?|[اب]?نزل (?:كام|قد ايه|للاخر|كامل\p{L}*)/u,
    ),
    told: /\b(?:lower|until|as deep|close to the floor|height)\b/i,
    ofSquats: 'squatdepth',
  },
  {
    asked: anyOf(
      /how (?:do i|to|should i) (?:hold|grip|grab)/,
      /(?<!\p{L})(?:ازاي|كيف|شلون) [اب]?مسك|[اب]?مسك \S+ (?:ازاي|كيف|شلون)/u,
    ),
    told: /\b(?:grip|hold|with both hands)\b/i,
    about: 'gripwidth',
  },
  {
    part: anyOf(
      wordOf(/grip|hands?|palms?|arms/),
      bodyPartOf('ايد', 'ايدي', 'يد', 'يدا', 'كف', 'دراع', 'ذراع'),
      wordOf(/[اب]?مسك(?:ه|ها|تي)?|قبض(?:ه|تي)/),
    ),
    asked: HELD,
    told: /\b(?:grip|hands?|palms?|hold (?:the|a|one|both))\b/i,
    about: 'gripwidth',
  },
  {
    told: /./,
    isOfMistakes: true,
    asked: anyOf(
      /mistakes|doing wrong/,
      /(?:ال)?(?:اخطاء|غلطات) |ايه (?:ال)?غلط|غلط ايه|(?:ما|وين|فين|وش) (?:ال)?(?:خط[اء]+|غلط)/,
    ),
  },
];

/** They ask how it is done, or tell what goes wrong. */
const ASKS = anyOf(
  /my (?:hips?|knees?|elbows?|heels?|feet|(?:lower )?back|shoulders?) (?:always |keeps? )?(?:drop|sag|rise|cave|flare|round|lift|rising|com(?:e|ing) up|go(?:es)? in)/,
  /(?:حوضي|ركبتي|ركبي|كوعي|كعبي|ضهري|ظهري) ب?[يت](?:نزل|طلع|دخل|قفل|ترفع|تقوس|فتح)/,
  /[?؟]|(?<!\p{L})ما (?=ال)/u,
  wordOf(
    /how|what|where|when|which|should|do i|does|can|is|are|am i|supposed|meant|ok|okay|normal|fine|right|wrong|bad|or/,
    /ولا|ام|هل|اي|ازاي|كيف|شلون|فين|وين|اين|كام|كم|قد ايه|ايه|متي|امتي|عادي|صح|غلط|خط[اء]+|المفروض|لازم|يجوز|ينفع|وش|شو|ايش/,
  ),
);

/** They want something changed, shown or counted, or tell a story. */
const ASKS_FOR_MORE = anyOf(
  PAIN_WORDS,
  /[0-9]/,
  /(?:better|best|good|bad) for|(?:احسن|افضل|كويس|مفيد) ل/,
  wordOf(
    /i want|wanna|give me|add|remove|drop|swap|replace|instead|skip|log|today|tomorrow|tonight|weeks?|grow|bigger|film|video|record|easier|without|after|injury|sore|toast|worn|numb|equipment/,
    /عايزه?|عاوزه?|ابي|ابغي|بدي|اريد|شيل|ضيف|اضف|بديل|بدل|استبدل|غيرلي|النهارده|اليوم|بكره|امبارح|اسبوع|[اتيب]?كبر|اسهل|بلاش|سجل|صور|اصور|نصور|فيديو|بعد|معنديش/,
  ),
);
const MOST_WORDS = 16;

/** What a folded message asks about the way an exercise is done; undefined where it asks for something else. */
export const matterAsked = remembering((text): Matter | undefined => {
  if (!ASKS.test(text) || ASKS_FOR_MORE.test(text) || text.split(' ').length > MOST_WORDS) return undefined;
  const rest = withoutExercises(text);
  return MATTERS.find(({ part, asked }) => part?.test(rest) !== false && asked.test(rest));
});

/** "Are my elbows to be open or closed on bench?" tells of no open wound. */
export const asksOfForm = (text: string): boolean =>
  (usualExercisesIn(text).length > 0 || OF_PUSH_UPS.test(text)) && matterAsked(text) !== undefined;

/** "In the pressure" there are elbows only in push-ups. */
export const OF_PUSH_UPS = /(?<!\p{L})(?:في ال|بال|ال)ضغط(?= *(?:$|[؟?]))/u;

/** The shoulder press speaks of no shoulders. */
function withoutExercises(text: string): string {
  const named = usualExercisesIn(text);
  const words = text.match(/[\p{L}\p{N}']+/gu) ?? [];
  return words.filter((_, at) => !named.some(({ start, end }) => start <= at && at < end)).join(' ');
}
