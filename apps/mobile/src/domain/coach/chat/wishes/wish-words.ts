/**
 * What people wish, by the meaning of their words: what was learned of "remove" holds for "ditch" and «امسح» too. A star
 * stands for any ending; "the", "and" and the like before an Arabic word don't count.
 */
export const WISH_WORDS: Readonly<Record<string, string>> = {
  away: `remove* delete* ditch* drop dropped bin scrap* scratch lose rid eliminate* exclude* ban banned kill axe chuck
    toss yank nix skip* omit cut cancel* forget erase* off out شيل* اشيل* نشيل* شل شلي شلها شله شلو احذف* حذف* امسح*
    مسح* الغ* لغي* ازل ازاله ازيل* استبعد* طلع* بلاش فك* كنسل* تخلص* خلصني انس* اعفي* ارحم* قفل*`,
  off: `off mute* silence* silent disable* stop stopping quiet quieter shut quit switch turn hide hush طفي* اطفي*
    طف اقفل* قفل* سكر* سكت* اسكت* وقف* اوقف* ايقاف كتم* اكتم* بطل* بطلي عطل* تعطيل اخفي* اخفاء`,
  on: `on enable* activate* unmute start switch turn شغل* اشغل* فعل* تفعيل افتح* فتح*`,
  more: `more extra additional increase* raise* up add adding boost* bump bigger longer heavier higher double another
    further plus crank زود* زيد* ازيد* زد زدني زياده اكثر اكتر كثر* كتر* اضف* اضاف* ضيف* ضيفي ارفع* رفع* علي* اعلي
    كبر* اكبر طول* اطول كمان اضافي* ضاعف*`,
  less: `less fewer reduce* reducing decrease* lower shorter smaller lighter cut down trim* shrink* minus ease dial
    tone scale قلل* قللي قلل اقلل* قل تقليل خفف* خفض* نقص* انقص* ناقص نزل* انزل* قصر* اقصر اقل اصغر صغر* اخف`,
  change: `change* changing swap* switch* replace* substitute* instead alternative* another different other else sub
    exchange convert make غير* اغير* نغير* تغيير بدل* ابدل* تبديل استبدل* استبدال بديل* بدال مكان عوض حول* حولي تاني* ثاني*`,
  back: `back again restore* return* returning undo revert* previous before usual normal original old reset رجع*
    ارجع* نرجع* رجوع ترجع* اعد اعاده عيد* استرجع* تراجع السابق* القديم* قديم تاني كالسابق زمان`,
  want: `want wanna need like wish love prefer gimme give please would could can let lets عايز* عاوز* ابي ابغي ابغا
    ابا ودي نفسي اريد ارغب احتاج محتاج* بدي حاب* احب اود ياليت ياريت ممكن لو اتمني طلبتك ابيه ابيها`,
  dislike: `hate hates hated detest* loathe* dislike* despise* sick bored fed disgust* gross yuck ew stand tired enough
    annoy* irritat* اكره* بكره* كرهت* كاره* مبحب* مابحب* مبطيق* بطيق* اطيق* طايق* زهق* مليت* ملل مقرف* بقرف قرف* طفش*
    ازعج* مزعج* يزعج* بيزعج* كفايه كفايا خلاص ارف* قرفان* مابي مستحمل*`,
  love: `love loves loved favourite* favorite* adore* enjoy* fan best احب* بحب* بعشق* اعشق* المفضل* مفضل* حبيت* عجبني*
    يعجبني* بيعجبني* حلو ممتع*`,
  not: `no not nope never none without dont don't cant can't cannot won't wont isnt isn't doesnt doesn't didnt nothing nah
    مش لا ما مو مب ليس لست ليست بدون بلا دون مفيش مافي مافيه ماكو معنديش ماعندي ماعنديش مليش مالي مبقاش ماعاد معدتش لن لم
    غير مقدرش ماقدر ماودي مابي ولا مهوب`,
  only: `only just solely limited most max maximum tops بس فقط الا غير لحد بالكتير بالكثير اقصي كفايه حدي`,
  why: `why how come reason ليه ليش لماذا علاش لم شمعني السبب سبب`,
  where: `where find locate show open see view فين وين اين الاقي القي اجد وريني ورني افتح* اشوف شوف اعرض* مكان`,
  how: `how way ازاي كيف شلون كيفيه طريقه`,
  figure: `how many much number total average count كام كم قد اديش شقد عدد رقم مجموع متوسط`,
  which: `what whats what's which suggest* recommend* best idea ideas advise tell ايه ايش وش شو شنو ماذا ما انهي اي اقترح*
    تنصح* رشح* افضل احسن فكره افكار انصح*`,
  today: `today tonight now morning evening النهارده النهاردا انهارده اليوم الليله الان دلوقتي الحين هلا هالحين الصبح`,
  tomorrow: `tomorrow tmrw tmr tomoz بكره بكرا بكرة غدا باكر`,
  always: `always forever permanently every each from onwards daily usual دايما دائما كل طول ورايح نهائي* علطول للابد`,
  week: `week weekly weeks اسبوع* الاسبوع بالاسبوع اسابيع`,
  month: `month months monthly شهر* شهور اشهر الشهر`,
  days: `day days times يوم ايام مرات مره حصص مرتين يومين`,
  minutes: `minute* min mins hour* hr hrs half quarter long short time quick دقيق* دقايق دقائق ساعه ساعات ساعتين نص ربع
    تلت ثلث وقت* الوقت`,
  hurry: `hurry* rush* quick* fast asap late busy meeting squeeze* مستعجل* بسرعه سريع* مزنوق* مشغول* متاخر* عجله اجتماع
    ميعاد موعد دوام`,
  train: `train* workout* work-out session* exercise* gym lift* lifting program* plan routine* schedule تمرين* تمارين*
    التمرين اتمرن* نتمرن اتدرب تدريب* حصه جدول* برنامج* خطه خطتي جيم الجيم نادي النادي رياضه`,
  meal: `meal* food* eat* eating ate breakfast* lunch* dinner* supper tea brunch snack* dish* recipe* cook* diet menu
    اكل* ااكل وجبه وجبات* فطار* فطور* غدا* عشا* عشاء سحور* سناك* طبخ* اطبخ* وصف* طعام* نظام اكله دايت رجيم غذاء*`,
  dish: `egg* fish tuna salmon chicken beef meat lamb pork rice bread pasta oat* potato* cheese yogurt milk bean* lentil*
    liver shrimp koshary ful foul broccoli spinach tomato* onion* mushroom* fruit* veg* salad beetroot olive*
    بيض* سمك* تونه سالمون فراخ دجاج لحم* كبده رز ارز عيش خبز مكرونه معكرونه شوفان بطاطس جبن* زبادي لبن حليب فول عدس
    جمبري روبيان ربيان كشري سبانخ طماطم بصل مشروم فطر خضار* فاكه* سلطه بروكلي كوسه باذنجان ملوخيه باميه بامية زيتون
    تمر موز تفاح`,
  money: `cheap* budget* money broke afford* expensive price* cost* pricey skint save wallet رخيص* ارخص ميزاني* فلوس*
    غالي* مصاريف توفير اوفر اقتصادي* مفلس* طفران* الراتب مرتب جيبي سعر اسعار`,
  lose: `fat lose weight slim* cut* cutting lean* shred* skinny* diet belly kilos pounds flab leaner burn اخس* اخسس خس
    تخسيس انحف* انحف نحاف* انشف* تنشيف ناشف انزل وزن* الوزن دهون* كرش* كرشي تخن* ترهل* الكيلوهات ضعف اضعف`,
  gain: `bulk* gain* mass bigger size thicker put weight تضخيم اضخم ضخامه ازيد اسمن اتخن امتلي وزن* عضل* عضلات كتله
    ضخم زياده`,
  strong: `strong* strength power* powerful heavy heavier max pr اقوي قوه* قوي* اتقوي قوتي اثقل ثقيل تقيل*`,
  tone: `tone* toned toning firm* tight* shape sculpt* define* defined definition اشد شد مشدود* تشد* نحت اتنحت متناسق*
    رشاق*`,
  fitness: `stamina endurance cardio breath* fit fitness unfit puff* winded تحمل لياق* نفس* نفسي كارديو لياقتي انهج
    بنهج`,
  cardio: `cardio run* running jog* walk* treadmill bike* biking cycl* swim* elliptical stairs sprint* hiit steps
    football tennis padel zumba كارديو جري اجري ركض* مشي* امشي اتمشي اتمشا سير عجل* دراجه سباحه اسبح مشايه كوره بادل
    زومبا درج`,
  hard: `hard* tough* difficult* brutal impossible intense killer killing insane struggle* much heavy صعب* شاق* متعب*
    مرهق* قوي عنيف جامد* موتني هلكني كتير واجد وايد مره`,
  easy: `easy easier light* gentle gently soft simple boring joke baby walk beginner newbie سهل* خفيف* بسيط* هين
    مبتدي* مبتدئ* بالراحه ريشه لعب تافه`,
  tired: `tired exhaust* knacker* wiped drained shatter* beat dead fatigue* burnt worn sleepy energy low
    تعبان* مرهق* مهدود* هلكان* منهك* مجهد* مهلوك* خلصان* مكسر* طاقه طاقتي كسلان* حيل* ارهاق تعب*`,
  sleep: `sleep* slept awake insomnia nap night نوم* نمت انام منمتش سهر* صاحي* صحيت ارق نايم*`,
  sore: `sore* ache* aching doms stiff* hurts wrecked cramp* متكسر* مكسر* مشدوده توجع* بتوجع* وجع* واجع* يعور* تعور* الم
    يالم* شادد*`,
  crowd: `crowd* packed busy queue* taken full line waiting rammed زحم* زحام مزدحم* مشغول* محجوز* طابور مليان* واقفين`,
  kit: `machine* equipment kit barbell* dumbbell* dumbell* kettlebell* band* bench rack cable* smith mat ball bar plates rope
    جهاز* اجهزه* معدات ادوات* اداه بار دمبل* دمبلز كيتل* استك حبل* بنش راك كيبل سميث متة مته كره اوزان حديد`,
  broken: `broken broke missing lacks gone out order repair maintenance snapped faulty عطلان* خربان* بايظ* باظ* خرب*
    مكسور* اتكسر* انكسر* اتقطع* عطل* ناقص* صيانه موجود`,
  got: `have got bought own joined new there's theres received عندي عندنا معايا معي اشتريت* جبت* اشتركت* جديد* جابلي*
    لدي وصلني صار`,
  home: `home house garage flat bedroom living garden balcony indoors بيت* البيت منزل* المنزل شقه غرفه غرفت* صاله بلكونه
    حوش كراج سطح`,
  travel: `travel* trip holiday* vacation hotel away abroad flight airport visiting مسافر* سفر* اسافر* فندق* اجازه رحله
    بسافر* السفر اوتيل مصيف`,
  rest: `rest* resting break pause between breather راحه ارتاح* اريح* استراحه بريك فاصل بين`,
  sets: `set sets reps rep rounds volume مجموعات مجموعه جولات عدات عده تكرار* سيت*`,
  load: `weight weights load* kilo kilos kg lbs plates وزن* اوزان الاوزان كيلو* حمل اثقال`,
  variety: `bored boring same variety varied repetitive mix new fresh spice زهق* ممل* مليت* نفس تنوع* نوع* متنوع* جديد*
    تكرار* مكرر* روتين*`,
  skip: `skip* miss* missed postpone* delay* reschedule* move later فوت* افوت* فات* اجل* ااجل* تاجيل* ماتمرنتش مرحتش
    انقل* نقل* اخر* لبعدين`,
  remind: `remind* reminder* notification* notif* notify alert* ping* nag* nudge* message* buzz* alarm ذكر* فكر* نبه*
    تنبيه* اشعار* منبه رسايل رسائل ترسل* بتبعت* ابعت* تبعت* ازعاج`,
  water: `water drink* hydrat* thirst* مويه ماي ماء ميه مياه اشرب شرب*`,
  clock: `am pm o'clock morning afternoon evening night noon midnight early late الصبح صباح* العصر المغرب العشاء الظهر
    الضهر الفجر مساء* ليل* بالليل بدري متاخر الساعه`,
  voice: `voice* sound* audio talk* speak* loud* volume chatter beep* صوت* الصوت اصوات يتكلم* تتكلم* بيتكلم* كلام رغي
    يحكي*`,
  text: `font* text letters writing read blurry glasses eyes tiny small خط* الخط كتابه* الكتابه حروف اقرا نظر* نظاره*
    عيني عيوني اشوف`,
  screen: `dark light theme mode screen bright* colour* color* night white black داكن* غامق* فاتح* اسود ابيض لون*
    الوان شاشه ثيم وضع* مظهر دارك`,
  language: `language english arabic translate لغه* اللغه عربي* انجليزي* فصحي`,
  units: `kg lbs pounds kilos units metric imperial miles km stone رطل باوند كيلو وحد* ميل`,
  account: `account login log sign password email profile subscription حساب* الحساب دخول تسجيل باسورد ايميل اشتراك*`,
  data: `data export backup download csv file copy privacy import بيانات* نسخه* احتياطي* صدر* تصدير تنزيل ملف* خصوصي*
    استورد*`,
  friend: `friend* buddy buddies mate* pals sister brother wife husband daughter* son صاحب* صحاب* اصحاب* صديق* اصدقا*
    زميل* مراتي جوزي زوجي زوجتي بناتي اختي اخوي رفيق* ربع*`,
  photo: `photo* picture* pic pics camera selfie image* video صوره* صور* كاميرا فيديو* اصور*`,
  past: `last yesterday history record* log logged previous ago did was امبارح امس سجل* السجل اخر فات* الماضي سابق*
    عملت* كنت`,
  progress: `progress improv* result* stronger better change* plateau stuck stall* تقدم* تطور* تحسن* نتيجه* نتايج*
    مستوي* ثابت واقف*`,
  protein: `protein* macro* calori* kcal carb* fat sugar salt سعرات* كالوري* بروتين* كارب* نشويات سكر* ملح* دهون*`,
  vegetarian: `vegetarian* vegan* veggie plant-based meatless نباتي* خضري*`,
  allergy: `allerg* intoleran* lactose gluten celiac rash bloat* reaction حساسي* تحسس* يحسس* لاكتوز جلوتين غلوتين
    ينفخ* بينفخ* يتعب* بيتعب* تعبني*`,
  fast: `fast fasting fasted ramadan iftar suhoor intermittent window صايم* صيام* اصوم* رمضان* افطار الافطار فطرت
    متقطع* تراويح*`,
  hungry: `hungry hunger starving starve* appetite portion* full stuffed جعان* جوعان* جوع* شبعان* اشبع* ميت شهيه كميه*`,
  prep: `prep* quick fast easy simple lazy microwave minutes effort ready تحضير* سريع* جاهز* سهل* اسهل مجهود يتعمل
    بيتعمل`,
  shop: `shop* grocery groceries supermarket list buy buying market سوبرماركت مقاضي مشتريات* اشتري* تسوق بقاله
    السوق`,
  restaurant: `restaurant* takeaway takeout order delivery mcdonalds burger pizza street مطعم* مطاعم دليفري طلبات* برا
    بره الشارع شاورما برجر بيتزا`,
  jump: `jump* hop* impact plyo* bounc* burpee* نط* النط قفز* اقفز* تنط* الجيران`,
  floor: `floor ground lying kneel* down ارض* الارض انام انبطح* ركب*`,
  muscle: `muscle* chest back shoulder* arm* bicep* tricep* leg legs thigh* quad* hamstring* glute* bum butt calf calves
    ab abs core tummy traps lats forearm* delts pecs عضل* صدر* ضهر* ظهر* كتف* اكتاف* كتاف* دراع* ذراع* بايسبس* باي ترايسبس*
    تراي رجل* ارجل* رجول* ساق* فخد* فخذ* موخر* ارداف* سمان* بطن* بطات* معده خصر* كور سواعد`,
  pain: `pain* hurt* injur* ache* sprain* physio doctor اصاب* الم* وجع* مصاب* دكتور* طبيب*`,
  start: `start* begin* beginner new first restart returning comeback ابدا* بدا* نبدا* بدايه* اول* رجعت* مبتدي*`,
  goal: `goal* target* aim* challenge* reach achieve by هدف* اهداف* اوصل* توصلني تحدي* احقق*`,
  score: `rank* level* badge* points leaderboard compete* ترتيب* رانك* مستوي* اوسمه نقاط* منافس* بطول*`,
  watch: `watch* wear garmin fitbit band tracker steps sync* connect* ساعه* الساعه خطوات* اربط* ربط زامن*`,
  help: `help* support contact problem bug crash* complain* report مساعد* ساعد* مشكل* دعم شكو* عطل* ابلغ*`,
  agree: `keep leave stay* same fine happy continue خلي* سيب* خل* كمل* استمر* نفس زي كما تمام`,
  cold: `style split full body upper lower push pull crossfit powerlifting calisthenics فول بودي علوي سفلي دفع سحب
    كروسفت* باور* كاليسثنكس*`,
  put: `put include* insert* throw chuck stick place* some احط* حط* حطلي* هات* هاتلي* اديني* ضيفلي* دخل* ادخل*`,
  event: `wedding* birthday* exam* finals funeral party festival eid christmas anniversary guests فرح* زفاف عرس عيد* امتحان*
    اختبار* عزا عزومه* عزيمه* مناسبه خطوب* حفله ضيوف`,
  wrong: `wrong mistake* typo* error* incorrect accidentally misclick غلط* بالغلط خطا خطأ سهوا دوست`,
  form: `form technique posture properly correct right correctly straight صح اداء* ادايي حركت* الحركه حركه تكنيك بالظبط
    مظبوط* فورم`,
  enter: `log enter record track write type save note سجل* اسجل* تسجيل اكتب* ادخال دون* احفظ* اضبط`,
  left: `left remaining remain still so far باقي* فاضل* فاضلي متبقي* بقي وصلت`,
  human: `human real person trainer dietitian nutritionist coach مدرب* مدربه كابتن كوتش اخصاي* دكتوره حقيقي* انسان بشري`,
  mascot: `kivo mascot cartoon character animation little كيفو كرتون* شخصي* الشخصيه رسمه`,
  old: `old* older age* aged elderly senior pensioner retired young سن* السن عمري عمر كبير* شايب عجوز* متقاعد معاش`,
  coffee: `coffee caffeine preworkout creatine whey supplement* vitamin* powder قهوه القهوه كافيين كرياتين الكرياتين واي
    مكمل* فيتامين* باودر`,
  warm: `warm* warmup cool* stretch* mobility flexib* foam احماء* تسخين* سخن* اطال* تمدد استرتش* مرونه* تهدي*`,
  body: `body waist size* measure* shape clothes shirt jeans جسم* الجسم وسط* وسطي مقاس* شكل* شكلي القميص البنطلون هدوم* لبس*`,
  scan: `scan* barcode label code باركود* الباركود كود* الكود ملصق علبه العلبه`,
  kids: `kid* child* baby toddler children عيال* اطفال* طفل* البيبي رضيع* الولاد`,
  noon: `job work shift* office night-shift duty شغل* الشغل دوام* شيفت* وردي* نبطشي* مكتب* وظيف*`,
};
