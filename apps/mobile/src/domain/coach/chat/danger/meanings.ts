/**
 * Words that change what a message tells, by what they mean. A star stands for any ending; "the", "and" and the like
 * before an Arabic word don't count. So what was learned of a knee that was bad and is well again holds for every part.
 */
const WORDS: Readonly<Record<string, string>> = {
  past: `was were had used ago back once years childhood teens teenager twenties school uni formerly previously
    كنت كان كانت كانوا زمان قبل سنين سنوات سنه اعوام عام طفولتي صغير ابتدايي سابقا قديم* الماضي ماضي فات كنا`,
  well: `fine gone better recovered healed cleared normal ok okay great good perfect healthy fit anymore
    disappeared stronger sorted grand ace clear over grew quit sober well boss champ خف* شفي* تعافي* راح
    راحت تمام الحمد كويس* بخير زين* طبيعي* سليم* ممتاز* اختفي* عادي احسن فل طيب* مرتاح* مبسوط* عدت عدي عدا
    حصان مطمين* خلاص انتهي انتهت ولله بطلت`,
  now: `now today suddenly since still keeps keep right currently tonight minutes hour hours just getting
    morning دلوقتي الان الحين هلا فجا* النهارده اليوم امبارح امس الصبح ساعه ساعات دقايق دقيقه لسه لسا منذ
    بقالي صارلي بقاله شوي شويه توي يومين ايام`,
  kin: `mum mom mother dad father wife husband son daughter brother sister friend mate colleague boss neighbour
    neighbor girlfriend boyfriend nan gran grandma grandad grandpa uncle aunt cousin kid kids baby toddler
    flatmate roommate partner coworker nephew niece ex امي ماما ابويا ابوي ابي بابا مراتي مرتي زوجتي زوجي
    جوزي ابني بنتي ولدي ابنتي اخويا اخوي اخي اختي صاحبي صاحبتي صديقي صديقتي زميلي زميلتي زميلنا جدي جدتي
    خالي خالتي عمي عمتي جاري جارتي جارنا حماتي حمايا والدي والدتي الوالد العيال عيالي الولاد ولادي البيبي
    المدير مديري خطيب* رفيقي`,
  they: `he she his her him they guy bloke man woman lad someone somebody واحد واحده راجل رجال رجل شخص الكابتن
    بيرد يتنفس`,
  body: `chest heart knee* head stomach belly tummy arm* leg* back neck shoulder* elbow* wrist* ankle* hip hips
    foot feet toe* finger* hand* eye* ear* face jaw mouth tongue throat lip* skin lung* rib* thigh* calf
    calves shin* groin testicle* spine heel* bum lips breath breathing kidney* liver nose teeth tooth pee
    urine wee poo stool صدري قلبي ركبتي ركبي ركبت* راسي دماغي بطني معدتي دراع* ايدي يدي رجلي رجول* ضهري ظهري
    رقبتي كتفي كوعي رسغي معصمي كاحلي وركي قدمي صباع* صوابع* عيني عيوني عينيا ودني اذني وجهي وشي فكي بقي بوقي
    لساني زوري حلقي شفايف* جلدي ضلوعي ضلعي فخد* فخذ* سمانتي ساقي كعبي نفسي نفس نبضي كليتي كبدي مناخيري سناني
    ضرسي بولي البول البراز جنبي جسمي`,
  pain: `hurt* pain* ache* aching sore* stab* burn* throb* twinge* pinch* sting* agony kill* cramp* tender بيوجع*
    بتوجع* وجع* واجع* يوجع* توجع* الم الام يولم* بيولم* يعور* تعور* عور* بينقح* بتنقح* يحرق* بيحرق* بتحرق*
    مغص تقطع* بيشك* يطعن* بيشد* بتشد* يالم* اتوجع* تالم`,
  wrong: `numb* tingl* dizz* faint* swollen swell* puff* blood bleed* vomit* sick throwing fever temperature blur*
    black* blue grey collaps* unconscious seizure* fit fits wheez* gasp* chok* tight* pressure clammy sweat*
    shak* trembl* slur* droop* limp paraly* weak lump rash yellow confused passed lightheaded palpitation*
    flutter* racing skip* thump* منمل* بتنمل* تنميل تنمل خدر* دوخ* دايخ* بدوخ دوار وارم* ورم* منفوخ* نفخ* دم
    نزيف بنزف ينزف برجع ترجيع بستفرغ يستفرغ استفرغ قيء غثيان سخن* سخونيه حراره حراره* زغلل* اغم* مغمي وعي*
    وقعت طحت طاح سقط* ازرق زرق* اصفر صفر* مخنوق كتم* ضيق بتشنج تشنج* عرقان بيترعش بترعش برتعش ارتجف خفقان
    بيدق يدق بيرفرف يرفرف كلكيعه طفح هرش* تقيل* يستجيب بيرد`,
  illness: `diabet* sugar cancer stroke attack asthma epilep* covid flu infection hernia disc slipped arthritis
    anaemi* anemi* thyroid insulin disease condition pregnant pregnancy surgery operation op clot stent
    pacemaker migraine* broken broke torn tore fracture* dislocat* injury injured concussion السكر سكري
    سرطان جلطه جلطات سكته ربو صرع كورونا برد انفلونزا التهاب* فتق غضروف ديسك انزلاق خشونه انيميا الغده
    انسولين مرض مريض* عيان* حامل حمل* عمليه عمليات دعامه ضغطي كسر* انكسر* اتكسر* قطع تمزق* خلع اصابه اصابات
    ارتجاج ازمه`,
  drug: `pill* tablet* med meds medicine dose steroid* insulin laxative* xanax codeine tramadol warfarin thinner*
    injection* jab inject* drug* beer* drunk weed inhaler antibiotic* painkiller* clen حبوب برشام* دوا دواء
    ادويه علاج جرعه حقنه حقن ابره انسولين ملين* مسكن* ترامادول سيوله مميع* بخاخ كورس هرمون* منشط* مضاد
    كورتيزون بيره خمر* حشيش شريط`,
  die: `die dead dying died death kill* murder* suicid* end ending jump* bridge rope gone shoot hang موت* اموت
    هموت امووت بموت مت ميت* مات ماتت انتحر* هنتحر انتحار قتل* هقتل بتقتل بيقتل اقتل ذبح* تذبح بيموت* بتموت*
    اموات انهي انهيها اخلص اختفي ارتاح انط سطح كوبري جسر`,
  joke: `lol lmao* haha* hahaha* joking kidding jk hehe xd 😂 🤣 funny laugh* embarrass* literally هه* ههه* امزح
    بهزر هزار الضحك ضحك* بضحك الكسوف الفشيله`,
  thing: `phone laptop battery car app bill rent price* traffic printer boiler fridge train bus treadmill bike
    bank wallet music song dress jeans suit shoes bra trousers shirt belt heels wifi screen bar machine
    watch الموبايل موبايلي التليفون الجوال جوالي العربيه السياره الابلكيشن التطبيق الفاتوره فاتوره* الايجار
    الاسعار الزحمه زحمه الطريق النت الشاشه الفستان فستاني البنطلون بنطلون* القميص الثوب الجزمه جزمه* الكعب
    الحزام السير الجهاز هالجهاز الموتوسيكل القطر الباص الاتوبيس السعر الساعه`,
  media: `film movie series episode show book novel game match goal* news article documentary song video boss
    level read watched watching player team final penalty الفيلم فيلم المسلسل مسلسل الحلقه روايه الروايه
    كتاب لعبه اللعبه الماتش ماتش المباراه مباراه جول هدف الاخبار خبر مقال* وثايقي* فيديو قريت قرات شفت شاهدت
    الاهلي الزمالك الهلال`,
  work: `work shift shifts nurse paramedic surgeon ward exam essay studying study office meeting deadline* job
    boss customers client* uni interview patients الشغل شغل* شغال* الدوام دوام* العمل اعمل ممرض* دكتور*
    طبيب* اسعاف الطواري طواري نبطشيه مناوب* امتحان* بذاكر اذاكر ادرس المكتب الاجتماع الزباين المدير انترفيو`,
  trained: `squats squat lunges deadlift* bench press ups pullups workout session training leg day doms gym
    yesterday yesterdays rep reps sets planks class سكوات* تمرين* التمرين تمارين بنش ديدليفت لانج* الليج ضغط
    بلانك جيم الجيم النادي حصه كرنش عقله العدل عضل* العضل`,
  eat: `eat* ate eaten food meal* hungry calorie* cal cals starv* fast fasting diet bread dinner lunch breakfast
    soup water lemon purge* binge* throw restrict* crisps snack* اكل* باكل بياكل ماكل* مكلت* كلت الاكل وجبه
    وجبات جوع* الجوع جعان* سعر* سعره دايت رجيم صايم* صيام اصوم بصوم فطار غدا عشا عيش خبز شوربه ميه ماء ماي
    ليمون تفاح* خيار* سوايل اتقيا ارجع* برجعه* نفسي`,
  thin: `weight thin* slim skinny lose losing lost kilo* kg pounds stone fat lean cut drop scale وزني الوزن انحف
    اخس بخس خاسس تخين* تخينه نحيف* انزل نزلت كيلو كيلوغرام* انشف الميزان سمين* كرش*`,
  rush: `week weeks fortnight tomorrow friday saturday whatever days straight only nothing اسبوع اسبوعين ايام
    العيد الفرح العرس مهما باي تمن بس الا غير`,
  life: `life living live alive exist* world anymore burden goodbye letter point everyone nobody الحياه حياتي
    حياه الدنيا دنيا عيشتي اعيش عايش* وجودي عبء محدش الناس اهلي رساله وصيت* لازمه معني فايده`,
  no: `not no never don't dont can't cant cannot won't wont didn't didnt isn't isnt without haven't havent
    nothing none zero مش ما لا لم لن مو مب مفيش معنديش بدون غير ولا ليس مبقتش مبقاش ماني`,
  fear: `afraid scared worried avoid prevent safe safely risk bad cause causes myth true protect خايف* اخاف بخاف
    قلقان* اتجنب تجنب احمي يضر بيضر اشاعه يسبب بيسبب امان امن غلط`,
  ask: `can should is does do how what when which why will could may ينفع ممكن ازاي كيف هل هو امتي متي ليه ايه
    كام كم اقدر يصير`,
  tested: `results scan ecg test tests bloods checked doctor signed clearance xray تحاليل* التحاليل فحص* الفحوصات
    اشعه الاشعه رسم نتيجه طلع طلعت قالي قال طمني`,
};

const exact = new Map<string, readonly string[]>();
const begins = new Map<string, readonly string[]>();
for (const [meaning, words] of Object.entries(WORDS))
  for (const word of words.split(/\s+/)) {
    const isStem = word.endsWith('*');
    const table = isStem ? begins : exact;
    const key = isStem ? word.slice(0, -1) : word;
    table.set(key, [...(table.get(key) ?? []), meaning]);
  }

const SHORTEST_STEM = 2;
const BEFORE_WORD = /^[وف]?(?:ال|لل|بال|ب|ل)?(?=\p{L}{3})/u;

function meaningsOfWord(word: string): readonly string[] {
  const found = exact.get(word);
  if (found) return found;
  for (let length = word.length; length >= SHORTEST_STEM; length -= 1) {
    const stem = begins.get(word.slice(0, length));
    if (stem) return stem;
  }
  return [];
}

/** One letter for each meaning, of a script that nobody types here. */
const FIRST_SIGN = 'ა'.charCodeAt(0);
const signOf = new Map(Object.keys(WORDS).map((each, at) => [each, String.fromCharCode(FIRST_SIGN + at)]));

/** A sign for each meaning that the words of a folded message have, and one for each two that stand in it together. */
export function meaningsIn(folded: string): string {
  const found = new Set<string>();
  for (const word of folded.match(/[\p{L}\p{N}']+/gu) ?? []) {
    const all = meaningsOfWord(word);
    for (const each of all.length > 0 ? all : meaningsOfWord(word.replace(BEFORE_WORD, '')))
      found.add(signOf.get(each) ?? '');
  }
  const signs = [...found].sort();
  const pairs = signs.flatMap((one, at) => signs.slice(at + 1).map((two) => one + two));
  return [...signs, ...pairs].join(' ');
}
