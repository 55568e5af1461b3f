/** Of the frame of the app: its tabs, settings and what stands on every screen. */
export const APP_TEXTS: Readonly<Record<string, string>> = {
  'See why, and decide': 'اعرف السبب وقرّر',
  'Opening your data': 'جارٍ فتح بياناتك',
  "We couldn't open your data, but nothing in it has changed. Try again.":
    'لم نتمكن من فتح بياناتك. حاول مجددًا، وستبقى بياناتك كما هي.',
  'Your phone is too full to open your data. Free up some space and try again. Your data stays as it is.':
    'لا تكفي مساحة الهاتف لفتح بياناتك. وفّر بعض المساحة وحاول مجددًا، وستبقى بياناتك كما هي.',
  'The app is open in another tab. Close that tab and try again.':
    'التطبيق مفتوح في علامة تبويب أخرى. أغلقها وحاول مجددًا.',
  "This page didn't open": 'لم نتمكن من فتح هذه الصفحة',
  'Your data is safe. Try again.': 'بياناتك كما هي. حاول مجددًا.',
  "Couldn't save the change. Try again.": 'لم يُحفظ التعديل. حاول مجددًا.',
  "Couldn't save the change: your phone is full. Free up some space and try again.":
    'لم يُحفظ التعديل: نفدت مساحة الهاتف. وفّر بعض المساحة وحاول مجددًا.',
  "These notes are only about the movement in the pictures. They aren't a diagnosis or medical advice. If something hurts, stop and ask a doctor or physiotherapist.":
    'هذه ملاحظات على الحركة الظاهرة في الصور فقط، وليست تشخيصًا ولا نصيحة طبية. إن شعرت بألم فأوقف الحركة واسأل طبيبًا أو اختصاصي علاج طبيعي.',
  'A rough estimate of muscle development from photos, not a diagnosis or a judgement of your looks. Light, angle and a recent workout change how you look, so compare photos taken the same way.':
    'قراءة تقريبية لتطور عضلاتك من الصور، وليست حكمًا على مظهرك ولا تشخيصًا. الإضاءة والزاوية والتمرين قبل التصوير تغيّر مظهرك، فقارن صورًا التُقطت في الظروف نفسها.',
  "May we collect usage stats under a random ID on Velmo's server? That means the pages you open, the exercises you swap, and your games and ratings.":
    'هل تسمح لنا بجمع إحصائيات استخدامك على خادم فيلمو مرتبطةً برقم عشوائي؟ يشمل ذلك الصفحات التي تفتحها، والتمارين التي تستبدلها، والألعاب والتقييمات.',
  'These stats never include your notes, photos, location or chats with Kivo. You can change your mind at any time in Settings.':
    'لا تتضمن هذه الإحصائيات أبدًا ملاحظاتك ولا صورك ولا محادثاتك مع كيفو ولا موقعك. يمكنك تغيير رأيك في أي وقت من الإعدادات.',
  'One moment…': 'لحظة واحدة…',
  'Workout in progress • Return': 'تمرينك جارٍ • ارجع إليه',
  'has a suggestion for you': 'لديه اقتراح لك',
  'Full weeks in a row 🔥': 'أسابيع التزام متتالية 🔥',
  'This week so far': 'هذا الأسبوع حتى الآن',
  'Help improve Velmo': 'ساعدنا على تحسين فيلمو',
  'Also today': 'اليوم أيضًا',
  'IN PROGRESS': 'جارٍ الآن',
  'Start the light workout': 'ابدأ التمرين الخفيف',
  'You get stronger while you rest, not only while you train.':
    'يقوى جسمك أثناء الراحة أيضًا، لا أثناء التمرين وحده.',
  'Why rest?': 'لماذا الراحة؟',
  'Want to move a little? Pick something light.': 'هل ترغب في الحركة؟ اختر نشاطًا خفيفًا.',
  'I want to train anyway': 'سأتمرن رغم ذلك',
  "No workout fits the time and equipment you chose. Change one or the other, and we'll make you a workout.":
    'لا يوجد تمرين يناسب هذه المدة وهذه الأجهزة. غيّر المدة أو الأجهزة لنجهّز لك تمرينًا.',
  TODAY: 'اليوم',
  'The first set of each exercise shows us the right weight, so start light.':
    'أول مجموعة من كل تمرين تبيّن لنا الوزن المناسب، فابدأ بوزن خفيف.',
  'For more accurate weights and calories': 'لتكون أوزانك وسعراتك أدق',
  'Ready today?': 'جاهزيتك اليوم',
  "We calculate your readiness from strength exercises, and you haven't logged any yet. Go by how you feel.":
    'نحسب الجاهزية من تمارين القوة، ولم تسجّل منها شيئًا بعد. اعتمد على ما تشعر به.',
  "We don't know enough about your recovery yet. Log your training and how you feel.":
    'لا توجد بعدُ معلومات كافية لتقدير استشفائك. سجّل تمرينك وكيف تشعر.',
  'Why do we ask?': 'لماذا نسأل؟',
  'Estimated from your log and feedback, not a medical measurement.':
    'تقدير من سجلك وإحساسك، وليس قياسًا طبيًا.',
  'A dashed outline means a planned workout • rest days never break your streak':
    'الإطار المتقطع يعني تمرينًا قادمًا • أيام الراحة لا تقطع التزامك',
  'Food today': 'طعام اليوم',
  'none yet': 'لا شيء بعد',
  'Free to train now': 'متاح الآن',
  "Tells you when they're free": 'يشارك أوقات فراغه',
  'free now': 'متاح الآن',
  'Add friend': 'أضف صديقًا',
  '@username': 'باسم المستخدم',
  'Add a friend by their @username': 'أضف صديقًا باسم المستخدم',
  "Add a friend by their @username and see who's free to train. You need an account for this.":
    'أضف صديقًا باسم المستخدم واعرف من لديه وقت للتمرين. يلزمك حساب لذلك.',
  "Add a friend by their @username and see who's free to train.":
    'أضف أصدقاءك باسم المستخدم واعرف مَن منهم متاح للتمرين.',
  'Log your weight to see how it changes': 'سجّل وزنك لترى كيف يتغيّر',
  'Find anything by name': 'ابحث عن أي شيء باسمه',
  'Find a tool': 'ابحث عن أداة',
  'No tool by that name. Try another word or ask Kivo.':
    'لا توجد أداة بهذا الاسم. جرّب كلمة أخرى أو اسأل كيفو.',
  "Every page in the app is here by name, even if it's inside another page.":
    'كل صفحات التطبيق هنا بأسمائها، حتى ما كان منها داخل صفحة أخرى.',
  'An estimate from your pace and heart rate on {outings}. Your real number may be higher or lower.':
    'تقدير من وتيرتك ونبضك في {outings} من المشي أو الجري. قد يكون رقمك الحقيقي أعلى أو أقل.',
  " We don't know your resting heart rate, so we use 70, and the result is less exact.":
    'لا نعرف نبضك في الراحة، فافترضنا أنه ٧٠، وهذا يقلل الدقة.',
  "Log a steady walk or run of at least 10 minutes, with the distance and your average heart rate, and we'll estimate your fitness. It isn't a lab test.":
    'سجّل مشيًا أو جريًا بسرعة ثابتة لمدة ١٠ دقائق أو أكثر، مع المسافة ومتوسط النبض، لنقدّر لياقتك. هذا تقدير، وليس فحصًا في مختبر.',
  "The walks you logged were too gentle for us to estimate your fitness: your heart rate didn't go up enough. Log a fast walk, an uphill walk or an easy run of at least 10 minutes, with its distance and your average heart rate. It's an estimate, not a lab test.":
    'كان المشي الذي سجّلته هادئًا، ولم يرتفع نبضك بما يكفي لتقدير لياقتك. سجّل ١٠ دقائق أو أكثر من المشي السريع أو المشي صعودًا أو الجري الخفيف، مع المسافة ومتوسط النبض. والنتيجة تقدير، وليست فحصًا في مختبر.',

  'Good for your age': 'جيد بالنسبة إلى عمرك',
  'just now': 'قبل قليل',
  yesterday: 'أمس',
  'Gym terms from your country': 'مصطلحات التمارين في بلدك',
  'Also show English exercise names': 'اعرض أسماء التمارين بالإنجليزية أيضًا',
  'Egyptian Arabic, Standard Arabic or English': 'العربية المصرية أو الفصحى أو الإنجليزية',
  'For your foods, currency and gym terms': 'يحدد الأطعمة والعملة ومصطلحات التمارين',
  'Dark, light or same as the phone': 'داكن أو فاتح أو كما في الهاتف',
  'Show tips again': 'أظهر النصائح مجددًا',
  "Tips you've already seen will show again": 'تظهر من جديد النصائح التي رأيتها',
  'Says the next weight and when rest ends': 'تخبرك بالوزن التالي وبانتهاء الراحة',
  "A vibration tells you when a set is saved, so you don't have to look at the screen":
    'اهتزاز يخبرك بأن المجموعة حُفظت، فلا تحتاج إلى النظر إلى الشاشة',
  'Your gym, home and equipment': 'ناديك وبيتك وأجهزتك',
  'Games pause when your rest ends • a reminder if you rest too long':
    'تتوقف اللعبة عند انتهاء الراحة • تذكير إن طالت راحتك',
  'Redo setup': 'ابدأ الإعداد من جديد',
  'Your answers are filled in • change only what you want': 'إجاباتك محفوظة • غيّر ما تريد فقط',
  'We calculate them, or you edit them yourself': 'نحسبها لك، أو عدّلها بنفسك',
  'Milk, egg, wheat, sesame, nuts…': 'حليب، بيض، قمح، سمسم، مكسرات…',
  'Health data': 'البيانات الصحية',
  'Sync now': 'زامن الآن',
  'Tells us why the app crashed, without personal data': 'لنعرف سبب التعطل، دون بيانات شخصية',
  'Export your data from this phone': 'صدّر بياناتك من الهاتف',
  'A file with your workouts, food and measurements': 'ملف يضم تمارينك وطعامك وقياساتك',
  'Who made the art and exercise data': 'من أعدّ الرسومات وبيانات التمارين',
  'What we collect, why, and who processes it': 'البيانات التي نجمعها، ولماذا، ومن يتعامل معها',
  'Erases the account and all its server data at once': 'يحذف الحساب وكل بياناته من الخادم فورًا',
  'Same as my phone': 'مثل لغة الهاتف',
  'Other languages': 'لغات أخرى',
  'Select language': 'اختر اللغة',
  'Search settings': 'ابحث في الإعدادات',
  'We back up your data soon after you change something and when you open the app, never during a workout. What you log is always saved on your phone first.':
    'نحفظ نسخة بعد كل تعديل بقليل وعند فتح التطبيق، ولا نحفظها أثناء التمرين أبدًا. وكل ما تسجّله يُحفظ دائمًا على الهاتف أولًا.',
  'Sign in under “Your account” to sync.': 'سجّل الدخول من «حسابك» للمزامنة.',
  "We'll try again automatically. The last try failed: ": 'سنحاول مجددًا. لم تنجح آخر محاولة: ',
  'Different on another device': 'تعديل مختلف على جهاز آخر',
  'Keep my change': 'احتفظ بتعديلك',
  "Your account's data isn't on this phone yet • restore it": 'لم تصل بيانات حسابك إلى هاتفك بعد • استرجعها',
  'Your backup is restored. Check your program, then sync. Saved meals and exercise notes stay on the phone where you saved them.':
    'استُعيدت بياناتك من النسخة السحابية. راجع برنامجك ثم ابدأ المزامنة. تبقى الوجبات المحفوظة وملاحظات التمارين على الهاتف الذي حُفظت عليه.',
  'Your equipment list, workout logs and food photos are personal data. We ask you separately before any of it goes to AI.':
    'قائمة أجهزة التمرين وسجل تمارينك وصور طعامك بيانات شخصية. نطلب منك موافقة منفصلة قبل إرسال أي منها إلى الذكاء الاصطناعي.',
  'Food photo history cleared.': 'حُذف سجل صور الطعام.',
  'Erases what Velmo keeps on this phone': 'يحذف بياناتك في فيلمو من هذا الهاتف',
  'Delete your data from this phone?': 'هل تريد حذف بياناتك من هذا الهاتف؟',
  "Your country decides which gym words, foods, currency and units you see. It doesn't change the language.":
    'بلدك يحدد العملة والوحدات وأسماء التمارين والأطعمة. ولا يغيّر اللغة.',
  'Choose country': 'اختر البلد',
  "Couldn't save the country. Try again.": 'لم نتمكن من حفظ البلد. حاول مجددًا.',
  Detected: 'حدّدناه تلقائيًا',
  'The country here changes by itself when you travel.': 'يتغيّر البلد هنا من تلقاء نفسه عند سفرك.',
  "We don't know your country yet, so we're using Egypt for now. You can choose your country here.":
    'لا نعرف بلدك بعد، لذلك نستخدم إعدادات مصر مؤقتًا. يمكنك اختيار بلدك هنا.',
  "You chose this country, so it won't change by itself. Pick “Automatic” to let us find your country again.":
    'اخترت هذا البلد بنفسك، فلن يتغير من تلقاء نفسه. اختر «تلقائي» لنحدّده لك مجددًا.',
  'Other countries': 'بلدان أخرى',
  'United States': 'الولايات المتحدة',
  'United Kingdom': 'المملكة المتحدة',
  'Arabic exercise names': 'أسماء التمارين المتداولة في النوادي',
  'Changes only the Arabic names of exercises. “Automatic” uses the gym names common in your dialect or country.':
    'يغيّر أسماء التمارين بالعربية فقط. ومع «تلقائي» ترى الأسماء الشائعة في النوادي بحسب لهجتك أو بلدك.',
  'Choose the country whose gym words you know': 'اختر البلد الذي اعتدت أسماء التمارين فيه',
  'Names differ from gym to gym, and nobody from these countries has checked them yet. An exercise without a local name shows its common Arabic name.':
    'تختلف الأسماء من نادٍ إلى آخر، ولم يراجعها أحد من أهل البلد بعد. والتمرين الذي ليس له اسم محلي يظهر باسمه العربي المشترك.',
  "Couldn't save the exercise names. Try again.": 'لم نتمكن من حفظ اختيارك. حاول مجددًا.',
  'Pictures of the main exercises are built in. Videos load when you open them and stay on your phone, so they play offline afterwards.':
    'صور التمارين الأساسية موجودة في التطبيق. أما الفيديوهات فتُنزَّل حين تفتحها وتبقى على هاتفك، فتعمل لاحقًا دون إنترنت.',
  "The videos for this version aren't ready yet. Pictures and steps work as usual.":
    'فيديوهات هذا الإصدار ليست جاهزة بعد. تعمل الصور والخطوات كالمعتاد.',
  "Android Data Saver is on: videos won't load by themselves on mobile data.":
    'موفّر البيانات في أندرويد مفعّل: لن تُنزَّل الفيديوهات تلقائيًا عبر بيانات الهاتف.',
  "When this space is full, we first delete the videos you haven't opened for the longest time. This week's downloads don't count towards the limit.":
    'عندما تمتلئ المساحة نحذف أولًا الفيديوهات التي لم تفتحها منذ مدة طويلة. ولا نحسب تنزيلات هذا الأسبوع ضمن هذه المساحة.',
  'Download over mobile data': 'التنزيل عبر بيانات الهاتف',
  'While this is off, downloads for today and this week wait for Wi-Fi.':
    'إن أوقفته، فلن تُنزَّل فيديوهات تمارين اليوم والأسبوع إلا عبر الواي فاي.',
  'Play videos automatically on mobile data': 'تشغيل الفيديوهات تلقائيًا عبر بيانات الهاتف',
  "When this is off, videos don't load on mobile data until you tap them.":
    'إذا أوقفت هذا الخيار، فلن يُنزَّل أي فيديو عبر بيانات الهاتف إلا إذا ضغطت عليه.',
  "Chosen by you • doesn't follow your phone's language": 'لغة اخترتها أنت • لا تتغير مع لغة الهاتف',
  'Same as the phone': 'كما في الهاتف',
  'Shows the English name under the Arabic one': 'يُظهر الاسم الإنجليزي تحت العربي',
  'Tips will show again.': 'ستظهر النصائح مجددًا.',
  System: 'حسب الهاتف',
  'Auto-pause': 'توقف تلقائي',
  'No auto-pause': 'دون توقف تلقائي',
  'Exercises that squeeze and relax the pelvic floor (Kegels), with a page of their own. They never affect your training plan, fatigue or readiness, and their log stays on this phone.':
    'تمارين لشد قاع الحوض وإرخائه (كيجل)، لها قسم مستقل. لا تؤثر أبدًا في خطة تمرينك ولا في تقدير إرهاقك وجاهزيتك، ويبقى سجلها على هذا الهاتف.',
  'Automatic (phone time zone)': 'تلقائي (المنطقة الزمنية للهاتف)',
  'Time zone': 'المنطقة الزمنية',
  'Save time zone': 'احفظ المنطقة الزمنية',
  'Other city…': 'مدينة أخرى…',
  'Time zone name (e.g. Asia/Kuwait)': 'اسم المنطقة الزمنية (مثل Asia/Kuwait)',
  "We don't know that time zone. Try a name like Asia/Kuwait.":
    'لم نجد هذه المنطقة الزمنية. جرّب اسمًا مثل Asia/Kuwait.',
  'Pause games when your rest ends': 'أوقف ألعاب الراحة تلقائيًا عند انتهاء الوقت',
  'The game pauses and saves when rest ends': 'تتوقف اللعبة وتُحفظ عند انتهاء الراحة',
  "We mark foods that contain what you're allergic to, and don't suggest them.":
    'نضع علامة على الأطعمة التي فيها ما يسبّب لك حساسية، ولا نقترحها.',
  'Across the app': 'في كل التطبيق',
  'On your phone • no AI': 'على الهاتف • دون ذكاء اصطناعي',
  'Smart Kivo • AI': 'كيفو الذكي • ذكاء اصطناعي',
  'NEEDS A CHANGE': 'يحتاج إلى تعديل',
  'Food allergies': 'حساسية الطعام',
  "Hi! I'm Coach Kivo. Give me 3 minutes for a few questions, and I'll set up training that fits you.":
    'مرحبًا! أنا المدرب كيفو. بضعة أسئلة في ٣ دقائق، ثم أجهّز لك تمرينًا يناسبك.',
  'Straighten your arms fully, then bend them fully': 'افرد ذراعيك تمامًا ثم اثنهما تمامًا',
  'Restore the backup and check the differences': 'استرجع النسخة وراجع الاختلافات',
  'Export my data from this phone': 'صدّر بياناتك من الهاتف',
  "Rest well. No workout reminders until you're back.": 'استرح جيدًا. لن أذكّرك بالتمرين حتى تعود.',
  'Your workout has moved. Your other days stay as they are.': 'نُقل التمرين. بقية أيامك كما هي.',
  'Your way of eating is the same for the whole week. To change a meal on one day only, swap it on that day here: {value1}.':
    'نظامك الغذائي واحد لكل أيام الأسبوع. إن أردت تغيير وجبة في يوم معيّن، فاستبدلها في اليوم نفسه هنا: {value1}.',
  'Movements left out: {value1}': 'حركات مستبعدة من خطتك: {value1}',
  'Stop each set {value1} before your limit': 'توقف في كل مجموعة وأنت ما زلت قادرًا على {value1}',
  'Take each set to your last possible rep': 'أكمل كل مجموعة حتى آخر تكرار تستطيعه',
  'Shall I change it back? Tell me.': 'هل أعيده كما كان؟ أخبرني.',
  "You'll see the dishes we know from these countries.": 'ستجد ما نعرفه من أطباق هذه البلدان.',
  "Which countries' food do you like?": 'ما البلدان التي تحب طعامها؟',
  'Pick one or more countries': 'اختر بلدًا أو أكثر',
  'Clear food photo history': 'احذف سجل صور الطعام',
  'Clear the history of your food photos?': 'هل تريد حذف سجل صور الطعام؟',
  'Smart Kivo and photo analysis • withdraw your consent any time':
    'الموافقة على كيفو الذكي وتحليل الصور • يمكنك سحب موافقتك في أي وقت',
  'iPhone & Watch • needs the new iPhone build and Live Activities':
    'آيفون والساعة • يحتاج إلى إصدار آيفون الجديد والأنشطة المباشرة',
  'Your profile': 'ملفك الشخصي',
  'To delete the account itself, go to “Your account”.': 'لحذف الحساب نفسه، انتقل إلى «حسابك».',
  "This erases everything Velmo keeps on this phone. There is no other copy, so it can't be brought back.":
    'ستُحذف كل بياناتك في فيلمو من هذا الهاتف. لا توجد نسخة أخرى منها، فلن نتمكن من استعادتها.',
  "This erases everything Velmo keeps on this phone and signs you out. Your account's backup brings back workouts, food and your main settings. Everything else is gone forever, including your photos in Velmo, saved meals, notes, your weight goal and care check-ins.":
    'ستُحذف كل بياناتك في فيلمو من هذا الهاتف، وستخرج من حسابك. النسخة الاحتياطية في حسابك تعيد التمارين والطعام وأهم الإعدادات. أما الباقي فلا يعود، مثل صورك في فيلمو والوجبات المحفوظة والملاحظات وهدف وزنك ومتابعات العناية.',
  "Some of what you logged here isn't in the backup yet. If you delete it now, it's gone for good.":
    'بعض ما سجّلته هنا ليس في النسخة الاحتياطية بعد. إن حذفته الآن فسيضيع.',
  'Exercise videos': 'فيديوهات التمارين',
  'Delete the saved videos': 'احذف الفيديوهات المحفوظة',
  'Pain from 0 to 10': 'الألم من ٠ إلى ١٠',
  '{value1} = no pain': '{value1}: بلا ألم',
  '{value1} = worst pain': '{value1}: أشد ألم',
  'Search languages': 'ابحث عن لغة',
  "Velmo isn't fully translated into every language. After you choose, we'll tell you if parts of the app stay in Standard Arabic or English.":
    'لم تكتمل ترجمة التطبيق إلى بعض اللغات. بعد الاختيار سنخبرك إن بقيت نصوص بالفصحى أو بالإنجليزية.',
  "We couldn't find that language. You can enter its code below.":
    'لم نجد لغة بهذا الاسم. يمكنك كتابة رمزها أدناه.',
  'Another language or dialect (its code, such as fr-CA)': 'لغة أو لهجة أخرى (رمز اللغة والبلد)',
  'Enter a language code, such as en-GB or ar-EG.': 'اكتب رمز لغة صحيحًا، مثل en-GB أو ar-EG.',
  "The app follows your phone's language and changes with it.": 'لغة التطبيق هي لغة هاتفك، وتتغيّر معها.',
  "You chose this language, so it stays even if your phone's language changes. Pick “Same as my phone” to switch back.":
    'اخترت هذه اللغة بنفسك، فستبقى حتى لو تغيّرت لغة الهاتف. للرجوع اختر «مثل لغة الهاتف».',
  "We don't have that language yet, so we show the next language on your phone's list, or English.":
    'هذه اللغة غير متاحة بعد. نعرض اللغة التي تليها في إعدادات هاتفك، أو الإنجليزية.',
  'Some texts are still in English.': 'ما زالت بعض النصوص بالإنجليزية.',
  'This dialect has its own words in some places; the rest is in Standard Arabic. No native speaker has checked all the texts yet.':
    'بعض الكلام بلهجتك والباقي بالفصحى. لم نراجع نصوص اللهجة كلها بعد.',
  "Couldn't save the language. Try again.": 'لم تُحفظ اللغة. حاول مجددًا.',
  "Your name stays on this phone and in your account's backup. Kivo uses it when he talks to you.":
    'يبقى اسمك على هاتفك وفي النسخة الاحتياطية لحسابك، وبه يناديك كيفو.',
  'Change any setup answer at any time.': 'يمكنك تغيير أي إجابة في أي وقت.',
  'No weight yet: log it': 'لم تسجّل وزنك بعد: سجّله',
  'Starting weights: enter an ordinary working set that you did recently. We use it only for your first workouts, and it never counts in your log.':
    'أوزان البداية: أدخل مجموعة عادية أديتها مؤخرًا. نضبط بها أول تمارينك فقط، ولا تُضاف إلى سجلك أبدًا.',
  'No full weeks in a row right now. How is this counted?': 'لا أسابيع التزام متتالية الآن. كيف تُحسب؟',
  'Prefer not to say': 'أفضّل عدم الإجابة',
  'Your age (optional)': 'عمرك (اختياري)',
  'From age 60: fewer sets, and you stop each one while you could still do more reps.':
    'من سن ٦٠: مجموعات أقل، وتنهي كل مجموعة وأنت ما زلت قادرًا على المزيد.',
  'Signed in': 'سجّلت الدخول',
  'Back up automatically': 'نسخ احتياطي تلقائي',
  "We couldn't back up part of your data: it's incomplete or too large. It's still safe on this phone.":
    'جزء من بياناتك كبير جدًا أو غير مكتمل، فلم يُحفظ في النسخة الاحتياطية. وهو باقٍ على هاتفك.',
  'That number is too big. Check it.': 'هذا الرقم كبير جدًا. راجعه.',
  "Some of your account's data needs a newer version of Velmo. Update the app to see it here.":
    'يحتاج جزء من بيانات حسابك إلى إصدار أحدث من فيلمو. حدّث التطبيق لترى هذا الجزء هنا.',
  "Some of your data isn't backed up yet. It's safe on this phone, and we'll try again.":
    'جزء من بياناتك لم يُحفظ في النسخة الاحتياطية. وهو باقٍ على هاتفك، وسنحاول مجددًا.',
  'In this case a doctor or dietitian should set your calories. Enter their numbers in “My targets”, and the plan will follow them.':
    'في هذه الحالة يحدد الطبيب أو اختصاصي التغذية سعراتك. اكتب أرقامه في «أهدافي»، وستتبعها الخطة.',
  'This server works without AI and understands only a few sentences. Try “no fish”, “I love koshary” or “I have 20 minutes to cook”.':
    'هذا الخادم يعمل دون ذكاء اصطناعي، ولا يفهم إلا جملًا معيّنة. جرّب: «بدون سمك» أو «أحب الدجاج» أو «لدي ٢٠ دقيقة للطبخ».',
  "I can't see photos here. What's on the plate?": 'لا يمكنني رؤية الصور هنا. ماذا في الطبق؟',
  "A sample result: this server didn't look at your photos, and none of this is about your body.":
    'هذه نتيجة تجريبية: لم يحلّل هذا الخادم صورك، ولا شيء هنا عن جسمك.',
  'Exercise pictures are built in and work offline.': 'صور التمارين مدمجة في التطبيق وتعمل دون إنترنت.',
  'Space left on the phone': 'المساحة المتاحة على الهاتف',
  '{name} says hi and trains along • stays still when Reduce Motion is on':
    '{name} يرحّب بك ويتمرن معك • يبقى ثابتًا مع «تقليل الحركة»',
  'Saved results: {count}. The meals you logged stay as they are.':
    'النتائج المحفوظة: {count}. تبقى الوجبات التي سجّلتها كما هي.',
  "For Wear OS watches. We share the workout's name, the next exercise and the rest timer, and only with your watch.":
    'ساعة Wear OS. نشارك اسم التمرين والحركة القادمة ومؤقت الراحة مع ساعتك فقط.',
  'Anonymous usage stats: which pages and features you use. Never your notes, photos or chats with Kivo.':
    'إحصائيات استخدام دون اسمك: الصفحات والمزايا التي تستخدمها. لا نرسل أبدًا ملاحظاتك ولا صورك ولا محادثتك مع كيفو.',
  "You'll find the question in the daily check-in. We adjust today's workout only to the symptoms you tell us about; we don't predict your period. Your answers go to our server when we prepare your plan, and to nobody else.":
    'يظهر السؤال مع أسئلة اليوم. نعدّل تمرين اليوم حسب الأعراض فقط، ولا نتوقع مواعيد الدورة. تُرسل إجاباتك إلى خوادمنا عندما نجهّز خطتك، ولا تصل إلى أحد غيرنا.',
  'Kivo stays still when Reduce Motion is on, and you can hide him':
    'يبقى كيفو ثابتًا إذا كان «تقليل الحركة» مفعّلًا، ويمكنك إخفاؤه',
  'A separate mode • never changes your plan': 'وضع مستقل • لا يغيّر خطتك أبدًا',
  'Anonymous stats • never your notes or photos': 'إحصائيات دون اسمك • لا تشمل ملاحظاتك ولا صورك أبدًا',
  'What you agree to when you use Velmo': 'الشروط التي توافق عليها عند استخدام فيلمو',
  'From this phone only • logged meals stay': 'من هذا الهاتف فقط • تبقى وجباتك كما هي',
  'In the daily check-in • your answer goes to our server when we prepare your plan, and to nobody else':
    'ضمن أسئلة اليوم • تُرسل إجابتك إلى خوادمنا عندما نجهّز خطتك، ولا تصل إلى أي جهة أخرى',
  'Soon after you change something, never during a workout': 'بعد كل تعديل بقليل، وليس أثناء التمرين أبدًا',
  'A real trainer, not Coach Kivo • add them with a code': 'مدرب حقيقي، وليس المدرب كيفو • أضفه برمز',
  "I'm a sample answer from the test server, not a real AI.":
    'هذا رد تجريبي من الخادم التجريبي، وليس من ذكاء اصطناعي حقيقي.',
  "A doctor should look at this pain. I haven't changed anything in your program.":
    'هذا الألم يحتاج إلى طبيب يفحصه. لم أغيّر شيئًا في برنامجك.',
  "Set a goal for a lift or a muscle, and we'll track it every week.":
    'حدّد هدفًا لتمرين أو لعضلة، وسنتابعه معك كل أسبوع.',
  'Start with a small challenge, such as 12 training days in 30.':
    'ابدأ بتحدٍّ صغير: ١٢ يوم تمرين في ٣٠ يومًا مثلًا.',
  'Save a meal you eat often, then log it with one tap.': 'احفظ وجبة تأكلها كثيرًا، وسجّلها بضغطة واحدة.',
  'The map stays grey until your first workout gives it colour.':
    'تتلون الخريطة بعد أول تمرين، وقبله تكون كلها رمادية.',
  "Mark the equipment you have where you train, and we'll pick exercises that fit.":
    'حدّد الأجهزة المتوفرة في مكان تمرينك، وسنختار لك تمارين تناسبها.',
  'Coming from another app? Export your workouts there as a CSV file, then choose that file here.':
    'سجلك في تطبيق آخر؟ صدّره من هناك بصيغة CSV، ثم اختر الملف هنا.',
  'This mode is optional and separate. It never affects your plan.':
    'هذا الوضع اختياري ومنفصل، ولا يؤثر أبدًا في خطتك.',
  "Welcome back{value1}! Let's start with something that fits today.":
    'أهلًا بعودتك{value1}! لنبدأ بما يناسبك اليوم.',
  "Whenever you're ready{value1}, we'll start step by step.": 'متى شئت{value1}، نبدأ خطوة بخطوة.',
  'Ten minutes is enough for today{value1}.': 'تكفي عشر دقائق اليوم{value1}.',
  'This is you. You can add friends from here.\n{value1}':
    'هذا ملفك الشخصي، ويمكنك إضافة أصدقائك من هنا.\n{value1}',
  'You trained on only {value1} of the last {value2} {value3}s, but often on {value4}s. Move that workout to {value5}?':
    'تمارين يوم {value3}: أدّيت {value1} فقط من آخر {value2}، لكنك تتمرن غالبًا يوم {value4}. هل ننقل التمرين إلى يوم {value5}؟',
  "That's enough for today. Tomorrow we'll see how you feel.": 'هذا يكفي اليوم. غدًا نرى كيف حال جسمك.',
  "Does anything still hurt? Tell me, and I'll adjust your workout.":
    'هل ما زال شيء يؤلمك؟ أخبرني، وسأعدّل تمرينك.',
  'Let the painful part rest today. Your next session starts with a question about your pain.':
    'أرح اليوم الموضع الذي يؤلمك. ستبدأ جلستك القادمة بسؤال عن ألمك.',
  'Take your time with each move today, and stop if it hurts.': 'تمهّل في كل حركة اليوم، وتوقف إن آلمتك.',
  "No workout is due today. If you feel like moving, here's something light.":
    'لا تمرين عليك اليوم. إن أردت أن تتحرك فهذا تمرين خفيف.',
  'Today falls between two workouts. Move a little if you like, or rest.':
    'اليوم يقع بين يومي تمرين. تحرّك قليلًا إن أردت، أو استرح.',
  'This light workout is optional. If your body needs a rest, take one.':
    'هذا التمرين الخفيف اختياري. إن احتاج جسمك إلى الراحة فاسترح.',
  'The day is yours. A little movement is good, and so is rest.':
    'اليوم لك. قليل من الحركة مفيد، والراحة مفيدة أيضًا.',
  'Rest the part that hurts.': 'أرح الموضع الذي يؤلمك.',
  'If the pain stays or gets worse, see a doctor or a physiotherapist.':
    'إن بقي الألم أو زاد، فراجع طبيبًا أو اختصاصي علاج طبيعي.',
  'All done. Every bit of movement counts.': 'أنجزت كل شيء. كل حركة لها أثرها.',
  'Your first finished workout will show here with all its sets.':
    'سيظهر هنا أول تمرين تنهيه، ومعه كل مجموعاته.',
  'Log bench, squat or deadlift (1–10 reps) to see your rank.':
    'سجّل ضغط الصدر أو السكوات أو الديدلفت (١–١٠ تكرارات) لترى رتبتك.',
  'You need an account to find friends. Your training log stays as it is.':
    'تحتاج إلى حساب لتجد أصدقاءك. ويبقى سجل تمارينك كما هو.',
  "Send “Gym?” to your friends and see who's coming.": 'أرسل «نتمرن؟» إلى أصدقائك وانظر من سيأتي.',
  "Tell me what's at home and I'll suggest recipes.": 'أخبرني بما لديك في البيت، وسأقترح عليك وصفات.',
  'Smart Kivo needs the internet. Explanations and simple changes still work without it.':
    'يحتاج كيفو الذكي إلى الإنترنت. أما الشرح والتعديلات البسيطة فتعمل دونه.',
  "Nothing new. I'll tell you when there is.": 'لا جديد. سأخبرك حين يكون هناك جديد.',
  'To check your form, we need the camera. You can upload a video instead.':
    'نحتاج إلى الكاميرا لنرى طريقة أدائك. ويمكنك رفع فيديو بدلًا منها.',
  'Setup done': 'اكتمل الإعداد',
  'Finish your first workout': 'أكمل أول تمرين',
  'Great work! {value1} in a row.': 'أحسنت! {value1} على التوالي.',
  "Good morning{value1}! Ready for today's workout?": 'صباح الخير{value1}! هل نبدأ تمرين اليوم؟',
  "Take your time with each move. I'm with you.": 'تمهّل في كل حركة. أنا معك.',
  'Good morning{value1}! Take your time with each exercise today.':
    'صباح الخير{value1}! تمهّل في كل حركة اليوم.',
  'Good morning{value1}! Just start with the first set. The others will follow.':
    'صباح الخير{value1}! ابدأ بالمجموعة الأولى فقط، وسيأتي الباقي بسهولة.',
  'Good morning{value1}! Your workout is ready when you are.': 'صباح الخير{value1}! تمرينك جاهز متى أردت.',
  'Good morning{value1}! Short on time? We can make your workout shorter.':
    'صباح الخير{value1}! هل وقتك ضيق؟ يمكننا اختصار التمرين.',
  "Good morning{value1}! Does anything hurt? Let's adjust your workout first.":
    'صباح الخير{value1}! هل يؤلمك شيء؟ لنعدّل التمرين أولًا.',
  "Let's keep going! {value1} left, and I'm with you to the last set.":
    'هيا نواصل! المتبقي: {value1}، وأنا معك حتى آخر مجموعة.',
  "Let's take it step by step": 'نتقدم خطوة بخطوة',
  'Places & equipment': 'الأماكن والأجهزة',
  'Supersets & circuits': 'مجموعات مزدوجة وتدريب دائري',
  'The Consistency board is optional and off until you turn it on.':
    'ترتيب الالتزام اختياري، ومتوقف حتى تشغّله.',
  'You need an account to add friends. You can make one later.\n{value1}':
    'لتضيف أصدقاءك، تحتاج إلى حساب. يمكنك إنشاؤه لاحقًا.\n{value1}',
  'Done ✓': 'انتهينا ✓',
  'Tour done! “{value1}” is on your badge shelf.': 'انتهت الجولة! وسام «{value1}» على رف أوسمتك.',
  "Want a one-minute tour? I'll show you just {value1} things, and you can stop any time.":
    'هل تريد جولة في دقيقة؟ {value1} محطات فقط، ويمكنك التوقف في أي وقت.',
  'Continue the tour? ({value1} of {value2})': 'هل نتابع الجولة؟ ({value1} من {value2})',
  'We need your permission to send workouts to Health Connect.':
    'نحتاج إلى إذنك لإرسال تمارينك إلى Health Connect.',
  '{value1} before iftar (while fasting)': 'قبل الإفطار {value1} (وأنت صائم)',
  'It was a short workout. If you want to move some more, take a walk, or do some mobility or stretching.':
    'كان تمرينًا قصيرًا. إن أردت مزيدًا من الحركة، فاختر المشي أو تمارين المرونة أو الإطالة.',
  'Your muscles need time to recover before another workout. If you want to move, take a walk, or do some mobility or stretching.':
    'تحتاج عضلاتك إلى الراحة قبل التمرين التالي. إن أردت الحركة، فاختر المشي أو تمارين المرونة أو الإطالة.',
  'Rest helps your muscles grow. If you feel good, we can make you a workout for the muscles that have recovered.':
    'الراحة تساعد عضلاتك على النمو. وإن كنت تشعر بالنشاط، فيمكننا تجهيز تمرين للعضلات التي ارتاحت.',
  'Finished setup · no gems': 'اكتمل الإعداد • دون جواهر',
  'Choose a comparison table to see your strength rank.': 'اختر جدول المقارنة لترى رتبتك في القوة.',
  "See today's workout": 'اعرض تمرين اليوم',
  'Set a weight goal': 'حدّد هدفًا للوزن',
  'Set a goal': 'حدّد هدفًا',
  'Add food': 'أضف أطعمة',
  'Photos stay on your phone unless you let the AI analyse them. Your first photo is your starting point.':
    'تبقى صورك على هاتفك، ما لم توافق على أن يحلّلها الذكاء الاصطناعي. أول صورة هي نقطة البداية.',
  'Pick a ready-made list': 'اختر قائمة جاهزة',
  'Choose a file': 'اختر ملفًا',
  age: 'عمرك',
  sex: 'الجنس',
  'How do you feel?': 'كيف حال جسمك؟',
  'Tap “Why this?” to see why Kivo picked this workout.':
    'اضغط «لماذا هذا التمرين؟» لتعرف سبب اختيار كيفو له.',
  'Find a tool, e.g. “plates”': 'ابحث عن أداة، مثل «حاسبة الأقراص»',
  'Find a tool… e.g. “plates” or “friends”': 'ابحث عن أداة… مثل «الأقراص» أو «الأصدقاء»',
  'the test server': 'الخادم التجريبي',
  'Sent {workouts}.': 'اكتمل إرسال {workouts}.',
  'Signed in • no backup yet': 'سجّلت الدخول • لا توجد نسخة احتياطية بعد',
  'Signed in • you have a backup': 'سجّلت الدخول • لديك نسخة احتياطية',
  '{have} of {total} available': 'الموجود: {have} من {total}',
  'Trap bars (hex bars) usually weigh 20–30 kg (45–65 lb).': 'يزن البار السداسي غالبًا ٢٠–٣٠ كجم.',
  'Safety squat bars are usually 25–30 kg (55–65 lb).': 'يزن بار السكوات ذو المقبضين غالبًا ٢٥–٣٠ كجم.',
  'Favourites (picked more often): {value1}': 'تمارين مفضلة (تظهر أكثر): {value1}',
  '{value1} in a row! Keep going at your own pace.': '{value1} من الالتزام! واصل بالوتيرة التي تناسبك.',
  'Total lifted ({word})': 'مجموع ما رفعته ({word})',
  'What helps?': 'ما الذي يفيدك؟',
  'Lifted, including your bodyweight ({word})': 'ما رفعته مع وزن جسمك ({word})',
  'Resting now: {names}.': 'عضلات ترتاح الآن: {names}.',
  'Lifted ({unit})': 'الوزن المرفوع ({unit})',
  Volume: 'حجم التمرين',
  'stage {before} done': 'انتهت المرحلة {before}',
  "Your reply wasn't sent. Try again.": 'لم يُرسل ردك. حاول مجددًا.',
  'Push-ups, standing up from a chair, plank • 3 minutes': 'تمرين ضغط، نهوض من الكرسي، بلانك • ٣ دقائق',
  'Hi! Ready to help': 'أهلًا! أنا جاهز لمساعدتك',
  PAUSED: 'متوقف مؤقتًا',
  'Tick your equipment yourself': 'حدّد أجهزتك بنفسك',
  'Home · dumbbells': 'دمبل في البيت',
  'Choose a table': 'اختر الجدول',
  'Start a workout': 'ابدأ تمرينًا',
  'Try a ready-made suggestion': 'جرّب اقتراحًا جاهزًا',
  'Skip tour': 'تخطَّ الجولة',
  'Goal reached': 'بلغت هدفك',
  'You reached level {current}': 'وصلت إلى المستوى {current}',
  'Return to workout': 'العودة إلى التمرين',
  'kcal over': 'سعرة زائدة',
  'Weights in the file are in:': 'وحدة الأوزان في الملف:',
  'Make your next move.': 'حان وقت خطوتك التالية.',
  'Not as good lately': 'الأداء يتراجع',
  'Less than before': 'أقل من السابق',
  'Photos & measurements': 'الصور والقياسات',
  'Weight, height, measurements and distance': 'الوزن والطول والقياسات والمسافة',
  'Ranks & records': 'الرتبة وأرقامك الشخصية',
  'Cardio intervals': 'كارديو متقطع',
  'Your split, your days, and the changes made to your plan': 'تقسيم أسبوعك وأيامك، والتعديلات على خطتك',
  'Workouts you put together yourself and start any time': 'تمارين ترتّبها بنفسك وتبدؤها متى شئت',
  'Each exercise with pictures and steps': 'كل تمرين بصوره وطريقته خطوة بخطوة',
  'Weights, calisthenics, CrossFit or powerlifting': 'أثقال أو كالستنكس أو كروس فت أو باور ليفتنغ',
  'Two or more exercises in a row, then a rest': 'تمرينان أو أكثر على التوالي، ثم راحة',
  'A little game between your sets': 'لعبة صغيرة بين مجموعاتك',
  'A few sets show which weights to start with': 'بضع مجموعات تحدد أوزان البداية',
  'Bring in your old workouts from another app': 'انقل تمارينك السابقة من تطبيق آخر',
  'Exercises for the pelvic floor, separate from your plan': 'تمارين لقاع الحوض، مستقلة عن خطتك',
  'Find a food and log it, or add one of your own': 'ابحث عن طعام وسجّله، أو أضف طعامًا من عندك',
  'Take a photo of your plate, and AI estimates its calories':
    'التقط صورة لطبقك ليقدّر الذكاء الاصطناعي سعراته',
  'Scan a barcode or a label to log the food': 'صوّر الباركود أو ملصق العبوة لتسجّل الطعام',
  'Log just the calories, without looking for the food': 'سجّل السعرات فقط، دون البحث عن الطعام',
  'Your meals for the week; swap any of them': 'وجبات أسبوعك، ويمكنك تبديل أي منها',
  'What to pick when you eat out': 'اختيارات مناسبة حين تأكل خارج البيت',
  'Dishes with their ingredients and calories': 'أطباق بمقاديرها وسعراتها',
  'Use your hand to estimate amounts, without a scale': 'تقدير الكميات بيدك، دون ميزان',
  'How you ate over the week': 'طعامك خلال الأسبوع',
  'The vitamins and minerals in your food': 'الفيتامينات والمعادن في طعامك',
  'Your daily calories and protein, calculated for you or set by you':
    'سعراتك وبروتينك في اليوم، نحسبها لك أو تحددها بنفسك',
  'Which muscles are rested and which are still tired': 'العضلات التي ارتاحت والتي ما زالت متعبة',
  'Your weight and its trend, and your goal with its date': 'وزنك واتجاهه، وهدفك وموعده',
  'Your best lifts and your strength rank': 'أفضل أرقامك في كل تمرين، ورتبتك في القوة',
  'All your workouts; you can correct their numbers': 'كل تمرين أديته، ويمكنك تصحيح أرقامه',
  'Your goals, your badges and your streak': 'أهدافك وأوسمتك، وأسابيع التزامك المتتالية',
  'How regularly you train, compared with others in your country and the world':
    'ترتيب التزامك في بلدك وفي العالم',
  'Before-and-after photos, and your measurements': 'صور قبل وبعد، وقياسات جسمك',
  'AI looks at your photos and names muscles that need work':
    'يبيّن لك الذكاء الاصطناعي من صورك أي العضلات تحتاج إلى تمرين أكثر',
  "Add friends by their username and see each other's workouts":
    'أضف أصدقاءك باسم المستخدم، ليرى كل منكم تمارين الآخر',
  'Ask Kivo, or have him change your plan': 'اسأل كيفو، أو اطلب منه تعديل خطتك',
  'Film yourself, and the AI checks your form': 'صوّر تمرينك بالفيديو ليراجع الذكاء الاصطناعي طريقة أدائك',
  'Add your trainer with an invite code, and choose what they see':
    'أضف مدربك برمز الدعوة، واختر ما يمكنه رؤيته',
  'Your name, age, height, weight and level': 'اسمك وعمرك وطولك ووزنك ومستواك',
  'Sign-in, password and backup': 'الدخول وكلمة المرور والنسخة الاحتياطية',
  'Language, units, appearance, notifications and privacy': 'اللغة والوحدات والمظهر والتنبيهات والخصوصية',
  'Steps, sleep and heart rate from your watch or phone': 'الخطوات والنوم والنبض من ساعتك أو هاتفك',
  'Write to us if something is wrong': 'اكتب إلينا إن واجهت مشكلة',
  'Show workout on your paired watch': 'اعرض التمرين على ساعتك المقترنة',
  'Illustrations & videos': 'الرسومات ومقاطع الفيديو',
  'Step {value1} of 3: {value2}': 'الخطوة {value1} من ٣: {value2}',
  'What is a lighter week?': 'ما معنى أسبوع التخفيف؟',
  'Disconnect and delete imported data': 'أوقف الربط واحذف البيانات المستوردة',
  'Steps, weight, sleep and resting heart rate from your watch or phone':
    'خطواتك ووزنك ونومك ونبضك أثناء الراحة، من ساعتك أو هاتفك',
  'A one-minute tour with Kivo': 'جولة في دقيقة مع كيفو',
  'Top of the ladder': 'قمة السلّم',
  '{value1} to your goal': 'بقي {value1} لتبلغ هدفك',
  'A one-minute tour of the app with Kivo': 'يأخذك كيفو في جولة مدتها دقيقة داخل التطبيق',
  'Used by the plan: {load} ({source})': 'تعتمد الخطة على: {load} ({source})',
  'Estimated max {value1} (was {value2})': 'أقصى وزن متوقع {value1} (كان {value2})',
  'Tour done!': 'انتهت الجولة!',
  'You train {value1} a week, and you start today.': 'ستتمرن {value1} في الأسبوع، وتبدأ اليوم.',
  "Yesterday was “{value1}”. Today is only “{value2}”, so that you don't repeat the whole workout two days in a row.":
    'كان تمرين أمس «{value1}». ولكي لا يتكرر كله في يومين متتاليين، يقتصر تمرين اليوم على «{value2}».',
  "You last did “{value1}” on {value2}, so it's time for it again.":
    'كان آخر «{value1}» يوم {value2}، واليوم دوره من جديد.',
  "You last did “{value1}” on {value2}, so it's time for it again. Some muscles are still recovering and get less work: {value3}.":
    'كان آخر «{value1}» يوم {value2}، واليوم دوره من جديد. وبعض العضلات ما زال يرتاح، فعمله أقل: {value3}.',
  "Your muscles have rested since {value1}, so it's time for “{value2}” again.":
    'ارتاحت عضلاتك منذ يوم {value1}، واليوم دور «{value2}» من جديد.',
  'Between the two': 'بينهما',
  '{value1} lifted': 'مجموع ما رفعته: {value1}',
  'You lifted {value1}, including your bodyweight': 'مجموع ما رفعته مع وزن جسمك: {value1}',
  "Do {value1}'s workout today": 'عوّض اليوم تمرين {value1}',
  Everybody: 'الجميع',
  'Weight lifted': 'مجموع ما رفعته',
  'Getting better': 'الأداء يتحسن',
  'Time for a check': 'حان وقت المراجعة',
  "We'll check it on {date}": 'نراجعه {date}',
  'done {times} in {days}': 'أدّيته {times} في {days}',
  "We'll check it after {days}": 'نراجعه بعد {days}',
  'Part of a video': 'جزء من فيديو',
  'Picture of the exercise': 'صورة التمرين',
  'Another country': 'بلد آخر',
  'One serving (see the label)': 'الحصة المكتوبة على الملصق',
  'Carbs and fat in balance': 'توازن بين الكربوهيدرات والدهون',
  'Eat within 8 hours and fast for the other 16': 'الأكل خلال ٨ ساعات والصيام ١٦ ساعة',
  'Belly muscles': 'عضلات البطن',
  'Add a new friend': 'إضافة صديق جديد',
  "On {value1} you did “{value2}”, so today it's time for “{value3}”.":
    'كان تمرين يوم {value1} «{value2}»، واليوم دور «{value3}».',
  'Enter the time like this: 7:20.': 'اكتب الوقت هكذا: ٧:٢٠.',
  'Swipe anywhere on the board with one thumb.': 'اسحب بإبهام واحد في أي مكان على اللوحة.',
  'Core exercises on machines and cables.': 'تمارين الجذع على الأجهزة والكيبل.',
  'Edit my details': 'عدّل بياناتك',
  'Standard Arabic': 'الفصحى',
  'Saved to your pelvic floor log, on this phone only.': 'حُفظت المجموعة في سجل قاع الحوض، على هاتفك فقط.',
  'Set complete': 'انتهت المجموعة',
  'Minutes for the main exercises': 'مدة الحركات الأساسية',
  'You reached level {value1}': 'وصلت إلى المستوى {value1}',
  'Workout note (optional)': 'ملاحظة للتمرين (اختيارية)',
  'Settings → App & language → Units (kg/lb, cm/in).':
    'الإعدادات ← التطبيق واللغة ← الوحدات (كجم/رطل، سم/بوصة).',
  'After a long break': 'بعد انقطاع طويل',
  'Would you prefer English or Egyptian Arabic?': 'هل تفضّل الإنجليزية أم العربية المصرية؟',
  'Cardio session length': 'مدة جلسة الكارديو',
  'Total calories': 'مجموع السعرات',
  'AI check (optional)': 'مراجعة بالذكاء الاصطناعي (اختيارية)',
  '{n} min of cardio': '{minutes} من الكارديو',
  '{n} min of mobility': '{minutes} من تمارين المرونة',
  'Your first steps': 'خطواتك الأولى',
  'Training block: week {value1} of {value2}': 'المرحلة: الأسبوع {value1} من {value2}',
  'A friend is free to train with you': 'صديق متاح ليتمرن معك',
  'Your rest is over': 'انتهت الراحة',
  'Completed workouts': 'تمارين أنهيتها',
  "All done. Here's something that could help in your next workout.":
    'أنجزت كل شيء. قد يفيدك ما يلي في تمرينك القادم.',
  'Allow camera access or enter a username.': 'اسمح باستخدام الكاميرا أو اكتب اسم المستخدم.',
  'Sleep & resting heart rate': 'النوم والنبض أثناء الراحة',
  'Your skills and ladders': 'مهاراتك وسلالم تمارينك',
  'End this focus': 'أوقف التركيز على هذه العضلات',
  'Week {value1} of {value2}': 'الأسبوع {value1} من {value2}',
  'Personal record': 'رقم شخصي',
  'From your watch: about {value1} h {value2} min of sleep.': 'من ساعتك: نمت نحو {value1} س و{value2} د.',
  '{value1} GB': '{value1} غيغابايت',
  '{value1} MB': '{value1} ميغابايت',
  Dark: 'داكن',
  'Dark, tea-coloured urine, or pain and swelling far beyond normal soreness a day or two after training, or obvious weakness: stop training and see a doctor right away.':
    'أوقف التمرين وراجع الطبيب فورًا إن لاحظت بولًا داكنًا بلون الشاي، أو ضعفًا واضحًا، أو ألمًا وتورّمًا أشد بكثير من ألم العضلات المعتاد بعد التمرين بيوم أو يومين.',
  'Enter a distance of up to 100,000 m.': 'اكتب مسافة لا تزيد على ١٠٠٬٠٠٠ متر.',
  'The pictures look like a different exercise, so these notes may be wrong.':
    'يبدو أن الصور لتمرين آخر، فقد لا تنطبق الملاحظات.',
  'Every set counts for its muscle, with your own weight or with gym weights, so no muscle gets double the work.':
    'نحسب لكل عضلة مجموعاتها كلها، بوزن جسمك أو بالأثقال، فلا تتمرن أي عضلة أكثر مما يلزم.',
  'All your workouts are gentle.': 'كل تمارينك هادئة.',
  'Notes we removed because they judged your looks or sounded like medical advice: {value1}.':
    'حذفنا ملاحظات تنتقد الشكل أو تشبه النصيحة الطبية: {value1}.',
  "No equipment here, so you train with your bodyweight only. If there is some, turn on the area it's in, above.":
    'لا توجد أجهزة هنا، لذلك ستتمرن بوزن جسمك فقط. إذا كانت لديك أجهزة، ففعّل قسمها أعلاه.',
  'Always the same': 'الوزن نفسه',
  'Pick every weight you have: what one dumbbell weighs.':
    'اختر كل الأوزان المتاحة لديك (وزن الدمبل الواحد).',
  'How many more good reps you could have done. “2 in reserve” means: stop with 2 left. New to training? Start at 3. Not sure? Leave it blank.':
    'عدد التكرارات السليمة التي كان يمكنك أن تزيدها في آخر المجموعة. «٢ احتياطي» تعني: توقّف وما زال لديك تكراران. إن كنت مبتدئًا فابدأ بـ٣. لست متأكدًا؟ اترك الخانة فارغة.',
  'Your recent workouts usually start around {value1}, so we remind you at {value2}.':
    'تبدأ تمرينك عادةً نحو الساعة {value1}، فنذكّرك الساعة {value2}. نعرف ذلك من تمارينك الأخيرة.',
  'Rest 1 min before movement {value1}': 'دقيقة راحة قبل الحركة {value1}',
  'From gallery': 'من معرض الصور',
  'Why lighter?': 'لماذا وزن أخف؟',
  'Animated Coach Kivo': 'حركة المدرب كيفو',
  'Pelvic floor training (optional)': 'تمارين قاع الحوض (اختيارية)',
  'Front and back muscle map: original Velmo artwork.': 'رسم العضلات من الأمام والخلف: عمل أصلي لفيلمو.',
  'Lowest round (reps)': 'أقل عدد تكرارات في جولة',
  'Total reps': 'مجموع التكرارات',
  'Photos instead': 'صور بدلًا من الفيديو',
  'Circuit: {value1} in a row, rest after the round': 'دائرة: {value1} على التوالي، ثم راحة بعد كل جولة',
  'Sets in 7 days (1–30)': 'عدد المجموعات في ٧ أيام (١–٣٠)',
  'To keep your weight steady, change your food targets': 'عدّل أهداف الطعام ليثبت وزنك',
  'ages 30 to 39': 'جدول الأعمار ٣٠–٣٩ سنة',
  'You feel it when a set is saved, without looking at the screen':
    'تعرف أن المجموعة حُفظت دون أن تنظر إلى الشاشة',
  'Red muscles have been trained lately; yellow ones are probably ready. / 🔥 = weeks in a row with all your workouts done.':
    'العضلات الملوّنة بالأحمر مرّنتها مؤخرًا، وبالأصفر جاهزة غالبًا. / 🔥 = أسابيع متتالية أتممت فيها كل تمارينك.',
  "Provider: {value1}. The pictures show your body. They're sent once to be looked at, and we keep only the notes. This is the same consent as for food photos.":
    'مزوّد الذكاء الاصطناعي: {value1}. تُرسل الصور مرة واحدة للتحليل، ويظهر فيها جسمك. لا نحفظ الصور، بل الملاحظات فقط. والموافقة نفسها تشمل صور الطعام.',
  'We count the sets that train a muscle (half a set where it only assists), not its size.':
    'نحسب المجموعات التي تمرّن العضلة (ونصف مجموعة حين تكون العضلة مساعدة فقط)، لا حجم العضلة.',
  '{value1} kcal from activity': '{value1} سعرة محروقة بالحركة',
  "Earlier in the workout, more often, and with extra sets. That's all that changes.":
    'نمرّن هذه العضلات في بداية التمرين، ومرات أكثر، وبمجموعات إضافية. هذا كل ما سيتغير.',
  'From age 60, we need this before we get you ready for a meet':
    'بدءًا من سن ٦٠، هذا مطلوب قبل التحضير للبطولة',
  'Recovered muscles': 'العضلات التي ارتاحت',
  'Instead of {value1}': 'بدلًا من {value1}',
  'Leave group': 'غادر المجموعة',
  'Check your username, your name and the times when you can train.':
    'راجع اسم المستخدم والاسم المعروض ومواعيد تمرينك.',
  'Time for your set!': 'حان وقت المجموعة!',
  'Export CSV': 'صدّر ملف CSV',
  'Your latest workout': 'آخر تمرين أديته',
  'After surgery': 'بعد عملية جراحية',
  'Next check-in in {value1}.': 'المتابعة القادمة بعد {value1}.',
  'Square image with your record': 'صورة مربعة لأفضل رقم حققته',
  'Yes, remove it from the log': 'نعم، أزلها من السجل',
  'To level {value1}': 'الباقي حتى المستوى {value1}',
  'Ease the pain and keep moving': 'خفّف الألم وتحرّك',
  '100 completed workouts': '١٠٠ تمرين مكتمل',
  'Ask AI (for mixed dishes)': 'اسأل الذكاء الاصطناعي (للأطباق المركبة)',
  'First workout': 'أول تمرين',
  '10 completed workouts': '١٠ تمارين مكتملة',
  'Health & watch': 'الصحة والساعة الذكية',
  'Sign-in and cloud backup': 'تسجيل الدخول والنسخة السحابية',
  'Username, invites and groups': 'اسم المستخدم والدعوات ومجموعات الأصدقاء',
  'Two-week check-in': 'مراجعة كل أسبوعين',
  'best hold {value1} of {value2} s': 'أفضل ثبات لك: {value1} من {value2} ث',
  'Warm-up sets (first lift for each muscle)': 'مجموعات الإحماء (قبل أول حركة لكل عضلة)',
  'Main muscles': 'عضلات رئيسية',
  'Different: {value1}': 'الاختلاف: {value1}',
  'Scan a QR code': 'صوّر رمز QR',
  'After prostate surgery': 'بعد جراحة البروستاتا',
  'Your numbers and your muscle map appear after your first workout.':
    'ستظهر أرقامك وخريطة عضلاتك بعد أول تمرين.',
  '{value1} min of optional extras': 'إضافات اختيارية: {value1} د',
  "Each day's workout is here, set to your level. / Start it whenever you like.":
    'هنا ستجد تمرين يومك مناسبًا لمستواك. / ابدأه متى شئت.',
  'Muscle milestones': 'محطات تقدّم العضلات',
  'Food values: {value1}': 'القيم الغذائية: {value1}',
  "from your phone's time zone": 'من المنطقة الزمنية لهاتفك',
  'An account brings your plan, and keeps your data safe if you lose your phone. You can train without one too.':
    'بالحساب تصلك خطتك، وتبقى بياناتك محفوظة إن ضاع هاتفك. ويمكنك التمرن من دون حساب.',
  'Check my numbers': 'راجع أرقامي',
  'Training days • last 30 days': 'أيام التمرين • آخر ٣٠ يومًا',
  'These have hurt you lately: {value1}. We leave them out of your plan for at least a week, along with similar exercises that strain you as much or more.':
    'تمارين آلمتك مؤخرًا: {value1}. ستبقى خارج خطتك أسبوعًا على الأقل، ومعها كل تمرين مشابه يجهدك بقدرها أو أكثر.',
  "This is today's workout, set to your level. / Start it whenever you like.":
    'هذا تمرين اليوم، وهو يناسب مستواك. / ابدأه متى شئت.',
  '{value1} to level {value2}': 'بقي لك {value1} حتى المستوى {value2}',
  "I'll be there": 'سأحضر',
  'Today is a light day. Move a little if you feel like it.': 'اليوم خفيف. تحرك قليلًا إن رغبت.',
  "That's enough for today. Your next session starts with a question about your pain.":
    'هذا يكفي اليوم. تبدأ الجلسة القادمة بسؤال عن ألمك.',
};
