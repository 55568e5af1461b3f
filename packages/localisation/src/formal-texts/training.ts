/** Of programs, plans and the week. */
export const TRAINING_TEXTS: Readonly<Record<string, string>> = {
  'Stop as soon as a rep gets slower and harder than the one before.':
    'توقّف ما إن يصبح التكرار أبطأ وأصعب مما قبله.',
  'Do {reps}. Easy? Go on, and type how many you did.': 'أدِّ {reps}. سهلة؟ واصل، واكتب كم أديت.',
  'A bed with a firm mattress will do as well.': 'يصلح أيضًا سرير بمرتبة صلبة.',
  'A chair leaves fewer exercises for what hurts. If only getting down to the floor is difficult, do your usual session on a bed.':
    'التمارين المخصصة لموضع الألم أقل على الكرسي. إن كان النزول إلى الأرض وحده هو الصعب، فأدِّ جلستك المعتادة على السرير.',
  'Your dumbbells': 'أوزان الدمبل لديك',
  'Your kettlebells': 'ما لديك من أوزان الكيتلبل',
  'Pick every weight you have. Go by what one dumbbell weighs, not the pair.':
    'اختر كل الأوزان المتاحة لديك. احسب وزن الدمبل الواحد، لا الاثنين معًا.',
  'Pick every weight you have.': 'اختر كل الأوزان المتاحة لديك.',
  'Which weights do you have? Your workouts will use only these.':
    'ما الأوزان التي لديك؟ لن نستخدم غيرها في تمارينك.',
  'A lighter week has fewer sets and lighter weights.': 'في أسبوع التخفيف مجموعات أقل وأوزان أخف.',
  "Today's times · Training {training} · Iftar {iftar} · Suhoor ends {suhoor}":
    'مواعيد اليوم • التمرين {training} • الإفطار {iftar} • نهاية السحور {suhoor}',
  'You changed this workout. It stays that way today.': 'عدّلت هذا التمرين، وسيبقى كما عدّلته طوال اليوم.',
  Available: 'موجود',
  'Not available': 'لا يوجد',
  'Based on the lift you entered at setup, a little lighter to be safe. Adjust the weight after the first set.':
    'حسبنا هذا الوزن مما أدخلته في البداية وخففناه قليلًا للاحتياط. عدّله بعد أول مجموعة.',
  'upper back': 'أعلى الظهر',
  Sunday: 'الأحد',
  Monday: 'الاثنين',
  Tuesday: 'الثلاثاء',
  Wednesday: 'الأربعاء',
  "You did hard cardio recently, so today's leg work is a little lighter. That way you get the most out of both.":
    'أديت تمرين كارديو شاقًا مؤخرًا، لذلك خففنا تمرين الساقين اليوم قليلًا لتستفيد من التمرينين.',
  "Your legs are still tired from yesterday's cardio, so on heavy leg exercises you stop each set one rep earlier.":
    'ما زالت ساقاك متعبتين من كارديو الأمس، فتوقف قبل المعتاد بتكرار واحد في تمارين الساقين الثقيلة.',
  "You logged pain on a run this week, so next week's running is a little shorter.":
    'سجّلت ألمًا أثناء الجري هذا الأسبوع، لذلك سيكون جري الأسبوع القادم أقصر قليلًا.',
  "Before lifting: two short care exercises for the area you're looking after.":
    'قبل رفع الأثقال: تمرينان قصيران للمنطقة التي تعتني بها.',
  'An easy walk to finish: one of the best things for your joints and your health.':
    'مشي مريح في النهاية، وهو من أفضل ما تقدمه لمفاصلك وصحتك.',
  'Your last sets of this exercise were probably close to your limit, so the weight comes down a little.':
    'كانت مجموعاتك في المرات الأخيرة قريبة غالبًا من أقصى ما تستطيع، لذلك خففنا الوزن قليلًا.',
  "It's fewer reps than last time, because you stop a little earlier.":
    'ستتوقف هذه المرة أبكر قليلًا من المرة السابقة، لذلك التكرارات أقل.',
  "This exercise has become easy, and there's no heavier weight that suits you. So slow it down: take 4 seconds on the way down, then pause for 1 second.":
    'أصبح هذا التمرين سهلًا ولا يوجد وزن أثقل مناسب، فأبطئ التكرار: انزل في ٤ ثوانٍ واثبت لمدة ثانية.',
  "The next weight is a big step up. Until you're ready for it, slow your reps down: lower for 4 seconds, pause for 1.":
    'الوزن التالي أثقل بكثير. إلى أن تقوى عليه، أبطئ التكرار: انزل في ٤ ثوانٍ واثبت لمدة ثانية.',
  'This exercise works an area you chose in Care mode: keep it easy, and stop at least {value1} reps before your limit.':
    'يمرّن هذا التمرين منطقة اخترتها في وضع العناية: اجعله سهلًا، وتوقف قبل أقصى قدرتك (التكرارات الباقية: {value1} على الأقل).',
  'Lighter week: {value1}% less weight, and you stop each set earlier. Adjust the weight after the first set if you need to.':
    'أسبوع تخفيف: هذا الوزن أخف بنسبة {value1}٪، وتتوقف في كل مجموعة مبكرًا. عدّل الوزن بعد أول مجموعة عند الحاجة.',
  "That's about {value1}% above your recent strength. Try {value2} kg first.":
    'هذا الوزن أعلى من مستواك الحالي بنحو {value1}٪. جرّب {value2} كجم أولًا.',
  "That's a big jump from last time. You could start with {value1} kg.":
    'هذه زيادة كبيرة مقارنةً بالمرة السابقة. يمكنك البدء بوزن {value1} كجم.',
  "Your last sets show that you can lift the next heavier weight about {value1} times without going to failure, so we're moving you up to it.":
    'زدنا الوزن لأن مجموعاتك الأخيرة تدل على أنك مستعد له. التكرارات المتوقعة {value1}، دون أن تبلغ أقصى قدرتك.',
  "On the earlier sets, stop when you could still do {value1} more. On the last one, go on until you can't do another rep with good form.":
    'في المجموعات الأولى توقف قبل أقصى قدرتك (التكرارات الباقية: {value1})، وفي الأخيرة واصل حتى آخر تكرار سليم.',
  'Rep check (optional): on the last set, keep going with good form until you could do only {value1} more. This updates your estimated max without a single very heavy rep.':
    'اختبار تكرارات (اختياري): أكمل في المجموعة الأخيرة أكبر عدد ممكن من التكرارات السليمة، وتوقف قبل أقصى قدرتك (التكرارات الاحتياطية: {value1}). هكذا نحدّث أقصى وزن متوقع لك دون رفعة ثقيلة.',
  'Hold 5 s longer than last time: {value1} s. Stop when your hips drop or your back arches.':
    'اثبت ٥ ثوانٍ أكثر من المرة السابقة: {value1} ث. توقف حين يهبط حوضك أو يتقوس ظهرك.',
  '{value1} rounds: {value2} s hard, {value3} s easy.':
    '{value2} ث بقوة و{value3} ث بهدوء. عدد الجولات: {value1}.',
  '{value1} rounds: {value2} s easy running, {value3} s walking.':
    'جري خفيف {value2} ث ثم مشي {value3} ث. عدد الجولات: {value1}.',
  'Run-walk plan, stage {value1} of {value2}. If the rounds feel comfortable, the runs get a little longer each week.':
    'المرحلة {value1} من {value2} في خطة الجري والمشي. إن كانت الجولات مريحة، فسيطول الجري قليلًا كل أسبوع.',
  'You start at {value1} minutes and build up week by week to {value2}.':
    'نبدأ بـ{value1} د ونزيد كل أسبوع حتى {value2}.',
  '{value1} minutes this week, then a little more each week until you reach {value2}.':
    'هذا الأسبوع {value1} د، ونزيد قليلًا كل أسبوع حتى {value2}.',
  "Last time felt hard, so we'll stay at {value1} minutes today and add more later.":
    'كانت المرة السابقة صعبة، لذلك نبقى اليوم على المدة نفسها ({value1} د) قبل أن نزيد.',
  'Your last two interval sessions went well, so each hard part now lasts {value1} seconds.':
    'أديت آخر جلستين من التدريب المتقطع جيدًا، لذلك صار الجزء الصعب {value1} ث.',
  'Last time was too much, so each hard part goes back to {value1} seconds.':
    'كانت المرة السابقة فوق طاقتك، لذلك عاد الجزء الصعب إلى {value1} ث.',
  'Start with {value1} easy minutes before the first round.':
    'ابدأ بحركة خفيفة لمدة {value1} د قبل الجولة الأولى.',
  'Readiness is an estimate from your logged training, not a measurement of recovery.':
    'الجاهزية تقدير من تمارينك المسجّلة، وليست قياسًا للاستشفاء.',
  'Rest today. Take an easy walk if you like.': 'اليوم راحة، والمشي الخفيف اختياري.',
  'The length you picked is for today only. Your usual length stays the same.':
    'هذه المدة لليوم فقط، ومدتك المعتادة كما هي.',
  'Your muscles have had enough for today, so the time left is for your heart: easy cardio. You can skip it.':
    'أخذت عضلاتك ما يكفيها اليوم، لذلك خصصنا بقية الوقت لكارديو خفيف يفيد قلبك. يمكنك تخطيه.',
  'Some mobility exercises to fill the time left. You can skip them.':
    'أضفنا بعض تمارين المرونة في الوقت المتبقي، ويمكنك تخطيها.',
  'Yesterday was hard. Today is easy, so that your body can recover.':
    'كان تمرين أمس شاقًا، لذلك تمرين اليوم خفيف ليستعيد جسمك نشاطه.',
  'You finish early today: more sets would only make you sore.':
    'ينتهي تمرينك مبكرًا اليوم، لأن المزيد من المجموعات يُتعب عضلاتك دون فائدة.',
  "You're low on energy today: fewer sets, and stop each one a rep earlier than usual.":
    'طاقتك منخفضة اليوم: مجموعات أقل، وتوقف في كل مجموعة قبل المعتاد بتكرار واحد.',
  'You slept badly, so stop one rep earlier than usual on heavy lifts.':
    'لم تنم جيدًا: توقف في التمارين الثقيلة قبل المعتاد بتكرار واحد.',
  "You haven't slept much for several nights in a row, so you do fewer sets today.":
    'كان نومك قليلًا عدة ليالٍ متتالية، لذلك المجموعات أقل اليوم.',
  'Your period symptoms are strong today, so you do fewer sets. See a doctor if the pain is severe or unusual.':
    'أعراض الدورة قوية اليوم، لذلك قلّلنا المجموعات. راجعي طبيبة إن كان الألم شديدًا أو غير معتاد.',
  'Your period symptoms are moderate: on heavy lifts, stop one rep earlier than usual.':
    'أعراض الدورة متوسطة: توقفي في التمارين الثقيلة قبل المعتاد بتكرار واحد.',
  'Your sore muscles get less work today.': 'خففنا اليوم تمرين العضلات التي تؤلمك منذ التمرين السابق.',
  "We planned today's workout around the soreness you told us about.": 'راعينا ما ذكرته من ألم بعد التمرين.',
  "Moderate soreness: fewer sets for the sore muscles, and stop each set at least 4 reps before your limit. Choose a comfortable weight. This is just to be careful: we can't measure your recovery.":
    'ألم متوسط بعد التمرين: قلّلنا مجموعات هذه العضلات. أنهِ كل مجموعة وأنت ما زلت قادرًا على ٤ تكرارات أخرى على الأقل، واختر وزنًا مريحًا. هذا للاحتياط فقط، فنحن لا نستطيع قياس استشفائك.',
  "Your muscles are very sore, so they get less work today. Stop each set at least 5 reps before your limit, and use less weight if you need to. If it's pain and not soreness, stop the movement and log the pain.":
    'ألم ما بعد التمرين شديد في هذه العضلات، لذلك خففنا تمرينها اليوم. أنهِ كل مجموعة وأنت ما زلت قادرًا على ٥ تكرارات على الأقل، وقلّل الوزن عند الحاجة. وإن كان هذا ألمًا من نوع آخر، فأوقف الحركة وسجّل الألم.',
  'This muscle has worked a lot lately, so it gets less work today.':
    'هذه العضلة تمرّنت كثيرًا مؤخرًا، لذلك تمرينها أقل اليوم.',
  'This is your first week back after a break, so it stays easy.':
    'هذا أول أسبوع بعد انقطاع، لذلك نعود بالتدريج.',
  'Crowded gym: your main lifts stay. The other exercises use dumbbells or your bodyweight, with one cable exercise at most, and each has a replacement ready in case its equipment is busy.':
    'النادي مزدحم: التمارين الأساسية كما هي، والباقي بالدمبل أو وزن الجسم، مع تمرين كيبل واحد على الأكثر، ولكل تمرين بديل جاهز إن كان جهازه مشغولًا.',
  'Today is a care session: gentle movement in a comfortable range. Stop if the pain gets worse or turns sharp.':
    'اليوم جلسة عناية: حركة هادئة في مدى مريح. توقف إن زاد الألم أو صار حادًا.',
  "Today's care session is done. Rest is part of getting better.":
    'انتهت جلسة العناية لهذا اليوم. الراحة جزء من التحسن.',
  'A care exercise from your current stage.': 'تمرين عناية من مرحلتك الحالية.',
  "Care mode is on: we leave out the movements that put the most strain on the area you're looking after, and keep the rest easy on it.":
    'وضع العناية مفعّل: استبعدنا أكثر الحركات إجهادًا للمنطقة التي تعتني بها، والباقي خفيف عليها.',
  'Because of your hernia or separated belly muscles: breathe out as you lift, never hold your breath, and always stop at least 3 reps before your limit.':
    'بسبب الفتق أو انفصال عضلات البطن: ازفر مع الجهد ولا تحبس أنفاسك أبدًا، وتوقف دائمًا وأنت ما زلت قادرًا على ٣ تكرارات على الأقل.',
  'Strength exercises you do sitting down or holding on to a chair. Stop 3 reps before your limit.':
    'تمارين قوة وأنت جالس أو ممسك بالكرسي؛ توقف وأنت قادر على ٣ تكرارات أخرى.',
  'We keep load off the injured area for as long as we agreed.':
    'نتجنب الضغط على المنطقة المصابة طوال المدة التي اتفقنا عليها.',
  "You said something hurts. Tell Kivo where, and we'll leave out the movements that load that area.":
    'ذكرت أن لديك ألمًا أو إصابة. أخبر كيفو بمكان الألم، لنستبعد الحركات التي تزيده.',
  'Tell Kivo what hurts': 'أخبر كيفو بما يؤلمك',
  'Tap to tell Kivo what hurts.': 'اضغط لتخبر كيفو بما يؤلمك.',
  'Rest, because something hurts': 'راحة بسبب الألم',
  'This workout leaves out the movements that hurt.': 'يخلو هذا التمرين من الحركات التي تؤلمك.',
  "It's this workout's turn in your split.": 'حان دور هذا التمرين في تقسيم أسبوعك.',
  "You don't have enough equipment to give each body part its own day. So each workout trains the whole body, or half of it, until you add something like a pull-up bar or bands.":
    'لا تكفي أجهزتك لتخصيص يوم لكل عضلة، لذلك يشمل كل تمرين الجسم كله أو نصفه، إلى أن تضيف مثلًا عقلة أو حبل مقاومة.',
  'The workout is short, so the most important exercises come first.':
    'التمرين قصير، لذلك بدأنا بالحركات الأساسية.',
  'Every muscle you chose gets at least one set.': 'أبقينا مجموعة واحدة على الأقل لكل عضلة اخترتها.',
  'This workout may take a little longer than planned, to train all the muscles you chose.':
    'قد يستغرق التمرين وقتًا أطول قليلًا من المخطط له، ليشمل كل العضلات التي اخترتها.',
  "The muscles you train today need fewer sets to reach their weekly target, so there's less lifting.":
    'ستبلغ عضلات اليوم هدف الأسبوع بمجموعات أقل، لذلك تمرين الأثقال أقصر.',
  "The exercises you left out aren't in your plan.": 'التمارين التي استبعدتها ليست في الخطة.',
  "A new exercise to try, for variety. If you don't like it, swap it.":
    'تمرين جديد تجربه في هذه المرحلة للتنويع. إن لم يعجبك فاستبدله.',
  'Takes turns with {nameEn}, so that you progress in both.': 'يتناوب مع {nameAr}، لتتقدم في كليهما.',
  "This replaces {nameEn}: it has become easy, and there's no heavier weight that suits you.":
    'هذا بدلًا من {nameAr}: أصبح سهلًا، ولا يوجد وزن أثقل مناسب.',
  'This version is harder, or lets you add weight, so you keep getting stronger.':
    'هذا البديل أصعب، أو يمكنك إضافة وزن إليه، لتزداد قوتك باستمرار.',
  'This exercise trains the same muscles with different equipment or from a different angle.':
    'يشغّل هذا التمرين العضلات نفسها بأداة أخرى أو من زاوية أخرى.',
  'The exercise has changed. Choose a weight to start with on the new equipment.':
    'تغيّر التمرين. اختر وزنًا تبدأ به مع الأداة الجديدة.',
  'This is your focus muscle: it comes earlier in the workout, with more sets.':
    'هذه من العضلات التي تركّز عليها، لذلك تأتي مبكرًا في التمرين وبمجموعات أكثر.',
  'This muscle has fallen behind: it comes earlier, with more sets and a different exercise.':
    'هذه العضلة متأخرة عن غيرها، فتأتي في أول التمرين، بمجموعات أكثر وحركة مختلفة.',
  'Less work for this muscle, as you asked.': 'قلّلنا تمارين العضلة التي طلبت التخفيف عنها.',
  "You're in a training block: the effort goes up a little each week.":
    'أنت في مرحلة تدريبية، ويزداد الجهد قليلًا كل أسبوع.',
  'A lighter week: fewer sets and lighter weights, so you can recover.':
    'أسبوع تخفيف: مجموعات أقل وأوزان أخف ليرتاح جسمك.',
  'Heavy day for this lift: fewer reps, more weight.': 'يوم ثقيل لهذا التمرين: تكرارات أقل ووزن أكبر.',
  'Lighter day for this lift: more reps, less weight.': 'يوم أخف لهذا التمرين: تكرارات أكثر ووزن أقل.',
  "We're trying more sets for your focus muscle, as far as your recovery allows.":
    'نجرّب مجموعات أكثر للعضلة التي تركّز عليها، بقدر ما يتحمل جسمك.',
  "We're trying heavier weights: fewer reps, and the weight goes up step by step from what you logged.":
    'نجرّب أوزانًا أثقل: تكرارات أقل، ووزن يزيد تدريجيًا انطلاقًا مما سجّلته.',
  'Your strength has dropped, so you do fewer sets for a while before we ask more of you.':
    'تراجع أداؤك، لذلك قللنا المجموعات قبل أي زيادة.',
  "No clear trend right now. Strength goes up in steps, weeks apart. If this exercise stalls, we'll tell you here.":
    'لا يوجد اتجاه واضح الآن. تزيد القوة خطوة كل بضعة أسابيع، وإن توقف تقدّمك في هذا التمرين فسنخبرك هنا.',
  'We need a few more workouts to compare before the plan changes.':
    'نحتاج إلى بضعة تمارين أخرى للمقارنة قبل أن تتغير الخطة.',
  'You may have stopped getting stronger in this exercise. Check your log and your sleep first.':
    'ربما توقف تقدمك في هذا التمرين. راجع سجلك ونومك أولًا.',
  'The weight comes from your own log of this exercise.': 'الوزن من سجلك في هذا التمرين.',
  'A careful estimate from a similar exercise that you logged. Change it after the first set if you need to.':
    'تقدير حذر بناءً على تمرين مشابه سجّلته. عدّله بعد أول مجموعة عند الحاجة.',
  'A starting estimate from your bodyweight and experience. Start light and log what you do.':
    'تقدير مبدئي من وزن جسمك وخبرتك. ابدأ بوزن خفيف وسجّل ما أديته.',
  "We don't know your bodyweight, so we suggest a lighter weight than usual for this exercise.":
    'وزن جسمك غير مسجّل، لذلك نقترح لهذا التمرين وزنًا أخف من المعتاد.',
  'Start with a comfortable weight that you can control, and log it.': 'ابدأ بوزن مريح تتحكم فيه، وسجّله.',
  'First time: start with a lighter set to get used to the weight.':
    'أول مرة: ابدأ بمجموعة خفيفة لتعتاد الوزن.',
  "You haven't done this exercise for a while, so you start a little lighter than last time.":
    'لم تؤدِّ هذا التمرين منذ فترة، لذلك نبدأ بوزن أقل قليلًا من المرة السابقة.',
  'We estimated this weight from another day in your plan, where you do this lift for more or fewer reps. Change it if it feels wrong.':
    'قدّرنا هذا الوزن من يوم آخر تؤدي فيه التمرين نفسه بعدد تكرارات مختلف. عدّله إن لم يناسبك.',
  'You did fewer reps than planned, so the next set is lighter.':
    'لم تكتمل المجموعة السابقة، لذلك خففنا التالية.',
  'The last set was easy, so the next one is a little heavier.':
    'كانت المجموعة السابقة سهلة، فجعلنا التالية أثقل قليلًا.',
  'You reached the top of your rep range twice, so the weight goes up one small step. Log your effort in every set for better suggestions.':
    'بلغت أعلى عدد مطلوب من التكرارات مرتين، لذلك زدنا الوزن قليلًا. سجّل جهدك في كل مجموعة لتصبح اقتراحاتنا أدق.',
  'Twice you did fewer reps than planned, so the weight drops by about 10%, and you build up again.':
    'قلّت تكراراتك عن المطلوب مرتين، لذلك خفّفنا الوزن نحو ١٠٪، وسنزيده من جديد بالتدريج.',
  'You managed only a few reps with your band. Use a lighter one, or stretch it less.':
    'تكراراتك قليلة بهذا الحبل. خذ حبلًا أخف، أو قلّل شدّه.',
  'You managed only a few reps with your band. Use a thicker one: it helps you more.':
    'تكراراتك قليلة بحبل المقاومة هذا. خذ حبلًا أقوى، فهو يساعدك أكثر.',
  'The weight is higher than last time, so the reps are fewer.':
    'الوزن أثقل من المرة السابقة، لذلك التكرارات أقل.',
  'More reps than in your heaviest set last time, so the weight is lower.':
    'التكرارات أكثر مما في أثقل مجموعة في المرة السابقة، لذلك الوزن أخف.',
  'The weight stays the same, and the reps go up as long as it feels comfortable.':
    'يبقى الوزن كما هو، وتزيد التكرارات ما دامت الحركة مريحة.',
  "The next weight for this exercise is a big step up, so we add reps first. The weight goes up as soon as you're ready for it.":
    'الوزن التالي في هذا التمرين أثقل بكثير، لذلك نزيد التكرارات أولًا، ثم الوزن حين تصبح جاهزًا له.',
  "You've done the extra reps, so you go up to the next weight, with fewer reps. It should feel about as hard as last time.":
    'أتممت التكرارات الإضافية، لذلك تنتقل إلى الوزن التالي بتكرارات أقل، وبالجهد نفسه تقريبًا.',
  'Even the smallest weight increase would be too big right now. Keep the same weight and number of reps.':
    'حتى أصغر زيادة في وزن التمرين كبيرة عليك الآن. أبقِ وزن التمرين وعدد التكرارات كما هما.',
  "You've reached the most reps we ask for. Stay there until you have a weight that's only a little heavier.":
    'بلغت أعلى عدد مطلوب من التكرارات. حافظ عليه إلى أن يتوفر لديك وزن أثقل بقليل.',
  'Today you can do a rep check on a main lift if you like. It updates your estimated max without one very heavy rep.':
    'في تمرين اليوم اختبار تكرارات اختياري لرفعة أساسية، نحدّث به أقصى وزن متوقع لك دون رفعة ثقيلة.',
  'Last time you held the position for the full time and could have kept going, so the weight goes up one step.':
    'أكملت الوقت كله في المرة السابقة وبقيت لديك طاقة، لذلك زدنا الوزن قليلًا.',
  'Same weight as last time. Once the full time feels easy, the weight goes up.':
    'وزن المرة السابقة نفسه. سنزيده عندما تكمل الوقت كله بسهولة.',
  'Last time you stopped well before the time was up, so the weight comes down one step.':
    'توقفت في المرة السابقة قبل انتهاء الوقت بكثير، لذلك خفّضنا الوزن قليلًا.',
  "Calisthenics mode: you train one level of each ladder, and move up when you reach that level's target.":
    'وضع الكالستنكس: مستوى واحد من كل سلّم، وتصعد حين تبلغ هدفه.',
  "Skills first, while you're fresh, then the strength work.": 'المهارات أولًا وأنت نشيط، ثم تمارين القوة.',
  "Exercises come in pairs: a set of one, a minute's rest, a set of the other, then 90 s rest.":
    'التمارين أزواج: مجموعة من التمرين الأول، ثم دقيقة راحة، ثم مجموعة من الثاني، ثم ٩٠ ثانية راحة.',
  'Skill practice: hold only while your form is good, and stop about 2 seconds before it breaks down.':
    'تدريب مهارة: اثبت بأداء سليم فقط، وتوقف قبل أن يختل أداؤك بنحو ثانيتين.',
  'Slow lowering: 4–5 seconds on every rep.': 'نزول بطيء: من ٤ إلى ٥ ثوانٍ في كل تكرار.',
  "This is your first time lowering the weight this slowly, so you do fewer sets. Expect 2–3 days of soreness. That's normal, and you'll feel much less of it next time.":
    'هذه أول مرة لك في هذا المستوى من النزول البطيء، لذا المجموعات أقل. قد تؤلمك عضلاتك يومين أو ثلاثة. هذا طبيعي وسيقل كثيرًا في المرة القادمة.',
  'Straight-arm work: tendons get stronger more slowly than muscles, so hold only a little longer each time. Stop if your elbow or the front of your shoulder hurts.':
    'تمرين بذراعين مفرودتين: الأوتار أبطأ تكيفًا من العضلات، فزد المدة قليلًا في كل مرة. توقف إن آلمك مرفقك أو مقدمة كتفك.',
  "One of your skills needs equipment that this place doesn't have (a pull-up bar, rings or a pole).":
    'تحتاج إحدى المهارات إلى أداة غير موجودة هنا (عقلة أو حلقات أو عمود).',
  'One skill is left out today, because the muscles it needs are still sore or tired.':
    'أجّلنا إحدى المهارات اليوم لأن العضلات التي تعتمد عليها ما زالت متعبة أو تؤلمك من التمرين.',
  "You're at the top of the ladder: add reps or seconds. For pull-ups and dips, you can also turn on added weight under “Calisthenics settings”.":
    'بلغت أصعب مستوى: زد التكرارات أو مدة الثبات. وللعقلة والمتوازي يمكنك تشغيل الأوزان الإضافية في «إعدادات الكالستنكس».',
  'Aim for one or two more reps than last time.': 'هدفك أن تزيد تكرارًا أو اثنين على المرة السابقة.',
  'Go up fast but under control, then come down in 2–3 seconds.':
    'اصعد بسرعة مع التحكم، ثم انزل في ثانيتين أو ثلاث.',
  'You held this exercise for 60 seconds with good form. Try a harder version instead of holding longer.':
    'صمدت ٦٠ ثانية بأداء سليم. جرّب نسخة أصعب بدل إطالة الوقت.',
  'You did the most reps we ask for. Try a harder version or add weight.':
    'بلغت أعلى عدد مطلوب من التكرارات. جرّب نسخة أصعب أو أضف وزنًا.',
  "You still manage only a few reps. Until you're stronger, do an easier version: with help, or only the way down, slowly.":
    'ما زالت التكرارات قليلة. جرّب شكلًا أسهل للتمرين، بمساعدة أو بالنزول البطيء فقط، حتى تقوى.',
  "On every rep, go down until you feel a full stretch, and pause there for a second. When you can't do another full rep, add 3 to 5 that go only halfway up.":
    'انزل في كل تكرار حتى تتمدد العضلة تمامًا، واثبت ثانية في الأسفل. وحين تعجز عن تكرار كامل آخر، أضف من ٣ إلى ٥ تكرارات تصعد فيها إلى المنتصف فقط.',
  "A warm-up with easy movements for the muscles and joints you'll use today.":
    'إحماء بالحركة للعضلات والمفاصل التي ستعمل اليوم.',
  'Gentle stretches for the muscles you just trained.': 'إطالات هادئة للعضلات التي مرّنتها للتو.',
  'A little mobility and balance work, as you chose in your training mix.':
    'جزء قصير للمرونة والتوازن، كما اخترت في إضافات تمرينك.',
  'A little cardio to finish, as you chose in your settings.':
    'كارديو قصير في النهاية، كما اخترت في إعداداتك.',
  "A quick circuit after lifting, as set in your training mix. It uses muscles that today's lifts didn't train.":
    'كما اخترت: جولة قصيرة من التمارين الوظيفية بعد رفع الأثقال، لعضلات لم تمرّنها اليوم.',
  'Circuit: do the moves one after the other with 15 s between them, and rest after each round. Stop each move 3 reps before your limit.':
    'دائرة: أدِّ الحركات متتالية بفاصل ١٥ ثانية، واسترح بعد كل جولة. توقف في كل حركة وأنت ما زلت قادرًا على ٣ تكرارات أخرى.',
  'Today is a mobility and balance day in your weekly mix.': 'اليوم يوم مرونة وتوازن في أسبوعك.',
  'Today is a circuit day in your weekly mix: a short workout with moderate effort, not another strength workout.':
    'اليوم يوم تمارين وظيفية في أسبوعك: دائرة قصيرة بجهد متوسط، وليس تمرين قوة آخر.',
  'Today is a stretching day in your weekly mix: an easy warm-up, then stretch each muscle for 20–30 s.':
    'اليوم يوم إطالة في أسبوعك: إحماء خفيف، ثم إطالة كل عضلة من ٢٠ إلى ٣٠ ثانية.',
  'A pace where you can still talk in full sentences (zone 2).':
    'سرعة تسمح لك بالتحدث بجمل كاملة (منطقة النبض ٢).',
  'An easy, comfortable walk or cardio session.': 'مشي أو كارديو خفيف ومريح.',
  'The run-walk stages are done. Now you run without walking breaks, at a pace where you can still talk.':
    'انتهت مراحل المشي والجري. الآن جري متواصل بسرعة تسمح بالكلام.',
  'Last time felt easy, so we went up one step (level, incline or pace). Go back a step if it gets too hard.':
    'كانت المرة السابقة سهلة، لذلك زدنا درجة واحدة (في المستوى أو الميل أو السرعة). أنقصها إن وجدتها صعبة.',
  'The same settings as last time.': 'إعدادات المرة السابقة نفسها.',
  'Last time was too hard for steady cardio, so today is one step easier.':
    'كانت المرة السابقة أصعب مما يناسب الكارديو الهادئ، لذلك خففنا هذه المرة قليلًا.',
  'You logged pain last time, so today is easier. If the pain comes back, stop, and next time try another kind of cardio. If it still hurts, see a doctor.':
    'سجّلت ألمًا في المرة السابقة، لذلك تمرين اليوم أخف. إن عاد الألم فتوقف، وجرّب في المرة القادمة نوعًا آخر من الكارديو. وإن استمر الألم فراجع طبيبًا.',
  'Steady cardio today: two hard interval days a week is enough (one for beginners and 60+), with easy days between.':
    'كارديو هادئ اليوم: يكفي يومان شاقان من التدريب المتقطع في الأسبوع (يوم واحد للمبتدئين ولمن بلغ ٦٠ عامًا)، وبينهما أيام خفيفة.',
  "Hard part: effort 7–8 out of 10; you can only say a few words. Don't go at full effort. Easy part: slow down until you can talk comfortably again.":
    'الجزء الصعب: جهد ٧ إلى ٨ من ١٠، لا يمكنك معه إلا قول بضع كلمات. لا تبذل كل طاقتك. الجزء السهل: حتى تستطيع التحدث براحة من جديد.',
  'At first this cardio was as long as the walks in your care sessions. It gets a little longer each week, unless something hurts.':
    'بدأ الكارديو بالمدة التي كنت تمشيها في جلسات العناية، ويزيد قليلًا كل أسبوع ما دمت لا تشعر بألم.',
  'Your energy is low or your legs are tired, so you do steady cardio instead of intervals.':
    'طاقتك قليلة أو ساقاك متعبتان، لذلك اخترنا كارديو هادئًا بدل التدريب المتقطع.',
  'Steady cardio instead of intervals, because you have a strength workout tomorrow.':
    'كارديو هادئ بدل التدريب المتقطع، لأن غدًا تمرين قوة.',
  'Same weight as last time': 'وزن المرة السابقة نفسه',
  'Your routine': 'روتينك',
  'Go online once to get your plan': 'اتصل بالإنترنت مرة واحدة لتصلك خطتك',
  'You need an account to get your plan': 'تحتاج إلى حساب لتصلك خطتك',
  "Your workouts are prepared on our server. Go online once, and the week's plan is saved on your phone, so you have it at the gym even with no signal. You can still log workouts and see your history at any time.":
    'نجهّز تمارينك على خوادمنا. اتصل بالإنترنت مرة واحدة لنحفظ خطة الأسبوع على هاتفك، فتجدها في النادي حتى دون شبكة. ويمكنك تسجيل تمارينك وعرض سجلك في أي وقت.',
  "Go online once to get this custom workout. Today's regular plan is saved on your phone.":
    'يحتاج هذا التمرين المخصص إلى الإنترنت مرة واحدة. خطة اليوم المعتادة محفوظة على هاتفك.',
  'Sign in so we can prepare your plan on our server and save it on your phone.':
    'سجّل الدخول لنجهّز خطتك على خوادمنا ونحفظها على هاتفك.',
  'Getting your plan…': 'جارٍ تحميل خطتك…',
  "No connection yet. Try again when you're back online.":
    'لا يوجد اتصال بالإنترنت الآن. حاول مجددًا عند عودته.',
  "This is your plan from before your last change. The new one comes when you're back online.":
    'هذه خطتك قبل آخر تغيير. ستصل الجديدة عند عودة الإنترنت.',
  "We prepare these sessions on our server with your plan. Go online once to save them on your phone; after that they're ready even without internet.":
    'نجهّز هذه الجلسات على خوادمنا مع خطتك. اتصل بالإنترنت مرة واحدة لنحفظها على هاتفك، فتكون جاهزة حتى دون شبكة.',
  'Nothing fits right now': 'لا توجد تمارين مناسبة',
  "No exercise fits your equipment and settings. Check your gym's equipment list or the exercises you've left out.":
    'لا يوجد تمرين يناسب أجهزتك وإعداداتك. راجع أجهزة النادي أو التمارين التي استبعدتها.',
  '· if you take heart medicine, go by how well you can talk, not by your pulse':
    ' · إن كنت تتناول دواء للقلب فاعتمد على قدرتك على الكلام، لا على النبض',
  'until you change your mind': 'حتى تغيّر رأيك',
  'Going by your week and your log, today is for rest or something light.':
    'بحسب جدولك وسجلك، اليوم للراحة أو لنشاط خفيف.',
  'No training for now': 'نوقف التمارين مؤقتًا',
  'To get another plan, check your equipment, or make your workouts longer or shorter.':
    'راجع الأجهزة أو عدّل مدة التمرين لنجهّز لك خطة أخرى.',
  "The plan doesn't fit your time or equipment": 'الخطة لا تناسب وقتك أو أجهزتك',
  'NEXT WORKOUT': 'التمرين القادم',
  "This was picked before your last workout. Once you're online, its exercises may change.":
    'حُدِّد هذا قبل تمرينك الأخير. حين يعود الاتصال بالإنترنت قد تتغيّر تمارينه.',
  "This is a preview. We'll check your recovery and equipment again on the day.":
    'هذه معاينة. سنراجع استشفاءك وأجهزتك مجددًا في يوم التمرين.',
  'Why rest today?': 'لماذا الراحة اليوم؟',
  'Your local times, not calculated prayer times. Your food and water targets stay as you set them.':
    'هذه مواعيدك بتوقيتك المحلي، وليست مواقيت صلاة محسوبة. تبقى أهداف الطعام والماء كما حددتها.',
  'How should we count the time for extras?': 'كيف يُحسب وقت الإضافات؟',
  "Light exercises for the muscles and joints you'll use":
    'حركات خفيفة للعضلات والمفاصل التي ستستخدمها اليوم',
  'At the end of the workout': 'في نهاية التمرين',
  'Separate sessions on rest days': 'جلسات مستقلة في أيام الراحة',
  'How many sessions': 'عدد الجلسات',
  'How many days a week': 'عدد الأيام في الأسبوع',
  'In the workout (at the end)': 'في نهاية التمرين',
  'For the muscles you just trained': 'للعضلات التي مرّنتها للتو',
  "Your weekly quest only asks for what's in your plan: {parts}.":
    'مهمة الأسبوع تطلب ما في خطتك فقط: {parts}.',
  'Cardio minutes (WHO guideline: 150)': 'دقائق الكارديو (توصية منظمة الصحة العالمية: ١٥٠)',
  'Stretch before or after training?': 'الإطالة قبل التمرين أم بعده؟',
  'Turn off messages like this (you can turn them back on under “Program & schedule”)':
    'أوقف هذه الرسائل (يمكنك إعادتها من «البرنامج والأيام»)',
  'Light sets before the first heavy lift for each muscle · counted in the duration':
    'مجموعات خفيفة قبل أول رفعة ثقيلة لكل عضلة • ضمن وقت التمرين',
  'Functional training': 'تمارين وظيفية',
  'Intervals when they suit you, otherwise steady cardio': 'تدريب متقطع حين يناسبك، وإلا فكارديو هادئ',
  'Steady (you can talk while doing it)': 'هادئ (يمكنك التحدث أثناءه)',
  'no cardio-only days': 'لا أيام للكارديو وحده',
  'Separate sessions: none': 'جلسات منفصلة: لا توجد',
  'What would you like to add to your training?': 'ماذا تود أن تضيف إلى تمرينك؟',
  'All extras are off. Turn on what you like below, or start cardio, a circuit or stretching whenever you want.':
    'كل الإضافات متوقفة. شغّل ما تريد منها في القائمة التالية، أو ابدأ كارديو أو دائرة تمارين أو إطالة في أي وقت.',
  'The {value1} min you chose are for the main exercises only. Extras inside the workout add about {value2} min, so it takes about {value3} min in all.':
    'وقت التمرين ({value1} د) للتمارين الأساسية فقط. الإضافات داخل التمرين تزيده نحو {value2} د، فيصبح المجموع نحو {value3} د.',
  'No warm-up sets. You can still add one yourself from the exercise menu during the workout.':
    'لا مجموعات إحماء. وإن احتجت إلى واحدة فأضفها من قائمة التمرين أثناء التدريب.',
  'Light sets of a few reps before heavy lifts, only on the first exercise for each muscle. If that muscle is already warm, you go straight to the heavy sets. You can add or remove sets during the workout.':
    'مجموعات خفيفة بتكرارات قليلة قبل الأوزان الثقيلة، في أول تمرين لكل عضلة فقط. وإن كانت العضلة قد سخنت فستبدأ بالأوزان الثقيلة مباشرة. ويمكنك إضافة مجموعات أو إزالتها أثناء التمرين.',
  'Warm-up before the first exercise for each muscle: {sets}, as chosen in your workout formula.':
    'إحماء قبل أول تمرين لكل عضلة: {sets}، حسب معادلة تمرينك.',
  'A few exercises in a row: swinging a weight or stepping up and down, walking with weights, and core exercises. They count towards your weekly sets.':
    'دائرة قصيرة: أرجحة وزن أو صعود درجة، ومشي بوزن، وثبات للجذع. وتُحتسب ضمن مجموعات الأسبوع.',
  "2–3 rounds at moderate effort: stop each exercise while you could still do 3 more reps. The exercises fit your equipment and level: no jumping if you're 60 or over, and in Care mode nothing that strains the belly.":
    'جولتان أو ثلاث بجهد متوسط: توقف في كل حركة وأنت ما زلت قادرًا على ٣ تكرارات أخرى. الحركات تناسب أجهزتك ومستواك: لا قفز ابتداءً من سن ٦٠، ولا ضغط على البطن في وضع العناية.',
  'Go at a pace that still lets you talk. This kind of cardio tires you least.':
    'وتيرة تسمح لك بالكلام، وهي الأقل إرهاقًا لك.',
  'Hard for 1 minute, then easy for 1.5–2 minutes. Never on the day before you train your legs.':
    'دقيقة بجهد عالٍ، ثم من دقيقة ونصف إلى دقيقتين بجهد خفيف. ولا نضع هذه الفترات أبدًا في اليوم السابق لتمرين الساقين.',
  'Stretching keeps you flexible. If something hurts, Care mode is the better choice.':
    'للمرونة ولتجنب تيبّس الجسم. وإن كنت تشعر بألم فوضع العناية أنسب.',
  'Before lifting, keep moving for 5–10 minutes (leg swings, arm circles, moves like those in your first exercise), then do light warm-up sets.':
    'قبل تمارين الأوزان: ٥–١٠ دقائق من الإحماء الحركي (أرجحة الساق، وتدوير الذراعين، وحركات تشبه التمرين)، ثم مجموعات إحماء خفيفة.',
  'Stretching a muscle for over a minute right before lifting can make it a little weaker. If a muscle feels tight, 20–30 seconds is fine.':
    'إطالة العضلة أكثر من دقيقة قبل رفع الأثقال مباشرة قد تقلل قوتها قليلًا. وإن شعرت بعضلة مشدودة، فتكفيها إطالة ٢٠–٣٠ ثانية.',
  'After training or on another day: hold each stretch still for 20–30 seconds, 2–3 times per muscle. For flexibility, do this at least 2 days a week.':
    'بعد التمرين أو في يوم آخر: إطالة ثابتة ٢٠–٣٠ ثانية، مرتين أو ثلاثًا لكل عضلة. ولتزيد مرونتك، مارسها يومين في الأسبوع على الأقل.',
  "Stretching doesn't stop your muscles from being sore the next day, but it makes you more flexible and helps you relax.":
    'الإطالة لا تمنع ألم العضلات في اليوم التالي، لكنها تزيد مرونتك وتهدّئك.',
  'Before training, warm up for 5 minutes with easy movements. After training, spend 5 minutes stretching the muscles you trained, without bouncing.':
    'ننصحك بـ٥ دقائق من الإحماء بحركات خفيفة قبل التمرين، و٥ دقائق من الإطالة الثابتة بعده للعضلات التي مرّنتها.',
  'Gentle encouragement (at most once a day)': 'تشجيع خفيف (مرة في اليوم على الأكثر)',
  'Cardio and mobility earn gems, just like lifting.': 'الكارديو والمرونة يزيدان جواهرك مثل رفع الأثقال.',
  "Walking brings you closer to this week's cardio target and helps you recover.":
    'المشي يقرّبك من هدف الكارديو لهذا الأسبوع ويساعد على الاستشفاء.',
  'Rest day? Easy movement for hips, back and shoulders.': 'يوم راحة؟ حركة خفيفة للحوض والظهر والكتفين.',
  'On the day before a workout you now do steady cardio instead of intervals, so that your legs stay fresh.':
    'غيّرنا التدريب المتقطع إلى كارديو هادئ في اليوم السابق للتمرين، لتبقى ساقاك مرتاحتين.',
  'Two hard interval days a week are enough (one for beginners and from age 60); the rest is steady cardio.':
    'يكفي يومان من التدريب المتقطع الشديد في الأسبوع (يوم واحد للمبتدئين ومن بلغوا الستين)، والباقي كارديو هادئ.',
  'This ladder is paused. Either it works a part of your body that hurts or is in Care mode, or you left out its exercises.':
    'هذا السلّم متوقف الآن لأنه يُجهد موضعًا يؤلمك أو تعتني به، أو لأنك استبعدت تمارينه.',
  'Just training, no extras': 'التمرين فقط، دون إضافات',
  'Change your training style, your place or the duration here. You can also change the duration just for today.':
    'غيّر من هنا الأسلوب والمكان والمدة. ويمكنك أيضًا تغيير المدة لليوم وحده.',
  'Back, neck, knee, shoulder & more • gentle exercises in stages':
    'الظهر والرقبة والركبة والكتف وغيرها • تمارين هادئة على مراحل',
  'Set up your plan': 'جهّز خطتك',
  "What kind of workout would you like? I'll go by your recovery and the equipment you have.":
    'أي تمرين تريد أن أجهّزه لك؟ سأراعي العضلات المرتاحة والأجهزة المتاحة لديك.',
  'On the map': 'على الخريطة',
  'Why this split?': 'لماذا هذا التقسيم؟',
  "A quick pick is for today's workout only. Your plan stays the same.":
    'الاختيار السريع يخص تمرين اليوم فقط. تبقى خطتك كما هي.',
  'In progress': 'جارٍ الآن',
  'You get stronger while you rest. Tap to train anyway.': 'يقوى جسمك أثناء الراحة. اضغط إن أردت أن تتمرن.',
  'Rest day, tap to train anyway': 'يوم راحة. اضغط إن أردت أن تتمرن',
  'No workout fits today. Tap to change the duration or place.':
    'لا يوجد تمرين يناسب اليوم. اضغط لتغيير المدة أو المكان.',
  "Change today's plan": 'تغيير خطة اليوم',
  'Where are you training?': 'أين تتمرن؟',
  'Each place has its own equipment, and your workout is built from it.':
    'لكل مكان أجهزته، ونختار تمرينك على أساسها.',
  "If you choose it for today only, this time includes warm-up and stretching. If you make it your default, they're added on top.":
    'إن اخترت المدة لليوم فقط، فهي تشمل الإحماء والإطالة. وإن جعلتها الافتراضية، فسيُضاف وقتهما إليها.',
  'Search: bench, squat…': 'ابحث عن: ضغط الصدر، سكوات…',
  'Only with pictures': 'التمارين المصوّرة فقط',
  'My equipment only': 'أجهزتي فقط',
  "At first you see only the exercises whose instructions we've checked. Turn off “Instructions checked” to see the whole library.":
    'لا نعرض الآن إلا التمارين التي راجعنا شرحها العربي. ألغِ «تمارين راجعنا شرحها» لترى المكتبة كلها.',
  'No matches. Try a shorter word or remove a filter.': 'لا نتائج. جرّب كلمة أقصر أو ألغِ أحد خيارات التصفية.',
  'Routine or program?': 'روتين أم برنامج؟',
  'A routine is your own list of exercises, saved in the order you choose.':
    'الروتين قائمة تمارينك أنت، محفوظة بالترتيب الذي تختاره.',
  'The program is the weekly plan Kivo builds from your goal and days.':
    'البرنامج هو الخطة الأسبوعية التي يبنيها كيفو من هدفك وأيامك.',
  'Pick exercises, order and length': 'اختر التمارين والترتيب والمدة',
  'Delete one to add a new one': 'احذف روتينًا لتضيف غيره',
  'Coming from Strong or Hevy?': 'هل كنت تستخدم Strong أو Hevy؟',
  'Bring your old log as a CSV file': 'انقل سجلك القديم بملف CSV',
  'No exercises yet.': 'لا تمارين بعد.',
  'Not used yet': 'لم تتمرن به بعد',
  'Last time: today': 'آخر مرة: اليوم',
  'Last time: yesterday': 'آخر مرة: أمس',
  'Your routine for today': 'روتينك لليوم',
  'One or two muscles a day': 'عضلة أو عضلتان في اليوم',
  'Front and back of the body': 'عضلات الجسم الأمامية والخلفية',
  'You choose the days': 'أنت تحدد الأيام',
  'Your program now': 'برنامجك الآن',
  'The split spreads the work for your muscles over the week, so each one recovers before you train it again.':
    'التقسيم يوزّع العضلات على أيامك لترتاح كل عضلة قبل أن تمرّنها مجددًا.',
  'Each workout comes up after you finish the one before, not on a fixed weekday.':
    'كلما أنهيت تمرينًا جاء دور التالي، أيًّا كان اليوم.',
  'More questions? Message Kivo at the end of this page.': 'أسئلة أخرى؟ راسل كيفو من نهاية هذه الصفحة.',
  'Changes apply to upcoming workouts only. Your history stays as it is.':
    'تسري التغييرات على التمارين القادمة فقط. يبقى سجلك كما هو.',
  "Saved. If this needs a new plan, you'll get it once you're online.":
    'حُفظ التغيير. إن كان يحتاج إلى خطة جديدة فستصلك فور عودة الإنترنت.',
  'Saved. Your next workout uses it.': 'حُفظ التغيير. سيُبنى عليه تمرينك القادم.',
  "Couldn't save the duration. Try again.": 'لم نتمكن من حفظ هذه المدة. حاول مجددًا.',
  "This length applies once you're back to your usual workouts. For care sessions, set the length in Care mode.":
    'تسري هذه المدة عندما تعود إلى تمرينك المعتاد. أما مدة جلسات العناية فتُضبط من «وضع العناية».',
  'This is how long the main exercises take in every workout. Warm-up, cardio and stretching take extra time. To change it only for today, use the Duration card.':
    'هذه مدة الحركات الأساسية في كل تمرين. يُضاف إليها الإحماء والكارديو والإطالة. ولتغييرها اليوم فقط، استخدم بطاقة «المدة».',
  'Your training days': 'أيام تمرينك',
  'Keep familiar exercises longer so you master them': 'التزم بالتمارين المألوفة مدة أطول لتتقنها',
  'Main lifts stay; support exercises change every few weeks':
    'تبقى الرفعات الأساسية، وتتغير التمارين المساعدة كل بضعة أسابيع',
  'More new exercises; the main lifts stay the same': 'تمارين جديدة أكثر؛ وتبقى الرفعات الأساسية كما هي',
  "Lift at your natural, controlled pace. That's enough for most people.":
    'ارفع بسرعتك الطبيعية مع التحكم في الوزن. هذا يكفي معظم الناس.',
  '3 seconds down, with a short pause. Good for learning a lift, or for sensitive joints. Workouts take a bit longer.':
    'نزول في ٣ ثوانٍ مع توقف قصير. مناسب لتعلّم الرفعة أو للمفاصل الحساسة، لكنه يطيل التمرين قليلًا.',
  'Your week would look like this:': 'هكذا سيكون أسبوعك:',
  'Use this program': 'استخدم هذا البرنامج',
  'Undo: back to my old program': 'استرجع برنامجك القديم',
  'Running days count as easy cardio in your plan. You can change them in Extras.':
    'تُحسب أيام الجري في خطتك على أنها كارديو هادئ. يمكنك تغييرها من «إضافات».',
  'One side at a time': 'كل جانب على حدة',
  'Locked exercises (always kept)': 'تمارين مثبّتة (تبقى دائمًا)',
  'Left out (never in your plan)': 'مستبعدة (لن تظهر في خطتك أبدًا)',
  'Tap a locked exercise to unlock it. Tap one you left out, and it can come back into your plan.':
    'اضغط على تمرين لإلغاء تثبيته، أو لإعادته إلى خطتك.',
  "Open an exercise you love and lock it, so it always stays in your plan. Leave out the ones you don't like.":
    'أعجبك تمرين؟ ثبّته من صفحته ليبقى في خطتك دائمًا، واستبعد ما لا يعجبك.',
  'Numbers in order: down · pause at the bottom · up · pause at the top (seconds). X means lift as fast as you can with control. Tempo barely changes muscle growth, so pick what feels right.':
    'الأرقام بالترتيب: نزول • توقف في الأسفل • صعود • توقف في الأعلى (بالثواني). والحرف X يعني: ارفع بأسرع ما يمكنك مع التحكم. تأثير السرعة في نمو العضلات ضئيل، فاختر ما يريحك.',
  'Prefer exercises that work one side at a time': 'تفضيل تمرين كل جانب على حدة',
  'More exercises that train one side at a time': 'أضف تمارين لكل جانب على حدة',
  'Muscles to focus on': 'عضلات تريد التركيز عليها',
  'Target muscles': 'العضلات المستهدفة',
  'Tap a muscle to give it more priority.': 'اضغط على عضلة لمنحها أولوية أكبر.',
  "Is a muscle not growing? Tell Kivo, for example: “my chest isn't growing”. He can try something new for it, and you can check or undo the change in your chat with him.":
    'عضلة لا تنمو؟ أخبر كيفو، مثلًا: «صدري لا ينمو». يمكنه أن يجرّب لها شيئًا جديدًا، ويمكنك مراجعة التجربة أو إلغاؤها من محادثتك معه.',
  'No adjustments right now': 'لا تعديلات الآن',
  'Care mode on': 'وضع العناية مفعّل',
  'On · care sessions instead of workouts': 'مفعّل • جلسات عناية بدل التمارين المعتادة',
  'On · alongside your workouts, which go easy on the areas you chose':
    'مفعّل • مع تمرينك، ويراعي المناطق التي اخترتها',
  'Back, disc or shoulder pain, a hernia, or weakness that comes with age? Gentle exercise in stages.':
    'ألم في الظهر أو الكتف، أو انزلاق غضروفي، أو فتق، أو ضعف مع التقدم في العمر؟ لك هنا تمارين هادئة على مراحل.',
  'I want a rest day': 'أريد يوم راحة',
  "This only leaves movements out. It isn't a diagnosis or a rehab plan.":
    'هذا الخيار يستبعد حركات فقط، وليس تشخيصًا ولا برنامج تأهيل.',
  "Rather say it in words? Try “focus on chest for 2 weeks” or “I don't like squats”. Message Kivo →":
    'هل تريد تغييرًا؟ اكتبه بكلماتك، مثل «ركّز على الصدر أسبوعين» أو «لا أحب السكوات». راسل كيفو ←',
  'Another day already has that name.': 'يوجد يوم آخر بهذا الاسم.',
  'Your workouts come in this order, one after the other, whatever the weekday.':
    'تأتي تمارينك بهذا الترتيب، واحدًا بعد الآخر، أيًّا كان اليوم.',
  'These numbers shape every workout we plan. Change them here, or tell Kivo in your own words, e.g. “I want heavier weights and shorter rests”.':
    'هذه الأرقام تحدد كل تمرين نجهّزه لك. غيّرها هنا، أو أخبر كيفو بكلماتك، مثل: «أريد أوزانًا أثقل وراحة أقصر».',
  'Reps in a set': 'عدد التكرارات في المجموعة',
  'Heavy (5–8 reps)': 'ثقيل (٥–٨ تكرارات)',
  'How early you stop a set': 'متى تُنهي المجموعة؟',
  'Reps in reserve (RIR)': 'التكرارات الاحتياطية (RIR)',
  'How many reps you could still do when you end a set. “Auto” starts at 2 (3 for beginners) and goes down slowly until the lighter week.':
    'عدد التكرارات التي يبقى بإمكانك أداؤها عند نهاية المجموعة. «تلقائي» يعني تكرارين (للمبتدئين ٣)، ويقلّ العدد تدريجيًا حتى أسبوع التخفيف.',
  'Beginners always keep at least one rep in reserve.':
    'المبتدئ يُنهي المجموعة دائمًا وهو قادر على تكرار آخر على الأقل.',
  'Rest between sets': 'الراحة بين المجموعات',
  'A lighter week every few weeks': 'أسبوع تخفيف كل بضعة أسابيع',
  'Adjust the next set to how you did': 'عدّل المجموعة التالية حسب أدائك',
  'If you clearly miss the target in a set, we make the next one lighter. If the set was very easy, we add weight.':
    'إن كانت تكرارات المجموعة أقل بكثير من المطلوب خففنا التالية، وإن كانت المجموعة سهلة جدًا زدنا الوزن خطوة.',
  'Auto: 3 warm-up sets before sets of up to 5 reps, 2 before sets of 6–8, and 1 before a big lift in sets of up to 12.':
    'تلقائي: ٣ مجموعات إحماء قبل المجموعات من ٥ تكرارات أو أقل، ومجموعتان قبل ٦–٨ تكرارات، ومجموعة واحدة قبل ٩–١٢ تكرارًا في التمارين الكبيرة.',
  'Main lifts: one heavy day, and one with more reps': 'للرفعات الأساسية: يوم بأوزان أثقل ويوم بتكرارات أكثر',
  'If you train a main lift twice a week: fewer reps and more weight on one day, more reps on the other.':
    'الرفعة الأساسية التي تؤديها مرتين في الأسبوع: يوم بتكرارات أقل ووزن أكبر، ويوم بتكرارات أكثر.',
  'Reset to defaults': 'أعد الإعدادات الافتراضية',
  'Until you change your mind': 'حتى تغيّر رأيك',
  "No temporary changes right now. Tell Kivo what you need, e.g. “focus on chest for 2 weeks”, “my biceps aren't growing”, “I don't like squats”. That works without AI.":
    'لا تعديلات مؤقتة الآن. أخبر كيفو بما تحتاج إليه، مثل «ركّز على الصدر أسبوعين» أو «عضلة البايسبس لا تكبر» أو «لا أحب السكوات». ولا يحتاج ذلك إلى الذكاء الاصطناعي.',
  '2 weeks': 'أسبوعين',
  'More focus': 'تركيز أكبر',
  'Fewest reps': 'أقل عدد تكرارات',
  'Most reps': 'أكبر عدد تكرارات',
  'Routine saved.': 'حُفظ الروتين.',
  "Couldn't save: you already have 20 routines, the most you can keep.":
    'لم نتمكن من الحفظ. يمكنك حفظ ٢٠ روتينًا على الأكثر.',
  'Changes: ': 'يتغير: ',
  'Dumbbells only': 'دمبل فقط',
  'Pick muscles': 'اختر العضلات',
  'lower back': 'أسفل الظهر',
  'Resume your workout': 'تابع التمرين الحالي',
  'Needs adjusting': 'يحتاج إلى تعديل',
  'Just carry on': 'تابع كالمعتاد',
  "You can change the place once you've finished this workout.":
    'يمكنك تغيير المكان بعد أن تنهي التمرين الحالي.',
  'Untitled routine': 'روتين بلا اسم',
  'No lighter weeks': 'دون أسابيع تخفيف',
  'Extra work for {value1}: more sets, earlier in the workout, and a new exercise':
    'زيادة تمارين {value1}: بمجموعات أكثر وحركة جديدة، ومبكرًا في التمرين',
  'Leave out: {value1}': 'لن نقترح: {value1}',
  "We'll be gentle with the {value1}": 'سنخفف الضغط على {value1}',
  'Make a routine': 'أنشئ روتينًا',
  'Make your first routine': 'أنشئ أول روتين لك',
  'Rested muscles first': 'العضلات المرتاحة أولًا',
  'Shoulders+arms': 'الكتفان والذراعان',
  'Lower for 2 seconds, then lift fast. In workouts you see it as 2-0-X-0.':
    'نزول في ثانيتين وصعود بسرعة. ويظهر ذلك في التمرين هكذا: \u20662-0-X-0\u2069',
  'Train less': 'تمرين أقل',
  'If something hurts or worries you, stop doing what causes it and see a doctor or physiotherapist.':
    'إذا شعرت بألم أو بأعراض مقلقة، فأوقف الحركة المسببة لها وراجع طبيبًا أو اختصاصي علاج طبيعي.',
  "Delete “{name}”? Workouts you've logged stay.": 'هل تريد حذف «{name}»؟ تمارينك المسجّلة ستبقى.',
  'Movements left out': 'حركات مستبعدة',
  'No workout fits these choices': 'لم نجد تمرينًا يناسب اختياراتك',
  'This changes your program from now on, not just this workout.':
    'تغيير المستوى يسري على برنامجك كله من الآن فصاعدًا، لا على هذا التمرين وحده.',
  'Your strength in this exercise has dropped lately. Look at your sleep and rest before you add sets.':
    'انخفض أداؤك في هذا التمرين مؤخرًا. راجع نومك وراحتك قبل زيادة المجموعات.',
  "You're getting stronger in this exercise. Keep going.": 'أداؤك هنا يتحسن. واصل هكذا.',
  'Changing the level changes your whole program.': 'تغيير المستوى يغيّر برنامجك كله.',
  'What are you training?': 'ما العضلات التي ستمرّنها؟',
  'Changes to time, muscles and style apply to this workout only, unless you tap “Save as default”.':
    'يتغيّر الوقت والعضلات والأسلوب في هذا التمرين فقط، إلا إذا ضغطت «اجعله الافتراضي».',
  'Coming up, and why': 'التنبيهات القادمة وأسبابها',
  'You chose {split}. Pick “Choose for me” to match it to your days.':
    'اخترت «{split}» بنفسك. إن أردت أن نختار حسب أيامك، فاضغط «اختر لي».',
  'From age 60, you always keep at least one rep in reserve.':
    'من سن ٦٠ تُنهي المجموعة دائمًا وأنت قادر على تكرار آخر على الأقل.',
  'Type dates as year-month-day (e.g. {day}) and times on the 24-hour clock ({time} = 6:05 PM), or use the buttons.':
    'اكتب التاريخ بترتيب سنة-شهر-يوم (مثل {day})، والوقت بنظام ٢٤ ساعة ({time} = ٦:٠٥ م). أو استخدم الأزرار.',
  "{value1} of 20 routines • saved on this phone and synced with your account. If space runs out, we'll tell you in Settings.":
    '{value1} من ٢٠ روتينًا • محفوظة على هذا الهاتف وتتزامن مع حسابك. وإذا امتلأت المساحة فسنخبرك في «الإعدادات».',
  'Your changes will be lost. The saved routine stays as it is.':
    'ستفقد تعديلاتك. يبقى الروتين المحفوظ كما هو.',
  "This new routine isn't saved yet, so it will be lost if you leave.":
    'لم يُحفظ هذا الروتين بعد. إن خرجت الآن فستفقده.',
  '“Save routine” saves the routine as you see it here. “Check & start” adds the weights from last time, and you can still make changes while you train.':
    '«احفظ الروتين» يحفظه كما تراه هنا. «راجع وابدأ» يضع أوزان المرة السابقة، ويمكنك التعديل أثناء التمرين.',
  'Your training style is now {value1}. Your next workout follows it.':
    'أسلوب تمرينك الآن {value1}، وسنبني عليه تمرينك القادم.',
  'You can play the videos for {count} offline.': 'فيديوهات تعمل دون إنترنت: {count}.',
  'You seem to like {value1}. Add this exercise to your favourites, so that you get it more often?':
    'يبدو أنك تحب «{value1}». هل نضيف هذا التمرين إلى المفضلة ليظهر لك أكثر؟',
  'You often skip {value1}. Shall we replace it for a few weeks with another exercise that does the same job?':
    'كثيرًا ما تتخطى «{value1}». هل نضع مكانه تمرينًا آخر للهدف نفسه لبضعة أسابيع؟',
  '{value1} was too hard {value2}, so its weight stays the same. Still too hard? In the next workout, tap “Swap → Too hard” for an easier version.':
    'كان «{value1}» صعبًا عليك {value2}، فثبّتنا الوزن. إن بقي صعبًا، فاختر «استبدل ← صعب جدًا» في المرة القادمة لتحصل على نسخة أسهل.',
  'You often skip this one: {value1}. For the next 4 weeks, shall we use another exercise for the same muscle?':
    'كثيرًا ما تتخطى «{value1}». هل نضع مكانه تمرينًا آخر للعضلة نفسها مدة ٤ أسابيع؟',
  'Your workouts take about {value1} minutes, but the plan says {value2}. Shall we plan only {value3}, so that you finish on time?':
    'تستغرق تمارينك نحو {value1} دقيقة مع أن مدتها في الخطة {value2}. هل نخطط لـ{value3} دقيقة فقط، لتنهي تمرينك في وقته؟',
  'You often stop before the last exercises. Shall we plan {value1}-minute workouts instead?':
    'كثيرًا ما تتوقف قبل نهاية التمرين. هل نجعل مدته {value1} دقيقة لتنهيه كله؟',
  "Your sets end with about {value1} in reserve. We'll raise the weights a little faster.":
    'تُنهي مجموعاتك وما زال بإمكانك أداء نحو {value1}. سنزيد الأوزان أسرع قليلًا.',
  "An exercise hurt you in your last workout, so today is a rest day. We'll leave that exercise out of your next workouts.":
    'آلمتك حركة في آخر تمرين، لذلك جعلنا اليوم يوم راحة. ولن تجد هذه الحركة في تمارينك القادمة.',
  "This workout is from an earlier week. You'll get the new one once you're online.":
    'هذا تمرين من أسبوع سابق كما هو. يصلك الجديد عند اتصالك بالإنترنت.',
  "Your new plan isn't here yet, so this is a workout from an earlier week, with your weights. The new one comes once you're online.":
    'لم تصل خطتك الجديدة بعد، فهذا تمرين من أسبوع سابق بأوزانك. ستصل الجديدة عند اتصالك بالإنترنت.',
  "Your last workouts were lighter on purpose. We'll compare again once your weights are back to normal.":
    'كانت تمارينك الأخيرة أخف عن قصد. سنقارن مجددًا عندما تعود أوزانك إلى المعتاد.',
  'the same weights feel harder on {value1}': 'أصبحت الأوزان نفسها أصعب في {value1}',
  'no progress on {value1}': 'تقدّمك متوقف في {value1}',
  'The weight comes from the last time you did this exercise.':
    'الوزن محسوب من آخر مرة أدّيت فيها هذا التمرين.',
  "We estimated the weight from a similar lift you've done. Adjust it after the first set.":
    'قدّرنا الوزن من تمرين مشابه أديته؛ عدّله بعد أول مجموعة.',
  'A light weight to start with. Adjust it after the first set.': 'وزن خفيف للبداية؛ عدّله بعد أول مجموعة.',
  "You've stopped getting stronger at this exercise, so you get an extra set.":
    'توقف تقدمك هنا، فأضفنا مجموعة.',
  'The muscle is sore, so it gets less work.': 'العضلة تؤلمك من التمرين السابق، لذلك تمرينها أخف.',
  'Very sore muscle: one light set.':
    'هذه العضلة تؤلمك بشدة منذ التمرين السابق، لذلك لها مجموعة واحدة خفيفة.',
  '{value1}: you found it boring {value2}. Shall we replace it for 4 weeks with another exercise for the same muscle?':
    'وجدتَ «{value1}» مملًا {value2}. هل نضع مكانه تمرينًا آخر للعضلة نفسها لمدة ٤ أسابيع؟',
  '{value1} was too easy {value2}. The weight goes up after easy sets; log how many more reps you could have done, so that we add the right weight.':
    'كان «{value1}» سهلًا {value2}. سنزيد الوزن بعد المجموعات السهلة؛ سجّل كم تكرارًا إضافيًا كنت تستطيع أداءه لتناسبك الزيادة.',
  'Heavy block': 'مرحلة الأوزان الأثقل',
  "You're logging this exercise for the first time. Try a lighter set ({safer} {unit}) first, then add weight if your form is good.":
    'هذه أول مرة تسجّل فيها هذا التمرين. جرّب أولًا مجموعة أخف ({safer} {unit})، ثم زد الوزن إذا كان الأداء سليمًا.',
  'A lot more than last time ({last} {unit}). You could start with {safer} {unit} and add weight as long as your form stays good.':
    'الزيادة كبيرة عن المرة السابقة ({last} {unit}). يمكنك البدء بـ{safer} {unit} والزيادة ما دام الأداء سليمًا.',
  "It's been {value1} since your last strength workout. The first week back is lighter (fewer sets, and you stop each one earlier), then your plan goes back to normal.":
    'لم تؤدِّ تمارين قوة منذ {value1}. الأسبوع الأول أخف (مجموعات أقل، وتتوقف في كل منها مبكرًا)، ثم تعود خطتك المعتادة.',
  'In the last 4 weeks you did strength workouts on about {value1} a week, not {value2}. Plan for {value3}, so that every muscle gets its share?':
    'في آخر ٤ أسابيع أدّيت تمارين القوة نحو {value1} في الأسبوع بدلًا من {value2}. هل نجعل الخطة {value3} لتأخذ كل عضلة حقها؟',
  'Your {value1} side is about {value2}% weaker. Start each set with that side, then do the same number of reps on the other.':
    'جهة {value1} أضعف بنحو {value2}٪. ابدأ بها كل مجموعة، ثم أدِّ العدد نفسه بالجهة الأخرى.',
  'Hard part: {value1}; you can say only a few words{value2}. Easy part: until you can talk comfortably{value3}':
    'الجزء الصعب: {value1}، بجهد لا يسمح لك إلا بقول بضع كلمات{value2}. الجزء السهل: حتى تستطيع التحدث براحة{value3}',
  'Or just this once:': 'أو هذه المرة فقط:',
  'Remove from workout': 'أزله من التمرين',
  "Tap any exercise to see how it's done, or ⋮ to swap it.": 'اضغط على أي تمرين لترى طريقته، أو ⋮ لتبديله.',
  'Chest, back and arms with supersets': 'صدر وظهر وذراعان مع مجموعات مزدوجة',
  'Plank, L-sit and hanging leg-raise ladders.':
    'تمارين متدرجة الصعوبة: البلانك والثبات على شكل حرف L ورفع الساقين من التعلّق.',
  'We picked {split} for your {days}: 3 or fewer = full body, 4 = upper/lower, 5 = push/pull/legs + upper/lower, 6 = push/pull/legs.':
    'اخترنا لك تقسيم «{split}» حسب عدد أيام تمرينك ({days}): ٣ أيام أو أقل = الجسم كله، ٤ = علوي / سفلي، ٥ = دفع وسحب وأرجل + علوي / سفلي، ٦ = دفع وسحب وأرجل.',
  '{n} active': 'المفعّل: {n}',
  'You work harder for {weeks}, then get a lighter week to recover.':
    'يزداد الجهد لمدة {weeks}، ثم يأتي أسبوع أخف ليرتاح جسمك.',
  'Ramadan mode on until {day}': 'وضع رمضان مفعّل حتى {day}',
  'On until {day}': 'مفعّل حتى {day}',
  'Hide muscles': 'أخفِ العضلات',
  'Take it out of my plan': 'أزله من خطتك',
  'Use the usual tempo': 'استخدم سرعة التكرار المعتادة',
  'Learned from your feedback': 'ما تعلّمناه من رأيك في تمارينك',
  'Suhoor ends': 'نهاية السحور',
  'Time per set': 'مدة كل مجموعة',
  'Set your iftar, suhoor and training times': 'اختر مواعيد الإفطار والسحور والتمرين',
  'Saved, but your Ramadan schedule is turned off.': 'حُفظ جدول رمضان، لكنه متوقف.',
  'Move to {value1}': 'انقله إلى {value1}',
  '{value1} is now a training day this week.': 'ستتمرن {value1} أيضًا هذا الأسبوع.',
  'When you start a routine, its sets and rest stay as you saved them. Only the weights come from your log.':
    'حين تبدأ روتينًا، تبقى المجموعات والراحة كما حفظتها. أما الأوزان فتأتي من سجلك.',
  'Who is it for?': 'لمن؟',
  'Make {value1} your style?': 'هل نجعل «{value1}» أسلوبك؟',
  'Make it my style': 'اجعله أسلوبي',
  'Set up program & schedule': 'اضبط البرنامج والأيام',
  "One file didn't download.": 'بقي ملف واحد لم يكتمل تنزيله.',
  "{files} didn't download.": 'لم يكتمل تنزيل {files}.',
  '{have} of {total} · tap to remove or add': '{have} من {total} · اضغط للإزالة أو الإضافة',
  'You do the same exercises, and stop each set while you could still do about 4 more reps. You can end the lighter week any time.':
    'التمارين نفسها، وتتوقف في كل مجموعة وأنت ما زلت قادرًا على نحو ٤ تكرارات أخرى. يمكنك إيقاف أسبوع التخفيف في أي وقت.',
  'Done this week. Nice.': 'اكتملت المهمة. أحسنت!',
  'Chest and back': 'صدر وظهر',
  'Changes:': 'ما سيتغيّر:',
  'Estimated from the weight you entered for {value1}, a little lighter to be safe. Adjust it after the first set.':
    'تقدير من وزن {value1} الذي أدخلته في البداية، وجعلناه أخف قليلًا للاحتياط. عدّله بعد أول مجموعة.',
  'Focus on {value1}: more sets, and earlier in the workout':
    'تركيز على {value1}: بمجموعات أكثر، ومبكرًا في التمرين',
  "Balance is what you train for, so it comes first, while you're fresh.":
    'التوازن أولًا قبل أن تتعب، فهو هدفك.',
  'no leg work': 'دون تمارين الساقين',
  'no floor exercises': 'دون تمارين على الأرض',
  'Train without a plan': 'تمرّن دون خطة',
  'and on 1 rest day': 'ومرة في يوم راحة',
  'and on {value1} rest days': 'وفي أيام الراحة: {value1}',
  'Back and biceps': 'ظهر وبايسبس',
  'Train anyway': 'سأتمرن رغم ذلك',
  "You've trained today": 'تمرّنت اليوم بالفعل',
  'Your places (the one you pick becomes your usual place)': 'أماكنك (ما تختاره يصبح مكانك المعتاد)',
  "Uses this place's equipment": 'بأجهزة هذا المكان',
  "This workout only; your program's style stays the same.": 'لهذا التمرين فقط؛ ويبقى أسلوب برنامجك كما هو.',
  'Superset: two exercises one after the other, then rest':
    'مجموعة مزدوجة: تمرينان على التوالي، والراحة بعدهما',
  'Just training': 'التمرين فقط',
  "Choose how many days you train, and we'll spread them over the week. Change them below if you like.":
    'اختر عدد أيام تمرينك، وسنقترح لك أيام الأسبوع المناسبة. يمكنك تغييرها أدناه.',
  'Until you add a day, every workout trains your whole body.': 'كل تمرين للجسم كله إلى أن تضيف يومًا.',
  'Long run: about {long} min · faster run: {quality} min. A suggested week: the faster run is never on the day before you train legs.':
    'الجري الطويل: حوالي {long} د • الجري السريع: {quality} د. هذا توزيع مقترح: لا يأتي الجري السريع أبدًا في اليوم السابق لتمرين الساقين.',
  'Long run: about {long} min. This is only a suggested week.':
    'توزيع مقترح للأسبوع. الجري الطويل: حوالي {long} دقيقة.',
  'Add {value1} as a catch-up day': 'أضف يوم تعويض: {value1}',
  'Empty workout': 'تمرين فارغ',
  'Your own order, with the weights from last time.': 'بترتيبك أنت، وبأوزان المرة السابقة.',
  "Your routine with the weights from last time, and fewer sets because you're fasting.":
    'روتينك بمجموعات أقل بسبب الصيام، وبأوزان المرة السابقة.',
  'This is your routine as you saved it, with the weights from last time.':
    'هذا روتينك كما حفظته، بأوزان المرة السابقة.',
  'Add an exercise': 'أضف تمرينًا',
  'Leave without saving?': 'هل تريد الخروج دون حفظ؟',
  'Keep editing': 'تابع التعديل',
  'The video of one exercise is ready to play offline.': 'فيديو تمرين واحد يعمل دون إنترنت.',
  '{size} free on your phone': 'المساحة الخالية على الهاتف: {size}',
  'Included in the duration': 'ضمن وقت التمرين',
  'Effort as reps in reserve': 'الجهد بالتكرارات الاحتياطية (RIR)',
  'Enter numbers for the weight and the reps.': 'أدخل الوزن والتكرارات بالأرقام.',
  'Seated cardio': 'كارديو على الكرسي',
  'End with a {value1}-min walk?': 'هل نختم بالمشي ({value1} د)؟',
  'End with {value1} minutes of incline walking?': 'هل نختم بالمشي صعودًا على جهاز المشي ({value1} د)؟',
  'Focus on a muscle, or train it less': 'ركّز على عضلة أو قلّل تمرينها',
  'Back to the planned workout': 'ارجع إلى تمرين الخطة',
  'Make it my default': 'اجعلها الافتراضية',
  'e.g. Push day': 'مثلًا: يوم تمارين الدفع',
  'A superset needs 2 exercises, a circuit 2 to 6. Rest can be up to 120 seconds between exercises, and up to 600 between rounds.':
    'المجموعة المزدوجة تمرينان، والدائرة من ٢ إلى ٦ تمارين. الراحة بين التمارين حتى ١٢٠ ثانية، وبين الجولات حتى ٦٠٠ ثانية.',
  'Move your {value1} workout?': 'هل ننقل تمرين يوم {value1}؟',
  trained: 'تمرّنت',
  "You've reached the limit of 20 routines": 'لديك ٢٠ روتينًا، وهو الحد الأقصى',
  'Low bar': 'البار أدنى قليلًا على الظهر',
  'High bar': 'البار على أعلى الظهر',
  'Add at least one exercise.': 'أضف تمرينًا واحدًا على الأقل.',
  'Alternate upper and lower': 'يوم للجزء العلوي ويوم للسفلي',
  'Start by adding an exercise below.': 'أضف أول تمرين من أسفل الصفحة.',
  'Shins roughly vertical at the top': 'الركبتان فوق الكعبين تقريبًا في نهاية الحركة',
  'You can talk in full sentences · {details}': 'يمكنك التحدث بجمل كاملة · {details}',
  '{lifting} min in all, about {extra} of them for extras':
    '{lifting} د في المجموع، منها حوالي {extra} د إضافات',
  'Last time: {value1} ago': 'آخر مرة: قبل {value1}',
  'For this workout only': 'هذه المرة فقط',
  'Add a warm-up before training?': 'هل تريد إحماءً قبل التمرين؟',
  'Add a stretch after training?': 'هل تريد إطالة بعد التمرين؟',
  'Warm up before, stretch after?': 'إحماء قبل التمرين وإطالة بعده؟',
  '{n} small games between sets': 'ألعاب صغيرة بين المجموعات: {n}',
  'Add time, change equipment, or choose other muscles.':
    'زد الوقت، أو استخدم أجهزة أخرى، أو اختر عضلات أخرى.',
  'Start an empty workout': 'ابدأ تمرينًا حرًّا',
  'Ask Kivo to change something': 'اطلب تعديلًا من كيفو',
  'Give your routine a name.': 'اكتب اسمًا للروتين.',
  Hybrid: 'هجين',
  Lunge: 'لانج',
  'Leg muscles only': 'عضلات الساق وحدها',
  'Push, pull, legs': 'دفع، سحب، أرجل',
  ' · {cap}-min cap': ' • الحد الزمني {cap} د',
  'Goal: “{value1}” instead of “{value2}”': 'هدفك: «{value1}» بدلًا من «{value2}»',
  Lift: 'أثقال',
  'Split up': 'ألغِ الربط',
  'Changed by you': 'معدّلة',
  'Add exercises while you train': 'أضف التمارين أثناء التدريب',
  'Instructions checked': 'تمارين راجعنا شرحها',
  "You've reached the 12-exercise limit.": 'بلغت الحد الأقصى: ١٢ تمرينًا.',
  'Same effort as usual': 'الجهد المعتاد',
  hamstrings: 'الفخذ الخلفية',
  obliques: 'جوانب البطن',
  'Leg day': 'تمرين الأرجل',
  Legs: 'الأرجل',
  'Hybrid: strength + running': 'هجين: قوة وجري',
  'Hybrid: strength focus': 'هجين: تركيز على القوة',
  'Hybrid: running focus': 'هجين: تركيز على الجري',
  'WOD, level and benchmarks': 'الـWOD والمستوى والتمارين المرجعية',
  'Auto split': 'تقسيم تلقائي',
  'This comes from your preferences and your log.': 'هذا الاقتراح مبني على تفضيلاتك وتمارينك المسجّلة.',
  'effort {value1}/10': 'جهد {value1} من ١٠',
  'leg raises': 'رفع الساقين',
  twists: 'تدوير الجذع',
  'Every muscle in each workout': 'كل العضلات في كل تمرين',
  hip: 'الورك',
  'Separate sessions: {value1} a week': 'جلسات منفصلة: {value1} في الأسبوع',
  'Save as routine': 'احفظه في روتيناتك',
  'Share as text': 'شارك النص',
  'Large buttons and text': 'أزرار ونصوص أكبر',
  'Easier to see and tap': 'أسهل في القراءة والضغط',
  'Seconds between exercises': 'الثواني بين التمارين',
  'Workout moved to {value1}.': 'نقلنا التمرين إلى يوم {value1}.',
  traps: 'شبه المنحرفة',
  biceps: 'البايسبس',
  triceps: 'الترايسبس',
  'Easier today: stop each set one rep earlier than usual.':
    'اليوم أخف: توقف في كل مجموعة قبل المعتاد بتكرار واحد.',
  'Easier today, since “{nameEn}” hurt: stop each set one rep earlier than usual.':
    'اليوم أخف لأن «{nameAr}» آلمك: توقف في كل مجموعة قبل المعتاد بتكرار واحد.',
  'Warm-up sets, cardio at the end and more': 'مجموعات الإحماء، والكارديو في آخر التمرين، وغير ذلك',
  'Look at your recovery and think about a lighter week. In your program, you can make workouts shorter or take out sets.':
    'راجع استشفاء عضلاتك وفكّر في أسبوع تخفيف. ويمكنك تقصير التمرين أو تقليل المجموعات من برنامجك.',
  'Check the dates (e.g. {day}) and the times (e.g. {time}). You can choose up to 60 days, and iftar and suhoor need different times.':
    'راجع التواريخ (مثل {day}) والأوقات (مثل {time}). أقصى مدة ٦٠ يومًا، ويجب أن يختلف وقت الإفطار عن وقت السحور.',
  'Your first two cardio sessions are steady, so your body gets used to the effort. Intervals come next.':
    'أول جلستين من الكارديو هادئتان ليعتاد جسمك الجهد، ثم يأتي التدريب المتقطع.',
  'Lighter (10–15 reps)': 'أخف (١٠–١٥ تكرارًا)',
  'Estimated from a similar exercise': 'تقدير من تمرين مشابه',
  'On top of the duration': 'إضافةً إلى وقت التمرين',
  'Start the {value1}-min functional circuit now': 'ابدأ دائرة تمارين وظيفية الآن ({value1} د)',
  'Start {value1} minutes of mobility now': 'ابدأ جلسة مرونة الآن ({value1} د)',
  'Support exercises & core': 'تمارين مساعدة وتمارين للبطن',
  'Skill / technique': 'المهارة وطريقة الأداء',
  'For 5 days a week': 'لخمسة أيام في الأسبوع',
  'Default • the weight you log includes the bar': 'المعتاد • البار محسوب ضمن الوزن',
  'Edit day': 'عدّل هذا اليوم',
  'Add day': 'أضف هذا اليوم',
  curls: 'ثني المرفقين',
  'triceps extensions': 'مد المرفقين',
  'calf raises': 'رفع الكعبين',
  crunches: 'كرنش',
  "Back to today's plan": 'ارجع إلى خطة اليوم',
  'Home with a doorway bar': 'بيت فيه عقلة باب',
  'Change place or time': 'غيّر المكان أو الوقت',
  'Change time or place': 'غيّر الوقت أو المكان',
  'Change bar weight': 'غيّر وزن البار',
  'Change exercise': 'غيّر التمرين',
  'Style: {value1}. Change it': 'الأسلوب: {value1}، اضغط للتغيير',
  'Place: {value1}. Change it': 'المكان: {value1}، اضغط للتغيير',
  'Duration: {value1}. Change it': 'المدة: {value1}، اضغط للتغيير',
  'Change settings with Kivo': 'غيّر الإعدادات مع كيفو',
  'Import or export your log': 'استيراد سجلك أو تصديره',
  'steady (you can still talk)': 'هادئ (يمكنك التحدث أثناءه)',
  'Steady (you can still talk)': 'هادئ (يمكنك التحدث أثناءه)',
  'Choose the muscles': 'اختر العضلات',
  'Each workout: strength or a skill, then a short, fast part against the clock (the WOD).':
    'كل تمرين: قوة أو مهارة، ثم جزء سريع وقصير يُحسب وقته (الـWOD).',
  'Trained without your phone? Open Training → “Kivo builds a workout” and tap ✓ beside the sets you did. It will count for today.':
    'تمرّنت دون هاتفك؟ افتح «التمرين ← يجهّز لك كيفو تمرينًا»، واضغط ✓ بجانب المجموعات التي أديتها. سيُحسب ضمن تمارين اليوم.',
  'Save my schedule': 'احفظ الجدول',
  'Leg press': 'جهاز دفع الساقين',
  'AMRAP (as many rounds as you can)': 'أكبر عدد من الجولات (AMRAP)',
  'Push (push-ups, dips, overhead presses)': 'دفع (تمرين الضغط، المتوازي، الدفع فوق الرأس)',
  'Cardio, functional, stretching, rounds and Ramadan': 'كارديو وتمارين وظيفية وإطالة وجولات ورمضان',
  "Still too hard: {value1}. We'll wait two weeks before you try it again. Keep hitting the target of this level.":
    'ما زال «{value1}» صعبًا عليك، لذلك ننتظر أسبوعين قبل المحاولة التالية. حافظ على هدفك الحالي.',
  'A routine is your own list of exercises, saved in your order.':
    'الروتين قائمة تمارين محفوظة بالترتيب الذي تختاره.',
  "This new routine isn't saved yet, so it will be lost.": 'لم يُحفظ هذا الروتين بعد، وستفقده إن خرجت.',
  '5 minutes of stretching for the muscles you trained. Hold each stretch without moving.':
    '٥ دقائق من الإطالة الثابتة للعضلات التي مرّنتها.',
  End: 'أوقفه',
  "Today is for cardio: it's good for your heart and lungs, and your muscles rest before the next workout.":
    'اليوم يوم الكارديو: لقلبك ونَفَسك، ولترتاح عضلاتك قبل التمرين القادم.',
  'Home, no pull-up bar': 'في البيت دون عقلة',
  '150 min a week is the WHO recommendation': 'توصي منظمة الصحة العالمية بـ١٥٠ دقيقة في الأسبوع',
  'Circuit · 2–6 exercises': 'دائرة • ٢–٦ تمارين',
  'Light technique work: sets with good form, and you stop well before your limit.':
    'تدريب خفيف على الأداء: تكرارات سليمة، بعيدًا عن أقصى قدرتك.',
  'Days: {value1} a week': 'أيام تمرينك: {value1} في الأسبوع',
  'Muscle growth': 'تضخيم العضلات',
  'For time (as fast as you can)': 'بأسرع ما تستطيع',
  'Least time, key lifts': 'أهم الحركات في أقل وقت',
  'Cardio at the end': 'كارديو في آخر التمرين',
  'Group exercises into rounds': 'اجمع تمارين في جولات',
  "This is your first time at this level of slow lowering, so you do fewer sets. Expect 2–3 days of soreness. That's normal, and you'll feel much less of it next time.":
    'هذه أول مرة لك في هذا المستوى من النزول البطيء، لذلك قلّلنا المجموعات. قد تؤلمك عضلاتك يومين أو ثلاثة. هذا طبيعي وسيقل كثيرًا في المرة القادمة.',
  'Continue without an account': 'تابع دون حساب',
  'Train in another place too? Add it later in Workout → Place.':
    'هل تتمرن في مكان آخر أيضًا؟ أضفه لاحقًا من «التمرين ← المكان».',
  'When do I stop a set?': 'متى أوقف المجموعة؟',
  'Before the muscle gives out: when you feel that you have only a few good reps left. Hard to tell? Stop as soon as you slow down without meaning to.':
    'قبل أن تنهك العضلة: حين تشعر بأنه لم يبقَ لك سوى تكرارات قليلة بأداء سليم. هل يصعب تقديرها؟ توقف حين تتباطأ الحركة رغمًا عنك.',
  'You train to lose weight and move more. Want your food to help? Choose “Lose fat”.':
    'هدف تمرينك: أن ينقص وزنك وتتحرك أكثر. هل تريد أن يساعدك طعامك؟ اختر «إنقاص الدهون».',
  'Full-body workout': 'تمرين للجسم كله',
  'An account keeps your history safe if you lose your phone.':
    'إن أنشأت حسابًا، بقي سجلك محفوظًا حتى لو فقدت هاتفك.',
  "You're in the {value1}: {value2} left.": 'أنت في {value1}. المتبقي: {value2}.',
  'You train {days} a week. The other days are light.': 'أيام تمرينك: {days}. وبقية الأيام خفيفة.',
  'Play video ({size} MB)': 'شغّل الفيديو ({size} ميغابايت)',
  'EMOM (every minute)': 'كل دقيقة (EMOM)',
  '{value1} reps': 'التكرارات: {value1}',
  'outer hips': 'جانب الحوض',
  'EMOM {value1} min': 'تمرين EMOM ({value1} د)',
  'Based on your days and recovery': 'حسب أيام تمرينك واستشفائك',
  '{value1}-min circuit': 'دائرة تمارين {value1} د',
  'Skills and ladders': 'المهارات وسلالم التدرّج',
  'You added this exercise yourself.': 'أضفت هذا التمرين بنفسك.',
  'The coming days, from today': 'الأيام القادمة، بدءًا من اليوم',
  'AMRAP {value1} min': 'تمرين AMRAP ({value1} د)',
  'Week streak': 'أسابيع الالتزام',
  'A new workout for your rested muscles': 'تمرين جديد للعضلات المرتاحة',
  'sign out': 'تسجيل الخروج',
  Urdu: 'اردو',
  "Its time is up, but it's still on": 'انتهت مدته، وما زال مفعّلًا',
  'Faster run': 'جري أسرع',
  Challenge: 'تحدٍّ',
  ', except “First step”': '، ما عدا «أول خطوة»',
  '{n} of 4 entered': 'أدخلت {n} من ٤',
  'Est. max': 'أقصى وزن متوقع',
  'Full-body basics': 'تمارين أساسية للجسم كله',
  'Front of the body': 'عضلات الجسم الأمامية',
  "This workout is optional: if you leave it out, you won't miss anything.":
    'هذا التمرين اختياري: إن تركته فلن يفوتك شيء.',
};
