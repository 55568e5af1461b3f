/** The words of everyday talk one by one, none of them twice. */
export const EVERYDAY_TALK: readonly string[] =
  `evenly equally الفرح القطر الملعب ناصيه الناصيه حسيت حاسس حاسه بشبع شبع الوجبات كتصبيره تصبيره يومي اكلي سلقت سلقنا شويت شوينا قليت
  قلينا حمرت هرست هرستهم هرستها عصرت قشرت فرمت شوحت اكتب snuck sneaked بص بصي جعت يادوب doctor دكتور الدكتور دكتوره
  الدكتوره مدرب المدرب كوتش الكوتش coach trainer nutritionist قاللي قالي قالتلي قالولي نسيت اقول ابغي احسب اسجل سجل
  tesco asda aldi lidl sainsburys morrisons waitrose finest standard seasoning lightly ايدي ايديا صباح الخير مساء
  good morning woke honestly amazing nap sorry team بذاكر اذاكر الواقف باليل الكميه كميه دليفري توصيل امس ابي حق هيك
  توني ماكل واكل واكله بره حصل خير معلش xx xxx wfh mid naughty cheeky fancy nothing غالي غاليه رخيص رخيصه لمده هديه
  حسابي كارديو وحش وحشه ugh omg ناقص ناقصه ناقصها هموت هموتت لو سعره سعرها تمنه تمنها بذنب الذنب والله الله العظيم
  هما احس اتفرج تفرجت بتفرج عملي عمللي عملولي اجرب جربت super tasty brekkie brekky feeling guilty telly tv sofa
  couch hungover شيشه ارجيله نرجيله سيجاره سجاير بتاعه بتاعت بتوع بتاعها بتاعهم بزياده hungry starving باقيه باقيين
  معصور معصوره side نسبريسو nespresso كسرت الصيام صيام مفطرتش مافطرتش متغديتش ماتغديتش متعشيتش ماتعشيتش متسحرتش
  ماتسحرتش added ميكروويف مكملتش ماكملتش واقف واقفه كلهم النص نصه نصها نصهم الربع ربعه ربعها جابولي جابولنا ادوني الحاج ادالي اداتني ادتلي
  قدمولي سابو اطياب تيما لوليتا فردي بالظبط بالضبط تسجل تسجلي تسجلوا سجلي سجلوا ضيف ضيفي اضف اضيف احسبلي ياريت ساب
  سابت سابوا please add log track record tap pouch ريوك ريوق تريقت فاكر فاكره متاكد متاكده زودت زود زودنا انا انت
  انتي احنا هو هي هم ده دي دول دا هذا هذه ذا اللي الي كده كدا هنا هناك برضه كمان بس لسه خلاص يعني طبعا جدا اوي قوي
  خالص شوي كتير قليل كام حوالي تقريبا فقط وحدي افطرت وحدنا وحدها وحدهم لوحدي لوحده لوحدها سوا مع بعض زي مثل اول اخر
  تاني تالت اكل اكلت اكلنا كلت كلنا باكل هاكل شرب شربت شربنا بشرب فطرت فطرنا اتغديت اتغدينا اتعشيت اتعشينا اتسحرت خد
  خدت اخدت خذيت طلب طلبت غديت شاركت اتشاركت تشاركت تشاركنا عمل عملت عملنا جاب جبت جابلي جابتلي حط حطيت حاط حاطه دقت
  ضفت طبخت سخنت قطعت قسمت سبت فضل فضلت كان كانت كنت كانوا راح رحت جيت نزلت صحيت نمت انام قعدت لقيت اشتريت دفعت عزمني
  عزمتني عملتلي عملتها نقنقت لحست خلصت بلعت هضم جعان شبعان شبعت النهارده امبارح بكره الصبح الضهر العصر المغرب العشا
  بليل الليل نهار يوم اليوم ساعه دقيقه قبل بعد وقت عند بدري متاخر دلوقتي السريع الفطار الغدا فطار فطور فطاري فطوري
  غدا غداي غدايا عشا عشاي عشايا سحور وجبتي سناك الفطور الافطار افطار الغداء غداء العشاء عشاء السحور غدانا عشانا
  فطورنا تغديت تعشيت بيت البيت شغل الشغل مكتب المكتب مدرسه جامعه جيم الجيم نادي شارع محل مطعم كافيه سوق سوبر ماركت
  عربيه ماتش الماتش سينما حفله عزومه فرح تمرين التمرين جري الجري مشي المشي سفر طريق مستشفي ابني بنتي مراتي جوزي ماما
  اخويا اختي صاحبي صاحبتي زميلي زميلتي جارتي جارنا خالتي عمتي ستي جدتي حماتي العيال عيالي الولاد الواد البنت لابني
  لبنتي لجوزي الناس واحد صحابي اهلي حاجه حاجات شي اشياء كتاب كرسي ترابيزه موبايل قلم ورقه باب شباك وصفه الوصفه حجم
  نوع طعم لون ريحه سعر جنيه فلوس فيه فيها جواه جواها معاه معاها بوفيه البوفيه حلو الحلو حلوه لذيذ لذيذه تحفه جامد
  خفيف خفيفه تقيل تقيله جديد جديده قديم بايت سخن سخنه دافي دافيه بارد بارده ساقع ساقعه متلج نضيف بعده بعدها معها
  ماشي صايم صايمه سوت سوي عالغدا عالعشا عالفطور ترويقتي ترويقه سحوري غدايي لاني كلها كله ما مره سهرانين كليت فطرتش
  منها منه منهم عليا للمدرسه للشغل عالماشي الريق سخون دافيء متقطع مقطعه غويط صاروخ جوسي بالقشر كومبو ميديم ويل دن
  عرض اوفر ماركه نحن انتم هن انو انه انها ان اني اننا ليا لينا عندي عندنا عنده عندها عندهم عندك لدي معي معاي معايا معانا معنا
  معهم معاهم معك كنا اكون يكون صار صارت صرت بقي بقيت بقالي بقا لاول ثاني ثانيه ثالث دايما احيانا غالبا عاده كالعاده
  الوقت وقتها توقيت استراحه الاستراحه فتره الفتره لحظه دقايق ساعات ساعتين نصاعه اسبوع الاسبوع شهر الشهر صباحا صباحي
  مساءا المسا مسا ظهر الظهر ظهرا عصر مغرب عشيه العشيه العشوه ضحي الضحي الفجر فجر الليله ليله ليلا نصليل منتصف بكير
  مبكر توي تو الحين هسه هلا هلق دلوقت الان البارحه مبارح البارح غدوه السبت الاحد الاثنين الاتنين التلات الخميس
  الجمعه الكريسماس قدرت اقدر مقدرتش ماقدرت اقاوم قاومت مقاومه ضعفت ضعف استسلمت غلبني نفسي نفسيتي نفسه لنفسي مزاج
  مزاجي زعلان زعلانه مبسوط مبسوطه فرحان فرحانه متوتر متوتره مكتيب حزين حزينه زهقان زهقانه طفشان طفشانه ملل مليت
  تعبان تعبانه مرهق مرهقه مريض مريضه زكام مستعجل مستعجله مشغول مشغوله جوعان جوعانه جيعان جيعانه جوع الجوع شبعانه
  عطشان عطشانه نعسان صايمين مفطر مفطره ذنب ندم ندمان ندمانه عرس العرس زفاف الزفاف خطوبه الخطوبه العزومه عزيمه
  العزيمه ضيافه مناسبه حفل الحفله عيدميلاد ميلاد ميلادي عقيقه عزا جمعه لمه اللمه سهره السهره قعده القعده رحله الرحله
  نزهه كشته الكشته زياره الزياره ابن اخت اخ اخوي اخوان اخواني خواتي عم عمي عمو جد جده تيته يما ابوي ابويا والدي
  والدتي الوالده الوالد امي امك الاهل اهل عيلتي العيله عايلتي العايله زوجي زوجتي زوجه مرتي راجلي مرتو خطيبي خطيبتي
  حماي سلفتي نسايبي ولدي ولدنا ولادي اولادي الاولاد طفلي صديقي صديقتي اصدقايي اصحابي ربعي الشباب شباب زملايي زملاء
  الزملاء مديري المدير جيراني الجيران جارتنا ضيوف الضيوف احمد محمد محمود علاء حسن حسين خالد عمر عمرو مصطفي ابراهيم
  عبدالله عبد سعيد سالم فهد سعود ناصر طارق هاني سامي وليد سارا ساره فاطمه مريم مني هدي سميره ليلي عايشه خديجه امينه
  سعاد ناديه سلوي هبه اسماء عمايل ايد ايدين يدي تسلم دارنا بيتنا بيتهم شقتي غرفه الغرفه المطبخ مطبخ الصاله صاله
  الحوش البلكونه بلكونه السطح حديقه الحديقه العمل العياده عياده المشفي مشفي الجامعه كليتي محاضره المحاضره المحاضرات
  محاضرات امتحان الامتحان امتحانات المذاكره مذاكره دراسه الدراسه المدرسه حصتي دوام الدوام دوامي اجتماع الاجتماع
  اجتماعات موتمر مشروع مكتبي الشركه شركه البنك شاطي الشاطي الكورنيش كورنيش الممشي المزرعه مزرعه كافتيريا الكافتيريا
  كافيتريا المقهي مقهي مطعمنا الفندق فندق المطار مطار الطياره طياره القطار قطار المترو مترو الباص باص السياره سياره
  سيارتي التاكسي المحطه محطه محطات بنزينه المول مول السوق بقاله البقاله البقال السوبرماركت سوبرماركت الدكان دكان
  الحي الزاويه المدينه القريه قريه البلد المسجد مسجد الكنيسه النادي تمريني التدريب تدريب المباراه مباراه جنب بجنب
  قدام ورا تحت حوالين قريب قريبه قرب بعيد جوا جوه برا داخل خارج راجع راجعه رايح رايحه ماشيه قاعد قاعده جالس جالسه
  نايم نايمه صاحي صاحيه طالع نازل ساير سايره روحت رجعت رجعنا وصلت وصلنا طلعت طلعنا خرجت خرجنا مشيت مشينا ركضت جريت
  تمرنت لعبت درست ذاكرت اشتغلت داومت قمت فقت نضت سافرت زرت زرنا شفت شفنا حضرت سمعت قريت اكله كلينا كليناها ناكل
  ناكله تناولت تناولنا تناول التهمت اتناول اكلتلي ماكله متعشي متغدي فاطر كالت ذقت ضقت تذوقت جربنا قضيت قضيتها مشيتها
  سنكت سناكي مسوي مسويه مسوين عامل عامله عاملين طابخ طابخه طابخين جابت جابوا جابو جايب جايبه بعتت بعثت ارسلت عزمتنا
  عزمونا عزموني دعاني دعوني اعطاني اعطتني عطوني عطاني ادتني اداني قدموا قدمولنا وزعوا لقينا حضرنا جهزت جهزنا طلبات
  طلبيه الطلبيه اوردر الاوردر ديلفري هنقرستيشن مرسول نون المنيوز تطبيق التطبيق الابليكيشن اثناء وقبل وبعد بين حتي
  لحد لين منذ لما وقتما بينما عندما لانه لانو عشان علشان مشان بسبب شبعنا كملت كملنا خلصنا انهيت انتهيت اكتفيت ارتحت
  الحمدلله الحمد لله بصراحه صراحه بالله يمكن ربما اظن اعتقد اكيد فعلا حقيقه المهم بعدين ثم وبعدين الا لا لم ليس مو
  مب موب ايوه نعم اه طعمها يجنن خيال خيالي روعه رايع رايعه ممتاز ممتازه زاكي زاكيه بنينه زوين زوينه بزاف برشا واجد
  هواي هوايه كثير كثيره وايد شويتين للغايه حميه الحميه نظام السعرات سعرات تخسيس الاسبوعي اليومي تشيت تشيتميل
  التلفزيون تلفزيون التلفاز المسلسل مسلسل الفيلم فيلم اليوتيوب نتفلكس اتفرجت اشاهد اطالع اشوف السينما بسرعه عالسريع
  عالطاير عالواقف سفري تيكاواي اواي صلاه الصلاه التراويح النوم النومه القيلوله ايام بدي اريد اشتهيت مشتهي مشتهيه
  خاطري بخاطري باقي الباقي بقيه بقايا فاضل فاضله الفاضل بايته البايته ملقطين يومين بنت خال بابا نور هند زينب دينا الدار
  دار بحر البحر المطعم الطريق الشارع رمضان العيد الكليه كليه طيب طيبه فوق سريع البنات المنزل منزل يوسف شارب شاربه
  مرات جاهز zoo zomato شنو شنوه واش اش ايش ليش لماذا متي وين فين كيف ازاي شلون كم عباره عن صباحك السلام عليكم مرحبا
  اهلا هاي هلو شكرا تحياتي غفيت تسطحت جلست وقفت ركبت دخلت دخلنا عديت مريت مرينا لحقت تاخرت فكرت قررت حاولت حبيت
  حبينا احب احبها كرهت عجبني عجبتني عجبنا ندمت استمتعت استمتعنا دلعت دللت كافات كافيت حرمت التزمت خربت خربتها خبصت
  لخبطت لخبطه عكيت ضربت نقرشت نقرش لقطت خطفت سرقت لهطت لهفت قرمشت مصيت قرطت زلطت مضغت علكت سفيت غمست الاردن عمان
  اربد بيروت طرابلس دمشق بغداد اربيل كربلا النجف الرياض مكه الدمام الخبر ابها دبي ابوظبي الشارقه عجمان الدوحه قطر
  الكويت المنامه مسقط صنعا عدن القاهره الجيزه المنصوره طنطا اسوان الاقصر الغردقه الساحل دهب بورسعيد اسماعيليه
  الاسماعيليه مراكش فاس طنجه الرباط اكادير تونس الجزاير وهران بنغازي الخرطوم مصر الامارات العراق السودان اليمن
  فلسطين غزه القدس لندن باريس يناير فبراير ابريل مايو يونيو يوليو اغسطس سبتمبر اكتوبر نوفمبر ديسمبر الشتا الشتاء
  الصيف الخريف كنب الكنبه السرير سرير البلكون المكيف السطوح الجراج الخيمه خيمه مخيم الجاخور الديوانيه ديوانيه المجلس
  مجلس الميدان ميدان الكوبري الجسر الموقف مواقف الكاونتر الاستقبال الاستراحات المولات البنزينه الصيدليه صيدليه
  المختبر الورشه المصنع مصنع الحقل الغيط كمبيوتر الكمبيوتر لابتوب اللابتوب التلفون تلفون الجوال جوال النت انترنت توك
  انستا سناب فيسبوك بلايستيشن ضغط الضغط قلق قلقان قلقانه عصبي عصبيه معصب معصبه مخنوق مخنوقه تعبت ارهاق دوخه دوخت
  دايخ دايخه صداع برد انفلونزا حراره وجع مغص انتفاخ حامل حموضه مولعه جنان تجنن رهيب رهيبه عظيمه فظيع فظيعه خطير
  خطيره يمي يممي لذوذ هههه هههههه ههه هه عليها عليه ماشاءالله بالهنا صحه والعافيه العافيه معزوم معزومه معزومين مدعو
  مدعوين استقبلنا اجتمعنا تجمعنا تجمع التجمع احتفلنا احتفال الاحتفال تخرج التخرج خطبه نجاح النجاح عالكامل بروحي
  بروحه حالي لحالي بحالي لحاله بمفردي منفردا ستاندرد كالمعتاد المعتاد المعتاده روتين الروتين ممكن محتمل مدري مادري
  مابعرف مبعرفش معرفش اعرف تخمين خمنت قدرتها وزنتها وزنت حسبت حسبتها سجلت ظبي عبلا شو ايه اي ميت الشام البصره الموصل
  القصيم البحرين اسكندريه الاسكندريه السويس ليبيا السعوديه سوريا اسطنبول الربيع ليه منين وش لبنان تركيا ya ma fiyye
  fiye ekol 3ayb 3eib shoum yalla wallah walla about above abu accidentally across actually aden after afternoon
  afterward afterwards afterwork again ago ahead ahmed airport ajman alexandria algeria algiers ali all alone along
  already also always am amman angry anna another anxious any anyone anything anyway apartment apparently april are
  around arrived as asap ask asked asleep asr at ate august aunt auntie aunties autumn average awake away awesome
  awful babysitter back bad baghdad bakery balcony bank barely basically basketball basra bathroom bazaar be beach
  became because become bed bedroom been before beforehand began behind being beirut believe below bench beside
  besides best better between bicycle big bike birthday bit bland bloated boat book border bored boring boss both
  bought boyfriend brand break breakfast breaktime bridge bring brother brothers brought brunch btw buffet building
  bulk bulking bus business busy but buy by cafe cafeteria cairo calculated call called calories came camp campsite
  cancelled cannot canteen car card cardio care careem casablanca celebrate celebrated celebrating celebration
  certainly chair cheap cheat cheating chill chilling christmas chugged church cinema city class client clients
  clinic close closed club coffeeshop colleague colleagues combo come comes coming company compound computer concert
  conference congrats constipated cook cooked cooks corner corniche corridor cosy could couldn couldnt counted
  counting cousin cousins covid coworker coworkers cozy crashed craved craving cravings cricket crossfit customer
  customers cutting cuz cycling dad daily damascus dammam daughter david day days deadlifts deal december decent
  decided deficit delicious delish deliver delivered deliveroo delivery demolished desk devoured dhabi dhuhr did
  didn didnt dieting different difficult dining dinner disgusting divine diving diwali dizzy do does doesn doha
  doing don done dont door down downed downstairs downtown drank drink drinking drive driver dropped drove drunk
  dubai during each earlier early easily easter easy eat eaten eating egypt eid elevator elmenus else elsewhere
  embassy emirates emotional empty end ended ends enjoy enjoyed enjoying enormous enough episode erbil estimate
  estimated estimating even evening event eventually ever every everyone everything exam exams excellent except
  excited exercise extra eyeballed fairly fajr famous fantastic fast father fatima fatma february feel feels fell
  felt ferry fes fever few fiance fiancée field film final finally find fine finish finished finishing first
  flatmate flatmates flight floor flu followed football for forced forest forget forgot fork found fresh friday
  friend friends from full fun funny fyi garage garden gate gathering gave gaza generous get gets getting gigantic
  girlfriend give given giza glovo go gobbled goes going gone goodnight got grab grabbed granddaughter grandkids
  grandma grandmother grandpa grandson great gross group guard guess guessed guests guy guys gym had haha hall
  halloween hallway hanging happily happy harbor harbour hardly has hasn hassan have haven having he headache
  healthy hear heard heated heavenly hehe hello her here hers herself hey hi hid hidden hike hiking hill him himself
  his hiya holiday holidays home hospital hostel hotel hour hours house housemate how however huge hungerstation
  hurry husband hussein i idk if iftar ignored ill immediately imo incredible indulged inhaled inlaws inside instead
  into invited iraq is isha island isn istanbul it its itself jahez james january jeddah jerusalem job jogging john
  join joined jordan july june just keep keeta kept khaled khalid khartoum khobar kid kids kind kindergarten kindly
  kiosk kitchen knew knife know kuwait laila lake landed landlord laptop last late lately later latest lawn layla
  lazy least leave leaving lebanon left leftover leftovers بواقي legday lesson let library libya life like liked list
  listen literally live living ll lobby local logged logging lol london lonely long look looked looking lorry lot
  lots lounge love loved lovely lovers luckily lunch lunchbreak lunchtime m machine macros made madinah maghrib maid
  main make makes making makkah mall managed manager manama many marathon march maria mariam marina market marrakech
  marriage married maryam massage massive match mate maybe me meal mealtime mean measured mecca medina mediocre
  medium meet meeting meetings member met metro microwaved midday middle midnight might migraine mind mine minibus
  minute minutes miss missed moderate mohamed mohammed mom moment monday money month months mood more mornings
  morocco mosque most mostly mosul motel mother motorbike mountain move moved movie movies much muhammad mum mummy
  munched munching muscat museum music must my myself nanny nauseous near nearby nearly need needed neighbor
  neighbour neighbours nephew nephews nervous netflix never new news next nibbled nibbling nice niece nieces night
  nights nobody noon noor not nour november now nowhere occasion october off offered office often oh ok okay old
  omar once online only onto opened opposite or ordered ordering other others otherwise otlob our ours out outdoors
  outside over own packed padel palestine parents paris park part parties party passed past patient patients patio
  pen people perfect perhaps period person phone picked picking picnic pilates place places plane planned planning
  plate play played playing plus pm pms polished pool poor port possibly post postponed postworkout practically
  prayer prayers pregnant prepared prepped prepping pretty preworkout price priya probably professor project proper
  properly proudly pulled pushed put quick quickly quiet quite rabat raced rain rainy ramadan ran randomly rare
  rashers rather ravi re reached read really reason reception regards regret regretted reheated relatively relatives
  replaced replacing resist resort rest restaurant resting return returned reward rewarded rich right river riyadh
  road rooftop room roommate roommates roughly run rush rushed rushing s sad sadly sahoor said salon same sanaa sara
  sarah sat satisfying saturday saudi sauna saw say school scoffed scooter screen sea seaside second secretly see
  seen self semester sent september series seriously served session set several shaky shall share shared sharing
  sharjah she shift ship shop shopping shops should shoved show sick since sipped sipping sister sisters sit sitting
  size skip skipped sleep sleeping sleepy slept slow slowly snack snacked snorkeling so some somebody someone
  something sometimes somewhat somewhere son soon sort souk spa special spent spinning spoiled spoilt squats
  squeezed staff stairs stall stand standing start started starting starved station stay stayed still stomach stop
  stopover stopped store straight street stressed strict student students study studying stuff substituted such
  sudan sudden suddenly suhoor sunday superb supermarket supper supposed supposedly sure surfing surprisingly
  swapped swiggy swim swimming syria t table tablet take talabat talk talked talking tangier tastier tastiest taxi
  tbh teacher teammates teenager teeny tell temptation tennis tent terminal terrace than thank thankfully thanks
  that thawed theatre their theirs them themselves then there these they thing things think thinking this those
  though thought threw through thrown thursday till time times tiny tired to today toddler together told tomorrow
  tonight too took totally tour toward towards tower town tracked tracking traffic train training tram travel
  traveling travelled travelling treadmill treat treated treating tried trip tripoli truck true try trying tub tube
  tuesday tunis tunisia tunnel tutor twice twins uber uncle uncles under underground unfortunately unhealthy uni
  university unpacked until unusual up upset upstairs us use used usual usually vacation van ve vendor very via
  villa village visit visited visiting waited waiting waitress wake walk walked walking want wanted warmed was wasn
  watched watching way we weak weather wedding wednesday week weekday weekdays weekend weekly weeks weighed weighing
  weight weird well went were weren what whatever when whenever where which while who whose why wife will winter
  wish wolfed woman won wonderful wont work workday worked working workmate workout works world worries worse worst
  worth would wouldn wow yacht yard yeah year years yemen yes yesterday yet yo yoga you young your yours yourself
  yousef youssef youtube yucky yum yummy cos buddy buddies pal pals raining pouring law fridge freezer thru الدنيا
  مطر طالعه نازله خارجه داخله قوه قبضه قبلي قابلت قدامه قادره قولي قلبي اقلب قلبت قولها قلت قايمه قاري قرفت قيس
  قاطعه قاطع وعيي عاشره عضني علقه عامه عيوني عرقي عرقان عرقت عريس عصافير شيء شاء شوقا شعرت شاب شايف شايفني شهاده
  شهريه شايل شايله خشونه واخد خليج خاسس خساره خست حقنه حابب حابه حافه حولي حلقي حلمي حلت احمي حرايق حرقت حرمه حصصي
  حصوه حياتي حزام غربه اغراض بقالها بقت بخير بحبها بحبس بغسل بيبي بواب بدنيه بدوني بدور بدروم بيجي بهزر باكلها بولي
  باين باينه ابنيها بنهايه بنام بنسي بينط بردت بسهوله بصوم بصوره بسرح باسورد بتفتح بتكره بتمني بيتني بتنسي بوظت ضايق
  دقني دخان دهني ضلوعي دايري درت دارت دوست فضول فجاه فهل فريق فارغ فوت فوطه فتح جيبي وجبت جفاف جالي جلطه جميل جينز
  ايجار جروب جواز جزمه هايل يهمني هون كابل كبرت كمال كنيسه كيتو الوعي الشاليه الشوط الخصر الحبل الحمل الغيار الغاز
  للابد البوم الدوا اليدين الفاضي الفلاني الجبال الجار الجسم لهم الكلب الماضيه المميته الربو السقف الصفر لساني
  السنان الصور الايسر السيري الصوتيه وليت التقرير التامن معقده معمل مشاوير مدام مدربي مافي مفيش مفاجي مفروض ماكو
  مايك مايل مالي ممله مليح ملابس منوره مراه مرتبي مسكن مستورده اموت ماتت ميزان انفجار نوم نورت وانت رايي ريقي رايق
  رقص اروح راحت رابع رجاله رجلها ريجيم رامي رمي راسي ارتب رتب سايق ثقيل اصغر اصابه اسابيع صوابعي سيبها صابونه وسبت
  صدري سادسه صفحه سجاده سيكون اوصل سلامه ثلاثيه ثالثه اسمي سمينه ثانويه اسناني صوري سرعه استك ستاير استرتش اوطي
  طايقه تشيل تشرب طابق توام تموت تانيه ترك تركيز زايده زمان زين اوزن بركه البركه shush choking shark chart shout
  paid payday peed puffy puke package pics belly able bill build ballad plan plateau punched barbells pass bees
  beast bits puts deep dull dial doll diary dare drill drum fill fully fuel vial failed flutters freak glutes
  generally hearing hoarse cool clammy kinda carb carbs curl crime active lever leaks lemme line lunges lats manage
  meant mat nags nose rash rid redo spikes spins sooner sweaty seated stuck stung setting streak staring tear waiter
  tires eats tooth takeaway takeout prob prolly نصيب نصيبي غموس بطبخ دوقت مدار رميت هت سوبريم متغدتش متعشتش تسالي
  حلواني الوطنيه ريجينا هاينز البوادي بريزيدون لاكتيل تيمز لامار نوفا جولد كلاسيك رويال زيزو الرفاعي الريف التحرير
  شاين صانشاين كنور نستله لوزين طويل الاجل فتله سيلانترو ايتوال لابوار العبد مانو امريكانا فرج الطازج ملان ملانه
  مليان مليانه اخذت اخذنا جبنا طلبنا سوينا شريت بالليل شربته شربتها اكلته اكلتها كلته كلتها خدته خدتها خلصته خلصتها
  اتعزمت اتعزمنا dish dishes express panda count باسكن روبنز baskin robbins tescos costco walmart greggs pret
  chipotle dunkin wendys 7eleven wawa carrefour كارفور كازيون بنده لولو بيم اكلتهم كلتهم اكلناهم كلناهم شربتهم heinz
  mcvities mcvitie hovis kingsmill cathedral kelloggs kellogg alpro oatly arla yeo lipton twinings tetley
  yorkshiretea cadbury توستر التوستر دقيقتين دقائق husbands wifes ready عيد مبدئيا مبدييا مبديا نصيحه مسموح هيلثي
  اورجانيك بالشوكه بايدي حمدلله الدايت obvs organic yesterdays بساعه بساعتين بدقايق elevenses قبله قبلها قبليه
  قبليها بعديه kcal kcals cal cals split كفايه الكفايه فاتح فاتحه قافل قافله الكافيه جنبنا جنبي قدامنا مكملتوش
  ماكملتوش مكلتوش مكلتهاش مخلصتوش ماخلصتوش مكملتهاش ماكملتهاش للاطفال itsu wagamama بتاع starter starters mains جاد
  الشبراوي شبراوي التابعي بخيره عالريحه ظرف microwave microwaveable throughout ماكلتوش ماكلتهوش ماكلتهاش دولفين
  سانشاين nestle sadia americana juhayna domty باندا روابي كوكي كريستال ليبتون ساديا
  سابلي سابتلي سابولي سيبلي فضلي فضللي فضلتلي
  لفيت لفينا مخلص مخلصه كعادتي عادتي الماشي السفره مكنتش ماكنتش هفيت سديت جوعي صيامي بصوا
  ريوقي ريوكي landlady الجامعيه الجامعي tarek tarik courtesy caved kicked settled rustled whipped hubby
  سنه سنين delayed bothered bday بداله بدالها بدالهم الست`.split(/\s+/);

/**
 * Words of everyday talk that no food is called, folded. Without them a misspelt food would be heard in them: "شرب" is no
 * sharbat and "bread" no "bred".
 */
export const EVERYDAY_WORDS: ReadonlySet<string> = new Set(EVERYDAY_TALK);
