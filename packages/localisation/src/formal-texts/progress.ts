/** Of progress, goals, records and the body. */
export const PROGRESS_TEXTS: Readonly<Record<string, string>> = {
  'About as usual': 'كالمعتاد',
  'Most reps in a set': 'أكبر عدد تكرارات في مجموعة',
  'Most reps in a workout': 'أكبر عدد تكرارات في يوم تمرين',
  'First weeks': 'الأسابيع الأولى',
  'The log you imported ends on {date}. Only weeks in a row count, so the count starts again here.':
    'السجل الذي أضفته ينتهي في {date}، ولا تُحسب إلا الأسابيع المتتالية. لذلك يبدأ العد هنا من جديد.',
  'Physique check-in time 📸': 'حان وقت صور المتابعة 📸',
  Story: 'قصة',
  'Take your progress photos and see for yourself.': 'التقط صور المتابعة وقارنها بنفسك.',
  'Your lifts have clearly gone up since your last progress photos.': 'زادت قوتك بوضوح منذ آخر صور المتابعة.',
  'Your lifts have clearly gone up over the last 6 weeks.': 'زادت قوتك بوضوح في آخر ٦ أسابيع.',
  'Check how you feel during warm-up.': 'راقب إحساسك أثناء الإحماء.',
  'Focus on {muscles} for {weeks}?': 'هل نركّز على {muscles} لمدة {weeks}؟',
  '/week': '/\u2060أسبوع',
  Seconds: 'الثواني',
  'How much you trained this muscle in the last 7 days, not its size':
    'مقدار تمرينك لهذه العضلة في آخر ٧ أيام، لا حجمها',
  "We count the sets that train a muscle (half a set where it only helps); we don't measure its size.":
    'نحسب المجموعات التي تمرّن العضلة، ولا نقيس حجم العضلة نفسها. وإن كان دور العضلة مساعدًا فقط، نحسب نصف مجموعة.',
  "Always use the same machine and log the weight in the same way. Numbers from different machines can't be compared.":
    'سجّل الوزن دائمًا بالطريقة نفسها وعلى الجهاز نفسه. لا نقارن بين الأجهزة المختلفة.',
  "Choose a goal that fits your program. This number isn't advice to train more, and doesn't measure muscle growth.":
    'اختر هدفًا يناسب برنامجك. هذا الرقم ليس نصيحة بزيادة التمرين، ولا قياسًا لنمو العضلات.',
  '“Week streak”: weeks in a row in which you did all your workouts, the first from the day you began. “Days on plan”: days when you trained or rested as planned. If you miss one day in a month, your count carries on.':
    '«أسابيع التزام»: أسابيع متتالية أتممت فيها كل تمارينك، ويُحسب الأول من يوم بدأت. «أيام التزامك بالخطة»: أيام تمرّنت فيها أو استرحت كما في خطتك؛ وإن فاتك يوم واحد في الشهر، فسيستمر العد.',
  "10 gems for each finished workout and 25 for each badge. They're there to cheer you on; you can't buy or spend them. Rest days count towards your consistency too.":
    'تكسب ١٠ جواهر عن كل تمرين مكتمل، و٢٥ عن كل وسام. وهي للتشجيع فقط: لا تُشترى ولا تُنفق. وأيام الراحة تُحسب أيضًا في التزامك.',
  'Time ran out before you reached the target. Try a smaller target or a longer time.':
    'انتهت المدة قبل أن تبلغ الهدف. جرّب هدفًا أصغر أو مدة أطول.',
  'Solo • only finished workouts count • {days} left': 'تحدٍّ فردي • نحسب التمارين المكتملة فقط • بقي {days}',
  'If a workout has exercises with weights, we also count the part of your bodyweight that you lift in exercises like push-ups and pull-ups.':
    'إن كان في تمرينك أوزان، نحسب أيضًا ما ترفعه من وزن جسمك في حركات مثل الضغط والعقلة.',
  'Lift goal • paused during pregnancy': 'هدف رفعة • متوقف في فترة الحمل',
  "The fitness check is paused during pregnancy, because it asks for your full effort. You don't need it: your workouts stay gentle.":
    'اختبار اللياقة متوقف أثناء الحمل لأنه يتطلب أقصى جهدك. ولا حاجة إليه، فتمارينك تبقى خفيفة.',
  'Lift goal • working sets count if you log their weight the same way as in the goal':
    'هدف رفعة • نحسب المجموعات الأساسية التي سُجّل وزنها بالطريقة المحددة في الهدف',
  'We count finished workouts only. Rest days are part of the plan, so pick a number that fits your schedule.':
    'نحسب التمارين المكتملة فقط. الراحة جزء من الخطة، فاختر رقمًا يناسب أيامك.',
  "Enter the weight of one dumbbell. If you train each side on its own, both sides must reach the set's target.":
    'اكتب وزن دمبل واحد. إن كنت تمرّن كل جانب على حدة، فيجب أن يبلغ الجانبان الهدف.',
  "That's more days than the challenge has.": 'أيام الهدف أكثر من أيام التحدي نفسها.',
  '{value1} felt uncomfortable {value2}. Shall we leave it out? If it hurts, log the pain under “How do you feel?”.':
    'قلت {value2} إن «{value1}» غير مريح. هل نزيله من برنامجك؟ إن كان يؤلمك فسجّل الألم في «كيف حال جسمك؟».',
  "That's about {percent}% above your recent strength for {reps}. Adding a lot at once makes injuries more likely and good form harder. Try {safer} {unit} first; if it feels easy, go heavier next time.":
    'هذا الوزن أعلى بنحو {percent}٪ من مستواك الحالي في {reps}. الزيادة الكبيرة دفعة واحدة ترفع خطر الإصابة وتصعّب الأداء السليم. جرّب {safer} {unit} أولًا، وإن كان سهلًا فزد الوزن في المرة القادمة.',
  "Your {value1} side is about {value2}% weaker. Start each set with it and do the same number of reps on the other side. Some difference is normal; if there's pain or the gap grows, see a doctor or physiotherapist.":
    'جهة {value1} أضعف بنحو {value2}٪. ابدأ كل مجموعة بها، وكرر العدد نفسه بالجهة الأخرى. الفرق البسيط طبيعي؛ أما إن شعرت بألم أو ازداد الفرق، فراجع طبيبًا أو اختصاصي علاج طبيعي.',
  'Estimate: your max is rising about {value1}% a week. At this pace it could be {value2}–{value3} kg in 12 weeks (not a promise).':
    'تقدير: أقصى وزن متوقع لك يرتفع بنحو {value1}٪ في الأسبوع. بهذه الوتيرة قد يبلغ ما بين {value2} و{value3} كجم بعد ١٢ أسبوعًا (ليس وعدًا).',
  'No exercise in your week is mainly for {value1}. Your other exercises give this muscle {value2} a week, and the target is {value3}. Add some?':
    'لا يوجد في أسبوعك تمرين هدفه الأول {value1}. تحصل هذه العضلة من التمارين الأخرى على {value2} في الأسبوع، والمطلوب {value3}. هل نضيف قليلًا؟',
  'Unclear from the photos': 'غير واضح من الصور',
  'First cardio session': 'أول جلسة كارديو',
  'First mobility session': 'أول جلسة مرونة',
  'Four consistent weeks': 'أربعة أسابيع من الالتزام على التوالي',
  'Twelve consistent weeks': 'اثنا عشر أسبوعًا من الالتزام على التوالي',
  'Three consistent months': 'ثلاثة أشهر متتالية من الالتزام',
  'Log a few more workouts to see your weekly effort.': 'سجّل بضعة تمارين أخرى لترى جهدك الأسبوعي.',
  'You do about half the sets with about 10% less weight, and stop each set while you could still do about 4 more reps. Then you go back to your normal plan.':
    'نحو نصف المجموعات، وأوزان أخف بنسبة ١٠٪ تقريبًا، وتتوقف في كل مجموعة قبل أقصى قدرتك بنحو ٤ تكرارات. ثم تعود خطتك المعتادة.',
  "You're in a lighter week": 'أنت في أسبوع تخفيف',
  'Keep going with your plan.': 'تابع خطتك.',
  'No lighter week needed': 'لا حاجة إلى أسبوع تخفيف',
  'Time for a lighter week': 'حان وقت أسبوع تخفيف',
  '{part}: a workout took its place this week': '{part}: حلّ تمرين محلها، فليست مطلوبة هذا الأسبوع',
  'First full week with every workout done': 'أول أسبوع كامل أتممت كل تمارينه',
  '25 completed workouts': '٢٥ تمرينًا مكتملًا',
  '50 completed workouts': '٥٠ تمرينًا مكتملًا',
  'little energy today': 'طاقتك منخفضة اليوم',
  'Endurance: cardio minutes a week and your longest session':
    'التحمّل: دقائق الكارديو في الأسبوع وأطول جلسة لك',
  'Mobility and holds: minutes of stretching and mobility, and your longest holds':
    'المرونة والثبات: دقائق الإطالة والحركة، وأطول ثبات لك',
  'this exercise': 'هذا التمرين',
  'On the way down, you often go faster than planned. Shall we switch back to the normal speed (2 seconds down)?':
    'كثيرًا ما تتعجل النزول البطيء. هل نعود إلى السرعة المعتادة (نزول في ثانيتين)؟',
  "You're rushing your reps. Count the seconds out loud as you lower the weight; if you can't control it, use a little less weight.":
    'تكراراتك أسرع من المطلوب. عُدّ ثواني النزول بصوت مسموع؛ وإن لم تستطع التحكم في النزول فخفف الوزن قليلًا.',
  Learning: 'تتعلّمه',
  'Your next workout continues from where you stopped.': 'تمرينك القادم يبدأ من حيث توقفت.',
  'Your next workout picks up where you left off, and the missed sets are spread over the rest of the week.':
    'تمرينك القادم يبدأ من حيث توقفت، ونوزّع المجموعات الفائتة على بقية الأسبوع.',
  'No missed workouts this week.': 'لم يفتك أي تمرين هذا الأسبوع.',
  "You've been away for a while, but there's nothing to catch up on. Start gently with your next workout.":
    'غبت فترة، وليس عليك تعويض شيء. ابدأ برفق من تمرينك القادم.',
  "You missed a workout. You don't have to start over: your next workout continues from where you stopped, and we spread the missed sets over the days that are left. You can also add a catch-up day.":
    'فاتك تمرين. لا يبدأ البرنامج من جديد: تمرينك القادم يبدأ من حيث توقفت، ونوزّع المجموعات الفائتة على بقية الأيام. ويمكنك أيضًا إضافة يوم تعويض.',
  "You missed {value1} workouts. You don't have to start over: your next workout continues from where you stopped, and the missed sets are spread over the days that are left. You can also add a catch-up day.":
    'التمارين الفائتة: {value1}. لا يبدأ البرنامج من جديد: تمرينك القادم يبدأ من حيث توقفت، ونوزّع المجموعات الفائتة على بقية الأيام. ويمكنك أيضًا إضافة يوم تعويض.',
  '1 more workout to the next level': 'بقي تمرين واحد للمستوى التالي',
  'Workouts to the next level: {value1}': 'التمارين المتبقية للمستوى التالي: {value1}',
  'You rated only {value1}% of your sets. After each set, say how many more reps you could have done, and we can set your weights better.':
    'سجّلت جهدك في {value1}٪ فقط من المجموعات. بعد كل مجموعة سجّل كم تكرارًا إضافيًا كنت تستطيع أداءه، لنضبط أوزانك بدقة أكبر.',
  'You take {value1}% of your sets to your last possible rep. Stopping 1–3 reps earlier builds muscle about as well and tires you less. Go to the limit only in the last set of an exercise for a small muscle, such as a biceps curl.':
    'في {value1}٪ من مجموعاتك تكمل حتى آخر تكرار تستطيعه. التوقف قبله بتكرار واحد إلى ٣ تكرارات يبني العضلات بالقدر نفسه تقريبًا وبإرهاق أقل. لا تكمل إلى النهاية إلا في آخر مجموعة من تمرين لعضلة صغيرة، مثل ثني الذراع بالدمبل.',
  'In {value1}% of your sets you could have done at least 4 more reps. Keep going until you have only 1 to 3 left, or add weight.':
    'في {value1}٪ من مجموعاتك توقفت وأنت قادر على ٤ تكرارات أخرى أو أكثر. توقف حين يبقى لديك من تكرار واحد إلى ٣، أو زد الوزن.',
  "You're on target: in {value1}% of your sets, you stop close enough to your limit.":
    'في {value1}٪ من مجموعاتك تقترب بما يكفي من آخر تكرار تستطيعه. هذا هو المطلوب.',
  'You reach the next level when your numbers go up without pain':
    'يجب أن ترتفع أرقامك دون ألم لتبلغ المستوى التالي',
  'Not trained lately': 'لم تمرّنها مؤخرًا',
  "That's a lot already: more sets add little": 'هذا كثير أصلًا، وفائدة الزيادة قليلة',
  "Log this exercise in 4 different weeks, and you'll see how it's going.":
    'سجّل هذا التمرين في ٤ أسابيع مختلفة، وسترى كيف تتقدم فيه.',
  "Estimate: your strength is staying the same. That's normal for a few weeks; if it lasts, we can change the reps or the exercise.":
    'تقدير: القوة ثابتة. من الطبيعي أن تثبت بضعة أسابيع؛ وإن طال ذلك فيمكننا تغيير التكرارات أو التمرين.',
  'Build-up block': 'مرحلة زيادة المجموعات',
  "You're lifting less in several exercises, so your lighter week comes now.":
    'انخفضت قوتك في عدة تمارين، لذلك نبدأ أسبوع التخفيف الآن بدل الانتظار.',
  "In most of your sets you could hardly have done another rep. We'll raise the weights more slowly, so that you lift well and recover.":
    'في معظم مجموعاتك تقترب من آخر تكرار تستطيعه. سنزيد الأوزان بوتيرة أبطأ، حفاظًا على أدائك واستشفائك.',
  "You take most of your sets to your last possible rep. We'll raise the weights more slowly, so that you lift well and recover.":
    'تصل في معظم مجموعاتك إلى آخر تكرار تستطيعه. سنزيد الأوزان بوتيرة أبطأ، حفاظًا على أدائك واستشفائك.',
  'Got it: next time it gets a little harder. If it stays easy, we can give you a harder version.':
    'حسنًا، سيكون أصعب قليلًا في المرة القادمة. وإن ظل سهلًا يمكننا نقلك إلى نسخة أصعب.',
  'Next time the exercise stays the same or gets lighter. If the movement itself is the problem, you can swap it for an easier one.':
    'في المرة القادمة سيكون التمرين مثل اليوم أو أخف. وإن كانت الحركة نفسها هي المشكلة فهناك خيار أسهل.',
  "You don't have to go on with a movement that feels wrong. Pick an option that trains the same muscle another way.":
    'لا داعي للاستمرار في حركة غير مريحة. اختر بديلًا يمرّن العضلة نفسها بطريقة أخرى.',
  "Nice! It's in your favourites now, so you'll get it more often.":
    'رائع! أضفناه إلى المفضلة، وسيظهر في تمارينك أكثر.',
  'We can swap it for another exercise that does the same job. Main lifts stay, so that you can measure your progress.':
    'يمكننا استبدال هذا التمرين بآخر للغرض نفسه؛ وتبقى الرفعات الأساسية ثابتة لتقيس تقدمك.',
  'You locked this exercise, so it stays in your plan.': 'اخترت تثبيت هذا التمرين، لذلك يبقى في خطتك.',
  'A main exercise: it stays for months, at times in turn with one like it, so that you can see your progress.':
    'تمرين أساسي يبقى معك شهورًا، وأحيانًا بالتناوب مع تمرين يشبهه، لترى تقدمك فيه.',
  'An extra exercise that changes every few weeks, for variety.': 'تمرين مساعد يتغير كل بضعة أسابيع للتنويع.',
  'This weight is a little lighter than the one you entered at the start. Adjust it after the first set.':
    'الوزن مأخوذ من المجموعة التي أدخلتها في البداية، لكنه أخف قليلًا؛ عدّله بعد أول مجموعة.',
  "Your strength in this exercise has stalled, so you'll lift more weight for fewer reps.":
    'توقف تقدمك في هذا التمرين، لذلك زدنا الوزن وقللنا التكرارات.',
  'Your strength has dropped lately, so you get fewer sets.': 'انخفض أداؤك مؤخرًا، لذلك قللنا المجموعات.',
  'Heavy day: fewer reps, more weight.': 'يوم ثقيل: تكرارات أقل ووزن أكبر.',
  'Lighter day: more reps.': 'يوم أخف: تكرارات أكثر.',
  'Your calves grow more when you rise from the very bottom to halfway than when you rise all the way to the top.':
    'الصعود من الأسفل إلى نصف الحركة ينمّي السمانة أكثر من الصعود الكامل.',
  'Twice you did fewer reps than planned, so the weight is lighter.':
    'كانت التكرارات أقل من المطلوب مرتين، لذلك خففنا الوزن.',
  'The weight stays the same until you can do all the reps.': 'نثبّت الوزن حتى تكتمل التكرارات.',
  "You've reached the top of your rep range: try a harder version.":
    'بلغت الحد الأعلى من التكرارات: جرّب شكلًا أصعب لهذا التمرين.',
  "A warm-up for the joints you'll use today.": 'إحماء للمفاصل التي ستعمل اليوم.',
  "You're getting stronger 💪 Is your body changing too?": 'قوتك تزداد 💪 فهل تغيّر شكل جسمك؟',
  "We couldn't use the photos. Retake them in better light with your whole body in view.":
    'الصور غير مناسبة. التقطها مجددًا في إضاءة أفضل وجسمك كله ظاهر.',
  "We couldn't get a reliable result, so we aren't showing one. Try clearer photos, or try again later.":
    'لم نصل إلى نتيجة موثوقة، لذلك لا نعرض شيئًا. جرّب صورًا أوضح أو حاول لاحقًا.',
  "We can't analyse your photos right now, but you can save them.":
    'لا يمكننا تحليل صورك الآن، لكن يمكنك حفظها.',
  'More muscle in the upper body than in the lower': 'عضلات الجزء العلوي أكبر من عضلات الجزء السفلي',
  'More muscle at the front than at the back': 'العضلات الأمامية أكبر من الخلفية',
  'Front and back balanced': 'العضلات الأمامية والخلفية متوازنة',
  'More muscle on the back of the body than on the front': 'العضلات الخلفية أكبر من الأمامية',
  'Slight left/right difference': 'فرق بسيط بين اليمين واليسار',
  'Clear left/right difference': 'فرق واضح بين اليمين واليسار',
  'Too far away': 'الصورة ملتقطة من بعيد جدًا',
  'Too close': 'الصورة ملتقطة من قريب جدًا',
  'Not gym wear': 'الملابس غير رياضية',
  "Part of your body isn't in the photo": 'لا يظهر الجسم كاملًا في الصورة',
  'Photos taken differently from last time': 'ظروف التصوير مختلفة عن المرة السابقة',
  'Not a body photo': 'ليست صورة جسم',
  'Adults only': 'للبالغين فقط',
  'Phone at chest height, 2–3 m away, with your body in the picture at least from your head to your knees.':
    'الهاتف على ارتفاع الصدر وعلى بعد ٢–٣ أمتار، وجسمك في الإطار من الرأس إلى الركبتين على الأقل.',
  "Wear shorts and a sports top (or swimwear). Your face isn't needed; crop the photo below your chin if you like.":
    'ارتدِ ملابس رياضية قصيرة (أو ملابس سباحة). لا يلزم أن يظهر وجهك؛ يمكنك قص الصورة أسفل الذقن.',
  'Take three photos: from the front, the side and the back. Stand relaxed, as you normally do, in the same pose every time.':
    'التقط صورة من الأمام وأخرى من الجانب وثالثة من الخلف. قف مسترخيًا كعادتك، وبالوضعية نفسها في كل مرة.',
  'No data': 'لا توجد بيانات',
  'Somewhat tired': 'متعب قليلًا',
  "An estimate from your recent training and how you feel, not a medical test. Pain isn't the same as sore muscles.":
    'تقدير من تمارينك الأخيرة وشعورك، وليس فحصًا طبيًا. ألم الإصابة شيء، وألم العضلات بعد التمرين شيء آخر.',
  "Only affects exercises you haven't logged yet.": 'لا يؤثر الاختبار إلا في التمارين التي لم تسجّلها بعد.',
  'Last check: {date} · {n} test': 'آخر مرة: {date} • {n} من ٣ اختبارات',
  'Last check: {date} · {n} tests': 'آخر مرة: {date} • {n} من ٣ اختبارات',
  'Three simple tests, each optional. Stop at once if you feel pain, dizziness or chest tightness.':
    'ثلاثة اختبارات بسيطة، وكل منها اختياري. توقف فورًا إذا شعرت بألم أو دوار أو ضيق في صدرك.',
  'Comparing with: ': 'أساس المقارنة: ',
  'Sex not given': 'الجنس غير مذكور',
  'Sex (to compare with the right table)': 'الجنس (لنقارن نتيجتك بالجدول الصحيح)',
  "We don't know your age, so we compare you with people aged 30 to 39.":
    'لم تذكر عمرك، لذلك نقارن نتيجتك بجدول ٣٠–٣٩ سنة.',
  'Your bodyweight makes your starting weights more accurate. We also save it to your weight log.':
    'وزن جسمك يجعل أوزان البداية أدق، ويُحفظ في سجل وزنك.',
  "Keep your body straight from head to heels, and lower your chest to a fist's height above the floor. Stop when you can't keep your body straight.":
    'أبقِ جسمك على خط واحد من رأسك إلى كعبيك، وانزل حتى تبقى بين صدرك والأرض مسافة قبضة يد. توقف عندما تختل الحركة.',
  'Most reps with good form': 'التكرارات (أكبر عدد بأداء سليم)',
  'Standing up from a chair': 'النهوض من الكرسي',
  'Put a sturdy chair against a wall, sit down and cross your arms. Stand all the way up and sit down again, as many times as you can in 30 seconds. Count each time you stand up.':
    'ضع كرسيًا ثابتًا وظهره إلى الحائط، واجلس عليه وذراعاك متقاطعتان على صدرك. انهض حتى تستقيم ثم اجلس، وكرر ذلك قدر ما تستطيع في ٣٠ ثانية. عُدّ كل مرة تنهض فيها.',
  'Keep your elbows under your shoulders and your body straight. Stop when your hips drop or rise.':
    'مرفقاك تحت كتفيك وجسمك مستقيم. توقف عندما ينزل حوضك أو يرتفع.',
  '{days} left • built from your plan': 'بقي {days} • حسب خطتك',
  'Your best now: {load} {unit} × {reps} (equal to about {atReps} × {goalReps})':
    'أفضل رقم لك الآن: {load} {unit} × {reps} (ما يعادل نحو {atReps} × {goalReps})',
  "Time's up! How many times did you stand up?": 'انتهى الوقت! كم مرة نهضت؟',
  'One less': 'أنقص واحدًا',
  'One more': 'زد واحدًا',
  'See my result': 'اعرض النتيجة',
  'I stopped because of pain': 'توقفت بسبب ألم',
  'Check your entries: whole numbers for the tests, and a weight from {low} to {high} {unit}.':
    'راجع الأرقام: العدد دون كسور، والوزن من {low} إلى {high} {unit}.',
  "Well done, {name}! Here's my estimate of where you should start.": 'أحسنت يا {name}! هذا تقديري لبدايتك.',
  "Here's my estimate of where you should start.": 'هذا تقديري لبدايتك.',
  'Your starting weights stay at the usual estimate.': 'أوزان البداية كما في التقدير المعتاد.',
  "Your starting weights are {p}% above the usual estimate. Your first sets show us if that's right.":
    'أوزان البداية أثقل من التقدير المعتاد بنسبة {p}٪، ومجموعاتك الأولى تضبط الباقي.',
  "Your starting weights are {p}% below the usual estimate. If they feel easy, they'll go up quickly.":
    'أوزان البداية أخف من التقدير المعتاد بنسبة {p}٪. إذا وجدتها سهلة فستزيد بسرعة.',
  'No tests logged, so we start at the usual estimate.': 'لا اختبارات مسجّلة، لذلك نبدأ بالتقدير المعتاد.',
  'Fewer and easier sets at first. Change your level any time under “Program & schedule”.':
    'مجموعات أقل وأسهل في البداية. يمكنك تغيير مستواك في أي وقت من «البرنامج والأيام».',
  'How many times you stood up': 'عدد مرات النهوض',
  "You stood up from the chair fewer times than is usual for your age. We'll build up your balance and leg strength gently. Talk to your doctor if you sometimes fall or feel dizzy.":
    'عدد مرات نهوضك من الكرسي أقل من المعتاد لعمرك. سنبني التوازن وقوة الساقين برفق. إذا كنت تسقط أحيانًا أو تشعر بدوار، فاستشر طبيبك.',
  'Because of your pain, start with Care mode and light weights.':
    'بسبب الألم، شغّل وضع العناية أولًا واجعل أوزان البداية خفيفة.',
  'An estimate from simple tests, not a medical check. The sets you log always tell us more.':
    'تقدير من اختبارات بسيطة، وليس فحصًا طبيًا. المجموعات التي تسجّلها أهم من هذا التقدير.',

  "This workout isn't available": 'هذا التمرين غير متاح',
  'Open a completed workout from your history.': 'افتح تمرينًا مكتملًا من سجلك.',
  'Edit mode: correct or remove any set, or reorder exercises. Every change can be undone.':
    'وضع التصحيح: صحّح أي مجموعة أو أزلها، أو رتّب الحركات. يمكن التراجع عن كل تغيير.',
  'Another phone changed this log. In your account, choose which version to keep before you edit it.':
    'هذا السجل تغيّر على هاتف آخر. قبل أن تعدّله، اختر في حسابك النسخة التي تريد الاحتفاظ بها.',
  'This workout has no logged sets any more. Its plan is still here.':
    'لم تبقَ مجموعات في هذا السجل. الخطة الأصلية محفوظة.',
  'Check the numbers. Reps must be a whole number; weight and reps in reserve can stay empty.':
    'راجع الأرقام. اكتب التكرارات دون كسور. ويمكنك ترك خانتي الوزن والتكرارات الاحتياطية فارغتين.',
  "This set has changed or couldn't be saved. Go back to the log and try again.":
    'تغيّرت المجموعة أو لم يُحفظ التصحيح. ارجع إلى السجل وحاول مجددًا.',
  'Correction saved. Your progress is up to date.': 'حُفظ التصحيح واحتُسب في تقدمك.',
  "We couldn't remove the sets; they may have changed. Check the log and try again.":
    'لم نتمكن من إزالة المجموعات، ربما لأنها تغيّرت. راجع السجل وحاول مجددًا.',
  'How your exercises are going': 'تقدّمك في كل تمرين',
  'Strength trend (estimate)': 'اتجاه قوتك (تقدير)',
  'What you removed no longer counts. You can bring each set back under “Undo a correction” below.':
    'كل ما أزلته لم يعد يُحسب. يمكنك استعادة أي مجموعة من «تراجع عن تصحيح» في الأسفل.',
  "Couldn't undo it. The set may have changed since. Check the log, then try again.":
    'لم نتمكن من التراجع. ربما تغيّرت المجموعة بعد التعديل. راجع السجل ثم حاول مجددًا.',
  'The original set is back, and your progress is up to date.':
    'أعدنا المجموعة الأصلية وحسبنا التقدم من جديد.',
  "Couldn't save the new order. Try again.": 'لم يُحفظ الترتيب. حاول مجددًا.',
  'Add a note to this workout': 'أضف ملاحظة إلى هذا التمرين',
  'e.g. slept badly, busy day, knee a bit sore': 'مثلًا: نوم قليل، يوم مزدحم، ألم خفيف في الركبة',
  'The correction counts towards your progress, readiness and gems. The date and the unit stay the same.':
    'يُحتسب التصحيح في تقدمك وجاهزيتك وجواهرك. ويبقى التاريخ ووحدة الوزن كما كانا.',
  'Remove this set from the log?': 'هل تريد إزالة هذه المجموعة من السجل؟',
  'Remove all sets of this exercise from the log?': 'هل تريد إزالة كل مجموعات هذه الحركة من السجل؟',
  "What you remove won't count towards your progress any more. You can undo this, and the plan itself stays.":
    'ما تزيله لن يُحتسب في تقدمك بعد ذلك. يمكنك التراجع، والخطة نفسها تبقى كما هي.',
  'Yes, remove from the log': 'نعم، أزلها من السجل',
  'Remove the whole exercise from the log': 'أزل الحركة كلها من السجل',
  'No corrections yet.': 'لا تصحيحات بعد.',
  'Original plan and correction history': 'الخطة الأصلية وسجل التصحيحات',
  'Bring the set back': 'استرجع المجموعة',
  'Undo correction': 'تراجع عن التصحيح',
  "We can't find this workout. It may have been removed or corrected.":
    'لا نجد هذا التمرين. ربما حُذف أو عُدّل.',
  "We've noted what happened. Rest the area that hurts.": 'سجّلنا ما حدث. أرِح المنطقة التي تؤلمك.',
  'Nice work! Workout saved.': 'أحسنت! حُفظ التمرين.',
  "Today's wins": 'إنجازات اليوم',
  'Your first rank on this lift': 'أول رتبة لك في هذه الرفعة',
  'A new badge for your collection': 'وسام جديد ينضم إلى أوسمتك',
  'Workout complete': 'أكملت تمرينًا',
  'Every workout you finish earns gems': 'كل تمرين تنهيه يُكسبك جواهر',
  'You can correct any number later': 'يمكنك تصحيح أي رقم لاحقًا',
  'See your progress': 'اعرض تقدمك',
  'Thanks! Your feedback is saved.': 'شكرًا! حُفظ رأيك.',
  'Note… e.g. slept badly, had a busy day': 'ملاحظة… مثلًا: نوم قليل، يوم مزدحم',
  "Couldn't save the note. Try again.": 'لم تُحفظ الملاحظة. حاول مجددًا.',
  'Note saved with this workout.': 'حُفظت الملاحظة مع هذا التمرين.',
  'Logged with Velmo': 'سُجّل في فيلمو',
  "Sharing doesn't work on this phone": 'المشاركة غير متاحة على هذا الهاتف',
  'How is this rank calculated?': 'كيف تُحسب هذه الرتبة؟',
  'How is this number calculated?': 'كيف يُحسب هذا الرقم؟',
  'Take your starting photos 📸': 'التقط صور البداية 📸',
  'Take your photos in the same place and light every time, ideally in the morning before eating, and not right after training.':
    'التقط الصور في المكان نفسه والإضاءة نفسها كل مرة، والأفضل صباحًا قبل الأكل، لا بعد التمرين مباشرة.',
  "Couldn't share the picture. You can still share your workout as text.":
    'لم نتمكن من مشاركة الصورة. يمكنك مشاركة الملخص مكتوبًا.',
  Worked: 'عضلات أساسية',
  'Strength rank': 'رتبة القوة',
  "Men's table": 'جدول الرجال',
  "Women's table": 'جدول النساء',
  'Published strength tables are split by sex. Choose the table to compare your lifts with.':
    'جداول القوة المنشورة بعضها للرجال وبعضها للنساء. اختر الجدول الذي نقارن أرقامك به.',
  'We need your bodyweight first': 'نحتاج أولًا إلى وزن جسمك',
  'We need your bodyweight to compare your strength with the tables.':
    'نحتاج إلى وزنك أولًا لنقارن قوتك بالجداول.',
  'Log a working set of {value1} or fewer to see your rank.':
    'سجّل مجموعة أساسية من {value1} أو أقل لتظهر رتبتك.',
  "You've reached the top rank in the table.": 'بلغت أعلى رتبة في الجدول.',
  'We divide your estimated max by your bodyweight and compare it with published strength tables, not with other Velmo users. We take your best pain-free working set of up to {value1} from the last year.':
    'نقسم أقصى وزن متوقع لك على وزن جسمك ونقارن الناتج بجداول قوة منشورة، لا بمستخدمي فيلمو. ونحسب أقصى وزن من أفضل مجموعة أساسية أديتها دون ألم في آخر سنة ولم تزد على {value1}.',
  Confusing: 'غير واضح',
  Trained: 'مرّنتها',
  'Muscles trained': 'العضلات التي مرّنتها',
  'Workout saved.': 'حُفظ التمرين.',
  "We've noted what happened. See a doctor before you work out again.":
    'سجّلنا ما حدث. راجع طبيبًا قبل أي تمرين آخر.',
  'Close recap': 'أغلق الملخص',
  'New rank': 'رتبة جديدة',
  'Your first rank': 'أول رتبة لك',
  'Up from {value1}': 'ارتفعت من {value1}',
  "You didn't like the last three workouts": 'لم تعجبك تمارينك الثلاثة الأخيرة',
  'Only working sets count. “Close to your last rep” means that you could have done up to 3 more. Easier sets count for less: three quarters of a set if you could have done 4 or 5 more, half a set if 6 or more. An estimate, not measured growth.':
    'تُحسب هنا المجموعات الأساسية فقط. «قريبة من آخر تكرار تستطيعه» تعني أنه كان بإمكانك أداء ٣ تكرارات أخرى على الأكثر. أما المجموعات الأسهل فتُحسب بقيمة أقل: ثلاثة أرباع مجموعة إن كان بإمكانك أداء ٤ أو ٥ أخرى، ونصف مجموعة إن كان بإمكانك أداء ٦ أو أكثر. هذا تقدير وليس قياسًا للنمو.',
  'Working sets a week, on average over 4 weeks. They show how much you train a muscle, not how big it is.':
    'المجموعات الأساسية في الأسبوع (متوسط آخر ٤ أسابيع). هذا مقدار تمرين العضلة، وليس قياسًا لحجمها.',
  'Training experience from your logged sets, not a measure of muscle size.':
    'هذا تقدير لخبرتك التدريبية من مجموعاتك المسجّلة، لا لحجم العضلة.',
  "Muscle goals measure your weekly sets, not the muscle's size. A set on the left and a set on the right count as one. An exercise for several muscles counts for each of them.":
    'هدف كل عضلة هو عدد مجموعاتها في الأسبوع، لا حجم العضلة. مجموعة اليسار ومجموعة اليمين تُحسبان مجموعة واحدة، والتمرين المركّب يُحسب لكل عضلة يمرّنها.',
  'We divide your estimated max by your bodyweight and compare the result with published strength tables, not with other users. Within each rank you start at III and work up to I.':
    'نقسم أقصى وزن متوقع لك على وزن جسمك، ونقارن الناتج بجداول قوة منشورة، لا بالمستخدمين الآخرين. ولكل رتبة ثلاث درجات: أدناها ٣ وأعلاها ١.',
  'Your rank comes from your best pain-free working set of up to {value1} in the last 365 days.':
    'نحسب الرتبة من أفضل مجموعة أساسية لا تزيد على {value1}، أديتها دون ألم في آخر ٣٦٥ يومًا.',
  'We use your best set from each of the last 16 weeks, so one great or bad day hardly matters. Strength grows more slowly over time, so the 12-week estimate is a cautious one.':
    'نحسبه من أفضل مجموعة لك كل أسبوع (آخر ١٦ أسبوعًا)، فلا يؤثر فيه كثيرًا يوم واحد جيد أو سيئ. وتتباطأ الزيادة مع الوقت، لذلك نخفض قليلًا تقديرنا للأسابيع الـ١٢ القادمة للاحتياط.',
  'At this pace: {value1} in 4 weeks, {value2} in 12 weeks. An estimate, not a promise.':
    'إذا واصلت هكذا: {value1} بعد ٤ أسابيع، و{value2} بعد ١٢ أسبوعًا. هذا تقدير وليس وعدًا.',
  "We'll train this muscle more. You can undo this here, or later in Program & schedule → Temporary adjustments.":
    'سنمرّن هذه العضلة أكثر. يمكنك التراجع من هنا، أو لاحقًا من «البرنامج والأيام ← تعديلات مؤقتة».',
  'Done. You can undo this here, or later in Program & schedule → Temporary adjustments.':
    'حُفظ التعديل. يمكنك التراجع من هنا، أو لاحقًا من «البرنامج والأيام ← تعديلات مؤقتة».',
  'Your experience with each muscle starts with its first working set.':
    'تبدأ خبرتك في كل عضلة مع أول مجموعة أساسية لها.',
  'You get a record when you beat your previous best set of an exercise.':
    'كلما تجاوزت أفضل مجموعة لك في تمرين، يُسجَّل هنا رقم شخصي جديد.',
  'After a few more workouts we can compare your numbers again.':
    'بعد بضعة تمارين أخرى يمكننا مقارنة أرقامك من جديد.',
  "Train for a few weeks, and you'll see here how your exercises are going.":
    'تمرّن بضعة أسابيع، وسترى هنا تقدّمك في كل تمرين.',
  '3 photos; with your consent, AI points out muscles that need work':
    '٣ صور، وبموافقتك يحدد الذكاء الاصطناعي العضلات التي تحتاج إلى تمرين أكثر',
  '3 photos every few weeks; with your OK, AI points out muscles that need work':
    '٣ صور كل بضعة أسابيع، وبموافقتك يبيّن الذكاء الاصطناعي العضلات التي تحتاج إلى تمرين أكثر',
  'Delete an older photo first. You can keep up to {limit} progress photos on this phone.':
    'احذف صورة قديمة أولًا. أقصى عدد لصور المتابعة على هذا الهاتف: {limit}.',
  "We can't see a trend yet. Log your weight a few more times.":
    'لم يظهر اتجاه وزنك بعد. سجّل وزنك عدة مرات أخرى.',
  "Your progress photos stay on this phone only: they aren't synced, and friends never see them.":
    'تُحفظ صورك الخاصة على هذا الهاتف فقط، دون مزامنة، ولا تظهر لأصدقائك أبدًا.',
  'The AI comparison is optional: photos are sent for analysis only after you agree and tap “Analyse”.':
    'المقارنة بالذكاء الاصطناعي اختيارية: لا تُرسل الصور للتحليل إلا بعد أن توافق وتضغط «حلّل» بنفسك.',
  'The result is an estimate from photos, not a measurement. We may suggest muscles to focus on; your program changes only if you agree.':
    'النتيجة تقدير من الصور وليست قياسًا. قد نقترح عضلات تركّز عليها، ولا يتغير برنامجك إلا بموافقتك.',
  'You can delete any photo or result at any time.': 'يمكنك حذف أي صورة أو نتيجة في أي وقت.',
  'Where do my photos go?': 'أين تذهب صوري؟',
  'On your phone only': 'على هاتفك فقط',
  'Your photos are never sent to friends, and never synced.':
    'لا تصل صورك إلى أصدقائك أبدًا، ولا تدخل في المزامنة.',
  'Your photos are never sent to friends and never synced. They go to the AI only if you send them yourself.':
    'صورك لا تُرسل إلى أصدقائك ولا تُزامَن أبدًا، ولا تصل إلى الذكاء الاصطناعي إلا إذا أرسلتها بنفسك.',
  'Optional: waist, chest, arm… Measure the same way each time.':
    'اختياري: الخصر، الصدر، الذراع… قِس في كل مرة بالطريقة نفسها.',
  'Measurements are optional (centimetres or inches, as in your settings). Measure the same way each time.':
    'القياسات اختيارية (بالسنتيمتر أو البوصة حسب وحداتك). قِس بالطريقة نفسها كل مرة.',
  Waist: 'الخصر',
  Hips: 'الحوض',
  '{change} since the first entry': '{change} منذ أول قياس',
  'First entry': 'أول قياس',
  '{change} {unit} a week': '{change} {unit} في الأسبوع',
  "You've got stronger: time for progress photos": 'زادت قوتك. حان وقت صور المتابعة',
  'Physique check-in due': 'حان موعد صور المتابعة',
  'Needs work: {muscles} • {days} until the next check-in':
    'عضلات تحتاج إلى تمرين أكثر: {muscles} • المتابعة التالية بعد {days}',
  'Next check-in in {days}': 'المتابعة التالية بعد {days}',
  'Both photos are from the same day.': 'الصورتان من اليوم نفسه.',
  'The photos are {days} apart. For a fair comparison, take your photos in the same light and at the same time of day.':
    'بين الصورتين {days}. لتكون المقارنة أدق، التقط الصور في الإضاءة نفسها وفي الوقت نفسه من اليوم.',
  "The photo wasn't saved": 'لم تُحفظ الصورة',
  "AI analysis isn't available right now": 'تحليل الذكاء الاصطناعي غير متاح الآن',
  "Our server isn't working right now. Save the photos and compare them yourself under “Photos & measurements”.":
    'الخادم غير متاح الآن. احفظ الصور وقارن بنفسك في «الصور والقياسات».',
  'You need to sign in for the analysis. You can still save the photos and compare them yourself.':
    'يحتاج التحليل إلى تسجيل الدخول، لكن يمكنك حفظ الصور ومقارنتها بنفسك.',
  'Photo analysis is for people 18 and over. You can still save the photos and compare them yourself.':
    'تحليل الصور متاح لمن بلغوا ١٨ عامًا. يمكنك أن تحفظ الصور وتقارن بينها بنفسك.',
  'Send the photos to AI for analysis': 'أرسل الصور إلى الذكاء الاصطناعي ليحللها',
  'Adults only (18+). The photos show your body.': 'لمن بلغوا ١٨ عامًا فقط، لأن الصور تُظهر جسمك.',
  'What {provider} gets: the photos you took here, your training goal and experience, and, if you gave them, your sex and weight goal.':
    'نرسل إلى {provider} الصور التي التقطتها هنا، ومعها هدفك وخبرتك في التمرين، وجنسك وهدف وزنك إن كنت قد أدخلتهما.',
  'What {provider} gets: the photos you took here and those from {date}, your training goal and experience, and, if you gave them, your sex and weight goal.':
    'نرسل إلى {provider} الصور التي التقطتها هنا وصور {date}، ومعها هدفك وخبرتك في التمرين، وجنسك وهدف وزنك إن كنت قد أدخلتهما.',
  "Our server doesn't keep the photos; the AI provider has its own privacy policy. The result is saved on your phone.":
    'لا تحتفظ خوادمنا بالصور، ولمزوّد الذكاء الاصطناعي سياسة خصوصية خاصة به. تُحفظ النتيجة على هاتفك.',
  'This is the same consent as for food photos.': 'تشمل هذه الموافقة صور الطعام أيضًا.',
  'Delete this result (photos stay under “Photos & measurements”)':
    'احذف هذه النتيجة (تبقى الصور في «الصور والقياسات»)',
  "Physique check-ins are paused during pregnancy. What matters now is to train gently, with your doctor's guidance.":
    'صور المتابعة متوقفة أثناء الحمل. الأهم الآن أن تتمرني برفق وبإشراف طبيبك أو طبيبتك.',
  'This is an estimate from photos, not a measurement. Light and angle matter.':
    'هذه قراءة تقديرية من الصور، وليست قياسًا. تؤثر فيها الإضاءة والزاوية.',
  "We aren't sure about this muscle, or can't see it clearly, so we won't change your program for it.":
    'لسنا متأكدين من هذه العضلة أو لا نراها بوضوح، لذلك لن نغيّر برنامجك من أجلها.',
  'Each muscle is rated 1–5 compared with the rest of your body, not with other people.':
    'تقييم كل عضلة من ١ إلى ٥ مقارنةً ببقية جسمك، لا بالآخرين.',
  'This phone already holds {max} progress photos. Delete older ones under “Photos & measurements” first.':
    'على هاتفك {max} صورة متابعة، وهذا هو الحد الأقصى. احذف صورًا قديمة من «الصور والقياسات» أولًا.',
  "Photos stay on your phone unless you use the optional AI analysis. They're sent only when you agree and tap “Analyse”.":
    'تبقى الصور على هاتفك إلا إذا استخدمت التحليل الاختياري بالذكاء الاصطناعي. ولا تُرسل إلا بعد أن توافق وتضغط «حلّل».',
  'Notes we removed because they judged your looks or sounded like medical advice: {n}.':
    'حذفنا ملاحظات تنتقد الشكل أو تشبه النصيحة الطبية: {n}.',
  'Done! Your program will focus on these muscles for {weeks}: they come earlier in the workout and with extra sets.':
    'تم! سيركّز برنامجك على هذه العضلات لمدة {weeks}: تأتي مبكرًا في التمرين، وبمجموعات إضافية.',
  '3. Analysis, with your OK': '٣. تحليل بموافقتك',
  'Your log says the same: you do no sets for this muscle, and the target is {target} a week.':
    'يؤكد سجلك ذلك: لا مجموعات لهذه العضلة في الأسبوع، والهدف {target}.',
  'You do about {sets} a week for this muscle. If you focus on it, it comes first in your workouts.':
    'تحصل هذه العضلة حاليًا على نحو {sets} في الأسبوع. إن ركّزت عليها فستبدأ بها تمارينك.',
  "Couldn't delete the photo. Try again.": 'لم تُحذف الصورة. حاول مجددًا.',
  "Couldn't save": 'لم يُحفظ',
  'Delete photo': 'احذف الصورة',
  Measurements: 'القياسات',
  'Hide comparison': 'أخفِ المقارنة',
  "Log today's weight": 'سجّل وزن اليوم',
  'Log your weight again': 'سجّل وزنًا آخر',
  Latest: 'آخر وزن',
  'Weekly average {weight}': 'متوسط الأسبوع: {weight}',
  'Why the average?': 'لماذا المتوسط؟',
  'Your weight goes up and down from day to day with water and food. The average shows the real trend.':
    'يتغير الوزن من يوم إلى آخر بسبب الماء والطعام. المتوسط يبيّن الاتجاه الحقيقي.',
  'Trend over the last 4 weeks: {trend}': 'الاتجاه في آخر ٤ أسابيع: {trend}',
  'Weight over the last 8 weeks': 'وزنك في آخر ٨ أسابيع',
  'The trend uses the last 4 weeks, so one salty meal barely moves it.':
    'يُحسب الاتجاه من آخر ٤ أسابيع، فلا تغيّره وجبة مالحة واحدة إلا قليلًا.',
  'Aiming for a certain weight? Set it here (optional)': 'هل في بالك وزن معيّن؟ حدّده هنا (اختياري)',
  "With your food targets ({pace} a week), you'll get there in about {weeks}.":
    'إن التزمت بأهداف طعامك ({pace} في الأسبوع) فستبلغ وزنك المستهدف بعد نحو {weeks}.',
  'Set a weight goal (optional)': 'حدّد هدفًا للوزن (اختياري)',
  'At a safe pace, no faster than 1% of your weight a week': 'بوتيرة آمنة، لا تزيد على ١٪ من وزنك في الأسبوع',
  "A hollow tick means you did something extra, on top of your plan's workouts":
    'علامة الصح المفرّغة: نشاط إضافي إلى جانب تمارين خطتك',
  'something extra': 'نشاط إضافي',
  'We calculate your strength rank from barbell lifts. Your plan works without a rank.':
    'تُحسب رتبة القوة من تمارين البار، وخطتك لا تحتاج إلى رتبة.',
  'Show the rank': 'اعرض الرتبة',
  'Duration of {workouts}': 'مدة {workouts}',
  'With your food targets, expect to lose {foodPace} a week and get there in about {weeks} • edit':
    'وفق أهداف طعامك، ينقص وزنك {foodPace} في الأسبوع، فتبلغ هدفك بعد نحو {weeks} • عدّل',
  '{pace} a week, a safe pace • edit': '{pace} في الأسبوع، وتيرة آمنة • عدّل',
  '{pace} a week • edit': '{pace} في الأسبوع • عدّل',
  "Weigh yourself in the morning before you eat, so you can compare one day with another. You don't earn gems for logging your weight.":
    'قِس وزنك صباحًا قبل الأكل لتكون المقارنة دقيقة. تسجيل الوزن لا يُكسبك جواهر.',
  "That's a change of more than about 1% of your weight a week. For your health and your muscles, give yourself more time.":
    'بهذه المدة يتغيّر وزنك بأكثر من ١٪ تقريبًا في الأسبوع. اختر مدة أطول حفاظًا على صحتك وعضلاتك.',
  'Log your current weight first.': 'سجّل وزنك الحالي أولًا.',
  'Your entries': 'أوزانك المسجّلة',
  'Remove goal': 'احذف الهدف',
  'Based on your log; you decide': 'من سجلك، والقرار لك',
  'A look at your log, not a measure of muscle growth. Nothing changes without your OK.':
    'هذه مراجعة لسجلك وليست قياسًا لنمو العضلات. لا يتغير شيء دون موافقتك.',
  "The calories burned are a rough estimate from your bodyweight at that time and the kind of workout. The duration includes rest. Mobility sessions aren't counted. Your food target already includes these calories.":
    'السعرات المحروقة تقدير محسوب من وزنك في ذلك الوقت ونوع التمرين. المدة تشمل الراحة، وجلسات المرونة غير محسوبة. وهدف طعامك يشمل هذه السعرات أصلًا.',
  'We measure your progress by what you logged, not by guesses about muscle growth.':
    'نقيس تقدمك بما سجّلته، لا بتوقعات عن نمو العضلات.',
  "Log a steady walk or run of at least 10 minutes with its distance and your average heart rate, and add your birth year. Then we'll estimate your fitness. It isn't a lab test.":
    'لنقدّر لياقتك، سجّل مشيًا أو جريًا بسرعة ثابتة لمدة ١٠ دقائق أو أكثر، مع المسافة ومتوسط النبض، واكتب سنة ميلادك. هذا تقدير، وليس قياسًا في مختبر.',
  "Every number here comes from what you logged. Where there's a “?” next to one, tap it to see how it's calculated.":
    'كل رقم هنا مما سجّلته. إن كان بجانبه «؟» فاضغط عليها لتعرف كيف حُسب.',
  'Choose a weight to reach': 'اختر وزنًا تصل إليه',
  'Effort, and how many more reps you could have done': 'الجهد والتكرارات الاحتياطية',
  'How much you trained each muscle • muscles that need more work':
    'مقدار تمرين كل عضلة • عضلات تحتاج إلى تمرين أكثر',
  'The last 4 weeks, compared with the 4 before. We judge strength by your best set: its weight and reps.':
    'آخر ٤ أسابيع مقارنةً بالأربعة التي قبلها. تُحسب القوة من أفضل مجموعة لك: وزنها وتكراراتها.',
  'The 7 days before today, compared with the week before':
    'الأيام السبعة قبل اليوم مقارنةً بالأسبوع الذي قبلها',
  'You logged much less than your target.': 'ما سجّلته أقل بكثير من هدفك.',
  'You ate more than your target.': 'أكلت أكثر من هدفك.',
  'If you ate more than this, log the rest. If not, eat closer to your target: too little food costs you muscle.':
    'إن كنت أكلت أكثر من ذلك، فسجّل الباقي. وإلا فاقترب من هدفك: قلة الأكل الشديدة تُفقدك العضلات.',
  'On average, {kcal} of {targetKcal} kcal a day.': 'في المتوسط: {kcal} من {targetKcal} سعرة في اليوم.',
  'On average, {kcal} of {targetKcal} kcal and {protein} of {targetProtein} g of protein a day.':
    'في المتوسط: {kcal} من {targetKcal} سعرة، و{protein} من {targetProtein} جم بروتين في اليوم.',
  'Looking at your photos…': 'جارٍ فحص صورك…',
  'After your first check-in you can compare new photos with it here, offline.':
    'بعد حفظ أول صور متابعة يمكنك أن تقارن بها صورك الجديدة هنا، دون إنترنت.',
  'Needs work: ': 'تحتاج إلى تمرين أكثر: ',
  "Remind me to take photos when they're due and when I get stronger":
    'ذكّرني بالتقاط الصور في موعد المتابعة وعندما تزيد قوتي',
  'Your first check-in sets the starting point.': 'أول متابعة هي نقطة البداية للمقارنة.',
  'With all 3 photos (front, side, back), you see your back and legs better.':
    'بالصور الثلاث (من الأمام والجانب والخلف) يظهر ظهرك وساقاك بوضوح أكبر.',
  'Last photo in this pose': 'آخر صورة بهذه الوقفة',
  "These muscles come earlier in the workout and get extra sets. That's all that changes.":
    'تأتي هذه العضلات مبكرًا في التمرين، وبمجموعات إضافية. لن يتغير شيء آخر.',
  'Your log says the same: you do about {sets} a week, and the target is {target}.':
    'يؤكد سجلك ذلك: نحو {sets} في الأسبوع، والهدف {target}.',
  'An estimate: light and angle matter. The trend over several check-ins tells you more than any single number.':
    'رقم تقريبي يتأثر بالإضاءة وزاوية التصوير. تغيّره على مدى عدة متابعات أهم من رقم واحد.',
  'The sum of weight × reps in your last workout, with your bodyweight in push-ups and the like.':
    'مجموع (الوزن × التكرارات) في آخر تمرين، ومعه وزن جسمك في الضغط وما يشبهه.',
  'The sum of weight × reps in your last {workouts}, counting your bodyweight in push-ups and the like.':
    'مجموع (الوزن × التكرارات) في آخر {workouts}، ومعه وزن جسمك في الضغط وما يشبهه.',
  "We multiply each weight you logged by its reps and add it all up. Warm-up sets don't count. If you hold a dumbbell in each hand, we count both, and plates logged for one side count twice. Bands, and the help a machine gives you, don't count.":
    'نضرب كل وزن سجّلته في عدد تكراراته ونجمع النواتج، من دون مجموعات الإحماء. إن كان في كل يد دمبل حسبنا الدمبلين، وإن سجّلت أقراص جانب واحد حسبناها مرتين. ولا نحسب مساعدة الجهاز ولا حبال المقاومة.',
  "What does a bad night's sleep change?": 'ما الذي تغيّره ليلة نوم سيئة؟',
  '{value1}. Where do they come from?': '{value1}، من أين تأتي؟',
  "You've stopped getting stronger in several exercises, so we're moving to the {value1} early. The change helps you get stronger again.":
    'توقف التقدم في عدة تمارين، لذلك ننتقل مبكرًا إلى {value1}. وهذا التغيير يساعدك على التقدم من جديد.',
  "A lighter week (half the sets, weights about 10% lighter) gives your body a rest before it gets tired, and you lose no muscle. It's up to you.":
    'أسبوع تخفيف (نصف المجموعات، ووزن أخف بنحو ١٠٪) يريح جسمك قبل أن يتعب، دون أن تخسر عضلات. القرار لك.',
  "A lighter week (half the sets, weights about 10% lighter) helps your strength and energy come back, and you lose no muscle. It's up to you.":
    'أسبوع تخفيف (نصف المجموعات، ووزن أخف بنحو ١٠٪) يساعدك على استعادة قوتك وطاقتك دون أن تخسر عضلات. القرار لك.',
  "An estimate: your max is dropping about {value1}% a week. Usually it's tiredness, or too little sleep or food. Check those before you add weight.":
    'تقدير: ينخفض أقصى وزن متوقع لك بنحو {value1}٪ في الأسبوع. السبب غالبًا الإرهاق أو قلة النوم أو الطعام. راجع هذه الأسباب قبل أن تزيد الوزن.',
  'Over the last 3 weeks, your {value1} got about {value2} a week (target {value3}). Add some?':
    '{value1}: المتوسط {value2} في الأسبوع خلال آخر ٣ أسابيع، والهدف {value3}. هل نضيف قليلًا؟',
  'Reach your weekly goal every week for 3 months': 'حقّق هدفك الأسبوعي ٣ أشهر على التوالي',
  '{value1} done. Take 3 photos today. In a few weeks, compare them with new ones, and the AI will show which muscles need more work.':
    'أنهيت {value1}. التقط ٣ صور اليوم لتقارن بها بعد بضعة أسابيع، وليبيّن لك الذكاء الاصطناعي العضلات التي تحتاج إلى تمرين أكثر.',
  '{value1} since your last photos. Take new ones in the same spot and light, in the morning before eating, and see what changed.':
    'آخر صورك كانت قبل {value1}. التقط صورًا جديدة في المكان نفسه والإضاءة نفسها، صباحًا قبل الأكل، وانظر ما تغيّر.',
  Improved: 'تحسّن',
  'No visible change': 'لا يظهر فرق',
  'Less muscle than last time': 'عضلات أقل من المرة السابقة',
  'Upper and lower body balanced': 'عضلات أعلى جسمك وأسفله متوازنة',
  'Left and right even': 'الجانبان متساويان',
  'Too dark': 'الصورة مظلمة',
  Blurry: 'الصورة مهتزة',
  'Baggy clothing': 'ملابس واسعة',
  'Your pose hides some muscles': 'الوقفة تخفي بعض العضلات',
  Gold: 'ذهب',
  '3M': '٣ أشهر',
  'Your goal date is here': 'حان موعد هدفك',
  'Your goal date is here • change it': 'حان موعد هدفك • عدّله',
  planned: 'في الخطة',
  'Your first finished workout earns 10 gems.': 'أول تمرين تنهيه يكسبك ١٠ جواهر.',
  locked: 'مقفل',
  'Log it and see how it changes': 'سجّله لترى كيف يتغيّر',
  'Past check-ins': 'المتابعات السابقة',
  '2. Compare by eye': '٢. قارن بعينك',
  'Compare the photos yourself': 'قارن بعينك',
  'Take these photos again': 'التقط هذه الصور مجددًا',
  'Time for your check-in: take your photos today.': 'حان موعد المتابعة: التقط صورك اليوم.',
  'How to take photos you can compare': 'كيف تلتقط صورًا تصلح للمقارنة',
  'Needs work': 'عضلات تحتاج إلى تمرين أكثر',
  'Hide details': 'أخفِ التفاصيل',
  'Partly visible': 'ظاهرة جزئيًا',
  Strengths: 'نقاط قوتك',
  "Couldn't prepare that photo. Try again.": 'لم نتمكن من تجهيز هذه الصورة. حاول مجددًا.',
  'Muscles that need more work': 'عضلات تحتاج إلى تمرين أكثر',
  'Your log shows no clear difference between your left and right sides.':
    'لا فرق واضحًا بين الجانبين في سجلك.',
  'Muscle mastery • left/right balance': 'خبرتك في تدريب كل عضلة • توازن الجانبين',
  'Not unlocked yet': 'لم تُفتح بعد',
  'Log {count} more barbell lift to unlock your rank': 'تمارين البار المتبقية لتظهر رتبتك: {count}',
  'Barbell lifts to log before you get your rank: {count}': 'تمارين البار المتبقية لتظهر رتبتك: {count}',
  "Men's table • Change": 'جدول الرجال • غيّر',
  "Women's table • Change": 'جدول النساء • غيّر',
  'Log a set of {reps} or fewer to unlock your rank': 'سجّل مجموعة من {reps} أو أقل لتظهر رتبتك',
  Rising: 'يرتفع',
  Falling: 'ينخفض',
  Plateau: 'متوقف عن التقدم',
  '{badges} • latest “{title}”': '{badges} • الأحدث: «{title}»',
  'Your first finished workout unlocks the first badge': 'أول تمرين تُكمله يمنحك أول وسام',
  'How are these calculated?': 'كيف نحسب هذه الأرقام؟',
  'A record is a set whose estimated max beats all your earlier sets of that exercise. Above 12 reps, doing more reps with the same weight counts too.':
    'يُحتسب لك رقم شخصي عندما يصبح أقصى وزن متوقع لك في التمرين أعلى من كل ما سبقه. وفي المجموعات التي تزيد على ١٢ تكرارًا، تُحتسب أيضًا زيادة التكرارات بالوزن نفسه.',
  'A good day for light movement': 'يوم مناسب لحركة خفيفة',
  'Below average for your age': 'أقل من المتوسط بالنسبة إلى عمرك',
  'Average for your age': 'متوسط بالنسبة إلى عمرك',
  'Excellent for your age': 'ممتاز بالنسبة إلى عمرك',
  "Sample: here you'd see what has improved.": 'مثال: هنا يظهر ما تحسّن.',
  reminders: 'تذكير',
  Improving: 'يتحسن',
  'Reach your weekly goal 12 weeks in a row': 'حقّق هدفك الأسبوعي في ١٢ أسبوعًا على التوالي',
  'Take your starting photos so you can compare later.': 'التقط صور البداية لتقارن بها لاحقًا.',
  'Add {pose} photo': 'أضف صورة {pose}',
  'Set a new goal': 'حدّد هدفًا جديدًا',
  'If you miss one day this month, your count carries on': 'لا ينقطع التزامك إن فاتك يوم واحد هذا الشهر',
  'Built from your goals and program. No extra gems.':
    'تأتي المهمة من أهدافك وبرنامجك، ولا تمنحك جواهر إضافية.',
  'Enter the weight of the bar and the plates together. Any working set counts.':
    'اكتب وزن البار والأقراص معًا. وكل مجموعة أساسية تُحتسب.',
  'How often?': 'كل كم أسبوع؟',
  'This comparison happens on your phone, offline.': 'تجري هذه المقارنة على هاتفك، دون إنترنت.',
  'Optional • photos every few weeks': 'اختياري • صور كل بضعة أسابيع',
  "These photos weren't saved as a check-in.": 'لم تُحفظ هذه الصور ضمن صور المتابعة.',
  "You're clearly stronger, so your body has probably changed too":
    'زادت قوتك بوضوح، والأرجح أن شكلك تغيّر أيضًا',
  'Your program is focusing on {muscles} until {date}.': 'يركّز برنامجك على {muscles} حتى {date}.',
  'Pick a muscle above': 'اختر عضلة من الخيارات أعلاه',
  'You can end this focus any time.': 'يمكنك إيقاف هذا التركيز في أي وقت.',
  'Change since your first check-in': 'التغيّر منذ أول متابعة',
  'Show {n} more': 'اعرض {n} أخرى',
  '{n} more': '{n} غيرها',
  'and {n} more': 'و{n} غيرها',
  'Previous month': 'الشهر السابق',
  'Next month': 'الشهر التالي',
  'No workouts this month': 'لا تمارين هذا الشهر',
  'No matching workouts. Change the search or dates.': 'لا تمارين مطابقة. جرّب كلمة أو تاريخًا آخر.',
  'Choose a goal for a muscle or a lift': 'حدّد هدفًا لعضلة أو تمرين',
  'No sets logged this week yet.': 'لم تسجّل أي مجموعة هذا الأسبوع بعد.',
  "Your sets this week were gentle, so they don't count here: only sets that build muscle do.":
    'مجموعاتك هذا الأسبوع خفيفة، ولا نحسب هنا إلا ما يبني العضلات.',
  'How is the rank calculated?': 'كيف تُحسب الرتبة؟',
  'Set your first goal': 'حدّد أول هدف',
  'Log how you feel today': 'سجّل شعورك اليوم',
  'No completed workouts yet': 'لم تُكمل أي تمرين بعد',
  'Search muscles': 'ابحث عن عضلة',
  'We found no muscle with that name.': 'لا توجد عضلة بهذا الاسم.',
  'You reach the next rank at an estimated max of {value1} (now {value2})':
    'تبلغ الرتبة التالية حين يصل أقصى وزن متوقع لك إلى {value1} (الآن {value2})',
  '{value1} in a row. How is this counted?': '{value1} من الالتزام. كيف يُحسب؟',
  'Level {value1}. What does that mean?': 'ما معنى المستوى {value1}؟',
  "Sample: you'd see a note on the muscle here.": 'مثال: هنا تظهر ملاحظة عن العضلة.',
  "Sample: you'd see the reason here.": 'مثال: هنا يظهر السبب.',
  "Sample: you'd see a note on posture here.": 'مثال: هنا تظهر ملاحظة عن وقفتك.',
  "Sample: here you'd see what to focus on.": 'مثال: هنا يظهر ما ينبغي أن تركّز عليه.',
  "Sample: you'd see a small tip here.": 'تجربة: هنا تظهر نصيحة صغيرة.',
  'Start a challenge': 'ابدأ تحديًا',
  'Muscle goal': 'هدف لعضلة',
  Won: 'فزت به',
  'How much each muscle worked (estimate)': 'مقدار تمرين كل عضلة (تقدير)',
  'What might help?': 'ما الذي قد يساعدك؟',
  '{sets} in 7 days • last trained {date}': '{sets} في ٧ أيام • آخر تمرين {date}',
  '{period}: your weight went from {from} to {to}.': '{period}: تغيّر وزنك من {from} إلى {to}.',
  'Overall strength rank': 'رتبة القوة العامة',
  'Reach your weekly goal 4 weeks in a row': 'حقّق هدفك الأسبوعي ٤ أسابيع على التوالي',
  '{value1}{value2} Your physique has probably changed too. {value3}':
    '{value1}{value2} الأرجح أن شكل عضلاتك تغيّر أيضًا. {value3}',
  'You missed one day this month, but your count carried on': 'فاتك يوم واحد هذا الشهر، واستمر العد',
  'You missed more than one day this month, so your count started again':
    'فاتك أكثر من يوم هذا الشهر، فبدأ العد من جديد',
  'Compare with {date} ({days} ago)': 'قارن بصور {date} (قبل {days})',
  '{date} • compared with photos from {days} earlier': '{date} • مقارنةً بصور أقدم بـ{days}',
  'your strength dropped on {en}': 'تراجع أداؤك في {en}',
  Retake: 'أعد التصوير',
  'several nights of little sleep': 'قلة نوم لعدة ليالٍ',
  'Muscle growth: high (estimate)': 'نمو العضلة: كبير (تقدير)',
  'More muscle in the lower body than in the upper': 'عضلات الجزء السفلي أكبر من عضلات الجزء العلوي',
  'Goal reached: {weight}': 'بلغت هدفك: {weight}',
  '+ Challenge': '+ تحدٍّ',
  'A month with every workout done': 'شهر أتممت فيه كل تمارينك',
  'Reach your weekly goal in every week of a month': 'حقّق هدف الأسبوع في كل أسابيع الشهر',
  '{value1}% stronger than in your first 3 workouts': 'زادت قوتك {value1}٪ مقارنةً بأول ٣ مرات',
  'Lift goal': 'هدف لرفعة معيّنة',
  'New measurement': 'قياس جديد',
  'Save measurement': 'احفظ القياس',
  Delete: 'احذف',
  Keep: 'رجوع',
  'Weight in kg': 'وزنك بالكيلوغرام',
  '{value1} / {value2} sets': 'المجموعات: {value1} من {value2}',
  'Muscle by muscle': 'كل عضلة على حدة',
  'Estimated VO2max (ml/kg/min) · lately {low}–{high}': 'تقدير VO₂max (مل/كجم/د) • مؤخرًا {low}–{high}',
  'Workouts this week: {value1} of {value2} • This month: {value3}, weeks on target: {value4} of {value5}':
    'تمارين هذا الأسبوع: {value1} من {value2} • أيام التمرين هذا الشهر: {value3}، والأسابيع التي حققت فيها هدفك: {value4} من {value5}',
  'Workouts this week: {value1} of {value2}, {value3}-week streak':
    'تمارين الأسبوع: {value1} من {value2}، أسابيع الالتزام: {value3}',
  'Train on every planned day for a whole week': 'تمرّن في كل أيامك المقررة خلال أسبوع كامل',
  Unsure: 'لسنا متأكدين',
  'The workout was too hard for me': 'كان التمرين صعبًا عليّ',
  'Last physique check-in: {value1} ago{value2}': 'آخر صور متابعة: قبل {value1}{value2}',
  'Take the first photo': 'التقط أول صورة',
  'your strength dropped on {value1}': 'تراجع أداؤك في {value1}',
  'You missed {value1}. Carry on from where you left off.': 'فاتك تمرين {value1}. تابع من حيث توقفت.',
  'New records': 'أرقام شخصية جديدة',
  'Lighter work': 'خفّف التمرين',
  '{side}: about {gap}% weaker • {workouts}': '{side}: أضعف بنحو {gap}٪ • {workouts}',
  '{set} • next rank: {next}': '{set} • الرتبة التالية: {next}',
  'Average estimated max of recent weeks: about {load}':
    'متوسط أقصى وزن متوقع في الأسابيع الأخيرة: نحو {load}',
  '{date} • estimated max {load}': '{date} • أقصى وزن متوقع {load}',
  'Average of your ranked lifts ({count}), rounded down': 'متوسط {moves}، مقرَّبًا إلى الأدنى',
  '{workouts} in all, with cardio and mobility.': '{workouts} إجمالًا، مع الكارديو والمرونة.',
  'Likely ready': 'جاهز غالبًا',
  'Highest volume in a set': 'أعلى حجم في مجموعة',
  'Highest volume in a day': 'أكبر حجم تمرين في يوم واحد',
  'Check-ins: {n}': 'المتابعات: {n}',
  'Add this focus to my program': 'ركّز عليها في برنامجي',
  'Bigger muscles, but less clearly defined': 'العضلات أكبر لكنها أقل وضوحًا',
  'The photos are too large, or some are missing. Take them again.': 'الصور كبيرة جدًا أو ناقصة. أعد التصوير.',
  'Close to your last rep': 'قريبة من آخر تكرار تستطيعه',
  'Reps you could still have done (average)': 'متوسط التكرارات الاحتياطية',
  'Total weight lifted': 'مجموع ما رفعته',
  'Weight lifted in all': 'مجموع ما رفعته',
  'Weight lifted per workout': 'مجموع الأوزان التي رفعتها في كل تمرين',
  'A 10-minute mobility session': 'جلسة مرونة مدتها ١٠ دقائق',
  'Physique check-in (optional)': 'صور المتابعة (اختيارية)',
  'Physique check-in with AI (optional)': 'مراجعة صور المتابعة بالذكاء الاصطناعي (اختيارية)',
  'Progress by type': 'تقدّمك حسب نوع التمرين',
  'Tired, go lighter': 'متعب، خفّف التمرين',
  'Sets: {value1} · counted as {value2}': 'المجموعات: {value1} • المحتسب منها: {value2}',
  '5 minutes of cardio in a workout': '٥ دقائق كارديو في تمرين واحد',
  'You chose a check-in every {value1}.': 'اخترت التقاط صور المتابعة كل {value1}.',
  'Compare two dates': 'قارن بين تاريخين',
  '{value1} / {value2} gems to level {value3}': '{value1} من {value2} جوهرة لبلوغ المستوى {value3}',
  'Muscles show as clearly as before': 'وضوح العضلات كما هو',
  'Optional • only training days count': 'اختياري • بعدد أيام التمرين فقط',
  'Sets: {sets} • {next} to the next level': 'مجموعات: {sets} • المتبقي للمستوى القادم: {next}',
  'Working sets': 'المجموعات الأساسية',
  'Working sets: {sets}': 'المجموعات الأساسية: {sets}',
  'Your next goal is the next stage in Care mode.': 'هدفك التالي هو المرحلة التالية في وضع العناية.',
  'Your stages in Care mode': 'مراحلك في وضع العناية',
  'See your stages': 'اعرض مراحلك',
};
