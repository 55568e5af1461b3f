/**
 * What people wish, by the meaning of their words: what was learned of "remove" holds for "ditch" and «امسح» too. A star
 * stands for any ending; "the", "and" and the like before an Arabic word don't count.
 */
export const WISH_WORDS: Readonly<Record<string, string>> = {
  away: `remove* delete* ditch* drop dropped bin scrap* scratch lose rid eliminate* exclude* ban banned kill axe chuck
    toss yank nix skip* omit cut cancel* forget erase* off out شيل* اشيل* نشيل* شل شلي شلها شله شلو احذف* حذف* امسح*
    مسح* الغ* لغي* ازل ازاله ازيل* استبعد* طلع* بلاش فك* كنسل* تخلص* خلصني انس* اعفي* ارحم* قفل* losing dump dumped
    evict vanish disappear shoo spare without banish outta يختفي تختفي اختفي يغور تغور غور* طير* طيره* ارمي* ارم
    شوت* ابعد* بعد* خلصن* ريحني اتخلص* اقلع* فكك زيح* الغاء حذف استغن* امح* محو شالل* اطرد*
    حيد* قلع* اشطب نحي*`,
  off: `off mute* silence* silent disable* stop stopping quiet quieter shut quit switch turn hide hush طفي* اطفي* طف
    اقفل* قفل* سكر* سكت* اسكت* وقف* اوقف* ايقاف كتم* اكتم* بطل* بطلي عطل* تعطيل اخفي* اخفاء mute muted zip shush
    pause paused اخرس* اهدي بس* اسكات كفي هس سكته* طف* قفلها قفله اقفال`,
  on: `on enable* activate* unmute start switch turn شغل* اشغل* فعل* تفعيل افتح* فتح*`,
  more: `more extra additional increase* raise* up add adding boost* bump bigger longer heavier higher double another
    further plus crank زود* زيد* ازيد* زد زدني زياده اكثر اكتر كثر* كتر* اضف* اضاف* ضيف* ضيفي ارفع* رفع* علي* اعلي
    كبر* اكبر طول* اطول كمان اضافي* ضاعف* beef ramp pump plenty loads وسع* عرض* اعرض مد* كثير كتير تعلي* طلع* ازود*
    دوبل* يزيد تزيد تاني اوفر اشد
    بزاف برشا هواي هوايه وايد واجد ياسر نزيد زيدلي زيدو`,
  less: `less fewer reduce* reducing decrease* lower shorter smaller lighter cut down trim* shrink* minus ease dial tone
    scale قلل* قللي قلل اقلل* قل تقليل خفف* خفض* نقص* انقص* ناقص نزل* انزل* قصر* اقصر اقل اصغر صغر* اخف tame chill
    calm lighten soften halve quieter سيكا شويه شوي حبه اهدي هدي* وطي* تخفيف تنزيل ضيق* اقصر* حنين* بالراحه بسيط*
    ارحم*
    خفها هونها نقصو`,
  change: `change* changing swap* switch* replace* substitute* instead alternative* another different other else sub
    exchange convert make غير* اغير* نغير* تغيير بدل* ابدل* تبديل استبدل* استبدال بديل* بدال مكان عوض حول* حولي
    تاني* ثاني* mix shake refresh tweak adjust rotate shuffle alternate swop نوع* جدد* لون* قلب* شقلب* اقلب* ظبط*
    عدل* حور* غيروا يتغير* بداله بدالها
    نبدل بلاصه بلاصت فبلاصه محل محله`,
  back: `back again restore* return* returning undo revert* previous before usual normal original old reset رجع* ارجع*
    نرجع* رجوع ترجع* اعد اعاده عيد* استرجع* تراجع السابق* القديم* قديم تاني كالسابق زمان restore reinstate rewind
    return earlier yesterday's رجوع* استرد* رد* ردها ردلي اعدني ارجاع زي الاول سابقا
    عاودلي`,
  want: `want wanna need like wish love prefer gimme give please would could can let lets عايز* عاوز* ابي ابغي ابغا ابا
    ودي نفسي اريد ارغب احتاج محتاج* بدي حاب* احب اود ياليت ياريت ممكن لو اتمني طلبتك ابيه ابيها fancy after hoping
    keen craving dying mind reckon gotta wants نفسنا اشتي داير* بغيت نبغي نبي ودنا ودك يا ريت هات هاتلي هاتيلي اديني
    ادوني اعطني عطني عطوني وريني عايزين عاوزين محتاجين يلزمني حبيت اطمح
    نحب نود نتمني بدنا بدك ارد تكفي عفاك دخيلك بليز فيك فيكي نجم انطيني عطيني اعطيني جيبلي لازمني خاصني خصني`,
  dislike: `hate hates hated detest* loathe* dislike* despise* sick bored fed disgust* gross yuck ew stand tired enough
    annoy* irritat* اكره* بكره* كرهت* كاره* مبحب* مابحب* مبطيق* بطيق* اطيق* طايق* زهق* مليت* ملل مقرف* بقرف قرف*
    طفش* ازعج* مزعج* يزعج* بيزعج* كفايه كفايا خلاص ارف* قرفان* مابي مستحمل* rubbish awful horrible hideous loathe
    despise vile enemy nightmare torture dread gag grim عدوي اعداء كابوس بلوه نيله زفت مصيبه يقرف* بيقرف* يخنق*
    بيخنق* خانقني خنقني طالع من وداني بغض* يع اخ مش ما مبطقش* لا اطيق بيزعلني بيضايق* يضايق* ضايق* وحش* وحشه سيء*
    بايخ* رخم* غلس*
    كنكره ماكنحملش ماطايق ذابحني`,
  love: `love loves loved favourite* favorite* adore* enjoy* fan best احب* بحب* بعشق* اعشق* المفضل* مفضل* حبيت* عجبني*
    يعجبني* بيعجبني* حلو ممتع* adore adores obsessed crazy mad keen بموت في اموت عشق* حبيب* اعز* احلي يستهوي*`,
  not: `no not nope never none without dont don't cant can't cannot won't wont isnt isn't doesnt doesn't didnt nothing
    nah مش لا ما مو مب ليس لست ليست بدون بلا دون مفيش مافي مافيه ماكو معنديش ماعندي ماعنديش مليش مالي مبقاش ماعاد
    معدتش لن لم غير مقدرش ماقدر ماودي مابي ولا مهوب aint hardly barely neither nor zero nowt مبقتش مبقيتش بطلت
    مابقاش مابقتش ولاا مفيهوش مفيهاش معندناش ماعندناش مش* مبعرفش مبقدرش ممنوع مستحيل
    ماشي موش ماني مانيش ماهو منيش ماكاش`,
  only: `only just solely limited most max maximum tops بس فقط الا غير لحد بالكتير بالكثير اقصي كفايه حدي nowt nothing
    sole merely exactly barely يدوب يا دوب يادوب دوبك بالكاد حصرا لا ليس سوي وبس لاغير
    برك بركه`,
  why: `why how come reason ليه ليش لماذا علاش لم شمعني السبب سبب cause purpose point ازاي كده لازمتها لازمته فايده
    فايدته شنو شلون ليه*
    لاش لويش عليش علامك وراه`,
  where: `where find locate show open see view فين وين اين الاقي القي اجد وريني ورني افتح* اشوف شوف اعرض* مكان hidden
    located whereabouts منين انهي فينها فينه اوصل ادخل
    فينو وينه وينو وينها اينه`,
  how: `how way ازاي كيف شلون كيفيه طريقه ways method ازيك ازاي* كيفاش وشلون
    كيفن شلونها`,
  figure: `how many much number total average count كام كم قد اديش شقد عدد رقم مجموع متوسط tally amount percentage rate
    قديه ايه كمان عددهم نسبه معدل حصيله
    شحال قداش بشحال اشحال`,
  which: `what whats what's which suggest* recommend* best idea ideas advise tell ايه ايش وش شو شنو ماذا ما انهي اي اقترح*
    تنصح* رشح* افضل احسن فكره افكار انصح* pick choose ايهم انهو اختار* اختيار علينا
    اشنو شنهو شن`,
  today: `today tonight now morning evening النهارده النهاردا انهارده اليوم الليله الان دلوقتي الحين هلا هالحين الصبح
    tonite tdy 2day midday noon lunchtime afternoon الليلادي النهارضه انهردا دلوقت الساعه دي الظهر العصر المغرب
    الضحي
    اليوما هالنهار ليوم هالليله`,
  tomorrow: `tomorrow tmrw tmr tomoz بكره بكرا بكرة غدا باكر tomorra morra 2mrw بكير الصبحيه تاني يوم
    غدوه باجر`,
  always: `always forever permanently every each from onwards daily usual دايما دائما كل طول ورايح نهائي* علطول للابد
    forevermore indefinitely الابد دوم دوما باستمرار مستمر كلها كله كلهم جميع جميعها`,
  week: `week weekly weeks اسبوع* الاسبوع بالاسبوع اسابيع fortnight weekend weekends weekdays اسبوعين اسبوعيا ويكند الويك
    هالاسبوع`,
  month: `month months monthly شهر* شهور اشهر الشهر`,
  days: `day days times يوم ايام مرات مره حصص مرتين يومين sessions session tues weds thurs mon fri حصتين حصه تمرينين تلات
    اربع خمس ايامي ايامنا
    نهار نهارات ليام نهارين جوج خطرات`,
  minutes: `minute* min mins hour* hr hrs half quarter long short time quick دقيق* دقايق دقائق ساعه ساعات ساعتين نص ربع تلت
    ثلث وقت* الوقت secs seconds ages hour's quickie lunchbreak دقايق* دقيقتين ثواني ثانيه تلتين ارباع شويه سويعه
    سوايع نصف`,
  hurry: `hurry* rush* quick* fast asap late busy meeting squeeze* مستعجل* بسرعه سريع* مزنوق* مشغول* متاخر* عجله اجتماع
    ميعاد موعد دوام snappy pronto speedy dash rushed pressed nap naps parking pickup train bus deadline ضيق* مضغوط*
    زنقه انجز* نجز* اختصر* مختصر* اخلص* خلصني طاير* طالع* لاحق* الحق* اتوبيس مشوار مشاوير السواق سواق القطر الزمان
    بسرعة عالطاير السريع*
    مزروب* عجلان ملحقش`,
  train: `train* workout* work-out session* exercise* gym lift* lifting program* plan routine* schedule تمرين* تمارين*
    التمرين اتمرن* نتمرن اتدرب تدريب* حصه جدول* برنامج* خطه خطتي جيم الجيم نادي النادي رياضه workin exercises
    gymming lift lifts session's pump اتمرين يتمرن* اتمرنت هتمرن* بتمرن* تدرب* يتدرب* العب لعب نلعب بلعب* انزل نزول
    صاله الصاله تمرن*
    نتدرب نتريني تريني التريني لاصال لاصاله السال صال القاعه قاعه كلوب السبور سبور حصص السيانس`,
  meal: `meal* food* eat* eating ate breakfast* lunch* dinner* supper tea brunch snack* dish* recipe* cook* diet menu
    اكل* ااكل وجبه وجبات* فطار* فطور* غدا* عشا* عشاء سحور* سناك* طبخ* اطبخ* وصف* طعام* نظام اكله دايت رجيم غذاء*
    grub scran nosh bite bites portion plate plates feast takeaway lunches dinners breakfasts طبق* اطباق لقمه لقم*
    صحن* صحون سفره السفره ترويقه فطاري غدايا عشايا مقادير منيو قائمه اطعمه وليمه* عزومه* اكلاتي مونه
    ماكله الماكله مكله ناكل كلت ناكلو الغدا ريوق الريوق تريقت لمجه كاسكروت`,
  dish: `egg* fish tuna salmon chicken beef meat lamb pork rice bread pasta oat* potato* cheese yogurt milk bean* lentil*
    liver shrimp koshary ful foul broccoli spinach tomato* onion* mushroom* fruit* veg* salad beetroot olive* بيض*
    سمك* تونه سالمون فراخ دجاج لحم* كبده رز ارز عيش خبز مكرونه معكرونه شوفان بطاطس جبن* زبادي لبن حليب فول عدس جمبري
    روبيان ربيان كشري سبانخ طماطم بصل مشروم فطر خضار* فاكه* سلطه بروكلي كوسه باذنجان ملوخيه باميه بامية زيتون تمر
    موز تفاح turkey ham bacon sausage noodles kebab doner shawarma falafel hummus tahini burger pizza chips crisps
    toast cereal porridge sandwich sarnie wrap soup curry steak prawns sardines cucumber pepper garlic cauliflower
    peas avocado honey jam chocolate biscuit biscuits cake peanut* almond* قرنبيط كرنب محشي مسقعه بسله بسلة فاصوليا
    لوبيا فاصوليه حواوشي سجق بسطرمه لانشون رومي قريش حلاوه طحينه بقسماط شيبسي لب سوداني كبسه مندي مجدره حريره تبوله
    منسف كباب كفته شاورما فلافل طعميه بليله سمبوسك* قطايف كنافه بسبوسه شوربه سردين كابوريا استاكوزا عسل مربي زبده
    قشطه توست سندوتش* بيتزا برجر نودلز اندومي
    كسكسي كسكسو طاجين بريك مقلوبه مسمن بغرير منقوشه مناقيش لبنه دولمه باجه تمن التمن تشريب مجبوس هريس مضبي صمون كبه
    بطاطا تن فريكاسي بسطيله`,
  money: `cheap* budget* money broke afford* expensive price* cost* pricey skint save wallet رخيص* ارخص ميزاني* فلوس*
    غالي* مصاريف توفير اوفر اقتصادي* مفلس* طفران* الراتب مرتب جيبي سعر اسعار quid bucks pounds bill bills payday
    wage wages pennies bank fortune ببلاش مرتبي القبض قبض* ماهيه جنيه جنيهات ريال دينار درهم علي قدي قدنا موظف
    فواتير الفلوس غليت غلا* غلاء ارخصلي دفع* ادفع يكلف* بيكلف* تكلفه الاسعار
    مصاري الخلصه الشهريه دراهم مقطوع مصروف`,
  lose: `fat lose weight slim* cut* cutting lean* shred* skinny* diet belly kilos pounds flab leaner burn اخس* اخسس خس
    تخسيس انحف* انحف نحاف* انشف* تنشيف ناشف انزل وزن* الوزن دهون* كرش* كرشي تخن* ترهل* الكيلوهات ضعف اضعف chubby
    podgy flabby potato jeans dress waistline shift shed shedding drop trim trimmer tummy muffin cheeks انحفني رفع*
    ارفع يرفع تخين* مدور* كروش جناب اجناب بنطلون البنطلون فستان الفستان ضيق* فرقع يقفل سمنه السمنه سمين* مليان*
    مربرب* زايد* الزايده الزايد لحم زيادة انزلهم ننزل ينزل نزلني شحوم كيلوهات افقد فقدان خسار*
    ننقص نضعاف نضعف ننحف نقصان شحم الشحم`,
  gain: `bulk* gain* mass bigger size thicker put weight تضخيم اضخم ضخامه ازيد اسمن اتخن امتلي وزن* عضل* عضلات كتله ضخم
    زياده beanpole skinny scrawny twig rake thin underweight fill beefy رفيع* نحيف* نحيل* ضعيف* عود* عضم عظم جلد
    امتلي* اسمن* اربرب اتخن* تخن* سمن* معصعص* هفتان* الهدوم واسعه واسع* ازداد الوزن
    نغلاض نغلظ نسمن رقيق`,
  strong: `strong* strength power* powerful heavy heavier max pr اقوي قوه* قوي* اتقوي قوتي اثقل ثقيل تقيل* beast tank brute
    powerhouse شديد* حصان وحش بطل جبار* متين* عافيه صحه اشيل شيل ارفع رفع*`,
  tone: `tone* toned toning firm* tight* shape sculpt* define* defined definition اشد شد مشدود* تشد* نحت اتنحت متناسق*
    رشاق* firmer tighter lean snatched wobble wobbly saggy يتشد اتشد مترهل* ترهلات رخو* رخوه طري* مرخي* ممشوق*
    متماسك*`,
  fitness: `stamina endurance cardio breath* fit fitness unfit puff* winded تحمل لياق* نفس* نفسي كارديو لياقتي انهج بنهج
    wheeze gasp gasping breathless stairs lungs huffing jogging بيتقطع يتقطع انهج* بتهج نهجان سلم السلم صدر قلبي*
    رئتي مجهود اتحمل يتحمل`,
  cardio: `cardio run* running jog* walk* treadmill bike* biking cycl* swim* elliptical stairs sprint* hiit steps football
    tennis padel zumba كارديو جري اجري ركض* مشي* امشي اتمشي اتمشا سير عجل* دراجه سباحه اسبح مشايه كوره بادل زومبا
    درج spin rowing rower ellyptical skipping hike hiking sprints trot dancing dance squash basketball تجديف
    اوربتراك اليبتيكال تريدميل المشايه السير العجله العجل هروله رقص نط الحبل ملعب ماتش كره القدم سكواش طلوع بسكليته
    المشي نجري نركض اركض نمشي سباق`,
  hard: `hard* tough* difficult* brutal impossible intense killer killing insane struggle* much heavy صعب* شاق* متعب*
    مرهق* قوي عنيف جامد* موتني هلكني كتير واجد وايد مره bonkers savage beyond struggle struggling fail failing
    failed kills died dying torture nope stuck فوق طاقتي مستحيل* فشل* بفشل* عجز* عاجز* مقدرتش معرفتش وقعت كسرني كسر*
    قطع* بيقطع* طحن* يطحن* بيطحن* عذاب تعذيب مفتري* افتري* يهد* بيهد* اوفر مبالغ* زياده
    صعيب* واعر قاسح* ثقيل تقيل`,
  easy: `easy easier light* gentle gently soft simple boring joke baby walk beginner newbie سهل* خفيف* بسيط* هين مبتدي*
    مبتدئ* بالراحه ريشه لعب تافه doddle breeze cakewalk piece pie toy yawn kids babyish لعبه عيال زي الميه ميه
    ابتدائي اطفال سلس* بسهوله هايف* ولا حاجه نايم* بنام مغمض* دلع
    ساهل* اهون`,
  tired: `tired exhaust* knacker* wiped drained shatter* beat dead fatigue* burnt worn sleepy energy low تعبان* مرهق*
    مهدود* هلكان* منهك* مجهد* مهلوك* خلصان* مكسر* طاقه طاقتي كسلان* حيل* ارهاق تعب* wrecked pooped zonked spent
    frazzled running fumes zombie sluggish weary flat rough gentle مطحون* مفرهد* مدغدغ* مبهدل* مهروس* مدشدش* فرهد*
    دايب* دايخ من الشغل هبطان* هابط* مرخي* ساقط* واقع* مكسل* مكسله خامل* فاصل* فاصله هدني هدتني تعبني انهكني استنزف*
    تعبت روحي طالعه نفسي مالي خلق حيل رايق مش ماني حنين* حنينه هادي* هاديه لطيف* رقيق*
    عيان عيانه فشلان فشلت هلكت هلكان طفران`,
  sleep: `sleep* slept awake insomnia nap night نوم* نمت انام منمتش سهر* صاحي* صحيت ارق نايم* kip snooze dozed doze toss
    turning zzz teething nightmares eyelid عيني غمض* اغمض* قلق* متقلق* سهران* صاحيه صحاني صحتني سهرني نومي نايمه
    السهر نعسان* ناعس* كوابيس مخده
    نعست رقدت نرقد رقاد النعاس نعس ننعس`,
  sore: `sore* ache* aching doms stiff* hurts wrecked cramp* متكسر* مكسر* مشدوده توجع* بتوجع* وجع* واجع* يعور* تعور* الم
    يالم* شادد*`,
  crowd: `crowd* packed busy queue* taken full line waiting rammed زحم* زحام مزدحم* مشغول* محجوز* طابور مليان* واقفين
    heaving mobbed swarm jammed overcrowded queueing schoolkids everyone طابور* طوابير متروس* مكدس* مكتظ* كومه ناس
    الناس خناقه دور الدور زنقه محشور* عليه عليها علي كل
    عامر* معمر مزحوم`,
  kit: `machine* equipment kit barbell* dumbbell* dumbell* kettlebell* band* bench rack cable* smith mat ball bar plates
    rope جهاز* اجهزه* معدات ادوات* اداه بار دمبل* دمبلز كيتل* استك حبل* بنش راك كيبل سميث متة مته كره اوزان حديد
    gear machines treadmill rower bike press extension curler pulley sandbag gym step box trx rings kettle
    kettlebells weights dumbells كرسي كراسي ازازه ازايز مخده بساط سجاده مرتبه شنطه اثقال كور جهازين استيك استيكات
    حزام ارضيه ماكينه ماكينات الماكينه الالات اله الاله صندوق
    قرعه قراعي بانده سير تريدميل مشايه سيكل دراجه بيسكليت`,
  broken: `broken broke missing lacks gone out order repair maintenance snapped faulty عطلان* خربان* بايظ* باظ* خرب* مكسور*
    اتكسر* انكسر* اتقطع* عطل* ناقص* صيانه موجود bust busted knackered nicked stolen vanished removed closed shut
    اتسرق* سرق* اتشال* شالوا شاله ضاع* باش خسران* خارج الخدمه مقفول* تالف* تلف* معطل* متعطل* مبيشتغلش مش شغال لا
    يعمل
    خاسر* خسر سكرت مسكر سدات مسدود مغلق`,
  got: `have got bought own joined new there's theres received عندي عندنا معايا معي اشتريت* جبت* اشتركت* جديد* جابلي*
    لدي وصلني صار picked borrowed delivered gift present gifted installed arrived هديه اهداني جابولي جالي جاتلي
    ركبت* اشترو* استلمت* وصلت* وصلتني استعرت* لقيت* نزل
    شريت خذيت كاين`,
  home: `home house garage flat bedroom living garden balcony indoors بيت* البيت منزل* المنزل شقه غرفه غرفت* صاله بلكونه
    حوش كراج سطح lounge kitchen hallway loft room الاوضه اوضه اوضتي الشقه الصاله الحوش السطوح بيتي بيتنا داري الدار
    البلكونه المطبخ منزلي غرفتي
    دار دارنا`,
  travel: `travel* trip holiday* vacation hotel away abroad flight airport visiting مسافر* سفر* اسافر* فندق* اجازه رحله
    بسافر* السفر اوتيل مصيف camping tent airbnb flying villa beach conference mum's nan's هاسافر هسافر مسافره سفري
    طياره مطار مؤتمر الساحل ساحل شاليه مخيم تخييم البلد اهلي امي حماتي غربه عمره العمره حج ابات هبات هقعد
    رايح رايحين راحل`,
  rest: `rest* resting break pause between breather راحه ارتاح* اريح* استراحه بريك فاصل بين recover استنا* استني بستني
    انتظر* انتظار الانتظار وقفه الوقفه اخد نفسي التقط انفاسي`,
  sets: `set sets reps rep rounds volume مجموعات مجموعه جولات عدات عده تكرار* سيت* round repetitions مجاميع مجموع* جوله
    عدتين عدتي تكرارات* سيتات مره واحده`,
  load: `weight weights load* kilo kilos kg lbs plates وزن* اوزان الاوزان كيلو* حمل اثقال heavier lighter plate bar iron
    kgs الحديد حديد البار احمال كيلوهات تقل التقل كيلوجرام`,
  variety: `bored boring same variety varied repetitive mix new fresh spice زهق* ممل* مليت* نفس تنوع* نوع* متنوع* جديد*
    تكرار* مكرر* روتين* monotonous dull groundhog copy paste identical samey سيناريو اسطوانه نفسه نفسها نفسو هو هي
    متشابه* يتكرر تتكرر مكرره معاده تجديد جدد* ملل* كل مره يوم`,
  skip: `skip* miss* missed postpone* delay* reschedule* move later فوت* افوت* فات* اجل* ااجل* تاجيل* ماتمرنتش مرحتش
    انقل* نقل* اخر* لبعدين cancel cancelled ditch push bump wait حول* رحل* زحلق* اجلها اجله ناجل* نأجل* تاجل* سقط*
    طنش* راح عليا راحت فاتتني فاتني عدي*`,
  remind: `remind* reminder* notification* notif* notify alert* ping* nag* nudge* message* buzz* alarm ذكر* فكر* نبه*
    تنبيه* اشعار* منبه رسايل رسائل ترسل* بتبعت* ابعت* تبعت* ازعاج prod poke shout ping pings memo beep alarms forget
    forgetful نسيت انسي بنسي نسيان* انساه* نكزني شدني صحيني نادي* انده* رن* رنه ابعتلي ابعتيلي يبعت* بيبعت* توصلني
    يوصلني يصلني وصلني نوتيفيكيشن نوتيفيكيشنز نوتفكيشن اشعاراتك رسايلك
    المنبه تذكير نوتيف عقلني يرن تذكرني`,
  water: `water drink* hydrat* thirst* مويه ماي ماء ميه مياه اشرب شرب* thirsty sip sips bottle glasses gulp بق ازازه ازازة
    كوب* اكواب كوبايات عطش* عطشان* جفاف ترطيب مويا مايه ماءا`,
  clock: `am pm o'clock morning afternoon evening night noon midnight early late الصبح صباح* العصر المغرب العشاء الظهر
    الضهر الفجر مساء* ليل* بالليل بدري متاخر الساعه oclock dawn dusk sunset lunchtime bedtime bed teatime الضحي
    الصبحيه السحر العشيه المسا قبل النوم انام المغربيه اذان يأذن الاذان الشروق`,
  voice: `voice* sound* audio talk* speak* loud* volume chatter beep* صوت* الصوت اصوات يتكلم* تتكلم* بيتكلم* كلام رغي
    يحكي* counts counting count countdown loud loudly speaker earphones headphones chatty بيعد يعد تعد العد عد سماعه
    السماعه سماعات بيزعق* زعيق يزعق دوشه ازعاج ينده بينده صوتك
    يصفر يصيح يزن يرن رنه رنين`,
  text: `font* text letters writing read blurry glasses eyes tiny small خط* الخط كتابه* الكتابه حروف اقرا نظر* نظاره*
    عيني عيوني اشوف squint readable magnify spectacles specs magnifier مكبر* عدسه نضاره نضارتي نظارتي نضارة البصر
    بصري اقرأ قرايه الكلام الكلمات ضعيف النظر مبشوفش شايفه شايف`,
  screen: `dark light theme mode screen bright* colour* color* night white black داكن* غامق* فاتح* اسود ابيض لون* الوان
    شاشه ثيم وضع* مظهر دارك blinding glare dim brightness blind colours palette ساطع* سطوع* اضاءه الاضاءه بتعمي نور
    النور بتوجع عيني ليلي الليلي مود`,
  language: `language english arabic translate لغه* اللغه عربي* انجليزي* فصحي speak speaks speaking tongue يكلمني كلمني
    بالعربي بالانجليزي الانجليزيه العربيه فرنسي`,
  units: `kg lbs pounds kilos units metric imperial miles km stone رطل باوند كيلو وحد* ميل`,
  account: `account login log sign password email profile subscription حساب* الحساب دخول تسجيل باسورد ايميل اشتراك*`,
  data: `data export backup download csv file copy privacy import بيانات* نسخه* احتياطي* صدر* تصدير تنزيل ملف* خصوصي*
    استورد*`,
  friend: `friend* buddy buddies mate* pals sister brother wife husband daughter* son صاحب* صحاب* اصحاب* صديق* اصدقا* زميل*
    مراتي جوزي زوجي زوجتي بناتي اختي اخوي رفيق* ربع* missus hubby flatmate colleague neighbour cousin mates
    girlfriend boyfriend mum dad ابن خال* عم* بنت جار* جيران زملا* عيلتي العيله اخويا اخي بابا ماما ابويا امي حماتي
    حمايا خطيبي خطيبتي ولدي ابني بنتي البنات الرجاله
    خويا رفقاتي خوي الوالده الواليده`,
  photo: `photo* picture* pic pics camera selfie image* video صوره* صور* كاميرا فيديو* اصور*`,
  past: `last yesterday history record* log logged previous ago did was امبارح امس سجل* السجل اخر فات* الماضي سابق* عملت*
    كنت earlier used before years childhood زمان* كنت* كانت كان ايام قبلها اللي فات الفايت العام السابقه`,
  progress: `progress improv* result* stronger better change* plateau stuck stall* تقدم* تطور* تحسن* نتيجه* نتايج* مستوي*
    ثابت واقف* improving noticing noticed visible budge budged level gains بتحسن اتحسن يتحسن تحسنت مكانك سر مكاني
    فرق الفرق يبان بان ظهر يظهر لاحظ* يلاحظ* بتقدم اتقدم يتقدم متجمد* مبيزيدش مش راضي يزيد وقف مكانه`,
  protein: `protein* macro* calori* kcal carb* fat sugar salt سعرات* كالوري* بروتين* كارب* نشويات سكر* ملح* دهون* fibre
    fiber sodium cholesterol iron vitamin* calcium omega الالياف الياف كوليسترول كالسيوم صوديوم حديد الاكل دهون
    كربوهيدرات`,
  vegetarian: `vegetarian* vegan* veggie plant-based meatless نباتي* خضري*`,
  allergy: `allerg* intoleran* lactose gluten celiac rash bloat* reaction حساسي* تحسس* يحسس* لاكتوز جلوتين غلوتين ينفخ*
    بينفخ* يتعب* بيتعب* تعبني*`,
  fast: `fast fasting fasted ramadan iftar suhoor intermittent window صايم* صيام* اصوم* رمضان* افطار الافطار فطرت متقطع*
    تراويح* lent advent fasts lenten صيامي الصيام صوم صومي نصوم صايمين صايمه الميلاد العدرا يونان الكبير زفر زفار
    الاتنين والخميس`,
  hungry: `hungry hunger starving starve* appetite portion* full stuffed جعان* جوعان* جوع* شبعان* اشبع* ميت شهيه كميه*
    peckish famished ravenous nibbling fridge rumbling growling بتصوصو صوصو تصوصو عصافير بطني شبعانه يشبع* بيشبع*
    ميشبعش التلاجه تلاجه شهيتي مفتوحه نفسي واجوع اجوع بجوع الجوع كفايه اكل يكفي* مبيكفيش عصفور`,
  prep: `prep* quick fast easy simple lazy microwave minutes effort ready تحضير* سريع* جاهز* سهل* اسهل مجهود يتعمل بيتعمل
    faff cba chopping hob stove oven fuss اقف وقفه مطبخ المطبخ طويل مقادير خطوات جاهزه اقلي تسخين سخن* بسرعه`,
  shop: `shop* grocery groceries supermarket list buy buying market سوبرماركت مقاضي مشتريات* اشتري* تسوق بقاله السوق`,
  restaurant: `restaurant* takeaway takeout order delivery mcdonalds burger pizza street مطعم* مطاعم دليفري طلبات* برا بره
    الشارع شاورما برجر بيتزا kfc doner chippy pub cafe bar buffet bbq كافيه كشك عربيه الفول فسحه خروجه عزومه بوفيه
    فرح`,
  jump: `jump* hop* impact plyo* bounc* burpee* نط* النط قفز* اقفز* تنط* الجيران hopping stomping thump thumping bang
    banging downstairs skipping neighbours خبط* يخبط* بيخبط* بتخبط* دبدبه* تحتي تحتنا اللي تحت السيراميك الارضيه صوت
    رجلي يتنطط*`,
  floor: `floor ground lying kneel* down ارض* الارض انام انبطح* ركب* lie laying mat belly carpet انبطاح نوم نايم* استلقي*
    الاستلقاء استلقاء علي ضهري بطني سجاده السجاده البلاط اقوم`,
  muscle: `muscle* chest back shoulder* arm* bicep* tricep* leg legs thigh* quad* hamstring* glute* bum butt calf calves ab
    abs core tummy traps lats forearm* delts pecs عضل* صدر* ضهر* ظهر* كتف* اكتاف* كتاف* دراع* ذراع* بايسبس* باي
    ترايسبس* تراي رجل* ارجل* رجول* ساق* فخد* فخذ* موخر* ارداف* سمان* بطن* بطات* معده خصر* كور سواعد booty backside
    triceps biceps waist neck inner thigh thighs pec toes hips اوراك ورك الورك الفخاد فخاد مؤخره المؤخره طيز رقبه
    الرقبه اجناب جناب سمانه السمانه مربعات الباي التراي الكتف كتافي دراعي دراعاتي صدري ضهري ظهري بطني رجلي رجولي
    فخادي`,
  pain: `pain* hurt* injur* ache* sprain* physio doctor اصاب* الم* وجع* مصاب* دكتور* طبيب*
    يوجع* كيضر* كتضر* يضرني يعور* توجعني واجعني`,
  start: `start* begin* beginner new first restart returning comeback ابدا* بدا* نبدا* بدايه* اول* رجعت* مبتدي* newbie
    rookie noob begun starting joined خطوه اولي بداية اول مره جديد* لسه بادئ بادئه بادي باديه
    نبدي ابلش بلشت`,
  goal: `goal* target* aim* challenge* reach achieve by هدف* اهداف* اوصل* توصلني تحدي* احقق* dream wish hope summer
    wedding beach حلم* احلم* بحلم* اطمح* طموح* الصيف`,
  score: `rank* level* badge* points leaderboard compete* ترتيب* رانك* مستوي* اوسمه نقاط* منافس* بطول*`,
  watch: `watch* wear garmin fitbit band tracker steps sync* connect* ساعه* الساعه خطوات* اربط* ربط زامن*`,
  help: `help* support contact problem bug crash* complain* report مساعد* ساعد* مشكل* دعم شكو* عطل* ابلغ*`,
  agree: `keep leave stay* same fine happy continue خلي* سيب* خل* كمل* استمر* نفس زي كما تمام`,
  cold: `style split full body upper lower push pull crossfit powerlifting calisthenics فول بودي علوي سفلي دفع سحب
    كروسفت* باور* كاليسثنكس*`,
  put: `put include* insert* throw chuck stick place* some احط* حط* حطلي* هات* هاتلي* اديني* ضيفلي* دخل* ادخل*
    دير ديرلي سوي سويلي زبطلي خليلي`,
  event: `wedding* birthday* exam* finals funeral party festival eid christmas anniversary guests فرح* زفاف عرس عيد*
    امتحان* اختبار* عزا عزومه* عزيمه* مناسبه خطوب* حفله ضيوف
    زواج عراضه سبوع فاينلز`,
  wrong: `wrong mistake* typo* error* incorrect accidentally misclick غلط* بالغلط خطا خطأ سهوا دوست accident oops delete
    deleted slipped نسيت غلطت غلطان بالغلط* اتسجل*`,
  form: `form technique posture properly correct right correctly straight صح اداء* ادايي حركت* الحركه حركه تكنيك بالظبط
    مظبوط* فورم bent elbows stance grip angle مفرود* مايل* مستقيم* زاويه قبضه المسكه مسكه وقفتي اقف ازاي`,
  enter: `log enter record track write type save note سجل* اسجل* تسجيل اكتب* ادخال دون* احفظ* اضبط jot logged write-up add
    down put اكتبها سجلها سجله سجلهم احسبها احسب* دونها قيد* نزلها ضيفها حطها`,
  left: `left remaining remain still so far باقي* فاضل* فاضلي متبقي* بقي وصلت leftover allowance budgeted يتبقي متبقيه
    اتبقي اتبقالي باقيلي باقي لي فاضللي`,
  human: `human real person trainer dietitian nutritionist coach مدرب* مدربه كابتن كوتش اخصاي* دكتوره حقيقي* انسان بشري
    bot robot ai machine روبوت بوت بني ادم بشر ذكاء اصطناعي`,
  mascot: `kivo mascot cartoon character animation little كيفو كرتون* شخصي* الشخصيه رسمه bear creature buddy mascot's
    dancing thing figure الدب دب الكائن كائن العروسه عروسه بيرقص يرقص بيتنطط يتنطط يتحرك بيتحرك الشكل الصوره
    المتحركه`,
  old: `old* older age* aged elderly senior pensioner retired young سن* السن عمري عمر كبير* شايب عجوز* متقاعد معاش
    grandad grandma nan sixties seventies fifties جدو جدي تيته ستي كهل* كبرت* ستين سبعين خمسين الستين السبعين`,
  coffee: `coffee caffeine preworkout creatine whey supplement* vitamin* powder قهوه القهوه كافيين كرياتين الكرياتين واي
    مكمل* فيتامين* باودر latte espresso energy drink redbull monster نسكافيه اسبريسو لاتيه شاي الشاي ريد بول طاقه
    مشروب بودر البودر سكوب واي* مكملات`,
  warm: `warm* warmup cool* stretch* mobility flexib* foam احماء* تسخين* سخن* اطال* تمدد استرتش* مرونه* تهدي*`,
  body: `body waist size* measure* shape clothes shirt jeans جسم* الجسم وسط* وسطي مقاس* شكل* شكلي القميص البنطلون هدوم*
    لبس* mirror photos look looks looking reflection المرايه مرايه مرايا منظري قوامي قوام مظهر* ابان يبان لياقتي`,
  scan: `scan* barcode label code باركود* الباركود كود* الكود ملصق علبه العلبه`,
  kids: `kid* child* baby toddler children عيال* اطفال* طفل* البيبي رضيع* الولاد son daughter newborn baby's nursery
    school الواد ولد الولد ابني بنتي البنت عيالي ولادي حضانه مدرسه المدرسه رضعه يرضع برضع رضاعه نونو`,
  noon: `job work shift* office night-shift duty شغل* الشغل دوام* شيفت* وردي* نبطشي* مكتب* وظيف* boss deadline meeting
    meetings warehouse overtime rota المدير مديري اجتماعات ورديات ورديه شفت شفتات مناوبه مناوبات نبطشيه نبطشيات اوفر
    تايم اونكول المستشفي العياده المصنع الشركه`,
  phone: `phone* mobile* iphone* samsung android handset device موبايل* تليفون* تلفون* تيليفون* جوال* هاتف* محمول ايفون*
    سامسونج`,
  means: `mean means meaning explain* understand* definition معني* يعني كيعني قصد* افهم* فهم* مفهمتش فاهم* اشرح* شرح`,
  match: `match score* league football won winner playing ماتش* مباراه مباريات الاهلي الزمالك الهلال النصر الرجاء الوداد كسب
    فاز ربح* دوري`,
  fine: `ok okay fine allowed normal good bad harmful safe matter matters right عادي ينفع يصير يستوي بيزبط بتزبط مضر غلط صح
    مسموح* طبيعي تمام حرام مشكله`,
  enough: `enough too much many plenty few كفايه يكفي تكفي كافي كتير كثير وايد واجد بزاف برشا هواي قليل*`,
  either: `or versus vs ولا او ام والا`,
};
