import { afterEach, describe, expect, it } from 'vitest';
import { formalizeEgyptianArabic, MSA_CATALOG, neutralArabic } from './formal-arabic';
import { setLanguagePack } from './language-pack';
import { type CountKey, countMessage } from './plurals';

afterEach(() => setLanguagePack(null));

it.each([
  ['النهارده', 'اليوم'],
  ['مش هيتغير', 'لن يتغير'],
  ['مش بيتغيّر', 'لا يتغيّر'],
  ['مش متاح', 'غير متاح'],
  ['مش كاملة', 'غير كاملة'],
  ['مشي', 'مشي'],
  ['والجيم', 'والجيم'],
  ['حدّد هدفك وأكّده', 'حدّد هدفك وأكّده'],
  ['حد أقصى ٣ مجموعات', 'حد أقصى ٣ مجموعات'],
  ['الحد', 'الأحد'],
  ['٣ ثواني، ثواني الراحة', '٣ ثوانٍ، ثواني الراحة'],
  ['الحد الآمن', 'الحد الآمن'],
  ['فيتامين دي', 'فيتامين دي'],
  ['(الجيم)، ده؟', '(النادي الرياضي)، هذا؟'],
  ['زق الزلاجة', 'دفع الزلاجة'],
  ['ضغط من جنب لجنب', 'ضغط من جانب إلى جانب'],
  ['تجديف منحني مع لف الكتف لبرا', 'تجديف بالانحناء مع تدوير الكتف إلى الخارج'],
  ['٢٦٩ تمرين', '٢٦٩ تمرينًا'],
  ['٢٠٨ تمارين', '٢٠٨ تمارين'],
  ['من ٤٠ لـ٤٥', 'من ٤٠ إلى ٤٥'],
  ['من 70.5 كجم لـ72.5 كجم', 'من 70.5 كجم إلى 72.5 كجم'],
  ['من هنا. لـ٥ أيام', 'من هنا. لـ٥ أيام'],
  ['Hack squat', 'Hack squat'],
  ['', ''],
])('%j in Standard Arabic is %j', (egyptian, formal) => {
  expect(formalizeEgyptianArabic(egyptian)).toBe(formal);
});

describe('neutralArabic', () => {
  it('prefers the Arabic language pack, then the written texts, then the rewritten Egyptian', () => {
    const pack = { v: 1, tag: 'ar', coverage: 1, messages: { Yesterday: 'البارحة' } } as const;
    expect(neutralArabic('امبارح', 'Yesterday')).toBe('أمس');
    setLanguagePack({ ...pack, tag: 'fa' });
    expect(neutralArabic('امبارح', 'Yesterday')).toBe('أمس');
    setLanguagePack(pack);
    expect(neutralArabic('امبارح', 'Yesterday')).toBe('البارحة');
    expect(neutralArabic('اعمل ١٠ عدات', '')).toBe('اعمل ١٠ تكرارات');
    expect(neutralArabic('بطيء', 'constructor')).toBe('بطيء');
    expect(neutralArabic('الحد، التلات', 'Sunday, Tuesday')).toBe('الأحد، الثلاثاء');
    expect(neutralArabic('السبت والحد', 'Sat and Sun')).toBe('السبت والأحد');
    expect(neutralArabic('تحت الحد', 'Below the limit')).toBe('تحت الحد');
    expect(neutralArabic('انزل بالراحة.', 'Lower slowly.')).toBe('انزل ببطء.');
  });

  it('takes the rewritten Egyptian where the pack would leave a word in English', () => {
    const messages = { 'Your {value1} side is weaker': 'جانبك {value1} أضعف' };
    setLanguagePack({ v: 1, tag: 'ar', coverage: 1, messages });
    expect(neutralArabic('ناحيتك اليمين أضعف', 'Your right side is weaker')).toBe('ناحيتك اليمين أضعف');
    expect(neutralArabic('ناحيتك V2 أضعف', 'Your V2 side is weaker')).toBe('جانبك V2 أضعف');
    // A gap that is called as the word beside it.
    expect(neutralArabic('ناحيتك {kg} كجم أضعف', 'Your {kg} kg side is weaker')).toBe('ناحيتك {kg} كجم أضعف');
  });

  it('keeps paragraphs apart, and says each sentence as it was written', () => {
    const found = "{value1}. You'll find it here: {value2}.";
    const messages = {
      [found]: '{value1}. من هنا: {value2}.',
      "I haven't done this: {value1}.": 'لم أنفّذ هذا: {value1}.',
    };
    const egyptian = [
      ['{value1}. من هنا: {value2}.', '{value1}. من هنا: {value2}.'],
      ['ده لسه ما اتنفّذش: {value1}.', 'لم أنفّذ هذا: {value1}.'],
    ] as const;
    setLanguagePack({ v: 1, tag: 'ar', coverage: 1, messages, egyptian });
    expect(
      neutralArabic(
        'سجّل أكلك. من هنا: الوزن.\n\nده لسه ما اتنفّذش: «سمك»، «بيض».',
        "Log food. You'll find it here: Weight.\n\nI haven't done this: “سمك”, “بيض”.",
      ),
    ).toBe('سجّل الطعام. من هنا: الوزن.\n\nلم أنفّذ هذا: «سمك»، «بيض».');
    // The second text is one sentence in Egyptian and two in English.
    expect(
      neutralArabic(
        'ده لسه ما اتنفّذش: «سمك». محاولات كتير، استنى شوية.',
        "I haven't done this: “Fish”. Too many tries. Wait a little, then try again.",
      ),
    ).toBe('لم أنفّذ هذا: «سمك». محاولات كثيرة. انتظر قليلًا ثم حاول مجددًا.');
  });

  it('takes from the Egyptian text what the pack would leave in English', () => {
    const messages = { 'You missed {value1} on {value2}': 'فاتك يوم {value2}: {value1}' };
    const egyptian = [['{value1} فاتوك يوم {value2}', 'فاتك يوم {value2}: {value1}']] as const;
    setLanguagePack({ v: 1, tag: 'ar', coverage: 1, messages, egyptian });
    const missed = neutralArabic('٣ تمارين فاتوك يوم امبارح', 'You missed 3 workouts on yesterday');
    expect(missed).toBe('فاتك يوم أمس: ٣ تمارين');
  });

  it('takes no translation of another text that begins alike', () => {
    const messages = {
      '{value1} in reserve': '{value1} في الاحتياط',
      '{value1} to {value2}': 'من {value1} إلى {value2}',
      'Add {value1} photo': 'أضف صورة {value1}',
      'Since {value1}': 'منذ {value1}',
      'What changes: {value1}.': 'ما يتغيّر: {value1}.',
    };
    const egyptian = [
      ['فاضل {value1}', '{value1} في الاحتياط'],
      ['من {value1}', 'منذ {value1}'],
      ['هيتغيّر: {value1}.', 'ما يتغيّر: {value1}.'],
    ] as const;
    setLanguagePack({ v: 1, tag: 'ar', coverage: 1, messages, egyptian });
    expect(neutralArabic('فاضل عدّتين', '2 reps in reserve')).toBe('تكراران في الاحتياط');
    expect(neutralArabic('فاضل ٩٥ جوهرة للمستوى ٨', '95 gems to level 8')).toBe('بقيت ٩٥ جوهرة للمستوى ٨');
    expect(neutralArabic('ضيف صورة', 'Add a photo')).toBe('أضف صورة');
    const figures = neutralArabic('من أول ما بدأت: ٣ تمارين.', 'Since you started: 3 workouts.');
    expect(figures).toBe('منذ أن بدأت: ٣ تمارين.');
    const change = neutralArabic('هيتغيّر: راحة: ٦٠ ث.', 'What changes: Rest: 60 s.');
    expect(change).toBe('ما يتغيّر: راحة: ٦٠ ث.');
  });

  it('puts an answer together from what was written for its sentences', () => {
    const messages = {
      'Rest today. Then go on.': 'استرح اليوم ثم واصل.',
      'Less for {value1}': 'أقل لـ{value1}',
      'Look at {value1}.': 'انظر إلى {value1}.',
    };
    const egyptian = [
      ['شغل أقل على {value1}', 'أقل لـ{value1}'],
      ['بص على {value1}.', 'انظر إلى {value1}.'],
    ] as const;
    setLanguagePack({ v: 1, tag: 'ar', coverage: 1, messages, egyptian });
    const shown = neutralArabic(
      'شغل أقل على سمانة. ريّح النهارده. وبعدين كمّل.\nشغل أقل على بطن',
      'Less for calves. Rest today. Then go on.\nLess for abs',
    );
    expect(shown).toBe('أقل لـسمانة. استرح اليوم ثم واصل.\nأقل لـبطن');
    // One language may need fewer sentences than the other.
    const calves = neutralArabic(
      'ريّح النهارده وبعدين كمّل. شغل أقل على سمانة',
      'Rest today. Then go on. Less for calves',
    );
    expect(calves).toBe('استرح اليوم ثم واصل. أقل لـسمانة');
    // The gap of the first sentence doesn't take in the second.
    const places = neutralArabic('بص على الخطة. بص على السجل.', 'Look at the plan. Look at the log.');
    expect(places).toBe('انظر إلى الخطة. انظر إلى السجل.');
    expect(neutralArabic('شغل أقل على «سمانة»', 'Less for “calves”')).toBe('أقل لـ«سمانة»');
    expect(neutralArabic('• شغل أقل على بطن', '• Less for abs')).toBe('• أقل لـبطن');
  });

  it('knows which sentence nobody has written after one that Egyptian says in fewer', () => {
    const messages = { 'Too light? Change it.': 'إن كان خفيفًا فعدّله.' };
    const egyptian = [['لو خفيف غيّره.', 'إن كان خفيفًا فعدّله.']] as const;
    setLanguagePack({ v: 1, tag: 'ar', coverage: 1, messages, egyptian });
    const shown = neutralArabic('لو خفيف غيّره. النهارده ٣ عدّات.', 'Too light? Change it. 3 reps today.');
    expect(shown).toBe('إن كان خفيفًا فعدّله. اليوم ٣ تكرارات.');
  });

  it('names a page on the way to it as the page names itself, and what is listed beside it as it was written', () => {
    const messages = { 'Eating out': 'الأكل خارج المنزل', 'a food, or two': 'طعام أو اثنان' };
    setLanguagePack({ v: 1, tag: 'ar', coverage: 1, messages });
    const shown = neutralArabic('من هنا: أنا ← هاكل برا.', "You'll find it here: Me → Eating out.");
    expect(shown).toBe('من هنا: أنا ← الأكل خارج المنزل.');
    const listed = neutralArabic('أكلة أو اتنين، أنا ← هاكل برا', 'a food, or two, Me → Eating out');
    expect(listed).toBe('طعام أو اثنان، أنا ← الأكل خارج المنزل');
  });

  it('knows what was written behind a label, and beside what nobody has written', () => {
    const messages = { 'It adds work.': 'تمرين إضافي.', 'Left out: {value1}': 'مستبعد: {value1}' };
    const egyptian = [['مش هيتحط: {value1}', 'مستبعد: {value1}']] as const;
    setLanguagePack({ v: 1, tag: 'ar', coverage: 1, messages, egyptian });
    expect(neutralArabic('«جري»: بيزوّد الشغل.', '“Running”: It adds work.')).toBe('«جري»: تمرين إضافي.');
    const listed = neutralArabic('مش هيتحط: سمك، بكرة: راحة', 'Left out: Fish, Tomorrow: Rest');
    expect(listed).toBe('مستبعد: سمك، غدًا: راحة');
  });

  it('knows each of the facts that stand in one line', () => {
    setLanguagePack({ v: 1, tag: 'ar', coverage: 1, messages: { Regular: 'متمرّن منتظم' } });
    const line = neutralArabic('٦٠ دقيقة · المستوى: بتمرن بانتظام', '60 min · Regular');
    expect(line).toBe('٦٠ دقيقة · متمرّن منتظم');
  });

  it.each([
    ['وتمرينين كمان', 'وتمرينان أيضًا'],
    ['وحركتين كمان', 'وحركتان أيضًا'],
    ['يومين تمرين', 'يوما تمرين'],
    ['مرتين في اليوم', 'مرتين في اليوم'],
    ['فاضل يومين', 'بقي يومان'],
    ['بعد تمرينين', 'بعد تمرينين'],
  ])('puts a dual of %j into its case', (egyptian, formal) => {
    expect(neutralArabic(egyptian, '')).toBe(formal);
  });

  it('counts alike in texts that were put together in Egyptian', () => {
    const keys = 'days minutes items ladders kit badges results files seconds nights'.split(
      ' ',
    ) as CountKey[];
    for (const key of keys)
      for (const count of [0, 1, 3, 10, 11, 99, 100, 103, 111]) {
        const [egyptian, standard] = (['ar-EG', 'ar'] as const).map((locale) =>
          countMessage(key, count, locale),
        );
        expect(neutralArabic(`من ${egyptian} بس`, '')).toBe(`من ${standard} فقط`);
      }
  });

  it('knows a text with bold words where nothing can be bold', () => {
    const plain = (text: string) => text.replaceAll('**', '');
    const bold = Object.entries(MSA_CATALOG).filter(([english]) => english.includes('**'));
    expect(bold.length).toBeGreaterThan(0);
    for (const [english, standard] of bold)
      expect(neutralArabic('بناخد', plain(english))).toBe(plain(standard));
  });

  it('has no Egyptian left in its written texts', () => {
    const egyptian = new Set(
      'مش مفيش النهارده دلوقتي عشان اللي إزاي ده دي لسه كمان تقدر عايز بتاعك'.split(' '),
    );
    const words = Object.values(MSA_CATALOG).flatMap((text) => text.match(/[\p{L}\p{M}]+/gu) ?? []);
    expect(words.length).toBeGreaterThan(10_000);
    expect(words.filter((word) => egyptian.has(word))).toEqual([]);
    // «اللي» with no noun before it is «ما»: «الذي أتذكره» would be a man.
    expect(Object.values(MSA_CATALOG).filter((text) => /(?:^|[:،.] |«)الذي /.test(text))).toEqual([]);
  });
});
