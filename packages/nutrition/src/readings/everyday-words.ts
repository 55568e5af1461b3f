/**
 * Words of everyday talk that no food is called, folded. Without them a misspelt food would be heard in them: "شرب" is no
 * sharbat and "bread" no "bred".
 */
export const EVERYDAY_WORDS: ReadonlySet<string> = new Set(
  `انا انت انتي احنا هو هي هم ده دي دول دا هذا هذه ذا اللي الي كده كدا هنا هناك برضه كمان بس لسه خلاص يعني طبعا جدا
  اوي قوي خالص شوي كتير قليل كام حوالي تقريبا فقط لوحدي لوحده لوحدها سوا مع بعض زي مثل اول اخر تاني تالت اكل اكلت
  اكلنا كلت كلنا باكل هاكل شرب شربت شربنا بشرب فطرت فطرنا اتغديت اتغدينا اتعشيت اتعشينا اتسحرت خد خدت اخدت خذيت طلب
  طلبت عمل عملت عملنا جاب جبت جابلي جابتلي حط حطيت حاط حاطه دقت ضفت طبخت سخنت قطعت قسمت سبت فضل فضلت كان كانت كنت
  كانوا راح رحت جيت نزلت صحيت نمت انام قعدت لقيت اشتريت دفعت عزمني عزمتني عملتلي عملتها نقنقت لحست خلصت بلعت هضم
  جعان شبعان شبعت النهارده امبارح بكره الصبح الضهر العصر المغرب العشا بليل الليل نهار يوم اليوم امس ساعه دقيقه قبل
  بعد وقت عند بدري متاخر دلوقتي السريع الفطار الغدا فطار فطور فطاري فطوري غدا غداي غدايا عشا عشاي عشايا سحور وجبتي
  سناك الفطور الافطار افطار الغداء غداء العشاء عشاء السحور غدانا عشانا فطورنا تغديت تعشيت بيت البيت شغل الشغل مكتب
  المكتب مدرسه جامعه جيم الجيم نادي شارع محل مطعم كافيه سوق سوبر ماركت عربيه ماتش الماتش سينما حفله عزومه فرح تمرين
  التمرين جري الجري مشي المشي سفر طريق مستشفي دكتور الدكتور ابني بنتي مراتي جوزي ماما اخويا اختي صاحبي صاحبتي زميلي
  زميلتي جارتي جارنا خالتي عمتي ستي جدتي حماتي العيال عيالي الولاد الواد البنت لابني لبنتي لجوزي الناس واحد صحابي
  اهلي حاجه حاجات شي اشياء كتاب كرسي ترابيزه موبايل قلم ورقه باب شباك وصفه الوصفه حجم نوع طعم لون ريحه سعر جنيه فلوس
  فيه فيها جواه جواها معاه معاها بوفيه البوفيه حلو الحلو حلوه لذيذ لذيذه تحفه جامد خفيف خفيفه تقيل تقيله جديد جديده
  قديم بايت سخن سخنه دافي دافيه بارد بارده ساقع ساقعه متلج نضيف بعده بعدها معها ماشي صايم صايمه سوت سوي عالغدا
  عالعشا عالفطور ترويقتي ترويقه ريوق سحوري غدايي لاني كلها كله ما مره سهرانين كليت فطرتش منها منه منهم عليا للمدرسه
  للشغل عالماشي الريق سخون دافيء متقطع مقطعه غويط صاروخ جوسي بالقشر كومبو ميديم ويل دن عرض اوفر ماركه نحن انتم هن
  انو انه انها ان اني اننا عندي عندنا عنده عندها عندهم عندك لدي معي معاي معايا معانا معنا معهم معاهم معك كنا اكون
  يكون صار صارت صرت بقي بقيت بقالي بقا لاول ثاني ثانيه ثالث دايما احيانا غالبا عاده كالعاده الوقت وقتها توقيت
  استراحه الاستراحه فتره الفتره لحظه دقايق ساعات ساعتين نصاعه اسبوع الاسبوع شهر الشهر صباح صباحا صباحي مساء مساءا
  المسا مسا ظهر الظهر ظهرا عصر مغرب عشيه العشيه العشوه ضحي الضحي الفجر فجر الليله ليله ليلا نصليل منتصف بكير مبكر
  توي تو الحين هسه هلا هلق دلوقت الان البارحه مبارح البارح غدوه السبت الاحد الاثنين الاتنين التلات الخميس الجمعه
  الكريسماس قدرت اقدر مقدرتش ماقدرت اقاوم قاومت مقاومه ضعفت ضعف استسلمت غلبني نفسي نفسيتي نفسه لنفسي مزاج مزاجي
  زعلان زعلانه مبسوط مبسوطه فرحان فرحانه متوتر متوتره مكتيب حزين حزينه زهقان زهقانه طفشان طفشانه ملل مليت تعبان
  تعبانه مرهق مرهقه مريض مريضه زكام مستعجل مستعجله مشغول مشغوله جوعان جوعانه جيعان جيعانه جوع الجوع شبعانه عطشان
  عطشانه نعسان صايمين مفطر مفطره ذنب الذنب ندم ندمان ندمانه عرس العرس زفاف الزفاف خطوبه الخطوبه العزومه عزيمه
  العزيمه ضيافه مناسبه حفل الحفله عيدميلاد ميلاد ميلادي عقيقه عزا جمعه لمه اللمه سهره السهره قعده القعده رحله الرحله
  نزهه كشته الكشته زياره الزياره ابن اخت اخ اخوي اخوان اخواني خواتي عم عمي عمو جد جده تيته يما ابوي ابويا والدي
  والدتي الوالده الوالد امي امك الاهل اهل عيلتي العيله عايلتي العايله زوجي زوجتي زوجه مرتي راجلي مرتو خطيبي خطيبتي
  حماي سلفتي نسايبي ولدي ولدنا ولادي اولادي الاولاد طفلي صديقي صديقتي اصدقايي اصحابي ربعي الشباب شباب زملايي زملاء
  الزملاء مديري المدير جيراني الجيران جارتنا ضيوف الضيوف ضيف احمد محمد محمود علاء حسن حسين خالد عمر عمرو مصطفي
  ابراهيم عبدالله عبد سعيد سالم فهد سعود ناصر طارق هاني سامي وليد سارا ساره فاطمه مريم مني هدي سميره ليلي عايشه
  خديجه امينه سعاد ناديه سلوي هبه اسماء عمايل ايد ايدين يدي تسلم دارنا بيتنا بيتهم شقتي غرفه الغرفه المطبخ مطبخ
  الصاله صاله الحوش البلكونه بلكونه السطح حديقه الحديقه العمل العياده عياده المشفي مشفي الجامعه كليتي محاضره
  المحاضره المحاضرات محاضرات امتحان الامتحان امتحانات المذاكره مذاكره دراسه الدراسه المدرسه حصتي دوام الدوام دوامي
  اجتماع الاجتماع اجتماعات موتمر مشروع مكتبي الشركه شركه البنك شاطي الشاطي الكورنيش كورنيش الممشي المزرعه مزرعه
  كافتيريا الكافتيريا كافيتريا المقهي مقهي مطعمنا الفندق فندق المطار مطار الطياره طياره القطار قطار المترو مترو
  الباص باص السياره سياره سيارتي التاكسي المحطه محطه محطات بنزينه المول مول السوق بقاله البقاله البقال السوبرماركت
  سوبرماركت الدكان دكان الحي الزاويه المدينه القريه قريه البلد المسجد مسجد الكنيسه النادي تمريني التدريب تدريب
  المباراه مباراه جنب بجنب قدام ورا تحت حوالين قريب قريبه قرب بعيد جوا جوه برا داخل خارج راجع راجعه رايح رايحه ماشيه
  واقف واقفه قاعد قاعده جالس جالسه نايم نايمه صاحي صاحيه طالع نازل ساير سايره روحت رجعت رجعنا وصلت وصلنا طلعت طلعنا
  خرجت خرجنا مشيت مشينا ركضت جريت تمرنت لعبت درست ذاكرت اشتغلت داومت قمت فقت نضت سافرت زرت زرنا شفت شفنا حضرت سمعت
  قريت اكله كلينا كليناها ناكل ناكله تناولت تناولنا تناول التهمت اتناول اكلتلي واكل واكله ماكل ماكله متعشي متغدي
  فاطر كالت ذقت ضقت تذوقت جربت جربنا قضيت قضيتها مشيتها سنكت سناكي مسوي مسويه مسوين عامل عامله عاملين طابخ طابخه
  طابخين جابت جابوا جابو جايب جايبه بعتت بعثت ارسلت عزمتنا عزمونا عزموني دعاني دعوني اعطاني اعطتني عطوني عطاني ادتني
  اداني قدموا قدمولنا وزعوا لقينا حضرنا جهزت جهزنا طلبات طلبيه الطلبيه اوردر الاوردر توصيل ديلفري دليفري هنقرستيشن
  مرسول نون المنيوز تطبيق التطبيق الابليكيشن اثناء وقبل وبعد بين حتي لحد لين منذ لما وقتما بينما عندما لانه لانو
  عشان علشان مشان بسبب شبعنا كملت كملنا خلصنا انهيت انتهيت اكتفيت ارتحت الحمدلله الحمد لله بصراحه صراحه والله بالله
  ياريت يمكن ربما اظن اعتقد اكيد فعلا حقيقه المهم بعدين ثم وبعدين الا لا لم ليس مو مب موب ايوه نعم اه طعمها يجنن
  خيال خيالي روعه رايع رايعه ممتاز ممتازه زاكي زاكيه بنينه زوين زوينه بزاف برشا واجد هواي هوايه كثير كثيره وايد
  شويتين للغايه حميه الحميه نظام السعرات سعرات تخسيس الاسبوعي اليومي تشيت تشيتميل التلفزيون تلفزيون التلفاز المسلسل
  مسلسل الفيلم فيلم اليوتيوب نتفلكس اتفرج اتفرجت بتفرج اشاهد اطالع اشوف السينما بسرعه عالسريع عالطاير عالواقف سفري
  تيكاواي اواي صلاه الصلاه التراويح النوم النومه القيلوله ايام بدي اريد اشتهيت مشتهي مشتهيه خاطري بخاطري باقي الباقي
  بقيه بقايا فاضل الفاضل بايته البايته ملقطين يومين بنت خال بابا نور هند زينب دينا الدار دار بحر البحر المطعم الطريق
  الشارع رمضان العيد الكليه كليه طيب طيبه بره فوق سريع البنات المنزل منزل يوسف شارب شاربه مرات جاهز zoo zomato
  about above across actually after afternoon afterward afterwards afterwork again ago ahead ahmed airport ali all
  alone along already also always am amazing anna another any anyone anything anyway apartment are around arrived as
  ask asked asleep at ate aunt auntie awake away awful back bad bakery bank barely basically bazaar be beach became
  because become bed been before beforehand began behind being believe below beside besides best better between big
  birthday bit boat book bored boring boss both bought boyfriend brand break breakfast breaktime bring brother
  brothers brought brunch buffet building bulk bulking bus business busy but buy by cafe cafeteria call called
  calories came cannot canteen car card care careem celebrate celebrated celebrating celebration chair cheap cheat
  cheating cheeky chill chilling chugged church cinema city class clinic close closed club coffeeshop colleague
  colleagues combo come comes coming company concert conference cook cooked cooks corner corniche cosy could couldn
  couldnt counting cousin cousins cozy craving cravings cutting cuz dad daily daughter david day days deal decent
  decided deficit delicious deliver delivered deliveroo delivery demolished desk devoured did didn didnt dieting
  different difficult dining dinner do doctor does doesn doing don done dont door down downed downstairs downtown
  drank drink drinking drive drove drunk during each earlier early easily easy eat eaten eating elmenus else
  elsewhere embassy empty end ended ends enjoy enjoyed enjoying enough even evening event eventually ever every
  everyone everything exam exams except excited exercise extra famous fancy father fatima fatma feel feeling feels
  fell felt few fiance field film final finally find fine finish finished finishing first flight floor followed for
  forget forgot fork found fresh friday friend friends from full fun funny game gathering gave get gets getting
  girlfriend give given glovo go gobbled goes going gone good got grab grabbed grandma grandmother grandpa great
  group guess guests guilty guy guys gym had hall hanging happy hardly has hasn hassan have haven having he healthy
  hear heard her here hers herself hey him himself his holiday holidays home honestly hospital hotel hour hours
  house housemate how however huge hungerstation hungry hurry husband hussein i if ill immediately indulged inhaled
  inlaws inside instead into invited is isn it its itself jahez james job john join joined just keep keeta kept
  khaled khalid kid kids kind kindergarten kiosk kitchen knew knife know laila landed last late lately later latest
  layla lazy least leave leaving left leftover leftovers lesson let library life like liked list listen literally
  live living lobby local long look looked looking lot lots lounge love loved lovely lunch lunchbreak lunchtime
  machine macros made main make makes making mall managed many maria mariam marina market marriage married maryam
  match mate maybe me meal mealtime mean medina medium meet meeting meetings member met midday middle midnight might
  mind mine minute minutes miss missed mohamed mohammed mom moment monday money month months mood more morning
  mornings mosque most mostly mother move moved movie movies much muhammad mum mummy munched munching museum music
  must my myself near nearby nearly need needed neighbor neighbour neighbours nephew never new next nibbled nibbling
  nice niece night nights nobody noon noor not nothing nour now nowhere occasion off offered office often oh ok
  okay old omar once online only onto opened opposite or ordered ordering other others otherwise otlob our ours out
  outdoors outside over own packed parents park part parties party passed past patio pen people perhaps person phone
  picked picking picnic place places plane plate play played playing please plus pm polished pool poor post
  postworkout practically prayer prayers prepared prepping pretty preworkout price priya probably project proper
  properly put quick quickly quiet quite raced rain rainy ran rare rashers rather ravi reached read really reason
  reception regret relatives resist rest restaurant resting return returned reward rewarded rich right road rooftop
  room roommate roughly run rush rushed rushing sadly said salon same sara sarah sat saturday saw say school scoffed
  sea seaside second see seen self semester sent served session set several shall share shared sharing she shift
  shop shopping shops should show sick since sipped sipping sister sisters sit sitting size skip skipped sleep
  sleeping sleepy slept slow slowly snack snacked so some somebody someone something sometimes somewhere son soon
  sorry sort souk special spent staff stall stand standing start started starting starved starving station stay
  stayed still stomach stop stopover stopped store straight street stressed strict student students study studying
  stuff such sudden suddenly sunday supermarket supper supposed sure swiggy swim swimming table take talabat talk
  talked talking tasty taxi teacher team tell temptation terrace than thank thanks that theatre their theirs them
  themselves then there these they thing things think thinking this those though thought through thursday till time
  times tiny tired to today together told tomorrow tonight too took totally tour toward towards town tracking
  traffic train training travel traveling travelled travelling treat treated treating tried trip truck true try
  trying tub tube tuesday tv twice uber uncle under underground unfortunately unhealthy uni university until unusual
  up upset upstairs us use used usual usually vacation van vendor very via village visit visited visiting waited
  waiting waitress wake walk walked walking want wanted was wasn watched watching way we weather wedding wednesday
  week weekday weekdays weekend weekly weeks weird well went were weren what whatever when whenever where which
  while who whose why wife will winter wish woke wolfed woman won wonderful wont work workday worked working
  workmate workout works world worries worse worst worth would wouldn wow yeah year years yes yesterday yet you
  young your yours yourself yousef youssef yum yummy t s m re ve ll`
    .split(/\s+/)
    .filter(Boolean),
);
