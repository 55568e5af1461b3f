/** Of exercises, their places and kit, pictures and loads. */
export const EXERCISES_TEXTS: Readonly<Record<string, string>> = {
  '1M': 'شهر',
  '1Y': 'سنة',
  Tibialis: 'عضلة الساق الأمامية',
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
  'My gym': 'النادي الخاص بي',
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
  'Other equipment': 'أدوات أخرى',
  Carry: 'حمل ومشي',
  'Bar weight unknown — set it first for an exact answer.':
    'وزن البار غير معروف. اكتبه أولًا ليكون الحساب دقيقًا.',
  'Weight of your {name}': 'وزن {name} لديك',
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
  ' with a 4–5 s lowering': ' مع نزول في ٤–٥ ثوانٍ',
  'Straight arms: tendons adapt slowly, so add time gradually.':
    'ذراعان مفرودتان: تتكيف الأوتار ببطء، فزد الوقت تدريجيًا.',
  'Pause demonstration': 'أوقف العرض مؤقتًا',
  "Download this week's videos": 'نزّل فيديوهات هذا الأسبوع',
  Download: 'تنزيل',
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
  'Regular gym': 'نادٍ رياضي عادي',
  'Home gym': 'نادٍ في البيت',
  'Hotel gym': 'نادي الفندق',
  'Powerlifting gym': 'نادي باور ليفتنج',
  'CrossFit box': 'نادي كروس فت',
  'The pressure should be comfortable; stay off the knee and the bones.':
    'الضغط مريح لا مؤلم، وابتعد عن الركبة والعظام.',
  'Torso angle holds; hips and chest rise together': 'زاوية الظهر ثابتة؛ الحوض والصدر يرتفعان معًا',
  'Stand fully tall at the top without leaning back': 'قف مستقيمًا تمامًا في الأعلى دون أن تميل إلى الخلف',
  'Back knee gets close to the floor': 'تقترب الركبة الخلفية من الأرض',
  'Both legs get the same range': 'المدى نفسه للساقين',
  'Hips fully extended at the top (straight line)': 'الحوض مفرود تمامًا في الأعلى (جسمك خط مستقيم)',
  'Bar touches the same spot every rep': 'يلمس البار الموضع نفسه في كل تكرار',
  'Arms locked overhead, head through': 'الذراعان مفرودتان فوق الرأس، والرأس يتقدم تحت البار',
  'Full stretch at the bottom, pull to chin or chest': 'افرد ذراعيك في الأسفل، ثم اسحب حتى الذقن أو الصدر',
  'Both arms through the same range': 'المدى نفسه للذراعين',
  'Both arms rise to the same height': 'ترتفع الذراعان إلى المستوى نفسه',
  'Start like a deadlift: back flat': 'ابدأ كما في الديدلفت: ظهر مستقيم',
  'Both sides move the same way': 'يتحرك الجانبان بالشكل نفسه',
  'Take a slightly shorter step, knee over toes, and hold something for balance if needed.':
    'خطوة أقصر قليلًا، والركبة في اتجاه أصابع القدم، واستند إلى شيء للتوازن عند الحاجة.',
  'What you really lift (bodyweight − assistance)': 'ما ترفعه فعلًا (وزنك − المساعدة)',
  'Reviewing your movement…': 'نراجع الحركة…',
  "We couldn't see the movement well enough, so there are no notes. Film again using the tips above.":
    'لم نرَ الحركة بوضوح، فلا ملاحظات. صوّر مجددًا باتباع النصائح أعلاه.',
  'Hips reach parallel or lower if comfortable': 'انزل حتى يوازي الفخذ الأرض أو أدنى إن كان مريحًا',
  'Heels stay down the whole rep': 'يبقى الكعبان على الأرض طوال الحركة',
  'Bar stays against your legs up and down': 'البار ملاصق لساقيك صعودًا ونزولًا',
  'Front knee tracks with its toes': 'الركبة الأمامية في اتجاه أصابع قدمها',
  'Chin tucked, eyes forward': 'الذقن إلى أسفل والعينان إلى الأمام',
  'Shoulder blades set back and down before you start': 'لوحا الكتف إلى الخلف والأسفل قبل أن تبدأ',
  'Bar close to your face, straight up': 'البار قريب من وجهك ويصعد في خط مستقيم',
  'Shoulders drop before the elbows bend': 'ينزل الكتفان قبل أن ينثني المرفقان',
  'Elbows drive down toward your sides': 'ينزل المرفقان نحو جانبيك',
  'Pull with the elbows toward hips or ribs': 'اسحب بالمرفقين نحو الحوض أو الضلوع',
  'Seat and pad set to line up with your joint': 'المقعد والمسند مضبوطان على مفصلك',
  'Full range without the stack crashing': 'مدى كامل دون أن ترتطم الأوزان',
  'Knees track with your toes': 'الركبتان في اتجاه أصابع القدمين',
  'Lowering slower than lifting': 'النزول أبطأ من الرفع',
  'Feet land in a solid catch position': 'تهبط القدمان في وضع استقبال ثابت',
  'Control the weight up and down': 'تحكّم في الوزن صعودًا ونزولًا',
  'Go lighter, use the comfortable part of the range and lower slowly.':
    'خفّف الوزن، واكتفِ بالجزء المريح من المدى، وأنزل ببطء.',
  'Rise until hips are level without arching your back, and go lighter.':
    'ارتفع حتى يستوي الحوض فقط دون تقويس ظهرك، وخفّف الوزن.',
  'Shorten the range, keep your lower back from arching, and keep breathing.':
    'قلّل المدى، ولا تقوّس أسفل ظهرك، وواصل التنفس.',
  'Film from the side: depth, back angle and bar path show best side-on.':
    'صوّر من الجانب: يظهر العمق وزاوية الظهر ومسار البار منه أوضح.',
  'Film from the front: knee tracking, balance and left/right show best head-on.':
    'صوّر من الأمام: يظهر اتجاه الركبتين والتوازن والجانبان منه أوضح.',
  Feet: 'القدمان',
  'Head & neck': 'الرأس والرقبة',
  'Left vs right': 'الجانبان',
  'Looks fine': 'يبدو جيدًا',
  'Worth fixing': 'يستحق التعديل',
  'Clear in frames': 'واضح في الصور',
  'Fairly sure': 'شبه مؤكد',
  'My notes (seat height, grip, cues…)': 'ملاحظاتي (ارتفاع المقعد، المسكة، تنبيهات…)',
  'e.g. seat on 4, wide grip': 'مثلًا: المقعد على ٤، مسكة واسعة',
  'Hide other setups': 'أخفِ التجهيزات الأخرى',
  'Source instructions in English': 'الشرح الأصلي بالإنجليزية',
  PLATEAU: 'توقف عن التقدم',
  'Last time': 'المرة السابقة',
  'The exercise and the camera angle go with them.': 'ومعها اسم التمرين وزاوية الكاميرا.',
  'AI review needs sign-in. The self-check above works without it.':
    'تحتاج المراجعة بالذكاء الاصطناعي إلى تسجيل الدخول. المراجعة الذاتية أعلاه تعمل من دونه.',
  "Couldn't find that exercise. Try another name or English.":
    'لم نجد هذا التمرين. جرّب اسمًا آخر أو بالإنجليزية.',
  'From your current workout': 'من تمرينك الحالي',
  "Film with your phone's camera and watch it next to the demo below.":
    'صوّر بكاميرا هاتفك وشاهد الفيديو بجانب الشرح أدناه.',
  'How to film yourself': 'كيف تصوّر نفسك',
  '{n} frames from your clip. Tap a blurry one to remove it.':
    'صور من الفيديو: {n}. اضغط غير الواضحة لإزالتها.',
  '{n} frames from your photos. Tap a blurry one to remove it.': 'صورك: {n}. اضغط غير الواضحة لإزالتها.',
  'Frame {i}, tap to remove': 'صورة {i}، اضغط لإزالتها',
  'Keep in mind this time': 'انتبه هذه المرة',
  'We removed {n} note(s) that read like medical advice.': 'أزلنا ملاحظات تشبه النصيحة الطبية: {n}.',
  'The frames look like a different exercise, so these notes may not apply.':
    'تبدو الصور لتمرين آخر، فقد لا تنطبق الملاحظات.',
  'Seen in frames: {numbers}': 'ظاهرة في الصور: {numbers}',
  'Works offline': 'يعمل دون إنترنت',
  'Watch your clip next to the demo and tick what you did right.':
    'شاهد الفيديو بجانب الشرح، وحدد ما أديته كما ينبغي.',
  "Couldn't take frames from that video. Try another clip or pick photos.":
    'لم نتمكن من أخذ صور من هذا الفيديو. جرّب فيديو آخر أو اختر صورًا.',
  "Couldn't prepare the photos. Try again.": 'لم نتمكن من تجهيز الصور. حاول مجددًا.',
  'On knees': 'على الركبتين',
  'Sample: what is most worth fixing would stand here.': 'تجربة: هنا يظهر أهم ما يستحق التعديل.',
  'Sample: what looks fine would stand here.': 'تجربة: هنا يظهر ما يبدو جيدًا.',
  "Sample: something that the frames don't show": 'تجربة: شيء لا تظهره الصور',
};
