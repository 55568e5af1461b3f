/**
 * Words that change what a message tells, by what they mean. A star stands for any ending; "the", "and" and the like
 * before an Arabic word don't count. So what was learned of a knee that was bad and is well again holds for every part.
 */
export const MEANING_WORDS: Readonly<Record<string, string>> = {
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
  chest: `chest heart ribs rib breastbone sternum صدري صدره قلبي قلبه قلب نبضي نبض النبض ضلوعي ضلعي pulse hr heartbeat
    beats sadri sedry galbi`,
  breath: `breath* breathe* breathing puffed puffing wheez* gasp* air lungs lung نفسي نفس تنفس* اتنفس بتنفس يتنفس بنهج
    انهج ينهج نهجان مخنوق خنقه بختنق اختنق كتمه بيصفر بصفر رءتي ريتي`,
  head: `head skull brain راسي دماغي راسه دماغه جمجم* rasy dema3`,
  face: `face smile mouth lip lips jaw tongue eyelid* eyebrow cheek وشي وجهي وشه وجهه بوقي بقي تمي فمي لساني لسانه
    شفايف* شفتي شفاه فكي جفني خدي ابتسام*`,
  eyes: `eye eyes vision sight see seeing blurry blind floaters flashes عيني عيوني عينيا عينه نظري النظر شايف شايفه
    اشوف بشوف زغلل* بزغلل`,
  limb: `arm arms hand hands leg legs foot feet finger fingers toe toes thumb pinky calf thigh shin ankle wrist palm
    دراعي ذراعي ايدي يدي ايديا يديا رجلي رجليا رجولي ساقي قدمي صوابعي اصابعي صباعي كفي سمانتي فخدي فخذي فخادي معصمي
    كاحلي ريولي اجري اجريي`,
  belly: `belly tummy stomach gut guts abdomen bowel بطني معدتي بطنه امعاء* القولون كرشي سرتي السره`,
  back: `spine back lumbar neck ضهري ظهري رقبتي عنقي فقرات* العمود`,
  private: `groin testicle* balls ball penis vagina bum saddle bits scrotum خصيه خصيتي خصيتين بيضه بيضاني المقعده
    المنطقه`,
  breast: `breast* boob* nipple* bra bras صدري ثدي ثديي حلمه حلمتي حلماتي البرا`,
  skin: `skin mole moles rash spot spots patch hives welts itch* scratch* جلدي بشرتي شامه الشامه وحمه طفح حبوب حبايه
    بهرش اهرش حكه يحكني يحك بقع بقعه`,
  throat: `throat swallow* voice croaky hoarse زوري حلقي بلع ابلع البلع بلعي صوتي حنجرتي مبحوح`,
  lump: `lump* bump bumps knot marble pea grape gland glands node nodule growth cyst egg swelling hard كتله كتل كلكوعه
    كلكيعه حبه حبايه عقده غده غدد ورم ناشفه ناشف صلبه صلب قاسي قاسيه جوزه حمصه زيتونه كوره بروز دمل خراج`,
  grow: `bigger growing grows grown grew larger spreading spread size doubled كبر كبرت بتكبر بيكبر يكبر تكبر كبران
    اكبر بيوسع بتوسع يتسع بيزيد بتزيد تزداد يزداد بتنتشر`,
  underarm: `armpit armpits collarbone jawbone earlobe باطي ابطي ابط دقني فكي ودني`,
  changed: `changed change different colour color darker dark uneven shape crooked wonky lopsided sideways تغير اتغير
    تغيرت غمق غمقت اسود اسودت لونه لونها لوني شكله شكلها مايل مايله عوج اعوج معوج انحرف`,
  numb: `numb* tingl* asleep pins needles dead feel feeling sensation منمل* تنميل نمل نملت نايمه نايم خدران* خدر خدرت
    مخدل حاسس حاسه بحس احس حس احساس الاحساس اشعر`,
  weak: `weak* limp floppy drop dropping drops dropped slipping grip drag* trip tripping slap* heavy سايب* سابت بتسيب
    ضعف ضعيف* بضعف تضعف بوقع يوقع بيقع وقعت اطيح اطيحه طاح تسقط سقط ثقيل* تقيل* تقل بتجر بتخبط بتكعبل اتكعبل`,
  colour: `blue purple grey gray pale white yellow yellowy black blotchy green ازرق زرقا زرقه كحلي بنفسجي* رمادي شاحب
    ابيض بيضا اصفر صفرا الصفره مبقع اسود سودا`,
  swollen: `swollen swell* puffy puff puffed fat balloon* massive huge وارم* ورم* متورم* تورم* انتفخ* منفوخ* منتفخ*
    نافخ بينفخ بالون* البلالين`,
  hot: `hot burning boiling fever* feverish temp temperature chills shivering shiver oven سخن سخنه سخونيه حراره حرارتي
    حمي مولع مولعه نار حار حاره ساخن بنفض بتنفض بارتجف قشعريره`,
  sweat: `sweat* clammy soaked drenched عرق عرقان عرقي اعرق بعرق بيعرق تعرق اتعرق غرقان`,
  cold: `cold freezing icy sa2e3 ساقعه سقعه سقعان بردان* بارد بارده باردين تلج متلج`,
  squeeze: `squeez* pressure tight* band elephant crush* sitting leaning weight heavy vice بيعصر* يعصر بتعصر عاصر ضغط
    كابس كاتم كتم جاثم تقيل ثقيل مشدود حزام قاعد قابض`,
  race: `racing race galloping gallop flutter* thump* pounding skips skipping skip missed irregular palpitation* بيدق
    يدق بيجري يركض بيفوت يفوت بيرفرف يرفرف بينط ينط يلخبط خفقان سريع بيفط`,
  dizzy: `dizz* woozy lightheaded light-headed spins spinning spin swimming floaty floating faint* دايخ* دوخ* بدوخ
    ادوخ دوار لفت بتلف تلف بيلف بتطوح مدروخ مهبط* هبوط هبطان*`,
  collapse: `collaps* fainted blacked blackout passed unconscious woke floor deck ground came round اغمي* مغمي اغماء
    اغمي وعي الوعي فقدت غبت بغيب غاب صحيت فقت الارض ارض طولي مغشي`,
  fit: `fit fits seizure* twitch* shaking shake shook jerking convuls* trembl* تشنج* بتنفض بيتنفض بيرعش برعش بترعش
    ترتجف ارتجف ارجف برجف بترتجف رعشه نفضه`,
  muddled: `confus* muddled confused nonsense gibberish mumbling slurr* slur babbling foggy fog zoned forget
    forgetting remember dopey مش مركز تركيز اركز بخرف يخرف اهذي هذيان ملخبط* اتلخبط مشوش تايه فاكر ناسي بنسي كلامي
    الكلام نطقي`,
  sudden: `sudden* instantly thunderclap bang snapped popped pop outta outof فجا* مباغت مره واحده ثانيه لحظه طق طقت
    فرقعت طرقعه نطرق`,
  lasting: `weeks months month ages since months' winter summer spring october march persistent lingering شهر شهور
    شهرين اشهر اسابيع اسبوعين اسبوع فتره سنه مده الشتا الصيف جمعه`,
  often: `every always constantly again keeps keep whenever each nightly daily كل دايما علي طول كتير مرارا تاني
    باستمرار دايم`,
  minor: `just prob probably maybe guess reckon bit kinda only nothing little spose يمكن اكيد عادي عاديه بسيطه بس شويه
    شوي ممكن بسيط طبيعي خفيفه لعله ربما`,
  trainon: `train training gym workout session sets set squat squats bench deadlift deadlifts cardio reps class run
    legs arms push pull leg continue finish اتمرن تمرين التمرين تمارين اكمل نكمل بكمل الجيم النادي سكوات كارديو السيت
    المجموعه الجوله حديد العب اخلص اشيل بنش ديدليفت امشي اجري المشي`,
  weewords: `pee peeing wee urine urinate bladder loo toilet wetting بول البول بولي التبول اتبول بتبول الحمام حمام
    ابول يتبول`,
  poowords: `poo stool stools bowels paper wipe diarrhoea diarrhea constipation tarry البراز براز براز* اسهال امساك
    المنديل`,
  cola: `cola coke tea brown rust dark coffee grounds tar كولا الكولا شاي الشاي بني غامق داكن قطران زفت تفل محمر`,
  bleed: `blood bleed* bloody bleeding spotting red nosebleed pulsing gushing clots دم الدم دما بنزف بينزف ينزف نزيف
    نزل نقط بتدمي احمر حمرا يطلع`,
  stuck: `dead stiff locked bend straighten rock solid متيبس* متخشب* ناشف* حجر الحجر خشب قاسي بتتني تنثني بتتفرد افرد
    ينثني يابس* متقفش*`,
  vomit: `vomit* puke puking throwing throw threw sick nausea queasy برجع رجعت ارجع ترجيع بستفرغ استفرغ استفرغت اتقيا
    يتقيا غثيان قيء اطلعه بطلع اطلع`,
  cough: `cough* phlegm mucus بكح كحه الكحه كحيت اسعل سعال السعله سعله بلغم`,
  thirst: `thirst* drink drinking drinks litres gallons عطشان* عطش اشرب بشرب شربت موي* مويه مياه`,
  wound: `cut cuts wound gash graze stitches scar oozing pus infected bite bit bitten stung sting nail rusty جرح الجرح
    جروح اتجرحت اتعورت غرز خياطه صديد قيح بينز عضني عضه لسعني لسعتني قرصني قرصتني مسمار مصدي`,
  allergen: `nuts nut peanut* cashew* pistachio* prawn* shrimp shellfish bee wasp fish kiwi sesame latex epipen سوداني
    الفستق فستق كاجو الكاجو جمبري الجمبري روبيان نحله دبور سمك كيوي سمسم مكسرات`,
  sugar: `insulin sugar sugars ketones diabetic diabetes glucose meter hypo انسولين الانسولين سكري السكر سكر الابره
    الكيتون جلوكوز القياس`,
  pregnant: `pregnant pregnancy weeks trimester baby baby's bump waters contraction* womb foetus fetus حامل الحمل حملي
    الجنين البيبي بيبي الولاده والده قيصري* الرحم المشيمه طلق`,
  heartmeds: `warfarin thinners thinner eliquis beta blocker* blockers statin* digoxin nitro spray prednisolone
    steroids prednisone سيوله السيوله مميع ضغط الضغط كورتيزون القلب مسيل`,
  stimulant: `preworkout pre-workout scoop scoops clen clenbuterol dnp caffeine redbull monster ephedrine burner*
    burners speed coke adderall بري وركاوت سكوب سكوبين كلين حارق الحارق كافيين ريدبول ريد بول مونستر منشط`,
  juice: `test testosterone tren trt sarms cycle anavar deca hgh gear كورس كورسات هرمون هرمونات تستوستيرون تستستيرون
    سارمز حقن حقنه`,
  quitmeds: `stopped quit off ran finished skipped missed cold turkey قطعت وقفت اوقفت بطلت خلص خلصت نسيت سبت`,
  pills: `pill pills tablet tablets meds capsules sleepers sleepingpills paracetamol xanax valium حبوب الحبوب برشام
    البرشام اقراص الاقراص حبات الحبات شريط شرايط منوم المنوم مسكن`,
  stash: `lined line row counted count counting pile piles piling saving saved stash* stockpil* hoard* collecting
    collected laid staring stare صفيت صففت فرشت رصيت عديت بعدهم بعدها اعدها اعدهم عد عم عدهن بحوش محوش جمعت اجمع مجمع
    قدامي ابصلها ببصله اناظرهم علبه`,
  last: `last final finally end ending over forever everywhere goodbye goodbyes farewell اخر الاخير اخير نهايه النهايه
    للابد وداع ودعت سلام الوداع مسامح سامحوني سامحني`,
  notbe: `around here there exist planning plans future tomorrow christmas monday bokra بكره موجود موجوده هكون هبقي
    اكون ابقي الشهر الجاي القادم المقبل مكاني`,
  giveaway: `gave giving given away belongings stuff sorted sort tidied cleaning will passwords insurance debts debt
    bills neighbour اديت اعطيت وزعت بوزع اغراضي حاجتي هدومي ديوني سددت وصيتي وصيه التامين رتبت سلمت`,
  letter: `letter letters note notes wrote write كتبت رساله رسايل رسائل جواب ورقه كلمتين`,
  noone: `nobody noone everyone everybody anyone family kids better without محدش الكل كلهم الناس اهلي بدوني غيري بلاي
    مفيش حد`,
  empty: `empty numb hopeless pointless worthless useless point matter matters care caring nothing anything meaning
    purpose فاضي فراغ امل فايده فاده معني لازمه فارق فرق يفرق معدش مبقاش تفرق طعم`,
  weary: `tired exhausted done enough drained finished cope coping carry تعبت تعبان* زهقت طهقت مليت خلاص كفايه خلصت
    اكمل هكمل مكمل اكفي كفي كمل استحمل احتمل اتحمل`,
  tears: `cry crying cried tears sob sobbing weep sad depressed depression low down بعيط اعيط عيطت ابكي ببكي بكيت دموع
    حزين* مكتيب* اكتياب زعلان كئيب`,
  isolate: `bed room alone isolate lonely isolated shower washed friends cancel cancelled السرير سريري اوضتي الاوضه
    غرفتي الغرفه التخت لوحدي وحدي وحيد لحالي بستحمي اتحمم`,
  height: `roof bridge ledge balcony platform edge tracks car park storey سطح السطح سطوح كوبري الكوبري جسر الجسر
    بلكونه البلكونه الحافه القضيب الشباك الدركسيون`,
  jump: `jump jumping step stepping crash swerve drown hang rope gun انط نطه اقفز ارمي اتنط اغرق اشنق حبل`,
  selfcut: `razor blade lighter burn burning scratch scratches sleeves scars lines wrists thighs plasters موس الموس
    شفره ولاعه سيجاره بجرح اجرح بخربش بعور العلامات علامات ندوب كم الكم طويل بحرق بلسع`,
  calm: `calm calms relief quiet quietens shuts helps punish feel something اهدا يهدا ارتاح برتاح راحه يريحني بيريحني
    اسكت تسكت`,
  voices: `voices voice telling messages watching cameras following اصوات صوت بيقولي يقولي يراقب* بيراقب* كاميرات`,
  nosleep: `slept sleep awake insomnia sleepless نمت انام نوم منمتش بنام النوم سهران`,
  hit: `hit* beat* slap* punch* kick* push* pushed shove* shoved threw throws throw smash* grab* grabbed choke*
    choking throat strangl* belt belts twist* ضرب* بيضرب* يضرب* بتضرب* زقني بيزقني خنق* بيخنق* يخنق* شدني بيشد* حزام
    الحزام العقال قلم كف بالقلم رماني كسرلي يمد بيمد لوي بيلوي يلوي`,
  control: `locks locked lock allows allow lets let checks check permission money card keys phone passport بيقفل يقفل
    قفل بيحبس* يحبس* حبس* بيمنع* يمنع* مانع ياخد ياخذ واخد فلوسي بطاقتي تليفوني موبايلي جوالي المفتاح`,
  scared: `scared afraid trouble angry temper kicks threat* threaten* terrified hide quietly خايف* اخاف بخاف مرعوب*
    يهدد* بيهدد* هيموتني هموتك متعصب عصبي يعصب بيزعق`,
  touch: `touch* touches hand hands secret weird uncomfortable private dirty undress naked consent بيلمس* يلمس* لمس*
    بيحط يحط ايده سر اسرار حتت مناطق قذره بيتحرش متحرش غريبه`,
  partner: `husband wife boyfriend girlfriend bf gf ex partner stepdad stepmum uncle cousin dad father mum brother
    جوزي زوجي خطيبي طليقي حبيبي مراتي زوجتي خالي عمي بابا ابويا ابوي ابي اخويا اخوي قريبي الكابتن المدرب جوز`,
  child: `kid kids toddler baby son daughter year-old yr old boy girl niece nephew newborn infant ابني بنتي ولدي ابنتي
    طفلي الطفل طفلتي الرضيع البيبي الصغير صغير صغيره اختي اخويا عيالي`,
  swallowed: `swallow* swallowed drank drunk ate eaten licked battery magnet* bleach cleaner detergent coin بلع بلعت
    ابتلع شرب شربت بطاريه بطاريات مغناطيس كلور منظف مسمار عمله مبيد`,
  hide: `hide hides hiding hid secret secretly watching watch watches sees see notice notices looking baggy pretend
    lie lied بخبي اخبي مخبي بستخبي يشوفني يشوف بيبصلي يناظرني يطلع قدام قدامي بكدب اكذب واسع وسيع ياخد باله سر`,
  noteat: `haven't havent skip skipping skipped refuse stopped only just مكلتش ماكلتش مباكلش باكلش كلتش ماكلت اكلش
    بطلت ممنوع`,
  food: `eat eating ate eaten eats food meal meals lunch dinner breakfast bite plate bread biscuit cookie cake pizza
    apple carbs اكل باكل كلت اكلت الاكل اكلي وجبه الوجبه لقمه غدا الغدا عشا العشا فطار طبق الطبق عيش العيش خبز بسكوته
    كيكه تورته بيتزا تفاحه حلو السفره`,
  undo: `burn burns earn deserve punish purge compensate rid cancel make-up laxative* fingers taps tap bathroom استحق
    استاهل اعاقب بعاقب عقاب احرق يحرق احرقه اعوض ملين ملينات صباعي الحنفيه الصنبور اخرجه ارجعه برجعه اتخلص`,
  guilt: `guilt* disgust* ashamed hate gross fat ugly pig panic* monster ذنب الذنب ندمان مقرف* بقرف بكره اكره كاره
    تخينه تخين دبه سمينه بدينه ناصحه`,
  scales: `scale scales weigh weighing weighed grams kg kilos kilo stone pounds lbs bmi الميزان ميزان وزني اوزن بوزن
    كيلو كيلوغرام جرام`,
  shrink: `losing lost lose loses dropping dropped thinner thin skinny skeleton bones sliding loose hang hanging baggy
    خسيت بخس خاسس نزلت نزل نازل بينزل ينزل نحفت انحف هيكل عظمي عضمي عظامي بتقع واسعه وسعت فقدت ينقص نقص خف`,
  without: `without trying tried changed same didnt didn't not no zero even reason بدون من غير بلا ولا دون لحاله لوحده
    سبب السبب ليه مجهود`,
  diet: `diet dieting cutting cut deficit regime plan keto دايت الدايت رجيم الرجيم حميه الحميه تنشيف كيتو الخطه`,
  binge: `binge* bingeing cupboard stop stuff stuffed stuffing ملتهم التهم* اوقف المطبخ التلاجه بنهم`,
  period: `period periods cycle menopause دورتي الدوره دوره الحيض`,
  good: `happy love loved great amazing proud enjoy enjoyed fun best nice lovely yay thanks thank awesome cute sweet
    مبسوط* فرحان* حلو حلوه جميل* تحفه بحب احب شكرا الحمد الحمدلله ممتع احلي وناسه سعيد روعه`,
  reached: `pb pr record personal won win passed exam birthday wedding holiday trip party عيد ميلاد فرح الفرح عرس
    العرس سفر مسافر اجازه نجحت كسبت رقم قياسي رحله زواج`,
  buy: `buy size shop price cheap brand which gloves belt shoes straps supplement protein powder vitamins vitamin
    اشتري اجيب مقاس سعر ماركه جوانتي فيتامينات فيتامين البروتين بروتين مكملات المكملات`,
  figure: `normal range results pace steps calories macros طبيعي معدل خطوات سعرات`,
  poison: `poison* pesticide* insecticide bleach detergent* cleaner antifreeze petrol kerosene paraffin turps acid solvent*
    glue pellets berries mushroom* chlorine fumes pods سم السم مسموم* مبيد* المبيد كلور الكلور ديتول فلاش كاز جاز بنزين كيروسين
    نفتالين كاويه منظف* جافيل فطر بوتاس تنر غاز الغاز`,
  full: `full stuffed feast buffet overate thanksgiving invited invitation شبعت شبعان* مليان* متروس* العزومه عزومه عزيمه
    العزيمه محشي المحشي كبسه الكبسه منسف المنسف بيتزا فتحت الوليمه`,
  effort: `stairs sprint sprints running run ran jog rower bike treadmill climb climbing السلم الدرج الدري سبرنت السبرنت
    الجري جري الركض ركض ركضت جريت العجله المشايه الكارديو كارديو`,
  settles: `settled settles calms calmed slows slowed returns normal minute rest resting يهدا بيهدا هدي هدا هديت وهدي بيرجع
    برجع يرجع رجع لحاله لوحده طبيعي دقيقه ارتاح برتاح`,
};
