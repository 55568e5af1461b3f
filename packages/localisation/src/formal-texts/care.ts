/** Of pain, gentle training, recovery and the check of one’s form. */
export const CARE_TEXTS: Readonly<Record<string, string>> = {
  'the exercises for it that suit you. The others keep the rest of your body moving.':
    'ما يناسبك من تمارينها. وبقية التمارين تحرّك بقية جسمك.',
  'Any sore muscles?': 'هل لديك عضلة متألمة بعد التمرين؟',
  'Paused until a doctor says you can go on': 'متوقف حتى يسمح لك الطبيب بالمتابعة',
  'Severe soreness in 3 or more muscles. A rest day today may help more than training.':
    'ألم شديد بعد التمرين في ٣ عضلات أو أكثر. قد تفيدك الراحة اليوم أكثر من التمرين.',
  'Tap any muscle to see why it has that colour or to log soreness.':
    'اضغط على أي عضلة لتعرف سبب لونها، أو لتسجّل ألمها بعد التمرين.',
  'Your resting heart rate was {hr} (usually {baseline}), so we assume you slept badly last night.':
    'نبضك في الراحة {hr} (المعتاد {baseline})، لذلك نفترض أن نومك كان سيئًا الليلة الماضية.',
  "Your answers apply to today's workout right away.": 'نعدّل تمرين اليوم فورًا حسب إجاباتك.',
  'Quick questions, all optional. We adjust your workouts to your answers. The answers go to our server when we prepare your plan, and to nobody else.':
    'أسئلة سريعة، كلها اختيارية. نعدّل تمارينك بحسب إجاباتك، وتُرسل الإجابات إلى خوادمنا عندما نجهّز خطتك، ولا تصل إلى أحد غيرنا.',
  'One bad night is no reason to skip training. On heavy lifts, stop one rep earlier than usual. After two bad nights in a row, do fewer sets.':
    'ليلة نوم سيئة واحدة لا تلغي التمرين: في التمارين الثقيلة توقف قبل المعتاد بتكرار واحد. وبعد ليلتين سيئتين على التوالي، قلّل المجموعات.',
  "If you don't say how you slept, we use your watch's numbers. They're an estimate, not a medical measurement.":
    'إن لم تسجّل نومك، فسنعتمد على أرقام ساعتك. وهي تقدير، وليست قياسًا طبيًا.',
  "If your symptoms are moderate, stop one rep earlier than usual on heavy lifts. If they're strong, do fewer sets. Light exercise can help; listen to your body, and see a doctor if pain is severe or unusual.":
    'إن كانت أعراضك متوسطة، فأنهي كل مجموعة ثقيلة قبل المعتاد بتكرار واحد. وإن كانت قوية، فقلّلي المجموعات. قد تساعد الحركة الخفيفة. استمعي إلى جسمك، وراجعي طبيبة إن كان الألم شديدًا أو غير معتاد.',
  'Pain, not soreness?': 'ألم غير ألم التمرين المعتاد؟',
  'If you feel sharp pain, joint pain or pain that gets worse with movement, stop that exercise, then open its page and leave it out of your plan. This is not a diagnosis.':
    'ألم حاد، أو في المفصل، أو يزداد مع الحركة: أوقف هذا التمرين، ثم افتح صفحته واستبعده من خطتك. هذا ليس تشخيصًا.',
  "Still recovering: {muscles}. Light movement helps, and won't tire you out.":
    'لم ترتح هذه العضلات تمامًا بعد: {muscles}. الحركة الخفيفة تساعدها ولا تُتعبها.',
  'Go lighter on this muscle today, and take extra care if you logged any pain or soreness.':
    'خفّف الحمل على هذه العضلة اليوم، وراعِ أي ألم سجّلته.',
  "The number from 0 to 100 is for planning only; it doesn't measure your recovery. Grey means no data. Pain and severe soreness matter more than the number.":
    'الرقم من ٠ إلى ١٠٠ للتخطيط فقط، ولا يقيس الاستشفاء. اللون الرمادي يعني أنه لا توجد بيانات. وأي ألم أهم من الرقم، حتى ألم العضلات الشديد بعد التمرين.',
  "Weight × reps is an estimate from your log. It doesn't measure muscle growth, and the same weight can be harder on another machine.":
    'الوزن × التكرارات تقدير من سجلك، ولا يقيس نمو العضلات. وقد يكون الوزن نفسه أصعب على جهاز آخر.',
  "Check with your doctor or midwife first. After the first three months of pregnancy, don't lie flat on your back for an exercise: prop yourself up, or lie on your side.":
    'استشيري طبيبتك أو القابلة أولًا. بعد الأشهر الثلاثة الأولى من الحمل، لا تستلقي على ظهرك أثناء التمارين: أسندي ظهرك إلى وسائد أو استلقي على جانبك.',
  "Don't bend all the way forward, and don't twist while you hold a weight. Ask your doctor what's right for you.":
    'تجنب الانحناء الشديد إلى الأمام وتدوير الجذع مع حمل وزن، واسأل طبيبك عما يناسبك.',
  'Your back pain may be the inflammatory kind; ask a rheumatologist about it. Exercise still helps.':
    'قد يكون ألم ظهرك من النوع الالتهابي؛ اسأل عنه طبيب روماتيزم. ومع ذلك تبقى التمارين مفيدة لك.',
  'First choose a number for your pain': 'اختر أولًا رقمًا يصف ألمك',
  "And do you have numbness or weakness that's getting worse, or new trouble with your bladder or bowels?":
    'وهل لديك خدر أو ضعف يزداد، أو مشكلة جديدة في البول أو البراز؟',
  'Anything new, such as spreading numbness or weakness, bladder or bowel changes, or chest pain?':
    'هل ظهر لديك شيء جديد مثل خدر أو ضعف يزداد، أو تغيّر في التبول أو التبرز، أو ألم في الصدر؟',
  "Anything new, such as spreading numbness or weakness, bladder or bowel changes, chest pain, or a hernia that won't go back in?":
    'هل ظهر لديك شيء جديد مثل خدر أو ضعف يزداد، أو تغيّر في التبول أو التبرز، أو ألم في الصدر، أو فتق لا يرجع إلى مكانه؟',
  "Velmo is not a doctor, physiotherapist or chiropractor, and Care mode is not a diagnosis or treatment. These are gentle, general exercises, and you do them at your own risk. If you have severe or worsening pain, or any new symptom, stop and see a doctor or physiotherapist. Don't rely on the app. If your doctor or physiotherapist gave you exercises, follow those rather than these.":
    'فيلمو ليس طبيبًا ولا اختصاصي علاج طبيعي ولا معالجًا يدويًا، ووضع العناية ليس تشخيصًا ولا علاجًا. هذه تمارين عامة خفيفة تؤديها على مسؤوليتك. إن كان لديك ألم شديد أو متزايد، أو ظهرت أعراض جديدة، فتوقف وراجع طبيبًا أو اختصاصي علاج طبيعي ولا تعتمد على التطبيق. وإن أعطاك طبيبك أو اختصاصي العلاج الطبيعي تمارين، فالأولوية لها.',
  "Very light: a weight you could lift 20 times. Lifting heavy isn't the goal here.":
    'خفيف جدًا: وزن يمكنك رفعه ٢٠ مرة. الوزن الثقيل ليس الهدف هنا.',
  'Start with no weight. Add 0.5–1 kg (1–2 lb) only when 15 reps feel easy and smooth.':
    'ابدأ دون وزن. لا تضف وزنًا (٠٫٥–١ كجم) إلا عندما تؤدي ١٥ تكرارًا بسهولة وسلاسة.',
  'Move only as far as is comfortable, and make the movement smaller if it hurts more.':
    'تحرّك في المدى المريح فقط، وإن زاد الألم فصغّر الحركة.',
  'Stop if pain travels down your leg or you feel numbness or tingling.':
    'توقف إن امتد الألم إلى ساقك أو شعرت بخدر أو وخز.',
  'Stop if pain travels down your arm, or if your hand tingles or goes numb.':
    'توقف إن امتد الألم إلى ذراعك أو شعرت بخدر أو وخز في يدك.',
  'Hold on to a wall or the back of a chair for balance.': 'استند إلى حائط أو ظهر كرسي للتوازن.',
  'An easy walk where you can talk in full sentences. Walking is one of the best things for a sore back.':
    'مشي مريح يمكنك أن تتحدث خلاله بجمل كاملة. المشي من أفضل ما ينفع الظهر المتألم.',
  'Skip this stretch if it makes your pain worse.': 'اترك هذه الإطالة إن كانت تزيد الألم.',
  "Breathe out as you push or stand up. Don't hold your breath or strain.":
    'ازفر وأنت تدفع أو تنهض، دون أن تحبس أنفاسك أو تجهد بطنك.',
  'Keep a chair behind you and go down only until you touch it.': 'ضع كرسيًا خلفك وانزل حتى تلمسه فقط.',
  'Good sign: leg pain that moves up towards your back. Stop if it spreads further down your leg.':
    'علامة جيدة: أن يتراجع ألم الساق نحو الظهر. توقف إن امتد الألم أكثر في ساقك.',
  "It's a good sign if arm pain moves up towards your neck. Stop if it spreads down towards your hand.":
    'علامة جيدة: أن يتراجع ألم الذراع نحو الرقبة. توقف إن امتد الألم أبعد نحو يدك.',
  'A gentle movement for the nerve, not a stretch. Mild tingling or a pull that fades in seconds is fine; otherwise make the movement smaller.':
    'حركة هادئة للعصب وليست إطالة. لا بأس بوخز أو شد خفيف يزول في ثوانٍ، وإن لم يختفِ فصغّر الحركة.',
  'Walk until your legs start to feel heavy, then sit or lean forward until they feel better, and carry on. An exercise bike is often easier.':
    'امشِ حتى تشعر بثقل في ساقيك، ثم اجلس أو انحنِ إلى الأمام حتى يخف الثقل، ثم تابع المشي. الدراجة الثابتة أسهل غالبًا.',
  'Watch your belly: if a ridge appears along the middle, make the exercise easier.':
    'راقب بطنك: إن برز وسطه كالقبة، فاجعل التمرين أسهل.',
  'Keep your ribs down and tuck your bottom under a little: your glutes and belly do the work, not your lower back.':
    'قرّب أضلاعك من حوضك قليلًا، لتعمل المؤخرة والبطن لا أسفل الظهر.',
  'Tuck your bottom under first; you should feel the stretch at the front of the hip, not in your lower back.':
    'اسحب أسفل حوضك إلى الأمام أولًا؛ يجب أن تشعر بالشد في مقدمة الورك، لا في أسفل الظهر.',
  "Stand with your ribs above your hips and your hips above your ankles. Don't lean back with your hips pushed forward.":
    'قف وأضلاعك فوق حوضك وحوضك فوق كاحليك، دون أن تميل إلى الخلف أو تدفع حوضك إلى الأمام.',
  'Keep your shoulder blades flat against your ribs, and slow down where they start to stick out.':
    'أبقِ لوحي الكتف ملاصقين للأضلاع، وأبطئ عندما يبدآن في الابتعاد عنها.',
  'Do both sides; if one side is clearly weaker, give it one extra set.':
    'مرّن الجانبين، وإن كان أحدهما أضعف بوضوح فأضف له مجموعة.',
  'Lower back & disc': 'أسفل الظهر والقرص الغضروفي',
  'Upper & mid-back ache': 'ألم أعلى الظهر ووسطه',
  "If you can't pass urine at all, go to an emergency department now.":
    'إن كنت لا تستطيع التبول إطلاقًا، فتوجه إلى الطوارئ الآن.',
  'A heavy or dragging feeling, or a bulge in the vagina: ask a doctor or pelvic-health physiotherapist.':
    'ثقل أو شد إلى أسفل أو بروز في المهبل: اسألي طبيبة أو اختصاصية علاج طبيعي لقاع الحوض.',
  'Pregnancy: these exercises are usually safe, but check with your doctor or midwife.':
    'أثناء الحمل: هذه التمارين آمنة عادةً، لكن استشيري طبيبك أو القابلة.',
  "Recent surgery: wait until your surgeon says it's okay.": 'إن خضعت لجراحة مؤخرًا، فانتظر حتى يوافق الجرّاح.',
  'Pelvic pain or tightness: keep to relaxation only and ask a pelvic-health physiotherapist.':
    'ألم أو شد في الحوض: اكتفِ بالاسترخاء واسأل اختصاصي علاج طبيعي لقاع الحوض.',
  "There is no single “correct” posture, and posture has only a weak link to pain. These exercises build the strength and mobility you need to sit and stand the way you like and to change position often. Exercise doesn't put vertebrae back in place or straighten a sideways curve of the spine (scoliosis).":
    'لا يوجد قوام واحد «صحيح»، وعلاقة القوام بالألم ضعيفة. هذه التمارين تبني القوة والحركة لتجلس وتقف كما تحب وتغيّر وضعك باستمرار. لا يعيد التمرين الفقرات إلى مكانها، ولا يفرد انحناء الظهر الجانبي (الجنف).',
  'An easy walk on flat ground. Make it shorter if the joint hurts.':
    'مشي مريح على أرض مستوية. قصّره إن آلمك المفصل.',
  'Keep the movement small and slow, without clicking. If your jaw clicks or aches, open it less.':
    'حركة صغيرة وبطيئة ودون طقطقة. إن طقطق فكك أو آلمك فافتحه أقل.',
  'A light pull is fine. If the pain is sharp, or feels as it did when you strained the muscle, stop.':
    'الشد الخفيف مقبول. إن كان الألم حادًا، أو يشبه ما شعرت به وقت الإصابة، فتوقف.',
  'Change position every 30–45 minutes instead of holding one “perfect” posture.':
    'غيّر وضعية جسمك كل ٣٠–٤٥ دقيقة بدل التمسك بوضعية واحدة «مثالية».',
  "These general exercises are fine for you, but they won't straighten the curve. A physiotherapist can add scoliosis-specific exercises (such as the Schroth method).":
    'هذه التمارين العامة مناسبة لك، لكنها لن تزيل الجنف. يستطيع اختصاصي العلاج الطبيعي أن يضيف تمارين خاصة بالجنف (مثل طريقة شروث).',
  "Pain doesn't always mean harm": 'الألم لا يعني دائمًا وجود ضرر',
  'When pain lasts, the body becomes extra sensitive. A movement can hurt even though nothing is being damaged.':
    'عندما يستمر الألم طويلًا يصبح الجسم أكثر حساسية، فقد تؤلمك حركة دون أن يتضرر شيء في جسمك.',
  "Discomfort up to 3 out of 10 is fine if it's gone within a day. If pain is sharp, gets worse or spreads, stop. If it doesn't settle, see a doctor.":
    'لا بأس بألم خفيف (حتى ٣ من ١٠) ما دام يهدأ خلال يوم. إن كان الألم حادًا أو يزداد أو يمتد إلى موضع آخر، فتوقف. وإن لم يهدأ فراجع طبيبًا.',
  'Regular gentle movement makes you less sensitive to pain, bit by bit. Moving a little and often helps more than doing a lot at once.':
    'الحركة الهادئة المنتظمة تقلل حساسيتك للألم شيئًا فشيئًا. القليل المتكرر أفضل من الكثير دفعة واحدة.',
  'What to do when the pain gets worse': 'كيف تتصرف حين يزداد الألم',
  "It's normal for pain to get worse now and then, and you don't lose what you've gained. Light movement helps more than bed rest: short walks and your easiest exercises.":
    'من الطبيعي أن يشتد الألم أحيانًا، ولا يعيدك ذلك إلى البداية. الحركة الخفيفة، كالمشي القصير وأسهل تمارينك، أنفع من ملازمة السرير.',
  'If your pain is 4 to 6 out of 10 before a session, we make it gentler and shorter: one set of each exercise and less walking. At 7 or more, rest: there is no session.':
    'إن كان ألمك من ٤ إلى ٦ من ١٠ قبل الجلسة، جعلناها أخف وأقصر: مجموعة واحدة من كل تمرين ومشي أقل. وإن كان ٧ أو أكثر فاسترح، ولا جلسة يومها.',
  "If the pain doesn't ease within a few days, or a new symptom appears, see a doctor or physiotherapist.":
    'إن لم يهدأ الألم خلال أيام قليلة، أو ظهرت أعراض جديدة، فراجع طبيبًا أو اختصاصي علاج طبيعي.',
  'A little at a time': 'خطوة بخطوة',
  "It's easy to do everything on a good day and pay for it with days of pain and rest. Too much one day and nothing the next makes pain last longer.":
    'من السهل أن تفعل كل شيء في يوم جيد ثم تدفع ثمنه أيامًا من الألم والراحة. التنقل بين الإفراط والتوقف يطيل الألم.',
  'In any one week, do about the same amount in every session. Do a little more each week, as long as the pain stays low. The care stages work this way.':
    'اجعل جلسات الأسبوع الواحد متقاربة في المدة والجهد، وزدهما قليلًا كل أسبوع ما دام الألم خفيفًا. هكذا تسير مراحل العناية.',
  "You reported a new symptom. See a doctor before any exercise; if it's severe or sudden, call emergency services (123 in Egypt) or go to an emergency department.":
    'أبلغتنا بأعراض جديدة. راجع طبيبًا قبل أي تمرين؛ وإن كانت شديدة أو مفاجئة فاتصل بالإسعاف (١٢٣ في مصر) أو اذهب إلى الطوارئ.',
  'When to see a doctor or physiotherapist': 'متى تذهب إلى طبيب أو اختصاصي علاج طبيعي؟',
  "Get help straight away for chest pain or trouble breathing, new weakness or numbness that is spreading, numbness between your legs, loss of bladder or bowel control, or a hernia that is hard or won't go back in. Call an ambulance (123 in Egypt), or go to an emergency department.":
    'اطلب المساعدة فورًا عند ألم في الصدر أو صعوبة في التنفس، أو ضعف أو خدر جديد ينتشر، أو خدر بين ساقيك، أو فقدان التحكم في البول أو البراز، أو فتق صلب أو لا يرجع إلى مكانه. اتصل بالإسعاف (١٢٣ في مصر) أو اذهب إلى الطوارئ.',
  'See a doctor soon if pain keeps getting worse, wakes you every night, began after a fall or blow, or comes with fever or unexplained weight loss.':
    'احجز موعدًا مع الطبيب في أقرب وقت إن كان الألم يزداد، أو يوقظك كل ليلة، أو بدأ بعد سقوط أو ضربة، أو صاحبته حمّى أو نقص في الوزن دون سبب.',
  "If nothing has improved after about 6 weeks of regular sessions, see a doctor or physiotherapist. We'll remind you when the time comes.":
    'إن لم يتحسن شيء بعد نحو ٦ أسابيع من الجلسات المنتظمة، فراجع طبيبًا أو اختصاصي علاج طبيعي ليفحصك. سنذكّرك حين يأتي الوقت.',
  'Change position often': 'تغيير الوضعية باستمرار',
  'No single posture is right for everyone. What tires the body is staying in one position for a long time, however good it looks.':
    'لا توجد وضعية واحدة تناسب الجميع. والبقاء طويلًا في وضع واحد، مهما بدا سليمًا، هو ما يرهق الجسم حقًا.',
  'Change position every 30 to 45 minutes: stand up, walk a little, or sit another way. The exercises make you strong enough to be comfortable in many positions.':
    'غيّر وضعك كل ٣٠ إلى ٤٥ دقيقة: قف أو امشِ قليلًا أو استند بطريقة أخرى. والتمارين تقوّيك لترتاح في أوضاع كثيرة.',
  'Fewer falls at home': 'كيف تتجنب السقوط في البيت',
  'Balance and strength exercises two or three times a week make falls less likely. Keep a wall or a steady chair within reach to hold on to.':
    'تمارين التوازن والقوة مرتين أو ثلاثًا في الأسبوع تقلل احتمال السقوط. ليكن بقربك حائط أو كرسي ثابت تستند إليه.',
  'Clear away loose rugs and cables, and light the way to the bathroom at night. In the bathroom, put up grab rails and lay a non-slip mat. Wear shoes that hold your feet firmly.':
    'أبعد السجاد المنزلق والأسلاك عن طريقك، وأضئ الطريق إلى الحمّام ليلًا. ركّب في الحمّام مقابض وضَعْ بساطًا مانعًا للانزلاق، والبس حذاءً يثبت على قدميك.',
  'Have your eyes checked every year, and ask your doctor or pharmacist whether any of your medicines can make you dizzy or sleepy.':
    'افحص نظرك كل عام، واسأل طبيبك أو الصيدلي هل يسبب لك أحد أدويتك الدوار أو النعاس.',
  "After a fall, take a few calm breaths and check whether you're hurt. If you're all right, roll onto your side and get onto your hands and knees. Crawl to a steady chair and hold on to it. Put your stronger foot flat on the floor in front of you and rise slowly, then sit down and rest. If you're in bad pain or can't get up, stay where you are and call for help. If you hit your head, see a doctor the same day, even if nothing hurts.":
    'بعد السقوط التقط أنفاسك وتأكد من أنك غير مصاب. إن كنت بخير فانقلب على جنبك، واستند إلى يديك وركبتيك، وازحف إلى كرسي ثابت وأمسك به، وضَعْ قدمك الأقوى أمامك وانهض ببطء، ثم اجلس واسترح. إن كان الألم شديدًا أو لم تستطع النهوض فابقَ مكانك واطلب المساعدة. وإن ارتطم رأسك فراجع طبيبًا في اليوم نفسه، حتى إن لم تشعر بألم.',
  'Training with limited movement': 'التمرين إن كانت حركتك محدودة',
  "We leave out what your limits don't allow, such as standing, floor exercises, jumping, or moves that need both hands.":
    'نستبعد ما لا يناسب الحدود التي ذكرتها، كتمارين الوقوف أو الأرض أو القفز أو الحركات التي تحتاج إلى اليدين معًا.',
  "One-sided exercises train only the side you can use. That's worth doing in itself, so don't force the other side to keep up.":
    'حركات الجانب الواحد لا تمرّن إلا الجانب الذي تستطيع استخدامه. هذا مفيد في ذاته، فلا تجبر الجانب الآخر على اللحاق به.',
  "In a wheelchair: lock the brakes, stay on level ground, sit well back, and wear a strap if you can't sit steadily. Take the pressure off your buttocks often, and check your skin afterwards.":
    'على الكرسي المتحرك: اختر أرضًا مستوية، وثبّت المكابح، واجلس وظهرك ملاصق لمسند الكرسي، واربط حزامًا إن كان جذعك غير ثابت. خفّف الضغط عن مؤخرتك كل فترة قصيرة، وافحص جلدك بعد التمرين.',
  "If you have a spinal cord injury at chest level or higher: a sudden pounding headache with sweating or a flushed face can mean dangerously high blood pressure. Stop, sit upright and loosen anything tight. Check that your bladder isn't full and your catheter isn't blocked, and call an ambulance (123 in Egypt).":
    'إن كانت لديك إصابة في الحبل الشوكي عند مستوى الصدر أو أعلى، فالصداع النابض المفاجئ مع تعرق أو احمرار في الوجه قد يعني ارتفاعًا خطيرًا في ضغط الدم. توقف واجلس منتصبًا وفك كل ما يضغط على جسمك، وتأكد أن المثانة ليست ممتلئة وأن القسطرة ليست مسدودة، واتصل بالإسعاف (١٢٣ في مصر).',
  'A physiotherapist or occupational therapist can fit your chair, grips and straps, and adjust the exercises to your body.':
    'يستطيع اختصاصي العلاج الطبيعي أو الوظيفي أن يضبط كرسيك ومقابضك وأحزمتك، ويكيّف التمارين مع جسمك.',
  'Your calf is painful, swollen and warm, especially after travel or time in bed.':
    'سمانتك مؤلمة ومتورمة ودافئة، خصوصًا بعد سفر أو ملازمة السرير.',
  "You have chest pain or pressure, or you're unusually short of breath at rest or with light effort.":
    'لديك ألم أو ضغط في الصدر، أو ضيق نفس غير معتاد أثناء الراحة أو مع جهد خفيف.',
  'A doctor or physiotherapist has advised you not to exercise for now.':
    'نصحك طبيب أو اختصاصي علاج طبيعي بعدم التمرن حاليًا.',
  "You've fainted or had severe dizzy spells recently.": 'أُغمي عليك أو أصابك دوار شديد مؤخرًا.',
  'You have a fever, or you feel generally unwell along with the pain.':
    'لديك حمّى، أو تشعر بتعب عام مع الألم.',
  "You've had an operation in the last 6 weeks, and your surgeon hasn't yet said you can exercise.":
    'خضعت لعملية جراحية في آخر ٦ أسابيع ولم يسمح لك الجرّاح بالتمرن بعد.',
  "You're numb between your legs or in your buttocks, or you can no longer control your bladder or bowels.":
    'لديك خدر بين ساقيك أو في المؤخرة، أو لم تعد تتحكم في البول أو البراز.',
  'A leg or foot is getting weaker or more numb, or your foot drags or slaps the ground as you walk.':
    'تزداد ساقك أو قدمك ضعفًا أو خدرًا، أو تجر قدمك أو تضرب بها الأرض عند المشي.',
  'You have pain, numbness or tingling in both legs.': 'لديك ألم أو خدر أو وخز في الساقين معًا.',
  'Your pain began after a fall, an accident or a heavy blow.': 'بدأ ألمك بعد سقوط أو حادث أو ضربة قوية.',
  "You have or have had cancer, or you're losing weight for no clear reason.":
    'لديك سرطان أو أُصبت به سابقًا، أو ينقص وزنك دون سبب.',
  'Your pain is constant and worse at night, and no position eases it.':
    'ألمك مستمر ويشتد ليلًا، ولا يخففه أي وضع.',
  "You hurt your shoulder in a fall or accident, and now you can't lift your arm, or your shoulder has changed shape.":
    'أُصيبت كتفك في سقوط أو حادث، ولا تستطيع رفع ذراعك، أو تغيّر شكل كتفك.',
  'Your left shoulder or arm hurts, and you also have chest pain, sweating or breathlessness.':
    'تؤلمك كتفك اليسرى أو ذراعك اليسرى مع ألم في الصدر أو تعرق أو ضيق نفس.',
  'Your shoulder is hot, red and swollen.': 'كتفك ساخنة ومحمرة ومتورمة.',
  'Numbness, tingling or weakness is spreading down your arm.': 'يمتد خدر أو وخز أو ضعف على طول ذراعك.',
  "You have a hernia bulge that is hard or very painful, won't go back in, or has red or dark skin over it.":
    'لديك فتق بارز صلب أو مؤلم جدًا أو لا يرجع إلى مكانه، أو الجلد فوقه أحمر أو داكن.',
  "Your hernia hurts and you feel sick or vomit, or you can't pass gas or stool.":
    'يؤلمك الفتق مع غثيان أو قيء، أو لا تستطيع إخراج الغازات أو البراز.',
  'Your neck pain began after an accident, a fall or a blow.': 'بدأ ألم رقبتك بعد حادث أو سقوط أو ضربة.',
  'You have severe dizziness, double or blurred vision, trouble speaking or swallowing, or a numb face.':
    'لديك دوار شديد، أو رؤية مزدوجة أو مشوشة، أو صعوبة في الكلام أو البلع، أو خدر في الوجه.',
  'You have a fever with a stiff neck, or a sudden severe headache.':
    'لديك حمّى مع تيبس في الرقبة، أو صداع شديد مفاجئ.',
  'Numbness, weakness or pain travels down an arm or into your hand.':
    'يمتد خدر أو ضعف أو ألم إلى ذراعك أو يدك.',
  "You fell onto your hand, and since then your elbow or wrist has changed shape or won't move.":
    'سقطت على يدك، ومنذ ذلك الحين تغيّر شكل مرفقك أو رسغك، أو لم يعد يتحرك.',
  'The joint is hot, red and swollen.': 'المفصل ساخن ومحمر ومتورم.',
  "Your fingers are numb or weak, and it's getting worse.": 'أصابعك خدرة أو ضعيفة، والأمر يزداد سوءًا.',
  "Your hip hurts after a fall, and you can't stand or walk.":
    'تؤلمك وركك بعد سقوط، ولا تستطيع الوقوف أو المشي.',
  'Your hip or groin hurts, and you have a fever or feel unwell.':
    'لديك ألم في الورك أو أصل الفخذ، مع حمّى أو تعب عام.',
  'Constant pain wakes you at night, whatever position you lie in.': 'ألم مستمر يوقظك ليلًا في أي وضع.',
  "After a twist or injury, your knee swelled quickly, or it gets stuck or suddenly can't hold you.":
    'بعد التواء أو إصابة، صارت ركبتك تعلق أو تنثني فجأة، أو تورمت بسرعة.',
  'Your knee is hot, red and swollen.': 'ركبتك ساخنة ومحمرة ومتورمة.',
  "You can't put weight on the leg.": 'لا تحتمل ساقك وزن جسمك.',
  "You've sprained your ankle and can't walk 4 steps, or the ankle bone hurts a lot when you press it.":
    'بعد التواء في الكاحل، لا تستطيع المشي ٤ خطوات، أو يؤلمك عظم الكاحل بشدة عند الضغط عليه.',
  "Your foot has changed colour or has a wound that won't heal, or it's numb and you have diabetes.":
    'قدمك خدرة وأنت مصاب بالسكري، أو فيها جرح لا يلتئم، أو تغيّر لونها.',
  "You gave birth less than 6 weeks ago and haven't had your postnatal check-up.":
    'ولدتِ منذ أقل من ٦ أسابيع ولم تُجري فحص ما بعد الولادة.',
  "You're pregnant.": 'أنتِ حامل.',
  'Your workouts become gentle, without jumps or very heavy weights. Check with your doctor or midwife before you carry on training.':
    'ستصبح تمارينك هادئة، دون قفز ودون أوزان ثقيلة جدًا. استشيري طبيبك أو طبيبتك أو القابلة قبل أن تتابعي التمرين.',
  'Your doctor sets your calories, and we remove the meal plan we made.':
    'يحدد طبيبك سعراتك، ونزيل خطة الطعام التي أعددناها.',
  'Go back to your usual workouts once your doctor agrees. Until then, train gently.':
    'عودي إلى تمارينك المعتادة بعد موافقة طبيبك، وتمرني بهدوء حتى ذلك الحين.',
  'Your calories stay as they are until you change them in your food targets.':
    'تبقى السعرات كما هي حتى تغيّريها من أهداف الطعام.',
  "If you're pregnant, say so in “My details”: all your workouts become gentle, and I'll suggest no food that isn't safe in pregnancy.":
    'إن كنتِ حاملًا فاذكري ذلك في «بياناتي»: ستصبح كل تمارينك هادئة، ولن أقترح طعامًا غير آمن في الحمل.',
  'Your workouts are gentle because of your pregnancy, and will stay that way.':
    'تمارينك هادئة بسبب الحمل، وستبقى كذلك.',
  'Your workouts stay gentle until you set them back to normal in “My details”.':
    'تبقى تمارينك هادئة حتى تعيديها إلى المعتاد من «بياناتي».',
  'Back to your usual workouts?': 'هل تريدين العودة إلى تمارينك المعتادة؟',
  'Yes, my usual workouts': 'نعم، تماريني المعتادة',
  'Keep my workouts gentle': 'أبقِ تماريني هادئة',
  'Are you pregnant?': 'هل أنتِ حامل؟',
  "Yes, I'm pregnant": 'نعم، أنا حامل',
  'Your mid-back pain began after a fall or a blow. Or it began after just a cough or a small movement, and you have osteoporosis or have taken steroid medicine, such as cortisone, for a long time.':
    'بدأ ألم منتصف ظهرك بعد سقوط أو ضربة، أو بعد سعال أو حركة بسيطة وأنت مصاب بهشاشة العظام أو تتناول الكورتيزون منذ مدة طويلة.',
  'Your mid-back or rib pain gets worse when you breathe in deeply, and you have a fever or a cough.':
    'يزداد ألم منتصف ظهرك أو أضلاعك مع التنفس العميق، ولديك حمّى أو سعال.',
  "Your mid-back pain is constant, even at rest, or it comes with unexplained weight loss, or you've had cancer.":
    'ألم منتصف ظهرك مستمر في الحركة والراحة معًا، أو يصاحبه نقص في الوزن بلا سبب واضح، أو أُصبت بالسرطان سابقًا.',
  "Your leg pain is quickly getting worse, or the numbness is spreading, even though you're resting.":
    'يزداد ألم ساقك بسرعة، أو ينتشر الخدر، رغم الراحة.',
  'Your calf hurts as you walk and stops hurting as soon as you stand still, even without sitting down, and your feet are cold or pale.':
    'تؤلمك سمانتك عند المشي، ويزول الألم بمجرد أن تتوقف، حتى دون جلوس، وقدماك باردتان أو شاحبتان.',
  'Your walking has become unsteady, or your hands are clumsy with buttons or writing.':
    'صارت مشيتك غير ثابتة، أو تتعثر يداك في أزرار ملابسك أو في الكتابة.',
  'Your arm or hand is getting weaker, or you drop things.': 'تزداد ذراعك أو يدك ضعفًا، أو تسقط منك الأشياء.',
  'You have numbness or pain in both arms.': 'لديك خدر أو ألم في الذراعين معًا.',
  "Your jaw is stuck open and won't close.": 'علق فمك مفتوحًا ولا تستطيع إغلاقه.',
  'Your jaw hurts during physical effort, such as climbing stairs, or together with chest pain, sweating or breathlessness.':
    'لديك ألم في الفك عند بذل جهد مثل صعود الدرج، أو ألم في الفك مع ألم في الصدر أو تعرق أو ضيق نفس.',
  "Your mouth doesn't open wider than two fingers, or your jaw has recently locked.":
    'لا ينفتح فمك أكثر من عرض إصبعين، أو علق فكك مؤخرًا.',
  'Your face or jaw is swollen, or you have a fever or toothache.':
    'وجهك أو فكك متورم، أو لديك حمّى أو ألم في الأسنان.',
  'Your pain began after a blow to the face or jaw.': 'بدأ ألمك بعد ضربة في الوجه أو الفك.',
  "You're over 50 and have a new headache at the temple, a scalp that hurts when touched, or jaw pain that comes with chewing and goes when you stop.":
    'عمرك فوق ٥٠ ولديك صداع جديد في جانب رأسك عند الصدغ، أو ألم في فروة الرأس عند لمسها، أو ألم في الفك يأتي مع المضغ ويزول عند التوقف.',
  'After a fall on your hand, the base of your thumb hurts when you press it.':
    'بعد سقوط على يدك، تؤلمك قاعدة إبهامك عند الضغط عليها.',
  'Your thumb and the fingers near it stay numb, or the muscle at the base of your thumb has become thinner.':
    'إبهامك والأصابع القريبة منه خدرة باستمرار، أو ضمرت العضلة عند قاعدة الإبهام.',
  "Your wrist or elbow is in a cast or was operated on, and your doctor hasn't said yet that you can exercise.":
    'رسغك أو مرفقك في الجبس أو أُجريت له عملية، ولم يسمح لك الطبيب بالتمرن بعد.',
  "You felt a sudden pop at the front of your elbow, with bruising, and you've had less strength to bend it since.":
    'شعرت بفرقعة مفاجئة في مقدمة مرفقك مع كدمة، وصار ثنيه ضعيفًا منذ ذلك الحين.',
  'Your pelvis or buttock hurts, and you have a fever or feel generally unwell.':
    'يؤلمك حوضك أو مؤخرتك، ولديك حمّى أو تعب عام.',
  'Your pain began after an accident or a fall onto your buttocks.': 'بدأ ألمك بعد حادث أو سقوط على المؤخرة.',
  "You're under 45, and in the morning your back or buttocks are stiff for over 30 minutes and loosen up as you move.":
    'عمرك أقل من ٤٥، ويتيبس ظهرك أو مؤخرتك صباحًا لأكثر من ٣٠ دقيقة ثم يلين مع الحركة.',
  "You felt a sudden pop and then got a large bruise, or you can't walk normally.":
    'شعرت بفرقعة مفاجئة وظهرت كدمة كبيرة، أو لا تستطيع المشي طبيعيًا.',
  'After a blow, a hard lump has formed in your thigh muscle, and it hurts more and more.':
    'بعد ضربة، تكوّنت كتلة صلبة في عضلة فخذك، وألمها يزداد.',
  'A bulge shows in your groin or at the top of your thigh when you cough or stand (it could be a hernia).':
    'يظهر بروز بين بطنك وفخذك أو في أعلى الفخذ عند السعال أو الوقوف (قد يكون فتقًا).',
  "You felt a sudden pop at the back of your heel, as if kicked, and you can't rise onto your toes.":
    'شعرت بفرقعة مفاجئة خلف كعبك كأن أحدًا ركلك، ولا تستطيع الوقوف على أطراف أصابعك.',
  "Your caesarean wound hasn't healed, or it's red, hot or leaking.":
    'لم يلتئم جرح القيصرية، أو صار أحمر أو ساخنًا، أو خرجت منه إفرازات.',
  "You have a new or quickly worsening hump or stoop, you've lost 3 cm or more in height, or your mid-back suddenly hurt after a cough or small movement.":
    'في ظهرك حدبة أو انحناء جديد أو متزايد بسرعة، أو نقص طولك ٣ سم أو أكثر، أو آلمك منتصف ظهرك فجأة بعد سعال أو حركة بسيطة.',
  "Arching or leaning back gives you a sharp pain in your lower back (even more serious if you're young and often bend far backwards in your sport).":
    'تشعر بألم حاد في أسفل ظهرك حين تقوّسه أو تميل إلى الخلف (والأمر أهم إن كنت صغير السن وكانت رياضتك تتطلب ميلًا شديدًا ومتكررًا إلى الخلف).',
  "You can't stand straight without bending your knees, or you lean further forward as the day goes on (especially after back surgery).":
    'لا تستطيع الوقوف مستقيمًا دون ثني ركبتيك، أو يزداد ميلك إلى الأمام على مدار اليوم (خصوصًا بعد عملية في الظهر).',
  "Your shoulder blade suddenly began to stick out (after an injury, an illness, or surgery on the neck, chest or armpit), or you can't lift your arm fully overhead.":
    'بدأ لوح كتفك يبرز فجأة (بعد إصابة أو مرض أو عملية في الرقبة أو الصدر أو الإبط)، أو لا تستطيع رفع ذراعك إلى أعلى بالكامل.',
  'One side of your ribs or back sticks up when you bend forward, or a sideways curve of your back is getting worse.':
    'يبرز أحد جانبي أضلاعك أو ظهرك عند الانحناء إلى الأمام، أو يزداد انحناء ظهرك إلى الجانب.',
  'A doctor has diagnosed you with mild, stable scoliosis.': 'شخّص طبيب لديك جنفًا بسيطًا وثابتًا.',
  "You've had two or more falls in the last 12 months, or a fall that injured you.":
    'سقطت مرتين أو أكثر خلال آخر ١٢ شهرًا، أو سقطت مرة وأُصبت.',
  "You have high blood pressure that isn't under control.": 'ضغط دمك مرتفع وغير مضبوط.',
  "You've been diagnosed with osteoporosis.": 'أخبرك طبيب أن لديك هشاشة في العظام.',
  'a physiotherapist': 'اختصاصي علاج طبيعي',
  'a pelvic-health physiotherapist': 'اختصاصية علاج طبيعي لقاع الحوض',
  'a doctor': 'طبيب',
  'a dentist who treats jaw pain': 'طبيب أسنان متخصص في ألم الفك',
  'an occupational therapist': 'اختصاصي علاج وظيفي',
  'You gave birth less than 6 weeks ago, or had surgery recently: wait for your check-up.':
    'إن ولدتِ منذ أقل من ٦ أسابيع أو خضعتِ لعملية مؤخرًا، فانتظري فحص المتابعة.',
  'Shoulder pain when you raise your arm (impingement or a sore rotator cuff tendon), or a stiff or frozen shoulder, without a new injury.':
    'ألم في الكتف عند رفع الذراع (انحشار أو التهاب في أوتار الكتف)، أو كتف متيبسة أو متجمدة، دون إصابة جديدة.',
  Move: 'تحرّك',
  'Gentle movements, and pressing lightly against a wall without moving, to ease the pain.':
    'حركة بلا جهد، ودفع خفيف للحائط وأنت ثابت، لتهدئة الألم.',
  'Movement & control': 'حركة وتحكم',
  'You get your shoulder moving again, and strengthen the muscles around it with a light band.':
    'استعادة حركة الكتف، وتقوية العضلات المحيطة بها بحبل مقاومة خفيف.',
  'Light exercises with dumbbells and cables, before you go back to pressing and lifting overhead.':
    'تقوية خفيفة بالدمبل والكيبل قبل العودة إلى الدفع ورفع الذراعين فوق الرأس.',
  'Elbow & forearm': 'المرفق والساعد',
  "Pain on the outside or inside of your elbow from gripping or lifting (tennis or golfer's elbow), or a stiff elbow. Only if it began without a fall and nothing is numb.":
    'ألم في المرفق من الخارج أو الداخل عند إمساك الأشياء أو حملها (مرفق التنس أو الغولف)، أو مرفق متيبس، إن بدأ دون سقوط ولم يصاحبه خدر.',
  'To ease the pain, you push your wrist lightly against your other hand without letting the wrist move. You also move your fingers and wrist gently.':
    'لتهدئة الألم، تضغط برسغك برفق على يدك الأخرى دون أن يتحرك، وتحرّك أصابعك ورسغك بهدوء.',
  'You lower a very light weight slowly, and turn your forearm.': 'إنزال وزن خفيف جدًا ببطء، ولف الساعد.',
  'You strengthen your forearm with a light dumbbell before you go back to heavy pulling and gripping.':
    'تقوية خفيفة للساعد بالدمبل قبل العودة إلى السحب وحمل الأوزان الثقيلة.',
  'Wrist & hand': 'الرسغ واليد',
  'Pain or stiffness in your wrist, thumb or fingers from typing or gripping, or after a cast (once your doctor says you can move the hand), as long as you have no lasting numbness.':
    'ألم أو تيبس في الرسغ أو الإبهام أو الأصابع، دون خدر مستمر: من الكتابة أو إمساك الأشياء، أو بعد فك الجبس حين يسمح لك الطبيب بتحريك يدك.',
  'Easy movements of your wrist, thumb and fingers to loosen your hand.':
    'حركة سهلة للرسغ والإبهام والأصابع لتخفيف تيبّس اليد.',
  'You hold your wrist steady, and strengthen your fingers by closing and opening them.':
    'تثبيت الرسغ، وتقوية الأصابع بقبض اليد وبسطها.',
  'You lift light weights and lean on your hand, before you go back to push-ups and gripping heavy weights.':
    'أوزان خفيفة واستناد إلى اليد، قبل العودة إلى تمارين الضغط وحمل الأوزان الثقيلة.',
  'Low back pain or stiffness, a strained back, wear in the spine (spondylosis) or a disc problem without leg pain. Start once a doctor has ruled out anything serious. If the pain runs down your leg, choose “Disc & sciatica (pain down the leg)” too.':
    'ألم أو تيبس في أسفل الظهر، أو شد عضلي، أو خشونة في الفقرات، أو مشكلة في القرص الغضروفي دون ألم في الساق. ابدأ بعد أن يستبعد الطبيب أي أمر خطير. إن كان الألم يمتد إلى ساقك فاختر أيضًا «القرص الغضروفي وعرق النسا (ألم يمتد إلى الساق)».',
  'Breathing exercises, small comfortable movements and easy walking, without making the pain worse.':
    'تمارين تنفّس وحركات صغيرة مريحة ومشي خفيف، دون أن يزداد الألم.',
  'Your belly and back muscles learn to work for longer, with your back in its natural position.':
    'تقوية عضلات الجذع لتتحمّل مدة أطول وظهرك في وضعه الطبيعي.',
  'Light bending from the hips, squatting, pulling and walking with a weight: the way back to regular training.':
    'انحناء من الورك وسكوات وسحب ومشي بوزن، كلها خفيفة: طريق العودة إلى التمرين المعتاد.',
  'Disc & sciatica (pain down the leg)': 'القرص الغضروفي وعرق النسا (ألم يمتد إلى الساق)',
  'A slipped (herniated) disc with pain or tingling down one leg, but no weakness in that leg. Start once a doctor has checked you.':
    'انزلاق أو فتق في القرص الغضروفي مع ألم أو وخز يمتد إلى ساق واحدة، دون أن تضعف الساق. ابدأ بعد أن يفحصك طبيب.',
  'Positions that ease the pain in your leg, gentle movements for the nerve, and short walks. If the pain moves up from your leg towards your back, that is a good sign.':
    'أوضاع تريح الساق، وتمارين خفيفة لتحريك العصب، ومشي لمسافات قصيرة. إن انتقل الألم من الساق نحو الظهر فهذه علامة جيدة.',
  'You bend a little further backwards, as long as that eases the pain in your leg. Your belly and back muscles learn to work for longer.':
    'زيادة إمالة الظهر إلى الخلف ما دام ذلك يريح ساقك، وتقوية عضلات الجذع لتثبّت ظهرك مدة أطول.',
  'Spinal stenosis (narrowing)': 'ضيق القناة الشوكية',
  'Legs that get heavy, ache or tingle when you walk or stand, and feel better when you sit or bend forward. This usually comes after the age of 50. Start once a doctor has checked you.':
    'ثقل أو ألم أو وخز في الساقين عند المشي أو الوقوف، يخف عند الجلوس أو الانحناء إلى الأمام، وغالبًا ما يكون ذلك بعد سن الخمسين. ابدأ بعد أن يفحصك طبيب.',
  'You bend forward to ease your lower back, and walk or cycle a little at a time, with rests.':
    'أوضاع تنحني فيها إلى الأمام ليرتاح أسفل ظهرك، ومشي أو ركوب دراجة على فترات بينها راحة.',
  "Your belly muscles and glutes learn to work for longer, and you're steadier when you stand up or climb stairs.":
    'عضلات بطن ومؤخرة تتحمّل مدة أطول، وثبات أكبر عند النهوض أو صعود الدرج.',
  'Light exercises for your legs, back and balance, so that you can walk further.':
    'تمارين خفيفة للساقين والظهر والتوازن، لتمشي مسافة أطول.',
  "A stiff or sore mid-back from sitting, or an ache between the shoulder blades, without an injury. If it's your posture that bothers you, look under “Posture”.":
    'تيبس أو ألم في منتصف الظهر بسبب الجلوس، أو ألم بين لوحي الكتف، دون إصابة. وإن كانت وقفتك هي التي تزعجك فاختر من برامج «القوام».',
  'Easy movements for your mid-back, deep breathing into your ribs, and work for the muscles between your shoulder blades.':
    'حركة سهلة لمنتصف الظهر، وتنفّس عميق يوسّع القفص الصدري، وتنشيط للعضلات التي بين لوحي الكتف.',
  'You stretch your chest, turn your mid-back, and train the muscles between your shoulder blades with a band.':
    'فتح الصدر وتدوير منتصف الظهر، وتمارين بحبل المقاومة للعضلات بين لوحي الكتف.',
  'You pull light weights and strengthen your upper back, so that sitting upright gets easier.':
    'حركات سحب خفيفة وتقوية لأعلى الظهر، ليسهل الجلوس منتصبًا.',
  "Hernia (with a doctor's OK)": 'الفتق (بعد موافقة الطبيب)',
  'An abdominal hernia (groin, navel or an old scar), or one repaired by surgery. Start only once a doctor has examined it and allowed gentle exercise.':
    'فتق في البطن (عند أصل الفخذ أو السرة أو مكان جرح قديم) أو فتق عولج بجراحة. لا تبدأ قبل أن يفحصه طبيب ويسمح بتمرين خفيف.',
  'Breathing & control': 'تنفّس وتحكم',
  'You learn to tighten your belly while you breathe, without straining or holding your breath. Plus walking.':
    'تمشي، وتتعلم شد بطنك وأنت تتنفس، دون أن تضغط إلى أسفل أو تحبس نفسك.',
  'Light strength work': 'تقوية خفيفة',
  'You train your legs and glutes, pull light weights, and breathe out on every rep.':
    'تمارين للساقين والمؤخرة وتمارين سحب خفيفة، مع الزفير في كل تكرار.',
  'Steady belly & back': 'ثبات الجذع',
  'Gentle belly and back exercises, without crunches, sit-ups or heavy lifting.':
    'تمارين هادئة للجذع، دون كرنش أو تمارين نهوض من الاستلقاء أو أوزان ثقيلة.',
  'Separated belly muscles (diastasis)': 'انفصال عضلات البطن',
  'A gap or a ridge down the middle of the belly, most often from pregnancy. Start once a doctor says you can exercise, usually at your check-up after the birth.':
    'فراغ أو بروز طولي في منتصف البطن، وسببه الحمل غالبًا. ابدأ حين يسمح الطبيب بالتمرين، وغالبًا يكون ذلك في فحص ما بعد الولادة.',
  'Breathe and tighten your belly': 'تنفّس وشدّ بطنك',
  "You breathe and gently tighten your belly, so that it doesn't bulge in the middle.":
    'التنفس مع شد خفيف للبطن دون أن يبرز منتصفه.',
  'You move your arms, legs and head while your belly stays flat, and breathe out as you get up.':
    'تحريك الذراعين والساقين والرأس دون أن يبرز البطن، والزفير عند النهوض.',
  'Light squats, pulling exercises and walks with a weight in your hand, all while you keep your belly steady. Still no crunches or sit-ups.':
    'سكوات وسحب ومشي بوزن، كلها خفيفة والبطن ثابت، ودون كرنش أو تمارين نهوض من الاستلقاء في هذه المرحلة أيضًا.',
  'Gentle full-body strength': 'تقوية خفيفة للجسم كله',
  'For getting back into exercise after a long break or an illness, or as you get older. Nothing in particular hurts, and you want to feel stronger and steadier.':
    'البدء من جديد بعد انقطاع طويل أو مرض أو مع التقدم في العمر، حين لا يؤلمك مكان بعينه وتريد أن تصبح أقوى وأكثر ثباتًا.',
  'Start easy': 'ابدأ برفق',
  'Getting up from a chair, push-ups against a wall and short walks, with no floor exercises.':
    'النهوض عن الكرسي وتمرين الضغط على الحائط والمشي لمسافات قصيرة، دون تمارين على الأرض.',
  'You train your legs and your balance while you hold on to something steady.':
    'تقوية الساقين وتحسين التوازن، وأنت ممسك بشيء ثابت.',
  'Light weights, step-ups and walking with a weight, so that climbing stairs and carrying shopping get easier.':
    'أوزان خفيفة وصعود درجة ومشي مع حمل وزن، ليسهل عليك صعود الدرج وحمل المشتريات.',
  'Hip pain or stiffness, hip arthritis, a sore tendon or bursa on the outer hip, or deep buttock pain, none of them caused by a fall.':
    'ألم أو تيبس في الورك، أو خشونة فيها، أو التهاب في وتر أو كيس زلالي على جانبها، أو ألم عميق في المؤخرة، ما لم يكن السبب سقوطًا.',
  'Get moving & work your glutes': 'تحرّك ونشّط عضلات المؤخرة',
  'Lying down, you move your hips gently and train your glutes.':
    'حركة سهلة للورك وتنشيط عضلات المؤخرة وأنت مستلقٍ.',
  'You learn to control your hips while you stand, even on one leg.':
    'التحكم في الورك أثناء الوقوف، حتى على ساق واحدة.',
  'Light exercises: bending from the hips, squatting and strengthening one leg at a time.':
    'تمارين خفيفة: انحناء من الحوض، وسكوات، وتقوية كل ساق على حدة.',
  'Pelvic joints (SI joint)': 'المفصل العجزي الحرقفي في الحوض',
  'Pain at the front of your pelvis, or low down on one side at the back. It gets worse when you turn in bed, climb stairs or stand on one leg, and can begin during or after pregnancy. Start once a doctor has checked you.':
    'ألم في الجزء الخلفي من الحوض في أحد الجانبين، أو في مقدمة الحوض، يشتد عند التقلب في السرير أو صعود الدرج أو الوقوف على ساق واحدة. قد يأتي مع الحمل أو بعده. ابدأ بعد أن يفحصك طبيب.',
  'You gently strengthen the muscles on both sides that keep your pelvis steady, and you take short walks.':
    'تقوية خفيفة للعضلات التي تثبّت الحوض من الجانبين، مع مشي قصير.',
  'You keep your pelvis level while one arm or leg moves.': 'إبقاء الحوض مستويًا أثناء تحريك ذراع أو ساق.',
  'Light squats, bending from the hips and walking with a weight. Your hips learn to stay steady on one leg.':
    'سكوات وانحناء من الورك ومشي بوزن، كلها خفيفة، مع تثبيت الحوض عند الوقوف على ساق واحدة.',
  'Thigh & groin strain': 'شد عضلي في الفخذ أو العضلات الضامة',
  'A pulled muscle at the back, front or inside of the thigh. Start a few days after the injury, once you can walk normally.':
    'شد عضلي في الفخذ من الخلف أو الأمام أو الداخل. ابدأ بعد أيام من الإصابة، حين تستطيع المشي طبيعيًا.',
  'You work the strained muscle gently, without stretching it, so that it can calm down.':
    'تمارين خفيفة للعضلة دون إطالة، ليهدأ الشد.',
  'Longer holds and slow heel slides that teach the muscle to work while it lengthens.':
    'ثبات أطول وتحريك الكعب ببطء على الأرض، لتعمل العضلة وهي تتمدد.',
  'You strengthen your inner thighs, and each leg by itself, before you go back to running and heavy leg exercises.':
    'تقوية باطن الفخذ وكل ساق على حدة، قبل العودة إلى الجري وتمارين الساقين الثقيلة.',
  'Pain around the kneecap or on the outside of the knee (on stairs or after sitting for a long time), knee arthritis, or a sore tendon below the kneecap, without a new injury or swelling.':
    'خشونة الركبة، أو ألم في الوتر تحت الرضفة (عظمة الركبة الأمامية)، أو ألم حول الرضفة أو على جانب الركبة الخارجي يظهر على الدرج أو بعد جلوس طويل، دون إصابة جديدة أو تورم.',
  'You train your thigh and hip muscles without loading your knee.':
    'تنشيط عضلات الفخذ والورك دون ضغط على الركبة.',
  'You hold a comfortable position, and strengthen the hip muscles that keep your knee above your foot.':
    'ثبات في وضع مريح، وتقوية عضلات الورك التي تُبقي الركبة فوق القدم.',
  'Step-downs, single-leg exercises and light squats: the way back to regular training.':
    'نزول من درجة وتمارين على ساق واحدة وسكوات خفيف: طريق العودة إلى التمرين المعتاد.',
  'Ankle & foot': 'الكاحل والقدم',
  'A weak ankle or an old sprain, heel and sole pain in the morning (plantar heel pain or a heel spur), Achilles tendon pain or shin pain, as long as you can still walk normally.':
    'كاحل ضعيف أو التواء قديم، أو ألم الكعب وباطن القدم صباحًا (التهاب باطن القدم أو شوكة الكعب)، أو ألم وتر أخيل أو قصبة الساق، ما دمت تمشي طبيعيًا.',
  'You move your ankle, train the small muscles of your foot, and stretch your calf and sole.':
    'تحريك الكاحل وتقوية عضلات القدم الصغيرة وإطالة السمانة وباطن القدم.',
  'Stronger calves and outer ankles, and better balance on one leg.':
    'تقوية السمانة والجانب الخارجي من الكاحل، والتوازن على ساق واحدة.',
  'Single-leg calf raises, harder balance exercises, and stepping up and down.':
    'رفع السمانة على ساق واحدة، وتوازن أصعب، وصعود درجة سلّم ونزولها.',
  'A stiff or sore neck from sitting or screens, or headaches that start in the neck, without an injury. If pain or tingling runs down your arm, choose “Neck disc & pinched nerve (pain into the arm)”.':
    'تيبس أو ألم في الرقبة من الجلوس أو الشاشات، أو صداع يبدأ من الرقبة، دون إصابة. إن امتد ألم أو وخز إلى ذراعك فاختر «القرص الغضروفي والعصب في الرقبة (ألم يمتد إلى الذراع)».',
  'Small, comfortable neck movements, and exercises for the muscles deep in your neck and around your shoulder blades.':
    'حركات صغيرة مريحة للرقبة، وتنشيط لعضلاتها العميقة ولعضلات لوح الكتف.',
  'You press your head lightly against your hand without moving your neck, and strengthen your upper back.':
    'ضغط الرأس بلطف على اليد دون تحريك الرقبة، وتقوية أعلى الظهر.',
  'Light exercises for your upper back and shoulders, so that your neck has less to carry.':
    'تمارين خفيفة لأعلى الظهر والكتفين، لتحمل رقبتك عبئًا أقل.',
  'Neck disc & pinched nerve (pain into the arm)': 'القرص الغضروفي والعصب في الرقبة (ألم يمتد إلى الذراع)',
  'A neck disc problem or pinched nerve with pain or tingling down one arm, but no weakness in the hand. Start only after a doctor has checked you.':
    'مشكلة في القرص الغضروفي بالرقبة، أو عصب مضغوط، مع ألم أو وخز في ذراع واحدة دون أن تضعف اليد. لا تبدأ قبل أن يفحصك طبيب.',
  'Positions that ease the pain in your arm, small neck movements, and gentle movements for the nerve.':
    'أوضاع تريح الذراع، وحركات صغيرة للرقبة، وتمارين هادئة لأعصاب الذراع.',
  'You press your head lightly against your hand while your neck stays still, do gentle movements for the nerves in your arm, and strengthen the muscles around your shoulder blades.':
    'ضغط الرأس بلطف على اليد والرقبة ثابتة، وتمارين هادئة لأعصاب الذراع، وتقوية العضلات حول لوحي الكتف.',
  'Light exercises for your upper back and shoulders, before you go back to pressing and lifting overhead.':
    'تمارين خفيفة لأعلى الظهر والكتفين، قبل العودة إلى الدفع ورفع الذراعين فوق الرأس.',
  'A tight, sore or clicking jaw, or a habit of clenching or grinding your teeth. Not after a blow to the face, and only if your mouth opens normally.':
    'فك مشدود أو مؤلم أو يطقطق، أو عادة الضغط على الأسنان أو طحنها، بشرط ألا يكون ذلك بعد ضربة في الوجه، وأن ينفتح فمك طبيعيًا.',
  'You let your jaw rest, open your mouth a little, and loosen your neck.':
    'إراحة الفك، وفتح الفم قليلًا، وتليين الرقبة.',
  'You lower your jaw in a straight line and move it smoothly to the sides, with light resistance from your hand.':
    'فتح الفم في خط مستقيم وتحريك الفك جانبيًا بسلاسة، مع مقاومة خفيفة من يدك.',
  'You steady your jaw and strengthen your neck and upper back, so that your jaw stays relaxed through the day.':
    'التحكم في الفك وتقوية الرقبة وأعلى الظهر، ليبقى فكك مسترخيًا طوال اليوم.',
  'Rounded back & forward head': 'الظهر المنحني والرأس المائل إلى الأمام',
  "For a rounded upper back and a head that drifts forward, if you'd like to stand and sit up straighter. If you only have an ache, choose “Upper & mid-back ache”.":
    'لمن ينحني أعلى ظهره ويتقدم رأسه إلى الأمام، ويريد أن يقف ويجلس باستقامة أكثر. وإن كان لديك ألم فقط فاختر «ألم أعلى الظهر ووسطه».',
  'Stretch your chest and get moving': 'افتح صدرك وتحرّك',
  'You stretch your chest and get your upper back moving again.':
    'إطالة عضلات الصدر واستعادة مرونة أعلى الظهر.',
  'You train the muscles that straighten your upper back, with and without a light band.':
    'تقوية العضلات التي تفرد أعلى ظهرك، بحبل مقاومة خفيف ومن دونه.',
  'A stronger upper back and neck, so that standing up straight takes less effort.':
    'تقوية أعلى الظهر والرقبة، ليسهل الوقوف منتصبًا.',
  'Arched lower back': 'تقعّر أسفل الظهر',
  'A pelvis that tips forward and an arched lower back that gets tired when you stand for a long time, but no sharp pain when you lean back.':
    'حوض مائل إلى الأمام وأسفل ظهر متقعّر يتعب مع الوقوف الطويل، دون ألم حاد عند الميل إلى الخلف.',
  'Find the middle position of your pelvis': 'تعرّف إلى الوضع الطبيعي لحوضك',
  'You learn to tilt your pelvis forward and back, and train your belly and glutes.':
    'تتعلم إمالة الحوض إلى الأمام والخلف وتنشيط البطن والمؤخرة.',
  'You keep your ribs low and your pelvis steady while your arms and legs move.':
    'إبقاء الأضلاع منخفضة والحوض ثابتًا أثناء حركة الذراعين والساقين.',
  'Light squats, bending from the hips and walking with a weight. You keep your ribs in line with your hips.':
    'سكوات وانحناء من الحوض ومشي بوزن، كلها خفيفة، وأضلاعك فوق حوضك مباشرة.',
  'Flat lower back': 'تسطّح أسفل الظهر',
  'Your pelvis tips back and your lower back stays flat or rounds when you sit, but you can still stand up straight.':
    'حوض مائل إلى الخلف، وأسفل ظهر يبقى مسطحًا أو ينحني عند الجلوس، مع القدرة على الوقوف مستقيمًا.',
  'You get your pelvis and lower back moving again, both sitting and standing.':
    'إعادة الحركة إلى الحوض وأسفل الظهر، جلوسًا ووقوفًا.',
  'You sit up straight, and bend from the hips without rounding your lower back.':
    'الجلوس منتصبًا، والميل من الورك دون انحناء أسفل الظهر.',
  'Stronger hips and back, so that your lower back keeps its gentle curve while you lift light weights.':
    'تقوية الورك والظهر، ليحافظ أسفل ظهرك على تقوسه الطبيعي وأنت ترفع أوزانًا خفيفة.',
  'Shoulder blades that stick out': 'لوح الكتف البارز',
  'Shoulder blades that lift off your ribs when you push or reach, if this came on slowly, nothing is numb, and your arm still goes all the way up.':
    'يبتعد لوح كتفك عن أضلاعك عند الدفع أو مد اليد. بدأ ذلك تدريجيًا ودون خدر، وما زالت ذراعك ترتفع إلى آخر مداها.',
  'You learn to feel the muscle that holds your shoulder blade against your ribs.':
    'الإحساس بالعضلة التي تثبّت لوح الكتف على الأضلاع.',
  'You push against a wall and reach with a light band, while your shoulder blades stay flat on your ribs.':
    'دفع الحائط باليدين، ثم مد الذراع بحبل مقاومة خفيف، مع إبقاء لوحي الكتف ملاصقين للأضلاع.',
  'You lean on your hands and lift light weights before you go back to push-ups and lifting overhead.':
    'الاستناد إلى اليدين ورفع أوزان خفيفة، قبل العودة إلى تمارين الضغط ورفع الذراعين فوق الرأس.',
  'Uneven shoulders or hips': 'عدم تساوي الكتفين أو الوركين',
  'One shoulder or hip that sits higher than the other, or a habit of leaning to one side. The program also suits you if you have mild, stable scoliosis that a doctor knows about.':
    'كتف أو ورك أعلى من الأخرى، أو اعتياد الميل إلى جانب واحد. والبرنامج يناسبك أيضًا إن كان لديك انحناء جانبي بسيط ثابت في العمود الفقري (جنف) شخّصه طبيب.',
  'Check your posture, then move': 'لاحظ وقفتك وتحرّك',
  "You learn to feel whether you're standing straight or leaning, and to move both sides equally.":
    'تتعلم أن تميّز هل تقف مستقيمًا أم مائلًا، وأن تحرّك الجانبين بالتساوي.',
  'You keep your upper body straight and your hips level while you train one side at a time.':
    'إبقاء الجذع معتدلًا والحوض مستويًا أثناء تمرين كل جانب على حدة.',
  'You carry a weight on one side and train one leg at a time, so that both sides get equally strong.':
    'مشي بوزن في يد واحدة وتمارين على ساق واحدة، لتتساوى القوة يمينًا ويسارًا.',
  'Before you start: how much pain right now?': 'قبل أن تبدأ: ما درجة ألمك الآن؟',
  "No, let's start": 'لا، لنبدأ',
  'We skipped the remaining sets of this exercise, and your sessions will leave it out for a week.':
    'تخطينا بقية مجموعات هذا التمرين، ولن تجده في جلساتك لمدة أسبوع.',
  'For exercises where you lie down or stretch out your legs, use your bed or a firm sofa, not the floor.':
    'الحركات التي تستلقي فيها أو تمد ساقيك، أدِّها على سريرك أو على أريكة صلبة، لا على الأرض.',
  'It hurts, skip it': 'يؤلمني، أريد تخطيه',
  'How much pain now?': 'ما درجة ألمك الآن؟',
  'We compare your pain now with your pain at the start of the session. That decides whether your next sessions get harder or gentler.':
    'نقارن ألمك الآن بألمك في بداية الجلسة لنقرر هل تكون الجلسات القادمة أصعب أم أخف.',
  "Pain went up. Rest today; your next session will be gentler. If it's still high tomorrow or getting worse, see a doctor or physiotherapist.":
    'زاد الألم. استرح اليوم، وستكون جلستك القادمة أخف. إن بقي الألم مرتفعًا غدًا أو ازداد فراجع طبيبًا أو اختصاصي علاج طبيعي.',
  "That's severe pain. Rest today; your next session will be gentler. If it's still this bad tomorrow or getting worse, see a doctor or physiotherapist.":
    'ألمك شديد. استرح اليوم، وستكون جلستك القادمة أخف. إن ظل الألم شديدًا غدًا أو ازداد فراجع طبيبًا أو اختصاصي علاج طبيعي.',
  "We've ended this session. A new symptom like this needs a doctor. If it's severe or sudden, call emergency services (123 in Egypt) or go to an emergency department. Care mode stays paused until you answer the safety questions again.":
    'أنهينا هذه الجلسة. أعراض جديدة كهذه تحتاج إلى طبيب؛ وإن كانت شديدة أو مفاجئة فاتصل بالإسعاف (١٢٣ في مصر) أو توجه إلى الطوارئ. يبقى وضع العناية متوقفًا حتى تجيب عن أسئلة السلامة مجددًا.',
  'Your pain before sessions is going down.': 'الألم قبل الجلسات يقل.',
  'Your pain before sessions is going up.': 'الألم قبل الجلسات يزيد.',
  'Your pain before sessions has gone up a little.': 'زاد الألم قبل الجلسات قليلًا.',
  'Your pain before sessions has gone down a little.': 'الألم قبل الجلسات أخف قليلًا مما كان.',
  'Tapped by mistake? Answer the questions again': 'ضغطت بالخطأ؟ أجب عن الأسئلة مجددًا',
  'A gentler, shorter session today: one set of each exercise.':
    'جلسة اليوم أخف وأقصر: مجموعة واحدة من كل تمرين.',
  'A gentler, shorter session because of your pain last time: one set of each exercise.':
    'الجلسة أخف وأقصر بسبب ألمك في المرة السابقة: مجموعة واحدة من كل تمرين.',
  'No session today: rest': 'لا جلسة اليوم: استرح',
  'Your pain is {pain} out of 10, and exercise could make it worse now.':
    'ألمك {pain} من ١٠، وقد يزيده التمرين الآن.',
  'Change position often, and move around at home as far as is comfortable.':
    'لا تبقَ في وضعية واحدة طويلًا، وتحرّك في البيت بقدر ما يريحك.',
  "Put ice wrapped in a towel on the sore spot for 15 minutes. If the spot isn't swollen or hot, something warm is fine too.":
    'ضع ثلجًا ملفوفًا بمنشفة على موضع الألم ربع ساعة. وإن لم يكن الموضع متورمًا أو ساخنًا، فلا بأس بشيء دافئ بدلًا من الثلج.',
  'If the pain gets worse, wakes you at night, or stays this way for a few days, see a doctor.':
    'إن زاد الألم، أو كان يوقظك ليلًا، أو بقي هكذا بضعة أيام، فراجع طبيبًا.',
  'Your pain was severe today, so rest. If it gets worse, or stays this way for a few days, see a doctor.':
    'كان ألمك شديدًا اليوم، فاسترح. إن زاد، أو بقي هكذا بضعة أيام، فراجع طبيبًا.',
  'Move slowly in a comfortable range. Mild discomfort up to 3 out of 10 is fine. If pain turns sharp or spreads, or you feel numbness or tingling, stop the exercise and tap “It hurts”.':
    'تحرك ببطء في مدى مريح. الألم الخفيف حتى ٣ من ١٠ مقبول. أوقف التمرين إذا صار الألم حادًا أو امتد إلى مكان آخر أو شعرت بخدر أو وخز، واضغط «يؤلمني».',
  'Your pain is {pain} out of 10 now, so keep each movement small and slow. If the pain goes up, turns sharp or spreads, or if you feel numbness or tingling, stop the exercise and tap “It hurts”.':
    'ألمك الآن {pain} من ١٠، فاجعل الحركة صغيرة وبطيئة. أوقف التمرين إذا زاد الألم أو صار حادًا أو امتد إلى مكان آخر أو شعرت بخدر أو وخز، واضغط «يؤلمني».',
  'Skipped because of pain': 'تخطيته بسبب الألم',
  'Save & finish': 'احفظ وأنهِ',
  "Tell us what doesn't work for you and we'll leave out moves that don't fit.":
    'أخبرنا بما لا يناسبك، وسنستبعده من تمارينك.',
  'I train sitting down (wheelchair or chair)': 'أتمرن على كرسي (متحرك أو عادي)',
  'I can move onto a machine seat': 'يمكنني الانتقال إلى مقعد الجهاز',
  "I can't train my legs": 'لا أستطيع تمرين ساقيّ',
  'For example after a spinal cord injury.': 'مثلًا بعد إصابة في النخاع الشوكي.',
  "An arm you can't use?": 'هل لديك ذراع لا تستطيع استخدامها؟',
  "A leg that can't take your weight?": 'هل تعجز إحدى ساقيك عن حمل وزنك؟',
  "I can't get down to the floor and back up": 'لا أستطيع النزول إلى الأرض أو النهوض منها',
  "In Care mode, you'll do the floor exercises on your bed instead.":
    'تمارين العناية على سريرك بدلًا من الأرض.',
  "Your workouts, care sessions and the chair workout follow what you set here: they leave out what doesn't fit, and one-sided exercises train only the side you can use. This isn't a medical assessment; a physiotherapist or occupational therapist can help you choose.":
    'تمارينك وجلسات العناية وتمرين الكرسي تراعي ما حددته هنا: نستبعد ما لا يناسبك، وتقتصر تمارين الجانب الواحد على الجانب الذي تستطيع استخدامه. هذا ليس تقييمًا طبيًا، ويمكن لاختصاصي علاج طبيعي أو وظيفي أن يساعدك في الاختيار.',
  'General information, not personal medical advice.': 'معلومات عامة، وليست نصيحة طبية لك.',
  'Your pain in the last 6 weeks': 'الألم في آخر ٦ أسابيع',
  'Pain is about the same.': 'الألم كما كان تقريبًا.',
  "After a few more sessions, spread over at least a week, you'll see whether your pain is going up or down.":
    'بعد بضع جلسات أخرى على مدى أسبوع أو أكثر، ستعرف هل يقل ألمك أم يزداد.',
  'Average pain before sessions. These numbers are on your phone only.':
    'متوسط الألم قبل الجلسات. هذه الأرقام على هاتفك فقط.',
  'Average pain before sessions. These numbers go to our server when we prepare your plan; nobody else sees them unless you share them.':
    'متوسط الألم قبل الجلسات. تُرسل هذه الأرقام إلى خوادمنا عندما نجهّز خطتك، ولا يراها أحد غيرنا إلا إذا شاركتها.',
  'Your pain before sessions has gone up in recent weeks. Make your sessions gentler, and see a doctor or physiotherapist to find out why.':
    'ازداد ألمك قبل الجلسات في الأسابيع الماضية. اجعل الجلسات أخف، واحجز موعدًا عند طبيب أو اختصاصي علاج طبيعي لمعرفة السبب.',
  "You've trained regularly for over {value1} and the pain hasn't eased yet. A physiotherapist can examine you and adapt the plan to you.":
    'تتمرن بانتظام منذ أكثر من {value1} ولم يقلّ الألم بعد. يمكن لاختصاصي علاج طبيعي أن يفحصك ويضبط الخطة.',
  "It's been 3 months since you answered the safety questions. Answer them again, so that we know if anything has changed.":
    'مرت ٣ أشهر على إجابتك عن أسئلة السلامة. أجب عنها مجددًا لنعرف إن كان هناك جديد.',
  'Answer the safety questions': 'أجب عن أسئلة السلامة',
  "Reduce Motion is on in your phone's settings, so you see a still picture.":
    'خيار «تقليل الحركة» مفعّل في هاتفك، لذلك نعرض صورة ثابتة.',
  'The body is at rest. The red arrow shows the belly rising as you breathe in.':
    'الجسم مسترخٍ. السهم الأحمر يوضح ارتفاع البطن مع الشهيق.',
  'The body stays still. The red arrow shows the pelvic floor lifting.':
    'الجسم ثابت. السهم الأحمر يوضح ارتفاع قاع الحوض.',
  'Stay at this level': 'ابقَ في هذا المستوى',
  "Mild discomfort up to 3 out of 10 is fine. If it's more than that, make the movement smaller or skip it.":
    'الانزعاج الخفيف حتى ٣ من ١٠ مقبول. وإن زاد فصغّر الحركة أو اتركها.',
  'Stop right away if pain turns sharp or travels down an arm or leg, or if you feel numbness, tingling or weakness.':
    'توقف فورًا إن أصبح الألم حادًا، أو امتد إلى ذراع أو ساق، أو شعرت بخدر أو وخز أو ضعف.',
  "Pain that's worse the next morning means the session was too much. Take it more gently next time.":
    'إن زاد الألم في صباح اليوم التالي، فقد كان الجهد زائدًا. خفّف في المرة القادمة.',
  'Breathe the whole time; never hold your breath.': 'تنفّس طوال الوقت، ولا تحبس أنفاسك أبدًا.',
  'Care mode is not treatment or a diagnosis. Read the full text':
    'وضع العناية ليس علاجًا ولا تشخيصًا. اقرأ النص الكامل',
  "We couldn't call from here. Call an ambulance from any phone.":
    'لم نتمكن من الاتصال من هنا. اتصل بالإسعاف من أي هاتف.',
  "You reported a new symptom, so Care mode is paused. If it's severe or sudden, call emergency services (123 in Egypt) or go to an emergency department. If not, see a doctor before you carry on.":
    'سجّلت أعراضًا جديدة، لذلك أوقفنا وضع العناية مؤقتًا. إن كانت شديدة أو مفاجئة، فاتصل بالإسعاف (١٢٣ في مصر) أو توجه إلى الطوارئ. وإن لم تكن كذلك، فراجع طبيبًا قبل أن تتابع.',
  "You told us about a new symptom. Your sessions are paused until a doctor says it's OK to go on.":
    'سجّلت أعراضًا جديدة. تتوقف الجلسات حتى يسمح لك طبيب بالمتابعة.',
  'Pain no higher than {pain} out of 10 after recent sessions':
    'الألم بعد الجلسات الأخيرة {pain} من ١٠ أو أقل',
  'Last stage: {sessions} left, as long as the pain stays low.':
    'المرحلة الأخيرة: الباقي {sessions} إن ظل الألم خفيفًا.',
  'Last stage: the only rule is that pain stays low.': 'المرحلة الأخيرة: المهم أن يبقى الألم خفيفًا.',
  'Next stage: after {sessions} and {days} with pain no higher than 3 out of 10.':
    'المتبقي للمرحلة التالية: {sessions} و{days}، مع ألم لا يزيد على ٣ من ١٠.',
  'Next stage: after {sessions} with pain no higher than 3 out of 10.':
    'المتبقي للمرحلة التالية: {sessions}، مع ألم لا يزيد على ٣ من ١٠.',
  'Next stage: after {days} with pain no higher than 3 out of 10.':
    'المتبقي للمرحلة التالية: {days}، بشرط ألا يزيد الألم على ٣ من ١٠.',
  'To reach the next stage, your pain has to stay at 3 out of 10 or below.':
    'للانتقال إلى المرحلة التالية، يجب أن يبقى ألمك ٣ من ١٠ أو أقل.',
  'If your doctor or physiotherapist advised it • at least {sessions} per stage':
    'إن نصحك مختص بذلك • {sessions} على الأقل في كل مرحلة',
  'You move up a stage after at least {sessions} and {days} with pain no higher than {pain} out of 10. If your pain rises, we suggest going back a stage.':
    'تنتقل إلى المرحلة التالية بعد {sessions} و{days} على الأقل، مع ألم لا يزيد على {pain} من ١٠. وإن زاد الألم فسنقترح أن تعود إلى المرحلة السابقة.',
  'Pain in recent sessions': 'الألم في الجلسات الأخيرة',
  'If a symptom is severe or sudden, call emergency services (123 in Egypt) or go to an emergency department.':
    'إن كانت الأعراض شديدة أو مفاجئة، فاتصل بالإسعاف (١٢٣ في مصر) أو توجه إلى الطوارئ.',
  'Tick “I understand and agree” first.': 'ضع علامة على «أفهم وأوافق» أولًا.',
  'I understand and agree: I train at my own risk, and stop if the pain gets worse':
    'أفهم وأوافق: أتمرن على مسؤوليتي، وأتوقف إن زاد الألم',
  "This needs urgent medical help now. Call emergency services (123 in Egypt) or go to an emergency department. Don't start any exercise.":
    'هذا يحتاج إلى مساعدة طبية عاجلة الآن. اتصل بالإسعاف (١٢٣ في مصر) أو توجه إلى الطوارئ. لا تبدأ أي تمرين.',
  'Back to my training without Care mode': 'العودة إلى تمريني دون وضع العناية',
  'Gentle exercise for your joints, back and posture, and for older adults':
    'تمارين هادئة للمفاصل والظهر والقوام، ولكبار السن',
  'A doctor has checked me. Ask me the questions again': 'أعد الأسئلة، فقد فحصني طبيب',
  'Care first • on your training days': 'العناية أولًا • في أيام تمرينك',
  'Optional • if it still hurts, rest today': 'اختيارية • إن استمر الألم فاسترح اليوم',
  'Optional • not one of your session days': 'اختيارية • اليوم ليس من أيام جلساتك',
  'We ask about pain before and after the session.': 'نسأل عن الألم قبل الجلسة وبعدها.',
  'What are the stages?': 'ما هذه المراحل؟',
  'One-minute articles': 'اقرأ في دقيقة',
  'Someone is checking on you': 'هناك من يطمئن عليك',
  'Someone to check on you': 'شخص يطمئن عليك',
  'This is not treatment': 'هذا ليس علاجًا',
  "See a doctor or physiotherapist first. Once they've checked you and say you can exercise, come back and answer again.":
    'راجع طبيبًا أو اختصاصي علاج طبيعي أولًا. وبعد أن يفحصك ويوافق على التمرين، ارجع وأجب عن الأسئلة مجددًا.',
  "We'll go gently. A few questions first.": 'سنبدأ برفق. إليك بعض الأسئلة أولًا.',
  'Before anything else': 'قبل أي شيء',
  'If you have any of these, a doctor needs to see you before you start.':
    'إن كانت لديك أي من هذه العلامات، فيجب أن يفحصك طبيب قبل أن تبدأ.',
  'These are general, gentle exercises in stages (calm, control, strength). We ask about pain before and after every session. If your doctor or physiotherapist gave you exercises, do those first.':
    'هذه تمارين عامة خفيفة على مراحل (تهدئة، تحكم، قوة). نسألك عن الألم قبل كل جلسة وبعدها. وإن أعطاك طبيب أو اختصاصي علاج طبيعي تمارين، فابدأ بها.',
  'Read the full text': 'اقرأ النص الكامل',
  'First: any pain or injury?': 'أولًا: هل لديك ألم أو إصابة؟',
  "1 to 3 areas are best: they keep each session focused. If your pain is somewhere that isn't listed here, see a doctor or physiotherapist.":
    'الأفضل من منطقة إلى ٣، لتبقى كل جلسة مركزة. إن كان ألمك في مكان غير مذكور هنا فراجع طبيبًا أو اختصاصي علاج طبيعي.',
  'Questions about the areas you chose': 'أسئلة عن المناطق التي اخترتها',
  'Tick what applies to you, or “None of these”.': 'اختر ما ينطبق عليك، أو «لا شيء مما سبق».',
  'No extra questions.': 'لا أسئلة إضافية.',
  "Without a doctor's okay we can't start the hernia program.": 'لا يمكننا بدء برنامج الفتق دون موافقة طبيب.',
  'None of these': 'لا شيء مما سبق',
  'How should Care mode fit with your training?': 'كيف نجمع بين العناية وتمرينك؟',
  "You do care sessions on your training days instead of your workout, until you're ready to train again. Best when the pain is new or gets worse with movement.":
    'تؤدي جلسات عناية في أيام تمرينك بدل التمرين المعتاد، حتى تصبح مستعدًا للعودة إليه. هذا هو الأنسب إن كان الألم حديثًا أو يشتد مع الحركة.',
  'You keep training. We leave out movements that load the areas you chose, add two care exercises before each workout, and put care sessions on rest days.':
    'تستمر في تمرينك، ونستبعد منه الحركات التي تُجهد المناطق التي اخترتها، ونضيف في أوله حركتين للعناية، وجلسات عناية في أيام الراحة.',
  "Pain has stayed low over your last sessions. You're ready for the next stage if you feel good.":
    'بقي الألم خفيفًا في جلساتك الأخيرة. يمكنك الانتقال إلى المرحلة التالية إن كنت بخير.',
  "You've finished all three stages with low pain. You can ease back into regular training; keeping one or two care sessions a week is a good idea.":
    'أتممت المراحل الثلاث بألم خفيف. يمكنك العودة تدريجيًا إلى التمرين المعتاد، ويُستحسن أن تحافظ على جلسة عناية أو جلستين في الأسبوع.',
  'Pain went up in one of your last sessions.': 'زاد الألم في إحدى جلساتك الأخيرة.',
  'You had a lot of pain after one of your last sessions.': 'كان الألم شديدًا بعد إحدى جلساتك الأخيرة.',
  'Your pain before sessions is higher than it was the week before.':
    'الألم قبل الجلسة أشد منه في الأسبوع الماضي.',
  'Several exercises hurt in your last session.': 'آلمتك عدة تمارين في جلستك الأخيرة.',
  'Train more gently: smaller movements, fewer reps. If it keeps happening, go back a stage or ask a physiotherapist.':
    'خفّف التمرين: حركة أصغر وتكرارات أقل. وإن تكرر ذلك فارجع إلى المرحلة السابقة أو اسأل اختصاصي علاج طبيعي.',
  'Train more gently: smaller movements, fewer reps. If it keeps happening, ask a physiotherapist.':
    'خفّف التمرين: حركة أصغر وتكرارات أقل. وإن تكرر ذلك فاسأل اختصاصي علاج طبيعي.',
  "This stage's exercises": 'تمارين هذه المرحلة',
  'Change the stage yourself': 'غيّر المرحلة بنفسك',
  'Breathe out on the hard part, and never hold your breath.': 'ازفر مع الجهد ولا تحبس أنفاسك أبدًا.',
  'Ease your arm pain': 'هدّئ ألم ذراعك',
  'Ease your leg pain': 'هدّئ ألم ساقك',
  'Ease the pain & move': 'هدّئ الألم وتحرّك',
  'Gentle muscle work': 'تمرين هادئ للعضلة',
  'Lean forward and rest': 'انحنِ إلى الأمام واسترح',
  'Relax your neck': 'إراحة الرقبة',
  'Ease the pain': 'تهدئة الألم',
  'Blood in your urine, burning when you pass urine, or pelvic pain with a fever: see a doctor first.':
    'دم في البول أو حرقة عند التبول أو ألم في الحوض مع حمّى: راجع طبيبًا أولًا.',
  'Resume current workout': 'تابع التمرين الجاري',
  'Finish without rating your pain': 'أنهِ دون تسجيل الألم',
  'Your friend gets an alert if you report a warning sign, but never sees your pain scores':
    'يصل إلى صديقك تنبيه إن سجّلت علامة تحذير، ولا يرى درجات ألمك أبدًا',
  'Turn off Care mode': 'أوقف وضع العناية',
  'Which areas of your body need care?': 'أي مناطق من جسمك تحتاج إلى عناية؟',
  'A doctor has examined me for what I ticked, and says gentle exercise is OK':
    'فحصني طبيب بسبب ما حددته، ووافق على التمرين الخفيف',
  'I have osteoporosis': 'لدي هشاشة عظام',
  'No deep forward bending, no twisting, and no lifting while bent over.':
    'دون انحناء شديد إلى الأمام أو لف للظهر، ودون رفع وزن وأنت منحنٍ.',
  'A doctor has examined me for my hernia (or after the operation) and says gentle exercise is OK':
    'فحصني طبيب بسبب الفتق (أو جراحته) ووافق على التمرين الخفيف',
  'Your pain was severe last time. Rest until it settles; your next session will be gentler. If it gets worse, or stays this way for a few days, see a doctor or physiotherapist.':
    'كان ألمك شديدًا في المرة السابقة. استرح حتى يهدأ، وستكون جلستك القادمة أخف. إن زاد، أو بقي هكذا بضعة أيام، فراجع طبيبًا أو اختصاصي علاج طبيعي.',
  'Call a doctor right away if:': 'اتصل بطبيب فورًا في أي من هذه الحالات:',
  'Stop right away and call a doctor if:': 'توقف فورًا واتصل بطبيب في أي من هذه الحالات:',
  'Ask your doctor to find out why you fall, and hold on to a wall or chair in every balance exercise.':
    'اطلب من طبيبك أن يبحث عن سبب سقوطك، واستند إلى حائط أو كرسي في كل تمارين التوازن.',
  'Care first': 'العناية أولًا',
  'Care mode is replacing your usual training. Want both? Edit Care mode and choose “Alongside my training”.':
    'وضع العناية مفعّل بدل تمرينك المعتاد. هل تريدهما معًا؟ عدّل وضع العناية واختر «مع تمريني المعتاد».',
  'Alongside my training': 'مع تمريني المعتاد',
  'When to stop and ask a doctor': 'متى تتوقف وتستشير الطبيب؟',
  "You don't have to answer. Your answer stays on this phone, and only decides which notes below come first.":
    'الإجابة اختيارية. تبقى إجابتك على هذا الهاتف، ولا نستخدمها إلا لترتيب الملاحظات أدناه.',
  "You can turn off these exercises any time in Settings → Training. The log stays on this phone and isn't synced.":
    'يمكنك إيقاف هذه التمارين في أي وقت من «الإعدادات ← التمرين». يبقى السجل على هذا الهاتف دون مزامنة.',
  'Pelvic pain or tightness': 'ألم أو شد في الحوض',
  "The log stays on your phone and isn't synced": 'يبقى السجل على هاتفك دون مزامنة',
  "Doesn't affect your training or readiness": 'لا يؤثر في تمرينك ولا في جاهزيتك',
  'Stop if it hurts. This is general exercise, not treatment. Sources: NHS, NICE NG210, NIDDK.':
    'توقف إن شعرت بألم. هذا تمرين عام وليس علاجًا. المصادر: NHS، NICE NG210، NIDDK.',
  "If you're not sure you're using the right muscles, a pelvic-health physiotherapist can help you check. Don't practise while passing urine.":
    'إن لم تكن متأكدًا من أنك تستخدم العضلات الصحيحة، فبإمكان اختصاصي أو اختصاصية قاع الحوض التحقق من ذلك معك. ولا تتمرن أثناء التبول.',
  "Couldn't clear the log. Try again.": 'لم يُحذف السجل. حاول مجددًا.',
  "Your log stays on this phone: it isn't synced, and nobody else sees it. It's separate from your workouts.":
    'يبقى سجلك على هذا الهاتف فقط، فلا يُزامَن ولا يراه غيرك، وهو منفصل عن تمارينك.',
  "You've been doing these exercises for about 3 months. If the leaking hasn't improved, talk to a doctor or a pelvic-health physiotherapist.":
    'مرّ نحو ثلاثة أشهر على بدء التمارين. إن لم يتحسن تسرّب البول، فاستشر طبيبًا أو مختصًا بقاع الحوض.',
  'Choose “Relaxation only” if you have pelvic pain, or trouble relaxing these muscles or passing urine.':
    'اختر «استرخاء فقط» إن كنت تشعر بألم في الحوض أو بصعوبة في إرخاء عضلاته أو في التبول.',
  "Knees point the same way as your toes and don't fall inwards":
    'الركبتان باتجاه أصابع القدمين، ولا تميلان إلى الداخل',
  'Back flat from neck to hips, not rounding': 'الظهر مستقيم من الرقبة إلى الحوض، غير مقوّس',
  'Your hips go back, not down as in a squat': 'الحوض يرجع إلى الخلف، ولا ينزل كما في السكوات',
  'Controlled lowering, not dropping the weight': 'النزول بتحكم، دون إسقاط الوزن',
  'Torso stays fairly upright': 'الجذع منتصب تقريبًا ولا يميل كثيرًا إلى الأمام',
  'Steady, not wobbling side to side': 'ثبات دون تأرجح يمينًا ويسارًا',
  'Ribs down; no arching the lower back': 'لا تدفع أضلاعك إلى الأمام، ولا تقعّر أسفل ظهرك',
  'Elbows halfway out, not straight out to the sides':
    'المرفقان بزاوية متوسطة من الجسم، غير مفتوحين تمامًا إلى الجانبين',
  'Wrist over elbow, shoulders not rolling forward': 'الرسغان فوق المرفقين، والكتفان لا تتقدمان إلى الأمام',
  'Ribs down, no leaning back': 'لا تدفع أضلاعك إلى الأمام، ولا تمِل بظهرك إلى الخلف',
  'Feet stay still, no push from the legs': 'القدمان ثابتتان، دون دفع بالساقين',
  'Your back keeps its angle; no sudden pulls': 'زاوية ظهرك ثابتة، دون سحب مفاجئ',
  'Upper arm stays still by your side': 'المرفقان ثابتان بجانبيك ولا يتحركان إلى الأمام',
  "Shoulders don't rise towards your ears": 'الكتفان لا ترتفعان نحو الأذنين',
  'Hips stay down on the seat': 'الحوض ملتصق بالمقعد ولا يرتفع',
  'Slow, without swinging': 'حركة بطيئة، دون أرجحة',
  "The rest of your body stays still and doesn't help to lift the weight":
    'بقية جسمك ثابتة ولا تساعد في رفع الوزن',
  'Use less weight, squat only as deep as you can without pain, and point your knees the same way as your toes.':
    'خفّف الوزن، ولا تنزل إلا إلى العمق الذي لا يؤلمك، وأبقِ ركبتيك باتجاه أصابع قدميك.',
  'Keep the weight close, bend from the hips rather than the back, and go lighter.':
    'أبقِ الوزن قريبًا من ساقيك، وانحنِ من الحوض لا من الظهر، وخفّف الوزن.',
  'Bring your elbows in a little (about 45° from your body), come down under control, and make the movement smaller if your shoulder hurts.':
    'قرّب مرفقيك من جسمك قليلًا (نحو ٤٥°)، وانزل بتحكم، وقلّل مدى الحركة إن آلمتك كتفك.',
  "Tighten your belly and don't lean back; press just in front of your face. If it still hurts, try the press on an incline bench.":
    'شدّ بطنك ولا تمِل بظهرك إلى الخلف، وارفع الوزن من أمام وجهك. وإن استمر الألم، فجرّب التمرين على مقعد مائل.',
  'Use a light weight and go back to a simpler version (the bar starts above your knees). If it still hurts, swap the exercise.':
    'خفّف الوزن وارجع إلى حركة أبسط (يبدأ البار من فوق الركبة). وإن استمر الألم، فاستبدل التمرين.',
  'Use less weight, lower it slowly and move only as far as is comfortable. If it keeps hurting, swap the exercise.':
    'خفّف الوزن، واكتفِ بالمدى المريح، وليكن النزول بطيئًا. إن استمر الألم فاستبدل التمرين.',
  "Good light, and clothes that aren't too loose, so that the camera can see your joints.":
    'إضاءة جيدة وملابس غير فضفاضة جدًا لتظهر المفاصل.',
  'Film one set of 3–5 reps at a normal working weight, not a max.':
    'صوّر بالفيديو مجموعة واحدة من ٣–٥ تكرارات بالوزن الذي تتمرن به عادة، لا بأقصى وزن.',
  "The AI check isn't working right now. Use the self-check above.":
    'المراجعة بالذكاء الاصطناعي لا تعمل الآن. راجع أداءك بالقائمة أعلاه.',
  "We couldn't use your video. Film your set again in better light, with your whole body visible.":
    'الفيديو غير مناسب. صوّر المجموعة مجددًا في إضاءة أفضل وجسمك كله ظاهر.',
  "We couldn't get a reliable result, so there are no notes this time. Try again or use the self-check.":
    'لم نصل إلى نتيجة موثوقة، لذلك لن نعرض ملاحظات. حاول مجددًا أو استخدم قائمة المراجعة.',
  'We send only {min}–{max} pictures from the clip, and only with your consent.':
    'لا نرسل إلا {min}–{max} صور من الفيديو، وبموافقتك فقط.',
  "AI provider: {provider}. The pictures show your body. They're sent once for this check, and we keep only the notes. Your consent here covers food photos too.":
    'مزوّد الذكاء الاصطناعي: {provider}. تُرسل الصور، وجسمك ظاهر فيها، مرة واحدة للتحليل ولا نحفظها، بل نحفظ الملاحظات فقط. والموافقة نفسها تشمل صور الطعام.',
  "Our server isn't working right now. The self-check above still works.":
    'الخادم غير متاح الآن. أما المراجعة الذاتية أعلاه فمتاحة كالمعتاد.',
  "The AI check isn't available right now": 'المراجعة بالذكاء الاصطناعي غير متاحة الآن',
  'The AI check is for people 18 and over. You can still check your form with the list above.':
    'المراجعة بالذكاء الاصطناعي متاحة من سن ١٨ عامًا. ويمكنك أن تراجع أداءك بنفسك بالقائمة أعلاه.',
  'Not a diagnosis. If you feel sharp pain, or pain in a joint, stop the exercise and ask a doctor or physiotherapist.':
    'هذا ليس تشخيصًا. إن شعرت بألم حاد أو بألم في المفصل، فأوقف التمرين واسأل طبيبًا أو اختصاصي علاج طبيعي.',
  'Not a diagnosis. If the pain is sharp or getting worse, stop the exercise and ask a doctor or physiotherapist.':
    'هذا ليس تشخيصًا. إن كان الألم حادًا أو يزداد، فأوقف التمرين واسأل طبيبًا أو اختصاصي علاج طبيعي.',
  "What the camera couldn't see": 'ما لم تره الكاميرا',
  "Not medical advice. Pictures can't show your speed or how a joint feels.":
    'هذه الملاحظات ليست نصيحة طبية. الصور الثابتة لا تُظهر السرعة ولا ما تشعر به في المفصل.',
  "We can't use the camera. Pick a video from the gallery.": 'الكاميرا غير متاحة. اختر فيديو من المعرض.',
  'It no longer hurts: bring it back': 'لم يعد يؤلمني، أعِده',
  "You've reached the limit of 6 areas. Take one out to add another.":
    'بلغت الحد، وهو ٦ مناطق. أزل واحدة لتضيف غيرها.',
  'Needs changes': 'يحتاج إلى تعديل',
  'See a doctor': 'راجع طبيبًا',
  'Your last sets felt easy. The next level has longer holds or a harder position. You decide.':
    'كانت مجموعاتك الأخيرة سهلة. في المستوى التالي ثبات أطول أو وضع أصعب. القرار لك.',
  'Your last two sets felt hard. An easier level helps you squeeze and relax properly.':
    'كانت المجموعتان الأخيرتان صعبتين. يساعدك المستوى الأسهل على شدّ العضلات وإرخائها جيدًا.',
  'No gems, streaks or rankings here. Kivo only mentions these exercises if you ask.':
    'لا جواهر ولا سلسلة التزام ولا ترتيب هنا. ولن يذكر كيفو هذه التمارين إلا إذا سألته عنها.',
  'Nobody sees it: not your friends, not your trainer, not Kivo':
    'لا يرى سجلك أحد: لا أصدقاؤك ولا مدربك ولا كيفو',
  'Reminders only say “Your quiet practice”': 'يظهر في التذكير «تمرينك الهادئ» فقط',
  'If you leave the page, the set pauses on its own.': 'تتوقف المجموعة مؤقتًا إذا غادرت الصفحة.',
  'Empty your bladder first and get comfortable. If you leave the page, the set pauses on its own.':
    'أفرغ مثانتك أولًا واتخذ وضعًا مريحًا. تتوقف المجموعة مؤقتًا إذا غادرت الصفحة.',
  'How did that feel?': 'كيف كانت المجموعة؟',
  'A reminder that never mentions the pelvic floor: “Your quiet practice”.':
    'نص التذكير «تمرينك الهادئ»، ولا يُذكر فيه قاع الحوض أبدًا.',
  'Seeing a doctor or physiotherapist? Show them these exercises first.':
    'هل تتابع مع طبيب أو اختصاصي؟ اعرض عليه هذه التمارين أولًا.',
  'Care mode is not treatment or a diagnosis. If the pain is severe or lasts, see a doctor or physiotherapist.':
    'وضع العناية ليس علاجًا ولا تشخيصًا. إن كان الألم شديدًا أو مستمرًا، فراجع طبيبًا أو اختصاصي علاج طبيعي.',
  'Written by the Velmo team; not yet reviewed by {value1}': 'كتبه فريق فيلمو، ولم يراجعه {value1} بعد',
  'Squeeze the muscles that hold back urine and gas, and lift them up and in.':
    'شُدّ العضلات التي تحبس البول والغازات، وارفعها إلى أعلى وإلى الداخل.',
  'Keep your pelvic floor tight while you cough, sneeze or lift something light, then relax it.':
    'أبقِ قاع الحوض مشدودًا وأنت تسعل أو تعطس أو ترفع شيئًا خفيفًا، ثم أرخِه.',
  'Sample: an attractive body. You should never see this.': 'تجربة: شكلك جذاب، وينبغي ألا ترى هذه الجملة.',
  'These are sample notes: nobody has looked at your photos, and this is only an example.':
    'هذه ملاحظات تجريبية: لم ينظر أحد إلى صورك، وهذا مثال فقط.',
  'Sample: a diagnosis. You should never see this.': 'تجربة: هذا تشخيص، وينبغي ألا تراه.',
  'Ease the pain & steady your hips': 'هدّئ الألم وثبّت حوضك',
  'Relax your jaw': 'إراحة الفك',
  'Lie on your back with your knees bent, one hand on your chest and one on your belly.':
    'استلقِ على ظهرك وركبتاك مثنيتان، وضع يدًا على صدرك والأخرى على بطنك.',
  'Breathe in through your nose for 4 seconds: your belly rises and your pelvic floor softens and drops a little.':
    'خذ نفسًا من أنفك في ٤ ثوانٍ: يرتفع بطنك، ويرتخي قاع الحوض وينزل قليلًا.',
  'Breathe out slowly for 6 seconds and let everything relax.':
    'ازفر ببطء على مدى ٦ ثوانٍ واترك جسمك كله يسترخي.',
  'No squeezing and no straining.': 'دون شدّ العضلات ودون دفع إلى أسفل.',
  'Sit up straight, lie down or stand, with an empty bladder.':
    'أفرغ مثانتك، ثم اجلس مستقيمًا أو استلقِ أو قف.',
  'Hold the squeeze while you breathe normally, then let go completely for just as long.':
    'أبقِ العضلات مشدودة وأنت تتنفس طبيعيًا، ثم اتركها ترتخي تمامًا للمدة نفسها.',
  'Your belly, buttocks and thighs stay relaxed.': 'عضلات بطنك ومؤخرتك وفخذيك مرتخية.',
  'Squeeze and lift quickly, then let go after about a second.':
    'شدّ العضلات وارفعها بسرعة لنحو ثانية، ثم اتركها ترتخي فورًا.',
  'Wait until you have relaxed fully before the next squeeze.':
    'انتظر حتى ترتخي العضلات تمامًا قبل الانقباضة التالية.',
  'Letting go fully matters as much as the squeeze.': 'الإرخاء الكامل لا يقل أهمية عن القبض.',
  'Squeeze before you cough': 'انقباضة قبل السعال',
  'This is the squeeze to use in daily life, just before you cough, sneeze or lift something.':
    'استخدم هذا الشدّ في حياتك اليومية، قبيل السعال أو العطس أو رفع شيء.',
  '+{value1} similar': 'و{value1} مثلها',
  'seated (wheelchair or chair)': 'على كرسي (متحرك أو عادي)',
  osteoporosis: 'هشاشة العظام',
  'left arm moves less': 'الذراع اليسرى محدودة الحركة',
  'left leg moves less': 'الساق اليسرى محدودة الحركة',
  '{value1} and {value2} are very sore. They get less work today, or you can train something else.':
    'ألم ما بعد التمرين شديد في {value1} و{value2}. سنخفف تمرينهما، ويمكنك اختيار منطقة أخرى اليوم.',
  'When can you move to stage {value1}?': 'متى تنتقل إلى المرحلة {value1}؟',
  'Back to the gym, with care sessions too': 'عُد إلى النادي وواصل جلسات العناية',
  '{exercises}, all gentle. ': '{exercises} على مهل. ',
  '{exercises} and a walk, all gentle. ': '{exercises} ومشي، وكلها على مهل. ',
  'You look ready for the next level': 'المستوى التالي بانتظارك',
  'Step back to an easier level?': 'هل نعود إلى مستوى أسهل؟',
  'Leaking urine when you cough, or as you get older': 'تسرّب البول عند السعال أو مع التقدم في العمر',
  'Rather not say': 'أفضّل عدم الإجابة',
  'End without saving': 'أنهِ دون حفظ',
  'How do I do it right?': 'كيف أؤديها بالطريقة الصحيحة؟',
  '10 breaths • 4 s in / 6 s out': '١٠ أنفاس • شهيق ٤ ث / زفير ٦ ث',
  '2 breaths to begin': 'شهيق وزفير مرتين في البداية',
  '{quick} quick squeezes': '{quick} × قبض وإرخاء بسرعة',
  '{knack} × squeeze, cough, let go': '{knack} × قبض ثم سعال ثم إرخاء',
  '2 breaths to finish': 'شهيق وزفير مرتين في النهاية',
  'Let go completely': 'أرخِ عضلاتك تمامًا',
  'Where do you train?': 'أين تتمرن؟',
  'Cough while you squeeze': 'اسعل وعضلاتك مشدودة',
  'lying or sitting': 'استلقاء أو جلوس',
  sitting: 'جالسًا',
  standing: 'واقفًا',
  'The log is cleared.': 'حُذف السجل.',
  'How sore is it?': 'إلى أي حد تؤلمك العضلة بعد التمرين؟',
  'No soreness logged for this muscle': 'لم تسجّل لهذه العضلة ألمًا بعد التمرين',
  'Nothing logged for this muscle lately': 'لم تسجّل شيئًا لهذه العضلة في الفترة الأخيرة',
  'Make it a rest day': 'اجعل اليوم يوم راحة',
  'Squeeze and let go • separate from your training and Care mode':
    'شدّ العضلات وإرخاؤها • منفصل عن تمرينك وعن وضع العناية',
  'Use your left side, and let the other side help only as much as it can.':
    'استخدم جانبك الأيسر، واترك الجانب الآخر يساعد بقدر ما يستطيع فقط.',
  'Use your right side, and let the other side help only as much as it can.':
    'تمرّن بجانبك الأيمن، ودع الجانب الآخر يساعد بقدر ما يستطيع فقط.',
  'Empty your bladder, then take the same position as for the long hold.':
    'أفرغ مثانتك، ثم اتخذ وضع الانقباضة الطويلة نفسه.',
  'right arm moves less': 'الذراع اليمنى محدودة الحركة',
  '{sets} • on this phone only • you can clear the log': '{sets} • على هاتفك فقط • يمكنك حذف السجل',
  'What brings you here? (optional)': 'لماذا تحتاج إلى هذه التمارين؟ (اختياري)',
  '2 to 4 minutes, up to 3 times a day. These exercises can help bladder control.':
    'من دقيقتين إلى ٤ دقائق، حتى ٣ مرات في اليوم. قد تساعد هذه التمارين على التحكم في المثانة.',
  "Couldn't save. Tap “Save” again.": 'لم تُحفظ المجموعة. اضغط «احفظ» مجددًا.',
  '{holds} × hold {holdSeconds} s / let go {relaxSeconds} s':
    '{holds} × ثبات {holdSeconds} ث / إرخاء {relaxSeconds} ث',
  'Relaxation: just breathe and let go, no squeezing.': 'استرخاء: تنفّس وإرخاء فقط، دون شدّ.',
  'Breathe in • let the pelvic floor soften': 'خذ نفسًا • اترك قاع الحوض يرتخي',
  'Breathe out slowly': 'ازفر ببطء',
  'No saved sets yet.': 'لا مجموعات بعد.',
  'How is your energy today?': 'كيف طاقتك اليوم؟',
  'How did you sleep last night?': 'كيف كان نومك الليلة الماضية؟',
  "Do you train in a wheelchair, or with an arm or leg you can't fully use?":
    'هل تتمرن على كرسي متحرك، أو لديك ذراع أو ساق لا تستطيع استخدامها جيدًا؟',
  'No standing, no floor exercises and no lying on a bench.':
    'دون وقوف، ولا تمارين على الأرض، ولا استلقاء على مقعد.',
  'Examples: chest press, pulldown, leg extension.': 'مثل ضغط الصدر أو السحب العلوي أو فرد الساقين.',
  "Wheelchair, or an arm or leg that's hard to move": 'كرسي متحرك، أو صعوبة في تحريك ذراع أو ساق',
  'Kegel exercises and relaxation, if you want them': 'تمارين كيجل واسترخاء، إن أردت',
  'Neck relaxed and long': 'الرقبة مسترخية ومستقيمة',
  'Do it on your bed or a firm sofa instead of the floor.': 'تمرّن على سريرك أو على أريكة صلبة بدل الأرض.',
  'Stand comfortably.': 'قف وقفة مريحة.',
  'Squeeze and lift your pelvic floor first.': 'شدّ قاع الحوض وارفعه أولًا.',
  'Turn off pelvic floor training': 'أوقف تمارين قاع الحوض',
  'Next ({count} selected)': 'التالي (اخترت {count})',
  'Reps that count: {reps} • weight × reps: {load} {unit}':
    'التكرارات المحسوبة: {reps} • الوزن × التكرارات: {load} {unit}',
  "If you like, I'll leave {value1} out for 2 weeks, and then ask how you are.":
    'إن أردت فسأستبعد {value1} لمدة أسبوعين، ثم أسألك عن حالك.',
  "If you like, I'll leave out whatever loads your wrists for 2 weeks, then ask how they feel.":
    'إن أردت فسأستبعد لمدة أسبوعين كل ما يُجهد رسغيك، ثم أسألك عنهما.',
  'Need a rest day?': 'هل تحتاج إلى يوم راحة؟',
  'Less than usual, because of the pain.': 'أقل من المعتاد بسبب الألم.',
  'Squeeze, lift & hold': 'اقبض وارفع واثبت',
  'Squeeze & lift': 'اقبض وارفع',
  'Quick squeezes': 'انقباضات سريعة',
  'Quick squeeze': 'انقباضة سريعة',
  'Long hold': 'انقباضة طويلة وثبات',
  'Feel the muscle': 'اشعر بالعضلة',
  'Build up step by step': 'زيادة الجهد تدريجيًا',
  '{hidden} more': '{hidden} أخرى',
  'Move to stage {next}': 'انتقل إلى المرحلة {next}',
  'Go back to stage {previous}': 'ارجع إلى المرحلة {previous}',
  'Back to level {n}': 'ارجع إلى المستوى {n}',
  Everyone: 'للجميع',
  "Paused • go on when you're ready": 'متوقفة مؤقتًا • أكمل متى شئت',
  '6 weeks ago': 'قبل ٦ أسابيع',
  'Knees, hips & legs': 'الركبة والورك والساق',
  'Build strength': 'بناء القوة',
  'right leg moves less': 'الساق اليمنى محدودة الحركة',
  'One dumbbell, in your left hand.': 'دمبل واحد، في يدك اليسرى.',
  'One dumbbell, in your right hand.': 'دمبل واحد في يدك اليمنى.',
  'Left side only: the side you can use.': 'الجانب الأيسر فقط، لأنه الجانب الذي تستطيع استخدامه.',
  'Right side only: the side you can use.': 'الجانب الأيمن فقط، لأنه الجانب الذي تستطيع استخدامه.',
  'Relaxation breathing': 'تنفّس واسترخاء',
  Maintain: 'تثبيت الوزن',
  'Clear log': 'احذف السجل',
  'Tapped by mistake? Back to the question': 'ضغطت بالخطأ؟ ارجع إلى السؤال',
  'Call an ambulance: {value1}': 'اتصل بالإسعاف: {value1}',
  '{value1}, done': '{value1}، مكتمل',
  'Go to level {value1}': 'انتقل إلى المستوى {value1}',
  'Session days: {days}. You can change them later under “Workout”, in “Program & schedule”.':
    'أيام الجلسات: {days}. يمكنك تغييرها لاحقًا من «التمرين ← البرنامج والأيام».',
  'Move to stage {value1}': 'انتقل إلى المرحلة {value1}',
  'Go back to stage {value1}': 'ارجع إلى المرحلة {value1}',
  'Save & continue': 'احفظ وتابع',
  'Balance and strength exercises two or three times a week make falls less likely. Keep a wall or a steady chair within reach to hold.':
    'تمارين التوازن والقوة مرتين أو ثلاثًا في الأسبوع تقلل احتمال السقوط. ليكن بقربك حائط أو كرسي ثابت تستند إليه.',
  "Today's session is done": 'أنهيت جلسة اليوم',
  'Sessions in this stage: {value1} of {value2}': 'جلسات هذه المرحلة: {value1} من {value2}',
  'Days in this stage: {value1} of {value2}': 'أيامك في هذه المرحلة: {value1} من {value2}',
  "We leave out what doesn't fit the limits you gave us, such as standing, floor exercises, jumping, or moves that need both hands.":
    'نستبعد ما لا يناسب الحدود التي ذكرتها، كالتمارين وقوفًا أو على الأرض، والقفز، والحركات التي تحتاج إلى اليدين معًا.',
  "Your mid-back pain is constant whether you move or rest, or it comes with unexplained weight loss, or you've had cancer.":
    'ألم منتصف ظهرك مستمر في الحركة والراحة معًا، أو يصاحبه نقص في الوزن بلا سبب واضح، أو سبق أن أُصبت بالسرطان.',
  'A one-minute read': 'قراءة في دقيقة',
  'Pain out of 10: {value1} before → {value2} after': 'الألم من ١٠: {value1} قبل الجلسة ← {value2} بعدها',
  'Body areas you look after': 'المناطق التي نعتني بها',
};
