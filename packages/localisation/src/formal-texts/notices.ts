/** Of notices and their settings. */
export const NOTICES_TEXTS: Readonly<Record<string, string>> = {
  'Fewer notifications for now': 'تنبيهات أقل مؤقتًا',
  'Turn them back on': 'أعد تشغيلها',
  'You just finished a workout.': 'أنهيت تمرينًا للتو.',
  'You have a workout planned, and this is the reminder time you chose.':
    'لديك تمرين من خطتك في موعد التذكير.',
  "Only if you haven't trained by then.": 'يصلك إن لم تتمرن حتى ذلك الوقت.',
  'Your plan has a rest day after your last workout.': 'في خطتك يوم راحة بعد آخر تمرين لك.',
  'Your cardio target for this week.': 'هدف الكارديو لهذا الأسبوع.',
  'Your numbers on this lift have stopped going up.': 'توقفت أرقامك في هذه الرفعة عن الزيادة.',
  'A muscle you usually train has had no work for 10 days or more.':
    'مرّت ١٠ أيام أو أكثر على آخر تمرين لعضلة تمرّنها عادةً.',
  'Based on the sets you logged one side at a time.': 'من المجموعات التي سجّلتها لكل جانب على حدة.',
  'From the training times your friends chose to share.': 'من أوقات التمرين التي اختار أصدقاؤك مشاركتها.',
  'The weekly summary you turned on.': 'الملخص الأسبوعي الذي فعّلته.',
  'The water reminder you turned on.': 'طلبت منا تذكيرك بشرب الماء.',
  'The water reminder comes once a day.': 'يأتي التذكير بشرب الماء مرة واحدة في اليوم.',
  'The weekly encouragement you turned on.': 'التشجيع الأسبوعي الذي شغّلته.',
  'A friend is free to train': 'صديق متفرغ للتمرين معك',
  'This comes from the training times your friends chose to share. We tell you about it at most once a week.':
    'استندنا إلى أوقات التمرين التي اختار أصدقاؤك مشاركتها. نخبرك مرة في الأسبوع على الأكثر.',
  "It doesn't have to be your best workout. It just has to happen.":
    'ليس ضروريًا أن يكون تمرين اليوم أفضل تمارينك. المهم أن تتمرن.',
  'Every set you log teaches your plan a little more about you.': 'مع كل مجموعة تسجّلها تصبح خطتك أنسب لك.',
  'Strength is built on ordinary days, not perfect ones.':
    'تُبنى القوة في الأيام العادية، لا في الأيام المثالية.',
  'Twenty minutes today is better than an hour that never happens.': 'عشرون دقيقة اليوم خير من ساعة لا تأتي.',
  'Get the movement right first; the weight will follow.': 'أتقن الحركة أولًا، ثم يأتي الوزن.',
  'Compare yourself with how you were last month, not with anybody else.':
    'قارن نفسك بالشهر الماضي، لا بأحد غيرك.',
  'One more rep, a little more weight or a set with better form: it all counts.':
    'تكرار إضافي، أو زيادة كيلوغرامين، أو مجموعة أكثر إتقانًا: كل ذلك تقدّم.',
  "Your resting heart rate is higher than usual, so we made today a little easier. If you're tired, rest is fine.":
    'نبضك أثناء الراحة أعلى من المعتاد، فخففنا جهد اليوم قليلًا. إن شعرت بالتعب فلا بأس بالراحة.',
  'From the watch data you allowed (an estimate, not a medical reading).':
    'من بيانات ساعتك الذكية التي سمحت بها (تقدير، وليس قراءة طبية).',
  'Based on how sore you said you are today.': 'بحسب ما سجّلته اليوم من ألم في العضلات.',
  'From your log: how your lifts are going, and how you feel. You get this notice at most once in each training block.':
    'عرفنا ذلك من شعورك وتطوّر أوزانك في سجلك. يصلك هذا التنبيه مرة على الأكثر في كل مرحلة.',
  'Cardio is behind this week': 'الكارديو ناقص هذا الأسبوع',
  "Two minutes for you, whenever you're ready.": 'خذ دقيقتين لنفسك متى شئت.',
  'We only compare your numbers for the same exercise and the same kind of weight.':
    'لا نقارن أرقامك إلا في التمرين نفسه وبنوع الوزن نفسه.',
  'Workout recorded!': 'سجّلنا تمرينك!',
  '{value1} days since your last logged workout. If you feel ready, open Velmo and start again gently.':
    'عدد الأيام منذ آخر تمرين مسجّل: {value1}. إن كنت مستعدًا فافتح فيلمو لتعود بالتدريج.',
  'We have a small suggestion that may get your numbers rising again. Take a look and decide.':
    'لدينا اقتراح صغير قد يرفع أرقامك من جديد. افتحه، والقرار لك.',
  'Drink a glass or two of water now, and take a bottle to your {value1} workout.':
    'اشرب كوبًا أو كوبين من الماء الآن، وخذ معك زجاجة إلى تمرين الساعة {value1}.',
  'You turned on this reminder to drink water before your workout.':
    'شغّلتَ هذا التذكير لتشرب الماء قبل تمرينك.',
  'You usually start around {value1} (last {value2} workouts), so we remind you 30 minutes before.':
    'تبدأ عادةً نحو الساعة {value1} (بحسب آخر تمارينك، وعددها {value2})، لذلك نذكّرك قبلها بنصف ساعة.',
  'You usually start around {value1} on {value2} (last {value3} workouts), so we remind you 30 minutes before.':
    'تبدأ عادةً {value2} نحو الساعة {value1} (بحسب آخر تمارينك، وعددها {value3})، لذلك نذكّرك قبلها بنصف ساعة.',
  'You usually start around {value1} (last {value2} workouts), so we remind you before.':
    'تبدأ عادةً نحو الساعة {value1} (بحسب آخر تمارينك، وعددها {value2})، لذلك نذكّرك قبلها.',
  'You usually start around {value1} on {value2} (last {value3} workouts), so we remind you before.':
    'تبدأ عادةً {value2} نحو الساعة {value1} (بحسب آخر تمارينك، وعددها {value3})، لذلك نذكّرك قبلها.',
  Sundays: 'أيام الأحد',
  Mondays: 'أيام الاثنين',
  Tuesdays: 'أيام الثلاثاء',
  Wednesdays: 'أيام الأربعاء',
  Thursdays: 'أيام الخميس',
  Fridays: 'أيام الجمعة',
  Saturdays: 'أيام السبت',
  'You usually start around {value1}, inside your quiet hours, so the reminder comes at your fixed time ({value2}).':
    'تبدأ تمرينك عادةً نحو الساعة {value1}، وهي ضمن ساعات الهدوء، لذلك نذكّرك في موعدك الثابت ({value2}).',
  "Reminder time: {value1}. After 4 workouts we'll know your usual time.":
    'موعد التذكير: {value1}. بعد ٤ تمارين سنعرف موعدك المعتاد.',
  'The reminder time you chose ({value1}).': 'موعد التذكير الذي اخترته ({value1}).',
  'The Ramadan training time you chose ({value1}).': 'الموعد الذي اخترته لتمرين رمضان ({value1}).',
  '{value1} of {value2} cardio minutes so far. A brisk walk today ({value3} min) gets you closer to your target.':
    'دقائق الكارديو حتى الآن: {value1} من {value2}. المشي السريع اليوم ({value3} د) يقرّبك من هدفك.',
  "You've trained {value1} days in a row. Rest tomorrow or take an easy walk, so that your muscles recover.":
    'أيام التمرين على التوالي: {value1}. استرح غدًا أو امشِ مشيًا خفيفًا، لتستعيد عضلاتك قوتها.',
  'You trained on {value1} of the last 7 days. Rest tomorrow or take an easy walk, so that your muscles can recover.':
    'أيام التمرين في آخر ٧ أيام: {value1}. استرح غدًا أو امشِ مشيًا خفيفًا، لتستعيد عضلاتك قوتها.',
  'Not enough sleep': 'نومك قليل',
  'Take it easier today': 'خفّف تمرينك اليوم',
  "{value1} nights in a row with little sleep, so we made today a little easier. If you're still tired, an even lighter day or rest is fine.":
    'نمت قليلًا في الليالي الأخيرة، لذلك خففنا جهد اليوم بعض الشيء. إن كنت مرهقًا فلا بأس بيوم خفيف أو راحة.',
  'Very sore today': 'عضلاتك تؤلمك كثيرًا اليوم',
  "You didn't open the last {value1} of these, so they're paused for {value2}.":
    'لم تفتح آخر التنبيهات من هذا النوع، لذلك أوقفناها لمدة {value2}.',
  '{value1} is usually free at {value2}, when you train. Send an invite?':
    'يمكنك أن تتمرن مع {value1} الساعة {value2}، في موعدك المعتاد. هل تريد إرسال دعوة؟',
  '{value1} and {value2} are usually free at {value3}, when you train. Send them an invite?':
    '{value1} و{value2} متاحان عادةً الساعة {value3}، في موعد تمرينك. هل ترسل إليهما دعوة؟',
  '{value1} and {value2} and others are usually free at {value3}, when you train. Send them an invite?':
    '{value1} و{value2} وغيرهما متاحون عادةً الساعة {value3}، في موعد تمرينك. هل ترسل إليهم دعوة؟',
  'You were about {value1} g short of protein on {value2} of the last 3 days. Easy options: eggs, tuna, ful, yogurt or chicken.':
    'ينقصك نحو {value1} جم من البروتين في {value2} من آخر ٣ أيام. خيارات سهلة: البيض أو التونة أو الفول أو الزبادي أو الدجاج.',
  'Your left side is about {value1}% weaker. Start each set with it and do the same number of reps on the other side.':
    'جانبك الأيسر أضعف بنحو {value1}٪. ابدأ كل مجموعة به، وأدِّ التكرارات نفسها بالجانب الآخر.',
  'Your right side is about {value1}% weaker. Start each set with it and do the same number of reps on the other side.':
    'جانبك الأيمن أضعف بنحو {value1}٪. ابدأ كل مجموعة به، وأدِّ التكرارات نفسها بالجانب الآخر.',
  'Idea for this week: {value1}.': 'فكرة لهذا الأسبوع: {value1}.',
  '{value1} looks low': '{value1}: أقل من حاجتك',
  '{value1} full weeks in a row. Keep it going!': 'أسابيع التزامك على التوالي: {value1}. واصل!',
  'Rest is part of the plan; coming back after it is what counts.':
    'الراحة جزء من الخطة؛ والعودة بعدها هي الالتزام.',
  'more than 3 months without a lighter week': 'أكثر من ٣ أشهر من التمرين دون تخفيف',
  'From your log: {value1} weeks without a lighter one, how your lifts are going, and how you feel. Once in each training block.':
    'من سجلك: الأسابيع دون تخفيف ({value1})، وكيف تسير رفعاتك، وكيف تشعر. مرة واحدة في كل مرحلة.',
  'From your log: 1 week without a lighter one, how your lifts are going, and how you feel. Once in each training block.':
    'من سجلك: أسبوع واحد دون تخفيف، وكيف تسير رفعاتك، وكيف تشعر. مرة واحدة في كل مرحلة.',
  'About {value1}% of your daily need over {value2} logged days (foods with known values). Try: {value3}':
    'نحو {value1}٪ من حاجتك اليومية (أيام مسجّلة: {value2}، من الأطعمة التي نعرف قيمها). جرّب: {value3}',
  'About {value1}% of your daily need over {value2} logged days (foods with known values). Also low: {value3}. Try: {value4}':
    'نحو {value1}٪ من حاجتك اليومية (أيام مسجّلة: {value2}، من الأطعمة التي نعرف قيمها). وأقل من حاجتك أيضًا: {value3}. جرّب: {value4}',
  'About {value1}% of your daily need over {value2} logged days (foods with known values). Also low: {value3}, {value4}. Try: {value5}':
    'نحو {value1}٪ من حاجتك اليومية (أيام مسجّلة: {value2}، من الأطعمة التي نعرف قيمها). وأقل من حاجتك أيضًا: {value3} و{value4}. جرّب: {value5}',
  'About {value1}% of your daily need over {value2} logged days (foods with known values). Also low: {value3}, {value4}, {value5}. Try: {value6}':
    'نحو {value1}٪ من حاجتك اليومية (أيام مسجّلة: {value2}، من الأطعمة التي نعرف قيمها). وأقل من حاجتك أيضًا: {value3} و{value4} و{value5}. جرّب: {value6}',
  'About {value1}% of your daily need over {value2} logged days (foods with known values). Also low: {value3}, {value4}, {value5}, {value6}. Try: {value7}':
    'نحو {value1}٪ من حاجتك اليومية (أيام مسجّلة: {value2}، من الأطعمة التي نعرف قيمها). وأقل من حاجتك أيضًا: {value3} و{value4} و{value5} و{value6}. جرّب: {value7}',
  'Today is a rest day in your plan. Before your next workout, tell us how your muscles feel.':
    'اليوم راحة في خطتك. وقبل تمرينك القادم، أخبرنا كيف حال عضلاتك.',
  "It's been a while since your last logged workout. Open the app to start again gently, or to tell us that you need rest.":
    'مضى وقت منذ آخر تمرين مسجّل. إن كنت مستعدًا فافتح التطبيق لتعود بالتدريج. وإن كنت بحاجة إلى الراحة فأخبرنا.',
  'Time for water': 'حان وقت شرب الماء',
  'Between iftar and suhoor, drink a little at a time: a glass an hour is better than a litre at once.':
    'بين الإفطار والسحور اشرب الماء على فترات: كوب كل ساعة أفضل من لتر دفعة واحدة.',
  'You turned on the water reminder. In Ramadan it comes after iftar.':
    'شغّلتَ تذكير شرب الماء. في رمضان يأتي بعد الإفطار.',
  'The water reminder you turned on, 90 minutes before your workout.':
    'شغّلتَ هذا التذكير لتشرب الماء قبل تمرينك بـ٩٠ دقيقة.',
  'A glass of water now. Hot days and cardio need more.':
    'اشرب كوب ماء الآن. في الأيام الحارة ومع الكارديو تحتاج إلى المزيد.',
  'What did you eat today?': 'ماذا أكلت اليوم؟',
  'It takes a minute to log your meals, or just take a photo of your plate. Protein makes a difference to your results.':
    'سجّل وجباتك في دقيقة، أو التقط صورة لطبقك. البروتين يُحدث فرقًا في نتائجك.',
  'The weekly summary you turned on, every Friday.': 'ملخصك الأسبوعي الذي طلبته، يصلك كل جمعة.',
  'The weekly summary you turned on. It comes on the last day of your week: {value1}.':
    'الملخص الأسبوعي الذي شغّلته يصلك في آخر يوم من أسبوعك: {value1}.',
  'milk, yogurt, cheese, sardines with bones or molokhia.':
    'الحليب أو الزبادي أو الجبن أو السردين بعظمه أو الخضراوات الورقية.',
  'red meat, liver, chicken, lentils or chickpeas.': 'اللحم الأحمر أو الكبد أو الدجاج أو العدس أو الحمص.',
  'ful, lentils, fruit, vegetables or baladi bread instead of white.':
    'الفول أو العدس أو الفاكهة أو الخضراوات، أو الخبز الأسمر بدلًا من الأبيض.',
  'liver, red meat, lentils or ful. Have lemon or orange with them, so that your body takes in more iron, and no tea until an hour after the meal.':
    'الكبد أو اللحم الأحمر أو العدس أو الفول. الليمون أو البرتقال معها يساعد جسمك على امتصاص الحديد، وأجّل الشاي إلى ما بعد الوجبة بساعة.',
  'sardines, salmon, eggs or milk with added vitamin D. 10–15 minutes of sun on your arms helps too. If your vitamin D stays low, ask a doctor about a simple blood test.':
    'السردين أو السلمون أو البيض أو الحليب المدعّم. ١٠–١٥ دقيقة من الشمس على ذراعيك مفيدة أيضًا. وإن ظل فيتامين د منخفضًا فاسأل طبيبًا عن تحليل دم بسيط.',
  "A little sun on your arms helps too, but don't let your skin burn. If your vitamin D stays low, ask a doctor about a simple blood test.":
    'قليل من الشمس على ذراعيك مفيد أيضًا، دون أن تحترق بشرتك. وإن ظل فيتامين د منخفضًا فاسأل طبيبًا عن تحليل دم بسيط.',
  'Have lemon or orange with these foods to help your body take in more iron. Wait an hour after the meal before you drink tea.':
    'الليمون أو البرتقال مع الوجبة يساعد جسمك على امتصاص الحديد، وأجّل الشاي إلى ما بعدها بساعة.',
  'Protein is below your target': 'البروتين أقل من هدفك',
  'Forgotten muscles': 'عضلة منسية',
  'Differences between left and right': 'الفرق بين اليمين واليسار',
  'Your phone is blocking our notifications. Allow them in its settings.':
    'لا يسمح لنا هاتفك بإرسال التنبيهات. اسمح بها من إعداداته.',
  'One notification a day, until you open one.': 'تنبيه واحد في اليوم إلى أن تفتح تنبيهًا.',
  'Notifications are off on this phone': 'التنبيهات متوقفة على هذا الهاتف',
  'Reminders for training, rest and food, but never too many.':
    'تذكيرات بالتمرين والراحة والطعام، دون إزعاج.',
  'Nothing scheduled right now.': 'لا تنبيهات قادمة الآن.',
  'Friends & people who check on you': 'الأصدقاء ومن يطمئنون عليك',
  "The weekly summary, encouragement and, if you haven't been active for a few days, a note to whoever checks on you. Set them on the Friends page. We send none of them during your quiet hours.":
    'الملخص الأسبوعي والتشجيع وتنبيه لمن يطمئن عليك إن غبت أيامًا. اضبطها من صفحة الأصدقاء؛ ولا نرسل أيًّا منها في ساعات الهدوء.',
  'Friends settings': 'إعدادات الأصدقاء',
  'Workout reminder time': 'موعد التذكير بالتمرين',
  'Reminders wait until your quiet hours are over. The rest timer in your workout still works.':
    'التذكيرات تنتظر حتى تنتهي ساعات الهدوء. ويعمل مؤقت الراحة في التمرين كالمعتاد.',
  '. Change quiet hours to get one before you train.': '. يمكنك تغيير ساعات الهدوء ليصلك تذكير قبل التمرين.',
  '. We go by your recent workouts.': '. نعرف ذلك من تمارينك الأخيرة.',
  'When your workout is ready or after missed days': 'عندما يجهز تمرينك أو تغيب بضعة أيام',
  "When your workout is ready, when you've been away for a few days, or when you forget a muscle or your cardio":
    'عندما يجهز تمرينك، أو تغيب أيامًا، أو تنسى عضلة أو الكارديو',
  'Rest days, many training days in a row, little sleep or very sore muscles':
    'أيام الراحة، أو أيام تمرين كثيرة متتالية، أو قلة النوم، أو ألم شديد في العضلات بعد التمرين',
  'A glass of water 90 minutes before training, or at midday on rest days. In Ramadan, only after iftar.':
    'كوب ماء قبل التمرين بتسعين دقيقة، أو ظهرًا في أيام الراحة. في رمضان بعد الإفطار فقط.',
  "When you don't log your food, or get too little of a nutrient": 'عندما لا تسجّل طعامك، أو ينقصك عنصر غذائي',
  'New personal records, tips when a lift stalls, differences between left and right, and progress photos':
    'أرقام شخصية جديدة، ونصائح عند توقف التقدم، وفروق اليمين واليسار، وصور المتابعة',
  'Encouragement every Wednesday': 'تشجيع كل أربعاء',
  'One encouraging line every Wednesday morning': 'عبارة تشجيع واحدة صباح كل أربعاء',
  'Messages from Kivo': 'رسائل كيفو',
  'After a change you agreed to • at most once a day': 'بعد تعديل وافقت عليه • مرة في اليوم على الأكثر',
  "After a change you agreed to, Kivo asks how it's going: at most once a day and three times a week, never in quiet hours":
    'يسألك كيفو عن تعديل وافقت عليه: مرة في اليوم وثلاث مرات في الأسبوع على الأكثر، خارج ساعات الهدوء',
  'At most once a week, when a friend is free at the time you train':
    'مرة في الأسبوع على الأكثر، عندما يكون أحد أصدقائك متفرغًا في وقت تمرينك',
  'Auto • you usually start around {start}': 'تلقائي • تبدأ تمرينك عادةً حوالي {start}',
  'Auto • {time} until we know your usual time': 'تلقائي • {time} إلى أن نعرف موعدك المعتاد',
  "You usually start around {start}. That's in your quiet hours, so we remind you at {time}. For a reminder before you train, change your quiet hours.":
    'تبدأ تمرينك عادةً نحو الساعة {start}، وهذا ضمن ساعات الهدوء، لذلك نذكّرك الساعة {time}. إن أردت التذكير قبل التمرين، فيمكنك تغيير ساعات الهدوء.',
  'Your recent workouts usually start around {start}, so we remind you at {remind}.':
    'بدأت تمارينك الأخيرة غالبًا نحو الساعة {start}، لذلك سنذكّرك الساعة {remind}.',
  "Until we know your usual time (after 4 workouts), we'll remind you at {time}.":
    'إلى أن نعرف موعد تمرينك المعتاد (بعد ٤ تمارين)، نذكّرك الساعة {time}.',
  'Time for an easy day': 'حان وقت يوم خفيف',
  'A glass of water before training': 'كوب ماء قبل التمرين',
  "When you don't log your food, or when you get too little protein, vitamin D, zinc, iron, calcium or fibre, plus a food tip each week":
    'تنبيه إن لم تسجّل طعامك، أو قلّ فيه البروتين أو فيتامين د أو الزنك أو الحديد أو الكالسيوم أو الألياف، ونصيحة غذائية كل أسبوع',
  'On the last morning of your week: {day}': 'صباح آخر يوم من أسبوعك: {day}',
  'A short summary of your week, on its last morning': 'ملخص قصير لأسبوعك صباح آخر يوم منه',
  'New records, and tips when a lift stalls': 'أرقام شخصية جديدة ونصائح عند توقف التقدم',
  ' Also low: {value1}.': ' وكانت الكمية قليلة أيضًا من {value1}.',
  'You usually start around {value1}{value2} (last {value3}), so we remind you {value4}before.':
    'تبدأ تمرينك عادةً نحو الساعة {value1}{value2} (بحسب آخر {value3})، لذلك نذكّرك قبلها{value4}.',
  'notifications are off': 'التنبيهات متوقفة',
  'messages from Kivo are off': 'رسائل كيفو متوقفة',
  "this week's messages from Kivo are used up": 'بلغت رسائل كيفو حدها هذا الأسبوع',
  'a similar message went out recently': 'وصلتك رسالة مشابهة مؤخرًا',
  "food setup isn't done yet": 'إعدادات الطعام لم تكتمل بعد',
  'A message from Kivo about a change you agreed to.': 'رسالة من كيفو عن تعديل وافقت عليه.',
  'Back into it, step by step': 'نعود خطوة بخطوة',
  '{value1} since your last logged workout. If you feel ready, open Velmo and start again gently.':
    'آخر تمرين مسجّل كان قبل {value1}. إن كنت مستعدًا، فافتح فيلمو لتعود بالتدريج.',
  "A small step, and you're back": 'خطوة صغيرة للعودة',
  'About {value1}% of your daily need over {value2} logged days (foods with known values).{value3}{value4}{value5}':
    'نحو {value1}٪ من حاجتك اليومية، من الأطعمة التي نعرف قيمها (أيام مسجّلة: {value2}).{value3}{value4}{value5}',
  'sardines with bones': 'سردين بعظمه',
  'red meat': 'لحم أحمر',
  'You could train with {value1} at {value2}, your usual time. Send an invite?':
    'يمكنك أن تتمرن مع {value1} الساعة {value2}، في موعدك المعتاد. هل تريد إرسال دعوة؟',
  'Your protein was about {value1} g below your target on {value2} of the last 3 days.{value3}':
    'كان ينقصك نحو {value1} جم بروتين في {value2} من آخر ٣ أيام.{value3}',
  'Notifications are off for Velmo in your phone settings.': 'تنبيهات فيلمو متوقفة في إعدادات الهاتف.',
  'Remind me': 'ذكّرني',
  'Pick 2 times of day': 'اختر موعدين',
  'a message from Kivo is already due today': 'هناك رسالة أخرى من كيفو اليوم',
  '“{value1}” was a big share of your calories. Try a lighter swap from the food page.':
    'جاء جزء كبير من سعراتك من «{value1}». جرّب بديلًا أخف تجده في صفحة الطعام.',
  'Stalled: {value1}': 'توقف التقدم في {value1}',
  '{value1} without an exercise for this muscle. Add one to your next workout, or make the muscle your focus on the Workout tab.':
    'لم تؤدِّ تمرينًا مخصصًا لهذه العضلة منذ {value1}. أضف تمرينًا لها في المرة القادمة، أو ركّز عليها من صفحة التمرين.',
  'Getting stronger: {value1}. See your progress and your log.': 'أداؤك يتحسن في {value1}. شاهد تقدمك وسجلك.',
  '{value1} this week. See your progress and get ready for next week.':
    'تمارين هذا الأسبوع: {value1}. راجع تقدمك واستعد للأسبوع القادم.',
  '{value1} this week. Rest is part of training.': 'تمارين هذا الأسبوع: {value1}. الراحة جزء من التدريب.',
  'Well done! See all your badges.': 'أحسنت! شاهد كل أوسمتك.',
  'Pick a time': 'اختر موعدًا',
  'Notifications may come late on this phone.': 'قد تتأخر التنبيهات على هذا الهاتف.',
  'Weekly motivation': 'التشجيع الأسبوعي',
  'Reminders to get back to training': 'التذكير بالعودة إلى التمرين',
  'Your training log shows that a lighter week may help.': 'يبدو من سجل تمارينك أن أسبوع تخفيف قد يفيدك.',
  'The time we agreed on is over: {value1} can come up in your workouts again.':
    'انتهت الفترة التي اتفقنا عليها: قد ترى {value1} في تمارينك من جديد.',
  'Records & progress': 'الأرقام الشخصية والتقدم',
  'Open the review for next steps.': 'افتح الملخص لترى الخطوات القادمة.',
  'a one-sided exercise': 'تمرين لجانب واحد',
  'And one more record.': 'ورقم شخصي آخر.',
  'And {value1} more records.': 'وأرقام شخصية أخرى: {value1}.',
  'Plus {count} more records.': 'والأرقام الجديدة الأخرى: {count}.',
  'The time we agreed on is over. If you want things as they were before, tell me what to change back.':
    'انتهت الفترة التي اتفقنا عليها. إن أردت أن يعود شيء كما كان، فأخبرني ما هو.',
  'The exercises left out because of your injury are coming back, with lighter weights. If it still hurts, tell me, and see a doctor or physiotherapist.':
    'التمارين المستبعدة بسبب إصابتك ستعود بأوزان أخف. إن كان الألم مستمرًا فأخبرني، وراجع طبيبًا أو اختصاصي علاج طبيعي.',
  'The weeks with extra work for {value1} are over. Want to go on? Tell me.':
    'انتهت فترة تمارين {value1} الإضافية. إن أردت تمديدها فأخبرني.',
  'The time we agreed on for this change is over: {value1}.': 'انتهت الفترة التي اتفقنا عليها: {value1}.',
  'milk with added vitamin D': 'حليب مدعّم بفيتامين د',
  'Light movement, if you like': 'حركة خفيفة إن أردت',
};
