/**
 * The Standard Arabic of interface texts, by their English, exactly as the code writes it. Only texts whose Egyptian
 * wording doesn't read well in Standard Arabic need an entry. Numbers are written in Arabic digits, except in codes.
 */
export const MSA_CATALOG: Readonly<Record<string, string>> = Object.freeze({
  ' · ': '، ',
  ', ': '، ',
  ' (default)': ' (تقديري)',
  '/km': '/كم',
  '/week': '/أسبوع',
  '1M': 'شهر',
  '1Y': 'سنة',
  '0 no pain': '٠ لا يوجد ألم',
  Auto: 'تلقائي',
  'Opening your data': 'جارٍ فتح بياناتك',
  Retry: 'أعد المحاولة',
  empty: 'فارغ',
  'Could not save the change. Please retry.': 'لم يُحفظ التعديل. حاول مجددًا.',
  'Add exercise': 'أضف تمرينًا',
  'Search exercises': 'ابحث عن تمرين',
  'Gym is crowded': 'النادي مزدحم',
  Tibialis: 'عضلة الساق الأمامية',
  'Full body': 'تمرين الجسم كله',
  'From the weight you entered at setup, a little lighter to be safe. Adjust after the first set.':
    'من الوزن الذي أدخلته في البداية، أخف قليلًا للاحتياط. عدّله بعد أول مجموعة.',
  'upper back': 'أعلى الظهر',
  'Muscle work • 7 days • not its size': 'عمل العضلة • ٧ أيام • ليس حجمها',
  'Counts practice on a muscle (direct sets, half for assisting work), not its size.':
    'نحسب عمل العضلة (المباشر كاملًا، والمساعد نصفه)، لا حجمها.',
  'Use the same load convention and machine; different machines are not comparable.':
    'سجّل بالطريقة نفسها وعلى الجهاز نفسه. لا تُقارن الأجهزة المختلفة بعضها ببعض.',
  'Choose a goal that fits your program. This number is not a recommendation to increase work or a measurement of growth.':
    'اختر هدفًا يناسب برنامجك. هذا الرقم ليس نصيحة بزيادة العمل، ولا قياسًا لنمو العضلات.',
  '"Week streak" = weeks that hit your day goal. "Days on plan" = training days and planned rest days both count; one missed day a month is covered automatically.':
    '«أسابيع التزام» = أسابيع بلغت فيها هدف أيامك. «أيام على خطتك» = أيام التمرين والراحة المخطط لها؛ وإن فاتك يوم في الشهر عوّضناه تلقائيًا.',
  '10 gems per completed workout and 25 per achievement. Encouragement points from your log, with no purchases or spending. Rest days support consistency.':
    'كل تمرين مكتمل بـ١٠ جواهر، وكل إنجاز بـ٢٥. هي نقاط تشجيع من سجلك، دون شراء أو إنفاق. وأيام الراحة جزء من الالتزام.',
  'Ended short. Try a smaller target or a longer window.': 'انتهى قبل أن يكتمل. جرّب هدفًا أصغر أو مدة أطول.',
  'Solo • counts completed workouts only • {days} left': 'وحدك • التمارين المكتملة فقط • متبقٍّ {days}',
  'Lift goal • counts from any working set with the same load convention':
    'هدف رفع • يُحسب من أي مجموعة أساسية سُجّل وزنها بالطريقة نفسها',
  'Counts completed workouts only. Rest days are part of the plan, so pick a number that fits your schedule.':
    'نحسب التمارين المكتملة فقط. الراحة جزء من الخطة، فاختر رقمًا يناسب أيامك.',
  "Use one dumbbell's weight. Both sides must meet a unilateral goal.":
    'اكتب وزن دمبل واحد. إن كان التمرين لكل جانب على حدة، فعلى الجانبين بلوغ الهدف.',
  'The target is more days than the window.': 'الهدف أكثر من أيام التحدي نفسها.',
  'Severe soreness in 3+ muscles. A rest day today may help more than training.':
    'إرهاق شديد في ٣ عضلات أو أكثر. قد يفيدك يوم راحة اليوم أكثر من التمرين.',
  'Tap any muscle to see why it has that colour or to log soreness.':
    'اضغط على أي عضلة لتعرف سبب لونها، أو لتسجّل إرهاقها.',
  'Resting heart rate {hr} (usual {baseline}), so it counts like a poor night.':
    'نبضك في الراحة {hr} (المعتاد {baseline})، فنحسبها ليلة نوم سيئة.',
  "Your answers apply to today's workout right away.": 'تُطبّق إجاباتك على تمرين اليوم فورًا.',
  'Three quick questions, all optional. Your answers tune your workouts. They go to our server with your plan request, and to nobody else.':
    'ثلاثة أسئلة سريعة، كلها اختيارية. إجاباتك تضبط تمارينك، وتُرسل إلى خادمنا مع طلب خطتك، ولا تصل إلى أحد غيرنا.',
  "One bad night doesn't cancel training: heavy lifts stop one rep earlier. Two in a row = fewer sets.":
    'ليلة نوم سيئة واحدة لا تلغي التمرين: في الأوزان الثقيلة توقّف قبل النهاية بتكرار. ليلتان على التوالي = مجموعات أقل.',
  'Used until you answer; your answer beats the watch. Watch data is an estimate, not a medical measurement.':
    'نعتمد عليها حتى تجيب، وإجابتك أهم. بيانات الساعة تقدير، وليست قياسًا طبيًا.',
  'Moderate: heavy lifts stop one rep earlier. Strong: fewer sets. Light exercise can help; listen to your body, and see a doctor if pain is severe or unusual.':
    'متوسطة: في الأوزان الثقيلة توقّفي قبل النهاية بتكرار. قوية: مجموعات أقل. قد تساعد الحركة الخفيفة. استمعي إلى جسمك، وراجعي طبيبة إن كان الألم شديدًا أو غير معتاد.',
  'Pain, not soreness?': 'ألم، وليس إرهاق عضلات؟',
  'Sharp pain, joint pain or pain that grows with movement: stop that exercise and exclude it in its details. This is not a diagnosis.':
    'ألم حاد، أو في المفصل، أو يزداد مع الحركة: أوقف هذا التمرين واستبعده من تفاصيله. هذا ليس تشخيصًا.',
  'Your {muscles} are still recovering. Light movement helps without taxing them.':
    'ما زالت هذه العضلات تستشفي: {muscles}. الحركة الخفيفة تساعدها ولا تُتعبها.',
  'Consider lighter work here; respect any pain or soreness you reported.':
    'خفّف عليها اليوم، وراعِ أي ألم أو إرهاق سجّلته.',
  'The 0–100 number is for planning only, not a measured recovery percentage. Grey means no data; pain and substantial soreness take priority.':
    'الرقم من ٠ إلى ١٠٠ للتخطيط فقط، وليس نسبة استشفاء مقيسة. الرمادي يعني عدم وجود بيانات، والألم وإرهاق العضلات الشديد أهم من الرقم.',
  'kg·reps is estimated external load under the recorded load convention; it is not growth or a comparison between machines.':
    'كجم × تكرار = الوزن التقديري كما سُجّل. ليس قياسًا لنمو العضلات، ولا مقارنة بين الأجهزة.',
  Sunday: 'الأحد',
  Monday: 'الاثنين',
  Tuesday: 'الثلاثاء',
  Wednesday: 'الأربعاء',
  "You did hard cardio recently, so today's leg work is a little lighter to get the best of both.":
    'أديت تمرين كارديو شديدًا مؤخرًا، لذلك خففنا تمرين الساقين اليوم قليلًا لتستفيد من الاثنين.',
  "Your legs still carry yesterday's cardio, so heavy leg lifts keep an extra rep in reserve.":
    'ما زالت ساقاك تحملان أثر كارديو الأمس، لذلك أبقينا تكرارًا إضافيًا في الاحتياط في رفعات الساقين الثقيلة.',
  "You logged pain on a run this week, so next week's running is a little shorter.":
    'سجّلت ألمًا أثناء الجري هذا الأسبوع، لذلك سيكون جري الأسبوع القادم أقصر قليلًا.',
  "Before lifting: two short care drills for the area you're looking after.":
    'قبل رفع الأثقال: تمرينا عناية قصيران للمنطقة التي تهتم بها.',
  'An easy walk to finish — walking is one of the best things for your back and general health.':
    'مشي مريح في النهاية؛ فالمشي من أفضل ما تقدمه لظهرك ولصحتك عمومًا.',
  'New step: two sets today; the third comes once both reach the bottom of the range.':
    'مستوى جديد: مجموعتان اليوم، وتأتي الثالثة عندما تبلغان أول المدى.',
  'Warm up your wrists for a minute first (circles and light palm presses). Parallettes ease the wrists if you have them.':
    'سخّن الرسغين دقيقة أولًا (دوائر وضغط خفيف بالكفين). المقابض المتوازية تريح الرسغين إن كانت لديك.',
  'Your last two workouts felt easy, so this one gets an extra set.':
    'كان آخر تمرينين سهلين، لذلك أضفنا مجموعة هنا.',
  'The lighter week you picked: one set fewer and no increase.':
    'الأسبوع الأخف الذي اخترته: مجموعة أقل ودون زيادة.',
  "Nothing to pull on (a bar, rings or a sturdy table), so your back isn't trained. A towel on a sturdy door gives you rows; a doorway bar opens the pull-up ladder.":
    'لا يوجد ما تسحب عليه (عقلة أو حلقات أو طاولة متينة)، لذلك لا يتمرن ظهرك. منشفة على باب متين تتيح لك التجديف، وعقلة الباب تفتح سلّم العقلة.',
  'Extra sets on your ladders (and a short finisher if there was still time) so the workout fills the time you picked.':
    'أضفنا مجموعات إلى سلالمك (وتمرين ختام قصيرًا إن بقي وقت) ليملأ التمرين الوقت الذي اخترته.',
  "You haven't done the level check yet: two minutes on the Calisthenics screen puts each ladder at your level instead of a guess.":
    'لم تُجرِ اختبار المستوى بعد: دقيقتان في صفحة الكالستنكس ويبدأ كل سلّم من مستواك بدل التخمين.',
  'How many clean full push-ups can you do in a row?': 'كم ضغطة كاملة سليمة يمكنك أداؤها على التوالي؟',
  'How many strict pull-ups (full hang to chin over the bar)?':
    'كم عقلة كاملة (من التعلق التام حتى تتجاوز الذقن العارضة)؟',
  'If none: how many seconds can you hang from the bar?': 'إن لم تستطع أي عقلة: كم ثانية يمكنك التعلق؟',
  'How many full dips on parallel bars?': 'كم تمرين متوازي كاملًا على العارضتين؟',
  'How many clean bodyweight squats in a row?': 'كم سكوات سليمًا بوزن الجسم على التوالي؟',
  'How many seconds can you hold a handstand against a wall?':
    'كم ثانية يمكنك الوقوف على يديك مستندًا إلى الجدار؟',
  'Both in the same session': 'الاثنان في الجلسة نفسها',
  'Skills first, then the calisthenics ladders, then the gym lifts':
    'المهارات أولًا، ثم سلالم الكالستنكس، ثم الأثقال',
  'Hybrid: calisthenics for the groups you chose as bodyweight, gym lifts for the rest. Every set comes out of the same weekly budget per muscle.':
    'هجين: كالستنكس للمجموعات التي اخترتها بوزن الجسم، وأثقال للباقي. كل المجموعات محسوبة من الحصة الأسبوعية نفسها لكل عضلة.',
  'Calisthenics day: skills and bodyweight ladders, plus only the groups you keep on the gym.':
    'يوم الكالستنكس: مهارات وسلالم بوزن الجسم، مع المجموعات التي أبقيتها على الأثقال فقط.',
  'Gym day today. Your ladders carry on from where they are on the next calisthenics day.':
    'اليوم يوم الأثقال. تتابع سلالمك من حيث توقفت في يوم الكالستنكس القادم.',
  'CrossFit: warm-up, a strength or skill piece, the WOD, then a cool-down.':
    'كروس فت: تسخين، ثم قوة أو مهارة، ثم الـ WOD، ثم تهدئة.',
  'First CrossFit sessions: a short foundations WOD to learn the movements while your body adapts.':
    'أولى تمارين الكروس فت: WOD قصير بمستوى التأسيس لتتعلم الحركات ويعتاد جسمك.',
  'Early weeks (or back after a break): less volume, capped eccentric-heavy reps, no sets to failure.':
    'الأسابيع الأولى (أو العودة بعد انقطاع): حجم أقل وتكرارات نزول ثقيلة محدودة، ودون الوصول إلى الفشل.',
  "Today's WOD level was scaled for safety.": 'عُدّل مستوى الـ WOD اليوم حفاظًا على سلامتك.',
  "The WOD's muscles are still taxed: cardio intervals instead today.":
    'ما زالت عضلات الـ WOD مرهقة: فترات كارديو بدلًا منه اليوم.',
  'Benchmark day: log your score to compare later.': 'يوم الاختبار المرجعي: سجّل نتيجتك لتقارنها لاحقًا.',
  "There's a time cap: when it runs out, stop and log the reps you finished.":
    'يوجد حد زمني: عند انتهائه توقف وسجّل التكرارات التي أتممتها.',
  'Light technique practice before the strength work: clean reps, light load, not a workout.':
    'تدريب خفيف على الأداء قبل تمارين القوة: تكرارات سليمة بوزن خفيف، وليس تمرينًا كاملًا.',
  'No WOD fits your kit and limits today; strength work only.':
    'لا يوجد WOD يناسب أدواتك وحدودك اليوم؛ تمارين القوة فقط.',
  "The benchmark you picked doesn't fit today (kit, level or its length), so you get a different WOD, not under its name.":
    'الاختبار المرجعي الذي اخترته غير مناسب اليوم (الأدوات أو المستوى أو المدة)، لذلك ستؤدي WOD آخر لا يحمل اسمه.',
  'WOD movement style changed': 'تغيّر أسلوب الحركة في تمارين WOD',
  'Running space: yes': 'يوجد مكان للجري',
  'Running space: no': 'لا يوجد مكان للجري',
  'Your CrossFit skills were updated': 'حُدّثت مهاراتك في الكروس فت',
  'Rep scheme for time': 'تكرارات متناقصة بأسرع وقت',
  'Rx (as written)': 'كما هو مكتوب (Rx)',
  'Powerbuilding: one heavy lift, then size work.': 'قوة وتضخيم: رفعة ثقيلة واحدة، ثم تمارين الحجم.',
  "Meet day: if you're competing, use the attempts and warm-up card instead of this workout.":
    'يوم البطولة: إن كنت ستشارك، فاستخدم بطاقة المحاولات والإحماء بدل هذا التمرين.',
  'Meet prep is paused until care mode allows these lifts.':
    'التحضير للبطولة متوقف حتى يسمح وضع العناية بهذه الرفعات.',
  'The saved meet has passed; back to the regular cycle.':
    'مضى موعد البطولة المحفوظة؛ عدنا إلى الدورة المعتادة.',
  'A lift that hurt in the last 48 h is out today, with its variations.':
    'رفعة آلمتك خلال آخر ٤٨ ساعة مستبعدة اليوم هي وتنويعاتها.',
  "A lift isn't possible with your kit or limits today, so it's left out.":
    'رفعة غير ممكنة بأدواتك أو قيودك اليوم، لذلك استُبعدت.',
  "The main lifts come first, while you're fresh.": 'الرفعات الأساسية أولًا وأنت في كامل نشاطك.',
  'A lower-back-friendly stand-in for the competition lift today.':
    'بديل أخف على أسفل الظهر بدل الرفعة الأساسية اليوم.',
  'Light technique work: clean sets far from failure.':
    'تدريب خفيف على الأداء: مجموعات سليمة بعيدة عن الفشل.',
  'Chosen for the sticking point you set.': 'اختير لنقطة التعثر التي حددتها.',
  "A heavy spine day in the last 48 h: today's squat/deadlift stays light (RPE 7).":
    'كان هناك يوم ثقيل على الظهر خلال آخر ٤٨ ساعة: السكوات والديدلفت اليوم أخف (RPE 7).',
  'Enough heavy spine days this week, so today is lighter.':
    'أيام ثقيلة على الظهر تكفي هذا الأسبوع، لذلك اليوم أخف.',
  'No spotter or safeties: heavy bench stops at RPE 8.':
    'دون مساعد أو حواجز أمان: يتوقف البنش الثقيل عند RPE 8.',
  'No safeties or spotter: heavy squats stop at RPE 8.':
    'دون حواجز أمان أو مساعد: يتوقف السكوات الثقيل عند RPE 8.',
  'Low energy: no top set, only lighter sets.': 'طاقتك منخفضة: دون مجموعة ثقيلة، مجموعات أخف فقط.',
  'These muscles are still taxed: lighter sets, one fewer.':
    'ما زالت هذه العضلات مرهقة: مجموعات أخف، وأقل بواحدة.',
  'No heavy singles yet: at least 3 reps while the base builds.':
    'لا تكرارات مفردة ثقيلة بعد: ٣ تكرارات على الأقل ريثما يُبنى الأساس.',
  'This lift lags the others a little, so it gets one more set.':
    'هذه الرفعة متأخرة قليلًا عن غيرها، لذلك لها مجموعة إضافية.',
  "A heavy single needs at least 12 logged days of this lift, so today's test uses reps.":
    'يحتاج التكرار المفرد الثقيل إلى ١٢ يومًا مسجّلًا على الأقل لهذه الرفعة، لذلك يكون اختبار اليوم بالتكرارات.',
  'No spotter or safety arms, so no max single: the test uses reps and stops early.':
    'لا مساعد ولا أذرع أمان، لذلك لا تكرار مفرد أقصى: يكون الاختبار بالتكرارات ويتوقف مبكرًا.',
  'You did a near-max single in the last 8 weeks, so this time the test uses reps.':
    'أديت تكرارًا مفردًا قريبًا من الأقصى خلال آخر ٨ أسابيع، لذلك يكون الاختبار هذه المرة بالتكرارات.',
  'You chose the rep test instead of a single.': 'اخترت اختبار التكرارات بدل التكرار المفرد.',
  "Test postponed: you're taxed today or your back is still loaded from a heavy day. It comes back on a fresher day.":
    'تأجل الاختبار: أنت مرهق اليوم أو ما زال ظهرك متأثرًا بيوم ثقيل. سيعود في يوم أنسب.',
  'Test safety: set the safety arms/pins just below the bottom of your squat, or have a spotter who knows how to spot from behind. If the bar stalls, set it down on the safeties. Stop at once if anything hurts or your form breaks.':
    'سلامة الاختبار: اضبط أذرع الأمان أسفل أدنى نقطة في السكوات بقليل، أو استعن بمساعد يعرف كيف يسندك من الخلف. إن توقف البار فأنزله على الحواجز. توقف فورًا إن شعرت بألم أو اختل أداؤك.',
  'Test safety: never test bench with nothing to catch the bar: have a spotter who knows how to spot, or safety arms set just below the bar when it touches your chest. Stop at once if anything hurts.':
    'سلامة الاختبار: لا تختبر البنش أبدًا دون ما يلتقط البار: مساعد يعرف كيف يسندك، أو أذرع أمان مضبوطة أسفل البار بقليل وهو على صدرك. توقف فورًا إن شعرت بألم.',
  'Test safety: deadlifts need no spotter, but if your back rounds or the bar drifts from your legs, drop it and stop. Never push through pain.':
    'سلامة الاختبار: لا يحتاج الديدلفت إلى مساعد، لكن إن تقوّس ظهرك أو ابتعد البار عن ساقيك فأفلته وتوقف. لا تكمل أبدًا مع الألم.',
  'Deload week: lighter loads to recover.': 'أسبوع تخفيف: أوزان أخف للتعافي.',
  'Strongman event: clean reps, away from failure.': 'تمرين الرجل القوي: تكرارات سليمة بعيدة عن الفشل.',
  'Check with your doctor or midwife first. After the first three months, do the lying-on-your-back drills propped up or on your side.':
    'استشيري طبيبك أو القابلة أولًا. بعد الأشهر الثلاثة الأولى، أدّي تمارين الاستلقاء على الظهر وأنتِ مسنودة أو على جانبك.',
  "Avoid deep forward bending and loaded twisting, and ask your doctor what's right for you.":
    'تجنب الانحناء الشديد إلى الأمام والالتواء مع حمل وزن، واسأل طبيبك عما يناسبك.',
  'This can be an inflammatory type of back pain; ask a rheumatology doctor about it. Exercise still helps.':
    'قد يكون هذا نوعًا التهابيًا من ألم الظهر؛ اسأل عنه طبيب روماتيزم. وما زالت التمارين مفيدة لك.',
  "Since last time, anything new such as spreading numbness or weakness, bladder or bowel changes, chest pain, or a hernia that won't go back in?":
    'منذ المرة الماضية، هل ظهر شيء جديد مثل خدر أو ضعف يزداد، أو تغيّر في التبول أو التبرز، أو ألم في الصدر، أو فتق لا يرجع إلى مكانه؟',
  "Velmo is not a doctor, physiotherapist or chiropractor, and Care mode is not a diagnosis or treatment. These are general gentle exercises you do at your own risk. If you have severe or worsening pain, or any new symptom, stop and see a doctor or physiotherapist — don't rely on the app. If a professional gave you exercises, follow theirs first.":
    'فيلمو ليس طبيبًا ولا اختصاصي علاج طبيعي ولا معالجًا يدويًا، ووضع العناية ليس تشخيصًا ولا علاجًا. هذه تمارين عامة خفيفة تؤديها على مسؤوليتك. إن كان لديك ألم شديد أو متزايد، أو ظهر عرض جديد، فتوقف وراجع طبيبًا أو اختصاصي علاج طبيعي ولا تعتمد على التطبيق. وإن أعطاك مختص تمارين، فتمارينه أولى.',
  "Very light: a weight you could lift 20 times. Weight isn't the goal here.":
    'خفيف جدًا: وزن يمكنك رفعه ٢٠ مرة. الوزن ليس الهدف هنا.',
  'Start with no weight. Add 0.5–1 kg only when 15 reps feel easy and smooth.':
    'ابدأ دون وزن. أضف ٠٫٥–١ كجم فقط عندما تصبح ١٥ تكرارًا سهلة وسلسة.',
  'Comfortable range only — mild discomfort up to 3/10 is okay; more than that, make it smaller.':
    'المدى المريح فقط؛ انزعاج خفيف حتى ٣ من ١٠ مقبول، وإن زاد فصغّر الحركة.',
  'Stop if pain travels down your leg or you feel tingling.': 'توقف إن امتد الألم إلى ساقك أو شعرت بتنميل.',
  'Stop if pain travels down your arm or your hand tingles.':
    'توقف إن امتد الألم إلى ذراعك أو شعرت بتنميل في يدك.',
  'Hold a wall or the back of a chair for balance.': 'استند إلى جدار أو ظهر كرسي للتوازن.',
  'An easy walk where you can talk in full sentences. Walking is one of the best things for a sore back.':
    'مشي مريح يمكنك أن تتحدث خلاله بجمل كاملة. المشي من أفضل ما ينفع الظهر المتألم.',
  'Skip this stretch if it makes your pain worse.': 'تخطَّ هذه الإطالة إن كانت تزيد الألم.',
  'Breathe out as you push or stand up — no breath-holding or bearing down.':
    'أخرج النفس وأنت تدفع أو تنهض، دون حبس النفس أو الضغط إلى أسفل.',
  'Keep a chair behind you and lower only until you touch it.': 'ضع كرسيًا خلفك وانزل حتى تلمسه فقط.',
  'Good sign: leg pain shrinking back up toward your back. Stop if pain spreads further down your leg.':
    'علامة جيدة: ألم الساق ينحسر صعودًا نحو الظهر. توقف إن امتد الألم أكثر في ساقك.',
  'Good sign: arm pain shrinking back toward your neck. Stop if it spreads further into your hand.':
    'علامة جيدة: ألم الذراع ينحسر نحو الرقبة. توقف إن امتد أكثر إلى يدك.',
  'A gentle glide, not a stretch — mild tingling or a pull that fades in seconds is fine; otherwise make it smaller.':
    'انزلاق لطيف وليس إطالة؛ تنميل أو شد خفيف يزول في ثوانٍ مقبول، وإلا فصغّر الحركة.',
  'Walk until your legs start to feel heavy, sit or lean forward until it eases, then carry on. An exercise bike is often easier.':
    'امشِ حتى تبدأ ساقاك بالثقل، ثم اجلس أو انحنِ إلى الأمام حتى يهدأ ذلك، وتابع. الدراجة الثابتة أسهل غالبًا.',
  'Watch your tummy: if a ridge or dome pops up down the middle, make it easier.':
    'راقب بطنك: إن ظهر بروز أو قبة في الوسط فاجعل التمرين أسهل.',
  'Ribs down, tailbone tucked slightly — your bottom and tummy do the work, not your lower back.':
    'الأضلاع إلى أسفل والعصعص مائل قليلًا إلى الداخل؛ المؤخرة والبطن هما العاملان، لا أسفل الظهر.',
  'Tuck your tailbone under first; the stretch belongs at the front of the hip, not in your lower back.':
    'أدخل العصعص إلى أسفل أولًا؛ مكان الشد مقدمة الورك، لا أسفل الظهر.',
  "Ribs over hips over ankles — don't lean back with your hips pushed forward.":
    'الأضلاع فوق الوركين فوق الكاحلين، دون الميل إلى الخلف ودفع الوركين إلى الأمام.',
  'Keep your shoulder blades flat against your ribs — slow down where they lift off.':
    'أبقِ لوحي الكتف ملاصقين للأضلاع، وأبطئ حيث يبتعدان.',
  'Do both sides; if one side is clearly weaker, give it one extra set.':
    'تمرّن على الجانبين؛ وإن كان أحدهما أضعف بوضوح فامنحه مجموعة إضافية.',
  'Lower back & disc': 'أسفل الظهر والديسك',
  'Upper & mid-back ache': 'ألم أعلى الظهر ووسطه',
  "You can't pass urine at all: go to emergency care now.": 'لا تستطيع التبول إطلاقًا: توجه إلى الطوارئ الآن.',
  'Heaviness, dragging or a bulge in the vagina: ask a doctor or pelvic-health physiotherapist.':
    'ثقل أو شد إلى أسفل أو بروز في المهبل: اسألي طبيبًا أو اختصاصي صحة الحوض.',
  'Pregnant: these are usually safe, but check with your doctor or midwife.':
    'حامل: هذه التمارين آمنة عادةً، لكن استشيري طبيبك أو القابلة.',
  "Recent surgery: wait until your surgeon says it's okay.": 'جراحة حديثة: انتظر حتى يوافق الجرّاح.',
  'Pelvic pain or tightness: keep to relaxation only and ask a pelvic-health physiotherapist.':
    'ألم أو شد في الحوض: اكتفِ بالاسترخاء واسأل اختصاصي صحة الحوض.',
  'These notes cover only the movement visible in the frames. They are not a diagnosis or medical advice. If something hurts, stop and ask a doctor or physiotherapist.':
    'هذه ملاحظات على الحركة الظاهرة في الصور فقط، وليست تشخيصًا ولا نصيحة طبية. إن شعرت بألم فأوقف الحركة واسأل طبيبًا أو اختصاصي علاج طبيعي.',
  'A rough, photo-based read of muscle development only — not a judgement of your looks or a diagnosis. Light, angle and pump change photos; compare under the same conditions.':
    'قراءة تقريبية لتطور العضلات من الصور فقط، وليست حكمًا على مظهرك ولا تشخيصًا. الإضاءة والزاوية وامتلاء العضلات بعد التمرين تغيّر الصورة؛ قارن في الظروف نفسها.',
  'Bending and straightening the elbows, which turns it into a press.':
    'ثني المرفقين وفردهما، فتصبح الحركة دفعًا.',
  'Standing on the band off-centre, so that it slips.': 'الوقوف على طرف حبل المقاومة بدل منتصفه، فينزلق.',
  'Lead with your elbows, not your hands.': 'اسحب بمرفقيك لا بيديك.',
  'Using a loose frame or standing on a slippery floor.': 'الإمساك بإطار غير ثابت أو الوقوف على أرض زلقة.',
  'Start with the least resistance, and stop if you feel pain.': 'ابدأ بأقل مقاومة، وتوقف إن شعرت بألم.',
  'These are anatomical targets. Training volume only covers the muscle groups tracked by the app; estimates are not percentages of muscle activation.':
    'هذه هي العضلات التي تعمل في الحركة. لا يشمل حجم التمرين إلا العضلات التي يتابعها التطبيق، والتقديرات ليست نسب تنشيط للعضلات.',
  'A breathing drill, not an abdominal resistance-training set.': 'تمرين تنفس، وليس مجموعة مقاومة للبطن.',
  'Turning the hips or sagging through the back to get the leg higher. Reach back rather than up, with your hips facing the floor.':
    'لف الحوض أو هبوط الظهر لرفع الساق أعلى. مدّ ساقك إلى الخلف لا إلى أعلى، وأبقِ حوضك نحو الأرض.',
  'Pushing on while pain builds, rushing, or holding your breath. Smaller and slower is better here.':
    'الاستمرار مع ألم متزايد، أو الاستعجال، أو حبس النفس. هنا الأصغر والأبطأ أفضل.',
  'Overarching the back to lift more, flaring the elbows straight out to the sides, or forcing the shoulder through a painful range. Keep the elbows slightly forward.':
    'تقويس الظهر لرفع وزن أكبر، أو فتح المرفقين إلى الجانبين تمامًا، أو إجبار الكتف على مدى مؤلم. أبقِ المرفقين إلى الأمام قليلًا.',
  'A stance so narrow that balance is lost, or loading the leg through a painful knee position.':
    'وقفة ضيقة تفقدك التوازن، أو تحميل الساق في وضع يؤلم الركبة.',
  'Bouncing instead of lifting under control, or forcing a painful ankle range.':
    'الارتداد بدل الرفع بتحكم، أو إجبار الكاحل على مدى مؤلم.',
  'Walking through obstacles or carrying a load that disrupts a steady torso and normal steps.':
    'المشي وسط عوائق، أو حمل وزن يخلّ بثبات الجذع وبالخطوات الطبيعية.',
  'Going deeper than where the front of the shoulder pinches, or letting the shoulders roll forward.':
    'النزول إلى ما بعد النقطة التي يبدأ عندها ألم مقدمة الكتف، أو ترك الكتفين يميلان إلى الأمام.',
  'Turning the fly into a press by bending the elbows, or opening into a painful shoulder range.':
    'تحويل الفتح إلى ضغط بثني المرفقين، أو فتح الذراعين إلى مدى يؤلم الكتف.',
  'Moving the whole arm, or using a load that forces the wrist into a painful range.':
    'تحريك الذراع كلها، أو استخدام وزن يجبر الرسغ على مدى مؤلم.',
  'Bouncing, pushing into pain instead of a mild stretch, or holding your breath.':
    'الارتداد، أو الضغط حتى الألم بدل إطالة خفيفة، أو حبس النفس.',
  'Keep breathing: exhale during effort and inhale on the return. Reduce the load if you cannot stay stable while breathing.':
    'واصل التنفس: أخرج الزفير مع الجهد وخذ الشهيق مع الرجوع. خفف الوزن إن لم تستطع الثبات وأنت تتنفس.',
  "Using more resistance than you can control, continuing through pain or forcing someone else's range of motion.":
    'استخدام مقاومة تفوق قدرتك على التحكم، أو الاستمرار مع الألم، أو تقليد مدى حركة شخص آخر.',
  'Put the belt on your pelvis, not on your abdomen, clip it to the machine and stand on the platform with your feet shoulder-width apart. Release the lock, squat between your legs with your body upright and stand up under control. Use the handles for balance, not to pull yourself up.':
    'ضع الحزام على حوضك لا على بطنك، واربطه بالجهاز، وقف على المنصة وقدماك بعرض كتفيك. افتح القفل وانزل بين ساقيك وجسمك مستقيم، ثم اصعد بتحكم. استخدم المقبضين للتوازن لا لسحب نفسك.',
  'Bend forward and rest on your arms with the pad on your hips, not on your back, and the balls of your feet on the edge. Lower your heels slowly and rise as high as you can. Keep your back flat and do not bounce at the bottom.':
    'انحنِ إلى الأمام واستند إلى ذراعيك، والوسادة على حوضك لا على ظهرك، ومقدمة قدميك على الحافة. أنزل كعبيك ببطء وارتفع قدر ما تستطيع. أبقِ ظهرك مستقيمًا ولا ترتد في الأسفل.',
  'Set the seat so the pivot is level with your middle and the pad rests on your chest or behind your shoulders. Curl your chest toward your hips as you breathe out and return under control. Pull with your belly, not with your arms or neck.':
    'اضبط المقعد ليكون محور الجهاز في مستوى منتصف جسمك، والوسادة على صدرك أو خلف كتفيك. قرّب صدرك من حوضك مع الزفير، وارجع بتحكم. اسحب ببطنك لا بذراعيك أو رقبتك.',
  'Straighten your arms again, keeping your upper arms still and your elbows in.':
    'افرد ذراعيك من جديد مع ثبات العضدين وضم المرفقين.',
  'Move from your waist, not your arms, and keep breathing.': 'تحرك من خصرك لا من ذراعيك، وواصل التنفس.',
  'Keep it slow and small, and stop if you feel dizzy or sore.':
    'حركة بطيئة وصغيرة، وتوقف إن شعرت بدوار أو ألم.',
  'The pressure should be comfortable; stay off bones and joints.':
    'ليكن الضغط مريحًا، وابتعد عن العظام والمفاصل.',
  'Breathe for 20 to 30 seconds, and come down if your lower back hurts.':
    'تنفس من ٢٠ إلى ٣٠ ثانية، وانزل إن آلمك أسفل ظهرك.',
  'Walk until your breathing settles, then repeat. Stop if you feel pain or dizziness.':
    'امشِ حتى يهدأ نفسك، ثم كرر. توقف إن شعرت بألم أو دوار.',
  'Lower slowly without letting your ankles roll out.': 'انزل ببطء دون أن يميل كاحلاك إلى الخارج.',
  'Lift the top leg with your toes pointing forward, not up.':
    'ارفع الساق العليا وأصابع قدمك إلى الأمام لا إلى أعلى.',
  'Stick the landing for a second with your knees out, then rise.':
    'اثبت ثانية بعد الهبوط وركبتاك إلى الخارج، ثم اصعد.',
  'Steady yourself for a moment and hop back, knee in line with your toes.':
    'اثبت لحظة ثم اقفز عائدًا، وركبتك على خط أصابع قدمك.',
  'Return under control, and stop if you feel pain or dizziness.': 'ارجع بتحكم، وتوقف إن شعرت بألم أو دوار.',
  'Return slowly. If your shoulders are stiff, pull to your chest instead.':
    'ارجع ببطء. إن كان كتفاك متيبسين فاسحب إلى صدرك.',
  'Stop at your lower chest and lower slowly. Take a wider grip if your shoulders hurt.':
    'توقف عند أسفل صدرك وانزل ببطء. وسّع القبضة إن آلمك كتفاك.',
  'Press back up. Use a light weight and a spotter, and stop if your shoulders hurt.':
    'ادفع إلى أعلى. استخدم وزنًا خفيفًا ومساعدًا، وتوقف إن آلمك كتفاك.',
  'Press again and return to the front. Keep it light, and stop if your shoulders hurt.':
    'ادفع من جديد وارجع إلى الأمام. ليكن الوزن خفيفًا، وتوقف إن آلمك كتفاك.',
  'Press up until your arms are straight. If your shoulders are stiff, press from the front instead.':
    'ادفع إلى أعلى حتى تستقيم ذراعاك. إن كان كتفاك متيبسين فادفع من الأمام.',
  'Bend your elbows and lower your chest slowly, elbows angled back rather than straight out.':
    'اثنِ مرفقيك وأنزل صدرك ببطء، ومرفقاك مائلان إلى الخلف لا مفتوحان إلى الجانبين.',
  'Push up smoothly. If your shoulders hurt, go less deep.':
    'ادفع إلى أعلى بسلاسة. إن آلمك كتفاك فقلل النزول.',
  'Land quietly with bent knees that don’t cave in, and steady yourself.':
    'اهبط بهدوء بركبتين مثنيتين لا تميلان إلى الداخل، واثبت.',
  'Hold in one straight line, and ease back before your wrists hurt.':
    'اثبت وجسمك خط مستقيم، وارجع قبل أن يؤلمك رسغاك.',
  'Lean forward from your hips, not your back, with your hands in front.':
    'مِل إلى الأمام من حوضك لا من ظهرك، ويداك أمامك.',
  'Lift your chest slowly with your hips on the floor, and stop if your lower back hurts.':
    'ارفع صدرك ببطء وحوضك على الأرض، وتوقف إن آلمك أسفل ظهرك.',
  'Ease your forearm towards the floor with the other hand, and stop short of pain.':
    'قرّب ساعدك من الأرض برفق بيدك الأخرى، وتوقف قبل الألم.',
  'Sink your hips slowly and lean forward until your glute stretches, never your knee.':
    'أنزل حوضك ببطء ومِل إلى الأمام حتى تشعر بالإطالة في المؤخرة، لا في الركبة أبدًا.',
  'Stop for sharp joint or tendon pain.': 'توقف إن شعرت بألم حاد في المفصل أو الوتر.',
  "Breathe calmly through the hold; don't hold your breath. If you can't breathe and hold the shape, the set is over.":
    'تنفس بهدوء طوال الثبات ولا تحبس نفسك. إن لم تستطع التنفس والثبات معًا، فقد انتهت المجموعة.',
  'Start in a push-up position on a forgiving floor with warm wrists.':
    'ابدأ من وضع الضغط على أرض غير قاسية بعد تسخين رسغيك.',
  'Move from your shoulders, not your hips.': 'تحرك من كتفيك لا من حوضك.',
  'A light stretch only, never pain.': 'إطالة خفيفة فقط، دون ألم أبدًا.',
  'Doing it with cold shoulders.': 'أداؤها والكتفان دون تسخين.',
  'Carrying on with elbow pain.': 'الاستمرار رغم ألم المرفق.',
  'Look ahead, not down.': 'انظر أمامك لا إلى أسفل.',
  'Your chest faces forward, not the floor.': 'صدرك متجه إلى الأمام لا إلى الأرض.',
  'Continuing with a sore elbow.': 'الاستمرار ومرفقك يؤلمك.',
  'A torn or loose band.': 'حبل مقاومة ممزق أو غير مثبت.',
  'The forward lean is the exercise, not the depth.': 'التمرين هو الميل إلى الأمام، لا عمق النزول.',
  'Start from an active shoulder, not a loose hang.': 'ابدأ من كتفين مشدودين، لا من تعلق مرتخٍ.',
  'Bring the bar to your chest, not your chin to the bar.': 'قرّب البار من صدرك، لا ذقنك من البار.',
  'A bench or bar that is not steady.': 'مقعد أو بار غير ثابت.',
  'A bar that is not secured.': 'بار غير مثبت جيدًا.',
  'Too many reps the first time: the soreness lasts.':
    'تكرارات كثيرة في المرة الأولى: يطول ألم العضلات بعدها.',
  'When you cannot slow it down, end the set.': 'إن لم تستطع إبطاء الحركة فأنهِ المجموعة.',
  'Push your hips forward and up, not only your legs.': 'ادفع حوضك إلى الأمام وإلى أعلى، لا ساقيك وحدهما.',
  'Rest on your shoulder blades, not on your neck.': 'استند إلى لوحي كتفيك لا إلى رقبتك.',
  'Breathe quietly throughout, and put a cushion under your belly if your back is uncomfortable.':
    'تنفس بهدوء طوال الوقت، وضع وسادة تحت بطنك إن لم يكن ظهرك مرتاحًا.',
  'Get up if pain moves further down your leg.': 'انهض إن امتد الألم إلى أسفل ساقك أكثر.',
  'Stay in a comfortable range. Stop if pain builds, turns sharp, spreads down an arm or leg, or you feel tingling.':
    'ابقَ في مدى مريح. توقف إن زاد الألم أو صار حادًا أو امتد إلى ذراعك أو ساقك، أو شعرت بوخز.',
  'Stay in a comfortable range. Stop if pain builds, turns sharp, or tingling lingers or spreads further down the arm or leg.':
    'ابقَ في مدى مريح. توقف إن زاد الألم أو صار حادًا، أو استمر الوخز أو امتد أكثر في الذراع أو الساق.',
  'A steady, comfortable press, not your strongest.': 'ضغط ثابت ومريح، لا أقوى ما لديك.',
  'Bring your fingers and thumb together and put a light rubber band around them.':
    'ضم أصابعك وإبهامك وضع حولها رباطًا مطاطيًا خفيفًا.',
  'Lean less or place your hands higher if your wrists hurt.': 'قلل الميل أو ارفع يديك أكثر إن آلمك رسغاك.',
  'A light pull behind your thigh is fine; sharp pain is not.':
    'شد خفيف خلف الفخذ مقبول، أما الألم الحاد فلا.',
  'Lift the sore arm and rest that hand on top of your head.': 'ارفع الذراع المؤلمة وضع يدها فوق رأسك.',
  "Leave it out if it doesn't ease your arm.": 'اترك هذا الوضع إن لم يرح ذراعك.',
  'Stop before any click or pain.': 'توقف قبل أي طقطقة أو ألم.',
  "It's fine if your hands don't reach the wall.": 'لا بأس إن لم تلمس يداك الجدار.',
  'Use a thinner towel if your back is uncomfortable.': 'استخدم منشفة أرق إن لم يكن ظهرك مرتاحًا.',
  "Your head doesn't have to touch the wall.": 'ليس من الضروري أن يلمس رأسك الجدار.',
  'Easy and tall, not stiff like a soldier.': 'وقفة مريحة ومنتصبة، لا مشدودة كالجندي.',
  'Nothing moves; it is a light press without pain.': 'لا شيء يتحرك؛ ضغط خفيف دون ألم.',
  'Stop short of the range that hurts.': 'توقف قبل المدى المؤلم.',
  'The last push comes from your shoulders, not your back.': 'الدفعة الأخيرة من كتفيك لا من ظهرك.',
  "If you can't talk, you are squeezing too hard.": 'إن لم تستطع الكلام فأنت تشد أكثر من اللازم.',
  "Keep your chin slightly tucked and don't bend your neck forward.":
    'أبقِ ذقنك إلى الداخل قليلًا ولا تثنِ رقبتك إلى الأمام.',
  'Bend at your hips, not in your back.': 'انحنِ من وركيك لا من ظهرك.',
  'Jump higher instead of swinging your arms faster.': 'اقفز أعلى بدل أن تحرك ذراعيك أسرع.',
  'The swing comes from the shoulders, not the legs.': 'الأرجحة من الكتفين لا من الساقين.',
  'Piling up reps on sore shoulders.': 'الإكثار من التكرارات وكتفاك يؤلمانك.',
  'Move at the hips, not the spine.': 'تحرك من الحوض لا من الظهر.',
  'Your hips throw it, not your arms.': 'حوضك هو الذي يرميها لا ذراعاك.',
  'Not checking the way behind you.': 'عدم التأكد من خلو الطريق خلفك.',
  'Lifting the elbows through shoulder pain.': 'رفع المرفقين رغم ألم الكتف.',
  'Stop for sharp pain or dizziness.': 'توقف إن شعرت بألم حاد أو دوار.',
  'Your legs take you up, not your arms.': 'ساقاك ترفعانك لا ذراعاك.',
  'Push the floor back, not the sled forward.': 'ادفع الأرض إلى الخلف، لا الزلاجة إلى الأمام.',
  'Lift with your hips, not your biceps.': 'ارفع بحوضك لا بعضلة الذراع.',
  'The arms finish the pull; they do not start it.': 'الذراعان تكملان السحب ولا تبدآنه.',
  'The bar rests on your shoulders, not in your hands.': 'يستقر البار على كتفيك لا في يديك.',
  'Uneven blocks.': 'مكعبات غير متساوية.',
  'Rest the bar on your upper back with a grip slightly wider than your shoulders. It needs mobile shoulders without pain.':
    'ضع البار على أعلى ظهرك بقبضة أوسع من كتفيك قليلًا. يحتاج ذلك إلى كتفين مرنين دون ألم.',
  'Keep your hips facing the floor.': 'أبقِ حوضك متجهًا إلى الأرض.',
  'Lower the elbow if the front of your shoulder hurts.': 'أنزل المرفق إن آلمتك مقدمة الكتف.',
  'Keep the elbow soft, not locked.': 'أبقِ المرفق مثنيًا قليلًا لا مقفلًا.',
  'Put a cushion under your hips if your knees are sore.': 'ضع وسادة تحت حوضك إن آلمتك ركبتاك.',
  "Rest your knees on a cushion if they don't reach.": 'أرح ركبتيك على وسادة إن لم تصلا إلى الأرض.',
  'Lean sideways, not forwards.': 'مِل إلى الجانب لا إلى الأمام.',
  'Feel it in your thighs, not behind your knees.': 'اشعر بالإطالة في فخذيك، لا خلف ركبتيك.',
  'Open the upper back, not the lower back.': 'افتح أعلى الظهر لا أسفله.',
  'Go slowly and skip any painful part.': 'ببطء، وتجاوز أي جزء مؤلم.',
  'Stay within a comfortable range. Stop for sharp pain or tingling.':
    'ابقَ في مدى مريح. توقف إن شعرت بألم حاد أو وخز.',
  'Circle from the hip, not from the back.': 'الدائرة من الورك لا من الظهر.',
  "Bend your knees if you can't reach your toes.": 'اثنِ ركبتيك إن لم تصل إلى أصابع قدميك.',
  'Get under the bar in position, not folded.': 'ادخل تحت البار في وضع سليم، لا منطويًا.',
  'Uneven pull on the two sides.': 'شد غير متساوٍ على الجانبين.',
  'Blocks that are not steady.': 'مكعبات غير ثابتة.',
  'Stop and lower it with your knees, not your back.': 'توقف وأنزله بركبتيك لا بظهرك.',
  'A half-full keg that shifts by surprise.': 'برميل نصف ممتلئ يتحرك محتواه فجأة.',
  'An anchor that can slip.': 'نقطة تثبيت قد تنزلق.',
  'Rest the bar on your traps, not your neck, with a grip close to your shoulders.':
    'ضع البار على أعلى ظهرك لا على رقبتك، بقبضة قريبة من كتفيك.',
  'Finish with your glutes, not your back.': 'اختم الحركة بمؤخرتك لا بظهرك.',
  'Your flexibility sets the depth, not the floor.': 'مرونتك هي التي تحدد العمق، لا الأرض.',
  'Stop for sharp pain.': 'توقف إن شعرت بألم حاد.',
  'Your last workout was very hard, so today has one set fewer and no increase.':
    'كان تمرينك الأخير صعبًا جدًا، لذلك مجموعة أقل اليوم ودون زيادة.',
  'A short finisher: two sets and done.': 'ختام قصير: مجموعتان لا أكثر.',
  'There is no single "correct" posture, and posture is only loosely linked to pain. These drills build the strength and movement to sit and stand the way you like and to change position often. Exercise doesn\'t put vertebrae back in place or straighten a sideways curve of the spine (scoliosis).':
    'لا توجد وقفة واحدة «صحيحة»، وعلاقة الوقفة بالألم ضعيفة. تبني هذه التمارين القوة والحركة لتجلس وتقف كما تحب وتغيّر وضعك كثيرًا. لا يعيد التمرين الفقرات إلى مكانها، ولا يفرد انحناء الظهر الجانبي (الجنف).',
  'An easy walk on flat ground. Make it shorter if the joint complains.':
    'مشي مريح على أرض مستوية. قصّره إن آلمك المفصل.',
  'Small, slow and click-free. If your jaw clicks or aches, open less.':
    'حركة صغيرة وبطيئة ودون طقطقة. إن طقطق فكك أو آلمك فافتح أقل.',
  "A light pull is fine; sharp pain or that old 'grab' means ease off.":
    'الشد الخفيف مقبول؛ أما الألم الحاد أو الشدّة القديمة نفسها فمعناهما أن تخفف.',
  'Your best posture is your next one — change position every 30–45 minutes rather than holding one "perfect" pose.':
    'أفضل وضع لك هو التالي: غيّر وضعك كل ٣٠–٤٥ دقيقة بدل التمسك بوقفة واحدة «مثالية».',
  "These general drills are fine for you, but they won't straighten the curve. A physiotherapist can add scoliosis-specific exercises (such as the Schroth method).":
    'هذه التمارين العامة مناسبة لك، لكنها لن تعدّل الانحناء. يستطيع اختصاصي العلاج الطبيعي أن يضيف تمارين خاصة بالجنف (مثل طريقة شروت).',
  "Hurt doesn't always mean harm": 'الألم لا يعني الضرر دائمًا',
  'When pain lasts, the body becomes extra sensitive. A movement can hurt although nothing is being damaged.':
    'عندما يطول الألم يصبح الجسم شديد الحساسية. قد تؤلمك حركة دون أن يتضرر شيء.',
  'Discomfort up to 3 out of 10 that settles within a day is fine. If pain is sharp, builds up or spreads, ease off or stop.':
    'الانزعاج حتى ٣ من ١٠ الذي يهدأ خلال يوم مقبول. إن كان الألم حادًا أو متزايدًا أو منتشرًا فخفف أو توقف.',
  'Regular gentle movement lowers this sensitivity bit by bit. A little often beats a lot at once.':
    'الحركة الهادئة المنتظمة تقلل هذه الحساسية شيئًا فشيئًا. القليل المتكرر أفضل من الكثير دفعة واحدة.',
  'A plan for flare-ups': 'خطة لأيام الألم الشديد',
  "Flare-ups are to be expected and don't put you back at the start. Light movement helps more than bed rest: short walks and your easiest drills.":
    'من الطبيعي أن يشتد الألم أحيانًا، ولا يعيدك ذلك إلى البداية. الحركة الخفيفة أنفع من ملازمة السرير: مشي قصير وأسهل تمارينك.',
  'From pain 6 out of 10 before a session we offer a gentle day: a shorter session with one set of each drill and less walking.':
    'إن كان الألم ٦ من ١٠ أو أكثر قبل الجلسة، نعرض عليك يومًا هادئًا: جلسة أقصر بمجموعة واحدة من كل تمرين ومشي أقل.',
  "If it doesn't ease within a few days, or a new symptom appears, see a doctor or physiotherapist.":
    'إن لم يهدأ خلال أيام قليلة، أو ظهر عرض جديد، فراجع طبيبًا أو اختصاصي علاج طبيعي.',
  'Pace yourself': 'خطوة بخطوة',
  "It's easy to do everything on a good day and pay for it with days of pain and rest. Swinging between too much and nothing keeps pain going.":
    'من السهل أن تفعل كل شيء في يوم جيد ثم تدفع ثمنه أيامًا من الألم والراحة. التنقل بين الإفراط والتوقف يطيل الألم.',
  'Keep your sessions a similar size, and do a little more each week while pain stays settled. The care stages work this way.':
    'اجعل جلساتك متقاربة الحجم، وزد قليلًا كل أسبوع ما دام الألم هادئًا. هكذا تسير مراحل العناية.',
  "You reported a new symptom. See a doctor before any exercise; if it's severe or sudden, call emergency services (123 in Egypt) or go to an emergency department.":
    'أبلغتنا بعرض جديد. راجع طبيبًا قبل أي تمرين؛ وإن كان شديدًا أو مفاجئًا فاتصل بالإسعاف (١٢٣ في مصر) أو اذهب إلى الطوارئ.',
  'When to see a professional': 'متى تراجع مختصًا',
  "Get help straight away for chest pain or trouble breathing, new weakness or numbness that is spreading, numbness between your legs, loss of bladder or bowel control, or a hernia that is hard or won't go back in. In Egypt call an ambulance on 123, or go to an emergency department.":
    'اطلب المساعدة فورًا عند ألم في الصدر أو صعوبة في التنفس، أو ضعف أو خدر جديد ينتشر، أو خدر بين ساقيك، أو فقدان التحكم في البول أو البراز، أو فتق صلب أو لا يرجع إلى مكانه. في مصر اتصل بالإسعاف ١٢٣ أو اذهب إلى الطوارئ.',
  'Book a visit soon if pain keeps getting worse, wakes you every night, began after a fall or blow, or comes with fever or weight loss without a reason.':
    'احجز موعدًا قريبًا إن كان الألم يزداد، أو يوقظك كل ليلة، أو بدأ بعد سقوط أو ضربة، أو صاحبته حمّى أو نقص في الوزن دون سبب.',
  "If nothing has improved after about 6 weeks of regular sessions, let a professional examine you. We'll remind you when the time comes.":
    'إن لم يتحسن شيء بعد نحو ٦ أسابيع من الجلسات المنتظمة، فدع مختصًا يفحصك. سنذكّرك حين يأتي الوقت.',
  'Your best posture is your next one': 'أفضل وضع لك هو التالي',
  'No single posture is right for everyone. What tires the body is staying in one position for long, however good it looks.':
    'لا توجد وقفة واحدة تناسب الجميع. ما يتعب الجسم هو البقاء طويلًا في وضع واحد، مهما بدا سليمًا.',
  'Change position every 30 to 45 minutes: stand up, walk a little, or lean another way. The drills build the strength to be comfortable in many positions.':
    'غيّر وضعك كل ٣٠ إلى ٤٥ دقيقة: قف أو امشِ قليلًا أو استند بطريقة أخرى. تبني التمارين القوة لترتاح في أوضاع كثيرة.',
  'Fewer falls at home': 'سقوط أقل في البيت',
  'Balance and strength drills two or three times a week make falls less likely. Keep a wall or a steady chair within reach to hold.':
    'تمارين التوازن والقوة مرتين أو ثلاثًا في الأسبوع تقلل احتمال السقوط. ليكن بقربك جدار أو كرسي ثابت تمسك به.',
  'Clear loose rugs and cables out of your way, light the way to the bathroom at night, fit grab rails and a non-slip mat there, and wear steady shoes.':
    'أبعد السجاد المنزلق والأسلاك عن طريقك، وأنر الطريق إلى الحمام ليلًا، وركّب فيه مقابض وبساطًا مانعًا للانزلاق، والبس حذاءً ثابتًا.',
  'Have your eyes checked every year, and ask your doctor or pharmacist whether any of your medicines makes you dizzy or sleepy.':
    'افحص نظرك كل عام، واسأل طبيبك أو الصيدلي هل يسبب لك أحد أدويتك الدوار أو النعاس.',
  "After a fall, catch your breath and check whether you're hurt. If you're all right, roll onto your side, get onto hands and knees, crawl to a steady chair, put your stronger foot forward and rise slowly. If you're in bad pain or can't get up, don't try: call for help.":
    'بعد السقوط التقط أنفاسك وتأكد هل أُصبت. إن كنت بخير فانقلب على جنبك، واستند إلى يديك وركبتيك، وازحف إلى كرسي ثابت، وقدّم قدمك الأقوى وانهض ببطء. إن كان الألم شديدًا أو لم تستطع النهوض فلا تحاول: اطلب المساعدة.',
  'Training with limited movement': 'التمرين مع حركة محدودة',
  "We leave out what doesn't fit the limits you gave us, such as standing, the floor, jumping, or moves that need both hands.":
    'نستبعد ما لا يناسب الحدود التي ذكرتها، مثل الوقوف أو الأرض أو القفز أو الحركات التي تحتاج إلى اليدين معًا.',
  "One-sided moves train your working side only. That is worth doing in itself, so don't force the other side to keep up.":
    'تمرّن حركات الجانب الواحد جانبك العامل فقط. هذا مفيد في ذاته، فلا تجبر الجانب الآخر على اللحاق به.',
  'In a wheelchair: lock the brakes, stay on level ground, sit well back, and wear a strap if your trunk is unsteady. Take the pressure off your seat often, and check your skin afterwards.':
    'على الكرسي المتحرك: اقفل الفرامل، وابقَ على أرض مستوية، واجلس إلى الخلف تمامًا، واربط حزامًا إن كان جذعك غير ثابت. خفف الضغط عن مقعدتك كثيرًا، وافحص جلدك بعد التمرين.',
  "If you have a spinal cord injury at chest level or higher: a sudden pounding headache with sweating or a flushed face can mean dangerously high blood pressure. Stop, sit upright, loosen anything tight, check that your bladder or catheter isn't blocked, and call an ambulance (123 in Egypt).":
    'إن كانت لديك إصابة في الحبل الشوكي عند مستوى الصدر أو أعلى: قد يعني صداع نابض مفاجئ مع تعرق أو احمرار في الوجه ارتفاعًا خطيرًا في ضغط الدم. توقف واجلس منتصبًا وأرخِ كل ما يضغط عليك، وتأكد أن المثانة أو القسطرة ليست مسدودة، واتصل بالإسعاف (١٢٣ في مصر).',
  'A physiotherapist or occupational therapist can fit your chair, grips and straps, and adjust the exercises to your body.':
    'يستطيع اختصاصي العلاج الطبيعي أو الوظيفي أن يضبط كرسيك ومقابضك وأحزمتك، ويعدّل التمارين لجسمك.',
  'Your calf is painful, swollen and warm, especially after travel or time in bed.':
    'ربلة ساقك مؤلمة ومتورمة ودافئة، خصوصًا بعد سفر أو ملازمة السرير.',
  "You have chest pain or pressure, or you're unusually short of breath at rest or with light effort.":
    'لديك ألم أو ضغط في الصدر، أو ضيق نفس غير معتاد أثناء الراحة أو مع جهد خفيف.',
  'A doctor or physiotherapist has advised you not to exercise for now.':
    'نصحك طبيب أو اختصاصي علاج طبيعي بعدم التمرن حاليًا.',
  "You've fainted or had severe dizzy spells recently.": 'أُغمي عليك أو أصابك دوار شديد مؤخرًا.',
  'You have a fever, or you feel generally unwell along with the pain.':
    'لديك حمّى، أو تشعر بتعب عام مع الألم.',
  "You had an operation in the last 6 weeks and your surgeon hasn't cleared you to exercise.":
    'أجريت عملية في آخر ٦ أسابيع ولم يسمح لك الجرّاح بالتمرن بعد.',
  "You're numb in the groin or buttock area, or you've newly lost control of your bladder or bowels.":
    'لديك خدر بين ساقيك أو في المؤخرة، أو فقدت حديثًا التحكم في البول أو البراز.',
  'A leg or foot is getting weaker or more numb, or your foot drags or slaps as you walk.':
    'تزداد ساقك أو قدمك ضعفًا أو خدرًا، أو تجر قدمك أو تضرب بها الأرض عند المشي.',
  'You have pain, numbness or pins and needles in both legs.': 'لديك ألم أو خدر أو وخز في الساقين معًا.',
  'Your pain began after a fall, an accident or a heavy blow.': 'بدأ ألمك بعد سقوط أو حادث أو ضربة قوية.',
  "You've had cancer, or you're losing weight without a reason.":
    'أُصبت بالسرطان سابقًا، أو ينقص وزنك دون سبب.',
  'Your pain is constant and worse at night, and no position eases it.':
    'ألمك مستمر ويشتد ليلًا، ولا يريحه أي وضع.',
  "You hurt your shoulder in a fall or injury, and you can't lift the arm or it looks out of shape.":
    'أُصيب كتفك في سقوط أو حادث، ولا تستطيع رفع ذراعك أو تغيّر شكل الكتف.',
  'Your left shoulder or arm hurts, together with chest pain, sweating or breathlessness.':
    'يؤلمك كتفك الأيسر أو ذراعك اليسرى مع ألم في الصدر أو تعرق أو ضيق نفس.',
  'Your shoulder is hot, red and swollen.': 'كتفك ساخن ومحمر ومتورم.',
  'Numbness, tingling or weakness is spreading down your arm.': 'ينتشر خدر أو وخز أو ضعف إلى أسفل ذراعك.',
  "You have a hernia bulge that is hard, very painful or won't go back in, or has red or dark skin over it.":
    'لديك فتق بارز صلب أو مؤلم جدًا أو لا يرجع إلى مكانه، أو الجلد فوقه أحمر أو داكن.',
  "Your hernia hurts and you feel sick or vomit, or you can't pass wind or stool.":
    'يؤلمك الفتق مع غثيان أو قيء، أو لا تستطيع إخراج الريح أو البراز.',
  'Your neck pain began after an accident, a fall or a blow.': 'بدأ ألم رقبتك بعد حادث أو سقوط أو ضربة.',
  'You have severe dizziness, double or blurred vision, trouble speaking or swallowing, or a numb face.':
    'لديك دوار شديد، أو رؤية مزدوجة أو مشوشة، أو صعوبة في الكلام أو البلع، أو خدر في الوجه.',
  'You have a fever with a stiff neck, or a sudden severe headache.':
    'لديك حمّى مع تيبس في الرقبة، أو صداع شديد مفاجئ.',
  'Numbness, weakness or pain travels down an arm or into your hand.':
    'يمتد خدر أو ضعف أو ألم إلى ذراعك أو يدك.',
  "You fell onto your hand, and since then your elbow or wrist looks out of shape or won't move.":
    'سقطت على يدك، ومنذ ذلك الحين تغيّر شكل مرفقك أو رسغك أو لا يتحرك.',
  'The joint is hot, red and swollen.': 'المفصل ساخن ومحمر ومتورم.',
  'Your fingers are numb or weak, and it is getting worse.': 'أصابعك خدرة أو ضعيفة، والأمر يزداد سوءًا.',
  "Your hip hurts after a fall, and you can't stand or walk.":
    'يؤلمك وركك بعد سقوط، ولا تستطيع الوقوف أو المشي.',
  'Your hip or groin hurts, and you have a fever or feel unwell.':
    'يؤلمك وركك أو أصل فخذك، مع حمّى أو تعب عام.',
  'Constant pain wakes you at night, in any position.': 'ألم مستمر يوقظك ليلًا في أي وضع.',
  'After a twist or injury your knee locks or gives way, or it swelled quickly.':
    'بعد التواء أو إصابة تعلق ركبتك أو تخونك، أو تورمت بسرعة.',
  'Your knee is hot, red and swollen.': 'ركبتك ساخنة ومحمرة ومتورمة.',
  "You can't put weight on the leg.": 'لا تستطيع تحميل وزنك على الساق.',
  "After a sprain you can't walk 4 steps, or the ankle bone is very tender to press.":
    'بعد التواء لا تستطيع المشي ٤ خطوات، أو يؤلمك عظم الكاحل بشدة عند الضغط عليه.',
  "Your foot is numb and you have diabetes, or it has a wound that won't heal, or it has changed colour.":
    'قدمك خدرة ولديك سكري، أو فيها جرح لا يلتئم، أو تغيّر لونها.',
  "You gave birth less than 6 weeks ago and haven't had your postnatal check.":
    'ولدتِ منذ أقل من ٦ أسابيع ولم تُجري فحص ما بعد الولادة.',
  "You're pregnant.": 'أنتِ حامل.',
  'Your mid-back pain began after a fall or blow, or after just a cough or small movement while you have osteoporosis or take long-term steroids.':
    'بدأ ألم منتصف ظهرك بعد سقوط أو ضربة، أو بعد سعال أو حركة بسيطة ولديك هشاشة عظام أو تتناول الكورتيزون منذ مدة طويلة.',
  'Your mid-back or rib pain is worse with a deep breath, and you have a fever or a cough.':
    'يزداد ألم منتصف ظهرك أو ضلوعك مع النفس العميق، ولديك حمّى أو سعال.',
  "Your mid-back pain is constant whether you move or rest, or it comes with weight loss, or you've had cancer.":
    'ألم منتصف ظهرك مستمر سواء تحركت أو استرحت، أو يصاحبه نقص في الوزن، أو أُصبت بالسرطان سابقًا.',
  'Your leg pain is getting quickly worse, or the numbness is spreading, even though you rest.':
    'يزداد ألم ساقك بسرعة، أو ينتشر الخدر، رغم الراحة.',
  'Your calf hurts as you walk and stops as soon as you stand still, without sitting, and your feet are cold or pale.':
    'تؤلمك ربلة ساقك عند المشي ويزول الألم فور وقوفك دون جلوس، وقدماك باردتان أو شاحبتان.',
  'Your walking has become unsteady, or your hands are clumsy with buttons or writing.':
    'صارت مشيتك غير ثابتة، أو تتعثر يداك في الأزرار أو الكتابة.',
  'Your arm or hand is getting weaker, or you drop things.': 'تزداد ذراعك أو يدك ضعفًا، أو تسقط منك الأشياء.',
  'You have numbness or pain in both arms.': 'لديك خدر أو ألم في الذراعين معًا.',
  "Your jaw is stuck open and won't close.": 'فكك عالق مفتوحًا ولا ينغلق.',
  'Your jaw hurts with effort, or together with chest pain, sweating or breathlessness.':
    'يؤلمك فكك مع الجهد، أو مع ألم في الصدر أو تعرق أو ضيق نفس.',
  "Your mouth doesn't open wider than two fingers, or your jaw has recently locked.":
    'لا ينفتح فمك أكثر من عرض إصبعين، أو علق فكك مؤخرًا.',
  'Your face or jaw is swollen, or you have a fever or toothache.':
    'وجهك أو فكك متورم، أو لديك حمّى أو ألم في الأسنان.',
  'Your pain began after a blow to the face or jaw.': 'بدأ ألمك بعد ضربة في الوجه أو الفك.',
  "You're over 50 and have a new headache at the temple, a tender scalp, or jaw pain that comes with chewing and goes when you stop.":
    'عمرك فوق ٥٠ ولديك صداع جديد عند الصدغ، أو ألم في فروة الرأس عند لمسها، أو ألم في الفك يأتي مع المضغ ويزول عند التوقف.',
  'After a fall on your hand, the base of your thumb hurts when you press it.':
    'بعد سقوط على يدك تؤلمك قاعدة إبهامك عند الضغط عليها.',
  'Your thumb and the fingers near it stay numb, or the muscle at the base of your thumb has become thinner.':
    'إبهامك والأصابع القريبة منه خدرة باستمرار، أو نحفت العضلة عند قاعدة الإبهام.',
  "Your wrist or elbow is in a cast or was operated on, and your doctor hasn't okayed exercise yet.":
    'رسغك أو مرفقك في الجبس أو أُجريت له عملية، ولم يسمح لك الطبيب بالتمرن بعد.',
  'You felt a sudden pop at the front of your elbow with bruising, and bending it has been weak since.':
    'شعرت بطقّة مفاجئة في مقدمة مرفقك مع كدمة، وصار ثنيه ضعيفًا منذ ذلك الحين.',
  'Your pelvis or buttock hurts, and you have a fever or feel generally unwell.':
    'يؤلمك حوضك أو مؤخرتك، ولديك حمّى أو تعب عام.',
  'Your pain began after a fall onto your buttocks or an accident.': 'بدأ ألمك بعد سقوط على المؤخرة أو حادث.',
  "You're under 45, and in the morning your back or buttocks are stiff for over 30 minutes and ease as you move.":
    'عمرك أقل من ٤٥، ويتيبس ظهرك أو مؤخرتك صباحًا أكثر من ٣٠ دقيقة ثم يلين مع الحركة.',
  "You felt a sudden pop and a large bruise came up, or you can't walk normally.":
    'شعرت بطقّة مفاجئة وظهرت كدمة كبيرة، أو لا تستطيع المشي طبيعيًا.',
  'After a blow a hard lump has formed in your thigh muscle, and it hurts more and more.':
    'بعد ضربة تكوّنت كتلة صلبة في عضلة فخذك، وألمها يزداد.',
  'A bulge shows in your groin or at the top of your thigh when you cough or stand (it could be a hernia).':
    'يظهر بروز في أصل فخذك أو أعلاه عند السعال أو الوقوف (قد يكون فتقًا).',
  "You felt a sudden pop at the back of your heel, as if kicked, and you can't rise onto your toes.":
    'شعرت بطقّة مفاجئة خلف كعبك كأن أحدًا ركلك، ولا تستطيع الوقوف على أطراف أصابعك.',
  "Your caesarean wound hasn't healed, or it is red, hot or leaking.":
    'لم يلتئم جرح القيصرية، أو صار أحمر أو ساخنًا أو تخرج منه إفرازات.',
  "You have a new or quickly worsening hump or stoop, you've lost 3 cm or more in height, or your mid-back suddenly hurt after a cough or small movement.":
    'لديك حدبة أو انحناء جديد أو يزداد بسرعة، أو قصر طولك ٣ سم أو أكثر، أو آلمك منتصف ظهرك فجأة بعد سعال أو حركة بسيطة.',
  'Arching or leaning back gives you sharp low back pain (all the more important if you are young and your sport arches the back strongly and often).':
    'يسبب لك تقويس الظهر أو الميل إلى الخلف ألمًا حادًا في أسفله (والأمر أهم إن كنت صغير السن وتقوّس رياضتك الظهر بشدة وكثيرًا).',
  "You can't stand straight without bending your knees, or you lean further forward as the day goes on (especially after back surgery).":
    'لا تستطيع الوقوف مستقيمًا دون ثني ركبتيك، أو يزداد ميلك إلى الأمام على مدار اليوم (خصوصًا بعد عملية في الظهر).',
  "Your shoulder blade began to stick out suddenly (after an injury, an illness, or surgery of the neck, chest or armpit), or your arm doesn't lift fully overhead.":
    'بدأ لوح كتفك يبرز فجأة (بعد إصابة أو مرض أو عملية في الرقبة أو الصدر أو الإبط)، أو لا ترتفع ذراعك إلى أعلى تمامًا.',
  'One side of your ribs or back humps up when you bend forward, or a sideways curve of your back is getting worse.':
    'يبرز أحد جانبي ضلوعك أو ظهرك عند الانحناء إلى الأمام، أو يزداد انحناء ظهرك الجانبي.',
  'A doctor has diagnosed you with mild, stable scoliosis.': 'شخّص طبيب لديك جنفًا بسيطًا وثابتًا.',
  "You've had two or more falls this year, or a fall that injured you.":
    'سقطت مرتين أو أكثر هذا العام، أو سقطت مرة وأُصبت.',
  "You have high blood pressure that isn't under control.": 'لديك ضغط دم مرتفع وغير منضبط.',
  "You've been diagnosed with osteoporosis.": 'شُخّصت لديك هشاشة العظام.',
  'a physiotherapist': 'اختصاصي علاج طبيعي',
  'a pelvic-health physiotherapist': 'اختصاصية علاج طبيعي لقاع الحوض',
  'a doctor': 'طبيب',
  'a jaw-pain (orofacial) dentist': 'طبيب أسنان متخصص في ألم الفك',
  'an occupational therapist': 'اختصاصي علاج وظيفي',
  'Gave birth less than 6 weeks ago, or recent surgery: wait for your check-up.':
    'ولدتِ منذ أقل من ٦ أسابيع، أو أجريت عملية مؤخرًا: انتظري فحص المتابعة.',
  'Competition lift.': 'رفعة البطولة.',
  'A variation of the competition lift.': 'تنويعة من رفعة البطولة.',
  'Taper: moderate loads, little volume.': 'تخفيف قبل البطولة: أوزان متوسطة وحجم قليل.',
  'Starting load worked out from your main-lift numbers; adjust it if the first set feels easy or hard.':
    'حُسب وزن البداية من أرقامك في الرفعات الأساسية؛ عدّله إن كانت المجموعة الأولى سهلة أو صعبة.',
  'You marked {value1} uncomfortable {value2}. Stop planning it? If it hurts, log the pain on Recovery.':
    'قلت إن {value1} غير مريح ({value2}). هل نتوقف عن إدراجه في برنامجك؟ إن كان يؤلمك فسجّل الألم في صفحة الاستشفاء.',
  "That's about {value1}% above your recent strength for {value2}. Big jumps raise injury risk and usually cost form. Try {value3} kg first; if it flies up, go heavier next time.":
    'هذا الوزن أعلى بنحو {value1}٪ من قوتك الأخيرة عند {value2}. القفزات الكبيرة تزيد خطر الإصابة وتفسد طريقة الأداء غالبًا. جرّب {value3} كجم أولًا، وإن كان سهلًا فزد الوزن في المرة القادمة.',
  "Your {value1} side is about {value2}% weaker. Start each set with it and match its reps on the other side. Some difference is normal; if there's pain or the gap grows, see a professional.":
    'الجانب {value1} أضعف بنحو {value2}٪. ابدأ كل مجموعة به، وأدِّ بالجانب الآخر عدد التكرارات نفسه. بعض الفرق طبيعي؛ أما إن شعرت بألم أو ازداد الفرق فراجع مختصًا.',
  'Estimate: your 1RM is rising about {value1}% a week. At this pace it could be {value2}–{value3} kg in 12 weeks (an estimate, not a promise).':
    'تقدير: أقصى وزن متوقع لك يرتفع بنحو {value1}٪ في الأسبوع. بهذه الوتيرة قد يبلغ ما بين {value2} و{value3} كجم بعد ١٢ أسبوعًا (تقدير وليس وعدًا).',
  "Your {value1} get only {value2} a week (target {value3}) because your split doesn't train them. Add them?":
    '{value1}: {value2} فقط في الأسبوع (الهدف {value3})، لأن تقسيم تمارينك لا يشملها. هل نضيفها؟',
  Unclear: 'غير واضح',
  'Unclear from the photos': 'غير واضح من الصور',
  'Welcome back! After {value1} days off, today starts at the bottom of the range.':
    'أهلًا بعودتك! أيام الانقطاع: {value1}، لذلك نبدأ اليوم من أول المدى.',
  'Strength on a 4-week wave: sets of {value1} at {value2}% of your estimated max, never to failure before the WOD.':
    'قوة على موجة من ٤ أسابيع: مجموعات من {value1} عند {value2}٪ من أقصى وزن متوقع، ودون فشل قبل الـWOD.',
  'Lift plan: first set {value1} reps at RPE {value2}; each set shows its load.':
    'خطة الرفعة: المجموعة الأولى {value1} عند RPE {value2}، ووزن كل مجموعة مكتوب.',
  'This block: week {value1} of {value2}.': 'هذه المرحلة: الأسبوع {value1} من {value2}.',
  '{value1} days to the meet; the plan counts down to it.':
    'الأيام المتبقية على البطولة: {value1}. يسير البرنامج بالعد التنازلي.',
  "Max-test day: after a full warm-up, a 91 % single → a 96 % single → the {value1} kg target. If the 96 % single was slow or a grind, stop there: that's today's max.":
    'يوم اختبار أقصى وزن: بعد إحماء كامل، تكرار عند ٩١٪ ← تكرار عند ٩٦٪ ← الهدف {value1} كجم. إن كان تكرار الـ٩٦٪ بطيئًا أو شاقًا فتوقف عنده: هذا أقصى وزن لك اليوم.',
  'A safer test, no single: one set of {value1}+ reps at a fixed load, stopping with {value2} rep(s) left in the tank. Your max is worked out from the reps, so log them exactly.':
    'اختبار أكثر أمانًا دون تكرار أقصى: مجموعة واحدة من {value1} أو أكثر بوزن ثابت، وتوقف ولديك {value2} احتياطًا. يُحسب أقصى وزن من عدد التكرارات، فسجّلها بدقة.',
  'Opener practice: a single at {value1} kg.': 'تدريب على المحاولة الأولى: تكرار واحد بوزن {value1} كجم.',
  'Deload week: this estimate is {value1}% lighter with more reps in reserve. Adjust after the first set.':
    'أسبوع تخفيف: هذا التقدير أخف بنسبة {value1}٪ مع تكرارات احتياطية أكثر. عدّله بعد أول مجموعة.',
  "That's about {value1}% above your recent strength. Try {value2} kg first.":
    'هذا الوزن أعلى بنحو {value1}٪ من قوتك الأخيرة. جرّب {value2} كجم أولًا.',
  'A big step from last time; consider {value1} kg.':
    'قفزة كبيرة عن المرة السابقة؛ يمكنك البدء بوزن {value1} كجم.',
  'Your last sets show you can do the next weight for about {value1} reps with reps in reserve, so it moves up.':
    'تدل مجموعاتك الأخيرة على أنك مستعد للوزن التالي: نحو {value1} في المجموعة مع احتياط، لذلك زاد الوزن.',
  "Stop {value1} reps short on the earlier sets; take the last set until you can't complete a clean rep.":
    'اترك {value1} احتياطًا في المجموعات الأولى، وواصل الأخيرة حتى آخر تكرار سليم ممكن.',
  'Rep check (optional): on the last set do as many clean reps as you can, stopping with {value1} left. It updates your estimated max without a heavy single.':
    'اختبار تكرارات (اختياري): أدِّ في المجموعة الأخيرة أكبر عدد سليم، وتوقف ولديك {value1} احتياطًا. يحدّث ذلك أقصى وزن متوقع دون تكرار ثقيل.',
  'Hold 5 s longer than last time: {value1} s. Stop when your hips sag or your back arches.':
    'اثبت ٥ ثوانٍ أكثر من المرة السابقة: {value1} ث. توقف حين يهبط حوضك أو يتقوس ظهرك.',
  '{value1} rounds: {value2}s hard, {value3}s easy.':
    '{value2} ث بقوة و{value3} ث بهدوء. عدد الجولات: {value1}.',
  '{value1} rounds: {value2}s easy running, {value3}s walking.':
    '{value2} ث جري خفيف و{value3} ث مشي. عدد الجولات: {value1}.',
  'Stage {value1} of {value2} of the run-walk plan. If the rounds feel comfortable, the runs get a little longer next time.':
    'المرحلة {value1} من {value2} في خطة الجري والمشي. إن كانت الجولات مريحة، يطول الجري قليلًا في المرة القادمة.',
  'Starting at {value1} minutes and building up each week toward {value2}.':
    'نبدأ بـ{value1} د ونزيد كل أسبوع حتى {value2}.',
  '{value1} minutes today: a little longer than your longest recent session, on the way to {value2}.':
    'اليوم {value1} د: أطول قليلًا من أطول جلسة قريبة، في الطريق إلى {value2}.',
  'Last time felt hard, so today stays at {value1} minutes before building further.':
    'كانت المرة السابقة صعبة، لذلك نبقى اليوم على {value1} د قبل أن نزيد.',
  'Your last two interval sessions went well, so the hard part is now {value1}s.':
    'سارت جلستاك الأخيرتان من التدريب المتقطع جيدًا، لذلك صار الجزء الصعب {value1} ث.',
  'Last time was too much, so the hard part goes back to {value1}s.':
    'كانت المرة السابقة فوق طاقتك، لذلك عاد الجزء الصعب إلى {value1} ث.',
  'Start with {value1} easy minutes before the first round.': 'ابدأ بـ{value1} د خفيفة قبل الجولة الأولى.',
  'Readiness is an estimate from your logged training, not a measurement of recovery.':
    'الجاهزية تقدير من تمارينك المسجلة، وليست قياسًا للاستشفاء.',
  'Rest today. An easy walk is optional.': 'اليوم راحة، والمشي الخفيف اختياري.',
  'The length you picked is for today only. Your usual length stays.':
    'المدة التي اخترتها لليوم فقط، ومدتك المعتادة كما هي.',
  'Poor sleep: heavy lifts stop one more rep short of failure; sets stay the same.':
    'نومك كان قليلًا: توقف في التمارين الثقيلة قبل الفشل بتكرار إضافي، والمجموعات كما هي.',
  'Several short nights in a row, so fewer sets today.':
    'عدة ليالٍ من النوم القليل على التوالي، لذلك المجموعات أقل اليوم.',
  'Strong cycle symptoms today, so fewer sets. See a doctor if the pain is severe or unusual.':
    'أعراض الدورة قوية اليوم، لذلك المجموعات أقل. راجعي طبيبة إن كان الألم شديدًا أو غير معتاد.',
  'Moderate symptoms: heavy lifts stop one more rep short of failure.':
    'أعراض متوسطة: توقفي في التمارين الثقيلة قبل الفشل بتكرار إضافي.',
  'Your sore muscles get a lighter dose today.': 'عملٌ أخف لعضلاتك المتعبة من التمرين اليوم.',
  'The soreness you reported was taken into account.': 'راعينا ألم ما بعد التمرين الذي ذكرته.',
  'Moderate soreness: fewer affected sets and at least 4 reps in reserve. Choose a comfortable load; this is a planning precaution, not a recovery measurement.':
    'ألم متوسط بعد التمرين: مجموعات أقل لهذه العضلة و٤ تكرارات احتياطية على الأقل. اختر وزنًا مريحًا؛ هذا احتياط في الخطة، وليس قياسًا للاستشفاء.',
  'Severe soreness: less affected work and at least 5 reps in reserve. Lower the load if needed; if this is pain, stop the movement and report pain.':
    'ألم شديد بعد التمرين: عمل أقل لهذه العضلة و٥ تكرارات احتياطية على الأقل. قلل الوزن عند الحاجة؛ وإن كان هذا ألمًا من نوع آخر، فأوقف الحركة وسجّل الألم.',
  'This muscle worked a lot recently, so its dose is smaller today.':
    'عملت هذه العضلة كثيرًا مؤخرًا، لذلك عملها أقل اليوم.',
  'A gradual return after a gap in your log.': 'رجوع تدريجي بعد فترة دون تمارين مسجلة.',
  'Crowded gym: main lifts stay; the rest lean on dumbbells and bodyweight with one cable exercise at most, each with a ready Plan B.':
    'النادي مزدحم: التمارين الأساسية كما هي، والباقي بالدمبل ووزن الجسم وتمرين كيبل واحد على الأكثر، ولكل تمرين بديل جاهز.',
  'Today is a care session: gentle movement in a comfortable range. Stop if pain builds or turns sharp.':
    'اليوم جلسة عناية: حركة هادئة في مدى مريح. توقف إن زاد الألم أو صار حادًا.',
  "Today's care session is done. Rest is part of getting better.":
    'انتهت جلسة العناية لهذا اليوم. الراحة جزء من التحسن.',
  'A care drill from your current stage.': 'تمرين عناية من مرحلتك الحالية.',
  'Care mode is on, so movements that load the area you look after (heavy hinging, overhead pressing) are left out.':
    'وضع العناية مفعّل، لذلك استبعدنا الحركات التي تحمّل المنطقة التي تهتم بها (مثل الانحناء بوزن ثقيل والضغط فوق الرأس).',
  'With hernia or tummy-gap care: breathe out on effort, never hold your breath, and keep at least 3 reps in reserve — no all-out sets.':
    'مع العناية بالفتق أو انفصال عضلات البطن: أخرج الزفير مع الجهد ولا تحبس نفسك أبدًا، واترك ٣ تكرارات احتياطية على الأقل، دون مجموعات حتى الفشل.',
  'Strength work seated or holding the chair; keep 3 reps in reserve.':
    'تمارين قوة جالسًا أو ممسكًا بالكرسي؛ اترك ٣ تكرارات احتياطية.',
  'Load stays off the injured area until the period ends. This is not a rehabilitation plan; see a professional if pain persists.':
    'لا حمل على المنطقة المصابة حتى تنتهي الفترة. هذا ليس برنامج تأهيل؛ راجع مختصًا إن استمر الألم.',
  'The movement linked with your pain was left out.': 'استبعدنا الحركة المرتبطة بألمك.',
  'This session fits your split and your time.': 'هذا التمرين يناسب تقسيمك ووقتك.',
  'Your kit cannot fill a day per body part, so sessions train the whole body, or upper and lower, until you add kit such as a pull-up bar or bands.':
    'لا تكفي أجهزتك ليوم لكل عضلة، لذلك تشمل التمارين الجسم كله أو الجزأين العلوي والسفلي، حتى تضيف مثلًا عقلة أو حبل مقاومة.',
  'Time is short, so the essential movements came first.': 'الوقت قصير، لذلك بدأنا بالتمارين الأساسية.',
  'At least one set is kept for each muscle you selected.': 'أبقينا مجموعة واحدة على الأقل لكل عضلة اخترتها.',
  'Even the minimum for the muscles you selected may slightly exceed the time left.':
    'قد يتجاوز أقل عمل للعضلات التي اخترتها الوقت المتبقي قليلًا.',
  'The muscles available have reached their weekly target. Rest, or look at another focus.':
    'بلغت العضلات المتاحة هدف الأسبوع. استرح، أو اختر تركيزًا آخر.',
  'Exercises you dislike are left out.': 'التمارين التي لا تحبها ليست في الخطة.',
  'A new exercise to try this block, for variety. One tap swaps it.':
    'تمرين جديد تجربه في هذه المرحلة للتنويع. يمكنك استبداله بلمسة.',
  'The swap is a harder or loadable version, so you keep progressing.':
    'البديل نسخة أصعب أو تقبل وزنًا، لتواصل التقدم.',
  'The swap has the same purpose with another tool or angle.': 'للبديل الهدف نفسه بأداة أو زاوية أخرى.',
  'The movement changed. Choose a starting load for the new equipment.':
    'تغيّرت الحركة. اختر وزن بداية للأداة الجديدة.',
  'Your focus muscle is active: trained first, with more sets and more often each week.':
    'عضلة تركيزك تتمرن أولًا، بمجموعات أكثر ومرات أكثر في الأسبوع.',
  'Lagging muscle: more sets, trained first, with a different variation.':
    'عضلة متأخرة: مجموعات أكثر، في أول التمرين، وبتنويعة مختلفة.',
  'Less work for the muscle you asked to train less.': 'عمل أقل للعضلة التي طلبت تقليلها.',
  'A week of your training cycle. Effort builds a little each week.':
    'أسبوع من دورة تمرينك، ويزداد الجهد قليلًا كل أسبوع.',
  'Deload week: fewer sets and lighter loads to recover.': 'أسبوع تخفيف: مجموعات أقل وأوزان أخف للاستشفاء.',
  'Heavy day for this lift: fewer reps, more weight.': 'يوم ثقيل لهذا التمرين: تكرارات أقل ووزن أكبر.',
  'Volume day for this lift: more reps, lighter weight.': 'يوم حجم لهذا التمرين: تكرارات أكثر ووزن أخف.',
  'A bounded volume trial for your focus muscle, within recovery limits.':
    'تجربة زيادة محدودة في مجموعات عضلة تركيزك، ضمن حدود الاستشفاء.',
  'An intensity trial: fewer reps, with the load rising gradually from your log.':
    'تجربة أوزان أثقل: تكرارات أقل، ويزيد الوزن تدريجيًا من سجلك.',
  'Performance declined, so sets are reduced before more is asked of you.':
    'تراجع الأداء، لذلك قللنا المجموعات قبل أي زيادة.',
  'A few more comparable sessions are needed before the plan changes.':
    'نحتاج إلى بضعة تمارين متشابهة أخرى قبل أن تتغير الخطة.',
  'Performance may be flat. Review your logging and recovery first.':
    'ربما توقف الأداء عن التقدم. راجع تسجيلك واستشفاءك أولًا.',
  'The load comes from your own history of this exercise.': 'الوزن من سجلك في هذا التمرين.',
  'A conservative estimate from a related exercise you logged. Adjust after the first set.':
    'تقدير متحفظ من تمرين قريب سجلته. عدّله بعد أول مجموعة.',
  'A starting estimate from your bodyweight and experience. Start light and log what you did.':
    'تقدير بداية من وزن جسمك وخبرتك. ابدأ خفيفًا وسجّل ما أديته.',
  'No bodyweight is recorded, so the estimate is lighter than usual.':
    'وزن جسمك غير مسجل، لذلك التقدير أخف من المعتاد.',
  'Start with a comfortable load you can control, and record it.': 'ابدأ بوزن مريح تتحكم فيه، وسجّله.',
  'First time: start with a lighter feel-out set.': 'أول مرة: ابدأ بمجموعة خفيفة تتعرف بها على الوزن.',
  'It has been a while since this exercise, so the load starts a little below last time.':
    'مضت فترة منذ هذا التمرين، لذلك يبدأ الوزن أقل قليلًا من المرة السابقة.',
  'The load is estimated from your other rep day. Adjust it if it feels off.':
    'قُدّر الوزن من يوم التكرارات الآخر. عدّله إن لم يناسبك.',
  'The last set fell short, so the next one is lighter.': 'لم تكتمل المجموعة الأخيرة، لذلك التالية أخف.',
  'The last set was easy, so the next set goes up one step.':
    'كانت المجموعة الأخيرة سهلة، لذلك تزيد التالية خطوة.',
  'You hit the top of the rep range twice, so the load goes up one small step. Log effort (RIR) for sharper suggestions.':
    'بلغت أعلى مدى التكرارات مرتين، لذلك زاد الوزن خطوة صغيرة. سجّل الجهد (RIR) لاقتراحات أدق.',
  'Reps fell short of the range twice, so the load drops about 10% to rebuild.':
    'نقصت التكرارات عن المدى مرتين، لذلك نزل الوزن نحو ١٠٪ لتبني من جديد.',
  'Keep the load and add a rep if the movement is comfortable.': 'أبقِ الوزن وزد تكرارًا إن كانت الحركة مريحة.',
  'The extra reps are done, so today moves to the next weight at the bottom of the rep range, at about the same effort.':
    'انتهت التكرارات الإضافية، لذلك ننتقل اليوم إلى الوزن التالي من أول مدى التكرارات، بالجهد نفسه تقريبًا.',
  'The next load step is too big for this equipment, so add reps first, to the top of this range, before moving up.':
    'خطوة الوزن التالية كبيرة على هذه الأداة، لذلك زد التكرارات أولًا إلى آخر هذا المدى قبل الانتقال.',
  'No available load step fits the limit. Hold the weight within the rep range.':
    'لا توجد زيادة وزن ضمن الحد المناسب. ثبّت الوزن ضمن مدى التكرارات.',
  'The rep ceiling is reached. Repeat the range until a suitable load step is available.':
    'بلغت أعلى عدد من التكرارات. كرر المدى حتى تتاح زيادة وزن مناسبة.',
  'Today offers an optional rep check on a main lift, to update your estimated max safely.':
    'في تمرين اليوم اختبار تكرارات اختياري لرفعة أساسية، يحدّث أقصى وزن متوقع بأمان.',
  'You held the full time last time with some left in the tank, so the weight goes up one step.':
    'أكملت الوقت كله في المرة السابقة وبقيت لديك طاقة، لذلك زاد الوزن خطوة.',
  'Same weight as last time. Hold the full time comfortably and it goes up.':
    'وزن المرة السابقة نفسه. أكمل الوقت كله براحة ليزيد.',
  'Last time ended well short of the time, so the weight comes down one step.':
    'توقفت في المرة السابقة قبل الوقت بكثير، لذلك نزل الوزن خطوة.',
  'Calisthenics mode: one step of each ladder, moving up when you hit its target.':
    'وضع الكالستنكس: مستوى واحد من كل سلّم، وتصعد حين تبلغ هدفه.',
  'Skills first while you are fresh, then the strength work.': 'المهارات أولًا وأنت نشيط، ثم تمارين القوة.',
  "Exercises come in pairs: a set of one, a minute's rest, a set of the other, then 90 s rest.":
    'التمارين أزواج: مجموعة من الأول، ودقيقة راحة، ومجموعة من الثاني، ثم ٩٠ ثانية راحة.',
  'Skill practice: clean holds only, stopping about 2 s before your form breaks.':
    'تدريب مهارة: ثبات سليم فقط، وتوقف قبل أن يختل أداؤك بنحو ثانيتين.',
  'Slow lowering: 4–5 seconds on every rep.': 'نزول بطيء: من ٤ إلى ٥ ثوانٍ في كل تكرار.',
  "First time on this slow-lowering step: fewer sets, and expect 2–3 days of soreness. That's normal and much less next time.":
    'أول مرة في مستوى النزول البطيء هذا: مجموعات أقل، وتوقع ألمًا في العضلات يومين أو ثلاثة. هذا طبيعي وسيقل كثيرًا في المرة القادمة.',
  'Straight-arm work: tendons adapt slower than muscle, so no jumps in time. Stop if your elbow or the front of your shoulder hurts.':
    'عمل بذراعين مفرودتين: تتكيف الأوتار أبطأ من العضلات، فلا تقفز في المدة. توقف إن آلمك مرفقك أو مقدمة كتفك.',
  'A skill needs kit that is not available here (a bar, rings or a pole).':
    'تحتاج إحدى المهارات إلى أداة غير موجودة هنا (عقلة أو حلقات أو عمود).',
  'A skill is skipped today because its muscles are still sore or tired.':
    'أُجّلت مهارة اليوم لأن عضلاتها ما زالت متعبة أو مؤلمة من التمرين.',
  'Top of the ladder: keep adding reps or hold time, or turn on weighted work.':
    'قمة السلّم: واصل زيادة التكرارات أو مدة الثبات، أو فعّل التمرين بوزن.',
  'Aim for one or two more reps than last time.': 'هدفك تكرار أو اثنان أكثر من المرة السابقة.',
  'Lift up fast while staying in control, then lower in 2–3 seconds.':
    'اصعد بسرعة مع التحكم، ثم انزل في ثانيتين أو ثلاث.',
  'You reached a clean 60-second hold. Try a harder variation instead of holding longer.':
    'بلغت ثباتًا سليمًا مدته ٦٠ ثانية. جرّب نسخة أصعب بدل إطالة الوقت.',
  'The rep ceiling is reached. Try a harder variation or add load.':
    'بلغت أعلى عدد من التكرارات. جرّب نسخة أصعب أو أضف وزنًا.',
  'Reps are still low. Use an easier variation, assisted or slow negatives, while you build up.':
    'ما زالت التكرارات قليلة. استخدم نسخة أسهل، بمساعدة أو بنزول بطيء، حتى تقوى.',
  'Sink into the full stretch on every rep and pause a second at the bottom. When full reps run out, add 3–5 half reps from the bottom.':
    'انزل إلى آخر الإطالة في كل تكرار واثبت ثانية في الأسفل. عندما تنتهي التكرارات الكاملة، أضف من ٣ إلى ٥ أنصاف تكرارات من الأسفل.',
  "A dynamic warm-up for today's muscles and joints.": 'تسخين بالحركة لعضلات اليوم ومفاصله.',
  'Gentle stretches for the muscles you just trained.': 'إطالات هادئة للعضلات التي مرنتها الآن.',
  'A short mobility and balance block, as set in your training mix.':
    'جزء قصير للمرونة والتوازن، كما اخترت في إضافات تمرينك.',
  'A short cardio finisher, as set in your preferences.': 'كارديو قصير في النهاية، كما اخترت في إعداداتك.',
  "A short functional circuit after lifting, as set in your training mix, using muscles today's lifts did not train.":
    'دائرة وظيفية قصيرة بعد رفع الأثقال كما اخترت، لعضلات لم تتمرن اليوم.',
  'Circuit: do the moves back to back with 15 s between them, then rest after each round. Keep 3 reps in reserve.':
    'دائرة: أدِّ الحركات متتالية بفاصل ١٥ ثانية، ثم استرح بعد كل جولة. اترك ٣ تكرارات احتياطية.',
  'Today is a cardio day in your weekly mix.': 'اليوم يوم كارديو في أسبوعك.',
  'Today is a mobility and balance day in your weekly mix.': 'اليوم يوم مرونة وتوازن في أسبوعك.',
  'Today is a functional day in your weekly mix: a short circuit at moderate effort, not another lifting day.':
    'اليوم يوم تمارين وظيفية في أسبوعك: دائرة قصيرة بجهد متوسط، وليس يوم أثقال آخر.',
  'Today is a stretching day in your weekly mix: an easy warm-up, then 20–30 s holds per muscle.':
    'اليوم يوم إطالة في أسبوعك: تسخين خفيف، ثم ثبات من ٢٠ إلى ٣٠ ثانية لكل عضلة.',
  'A pace where you can still talk in full sentences (zone 2).':
    'سرعة يمكنك فيها التحدث بجمل كاملة (المنطقة ٢).',
  'An easy, comfortable walk or cardio session.': 'مشي أو كارديو خفيف ومريح.',
  'The walk-run stages are done. Now a continuous run at a talking pace.':
    'انتهت مراحل المشي والجري. الآن جري متواصل بسرعة تسمح بالكلام.',
  'Last time felt easy, so one step up (level, incline or pace). Drop back if it turns hard.':
    'كانت المرة السابقة سهلة، لذلك زدنا خطوة (المستوى أو الميل أو السرعة). ارجع إن صارت صعبة.',
  'The same settings as last time.': 'إعدادات المرة السابقة نفسها.',
  'Last time was hard for steady cardio, so one step down.':
    'كانت المرة السابقة صعبة على كارديو هادئ، لذلك نزلنا خطوة.',
  'You reported pain last time, so today is easier. If the pain comes back, stop and try another machine.':
    'سجّلت ألمًا في المرة السابقة، لذلك تمرين اليوم أخف. إن عاد الألم فتوقف وجرّب جهازًا آخر.',
  'Steady cardio today: two hard interval days a week is enough (one for beginners and 60+), with easy days between.':
    'كارديو هادئ اليوم: يومان شديدان من التدريب المتقطع في الأسبوع يكفيان (يوم واحد للمبتدئين ومن فوق ٦٠)، وبينهما أيام خفيفة.',
  'Hard part: effort 7–8 out of 10, you can only say a few words. Not all-out. Easy part: until you can talk comfortably again.':
    'الجزء الصعب: جهد ٧ إلى ٨ من ١٠، لا يمكنك معه إلا قول بضع كلمات. ليس بكل طاقتك. الجزء السهل: حتى تستطيع التحدث براحة من جديد.',
  'Low energy or tired legs, so steady cardio instead of intervals.':
    'طاقتك قليلة أو ساقاك متعبتان، لذلك كارديو هادئ بدل التدريب المتقطع.',
  'Steady cardio instead of intervals, because tomorrow is a leg day.':
    'كارديو هادئ بدل التدريب المتقطع، لأن غدًا يوم الساقين.',
  'Shoulder pain when you raise your arm (impingement or a sore rotator cuff tendon), or a stiff or frozen shoulder, without a new injury.':
    'ألم في الكتف عند رفع الذراع (انحشار أو التهاب في أوتار الكتف)، أو كتف متيبس أو متجمد، دون إصابة جديدة.',
  'Ease & move': 'هدّئ وحرّك',
  "Effortless movement and gentle presses that don't move, to settle the pain.":
    'حركة بلا جهد وضغط خفيف ثابت لتهدئة الألم.',
  'Range & control': 'مدى وتحكم',
  'Getting your range back and waking the rotator cuff and shoulder-blade muscles with a light band.':
    'استعادة مدى الحركة وتنشيط عضلات الكتف المدوّرة ولوح الكتف بحبل مقاومة خفيف.',
  'Light dumbbell and cable strength before pressing and overhead work come back.':
    'تقوية خفيفة بالدمبل والكيبل قبل العودة إلى الدفع ورفع الذراعين فوق الرأس.',
  'Elbow & forearm': 'المرفق والساعد',
  "Pain on the outer or inner elbow from gripping or lifting (tennis or golfer's elbow), or a stiff elbow, without a fall or numbness.":
    'ألم في المرفق من الخارج أو الداخل عند القبض أو الحمل (مرفق التنس أو الغولف)، أو مرفق متيبس، دون سقوط أو خدر.',
  'Steady holds that settle the pain, with easy finger and wrist movement.':
    'ضغط ثابت يهدئ الألم، مع حركة سهلة للأصابع والرسغ.',
  'Slow lowering with a very light weight, and turning the forearm.': 'نزول بطيء بوزن خفيف جدًا، ولف الساعد.',
  'Light dumbbell strength for the forearm before heavy pulling and gripping come back.':
    'تقوية خفيفة للساعد بالدمبل قبل العودة إلى السحب والقبض الثقيل.',
  'Wrist & hand': 'الرسغ واليد',
  'A sore or stiff wrist, thumb or fingers from typing, gripping or after a cast, once a doctor has okayed moving it and without lasting numbness.':
    'ألم أو تيبس في الرسغ أو الإبهام أو الأصابع من الكتابة أو القبض أو بعد الجبس، بعد أن يسمح الطبيب بالحركة ودون خدر مستمر.',
  'Easy wrist, thumb and finger movement to loosen the hand.':
    'حركة سهلة للرسغ والإبهام والأصابع لتليين اليد.',
  'Steady wrist holds and finger strength in both directions.': 'ثبات للرسغ وقوة للأصابع في الاتجاهين.',
  'Light weights and leaning on your hand, before push-ups and heavy gripping come back.':
    'أوزان خفيفة والاستناد إلى اليد، قبل العودة إلى تمارين الضغط والقبض الثقيل.',
  'Low back pain or stiffness, a strained back, spondylosis or a disc problem without leg pain, once a doctor has ruled out anything serious. If the pain runs down your leg, choose “Disc & sciatica (pain down the leg)” too.':
    'ألم أو تيبس في أسفل الظهر، أو شد عضلي، أو خشونة في الفقرات، أو مشكلة في القرص دون ألم في الساق، بعد أن يستبعد الطبيب أي أمر خطير. إن كان الألم يمتد إلى ساقك فاختر أيضًا «القرص وعرق النسا (ألم يمتد إلى الساق)».',
  'Breathing, small comfortable movements and easy walking, without making the pain worse.':
    'تنفس وحركات صغيرة مريحة ومشي سهل، دون أن يزداد الألم.',
  'Trunk muscles that last longer, with your back held in its neutral position.':
    'عضلات جذع أطول تحملًا، وظهرك في وضعه الطبيعي.',
  'Light hinging, squatting, carrying and rowing: the way back to regular training.':
    'انحناء من الورك وسكوات وحمل وسحب بأوزان خفيفة: طريق العودة إلى التمرين المعتاد.',
  'Disc & sciatica (pain down the leg)': 'القرص وعرق النسا (ألم يمتد إلى الساق)',
  'A slipped or herniated disc with pain or tingling down one leg, without the leg getting weaker, once a doctor has checked you.':
    'انزلاق أو فتق في القرص مع ألم أو وخز في ساق واحدة، دون أن تضعف الساق، بعد أن يفحصك طبيب.',
  'Positions that ease the leg, gentle nerve glides and short walks. Leg pain drawing back toward your back is a good sign.':
    'أوضاع تريح الساق وانزلاق لطيف للعصب ومشي قصير. تراجع ألم الساق نحو الظهر علامة جيدة.',
  'More backward bending for as long as it keeps easing the leg, and trunk endurance with a neutral back.':
    'مزيد من فرد الظهر إلى الخلف ما دام يريح الساق، وجذع أطول تحملًا والظهر في وضعه الطبيعي.',
  'Spinal stenosis (narrowing)': 'ضيق القناة الشوكية',
  'Legs that get heavy, ache or tingle when you walk or stand and ease when you sit or bend forward, usually past 50, once a doctor has checked you.':
    'ساقان تثقلان أو تؤلمان أو توخزان عند المشي أو الوقوف وترتاحان عند الجلوس أو الانحناء إلى الأمام، غالبًا بعد الخمسين، بعد أن يفحصك طبيب.',
  'Forward-bent positions that give your lower back room, and walking or cycling in bouts with rests.':
    'أوضاع انحناء إلى الأمام توسّع لأسفل ظهرك، ومشي أو دراجة على فترات بينها راحة.',
  'Belly and glute muscles that last longer, and steady standing up and stepping.':
    'عضلات بطن ومؤخرة أطول تحملًا، ونهوض وصعود درجة بثبات.',
  'Light leg and back strength with balance, so you can walk further.':
    'قوة خفيفة للساقين والظهر مع التوازن، لتمشي مسافة أطول.',
  "A stiff or sore mid-back from sitting, or an ache between the shoulder blades, without an injury. If it's your stance that bothers you, look under “Posture”.":
    'تيبس أو ألم في منتصف الظهر من الجلوس، أو ألم بين لوحي الكتف، دون إصابة. إن كان ما يشغلك وقفتك فانظر في «القوام والوقفة».',
  'Easy mid-back movement, deep breathing into your ribs and waking the muscles between your shoulder blades.':
    'حركة سهلة لمنتصف الظهر ونفس عميق في الضلوع وتنشيط العضلات بين لوحي الكتف.',
  'Opening your chest, turning your mid-back and band work between the shoulder blades.':
    'فتح الصدر ولف منتصف الظهر وتمارين بحبل المقاومة بين لوحي الكتف.',
  'Light pulling and upper-back strength, so sitting upright gets easier.':
    'سحب خفيف وقوة لأعلى الظهر، ليسهل الجلوس منتصبًا.',
  "Hernia (with a doctor's okay)": 'الفتق (بعد موافقة الطبيب)',
  'An abdominal hernia (groin, navel or an old scar) or a repaired one, once a doctor has examined it and allowed gentle exercise.':
    'فتق في البطن (أصل الفخذ أو السرة أو جرح قديم) أو فتق أُصلح بعملية، بعد أن يفحصه طبيب ويسمح بتمرين خفيف.',
  'Breathe & control': 'تنفس وتحكم',
  'Learning to tighten your belly while you breathe, without bearing down or holding your breath, plus walking.':
    'تتعلم شد بطنك وأنت تتنفس، دون الدفع إلى أسفل أو حبس النفس، مع المشي.',
  'Light strength': 'قوة خفيفة',
  'Legs, glutes and light pulling, breathing out on every rep.':
    'تمارين للساقين والمؤخرة وسحب خفيف، مع الزفير في كل تكرار.',
  'Trunk control': 'ثبات الجذع',
  'Safe trunk work without crunches, sit-ups or heavy lifting.':
    'تمارين آمنة للجذع دون طحن البطن أو الجلوس من الرقود أو الحمل الثقيل.',
  'Tummy separation (diastasis)': 'انفصال عضلات البطن',
  'A gap or a ridge down the middle of the tummy, most often after pregnancy, once your postnatal check or a doctor has okayed exercise.':
    'فراغ أو بروز طولي في منتصف البطن، غالبًا بعد الحمل، بعد فحص المتابعة أو حين يسمح الطبيب بالتمرين.',
  'Breathe & connect': 'تنفس ونشّط',
  'Breathing and a gentle tummy tightening that keeps the middle flat.':
    'تنفس وشد خفيف للبطن يبقي منتصفها مستويًا.',
  'Arms, legs and head move while the tummy stays flat, and getting up with your breath.':
    'تتحرك الذراعان والساقان والرأس والبطن مستوية، والنهوض مع النفس.',
  'Light squats, rows and carries with a steady tummy, still without crunches or sit-ups.':
    'سكوات وسحب وحمل خفيف والبطن ثابتة، ودون طحن البطن أو الجلوس من الرقود بعد.',
  'Gentle full-body strength': 'قوة خفيفة للجسم كله',
  'Starting again after a long break, an illness or with age, when you want to feel stronger and steadier without a sore area to look after.':
    'البدء من جديد بعد انقطاع طويل أو مرض أو مع التقدم في العمر، حين تريد أن تصبح أقوى وأثبت دون منطقة مؤلمة تعتني بها.',
  'Start easy': 'ابدأ برفق',
  'Getting up from a chair, pushing off a wall and short walks, nothing on the floor.':
    'النهوض عن الكرسي ودفع الجدار ومشي قصير، ولا شيء على الأرض.',
  'Stronger legs and better balance, with something to hold on to.':
    'ساقان أقوى وتوازن أفضل، مع شيء تمسك به.',
  'Light weights, steps and carries for stairs, shopping and everyday life.':
    'أوزان خفيفة وصعود درجات وحمل، للسلالم والمشتريات والحياة اليومية.',
  'Hip pain or stiffness, hip arthritis, a sore tendon or bursa on the outer hip, or deep buttock pain, without a fall.':
    'ألم أو تيبس في الورك، أو خشونة فيه، أو التهاب وتر أو كيس على جانبه، أو ألم عميق في المؤخرة، دون سقوط.',
  'Move & activate': 'حرّك ونشّط',
  'Easy hip movement and waking your glutes lying down.': 'حركة سهلة للورك وتنشيط عضلات المؤخرة وأنت مستلقٍ.',
  'Hip control standing up and on one leg.': 'التحكم في الورك واقفًا وعلى ساق واحدة.',
  'Light hinging, squatting and single-leg strength.': 'انحناء من الورك وسكوات وقوة ساق واحدة، كلها خفيفة.',
  'Pelvic joints (SI joint)': 'مفاصل الحوض (العجزي الحرقفي)',
  'Pain low on one side of the back of the pelvis, or at its front, that bites when you turn in bed, climb stairs or stand on one leg, also around pregnancy, once a doctor has checked you.':
    'ألم في أسفل أحد جانبي الحوض من الخلف أو في مقدمته، يشتد عند التقلب في السرير أو صعود السلالم أو الوقوف على ساق واحدة، وكذلك حول فترة الحمل، بعد أن يفحصك طبيب.',
  'Muscles around the pelvis that hold it gently from both sides, and short walks.':
    'عضلات حول الحوض تمسكه برفق من الجانبين، ومشي قصير.',
  'Keeping the pelvis level while one arm or leg moves.': 'إبقاء الحوض مستويًا أثناء تحريك ذراع أو ساق.',
  'Light squats, hinges and carries, with hips that stay steady on one leg.':
    'سكوات وانحناء وحمل خفيف، وحوض ثابت على ساق واحدة.',
  'Thigh & groin strain': 'شد الفخذ والعضلة الضامة',
  'A pulled muscle at the back, front or inside of the thigh, a few days after it happened and once you can walk normally.':
    'شد في عضلة خلف الفخذ أو في مقدمته أو داخله، بعد أيام من الإصابة وحين تستطيع المشي طبيعيًا.',
  'Gentle muscle work without a stretch, so the strain can settle.': 'عمل خفيف للعضلة دون إطالة، ليهدأ الشد.',
  'Longer holds and slow slides that teach the muscle to work while it lengthens.':
    'ثبات أطول وانزلاق بطيء يعلّمان العضلة العمل وهي تطول.',
  'Single-leg and inner-thigh strength before running and heavy leg work come back.':
    'قوة ساق واحدة وداخل الفخذ قبل العودة إلى الجري وتمارين الساقين الثقيلة.',
  'Pain around the kneecap or the outer knee (on stairs or after long sitting), knee arthritis, or a sore tendon below the kneecap, without a new injury or swelling.':
    'ألم حول الرضفة أو على جانب الركبة الخارجي (على السلالم أو بعد جلوس طويل)، أو خشونة الركبة، أو ألم في الوتر تحت الرضفة، دون إصابة جديدة أو تورم.',
  'Waking your thigh and hip muscles without loading the knee.': 'تنشيط عضلات الفخذ والورك دون تحميل الركبة.',
  'Holds in a comfortable range, with your hip keeping the knee in line.':
    'ثبات في مدى مريح، والورك يحفظ الركبة على خطها.',
  'Step-downs, single-leg work and light squats: the way back to regular training.':
    'نزول من درجة وتمارين ساق واحدة وسكوات خفيف: طريق العودة إلى التمرين المعتاد.',
  'Ankle & foot': 'الكاحل والقدم',
  'A weak ankle or an old sprain, heel and sole pain in the morning (plantar heel pain or a heel spur), Achilles tendon pain or shin pain, while you can walk normally.':
    'كاحل ضعيف أو التواء قديم، أو ألم الكعب وباطن القدم صباحًا (التهاب باطن القدم أو شوكة الكعب)، أو ألم وتر أخيل أو قصبة الساق، وأنت تمشي طبيعيًا.',
  'Ankle movement, the small muscles of the foot, and stretches for the calf and sole.':
    'حركة الكاحل وعضلات القدم الصغيرة وإطالة ربلة الساق وباطن القدم.',
  'Stronger calves and outer ankles, and balance on one leg.':
    'تقوية ربلة الساق وجانب الكاحل الخارجي، والتوازن على ساق واحدة.',
  'Single-leg calf raises, harder balance, and stepping up and down.':
    'رفع الكعب على ساق واحدة، وتوازن أصعب، وصعود درجة ونزولها.',
  'A stiff or sore neck from sitting or screens, or headaches that start in the neck, without an injury. If pain or tingling runs down your arm, choose “Neck disc & pinched nerve (pain into the arm)”.':
    'تيبس أو ألم في الرقبة من الجلوس أو الشاشات، أو صداع يبدأ من الرقبة، دون إصابة. إن كان ألم أو وخز يمتد إلى ذراعك فاختر «قرص الرقبة والعصب (ألم يمتد إلى الذراع)».',
  'Small, comfortable neck movements and waking the deep neck and shoulder-blade muscles.':
    'حركات رقبة صغيرة مريحة وتنشيط عضلات الرقبة العميقة ولوح الكتف.',
  "Light neck presses that don't move, and a stronger upper back.": 'ضغط خفيف ثابت للرقبة، وأعلى ظهر أقوى.',
  'Light upper-back and shoulder strength, so your neck carries less.':
    'قوة خفيفة لأعلى الظهر والكتفين، لتحمل رقبتك أقل.',
  'Neck disc & pinched nerve (pain into the arm)': 'قرص الرقبة والعصب (ألم يمتد إلى الذراع)',
  'A neck disc problem or pinched nerve with pain or tingling down one arm, without the hand getting weaker, once a doctor has checked you.':
    'مشكلة في قرص الرقبة أو عصب مضغوط مع ألم أو وخز في ذراع واحدة، دون أن تضعف اليد، بعد أن يفحصك طبيب.',
  'Positions that ease the arm, small neck movements and gentle nerve glides.':
    'أوضاع تريح الذراع وحركات رقبة صغيرة وانزلاق لطيف للعصب.',
  "Light neck presses that don't move, nerve glides and shoulder-blade strength.":
    'ضغط خفيف ثابت للرقبة وانزلاق للعصب وقوة للوح الكتف.',
  'Light upper-back and shoulder strength before pressing and overhead work come back.':
    'قوة خفيفة لأعلى الظهر والكتفين قبل العودة إلى الدفع ورفع الذراعين فوق الرأس.',
  'A tight, sore or clicking jaw, or one you clench or grind, without a blow to the face and while your mouth still opens.':
    'فك مشدود أو مؤلم أو يطقطق، أو تطبق أسنانك أو تصرّ بها، دون ضربة في الوجه وفمك ما زال ينفتح.',
  'Letting the jaw rest, small openings, and easing the neck that it hangs from.':
    'إراحة الفك وفتحات صغيرة وتليين الرقبة التي تحمله.',
  'Opening straight and moving sideways smoothly, with a light touch of resistance.':
    'فتح مستقيم وحركة جانبية سلسة، مع مقاومة خفيفة من يدك.',
  'A steadier jaw, and neck and upper-back strength so it can stay relaxed through the day.':
    'فك أثبت، وقوة للرقبة وأعلى الظهر ليبقى مسترخيًا طوال اليوم.',
  'Rounded back & forward head': 'الظهر المحدودب والرأس المتقدم',
  "An upper back that rounds and a head that drifts forward, when you'd like to stand and sit taller. For an ache without that, choose “Upper & mid-back ache”.":
    'أعلى ظهر ينحني ورأس يتقدم إلى الأمام، وتريد أن تقف وتجلس منتصبًا أكثر. إن كان ألمًا دون ذلك فاختر «ألم أعلى الظهر ومنتصفه».',
  'Open & move': 'افتح وحرّك',
  'Opening the chest and getting the upper back to move again.': 'فتح الصدر وإعادة الحركة إلى أعلى الظهر.',
  'Straightening the upper back under your own control, with a light band.':
    'فرد أعلى الظهر بتحكمك، مع حبل مقاومة خفيف.',
  'Upper-back and neck strength, so that standing tall takes less effort.':
    'قوة لأعلى الظهر والرقبة، ليسهل الوقوف منتصبًا.',
  'Arched lower back': 'تقوس أسفل الظهر',
  'A pelvis that tips forward and a lower back that arches and tires when you stand for long, without sharp pain on leaning back.':
    'حوض مائل إلى الأمام وأسفل ظهر يتقوس ويتعب مع الوقوف الطويل، دون ألم حاد عند الميل إلى الخلف.',
  'Find the middle': 'اعثر على الوضع الأوسط',
  'Learning to tip the pelvis both ways, and waking the tummy and glutes.':
    'تتعلم إمالة الحوض في الاتجاهين وتنشيط البطن والمؤخرة.',
  'Keeping the ribs low and the pelvis steady while the arms and legs move.':
    'إبقاء الضلوع منخفضة والحوض ثابتًا أثناء حركة الذراعين والساقين.',
  'Light squats, hinges and carries with the ribs stacked over the hips.':
    'سكوات وانحناء وحمل خفيف والضلوع فوق الحوض.',
  'Flat lower back': 'أسفل الظهر المسطح',
  'A pelvis that tucks under and a lower back that stays flat or slumps when you sit, while you can still stand up straight.':
    'حوض ملفوف إلى أسفل وأسفل ظهر يبقى مسطحًا أو ينحني عند الجلوس، وما زلت تستطيع الوقوف مستقيمًا.',
  'Getting the pelvis and the lower back to move again, sitting and standing.':
    'إعادة الحركة إلى الحوض وأسفل الظهر جالسًا وواقفًا.',
  'Sitting tall and bending from the hips without the lower back slumping.':
    'الجلوس منتصبًا والانحناء من الورك دون انحناء أسفل الظهر.',
  'Hip and back strength that holds a gentle curve through light lifting.':
    'قوة للورك والظهر تحفظ التقوس الخفيف مع الحمل الخفيف.',
  'Shoulder blades that stick out': 'لوح الكتف البارز',
  "Shoulder blades that lift off the ribs when you push or reach, without a sudden start, numbness or an arm that won't go up.":
    'لوحا كتف يبتعدان عن الضلوع عند الدفع أو مد اليد، دون بداية مفاجئة ودون خدر أو ذراع لا ترتفع.',
  'Finding the muscle that holds the shoulder blade to the ribs.':
    'العثور على العضلة التي تثبت لوح الكتف على الضلوع.',
  'Pushing and reaching with the shoulder blades flat, against a wall and a light band.':
    'دفع ومد لليد ولوحا الكتف مسطحان، على الجدار وبحبل مقاومة خفيف.',
  'Leaning on your hands and lifting light weights, before push-ups and overhead work come back.':
    'الاستناد إلى اليدين ورفع أوزان خفيفة، قبل العودة إلى تمارين الضغط ورفع الذراعين فوق الرأس.',
  'Uneven shoulders or hips': 'كتفان أو وركان غير متساويين',
  'One shoulder or hip that sits higher, or a habit of leaning to one side; also with a mild, stable scoliosis that a doctor knows about.':
    'كتف أو ورك أعلى من الآخر، أو عادة الاستناد إلى جانب واحد؛ وكذلك مع جنف بسيط ثابت يعرفه الطبيب.',
  'Notice & move': 'لاحظ وحرّك',
  'Feeling where the middle is, and moving both sides alike.': 'الإحساس بالمنتصف وتحريك الجانبين بالتساوي.',
  'Trunk and hips that stay level, one side at a time.': 'جذع وحوض مستويان، جانبًا بعد جانب.',
  'One-sided carries and leg work that build the same strength left and right.':
    'حمل بيد واحدة وتمارين ساق واحدة تبني القوة نفسها يمينًا ويسارًا.',
  'Sign in': 'سجّل الدخول',
  'Same as last time': 'مثل المرة السابقة',
  'Your routine': 'روتينك',
  "A full Olympic bar is usually 20 kg (women's bar 15).":
    'يزن البار الأولمبي الكامل ٢٠ كجم عادةً (وبار النساء ١٥).',
  'Log the bar plus all plates on both sides.': 'سجّل وزن البار مع كل الأقراص على الجانبين.',
  'Log only the added weight, excluding your bodyweight.': 'سجّل الوزن الإضافي فقط، دون وزن جسمك.',
  'Log the assistance weight. Less assistance is harder.': 'سجّل وزن المساعدة. كلما قلّت صعب التمرين.',
  'Bodyweight exercise; no added load.': 'التمرين بوزن جسمك، دون وزن إضافي.',
  'Band resistance depends on the band and stretch; do not invent a kilogram load.':
    'تختلف مقاومة الحبل باختلافه ومدى شده، فلا تكتبها بالكيلوجرام.',
  "May we collect usage stats under a random ID on Velmo's server? This includes screens, swaps, games and ratings. If PostHog is configured, the same stats also go there.":
    'هل تسمح لنا بجمع إحصائيات الاستخدام برقم عشوائي على خادم فيلمو؟ يشمل ذلك الشاشات والاستبدالات والألعاب والتقييمات. إن كان PostHog مُعدًّا، فستصل الإحصائيات نفسها إليه أيضًا.',
  'We never send your notes, photos, coach chat or location. You can change this in Settings.':
    'لا نرسل أبدًا ملاحظاتك ولا صورك ولا محادثتك مع المدرب ولا موقعك. يمكنك تغيير ذلك من الإعدادات.',
  'No thanks': 'لا شكرًا',
  'Nothing here yet': 'لا شيء هنا بعد',
  'One moment…': 'لحظة واحدة…',
  'Connect once to get your plan': 'اتصل بالإنترنت مرة واحدة لتصلك خطتك',
  "Your workouts are prepared on our server. Connect once and the week's plan is saved on your phone for the gym, even with no signal. Logging and your history always work.":
    'تُجهَّز تمارينك على خادمنا. اتصل مرة واحدة لتُحفظ خطة الأسبوع على هاتفك وتعمل في النادي حتى دون إشارة. التسجيل وسجلّك يعملان دائمًا.',
  "This custom workout needs a connection once. Today's regular plan is saved on your phone.":
    'يحتاج هذا التمرين المخصص إلى الاتصال مرة واحدة. خطة اليوم المعتادة محفوظة على هاتفك.',
  'Sign in so your plan can be prepared on our server and saved on your phone.':
    'سجّل الدخول لتُجهَّز خطتك على خادمنا وتُحفظ على هاتفك.',
  'Try again': 'حاول مجددًا',
  'Getting your plan…': 'جارٍ جلب خطتك…',
  "No connection yet. Try again when you're back online.": 'لا يوجد اتصال بعد. حاول مجددًا عند عودة الإنترنت.',
  'This alternative exceeds the time budget or is already in the workout. Choose another.':
    'هذا البديل يتجاوز الوقت المتاح أو موجود في التمرين. اختر غيره.',
  "These sessions are prepared on our server with your plan. Connect once and they're saved on your phone, ready with no signal.":
    'تُجهَّز هذه الجلسات على خادمنا مع خطتك. اتصل مرة واحدة لتُحفظ على هاتفك وتعمل دون إشارة.',
  'Nothing fits right now': 'لا يوجد ما يناسب الآن',
  "No exercise fits your equipment and settings. Check your gym equipment or the exercises you've excluded.":
    'لا يوجد تمرين يناسب أجهزتك وإعداداتك. راجع أجهزة النادي أو التمارين التي استبعدتها.',
  'My gym': 'النادي الخاص بي',
  "Log one dumbbell's weight, not the combined pair.": 'سجّل وزن دمبل واحد، لا مجموع الاثنين.',
  'Log the selected stack label. Loads differ between machines.':
    'سجّل الرقم المختار على أوزان الجهاز. تختلف الأوزان من جهاز إلى آخر.',
  'Log the plates added to one side of the machine.': 'سجّل الأوزان المضافة إلى جانب واحد من الجهاز.',
  'Load convention is unknown; leave it blank if unsure.':
    'طريقة تسجيل الوزن غير معروفة؛ اتركه فارغًا إن لم تكن متأكدًا.',
  'EZ bars vary: short ones are ~5–7 kg, Olympic ones ~10. Check the bar or ask staff.':
    'يختلف بار الزجزاج: القصير ٥–٧ كجم تقريبًا والأولمبي نحو ١٠. انظر إلى البار أو اسأل العاملين.',
  'Swiss bars vary a lot; use the number printed on it.':
    'يختلف البار السويسري كثيرًا؛ استخدم الرقم المطبوع عليه.',
  'Smith bars differ per machine (some are counterbalanced). Ask your gym or use the label.':
    'يختلف بار السميث من جهاز إلى آخر (وبعضها موازَن). اسأل النادي أو استخدم الرقم المكتوب عليه.',
  'Skipped (optional extra)': 'تم تخطيه (إضافة اختيارية)',
  ' · on heart medicine, go by the talk test': ' · إن كنت تتناول دواء للقلب فاعتمد على اختبار الكلام',
  'First cardio session': 'أول جلسة كارديو',
  'First mobility session': 'أول جلسة مرونة',
  'Four consistent weeks': 'أربعة أسابيع من الالتزام',
  'Twelve consistent weeks': 'اثنا عشر أسبوعًا من الالتزام',
  'Three consistent months': 'ثلاثة أشهر من الالتزام',
  'Log a few more workouts to see your weekly effort.': 'سجّل بضعة تمارين أخرى لترى مجهودك الأسبوعي.',
  'About half the sets, ~10% lighter loads and 4 reps in reserve. Your normal plan comes back after it.':
    'نحو نصف المجموعات، وأوزان أخف بنسبة ١٠٪ تقريبًا، و٤ تكرارات احتياطية. تعود خطتك المعتادة بعده.',
  'Lighter week on': 'أسبوع التخفيف جارٍ',
  'Keep going with your plan.': 'تابع خطتك.',
  'No lighter week needed': 'لا حاجة إلى أسبوع أخف',
  'Time for a lighter week': 'حان وقت أسبوع أخف',
  'A lighter week could help': 'قد يفيدك أسبوع أخف',
  'First full week on goal': 'أول أسبوع كامل على هدفك',
  '25 completed workouts': '٢٥ تمرينًا مكتملًا',
  '50 completed workouts': '٥٠ تمرينًا مكتملًا',
  'low energy today': 'طاقتك منخفضة اليوم',
  'Endurance: cardio minutes a week and your longest outing':
    'التحمّل: دقائق الكارديو في الأسبوع وأطول خروج لك',
  'Mobility: stretch and mobility minutes, and your longest holds':
    'المرونة: دقائق الإطالة والحركة، وأطول مدد ثباتك',
  'this exercise': 'هذا التمرين',
  'The slow tempo is often rushed. Switch to the standard tempo (2 s down)?':
    'كثيرًا ما تتعجل الإيقاع البطيء. هل ننتقل إلى الإيقاع العادي (نزول في ثانيتين)؟',
  "The tempo is getting rushed. Count the way down out loud; if you can't control it, use a little less weight.":
    'أصبح الإيقاع متعجلًا. عُدّ النزول بصوت مسموع؛ وإن لم تستطع التحكم فيه فخفف الوزن قليلًا.',
  Learning: 'يتعلّم',
  'Your next session picks up where you left off; missed sets spread over the rest of the week.':
    'تتابع جلستك القادمة من حيث توقفت؛ وتُوزَّع المجموعات الفائتة على بقية الأسبوع.',
  'No missed workouts this week.': 'لا تمارين فائتة هذا الأسبوع.',
  'You missed a workout. Nothing resets: your next session picks up where you left off and the missed sets spread over the remaining days. You can also add a make-up day.':
    'فاتك تمرين. لا يبدأ البرنامج من جديد: تمرينك القادم هو ما فاتك، وتُوزَّع المجموعات الفائتة على بقية الأيام. ويمكنك أيضًا إضافة يوم تعويض.',
  'You missed {value1} workouts. Nothing resets: your next session picks up where you left off and the missed sets spread over the remaining days. You can also add a make-up day.':
    'التمارين الفائتة: {value1}. لا يبدأ البرنامج من جديد: تمرينك القادم هو ما فاتك، وتُوزَّع المجموعات الفائتة على بقية الأيام. ويمكنك أيضًا إضافة يوم تعويض.',
  '1 more session to the next level': 'يتبقى تمرين واحد للمستوى التالي',
  '{value1} more sessions to the next level': 'التمارين المتبقية للمستوى التالي: {value1}',
  'Only {value1}% of your sets have an effort answer. Add reps in reserve (RIR) on working sets so loads can be set more precisely.':
    'سجّلت مجهودك في {value1}٪ فقط من المجموعات. سجّل التكرارات الاحتياطية في المجموعات الأساسية لنضبط الأوزان بدقة أكبر.',
  '{value1}% of your sets go to failure. Stopping 1–3 reps short builds muscle about as well with less fatigue; keep failure for the last isolation set.':
    '{value1}٪ من مجموعاتك تصل إلى الفشل. التوقف قبله بتكرار إلى ٣ تكرارات يبني العضل بالقدر نفسه تقريبًا وبإرهاق أقل؛ فاترك الفشل لآخر مجموعة عزل.',
  '{value1}% of your sets leave 4+ reps in the tank. Get closer to failure (1–3 reps in reserve) or add load.':
    '{value1}٪ من مجموعاتك تترك ٤ تكرارات احتياطية أو أكثر. اقترب من الفشل (١–٣ تكرارات احتياطية) أو زد الوزن.',
  "{value1}% of your sets are close enough to failure. That's the target.":
    '{value1}٪ من مجموعاتك قريبة من الفشل بما يكفي. هذا هو المطلوب.',
  'Needs measured progress without pain for the next level':
    'يحتاج إلى تقدم مقيس دون ألم لبلوغ المستوى التالي',
  'Not trained lately': 'لم تُمرَّن مؤخرًا',
  'Very high volume; more adds less': 'حجم عالٍ جدًا؛ فائدة المزيد أقل',
  'Log this lift in at least 4 different weeks to estimate a trend.':
    'سجّل هذه الرفعة في ٤ أسابيع مختلفة على الأقل لتقدير اتجاهها.',
  'Estimate: strength is holding steady. Some flat weeks are normal; if it lasts we can change reps or the exercise.':
    'تقدير: القوة ثابتة. بعض الأسابيع الثابتة أمر طبيعي؛ وإن طالت فيمكننا تغيير التكرارات أو التمرين.',
  'Accumulation block': 'مرحلة بناء الحجم',
  "Your current goal doesn't use lifting blocks; regular progression continues.":
    'هدفك الحالي لا يعتمد على مراحل رفع الأثقال؛ يستمر التقدم المعتاد.',
  "Strength is dipping on several lifts, so we're taking the deload week now instead of waiting.":
    'القوة تنخفض في عدة رفعات، لذلك نأخذ أسبوع التخفيف الآن بدل الانتظار.',
  "Most of your sets come close to failure. We'll raise loads more gradually to protect technique and recovery.":
    'تقترب معظم مجموعاتك من الفشل. سنزيد الأوزان تدريجيًا أكثر حفاظًا على الأداء والتعافي.',
  "Most of your sets reach failure. We'll raise loads more gradually to protect technique and recovery.":
    'تصل معظم مجموعاتك إلى الفشل. سنزيد الأوزان تدريجيًا أكثر حفاظًا على الأداء والتعافي.',
  'Got it: next time goes up in load or reps. If it stays easy we can move you to a harder version.':
    'حسنًا: سنزيد الوزن أو التكرارات في المرة القادمة. وإن بقي سهلًا فيمكننا نقلك إلى نسخة أصعب.',
  "We'll hold or ease off next time. If the movement itself is the problem, there's an easier option.":
    'سنثبّت الوزن أو نخففه في المرة القادمة. وإن كانت الحركة نفسها هي المشكلة فهناك خيار أسهل.',
  'No need to push through a movement that feels wrong. Pick an option that trains the same muscle another way.':
    'لا داعي للاستمرار في حركة غير مريحة. اختر بديلًا يمرّن العضلة نفسها بطريقة أخرى.',
  'Nice! Add it to favourites so it shows up more?': 'رائع! هل نضيفه إلى المفضلة ليظهر أكثر؟',
  'We can swap in a fresh variation with the same purpose; main lifts stay put so you can measure progress.':
    'يمكننا استبداله بتنويع جديد بالغرض نفسه؛ وتبقى الرفعات الأساسية ثابتة لتقيس تقدمك.',
  'You locked this exercise, so it stays in your plan.': 'ثبّتَّ هذا التمرين، لذلك يبقى في خطتك.',
  'A main lift kept steady so you can master it and track progress over weeks.':
    'تمرين أساسي يبقى ثابتًا لتتقنه وتتابع تقدمك فيه على مدى أسابيع.',
  'An accessory that rotates every few weeks for variety.': 'تمرين مساعد يتغير كل بضعة أسابيع للتنويع.',
  'Load comes from the set you entered at setup, a little lighter; adjust after the first set.':
    'الوزن من المجموعة التي أدخلتها في البداية، أخف قليلًا؛ عدّله بعد أول مجموعة.',
  "This muscle stalled, so it's heavier with fewer reps.":
    'توقف تقدم هذه العضلة، لذلك صار الوزن أثقل والتكرارات أقل.',
  'Performance dipped, so volume is eased.': 'انخفض الأداء، لذلك خففنا الحجم.',
  'Heavy day: fewer reps, more load.': 'يوم ثقيل: تكرارات أقل ووزن أكبر.',
  'Volume day: more reps.': 'يوم حجم: تكرارات أكثر.',
  'Bottom-range partials grow calves more.': 'التكرارات الجزئية في أسفل المدى تنمّي السمانة أكثر.',
  'Missed reps twice, so the load is lighter.': 'فاتتك تكرارات مرتين، لذلك خففنا الوزن.',
  'Holding the load until the reps are there.': 'نثبّت الوزن حتى تكتمل التكرارات.',
  'Top of the rep range: try a harder version.': 'بلغت أعلى مدى التكرارات: جرّب نسخة أصعب.',
  "Warm-up for today's joints.": 'إحماء لمفاصل اليوم.',
  "You're getting stronger 💪 — and your physique?": 'قوتك تزداد 💪 فماذا عن بنيتك؟',
  "The photos couldn't be used. Retake them in better light with your body fully in frame.":
    'تعذر استخدام الصور. أعد التقاطها في إضاءة أفضل مع ظهور جسمك كاملًا في الإطار.',
  'Too many requests. Wait a minute.': 'طلبات كثيرة. انتظر دقيقة.',
  "We couldn't get a reliable reading, so nothing is shown. Try clearer photos or later.":
    'لم نحصل على قراءة موثوقة، لذلك لا نعرض شيئًا. جرّب صورًا أوضح أو حاول لاحقًا.',
  'The service is unavailable right now. You can save the photos and analyze them later.':
    'الخدمة غير متاحة الآن. يمكنك حفظ الصور وتحليلها لاحقًا.',
  'Upper body ahead': 'الجزء العلوي متقدم',
  'Front ahead of back': 'الأمام متقدم على الظهر',
  'Front and back balanced': 'الأمام والظهر متوازنان',
  'Back ahead of front': 'الظهر متقدم على الأمام',
  'Slight left/right difference': 'فرق بسيط بين اليمين واليسار',
  'Clear left/right difference': 'فرق واضح بين اليمين واليسار',
  'Too far away': 'بعيد جدًا',
  'Too close': 'قريب جدًا',
  'Not gym wear': 'الملابس غير رياضية',
  'Body not fully in frame': 'الجسم غير ظاهر كاملًا في الإطار',
  'Different conditions from last time': 'ظروف مختلفة عن المرة الماضية',
  'Not a body photo': 'ليست صورة جسم',
  'Adults only': 'للبالغين فقط',
  'Phone at chest height, 2–3 m away, your body in frame from head to at least the knees.':
    'الهاتف على ارتفاع الصدر وعلى بعد ٢–٣ أمتار، وجسمك في الإطار من الرأس إلى الركبتين على الأقل.',
  "Shorts and sports top (or swimwear). Your face isn't needed — crop below the chin if you like.":
    'سروال قصير وملابس رياضية (أو ملابس سباحة). لا حاجة إلى وجهك؛ يمكنك قص الصورة أسفل الذقن.',
  'Relaxed, natural stance: front, side and back. Same pose every time.':
    'وقفة مريحة وطبيعية: من الأمام والجانب والخلف. الوضعية نفسها في كل مرة.',
  'until you remove it': 'حتى تزيله',
  'Variety: main lifts stay, accessories rotate': 'التنويع: الرفعات الأساسية ثابتة والمساعدة تتغير',
  'Variety: more different exercises': 'التنويع: تمارين مختلفة أكثر',
  'Performance dropped or fatigue is high. Proposal: a lighter week (fewer sets). Undo it after the week. A precaution, not a diagnosis.':
    'انخفض الأداء أو الإجهاد مرتفع. نقترح أسبوعًا أخف (مجموعات أقل)، وبعده تراجع عن التعديل. هذا احتياط وليس تشخيصًا.',
  'End the lighter week now': 'إنهاء الأسبوع الأخف الآن',
  'outside the safe limits, or your settings changed': 'خارج الحدود الآمنة، أو تغيرت إعداداتك',
  stability: 'اتزان',
  "That change wasn't applied: your plan changed. Ask again.": 'لم يُطبَّق التعديل: تغيرت خطتك. اطلبه مجددًا.',
  'Done. You can undo it.': 'تم. يمكنك التراجع عنه.',
  'Learned from your workouts': 'استُنتج من تمارينك',
  'No, keep it': 'لا، أبقِه',
  'No lighter week is running right now.': 'لا يوجد أسبوع أخف جارٍ الآن.',
  'The normal plan returns from your next workout.': 'تعود الخطة المعتادة ابتداءً من تمرينك القادم.',
  '7 days: half the sets, more reps in reserve (about 4)':
    '٧ أيام: نصف المجموعات، وتكرارات احتياطية أكثر (نحو ٤)',
  "A lighter week restores energy and performance without losing muscle. If it's just today, say “I'm tired today” instead.":
    'الأسبوع الأخف يعيد الطاقة والأداء دون خسارة العضل. إن كان التعب اليوم فقط فقل «أنا متعب اليوم» بدلًا من ذلك.',
  'Your plan matches what you actually do: days, time and effort are close to plan.':
    'خطتك تطابق ما تفعله فعلًا: الأيام والوقت والمجهود قريبة من الخطة.',
  'Reps, volume, rest and reps in reserve come from the block; your other settings stay.':
    'التكرارات والحجم والراحة والتكرارات الاحتياطية من المرحلة؛ وتبقى بقية إعداداتك كما هي.',
  'Reps, volume and rest come from the block; your other settings stay.':
    'التكرارات والحجم والراحة من المرحلة؛ وتبقى بقية إعداداتك كما هي.',
  'A lighter comeback week (ends by itself after 7 days)': 'أسبوع عودة أخف (ينتهي من تلقاء نفسه بعد ٧ أيام)',
  "No workout yet this week; that's fine, nothing resets.": 'لا تمرين بعد هذا الأسبوع؛ لا بأس، لن يُصفَّر شيء.',
  'A full week. Keep it up!': 'أسبوع كامل. واصل هكذا!',
  'For flat lifts: a heavy day and a volume day each week.': 'للرفعات الثابتة: يوم ثقيل ويوم حجم كل أسبوع.',
  'I want heavy and light days': 'أريد أيامًا ثقيلة وأيامًا خفيفة',
  'Make my meal plan higher in protein': 'اجعل خطة وجباتي أعلى بروتينًا',
  'Not now': 'ليس الآن',
  'Several lifts stalled? Check recovery': 'توقف تقدم عدة رفعات؟ راجع الاستشفاء',
  '1 completed session with recorded sets in the last 56 days. Active sessions are excluded.':
    'جلسة مكتملة واحدة بمجموعات مسجّلة في آخر ٥٦ يومًا. الجلسات الجارية غير محسوبة.',
  '{value1} completed sessions with recorded sets in the last 56 days. Active sessions are excluded.':
    'الجلسات المكتملة بمجموعات مسجّلة في آخر ٥٦ يومًا: {value1}. الجلسات الجارية غير محسوبة.',
  "{value1} more to complete the week; a missed day doesn't break the plan.":
    'التمارين المتبقية هذا الأسبوع: {value1}؛ ويوم فائت لا يفسد الخطة.',
  'Performance improved in logged lifts': 'تحسّن الأداء في رفعات مسجّلة',
  'Build comparable history to review progress': 'كوّن سجلًا قابلًا للمقارنة لمراجعة التقدم',
  'Some nutrient values are unknown': 'بعض القيم الغذائية غير معروفة',
  'Are you eating enough and sleeping consistently? Also review stress, pain and technique. Several stalled lifts call for a recovery check before adding sets. This does not measure growth across your muscles.':
    'هل تأكل ما يكفي وتنام بانتظام؟ راجع أيضًا التوتر والألم وطريقة الأداء. توقف عدة رفعات يستدعي مراجعة الاستشفاء قبل زيادة المجموعات. هذا لا يقيس نمو عضلاتك كلها.',
  'Check repetitions, load and effort, and keep equipment and technique comparable. Review recovery and consistency before changing volume; an unchanged load alone cannot show that muscle growth stopped.':
    'راجع التكرارات والوزن والمجهود، وأبقِ الأجهزة وطريقة الأداء قابلة للمقارنة. راجع الاستشفاء والالتزام قبل تغيير الحجم؛ ثبات الوزن وحده لا يدل على توقف نمو العضلة.',
  'Continue gradually and check how you recover. This compares lift performance and does not directly measure muscle growth.':
    'واصل بالتدريج وراقب تعافيك. هذا يقارن أداء الرفعات ولا يقيس نمو العضلات مباشرة.',
  'Log load, repetitions and effort with consistent exercise, equipment and technique. Review needs at least five comparable sessions over 28 days; changed equipment or technique prevents a fair comparison.':
    'سجّل الوزن والتكرارات والمجهود بالتمرين والأجهزة وطريقة الأداء نفسها. تحتاج المراجعة إلى خمس جلسات قابلة للمقارنة على الأقل خلال ٢٨ يومًا؛ وتغيير الأجهزة أو طريقة الأداء يمنع المقارنة العادلة.',
  'Include meals, drinks, oil and snacks, then confirm complete days below. A partial food log does not mean you ate below your needs. Compare at least three complete days with your current target.':
    'سجّل الوجبات والمشروبات والزيت والوجبات الخفيفة، ثم أكّد الأيام الكاملة أدناه. السجل الناقص لا يعني أنك أكلت أقل من حاجتك. قارن ثلاثة أيام كاملة على الأقل بهدفك الحالي.',
  'After checking portions, use available ingredients to bring meals closer to your current protein target. The target can be reviewed and may not suit every health context.':
    'بعد مراجعة الكميات، استخدم المكونات المتاحة لتقريب وجباتك من هدف البروتين الحالي. الهدف قابل للمراجعة وقد لا يناسب كل حالة صحية.',
  'Check portions, oil and raw versus cooked weights. If the log is accurate, review whether the target fits before changing it. These are food estimates, not a measurement of your energy needs.':
    'راجع الكميات والزيت والفرق بين الوزن النيئ والمطبوخ. إن كان السجل دقيقًا فراجع ملاءمة الهدف قبل تغييره. هذه تقديرات للطعام، لا قياس لحاجتك من الطاقة.',
  'Review custom food or package labels. Unknown is not zero; a day with unknown protein or calories is excluded from that nutrient average.':
    'راجع الأطعمة الخاصة أو ملصقات العبوات. المجهول ليس صفرًا؛ واليوم الذي فيه بروتين أو سعرات مجهولة لا يدخل في متوسط تلك القيمة.',
  'water reminders': 'تذكيرات الماء',
  'gym friends': 'أصدقاء النادي',
  'coach messages': 'رسائل المدرب',
  "Notifications on (needs the phone's permission)": 'التنبيهات مفعّلة (تحتاج إلى إذن الهاتف)',
  'Targets follow your activity automatically': 'الأهداف تتبع نشاطك تلقائيًا',
  'Spoken workout cues on': 'الإرشاد الصوتي أثناء التمرين مفعّل',
  "For tomorrow's workout only": 'لتمرين الغد فقط',
  "For today's workout only": 'لتمرين اليوم فقط',
  'Food budget updated': 'حُدّثت ميزانية الطعام',
  "Today's meals rebuilt": 'أُعيد بناء وجبات اليوم',
  'This muscle has a weekly target but no logged sets for two weeks. A two-week focus can fit it in without longer workouts.':
    'لهذه العضلة هدف أسبوعي لكن لا مجموعات مسجّلة لها منذ أسبوعين. تركيز لمدة أسبوعين يتسع لها دون إطالة التمارين.',
  'Let the coach draft it': 'دع المدرب يُعدّ التعديل',
  "If it's working, keep it four more weeks, or let it end and the program returns to its normal balance by itself.":
    'إن كان نافعًا فأبقِه أربعة أسابيع أخرى، أو دعه ينتهي ويعود البرنامج إلى توازنه المعتاد من تلقاء نفسه.',
  'Fewer workouts lately': 'تمارين أقل مؤخرًا',
  'Nothing resets. Shorter workouts are easier to keep, and strength holds with two a week.':
    'لن يُصفَّر شيء. التمارين الأقصر أسهل التزامًا، والقوة تدوم بتمرينين في الأسبوع.',
  'Make my workouts 30 minutes': 'اجعل تماريني ٣٠ دقيقة',
  'Most of your sets go to failure': 'معظم مجموعاتك تصل إلى الفشل',
  'Failure on every set slows recovery without adding much. Leave one or two reps in reserve on most sets.':
    'الوصول إلى الفشل في كل مجموعة يبطئ الاستشفاء دون فائدة تذكر. اترك تكرارًا أو اثنين في الاحتياط في معظم المجموعات.',
  'Ease the effort a little': 'خفف المجهود قليلًا',
  'Make my workouts a bit easier': 'اجعل تماريني أسهل قليلًا',
  'Several lifts stalled: try training blocks': 'توقف تقدم عدة رفعات: جرّب مراحل التدريب',
  "Blocks change reps and volume every few weeks, with a deload week. The change itself restarts progress. You'll see the plan before you confirm.":
    'تغيّر المراحل التكرارات والحجم كل بضعة أسابيع، مع أسبوع تخفيف. والتغيير نفسه ينعش التقدم. سترى الخطة قبل أن توافق.',
  'Plan my next block': 'خطط مرحلتي القادمة',
  'Fit the plan to what you actually do?': 'هل نضبط الخطة على ما تفعله فعلًا؟',
  'Preview the change': 'عاين التعديل',
  'Recalibrate my plan': 'أعد معايرة خطتي',
  'More vegetables (a salad or cooked veg with each meal)': 'خضراوات أكثر (سلطة أو خضار مطبوخة مع كل وجبة)',
  'More fruit (2 portions a day)': 'فاكهة أكثر (حصتان في اليوم)',
  'Whole grains (whole-wheat baladi bread, oats, bulgur)':
    'حبوب كاملة (خبز بلدي من القمح الكامل، شوفان، برغل)',
  'Contains pork or pork products': 'يحتوي على لحم الخنزير أو مشتقاته',
  'Contains alcohol': 'يحتوي على الكحول',
  'Contains gelatin of unstated source': 'يحتوي على جيلاتين غير محدد المصدر',
  'Contains blood': 'يحتوي على الدم',
  'Meat from a non-halal animal': 'لحم حيوان غير حلال',
  'Pair with beans, lentils, eggs, dairy or meat to fill the missing lysine.':
    'اجمعها مع الفول أو العدس أو البيض أو الألبان أو اللحوم لتعويض الليسين الناقص.',
  'Pair with grains (bread, rice), eggs or dairy to fill the missing methionine.':
    'اجمعها مع الحبوب (الخبز، الأرز) أو البيض أو الألبان لتعويض الميثيونين الناقص.',
  'Add dairy, eggs, seeds or oats.': 'أضف الألبان أو البيض أو البذور أو الشوفان.',
  half: 'نصف',
  'Thickness and size of your palm, no fingers: meat, chicken, fish, liver':
    'بحجم كفك وسُمكه دون الأصابع: لحم، دجاج، سمك، كبد',
  'A closed fist ≈ 1 cup: rice, pasta, ful, cooked vegetables, fruit':
    'قبضة مغلقة ≈ كوب واحد: أرز، معكرونة، فول، خضار مطبوخة، فاكهة',
  'What fits in a cupped hand: nuts, seeds, dates, dried fruit, half a portion of rice':
    'ما يملأ الكف المضمومة: مكسرات، بذور، تمر، فاكهة مجففة، نصف حصة أرز',
  'Whole thumb ≈ 1 tablespoon: oil, ghee, butter, tahini, peanut butter':
    'الإبهام كله ≈ ملعقة طعام: زيت، سمن، زبدة، طحينة، زبدة فول سوداني',
  'Length of your index and middle fingers: a slice of cheese (≈30 g)':
    'طول السبابة والوسطى: شريحة جبن (≈٣٠ جم)',
  'Medium ≈ 50 g without shell (≈ 70 kcal, 6 g protein)':
    'المتوسطة ≈ ٥٠ جم دون القشرة (≈ ٧٠ سعرة، ٦ جم بروتين)',
  'Small ≈ 105 g, large ≈ 170 g — read the lid': 'الصغيرة ≈ ١٠٥ جم، والكبيرة ≈ ١٧٠ جم؛ اقرأ الغطاء',
  'A deck of cards ≈ 85 g cooked meat, chicken or fish': 'بحجم علبة ورق لعب ≈ ٨٥ جم لحم أو دجاج أو سمك مطبوخ',
  'More fibre': 'ألياف أكثر',
  'as sold': 'كما يُباع',
  'Good regular choice': 'اختيار جيد بانتظام',
  'More variety': 'تنويع أكثر',
  'Choose grilled over fried.': 'اختر المشوي بدل المقلي.',
  'Ask for sauces and tahini on the side.': 'اطلب الصلصات والطحينة جانبًا.',
  'Add a salad or vegetables; go easy on the bread and fries.':
    'أضف سلطة أو خضارًا؛ وقلل الخبز والبطاطس المقلية.',
  'Water or unsweetened tea instead of soft drinks.': 'ماء أو شاي دون سكر بدل المشروبات الغازية.',
  'Big: half is enough, or share it': 'كبير: نصفه يكفي، أو شاركه',
  'You just finished a workout.': 'أنهيت تمرينًا للتو.',
  'Your plan has a workout at your reminder time.': 'في خطتك تمرين في وقت التذكير.',
  'No workout logged for a few days.': 'لا تمرين مسجّل منذ بضعة أيام.',
  'Your plan has a rest day after your last workout.': 'في خطتك يوم راحة بعد آخر تمرين لك.',
  'The weekly cardio target you chose.': 'هدف الكارديو الأسبوعي الذي اخترته.',
  'Your recent logs on this lift stopped improving.': 'توقف التحسن في تسجيلاتك الأخيرة لهذه الرفعة.',
  "A muscle you trained hasn't had direct work in 10 days.":
    'عضلة كنت تمرّنها لم تحظَ بتمرين مباشر منذ ١٠ أيام.',
  'From the single-side sets you logged.': 'من مجموعات الجانب الواحد التي سجّلتها.',
  'From the gym hours your friends chose to share.': 'من أوقات النادي التي اختار أصدقاؤك مشاركتها.',
  'The weekly summary you turned on.': 'الملخص الأسبوعي الذي فعّلته.',
  'The water reminder you turned on.': 'تذكير الماء الذي فعّلته.',
  'The weekly encouragement you turned on.': 'التشجيع الأسبوعي الذي فعّلته.',
  'A gym friend is free': 'صديق من النادي متاح',
  'From the gym hours your friends chose to share (at most once a week).':
    'من أوقات النادي التي اختار أصدقاؤك مشاركتها (مرة في الأسبوع على الأكثر).',
  "It doesn't have to be your best workout. It just has to happen.":
    'ليس من الضروري أن يكون أفضل تمرين لك. المهم أن يحدث.',
  'Every set you log teaches your plan a little more about you.': 'كل مجموعة تسجّلها تعرّف خطتك بك أكثر.',
  'Strength is built on ordinary days, not perfect ones.':
    'تُبنى القوة في الأيام العادية، لا في الأيام المثالية.',
  'Twenty minutes today beats an hour that never happens.': 'عشرون دقيقة اليوم خير من ساعة لا تأتي.',
  'Own the movement first; the weight will follow.': 'أتقن الحركة أولًا؛ والوزن سيتبع.',
  "You're competing with last month's you, no one else.": 'أنت تنافس نفسك في الشهر الماضي، لا أحدًا غيرك.',
  'One more rep, two more kilos or a cleaner set: it all counts.':
    'تكرار إضافي، أو كيلوان آخران، أو مجموعة أنظف: كله محسوب.',
  "Your resting heart rate is above your usual. Today's plan keeps more in reserve; listen to your body.":
    'نبضك أثناء الراحة أعلى من المعتاد. خطة اليوم تُبقي احتياطًا أكبر؛ أصغِ إلى جسمك.',
  'From the watch data you allowed (an estimate, not a medical reading).':
    'من بيانات الساعة التي سمحت بها (تقدير، وليس قراءة طبية).',
  'From the soreness you checked in today.': 'من آلام العضلات التي سجّلتها اليوم.',
  'Lighter-week check from your lift trends and check-ins. Once per block.':
    'مراجعة أسبوع التخفيف من اتجاه رفعاتك وتسجيلاتك. مرة واحدة في كل مرحلة.',
  'Cardio is behind this week': 'الكارديو متأخر هذا الأسبوع',
  "Two minutes for you, whenever you're ready.": 'دقيقتان لك، متى كنت مستعدًا.',
  'Records only compare the same lift with the same loading.':
    'تُقارن الأرقام القياسية بالرفعة نفسها وطريقة التحميل نفسها فقط.',
  'Workout recorded!': 'سُجّل تمرينك!',
  '{value1} days since your last logged workout. If you feel ready, open Velmo for a gradual return plan.':
    'عدد الأيام منذ آخر تمرين مسجّل: {value1}. إن كنت مستعدًا فافتح فيلمو لخطة عودة تدريجية.',
  'We have a small, reversible suggestion from your log to break the plateau.':
    'لدينا اقتراح بسيط من سجلّك يساعدك على كسر الثبات، ويمكنك التراجع عنه.',
  'A glass or two of water now, and take a bottle to your {value1} workout.':
    'كوب أو كوبان من الماء الآن، وخذ معك زجاجة إلى تمرين الساعة {value1}.',
  'The water reminder you turned on, before your workout.': 'تذكير الماء الذي فعّلته، قبل تمرينك.',
  'You usually start around {value1} (last {value2} workouts), so this comes 30 minutes before.':
    'تبدأ عادةً نحو الساعة {value1} (عدد التمارين التي تعلمنا منها: {value2})، لذلك نذكّرك قبلها بنصف ساعة.',
  'You usually start around {value1} on {value2} (last {value3} workouts), so this comes 30 minutes before.':
    'تبدأ عادةً {value2} نحو الساعة {value1} (عدد التمارين التي تعلمنا منها: {value3})، لذلك نذكّرك قبلها بنصف ساعة.',
  'You usually start around {value1} (last {value2} workouts), so this comes before.':
    'تبدأ عادةً نحو الساعة {value1} (عدد التمارين التي تعلمنا منها: {value2})، لذلك نذكّرك قبلها.',
  'You usually start around {value1} on {value2} (last {value3} workouts), so this comes before.':
    'تبدأ عادةً {value2} نحو الساعة {value1} (عدد التمارين التي تعلمنا منها: {value3})، لذلك نذكّرك قبلها.',
  Sundays: 'أيام الأحد',
  Mondays: 'أيام الاثنين',
  Tuesdays: 'أيام الثلاثاء',
  Wednesdays: 'أيام الأربعاء',
  Thursdays: 'أيام الخميس',
  Fridays: 'أيام الجمعة',
  Saturdays: 'أيام السبت',
  'You usually start around {value1}, inside your quiet hours, so this uses your fixed time ({value2}).':
    'تبدأ عادةً نحو الساعة {value1}، وهي ضمن ساعات الهدوء، لذلك نذكّرك في موعدك الثابت ({value2}).',
  'Reminder time {value1}. After 4 workouts it learns your usual time.':
    'موعد التذكير {value1}. بعد ٤ تمارين نتعلم موعدك المعتاد.',
  'The reminder time you chose ({value1}).': 'موعد التذكير الذي اخترته ({value1}).',
  'The Ramadan training time you chose ({value1}).': 'موعد تمرين رمضان الذي اخترته ({value1}).',
  '{value1} of {value2} cardio minutes so far. A {value3}-minute brisk walk today or tomorrow gets you closer.':
    'دقائق الكارديو حتى الآن: {value1} من {value2}. المشي السريع اليوم أو غدًا ({value3} د) يقرّبك من هدفك.',
  '{value1} training days in a row. Rest or an easy walk tomorrow lets the work pay off.':
    'أيام التمرين على التوالي: {value1}. الراحة أو المشي الخفيف غدًا يمنح عضلاتك وقتًا للبناء.',
  'You trained {value1} of the last 7 days. Rest or an easy walk tomorrow lets the work pay off.':
    'أيام التمرين في آخر ٧ أيام: {value1}. الراحة أو المشي الخفيف غدًا يمنح عضلاتك وقتًا للبناء.',
  'Short on sleep': 'نومك قليل',
  "{value1} short nights in a row. Today's plan keeps more in reserve; if you feel drained, a lighter day or rest is fine.":
    'ليالي النوم القليل على التوالي: {value1}. خطة اليوم تُبقي احتياطًا أكبر؛ وإن كنت مرهقًا فلا بأس بيوم خفيف أو راحة.',
  'Very sore today': 'عضلاتك مؤلمة جدًا اليوم',
  "The last {value1} of these weren't opened, so they're paused for {value2} days.":
    'لم تُفتح آخر التنبيهات من هذا النوع (وعددها {value1})، لذلك نوقفها مؤقتًا. عدد الأيام: {value2}.',
  '{value1} is usually free at {value2}, when you train. Send an invite?':
    '{value1} متاح عادةً الساعة {value2}، في موعد تمرينك. هل ترسل دعوة؟',
  '{value1} and {value2} are usually free at {value3}, when you train. Send them an invite?':
    '{value1} و{value2} متاحان عادةً الساعة {value3}، في موعد تمرينك. هل ترسل إليهما دعوة؟',
  '{value1} and {value2} and others are usually free at {value3}, when you train. Send them an invite?':
    '{value1} و{value2} وغيرهما متاحون عادةً الساعة {value3}، في موعد تمرينك. هل ترسل إليهم دعوة؟',
  'About {value1} g short on protein on {value2} of the last 3 days. Easy wins: eggs, tuna, ful, yogurt or chicken.':
    'ينقصك نحو {value1} جم من البروتين في {value2} من آخر ٣ أيام. خيارات سهلة: البيض أو التونة أو الفول أو الزبادي أو الدجاج.',
  'Your left side is about {value1}% weaker. Start each set with it and match its reps on the other side.':
    'جانبك الأيسر أضعف بنحو {value1}٪. ابدأ كل مجموعة به، وأدِّ بالجانب الآخر عدد التكرارات نفسه.',
  'Your right side is about {value1}% weaker. Start each set with it and match its reps on the other side.':
    'جانبك الأيمن أضعف بنحو {value1}٪. ابدأ كل مجموعة به، وأدِّ بالجانب الآخر عدد التكرارات نفسه.',
  'Idea for this week: {value1}.': 'فكرة لهذا الأسبوع: {value1}.',
  '{value1} looks low': '{value1}: أقل من حاجتك',
  'Vitamin D': 'فيتامين د',
  Iron: 'الحديد',
  Calcium: 'الكالسيوم',
  Zinc: 'الزنك',
  Fibre: 'الألياف',
  'Milk, yogurt, cheese, sardines with bones, molokhia or rocket.':
    'حليب وزبادي وجبن وسردين بعظمه وملوخية أو جرجير.',
  'Ful, lentils, vegetables and fruit daily, and baladi or wholewheat bread instead of white.':
    'فول وعدس وخضراوات وفاكهة كل يوم، وخبز بلدي أو من القمح الكامل بدلًا من الأبيض.',
  'Rest is part of the plan; coming back after it is the commitment.':
    'الراحة جزء من الخطة؛ والعودة بعدها هي الالتزام.',
  'Lighter-week check: {value1} hard weeks plus your lift trends and check-ins. Once per block.':
    'مراجعة أسبوع التخفيف: الأسابيع الشديدة ({value1}) مع اتجاه رفعاتك وتسجيلاتك. مرة واحدة في كل مرحلة.',
  'Lighter-week check: 1 hard week plus your lift trends and check-ins. Once per block.':
    'مراجعة أسبوع التخفيف: أسبوع شديد واحد مع اتجاه رفعاتك وتسجيلاتك. مرة واحدة في كل مرحلة.',
  "It doesn't have to be your best workout. It just has to happen. {value1} consistent weeks in a row, keep it going!":
    'ليس من الضروري أن يكون أفضل تمرين لك. المهم أن يحدث. أسابيع التزامك على التوالي: {value1}. واصل!',
  'Every set you log teaches your plan a little more about you. {value1} consistent weeks in a row, keep it going!':
    'كل مجموعة تسجّلها تعرّف خطتك بك أكثر. أسابيع التزامك على التوالي: {value1}. واصل!',
  'Strength is built on ordinary days, not perfect ones. {value1} consistent weeks in a row, keep it going!':
    'تُبنى القوة في الأيام العادية، لا في الأيام المثالية. أسابيع التزامك على التوالي: {value1}. واصل!',
  'Twenty minutes today beats an hour that never happens. {value1} consistent weeks in a row, keep it going!':
    'عشرون دقيقة اليوم خير من ساعة لا تأتي. أسابيع التزامك على التوالي: {value1}. واصل!',
  'Rest is part of the plan; coming back after it is the commitment. {value1} consistent weeks in a row, keep it going!':
    'الراحة جزء من الخطة؛ والعودة بعدها هي الالتزام. أسابيع التزامك على التوالي: {value1}. واصل!',
  'Own the movement first; the weight will follow. {value1} consistent weeks in a row, keep it going!':
    'أتقن الحركة أولًا؛ والوزن سيتبع. أسابيع التزامك على التوالي: {value1}. واصل!',
  "You're competing with last month's you, no one else. {value1} consistent weeks in a row, keep it going!":
    'أنت تنافس نفسك في الشهر الماضي، لا أحدًا غيرك. أسابيع التزامك على التوالي: {value1}. واصل!',
  'One more rep, two more kilos or a cleaner set: it all counts. {value1} consistent weeks in a row, keep it going!':
    'تكرار إضافي، أو كيلوان آخران، أو مجموعة أنظف: كله محسوب. أسابيع التزامك على التوالي: {value1}. واصل!',
  'About {value1}% of your daily need over {value2} logged days (foods with known values). Try: {value3}':
    'نحو {value1}٪ من حاجتك اليومية (أيام مسجّلة: {value2}، من الأطعمة المعروفة القيم). جرّب: {value3}',
  'About {value1}% of your daily need over {value2} logged days (foods with known values). {value3} also looked low. Try: {value4}':
    'نحو {value1}٪ من حاجتك اليومية (أيام مسجّلة: {value2}، من الأطعمة المعروفة القيم). وأقل من حاجتك أيضًا: {value3}. جرّب: {value4}',
  'About {value1}% of your daily need over {value2} logged days (foods with known values). {value3} and {value4} also looked low. Try: {value5}':
    'نحو {value1}٪ من حاجتك اليومية (أيام مسجّلة: {value2}، من الأطعمة المعروفة القيم). وأقل من حاجتك أيضًا: {value3} و{value4}. جرّب: {value5}',
  'About {value1}% of your daily need over {value2} logged days (foods with known values). {value3} and {value4} and {value5} also looked low. Try: {value6}':
    'نحو {value1}٪ من حاجتك اليومية (أيام مسجّلة: {value2}، من الأطعمة المعروفة القيم). وأقل من حاجتك أيضًا: {value3} و{value4} و{value5}. جرّب: {value6}',
  'About {value1}% of your daily need over {value2} logged days (foods with known values). {value3} and {value4} and {value5} and {value6} also looked low. Try: {value7}':
    'نحو {value1}٪ من حاجتك اليومية (أيام مسجّلة: {value2}، من الأطعمة المعروفة القيم). وأقل من حاجتك أيضًا: {value3} و{value4} و{value5} و{value6}. جرّب: {value7}',
  'Your plan includes a rest day. Open the app and check in before your next workout.':
    'تتضمن خطتك يوم راحة. افتح التطبيق وسجّل حالتك قبل تمرينك القادم.',
  "It's been a while since your last logged workout. If you're ready, open the app for a gradual return, or check in if you need rest.":
    'مضى وقت منذ آخر تمرين مسجّل. إن كنت مستعدًا فافتح التطبيق لعودة تدريجية، أو سجّل حالتك إن كنت بحاجة إلى الراحة.',
  'Time for water': 'حان وقت الماء',
  'Between iftar and suhoor, spread your water: a glass an hour beats a litre at once.':
    'بين الإفطار والسحور وزّع الماء: كوب كل ساعة أفضل من لتر دفعة واحدة.',
  'The water reminder you turned on, after iftar in Ramadan.':
    'تذكير الماء الذي فعّلته، بعد الإفطار في رمضان.',
  'The water reminder you turned on, 90 minutes before your workout.':
    'تذكير الماء الذي فعّلته، قبل تمرينك بتسعين دقيقة.',
  'A glass of water now. Hot days and cardio need more.':
    'كوب ماء الآن. الأيام الحارة والكارديو تحتاج إلى المزيد.',
  'What did you eat today?': 'ماذا أكلت اليوم؟',
  'Log your meals in a minute or snap a photo. Protein makes a difference.':
    'سجّل وجباتك في دقيقة أو التقط صورة. البروتين يُحدث فرقًا.',
  'The weekly summary you turned on, every Friday.': 'الملخص الأسبوعي الذي فعّلته، كل جمعة.',
  '10–15 minutes of sun on your arms, sardines or salmon, eggs and fortified milk. If it stays low, a simple blood test with a doctor can tell.':
    '١٠–١٥ دقيقة من الشمس على ذراعيك، وسردين أو سلمون، وبيض وحليب مدعّم. وإن ظل منخفضًا فتحليل دم بسيط لدى طبيب يوضح الأمر.',
  'Liver, red meat, lentils and ful with lemon or orange (helps absorption); have tea an hour after meals.':
    'كبد ولحم أحمر وعدس وفول مع الليمون أو البرتقال (يساعد على الامتصاص)؛ وأجّل الشاي ساعة بعد الوجبات.',
  'Red meat, liver, chicken, lentils, chickpeas and pumpkin seeds.':
    'لحم أحمر وكبد ودجاج وعدس وحمص وبذور اليقطين.',
  'Protein has been a bit low': 'البروتين منخفض قليلًا',
  'A licensed image for this exercise is not available yet.': 'لا تتوفر بعد صورة مرخّصة لهذا التمرين.',
  'The demonstration could not play. The still and written steps are available.':
    'تعذر تشغيل العرض. الصورة والخطوات المكتوبة متاحة.',
  'Similar variation shown; the equipment may differ.': 'تظهر نسخة مشابهة؛ وقد تختلف الأجهزة.',
  'Start and end positions are shown. Follow the written steps below.':
    'تظهر وضعيتا البداية والنهاية. اتبع الخطوات المكتوبة أدناه.',
  "You're offline. The video plays once you're back online; the still and steps are here now.":
    'أنت غير متصل بالإنترنت. يعمل الفيديو عند عودة الاتصال؛ والصورة والخطوات متاحة الآن.',
  'The video is still downloading… The still and steps are here meanwhile.':
    'ما زال الفيديو قيد التنزيل… الصورة والخطوات متاحة حتى يكتمل.',
  "The video didn't download. Tap Try again; the still and steps are here.":
    'لم يُنزَّل الفيديو. اضغط «حاول مجددًا»؛ والصورة والخطوات متاحة.',
  'Data Saver is on: videos load only when you tap them.':
    'موفّر البيانات مفعّل: لا تُحمَّل الفيديوهات إلا عند الضغط عليها.',
  'On mobile data, videos load when you tap them. You can change this in Settings.':
    'على بيانات الهاتف تُحمَّل الفيديوهات عند الضغط عليها. يمكنك تغيير ذلك من الإعدادات.',
  "This week's videos are on your phone ✓": 'فيديوهات هذا الأسبوع على هاتفك ✓',
  'So they play at the gym even with no internet.': 'لتعمل في النادي حتى دون إنترنت.',
  'Waiting for Wi-Fi… or turn on “Use mobile data”.': 'بانتظار الواي فاي… أو فعّل «استخدام بيانات الهاتف».',
  'Download stopped. What arrived is kept.': 'توقف التنزيل. ما وصل محفوظ.',
  'Use mobile data': 'استخدام بيانات الهاتف',
  'Android Data Saver is on.': 'موفّر البيانات في أندرويد مفعّل.',
  'Off: waits for Wi-Fi.': 'متوقف: ينتظر الواي فاي.',
  'Your phone is low on free space.': 'المساحة الخالية على هاتفك قليلة.',
  "Download when I'm on Wi-Fi": 'نزّلها عندما أكون على الواي فاي',
  'Workout in progress • Return': 'تمرينك جارٍ • ارجع إليه',
  Next: 'التالي',
  'No data': 'لا توجد بيانات',
  "Today's workout": 'تمرين اليوم',
  'Done for today': 'انتهى تمرين اليوم',
  "Let's go": 'هيا بنا',
  Later: 'لاحقًا',
  Continue: 'متابعة',
  "Hi, I'm Coach Kivo.": 'مرحبًا، أنا المدرب كيفو.',
  'Here when you need me': 'هنا عندما تحتاج إليّ',
  "Take your time, I'm here": 'خذ وقتك، أنا هنا',
  'Great work! A step forward': 'أحسنت! خطوة إلى الأمام',
  "Beast mode! Today's workout is done.": 'رائع أيها البطل! انتهى تمرين اليوم.',
  "It's late… sleep builds muscle too.": 'تأخر الوقت… النوم يبني العضل أيضًا.',
  'Want to change something in your training? Tell me.': 'هل تريد تغيير شيء في تمرينك؟ أخبرني.',
  "Let's keep going! I'm with you to the last set.": 'لنواصل! أنا معك حتى آخر مجموعة.',
  'has a suggestion for you': 'لديه اقتراح لك',
  'Consistent weeks in a row 🔥': 'أسابيع التزام متتالية 🔥',
  'This week so far': 'هذا الأسبوع حتى الآن',
  'Why this weight?': 'لماذا هذا الوزن؟',
  'Why {value1} kg?': 'لماذا {value1} كجم؟',
  'Where does it come from?': 'من أين جاء هذا الوزن؟',
  'This weight is a suggestion, not an order.': 'هذا الوزن اقتراح وليس أمرًا.',
  "today's source": 'مصدر اليوم',
  'Estimated from the {value1} you entered': 'تقدير من {value1} الذي أدخلته',
  'From your level and bodyweight. Start light and adjust after the first set':
    'من مستواك ووزنك. ابدأ بوزن خفيف وعدّله بعد أول مجموعة',
  'Last time you did {value1} × {value2}.': 'أديت في المرة السابقة {value1} × {value2}.',
  'From your latest sets of this exercise.': 'من آخر مجموعاتك في هذا التمرين.',
  "A little lighter because it's been a while.": 'خففناه قليلًا لأنك لم تؤدّه منذ مدة.',
  'Aim to stop with {value1} in reserve.': 'الهدف أن تُبقي {value1} في الاحتياط.',
  'Rounded to the nearest {value1} kg.': 'وقرّبناه إلى أقرب {value1} كجم.',
  'Estimated: an expected max of {value1} kg, at a fixed ratio and a bit lighter for safety.':
    'قدّرناه: أقصى وزن متوقع {value1} كجم، بنسبة ثابتة وأخف قليلًا للأمان.',
  'Estimated from {value1}: an expected max of {value2} kg, at a fixed ratio and a bit lighter for safety.':
    'قدّرناه من {value1}: أقصى وزن متوقع {value2} كجم، بنسبة ثابتة وأخف قليلًا للأمان.',
  'Estimated from the weight you entered: an expected max of {value1} kg, at a fixed ratio and a bit lighter for safety.':
    'قدّرناه من الوزن الذي أدخلته: أقصى وزن متوقع {value1} كجم، بنسبة ثابتة وأخف قليلًا للأمان.',
  'Estimated from {value1} you entered: an expected max of {value2} kg, at a fixed ratio and a bit lighter for safety.':
    'قدّرناه من {value1} الذي أدخلته: أقصى وزن متوقع {value2} كجم، بنسبة ثابتة وأخف قليلًا للأمان.',
  'From the weight you entered at setup for this exercise.': 'من الوزن الذي أدخلته لهذا التمرين في الإعداد.',
  'No history for this exercise yet, so we start light from your level. Your first set calibrates it.':
    'لا سجل لهذا التمرين بعد، لذلك بدأنا بوزن خفيف من مستواك. وأول مجموعة تضبطه.',
  'No history for this exercise yet, so we start light from your level and bodyweight ({value1} kg). Your first set calibrates it.':
    'لا سجل لهذا التمرين بعد، لذلك بدأنا بوزن خفيف من مستواك ووزنك ({value1} كجم). وأول مجموعة تضبطه.',
  'Where do gems come from?': 'من أين تأتي الجواهر؟',
  'What is this level?': 'ما هذا المستوى؟',
  'How is the streak counted?': 'كيف تُحسب سلسلة الالتزام؟',
  'How are badges earned?': 'كيف تُكتسب الأوسمة؟',
  'How is the strength rank worked out?': 'كيف تُحسب رتبة القوة؟',
  'What do the colours mean?': 'ما معنى الألوان؟',
  'Why this workout today?': 'لماذا هذا التمرين اليوم؟',
  'Why this rest?': 'لماذا هذه الراحة؟',
  'Two exercises back to back?': 'تمرينان متتاليان؟',
  'Choose a style': 'اختر أسلوبًا',
  'Why mark equipment?': 'لماذا أحدد الأجهزة؟',
  'What does this food letter mean?': 'ما معنى حرف الطعام هذا؟',
  'What are macros?': 'ما العناصر الكبرى؟',
  'How was the calorie goal set?': 'كيف حُدد هدف السعرات؟',
  "Why can't I find some foods?": 'لماذا لا أجد بعض الأطعمة؟',
  'What is sent to AI?': 'ما الذي يُرسل إلى الذكاء الاصطناعي؟',
  'What do friends see?': 'ماذا يرى الأصدقاء؟',
  'Gym friends': 'أصدقاء النادي',
  'Consistency, not strength': 'الالتزام، لا القوة',
  'Consistent weeks in a row': 'أسابيع التزام متتالية',
  'An estimate, not a medical test': 'تقدير، وليس فحصًا طبيًا',
  'Ask Kivo more': 'اسأل كيفو المزيد',
  'Learn more': 'اعرف المزيد',
  'Why?': 'لماذا؟',
  Today: 'اليوم',
  'Find a food': 'ابحث عن طعام',
  'What to cook?': 'ماذا أطبخ؟',
  'Eating out': 'الأكل خارج المنزل',
  Friends: 'الأصدقاء',
  'Form check': 'مراجعة الأداء',
  'My details': 'بياناتي',
  'Import your history': 'استورد سجلك',
  'New challenge': 'تحدٍّ جديد',
  "Save today's workout as a routine": 'احفظ تمرين اليوم كروتين',
  'Share my code': 'شارك رمزي',
  'Same as yesterday': 'مثل الأمس',
  'No supplements yet': 'لا مكملات بعد',
  'Measuring portions': 'قياس الكميات',
  'Recommendations for you': 'اقتراحات لك',
  'Say what you ate': 'قل ماذا أكلت',
  'What can I cook?': 'ماذا أطبخ؟',
  'Help improve Velmo': 'ساعد في تحسين فيلمو',
  'Also today': 'اليوم أيضًا',
  'Why this exercise?': 'لماذا هذا التمرين؟',
  'Your schedule and logged work favor rest or light activity today.':
    'جدولك وما سجّلته من تمارين يرجّحان الراحة أو نشاطًا خفيفًا اليوم.',
  'Pause training recommendations': 'إيقاف توصيات التمرين مؤقتًا',
  'Confirm equipment or adjust your time to calculate another plan.':
    'أكّد الأجهزة أو عدّل وقتك لحساب خطة أخرى.',
  'The plan needs different time or equipment': 'تحتاج الخطة إلى وقت أو أجهزة مختلفة',
  'Somewhat tired': 'متعب قليلًا',
  'An estimate from your recent training and how you feel, not a medical test. Pain is not soreness.':
    'تقدير من تمارينك الأخيرة وشعورك، وليس فحصًا طبيًا. الألم غير إجهاد العضلات.',
  'Cardio min': 'دقائق الكارديو',
  'NEXT WORKOUT': 'التمرين القادم',
  'Preview only. Readiness and equipment are rechecked on the day.':
    'معاينة فقط. تُراجع الجاهزية والأجهزة في يومها.',
  'IN PROGRESS': 'جارٍ الآن',
  'Great work. Recover and refuel.': 'أحسنت. استرح وتغذَّ جيدًا.',
  'Muscles adapt during recovery, not only during training.':
    'تتكيف العضلات أثناء الراحة، لا أثناء التمرين وحده.',
  'Why rest?': 'لماذا الراحة؟',
  "Feel like moving? Pick something light; it counts toward this week's quest.":
    'هل ترغب في الحركة؟ اختر شيئًا خفيفًا؛ فهو يُحسب في مهمة هذا الأسبوع.',
  'I want to lift anyway': 'أريد رفع الأثقال مع ذلك',
  "No workout fits this time and kit. Change one and we'll build one.":
    'لا يوجد تمرين يناسب هذا الوقت وهذه الأدوات. غيّر أحدهما ونُعدّ لك تمرينًا.',
  TODAY: 'اليوم',
  'The first set of each exercise calibrates the weight, so start light.':
    'أول مجموعة من كل تمرين تعاير الوزن، فابدأ خفيفًا.',
  'Why this?': 'لماذا هذا؟',
  'See exercises': 'عرض التمارين',
  'Why rest today?': 'لماذا الراحة اليوم؟',
  'makes loads and calories more accurate': 'يجعل الأوزان والسعرات أدق',
  'Ready today?': 'هل أنت جاهز اليوم؟',
  'There is not enough information to estimate recovery yet. Log your training and how you feel.':
    'لا توجد معلومات كافية لتقدير الاستشفاء بعد. سجّل تمرينك وشعورك.',
  'How do you feel today?': 'كيف تشعر اليوم؟',
  'Why ask?': 'لماذا نسأل؟',
  'Estimated from your log and feedback, not a medical measurement.':
    'تقدير من سجلك وملاحظاتك، وليس قياسًا طبيًا.',
  'Dashed days are planned • rest days never break your streak':
    'الأيام المتقطعة الإطار مخططة • أيام الراحة لا تكسر سلسلتك أبدًا',
  'Food today': 'طعام اليوم',
  'kcal left': 'سعرة متبقية',
  'none yet': 'لا شيء بعد',
  'Free now': 'متاح الآن',
  'Shares hours': 'يشارك أوقاته',
  'free now': 'متاح الآن',
  'Add friend': 'أضف صديقًا',
  'Add a friend': 'أضف صديقًا',
  'Add a friend by their @username': 'أضف صديقًا باسم المستخدم @username',
  "Add a friend by their @username and see who's free to train.":
    'أضف صديقًا باسم المستخدم @username واعرف من المتاح للتمرين.',
  'Log your weight to track the trend': 'سجّل وزنك لمتابعة الاتجاه',
  'Everything by name': 'كل شيء بالاسم',
  'Find a tool': 'ابحث عن أداة',
  'No tool by that name. Try another word or ask Kivo.':
    'لا توجد أداة بهذا الاسم. جرّب كلمة أخرى أو اسأل كيفو.',
  'Every screen in the app is here by name, even when it lives inside another tab.':
    'كل شاشة في التطبيق موجودة هنا بالاسم، حتى إن كانت داخل تبويب آخر.',
  'Your Ramadan schedule': 'جدول رمضان الخاص بك',
  'Your local times, not calculated prayer times. Your food and water targets stay as you set them.':
    'أوقاتك المحلية، لا مواقيت صلاة محسوبة. تبقى أهداف الطعام والماء كما حددتها.',
  'Where do extras count?': 'أين تُحتسب الإضافات؟',
  "Light drills for the day's muscles and joints": 'حركات خفيفة لعضلات اليوم ومفاصله',
  'In the workout (after lifting)': 'داخل التمرين (بعد الأثقال)',
  'On its own, on rest days': 'منفردة، في أيام الراحة',
  'How many sessions': 'كم جلسة',
  'How many days': 'كم يومًا',
  'In the workout (at the end)': 'داخل التمرين (في نهايته)',
  'For the muscles you just trained': 'للعضلات التي مرّنتها للتو',
  'Cardio minutes (WHO guideline: 150)': 'دقائق الكارديو (توصية منظمة الصحة العالمية: ١٥٠)',
  'Stretch before or after training?': 'الإطالة قبل التمرين أم بعده؟',
  'Cardio minutes': 'دقائق الكارديو',
  'Not today': 'ليس اليوم',
  'Turn these off (you can turn them back on in Program)': 'إيقاف هذه الرسائل (يمكنك إعادتها من البرنامج)',
  'Light sets before the first heavy lift per muscle · inside lifting time':
    'مجموعات خفيفة قبل أول رفعة ثقيلة لكل عضلة · من وقت الأثقال',
  'Functional training': 'تدريب وظيفي',
  'Intervals when it suits, otherwise steady': 'فترات متقطعة عندما تناسب، وإلا فبإيقاع ثابت',
  'Steady (you can talk while doing it)': 'إيقاع ثابت (يمكنك التحدث أثناءه)',
  'no cardio-only days': 'لا أيام كارديو منفردة',
  'On its own: none': 'منفردة: لا شيء',
  'What goes with your lifting?': 'ماذا يرافق رفع الأثقال؟',
  'All extras are off. Turn any one on below, or start cardio, a circuit or stretching whenever you want.':
    'كل الإضافات متوقفة. شغّل ما تريد من الأسفل، أو ابدأ كارديو أو دائرة أو إطالة في أي وقت.',
  'Your workout time ({value1} min) is lifting only. Extras inside the workout add about {value2} min, so about {value3} min at the gym.':
    'وقت التمرين ({value1} د) للأثقال فقط. الإضافات داخل التمرين تزيد نحو {value2} د، أي نحو {value3} د في النادي.',
  'No warm-up sets. You can still add one yourself from the exercise menu during the workout.':
    'لا مجموعات إحماء. وإن احتجت واحدة فأضفها من قائمة التمرين أثناء التدريب.',
  'Light, low-rep sets before heavy lifts, only on the first exercise for each muscle. A lift whose muscles are already warm starts straight away. Add or remove sets during the workout.':
    'مجموعات خفيفة بتكرارات قليلة قبل الرفعات الثقيلة، في أول تمرين لكل عضلة فقط. وإن كانت العضلات دافئة تبدأ الرفعة مباشرة. ويمكنك إضافة مجموعات أو إزالتها أثناء التمرين.',
  'Fixed: {value1} per lift that works a muscle for the first time (from your training formula).':
    'ثابت: {value1} لكل تمرين يشغّل عضلة لأول مرة (من معادلة التمرين).',
  'A short circuit: swings or step-ups, a loaded carry and core stability work. It counts toward your muscle training volume.':
    'دائرة قصيرة: مرجحات أو صعود درجة، ومشي بوزن، وثبات للجذع. وتُحتسب في حجم تمرينك.',
  '2–3 rounds at moderate effort (keep 3 reps in reserve). Picked for your equipment and level: no jumping at 60+, and nothing that strains the belly in Care mode.':
    'جولتان أو ثلاث بمجهود متوسط، مع ٣ تكرارات احتياطية. الحركات تناسب أجهزتك ومستواك: لا قفز من سن ٦٠، ولا ضغط على البطن في وضع العناية.',
  'A pace you can talk at. Easiest on recovery.': 'إيقاع يمكنك الكلام أثناءه، وهو الأخف على الاستشفاء.',
  '1 min hard, 1.5–2 min easy. Never the day before leg day.':
    'دقيقة سريعة، ثم دقيقة ونصف إلى دقيقتين بهدوء. ولا تأتي أبدًا في اليوم السابق لتمرين الساقين.',
  'For flexibility and to keep from stiffening up. If something hurts, Care mode is the better fit.':
    'للمرونة ولتجنب تيبّس الجسم. وإن كان شيء يؤلمك فوضع العناية أنسب.',
  'Before lifting: a 5–10 min dynamic warm-up (leg swings, arm circles, moves like the lift), then light ramp-up sets.':
    'قبل الأثقال: ٥–١٠ دقائق إحماء متحرك (مرجحة الساق، ودوائر الذراع، وحركات تشبه التمرين)، ثم مجموعات إحماء خفيفة.',
  'Long static holds (over a minute per muscle) right before lifting can slightly reduce strength. For a tight spot, 20–30 seconds is fine.':
    'إطالة العضلة أكثر من دقيقة قبل الأثقال مباشرة قد تقلل قوتها قليلًا. وإن شعرت بشدّ في موضع فتكفي ٢٠–٣٠ ثانية.',
  'After training or on another day: static holds of 20–30 seconds, 2–3 times per muscle, at least 2–3 days a week for flexibility.':
    'بعد التمرين أو في يوم آخر: إطالة ثابتة ٢٠–٣٠ ثانية، مرتين أو ثلاثًا لكل عضلة. وللمرونة، يومان أو ثلاثة في الأسبوع على الأقل.',
  "Stretching doesn't prevent next-day muscle soreness, but it improves flexibility and helps you wind down.":
    'الإطالة لا تمنع ألم العضلات في اليوم التالي، لكنها تزيد مرونتك وتهدّئك.',
  'We recommend a 5-min dynamic warm-up before lifting and a 5-min static stretch after it for the muscles you trained.':
    'ننصحك بـ٥ دقائق من الإحماء المتحرك قبل الأثقال، و٥ دقائق من الإطالة الثابتة بعدها للعضلات التي درّبتها.',
  'Gentle nudges (at most once a day)': 'تشجيع خفيف (مرة في اليوم على الأكثر)',
  'Cardio and mobility count toward streaks and gems, just like lifting.':
    'الكارديو والمرونة يُحتسبان في الالتزام والجواهر مثل رفع الأثقال.',
  "It moves you toward this week's cardio target and helps recovery.":
    'يقرّبك من هدف الكارديو لهذا الأسبوع ويساعد على الاستشفاء.',
  'Rest day? Easy movement for hips, back and shoulders.': 'يوم راحة؟ حركة خفيفة للحوض والظهر والكتفين.',
  'Intervals became steady cardio on a day before leg day, so your legs stay fresh.':
    'تحولت الفترات إلى كارديو هادئ في اليوم السابق لتمرين الساقين، لتبقى ساقاك مرتاحتين.',
  'Two hard interval days a week is enough (one for beginners and 60+); the rest are steady cardio.':
    'يكفي يومان من الفترات الشديدة في الأسبوع (يوم واحد للمبتدئين ومن بلغوا الستين)، والباقي كارديو هادئ.',
  'Just lifting, no extras': 'أثقال فقط، دون إضافات',
  'Other equipment': 'أدوات أخرى',
  Carry: 'حمل ومشي',
  'Weight = bar + all plates': 'الوزن = البار مع كل الأقراص',
  'bar total': 'إجمالي البار',
  'Weight = plates on one side': 'الوزن = أقراص جانب واحد',
  'per side': 'لكل جانب',
  'Added weight only': 'الوزن المضاف فقط',
  'From the weight you entered': 'من الوزن الذي أدخلته',
  'Weight = assistance (more = easier)': 'الوزن = المساعدة (الأكثر أسهل)',
  'Band, not kilograms': 'شريط مطاطي، لا كيلوغرامات',
  'The last set was a bit heavy, so the weight comes down a notch.':
    'كانت المجموعة الأخيرة ثقيلة قليلًا، لذلك ينخفض الوزن درجة.',
  ', done': '، تم',
  'Saved on your device.': 'حُفظت على جهازك.',
  'Saved on your device. Rest started.': 'حُفظت على جهازك. بدأت الراحة.',
  'Unfinished sets': 'مجموعات غير مكتملة',
  'Only performed sets count. Planned sets add no training exposure.':
    'تُحتسب المجموعات المؤدّاة فقط. المجموعات المخططة لا تضيف مجهودًا.',
  "Sets you didn't log won't count. You'll see your summary now.":
    'المجموعات التي لم تسجّلها لن تُحتسب. سترى ملخصك الآن.',
  'No sets logged': 'لا مجموعات مسجّلة',
  'Closing now records no training. End this workout?': 'الإغلاق الآن لا يسجّل أي تمرين. هل تنهي هذا التمرين؟',
  'No active workout': 'لا يوجد تمرين جارٍ',
  "Start today's workout from Home or see your next one.":
    'ابدأ تمرين اليوم من الرئيسية أو اطّلع على تمرينك القادم.',
  'View your next workout': 'عرض تمرينك القادم',
  "Couldn't end the workout. Please retry.": 'تعذر إنهاء التمرين. حاول مجددًا.',
  'Copy previous': 'انسخ السابق',
  'No previous': 'لا يوجد سابق',
  'Reps in reserve (optional)': 'التكرارات المتبقية (اختياري)',
  'not set': 'غير محدد',
  'or tap ✓ again to log it as is': 'أو اضغط ✓ مجددًا لتسجيلها كما هي',
  'Check this set’s values.': 'راجع قيم هذه المجموعة.',
  'Set not saved. Try again; your numbers are still here.':
    'لم تُحفظ المجموعة. حاول مجددًا؛ ما زالت أرقامك هنا.',
  'Reps left in the tank': 'التكرارات المتبقية في طاقتك',
  '6+ reps': '٦ تكرارات أو أكثر',
  'Done earlier in this workout': 'أُدّي سابقًا في هذا التمرين',
  'Ten seconds': 'عشر ثوانٍ',
  'Opens the number pad': 'يفتح لوحة الأرقام',
  'Busy or broken today': 'مشغول أو معطل اليوم',
  'Not at my gym': 'غير موجود في النادي',
  'It hurts': 'يؤلمني',
  "Don't like it": 'لا يعجبني',
  'Just right': 'مناسب تمامًا',
  Uncomfortable: 'غير مريح',
  "Didn't catch that. Try “10 reps at 30 kilos” or “same as last time”.":
    'لم أفهم ذلك. جرّب «١٠ تكرارات ٣٠ كيلو» أو «مثل المرة الماضية».',
  'Say how many reps.': 'قل عدد التكرارات.',
  'Say it again to log it as is.': 'قلها مجددًا لتسجيلها كما هي.',
  'That exercise is already in this workout.': 'هذه الحركة موجودة بالفعل في هذا التمرين.',
  "Start with a light weight. Log your reps and how many were left in the tank, and we'll set the rest.":
    'ابدأ بوزن خفيف. سجّل تكراراتك وكم بقي في طاقتك، وسنضبط بقية المجموعات.',
  'How was it?': 'كيف كان؟',
  'All sets saved • Show': 'حُفظت كل المجموعات • عرض',
  ' · each side': ' · لكل جانب',
  'How to log': 'كيف تسجّل',
  'Warm-up done': 'تم الإحماء',
  'LAST TIME': 'المرة الماضية',
  REPS: 'التكرارات',
  RIR: 'التكرارات المتبقية RIR',
  'Replace exercise': 'استبدل التمرين',
  'Machine missing or busy': 'الجهاز غير موجود أو مشغول',
  'Add a set': 'أضف مجموعة',
  'Drop set': 'مجموعة متناقصة',
  'How to log the weight': 'كيف تسجّل الوزن',
  'System keyboard': 'لوحة مفاتيح الهاتف',
  'It hurts • exclude it': 'يؤلمني • استبعده',
  'Remove from this workout (you can undo)': 'أزله من هذا التمرين (يمكنك التراجع)',
  'Complete a working set before a drop set.': 'أكمل مجموعة أساسية قبل المجموعة المتناقصة.',
  'Stop this movement. It is excluded from future plans. Seek professional guidance for persistent pain.':
    'أوقف هذه الحركة. استُبعدت من الخطط القادمة. استشر مختصًا إن استمر الألم.',
  'Why swap? We rank the options for your reason.': 'لماذا التبديل؟ نرتب الخيارات حسب سببك.',
  "Don't suggest it again": 'لا تقترحه مجددًا',
  'We pick a different movement for the same muscle. If pain persists, stop and see a professional.':
    'نختار حركة مختلفة للعضلة نفسها. إن استمر الألم فتوقف وراجع مختصًا.',
  'Or pick one — each shows the weight and reps suggested for you:':
    'أو اختر واحدًا؛ يظهر مع كل خيار الوزن والتكرارات المقترحة لك:',
  'Doesn’t fit the remaining time': 'لا يناسب الوقت المتبقي',
  'No suitable alternatives with your available equipment.': 'لا توجد بدائل مناسبة بالأجهزة المتاحة لديك.',
  'Update gym equipment': 'حدّث أجهزة النادي',

  // Places, their kit and its weights.
  'Bar weight unknown — set it first for an exact answer.':
    'وزن البار غير معروف. اكتبه أولًا ليكون الحساب دقيقًا.',
  "Your gym's {name} weight": 'وزن {name} في ناديك',
  'The bar counts toward the total you log, so it matters.': 'يُحسب البار من الوزن الذي تسجّله، لذلك يهم وزنه.',
  "That's lighter than the empty bar.": 'هذا أخف من البار وهو فارغ.',
  'Empty bar — no plates.': 'البار فارغ دون أقراص.',
  "Can't match exactly with standard plates; {remainder} {unit} short.":
    'أقرب وزن بالأقراص العادية أقل بمقدار {remainder} {unit}.',
  'You have change plates, so bars go up {bar} instead of {free}. Dumbbells {dumbbell}, cables and machines {stack}.':
    'لديك أقراص صغيرة، لذلك يزيد البار {bar} بدل {free}. الدمبل {dumbbell}، والكيبل والأجهزة {stack}.',
  'Bars and plates {bar}, dumbbells {dumbbell}, cables and machines {stack}.':
    'البار والأقراص {bar}، الدمبل {dumbbell}، الكيبل والأجهزة {stack}.',
  'Training here • {kit}': 'تتمرن هنا • {kit}',
  '{kit} • tap to switch': '{kit} • اضغط للانتقال',
  'Each place keeps its own kit, and your workouts are built from it.':
    'لكل مكان أجهزته، وتُبنى تمارينك عليها.',
  'Switch places after finishing this workout.': 'أنهِ هذا التمرين أولًا، ثم غيّر المكان.',
  'A workout is running': 'لديك تمرين جارٍ',
  'Rename or delete': 'غيّر الاسم أو احذف',
  Missing: 'غير موجود',
  'Not sure': 'غير متأكد',
  'Busy today': 'مشغول اليوم',
  'Tap to show all': 'اضغط لعرض الكل',
  'Tap to show only these': 'اضغط لعرض هذه فقط',
  "We ticked the usual kit. Just remove what isn't there.": 'علّمنا الأجهزة المعتادة. أزل فقط ما ليس موجودًا.',
  'Not sure about a machine? Leave it.': 'لست متأكدًا من جهاز؟ اتركه.',
  'It stays out of your workouts until you mark it “Available”.': 'لن يدخل تمارينك حتى تعلّمه «موجود».',
  "We only pick exercises for kit you have. An area that's off counts as missing and leaves the list.":
    'نختار تمارين لأجهزتك فقط. القسم المغلق يُحسب غير موجود ويختفي من القائمة.',
  "When you turn an area on, mark what's there. Pool, CrossFit, powerlifting and strongman tick their basic kit.":
    'عندما تشغّل قسمًا، علّم الموجود فيه. المسبح والكروس فت والباور ليفتنج والسترونج مان نعلّم أساسياتها.',
  'Swim drills only show when the pool is on.': 'تظهر تمارين السباحة فقط إذا كان المسبح مفعّلًا.',
  '“Not sure” stays out of your workouts until you mark it “Available”.':
    'ما عليه «غير متأكد» لن يدخل تمارينك حتى تعلّمه «موجود».',
  '“Busy now” (long-press an item or tap its clock) keeps it out of this workout only and clears after it; an abandoned flag expires after 8 hours.':
    '«مشغول الآن» (اضغط مطولًا على الجهاز أو اضغط على ساعته) يزيله من هذا التمرين فقط. تزول العلامة بعده، أو بعد ٨ ساعات على الأكثر.',
  "What's at {title}?": 'ماذا يوجد في {title}؟',
  "Turn on only the parts this place has. Kit in an area that's off stays out of your workouts.":
    'شغّل فقط الأقسام الموجودة في هذا المكان. أجهزة القسم المغلق لن تدخل تمارينك.',
  'No equipment matches.': 'لا يوجد جهاز بهذا الاسم.',
  'Nothing here.': 'لا شيء هنا.',
  'No equipment here: bodyweight training only. Turn on an area above if you have kit.':
    'لا توجد أجهزة هنا، لذلك ستتمرن بوزن جسمك فقط. إذا كانت لديك أجهزة، فشغّل قسمها من الأعلى.',
  'Busy now • this workout only': 'مشغول الآن • لهذا التمرين فقط',
  '{name}: busy now, this workout only. Tap to clear':
    '{name}: مشغول الآن، لهذا التمرين فقط. اضغط لإزالة العلامة',
  'Bars count toward the total. Not sure? Check the bar or ask staff.':
    'يُحسب البار من الوزن. لا تعرف وزنه؟ انظر إليه أو اسأل في النادي.',
  "“Default” means you haven't set it yet, so we use the usual weight.":
    '«المعتاد» هو وزن البار في أغلب الأماكن، حتى تكتب وزنه لديك.',
  'Load step: 2.5 kg for bars, plates and dumbbells, 5 kg for cables and machines. With change plates, bars go up 1 kg.':
    'مقدار الزيادة: ٢٫٥ كجم للبار والأقراص والدمبل، و٥ كجم للكيبل والأجهزة. بالأقراص الصغيرة يزيد البار ١ كجم فقط.',
  'Set by you': 'كتبته أنت',
  'What kind of place? We tick its usual kit; adjust it after':
    'ما نوع المكان؟ سنعلّم أجهزته المعتادة، وعدّلها لاحقًا',
  'Add place and train there': 'أضف المكان وتمرن فيه',
  'Confirm delete': 'نعم، احذفه',
  'Delete this place': 'احذف هذا المكان',
  'Rename or delete “{title}”': 'غيّر اسم «{title}» أو احذفه',
  'You need at least one place.': 'يلزم مكان واحد على الأقل.',
  "This removes this place's equipment and switches you to another one. Your workout history stays.":
    'ستُحذف أجهزة هذا المكان، وننقلك إلى مكان آخر. سجل تمارينك يبقى كما هو.',

  // The page of an exercise.
  'Exercise not found': 'لم نجد التمرين',
  'Return to the library and try again.': 'عد إلى المكتبة وابحث عنه مجددًا.',
  'Log the seconds you held or moved.': 'سجّل ثواني الثبات أو الحركة.',
  "Log one dumbbell's weight. Two-handed sets are doubled in volume automatically.":
    'سجّل وزن دمبل واحد. وإذا كان بكلتا اليدين يتضاعف الحجم تلقائيًا.',
  'Log the plates on one side only.': 'سجّل أقراص جانب واحد فقط.',
  'Log the total of the bar and plates together.': 'سجّل وزن البار والأقراص معًا.',
  "Log the stack weight on this machine. Different machines aren't comparable.":
    'سجّل الرقم المكتوب على الجهاز. أرقام الأجهزة لا تُقارن ببعضها.',
  'Log only the added weight (belt or vest).': 'سجّل الوزن الإضافي فقط (حزام أو حقيبة).',
  'Log the assistance weight. More assistance means easier.': 'سجّل وزن المساعدة. كلما زاد، سهل التمرين.',
  'Just log your reps.': 'سجّل التكرارات فقط.',
  "Pick the band. Band tension isn't counted as kg.": 'اختر حبل المقاومة. شدّه لا يُحسب بالكيلوغرام.',
  'Log reps, and the load if you know it.': 'سجّل التكرارات، والوزن إن كنت تعرفه.',
  "Warm-ups don't count toward records • RIR = reps left in the tank. If something hurts, flag it and stop.":
    'الإحماء لا يُحسب في أرقامك • الاحتياطي (RIR) = التكرارات المتبقية لديك. إذا آلمك شيء، فعلّمه وتوقف.',
  'The number you type in the workout is counted this way.': 'هكذا يُحسب الرقم الذي تكتبه في التمرين.',
  'Where are you on it?': 'إلى أين وصلت؟',
  'Film a set and Kivo tells you what to adjust. Needs your AI consent.':
    'صوّر مجموعة ويخبرك كيفو بما تضبطه. نحتاج أولًا إلى موافقتك على الذكاء الاصطناعي.',
  'This movement still needs category and muscle review. Source labels are not verified muscle assignments.':
    'لم نراجع بعد نوع هذه الحركة وعضلاتها. ما كتبه المصدر غير مؤكد.',
  "Warm-up, stretch or balance drill: it doesn't count as training volume.":
    'تمرين إحماء أو إطالة أو توازن: لا يُحسب في حجم التمرين.',
  'How does a set count per muscle?': 'كيف تُحسب المجموعة لكل عضلة؟',
  'These are training-volume estimates, not muscle activation or growth percentages. Some use research and others are estimates. Fatigue is tracked separately.':
    'هذا تقدير لحجم التمرين، وليس نسبة عمل العضلة أو نموها. بعضه من أبحاث، والباقي تقديرنا. يُحسب الإرهاق وحده.',
  'No written steps for this movement yet.': 'لا توجد بعد خطوات مكتوبة لهذه الحركة.',
  'This stays put so you can master it and track progress. Pain or missing equipment still removes it.':
    'سيبقى في خطتك لتتقنه وتتابع تقدمك. يُزال فقط إذا آلمك أو لم يكن جهازه موجودًا.',
  'Favourites show up more often • locked ones always stay, unless they hurt or the kit is missing.':
    'المفضّل يظهر أكثر • والمثبّت يبقى دائمًا، إلا إذا آلمك أو لم يكن جهازه موجودًا.',
  'This movement hurts • exclude it': 'هذه الحركة تؤلمني • استبعدها',
  'Exclusion is not diagnosis. New or persistent pain needs professional assessment.':
    'الاستبعاد ليس تشخيصًا. أي ألم جديد أو مستمر يجب أن يفحصه مختص.',
  'This level comes only from your own log and compares you with yourself — not a ranking against other people. 1RM is an Epley estimate.':
    'هذا المستوى من سجلك فقط، ويقارنك بنفسك لا بغيرك. أقصى وزن متوقع تقدير بمعادلة Epley.',
  'Based on {exposures} over {days}': 'مبني على {exposures} قابلة للمقارنة خلال {days}',
  'This movement has no comparable load.': 'ليس لهذه الحركة وزن يُقارن.',
  'Log your bodyweight on the Weight screen so we can work out the net load.':
    'سجّل وزنك في صفحة «الوزن» لنحسب الصافي.',
  'Less assistance = harder. When this number rises you are getting stronger, even if your weight changed.':
    'مساعدة أقل = أصعب. عندما يزيد هذا الرقم تزيد قوتك، حتى إن تغيّر وزنك.',
  'Volume = external load × reps. Records compare sets logged with the same load convention only.':
    'الحجم = الوزن (دون وزن جسمك) × التكرارات. نقارن فقط المجموعات المسجّلة أوزانها بالطريقة نفسها.',
  'Metres per beat = distance per minute ÷ heart rate. When it rises at the same effort, your heart is getting more efficient.':
    'متر لكل نبضة = مسافة الدقيقة ÷ النبض. عندما يزيد بالجهد نفسه، يعمل قلبك بكفاءة أكبر.',
  'Log this exercise in a workout and your numbers will show here':
    'سجّل هذه الحركة في تمرين، وستظهر أرقامك هنا',
  "Couldn't add it. Try again from the workout screen.": 'لم تُضف. حاول مجددًا من صفحة التمرين.',
  'Train {low}–{high} s holds. Once every set reaches a clean {exit} s, you move up a step.':
    'اثبت {low}–{high} ث. عندما تبلغ كل مجموعة {exit} ث بأداء سليم، تنتقل إلى المستوى التالي.',
  'Train {low}–{high} reps{lowering}. Once every set reaches {exit} reps, you move up a step.':
    'تكراراتك {low}–{high}{lowering}. عندما تبلغ كل مجموعة {exit}، تنتقل إلى المستوى التالي.',
  'Moves about {percent}% of your bodyweight (≈ {kg} kg).': 'ترفع نحو {percent}٪ من وزنك (≈ {kg} كجم).',
  'Moves about {percent}% of your bodyweight. Log your weight to count volume in kg.':
    'ترفع نحو {percent}٪ من وزنك. سجّل وزنك ليُحسب الحجم بالكيلوغرام.',
  'Exploratory estimate from pace and heart rate on {outings}. No validated individual error margin; the range only shows variation between model outputs, and your true value may lie outside it.':
    'تقدير تجريبي من وتيرتك ونبضك في {outings}. ليس له هامش خطأ مؤكد لك: يبيّن المدى اختلاف الحسابات فقط، وقد يكون رقمك الحقيقي خارجه.',
  ' Resting heart rate is assumed to be 70, adding uncertainty.':
    ' افترضنا أن نبضك في الراحة ٧٠، وهذا يقلل الدقة.',
  'Your logged walks were too easy to estimate from: your heart rate stayed under about half of its range. A brisk or incline walk, or an easy run, of 10+ minutes with distance and average heart rate will do. It is an estimate, not a lab test.':
    'المشي الذي سجّلته أهدأ من أن نقدّر منه: بقي نبضك دون نصف مداه تقريبًا. يكفي مشي سريع أو على ميل، أو جري خفيف، ١٠ دقائق أو أكثر. سجّل المسافة ومتوسط النبض. هذا تقدير، وليس فحصًا في مختبر.',
  'Log a steady walk or run of 10+ minutes with distance and average heart rate to see an estimate. It is an estimate, not a lab test.':
    'سجّل مشيًا أو جريًا ثابتًا ١٠ دقائق أو أكثر، بالمسافة ومتوسط النبض، ليظهر التقدير. هذا تقدير، وليس فحصًا في مختبر.',
  'Log a steady walk or run of 10+ minutes with distance and average heart rate, and add your birth year, to see an estimate. It is an estimate, not a lab test.':
    'سجّل مشيًا أو جريًا ثابتًا ١٠ دقائق أو أكثر، بالمسافة ومتوسط النبض، واكتب سنة ميلادك، ليظهر التقدير. هذا تقدير، وليس فحصًا في مختبر.',

  // The fitness check.
  "Only affects exercises you haven't logged yet.": 'يؤثر فقط في التمارين التي لم تسجّلها بعد.',
  'Last check: {date} · {n} test': 'آخر مرة: {date} • {n} من ٣ اختبارات',
  'Last check: {date} · {n} tests': 'آخر مرة: {date} • {n} من ٣ اختبارات',
  'Three simple tests, each optional. Stop at once if you feel pain, dizziness or chest tightness.':
    'ثلاثة اختبارات بسيطة، وكل منها اختياري. توقف فورًا إذا شعرت بألم أو دوار أو ضيق في صدرك.',
  'Comparing with: ': 'نقارن بـ: ',
  'No sex given': 'الجنس غير مذكور',
  'Sex (to compare with the right table)': 'الجنس (لنقارن بالجدول الصحيح)',
  'No age given, so we compare with the 30–39 table.': 'عمرك غير مذكور، لذلك نقارن بجدول ٣٠–٣٩ سنة.',
  'Bodyweight makes first-time loads more accurate. It is saved to your weight log.':
    'وزنك يجعل أوزان البداية أدق، ويُحفظ في سجل وزنك.',
  'Body straight head to heels, chest to a fist above the floor. Stop when your form breaks.':
    'جسمك خط واحد من رأسك إلى كعبيك، وصدرك ينزل حتى يبعد قبضة عن الأرض. توقف عندما تختل الحركة.',
  'Reps (most with good form)': 'التكرارات (أكبر عدد بأداء سليم)',
  'Sit-to-stand': 'القيام والجلوس',
  'A steady chair against a wall, arms crossed. Stand fully and sit fully; count each stand in 30 seconds.':
    'كرسي ثابت ظهره إلى الحائط، وذراعاك متقاطعتان على صدرك. قم واجلس تمامًا، وعُدّ مرات القيام في ٣٠ ثانية.',
  'Elbows under shoulders, body straight. Stop when your hips sag or rise.':
    'مرفقاك تحت كتفيك وجسمك مستقيم. توقف عندما ينزل وسطك أو يرتفع.',
  "Time's up! How many stands?": 'انتهى الوقت! كم مرة قمت؟',
  'One less': 'أنقص واحدًا',
  'One more': 'زد واحدًا',
  'See my result': 'اعرض النتيجة',
  'I stopped because of pain': 'توقفت بسبب ألم',
  'Check the numbers: whole counts, and bodyweight between 30 and 350 kg.':
    'راجع الأرقام: العدد دون كسور، والوزن من ٣٠ إلى ٣٥٠ كجم.',
  'Saved. First-time loads are updated.': 'حُفظت، وعُدّلت أوزان البداية.',
  "Well done, {name}! Here's my estimate for your start.": 'أحسنت يا {name}! هذا تقديري لبدايتك.',
  "Here's my estimate for your start.": 'هذا تقديري لبدايتك.',
  'First-time loads start at the usual estimate.': 'تبدأ أوزان البداية من التقدير المعتاد.',
  'First-time loads start {p}% heavier. Your first sets fine-tune the rest.':
    'أوزان البداية أثقل بنسبة {p}٪، ومجموعاتك الأولى تضبط الباقي.',
  'First-time loads start {p}% lighter. They rise quickly as you log.':
    'أوزان البداية أخف بنسبة {p}٪، وتزيد بسرعة مع كل تسجيل.',
  'No tests logged, so we start at the usual estimate.': 'لا اختبارات مسجّلة، لذلك نبدأ بالتقدير المعتاد.',
  'Gentler volume and effort at first. Change it any time in Program.':
    'حجم وجهد أهدأ في البداية. غيّره في أي وقت من «البرنامج».',
  "Sit-to-stand is below the usual range for your age. We'll build balance and leg strength gently. Talk to your doctor if you have falls or dizziness.":
    'قيامك من الكرسي أقل من المعتاد لعمرك. سنبني التوازن وقوة الساقين برفق. إذا كنت تقع أو تشعر بدوار، فاستشر طبيبك.',
  'Because of pain, start with Care mode and keep starting loads light.':
    'بسبب الألم، ابدأ بوضع العناية واجعل أوزان البداية خفيفة.',
  'An estimate from simple field tests, not a medical check. The sets you log always take over.':
    'تقدير من اختبارات بسيطة، وليس كشفًا طبيًا. ما تسجّله أهم دائمًا.',

  "This bar's weight isn't set yet. Set it so suggestions and the calculator are right.":
    'لم يُحدد وزن هذا البار بعد. حدده لتصح الاقتراحات والحاسبة.',
  " That's the typical weight; check it matches your bar.":
    ' هذا هو الوزن المعتاد؛ تأكد من أنه يطابق البار لديك.',
  'This is a one-side exercise: you log each side separately.': 'هذا تمرين لجانب واحد: تسجّل كل جانب على حدة.',
  'Plates per side': 'الأقراص لكل جانب',
  'Stays on this device and shows every time you do this exercise.':
    'تبقى على هذا الجهاز وتظهر كلما أديت هذا التمرين.',
  'Search: bench, row, squat…': 'ابحث: بنش، سحب، سكوات…',
  'No exercises match this search and filters.': 'لا تمارين تطابق هذا البحث والمرشحات.',
  'How much time is left?': 'كم بقي من الوقت؟',
  'We trim lower-priority sets first and never drop the last set for a muscle you chose.':
    'نقلل المجموعات الأقل أولوية أولًا، ولا نحذف أبدًا آخر مجموعة لعضلة اخترتها.',
  'Even shortened it may run a little long, to keep a minimum dose for your chosen muscles.':
    'حتى بعد التقصير قد يطول قليلًا، حفاظًا على حد أدنى للعضلات التي اخترتها.',
  'e.g. slept 4 h, gym packed, left knee a bit sore':
    'مثلًا: نمت ٤ ساعات، النادي مزدحم، ركبتي اليسرى متعبة قليلًا',
  'Saved with this workout in your history and in exports.': 'تُحفظ مع هذا التمرين في سجلك وفي ملفات التصدير.',
  'Drop-set segment': 'جزء من مجموعة متناقصة',
  'Skip this set': 'تخطَّ هذه المجموعة',
  'All sets are logged or skipped.': 'كل المجموعات مسجّلة أو متخطاة.',
  'Say: “10 reps at 30 kg”': 'قل: «١٠ تكرارات ٣٠ كيلو»',
  'Accessories are now paired as supersets: different muscles back to back; main lifts are unchanged.':
    'جُمعت التمارين المساعدة في مجموعات مزدوجة: عضلات مختلفة على التوالي؛ والرفعات الأساسية كما هي.',
  'Set skipped': 'تم تخطي المجموعة',
  "Where's this weight from?": 'من أين هذا الوزن؟',
  'Enter weight and reps, then tap ✓. Rest starts on its own.':
    'أدخل الوزن والتكرارات ثم اضغط ✓. تبدأ الراحة تلقائيًا.',
  'Add your first exercise': 'أضف تمرينك الأول',
  "We'll suggest weight and reps right away.": 'سنقترح الوزن والتكرارات فورًا.',
  'Add Exercise': 'أضف تمرينًا',
  'Add a workout note': 'أضف ملاحظة للتمرين',
  'RPE = effort out of 10 (10 = no rep left, 8 = two left). Stop any movement that hurts; never chase a number at the expense of control.':
    'مقياس RPE = المجهود من ١٠ (١٠ = لا تكرار متبقٍ، ٨ = تكراران متبقيان). أوقف أي حركة تؤلمك؛ ولا تلاحق رقمًا على حساب التحكم.',
  'RIR = reps you could still do. Stop any movement that hurts; never chase a number at the expense of control.':
    'مقياس RIR = التكرارات التي كان بإمكانك أداؤها بعد. أوقف أي حركة تؤلمك؛ ولا تلاحق رقمًا على حساب التحكم.',
  'First rest:': 'أول راحة:',
  "Your set is saved and rest started on its own. I'll tell you when it's over.":
    'حُفظت مجموعتك وبدأت الراحة تلقائيًا. سأخبرك عند انتهائها.',
  'Use the system keyboard instead': 'استخدم لوحة مفاتيح الهاتف بدلًا منها',
  Previous: 'السابق',
  'No previous performance to copy': 'لا يوجد أداء سابق لنسخه',
  'Next field': 'الحقل التالي',
  'Check these cardio values.': 'راجع قيم الكارديو هذه.',
  'Yes, on tempo': 'نعم، بالإيقاع المطلوب',
  'Before you start: how much pain right now?': 'قبل أن تبدأ: كم الألم الآن؟',
  "No — let's start": 'لا، لنبدأ',
  Yes: 'نعم',
  "Stop this session. A new symptom like this needs a doctor — if it's severe or sudden, call emergency services (123 in Egypt) or go to an emergency department. Care mode stays paused until you answer the safety questions again.":
    'أوقف هذه الجلسة. عرض جديد كهذا يحتاج إلى طبيب؛ وإن كان شديدًا أو مفاجئًا فاتصل بالإسعاف (١٢٣ في مصر) أو توجه إلى الطوارئ. يبقى وضع العناية متوقفًا حتى تجيب عن أسئلة السلامة مجددًا.',
  'End session': 'إنهاء الجلسة',
  'Your pain is very high today. Resting and skipping the session is the better choice; if it stays this high, see a doctor.':
    'ألمك مرتفع جدًا اليوم. الراحة وتخطي الجلسة هما الخيار الأفضل؛ وإن بقي مرتفعًا هكذا فراجع طبيبًا.',
  'Pain went up after your last session. Make today a gentle day: one set of each drill and less walking.':
    'زاد الألم بعد جلستك الأخيرة. اجعل اليوم خفيفًا: مجموعة واحدة من كل تمرين ومشي أقل.',
  'Your pain is fairly high today. Make it a gentle day: one set of each drill and less walking.':
    'ألمك مرتفع نوعًا ما اليوم. اجعله يومًا خفيفًا: مجموعة واحدة من كل تمرين ومشي أقل.',
  'Make today gentle': 'اجعل اليوم خفيفًا',
  'The rest of this drill was skipped. Upcoming sessions use an easier option for a week.':
    'تم تخطي بقية هذا التمرين. تستخدم الجلسات القادمة خيارًا أسهل لمدة أسبوع.',
  'It hurts — skip it': 'يؤلمني، تخطَّه',
  'How much pain now?': 'كم الألم الآن؟',
  'We compare it with the start of the session to decide whether to move you up or ease off.':
    'نقارنه ببداية الجلسة لنقرر أن ننقلك إلى مستوى أعلى أو نخفف عنك.',
  "Pain went up. Rest today and go gentler next time. If it's still high tomorrow or getting worse, see a doctor or physiotherapist.":
    'زاد الألم. استرح اليوم وخفف في المرة القادمة. إن بقي مرتفعًا غدًا أو ازداد فراجع طبيبًا أو اختصاصي علاج طبيعي.',
  'End the session and rest': 'أنهِ الجلسة واسترح',
  'Gentle day: one set of each drill and a shorter walk.': 'يوم خفيف: مجموعة واحدة من كل تمرين ومشي أقصر.',
  'Move slowly in a comfortable range. Mild discomfort up to 3/10 is fine. Stop a drill if pain turns sharp, travels down an arm or leg, or you feel tingling — and tap "It hurts".':
    'تحرك ببطء في مدى مريح. الانزعاج الخفيف حتى ٣ من ١٠ مقبول. أوقف التمرين إذا صار الألم حادًا أو امتد إلى ذراعك أو ساقك أو شعرت بوخز، واضغط «يؤلمني».',
  'Skipped: pain': 'تُخطّي بسبب الألم',
  'Save & finish': 'احفظ وأنهِ',
  "Tell us what doesn't work for you and we'll leave out moves that don't fit.":
    'أخبرنا بما لا يناسبك، وسنستبعده من تمارينك.',
  'I train sitting (wheelchair or chair)': 'أتمرن جالسًا (كرسي متحرك أو عادي)',
  'I can move onto a machine seat': 'يمكنني الجلوس على مقعد الجهاز',
  "My legs can't be trained": 'لا يمكن تمرين ساقيّ',
  'For example after a spinal cord injury.': 'مثلًا بعد إصابة في النخاع الشوكي.',
  "An arm you can't use?": 'هل هناك ذراع لا تستطيع استخدامها؟',
  "A leg that can't take your weight?": 'هل هناك ساق لا تحمل وزنك؟',
  "I can't get down to the floor and back up": 'لا أستطيع النزول إلى الأرض والنهوض منها',
  'Care drills on the floor move to your bed.': 'تنتقل تمارين العناية من الأرض إلى سريرك.',
  "Your workouts, care sessions and the chair workout follow this: they leave out what doesn't fit, and one-sided moves train your working side only. This isn't a medical assessment; a physiotherapist or occupational therapist can fine-tune it.":
    'تراعي تمارينك وجلسات العناية وتمرين الكرسي ذلك: نستبعد ما لا يناسبك، وتمارين الجانب الواحد للجانب الذي تستخدمه فقط. هذا ليس تقييمًا طبيًا، ويمكن لاختصاصي علاج طبيعي أو وظيفي أن يضبطه أكثر.',
  'General information, not medical advice for you.': 'معلومات عامة، وليست نصيحة طبية لك.',
  'Pain over 6 weeks': 'الألم خلال ٦ أسابيع',
  'Resting pain is coming down: from about {value1} to {value2} out of 10.':
    'يقل الألم قبل الجلسات: من حوالي {value1} إلى {value2} من ١٠.',
  'Resting pain is going up: from about {value1} to {value2} out of 10.':
    'يزداد الألم قبل الجلسات: من حوالي {value1} إلى {value2} من ١٠.',
  'Pain is about the same.': 'الألم كما كان تقريبًا.',
  'A few more sessions over a week or more will show the trend.':
    'بضع جلسات أخرى على مدى أسبوع أو أكثر، ويتضح الاتجاه.',
  'Average pain before sessions. Scores go to our server with your plan request; nobody else sees them unless you share them.':
    'متوسط الألم قبل الجلسات. تُرسل أرقامك إلى خادمنا مع طلب الخطة، ولا يراها أحد غيرنا إلا إذا شاركتها.',
  "Your resting pain has gone up over the past weeks. Keep sessions gentler and book a doctor or physiotherapist to check what's going on.":
    'ازداد ألمك قبل الجلسات في الأسابيع الماضية. اجعل الجلسات أخف، واحجز موعدًا عند طبيب أو اختصاصي علاج طبيعي لمعرفة السبب.',
  "You've trained regularly for over {value1} and the pain hasn't eased yet. A physiotherapist can examine you and tailor the plan.":
    'تتمرن بانتظام منذ أكثر من {value1} ولم يخف الألم بعد. يمكن لاختصاصي علاج طبيعي أن يفحصك ويضبط الخطة.',
  "It's been 3 months since you answered the safety questions. Answer them again so we know nothing new has come up.":
    'مرت ٣ أشهر على إجابتك عن أسئلة السلامة. أجب عنها مجددًا لنعرف أنه لا جديد.',
  'Answer the safety questions': 'أجب عن أسئلة السلامة',
  "This workout isn't available": 'هذا التمرين غير متاح',
  'Open a completed workout from your history.': 'افتح تمرينًا مكتملًا من سجلك.',
  'Edit mode: correct or remove any set, or reorder exercises. Every change can be undone.':
    'وضع التصحيح: صحّح أي مجموعة أو أزلها، أو رتّب التمارين. يمكن التراجع عن كل تغيير.',
  'Another device changed this log. Resolve the sync conflict in your account before editing.':
    'عدّل جهاز آخر هذا السجل. راجع تعارض المزامنة في حسابك قبل التصحيح.',
  'No performed sets remain in this log. The original plan is retained.':
    'لم تبقَ مجموعات في هذا السجل. الخطة الأصلية محفوظة.',
  'Check the values. Reps must be whole numbers; load and RIR may be unknown.':
    'راجع الأرقام. التكرارات أعداد صحيحة، ويمكن ترك الوزن وRIR فارغين.',
  'This set changed or could not be saved. Return to the log and retry.':
    'تغيّرت المجموعة أو لم يُحفظ التصحيح. عُد إلى السجل وحاول مجددًا.',
  'Correction saved and included in progress.': 'حُفظ التصحيح واحتُسب في تقدمك.',
  'The sets changed or removal could not be saved. Review the log and retry.':
    'تغيّرت المجموعات أو لم تُحفظ الإزالة. راجع السجل وحاول مجددًا.',
  'Removed from totals. Restore each original set using Undo below.':
    'أُزيلت من المجاميع. يمكنك إعادة كل مجموعة كما كانت من «تراجع» في الأسفل.',
  'Undo could not save or the set changed afterward. Review the log before retrying.':
    'لم يُحفظ التراجع أو تغيّرت المجموعة بعده. راجع السجل قبل المحاولة مجددًا.',
  'Restored the original set and recalculated progress.': 'أعدنا المجموعة الأصلية وحسبنا التقدم من جديد.',
  'The order could not save. Please retry.': 'لم يُحفظ الترتيب. حاول مجددًا.',
  'Add a note to this workout': 'أضف ملاحظة إلى هذا التمرين',
  'e.g. short sleep, packed gym, knee a bit sore': 'مثلًا: نوم قليل، النادي مزدحم، ركبتي متعبة قليلًا',
  'The correction updates progress, readiness and gems. The original date and load unit are retained.':
    'يُحتسب التصحيح في تقدمك واستشفائك وجواهرك. يبقى التاريخ ووحدة الوزن كما كانا.',
  'Remove this set from the log?': 'هل تزيل هذه المجموعة من السجل؟',
  'Remove all sets of this exercise from the log?': 'هل تزيل كل مجموعات هذا التمرين من السجل؟',
  'It will stop contributing to exposure and progress. Undo is available; the original plan is retained.':
    'لن تُحتسب في الجهد والتقدم، ويمكنك التراجع. الخطة الأصلية محفوظة.',
  'Confirm removal': 'نعم، أزلها من السجل',
  'Remove the whole exercise from the log': 'أزل التمرين كله من السجل',
  'Move earlier': 'قدّمه على التمرين السابق',
  'Move later': 'أخّره بعد التمرين التالي',
  'No corrections yet.': 'لا تصحيحات بعد.',
  'Original plan and correction history': 'الخطة الأصلية وسجل التصحيحات',
  'Restore set': 'أعد المجموعة',
  'Superset ungrouped': 'فُكّت المجموعة المزدوجة',
  'Circuit ungrouped': 'فُكّت الدائرة',
  'See your plan': 'اعرض خطتك',
  'Level changes your whole program.': 'المستوى يغيّر برنامجك كله.',
  'Undo edit': 'تراجع عن التصحيح',
  '{value1} in reserve': '{value1} في الاحتياط',
  Heavy: 'ثقيل',
  'Extra heavy': 'ثقيل جدًا',
  "We can't find this workout. It may have been removed or corrected.":
    'لا نجد هذا التمرين. ربما حُذف أو صُحح.',
  'We logged what happened. Rest that area.': 'سجّلنا ما حدث. أرح هذه المنطقة.',
  'Nice work! Workout saved.': 'أحسنت! حُفظ التمرين.',
  'Your next workout will use your schedule and recovery when you start it.':
    'يُحسب تمرينك القادم من جدولك واستشفائك عندما تبدؤه.',
  "Today's wins": 'إنجازات اليوم',
  'Your first rank on this lift': 'رتبتك الأولى في هذه الرفعة',
  'A new badge for your collection': 'وسام جديد لمجموعتك',
  'Every workout you finish earns gems': 'كل تمرين تنهيه يكسبك جواهر',
  'Your work is saved. Every set builds your personal history, even without a new record.':
    'حُفظ تمرينك. كل مجموعة تبني سجلك الشخصي، حتى دون رقم قياسي جديد.',
  'From working sets only, not warm-ups.': 'من المجموعات الأساسية فقط، لا الإحماء.',
  'How did it feel?': 'كيف كان شعورك؟',
  confusing: 'غير واضح',
  'You can correct any number later': 'يمكنك تصحيح أي رقم لاحقًا',
  'See your progress': 'عرض تقدمك',
  'Thanks! Your feedback is saved.': 'شكرًا! حُفظت ملاحظاتك.',
  'Note… e.g. short sleep, packed gym': 'ملاحظة… مثلًا: نوم قليل، نادٍ مزدحم',
  'The note could not be saved. Please retry.': 'تعذر حفظ الملاحظة. حاول مجددًا.',
  'Note saved with this workout.': 'حُفظت الملاحظة مع هذا التمرين.',
  'Logged on Velmo': 'مسجّل على فيلمو',
  'Sharing is unavailable on this device': 'المشاركة غير متاحة على هذا الجهاز',
  'How is this rank worked out?': 'كيف تُحسب هذه الرتبة؟',
  'How is this number worked out?': 'كيف يُحسب هذا الرقم؟',
  'gems from this workout': 'جواهر من هذا التمرين',
  '. Open Physique check-in for the details or a new check-in.':
    '. افتح «صور المتابعة» للتفاصيل أو لمتابعة جديدة.',
  'Take 3 photos (front, side, back) in Physique check-in; AI points out the muscles that need work and compares next time.':
    'التقط ٣ صور (أمام، جانب، خلف) في «صور المتابعة»؛ ويشير الذكاء الاصطناعي إلى العضلات التي تحتاج إلى عمل ويقارن في المرة القادمة.',
  "Sorry you're hurting. That's no pain to train through: rest until it's gone. If it's strong or lasts, see a doctor.":
    'سلامتك. هذا ألم لا نتمرن عليه: استرح حتى يزول. وإذا كان شديدًا أو مستمرًا، فراجع طبيبًا.',
  'Pain and injuries need professional guidance. Exclude a movement from the library; a prompt cannot remove safety rules.':
    'الألم والإصابات يحتاجان إلى إرشاد مختص. يمكنك استبعاد حركة من المكتبة؛ ولا يستطيع طلب مكتوب إلغاء قواعد السلامة.',
  "Here's the change I understood. Review it and confirm.": 'هذا هو التعديل الذي فهمته. راجعه وأكّده.',
  "That's a food question! Open “What can I cook?” and I'll fill in these ingredients.":
    'هذا سؤال عن الطعام! افتح «ماذا أطبخ؟» وسأضع لك هذه المكونات.',
  "That's a meal-plan request. Open “Adjust plan” and I'll bring your request there.":
    'هذا طلب يخص خطة الوجبات. افتح «عدّل الخطة» وسأنقل طلبك إليها.',
  'This request needs the cloud coach. Sign in, or adjust your program and equipment directly.':
    'يحتاج هذا الطلب إلى المدرب السحابي. سجّل الدخول، أو عدّل برنامجك وأجهزتك مباشرة.',
  'Cloud coach is unavailable. Use direct program/equipment edits, or retry after the service is configured.':
    'المدرب السحابي غير متاح. عدّل البرنامج أو الأجهزة مباشرة، أو حاول مجددًا بعد إعداد الخدمة.',
  'Today is a rest day in your plan.': 'اليوم يوم راحة في خطتك.',
  "Today's workout needs a choice from you first; open Training to see what's needed.":
    'يحتاج تمرين اليوم إلى اختيار منك أولًا؛ افتح «التمرين» لترى المطلوب.',
  'For today’s next workout only.': 'لتمرين اليوم القادم فقط.',
  'Plan saved and the goal added to your goals. You can undo the plan settings.':
    'حُفظت الخطة وأُضيف الهدف إلى أهدافك. يمكنك التراجع عن إعدادات الخطة.',
  'Change saved. You can undo it.': 'حُفظ التعديل. يمكنك التراجع عنه.',
  'The change could not save, or your preferences changed. Review the request again.':
    'تعذر حفظ التعديل، أو تغيرت تفضيلاتك. راجع الطلب مجددًا.',
  'The reviewed change was applied to your program. You can undo it.':
    'طُبّق التعديل على برنامجك. يمكنك التراجع عنه.',
  'Change was not applied. Sync and review the proposal.': 'لم يُطبَّق التعديل. زامن البيانات وراجع الاقتراح.',
  "Set for tomorrow's workout only. Your defaults are unchanged.":
    'ضُبط لتمرين الغد فقط. إعداداتك الافتراضية كما هي.',
  "Set for today's workout only. Your defaults are unchanged.":
    'ضُبط لتمرين اليوم فقط. إعداداتك الافتراضية كما هي.',
  'The change could not be saved. Please retry.': 'تعذر حفظ التعديل. حاول مجددًا.',
  'Applied to your settings. Your next workout is built from them, and you can undo it.':
    'طُبّق على إعداداتك. يُبنى تمرينك القادم عليها، ويمكنك التراجع.',
  "That change wasn't applied: your settings changed or it's outside the safe limits. Ask again.":
    'لم يُطبَّق التعديل: تغيرت إعداداتك أو هو خارج الحدود الآمنة. اطلبه مجددًا.',
  'The changed fields were restored.': 'أُعيدت القيم التي تغيرت.',
  'Those fields changed after the proposal. Review your program instead.':
    'تغيرت هذه القيم بعد الاقتراح. راجع برنامجك بدلًا من ذلك.',
  'The changed settings were restored.': 'أُعيدت الإعدادات التي تغيرت.',
  'Those settings changed after the edit. Review them on their screen instead.':
    'تغيرت هذه الإعدادات بعد التعديل. راجعها من شاشتها بدلًا من ذلك.',
  'Your program is back to how it was. Safety restrictions stay in place.':
    'عاد برنامجك كما كان. وتبقى قيود السلامة سارية.',
  "Couldn't undo: your program changed after this edit. Review it on the Program screen.":
    'تعذر التراجع: تغير برنامجك بعد هذا التعديل. راجعه من شاشة البرنامج.',
  'Marked as not at your gym. Exercises that need it get replacements with a calculated starting load.':
    'حُدد أنه غير موجود في ناديك. التمارين التي تحتاج إليه تُستبدل ببدائل ذات وزن بداية محسوب.',
  On: 'مفعّل',
  'Today only': 'اليوم فقط',
  'No focus or adjustment is active; your program is already at its normal balance.':
    'لا تركيز أو تعديل سارٍ؛ برنامجك على توازنه المعتاد.',
  'Your own food, with the values you entered.': 'طعامك الخاص، بالقيم التي أدخلتها.',
  "A to E says how often to eat it, not good vs bad: A often, E rarely. Scored per 100 g from sugar, saturated fat, salt, fibre and protein. Spices aren't graded. Velmo's own score, not Nutri-Score.":
    'الأحرف من A إلى E تدل على عدد مرات تناوله، لا على الجيد والسيئ: A كثيرًا وE نادرًا. محسوبة لكل ١٠٠ جم من السكر والدهون المشبعة والملح والألياف والبروتين. التوابل لا تُقيَّم. هذا مقياس فيلمو، وليس Nutri-Score.',
  "Nothing logged today. Log a meal to see what's left of your target.":
    'لا شيء مسجّل اليوم. سجّل وجبة لترى المتبقي من هدفك.',
  "Log only supplements you take. We don't push any without a reason.":
    'سجّل المكملات التي تتناولها فقط. لا نقترح أي مكمل دون سبب.',
  'Add a supplement': 'أضف مكملًا',
  'More bodyweight exercises': 'تمارين أكثر بوزن الجسم',
  'More exercise variety': 'تنويع أكثر في التمارين',
  "Adjust the next set's load to your performance": 'تعديل وزن المجموعة التالية حسب أدائك',
  'No automatic next-set adjustment': 'دون تعديل تلقائي للمجموعة التالية',
  'Main lifts: a heavy day and a volume day each week': 'الرفعات الأساسية: يوم ثقيل ويوم حجم كل أسبوع',
  'Same rep range every session': 'مدى التكرارات نفسه في كل جلسة',
  'AMRAP: as many rounds and reps as possible in a set time; score = rounds + reps.':
    'AMRAP: أكبر عدد من الجولات والتكرارات في وقت محدد؛ والنتيجة = الجولات + التكرارات.',
  'EMOM: do the work at the start of every minute; the rest of the minute is rest.':
    'EMOM: أدِّ المطلوب في بداية كل دقيقة؛ وبقية الدقيقة راحة.',
  'Chipper: one pass through a long list, in order, with a time cap.':
    'Chipper: قائمة طويلة تُؤدى مرة واحدة بالترتيب، ضمن حد زمني.',
  'Intervals: fixed work and rest periods, not all-out.':
    'فترات متقطعة: فترات عمل وراحة ثابتة، دون أقصى جهد.',
  'For time: finish the work as fast as you can, under a time cap; if the cap hits, log your reps.':
    'For time: أنهِ المطلوب بأسرع ما يمكنك ضمن حد زمني؛ وإن انتهى الوقت فسجّل تكراراتك.',
  ' A new PR!': ' رقم قياسي جديد!',
  ' Rx is for advanced lifters, so we keep scaling until you get there.':
    ' مستوى Rx للمتقدمين، لذلك نواصل التخفيف حتى تبلغه.',
  " If safety doesn't allow it (early weeks, 60+, care areas) it stays scaled.":
    ' إن لم تسمح السلامة بذلك (الأسابيع الأولى، أو ٦٠ عامًا فأكثر، أو مناطق العناية) يبقى مخففًا.',
  " (if you're not advanced at Rx, another benchmark replaces it)":
    ' (إن لم تكن متقدمًا بمستوى Rx يحل محله اختبار مرجعي آخر)',
  'No running space: runs will be swapped.': 'لا مكان للجري: سيُستبدل الجري.',
  'OK, that movement is swapped for an easier version until you learn it.':
    'حسنًا، استُبدلت هذه الحركة بنسخة أسهل حتى تتعلمها.',
  'OK, that movement can now show up in WODs.': 'حسنًا، يمكن أن تظهر هذه الحركة الآن في تمارين WOD.',
  "There's no meet saved.": 'لا توجد بطولة محفوظة.',
  "As you're 60+, confirm the meet on the Powerlifting screen after checking with your doctor.":
    'بما أنك في الستين أو أكثر، أكّد البطولة من شاشة رفع القوة بعد استشارة طبيبك.',
  'We need a max for all three lifts first.': 'نحتاج أولًا إلى الوزن الأقصى للرفعات الثلاث.',
  'We need your bodyweight and score category (Powerlifting or nutrition screen) for points.':
    'نحتاج إلى وزنك وفئة النقاط (من شاشة رفع القوة أو التغذية) لحساب النقاط.',
  'Max test cancelled; training continues from your estimated max.':
    'أُلغي اختبار الوزن الأقصى؛ يستمر التدريب من وزنك الأقصى المقدّر.',
  'No max test while Care mode is on: we train from the max estimated from your regular sets.':
    'لا اختبار للوزن الأقصى ووضع العناية مفعّل: نتدرب من الوزن الأقصى المقدّر من مجموعاتك المعتادة.',
  'No max test for now: we build the base safely and estimate your max from regular sets.':
    'لا اختبار للوزن الأقصى الآن: نبني الأساس بأمان ونقدّر وزنك الأقصى من مجموعاتك المعتادة.',
  "OK: test day is one set of 6+ reps stopped 1–2 reps short of failure (your max is worked out from it), then two lighter sets. Use a spotter or the rack's safety arms for bench and squat.":
    'حسنًا: يوم الاختبار مجموعة واحدة من ٦ تكرارات أو أكثر تتوقف قبل الفشل بتكرار أو اثنين (ومنها يُحسب وزنك الأقصى)، ثم مجموعتان أخف. استعن بمساعد أو بأذرع أمان الحامل في البنش والسكوات.',
  "OK: with 12 logged days on the lift and a spotter or safeties, each lift's next day is rising singles (91 % → 96 % → target) after a full warm-up; otherwise it's a rep test (6+ reps stopped short of failure). Use a spotter or the rack's safety arms for bench and squat.":
    'حسنًا: إن كان لديك ١٢ يومًا مسجّلًا للرفعة ومساعد أو حواجز أمان، فاليوم التالي لكل رفعة تكرارات مفردة متصاعدة (٩١٪ ← ٩٦٪ ← الهدف) بعد إحماء كامل؛ وإلا فاختبار تكرارات (٦ أو أكثر تتوقف قبل الفشل). استعن بمساعد أو بأذرع أمان الحامل في البنش والسكوات.',
  'No safeties or spotter on record, so bench and squat get a rep test.':
    'لا حواجز أمان ولا مساعد مسجّل، لذلك يكون للبنش والسكوات اختبار تكرارات.',
  '{value1} sticking {value2}: for 6 weeks its variation slot trains that point (not just more load).':
    '{value1} يتعثر {value2}: لمدة ٦ أسابيع يدرّب التمرين المساعد هذه النقطة (لا الوزن وحده).',
  'Loads now come from % of your training max.': 'تُحسب الأوزان الآن كنسبة من وزن التدريب الأقصى.',
  'Loads now go by RPE (feel).': 'تُحدد الأوزان الآن بمقياس RPE (الإحساس).',
  'Your competition deadlift is now sumo.': 'الديدلفت الأساسي لديك الآن سومو.',
  'Your competition deadlift is now conventional.': 'الديدلفت الأساسي لديك الآن التقليدي.',
  'Your competition squat is now low bar.': 'السكوات الأساسي لديك الآن بالبار المنخفض.',
  'Your competition squat is now high bar.': 'السكوات الأساسي لديك الآن بالبار المرتفع.',
  'Powerbuilding: one heavy lift a session, then size work.':
    'قوة وتضخيم: رفعة ثقيلة واحدة في كل جلسة، ثم تمارين الحجم.',
  'No spotter: heavy bench stays at RPE 8 unless you have safeties.':
    'دون مساعد: يبقى البنش الثقيل عند RPE 8 ما لم تكن لديك حواجز أمان.',
  'Noted: you have a spotter for heavy sets.': 'حسنًا: لديك مساعد للمجموعات الثقيلة.',
  'One day a week gets strongman event work (if you have the kit).':
    'يوم واحد في الأسبوع لتمارين الرجل القوي (إن كانت الأدوات لديك).',
  'Noted: you wear knee wraps.': 'حسنًا: تستخدم أربطة الركبة.',
  'Noted: you wear knee sleeves.': 'حسنًا: تستخدم واقيات الركبة.',
  'Noted: you lift raw.': 'حسنًا: ترفع دون معدات مساندة.',
  ' (These blocks are already on; the plan sets a review date.)':
    ' (هذه المراحل مفعّلة بالفعل؛ والخطة تحدد موعد مراجعة.)',
  'Each workout is still worked out from your log and recovery; this is not a promise of results.':
    'يبقى كل تمرين محسوبًا من سجلك واستشفائك؛ وهذا ليس وعدًا بنتائج.',
  ', left side': '، الجانب الأيسر',
  ', right side': '، الجانب الأيمن',
  Tomorrow: 'غدًا',
  "What's that?": 'ما معنى ذلك؟',
  "Today's meals": 'وجبات اليوم',
  'Your first logged meal shows up here. Start with breakfast: search by name or snap the plate.':
    'تظهر هنا أول وجبة تسجّلها. ابدأ بالفطور: ابحث بالاسم أو صوّر الطبق.',
  'Nothing logged on this day.': 'لا شيء مسجّل في هذا اليوم.',
  "This day hasn't come yet. See the plan below if you have one.":
    'لم يأتِ هذا اليوم بعد. انظر الخطة أدناه إن كانت لديك.',
  'This day is confirmed complete ✓': 'هذا اليوم مؤكد كاملًا ✓',
  'Day complete? Confirm it (every meal and drink logged)':
    'هل اليوم كامل؟ أكّده (كل الوجبات والمشروبات مسجّلة)',
  'Not yet': 'ليس بعد',
  'Repeat meal today': 'كرر الوجبة اليوم',
  'Logged ✓': 'سُجّلت ✓',
  'Copy to another day or save': 'انسخها إلى يوم آخر أو احفظها',
  "Today's plan": 'خطة اليوم',
  'Full plan': 'الخطة كاملة',
  "All of today's plan meals are ticked ✓": 'كل وجبات خطة اليوم مؤشرة ✓',
  'From food you can get, within your budget, matched to your training. Start in 3 minutes.':
    'من طعام متاح لك، ضمن ميزانيتك، ومتوافق مع تمرينك. ابدأ في ٣ دقائق.',
  'Koshary, ful, chicken… over 3,000 foods': 'كشري، فول، دجاج… أكثر من ٣ آلاف طعام',
  "We estimate items and portions; you review before it's logged":
    'نقدّر الأصناف والكميات؛ وأنت تراجع قبل التسجيل',
  'Packaged products, or read the nutrition table': 'منتجات معبّأة، أو اقرأ جدول القيم الغذائية',
  'Type it or use the keyboard mic: “2 eggs and bread”':
    'اكتب أو استخدم ميكروفون لوحة المفاتيح: «بيضتان وخبز»',
  'Calories only': 'السعرات فقط',
  'Know the number from the menu or pack? Just type it': 'تعرف الرقم من القائمة أو العبوة؟ اكتبه مباشرة',
  'Same as the day before': 'مثل اليوم السابق',
  'Save a meal with the copy button, then log it in one tap': 'احفظ وجبة بزر النسخ ثم سجّلها بلمسة واحدة',
  'No saved meals yet. Open any logged meal → “Copy or save”.':
    'لا وجبات محفوظة بعد. افتح أي وجبة مسجّلة ← «انسخها أو احفظها».',
  'Eat it again': 'تناولها مجددًا',
  'Meals already logged from it stay as they are.': 'الوجبات المسجّلة منها سابقًا تبقى كما هي.',
  'Each meal keeps its slot (breakfast, lunch…).': 'تحتفظ كل وجبة بموضعها (الفطور، الغداء…).',
  "Today's supplements": 'مكملات اليوم',
  'Log more': 'سجّل المزيد',
  'Looking good': 'يبدو جيدًا',
  'See details': 'عرض التفاصيل',
  'From your weight trend': 'من اتجاه وزنك',
  'Tick what you took': 'أشّر على ما تناولته',
  "From what's at home": 'مما في المنزل',
  'The best dish for you': 'أفضل طبق لك',
  'You turned off “Show nutrition” in Settings, so calories and meal plans are hidden on Home and in the coach.':
    'أوقفت «عرض التغذية» من الإعدادات، لذلك تُخفى السعرات وخطط الوجبات في الرئيسية ولدى المدرب.',
  'Turn it on to get back:': 'فعّله لتستعيد:',
  "Today's calories and macros": 'سعرات اليوم وعناصره الكبرى',
  'Protein quality today': 'جودة البروتين اليوم',
  Yesterday: 'أمس',
  'builds muscle': 'يبني العضل',
  'Previous day': 'اليوم السابق',
  'Next day': 'اليوم التالي',
  "Today's goal": 'هدف اليوم',
  'No scale? Estimate with your hand:': 'لا ميزان؟ قدّر بيدك:',
  'Blood and nerves; only in animal foods': 'الدم والأعصاب؛ يوجد في الأطعمة الحيوانية فقط',
  'Carries oxygen; low iron causes anemia and fatigue': 'ينقل الأكسجين؛ ونقصه يسبب فقر الدم والتعب',
  'Too much raises blood pressure': 'الإفراط فيه يرفع ضغط الدم',
  'Not enough data': 'البيانات غير كافية',
  'Today is a training day': 'اليوم يوم تمرين',
  'Today is a rest day': 'اليوم يوم راحة',
  'You set this number yourself, so no formula is shown. Change it or switch back to the smart estimate in My targets.':
    'حددت هذا الرقم بنفسك، لذلك لا تظهر معادلة. غيّره أو عُد إلى التقدير الذكي من «أهدافي».',
  "This is your clinician's target (or one for a special context), so no formula is shown and we never change it on our own.":
    'هذا هدف وضعه المختص الذي يتابعك (أو هدف لحالة خاصة)، لذلك لا تظهر معادلة ولا نغيّره من تلقاء أنفسنا.',
  "A starting number until you add your details (age, height, weight, goal). Add them and we'll work it out.":
    'رقم مبدئي حتى تضيف بياناتك (العمر والطول والوزن والهدف). أضفها وسنحسبه.',
  'Add my details': 'أضف بياناتي',
  'What are you eating?': 'ماذا تأكل؟',
  'Koshary, ful, grilled chicken, sushi…': 'كشري، فول، دجاج مشوي، sushi…',
  'Search foods': 'ابحث في الأطعمة',
  'Look up this barcode': 'ابحث عن هذا الباركود',
  'Which meal?': 'أي وجبة؟',
  'The letter by a food (A to E) is a grade per 100 g. A is best. Open the food to see why.':
    'الحرف بجانب الطعام (من A إلى E) تقييم لكل ١٠٠ جم. A هو الأفضل. افتح الطعام لتعرف السبب.',
  'What does it mean?': 'ما معنى ذلك؟',
  'Your usual foods now': 'أطعمتك المعتادة الآن',
  'Popular near you': 'شائعة بالقرب منك',
  "We couldn't find that food": 'لم نجد هذا الطعام',
  'Try another name, describe it in words (free), or add it as a custom food from the label.':
    'جرّب اسمًا آخر، أو صفه بالكلمات (مجانًا)، أو أضفه طعامًا خاصًا من الملصق.',
  'No custom foods yet.': 'لا أطعمة خاصة بعد.',
  'Read a nutrition label': 'اقرأ ملصقًا غذائيًا',
  'Values per 100 g from the label. Leave unknowns empty.': 'القيم لكل ١٠٠ جم من الملصق. اترك المجهول فارغًا.',
  'How to estimate?': 'كيف أقدّر؟',
  "The app's grade per 100 g, not a verdict on your whole diet":
    'تقييم التطبيق لكل ١٠٠ جم، لا حكم على نظامك الغذائي كله',
  'Values unknown for this food': 'القيم غير معروفة لهذا الطعام',
  'Good muscle-building protein': 'بروتين جيد لبناء العضل',
  'An estimated recipe computed from USDA data. Oil and method matter; if yours is oilier, log a bit more.':
    'وصفة تقديرية محسوبة من بيانات USDA. الزيت والطريقة مهمان؛ وإن كان طعامك أكثر زيتًا فسجّل كمية أكبر قليلًا.',
  'Plans use your price': 'تستخدم الخطط سعرك',
  'Plans will use your price instead of the estimate': 'ستستخدم الخطط سعرك بدل التقدير',
  'Plans will use your price instead of the estimate.': 'ستستخدم الخطط سعرك بدل التقدير.',
  'Fits your remaining {value1} kcal': 'يناسب ما تبقى من يومك ({value1} سعرة)',
  'Portion these ready-to-eat ingredients by weight; reheat cooked foods thoroughly if needed.':
    'جهّز هذه المكونات الجاهزة للأكل بهذه الأوزان، وسخّن المطبوخ منها جيدًا عند الحاجة.',
  'This compares known logged amounts with a reference. It cannot estimate your deficiency probability or absorption; missing data can change the result.':
    'هذه مقارنة للقيم المعروفة فقط بكمية مرجعية؛ لا تقدّر احتمال النقص لديك ولا الامتصاص، وقد تغيّر البيانات الناقصة النتيجة.',
  'Above the safe limit — usually from supplements. Review the dose with a doctor or pharmacist.':
    'أعلى من الحد الآمن، وغالبًا ما يكون السبب المكملات. راجع الجرعة مع طبيب أو صيدلي.',
  '{percent}% of calories came from foods without a known value ({foods}). Only known amounts are totalled; missing amounts remain unknown.':
    '{percent}٪ من السعرات من أطعمة قيمتها غير معروفة ({foods}). نجمع المعروف فقط، ويبقى الباقي مجهولًا.',
  'Sun exposure cannot be prescribed as one duration for everyone; skin, season and conditions matter, and UV can damage skin. Ask a clinician about assessment if concerned.':
    'لا توجد مدة تعرّض للشمس تناسب الجميع؛ فأثرها يختلف باختلاف الجلد والفصل والطقس، وقد تضر الأشعة فوق البنفسجية الجلد. إن كنت قلقًا من النقص فاسأل طبيبًا عن التقييم المناسب.',
  'A comparison with reference intakes for your age and sex, not a blood test.':
    'هذه مقارنة بالكميات المرجعية لعمرك وجنسك، وليست تحليل دم.',
  'This is an estimate, not a blood test. With symptoms or a condition, get tested and ask a doctor before high-dose supplements.':
    'هذا تقدير وليس تحليل دم. إن كانت لديك أعراض أو مرض، فأجرِ تحليلًا واسأل طبيبًا قبل تناول مكملات بجرعات عالية.',
  'Only {days} with usable logs. At least 3 are needed for this comparison; this still cannot establish usual-intake adequacy.':
    'الأيام الصالحة للمقارنة: {days}. نحتاج إلى ٣ على الأقل، ولا يكفي ذلك لمعرفة إن كان طعامك المعتاد كافيًا.',
  'Vary your protein sources through the day. Legumes and grains can complement each other across meals.':
    'نوّع مصادر البروتين خلال اليوم. يمكن للبقوليات والحبوب أن يكمّل بعضها بعضًا، ولو في وجبات مختلفة.',
  'Upper intake level: {ul} {unit}/day from total intake. This is not a recommended dose or a guarantee of safety.':
    'الحد الآمن: {ul} {unit} في اليوم من كل المصادر. ليست هذه جرعة موصى بها ولا ضمانًا للسلامة.',
  'Upper intake level: {ul} {unit}/day from supplemental/fortified sources; fortification data may be incomplete. This is not a recommended dose or a guarantee of safety.':
    'الحد الآمن: {ul} {unit} في اليوم من المكملات والأطعمة المدعّمة، وقد تكون بيانات المدعّم ناقصة. ليست هذه جرعة موصى بها ولا ضمانًا للسلامة.',
  'Upper intake level: {ul} {unit}/day of preformed vitamin A only; food and supplement forms are not fully distinguished. This is not a recommended dose or a guarantee of safety.':
    'الحد الآمن: {ul} {unit} في اليوم من فيتامين أ الجاهز (ريتينول) فقط، ولا تميّز بياناتنا بين أنواعه تمامًا. ليست هذه جرعة موصى بها ولا ضمانًا للسلامة.',
  'Upper intake level: {ul} {unit}/day of folic acid from supplements and fortification, not DFE. Fortified-food folic acid is not separately tracked. This is not a recommended dose or a guarantee of safety.':
    'الحد الآمن: {ul} {unit} في اليوم من حمض الفوليك في المكملات والأطعمة المدعّمة، وليس بوحدة DFE. لا نحسب حمض الفوليك في الأطعمة المدعّمة وحده. ليست هذه جرعة موصى بها ولا ضمانًا للسلامة.',
  'Left out of the meals because of your allergy.': 'لن يدخل في الوجبات بسبب حساسيتك.',
  'Left out of the meals: liver isn’t safe in pregnancy.': 'لن تدخل في الوجبات: الكبد غير آمن أثناء الحمل.',
  'Available ingredients do not meet these constraints. Add ingredients or adjust the goal.':
    'المكونات المتاحة لا تكفي لهذا الهدف. أضف مكونات أو عدّل الهدف.',
  'AI is unavailable right now. Pick ingredients by hand.':
    'الذكاء الاصطناعي غير متاح الآن. اختر المكونات بنفسك.',
  'Recipe estimate · USDA FoodData Central data': 'وصفة تقديرية · بيانات USDA FoodData Central',
  'App score per 100 g using fixed assumptions, not a validated health rating or universal eating frequency. Portion size and your whole diet matter.':
    'تقييم التطبيق لكل ١٠٠ جم بافتراضات ثابتة، لا تصنيف صحي معتمد ولا عدد مرات يناسب الجميع. حجم الحصة ونظامك الغذائي كله مهمان.',
  'Food not found': 'لم يُعثر على الطعام',
  'It may have been removed, or the link is old. Search for it again.':
    'ربما حُذف، أو أن الرابط قديم. ابحث عنه مجددًا.',
  'Search for a food': 'ابحث عن طعام',
  'Put the empty plate on the scale, press zero (tare), then add the food.':
    'ضع الطبق الفارغ على الميزان واضغط الصفر (tare) ثم أضف الطعام.',
  'Weigh food in the same state as the entry: “cooked rice” after cooking, “dry rice” before. 100 g dry rice ≈ 280 g cooked.':
    'زن الطعام بحالته المكتوبة في السجل: «أرز مطبوخ» بعد الطهي، و«أرز جاف» قبله. ١٠٠ جم أرز جاف ≈ ٢٨٠ جم مطبوخ.',
  'Meat and chicken lose about a quarter when grilled: 100 g raw ≈ 70–75 g cooked.':
    'يفقد اللحم والدجاج نحو ربع وزنهما بالشواء: ١٠٠ جم نيئ ≈ ٧٠–٧٥ جم مطبوخ.',
  'Remove bones and peels first, or pick the entry that says it includes them.':
    'أزل العظام والقشور أولًا، أو اختر الصنف المكتوب فيه أنها محسوبة.',
  'After cooking, weigh the full pot and subtract the pot = the whole batch.':
    'بعد الطهي زن القدر ممتلئة واطرح وزنها = الطبخة كلها.',
  'Save the batch as a recipe in “My recipes” with its ingredients and final weight, then weigh just your plate.':
    'احفظ الطبخة وصفةً في «وصفاتي» بمكوناتها ووزنها النهائي، ثم زن طبقك فقط.',
  "Don't know the ingredients? Pick the ready Egyptian dish in the app (molokhia, bamya, mahshi…) and weigh your plate.":
    'لا تعرف المكونات؟ اختر الطبق المصري الجاهز في التطبيق (ملوخية، بامية، محشي…) وزن طبقك.',
  'Oil changes calories the most: one tablespoon is about 120 kcal.':
    'الزيت أكثر ما يغيّر السعرات: ملعقة الطعام الواحدة نحو ١٢٠ سعرة.',
  'Count the spoons you add to the pot and divide by the number of plates.':
    'عُدّ الملاعق التي تضيفها إلى القدر واقسمها على عدد الأطباق.',
  'Fried food soaks up oil: falafel and fries absorb 10–15% of their weight.':
    'الطعام المقلي يتشرب الزيت: الفلافل والبطاطس المقلية تمتص ١٠–١٥٪ من وزنها.',
  'A subsidized baladi loaf is 90 g (about 230 kcal). Bread size varies from bakery to bakery; weigh one once and remember it.':
    'رغيف الخبز البلدي المدعّم ٩٠ جم (نحو ٢٣٠ سعرة). يختلف حجم الخبز من مخبز إلى آخر؛ زن رغيفًا مرة واحدة وتذكره.',
  "Your hand gets you close. It's an estimate, and you can adjust the grams as you log.":
    'يدك تقرّبك من الكمية. هذا تقدير، ويمكنك تعديل الغرامات أثناء التسجيل.',
  'Protein: 1–2 palms (chicken, meat, fish, eggs).': 'البروتين: كف أو كفان (دجاج، لحم، سمك، بيض).',
  'Carbs: 1–2 fists (rice, pasta, bread, potatoes).': 'النشويات: قبضة أو قبضتان (أرز، معكرونة، خبز، بطاطس).',
  "Couldn't save. Please retry.": 'تعذر الحفظ. حاول مجددًا.',
  'Your program changed since this proposal. Refresh and review it again.':
    'تغير برنامجك منذ هذا الاقتراح. حدّث الصفحة وراجعه مجددًا.',
  'Active adjustment': 'تعديل سارٍ',
  "That value changed after the adjustment, so it won't be undone automatically. Adjust it in Program.":
    'تغيرت هذه القيمة بعد التعديل، لذلك لن يُتراجع عنها تلقائيًا. عدّلها من البرنامج.',
  Gym: 'نادٍ رياضي',
  'Dumbbells Only': 'دمبل فقط',
  'These change your whole plan: style, place and its kit, lifting time. Tap any.':
    'هذه تغيّر خطتك كلها: الأسلوب، والمكان وأدواته، ووقت الأثقال. اضغط أيًا منها.',
  'Back, neck, knee, shoulder & more • gentle staged exercises':
    'الظهر والرقبة والركبة والكتف وغيرها • تمارين لطيفة على مراحل',
  'Set up your plan': 'جهّز خطتك',
  "What shall I build? It all follows your recovery and your place's kit.":
    'ماذا أُعدّ لك؟ كله يراعي استشفاءك وأدوات مكانك.',
  'Pick muscles on the map': 'اختر العضلات على الخريطة',
  "A quick pick is for today's workout only. Your plan stays the same.":
    'الاختيار السريع لتمرين اليوم فقط. تبقى خطتك كما هي.',
  'In progress': 'جارٍ الآن',
  'Muscles grow while you rest. Tap to train anyway.': 'تنمو العضلات أثناء الراحة. اضغط لتتمرن مع ذلك.',
  'Rest day, tap to train anyway': 'يوم راحة، اضغط لتتمرن مع ذلك',
  'No workout fits today. Tap to change the time or place.':
    'لا تمرين مناسب اليوم. اضغط لتغيير الوقت أو المكان.',
  'Change today': 'غيّر اليوم',
  Stability: 'اتزان',
  'Push / Pull / Legs': 'دفع / سحب / أرجل',
  'PPL + Upper / Lower': 'دفع وسحب وأرجل + علوي / سفلي',
  'Illustration: the body stays still; the red sling shows the pelvic floor lifting and letting go':
    'رسم توضيحي: الجسم ثابت؛ والحمالة الحمراء توضح ارتفاع قاع الحوض وارتخاءه',
  'Reduce Motion is on, so a still image is shown.': 'تقليل الحركة مفعّل، لذلك تظهر صورة ثابتة.',
  'The body stays still. The red sling beside it shows the pelvic floor lifting and letting go.':
    'الجسم ثابت. الحمالة الحمراء بجانبه توضح ارتفاع قاع الحوض وارتخاءه.',
  'Where are you training?': 'أين تتمرن؟',
  'Each place has its own equipment, and your workout is built from it.':
    'لكل مكان أجهزته، ومنها يُبنى تمرينك.',
  'This is lifting time only. Warm-up, cardio and stretching are optional and added on top.':
    'هذا وقت الأثقال فقط. التسخين والكارديو والإطالة اختيارية وتضاف فوقه.',
  ' (starts light)': ' (نبدأ خفيفًا)',
  'no good match here': 'لا بديل مناسب هنا',
  'Switch to this place': 'انتقل إلى هذا المكان',
  'Stay here': 'ابقَ هنا',
  'The regular gym program with weights and machines': 'برنامج النادي المعتاد بالأوزان والأجهزة',
  'Bodyweight ladders you climb step by step, plus skills': 'سلالم بوزن الجسم تصعدها خطوة بخطوة، مع مهارات',
  'Heavy squat, bench and deadlift for strength': 'سكوات وبنش وديدلفت ثقيلة من أجل القوة',
  back: 'الظهر',
  tibialis: 'عضلة الساق الأمامية',
  'Search: bench, squat, row…': 'ابحث: بنش، سكوات، تجديف…',
  'With visuals': 'بالصور فقط',
  'My equipment only': 'أجهزتي فقط',
  '“Arabic core” is the reviewed Arabic set. Turn it off to see the whole library.':
    '«الأساسيات بالعربية» هي المجموعة العربية المراجَعة. أوقفها لترى المكتبة كلها.',
  'No matches. Try a shorter word or remove a filter.': 'لا نتائج. جرّب كلمة أقصر أو أزل مرشحًا.',
  'Show more': 'اعرض المزيد',
  'Your own order; Kivo sets the weights for your recovery when you start.':
    'ترتيبك أنت؛ ويضبط كيفو الأوزان حسب استشفائك عندما تبدأ.',
  'Routine or program?': 'روتين أم برنامج؟',
  'A routine is your own fixed exercise order, saved as it is.':
    'الروتين هو ترتيبك الثابت للتمارين، محفوظ كما هو.',
  'The program is the weekly plan Kivo builds from your goal and days.':
    'البرنامج هو الخطة الأسبوعية التي يبنيها كيفو من هدفك وأيامك.',
  'When you start a routine we fit it to today: fewer sets if a muscle is still tired, weights from your log.':
    'عندما تبدأ روتينًا نلائمه مع يومك: مجموعات أقل إن كانت عضلة ما زالت متعبة، وأوزان من سجلك.',
  'Save an exercise order here to reuse it in one tap.': 'احفظ ترتيب تمارين هنا لتعيد استخدامه بلمسة واحدة.',
  'Pick exercises, order and length': 'اختر التمارين والترتيب والمدة',
  'Delete one to add a new one': 'احذف واحدًا لتضيف جديدًا',
  'Coming from Strong or Hevy?': 'قادم من Strong أو Hevy؟',
  'Bring your old log as a CSV file': 'أحضر سجلك القديم بملف CSV',
  'No exercises yet.': 'لا تمارين بعد.',
  'Not trained yet': 'لم يُمرَّن بعد',
  'Last time: today': 'آخر مرة: اليوم',
  'Last time: yesterday': 'آخر مرة: أمس',
  'Your routine for today': 'روتينك لهذا اليوم',
  "Your routine stays saved as it is. Today's version fits your recovery, time and the kit at your place: sets may be reduced or a movement left out, and weights come from your log.":
    'يبقى روتينك محفوظًا كما هو. نسخة اليوم تراعي استشفاءك ووقتك وأدوات مكانك: قد تقل المجموعات أو تُستبعد حركة، والأوزان من سجلك.',
  'tested max': 'وزن أقصى مختبر',
  'you typed it': 'كتبته بنفسك',
  'Moderate loads and more reps (volume) to build muscle and steady technique. Loads creep up each week.':
    'أوزان متوسطة وتكرارات أكثر (حجم) لبناء العضل وأداء ثابت. ترتفع الأوزان قليلًا كل أسبوع.',
  'Fewer reps, heavier loads. Strength builds on the base you laid.':
    'تكرارات أقل وأوزان أثقل. تُبنى القوة على الأساس الذي وضعته.',
  'Heavy loads near your max with less volume, so your body gets used to heavy weights before the meet.':
    'أوزان ثقيلة قريبة من وزنك الأقصى مع حجم أقل، ليعتاد جسمك الأوزان الثقيلة قبل البطولة.',
  'A light week before the meet so you arrive fresh and strong.': 'أسبوع خفيف قبل البطولة لتصل مرتاحًا وقويًا.',
  'A lighter week so your body recovers and absorbs the work, then you carry on stronger.':
    'أسبوع أخف ليتعافى جسمك ويستوعب الجهد، ثم تواصل أقوى.',
  'Meet day: use the attempts and warm-ups in the Meet row.':
    'يوم البطولة: استخدم المحاولات والإحماء في صف «البطولة».',
  'Your maxes': 'أوزانك القصوى',
  "Where's this from?": 'من أين هذا الرقم؟',
  'Program settings': 'إعدادات البرنامج',
  'RPE = how hard it felt, out of 10. RPE 8 means 2 reps were left.':
    'الـRPE هو مدى صعوبة الأداء من ١٠. يعني RPE 8 أن تكرارين كانا متبقيين.',
  'Your style now': 'أسلوبك الآن',
  'Not your style yet': 'ليس أسلوبك بعد',
  "What's this block?": 'ما هذه المرحلة؟',
  'Without a meet the plan cycles base → strength → peak with deload weeks, from your sets.':
    'دون بطولة تدور الخطة بين الأساس ← القوة ← الذروة مع أسابيع تخفيف، اعتمادًا على مجموعاتك.',
  'Spine / whole body: we count the heavy lifts that load your back over the last 7 days. 75 % or more means ready for a heavy lift; under 50 % a lighter day is better.':
    'العمود الفقري والجسم كله: نحسب الرفعات الثقيلة التي تحمّل ظهرك خلال آخر ٧ أيام. ٧٥٪ أو أكثر تعني أنك جاهز لرفعة ثقيلة؛ وتحت ٥٠٪ يكون اليوم الأخف أفضل.',
  'heavy in the last 48 h': 'ثقيل خلال آخر ٤٨ ساعة',
  'ready for a heavy lift': 'جاهز لرفعة ثقيلة',
  'a bit taxed': 'مرهق قليلًا',
  Powerbuilding: 'قوة وتضخيم',
  'One heavy lift a session, then size work.': 'رفعة ثقيلة واحدة في كل جلسة، ثم تمارين الحجم.',
  "Your training style isn't powerlifting right now. These settings apply once you pick it.":
    'أسلوب تدريبك الآن ليس رفع القوة. تسري هذه الإعدادات عندما تختاره.',
  'Use powerlifting': 'استخدم رفع القوة',
  "This is your estimated one-rep max (e1RM), worked out from sets of 3–8 reps. Your working weights are a share of it, so you don't need to test it. A max you type is used for 4 weeks, then we go back to your sets.":
    'هذا وزنك الأقصى المقدّر لتكرار واحد (e1RM)، محسوب من مجموعات ٣–٨ تكرارات. أوزان تمرينك نسبة منه، فلا تحتاج إلى اختباره. الوزن الأقصى الذي تكتبه يُستخدم ٤ أسابيع، ثم نعود إلى مجموعاتك.',
  'Type your max yourself': 'اكتب وزنك الأقصى بنفسك',
  'Saved. The plan uses them for 4 weeks, then goes back to your logged sets.':
    'حُفظت. تستخدمها الخطة ٤ أسابيع، ثم تعود إلى مجموعاتك المسجّلة.',
  'Powerlifting is on. Your next workout starts with squat, bench or deadlift.':
    'رفع القوة مفعّل. يبدأ تمرينك القادم بالسكوات أو البنش أو الديدلفت.',
  'Back to how it was.': 'عاد كما كان.',
  'No meet • with one: strength → peak → taper, and your attempts':
    'لا بطولة • ومعها: قوة ← ذروة ← تخفيف، ومحاولاتك',
  'Weeks away': 'بعد كم أسبوع',
  'Bench only': 'البنش فقط',
  'Remove the meet': 'أزل البطولة',
  'Needs a max': 'يحتاج إلى وزن أقصى',
  'Opener ≈ 91 %, second ≈ 96 % of the third. Easy second: add 2.5–5 kg; a grinder: add only 2.5.':
    'الافتتاحية ≈ ٩١٪ والثانية ≈ ٩٦٪ من الثالثة. إن كانت الثانية سهلة فأضف ٢٫٥–٥ كجم؛ وإن كانت شاقة فأضف ٢٫٥ فقط.',
  'Out of the hole': 'يتعثر في الأسفل',
  'Mid-range': 'يتعثر في منتصف المدى',
  'rep test (6+ reps, no single)': 'اختبار تكرارات (٦ أو أكثر، دون تكرار مفرد)',
  'needs 12 logged days of this lift first': 'يحتاج أولًا إلى ١٢ يومًا مسجّلًا لهذه الرفعة',
  'no spotter or safety arms': 'لا مساعد ولا أذرع أمان',
  'a max single in the last 8 weeks': 'تكرار مفرد أقصى خلال آخر ٨ أسابيع',
  'Where does it stall?': 'أين تتعثر الرفعة؟',
  'Not set • the variation works on it for 6 weeks': 'غير محددة • يعمل التنويع عليها ٦ أسابيع',
  'Pick where the lift slows down; its variation works on that point for 6 weeks.':
    'اختر النقطة التي تتباطأ عندها الرفعة؛ يعمل تنويعها على تلك النقطة ٦ أسابيع.',
  'How loads are set': 'كيف تُحدد الأوزان',
  '% of max': 'نسبة من الوزن الأقصى',
  'Your squat': 'السكوات لديك',
  'Your deadlift': 'الديدلفت لديك',
  'What do you wear?': 'ماذا ترتدي؟',
  'I have a spotter': 'لديّ مساعد',
  'Without one (or safeties) heavy bench and squat stop at RPE 8':
    'دونه (أو دون حواجز أمان) يتوقف البنش والسكوات الثقيلان عند RPE 8',
  'Max test': 'اختبار الوزن الأقصى',
  'No test while care mode is on': 'لا اختبار ووضع العناية مفعّل',
  'Not for now: your max comes from your sets': 'ليس الآن: يُحسب وزنك الأقصى من مجموعاتك',
  "Pending: each lift's next heavy day": 'قيد الانتظار: اليوم الثقيل القادم لكل رفعة',
  'You have a meet: no separate test': 'لديك بطولة: لا اختبار منفصل',
  'Not needed. A single or reps only, with safety rules':
    'غير ضروري. تكرار مفرد أو تكرارات فقط، بقواعد السلامة',
  'Max test (optional)': 'اختبار الوزن الأقصى (اختياري)',
  'The plan estimates your max from your sets without testing. If you want a test, each lift gets what suits it.':
    'تقدّر الخطة وزنك الأقصى من مجموعاتك دون اختبار. وإن أردت اختبارًا فلكل رفعة ما يناسبها.',
  'No max tests while care mode is on: your max is estimated from regular sets.':
    'لا اختبارات للوزن الأقصى ووضع العناية مفعّل: يُقدّر من المجموعات المعتادة.',
  'No max tests or heavy singles for now: your max is estimated from sets of 3–8 reps.':
    'لا اختبارات للوزن الأقصى ولا تكرارات مفردة ثقيلة الآن: يُقدّر وزنك الأقصى من مجموعات ٣–٨ تكرارات.',
  'A test is already pending at the top of the screen; you can cancel it there.':
    'يوجد اختبار قيد الانتظار أعلى الشاشة؛ يمكنك إلغاؤه من هناك.',
  "You have a meet: the plan counts down to it and plans your attempts from your sets, so there's no separate test.":
    'لديك بطولة: تعدّ الخطة التنازل إليها وتخطط محاولاتك من مجموعاتك، فلا اختبار منفصل.',
  'Reps only (safer)': 'تكرارات فقط (أكثر أمانًا)',
  'You tested less than 8 weeks ago: after a near-max single, the next test uses reps.':
    'أجريت اختبارًا قبل أقل من ٨ أسابيع: بعد تكرار مفرد قريب من الأقصى يكون الاختبار التالي بالتكرارات.',
  'Before testing: have a spotter who knows how to spot, or safety arms/pins set for squat and bench. Never test bench with nothing to catch the bar. Warm up fully, and stop at once if anything hurts or your form breaks.':
    'قبل الاختبار: استعن بمساعد يعرف كيف يسندك، أو بأذرع أمان مضبوطة للسكوات والبنش. لا تختبر البنش أبدًا دون ما يلتقط البار. أحمِ جسمك جيدًا، وتوقف فورًا إن شعرت بألم أو اختل أداؤك.',
  'Understood: I have a spotter or safety arms': 'مفهوم: لديّ مساعد أو أذرع أمان',
  'Test my max': 'اختبر وزني الأقصى',
  "OK: each lift's next heavy day in the next two weeks is its test; on a tired day it waits.":
    'حسنًا: اليوم الثقيل القادم لكل رفعة خلال الأسبوعين القادمين هو اختبارها؛ وفي يوم التعب يؤجل.',
  "Each lift's first heavy day in the next two weeks. On a tired day it waits.":
    'أول يوم ثقيل لكل رفعة خلال الأسبوعين القادمين. وفي يوم التعب يؤجل.',
  'Max test coming up': 'اختبار الوزن الأقصى قادم',
  'Test cancelled.': 'أُلغي الاختبار.',
  'One or two muscles a day': 'عضلة أو عضلتان في اليوم',
  'Front and back chains': 'السلسلتان الأمامية والخلفية',
  'You define the days': 'أنت تحدد الأيام',
  'Your program now': 'برنامجك الآن',
  'The split spreads muscles across your days so each one recovers before it works again.':
    'يوزع التقسيم العضلات على أيامك لتتعافى كل عضلة قبل أن تعمل مجددًا.',
  'Days rotate by sessions done, not by weekday.': 'تتعاقب الأيام حسب الجلسات المنجزة، لا حسب أيام الأسبوع.',
  'More questions? Message Kivo at the end of this page.': 'أسئلة أخرى؟ راسل كيفو من نهاية هذه الصفحة.',
  'Changes apply to upcoming workouts only. Your history stays as it is.':
    'تسري التغييرات على التمارين القادمة فقط. يبقى سجلك كما هو.',
  'Saved. Your next workout uses it.': 'حُفظ. يستخدمه تمرينك القادم.',
  'That duration could not be saved. Please retry.': 'تعذر حفظ هذه المدة. حاول مجددًا.',
  'This is the default lifting time for every workout. Warm-up, cardio and stretching are added on top. Today only? Change it from the Duration card.':
    'هذا وقت الأثقال الافتراضي لكل تمرين. يضاف إليه التسخين والكارديو والإطالة. لليوم فقط؟ غيّره من بطاقة «المدة».',
  'Your training days': 'أيام تمرينك',
  'Keep familiar exercises longer so you master them': 'أبقِ التمارين المألوفة مدة أطول لتتقنها',
  'Main lifts stay, accessories rotate every few weeks':
    'تبقى الرفعات الأساسية، وتتغير المساعدة كل بضعة أسابيع',
  'More new alternatives; main lifts still stay': 'بدائل جديدة أكثر؛ وتبقى الرفعات الأساسية',
  'Lift at your natural, controlled pace. Enough for most people.':
    'ارفع بإيقاعك الطبيعي المتحكم فيه. يكفي ذلك معظم الناس.',
  '3 s down with a short pause. Good for learning a lift or touchy joints. Workouts take a bit longer.':
    'نزول في ٣ ثوانٍ مع توقف قصير. مناسب لتعلّم الرفعة أو للمفاصل الحساسة. يطول التمرين قليلًا.',
  'Your week would look like this:': 'سيبدو أسبوعك هكذا:',
  'Use this program': 'استخدم هذا البرنامج',
  'Undo: back to my old program': 'تراجع: العودة إلى برنامجي القديم',
  'Run days go into your training mix as easy cardio. You can change them in Extras.':
    'تدخل أيام الجري في مزيج تمرينك ككارديو خفيف. يمكنك تغييرها من «الإضافات».',
  'Extras around lifting': 'الإضافات حول الأثقال',
  'Unilateral first': 'التمارين أحادية الجانب أولًا',
  'Locked (always kept)': 'مثبّتة (تبقى دائمًا)',
  'Blocked (never planned)': 'مستبعدة (لا تُخطط أبدًا)',
  'Tap an exercise to unlock or unblock it.': 'اضغط تمرينًا لإلغاء تثبيته أو استبعاده.',
  "Lock any exercise you love from its page so it always stays, and exclude the ones you don't like.":
    'ثبّت أي تمرين تحبه من صفحته ليبقى دائمًا، واستبعد ما لا يعجبك.',
  'Numbers in order: down · pause at the bottom · up · pause at the top (seconds). X means lift as fast as you can with control. Tempo barely changes muscle growth, so pick what feels right.':
    'الأرقام بالترتيب: نزول · توقف في الأسفل · صعود · توقف في الأعلى (بالثواني). X تعني ارفع بأسرع ما يمكنك مع التحكم. تأثير الإيقاع في نمو العضلات ضئيل، فاختر ما يريحك.',
  'Prefer unilateral exercises': 'تفضيل التمارين أحادية الجانب',
  'Muscles to emphasize': 'عضلات للتركيز عليها',
  'Tap a muscle to give it more priority.': 'اضغط عضلة لمنحها أولوية أكبر.',
  "For a muscle growth concern, tell the coach, for example: my chest isn't growing. Review and undo the volume/intensity trial there.":
    'إن كان نمو عضلة يقلقك فأخبر المدرب، مثلًا: صدري لا ينمو. راجع تجربة الحجم والشدة وتراجع عنها هناك.',
  'Nothing active': 'لا تعديلات سارية',
  'Care on': 'وضع العناية مفعّل',
  'Ramadan off': 'جدول رمضان متوقف',
  'On · care sessions instead of the gym': 'مفعّل · جلسات عناية بدل النادي',
  'On · alongside training, with that area protected': 'مفعّل · مع التمرين، مع حماية تلك المنطقة',
  'Back or disc pain, shoulder, hernia or weakness with age? Gentle exercise in stages.':
    'ألم في الظهر أو الديسك أو الكتف، أو فتق، أو ضعف مع التقدم في العمر؟ تمارين لطيفة على مراحل.',
  'I want a rest day': 'أريد يوم راحة',
  'Ramadan schedule': 'جدول رمضان',
  'This is an exclusion, not diagnosis or rehabilitation.': 'هذا استبعاد، وليس تشخيصًا أو تأهيلًا.',
  "Rather say it in words? Try “focus on chest for 2 weeks” or “I don't like squats”. Message Kivo →":
    'تفضل قولها بالكلمات؟ جرّب «ركّز على الصدر أسبوعين» أو «لا أحب السكوات». راسل كيفو ←',
  'That name is taken, or you already have 7 days.': 'هذا الاسم مستخدم، أو لديك ٧ أيام بالفعل.',
  'Days rotate in this order by sessions done, not by weekday.':
    'تتعاقب الأيام بهذا الترتيب حسب الجلسات المنجزة، لا حسب أيام الأسبوع.',
  'These numbers shape every generated workout. Pick here or tell the coach in your own words, e.g. heavier weights and shorter rest.':
    'تشكّل هذه الأرقام كل تمرين يُعدّ لك. اختر هنا أو أخبر المدرب بكلماتك، مثل: أوزان أثقل وراحة أقصر.',
  'Rep style': 'نمط التكرارات',
  'Heavy 5–8': 'ثقيل ٥–٨',
  'How close to failure': 'مدى الاقتراب من الفشل',
  'Reps in reserve (RIR)': 'التكرارات المتبقية (RIR)',
  'how many more reps you could have done. Auto = 2 (beginners 3), and it creeps closer week by week until the deload week.':
    'كم تكرارًا إضافيًا كان بإمكانك أداؤه. تلقائي = ٢ (للمبتدئين ٣)، ويقترب أسبوعًا بعد أسبوع حتى أسبوع التخفيف.',
  'Beginners keep at least one rep in reserve.': 'يُبقي المبتدئون تكرارًا واحدًا على الأقل في الاحتياط.',
  'Rest between sets': 'الراحة بين المجموعات',
  'A deload week every few weeks': 'أسبوع تخفيف كل بضعة أسابيع',
  'Adjust the next set to how you did': 'عدّل المجموعة التالية حسب أدائك',
  'A clearly missed set lightens the next one; a very easy set adds one step.':
    'المجموعة الفائتة بوضوح تخفف التالية؛ والسهلة جدًا تضيف درجة واحدة.',
  'Smart: 3 before 5 reps or fewer, 2 before 6–8, one before a compound lift up to 12 reps.':
    'ذكي: ٣ قبل ٥ تكرارات أو أقل، و٢ قبل ٦–٨، وواحدة قبل تمرين مركب حتى ١٢ تكرارًا.',
  'Heavy and volume days for main lifts': 'أيام ثقيلة وأيام حجم للرفعات الأساسية',
  'A main lift trained twice a week: one day fewer reps and more weight, the other more reps.':
    'رفعة أساسية تُمرَّن مرتين في الأسبوع: يوم بتكرارات أقل ووزن أكبر، والآخر بتكرارات أكثر.',
  'Reset to defaults': 'إعادة الإعدادات الافتراضية',
  'Until removed': 'حتى الإزالة',
  "Nothing active. Tell the coach, e.g. “focus on chest for 2 weeks”, “my biceps aren't growing”, “I hate lunges” — these run free, without AI.":
    'لا تعديلات سارية. أخبر المدرب، مثلًا: «ركّز على الصدر أسبوعين»، «عضلة الباي لا تنمو»، «أكره الطعنات»؛ وهذا مجاني ودون ذكاء اصطناعي.',
  'More focus': 'تركيز أكثر',
  "I looked at your last 56 days. I'll explain why before anything changes.":
    'نظرت في آخر ٥٦ يومًا لك. سأشرح السبب قبل أن يتغير أي شيء.',
  'No suggestions right now. Your plan is on track.': 'لا اقتراحات الآن. خطتك تسير جيدًا.',
  'Why did this show up?': 'لماذا ظهر هذا؟',
  'What would change?': 'ما الذي سيتغير؟',
  'Your workouts are already at the longest setting (120 min).':
    'تمرينك على أطول مدة متاحة بالفعل (١٢٠ دقيقة).',
  'Your workouts are already at the shortest setting (15 min).':
    'تمرينك على أقصر مدة متاحة بالفعل (١٥ دقيقة).',
  'To adjust your food I need your details first: open Food and finish the one-minute setup.':
    'لأضبط طعامك أحتاج إلى بياناتك أولًا: افتح «الطعام» وأكمل الإعداد (دقيقة واحدة).',
  "Constant hunger: more protein, a gentler loss pace if you're cutting, and an extra snack. Lean on filling foods (beans, eggs, yogurt, vegetables, oats).":
    'جوع مستمر: بروتين أكثر، ونزول أهدأ إن كنت تخفض وزنك، ووجبة خفيفة إضافية. ركّز على ما يُشبع (فول، بيض، زبادي، خضار، شوفان).',
  'There are no snacks in your plan. If meals feel big, split them: say "4 meals".':
    'لا وجبات خفيفة في خطتك. إن كانت الوجبات كبيرة، نزيد عددها ونصغّرها: قل لي «٤ وجبات».',
  "That's already your food goal.": 'هذا هدف طعامك بالفعل.',
  'That day is already a rest day in your plan.': 'هذا اليوم راحة في خطتك بالفعل.',
  "That's your only training day; tell me another day that works.":
    'هذا يوم تمرينك الوحيد؛ أخبرني بيوم آخر يناسبك.',
  'That exercise is already allowed in your plan; say you like it to get it more often.':
    'هذا التمرين مسموح في خطتك بالفعل؛ إن أردته أكثر فقل لي «أحبه».',
  "No assessed check-in yet. Take 3 photos in Physique check-in and I'll tell you which muscles need work.":
    'لم تُقيَّم صور متابعة بعد. التقط ٣ صور في «صور المتابعة» وسأخبرك بالعضلات التي تحتاج إلى عمل.',
  "That's already your level in the program.": 'هذا مستواك في البرنامج بالفعل.',
  'End the current focus/adjustment and return to your normal balance':
    'سنوقف التركيز أو التعديل الحالي ونعيد برنامجك إلى توازنه المعتاد',
  'Let Kivo draft it in chat': 'دع كيفو يكتبه في المحادثة',
  'More suggestions': 'اقتراحات أخرى',
  'Meal ideas from your pantry': 'أفكار وجبات مما لديك',
  'Review weight trends & nutrition targets': 'مراجعة اتجاهات الوزن وأهداف التغذية',
  'Next week': 'الأسبوع القادم',
  'Let Kivo draft it': 'دع كيفو يُعدّه',
  'Active adjustments': 'التعديلات السارية',
  'Hide reviewed': 'أخفِ ما راجعته',
  'A review of your log, not a measure of muscle growth or recovery. Nothing changes without your OK.':
    'مراجعة لسجلك، لا قياس لنمو العضلات أو الاستشفاء. لا يتغير شيء دون موافقتك.',
  "Confirm a day only when all food, drinks, oil and snacks are logged. Confirmation is saved in your history. Editing a day's food requires confirmation again. Today is excluded because it has not finished.":
    'أكّد اليوم فقط عندما يُسجَّل كل الطعام والمشروبات والزيت والوجبات الخفيفة. يُحفظ التأكيد في سجلك. تعديل طعام يوم يتطلب تأكيدًا جديدًا. لا يُحسب اليوم الحالي لأنه لم ينتهِ.',
  'All food for this day is logged': 'كل طعام هذا اليوم مسجّل',
  'No entries; this is not counted as zero intake.': 'لا تسجيلات؛ ولا يُحسب ذلك صفرًا.',
  'This change was not saved. Please retry.': 'لم يُحفظ هذا التعديل. حاول مجددًا.',
  'Could not save confirmation. Retry.': 'تعذر حفظ التأكيد. أعد المحاولة.',
  "Save keeps your routine as it is. Review & start shows today's version: sets may drop for your recovery, rest is never below the exercise's recommendation, and you can edit while logging.":
    '«احفظ» يُبقي روتينك كما هو. «راجع وابدأ» يعرض نسخة اليوم: قد تقل المجموعات حسب استشفائك، ولا تقل الراحة عن توصية التمرين، ويمكنك التعديل أثناء التسجيل.',
  'Max reps': 'أقصى التكرارات',
  'Routine saved.': 'حُفظ الروتين.',
  'Could not save. You can store up to 20 routines.': 'تعذر الحفظ. يمكنك حفظ ٢٠ روتينًا على الأكثر.',
  '1.5 h after iftar': 'بعد الإفطار بساعة ونصف',
  '2.5 h after iftar': 'بعد الإفطار بساعتين ونصف',
  'Extras are optional. Your workout time is lifting only; extras go on top and you can skip them.':
    'الإضافات اختيارية. وقت تمرينك للأثقال فقط؛ وتضاف الإضافات فوقه ويمكنك تخطيها.',
  'Do one on its own now': 'أدِّ واحدة منفردة الآن',
  'You have a workout in progress. Finish it first, then start any of these.':
    'لديك تمرين جارٍ. أنهِه أولًا، ثم ابدأ أيًا من هذه.',
  'Extras are optional: your chosen workout time is lifting only; each extra part goes on top and has a Skip button during the workout.':
    'الإضافات اختيارية: وقت التمرين الذي اخترته للأثقال فقط؛ وكل جزء إضافي يضاف فوقه وله زر «تخطَّ» أثناء التمرين.',
  'Steady cardio = a pace you can talk at (the talk test). Easiest on recovery.':
    'الكارديو الثابت = إيقاع يمكنك التحدث معه (اختبار الكلام). الأسهل على الاستشفاء.',
  'Hard intervals never go on the day before leg day, so your legs stay fresh.':
    'لا تأتي الفترات الشديدة أبدًا في اليوم السابق ليوم الأرجل، لتبقى ساقاك مرتاحتين.',
  'At 60+ or in Care mode, cardio stays low-impact.':
    'من سن الستين أو في وضع العناية يبقى الكارديو خفيفًا على المفاصل.',
  'Two back to back or a 2–6 circuit · for the workout in progress':
    'تمرينان متتاليان أو دائرة من ٢–٦ · للتمرين الجاري',
  'Enter dates and local times for your location. These are scheduling preferences, not calculated prayer times or medical advice. Food and water targets do not change automatically.':
    'أدخل التواريخ والأوقات المحلية لموقعك. هذه تفضيلات للجدول، لا مواقيت صلاة محسوبة ولا نصيحة طبية. لا تتغير أهداف الطعام والماء تلقائيًا.',
  'Dates are year-month-day (e.g. 2027-02-08) and times are 24 h (18:05 = 6:05 PM). Or use the buttons.':
    'التاريخ سنة-شهر-يوم (مثل 2027-02-08) والوقت بنظام ٢٤ ساعة (18:05 = ٦:٠٥ م). أو استخدم الأزرار.',
  Until: 'حتى',
  "Lighter demand uses about 75% of sets, at least one, with at least 3 reps in reserve. It does not increase load. Food and water targets don't change by themselves.":
    'الجهد الأخف يستخدم نحو ٧٥٪ من المجموعات، واحدة على الأقل، مع ٣ تكرارات احتياطية على الأقل. لا يزيد الوزن. لا تتغير أهداف الطعام والماء من تلقاء نفسها.',
  "That date isn't valid": 'هذا التاريخ غير صالح',
  'Saved. Lighter demand applies to new workouts.': 'حُفظ. يسري الجهد الأخف على التمارين الجديدة.',
  'Select exercises in order. Do one set of each, then repeat the round. Recorded sets stay intact.':
    'اختر التمارين بالترتيب. أدِّ مجموعة من كل منها ثم كرر الجولة. تبقى المجموعات المسجّلة كما هي.',
  'Start a workout to choose its exercises, then save it as a routine.':
    'ابدأ تمرينًا لاختيار تمارينه، ثم احفظه روتينًا.',
  "Start today's workout": 'ابدأ تمرين اليوم',
  'Group ready. The workout shows the next movement and rest between rounds.':
    'المجموعة جاهزة. يعرض التمرين الحركة التالية والراحة بين الجولات.',
  'Weights and machines: the regular program in any gym.': 'أوزان وأجهزة: البرنامج المعتاد في أي نادٍ.',
  'Anyone after muscle, strength or fitness. The best start.':
    'كل من يريد العضل أو القوة أو اللياقة. أفضل بداية.',
  'The default. Your goal, days and split come from Program.':
    'الافتراضي. هدفك وأيامك وتقسيمك من «البرنامج».',
  'Bodyweight ladders you climb step by step, plus skills.': 'سلالم بوزن الجسم تصعدها خطوة بخطوة، مع مهارات.',
  'You train at home or in a park, or want a handstand or muscle-up.':
    'تتمرن في المنزل أو الحديقة، أو تريد الوقوف على اليدين أو الماسل أب.',
  'Your goal becomes Calisthenics, the split follows your days, plus a 2-minute level check.':
    'يصبح هدفك الكالستنكس، ويتبع التقسيم أيامك، مع اختبار مستوى من دقيقتين.',
  'You want levelled pull-ups and push-ups, with legs on weights.':
    'تريد العقلة والضغط على مستويات، والأرجل بالأثقال.',
  "You choose what's bodyweight and what's weights, same day or alternating days.":
    'تختار ما يكون بوزن الجسم وما يكون بالأثقال، في اليوم نفسه أو في أيام متبادلة.',
  'You like intensity and variety, or train in a box.': 'تحب الشدة والتنوع، أو تتمرن في صالة كروس فت.',
  'Heavy squat, bench and deadlift for strength.': 'سكوات وبنش وديدلفت ثقيلة من أجل القوة.',
  'You want to lift heavier, or have a meet.': 'تريد رفع أوزان أثقل، أو لديك بطولة.',
  'Sessions start with the three lifts; loads come from your maxes.':
    'تبدأ الجلسات بالرفعات الثلاث؛ وتأتي الأوزان من أوزانك القصوى.',
  "Style shapes your whole program. Want just one workout in another style? Change it on Today's workout.":
    'يشكّل الأسلوب برنامجك كله. تريد تمرينًا واحدًا بأسلوب آخر؟ غيّره من «تمرين اليوم».',
  'Your past workouts and fatigue count in every style. You can switch back any time, with Undo after each change.':
    'تمارينك السابقة وإرهاقك محسوبة في كل الأساليب. يمكنك العودة في أي وقت، مع «تراجع» بعد كل تغيير.',
  'Changes: ': 'يتغير: ',
  'From your next workout': 'ابتداءً من تمرينك القادم',
  "Today's workout only": 'تمرين اليوم فقط',
  'Your history still counts, and Undo appears after saving.': 'يبقى سجلك محسوبًا، ويظهر «تراجع» بعد الحفظ.',
  'If you go back to weights, your goal becomes Fitness, and you can change it any time.':
    'إن عدت إلى الأثقال يصبح هدفك اللياقة، ويمكنك تغييره في أي وقت.',
  'The first two sessions are short and light so your body adapts.':
    'أول جلستين قصيرتان وخفيفتان ليعتاد جسمك.',
  'Loads come from your sets. A max test is optional and off for beginners, 60+ and Care mode.':
    'تأتي الأوزان من مجموعاتك. اختبار الوزن الأقصى اختياري ومتوقف للمبتدئين ومن بلغوا الستين وفي وضع العناية.',
  'Pulling and pushing go bodyweight, legs stay on weights; you can change that.':
    'السحب والدفع بوزن الجسم، وتبقى الأرجل بالأثقال؛ ويمكنك تغيير ذلك.',
  'Your goal and days stay. The program goes back to weights and machines.':
    'يبقى هدفك وأيامك. ويعود البرنامج إلى الأوزان والأجهزة.',
  'Tap any ladder to see its details or change your level.': 'اضغط أي سلّم لترى تفاصيله أو تغيّر مستواك.',
  'Mode settings': 'إعدادات الوضع',
  'General training, not a rehab programme. Sharp wrist, elbow or shoulder pain: stop and step back a level.':
    'تدريب عام، لا برنامج تأهيل. عند ألم حاد في الرسغ أو المرفق أو الكتف: توقف وانزل مستوى.',
  'Part of your hybrid': 'جزء من برنامجك الهجين',
  'How do ladders work?': 'كيف تعمل السلالم؟',
  'How this mode works': 'كيف يعمل هذا الوضع',
  'Each movement has a ladder from easiest to hardest (push-ups, pull-ups, dips, squats…). You train your own step.':
    'لكل حركة سلّم من الأسهل إلى الأصعب (الضغط، العقلة، المتوازي، السكوات…). تتمرن على درجتك أنت.',
  'Hit the target (e.g. 3 × 8 reps or a 15-second hold) and you move up a step automatically. Mark it easy twice near the target and you move up early.':
    'حقق الهدف (مثل ٣ × ٨ تكرارات أو ثبات ١٥ ثانية) فتصعد درجة تلقائيًا. وإن سجّلته سهلًا مرتين قرب الهدف فتصعد مبكرًا.',
  "Skills (handstand, front lever, planche…) come first while you're fresh, with capped hold time to protect tendons.":
    'تأتي المهارات (الوقوف على اليدين، الفرونت ليفر، البلانش…) أولًا وأنت في كامل نشاطك، بوقت ثبات محدود لحماية الأوتار.',
  'Fatigue and the muscle map count hold time and your bodyweight. After more than two weeks off you ease back in.':
    'يحسب الإرهاق وخريطة العضلات وقت الثبات ووزن جسمك. وبعد انقطاع يزيد على أسبوعين تعود تدريجيًا.',
  "You're on the hybrid: these skills and ladders run in your program.":
    'أنت على البرنامج الهجين: هذه المهارات والسلالم ضمن برنامجك.',
  'Hybrid settings': 'إعدادات البرنامج الهجين',
  'This changes: goal to calisthenics, and the split by your days (full body up to 3, upper/lower at 4, push/pull/legs at 5–6).':
    'يتغير: الهدف إلى الكالستنكس، والتقسيم حسب أيامك (الجسم كله حتى ٣، علوي وسفلي عند ٤، دفع وسحب وأرجل عند ٥–٦).',
  'Calisthenics mode is on. Answer the level check below so you start at your level.':
    'وضع الكالستنكس مفعّل. أجب عن اختبار المستوى أدناه لتبدأ من مستواك.',
  'Building on this step': 'تبني قدرتك في هذه الدرجة',
  'Locked for now': 'مقفل حاليًا',
  "Needs kit you don't have": 'يحتاج إلى أدوات ليست لديك',
  'No skill picked yet. Handstand, front lever, muscle-up…':
    'لم تُختر مهارة بعد. الوقوف على اليدين، الفرونت ليفر، الماسل أب…',
  'Pick a skill': 'اختر مهارة',
  'For the next step: ': 'للدرجة التالية: ',
  'Every group is on the gym in your hybrid right now. Change it in Hybrid settings.':
    'كل المجموعات على الأثقال في برنامجك الهجين الآن. غيّر ذلك من إعدادات البرنامج الهجين.',
  'Your levels are kept if you come back': 'تبقى مستوياتك محفوظة إن عدت',
  'Two minutes: answer what you know; anything you skip keeps its level.':
    'دقيقتان: أجب عما تعرفه؛ وما تتخطاه يبقى على مستواه.',
  'Set my levels': 'حدد مستوياتي',
  'Each ladder is set to your level. If one feels off, change it from its ladder.':
    'ضُبط كل سلّم على مستواك. إن بدا أحدها غير مناسب فغيّره من سلّمه.',
  'Needs a bar, dip bars or rings depending on the step. Add the kit under Your kit in Mode settings.':
    'يحتاج إلى عقلة أو متوازٍ أو حلقات حسب الدرجة. أضف الأداة من «أدواتك» في إعدادات الوضع.',
  'No sets logged on this step yet.': 'لا مجموعات مسجّلة على هذه الدرجة بعد.',
  'Pick the hardest step you can do cleanly at its target today.':
    'اختر أصعب درجة يمكنك أداؤها بإتقان عند هدفها اليوم.',
  'Fewer reps on a harder step: the fastest way to skills.':
    'تكرارات أقل على درجة أصعب: أسرع طريق إلى المهارات.',
  "You're at the straight-arm limit; adding another replaces the oldest.":
    'بلغت الحد الأقصى لمهارات الذراع المفرودة؛ وإضافة أخرى تحل محل الأقدم.',
  'Once the bodyweight version is easy (3 × 8). Needs a dip belt or weight vest.':
    'عندما تصبح نسخة وزن الجسم سهلة (٣ × ٨). تحتاج إلى حزام أوزان أو سترة أوزان.',
  'No kit': 'لا أدوات',
  'Where do you train? Pick one, then adjust the kit if needed.':
    'أين تتمرن؟ اختر مكانًا ثم عدّل الأدوات عند الحاجة.',
  'This is the same kit as your place in Places & equipment.':
    'هذه هي أدوات مكانك نفسها في «الأماكن والأجهزة».',
  ' with a 4–5 s lowering': ' مع نزول في ٤–٥ ثوانٍ',
  "Target reached! The next step ({name}) needs kit you don't have: add it under Your kit in Mode settings.":
    'بلغت الهدف! يحتاج المستوى التالي ({name}) إلى أداة ليست لديك: أضفها من «أدواتك» في «إعدادات الوضع».',
  "Your training style isn't hybrid right now. These settings apply once you pick it.":
    'أسلوب تمرينك ليس هجينًا الآن. تسري هذه الإعدادات حين تختاره.',
  "Each muscle has one weekly budget. If pull-ups worked your back, the gym lifts won't repeat that work.":
    'لكل عضلة رصيد أسبوعي واحد. إن عمل ظهرك في العقلة فلن تكرر الأثقال العمل نفسه.',
  'Bodyweight training with progression ladders and skills': 'تدريب بوزن الجسم بسلالم متدرجة ومهارات',
  'You trained {times} and levelled up on {ladders}.': 'تدربت {times}، وصعدت درجة في {ladders}.',
  'You trained {times}.': 'تدربت {times}.',
  'Stuck for a while: {ladders}': 'متوقف منذ مدة: {ladders}',
  'You missed {workouts}; nothing was reset.': 'فاتك {workouts}، ولم يُصفَّر شيء.',
  'Step back on the stuck ones': 'انزل درجة في المتوقف',
  '8–12 reps or 15–30 s holds before moving up.': '٨–١٢ تكرارًا أو ثبات ١٥–٣٠ ثانية قبل أن تصعد درجة.',
  '12–20 reps or 30–60 s holds before moving up.': '١٢–٢٠ تكرارًا أو ثبات ٣٠–٦٠ ثانية قبل أن تصعد درجة.',
  '{days} off, so one step back.': 'غبت {days}، فعدنا درجة واحدة.',
  '{days} off, so you start at the bottom of the range.': 'غبت {days}، فتبدأ من أول المدى.',
  '{best} of {minBest} reps: {name}': '{best} من {minBest} تكرار: {name}',
  'Your added load ({percent}% of bodyweight) is about as hard as: {name}':
    'وزنك الإضافي ({percent}٪ من وزنك) يعادل في صعوبته: {name}',
  'Next step: {name}': 'الدرجة التالية: {name}',
  'Next: {name}': 'التالي: {name}',
  'Needs a bar, dip bars or rings depending on the step.': 'يحتاج إلى عقلة أو متوازٍ أو حلقات حسب الدرجة.',
  'That step is still locked, so you train the one before it: {reason}':
    'هذه الدرجة ما زالت مقفلة، فتتمرن على التي قبلها: {reason}',
  'Four weeks have passed: re-test so your levels stay accurate.':
    'مرت ٤ أسابيع: أعد الاختبار لتبقى مستوياتك دقيقة.',
  'What you train for': 'هدفك من التدريب',
  'Back to regular training': 'عُد إلى التمرين المعتاد',
  'Pick the skills you want to learn. At most {max} straight-arm skills (levers, planche, flag) at a time.':
    'اختر المهارات التي تريد تعلمها. على الأكثر {max} من مهارات الذراع المفرودة (ليفر، بلانش، فلاج) في الوقت نفسه.',
  'Back to regular training. Your calisthenics levels are kept if you come back.':
    'عدت إلى التمرين المعتاد. تبقى مستوياتك في الكالستنكس محفوظة إن رجعت.',
  'Almost ready': 'جاهز تقريبًا',
  'Step {i} of {n}': 'درجة {i} من {n}',
  'Target: a clean {exit}-second hold every set': 'الهدف: ثبات متقن {exit} ث في كل مجموعة',
  "Needs {count} of {name} • you're at {best}": 'يحتاج إلى {count} {name} • أنت عند {best}',
  'Levelled up!': 'صعدت درجة!',
  'Stepped back': 'عدنا درجة',
  'Chosen groups use a calisthenics ladder; the rest use gym lifts.':
    'ما تختاره يسير على سلّم كالستنكس، والباقي أثقال.',
  'Gym until you add kit for the ladder (a bar, dip bars…)': 'أثقال حتى تضيف أداة للسلّم (عقلة، متوازٍ…)',
  'Pull-up and row ladders, from hanging to one-arm work.':
    'سلالم العقلة والتجديف، من التعلّق حتى اليد الواحدة.',
  'Pulldowns and rows with weights and machines.': 'سحب عالٍ وتجديف بالأوزان والأجهزة.',
  'Squat ladder up to pistols, plus single-leg bridges and RDLs.':
    'سلّم السكوات حتى البيستول، ومعه جسر الحوض والرفعة الرومانية بساق واحدة.',
  'Gym first: bodyweight is light for legs until pistol squats.':
    'الأثقال أولًا: وزنك خفيف على ساقيك حتى البيستول.',
  'Calisthenics ladders and gym lifts in one plan': 'سلالم كالستنكس وأثقال في خطة واحدة',
  "Choose below what's bodyweight and what's gym. Each choice shows from your next workout.":
    'اختر أدناه ما يكون بوزنك وما يكون بالأثقال. يظهر كل اختيار من تمرينك القادم.',
  "What's bodyweight?": 'ما الذي بوزنك؟',
  'Every workout has skills, ladders and gym lifts.': 'في كل تمرين مهارات وسلالم وأثقال.',
  'A calisthenics day, then a gym day, in turn.': 'يوم كالستنكس ويوم أثقال، بالتناوب.',
  'Use the hybrid': 'استخدم البرنامج الهجين',
  'Every set comes out of one weekly budget per muscle, so no muscle gets double work.':
    'تُخصم كل مجموعة من رصيد العضلة الأسبوعي، فلا تعمل عضلة ضعف ما يلزم.',
  'A pull-up set and a pulldown set count the same for back and biceps, in fatigue and the muscle map too.':
    'مجموعة العقلة مثل مجموعة السحب العالي للظهر والعضلة ذات الرأسين، وفي الإرهاق وخريطة العضلات أيضًا.',
  "So when a ladder trains a muscle, the gym lifts only fill what's left instead of repeating it.":
    'فإذا درّب السلّم عضلة، أكملت الأثقال ما تبقى فقط.',
  'On your days from Program': 'في أيام برنامجك',
  'Hybrid is on. Your next workout has calisthenics and gym lifts.':
    'البرنامج الهجين مفعّل. في تمرينك القادم كالستنكس وأثقال.',
  'Straight arms: tendons adapt slowly, so add time gradually.':
    'ذراعان مفرودتان: تتكيف الأوتار ببطء، فزد الوقت تدريجيًا.',
  'Mild discomfort up to 3/10 is fine. More than that, make the movement smaller or skip it.':
    'الانزعاج الخفيف حتى ٣ من ١٠ مقبول. وإن زاد فصغّر الحركة أو تخطَّها.',
  'Stop right away if pain turns sharp, travels down an arm or leg, or you feel tingling or weakness.':
    'توقف فورًا إن أصبح الألم حادًا، أو امتد إلى ذراع أو ساق، أو شعرت بتنميل أو ضعف.',
  "Pain that's worse the next morning means it was too much — go gentler next time.":
    'ألم يزداد في صباح اليوم التالي يعني أن الجهد كان زائدًا؛ خفف في المرة القادمة.',
  'Breathe the whole time; never hold your breath.': 'تنفس طوال الوقت؛ ولا تحبس نفسك أبدًا.',
  'Care mode is not treatment or a diagnosis. Read the full text':
    'وضع العناية ليس علاجًا ولا تشخيصًا. اقرأ النص الكامل',
  "We couldn't call from here. Call the ambulance from any phone.":
    'لم نتمكن من الاتصال من هنا. اتصل بالإسعاف من أي هاتف.',
  "You reported a new symptom, so Care mode is paused. If it's severe or sudden, call emergency services (123 in Egypt) or go to an emergency department; otherwise see a doctor before continuing.":
    'سجّلت عرضًا جديدًا، لذلك توقف وضع العناية. إن كان العرض شديدًا أو مفاجئًا فاتصل بالإسعاف (١٢٣ في مصر) أو توجه إلى الطوارئ؛ وإلا فراجع طبيبًا قبل أن تتابع.',
  "You reported a new symptom. Sessions wait until a doctor says it's okay.":
    'سجّلت عرضًا جديدًا. تنتظر الجلسات حتى يوافق طبيب.',
  'Pain after recent sessions at {pain}/10 or below': 'الألم بعد الجلسات الأخيرة {pain} من ١٠ أو أقل',
  'Last stage: {sessions} more with low pain.': 'المرحلة الأخيرة: {sessions} أخرى بألم منخفض.',
  'Last stage: pain just has to stay low.': 'المرحلة الأخيرة: يبقى أن يظل الألم منخفضًا.',
  'To move up: {sessions} and {days} more, with pain staying at 3/10 or below.':
    'للمرحلة التالية: بقي {sessions} و{days}، مع ألم لا يزيد على ٣ من ١٠.',
  'To move up: {sessions} more, with pain staying at 3/10 or below.':
    'للمرحلة التالية: بقي {sessions}، مع ألم لا يزيد على ٣ من ١٠.',
  'To move up: {days} more, with pain staying at 3/10 or below.':
    'للمرحلة التالية: بقي {days}، مع ألم لا يزيد على ٣ من ١٠.',
  'To move up: pain staying at 3/10 or below.': 'للمرحلة التالية: ألم لا يزيد على ٣ من ١٠.',
  'If a professional advised it • at least {sessions} per stage':
    'إن نصحك مختص بذلك • {sessions} على الأقل في كل مرحلة',
  'You move up after at least {sessions} and {days} with pain staying at {pain}/10 or below. If pain rises, we suggest going back.':
    'تنتقل بعد {sessions} على الأقل و{days}، مع ألم لا يزيد على {pain} من ١٠. وإن زاد الألم نقترح أن تعود مرحلة.',
  'Pain in recent sessions': 'الألم في الجلسات الأخيرة',
  'Scores go to our server with your plan request; nobody else sees them unless you share them.':
    'تُرسل أرقامك إلى خادمنا مع طلب الخطة، ولا يراها أحد غيرنا إلا إذا شاركتها.',
  'If a symptom is severe or sudden: call emergency services (123 in Egypt) or go to an emergency department.':
    'إن كان العرض شديدًا أو مفاجئًا: اتصل بالإسعاف (١٢٣ في مصر) أو توجه إلى الطوارئ.',
  'Mark "I understand and agree" first.': 'حدد «أفهم وأوافق» أولًا.',
  'I understand and agree; this is at my own risk': 'أفهم وأوافق، وهذا على مسؤوليتي',
  "This needs urgent medical help now. Call emergency services (123 in Egypt) or go to an emergency department. Don't start any exercise.":
    'هذا يحتاج إلى مساعدة طبية عاجلة الآن. اتصل بالإسعاف (١٢٣ في مصر) أو توجه إلى الطوارئ. لا تبدأ أي تمرين.',
  "Your health comes first. Training waits until a doctor says it's okay.":
    'صحتك أولًا. ينتظر التمرين حتى يطمئنك طبيب.',
  'Back to my training without Care mode': 'العودة إلى تمريني دون وضع العناية',
  'Gentle exercise for joints, back, posture and older adults':
    'تمارين لطيفة للمفاصل والظهر والقوام وكبار السن',
  'Every session starts with a pain check. If something hurts more than 3/10, make it smaller or skip it.':
    'تبدأ كل جلسة بسؤال عن الألم. إن آلمك شيء أكثر من ٣ من ١٠ فصغّر الحركة أو تخطَّها.',
  'A doctor has checked me — answer the questions again': 'فحصني طبيب؛ أجب عن الأسئلة مجددًا',
  'Care first • instead of the gym on training days': 'العناية أولًا • بدل النادي في أيام التمرين',
  'we ask about pain before and after': 'نسأل عن الألم قبل الجلسة وبعدها',
  'What are the stages?': 'ما المراحل؟',
  'On this phone only': 'على هذا الهاتف فقط',
  'Quick reads': 'قراءات سريعة',
  'Someone is checking on you': 'هناك من يطمئن عليك',
  'Someone to check on you': 'شخص يطمئن عليك',
  'Pain scores stay on this phone only.': 'تبقى درجات الألم على هذا الهاتف فقط.',
  'This is not treatment': 'هذا ليس علاجًا',
  "Please see a doctor or physiotherapist first. Once they've checked you and okayed exercise, come back and answer again.":
    'راجع طبيبًا أو اختصاصي علاج طبيعي أولًا. وبعد أن يفحصك ويوافق على التمرين، عُد وأجب مجددًا.',
  "We'll go gently. First, let's check exercise is right for you today.":
    'سنمضي بلطف. لنتأكد أولًا من أن التمرين مناسب لك اليوم.',
  'Before anything else': 'قبل أي شيء',
  'These are signs a doctor should check first. Mark only the ones that apply.':
    'هذه علامات ينبغي أن يفحصها طبيب أولًا. حدد ما ينطبق عليك فقط.',
  'This is not treatment.': 'هذا ليس علاجًا.',
  'General gentle exercises in stages (calm, control, strength) that ask about pain before and after every session. If a professional gave you exercises, follow theirs first.':
    'تمارين عامة لطيفة على مراحل (تهدئة، تحكم، قوة) تسأل عن الألم قبل كل جلسة وبعدها. وإن أعطاك مختص تمارين فتمارينه أولى.',
  'Read the full text': 'اقرأ النص الكامل',
  'None of these • Next': 'لا شيء من هذه • التالي',
  'Pick 1–3 areas so each session stays focused (6 at most). If your pain is somewhere not listed, see a physiotherapist.':
    'اختر من منطقة إلى ٣ مناطق لتبقى كل جلسة مركزة (٦ على الأكثر). إن كان ألمك في مكان غير مذكور فراجع اختصاصي علاج طبيعي.',
  'Questions about this area': 'أسئلة عن هذه المنطقة',
  'Signs for the areas you picked. Mark only the ones that apply.':
    'علامات تخص المناطق التي اخترتها. حدد ما ينطبق عليك فقط.',
  'No extra questions for these areas.': 'لا أسئلة إضافية لهذه المناطق.',
  "Without a doctor's okay we can't start the hernia program.": 'لا يمكننا بدء برنامج الفتق دون موافقة طبيب.',
  'None of these': 'لا شيء من هذه',
  'How should it fit with your training?': 'كيف ينسجم مع تمرينك؟',
  "Care sessions on your training days instead of the gym, until you're ready. Best when pain is recent or flares with movement.":
    'جلسات عناية في أيام تمرينك بدل النادي، حتى تصبح مستعدًا. الأنسب عندما يكون الألم حديثًا أو يشتد مع الحركة.',
  'Keep training; we leave out movements that load that area, add two care drills before lifting, and put care sessions on rest days.':
    'واصل التمرين؛ نستبعد الحركات التي تحمّل تلك المنطقة، ونضيف تمريني عناية قبل الأثقال، ونضع جلسات العناية في أيام الراحة.',
  'Sessions go on the training days set in your program.': 'تكون الجلسات في أيام التمرين المحددة في برنامجك.',
  "Pain has stayed low over your last sessions. You're ready for the next stage if you feel good.":
    'بقي الألم منخفضًا في جلساتك الأخيرة. أنت مستعد للمرحلة التالية إن كنت تشعر بخير.',
  "You've finished all three stages with low pain. You can ease back into regular training; keeping one or two care sessions a week is a good idea.":
    'أتممت المراحل الثلاث بألم منخفض. يمكنك العودة تدريجيًا إلى التمرين المعتاد؛ والإبقاء على جلسة عناية أو جلستين في الأسبوع فكرة جيدة.',
  'Pain went up after recent sessions. Keep it gentler: smaller range, fewer reps. If it keeps happening, go back a stage or ask a physiotherapist.':
    'زاد الألم بعد الجلسات الأخيرة. خفف: مدى أصغر وتكرارات أقل. وإن تكرر ذلك فعُد مرحلة أو اسأل اختصاصي علاج طبيعي.',
  "This stage's drills": 'تمارين هذه المرحلة',
  'Change the stage yourself': 'غيّر المرحلة بنفسك',
  'Dumbbells only': 'دمبل فقط',
  'Pick muscles': 'اختر العضلات',
  'Weights you entered at setup, or your powerlifting maxes':
    'الأوزان التي أدخلتها في البداية، أو أوزانك القصوى في رفع القوة',
  'Handstand walk': 'المشي على اليدين',
  'The same movements with falling reps (like 21-15-9), as fast as you can.':
    'الحركات نفسها بتكرارات متناقصة (مثل 21-15-9)، بأسرع ما يمكنك.',
  'Rep scheme': 'نظام التكرارات',
  'More protein': 'بروتين أكثر',
  'No fish': 'دون سمك',
  'Adjust the rest of today': 'اضبط بقية اليوم',
  'After off-plan food': 'بعد طعام خارج الخطة',
  'Make it cheaper': 'اجعلها أرخص',
  'Cheaper swaps for the week': 'بدائل أرخص لهذا الأسبوع',
  "Best dish for what's left": 'أفضل طبق لما تبقى',
  Unknown: 'غير معروف',
  'good for your age': 'جيد لعمرك',
  'This week': 'هذا الأسبوع',
  'just now': 'الآن',
  yesterday: 'أمس',
  "Careful • can't be undone": 'انتبه • لا يمكن التراجع',
  'Gym terms from your country': 'مصطلحات النادي في بلدك',
  'Also show English exercise names': 'إظهار أسماء التمارين بالإنجليزية أيضًا',
  'Sets foods, currency and gym names': 'يحدد الأطعمة والعملة وأسماء تمارين النادي',
  'Dark, light or same as the phone': 'داكن أو فاتح أو كما في الهاتف',
  'Replay the tour': 'أعد الجولة',
  'Kivo walks you through the app in two minutes': 'يأخذك كيفو في جولة داخل التطبيق في دقيقتين',
  'Show tips again': 'أظهر النصائح مجددًا',
  'Tips you dismissed show once more': 'تظهر النصائح التي أغلقتها مرة أخرى',
  'Says the next weight and when rest ends': 'يذكر الوزن التالي وانتهاء الراحة',
  'Confirms the set saved without looking': 'يؤكد حفظ المجموعة دون أن تنظر',
  'Your gym, home and kit': 'ناديك ومنزلك وأدواتك',
  'Auto-pause when rest ends • overrun reminder': 'توقف تلقائي عند انتهاء الراحة • تذكير عند التأخر',
  'Redo setup': 'أعد الإعداد',
  'Your answers are filled in • change only what you want': 'إجاباتك معبأة • غيّر ما تريد فقط',
  'Calculate or edit them yourself': 'احسبها أو عدّلها بنفسك',
  'Milk, egg, wheat, sesame, nuts…': 'حليب، بيض، قمح، سمسم، مكسرات…',
  'Health data': 'البيانات الصحية',
  'Sync now': 'زامن الآن',
  'We learn why it crashed, without personal data': 'نعرف سبب التعطل، دون بيانات شخصية',
  'Export on-device data': 'صدّر بيانات الجهاز',
  'A file with your workouts, food and measurements': 'ملف يضم تمارينك وطعامك وقياساتك',
  'Who made the art and exercise data': 'من أعدّ الرسومات وبيانات التمارين',
  'What we collect, why, and who processes it': 'ما نجمعه ولماذا ومن يعالجه',
  'Erases the account and all its server data at once': 'يمحو الحساب وكل بياناته على الخادم دفعة واحدة',
  'Skip (recommended)': 'تخطَّ (موصى به)',
  'Why we ask': 'لماذا نسأل',
  'Follow device language': 'اتبع لغة الجهاز',
  'Other languages': 'لغات أخرى',
  'Select language': 'اختر اللغة',
  'No friends yet. Add a friend by username or scan their QR.':
    'لا أصدقاء بعد. أضف صديقًا باسم المستخدم أو امسح رمز QR الخاص به.',
  'The board is optional. Join with a pseudonym; only training days show.':
    'الترتيب اختياري. انضم باسم مستعار؛ ولا تظهر إلا أيام التمرين.',
  'Sign in to add your friends': 'سجّل الدخول لإضافة أصدقائك',
  'Loading…': 'جارٍ التحميل…',
  More: 'المزيد',
  'The friends service is not configured on the server yet.': 'خدمة الأصدقاء غير مهيأة على الخادم بعد.',
  "The friends service isn't available right now. Please retry.": 'خدمة الأصدقاء غير متاحة الآن. حاول مجددًا.',
  'Saved in the inbox, but phone notification delivery failed.':
    'حُفظت في الوارد، لكن تعذر إرسال تنبيه الهاتف.',
  'That username is taken. Choose another.': 'اسم المستخدم هذا مأخوذ. اختر غيره.',
  'You checked in recently. Try again in a few hours.': 'اطمأننت عليه مؤخرًا. حاول مجددًا بعد بضع ساعات.',
  'You sent a high five a moment ago. Wait a few minutes.': 'أرسلت تشجيعًا قبل لحظات. انتظر بضع دقائق.',
  "You've started several live sessions today. Try tomorrow.": 'بدأت عدة جلسات مباشرة اليوم. حاول غدًا.',
  "You've sent three invites to this friend in 24 hours. Try tomorrow.":
    'أرسلت ثلاث دعوات إلى هذا الصديق خلال ٢٤ ساعة. حاول غدًا.',
  'Up to three care helpers.': 'ثلاثة أشخاص على الأكثر للاطمئنان عليك.',
  'Unavailable. Check the username and friendship.': 'غير متاح. راجع اسم المستخدم والصداقة.',
  'Could not save. Check the details and retry.': 'تعذر الحفظ. راجع البيانات وحاول مجددًا.',
  'Share availability with friends and groups': 'شارك أوقاتك المتاحة مع الأصدقاء والمجموعات',
  'Tell friends when I start training': 'أخبر الأصدقاء عندما أبدأ التمرين',
  "Receive friends' workout-start alerts": 'استقبل تنبيهات بدء تمرين الأصدقاء',
  'Friendly nudges with friends (session counts only)': 'تشجيع ودي مع الأصدقاء (عدد الجلسات فقط)',
  'Private friends board (training days only)': 'ترتيب خاص مع الأصدقاء (أيام التمرين فقط)',
  'Works only with friends who also turned it on and share workouts. We compare sessions this week only, never weights, records or bodies. At most once a week.':
    'يعمل فقط مع الأصدقاء الذين فعّلوه أيضًا ويشاركون تمارينهم. نقارن جلسات هذا الأسبوع فقط، ولا نقارن أبدًا الأوزان أو الأرقام القياسية أو الأجسام. مرة في الأسبوع على الأكثر.',
  'You appear only to friends who also turned it on, and only while you share workouts. A mute either way hides you from each other.':
    'تظهر فقط للأصدقاء الذين فعّلوه أيضًا، وما دمت تشارك تمارينك. الكتم من أي طرف يخفي كلًا منكما عن الآخر.',
  'This is what friends search for': 'هذا ما يبحث عنه أصدقاؤك',
  'Training with a friend is easier. Pick a username and friends add you by it or by QR.':
    'التمرين مع صديق أسهل. اختر اسم مستخدم ليضيفك الأصدقاء به أو برمز QR.',
  ' was taken. Pick one of these': ' مأخوذ. اختر واحدًا من هذه',
  'What will friends see?': 'ماذا سيرى الأصدقاء؟',
  'Friends, hours and invites • your location stays private': 'أصدقاء وأوقات ودعوات • يبقى موقعك خاصًا',
  'Who sees what': 'من يرى ماذا',
  'Available now': 'متاح الآن',
  'Not available now': 'غير متاح الآن',
  Unavailable: 'غير متاح',
  'One date only': 'تاريخ واحد فقط',
  'Unavailable on that date': 'غير متاح في ذلك التاريخ',
  'Your friend code, @': 'رمز صداقتك، @',
  'when you start': 'عندما تبدأ',
  'Friends see only your name. Never your weights, photos or location.':
    'يرى الأصدقاء اسمك فقط. لا أوزانك ولا صورك ولا موقعك أبدًا.',
  'Sharing is unavailable here; share your username.': 'المشاركة غير متاحة هنا؛ شارك اسم المستخدم.',
  'That is not a Velmo friend code': 'هذا ليس رمز صداقة من فيلمو',
  'Invalid code • lower-case letters, digits and _ • 3 to 24':
    'رمز غير صالح • حروف إنجليزية صغيرة وأرقام و_ • من ٣ إلى ٢٤',
  "Lower-case letters, digits and _ • 3 to 24 • or paste your friend's link":
    'حروف إنجليزية صغيرة وأرقام و_ • من ٣ إلى ٢٤ • أو الصق رابط صديقك',
  'Looking…': 'جارٍ البحث…',
  "That's your own name 🙂": 'هذا اسمك أنت 🙂',
  'No one has that name. Check the letters, or ask them to open Friends and show you their code.':
    'لا أحد بهذا الاسم. راجع الحروف، أو اطلب منه فتح «الأصدقاء» ليريك رمزه.',
  'Scan their QR instead': 'امسح رمز QR الخاص به بدلًا من ذلك',
  'Invalid friend code': 'رمز صداقة غير صالح',
  "They'll get a request. They see nothing about you until they accept.":
    'سيصله طلب. ولن يرى عنك شيئًا حتى يقبل.',
  "I'm in": 'سأحضر',
  'In 30 min': 'بعد ٣٠ دقيقة',
  ' asks: gym?': ' يسأل: نتمرن؟',
  Now: 'الآن',
  'Times in': 'الأوقات بتوقيت',
  'Times in their zone': 'الأوقات بتوقيته',
  'That time has passed; pick another.': 'مضى هذا الوقت؛ اختر غيره.',
  Decline: 'رفض',
  'Upcoming sessions': 'الجلسات القادمة',
  'Gym now?': 'نتمرن الآن؟',
  Sent: 'أُرسلت',
  'That time has passed. Pick a later time or tomorrow.': 'مضى هذا الوقت. اختر وقتًا لاحقًا أو غدًا.',
  "You're in": 'ستحضر',
  "You can't make it": 'لن تتمكن من الحضور',
  'Not answered yet': 'لم تجب بعد',
  You: 'أنت',
  'Ranked by training days in 30 days, for members who share. Challenges count consistency only, never weights or bodies.':
    'الترتيب حسب أيام التمرين خلال ٣٠ يومًا، للأعضاء المشاركين. التحديات تحسب الالتزام فقط، لا الأوزان ولا الأجسام.',
  "Who's joining?": 'من سينضم؟',
  'Friends board': 'ترتيب الأصدقاء',
  'Training days only • for those who opted in': 'أيام التمرين فقط • لمن وافقوا',
  'Fetch the latest requests and invites': 'اجلب أحدث الطلبات والدعوات',
  'Phone notifications for friends': 'تنبيهات الأصدقاء على الهاتف',
  'Phone alerts enabled': 'فُعّلت تنبيهات الهاتف',
  'Disable alerts on this device': 'أوقف التنبيهات على هذا الجهاز',
  Disabled: 'متوقفة',
  'Retry while online': 'أعد المحاولة وأنت متصل',
  'Best times for the group': 'أفضل الأوقات للمجموعة',
  'No shared free time this week from the shared slots. Members can add theirs under “Availability & privacy”.':
    'لا وقت فراغ مشترك هذا الأسبوع من الأوقات المشاركة. يمكن للأعضاء إضافة أوقاتهم من «الأوقات والخصوصية».',
  until: 'حتى',
  "Challenges count consistency only, never weights or bodies. Members with private workouts don't show numbers.":
    'التحديات تحسب الالتزام فقط، لا الأوزان ولا الأجسام. الأعضاء ذوو التمارين الخاصة لا تظهر أرقامهم.',
  "Whether I've been active (last day, workouts this week)": 'ما إذا كنت نشطًا (آخر يوم، وتمارين هذا الأسبوع)',
  'Whether Care-mode pain is easing or worse (no numbers)':
    'ما إذا كان ألم وضع العناية يخف أو يزداد (دون أرقام)',
  'Care helper': 'شخص يطمئن عليك',
  "Pick a friend or family member who uses Velmo. They see only what you choose, never your weights, notes or pain numbers. You can stop at any time. This isn't medical monitoring.":
    'اختر صديقًا أو قريبًا يستخدم فيلمو. لا يرى إلا ما تختاره، ولا يرى أبدًا أوزانك أو ملاحظاتك أو أرقام الألم. يمكنك التوقف في أي وقت. هذه ليست متابعة طبية.',
  "You're helping": 'تطمئن على',
  "Tell them if I haven't been active for": 'أخبره إن لم أكن نشطًا مدة',
  'helping you': 'يطمئن عليك',
  'Sees nothing': 'لا يرى شيئًا',
  'Choose a care helper': 'اختر من يطمئن عليك',
  'Add them as a friend first, then pick them here.': 'أضفه صديقًا أولًا، ثم اختره هنا.',
  'No workouts yet.': 'لا تمارين بعد.',
  'Care-mode pain is easing.': 'ألم وضع العناية يخف.',
  'No update from them yet.': 'لا تحديث منه بعد.',
  'Train together now': 'تمرّنوا معًا الآن',
  'Train together live': 'تمرّنوا معًا مباشرة',
  'Everyone trains on their own phone, at the same gym or apart. Set counts show only between people who both turned sharing on. Weights and reps are never shared.':
    'يتمرن كل شخص على هاتفه، في النادي نفسه أو متباعدين. لا يظهر عدد المجموعات إلا بين من فعّلوا المشاركة معًا. الأوزان والتكرارات لا تُشارك أبدًا.',
  'a friend': 'صديق',
  'Start your workout as usual; it updates on its own.': 'ابدأ تمرينك كالمعتاد؛ ويُحدَّث من تلقاء نفسه.',
  Invited: 'مدعو',
  'They share their count. Turn yours on to see each other.': 'يشارك عدده. فعّل مشاركتك ليرى كل منكما الآخر.',
  'Start a live session': 'ابدأ جلسة مباشرة',
  "Who's training with you?": 'من يتمرن معك؟',
  'The session ends on its own after 4 hours. You can also start one from a group.':
    'تنتهي الجلسة من تلقاء نفسها بعد ٤ ساعات. يمكنك أيضًا بدؤها من مجموعة.',
  'Sign in to view rankings.': 'سجّل الدخول لعرض الترتيب.',
  'Could not load rankings. Try again.': 'تعذر تحميل الترتيب. حاول مجددًا.',
  'Rankings are unavailable on the configured server.': 'خدمة الترتيب غير متاحة على الخادم الحالي.',
  'Friends not shown: {hidden} (board off or workouts private).':
    'أصدقاء لا يظهرون: {hidden} (الترتيب متوقف لديهم أو تمارينهم خاصة).',
  'Participants with eligible activity: {population}': 'المشاركون ذوو النشاط المؤهل: {population}',
  'Rank {rank}, {days}': 'المركز {rank}، {days}',
  'This board counts training days, not weights. Your strength has its own rank.':
    'يحسب هذا الترتيب أيام التمرين، لا الأوزان. لقوتك رتبتها الخاصة.',
  'See strength rank': 'عرض رتبة القوة',
  'The board is optional and off until you join. It earns no gems.':
    'الترتيب اختياري ومتوقف حتى تنضم. ولا يكسبك جواهر.',
  'Join to see your rank.': 'انضم لترى ترتيبك.',
  "One day for each day with a finished, synced workout. Two workouts on one day count once. Rankings come from participants' own logs, not a certified test.":
    'يوم واحد لكل يوم فيه تمرين منتهٍ ومتزامن. تمرينان في يوم واحد يُحسبان مرة. يأتي الترتيب من سجلات المشاركين أنفسهم، لا من اختبار معتمد.',
  'No rank yet. Sync eligible completed training from the last 30 days.':
    'لا ترتيب بعد. زامن تمارين مكتملة مؤهلة من آخر ٣٠ يومًا.',
  'This score counts training days for the selected exercise, not maximum load.':
    'تحسب هذه النقاط أيام تدريب التمرين المختار، لا أقصى وزن.',
  'Participants with eligible activity': 'المشاركون ذوو النشاط المؤهل',
  'This group has no eligible records yet.': 'لا سجلات مؤهلة في هذه المجموعة بعد.',
  'Top 100 participants. Equal scores share a rank.': 'أعلى ١٠٠ مشارك. النقاط المتساوية تتقاسم الترتيب.',
  you: 'أنت',
  ', you': '، أنت',
  'Another country…': 'بلد آخر…',
  'Two-letter country code (e.g. DE)': 'رمز البلد من حرفين (مثل DE)',
  'Only the pseudonym, country and score show. Leaving hides your rank; your logs stay private.':
    'لا يظهر إلا الاسم المستعار والبلد والنقاط. المغادرة تخفي ترتيبك؛ وتبقى سجلاتك خاصة.',
  'Join with this name': 'انضم بهذا الاسم',
  'Could not load the friends board. Try again.': 'تعذر تحميل ترتيب الأصدقاء. حاول مجددًا.',
  'Sign in and add friends to see your board.': 'سجّل الدخول وأضف أصدقاء لترى ترتيبكم.',
  'This board is private to you and your friends and counts training days only. Turn it on under Friends → Who sees what (workout sharing must be on too).':
    'هذا الترتيب خاص بك وبأصدقائك ويحسب أيام التمرين فقط. فعّله من الأصدقاء ← «من يرى ماذا» (ويجب أن تكون مشاركة التمارين مفعّلة أيضًا).',
  'Open Friends': 'افتح الأصدقاء',
  'No friends on the board yet. They need to turn it on too.': 'لا أصدقاء في الترتيب بعد. عليهم تفعيله أيضًا.',
  'One point per day with a synced completed workout. We never compare weights, records or bodies.':
    'نقطة لكل يوم فيه تمرين مكتمل ومتزامن. لا نقارن أبدًا الأوزان أو الأرقام القياسية أو الأجسام.',
  'Weekly estimated 1RM on up to 6 main lifts.': 'الوزن الأقصى المقدّر أسبوعيًا لما يصل إلى ٦ رفعات أساسية.',
  'Days logged and % of days on calorie and protein targets. No foods, no photos.':
    'الأيام المسجّلة ونسبة الأيام ضمن هدفي السعرات والبروتين. دون أطعمة أو صور.',
  'Pain direction only (better / same / worse), never the scores.':
    'اتجاه الألم فقط (أفضل / كما هو / أسوأ)، لا الدرجات أبدًا.',
  'Your trainer can see a small summary of your training and send suggestions you accept or decline. This is a real person, not Coach Kivo. Linking needs an account.':
    'يمكن لمدربك رؤية ملخص صغير لتمرينك وإرسال اقتراحات تقبلها أو ترفضها. هذا شخص حقيقي، لا المدرب كيفو. يحتاج الربط إلى حساب.',
  'This is a real trainer who gave you an invite code, not Coach Kivo. They see only what you choose, and you can stop anytime.':
    'هذا مدرب حقيقي أعطاك رمز دعوة، لا المدرب كيفو. لا يرى إلا ما تختاره، ويمكنك التوقف في أي وقت.',
  accepted: 'مقبول',
  declined: 'مرفوض',
  "A note only; your program won't change.": 'ملاحظة فقط؛ لن يتغير برنامجك.',
  "Some exercises aren't in your app version and were left out.":
    'بعض التمارين غير موجودة في إصدار تطبيقك وقد استُبعدت.',
  'Nothing changes until you accept, and you can undo it. Safety and pain rules always stay on.':
    'لا يتغير شيء حتى تقبل، ويمكنك التراجع. تبقى قواعد السلامة والألم مفعّلة دائمًا.',
  'The change was applied to your program. You can undo it.': 'طُبّق التعديل على برنامجك. يمكنك التراجع عنه.',
  'Your coach will see that you read the note.': 'سيرى مدربك أنك قرأت الملاحظة.',
  'Only the changed settings were restored.': 'أُعيدت الإعدادات التي تغيرت فقط.',
  'Those settings changed after the suggestion. Adjust them in Program or temporary adjustments.':
    'تغيرت هذه الإعدادات بعد الاقتراح. عدّلها من البرنامج أو التعديلات المؤقتة.',
  Sharing: 'المشاركة',
  'What they see': 'ما يراه',
  'Your trainer never sees individual sets, your notes, food photos or pain scores: for your privacy, the summary is enough to follow along.':
    'لا يرى مدربك أبدًا المجموعات المفردة أو ملاحظاتك أو صور الطعام أو درجات الألم: حفاظًا على خصوصيتك، يكفي الملخص للمتابعة.',
  'Sees you as "{name}" · since {since} · last update {updated}':
    'يراك باسم «{name}» · منذ {since} · آخر تحديث {updated}',
  'Stop sharing and delete the summary?': 'هل تريد إيقاف المشاركة وحذف الملخص؟',
  'Yes, stop and delete': 'نعم، أوقف واحذف',
  "That code isn't active. Check it with your coach.": 'هذا الرمز غير مفعّل. تحقق منه مع مدربك.',
  'Keep at least one item shared. To stop completely, tap Stop sharing.':
    'أبقِ عنصرًا واحدًا على الأقل مشاركًا. للتوقف نهائيًا اضغط «إيقاف المشاركة».',
  'Sharing stopped and the summary your coach had was deleted.':
    'توقفت المشاركة وحُذف الملخص الذي كان لدى مدربك.',
  'Add your trainer': 'أضف مدربك',
  'Add another trainer': 'أضف مدربًا آخر',
  'Look up': 'ابحث',
  'Choose what this coach sees:': 'اختر ما يراه هذا المدرب:',
  'Name your coach will see': 'الاسم الذي سيراه مدربك',
  'Your email is never shared. Your coach can send program suggestions; nothing changes unless you accept.':
    'لا يُشارك بريدك الإلكتروني أبدًا. يمكن لمدربك إرسال اقتراحات للبرنامج؛ ولا يتغير شيء ما لم تقبل.',
  'Choose at least one thing to share.': 'اختر شيئًا واحدًا على الأقل لمشاركته.',
  'Enter the name your coach will see.': 'أدخل الاسم الذي سيراه مدربك.',
  'Done. Your coach sees only what you chose, and you can stop anytime.':
    'تم. لا يرى مدربك إلا ما اخترته، ويمكنك التوقف في أي وقت.',
  "This suggestion can't apply to your current program. Ask your coach to send it again.":
    'لا يمكن تطبيق هذا الاقتراح على برنامجك الحالي. اطلب من مدربك إرساله مجددًا.',
  "Couldn't reach the server. Try again.": 'تعذر الوصول إلى الخادم. حاول مجددًا.',
  'The code is 8 letters and digits, like ': 'الرمز ٨ حروف وأرقام، مثل ',
  'Without an account nothing is sent to AI. Training and logging work on this device.':
    'دون حساب لا يُرسل شيء إلى الذكاء الاصطناعي. يعمل التمرين والتسجيل على هذا الجهاز.',
  'Your coach messages, meal plans and pantry when you ask for cloud help.':
    'رسائلك إلى المدرب وخطط وجباتك ومخزنك عندما تطلب مساعدة سحابية.',
  "Photos and clips are sent for analysis only. Our server doesn't store them, only the result. The AI provider has its own policy.":
    'تُرسل الصور والمقاطع للتحليل فقط. لا يخزنها خادمنا، بل النتيجة وحدها. ولمزوّد الذكاء الاصطناعي سياسته الخاصة.',
  'When off, the server blocks further requests. What is saved on your device stays until you delete it.':
    'عند الإيقاف يمنع الخادم الطلبات اللاحقة. وما حُفظ على جهازك يبقى حتى تحذفه.',
  'The server is unavailable right now. Try later.': 'الخادم غير متاح الآن. حاول لاحقًا.',
  'AI is not connected in this version, so nothing is sent.':
    'الذكاء الاصطناعي غير متصل في هذا الإصدار، لذلك لا يُرسل شيء.',
  'Saving your choice…': 'جارٍ حفظ اختيارك…',
  'Not saved. Try again.': 'لم يُحفظ. حاول مجددًا.',
  'The request did not complete. Please retry.': 'لم يكتمل الطلب. حاول مجددًا.',
  'Something went wrong. Please retry.': 'حدث خطأ ما. حاول مجددًا.',
  'Reset link opened. Enter a new password.': 'فُتح رابط إعادة التعيين. أدخل كلمة مرور جديدة.',
  'Email confirmed. Sign in to continue.': 'تأكد البريد الإلكتروني. سجّل الدخول للمتابعة.',
  'Check server connection': 'تحقق من الاتصال بالخادم',
  'The server is currently unavailable.': 'الخادم غير متاح حاليًا.',
  'Loading your account…': 'جارٍ تحميل حسابك…',
  'Not signed in': 'لم تسجّل الدخول',
  'Accounts are not connected yet': 'الحسابات غير متصلة بعد',
  'Linking…': 'جارٍ الربط…',
  'This device only': 'هذا الجهاز فقط',
  'No cloud backup from this device yet.': 'لا نسخة سحابية من هذا الجهاز بعد.',
  'Your training and food are saved here and work without an account.':
    'تمارينك وطعامك محفوظان هنا ويعملان دون حساب.',
  'At least 12 characters. Email verification is required.':
    '١٢ حرفًا على الأقل. يلزم تأكيد البريد الإلكتروني.',
  'Request accepted. If the address is registered, check your inbox for a reset link.':
    'قُبل الطلب. إن كان العنوان مسجّلًا فراجع بريدك لرابط إعادة التعيين.',
  'Resend verification email': 'أعد إرسال رسالة التأكيد',
  'Verification request accepted. Check your inbox for the confirmation link.':
    'قُبل طلب التأكيد. راجع بريدك لرابط التأكيد.',
  'Passwords do not match.': 'كلمتا المرور غير متطابقتين.',
  'Registration accepted. Check for the verification email, then sign in after confirmation.':
    'قُبل التسجيل. راجع رسالة التأكيد، ثم سجّل الدخول بعد التأكيد.',
  'Password changed. Sign in with your new password.': 'تغيرت كلمة المرور. سجّل الدخول بكلمة المرور الجديدة.',
  'This device contains another account’s data. Sync is paused to keep ownership clear. Sign in to the original account or export local data first.':
    'يحوي هذا الجهاز بيانات حساب آخر. المزامنة متوقفة حفاظًا على وضوح الملكية. سجّل الدخول إلى الحساب الأصلي أو صدّر البيانات المحلية أولًا.',
  'Sync my data now': 'زامن بياناتي الآن',
  'Your on-device data stays saved': 'تبقى بياناتك محفوظة على الجهاز',
  'Signed out. Your on-device data is saved.': 'سُجّل الخروج. بياناتك محفوظة على الجهاز.',
  'Local export prepared.': 'أُعدّ التصدير المحلي.',
  'Export prepared. Save it somewhere private.': 'أُعدّ التصدير. احفظه في مكان خاص.',
  'Cloud account deleted.': 'حُذف الحساب السحابي.',
  'On-device data': 'بيانات الجهاز',
  'Export account data': 'صدّر بيانات الحساب',
  'Enter your password to confirm account ownership. The file contains personal data; save it privately.':
    'أدخل كلمة المرور لتأكيد ملكية الحساب. يحوي الملف بيانات شخصية؛ فاحفظه في مكان خاص.',
  "Careful: we can't bring the account back after this. Your cloud training, food and backup will be erased.":
    'انتبه: لا يمكننا استعادة الحساب بعد ذلك. ستُمحى تمارينك وطعامك ونسختك الاحتياطية في السحابة.',
  'Also clear on-device data': 'امسح بيانات الجهاز أيضًا',
  'Will be cleared after deletion': 'ستُمسح بعد الحذف',
  'Will stay on this device': 'ستبقى على هذا الجهاز',
  'Want to delete an account without signing in here? Open the account deletion page.':
    'تريد حذف حساب دون تسجيل الدخول هنا؟ افتح صفحة حذف الحساب.',
  'What do you need help with?': 'بمَ تحتاج إلى مساعدة؟',
  'How do I…': 'كيف يمكنني…',
  'During a workout, tap the exercise name and choose Swap. Kivo suggests one for the same muscle.':
    'أثناء التمرين اضغط اسم التمرين واختر «بدّل». يقترح كيفو بديلًا للعضلة نفسها.',
  'Food tab: Log food → camera. You can edit the estimate before saving.':
    'تبويب الطعام: «سجّل الطعام» ← الكاميرا. يمكنك تعديل التقدير قبل الحفظ.',
  'In Friends: Add a friend and type their @username, or scan their QR.':
    'في «الأصدقاء»: «أضف صديقًا» واكتب @username الخاص به، أو امسح رمز QR.',
  'Export my data': 'تصدير بياناتي',
  'Settings → Privacy & data → Export on-device data. No account needed.':
    'الإعدادات ← الخصوصية والبيانات ← صدّر بيانات الجهاز. لا حاجة إلى حساب.',
  'Settings → Accessibility → Animated Coach Kivo. Buttons and tips keep working.':
    'الإعدادات ← سهولة الاستخدام ← المدرب كيفو المتحرك. تبقى الأزرار والنصائح عاملة.',
  'Your data, your choices': 'بياناتك، وخياراتك',
  'Workout, food and measurement records are stored on your device.':
    'تُخزَّن سجلات التمرين والطعام والقياسات على جهازك.',
  'An account enables a cloud backup if you want one.': 'يتيح الحساب نسخة احتياطية سحابية إن أردتها.',
  'Progress photos and imported health records stay on this device.':
    'تبقى صور التقدم والسجلات الصحية المستوردة على هذا الجهاز.',
  'Export or clear on-device data': 'صدّر بيانات الجهاز أو امسحها',
  'Friends safety': 'السلامة مع الأصدقاء',
  'Use Friends to block, mute or report. Reports go to operator review; a report does not automatically remove content or suspend an account.':
    'استخدم «الأصدقاء» للحظر أو الكتم أو الإبلاغ. تُرسل البلاغات إلى مراجعة المسؤول؛ والبلاغ لا يزيل المحتوى ولا يوقف حسابًا تلقائيًا.',
  'Opens in your browser': 'يُفتح في متصفحك',
  'The link could not open. Retry.': 'تعذر فتح الرابط. أعد المحاولة.',
  'The contact link is currently unavailable. Manage, export or delete your data from Account and Settings.':
    'رابط التواصل غير متاح حاليًا. يمكنك إدارة بياناتك أو تصديرها أو حذفها من الحساب والإعدادات.',
  'Search settings': 'ابحث في الإعدادات',
  'Shortly after changes and when you open the app, never mid-workout. Logging always saves on the device first.':
    'بعد التغييرات بقليل وعند فتح التطبيق، ولا تكون أبدًا أثناء التمرين. يُحفظ التسجيل على الجهاز أولًا دائمًا.',
  'Sign in from Account to sync.': 'سجّل الدخول من «الحساب» للمزامنة.',
  "The last automatic try failed; we'll retry on our own: ":
    'فشلت آخر محاولة تلقائية؛ وسنعيد المحاولة من تلقاء أنفسنا: ',
  'Different edit on another device': 'تعديل مختلف على جهاز آخر',
  'Keep my change': 'أبقِ تعديلي',
  'Sync did not complete. Local data is safe.': 'لم تكتمل المزامنة. البيانات المحلية سليمة.',
  'Cloud data restored. Review your program and sync. Saved meals stay on the phone they were saved on.':
    'استُعيدت بيانات السحابة. راجع برنامجك وزامن. تبقى الوجبات المحفوظة على الهاتف الذي حُفظت عليه.',
  'Equipment, workout logs and food photos are personal data. AI requires separate consent before sharing.':
    'الأجهزة وسجلات التمرين وصور الطعام بيانات شخصية. يتطلب الذكاء الاصطناعي موافقة منفصلة قبل المشاركة.',
  'Scan history cleared.': 'مُسح سجل الصور.',
  'Erases everything on this phone • export first': 'يمحو كل شيء على هذا الهاتف • صدّر أولًا',
  'Clear on-device data?': 'هل تمسح بيانات الجهاز؟',
  'Export a copy first. This does not delete your cloud account.':
    'صدّر نسخة أولًا. هذا لا يحذف حسابك السحابي.',
  'Sets the gym words used where you are, foods and currency, and starting units. Independent of app language.':
    'يحدد مصطلحات النادي المستخدمة حيث أنت، والأطعمة والعملة، والوحدات الأولى. مستقل عن لغة التطبيق.',
  'Choose country': 'اختر البلد',
  'Could not save the country. Please retry.': 'تعذر حفظ البلد. حاول مجددًا.',
  Detected: 'اكتُشف تلقائيًا',
  'Updates by itself when you travel.': 'يُحدَّث من تلقاء نفسه عند سفرك.',
  'Country not detected yet. Using Egypt until detected or chosen.':
    'لم يُكتشف البلد بعد. نستخدم مصر حتى يُكتشف أو تختاره.',
  "Chosen by you, so it won't change by itself. Pick Automatic to detect it again.":
    'اخترته أنت، فلن يتغير من تلقاء نفسه. اختر «تلقائي» لاكتشافه مجددًا.',
  'Other countries': 'بلدان أخرى',
  'Gym exercise terminology': 'مصطلحات تمارين النادي',
  'Changes Arabic exercise names only. Automatic uses the gym names common in your dialect or country.':
    'يغيّر أسماء التمارين العربية فقط. يستخدم «تلقائي» أسماء النادي الشائعة في لهجتك أو بلدك.',
  'Choose gym terminology country': 'اختر بلد مصطلحات النادي',
  'Local terms vary between gyms and still need local review. Exercises without a country-specific name use the shared Arabic name.':
    'تختلف المصطلحات المحلية بين النوادي وما زالت تحتاج إلى مراجعة محلية. التمارين التي لا اسم خاصًا لها في بلد ما تستخدم الاسم العربي المشترك.',
  'Could not save terminology. Please retry.': 'تعذر حفظ المصطلحات. حاول مجددًا.',
  'Pictures of the main exercises are built in. Videos load when you open them and stay on your phone, so they play offline afterwards.':
    'صور التمارين الأساسية مدمجة. تُحمَّل الفيديوهات عند فتحها وتبقى على هاتفك، فتعمل لاحقًا دون اتصال.',
  "This version's videos aren't on the server yet. Pictures and steps work as usual.":
    'فيديوهات هذا الإصدار ليست على الخادم بعد. تعمل الصور والخطوات كالمعتاد.',
  "Android Data Saver is on: videos won't load by themselves on mobile data.":
    'موفّر البيانات في أندرويد مفعّل: لن تُحمَّل الفيديوهات من تلقاء نفسها على بيانات الهاتف.',
  "When the cache is full, the least recently used go first. This week's downloads don't count.":
    'عند امتلاء الذاكرة المؤقتة يُحذف الأقل استخدامًا مؤخرًا أولًا. لا تُحسب تنزيلات هذا الأسبوع.',
  'Download over mobile data': 'التنزيل عبر بيانات الهاتف',
  "Off: today's and this week's downloads wait for Wi-Fi.":
    'متوقف: تنتظر تنزيلات اليوم وهذا الأسبوع الواي فاي.',
  'Play videos by themselves on mobile data': 'تشغيل الفيديوهات تلقائيًا على بيانات الهاتف',
  'Off: on mobile data a video loads when you tap it.':
    'متوقف: على بيانات الهاتف يُحمَّل الفيديو عند الضغط عليه.',
  "Chosen by you • won't follow the phone": 'اخترتها أنت • لن تتبع الهاتف',
  'Same as the phone': 'كما في الهاتف',
  'Shows the English name under the Arabic one': 'يُظهر الاسم الإنجليزي تحت العربي',
  'Tips will show again.': 'ستظهر النصائح مجددًا.',
  System: 'النظام',
  'Auto-pause': 'توقف تلقائي',
  'No auto-pause': 'دون توقف تلقائي',
  "Shown in the daily check-in. Adjusts today's workout by symptoms only, no predictions. Stays on this device.":
    'يظهر في السؤال اليومي عن حالتك. يعدّل تمرين اليوم حسب الأعراض فقط، دون توقعات. يبقى على هذا الجهاز.',
  'Kegels and relaxation in a separate mode. Never affects your training plan, fatigue or readiness. Stays on this device.':
    'تمارين كيجل والاسترخاء في وضع منفصل. لا تؤثر أبدًا في خطة تمرينك أو الإرهاق أو الجاهزية. تبقى على هذا الجهاز.',
  'Not connected': 'غير متصل',
  'Apple Watch or Wear OS. Shares the workout title, next exercise and rest timer only with your paired watch.':
    'ساعة Apple Watch أو Wear OS. تشارك عنوان التمرين والتمرين التالي ومؤقت الراحة مع ساعتك المقترنة فقط.',
  'Automatic (phone time zone)': 'تلقائي (المنطقة الزمنية للهاتف)',
  'Other city…': 'مدينة أخرى…',
  'Time zone name (e.g. Asia/Kuwait)': 'اسم المنطقة الزمنية (مثل Asia/Kuwait)',
  'That zone is not recognised. Try a name such as Asia/Kuwait.':
    'هذه المنطقة غير معروفة. جرّب اسمًا مثل Asia/Kuwait.',
  'Auto-pause rest games when time is up': 'أوقف ألعاب الراحة تلقائيًا عند انتهاء الوقت',
  'The game pauses and saves when rest ends': 'تتوقف اللعبة وتُحفظ عند انتهاء الراحة',
  "Foods containing these get flagged and won't be suggested.":
    'تُعلَّم الأطعمة التي تحتوي على هذه المكونات ولا تُقترح.',
  'Muscle left out': 'عضلة مهملة',
  'Left/right gaps': 'الفرق بين اليمين واليسار',
  'Gym friend free': 'صديق من النادي متاح',
  Water: 'الماء',
  'Permission was not granted. Enable it in your phone settings.': 'لم يُمنح الإذن. فعّله من إعدادات هاتفك.',
  'Paused for now: one a day until you open one.': 'متوقفة مؤقتًا: واحد في اليوم حتى تفتح أحدها.',
  'Notifications are off on this phone': 'التنبيهات متوقفة على هذا الهاتف',
  'Reminders for training, rest and food, never spammy.': 'تذكيرات للتمرين والراحة والطعام، دون إزعاج.',
  'Nothing scheduled right now.': 'لا شيء مجدول الآن.',
  'Friends & care helpers': 'الأصدقاء ومن يطمئنون عليك',
  'The weekly digest, nudges and a note to a care helper after quiet days. Set them on the Friends page; they respect quiet hours.':
    'الملخص الأسبوعي والتشجيع وإشعار لمن يطمئن عليك بعد أيام هادئة. اضبطها من صفحة الأصدقاء؛ وهي تراعي ساعات الهدوء.',
  'Friends settings': 'إعدادات الأصدقاء',
  'Workout reminder time': 'وقت تذكير التمرين',
  'Reminders that fall in quiet hours wait until they end. The in-workout rest timer is unaffected.':
    'التذكيرات التي تقع في ساعات الهدوء تنتظر حتى انتهائها. لا يتأثر مؤقت الراحة أثناء التمرين.',
  '. Change quiet hours to get one before you train.': '. غيّر ساعات الهدوء ليصلك تذكير قبل التمرين.',
  '. It learns from your recent workouts.': '. يتعلم من تمارينك الأخيرة.',
  'When your workout is ready or after missed days': 'عندما يجهز تمرينك أو بعد أيام فائتة',
  'When your workout is ready, after missed days, a muscle left out, or cardio behind':
    'عندما يجهز تمرينك، أو بعد أيام فائتة، أو عند عضلة مهملة أو تأخر الكارديو',
  'Rest days, many days in a row, short sleep or very sore muscles':
    'أيام الراحة، أو أيام كثيرة متتالية، أو نوم قصير، أو عضلات مؤلمة جدًا',
  'A glass 90 minutes before training, or midday on rest days. In Ramadan only after iftar.':
    'كوب قبل التمرين بتسعين دقيقة، أو ظهرًا في أيام الراحة. في رمضان بعد الإفطار فقط.',
  'Missed logs or something low': 'تسجيلات فائتة أو قيمة منخفضة',
  'New personal records, plateau tips, left/right gaps and physique check-ins':
    'أرقام قياسية شخصية جديدة، ونصائح عند ثبات الأداء، وفروق اليمين واليسار، وصور المتابعة',
  'Encouragement every Wednesday': 'تشجيع كل أربعاء',
  'One encouraging line every Wednesday morning': 'عبارة تشجيع واحدة صباح كل أربعاء',
  'Coach messages': 'رسائل المدرب',
  'After a change you agreed • at most once a day': 'بعد تعديل وافقت عليه • مرة في اليوم على الأكثر',
  'A check-in after a change you agreed with the coach: at most one a day and three a week, outside quiet hours':
    'متابعة بعد تعديل وافقت عليه مع المدرب: واحدة في اليوم وثلاث في الأسبوع على الأكثر، خارج ساعات الهدوء',
  "At most weekly, when a friend shared they're free at your training time":
    'مرة في الأسبوع على الأكثر، عندما يشارك صديق أنه متاح في وقت تمرينك',
  "Updated. Steps, active energy and weight tune your meal plan; sleep and resting heart rate tune today's workout.":
    'حُدّثت. الخطوات والطاقة النشطة والوزن تضبط خطة وجباتك؛ والنوم ونبض الراحة يضبطان تمرين اليوم.',
  'All your workouts were already sent.': 'أُرسلت كل تمارينك من قبل.',
  'Sending did not finish. Please retry.': 'لم يكتمل الإرسال. حاول مجددًا.',
  "It gathers Fitbit, Samsung Health, Garmin and Apple Watch data when they're linked, so no separate accounts are needed.":
    'يجمع بيانات Fitbit وSamsung Health وGarmin وApple Watch عند ربطها، فلا حاجة إلى حسابات منفصلة.',
  'Tunes your meal-plan calories': 'تضبط سعرات خطة وجباتك',
  'We discount part of it: watches overestimate': 'نخصم جزءًا منها: فالساعات تبالغ في التقدير',
  'Your smart scale joins the weight log (once a day)': 'ينضم ميزانك الذكي إلى سجل الوزن (مرة في اليوم)',
  "Tunes today's workout when you skip the sleep question": 'تضبط تمرين اليوم عندما تتخطى سؤال النوم',
  'Under 6 hours, or resting heart rate 7+ above your usual: one more rep in reserve. Two nights in a row: fewer sets.':
    'أقل من ٦ ساعات، أو نبض راحة أعلى من المعتاد بسبع أو أكثر: تكرار احتياطي إضافي. ليلتان متتاليتان: مجموعات أقل.',
  'Only its type and times, never loads or notes, so your activity minutes count on your watch.':
    'نوعه ووقته فقط، دون أوزان أو ملاحظات، لتُحسب دقائق نشاطك في ساعتك.',
  'Send workouts not sent yet': 'أرسل التمارين التي لم تُرسل بعد',
  'Apple Watch or Wear OS • workout title, next exercise and rest timer only':
    'Apple Watch أو Wear OS • عنوان التمرين والتمرين التالي ومؤقت الراحة فقط',
  'No imported data yet • connect to see it here': 'لا بيانات مستوردة بعد • اربط لتراها هنا',
  'Erases what was read, on this device only': 'يمحو ما قُرئ، على هذا الجهاز فقط',
  'Data stays on this device. Estimates are not a lab test or medical advice.':
    'تبقى البيانات على هذا الجهاز. التقديرات ليست فحصًا مخبريًا ولا نصيحة طبية.',
  'Coming from Strong or Hevy? Bring your log so Kivo knows your weights from day one.':
    'قادم من Strong أو Hevy؟ أحضر سجلك ليعرف كيفو أوزانك من اليوم الأول.',
  'Choose the file': 'اختر الملف',
  'Not matched: {n}': 'لم نجد: {n}',
  "Imported before: {workouts}. We won't repeat anything.": 'سُجّل من قبل: {workouts}. لن نكرر شيئًا.',
  'No health read permissions were granted.': 'نحتاج إلى إذنك لقراءة بيانات الصحة.',
  'What we read': 'ماذا نقرأ',
  'What we send': 'ماذا نرسل',
  Imported: 'ما قُرئ',
  'Import did not finish': 'لم يكتمل الاستيراد',
  'Its title, type and times, never loads or notes, so your activity minutes count on your watch.':
    'اسمه ونوعه ووقته فقط، دون أوزان أو ملاحظات، لتُحتسب دقائق النشاط في ساعتك.',
  'Auto • you usually start {start}': 'تلقائي • تبدأ عادةً {start}',
  'Auto • learning your time (after 4 workouts) • until then {time}':
    'تلقائي • نتعلم موعدك (بعد ٤ تمارين) • حتى ذلك الحين {time}',
  'You usually start around {start}, inside your quiet hours, so reminders stay at {time}. Change quiet hours to get one before you train.':
    'تبدأ عادةً نحو {start}، وهذا داخل ساعات الهدوء، فيبقى التذكير في {time}. غيّر ساعات الهدوء ليصلك قبل تمرينك.',
  'You usually start around {start}, so we remind you at {remind}. It learns from your recent workouts.':
    'تبدأ عادةً نحو {start}، فنذكّرك في {remind}. يتعلم من تمارينك الأخيرة.',
  'Until it learns your time (after 4 workouts), reminders come at {time}.':
    'حتى نتعلم موعدك (بعد ٤ تمارين)، يأتي التذكير في {time}.',
  'Health Connect has nothing from the last two weeks.': 'لا شيء في Health Connect من الأسبوعين الأخيرين.',
  'Across the app': 'في كل التطبيق',
  'The file gives its weights in {unit}, so we read them that way.':
    'الأوزان في الملف مكتوبة بوحدة {unit}، فقرأناها كذلك.',
  'Here you log the plates on one side, so we halved the weight of: {names}.':
    'نسجل هنا أقراص جانب واحد، فقسمنا الوزن على ٢ في: {names}.',
  'Not matched: {names}. Those sets are skipped.': 'لم نجد: {names}. لن تُضاف مجموعاتها.',
  'Lines not read: {n}': 'أسطر لم تُقرأ: {n}',
  'Reading the file…': 'جارٍ قراءة الملف…',
  "Exported {workouts} in Strong's CSV layout.": 'صدّرنا {workouts} بتنسيق Strong (CSV).',
  'Velmo workouts (CSV)': 'تمارينك من فيلمو (CSV)',
  'Choose a CSV file': 'اختر ملف CSV',
  'Paste the file content here': 'الصق محتوى الملف هنا',
  'We match each exercise to our library and show what will be added before saving anything.':
    'نطابق كل تمرين مع مكتبتنا ونعرض ما سيُضاف قبل حفظ أي شيء.',
  "After importing you'll find them in Progress → History.": 'بعد الاستيراد تجدها في «التقدم ← السجل».',
  "A CSV in Strong's layout: date, exercise, weight, reps, side and notes. Opens in Excel and Google Sheets; apps such as Hevy accept it.":
    'ملف CSV بتنسيق Strong: التاريخ والتمرين والوزن والتكرارات والجانب والملاحظات. يُفتح في Excel وGoogle Sheets؛ وتقبله تطبيقات مثل Hevy.',
  "Couldn't read the file. Retry or paste the content.": 'تعذرت قراءة الملف. أعد المحاولة أو الصق المحتوى.',
  'Unknown format. Use a CSV export from Strong or Hevy, or a sheet with date, exercise, weight and reps.':
    'تنسيق غير معروف. استخدم تصدير CSV من Strong أو Hevy، أو جدولًا فيه التاريخ والتمرين والوزن والتكرارات.',
  'No completed workouts to export yet.': 'لا تمارين مكتملة للتصدير بعد.',
  'Export did not finish. Please retry.': 'لم يكتمل التصدير. حاول مجددًا.',
  'Exercise data': 'بيانات التمارين',
  'Velmo creates its own still and animated illustrations with project tools. These are illustrations; qualified technique review remains pending.':
    'ينتج فيلمو رسوماته الثابتة والمتحركة بأدوات المشروع. هذه رسومات توضيحية؛ وما زالت مراجعة الأداء من مختص مؤهل معلّقة.',
  'Start/end illustrations: RepDB under its Free Tier License. RepDB states it created them using AI tooling; Velmo only resized them.':
    'رسومات البداية والنهاية: RepDB بموجب ترخيصها المجاني Free Tier License. تذكر RepDB أنها أنتجتها بأدوات الذكاء الاصطناعي؛ ولم يغيّر فيلمو إلا حجمها.',
  'Swipe any way. Merge equal tiles and chase 2048.':
    'اسحب في أي اتجاه. ادمج المربعات المتساوية وصولًا إلى ٢٠٤٨.',
  'Swipe to slide until a wall stops you. Plan your stops and reach the portal.':
    'اسحب لتنزلق حتى يوقفك جدار. خطط وقفاتك وابلغ البوابة.',
  'Push both crates onto gold docks. You can push, but never pull. Restart if stuck.':
    'ادفع الصندوقين إلى الرصيفين الذهبيين. يمكنك الدفع لا السحب. أعد البدء إن علقت.',
  'Every step flips your tile and its four neighbors. Turn the whole board off.':
    'كل خطوة تقلب مربعك وجيرانه الأربعة. أطفئ اللوحة كلها.',
  'Swipe to tilt the board. Both marbles slide together. Park one in each portal.':
    'اسحب لإمالة اللوحة. تنزلق الكرتان معًا. أوقف كرة في كل بوابة.',
  'Marbles stop at walls or each other': 'تتوقف الكرتان عند الجدران أو عند بعضهما',
  'Swipe toward the incoming arrow to block it. Chain blocks for more points. Three lives.':
    'اسحب نحو السهم القادم لصدّه. الصدات المتتالية تمنح نقاطًا أكثر. ثلاث فرص.',
  'Swipe toward the gold arrow': 'اسحب نحو السهم الذهبي',
  'Left or right to line up; down to drop. Overhanging blocks fall away. Build five floors.':
    'يمينًا أو يسارًا للمحاذاة؛ وإلى أسفل للإسقاط. يسقط ما يتجاوز الحافة. ابنِ خمسة طوابق.',
  'Find the matching pairs': 'ابحث عن الأزواج المتطابقة',
  'Next set': 'المجموعة التالية',
  'Pause the game by itself when the rest ends': 'إيقاف اللعبة تلقائيًا عند انتهاء الراحة',
  'Your game is saved. Your next set is ready when you are.':
    'لعبتك محفوظة. مجموعتك التالية جاهزة عندما تكون مستعدًا.',
  'Turn off these tips': 'أوقف هذه النصائح',
  'Swipe and play. Offline, at your pace. Your progress stays between sets.':
    'اسحب والعب. دون اتصال وبإيقاعك. يبقى تقدمك بين المجموعات.',
  'The game is paused. Your rest countdown keeps going.': 'اللعبة متوقفة. ويستمر العد التنازلي لراحتك.',
  'Resume whenever you are ready.': 'تابع متى كنت مستعدًا.',
  'Nice! Puzzle solved': 'أحسنت! حُل اللغز',
  'Each number appears once in every row, column and box. Select a cell, then a number.':
    'يظهر كل رقم مرة واحدة في كل صف وعمود ومربع. اختر خانة ثم رقمًا.',
  'Some entries need another look': 'بعض الإدخالات تحتاج إلى مراجعة',
  'Correct so far': 'صحيح حتى الآن',
  'Choose a shape, then its top-left cell. Fill rows or columns to clear them.':
    'اختر شكلًا ثم خانته العلوية اليسرى. املأ الصفوف أو الأعمدة لمسحها.',
  'Our original word list — choose a guess': 'قائمة كلماتنا الأصلية؛ اختر تخمينًا',
  'Find matching pairs. Tap another card after a mismatch.':
    'ابحث عن الأزواج المتطابقة. اضغط بطاقة أخرى بعد عدم التطابق.',
  'lower back': 'أسفل الظهر',
  'The meet waits for your confirmation (60+) before the plan counts down to it.':
    'تنتظر البطولة تأكيدك (٦٠ عامًا فأكثر) قبل أن تعدّ الخطة التنازل إليها.',
  'Breathe out with the effort and never hold your breath.': 'أخرج النفس مع الجهد ولا تحبسه أبدًا.',
  'Calm the arm': 'هدّئ الذراع',
  'Calm the leg': 'هدّئ الساق',
  'Calm & move': 'هدّئ وحرّك',
  'Calm & activate': 'هدّئ ونشّط',
  'Bend & ease': 'انحنِ وخفف',
  'Ease & relax': 'خفف واسترخِ',
  Calm: 'هدّئ',
  'Blood in your urine, burning, or pelvic pain with a fever: see a doctor first.':
    'دم في البول أو حرقة أو ألم في الحوض مع حمى: راجع طبيبًا أولًا.',
  'Take your starting photos 📸': 'التقط صور البداية 📸',
  'Same spot and light every time — ideally in the morning before eating, with no pump.':
    'المكان نفسه والإضاءة نفسها كل مرة، ويفضّل صباحًا قبل الأكل ودون انتفاخ التمرين.',
  'Protein is under target: adjust the meal plan.': 'البروتين دون هدفك: عدّل خطة الوجبات.',
  'Food goal: steady fat loss': 'هدف الطعام: فقدان دهون ثابت',
  'Check-in reminders off': 'تذكيرات المتابعة متوقفة',
  'Spoken cues off': 'الإرشاد الصوتي متوقف',
  'A fresh week of meals': 'أسبوع جديد من الوجبات',
  'Keep the focus': 'أبقِ التركيز',
  'Glass (kobaya)': 'كوب',
  'Eat often': 'تناوله كثيرًا',
  'If the plate is big, eat half and take the rest.': 'إن كان الطبق كبيرًا فتناول نصفه وخذ الباقي معك.',
  'Time for an easy day': 'حان وقت يوم خفيف',
  'Pause demonstration': 'أوقف العرض مؤقتًا',
  "Download this week's videos": 'نزّل فيديوهات هذا الأسبوع',
  Download: 'تنزيل',
  'On the device • no AI': 'على الجهاز • دون ذكاء اصطناعي',
  'Resume workout': 'تابع التمرين',
  'Resume active workout': 'تابع التمرين الحالي',
  'Resume current workout': 'تابع التمرين الجاري',
  'Log food': 'سجّل الطعام',
  'Photo log': 'سجّل بالصورة',
  'Snap your food': 'صوّر طعامك',
  'Describe your food': 'صف طعامك',
  'Food insights': 'تحليل طعامك',
  'NEEDS INPUT': 'يحتاج إلى تعديل',
  'Needs adjusting': 'يحتاج إلى تعديل',
  'Move up': 'انقل إلى أعلى',
  'Move down': 'انقل إلى أسفل',
  Pause: 'إيقاف مؤقت',
  Resume: 'متابعة',
  'Keep going': 'واصل',
  'Check the numbers: time is required, the rest is optional.': 'راجع الأرقام: الوقت مطلوب، والباقي اختياري.',
  'Finish without logging': 'أنهِ دون تسجيل',
  'Image sharing did not finish. You can share the text recap.':
    'لم تكتمل مشاركة الصورة. يمكنك مشاركة الملخص النصي.',
  'Review the provider and consent before sending. The consent must be saved first.':
    'راجع مزوّد الخدمة ووافق قبل الإرسال. يجب حفظ الموافقة أولًا.',
  'No equipment': 'دون أجهزة',
  'Gym & fitness': 'طعام الرياضيين',
  'Build a meal plan': 'أعدّ خطة وجبات',
  'A meal plan that fits you': 'خطة وجبات تناسبك',
  'Free · offline': 'مجاني · دون اتصال',
  "The week's meal plan and groceries": 'خطة وجبات الأسبوع ومشترياتها',
  'Bones and muscle; mostly from sunlight, rare in food': 'العظام والعضلات؛ معظمه من الشمس ونادر في الطعام',
  'Basic foods': 'أطعمة أساسية',
  'The family pot': 'قدر العائلة',
  'Just carry on': 'تابع كالمعتاد',
  'Change place after you finish the current workout.': 'غيّر المكان بعد أن تنهي التمرين الحالي.',
  'Untitled routine': 'روتين بلا اسم',
  'Confirm the meet in the Meet row below before the plan counts down to it.':
    'أكّد البطولة في صف «البطولة» أدناه قبل أن تعدّ الخطة التنازل إليها.',
  'No deload cycle': 'دون أسابيع تخفيف',
  'Needs your OK': 'يحتاج إلى موافقتك',
  'Each change is small and bounded, needs your confirmation, has a review date and can be undone.':
    'كل تعديل صغير ومحدود، ويحتاج إلى تأكيدك، وله موعد مراجعة ويمكن التراجع عنه.',
  'Level check • 2 minutes • you can skip it': 'اختبار المستوى • دقيقتان • يمكنك تخطيه',
  'Needs kit': 'يحتاج إلى أدوات',
  ' (needs kit)': ' (يحتاج إلى أدوات)',
  'An alert if you report a warning sign, never your pain scores':
    'تنبيه إن سجّلت علامة تحذير، دون درجات الألم أبدًا',
  'Turn off Care mode': 'أوقف وضع العناية',
  'What would you like to look after?': 'بماذا تود أن تعتني؟',
  'A doctor has examined my hernia (or repair) and okayed gentle exercise':
    'فحص طبيب الفتق (أو الجراحة) ووافق على التمرين الخفيف',
  'Your pain is high. Stop care sessions and see a doctor or physiotherapist before continuing.':
    'ألمك مرتفع. أوقف جلسات العناية وراجع طبيبًا أو اختصاصي علاج طبيعي قبل المتابعة.',
  'Stop right away and call a doctor if:': 'توقف فورًا واتصل بطبيب إن:',
  'No running': 'دون جري',
  'No jumping': 'دون قفز',
  'Family food': 'طعام العائلة',
  'Food allergies': 'حساسية الطعام',
  'Preferred food packs': 'حزم الأطعمة المفضلة',
  'Coverage depends on available records.': 'التغطية حسب البيانات المتاحة.',
  'Clear food-scan history': 'امسح سجل صور الطعام',
  'Send an invite': 'أرسل دعوة',
  'Send the invite': 'أرسل الدعوة',
  'Send friend request': 'أرسل طلب صداقة',
  'Check the date and HH:MM times; the end must follow the start.':
    'راجع التاريخ والوقتين (HH:MM)؛ يجب أن تأتي النهاية بعد البداية.',
  'They reported a warning sign in Care mode, so care exercises are paused. Please check in with them. If symptoms are severe or sudden, they should call emergency services.':
    'سجّل علامة تحذير في وضع العناية، لذلك توقفت تمارين العناية. اطمئن عليه. وإن كانت الأعراض شديدة أو مفاجئة فعليه الاتصال بالإسعاف.',
  'Stop sharing and delete the summary': 'أوقف المشاركة واحذف الملخص',
  'Food photos and form check': 'صور الطعام ومراجعة الأداء',
  'You can use the local tools. Cloud service settings are required before registration.':
    'يمكنك استخدام الأدوات المحلية. يلزم إعداد الخدمة السحابية قبل التسجيل.',
  'Server available. Registration requires verification email delivery on the server.':
    'الخادم متاح. يتطلب التسجيل إعداد إرسال رسائل التأكيد على الخادم.',
  'Once the account is linked': 'بعد ربط الحساب',
  'Log food with a photo': 'تسجيل الطعام بالصورة',
  'Food-photo analysis and Smart Kivo need separate consent. Usage analytics is optional.':
    'يحتاج تحليل صور الطعام وكيفو الذكي إلى موافقة منفصلة. إحصاءات الاستخدام اختيارية.',
  'Smart Kivo and photo consent • withdraw anytime': 'موافقة كيفو الذكي والصور • يمكنك سحبها في أي وقت',
  'iPhone & Watch: needs the new iPhone build and Live Activities. Turn it off anytime.':
    'آيفون والساعة: يحتاج إلى إصدار آيفون الجديد وLive Activities. يمكنك إيقافه في أي وقت.',
  'iPhone & Watch • needs the new iPhone build and Live Activities':
    'آيفون والساعة • يحتاج إلى إصدار آيفون الجديد وLive Activities',
  'A glass before training': 'كوب قبل التمرين',
  'Missed logs, low protein, vitamin D, zinc, iron, calcium or fibre, and a weekly food tip':
    'التسجيلات الفائتة، ونقص البروتين أو فيتامين د أو الزنك أو الحديد أو الكالسيوم أو الألياف، ونصيحة طعام أسبوعية',
  'Every Friday morning': 'صباح كل جمعة',
  'A short summary of your week every Friday morning': 'ملخص قصير لأسبوعك صباح كل جمعة',
  'Sending needs the write permission and the latest app build. Open permission settings.':
    'يحتاج الإرسال إلى إذن الكتابة وأحدث إصدار من التطبيق. افتح إعدادات الأذونات.',
  'Send workouts to Health Connect': 'أرسل التمارين إلى Health Connect',
  'Picking files needs the latest app build. Paste the file content below instead.':
    'يحتاج اختيار الملفات إلى أحدث إصدار من التطبيق. الصق محتوى الملف أدناه بدلًا من ذلك.',
  'One swipe, one step. Eat gems and grow without hitting your tail or the edge.':
    'كل سحبة خطوة. كُل الجواهر وازدد طولًا دون أن تصطدم بذيلك أو بالحافة.',
  'Fill every tile in one unbroken path. Never revisit a tile. Cross 1, then 2, then 3.':
    'املأ كل الخانات بمسار واحد متصل. لا تعد إلى خانة أبدًا. مرّ على ١ ثم ٢ ثم ٣.',
  'Visit the gold checkpoints in order': 'مرّ على النقاط الذهبية بالترتيب',
  'Pick up where you left off': 'تابع من حيث توقفت',
  'Continue playing': 'تابع اللعب',
  'Powerlifting: squat, bench and deadlift first, then a few support exercises.':
    'رفع القوة: السكوات والبنش والديدلفت أولًا، ثم بضعة تمارين مساعدة.',
  'Ask your doctor about a falls check, and hold a wall or chair for every balance drill.':
    'اسأل طبيبك عن فحص خطر السقوط، واستند إلى جدار أو كرسي في كل تمارين التوازن.',
  '{value1} lagging: {value2} more sets, trained first, and a fresh variation':
    'تأخّر في {value1}: {value2} نزيد المجموعات ونبدأ بها التمرين ونجرب تمرينًا مختلفًا',
  "Won't suggest: {value1} ({value2})": 'لن نقترح: {value1} ({value2})',
  'Keep load off the {value1} {value2}. Not a rehab plan; see a professional if pain persists':
    'نبعد الحمل عن {value1} {value2}. هذا ليس برنامجًا علاجيًا؛ إن استمر الألم فراجع مختصًا',
  'Not found: {value1}': 'لم نجد: {value1}',
  'From what you told me (not from photos)': 'مما أخبرتني به (وليس من الصور)',
  'Never planned: {value1}': 'لن يوضع في الخطة مجددًا: {value1}',
  'Unlocked: {value1}': 'غير مثبّتة: {value1}',
  'Removed: {value1}': 'لن يوضع في الخطة: {value1}',
  'Not at {value1}: {value2} (exercises get swapped)': 'غير موجود في {value1}: {value2} (تُستبدل التمارين)',
  'Turn on AI photo sharing first.': 'فعّل أولًا مشاركة الصور مع الذكاء الاصطناعي.',
  'All notifications off': 'كل التنبيهات متوقفة',
  'A golf ball ≈ 2 tablespoons peanut butter or tahini':
    'كرة غولف ≈ ملعقتا طعام من زبدة الفول السوداني أو الطحينة',
  'A tennis ball ≈ 1 cup fruit or cooked rice': 'كرة تنس ≈ كوب فاكهة أو أرز مطبوخ',
  Breakfast: 'الفطور',
  Lunch: 'الغداء',
  Dinner: 'العشاء',
  Iftar: 'الإفطار',
  'Your card and friends': 'بطاقتك وأصدقاؤك',
  'Consistency points; not spendable': 'نقاط التزام؛ لا تُنفق',
  'Make a routine': 'أنشئ روتينًا',
  'Make your first': 'أنشئ أول روتين لك',
  'Clear filters': 'امسح المرشحات',
  Arms: 'الذراعان',
  Keyboard: 'لوحة المفاتيح',
  'Delete digit': 'احذف رقمًا',
  Worked: 'عمل مباشر',
  'Tabata: 20 s work, 10 s rest × 8 rounds per movement; score = your lowest round.':
    'تاباتا: ٢٠ ثانية عمل و١٠ راحة × ٨ جولات لكل حركة؛ والنتيجة أقل جولاتك.',
  'Opener ≈ 91 % and second ≈ 96 % of the planned third, all on 2.5 kg steps.':
    'الافتتاحية ≈ ٩١٪ والثانية ≈ ٩٦٪ من الثالثة المخططة، وكلها بدرجات ٢٫٥ كجم.',
  'Back to powerlifting: the three lifts first, few accessories.':
    'عدنا إلى رفع القوة: الرفعات الثلاث أولًا، وتمارين مساعدة قليلة.',
  'Powerlifting: the three lifts first.': 'رفع القوة: الرفعات الثلاث أولًا.',
  'The three lifts first, then a few support exercises.': 'الرفعات الثلاث أولًا، ثم بضعة تمارين مساعدة.',
  'Nutrition is off': 'التغذية متوقفة',
  'Pair it with another protein': 'اجمعه مع بروتين آخر',
  'Rested muscles first': 'العضلات المرتاحة أولًا',
  'Cancel the test': 'ألغِ الاختبار',
  'Chest & back, shoulders & arms, legs': 'الصدر والظهر، الكتفان والذراعان، الساقان',
  'Delts+arms': 'الكتفان والذراعان',
  '2 s down, push up with intent. Example: 2-0-X-0': 'نزول في ثانيتين وصعود بقوة. مثال: 2-0-X-0',
  'Train less': 'عمل أقل',
  Locked: 'مقفل',
  ' (locked)': ' (مقفل)',
  'Could not reach the server. Retry when connected.': 'تعذّر الوصول إلى الخادم. حاول مجددًا بعد عودة الاتصال.',
  'Sign in again with your password before export or deletion.':
    'سجّل الدخول بكلمة المرور مجددًا قبل التصدير أو الحذف.',
  'Accounts need a server connection and verification email delivery. Local tools work.':
    'الحسابات غير متاحة الآن. كل ما على هاتفك يعمل دون حساب.',
  'The link expired or is invalid. Request a new link.':
    'انتهت صلاحية الرابط أو أنه غير صالح. اطلب رابطًا جديدًا.',
  'The confirmation link does not belong to this app.': 'رابط التأكيد لا يخص هذا التطبيق.',
  'The email or password is incorrect.': 'البريد أو كلمة المرور غير صحيحة.',
  'File sharing is not available on this device.': 'هذا الهاتف لا يتيح مشاركة الملفات.',
  'Type DELETE (or احذف) and your password to confirm account deletion.':
    'اكتب احذف (أو DELETE) وكلمة المرور لتأكيد حذف الحساب.',
  'Server did not confirm account deletion.': 'لم يصلنا تأكيد حذف الحساب. حاول مجددًا.',
  "The server didn't confirm your changes. They're safe on this phone. Try again later.":
    'لم يؤكد الخادم تعديلاتك. هي محفوظة على هاتفك. حاول مجددًا بعد قليل.',
  'This record was deleted remotely. Accept the cloud deletion or recreate a new log.':
    'حُذف هذا السجل من السحابة. اقبل الحذف أو سجّله من جديد.',
  'Permanent deletion removes cloud data.': 'الحذف النهائي يمحو بياناتك السحابية.',
  'Review account deletion': 'راجع حذف الحساب',
  'Deleting the account itself is in Your account.': 'حذف الحساب نفسه في «حسابك».',
  "Everything on this phone is erased and you're signed out. Only an account's backup can bring it all back. Your cloud account stays.":
    'سيُحذف كل ما على هذا الهاتف وستخرج من حسابك. لا يعيده كله إلا نسخة الحساب. يبقى حسابك السحابي كما هو.',
  'Permanently delete my account': 'احذف حسابي نهائيًا',
  'Care first': 'العناية أولًا',
  'Rope climb': 'تسلق الحبل',
  "I don't cook": 'لا أطبخ',
  'Weekly encouraging digest about you and your friends': 'ملخص أسبوعي مشجّع عنك وعن أصدقائك',
  'Send them a link to add you': 'أرسل إليه رابطًا ليضيفك',
  'Remove friend': 'أزل الصديق',
  Coming: 'قادمون',
  'Create group': 'أنشئ المجموعة',
  'Turned off': 'متوقف',
  'Create an account': 'أنشئ حسابًا',
  'Sign in first.': 'سجّل الدخول أولًا.',
  'Exercise videos': 'فيديوهات التمارين',
  'Clear video cache': 'امسح ذاكرة الفيديوهات المؤقتة',
  'New records and plateau tips': 'أرقام قياسية جديدة ونصائح عند ثبات الأداء',
  'Illustrative recipe calculated from ingredients, not a measured restaurant dish. Adjust weights and oil; local review pending.':
    'وصفة توضيحية محسوبة من المكونات، وليست تحليلًا للطبق. عدّل الأوزان والزيت حسب طعامك. بانتظار مراجعة محلية.',
  'Pain from 0 to 10': 'الألم من ٠ إلى ١٠',
  '{value1} no pain': '{value1} بلا ألم',
  '{value1} worst pain': '{value1} أسوأ ألم',
  'Good fibre': 'ألياف جيدة',
  'Good protein': 'بروتين جيد',
  'High in sugar': 'سكر مرتفع',
  'High in salt': 'ملح مرتفع',
  'Lots of calories in a small amount': 'سعرات كثيرة في كمية صغيرة',
  'Rich in vitamins and minerals': 'غني بالفيتامينات والمعادن',
  'Contains trans fat': 'يحتوي على دهون متحولة',
  'Mostly unsaturated fat (use measured amounts)': 'معظم دهونه غير مشبعة (استخدمه بمقادير محسوبة)',
  'Now and then': 'من وقت لآخر',
  'Eat rarely': 'تناوله نادرًا',
  'Legumes (fava beans, lentils, chickpeas) — cheap fibre and protein':
    'بقوليات (فول، عدس، حمص)، فهي رخيصة وغنية بالألياف والبروتين',
  'Folic acid 5 mg (prescription dose)': 'حمض الفوليك ٥ مجم (جرعة بوصفة طبية)',
  "Multivitamin (men's, typical)": 'فيتامينات متعددة للرجال (متوسط)',
  "Multivitamin (women's, with iron)": 'فيتامينات متعددة للنساء (مع الحديد)',
  'Vitamin D3 drops, 400 IU per drop': 'قطرات فيتامين د٣، ٤٠٠ وحدة للقطرة',
  'Cod liver oil (per ml; a teaspoon is 5 ml)': 'زيت كبد الحوت (لكل مل؛ الملعقة الصغيرة ٥ مل)',
  'Pre-workout (200 mg caffeine per scoop)': 'منشط قبل التمرين (٢٠٠ مجم كافيين للمغرفة)',
  'Exercises left out: {value1}': 'تمارين لا نضعها في خطتك: {value1}',
  'Not at your gym: {value1}': 'غير موجود في ناديك: {value1}',
  "That movement has been out for a while. If it feels better, tell me and we'll bring it back gently; if it still hurts, see a professional.":
    'ابتعدت منذ فترة عن الحركة التي كانت تؤلمك. إن تحسّنت فأخبرني لنعيدها تدريجيًا، وإن كانت لا تزال تؤلمك فراجع مختصًا.',
  'no calorie changes during pregnancy or breastfeeding': 'لا نغيّر السعرات مع الحمل أو الرضاعة',
  'this needs a professional': 'هذا يحتاج إلى مختص',
  'with pain we only take load away': 'مع الألم نخفف الحمل فقط',
  "couldn't find that exercise": 'لم أجد هذا التمرين',
  "that place isn't saved": 'هذا المكان غير محفوظ',
  "macros don't add up to the calories": 'المغذيات الكبرى لا تتوافق مع السعرات',
  'Deload week: less volume on every muscle for one week, then it ends by itself':
    'أسبوع تخفيف: حجم أقل لكل العضلات لمدة أسبوع، ثم ينتهي تلقائيًا',
  'Rest day. Muscles grow while you rest, not only while you lift.':
    'اليوم راحة. العضلات تنمو وأنت مرتاح، وليس فقط وأنت ترفع الأثقال.',
  'Rest day{value1}. Muscles grow while you rest, not only while you lift.':
    'اليوم راحة{value1}. العضلات تنمو وأنت مرتاح، وليس فقط وأنت ترفع الأثقال.',
  "Log your weight weekly and we'll show the trend, not one day.":
    'سجّل وزنك كل أسبوع وسنعرض لك الاتجاه، لا يومًا واحدًا.',
  'Every few weeks, a photo check shows which muscles need more work. Only with your consent.':
    'كل بضعة أسابيع تبيّن صور المتابعة أي العضلات يحتاج إلى عمل أكثر. بموافقتك فقط.',
  "We couldn't find that exercise. Try another name, or English.":
    'لم نجد هذا التمرين. جرّب اسمًا آخر، أو بالإنجليزية.',
  "We couldn't find that food. Describe it or use Quick Add.":
    'لم نجد هذا الطعام. اكتب وصفه، أو استخدم الإضافة السريعة.',
  'We take the best source we have, in this order: **your logged sets** of the exercise, **a weight you entered**, **a related lift** (a bit lighter), or **a starting estimate** from your bodyweight and experience. Then we round: to 2.5 kg for bars and dumbbells, to 5 kg for machines and cables.':
    'نأخذ أدق مصدر لدينا، بهذا الترتيب: **مجموعاتك المسجّلة** في التمرين، أو **وزن أدخلته بنفسك**، أو **تمرين قريب منه** (أخف قليلًا)، أو **تقدير للبداية** من وزنك وخبرتك. ثم نقرّبه إلى أقرب ٢٫٥ كجم في البار والدمبل، و٥ كجم في الأجهزة والكيبل.',
  'Each completed workout = 10 gems (cardio and stretching count), each badge = 25. Gems are encouragement points: not money, not spendable. Correcting or deleting a workout recalculates them. Food and bodyweight earn none.':
    'كل تمرين مكتمل بـ١٠ جواهر (الكارديو والإطالة محسوبان)، وكل وسام بـ٢٥. الجواهر للتشجيع: ليست مالًا ولا تُصرف. إن عدّلت تمرينًا أو حذفته أعدنا حسابها. لا جواهر للطعام ولا للوزن.',
  'Level rises with gems: 2 at 50, 3 at 200, 4 at 450, 5 at 800 (each a bit further). It measures consistency, not strength.':
    'يرتفع المستوى بالجواهر: ٢ عند ٥٠، و٣ عند ٢٠٠، و٤ عند ٤٥٠، و٥ عند ٨٠٠ (كل مستوى أبعد قليلًا). وهو يقيس الالتزام لا القوة.',
  '🔥 = consecutive weeks you hit your training-days goal (e.g. 3). Weeks start Monday; this week counts once you complete it. Rest days never break it.':
    '🔥 = أسابيع متتالية بلغت فيها هدفك من أيام التمرين (٣ مثلًا). يبدأ الأسبوع يوم الاثنين، ويُحسب حين تكمله. أيام الراحة لا تقطعها أبدًا.',
  'Training days and planned rest days both count. A missed training day starts the count again, except once a month: that one is covered by itself.':
    'تُحسب أيام التمرين وأيام الراحة المخططة. إذا فاتك يوم تمرين بدأ العدّ من جديد، إلا مرة واحدة في الشهر تُعوَّض تلقائيًا.',
  'For workouts: the 1st, 10th, 25th, 50th and 100th. For cardio: the first 5 minutes, and 150 minutes in a week. For mobility: the first 10 minutes. For your goal: the first full week, 4 and 12 weeks in a row, a full month, and 3 months in a row. Each adds 25 gems; “First step” is a keepsake only.':
    'للتمارين: الأول، ثم العاشر والخامس والعشرون والخمسون والمئة. للكارديو: أول ٥ دقائق، و١٥٠ دقيقة في أسبوع. للمرونة: أول ١٠ دقائق. لهدفك: أول أسبوع كامل، و٤ أسابيع و١٢ أسبوعًا متتالية، وشهر كامل، و٣ أشهر متتالية. كل وسام بـ٢٥ جوهرة، و«أول خطوة» للذكرى فقط.',
  'This counts your practice on each muscle: a set that trains it directly is 1, one where it only helps is a half. The milestones are at 25, 75, 200 and 500 sets. It shows practice, not muscle size.':
    'نحسب ما تمرّنت به كل عضلة: المجموعة المباشرة بواحدة، وما تساعد فيه العضلة بنصف. المحطات عند ٢٥ و٧٥ و٢٠٠ و٥٠٠ مجموعة. هذا مقياس للتمرين لا لحجم العضلات.',
  "We divide your estimated max by your bodyweight and compare it with published strength tables, from Bronze to Diamond. It isn't a ranking among Velmo's users, and you choose the table. It needs a set of 1 to 10 reps from the last year.":
    'نقسم أقصى وزن متوقع لك على وزن جسمك ونقارنه بجداول قوة منشورة، من البرونز إلى الماس. ليس ترتيبًا بين مستخدمي فيلمو، وأنت تختار الجدول. نحتاج إلى مجموعة من ١ إلى ١٠ تكرارات في السنة الأخيرة.',
  'An estimate from your training and feedback, not a medical test. **Red — Go lighter:** worked recently. **Orange — Somewhat tired:** still recovering. **Amber — Likely ready.** **Grey — No data:** nothing logged on it yet. Reported soreness or pain marks it red for 24 h.':
    'تقدير من تمرينك وإحساسك، وليس قياسًا طبيًا. **أحمر، خفّف عليه:** تمرّن قريبًا. **برتقالي، متعب قليلًا:** ما زال يستشفي. **أصفر، جاهز غالبًا.** **رمادي، لا بيانات:** لم يُسجَّل عليه شيء بعد. أي ألم عضلي أو ألم تسجّله يجعله أحمر ٢٤ ساعة.',
  'It comes from your program and schedule, the muscles that are ready, the kit at your place and the time you have. Want another one? Change it, or tell Kivo.':
    'اخترناه من برنامجك ومواعيدك، والعضلات الجاهزة، وأجهزة مكانك، والوقت المتاح لك. تريد غيره؟ غيّره، أو أخبر كيفو.',
  'How many clean reps you still had in you. “2 in reserve” means: stop with 2 left. New to training? Start at 3. Not sure? Leave it blank.':
    'عدد التكرارات السليمة التي كان يمكنك أداؤها أيضًا. «٢ احتياطي» تعني: توقّف وما زال لديك تكراران. إن كنت مبتدئًا فابدأ بـ٣. لست متأكدًا؟ اتركها فارغة.',
  'We work it out from your logged sets of up to 12 reps (the Epley formula), so you never have to test your max. We only compare the same exercise on the same machine.':
    'نحسبه من مجموعاتك المسجّلة حتى ١٢ تكرارًا (معادلة Epley)، فلا تحتاج إلى اختبار أقصى وزن لك. ونقارن التمرين نفسه على الجهاز نفسه فقط.',
  'A lighter week after some hard ones: about half the sets, about 10% lighter, and 4 reps in reserve. Your normal plan comes back after it.':
    'أسبوع أخف بعد أسابيع شاقة: نحو نصف المجموعات، ووزن أخف بنحو ١٠٪، و٤ تكرارات احتياطي. ثم تعود خطتك المعتادة.',
  'Big lifts rest 2 minutes, small ones 90 seconds. If your goal is strength: 3 and 2 minutes. More than a minute of rest helps muscle more. You can change it.':
    'راحة التمارين الكبيرة دقيقتان، والصغيرة ٩٠ ثانية. إن كان هدفك القوة: ٣ دقائق ودقيقتان. الراحة لأكثر من دقيقة أفضل للعضلات. ويمكنك تغييرها.',
  'One set of the first exercise, the second right after it, then you rest. It saves time when they train different muscles.':
    'مجموعة من التمرين الأول، ثم مجموعة من الثاني مباشرة، ثم الراحة. توفّر الوقت حين يدرّب كل منهما عضلات مختلفة.',
  'Your week in three numbers: lifting workouts, cardio minutes and mobility sessions, like “3 • 150 min • 2”. Cardio and mobility count for your streak and gems, just like lifting. Change them in your program.':
    'أسبوعك في ٣ أرقام: تمارين الأثقال، ودقائق الكارديو، وجلسات المرونة، مثل «٣ • ١٥٠ د • ٢». يُحسب الكارديو والمرونة في الالتزام والجواهر مثل الأثقال. غيّرها من برنامجك.',
  'There are five: weightlifting (the usual one), gym + calisthenics, calisthenics, powerlifting and CrossFit. Each changes your exercises, reps and rest. Your log stays as it is.':
    '٥ أساليب: الأثقال (المعتاد)، والأثقال مع الكالستنكس، والكالستنكس، والباور ليفتنج، والكروس فت. كل أسلوب يغيّر التمارين والتكرارات والراحة. ويبقى سجلك كما هو.',
  "So that we only pick exercises for the kit you have. A “Not sure” item comes with an alternative, and what's missing never shows up.":
    'لنختار لك تمارين بالأجهزة المتاحة لك فقط. ما تعلّمه «غير متأكد» يأتي معه بديل، وما ليس موجودًا لا تظهر تمارينه.',
  'Protein, carbs and fat: your calories come from them. Protein builds muscle, carbs fuel your workouts, and your hormones need fat. The numbers are a starting estimate you can edit.':
    'البروتين والكربوهيدرات والدهون: منها تأتي سعراتك. البروتين يبني العضلات، والكربوهيدرات طاقة التمرين، والهرمونات تحتاج إلى الدهون. الأرقام تقدير للبداية يمكنك تعديله.',
  "From your age, height, weight, activity and goal, by a standard equation and within safe limits. It's a starting estimate: adjust it when your weight trend says so.":
    'من عمرك وطولك ووزنك ونشاطك وهدفك، بمعادلة معروفة وضمن حدود آمنة. هذا تقدير للبداية: عدّله حين يدل اتجاه وزنك على ذلك.',
  "Food in Velmo is halal: we never show or suggest any with pork, with alcohol above a trace (0.5 g), or with gelatin of unknown source. This is fixed and can't be turned off.":
    'الطعام في فيلمو حلال: لا نعرض ولا نقترح أبدًا طعامًا فيه خنزير، أو كحول فوق ٠٫٥ جم، أو جيلاتين غير معروف المصدر. هذا ثابت ولا يمكن إيقافه.',
  'Explanations and simple changes run on your phone. When you ask Smart Kivo, we send your question with your training, food and health details. Photo analysis sends the photo. Both only after you agree, and you can withdraw that in Settings.':
    'الشرح والتعديلات البسيطة تجري على هاتفك. حين تسأل كيفو الذكي نرسل سؤالك مع بيانات تمرينك وطعامك وصحتك. وتحليل الصور يرسل الصورة. كلاهما بعد موافقتك فقط، ويمكنك سحبها من الإعدادات.',
  "It's optional and off until you join. Others see only your pseudonym, your country and your training days of the last 30 days. When you leave, your rank is removed.":
    'اختياري ومتوقف حتى تنضم. لا يرى الآخرون إلا اسمك المستعار وبلدك وأيام تمرينك في آخر ٣٠ يومًا. وحين تغادر يُحذف ترتيبك.',
  'A separate, optional mode: Kegels and relaxation. It never affects your plan, fatigue or readiness, and it stays on your phone.':
    'وضع منفصل واختياري: تمارين كيجل واسترخاء. لا يؤثر أبدًا في خطتك ولا تعبك ولا جاهزيتك، ويبقى على هاتفك.',
  "**1. Calm:** breathing and small movements without pain. **2. Control:** stability and endurance. **3. Strength:** very light weights. You move up after enough sessions with mild pain that doesn't flare up. This isn't treatment and doesn't replace a doctor.":
    '**١. هدّئ:** تنفّس وحركات صغيرة بلا ألم. **٢. تحكّم:** ثبات وتحمّل. **٣. قوِّ:** أوزان خفيفة جدًا. تنتقل بعد جلسات كافية يكون الألم فيها خفيفًا ولا يزيد. هذا ليس علاجًا ولا يغني عن الطبيب.',
  'Light sets before your working weight, to warm up your joints. They count neither toward volume nor toward records.':
    'مجموعات خفيفة قبل وزنك الأساسي لتدفئة مفاصلك. لا تُحسب في الحجم ولا في الأرقام الشخصية.',
  "Only what you turn on: the hours you're free, your workout summaries, when you start a workout, and friendly nudges. Each has its own switch in “Who sees what”.":
    'ما تشغّله فقط: مواعيدك، وملخص تمارينك، وبدء تمرينك، والتشجيع الودّي. لكل منها زر خاص في «من يرى ماذا».',
  "This is today's workout, set to your level.\nTap Start and I'll guide you step by step.":
    'هذا تمرين اليوم، على مستواك.\nاضغط «ابدأ» وسأرافقك خطوة بخطوة.',
  'Nothing to train right now.\nRest is part of the plan and never breaks your streak.':
    'لا تمرين الآن.\nالراحة جزء من الخطة، ولا تقطع التزامك أبدًا.',
  "Each day's workout will be here, set to your level.\nOnce your plan is here, tap Start and I'll guide you.":
    'ستجد هنا تمرين كل يوم، على مستواك.\nعندما تصل خطتك، اضغط «ابدأ» وسأرشدك.',
  'Your workout is running.\nGet back to it here any time.': 'تمرينك جارٍ.\nعُد إليه من هنا في أي وقت.',
  'Not sure? Ask me here any time.\nThe orange dot means I have a suggestion for you.':
    'لديك سؤال؟ اسألني هنا في أي وقت.\nالنقطة البرتقالية تعني أن لديّ اقتراحًا لك.',
  "Not sure? Ask me here any time.\nWhen I have a suggestion you'll see an orange dot.":
    'لديك سؤال؟ اسألني هنا في أي وقت.\nحين يكون لديّ اقتراح سترى نقطة برتقالية.',
  'Not sure? Ask me here any time.\nI can explain things offline too.':
    'لديك سؤال؟ اسألني هنا في أي وقت.\nأشرح لك حتى دون إنترنت.',
  'Change your style, place or time here.\nThe workout adjusts at once.':
    'غيّر الأسلوب أو المكان أو الوقت من هنا.\nفيُضبط التمرين فورًا.',
  'Log food by search, barcode or photo.\nThe photo is optional and only with your permission.':
    'سجّل طعامك بالبحث أو الباركود أو صورة.\nالصورة اختيارية، وبإذنك فقط.',
  "The map colours in after your first workout.\n🔥 counts your weeks, and rest days don't break it.":
    'تتلوّن الخريطة بعد أول تمرين.\n🔥 تعدّ أسابيع التزامك، والراحة لا تقطعها.',
  'Red was worked recently; amber is likely ready.\n🔥 = weeks you hit your goal.':
    'الأحمر تمرّن قريبًا، والأصفر جاهز غالبًا.\n🔥 = أسابيع بلغت فيها هدفك.',
  'This is you. Friends add you by your username.\nRanking with others is optional and off until you turn it on.':
    'هذه بطاقتك، ويضيفك أصدقاؤك باسم المستخدم.\nالترتيب مع الآخرين اختياري ومتوقف حتى تشغّله.',
  'Friends need an account. You can make one later.\nRanking with others is optional and off until you turn it on.':
    'الأصدقاء يحتاجون إلى حساب، ويمكنك إنشاؤه لاحقًا.\nالترتيب مع الآخرين اختياري ومتوقف حتى تشغّله.',
  'Pick a username so that friends can find you.\nRanking with others is optional and off until you turn it on.':
    'اختر اسم مستخدم ليجدك أصدقاؤك.\nالترتيب مع الآخرين اختياري ومتوقف حتى تشغّله.',
  'Wait a few seconds and try again.': 'انتظر بضع ثوانٍ وحاول مجددًا.',
  'How friends will see you': 'هكذا سيراك أصدقاؤك',
  'Checking…': 'جارٍ التحقق من الاسم…',
  'Available! This will be your name on Velmo.': 'متاح! سيكون هذا اسمك على فيلمو.',
  'That name is reserved for the app. Pick another.': 'هذا الاسم محجوز لفيلمو. اختر غيره.',
  "We'll check it's free when you're online.": 'سنتحقق من أن الاسم متاح حين يعود الإنترنت.',
  "Dots aren't allowed. Use _ instead.": 'دون نقاط. ضع _ مكانها.',
  'Too short: at least 3 characters (up to 24).': 'قصير قليلًا: من ٣ إلى ٢٤ حرفًا.',
  'Lowercase letters, numbers and _ only • 3 to 24 characters':
    'حروف إنجليزية صغيرة وأرقام وعلامة _ فقط • من ٣ إلى ٢٤ حرفًا',
  'Use English letters, like ahmed: lowercase letters, numbers and _ only.':
    'اكتبه بالإنجليزية، مثل ahmed: حروف صغيرة وأرقام وعلامة _ فقط.',
  'That name is taken. Try one of these:': 'هذا الاسم مأخوذ. جرّب واحدًا من هذه:',
  'That name is taken. Pick another.': 'هذا الاسم مأخوذ. اختر غيره.',
  'Reserve your name?': 'هل نحجز اسمك؟',
  'Reserve {username}? Friends can find you and send a friend request. Nothing from your training shows unless you turn it on.':
    'هل نحجز {username}؟ سيجدك أصدقاؤك ويرسلون إليك طلب صداقة. ولا يظهر شيء من تمرينك إلا إذا شغّلته.',
  '{username} was taken. Pick one of these:': 'الاسم {username} مأخوذ. اختر واحدًا من هذه:',
  '{username} was taken. Tap “Change it” to pick another.':
    'الاسم {username} مأخوذ. اضغط «غيّره» واختر اسمًا آخر.',
  "Couldn't reserve it right now. Try again later.": 'لم نتمكن من حجزه الآن. حاول لاحقًا.',
  "It's reserved when you sign in and create a friends profile.": 'يُحجز حين تسجّل الدخول وتنشئ ملفًا للأصدقاء.',
  'Search languages': 'ابحث عن لغة',
  'Language choices do not imply complete translations. Any formal Arabic or English fallback is shown after selection.':
    'ليست كل اللغات مترجمة بالكامل. بعد الاختيار سنخبرك إن بقي كلام بالفصحى أو بالإنجليزية.',
  'No matching language. You can enter its language tag below.': 'لا توجد لغة بهذا الاسم. اكتب رمزها أدناه.',
  'Another language or dialect — language and country code': 'لغة أو لهجة أخرى (رمز اللغة والبلد)',
  'Enter a valid language tag, such as en-GB or ar-EG.': 'اكتب رمز لغة صحيحًا، مثل en-GB أو ar-EG.',
  "Follows your phone's language and changes with it.": 'تتبع لغة هاتفك وتتغيّر معها.',
  "Chosen by you, so it stays even if your phone's language changes. Pick Follow device language to switch back.":
    'أنت اخترتها، فستبقى حتى لو تغيّرت لغة الهاتف. للرجوع اختر «اتبع لغة الجهاز».',
  'The requested language is not available yet. Showing the next available device language, or English.':
    'هذه اللغة غير متاحة بعد. نعرض اللغة التالية في هاتفك، أو الإنجليزية.',
  'Some text appears in English. Translation review pending.':
    'ما زال بعض الكلام بالإنجليزية، والترجمة تنتظر المراجعة.',
  'This dialect uses regional phrases where available; remaining text uses formal Arabic. Full dialect review is still pending.':
    'بعض الكلام بلهجتك والباقي بالفصحى. ما زالت اللهجة تنتظر مراجعة كاملة.',
  'Could not save the language. Please retry.': 'لم تُحفظ اللغة. حاول مجددًا.',
  "You'll start with reps only; the first workout sets the rest.":
    'ستبدأ بالتكرارات فقط، وأول تمرين يضبط الباقي.',
  "We'll start you at {load} × {reps}": 'سنبدأ بـ{load} × {reps}',
  'with {reps} left in the tank. Your first logged set tunes the rest.':
    'واترك {reps} في الاحتياط. أول مجموعة تسجّلها تضبط الباقي.',
  "It's an estimate from memory, so we start a little lighter. The first set you log tunes the rest.":
    'الرقم من الذاكرة، لذلك نبدأ أخف قليلًا. أول مجموعة تسجّلها تضبط الباقي.',
  "Older / can't remember": 'أقدم أو لا أذكر',
  'How many reps did you have left?': 'كم تكرارًا بقي لديك؟',
  'When?': 'متى؟',
  'One rep less': 'أنقص تكرارًا',
  'One more rep': 'زد تكرارًا',
  'More than 12 reps makes the estimate less precise.': 'فوق ١٢ تكرارًا يصبح التقدير أقل دقة.',
  'Bar + plates (a standard bar is 45 lb).': 'البار والأقراص (البار المعتاد ٤٥ رطلًا).',
  'Bar + plates. A standard bar is 20 kg: 20 + 20 a side = 60.':
    'البار والأقراص. البار المعتاد ٢٠ كجم، ومع ٢٠ في كل جانب يصبح ٦٠.',
  "Plates + the Smith bar (if you don't know its weight, enter the plates only).":
    'الأقراص مع بار السميث. لا تعرف وزنه؟ اكتب الأقراص فقط.',
  'The number on the machine (it differs between gyms).': 'الرقم المكتوب على الجهاز (يختلف من نادٍ إلى آخر).',
  'Plates on one side.': 'أقراص جانب واحد.',
  'Added weight on a belt (0 if none).': 'الوزن المعلّق في الحزام (٠ إن لم يوجد).',
  'The assistance weight on the machine.': 'وزن المساعدة المكتوب على الجهاز.',
  'What do you lift with?': 'بماذا ترفع؟',
  'Not at your gym': 'ليس لديك',
  'That number looks wrong. Check the weight and reps.': 'يبدو الرقم غير صحيح. راجع الوزن والتكرارات.',
  'An ordinary working set you did recently, not a max.': 'مجموعة عادية أديتها قريبًا، لا أقصى وزن.',
  "These don't count in your log or your records.": 'لا تُحسب هذه الأرقام في سجلك ولا في أرقامك الشخصية.',
  'Remove this number': 'أزل هذا الرقم',
  'Not sure / skip': 'لا أذكر، تخطَّ',
  "Strong number! Sure it's {weight} {unit} × {reps}, not {other}?":
    'رقم قوي! هل هو حقًا {weight} {unit} × {reps}، لا {other}؟',
  ' If so, your level is higher; change it?': ' إن كان كذلك، فمستواك أعلى. هل نغيّره؟',
  "Yes, I'm sure": 'نعم، متأكد',
  'Make me Regular': 'مستواي: أتمرن بانتظام',
  'Make me Experienced': 'مستواي: خبرة طويلة',
  Beginner: 'مبتدئ',
  "Your name stays on this phone and in your account's backup; Kivo uses it to talk to you.":
    'يبقى اسمك على هاتفك وفي نسخة حسابك، وبه يناديك كيفو.',
  'Change any setup answer at any time.': 'غيّر أي إجابة وقتما تشاء.',
  'Missing — log your weight': 'لا وزن بعد، سجّل وزنك',
  'Starting weights: an ordinary recent working set. They only set your first workouts and never count in your log.':
    'أوزان البداية: مجموعة عادية أديتها قريبًا. تضبط أول تمارينك فقط، ولا تُحسب في سجلك أبدًا.',
  'Dietitian review': 'مراجعة أخصائي التغذية',
  'My coach & dietitian': 'مدربي وأخصائي التغذية',
  'Want a one-minute tour? Just 6 things, and you can stop any time.':
    'هل تريد جولة في التطبيق خلال دقيقة؟ ٦ أشياء فقط، ويمكنك التوقف في أي وقت.',
  'Want a one-minute tour? Just 5 things, and you can stop any time.':
    'هل تريد جولة في التطبيق خلال دقيقة؟ ٥ أشياء فقط، ويمكنك التوقف في أي وقت.',
  'Back to Home': 'العودة إلى الرئيسية',
  'With pain or concerning symptoms, stop the affected movement and get professional guidance.':
    'إذا شعرت بألم أو بأعراض مقلقة، فأوقف الحركة المسببة لها وراجع مختصًا.',
  'No weeks in a row yet, why?': 'لا أسابيع متتالية بعد، لماذا؟',
  'Highlighted control': 'الزر المقصود',
  'The tour is always in Me → Help & tour': 'الجولة دائمًا في أنا ← المساعدة.',
  "There's something new. Want a quick look?": 'لدينا جديد. هل تريد نظرة سريعة؟',
  'OK! The tour is in Me → Help & tour': 'حسنًا! الجولة في أنا ← المساعدة.',
  'Tour done! "First step" is on your badge shelf.': 'انتهت الجولة! وسام «أول خطوة» على رف أوسمتك.',
  'This badge is a keepsake and adds no gems. Gems come from training: 10 per workout.':
    'هذا الوسام للذكرى ولا يضيف جواهر. الجواهر من التمرين: ١٠ لكل تمرين.',
  'Strength rank': 'رتبة القوة',
  "Men's table": 'جدول الرجال',
  "Women's table": 'جدول النساء',
  'Published strength tables are split by sex. Choose the table to compare with — we never guess it.':
    'جداول القوة المنشورة مقسومة إلى رجال ونساء. اختر ما تُقارن به؛ فنحن لا نخمّنه أبدًا.',
  'We need your bodyweight to compare your strength with the tables.':
    'نحتاج إلى وزنك أولًا لنقارن قوتك بالجداول.',
  'Log a working set of {value1} or fewer to unlock your rank.':
    'سجّل مجموعة أساسية من {value1} أو أقل لتظهر رتبتك.',
  'You reached the top tier of the table.': 'بلغت أعلى رتبة في الجدول.',
  'Compared with published strength tables (estimated 1RM ÷ your bodyweight), not a ranking of Velmo users. Uses your best pain-free working set of up to {value1} in the last year. Rules {value2}.':
    'مقارنة بجداول قوة منشورة (أقصى وزن متوقع ÷ وزنك)، وليست ترتيبًا لمستخدمي فيلمو. من أفضل مجموعة أساسية دون ألم، حتى {value1}، في آخر سنة. القواعد {value2}.',
  'Prefer not to say': 'أفضّل ألا أقول',
  Man: 'رجل',
  Woman: 'امرأة',
  'Two quick ones: how old are you, and are you a man or a woman?':
    'سؤالان سريعان: كم عمرك؟ وهل أنت رجل أم امرأة؟',
  'Age adjusts training volume and effort (gentler from 60).':
    'يضبط العمر حجم التمرين والجهد، ونخففهما من سن ٦٠.',
  'Sex is used only for calorie maths and the fitness-check comparison. It never changes your weights.':
    'نستخدم الجنس لحساب السعرات ومقارنة اختبار اللياقة فقط، ولا يغيّر أوزانك أبدًا.',
  'Sex is for calories and the fitness-check table only; it never changes your weights.':
    'الجنس للسعرات وجدول اختبار اللياقة فقط، ولا يغيّر أوزانك أبدًا.',
  'Your age (optional)': 'عمرك (اختياري)',
  'Enter an age from 18 to 100.': 'أدخل عمرًا من ١٨ إلى ١٠٠.',
  '60 and over: fewer sets, at least 1 rep in reserve and no sets to failure.':
    'من سن ٦٠: مجموعات أقل، وتكرار احتياطي واحد على الأقل، دون مجموعات حتى الفشل.',
  'Used only to adjust training volume and effort for your age.': 'لضبط حجم التمرين والجهد على عمرك فقط.',
  "OK, we'll go easy: start by logging only, exclude movements from your program or try Care mode. See a professional before we generate training for the painful area.":
    'حسنًا، سنمضي برفق: سجّل تمارينك فقط، أو استبعد من برنامجك الحركات التي تؤلمك، أو جرّب وضع العناية. وراجع مختصًا قبل أن أجهّز تمرينًا للموضع المؤلم.',
  'Last: your height and weight. Weight is the number that makes your first weights realistic.':
    'أخيرًا: طولك ووزنك. وزنك هو الرقم الذي يجعل أوزانك الأولى واقعية.',
  "Your weight makes starting weights close to reality instead of a generic 75 kg estimate. It's saved to your weight log with today's date.":
    'يقرّب وزنك أوزان البداية من الواقع، بدل أن نفترض ٧٥ كجم للجميع. ويُحفظ في سجل وزنك بتاريخ اليوم.',
  'Height is used only for calories.': 'الطول للسعرات فقط.',
  'This unit also applies to your training weights.': 'تسري هذه الوحدة على أوزان تمرينك أيضًا.',
  'Any pain or injury right now?': 'هل لديك ألم أو إصابة الآن؟',
  'No equipment? Calisthenics gives clearer progress.': 'لا أجهزة لديك؟ يظهر تقدمك بوضوح أكبر في الكالستنكس.',
  'Pick the days yourself': 'اختر الأيام بنفسك',
  "We'll spread the days across the week from today.": 'سنوزّع الأيام على الأسبوع بدءًا من اليوم.',
  'What do you want to reach?': 'ما هدفك؟',
  'Pick a goal': 'اختر هدفًا',
  'Your goal sets reps and rest: 8–12 reps for muscle, 4–6 with longer rest for strength.':
    'يحدد هدفك التكرارات والراحة: ٨–١٢ للعضلات، و٤–٦ مع راحة أطول للقوة.',
  'How long have you been training?': 'منذ متى تتمرن؟',
  'Pick your level': 'اختر مستواك',
  "Your level sets the number of sets, the effort and your starting weights. It's not a title.":
    'يحدد المستوى عدد المجموعات والجهد وأوزان البداية. إنه ليس لقبًا.',
  "Not sure? Pick the lower one. If training feels easy, we'll add quickly.":
    'متردد بين مستويين؟ اختر الأدنى. إن كان التمرين سهلًا فسنزيد سريعًا.',
  "Not sure? Pick the lower one. If it feels easy, we'll add quickly.":
    'متردد بين مستويين؟ اختر الأدنى. إن كان سهلًا فسنزيد سريعًا.',
  'I know my weights': 'أعرف أوزاني',
  'Calisthenics starts with a level check in your first workout, so no weights needed here.':
    'يبدأ الكالستنكس باختبار مستوى في أول تمرين، فلا حاجة إلى الأوزان هنا.',
  'Lifting minutes per workout': 'دقائق رفع الأثقال في التمرين',
  'About {total} min at the gym: {lifting} lifting + {extras} extras':
    'نحو {total} د في النادي: {lifting} رفع أثقال + {extras} إضافات',
  'About {lifting} min at the gym: lifting only': 'نحو {lifting} د في النادي: رفع أثقال فقط',
  'What do you want with your lifting?': 'ماذا نضيف إلى رفع الأثقال؟',
  '“Lifting + extras” is suggested: a warm-up before, a stretch after, plus a cardio and a mobility day each week.':
    'المقترح «رفع أثقال + إضافات»: إحماء قبله وإطالة بعده، ويوم كارديو ويوم مرونة كل أسبوع.',
  "Each row opens in detail if you want to change it. The time line above says how long you'll be at the gym.":
    'افتح أي سطر إن أردت تغييره. ويخبرك السطر في الأعلى كم ستبقى في النادي.',
  'Your training mix': 'ما الذي يشمله تمرينك؟',
  'Lifting + extras (suggested)': 'رفع أثقال + إضافات (مقترح)',
  'Type your name or tap Skip': 'اكتب اسمك أو اضغط «تخطَّ»',
  'Hi, {name}!': 'أهلًا {name}!',
  'What should I call you?': 'بماذا أناديك؟',
  "So I can talk to you by name. It stays on this phone and in your account's backup; friends see it only if you create a friends profile.":
    'لأناديك باسمك. يبقى على هاتفك وفي نسخة حسابك الاحتياطية، ولا يراه أصدقاؤك إلا إذا أنشأت ملفًا للأصدقاء.',
  "Your name stays on this phone and in your account's backup.":
    'يبقى اسمك على هاتفك وفي نسخة حسابك الاحتياطية.',
  'Use letters only (no numbers or symbols).': 'حروف فقط، دون أرقام أو رموز.',
  "You're in pain: we'll go easy": 'لديك ألم: سنمضي برفق',
  'Start with logging only • exclude movements in your program • Care mode. Get professional guidance before generating training for the affected area.':
    'سجّل تمارينك فقط • استبعد الحركات التي تؤلمك • وضع العناية. وراجع مختصًا قبل أن نجهّز تمرينًا للموضع المؤلم.',
  "Where do you train? Pick only what you're sure of; we'll find the rest over time.":
    'أين تتمرن؟ اختر ما أنت متأكد منه فقط، وسنعرف الباقي مع الوقت.',
  'Your place decides which exercises we can give you. Missing kit never shows up in your plan.':
    'يحدد مكانك تمارينك. وما ليس لديك لا يظهر في خطتك أبدًا.',
  'Add other places (home, another gym) later in Workout → Place.':
    'أضف أماكن أخرى (البيت أو ناديًا آخر) لاحقًا من «التمرين ← المكان».',
  'Build my plan': 'جهّز خطتي',
  "You're set, {name}!": 'كل شيء جاهز يا {name}!',
  "You're set, {name}! Your plan is ready.": 'كل شيء جاهز يا {name}! خطتك جاهزة.',
  "You're set, {name}! Your plan is ready. First workout: {title}, {minutes}.":
    'كل شيء جاهز يا {name}! خطتك جاهزة. أول تمرين: {title}، {minutes}.',
  'Food alone needs no account.': 'أما الطعام فلا يحتاج إلى حساب.',
  "I'll explore on my own": 'سأستكشف بنفسي',
  'The plan adapts: each logged set helps plan your next workout. Readiness is an estimate, not a medical measurement. Food is optional and needs no account.':
    'تتكيّف الخطة معك: كل مجموعة تسجّلها تفيد التمرين التالي. الجاهزية تقدير وليست قياسًا طبيًا. الطعام اختياري ولا يحتاج إلى حساب.',
  'Your username is reserved. Change it in Friends.': 'اسم المستخدم محجوز لك. غيّره من «أصدقائي».',
  'How many days a week, and how long each time?': 'كم يومًا في الأسبوع؟ وكم من الوقت في كل مرة؟',
  'Rest is part of progress: muscles grow while you recover.':
    'الراحة جزء من التقدم: تنمو العضلات أثناء التعافي.',
  'These minutes are lifting only; warm-up and stretching are added on top (shown below).':
    'هذه الدقائق لرفع الأثقال فقط. يُضاف إليها الإحماء والإطالة، وتجدهما أدناه.',
  'reserved when you sign in': 'يُحجز عند تسجيل الدخول',
  'Set from your first workout': 'تُضبط من أول تمرين',
  "You finished setup. It's a keepsake, no gems.": 'أنهيت الإعداد. هذا الوسام للذكرى ولا يضيف جواهر.',
  'Which training style do you want?': 'بأي أسلوب تريد أن تتمرن؟',
  "Change it later in Workout → Style. For one workout in another style, pick it from Today's workout.":
    'غيّره لاحقًا من «التمرين ← أسلوب التمرين». ولتمرين واحد بأسلوب آخر، اختره من «تمرين اليوم».',
  'Hi {name}! This is your username. Friends find you with it.':
    'أهلًا {name}! هذا اسم المستخدم الخاص بك، وبه يجدك أصدقاؤك.',
  "Your username lets friends add you and send you a 'let's train' ping.":
    'يضيفك أصدقاؤك باسم المستخدم، ويرسلون إليك «هل نتمرن؟».',
  'Your workouts and weight stay private unless you turn sharing on in Friends.':
    'تبقى تمارينك ووزنك لك وحدك، إلا إذا شاركتها من «أصدقائي».',
  "Edit it if the spelling is off. It's reserved when you sign in.":
    'عدّله إن لم يكن مكتوبًا كما تريد. ويُحجز عند تسجيل الدخول.',
  'Pick an available name or tap Later': 'اختر اسمًا متاحًا أو اضغط «لاحقًا»',
  '{draft} is taken, so we picked this one.': 'الاسم ⁦{draft}⁩ محجوز، فاخترنا لك هذا.',
  'Just starting? No weights needed. The first workout starts light and every set you log tunes the next.':
    'ما زلت في البداية؟ لا حاجة إلى الأوزان. يبدأ أول تمرين خفيفًا، وكل مجموعة تسجّلها تضبط ما بعدها.',
  'Know your weights? Tell me an ordinary working set you did recently, not a max.':
    'تعرف أوزانك؟ أخبرني بمجموعة عادية أديتها مؤخرًا، لا بأقصى وزن.',
  'These are ordinary working weights, not a max test. Add what you remember and skip the rest.':
    'هذه أوزان تمرينك العادية، لا اختبار لأقصى وزن. أضف ما تتذكره ودع الباقي.',
  'They only set your first-workout weights; they never count in your log or records.':
    'تحدد أوزان أول تمرين فقط، ولا تُحسب في سجلك ولا في أرقامك أبدًا.',
  'If you know your maxes, enter them on the Powerlifting screen after setup. Here, enter an ordinary working set.':
    'إن كنت تعرف أقصى أوزانك، فأدخلها بعد الإعداد في صفحة الباور ليفتنج. أدخل هنا مجموعة عادية.',
  'In pain? Try Care mode instead of the test.': 'لديك ألم؟ جرّب وضع العناية بدل الاختبار.',
  'New to weights? Do a quick fitness check instead (3 minutes)':
    'جديد على رفع الأثقال؟ أجرِ اختبار لياقة سريعًا (٣ دقائق)',
  'Choose a language to continue': 'اختر لغة للمتابعة',
  'Tick 18+ to continue': 'أكّد أن عمرك ١٨ أو أكثر للمتابعة',
  'I have an account — sign in': 'لديك حساب؟ سجّل الدخول',
  "Hi! I'm Coach Kivo, your coach in Velmo. A few quick questions, under 3 minutes, and I'll set up training that fits you.":
    'أهلًا! أنا المدرب كيفو، مدربك في فيلمو. أسئلة قليلة في أقل من ٣ دقائق، وأضبط لك تمرينًا يناسبك.',
  "I'm 18 or older": 'عمري ١٨ أو أكثر',
  'Required to continue • Velmo is made for adults: weights and effort are set for an adult body.':
    'مطلوب للمتابعة • الأوزان والجهد في فيلمو محسوبان لجسم بالغ.',
  'You can change it later in Me → My details.': 'يمكنك تغييرها لاحقًا من «أنا ← بياناتي».',
  "That didn't save. Try again.": 'لم يُحفظ. حاول مجددًا.',
  'Build muscle': 'بناء العضلات',
  'Size and shape': 'الحجم والشكل',
  'Get stronger': 'زيادة القوة',
  'Lift heavier': 'رفع أوزان أثقل',
  'Feel better overall': 'صحة ونشاط',
  'Go longer': 'الاستمرار أطول',
  'Heart and lungs': 'قلبك وتنفسك',
  'Pull-ups, push-ups and skills': 'عقلة وضغط ومهارات',
  'Under 6 months • still learning the moves': 'أقل من ٦ أشهر • ما زلت تتعلم الحركات',
  Regular: 'متمرن بانتظام',
  '6 months to 2 years • you know bench and squat': 'من ٦ أشهر إلى سنتين • تعرف البنش والسكوات',
  'Over 2 years • you track your weights and program': 'أكثر من سنتين • تتابع أوزانك وبرنامجك',
  'Hybrid: gym + calisthenics': 'هجين: رفع أثقال وكالستنكس',
  'Gym lifts and calisthenics in the same plan': 'رفع الأثقال والكالستنكس في الخطة نفسها',
  'Fast, varied high-intensity workouts': 'تمارين متنوعة سريعة وعالية الشدة',
  'Plates and dumbbells go up 2.5 kg, machines and cables 5 kg. Change it in Workout → Place.':
    'تزيد الأقراص والدمبل ٢٫٥ كجم، والأجهزة والكيبل ٥ كجم. غيّر ذلك من «التمرين ← المكان».',
  'Does your gym also have…?': 'ماذا يوجد أيضًا في ناديك؟',
  '{n} items ticked • review equipment': 'الأجهزة: {n} • راجعها',
  'Places & equipment in detail (bar weights, load steps)':
    'الأماكن والأجهزة بالتفصيل (وزن البار ومقدار زيادة الوزن)',
  "Delete “{name}”? Workouts you've logged stay.": 'هل تحذف «{name}»؟ تمارينك المسجّلة ستبقى.',
  Confusing: 'غير واضح',
  Trained: 'تمرّنت',
  'Muscles trained': 'عضلات تمرّنت',
  'Workout saved.': 'حُفظ التمرين.',
  'Nice work! Workout saved, plus a new record on {value1}.': 'أحسنت! حُفظ التمرين، مع رقم جديد في {value1}.',
  'We saved what happened. See a doctor before any other workout.':
    'سجّلنا ما حدث. راجع طبيبًا قبل أي تمرين آخر.',
  'First workout done! +10 gems and the "First workout" badge (+25).':
    'اكتمل أول تمرين! \u2066+١٠\u2069 جواهر، ووسام «أول تمرين مكتمل» (\u2066+٢٥\u2069).',
  'Close recap': 'أغلق الملخص',
  'Rank up': 'رتبة جديدة',
  'First rank': 'أول رتبة',
  'Up from {value1}': 'ارتفعت من {value1}',
  'The last three workouts felt rough': 'كانت آخر ٣ تمارين صعبة',
  Email: 'البريد الإلكتروني',
  Password: 'كلمة المرور',
  'Confirm password': 'أكّد كلمة المرور',
  'Current password': 'كلمة المرور الحالية',
  'New password': 'كلمة مرور جديدة',
  'At least 12 characters': '١٢ حرفًا على الأقل',
  'Save password': 'احفظ كلمة المرور',
  'Forgot password': 'نسيت كلمة المرور',
  'You are signed in': 'أنت مسجّل الدخول',
  'Signed in': 'مسجّل الدخول',
  'Sign out': 'سجّل الخروج',
  'Sync paused': 'المزامنة متوقفة',
  'Signed in. Sync is available in settings.': 'دخلت إلى حسابك. المزامنة متاحة في الإعدادات.',
  'Your local identity is preserved; account sync is separate.':
    'اسمك وبياناتك على الهاتف كما هي. المزامنة أمر آخر.',
  'Only an account backs them up, and it adds your friends.':
    'الحساب هو نسختهما الاحتياطية الوحيدة، ويجمعك بأصدقائك.',
  "You can export what's on this phone without an account.": 'يمكنك تصدير ما على هاتفك دون حساب.',
  'Back up automatically': 'نسخ احتياطي تلقائي',
  'Synced changes: {acknowledged} • conflicts to review: {conflicts}':
    'تعديلات زامنّاها: {acknowledged} • تعارضات للمراجعة: {conflicts}',
  "Part of your data is too large or incomplete for the backup. It's safe on this phone.":
    'جزء من بياناتك كبير أو ناقص، فلم يدخل النسخة الاحتياطية. هو محفوظ على هاتفك.',
  "The backup didn't accept part of your data. It's safe on this phone, and we'll try again.":
    'جزء من بياناتك لم يدخل النسخة الاحتياطية. هو محفوظ على هاتفك، وسنحاول مجددًا.',
  'Too many attempts. Wait briefly and retry.': 'محاولات كثيرة. انتظر قليلًا ثم حاول مجددًا.',
  'Cloud service still needs configuration. Your local data is saved.':
    'الخدمة السحابية غير معدّة بعد. بياناتك محفوظة على هاتفك.',
  'Sign in again to use your account.': 'سجّل الدخول مجددًا لاستخدام حسابك.',
  'This device contains another account’s data, so the new sign-in was refused. Return to the original account, or export and explicitly clear on-device data in settings before switching accounts.':
    'على هذا الهاتف بيانات حساب آخر، لذلك أوقفنا الدخول إلى الحساب الجديد. عُد إلى الحساب الأصلي، أو صدّر بيانات الهاتف ثم احذفها من الإعدادات قبل تغيير الحساب.',
  'Verification email could not be sent right now. Please retry later.':
    'لم نتمكن من إرسال رسالة التأكيد الآن. حاول مجددًا بعد قليل.',
  'The account service is busy. Please retry shortly.': 'خدمة الحساب مشغولة الآن. حاول مجددًا بعد قليل.',
  'Check your email and password, and verify your email before signing in.':
    'راجع البريد وكلمة المرور، وأكّد بريدك قبل الدخول.',
  'The connection timed out. Please retry.': 'استغرق الاتصال وقتًا طويلًا. حاول مجددًا.',
  'Enter a valid email address.': 'أدخل بريدًا إلكترونيًا صحيحًا.',
  'Confirm your email using the verification link first.': 'أكّد بريدك من رابط التأكيد أولًا.',
  'Wait briefly before requesting another email.': 'انتظر قليلًا قبل أن تطلب رسالة أخرى.',
  'Choose a stronger password, at least 12 characters.': 'اختر كلمة مرور أقوى، من ١٢ حرفًا على الأقل.',
  "The backup couldn't be restored. Your data on this phone is unchanged. Try again.":
    'لم نتمكن من استعادة النسخة. بياناتك هنا كما هي. حاول مجددًا.',
  'A sync is already running': 'المزامنة جارية الآن',
  'Sign in to the account that owns these local records': 'سجّل الدخول بالحساب الذي يملك بيانات هذا الهاتف',
  'This account already has data. Restore its program first; your local workout and food history will be kept.':
    'في هذا الحساب بيانات. استعد برنامجه أولًا، وسيبقى سجل تمارينك وطعامك كما هو.',
  'A cloud record is too large; export local data before splitting it':
    'في بياناتك تسجيل أكبر مما تقبله السحابة. صدّر بياناتك قبل أن تقسّمه',
  'Some cloud records were rejected. Local data was kept; review the sync warning.':
    'لم تقبل السحابة بعض التسجيلات. بياناتك هنا كما هي. راجع التحذير.',
  'More cloud history remains. Sync again to continue; no history was discarded.':
    'ما زال في السحابة سجل. زامن مجددًا لنكمل، ولم يضع شيء.',
  'The cloud snapshot exceeds this restore limit. Local data and queued edits were kept.':
    'نسخة السحابة أكبر مما يمكننا استعادته. بياناتك وتعديلاتك هنا كما هي.',
  'Account changed during sync; local data was kept': 'تغيّر الحساب أثناء المزامنة. بياناتك هنا كما هي',
  'Sign in to resolve cloud conflicts': 'سجّل الدخول لحل التعارض',
  'The conflict changed; review it again': 'تغيّر التعارض. راجعه مجددًا',
  'Sync failed': 'لم تكتمل المزامنة',
  'Not all-out.': 'وليست بأقصى سرعة.',
  '"Busy" is for this workout only. "Not at my gym" is removed from this gym\'s kit.':
    '«مشغول» لهذا التمرين فقط. «غير موجود» يُزال من أجهزة هذا النادي.',
  Sex: 'الجنس',
  'Coach Kivo': 'المدرب كيفو',
  Weightlifting: 'رفع الأثقال',
  'Regular gym': 'نادٍ رياضي عادي',
  'Home gym': 'نادٍ في البيت',
  'Hotel gym': 'نادي الفندق',
  'Powerlifting gym': 'نادي باور ليفتنج',
  'CrossFit box': 'نادي كروس فت',
  'We never go below {kcal} (the safe floor).': 'لن ننزل أبدًا تحت {kcal} (الحد الآمن).',
  'We stopped at {kcal} (the safe floor), so the pace is a bit slower than you picked.':
    'توقفنا عند {kcal} (الحد الآمن)، لذلك سيكون النزول أبطأ قليلًا مما اخترت.',
  'Undo remove': 'تراجع عن الحذف',
  'Delete saved meal': 'احذف الوجبة المحفوظة',
  'Entry unavailable': 'الإضافة غير موجودة',
  'It may have been removed. Go back to your food log.': 'ربما حُذفت. ارجع إلى سجل الطعام.',
  'No {slot} logged yet': 'لم تسجّل {slot} بعد',
  'Quick add knows no vitamins or grams, so reports show them as “unknown”.':
    'الإضافة السريعة لا تعرف الفيتامينات ولا الجرامات، فتظهر في التقارير «غير معروفة».',
  "Couldn't match:": 'لم نجد هذه:',
  // Foods to log: search, details, recipes, supplements.
  "That isn't halal ({reason}), so it can't be added.": 'هذا غير حلال ({reason})، لذا لن نضيفه.',
  'Camera unavailable. Type the barcode.': 'الكاميرا غير متاحة. اكتب رقم الباركود.',
  'Estimated digestible leucine {leucine} g. Uses digestibility assumptions; not a measured value or a universal meal threshold.':
    'ليوسين تقديري {leucine} جم. مبني على افتراضات للهضم، وليس تحليلًا أو هدفًا ثابتًا لكل وجبة.',
  unknown: 'غير معروف',
  'Enter a price up to 100,000.': 'اكتب سعرًا لا يزيد على ١٠٠٬٠٠٠.',
  '{kcal} kcal / serving': '{kcal} سعرة للحصة',

  // Targets, their review, food preferences.
  'Adjustment undone.': 'تراجعت عن التعديل.',
  "Foods that don't fit your allergies or diet are left out of this example; your plan swaps in alternatives.":
    'حذفنا من المثال ما لا يناسب حساسيتك أو نظامك الغذائي، وستضع خطتك بدائل له.',
  'Meal unavailable': 'الوجبة غير موجودة',
  "The date and the food's source stay the same.": 'لن يتغير التاريخ ولا مصدر الطعام.',
  'A real person reviews your food, not Kivo.': 'شخص حقيقي يراجع طعامك، وليس كيفو.',
  'Velmo does not verify credentials. Only send to someone you know and trust.':
    'لا يتحقق فيلمو من الشهادات. أرسل فقط إلى شخص تعرفه وتثق به.',
  'Sign in to send a food summary to your dietitian.': 'سجّل الدخول لترسل ملخص طعامك إلى اختصاصي التغذية.',
  "Optional: send your week's summary to a dietitian you work with; they reply with notes and changes you approve.":
    'اختياري: أرسل ملخص أسبوعك إلى اختصاصي تتابع معه، فيرد بملاحظات وتعديلات لا تُطبّق إلا بموافقتك.',
  "Turn on food sharing in “Your trainer”: enter your dietitian's Velmo code and turn on Nutrition. Then come back here.":
    'فعّل مشاركة الطعام من صفحة «مدربك الشخصي»: أدخل رمز الاختصاصي وفعّل «الطعام»، ثم عد إلى هنا.',
  'Weight trend: unknown': 'اتجاه الوزن: غير معروف',
  'No photos, meal times or notes. You can delete the request anytime, and stopping sharing deletes all requests.':
    'دون صور ولا مواعيد وجبات ولا ملاحظات. يمكنك حذف الطلب في أي وقت، وإيقاف المشاركة يحذف كل الطلبات.',
  'Turn on Nutrition sharing with this person in “Your trainer” first.':
    'فعّل أولًا مشاركة «الطعام» مع هذا الاختصاصي من صفحة «مدربك الشخصي».',
  'You already have a request waiting with this person.': 'لديك طلب بانتظار رد هذا الاختصاصي.',
  'Only known amounts are totalled. Nutrients in foods with missing data remain unknown and may change the comparison.':
    'نجمع القيم المعروفة فقط. قيمة العنصر في الأطعمة ناقصة البيانات تبقى غير معروفة، وقد تغيّر المقارنة.',
  'Ask your dietitian to review': 'اطلب مراجعة من اختصاصي التغذية',
  'This is an estimate, not a diagnosis. With symptoms or a condition, ask a doctor.':
    'هذا تقدير وليس تشخيصًا. إن كانت لديك أعراض أو مرض فاسأل طبيبًا.',
  'The range uses portion assumptions, not a validated error margin. Food-composition errors and unlogged food are not included.':
    'يقوم المدى على افتراضات للكميات، وليس هامش خطأ مثبتًا. لا يشمل أخطاء بيانات الأطعمة ولا الطعام غير المسجّل.',
  '{slot}: already logged': '{slot}: مسجّل من قبل',
  "We don't know whether it has {allergen}. Check the ingredients.":
    'لا نعرف هل فيه {allergen}. راجع المكونات.',
  "Calorie suggestions from your weight trend are for adults with smart targets only, and aren't available in pregnancy, breastfeeding or under clinical care.":
    'اقتراحات السعرات من اتجاه الوزن للبالغين ذوي الأهداف الذكية فقط، ولا تتاح في الحمل أو الرضاعة أو مع متابعة مختص.',
  'Each change needs my OK': 'كل تعديل بموافقتي',
  'Confirm only when every meal, drink, oil and snack is logged. Editing a day cancels its confirmation. Today is excluded, and missing days are not zero intake.':
    'أكّد اليوم فقط إذا سُجّلت كل الوجبات والمشروبات والزيوت والوجبات الخفيفة. أي تعديل في اليوم يلغي تأكيده. لا يدخل اليوم الحالي في المراجعة، والأيام الناقصة لا تعني أنك لم تأكل.',
  'This is not a measurement of metabolism or a diagnosis.': 'هذا ليس قياسًا للحرق ولا تشخيصًا.',
  "The calculated targets were removed. Enter your clinician's numbers.":
    'أزلنا الأهداف المحسوبة. أدخل الأرقام التي حددها المختص.',
  'Pause, fasting, clinical care': 'إيقاف مؤقت، صيام، متابعة مختص',
  'Clinical context or treatment requiring professional guidance': 'حالة صحية أو علاج يحتاج إلى مختص',
  'Targets never change on their own; everything needs your OK.': 'لا تتغير الأهداف وحدها؛ كل شيء بموافقتك.',
  'No change needed': 'لا حاجة إلى تغيير',
  'Review is paused: it needs your OK on “Suggest calorie changes” above, or your settings or target type pause it. Manual and clinician targets stay protected.':
    'المراجعة متوقفة: تحتاج إلى موافقتك على «اقترح تعديل السعرات» أعلاه، أو أوقفتها إعداداتك أو نوع الهدف. تبقى الأهداف اليدوية وأهداف المختص محمية.',
  'This change would cross the current target boundary. Review the target with professional support.':
    'سيتجاوز هذا التغيير الحدود الحالية. راجع أهدافك بمساعدة مختص.',
  'The current trend does not call for a calorie adjustment.':
    'لا يحتاج الاتجاه الحالي إلى تعديل في السعرات.',
  'You chose “prefer not to say”, which is fine. The automatic calorie estimate and the meal plan need this, so pick one here if you like, or continue with your own targets, without a meal plan.':
    'اخترت «أفضّل ألا أقول»، وهذا حقك. يحتاج حساب السعرات وخطة الطعام إلى النوع: اختر هنا إن أردت، أو أكمل بأرقامك من دون خطة طعام.',
  "We'll use the right vitamin and mineral needs, but calories must come from your doctor. Enter them manually.":
    'سنضع احتياجات الفيتامينات والمعادن المناسبة، لكن السعرات يجب أن يحددها طبيبك. أدخلها يدويًا.',
  'Lactose intolerant': 'لا أتحمل اللاكتوز',
  ' · no pork, no alcohol, no gelatin of unknown source. This is fixed.':
    ' • بلا خنزير ولا كحول ولا جيلاتين مجهول المصدر. هذا ثابت.',
  'Dislikes · favourite cuisines': 'ما لا تحبه • مطبخك المفضل',
  'Dislikes: {n} · cuisines: {m}': 'لا تحبها: {n} · مطابخ: {m}',
  "Foods you don't eat": 'أطعمة لا تأكلها',
  "Something isn't valid. Review the steps.": 'توجد قيمة غير صحيحة. راجع الخطوات.',
  'Automatic targets need review for your profile. Use manual mode for targets agreed with a dietitian.':
    'يحتاج التقدير التلقائي إلى مراجعة لحالتك. يمكنك إدخال أهداف متفق عليها مع أخصائي تغذية في وضع الأهداف اليدوية.',
  'An adjustable starting log target, not measured hydration needs. Other drinks and food supply water; heat and sweat change requirements.':
    'هدف مبدئي للتسجيل يمكن تعديله، وليس قياسًا لاحتياجك من الماء. في المشروبات والطعام ماء أيضًا، ويتغير احتياجك مع الحر والعرق.',
  "We won't go below a safe minimum.": 'لن ننزل تحت الحد الأدنى الآمن للسعرات.',
  'Health-app data can inform the estimate but does not guarantee accuracy.':
    'قد تفيد بيانات تطبيق الصحة في التقدير، لكنها لا تضمن الدقة.',
  'This is a starting estimate. After two weeks of weigh-ins and logging, the app suggests a small adjustment if needed; nothing changes without your OK.':
    'هذا تقدير أولي. بعد أسبوعين من تسجيل الوزن والطعام يقترح التطبيق تعديلًا صغيرًا عند الحاجة، ولا يتغير شيء من دون موافقتك.',
  'Nothing changes on its own: every suggestion waits for your OK, and you can undo it. We never go below the safe calorie floor.':
    'لا يتغير شيء وحده: كل اقتراح ينتظر موافقتك، ويمكنك التراجع عنه. ولن ننزل أبدًا تحت الحد الآمن للسعرات.',
  "So plans and swaps never include food you don't eat or are allergic to.":
    'لتخلو الخطة والبدائل مما لا تأكله أو يسبب لك حساسية.',
  'So the numbers fit your body, only with your OK.': 'لتناسب الأرقام جسمك، وبموافقتك فقط.',
  'Mifflin estimate, starting protein at 1.6 g/kg (2 g/kg while losing), a 10% energy adjustment or your chosen weekly pace, and macros counted at 4/4/9 kcal per gram (Atwater). Editable assumptions, not measured metabolism.':
    'تقدير بمعادلة Mifflin، وبروتين مبدئي ١٫٦ جم/كجم (٢ جم/كجم أثناء النزول)، وتعديل طاقة ١٠٪ أو حسب السرعة التي تختارها، وتُحسب المغذيات بـ٤/٤/٩ سعرات للجرام (Atwater). افتراضات يمكن تعديلها، وليست قياسًا للأيض.',
  'The original equation used +5 and −161 coefficients in male and female study groups. Choose if appropriate; otherwise use manual targets. We never infer this from your name or photo.':
    'درست المعادلة الأصلية مجموعتين بالمعاملين +٥ و−١٦١. اختر المناسب إن عرفته؛ وإلا فاختر أهدافًا يدوية. لا نستنتجه أبدًا من اسمك أو صورتك.',
  'Prefer not to select': 'لن أختار',
  'These targets were provided by my clinician': 'حدد هذه الأهداف المختص الذي يتابعني',
  'Usual training is already included; do not add exercise calories again. Review trends over weeks, not one weigh-in.':
    'يشمل النشاط تمرينك المعتاد؛ لا تضف سعرات التمرين مرة أخرى. تابع الاتجاه على مدى أسابيع، لا وزن يوم واحد.',
  'If any context below applies, automatic estimation stops; clinician-defined targets remain available.':
    'إذا انطبقت عليك حالة مما يلي يتوقف الحساب التلقائي، وتبقى الأهداف التي يحددها مختص متاحة.',
  "After at least two weeks of weigh-ins and confirmed food logs, if the trend is off your goal we'll suggest a small change (about 100 kcal). Nothing changes without your OK, and you can undo any change.":
    'بعد أسبوعين على الأقل من تسجيل الوزن والطعام المؤكد، إذا ابتعد الاتجاه عن هدفك سنقترح تعديلًا صغيرًا (نحو ١٠٠ سعرة). لا يتغير شيء من دون موافقتك، ويمكنك التراجع عن أي تعديل.',
  'Nothing changes on its own: every suggestion waits for your OK and can be undone.':
    'لا يتغير شيء وحده: كل اقتراح ينتظر موافقتك ويمكن التراجع عنه.',
  'Not available for you right now (age, a special context or manual numbers).':
    'غير متاحة لحالتك الآن (السن أو حالة خاصة أو أرقام يدوية).',
  'These inputs are outside the current estimator’s range. Check them or use a professionally supported target.':
    'هذه الأرقام خارج نطاق الحساب الحالي. راجعها أو اختر هدفًا بمساعدة مختص.',
  'Automatic targets are unavailable for this context. Use clinician-provided targets; ordinary logging remains available.':
    'الحساب التلقائي غير متاح لهذه الحالة. استخدم أهدافًا يحددها مختص؛ ويبقى التسجيل العادي متاحًا.',
  'For this context, manual targets must come from your clinician.':
    'في هذه الحالة يجب أن يحدد الأهداف اليدوية المختص الذي يتابعك.',
  'This profile requires professional review before an initial estimate; no automatic deficit is suggested.':
    'تحتاج بياناتك إلى مراجعة مختص قبل أي تقدير أولي؛ لن نقترح عجزًا في السعرات تلقائيًا.',
  'Calories and macros conflict. Review the gram amounts or calories.':
    'السعرات والمغذيات غير متوافقة. راجع الجرامات أو السعرات.',
  'These macros cannot fit the energy target. Adjust the values.':
    'لا يمكن أن توافق هذه المغذيات هدف السعرات. عدّل القيم.',

  // The meal plan.
  'A starting number, not worked out for you. Your doctor or dietitian sets your target; enter it in My targets.':
    'هذا رقم مبدئي غير محسوب لحالتك. يحدد هدفك طبيبك أو أخصائي التغذية؛ أدخله في أهدافي.',
  'Common requests are understood on your phone. Unclear ones go to the AI coach.':
    'يفهم هاتفك الطلبات المعتادة. وما لا يتضح يذهب إلى كيفو الذكي.',
  'OK, rebuild my plan': 'أوافق، أعد بناء خطتي',
  'Vitamin D is hard to get from food alone: 15–30 min of sun on arms, or a supplement as advised by your doctor.':
    'يصعب الحصول على فيتامين د من الطعام وحده: ١٥–٣٠ دقيقة من الشمس على الذراعين، أو مكمل حسب نصيحة طبيبك.',
  'Plans are estimates built from USDA data and Egyptian/world recipes, all halal and free of your allergens. Not a substitute for a doctor or dietitian for medical conditions.':
    'الخطة تقديرية ومحسوبة من بيانات USDA ووصفات مصرية وعالمية، كلها حلال وخالية مما يسبب لك حساسية. ولا تغني عن طبيب أو أخصائي تغذية في الحالات الطبية.',
  'Here a doctor or dietitian sets your calories, not the app. Stop the automatic estimate and remove the calculated plan?':
    'هنا يحدد الطبيب أو اختصاصي التغذية سعراتك، لا التطبيق. هل نوقف الحساب التلقائي ونزيل الخطة المحسوبة؟',
  'your doctor or dietitian sets your calories': 'يحدد الطبيب أو اختصاصي التغذية سعراتك',
  "It's not about me": 'الكلام ليس عني',
  'Here a doctor or dietitian sets your calories. Enter their numbers in My targets, and the plan will follow them.':
    'هنا يحدد الطبيب أو اختصاصي التغذية سعراتك. اكتب أرقامه في أهدافي، وستتبعها الخطة.',
  'This server reads set phrases only, without AI. Try “no fish”, “I love koshary” or “I have 20 minutes to cook”.':
    'يقرأ هذا الخادم عبارات معروفة فقط، من غير AI. جرّب: «بدون سمك» أو «أحب الكشري» أو «عندي ٢٠ دقيقة للطبخ».',
  'Automatic targets need review for your profile. Enter targets agreed with a dietitian manually from the targets screen.':
    'تحتاج الأهداف التلقائية إلى مراجعة لحالتك. أدخل يدويًا من شاشة أهدافك أهدافًا متفقًا عليها مع أخصائي تغذية.',
  'No suitable foods under these settings. Review budget, preparation time and dislikes while keeping allergy and medical exclusions.':
    'لا يوجد طعام مناسب بهذه الإعدادات. راجع الميزانية ووقت الطبخ وما لا تحبه، وأبقِ الحساسيات والموانع الطبية كما هي.',
  'The AI coach is unavailable. Try the quick buttons.': 'كيفو الذكي غير متاح الآن. جرّب الأزرار السريعة.',

  // The program
  'Model load-decay assumption: {value1} h, not measured recovery time':
    'نفترض أن أثر التمرين ينخفض إلى النصف كل {value1} ساعة. هذا افتراض، وليس قياسًا.',
  'Excluded movement patterns': 'حركات مستبعدة بسبب ألم أو تفضيل',
  'Enter a price up to {max}.': 'اكتب سعرًا لا يزيد على {max}.',
  'Quantities reflect selected recipes. Check your pantry before buying. Cooked ingredient weights are not raw purchase weights.':
    'الكميات حسب الوصفات المختارة. راجع ما لديك قبل الشراء. وزن المكوّن المطبوخ ليس وزنه نيئًا عند الشراء.',
  'Allergens: check every ingredient and package; unknown does not mean safe.':
    'الحساسيات: راجع كل مكوّن وعبوته؛ المجهول لا يعني أنه آمن.',
  'Missing nutrients stay unknown. This is a recipe estimate; allergen and food preparation review is still needed.':
    'تبقى القيم الناقصة مجهولة. الحساب تقديري، ولا يعني أن الحساسية أو سلامة التحضير قد رُوجعت.',
  'This dose is high if taken daily long-term. Make sure a doctor follows it.':
    'هذه الجرعة عالية إذا أُخذت يوميًا لمدة طويلة. تأكد من أن طبيبًا يتابعها.',
  "The app doesn't prescribe supplements. High doses (vitamin D, iron, zinc, 5 mg folic acid) should be doctor-advised.":
    'لا يصف التطبيق مكملات غذائية. الجرعات العالية (فيتامين د، حديد، زنك، فوليك ٥ مجم) يجب أن تكون باستشارة طبيب.',
  "Searches Open Food Facts (millions of products). If it's missing, photograph or type the label.":
    'نبحث في Open Food Facts (ملايين المنتجات). إن لم تجد منتجك، صوّر الملصق أو اكتبه.',
  "Products that aren't halal don't appear in the app.": 'لا تظهر في التطبيق منتجات غير حلال.',
  "Check allergens on the pack; scanning doesn't confirm a product is free of them. Products that aren't halal don't appear.":
    'راجع مسببات الحساسية على العبوة؛ فالمسح لا يؤكد خلو المنتج منها. ولا تظهر منتجات غير حلال.',
  'Remove draft image': 'أزل الصورة من المسودة',
  'Label extraction is unavailable. You can enter printed values manually.':
    'خدمة القراءة غير متاحة. يمكنك كتابة القيم يدويًا.',
  'I consent to sending this label image for extraction': 'أوافق على إرسال صورة الملصق لتحليلها',
  'Sodium (mg), not salt': 'صوديوم (ملجم)، وليس الملح',
  'Leave unknown values empty; missing values are not zero.': 'اترك المجهول فارغًا؛ فالقيم الناقصة ليست صفرًا.',
  'Camera permission is unavailable. Choose an image or type the label.':
    'الكاميرا غير متاحة. اختر صورة أو اكتب القيم.',
  'This is a draft transcription. Compare every value and unit with the photo and correct ambiguities before saving.':
    'هذه قراءة مبدئية. قارن كل رقم ووحدة بالصورة، وصحّح ما ليس واضحًا قبل الحفظ.',
  'Label extraction is unavailable. Your image and entries remain available for manual entry.':
    'قراءة الملصق غير متاحة. صورتك وما كتبته باقيان، ويمكنك المتابعة يدويًا.',
  "This product isn't halal ({label}), so it isn't available in the app.":
    'هذا المنتج غير حلال ({label})، لذا لا يوجد في التطبيق.',
  'Product found, but its nutrition values are incomplete. Fill them in from the package.':
    'وجدنا المنتج، لكن بعض قيمه ناقصة. أكملها من العبوة.',
  "This product's listed values don't add up. Compare them with the package before saving.":
    'هذه القيم غير متسقة. قارنها بالعبوة قبل الحفظ.',
  "This product isn't in the database yet. Photograph or type the nutrition table and it will be saved for next time.":
    'هذا المنتج ليس لدينا بعد. صوّر جدول القيم أو اكتبه، وستجده في المرة القادمة.',
  'Lookup is unavailable right now (offline?). You can type the values from the package.':
    'لا يمكننا البحث الآن. اكتب القيم من العبوة.',
  "That isn't halal ({label}), so it can't be saved.": 'هذا غير حلال ({label})، لذا لن نسجّله.',
  'The service is unavailable. Search the food and log it.': 'الخدمة غير متاحة الآن. ابحث عن الطعام وسجّله.',
  "The photo goes to {provider} for analysis. The raw photo isn't stored in your log.":
    'تُرسل الصورة إلى {provider} لتحليلها، ولا تُحفظ في سجلك.',
  'e.g. the chicken was fried, not grilled, and two plates of rice':
    'مثلًا: الدجاج مقلي وليس مشويًا، والأرز طبقان',
  "A photo can't show oil or exact weight. Adjust the grams below and the range narrows.":
    'لا تُظهر الصورة الزيت ولا الوزن بدقة. اضبط الجرامات أدناه فيضيق المدى.',
  'Hidden extras? Add them:': 'أشياء لا تظهر في الصورة؟ أضفها:',
  "Just checking (won't count)": 'للاطلاع فقط (لن تُحسب)',
  'Something wrong? Fix it in words': 'هل من خطأ؟ صحّحه بالكلام',
  "We couldn't see food. Try a clearer top-down photo.": 'لم نر طعامًا في الصورة. جرّب صورة أوضح من الأعلى.',
  "We left out an item that isn't halal; the app doesn't log non-halal food or drink.":
    'استبعدنا من الصورة ما هو غير حلال؛ فالتطبيق لا يسجّل طعامًا أو شرابًا غير حلال.',
  'Camera unavailable. Choose from the gallery.': 'الكاميرا غير متاحة. اختر صورة من المعرض.',
  'I checked with my doctor': 'استشرت طبيبي وأنا متأكد',
  "This server can't see photos. What's on the plate?": 'لا يرى هذا الخادم الصور. ماذا في الطبق؟',
  'Greyed ones don\'t fit your kit, level or their length today; "Advanced" is for advanced athletes at Rx only.':
    'الباهت لا يناسب اليوم أدواتك أو مستواك أو وقتك، و«متقدم» للمتقدمين على مستوى Rx فقط.',
  'Dark, tea-coloured urine, pain and swelling far beyond normal soreness a day or two after training, or marked weakness: stop training and see a doctor right away.':
    'بول داكن بلون الشاي، أو ألم وتورّم أشد بكثير من ألم العضلات المعتاد بعد التمرين بيوم أو يومين، أو ضعف واضح: أوقف التمرين وراجع الطبيب فورًا.',
  'When to stop and ask a doctor': 'متى تتوقف وتستشير الطبيب',
  'We ask about the situation, not about you. The answer stays on this device and only orders the notes below.':
    'نسأل عن الحالة لا عنك. تبقى الإجابة على هذا الهاتف، ولا تفيد إلا في ترتيب الملاحظات أدناه.',
  'You can turn it off in Settings → Training any time. The log stays on this device and is not synced.':
    'يمكنك إيقافها في أي وقت من «الإعدادات ← التمرين». يبقى السجل على هذا الهاتف ولا يُزامَن.',
  'Pelvic pain or tightness': 'ألم أو شد في الحوض',
  "The log stays on your phone and isn't synced": 'يبقى السجل على هاتفك ولا يُزامَن',
  "Doesn't affect your training or readiness": 'لا يؤثر في تمرينك ولا في جاهزيتك',
  'Stop if it hurts. General practice, not treatment. Sources: NHS, NICE NG210, NIDDK.':
    'توقف إن شعرت بألم. هذا تمرين عام وليس علاجًا. المصادر: NHS، NICE NG210، NIDDK.',
  "If you're not sure you're using the right muscles, a pelvic-health physiotherapist can check with you. Don't practise while passing urine.":
    'إن لم تكن متأكدًا من أنك تستخدم العضلات الصحيحة، فبإمكان اختصاصي أو اختصاصية قاع الحوض مراجعتها معك. ولا تتمرن أثناء التبول.',
  "Couldn't clear the log. Please retry.": 'لم يُمسح السجل. حاول مرة أخرى.',
  'On this device only; not synced or shown to anyone. Separate from your workouts.':
    'على هذا الهاتف فقط: لا يُزامَن ولا يراه أحد، وهو منفصل عن تمارينك.',
  "It's been about 3 months. If leaks haven't improved, talk to a doctor or a pelvic-health physiotherapist.":
    'مرّت نحو ثلاثة أشهر. إن لم يتحسن تسرّب البول، فاستشر طبيبًا أو اختصاصي أو اختصاصية قاع الحوض.',
  'Choose relaxation only if you have pelvic pain or trouble relaxing or passing urine.':
    'اختر «استرخاء فقط» إن كنت تشعر بألم في الحوض أو بصعوبة في الارتخاء أو التبول.',
  'No workout fits these choices': 'لا يناسب هذه الاختيارات أي تمرين',
  'This changes your program from now on, not just this workout.':
    'يغيّر هذا برنامجك كله من الآن فصاعدًا، لا هذا التمرين وحده.',
  'Hard set = a logged working set. Near failure = 0–3 reps in reserve. Stimulus counts easy sets for less (4–5 RIR = ¾, 6+ = ½). An estimate, not measured growth.':
    'تُحسب هنا المجموعات الأساسية فقط. قريبة من الفشل = ٠–٣ تكرارات احتياطية. والتحفيز يحسب المجموعات السهلة بأقل (٤–٥ احتياطية = ¾، و٦ أو أكثر = ½). هذا تقدير وليس قياسًا للنمو.',
  "Hard sets per week (last 4 weeks' average). This is the training dose a muscle gets, not a measurement of its size.":
    'المجموعات الأساسية في الأسبوع (متوسط آخر ٤ أسابيع). هذا قدر تمرين العضلة، وليس قياسًا لحجمها.',
  'Training experience from your logged sets, not a measure of muscle size.':
    'هذه خبرتك التدريبية من مجموعاتك المسجلة، وليست قياسًا لحجم العضلة.',
  'Muscle goals track weekly work, not measured size. Left and right execution counts as one paired set. Compound work is credited across muscles.':
    'يتابع هدف العضلة تمرينها الأسبوعي لا حجمها. اليسار واليمين مجموعة واحدة، والتمرين المركّب يُوزَّع على عضلاته.',
  'We compare your estimated one-rep max ÷ bodyweight with published strength tables. Not a ranking of users.':
    'نقارن أقصى وزن متوقع لك ÷ وزن جسمك بجداول قوة منشورة. هذا ليس ترتيبًا بين المستخدمين.',
  'Best pain-free working set of up to {value1} in the last 365 days. Rules {value2}.':
    'أفضل مجموعة أساسية دون ألم، حتى {value1}، في آخر ٣٦٥ يومًا. القواعد {value2}.',
  "From your best set each week (last 16 weeks), with a slope one great or bad day can't swing. Gains slow over time, so the 12-week range is conservative.":
    'من أفضل مجموعة لك كل أسبوع (آخر ١٦ أسبوعًا). يوم واحد جيد أو سيئ لا يغيّر الاتجاه. وتتباطأ الزيادة مع الوقت، لذلك فتقدير ١٢ أسبوعًا متحفّظ.',
  'At this pace: {value1} in 4 weeks, {value2} in 12 weeks. An estimate, not a promise.':
    'إذا واصلت هكذا: {value1} بعد ٤ أسابيع، و{value2} بعد ١٢ أسبوعًا. هذا تقدير وليس وعدًا.',
  'Focus added. Undo here, or later in Program → temporary adjustments.':
    'أُضيف التركيز. يمكنك التراجع من هنا، أو لاحقًا من البرنامج ← التعديلات المؤقتة.',
  'Done. Undo here, or later in Program → temporary adjustments.':
    'حُفظ التعديل. يمكنك التراجع من هنا، أو لاحقًا من البرنامج ← التعديلات المؤقتة.',
  'Your performance on it went down. Check your sleep and rest before adding sets.':
    'انخفض أداؤك فيه. راجع نومك وراحتك قبل زيادة المجموعات.',
  'Your performance on it is going up. Keep it going.': 'أداؤك فيه يتحسّن. واصل هكذا.',
  'Muscle mastery starts with your first working sets.': 'يبدأ إتقان العضلات من أولى مجموعاتك الأساسية.',
  'A record shows when you beat your best earlier set of the same exercise.':
    'حين تتجاوز أفضل مجموعة سابقة لك في أي تمرين، ستجدها هنا.',
  'More comparable sessions over enough time are needed to assess a plateau.':
    'نحتاج إلى تمارين متشابهة أكثر على مدى أطول لنحكم.',
  '3 photos; AI points out muscles that need work — only with your consent':
    '٣ صور يبيّن منها الذكاء الاصطناعي العضلات التي تحتاج إلى عمل، بموافقتك فقط',
  '3 photos every few weeks; with your OK, AI points out muscles that need work':
    '٣ صور كل بضعة أسابيع، وبموافقتك يبيّن الذكاء الاصطناعي العضلات التي تحتاج إلى عمل',
  'Remove an older photo first; this device stores up to {limit} photos.':
    'احذف صورة أقدم أولًا. أقصى عدد من الصور على هذا الهاتف: {limit}.',
  "One reading isn't a trend — log a few times a week.": 'قراءة واحدة ليست اتجاهًا. سجّل عدة مرات في الأسبوع.',
  'Your private photos are stored on this device only; they are not synced and never shown to friends.':
    'تُحفظ صورك الخاصة على هذا الهاتف فقط: لا تُزامَن ولا تظهر لأصدقائك أبدًا.',
  'The AI check-in is optional: photos are sent for analysis only after you agree and tap Analyse yourself.':
    'متابعة الذكاء الاصطناعي اختيارية: لا تُرسل الصور للتحليل إلا بعد أن توافق وتضغط «حلّل» بنفسك.',
  'The result is an estimate from 3 photos, not a measurement. Your program changes only if you accept a focus.':
    'النتيجة تقدير من ٣ صور وليست قياسًا. لا يتغير برنامجك إلا إذا وافقت على تركيز.',
  'You can delete any photo or result at any time.': 'يمكنك حذف أي صورة أو نتيجة في أي وقت.',
  'Where do my photos go?': 'أين تذهب صوري؟',
  'On your device only': 'على جهازك فقط',
  'Never sent to friends or sync.': 'لا تُرسل إلى الأصدقاء ولا تُزامَن أبدًا.',
  'Never sent to friends or sync — or to AI unless you run a check-in yourself.':
    'لا تُرسل إلى الأصدقاء ولا تُزامَن أبدًا، ولا تصل إلى الذكاء الاصطناعي إلا إذا أجريت متابعة بنفسك.',
  'Optional: waist, chest, arm… measure under the same conditions each time.':
    'اختياري: الخصر، الصدر، الذراع… قِس كل مرة في الظروف نفسها.',
  'Measurements are optional (centimetres or inches, following your units). Compare under similar conditions.':
    'القياسات اختيارية (بالسنتيمتر أو البوصة حسب وحداتك). قارن في ظروف متشابهة.',
  Waist: 'الخصر',
  Hips: 'الحوض',
  '{change} since first': '{change} منذ أول مرة',
  'First entry': 'أول قياس',
  '{change} {unit} a week': '{change} {unit} في الأسبوع',
  'Lifts are up — time for check-in photos': 'زادت أوزانك، حان وقت صور المتابعة',
  'Physique check-in due': 'حان موعد صور المتابعة',
  'Needs work: {muscles} • next in {days}': 'يحتاج إلى عمل: {muscles} • التالية بعد {days}',
  'Next check-in in {days}': 'المتابعة التالية بعد {days}',
  'Both are of the same day.': 'الصورتان من اليوم نفسه.',
  '{days} apart. Use the same light and time of day for a fair comparison.':
    'بينهما {days}. لمقارنة عادلة، صوّر في الإضاءة والوقت نفسيهما.',
  'Photo was not saved': 'لم تُحفظ الصورة',
  "AI analysis isn't available right now": 'تحليل الذكاء الاصطناعي غير متاح الآن',
  "The service isn't connected. Save the photos and compare them yourself in Progress photos.":
    'الخدمة غير متصلة. احفظ الصور وقارن بنفسك في «صور التقدم».',
  'Analysis needs sign-in. You can still save the photos and compare them yourself.':
    'يتطلب التحليل تسجيل الدخول. يمكنك حفظ الصور والمقارنة بنفسك.',
  'Photo analysis is for people 18 and over. You can still save the photos and compare them yourself.':
    'تحليل الصور لمن بلغوا ١٨ عامًا. يمكنك حفظ الصور والمقارنة بنفسك.',
  'Send the photos to AI for analysis': 'أرسل الصور إلى الذكاء الاصطناعي ليحللها',
  'Adults only (18+). The photos show your body.': 'لمن بلغوا ١٨ عامًا فقط. يظهر جسمك في الصور.',
  'What {provider} gets: the photos you took here, with your training goal and experience, and your sex and weight goal if you gave them.':
    'ما يصل إلى {provider}: الصور التي التقطتها هنا، ومعها هدفك وخبرتك في التمرين، وجنسك وهدف وزنك إن كنت قد أدخلتهما.',
  'What {provider} gets: the photos you took here and those of {date}, with your training goal and experience, and your sex and weight goal if you gave them.':
    'ما يصل إلى {provider}: الصور التي التقطتها هنا وصور {date}، ومعها هدفك وخبرتك في التمرين، وجنسك وهدف وزنك إن كنت قد أدخلتهما.',
  "Our server doesn't keep the photos; the AI provider has its own policy. The result is saved on your phone.":
    'لا يحتفظ خادمنا بالصور، ولمزوّد الذكاء الاصطناعي سياسته. تُحفظ النتيجة على هاتفك.',
  'This is the same consent as for food photos.': 'هذه هي الموافقة نفسها الخاصة بصور الطعام.',
  'Delete this result (photos stay in Progress photos)': 'احذف هذه النتيجة (تبقى الصور في «صور التقدم»)',
  "Physique check-ins are paused during pregnancy. Train comfortably with your doctor's guidance.":
    'صور المتابعة متوقفة أثناء الحمل. الأهم الآن أن تتمرني براحة وبإشراف طبيبك.',
  'This is an estimate from 3 photos, not a measurement. Light and angle matter.':
    'هذه قراءة تقديرية من ٣ صور، وليست قياسًا. تؤثر فيها الإضاءة والزاوية.',
  'Low confidence or not clearly visible — not used to change your program.':
    'الثقة قليلة أو العضلة غير واضحة، لذلك لن نغيّر برنامجك من أجلها.',
  "Rated 1–5 against your own physique, not anyone else's.":
    'التقييم من ١ إلى ٥ مقارنةً بجسمك أنت، لا بجسم غيرك.',
  'This device already holds {max} progress photos. Delete older ones in Progress photos first.':
    'على هاتفك {max} صورة تقدّم، وهذا هو الحد. احذف القديم من «صور التقدم» أولًا.',
  'Camera unavailable. Pick a photo from the gallery.': 'الكاميرا غير متاحة. اختر صورة من المعرض.',
  'Photos stay on your device. AI is optional and runs only when you agree and tap Analyse.':
    'تبقى الصور على جهازك. الذكاء الاصطناعي اختياري، ولا يعمل إلا إذا وافقت وضغطت «حلّل».',
  'We removed {n} note(s) that judged looks or read like medical advice.':
    'حذفنا ملاحظات تحكم على الشكل أو تشبه النصيحة الطبية: {n}.',
  "A sample result: this server didn't look at your photos, and none of this is about your body.":
    'هذه نتيجة للتجربة: لم ينظر هذا الخادم إلى صورك، ولا شيء هنا عن جسمك.',
  'Done! Your program will prioritise these for {weeks}: earlier in the workout, more often and with extra sets.':
    'تم! سيركّز برنامجك عليها {weeks}: في أول التمرين، ومرات أكثر، ومجموعات إضافية.',
  '3. Analysis, with your OK': '٣. تحليل بموافقتك',
  'Your log agrees: no sets a week of {target}.': 'يؤكد سجلك ذلك: لا مجموعات في الأسبوع من أصل {target}.',
  'You do about {sets} a week; focus moves it first in the workout.':
    'تؤدي حوالي {sets} في الأسبوع. التركيز يجعلها في أول التمرين.',
  'Deletion did not finish. Retry.': 'لم يكتمل الحذف. حاول مرة أخرى.',
  'Save did not finish': 'لم يكتمل الحفظ',
  'Delete photo': 'احذف الصورة',
  'Hide comparison': 'أخفِ المقارنة',
  "Log today's weight": 'سجّل وزن اليوم',
  Latest: 'آخر وزن',
  'Week average {weight}': 'متوسط الأسبوع {weight}',
  'Why the average?': 'لماذا المتوسط؟',
  'Weight swings day to day with water and food. The average shows the real trend.':
    'يتغير الوزن من يوم إلى آخر بسبب الماء والطعام. المتوسط يبيّن الاتجاه الحقيقي.',
  'Trend {trend} over the last 4 weeks': 'الاتجاه {trend} في آخر ٤ أسابيع',
  'Weight over the last 8 weeks': 'وزنك في آخر ٨ أسابيع',
  'The trend uses the last 4 weeks, so one salty meal barely moves it.':
    'يُحسب الاتجاه من آخر ٤ أسابيع، فلا تكاد وجبة مالحة واحدة تغيّره.',
  'Set a weight goal (optional)': 'حدد هدفًا للوزن (اختياري)',
  'At a safe pace, no faster than 1% of your weight a week': 'بوتيرة آمنة، لا تزيد على ١٪ من وزنك في الأسبوع',
  '{pace} a week, a safe pace • edit': '{pace} في الأسبوع، وتيرة آمنة • عدّل',
  '{pace} a week • edit': '{pace} في الأسبوع • عدّل',
  'Mornings before eating compare best. Weighing earns no gems.':
    'أفضل وقت للمقارنة صباحًا قبل الأكل. لا جواهر مقابل تسجيل الوزن.',
  'That pace exceeds ~1% of bodyweight per week. Choose a longer period to protect health and muscle.':
    'هذا أسرع من نحو ١٪ من وزنك في الأسبوع. اختر مدة أطول حفاظًا على صحتك وعضلاتك.',
  'Log your current weight first.': 'سجّل وزنك الحالي أولًا.',
  'Your entries': 'سجلاتك',
  'Remove goal': 'احذف الهدف',
  'From your log; they need your OK': 'من سجلك، وبموافقتك',
  'A review of your log, not a measure of muscle growth. Nothing changes without your OK.':
    'هذه مراجعة لسجلك وليست قياسًا لنمو العضلات. لا يتغير شيء دون موافقتك.',
  'Burn is a broad resistance-training estimate using body weight logged within 30 days. Time includes rest; mixed cardio stays unknown. Calories are not added to food targets.':
    'السعرات المحروقة تقدير عام لتمارين المقاومة من وزنك المسجّل في آخر ٣٠ يومًا. يشمل الوقت الراحة، ولا تُحسب التمارين التي فيها كارديو. ولا تُضاف السعرات إلى أهداف طعامك.',
  'Progress uses logged performance, not guesses about muscle growth.':
    'نقيس تقدمك مما سجّلته، لا من توقعات عن نمو العضلات.',
  'Exercise pictures are built in and work offline.': 'صور التمارين مدمجة في التطبيق وتعمل دون إنترنت.',
  'Free on phone': 'المتاح على الهاتف',
  '{name} says hi and trains along • stays still with Reduce Motion':
    '{name} يحييك ويتمرن معك • يثبت مع «تقليل الحركة»',
  'Saved results: {count}. Meals you logged stay.':
    'النتائج المحفوظة: {count}. تبقى الوجبات التي سجّلتها كما هي.',
  'Wear OS. Shares the workout title, next exercise and rest timer only with your paired watch.':
    'ساعة Wear OS. يشارك اسم التمرين والحركة القادمة ومؤقت الراحة مع ساعتك فقط.',
  'Anonymous usage stats: which screens and features you use. Never your notes, photos or coach chat.':
    'إحصائيات استخدام مجهولة: الشاشات والمزايا التي تستخدمها. لا نرسل أبدًا ملاحظاتك ولا صورك ولا محادثتك مع المدرب.',
  "Shown in the daily check-in. Adjusts today's workout by symptoms only, no predictions. Your answers go to our server with your plan request, and to nobody else.":
    'يظهر في أسئلة اليوم. نعدّل تمرين اليوم حسب الأعراض فقط، دون توقعات. تُرسل إجاباتك إلى خادمنا مع طلب الخطة، ولا تصل إلى أحد غيره.',
  'Progress photos and imported health records stay on this device, with two exceptions: weights sync with your account, and plan requests say how well you slept.':
    'تبقى صور التقدم وبيانات الصحة المستوردة على هذا الهاتف، باستثناء أمرين: يتزامن الوزن مع حسابك، ويذكر طلب الخطة هل نمت جيدًا.',
  'Account & cloud deletion': 'الحساب وحذف البيانات السحابية',
  'Sign out or delete the account': 'سجّل الخروج أو احذف الحساب',
  'Stays still with Reduce Motion; you can turn him off': 'يثبت مع «تقليل الحركة»، ويمكنك إخفاؤه',
  'A separate mode • never changes your plan': 'وضع مستقل • لا يغيّر خطتك أبدًا',
  'Anonymous stats • never your notes or photos': 'إحصائيات دون اسم • لا تشمل ملاحظاتك وصورك أبدًا',
  'What you agree to when you use Velmo': 'ما توافق عليه عند استخدام فيلمو',
  'This device only • logged meals stay': 'على هذا الهاتف فقط • تبقى وجباتك كما هي',
  'Everkinetic drawings: {author}, CC BY-SA 4.0. Resized or changed drawings keep the source license.':
    'رسومات Everkinetic: {author}، بترخيص CC BY-SA 4.0. تبقى الرسومات بترخيص المصدر وإن غيّرنا حجمها أو شكلها.',
  'In the daily check-in • goes to our server with your plan request, and to nobody else':
    'ضمن أسئلة اليوم • يُرسل إلى خادمنا مع طلب خطتك، ولا يصل إلى أحد غيره',
  'Shortly after changes, never mid-workout': 'بعد كل تعديل بقليل، وليس أثناء التمرين أبدًا',
  'A real person, not Coach Kivo • add with a code': 'إنسان حقيقي وليس كابتن كيفو • أضفه برمز',
  'Not reserved yet • reserve it in Friends': 'لم يُحجز بعد • احجزه من صفحة الأصدقاء',
  'Not reserved yet • sign in to reserve it': 'لم يُحجز بعد • سجّل الدخول لتحجزه',
  'Export • clear device data': 'صدّر بيانات الهاتف أو امسحها',
  'Knees track over your toes, not caving in': 'الركبتان باتجاه أصابع القدمين، ولا تميلان إلى الداخل',
  'Back flat from neck to hips, not rounding': 'الظهر مستقيم من الرقبة إلى الحوض، غير مقوّس',
  "Hips push back; it's a hinge, not a squat": 'الحوض يرجع إلى الخلف، وليست الحركة سكوات',
  'Controlled lowering, not dropping the weight': 'النزول بتحكم، دون إسقاط الوزن',
  'Torso stays fairly upright': 'الجذع معتدل تقريبًا ولا يميل إلى الأمام',
  'Steady, not wobbling side to side': 'ثابت لا تهتز يمينًا ويسارًا',
  'Ribs down; no arching the lower back': 'الضلوع منخفضة، دون تقويس أسفل الظهر',
  'Elbows at a moderate angle, not flared wide': 'المرفقان بزاوية متوسطة من الجسم، وليسا مفتوحين إلى آخرهما',
  'Wrist over elbow, shoulders not rolling forward': 'الرسغ فوق المرفق، والكتف لا يتقدم إلى الأمام',
  'Ribs down, no leaning back': 'الضلوع منخفضة، ولا تميل إلى الخلف',
  'Feet planted, no leg drive': 'القدمان ثابتتان، دون دفع بالساقين',
  'Torso angle holds; no heaving with the back': 'زاوية الجذع ثابتة، ولا تسحب بظهرك',
  'Upper arm stays still by your side': 'العضد ثابت بجانبك ولا يتحرك إلى الأمام',
  "Shoulders don't shrug toward your ears": 'الكتفان لا يرتفعان نحو الأذنين',
  'Hips stay down on the seat': 'الحوض ملتصق بالمقعد ولا يرتفع',
  'Slow, not using momentum': 'حركة هادئة، دون اندفاع',
  'Body steady, no cheating with other parts': 'الجسم ثابت، دون تعويض بحركة أخرى',
  'Go lighter, squat only as deep as stays pain-free, and keep knees tracking over your toes.':
    'خفّف الوزن، وانزل إلى العمق الذي لا يؤلمك فقط، وأبقِ ركبتيك باتجاه أصابع قدميك.',
  'Keep the weight close, bend from the hips rather than the back, and go lighter.':
    'أبقِ الوزن قريبًا من ساقيك، وانحنِ من الحوض لا من الظهر، وخفّف الوزن.',
  'Tuck elbows a little (about 45°), lower under control, and shorten the range if the shoulder hurts.':
    'قرّب مرفقيك من جسمك قليلًا (نحو ٤٥°)، وأنزل الوزن بتحكم، وقصّر المدى إن آلمك الكتف.',
  "Brace and don't lean back; press just in front of your face. Try a landmine or incline press if it hurts.":
    'شدّ بطنك ولا تمل إلى الخلف، وادفع أمام وجهك مباشرة. جرّب الضغط بزاوية إن آلمك.',
  'Go back to a simpler version (from the hang) with a light weight until the pain is gone.':
    'ارجع إلى نسخة أبسط (من فوق الركبة) بوزن خفيف حتى يزول الألم.',
  'Go lighter, use the comfortable range and lower slowly. If it keeps hurting, swap the exercise.':
    'خفّف الوزن، واكتفِ بالمدى المريح، وأنزل ببطء. إن استمر الألم فاستبدل التمرين.',
  'Good light and not-too-baggy clothes so joints are visible.':
    'إضاءة جيدة وملابس غير فضفاضة جدًا لتظهر المفاصل.',
  'Film one set of 3–5 reps at a normal working weight, not a max.':
    'صوّر مجموعة واحدة من ٣–٥ تكرارات بوزنك المعتاد، لا بأقصى وزن.',
  'The service is unavailable right now. Use the self-check above.':
    'الخدمة غير متاحة الآن. استخدم قائمة المراجعة أعلاه.',
  "The frames couldn't be used. Film again in better light with your whole body visible.":
    'الصور غير مناسبة. صوّر مجددًا بإضاءة أفضل وجسمك كله ظاهر.',
  "We couldn't get a reliable reading, so no feedback is shown. Try again or use the self-check.":
    'لم نتمكن من قراءة موثوقة، لذلك لن نعرض ملاحظات. حاول مجددًا أو استخدم قائمة المراجعة.',
  'We send only {min}–{max} stills from the clip, and only with your consent.':
    'لا نرسل إلا {min}–{max} صور من الفيديو، وبموافقتك فقط.',
  "Provider: {provider}. Frames show your body; they're sent once for analysis and not stored by us — only the notes are kept. Same consent as food photos.":
    'مزوّد الذكاء الاصطناعي: {provider}. يظهر جسمك في الصور: تُرسل مرة واحدة للتحليل ولا نحفظها، ونحفظ الملاحظات فقط. وهي الموافقة نفسها التي لصور الطعام.',
  "The service isn't connected. The self-check above still works.":
    'الخدمة غير متصلة. مراجعتك بنفسك أعلاه تعمل كالمعتاد.',
  "AI review isn't available right now": 'مراجعة الذكاء الاصطناعي غير متاحة الآن',
  'AI review is for people 18 and over. The self-check above works without it.':
    'مراجعة الذكاء الاصطناعي لمن عمره ١٨ أو أكثر. مراجعتك بنفسك أعلاه تعمل من دونها.',
  'Not a diagnosis. If you feel sharp or joint pain, stop the exercise and ask a doctor or physiotherapist.':
    'هذا ليس تشخيصًا. إن شعرت بألم حاد أو في المفصل، فأوقف التمرين واسأل طبيبًا أو اختصاصي علاج طبيعي.',
  'Not a diagnosis. If the pain is sharp or getting worse, stop the exercise and ask a doctor or physiotherapist.':
    'هذا ليس تشخيصًا. إن كان الألم حادًا أو يزداد، فأوقف التمرين واسأل طبيبًا أو اختصاصي علاج طبيعي.',
  "What the camera couldn't see": 'ما لم تره الكاميرا',
  "Not medical advice. Still frames can't show speed or how a joint feels.":
    'ليست نصيحة طبية. الصور الثابتة لا تُظهر السرعة ولا ما تشعر به في المفصل.',
  'Camera unavailable. Pick a video from the gallery.': 'الكاميرا غير متاحة. اختر فيديو من المعرض.',
  'Friends see: {shown}. Never your weights, photos or location.':
    'يرى أصدقاؤك: {shown}. لا أوزانك ولا صورك ولا مكانك.',
  "It can't be brought back. Your friends stay your friends.": 'لن تعود بعد ذلك. أصدقاؤك باقون كما هم.',
  'Care-mode pain is getting worse. You could ask whether they want to see a doctor.':
    'الألم في وضع العناية يزداد. قد تسأله إن كان يحتاج إلى طبيب.',
  'Care-mode pain is about the same.': 'الألم في وضع العناية ثابت.',
  'Health Connect is unavailable. Install or update Health Connect.': 'لم نجد Health Connect. ثبّته أو حدّثه.',
  "It gathers Fitbit, Samsung Health and Garmin data when they're linked, so no separate accounts are needed.":
    'يجمع بيانات Fitbit وSamsung Health وGarmin إن كانت مرتبطة به، فلا تحتاج إلى حساب في كل تطبيق.',
  'What we read stays on this phone, with two exceptions: weights sync with your account, and plan requests say how well you slept. Estimates are not a lab test or medical advice.':
    'ما نقرؤه يبقى على هاتفك، إلا أمرين: الوزن يتزامن مع حسابك، وطلب الخطة يقول كيف كان نومك. التقدير ليس فحصًا مخبريًّا ولا نصيحة طبية.',
  visited: 'مررت بها',
  'Push both crates onto lime docks. You can push, but never pull. Restart if stuck.':
    'ادفع كل صندوق إلى المكان الليموني. يمكنك أن تدفع، لا أن تسحب. إن علقت فابدأ من جديد.',
  'not there': 'غير موجود',
  'Your diet, targets and allergies, and if you told us: pain, injuries, pregnancy or breast-feeding':
    'طعامك وأهدافك وحساسيتك، وإن أخبرتنا: الألم والإصابات والحمل أو الرضاعة',
  "I'm a sample answer of the test server, not a real AI.":
    'أنا رد تجريبي من خادم التجربة، ولست ذكاءً اصطناعيًا حقيقيًا.',
  'A professional should look at this pain. I changed nothing in your program.':
    'هذا الألم يحتاج إلى مختص. لم أغيّر شيئًا في برنامجك من هنا.',
  'Sending stopped here. Withdrawing server consent…': 'توقف الإرسال من هنا. جارٍ سحب الموافقة من الخادم…',
  'Sending is stopped here, but the server has not confirmed withdrawal. Retry when connected.':
    'الإرسال متوقف من هنا، لكن الخادم لم يؤكد سحب الموافقة. حاول مرة أخرى عند عودة الاتصال.',
  'Safe limits stay fixed: reps never drop below 4 and pain rules stay on. Nothing changes until you confirm.':
    'الحدود الآمنة ثابتة: لا تقل التكرارات عن ٤ وقواعد الألم سارية. لا يتغير شيء قبل موافقتك.',
  'Consent was not saved. Cloud coach sending is disabled.': 'لم تُسجَّل الموافقة. لا يُرسل شيء إلى كيفو الذكي.',
  "I answered the pain first. Still open: {}. Send it again and we'll go on.":
    'بدأت بالألم. ما زال باقيًا: {}. أرسله مرة أخرى ونكمل.',
  'Consent unavailable · retry': 'تعذرت قراءة الموافقة · حاول مرة أخرى',
  'Saving consent…': 'جارٍ تسجيل الموافقة…',
  'Review the details before confirming': 'راجع التفاصيل قبل الموافقة',
  'My knee hurts when I squat': 'ركبتي تؤلمني في السكوات',
  "My biceps aren't growing": 'عضلة البايسبس لا تكبر',
  'Mark as not at my gym': 'سجّل أنه غير موجود في صالتي',
  'For harder requests, only with your consent': 'للطلبات الأصعب، وبموافقتك فقط',
  'Withdrawal stops new requests; data already sent cannot be unsent.':
    'إذا سحبت موافقتك فلن نرسل طلبات جديدة. ما أُرسل من قبل لا يمكن استرجاعه.',
  "If you have back, neck or joint pain or a hernia, there's Care mode: gentle exercise in stages that checks your pain before and after. It's not a substitute for a doctor or physiotherapist.":
    'إذا كان لديك ألم في الظهر أو الرقبة أو أحد المفاصل، أو فتق، فهناك وضع العناية: تمارين هادئة على مراحل تسأل عن الألم قبلها وبعدها. وهو ليس بديلًا عن الطبيب أو أخصائي العلاج الطبيعي.',
  'AI provider is unavailable. Local edits work.':
    'مزود الذكاء الاصطناعي غير متاح الآن. التعديلات على الجهاز تعمل.',
  'Not now, keep it on the device': 'ليس الآن، أبقه على الجهاز',
  'Missing: {names}': 'غير موجود: {names}',
  'Your {names} may need lighter work based on your log and feedback.':
    'قد تحتاج إلى تخفيف العمل على {names} بحسب سجلك وإحساسك.',
  'You look ready to train your {names} from your log. Check how you feel during warm-up.':
    'يمكنك غالبًا تدريب {names} بحسب سجلك. راقب إحساسك أثناء الإحماء.',
  'rests for 4 weeks with a same-muscle replacement. You can undo it.':
    'لن يدخل في خطتك ٤ أسابيع، وسيحل محله بديل للعضلة نفسها. يمكنك التراجع.',
  "Won't apply: {reason}": 'لن يُطبَّق: {reason}',
  'Confirm · keep it out for now': 'موافق · أبعده هذه الفترة',
  'Confirm change': 'موافق · طبّق التعديل',
  'Confirm · tomorrow only': 'موافق · للغد فقط',
  'Confirm · today only': 'موافق · لليوم فقط',
  'I consent to sharing my request and this data with the AI provider when extra interpretation is needed.':
    'أوافق على مشاركة طلبي وهذه البيانات مع مزود الذكاء الاصطناعي عندما يحتاج الطلب إلى فهم أعمق.',
  'Your consent, and who receives your data': 'موافقتك، ومن يستقبل بياناتك',
  "Today's workout skips movements that load the painful area":
    'سنحذف من تمرين اليوم الحركات التي تُجهد موضع الألم',
  "Protein and snacks are already at the top. Try more filling foods (vegetables, soup, beans, eggs); if you're still hungry, talk to a dietitian.":
    'البروتين والوجبات الخفيفة عند أعلى حد لديك. جرّب طعامًا أكثر إشباعًا (خضار، حساء، فول، بيض)، وإن بقيت جائعًا فاستشر اختصاصي تغذية.',
  "One fewer snack so the food isn't too much": 'وجبة خفيفة أقل حتى لا يكون الطعام كثيرًا عليك',
  "(It isn't in today's workout.)": '(ليس في تمرين اليوم.)',
  "Not right for you? Say it's too hard or you dislike it and I'll suggest a replacement.":
    'لا يناسبك؟ قل لي «صعب» أو «لا أحبه» وسأقترح بديلًا.',
  'Start a bounded trial for these muscles. The engine respects recovery and reviews performance every 42 days: flat performance switches volume/intensity, improvement keeps the approach. This does not measure muscle growth.':
    'سنبدأ تجربة محدودة لهذه العضلات. تراعي الحسابات الاستشفاء وتراجع الأداء كل ٤٢ يومًا: إن ثبت الأداء جرّبنا الحجم أو الشدة، وإن تحسّن واصلنا. هذا ليس قياسًا لنمو العضلة.',
  'Your settings change after you confirm: {value1}.': 'ستتغير إعداداتك بعد موافقتك: {value1}.',
  "{value1} {value2}: it stays out of your plan for {value3} weeks.{value4} If it's in a workout you already started, tap Swap on it.":
    '{value1} {value2}: لن يكون في خطتك {value3}.{value4} إن كان في تمرين بدأته، فاضغط «استبدال» عليه.',
  'I couldn\'t find an exercise called "{value1}". Use its library name, or tap Swap on the exercise for easier options.':
    'لم أجد تمرينًا باسم «{value1}». اكتب اسمه كما هو في المكتبة، أو اضغط «استبدال» على التمرين لتجد بدائل أسهل.',
  'Your workout settings change after you confirm: {value1}.':
    'ستتغير إعدادات التمرين بعد موافقتك: {value1}.',
  'Which machine is missing? Open the exercise and tap swap, or name the machine.':
    'أي جهاز غير موجود؟ افتح التمرين واضغط «استبدال»، أو اكتب اسم الجهاز.',
  "We'll mark it unavailable at this gym and suggest a replacement with a calculated starting load.":
    'سنعدّ الجهاز غير موجود في هذا النادي، ونقترح بديلًا بوزن بداية محسوب.',
  "Pain is not a normal training signal. Today we'll avoid movements that load that area{value1}. If it persists or worsens, see a professional. This is not a rehab plan.":
    'الألم ليس أمرًا طبيعيًا في التمرين. سنتجنب اليوم الحركات التي تحمّل على هذا الموضع{value1}. إن استمر الألم أو زاد، فراجع مختصًا. هذا ليس برنامجًا علاجيًا.',
  '. If pain is severe, persistent or swollen, stop and see a doctor or physiotherapist.':
    '. إن كان الألم شديدًا أو مستمرًا أو معه تورّم، فأوقف هذا التمرين وراجع طبيبًا أو اختصاصي علاج طبيعي.',
  'Where exactly is the injury (knee, shoulder, back…)? We can keep load off it for a while.':
    'أين الإصابة بالضبط (الركبة، الكتف، الظهر…)؟ يمكننا أن نبعد الحمل عنها لفترة.',
  'Where exactly is the pain, and during which movement?': 'أين الألم بالضبط، ومع أي حركة؟',
  'Your goal becomes {value1}: rep ranges and rest change after you confirm.':
    'سيصبح هدفك {value1}: يتغير نطاق التكرارات والراحة بعد موافقتك.',
  'I couldn\'t find an exercise called "{value1}". Use its library name, or open it and tap exclude.':
    'لم أجد تمرينًا باسم «{value1}». اكتب اسمه كما هو في المكتبة، أو افتحه واضغط «استبعاد».',
  'A bounded trial for these muscles, reviewed every 42 days within recovery limits. This does not measure muscle growth.':
    'سنبدأ تجربة محدودة لهذه العضلات، ونراجع الأداء كل ٤٢ يومًا مع مراعاة الاستشفاء. هذا ليس قياسًا لنمو العضلة.',
  "This needs a qualified professional. We won't change your program from a message; you can exclude any movement in the library.":
    'يحتاج هذا الأمر إلى مختص. لن نغير برنامجك بناءً على رسالة؛ ويمكنك استبعاد أي حركة من المكتبة.',
  'Tell someone you trust, and talk to a therapist or a dietitian.':
    'أخبر شخصًا تثق به، وتحدث إلى طبيب نفسي أو اختصاصي تغذية.',
  "If something is wrong with your body, stop training and ask a doctor. If it's severe or sudden, call emergency services (123 in Egypt).":
    'إن كان في جسدك ما يقلق، فأوقف التمرين واسأل طبيبًا. وإن كان شديدًا أو مفاجئًا فاتصل بالإسعاف (١٢٣ في مصر).',
  "This needs a qualified professional, and you don't have to carry it alone. Talk to someone you trust or to a therapist now. If you might hurt yourself, call emergency services (123 in Egypt) or go to the nearest emergency department.":
    'يحتاج هذا الأمر إلى مختص، وليس عليك أن تحمله وحدك. تحدث الآن إلى شخص تثق به أو إلى طبيب نفسي. إن كنت قد تؤذي نفسك، فاتصل بالإسعاف (١٢٣ في مصر) أو اذهب إلى أقرب قسم طوارئ.',
  "This week: train on any {value1} of your days. A skipped day doesn't break the plan and nothing resets; your {value2}-day setting stays.":
    'هذا الأسبوع: تمرّن {value1} من أيامك. اليوم الذي يفوتك لا يفسد الخطة ولا يعيد شيئًا إلى الصفر؛ ويبقى إعدادك ({value2}) كما هو.',
  "You'll train {value1} a week after you confirm; the program spreads your sets over those days.":
    'ستتمرن {value1} في الأسبوع بعد موافقتك؛ ويوزّع البرنامج المجموعات على هذه الأيام.',
  'Your default duration becomes {value1} after you confirm.': 'سيصبح الوقت الافتراضي {value1} بعد موافقتك.',
  "We'll add {value1} as a make-up day for this week only, after you confirm.":
    'سنضيف {value1} يومًا تعويضيًا لهذا الأسبوع فقط، بعد موافقتك.',
  "One bad night alone doesn't cancel training: heavy lifts stop one more rep short of failure.":
    'ليلة نوم سيئة وحدها لا تلغي التمرين: تتوقف الرفعات الثقيلة قبل الفشل بتكرار إضافي.',
  'Stop training now. These symptoms need urgent medical help.':
    'أوقف التمرين الآن. هذه الأعراض تحتاج إلى مساعدة طبية عاجلة.',
  'Today those muscles rest as far as possible; your program stays the same.':
    'سنريح هذه العضلات اليوم قدر الإمكان؛ ويبقى برنامجك كما هو.',
  'Press “Confirm” under the change. That way you see what changes before it does.':
    'اضغط «موافق» تحت التعديل. هكذا ترى ما سيتغير قبل أن يتغير.',
  "No problem, a skipped day doesn't break the plan: your next workout picks up where you left off.":
    'لا بأس، اليوم الذي تفوّته لا يفسد الخطة: تمرينك القادم يكمل من حيث توقفت.',
  "The other pain doesn't come from a movement: if it bothers you, rest today. If it's strong or lasts, see a doctor.":
    'أما الألم الآخر فليس من حركة: إن كان يزعجك، فاسترح اليوم. وإن كان شديدًا أو مستمرًا، فراجع طبيبًا.',
  "And where it hurts: today we'll avoid movements that load that area.":
    'أما موضع الألم: سنتجنب اليوم الحركات التي تحمّل عليه.',
});
