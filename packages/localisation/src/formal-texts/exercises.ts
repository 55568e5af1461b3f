/** Of exercises, their places and kit, pictures and loads. */
export const EXERCISES_TEXTS: Readonly<Record<string, string>> = {
  '1M': 'شهر',
  '1Y': 'سنة',
  'Stay seated: you do it on a chair just as you would standing up.':
    'ابقَ جالسًا: يؤدّى هذا التمرين على الكرسي كما يؤدّى وقوفًا.',
  Shins: 'قصبة الساق',
  'Bending and straightening your elbows, which turns it into a press.':
    'ثني المرفقين وفردهما، فتصبح الحركة دفعًا.',
  'Standing on one side of the band instead of on its middle, so that it slips.':
    'الوقوف على طرف حبل المقاومة بدل منتصفه، فينزلق.',
  'Pull with your elbows, not your hands.': 'اسحب بمرفقيك لا بيديك.',
  'Using a loose door frame or standing on a slippery floor.':
    'الإمساك بإطار باب غير ثابت أو الوقوف على أرض زلقة.',
  'Start with the least resistance, and stop if you feel pain.': 'ابدأ بأقل مقاومة، وتوقف إن شعرت بألم.',
  'These are anatomical targets. Training volume only covers the muscle groups tracked by the app; estimates are not percentages of muscle activation.':
    'هذه هي العضلات التي تعمل في الحركة. لا يشمل حجم التمرين إلا العضلات التي يتابعها التطبيق، والتقديرات ليست نسب تنشيط للعضلات.',
  'A breathing exercise, not a set that trains your belly muscles.': 'تمرين تنفّس، وليس مجموعة مقاومة للبطن.',
  'Bouncing, pushing into pain instead of a mild stretch, or holding your breath.':
    'الارتداد أثناء الإطالة، أو الضغط إلى حد الألم بدل الاكتفاء بشد خفيف، أو حبس النفس.',
  "Keep breathing: out on the hard part, in on the way back. If you can't stay steady while you breathe, choose an easier version.":
    'واصل التنفس: ازفر مع الجهد وخذ نفسًا مع الرجوع. إن لم تستطع الثبات وأنت تتنفس، فاختر شكلًا أسهل للتمرين.',
  "Using more resistance than you can control, continuing through pain or forcing someone else's range of motion.":
    'استخدام مقاومة تفوق قدرتك على التحكم، أو الاستمرار مع الألم، أو تقليد مدى حركة شخص آخر.',
  'Straighten your arms again, keeping your upper arms still and your elbows in.':
    'افرد ذراعيك مجددًا دون أن يتحرك مرفقاك أو ينفتحا إلى الجانبين.',
  'Turn from your waist, not with your arms, and keep breathing.':
    'اجعل الحركة من خصرك لا من ذراعيك، وواصل التنفس.',
  'Press only as hard as is comfortable, and keep the roller or ball off bones and joints.':
    'ليكن الضغط مريحًا، وابتعد عن العظام والمفاصل.',
  'Hold and breathe for 20 to 30 seconds, and come down if your lower back hurts.':
    'اثبت وتنفّس من ٢٠ إلى ٣٠ ثانية، وانزل إن آلمك أسفل ظهرك.',
  'Walk until your breathing settles, then repeat. Stop if you feel pain or dizziness.':
    'امشِ حتى يهدأ تنفسك، ثم كرر. توقف إن شعرت بألم أو دوار.',
  'Come down slowly without letting your ankles roll out.': 'انزل ببطء دون أن يميل كاحلاك إلى الخارج.',
  'Lift your top leg with your toes pointing forward, not up.':
    'ارفع الساق العليا، وأصابع قدمها متجهة إلى الأمام لا إلى أعلى.',
  'Hold still for a second without letting your knees fall inwards, then stand up.':
    'اثبت لمدة ثانية دون أن تميل ركبتاك إلى الداخل، ثم قف.',
  'Steady yourself for a moment, then hop to the other side, keeping your knee in line with your toes.':
    'اثبت لحظة ثم اقفز عائدًا، وركبتك في اتجاه أصابع قدمك.',
  'Return under control, and stop if you feel pain or dizziness.': 'ارجع بتحكم، وتوقف إن شعرت بألم أو دوار.',
  'Let the bar rise slowly. If your shoulders are stiff, pull to your chest instead.':
    'أرجع البار ببطء. إن كانت كتفاك متيبستين فاسحبه إلى صدرك.',
  'Press the bar up until your arms are straight. If your shoulders are stiff, press from the front instead.':
    'ادفع البار إلى أعلى حتى تستقيم ذراعاك. إن كانت كتفاك متيبستين فادفعه من أمام رأسك بدلًا من خلفه.',
  'Lower your chest slowly, with your elbows pointing back rather than straight out to the sides.':
    'اثنِ مرفقيك وأنزل صدرك ببطء، ومرفقاك مائلان إلى الخلف لا مفتوحان إلى الجانبين.',
  'Land quietly with your knees bent, without letting them fall inwards, then find your balance.':
    'اهبط بهدوء بركبتين مثنيتين لا تميلان إلى الداخل، واثبت.',
  'Hold in one straight line, and come back before your wrists hurt.':
    'اثبت وجسمك على خط مستقيم، وارجع قبل أن يؤلمك رسغاك.',
  'Lean forward from your hips, not your back, with your hands in front of you.':
    'انحنِ إلى الأمام من حوضك لا من ظهرك، ويداك أمامك.',
  'Lift your chest slowly with your hips on the floor, and stop if your lower back hurts.':
    'ارفع صدرك ببطء وحوضك على الأرض، وتوقف إن آلمك أسفل ظهرك.',
  'Push your forearm gently towards the floor with the other hand, and stop before it hurts.':
    'ادفع ساعدك برفق نحو الأرض بيدك الأخرى، وتوقف قبل الألم.',
  'Lower your hips slowly and lean forward until you feel a stretch in your glute, not in your knee.':
    'أنزل حوضك ببطء وانحنِ إلى الأمام حتى تشعر بشد في مؤخرتك، لا في ركبتك.',
  'Stop for sharp joint or tendon pain.': 'توقف إن شعرت بألم حاد في المفصل أو الوتر.',
  "Breathe calmly throughout; don't hold your breath. When you can't breathe and stay still at the same time, the set is over.":
    'تنفّس بهدوء طوال الثبات ولا تحبس أنفاسك. إن لم تستطع التنفس والثبات معًا، فقد انتهت المجموعة.',
  'Warm up your wrists and start in a push-up position on a soft floor.':
    'بعد إحماء رسغيك، ابدأ من وضع الضغط على أرض غير قاسية.',
  'Move from your shoulders, not your hips.': 'اجعل الحركة من كتفيك لا من حوضك.',
  'Stretch only lightly, never into pain.': 'إطالة خفيفة فقط، ودون أي ألم.',
  'Starting without warming up your shoulders.': 'أداء الحركة دون إحماء الكتفين.',
  'Look ahead, not down.': 'انظر أمامك لا إلى أسفل.',
  'Keep your chest facing forward, not towards the floor.': 'صدرك متجه إلى الأمام لا إلى الأرض.',
  "Using a band that's torn or not firmly attached.": 'استخدام حبل مقاومة ممزق أو غير مثبّت.',
  'What counts is how far you lean forward, not how low you go.': 'المهم هو الميل إلى الأمام، لا عمق النزول.',
  'Start with your shoulder pulled down, not from a loose hang.': 'ابدأ وكتفك مشدودة إلى أسفل، لا مرتخية.',
  'Bring your chest to the bar, not just your chin.': 'أوصل صدرك إلى العقلة، لا ذقنك فقط.',
  "Using a bench or bar that isn't steady.": 'مقعد أو بار غير ثابت.',
  'Using a bar that can move.': 'استخدام بار غير مثبّت جيدًا.',
  'Doing too many reps the first time, which leaves you sore for days.':
    'الإكثار من التكرارات في المرة الأولى، فتؤلمك عضلاتك أيامًا.',
  "When you can't lower yourself slowly any more, end the set.":
    'إن لم تعد تستطيع النزول ببطء فأوقف المجموعة.',
  'Push your hips forward and up, not only your legs.':
    'ادفع حوضك إلى الأمام وإلى أعلى، ولا تكتفِ برفع ساقيك.',
  'Rest on your shoulder blades, not on your neck.': 'استند إلى لوحي كتفيك لا إلى رقبتك.',
  'Breathe calmly the whole time. Put a cushion under your belly if your back feels uncomfortable.':
    'تنفّس بهدوء طوال الوقت، وضَعْ وسادة تحت بطنك إن لم يكن ظهرك مرتاحًا.',
  'Get up if the pain moves further down your leg.': 'انهض إن امتد الألم أكثر نحو قدمك.',
  'Stay in a comfortable range. Stop if pain builds, turns sharp, spreads down an arm or leg, or you feel tingling.':
    'ابقَ في مدى مريح. توقف إن زاد الألم أو صار حادًا أو امتد إلى ذراعك أو ساقك، أو شعرت بوخز.',
  'Stay in a comfortable range. Stop if pain builds, turns sharp, or tingling lingers or spreads further down the arm or leg.':
    'ابقَ في مدى مريح. توقف إن زاد الألم أو صار حادًا، أو استمر الوخز أو امتد أكثر في الذراع أو الساق.',
  'Press steadily and comfortably, not as hard as you can.': 'اضغط ضغطًا ثابتًا مريحًا، لا بكل قوتك.',
  'Bring your fingers and thumb together and put a light rubber band around them.':
    'ضم أصابعك وإبهامك وضَعْ حولها رباطًا مطاطيًا خفيفًا.',
  'Lean less or place your hands higher if your wrists hurt.': 'قلّل الميل أو ارفع يديك أكثر إن آلمك رسغاك.',
  'A light pull in the back of your thigh is fine; sharp pain is not.':
    'شد خفيف خلف الفخذ مقبول، أما الألم الحاد فلا.',
  'Lift the arm that hurts and rest that hand on top of your head.':
    'ارفع ذراعك التي تؤلمك وأرِح يدها على رأسك.',
  "Leave it out if it doesn't make your arm feel better.": 'اترك هذا الوضع إن لم يخفف ألم ذراعك.',
  'Stop before your jaw clicks or hurts.': 'توقف قبل أي طقطقة أو ألم.',
  "It's fine if your hands don't reach the wall.": 'لا بأس إن لم تلمس يداك الحائط.',
  'Use a thinner towel if your back feels uncomfortable.': 'استخدم منشفة أرق إن لم يكن ظهرك مرتاحًا.',
  "Your head doesn't have to touch the wall.": 'ليس من الضروري أن يلمس رأسك الحائط.',
  'Stand tall but relaxed, not stiff like a soldier.': 'وقفة مريحة ومنتصبة، لا مشدودة كوقفة الجندي.',
  'Press lightly: nothing moves, and nothing should hurt.': 'اضغط برفق، دون حركة ودون ألم.',
  'Stop before it starts to hurt.': 'توقف قبل أن يبدأ الألم.',
  'The last push comes from your shoulders, not your back.': 'الدفعة الأخيرة من كتفيك لا من ظهرك.',
  "If you can't talk, you're squeezing too hard.": 'إن لم تستطع الكلام فأنت تشد أكثر من اللازم.',
  "Keep your chin slightly tucked and don't bend your neck forward.":
    'اسحب ذقنك إلى الداخل قليلًا، ولا تثنِ رقبتك إلى الأمام.',
  'Bend at your hips, not your back.': 'انحنِ من حوضك لا من ظهرك.',
  'Jump higher instead of swinging your arms faster.': 'زد ارتفاع القفزة، لا سرعة ذراعيك.',
  'The swing comes from the shoulders, not the legs.': 'الأرجحة من الكتفين لا من الساقين.',
  'Carrying on when your shoulders hurt.': 'الاستمرار رغم ألم الكتفين.',
  'Move at the hips, not the spine.': 'اجعل الحركة من حوضك لا من ظهرك.',
  'Throw the sandbag with your hips, not your arms.': 'ارمِ كيس الرمل بقوة حوضك لا بذراعيك.',
  'Pulling without checking that the way behind you is clear.': 'عدم التأكد من خلو الطريق خلفك.',
  'Stop for sharp pain or dizziness.': 'توقف إن شعرت بألم حاد أو دوار.',
  'Climb with your legs, not your arms.': 'اصعد بساقيك لا بذراعيك.',
  'Push with your legs, not your arms.': 'ادفع بساقيك لا بذراعيك.',
  'Lift with your hips, not your biceps.': 'ارفع الوزن بقوة حوضك لا بذراعيك.',
  "Your arms finish the pull; they don't start it.": 'الذراعان تكملان السحب ولا تبدآنه.',
  'When you catch the bar, let it rest on your shoulders, not in your hands.':
    'يستقر البار على كتفيك لا في يديك.',
  'Using uneven blocks.': 'وضع البار على مكعبات غير متساوية.',
  'Do this only if your shoulders are mobile and free of pain. Rest the bar on your upper back with a grip slightly wider than your shoulders.':
    'ضع البار على أعلى ظهرك بقبضة أوسع من كتفيك قليلًا. يحتاج هذا التمرين إلى كتفين مرنتين لا تؤلمانك.',
  'Lower your elbow if the front of your shoulder hurts.': 'أنزل مرفقك إن آلمتك مقدمة كتفك.',
  'Keep your elbow slightly bent.': 'أبقِ المرفق مثنيًا قليلًا لا مفرودًا تمامًا.',
  'Put a cushion under your hips if your knees hurt.': 'ضع وسادة تحت حوضك إن آلمتك ركبتاك.',
  "Rest your knees on a cushion if they don't reach the floor.": 'أرح ركبتيك على وسادة إن لم تصلا إلى الأرض.',
  'Lean sideways, not forward.': 'انحنِ إلى الجانب لا إلى الأمام.',
  'Feel the stretch in the backs of your thighs, not behind your knees.':
    'اشعر بالشد خلف فخذيك لا خلف ركبتيك.',
  'Move from your upper back, not your lower back.': 'اجعل الحركة من أعلى ظهرك لا من أسفله.',
  'Go slowly and skip any part of the circle that hurts.': 'تحرّك ببطء، وتخطَّ أي جزء مؤلم من الدائرة.',
  'Stay within a comfortable range. Stop for sharp pain or tingling.':
    'ابقَ في مدى مريح. توقف إن شعرت بألم حاد أو وخز.',
  'Circle from the hip, not from the back.': 'الدائرة من الورك لا من الظهر.',
  "Bend your knees if you can't reach your toes.": 'اثنِ ركبتيك إن لم تصل يداك إلى أصابع قدميك.',
  'Get into position under the bar without bending over.': 'اتخذ وضعك تحت البار وظهرك مستقيم.',
  'Letting the bands or chains pull harder on one side than on the other.':
    'تركيب حبال المقاومة أو السلاسل بحيث تشد جانبًا أكثر من الآخر.',
  "Using blocks that aren't steady.": 'استخدام مكعبات غير ثابتة.',
  "Using a half-full keg: what's inside moves suddenly.": 'برميل نصف ممتلئ: يتحرك ما بداخله فجأة.',
  'Leaving the end of the bar loose.': 'ترك طرف البار دون تثبيت.',
  'Rest the bar on your upper back, not your neck, and hold it with your hands close to your shoulders.':
    'ضع البار على أعلى ظهرك لا على رقبتك، وأمسكه بقبضة قريبة من كتفيك.',
  "At the top, squeeze your glutes and don't lean back.":
    'في نهاية الحركة شد مؤخرتك ولا تمِل بظهرك إلى الخلف.',
  "Lower the bar as far as your flexibility allows; it doesn't have to touch the floor.":
    'أنزل البار بقدر ما تسمح مرونتك، ولا يلزم أن يلمس الأرض.',
  'Stop for sharp pain.': 'توقف إن شعرت بألم حاد.',
  'My gym': 'النادي الرياضي',
  "There's no picture of this exercise yet.": 'لا توجد صورة لهذا التمرين بعد.',
  "The video won't play. The picture and the steps are here.": 'الفيديو لا يعمل. الصورة والخطوات متاحة.',
  'This shows a similar exercise; the equipment may differ.': 'هذه صورة تمرين شبيه، وقد يختلف الجهاز.',
  'Start and end positions are shown. Follow the written steps below.':
    'ترى في الصورة وضع البداية ووضع النهاية. اتبع الخطوات المكتوبة أدناه.',
  "You're offline. The picture and the steps are here; the video plays once you're back online.":
    'أنت غير متصل بالإنترنت. يعمل الفيديو عند عودة الاتصال، أما الصورة والخطوات فمتاحة الآن.',
  'The video is still downloading… The picture and the steps are here.':
    'جارٍ تنزيل الفيديو… الصورة والخطوات متاحة الآن.',
  "The video didn't download. Tap “Try again”; the picture and the steps are here.":
    'لم يكتمل تنزيل الفيديو. اضغط «حاول مجددًا»؛ الصورة والخطوات متاحة هنا.',
  'Data Saver is on: videos load only when you tap them.':
    'موفّر البيانات مفعّل: لا يبدأ تنزيل الفيديو إلا عند الضغط عليه.',
  'On mobile data, videos load when you tap them. You can change this in Settings.':
    'لا ننزّل الفيديو عبر بيانات الهاتف إلا إذا ضغطت عليه. يمكنك تغيير ذلك من الإعدادات.',
  "This week's videos": 'فيديوهات هذا الأسبوع',
  "This week's videos are on your phone ✓": 'فيديوهات هذا الأسبوع على هاتفك ✓',
  'You can watch them even with no internet.': 'لتشاهد الفيديوهات حتى دون إنترنت.',
  'Waiting for Wi-Fi… or turn on “Use mobile data”.': 'بانتظار الواي فاي… أو شغّل «استخدام بيانات الهاتف».',
  "The download stopped. What's already on your phone stays there.":
    'توقف التنزيل. كل ما اكتمل تنزيله محفوظ.',
  'Use mobile data': 'استخدام بيانات الهاتف',
  'Android Data Saver is on.': 'موفّر البيانات في أندرويد مفعّل.',
  'When this is off, we wait for Wi-Fi.': 'إن أوقفته، فلن ننزّل شيئًا إلا بالواي فاي.',
  'Your phone is low on free space.': 'المساحة الخالية على هاتفك قليلة.',
  "Download when I'm on Wi-Fi": 'التنزيل عند الاتصال بالواي فاي',
  'Other equipment': 'أدوات أخرى',
  Carry: 'المشي بوزن',
  "We don't know the bar's weight. Enter it first for an exact answer.":
    'وزن البار غير معروف. اكتبه أولًا ليكون الحساب دقيقًا.',
  'Weight of your {name}': 'وزن {name} لديك',
  'The weight you log includes the bar, so we need to know what the bar weighs.':
    'وزن البار جزء من الوزن الذي تسجّله، لذلك نحتاج إلى معرفته.',
  "That's lighter than the empty bar.": 'هذا أخف من البار وهو فارغ.',
  'Empty bar, no plates.': 'البار وحده دون أقراص.',
  'The closest you can get with standard plates is {remainder} {unit} lighter.':
    'أقرب وزن بالأقراص العادية أقل من المطلوب بمقدار {remainder} {unit}.',
  'You have small plates, so bars go up by {bar} instead of {free}. Dumbbells go up by {dumbbell}, cables and machines by {stack}.':
    'لديك أقراص صغيرة، لذلك يزيد الوزن في البار {bar} بدل {free}، وفي الدمبل {dumbbell}، وفي الكيبل والأجهزة {stack}.',
  'Barbell weights go up by {bar}, dumbbells by {dumbbell}, cables and machines by {stack}.':
    'يزيد الوزن في البار {bar}، وفي الدمبل {dumbbell}، وفي الكيبل والأجهزة {stack}.',
  'Training here • {kit}': 'تتمرن هنا • {kit}',
  '{kit} • tap to train here': '{kit} • اضغط لتتمرن هنا',
  'Each place has its own equipment, and your workouts are built around it.':
    'لكل مكان أجهزته، ونختار تمارينك على أساسها.',
  'Finish your workout before you switch to another place.': 'أكمل هذا التمرين قبل تغيير المكان.',
  'A workout is in progress': 'لديك تمرين جارٍ',
  'Rename or delete': 'تغيير اسم المكان أو حذفه',
  Missing: 'غير موجود',
  'Busy now': 'مشغول الآن',
  'Tap to show all': 'اضغط لعرض الكل',
  'Tap to show only these': 'اضغط لعرض هذه الأجهزة فقط',
  "We ticked the usual equipment. Just untick what isn't there.":
    'حدّدنا الأجهزة المعتادة. ألغِ تحديد ما ليس موجودًا.',
  'Not sure about a machine? Leave it as it is.': 'لست متأكدًا من جهاز؟ اتركه كما هو.',
  'A machine stays out of your workouts until you mark it “Available”.':
    'لن نستخدم الجهاز في تمارينك حتى تختار له «موجود».',
  'We only pick exercises for equipment you have. If you turn an area off, we count its equipment as missing and hide it from the list.':
    'لا نختار إلا تمارين تناسب أجهزتك. إذا أوقفت قسمًا هنا، فستُحسب أجهزته غير موجودة وتختفي من القائمة.',
  "When you turn an area on, tick what's there. For the pool, CrossFit, powerlifting and strongman, the basic equipment is ticked for you.":
    'عندما تفعّل قسمًا، حدّد الأجهزة الموجودة فيه. وفي أقسام المسبح والكروس فت والباور ليفتنغ والسترونغ مان نحدد لك الأجهزة الأساسية.',
  'To see swimming exercises, choose the pool here.': 'لا تظهر تمارين السباحة إلا إذا اخترت المسبح هنا.',
  'Equipment marked “Not sure” stays out of your workouts until you mark it “Available”.':
    'لن نستخدم في تمارينك جهازًا حالته «غير متأكد» حتى تختار له «موجود».',
  "To mark an item as “Busy now”, press and hold it, or tap its clock. It's left out of this workout only. The mark goes away after the workout, or after 8 hours at the latest.":
    'لاستبعاد جهاز من هذا التمرين فقط، اختر «مشغول الآن»: اضغط مطولًا على الجهاز، أو اضغط على رمز الساعة بجانبه. تزول العلامة بعد التمرين، أو بعد ٨ ساعات على الأكثر.',
  "What's at {title}?": 'ماذا يوجد في {title}؟',
  'Tick yours below': 'اختر أدناه ما لديك',
  "Turn on only the areas this place has. Equipment in an area that's off stays out of your workouts.":
    'شغّل فقط الأقسام الموجودة في هذا المكان. لا نستخدم في تمارينك أجهزة الأقسام غير المفعّلة.',
  'No equipment by that name.': 'لا يوجد جهاز بهذا الاسم.',
  'Nothing here.': 'لا شيء هنا.',
  'No equipment here, so you train with your bodyweight only. If you have some, turn on its area above.':
    'لا توجد أجهزة هنا، لذلك ستتمرن بوزن جسمك فقط. إذا كانت لديك أجهزة، ففعّل قسمها في الأعلى.',
  'Busy now • this workout only': 'مشغول الآن • لهذا التمرين فقط',
  '{name}: marked busy for this workout only. Tap to remove the mark':
    '{name}: مشغول الآن، لهذا التمرين فقط. اضغط لإزالة العلامة',
  'The bar is part of the weight you log. Not sure what it weighs? Look for the number on the bar, or weigh it.':
    'البار محسوب ضمن الوزن الذي تسجّله. لا تعرف وزن البار؟ ابحث عن الرقم المكتوب عليه أو زِنه.',
  "“Default” means you haven't entered what the bar weighs yet, so we use the usual weight.":
    '«المعتاد» يعني أنك لم تكتب وزن البار بعد، فنستخدم الوزن الشائع.',
  'Weights go up in steps: 2.5 kg for bars, plates and dumbbells, and 5 kg for cables and machines. With small plates, bars go up by 1 kg.':
    'مقدار الزيادة: ٢٫٥ كجم للبار والأقراص والدمبل، و٥ كجم للكيبل والأجهزة. ومع الأقراص الصغيرة تكون زيادة البار ١ كجم.',
  'Set by you': 'كتبته أنت',
  "What kind of place is it? We'll tick its usual equipment, and you can change the list later.":
    'ما نوع المكان؟ سنحدد أجهزته المعتادة، ويمكنك تعديلها لاحقًا.',
  'Add place and train there': 'أضف المكان وتمرن فيه',
  'Yes, delete it': 'نعم، احذفه',
  'Delete this place': 'احذف هذا المكان',
  'Rename or delete “{title}”': 'حذف «{title}» أو تغيير اسمه',
  'You need at least one place.': 'يلزم مكان واحد على الأقل.',
  "We'll delete this place and its equipment, and use another of your places instead. Your workout history stays.":
    'سيُحذف هذا المكان وأجهزته، وسنستخدم مكانًا آخر من أماكنك. ويبقى سجل تمارينك كما هو.',

  'Exercise not found': 'لم نجد التمرين',
  'Go back to the library and search again.': 'ارجع إلى المكتبة وابحث عنه مجددًا.',
  'Log the seconds you held or moved.': 'سجّل ثواني الثبات أو الحركة.',
  'Log the total weight of the plates, or the number on the machine.':
    'سجّل وزن الأقراص كلها معًا، أو الرقم المكتوب على الجهاز.',
  'Weight = all the plates together': 'الوزن = الأقراص كلها',
  'all plates': 'الأقراص كلها',
  '{unit} (all plates)': '{unit} (الأقراص كلها)',
  'Log the full weight of what you lift.': 'سجّل كامل الوزن الذي ترفعه.',
  "Log one dumbbell's weight. If you hold one in each hand, we count it twice.":
    'سجّل وزن دمبل واحد. وإن كان في كل يد دمبل، حسبناه مرتين.',
  'Log the plates on one side only.': 'سجّل وزن أقراص جانب واحد فقط.',
  'Log the total of the bar and plates together.': 'سجّل وزن البار والأقراص معًا.',
  "Log the number that the machine shows. Numbers from different machines can't be compared.":
    'سجّل الرقم المكتوب على الجهاز. ولا تقارن بين أرقام أجهزة مختلفة.',
  'Log only the added weight (belt or vest).': 'سجّل الوزن الإضافي فقط (حزام أو سترة أوزان).',
  'Log the weight you set on the machine to help you. More help makes the exercise easier.':
    'سجّل وزن المساعدة. كلما زاد صار التمرين أسهل.',
  'Just log your reps.': 'سجّل التكرارات فقط.',
  "Pick the band you use. Its pull isn't counted as a weight.":
    'اختر حبل المقاومة. قوته لا تُحسب بالكيلوغرام.',
  "Pick the band. Its tension isn't counted as a weight.": 'اختر حبل المقاومة. قوته لا تُحسب بالكيلوغرام.',
  'Log your reps, and the weight if you know it.': 'سجّل التكرارات، والوزن إن كنت تعرفه.',
  "Warm-up sets don't count towards your records. RIR = reps you could still do. If something hurts, stop and log the pain.":
    'الإحماء لا يُحسب في أرقامك • الاحتياطي (RIR) = التكرارات التي كنت لا تزال قادرًا عليها. إذا آلمك شيء، فتوقف وسجّل الألم.',
  'This is how we count the weight you type in the workout.': 'هكذا يُحسب الرقم الذي تكتبه في التمرين.',
  'How far have you come?': 'إلى أين وصلت؟',
  'Film yourself doing a set, and Kivo will tell you what to adjust. We need your consent for AI first.':
    'صوّر نفسك وأنت تؤدي مجموعة، ويخبرك كيفو بما عليك تعديله. نحتاج أولًا إلى موافقتك على الذكاء الاصطناعي.',
  "We haven't checked yet which muscles this exercise trains.":
    'لم نراجع بعد العضلات التي يمرّنها هذا التمرين.',
  "Gentle exercise: it isn't counted in a muscle's weekly sets.":
    'تمرين هادئ: لا يُحسب في مجموعات العضلة الأسبوعية.',
  "Warm-up, stretch or balance exercise: its sets don't count towards any muscle.":
    'تمرين إحماء أو إطالة أو توازن: لا تُحسب مجموعاته للعضلات.',
  'How does a set count for each muscle?': 'كيف تُحسب المجموعة لكل عضلة؟',
  'This estimates how much work each muscle gets, not how much it grows. Some numbers come from research; others are our estimates. Fatigue is counted separately.':
    'هذا تقدير لمقدار تمرين كل عضلة، لا لنموها. يستند بعضه إلى أبحاث، والباقي إلى تقديرنا. أما الإرهاق فنحسبه على حدة.',
  'No written steps for this exercise yet.': 'لا خطوات مكتوبة لهذه الحركة بعد.',
  'This exercise stays in your plan, so that you can master it and see your progress. We only take it out if it hurts or its equipment is missing.':
    'سيبقى هذا التمرين في خطتك لتتقنه وتتابع تقدمك. ولن نزيله إلا إذا آلمك أو لم يتوفر جهازه.',
  'Favourites show up more often • locked ones always stay, unless they hurt or the equipment is missing.':
    'المفضّل يظهر أكثر • والمثبّت يبقى دائمًا، إلا إذا آلمك أو لم يكن جهازه موجودًا.',
  'This movement hurts • leave it out': 'هذه الحركة تؤلمني • استبعدها',
  "Leaving out an exercise doesn't tell you what's wrong. If a pain is new or doesn't go away, see a doctor or physiotherapist.":
    'استبعاد الحركة لا يبيّن سبب الألم. إن كان الألم جديدًا أو لا يزول، فراجع طبيبًا أو اختصاصي علاج طبيعي.',
  "Movement mastery comes only from your own log and compares you with yourself, not with other people. Your estimated max comes from Epley's formula.":
    'يستند إتقان الحركة إلى سجلك وحده، ويقارنك بنفسك لا بغيرك. ونحسب أقصى وزن متوقع بمعادلة Epley.',
  'Based on {exposures} in {days}': 'محسوب من {exposures} خلال {days}',
  "No sets yet, so we can't estimate your max.": 'لا توجد مجموعات بعد لنقدّر منها أقصى وزن لك.',
  'Log your bodyweight on the Weight page so that we can calculate what you really lift.':
    'سجّل وزن جسمك في صفحة «الوزن» لنحسب ما ترفعه فعلًا.',
  "Less help makes the exercise harder. When the weight you really lift goes up, you're getting stronger, even if your bodyweight has changed.":
    'كلما قلّت المساعدة ازداد التمرين صعوبة. وإذا زاد ما ترفعه فعلًا فأنت تزداد قوة، حتى إن تغيّر وزن جسمك.',
  'Volume = weight × reps. Records only compare sets whose weight you logged in the same way.':
    'حجم التمرين = الوزن × التكرارات. نقارن فقط المجموعات التي سُجّلت أوزانها بالطريقة نفسها.',
  'Metres per beat = distance per minute ÷ heart rate. More metres at the same effort mean that your heart is getting more efficient.':
    'الأمتار لكل نبضة = المسافة في الدقيقة ÷ النبض. إن زادت الأمتار بالجهد نفسه، فقلبك يعمل بكفاءة أكبر.',
  'Log this exercise in a workout and your numbers will show here':
    'سجّل هذه الحركة في تمرين، وستظهر أرقامك هنا',
  "Couldn't add the exercise. Try again from the workout page.":
    'لم نتمكن من إضافة الحركة. حاول مجددًا من صفحة التمرين.',
  'Hold for {low}–{high} s. Once you hold every set for {exit} s with good form, you move up a level.':
    'اثبت {low}–{high} ث. عندما تبلغ كل مجموعة {exit} ث بأداء سليم، تنتقل إلى المستوى التالي.',
  'Do {low}–{high} reps{lowering}. Once every set reaches {exit} reps, you move up a level.':
    'التكرارات المطلوبة {low}–{high}{lowering}. عندما تبلغ كل مجموعة {exit}، تنتقل إلى المستوى التالي.',
  'You lift about {percent}% of your bodyweight (≈ {load} {unit}).':
    'ترفع نحو {percent}٪ من وزن جسمك (≈ {load} {unit}).',
  'You lift about {percent}% of your bodyweight. Log your bodyweight to see how much that is.':
    'ترفع نحو {percent}٪ من وزن جسمك. سجّل وزنك لتعرف كم يساوي ذلك.',
  ', each lowered over 4–5 s': 'مع نزول بطيء خلال ٤–٥ ثوانٍ',
  'Tendons adapt slowly to straight-arm work, so make your holds longer little by little.':
    'تتكيف الأوتار ببطء مع تمارين الذراعين المفرودتين، فزد مدة الثبات تدريجيًا.',
  'Pause demonstration': 'أوقف عرض الحركة مؤقتًا',
  "Download this week's videos": 'تنزيل فيديوهات هذا الأسبوع',
  Download: 'تنزيل',
  "You'll start without added weight. Your first workout shows us what comes next.":
    'ستبدأ دون وزن إضافي، وسنضبط الباقي بعد أول تمرين.',
  "We'll start you at {load} × {reps}": 'سنبدأ بـ{load} × {reps}',
  'Stop while you could still do {reps} more. Your first logged set shows us the right weight for the next ones.':
    'توقف وأنت ما زلت قادرًا على {reps}. ومن أول مجموعة تسجّلها نضبط بقية الأوزان.',
  "It's an estimate from memory, so we start a little lighter. The first set you log corrects it.":
    'الرقم من الذاكرة، لذلك نبدأ بوزن أخف قليلًا. أول مجموعة تسجّلها تضبط الباقي.',
  "Older / can't remember": 'أقدم من ذلك أو لا أذكر',
  "Can't remember": 'لا أذكر',
  'How many more reps could you have done?': 'كم تكرارًا إضافيًا كنت تستطيع أداءه؟',
  'When?': 'متى؟',
  'One rep less': 'أنقص تكرارًا',
  'One more rep': 'زد تكرارًا',
  'More than 12 reps makes the estimate less precise.': 'فوق ١٢ تكرارًا يصبح التقدير أقل دقة.',
  'Bar + plates (a standard bar is 45 lb).': 'البار والأقراص (البار المعتاد ٤٥ رطلًا).',
  "Bar + plates. A standard bar is 20 kg; with 20 kg on each side, that's 60 kg.":
    'وزن البار مع الأقراص. البار المعتاد ٢٠ كجم، ومع ٢٠ في كل جانب يصبح ٦٠.',
  "Plates + the Smith bar (if you don't know its weight, enter the plates only).":
    'وزن الأقراص مع بار السميث. إن لم تعرف وزن البار، فاكتب وزن الأقراص فقط.',
  'The number on the machine (it differs between gyms).': 'الرقم المكتوب على الجهاز (يختلف من نادٍ إلى آخر).',
  'The weight of the plates on one side.': 'وزن الأقراص التي في جانب واحد.',
  'Added weight on a belt (0 if none).': 'الوزن المعلّق بالحزام (اكتب ٠ إن لم تعلّق وزنًا).',
  'The weight you set on the machine to help you.': 'وزن المساعدة المكتوب على الجهاز.',
  'What do you lift with?': 'بأي أداة تؤدي التمرين؟',
  "You don't have this": 'غير متاح لديك',
  'That number looks wrong. Check the weight and reps.': 'يبدو الرقم غير صحيح. راجع الوزن والتكرارات.',
  'An ordinary set you did recently, not the most you can lift.':
    'مجموعة عادية أديتها مؤخرًا، وليست أقصى وزن لك.',
  "These numbers don't count in your log or your records.":
    'لن نضيف ما تكتبه هنا إلى سجلك ولا إلى أرقامك الشخصية.',
  'Remove this number': 'أزل هذا الرقم',
  'Not sure / skip': 'لا تذكر؟ تخطَّ',
  "That's strong! Is it really {weight} {unit} × {reps}, not {other}?":
    'رقم قوي! هل هو حقًا {weight} {unit} × {reps}، وليس {other}؟',
  'Strong number! Is it really {weight} {unit} × {reps}?': 'رقم قوي! هل هو حقًا {weight} {unit} × {reps}؟',
  ' If so, your level is higher. Change it?': ' إن كان كذلك، فمستواك أعلى. هل نغيّره؟',
  "Yes, I'm sure": 'نعم، بالتأكيد',
  'Set my level to Regular': 'مستواي: أتمرن بانتظام',
  'Set my level to Experienced': 'مستواي: خبرة طويلة',
  'Regular gym': 'نادٍ رياضي عادي',
  'Home gym': 'صالة رياضية منزلية',
  'Hotel gym': 'نادٍ رياضي في فندق',
  'Powerlifting gym': 'نادي باور ليفتنغ',
  'CrossFit gym': 'نادي كروس فت',
  'Press only as hard as is comfortable, and stay off joints and bones.':
    'ليكن الضغط مريحًا، وابتعد عن المفاصل والعظام.',
  'Your back keeps its angle; hips and chest rise together': 'زاوية الظهر ثابتة، والحوض والصدر يرتفعان معًا',
  'Stand fully upright at the top, without leaning back':
    'قف مستقيمًا تمامًا في نهاية الحركة دون أن تميل إلى الخلف',
  'Back knee gets close to the floor': 'تقترب الركبة الخلفية من الأرض',
  'Both legs move the same distance': 'تتحرك الساقان بالمقدار نفسه',
  'Hips fully straight at the top': 'الحوض مفرود تمامًا في نهاية الحركة (جسمك على خط مستقيم)',
  'Bar touches the same spot in every rep': 'يلمس البار الموضع نفسه في كل تكرار',
  'Arms straight overhead, head between your arms': 'الذراعان ممدودتان إلى أعلى، والرأس بينهما',
  'Start with your arms straight, then pull to your chin or chest':
    'ابدأ وذراعاك مفرودتان، ثم اسحب حتى الذقن أو الصدر',
  'Both arms move the same distance': 'تتحرك الذراعان بالمقدار نفسه',
  'Both arms rise to the same height': 'ترتفع الذراعان إلى المستوى نفسه',
  'Start like a deadlift: back flat': 'ابدأ كما في الديدلفت: ظهر مستقيم',
  'Both sides move the same way': 'يتحرك الجانبان بالطريقة نفسها',
  "Don't go down as far, point your knee the same way as your toes, and hold on to something for balance if needed.":
    'لا تنزل كثيرًا، وأبقِ ركبتك في اتجاه أصابع قدمك، واستند إلى شيء للتوازن عند الحاجة.',
  'What you really lift (bodyweight − help)': 'الوزن الذي ترفعه فعلًا (وزن جسمك − المساعدة)',
  'Checking your movement…': 'تجري مراجعة الحركة…',
  "We couldn't see the movement well enough, so there are no notes. Film again using the tips above.":
    'لم نرَ الحركة بوضوح، فلا ملاحظات. أعد التصوير باتباع النصائح أعلاه.',
  "Thighs parallel to the floor, or lower if that's comfortable":
    'تنزل حتى توازي فخذاك الأرض، أو أكثر إن كان ذلك مريحًا',
  'Heels stay down the whole rep': 'يبقى الكعبان على الأرض طوال الحركة',
  'The bar stays against your legs on the way up and down': 'البار ملاصق لساقيك صعودًا ونزولًا',
  'Your front knee points the same way as your toes': 'الركبة الأمامية في اتجاه أصابع القدم',
  'Chin slightly down, eyes forward': 'الذقن إلى أسفل قليلًا والعينان إلى الأمام',
  'Shoulder blades set back and down before you start': 'لوحا الكتف إلى الخلف والأسفل قبل أن تبدأ',
  'Bar close to your face, straight up': 'البار قريب من وجهك ويصعد في خط مستقيم',
  'Shoulders drop before the elbows bend': 'تنزل الكتفان قبل أن ينثني المرفقان',
  'Pull your elbows down towards your sides': 'اسحب مرفقيك إلى أسفل نحو جانبيك',
  'Pull your elbows towards your hips or ribs': 'اسحب بالمرفقين نحو الحوض أو الأضلاع',
  "Seat and pad adjusted so that the joint you move is in line with the point where the machine's arm turns":
    'المقعد والمسند مضبوطان، والمفصل الذي تحركه بمحاذاة محور دوران الجهاز',
  'Full range without the weights banging down': 'مدى كامل دون أن ترتطم الأوزان',
  'Knees point the same way as your toes': 'الركبتان في اتجاه أصابع القدمين',
  'Lowering slower than lifting': 'النزول أبطأ من الرفع',
  'Feet land flat and steady as you catch the bar': 'تهبط القدمان بكامل باطنهما وبثبات عند استقبال البار',
  'Control the weight up and down': 'تحكّم في الوزن صعودًا ونزولًا',
  'Use less weight, lower it slowly and move only as far as is comfortable.':
    'خفّف الوزن، واكتفِ بالجزء المريح من الحركة، وليكن النزول بطيئًا.',
  'Raise your hips only until your body is straight, without arching your back, and use less weight.':
    'ارفع حوضك حتى يستقيم جسمك لا أكثر، ولا تثنِ ظهرك إلى الخلف، وخفّف الوزن.',
  "Make the movement smaller, don't let your lower back arch, and keep breathing.":
    'قلّل مدى الحركة، ولا تقعّر أسفل ظهرك، وواصل التنفس.',
  'Film from the side: that clearly shows how deep you go, the angle of your back and the path of the bar.':
    'صوّر من الجانب ليظهر عمق النزول وزاوية الظهر ومسار البار بوضوح.',
  'Film from the front, to show your knees, your balance and any difference between left and right.':
    'صوّر من الأمام: هكذا يظهر اتجاه الركبتين والتوازن والفرق بين الجانبين بوضوح.',
  Feet: 'القدمان',
  'Head and neck': 'الرأس والرقبة',
  'Left vs right': 'اليمين واليسار',
  'Looks fine': 'على ما يرام',
  'Worth fixing': 'يستحق التعديل',
  Sure: 'متأكدون',
  'Fairly sure': 'شبه متأكدين',
  'My notes (seat height, grip, things to remember…)': 'ملاحظاتي (ارتفاع المقعد، القبضة، ما أريد تذكّره…)',
  'e.g. seat on 4, wide grip': 'مثلًا: المقعد على ٤، قبضة واسعة',
  'Video • looping': 'فيديو • يتكرر',
  'Hide other options': 'أخفِ الخيارات الأخرى',
  'The original instructions, in English': 'الشرح الأصلي بالإنجليزية',
  'Last time': 'المرة السابقة',
  'We also send the name of the exercise and the camera angle.': 'ونرسل معها اسم التمرين وزاوية الكاميرا.',
  'You need to sign in for the AI check. Without an account, you can still check your form with the list above.':
    'تحتاج المراجعة بالذكاء الاصطناعي إلى تسجيل الدخول. ويمكنك أن تراجع أداءك بنفسك بالقائمة أعلاه دون حساب.',
  "We couldn't find that exercise. Try another name.":
    'لم نجد هذا التمرين. جرّب اسمًا آخر أو اسمه بالإنجليزية.',
  'From your current workout': 'من تمرينك الحالي',
  'Film yourself with your phone, then compare your video with the demo below.':
    'صوّر نفسك بكاميرا هاتفك، ثم قارن الفيديو بالشرح أدناه.',
  'How to film yourself': 'كيف تصوّر تمرينك',
  'Pictures from your clip: {n}. Tap a blurry one to remove it.':
    'صور من الفيديو: {n}. اضغط على أي صورة غير واضحة لإزالتها.',
  'Your photos: {n}. Tap a blurry one to remove it.': 'صورك: {n}. اضغط على أي صورة غير واضحة لإزالتها.',
  'Picture {i}, tap to remove': 'صورة {i}، اضغط لإزالتها',
  'Exercise names in use': 'الأسماء المستخدمة الآن',
  'Points to watch this time': 'نقاط تنتبه إليها هذه المرة',
  'Notes we removed because they read like medical advice: {n}.': 'أزلنا ملاحظات تشبه النصيحة الطبية: {n}.',
  'The pictures seem to show a different exercise, so these notes may be wrong.':
    'يبدو أن الصور لتمرين آخر، فقد لا تنطبق الملاحظات على تمرينك.',
  'Seen in pictures: {numbers}': 'يظهر ذلك في الصور: {numbers}',
  'Works offline': 'يعمل دون إنترنت',
  'Watch your clip next to the demo and tick what you did right.':
    'شاهد مقطعك بجانب الشرح وحدّد ما أحسنت أداءه.',
  "We couldn't get any pictures from that video. Try another one, or pick photos.":
    'لم نتمكن من استخراج صور من هذا الفيديو. جرّب فيديو آخر أو اختر صورًا.',
  "Couldn't prepare the photos. Try again.": 'لم نتمكن من تجهيز الصور. حاول مجددًا.',
  'On your knees': 'على الركبتين',
  "Sample: here you'd see the main thing to fix.": 'مثال: هنا يظهر أهم ما يستحق التعديل.',
  "Sample: here you'd see what looks fine.": 'مثال: هنا نذكر ما يبدو جيدًا.',
  "Sample: something that the pictures don't show": 'مثال: شيء لا تظهره الصور',
  'Free weights & benches': 'أوزان حرة ومقاعد',
  'Dumbbells, bars, plates, benches, racks and small equipment':
    'دمبلات وبارات وأقراص ومقاعد وحوامل للبار وأدوات صغيرة',
  'Swimming pool': 'مسبح',
  'Adjustable bench': 'مقعد قابل للتعديل',
  'Pendulum squat': 'جهاز سكوات البندول',
  'Pec deck (butterfly)': 'جهاز الفراشة (تجميع الصدر)',
  'Taking a grip so narrow that your shoulders feel pinched.': 'قبضة ضيقة تُجهد الكتفين.',
  'Finish your reps, then change arms.': 'أكمل تكراراتك ثم بدّل الذراع.',
  'Finish your reps, then change legs.': 'أكمل تكراراتك ثم بدّل الساق.',
  'Bend your elbow to lift your leg, and push down with that leg to make your biceps work.':
    'اثنِ مرفقك وارفع ساقك بقوة عضلة البايسبس، وقاوم بساقك.',
  'Roll down slowly the same way.': 'انزل ببطء بالطريقة نفسها.',
  'Switch legs slowly, as if pedalling.': 'بدّل بين الساقين ببطء كأنك تركب دراجة.',
  'Stand with your feet wide and the kettlebell overhead on a straight arm.':
    'قف وقدماك متباعدتان، والكيتلبل فوق رأسك، وذراعك مفرودة تمامًا.',
  'Come up slowly as you breathe in.': 'ارفع جذعك ببطء وأنت تأخذ نفسًا.',
  'Straighten one knee as the other bends, and switch slowly as if walking on the spot.':
    'افرد إحدى ركبتيك وأبقِ الأخرى مثنية، ثم بدّل ببطء كأنك تمشي في مكانك.',
  'Roll onto your front again and switch arms. Keep kicking all the time.':
    'انقلب على بطنك مجددًا وبدّل الذراع، وساقاك تضربان الماء طوال الوقت.',
  'Turn your hip and shoulder into each punch, and bring your hand back at once to guard your face.':
    'سدّد اللكمة وأدر معها حوضك وكتفك، ثم أعد يدك مباشرةً لحماية وجهك.',
  'Keep your shoulders relaxed, and rest between rounds.': 'أبقِ كتفيك مسترخيتين، واسترح بين الجولات.',
  'Walk with steady steps, each arm swinging with the opposite leg.':
    'امشِ بخطوات ثابتة، وكل ذراع تتأرجح مع الساق المقابلة.',
  "Set the safety stops so that they'll be above your chest, then lie on your back under the Smith bar with your feet flat against it.":
    'استلقِ على ظهرك تحت بار السميث وباطنا قدميك عليه، ومساند الأمان فوق مستوى صدرك.',
  'Let the platform come back slowly until you feel a stretch in your calves. Leave the safety stops in place.':
    'ارجع ببطء حتى تشعر بشد في السمانتين، وأبقِ مساند الأمان في مكانها.',
  'Step to the side and let the other foot follow slowly.':
    'اخطُ خطوة إلى الجانب، ثم قرّب القدم الأخرى منها ببطء.',
  'Tighten your abs as if someone were about to push you, and keep your lower back still.':
    'شد بطنك كأن أحدًا سيدفعك، وأسفل ظهرك ثابت.',
  'Run on the spot and bring your heel up to your glutes with every step.':
    'اركض في مكانك وقرّب كعبك من مؤخرتك في كل خطوة.',
  'Roll up slowly the same way.': 'عُد إلى الوقوف ببطء بالطريقة نفسها.',
  'Make forward circles with your arms, small at first and then bigger.':
    'أدر ذراعيك إلى الأمام في دوائر صغيرة، ثم أكبر.',
  'Circle your arms backwards, small at first and then bigger.':
    'أدر ذراعيك في دوائر إلى الخلف، صغيرة ثم أكبر.',
  'Lower yourself slowly as the other leg passes behind you and reaches out to the opposite side without touching the floor.':
    'انزل ببطء والساق الأخرى تمر خلفك وتمتد إلى الجانب المقابل دون أن تلمس الأرض.',
  'Move between cardio and strength stations with the class.': 'تنقّل في الجلسة بين محطات الكارديو والقوة.',
  'Push your hands against your knees and your knees against your hands, so that nothing moves.':
    'ادفع ركبتيك بيديك، وقاوم بركبتيك حتى لا يتحرك شيء.',
  'Go down slowly the same way.': 'انزل ببطء بالطريقة نفسها.',
  "Bend your knee against your partner's gentle resistance.": 'اثنِ ركبتك وزميلك يقاوم برفق.',
  'Come down slowly, with the same stops.': 'انزل ببطء مع الوقفات نفسها.',
  'Lift your chest and legs a little and kick as if swimming.':
    'ارفع صدرك وساقيك قليلًا، وحرّك ساقيك إلى أعلى وأسفل كأنك تسبح.',
  'Switch your feet in small hops and swing the opposite arm forward each time, as if you were skiing.':
    'بدّل بين قدميك بقفزات صغيرة والذراع المقابلة إلى الأمام، كأنك تتزلج.',
  'Breathe normally as you hold, then come down under control. To make it harder, hold your legs out in front.':
    'تنفّس كالمعتاد أثناء الثبات، ثم انزل بتحكم. ولزيادة الصعوبة، أبقِ ساقيك مرفوعتين أمامك.',
  'Pull the bar down past one thigh, as if you were paddling a kayak.':
    'اسحب البار إلى أسفل بمحاذاة إحدى الفخذين كأنك تجدّف.',
  'When you feel a light stretch in your chest, bring your arms back in, as if hugging someone.':
    'عندما تشعر بشد خفيف في صدرك، ضم ذراعيك مجددًا كأنك تحتضن شخصًا.',
  'Lie on your back with one knee bent, and hold the kettlebell above you with a straight arm on that side.':
    'استلقِ على ظهرك وارفع الوزن فوقك بذراع مفرودة تمامًا، واثنِ الركبة التي في الجانب نفسه.',
  'Stand up, keeping your eyes on the weight, then go back the same way, step by step.':
    'قف وعيناك على الوزن، ثم ارجع إلى الأرض بالخطوات نفسها معكوسة.',
  'Set the weight down under control before your grip fails, and change hands if you use only one.':
    'أنزل الوزن بتحكم قبل أن تفلت قبضتك، وبدّل اليد إن كنت تحمل بيد واحدة.',
  'Keep your arms stretched out past your head, which makes it harder.':
    'أبقِ ذراعيك ممدودتين إلى الخلف بجانب أذنيك، فهذا يصعّب التمرين.',
  'Let the cable run behind your back.': 'دع الكيبل يمر خلف ظهرك.',
  'Let the cable run in front of your body.': 'دع الكيبل يمر أمام جسمك.',
  'the kettlebells': 'الكيتلبل',
  "Breathe in before the rep and out through the hard part. Don't hold your breath.":
    'خذ نفسًا قبل التكرار وأخرجه في الجزء الصعب. لا تحبس أنفاسك.',
  'Clapping push-up': 'ضغط مع التصفيق',
  'Landing with straight arms.': 'الهبوط على ذراعين مفرودتين تمامًا.',
  'Start with small movements, and stop if your shoulders hurt.': 'ابدأ بمدى صغير، وتوقف إن آلمتك كتفاك.',
  'Letting your elbows slip out from under your body.': 'انزلاق المرفقين إلى الخارج.',
  'Letting your hips drop on the way up.': 'هبوط الحوض أثناء الصعود.',
  'Letting your hips bend.': 'انثناء الحوض.',
  'Squeeze your glutes so your hips stay straight.': 'شد مؤخرتك كي لا ينثني حوضك.',
  'Chest-to-bar pull-up, slow lowering, jumping muscle-up, full muscle-up.':
    'عقلة حتى الصدر، ثم نزول بطيء، ثم صعود فوق العقلة بالقفز، ثم صعود كامل.',
  'Human flag': 'الثبات الأفقي على العمود',
  'Front lever': 'التعلّق الأفقي الأمامي',
  'Back lever': 'التعلّق الأفقي الخلفي',
  Planche: 'الثبات الأفقي على اليدين',
  'Muscle-up': 'الصعود فوق العقلة',
  'Work up to 8 pull-ups and 20 push-ups first. Until then, the side plank gets you ready.':
    'تحتاج أولًا إلى ٨ تكرارات على العقلة و٢٠ تكرارًا من الضغط الأرضي. وإلى أن تصل إليها، جهّز نفسك بالبلانك الجانبي.',
  'Keep your arms fully straight.': 'أبقِ ذراعيك مفرودتين تمامًا.',
  'Straighten your elbows fully and round your upper back slightly.':
    'افرد مرفقيك تمامًا وحدّب أعلى ظهرك قليلًا.',
  'Keep your arms straight, or it becomes a frog stand.':
    'أبقِ ذراعيك مفرودتين، وإلا صار التمرين وقفة الضفدعة.',
  'This takes years. Give your tendons time.': 'إتقان هذا التمرين يستغرق سنوات؛ فأعطِ أوتارك وقتها.',
  'Tuck human flag': 'الثبات الأفقي على العمود والركبتان مضمومتان إلى الصدر',
  'Push with the lower hand, pull with the upper one and raise your body sideways with your knees tucked.':
    'ادفع باليد السفلى واسحب بالعليا، وارفع جسمك جانبيًا وركبتاك مضمومتان إلى صدرك.',
  'Push hard with your bottom arm.': 'ادفع بقوة بذراعك السفلى.',
  'Straddle human flag': 'الثبات الأفقي على العمود والساقان متباعدتان',
  'Push with the lower hand and pull with the upper one until your body is parallel to the floor, legs together.':
    'ادفع باليد السفلى واسحب بالعليا حتى يصبح جسمك أفقيًا وساقاك مضمومتان.',
  'Loop a strong towel around the handle of a closed door that opens away from you, and hold both ends.':
    'لُف منشفة متينة حول مقبض باب مغلق لا يُفتح نحوك، وأمسك طرفيها.',
  'Bending at the hips as you pull.': 'ثني الجسم عند الحوض أثناء السحب.',
  'Letting the rings move apart.': 'تباعد الحلقتين.',
  'Keep the heel of your bent leg down.': 'أبقِ كعب الساق المثنية على الأرض.',
  'Human flag negative': 'الثبات الأفقي على العمود بنزول بطيء',
  'Jumping muscle-up': 'الصعود فوق العقلة بالقفز',
  'Letting the jump do all the work.': 'الاعتماد على القفزة وحدها.',
  'Come down as calmly as you went up.': 'انزل بهدوء كما صعدت.',
  "Putting your hands so close together on the bar that one arm can't straighten while the other pulls.":
    'قبضة ضيقة لا تسمح للذراع بأن تستقيم.',
  'Use a jump or a box to get above the bar or rings, with your arms straight and your hands at your waist.':
    'ارتفع فوق العقلة أو الحلقات بقفزة أو من صندوق، حتى تستقيم ذراعاك وتصبح يداك عند خصرك.',
  'The higher you pull, the easier it is to get over the bar.': 'كلما سحبت جسمك أعلى، سهُل تجاوز العقلة.',
  "Squeeze your glutes so your hips don't drop.": 'شد مؤخرتك كي لا يهبط حوضك.',
  'Doing short reps, so that your chest never reaches the bar.': 'تكرارات ناقصة لا يصل فيها صدرك إلى البار.',
  'Keep your back level as your arms straighten.': 'أبقِ ظهرك أفقيًا وأنت تفرد ذراعيك.',
  'Letting the rep turn into an ordinary pull-up.': 'تحوّل التكرار إلى عقلة عادية.',
  'Hold the parallel bars, hop up and support yourself on straight arms.':
    'أمسك المتوازي واصعد بقفزة صغيرة حتى تستند إليه بذراعين مفرودتين.',
  'Hold the bars and step or hop up until your arms are straight.':
    'اصعد بخطوة أو قفزة صغيرة حتى ترتكز على المتوازي وذراعاك مفرودتان.',
  'Press yourself up without letting the weight swing.': 'ادفع جسمك إلى أعلى دون أن يتأرجح الوزن.',
  'Letting the weight swing between your legs.': 'تأرجح الوزن بين الساقين.',
  'Keep the rings against your sides.': 'أبقِ الحلقتين ملاصقتين لجانبيك.',
  'Letting your knees fall inwards.': 'ميل الركبتين إلى الداخل.',
  'Stand on the middle of the band and hold its ends, with your feet hip-width apart and your legs almost straight.':
    'قف على منتصف حبل المقاومة وقدماك بعرض حوضك وساقاك شبه مفرودتين، وأمسك طرفيه.',
  'Keep your back flat and push your hips back until you feel a stretch in your hamstrings.':
    'أرجع حوضك إلى الخلف وظهرك مستقيم حتى تشعر بشد خلف فخذيك.',
  'Push your hips forward until you stand tall.': 'ادفع حوضك إلى الأمام حتى تقف مستقيمًا.',
  'Move from the hips, not from the back.': 'الحركة من حوضك، لا من ظهرك.',
  'Rounding your back on the way down.': 'تقويس الظهر أثناء النزول.',
  'Bending your knees too much, which turns it into a squat.':
    'زيادة ثني الركبتين، فيتحول التمرين إلى سكوات.',
  'Setting your front foot so close to the bench that your heel lifts.':
    'تقريب القدم الأمامية من المقعد حتى يرتفع كعبها.',
  "Don't bend at the hips.": 'لا تنحنِ من حوضك.',
  'Letting your hips drop, so that it turns into an ordinary push-up.':
    'هبوط الحوض حتى تصير الحركة ضغطًا عاديًا.',
  'Point your toes and straighten your knees fully.': 'وجّه أصابع قدميك إلى الأمام وافرد ركبتيك تمامًا.',
  'Clear the space around you, place your hands on the floor shoulder-width apart and look between them.':
    'أفسح مكانًا حولك، وضَعْ يديك على الأرض بعرض كتفيك وانظر بينهما.',
  'Kicking up so hard that you tip over.': 'دفع الساقين إلى أعلى بقوة زائدة تقلبك إلى الجهة الأخرى.',
  'Start small, and stand near something you can hold in case you get dizzy.':
    'ابدأ بحركة صغيرة، وليكن بقربك سند تحسبًا للدوار.',
  'Slowly straighten one knee while you look up.': 'افرد إحدى ركبتيك ببطء وأنت تنظر إلى أعلى.',
  'Stay there and breathe, then push on your thighs to come up.':
    'تنفّس في هذا الوضع، ثم ارفع جذعك مستندًا بيديك إلى فخذيك.',
  "Come up slowly so that you don't get dizzy.": 'ارفع جسمك ببطء كي لا تشعر بدوار.',
  "Don't curl your toes or grip the floor with them.": 'لا تثنِ أصابع قدمك ولا تقبض بها على الأرض.',
  'Keep your wrist straight as you squeeze.': 'أبقِ رسغك مستقيمًا وأنت تضغط.',
  'Straighten your fingers again and carry on slowly in the same order, then switch hands.':
    'افرد أصابعك مجددًا وتابع ببطء بالترتيب نفسه، ثم بدّل اليد.',
  'Lower your hand just as slowly and repeat, then switch hands.': 'أنزل يدك بالبطء نفسه وكرر، ثم بدّل اليد.',
  "Don't push your elbow with the other hand.": 'لا تدفع المرفق بيدك الأخرى.',
  'Lean forward and stand up as you breathe out, using your hands if you need them.':
    'انحنِ إلى الأمام وانهض وأنت تزفر، واستعن بيديك عند الحاجة.',
  'Keep your thigh on the chair.': 'أبقِ فخذك على الكرسي.',
  'Lie on your back with your knees bent and a pillow or a soft ball between them.':
    'استلقِ على ظهرك وركبتاك مثنيتان وبينهما وسادة أو كرة طرية.',
  'Take the same number of steps the other way.': 'ارجع في الاتجاه الآخر بعدد الخطوات نفسه.',
  "Keep your toes forward and don't let your knees fall inwards.":
    'وجّه أصابع قدميك إلى الأمام ولا تدع ركبتيك تميلان إلى الداخل.',
  'Slide your head straight back, as if making a double chin, and hold for 3 seconds.':
    'أرجع ذقنك إلى الخلف في خط مستقيم حتى تظهر طيّة تحته، واثبت ٣ ثوانٍ.',
  'Slide your head back without looking up or down.': 'أرجع رأسك إلى الخلف دون أن تنظر إلى أعلى أو إلى أسفل.',
  'Bring your head back to the middle, turn it the other way and carry on just as slowly.':
    'أرجع رأسك إلى الوسط، ثم أدره إلى الجانب الآخر، وتابع بالبطء نفسه.',
  "The weight of your head is enough; don't pull on it.": 'وزن رأسك يكفي، فلا تشده بيدك.',
  'Sit tall with your lips gently closed.': 'اجلس مستقيمًا وشفتاك مغلقتان برفق.',
  'Keep your lips together and your teeth apart.': 'أغلق شفتيك وباعد بين أسنانك.',
  'Close your mouth just as slowly.': 'أغلق فمك بالبطء نفسه.',
  'Open your mouth slightly against light pressure from your thumb, and hold for 3 seconds.':
    'افتح فمك قليلًا وإبهامك يقاوم الحركة بضغط خفيف، واثبت ٣ ثوانٍ.',
  'Do the same to the other side, gently.': 'كرر الحركة إلى الجانب الآخر برفق.',
  'Breathe and stand tall, then step away from the wall, keeping the same posture.':
    'تنفّس وافرد قامتك، ثم تقدّم خطوة بالوقفة نفسها.',
  'Pendulum arm swing': 'أرجحة الذراع كالبندول',
  'Let your arm stop swinging before you stand up, then switch arms if both shoulders need it.':
    'دع ذراعك تتوقف عن التأرجح قبل أن تعتدل واقفًا، ثم كرّر بالذراع الأخرى إن احتاجت إلى ذلك.',
  'Keep your shoulder loose and let the sway of your body move your arm.':
    'كتفك مسترخية تمامًا، وجسمك هو الذي يحرّك الذراع.',
  "Don't raise your shoulder to get higher.": 'لا ترفع كتفك نحو أذنك لتصل إلى أعلى.',
  "Keep your shoulders low and don't push your ribs forward.": 'كتفاك إلى أسفل، ولا تدفع أضلاعك إلى الأمام.',
  'Keep your elbow straight and your neck relaxed.': 'أبقِ المرفق مستقيمًا والرقبة مرتخية.',
  "Don't let your body turn with the punch.": 'لا تدع جسمك يدور مع الدفعة.',
  'Tighten your belly with about 30% of your strength, as if someone were about to tickle you. Hold for 5 seconds and keep breathing.':
    'شد بطنك بنحو ٣٠٪ من قوتك كأن أحدًا سيدغدغك. اثبت ٥ ثوانٍ وأنت تتنفس.',
  "Don't let your lower back lift off the floor.": 'لا تدع أسفل ظهرك يرتفع عن الأرض.',
  'Breathe out, pull your belly in while your hands press its sides together, and lift only your head.':
    'ضم جانبي بطنك بيديك، وازفر وشد بطنك إلى الداخل وارفع رأسك فقط.',
  'Bend your hips and knees to put the weight down, then switch hands.':
    'أرجع حوضك إلى الخلف واثنِ ركبتيك لتضع الوزن على الأرض، ثم بدّل اليد.',
  'Finish your reps, then switch hands.': 'أكمل تكراراتك ثم بدّل اليد.',
  'Landing with straight knees.': 'الهبوط وركبتاك مفرودتان تمامًا.',
  'Swing your arms forward and jump as far as you can while still landing steadily.':
    'أرجح ذراعيك إلى الأمام واقفز إلى أبعد نقطة تهبط فيها بثبات.',
  "A jump you can't land steadily doesn't count.": 'القفزة التي لا تثبت بعدها لا تُحتسب.',
  'Letting your knees fall inwards as you land.': 'ميل الركبتين إلى الداخل عند الهبوط.',
  'Stand facing the bar, one step away.': 'قف في مواجهة البار وعلى بُعد خطوة منه.',
  'Stand facing the box with enough room to lie down in front of it.':
    'قف في مواجهة الصندوق واترك بينكما مسافة تكفي لتتمدد على الأرض.',
  'Landing with only your toes on the edge of the box.': 'الهبوط على حافة الصندوق بأصابع القدمين فقط.',
  'The jump starts the pull; your arms finish it.': 'القفزة تبدأ السحب، وذراعاك تكملانه.',
  'Butterfly pull-up': 'عقلة الفراشة',
  'Hitting the bar with your chin.': 'اصطدام الذقن بالعقلة.',
  'Lower yourself slowly until your arms are straight and your feet touch the floor.':
    'انزل ببطء حتى تستقيم ذراعاك وتلمس قدماك الأرض.',
  'Going down slowly is what makes you stronger.': 'النزول البطيء هو الذي يقوّيك.',
  'Sliding down the rope and burning your hands.': 'الانزلاق على الحبل نزولًا، فيحرق يديك.',
  'Letting your body swing more with every rep.': 'تأرجح يزداد مع كل تكرار.',
  'Kicking back instead of up.': 'الركل إلى الخلف بدل الركل إلى أعلى.',
  "Get under the ball; don't wait for it.": 'انزل تحت الكرة، ولا تنتظرها.',
  'Sandbag bear-hug carry': 'حمل كيس الرمل (احتضانًا)',
  'Your legs push the dumbbell twice: to your shoulder, then overhead.':
    'ساقاك تدفعان الدمبل مرتين: مرة إلى كتفك ومرة فوق رأسك.',
  "Don't stop between the clean and the thruster.": 'لا تتوقف بين رفع البار إلى كتفيك ودفعه فوق رأسك.',
  'Mark two lines a fixed distance apart and warm up your legs.':
    'حدّد خطين بينهما مسافة ثابتة وابدأ بإحماء ساقيك.',
  'Running on a slippery floor.': 'الركض على أرض زلقة.',
  'Relax your shoulders and swing your arms back hard.': 'أرخِ كتفيك وأرجح ذراعيك إلى الخلف بقوة.',
  'Breathe out on the hard part and in on the way back; keep breathing.':
    'ازفر في الجزء الصعب وخذ نفسًا في العودة، ولا تحبس أنفاسك.',
  'Your legs start the lift and your shoulders finish it.': 'ساقاك تبدآن رفع الوزن وكتفاك تكملانه.',
  'Letting your heels lift.': 'رفع الكعبين عن الأرض.',
  'Come down hand under hand, using your feet as a brake.': 'انزل يدًا تحت يد، وأبطئ نزولك بقدميك.',
  'Taking long steps that slow you down.': 'خطوات طويلة تبطئك.',
  'The power comes from your hips. Your arms only guide the dumbbells.':
    'القوة من حوضك، وذراعاك توجّهان الدمبلين فقط.',
  'Stand with your feet shoulder-width apart and one dumbbell between them.':
    'قف وقدماك بعرض كتفيك، ودمبل واحد على الأرض بين قدميك.',
  'Bring the dumbbell overhead until your arm is straight, lower it and switch hands.':
    'ارفع الدمبل فوق رأسك حتى تستقيم ذراعك، ثم أنزله وبدّل اليد.',
  'Using a bouncy ball instead of a slam ball.': 'استخدام كرة ترتد إليك بدل كرة مخصصة للضرب بالأرض.',
  'Rounding your back to pick up the ball.': 'تقويس الظهر لالتقاط الكرة.',
  'Taking big steps that make you sway.': 'خطوات كبيرة تجعلك تتمايل.',
  'Stand up, then go back down the same way, step by step, and switch sides.':
    'قف، ثم اعكس الخطوات كلها وبدّل الجانب.',
  'Using round dumbbells that roll.': 'استخدام دمبلين مستديرين يتدحرجان.',
  'Bend your knees a little, push the bar overhead and catch it with straight arms.':
    'اثنِ ركبتيك قليلًا وادفع البار فوق رأسك، واستقبله بذراعين مفرودتين تمامًا.',
  'Bend your knees only once in each rep.': 'اثنِ ركبتيك مرة واحدة فقط في كل تكرار.',
  'Drop fast under the bar into a squat with straight arms, and stand up.':
    'انزل بسرعة تحت البار إلى وضع القرفصاء وذراعاك مفرودتان تمامًا، ثم قف.',
  'Without pushing the bar up, drop fast into a squat and straighten your arms.':
    'انزل بسرعة إلى وضع القرفصاء وافرد ذراعيك تمامًا، دون أن تدفع البار إلى أعلى.',
  "The bar doesn't rise; you go down.": 'البار لا يصعد؛ أنت من ينزل.',
  'Push the floor away with your feet, keeping your back at the same angle, until the bar passes your knees.':
    'ادفع الأرض بقدميك مع ثبات زاوية ظهرك حتى يتجاوز البار ركبتيك.',
  'Letting the bar move away from your legs.': 'ابتعاد البار عن الساقين.',
  'Use your legs to push the bar up, then drop under it and catch it with straight arms.':
    'ادفع البار إلى أعلى بقوة ساقيك وانزل تحته وذراعاك مفرودتان تمامًا.',
  'Move one foot forward and the other back as you catch the bar overhead with straight arms.':
    'انقل إحدى قدميك إلى الأمام والأخرى إلى الخلف، واستقبل البار فوق رأسك بذراعين مفرودتين تمامًا.',
  'Letting your front knee go far past your toes.': 'تجاوز الركبة الأمامية أصابع القدم بمسافة كبيرة.',
  'Move your feet fast and straighten your arms.': 'حرّك قدميك بسرعة وافرد ذراعيك تمامًا.',
  'Catch the bar with straight arms, then lower it to your upper back with your knees slightly bent.':
    'استقبل البار بذراعين مفرودتين تمامًا، ثم أعده إلى أعلى ظهرك وركبتاك مثنيتان قليلًا.',
  'Keep your head still.': 'أبقِ رأسك ثابتًا.',
  'Keep your hips level.': 'أبقِ حوضك مستويًا.',
  'Eyes-closed single-leg balance': 'توازن على ساق واحدة بعينين مغمضتين',
  'Always keep one hand close to the wall.': 'لا تُبعد يدك عن الحائط أبدًا.',
  'Bird dog hold': 'ثبات على أربع مع مد الذراع والساق',
  'Move your hips slightly forward without arching your back.':
    'ادفع حوضك قليلًا إلى الأمام دون أن تثني ظهرك إلى الخلف.',
  'Come back the same way, then switch legs.': 'أعد ركبتك على المسار نفسه، ثم بدّل الساق.',
  'Circle the other way, then switch arms.': 'ارسم الدائرة نفسها في الاتجاه المعاكس، ثم بدّل الذراع.',
  'Bring the band back the same way, slowly.': 'ارجع ببطء بالطريقة نفسها.',
  'Widen your grip if your shoulders feel tight.': 'أمسك حبل المقاومة بقبضة أوسع إن شعرت بشد في كتفيك.',
  "Keep your belly tight so your hips don't drop.": 'شد بطنك كي لا يهبط حوضك.',
  "Set the rack's safety arms at the height where standing up is hardest, and get under the bar while it rests on them.":
    'اضبط الحواجز عند أصعب نقطة في صعودك وضَعِ البار عليها، ثم انزل تحته.',
  'Keep the weight over the middle of your feet, and the bar as still as you can.':
    'أبقِ الوزن فوق منتصف قدميك، وثبّت البار قدر ما تستطيع.',
  'The bar may sway a little, but keep your body steady.': 'قد يتأرجح البار قليلًا، لكن أبقِ جسمك ثابتًا.',
  'Going down so fast that the bar swings.': 'النزول بسرعة تجعل البار يتأرجح.',
  'Stand up powerfully, lifting your elbows first.': 'ارفع مرفقيك أولًا وانهض بقوة.',
  'If your elbows drop, so does the bar.': 'إن نزل مرفقاك، سقط البار.',
  'Relaxing, so that the bar presses into your chest.': 'الارتخاء حتى يضغط البار على صدرك.',
  'Lower the bar under control: it gets lighter on the way down.':
    'أنزل البار بتحكم، وستخف المقاومة كلما نزل.',
  'Rounding your back during the pause.': 'تقوّس الظهر أثناء التوقف.',
  'Hug the stone instead of lifting it with your arms.': 'احتضن الحجر، ولا ترفعه بقوة ذراعيك.',
  'A thick bar takes time to get used to.': 'تحتاج إلى وقت حتى تعتاد البار السميك.',
  'Letting the bar slip in your hands.': 'انزلاق البار من اليدين.',
  'Letting the bar roll forward.': 'تدحرج البار إلى الأمام.',
  'Taking long steps that make the yoke sway.': 'خطوات طويلة تجعل الهيكل يتأرجح.',
  'Letting your belly relax as you take big breaths.': 'أخذ أنفاس عميقة يرتخي معها البطن.',
  'Holding the handles too far forward or back, so that the frame tips.':
    'إمساك المقبضين بعيدًا عن منتصفهما، فيميل الإطار.',
  "Put a towel between the bar and your arms, so that it doesn't hurt.":
    'ضع منشفة بين البار وذراعيك كي لا يؤلمك.',
  'Letting the bar move away from your belly.': 'ابتعاد البار عن البطن.',
  'Hold still with your shoulders back and down and your grip tight.':
    'اثبت وكتفاك إلى الخلف والأسفل وقبضتك محكمة.',
  'Squeeze the handles as if they were lemons.': 'اضغط على المقبضين كأنك تعصر ليمونة.',
  "Sit, don't drop.": 'اجلس ببطء، ولا ترتمِ على الصندوق.',
  'Start with less weight than in your usual bench press.': 'ابدأ بوزن أخف مما ترفعه عادةً في ضغط الصدر.',
  'Letting your hips lift off the bench.': 'ارتفاع الحوض عن المقعد.',
  'Put the bench in the rack, and set the safety arms at the height where your press slows down.':
    'ضع المقعد داخل حامل البار، واضبط حواجز الأمان على الارتفاع الذي يصعب عليك الدفع عنده.',
  'Keep your back still as you pull.': 'ثبّت ظهرك وأنت تسحب.',
  'Using your usual bench press weight.': 'رفع الوزن نفسه الذي ترفعه عادةً في ضغط الصدر.',
  'Letting the bar move away from you.': 'ابتعاد البار عن الجسم.',
  'Push the tyre forward instead of lifting it.': 'ادفع الإطار إلى الأمام بدل أن ترفعه.',
  'Hitting the edge of the tyre, which makes the hammer bounce back at you.':
    'ضرب حافة الإطار، فترتد المطرقة عليك.',
  'Walk as upright as if you were carrying nothing.': 'امشِ منتصب القامة كأنك لا تحمل شيئًا.',
  'Carrying on when your arm shakes.': 'الاستمرار وذراعك ترتعش.',
  'Carry frame': 'هيكل للمشي بالأثقال',
  'Keep your belly tight while you walk or stand, and take only short breaths.':
    'أبقِ بطنك مشدودًا وأنت تمشي أو تقف، وخذ أنفاسًا قصيرة فقط.',
  'Bird dog': 'مد الذراع والساق على أربع',
  Clamshell: 'فتح الركبة مستلقيًا على الجانب',
  "Keep breathing at a comfortable rhythm, and don't hold your breath.":
    'تنفّس باستمرار وبإيقاع مريح، ولا تحبس أنفاسك.',
  "Stand inside the trap bar, then bend down with a flat back and hold the handles in the middle. Tighten your belly and push the floor away until you stand tall, then lower the bar under control. Don't lean back at the top.":
    'قف في منتصف البار السداسي وأمسك المقبضين من منتصفهما وظهرك مستوٍ. شد بطنك وادفع الأرض حتى تقف مستقيمًا، ثم أنزل البار بتحكم. لا تنحنِ إلى الخلف في الأعلى.',
  "Rest your body on the machine with your knee in line with the machine's pivot and the pad behind your heel. Bend one knee to bring your heel towards your glutes and lower it slowly without arching your back. Finish your reps and switch legs.":
    'أسند جسمك إلى الجهاز وركبتك عند النقطة التي يدور حولها الجهاز، والمسند خلف كعبك. اثنِ ركبة واحدة لتقرّب كعبك من مؤخرتك، وأنزله ببطء دون ثني ظهرك إلى الخلف. أكمل تكراراتك ثم بدّل الساق.',
  "Set the pad behind your upper back and the belt or cushion on your hips, with your feet placed so your shins are upright at the top. Raise your hips, squeeze your glutes for a moment and come down under control. Don't finish the lift by arching your back.":
    'ضع المسند خلف أعلى ظهرك والحزام أو الوسادة على حوضك، وقدماك بحيث تكون ساقاك عموديتين حين ترفع حوضك. ارفع حوضك وشد مؤخرتك لحظة ثم انزل بتحكم. لا تكمل الرفعة بثني ظهرك إلى الخلف.',
  "Sit with your chest on the pad, the handles at shoulder height and a slight bend in your elbows. Open your arms back under control, pause and return slowly. Don't shrug your shoulders towards your ears.":
    'اجلس وصدرك على المسند والمقبضان في مستوى كتفيك ومرفقاك مثنيان قليلًا. افتح ذراعيك إلى الخلف بتحكم، وتوقف لحظة ثم ارجع ببطء. لا ترفع كتفيك نحو أذنيك.',
  "Set the seat so the pads rest on the outside of your arms and your shoulders line up with the points where the machine turns. Raise your elbows to shoulder height and lower them slowly. Don't shrug towards your ears or throw the weight.":
    'اضبط المقعد بحيث يكون المسندان على ذراعيك من الخارج، وكتفاك عند النقطتين اللتين يدور حولهما الجهاز. ارفع مرفقيك إلى مستوى كتفيك وأنزلهما ببطء. لا ترفع كتفيك نحو أذنيك ولا ترمِ الوزن.',
  "Set the seat so the handles are above your shoulders, rest your thighs or chest against the pad and take the handles. Pull your elbows down and back, squeeze your shoulder blades together and return under control. Don't rock your back.":
    'اضبط المقعد بحيث يكون المقبضان أعلى من كتفيك، وثبّت فخذيك أو صدرك على المسند وأمسك المقبضين. اسحب مرفقيك إلى أسفل وإلى الخلف، واضمم لوحي كتفيك ثم ارجع بتحكم. لا تهز ظهرك.',
  "Set the seat so your whole upper arms rest on the pad with your elbows in line with the machine's pivot. Bend your elbows to raise the handles under control and lower them slowly until your arms are almost straight. Keep your elbows on the pad.":
    'اضبط المقعد بحيث يستند أعلى ذراعيك كله إلى المسند ومرفقاك عند النقطة التي يدور حولها الجهاز. اثنِ مرفقيك لترفع المقبضين بتحكم، وأنزلهما ببطء حتى تكاد ذراعاك تستقيمان. أبقِ مرفقيك على المسند.',
  "Set the seat so your elbows line up with the machine's pivot and your upper arms rest on the pad. Straighten your arms under control and return slowly. Don't snap your elbows straight or shrug your shoulders.":
    'اضبط المقعد بحيث يكون مرفقاك عند النقطة التي يدور حولها الجهاز وأعلى ذراعيك على المسند. افرد ذراعيك بتحكم وارجع ببطء. لا تفرد مرفقيك بعنف ولا ترفع كتفيك.',
  'Bar over mid-foot, feet about shoulder width': 'البار فوق منتصف القدمين، والقدمان بعرض الكتفين تقريبًا',
  'Finish with your hips forward, without leaning back':
    'ادفع الحوض إلى الأمام في النهاية دون أن ترجع بظهرك إلى الخلف',
  'Brief pause at the top, slow lowering': 'توقف قصير في نهاية الرفع ثم نزول هادئ',
  'Full range: bar to your chest, then arms straight': 'مدى كامل: أنزل البار إلى صدرك، ثم افرد ذراعيك',
  'No swinging; lower slowly': 'نزول بطيء دون أرجحة',
  'Back stays flat the whole set': 'الظهر مستقيم طوال المجموعة',
  'No body swing': 'دون أرجحة الجسم',
  'Raise your arms to about shoulder height': 'ارفع ذراعيك حتى مستوى الكتفين تقريبًا',
  'Lower back and pelvis stay steady': 'أسفل الظهر والحوض ثابتان',
  'Slow and controlled, without pulling on your neck': 'تحرّك ببطء وبتحكم، دون أن تشد رقبتك',
  'Straighten your hips and knees fully before you drop under the bar':
    'افرد حوضك وركبتيك تمامًا قبل أن تنزل تحت البار',
  'Lower your shoulders first, pull only as far as your upper chest, and try a grip with your palms facing each other.':
    'أنزل كتفيك أولًا، واسحب حتى أعلى الصدر فقط، وجرّب قبضة تتقابل فيها كفّاك.',
  'Keep your back still, pull with your elbow without raising your shoulder, and use less weight.':
    'ثبّت ظهرك واسحب بالمرفق دون رفع الكتف، وخفّف الوزن.',
  'Go lighter, keep your elbow still, and try another grip (palms facing each other, for example).':
    'خفّف الوزن، وثبّت المرفق، وجرّب قبضة أخرى (كفّاك متقابلتان مثلًا).',
  'Use less weight, and raise your arms only to shoulder height, with your thumbs slightly up.':
    'خفّف الوزن، وارفع ذراعيك حتى مستوى الكتفين فقط، والإبهامان إلى أعلى قليلًا.',
  'Stand the phone at hip height, 2–3 m away, so that your whole body and the weight are in the picture.':
    'ثبّت الهاتف في مستوى حوضك وعلى بُعد ٢–٣ أمتار، بحيث يظهر جسمك كله مع الوزن الذي ترفعه.',
  'Log your distance (and average heart rate) to see your numbers here.':
    'سجّل المسافة (ومتوسط النبض) لتظهر الأرقام هنا.',
  'Log your average heart rate to see it here.': 'سجّل متوسط نبضك ليظهر هنا.',
  'What is RIR?': 'ما معنى «الاحتياطي»؟',
  "Add it to today's workout": 'أضفها إلى تمرين اليوم',
  'No data in this period.': 'لا بيانات في هذه الفترة.',
  'Send pictures of my movement to AI to be checked': 'أرسل صور الحركة إلى الذكاء الاصطناعي ليراجعها',
  'Which exercise do you want to check?': 'أي تمرين تريد مراجعته؟',
  'Camera angle': 'زاوية الكاميرا',
  'The one thing to focus on': 'أهم شيء تركّز عليه',
  'Your clip': 'الفيديو الذي صوّرته',
  'We need at least {min} pictures. Film a little longer, or pick more photos.':
    'الصور قليلة، والحد الأدنى {min}. سجّل فيديو أطول قليلًا أو اختر صورًا أكثر.',
  'Pull with your elbow, not your hand.': 'اسحب بمرفقك لا بيدك.',
  'Breathe out as you press and in as you lower the weight.': 'ازفر وأنت تدفع، وخذ نفسًا وأنت تنزل الوزن.',
  'Treadmill, bike, elliptical, rower': 'جهاز مشي، دراجة، جهاز مشي بيضاوي، جهاز تجديف',
  'Chair, table, towel on a door': 'كرسي، طاولة، منشفة على باب',
  'Yoke, atlas stone, log bar, tyre':
    'هيكل ثقيل يُحمل على الكتفين، حجر أطلس، بار أسطواني غليظ، إطار مطاطي كبير',
  'Stall bars / wall bars': 'سلّم حائط (سلّم سويدي)',
  'Low bar (for rows)': 'عقلة منخفضة (لتمارين التجديف)',
  'Sturdy table': 'طاولة متينة',
  'Towel and a sturdy door': 'منشفة وباب متين',
  'Wall ball': 'كرة الحائط (وول بول)',
  Sandbag: 'كيس رمل (ساند باج)',
  'D-ball / atlas ball': 'كرة أطلس',
  AbMat: 'وسادة لتمارين البطن',
  Keg: 'برميل',
  'EZ curl bar': 'بار متعرّج (EZ)',
  'Axle bar': 'بار سميك (أكسل)',
  Landmine: 'قاعدة لتثبيت طرف البار (لاند ماين)',
  'T-bar row': 'جهاز تجديف ببار T',
  'Pullover machine': 'جهاز السحب من خلف الرأس (بول أوفر)',
  'Cable crossover': 'كيبلان متقابلان',
  'Battle ropes': 'حبال ثقيلة (باتل روب)',
  'Fixed vertical pole': 'عمود رأسي ثابت',
  'Ski erg': 'جهاز التزلج (سكي إرج)',
  Yoke: 'هيكل ثقيل للكتفين (يوك)',
  'Strongman log bar': 'بار أسطواني (لوج)',
  Elliptical: 'جهاز المشي البيضاوي (أوربتراك)',
  "Farmer's walk handles": 'مقبضان للمشي بالأثقال',
  'Large tyre': 'إطار مطاطي كبير',
  'Small plates (0.25–2.5 kg)': 'أقراص صغيرة (٠٫٢٥–٢٫٥ كجم)',
  'Shoulders and arms': 'الكتفان والذراعان',
  Quads: 'الفخذ الأمامية',
  quads: 'الفخذ الأمامية',
  Hamstrings: 'الفخذ الخلفية',
  Glutes: 'المؤخرة',
  glutes: 'المؤخرة',
  Lats: 'العضلة الظهرية',
  lats: 'العضلة الظهرية',
  Traps: 'شبه المنحرفة',
  Biceps: 'البايسبس',
  Bench: 'ضغط الصدر',
  bench: 'ضغط الصدر',
  'Bench press': 'ضغط الصدر',
  'Front delts': 'الكتف الأمامية',
  'Side delts': 'الكتف الجانبية',
  'Rear delts': 'الكتف الخلفية',
  Triceps: 'الترايسبس',
  'Mistakes to avoid': 'تجنّب هذه الأخطاء',
  'From wall push-ups to the one-arm push-up.': 'من الضغط على الحائط إلى الضغط بيد واحدة.',
  'From towel rows to front lever rows.': 'من السحب بالمنشفة حتى السحب من التعلّق الأفقي الأمامي.',
  'From bench dips to ring dips.': 'من المتوازي على المقعد حتى المتوازي على الحلقات.',
  'From pike push-ups to the freestanding handstand push-up.':
    'من الضغط بوضع الخيمة إلى الضغط وقوفًا على اليدين دون حائط.',
  'Wall plank, wall walk, wall handstand, freestanding handstand.':
    'البلانك والقدمان على الحائط، ثم الصعود عليه بالقدمين، ثم الوقوف على اليدين مستندًا إليه، ثم الوقوف على اليدين دون حائط.',
  'Build up to 5 pull-ups with good form first.': 'تحتاج أولًا إلى ٥ تكرارات متقنة على العقلة.',
  'Work up to a 12-second tuck planche and a 5-second freestanding handstand first.':
    'تحتاج أولًا إلى ثبات أفقي على اليدين بركبتين مضمومتين إلى الصدر لمدة ١٢ ثانية، ووقفة على اليدين دون حائط لمدة ٥ ثوانٍ.',
  'First build up to 8 pull-ups and 10 dips with good form.':
    'تحتاج أولًا إلى ٨ تكرارات على العقلة و١٠ على المتوازي، كلها متقنة.',
  'Plyo box': 'صندوق قفز',
  'Jump rope': 'حبل قفز',
  'Check your form yourself': 'راجع أداءك بنفسك',
  'Trains: {value1}.': 'يمرّن: {value1}.',
  'Stability ball': 'كرة توازن كبيرة',
  'BOSU ball': 'نصف كرة توازن (بوسو)',
  'Slam ball': 'كرة ثقيلة للرمي على الأرض',
  'Medicine ball': 'كرة طبية',
  'Things you have at home': 'أغراض من البيت',
  'Torso rotation machine': 'جهاز تدوير الجذع',
  'Weighted vest': 'سترة أوزان',
  Wall: 'حائط',
  'Stationary bike': 'دراجة ثابتة',
  'Air bike': 'دراجة بمروحة',
  Treadmill: 'جهاز مشي',
  'Decline bench': 'مقعد مائل إلى أسفل',
  '{label}: came up in {seen} of your last {of} checks':
    '{label}: ملاحظة تكررت في {seen} من مراجعاتك الـ{of} الأخيرة',
  '{label}: logged in {seen} of your last {of} workouts':
    '{label}: سجّلته في {seen} من تمارينك الـ{of} الأخيرة',
  'Full range: reach forward, then squeeze your shoulder blades together':
    'مدى كامل: مُدّ ذراعيك ثم ضمّ لوحي كتفيك',
  'Film yourself first, in step 1.': 'سجّل الفيديو أولًا في الخطوة ١.',
  Obliques: 'جوانب البطن',
  'Stair climber': 'جهاز صعود الدرج',
  'Hip hinge': 'انحناء من الورك',
  'Bar stays close to your body': 'البار قريب من جسمك طوال الحركة',
  'Back to the library': 'العودة إلى المكتبة',
  'Hip adduction machine': 'جهاز ضم الفخذين',
  'Hip abduction machine': 'جهاز إبعاد الفخذين',
  'Glute kickback machine': 'جهاز دفع الساق إلى الخلف',
  'Seated row machine': 'جهاز تجديف لعضلات الظهر',
  'High row machine': 'جهاز تجديف علوي لعضلات الظهر',
  'Low row machine': 'جهاز تجديف منخفض لعضلات الظهر',
  'Seated dip machine': 'جهاز المتوازي (جلوس)',
  'Dip bars': 'المتوازي',
  'Lat pulldown': 'جهاز السحب العلوي',
  'Plate-loaded pulldown': 'جهاز سحب علوي بالأقراص',
  'D-handle': 'مقبض كيبل فردي',
  'V-handle': 'مقبض كيبل V',
  'Straight bar attachment': 'مقبض كيبل مستقيم',
  Stalled: 'متوقف عن التقدم',
  'Going down': 'يتراجع',
  'My pull-up bar is a doorway bar': 'العقلة التي لديّ تُركَّب في إطار الباب',
  '45° back-extension bench (Roman chair)': 'مقعد تمرين الظهر ٤٥° (كرسي روماني)',
  'Flat bench': 'مقعد مستوٍ',
  'Tuck, advanced tuck, one leg, half layout, straddle, full front lever.':
    'ضم الركبتين إلى الصدر، ثم فرد الظهر، ثم مدّ ساق واحدة، ثم نصف امتداد، ثم مباعدة الساقين، ثم الحركة الكاملة.',
  'German hang, skin the cat, tuck, advanced tuck, straddle, full back lever.':
    'التعلّق والذراعان خلفك، ثم الدوران إلى الخلف معلّقًا، ثم الثبات والركبتان إلى الصدر، ثم بظهر مستقيم، ثم بساقين متباعدتين، ثم الحركة الكاملة.',
  'Planche lean, frog stand, tuck, advanced tuck, straddle, full planche.':
    'الميل إلى الأمام، ثم وقفة الضفدعة، ثم ضم الركبتين إلى الصدر، ثم فرد الظهر، ثم مباعدة الساقين، ثم الحركة الكاملة.',
  'Side plank, vertical flag, tuck, slow lowering, straddle, full flag.':
    'البلانك الجانبي، ثم الثبات العمودي، ثم ضم الركبتين إلى الصدر، ثم النزول البطيء، ثم مباعدة الساقين، ثم الحركة الكاملة.',
  'Cables, Smith machine, chest, back and leg machines': 'كيبل، جهاز سميث، أجهزة الصدر والظهر والساقين',
  'Hip abductors': 'عضلات جانب الحوض',
  Adductors: 'العضلات الضامة',
  'Range of motion': 'مدى الحركة',
  'V-squat': 'جهاز سكوات V',
  'Competition bench, monolift, specialty bars, chains': 'مقعد بطولات، مونوليفت، بارات متخصصة، سلاسل',
  'From hanging on a bar to the one-arm pull-up.': 'من التعلّق بالعقلة إلى السحب عليها بيد واحدة.',
  'From a supported L-sit to the V-sit.':
    'من الثبات على شكل حرف L والقدمان مسنودتان، حتى الثبات على شكل حرف V.',
  'Cottage cheese, 1% fat (close to qarish)': 'جبن كوتيدج، ١٪ دهون (قريب من القريش)',
  'Deficit platform': 'منصة مرتفعة للوقوف أثناء الرفع',
  'From glute bridges to the Nordic curl.': 'من جسر الحوض إلى الميل للأمام من وضع الجثو.',
  'From the dead bug to the dragon flag.': 'من مد الذراع والساق مستلقيًا إلى رفع الجسم مرتكزًا على الكتفين.',
  'From supported squats to the pistol squat.': 'من السكوات مع الاستناد حتى السكوات بساق واحدة.',
  'Foam roller': 'أسطوانة إسفنجية (فوم رولر)',
  'Step platform': 'منصة تمارين (ستيب)',
  'Search by Arabic or English name, muscle, or equipment.':
    'ابحث بالاسم العربي أو الإنجليزي، أو بالعضلة أو الجهاز.',
  'Play demonstration': 'شغّل عرض الحركة',
  'Competition bench': 'مقعد بمواصفات البطولات',
  'Biceps curl machine': 'جهاز البايسبس',
  'Triceps extension machine': 'جهاز الترايسبس',
  'Preacher bench': 'مقعد ثني الذراعين بمسند',
  'Lateral raise machine': 'جهاز الرفرفة الجانبية',
  'Squat rack': 'حامل السكوات',
  'Rack safety arms': 'حواجز أمان لحامل البار',
  'Shoulder muscles only': 'عضلات الكتف وحدها',
  'Locked in your plan': 'مثبّت في خطتك',
  'Controlled lowering': 'نزول بتحكم',
  'Safety squat bar': 'بار سكوات بمقبضين (سيفتي بار)',
  'Pulling blocks': 'مكعبات لرفع البار عن الأرض',
  'External rotator cuff: infraspinatus and teres minor':
    'عضلات تدوير الكتف إلى الخارج: تحت الشوكة والمدوّرة الصغيرة',
  'Abdominals for pelvic stabilization and posterior tilt': 'عضلات البطن لتثبيت الحوض وإمالته إلى أعلى',
  'The source description is incomplete or conflicts with the movement name. Instructions are withheld pending review; use a known exercise from the library.':
    'شرح المصدر ناقص أو يتعارض مع اسم الحركة. أخفينا الشرح حتى نراجعه؛ استخدم تمرينًا معروفًا من المكتبة.',
  'Pull-up & dip bars': 'العقلة والمتوازي',
  'Pull-up bar, dip bars, rings, suspension straps': 'العقلة، المتوازي، الحلقات، حبال التعليق',
  'Assisted dip machine': 'جهاز المتوازي بمساعدة',
  Parallettes: 'مقبضان متوازيان منخفضان',
  Breathing: 'التنفّس',
  'Est. max {load}': 'أقصى وزن متوقع {load}',
  'Muscles stretched': 'العضلات التي تتمدد',
  'Film yourself': 'صوّر فيديو لتمرينك',
  'Record a clip': 'صوّر فيديو',
  'Film again': 'أعد التصوير',
  'Film yourself doing one set, then compare your video with the demo. The AI check is optional.':
    'صوّر نفسك وأنت تؤدي مجموعة واحدة، ثم قارن الفيديو بالشرح. المراجعة بالذكاء الاصطناعي اختيارية.',
  'Sports club': 'المركز الرياضي',
  'Rig, bumper plates, wall balls, climbing rope, sled':
    'إطار عقلة، أقراص مطاطية، كرات حائط، حبل تسلّق، زلاجة أوزان',
  'Swim workouts and kickboard exercises': 'سباحة وتمارين بلوح السباحة',
  'Resistance bands': 'حبال مقاومة',
  'Smith machine': 'جهاز سميث',
  Forearms: 'الساعد',
  'Lifting belt': 'حزام رفع الأثقال',
  'Wrist wraps': 'أربطة للرسغين',
  'Total weight': 'الوزن الكلي',
  'Swiss bar (neutral grip)': 'بار سويسري (قبضة متقابلة)',
  'To do another kind of cardio, tap “Swap” on the cardio in your workout and pick another.':
    'إن أردت تغيير نوع الكارديو، فاضغط «استبدل» تحته في التمرين واختر غيره.',
  'To swap it just this once, tap “Swap” under it in the workout.':
    'لاستبداله هذه المرة فقط، اضغط «استبدل» تحته في صفحة التمرين.',
  'Horizontal leg press': 'جهاز دفع الساقين الأفقي',
  'Vertical leg press': 'جهاز دفع الساقين العمودي',
  'Leg curl (another kind)': 'جهاز ثني الساقين (نوع آخر)',
  'Lie on the bench with your eyes under the bar, feet flat and shoulder blades squeezed together.':
    'استلقِ على المقعد وعيناك تحت البار وقدماك ثابتتان على الأرض، وضم لوحي كتفيك.',
  'Grip the bar a little wider than your shoulders and lift it off the rack.':
    'أمسك البار بيدين متباعدتين أكثر من عرض كتفيك قليلًا، وارفعه عن الحامل.',
  'Change sides when you finish.': 'بدّل الجانب عندما تنتهي.',
  'Stand with the bar over the middle of your feet, push your hips back and take hold of it, keeping your back flat.':
    'قف والبار فوق منتصف قدميك، وادفع حوضك إلى الخلف وأمسك البار وظهرك مستقيم.',
  'Return slowly until your arm is straight, without rounding your back.':
    'أعد المقبض ببطء حتى تستقيم ذراعك، دون أن يتقوس ظهرك.',
  'Lean back a little and keep your back still.': 'مِل إلى الخلف قليلًا وأبقِ ظهرك ثابتًا.',
  'Let the handles rise slowly until your arm is straight, without swinging your body.':
    'دع المقبض يرتفع ببطء حتى تستقيم ذراعك، دون أن يتأرجح جسمك.',
  'Lie on your back with your knees bent and your arms stretched out past your head, feet held down if needed.':
    'استلقِ على ظهرك وركبتاك مثنيتان وذراعاك ممدودتان خلف رأسك، وثبّت قدميك إن احتجت.',
  'Stand with your back to a band attached at chest height, one foot forward, and hold the end in one hand.':
    'قف وظهرك إلى حبل مقاومة مثبّت على مستوى صدرك، وقدّم إحدى قدميك وأمسك طرفه بيد واحدة.',
  'Straighten your arm again without letting your elbow flare out.':
    'افرد ذراعك من جديد دون أن يبتعد مرفقك إلى الجانب.',
  'Keep your arms stretched out in front of you throughout.': 'أبقِ ذراعيك ممدودتين أمامك طوال الحركة.',
  'Keep your knees off the floor.': 'أبقِ ركبتيك مرفوعتين عن الأرض.',
  'Lie on your back with your knees bent and your hands on your chest, feet held down if needed.':
    'استلقِ على ظهرك وركبتاك مثنيتان وذراعاك متقاطعتان على صدرك، وثبّت قدميك إن احتجت.',
  'Push up through your front heel.': 'ادفع الأرض بكعب قدمك الأمامية لتصعد.',
  'Standing leg curl': 'جهاز ثني الساقين (وقوف)',
  'Bumper plates': 'أقراص مطاطية (بمبر)',
  'No sets yet to estimate your max from.': 'سجّل مجموعات لنقدّر منها أقصى وزن لك.',
  'Seated leg curl': 'جهاز ثني الساقين (جلوس)',
  'source and licence': 'المصدر والترخيص',
  'Ab wheel': 'عجلة تمارين البطن',
  'Glute-ham developer (GHD)': 'جهاز GHD (للمؤخرة والفخذ الخلفية)',
  'Leg extension': 'جهاز فرد الساقين',
  'Suspension trainer (TRX)': 'حبال التعليق TRX',
  'A functional circuit, as you chose in your settings.': 'دائرة تمارين وظيفية بحسب إعداداتك.',
  'L-sit': 'الثبات على شكل حرف L',
  'Hack squat': 'جهاز هاك سكوات',
};
