/** What the coach answers to what everybody asks in their first months. */
export const QUESTIONS_TEXTS: Readonly<Record<string, string>> = {
  'After it. Before the workout, move for 5 minutes and do one or two light sets of the first exercise, and keep long stretches for the end.':
    'بعده. قبل التمرين تحرّك ٥ دقائق وأدِّ مجموعة خفيفة أو اثنتين من أول حركة، واترك الإطالة الطويلة للنهاية.',
  'Better not: a muscle needs at least a day of rest after each time. Twice a week for each muscle is enough for most people, and your plan spreads the muscles over your days.':
    'الأفضل ألا تفعل: تحتاج العضلة إلى يوم راحة على الأقل بعد كل مرة. ومرتان في الأسبوع لكل عضلة تكفيان معظم الناس، وخطتك توزّع العضلات على أيامك.',
  'heart disease or diabetes in your family': 'أمراض القلب والسكري في العائلة',
  'whether you have to do a light session': 'التمرين الخفيف: ضروري أم لا',
  'your first day at the gym': 'يومك الأول في النادي',
  "Tap “Start workout”: your exercises are there in order, with pictures. Use light weights and move slowly; half an hour is plenty. If you don't understand a machine, ask the staff; that's what they're there for. Start here:":
    'اضغط «ابدأ التمرين»: ستجد تمارينك بالترتيب ومعها صورها. اختر أوزانًا خفيفة وتحرك بهدوء، ونصف ساعة تكفي. وإن لم تعرف كيف يعمل جهاز فاسأل مدرب النادي، فهذا عمله. من هنا:',
  'how to use the machines': 'استخدام الأجهزة',
  "Most machines have a picture of the movement on the side. Set the seat so that the joint you move is level with the point where the machine turns, and start with the lightest weight. In the workout, tap the exercise's picture to see the steps. And just ask the staff; everybody does.":
    'على جانب معظم الأجهزة صورة للحركة والعضلة. اضبط المقعد حتى يصبح المفصل الذي تحركه في مستوى النقطة التي يدور حولها الجهاز، وابدأ بأخف وزن. وفي فيلمو، اضغط على صورة التمرين أثناء تمرينك لترى خطواته. ولا حرج في سؤال مدرب النادي، فالجميع يسأله.',
  'what to take to the gym': 'حقيبة النادي',
  'A bottle of water, a small towel, shoes with firm soles and a padlock for the locker. And your phone, since your workout is on it. You need nothing else.':
    'خذ زجاجة ماء ومنشفة صغيرة وحذاءً بنعل صلب وقفلًا للخزانة، وهاتفك لأن تمرينك عليه. لا تحتاج إلى أكثر من ذلك.',
  'good manners at the gym': 'آداب النادي',
  "Let others use the machine while you take a long rest. When you've finished, wipe it and put the weights back. “How many sets have you got left?” and “Could you help me with this set?” are everyday questions, and most people like to help. If somebody bothers you, tell the staff.":
    'امسح الجهاز بعد استخدامه، وأعد الأوزان إلى مكانها، واترك الجهاز لغيرك إن طالت راحتك. و«كم مجموعة بقيت لك؟» و«هل تساعدني في الرفع؟» سؤالان معتادان، ومعظم الناس يحبون المساعدة. وإن ضايقك أحد فأخبر مدرب النادي.',
  'whether you need a trainer': 'الحاجة إلى مدرب خاص',
  'You can do without a trainer: your plan, your weights and the steps of each exercise are here. A few sessions at the start are worth it if you want somebody to watch how you move. If you have a trainer, they can follow your training here:':
    'لا يلزمك مدرب: خطتك وأوزانك وخطوات كل تمرين هنا. لكن بضع جلسات في البداية مع مدرب جيد تفيدك إن أردت من يراقب حركتك. وإن كان لديك مدرب فيمكنه متابعتك من هنا:',
  'training without getting sore': 'عدم الشعور بألم العضلات بعد التمرين',
  'muscle cramps': 'تشنج العضلات',
  'When a muscle cramps, stretch it gently until it lets go: for a calf, pull your toes towards you. Cramps mostly come from tired muscles, so build up your training slowly and drink enough. If you get them every night, ask a doctor. If your side hurts while you run, walk and breathe out slowly. If one leg is swollen or warm, go to an emergency department today.':
    'عندما تتشنج العضلة مدّها برفق حتى ترتخي، وإن كان التشنج في السمانة فاسحب أصابع قدمك نحوك. التشنج سببه غالبًا عضلة متعبة، فزد التمرين بالتدريج واشرب ما يكفي، وإن تكرر كل ليلة فاسأل طبيبًا. وإن آلمك جانبك أثناء الجري فامشِ وازفر ببطء. وإن تورمت ساق واحدة أو سخنت فاذهب إلى الطوارئ اليوم.',
  'signs of too much training': 'علامات الإفراط في التمرين',
  "Signs that you're training too much: for two weeks you lift less and less, you sleep badly and have little appetite, and you're always tired. If that's you, tell me “I want a lighter week”, and sleep and eat well. If you don't feel better after two weeks, ask a doctor.":
    'علامات الإفراط في التمرين: نقص الأوزان التي ترفعها أسبوعين متتاليين، وسوء النوم والشهية، وتعب يلازمك. عندها قل لي «أريد أسبوع تخفيف»، ونم وكُل جيدًا. وإن لم تتحسن خلال أسبوعين فاسأل طبيبًا.',
  'how many sets a muscle needs': 'عدد المجموعات لكل عضلة',
  'To grow well, a muscle needs 10 to 20 sets a week; when you start out, 6 to 10 are enough. Your plan spreads them over your days and exercises, so a single exercise often has only two or three. Want more? Tap “Add set” under the exercise.':
    'لتنمو العضلة جيدًا تحتاج إلى ما بين ١٠ و٢٠ مجموعة في الأسبوع، وللمبتدئ تكفي من ٦ إلى ١٠. وخطتك توزعها على أيامك وتمارينك، فللتمرين الواحد غالبًا مجموعتان أو ثلاث. هل تريد المزيد؟ اضغط «أضف مجموعة» تحت آخر مجموعة في التمرين.',
  'how hard to train': 'شدة الجهد في التمرين',
  "You don't have to go to your limit. Stop while you could still do 1 to 3 more reps: muscles grow almost as well, and you recover faster. Finish your workout a little tired, not worn out.":
    'لا يلزم أن تبلغ أقصى طاقتك. توقف وأنت ما زلت قادرًا على تكرار واحد إلى ثلاثة تكرارات أخرى: تنمو عضلاتك بالقدر نفسه تقريبًا، وتستعيد نشاطك أسرع. أنهِ تمرينك متعبًا قليلًا، لا منهكًا.',
  'how to build stamina': 'زيادة التحمّل',
  "Two or three times a week, run for a minute, walk for two, and go on like that for 20 minutes. Run a little longer each week, slowly enough to talk. You'll feel the difference after a month, and after two or three you may be able to run 5 km.":
    'اجرِ دقيقة ثم امشِ دقيقتين، وكرر ذلك لمدة ٢٠ دقيقة، مرتين أو ثلاثًا في الأسبوع. وزد الجري قليلًا كل أسبوع، بسرعة تسمح لك بالكلام. ستشعر بالفرق بعد شهر، وقد تجري ٥ كيلومترات بعد شهرين أو ثلاثة.',
  'If small efforts that used to be easy now leave you breathless, see a doctor this week.':
    'وإن ضاق نفَسك من جهد بسيط كان سهلًا عليك، فراجع طبيبًا هذا الأسبوع.',
  'your heart rate during training': 'نبضك أثناء التمرين',
  'Your highest heart rate is roughly 220 minus your age. For easy cardio, stay at 60 to 70% of that. Without a watch, or if you take heart or blood pressure medicine, go at a pace where you can still talk. At rest, 60 to 100 beats a minute is normal. If your resting heart rate is always higher, or uneven, ask a doctor.':
    'أقصى نبض لك هو ٢٢٠ ناقص عمرك تقريبًا. الكارديو الهادئ من ٦٠ إلى ٧٠٪ منه: سرعة تسمح لك بالكلام. إن لم تكن لديك ساعة تقيس النبض، أو كنت تتناول دواءً للقلب أو الضغط، فتكفيك قدرتك على الكلام. والنبض الطبيعي وقت الراحة من ٦٠ إلى ١٠٠ نبضة في الدقيقة. إن كان أعلى من ذلك دائمًا أو غير منتظم فاسأل طبيبًا.',
  'If your chest hurts too, or you faint, call an ambulance.':
    'وإن صاحبه ألم في الصدر أو إغماء فاتصل بالإسعاف.',
  'your first pull-up and push-up': 'أول تكرار من العقلة والضغط',
  'Your waist and your energy tell you more than the scale. Set your goal here:':
    'خصرك وطاقتك أصدق من الميزان. حدّد هدفك هنا:',
  'No exercise has stalled.': 'لم يتوقف تقدمك في أي تمرين.',
  "For a pull-up: hang for 20 seconds, lower yourself slowly from the top, or use a band. For a push-up: put your hands on a table, later on a bench, then on the floor. Do it two or three times a week, while you're fresh. A push-up takes weeks, a pull-up often a few months.":
    'للعقلة: تعلّق ٢٠ ثانية، وانزل من الأعلى ببطء، أو استخدم حبل مقاومة. وللضغط: ضع يديك على طاولة، ثم على مقعد، ثم على الأرض. تمرّن عليهما مرتين أو ثلاثًا في الأسبوع، قبل أن تتعب. الضغط يحتاج إلى أسابيع، والعقلة غالبًا إلى بضعة أشهر.',
  'a rounded back': 'انحناء الظهر',
  "Pull more than you push: rows and band exercises for your upper back, and stretches for your chest. Get up from your desk every hour, and keep the screen at eye level. You'll see a difference after two months or so. If your spine itself is crooked or a hand goes numb, see a doctor. Here are gentle sessions for back and neck:":
    'اجعل تمارين السحب أكثر من تمارين الدفع: تجديف وحبل مقاومة لأعلى الظهر، وأضف إطالة للصدر. وانهض عن المكتب كل ساعة، واجعل الشاشة في مستوى عينيك. يظهر الفرق بعد شهرين تقريبًا. إن كان العمود الفقري نفسه مائلًا، أو أصاب يدك تنميل، فراجع طبيبًا. وهنا جلسات هادئة للظهر والرقبة:',
  'exercise for older people': 'تمارين لكبار السن',
  'Best for older people: getting up from a chair and sitting down again, walks, standing on one leg beside a wall, and light weights twice a week. With heart disease, diabetes or weak bones, they should ask their doctor first.':
    'الأفضل لكبار السن: النهوض عن الكرسي والجلوس عليه، والمشي، والوقوف على ساق واحدة بجانب حائط، والتمرين بأوزان خفيفة مرتين في الأسبوع. وإن كان لديهم مرض في القلب أو سكري أو هشاشة عظام فليسألوا الطبيب أولًا.',
  'If they fall or get dizzy, a doctor should see them this week. If they hit their head or faint, call an ambulance.':
    'وإن كانوا يقعون أو يصابون بالدوار فليفحصهم طبيب هذا الأسبوع. وإن أصيب رأس أحدهم أو أغمي عليه فاتصل بالإسعاف.',
  'how much protein you need': 'حاجتك من البروتين',
  "As a rule: 1.6 to 2 g of protein a day for each kilo you weigh (0.7 to 0.9 g for each pound), spread over your meals, and the same on rest days. If you have a lot of weight to lose, count with the weight you want to reach. It doesn't matter when you eat it, and a day with less does no harm. More protein than that builds no extra muscle, but doesn't harm healthy kidneys. If you have kidney disease, your doctor decides how much.":
    'القاعدة: من ١٫٦ إلى ٢ جم من البروتين لكل كيلوغرام من وزنك يوميًا، موزعة على وجباتك، وكذلك في يوم الراحة. وإن كان وزنك زائدًا كثيرًا فاحسب على الوزن الذي تريد بلوغه. ولا يهم الموعد، ولا يضر أن يقل البروتين يومًا. الزيادة لا تبني عضلات أكثر، ولا تضر الكلى السليمة. وإن كان لديك مرض في الكلى فطبيبك يحدد الكمية.',
  'how to gain weight': 'زيادة الوزن',
  'Eat 300 to 500 kcal a day more than now, with one more snack.':
    'تناول يوميًا من ٣٠٠ إلى ٥٠٠ سعرة إضافية، مع وجبة خفيفة أخرى.',
  'There are plenty of calories in {richFoods}.': 'تجد سعرات كثيرة في {richFoods}.',
  "Do strength training three times a week, so that more of what you gain is muscle. One or two kilos (2 to 4 pounds) a month is good. Don't take weight-gain pills: many contain cortisone. If you're losing weight without trying, see a doctor.":
    'ومارس تمارين القوة ٣ مرات أسبوعيًا ليكون جزء أكبر من الزيادة عضلات. زيادة كيلو أو اثنين في الشهر جيدة. تجنّب حبوب التسمين: كثير منها يحتوي على الكورتيزون. وإن كان وزنك ينقص دون أن تحاول فراجع طبيبًا.',
  'chest fat in men': 'دهون الصدر لدى الرجال',
  "Fat on the chest goes as you lose weight overall, and bench presses and push-ups make the muscle under it stronger. In men, something firm under the nipple is usually gland, not fat: training won't remove it, but a doctor can help. If it's on one side only, if it's growing or if the nipple leaks, see a doctor this week. Women should have any new lump in the breast checked this week.":
    'دهون الصدر تقل مع وزنك كله، وتمارين ضغط الصدر والضغط الأرضي تقوّي العضلات تحتها. والشيء الصلب تحت الحلمة لدى الرجال غالبًا غدة لا دهون، ولا يزيله التمرين: الطبيب يرشدك إلى الحل. وإن كان في جهة واحدة فقط، أو يكبر، أو تخرج من الحلمة إفرازات، فراجع طبيبًا هذا الأسبوع. وعلى المرأة أن تعرض أي كتلة جديدة في الثدي على طبيب هذا الأسبوع.',
  'creatine and your hair': 'الكرياتين والشعر',
  "There's no good evidence that creatine or protein powder makes hair fall out. Thinning hair usually runs in the family. If your hair falls out fast or in patches, a skin doctor can find out why.":
    'لا دليل جيدًا على أن الكرياتين أو مسحوق البروتين يسبب تساقط الشعر. خفة الشعر وراثية في الغالب. وإن كان شعرك يتساقط بسرعة أو في بقع، فراجع طبيب جلدية لمعرفة السبب.',
  'pre-workout and energy drinks': 'مشروبات ما قبل التمرين ومشروبات الطاقة',
  "Pre-workout powders and energy drinks work mostly through caffeine, and coffee does the same job. Have no more than 400 mg of caffeine in the whole day, about 4 cups of coffee, and none late in the day. If you're under 18, pregnant or breastfeeding, if you have high blood pressure or heart disease, or if caffeine makes your heart race, leave out the powders and energy drinks, and ask your doctor about coffee.":
    'مفعول مشروبات ما قبل التمرين ومشروبات الطاقة معظمه من الكافيين، والقهوة تؤدي الغرض نفسه. الحد الأقصى في اليوم كله ٤٠٠ مجم من الكافيين، أي نحو ٤ أكواب كبيرة من القهوة، وتجنّبه آخر النهار. إن كان عمرك أقل من ١٨ عامًا، أو كان لديك ضغط دم مرتفع أو مرض في القلب، أو كان الكافيين يسرّع نبضك، فتجنّب مشروبات ما قبل التمرين ومشروبات الطاقة واسأل طبيبك عن القهوة، وكذلك أثناء الحمل والرضاعة.',
  'which supplements are worth it': 'المكملات المفيدة',
  "You don't need supplements to train. What helps a little is creatine, 3 to 5 g a day. If your food has too little protein, {powderFoods} makes up for it. If you're under 18, have kidney disease, take a daily medicine, or are pregnant or breastfeeding, ask a doctor first. BCAAs, glutamine and fat burners aren't worth the money, and mass gainers are mostly sugar.":
    'لا يلزمك أي مكمّل للتمرين. ما يفيد قليلًا هو الكرياتين، من ٣ إلى ٥ جم يوميًا. وإن كان البروتين في طعامك لا يكفي، فإن {powderFoods} يعوّضه. إن كان عمرك أقل من ١٨ عامًا، أو لديك مرض في الكلى، أو تتناول دواءً يوميًا، فاسأل طبيبًا أولًا، وكذلك أثناء الحمل أو الرضاعة. أما الأحماض الأمينية المتفرعة (BCAA) والغلوتامين وحوارق الدهون فلا تستحق ثمنها، ومنتجات زيادة الوزن معظمها سكر.',
  "You need no supplements. Two help a little: protein powder if your food falls short, and 3 to 5 g of creatine a day. If you have kidney disease, take a daily medicine, or are pregnant or breastfeeding, ask a doctor first. BCAAs, glutamine and fat burners aren't worth the money, and mass gainers are mostly sugar.":
    'لا يلزمك أي مكمّل. اثنان فقط يفيدان قليلًا: مسحوق البروتين إن كان البروتين في طعامك لا يكفي، والكرياتين من ٣ إلى ٥ جم يوميًا. إن كان لديك مرض في الكلى أو تتناول دواءً يوميًا، فاسأل طبيبًا أولًا، وكذلك أثناء الحمل أو الرضاعة. أما الأحماض الأمينية المتفرعة (BCAA) والغلوتامين وحوارق الدهون فلا تستحق ثمنها، ومنتجات زيادة الوزن معظمها سكر.',
  vitamins: 'الفيتامينات',
  "If your food is varied, you probably don't need vitamin pills, and extra vitamins don't make you stronger. Vitamin D is often low in people who see little sun: a blood test shows it, and a doctor tells you how much to take. Don't take iron without a test either. If you eat nothing from animals, you need to take vitamin B12. Before and during pregnancy, ask your doctor about folic acid. The vitamins in your food are here:":
    'إن كان طعامك متنوعًا فغالبًا لا تحتاج إلى حبوب فيتامينات، وما زاد منها لا يقوي العضلات. وكثيرًا ما ينقص فيتامين د لدى من يقل تعرضهم للشمس: تحليل الدم يبيّن ذلك، والطبيب يحدد الجرعة. ولا تتناول الحديد أيضًا دون تحليل. وإن كان طعامك كله نباتيًا فعليك تناول مكمل فيتامين ب١٢. وقبل الحمل وأثناءه اسألي طبيبتك عن حمض الفوليك. فيتامينات طعامك هنا:',
  'alcohol and training': 'الكحول والتمرين',
  'The less, the better: alcohol has a lot of calories, spoils your sleep and slows muscle growth. A large glass of beer has about 200 kcal. If you drank yesterday and your head hurts, drink water and rest today. No alcohol before training, with medicine or in pregnancy.':
    'كلما قل الكحول كان أفضل: فهو كثير السعرات، ويفسد النوم، ويبطئ نمو العضلات. كوب البيرة الكبير فيه نحو ٢٠٠ سعرة. إن شربت أمس وأصابك صداع فاشرب ماءً وارتح اليوم. لا تشرب الكحول قبل التمرين ولا مع الدواء ولا أثناء الحمل.',
  'If cutting down is hard, a doctor can help. If you drink a lot every day, see one before you stop: stopping all at once can be dangerous.':
    'وإن صعب عليك التقليل فالطبيب يساعدك. وإن كنت تشرب كثيرًا كل يوم فراجعه قبل أن تتوقف: التوقف المفاجئ قد يكون خطرًا.',
  'training in Ramadan': 'التمرين في رمضان',
  'In Ramadan, the best time to train is an hour or two after iftar, with your usual weights and fewer sets. Before iftar, keep it light and short. To keep your muscle, lift two or three times a week and have protein at iftar and suhoor. If you feel faint, stop training and break your fast. Set your times here:':
    'أفضل وقت للتمرين في رمضان بعد الإفطار بساعة أو ساعتين، بأوزانك المعتادة ومجموعات أقل. وإن تمرّنت قبل الإفطار فليكن تمرينك خفيفًا وقصيرًا. لن تفقد عضلاتك إن رفعت الأوزان مرتين أو ثلاثًا في الأسبوع وتناولت البروتين في الإفطار والسحور. إن شعرت بدوار فتوقف وأفطر. اضبط مواعيدك هنا:',
  'suhoor and iftar': 'السحور والإفطار',
  'At suhoor, have {breakfastFoods}.': 'في السحور تناول {breakfastFoods}.',
  'Have little salt and sugar, so that you get less thirsty. At iftar: water and {iftarFoods} first, then protein and vegetables, and just a small sweet. Drink about 2 litres slowly from iftar to suhoor.':
    'وقلّل الملح والسكر ليخف عطشك. وفي الإفطار: ماء و{iftarFoods}، ثم بروتين وخضار، وقطعة حلوى صغيرة. واشرب نحو لترين على مهل من الإفطار إلى السحور.',
  'sex and training': 'العلاقة الحميمة والتمرين',
  'Neither sex nor masturbation costs you muscle, strength or protein. What counts is how you sleep, eat and train. If you feel tired afterwards, rest for an hour before you train.':
    'لا تؤثر العلاقة الحميمة ولا العادة السرية في العضلات أو القوة أو البروتين. المهم هو نومك وطعامك وتمرينك. وإن شعرت بالتعب بعدها فاسترح ساعة ثم تمرّن.',
  "why muscles don't grow": 'سبب عدم نمو العضلات',
  "Muscles need four things: weights or reps that go up, each muscle trained twice a week, enough protein and food, and 7 to 9 hours of sleep. See which one is missing. If your weights go up, you're doing it right, but it takes months until your muscles look bigger. Your numbers are here:":
    'العضلات تحتاج إلى أربعة أشياء: أوزان أو تكرارات تزيد، وتمرين كل عضلة مرتين في الأسبوع، وبروتين وطعام كافيان، ونوم من ٧ إلى ٩ ساعات. انظر أيها ينقصك. وإن كانت أوزانك تزيد فأنت على الطريق الصحيح، لكن تغيّر الشكل يحتاج إلى أشهر. أرقامك هنا:',
  "not regaining the weight you've lost": 'الحفاظ على الوزن بعد إنقاصه',
  "Once you're at the weight you want, tell me “I want to keep my weight”, and I'll set your calories for it. If you were losing weight, add food slowly: each week, eat 100 to 200 kcal a day more, until your weight stays the same. Keep lifting, walking and eating protein, and weigh yourself once a week: weight comes back when old habits do.":
    'عندما تصل إلى الوزن الذي تريده قل لي «أريد تثبيت وزني» وسأضبط سعراتك. وإن كنت تُنقص وزنك فزد طعامك ببطء: أضف كل أسبوع ١٠٠ إلى ٢٠٠ سعرة إلى سعراتك اليومية، حتى يثبت وزنك. وواصل رفع الأوزان والمشي وتناول البروتين، وقِس وزنك مرة في الأسبوع: فالوزن يعود عندما تعود العادات القديمة.',
  'body fat': 'نسبة الدهون',
  'Body fat is usually about 10 to 25% for men and 20 to 35% for women, and rises with age. Scales and machines can be wrong by several percent, so compare only numbers from the same one. Your waist says more: it should be less than half your height. Log it here:':
    'نسبة الدهون المعتادة نحو ١٠ إلى ٢٥٪ للرجال و٢٠ إلى ٣٥٪ للنساء، وتزيد مع العمر. الموازين والأجهزة تخطئ بعدة نقاط مئوية، فقارن بالجهاز نفسه فقط. ومحيط خصرك أصدق: الأفضل أن يكون أقل من نصف طولك. سجّله هنا:',
  'sugar and salt in a day': 'السكر والملح في اليوم',
  'Added sugar: up to 50 g a day, about 12 teaspoons, and half of that is better. Salt: up to 5 g a day, one teaspoon, including what is in ready-made food. Salt adds no fat, but it holds water for a day or two.':
    'السكر المضاف: حتى ٥٠ جم يوميًا (نحو ١٢ ملعقة صغيرة)، ونصفها أفضل. الملح: حتى ٥ جم يوميًا (ملعقة صغيرة)، ومنها ملح الأطعمة الجاهزة. الملح لا يزيد الدهون، لكنه يحبس الماء يومًا أو يومين.',
  "If you still look swollen after that, or your legs swell, see a doctor. If you're short of breath too, go to an emergency department now.":
    'وإن بقي التورم أو تورمت ساقاك فراجع طبيبًا. وإن صاحبه ضيق نفَس فاذهب إلى الطوارئ فورًا.',
  'headaches from training': 'الصداع مع التمرين',
  'Headaches mostly come from too little water, food or sleep, or from holding your breath as you lift. If one starts while you train, stop and rest. Next time, drink and eat something before training, and breathe out as you lift. If they keep coming back, ask a doctor before your next workout. If one is sudden and very strong, or comes with vomiting, numbness or blurred vision, call an ambulance.':
    'يأتي الصداع غالبًا من قلة الماء أو الطعام أو النوم، أو من حبس النفَس أثناء الرفع. إن بدأ أثناء التمرين فتوقف واسترح. وفي المرة القادمة اشرب وتناول شيئًا قبل التمرين، وازفر مع الرفع. إن تكرر فاسأل طبيبًا قبل تمرينك القادم. وإن كان مفاجئًا وشديدًا جدًا، أو مع قيء أو خدر أو تشوّش في الرؤية، فاتصل بالإسعاف.',
  'whether food or exercise matters more for losing weight': 'الطعام أم التمرين لإنقاص الوزن',
  'Food does most of it, so you can lose weight without exercise. But lifting helps you lose fat and not muscle, and moving keeps the weight off. Exercise alone does little: an hour in the gym burns about as many calories as one sandwich has. A bit of both works best.':
    'الطعام هو الأكثر تأثيرًا، فيمكن إنقاص الوزن دون تمرين. لكن تمارين الأوزان تساعدك على فقدان الدهون لا العضلات، والحركة تثبّت الوزن بعد ذلك. أما التمرين وحده فأثره قليل: ساعة في النادي تحرق سعرات شطيرة واحدة تقريبًا. والأفضل أن تجمع بينهما.',
  'which cardio is best': 'أفضل أنواع الكارديو',
  "The best cardio is the one you like and keep doing: walking uphill, the bike, swimming, jumping rope or running. Intervals (a short fast part, then an easy one, and again) take less time, but they aren't better; do them twice a week at most. Aim for 150 moderate minutes a week, or 75 hard ones. The bike and swimming are kinder to your knees.":
    'أفضل كارديو هو ما تحبه وتستمر فيه: المشي صعودًا أو الدراجة أو السباحة أو القفز بالحبل أو الجري. التدريب المتقطع (جزء سريع ثم جزء هادئ، وهكذا) يوفر الوقت لكنه ليس أفضل، ولا تزد فيه على مرتين في الأسبوع. الهدف ١٥٠ دقيقة في الأسبوع بجهد متوسط، أو ٧٥ بجهد عالٍ. والدراجة والسباحة أرفق بالركبة.',
  'the same exercise every day': 'التمرين نفسه كل يوم',
  "A hundred push-ups or squats a day teach you to keep at it, and in the first month you'll get better at them. But start with fewer and add a few at a time. After that month, your muscles need more weight and a day off in between, and other muscles need training too. If you like them, a few sets every other day are enough; your plan adds what's missing.":
    'مئة تكرار من الضغط أو السكوات يوميًا تعلّمك الالتزام، وستتحسن فيها في الشهر الأول. لكن ابدأ بعدد أقل وزده بالتدريج. بعد ذلك تحتاج العضلات إلى وزن أثقل ويوم راحة بين التمرينين، وبقية العضلات تحتاج إلى التمرين أيضًا. إن كنت تحب الضغط أو السكوات فبضع مجموعات كل يومين تكفي، وخطتك تتكفل بالباقي.',
  'getting taller': 'التمرين وطول القامة',
  "No exercise and no pill makes you taller, and lifting doesn't make you shorter either. Most people stop growing before they turn 20. What helps is how you stand: with a straight back you look a centimetre or two taller.":
    'لا تمرين ولا حبوب تزيد الطول، والأوزان لا تقصّر القامة أيضًا. يتوقف نمو الطول غالبًا قبل سن ٢٠. المهم هو وقفتك: الظهر المستقيم يجعلك تبدو أطول بسنتيمتر أو اثنين.',
  'how to get more flexible': 'زيادة المرونة',
  "Stretch on 3 or 4 days a week while you're warm: go until you feel a pull but no pain, and hold for 30 seconds, twice for each muscle. You'll notice a difference after a month; the splits can take a year. In squats, go only as low as you can with your heels on the floor. You'll find sessions here:":
    'مارس الإطالة ٣ أو ٤ أيام في الأسبوع وجسمك دافئ: مُدّ العضلة حتى تشعر بشد دون ألم، ثم اثبت ٣٠ ثانية. كرّر ذلك مرتين لكل عضلة. ستلاحظ الفرق بعد شهر، وقد يحتاج فتح الساقين كاملًا إلى سنة. وفي السكوات لا تنزل إلى حد يرتفع معه كعباك. تجد جلسات هنا:',
  'training with little time': 'التمرين مع ضيق الوقت',
  "Two workouts a week of 20 to 30 minutes are enough to get stronger and keep your muscles, even if both are at the weekend, and one is better than none. Give them a fixed time, like any other appointment, and train at home if the gym is far away. Tell me “I have 20 minutes”, and I'll shorten the workout.":
    'تمرينان في الأسبوع من ٢٠ إلى ٣٠ دقيقة يكفيان لتقوى وتحافظ على عضلاتك، حتى إن كانا في عطلة نهاية الأسبوع، وتمرين واحد خير من لا شيء. حدد له موعدًا ثابتًا كأي موعد آخر، وتمرّن في البيت إن كان النادي بعيدًا. قل لي «لدي ٢٠ دقيقة» وسأقصّر التمرين.',
  'the most important exercises': 'أهم التمارين',
  'Three exercises work most of your body: squats for your legs, push-ups or bench presses for your chest and shoulders, and rows or pulldowns for your back. Without equipment: squats, push-ups at your level, and planks. Your plan is built around them; all the others are here:':
    'ثلاثة تمارين تشغّل معظم جسمك: السكوات للساقين، والضغط أو دفع البار على المقعد للصدر والكتفين، والتجديف أو السحب للظهر. ودون أجهزة: السكوات، والضغط بحسب قوتك، والبلانك. خطتك مبنية عليها، وبقية التمارين هنا:',
  'sleeping after training': 'النوم بعد التمرين',
  "Sleeping after training is fine and does you good; if you get sleepy, take a nap of half an hour. If evening workouts keep you awake, finish two hours before bed, take a warm shower, and drink no coffee from mid-afternoon on. If you're sleepy all day for two weeks, ask a doctor.":
    'النوم بعد التمرين طبيعي ومفيد، وإن شعرت بالنعاس فنم نصف ساعة. وإن كان تمرين المساء يؤخر نومك فانتهِ منه قبل النوم بساعتين واستحم بماء دافئ، وتجنّب القهوة بعد العصر. وإن استمر النعاس طوال النهار لأسبوعين فاسأل طبيبًا.',
  'training for women and men': 'تمارين النساء والرجال',
  "Women and men do the same exercises and the same reps; only the weights differ. Women get stronger just as fast, and lose weight a little more slowly because they're usually smaller. Plans differ by goal and time, so two people who train together each need their own plan and account.":
    'للنساء والرجال التمارين نفسها والتكرارات نفسها، والفرق في الأوزان فقط. تقوى النساء بالسرعة نفسها، وينقص وزنهن بوتيرة أبطأ قليلًا لأن أجسامهن أصغر غالبًا. ما يميز خطة عن أخرى هو الهدف والوقت، فإن كنت تتمرن مع شخص آخر فكل منكما يحتاج إلى خطة خاصة وحساب خاص في فيلمو.',
  'training and having children': 'التمرين والإنجاب',
  "Normal training is good for fertility in men and women, and there's no sign that protein or creatine harms it. Muscle-building steroids and testosterone do: they can stop sperm production, or periods, for months. Very strict diets harm it too. In men, so can too much time in the sauna. If you've been trying for a year, or for 6 months if the woman is 35 or older, both of you should see a doctor.":
    'التمرين المعتاد يفيد خصوبة الرجل والمرأة، ولا دليل على أن البروتين أو الكرياتين يضرها. إنما يضرها تعاطي المنشطات أو هرمون التستوستيرون: قد يوقف إنتاج الحيوانات المنوية، أو الدورة الشهرية، أشهرًا. وتضرها كذلك الحمية القاسية، وكثرة الساونا لدى الرجال. إن كنتما تحاولان الإنجاب منذ سنة، أو منذ ٦ أشهر والمرأة في سن ٣٥ أو أكثر، فليراجع كلاكما طبيبًا.',
  'eating out and ready-made food': 'الأكل خارج البيت والطعام الجاهز',
  'You can lose weight and still eat out: grilled rather than fried, sauce on the side, half the bread or rice, and water instead of a soft drink. At a party, have one plate, slowly. Fast food once a week is fine. Restaurant dishes are here:':
    'يمكنك إنقاص وزنك وأنت تأكل خارج البيت: اختر المشوي بدل المقلي، والصلصة جانبًا، ونصف الخبز أو الأرز، والماء بدل المشروب الغازي. وفي الدعوات اكتفِ بطبق واحد وكُله على مهل. والوجبات السريعة مرة في الأسبوع مقبولة. أطباق المطاعم هنا:',
  'shin pain from running': 'ألم قصبة الساق من الجري',
  "Shin pain mostly comes from suddenly running a lot more. Leave out running and jumping for two weeks, cycle or swim instead, and do calf raises. Once the pain is gone, come back at half the distance, go a little further each week, and wear good running shoes. If it hurts in one spot, or at rest or at night, see a doctor this week and don't run before that: it may be a stress fracture.":
    'ألم قصبة الساق سببه غالبًا زيادة الجري دفعة واحدة. توقف عن الجري والقفز أسبوعين، واستبدل بهما الدراجة أو السباحة، وأضف تمرين رفع الكعبين. وبعد زوال الألم ارجع إلى الجري بنصف المسافة وزدها بالتدريج، بحذاء جري جيد. وإن كان الألم في نقطة واحدة، أو أثناء الراحة أو النوم، فراجع طبيبًا هذا الأسبوع ولا تجرِ قبل ذلك: قد يكون كسرًا إجهاديًا.',
  'when to see a doctor': 'متى تذهب إلى الطبيب',
  "If your chest hurts or you faint, call an ambulance. If your urine turns dark like tea after training, go to an emergency department now. Soreness is spread over the muscle and usually gone in 3 days. See a doctor today if the part that hurts is numb or looks crooked, or if you can't stand on it or move it. See one this week if a joint or one spot has hurt for two weeks, or if the joint locks or gives way. An orthopaedic doctor or a physiotherapist can help.":
    'إن آلمك صدرك أو أُغمي عليك، فاتصل بالإسعاف. وإن صار البول داكنًا كالشاي بعد التمرين، فاذهب إلى الطوارئ حالًا. ألم ما بعد التمرين تشعر به في العضلة كلها، ويزول غالبًا في ٣ أيام. راجع طبيبًا اليوم إن كان في موضع الألم خدر أو تغيّر شكله، أو لم تستطع الوقوف عليه أو تحريكه. وراجعه هذا الأسبوع إن استمر الألم أسبوعين في مفصل أو نقطة واحدة، أو كان المفصل يعلق أو يخذلك فجأة. طبيب العظام أو اختصاصي العلاج الطبيعي يفيدك.',
  'whether a food is healthy': 'فائدة الطعام لصحتك',
  "No single food spoils a day or saves it: what counts is how much of it you eat, and how often. The letter from A to E beside each food tells you how often it's a good choice. Look it up here:":
    'لا يفسد يومك طعام واحد ولا يصلحه: المهم هو الكمية وعدد المرات. والحرف من A إلى E بجانب كل طعام يخبرك كم مرة يناسبك تناوله. ابحث عن أي طعام هنا:',
  'how to get stronger': 'زيادة قوتك',
  "Do the big lifts twice a week: squats, presses and rows. Do 3 sets of 3 to 8 reps with a weight that's heavy for you but that you can lift with good form, and rest for 3 minutes after each set. Once you manage 8 reps in every set, add a little weight. In the first two months you get stronger week by week. Want your whole plan built for strength? Tell me “my goal is strength”.":
    'أدِّ الحركات الكبيرة مرتين في الأسبوع: السكوات والضغط والسحب، ٣ مجموعات من ٣ إلى ٨ تكرارات، بوزن ثقيل عليك ترفعه بأداء سليم، مع راحة ٣ دقائق بعد كل مجموعة. وعندما تبلغ ٨ تكرارات في كل المجموعات زد الوزن قليلًا. في الشهرين الأولين تقوى أسبوعًا بعد أسبوع. هل تريد خطتك كلها للقوة؟ قل لي «هدفي القوة».',
  'training when you have a physical job': 'التمرين مع العمل البدني',
  "Moving at work and at home counts, so you may not need extra cardio. But it doesn't strengthen your whole body or protect your back: add two short strength workouts a week. Put them on calmer days, and if you're worn out, tell me “I'm tired today”.":
    'الحركة في العمل والبيت لها قيمتها، وقد تغنيك عن كارديو إضافي. لكنها لا تقوي جسمك كله ولا تحمي ظهرك: أضف تمرينين قصيرين بالأوزان في الأسبوع. اجعلهما في أيام أهدأ، وإن كنت منهكًا فقل لي «طاقتي قليلة اليوم».',
  'training when tired': 'التمرين مع التعب',
  "After an ordinary tiring day, start with ten easy minutes: that usually gives you energy. If it doesn't, stop for today. Tell me “I'm tired today”, and I'll make the workout lighter. Rest if you've slept less than 5 hours two nights in a row, or have a fever. If the tiredness lasts two weeks, ask a doctor.":
    'إن كان تعبك عاديًا فابدأ بعشر دقائق خفيفة: غالبًا ستنشط، وإلا فاكتفِ بها اليوم. قل لي «طاقتي قليلة اليوم» وسأخفف التمرين. ارتح إن نمت أقل من ٥ ساعات ليلتين متتاليتين أو كانت لديك حمى. وإن استمر التعب أسبوعين فاسأل طبيبًا.',
  'what to eat to build muscle': 'الطعام الذي يبني العضلات',
  'Have protein in each meal.': 'تناول البروتين في كل وجبة.',
  'For energy to train, add {energyFoods}.': 'ولطاقة التمرين أضف {energyFoods}.',
  "If you're slim, add 200 to 300 kcal a day; if you have fat to lose, your muscles can grow without extra calories. Your meal plan is here:":
    'إن كنت نحيفًا فأضف من ٢٠٠ إلى ٣٠٠ سعرة يوميًا؛ وإن كانت لديك دهون زائدة فعضلاتك تنمو دون سعرات إضافية. خطة طعامك هنا:',
  'what training is good for': 'فوائد التمرين',
  "You get stronger, so stairs and shopping get easier, and you sleep and feel better. Moving protects your heart and bones, and brings blood pressure, sugar and cholesterol down a little, even if your weight stays the same. Lifting twice a week and a walk on most days are enough. But don't stop any medicine without asking your doctor.":
    'تصبح أقوى، فيسهل عليك صعود الدرج وحمل الأغراض، ويتحسن نومك ومزاجك. والحركة تحمي القلب والعظام، وتخفض الضغط والسكر والكوليسترول قليلًا، حتى إن لم يتغير وزنك. الأوزان مرتين في الأسبوع والمشي في معظم الأيام يكفيان. لكن لا توقف أي دواء دون استشارة طبيبك.',
  'strong joints and no injuries': 'تقوية المفاصل وتجنب الإصابات',
  "To make a joint strong, train the muscles around it. For knees: glute bridges and getting up from a chair, and at the gym the bike and a light leg press; for the back: planks and rows; for ankles: calf raises and standing on one leg. Do them two or three times a week, and add weight slowly. If a joint is swollen or gives way, see a doctor this week; if it can't hold you, see one today. Gentle exercises for each joint are here:":
    'يقوى المفصل بالعضلات المحيطة به. للركبة: النهوض عن الكرسي والجلوس عليه وجسر الحوض، وفي النادي الدراجة وجهاز دفع الساقين بوزن خفيف. وللظهر: البلانك والتجديف. وللكاحل: رفع الكعب والوقوف على ساق واحدة. مارس هذه التمارين مرتين أو ثلاثًا في الأسبوع وزد الوزن بالتدريج. وإن كان المفصل متورمًا أو يخذلك فجأة فراجع طبيبًا هذا الأسبوع، وإن كان لا يحملك فراجعه اليوم. تمارين هادئة لكل مفصل هنا:',
  'a bloated belly': 'انتفاخ البطن',
  "Eat slowly, add beans, vegetables and other fibre little by little, drink enough, and walk after meals. If milk or whey bloats you, try two weeks without lactose. If the bloating is there every day for 3 weeks, or you lose weight or there's blood in your stool, see a doctor this week. If you have strong pain, keep vomiting or vomit blood, go to an emergency department now.":
    'كُل على مهل، وزد البقوليات والخضار والألياف تدريجيًا، واشرب ما يكفي، وامشِ بعد الطعام. إن كان الحليب أو بروتين مصل اللبن يسبب لك انتفاخًا فجرّب أسبوعين دون لاكتوز. وإن استمر الانتفاخ يوميًا لمدة ٣ أسابيع، أو رافقه نقص وزن أو دم في البراز، فراجع طبيبًا هذا الأسبوع. وإن أصابك ألم شديد أو قيء متكرر أو قيء فيه دم فاذهب إلى الطوارئ فورًا.',
  'training while pregnant': 'التمرين أثناء الحمل',
  "In a healthy pregnancy, and if the doctor agrees, walking, swimming and light weights are good for you, as long as talking is still easy. Don't jump, risk a fall or hold your breath, and after the first three months don't lie flat on your back for long. With bleeding, leaking fluid, strong pain, dizziness or a baby that moves less: stop, and call the doctor or go to an emergency department right away.":
    'في الحمل السليم، وبموافقة الطبيبة، يفيد المشي والسباحة والأوزان الخفيفة، بجهد يسمح بالكلام. ويجب تجنب القفز، وخطر الوقوع، وحبس النفس، والاستلقاء الطويل على الظهر بعد الأشهر الثلاثة الأولى. مع نزيف أو نزول ماء أو ألم شديد أو دوار أو قلة حركة الجنين: يجب التوقف والاتصال بالطبيبة أو التوجه إلى الطوارئ فورًا.',
  'While pregnant or breastfeeding: no slimming pills, no long fasts and no strict diets. They can harm mother and baby. Eating enough matters, and a doctor should keep an eye on the weight. If any pills have already been taken, tell a doctor today.':
    'في الحمل والرضاعة يجب تجنب حبوب التخسيس والصيام الطويل والحمية القاسية، فقد تضر الأم والطفل. المهم تناول ما يكفي من الطعام ومتابعة الوزن مع الطبيبة. وإن أُخذت حبوب بالفعل فيجب إخبار الطبيبة اليوم.',
  'a late period': 'تأخر الدورة',
  'A lot of training with too little food can delay a period or stop it. Eat enough, and train a little less. If you might be pregnant, take a test first. If your period stays away for 3 months or gets irregular, see a doctor. If you have strong pain in your belly or feel faint, go to an emergency department now.':
    'كثرة التمرين مع قلة الطعام قد تؤخر الدورة أو توقفها. تناولي ما يكفي وخففي التمرين قليلًا. إن كان الحمل محتملًا فأجري اختبارًا أولًا. وإن غابت الدورة ٣ أشهر أو صارت غير منتظمة فراجعي طبيبة. ومع ألم شديد في البطن أو دوار اذهبي إلى الطوارئ حالًا.',
  'medicine and surgery to lose weight': 'أدوية إنقاص الوزن وعملياته',
  "Weight-loss injections are medicine, and a gastric sleeve is surgery: they help some people, and only a doctor can tell if they suit you. Don't buy pills or injections online or at the gym: many contain things that harm the heart. If your doctor prescribed the injections, lifting two or three times a week and eating enough protein help you keep your muscle. If you have severe belly pain or can't stop vomiting, go to an emergency department.":
    'إبر التخسيس دواء، والتكميم عملية: يفيدان بعض الناس، والطبيب وحده يقرر إن كانا يناسبانك. لا تشترِ حبوبًا أو إبرًا من الإنترنت أو النادي: كثير منها يحتوي على مواد تضر القلب. وإن وصف لك طبيب الإبر، فرفع الأثقال مرتين أو ثلاثًا في الأسبوع وتناول بروتين كافٍ يحافظان على عضلاتك. ومع ألم شديد في البطن أو قيء لا يتوقف اذهب إلى الطوارئ.',
  'PCOS and a slow thyroid': 'تكيس المبايض وخمول الغدة الدرقية',
  "You don't need any special kind of exercise: lift two or three times a week, walk on most days, and have protein and vegetables with each meal. If you're overweight, losing even a few kilos helps with PCOS and blood sugar, though it may take longer. For medicine and tests, ask your doctor.":
    'لا تحتاج هذه الحالة إلى رياضة خاصة: الأوزان مرتين أو ثلاثًا في الأسبوع، والمشي في معظم الأيام، والبروتين والخضار في كل وجبة. إن كان وزنك زائدًا، فخسارة بضعة كيلوغرامات تفيد في التكيس وسكر الدم، وإن احتاجت إلى وقت أطول. أما الدواء والتحاليل فيحددهما الطبيب.',
  'training after giving blood or having a tooth pulled': 'التمرين بعد التبرع بالدم أو خلع ضرس',
  'After giving blood or cupping: rest for a day and drink plenty of water. After a vaccination: a light workout is fine if you have no fever. After having a tooth pulled: wait 3 days. After a tattoo, laser or fillers: wait a day or two, and no swimming until the skin has healed. After eye surgery or a hair transplant, do as your doctor says.':
    'بعد التبرع بالدم أو الحجامة: راحة يوم مع الإكثار من شرب الماء. بعد اللقاح: تمرين خفيف إن لم تكن هناك حمى. بعد خلع ضرس: انتظر ٣ أيام. بعد الوشم أو الليزر أو الفيلر: انتظر يومًا أو يومين، ولا تسبح حتى يلتئم الجلد. وبعد جراحة العين أو زراعة الشعر اتبع تعليمات الطبيب.',
  'training under 18': 'التمرين تحت سن ١٨',
  'Creatine can give you a rep or two more in a set, and that extra work helps your muscles grow. If you have kidney disease, are pregnant or breastfeeding, or are under 18, ask your doctor first.':
    'قد يمنحك الكرياتين تكرارًا إضافيًا أو اثنين في المجموعة، وهذا الجهد الإضافي يساعد عضلاتك على النمو. إن كان لديك مرض في الكلى، أو كان عمرك أقل من ١٨ عامًا، فاسأل طبيبك أولًا، وكذلك أثناء الحمل والرضاعة.',
  'Losing fat: you lose fat and keep your muscle. That takes lifting, protein and losing weight slowly.':
    'خسارة الدهون: تفقد الدهون وتحافظ على عضلاتك. وهذا يحتاج إلى تمارين القوة والبروتين، وأن ينقص وزنك ببطء.',
  'Losing weight means that the scale goes down, whether you lose fat, water or muscle.':
    'نقصان الوزن هو أن ينخفض رقم الميزان، سواء فقدت دهونًا أو ماءً أو عضلات.',
  'BMR is how many calories your body burns in a day of lying still; TDEE adds all your movement. Your calorie target is calculated from them.':
    'الـBMR هو ما يحرقه جسمك في يوم كامل دون حركة، والـTDEE يضيف إليه حركتك وتمرينك. وهدف سعراتك محسوب منهما.',
  'Rhabdo is muscle damage from far too much effort, and it can harm the kidneys. Its signs: badly swollen, very painful muscles, and dark, tea-coloured urine. With either, go to an emergency department now. To avoid it, train a little more each week, not a lot at once, and drink enough.':
    'الرابدو هو تلف في العضلات بعد جهد مفرط، وهو يضر الكلى. علاماته: عضلات متورمة شديدة الألم، وبول داكن كالشاي. مع أي منهما اذهب إلى الطوارئ حالًا. ولتجنبه زد التمرين بالتدريج واشرب ما يكفي.',
  '{value1}: {value2} g has {value3} kcal and {value4} g of protein.':
    '{value1}: {value3} سعرة و{value4} جم من البروتين في {value2} جم.',
  '{value1}, grade {value2}: {value3}.': '{value1}، تقييم {value2}: {value3}.',
  "You last weighed {load}, which is a BMI of {bmi}. BMI can't tell muscle from fat.":
    'آخر وزن لك {load}، ومؤشر كتلة جسمك {bmi}. وهذا المؤشر لا يفرق بين العضلات والدهون.',
  "That's below the usual range: ask a doctor or dietitian.":
    'هذا أقل من المعتاد: اسأل طبيبًا أو اختصاصي تغذية.',
  "{day}: {exercises} in {time}. That's what fits into the {usual} you set for the training itself. Want a different length? Say, for example, “I have an hour today”.":
    '{day}: {exercises} في {time}. عدد التمارين يناسب المدة التي حددتها للتمرين وحده، وهي {usual}. هل تريد مدة أخرى؟ قل لي مثلًا «لدي ٦٠ دقيقة اليوم».',
  'Last week: {done} of {goal}.': 'الأسبوع الماضي: {done} من {goal}.',
  'A week counts once all its workouts are done.': 'يُحتسب الأسبوع عندما تنهي كل تمارينه.',
  'No streak right now. Workouts this week: {done} of {goal}.':
    'لا توجد الآن أسابيع التزام متتالية. تمارين هذا الأسبوع: {done} من {goal}.',
  'Your streak: {weeks}. Workouts this week: {done} of {goal}.':
    'أسابيع الالتزام المتتالية: {weeks}. وتمارين هذا الأسبوع: {done} من {goal}.',
  "To get there in time you'd need to lose {month} a month, but your calorie target aims for {ofFood}, since it never goes below the least your body needs. So you'll get there in about {weeks}.":
    'لتبلغ هدفك في موعده يجب أن ينقص وزنك {month} في الشهر، لكن طعامك محسوب لينقص وزنك {ofFood} فقط، حتى لا تقل السعرات عن الحد الأدنى الذي يحتاج إليه جسمك. لذلك ستبلغ هدفك بعد نحو {weeks}.',
  'One or two weaker workouts are no problem: usually the cause is too little sleep, food or water, or several hard days in a row. Log what you really did, and the next weight will follow from it. If it goes on for two weeks, tell me “I want a lighter week”.':
    'لا بأس بتمرين أو اثنين أضعف من المعتاد: السبب غالبًا قلة نوم أو طعام أو ماء، أو أيام شاقة متتالية. سجّل ما أديته فعلًا، وسيُضبط الوزن القادم عليه. وإن استمر ذلك أسبوعين فقل لي «أريد أسبوع تخفيف».',
  "Yes, the last two or three reps should feel heavy. But if you can't finish the reps, or can't keep good form, take a little less weight in the workout, and the plan will go on from there.":
    'نعم، من الطبيعي أن يثقل عليك آخر تكرارين أو ثلاثة. لكن إن لم تكمل التكرارات، أو ساءت حركتك، فخفف الوزن قليلًا في التمرين، وستتابع الخطة من الوزن الجديد.',
  'Drink when it suits you: water before, with or after a meal does no harm and adds no fat. A glass before the meal fills you up a little.':
    'اشرب متى شئت: الماء قبل الطعام أو معه أو بعده لا يضر ولا يزيد الوزن. وكوب ماء قبل الطعام يُشبعك قليلًا.',
  "Change one thing: tap “Swap” on an exercise you're tired of, tell me “I want more variety”, or train with a friend. Keep the main exercises for a few weeks, so that you see yourself get better at them.":
    'غيّر شيئًا واحدًا: اضغط «استبدل» عند التمرين الذي مللته، أو قل لي «أريد تنوعًا أكثر»، أو تمرّن مع صديق. أما التمارين الأساسية فأبقِها بضعة أسابيع، لترى تحسنك فيها.',
  'others who are stronger than you': 'من هم أقوى منك',
  'when training becomes a habit': 'متى يصبح التمرين عادة',
  "Training usually becomes a habit after two or three months. Fixed days and a fixed hour make it easier, and so does a bag packed the night before. A missed day doesn't set you back.":
    'تعتاد التمرين غالبًا بعد شهرين أو ثلاثة. يسهّل ذلك أن تثبّت أيامك وموعدك، وأن تجهّز حقيبتك في الليلة السابقة. وإن فاتك يوم فلن تعود إلى البداية.',
  'Everybody around you began with light weights too. Compare yourself with how you were last month, not with them.':
    'كل من حولك بدأ بأوزان خفيفة مثلك. قارن نفسك بما كنت عليه قبل شهر، لا بغيرك.',
  "There's no bad number: what you can lift depends on your body, your age and how long you've been training. Compare your numbers with your own from a few months ago, not with anyone else's. Your strength is here:":
    'لا يوجد رقم سيئ: تختلف القوة بحسب جسمك وعمرك ومدة تدريبك. قارن أرقامك بأرقامك أنت قبل بضعة أشهر، لا بأرقام غيرك. قوتك هنا:',
  'You can lose fat and build muscle at the same time, especially in your first year of training. If the weights you lift stay the same or go up, what you lose is mostly fat. To keep your muscle, eat enough protein and lose weight slowly.':
    'يمكنك أن تفقد الدهون وتبني العضلات معًا، خصوصًا في السنة الأولى. وإن بقيت أوزانك في التمرين ثابتة أو زادت، فمعظم ما تفقده دهون. والبروتين الكافي ونزول الوزن المتدرج يحافظان على عضلاتك.',
  'whether you eat too much or too little': 'طعامك: كثير أم قليل',
  "Your weight tells you: if it stays the same for a few weeks, you're eating as much as you burn; if it drops, you're eating less than that; if it rises, more. If you're hungry or tired all day, you may be eating too little. The summary of your food is here:":
    'الميزان يخبرك: إن ثبت بضعة أسابيع فأنت تأكل بقدر ما تحرق، وإن نزل فأقل، وإن ارتفع فأكثر. وإن كنت جائعًا أو متعبًا طوال اليوم، فقد يكون طعامك أقل من حاجتك. ملخص طعامك هنا:',
  'hands that hurt from the bar': 'ألم اليد من البار',
  "That's normal at first: your skin has to get used to it. When you pull, hold the bar where your fingers begin, not in the middle of the palm, and file hard skin down after a shower. Cover a blister and don't pop it; if it turns red or has pus in it, see a doctor. If it's a joint that hurts, not the skin, tell me where.":
    'هذا طبيعي في البداية: جلد يدك لم يعتد الأوزان بعد. في تمارين السحب أمسك البار عند بداية أصابعك لا في وسط كفك، ونعّم الجلد القاسي بمبرد بعد الاستحمام. وإن ظهرت فقاعة مائية في الجلد فغطّها ولا تفقأها، وإن احمرّت أو ظهر فيها صديد فراجع طبيبًا. وإن كان الألم في مفصل لا في الجلد فقل لي أين.',
  "Tell me what suits you: “this Friday off”, “next week off”, “I'm away and only have dumbbells” or “no equipment this week”. A week without training costs no muscle, and you carry on where you left off.":
    'قل لي ما يناسبك: «لن أتمرن الجمعة القادمة» أو «الأسبوع القادم إجازة»، أو «مسافر ومعي دمبل فقط»، أو «سأتمرن دون أجهزة». أسبوع راحة لا يُفقدك عضلات، وستكمل من حيث توقفت.',
  'when to come back after an injury': 'متى تعود بعد الإصابة',
  "Start again once you can move the injured part all the way without pain, and walking and stairs are easy. Begin with half your weights, and add a little each week. After a broken bone, a tear or surgery, your doctor decides when. If the injured part is swollen or the pain gets worse, see a doctor right away. Does it still hurt a little? Tell me where, and I'll leave out what loads it.":
    'ارجع إلى التمرين عندما تستطيع تحريك موضع الإصابة تحريكًا كاملًا دون ألم، وتمشي وتصعد الدرج بسهولة. ابدأ بنصف أوزانك، وزد أسبوعًا بعد أسبوع. وبعد كسر أو تمزق أو جراحة يحدد طبيبك الموعد. وإن كان الموضع متورمًا أو زاد الألم فراجع طبيبًا فورًا. هل ما زال يؤلمك قليلًا؟ قل لي أين، وسأستبعد ما يُجهده.',
  'If your tongue or throat swells or breathing gets hard, call an ambulance right away.':
    'إن تورم لسانك أو حلقك أو ضاق نفَسك فاتصل بالإسعاف فورًا.',
  'Upper body is chest, back, shoulders and arms. Lower body is legs and glutes, often with abs.':
    'الجزء العلوي: الصدر والظهر والكتفان والذراعان. الجزء السفلي: الساقان والمؤخرة، وغالبًا معهما البطن.',
  'whether you need cardio': 'الحاجة إلى الكارديو',
  'fat and muscle: what you lose and gain': 'الدهون والعضلات: ما ينقص وما يزيد',
  'why the scale is stuck, or goes up and down': 'ثبات وزنك على الميزان أو تذبذبه',
  'forgetting to log your food': 'نسيان تسجيل الطعام',
  "{day}: {exercises} in {time}. That's shorter than the {usual} you set: the plan gives each muscle what it needs this week, and doesn't just fill up the time. Want more? Say, for example, “I have an hour today”.":
    '{day}: {exercises} في {time}. هذا أقصر من وقتك ({usual}): تعطي الخطة كل عضلة ما تحتاج إليه هذا الأسبوع، ولا تضيف تمارين لمجرد ملء الوقت. هل تريد أكثر؟ قل لي مثلًا «لدي ٦٠ دقيقة اليوم».',
  "The Velmo team wrote them: gentle movements, and each session adapts to your pain. No physiotherapist has reviewed them yet, so if you're seeing one, or a doctor, show them first. If the pain is sharp or gets worse, or you notice swelling or numbness, stop and see a doctor.":
    'كتبها فريق فيلمو: حركات هادئة، وكل جلسة تتكيف مع ألمك. لم يراجعها اختصاصي علاج طبيعي بعد، فإن كنت تتابع مع طبيب أو اختصاصي فاعرضها عليه أولًا. وإن كان الألم حادًا أو يزداد، أو ظهر تورّم أو خدر، فتوقف وراجع طبيبًا.',
  "They're safe for most people.": 'آمنة لأغلب الناس.',
  "They're safe for most people: your exercises suit your level and what you've told me about your health. Stop if you feel sharp pain, get dizzy or your chest hurts. If you have an illness or injury, ask your doctor first.":
    'آمنة لأغلب الناس: تمارينك تناسب مستواك وما أخبرتني به عن صحتك. توقف إن شعرت بألم حاد أو دوار أو ألم في صدرك. وإن كان لديك مرض أو إصابة، فاسأل طبيبك أولًا.',
  'I choose them by rules that the Velmo team wrote, from your goal, your level, your equipment and what you log.':
    'أختار تمارينك بقواعد كتبها فريق فيلمو، حسب هدفك ومستواك وأجهزتك وما تسجّله.',
  'Yes, as far as it feels comfortable. If kneeling bothers your knees, put a soft cushion under them, or pray on a chair until they settle. If a joint is swollen or the pain gets worse, see a doctor.':
    'نعم، بقدر ما يريحك. إن كان السجود يتعب ركبتيك، فضع تحتهما وسادة لينة، أو صلِّ على كرسي حتى تهدآ. وإن كان المفصل متورمًا أو الألم يزداد، فراجع طبيبًا.',
  "Yes, if you're not hungry: what counts for your weight is the whole day's food, not the number of meals. But don't starve yourself to lose weight. If you take medicine for diabetes, ask your doctor first.":
    'نعم، إن لم تكن جائعًا: المهم لوزنك طعام اليوم كله، لا عدد الوجبات. لكن لا تجوّع نفسك لتنقص وزنك. وإن كنت تتناول دواءً للسكري، فاسأل طبيبك أولًا.',
  'Yes, you can walk on any day, rest days too.': 'نعم، المشي مناسب في أي يوم، حتى يوم الراحة.',
  'You choose how long your care sessions take in Care mode, from 10 to 30 minutes. Change it here:':
    'تختار مدة جلسات العناية في وضع العناية، من ١٠ دقائق إلى ٣٠. غيّرها من هنا:',
  'Wait 2 or 3 hours after a big meal, and an hour after something light. An easy walk is fine right away.':
    'انتظر ساعتين أو ثلاثًا بعد وجبة كبيرة، وساعة بعد شيء خفيف. والمشي الهادئ مناسب فورًا.',
  "It may feel more comfortable when you walk, but it doesn't strengthen your muscles: your exercises do. If a doctor gave you one, wear it as they said. Take it off if it's tight or you feel tingling.":
    'قد تريحك قليلًا في المشي، لكنها لا تقوي العضلات: التمارين هي التي تقويها. إن وصفها لك طبيب فارتدها كما قال. وإن كانت تضغط أو شعرت بوخز، فاخلعها.',
  'It can be: after very little food or fast weight loss, hair may fall out some months later, and usually grows back. Eat all your calories for the day, with protein in each meal. If it goes on, a doctor can test your iron and thyroid.':
    'هذا ممكن: بعد طعام قليل جدًا أو نقص سريع في الوزن قد يتساقط الشعر بعد أشهر، وغالبًا ينمو من جديد. تناول سعرات يومك كلها، وبروتينًا في كل وجبة. وإن استمر، فقد يطلب الطبيب تحليل الحديد والغدة.',
  'Yes: even 20 minutes make a difference, and half an hour to an hour is plenty. What counts is training every week.':
    'نعم: حتى ٢٠ دقيقة تصنع فرقًا، ومن نصف ساعة إلى ساعة يكفي تمامًا. المهم أن تتدرب كل أسبوع.',
  "No, you don't need all of it.": 'لا، لا يلزمك كله.',
  "A little less protein than your target is enough, and a day with less does no harm: have some with each meal. If the target is too much for you, tell me “less protein” and I'll lower it.":
    'بروتين أقل من هدفك قليلًا يكفي، ولا يضرك يوم ناقص: تناول شيئًا فيه بروتين في كل وجبة. إن كان الهدف كثيرًا عليك، فقل لي «بروتين أقل» وسأخفضه.',
  'Stairs get easier as your legs get stronger. At home, stand up from a chair with its back to the wall and slowly sit down again, 8 times, every other day. On the stairs, hold the rail and take one step at a time: up with your good leg first, down with the sore one first. If you get dizzy or have fallen before, ask a doctor first.':
    'يصبح صعود الدرج أسهل كلما قويت ساقاك. في البيت قم عن كرسي ظهره إلى الحائط ثم اجلس ببطء، ٨ مرات، كل يومين. وعلى الدرج أمسك الدرابزين، درجة درجة: اصعد بساقك القوية أولًا، وانزل بالمتعبة أولًا. إن كنت تشعر بالدوار أو سبق أن وقعت، فاسأل طبيبًا أولًا.',
  "Yes, it's enough to start with. You lose weight through what you eat and how much you move; dumbbells keep your muscles while you do. Once they feel light, do more reps and lower them slowly. You don't have to buy heavier ones.":
    'نعم، يكفي للبداية. ينقص وزنك بضبط طعامك وبالحركة، والدمبل يحافظ على عضلاتك في أثناء ذلك. عندما يصبح خفيفًا عليك، زد التكرارات وأنزله ببطء. لا يلزمك شراء أثقل منه.',
  "I can't set the amount of a single food. Put less of it on your plate, and log what you really ate.":
    'لا يمكنني ضبط كمية طعام بعينه في الخطة. ضع منه كمية أقل في طبقك، وسجّل ما أكلته فعلًا.',
  'training for a race': 'الاستعداد لسباق جري',
  "Run three times a week: two easy runs and a long one. Make the long run 1 to 2 km longer each week, up to 8 km for a 10 km race and 16 to 18 km for a half marathon, and run less in the last week. A half marathon takes about 2.2 times as long as your 10 km. The night before, eat what you're used to, with rice or pasta, and nothing spicy or new.":
    'اركض ٣ مرات في الأسبوع: مرتين بهدوء ومرة لمسافة طويلة. زد المسافة الطويلة كيلومترًا أو اثنين كل أسبوع، حتى تصل إلى ٨ كيلومترات لسباق الـ١٠، أو إلى ١٦–١٨ لنصف الماراثون، وقلل في الأسبوع الأخير. ولتقدير وقتك في نصف الماراثون، اضرب وقتك في سباق الـ١٠ كيلومترات في ٢٫٢. وليلة السباق تناول ما اعتدت عليه، ومعه أرز أو معكرونة، وتجنب الأطعمة الحرّيفة أو الجديدة عليك.',
  "For a muscle-up you need about 10 clean pull-ups and 10 dips. Then practise pulling fast until the bar is at your chest, and use a band to practise turning over the bar. Do it two or three times a week, while you're fresh.":
    'يحتاج الماسل أب إلى نحو ١٠ تكرارات سليمة على العقلة و١٠ على المتوازي. بعدها تدرب على السحب السريع حتى يصل البار إلى صدرك، وعلى الالتفاف فوق البار بحبل مقاومة. مرتين أو ثلاثًا في الأسبوع، في بداية التمرين.',
  'To do more in a row: three times a week, do 5 sets of about half your best number, and add one rep a week. Test yourself again after 4 to 6 weeks.':
    'لتؤدي تكرارات أكثر دون توقف: تمرّن ٣ مرات في الأسبوع، وفي كل مرة ٥ مجموعات بنصف أكبر عدد تستطيعه، وزد تكرارًا كل أسبوع. وبعد ٤ إلى ٦ أسابيع جرّب رقمك من جديد.',
  "Up to 4 cups of coffee a day are fine for most adults, or 2 if you're pregnant or breastfeeding. Have the last one at least 6 hours before bed. If your heart races, or you have high blood pressure or heart disease, ask your doctor how much is right for you.":
    '٤ فناجين قهوة في اليوم على الأكثر تناسب معظم البالغين، واثنان أثناء الحمل والرضاعة. واشرب آخر فنجان قبل النوم بـ٦ ساعات على الأقل. إن تسارع نبضك، أو كان لديك ضغط دم مرتفع أو مرض في القلب، فاسأل طبيبك كم فنجانًا يناسبك.',
  'Change running shoes after 500 to 800 km (300 to 500 miles), or once the sole is worn or they make your legs ache.':
    'غيّر حذاء الجري بعد ٥٠٠ إلى ٨٠٠ كيلومتر، أو إذا تآكل النعل أو بدأت ساقاك تؤلمانك بسببه.',
  'Once it has settled, Care mode has gentle exercises for it.':
    'وعندما يهدأ الألم، ستجد تمارين هادئة لهذا الموضع في وضع العناية.',
  'Your estimated max for a single rep is about {value1}.':
    'أقصى وزن متوقع لتكرار واحد نحو {value1}. هذا تقدير وليس قياسًا.',
  '{value1}: up to {value2} a day is sensible. That is {value3} g, with {value4} kcal.':
    '{value1}: حتى {value2} في اليوم كمية معقولة، أي {value3} جم فيها {value4} سعرة.',
  '{value1}: about {value2} g a day is a sensible amount, with {value3} kcal.':
    '{value1}: نحو {value2} جم في اليوم كمية معقولة، وفيها {value3} سعرة.',
};
