/** Of the training styles. */
export const STYLES_TEXTS: Readonly<Record<string, string>> = {
  Handstand: 'الوقوف على اليدين',
  'Off the chest': 'من الصدر',
  Conventional: 'ديدلفت تقليدي',
  "A new level: two sets today. You add a third once you can do the level's minimum reps in both.":
    'مستوى جديد: مجموعتان فقط اليوم. نضيف الثالثة عندما تبلغ فيهما الحد الأدنى من تكرارات المستوى.',
  "Warm up your wrists for a minute first (circles and light palm presses). If you have small parallel bars for the floor, they're easier on your wrists.":
    'ابدأ بإحماء رسغيك لمدة دقيقة (دوائر وضغط خفيف بالكفين). وإن كانت لديك مقابض متوازية فهي أريح لهما.',
  "Your last two workouts felt easy, so we've added a set here.":
    'كان آخر تمرينين سهلين، لذلك أضفنا مجموعة هنا.',
  'This is the lighter week you picked: each exercise has one set fewer, and nothing gets harder.':
    'هذا أسبوع التخفيف الذي اخترته: ينقص كل تمرين مجموعة واحدة، ولا تزيد الصعوبة.',
  "You have no bar, rings or sturdy table to pull on, so your back isn't trained. For now, put a strong towel round the handle of a closed door that opens away from you, and pull on the towel. With a doorway bar, you can start the pull-up ladder.":
    'لا توجد أداة لتمارين السحب (عقلة أو حلقات أو طاولة متينة)، لذلك تخلو خطتك من تمارين الظهر. لفّ منشفة متينة حول مقبض باب مغلق لا يُفتح نحوك، واسحب بها جسمك. وإن أحضرت عقلة للباب فيمكنك بدء سلّم العقلة.',
  'Extra sets on your ladders (and a short last exercise if there was still time), so that the workout fills the time you picked.':
    'أضفنا مجموعات إلى تمارينك المتدرجة (وتمرينًا ختاميًا قصيرًا إن بقي وقت) ليملأ التمرين الوقت الذي اخترته.',
  "You haven't done the level check yet. It takes two minutes on the Calisthenics page, and then each ladder starts at your real level.":
    'لم تختبر مستواك بعد. دقيقتان في صفحة الكالستنكس تكفيان ليبدأ كل سلّم من مستواك الفعلي لا من تقديرنا.',
  'How many full push-ups with good form can you do in a row?':
    'كم تكرارًا كاملًا وسليمًا من تمرين الضغط يمكنك أداؤه على التوالي؟',
  'How many full pull-ups can you do (from straight arms until your chin is over the bar)?':
    'كم تكرارًا كاملًا يمكنك أداؤه على العقلة (من التعلّق التام حتى يتجاوزها ذقنك)؟',
  "If you can't do one pull-up, how many seconds can you hang from the bar?":
    'إن لم تستطع أداء تكرار واحد على العقلة، فكم ثانية تستطيع البقاء معلّقًا؟',
  'How many full dips can you do on parallel bars?': 'كم تكرارًا كاملًا يمكنك أداؤه على المتوازي؟',
  'How many bodyweight squats with good form can you do in a row?':
    'كم تكرارًا سليمًا من السكوات بوزن جسمك يمكنك أداؤه دون توقف؟',
  'How many seconds can you hold a handstand against a wall?':
    'كم ثانية يمكنك الوقوف على يديك مستندًا إلى الحائط؟',
  'Both in the same workout': 'الكالستنكس والأثقال في التمرين نفسه',
  'Skills first, then the calisthenics ladders, then the gym lifts':
    'المهارات أولًا، ثم سلالم الكالستنكس، ثم الأثقال',
  'Hybrid: calisthenics for the movements you chose, gym lifts for the rest. Every set counts towards the same weekly total per muscle.':
    'هجين: كالستنكس للحركات التي اخترت أداءها بوزن جسمك، وأثقال للباقي. تُحسب كل المجموعات ضمن المجموع الأسبوعي نفسه لكل عضلة.',
  'About once a week a heavier press takes the place of push-ups, so you get stronger faster.':
    'مرة في الأسبوع تقريبًا، يحل تمرين دفع بوزن أثقل محل تمرين الضغط، لتقوى أسرع.',
  "Calisthenics day: skills and bodyweight ladders first, then gym lifts for the muscles you chose, and more lifts if there's time left.":
    'يوم الكالستنكس: المهارات وتمارين وزن الجسم المتدرجة أولًا، ثم العضلات التي اخترت تمرينها بالأثقال، ثم أثقال أخرى إن بقي وقت.',
  'Gym day today. On your next calisthenics day, your ladders carry on from where you left off.':
    'اليوم يوم الأثقال. في يوم الكالستنكس القادم تكمل سلالم تمارينك من حيث توقفت.',
  'CrossFit: warm-up, strength or skill work, the WOD (the main part, timed), then a cool-down.':
    'كروس فت: إحماء، ثم قوة أو مهارة، ثم الـWOD (الجزء الأساسي، ويُحسب وقته)، ثم تهدئة.',
  'Your first CrossFit workouts have a short, easy WOD, so that you learn the movements and your body adapts.':
    'أول تمارين الكروس فت: WOD قصير بمستوى التأسيس لتتعلم الحركات ويعتادها جسمك.',
  "You're in your first weeks or back after a break, so you do fewer sets, fewer reps of what makes you most sore, and never go to your last possible rep.":
    'الأسابيع الأولى (أو العودة بعد انقطاع): مجموعات أقل، وتكرارات أقل في الحركات التي يشتد بعدها ألم العضلات، والتوقف دائمًا قبل بلوغ أقصى قدرتك.',
  'A new WOD score': 'نتيجة WOD جديدة',
  "To keep you safe, we made today's WOD easier.": 'خففنا الـWOD اليوم حفاظًا على سلامتك.',
  "The muscles you need for the WOD are still tired, so today it's cardio intervals.":
    'ما زالت العضلات التي يحتاج إليها الـWOD مرهقة، لذلك تمرينك اليوم كارديو متقطع.',
  'Benchmark day: a fixed workout to measure yourself by. Log your score, so that you can compare it later.':
    'اليوم تمرين مرجعي: تمرين ثابت تقيس به مستواك. سجّل نتيجتك لتقارن بها لاحقًا.',
  "There's a time limit: when time is up, stop and log the reps you finished.":
    'للتمرين حد زمني: عند انتهائه توقف وسجّل التكرارات التي أتممتها.',
  'Light technique practice before the strength work: reps with good form and light weights, not a full workout.':
    'تدريب خفيف على الأداء قبل تمارين القوة: تكرارات سليمة بوزن خفيف، وليس تمرينًا كاملًا.',
  "No WOD fits your equipment and limits today, so it's strength work only.":
    'لا يوجد WOD يناسب أدواتك وقيودك اليوم، لذلك يقتصر تمرينك على القوة.',
  "The benchmark you picked doesn't fit today (equipment, level or time), so you get another WOD.":
    'التمرين المرجعي الذي اخترته غير مناسب اليوم، بسبب الأدوات أو المستوى أو المدة، لذلك جهّزنا لك WOD آخر.',
  'All movements allowed in WODs': 'كل الحركات مسموح بها في تمارين الـWOD',
  'WODs that are easy on your joints': 'تمارين WOD خفيفة على المفاصل',
  'No running in WODs': 'دون جري في تمارين الـWOD',
  'No jumping in WODs': 'دون قفز في تمارين الـWOD',
  'Space to run': 'يوجد مكان للجري',
  'No space to run': 'لا يوجد مكان للجري',
  'Your CrossFit skills were updated': 'تغيّرت مهاراتك المسجّلة في الكروس فت',
  'Fewer reps each round, for time': 'تكرارات متناقصة في أقصر وقت',
  'Rx (as written)': 'كما هو مكتوب (Rx)',
  'Powerbuilding: one heavy lift, then exercises to build muscle.':
    'قوة وبناء عضلات: رفعة ثقيلة واحدة، ثم تمارين لبناء العضلات.',
  "We've paused the preparation for your meet until Care mode allows the competition lifts.":
    'التحضير للبطولة متوقف حتى يسمح وضع العناية برفعات البطولة.',
  "Your meet is over, so we're back to your usual training blocks.":
    'انتهت بطولتك، فعدنا إلى مراحل تمرينك المعتادة.',
  'A lift that hurt in the last 48 hours is left out today, and so are exercises like it.':
    'استبعدنا اليوم رفعة آلمتك خلال آخر ٤٨ ساعة، ومعها ما يشبهها.',
  "We left out a squat, bench press or deadlift that your equipment or limits don't allow today.":
    'استبعدنا اليوم إحدى الرفعات الثلاث (السكوات أو ضغط الصدر أو الديدلفت)، لأن أجهزتك أو حالتك لا تسمح بها.',
  "The main lifts come first, while you're fresh.": 'الرفعات الأساسية أولًا وأنت في كامل نشاطك.',
  "Today you do an exercise that's easier on your lower back than the competition lift.":
    'اليوم تمرين أخف على أسفل ظهرك بدل رفعة البطولة.',
  'Light technique work: do each set with good form, and stop well before your limit.':
    'تدريب خفيف على طريقة الأداء: أدِّ كل تكرار بإتقان، وتوقف قبل أن تبلغ أقصى قدرتك بكثير.',
  'We chose this to make you stronger at the point where the bar gets stuck.':
    'اخترنا هذا التمرين لتقوى عند النقطة التي قلت إن البار يتعثر فيها.',
  "Your back carried heavy weights in the last 48 hours, so today's squat or deadlift stays light (stop 3 reps before your limit).":
    'تحمّل ظهرك أوزانًا ثقيلة خلال آخر ٤٨ ساعة، لذلك السكوات أو الديدلفت اليوم أخف (توقف وأنت ما زلت قادرًا على ٣ تكرارات).',
  'Your back has done enough heavy lifting this week, so today is lighter.':
    'أخذ ظهرك كفايته من الأوزان الثقيلة هذا الأسبوع، لذلك تمرين اليوم أخف.',
  'When you bench press a heavy weight without a spotter or safety arms, stop 2 reps before your limit.':
    'إن لم يكن لديك مساعد أو حواجز أمان، فأنهِ مجموعات ضغط الصدر الثقيلة وأنت ما زلت قادرًا على تكرارين.',
  'On heavy squats without safety arms or a spotter, stop 2 reps before your limit.':
    'إن لم تكن لديك حواجز أمان أو مساعد، فتوقف في السكوات الثقيل وأنت ما زلت قادرًا على تكرارين.',
  'Your energy is low: no heavy set today, only lighter ones.':
    'طاقتك منخفضة، لذلك اكتفينا بمجموعات أخف، دون مجموعة ثقيلة.',
  'These muscles are still tired, so you do one set fewer, with less weight.':
    'ما زالت هذه العضلات مرهقة، لذلك خففنا تمرينها وحذفنا منه مجموعة.',
  'No heavy sets of one rep: to keep you safe, every set has at least 3 reps.':
    'لا مجموعات ثقيلة من تكرار واحد: في كل مجموعة ٣ تكرارات على الأقل، حفاظًا على سلامتك.',
  'This lift is a little behind the others, so it gets one more set.':
    'هذه الرفعة متأخرة قليلًا عن غيرها، لذلك لها مجموعة إضافية.',
  "For a one-rep test, you need to have logged this lift on at least 12 days, so today's test is a set of several reps.":
    'الاختبار بتكرار واحد ثقيل يتطلب تسجيل هذه الرفعة في ١٢ يومًا على الأقل، لذلك يكون اختبار اليوم بعدة تكرارات.',
  "Without a spotter or safety arms, you don't try a one-rep max: the test is a set of several reps, and you stop before your last possible rep.":
    'دون مساعد أو حواجز أمان، لا تختبر نفسك بتكرار واحد بأقصى وزن، بل بعدة تكرارات بوزن أخف، وتوقف قبل أن تبلغ أقصى قدرتك.',
  'You lifted close to your max in the last 8 weeks, so this time the test is a set of several reps.':
    'رفعت خلال آخر ٨ أسابيع وزنًا قريبًا من أقصى وزن لك، لذلك سيكون الاختبار هذه المرة بعدة تكرارات.',
  'You chose to test with several reps instead of one heavy rep.':
    'اخترت اختبارًا بعدة تكرارات بدل تكرار واحد ثقيل.',
  "No test today: you're tired, or your back hasn't recovered from a heavy day. We'll test you when you're rested.":
    'تأجل الاختبار: جسمك مرهق اليوم أو ما زال ظهرك متأثرًا بيوم ثقيل. سنختبرك في يوم أنسب.',
  "For a safe test: set the safety arms just below the bottom of your squat, or have a spotter who knows how to help from behind. If the bar stops moving, set it down on the safety arms. Stop at once if anything hurts or you can't lift the bar with good form.":
    'للسلامة في الاختبار: اضبط حواجز الأمان أسفل أدنى نقطة في السكوات بقليل، أو استعن بمساعد يعرف كيف يسندك من الخلف. إن توقف البار فأنزله على الحواجز. توقف فورًا إن شعرت بألم أو اختل أداؤك.',
  'For your safety, never test your bench press with nothing to catch the bar. Have a spotter who knows how to help you, or safety arms set just below the height where the bar touches your chest. Stop at once if anything hurts.':
    'لسلامتك، لا تُجرِ اختبار ضغط الصدر أبدًا دون مساعد يعرف كيف يسندك، أو حواجز أمان أدنى بقليل من مستوى البار حين يلامس صدرك. توقف فورًا إن شعرت بألم.',
  "You don't need a spotter to test your deadlift, but if your back rounds or the bar drifts away from your legs, drop the bar and stop. Never carry on if it hurts.":
    'للسلامة في الاختبار: لا يحتاج الديدلفت إلى مساعد، لكن إن تقوّس ظهرك أو ابتعد البار عن ساقيك فأفلته وتوقف. لا تكمل أبدًا مع الألم.',
  'Lighter week: less weight, so that you can recover.': 'أسبوع تخفيف: أوزان أخف ليرتاح جسمك.',
  'Strongman event: do your reps with good form, and stop well before your limit.':
    'تمرين سترونغ مان: أدِّ كل تكرار بإتقان، وتوقف قبل أقصى قدرتك بكثير.',
  'Your last workout was very hard, so today each exercise has one set fewer, and nothing gets harder.':
    'كانت المرة السابقة صعبة جدًا، لذلك حذفنا اليوم مجموعة من كل تمرين، ولن نزيد الصعوبة.',
  'A short last exercise: only two sets.': 'ختام قصير: مجموعتان لا أكثر.',
  'Competition lift.': 'من رفعات البطولة.',
  'A variation of the competition lift.': 'تمرين مشابه لرفعة البطولة.',
  'Before the meet: medium weights, few sets.': 'تخفيف قبل البطولة: أوزان متوسطة ومجموعات قليلة.',
  'The weight you start with here comes from your main lifts; adjust it if the first set feels too easy or too hard.':
    'حسبنا وزن البداية من أرقامك في الرفعات الأساسية؛ عدّله إن كانت المجموعة الأولى أسهل أو أصعب من اللازم.',
  'Welcome back! After {value1} days off, you start today with the lowest number of reps for your level.':
    'أهلًا بعودتك! بعد غياب {value1} يومًا، نبدأ اليوم بأقل عدد تكرارات في مستواك.',
  'Strength in a 4-week cycle: sets of {value1} at {value2}% of your estimated max. Always stop before your last possible rep.':
    'تمارين قوة متدرجة على ٤ أسابيع: مجموعات من {value1} بوزن {value2}٪ من أقصى وزن متوقع لك، ودائمًا دون أن تبلغ أقصى قدرتك.',
  'Reps in the first set: {value1}, at an effort of {value2} out of 10. Each set shows its weight.':
    'تكرارات المجموعة الأولى: {value1}، بجهد {value2} من ١٠. وستجد وزن كل مجموعة مكتوبًا.',
  'This block: week {value1} of {value2}.': 'هذه المرحلة: الأسبوع {value1} من {value2}.',
  'Days until the meet: {value1}. Your plan leads up to it.':
    'الأيام المتبقية حتى البطولة: {value1}. وبرنامجك يجهّزك لها.',
  "Max-test day: after a full warm-up, lift 91% of your target once, then 96% once. If the lift at 96% is slow or a struggle, stop there: that's today's max. If not, lift the target itself.":
    'يوم اختبار أقصى وزن: بعد إحماء كامل، تكرار بـ٩١٪ من هدفك، ثم تكرار بـ٩٦٪، ثم الهدف نفسه. إن كان تكرار الـ٩٦٪ بطيئًا أو شاقًا فتوقف عنده: هذا أقصى وزن لك اليوم.',
  'A safer test, with no very heavy lift: one set of {value1} or more reps at a fixed weight. Stop when you could still do {value2} more. Your max is calculated from the reps, so log them exactly.':
    'اختبار أكثر أمانًا، دون رفعة واحدة ثقيلة جدًا: مجموعة واحدة بوزن ثابت، عدد تكراراتها {value1} أو أكثر. توقف قبل أن تبلغ أقصى قدرتك (تكرارات احتياطية: {value2}). يُحسب أقصى وزن من عدد التكرارات، فسجّله بدقة.',
  'Practice for your first attempt at the meet: one rep.': 'تدريب على محاولتك الأولى في البطولة: تكرار واحد.',
  'Weights and machines at a gym, or your bodyweight at home': 'أوزان وأجهزة في النادي، أو وزن جسمك في البيت',
  'Bodyweight ladders you climb step by step, plus skills':
    'تمارين بوزن جسمك على مستويات تصعدها خطوة بخطوة، ومهارات تتعلمها',
  'Heavy squat, bench and deadlift for strength': 'سكوات وضغط الصدر وديدلفت بأوزان ثقيلة لزيادة القوة',
  'tested max': 'أقصى وزن من اختبار',
  'you typed it': 'كتبته بنفسك',
  'Medium weights and more reps, to build muscle and practise your technique. The weights go up a little each week.':
    'أوزان متوسطة وتكرارات أكثر لبناء العضلات وإتقان طريقة الأداء. ترتفع الأوزان قليلًا كل أسبوع.',
  'Fewer reps, heavier weights. Your strength grows on the base you built.':
    'تكرارات أقل وأوزان أثقل. تُبنى القوة على الأساس الذي وضعته.',
  'Fewer sets, but with heavy weights near your max, so that your body gets used to heavy lifting before the meet.':
    'مجموعات أقل بأوزان قريبة من أقصى وزن ترفعه، ليعتاد جسمك الأوزان الثقيلة قبل البطولة.',
  'A light week before the meet so you arrive fresh and strong.':
    'أسبوع خفيف قبل البطولة لتدخلها مرتاحًا وقويًا.',
  'A lighter week, so that your body recovers and you come back stronger.':
    'أسبوع أخف ليتعافى جسمك وتعود أقوى.',
  "Meet day: you'll find your attempts and warm-ups under “Meet”.":
    'يوم البطولة: ستجد المحاولات والإحماء في «البطولة».',
  'Your maxes': 'أوزانك القصوى',
  "Where's this from?": 'من أين جاء هذا الرقم؟',
  'Program settings': 'إعدادات البرنامج',
  'RPE is how hard a set felt, out of 10. RPE 8 means you could have done 2 more reps.':
    'الـRPE هو درجة صعوبة المجموعة على مقياس من ١٠. مثلًا RPE 8 يعني أنك كنت تستطيع أداء تكرارين آخرين.',
  'Your style now': 'أسلوبك الآن',
  'Your style now • Bodyweight': 'أسلوبك الآن • وزن الجسم',
  'Not your current training style': 'ليس أسلوب تمرينك الآن',
  "What's this block?": 'ما هذه المرحلة؟',
  'With a meet: base → strength → peak → taper → meet.':
    'إن كانت لديك بطولة: أساس ← قوة ← ذروة ← تخفيف ← البطولة.',
  'Without a meet, your plan repeats base → strength → peak, with lighter weeks in between.':
    'إن لم تكن لديك بطولة، فستتكرر الخطة: أساس ← قوة ← ذروة، وبينها أسابيع تخفيف.',
  'Back and whole body: how ready you are after the heavy lifts of the last 7 days. At 75% or more, you can lift heavy; under 50%, a lighter day is better.':
    'جاهزية الظهر والجسم كله: نحسبها من الرفعات الثقيلة في آخر ٧ أيام. من ٧٥٪ فأكثر يمكنك رفع وزن ثقيل، أما تحت ٥٠٪ فالأفضل يوم أخف.',
  'you lifted heavy in the last 48 h': 'رفعت أوزانًا ثقيلة خلال آخر ٤٨ ساعة',
  'ready for a heavy lift': 'جاهز لرفعة ثقيلة',
  'a bit tired': 'مرهق قليلًا',
  Powerbuilding: 'قوة وتضخيم',
  'One heavy lift in each workout, then exercises to build muscle.':
    'رفعة ثقيلة واحدة في كل تمرين، ثم تمارين لبناء العضلات.',
  "Your training style isn't powerlifting right now. These settings apply once you pick it.":
    'أسلوب تمرينك الآن ليس الباور ليفتنغ. تسري هذه الإعدادات عندما تختاره.',
  'Switch to powerlifting': 'اختر الباور ليفتنغ',
  "This is your estimated max: the most you could lift once. It comes from sets of 3–8 reps, so you don't need to test it. Your working weights are a percentage of it. If you enter a max yourself, we use it for 4 weeks, then estimate it from your sets again.":
    'هذا أقصى وزن متوقع لك في تكرار واحد، نحسبه من مجموعات ٣–٨ تكرارات، فلا تحتاج إلى اختباره. وأوزان تمرينك نسبة منه. الوزن الأقصى الذي تكتبه يُستخدم ٤ أسابيع، ثم نحسبه من مجموعاتك من جديد.',
  'Type your max yourself': 'اكتب بنفسك أقصى وزن ترفعه',
  'Maxes saved. The plan uses them for 4 weeks, then works from your logged sets again.':
    'حُفظت أوزانك القصوى. تعتمد عليها الخطة لمدة ٤ أسابيع، ثم تحسبها من مجموعاتك المسجّلة.',
  'Powerlifting is on. Your next workout starts with squat, bench or deadlift.':
    'الباور ليفتنغ مفعّل. يبدأ تمرينك القادم بالسكوات أو ضغط الصدر أو الديدلفت.',
  'Back to how it was.': 'عاد كل شيء كما كان.',
  "No meet • add one, and we'll get you ready for it and plan your attempts":
    'لا بطولة • أضف بطولتك إن كانت لديك، لنجهّزك لها ونحسب محاولاتك',
  'In how many weeks?': 'بعد كم أسبوع؟',
  'Bench only': 'ضغط الصدر فقط',
  'Remove the meet': 'أزل البطولة',
  'Enter your max first': 'أدخل أولًا أقصى وزن ترفعه',
  'Your first attempt is a weight that you could lift three times, and your second lies halfway between your first and your third.':
    'المحاولة الأولى وزن يمكنك رفعه ٣ مرات، والثانية وزن في المنتصف بين الأولى والثالثة.',
  'If your second attempt was easy, add 2.5–5 kg to the third attempt shown above. If the second took all your strength, make the third only 2.5 kg heavier than the second.':
    'إن كانت المحاولة الثانية سهلة فزد على الثالثة المكتوبة أعلاه ٢٫٥–٥ كجم. وإن احتاجت إلى كل قوتك فاجعل الثالثة أثقل من الثانية بـ٢٫٥ كجم فقط.',
  'At the bottom': 'في الأسفل',
  'Halfway up': 'في منتصف الحركة',
  'rep test (6 or more reps, lighter weight)': 'اختبار تكرارات: ٦ أو أكثر بوزن أخف',
  'no test': 'دون اختبار',
  'No test': 'دون اختبار',
  'log this lift on 12 different days first': 'يلزم أولًا تسجيل هذه الرفعة في ١٢ يومًا مختلفًا',
  "you haven't told us about a spotter or safety arms": 'لم تخبرنا بوجود مساعد أو حواجز أمان',
  'you did one rep at your max in the last 8 weeks': 'أديت تكرارًا واحدًا بأقصى وزن خلال آخر ٨ أسابيع',
  'Where does the lift slow down?': 'أين تتعثر الرفعة؟',
  'Not chosen yet • once you choose, we add a support exercise for 6 weeks':
    'لم تختر بعد • حين تختار، نضيف تمرينًا مساعدًا لمدة ٦ أسابيع',
  'Pick the point where the lift slows down, and a support exercise will work on it for 6 weeks.':
    'اختر النقطة التي تتباطأ عندها الرفعة، لنضيف لها تمرينًا مساعدًا لمدة ٦ أسابيع.',
  'How we set your weights': 'كيف تُحدد الأوزان؟',
  '% of max': 'نسبة من الوزن الأقصى',
  'Your squat': 'نوع السكوات',
  'Your deadlift': 'نوع الديدلفت',
  'What do you wear on your knees?': 'ماذا ترتدي على ركبتيك؟',
  'I have a spotter': 'معي مساعد عند الرفع',
  'Without a spotter or safety arms, stop heavy bench presses and squats 2 reps before your limit':
    'دون مساعد أو حواجز أمان، أنهِ مجموعات ضغط الصدر والسكوات الثقيلة قبل الفشل بتكرارين',
  'Max test': 'اختبار الوزن الأقصى',
  'No test while Care mode is on': 'لا اختبار ما دام وضع العناية مفعّلًا',
  'Not right now: your max comes from your sets': 'ليس الآن: نقدّر الوزن الأقصى من مجموعاتك',
  "Waiting for each lift's next heavy day": 'بانتظار اليوم الثقيل التالي لكل رفعة',
  'You have a meet: no separate test': 'أمامك بطولة، فلا حاجة إلى اختبار منفصل',
  'One heavy rep or several lighter ones, with safety rules':
    'تكرار ثقيل واحد أو عدة تكرارات أخف، بشروط أمان',
  'Max test (optional)': 'اختبار الوزن الأقصى (اختياري)',
  "Your plan estimates your max from your sets, so you don't need a test. If you'd like to do one anyway, each lift has a test that suits it.":
    'تقدّر الخطة الوزن الأقصى من مجموعاتك دون اختبار. وإن أردت اختبارًا، فلكل رفعة اختبار يناسبها.',
  'No max tests while Care mode is on: we estimate your max from your usual sets.':
    'ما دام وضع العناية مفعّلًا، نقدّر أقصى أوزانك من مجموعاتك المعتادة دون اختبارات.',
  'No max tests or single heavy reps for now: we estimate your max from sets of 3–8 reps.':
    'لا اختبارات للوزن الأقصى الآن ولا رفعات ثقيلة بتكرار واحد. نقدّر الوزن الأقصى من مجموعات فيها ٣ إلى ٨ تكرارات.',
  'You already have a test waiting at the top of this page. You can cancel it there.':
    'لديك اختبار ينتظرك في أعلى هذه الصفحة. يمكنك إلغاؤه من هناك.',
  "You have a meet coming up. Your plan gets you ready for it and calculates your attempts from your sets, so there's no separate test.":
    'لديك بطولة، والخطة تجهّزك لها وتحسب محاولاتك من مجموعاتك، فلا حاجة إلى اختبار منفصل.',
  'Several lighter reps (safer)': 'عدة تكرارات بوزن أخف (أكثر أمانًا)',
  'You tested your max less than 8 weeks ago. If that was a single rep close to your max, the next test uses more reps.':
    'اختبرت أقصى وزن لك قبل أقل من ٨ أسابيع. إن كان الاختبار تكرارًا واحدًا بوزن قريب من الأقصى، فسيكون التالي بعدة تكرارات.',
  'Before testing, have a spotter who knows what to do, or set safety arms or pins for the squat and bench press. Never test the bench press with nothing to catch the bar. Warm up fully, and stop at once if anything hurts or your form gets worse.':
    'قبل الاختبار: استعن بمساعد يعرف كيف يسندك، أو بحواجز أمان مضبوطة للسكوات وضغط الصدر. لا تختبر ضغط الصدر أبدًا دون مساعد أو حواجز تمنع سقوط البار عليك. ابدأ بإحماء كامل، وتوقف فورًا إن شعرت بألم أو اختل أداؤك.',
  'Understood: I have a spotter or safety arms': 'فهمت، ولديّ مساعد أو حواجز أمان',
  'Test my max': 'اختبر أقصى وزن ترفعه',
  "OK: you'll test each lift on its first heavy day in the next two weeks. If you're tired that day, the test waits.":
    'حسنًا: الاختبار في أول يوم ثقيل لكل رفعة خلال الأسبوعين القادمين. وإن كنت متعبًا يومها أجّلناه.',
  "You test each lift on its first heavy day in the next two weeks. If you're tired that day, the test waits.":
    'الاختبار في أول يوم ثقيل لكل رفعة خلال الأسبوعين القادمين. وإن كنت متعبًا يومها أجّلناه.',
  'Max test coming up': 'اختبار الوزن الأقصى قادم',
  'Test cancelled.': 'ألغينا الاختبار.',
  '1.5 h after iftar': 'بعد الإفطار بساعة ونصف',
  '2.5 h after iftar': 'بعد الإفطار بساعتين ونصف',
  'The duration you chose covers the main exercises only. Extras add to it, and you can skip them.':
    'المدة التي اخترتها تشمل التمارين الأساسية فقط. الإضافات تزيد عليها، ويمكنك تخطيها.',
  'Start an extra now, without a workout': 'ابدأ إحدى الإضافات الآن، دون تمرين',
  'You have a workout in progress. Finish it first, then start any of these.':
    'لديك تمرين جارٍ. أكمله أولًا، ثم اختر من هنا.',
  'Extras are optional, and you can skip any of them during the workout. Each one adds time: the duration you chose covers the main exercises only.':
    'الإضافات اختيارية، ويمكنك تخطيها أثناء التمرين. المدة التي اخترتها تشمل التمارين الأساسية فقط، وكل إضافة تطيل التمرين.',
  'Steady cardio means a pace where you can still talk. It tires your body the least.':
    'الكارديو الهادئ يكون بوتيرة تستطيع معها الكلام، وهو الأقل إرهاقًا لجسمك.',
  'We never plan hard intervals for the day before leg day, so your legs stay fresh.':
    'لا نضع أبدًا التدريب المتقطع الشديد في اليوم السابق لتمرين الساقين، لتبقيا مرتاحتين.',
  'From age 60, or in Care mode, cardio stays easy on your joints.':
    'من سن ٦٠ أو في وضع العناية يبقى الكارديو خفيفًا على المفاصل.',
  '2 to 6 exercises one after the other · for your current workout':
    'من ٢ إلى ٦ حركات على التوالي • للتمرين الحالي',
  "Enter the dates and times for where you are. We use them only to plan your workouts: they aren't prayer times or medical advice. Your food and water targets stay the same.":
    'أدخل التواريخ والأوقات بتوقيتك المحلي. نرتّب بها تمارينك فقط، وهي ليست مواقيت صلاة ولا نصيحة طبية. وتبقى أهداف الطعام والماء كما هي.',
  "“Fewer sets” means about 75% of your sets (at least one). You stop each set 3 or more reps before your limit, and your weights don't go up. Your food and water targets stay the same.":
    'مع «مجموعات أقل» تؤدي نحو ٧٥٪ من مجموعاتك (واحدة على الأقل)، وتتوقف في كل مجموعة وأنت ما زلت قادرًا على ٣ تكرارات أو أكثر، دون زيادة الأوزان. وتبقى أهداف الطعام والماء كما هي.',
  "That date isn't valid": 'هذا التاريخ غير صالح',
  'Saved. Your Ramadan workouts will be lighter.': 'حُفظ. ستكون تمارينك في رمضان أخف.',
  "Choose the exercises in the order you'll do them. Do one set of each, then repeat the round. Sets you've logged stay.":
    'اختر التمارين بالترتيب. أدِّ مجموعة من كل تمرين، ثم كرّر الجولة. تبقى المجموعات المسجّلة كما هي.',
  'Start a workout to choose its exercises, then save it as a routine.':
    'ابدأ تمرينًا لتختار حركاته، ثم احفظه في روتيناتك.',
  'Your exercises are grouped. The workout page shows the next one and your rest time between rounds.':
    'ربطنا التمارين. صفحة التمرين تعرض الحركة التالية والراحة بين الجولات.',
  'Weights and machines: the regular program in any gym.': 'أوزان وأجهزة: البرنامج المعتاد في أي نادٍ رياضي.',
  'Anyone who wants muscle, strength or fitness. The best place to start.':
    'لكل من يريد بناء العضلات أو القوة أو اللياقة. أفضل بداية.',
  'This is the standard style. You choose your goal, days and split under “Program & schedule”.':
    'هذا هو الأسلوب الافتراضي. تختار هدفك وأيامك وتقسيم تمارينك من «البرنامج والأيام».',
  'Bodyweight exercises, one level harder at a time, plus skills.':
    'تمارين ومهارات بوزن جسمك، على مستويات تصعدها خطوة بخطوة.',
  'Anyone who trains at home or in a park, or wants to learn a handstand or muscle-up.':
    'لكل من يتمرن في البيت أو في حديقة عامة، أو يريد تعلّم الوقوف على اليدين أو الصعود فوق العقلة.',
  'Your goal changes to Calisthenics, and your split depends on how many days you train. You start with a 2-minute level check.':
    'يصبح هدفك «الكالستنكس»، ويتحدد التقسيم بعدد أيام تمرينك. وتبدأ باختبار مستوى مدته دقيقتان.',
  'Anyone who wants to build up pull-ups and push-ups level by level, and to train their legs with weights.':
    'لكل من يريد التدرّج في العقلة والضغط، وتمرين ساقيه بالأثقال.',
  'You choose which muscles to train with bodyweight and which with weights, on the same day or on different days.':
    'تختار العضلات التي تمرّنها بوزن جسمك والتي تمرّنها بالأثقال، في اليوم نفسه أو في يومين مختلفين.',
  'Anyone who likes hard and varied workouts, or trains at a CrossFit gym.':
    'لكل من يحب التمارين الشاقة والمتنوعة، أو يتمرن في نادي كروس فت.',
  'Heavy squat, bench and deadlift for strength.': 'سكوات وضغط الصدر وديدلفت بأوزان ثقيلة لزيادة القوة.',
  'Anyone who wants to lift heavier or has a meet coming up.': 'لكل من يريد رفع أوزان أثقل، أو يستعد لبطولة.',
  'Workouts start with the three lifts; your weights come from your maxes.':
    'تبدأ التمارين بالرفعات الثلاث، وتُحسب أوزانها من أقصى ما ترفعه.',
  "Style shapes your whole program. Want just one workout in another style? Change it under “Today's workout”.":
    'الأسلوب يحدد شكل برنامجك كله. هل تريد تمرينًا واحدًا بأسلوب آخر؟ غيّر أسلوبه من «تمرين اليوم».',
  'Your past workouts and your fatigue count in every style. You can switch back any time, and undo each change.':
    'كل الأساليب تراعي تمارينك السابقة وإرهاقك. يمكنك العودة إلى أسلوبك السابق في أي وقت، والتراجع عن أي تغيير.',
  'From your next workout': 'ابتداءً من تمرينك القادم',
  "Today's workout only": 'تمرين اليوم فقط',
  'Your history still counts, and you can undo this after you save.':
    'تبقى تمارينك السابقة محسوبة، ويمكنك التراجع بعد الحفظ.',
  'The first two workouts are short and light so your body can adapt.':
    'أول تمرينين قصيران وخفيفان ليعتاد جسمك التمرين.',
  "Your weights come from your sets. A max test is optional. It isn't offered to beginners, to people aged 60 or over, or in Care mode.":
    'تتحدد أوزانك من مجموعاتك. اختبار الوزن الأقصى اختياري، وغير متاح للمبتدئين ولا لمن بلغوا الستين ولا في وضع العناية.',
  'You do your pulling and pushing exercises with your bodyweight, and train your legs with weights. You can change that.':
    'السحب والدفع بوزن جسمك، وتدريب الساقين بالأثقال؛ ويمكنك تغيير ذلك.',
  'Your goal and days stay the same. The program goes back to weights and machines.':
    'لا يتغير هدفك ولا أيام تمرينك. ويعود البرنامج إلى الأوزان والأجهزة.',
  'Tap any ladder to see its details or change your level.': 'افتح أي سلّم لترى تفاصيله أو تغيّر مستواك.',
  'Calisthenics settings': 'إعدادات الكالستنكس',
  "This is general training, not a rehab program. If you feel sharp pain in your wrist, elbow or shoulder, stop. Once the pain is gone, go back a level; if it doesn't go away, see a doctor.":
    'هذا تدريب عام، وليس برنامج تأهيل. إن شعرت بألم حاد في الرسغ أو المرفق أو الكتف، فتوقف. حين يزول الألم ارجع إلى مستوى أسهل، وإن لم يزل فاستشر طبيبًا.',
  'Part of your hybrid training': 'جزء من برنامجك الهجين',
  'How do exercise ladders work?': 'كيف تعمل سلالم التمارين؟',
  'How this mode works': 'كيف يعمل هذا الوضع؟',
  "Each movement (push-ups, pull-ups, dips, squats…) has a ladder from easiest to hardest. You train only the level you're on.":
    'لكل حركة (الضغط، العقلة، المتوازي، السكوات…) سلّم من الأسهل إلى الأصعب. وتتمرن على المستوى الذي بلغته فقط.',
  "Hit the target (e.g. 3 × 8 reps or a 15-second hold) and you move up a level automatically. Mark the exercise as easy twice when you're near the target, and you move up early.":
    'حقق الهدف (مثل ٣ × ٨ تكرارات أو ثبات ١٥ ثانية) ليرتفع مستواك تلقائيًا. وإن سجّلت مرتين أن التمرين سهل وأنت قريب من الهدف، فسيرتفع مستواك قبل أن تبلغه.',
  "Skills (handstand, front lever, planche…) come first, while you're fresh, with short holds to protect your tendons.":
    'نبدأ بالمهارات (الوقوف على اليدين، التعلّق الأفقي، الثبات الأفقي…) وأنت في كامل نشاطك، ونحدّ من وقت الثبات لحماية الأوتار.',
  'We use your holds and your bodyweight to estimate how tired your muscles are and to colour the muscle map. After more than two weeks off, you start again gently.':
    'نراعي وقت الثبات ووزن جسمك عند تقدير إرهاق عضلاتك وتلوين خريطة العضلات. وإن انقطعت أكثر من أسبوعين، فستعود إلى التمرين تدريجيًا.',
  'You do both gym training and calisthenics, so these skills and ladders are part of your program.':
    'تتمرن بالأثقال والكالستنكس معًا، فهذه المهارات وسلالم التمارين جزء من برنامجك.',
  'Hybrid settings': 'إعدادات البرنامج الهجين',
  'Your goal changes to calisthenics, and your split depends on how many days you train (up to 3 days: full body; 4: upper/lower; 5–6: push/pull/legs).':
    'يصبح هدفك الكالستنكس، ويتبع التقسيم عدد أيام تمرينك (حتى ٣ أيام: الجسم كله؛ ٤ أيام: علوي وسفلي؛ ٥–٦ أيام: دفع وسحب وأرجل).',
  'Calisthenics mode is on. Do the level check below, so that you start at your level.':
    'وضع الكالستنكس مفعّل. أجرِ اختبار المستوى في الأسفل لتبدأ من مستواك.',
  'Still working on this level': 'ما زلت تتدرب على هذا المستوى',
  'Locked for now': 'مقفل حاليًا',
  "Needs equipment you don't have": 'يحتاج إلى أدوات ليست لديك',
  'No skill picked yet. Handstand, front lever, muscle-up…':
    'لم تختر مهارة بعد، مثل الوقوف على اليدين أو التعلّق الأفقي أو الصعود فوق العقلة.',
  'Pick a skill': 'اختر مهارة',
  "For the next level: {count} of {name} • you're at {best}":
    'للمستوى التالي: {count} في «{name}» • وصلت إلى {best}',
  'All your muscles are set to gym work right now. Change this in “Hybrid settings”.':
    'برنامجك يمرّن كل عضلاتك بالأثقال حاليًا. يمكنك تغيير ذلك من «إعدادات البرنامج الهجين».',
  'Your levels stay saved': 'تبقى مستوياتك محفوظة',
  'Two minutes: answer what you know; anything you skip keeps its level.':
    'يستغرق الاختبار دقيقتين. أجب عما تعرفه، وما تتخطاه لا يتغيّر مستواه.',
  'Set my levels': 'حدّد مستوياتي',
  'Each ladder is set to your level. If one feels too easy or too hard, open it and change your level.':
    'ضبطنا كل سلّم على مستواك. إن كان أحد السلالم سهلًا أو صعبًا عليك، فافتحه وغيّر مستواك فيه.',
  'Needs a pull-up bar, dip bars or rings, depending on the level. Add what you have under “Your equipment” in “Calisthenics settings”.':
    'يحتاج إلى العقلة أو المتوازي أو الحلقات حسب المستوى. أضف ما لديك منها في «أدواتك» ضمن «إعدادات الكالستنكس».',
  'No sets logged at this level yet.': 'لم تسجّل مجموعات في هذا المستوى بعد.',
  'Best hold last time: {best} of {exit} s': 'أفضل ثبات في المرة السابقة: {best} من {exit} ث',
  'Best set last time: {best} of {exit} reps': 'تكرارات أفضل مجموعة في المرة السابقة: {best} من {exit}',
  'Pick the hardest level whose target you can reach today with good form.':
    'اختر أصعب مستوى يمكنك بلوغ هدفه اليوم بأداء سليم.',
  'Fewer reps at a harder level: the fastest way to new skills.':
    'تكرارات أقل في مستوى أصعب: أسرع طريق إلى المهارات.',
  "That's the most straight-arm skills you can train at once. A new one replaces the oldest.":
    'بلغت الحد الأقصى لعدد مهارات الذراع المفرودة؛ وأي مهارة جديدة منها تحل محل الأقدم.',
  'Once the bodyweight version is easy (3 × 8). Needs a dip belt or weight vest.':
    'يناسبك عندما يسهل عليك التمرين بوزن جسمك وحده (٣ مجموعات من ٨ تكرارات). ستحتاج إلى حزام أوزان أو سترة أوزان.',
  'Where do you train? Pick a place, then change the equipment if you need to.':
    'أين تتمرن؟ اختر مكانًا ثم عدّل الأدوات عند الحاجة.',
  'This is the same equipment as in “Places & equipment”.':
    'هذه هي الأجهزة نفسها المسجّلة لمكانك في «الأماكن والأجهزة».',
  "Target reached! The next level ({name}) needs equipment you don't have. Once you have it, add it under “Your equipment” in “Calisthenics settings”.":
    'بلغت الهدف! يحتاج المستوى التالي ({name}) إلى أداة ليست لديك. حين تتوفر لديك، أضفها من «أدواتك» في «إعدادات الكالستنكس».',
  "Your training style isn't hybrid right now. These settings apply once you pick it.":
    'أنت لا تتمرن بالأسلوب الهجين الآن. تسري هذه الإعدادات حين تختاره.',
  "We count all the sets for a muscle over the week, with and without weights. If pull-ups have already worked your back, the gym lifts won't repeat that work.":
    'نعدّ مجموعات كل عضلة من الكالستنكس والأثقال معًا طوال الأسبوع. إن مرّنت ظهرك بالعقلة، فلن نكرر ذلك بالأثقال.',
  'Bodyweight training: exercises from easy to hard, and skills':
    'تدريب بوزن الجسم: تمارين متدرجة من الأسهل إلى الأصعب، ومهارات',
  'You trained {times} and levelled up on {ladders}.': 'تمرّنت {times}، وارتفع مستواك في {ladders}.',
  'You trained {times}.': 'تمرّنت {times}.',
  'Stuck for a while: {ladders}': 'دون تقدم منذ مدة: {ladders}',
  'You missed {workouts}, but you kept your levels.': 'فاتك {workouts}، ومستوياتك كما هي.',
  "Lower my level where I'm stuck": 'خفّض مستواي في التمارين التي لا أتقدم فيها',
  '8–12 reps or 15–30 s holds before moving up.':
    '٨–١٢ تكرارًا أو ثبات ١٥–٣٠ ثانية قبل الانتقال إلى المستوى التالي.',
  '12–20 reps or 30–60 s holds before moving up.':
    '١٢–٢٠ تكرارًا أو ثبات ٣٠–٦٠ ثانية قبل الانتقال إلى المستوى التالي.',
  'After {days} off, you go back one level.': 'غبت {days}، فعدنا إلى المستوى السابق.',
  'After {days} off, you start with the fewest reps of this level.':
    'غبت {days}، لذلك ستبدأ بأقل عدد من التكرارات في هذا المستوى.',
  'With the weight you add ({percent}% of your bodyweight), this is about as hard as: {name}':
    'مع الوزن الذي تضيفه ({percent}٪ من وزن جسمك)، يصبح التمرين بصعوبة {name}',
  'Next level: {name}': 'المستوى التالي: {name}',
  'Next: {name}': 'التالي: {name}',
  'Needs a pull-up bar, dip bars or rings, depending on the level.':
    'يحتاج إلى العقلة أو المتوازي أو الحلقات حسب المستوى.',
  'For now you train at the previous level, because this one is locked: {reason}':
    'ستتمرن الآن على المستوى السابق، لأن هذا المستوى ما زال مقفلًا: {reason}',
  'Four weeks have passed. Test yourself again to keep your levels up to date.':
    'مرت ٤ أسابيع: كرّر الاختبار لتبقى مستوياتك دقيقة.',
  'What you train for': 'هدفك من التدريب',
  'Back to regular training': 'ارجع إلى التمرين المعتاد',
  'Pick the skills you want to learn. At most {max} straight-arm skills (levers, planche, flag) at a time.':
    'اختر المهارات التي تريد تعلمها. مهارات الذراع المفرودة (التعلّق الأفقي، والثبات الأفقي على اليدين أو العمود): على الأكثر {max} في الوقت نفسه.',
  'Back to regular training. Your calisthenics levels are saved in case you want them again.':
    'عدت إلى التمرين المعتاد. مستوياتك في الكالستنكس محفوظة متى أردت الرجوع إليها.',
  'Almost ready': 'جاهز تقريبًا',
  'Level {i} of {n}': 'المستوى {i} من {n}',
  'Target: hold for {exit} seconds with good form in every set': 'الهدف: ثبات {exit} ث بإتقان في كل مجموعة',
  "Needs {count} of {name} • you're at {best}": 'يحتاج إلى {count} في «{name}» • وصلت إلى {best}',
  'Levelled up!': 'ارتفع مستواك!',
  'Back one level': 'عدنا إلى المستوى السابق',
  "You train the muscles you choose with your bodyweight, one level harder at a time (that's a “ladder”), and the rest with weights.":
    'اختر العضلات التي تمرّنها بوزن جسمك. لكل منها سلّم: كل مستوى أصعب قليلًا مما قبله. أما باقي العضلات فتمرّنها بالأثقال.',
  'You lift weights until you add equipment for the ladder (a pull-up bar, dip bars…)':
    'تمارين بالأثقال إلى أن تضيف أداة لتمارين وزن الجسم (العقلة، المتوازي…)',
  'Pull-up and row ladders, from hanging to one-arm pull-ups.':
    'سلالم العقلة والتجديف، من التعلّق حتى العقلة بذراع واحدة.',
  'Pulldowns and rows with weights and machines.': 'سحب علوي وتجديف بالأوزان والأجهزة.',
  'Push-up, dip and pike push-up ladders.': 'سلالم الضغط والمتوازي والضغط على شكل خيمة.',
  'A squat ladder that leads to pistol squats, plus single-leg bridges and Romanian deadlifts.':
    'مستويات السكوات وصولًا إلى السكوات بساق واحدة، ومعها جسر الحوض والديدلفت الروماني بساق واحدة.',
  'Weights first: your legs need more than your bodyweight until you can do pistol squats.':
    'الأثقال أولًا: وزن جسمك وحده خفيف على ساقيك إلى أن تتقن السكوات بساق واحدة.',
  'Calisthenics ladders and gym lifts in one plan': 'مستويات الكالستنكس ورفع الأثقال في خطة واحدة',
  "Choose below what to train with your bodyweight and what to train with gym weights. You'll see the difference in your next workout.":
    'اختر أدناه ما تمرّنه بوزن جسمك وما تمرّنه بالأثقال. وسترى الفرق في تمرينك القادم.',
  'Which muscles do you want to train with bodyweight exercises?': 'أي العضلات تمرّنها بوزن جسمك؟',
  'Every workout has skills, ladders and gym lifts.': 'في كل تمرين مهارات وحركات متدرجة وأثقال.',
  'Calisthenics days and gym days alternate.': 'يوم كالستنكس ويوم أثقال، بالتناوب.',
  'Switch to hybrid': 'اختر الأسلوب الهجين',
  'How do we count your sets?': 'كيف نعدّ مجموعاتك؟',
  'Every set counts for the muscle it trains, with your bodyweight or with gym weights, so no muscle gets double the work.':
    'نحسب لكل عضلة مجموعاتها كلها، بوزن جسمك أو بالأثقال، فلا تتمرن أي عضلة أكثر مما يلزم.',
  'A set of pull-ups counts for your back and biceps like a set of pulldowns. It also counts for fatigue and the muscle map.':
    'تُحسب مجموعة العقلة للظهر والبايسبس مثل مجموعة السحب العلوي، وتدخل في حساب الإرهاق وخريطة العضلات أيضًا.',
  "So when a ladder already trains a muscle, your weight training adds only what's still missing.":
    'فإذا كان أحد السلالم يمرّن عضلة ما، فلن تضيف لها تمارين الأثقال إلا ما ينقصها من مجموعات.',
  "On your program's training days": 'في أيام برنامجك',
  'Hybrid is on. Your next workout has calisthenics and gym lifts.':
    'الأسلوب الهجين مفعّل. في تمرينك القادم كالستنكس وأثقال.',
  'The same movements with fewer reps each round (like 21-15-9), as fast as you can.':
    'الحركات نفسها بتكرارات متناقصة (مثل ٢١-١٥-٩)، بأسرع ما يمكنك.',
  'Fewer reps each round': 'تكرارات متناقصة',
  'From age 60, check with your doctor first, then confirm the meet so that your plan prepares you for it.':
    'إن كان عمرك ٦٠ أو أكثر، فاستشر طبيبك أولًا، ثم أكّد مشاركتك في البطولة لتجهّزك الخطة لها.',
  'Keep going': 'تابع',
  'Confirm your meet in the “Meet” row below, and the plan will get you ready for it.':
    'أكّد البطولة في صف «البطولة» أدناه لتجهّزك الخطة لها.',
  'Level check • 2 minutes • you can skip it': 'اختبار المستوى • دقيقتان • يمكنك تخطيه',
  'Needs equipment': 'يحتاج إلى أدوات',
  ' (needs equipment)': ' (يحتاج إلى أدوات)',
  'No running': 'دون جري',
  'No jumping': 'دون قفز',
  'Powerlifting: squat, bench and deadlift first, then a few support exercises.':
    'باور ليفتنغ: السكوات وضغط الصدر والديدلفت أولًا، ثم بضعة تمارين مساعدة.',
  'The three lifts first, then a few support exercises.': 'الرفعات الثلاث أولًا، ثم بضعة تمارين مساعدة.',
  'Cancel the test': 'ألغِ الاختبار',
  ' (locked)': ' (مقفل)',
  'Hybrid: gym + calisthenics': 'هجين: رفع أثقال وكالستنكس',
  'Gym lifts and calisthenics in the same plan': 'رفع الأثقال والكالستنكس في الخطة نفسها',
  'Fast, varied high-intensity workouts': 'تمارين متنوعة وسريعة بجهد عالٍ',
  Weightlifting: 'رفع الأثقال',
  'I checked with my doctor': 'استشرت طبيبي',
  "The workouts in grey don't suit your equipment, your level or your time today. “Advanced” is only for people who train at Rx, with the full weights.":
    'التمارين ذات اللون الباهت لا تناسب أدواتك أو مستواك أو وقتك اليوم. و«متقدم» لمن يتمرن بأوزان Rx الكاملة فقط.',
  "Stop training and see a doctor right away if you have dark, tea-coloured urine, obvious weakness, or pain and swelling far beyond the soreness that's normal a day or two after training.":
    'أوقف التمرين وراجع الطبيب فورًا إن لاحظت بولًا داكنًا بلون الشاي، أو ضعفًا واضحًا، أو ألمًا وتورّمًا أشد بكثير من ألم العضلات المعتاد بعد التمرين بيوم أو يومين.',
  'Superset split up': 'فصلنا تمريني المجموعة المزدوجة',
  'Circuit split up': 'فصلنا تمارين الدائرة',
  "Today's WOD": 'الـWOD لهذا اليوم',
  "You get your WOD with today's workout": 'نجهّز الـWOD مع تمرين اليوم',
  'Benchmark results are only compared at the same level.':
    'لا نقارن نتائج التمارين المرجعية إلا في المستوى نفسه.',
  'The weights and movements exactly as written, for advanced athletes only. Otherwise we make them easier for you.':
    'الأوزان والحركات كما كُتبت، للمتقدمين فقط. إن لم تكن متقدمًا فسنخففها لك.',
  'You have the equipment for {pct}% of WOD movements.': 'تكفي أدواتك لـ{pct}٪ من حركات الـWOD.',
  'I train at a CrossFit gym': 'أتمرن في نادي كروس فت',
  'Street, track or treadmill. If you have none of these, you row or cycle instead.':
    'شارع أو مضمار أو جهاز مشي. وإن لم تجد أيًا منها، فالتجديف أو الدراجة بدل الجري.',
  'Movements you can do': 'الحركات التي تستطيع أداءها',
  "Movements you haven't chosen are swapped for easier ones.": 'نضع حركة أسهل مكان كل حركة لم تخترها.',
  "This is your next WOD. Start it from “Today's workout”, and log its sets there.":
    'هذا هو الـWOD القادم. ابدأه من «تمرين اليوم» وسجّل مجموعاته هناك.',
  'Fewer reps each round ({scheme}), as fast as you can':
    'الحركات نفسها بتكرارات متناقصة ({scheme}) بأسرع ما يمكن',
  'Going by your numbers, the {lift} is a little behind your other lifts, so it gets an extra set in the strength block.':
    'حسب أرقامك، مستواك في {lift} أقل قليلًا منه في بقية رفعاتك، فأضفنا لهذه الرفعة مجموعة في مرحلة القوة.',
  "You stayed well under the target twice in a row, so you go back to {value1}. Reach its target, and you'll move up again.":
    'كانت نتيجة آخر تمرينين أقل من المطلوب بكثير، فأعدناك إلى المستوى السابق: {value1}. حين تبلغ هدفه تصعد مجددًا.',
  "After {value1} days off, you step back one level to {value2}. Reach its target, and you'll move up again.":
    'عدد أيام غيابك: {value1}، لذلك نعود إلى المستوى السابق: {value2}. حين تبلغ هدفه تصعد مجددًا.',
  "Target hit! One more workout like this, then you move up to {value1}. It's a big step, and your knees and tendons need time to get ready for it.":
    'بلغت الهدف! حققه مرة أخرى، ثم انتقل إلى {value1}؛ فركبتاك وأوتارك تحتاج إلى وقت قبل الخطوة الأكبر.',
  "Still too hard: {value1}. We'll wait two weeks before you try it again. Until then, keep reaching this level's target.":
    'ما زال «{value1}» صعبًا عليك، لذلك ننتظر أسبوعين قبل المحاولة التالية. حافظ على هدفك الحالي.',
  "Target for every set: {value1}. The next level ({value2}) needs equipment you don't have yet.":
    'الهدف في كل مجموعة: {value1}. يحتاج المستوى التالي ({value2}) إلى أداة ليست لديك بعد.',
  "You hit the target, but the next level ({value1}) needs equipment you don't have. Once you have it, add it to your places and you'll go straight to that level.":
    'بلغت الهدف، لكن المستوى التالي ({value1}) يحتاج إلى أداة ليست لديك. حين تحصل عليها، أضفها إلى أجهزة مكانك لتنتقل إلى هذا المستوى مباشرةً.',
  "Not in today's workout: {value1}. There's no equipment for it here. Add some to this place.":
    'ليس في تمرين اليوم: {value1}. لا توجد أداة مناسبة هنا. أضف أداة إلى هذا المكان.',
  'Benchmark: {value1}': 'تمرين مرجعي: {value1}',
  'Next week: {value1} min of running, most of it so easy that you can talk while you run.':
    'الجري في الأسبوع القادم: {value1} د، معظمه بوتيرة هادئة تسمح بالكلام.',
  'You hit the target on {value1}, so you move up a level: {value2}.':
    'بلغت الهدف في {value1}، فانتقلت إلى المستوى التالي: {value2}.',
  'Target: {value1} reps on every set, then you move up to {value2}.':
    'عدد التكرارات المطلوب في كل مجموعة: {value1}. عندما تبلغه تنتقل إلى {value2}.',
  'Target: hold every set for {value1} seconds with good form. Then you move up to {value2}.':
    'الهدف: ثبات سليم لمدة {value1} ث في كل مجموعة، ثم تنتقل إلى {value2}.',
  'The next level is locked for now: {value1}': 'المستوى التالي مقفل الآن: {value1}',
  'A skill is still locked: {value1}': 'ما زالت إحدى المهارات مغلقة: {value1}',
  'You came close to the target in your last two workouts, and it felt easy, so you move up early: {value1}.':
    'كان تمريناك الأخيران سهلين واقتربت فيهما من الهدف، فانتقلت مبكرًا إلى {value1}.',
  'You also do one set of the previous level ({value1}), at its target, while your tendons get used to the new one.':
    'تؤدي أيضًا مجموعة من المستوى السابق ({value1}) بهدفها المعتاد، حتى تتكيف أوتارك مع المستوى الجديد.',
  "You haven't trained {value1} for a week, so it comes first today.":
    'مضى أسبوع دون تمرين «{value1}»، لذلك تبدأ به اليوم.',
  "With weights today: {value1}. Your calisthenics ladder needs equipment that isn't here, like a pull-up bar or dip bars.":
    'تمرين اليوم بالأثقال: {value1}. يحتاج سلّم الكالستنكس إلى أداة غير موجودة هنا، كالعقلة أو المتوازي.',
  'A lighter week of running: {value1} min, so that your legs can recover.':
    'أسبوع جري أخف: {value1} د، لترتاح ساقاك.',
  'Not logged yet': 'لم يُسجّل بعد',
  'Doing it today ✓': 'اخترته لليوم ✓',
  'Do it today': 'اختره لليوم',
  'The first two workouts are short and light while you learn the movements.':
    'التمرينان الأولان قصيران وخفيفان حتى تتعلم الحركات.',
  "Which standard weights (Rx): men's or women's?": 'أوزان Rx: للرجال أم للنساء؟',
  Men: 'الرجال',
  Women: 'النساء',
  'Recent results': 'آخر النتائج',
  'CrossFit is now your program. The first two workouts are short and light while you learn the movements.':
    'برنامجك الآن كروس فت. التمرينان الأولان قصيران وخفيفان حتى تتعلم الحركات.',
  'Finish everything as fast as you can, before time runs out.':
    'أكمل كل شيء بأسرع ما يمكن، قبل انتهاء الوقت المحدد.',
  'A long list of moves, done once, in order, as fast as you can.':
    'قائمة طويلة من الحركات تؤديها مرة واحدة بالترتيب، بأسرع ما يمكن.',
  'Repeat the round as many times as you can before time runs out.':
    'كرّر الجولة أكبر عدد ممكن من المرات قبل انتهاء الوقت.',
  "Every minute, do these movements; rest for what's left of the minute.":
    'أدِّ هذه الحركات مع بداية كل دقيقة، ثم استرح حتى تنتهي الدقيقة.',
  "Every minute: all of these in a row, then rest for what's left of the minute.":
    'كل دقيقة: أدِّ هذه الحركات كلها على التوالي، ثم استرح حتى نهاية الدقيقة.',
  "One movement a minute, in turn; rest for what's left of the minute.":
    'أدِّ الحركات بالتناوب، حركة في كل دقيقة، ثم استرح حتى نهاية الدقيقة.',
  'Finish everything as fast as you can': 'أكمل التمرين كله بأسرع ما يمكن',
  'Finish the rounds as fast as you can': 'أكمل الجولات بأسرع ما يمكن',
  '{rounds} as fast as you can': 'أكمل {rounds} بأسرع ما يمكن',
  'A long list done once, in order': 'قائمة طويلة من الحركات تؤديها مرة واحدة بالترتيب',
  'Meet removed.': 'أزلنا البطولة.',
  'Undo: back to my old style': 'ارجع إلى أسلوبك السابق',
  "Men's points": 'نقاط الرجال',
  "Women's points": 'نقاط النساء',
  'a lighter day is better': 'يُفضَّل يوم أخف',
  'The first two workouts are short and light. After that, each one is made for your level.':
    'التمرينان الأولان قصيران وخفيفان، ثم يأتي كل تمرين مناسبًا لمستواك.',
  "You haven't logged {value1} yet. Do it and log the score on the CrossFit page.":
    'لم تسجّل {value1} بعد. جرّبه وسجّل النتيجة في صفحة الكروس فت.',
  'Pistol squat': 'سكوات بساق واحدة',
  "To start with: {value1} min of running a week. If you're new to running, switch between running and walking.":
    'بداية الجري: {value1} د في الأسبوع، بالتناوب مع المشي إن كنت مبتدئًا.',
  'No jumping in WODs.': 'لا قفز في تمارين الـWOD.',
  'WODs will be easy on your joints (no jumps or sprints).':
    'ستكون تمارين الـWOD خفيفة على المفاصل (دون قفز أو جري سريع).',
  'Classic WODs you repeat every 2–3 months to measure progress. We compare results only at the same level.':
    'تمارين معروفة تعيدها كل شهرين أو ثلاثة لترى تقدمك. لا نقارن إلا نتائج المستوى نفسه.',
  'Score saved.': 'حُفظت النتيجة.',
  'A new record on this benchmark! 🎉': 'رقم شخصي جديد في هذا التمرين المرجعي! 🎉',
  'Scaled: the same workout with lighter weights and slightly easier movements.':
    'مخفّف: التمرين نفسه بأوزان أخف وحركات أسهل قليلًا.',
  "Pick men's or women's weights, and we'll suggest the right ones. If you don't, use a weight you can move fast.":
    'اختر أوزان الرجال أو النساء لنقترح عليك ما يناسبك. وإن لم تختر، فاستخدم وزنًا تستطيع تحريكه بسرعة.',
  'I ran out of time': 'انتهى الوقت قبل أن أكمل التمرين',
  'Extra reps': 'تكرارات إضافية',
  'Time! Log your score.': 'انتهى الوقت! سجّل نتيجتك.',
  "Time's up. Log the reps you finished.": 'انتهى الوقت. سجّل تكراراتك.',
  'As many rounds as you can in {minutes}': 'كرّر الجولة أكبر عدد ممكن من المرات في {minutes}',
  'single reps up to your max (91% → 96% → target)': 'تكرار واحد في كل مرة حتى أقصى وزن (٩١٪ ← ٩٦٪ ← الهدف)',
  "Weight class: {limit} kg (we don't advise losing weight for it)":
    'فئتك: {limit} كجم (لا ننصح بإنقاص الوزن من أجلها)',
  'Today is your day. Good luck!': 'اليوم يومك. بالتوفيق!',
  'The max test is paused for now, to keep your workouts gentle.':
    'اختبار الوزن الأقصى متوقف الآن، لتبقى تمارينك هادئة.',
  'Legs (squats, deadlifts, glute bridges)': 'أرجل (سكوات، ديدلفت، جسر الحوض)',
  'A calisthenics day, then a gym day': 'يوم كالستنكس ثم يوم رفع أثقال',
  'Calisthenics: {value1}. Gym: {value2}': 'كالستنكس: {value1}. رفع أثقال: {value2}',
  'Intervals (work / rest)': 'تدريب متقطع (تمرين وراحة)',
  'Tabata (20 s work / 10 s rest)': 'تاباتا (٢٠ ث تمرين / ١٠ ث راحة)',
  'Intervals {value1}/{value2}': 'تدريب متقطع {value1}/{value2}',
  Intervals: 'تدريب متقطع',
  '3 strength workouts and 2 runs: strength and fitness together.':
    '٣ أيام للقوة ويومان للجري: قوة ولياقة معًا.',
  '3 runs and 2 strength workouts that keep you strong.': '٣ أيام للجري ويومان للقوة، للحفاظ على قوتك.',
  '4 strength workouts and 2 easy runs for your heart.': '٤ أيام للقوة ويومان للجري الخفيف لصحة القلب.',
  Benchmarks: 'التمارين المرجعية',
  'All benchmarks': 'كل التمارين المرجعية',
  'What does “{format}” mean?': 'ما معنى «{format}»؟',
  'Minute {round}': 'الدقيقة {round}',
  'Round {round}: work • {seconds} s': 'جولة {round}: تمرين • {seconds} ث',
  "20 s work and 10 s rest, 8 times per movement, with a minute's rest between movements.":
    '٢٠ ث تمرين و١٠ ث راحة، ٨ مرات لكل حركة، مع دقيقة راحة بين الحركات.',
  'Fixed work and rest periods for a number of rounds.': 'فترات تمرين وراحة ثابتة المدة، لعدد من الجولات.',
  '{work} s work, {rest} s rest, 8 times per movement': '{work} ث تمرين و{rest} ث راحة، ٨ مرات لكل حركة',
  '{work} s work, {rest} s rest': '{work} ث تمرين و{rest} ث راحة',
  ' ({minutes}-min cap)': ' (حد زمني {minutes} د)',
  Weights: 'رفع الأثقال',
  'push / pull / legs': 'دفع وسحب وأرجل',
  'push/pull/legs + upper/lower': 'دفع وسحب وأرجل + علوي وسفلي',
  'Save maxes': 'احفظ أوزانك القصوى',
  Single: 'تكرار واحد',
  'One heavy rep, if allowed': 'تكرار ثقيل واحد، إن كان مسموحًا لك',
  'Yoke, stone, log… if you have them': 'هيكل ثقيل للكتفين، حجر، بار أسطواني غليظ… إن كانت لديك',
  'Maxes, meet and weak points': 'أقصى الأوزان والبطولة ونقاط الضعف',
  'Strength + running': 'رفع أثقال وجري معًا',
  'Weightlifting, calisthenics, hybrid, CrossFit or powerlifting':
    'رفع أثقال، كالستنكس، هجين، كروس فت أو باور ليفتنغ',
  'One program that combines lifting with bodyweight exercises that get harder level by level.':
    'تمارين متدرجة بوزن الجسم مع رفع الأثقال في برنامج واحد.',
  'Learn full push-ups with good form first.': 'أتقن الضغط الكامل أولًا.',
  'Build up to 15 pull-ups with good form before you start one-arm exercises.':
    'ابدأ تمارين الذراع الواحدة حين تستطيع أداء ١٥ تكرارًا متقنًا على العقلة.',
  'First learn to hold a handstand with your chest to the wall.':
    'أتقن أولًا الوقوف على اليدين وصدرك إلى الحائط.',
  'First learn to hold a handstand for 15 seconds without a wall.':
    'تحتاج أولًا إلى الوقوف على يديك ١٥ ثانية دون حائط.',
  'V-sits need strong shoulders: build up to 10 dips with good form first.':
    'يحتاج الثبات على شكل حرف V إلى كتفين قويتين: أتقن أولًا ١٠ تكرارات من تمرين المتوازي.',
  'From hanging knee raises to windshield wipers.':
    'من رفع الركبتين متعلّقًا بالعقلة إلى تحريك الساقين يمينًا ويسارًا.',
  'Work up to 5 chin-ups and 20 push-ups first, so that your shoulders are ready.':
    'تحتاج أولًا إلى ٥ تكرارات على العقلة بقبضة معكوسة و٢٠ تكرارًا من تمرين الضغط، لتتحمّل كتفاك هذه الحركة.',
  'Build up to 20 push-ups and 10 dips with good form before you start the tuck planche.':
    'ابدأ الثبات الأفقي على اليدين مع ضم الركبتين إلى الصدر حين تستطيع أداء ٢٠ تكرارًا من تمرين الضغط و١٠ تكرارات متقنة من تمرين المتوازي.',
  'Bench and overhead presses with weights.': 'ضغط الصدر والكتف بالأوزان.',
  'Handstand push-up': 'ضغط من الوقوف على اليدين',
  'Knee sleeves': 'واقيات الركبة',
  Sledgehammer: 'مطرقة ثقيلة',
  'Bench press boards': 'ألواح لضغط الصدر',
  'Pull-up rig': 'هيكل عقلة (ريج كروس فت)',
  'Time to test yourself again': 'حان وقت إعادة الاختبار',
  'One-leg squat (pistol)': 'سكوات بساق واحدة',
  'Pull-up without swinging': 'عقلة دون تأرجح',
  'Kipping (pull-up with a swing)': 'كيبينغ (عقلة مع أرجحة الجسم)',
  'Toes-to-bar': 'رفع القدمين إلى العقلة',
  'push/pull/legs': 'دفع وسحب وأرجل',
  'CrossFit equipment': 'أدوات الكروس فت',
  'Double-unders (the rope passes twice in one jump)':
    'القفز بالحبل بلفتين (يمر الحبل مرتين في القفزة الواحدة)',
  'I have a meet': 'لديّ بطولة',
  'I have somewhere to run': 'لديّ مكان للجري',
  'Bare knees (raw)': 'دون دعم للركبتين',
  Scaled: 'مخفّف',
  'Something to hold your feet down (Nordic curl)': 'مكان لتثبيت القدمين',
  'Hanging leg raise': 'رفع الساقين من التعلّق',
  'Bending at the hips': 'الانحناء من الحوض',
  'Hybrid: {value1}': 'هجين: {value1}',
  'For time': 'بأقل زمن',
  'Rounds for time': 'جولات في أقل وقت',
  'Chipper for time': 'تشيبر في أقل وقت',
  '{value1} rounds for time': 'جولات في أقل وقت: {value1}',
  '{value1} for time': '{value1} في أقل وقت',
  'Lifting chains': 'سلاسل للبار',
  'Warm-up, strength or skill work, the WOD at your level (the main part, timed), then a cool-down.':
    'إحماء، وجزء للقوة أو المهارة، والـWOD المناسب لمستواك (الجزء الأساسي المحسوب وقته)، ثم تهدئة.',
  'Total distance (m)': 'المسافة الإجمالية (بالمتر)',
  'Alternating days': 'أيام بالتناوب',
  Reset: 'من البداية',
  'Base block (more sets)': 'مرحلة الأساس (مجموعات أكثر)',
  'Change my level': 'غيّر مستواي',
  DT: 'دِي تي',
  m: 'م',
  Both: 'كلاهما',
};
