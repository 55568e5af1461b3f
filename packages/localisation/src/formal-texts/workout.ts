/** Of the workout. */
export const WORKOUT_TEXTS: Readonly<Record<string, string>> = {
  'Your last workout was still open, so we closed it. Saved: {value1}.':
    'بقي تمرينك السابق مفتوحًا، فأغلقناه. المحفوظ منه: {value1}.',
  'Undo last set': 'تراجع عن آخر مجموعة',
  'Swap exercise': 'استبدل التمرين',
  'Apply to this workout': 'طبّق على هذا التمرين',
  Pair: 'مزدوجة',
  'up to your last possible rep': 'حتى آخر تكرار تستطيعه',
  'Add exercise': 'أضف تمرينًا',
  'Gym is crowded': 'النادي مزدحم',
  "A full-size Olympic bar usually weighs 20 kg or 45 lb (a women's bar 15 kg or 35 lb).":
    'يزن البار الأولمبي الكامل ٢٠ كجم عادةً (وبار النساء ١٥).',
  'Log the bar plus all plates on both sides.': 'سجّل وزن البار مع كل الأقراص على الجانبين.',
  'Log only the weight you add, not your bodyweight.': 'سجّل الوزن الإضافي فقط، دون وزن جسمك.',
  'Log the weight you set on the machine to help you. Less help makes the exercise harder.':
    'سجّل وزن المساعدة. كلما قلّ صار التمرين أصعب.',
  'Bodyweight exercise, with no added weight.': 'التمرين بوزن جسمك، دون وزن إضافي.',
  'How hard a band pulls depends on how far you stretch it, so pick its colour instead of a weight.':
    'تختلف قوة حبل المقاومة بحسب مقدار شدّه، فاختر لونه بدلًا من الوزن.',
  'This exercise takes too long or is already in the workout. Choose another.':
    'هذا البديل أطول من الوقت المتاح أو موجود في التمرين أصلًا. اختر غيره.',
  'This exercise stays out of your plan for good.': 'سنستبعد هذا التمرين من خطتك نهائيًا.',
  'This exercise stays out of your plan for {weeks}.': 'سنستبعد هذا التمرين من خطتك لمدة {weeks}.',
  'So does what is as hard for you or harder: {names}.': 'ومعه ما يماثله صعوبةً عليك أو يفوقه: {names}.',
  'Log the weight of one dumbbell, not of both together.': 'سجّل وزن دمبل واحد، لا مجموع الدمبلين.',
  'Log the number you chose on the machine. The same number can feel different on another machine.':
    'سجّل الرقم الذي اخترته على أوزان الجهاز. قد تختلف صعوبة الرقم نفسه من جهاز إلى آخر.',
  'Log the plates added to one side of the machine.': 'سجّل وزن الأقراص المضافة إلى جانب واحد من الجهاز.',
  "We don't know how this weight is counted. If you're unsure, leave it blank.":
    'لا نعرف كيف يُحسب الوزن هنا. عند الشك، اترك الخانة فارغة.',
  'EZ bars vary: short ones are about 5–7 kg (11–15 lb), Olympic ones about 10 kg (22 lb). Look for the number on yours, or weigh it.':
    'يختلف وزن البار المتعرّج (EZ): القصير ٥–٧ كجم تقريبًا والأولمبي نحو ١٠. ابحث عن الرقم المكتوب عليه أو زِنه.',
  'Swiss bars differ a lot in weight; use the number printed on yours.':
    'يختلف وزن البار السويسري كثيرًا؛ استخدم الرقم المطبوع عليه.',
  'The weight of a Smith bar differs from machine to machine (some machines carry part of it). Use the number on the machine.':
    'يختلف وزن بار السميث من جهاز إلى آخر (وبعض الأجهزة يحمل جزءًا من وزنه). استخدم الرقم المكتوب على الجهاز.',
  'Skipped (optional extra)': 'تخطّيتها (إضافة اختيارية)',
  "I don't have {value1}": 'ليس لديّ {value1}',
  "OK. If you have heavier or lighter weights, enter one of them in your set, and we'll use it from then on.":
    'حسنًا. إن كانت لديك أوزان أثقل أو أخف، فأدخل أحدها في المجموعة، وسنستخدمه من الآن فصاعدًا.',
  'Why {value1}?': 'لماذا {value1}؟',
  'This weight is a suggestion, not an order.': 'هذا الوزن اقتراح وليس أمرًا.',
  'Estimated from the weight you entered for {value1}': 'تقدير من الوزن الذي أدخلته لتمرين {value1}',
  "Logging a workout you did earlier? It will be saved with today's date.":
    'هل تسجّل تمرينًا أنهيته من قبل؟ سيُسجَّل بتاريخ اليوم.',
  'From a set you did: {load} {unit} × {reps}.': 'من مجموعة أديتها: {load} {unit} × {reps}.',
  'At setup you entered {load} {unit} × {reps}. We start a little lighter to be safe.':
    'ذكرت في البداية أنك ترفع {load} {unit} × {reps}. بدأنا بوزن أخف قليلًا للأمان.',
  'Best: {best}': 'الأفضل: {best}',
  "You're doing more reps this time, so the weight is lower.": 'التكرارات هذه المرة أكثر، لذلك الوزن أخف.',
  'From your latest sets of this exercise.': 'من آخر مجموعاتك في هذا التمرين.',
  "A little lighter because you haven't done this exercise for a while.":
    'خففنا الوزن قليلًا لأنك لم تؤدِّ هذا التمرين منذ مدة.',
  'Aim to stop {reserve} before your limit.': 'الهدف أن تتوقف وأنت ما زلت قادرًا على {reserve}.',
  'Rounded to the nearest {step} {unit}.': 'وقرّبناه إلى أقرب {step} {unit}.',
  'Estimated: the most you could lift once is about {load} {unit}. We use a fixed percentage of that, minus a little to be safe.':
    'هذا تقدير: أقصى وزن ترفعه مرة واحدة نحو {load} {unit}. نأخذ منه نسبة ثابتة، ثم نخفض الناتج قليلًا للأمان.',
  'Estimated from {name}: the most you could lift once is about {load} {unit}. We use a fixed percentage of that, minus a little to be safe.':
    'قدّرنا الوزن من {name}: أقصى ما ترفعه فيه مرة واحدة هو حوالي {load} {unit}. نأخذ منه نسبة ثابتة، ونخفض الناتج قليلًا للأمان.',
  'Estimated from a related lift: you did {load} {unit} × {reps}. We start easy to be safe.':
    'هذا تقدير من مجموعة {load} {unit} × {reps} في تمرين مشابه. ونبدأ بوزن خفيف للأمان.',
  'Estimated from {name}: you did {load} {unit} × {reps}. We start easy to be safe.':
    'قدّرنا هذا الوزن من مجموعتك في {name}: {load} {unit} × {reps}. ونبدأ بوزن خفيف للأمان.',
  'Estimated from the weight you entered: the most you could lift once is about {load} {unit}. We use a fixed percentage of that, minus a little to be safe.':
    'هذا تقدير من الوزن الذي أدخلته: أقصى وزن ترفعه مرة واحدة نحو {load} {unit}. نأخذ منه نسبة ثابتة، ونخفضها قليلًا للأمان.',
  'Estimated from the weight you entered for {name}: the most you could lift once is about {load} {unit}. We use a fixed percentage of that, minus a little to be safe.':
    'هذا تقدير مبني على الوزن الذي أدخلته لتمرين {name}: أقصى وزن ترفعه مرة واحدة نحو {load} {unit}. نأخذ منه نسبة ثابتة، ونخفضها قليلًا للأمان.',
  'From the weight you entered for this exercise during setup.':
    'من الوزن الذي أدخلته لهذا التمرين في البداية.',
  "You haven't logged this exercise yet, so we start light, going by your level. Your first set shows us the right weight.":
    'لا سجل لهذا التمرين بعد، لذلك بدأنا بوزن خفيف بحسب مستواك، ونضبطه بعد أول مجموعة.',
  "You haven't logged this exercise yet, so we start light ({load} {unit}), going by your level and bodyweight. Your first set shows us the right weight.":
    'لا سجل لهذا التمرين بعد، لذلك بدأنا بوزن خفيف ({load} {unit}) بحسب مستواك ووزن جسمك. وسنضبطه بعد أول مجموعة.',
  'Weight = bar + all plates': 'الوزن = البار مع كل الأقراص',
  'Weight = the number on the machine': 'الوزن = الرقم المكتوب على الجهاز',
  'with the bar': 'البار مع الأقراص',
  '{unit} with the bar': '{unit} (البار مع الأقراص)',
  'Weight = added on top of bodyweight': 'الوزن = ما تضيفه إلى وزن جسمك',
  'Weight = plates on one side': 'الوزن = أقراص جانب واحد',
  'per side': 'في كل جانب',
  'Added weight only': 'الوزن المضاف فقط',
  'From the weight you entered': 'من الوزن الذي أدخلته',
  'Weight = help from the machine (more help, easier exercise)':
    'الوزن = المساعدة (كلما زادت صار التمرين أسهل)',
  'Band, not kilograms': 'بحبل المقاومة، لا بالكيلوغرام',
  'The last set was too heavy, so the weight comes down.': 'كانت المجموعة السابقة ثقيلة، فخففنا الوزن.',
  'Set saved on your phone.': 'حُفظت المجموعة على هاتفك.',
  'Unfinished sets': 'مجموعات غير مكتملة',
  "If you end now, these sets won't count, and today's workout is over.":
    'إن أنهيت التمرين الآن فلن تُحتسب هذه المجموعات، وسيُعد تمرين اليوم منتهيًا.',
  "A change hasn't been saved": 'تعديل غير محفوظ',
  'You changed the numbers of a logged set. Go back and tap ✓ next to it, or keep the old numbers.':
    'غيّرت أرقام مجموعة مسجّلة. ارجع واضغط ✓ بجانبها، أو احتفظ بالأرقام السابقة.',
  'Keep the old numbers': 'احتفظ بالأرقام السابقة',
  'Finish workout': 'أنهِ التمرين',
  'End workout': 'أنهِ التمرين',
  'No sets logged': 'لا مجموعات مسجّلة',
  "Did you do any sets? Go back and tap ✓ next to them. If you end now, the workout won't count.":
    'هل أديت مجموعات؟ ارجع واضغط ✓ بجانبها. إن أنهيت التمرين الآن فلن يُحتسب.',
  'No active workout': 'لا يوجد تمرين جارٍ',
  "Start today's workout from Home or see your next one.":
    'ابدأ تمرين اليوم من الرئيسية أو اطّلع على تمرينك القادم.',
  'View your next workout': 'اعرض تمرينك القادم',
  "Couldn't end the workout. Try again.": 'لم نتمكن من إنهاء التمرين. حاول مجددًا.',
  'Did you like the workout?': 'هل أعجبك التمرين؟',
  'So-so': 'نوعًا ما',
  'Did anything bother you?': 'هل أزعجك شيء؟',
  'Copy last time': 'انسخ أرقام المرة السابقة',
  'No numbers from last time': 'لا أرقام من المرة السابقة',
  'How many more could you have done?': 'كم تكرارًا إضافيًا كنت تستطيع أداءه؟',
  'After the set: how many more reps could you have done? (optional)':
    'بعد المجموعة: كم تكرارًا إضافيًا كنت تستطيع أداءه؟ (اختياري)',
  'or tap ✓ again to log it as is': 'أو اضغط ✓ مجددًا لتسجيلها كما هي',
  "Check this set's numbers.": 'راجع أرقام هذه المجموعة.',
  "Couldn't save the set. Try again; your numbers are still here.":
    'لم تُحفظ المجموعة. حاول مجددًا؛ ما زالت أرقامك هنا.',
  'Reps in reserve': 'التكرارات الاحتياطية',
  '6+ reps': '٦ تكرارات أو أكثر',
  'Done earlier in this workout': 'حركات أخرى أدّيتها في هذا التمرين',
  'Ten seconds': 'عشر ثوانٍ',
  'Opens the number pad': 'يفتح لوحة الأرقام',
  'Busy or broken today': 'الجهاز مشغول أو معطل اليوم',
  'Not here': 'غير موجود هنا',
  'It hurts': 'يؤلمني',
  "Don't like it": 'لا يعجبني',
  'Trained without your phone? Log the workout now. It will count for today.':
    'هل تمرنت دون هاتفك؟ سجّل التمرين الآن، وسيُحتسب ضمن تمارين اليوم.',
  'Enjoyed it': 'أعجبني',
  'Just right': 'مناسب تمامًا',
  Uncomfortable: 'غير مريح',
  "We didn't understand that. Try “10 reps at 30” or “same as last time”.":
    'لم نفهم ما قلته. جرّب «١٠ تكرارات بوزن ٣٠» أو «مثل المرة السابقة».',
  'Say how many reps.': 'قل كم تكرارًا أديت.',
  'If this set is right, say it again to log it.': 'إن كانت أرقام هذه المجموعة صحيحة فقلها مجددًا لتسجيلها.',
  'That exercise is already in this workout.': 'هذه الحركة موجودة بالفعل في هذا التمرين.',
  "That's much more than you've ever lifted. Is there a digit too many, or a decimal point missing?":
    'هذا الوزن أعلى بكثير مما رفعته حتى الآن. هل فيه رقم زائد أو فاصلة ناقصة؟',
  "That's far more reps than usual. Did you type one digit too many?":
    'عدد التكرارات أكبر بكثير من المعتاد. هل كتبت رقمًا زائدًا؟',
  'Is that in pounds? Weights here are in kilos.': 'هل هذا الرقم بالرطل؟ نسجّل هنا بالكيلوغرام.',
  'Is that in kilos? Weights here are in pounds.': 'هل هذا الرقم بالكيلوغرام؟ نسجّل هنا بالرطل.',
  'Is that one dumbbell, or both together? Here you log the weight of one.':
    'هل هذا وزن دمبل واحد أم الدمبلين معًا؟ هنا تسجّل وزن دمبل واحد.',
  'Start with a light weight': 'ابدأ بوزن خفيف',
  'How was it?': 'كيف كان؟',
  'All sets saved • Show': 'حُفظت كل المجموعات • اعرض',
  'How to log': 'طريقة التسجيل',
  'Warm-up done': 'أديت الإحماء',
  'LAST TIME': 'المرة السابقة',
  REPS: 'التكرارات',
  RIR: 'التكرارات الاحتياطية RIR',
  'Machine missing or busy': 'الجهاز غير موجود أو مشغول',
  'Add a set': 'أضف مجموعة',
  'Drop set': 'مجموعة متناقصة',
  'Phone keyboard': 'لوحة مفاتيح الهاتف',
  'It hurts • leave it out': 'يؤلمني • استبعده',
  'Remove from this workout (you can undo)': 'أزله من هذا التمرين (يمكنك التراجع)',
  'Log a working set before a drop set.': 'سجّل مجموعة أساسية قبل المجموعة المتناقصة.',
  "Stop this movement. It stays out of your plans until you allow it again under “Program & schedule”. For a few weeks we also leave out similar ones that strain you as much. If the pain doesn't go away, see a doctor or physiotherapist.":
    'أوقف هذه الحركة. ستبقى خارج خططك إلى أن تعيدها من «البرنامج والأيام». وسنستبعد أيضًا لبضعة أسابيع الحركات المشابهة التي تجهدك بقدرها. إن استمر الألم فراجع طبيبًا أو اختصاصي علاج طبيعي.',
  'These have hurt you lately: {names}. We leave them out of your plan for at least a week, along with similar exercises that strain you as much or more.':
    'تمارين آلمتك مؤخرًا: {names}. ستبقى خارج خطتك أسبوعًا على الأقل، ومعها كل تمرين مشابه يجهدك بقدرها أو أكثر.',
  'No, leave it out for good': 'لا، أزله نهائيًا',
  "You've finished this exercise for today. If it hurt, we'll keep it out of your next workouts.":
    'أنهيت هذا التمرين اليوم. إن كان يؤلمك، فلن نضعه في خططك القادمة.',
  'Did this exercise hurt?': 'هل آلمك هذا التمرين؟',
  'Yes, leave it out': 'نعم، استبعده من خططي',
  'No, just uncomfortable': 'لا، مجرد انزعاج',
  'We only offer exercises that are gentler on your body. If it still hurts, stop.':
    'لا نعرض إلا ما هو أخف على جسمك. إن استمر الألم فتوقف.',
  'No easier exercise fits. Use less weight, or do fewer reps.':
    'لا يوجد هنا تمرين أسهل. خفّف الوزن أو قلّل التكرارات.',
  'No easier exercise fits. Reduce the reps or the time.': 'لم نجد حركة أسهل. قلّل التكرارات أو المدة.',
  'No harder exercise fits. Add weight, or do more reps.': 'لم نجد حركة أصعب. زد الوزن أو التكرارات.',
  'No harder exercise fits. Add reps or time.': 'لا يوجد هنا تمرين أصعب. زد التكرارات أو المدة.',
  'No other exercise is gentler on the part that hurts. Leave this one out.':
    'لا يوجد هنا بديل أخف على موضع الألم. اترك هذا التمرين.',
  "You've only logged your warm-up": 'لم تسجّل إلا الإحماء',
  "You've left this exercise out of your plans. Swap it, or just remove it.":
    'استبعدت هذا التمرين من خططك. اختر بديلًا له، أو أزله فقط.',
  'Just remove it': 'أزله دون بديل',
  "Which equipment isn't here?": 'ما الأجهزة غير الموجودة هنا؟',
  "We'll remove the equipment you chose from this place, and plan your workouts here without it.":
    'سنزيل ما اخترته من قائمة أجهزة هذا المكان، ولن تستخدمه خطتك هنا.',
  'If you choose nothing, we swap the exercise in this workout only.':
    'إن لم تختر شيئًا، فسنبدّل الحركة في تمرين اليوم فقط.',
  'The swap is for this workout only.': 'التبديل لتمرين اليوم فقط.',
  "Didn't do any reps? To skip the set, tap its number.": 'لم تؤدِّ أي تكرار؟ اضغط على رقم المجموعة لتخطّيها.',
  'Or pick one yourself:': 'أو اختر بنفسك:',
  'Too long for the time left': 'أطول من الوقت المتبقي',
  'Change the equipment list': 'عدّل قائمة الأجهزة',

  "We don't know this bar's weight. Enter it so that suggestions and the calculator are right.":
    'لا نعرف وزن هذا البار. اكتبه لتكون الاقتراحات والحاسبة صحيحة.',
  " That's the usual weight; check that your bar weighs the same.":
    ' هذا هو الوزن المعتاد؛ تأكد من أن البار لديك بالوزن نفسه.',
  'You do this exercise one side at a time, so you log each side separately.':
    'تؤدي هذا التمرين لكل جانب على حدة، وتسجّل كل جانب وحده.',
  'Plates per side': 'الأقراص لكل جانب',
  'The note stays on this phone, and you see it every time you do this exercise.':
    'تبقى الملاحظة على هذا الهاتف، وتراها كلما أديت هذا التمرين.',
  'No exercises match your search and filters.': 'لا تمارين تطابق هذا البحث وخيارات التصفية.',
  'How much time do you have left?': 'كم بقي لديك من الوقت؟',
  'We start by cutting what matters least. Two or three sets of a few exercises are better than one set of every exercise.':
    'نزيل الأقل أهمية أولًا. مجموعتان أو ثلاث من بضعة تمارين أفضل من مجموعة واحدة من كل تمرين.',
  'Your workout may still take a little longer than that.': 'ومع ذلك، قد يتجاوز التمرين الوقت المحدد قليلًا.',
  'e.g. slept 4 h, had a busy day, left knee a bit sore':
    'مثلًا: نوم ٤ ساعات، يوم مزدحم، ركبتي اليسرى تؤلمني قليلًا',
  'Saved with this workout in your history and in exports.': 'تُحفظ مع هذا التمرين في سجلك وفي ملفات التصدير.',
  'Part of a drop set': 'جزء من مجموعة متناقصة',
  'Skip this set': 'تخطَّ هذه المجموعة',
  'All sets are logged or skipped.': 'لم تبقَ مجموعات: سجّلتها أو تخطيتها كلها.',
  'Say: “10 reps at 30”': 'قل: «١٠ تكرارات بوزن ٣٠»',
  'We paired up exercises for different muscles as supersets. The others stay as they are.':
    'جُمعت تمارين لعضلات مختلفة في مجموعات مزدوجة. بقية التمارين كما هي.',
  'Set skipped': 'تخطّيت المجموعة',
  'Enter weight and reps, then tap ✓.': 'أدخل الوزن والتكرارات ثم اضغط ✓.',
  'Enter weight and reps, then tap ✓. Not sure how to do the exercise? Tap its name.':
    'أدخل الوزن والتكرارات ثم اضغط ✓. ولتعرف كيف تؤدي الحركة اضغط على اسمها.',
  'Add your first exercise': 'أضف تمرينك الأول',
  'We suggest the weight and reps for every exercise you add.': 'سنقترح الوزن والتكرارات لكل تمرين تضيفه.',
  'Add a workout note': 'أضف ملاحظة للتمرين',
  'RPE = effort out of 10 (10 = no reps left, 8 = two left). Stop any movement that hurts, and never go beyond what you can control.':
    'مقياس RPE = الجهد من ١٠ (١٠ = لم يبقَ أي تكرار، ٨ = بقي تكراران). أوقف أي حركة تؤلمك، ولا تتجاوز أبدًا ما يمكنك التحكم فيه.',
  'First rest:': 'أول راحة:',
  "Rest starts on its own after each set. We'll tell you when it's over.":
    'تبدأ الراحة تلقائيًا بعد كل مجموعة، وسننبّهك عند انتهائها.',
  "Use your phone's keyboard instead": 'استخدم لوحة مفاتيح الهاتف بدل هذه اللوحة',
  Previous: 'السابق',
  "There's nothing from last time to copy": 'لا توجد أرقام من المرة السابقة لنسخها',
  'Next field': 'الحقل التالي',
  'Check your cardio numbers.': 'راجع أرقام الكارديو.',
  'Yes, I kept the tempo': 'نعم، بالسرعة المطلوبة',
  Heavy: 'ثقيل',
  'Extra heavy': 'ثقيل جدًا',
  'Check the numbers. You only have to fill in the time.': 'راجع الأرقام: الوقت مطلوب، والباقي اختياري.',
  'Delete digit': 'احذف رقمًا',
  "“Hard” doesn't mean as fast as you can.": '«بسرعة» لا تعني أقصى سرعتك.',
  'up to {reps} in the first set, to find the weight': 'المجموعة الأولى حتى {reps}، لضبط الوزن',
  'your first set decides the others: {reps} or more, and type how many':
    'المجموعة الأولى تضبط ما بعدها: {reps} أو أكثر، واكتب كم أدّيت',
  "If a machine is busy, you'll find an alternative next to the exercise.":
    'إن كان أحد الأجهزة مشغولًا، فستجد بديله بجانب التمرين.',
  'Previous best: {best}': 'أفضل رقم سابق: {best}',
  'You did all your reps, so the weight goes up.': 'أكملت التكرارات، فزدنا الوزن.',
  'Do as many reps as you just did. If the weight was too heavy, go lighter.':
    'المجموعة القادمة بعدد التكرارات نفسه. إن كان الوزن ثقيلًا، فخفّفه.',
  'Do as many as you just did. If that was too hard, swap the exercise.':
    'أدِّ العدد نفسه في المجموعة التالية. إن كان التمرين صعبًا، فاستبدله.',
  "You're doing fewer reps this time, so the weight is higher.": 'التكرارات هذه المرة أقل، لذلك الوزن أكبر.',
  'The last set felt easy, so the weight goes up.': 'كانت المجموعة السابقة سهلة، فزدنا الوزن.',
  'The next set asks for as many reps as you just did.': 'المجموعة التالية بعدد التكرارات التي أديتها للتو.',
  'The last set felt easy, so the next one has more reps.': 'كانت المجموعة السابقة سهلة، فزدنا التكرارات.',
  'That set shows that you can lift more.': 'تدل هذه المجموعة على أنك تستطيع رفع وزن أكبر.',
  'The next set has fewer reps, so that you stop while you could still do a few more.':
    'تكرارات المجموعة القادمة أقل، لتنهيها وأنت قادر على المزيد.',
  'Left out by mistake? Put it back': 'استبعدته بالخطأ؟ أعده',
  'Continue this workout': 'تابع هذا التمرين',
  'What you did is saved.': 'حُفظ ما أنجزته.',
  'Every set counts. See you next time.': 'كل مجموعة تُحدث فرقًا. أراك في المرة القادمة.',
  'The bar ({value1} {value2}) is included in the number you log.':
    'وزن البار ({value1} {value2}) محسوب في الرقم الذي تسجّله.',
  'Still to do: {value1}, {value2}. What you logged stays.':
    'بقي أمامك: {value1}، {value2}. وكل ما سجّلته يبقى كما هو.',
  'It keeps hurting here: ': 'يؤلمني منذ فترة: ',
  "Not sure how? Tap the exercise's name. Done? Tap ✓.": 'كيف تؤدي الحركة؟ اضغط على اسمها. انتهيت؟ اضغط ✓.',
  'Countdown: {time}': 'العد التنازلي: {time}',
  "Not sure how? Tap the exercise's name. Done? Enter how many you did, then tap ✓.":
    'كيف تؤدي الحركة؟ اضغط على اسمها. انتهيت؟ اكتب كم أديت واضغط ✓.',
  'Skipped before you started it': 'تخطّيتها قبل أن تبدأها',
  'Too easy': 'سهل جدًا',
  'Bored with it': 'مللت منه',
  'Loved it': 'أحببته',
  '{unit} per side': '{unit} في كل جانب',
  'Your rest has run longer than planned': 'راحتك أطول مما في الخطة',
  'Enter the weight of the plates on one side only.': 'اكتب وزن الأقراص على جانب واحد فقط.',
  'Set deleted': 'حُذفت المجموعة',
  'Removed {value1}': 'أزلنا {value1}',
  'Play during rest • your game is saved': 'العب أثناء الراحة • لعبتك محفوظة',
  'Play a game while you rest': 'العب أثناء الراحة',
  Finish: 'إنهاء',
  'Hide effort details': 'أخفِ تفاصيل الجهد',
  'Each side': 'لكل جانب',
  'Rushed it': 'لا، أسرع من المطلوب',
  'Start with {value1} easy, then {value2}: {value3} hard, {value4} easy (go easy while the rest timer runs).':
    'ابدأ بهدوء لمدة {value1}، ثم {value2}: {value3} بسرعة و{value4} بهدوء (الجزء الهادئ في وقت الراحة).',
  'Too hard • easier option': 'صعب عليّ • بديل أسهل',
  'Setup note (seat, grip…)': 'ملاحظة الجهاز (المقعد، القبضة…)',
  'Delete set': 'احذف المجموعة',
  'Weight on one side': 'وزن جانب واحد',
  'Put on each side:': 'ضع على كل جانب:',
  'Each side:': 'على كل جانب:',
  Last: 'السابق',
  'Copy {value1} from last time': 'انسخ {value1} من المرة السابقة',
  'Next: reps': 'التالي: التكرارات',
  '30 seconds more': 'أضف ٣٠ ثانية',
  'Start with {value1} of walking, then {value2}: {value3} easy running, {value4} walking (walk while the rest timer runs). Run at a pace where you can still talk.':
    'امشِ أولًا {value1}، ثم {value2}: {value3} من الجري الخفيف، و{value4} من المشي في وقت الراحة. ليكن الجري بوتيرة تسمح لك بالكلام.',
  '{value1}. If it feels too easy, walk a little faster.': '{value1}. إن كان سهلًا جدًا، فامشِ أسرع قليلًا.',
  'Pace today: about {value1}.': 'الوتيرة اليوم: نحو {value1}.',
  'Swap it for me': 'استبدله لي',
  "What was the weight? Enter it so that we can plan your next weights, or tap ✓ again if you didn't use any.":
    'كم كان الوزن؟ اكتبه لنضبط أوزانك القادمة، أو اضغط ✓ مجددًا إن لم يكن هناك وزن.',
  '{value1} s pause at the bottom': 'توقف {value1} ث في أسفل الحركة',
  '{value1} s pause at the top': 'توقف {value1} ث في أعلى الحركة',
  'Arrange & adjust': 'الترتيب والضبط',
  'Is it just too heavy? Lower the weight in the set instead.':
    'هل المشكلة في الوزن وحده؟ خفّفه في المجموعة دون تبديل التمرين.',
  'If the equipment is taken': 'إن كان الجهاز مشغولًا',
  'Remind me when a game makes my rest longer': 'تذكير إن طالت الراحة بسبب اللعب',
  'A short note when a game makes your rest longer': 'تنبيه قصير إن طالت الراحة بسبب الألعاب',
  'Duration: {from} → {to} min': 'مدة التمرين: {to} دقيقة بدلًا من {from}',
  'Pair exercises into {value1} superset{value2} • saves ~{value3} min':
    'أنشئ مجموعات مزدوجة: {value1} • توفّر نحو {value3} د',
  'Superset · 2 exercises': 'مجموعة مزدوجة • تمرينان',
  'Weight = bar plus all plates': 'الوزن = البار وكل الأقراص',
  'WOD clock and score': 'مؤقّت الـWOD وتسجيل النتيجة',
  lifted: 'رفعت',
  'One set with as many reps as you can do': 'مجموعة حتى الفشل',
  'As many reps as you can do in one set (0 in reserve)': 'مجموعة حتى الفشل (RIR صفر)',
  'Did you keep the tempo?': 'هل التزمت بالسرعة المطلوبة؟',
  'drop set': 'مجموعة متناقصة',
  'a drop set': 'المجموعة المتناقصة',
  'Decrease by {value1}': 'أنقص {value1}',
  RPE: 'الجهد RPE',
  "Stop when your next rep wouldn't be a good one.": 'توقّف حين تشعر أن التكرار التالي لن يكون سليمًا.',
  '5 lb': '٥ أرطال',
  "We got too few pictures from your video, or they're too big. Film your set again.":
    'لا يمكننا مراجعة هذه اللقطات: حجمها كبير أو عددها قليل. أعد التصوير.',
  'A different rest time, in seconds': 'مدة أخرى بالثواني',
  'Torso angle': 'زاوية الجذع',
  'Skip this rest': 'تخطَّ الراحة',
  'Shorten workout': 'قصّر التمرين',
  'Minimise workout page': 'صغّر صفحة التمرين',
  'Enter the bar weight': 'اكتب وزن البار',
  'Bar close to shins, shoulders over the bar at the start':
    'البار قريب من الساقين، والكتفان فوق البار في البداية',
  'up fast': 'اصعد بسرعة',
  '15 seconds less': 'أنقص ١٥ ثانية',
  'Start again': 'من البداية',
  "Not sure how? Tap the exercise's name. When you're done, tap ✓. Did you do more, or less? Change the number first.":
    'كيف تؤدي الحركة؟ اضغط على اسمها. عندما تنتهي، غيّر الرقم إن أديت أكثر أو أقل، ثم اضغط ✓.',
  'As many as you just did. If that was too heavy, use less weight.':
    'بعدد التكرارات نفسه. إن كان الوزن ثقيلًا، فخفّفه.',
  "You haven't logged this exercise yet, so we start light ({value1} {value2}), going by your level and bodyweight. Your first set shows us the right weight.":
    'لا سجل لهذا التمرين بعد، لذلك بدأنا بوزن خفيف ({value1} {value2}) بحسب مستواك ووزن جسمك. وأول مجموعة تضبطه.',
  'Superset / circuit': 'مجموعة مزدوجة أو تمرين دائري',
  'Warm-ups?': 'والإحماء؟',
  'Workout shortened': 'اختصرنا التمرين',
  'Log by voice': 'سجّل بصوتك',
  'Log the set by voice': 'سجّل المجموعة بصوتك',
  "Time's up. Tap ✓.": 'انتهى الوقت. اضغط ✓.',
  '{value1} s down': 'انزل على مدى {value1} ث',
  'Film from the side: this way your depth, your back and the path of the bar show clearly.':
    'صوّر من الجانب: هكذا يظهر عمق النزول وزاوية الظهر ومسار البار بوضوح.',
  'Level today: {value1}.': 'مستوى اليوم: {value1}.',
  "This place's equipment will no longer include what you chose, and your plans here will do without it.":
    'سنزيل ما اخترته من قائمة أجهزة هذا المكان، ولن تستخدمه خطتك هنا.',
  'Incline %': 'ميل ٪',
  'Workout number pad': 'لوحة الأرقام أثناء التمرين',
  'Why swap?': 'لماذا تريد التبديل؟',
  'including the bar': 'شاملًا البار',
  'To work on': 'مجال للتحسين',
  "OK, I'll rest": 'حسنًا، سأرتاح',
  'Is it just too light? Add weight in the set instead.':
    'هل المشكلة أن الوزن خفيف فقط؟ زِده في المجموعة دون تبديل.',
  'This exercise leaves your plan, and you go on with harder ones.':
    'سنزيل هذا التمرين من خطتك، وتكمل بتمارين أصعب.',
  'At least this many: go on, and stop when you could still do {value1} more':
    'أدِّ هذا العدد أو أكثر، وتوقف قبل أقصى قدرتك (التكرارات الاحتياطية: {value1})',
  'Stop when you could still do {value1} more': 'توقف قبل أقصى قدرتك. التكرارات الاحتياطية: {value1}',
  'at least this many: go on, and stop when you could still do {value1} more':
    'هذا أقل عدد: تابع، وتوقف قبل أقصى قدرتك (التكرارات الاحتياطية: {value1})',
  'fewer reps: stop when you could do {value1} more': 'تكرارات أقل: توقف وأنت ما زلت قادرًا على {value1}',
  'stop when you could still do {value1} more': 'توقف قبل أقصى قدرتك (التكرارات الاحتياطية: {value1})',
  "I'll do it on my bed": 'سأؤديه على السرير',
  'Hard to get down on the floor': 'يصعب عليّ النزول إلى الأرض',
  'Add set': 'أضف مجموعة',
  'Stop any movement that hurts, and never go beyond what you can control.':
    'أوقف أي حركة تؤلمك، ولا تتجاوز ما تستطيع التحكم فيه.',
  'left arm': 'الذراع اليسرى',
  'left leg': 'الساق اليسرى',
  'right arm': 'الذراع اليمنى',
  'right leg': 'الساق اليمنى',
};
