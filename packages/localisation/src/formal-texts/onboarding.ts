/** Of the first steps: setup, tips and the tour. */
export const ONBOARDING_TEXTS: Readonly<Record<string, string>> = {
  'First: where do you train?': 'أولًا: أين تتمرن؟',
  'What hurts?': 'ما الذي يؤلمك؟',
  'Pick your weights, or leave this for later.': 'اختر أوزانك الآن أو لاحقًا.',
  Continue: 'متابعة',
  'Rest days never break your streak': 'أيام الراحة لا تقطع التزامك',
  'Your goal from next week: {value1}': 'هدفك ابتداءً من الأسبوع القادم: {value1}',
  'You joined mid-week. Your goal from next week: {value1}':
    'بدأت في منتصف الأسبوع. هدفك ابتداءً من الأسبوع القادم: {value1}',
  'You missed {missed}. Make up for it this week to keep your streak of {run}.':
    'فاتك تمرين {missed}. عوّض قبل نهاية الأسبوع لتحافظ على التزام {run}.',
  'You missed {missed}. Carry on from where you left off.': 'فاتك تمرين {missed}. تابع من حيث توقفت.',
  'Every set counts, even without a new record.': 'كل مجموعة مهمة، حتى دون رقم شخصي جديد.',
  "Hi, I'm Coach Kivo.": 'مرحبًا، أنا المدرب كيفو.',
  'Here when you need me': 'أنا هنا عندما تحتاج إليّ',
  "Take your time, I'm here": 'على مهلك، أنا هنا',
  'Great work! A step forward': 'أحسنت! خطوة إلى الأمام',
  "Rest day{value1}. If you have a question about your training, I'm here.":
    'اليوم راحة{value1}. إن كان لديك سؤال عن تمرينك فأنا هنا.',
  'Rest day{value1}. Good food matters as much as on training days.':
    'اليوم راحة{value1}. الطعام الجيد مهم كما في أيام التمرين.',
  'Great work! See you next time.': 'أحسنت! أراك في المرة القادمة.',
  "It's late… sleep builds muscle too.": 'تأخر الوقت… النوم يبني العضلات أيضًا.',
  'Suhoor is still to come. Drink enough water before dawn.':
    'لم يحن وقت السحور بعد. اشرب ماءً كافيًا حتى الفجر.',
  'Want to change something in your training? Tell me.': 'هل تريد تغيير شيء في تمرينك؟ أخبرني.',
  'Just start with the first set. The others will follow.':
    'ابدأ بالمجموعة الأولى فقط، وسيأتي الباقي بسهولة.',
  "Short on time today? Tell me how many minutes you have, and I'll shorten your workout.":
    'وقتك ضيق اليوم؟ أخبرني كم دقيقة لديك، وسأختصر التمرين.',
  'Your workout is ready when you are, and so am I.': 'تمرينك جاهز متى شئت. أنا معك.',
  'Does anything hurt today? Tell me before you start.': 'هل يؤلمك شيء اليوم؟ أخبرني قبل أن تبدأ.',
  "Let's keep going! I'm with you to the last set.": 'هيا نواصل! أنا معك حتى آخر مجموعة.',
  'What is this level?': 'ماذا يعني هذا المستوى؟',
  'How is the streak counted?': 'كيف تُحسب سلسلة الالتزام؟',
  'How are badges earned?': 'كيف تحصل على الأوسمة؟',
  'How is the strength rank calculated?': 'كيف تُحسب رتبة القوة؟',
  'Why this workout today?': 'لماذا هذا التمرين اليوم؟',
  'Why no rest between two exercises?': 'لماذا تمرينان دون راحة بينهما؟',
  'What does the letter next to a food mean?': 'ما معنى الحرف الذي بجانب الطعام؟',
  'Why protein, carbs and fat?': 'لماذا البروتين والكربوهيدرات والدهون؟',
  'How was the calorie target set?': 'كيف حُدد هدف السعرات؟',
  "Why can't I find some foods?": 'لماذا لا أجد بعض الأطعمة؟',
  'What is sent to AI?': 'ما الذي يُرسل إلى الذكاء الاصطناعي؟',
  'What do friends see?': 'ماذا يرى الأصدقاء؟',
  'Gym friends': 'أصدقاء التمرين',
  'An estimate, not a medical test': 'تقدير، وليس فحصًا طبيًا',
  'Ask Kivo more': 'اسأل كيفو عن المزيد',
  'Learn more': 'اعرف المزيد',
  'Find a food': 'ابحث عن طعام',
  'What to cook?': 'ماذا أطبخ؟',
  'Form check': 'مراجعة الأداء',
  'Import your history': 'استورد سجلك',
  "Save today's workout as a routine": 'احفظ تمرين اليوم في روتيناتك',
  'Share my code': 'شارك رمزك',
  "Foods get a grade from A (the best) to E. We calculate it per 100 g from sugar, saturated fat, salt, fibre and protein. You can still eat foods with a low grade, and your portion counts too. Spices aren't graded. This is Velmo's own grade, not Nutri-Score.":
    'تحصل الأطعمة على تقييم من A (الأفضل) إلى E لكل ١٠٠ جم، يُحسب من السكر والدهون المشبعة والملح والألياف والبروتين. التقييم المنخفض لا يعني أن تمتنع عن هذا الطعام، وللكمية أثر أيضًا. لا تقييم للتوابل. هذا مقياس فيلمو، وليس Nutri-Score.',
  "Nothing logged today. Log a meal to see what's left of your target.":
    'لم تسجّل شيئًا اليوم. سجّل وجبة لترى المتبقي من هدفك.',
  "Log only the supplements you take. We don't suggest any without a reason.":
    'سجّل المكملات التي تتناولها فقط. لا نقترح أي مكمل دون سبب.',
  'Save a list of exercises here, then start it with one tap.':
    'احفظ هنا تمارين بترتيبك، وابدأها بضغطة واحدة.',
  "Your health comes first. Training waits until a doctor says it's okay.":
    'صحتك أولًا. والتمرين ينتظر حتى يسمح لك به طبيب.',
  'No friends yet. Add a friend by username or scan their QR code.':
    'لم تضف أصدقاء بعد. أضف صديقًا باسم المستخدم أو صوّر رمز QR من هاتفه.',
  'The board is optional. Join under a nickname; others see only how many days you train.':
    'المشاركة في الترتيب اختيارية. انضم باسم مستعار؛ ولا يظهر إلا عدد أيام تمرينك.',
  'Photo log': 'سجّل بالصورة',
  'Food insights': 'تحليل طعامك',
  'Send an invite': 'أرسل دعوة',
  "Points for consistency; you can't spend them": 'نقاط لتشجيعك على الالتزام، ولا قيمة مالية لها',
  'Rest day. Going to bed early makes the next workout easier.':
    'اليوم راحة. النوم المبكر الليلة يجعل التمرين القادم أسهل.',
  'Rest day{value1}. Going to bed early makes the next workout easier.':
    'اليوم يوم راحة{value1}. النوم المبكر الليلة يجعل التمرين القادم أسهل.',
  'Rest day{value1}. Your workout will still be here.': 'اليوم راحة{value1}. تمرينك سينتظرك.',
  'Rest day. The day is yours; the next workout can wait.': 'اليوم راحة. يومك لك، والتمرين في موعده.',
  'Rest day{value1}. The day is yours; the next workout can wait.':
    'اليوم راحة{value1}. يومك لك، والتمرين في موعده.',
  "Log your weight weekly, and we'll show where it's heading, not just one day's number.":
    'سجّل وزنك كل أسبوع وسنعرض لك اتجاهه، لا رقم يوم واحد فقط.',
  'Every few weeks, and only with your consent, a photo check shows which muscles need more work.':
    'بموافقتك فقط، تبيّن لك صور المتابعة كل بضعة أسابيع أي العضلات تحتاج إلى تمرين أكثر.',
  "We couldn't find that food. Describe it, or log only its calories.":
    'لم نجد هذا الطعام. اكتب وصفه، أو سجّل سعراته فقط.',
  'We take the best source we have, in this order: **your logged sets** of the exercise, **a weight you entered**, **a similar exercise** (a bit lighter), or **a starting estimate** from your bodyweight and experience. Then we round it to a weight you can set with your equipment.':
    'نأخذ أدق مصدر لدينا، بهذا الترتيب: **مجموعاتك المسجّلة** في التمرين، أو **وزن أدخلته بنفسك**، أو **تمرين قريب منه** (أخف قليلًا)، أو **تقدير للبداية** من وزنك وخبرتك. ثم نقرّب الوزن إلى أقرب وزن متاح في أجهزتك.',
  'Each completed workout earns 10 gems (cardio and stretching count), and each badge 25, except “First step”. If you correct or delete a workout, your gems are recalculated. Logging food or your weight earns none.':
    'تكسب ١٠ جواهر عن كل تمرين مكتمل (الكارديو والإطالة محسوبان)، و٢٥ عن كل وسام إلا «أول خطوة». إن عدّلت تمرينًا أو حذفته أعدنا حساب جواهرك. لا جواهر لتسجيل طعامك أو وزنك.',
  'Your level rises with your gems: level 2 at 50 gems, 3 at 200, 4 at 450, 5 at 800 (each level takes a bit more). It measures consistency, not strength.':
    'يرتفع مستواك بالجواهر: المستوى ٢ عند ٥٠ جوهرة، و٣ عند ٢٠٠، و٤ عند ٤٥٠، و٥ عند ٨٠٠ (كل مستوى يحتاج إلى جواهر أكثر من سابقه). وهو يقيس الالتزام لا القوة.',
  '🔥 counts the weeks in a row in which you did all your workouts. This week counts once you complete it. Your first week counts from the day you began. Cardio and mobility between workouts earn gems, and rest days never break a streak.':
    '🔥 = أسابيع متتالية أتممت فيها كل تمارينك. يُحسب الأسبوع حين تكمله. ويُحسب أسبوعك الأول من يوم بدأت. الكارديو والمرونة بين التمارين يزيدان جواهرك، وأيام الراحة لا تقطع الالتزام أبدًا.',
  'For workouts: the 1st, 10th, 25th, 50th and 100th. For cardio: the first 5 minutes, and 150 minutes in a week. For mobility: the first 10 minutes. For consistency: the first full week, 4 and 12 weeks in a row, a full month, and 3 months in a row. Each adds 25 gems, except “First step”.':
    'للتمارين: أول تمرين، ثم ١٠ و٢٥ و٥٠ و١٠٠ تمرين. للكارديو: أول ٥ دقائق، و١٥٠ دقيقة في أسبوع. للمرونة: أول ١٠ دقائق. للالتزام: أول أسبوع كامل، و٤ أسابيع و١٢ أسبوعًا متتالية، وشهر كامل، و٣ أشهر متتالية. كل وسام بـ٢٥ جوهرة، إلا «أول خطوة» فهو للذكرى فقط.',
  'This counts how much you train each muscle: a set that trains it directly counts as 1, and a set where it only helps counts as half. The milestones are at 25, 75, 200 and 500 sets. It shows how much you trained, not muscle size.':
    'نحسب تمرينك لكل عضلة: المجموعة التي تمرّن العضلة مباشرة تُحسب واحدة، والتي تساعد فيها العضلة فقط تُحسب نصفًا. المحطات عند ٢٥ و٧٥ و٢٠٠ و٥٠٠ مجموعة. هذا مقياس للتمرين لا لحجم العضلات.',
  "We divide your estimated max by your bodyweight and compare the result with published strength tables. That gives your rank, from Bronze to Diamond. Within each rank you start at III and work up to I. It isn't a ranking among Velmo's users. You choose the men's or the women's table. We need a set of 1 to 10 reps from the last 12 months.":
    'نقسم أقصى وزن متوقع لك على وزن جسمك ونقارن الناتج بجداول قوة منشورة، من البرونز إلى الماس. ولكل رتبة ٣ درجات: أدناها ٣ وأعلاها ١. وهذا ليس ترتيبًا بين مستخدمي فيلمو، وأنت تختار جدول الرجال أو جدول النساء. نحتاج إلى مجموعة من ١ إلى ١٠ تكرارات في السنة الأخيرة.',
  'An estimate from your training and feedback, not a medical test. **Red, Go lighter:** trained recently. **Orange, Somewhat tired:** still recovering. **Yellow, Likely ready.** **Grey, No data:** nothing logged yet. A muscle you report as sore or painful stays red for 24 hours.':
    'تقدير من تمرينك وإحساسك، وليس قياسًا طبيًا. **أحمر، متعب، خفّف:** عضلة مرّنتها مؤخرًا. **برتقالي، متعب قليلًا:** عضلة لم ترتح تمامًا بعد. **أصفر، جاهز غالبًا.** **رمادي، لا توجد بيانات:** لم يُسجَّل لها شيء بعد. وأي ألم تسجّله، حتى ألم العضلات بعد التمرين، يجعل العضلة حمراء ٢٤ ساعة.',
  'It comes from your program and schedule, the muscles that are ready, the equipment where you train and the time you have. Want another one? Change it, or tell Kivo.':
    'اخترناه حسب برنامجك ومواعيدك، والعضلات التي استراحت، والأجهزة الموجودة في مكان تمرينك، والوقت المتاح لك. هل تريد غيره؟ اختر تمرينًا آخر، أو أخبر كيفو.',
  'When do I stop a set, and what does “in reserve” mean?': 'متى تُنهي المجموعة؟ وما معنى «احتياطي»؟',
  'How many more good reps you could have done. “2 in reserve” means you could have done 2 more. New to training? Aim for “3 in reserve”. Not sure? Leave it blank.':
    'عدد التكرارات السليمة التي كان يمكنك أن تزيدها في آخر المجموعة. «٢ احتياطي» تعني أنك توقفت وأنت قادر على تكرارين آخرين. إن كنت مبتدئًا فاجعلها «٣ احتياطي». لست متأكدًا؟ اترك الخانة فارغة.',
  'We estimate your max from the weight and reps of your sets (the Epley formula), so you never have to test it. A set of more than 12 reps counts as 12. We only compare the same exercise on the same machine.':
    'نقدّر أقصى وزن يمكنك رفعه من وزن المجموعة وتكراراتها (معادلة Epley)، دون أن تختبره. وتُحسب المجموعة التي تزيد على ١٢ تكرارًا كأنها ١٢. ولا نقارن إلا التمرين نفسه على الجهاز نفسه.',
  'An easier week after some hard ones: about half the sets, weights about 10% lighter, and you stop each set while you could still do about 4 more reps. Then your normal plan comes back.':
    'أسبوع أخف بعد أسابيع شاقة: نحو نصف المجموعات، ووزن أخف بنحو ١٠٪، والتوقف في كل مجموعة قبل أقصى قدرتك بنحو ٤ تكرارات. ثم تعود خطتك المعتادة.',
  "Between sets you rest 2 minutes on big lifts like squats, and 90 seconds on small ones like curls. If your goal is strength, it's 3 minutes on big lifts and 2 on small ones. Resting for more than a minute is better for your muscles. You can change these times.":
    'راحة التمارين الكبيرة كالسكوات دقيقتان، والصغيرة كثني الذراعين ٩٠ ثانية. وإن كان هدفك القوة، فهي ٣ دقائق للكبيرة ودقيقتان للصغيرة. الراحة لأكثر من دقيقة أفضل للعضلات. ويمكنك تغيير هذه المدد.',
  'You do one set of the first exercise, one of the second right after it, and then rest. It saves time when the two train different muscles.':
    'مجموعة من التمرين الأول، ثم مجموعة من الثاني مباشرة، ثم الراحة. هذا يوفّر الوقت حين يمرّن كل منهما عضلات مختلفة.',
  "Protein, carbs and fat are where your calories come from. What counts most is the day's calories, and then protein. Going over on carbs or fat is fine while your calories fit, so you can still have bread. The numbers are a starting estimate you can edit.":
    'تأتي سعراتك من البروتين والكربوهيدرات والدهون. الأهم سعرات اليوم كله، وبعدها البروتين. لا بأس إن زادت الكربوهيدرات أو الدهون ما دامت سعراتك مضبوطة: الخبز ليس ممنوعًا. الأرقام تقدير أولي يمكنك تعديله.',
  "We calculate it from your age, height, weight, activity and goal, using a standard equation and staying within safe limits. It's a starting estimate: adjust it if your weight isn't moving towards your goal.":
    'نحسبه من عمرك وطولك ووزنك ونشاطك وهدفك، بمعادلة معروفة وضمن حدود آمنة. هذا تقدير للبداية: عدّله إن لم يتجه وزنك نحو هدفك.',
  "Food in Velmo is halal: we never show or suggest food with pork, with more than a trace of alcohol (0.5 g per 100 g), or with gelatine of unknown source. This is fixed and can't be turned off.":
    'الطعام في فيلمو حلال: لا نعرض ولا نقترح أبدًا طعامًا فيه خنزير، أو كحول فوق ٠٫٥ جم لكل ١٠٠ جم، أو جيلاتين غير معروف المصدر. هذا ثابت ولا يمكن إيقافه.',
  'Explanations and simple changes are made on your phone. When you ask Smart Kivo, we send your question with your training, food and health details. For photo analysis, we send the photo, and for a form check, a few pictures from your video. We do this only with your consent, which you can withdraw in Settings.':
    'الشرح والتعديلات البسيطة تجري على هاتفك. حين تسأل كيفو الذكي نرسل سؤالك مع بيانات تمرينك وطعامك وصحتك، وحين تطلب تحليل صورة نرسل الصورة، وحين تطلب مراجعة أدائك نرسل بضع صور من الفيديو. ولا نرسل شيئًا من ذلك إلا بعد موافقتك، ويمكنك سحبها من الإعدادات.',
  'A separate, optional mode: you squeeze and relax your pelvic floor (Kegels). It never affects your plan, fatigue or readiness, and everything you log there stays on your phone.':
    'قسم منفصل واختياري: تشدّ قاع الحوض ثم ترخيه (كيجل). لا يدخل أبدًا في خطتك ولا في حساب تعبك وجاهزيتك، وكل ما تسجّله فيه يبقى على هاتفك.',
  "**1. Calm:** breathing and small movements without pain. **2. Control:** stability and endurance. **3. Strength:** very light weights. You move up a stage after enough sessions without pain, or with mild pain that doesn't get worse. This isn't treatment and doesn't replace a doctor.":
    '**١. التهدئة:** تنفّس وحركات صغيرة بلا ألم. **٢. التحكم:** ثبات وتحمّل. **٣. التقوية:** أوزان خفيفة جدًا. تنتقل إلى المرحلة التالية بعد جلسات كافية بلا ألم، أو بألم خفيف لا يزيد. هذا ليس علاجًا ولا يغني عن الطبيب.',
  "Light sets before your working sets, to warm up your joints. They don't count in your totals or records.":
    'مجموعات خفيفة قبل المجموعات الأساسية لإحماء مفاصلك. لا تُحتسب في مجموع ما رفعته ولا في أرقامك الشخصية.',
  'Only what you turn on: your free hours, your workout summaries, the moment you start a workout, and encouragement. Each has its own switch in “Who sees what”.':
    'ما تسمح به فقط: أوقات فراغك، وملخص تمارينك، وبدء تمرينك، والتشجيع بينكم. لكل منها زر خاص في «من يرى ماذا».',
  "This is today's workout, set to your level.\nStart it whenever you like.":
    'هذا تمرين اليوم، وهو مناسب لمستواك.\nابدأه متى شئت.',
  "Today's workout is done.\nYou'll find the next one here on its day.":
    'انتهى تمرين اليوم.\nستجد تمرينك القادم هنا في يومه.',
  'No workout right now.\nRest is part of the plan and never breaks your streak.':
    'لا تمرين الآن.\nالراحة جزء من الخطة، وهي لا تقطع التزامك أبدًا.',
  "Each day's workout is here, set to your level.\nStart it whenever you like.":
    'هنا ستجد تمرين يومك مناسبًا لمستواك.\nابدأه متى شئت.',
  'Your workout is still going.\nGet back to it here any time.':
    'تمرينك ما زال مستمرًا.\nارجع إليه من هنا في أي وقت.',
  'Not sure? Ask me here any time.\nThe orange dot means I have a suggestion for you.':
    'لديك سؤال؟ اسألني هنا في أي وقت.\nالنقطة البرتقالية تعني أن لديّ اقتراحًا لك.',
  "Not sure? Ask me here any time.\nWhen I have a suggestion, you'll see an orange dot.":
    'لديك سؤال؟ اسألني هنا في أي وقت.\nحين يكون لديّ اقتراح سترى نقطة برتقالية.',
  'Not sure? Ask me here any time.\nI can explain things offline too.':
    'لديك سؤال؟ اسألني هنا في أي وقت.\nأشرح لك حتى دون إنترنت.',
  'Here you can change your training style, where you train or how long you train.\nThe workout adjusts at once.':
    'من هنا تغيّر الأسلوب أو المكان أو المدة.\nويُضبط التمرين فورًا.',
  'Log food by search, barcode or photo.\nThe photo is optional and only with your permission.':
    'سجّل طعامك بالبحث أو الباركود أو الصورة.\nالصورة اختيارية، وبإذنك فقط.',
  "A map of your muscles appears here after your first workout.\n🔥 counts the weeks in a row with all your workouts done. Rest days don't break the streak.":
    'ستظهر خريطة عضلاتك هنا بعد أول تمرين.\n🔥 = أسابيع متتالية أتممت فيها كل تمارينك. أيام الراحة لا تقطعها.',
  'Red muscles have been trained lately; yellow ones are probably ready.\n🔥 = weeks in a row with all your workouts done.':
    'العضلات الحمراء مرّنتها مؤخرًا، والصفراء جاهزة غالبًا.\n🔥 = أسابيع متتالية أتممت فيها كل تمارينك.',
  'Do you have a heart condition or high blood pressure, or have you had an operation lately? If so, ask your doctor before your first workout.':
    'إن كانت لديك مشكلة في القلب أو ضغط مرتفع، أو خضعت لعملية مؤخرًا، فاستشر طبيبك قبل أول تمرين.',
  'This is you. You can add friends from here.\nThe Consistency board is optional and off until you turn it on.':
    'هذا ملفك الشخصي، ويمكنك إضافة أصدقائك من هنا.\nترتيب الالتزام اختياري، ومتوقف حتى تشغّله.',
  'You need an account to add friends. You can make one later.\nThe Consistency board is optional and off until you turn it on.':
    'لتضيف أصدقاءك، تحتاج إلى حساب. يمكنك إنشاؤه لاحقًا.\nترتيب الالتزام اختياري، ومتوقف حتى تشغّله.',
  'Summary for a dietitian': 'ملخص لاختصاصي التغذية',
  'My trainer & dietitian': 'مدربي واختصاصي التغذية',
  'Want a one-minute tour? Just 6 things, and you can stop any time.':
    'هل تريد جولة في التطبيق خلال دقيقة؟ ٦ أشياء فقط، ويمكنك التوقف في أي وقت.',
  'Want a one-minute tour? Just 5 things, and you can stop any time.':
    'هل تريد جولة في التطبيق خلال دقيقة؟ ٥ أشياء فقط، ويمكنك التوقف في أي وقت.',
  'Back to Home': 'العودة إلى الرئيسية',
  'The highlighted button': 'الزر المقصود',
  "You'll always find the tour in Me → Help.": 'تجد الجولة دائمًا في «أنا ← المساعدة».',
  "There's something new. Want a quick look?": 'لدينا جديد. هل تريد أن تراه؟',
  "OK! You'll find the tour in Me → Help.": 'حسنًا! ستجد الجولة في «أنا ← المساعدة».',
  'This badge is yours to keep, but it adds no gems. Gems come from training: 10 per workout.':
    'هذا الوسام للذكرى ولا يضيف جواهر. تكسب ١٠ جواهر عن كل تمرين.',
  'We use your age to set how much and how hard you train. From age 60, we go easier.':
    'نضبط حجم التمرين والجهد بحسب عمرك، ونخففهما ابتداءً من سن ٦٠.',
  "We use your sex to calculate your calories and to compare your strength and fitness with people like you. It doesn't decide the weights you lift, except in CrossFit workouts that have one weight for men and another for women.":
    'نسأل عن جنسك لحساب سعراتك ومقارنة قوتك ولياقتك بمن هم مثلك. ولا نحدد به أوزانك، إلا في تمارين الكروس فت التي لها وزن للرجال ووزن للنساء.',
  "OK, we'll go easy. If the pain is new or strong, see a doctor or physiotherapist first.":
    'حسنًا، سنبدأ برفق. إن كان الألم جديدًا أو شديدًا، فراجع طبيبًا أو اختصاصي علاج طبيعي أولًا.',
  'Care mode has gentle exercises for what hurts, and your normal workouts keep load off it.':
    'في وضع العناية تمارين هادئة لما يؤلمك، وتمرينك المعتاد يتجنب موضع الألم.',
  'Start with Care mode': 'ابدأ بوضع العناية',
  'Go on with normal workouts': 'تابع بالتمرين المعتاد',
  'Tell me about your body: pain, height and weight.': 'أخبرني عن جسمك: أي ألم لديك، وطولك ووزنك.',
  "Your weight tells us which exercises would be too hard for now, and we use it to calculate your calories. It goes into your weight log with today's date.":
    'نعرف من وزنك التمارين الصعبة عليك الآن، ونحسب به سعراتك. ويُحفظ في سجل وزنك بتاريخ اليوم.',
  'We use your height only to estimate your calories.': 'نستخدم طولك لحساب السعرات فقط.',
  'Height and weight are optional. They make your training weights and calories more accurate.':
    'الطول والوزن اختياريان، ويجعلان أوزان تمرينك وسعراتك أدق.',
  'We use the same unit for your training weights.': 'سنستخدم الوحدة نفسها في أوزان تمرينك.',
  'Any pain or injury right now?': 'هل لديك ألم أو إصابة الآن؟',
  'No equipment? Calisthenics (bodyweight training) shows your progress more clearly.':
    'لا أجهزة لديك؟ جرّب الكالستنكس (تمارين بوزن جسمك)، ففيه يظهر تقدمك بوضوح أكبر.',
  'Pick the days yourself': 'اختر الأيام بنفسك',
  "We'll spread your training days across the week, starting today.":
    'سنوزّع أيام التمرين على الأسبوع بدءًا من اليوم.',
  "What's your goal?": 'ما هدفك؟',
  'Pick a goal': 'اختر هدفًا',
  'Your goal decides your reps and rest: 8–12 reps for muscle, 4–6 with longer rest for strength.':
    'هدفك يحدد التكرارات والراحة: ٨–١٢ تكرارًا للعضلات، و٤–٦ مع راحة أطول للقوة.',
  'How long have you been training?': 'منذ متى تتمرن؟',
  'Pick your level': 'اختر مستواك',
  "Your level decides how many sets you do, how hard they are and which weights you start with. It isn't a grade.":
    'مستواك يحدد عدد المجموعات والجهد وأوزان البداية، وليس تقييمًا لك.',
  "Not sure? Pick the lower one. If training feels easy, we'll soon make it harder.":
    'بين مستويين؟ اختر الأدنى. إن كان التمرين سهلًا فسنصعّبه سريعًا.',
  "Not sure, or back after years without training? Pick the lower level. If it feels easy, we'll soon make it harder.":
    'هل أنت بين مستويين، أو عدت إلى التمرين بعد سنوات؟ اختر المستوى الأدنى. إن كان سهلًا فسنزيد الصعوبة سريعًا.',
  'I know my weights': 'أعرف أوزاني',
  'Minutes per workout': 'دقائق التمرين',
  'About {total} min each time: training {lifting} · {extras}':
    'نحو {total} د في كل مرة: التمرين {lifting} • {extras}',
  'About {lifting} min each time, no extras': 'نحو {lifting} د في كل مرة، دون إضافات',
  'What shall we add to your training?': 'ماذا نضيف إلى التمرين؟',
  'Suggested: “Training + extras”, with a warm-up before and a stretch after your workouts, plus one cardio and one mobility day a week.':
    'نقترح «تمرين + إضافات»: إحماء قبل التمرين وإطالة بعده، ويوم كارديو ويوم مرونة كل أسبوع.',
  'Tap a row to change it. The time above the rows is how long your workout takes.':
    'اضغط على أي سطر لتغييره. ومدة التمرين مكتوبة فوق السطور.',
  'Your training mix': 'ما الذي يشمله تمرينك؟',
  'Training + cardio and mobility days (suggested)': 'تمرين + أيام كارديو ومرونة (مقترح)',
  'Training + extras (suggested)': 'تمرين + إضافات (مقترح)',
  'Hi, {name}!': 'أهلًا يا {name}!',
  'What should I call you?': 'بماذا أناديك؟',
  "I'll call you by this name. It stays on this phone and in your account's backup; friends see it only if you create a friends profile.":
    'لأناديك باسمك. يبقى على هاتفك وفي النسخة الاحتياطية لحسابك، ولا يراه أصدقاؤك إلا إذا أنشأت ملفًا للأصدقاء.',
  'Use letters only (no numbers or symbols).': 'حروف فقط، دون أرقام أو رموز.',
  "You're in pain: we'll go easy": 'لديك ألم: سنبدأ برفق',
  "Care mode has gentle exercises for the area that hurts. For your usual workouts, tell Kivo what hurts, and we'll leave out movements that load it. If the pain is new or strong, see a doctor or physiotherapist first.":
    'يضم وضع العناية تمارين هادئة للموضع المؤلم. أما في تمرينك المعتاد، فأخبر كيفو بما يؤلمك، وسنستبعد الحركات التي تُجهد هذا الموضع. إذا كان الألم جديدًا أو شديدًا، فاستشر طبيبًا أو اختصاصي علاج طبيعي أولًا.',
  "Where you train decides which exercises you get. Your plan never needs equipment that isn't there.":
    'مكانك يحدد تمارينك، فلا يظهر في خطتك أبدًا جهاز ليس لديك.',
  'Build my plan': 'جهّز خطتي',
  'All done, {name}!': 'كل شيء جاهز يا {name}!',
  'All done, {name}! Your plan is ready.': 'كل شيء جاهز يا {name}! هذه خطتك.',
  'All done, {name}! Your plan is ready. Next workout: {title}, {minutes}.':
    'كل شيء جاهز يا {name}! هذه خطتك. تمرينك التالي: {title}، {minutes}.',
  'All done, {name}! Your plan is ready. First workout: {title}, {minutes}.':
    'كل شيء جاهز يا {name}! هذه خطتك. أول تمرين: {title}، {minutes}.',
  "I'll explore on my own": 'سأستكشف بنفسي',
  'How many days a week, and how long each time?': 'كم يومًا في الأسبوع؟ وكم من الوقت في كل مرة؟',
  'Rest is part of progress: muscles grow while you recover.':
    'الراحة جزء من التقدم: العضلات تنمو وهي ترتاح.',
  "These minutes are for the main exercises only. Warm-up and stretching take extra time; you'll see them below.":
    'هذه الدقائق للتمارين الأساسية فقط. يُضاف إليها الإحماء والإطالة، وتجدهما في الأسفل.',
  "We've imported your log: {workouts}. We'll take your starting weights from it.":
    'وصل سجلك: {workouts}. ومنه نحدّد أوزان البداية.',
  'Set in your first workout': 'تُضبط من أول تمرين',
  'The weight goes up 5 lb at a time.': 'يزيد الوزن ٥ أرطال في كل مرة.',
  'You finished setup. This badge is yours to keep.': 'أنهيت الإعداد. هذا الوسام للذكرى.',
  'Which training style do you want?': 'بأي أسلوب تريد أن تتمرن؟',
  "You can change your style later in Training → Style. To try another style for one workout, choose it in Today's workout.":
    'يمكنك تغيير أسلوبك لاحقًا من «التمرين ← الأسلوب». وإن أردت تمرينًا واحدًا بأسلوب آخر، فاختره من «تمرين اليوم».',
  'Know your weights? Tell me about a normal set you did lately, not your max.':
    'هل تعرف أوزانك؟ أخبرني بمجموعة عادية أديتها مؤخرًا، لا بأقصى وزن.',
  'These are the weights you usually train with, not the most you can lift. Add what you remember and skip the rest.':
    'هذه أوزان تمرينك العادية، لا أقصى وزن تستطيع رفعه. أضف ما تتذكره واترك الباقي.',
  'We use these weights only for your first workout. They never count in your log or records.':
    'نستخدم هذه الأوزان لأول تمرين فقط، ولا تُضاف إلى سجلك ولا إلى أرقامك الشخصية أبدًا.',
  'If you know your maxes, enter them on the Powerlifting page after setup. Here, enter an ordinary working set.':
    'إن كنت تعرف أقصى أوزانك، فأدخلها في صفحة الباور ليفتنغ بعد الإعداد. أما هنا فأدخل مجموعة عادية.',
  'In pain? Try Care mode instead of the fitness check.': 'لديك ألم؟ جرّب وضع العناية بدلًا من الاختبار.',
  'New to weights? Do a quick fitness check instead (3 minutes)':
    'هل رفع الأثقال جديد عليك؟ جرّب اختبار لياقة سريعًا (٣ دقائق)',
  'Choose a language to continue': 'اختر لغة للمتابعة',
  'Have an account? Sign in': 'لديك حساب؟ سجّل الدخول',
  "I'm 18 or older, let's start": 'عمري ١٨ أو أكثر، لنبدأ',
  'Velmo is made for adults: weights and effort are set for an adult body.':
    'الأوزان والجهد في فيلمو محسوبان لجسم بالغ.',
  'Muscle size and shape': 'حجم العضلات وشكلها',
  'Get stronger': 'زيادة القوة',
  'Lift heavier': 'رفع أوزان أثقل',
  'Lose weight, move more': 'إنقاص الوزن وزيادة الحركة',
  'Keep going for longer': 'زيادة التحمّل',
  'Heart and lungs': 'قلبك وتنفسك',
  'Pull-ups, push-ups and skills': 'تمارين العقلة والضغط والمهارات',
  'Under 6 months • still learning the moves': 'أقل من ٦ أشهر • ما زلت تتعلم الحركات',
  '6 months to 2 years • you know bench and squat': 'من ٦ أشهر إلى سنتين • تعرف ضغط الصدر والسكوات',
  'Over 2 years • you track your weights and program': 'أكثر من سنتين • تتابع أوزانك وبرنامجك',
  'Weights go up by 2.5 kg on bars and dumbbells, and by 5 kg on machines and cables. You can change this in Workout → Place.':
    'مقدار زيادة الوزن ٢٫٥ كجم في البار والدمبل، و٥ كجم في الأجهزة والكيبل. يمكنك تغيير ذلك من «التمرين ← المكان».',
  'Does your gym also have…?': 'ماذا يوجد أيضًا في ناديك؟',
  'Items ticked: {n} • check your equipment': 'الأجهزة: {n} • راجعها',
  'Places & equipment in detail (bar weights, weight steps)':
    'الأماكن والأجهزة بالتفصيل (وزن البار ومقدار زيادة الوزن)',
  Sex: 'الجنس',
  "Tell me what hurts, and I'll adjust your workout.": 'أخبرني بما يؤلمك، وسأعدّل تمرينك.',
  "Welcome! It's your first day, and I'm with you step by step.":
    'أهلًا! هذا يومك الأول، وأنا معك خطوة بخطوة.',
  "Welcome{value1}! It's your first day, and I'll be with you at every step.":
    'أهلًا{value1}! هذا يومك الأول، وأنا معك خطوة بخطوة.',
  "Welcome! It's your first day. The first set of each exercise sets your weight.":
    'أهلًا! هذا يومك الأول. أول مجموعة من كل تمرين تضبط وزنه.',
  "Welcome{value1}! It's your first day. The first set of each exercise sets your weight.":
    'أهلًا{value1}! هذا يومك الأول. أول مجموعة من كل تمرين تضبط وزنه.',
  'Every set you log helps us plan your next workout.': 'كل مجموعة تسجّلها تضبط تمرينك القادم.',
  'Logging food is optional.': 'وتسجيل الطعام اختياري.',
  'You can log your workouts and food without an account.': 'يمكنك تسجيل تمارينك وطعامك من دون حساب.',
  'We need one more detail': 'نحتاج إلى معلومة بسيطة',
  'Skip this test': 'تخطَّ هذا الاختبار',
  'Most popular': 'الأكثر اختيارًا',
  'We use this to fit your training and calories to your age.': 'لنضبط تمرينك وسعراتك بحسب عمرك.',
  'To lose weight, calculate your calories on the Food page.': 'لإنقاص وزنك، احسب سعراتك من صفحة «الطعام».',
  '{value1}, as in your log.': '{value1}، كما في سجلك.',
  'Coming from another app? Import your log': 'هل سجلك في تطبيق آخر؟ استورده',
  'Barbell, rack, bench, dumbbells, kettlebell, pull-up bar and bands':
    'بار وحامل ومقعد ودمبل وكيتلبل وعقلة وحبال مقاومة',
  'Dumbbells, a bench, a cable and cardio machines': 'دمبل ومقعد وكيبل وأجهزة كارديو',
  'Home · bands': 'حبال مقاومة في البيت',
  'Bands and bodyweight': 'حبال مقاومة ووزن الجسم',
  'A door-frame bar, bands and bodyweight': 'عقلة باب وحبال مقاومة ووزن الجسم',
  'Pull-up bar, dip bars, parallettes and a bench': 'عقلة ومتوازٍ كبير وآخر صغير ومقعد',
  'Barbell and bumpers, rig, boxes, wall balls, rower and bike':
    'بار وأقراص مطاطية، وهيكل عقلة، وصناديق قفز، وكرات حائط، وجهاز تجديف، ودراجة',
  'A regular gym plus a competition bench, specialty bars and chains':
    'نادٍ رياضي عادي، وفيه أيضًا مقعد بمواصفات البطولات وبارات أثقال متخصصة وسلاسل',
  'e.g. Nour': 'مثلًا: نور',
};
