/** Of the coach: what he answers, changes and recommends. */
export const COACH_TEXTS: Readonly<Record<string, string>> = {
  "That's not what I meant": 'لم أقصد هذا',
  'Your plan keeps {names} for the next workout with the same muscles.':
    'ثابت في خطتك: {names}. سيأتي مع أول تمرين للعضلات نفسها.',
  'Not in your next workout: {names}.': 'ليس في تمرينك القادم: {names}.',
  'For today, tap “Add exercise” at the end of the workout page.':
    'لليوم: اضغط «أضف تمرينًا» في نهاية صفحة التمرين.',
  'For every time, confirm this:': 'ولكل مرة، وافق على هذا:',
  'If you have it every day, vary what you eat with it: no dish alone has all that your body needs.':
    'إن أكلته كل يوم فنوّع ما تأكله معه: لا طبق وحده فيه كل ما يحتاج إليه جسمك.',
  'Yes. Your plan has exercises of yours, and new ones that you can swap. To keep mostly the same exercises, confirm this change.':
    'نعم. في خطتك بعض تمارينك، ومعها تمارين جديدة عليك يمكنك استبدالها. لتبقى تمارينك كما هي في أغلب الأوقات، أكّد هذا التغيير.',
  'Yes. Your program keeps mostly the same exercises. If a new one comes up, you can swap it for one of yours.':
    'نعم. يبقي برنامجك التمارين نفسها في أغلب الأوقات. وإن ظهر تمرين جديد عليك، فيمكنك استبداله بأحد تمارينك.',
  'Once the machine is back, tell me its name, like “the cable is back”, and its exercises return to your plan.':
    'حين يعود الجهاز أخبرني باسمه، مثل «الكيبل عاد»، وستعود تمارينه إلى خطتك.',
  'This changes all your meals, not just one. To swap a single meal, go here: {path}.':
    'يسري هذا على كل وجباتك، لا على وجبة واحدة. لتبديل وجبة واحدة، ادخل من هنا: {path}.',
  "I can't leave these muscles out of the plan altogether, only train them less. For a workout without them, tell me on the day.":
    'لا يمكنني استبعاد هذه العضلات من الخطة تمامًا، لكنني سأقلل تمارينها. وإن أردت تمرينًا لا يشملها، فأخبرني في يوم التمرين.',
  "Add this place with its equipment in “Places & equipment”, and your workouts will use only what's there.":
    'أضف هذا المكان وأجهزته من «الأماكن والأجهزة»، وستقتصر تمارينك على ما فيه.',
  "My volume is your phone's volume: turn it up or down with the buttons on its side. To hear nothing from me, say “voice off”.":
    'مستوى صوتي هو مستوى صوت هاتفك: ارفعه أو اخفضه بالأزرار الجانبية. وإن لم ترد سماعه أبدًا فقل لي «أوقف الصوت».',
  "See a doctor today, and don't train until the doctor says it's fine. If you faint or your chest hurts, call an ambulance.":
    'راجع طبيبًا اليوم، ولا تتمرن حتى يطمئنك. إن أُغمي عليك أو آلمك صدرك فاتصل بالإسعاف.',
  'being stiff from sitting': 'تيبّس الجسم من الجلوس',
  "Sitting for a long time makes you stiff, and moving loosens you up. Stand up now and take a minute for each: roll your shoulders, turn your upper body to both sides, and bend gently to each side. If pain runs down an arm or a leg, or something goes numb, see a doctor. You'll find gentle sessions for your back and neck here:":
    'الجلوس الطويل يسبب تيبّس الجسم، والحركة تليّنه. قف الآن، وخصّص دقيقة لكل حركة: أدر كتفيك، ولف جذعك يمينًا ويسارًا، ومِل برفق إلى كل جانب. إن شعرت بخدر أو بألم يمتد إلى ذراعك أو ساقك، فراجع طبيبًا. تجد هنا جلسات هادئة لظهرك ورقبتك:',
  'keeping your balance': 'توازنك في التمارين',
  "Hold on to a wall or a heavy chair with one hand, and use no weight until you stand firmly. Balance gets better with practice. If an exercise still doesn't feel safe, tell me which one, for example “swap lunges”, and pick another. If you get dizzy or have fallen before, ask a doctor first.":
    'استند بيد واحدة إلى حائط أو كرسي ثقيل، وتمرّن دون وزن حتى تثبت. يتحسن التوازن بالتمرين. وإن بقي تمرين لا تطمئن إليه فقل لي مثلًا «استبدل اللانج» واختر غيره. إن كنت تصاب بالدوار أو وقعت من قبل فاسأل طبيبًا أولًا.',
  'training and diving': 'التمرين والغوص',
  "Don't train hard for 24 hours after a scuba dive, or before a dive on the same day: effort raises the risk of decompression sickness. A gentle walk is fine. If your joints hurt after a dive, or you feel dizzy, numb or short of breath, call an ambulance right away.":
    'بعد الغوص بأسطوانة تجنّب التمرين الشاق ٢٤ ساعة، وتجنّبه قبل الغوص في اليوم نفسه: فالجهد يزيد خطر مرض الغواصين. المشي الهادئ مناسب. إن شعرت بعد الغوص بألم في المفاصل أو دوار أو تنميل أو ضيق تنفس فاتصل بالإسعاف فورًا.',
  "That sounds really hard, and I'm listening. You don't have to carry this alone: talk to someone you trust today, and to a therapist if it lasts. Training can wait. If you ever think of hurting yourself, call emergency services right away (123 in Egypt).":
    'يبدو أن هذه الأيام ثقيلة عليك، وأنا أصغي إليك. لا يلزمك أن تحمل هذا الهمّ وحدك: تحدّث اليوم إلى شخص تثق به، وإن طال الأمر فإلى طبيب نفسي. يمكن للتمرين أن ينتظر. وإن خطر لك أن تؤذي نفسك فاتصل بالإسعاف فورًا (١٢٣ في مصر).',
  "That's {load} in total.": 'المجموع {load}.',
  'Only on these days': 'هذه الأيام فقط',
  'This day only': 'هذا اليوم فقط',
  'I can only make a workout lighter on the day itself. Tomorrow, tell me “make today lighter”.':
    'لا أخفّف التمرين إلا في يومه. قل لي غدًا: «خفّف تمرين اليوم».',
  "Cardio isn't tied to a weekday. Tell me how many days a week you want it. On a day when you don't want any, remove it from the workout.":
    'الكارديو غير مرتبط بيوم معيّن. قل لي كم يومًا في الأسبوع، وإن كنت لا تريده في يوم ما، فاحذفه من تمرين ذلك اليوم.',
  'The longest warm-up in a plan is 8 minutes.': 'أطول إحماء في الخطة ٨ دقائق.',
  "The rest timer starts by itself after each set you log. During the rest you can make it longer or shorter, or skip it. With “Spoken help in workouts” on, you'll hear when the rest is over.":
    'يبدأ مؤقت الراحة تلقائيًا بعد كل مجموعة تسجّلها. أثناء الراحة يمكنك إطالته أو تقصيره أو تخطيه، وإن شغّلت «إرشادات صوتية أثناء التمرين» سمعت تنبيهًا عند انتهاء الراحة.',
  "The 🔥 counts the weeks in a row in which you did all your workouts; rest days never break it. Your first week counts from the day you began. You'll find it here, with your badges:":
    'تشير علامة 🔥 إلى عدد الأسابيع المتتالية التي أنهيت فيها كل تمارينك، ولا تقطعها أيام الراحة. ويُحسب أسبوعك الأول من يوم بدأت. تجدها هنا مع أوسمتك:',
  'Your name is in “My details”. Your username, which friends use to find you, is in “Friends”:':
    'تجد اسمك في «بياناتي». أما اسم المستخدم الذي يجدك به أصدقاؤك، فهو في «الأصدقاء»:',
  'adding a food of your own': 'إضافة طعام لم تجده',
  "Search for it first. If it isn't there, tap “Add it yourself” and enter its name and nutrition values per 100 g; you'll find it among your foods later. Start here:":
    'ابحث عن الطعام أولًا. إن لم تجده فاضغط «أضفه بنفسك» واكتب اسمه وقيمه الغذائية لكل ١٠٠ جم، وستجده لاحقًا بين أطعمتك. من هنا:',
  "Velmo doesn't count the water you drink. If a reminder would help you, tell me “remind me to drink water”.":
    'لا يحسب فيلمو الماء الذي تشربه، لكن يمكنني تذكيرك به: قل لي «ذكّرني بشرب الماء».',
  "You can't enter a workout for an earlier day. Start an “Empty workout” now and log the sets you did; your next weights build on them. Start here:":
    'لا يمكن تسجيل تمرين بتاريخ سابق. ابدأ «تمرين فارغ» الآن وسجّل المجموعات التي أديتها، وستُبنى عليها الأوزان التالية. من هنا:',
  'Tap “Undo”, which shows for a moment after you remove something. Gone already? Add the exercise or the set again on the workout page; nothing in your plan changes.':
    'اضغط «تراجع» الذي يظهر للحظات كلما أزلت شيئًا. هل اختفى؟ أضف التمرين أو المجموعة من جديد في صفحة التمرين، ولا يتغير شيء في خطتك.',
  "When you finish a workout, tap “Share recap” and send it as a picture or as text. You'll find earlier workouts here:":
    'عندما تنهي التمرين، اضغط «شارك الملخص» وأرسله صورة أو نصًا. أما تمارينك السابقة فتجدها هنا:',
  'Under “Food”, open the meal and choose “Same as yesterday” to log it with one tap:':
    'في «الطعام» افتح الوجبة واختر «مثل أمس»، لتسجّلها بضغطة واحدة:',
  "The workout you started is waiting for you: tap “Resume workout” on “Home”. Started it by mistake? Tap “Finish workout” at the end of the workout page. If you logged no sets, choose “End workout”, and it won't count.":
    'التمرين الذي بدأته ينتظرك: اضغط «تابع التمرين» في «الرئيسية». هل بدأته بالخطأ؟ اضغط «أنهِ التمرين» في آخر صفحة التمرين، وإن لم تُسجَّل أي مجموعة فاختر «أغلق التمرين» ولن يُحتسب.',
  "The map shows your muscles: you've trained the red ones lately, so they're still resting; the yellow ones are probably ready. Find out more here:":
    'ترى في الخريطة عضلاتك: الحمراء مرّنتها مؤخرًا وما زالت ترتاح، والصفراء جاهزة غالبًا. التفاصيل هنا:',
  'Under “Food”, tap the arrow beside the day to see or change what you ate on an earlier day:':
    'في «الطعام» اضغط السهم بجانب اليوم لترى ما أكلته في يوم سابق وتعدّله:',
  'Yes, you can focus on several muscles: just name them, for example “focus on chest and back”. Choose two or three at most, so that the others get their share.':
    'نعم، يمكنك التركيز على أكثر من عضلة: اذكرها لي، مثل «ركّز على الصدر والظهر». اثنتان أو ثلاث على الأكثر، حتى تأخذ البقية حقها.',
  'Each person needs their own account, because weights and calories are calculated for one person. Create two accounts, then add each other under “Friends”:':
    'يحتاج كل شخص إلى حساب خاص به، فالأوزان والسعرات محسوبة لشخص واحد. أنشئا حسابين، وليضف كل منكما الآخر من «الأصدقاء»:',
  'At the end of the workout page there is “Add a workout note”. Each exercise has a setup note too, such as the height of the seat: tap the three dots beside its name.':
    'في آخر صفحة التمرين تجد «أضف ملاحظة للتمرين». ولكل حركة أيضًا ملاحظة عن ضبط الجهاز، مثل ارتفاع المقعد: اضغط النقاط الثلاث بجانب اسمها.',
  "The orange dot means that I have a suggestion for you. You'll find it here:":
    'النقطة البرتقالية تعني أن لدي اقتراحًا لك. تجده هنا:',
  "Set the weight you want to reach, and the date, here: {value1}, and I'll set your calories to match. Lose at most 1% of your weight a week, or gain at most 0.5%. If you're pregnant, breastfeeding or ill, ask a doctor first.":
    'حدّد الوزن الذي تريده وموعد بلوغه هنا: {value1}، وسأضبط سعراتك عليه. في الأسبوع، ينقص وزنك ١٪ أو يزيد ٠٫٥٪ على الأكثر. وفي حالات الحمل أو الرضاعة أو المرض، اسأل طبيبًا أولًا.',
  "Ask the doctor who took off your cast or boot how soon you can run. Once they agree, begin with walking, then follow the run-walk plan. If your workouts still leave out your leg, tell me “my leg is better” and I'll add leg exercises again.":
    'اسأل الطبيب الذي أزال الجبس أو الجبيرة متى يمكنك الجري. بعد موافقته ابدأ بالمشي، ثم اتبع خطة المشي والجري. وإن كانت ساقك لا تزال مستبعدة من تمارينك، فقل لي «شُفيت ساقي» لأعيد تمارينها.',
  "I can't tell you whether a different body weight is safe for you. Agree on the right one with a doctor or dietitian first. I'll still help you with your training.":
    'لا أستطيع أن أؤكد أن وزنًا آخر آمن لك. اتفق أولًا على الوزن المناسب مع طبيب أو اختصاصي تغذية، وأنا معك في تمرينك.',
  "Your plan always has strength training; there's no plan with walks only. Just walking is good too: half an hour on most days, and a light strength workout twice a week to go with it. Want less training? Tell me “2 days a week” or “20 minutes”.":
    'تبقى في خطتك دائمًا تمارين قوة، ولا توجد خطة تقتصر على المشي. المشي وحده جيد: نصف ساعة في أغلب الأيام، ويكمّله تمرين قوة خفيف مرتين في الأسبوع. إن أردت خطة أخف فقل «يومان في الأسبوع» أو «٢٠ دقيقة».',
  'Leave the cardio out this time: in the workout, tap the three dots beside it and remove it, or end the workout before you get to it. Your plan stays the same.':
    'اترك الكارديو هذه المرة: أثناء التمرين اضغط النقاط الثلاث بجانبه وأزله، أو أنهِ التمرين قبله. تبقى خطتك كما هي.',
  'Here you can pick the weights you have: {value1}. Your workouts will use only those.':
    'اختر هنا الأوزان المتاحة لديك: {value1}، ولن أستخدم في تمارينك غيرها.',
  "If notifications don't reach you, allow them for Velmo in your phone's settings. Then check here that they're on, and that their times are outside your quiet hours: {value1}.":
    'إن لم تصلك التنبيهات فاسمح بها لفيلمو من إعدادات هاتفك، وتأكد هنا من أنها مفعّلة وأن موعدها خارج ساعات الهدوء: {value1}.',
  'Set your own target here: {value1}. Your meal plan follows it.':
    'حدّد هدفك بنفسك هنا: {value1}. وستُبنى عليه خطة الطعام.',
  "After you delete a food, “Undo” shows for a few seconds only. If it's gone, log the food again here: {value1}.":
    'بعد حذف طعام يظهر «تراجع» لبضع ثوانٍ فقط. إن اختفى فسجّل الطعام من جديد هنا: {value1}.',
  'Yes, you can train on a rest day if you feel rested. Choose “Kivo builds a workout” here: {value1}.':
    'نعم، يمكنك التمرن في يوم راحة إن كنت تشعر بالنشاط. اختر «يجهّز لك كيفو تمرينًا» هنا: {value1}.',
  'Gentle exercises for the part that hurts, and a plan that goes easy on it':
    'تمارين هادئة للموضع الذي يؤلمك، وخطة تراعيه',
  'Say what you have at home, and see what you can make with it':
    'اذكر ما لديك في البيت، واعرف ما يمكنك طبخه منه',
  'The vitamins and supplements you take, and when': 'الفيتامينات والمكملات التي تتناولها ومواعيدها',
  "Send your dietitian a summary of your week's food, and get an answer":
    'أرسل إلى اختصاصي التغذية ملخص طعامك في الأسبوع ليرد عليك',
  'Your calorie target, checked against your weight each week': 'مراجعة هدف سعراتك كل أسبوع حسب وزنك',
  'Changes that Kivo suggests for your plan': 'تعديلات يقترحها كيفو على خطتك',
  'Back in your meals: {value1}': 'يعود إلى وجباتك: {value1}',
  'where you eat': 'مكان الأكل',
  'where you shop': 'مكان الشراء',
  cuisines: 'مطابخ البلدان التي تفضلها',
  'foods you like': 'الأطعمة التي تحبها',
  'Your plan already has meals that take time to cook.': 'في خطتك أصلًا وجبات يستغرق طبخها وقتًا.',
  'where you cook and eat': 'مكان الطبخ والأكل',
  'a food you want more often': 'طعام تريد أن يتكرر أكثر',
  "On a fasting day, eat the same meals between sunset and dawn; the plan doesn't change for single days. Training is easier once you've broken the fast.":
    'في يوم الصيام تناول الوجبات نفسها بين المغرب والفجر؛ فالخطة لا تتغير ليوم واحد. وإن كنت ستتمرن فالتمرين بعد الإفطار أسهل.',
  'A plan has at least two meals a day, so that you eat enough. Want two? Say “two meals”.':
    'في الخطة وجبتان في اليوم على الأقل، حتى يكفيك طعامك. هل تريد وجبتين فقط؟ قل «وجبتين».',
  'You left out all of “{value1}”. To have all of it back, say “bring back {value2}”.':
    'أنت استبعدت كل أنواع «{value1}». لإعادتها كلها قل «أعد {value2}».',
  "That food isn't left out of your plan, unless it's on your list of allergies. If it's there by mistake, take it off the list in Settings.":
    'هذا الطعام غير مستبعد من خطتك، إلا إن كان في قائمة حساسيتك. إن كان فيها بالخطأ، فأزله منها في الإعدادات.',
  'A toned body is muscle with little fat over it: your plan builds that muscle, and nobody gets bulky by accident. If you also have weight to lose, tell me “I want to lose weight”.':
    'الجسم المشدود يعني عضلات فوقها دهون قليلة: خطتك تبني هذه العضلات، والضخامة لا تأتي مصادفة. وإن كان لديك وزن زائد تريد إنقاصه، فقل لي «أريد إنقاص وزني».',
  "That hour is fine: the plan sets days, and the time is up to you. Here's a reminder for then.":
    'ساعة مناسبة: الخطة تحدد الأيام، والوقت كما تشاء. وهذا تذكير في ذلك الموعد.',
  "I'm listening! Would one of these help?": 'أنا أسمعك! هل تفيدك إحدى هذه؟',
  "Train at any hour that suits you: the plan sets days, not hours. If you'd like a reminder, tell me the time: “remind me to train at 7”.":
    'تمرّن في أي ساعة تناسبك: تحدد الخطة الأيام لا الساعات. وإن أردت تذكيرًا فقل لي الساعة، مثلًا: «ذكّرني بالتمرين الساعة ٧».',
  "I can't choose days for notifications. Here you can limit them to one a day and turn off the kinds you don't want: {path}.":
    'لا أستطيع اختيار أيام للتنبيهات. يمكنك أن تكتفي بتنبيه واحد في اليوم، وأن توقف الأنواع التي لا تريدها، من هنا: {path}.',
  "It's normal to get stuck on an exercise. Log every set: if you stay stuck, the plan takes the weight down a step and builds up again. Your numbers for {name} are on its page, under “My progress”:":
    'من الطبيعي أن تتوقف رفعة عن التقدم. سجّل كل مجموعة: إن لم تتقدم الرفعة فستخفف الخطة وزنها خطوة ثم تزيده من جديد. أرقامك في {name} في صفحته، تحت «تقدّمي»:',
  "It's normal to get stuck on an exercise. Log every set: if you stay stuck, the plan takes the weight down a step and builds up again. See how each exercise is going here: {path}.":
    'من الطبيعي أن تتوقف رفعة عن التقدم. سجّل كل مجموعة: إن لم تتقدم الرفعة فستخفف الخطة وزنها خطوة ثم تزيده من جديد. تقدمك في كل رفعة هنا: {path}.',
  "If the pain is severe, gets worse or doesn't go away, or there's swelling, stop and see a doctor or physiotherapist.":
    'إذا كان الألم شديدًا أو زاد أو لم يذهب، أو صاحبه تورم، فأوقف هذا التمرين وراجع طبيبًا أو اختصاصي علاج طبيعي.',
  "Lifting and running don't wear out healthy knees or backs, and lifting doesn't stop anyone growing. What hurts is adding weight too fast or moving badly: start light, learn the movement, add weight slowly.":
    'الأوزان والجري لا يتلفان ركبًا ولا ظهرًا سليمًا، والأوزان لا توقف النمو. إنما تضر الزيادة السريعة أو الأداء الخاطئ: ابدأ خفيفًا، وتعلّم الحركة، وزد تدريجيًا.',
  "You can walk early on, and train once your doctor has seen you: usually after 6 weeks, or longer after a C-section. Breastfeeding is no reason not to train: eat and drink well, and don't diet hard.":
    'يمكنك المشي منذ الأيام الأولى، والتمرن بعد أن تفحصك الطبيبة: غالبًا بعد ٦ أسابيع، وبعد القيصرية مدة أطول. والرضاعة لا تمنع: كلي واشربي جيدًا، دون حمية قاسية.',
  'Smart Kivo is on • everyday requests stay on your phone':
    'كيفو الذكي مفعّل • الطلبات المعتادة تبقى على هاتفك',
  'your first set shows us the right weight': 'المجموعة الأولى تحدد الوزن',
  'Variety: main lifts stay, support exercises change':
    'التنويع: الرفعات الأساسية ثابتة والتمارين المساعدة تتغير',
  'Variety: a wider mix of exercises': 'التنويع: تشكيلة أوسع من التمارين',
  "Your strength is down, or you're tired. How about a lighter week, with fewer sets? It's just to be careful, not a diagnosis. After that week, undo the change to get your usual sets back.":
    'انخفضت قوتك أو زاد تعبك. ما رأيك في أسبوع تخفيف بمجموعات أقل؟ هذا احتياط وليس تشخيصًا. وبعد الأسبوع يمكنك التراجع عن التعديل لتعود مجموعاتك إلى عددها المعتاد.',
  'End the lighter week now': 'إنهاء أسبوع التخفيف الآن',
  'outside the safe limits, or your settings changed': 'خارج الحدود الآمنة، أو تغيّرت إعداداتك',
  stability: 'اتزان',
  "That change wasn't made, because your plan has changed since you asked. Ask again.":
    'لم يُطبَّق التعديل لأن خطتك تغيّرت بعد أن طلبته. اطلبه مجددًا.',
  'Done. You can undo it.': 'طُبّق التعديل. يمكنك التراجع عنه.',
  'Learned from your workouts': 'ما نعرفه من تمارينك',
  "You're not in a lighter week right now.": 'لست في أسبوع تخفيف الآن.',
  'Your plan stays as it is.': 'ستبقى خطتك كما هي.',
  'Your normal plan is back, starting with your next workout.':
    'تعود الخطة المعتادة ابتداءً من تمرينك القادم.',
  '7 days: half the sets, and you stop each one while you could still do about 4 more reps':
    '٧ أيام: نصف المجموعات، وتتوقف في كل منها قبل أقصى قدرتك بنحو ٤ تكرارات',
  "A lighter week helps your energy and strength come back, and you don't lose muscle. If you're only tired today, say “I'm tired today” instead.":
    'يساعد أسبوع التخفيف على استعادة الطاقة والأداء دون خسارة العضلات. إن كان التعب اليوم فقط، فقل: «طاقتي قليلة اليوم».',
  'Your plan matches what you actually do: days, time and effort are close to plan.':
    'خطتك تناسب ما تفعله في الواقع: أيامك ووقتك وجهدك قريبة من الخطة.',
  'The block decides your reps, sets and rest, and how early you stop each set; your other settings stay as they are.':
    'المرحلة تحدد التكرارات وعدد المجموعات والراحة، ومتى تتوقف في كل مجموعة؛ وتبقى بقية إعداداتك كما هي.',
  'The block decides your reps, sets and rest; your other settings stay as they are.':
    'المرحلة تحدد المجموعات والتكرارات ومدة الراحة؛ وتبقى بقية إعداداتك كما هي.',
  'A lighter comeback week (ends by itself after 7 days)':
    'أسبوع أخف للعودة (ينتهي من تلقاء نفسه بعد ٧ أيام)',
  'No problem: {value1} is a rest day in your plan.': 'لا مشكلة: {value1} يوم راحة في خطتك.',
  'We can move the workout to another day. Tell me, for example: “Move my {value1} workout to {value2}”.':
    'يمكننا نقل التمرين إلى يوم آخر. قل لي مثلًا: «انقل تمرين {value1} إلى {value2}».',
  "Train at home that day. Tell me then, and I'll make you a workout without machines.":
    'تمرّن في البيت ذلك اليوم. أخبرني حينها، وسأعدّ لك تمرينًا دون أجهزة.',
  "Tonight's workout counts for last week.": 'احتُسب تمرين الليلة في الأسبوع الماضي.',
  'A new week, with all its workouts still ahead.': 'أسبوع جديد، وكل تمارينه ما زالت أمامك.',
  "No workout yet this week. That's fine: you won't start from zero.":
    'لم تتمرن هذا الأسبوع بعد. لا بأس، فلن تبدأ من الصفر.',
  'A full week. Keep it up!': 'أسبوع كامل. واصل هكذا!',
  'For stalled lifts, each week: one heavy day and one day with more reps.':
    'للرفعات المتوقفة عن التقدم، كل أسبوع: يوم بأوزان أثقل ويوم بتكرارات أكثر.',
  'I want heavy and light days': 'أريد أيامًا ثقيلة وأيامًا خفيفة',
  'Make my meal plan higher in protein': 'زِد البروتين في خطة طعامي',
  'Several lifts stalled? Check your recovery': 'عدة رفعات لا تتقدم؟ راجع الاستشفاء',
  "You've logged 1 workout so far.": 'سجّلت تمرينًا واحدًا حتى الآن.',
  "You've logged {value1} workouts so far.": 'عدد تمارينك المسجّلة حتى الآن: {value1}.',
  "{value1} left this week; a missed day doesn't break the plan.":
    'التمارين المتبقية هذا الأسبوع: {value1}؛ وإن فاتك يوم فلن تفسد الخطة.',
  "You're getting stronger": 'قوتك تزداد',
  'A few more workouts, and you can see your progress': 'بضعة تمارين أخرى وترى تقدمك',
  "We don't know the calories or protein of some foods": 'لا نعرف سعرات بعض الأطعمة أو بروتينها',
  "Are you eating and sleeping enough? Look at stress, pain and technique too. When several lifts stall together, recover first and add sets later. Lifting the same weight doesn't mean that your muscles have stopped growing.":
    'هل تأكل وتنام ما يكفي؟ راجع أيضًا التوتر والألم وطريقة الأداء. إن توقف تقدمك في عدة رفعات معًا، فالاستشفاء أولًا وزيادة المجموعات بعده. وثبات أوزانك لا يعني أن عضلاتك توقفت عن النمو.',
  "Log weight, reps and effort, and do the exercise the same way each time, so that we can compare. Look at your sleep and missed workouts before you add sets. Lifting the same weight for weeks doesn't mean that your muscles have stopped growing.":
    'سجّل الوزن والتكرارات والجهد، وأدِّ التمرين بالطريقة نفسها كل مرة لنقارن. راجع نومك وما فاتك من تمارين قبل أن تزيد المجموعات. وإن بقيت ترفع الوزن نفسه أسابيع، فهذا لا يعني أن عضلاتك توقفت عن النمو.',
  'Keep going, and watch how you recover. Stronger lifts are a good sign, not a measure of muscle.':
    'واصل على هذا النحو، وراقب استشفاءك. زيادة قوتك في التمرين علامة جيدة، لكنها لا تقيس حجم العضلة.',
  'Log each set. After 4 weeks we can tell you how each exercise is going.':
    'سجّل كل مجموعة. بعد ٤ أسابيع نخبرك كيف تتقدم في كل تمرين.',
  'Check your portions first, then get closer to your protein target with what you have at home. If you have kidney disease, ask your doctor first how much protein is right for you.':
    'راجع الكميات أولًا، ثم اقترب من هدف البروتين بما لديك في البيت. وإن كان لديك مرض في الكلى، فاسأل طبيبك أولًا كم غرامًا من البروتين يناسبك.',
  'Check your portions, the oil, and whether you weighed food raw or cooked. If everything is right, think about whether the target suits you before you change it. Targets are estimates, not a measure of what your body needs.':
    'راجع الكميات والزيت، وتأكد هل وزنت الطعام نيئًا أم مطبوخًا. إن كان كل شيء صحيحًا، ففكّر هل يناسبك الهدف قبل أن تغيّره. الأهداف تقديرات، لا قياس لما يحتاج إليه جسمك.',
  "Check the foods you added, or their labels. Unknown isn't zero: a day with unknown protein or calories doesn't count in your average.":
    'راجع الأطعمة التي أضفتها أو ملصقات العبوات. اليوم الذي لا نعرف بروتينه أو سعراته لا نحسبه صفرًا، بل نتركه خارج المتوسط.',
  'water reminders': 'التذكير بشرب الماء',
  'The button shows why I chose this workout or exercise, and changes nothing in your plan.':
    'يوضح لك هذا الزر لماذا اخترتُ لك هذا التمرين، ولا يغيّر شيئًا في خطتك.',
  'Your training days: {days}.': 'أيام تمرينك: {days}.',
  'the “Why this?” button': 'زر «لماذا هذا التمرين؟»',
  'gym friends': 'أصدقاء النادي',
  "Notifications on (needs the phone's permission)": 'التنبيهات مفعّلة (تحتاج إلى إذن الهاتف)',
  'Food targets follow your activity automatically': 'أهداف الطعام تتغيّر تلقائيًا حسب نشاطك',
  'Spoken help in workouts: on': 'الإرشاد الصوتي أثناء التمرين مفعّل',
  "For tomorrow's workout only": 'لتمرين الغد فقط',
  "For today's workout only": 'لتمرين اليوم فقط',
  'A new food budget': 'ميزانية طعام جديدة',
  'New meals for today': 'وجبات جديدة لليوم',
  "This muscle has a weekly target, but you've logged no sets for it in two weeks. We can focus on it for the next two weeks without making your workouts longer.":
    'لهذه العضلة هدف أسبوعي، لكنك لم تسجّل لها أي مجموعة منذ أسبوعين. يمكن أن نركّز عليها أسبوعين دون أن يطول وقت التمرين.',
  'Let Kivo prepare the change': 'اطلب من كيفو تجهيز التعديل',
  "If the focus is working, you can keep it for four more weeks. If you don't, it ends by itself, and your program trains all muscles as usual.":
    'إن أفادك التركيز على هذه العضلة فمدّده أربعة أسابيع أخرى. وإن لم تمدّده، فسينتهي من تلقاء نفسه، ويعود برنامجك إلى تمرين كل العضلات كالمعتاد.',
  'Fewer workouts lately': 'قلّت تمارينك مؤخرًا',
  "You're not starting from zero. Shorter workouts are easier to keep up, and two a week are enough to keep your strength.":
    'لن تبدأ من الصفر. الالتزام بالتمارين الأقصر أسهل، وتمرينان في الأسبوع يحفظان قوتك.',
  'Make my workouts 30 minutes': 'اجعل مدة تمريني ٣٠ دقيقة',
  "You do most sets until you can't do another rep": 'تكمل معظم مجموعاتك حتى آخر تكرار تستطيعه',
  'Taking every set to the last rep you can do slows your recovery and adds little. Stop most sets one or two reps earlier.':
    'التمرين كل مرة حتى آخر تكرار تستطيعه يبطئ الاستشفاء دون فائدة تُذكر. توقف في معظم المجموعات قبل هذا الحد بتكرار أو اثنين.',
  'Make your sets a little easier': 'خفّف الجهد قليلًا',
  'Make my workouts a bit easier': 'اجعل تماريني أسهل قليلًا',
  'Several lifts stalled: try training blocks': 'توقف تقدمك في عدة رفعات: جرّب تقسيم برنامجك إلى مراحل',
  "Every few weeks your reps and sets change, with a lighter week in between. You'll see the plan before you confirm.":
    'تتغير تكراراتك ومجموعاتك كل بضعة أسابيع، وبين كل مرحلة وأخرى أسبوع تخفيف. سترى الخطة قبل أن توافق.',
  'Plan my next block': 'خطّط لمرحلتي القادمة',
  'Fit the plan to what you actually do?': 'هل نعدّل الخطة لتناسب ما تلتزم به فعلًا؟',
  'Based on how your body responds': 'بحسب استجابة جسمك',
  'Your current changes, and when they end, are here: {path}. You can end them there too.':
    'التعديلات الجارية ومواعيد انتهائها هنا: {path}. ويمكنك إنهاؤها من هناك أيضًا.',
  'Week {value1}: a lighter week, to recover.': 'الأسبوع {value1} أسبوع تخفيف ليرتاح جسمك.',
  'In every workout for the same muscles: {value1}': 'ثابتة في كل تمرين للعضلات نفسها: {value1}',
  'Less work for {value1}': 'تخفيف تمارين {value1}',
  'If you do fewer reps than planned, the weight goes down by {value1}%':
    'ينخفض الوزن بنسبة {value1}٪ إن نقصت التكرارات',
  'Preview the change': 'اعرض التعديل',
  'Fit my plan to what I actually do': 'اضبط خطتي بحسب ما أؤديه فعلًا',
  '. Open “Physique check-in” for the details or a new check-in.':
    '. افتح «صور المتابعة» لترى التفاصيل أو تبدأ متابعة جديدة.',
  'Take 3 photos (front, side, back) in “Physique check-in”. The AI points out the muscles that need work, and next time it compares your new photos with these.':
    'التقط ٣ صور (من الأمام والجانب والخلف) في «صور المتابعة»، ليبيّن لك الذكاء الاصطناعي العضلات التي تحتاج إلى تمرين أكثر، ويقارن صورك بالصور القادمة.',
  "Sorry you're hurting. Let's rest that area for a while.": 'سلامتك. لنخفف عن هذا الموضع فترة.',
  "Sorry you're hurting. Don't train through this pain: rest until it's gone. If it's strong or lasts, see a doctor.":
    'سلامتك. لا تتمرّن مع ألم كهذا: استرح حتى يزول. وإذا كان شديدًا أو مستمرًا، فراجع طبيبًا.',
  'If something hurts, see a doctor or physiotherapist. To leave out a movement, open it in the library; the safety rules still apply.':
    'إن كان لديك ألم، فراجع طبيبًا أو اختصاصي علاج طبيعي. ولاستبعاد حركة، افتحها في المكتبة. وتبقى قواعد السلامة كما هي.',
  "Here's the change as I understood it. Have a look and confirm it.":
    'هذا هو التعديل كما فهمته. راجعه وأكّده.',
  "That's a food question! Open “What can I cook?” and I'll fill in these ingredients.":
    'هذا سؤال عن الطعام! افتح «ماذا أطبخ؟» وستجد فيها هذه المكونات.',
  "That's a change to your meal plan. Open “Adjust your plan”, and your request will be there.":
    'هذا طلب يخص خطة الطعام. افتح «عدّل خطتك» وسأنقل طلبك إليها.',
  "I can't answer that by myself. Smart Kivo may know, once you sign in.":
    'لا أستطيع الإجابة عن هذا وحدي. قد يجيبك كيفو الذكي إذا سجّلت الدخول.',
  "I can't answer that by myself. Smart Kivo may know, if you let me ask.":
    'لا أستطيع الإجابة عن هذا وحدي. قد يعرف كيفو الذكي الإجابة، إذا وافقت على أن أسأله.',
  "Smart Kivo isn't available right now. Try again later, or change your program and equipment yourself.":
    'كيفو الذكي غير متاح الآن. حاول لاحقًا، أو عدّل برنامجك وأجهزتك بنفسك.',
  "I can't send anything to anybody. Export your data here and send it yourself: {path}.":
    'لا أستطيع إرسال شيء إلى أحد. يمكنك تصدير بياناتك من هنا وإرسالها بنفسك: {path}.',
  "You don't train on that day, so there's nothing to move. Tell me which day's workout to move, and to which day.":
    'ليس في ذلك اليوم تمرين أنقله. أخبرني من أي يوم أنقل التمرين، وإلى أي يوم.',
  'Those are already your training days.': 'هذه أيام تمرينك بالفعل.',
  'You already train on both days. Which free day should I move the workout to?':
    'أنت تتمرن في اليومين كليهما. أخبرني بيوم خالٍ ننقل التمرين إليه.',
  'All your workouts are the same length. For a longer or shorter one, tell me on the day itself: “90 minutes today”.':
    'مدة التمرين واحدة لكل الأيام. إن أردت تمرينًا أطول أو أقصر، فأخبرني في اليوم نفسه: «٩٠ دقيقة اليوم».',
  'This change stays until you tell me to undo it.': 'يبقى هذا التعديل حتى تطلب مني إلغاءه.',
  "I can't set an alarm; your phone's clock does that. I can only remind you to train. Say, for example, “remind me to train at 6”.":
    'لا أستطيع ضبط منبّه؛ اضبطه من تطبيق الساعة في هاتفك. أستطيع فقط أن أذكّرك بالتمرين. قل لي مثلًا «ذكّرني أن أتمرن الساعة ٦».',
  "I can't make an exercise come up less often, but I can leave it out: say “no” and its name. Or tap “Swap” on it in the workout.":
    'لا أستطيع أن أجعل تمرينًا بعينه أقل ظهورًا في خطتك، لكن يمكنني استبعاده: قل «بلا» ثم اسم التمرين، أو استبدله أثناء التمرين من «استبدل».',
  "Your plan doesn't count salt. Use just a little when you cook, and keep away from pickles, processed meat and instant soup. If your doctor gave you a limit, keep to it.":
    'خطتك لا تحسب الملح. قلّله في الطبخ، وابتعد عن المخللات واللحوم المصنّعة والحساء الجاهز. وإن حدّد لك طبيبك كمية، فالتزم بها.',
  'Gluten-free food': 'طعام خالٍ من الغلوتين',
  "I can't help with that: I only know about training and food.":
    'هذا خارج اختصاصي: أنا أساعد في التمرين والطعام.',
  "I'm not sure I got that. Do you mean one of these? If not, try it in other words.":
    'لست متأكدًا من أنني فهمتك. هل تقصد واحدًا من هذه؟ وإلا فقلها بكلمات أخرى.',
  "I'm not sure I got that. Do you mean this? If not, try it in other words.":
    'لست متأكدًا أنني فهمتك. هل تقصد هذا؟ وإلا فقلها بكلمات أخرى.',
  "I'm not sure I got that. The closest I know is this: {name}.":
    'لست متأكدًا من أنني فهمتك. أقرب ما لدي: {name}.',
  'Do you mean this?': 'هل تقصد هذا؟',
  "Unless it hurts, keep it: it still does you good. If it's too hard or bores you, tell me which, and I'll put something for the same muscles in its place.":
    'ما دام لا يؤلمك، أبقِه: ما زال يفيدك. إن كان صعبًا عليك أو مللته، أخبرني بالسبب لأضع مكانه تمرينًا للعضلات نفسها.',
  'Shall I do this anyway?': 'هل أنفّذه رغم ذلك؟',
  'Or did you mean this?': 'أو ربما كنت تقصد هذا؟',
  "Haha, good one! I'm here if you need anything.": 'أضحكتني! أنا هنا إن احتجت إلى شيء.',
  "Well done, that's the good kind of tired! Rest well: sore muscles are usually fine again in 2 or 3 days.":
    'أحسنت! هذا تعب جميل. استرح جيدًا، فألم العضلات يزول غالبًا في يومين أو ثلاثة.',
  'I can leave out all foods of that kind, or just some of them. Which ones should go? For example, “no sardines”.':
    'يمكنني استبعاد كل الأطعمة من هذا النوع، أو أطعمة معيّنة منه فقط. ماذا أستبعد؟ مثلًا «بدون سردين».',
  'On which of these days do you want to train? Say, for example, “Friday instead of Saturday”.':
    'في أيّ من هذين اليومين تريد أن تتمرن؟ قل مثلًا «الجمعة بدل السبت».',
  'Today is a rest day in your plan.': 'اليوم يوم راحة في خطتك.',
  "There's something to choose before today's workout. Open the Workout tab to see what.":
    'هناك ما يجب أن تختاره قبل تمرين اليوم. ستجده في «التمرين».',
  "For today's workout only.": 'لتمرين اليوم فقط.',
  'Plan saved, and its goal was added to your goals. You can undo the plan settings.':
    'حُفظت الخطة وأُضيف الهدف إلى أهدافك. يمكنك التراجع عن إعدادات الخطة.',
  'Change saved. You can undo it.': 'حُفظ التعديل. يمكنك التراجع عنه.',
  "Couldn't save the change. Your settings may have changed, so look at your request again.":
    'لم يُحفظ التعديل. ربما تغيّرت إعداداتك، فراجع طلبك مجددًا.',
  'Nothing was changed. Sync, then look at the suggestion again.':
    'لم يُطبَّق التعديل. زامن البيانات وراجع الاقتراح.',
  "Done, for tomorrow's workout only. Your usual settings stay as they are.":
    'ضبطتُ لك تمرين الغد فقط. إعداداتك المعتادة كما هي.',
  'If you train today': 'إن كنت ستتمرن اليوم',
  "I'll take that into account if you train today. Your usual settings stay as they are.":
    'إن تمرّنت اليوم فسأراعي ما أخبرتني به. إعداداتك المعتادة كما هي.',
  'The workout under way stays as it is. To shorten it, tap “Short on time” at the end of its page.':
    'يبقى التمرين الجاري كما هو. لتقصيره اضغط «وقتي ضيق» في آخر صفحته.',
  'Why do we ask about your energy?': 'لماذا نسألك عن طاقتك؟',
  "If you're low on energy, we make today's workout easier.": 'إن كانت طاقتك منخفضة خفّفنا تمرين اليوم.',
  "Done, for today's workout only. Your usual settings stay as they are.":
    'ضبطتُ لك تمرين اليوم فقط. إعداداتك المعتادة كما هي.',
  'Your settings have changed, and your next workout will use them. You can undo this.':
    'تغيّرت إعداداتك، وسيُبنى تمرينك القادم عليها. يمكنك التراجع.',
  "That change wasn't made: your settings have changed since you asked, or the change is outside the safe limits. Ask again, or ask for a smaller change.":
    'لم يُطبَّق التعديل: تغيّرت إعداداتك، أو كان التعديل خارج الحدود الآمنة. اطلبه مجددًا، أو اطلب تعديلًا أصغر.',
  'Your settings are back to what they were.': 'عادت إعداداتك كما كانت.',
  "We can't undo this: your settings have changed since. Have a look at your program.":
    'تغيّرت إعداداتك بعد تطبيق الاقتراح، فلا يمكننا التراجع عنه. راجع برنامجك.',
  "Those settings have changed again since, so we can't undo the earlier change. Have a look at them on their own page.":
    'تغيّرت هذه الإعدادات مرة أخرى بعد التعديل، فلا يمكننا التراجع عنه. راجعها في صفحتها.',
  'Your program is back to how it was. The safety rules stay.':
    'عاد برنامجك كما كان. وتبقى قواعد السلامة مفعّلة.',
  "Couldn't undo: your program has changed since. Have a look at it under “Program & schedule”.":
    'لم نتمكن من التراجع: تغيّر برنامجك بعد هذا التعديل. راجعه من «البرنامج والأيام».',
  "We noted that you don't have this equipment. We'll swap the exercises that need it, and give you a weight to start with.":
    'سجّلنا أن هذا الجهاز ليس لديك. سنضع بديلًا لكل تمرين يحتاج إليه، مع وزن تبدأ به.',
  "No, you don't need a lighter week now.": 'لا، لا تحتاج إلى أسبوع تخفيف الآن.',
  "No, you don't have to.": 'لا، ليس ضروريًا.',
  'If you want one, tell me “I want a lighter week”.': 'إن أردته فقل لي «أريد أسبوع تخفيف».',
  'The better one is the one on which your weights go up. The program here changes with what you log, and you can go on with your old one as a routine for each day: {path}.':
    'الأفضل لك هو البرنامج الذي تزيد أوزانك معه. البرنامج هنا يتغيّر مع ما تسجّله، ويمكنك أن تكمل على القديم بروتين لكل يوم: {path}.',
  "You can stay on your old program. It doesn't come over with your log, so make a routine for each of its days here: {path}.":
    'يمكنك أن تكمل على برنامجك القديم. لكنه لا ينتقل مع سجلك، فأنشئ روتينًا لكل يوم من أيامه هنا: {path}.',
  'Recent workouts: {sessions}': 'آخر تمارينك: {sessions}',
  'No muscle gets extra work and nothing is adjusted right now; your program trains all muscles as usual.':
    'لا توجد الآن تمارين إضافية لأي عضلة ولا تعديلات مؤقتة. برنامجك يمرّن كل العضلات كالمعتاد.',
  'Your plan will have no exercises for: {muscles}.': 'سأزيل من خطتك تمارين {muscles}.',
  'More bodyweight exercises': 'عدد أكبر من تمارين وزن الجسم',
  'A wider mix of exercises': 'تنويع أكثر في التمارين',
  "Adjust the next set's weight based on how the last one went": 'تعديل وزن المجموعة التالية حسب أدائك',
  "The next set's weight doesn't change by itself": 'لا يتغير وزن المجموعة التالية من تلقاء نفسه',
  'Main lifts, each week: a heavy day and a day with more reps':
    'الرفعات الأساسية كل أسبوع: يوم بأوزان أثقل ويوم بتكرارات أكثر',
  'The same number of reps in every workout': 'عدد التكرارات نفسه كل مرة',
  "I can't keep to “{limit}”.": 'لا أستطيع الالتزام بـ«{limit}».',
  "AMRAP: as many rounds and reps as possible in a fixed time. Your score is your full rounds, plus the reps of the round you didn't finish.":
    'أمراب (AMRAP): أكبر عدد من الجولات والتكرارات في وقت محدد. النتيجة هي الجولات الكاملة والتكرارات التي بعدها.',
  'EMOM: do the work at the start of every minute, then rest until the next one.':
    'إيموم (EMOM): ابدأ المطلوب مع بداية كل دقيقة، ثم استرح حتى نهايتها.',
  'Chipper: a long list of movements, done once, in order, within a time limit.':
    'تشيبر: قائمة طويلة من الحركات تؤديها مرة واحدة بالترتيب، قبل انتهاء الوقت المحدد.',
  'Intervals: you work for a fixed time (not at full effort), rest for a fixed time, and repeat.':
    'التدريب المتقطع: فترات تمرين وفترات راحة متعاقبة بمدد ثابتة، دون أن تبلغ أقصى جهدك.',
  'For time: finish the work as fast as you can, within a time limit; if time runs out, log your reps.':
    'في أسرع وقت: أكمل المطلوب بأسرع ما يمكنك قبل انتهاء الوقت المحدد؛ وإن انتهى قبل أن تكمله فسجّل تكراراتك.',
  ' A new personal record!': ' رقم شخصي جديد!',
  ' Rx is for advanced athletes, so you get an easier version until you reach that level.':
    ' مستوى Rx للمتقدمين، لذلك تحصل على نسخة أسهل حتى تبلغه.',
  " If it isn't safe for you (your first weeks of training, age 60 or over, an area in Care mode), you get the easier version.":
    ' إن لم يكن آمنًا لك بعد (أسابيع التمرين الأولى، أو سن ٦٠ فأكثر، أو مناطق في وضع العناية)، فستحصل على النسخة المخففة.',
  " (if you aren't at Rx level yet, you get another benchmark)":
    ' (إن لم تبلغ مستوى Rx بعد، فستحصل على تمرين مرجعي آخر)',
  "No running space: I'll swap runs for something else.":
    'ليس لديك مكان للجري، لذلك سأضع تمرينًا آخر بدلًا منه.',
  "OK, I'll give you an easier version of that movement until you learn the real one.":
    'حسنًا، سأعطيك نسخة أسهل من هذه الحركة حتى تتعلم الأصلية.',
  'Your CrossFit level will be {value1}.': 'مستواك الجديد في الكروس فت: {value1}.',
  'Your next WOD will be {value1}.': 'الـWOD القادم: {value1}.',
  'Your next workout is {value1} at your level{value2}.':
    'سيكون تمرينك القادم {value1} بما يناسب مستواك{value2}.',
  'You have {limitKcal} kcal left today. For example: {meals}. Still hungry? Add vegetables.':
    'بقي لك اليوم {limitKcal} سعرة. مثلًا: {meals}. وإن بقيت جائعًا فزد الخضار.',
  'Within {limitKcal} kcal: {meals}. Still hungry? Add vegetables.':
    'في حدود {limitKcal} سعرة: {meals}. وإن بقيت جائعًا فزد الخضار.',
  'Yes. {food}: a serving has {energyKcal} kcal, and you have {leftKcal} left today.':
    'نعم. {food}: في الحصة {energyKcal} سعرة، وبقي لك اليوم {leftKcal}.',
  "I'm so sorry for your loss. It's good that you're back. Start gently with your next workout.":
    'البقاء لله، ألهمك الله الصبر. عودتك خطوة طيبة، وتمرينك في انتظارك: ابدأ على مهل.',
  'You logged your first workout here today.': 'سجّلت اليوم أول تمرين لك هنا.',
  'OK, that movement can now show up in WODs.': 'حسنًا، يمكن أن تظهر هذه الحركة الآن في تمارين الـWOD.',
  "There's no meet saved.": 'لا توجد بطولة مسجّلة.',
  'From age 60, check with your doctor first. Then confirm the meet on the Powerlifting page.':
    'في سن ٦٠ فما فوق، استشر طبيبك أولًا، ثم أكّد مشاركتك في البطولة من صفحة الباور ليفتنغ.',
  'We need a max for all three lifts first.': 'نحتاج أولًا إلى أقصى وزن لك في كل من الرفعات الثلاث.',
  'To calculate your points, I need your bodyweight and sex. Enter them on the Powerlifting or Food page.':
    'لأحسب نقاطك أحتاج إلى معرفة وزن جسمك وجنسك. أدخلهما في صفحة الباور ليفتنغ أو «الطعام».',
  'Max test cancelled; training continues from your estimated max.':
    'أُلغي اختبار الوزن الأقصى؛ ويستمر التدريب وفق أقصى وزن متوقع لك.',
  'No max test while Care mode is on: we train from the max estimated from your regular sets.':
    'لا اختبار للوزن الأقصى ما دام وضع العناية مفعّلًا: أعتمد على الوزن الأقصى المقدّر من مجموعاتك المعتادة.',
  'No max test for now: we build the base safely and estimate your max from regular sets.':
    'لا اختبار للوزن الأقصى الآن: نبني الأساس بأمان، ونقدّر أقصى ما ترفعه من مجموعاتك المعتادة.',
  "OK: on test day you do one set of 6 or more reps, and stop while you could still do 1 or 2 more. I calculate your max from that set. Then you do two lighter sets. Use a spotter or the rack's safety arms for bench and squat.":
    'في يوم الاختبار تؤدي مجموعة من ٦ تكرارات أو أكثر، ثم مجموعتين أخف. توقف في الأولى قبل أقصى قدرتك بتكرار أو اثنين، ومنها يُحسب أقصى وزن ترفعه. استعن بمساعد أو بحواجز الأمان في ضغط الصدر والسكوات.',
  "OK. If you've logged a lift on at least 12 days and have a spotter or safety arms, you'll test your max the next time you do that lift: one rep at a time after a full warm-up (91% → 96% → target). If not, you do a rep test: 6 or more reps, stopping before your last possible one. The bench press is never tested without a spotter or safety arms.":
    'إن كنت قد سجّلت الرفعة في ١٢ يوم تمرين على الأقل وكان لديك مساعد أو حواجز أمان، فستختبرها في يومها القادم بتكرار واحد في كل مرة (٩١٪ ← ٩٦٪ ← الهدف) بعد إحماء كامل. وإن لم يتوفر ذلك، فستختبرها بعدة تكرارات: ٦ أو أكثر، مع التوقف قبل أقصى قدرتك. ولا يُختبر ضغط الصدر أبدًا دون مساعد أو حواجز أمان.',
  "You haven't told me that you have safety arms or a spotter. So you'll test your squat with several reps instead of one, and you won't test your bench press.":
    'لم تذكر أن لديك حواجز أمان أو من يساعدك، لذلك ستختبر السكوات بعدة تكرارات، لا بتكرار واحد، ولن تختبر ضغط الصدر.',
  "Weak point in your {value1}: {value2}. We'll work on it for 6 weeks with an extra exercise.":
    'نقطة ضعفك في {value1}: {value2}. سنعمل عليها ٦ أسابيع بتمرين مساعد.',
  'Your weights are now a percentage of your training max.': 'أصبحت أوزانك نسبة من وزن التدريب الأقصى.',
  'Your weights are now set by feel (RPE).': 'تُحدد الأوزان الآن بمقياس RPE (إحساسك بالجهد).',
  'Your competition deadlift is now sumo.': 'أصبح الديدلفت في البطولة بأسلوب السومو.',
  'Your competition deadlift is now the conventional one.': 'أصبح ديدلفت البطولة من النوع التقليدي.',
  'Your competition squat is now low bar.': 'أصبح سكوات البطولة لديك بوضع البار منخفضًا على الظهر.',
  'Your competition squat is now high bar.': 'أصبح سكوات البطولة الآن بوضع البار على أعلى الظهر.',
  'Powerbuilding: one heavy lift in each workout, then exercises to build muscle.':
    'قوة وتضخيم: رفعة ثقيلة واحدة في كل يوم تمرين، ثم تمارين التضخيم.',
  'No spotter: your heavy bench presses stay at RPE 8 unless you have safety arms.':
    'دون مساعد: يبقى ضغط الصدر الثقيل عند RPE 8 ما لم تكن لديك حواجز أمان.',
  'Noted: you have a spotter for heavy sets.': 'حسنًا، لديك مساعد في المجموعات الثقيلة.',
  'One day a week is for strongman exercises (if you have the equipment).':
    'يوم واحد في الأسبوع لتمارين السترونغ مان (إن توفرت لديك الأدوات).',
  'Noted: you wear knee wraps.': 'حسنًا: تستخدم رباطًا ضاغطًا للركبة.',
  'Noted: you wear knee sleeves.': 'حسنًا، سجّلت أنك تستخدم واقيات الركبة.',
  'Noted: you lift without knee sleeves or wraps.': 'حسنًا، سترفع دون واقيات أو أربطة للركبتين.',
  ' (You already train in these blocks. The plan adds a review date.)':
    ' (هذه المراحل مفعّلة بالفعل؛ والخطة تحدد موعد مراجعة.)',
  "I still plan each workout from your log and recovery. The long-term plan doesn't promise results.":
    'سأظل أضبط كل تمرين حسب سجلك واستشفائك؛ والخطة ليست وعدًا بنتائج.',
  ', left side': '، الجانب الأيسر',
  ', right side': '، الجانب الأيمن',
  'Your program has changed since this suggestion was made. Go back and open the suggestion again.':
    'تغيّر برنامجك بعد هذا الاقتراح. ارجع وافتح الاقتراح مجددًا.',
  "A change we're trying": 'تعديل نجرّبه',
  "This setting has changed since the adjustment, so we can't put it back. Change it yourself under “Program & schedule”.":
    'تغيّر هذا الإعداد بعد التعديل، فلا يمكننا إرجاعه. غيّره من «البرنامج والأيام».',
  "Before anything changes, I'll tell you why.": 'سأشرح السبب قبل أن يتغير أي شيء.',
  "I looked at your latest workouts. Before anything changes, I'll tell you why.":
    'راجعتُ تمارينك الأخيرة. لن يتغير شيء قبل أن أشرح لك السبب.',
  'Why did this show up?': 'لماذا هذا الاقتراح؟',
  'What would change?': 'ما الذي سيتغير؟',
  'To adjust your food, I need your details first: open “Food” and finish the one-minute setup.':
    'لأعدّل طعامك أحتاج إلى بياناتك أولًا: افتح «الطعام» وأكمل الإعداد (دقيقة واحدة).',
  'Always hungry? These changes help you stay full for longer.':
    'هل تجوع دائمًا؟ هذه التغييرات تساعدك على الشبع.',
  'Choose filling foods, such as {fillingFoods}.': 'واختر أطعمة مُشبعة، مثل {fillingFoods}.',
  'There are no snacks in your plan. If your meals feel too big, split them: say “4 meals”.':
    'لا وجبات خفيفة في خطتك. إن كانت الوجبات كبيرة فقسّمها: قل لي «٤ وجبات».',
  "That's already your food goal.": 'هذا هو هدفك الحالي في الطعام.',
  'That day is already a rest day in your plan.': 'هذا يوم راحة في خطتك أصلًا.',
  "That's your only training day; tell me another day that works.":
    'هذا يوم تمرينك الوحيد؛ أخبرني بيوم آخر يناسبك.',
  'That exercise is already allowed in your plan. Want it more often? Tell me that you like it.':
    'هذا التمرين مسموح به في خطتك بالفعل؛ إن أردت أن يظهر أكثر فقل لي «أحبه».',
  "I don't have any photos of you yet. Take 3 in “Physique check-in” and I'll tell you which muscles need work.":
    'ليست لديّ صور لك بعد. التقط ٣ صور في «صور المتابعة» وسأخبرك بالعضلات التي تحتاج إلى تمرين أكثر.',
  "That's already your level in the program.": 'هذا مستواك في البرنامج بالفعل.',
  'More suggestions': 'اقتراحات أخرى',
  'Meal ideas from what you have at home': 'أفكار وجبات مما لديك في البيت',
  'Look at your weight trend and food targets': 'راجع اتجاه وزنك وأهداف طعامك',
  'Next step': 'الخطوة التالية',
  'Clear the chat': 'احذف المحادثة',
  'Active adjustments': 'التعديلات المفعّلة',
  "Hide what you've already looked at": 'أخفِ ما راجعته',
  'A look at your log, not a measure of muscle growth or recovery. Nothing changes without your OK.':
    'هذه مراجعة لسجلك، وليست قياسًا لنمو العضلات أو الاستشفاء. لا يتغير شيء دون موافقتك.',
  "Confirm a day only when all its meals, drinks, oil and snacks are logged. If you change a day, confirm it again. Today doesn't count yet.":
    'لا تؤكّد يومًا إلا إذا سجّلت فيه كل الوجبات والمشروبات والزيوت والوجبات الخفيفة. إن عدّلت يومًا، فأكّده مجددًا. اليوم الحالي غير محسوب بعد.',
  'All food for this day is logged': 'سجّلت كل ما أكلته في هذا اليوم',
  "Nothing logged, so we don't count this day.": 'لم تسجّل شيئًا، لذلك لا نحسب هذا اليوم.',
  "Couldn't save this change. Try again.": 'لم يُحفظ هذا التعديل. حاول مجددًا.',
  'Why we ask': 'لماذا نسأل؟',
  'Protein is under target: adjust the meal plan.': 'البروتين أقل من هدفك: عدّل خطة الطعام.',
  'Food goal: lose weight steadily': 'هدف الطعام: إنقاص الوزن تدريجيًا',
  'Progress photo reminders: off': 'تذكيرات صور المتابعة متوقفة',
  'Spoken help in workouts: off': 'الإرشاد الصوتي أثناء التمرين متوقف',
  'A new week of meals': 'أسبوع جديد من الوجبات',
  'Keep the focus': 'واصل التركيز على العضلة',
  'Needs your OK': 'يحتاج إلى موافقتك',
  'Every change is small and needs your OK. We look at it again on a fixed date, and you can undo it.':
    'التعديلات كلها صغيرة وتحتاج إلى موافقتك. نراجعها في موعدها، ويمكنك التراجع عنها.',
  'From what you told me (not from photos)': 'مما أخبرتني به (وليس من الصور)',
  'Left out of your plan: {value1}': 'مستبعد من خطتك: {value1}',
  'No longer in every workout: {value1}': 'حركات لم تعد في كل تمرين: {value1}',
  'Not at {value1}: {value2} (exercises get swapped)': 'غير موجود في {value1}: {value2} (نضع بدائل للتمارين)',
  'All notifications off': 'كل التنبيهات متوقفة',
  'Tabata: 8 rounds of 20 s work and 10 s rest for each movement. Your score is the number of reps in your weakest round.':
    'تاباتا: ٨ جولات لكل حركة، في كل جولة ٢٠ ثانية من التمرين و١٠ ثوانٍ من الراحة؛ والنتيجة أقل عدد تكرارات في جولة.',
  'Your first attempt is about 91% of your planned third attempt and your second about 96%, rounded to the nearest 2.5 kg.':
    'المحاولة الأولى نحو ٩١٪ والثانية نحو ٩٦٪ من الثالثة المخطط لها، وكلها مقرّبة إلى أقرب ٢٫٥ كجم.',
  'Back to powerlifting: the three lifts first, then a few support exercises.':
    'عدنا إلى الباور ليفتنغ: الرفعات الثلاث أولًا، وتمارين مساعدة قليلة.',
  'Powerlifting: the three lifts first.': 'باور ليفتنغ: الرفعات الثلاث أولًا.',
  'Exercises left out: {value1}': 'تمارين مستبعدة: {value1}',
  "Equipment you don't have: {value1}": 'أجهزة ليست لديك: {value1}',
  "For a while now, I've left out the movement that hurt. If you feel better, tell me and I'll bring it back gently; if you're still in pain, see a doctor or physiotherapist.":
    'مضت فترة منذ استبعدنا الحركة التي كانت تؤلمك. إن تحسّنت فأخبرني لنعيدها تدريجيًا، وإن كان الألم مستمرًا فراجع طبيبًا أو اختصاصي علاج طبيعي.',
  'no calorie changes during pregnancy or breastfeeding': 'لا نغيّر السعرات أثناء الحمل أو الرضاعة',
  'this is a question for a doctor': 'هذا سؤال للطبيب',
  'when something hurts, we make workouts lighter, never harder': 'عند الألم نخفف التمارين ولا نصعّبها',
  "couldn't find that exercise": 'لم نجد هذا التمرين',
  "that place isn't saved": 'هذا المكان غير محفوظ',
  "macros don't add up to the calories": 'مجموع المغذيات الكبرى لا يساوي السعرات',
  'You can change your answer later in Me → My details.': 'يمكنك تغيير إجابتك لاحقًا من «أنا ← بياناتي».',
  "That didn't save. Try again.": 'لم يُحفظ. حاول مجددًا.',
  'your doctor or dietitian sets your calories': 'يحدد الطبيب أو اختصاصي التغذية سعراتك',
  'your weight is low for your height, so ask a doctor first': 'وزنك قليل بالنسبة إلى طولك، فاسأل طبيبًا أولًا',
  "We assume that a muscle is half recovered after {value1} h. That's not measured.":
    'نفترض أن نصف إرهاق العضلة يزول بعد {value1} ساعة. هذا تقدير، وليس قياسًا.',
  'Your diet, targets and allergies, and anything you told us about pain, injuries, pregnancy or breastfeeding':
    'طعامك وأهدافك وحساسيتك من الأطعمة، وما تخبرنا به عن الألم والإصابات والحمل أو الرضاعة',
  'This phone no longer sends anything to Smart Kivo. Telling our server…':
    'لم يعد هذا الهاتف يرسل شيئًا إلى كيفو الذكي. جارٍ إبلاغ الخادم…',
  "This phone no longer sends anything to Smart Kivo, but our server doesn't know that yet. Try again when you're online.":
    'لم يعد هذا الهاتف يرسل شيئًا إلى كيفو الذكي، لكننا لم نتمكن من إبلاغ الخادم بعد. حاول مجددًا عند عودة الاتصال.',
  'Nothing changes until you confirm.': 'لا يتغير شيء قبل موافقتك.',
  'Safe limits stay fixed: reps never drop below 4 and pain rules stay on. Nothing changes until you confirm.':
    'الحدود الآمنة ثابتة: ٤ تكرارات على الأقل، وقواعد الألم مفعّلة دائمًا. لا يتغير شيء قبل موافقتك.',
  "Couldn't save your consent. Nothing is sent to Smart Kivo.":
    'لم نتمكن من حفظ موافقتك. لا يُرسل شيء إلى كيفو الذكي.',
  'I answered the part about {value1} first. Still to answer: {value2}. Is that what you meant?':
    'أجبتك عن {value1} أولًا. بقي: {value2}. هل تقصد هذا؟',
  "I answered the part about {value1} first. Not answered yet: {value2}. Send that part again, and we'll go on.":
    'أجبتك عن {value1} أولًا. بقي: {value2}. أرسله مرة أخرى لنكمل.',
  'Move gently: an easy walk on flat ground is fine today. If the pain gets worse, stop and rest.':
    'تحرّك بهدوء: المشي الخفيف على أرض مستوية مناسب لك اليوم. إن زاد الألم، فتوقف واسترح.',
  "I'm not sure I got this: {value1}.": 'لست متأكدًا أنني فهمت هذا: {value1}.',
  "I'm not sure I got this: {value1}. Try it in other words.":
    'لست متأكدًا أنني فهمت هذا: {value1}. قله بكلمات أخرى.',
  "Couldn't check your consent · try again": 'لم نتمكن من معرفة حالة موافقتك · حاول مجددًا',
  'Saving consent…': 'جارٍ تسجيل الموافقة…',
  'Check the details before you confirm': 'راجع التفاصيل قبل الموافقة',
  'My knee hurts when I squat': 'ركبتي تؤلمني في السكوات',
  "My biceps aren't growing": 'عضلة البايسبس لا تكبر',
  "I don't like squats": 'لا أحب السكوات',
  "My chest isn't growing": 'عضلات صدري لا تكبر',
  'I want heavier weights and shorter rests': 'أريد أوزانًا أثقل وراحة أقصر',
  'Mark as missing here': 'سجّل أنه غير موجود هنا',
  'For harder requests, and only with your consent': 'للطلبات الأصعب، وبموافقتك فقط',
  "If you withdraw your consent, we send nothing new. What was already sent can't be taken back.":
    'إذا سحبت موافقتك فلن نرسل طلبات جديدة. ولا يمكن استرجاع ما أُرسل من قبل.',
  "There's also Care mode: gentle exercises for what hurts, in stages. It's not a substitute for a doctor or physiotherapist.":
    'وهناك أيضًا وضع العناية: تمارين هادئة للموضع الذي يؤلمك، على مراحل. وهو ليس بديلًا عن الطبيب أو اختصاصي العلاج الطبيعي.',
  "The AI isn't working right now. Kivo can still make the usual changes without it.":
    'الذكاء الاصطناعي لا يعمل الآن، لكن كيفو على هاتفك ما زال ينفّذ التعديلات المعتادة.',
  'Not now, keep my message on my phone': 'ليس الآن، أبقِ طلبي على هاتفي',
  'Still recovering, going by your log: {names}.': 'بحسب سجلك، ما زالت تستعيد قوتها: {names}.',
  'Still recovering, going by your log and how you feel: {names}.':
    'بحسب سجلك وشعورك، ما زالت تستعيد قوتها: {names}.',
  'Missing: {names}': 'غير موجود: {names}',
  'Going by your log, your muscles will be ready for the next workout. See how you feel then.':
    'بحسب سجلك ستكون عضلاتك جاهزة للتمرين القادم. راقب إحساسك حينها.',
  'Going by your log, you look ready to train your {names}. Check how you feel during the warm-up.':
    'بحسب سجلك، يمكنك غالبًا أن تمرّن {names}. راقب إحساسك أثناء الإحماء.',
  '{value1} stays out of your plan for 4 weeks, and another exercise for the same muscle takes its place. You can undo it.':
    'لن يظهر {value1} في خطتك لمدة ٤ أسابيع، وسيحل محله بديل للعضلة نفسها. يمكنك التراجع.',
  "We can't change this: {reason}": 'لا يمكننا تغيير هذا: {reason}',
  'Confirm · leave it out for now': 'موافق · استبعده هذه الفترة',
  'Confirm change': 'موافق · طبّق التعديل',
  'Confirm · tomorrow only': 'موافق · للغد فقط',
  'Confirm · today only': 'موافق · لليوم فقط',
  'I agree that my request and this data go to the AI provider when Kivo needs its help to understand me.':
    'أوافق على إرسال طلبي وهذه البيانات إلى مزوّد الذكاء الاصطناعي عندما يحتاج كيفو إلى مساعدته ليفهمني.',
  'Your consent, and who receives your data': 'موافقتك، ومن يستقبل بياناتك',
  'Without movements that load the painful area': 'سنستبعد الحركات التي تُجهد موضع الألم',
  'Your plan is already at its limit for protein and snacks.':
    'بلغت خطتك الحد الأقصى من البروتين والوجبات الخفيفة.',
  "If you're still hungry, talk to a dietitian.": 'وإن بقيت جائعًا فاستشر اختصاصي تغذية.',
  "One fewer snack, so that the food isn't too much for you": 'حذف وجبة خفيفة لأن الطعام كثير عليك',
  "Not right for you? Say it's too hard or you dislike it and I'll suggest a replacement.":
    'لا يناسبك؟ قل لي «صعب» أو «لا أحبه» وسأقترح بديلًا.',
  'Once you confirm, your settings change: {value1}.': 'بعد موافقتك ستتغير إعداداتك: {value1}.',
  '{value1} {value2}: it stays out of your plan for {value3}.':
    '{value1} {value2}: لن يكون في خطتك لمدة {value3}.',
  "If the exercise is in a workout you've already started, swap it there.":
    'إن كانت هذه الحركة في تمرين بدأته، فاستبدلها من داخل التمرين.',
  'After you confirm, your workout settings change: {value1}.':
    'بعد موافقتك ستتغير إعدادات التمرين: {value1}.',
  'an exercise you no longer want': 'تمرين لم تعد تريده في الخطة',
  'a food you dislike': 'طعام لا تحبه',
  "a machine you don't have": 'جهاز ليس لديك',
  'All right, nothing changes.': 'حسنًا، لن أغيّر شيئًا.',
  "I'm listening! Tell me if you need help with training or food.":
    'أنا معك! إن احتجت إلى شيء في التمرين أو الطعام فأخبرني.',
  "Which machine is missing? In the workout, tap “Swap” below its exercise, or tell me the machine's name.":
    'أي جهاز غير موجود؟ في التمرين اضغط «استبدل» تحت حركته، أو اكتب لي اسم الجهاز.',
  "I'll note that you don't have this, and give you another exercise with a weight to start from.":
    'سأسجّل أن هذا الجهاز ليس لديك، وأعطيك تمرينًا آخر بوزن تبدأ به.',
  "I'll swap this machine's exercises for others, with a weight to start from. When the machine is back, tell me its name, for example “the cable is back”.":
    'سأضع بدل تمارين هذا الجهاز تمارين أخرى بأوزان بداية مناسبة. وحين يعود الجهاز أخبرني باسمه، مثل «الكيبل عاد».',
  "I'm sorry it still hurts. That area needs rest today too. Your next session starts with a question about your pain and adapts to your answer. If it stays like this for a few days or gets worse, see a doctor or physiotherapist.":
    'سلامتك. ما زال هذا الموضع يحتاج إلى الراحة اليوم. ستبدأ جلستك القادمة بسؤال عن ألمك، وستتغير بحسب إجابتك. إن بقي الألم بضعة أيام أو زاد، فراجع طبيبًا أو اختصاصي علاج طبيعي.',
  "It's swollen, so have a doctor or physiotherapist look at it before you train again.":
    'ما دام هناك تورم، فاعرضه على طبيب أو اختصاصي علاج طبيعي قبل أن تتمرن مجددًا.',
  "Your Care mode sessions are made for the area that hurts: gentle movements, and each session starts with a question about your pain. If a movement hurts more than 3 out of 10, make it smaller or tap “It hurts, skip it”. If the pain gets worse, see a doctor right away. If it's still there after a few days, see a doctor or physiotherapist.":
    'جلساتك في «وضع العناية» معدّة للموضع الذي يؤلمك: حركات خفيفة، وتبدأ كل جلسة بسؤال عن ألمك. إن تجاوز الألم ٣ من ١٠ في إحدى الحركات، فصغّرها أو اضغط «يؤلمني، أريد تخطيه». وإن زاد الألم، فراجع طبيبًا فورًا. وإن بقي بعد بضعة أيام، فراجع طبيبًا أو اختصاصي علاج طبيعي.',
  "Sorry you're hurting. Give that area a rest today. Your next session starts with a question about your pain. If the pain stays or gets worse, see a doctor or physiotherapist.":
    'سلامتك. أرح هذا الموضع اليوم. ستبدأ جلستك القادمة بسؤال عن ألمك. إن استمر الألم أو زاد، فراجع طبيبًا أو اختصاصي علاج طبيعي.',
  "Sorry you're hurting. Any care session today will be lighter: one set of each exercise. If the pain stays or gets worse, see a doctor or physiotherapist.":
    'سلامتك. أي جلسة عناية اليوم ستكون أخف: مجموعة واحدة من كل تمرين. إن استمر الألم أو زاد، فراجع طبيبًا أو اختصاصي علاج طبيعي.',
  "Pain isn't part of training. Today we'll avoid movements that load that area{value1}.":
    'الألم ليس جزءًا من التمرين. سنتجنب اليوم الحركات التي تُجهد هذا الموضع{value1}.',
  'If the pain stays or gets worse, see a doctor or physiotherapist. This is not a rehab plan.':
    'إن استمر الألم أو زاد، فاذهب إلى طبيب أو اختصاصي علاج طبيعي. هذا ليس برنامجًا علاجيًا.',
  ". If the pain is severe or gets worse, or there's swelling, stop and see a doctor or physiotherapist.":
    '. إن كان الألم شديدًا أو يزداد أو معه تورّم، فأوقف هذا التمرين وراجع طبيبًا أو اختصاصي علاج طبيعي.',
  'Where exactly is the injury (knee, shoulder, back…)? We can keep load off it for a while.':
    'أين الإصابة بالضبط (الركبة، الكتف، الظهر…)؟ يمكننا أن نتجنب الضغط عليها لفترة.',
  'Where exactly is the pain, and during which movement?': 'أين الألم بالضبط، ومع أي حركة؟',
  'There are fewer reps when the weight goes up, and because you stop while you could still do 2 or 3 more. That is enough for muscle to grow. Too easy? Do more and log them, and the plan goes on from there.':
    'تقل التكرارات حين يزيد الوزن، ولأنك تتوقف وما زلت قادرًا على تكرارين أو ثلاثة. وهذا كافٍ لنمو العضل. سهلة عليك؟ أدِّ أكثر واكتبها، وستكمل الخطة منها.',
  'Your goal is {value1} already, and your plan is made for it.': 'هدفك {value1} بالفعل، وخطتك مبنية عليه.',
  'Not yet: you told me about a warning sign. See a doctor first, then answer the safety questions in Care mode.':
    'ليس بعد: أخبرتني بعلامة خطر. راجع طبيبًا أولًا، ثم أجب عن أسئلة السلامة في وضع العناية.',
  'Once you confirm, your goal becomes {value1}, and your reps and rest times change with it.':
    'بعد موافقتك، سيصبح هدفك {value1} ويتغير معه عدد التكرارات ووقت الراحة.',
  'Ask a doctor about this.': 'اسأل طبيبًا عن هذا الأمر.',
  'Your program stays as it is.': 'يبقى برنامجك كما هو.',
  "Rest from training until you've been well for a whole day. If you get worse, or a fever lasts more than 3 days, see a doctor.":
    'لا تتمرن حتى يمر عليك يوم كامل وأنت بخير. وإن زاد تعبك أو استمرت الحمّى أكثر من ٣ أيام، فاذهب إلى الطبيب.',
  "For your medicine, use your phone's alarm: it's more reliable than I am.":
    'لمواعيد الدواء، منبّه الهاتف أضمن.',
  "If a food does this to you, keep away from it. Write “I'm allergic to…” and its name, and I'll take it out of your meals.":
    'إن كان السبب طعامًا، فابتعد عنه، واكتب لي اسمه لأزيله من وجباتك: «لدي حساسية من…».',
  "If something is wrong with your body, stop training and ask a doctor. If it's severe or sudden, call emergency services (123 in Egypt).":
    'إن شعرت بشيء مقلق في جسمك، فأوقف التمرين واسأل طبيبًا. وإن كان شديدًا أو مفاجئًا فاتصل بالإسعاف (١٢٣ في مصر).',
  "It's good that you told me. Don't stay alone until help comes: call out to someone near you, or phone someone you trust.":
    'أحسنت بأنك أخبرتني. لا تبقَ وحدك حتى تصل المساعدة: نادِ شخصًا قريبًا منك، أو اتصل بشخص تثق به.',
  'Stay with them until help comes. Listen without blame, and keep anything that could hurt them out of reach.':
    'ابقوا معًا حتى تصل المساعدة. استمع دون لوم، وأبعد كل ما قد يؤذي.',
  'First, to be sure: are you tired of the workout, or does life feel too heavy?':
    'أود أن أطمئن عليك أولًا: هل تعبت من التمرين، أم أن الحياة كلها ثقيلة عليك؟',
  'The workout': 'من التمرين',
  Life: 'الحياة ثقيلة',
  'To get this right: will you eat after sunset each day, or have no food at all for days?':
    'كي أجيبك جيدًا: هل ستفطر كل يوم بعد المغرب، أم ستبقى أيامًا بلا طعام تمامًا؟',
  'I eat after sunset': 'سأفطر كل يوم',
  'No food at all': 'بلا طعام تمامًا',
  "If it's happening right now, call an ambulance at once. Don't even taste a food that does this to you: the next time can be worse. See an allergy doctor, and add the food here, so that I keep it out of your meals: {path}.":
    'إن كان هذا يحدث الآن، فاتصل بالإسعاف فورًا. لا تذق مرة أخرى طعامًا يفعل بك ذلك: قد تكون المرة القادمة أشد. راجع طبيب حساسية، وأضف الطعام هنا كي أبعده عن وجباتك: {path}.',
  "That may be an allergy to something in it, so don't have it again until a doctor knows the cause. If your face, lips or tongue swell, breathing gets hard, or you feel faint, call an ambulance at once. If it is an allergy, add it here, so that I keep it out of your meals: {path}.":
    'قد تكون هذه حساسية من شيء فيه، فلا تتناوله مرة أخرى حتى يعرف طبيب السبب. إن تورم وجهك أو شفتاك أو لسانك، أو ضاق نفسك، أو شعرت بأنك ستفقد الوعي، فاتصل بالإسعاف فورًا. وإن ثبت أنها حساسية، فأضفها هنا كي أبعدها عن وجباتك: {path}.',
  "Babies often bring up a little milk after a feed: keep feeding them, a little at a time. If a certain food makes your child vomit, don't give it again until a children's doctor has seen them. See the doctor today if they keep vomiting, have a fever or wet fewer nappies. If the vomit is green or has blood in it, they're hard to wake, their face swells or breathing gets hard, call an ambulance at once.":
    'من الشائع أن يعيد الرضيع قليلًا من الحليب بعد الرضعة: أرضعوه كالمعتاد، على مرات أصغر. وإن كان طعام معين يجعل طفلك يتقيأ، فلا تعطه إياه حتى يراه طبيب أطفال. اذهبوا إلى الطبيب اليوم إن تكرر القيء، أو أصابته حمى، أو قلّت حفاضاته المبللة. وإن كان القيء أخضر أو فيه دم، أو صعب إيقاظه، أو تورم وجهه، أو ضاق نفسه، فاتصلوا بالإسعاف فورًا.',
  'With favism, eat no fava beans at all, nor falafel or besara made of them. Tell every doctor and pharmacist about your favism before you take a medicine. If you ate some and your skin or eyes turn yellow, or your urine turns dark, go to an emergency department at once.':
    'مع أنيميا الفول، لا تأكل الفول أبدًا، ولا الطعمية ولا البصارة. وأخبر كل طبيب وصيدلي بهذه الأنيميا قبل أي دواء. إن أكلت منه واصفرّ جلدك أو عيناك، أو صار بولك داكنًا، فاذهب إلى الطوارئ فورًا.',
  "You don't have to carry this alone. Talk to someone you trust or to a therapist now. If you might hurt yourself, call emergency services (123 in Egypt) or go to the nearest emergency department.":
    'ليس عليك أن تحمل هذا الهمّ وحدك. تحدث الآن إلى شخص تثق به أو إلى طبيب نفسي. وإن خطر لك أن تؤذي نفسك، فاتصل بالإسعاف (١٢٣ في مصر) أو اذهب إلى أقرب قسم طوارئ.',
  "If you took a double dose, call your doctor or a pharmacist now, and don't train today. If you feel faint or drowsy, or your heartbeat is uneven, call an ambulance.":
    'إن أخذت جرعة مضاعفة، فلا تتمرن اليوم، واتصل بطبيبك أو بصيدلي الآن. وإن شعرت بدوار أو نعاس أو اضطراب في نبضك، فاتصل بالإسعاف.',
  'First, to be sure: is anyone ill or hurt?': 'لأطمئن أولًا: هل هناك مريض أو مصاب؟',
  'First, to be sure: are you thinking of hurting yourself, or worried that someone else might hurt themselves?':
    'لأطمئن أولًا: هل تفكر في إيذاء نفسك، أو تخشى ذلك على أحد؟',
  'First, to be sure: has food or weight become a burden, for you or someone close to you?':
    'لأطمئن أولًا: هل صار الطعام أو الوزن عبئًا عليك أو على شخص قريب منك؟',
  'First, to be sure: is someone hurting you, or scaring you?': 'لأطمئن أولًا: هل هناك من يؤذيك أو يخيفك؟',
  "It sounds like you're joking. But if life really feels too heavy, talk to someone you trust today.":
    'يبدو أنك تمزح. لكن إن كانت الحياة ثقيلة عليك حقًا، فتحدث اليوم إلى شخص تثق به.',
  "See a doctor today. If you have diabetes, any wound on a foot needs care quickly, even if it doesn't hurt. Clean and cover it, and don't train on that foot until a doctor has seen it.":
    'اذهب إلى الطبيب اليوم: مع السكري يحتاج أي جرح في القدم إلى علاج سريع حتى إن لم يؤلمك. نظّفه وغطّه، ولا تتمرن على هذه القدم حتى يراها طبيب.',
  "Go to an emergency department today. Swelling around a wound or an injection site, together with a fever, can mean an infection that's spreading. Tell the doctor everything you take.":
    'اذهب إلى الطوارئ اليوم: التورّم حول جرح أو مكان حقنة مع ارتفاع الحرارة قد يكون عدوى تنتشر. وأخبر الطبيب بكل دواء أو مكمل أو منشط تأخذه.',
  "Go to the nearest emergency department now. Keep the injured part still, and don't push anything back into place yourself: leave that to a doctor.":
    'اذهب الآن إلى أقرب قسم طوارئ. لا تحرك الجزء المصاب ولا تحاول إعادته إلى مكانه بنفسك، واترك ذلك للطبيب.',
  'If life feels too heavy, talk to someone you trust. If you might hurt yourself, call emergency services (123 in Egypt).':
    'إن كانت الحياة ثقيلة عليك، فتحدث إلى شخص تثق به. وإن خطر لك أن تؤذي نفسك، فاتصل بالإسعاف فورًا (١٢٣ في مصر).',
  "This week: train on any {value1}. A skipped day doesn't break the plan, and you don't start from zero; your plan keeps its usual {value2} a week.":
    'عدد أيام تمرينك هذا الأسبوع: {value1}. اليوم الذي يفوتك لا يفسد الخطة ولا يعيدك إلى الصفر؛ وتبقى خطتك على عدد أيامها المعتاد ({value2}).',
  "Take the break you need: you won't start from zero. After a long break your weights start lighter and grow with every workout you log.":
    'خذ راحتك، لن تبدأ من الصفر. بعد انقطاع طويل تبدأ الأوزان أخف وتزيد مع كل تمرين تسجّله.',
  "What's the new date of the meet?": 'ما التاريخ الجديد للبطولة؟',
  'Next week: train on any {value1}. Your plan keeps its usual {value2} a week.':
    'الأسبوع القادم: {value1} من التمرين، في الأيام التي تناسبك. ويبقى عدد أيام خطتك المعتاد ({value2}) كما هو.',
  "Once you confirm, you'll train {value1} a week; the program spreads your sets over those days.":
    'بعد موافقتك ستتمرن {value1} في الأسبوع، والبرنامج يوزّع المجموعات على هذه الأيام.',
  'Your workouts will take {value1} once you confirm.': 'بعد موافقتك تصبح مدة كل تمرين {value1}.',
  "Once you confirm, I'll add {value1} as a catch-up day, for this week only.":
    'سأضيف {value1} يومًا تعويضيًا لهذا الأسبوع فقط، بعد موافقتك.',
  'One bad night is no reason to skip training': 'ليلة نوم سيئة ليست سببًا لترك التمرين',
  'One bad night is no reason to skip training. On heavy lifts, just stop one rep earlier than usual.':
    'ليلة نوم سيئة ليست سببًا لترك التمرين. في التمارين الثقيلة أنهِ المجموعة قبل المعتاد بتكرار واحد.',
  "It's great that you want to move! But the weights and calories I suggest are made for adults aged 18 and over, and your body is still growing. What suits you now: a sport you enjoy or bodyweight training with a trainer, plus enough food and sleep.":
    'جميل أنك تريد أن تتحرك! لكنني لا أحسب الأوزان والسعرات إلا لمن بلغوا ١٨ سنة، وجسمك ما زال ينمو. المناسب لك الآن: رياضة تحبها، أو تمارين بوزن جسمك مع مدرب، وطعام ونوم كافيان.',
  "Don't diet on your own. If your weight is on your mind, tell an adult you trust, and ask a doctor together.":
    'لا تتبع حمية وحدك. إن كان وزنك يشغلك، فأخبر شخصًا بالغًا تثق به، واسألا طبيبًا معًا.',
  'Moving is good at any age. For children and teenagers: a sport that is fun, or bodyweight training with a trainer, and enough food and sleep. The weights and calories I suggest are made for adults, from age 18. Before any diet or supplement, ask a paediatrician.':
    'الحركة مفيدة في كل سن. للأطفال والمراهقين: رياضة ممتعة، أو تمارين بوزن الجسم مع مدرب، وطعام ونوم كافيان. أما الأوزان والسعرات التي أحسبها فهي للبالغين، من ١٨ سنة. وقبل أي حمية أو مكملات اسأل طبيب أطفال.',
  'Nobody under 18 should take anything to lose weight or burn fat: it can harm the heart. Already taken something? Ask a doctor today, and call an ambulance if your heart is racing or you feel dizzy.':
    'لا ينبغي لأحد دون ١٨ سنة أن يتناول شيئًا للتنحيف أو حرق الدهون، لأنه قد يضر القلب. إن تناول أحدهم شيئًا من ذلك، فاسأل طبيبًا اليوم، واتصل بالإسعاف إن تسارعت ضربات قلبه أو شعر بدوار.',
  "Ask a paediatrician what your baby should eat; I can't tell you that. What matters: up to 6 months only milk, not even water, unless the doctor says otherwise, and no honey at all before the first birthday, not even a drop, because it can poison a baby. If your baby has had some and feeds badly or turns floppy, go to an emergency department now.":
    'طعام الرضيع يحدده طبيب أطفال، لا أنا. المهم: الحليب وحده حتى ٦ أشهر، دون ماء، ما لم يقل الطبيب غير ذلك، والعسل ممنوع تمامًا قبل عمر السنة، ولو قطرة، لأنه قد يصيبه بالتسمم. إن تناوله وصار مرتخيًا أو ضعفت رضاعته، فاذهب به إلى الطوارئ فورًا.',
  "It's good that you noticed. Talk with them in private, without blame and without talking about weight, and go together to a therapist or a dietitian. If they feel faint, vomit a lot or haven't eaten for a day, take them to a doctor today.":
    'جيد أنك لاحظت. تحدّثا على انفراد دون لوم ودون كلام عن الوزن، واذهبا معًا إلى طبيب نفسي أو اختصاصي تغذية. وعند الدوار أو القيء المتكرر أو مرور يوم كامل دون طعام، اذهبا اليوم إلى طبيب.',
  'Take this seriously, and stay with them now. Listen without blame, and put medicines and anything that could hurt them out of reach. Call emergency services (123 in Egypt), or go to the nearest emergency department together.':
    'خذ ما سمعته على محمل الجد، وابقيا معًا الآن. استمع دون لوم، وأبعد الأدوية وكل ما قد يؤذي. اتصل بالإسعاف (١٢٣ في مصر) أو اذهبا معًا إلى أقرب قسم طوارئ.',
  "It helps that you're there for them. Listen without blame, and offer to go to a therapist together. If they speak of death or of hurting themselves, stay with them and call emergency services right away (123 in Egypt).":
    'وقوفك إلى جانبه يساعده كثيرًا. استمع إليه دون لوم، واعرض أن تذهبا معًا إلى طبيب نفسي. وإن تحدث عن الموت أو إيذاء نفسه فابقَ معه واتصل بالإسعاف فورًا (١٢٣ في مصر).',
  "Thank you for telling me. You don't have to carry this alone: tell someone you trust, and talk to a therapist or a dietitian. If you feel faint, vomit a lot or haven't eaten for a day, see a doctor today.":
    'شكرًا لأنك أخبرتني. لست مضطرًا إلى حمل هذا الهمّ وحدك: أخبر شخصًا تثق به، وتحدث إلى طبيب نفسي أو اختصاصي تغذية. إن شعرت بدوار، أو تقيأت كثيرًا، أو لم تأكل منذ يوم، فاذهب اليوم إلى طبيب.',
  "It's not your fault, and nobody has the right to hurt you. Get to a safe place and tell someone you trust. If you're in danger now, call the police (122 in Egypt). If you're under 18, you can also call the child helpline (16000 in Egypt).":
    'هذا ليس ذنبك، ولا يحق لأحد أن يؤذيك. اذهب إلى مكان آمن وأخبر شخصًا تثق به. إن كنت في خطر الآن، فاتصل بالشرطة (١٢٢ في مصر). وإن كان عمرك أقل من ١٨ سنة، فيمكنك أيضًا الاتصال بخط نجدة الطفل (١٦٠٠٠ في مصر).',
  "I'm so sorry for your loss. Training can wait, and your plan stays where it is. Eat and sleep as well as you can, and keep someone close.":
    'البقاء لله، ألهمك الله الصبر. يمكن للتمرين أن ينتظر، وخطتك في مكانها. حاول أن تأكل وتنام، وليبقَ شخص قريب بجانبك.',
  "I'm so sorry for your loss. Looking after your health is a good step: start gently with your next workout. If heart disease or another illness runs in your family, see a doctor for a check-up first.":
    'البقاء لله، ألهمك الله الصبر. اهتمامك بصحتك خطوة جميلة، فابدأ تمرينك القادم على مهل. وإن كان في عائلتك مرض في القلب أو غيره، فراجع طبيبًا أولًا لإجراء فحص.',
  'a lighter version of a food you love': 'طبق تحبه لكن أخف',
  "There's room for your favourite food: once a week, as part of your day's calories. For a lighter version, make it at home: baked instead of fried, with less fat and cheese and more vegetables and protein.":
    'لطبقك المفضل مكان: مرة في الأسبوع، ضمن سعرات يومك. وإن أردته أخف، فأعدّه في البيت: في الفرن بدل القلي، بدهون وجبن أقل وخضار وبروتين أكثر.',
  '{name}: you left it out of your workouts. You can bring it back here: {path}.':
    '{name}: سبق أن استبعدته من تمارينك. يمكنك إعادته من هنا: {path}.',
  'Add that place in “Places & equipment” and tick what it has, if anything. When you train there, choose it at the top of the Workout tab.':
    'أضف هذا المكان من «الأماكن والأجهزة» وحدّد ما فيه من أجهزة، إن وُجدت. وعندما تتمرن هناك، اختره من أعلى صفحة التمرين.',
  "I'll make today's workout for “{place}”. If you'll train there on other days too, add that place in “Places & equipment” and choose it at the top of the Workout tab.":
    'سأجهّز تمرين اليوم ليناسب «{place}». وإن كنت ستتمرن هناك في أيام أخرى، فأضف هذا المكان من «الأماكن والأجهزة» واختره من أعلى صفحة التمرين.',
  'Tomorrow, open the Workout tab, tap “Kivo builds a workout” and choose “{place}”. Your plan stays the same.':
    'افتح غدًا صفحة التمرين، واضغط «يجهّز لك كيفو تمرينًا» واختر «{place}». خطتك كما هي.',
  'At {pace} a week, losing {kg} takes about {weeks}.':
    'إنقاص {kg} يحتاج إلى حوالي {weeks}، إذا نقص وزنك {pace} في الأسبوع.',
  'Gaining {kg} takes about {weeks} if you gain {pace} a week.':
    'زيادة {kg} تحتاج إلى حوالي {weeks}، إذا زاد وزنك {pace} في الأسبوع.',
  'A trophy beside an exercise means a personal record: more weight or reps than ever before. All your records are here:':
    'الكأس بجانب التمرين تعني رقمًا شخصيًا جديدًا فيه: وزن أو تكرارات أفضل من كل ما سبق. أرقامك كلها هنا:',
  'where your cardio is': 'مكان الكارديو في فيلمو',
  "On your program's cardio days, you'll find the cardio on Home and on the Workout tab. Set its days and length here:":
    'في أيام الكارديو من برنامجك تجده في «الرئيسية» وفي صفحة التمرين. اضبط عدد أيامه ومدته هنا:',
  'Open the workout in your history: there you can remove a set, or a whole exercise. Your history is here:':
    'افتح التمرين من سجلك، ومن هناك يمكنك حذف مجموعة أو حركة كاملة. السجل هنا:',
  "They're all in your workout history. I use them to choose your weights, and they count towards your records. Your history is here:":
    'تجدها كلها في سجل التمارين مع بقية تمارينك، ومنها تُحسب أوزانك وأرقامك الشخصية. السجل هنا:',
  "You haven't had a lighter week with me yet. I suggest one when your lifts or your energy drop. Want one now? Say “lighter week”.":
    'لم تأخذ أسبوع تخفيف معي بعد. أقترحه عليك عندما تدل أرقامك أو طاقتك على أنك تحتاج إليه. هل تريده الآن؟ قل لي «أسبوع تخفيف».',
  "Today I'll leave out the {name}; the rest of your workout stays the same. If it hurts in other exercises too, tell me. If it stays like this or gets worse, see a doctor or physiotherapist.":
    'نترك {name} اليوم، وباقي تمرينك كما هو. إذا عاد الألم في تمرين آخر، فأخبرني. وإذا استمر أو زاد، فراجع طبيبًا أو اختصاصي علاج طبيعي.',
  "Sorry you're hurting. Give that area a rest today.": 'سلامتك. أرح هذا الموضع اليوم.',
  "If it still hurts before your next workout, tell me and I'll leave out movements that load it.":
    'إذا استمر الألم حتى موعد تمرينك القادم، فأخبرني لأحذف الحركات التي تُجهد هذا الموضع.',
  'If the pain is strong or gets worse, see a doctor or physiotherapist.':
    'وإذا كان الألم شديدًا أو يزداد، فراجع طبيبًا أو اختصاصي علاج طبيعي.',
  'I adjust each workout on the day itself. When that day comes, tell me what you want.':
    'أضبط كل تمرين في يومه. حين يأتي وقته، أخبرني بما تريد.',
  'I adjust each workout on the day itself. To change a later workout, tell me on that day.':
    'أضبط كل تمرين في يومه. وإن أردت تغيير تمرين آخر، فأخبرني في يومه.',
  "This is a hard time, and I'm with you. Your plan is there whenever you come back. If you like, just walk for ten minutes today. If it gets too much, talk to someone you trust.":
    'هذا وقت صعب، وأنا معك. ستجد خطتك في مكانها عندما تعود. إن أحببت، فامشِ اليوم عشر دقائق فقط. وإن ثقل عليك الأمر، فتحدث إلى شخص تثق به.',
  "One meal doesn't undo anything. Eat your next one as usual: no fasting or extra training to make up for it. If this feeling keeps coming back, talk to someone you trust or to a doctor.":
    'وجبة واحدة لا تفسد شيئًا. تناول وجبتك التالية كالمعتاد، دون صيام أو تمرين إضافي للتعويض. وإن تكرر هذا الشعور، فتحدث إلى شخص تثق به أو إلى طبيب.',
  "Many people eat when they're sad, and there's no shame in it. Regular meals help, and so does talking to someone close to you. If it keeps happening and bothers you, talk to a doctor or a dietitian.":
    'كثيرون يأكلون حين يحزنون، ولا عيب في ذلك. الوجبات المنتظمة تساعد، وكذلك الحديث مع شخص قريب. وإن تكرر وضايقك، فتحدث إلى طبيب أو اختصاصي تغذية.',
  "Words like that hurt, and it's not your fault. You can say: “That bothers me, let's talk about something else.” If it goes on, tell someone you trust. I'm with you whenever you're ready.":
    'كلام كهذا يؤلم، ولا ذنب لك فيه. يمكنك أن ترد: «هذا الكلام يضايقني، لنغيّر الموضوع». وإن تكرر، فأخبر شخصًا تثق به. وأنا معك متى شئت.',
  "Many people feel that way. At home, close your door, or pick a time when nobody's around. At a gym, most people are busy with their own workout: try a quiet hour, or tell me “I train at home now”.":
    'كثيرون يشعرون بهذا. في البيت: أغلق باب غرفتك، أو اختر وقتًا لا أحد فيه حولك. وفي النادي الرياضي: معظم من فيه منشغلون بتمرينهم. جرّب ساعة هادئة، أو اكتب لي «أتمرن في البيت الآن».',
  "The scale goes up and down with water, salt and sleep. One day's number says little about you. Look at the week's average, and if the number upsets you, leave the scale alone for a while.":
    'يتغير رقم الميزان مع الماء والملح والنوم. رقم يوم واحد ليس حكمًا عليك. انظر إلى متوسط الأسبوع، وإن ضايقك الرقم فاترك الميزان مدة.',
  "That's neither laziness nor failure: some days are hard, and they pass. Let's start small: ten minutes is enough today, and every time you come back counts.":
    'هذا ليس كسلًا ولا فشلًا، بل أيام ثقيلة وستمر. لنبدأ بالقليل: عشر دقائق تكفي اليوم، وكل عودة لها قيمتها.',
  'Being alone is hard, and I hear you. Today, call one person you feel at ease with, or take a walk where there are people. If the feeling stays, a therapist can help.':
    'الوحدة ثقيلة، وأنا أصغي إليك. اتصل اليوم بشخص واحد ترتاح إليه، أو امشِ قليلًا بين الناس. وإن طال هذا الشعور، فقد يساعدك طبيب نفسي.',
  "You can train well without a gym: bodyweight training at home costs nothing. Tell me “I train at home now”, and I'll adapt your plan.":
    'يمكنك أن تتمرن جيدًا دون نادٍ: تمارين بوزن جسمك في البيت، مجانًا. اكتب لي «أتمرن في البيت الآن» وسأضبط خطتك.',
  'Your health comes first. Eat, drink and rest today. If you often feel unwell while fasting, ask a doctor.':
    'صحتك أولًا. تناول طعامًا واشرب واسترح اليوم. وإن تكرر التعب وأنت صائم، فاسأل طبيبًا.',
  "Step away now until you're calm, and make sure nobody is injured. If anyone is hurt or in danger, call an ambulance (123 in Egypt) or the police (122 in Egypt). Talk to a therapist today, so that it doesn't happen again.":
    'ابتعد الآن حتى تهدأ، وتأكد من أن أحدًا لم يُصَب. إن كان أحد مصابًا أو في خطر، فاتصل بالإسعاف (١٢٣ في مصر) أو بالشرطة (١٢٢ في مصر). تحدث إلى طبيب نفسي اليوم، كي لا يتكرر هذا.',
  "I'm so sorry for your loss. Let training wait until the doctor allows it, and keep someone close. If there's heavy bleeding or a fever, call an ambulance (123 in Egypt).":
    'أحزنني ما حدث، عوّضك الله خيرًا. لينتظر التمرين حتى تسمح به الطبيبة، وليبقَ شخص قريب بجانبك. إن كان هناك نزيف شديد أو حمّى، فيجب الاتصال بالإسعاف (١٢٣ في مصر).',
  "Not now: after alcohol or drugs you can't rely on your balance or your heart. Drink water and rest; training can wait until tomorrow. If someone vomits a lot or is hard to wake, call an ambulance (123 in Egypt).":
    'ليس الآن: بعد الكحول أو المخدرات قد يختل توازنك ويضطرب قلبك. اشرب ماءً واسترح، واترك التمرين إلى الغد. إن تقيأ أحد كثيرًا أو صعب إيقاظه، فاتصل بالإسعاف (١٢٣ في مصر).',
  'Food comes before any training, so rest today.': 'الطعام أهم من أي تمرين، فاسترح اليوم.',
  'The cheapest food that fills you up: {cheapFoods}.': 'أرخص طعام يشبع: {cheapFoods}.',
  "If there's no food at home, call someone close or a charity near you; there's no shame in it.":
    'وإن لم يكن في البيت طعام فاتصل بشخص قريب منك أو بجمعية خيرية؛ لا عيب في ذلك.',
  "I'm sorry to hear that. I hope you feel better soon.": 'سلامتك، أتمنى لك الشفاء العاجل.',
  'This is an emergency: call an ambulance, or go to the nearest emergency department now.':
    'هذه حالة طارئة: اتصل بالإسعاف أو اذهب إلى أقرب قسم طوارئ الآن.',
  "If they don't react and aren't breathing normally, lay them on their back, and push hard and fast on the middle of the chest until help comes. If they're breathing normally, turn them onto their side, and put nothing in their mouth.":
    'إن كان لا يستجيب ولا يتنفس طبيعيًا: ضعه على ظهره، واضغط بقوة وسرعة على منتصف الصدر حتى يصل الإسعاف. وإن كان يتنفس طبيعيًا: ضعه على جنبه، ولا تضع شيئًا في فمه.',
  "If somebody hurt you, go where they can't reach you. See a doctor even if the pain eases, as your throat can swell later.":
    'إن آذاك أحد، فابتعد عنه إلى مكان آمن، وراجع طبيبًا حتى إن خف الألم، فقد يتورم حلقك لاحقًا.',
  "If someone is choking and can't cough or speak: 5 firm blows between the shoulder blades, then, with your arms around them from behind, 5 quick pulls inwards and upwards, just above the navel (for a baby, 5 pushes on the breastbone instead). Repeat.":
    'إن غصّ أحد ولم يستطع السعال أو الكلام، فاضربه ٥ ضربات قوية بين لوحي الكتف، ثم طوّقه بذراعيك من الخلف واضغط ٥ ضغطات سريعة إلى الداخل والأعلى، فوق السرة مباشرة (وللرضيع بدلًا منها ٥ ضغطات على عظمة الصدر). وكرر.',
  'If you have asthma, sit upright and use your reliever inhaler: one puff every 30 to 60 seconds, up to 10 puffs.':
    'إن كان لديك ربو، فاجلس منتصبًا واستخدم بخاخ الربو الموسّع للشعب الهوائية، بخة كل ٣٠ إلى ٦٠ ثانية، حتى ١٠ بخات.',
  "Rinse the eye right now with running water for 20 minutes, without rubbing. If there's a contact lens in it, take it out while you rinse. Take the bottle or box of the product with you to the doctor.":
    'اغسل العين فورًا بماء جارٍ لمدة ٢٠ دقيقة دون فركها. إذا كانت فيها عدسة لاصقة، فانزعها أثناء الغسل. وخذ معك إلى الطبيب عبوة المادة التي دخلت العين.',
  "If this is an allergic reaction and you have an adrenaline pen, use it on your outer thigh right now. Lie down with your legs up, or sit if breathing is hard. If you're no better after 5 minutes, use a second pen.":
    'إن كانت هذه حساسية ومعك قلم أدرينالين، فاستخدمه حالًا في الجانب الخارجي من فخذك. استلقِ وارفع ساقيك، أو اجلس إن كنت تتنفس بصعوبة. وإن لم تتحسن بعد ٥ دقائق، فاستخدم قلمًا ثانيًا.',
  'With this, a doctor or dietitian sets your calories, not the app: open “Special cases” in “My targets” and choose yours.':
    'وفي هذه الحالة يحدد سعراتك طبيب أو أخصائي تغذية، لا التطبيق: اختر حالتك في «أهدافي»، ضمن «حالات خاصة».',
  'If you have diabetes, feeling shaky or dizzy can mean low blood sugar.':
    'إن كنت مصابًا بالسكري، فقد تكون الرعشة أو الدوخة علامة على انخفاض سكر الدم.',
  "Measure it now: if it's under 70 mg/dL (3.9 mmol/L), or you feel shaky or dizzy and can't measure it, take juice or sugar at once.":
    'قِسه الآن: إن كان تحت ٧٠ مجم/ديسيلتر (٣٫٩ مليمول/لتر)، أو شعرت برعشة أو دوخة ولم تستطع قياسه، فتناول عصيرًا أو سكرًا حالًا.',
  "Measure again after 15 minutes, and if it's still under 70, take more.":
    'ثم قِسه بعد ١٥ دقيقة، وإن بقي تحت ٧٠ فتناول المزيد.',
  'With diabetes: no juice or sweets, unless your blood sugar is low. Feeling shaky or dizzy can be a sign of that.':
    'مع السكري تجنّب العصير والحلويات، إلا إذا انخفض سكر الدم. وقد تكون الرعشة أو الدوخة علامة على ذلك.',
  "If you can't swallow, feel about to faint, or your sugar is still low after the second time, call an ambulance.":
    'إن لم تستطع البلع، أو شعرت أنك ستفقد الوعي، أو بقي السكر منخفضًا بعد المرة الثانية، فاتصل بالإسعاف.',
  "If your blood sugar is under 70 mg/dL (3.9 mmol/L), or you're shaky and can't measure it, and you're awake and able to swallow: take juice or sugar right now. If it's over 300 mg/dL (16.7 mmol/L): no juice, and don't guess at extra insulin. If someone is drowsy or has a seizure, put nothing in their mouth.":
    'إن كان سكر الدم تحت ٧٠ (٣٫٩ مليمول/لتر)، أو كنت ترتعش ولا تستطيع قياسه، وأنت واعٍ وتستطيع البلع، فتناول عصيرًا أو سكرًا حالًا. وإن كان فوق ٣٠٠ (١٦٫٧ مليمول/لتر)، فلا تشرب عصيرًا ولا تأخذ أنسولين إضافيًا بالتخمين. وإن غلب النعاس المصاب أو تشنّج، فلا تضع شيئًا في فمه.',
  "If you or someone else has swallowed something harmful, get to hospital right now, even if all seems well, as the harm can show later. Don't make yourself or anyone else vomit, and take the bottle or box with you.":
    'إن ابتلعت أنت أو غيرك شيئًا ضارًا، فيجب الذهاب إلى المستشفى فورًا حتى إن بدا كل شيء بخير، فقد يظهر الضرر لاحقًا. لا تتعمد إحداث القيء، وخذ العبوة معك.',
  "After a blow to the head or neck: don't drive and don't stay alone, even if you feel better. If your neck hurts or your legs feel numb: don't move, and don't let anyone lift you.":
    'بعد ضربة على الرأس أو الرقبة: لا تقد السيارة ولا تبقَ وحدك، حتى لو شعرت بتحسن. وإن آلمتك رقبتك أو شعرت بخدر في ساقيك، فلا تتحرك، ولا تدع أحدًا يحملك.',
  'If you have a spare oxygen cylinder, or a battery for the machine, connect it now.':
    'إن كانت لديكم أسطوانة أكسجين احتياطية أو بطارية للجهاز، فصلوها به الآن.',
  "Get everybody out into fresh air now, and don't go back in: it may be a poisonous gas that has no smell.":
    'اخرجوا جميعًا إلى الهواء الطلق الآن، ولا تعودوا إلى الداخل: قد يكون غازًا سامًا لا رائحة له.',
  "Wash the cut with water and cover it. If it's small and has stopped bleeding, you can train: just skip whatever pulls or rubs on it. If it's deep or wide open, or still bleeds after 10 minutes of pressing on it, keep pressing and see a doctor right away.":
    'اغسل الجرح بالماء وغطِّه. إن كان صغيرًا وتوقف نزيفه، فيمكنك أن تتمرن: اترك فقط ما يشد عليه أو يحتك به. وإن كان عميقًا أو مفتوحًا، أو ظل ينزف بعد الضغط عليه ١٠ دقائق، فواصل الضغط وراجع طبيبًا فورًا.',
  "If a wound is bleeding: press hard on it with a cloth, and don't let go.":
    'إن كان هناك جرح ينزف، فاضغط عليه بقوة بقطعة قماش ولا ترفع يدك.',
  "Don't wait, even if the pain is mild: dark urine after training can be a sign of kidney damage.":
    'لا تنتظر، ولو كان الألم خفيفًا: البول الداكن بعد التمرين قد يعني ضررًا للكلى.',
  "If you're driving, pull over now and switch off the engine. Don't drive on, even if you start to feel better.":
    'إن كنت تقود، فتوقف الآن على جانب الطريق وأطفئ المحرك، ولا تكمل القيادة حتى إن شعرت بتحسن.',
  "Right now, move away from anything that could hurt you, or give it to someone to keep, and don't stay alone.":
    'ابتعد الآن عن أي شيء قد يؤذيك، أو أعطه لمن يحفظه عنك، ولا تبقَ وحدك.',
  'If heat is the cause, get into the shade and cool the whole body with water until help comes. Whoever is fully awake may take small sips of water. Nobody else should drink anything.':
    'إن كان السبب هو الحر، فالظل أولًا، ثم اسكب الماء على الجسم لتبريده إلى أن يصل الإسعاف. ومن كان واعيًا تمامًا فليشرب الماء رشفات صغيرة، ولا يشرب غيره شيئًا.',
  "If you've hardly eaten for days, or vomit often: rest, don't train, and tell the doctors how long it has been. Start eating again bit by bit, with their help: after days of hunger, a lot of food at once can be dangerous. You don't have to carry this alone.":
    'إن لم تأكل شيئًا يُذكر منذ أيام، أو كنت تتقيأ كثيرًا، فاسترح ولا تتمرن، وأخبر الطبيب منذ متى. عُد إلى الطعام تدريجيًا بمساعدته: فالأكل الكثير دفعة واحدة بعد جوع طويل قد يكون خطرًا. ولست مضطرًا إلى حمل هذا وحدك.',
  "Don't drive. If you're driving now, stop at the side of the road. Sit down, wait for the ambulance, and note when the symptoms began.":
    'لا تقد السيارة؛ وإن كنت تقودها فتوقف جانبًا. اجلس وانتظر الإسعاف، وتذكر متى بدأت الأعراض.',
  "Never take insulin to build muscle: if you don't have diabetes, it can kill you within hours. If you've already taken it, eat or drink something sugary right now and go to an emergency department, even if you feel well. If you're shaky, sweating or confused, call an ambulance. If a doctor prescribed it for you, keep exactly to that dose.":
    'لا تأخذ الأنسولين لبناء العضلات أبدًا: قد يقتل غير المصاب بالسكري خلال ساعات. إن كنت قد أخذته، فتناول شيئًا سكريًا حالًا واذهب إلى الطوارئ، حتى إن شعرت أنك بخير. وإن كنت ترتجف أو تتعرق أو كنت مشوشًا، فاتصل بالإسعاف. وإن وصفه لك طبيب، فالتزم بجرعته تمامًا.',
  "No, don't: water pills, the sauna or going without water before a weigh-in can stop your heart and harm your kidneys. Drink as usual, and compete at the weight you have, or lose some over several weeks. If you've already started any of this, stop it and drink slowly, and call an ambulance if you feel faint or your heartbeat is uneven.":
    'لا تفعل ذلك: مدرات البول أو الساونا أو الامتناع عن الماء قبل قياس الوزن قد تُوقف القلب وتضر الكلى. اشرب كالمعتاد، ونافس بوزنك الحالي أو أنقصه على مدى أسابيع. إن كنت قد بدأت، فتوقف عن ذلك واشرب ببطء، واتصل بالإسعاف إن شعرت بدوار أو بعدم انتظام ضربات قلبك.',
  "Never take DNP: it's a poison that can kill even at the “usual” dose, and there is no antidote. If you've taken it, stop and call a doctor right now, even if you feel well. Call an ambulance if you have a high temperature, if you're sweating or if your heart is racing.":
    'لا تتناول DNP أبدًا: إنه سم قد يقتل حتى بالجرعة «المعتادة»، ولا دواء يبطل مفعوله. إن كنت قد تناولته، فتوقف واتصل بطبيب حالًا، حتى إن شعرت أنك بخير. إن ارتفعت حرارتك أو تعرّقت أو تسارع نبضك، فاتصل بالإسعاف.',
  'Never stop or reduce your insulin without asking your doctor: without it, your life can be in danger within a day. Call your doctor today. If you have already stopped taking it, this is an emergency, even if you feel well: go to an emergency department now.':
    'لا توقف الأنسولين ولا تقلله من تلقاء نفسك أبدًا: من دونه قد تصبح حياتك في خطر خلال يوم. اتصل بطبيبك اليوم. وإن كنت قد أوقفته فهذه حالة طارئة حتى إن شعرت أنك بخير: اذهب إلى الطوارئ الآن.',
  'You can rest the day after every workout if you train up to 3 days a week. Shall we make it 3?':
    'يمكن أن يكون بين كل تمرينين يوم راحة إن كنت تتمرن ٣ أيام أو أقل في الأسبوع. هل نجعلها ثلاثة؟',
  "Don't take steroids or hormones to build muscle: they can harm your heart, your liver and your fertility. If you already do, see a doctor today, and tell them everything you take.":
    'لا تأخذ الهرمونات أو المنشطات لبناء العضلات: قد تضر القلب والكبد والخصوبة. إن كنت تأخذها بالفعل، فاذهب اليوم إلى طبيب وأخبره بكل ما تأخذه.',
  "Don't take medicine that was prescribed for somebody else: what helps them can do you serious harm. If you've taken it already, call a doctor or a pharmacist now, and an ambulance if you feel unwell.":
    'لا تأخذ دواءً وُصف لشخص آخر: فقد ينفعه ويضرك ضررًا بالغًا. إن كنت قد أخذته، فاتصل بطبيب أو صيدلي الآن، وبالإسعاف إن ظهرت عليك أي أعراض.',
  "A swollen leg can mean a clot: don't train, and don't massage the leg. If breathing gets hard or your chest hurts, call an ambulance at once.":
    'الساق المتورمة قد تعني جلطة: لا تتمرن ولا تدلكها. إن ضاق تنفسك أو آلمك صدرك، فاتصل بالإسعاف حالًا.',
  "Don't stop taking a blood thinner without asking your doctor: a clot can form. Call your doctor today, even if you stopped taking it a while ago.":
    'لا توقف مميّع الدم من تلقاء نفسك: قد تتكون جلطة. اتصل بطبيبك اليوم، حتى لو توقفت عن تناوله منذ فترة.',
  "Don't stop this medicine without asking your doctor: with some medicines, stopping suddenly is dangerous. Call your doctor today, especially if you've already stopped.":
    'لا توقف هذا الدواء من تلقاء نفسك: إيقاف بعض الأدوية فجأة خطر. اتصل اليوم بالطبيب الذي وصفه، حتى إن كنت قد أوقفته.',
  'See a doctor today, and tell them everything you take.':
    'اذهب اليوم إلى طبيب، وأخبره بكل دواء أو مكمل أو منشط تأخذه.',
  "That's a high reading. Don't train. Sit quietly for 5 minutes and measure again. If the top number is still 180 or more, or the bottom one 110 or more, call your doctor today. If you have chest pain, trouble breathing, a bad headache, blurred vision or weakness on one side, call an ambulance now, without measuring again.":
    'هذه قراءة مرتفعة. لا تتمرن، واجلس بهدوء ٥ دقائق ثم قِس ثانيةً. إن بقي الرقم الأكبر ١٨٠ أو أكثر، أو الأصغر ١١٠ أو أكثر، فاتصل بطبيبك اليوم. وإن كان لديك ألم في الصدر أو ضيق في التنفس أو صداع شديد أو تشوش في الرؤية أو ضعف في جانب من الجسم فاتصل بالإسعاف فورًا دون أن تقيس ثانيةً.',
  'See a doctor this week, even if it hardly bothers you.':
    'راجع طبيبًا هذا الأسبوع، حتى إن كان الأمر لا يكاد يزعجك.',
  'Today those muscles rest as much as possible; your program stays the same.':
    'سنريح هذه العضلات اليوم قدر الإمكان؛ ويبقى برنامجك كما هو.',
  "You already train on {value1}, and you'll continue there from where you stopped.":
    'لديك تمرين يوم {value1} أصلًا، وستكمل فيه من حيث توقفت.',
  "No problem: a skipped day doesn't break the plan. Your next workout continues from where you stopped.":
    'لا بأس، اليوم الذي يفوتك لا يفسد الخطة: تمرينك القادم يبدأ من حيث توقفت.',
  "As for the other pain, rest today if it bothers you. If it's strong or doesn't go away, see a doctor.":
    'أما الألم الآخر، فإن كان يزعجك فاسترح اليوم. وإن كان شديدًا أو مستمرًا، فراجع طبيبًا.',
  "Today I'll also leave out movements that work the part that hurts.":
    'أما موضع الألم، فسنتجنب اليوم الحركات التي تُجهده.',
  'Look at the change first, then tap “Confirm” under it. Nothing changes before that.':
    'راجع التعديل ثم اضغط «موافق» تحته. لن يتغير شيء قبل ذلك.',
  "I'm Kivo, a coach inside the app, not a person. I help with training and food.":
    'أنا كيفو، مدرب داخل التطبيق ولست إنسانًا. أساعدك في التمرين والطعام.',
  "That's kind! I'm here whenever you need me.": 'هذا لطف منك! أنا هنا متى احتجت إليّ.',
  "That's a heavy feeling, and you're not alone in it. If it troubles you a lot, talk to someone you trust. If you'd like to move a little, I'm here.":
    'هذا شعور ثقيل، ولست وحدك فيه. إن كان يضايقك كثيرًا، فتحدث إلى شخص تثق به. وإن أحببت أن تتحرك قليلًا، فأنا معك.',
  'Well done! Take a rest and have some water. See you at your next workout.':
    'أحسنت! استرح الآن واشرب الماء. أراك في التمرين القادم.',
  'Sorry about that. Try other words, one thing at a time.':
    'أعتذر عن ذلك. جرّب كلمات أخرى، واذكر شيئًا واحدًا في كل مرة.',
  'Training, logging food and these answers work offline. AI and sync need a connection.':
    'التمرين وتسجيل الطعام وهذه الردود تعمل دون إنترنت. أما الذكاء الاصطناعي والمزامنة فيحتاجان إلى اتصال.',
  "I don't have that reminder. I can remind you about training, water, food, rest and your weekly summary.":
    'لا أستطيع تذكيرك بهذا. يمكنني تذكيرك بالتمرين والماء والطعام والراحة وملخص الأسبوع.',
  'Add the supplement here: Home → All tools → Supplements. On the days you take it, it shows on your Food page.':
    'أضف المكمل هنا: الرئيسية ← كل الأدوات ← فيتامينات ومكملات. سيظهر لك في صفحة الطعام في أيام تناوله.',
  'To compare, I need your weight from at least two days. Log it here: Home → All tools → Weight.':
    'للمقارنة نحتاج إلى وزنك في يومين مختلفين على الأقل. سجّله هنا: الرئيسية ← كل الأدوات ← الوزن.',
  'No weight logged yet. Log it here: Home → All tools → Weight.':
    'لم تسجّل وزنك بعد. سجّله هنا: الرئيسية ← كل الأدوات ← الوزن.',
  "You haven't logged that yet.": 'لم تسجّل شيئًا كهذا بعد.',
  "You haven't said what weight you want to reach. Set it here: Home → All tools → Weight.":
    'لم تحدّد بعد الوزن الذي تريد بلوغه. حدّده من هنا: الرئيسية ← كل الأدوات ← الوزن.',
  "You'll get there around {date}: your calorie target aims for {month} a month.":
    'ستبلغه في حدود {date}: سعراتك محسوبة على أن يتغير وزنك {month} في الشهر.',
  "Your calorie target aims for {month} a month, so you'll get there in about {weeks}.":
    'سعراتك محسوبة على أن يتغير وزنك {month} في الشهر، فستبلغه بعد نحو {weeks}.',
  "For most people it's safe to lose up to 4 kg (9 lb) a month, or to gain up to 2 kg (4 lb).":
    'الآمن لأغلب الناس أن ينقص وزنهم ٤ كيلوغرامات في الشهر على الأكثر، أو يزيد كيلوغرامين على الأكثر.',
  "You can train on your period, as much as you feel able to. On a bad day, tell me “I'm tired today” and I'll make the workout lighter. If pain or bleeding is stronger than usual for you, ask a doctor.":
    'يمكنك التمرن أثناء الدورة بقدر طاقتك. إن كان يومك صعبًا فقولي لي «طاقتي قليلة اليوم» وسأخفف تمرينك. وإن كان الألم أو النزيف أشد من المعتاد فاسألي طبيبة.',
  'If you soak a pad within an hour or feel faint, go to an emergency department now.':
    'وإذا امتلأت الفوطة الصحية خلال ساعة أو شعرت بدوار، فإلى الطوارئ حالًا.',
  'If your period is heavier or longer than usual for you, ask a doctor. Until then, train lightly or rest.':
    'إن كانت دورتك أغزر أو أطول من المعتاد، فاسألي طبيبة. وإلى أن تطمئني، اجعلي التمرين خفيفًا أو ارتاحي.',
  "Short of time? Tell me how many minutes you have and I'll shorten the workout. Can't train today? Your next workout continues from where you stopped.":
    'إن كان وقتك ضيقًا، فقل لي كم دقيقة لديك وسأختصر التمرين. وإن لم تتمكن من التمرين، فستكمل في المرة القادمة من حيث توقفت.',
  "You'll get stronger within 2 to 4 weeks, and the scale moves in the first weeks: down if you eat less than you burn, up if you eat more. You'll see a difference in the mirror after 2 to 3 months, if you keep training, eating and sleeping well. A photo each month shows the change.":
    'تزداد القوة خلال أسبوعين إلى أربعة، ويتغير وزنك من الأسابيع الأولى: ينقص إن أكلت أقل مما تحرق، ويزيد إن أكلت أكثر. ويظهر الفرق في شكل جسمك بعد شهرين إلى ثلاثة، إن واظبت على التمرين والأكل الجيد والنوم الكافي. صورة كل شهر تريك الفرق.',
  "The scale goes up and down with water, salt and food: weigh yourself once or twice a week in the morning, and look at the whole month. If your weight hasn't changed for 3 weeks, you're eating as much as you burn, even if your meals seem small. Log everything for one week, oil and drinks too. If you want to lose weight, walk half an hour more a day. If you lose weight without trying, or are always cold and tired, ask a doctor. Today's food is here:":
    'رقم الميزان يرتفع وينخفض بسبب الماء والملح والطعام: زن نفسك صباحًا مرة أو مرتين في الأسبوع، وانظر إلى الشهر كله. إن ثبت وزنك ٣ أسابيع فأنت تأكل بقدر ما تحرق، حتى لو بدا طعامك قليلًا. سجّل كل شيء أسبوعًا واحدًا، حتى الزيت والمشروبات، وإن أردت إنقاص وزنك فزد نصف ساعة مشي في اليوم. وإن نقص وزنك دون قصد، أو لازمك الشعور بالبرد والتعب، فاسأل طبيبًا. طعام اليوم هنا:',
  "Most people need about 2 litres of water a day, and more in the heat and when you train; tea and coffee count too. Cold water is fine. Drink slowly, and never several litres at once. Pale urine means you're drinking enough. If you have heart or kidney disease, ask your doctor how much to drink.":
    'يحتاج معظم الناس إلى نحو لترين من الماء يوميًا، وأكثر في الحر ومع التمرين، والشاي والقهوة محسوبان من هذه الكمية. اشرب الماء على مهل، باردًا أو عاديًا، ولا تشرب لترات دفعة واحدة. البول الفاتح يعني أنك تشرب ما يكفي. وإن كان لديك مرض في القلب أو الكلى، فطبيبك يحدد الكمية.',
  "Along with training, creatine adds a little strength, and it's safe for most healthy adults: 3 to 5 g a day, at any time. You may weigh a little more: that's water, not fat. If you have kidney disease, take a daily medicine, or are pregnant or breastfeeding, ask a doctor first.":
    'الكرياتين يزيد القوة قليلًا مع التمرين، وهو آمن لمعظم البالغين الأصحاء: من ٣ إلى ٥ غرامات يوميًا في أي وقت. وقد يزيد وزنك قليلًا، وهذا ماء لا دهون. إن كان لديك مرض في الكلى أو تتناول دواءً يوميًا، فاسأل طبيبًا أولًا، وكذلك أثناء الحمل أو الرضاعة.',
  "A coffee an hour before training wakes most people up, so you don't need a pre-workout drink. Late in the day it can spoil your sleep. If it makes your heart race, or if you're pregnant or have high blood pressure or heart disease, ask your doctor how much is right for you.":
    'فنجان قهوة قبل التمرين بساعة ينشّط معظم الناس ويغني عن مشروبات ما قبل التمرين. تجنّبه آخر النهار حفاظًا على نومك. إذا تسارع نبضك بسببه، أو كان لديك ضغط دم مرتفع أو مرض في القلب، فاسأل طبيبك عن الكمية المناسبة، وكذلك أثناء الحمل.',
  "You don't need protein powder: ordinary food works just as well.":
    'لا تحتاج إلى مسحوق البروتين، فالطعام العادي يكفي.',
  'You get plenty of protein from {proteinFoods}.': 'تجد الكثير من البروتين في {proteinFoods}.',
  "Whey, isolate and casein hardly differ for your muscles. What counts is the whole day's protein, not how soon after training you have it. Usual amounts don't harm healthy kidneys; if you have kidney disease, ask your doctor how much is right.":
    'وأنواع المسحوق (الواي والأيزوليت والكازين) تفيد عضلاتك بالقدر نفسه تقريبًا. المهم مجموع البروتين في يومك، لا سرعة تناوله بعد التمرين. والكمية المعتادة لا تضر الكلى السليمة؛ وإن كان لديك مرض في الكلى، فطبيبك يحدد الكمية.',
  "You can train without food if it suits you, but you won't lose more fat that way. In Ramadan, an hour or two after iftar is best, or a light workout before it. If you feel faint, stop and eat. If you have diabetes or take medicine for it, ask your doctor first; if your blood sugar is under 70 mg/dL (3.9 mmol/L) or over 300 mg/dL (16.7 mmol/L), break the fast at once, don't train, and call your doctor.":
    'يمكنك التمرّن دون طعام إن كان ذلك يريحك، لكنك لا تخسر به دهونًا أكثر. في رمضان أفضل وقت بعد الإفطار بساعة أو ساعتين، أو قبله إن كان التمرين خفيفًا. إذا شعرت بدوار فتوقف وأفطر. وإن كنت مصابًا بالسكري أو تتناول دواءً له فاسأل طبيبك أولًا؛ وإن كان السكر تحت ٧٠ مجم/دل (٣٫٩ مليمول/لتر) أو فوق ٣٠٠ مجم/دل (١٦٫٧ مليمول/لتر) فأفطر فورًا ولا تتمرّن، واتصل بطبيبك.',
  'A brisk walk of half an hour on most days is great for your heart. Together with the right food, it also helps you manage your weight. If you count steps, 7,000 a day is good. Add strength training twice a week.':
    'المشي السريع نصف ساعة في معظم الأيام مفيد جدًا لقلبك، ويساعدك، مع الطعام المناسب، على ضبط وزنك. وإن كنت تعدّ خطواتك فسبعة آلاف يوميًا جيدة. أضف تمارين القوة مرتين في الأسبوع.',
  'If a joint or muscle hurts, walk more slowly, and not as far. If your chest hurts, stop and call an ambulance.':
    'وإن آلمك مفصل أو عضلة، فامشِ أبطأ ولمسافة أقصر. وإن آلمك صدرك، فتوقف واتصل بالإسعاف.',
  "That's fine. It's safe to lose up to 1% of your weight a week (600 g if you weigh 60 kg), and slower is fine too. Water and salt move the scale, so look at the whole month, not at one week.":
    'هذا جيد. الآمن ألا ينقص وزنك أكثر من ١٪ في الأسبوع، أي ٦٠٠ جم إن كان وزنك ٦٠ كجم، والأبطأ جيد أيضًا. الماء والملح يحركان الميزان، فاحكم بالشهر كله، لا بأسبوع.',
  "Was losing that much on purpose? If not, a doctor should find out why this week. If it was, that's enough now: eat a little more. To stay at this weight, tell me “keep my weight”.":
    'هل كان نزول هذا الوزن كله مقصودًا؟ إن لم يكن كذلك، فيجب أن يعرف طبيب السبب هذا الأسبوع. وإن كان مقصودًا، فهذا يكفي: زِد طعامك قليلًا. وإن أردت الثبات على وزنك، فقل لي «ثبّت وزني».',
  "Much of the weight you lose in the first week is water, so it drops faster. After that, losing up to 1% of your weight a week is safe (600 g if you weigh 60 kg). If you keep losing faster than that, eat a little more. If you're losing weight without trying, or while pregnant, see a doctor.":
    'معظم ما ينقص في الأسبوع الأول ماء، لذلك ينقص وزنك أسرع. بعد ذلك، الآمن ألا ينقص أكثر من ١٪ في الأسبوع، أي ٦٠٠ جم إن كان وزنك ٦٠ كجم. إن ظل ينقص أسرع من ذلك، فكُل أكثر قليلًا. وإن كان ينقص دون قصد منك، أو أثناء الحمل، فاسأل طبيبًا.',
  "It's safe to lose up to 1% of your weight a week (600 g if you weigh 60 kg), and slower is fine too. If you lose it faster, you lose muscle too, and the weight often comes back. Eat a little less, have protein in each meal, do your workouts and walk every day. If you're pregnant, breastfeeding or ill, ask a doctor first. Today's food is here:":
    'الآمن ألا ينقص وزنك أكثر من ١٪ في الأسبوع، أي ٦٠٠ جم إن كان وزنك ٦٠ كجم، والأبطأ جيد أيضًا. إن نقص أسرع من ذلك فستخسر عضلات أيضًا، وغالبًا يعود الوزن. كُل أقل قليلًا، وتناول البروتين في كل وجبة، وأدِّ تمارينك، وامشِ كل يوم. وفي الحمل أو الرضاعة أو المرض، اسأل طبيبًا أولًا. طعام اليوم هنا:',
  "Keep to your calorie target, have protein in each meal, do your workouts and walk every day. If you eat less than your target, you lose muscle too, and the weight often comes back. Today's food is here:":
    'التزم بسعرات يومك، وتناول البروتين في كل وجبة، وأدِّ تمارينك، وامشِ كل يوم. إن أكلت أقل من سعراتك فستخسر عضلات أيضًا، وغالبًا يعود الوزن. طعام اليوم هنا:',
  'how to lose weight fast': 'إنقاص الوزن بسرعة',
  "In the workout, tap the exercise's picture to see how it's done, step by step. Start with a light weight and move slowly. If the muscle gets tired and no joint hurts, you're most likely doing it right. I can also check a video of one of your sets here:":
    'أثناء التدريب اضغط على صورة التمرين لترى طريقته خطوة بخطوة. ابدأ بوزن خفيف وحركة هادئة. إن كانت العضلة هي التي تتعب ولا يؤلمك مفصل، فأداؤك سليم غالبًا. ويمكنني مراجعة فيديو لك هنا:',
  "whether you're doing an exercise right": 'أداء التمرين بطريقة صحيحة',
  'muscles that burn while you train': 'حرقة العضلة أثناء التمرين',
  "It's normal for a muscle to burn in the last reps, and the burn is gone after a minute of rest. You don't have to feel it for a workout to do you good. If the pain is sharp or in a joint, stop.":
    'حرقة العضلة في آخر التكرارات طبيعية، وتزول بعد دقيقة راحة. ولا يلزم أن تشعر بها ليفيدك التمرين. إن كان الألم حادًا أو في مفصل، فتوقف.',
  'If you have chest pain, stop and call an ambulance.': 'وإن آلمك صدرك، فتوقف واتصل بالإسعاف.',
  "That's fine. Log the reps you really did, and I'll calculate your next weight from them. If every set ends early, use a little less weight. You don't have to finish the whole workout each time.":
    'من الطبيعي تمامًا ألا تكمل كل التكرارات. سجّل التكرارات التي أديتها فعلًا، وسأحسب منها الوزن القادم. إن توقفت مبكرًا في كل مجموعة، فخفف الوزن قليلًا. ولا يلزمك أن تنهي التمرين كله كل مرة.',
  "when you can't finish the reps": 'عدم إكمال التكرارات',
  "No, you don't have to log every bite or weigh your food. Logging a few days a week gives you an idea, and measuring with your hand or a cup is enough. Here's how:":
    'لا، لا يلزمك تسجيل كل لقمة ولا وزن طعامك. بضعة أيام في الأسبوع تعطيك فكرة، ويكفي تقدير الكمية باليد أو بالكوب. والطريقة هنا:',
  'whether to log everything you eat': 'تسجيل كل ما تأكله',
  "A little hunger before a meal is normal, especially in the first two weeks. If you get hungry at night, eat something small with protein, within your day's target. Protein, vegetables and water with each meal fill you up more. If you're hungry all day, you're probably eating too little: tell me “I'm hungry all day” and I'll adjust your food.":
    'جوع خفيف قبل الوجبة طبيعي، خصوصًا في أول أسبوعين. إن جعت ليلًا فكُل شيئًا صغيرًا فيه بروتين، ضمن هدف يومك. البروتين والخضار والماء في كل وجبة تشبع أكثر. وإن جعت طوال اليوم فالأرجح أن طعامك لا يكفيك: قل لي «أنا جائع دائمًا» وسأضبطه.',
  'being hungry while you lose weight': 'الجوع أثناء إنقاص الوزن',
  "While you train, a faster heartbeat, sweat, a red face and shaking muscles are normal; it all calms down after a few minutes of rest. If your heartbeat doesn't settle or isn't regular, stop and see a doctor today. If your chest hurts, you can't get your breath or you faint, call an ambulance.":
    'أثناء التمرين من الطبيعي أن يسرع نبضك وتتعرق ويحمر وجهك وترتجف عضلاتك، ويهدأ كل ذلك بعد بضع دقائق من الراحة. إن لم يهدأ نبضك أو كان غير منتظم، فتوقف واذهب اليوم إلى طبيب. وإن آلمك صدرك أو ضاق نفَسك أو أُغمي عليك، فاتصل بالإسعاف.',
  'a fast heartbeat and sweating while you train': 'النبض السريع والعرق أثناء التمرين',
  "Half an hour to an hour is enough, warm-up and rests included. Less time today? Tell me “I have 20 minutes” and I'll shorten the workout.":
    'يكفيك من نصف ساعة إلى ساعة، بما في ذلك الإحماء والراحة. وقتك أقل اليوم؟ قل لي «لدي ٢٠ دقيقة» وسأختصر التمرين.',
  'how long a workout takes': 'الوقت الذي يستغرقه التمرين',
  'Training at home is enough: bodyweight exercises make you stronger and help you lose weight. A gym does more if you want big muscles, because you can keep lifting heavier. The best place is the one where you keep training.':
    'البيت يكفي: تمارين وزن الجسم تقوّيك وتساعدك على إنقاص وزنك. والنادي أفيد إن أردت عضلات كبيرة، لأنك تستطيع فيه رفع أوزان أثقل فأثقل. والأفضل هو المكان الذي ستلتزم بالتمرين فيه.',
  'home or the gym': 'البيت أم النادي',
  'Start from where you are, whatever your weight or fitness: an easy workout twice a week, and walks at a pace where you can still talk. Your plan begins easy and grows with you. If you have an illness, ask a doctor first.':
    'ابدأ من حيث أنت، مهما كان وزنك أو لياقتك: تمرين هادئ مرتين في الأسبوع، ومشي تستطيع الكلام أثناءه. خطتك تبدأ سهلة وتزداد صعوبتها مع تقدمك. إن كان لديك مرض، فاسأل طبيبًا أولًا.',
  "If your chest hurts during effort, don't train until a doctor has seen you.":
    'وإن كنت تشعر بألم في صدرك عند بذل الجهد، فلا تتمرن قبل أن يفحصك طبيب.',
  "where to start if you're new to training": 'البداية لمن لم يتمرن من قبل',
  "There's no subscription, and nothing to buy in Velmo.": 'لا اشتراك في فيلمو، ولا شيء يُباع داخله.',
  'what Velmo costs': 'سعر فيلمو',
  alcohol: 'الكحول',
  "You can eat late, and skip breakfast if you're not hungry: what counts for your weight is the whole day's food, not the hour or the number of meals. If you get hungry at night, {lightFoods} will fill you up for few calories. But a heavy meal right before bed may upset your stomach and your sleep. If you take medicine for diabetes, ask your doctor before you skip a meal.":
    'يمكنك الأكل ليلًا، وترك الفطور إن لم تكن جائعًا: لا الساعة ولا عدد الوجبات يزيد الوزن، فالعبرة بطعام اليوم كله. إن جعت ليلًا، فتشبعك بسعرات قليلة: {lightFoods}. لكن وجبة ثقيلة قبل النوم مباشرة قد تتعب معدتك وتقلق نومك. وإن كنت تتناول دواءً للسكري، فاسأل طبيبك قبل أن تفوّت وجبة.',
  'when to eat': 'مواعيد الأكل',
  'Yes, you can train alone or with somebody: choose a weight that you can handle, and stop 2 reps before your limit. If there are two of you, each uses their own weight. For bench presses and squats with a barbell, stay inside a rack with safety bars, or use dumbbells.':
    'نعم، يمكنك التمرن وحدك أو مع غيرك: اختر وزنًا تستطيع رفعه، وتوقف وأنت ما زلت قادرًا على تكرارين آخرين. وإن كنتما اثنين فليرفع كل منكما الوزن الذي يناسبه. في ضغط الصدر والسكوات بالبار، ابقَ داخل حامل الأثقال مع حواجز الأمان، أو استخدم الدمبل.',
  'training alone or with somebody': 'التمرن وحدك أو مع غيرك',
  "Yes, another sport on a rest day is fine if you feel up to it. If it leaves you tired, tell me before your next workout and I'll make it lighter. Keep one day a week for real rest.":
    'نعم، لا بأس برياضة أخرى في يوم الراحة إن سمحت طاقتك. وإن أتعبتك هذه الرياضة، فأخبرني قبل التمرين وسأخففه. واترك يومًا في الأسبوع للراحة الحقيقية.',
  'another sport on rest days': 'رياضة أخرى في يوم الراحة',
  "Rest between sets: about 2 minutes on big exercises, a minute and a half on small ones. The timer starts by itself after each set; take longer if you're still out of breath.":
    'استرح بين المجموعات: نحو دقيقتين في التمارين الكبيرة، ودقيقة ونصف في الصغيرة. يبدأ المؤقت من تلقاء نفسه بعد كل مجموعة، وخذ وقتًا أطول إن كنت ما زلت تلهث.',
  'rest between sets': 'الراحة بين المجموعات',
  "Mild discomfort up to 3 out of 10 is fine. Above that, make the movement smaller or lighter, and skip the exercise if it still hurts. With sharp pain or a swollen joint, stop and ask a doctor. If the pain comes back every time, tell me, and I'll leave out the movements that load that part.":
    'الألم الخفيف حتى ٣ من ١٠ مقبول. فإن زاد على ذلك، فصغّر الحركة أو خفّف الوزن، وإن استمر الألم فاترك التمرين. وإن كان الألم حادًا أو تورم المفصل، فتوقف واسأل طبيبًا. وإن عاد الألم في كل مرة فأخبرني، لأزيل من تمرينك الحركات التي تُجهد موضعه.',
  'Mild pain up to 3 out of 10 is fine, during a session and after it. Above that, make the movement smaller right away, or tap “It hurts, skip it”, and do less next time. With sharp pain or a swollen joint, stop and ask a doctor. Each session starts with a question about your pain and adjusts to it.':
    'الألم الخفيف حتى ٣ من ١٠ مقبول، أثناء الجلسة وبعدها. فإن زاد على ذلك، فصغّر الحركة فورًا، أو اضغط «يؤلمني، أريد تخطيه»، وخفف في المرة القادمة. وإن كان الألم حادًا أو تورم المفصل، فتوقف واسأل طبيبًا. تبدأ كل جلسة بسؤال عن ألمك وتُضبط بحسب إجابتك.',
  'what to do if something hurts while you train': 'ما تفعله إن آلمك شيء أثناء التمرين',
  'No food repairs a joint or brings cartilage back. What helps is a healthy weight, enough protein, and strong muscles around the joint. Gentle exercises for knees and back are here:':
    'لا طعام يصلح المفصل أو يعيد الغضروف. ما يفيد المفصل هو الوزن المناسب والبروتين الكافي والعضلات القوية حوله. تمارين هادئة للركبة والظهر هنا:',
  'food and joints': 'الطعام والمفاصل',
  'Nobody can tell you the exact day. In the first months your weights go up every week or two, later more slowly. Set the weight you want to lift as a goal, and follow it here:':
    'لا أحد يعرف بالضبط متى سترفع هذا الوزن. في الشهور الأولى يزيد ما ترفعه كل أسبوع أو أسبوعين، ثم ببطء أكبر. اجعل الوزن الذي تريد رفعه هدفًا وتابعه هنا:',
  "when you'll reach your lifting goal": 'موعد بلوغ الوزن الذي تريد رفعه',
  'Tap “Swap” on the exercise to get another one that trains the same muscle. Or do the next exercise first and come back to this one. If the whole gym is full, tell me “The gym is crowded”.':
    'اضغط «استبدل» لتجد تمرينًا آخر للعضلة نفسها. أو ابدأ بالتمرين التالي ثم ارجع إلى هذا التمرين. وإن كان النادي كله مزدحمًا، فقل لي «النادي مزدحم».',
  'when a machine is busy': 'حين يكون الجهاز مشغولًا',
  'I calculate your calories from your age, height, weight and how much you move. You get a little less if you want to lose weight, and never less than is safe.':
    'تُحسب سعراتك من عمرك وطولك ووزنك وحركتك، وتقل قليلًا إن أردت إنقاص وزنك، ولا تنزل أبدًا عن الحد الآمن.',
  'The numbers, and how to change them, are here:': 'الأرقام وطريقة تغييرها هنا:',
  'where your calorie target comes from': 'سبب هذه السعرات',
  "If you feel shaky, sweaty or dizzy, or your blood sugar is under 70 mg/dL (3.9 mmol/L), take juice or sugar first. Then eat a meal with carbs: insulin without food can make your sugar drop too low. If you can't swallow or feel about to faint, call an ambulance. Don't train before you've eaten.":
    'إن شعرت برعشة أو تعرّق أو دوار، أو كان السكر أقل من ٧٠ مجم/ديسيلتر (٣٫٩ مللي مول/لتر)، فتناول عصيرًا أو سكرًا أولًا. ثم تناول وجبة فيها نشويات: الأنسولين من دون طعام قد يخفض السكر كثيرًا. وإن لم تستطع البلع أو شعرت بأنك ستفقد الوعي، فاتصل بالإسعاف. ولا تتمرن قبل أن تأكل.',
  'With gout, leave out liver and other organ meat, and have less red meat, sardines and shellfish. For anything else, ask your doctor or a dietitian.':
    'مع النقرس اترك الكبد والأحشاء، وقلّل اللحم الأحمر والسردين والقشريات. وفي غير ذلك اسأل طبيبك أو اختصاصي تغذية.',
  'Raw fish, meat or egg': 'السمك أو اللحم أو البيض النيء',
  "Feeling a little dizzy or sick often comes from getting up fast, training very hard, or going without food or water. Sit, or lie down with your legs up (on your side if you're pregnant). Drink and eat something light (something sweet if you have diabetes), even if you're fasting, and stop for today. If it happens again, ask a doctor before your next workout. If you faint, your chest hurts or you can't get your breath, call an ambulance.":
    'الدوار أو الغثيان الخفيف كثيرًا ما يأتي من النهوض بسرعة، أو تمرين شديد، أو قلة الطعام والماء. اجلس، أو استلقِ وارفع ساقيك (وأثناء الحمل على جنبك). اشرب وتناول شيئًا خفيفًا، أو محلّى إن كنت مصابًا بالسكري، حتى لو كنت صائمًا، ولا تكمل التمرين اليوم. إن تكرر فاسأل طبيبًا قبل تمرينك القادم. وإن أُغمي عليك أو آلمك صدرك أو ضاق نفسك، فاتصل بالإسعاف.',
  'feeling a little dizzy after training': 'دوار خفيف بعد التمرين',
  "Your week's workouts and their days are here:": 'تمارين أسبوعك وأيامها هنا:',
  'your week of workouts': 'برنامج أسبوعك',
  'One or two eggs a day are fine for most people, yolk included; boiled is lighter than fried. If you have diabetes, high cholesterol or heart disease, ask your doctor how many are right for you.':
    'بيضة أو بيضتان يوميًا، مع الصفار، كمية مناسبة لمعظم الناس، والمسلوق أخف من المقلي. إن كان لديك سكري أو كوليسترول مرتفع أو مرض في القلب، فاسأل طبيبك كم بيضة تناسبك.',
  eggs: 'البيض',
  'You can build muscle without meat.': 'يمكنك بناء العضلات دون لحم.',
  'You get protein from {meatlessFoods}.': 'تجد البروتين في {meatlessFoods}.',
  'Eat different foods during the day. If you eat nothing from animals, you need a vitamin B12 supplement.':
    'نوّع طعامك خلال اليوم. وإن كنت لا تأكل أي منتج حيواني فأنت بحاجة إلى مكمل فيتامين B12.',
  'protein without meat': 'البروتين دون لحم',
  'Keto and intermittent fasting work only if they make you eat less, and then no better than other ways. You keep your muscle if you lift and get your protein. The best way to eat is the one you can keep to. If you have diabetes or kidney disease, take medicine, are pregnant or breastfeeding, or have ever had an eating disorder or struggled with eating, ask a doctor first.':
    'لا ينقص وزنك بالكيتو أو الصيام المتقطع إلا إن أكلت أقل، وليسا أفضل من غيرهما، ولا تفقد بهما عضلات إن رفعت الأوزان وتناولت بروتينك. والأفضل هو النظام الذي تستطيع الاستمرار عليه. إن كان لديك سكري أو مرض في الكلى، أو تتناول دواءً، أو تعاني اضطرابًا في الأكل أو عانيته من قبل، فاسأل طبيبًا أولًا، وكذلك أثناء الحمل والرضاعة.',
  'keto and intermittent fasting': 'الكيتو والصيام المتقطع',
  "Honey and brown sugar are sugar too, with nearly the same calories: the amount is what counts. Diet drinks have almost no calories and don't spoil a diet, but water is better.":
    'العسل والسكر البني سكر أيضًا، وسعراتهما قريبة من سعرات السكر الأبيض: المهم هو الكمية. ومشروبات الدايت شبه خالية من السعرات ولا تفسد نظامك الغذائي، لكن الماء أفضل.',
  'sugar, honey and diet drinks': 'السكر والعسل ومشروبات الدايت',
  'You can train any muscles on the same day, and legs matter as much as the others. What counts is that every muscle then gets at least a day of rest. Your plan splits them that way; tell me if you want another split.':
    'يمكن جمع أي عضلات في يوم واحد، والساقان مهمتان كباقي جسمك. المهم أن ترتاح كل عضلة يومًا على الأقل بعد تمرينها. وهكذا قُسمت خطتك، وإن أردت تقسيمًا آخر فأخبرني.',
  'which muscles to train together': 'العضلات التي تمرّنها معًا',
  "Alcohol has a lot of calories and spoils your sleep, smoking leaves you short of breath, and both slow your recovery. The less of either, the better, and training does you good anyway. No alcohol before training or with medicine, and no alcohol or smoking in pregnancy. If you want to quit, a doctor can make it easier. If you drink alcohol every day, don't stop all at once without a doctor's help.":
    'الكحول كثير السعرات ويفسد النوم، والتدخين يسبب ضيق التنفس، وكلاهما يبطئ الاستشفاء. كلما قللت منهما كان أفضل، والتمرين يفيدك في كل الأحوال. لا تشرب الكحول قبل التمرين أو مع دواء، وفي أثناء الحمل لا كحول ولا تدخين. وإن أردت الإقلاع فقد يسهّله عليك طبيب. وإن كنت تشرب الكحول كل يوم، فلا تقطعه فجأة دون إشراف طبيب.',
  'alcohol and smoking': 'الكحول والتدخين',
  "Ask your heart doctor first how hard you can train, and don't train until you have an answer. If your chest hurts or you can't get your breath, call an ambulance.":
    'اسأل طبيب القلب أولًا عن الجهد المناسب لك، ولا تتمرن حتى يجيبك. إن آلمك صدرك أو ضاق نفسك فاتصل بالإسعاف.',
  "A pressure sore needs a doctor or nurse, and nothing may press on it until it has healed: don't train sitting or lying on it. If you have a fever, or the sore smells, oozes or grows, see a doctor today.":
    'تحتاج قرحة الضغط إلى طبيب أو ممرض، ويجب ألا يضغط عليها شيء حتى تلتئم: لا تتمرن جالسًا أو مستلقيًا عليها. إن ارتفعت حرارتك، أو ظهر في القرحة صديد أو رائحة، أو كبرت، فراجع طبيبًا اليوم.',
  'Once your blood pressure is under control and your doctor agrees, walking and light weights are good for it: weights you can lift 10 to 15 times, and no set to your limit. For a plan like that, write “lighter weights”. Breathe out as you lift and never hold your breath; stop if you feel dizzy or your chest hurts.':
    'إن كان ضغطك مضبوطًا ووافق طبيبك، فالمشي والأوزان الخفيفة يساعدان على ضبطه: وزن ترفعه من ١٠ إلى ١٥ مرة، دون أن تبلغ أقصى جهدك. لتصبح خطتك كذلك، اكتب «أوزان أخف».',
  'Measured a top number of 180 or more, or a bottom one of 110 or more? No training, and call your doctor today.':
    'ازفر وأنت ترفع ولا تحبس أنفاسك، وتوقف إن شعرت بدوار أو آلمك صدرك. وإن قست ضغطك فكان الرقم الأكبر ١٨٠ أو أكثر، أو الأصغر ١١٠ أو أكثر، فلا تتمرن واتصل بطبيبك اليوم.',
  'Walking and weights help control your blood sugar, so start once your doctor agrees. Measure your blood sugar before you train: under 90 mg/dL (5 mmol/L), eat something first; over 250 mg/dL (14 mmol/L), train another time. Keep some juice with you.':
    'المشي ورفع الأثقال يساعدان على ضبط السكر، فابدأ بهما بعد موافقة طبيبك. قِس السكر قبل التمرين: إن كان تحت ٩٠ مجم/ديسيلتر (٥ مليمول/لتر) فتناول طعامًا أولًا، وإن كان فوق ٢٥٠ مجم/ديسيلتر (١٤ مليمول/لتر) فلا تتمرن الآن. واحمل معك عصيرًا.',
  'Walking and gentle movement help more than lying in bed. Lift nothing heavy from the floor. Care mode has gentle exercises for your back. Go to an emergency department now if a leg gets weak, you go numb between the legs, or you have trouble passing or holding urine.':
    'الحركة الهادئة والمشي أفضل من ملازمة السرير. ولا ترفع شيئًا ثقيلًا من الأرض. في وضع العناية تمارين هادئة للظهر. إن ضعفت ساقك، أو شعرت بخدر بين ساقيك، أو صعب عليك التبول أو التحكم في البول، فتوجه إلى الطوارئ حالًا.',
  "Gentle strength training is good for a new joint. Don't jump, and leave out what your surgeon told you not to do. Care mode has exercises that suit you.":
    'تمارين القوة الخفيفة مفيدة للمفصل الجديد. تجنب القفز، وكل حركة منعك منها الجرّاح. في وضع العناية تمارين تناسبك.',
  "Gentle strength and balance exercises are good for bones. Don't jump, and don't bend your back while you hold a weight. Care mode has exercises that suit you.":
    'تمارين القوة الخفيفة وتمارين التوازن مفيدة للعظام. لا تقفز، ولا تحنِ ظهرك وأنت تحمل وزنًا. في وضع العناية تمارين تناسبك.',
  'Strong muscles around a joint help it more than rest does: move gently, only as far as you can without pain. Care mode has exercises for it that get harder step by step.':
    'تقوية العضلات حول المفصل بحركة هادئة في مدى لا يؤلم تفيده أكثر من الراحة. وفي وضع العناية تمارين للمفصل تزداد صعوبتها خطوة بخطوة.',
  'Until a doctor has seen the hernia, lift nothing heavy, and never hold your breath when you lift, push or pull. Care mode has gentle exercises. If the hernia turns hard or hurts badly, or you vomit, go to an emergency department now.':
    'إلى أن يفحص الطبيب الفتق، لا ترفع شيئًا ثقيلًا ولا تحبس أنفاسك. وستجد تمارين هادئة في وضع العناية. إن تصلّب الفتق أو اشتد ألمه أو تقيأت، فاذهب إلى الطوارئ حالًا.',
  'With asthma under control, most people train as usual: warm up slowly, keep your reliever inhaler with you, and stop if you wheeze.':
    'يتمرن معظم المصابين بالربو كالمعتاد ما دام الربو تحت السيطرة: ابدأ بإحماء هادئ، واحتفظ بالبخاخة معك، وتوقف إن سمعت صفيرًا في صدرك.',
  'Training and balanced food are some of the best things for this condition, so go on at your own pace. For medicine and tests, ask your doctor.':
    'التمرين والطعام المتوازن من أكثر ما يساعد في هذه الحالة، فاستمر بقدر طاقتك. أما الدواء والتحاليل فيحددهما طبيبك.',
  'What suits most people: {everydayFoods}.': 'طعام يناسب معظم الناس: {everydayFoods}.',
  'With high blood pressure: less salt, pickles and ready meals. With diabetes: less bread and rice, no juice or sweets unless your blood sugar is low. With high cholesterol: less fried food, butter and ghee. For amounts, ask a doctor or dietitian, especially if you take medicine.':
    'مع الضغط المرتفع: قلّل الملح والمخللات والطعام الجاهز. مع السكري: قلّل الخبز والأرز، واترك العصير والحلوى إلا عند هبوط السكر. ومع الكوليسترول المرتفع: قلّل المقليات والسمن. والكميات يحددها طبيب أو اختصاصي تغذية، خصوصًا مع الدواء.',
  'food for high blood pressure or diabetes': 'الطعام المناسب لارتفاع الضغط أو السكري',
  "If somebody has hurt you, go where they can't reach you, and have someone you trust with you. If you can't move an arm or a leg, leave it as it is until a doctor has seen it.":
    'إن آذاك أحد، فاذهب إلى مكان لا يصل إليك فيه، وليكن معك شخص تثق به. وإن لم تستطع تحريك ذراعك أو ساقك، فاتركها كما هي حتى يراها طبيب.',
  "The order is up to you: in the workout, tap the three dots beside an exercise, then “Move up” or “Move down”. Do big exercises first, while you're fresh, and leave small ones and abs for the end.":
    'رتّب الحركات كما تشاء: اضغط النقاط الثلاث بجانب أي حركة في التمرين، ثم «انقله إلى أعلى» أو «انقله إلى أسفل». الأفضل أن تبدأ بالتمارين الكبيرة وأنت نشيط، وتترك تمارين البطن والعضلات الصغيرة إلى النهاية.',
  'comparing two exercises': 'مقارنة بين تمرينين',
  'Both build the same muscle: choose the one that feels right and that you can keep adding weight or reps to. To get either of them more often, tell me “I like” and its name.':
    'كلاهما يقوّي العضلة نفسها: اختر ما ترتاح إليه ويمكنك أن تزيد وزنه أو تكراراته. وإن أردت أحدهما أكثر في خطتك، فقل لي «أحب» ثم اسم التمرين.',
  'Neither is better: each trains a different muscle, and they go well together. To see one of them more often, tell me “I like” and its name.':
    'ليس أحدهما أفضل من الآخر: لكل تمرين عضلته، وكل منهما يكمّل الآخر. وإن أردت أحدهما أكثر في خطتك، فقل لي «أحب» ثم اسمه.',
  'whether an exercise is right for you': 'ملاءمة التمرين لك',
  'From what I know about you, {value1} is fine. Start gently, and add a little once it feels easy. If anything hurts, stop and tell me.':
    'بحسب ما أعرفه عنك، يمكنك أداء {value1}. ابدأ بجهد خفيف، وزده حين يصبح التمرين سهلًا. وإن آلمك شيء، فتوقف وأخبرني.',
  "You could fall doing {value1}, and from age 60 a fall does more harm. If you aren't used to this exercise, choose one that keeps your feet on the ground.":
    'قد تسقط في أثناء {value1}، والسقوط بعد الستين أشد ضررًا. إن لم تكن معتادًا على هذا التمرين، فاختر تمرينًا تبقى فيه قدماك على الأرض.',
  "It's too early for {value1}: it takes strength and skill that come with time. Start with easier exercises for the same muscles.":
    'ما زال الوقت مبكرًا على {value1}: فهو يحتاج إلى قوة ومهارة تأتيان مع الوقت. ابدأ بتمارين أسهل للعضلات نفسها.',
  "Because of what you've told me about your body, ask your doctor or physiotherapist first whether {value1} is right for you.":
    'بناءً على ما قلته عن جسمك، اسأل أولًا طبيبك أو اختصاصي العلاج الطبيعي هل يناسبك {value1}.',
  'Your plan leaves out {value1} for now, because of something you told me about your body or what you dislike.':
    '{value1} مستبعد من خطتك الآن بسبب شيء ذكرته عن جسمك أو عما لا تحبه.',
  'the order of the exercises': 'ترتيب التمارين',
  'In the workout each set has a row: type the weight and the reps, then tap ✓. The rest timer starts, and the next set is ready. At the end tap “Finish”. Each set is saved, even if you close the app. Start here:':
    'لكل مجموعة في التمرين صف: اكتب الوزن والتكرارات، ثم اضغط ✓. يبدأ مؤقت الراحة، وتكون المجموعة التالية جاهزة. وفي النهاية اضغط «إنهاء». كل مجموعة محفوظة حتى إن أغلقت التطبيق. ابدأ من هنا:',
  'how to log a set': 'تسجيل مجموعة',
  "Start small: put on your training clothes, do just ten minutes, then decide. Tell me “I have 10 minutes” and I'll shorten the workout. A fixed time in your week helps more than motivation.":
    'ابدأ بالقليل: ارتدِ ملابس التمرين وتمرن عشر دقائق فقط، ثم قرر. قل لي «لدي ١٠ دقائق» وسأختصر التمرين. وموعد ثابت في أسبوعك يفيد أكثر من الحماس.',
  "when you don't feel like training": 'فقدان الرغبة في التمرين',
  'I use your age to set how much and how hard you train, and your bodyweight to set the weights you start with. Your other details are only for your calories and for comparing strength. This page shows who sees what:':
    'أضبط حجم التمرين والجهد بحسب عمرك، وأوزان البداية بحسب وزنك. وبقية بياناتك لحساب سعراتك ومقارنة قوتك فقط. وهنا تعرف من يمكنه رؤية بياناتك:',
  'why we ask your age and weight': 'سبب سؤالنا عن عمرك ووزنك',
  'A working set is one you do with the weight you usually lift, after the light warm-up sets.':
    'المجموعة الأساسية هي التي تؤديها بالوزن الذي ترفعه عادةً، بعد مجموعات الإحماء الخفيفة.',
  'A warm-up set is the same exercise with a light weight, to get ready for your working sets.':
    'مجموعة الإحماء هي التمرين نفسه بوزن خفيف، ليستعد جسمك للمجموعات الأساسية.',
  'Tempo is how fast you move: how many seconds you take to go down, hold and come up.':
    'الإيقاع هو سرعة الحركة: عدد ثواني النزول والثبات والصعود.',
  "“To failure” means until you can't do one more good rep. You don't need it in every set.":
    '«حتى الفشل» تعني أن تستمر حتى تعجز عن تكرار آخر سليم. لا تحتاج إليه في كل مجموعة.',
  'HIIT means short, hard efforts with easy ones in between.':
    'الـHIIT فترات قصيرة من الجهد القوي تتخللها فترات هادئة.',
  'A circuit is several exercises in a row, then a rest, and then all of them again.':
    'الدائرة عدة تمارين متتالية تليها راحة، ثم تُعاد من البداية.',
  'Your core is the muscles of your belly and back that keep your middle steady.':
    'عضلات الجذع هي عضلات البطن والظهر التي تثبّت وسط جسمك.',
  'Mobility means that you can move a joint through its whole range with ease.':
    'المرونة الحركية هي القدرة على تحريك المفصل في كامل مداه بسهولة.',
  "Yes, exercise calms you: even a ten-minute walk helps, and it doesn't have to be a hard workout. If stress or a low mood goes on for two weeks, talk to a doctor, and to someone you trust. If you're thinking of hurting yourself, don't stay alone: go to an emergency department now.":
    'نعم، الحركة تهدئك: حتى المشي عشر دقائق يُحدث فرقًا، ولا يلزم تمرين قوي. إن استمر التوتر أو الحزن أسبوعين، فتحدث إلى طبيب وإلى شخص تثق به. وإن فكرت في إيذاء نفسك، فلا تبقَ وحدك: اذهب إلى الطوارئ فورًا.',
  'training and your mood': 'التمرين والحالة النفسية',
  "In an hour, lifting burns about 150 to 250 kcal, brisk walking 300, and running 600 or more, depending on your weight. Watches often show too much. Your target already counts how much you move, so you don't need to eat more after a workout.":
    'ساعة من رفع الأثقال تحرق نحو ١٥٠ إلى ٢٥٠ سعرة، وساعة من المشي السريع ٣٠٠، وساعة من الجري ٦٠٠ أو أكثر، بحسب وزنك. وكثيرًا ما تبالغ الساعات الذكية في تقدير السعرات. حركتك محسوبة في هدفك، فلا يلزمك أن تأكل أكثر لأجلها.',
  'how many calories you burn': 'السعرات التي تحرقها',
  'Around menopause you gain weight more easily, and your bones need exercise: lifting twice a week, enough protein and walking help with both. If hot flushes bother you or you sleep badly, a doctor can help. If you bleed after a year without periods, see a doctor this week.':
    'مع انقطاع الطمث يزيد الوزن بسهولة أكبر وتحتاج العظام إلى تمرين. ويفيد في الأمرين رفع الأثقال مرتين في الأسبوع، مع المشي وبروتين كافٍ. إن أتعبتك الهبّات الساخنة أو قلة النوم، فقد تساعدك طبيبة. وإن نزل دم بعد سنة دون دورة، فراجعي طبيبة هذا الأسبوع.',
  'training during menopause': 'التمرين في سن انقطاع الطمث',
  'Your plan is made for you: from your goal, days, equipment and what you log. It has no end, and grows with you. Main exercises stay for weeks so that you get better at them; the others change. Adjust your plan here:':
    'خطتك مصممة لك وفق هدفك وأيامك وأجهزتك وما تسجله. ليس لها موعد انتهاء، وتتطور معك. التمارين الأساسية تبقى أسابيع لتتحسن فيها، والباقي يتغير. عدّل خطتك من هنا:',
  'your plan and how long it lasts': 'خطتك ومدتها',
  "No, don't go under your target: you'd lose muscle and feel worn out, and the weight you lose that way often comes back. If you want to lose weight, your target is already less than you burn, and never less than is safe. Eat less than that only with a doctor's help. If food has become a worry, talk to a doctor, and to someone you trust.":
    'لا، لا تأكل أقل من هدفك: ستخسر عضلات وتتعب، وغالبًا يعود الوزن. إن كنت تريد إنقاص وزنك، فهدفك أقل أصلًا مما تحرقه، ولا ينزل تحت الحد الآمن. ولا تأكل أقل من ذلك إلا بإشراف طبيب. إن صار الأكل يقلقك فتحدث إلى طبيب وإلى شخص تثق به.',
  'eating less than your target': 'الأكل أقل من هدفك',
  "No, the meal plan is a suggestion. Eat what your family eats: have some protein with it, and a portion that fits your target. Don't like a meal, or don't have everything for it? Swap it here:":
    'لا، خطة الطعام اقتراح. تناول طعام أسرتك كالمعتاد: احرص على أن يكون فيه بروتين، وأن تناسب الكمية هدفك. وأي وجبة لا تعجبك أو ينقصك أحد مكوناتها، فاستبدلها من هنا:',
  'whether to keep to the meal plan': 'الالتزام بخطة الطعام',
  "With dumbbells the weight is per dumbbell: “10 kg” means 10 in each hand. With a barbell it's the total, bar and plates; a long bar usually weighs 20 kg (45 lb). On a machine, enter the number it shows.":
    'مع الدمبل اكتب وزن دمبل واحد: «١٠ كجم» تعني ١٠ في كل يد. ومع البار اكتب الوزن كله، أي البار والأقراص؛ والبار الكبير غالبًا ٢٠ كجم. وفي الجهاز اكتب الرقم المكتوب عليه.',
  'what weight to log for dumbbells and barbells': 'الوزن لكل يد ووزن البار',
  "Walking and calf raises are good for varicose veins; standing for a long time isn't. Ask your doctor about compression socks. If one leg suddenly swells, feels warm and hurts, go to an emergency department today.":
    'المشي ورفع السمانة مفيدان للدوالي، والوقوف الطويل يزيدها سوءًا. اسأل طبيبك عن الجوارب الضاغطة. إن تورمت إحدى ساقيك فجأة وصارت دافئة ومؤلمة، فاذهب إلى الطوارئ اليوم.',
  'Your surgeon decides when you can train again: usually walking early on, lifting after 6 weeks or more. Then start with half your usual weights, and stop if it hurts where you had the operation.':
    'الجرّاح هو من يحدد موعد عودتك. غالبًا يبدأ المشي من الأيام الأولى، والأوزان بعد ٦ أسابيع أو أكثر. عندها ابدأ بنصف أوزانك، وتوقف إن آلمك موضع العملية.',
  "Have protein with each meal, and you'll get close to your target. Look up the protein in any food here:":
    'تناول البروتين في كل وجبة، وستقترب من هدفك. وتجد كمية البروتين في أي طعام هنا:',
  'foods with protein': 'الأطعمة الغنية بالبروتين',
  "There's no single ideal weight. For an adult, 50 to 68 kg (110 to 150 lb) is usual at a height of 165 cm (5′5″), and 57 to 76 kg (125 to 168 lb) at 175 cm (5′9″). With a lot of muscle, it's more. Your waist and your energy say more than the scale. Set your goal here:":
    'لا يوجد وزن واحد مثالي. المعتاد للبالغين من ٥٠ إلى ٦٨ كجم لطول ١٦٥ سم، ومن ٥٧ إلى ٧٦ لطول ١٧٥، وأكثر من ذلك لأصحاب العضلات الكبيرة. مقاس خصرك وطاقتك أصدق من الميزان. حدّد هدفك هنا:',
  'a healthy weight for you': 'الوزن المناسب لك',
  "Get up for two minutes every hour: walk, or do a few squats. Take the stairs, and walk while you're on the phone: it all adds up. Your workouts and half an hour of walking on most days make up for much of the sitting.":
    'انهض دقيقتين كل ساعة: امشِ، أو أدِّ بضعة تكرارات من السكوات. صعود الدرج بدل المصعد والمشي أثناء المكالمات يُحدثان فرقًا. وتمارينك مع نصف ساعة مشي في معظم الأيام تخفف كثيرًا من ضرر الجلوس الطويل.',
  'sitting all day': 'الجلوس طوال اليوم',
  "In the heat, train early or after sunset, go a little easier, and drink before and during the workout. Above 35 °C (95 °F), it's better to train somewhere with air conditioning. In the cold, wear layers and warm up longer.":
    'في الحر تمرّن باكرًا أو بعد الغروب، بجهد أقل قليلًا، واشرب قبل التمرين وأثناءه. وفوق ٣٥ درجة الأفضل أن تتمرن في مكان مكيّف. وفي البرد ارتدِ عدة طبقات واجعل الإحماء أطول.',
  "If the heat makes you dizzy or sick, stop, sit in the shade, drink water and rest. If that doesn't help within half an hour, or somebody is confused or faints, call an ambulance and cool the body with water.":
    'إن شعرت بدوار أو غثيان من الحر، فتوقف واجلس في الظل واشرب ماءً واسترح. وإن لم تتحسن خلال نصف ساعة، أو تشوّش وعي أحد أو أُغمي عليه، فاتصل بالإسعاف وبرّد الجسم بالماء.',
  'training in heat and cold': 'التمرين في الحر والبرد',
  "Cellulite and stretch marks are very common, and they're normal. Cellulite may show less when you lose weight slowly and build muscle, and stretch marks fade with time. Skin takes months to tighten, and creams do little. If a lot of loose skin is left after you lose weight, a skin doctor can advise you.":
    'السيلوليت وعلامات التمدد أمر شائع وطبيعي. قد يقل ظهور السيلوليت حين تنقص وزنك تدريجيًا وتبني عضلات، وتبهت علامات التمدد مع الوقت. ويحتاج الجلد إلى أشهر ليعود مشدودًا، والكريمات أثرها قليل. وإن بقي جلد زائد كثير بعد نقص الوزن، فقد يفيدك طبيب جلدية.',
  'loose skin and cellulite': 'الترهل والسيلوليت',
  "Shower after training as you like, cold or warm: just wait a few minutes until your breathing is calm. Saunas, ice and massages feel good but don't build muscle; sleep and food matter more. If you're pregnant or have heart disease or high blood pressure, ask your doctor about saunas and ice baths.":
    'استحم بعد التمرين كما تحب، بماء بارد أو ساخن، لكن انتظر بضع دقائق حتى يهدأ تنفسك. الساونا والثلج والتدليك مريحة لكنها لا تبني العضلات؛ النوم والطعام أهم. إن كان لديك مرض في القلب أو ضغط مرتفع، فاسأل طبيبك عن الساونا والثلج، وكذلك أثناء الحمل.',
  'showers, saunas and massages': 'الاستحمام والساونا والتدليك',
  "You can't lose fat in one place only, whether it's your belly, legs or face: it goes as you slowly lose weight overall. So if you have weight to lose, eat a little less, do strength training and walk. Ab exercises make your belly stronger, not smaller; 2 or 3 times a week is enough.":
    'لا أحد يفقد الدهون من موضع واحد، لا من البطن ولا من الساقين ولا من الوجه: تقل الدهون في الجسم كله حين ينقص وزنك تدريجيًا. فإن كان وزنك زائدًا، فقلّل طعامك قليلًا، ومارس تمارين القوة، وامشِ. تمارين البطن تقويه ولا تصغّره، ومرتان أو ثلاث في الأسبوع تكفي.',
  "Sleep 7 to 9 hours a night (8 to 10 if you're under 18): sleep helps your muscles recover and grow. It helps to have a fixed bedtime, no coffee in the afternoon and no phone in bed. One bad night does no harm; tell me, and I'll make the workout lighter.":
    'نم من ٧ إلى ٩ ساعات كل ليلة (دون سن ١٨: من ٨ إلى ١٠): النوم يساعد عضلاتك على الاستشفاء والنمو. ويفيدك أن تنام في موعد ثابت، دون قهوة بعد الظهر ودون هاتف في السرير. ليلة سيئة واحدة لا تضر؛ أخبرني بها وسأخفف تمرينك.',
  "Sore muscles for 2 or 3 days after a workout are normal, and muscles grow without soreness too. Until the soreness passes, walk, sleep well and train other muscles; if your whole body aches, rest today. But if a muscle is badly swollen and you can't straighten that arm or leg, or your urine turns dark like tea, go to an emergency department now.":
    'ألم العضلات يومين أو ثلاثة بعد التمرين طبيعي، وليس شرطًا لنموها. وإلى أن يزول، امشِ ونم جيدًا وركّز على عضلات أخرى، وإن كان جسمك كله يؤلمك فاسترح اليوم. لكن إذا تورمت العضلة كثيرًا ولم تستطع مدّها، أو صار البول داكنًا كالشاي، فاذهب إلى الطوارئ حالًا.',
  'Both together work best: lifting keeps your muscles, and cardio is for your heart. Cardio two or three times a week costs no muscle if you eat enough protein. If you do both on one day, lift first, and keep long runs away from leg day. Your weight depends on food more than on either.':
    'الجمع بينهما أفضل: تمارين القوة تحافظ على عضلاتك، والكارديو لقلبك. والكارديو مرتين أو ثلاثًا في الأسبوع لا يُفقدك عضلات إن كان بروتينك كافيًا. إن كانا في يوم واحد فابدأ بتمارين القوة، وأبعد الجري الطويل عن يوم الساقين. أما وزنك فيتأثر بالطعام أكثر مما يتأثر بهما.',
  "It's never too late: muscles get stronger at any age, and lifting helps to keep your bones strong. Start light, twice a week, and add weight slowly. If you have an illness, or haven't exercised for years, ask your doctor first.":
    'لا يفوت الأوان أبدًا: العضلات تقوى في أي سن، وتمارين الأوزان تساعدك على الحفاظ على قوة عظامك. ابدأ خفيفًا مرتين في الأسبوع وزد الوزن بالتدريج. إن كان لديك مرض، أو لم تتمرّن منذ سنوات، فاسأل طبيبك أولًا.',
  "If your chest hurts or you get very short of breath when you're active, stop, and don't train again until a doctor has seen you; if the pain or breathlessness doesn't pass after a few minutes of rest, call an ambulance.":
    'وإذا آلمك صدرك أو ضاق نفَسك بشدة عند الجهد فتوقف، ولا تتمرن مجددًا قبل أن يراك طبيب؛ وإن لم يختفِ الألم أو ضيق النفَس بعد بضع دقائق من الراحة فاتصل بالإسعاف.',
  'Strength training firms your body and strengthens your bones. Big muscles take years of hard training and a lot of food; nobody gets them by accident.':
    'تمارين القوة تشد الجسم وتقوي العظام. أما العضلات الكبيرة فتحتاج إلى سنوات من التمرين وطعام كثير، ولا تأتي صدفة.',
  "Lifting and running don't wear out healthy knees or backs, and lifting doesn't stop anyone growing. What does harm is adding weight too fast or moving badly. So start light, learn the movement, and add weight slowly. A joint that keeps hurting needs a doctor.":
    'تمارين الأوزان والجري لا تتلف الركبة السليمة ولا الظهر السليم، والأوزان لا توقف النمو. إنما تضر الزيادة السريعة أو الأداء الخاطئ: ابدأ خفيفًا، وتعلّم الحركة، وزد الوزن بالتدريج. أما المفصل الذي يستمر ألمه فيحتاج إلى طبيب.',
  "You can walk early on, and train once your doctor has seen you: usually after 6 weeks, or longer after a C-section. Breastfeeding is no reason not to train: eat and drink well, and don't diet hard. If bleeding gets heavier or comes back, stop training and call your doctor.":
    'المشي ممكن منذ الأيام الأولى، والتمرين بعد فحص الطبيبة: غالبًا بعد ٦ أسابيع، وبعد مدة أطول إن كانت الولادة قيصرية. والرضاعة ليست مانعًا: تناولي ما يكفيك واشربي كثيرًا، دون حمية قاسية. إذا زاد النزيف أو عاد فتوقفي عن التمرين واتصلي بالطبيبة.',
  'Start once your doctor has seen you, with ten minutes a day: deep breaths into your belly, pelvic floor squeezes, bridges, and sliding out one leg at a time while you lie on your back. If the middle of your belly bulges when you sit up, skip hard ab exercises and see a physiotherapist.':
    'بعد فحص الطبيبة ابدئي بعشر دقائق في اليوم: تنفّس عميق من البطن، وشدّ قاع الحوض، ورفع الحوض وأنت مستلقية على ظهرك، ومدّ ساق بعد الأخرى. وإن برز وسط بطنك حين تنهضين، فاتركي تمارين البطن القوية واستشيري اختصاصية علاج طبيعي.',
  "No, moderate exercise doesn't reduce your milk or harm your baby. Feed before you train, so that you're comfortable. Drink well, and don't eat less.":
    'لا، التمرين المعتدل لا يقلل حليبك ولا يضر طفلك. أرضعيه قبل التمرين ليكون أريح لك، واشربي جيدًا، ولا تقللي طعامك.',
  "Feed first, then train: it's more comfortable for your breasts, and your baby is full.":
    'أرضعي أولًا ثم تمرّني: هكذا تكون الحركة أريح لصدرك، ويكون طفلك قد شبع.',
  'About 1.3 g a day for each kg of your weight, so have some protein with every meal. If your doctor or dietitian told you another amount, go by that.':
    'نحو ١٫٣ جم في اليوم لكل كيلو من وزنك، أي طعام فيه بروتين في كل وجبة. وإن حدد لك من يتابعك كمية أخرى فالتزمي بها.',
  "Eat until you're full: protein, vegetables, fruit, beans and whole grains, and something with calcium every day. No shark or swordfish, and 2 coffees a day at most. Log your food here to see its vitamins:":
    'كلي حتى تشبعي: بروتين وخضار وفاكهة وبقول وحبوب كاملة، وطعام فيه كالسيوم كل يوم. ودون سمك القرش وأبي سيف، وفنجانا قهوة في اليوم على الأكثر. سجّلي طعامك هنا لمعرفة فيتاميناته:',
  "If you soak a pad within an hour or feel faint, if your chest hurts, or if you can't get your breath, go to an emergency department now.":
    'وإذا امتلأت الفوطة الصحية خلال ساعة، أو شعرت بدوار أو بضيق نفس أو بألم في الصدر غير ألم الرضاعة، فإلى الطوارئ حالًا.',
  'Eat a normal meal 2 to 3 hours before training, or something light such as a banana an hour before. Afterwards, have your next meal, protein with some carbs, within two hours or so. If you train on an empty stomach, keep it light, and if you get dizzy, stop and eat. The meal plan is here:':
    'تناول وجبة عادية قبل التمرين بساعتين أو ثلاث، أو شيئًا خفيفًا كالموز قبله بساعة. وبعده تناول خلال ساعتين وجبتك التالية، وفيها بروتين وكربوهيدرات. وإن كانت معدتك فارغة فليكن تمرينك خفيفًا، وإن شعرت بدوار فتوقف وكُل. خطة الطعام هنا:',
  "No single food adds weight by itself: bread, rice and sweets won't make you gain, as long as they fit your calories. You gain weight when you eat more than your body uses, day after day.":
    'لا يوجد طعام يزيد الوزن بحد ذاته: الخبز والأرز والحلوى لن تزيد وزنك ما دامت ضمن سعراتك. يزيد الوزن حين يكون كل ما تأكله، يومًا بعد يوم، أكثر مما يحرقه جسمك.',
  'Morning and evening are both fine: the best time is the one you can keep to. In the evening, finish an hour or two before bed.':
    'الصباح جيد والمساء جيد: أفضل وقت هو الذي تستطيع الالتزام به. وإن تمرّنت مساءً فانتهِ قبل النوم بساعة أو ساعتين.',
  'Try a fixed bedtime, no coffee in the afternoon and no phone in bed. If it has been like this for weeks, ask a doctor.':
    'جرّب موعد نوم ثابتًا، دون قهوة بعد الظهر ودون هاتف في السرير. وإن استمرت مشكلة النوم أسابيع فاسأل طبيبًا.',
  "an exercise that doesn't suit you": 'تمرين لا يناسبك',
  'You do your {value1} workout only {value2}% of the time. Move it to {value3}?':
    'لا تؤدي تمرين يوم {value1} إلا في {value2}٪ من المرات. هل ننقله إلى يوم {value3}؟',
  "I'll make you a workout for this place: “{value1}”. Your plan stays the same. If you'll train there often, add the place with its equipment in “Places & equipment”.":
    'سأجهّز لك تمرينًا لهذا المكان: «{value1}». خطتك كما هي. وإن كنت ستتمرن فيه كثيرًا، فأضفه بأجهزته من «الأماكن والأجهزة».',
  'Workouts get longer: {value1} min instead of {value2}. More sets and exercises fit in, as many as you can recover from.':
    'سيصبح التمرين أطول: {value1} د بدلًا من {value2}. يضيف البرنامج مجموعات وتمارين بقدر ما يتحمّل جسمك.',
  'Workouts get shorter: {value1} min instead of {value2}. The main lifts stay; the smaller exercises get fewer sets or are done in pairs.':
    'سيصبح التمرين أقصر: {value1} د بدلًا من {value2}. تبقى التمارين الأساسية كما هي، وتقل مجموعات التمارين المساعدة، أو تؤدي كل تمرينين منها متتاليين ثم تستريح.',
  'No running in WODs: you row or cycle instead.': 'لا جري في تمارين الـWOD؛ يحل محله التجديف أو الدراجة.',
  'Extra work for the muscles you train today.': 'تمرين إضافي للعضلات التي تمرّنها اليوم.',
  'Great to hear! The exercises we left out will be back. Start light.':
    'الحمد لله على السلامة! ستعود التمارين التي استبعدناها. ابدأ بالأخف.',
  'an exercise you love': 'تمرين تحبه',
  'a reminder for something else': 'تذكير بشيء آخر',
  'Your next workout will train your whole body once you confirm. The rest of your plan stays the same.':
    'سيكون تمرينك القادم للجسم كله بعد موافقتك، وتبقى بقية خطتك كما هي.',
  "Quiet hours can't be turned off, but you can change them here: {path}.":
    'لا يمكن إيقاف ساعات الهدوء، لكن يمكنك تغيير موعدها من هنا: {path}.',
  'On {day}, or sooner if you tell me.': 'يوم {day}، أو قبل ذلك إن أخبرتني.',
  'Your split will change once you confirm, and the rest of the plan will follow it.':
    'سيتغير تقسيم تمارينك بعد موافقتك، وتتغير معه بقية الخطة.',
  '{exercise}: right now you can lift about {load} for one rep (an estimate from your log). At your level, your goal takes about {weeks}, so it fits this plan.':
    '«{exercise}»: نحو {load} لتكرار واحد الآن (تقدير من سجلك). في مستواك الحالي يستغرق بلوغ هدفك نحو {weeks}، ومدة الخطة تكفي لذلك.',
  '{exercise}: right now you can lift about {load} once (an estimate from your log). At your level, your goal takes about {weeks}, longer than this plan ({planWeeks}), so start with a smaller goal in this plan, and go on from there.':
    '«{exercise}»: نحو {load} لتكرار واحد الآن (تقدير من سجلك). في مستواك الحالي يستغرق بلوغ هدفك نحو {weeks}، ومدة الخطة {planWeeks}، فابدأ بهدف أصغر في هذه الخطة، ثم أكمل بعدها.',
  '(You already train in these blocks. The plan adds a date to check your progress.)':
    '(أنت تتمرن بهذه المراحل بالفعل. والخطة تضيف موعدًا للمراجعة.)',
  'We plan {value1} at a time, then check how it went.': 'أضع خطة لمدة {value1} في كل مرة، ثم نراجعها.',
  'Meet saved: {value1} to go. The plan now counts down to it (strength → peak → taper).':
    'سجّلنا البطولة، والوقت المتبقي: {value1}. سيجهّزك البرنامج ليومها (قوة ← ذروة ← تخفيف).',
  'Easier than {value1}, for the same muscles: {value2}.': 'أسهل من {value1}، للعضلات نفسها: {value2}.',
  'In place of {value1}, for the same muscles: {value2}.': 'بدلًا من {value1}، للعضلات نفسها: {value2}.',
  '{name} takes the place of {other} in your plan. You can undo it.':
    'حلّ {name} محل {other} في خطتك. يمكنك التراجع.',
  'What you pick takes its place in your plan.': 'ما تختاره يحل محله في خطتك.',
  'Pick one, and it will come up more often in your plan.': 'اختر تمرينًا وسيتكرر أكثر في خطتك.',
  '{value1} has become too easy.': 'أصبح {value1} سهلًا عليك.',
  '{value1}: too easy now. Log your real reps and how many more you could have done. The plan will then add weight or reps next time.':
    'أصبح {value1} سهلًا عليك. سجّل كم تكرارًا أديت فعلًا وكم كان يمكنك أن تزيد، وسترفع الخطة الوزن أو عدد التكرارات في المرة القادمة.',
  "You're right: no food is cheating. Have what you like now and then, and enjoy it.":
    'معك حق، ما تحبه من الطعام ليس غشًا. كُل منه بين حين وآخر، واستمتع به.',
  'What would you like to stop?': 'ما الذي تريد إيقافه؟',
  'If we changed something in this chat, tap “Undo last change” below this answer. What we agreed on before for your training, or for a limited time for food and notifications, ends here: {value1}.':
    'للتراجع عمّا غيّرناه هنا، اضغط «تراجع عن آخر تعديل» تحت هذا الرد. أما ما اتفقنا عليه من قبل في تمرينك، أو لمدة محدودة في الطعام والتنبيهات، فيمكنك إيقافه من هنا: {value1}.',
  'In the workout, enter a weight for {value1} that suits you, and the plan will go on from there.':
    'أثناء التمرين، اكتب في {value1} الوزن الذي يناسبك، وستتابع الخطة منه في المرات القادمة.',
  'The plan learns your level from what you log: enter your weights and reps in a workout, or take the “Quick fitness check” in Settings.':
    'الخطة تعرف مستواك مما تسجّله: سجّل أوزانك وتكراراتك في التمرين، أو ابدأ «اختبار لياقة سريع» من الإعدادات.',
  "Just come back: you won't be starting from zero. After a long break your weights start lighter and go up with every workout you log.":
    'ارجع إلى تمارينك كالمعتاد، فلن تبدأ من الصفر. بعد الغياب الطويل تبدأ الأوزان أخف وتزيد مع كل تمرين تسجّله.',
  "If your chest hurts now, or hurts at rest too, or you can't get your breath, call an ambulance right away.":
    'إذا كان صدرك يؤلمك الآن، أو يؤلمك أثناء الراحة أيضًا، أو ضاق نفَسك، فاتصل بالإسعاف فورًا.',
  'Sore muscles get fewer, lighter sets today; their key lifts stay in the plan.':
    'للعضلات التي تؤلمك من التمرين مجموعات أقل وأخف اليوم، وتبقى تمارينها الأساسية في الخطة.',
  'Easier today: {muscles}': 'أخف اليوم: {muscles}',
  'Hi! Tell me what you need.': 'أهلًا! قل لي ما تحتاج إليه.',
  'All good, thanks. Where shall we start?': 'بخير، الحمد لله. بماذا نبدأ؟',
  'Great. Tell me what you need.': 'رائع. قل لي ما تحتاج إليه.',
  'Favourites (your plan picks them first): {value1}': 'المفضلة (تقدّمها الخطة على غيرها): {value1}',
  'A lighter week from today, with half the sets, and weights about 10% lighter; then your usual plan comes back by itself':
    'أسبوع تخفيف يبدأ اليوم: نصف المجموعات وأوزان أخف بنحو ١٠٪، ثم تعود خطتك المعتادة من تلقاء نفسها',
  'Your {value1} focus ends soon': 'ينتهي التركيز على {value1} قريبًا',
  'Ends {value1}.': 'ينتهي يوم {value1}.',
  'Exercises you like: {value1}': 'تمارين تحبها: {value1}',
  "Care mode is on: we leave out movements that load the parts of your body you're protecting.":
    'وضع العناية مفعّل: استبعدنا من برنامجك الحركات التي تضغط على المواضع التي تعتني بها.',
  "You've done two weeks of extra work for the muscles we picked from your photos. Too much? Tell me. Your next photos will show if it's working.":
    'مضى أسبوعان على بدء التمرين الإضافي للعضلات المختارة من صورك. هل هو كثير عليك؟ أخبرني. وستبيّن صورك القادمة إن كان هناك فرق.',
  'from age 60, you keep at least 2 reps in reserve in each set':
    'من سن ٦٠ تترك في كل مجموعة تكرارين احتياطيين على الأقل',
  'Weak points updated, and your support exercises with them': 'حُدّثت نقاط الضعف، ومعها التمارين المساعدة',
  'Powerbuilding: one heavy lift, then exercises to build muscle':
    'قوة وتضخيم: رفعة ثقيلة، ثم تمارين لحجم العضلات',
  'Spotter: yes': 'لديك من يساعدك في الرفع',
  'Spotter: no': 'ليس لديك من يساعدك في الرفع',
  'What is sent?': 'ما الذي يُرسل؟',
  'The photos themselves are never sent from the chat.': 'الصور نفسها لا تُرسل من المحادثة أبدًا.',
  'This data goes to {provider}': 'المزوّد الذي يتلقى هذه البيانات: {provider}',
  'Checking the AI provider…': 'جارٍ التحقق من مزوّد الذكاء الاصطناعي…',
  "Hi! Tell me what you need in your own words. I'll show you any change first; nothing changes until you agree.":
    'أهلًا! قل لي بكلماتك ما تحتاج إليه. سأعرض عليك أي تعديل أولًا، ولا يتغير شيء قبل موافقتك.',
  "I'm sorry to hear that. What hurts? Pick it here or type it below, and send it. Nothing changes until you agree.":
    'سلامتك! ما الذي يؤلمك؟ اختره من هنا أو اكتبه أدناه، ثم أرسله. لا يتغير شيء قبل موافقتك.',
  'Who answers you?': 'من يرد عليك؟',
  'The chat stays on your phone. But what you ask Smart Kivo goes to the AI provider, with your training, food and health details.':
    'تبقى المحادثة على هاتفك. أما ما تطلبه من كيفو الذكي فيُرسل إلى مزوّد الذكاء الاصطناعي مع بيانات تمرينك وطعامك وصحتك.',
  'On • your phone reads the replies aloud': 'مفعّل • هاتفك يقرأ الردود بصوت مسموع',
  '{value1} was added to your favourites and will come up more often in your plan.':
    '{value1} في المفضلة الآن، وسيظهر أكثر في خطتك.',
  "We'll check it on {date}. You can undo it any time.":
    'سنراجع التعديل يوم {date}. يمكنك التراجع عنه في أي وقت.',
  'Kivo builds a workout': 'يجهّز لك كيفو تمرينًا',
  "You have no place called “{value1}”. Add it in “Places & equipment”, and I'll fit your plan to its equipment.":
    'لا يوجد مكان محفوظ باسم «{value1}». أضفه من «الأماكن والأجهزة»، وسأجعل خطتك تناسب أجهزته.',
  '{value1}. Open “Physique check-in” for the details or a new check-in.':
    '{value1}. افتح «صور المتابعة» لترى التفاصيل أو تبدأ متابعة جديدة.',
  'Exercises done one side at a time': 'تمارين كل جانب على حدة',
  "I'm tired today": 'طاقتي قليلة اليوم',
  'I want wider shoulders': 'أريد كتفين أعرض',
  'Build me a 12-week strength plan': 'أريد خطة قوة لمدة ١٢ أسبوعًا',
  "I'm exhausted, give me a light week": 'أشعر بالإرهاق، أريد أسبوعًا خفيفًا',
  "I'm always hungry": 'أشعر بالجوع دائمًا',
  'Last year': 'العام الماضي',
  '{period}: no workouts logged.': '{period}: لا تمارين مسجّلة.',
  '{period}: you logged no sets with a weight for this exercise.':
    '{period}: لم تسجّل لهذا التمرين أي مجموعة بوزن.',
  'Your target for today is {energyKcal} kcal and {proteinG} g of protein.':
    'هدفك اليوم {energyKcal} سعرة و{proteinG} جم من البروتين.',
  "Try these: {names}. You'll find more here: {path}.": 'جرّب: {names}. وبقية التمارين هنا: {path}.',
  'You reached your goal: {goal}. Well done!': 'بلغت هدفك: {goal}. أحسنت!',
  'what I remember about you': 'ما أتذكره عنك',
  'Great to hear! Your care sessions carry on, and adjust to your pain.':
    'الحمد لله على السلامة! جلسات العناية مستمرة، وستُضبط بحسب ألمك.',
  'Great to hear! Your plan carries on as it is. Start light.':
    'الحمد لله على السلامة! تستمر خطتك كما هي. ابدأ بالأخف.',
  "It's all in the menu at the top of the chat: tap “What I remember about you”.":
    'كل ذلك في القائمة أعلى المحادثة: اضغط «ما أتذكره عنك».',
  'no spoken cues': 'إيقاف الصوت',
  'On the workout page: tap “Swap” below the exercise, or the three dots beside its name to remove it.':
    'في صفحة التمرين: اضغط «استبدل» تحت الحركة، أو افتح قائمة النقاط الثلاث بجانب اسمها لإزالتها.',
  'a workout without a gym': 'تمرين دون نادٍ رياضي',
  'new equipment you have': 'جهاز جديد لديك',
  'all notifications off': 'إيقاف كل التنبيهات',
  'how much you can still eat today': 'المتبقي لك من طعام اليوم',
  'Great! How many more minutes?': 'رائع! كم دقيقة إضافية؟',
  'the gym is crowded': 'النادي مزدحم',
  'your muscles are sore': 'عضلاتك تؤلمك من التمرين',
  'how much to lift': 'الوزن الذي ترفعه',
  'why this weight was chosen': 'سبب هذا الوزن',
  'what reps and sets are': 'معنى التكرار والمجموعة',
  "your goal weight, and when you'll get there": 'وزنك المستهدف، ومتى تبلغه',
  'what equipment to get': 'أدوات تستحق الشراء',
  'being tired after training': 'التعب بعد التمرين',
  'an easier program': 'برنامج أسهل',
  'a harder program': 'برنامج أصعب',
  'You do care sessions on fixed days, not every day: see “Your week” on Home. On the days in between, rest, or take a short walk if that feels good.':
    'لجلسات العناية أيام محددة، وليست كل يوم: تجدها في «أسبوعك» على الرئيسية. وفي الأيام التي بينها استرح، أو امشِ قليلًا إن كان ذلك يريحك.',
  'Care sessions follow your pain: if it goes up, the next one is automatically gentler. During a session, you can change the number of reps, or tap “It hurts, skip it”.':
    'جلسات العناية تراعي ألمك: إن زاد صارت الجلسة التالية أخف من تلقاء نفسها. وأثناء الجلسة يمكنك تغيير عدد التكرارات، أو الضغط على «يؤلمني، أريد تخطيه».',
  'Care sessions get harder with each stage, at the pace that your pain allows. You can see your stage here:':
    'تزداد جلسات العناية صعوبة مع كل مرحلة، بالقدر الذي يسمح به ألمك. تجد مرحلتك هنا:',
  'Once you confirm, the whole program gets easier, and you stop each set earlier.':
    'بعد موافقتك يصبح البرنامج كله أسهل، وتتوقف في كل مجموعة قبل المعتاد.',
  'Once you confirm, the whole program gets harder, and you take each set closer to your limit.':
    'بعد موافقتك يصبح البرنامج كله أصعب، وتقترب كل مجموعة من أقصى قدرتك.',
  'Your plan is made for that goal.': 'خطتك مبنية على هذا الهدف.',
  'The date you set for your goal has passed. Choose a new one on the weight page.':
    'انقضى موعد هدفك. حدّد موعدًا جديدًا من صفحة الوزن.',
  'Your date for it is {date}. To get there by then: {month} a month.':
    'موعد هدفك {date}. لتبلغه فيه: {month} في الشهر.',
  'Your meal plan is set to help you lose {month} a month.': 'خطة طعامك محسوبة لينقص وزنك {month} في الشهر.',
  'Your meal plan is set to help you gain {month} a month.':
    'خطة طعامك محسوبة على أن يزيد وزنك {month} في الشهر.',
  "Want to train on another day instead? Say, for example, “move tomorrow's workout to Saturday”.":
    'وإن أردت التمرن في يوم آخر بدلًا منه، فقل مثلًا «انقل تمرين الغد إلى السبت».',
  'Start with the weight that the workout suggests, or with a light one if it suggests none. Your first set shows whether it fits: you should finish and still be able to do 2 or 3 more reps. Too light or too heavy? Change it in the workout.':
    'ابدأ بالوزن الذي يقترحه التمرين، أو بوزن خفيف إن لم يقترح شيئًا، وسنضبطه بعد أول مجموعة. الوزن المناسب هو ما تكمل به التكرارات وتظل قادرًا على تكرارين أو ثلاثة بعدها. إن كان خفيفًا أو ثقيلًا فعدّله في التمرين.',
  "when you aren't sore": 'غياب ألم العضلات بعد التمرين',
  "You don't have to be sore: soreness doesn't show whether a workout was good. Your training is working as long as you manage more reps, more weight or a harder exercise than at first.":
    'لا يلزم أن تؤلمك عضلاتك: فالألم ليس مقياسًا. يفيدك التمرين ما دمت تتقدم عمّا بدأت به: تكرارات أكثر أو وزن أكبر أو حركة أصعب.',
  'a stitch while you run': 'وخز في الجانب أثناء الجري',
  "A stitch in your side is common when you run, and it passes: slow down, take long breaths out, and press your hand on the spot. Don't eat a big meal in the 2 hours before. If your chest hurts or you can't get your breath, stop and call an ambulance. If the pain in your side stays when you rest, see a doctor today.":
    'وخز الجانب أثناء الجري شائع ويزول وحده: أبطئ، وأخرج زفيرًا طويلًا، واضغط بيدك على مكانه. ولا تأكل وجبة كبيرة في الساعتين السابقتين للجري. إن آلمك صدرك أو عجزت عن التقاط أنفاسك، فتوقف واتصل بالإسعاف. وإن لم يزُل ألم جانبك مع الراحة، فراجع طبيبًا في اليوم نفسه.',
  "when you don't feel the muscle working": 'عدم الشعور بعمل العضلة',
  "That's normal at first. Do the movement more slowly, especially on the way back, and hold for a second at the end. If you use a weight, make it a little lighter. To see which muscle should work, tap the exercise's picture.":
    'هذا طبيعي في البداية. أبطئ الحركة، ولا سيما في العودة، واثبت ثانية في نهاية الحركة. وإن كنت تستعمل وزنًا فخففه قليلًا. ولتعرف العضلة التي ينبغي أن تتعب، اضغط صورة التمرين.',
  'losing a lot of weight at first, then nothing': 'نقص الوزن بسرعة في البداية ثم ثباته',
  "That's normal: the first kilos are mostly water. After that it goes more slowly, and the scale may stand still for two weeks even if you do everything right. Go on as you are, and tell me if it hasn't moved for 3 weeks.":
    'هذا طبيعي: الكيلوغرامات الأولى معظمها ماء. بعدها ينقص وزنك ببطء أكبر، وقد يثبت وزنك أسبوعين وأنت على الطريق الصحيح. استمر كما أنت، وإن بقي ثابتًا ٣ أسابيع فأخبرني.',
  'your weight before your period': 'الوزن قبل الدورة',
  "That's normal, and mostly water, not fat: one or two kilos (2 to 4 pounds) more before your period, gone a few days after it. Compare it with your weight at the same time before your last period.":
    'هذا طبيعي، ومعظمه ماء لا دهون: يزيد وزنك كيلوغرامًا أو اثنين قبل الدورة، ثم تزول الزيادة بعدها بأيام. قارني وزنك بما كان عليه في الوقت نفسه قبل الدورة السابقة.',
  'waking up tired after enough sleep': 'الاستيقاظ متعبًا رغم النوم الكافي',
  "Most often it's the quality of your sleep. Try this: no coffee in the afternoon, no heavy meal or phone right before bed, and a fixed bedtime. If it has been like this for two weeks, or you snore loudly, ask a doctor: a blood test or a sleep test may show why.":
    'السبب غالبًا ضعف جودة نومك. تجنّب القهوة بعد الظهر، والوجبة الثقيلة والهاتف قبل النوم مباشرة، وثبّت موعد نومك. إن استمر ذلك أسبوعين، أو كنت تشخر بشدة، فاسأل طبيبًا: قد يظهر السبب في تحليل دم أو اختبار للنوم.',
  'many reps to lose fat': 'تكرارات كثيرة لخسارة الدهون',
  "No, the number of reps doesn't decide whether you lose fat. Many or few, both build muscle if the last two are hard. Losing fat depends on what you eat and how much you move all day.":
    'لا، عدد التكرارات لا يحدد نقص الدهون. قليلة كانت أو كثيرة، فهي تبني العضل إن كان آخر تكرارين صعبين. أما الدهون فيتوقف نقصها على طعامك وحركتك طوال اليوم.',
  'how deep to squat, and knees past the toes': 'عمق السكوات، وتجاوز الركبة أصابع القدم',
  "It's fine if your knees pass your toes. Go down until your thighs are level with the floor, or stop higher if that feels better. What matters: heels on the floor, a straight back, and knees pointing where your toes point.":
    'لا بأس أن تتجاوز ركبتك أصابع قدمك. انزل حتى يوازي فخذك الأرض، أو توقف قبل ذلك إن كان أريح لك. المهم أن يبقى كعبك على الأرض وظهرك مستقيمًا، وأن تتجه ركبتك حيث تتجه أصابعك.',
  'protein powder for women': 'مسحوق البروتين للنساء',
  "Yes, protein powder suits women as well as men: it's protein from milk, not hormones, and it won't make you bulky. With enough protein in your food you don't need it. If you're allergic to milk, don't take it. If you're pregnant or breastfeeding, or have kidney disease, ask your doctor first.":
    'نعم، مسحوق البروتين يناسب النساء كما يناسب الرجال: هو بروتين من الحليب لا هرمونات، ولا يضخّم الجسم. وإن كان في طعامك بروتين كافٍ فلا حاجة إليه. إن كانت لديك حساسية من الحليب، فلا تتناوليه. وفي الحمل والرضاعة، أو إن كان لديك مرض في الكلى، اسألي طبيبتك أولًا.',
  'protein and your kidneys': 'البروتين والكلى',
  "No, protein in usual amounts doesn't harm healthy kidneys, whether it comes from food or from powder. If you have kidney disease or only one kidney, your doctor decides how much is right.":
    'لا، البروتين بالكمية المعتادة لا يضر الكلى السليمة، لا من الطعام ولا من المسحوق. إن كان لديك مرض في الكلى، أو كلية واحدة، فطبيبك يحدد الكمية.',
  'fat burner pills': 'حبوب حرق الدهون',
  'No, save your money: most fat burners are just caffeine and hardly work. Those sold online or at gyms may contain things that harm the heart and the liver. To lose fat, eat a little less and move more.':
    'لا، وفّر مالك: معظم حوارق الدهون مجرد كافيين، وأثرها يكاد لا يُذكر. وما يُباع على الإنترنت أو في الأندية قد يحوي ما يضر القلب والكبد. لإنقاص الدهون كُل أقل قليلًا وتحرّك أكثر.',
  'mass gainers': 'مكملات زيادة الوزن',
  "You don't need a mass gainer: it's mostly sugar, and expensive. Ordinary food does the same.":
    'لا تحتاج إلى مكملات زيادة الوزن (ماس غينر): أغلبها سكر، وسعرها مرتفع. الطعام العادي يؤدي الغرض نفسه.',
  'Eat one more meal a day, and your weight goes up.': 'أضف وجبة في اليوم، وسيزيد وزنك.',
  'sugar in tea and coffee': 'السكر في الشاي والقهوة',
  "No, two teaspoons of sugar in a cup are only about 30 kcal, and that's fine. But five cups a day make 150. Take half a teaspoon less each week, and you won't notice. If you have diabetes, ask your doctor how much sugar is right for you.":
    'لا، ملعقتان صغيرتان من السكر في الكوب نحو ٣٠ سعرة، ولا تفسدان شيئًا. لكن خمسة أكواب في اليوم تعني ١٥٠ سعرة. أنقص نصف ملعقة صغيرة كل أسبوع، ولن تشعر بالفرق. وإن كنت مصابًا بالسكري، فاسأل طبيبك عن الكمية المناسبة لك.',
  'too little sleep and your weight': 'السهر والوزن',
  'Short nights can make you gain weight: you get hungrier, especially for sweets, and move less. Sleep for at least 7 hours, and eating well gets easier.':
    'قد يزيد السهر وزنك: حين تنام قليلًا تجوع أكثر، وتشتهي الحلوى خصوصًا، وتتحرك أقل. نم ٧ ساعات على الأقل، وسيسهل عليك ضبط طعامك.',
  'a nap before training': 'غفوة قبل التمرين',
  'Yes, a nap of 20 to 30 minutes refreshes you; a longer one can leave you sleepy. After you wake up, wait half an hour before you train.':
    'نعم، قيلولة من ٢٠ إلى ٣٠ دقيقة تنشّطك، وما زاد على ذلك قد يتركك ناعسًا. وبعد أن تستيقظ انتظر نصف ساعة قبل أن تتمرن.',
  'late training and sleep': 'التمرين ليلًا والنوم',
  "Training at night does no harm, and most people sleep well after it. If it keeps you awake, finish two hours before bed, train less hard, and don't drink coffee after mid-afternoon.":
    'لا يضر التمرين ليلًا، ومعظم الناس ينامون بعده جيدًا. إن كان يمنعك من النوم، فأنهه قبل النوم بساعتين، واجعله أهدأ، ولا تشرب قهوة بعد العصر.',
  'training two days in a row': 'التمرين يومين متتاليين',
  'Yes, if the second day is light or for other muscles. After a full-body workout, take a rest day before the next one. Your plan spreads its days that way.':
    'نعم، إن كان اليوم الثاني لعضلات أخرى، أو كان خفيفًا. وبعد تمرين للجسم كله اترك يوم راحة قبل التمرين التالي. وخطتك توزّع أيامها هكذا.',
  'whether another sport counts': 'احتساب الرياضات الأخرى',
  "Yes, football, swimming and cycling are real cardio. They don't replace strength training, though. If your legs are tired the next day, tell me, and I'll make your workout lighter.":
    'نعم، كرة القدم والسباحة والدراجة كارديو كامل، لكنها لا تغني عن تمارين القوة. إن تعبت ساقاك في اليوم التالي، فأخبرني لأخفف تمرينك.',
  'firming up your arms': 'شدّ الذراعين',
  "Two things together make your arms slimmer: arm exercises, such as push-ups against a wall or a table, and slow weight loss overall. Nobody loses fat from the arms alone. You'll usually see a difference after two or three months.":
    'تنحف ذراعاك بأمرين معًا: تمارين للذراع، كالضغط على الحائط أو الطاولة، وإنقاص وزنك عمومًا على مهل. لا أحد يخسر الدهون من ذراعيه وحدهما. يظهر الفرق غالبًا بعد شهرين أو ثلاثة.',
  'leg exercises and the size of your thighs': 'تمارين الساق وحجم الفخذين',
  "No, leg exercises don't suddenly make your thighs bigger, just firmer, so keep training them. Thighs get slimmer as you slowly lose weight overall.":
    'لا، تمارين الساق لا تكبّر الفخذين فجأة بل تشدهما، فلا تتوقف عنها. ويصغر الفخذان شيئًا فشيئًا حين ينقص وزنك عمومًا.',
  'when and how often to weigh yourself': 'متى تزن نفسك وكم مرة',
  'Once or twice a week is enough: in the morning, after the toilet and before breakfast, on the same scale. In the evening you weigh a kilo or two (2 to 4 pounds) more, from food and water. Look at the whole month, not at one day.':
    'تكفي مرة أو مرتان في الأسبوع: صباحًا، بعد دخول الحمام وقبل الفطور، وعلى الميزان نفسه. في المساء يزيد وزنك كيلوغرامًا أو اثنين بسبب الطعام والماء. انظر إلى الشهر كله، لا إلى يوم واحد.',
  'tape measure or scale': 'شريط القياس أم الميزان',
  "Both: the scale once a week, and a tape around your waist every two weeks. If your clothes get loose while your weight stays the same, you're probably losing fat and building muscle. Your measurements are here:":
    'كلاهما: الميزان مرة في الأسبوع، وقياس خصرك كل أسبوعين. إن اتسعت ملابسك والميزان ثابت، فغالبًا تخسر دهونًا وتبني عضلًا. قياساتك هنا:',
  'the screen turning off during a workout': 'انطفاء الشاشة أثناء التمرين',
  'Your workout and the rest timer keep running, even with the screen off or another app open. A notification tells you when the rest is over.':
    'يستمر التمرين ومؤقت الراحة حتى لو انطفأت الشاشة أو فتحت تطبيقًا آخر. وحين تنتهي الراحة يصلك تنبيه.',
  'when the week begins': 'متى يبدأ الأسبوع',
  "Your week begins as it does in your country: on Saturday in Egypt, Sunday in Saudi Arabia, Monday in Morocco. On that day, we start counting the new week's workouts.":
    'يبدأ أسبوعك كما يبدأ في بلدك: السبت في مصر، والأحد في السعودية، والاثنين في المغرب. وفي ذلك اليوم نبدأ عدّ تمارين الأسبوع الجديد.',
  'Knee pain mostly comes from going down too fast or too deep. Once it has settled, sit back as if onto a chair, and only as low as is comfortable.':
    'تؤلمك الركبة غالبًا عند النزول بسرعة أو بعمق أكثر من اللازم. حين يخف الألم، أرجع حوضك إلى الخلف كأنك تجلس على كرسي، وانزل بقدر ما يريحك.',
  "A dull ache on both sides for 2 or 3 days after a workout is normal. A sharp pain, or one that gets worse or goes down a leg, isn't normal: see a doctor.":
    'من الطبيعي أن تشعر بألم خفيف في الجهتين معًا لمدة يومين أو ثلاثة بعد التمرين. أما الألم الحاد، أو الذي يزداد أو يمتد إلى ساقك، فليس طبيعيًا: اذهب إلى طبيب.',
  'In ab exercises your neck gets tired if you pull on it with your hands. Look at the ceiling, and let your head rest in your hands without pulling.':
    'في تمارين البطن تتعب الرقبة حين تشدها يداك. انظر إلى السقف، ودع رأسك يستند إلى يديك دون شد.',
  'Do push-ups on your fists, or with your hands on a table or a wall, so that your wrists bend less.':
    'في تمرين الضغط استند إلى قبضتيك، أو ضع يديك على طاولة أو حائط، فيقل انثناء رسغيك.',
  "Keep your elbows close to your body, and don't lift your arms above shoulder height until the pain has settled.":
    'قرّب مرفقيك من جسمك، ولا ترفع ذراعيك فوق مستوى الكتف حتى يهدأ الألم.',
  'Elbow pain mostly comes from too much weight or a very tight grip. Once the pain has settled, start lighter and keep your wrists straight.':
    'يأتي ألم المرفق غالبًا من وزن ثقيل أو قبضة مشدودة أكثر من اللازم. حين يهدأ، ابدأ بوزن أخف، وأبقِ رسغك مستقيمًا.',
  "Once the pain has eased, make the movement smaller: take shorter steps, and don't go as deep.":
    'حين يهدأ الألم، ابدأ بحركة أصغر: خطوة أقصر، ونزول أقل.',
  'If it comes from walking or running, you probably did too much too soon: go half the distance for two weeks, in comfortable shoes.':
    'إن كان الألم من المشي أو الجري، فالغالب أنك زدت المسافة دفعة واحدة. امشِ نصفها لمدة أسبوعين، بحذاء مريح.',
  "You don't need weights: do the exercise with empty hands, or tap “Swap” below it. If your plan still asks for weights, tick only what you have here:":
    'لا تحتاج إلى أوزان: أدِّ الحركة بيدين فارغتين، أو اضغط «استبدل» تحتها. وإن ظلت خطتك تطلب أوزانًا، فحدّد هنا ما لديك فقط:',
  "No, that's too fast to be safe.": 'لا، هذا أسرع من الحد الآمن.',
  "Yes, within your day's calories.": 'نعم، ضمن سعرات يومك.',
  "Yes, that's a safe pace.": 'نعم، هذه سرعة آمنة.',
  "Yes, that's a safe pace, but your calorie target is set for a slower one.":
    'نعم، هذه سرعة آمنة، لكن سعراتك محسوبة لنزول أبطأ منها.',
  "For adults, up to 1% of your weight a week is fine: about 5 kg (11 pounds) in two months if you weigh 60 kg. If you're pregnant, breastfeeding or ill, ask a doctor first.":
    'من الآمن للبالغين فقدان ما يصل إلى ١٪ من الوزن في الأسبوع، أي نحو ٥ كجم في شهرين إن كان وزنك ٦٠ كجم. أثناء الحمل أو الرضاعة أو المرض، اسأل طبيبًا أولًا.',
  "Set a goal weight closer to your current one here: {path}. I'll match your calories to it.":
    'حدّد هنا هدفًا أقرب إلى وزنك الحالي: {path}، وسأضبط سعراتك عليه.',
  'being sore for more than 3 days': 'ألم عضلات يستمر أكثر من ٣ أيام',
  "That's longer than usual: 2 or 3 days are normal, and up to a week after your very first workout. Rest that muscle until the soreness is gone, and walk a little. If it lasts more than a week, ask a doctor; if it gets worse instead of better, see one today. If the muscle is badly swollen, or your urine turns dark like tea, go to an emergency department now.":
    'هذا أطول من المعتاد: يومان أو ثلاثة أمر طبيعي، وقد يصل إلى أسبوع بعد أول تمرين. أرح هذه العضلة حتى تهدأ، وامشِ قليلًا. إن بقي الألم أكثر من أسبوع، فاسأل طبيبًا، وإن زاد بدل أن يخف، فاذهب اليوم إلى طبيب. وإن تورمت العضلة كثيرًا أو صار البول داكنًا كالشاي، فاذهب إلى الطوارئ فورًا.',
  'gaining weight when you start training': 'زيادة وزن جسمك بعد بدء التدريب',
  "That's normal in the first weeks: muscles hold water while they get used to training. It's a kilo or two (2 to 4 pounds), and not fat. Go on as you are, and look at the whole month.":
    'هذا طبيعي في الأسابيع الأولى: تختزن العضلات الماء وهي تعتاد التمرين. الزيادة كيلو أو اثنان، وليست دهونًا. استمر كما أنت، وانظر إلى الشهر كله.',
  "If your legs swell or you're short of breath, see a doctor today.":
    'إن تورمت ساقاك أو ضاق نفسك، فراجع طبيبًا اليوم.',
  'others who lose weight faster': 'فقدان الوزن ببطء مقارنةً بغيرك',
  'Every body has its own pace: men and heavier people usually lose weight faster, even on the same food. Compare yourself with how you were last month, not with anybody else.':
    'لكل جسم سرعته: الرجال وأصحاب الوزن الأكبر ينقص وزنهم أسرع غالبًا، حتى بالطعام نفسه. قارن نفسك بما كنت عليه قبل شهر، لا بغيرك.',
  'diet and zero-sugar drinks': 'مشروبات الدايت والزيرو',
  "Diet and zero drinks have almost no calories, so they don't stop you losing weight. One a day is fine, and water is kinder to your teeth. Cola has caffeine, so skip it late in the evening.":
    'مشروبات الدايت والزيرو تكاد تخلو من السعرات، ولا تفسد نظامك الغذائي. لا بأس بعلبة في اليوم، والماء أفضل لأسنانك. وفي الكولا كافيين، فتجنبها ليلًا.',
  'when to take protein powder': 'متى تتناول مسحوق البروتين',
  'Whenever it suits you: before or after training makes no difference. What counts is how much protein you get over the whole day, from food or from powder.':
    'في أي وقت يريحك: لا فرق بين ما قبل التمرين وما بعده. المهم بروتين اليوم كله، من الطعام أو من المسحوق.',
  'how fast to do your reps': 'سرعة التكرارات',
  'Slowly: one second as you push or pull, two or three seconds on the way back. If you rush or swing, the muscle does less of the work.':
    'ببطء: ثانية وأنت تدفع أو تسحب، وثانيتان أو ثلاث في العودة. إن استعجلت أو تأرجحت، قلّ عمل العضلة.',
  'full body or a split': 'الجسم كله أو التقسيم',
  "While you're new, it's better to train your whole body in each workout: every muscle gets its turn two or three times a week. A split makes sense if you train four days a week or more. Your plan picks what suits the number of days you train.":
    'ما دمت مبتدئًا، فالأفضل تمرين الجسم كله في كل مرة: تتدرب كل عضلة مرتين أو ثلاثًا في الأسبوع. أما التقسيم فيفيد إن كنت تتمرن أربعة أيام أو أكثر. وخطتك تختار الأنسب بحسب أيامك.',
  'one workout more than planned': 'تمرين زائد عن الخطة',
  "Yes, now and then, if your body is rested: keep it short, train different muscles from yesterday's, and leave one day a week free. Under “Workout”, tap “Kivo builds a workout”.":
    'يمكنك ذلك من وقت لآخر إن كان جسمك مرتاحًا: اجعل التمرين قصيرًا، ولعضلات غير التي مرّنتها أمس، وحافظ على يوم راحة في الأسبوع. في «التمرين» اضغط «يجهّز لك كيفو تمرينًا».',
  'training after a short night': 'التمرين بعد ليلة نوم قصيرة',
  "Yes, but go easier: fewer sets, and none to your limit. Tell me “I'm tired today”, and I'll make the workout lighter. If it's the second night in a row with less than 5 hours, rest today and sleep.":
    'نعم، لكن أخف: مجموعات أقل، ودون أن تبلغ أقصى جهدك. قل لي «طاقتي قليلة اليوم» لأخفف تمرينك. وإن كانت هذه ثاني ليلة على التوالي تنام فيها أقل من ٥ ساعات، فاسترح اليوم ونم.',
  'when your abs will show': 'متى تظهر عضلات البطن',
  'Abs show once your whole body carries less fat, which usually takes 3 months to a year. Food does most of it; ab exercises two or three times a week are enough.':
    'تظهر عضلات البطن حين تقل دهون جسمك كله، ويستغرق ذلك غالبًا من ٣ أشهر إلى سنة. الدور الأكبر للطعام، وتمارين البطن مرتين أو ثلاثًا في الأسبوع تكفي.',
  'Joints that click without pain are fine, knees included. If one also hurts, swells or gets stuck, ask a doctor.':
    'طقطقة المفصل دون ألم لا تضر، في الركبة أو غيرها. إن صاحبها ألم أو تورّم، أو علق المفصل، فاسأل طبيبًا.',
  'In the workout, tap the three dots beside the exercise, then “Drop set”. You go on with less weight, without a rest.':
    'في التمرين اضغط النقاط الثلاث بجانب اسم الحركة، ثم «مجموعة متناقصة». ومعناها أن تتابع مباشرة بوزن أخف دون راحة.',
  'Your reps for next time come from what you log. Too many for you? Log what you really did, and the plan will go on from there.':
    'تُحسب تكرارات المرة القادمة مما تسجّله. إن كانت كثيرة عليك فاكتب ما أديته فعلًا، وستُبنى الخطة عليه.',
  'Your next weights depend on what you log. When the plan asks for more reps, the weight is lower. Too light or too heavy? Change it in the workout, and the plan will go on from there.':
    'يُحسب وزن المرة القادمة مما تسجّله. وحين تطلب الخطة تكرارات أكثر يكون الوزن أقل. إن كان خفيفًا أو ثقيلًا فعدّله في التمرين، وستتابع الخطة من الوزن الجديد.',
  "In the first weeks it's normal to get tired quickly, and to feel it for a day or two. Eat and sleep well, and end each set while you could still do 2 or 3 more reps. If the tiredness lasts a week, ask a doctor.":
    'في الأسابيع الأولى من الطبيعي أن تتعب بسرعة، وأن يبقى التعب يومًا أو يومين. تناول طعامًا كافيًا ونم جيدًا، وتوقف في كل مجموعة وأنت ما زلت قادرًا على تكرارين أو ثلاثة. إن استمر التعب أسبوعًا فاسأل طبيبًا.',
  "If your chest hurts, you can't get your breath or you feel faint, stop and call an ambulance.":
    'وإن آلمك صدرك أو ضاق نفَسك أو كدت تفقد وعيك فتوقف واتصل بالإسعاف.',
  'A rep is the movement done once. A set is a few reps in a row, then a rest. So “3 × 10” is ten reps and a rest, done three times.':
    'التكرار هو أداء الحركة مرة واحدة. والمجموعة عدة تكرارات متتالية بعدها راحة. فـ«٣ × ١٠» تعني عشرة تكرارات ثم راحة، ثلاث مرات.',
  "You don't have to buy anything: your bodyweight is enough to start with. If you'd like some equipment, get dumbbells and a band first; any sports shop has them. Mark what you have, and your workouts will use only that:":
    'لا يلزمك شراء شيء: وزن جسمك يكفي للبداية. وإن أردت الشراء، فالدمبل وحبل المقاومة هما الأنفع، وتجدهما في أي متجر رياضي. حدّد ما لديك، وستقتصر التمارين عليه:',
  'leaving everything as it is': 'ترك كل شيء كما هو',
  "On {value1} we'll look at your log and decide whether to keep going or change the plan.":
    'مراجعة يوم {value1}: نواصل أو نغيّر حسب سجلك.',
  'Strongman exercises removed from your plan.': 'لم تعد في خطتك تمارين سترونغ مان.',
  'Meet removed; the plan goes back to the regular cycle.': 'حُذفت البطولة، وتعود خطتك إلى المراحل المعتادة.',
  'Your meet now follows IPF rules.': 'أصبحت البطولة وفق قواعد الاتحاد الدولي (IPF).',
  'To replace {value1}, tap “Swap” under it in the workout and pick another exercise.':
    'لتبديل {value1}، اضغط «استبدل» تحته في التمرين واختر غيره.',
  "If an exercise needs a machine that's busy, tap “Swap” on that exercise.":
    'إن جاءك تمرين على الجهاز المشغول، فاضغط «استبدل» تحت التمرين نفسه.',
  'Crowded gym: your main lifts stay. The other exercises use dumbbells, cables and your bodyweight, and each has a replacement ready in case its equipment is busy.':
    'النادي مزدحم: تبقى التمارين الأساسية، ونختار الباقي بالدمبل والكيبل ووزن الجسم، ولكل تمرين بديل جاهز إذا كان الجهاز مشغولًا.',
  'Crowded gym: your main lifts stay': 'النادي مزدحم: تبقى التمارين الأساسية',
  'Which exercise? Name it, or tap “Swap” on the exercise itself to see alternatives.':
    'أي تمرين؟ اكتب اسمه، أو اضغط «استبدل» تحت التمرين نفسه لترى البدائل.',
  'Removed from favourites: {value1}': 'لم يعد في المفضلة: {value1}',
  'messages from Kivo: {value1}': 'رسائل كيفو: {value1}',
  'smart timing: {value1}': 'الموعد الذكي: {value1}',
  'Allergies to add: {value1}': 'سنسجّل حساسيتك: {value1}',
  "We'll note what upsets your stomach: {value1}": 'سنسجّل ما لا تتحمله معدتك: {value1}',
  "Areas this place doesn't have: {value1}": 'أقسام غير موجودة في المكان: {value1}',
  'Goal: {value1} (reps and rest change with it)': 'الهدف: {value1} (وتتغير التكرارات والراحة معه)',
  'One side at a time, where it fits': 'تمرين كل جانب على حدة كلما أمكن',
  'Both sides together, as usual': 'الجانبان معًا كالمعتاد',
  'Busy at the moment? Shorter workouts are easier to keep up.':
    'هل وقتك ضيق هذه الفترة؟ من الأسهل أن تلتزم بتمرين أقصر.',
  '{recent} in the last two weeks, {earlier} in the four weeks before that.':
    '{recent} في آخر أسبوعين، مقابل {earlier} في الأسابيع الأربعة السابقة.',
  'If you lift weights, they get about 10% lighter; then your usual plan comes back by itself':
    'إن كنت ترفع أوزانًا فستخف بنحو ١٠٪، ثم تعود خطتك المعتادة من تلقاء نفسها',
  'Your normal plan is back. If you still feel tired, tell me.': 'عادت خطتك المعتادة. إن بقي التعب فقل لي.',
  "Still hungry, or too much food? Tell me and I'll adjust it.":
    'هل ما زلت جائعًا، أم أن الطعام كثير؟ قل لي وسأعدّله.',
  "You've had the new settings for a week. Do they suit you? If not, tell me what to change.":
    'مضى أسبوع على الإعدادات الجديدة. هل تناسبك؟ إن لم تناسبك فقل لي ماذا أغيّر.',
  "that's already your setting": 'هذا إعدادك أصلًا',
  "there's nothing to end": 'لا يوجد ما ننهيه',
  'Warm-up before training: off': 'إحماء قبل التمرين: متوقف',
  'Cool-down stretches: off': 'التهدئة والإطالة في النهاية: متوقفتان',
  'Cardio days: none': 'دون أيام كارديو',
  'Mobility after training: off': 'مرونة في نهاية التمرين: متوقفة',
  'Mobility days: none': 'دون أيام مرونة',
  'Stretching days: none': 'دون أيام إطالة',
  'Functional circuit after training: off': 'دائرة تمارين وظيفية بعد التمرين: متوقفة',
  'Functional days: none': 'دون أيام للتمارين الوظيفية',
  'Meet removed': 'حُذفت البطولة',
  'Max-test day cancelled': 'ألغينا يوم الاختبار',
  'Powerlifting: the three lifts first': 'باور ليفتنغ: الرفعات الثلاث أولًا',
  'Changes to your powerlifting settings': 'تغييرات في إعدادات الباور ليفتنغ',
  'Stalled or going down: {names}.': 'متوقف عن التقدم أو متراجع: {names}.',
  'Training style: weightlifting': 'أسلوب التمرين: رفع الأثقال',
  'Log your minutes, and the distance if you know it.': 'سجّل الدقائق، والمسافة إن كنت تعرفها.',
  'On your phone • AI off': 'على الهاتف • الذكاء الاصطناعي متوقف',
  'More: what I remember about you, and settings': 'المزيد: ما أتذكره عنك، والإعدادات',
  'Tap the mic on your keyboard and talk, then send. Turn on “Read replies aloud” to hear the answer.':
    'اضغط الميكروفون في لوحة المفاتيح وتكلم، ثم أرسل. شغّل «اقرأ الردود بصوت مسموع» لتسمع الرد.',
  'Talk to Kivo': 'تحدّث إلى كيفو',
  'Who gets your data?': 'إلى من تُرسل بياناتك؟',
  'Your age, program, equipment and places, and the results of your photo check-ins':
    'عمرك وبرنامجك وأماكن تمرينك وأجهزتها، وخلاصة صور المتابعة',
  'Show me around the app': 'عرّفني بالتطبيق',
  'What I remember about you': 'ما أتذكره عنك',
  'Add to favourites': 'أضفه إلى المفضلة',
  'Leave it out for 4 weeks': 'استبعده ٤ أسابيع',
  'Read replies aloud': 'اقرأ الردود بصوت مسموع',
  "I'll send one follow-up message later. You can turn this off in Notifications, under “Messages from Kivo”.":
    'سأرسل إليك رسالة متابعة واحدة لاحقًا (يمكنك إيقاف «رسائل كيفو» من التنبيهات).',
  "Undo the change to today's workout": 'تراجع عن تعديل تمرين اليوم',
  "Undo the change to tomorrow's workout": 'تراجع عن تعديل تمرين الغد',
  'Sore ({muscles}): fewer and lighter sets, but your main lifts stay':
    'عضلات تؤلمك من التمرين ({muscles}): مجموعات أقل وأخف، والتمارين الأساسية كما هي',
  'You slept badly: on heavy lifts, stop one rep earlier than usual':
    'كان نومك سيئًا: أنهِ مجموعات التمارين الثقيلة قبل المعتاد بتكرار واحد',
  'Crowded gym: your main lifts stay, the rest can be swapped':
    'النادي مزدحم: التمارين الأساسية كما هي، وللباقي بدائل جاهزة',
  'Back to {value1}.': 'عدنا إلى أسلوب {value1}.',
  'Since {date}': 'منذ {date}',
  "You've tried this change long enough to judge it. If your lifts haven't improved, undo it.":
    'جرّبت هذا التعديل مدة كافية. إن لم يتحسن أداؤك، فتراجع عنه.',
  'I only understand training days, minutes and the names of muscles. Which would you like to change?':
    'لا أفهم إلا أيام التمرين ومدته وأسماء العضلات. ماذا تريد أن تغيّر؟',
  "I haven't done this: {value1}.": 'لم أنفّذ هذا: {value1}.',
  'Thinking…': 'يفكر…',
  'is thinking…': 'يفكر…',
  '{value1} a.m. or p.m.?': 'الساعة {value1} صباحًا أم مساءً؟',
  'I only have 20 minutes today': 'لدي ٢٠ دقيقة فقط اليوم',
  "My gym doesn't have this machine": 'هذا الجهاز غير موجود في ناديّ',
  "Why is today's workout like this?": 'لماذا تمرين اليوم هكذا؟',
  'Focus on strength over size': 'ركّز على القوة أكثر من الضخامة العضلية',
  'More variety and cardio twice a week': 'أريد تنويعًا أكثر وكارديو مرتين في الأسبوع',
  'How was my week?': 'كيف كان أسبوعي؟',
  'I only have rice, lentils and tomatoes': 'لدي أرز وعدس وطماطم فقط',
  'Too many notifications': 'التنبيهات كثيرة جدًا',
  "Your goal for {exercise}: {load} for one rep. Log that exercise a few times, and I'll estimate how long your goal will take.":
    'هدفك في «{exercise}»: {load} لتكرار واحد. سجّل هذا التمرين بضع مرات وسأقدّر المدة اللازمة.',
  "Your estimated max for {exercise} is about {load}, so you're close to this goal or past it. Try a higher one.":
    'أقصى وزن متوقع لك في «{exercise}» نحو {load}، أي إنك قريب من هذا الهدف أو بلغته. جرّب هدفًا أعلى.',
  'Block {value1} (weeks {value2}–{value3}): a little harder each week; week {value4} is lighter, so that you recover.':
    'مرحلة {value1} (الأسابيع {value2}–{value3}): يزداد الجهد كل أسبوع، والأسبوع {value4} أخف ليرتاح جسمك.',
  'For the {value1}: first {value2}, second {value3}, third {value4} kg.':
    '{value1}: الأولى {value2}، والثانية {value3}، والثالثة {value4} كجم.',
  "Your IPF class: {value1}{value2} kg. Don't lose water or weight fast to get into another class.":
    'فئتك في الاتحاد الدولي: {value1}{value2} كجم. لا تُنقص وزنك بسرعة ولا تحرم جسمك من الماء لتدخل فئة أخرى.',
  "You're welcome! I'm here if you need anything.": 'العفو! أنا هنا إن احتجت إلى شيء.',
  'Bye! See you at your next workout.': 'إلى اللقاء! أراك في تمرينك القادم.',
  "No problem. I'm here if you need anything.": 'لا بأس. أنا هنا إن احتجت إلى شيء.',
  "No jumping, no running and nothing else that's hard on your joints":
    'دون قفز أو جري أو حركات تجهد المفاصل',
  'Jumping and running allowed again': 'القفز والجري مسموح بهما مجددًا',
  'No floor exercises': 'دون تمارين على الأرض',
  'Floor exercises allowed again': 'تمارين الأرض مسموح بها مجددًا',
  'Food goal: gain muscle (eat a little more than you burn)':
    'هدف الطعام: زيادة العضلات (سعرات أكثر قليلًا مما تحرقه)',
  "These lifts aren't improving. How about one more set a week for this muscle? We'll look at it again in 4 weeks, and you can undo it any time.":
    'أوزانك في هذه الرفعات لا تزيد. ما رأيك في مجموعة إضافية لهذه العضلة كل أسبوع؟ نراجعها بعد ٤ أسابيع، ويمكنك التراجع في أي وقت.',
  'In this order: {value1}. Then from the start again, with your new numbers.':
    'الترتيب: {value1}، ثم نعيد من البداية بأرقامك الجديدة.',
  'In the last 4 weeks, you kept going to your last possible rep in {share}% of the sets you rated for effort.':
    'في آخر ٤ أسابيع واصلت حتى آخر تكرار تستطيعه في {share}٪ من المجموعات التي قدّرت جهدها.',
  'No workouts logged yet.': 'لم تسجّل أي تمرين بعد.',
  'View training': 'اعرض التمرين',
  'View your training plan': 'اعرض خطة التمرين',
  '{value1}: not trained for two weeks': '{value1}: دون تمرين منذ أسبوعين',
  'No sets for this muscle in the last 8 weeks. Target: {target} sets a week.':
    'لا مجموعات لهذه العضلة في آخر ٨ أسابيع. الهدف في الأسبوع: {target}.',
  'main lifts stay, support exercises change': 'الرفعات الأساسية ثابتة والتمارين المساعدة تتغير',
  'How are you feeling now?': 'كيف تشعر الآن؟',
  'How is the new meal plan going?': 'ما رأيك في خطة الطعام الجديدة؟',
  "How's it going with the muscles you're focusing on?": 'كيف حال العضلات التي تركّز عليها؟',
  "How's the change going?": 'ما رأيك في التعديل؟',
  'The weight goes down if you miss your rep target {value1}':
    'ينخفض وزن التمرين إن نقصت تكراراتك عن الهدف {value1}',
  'No heavy and light days': 'دون أيام ثقيلة وخفيفة',
  'from age 60, weights go up gently': 'من سن ٦٠ تكون زيادة الأوزان تدريجية',
  'no lighter week is running': 'لا أسبوع تخفيف الآن',
  'A test day with sets of 6 reps or more (you stop while you could still do one more)':
    'يوم لاختبار التكرارات (٦ أو أكثر، دون بلوغ أقصى قدرتك)',
  'Max test: several reps instead of one': 'الاختبار: عدة تكرارات بدلًا من تكرار واحد',
  'Give your {value1} more work for two weeks.': 'زد تمارين {value1} لمدة أسبوعين.',
  'Extras are part of the duration (slightly shorter strength workouts)':
    'الإضافات داخل وقت التمرين (وقت أقل قليلًا لتمارين القوة)',
  'Weighted pull-ups and dips once the bodyweight version is easy':
    'العقلة والمتوازي بوزن إضافي بعد أن يسهل عليك التمرين بوزن جسمك وحده',
  'Focus: strength (fewer reps at a harder level)': 'هدفك: القوة (تكرارات أقل على مستوى أصعب)',
  'Focus: muscle (8–12 reps or 15–30 s holds)': 'هدفك: العضلات (٨–١٢ تكرارًا أو ثبات ١٥–٣٠ ثانية)',
  'Focus: endurance (12–20 reps or 30–60 s holds)': 'هدفك: التحمّل (١٢–٢٠ تكرارًا أو ثبات ٣٠–٦٠ ثانية)',
  'Time, muscles, reps, equipment… without internet or AI':
    'مدة التمرين والعضلات والتكرارات والأجهزة… دون إنترنت أو ذكاء اصطناعي',
  'From this phone only • your changes stay': 'من هذا الهاتف فقط • تبقى تعديلاتك',
  'Tomorrow only': 'لتمرين الغد فقط',
  'Open “What can I cook?”': 'افتح «ماذا أطبخ؟»',
  'Send the rest to Smart Kivo': 'أرسل الباقي إلى كيفو الذكي',
  'Send to Kivo': 'أرسل إلى كيفو',
  'Send to Smart Kivo': 'أرسل إلى كيفو الذكي',
  'Low energy: fewer sets, and you stop each one earlier': 'طاقتك قليلة: مجموعات أقل، وتنهي كل مجموعة مبكرًا',
  'These muscles go back to their usual training.': 'تعود هذه العضلات إلى تدريبها المعتاد.',
  'The training blocks end, and your progress continues as usual.':
    'ستنتهي مراحل التمرين، وسيستمر تقدمك كالمعتاد.',
  'Trial for {value1}: reviewed every {value2}': 'تجربة على {value1}: نراجعها كل {value2}',
  'Thinking about your request…': 'أفكر في طلبك…',
  'End this focus and train all muscles as usual':
    'إنهاء التركيز على عضلات بعينها وتدريب كل العضلات كالمعتاد',
  '{name} may have stalled': 'يبدو أن أوزانك لا تزيد في {name}',
  '{name}: your weights have gone down lately': 'انخفضت أوزانك مؤخرًا في {name}',
  'Cardio style: steady (you can still talk)': 'نوع الكارديو: هادئ (يمكنك التحدث أثناءه)',
  'Cardio style: intervals': 'نوع الكارديو: تدريب متقطع',
  'Warm-up before training: {value1} min': 'إحماء قبل التمرين: {value1} د',
  'Back in your plan': 'في خطتك من جديد',
  'Back to your usual training': 'عدنا إلى التمرين المعتاد',
  'The weeks with less work for {value1} are over.': 'انتهت فترة تخفيف تمارين {value1}.',
  'You lift without knee sleeves or wraps': 'ترفع دون واقيات أو أربطة للركبتين',
  'You lift in knee sleeves': 'ترتدي واقيات الركبة عند الرفع',
  'You lift in knee wraps': 'تستخدم رباطًا ضاغطًا للركبة عند الرفع',
  'Max {value1}: {value2}': 'أقصى وزن في {value1}: {value2}',
  'Weights as a percentage of your training max': 'الأوزان نسبة من وزن التدريب الأقصى',
  'Weights set by feel (RPE)': 'الأوزان حسب إحساسك بالجهد (RPE)',
  'A max-test day': 'يوم اختبار أقصى وزن',
  'Max test: one rep, if possible': 'الاختبار: تكرار واحد إن أمكن',
  'Your weights go up more slowly': 'زيادة أبطأ في الأوزان',
  'Training style: gym + calisthenics hybrid': 'أسلوب التمرين: مزيج من رفع الأثقال والكالستنكس',
  "Mark what's there and what isn't": 'حدّد الأجهزة الموجودة وغير الموجودة',
  'Say hi to Coach Kivo': 'سلّم على المدرب كيفو',
  '{value1} in a row: nobody can take that from you. A new count starts this week.':
    '{value1} على التوالي، وهذا يُحسب لك. هذا الأسبوع بداية جديدة.',
  'Three days a week is enough to build muscle or lose weight, and four is fine. Train each muscle twice a week, with at least one day of rest for it in between. Take at least one day a week off.':
    'ثلاثة أيام في الأسبوع تكفي لبناء العضلات أو إنقاص الوزن، وأربعة جيدة. مرّن كل عضلة مرتين في الأسبوع، بينهما يوم راحة لها على الأقل. وخذ كل أسبوع يومًا واحدًا على الأقل دون أي تمرين.',
  'Training two days in a row is fine if you train different muscles. Take at least one day off a week.':
    'لا بأس بيومين متتاليين إن مرّنت في كل منهما عضلات مختلفة. وخذ يوم راحة واحدًا على الأقل في الأسبوع.',
  'For bigger muscles: 6 to 15 reps, 3 sets, 2 minutes of rest, and stop 1 to 3 reps before your limit. RIR means just that: how many reps you could still do. Your plan takes care of it.':
    'لزيادة حجم العضلات: من ٦ إلى ١٥ تكرارًا، و٣ مجموعات، وراحة دقيقتين، والتوقف قبل أقصى قدرتك بتكرار إلى ثلاثة. وهذا معنى الـRIR: عدد التكرارات التي لا تزال قادرًا عليها. وخطتك تراعي ذلك.',
  "Move for 5 minutes, then do one or two light sets of your first exercise: your heavy sets will feel easier, and you're less likely to get hurt. In a hurry? One light set will do. Keep long stretches for after the workout.":
    'تحرّك ٥ دقائق، ثم ابدأ أول حركة بمجموعة أو مجموعتين خفيفتين: تصبح المجموعات الثقيلة أسهل، ويقل احتمال الإصابة. وإن كنت مستعجلًا فتكفي مجموعة خفيفة واحدة. واترك الإطالة الطويلة لما بعد التمرين.',
  "Breathe out on the hard part, as you lift, push or pull. Breathe in on the way back. Don't hold your breath, especially if you're pregnant or have high blood pressure. When you run, just breathe naturally.":
    'أخرج الزفير في الجزء الصعب، وأنت ترفع أو تدفع أو تسحب، وخذ نفسًا وأنت تعود. لا تحبس أنفاسك، خصوصًا مع ضغط الدم المرتفع أو في أشهر الحمل. وفي الجري تنفّس كما يريحك.',
  'Protein: {average} of {target} g a day on average (days with all food logged: {days}).':
    'البروتين: المتوسط {average} من {target} جم (الأيام التي سجّلت طعامها كله: {days}).',
  'On average you eat {average} g of protein a day; your target is {target} g. Days when you logged all your protein: {days}.':
    'المتوسط {average} جم من البروتين في اليوم، وهدفك {target} جم. عدد الأيام التي سجّلت فيها البروتين كاملًا: {days}.',
  'On average you log {average} kcal a day; your target is {target} kcal. Days logged in full, with all calories known: {days}.':
    'متوسط ما تسجّله {average} سعرة في اليوم، وهدفك {target} سعرة. حسبنا المتوسط من الأيام التي سجّلتها كاملة ونعرف كل سعراتها: {days}.',
  "None of the meals I suggest has pork or alcohol. When you buy meat or chicken, check that it's halal.":
    'كل الوجبات التي أقترحها خالية من الخنزير والكحول. أما اللحم والدجاج، فتأكد عند الشراء أنهما حلال.',
  "That's your training style. You'll find everything about it here.": 'هذا أسلوب تمرينك، وكل ما يخصه هنا.',
  "That's already your training style.": 'هذا أسلوب تمرينك الحالي أصلًا.',
  'How many sets or reps? Say “3 sets” or “8 to 12 reps”.':
    'كم مجموعة أو كم تكرارًا؟ قل «٣ مجموعات» أو «من ٨ إلى ١٢ تكرارًا».',
  'How long should the rest be? For example, say “90 seconds”.':
    'كم تريد أن تكون مدة الراحة؟ قل مثلًا «دقيقة ونصف».',
  'That day is already a training day in your plan.': 'هذا يوم تمرين في خطتك أصلًا.',
  'The maximum is 6 days; keep at least one rest day a week.':
    'الحد الأقصى ٦ أيام؛ اترك يوم راحة واحدًا على الأقل في الأسبوع.',
  '{muscle} weekly target: {from} → {to} sets': 'مجموعات {muscle} في الأسبوع: {to} بدلًا من {from}',
  'starting to train at an older age': 'بدء التمرين في سن متقدمة',
  "WOD format: {value1}, if it's safe and right for your level.":
    'نوع الـWOD: {value1}، إن كان آمنًا ومناسبًا لمستواك.',
  'All through the plan: extra sets for {value1}; the rest stays as it is.':
    'في الخطة كلها: مجموعات إضافية لتمرين {value1}، والباقي كما هو.',
  'You logged no food in the 7 days before today.': 'لم تسجّل أي طعام في الأيام السبعة التي سبقت اليوم.',
  'In the 7 days before today you logged food on {value1}, and marked {value2} as complete.':
    'من الأيام السبعة الماضية، عدد ما سجّلت فيه طعامًا: {value1}، والمكتمل منها: {value2}.',
  'The workouts are too long': 'التمرين طويل جدًا',
  'End of the lift': 'نهاية الرفعة',
  'Quiet hours are one period each night. For other times, silence your phone, or choose to get just one notification a day, at a time that suits you.':
    'ساعات الهدوء فترة واحدة في اليوم، وهي ليلًا. إن أردت الهدوء في وقت آخر فأسكت تنبيهات هاتفك، أو اجعل التنبيه مرة واحدة في اليوم في موعد يناسبك.',
  'how your week was': 'حصيلة أسبوعك',
  'at the bottom': 'في أسفل الحركة (بداية الصعود)',
  'Meals that take up to {value1} min to cook': 'وجبات تُطبخ في {value1} د على الأكثر',
  'training a muscle more, or less': 'تمارين أكثر أو أقل لعضلة',
  "Your training days aren't tied to a place. Before you start, choose the place at the top of the workout page, and the workout will use the equipment there. Add your places here: {path}.":
    'أيام تمرينك غير مرتبطة بمكان. قبل أن تبدأ، اختر المكان من أعلى صفحة التمرين، وسنعدّ تمرينك بحسب أجهزته. أضف أماكنك هنا: {path}.',
  "This is for {time}. After that, I'll ask whether to change it back.":
    'المدة: {time}، وبعدها سأسألك هل نعيد كل شيء كما كان.',
  'The change starts as soon as you confirm. If you want it to start on {day}, confirm it on that day.':
    'يبدأ التعديل فور موافقتك. إن أردته ابتداءً من {day} فوافق عليه في ذلك اليوم.',
  "This change is for {time}. When the time is up, tell me, and I'll change it back.":
    'المدة: {time}، وبعدها أخبرني لأعيد كل شيء كما كان.',
  "That can only be changed for all exercises together. To choose a day's exercises, with the sets and reps of each, make a routine of your own here: {path}.":
    'لا يتغير هذا إلا لكل التمارين معًا. لاختيار تمارين يوم معيّن، ومجموعات كل تمرين وتكراراته، أنشئ روتينًا لك هنا: {path}.',
  "Your plan's workouts come in order and aren't tied to weekdays. To train a muscle on a certain day, make a routine for it here: {path}, and start it on that day.":
    'تأتي تمارين خطتك بالترتيب ولا ترتبط بأيام الأسبوع. لتدريب عضلة في يوم معيّن، أنشئ لها روتينًا هنا: {path}، وابدأه في ذلك اليوم.',
  "There's no stretching or mobility in your plan right now.": 'لا توجد تمارين مرونة أو إطالة في خطتك الآن.',
  'You do fewer sets today. Stop each one a rep earlier than usual.':
    'مجموعاتك اليوم أقل. توقف في كل مجموعة قبل المعتاد بتكرار واحد.',
  'meals that take longer to cook': 'وجبات يستغرق طبخها وقتًا أطول',
  'A temporary change to your program has ended.': 'انتهى تعديل مؤقت في برنامجك.',
  'going back to your usual food budget': 'العودة إلى ميزانية الطعام المعتادة',
  'training while fasting': 'التمرين أثناء الصيام',
  "I can't remind you just once, but your phone's alarm or calendar can. What I can do is remind you before every workout.":
    'لا أستطيع ضبط تذكير لمرة واحدة، لكن يمكنك ضبطه من المنبّه أو التقويم على هاتفك. أما أنا فيمكنني تذكيرك قبل كل تمرين.',
  'the program as it was before': 'عودة البرنامج إلى ما كان عليه',
  'more bodyweight exercises': 'تمارين أكثر بوزن الجسم',
  'How many days a week suit you?': 'كم يومًا في الأسبوع يناسبك؟',
  'when your next workout is': 'موعد تمرينك القادم',
  '{value1}, snacks: {value2}': '{value1}، والوجبات الخفيفة: {value2}',
  'Snacks a day: {snacks}': 'الوجبات الخفيفة في اليوم: {snacks}',
  'what time you train': 'وقت تمرينك',
  'which days you train on': 'الأيام التي تتمرن فيها',
  'Which days suit you?': 'أي الأيام تناسبك؟',
  'All right, the carbs in your meals stay as they are.': 'حسنًا، الكربوهيدرات في وجباتك كما هي.',
  'quick meals': 'وجبات سريعة التحضير',
  'Last time: {days} ago.': 'آخر مرة: قبل {days}.',
  'That makes your {value1} max about {value2}.': 'أي أن أقصى وزن ترفعه في {value1} هو نحو {value2}.',
  "when you'll see results": 'موعد ظهور النتيجة',
  'No muscle gets extra work right now.': 'لا تمرين إضافي لأي عضلة الآن.',
  'You have no training block right now.': 'لا توجد مراحل تمرين جارية الآن.',
  'Back to regular meals, no fasting': 'العودة إلى الوجبات العادية دون صيام',
  'All right, your meals are planned without fasting.': 'حسنًا، خطة طعامك دون صيام.',
  '{en}: log some sets or enter a max first.': '{en}: سجّل مجموعات أو أدخل أقصى وزن أولًا.',
  'Third {en} attempt: {third} kg.': 'المحاولة الثالثة في {en}: {third} كجم.',
  'Which do you want most: strength, muscle size or endurance?':
    'ما الأهم لديك: القوة أم حجم العضلات أم التحمّل؟',
  'The time we agreed on is over: {en} may be in your workouts again.':
    'انتهت الفترة التي اتفقنا عليها: قد يعود {en} إلى تمارينك.',
  'This change is for {time}; then everything goes back to how it was.':
    'المدة: {time}، وبعدها يعود كل شيء تلقائيًا كما كان.',
  'No weekly cardio target (and no reminders for it)': 'دون هدف كارديو أسبوعي، ودون تذكير به',
  'whether lifting is safe': 'سلامة تمارين الأوزان',
  'I can also check a video of one of your sets here:': 'ويمكنني أيضًا مراجعة فيديو لك هنا:',
  'turning spoken help on or off': 'تشغيل صوت التمرين أو إيقافه',
  'What time should I remind you to train?': 'في أي ساعة أذكّرك بالتمرين؟',
  'Check your food log for the last 7 days': 'راجع سجل طعامك في آخر ٧ أيام',
  'Your meal plan is here: {path}.': 'خطة طعامك هنا: {path}.',
  'Your shopping list is part of the meal plan: {path} → Shopping.':
    'قائمة مشترياتك جزء من خطة الطعام: {path} ← المشتريات.',
  'your shopping list': 'قائمة المشتريات',
  'Which one do you mean?': 'أيّها تقصد؟',
  'You can change your training days, duration, sets and rest here: {path}.':
    'اضبط أيامك ومدة التمرين والمجموعات والراحة من هنا: {path}.',
  'You can set your meals and your way of eating here: {path}.': 'تُضبط وجباتك ونظامك الغذائي من هنا: {path}.',
  'The places where you train, and their equipment, are set here: {path}.':
    'تُضبط أماكن تمرينك وأجهزتها من هنا: {path}.',
  'Your notifications and their times are set here: {path}.': 'تُضبط التنبيهات ومواعيدها من هنا: {path}.',
  "I can't set that for a single meal. In your meal plan, you can swap the meal for one that suits you: {path}.":
    'لا يمكنني ضبط ذلك لوجبة واحدة. اختر بدلًا منها وجبة تناسبك من خطة وجباتك: {path}.',
  'All right: you train today and rest tomorrow.': 'حسنًا، تتمرن اليوم، وغدًا راحة.',
  'Notifications: at most {value1} a day': 'التنبيهات: {value1} في اليوم على الأكثر',
  "{value1} workout: {value2}, just this once; your program's style stays the same.":
    'سيكون {value1} {value2} هذه المرة فقط؛ أسلوب برنامجك كما هو.',
  'Reps, sets and rest go back to what is usual for your goal':
    'تعود التكرارات وعدد المجموعات والراحة إلى المعتاد لهدفك',
  'no jumping, no floor exercises, or no lifting overhead':
    'دون قفز، أو دون تمارين على الأرض، أو دون رفع فوق الرأس',
  "To choose the muscles for tomorrow's workout, open the Workout tab tomorrow, tap “{value1}”, then “Choose the muscles”. Your plan stays the same.":
    'لاختيار عضلات تمرين الغد، افتح غدًا صفحة التمرين واضغط «{value1}» ثم «اختر العضلات». خطتك كما هي.',
  "I'll put today's workout together right here, for {muscles}. Your plan stays the same.":
    'سأجهّز لك هنا تمرين اليوم لهذه العضلات: {muscles}. خطتك كما هي.',
  "Choose today's muscles here. Your plan stays the same.": 'اختر عضلات اليوم من هنا. ستبقى خطتك كما هي.',
  'Add the place with its equipment here: {path}. Your whole plan will then use that equipment.':
    'أضف المكان بأجهزته هنا: {path}، وسأضبط خطتك كلها لتناسبه.',
  'All right, your plan has all kinds of food.': 'حسنًا، خطتك فيها كل أنواع الطعام.',
  'You can log it here: {path}.': 'يمكنك تسجيله هنا: {path}.',
  'eating all kinds of food again': 'العودة إلى كل الأطعمة',
  'ending extra work for a muscle, or ending the training blocks':
    'إيقاف التمرين الإضافي لعضلة، أو إيقاف مراحل التمرين',
  'to hide the mascot': 'إخفاء كيفو',
  'cardio or weights': 'الكارديو أم الأوزان',
  'strength training for women': 'تمارين القوة للنساء',
  'machines or free weights': 'الأجهزة أم الأوزان الحرة',
  'functional training': 'التمارين الوظيفية',
  'exercises for several muscles or for one': 'تمارين لعدة عضلات أو لعضلة واحدة',
  'Great! Your workout is waiting for you.': 'أحسنت! تمرينك في انتظارك.',
  'Good! To end the days off that we agreed on, go here: {path}.':
    'جيد! يمكنك إلغاء أيام الراحة التي اتفقنا عليها من هنا: {path}.',
  'undoing the last change': 'التراجع عن آخر تعديل',
  'the changes in your program right now': 'التعديلات السارية على برنامجك',
  'you slept badly': 'كان نومك سيئًا',
  "an exercise where you're stuck": 'أوزان توقفت عن الزيادة',
  'how many exercises a workout has': 'عدد الحركات في التمرين',
  'a lighter workout today': 'تمرين أخف اليوم',
  'you have lots of energy today': 'طاقتك عالية اليوم',
  'Quick meals ({minutes} min)': 'وجبات سريعة التحضير ({minutes} د)',
  'Lighter week done': 'انتهى أسبوع التخفيف',
  'Back in the plan: {value1}': 'إعادة إلى الخطة: {value1}',
  'Workout formula back to the usual settings': 'عودة معادلة التمرين إلى الإعدادات المعتادة',
  'Movements allowed again: {value1}': 'حركات مسموح بها من جديد: {value1}',
  'in place of the current change': 'بدلًا من التعديل الحالي',
  'End the current focus and train all muscles as usual': 'إنهاء التركيز الحالي وتدريب كل العضلات كالمعتاد',
  'My legs are weak in the photos': 'تبدو ساقاي ضعيفتين في الصور',
  'Stop the cardio': 'أوقف الكارديو',
  'Tap “Add exercise” at the end of the workout page.': 'اضغط «أضف تمرينًا» في نهاية صفحة التمرين.',
  'a food you want back in your meals': 'إعادة طعام إلى وجباتك',
  'Back to the usual carbs': 'الكربوهيدرات كالمعتاد',
  'the carbs in your meals': 'الكربوهيدرات في وجباتك',
  'an exercise you want back': 'إعادة تمرين إلى الخطة',
  'mid-range': 'المنتصف',
  'off the chest': 'بداية الرفع عن الصدر',
  'end of the lift': 'نهاية الرفعة',
  '{value1} options for the same muscles: {value2}.': 'بدائل {value1} للعضلات نفسها: {value2}.',
  'A new exercise starts light, and its first set shows which weight suits you.':
    'يبدأ البديل الجديد بوزن خفيف، ومجموعته الأولى تبيّن لنا الوزن المناسب لك.',
  'Your program is already set to {value1} a week.': 'برنامجك مبني بالفعل على {value1} في الأسبوع.',
  "You're already in a lighter week. It lasts until {value1}.":
    'أسبوع التخفيف بدأ بالفعل، ويستمر حتى {value1}.',
  "you're already in a lighter week": 'أنت في أسبوع تخفيف بالفعل',
  'Lifting tempo: slow (3 s on the way down)': 'سرعة التكرار: بطيئة، نزول في ٣ ثوانٍ',
  'Lifting tempo: standard (2 s on the way down)': 'سرعة التكرار: عادية (النزول في ثانيتين)',
  'Lifting tempo: hidden': 'سرعة التكرار: مخفية',
  'Back to regular weight training': 'العودة إلى تمرين الأوزان المعتاد',
  'You already have 3 trainers, which is the limit. Stop sharing with one to add another.':
    'لديك ٣ مدربين، وهذا هو الحد. أوقف المشاركة مع أحدهم لتضيف غيره.',
  'Write to Kivo…': 'اكتب إلى كيفو…',
  'Message Kivo': 'اكتب إلى كيفو',
  'A real person you add with an invite code • not Kivo': 'شخص حقيقي تضيفه برمز دعوة • ليس كيفو',
  'Prefer one of these?': 'هل تفضّل أحد هذه الخيارات؟',
  "I'll log the score: {value1}.{value2}": 'سأسجّل النتيجة: {value1}.{value2}',
  'Your {value1} max: {value2}.': 'أقصى وزن في {value1}: {value2}.',
  '{value1} {value2} full weeks in a row. Keep it going!': '{value1} {value2} من الالتزام على التوالي، واصل!',
  pool: 'مسبح',
  "You don't lose muscle in a week or two off. After that, strength slowly drops, but it comes back faster than you first built it. Muscle never turns into fat.":
    'لن تخسر عضلات في أسبوع أو أسبوعين من الراحة. بعد ذلك تقل القوة تدريجيًا، وتستعيدها أسرع مما اكتسبتها أول مرة. والعضلات لا تتحول إلى دهون أبدًا.',
  'what is said to burn fat': 'أشياء يقال إنها تحرق الدهون',
  'No drink, spice or belt burns fat, not even lemon or green tea. Sweating and saunas only take off water, and that comes back. You lose fat over time, with a little less food and more movement.':
    'لا يحرق الدهون أي مشروب أو بهار أو حزام، ولا حتى الليمون أو الشاي الأخضر. والعرق والساونا ينقصان ماء الجسم فقط، وهو يعود. تنقص الدهون مع الوقت، بطعام أقل قليلًا وحركة أكثر.',
  "For lifting, all you need is shoes with flat, firm soles. Gloves are only for comfort. A belt helps with very heavy weights, but doesn't replace good form.":
    'لتمارين الأوزان لا تحتاج إلا إلى حذاء بنعل مستوٍ وصلب. القفازات تريح يديك فقط. والحزام يفيد مع الأوزان الثقيلة جدًا، ولا يغني عن الأداء الصحيح.',
  "With nothing but a runny nose or a mild headache, a light workout is fine. If you have a fever, a bad cough or an aching body, or you're taking antibiotics, rest until you feel well, and come back gently. If your chest hurts or you're short of breath, see a doctor today; if the pain is strong or you can't get your breath, call an ambulance. If you get a sudden, very strong headache, go to an emergency department now.":
    'إن لم يكن لديك إلا رشح أو صداع خفيف فلا بأس بتمرين خفيف. أما مع الحمى أو السعال الشديد أو آلام الجسم أو تناول مضاد حيوي، فاسترح حتى تتعافى، ثم ارجع تدريجيًا. وإن آلمك صدرك أو ضاق نفَسك فاذهب اليوم إلى طبيب؛ وإن اشتد الألم أو لم تستطع التقاط أنفاسك فاتصل بالإسعاف. وإن أصابك فجأة صداع شديد جدًا فاذهب إلى الطوارئ حالًا.',
  'Both build muscle equally well. Machines are easier to learn; dumbbells and barbells train your balance too. Tell me if you want more of one kind in your plan.':
    'كلاهما يبني العضلات بالقدر نفسه. الأجهزة أسهل تعلّمًا، والدمبل والبار يمرّنان توازنك أيضًا. إن أردت المزيد من أحدهما في خطتك فأخبرني.',
  'The plan works out the size of each meal from your goal. You can change the number of meals, or swap a meal for a lighter one, here: {path}.':
    'الخطة تحسب حجم كل وجبة بناءً على هدفك. يمكنك تغيير عدد الوجبات أو استبدال وجبة بأخف منها هنا: {path}.',
  "I can't change that in your meal plan myself. Smart Kivo may know how: ask under “Adjust your plan”.":
    'لا أستطيع تغيير هذا بنفسي في خطة طعامك. قد يستطيع كيفو الذكي ذلك: جرّبه من «عدّل خطتك».',
  'A superset is two exercises one after the other: you rest after both, not in between.':
    'المجموعة المزدوجة تمرينان متتاليان بلا راحة بينهما، والراحة بعدهما.',
  'A drop set comes right after your last set: you take weight off and keep lifting without a rest.':
    'المجموعة المتناقصة تأتي بعد آخر مجموعة مباشرة: تخفف الوزن وتواصل الرفع بلا راحة.',
  'Progressive overload means adding a little weight or a few reps over time, so that your body keeps adapting. Your plan does it for you.':
    'التحميل التدريجي يعني أن تزيد الوزن أو التكرارات قليلًا مع الوقت كي يستمر جسمك في التطور. خطتك تفعل ذلك عنك.',
  'A compound exercise works several muscles together, like the squat. An isolation exercise works only one, like the curl.':
    'التمرين المركّب يمرّن عدة عضلات معًا، مثل السكوات. وتمرين العزل يمرّن عضلة واحدة، مثل ثني الذراع.',
  'A calorie deficit means that you eat a little less than your body uses, so your weight goes down.':
    'عجز السعرات هو أن تأكل أقل قليلًا مما يستهلكه جسمك، فينقص وزنك.',
  "BMI is a number calculated from your weight and height. It can't tell muscle from fat, so it says little about people who lift.":
    'مؤشر كتلة الجسم رقم يُحسب من وزنك وطولك. لا يميّز بين العضلات والدهون، فليس مقياسًا جيدًا لمن يتمرن بالأوزان.',
  'Here you can set the time of the workout reminder and the quiet hours, and turn the other notifications on or off: {path}.':
    'هنا يمكنك ضبط موعد التذكير بالتمرين وساعات الهدوء، وتشغيل التنبيهات الأخرى أو إيقافها: {path}.',
  'Tap “Home” at the bottom to go to the first page. The arrow at the top takes you one page back. Nothing changes until you agree, and no single tap deletes everything.':
    'اضغط «الرئيسية» في الأسفل لتعود إلى الصفحة الأولى. والسهم في الأعلى يعيدك إلى الصفحة السابقة. ولا يتغير شيء قبل موافقتك، ولا تكفي ضغطة واحدة لحذف كل شيء.',
  'This change was only temporary.': 'كان هذا التعديل مؤقتًا.',
  'That change is over': 'انتهت مدة التعديل',
  'No training blocks': 'دون مراحل تدريبية',
  "Tomorrow's": 'تمرين الغد',
  'All right! Until when? Name a day or a date, such as “until the 20th”.':
    'حسنًا! إلى متى؟ اذكر يومًا أو تاريخًا، مثل «حتى يوم ٢٠».',
  "Want to train while you're away? Under “Workout”, tap “Kivo builds a workout” and choose the equipment you have.":
    'هل تريد أن تتمرن وأنت بعيد عن بيتك؟ من صفحة التمرين اضغط «يجهّز لك كيفو تمرينًا» واختر الأجهزة التي لديك.',
  "That changes all your carbs: I can't reduce just one food.":
    'أستطيع تقليل الكربوهيدرات عمومًا، لا تقليل طعام واحد منها.',
  "I can't set how often a single food comes up, but I can leave it out. Shall I?":
    'لا أستطيع التحكم في عدد مرات ظهور طعام بعينه في وجباتك، لكن يمكنني استبعاده. هل أستبعده؟',
  'Leave it out altogether': 'استبعده تمامًا',
  "I can't make a food come up less often, but I can leave it out: say “no” and its name.":
    'لا أستطيع تقليل طعام بعينه في وجباتك، لكن يمكنني استبعاده: قل «بلا» ثم اسم الطعام.',
  'RPE is how hard a set was, out of 10: at 8 you had 2 reps left, at 10 none.':
    'الـRPE رقم لصعوبة المجموعة، من ١ إلى ١٠: عند ٨ بقي لديك تكراران، وعند ١٠ لم يبقَ أي تكرار.',
  'RIR means reps in reserve: how many more reps you could have done when you ended a set.':
    'الـRIR هو عدد التكرارات التي كان بإمكانك إضافتها حين أنهيت المجموعة.',
  '1RM is the heaviest weight that you can lift once.': 'الـ1RM هو أثقل وزن يمكنك رفعه مرة واحدة.',
  "A PR is a personal record: the best you've ever done in an exercise.":
    'الـPR هو رقمك الشخصي، أي أفضل رقم بلغته في تمرين ما.',
  'A deload is a lighter week: fewer sets and lighter weights, so that your body rests and you can keep going.':
    'الديلود أسبوع تخفيف: مجموعات أقل وأوزان أخف، ليرتاح جسمك ثم تواصل التقدم.',
  "Hypertrophy means muscle growth. If that's what you want, choose the goal “Muscle” in your program.":
    'الهايبرتروفي هو نمو العضلة. إن كان هذا ما تريده، فاختر هدف «عضلات» في برنامجك.',
  'Push, pull, legs: one workout for the muscles that push (chest, shoulders, triceps), one for those that pull (back, biceps), and one for the legs.':
    'دفع وسحب وأرجل: يوم لعضلات الدفع (الصدر والكتفان والترايسبس)، ويوم للسحب (الظهر والبايسبس)، ويوم للساقين.',
  'Upper/lower: one workout for the upper half of the body, the next for the legs.':
    'تقسيم علوي وسفلي: يوم للنصف العلوي من الجسم، ويوم للساقين.',
  'Macros are the protein, carbs and fat in your food.':
    'المغذيات الكبرى هي البروتين والكربوهيدرات والدهون في طعامك.',
  'Bulking is eating a little more, so that muscle grows. Cutting is eating a little less, so that fat goes.':
    'التضخيم أن تأكل أكثر قليلًا لتنمو عضلاتك، والتنشيف أن تأكل أقل قليلًا لتقل دهونك.',
  'Carbs are starch and sugar, the fuel for your workouts. You get them from {starchFoods}.':
    'الكربوهيدرات هي النشويات والسكر، وهي وقود تمرينك. تجدها في {starchFoods}.',
  'how close you go to your limit': 'مدى اقترابك من أقصى قدرتك',
  'How many reps do you want to have left when you stop a set? From 0 (your last possible rep) to 4.':
    'كم تكرارًا تريد أن يبقى لديك حين توقف المجموعة؟ من ٠ (لا تستطيع تكرارًا آخر) إلى ٤.',
  'All sets are done! Now finish the workout to save it.': 'انتهت كل المجموعات! بقي أن تنهي التمرين ليُحفظ.',
  "Missed yesterday's workout? No problem: your next one is on {value1}.":
    'فاتك تمرين أمس؟ لا بأس، تمرينك القادم يوم {value1}.',
  'Missed a workout? Do it today if you like. The next one is on {value1}.':
    'فاتك تمرين؟ عوّضه اليوم إن أردت. وتمرينك التالي يوم {value1}.',
  "Missed yesterday's workout? No problem. Just carry on from here.":
    'فاتك تمرين أمس؟ لا بأس، تابع من حيث توقفت.',
  "Your plan already uses the equipment at the place where you train. If you're going to train somewhere new, add that place with its equipment here: {path}.":
    'خطتك مبنية بالفعل على أجهزة مكانك. إن كنت ستتمرن في مكان جديد فأضفه بأجهزته هنا: {path}.',
  "You haven't trained on a {value1} lately. Move that day's workout to {value2}?":
    'لم تتمرن يوم {value1} في الفترة الأخيرة. هل ننقل التمرين إلى يوم {value2}؟',
  'A bit more work for {value1}, with a check every {value2}':
    'زيادة بسيطة في تمارين {value1}، ونراجعها كل {value2}',
  'the same number of reps each time': 'التكرارات نفسها كل مرة',
  'From your workout log: days, time and effort compared with the plan.':
    'من سجل التمارين: الأيام والوقت والجهد مقارنةً بالخطة.',
  'hiding Kivo or bringing him back': 'إخفاء كيفو أو إظهاره',
  'the effort scale: RPE or RIR': 'مقياس الجهد: RPE أو RIR',
  'one meal bigger than another': 'وجبة أكبر أو أصغر من الأخرى',
  'The weights you lift go up faster': 'زيادة أسرع في الأوزان',
  '{value1}-week blocks: harder every week, then a lighter one to finish':
    'مراحل من {value1} أسابيع: يزداد الجهد كل أسبوع، والأخير للتخفيف',
  'Mostly the same exercises': 'التمارين نفسها معظم الوقت',
  'Variety: mostly the same exercises': 'التنويع: التمارين نفسها معظم الوقت',
  'Keep the same exercises for longer': 'الإبقاء على التمارين نفسها مدة أطول',
  "a food's calories and protein": 'السعرات والبروتين في طعام معيّن',
  'where to start a workout': 'من أين تبدأ التمرين',
  "Under “Home” or “Workout”, tap “Start workout”. You get today's exercises in order, with a picture of each. Start here:":
    'في «الرئيسية» أو «التمرين» اضغط «ابدأ التمرين». ستجد تمارين اليوم مرتبة، ومع كل تمرين صورته. من هنا:',
  'talking to Kivo out loud': 'التحدث إلى كيفو بصوتك',
  'Yes. Tap the mic on your keyboard, speak, then send the message. To hear my answers, turn on “Read replies aloud” in the menu at the top.':
    'نعم. اضغط الميكروفون في لوحة المفاتيح وتكلم ثم أرسل. ولتسمع ردودي شغّل «اقرأ الردود بصوت مسموع» من القائمة في الأعلى.',
  'how to add a warm-up set': 'إضافة مجموعة إحماء',
  "In the workout, tap the three dots beside the exercise and choose “Warm-up set”. It doesn't count in your records.":
    'أثناء التمرين اضغط على النقاط الثلاث بجانب اسم الحركة واختر «مجموعة إحماء». ولا تُحتسب هذه المجموعة في أرقامك الشخصية.',
  'the plate calculator': 'حاسبة الأقراص',
  'There is a plate calculator. On a barbell exercise, tap the three dots, then “How to log the weight”, then “Plates per side”. 100 kg with a 20 kg bar, for example, is 40 kg on each side.':
    'توجد حاسبة أقراص. في تمرين البار اضغط النقاط الثلاث، ثم «كيف تسجّل الوزن»، ثم «الأقراص لكل جانب». مثلًا ١٠٠ كجم ببار ٢٠ كجم تعني ٤٠ كجم في كل جانب.',
  'how to log your effort': 'تسجيل جهدك',
  "In the workout, tap “Effort details” under the sets, choose RPE or RIR, and enter the number beside the reps. It's optional.":
    'في التمرين اضغط «تفاصيل الجهد» تحت المجموعات، واختر RPE أو RIR، واكتب الرقم بجانب التكرارات. وهذا اختياري.',
  'ending a workout early': 'إنهاء التمرين مبكرًا',
  'Everything you logged is kept, and if you have sets left, we ask you before the workout ends. If a number is wrong, correct it here:':
    'كل ما سجّلته محفوظ، وإن بقيت مجموعات فسنسألك قبل إنهاء التمرين. وإن كان أحد الأرقام خاطئًا فصحّحه هنا:',
  'your data on a new phone': 'بياناتك على هاتف جديد',
  'Your workouts and food are saved on your phone as you go. With an account, sign in on any phone to get them back. Without one, you lose them if you delete the app. Your account is here:':
    'تُحفظ تمارينك وطعامك على هاتفك أولًا بأول. إن كان لديك حساب فسجّل الدخول على أي هاتف لتستعيدها. ومن دون حساب ستفقدها إذا حذفت التطبيق. الحساب هنا:',
  'Velmo without an account': 'فيلمو من دون حساب',
  "You can train and log food without an account. With one, you also see the whole week's workouts ahead, get a backup of your data, and can add friends. If you want an account, create it here:":
    'يمكنك التمرّن وتسجيل الطعام من دون حساب. وبالحساب ترى أيضًا تمارين الأسبوع كله من أوله، وتحصل على نسخة احتياطية من بياناتك، ويمكنك إضافة أصدقائك. إن أردت حسابًا فأنشئه هنا:',
  'pausing the workout or the rest timer': 'إيقاف التمرين أو مؤقت الراحة',
  'At the end of the workout page, tap “Pause”, and later “Resume”. The rest timer ends when you tap “Skip”; you can also make it longer or shorter.':
    'في آخر صفحة التمرين اضغط «إيقاف مؤقت»، ثم «متابعة» حين تعود. وينتهي مؤقت الراحة حين تضغط «تخطَّ»، ويمكنك إطالته أو تقصيره.',
  'gems and levels': 'الجواهر والمستوى',
  "Gems reward consistency: 10 for each workout you finish, 25 for each badge. They aren't money and can't be spent. Your level rises with them.":
    'الجواهر تشجيع على الالتزام: ١٠ لكل تمرين تنهيه، و٢٥ لكل وسام. ليست مالًا ولا تُنفق، ويرتفع مستواك معها.',
  "changing today's exercises": 'تغيير تمارين اليوم',
  "During a workout, tap “Swap” to get a different exercise. The three dots beside an exercise's name let you remove or move it, and “Add exercise” is at the end of the page. To go to an exercise, tap its picture at the top.":
    'في التمرين اضغط «استبدل» لتحصل على تمرين آخر. ولإزالة تمرين أو نقله اضغط النقاط الثلاث بجانب اسمه، وفي آخر الصفحة تجد «أضف تمرينًا». وللانتقال إلى تمرين اضغط صورته في الأعلى.',
  'Velmo without internet': 'فيلمو من دون إنترنت',
  'Friends see only what you choose, never your weight, photos, food or our chats. Your progress photos stay on this phone unless you let the AI analyse them. With an account, our server keeps a backup of your workouts, food and weight. The AI gets messages and photos only if you agree; change that here: {path}.':
    'لا يرى أصدقاؤك إلا ما تختاره، ولا يرون أبدًا وزنك ولا صورك ولا طعامك ولا حديثنا. تبقى صور المتابعة على هاتفك ما لم توافق على أن يحللها الذكاء الاصطناعي. وإن كان لديك حساب، فخوادمنا تحفظ نسخة من تمارينك وطعامك ووزنك. ولا تصل رسائلك وصورك إلى الذكاء الاصطناعي إلا بموافقتك؛ يمكنك تغيير ذلك هنا: {path}.',
  "when you don't have the planned weight": 'إن لم يكن الوزن المطلوب لديك',
  'To gain weight, have protein in each meal, a bigger helping of rice or potatoes with a spoonful of olive oil, and a snack between meals.':
    'ليزيد وزنك: بروتين في كل وجبة، وحصة أكبر من الأرز أو البطاطس مع ملعقة من زيت الزيتون، ووجبة خفيفة بين الوجبات.',
  'Plenty of protein: {foods}.': 'أطعمة غنية بالبروتين: {foods}.',
  'Plenty of protein: {dear}. Cheaper: {cheap}.': 'أطعمة غنية بالبروتين: {dear}. والأرخص: {cheap}.',
  "Have one of these with each meal, and you'll get close to your target. Look up the protein in any food here:":
    'تناول واحدًا منها في كل وجبة، وستقترب من هدفك. وتجد كمية البروتين في أي طعام هنا:',
  'Do more reps, up to 20 or 25, take 3 seconds to lower the weight, or use one leg or one arm at a time. Muscles grow with light weights too, if you stop when you could do only 2 or 3 more reps. Got heavier weights now? Add them here, and your plan will use them:':
    'زد التكرارات حتى ٢٠ أو ٢٥، أو أنزل الوزن في ٣ ثوانٍ، أو تمرّن بساق واحدة أو ذراع واحدة. فالعضلات تكبر بالأوزان الخفيفة أيضًا، إن توقفت ولم يبقَ لديك إلا تكراران أو ثلاثة. هل أصبحت لديك أوزان أثقل؟ أضفها هنا لتستخدمها خطتك:',
  "Take the next lighter weight you have and do more reps. Or, if you can lift it, take the next heavier one and do fewer. Log what you really did. If you train at home, pick your weights here, and I'll use only those:":
    'خذ أقرب وزن أخف لديك وزد التكرارات، أو أقرب وزن أثقل بتكرارات أقل إن استطعت. وسجّل ما أديته فعلًا. وإن كنت تتمرن في البيت، فاختر أوزانك هنا ولن أطلب غيرها:',
  "Log only your own share, and judge it by eye: how many spoons of rice, and how many pieces of meat and bread. Type it in your own words under “Describe your food”; you don't need a scale. If you all eat from one dish, put your share on a plate of your own first. Log it here:":
    'قدّر بعينك ما تأكله أنت وحدك: كم ملعقة أرز، وكم قطعة لحم، وكم رغيفًا. اكتبه بكلماتك في «اكتب ما أكلته»، ولا حاجة إلى ميزان. وإن كنتم تأكلون من طبق واحد، فضع نصيبك في طبق خاص بك أولًا. سجّله هنا:',
  'Dishes that suit you are here: {path}.': 'أطباق تناسبك هنا: {path}.',
  'Find dishes with what you have at home here: {path}.': 'واختر أطباقًا مما لديك في البيت هنا: {path}.',
  "You don't have a meal plan yet. Open the page and we'll make one.":
    'لا توجد خطة طعام بعد. افتح الصفحة لنعدّها.',
  'Make half your plate vegetables, a quarter protein and a quarter starch: that fills you up without too many calories. For protein, have {plateFoods}. For starch, {energyFoods}.':
    'نصف طبقك خضار، وربعه بروتين، وربعه نشويات: هكذا تشبع دون سعرات زائدة. البروتين: {plateFoods}. النشويات: {energyFoods}.',
  "No, Velmo doesn't listen and doesn't use the microphone. If you talk instead of typing, your phone's own keyboard writes it down.":
    'لا، لا يستمع فيلمو إليك ولا يستخدم الميكروفون. إن تكلمت بدل الكتابة، فلوحة مفاتيح هاتفك هي التي تكتب كلامك.',
  'From your latest photo check-in': 'من آخر صور المتابعة',
  'Effort as RPE': 'الجهد بمقياس RPE',
  'A follow-up on a change that you and Kivo agreed on.': 'متابعة لتعديل اتفقت عليه مع كيفو.',
  'getting back to Home': 'العودة إلى الصفحة الرئيسية',
  'a break from training': 'التوقف عن التمرين فترة',
  'belts, gloves and shoes': 'الحزام والقفازات والحذاء',
  'training with a cold': 'التمرين مع نزلة برد',
  'turning on one kind of notification': 'تشغيل نوع من التنبيهات',
  "how long today's workout is": 'مدة تمرين اليوم فقط',
  'how long every workout takes': 'مدة التمرين في كل الأيام',
  'Fewer bodyweight exercises': 'عدد أقل من تمارين وزن الجسم',
  'mostly the same exercises': 'التمارين نفسها معظم الوقت',
  'pumpkin seeds': 'بذور القرع',
  'Extras are added on top of the duration': 'وقت الإضافات يُضاف إلى وقت التمرين',
  'Interval cardio': 'كارديو متقطع',
  'sore muscles': 'ألم العضلات',
  'protein powder': 'مسحوق البروتين',
  'training during your period': 'التمرين أثناء الدورة الشهرية',
  'High in saturated fat': 'دهون مشبعة كثيرة',
  'Your workouts already take {value1} minutes.': 'مدة تمرينك {value1} د بالفعل.',
  "the exercises in today's workout": 'تمارين اليوم',
  'Mobility after training: {value1} min': 'مرونة في نهاية التمرين: {value1} د',
  'logging a workout you forgot': 'تسجيل تمرين نسيته',
  'undoing a mistake in the workout': 'استرجاع ما أزلته من التمرين بالخطأ',
  'sharing a workout': 'مشاركة تمرينك',
  'two people with one account': 'شخصان بحساب واحد',
  "logging yesterday's meal again": 'تسجيل وجبة الأمس مرة أخرى',
  'going back to a workout you started, or ending it': 'العودة إلى تمرين بدأته، أو إنهاؤه',
  'the orange dot': 'النقطة البرتقالية',
  'focusing on several muscles': 'التركيز على أكثر من عضلة',
  'something on a page of the app': 'شيء في إحدى صفحات التطبيق',
  'your training weeks in a row': 'أسابيع التزامك المتتالية',
  'the rest timer': 'مؤقت الراحة',
  'No exercises are left out of your plan right now.': 'لا توجد تمارين مستبعدة من خطتك الآن.',
  'Custom equipment': 'أجهزة محددة',
  'New goal: {exercise} {load}': 'هدف جديد: {exercise} {load}',
  '{value1}: {value2}% less': '{value1}: أقل بنسبة {value2}٪',
  '{value1}: {value2}% more': '{value1}: أكثر بنسبة {value2}٪',
  'Next: {value1}{value2}, {value3}{value4}.': 'التالي: {value1}{value2}، {value3}{value4}.',
  'Everything goes back to how it was before the last change.': 'سنعيد كل شيء كما كان قبل آخر تعديل.',
  'I have a suggestion for you': 'لديّ اقتراح لك',
  'an injury that has healed': 'إصابة تعافيت منها',
  "Your plan comes in blocks of a few weeks: the effort rises from week to week, and the last week is lighter so that your body can rest. “Week 3 of 5” means you're in the third. After the last week a new block begins, and your weights carry on from where they are.":
    'خطتك مراحل، وكل مرحلة بضعة أسابيع: يزيد الجهد من أسبوع إلى آخر، والأسبوع الأخير أخف ليرتاح جسمك. «الأسبوع ٣ من ٥» يعني أنك في الثالث. وبعد الأخير تبدأ مرحلة جديدة، وتستمر أوزانك من حيث وصلت.',
  "You can't create an exercise, but the library is big: search by exercise, muscle or machine. If yours isn't there, log it as the closest one. To add an exercise to today's workout, tap “Add exercise” at the end of the workout page. The library is here:":
    'لا يمكنك إنشاء تمرين جديد، لكن المكتبة كبيرة: ابحث باسم التمرين أو العضلة أو الجهاز. وإن لم تجد تمرينك فسجّله باسم أقرب تمرين إليه. ولإضافة حركة إلى تمرين اليوم اضغط «أضف تمرينًا» في آخر صفحة التمرين. المكتبة هنا:',
  "Imported workouts are in your workout history with all the others. I use them to choose your weights, and they count towards your records. If you don't see any, import them under “Settings → Training”. Your history is here:":
    'تظهر التمارين المستوردة في سجل التمارين مع غيرها، ومنها نحسب أوزانك وأرقامك الشخصية. إن لم تجدها، فاستوردها من «الإعدادات ← التمرين». السجل هنا:',
  'The ring shows your food today: it fills up as you log, and the number inside is the calories you have left. The details are here:':
    'الدائرة تعرض طعام يومك وتمتلئ كلما سجّلت، والرقم داخلها هو ما بقي من سعراتك. التفاصيل هنا:',
  'You trained on the marked days; a dashed line around a day means that a workout is still to come. The other days are for rest, which never breaks your streak.':
    'تمرنت في الأيام التي عليها علامة، والأيام ذات الإطار المتقطع فيها تمرين قادم. والباقي للراحة، وهي لا تقطع التزامك أبدًا.',
  "The weekly quest counts how much of your week's plan you've done: your workouts, and the cardio and mobility in it. Once you've done it all, the week counts as full.":
    'مهمة الأسبوع تحسب ما أنجزته من خطة أسبوعك: تمارينك، والكارديو والمرونة إن كانا فيها. وحين تكملها يُحسب الأسبوع كاملًا.',
  'In the workout, tap the number of the set, then “Delete set”. Logged it by mistake? Tap its ✓ again. If the workout is over, correct it in your history:':
    'في التمرين اضغط على رقم المجموعة، ثم «احذف المجموعة». سجّلتها بالخطأ؟ اضغط على علامة ✓ مرة أخرى. وإن انتهى التمرين، فصحّحه من السجل:',
  "Change the weight in the next set, and the ones after it will follow. Sets that you've logged stay as they are.":
    'حين تغيّر الوزن في المجموعة التالية، يتغير في المجموعات التي بعدها أيضًا. أما ما سجّلته فيبقى كما هو.',
  'I work right on your phone, even offline. Smart Kivo uses AI: it understands harder questions and photos, and needs a connection, an account and your consent. You can give or withdraw it here:':
    'أجيبك من هاتفك، حتى دون إنترنت. أما كيفو الذكي فيستخدم الذكاء الاصطناعي: يفهم الأسئلة الأصعب والصور، ويحتاج إلى إنترنت وحساب وموافقتك. تجد موافقتك هنا:',
  "a confirmation email that didn't come": 'بريد التأكيد الذي لم يصل',
  'why we need your email': 'سبب حاجتنا إلى بريدك',
  "Your email lets you sign in on any phone and set a new password if you forget yours. If you don't have an account, we don't need your email. Your account is here:":
    'تدخل ببريدك إلى حسابك من أي هاتف، وتغيّر به كلمة المرور إن نسيتها. وإن لم يكن لك حساب، فلا نحتاج إلى بريدك. حسابك هنا:',
  'Velmo is made for Android phones. Before you change phones, sign in on this one, so that your data is saved. Then sign in on the new one, and your data comes back.':
    'فيلمو تطبيق لهواتف أندرويد. قبل أن تغيّر هاتفك، سجّل الدخول من هذا الهاتف لتُحفظ بياناتك. ثم سجّل الدخول من الهاتف الجديد، فتعود بياناتك.',
  "Most of Velmo runs on your phone without a connection. It's mainly the videos that use data and take up storage. You can make them wait for Wi-Fi, or delete them, here:":
    'تعمل معظم وظائف فيلمو على هاتفك دون إنترنت. والفيديوهات أكثر ما يستهلك البيانات والمساحة؛ اجعلها تنتظر الواي فاي أو احذفها من هنا:',
  "how to tell if you're improving": 'علامات تحسنك',
  "You're improving when you lift more, do more reps with the same weight, or find the same workout easier. Your numbers and a graph of each exercise are here:":
    'أنت تتحسن حين ترفع وزنًا أكبر، أو تؤدي تكرارات أكثر بالوزن نفسه، أو يصير التمرين نفسه أسهل عليك. أرقامك والرسم البياني لكل تمرين هنا:',
  'Once you reach the highest number of reps shown in every set, and could still do one or two more, the next workout adds weight by itself. Just log what you really did, and the plan follows.':
    'حين تبلغ في كل المجموعات أعلى عدد تكرارات مكتوب وتبقى لديك طاقة لتكرار أو اثنين، يزيد الوزن من تلقاء نفسه في المرة القادمة. سجّل ما أديته فعلًا، والخطة تتبعه.',
  'Yes. Under “Workout”, tap “Kivo builds a workout” and choose “Chair workout”: a whole workout with just a chair. To do all your workouts sitting down, turn on “I train sitting down (wheelchair or chair)” in Care mode:':
    'نعم. في «التمرين» اضغط «يجهّز لك كيفو تمرينًا» واختر «على الكرسي»: تمرين كامل بكرسي فقط. وإن أردت كل تمارينك وأنت جالس، فشغّل «أتمرن على كرسي (متحرك أو عادي)» في وضع العناية:',
  "Stairs and kneeling don't wear out a knee, and mild discomfort up to 3 out of 10 is fine. Go up with the good leg first, down with the bad one, and hold the rail. If kneeling hurts, put a cushion under your knee or sit on a chair. If the knee is swollen or gives way, see a doctor this week; if it can't hold you, see one today. Gentle exercises for it are here:":
    'الدرج والجثو على الركبتين لا يتلفان الركبة، والألم الخفيف حتى ٣ من ١٠ مقبول. اصعد بالساق السليمة أولًا وانزل بالتي تؤلمك، وأمسك بالدرابزين. إن آلمك الجثو على ركبتك، فضع تحتها وسادة أو اجلس على كرسي. وإن كانت ركبتك متورمة أو تخذلك فجأة فراجع طبيبًا هذا الأسبوع، وإن كانت لا تحملك فراجعه اليوم. تمارين هادئة لها هنا:',
  'That works. Your workouts use only the weights that you picked in “Places & equipment”, so change them there if you have others now. If they feel light, do more reps and take longer on the way down.':
    'هذا يكفي. تعتمد تمارينك على الأوزان التي اخترتها في «الأماكن والأجهزة» وحدها، فعدّلها هناك إن تغيّرت. وإن بدت خفيفة عليك، فزد التكرارات وأنزل الوزن ببطء في كل تكرار.',
  'This change is for every week, unless you choose “This week only”.':
    'سيتكرر هذا كل أسبوع، إلا إذا اخترت «هذا الأسبوع فقط».',
  'This week only': 'هذا الأسبوع فقط',
  "Each exercise has only one video, so you can't choose who's in it. The steps are written below it too. The settings for videos are here:":
    'لكل تمرين فيديو واحد، فلا يمكنك اختيار من يؤديه. والخطوات مكتوبة تحته أيضًا. إعدادات الفيديوهات هنا:',
  "What you gain in a few days is mostly water and food, not muscle or fat. If you gain up to a kilo (2 pounds) a month and the weights you lift go up too, a good part of it can be muscle. If you gain faster than that, it's mostly fat.":
    'زيادة الوزن خلال أيام قليلة معظمها ماء وطعام، لا عضلات ولا دهون. إن زاد وزنك كيلوغرامًا أو أقل في الشهر وزادت معه الأوزان التي ترفعها، فقد يكون جزء كبير من الزيادة عضلات. وما يأتي أسرع من ذلك معظمه دهون.',
  'when the pain will go away': 'متى يزول الألم',
  'What you gain in a few days is mostly water and food, neither muscle nor fat. If you gain up to a kilo (2 pounds) a month and the weights you lift go up too, a good part of it can be muscle. What comes faster is mostly fat.':
    'زيادة الوزن خلال أيام قليلة معظمها ماء وطعام، لا عضلات ولا دهون. إن زاد وزنك كيلوغرامًا أو أقل في الشهر وزادت معه الأوزان التي ترفعها، فقد يكون جزء كبير من الزيادة عضلات. وما يأتي أسرع من ذلك معظمه دهون.',
  'when a pain will go away': 'متى يزول الألم',
  "Nobody can tell you the exact day. Most joint pain settles within a few weeks if you keep moving gently and avoid what makes it worse. If it gets worse, or there's swelling or numbness, see a doctor right away. If it's no better after 2 weeks, see a doctor or physiotherapist. Gentle exercises for it are here:":
    'لا أحد يستطيع تحديد يوم بعينه. معظم آلام المفاصل تهدأ خلال أسابيع قليلة إن واصلت الحركة برفق وتجنبت ما يزيد ألمك. إن زاد الألم، أو ظهر تورم أو خدر، فاذهب إلى طبيب فورًا. وإن لم تتحسن بعد أسبوعين، فاذهب إلى طبيب أو اختصاصي علاج طبيعي. وهنا تمارين هادئة للمفاصل:',
  'Nobody can tell you the exact day. Your stage, and what it takes to reach the next one, are on the Care page:':
    'لا أحد يستطيع تحديد يوم بعينه. تعرض صفحة العناية مرحلتك الحالية، وما يلزم لبلوغ التالية:',
  "Walking, cycling and swimming are good for a knee: they don't wear it out, and they usually help a sore one. Begin with 10 minutes on flat ground and add a little each week. Mild discomfort up to 3 out of 10 is fine if it's gone the next day. If the knee is swollen or gives way, see a doctor this week; if you can't put your weight on it, see one today. Gentle exercises for it are here:":
    'المشي وركوب الدراجة والسباحة مفيدة للركبة: لا تتلفها، وغالبًا تريحها إن كانت متعبة. ابدأ بـ١٠ دقائق على أرض مستوية، وزد قليلًا كل أسبوع. الألم الخفيف حتى ٣ من ١٠ مقبول إن زال في اليوم التالي. وإن كانت ركبتك متورمة أو تخذلك فجأة فراجع طبيبًا هذا الأسبوع، وإن كانت لا تحملك فراجعه اليوم. تمارين هادئة لها هنا:',
  'It can take 8 minutes of a workout at most, not {minutes}.':
    'أقصى مدة لها في التمرين ٨ دقائق، لا {minutes}.',
  "Wear any clothes that you can move in. In the heat or with a headscarf, light fabric is best. At home you can train barefoot if the floor isn't slippery and you don't have diabetes; in a gym, you need shoes with firm soles. For floor exercises, a mat or a towel is enough.":
    'البس أي ملابس مريحة تتحرك فيها، والقماش الخفيف أفضل في الحر ومع الحجاب. في البيت يمكنك التمرن حافيًا على أرض غير زلقة، إلا إن كنت مصابًا بالسكري، وفي النادي البس حذاءً بنعل صلب. ولتمارين الأرض تكفي سجادة أو منشفة.',
  "You can, but you don't need to: one workout a day is enough. If you like, make the second a walk or a stretch, a few hours later, and don't train the same muscle twice in a day.":
    'يمكنك ذلك، لكنك لا تحتاج إليه: تمرين واحد في اليوم يكفي. وإن أحببت، فليكن الثاني مشيًا أو إطالة بعد بضع ساعات، ولا تمرّن العضلة نفسها مرتين في اليوم.',
  'No. You can leave out what Home calls “Light • optional”, and your plan stays as it is. Your next workout is still on its usual day.':
    'لا. يمكنك ترك ما تجد عليه «خفيف واختياري» في «الرئيسية»، وتبقى خطتك كما هي. وتمرينك القادم في موعده.',
  "Your muscles get stronger on rest days, so you don't have to do anything: sleep well and eat as usual. If you want to move, take a walk or stretch a little.":
    'في يوم الراحة تقوى عضلاتك، فلا يلزمك أن تفعل شيئًا: نم جيدًا وتناول طعامك المعتاد. وإن أردت الحركة، فامشِ أو مارس إطالة خفيفة.',
  "Cardio is good for your heart and your breathing, and you recover faster between sets. You don't have to run: a brisk half-hour walk on most days is enough. Don't want it? Tell me “no cardio”.":
    'الكارديو يقوّي قلبك وتنفسك، ويجعلك تستعيد نشاطك أسرع بين المجموعات. ولا يلزم أن تجري: يكفي المشي السريع نصف ساعة في معظم الأيام. وإن لم ترده فقل لي «بدون كارديو».',
  'whether to see a doctor first': 'استشارة طبيب قبل أن تبدأ',
  "If you're healthy, start light; no check-up is needed. Ask a doctor first if you have heart or kidney disease, diabetes or high blood pressure, if you're pregnant, or if your chest hurts or you get dizzy when you make an effort.":
    'إن كانت صحتك جيدة، فابدأ بتمرين خفيف دون فحص. واسأل طبيبًا أولًا إن كان لديك مرض في القلب أو الكلى، أو سكري أو ضغط دم مرتفع، أو كان الجهد يؤلم صدرك أو يصيبك بالدوار، وكذلك أثناء الحمل.',
  'the pain scale from 0 to 10': 'مقياس الألم من ٠ إلى ١٠',
  '0 means no pain at all, 10 the worst you can imagine. Enter the first number that comes to mind. Up to 3, carry on. From 4 to 6, make the movement smaller or skip it. At 7 or more, rest today, and see a doctor if it stays that high. If the pain is sharp or in your chest, stop, whatever the number.':
    '٠ يعني لا ألم إطلاقًا، و١٠ أشد ألم تتخيله. اكتب أول رقم يخطر ببالك. إن كان ٣ أو أقل فتابع كالمعتاد، ومن ٤ إلى ٦ صغّر الحركة أو اتركها، ومن ٧ استرح اليوم، وراجع طبيبًا إن بقي هكذا. وإن كان الألم حادًا أو في صدرك، فتوقف مهما كان الرقم.',
  'whether Velmo works': 'فائدة فيلمو',
  'No app makes you slimmer or stronger by itself: your food and your training do. Velmo gives you a food target and workouts that fit you, and shows your progress. Keep to it for a month and look at the difference.':
    'التطبيق وحده لا يُنقص وزنك ولا يقوّيك: طعامك وتمرينك يُحدثان الفرق. يعطيك فيلمو تمارين تناسبك وهدفًا لطعامك، ويريك تقدمك. التزم شهرًا وانظر إلى الفرق.',
  'whether Kivo is a doctor': 'هل كيفو طبيب',
  "No, I'm a coach inside the app, not a doctor. I help with training and food. For pain, illness or medicine, ask a doctor.":
    'لا، أنا مدرب داخل التطبيق ولست طبيبًا. أساعدك في التمرين والطعام. أما الألم والمرض والدواء فاسأل عنها طبيبًا.',
  'being spoken to as a man': 'مخاطبتكِ بصيغة المذكر',
  "One day over your calories does no harm: what matters is the whole week. Don't starve yourself tomorrow, just eat as usual again. If it happens every day, your target may be too low for you. Look at it here:":
    'يوم واحد فوق هدفك لا يفسد شيئًا: المهم هو الأسبوع كله. لا تجوّع نفسك غدًا، وارجع إلى طعامك المعتاد. وإن تكرر ذلك كل يوم، فقد يكون هدفك أقل مما يناسبك. راجعه هنا:',
  "Have what you like now and then, on any day: you don't need a cheat day. When you're invited to a meal, enjoy it, and make the next one normal.":
    'تناول ما تحبه من وقت إلى آخر، في أي يوم: لا تحتاج إلى يوم مفتوح تأكل فيه أي شيء. وفي الولائم استمتع بالطعام، ولتكن الوجبة التالية عادية.',
  'Juice, soft drinks, milk and the sugar in your tea count: a teaspoon of sugar is about 16 kcal. Water has no calories, and tea or coffee without sugar has almost none. Log your drinks like any food:':
    'في العصير والمشروبات الغازية والحليب وسكر الشاي سعرات أيضًا: ملعقة السكر الصغيرة نحو ١٦ سعرة. أما الماء، والشاي والقهوة دون سكر، فتكاد تكون بلا سعرات. سجّل مشروباتك كأي طعام:',
  'Oil and ghee count: a tablespoon has about 120 kcal. In cooked dishes from the food list, the oil is already counted. If you log the ingredients one by one, add the oil too:':
    'الزيت والسمن يزيدان سعراتك كثيرًا: في الملعقة الكبيرة نحو ١٢٠ سعرة. أما الأطباق المطبوخة في قائمة الطعام فزيتها محسوب. وإن سجّلت المكونات منفردة، فأضف الزيت معها:',
  "Fruit is good for you and won't make you gain weight by itself. Have two or three pieces a day, at any time, and whole rather than as juice. If you have diabetes, spread it over the day and ask your doctor how much is right.":
    'الفاكهة مفيدة ولا تزيد الوزن وحدها: حبتان أو ثلاث يوميًا في أي وقت، والثمرة الكاملة أفضل من العصير. إن كان لديك سكري، فوزّعها على اليوم واسأل طبيبك عن الكمية.',
  "It's normal to want something sweet.": 'من الطبيعي أن تشتهي الحلو.',
  "Have {sweetFoods} after a meal, as part of your day's calories.":
    'تناول {sweetFoods} بعد الطعام، ضمن سعرات يومك.',
  "With protein at each meal and good sleep, you'll want sweets less. Cut down on the sugar in your tea slowly, by half a teaspoon a week.":
    'البروتين في كل وجبة والنوم الجيد يقللان رغبتك في الحلو. وقلّل سكر الشاي تدريجيًا، نصف ملعقة كل أسبوع.',
  'Your program is the whole plan, with your goal, days and time, and its workouts are made for you. A routine is a workout that you put together yourself and start when you like.':
    'برنامجك هو خطتك كلها: هدفك وأيامك ووقتك، وأنا أجهّز لك تمارينه. أما الروتين فتمرين تعدّه بنفسك وتبدؤه متى شئت.',
  'Calories (kcal) are the energy in food. If you eat less than your body uses, you lose weight; if you eat more, you gain it.':
    'السعرات هي الطاقة التي في الطعام. إن أكلت أقل مما يحرقه جسمك نقص وزنك، وإن أكلت أكثر زاد.',
  "Your plan isn't on this phone yet. Go online once to get it:":
    'لم تصل خطتك إلى هذا الهاتف بعد. اتصل بالإنترنت ولو مرة لتصلك:',
  'Look in your spam folder first, and check that the address is right. Still nothing? On your account page, tap “Send the confirmation email again”:':
    'ابحث أولًا في البريد غير المرغوب فيه، وتأكد من أنك كتبت عنوان بريدك صحيحًا. وإن لم تجد الرسالة، فاضغط «أعد إرسال رسالة التأكيد» في صفحة حسابك:',
  "The three dots open more options. In a workout, the ones beside an exercise let you swap it, see how it's done and keep notes. Opening them changes nothing.":
    'اضغط النقاط الثلاث لترى بقية الخيارات. وفي صفحة التمرين تجد نقاطًا مثلها بجانب اسم كل حركة، لتبدّلها وترى طريقة أدائها وتكتب ملاحظاتك. ولا يتغير شيء بمجرد فتحها.',
  "Yes, you can use the Food page on its own: log what you eat and get your calorie target. You can start training later and won't lose anything. The Food page is here:":
    'نعم، يمكنك استخدام صفحة «الطعام» وحدها: سجّل طعامك واعرف هدفك من السعرات. والتمرين ينتظرك ولن يفوتك شيء. صفحة الطعام هنا:',
  'You only need to open the app on the days you train. If you log your food, a few days a week is enough.':
    'يكفي أن تفتح التطبيق في أيام تمرينك. وإن كنت تسجّل طعامك، فبضعة أيام في الأسبوع تكفي.',
  'whether to open Velmo every day': 'فتح فيلمو كل يوم',
  "Just as you do now: write in your own words and send. Ask about training and food, or tell me what to change. You'll find me under “Ask Kivo” at the top.":
    'كما تحدثني الآن: اكتب بكلماتك المعتادة وأرسل. اسأل عن تمرينك وطعامك، أو قل لي ماذا أغيّر. تجدني في «اسأل كيفو» في الأعلى.',
  'Full body means that one workout trains legs, chest, back and shoulders, not just one muscle. It suits two or three days a week.':
    '«الجسم كله» يعني أن التمرين الواحد يمرّن الساقين والصدر والظهر والكتفين، لا عضلة واحدة. ويناسب من يتمرن يومين أو ثلاثة في الأسبوع.',
  'An empty workout starts without a plan: you add your exercises one by one and log them.':
    'يبدأ التمرين الفارغ دون خطة: تضيف تمارينك واحدًا بعد آخر وتسجّلها.',
  "Your phone's date is wrong": 'تاريخ هاتفك غير صحيح',
  "That's why your plan doesn't open. Set the date in the phone's settings, then try again.":
    'لهذا لا تُفتح خطتك. اضبط التاريخ من إعدادات الهاتف ثم حاول مجددًا.',
  "Your phone's date is wrong. Set it in the phone's settings, then try again.":
    'تاريخ هاتفك غير صحيح. اضبطه من إعدادات الهاتف ثم حاول مجددًا.',
  "We couldn't get your plan. Try again in a little while.": 'لم نتمكن من جلب خطتك. حاول بعد قليل.',
  "From now on you won't get exercises on the floor; you do your care exercises on a bed. You can change that under “Care mode”.":
    'من الآن لا تمارين على الأرض، وتمارين العناية تُؤدّى على السرير. يمكنك تغيير ذلك من «وضع العناية».',
  'The chair workout is ready now. I can make the others once you sign in.':
    'تمرين الكرسي جاهز الآن، وأجهّز لك البقية بعد أن تسجّل الدخول.',
  'You need an account to use Smart Kivo.': 'تحتاج إلى حساب أولًا لاستخدام كيفو الذكي.',
  'Needs an account': 'يحتاج إلى حساب',
  'For harder requests • needs an account': 'للطلبات الأصعب • يحتاج إلى حساب',
  'the number from last time beside a set': 'رقم المرة السابقة بجانب المجموعة',
  'The faint number beside a set is what you did last time in the same exercise. Tap it to copy it into this set.':
    'الرقم الباهت بجانب المجموعة هو ما أديته في المرة السابقة في التمرين نفسه. اضغط عليه لنسخه إلى هذه المجموعة.',
  "Tell me your new goal, such as “I want to build muscle” or “I want to lose weight”, and I'll adjust your plan. Or change it yourself in your program:":
    'أخبرني بهدفك الجديد، مثل «أريد بناء العضلات» أو «أريد إنقاص وزني»، وسأعدّل خطتك. أو غيّره بنفسك في برنامجك:',
  "Start your plank at 20 seconds and add 5 each time, up to a minute. Stop as soon as your hips drop. In your workout you'll see the seconds beside each set.":
    'ابدأ البلانك بـ٢٠ ثانية، وزد ٥ ثوانٍ كل مرة حتى تصل إلى دقيقة. توقف حالما يهبط حوضك. وفي تمرينك تجد الثواني بجانب كل مجموعة.',
  'exercising on a bed': 'التمرين على السرير',
  'Yes, you can do lying and sitting exercises on a bed with a firm mattress. Do standing and balance exercises on the floor, with a hand on a wall or a heavy chair.':
    'نعم، تصلح تمارين الاستلقاء والجلوس على سرير مرتبته صلبة. أما تمارين الوقوف والتوازن فلا: أدّها على الأرض ويدك على حائط أو كرسي ثقيل.',
  "Today's workout is done. Now you can rest.": 'انتهى تمرين اليوم، وبقية اليوم راحة.',
  "For push-ups, any edge that can't move will do: a kitchen counter, or a sofa or chair with its back to the wall. Push it with your hand first, and don't use it if it moves. If you have nothing like that, do push-ups against the wall: tap “Swap” in the workout and choose “Too hard”. If you need a bench to lie on, use the floor.":
    'لتمرين الضغط، أي حافة ثابتة تصلح: رخامة المطبخ، أو أريكة أو كرسي ظهره إلى الحائط. ادفعها بيدك أولًا، فإن تحركت فاتركها. وإن لم تجد شيئًا فانتقل إلى تمرين الضغط على الحائط: اختر «استبدل» في التمرين ثم «صعب جدًا». وإن احتجت إلى مقعد تستلقي عليه، فالأرض تكفي.',
  'Yes: a 1.5-litre bottle of water weighs 1.5 kg (about 3 lb), and a backpack with books is good for squats and rows. Close the bottle or bag well, hold it tight, and enter its weight as you would for a dumbbell.':
    'نعم: زجاجة ماء سعتها لتر ونصف تزن كيلوغرامًا ونصفًا، وحقيبة ظهر فيها كتب تصلح للسكوات والسحب. أغلقها جيدًا وأمسكها بإحكام، واكتب وزنها كما تكتب وزن الدمبل.',
  'Yes: a 1.5-litre bottle of water weighs 1.5 kg (about 3 lb), and a backpack with books is good for squats and rows. Close it well, hold it tight, and enter its weight as you would for a dumbbell.':
    'نعم: زجاجة ماء سعتها لتر ونصف تزن كيلوغرامًا ونصفًا، وحقيبة ظهر فيها كتب تصلح للسكوات والسحب. أغلقها جيدًا وأمسكها بإحكام، واكتب وزنها كما تكتب وزن الدمبل.',
  'You see your exercises in order before you start. Want fewer? Tell me “only 4 exercises”.':
    'تجد تمارين اليوم بالترتيب قبل أن تبدأ. إن أردت أقل فقل لي «٤ تمارين فقط».',
  'Usually 4 to 7 exercises, depending on how much time you have. You see them in order before you start. Want fewer? Tell me “only 4 exercises”.':
    'غالبًا من ٤ إلى ٧ تمارين، حسب وقتك. تجدها بالترتيب قبل أن تبدأ. وإن أردت أقل، فقل لي «٤ تمارين فقط».',
  'Yes, play what you like, music or TV. Just focus on the movement during heavy sets.':
    'نعم، شغّل ما تحب من موسيقى أو تلفاز. لكن ركّز على الحركة في المجموعات الثقيلة.',
  "You're right: most of my Arabic has one form for everybody, and it means you too. Your workouts and calories are made for you.":
    'أنتِ على حق. أخاطب الجميع غالبًا بصيغة واحدة، وأنتِ مقصودة بها أيضًا. تمارينك وسعراتك محسوبة لكِ أنتِ.',
  "There's no cardio in your plan right now: no cardio days, and none at the end of workouts.":
    'لا يوجد كارديو في خطتك الآن: لا في أيام خاصة به ولا في نهاية التمارين.',
  'A mesocycle is a block of a few weeks: the effort rises each week, and the last week is lighter. Your plan raises the effort by itself, and I suggest the lighter week when you need it.':
    'الميزوسايكل مرحلة من بضعة أسابيع: يزيد الجهد كل أسبوع، ويكون الأسبوع الأخير أخف. خطتك تزيد الجهد تلقائيًا، وأقترح عليك الأسبوع الأخف حين تحتاج إليه.',
  'Volume is how much work you do: the working sets for each muscle, or the weight times the reps, all added up.':
    'حجم التمرين هو كل ما تؤديه: عدد المجموعات الأساسية لكل عضلة، أو الوزن مضروبًا في التكرارات.',
  'You already have at least one rest day between workouts.':
    'أيامك موزّعة هكذا بالفعل: بين كل تمرينين يوم راحة على الأقل.',
  'how to talk to Kivo': 'التحدث إلى كيفو',
  'adding an exercise of your own': 'إضافة تمرين خاص بك',
  'removing a set': 'إزالة مجموعة',
  'changing the weight of all sets': 'تغيير وزن كل المجموعات',
  'which devices Velmo works on': 'الأجهزة التي يعمل عليها فيلمو',
  'changing your goal': 'تغيير هدفك',
  'when to lift heavier weights': 'الوقت المناسب لأوزان أثقل',
  "You're {height} tall; the usual weight for that height is {least} to {most}.":
    'طولك {height}، والوزن المعتاد لهذا الطول من {least} إلى {most}.',
  "why you've lost strength": 'سبب تراجع قوتك',
  'whether a weight should feel heavy': 'الإحساس بثقل الوزن',
  'water before or after food': 'شرب الماء قبل الطعام أو بعده',
  'how good your lifts are': 'مستوى الأوزان التي ترفعها',
  'whether you lose fat or muscle': 'فقدان الدهون أو العضلات',
  'logging food from a shared plate': 'حساب نصيبك من الطعام المشترك',
  'None is stuck.': 'لا تمرين متوقف عن التقدم.',
  'You did: {names}.': 'أدّيت فيه: {names}.',
  "You're at level {level}. Your gems: {gems}. The next level begins at {next}.":
    'أنت في المستوى {level}. جواهرك: {gems}، والمستوى القادم عند {next}.',
  'when your weights get too light': 'الأوزان التي أصبحت خفيفة عليك',
  'what to do when training gets boring': 'الملل من التمرين',
  'training while seated': 'التمرين وأنت جالس',
  'stairs and kneeling with a bad knee': 'الدرج والجثو مع ألم الركبة',
  'how long to hold a plank': 'مدة الثبات في البلانك',
  'things at home in place of dumbbells': 'أشياء في البيت بدل الدمبل',
  'what to use at home instead of a bench': 'بدائل مقعد التمرين في البيت',
  'what to wear for training': 'ملابس التمرين',
  'what to do on a rest day': 'نشاطك في يوم الراحة',
  'why there is cardio in your plan': 'سبب وجود الكارديو في خطتك',
  'music or TV while you train': 'الموسيقى والتلفاز أثناء التمرين',
  'eating more than your calorie target': 'تجاوز هدف السعرات',
  'cheat days and dinner invitations': 'اليوم المفتوح والولائم',
  'the oil you cook with': 'الزيت والسمن في الطبخ',
  'wanting something sweet': 'الرغبة في شيء حلو',
  'how strong you are': 'مدى قوتك',
  '{value1}: a serving of about {value2} g has {value3} kcal and {value4} g of protein.':
    '{value1}: في الحصة (نحو {value2} جم) {value3} سعرة و{value4} جم من البروتين.',
  '{value1}: about {value2} g, with {value3} kcal and {value4} g of protein.':
    '{value1}: نحو {value2} جم فيها {value3} سعرة و{value4} جم من البروتين.',
  'If you mean one exercise, tell me its name.': 'وإن كنت تقصد حركة بعينها، فاكتب اسمها.',
  'Which exercise? Name it, or tap “Why this exercise?” inside the workout.':
    'أي تمرين؟ اكتب اسمه، أو اضغط على «لماذا هذا التمرين؟» أثناء التمرين.',
  'From your log: {value1}, how your lifts are going, and how you feel. You get this notice at most once in each training block.':
    'من سجلك: {value1}، وتطوّر أوزانك، وشعورك. يصلك هذا التنبيه مرة على الأكثر في كل مرحلة.',
  'This comes only from your saved settings. Ask for any change here, or make it yourself in “Program & schedule” or “Places & equipment”.':
    'هذا مأخوذ من إعداداتك المحفوظة فقط. اطلب أي تغيير هنا، أو غيّر ما تريد بنفسك من «البرنامج والأيام» أو «الأماكن والأجهزة».',
  'The 🏆 shows your level. It rises with your gems: 10 for each workout you finish, 25 for each badge. Find out more here:':
    'الكأس 🏆 تدل على مستواك، وهو يرتفع مع الجواهر: ١٠ لكل تمرين تنهيه، و٢٥ لكل وسام. تفاصيله هنا:',
  'Under “Food”, tap the meal itself, then “Remove”. You can change its amount there too:':
    'في «الطعام» اضغط على الوجبة نفسها، ثم «أزل». ويمكنك تعديل كميتها من المكان نفسه:',
  "Forgot your password, or want to change it? Enter your email and tap “Forgot password”: we'll send you a link to set a new one. You sign in here:":
    'نسيت كلمة المرور أو تريد غيرها؟ اكتب بريدك واضغط «نسيت كلمة المرور»، وسنرسل إليك رابطًا لكلمة مرور جديدة. وتسجيل الدخول من هنا:',
  "You'll find “Skip” beside “Warm-up” in the workout. Warming up is optional, but 3 minutes of moving gets your body ready.":
    'بجانب «إحماء» في التمرين تجد «تخطَّ». الإحماء اختياري، لكن ٣ دقائق من الحركة تهيّئ جسمك.',
  "Yes, for women as much as for men: the same exercises make you stronger, and your weights come from your own sets. If you're pregnant or breastfeeding, ask your doctor first, then say so in your details, and your plan will adapt.":
    'نعم، للنساء والرجال على السواء: التمارين نفسها تقوّي الجسم، وأوزانك تُحسب من مجموعاتك أنت. وفي حالة الحمل أو الرضاعة، اسألي طبيبتك أولًا، ثم اكتبي ذلك في بياناتك لتراعيه خطتك.',
  'In the workout, tap “Add set” below the last set: you get a new row with the same numbers.':
    'في التمرين اضغط «أضف مجموعة» تحت آخر مجموعة، فيظهر صف جديد بالأرقام نفسها.',
  'Under “Workout”, start an “Empty workout”. Then tap “Add exercise”, choose walking or other cardio, and enter the minutes. Start here:':
    'في «التمرين» ابدأ «تمرين فارغ». ثم اضغط «أضف تمرينًا» واختر المشي أو أي تمرين كارديو آخر، واكتب الدقائق. من هنا:',
  "You don't need to do anything: your plan waits and carries on where you left off, a little lighter after a long break. Your log stays as it is.":
    'لا تحتاج إلى فعل شيء: خطتك تنتظرك وتكمل من حيث توقفت، وتبدأ بأوزان أخف قليلًا بعد غياب طويل. وسجلك يبقى كما هو.',
  'Extras come before or after your workout: warm-up, stretching, cardio. All are optional, and you choose them under “Program & schedule”.':
    'الإضافات تأتي قبل تمرينك أو بعده: إحماء وإطالة وكارديو. كلها اختيارية، وتختارها من «البرنامج والأيام».',
  'Calisthenics is training with your bodyweight: push-ups, pull-ups and skills, one level at a time.':
    'الكالستنكس تمارين بوزن جسمك: ضغط وعقلة ومهارات، بمستويات تصعدها خطوة بخطوة.',
  'CrossFit mixes weights, jumps and running, done fast and hard.':
    'الكروس فت تمارين متنوعة تؤديها متتالية بسرعة وجهد عالٍ: أوزان وقفز وجري.',
  'A split says which muscles you train on which day, such as upper body one day and lower the next. “Choose for me” means I pick the one that fits your training days.':
    'التقسيم يحدد العضلات التي تمرّنها في كل يوم، مثل يوم للجزء العلوي ويوم للسفلي. «اختر لي» يعني أنني أختاره بحسب أيامك.',
  'A complete protein has all the building blocks that your muscles need.':
    'البروتين الكامل فيه كل مواد البناء التي تحتاج إليها عضلاتك.',
  'You get it from {completeFoods}.': 'تجده في {completeFoods}.',
  'Beans and grains each make up for what the other lacks.': 'والبقوليات والحبوب يكمّل بعضها بعضًا.',
  'Protein is what muscle is built from.': 'البروتين هو الذي يبني العضلات.',
  'Fibre fills you up and helps digestion. You get it from {fiberFoods}.':
    'الألياف تُشبعك وتساعد على الهضم. تجدها في {fiberFoods}.',
  "A light day is a walk or some stretching between your workouts. It helps you recover, and it's fine to skip it.":
    'اليوم الخفيف يوم مشي أو إطالة بين أيام تمرينك. يساعدك على الاستشفاء، ولا يفوتك شيء إن تركته.',
  'Your body needs some fat. You get it from {fatFoods}. The unsaturated kind, such as olive oil, is better for your heart. Have less of the saturated kind, such as butter.':
    'يحتاج جسمك إلى قدر من الدهون. تجدها في {fatFoods}. الدهون غير المشبعة، كزيت الزيتون، أفضل لقلبك. أما المشبعة، كالزبدة، فكلما قلّت كان أفضل.',
  '“Swap” gives you another exercise for the same muscle.': '«استبدل» يعطيك تمرينًا آخر للعضلة نفسها.',
  'Cardio is anything that gets your heart beating faster for a few minutes, such as a brisk walk or a bike ride. It trains your heart and lungs.':
    'الكارديو هو أي حركة ترفع نبضك لدقائق، كالمشي السريع وركوب الدراجة، وهو يقوّي القلب والرئتين.',
  'Weight training is lifting weights and using machines. It makes muscles bigger and stronger.':
    'تمارين الأوزان هي رفع الأثقال والتمرن على الأجهزة. وهي تكبّر العضلات وتقوّيها.',
  'The adductors are the muscles on the inside of your thighs. They bring the legs together.':
    'العضلات الضامة هي عضلات باطن الفخذ، وتضم الساقين إحداهما إلى الأخرى.',
  "Today is for rest: that's when your muscles get stronger.": 'اليوم يوم راحة، وفيه تقوى عضلاتك.',
  'Minimum reps for big lifts: {value1}': 'أقل عدد تكرارات في التمارين المركّبة: {value1}',
  'Maximum reps for big lifts: {value1}': 'أكبر عدد تكرارات في التمارين المركبة: {value1}',
  'Minimum reps for small-muscle exercises: {value1}': 'أقل عدد تكرارات في تمارين العضلات الصغيرة: {value1}',
  'Maximum reps for small-muscle exercises: {value1}': 'أكبر عدد تكرارات في تمارين العضلات الصغيرة: {value1}',
  'Back to normal training: {value1}': 'عودة إلى التمرين المعتاد: {value1}',
  '{names}: done at least {times} in {span}, without progress.':
    '{names}: {times} على الأقل خلال {span} دون تقدّم.',
  'the trophy and your level': 'الكأس ومستواك',
  'deleting a meal you logged': 'حذف وجبة سجّلتها',
  'adding a set': 'إضافة مجموعة',
  'logging a walk or other cardio': 'تسجيل المشي أو أي كارديو آخر',
  'whether Velmo suits women': 'فيلمو للنساء',
  'skipping the warm-up': 'تخطي الإحماء',
  'Stretching means gently lengthening a muscle and holding it there for a few seconds. Do it at the end of a workout.':
    'الإطالة أن تمد العضلة بهدوء وتثبت بضع ثوانٍ. مكانها آخر التمرين.',
  "A cool-down is some light stretching at the end of a workout. It's optional.":
    'التهدئة إطالة خفيفة في آخر التمرين ليهدأ جسمك. وهي اختيارية.',
  'The lats are the wide muscles of your back, from the armpit to the waist. They work when you pull.':
    'العضلة الظهرية هي عضلة الظهر العريضة، من الإبط إلى الخصر. تعمل في تمارين السحب.',
  'The glutes are the muscles you sit on. They work in squats and glute bridges.':
    'عضلات المؤخرة هي التي تجلس عليها، وتعمل في السكوات وجسر الحوض.',
  'The triceps is the muscle at the back of your upper arm. It straightens the elbow.':
    'الترايسبس هي عضلة الذراع من الخلف. تعمل حين تفرد مرفقك.',
  'The biceps is the muscle at the front of your upper arm. It bends the elbow.':
    'البايسبس هي عضلة الذراع من الأمام. تعمل حين تثني مرفقك.',
  'The traps are the muscles that run from your neck to your shoulders and upper back.':
    'العضلة شبه المنحرفة هي التي تمتد من رقبتك إلى كتفيك وأعلى ظهرك.',
  'The hamstrings are the muscles at the back of your thighs.':
    'عضلات الفخذ الخلفية تمتد خلف الفخذ من الحوض إلى الركبة.',
  'eating on a fasting day': 'الأكل في يوم صيام',
  '{value1} and {value2} more': '{value1} و{value2} غيرها',
  'End this adjustment': 'إنهاء التعديل الحالي',
  'Try 30-minute workouts': 'جرّب تمارين مدتها ٣٠ دقيقة',
  'two workouts in one day': 'تمرينان في يوم واحد',
  'your way of eating': 'نظامك الغذائي',
  'For the {value1}, log some sets or enter a max first.': '{value1}: سجّل مجموعات أو أدخل أقصى وزن لك أولًا.',
  'You logged your first workout here on {date}, {ago} ago. Since then: {workouts}.':
    'سجّلت أول تمرين هنا في {date}، أي قبل {ago}. ومنذ ذلك الحين: {workouts}.',
  "{period}: {time} of training, which burned about {kcal} kcal. That's an estimate, and your target already includes it, so you don't need to eat more for it.":
    '{period}: استغرقت تمارينك {time} وحرقت نحو {kcal} سعرة. هذا تقدير، وهدف سعراتك يشملها أصلًا، فلا داعي لأن تأكل أكثر.',
  'An hour of lifting burns about 150 to 250 kcal, depending on your weight.':
    'تحرق ساعة من رفع الأثقال نحو ١٥٠ إلى ٢٥٠ سعرة، بحسب وزنك.',
  "It's normal for one side to be a little stronger. Use dumbbells and train each side by itself: start with the weaker one, do the same reps with the other, and the difference will get smaller.":
    'من الطبيعي أن يكون جانب أقوى قليلًا من الآخر. تمرّن بالدمبل، كل جانب وحده: ابدأ بالأضعف، وأدِّ التكرارات نفسها بالجانب الآخر، وسيتقاربان.',
  'If one side suddenly goes weak or numb, call an ambulance.':
    'إن ضعف أحد الجانبين أو خدر فجأة، فاتصل بالإسعاف.',
  'No lighter week is set right now. I suggest one when your lifts or your energy drop. Want one now? Say “lighter week”.':
    'لا يوجد أسبوع تخفيف محدد الآن. أقترحه عليك حين تتراجع أوزانك أو طاقتك. أتريده الآن؟ قل لي «أسبوع تخفيف».',
  'A dumbbell is a short bar with a weight at each end, for one hand. You can train every muscle with it.':
    'الدمبل وزنان بينهما مقبض قصير، تمسكه بيد واحدة. يصلح لتمرين كل العضلات.',
  'A kettlebell is an iron ball with a handle. Its weight hangs below your hand, which suits swings and squats.':
    'الكيتلبل كرة حديدية لها مقبض. يتدلى ثقلها تحت اليد، لذلك تناسب تمرين الأرجحة والسكوات.',
  'A barbell is a long bar for both hands. You load it with plates, so it takes the heaviest weights.':
    'البار عمود طويل يُمسك باليدين وتوضع الأقراص على طرفيه، فيحمل أثقل الأوزان.',
  '{exercise} trains: {muscles}.': '{exercise}: يمرّن {muscles}.',
  'The weight follows your last sets: it goes up once you do all the reps, and down after you stop early several times. After a break from training, you start lighter.':
    'يُحسب الوزن من مجموعاتك الأخيرة: يزيد إذا أتممت التكرارات، وينقص إذا توقفت مبكرًا عدة مرات، ويبدأ أخف بعد انقطاع عن التمرين.',
  'Hi! All good here. Where shall we start?': 'أهلًا بك! كل شيء على ما يرام. بماذا نبدأ؟',
  'Good luck! Take a deep breath. You can do this.': 'وفّقك الله! خذ نفسًا هادئًا، فأنت لها.',
  "I'm Kivo, a coach inside the app, not a person: I don't eat, sleep or get tired, so I'm always here. How are you?":
    'أنا كيفو، مدرب داخل التطبيق ولست إنسانًا: لا آكل ولا أنام ولا أتعب، فأنا هنا في أي وقت. وأنت، كيف حالك؟',
  "That's a lot for one day. Today's workout doesn't have to be hard: say “I'm tired today” and I'll make it lighter.":
    'يوم ثقيل، ومن حقك أن تتضايق. لا يلزم أن يكون تمرين اليوم شاقًا: قل لي «طاقتي قليلة اليوم» فأخفّفه.',
  'For iron, have {ironFoods}, with lemon to help your body absorb it.':
    'للحديد: {ironFoods}، ومع الليمون يمتص جسمك منه أكثر.',
  "There's another kind in {plantOmegaFoods}.": 'ويوجد نوع آخر في {plantOmegaFoods}.',
  'A light snack: {snackFoods}.': 'وجبة خفيفة: {snackFoods}.',
  '{day}: about {eatenG} g of fibre a day in what you logged. Aim for 25 to 30 g.':
    '{day}: نحو {eatenG} جم من الألياف يوميًا فيما سجلته. احرص على ٢٥ إلى ٣٠ جم.',
  '{day}: about {eatenG} g of salt a day in what you logged.':
    '{day}: نحو {eatenG} جم من الملح يوميًا فيما سجلته.',
  'Up to 5 g of salt a day is best. That is one teaspoon, with what is in pickles, salty cheese and ready-made food.':
    'الأفضل ألا يزيد الملح على ٥ جم في اليوم، أي ملعقة صغيرة، ومنها ما في المخللات والجبن المالح والطعام الجاهز.',
  "Whoever is allergic to a food can't have even a little of it: read the ingredients on every pack, and ask when you eat out. If their lips, tongue or throat swell, or breathing gets hard, call an ambulance at once. I only plan your own meals: if you eat together, ask me to leave it out of yours too.":
    'من لديه حساسية من طعام لا يتناول منه شيئًا ولو قليلًا: اقرأ المكونات على كل عبوة، واسأل عند الأكل خارج المنزل. إن تورمت شفتاه أو لسانه أو حلقه، أو ضاق نفسه، فاتصل بالإسعاف فورًا. أنا أخطط وجباتك أنت فقط: إن كنتم تأكلون معًا، فاطلب مني أن أبعده عن وجباتك أيضًا.',
  'Ask your doctor before you fast while breastfeeding, most of all in the first 6 months. If they agree, eat and drink enough between sunset and dawn. If you feel dizzy or very thirsty, break the fast at once. If you have less milk, or the baby wets fewer nappies, stop fasting and call them.':
    'اسألي طبيبتك قبل الصيام أثناء الرضاعة، ولا سيما في الأشهر الستة الأولى. إن وافقت، فكلي واشربي ما يكفي بين المغرب والفجر. وإن شعرت بدوخة أو عطش شديد، فأفطري فورًا. وإن قلّ حليبك أو قلّت حفاضات طفلك المبتلة، فتوقفي عن الصيام واتصلي بها.',
  "With kidney stones, drink plenty of water all day and have less salt. What else to leave out depends on the kind of stone, so ask your doctor. If you have a fever or strong pain, or can't pass urine, go to an emergency department now.":
    'مع حصوات الكلى اشرب ماءً كثيرًا طوال اليوم وقلّل الملح. وما عليك تجنّبه غير ذلك يختلف باختلاف نوع الحصوة، فاسأل طبيبك. وإن كانت لديك حمى أو ألم شديد أو تعذّر عليك التبول، فتوجه إلى الطوارئ فورًا.',
  'Put no weight on it before a doctor has seen it today: after a fall or an operation, or with a joint that is red, hot or locks, it may be more than a sore joint.':
    'لا تحمّل وزنك عليه قبل أن يراه طبيب اليوم: فبعد سقوط أو عملية، أو مع مفصل أحمر أو ساخن أو ينغلق، قد يكون الأمر أكثر من ألم معتاد.',
  'Ask your doctor first: after an injury or an operation, they know when you may move it, and how much.':
    'اسأل طبيبك أولًا: فبعد إصابة أو عملية، هو من يعرف متى تتحرك وإلى أي حد.',
  'Not that fish in pregnancy: large ones such as shark have a lot of mercury, which can harm the baby. Have a small fish instead, cooked through.':
    'لا تأكلي هذا السمك في الحمل: فالأسماك الكبيرة مثل القرش فيها زئبق كثير قد يضر الجنين. تناولي بدلًا منه سمكًا صغيرًا مطهوًا جيدًا.',
  'No grapefruit or its juice until you have asked your pharmacist: it makes many medicines too strong, such as some for cholesterol and blood pressure.':
    'لا تتناول الجريب فروت ولا عصيره قبل أن تسأل الصيدلي: فهو يجعل أدوية كثيرة أقوى من اللازم، كبعض أدوية الكوليسترول والضغط.',
  "With diabetes, don't skip a meal before you have asked your doctor: with insulin or tablets that lower it, your blood sugar can drop dangerously. If you feel shaky, sweaty or confused, have juice or sugar at once, then measure.":
    'مع السكري لا تفوّت وجبة قبل أن تسأل طبيبك: فمع الأنسولين أو الحبوب الخافضة للسكر قد ينخفض سكرك إلى حد خطر. وإن شعرت برعشة أو تعرّق أو تشوش، فتناول عصيرًا أو سكرًا فورًا، ثم قِس سكرك.',
  "Most likely nothing will happen. If you vomit or get diarrhoea, drink plenty in small sips. See a doctor the same day if you also have a fever or blood, can't keep drinks down, or it lasts over 3 days; sooner in pregnancy, for a child or for somebody old. If your sight gets blurred or double, or speaking or swallowing gets hard, go to an emergency department at once, most of all after feseekh or tinned food.":
    'لن يحدث شيء في الغالب. إن أصابك قيء أو إسهال، فاشرب كثيرًا على مهل. وراجع طبيبًا في اليوم نفسه إن صاحبته حمى أو دم، أو لم تستطع الشرب، أو استمر أكثر من ٣ أيام، وقبل ذلك في الحمل أو لطفل أو مسنّ. وإن تشوشت رؤيتك أو رأيت الشيء اثنين، أو صعب عليك الكلام أو البلع، فاذهب إلى الطوارئ فورًا، خصوصًا بعد الفسيخ أو المعلبات.',
  '{food}: has {allergen} in it.': '{food}: يحتوي على {allergen}.',
  '{food}: may have {allergen} in it, depending on who made it. Read the ingredients, or ask.':
    '{food}: قد يحتوي على {allergen}، ويختلف ذلك باختلاف من أعدّه. اقرأ المكونات أو اسأل.',
  '{food}: not for you, it has {allergen} in it.': '{food}: لا يناسبك، ففيه {allergen}.',
  '{food}: no peanuts, but lupin sets off many peanut allergies. If you have one, leave it out.':
    '{food}: لا يحتوي على فول سوداني، لكن الترمس يثير الحساسية لدى كثير ممن لديهم حساسية منه. إن كانت هذه حساسيتك، فتجنبه.',
  '{food}: usually made without {allergen}. If you are allergic, read the ingredients, or ask.':
    '{food}: يُعد عادةً من دون {allergen}. إن كانت لديك حساسية، فاقرأ المكونات أو اسأل.',
  '{food}: in pregnancy, heat it until it steams, and never eat it cold.':
    '{food}: في الحمل سخّنيه حتى يتصاعد منه البخار، ولا تأكليه باردًا.',
  '{food}: in pregnancy, best left out, or a small glass now and then. With high blood pressure, have none.':
    '{food}: في الحمل يُستحسن تركه، أو كوب صغير من حين إلى آخر. ومع ارتفاع الضغط، لا تشربيه إطلاقًا.',
  'No cod liver oil or vitamin A pills in pregnancy: a lot of it can harm the baby. If your pregnancy vitamins have some, ask your doctor.':
    'لا زيت كبد الحوت ولا حبوب فيتامين أ في الحمل: فالكثير منه قد يضر الجنين. وإن كانت فيتامينات الحمل لديك تحتوي عليه، فاسألي طبيبتك.',
  'No keto, long fasts or strict diets in pregnancy or while breastfeeding: they can harm you and the baby. Eat enough, and let your doctor keep an eye on your weight.':
    'لا كيتو ولا صيام طويل ولا حمية قاسية في الحمل أو الرضاعة: فقد تضرك وتضر طفلك. كلي ما يكفي، ولتتابع طبيبتك وزنك.',
  'With diabetes, no keto before your doctor agrees: it can drop your blood sugar or turn your blood acid, and your medicines have to be adjusted first. If you vomit, your belly hurts or you breathe fast, go to an emergency department now.':
    'مع السكري لا تتبع الكيتو قبل موافقة طبيبك: فقد يخفض سكرك أو يزيد حموضة دمك، ولا بد من ضبط أدويتك أولًا. وإن أصابك قيء أو ألم في البطن أو تسارع نفسك، فتوجه إلى الطوارئ فورًا.',
  "You've told me that you're allergic to this. If your face or throat swells, breathing gets hard, you keep vomiting or feel faint: call an ambulance at once, and use your adrenaline pen if you have one. Even if it passes, see a doctor today.":
    'أخبرتني أن لديك حساسية من هذا. إن تورم وجهك أو حلقك، أو ضاق نفسك، أو تكرر القيء، أو شعرت بدوار، فاتصل بالإسعاف فورًا، واستخدم قلم الأدرينالين إن كان معك. وإن زال ذلك وحده، فراجع طبيبًا اليوم أيضًا.',
  "{day}: the fibre in what you logged isn't known.": '{day}: ألياف ما سجلته غير معروفة.',
  'For calcium, have {calciumFoods}.': 'للكالسيوم: {calciumFoods}.',
  'For fibre, have {fiberFoods}.': 'للألياف: {fiberFoods}.',
  'You need 25 to 30 g of fibre a day. Most of your vitamin D comes from the sun.':
    'تحتاج إلى ٢٥–٣٠ غرامًا من الألياف في اليوم. ومعظم فيتامين د يأتي من الشمس.',
  "There's vitamin D in {vitaminDFoods} too.": 'ويوجد فيتامين د أيضًا في {vitaminDFoods}.',
  "If a test shows you're low in a vitamin or mineral, ask a doctor. What you get from your food is here:":
    'إن أظهر تحليل نقصًا في فيتامين أو معدن فاسأل طبيبًا. ما تحصل عليه منها في طعامك هنا:',
  "Yoga, Pilates, dancing and swimming are all good for your mobility and stamina, on a rest day or in place of cardio. On their own they don't build muscle the way weights do, so do strength training two days a week as well.":
    'اليوغا والبيلاتس والرقص والسباحة كلها مفيدة في يوم الراحة أو بدل الكارديو، وتحسّن مرونتك وقدرتك على التحمل. لكنها وحدها لا تبني العضلات كما تفعل الأوزان، فخصّص معها يومين في الأسبوع لتمارين القوة.',
  "Yoga, Pilates, dancing and swimming all do you good: on a rest day or in place of cardio, for mobility and stamina. On their own they don't build muscle the way weights do, so lift weights two days a week as well.":
    'اليوغا والبيلاتس والرقص والسباحة كلها مفيدة: في يوم الراحة أو بدل الكارديو، وتحسّن مرونتك وقدرتك على التحمل. لكنها وحدها لا تبني العضلات كما تفعل الأوزان، فخصّص معها يومين في الأسبوع لرفع الأثقال.',
  'yoga, Pilates and dancing': 'اليوغا والبيلاتس والرقص',
  'Meet saved for today.': 'سجّلنا موعد البطولة: اليوم.',
  'Cancel the upcoming lighter week': 'ألغِ أسبوع التخفيف القادم',
  '{value1}: as usual': '{value1}: كالمعتاد',
  'All right, rest today. Your workout is tomorrow.': 'حسنًا، اليوم راحة، وتمرينك غدًا.',
  "why today's workout is like this": 'سبب اختيار تمرين اليوم',
  'Look at your food targets': 'راجع أهداف الطعام',
  'Weight change: {value1} a week': 'تغيّر الوزن: {value1} في الأسبوع',
  'Weight change: {value1} a week (kept to a safe pace)': 'تغيّر الوزن: {value1} في الأسبوع (ضمن الحد الآمن)',
  'Velmo for food only': 'فيلمو للطعام فقط',
  '{value1} workout: {value2} with the warm-up; your other workouts are as long as usual.':
    '{value1}: {value2} مع الإحماء؛ وتبقى مدة بقية تمارينك كالمعتاد.',
  'Your workout only takes {now} minutes. If you have less, start it and tap “Short on time” at the end of the page.':
    'يستغرق تمرينك {now} د فقط. إن كان وقتك أقل، فابدأه، ثم اضغط «وقتي ضيق» في آخر الصفحة.',
  "Many people feel that way. Training at home, as you do, is enough: it makes you stronger and helps you lose weight. Close your door, or pick a time when nobody's around.":
    'يشعر كثيرون بذلك. وتدريبك في البيت كافٍ: يقوّيك، ويساعدك على إنقاص وزنك. أغلق باب غرفتك، أو اختر وقتًا لا يكون فيه أحد حولك.',
  'You need no gym: training at home, as you do, is enough to get stronger and lose weight.':
    'لا تحتاج إلى نادٍ رياضي: تدريبك في البيت كافٍ، يقوّيك ويساعدك على إنقاص وزنك.',
  '{name} is out of your plan already.': '{name} خارج خطتك بالفعل.',
  'Your plan already leaves out what loads your {region}.': 'تخلو خطتك بالفعل من الحركات التي تُجهد {region}.',
  'Smart Kivo (AI)': 'كيفو الذكي (ذكاء اصطناعي)',
  "You'll find it here: {path}.": 'من هنا: {path}.',
  "{about}. You'll find it here: {path}.": '{about}. من هنا: {path}.',
  'End the extra work for these muscles': 'أوقف التمرين الإضافي لهذه العضلات',
  "I'm better at counting reps than at jokes. You tell the jokes, I'll plan the workouts.":
    'عدّ التكرارات أسهل عليّ من إلقاء النكت. عليك النكتة، وعليّ التمرين.',
  "That's great! I'm happy for you.": 'رائع! أسعدني هذا كثيرًا.',
  'Progress photo reminders: on': 'تذكيرات صور المتابعة مفعّلة',
  muscle: 'بناء العضلات',
  '{day} is a rest day.': '{day} يوم راحة.',
  'Still to come this week: {days}.': 'أيام التمرين المتبقية هذا الأسبوع: {days}.',
  'Share with your trainer': 'شارك ملخصك مع مدربك',
  'battery, data and storage': 'البطارية والبيانات والمساحة',
  'one side that is stronger': 'جانب أقوى من الآخر',
  "If you like, take 3 days off, and I won't remind you to train.":
    'استرح ٣ أيام إن أردت، دون تذكير بالتمرين.',
  'Yes, but a smaller serving. {food}: a serving has {energyKcal} kcal, and you have {leftKcal} left today.':
    'نعم، لكن حصة أصغر. {food}: في الحصة {energyKcal} سعرة، وبقي لك اليوم {leftKcal}.',
  'Yes, but a smaller serving.': 'نعم، لكن حصة أصغر.',
  "No, don't skip it.": 'لا، لا تفوّت وجبتك.',
  'Walking does you good, as long as you walk slowly and on flat ground. Begin with 10 minutes a day and add a little each week. If the sore part hurts, make the walk shorter. If it got worse today, rest until tomorrow.':
    'المشي مفيد لك، على أن تمشي ببطء وعلى أرض مستوية. ابدأ بعشر دقائق في اليوم، وزِد قليلًا كل أسبوع. إن آلمك الموضع المتعب فقصّر المشي. وإن زاد ألمه اليوم فاسترح إلى الغد.',
  'No running or jumping for now. Easy cardio is enough for your heart, and the bike and swimming are kindest to your joints.':
    'لا تجرِ ولا تقفز الآن. يكفي قلبك الكارديو الهادئ، والدراجة والسباحة أخف على مفاصلك.',
  'Confirm your days': 'أكّد أيامك',
  "After 3 fully logged days we'll compare what you eat with your target.":
    'بعد ٣ أيام مسجّلة كاملة سنقارن أكلك بهدفك.',
  '{day}: no food logged.': '{day}: لم تسجّل أي طعام.',
  '{day}: {eatenKcal} of {energyKcal} kcal logged, and {eatenG} of {proteinG} g of protein.':
    '{day}: سجّلت {eatenKcal} من {energyKcal} سعرة، و{eatenG} من {proteinG} جم بروتين.',
  '{name}: your numbers have stayed the same for a while. Keep logging: the plan takes the weight down a step, then builds it up again.':
    '{name}: لم تتحسن أرقامك منذ فترة. واصل تسجيل مجموعاتك: ستخفض الخطة الوزن قليلًا، ثم تزيده من جديد.',
  'Strength: weights that are heavy for you, 3 to 8 reps and long rests, so that you lift more.':
    'القوة: أوزان ثقيلة بالنسبة إليك، من ٣ إلى ٨ تكرارات، وراحة طويلة، لترفع وزنًا أكبر.',
  "You're getting stronger: {name}.": 'أداؤك يتحسن في {name}.',
  '{name}: your numbers have gone down a little lately.': '{name}: تراجعت أرقامك قليلًا في الفترة الأخيرة.',
  'Going down: {names}.': 'تراجع الأداء في: {names}.',
  'No change: {names}.': 'دون تغيّر: {names}.',
  'Twice a week for each muscle suits most people better than once, with at least a day of rest for that muscle in between. Three times is fine with fewer sets each time. Your plan spreads the muscles over your days.':
    'تمرين كل عضلة مرتين في الأسبوع أفضل لمعظم الناس من مرة واحدة، على أن ترتاح العضلة يومًا على الأقل بينهما. ولا بأس بثلاث مرات إن قلّت المجموعات في كل مرة. خطتك توزع العضلات على أيامك.',
  'That is a good reason to move: training, healthy food and sleep lower the risk of heart disease, diabetes and high blood pressure, and smoking raises it. Tell your doctor which illnesses your family has had, and have your blood pressure, sugar and cholesterol checked every year.':
    'هذا سبب وجيه لتتحرك: التمرين والطعام الصحي والنوم تقلل خطر أمراض القلب والسكري وارتفاع ضغط الدم، والتدخين يزيده. أخبر طبيبك بأمراض عائلتك، وافحص الضغط والسكر والكوليسترول كل عام.',
  'If your chest hurts with effort, stop and call an ambulance.':
    'إن آلمك صدرك عند المجهود، فتوقف واتصل بالإسعاف.',
  'Log your food before the first bite, not at the end of the day. Your usual foods are at the top of the list, so it only takes seconds. Forgot a meal? Log it later, roughly. Here:':
    'سجّل قبل أول لقمة، لا في آخر اليوم. وأطعمتك المعتادة تظهر أولًا، فتكفيك بضع ثوانٍ. نسيت وجبة؟ سجّلها لاحقًا بالتقريب. من هنا:',
  "I'll know for sure after a few more workouts.": 'بعد بضعة تمارين أخرى سأعرف ذلك بدقة.',
  "It's too early to tell: log a few more workouts, and I'll know.":
    'ما زال الوقت مبكرًا للحكم. سجّل بضعة تمارين أخرى وسأخبرك.',
  "Add your allergies here: {path}. I'll keep those foods out of what I suggest.":
    'أضف حساسيتك هنا: {path}، لأستبعد من اقتراحاتي ما يسببها.',
  'Red meat only, or all meat?': 'اللحوم الحمراء فقط، أم كل اللحوم؟',
  'No red meat': 'دون لحوم حمراء',
  'Muscle growth: medium weights, 6 to 15 reps and more sets, so that your muscles get bigger.':
    'التضخيم: أوزان متوسطة، من ٦ إلى ١٥ تكرارًا، ومجموعات أكثر، لتنمو العضلات.',
  'more work for your weak points': 'تمارين أكثر للعضلات الضعيفة',
  '{exercise}, reps in each set last time: {sets}.':
    'تكرارات {exercise} في المرة السابقة، مجموعة بعد مجموعة: {sets}.',
  '{exercise}: last time your sets lasted {sets}.': 'زمن كل مجموعة من {exercise} في المرة السابقة: {sets}.',
  "Your next workouts don't include {names}. If you want to change that, tell me.":
    'تمارينك القادمة لا تشمل {names}. إن أردت تغيير ذلك فأخبرني.',
  'how fast you lift and lower the weight': 'سرعة رفع الوزن وإنزاله',
  'How many minutes did your workouts take before?': 'كم دقيقة كانت مدة تمرينك من قبل؟',
  "There's no {name} in your next workouts. You'll do this instead ({day}): {dose}.":
    'ليس في تمارينك القادمة {name}. البديل {day}: {dose}.',
  'Today is a training day: {title}.': 'اليوم يوم تمرين: {title}.',
  'Today is light and optional: {title}. If your body needs a rest, take it.':
    'اليوم خفيف واختياري: {title}. إن احتاج جسمك إلى الراحة، فاسترح.',
  "You have {leftKcal} kcal and {leftG} g of protein left today. Your target is {energyKcal} kcal and {proteinG} g, and you've logged {eatenKcal} kcal and {eatenG} g.":
    'المتبقي لك اليوم {leftKcal} سعرة و{leftG} جم بروتين. هدفك {energyKcal} سعرة و{proteinG} جم، وسجّلت منهما {eatenKcal} سعرة و{eatenG} جم.',
  "Your target for today is {energyKcal} kcal and {proteinG} g of protein, and you logged {eatenKcal} kcal and {eatenG} g. That's {overKcal} kcal over, which is fine for one day.":
    'هدفك اليوم {energyKcal} سعرة و{proteinG} جم بروتين، وسجّلت {eatenKcal} سعرة و{eatenG} جم. الزيادة {overKcal} سعرة، ولا ضرر في ذلك ليوم واحد.',
  'In the last 4 weeks your weight has hardly changed.': 'وزنك شبه ثابت في آخر ٤ أسابيع.',
  'In the last 4 weeks you lost {pace} a week, which is fine: up to {most} is safe.':
    'في آخر ٤ أسابيع نقص وزنك {pace} في الأسبوع، وهذا جيد، فالحد الآمن {most}.',
  "In the last 4 weeks you lost {pace} a week. That's too fast: up to {most} is safe. Eat a little more. If you weren't trying to lose weight, see a doctor.":
    'في آخر ٤ أسابيع نقص وزنك {pace} في الأسبوع، وهذا أسرع من الحد الآمن ({most}). كُل أكثر قليلًا. وإن كان ذلك دون قصد، فراجع طبيبًا.',
  'In the last 4 weeks you gained {pace} a week.': 'في آخر ٤ أسابيع زاد وزنك {pace} في الأسبوع.',
  "Keep going like this and you'll reach {goal} around {date}.":
    'إن واصلت هكذا فستبلغ {goal} في {date} تقريبًا.',
  'At this pace, reaching your goal will take more than a year.': 'بهذه الوتيرة يحتاج هدفك إلى أكثر من سنة.',
  'Your plan has {workouts} a week.': 'في خطتك {workouts} في الأسبوع.',
  '{exercise}, your heaviest set in each workout, oldest first: {loads}.':
    '{exercise}، أثقل وزن في كل مرة من الأقدم إلى الأحدث: {loads}.',
  'Not trained yet: {muscles}.': 'عضلات لم تمرّنها بعد: {muscles}.',
  'Not trained: {muscles}.': 'عضلات لم تمرّنها: {muscles}.',
  "(It isn't in your next workout.)": '(ليس في تمرينك القادم.)',
  "Yes, if it suits you. But intermittent fasting doesn't make you lose more weight than regular meals with the same calories. If you're under 18, have diabetes, take a daily medicine, are pregnant or breastfeeding, or have ever had an eating disorder, ask a doctor first.":
    'نعم، إن كان يناسبك، لكن الصيام المتقطع لا يُنقص الوزن أكثر من وجبات عادية بالسعرات نفسها. واسأل طبيبًا أولًا إن كان عمرك أقل من ١٨ عامًا، أو في حالة السكري أو الدواء اليومي أو الحمل أو الرضاعة، أو إن كان لديك اضطراب في الأكل، الآن أو في الماضي.',
  'a rest timer that makes no sound': 'مؤقت الراحة بلا صوت',
  "A notification tells you when your rest is over. Allow notifications from Velmo in your phone's settings, and turn the sound up. With “Spoken help in workouts” on, a voice tells you too. Notifications are here:":
    'يصلك تنبيه عند انتهاء الراحة. اسمح لفيلمو بالتنبيهات من إعدادات هاتفك، وارفع الصوت. وإن شغّلت «إرشادات صوتية أثناء التمرين» سمعت أيضًا أن الراحة انتهت. التنبيهات هنا:',
  'Your heaviest sets: {lifts}.': 'أثقل مجموعاتك: {lifts}.',
  'Carbs: {carbG} g. Fat: {fatG} g.': 'وفيها {carbG} جم كربوهيدرات و{fatG} جم دهون.',
  'In the last 4 weeks you lost {pace} a week.': 'في آخر ٤ أسابيع نقص وزنك {pace} في الأسبوع.',
  'Still want it? Show it again': 'أما زلت تريده؟ اعرضه من جديد',
  "You didn't confirm this suggestion, so nothing was changed.":
    'كان هذا اقتراحًا لم توافق عليه، فلم يتغير شيء.',
  'where your feet go in a squat': 'موضع قدميك في السكوات',
  "Stand with your feet as wide as your shoulders, your toes pointing out a little and your whole foot on the floor. If your heels come up, stand a little wider, don't go as deep, or put a small weight plate under each heel.":
    'قدماك بعرض كتفيك، وأصابعهما إلى الخارج قليلًا، والقدم كلها على الأرض. إن ارتفع كعبك فباعد بين قدميك قليلًا أو انزل أقل، أو ضع قرص أوزان صغيرًا تحت كل كعب.',
  'how to position your back in an exercise': 'وضعية ظهرك أثناء التمرين',
  "Yes, keep your back straight from start to finish, with your neck in line with it and your belly tight. If your back rounds, use less weight or don't go as deep.":
    'نعم، أبقِ ظهرك مستقيمًا طوال الحركة، ورقبتك على امتداده، وبطنك مشدودًا. إن تقوّس ظهرك فخفف الوزن أو انزل أقل.',
  'straightening your elbows and knees at the end of a rep': 'فرد المرفق والركبة في نهاية الحركة',
  "Straighten your elbows or knees gently, without a jerk, and don't rest with the weight on them. On the leg press, stop just before your legs are straight.":
    'افرد مرفقيك أو ركبتيك برفق دون دفعهما بقوة، ولا تسترح والوزن عليهما. وعلى جهاز دفع الساقين، توقف قبل أن تستقيم ساقاك تمامًا.',
  'being stuck under a weight': 'إن علق الوزن فوقك',
  "If you're stuck, call out at once to whoever is near. To keep it from happening, choose a weight that would let you do 2 more reps, and never go to your limit alone. Do barbell bench presses and squats inside a rack, with the safety bars set just below the lowest point the bar reaches. If you get stuck with dumbbells, let them down to the floor beside you.":
    'إن علقت تحت البار فنادِ فورًا من بجوارك. ولتتجنب ذلك، اختر وزنًا يبقى لك معه تكراران، ولا تبلغ أقصى جهدك وحدك. أدِّ ضغط الصدر والسكوات بالبار داخل حامل، وحواجز الأمان أخفض قليلًا من أدنى نقطة يصل إليها البار. أما الدمبل فأنزله إلى الأرض بجانبك.',
  'when the gym is quiet': 'أوقات هدوء النادي',
  'Gyms are usually quietest early in the morning, early in the afternoon, and in the last hour before closing. They fill up after work. The staff know the quietest hour at your gym.':
    'يهدأ النادي غالبًا في الصباح الباكر، وبعد الظهر، وفي الساعة الأخيرة قبل الإغلاق، ويزدحم بعد ساعات العمل. والعاملون فيه يعرفون أهدأ ساعاته.',
  'training in a hijab, and gyms for women': 'التمرين بالحجاب، وأندية النساء',
  "Many gyms have hours or a section for women only: ask before you sign up. In a mixed gym, wear something loose and light with long sleeves and a sports hijab that stays put, and go at a quiet hour. If you'd rather train at home, tell me “I train at home now”, and your plan will fit that.":
    'لدى أندية كثيرة ساعات أو قسم للنساء فقط: اسألي قبل الاشتراك. وفي النادي المختلط ارتدي لباسًا واسعًا خفيفًا بأكمام طويلة وحجابًا رياضيًا ثابتًا، واختاري ساعة هادئة. وإن كان البيت أريح لك فقولي «أصبحت أتمرن في البيت»، وستُضبط خطتك عليه.',
  'when to take progress photos': 'متى تلتقط صور المتابعة',
  "A photo every 4 weeks is enough: in the morning, in the same place, with the same light and clothes. If you take them more often, you won't see a difference. Your photos are here:":
    'تكفي صورة كل ٤ أسابيع: صباحًا، في المكان نفسه وبالإضاءة والملابس نفسها. والتصوير أكثر من ذلك لا يُظهر فرقًا. صورك هنا:',
  'ice or heat': 'الكمادات الباردة أو الدافئة',
  "For sore muscles, choose whatever feels good: warmth relaxes, ice numbs a little, and neither heals faster than walking and sleep. After a knock or a twist with swelling, use ice in a towel for 15 minutes. If you can't stand on your leg or move the injured part, see a doctor today.":
    'لألم ما بعد التمرين اختر ما يريحك: الدفء يرخي العضلة، والثلج يسكّن قليلًا، ولا يسرّع أي منهما الاستشفاء أكثر من المشي والنوم. أما بعد ضربة أو التواء مع تورّم، فلُفّ ثلجًا في منشفة وضعه على موضع الإصابة لمدة ربع ساعة. وإن لم تستطع الوقوف على ساقك أو تحريك الموضع المصاب، فاذهب اليوم إلى طبيب.',
  'painkillers before training': 'مسكّن قبل التمرين',
  "Don't take a painkiller in order to train: it hides the pain that tells you to stop. If something hurts, rest it and tell me, and I'll leave out what loads it. If you need painkillers for days in a row, ask a doctor.":
    'لا تأخذ مسكّنًا كي تتمرن: فهو يخفي الألم الذي ينبهك إلى التوقف. إن آلمك شيء فأرحه وأخبرني، لأستبعد الحركات التي تُجهده. وإن احتجت إلى مسكّن أيامًا متتالية، فاسأل طبيبًا.',
  'training when you work nights': 'التمرين مع العمل الليلي',
  'Sleep first, and train after you get up, before your shift. Right after a long shift, rest, or do ten easy minutes. If your shifts change, tell me your days each week.':
    'نم أولًا، ثم تمرّن بعد استيقاظك وقبل نوبة عملك. وفور انتهاء نوبة طويلة استرح، أو تمرّن تمرينًا خفيفًا لعشر دقائق. وإن كانت نوباتك تتغير، فأخبرني بأيامك كل أسبوع.',
  'training when a child wakes you at night': 'التمرين إن كان طفلك يوقظك ليلًا',
  "Train at home while your child sleeps, and keep it short: even ten minutes count. Tell me “I have 10 minutes”, or after a bad night “I'm tired today”, and I'll adjust the workout. If you're dizzy from lack of sleep, take a nap instead. If you gave birth not long ago, ask your doctor first.":
    'اجعل التمرين قصيرًا وفي البيت حين ينام الطفل: عشر دقائق تُحسب لك. قل لي «لدي ١٠ دقائق»، أو بعد ليلة سيئة «طاقتي قليلة اليوم»، وسأضبط التمرين. وإن كنت تشعر بالدوار من قلة النوم، فنم بدلًا من التمرين. وإن كنتِ قد ولدتِ حديثًا، فاسألي طبيبتك أولًا.',
  'how calories are counted': 'كيف تُحسب السعرات',
  "You don't have to calculate anything: type what you ate in your own words, such as “2 eggs and a cup of rice”, and Velmo adds up the calories. Spoons and cups are exact enough. Start here:":
    'لا تحتاج إلى حساب السعرات بنفسك: اكتب ما أكلته بكلماتك، مثل «بيضتان ورغيف»، ويجمع فيلمو السعرات. ويكفي تقدير الكمية بالملعقة أو الكوب. ابدأ من هنا:',
  'whether supplements are halal': 'المكملات الحلال',
  "Whey comes from milk, and creatine is usually made without anything from animals. Check what's added to them: gelatine capsules and enzymes can come from animals. A halal mark on the pack settles it; if you're in doubt, ask a religious scholar.":
    'بروتين الواي من الحليب، والكرياتين يُصنع عادةً دون مصادر حيوانية. ما يحتاج إلى التحقق هو الإضافات: كبسولات الجيلاتين والإنزيمات قد يكون مصدرها حيوانيًا. علامة «حلال» على العبوة تحسم الأمر، وإن شككت فاسأل أهل العلم.',
  'omega-3': 'أوميغا ٣',
  'Oily fish such as {oilyFishFoods} twice a week is enough.':
    'يكفي السمك الدهني مرتين في الأسبوع، مثل {oilyFishFoods}.',
  'If you eat no fish, capsules with algae oil are fine. But omega-3 builds no muscle and burns no fat. If you take blood thinners or have heart disease, ask your doctor before you take the capsules.':
    'إن كنت لا تأكل السمك فكبسولات زيت الطحالب مناسبة. لكن أوميغا ٣ لا تبني العضلات ولا تحرق الدهون. وإن كنت تتناول مميعات للدم أو لديك مرض في القلب، فاسأل طبيبك قبل تناول الكبسولات.',
  'what you can drink during intermittent fasting': 'ما تشربه في الصيام المتقطع',
  'In intermittent fasting, water is fine, and so are tea and coffee without sugar or milk. Sugar, milk and juice count as food. In Ramadan, you eat and drink nothing from dawn to sunset.':
    'في الصيام المتقطع يمكنك شرب الماء، وكذلك الشاي والقهوة دون سكر أو حليب. أما السكر والحليب والعصير فتُحسب طعامًا. وفي رمضان لا تأكل ولا تشرب من الفجر إلى المغرب.',
  'your weight in Ramadan': 'وزنك في رمضان',
  'Weight gained in Ramadan mostly comes from fried food, sweets and juices, and from moving less. Break your fast with water and {iftarFoods}, then have soup and one plate with protein and vegetables. Keep sweets to a small piece twice a week, and walk for half an hour after iftar.':
    'زيادة الوزن في رمضان سببها غالبًا المقليات والحلويات والعصائر وقلة الحركة. أفطر على ماء و{iftarFoods}، ثم تناول حساءً وطبقًا واحدًا فيه بروتين وخضار. واجعل الحلوى قطعة صغيرة مرتين في الأسبوع، وامشِ نصف ساعة بعد الإفطار.',
  "No, lifting doesn't stop you growing.": 'لا، رفع الأثقال لا يمنع زيادة الطول.',
  '{period}, counting cardio and mobility': '{period}، مع الكارديو والمرونة',
  'Cardio session: {value1} min': 'مدة جلسة الكارديو: {value1} د',
  'From your training log, your sleep and how sore you are.': 'من سجل تمرينك ونومك وألم عضلاتك.',
  "{value1}: you logged an average of {value2} kcal a day. The protein isn't known. Days with food in the log: {value3}.":
    '{value1}: متوسط ما سجّلته في اليوم {value2} سعرة، أما البروتين فغير معروف. عدد الأيام التي سجّلت فيها طعامك: {value3}.',
  '{value1}: you logged an average of {value2} kcal and {value3} g of protein a day. Days with food in the log: {value4}.':
    '{value1}: متوسط ما سجّلته في اليوم {value2} سعرة و{value3} جم بروتين. عدد الأيام التي سجّلت فيها طعامك: {value4}.',
  'where to hold the bar': 'موضع يديك على البار',
  "For chest exercises and pull-ups, hold the bar with your hands a little wider than your shoulders; for curls and triceps, at shoulder width. Keep your wrists in line with your forearms. Name the exercise and I'll tell you exactly.":
    'اجعل قبضتك أوسع من كتفيك قليلًا في تمارين الصدر والعقلة، وبعرض كتفيك في تمارين الذراعين، وأبقِ رسغيك على امتداد ساعديك. اذكر اسم التمرين لأخبرك بدقة.',
  'swinging your body in an exercise': 'تأرجح جسمك في التمرين',
  'If your body swings, the weight is too heavy for you. Take a lighter one, keep your body still and lift slowly: that way the muscle does the work.':
    'إن تأرجح جسمك فالوزن ثقيل عليك. خففه، وثبّت جسمك، وارفع ببطء لتعمل العضلة المقصودة.',
  'squeezing the muscle at the end of a movement': 'قبض العضلة بقوة في نهاية الحركة',
  "Tighten the muscle for a second at the end of the movement, then go back slowly. It helps you feel the muscle, but it's optional.":
    'شد العضلة لمدة ثانية في نهاية الحركة، ثم ارجع ببطء. يساعدك ذلك على الإحساس بها، لكنه اختياري.',
  'where to look during an exercise': 'اتجاه نظرك في التمرين',
  "Look straight ahead, or at the floor two metres in front of you, with your neck in line with your back. Don't throw your head back, and don't turn to the mirror while you lift.":
    'انظر أمامك، أو إلى الأرض على بعد مترين منك، ورقبتك على امتداد ظهرك. لا ترفع رأسك إلى الأعلى، ولا تلتفت إلى المرآة وأنت ترفع الوزن.',
  'training after taraweeh': 'التمرين بعد التراويح',
  "After taraweeh is a good time: you've had food and water, and the meal has settled. 40 minutes is enough; drink while you train, and finish an hour or two before bed. If you're short of time, a light workout half an hour before iftar will do. Set your times here:":
    'بعد التراويح وقت جيد: فقد أكلت وشربت وهضمت طعامك. تكفي ٤٠ دقيقة، واشرب أثناء التمرين، وانتهِ منه قبل النوم بساعة أو ساعتين. وإن ضاق وقتك فيكفي تمرين خفيف قبل الإفطار بنصف ساعة. اضبط مواعيدك هنا:',
  'your calories in Ramadan': 'سعراتك في رمضان',
  "You need as many calories in Ramadan as in any other month, just in fewer hours: about half at iftar, the rest in a snack and at suhoor. Even if you're losing weight, eat up to your target and have suhoor. Today's target is here:":
    'سعراتك في رمضان كما في أي شهر، لكن في وقت أقصر: نحو نصف السعرات في الإفطار، والباقي في وجبة خفيفة والسحور. حتى إن كنت تريد إنقاص وزنك، كُل سعرات يومك كاملة ولا تترك السحور. هدف اليوم هنا:',
  'thirst when you train while fasting': 'العطش عند التمرين أثناء الصيام',
  "Feeling weak in the first days of a fast is normal, and usually passes within a week. Until then, train after iftar with lighter weights, sleep enough, and don't skip suhoor. If you feel dizzy, break your fast and drink. If you have diabetes, take medicine, or are pregnant or breastfeeding, ask your doctor before you fast; if you've already started, ask today.":
    'الضعف في أول أيام الصيام طبيعي، ويزول غالبًا خلال أسبوع. حتى ذلك الحين، تمرّن بعد الإفطار بأوزان أخف، ونم كفايتك، ولا تفوّت السحور. إن شعرت بدوار، فأفطر واشرب. وإن كنت مصابًا بالسكري أو تتناول دواءً، فاسأل طبيبك قبل أن تصوم يومًا آخر، وكذلك أثناء الحمل والرضاعة.',
  'whether training breaks the fast': 'حكم التمرين أثناء الصيام',
  "No, training itself doesn't break the fast; eating and drinking do. The easiest times are the last hour before sunset, so that you can drink right after, or an hour after iftar. Before sunset, keep it light, and stop if you feel dizzy. If you have diabetes, train only after iftar, and ask your doctor first.":
    'لا، التمرين نفسه لا يُفسد الصيام، وإنما يفسده الأكل والشرب. أسهل وقت هو الساعة الأخيرة قبل المغرب، لتشرب بعدها مباشرة، أو بعد الإفطار بساعة. قبل المغرب اجعله خفيفًا، وتوقف إن شعرت بدوار. وإن كنت مصابًا بالسكري، فتمرّن بعد الإفطار فقط، واسأل طبيبك أولًا.',
  "Don't train before iftar today. Train an hour or two after it, with lighter weights. If you're worn out, leave the workout for tomorrow. Begin iftar with water and {iftarFoods}, then eat something with protein. If you feel faint before sunset, break the fast and drink.":
    'لا تتمرّن قبل الإفطار اليوم. انتظر بعده ساعة أو ساعتين، وخذ أوزانًا أخف. وإن كنت متعبًا، فاترك التمرين للغد. ابدأ الإفطار بماء و{iftarFoods}، ثم البروتين. وإن شعرت قبل المغرب بأنك ستفقد الوعي، فأفطر واشرب.',
  "Train after iftar, so that you can drink. If you have to train before it, keep the workout short, in the last hour and out of the heat. From iftar to suhoor drink about 2 litres slowly, and eat less salt. If you feel dizzy, stop and drink, even before sunset. If you're pregnant or have diabetes, heart or kidney disease, ask a doctor before you fast and train.":
    'تمرن بعد الإفطار كي تستطيع الشرب. وإن اضطررت إلى التمرن قبله فليكن تمرينك قصيرًا، في الساعة الأخيرة وبعيدًا عن الحر. ومن الإفطار إلى السحور اشرب نحو لترين على مهل، وقلل الملح. إن شعرت بدوار فتوقف واشرب، حتى قبل المغرب. وفي حالات السكري وأمراض القلب والكلى والحمل، اسأل طبيبًا قبل الصيام والتمرن.',
  'magnesium and melatonin for sleep': 'المغنيسيوم والميلاتونين للنوم',
  'Magnesium helps your sleep only if you lack it; melatonin helps for a few days after a long flight. Ask a doctor or pharmacist before taking either, especially if you take medicine, are pregnant or are under 18. A fixed bedtime and a dark room help more.':
    'لا يحسّن المغنيسيوم نومك إلا إن كان ناقصًا لديك، ويفيد الميلاتونين بضعة أيام بعد سفر طويل. قبل تناول أي منهما اسأل طبيبًا أو صيدليًا، خصوصًا أثناء الحمل، أو إن كنت تتناول دواءً أو كان عمرك أقل من ١٨ سنة. والأفيد منهما موعد نوم ثابت وغرفة مظلمة.',
  'catching up on sleep': 'تعويض النوم في العطلة',
  "An extra hour of sleep at the weekend helps, but doesn't make up for a whole week of short nights. Go to bed half an hour earlier every day, and take a 20-minute nap if you need one.":
    'ساعة نوم إضافية في العطلة تريحك، لكنها لا تعوّض قلة النوم في أسبوع كامل. نم أبكر بنصف ساعة كل يوم، وخذ قيلولة مدتها ٢٠ دقيقة إن احتجت إليها.',
  'training during exams': 'التمرين في أيام الامتحانات',
  "Two short workouts a week are enough during exams. Moving for 20 minutes helps you focus and sleep, and doesn't get in the way of studying. Tell me “I want a lighter week”, and I'll set it up. If you stop for two weeks, you lose hardly any muscle.":
    'يكفي تمرينان قصيران في الأسبوع أيام الاختبارات. ٢٠ دقيقة من الحركة تساعدك على التركيز والنوم، ولا تعطّل دراستك. قل لي «أريد أسبوعًا خفيفًا» لأضبطه. وإن توقفت أسبوعين فلن تفقد من عضلاتك شيئًا يُذكر.',
  'being nervous around the free weights': 'القلق من منطقة الأوزان الحرة',
  "Many people are nervous at the gym at first. Start on the machines, or take two light dumbbells to a quiet spot and do one exercise. Go at a quiet time, such as midday. If you need help, ask the gym's staff.":
    'يقلق كثيرون من ذلك في البداية. ابدأ بالأجهزة، أو خذ دمبلين خفيفين إلى مكان جانبي وأدِّ تمرينًا واحدًا. واذهب في وقت هادئ، كوقت الظهيرة. وإن احتجت إلى مساعدة فاسأل العاملين في النادي.',
  'if somebody laughs at you at the gym': 'إن سخر منك أحد في النادي',
  "Most people are busy with their own workout, and all of them were new once. If somebody laughs at you, move away and carry on. If they do it again, or film you, tell the gym's staff.":
    'أغلب الناس منشغلون بتمرينهم، وكلهم بدؤوا مثلك. إن ضحك منك أحد فغيّر مكانك وتابع. وإن كرر ذلك أو صوّرك فأخبر إدارة النادي.',
  'training abs every day': 'تمارين البطن كل يوم',
  'Two or three times a week is enough for your abs: they need rest like any other muscle. You lose belly fat by eating a little less and moving more, even without ab exercises.':
    'تمرين البطن مرتين أو ثلاثًا في الأسبوع يكفي، فالبطن عضلة كغيرها ويحتاج إلى الراحة. أما دهون البطن فتنقص حين تأكل أقل قليلًا وتتحرك أكثر، حتى دون تمارين بطن.',
  'what to have for breakfast': 'أفكار للفطور',
  'Have {breakfastFoods} with vegetables: protein and fibre keep you full until lunch.':
    'تناول {breakfastFoods} مع الخضار: يشبعك البروتين والألياف حتى الغداء.',
  "If you're in a hurry, have {quickFoods}.": 'إن كنت مستعجلًا فتناول {quickFoods}.',
  'Your meal plan has a breakfast for you here:': 'وفطورك في خطة الوجبات هنا:',
  'which language to write in': 'بأي لغة تكتب لي',
  'Write to me in Arabic, English or both at once, or in Arabic with Latin letters. I understand dialects and Standard Arabic.':
    'اكتب لي بالعربية أو الإنجليزية أو بهما معًا، وبالعربية بحروف لاتينية أيضًا. أفهم العامية والفصحى.',
  "Ask your doctor before you fast: with diabetes it can be dangerous, especially with insulin or tablets that lower your blood sugar. If they agree, train after iftar, and measure your blood sugar several times a day. If it's under 70 mg/dL (3.9 mmol/L) or over 300 (16.7 mmol/L), or you feel shaky or unwell, break the fast at once.":
    'اسأل طبيبك قبل أن تصوم: فالصيام مع السكري قد يكون خطرًا، خصوصًا مع الأنسولين أو الأقراص التي تخفض السكر. إن وافق فتمرن بعد الإفطار، وقس سكرك عدة مرات في اليوم. وإن قل السكر عن ٧٠ مجم/ديسيلتر (٣٫٩ مليمول/لتر) أو زاد على ٣٠٠ (١٦٫٧ مليمول/لتر)، أو شعرت برجفة أو توعك، فأفطر فورًا.',
  'Rest between sets of small-muscle exercises: {value1} s': 'الراحة في تمارين العضلات الصغيرة: {value1} ث',
  'Mistakes to avoid: {value1}': 'أخطاء ينبغي تجنبها: {value1}',
  "If you like, take {value1} off, and I won't remind you to train.":
    'إن أحببت فاسترح لمدة {value1} دون تذكير بالتمرين.',
  'You can log it here. What you wrote will be filled in, so you only need to check it.':
    'يمكنك تسجيله من هنا. ستجد ما كتبته جاهزًا، فراجعه فقط.',
  'Block length: {value1}': 'مدة المرحلة: {value1}',
  'Tomorrow, open the Workout tab, tap “{value1}” and choose “{value2}”. Your plan stays the same.':
    'افتح صفحة التمرين غدًا واضغط «{value1}» واختر «{value2}». ستبقى خطتك كما هي.',
  "That's the pace your calorie target is set for.": 'هذه هي الوتيرة التي حُسب هدف سعراتك على أساسها.',
  'baladi bread instead of white': 'خبز القمح الكامل بدل الأبيض',
  'Sorry to hear that! What hurts? Add it to the sentence below, such as “my knee”, and send it. Nothing changes until you agree.':
    'سلامتك! ما الذي يؤلمك؟ أكمل الجملة أدناه بموضع الألم، مثل «ركبتي»، ثم أرسلها. لا يتغير شيء قبل موافقتك.',
  'After a few more workouts I can tell for sure.': 'بعد بضعة تمارين أخرى سأحدد الاتجاه بدقة.',
  "That's your pace of the last 4 weeks.": 'هذا معدل تغيّر وزنك في آخر ٤ أسابيع.',
  'Today we leave out the {value1}; the rest of your workout stays. If it hurts in other exercises too, tell me. If it stays like this or gets worse, see a doctor or physiotherapist.':
    'نترك {value1} اليوم، وباقي تمرينك كما هو. إذا عاد الألم في تمرين آخر، فأخبرني. وإذا استمر أو زاد، فراجع طبيبًا أو اختصاصي علاج طبيعي.',
  'The water reminder you turned on, before your workout.': 'شغّلتُ لك التذكير بشرب الماء، ويأتي قبل تمرينك.',
  'Your trainer is a real person who gave you an invite code, not Coach Kivo. They see only what you choose, and you can stop sharing any time.':
    'مدربك هنا شخص حقيقي أعطاك رمز دعوة، لا المدرب كيفو. لا يرى مدربك إلا ما تختاره، ويمكنك إيقاف المشاركة في أي وقت.',
  "{value1}: {value2} of training, which burned about {value3} kcal. That's an estimate, and your target already includes it, so you don't need to eat more for it.":
    '{value1}: استغرقت تمارينك {value2} وحرقت نحو {value3} سعرة. هذا تقدير، وهدف سعراتك يشملها أصلًا، فلا داعي لأن تأكل أكثر.',
  'My back': 'ظهري',
  'My elbow': 'مرفقي',
  'Text and buttons in normal size': 'الخط والأزرار بالحجم العادي',
  '{value1}: your heaviest {value2} was {value3} for {value4}.':
    '{value1}: أثقل وزن في {value2} كان {value3} ({value4}).',
  "You'll train {value1} a week once you confirm; the program spreads your sets over those days.":
    'بعد موافقتك ستتمرن {value1} في الأسبوع، ويوزّع البرنامج المجموعات عليها.',
  'No strongman exercises': 'دون تمارين سترونغ مان',
  '{value1} and others': '{value1} وآخرين',
  ' · new records: {value1}': ' • أرقام شخصية جديدة: {value1}',
  "Needs more sets (3-week average): {value1}. Holds such as planks aren't counted.":
    'عضلات تحتاج إلى مجموعات أكثر (متوسط ٣ أسابيع): {value1}. ولا تُحتسب تمارين الثبات، مثل البلانك.',
  'Needs more sets (3-week average): {value1}.': 'عضلات تحتاج إلى مجموعات أكثر (متوسط ٣ أسابيع): {value1}.',
  'Large text and buttons': 'خط وأزرار أكبر',
  "Two weeks of extra work for the muscles we picked from your photos. Too much? Tell me. Your next photos will show if it's working.":
    'مضى أسبوعان على التمرين الإضافي للعضلات المختارة من صورك. إن كان كثيرًا عليك فأخبرني. وستبيّن صورك القادمة إن كان هناك فرق.',
  'Add that place in “Places & equipment” with the equipment it has, even if there is none. When you train there, choose it at the top of the Workout tab.':
    'أضف هذا المكان من «الأماكن والأجهزة» وحدّد ما فيه، حتى لو خلا من الأجهزة. وكلما تمرنت هناك، اختره من أعلى صفحة التمرين.',
  'Your settings change after you confirm: {value1}.': 'بعد موافقتك ستتغير هذه الإعدادات: {value1}.',
  'Workouts get shorter: {value1} min instead of {value2}. The main lifts stay; small exercises get fewer sets or go in pairs.':
    'سيصبح التمرين أقصر: {value1} د بدلًا من {value2}. تبقى التمارين الأساسية كما هي، وتقل مجموعات التمارين المساعدة، أو تؤدي كل تمرينين منها على التوالي ثم تستريح.',
  'My wrist': 'رسغي',
  'Plan the block': 'خطّط لمرحلة التدريب',
  'A forgotten muscle: {value1}': 'عضلة منسية: {value1}',
  '{value1} Open the summary to see what to do next.': '{value1} افتح الملخص لترى الخطوات القادمة.',
  'After training, have your next meal within two hours or so: protein with some carbs.':
    'بعد التمرين تناول وجبتك القادمة خلال ساعتين تقريبًا: بروتين ومعه كربوهيدرات.',
  'Half an hour to an hour is enough.': 'نصف ساعة إلى ساعة تكفي.',
  'training without suhoor': 'التمرين إن فاتك السحور',
  'how often to train a muscle': 'عدد مرات تمرين كل عضلة',
  'the trophy beside an exercise': 'الكأس بجانب التمرين',
  'removing a logged workout': 'حذف تمرين من السجل',
  'Imported from your old app: {value1}, {value2}.': 'المنقول من تطبيقك القديم: {value1}، {value2}.',
  'doing all your workouts sitting down': 'كل تمارينك وأنت جالس',
  'who is shown in the videos': 'من يظهر في الفيديو',
  'the colours on the body map': 'ألوان خريطة العضلات',
  'sleep and muscle': 'النوم والعضلات',
  'fasting: intermittent or Ramadan': 'صيام متقطع أو صيام رمضان',
  'Your last lighter week: {value1} to {value2}.': 'آخر أسبوع تخفيف لك: من {value1} إلى {value2}.',
  'no mobility or stretching': 'دون تمارين مرونة أو إطالة',
  '3 days, with a rest day between workouts': '٣ أيام، وبين كل تمرينين يوم راحة',
  'Sign-in and backup': 'تسجيل الدخول والنسخة الاحتياطية',
  'For your weight, {value1} to {value2} g a day.': 'لوزنك هذا، من {value1} إلى {value2} جم في اليوم.',
  'Powerlifting is a sport in which you compete for the heaviest squat, bench press and deadlift.':
    'الباور ليفتنغ منافسة على أثقل وزن في السكوات وضغط الصدر والديدلفت.',
  'Rest between sets of big lifts: {value1} s': 'الراحة بين مجموعات التمارين المركّبة: {value1} ث',
  "That's your pace over the last 4 weeks.": 'هذه وتيرة تغيّر وزنك في آخر ٤ أسابيع.',
  "That's a healthy pace for most people.": 'هذه وتيرة صحية لأغلب الناس.',
  'why this exercise was chosen': 'سبب اختيار هذا التمرين',
  'Reps for small-muscle exercises': 'تكرارات تمارين العضلات الصغيرة',
  'Training blocks: {value1}': 'مراحل التدريب: {value1}',
  'Notifications about friends: {value1}': 'التنبيه بأخبار الأصدقاء: {value1}',
  'From your log: {value1} in the last week.': 'من سجل تمارينك: {value1} في آخر أسبوع.',
  'the marks on the days of your week': 'العلامات على أيام أسبوعك',
  'What you gain in a few days is mostly water and food, not muscle or fat. If you gain up to a kilo (2 pounds) a month and the weights you lift go up too, a good part of it can be muscle. What comes faster is mostly fat.':
    'زيادة الوزن خلال أيام قليلة معظمها ماء وطعام، لا عضلات ولا دهون. إن زاد وزنك كيلوغرامًا أو أقل في الشهر وزادت معه الأوزان التي ترفعها، فقد يكون جزء كبير من الزيادة عضلات. أما إن زاد أسرع من ذلك، فمعظم الزيادة دهون.',
  'To do more in a row: three times a week, do 5 sets of about half of what you can do at once, and add one rep a week. Test yourself again after 4 to 6 weeks.':
    'لتؤدي تكرارات أكثر دون توقف: تمرّن ٣ مرات في الأسبوع، وفي كل مرة ٥ مجموعات بنصف أكبر عدد تستطيعه، وزد تكرارًا كل أسبوع. وبعد ٤ إلى ٦ أسابيع جرّب رقمك من جديد.',
  "Pre-workout powders and energy drinks work mostly through caffeine, and coffee does the same job. Keep to 400 mg of caffeine in the whole day, about 4 cups of coffee, and have none late in the day. If you have high blood pressure or heart disease, if you're pregnant, or if they make your heart race, leave them out and ask your doctor.":
    'مفعول مشروبات ما قبل التمرين ومشروبات الطاقة معظمه من الكافيين، والقهوة تؤدي الغرض نفسه. الحد الأقصى في اليوم كله ٤٠٠ مجم من الكافيين، أي نحو ٤ أكواب من القهوة، وتجنّبه آخر النهار. إن كان لديك ضغط دم مرتفع أو مرض في القلب، أو تسارع نبضك بسببها، فتجنّبها واسأل طبيبك، وكذلك أثناء الحمل.',
  "A hundred push-ups or squats a day teach you to keep at it, and you'll get better at them for a month. But start with fewer and add a few at a time. After that, your muscles need more weight and a day off in between, and other muscles need training too. If you like them, a few sets every other day are enough; your plan adds what's missing.":
    'مئة تكرار من الضغط أو السكوات يوميًا تعلّمك الالتزام، وستتحسن فيها في الشهر الأول. لكن ابدأ بعدد أقل وزده بالتدريج. بعد ذلك تحتاج العضلات إلى وزن أثقل ويوم راحة بين التمرينين، وبقية العضلات تحتاج إلى التمرين أيضًا. إن كنت تحب الضغط أو السكوات، فبضع مجموعات كل يومين تكفي، وخطتك تتكفل بالباقي.',
  'Juice, soft drinks, milk and the sugar in your tea count: a teaspoon of sugar is about 16 kcal. Water has no calories, and tea or coffee without sugar has almost none. Log them like any food:':
    'في العصير والمشروبات الغازية والحليب وسكر الشاي سعرات أيضًا: ملعقة السكر الصغيرة نحو ١٦ سعرة. أما الماء، والشاي والقهوة دون سكر، فتكاد تكون بلا سعرات. سجّل مشروباتك كأي طعام:',
  'Reps for big lifts': 'تكرارات التمارين المركّبة',
  "I took it out because it hurt you. If the pain is gone, confirm, and I'll bring the exercise back with lighter weights.":
    'أبعدته لأنه كان يؤلمك. إن زال الألم فوافق، وسأعيد التمرين بأوزان أخف.',
  'You have a single weight. Too light? The plan adds reps, then slows them down or picks a harder exercise. Too heavy? Do fewer reps. Log what you really did, and the plan goes on from there.':
    'لديك وزن واحد فقط. إن كان خفيفًا فالخطة تزيد التكرارات، ثم تبطئ الحركة أو تختار أصعب منها. وإن كان ثقيلًا فأدِّ تكرارات أقل. سجّل ما أديته فعلًا، وستبني الخطة عليه.',
  "If you like, I'll leave out that movement and whatever else loads your {region} for 2 weeks, then ask how you are.":
    'إن أردت، فسأستبعد لمدة أسبوعين هذه الحركة وكل ما يُجهد {region}، ثم أسألك عن حالك.',
  'No single food makes you gain weight: what counts is the whole day.':
    'لا يوجد طعام يزيد الوزن بحد ذاته؛ المهم ما تأكله في اليوم كله.',
  "That's more than a normal meal: have half of it, or make your next meal lighter.":
    'هذا أكثر من وجبة عادية: تناول نصف الكمية، أو اجعل وجبتك التالية أخف.',
  'No single meal ruins anything. Eat your next one as usual.':
    'وجبة واحدة لا تفسد شيئًا. تناول وجبتك التالية كالمعتاد.',
  "That's no more than a normal meal.": 'هذه كمية وجبة عادية أو أقل.',
  'Start with ten minutes a day: walking, deep breaths into your belly, and gentle pelvic floor squeezes. After two weeks, add standing up from a chair and light weights. No crunches or jumping in the first 3 months, and ease off if anything pulls or feels heavy down below.':
    'ابدئي بعشر دقائق في اليوم: المشي، والتنفس العميق نحو البطن، وقبض خفيف لقاع الحوض. وبعد أسبوعين أضيفي النهوض من على كرسي وأوزانًا خفيفة. وتجنبي تمارين البطن القوية والقفز في الأشهر الثلاثة الأولى، وخففي إذا شعرتِ بشد أو بثقل في الأسفل.',
  "You asked me to leave that out of your meals. If you're allergic to it, or your doctor ruled it out, don't eat it.":
    'هذا من الطعام الذي طلبت استبعاده من وجباتك. إن كانت لديك حساسية منه أو منعه طبيبك، فلا تأكله.',
  "That food isn't for you: it doesn't fit the way you eat.": 'هذا الطعام لا يناسبك: ليس ضمن نظام أكلك.',
  "That food isn't for you: it has, or may have, {allergen} in it.":
    'هذا الطعام لا يناسبك: فيه {allergen}، أو قد يكون فيه.',
  "That food isn't for you, going by what you've told me about your allergies, your health and what you eat.":
    'هذا الطعام لا يناسبك، حسب ما ذكرته عن حساسيتك وصحتك ونظام أكلك.',
  "{food}: yes, that's fine for them.": '{food}: نعم، مناسب.',
  "{food}: no, that isn't for them.": '{food}: لا، غير مناسب.',
  'You told me that you have favism, so fava beans stay out of your meals.':
    'أخبرتني أنك مصاب بأنيميا الفول، لذلك سيبقى الفول خارج وجباتك.',
  "Bread of rice or corn flour with “gluten-free” on the pack. Don't eat white, brown, bran or barley bread. If you are allergic to wheat itself, check that there is no wheat starch in it either.":
    'خبز من دقيق الأرز أو الذرة، مكتوب عليه «خالٍ من الغلوتين». أما الخبز الأبيض والأسمر وخبز النخالة والشعير فلا. وإن كانت الحساسية من القمح نفسه، فتأكد أيضًا من خلوّه من نشا القمح.',
  "Spicy food doesn't harm the baby. If it gives you heartburn, have less of it.":
    'الطعام الحار لا يضر الجنين. إن سبّب لكِ حموضة، فقلّلي منه.',
  "Feeling sick is common in pregnancy, and usually eases after the first months. Eat little and often, have something dry before you get out of bed, and sip drinks between meals. If you can't even keep water down, or you pass little urine and it's dark, call your doctor today.":
    'الغثيان شائع في الحمل، ويخف غالبًا بعد الأشهر الأولى. تناولي كميات صغيرة على فترات متقاربة، وشيئًا جافًا قبل النهوض من السرير، واشربي رشفات بين الوجبات. إن لم يبقَ حتى الماء في معدتك، أو صار بولك قليلًا وداكنًا، فاتصلي بطبيبتك اليوم.',
  "Not if there's gluten in it, not even a little.": 'إن كان فيه غلوتين فلا، ولا حتى قطعة صغيرة.',
  "Don't eat it if it isn't cooked through. Throw it away if it smells, looks or tastes odd, or has been out of the fridge for over 2 hours (1 in the heat): heating it up doesn't make it safe. In the fridge, cooked food keeps for 3 days.":
    'لا تأكله إن لم ينضج تمامًا. وتخلّص منه إن تغيرت رائحته أو شكله أو طعمه، أو بقي خارج الثلاجة أكثر من ساعتين (ساعة في الحر): التسخين لا يجعله آمنًا. يبقى الطعام المطبوخ صالحًا في الثلاجة ٣ أيام.',
  "If that's all you eat in a day, it's far too little: have at least two or three proper meals.":
    'إن كان هذا كل ما تأكله في اليوم فهو قليل جدًا: تناول وجبتين أو ثلاثًا على الأقل.',
  'Your plan leaves out {exercise} for now, because of something you told me about your body or what you dislike.':
    'خطتك لا تشمل {exercise} الآن، بسبب شيء ذكرته عن جسمك أو عما لا تحبه.',
  "Intermittent fasting isn't right for you now: your body needs food throughout the day. If you want to fast, ask your doctor first.":
    'الصيام المتقطع لا يناسبك الآن: جسمك يحتاج إلى الطعام على مدار اليوم. وإن أردت الصيام، فاسأل طبيبك أولًا.',
  "Don't eat that: it can poison you. If you've had some, call a doctor at once.":
    'لا تأكل ذلك: فيه مادة قد تسمّمك. إن أكلت منه، فاتصل بطبيب فورًا.',
  'Eat meat, poultry, fish and eggs only when they are cooked through: raw, they can give you food poisoning.':
    'لا تأكل اللحوم والدواجن والأسماك والبيض إلا مطهوة جيدًا، فقد تسبب لك تسممًا إن كانت نيئة.',
  'A bigger food budget': 'ميزانية أكبر للطعام',
  'Training blocks': 'مراحل التدريب',
  'Priority for the big lifts': 'أولوية التمارين المركبة',
  'Once your blood pressure is under control and your doctor agrees, your care exercises and easy walks are fine. Breathe out on the hard part and never hold your breath; stop if you feel dizzy or your chest hurts.':
    'إذا كان ضغطك منضبطًا ووافق طبيبك، فتمارين العناية والمشي الهادئ مناسبان لك. أخرج الزفير عند الجهد ولا تحبس نفسك أبدًا، وتوقف إن شعرت بدوار أو آلمك صدرك.',
  '{day}: {exercises} in {time}. You chose how long care sessions take ({usual}), and they get shorter when the pain is up. You can change it in Care mode.':
    '{day}: {exercises} في {time}. أنت اخترت مدة جلسة العناية ({usual})، وتقصر إن زاد ألمك. يمكنك تغييرها من وضع العناية.',
  'Let the painful part rest today. Once it has calmed down:': 'أرح اليوم الموضع الذي يؤلمك. وعندما يهدأ:',
  'On the stairs, hold the rail and take one step at a time: up with your good leg first, down with the sore one first.':
    'على الدرج أمسك الدرابزين، درجة درجة: اصعد بساقك السليمة أولًا، وانزل بالتي تؤلمك أولًا.',
  'Your care sessions make your legs strong for the stairs, and get harder with each stage, as far as your pain allows. On the stairs, hold the rail and take one step at a time: up with your good leg first, down with the sore one first. Your stage is here:':
    'جلسات العناية هي التي تقوي ساقيك للدرج، وتزداد صعوبة مع كل مرحلة بقدر ما يسمح ألمك. على الدرج أمسك الدرابزين، درجة درجة: اصعد بساقك القوية أولًا، وانزل بالمتعبة أولًا. مرحلتك هنا:',
  'This workout': 'التمرين الحالي',
  'stopping something': 'إيقاف شيء',
  'If your chest hurts, stop and call an ambulance.': 'وإن آلمك صدرك، فتوقف واتصل بالإسعاف.',
  "Easy walking, cycling and swimming usually help there. Begin with 10 minutes and add a little each week. Mild discomfort up to 3 out of 10 is fine if it's gone the next day. If it gets worse or runs down your leg, see a doctor.":
    'المشي وركوب الدراجة والسباحة بهدوء تفيد هذا الموضع غالبًا. ابدأ بـ١٠ دقائق، وزد قليلًا كل أسبوع. الألم الخفيف حتى ٣ من ١٠ مقبول إن زال في اليوم التالي. وإن ازداد أو امتد إلى ساقك فراجع طبيبًا.',
  'Yes, if it only hurts a little.': 'نعم، إن كان الألم خفيفًا.',
  'Walk slowly for 10 minutes on flat ground, and rest if you limp.':
    'امشِ ببطء ١٠ دقائق على أرض مستوية، واسترح إن كنت تعرج.',
  'With your carbs used up, have mostly vegetables and protein for the rest of the day, and go easy on bread and rice. For example: {lowCarbFoods}.':
    'ما دمت قد استنفدت الكربوهيدرات، فأكمل يومك بالخضار والبروتين، وقلّل الخبز والأرز. مثلًا: {lowCarbFoods}.',
  'With your fat used up, have something boiled or grilled without oil or ghee, and vegetables with it.':
    'ما دمت قد استنفدت الدهون، فكُل طعامًا مسلوقًا أو مشويًا دون زيت أو سمن، ومعه خضار.',
  'With your protein done, eat what you like within the calories you have left, with plenty of vegetables.':
    'ما دمت قد أكملت البروتين، فكُل ما تشتهيه في حدود السعرات المتبقية، وأكثر من الخضار.',
  "If you're hungry, have something light: vegetables with {lowCarbFoods}. Going a little over on one day is no problem.":
    'إن كنت جائعًا فكُل وجبة خفيفة: خضارًا ومعه {lowCarbFoods}. الزيادة البسيطة في يوم واحد ليست مشكلة.',
  "An account needs an email address, but you don't need an account: you can train and log food without one. If you'd like one, ask somebody you trust to set up an email address for you first.":
    'يحتاج الحساب إلى بريد إلكتروني، لكنك لا تحتاج إلى حساب: يمكنك أن تتمرن وتسجّل طعامك من دونه. وإن أردت حسابًا، فاطلب أولًا ممن تثق به أن ينشئ لك بريدًا إلكترونيًا.',
  'If you have weight to lose, yes: each kilo less takes load off that joint with every step. Lose it slowly, and train the muscles around the joint.':
    'إن كان وزنك زائدًا فنعم: كل كيلو تفقده يخفف الحمل على هذا الموضع مع كل خطوة. انزل بوزنك ببطء، مع تمارين تقوّي العضلات المحيطة به.',
  "No, {pace} a week is already the fastest that's safe for you. Any faster, and you'd eat less than your body needs and lose muscle.":
    'لا، هذه أقصى وتيرة آمنة لك: {pace} في الأسبوع. وأي وتيرة أسرع تجعل طعامك أقل من حاجة جسمك، وتخسر عضلًا.',
  'Yes, up to {pace} a week. Choose your pace further down in “My targets”:':
    'نعم، حتى {pace} في الأسبوع. اختر الوتيرة في أسفل صفحة «أهدافي»:',
  'No, your weight is close to the lowest that is healthy for your height, so your calories are set to keep it.':
    'لا، وزنك قريب من أقل وزن صحي لطولك، لذلك حُسبت سعراتك ليثبت.',
};
