import { joinTexts } from '../../reading';
import { FIRST_WEEK_QUESTIONS, ON_STAIRS } from './first-week-questions';
import type { CommonQuestion } from './newcomers-questions';

/** How it is done: at an exercise, at the gym, with short nights, and while fasting. */
export const PRACTICAL_QUESTIONS: Readonly<Record<string, CommonQuestion>> = {
  squatfeet: {
    name: { ar: 'مكان رجلك في السكوات', en: 'where your feet go in a squat' },
    answer: {
      ar: 'رجليك بعرض كتافك، وصوابعها لبرا شوية، وقدمك كلها على الأرض. لو كعبك بيترفع، وسّع بين رجليك شوية أو انزل أقل، أو حط طارة صغيرة تحت كل كعب.',
      en: "Stand with your feet as wide as your shoulders, your toes pointing out a little and your whole foot on the floor. If your heels come up, stand a little wider, don't go as deep, or put a small weight plate under each heel.",
    },
  },
  straightback: {
    name: { ar: 'ضهرك في التمرين', en: 'how to position your back in an exercise' },
    answer: {
      ar: 'أيوه، ضهرك مفرود طول الحركة، ورقبتك على نفس الخط، وبطنك مشدودة. لو ضهرك بيتقوّس، خفّف الوزن أو انزل أقل.',
      en: "Yes, keep your back straight from start to finish, with your neck in line with it and your belly tight. If your back rounds, use less weight or don't go as deep.",
    },
  },
  lockout: {
    name: {
      ar: 'فرد الكوع والركبة في آخر الحركة',
      en: 'straightening your elbows and knees at the end of a rep',
    },
    answer: {
      ar: 'افرد كوعك أو ركبتك بالراحة ومن غير نتر، وما ترتاحش والوزن عليهم. في الليج بريس وقّف قبل ما رجلك تتفرد على الآخر بشوية.',
      en: "Straighten your elbows or knees gently, without a jerk, and don't rest with the weight on them. On the leg press, stop just before your legs are straight.",
    },
  },
  forgetlog: {
    name: { ar: 'لو بتنسى تسجّل أكلك', en: 'forgetting to log your food' },
    answer: {
      ar: 'سجّل قبل أول لقمة، مش آخر اليوم. وأكلاتك المعتادة بتظهرلك الأول، فبتسجّلها في ثواني. نسيت وجبة؟ سجّلها بعدين بالتقريب. من هنا:',
      en: 'Log your food before the first bite, not at the end of the day. Your usual foods are at the top of the list, so it only takes seconds. Forgot a meal? Log it later, roughly. Here:',
    },
    placeId: 'foodSearch',
  },
  musclefrequency: {
    name: { ar: 'كل عضلة كام مرة في الأسبوع', en: 'how often to train a muscle' },
    answer: {
      ar: 'مرتين في الأسبوع لكل عضلة أحسن لأغلب الناس من مرة واحدة، وبينهم يوم راحة للعضلة على الأقل. وتلات مرات ماشي لو كل مرة مجموعات أقل. خطتك بتوزّع العضلات على أيامك.',
      en: 'Twice a week for each muscle suits most people better than once, with at least a day of rest for that muscle in between. Three times is fine with fewer sets each time. Your plan spreads the muscles over your days.',
    },
    rather: [
      {
        says: /every ?day|daily|كل يوم|يوميا/u,
        answer: {
          ar: 'الأحسن لأ: العضلة محتاجة يوم راحة على الأقل بعد كل مرة. مرتين في الأسبوع لكل عضلة كفاية لأغلب الناس، وخطتك بتوزّع العضلات على أيامك.',
          en: 'Better not: a muscle needs at least a day of rest after each time. Twice a week for each muscle is enough for most people, and your plan spreads the muscles over your days.',
        },
      },
    ],
  },
  familyillness: {
    name: { ar: 'أمراض القلب والسكر في العيلة', en: 'heart disease or diabetes in your family' },
    answer: {
      ar: 'ده سبب كويس إنك تتحرك: التمرين والأكل الصحي والنوم بيقللوا خطر أمراض القلب والسكر والضغط، والتدخين بيزوّده. احكي لدكتورك على أمراض عيلتك، وقيس الضغط والسكر والكوليسترول كل سنة.',
      en: 'That is a good reason to move: training, healthy food and sleep lower the risk of heart disease, diabetes and high blood pressure, and smoking raises it. Tell your doctor which illnesses your family has had, and have your blood pressure, sugar and cholesterol checked every year.',
    },
    ifUnwell: {
      ar: 'لو صدرك وجعك مع المجهود، وقّف واطلب الإسعاف.',
      en: 'If your chest hurts with effort, stop and call an ambulance.',
    },
  },
  stuckbar: {
    name: { ar: 'لو اتزنقت تحت الوزن', en: 'being stuck under a weight' },
    answer: {
      ar: 'لو اتزنقت تحت الوزن، نادي على اللي جنبك على طول. وعشان ده ما يحصلش، خد وزن يفضلك معاه عدّتين، وما توصلش للفشل وانت لوحدك. في البنش والسكوات بالبار العب جوه راك، وحواجز الأمان أوطى بشوية من آخر نزول البار. والدمبل سيبه ينزل على الأرض جنبك.',
      en: "If you're stuck, call out at once to whoever is near. To keep it from happening, choose a weight that would let you do 2 more reps, and never go to your limit alone. Do barbell bench presses and squats inside a rack, with the safety bars set just below the lowest point the bar reaches. If you get stuck with dumbbells, let them down to the floor beside you.",
    },
  },
  quiethours: {
    name: { ar: 'الجيم بيبقى فاضي إمتى', en: 'when the gym is quiet' },
    answer: {
      ar: 'الأهدى غالباً الصبح بدري، وبعد الضهر، وآخر ساعة قبل ما يقفل. والزحمة بعد مواعيد الشغل. كابتن الجيم يعرف أهدى ساعة عندكم.',
      en: 'Gyms are usually quietest early in the morning, early in the afternoon, and in the last hour before closing. They fill up after work. The staff know the quietest hour at your gym.',
    },
  },
  womenhours: {
    name: { ar: 'التمرين بالحجاب، وجيم للستات', en: 'training in a hijab, and gyms for women' },
    answer: {
      ar: 'جيمات كتير ليها مواعيد أو قسم للستات بس: اسألي قبل ما تشتركي. في المختلط البسي واسع وخفيف بكم طويل، وحجاب رياضي ثابت، واختاري ساعة هادية. ولو البيت أريح ليكي، قولي «بقيت أتمرن في البيت» وخطتك تتظبط عليه.',
      en: "Many gyms have hours or a section for women only: ask before you sign up. In a mixed gym, wear something loose and light with long sleeves and a sports hijab that stays put, and go at a quiet hour. If you'd rather train at home, tell me “I train at home now”, and your plan will fit that.",
    },
  },
  photowhen: {
    name: { ar: 'صور المتابعة كل قد إيه', en: 'when to take progress photos' },
    answer: {
      ar: 'صورة كل ٤ أسابيع كفاية: الصبح، في نفس المكان والنور والهدوم. لو صوّرت أكتر من كده مش هتشوف فرق. صورك هنا:',
      en: "A photo every 4 weeks is enough: in the morning, in the same place, with the same light and clothes. If you take them more often, you won't see a difference. Your photos are here:",
    },
    placeId: 'photos',
  },
  iceheat: {
    name: { ar: 'تلج ولا حاجة دافية', en: 'ice or heat' },
    answer: {
      ar: 'في التكسير اختار اللي يريّحك: الدفا بيرخي العضلة، والتلج بيسكّن شوية، ولا واحد فيهم بيخفف أسرع من المشي والنوم. لو حتة في جسمك اتخبطت أو اتلوت وورمت، حط عليها تلج في فوطة ربع ساعة. ولو مش قادر تقف على رجلك أو تحرّك مكان الإصابة، روح لدكتور النهارده.',
      en: "For sore muscles, choose whatever feels good: warmth relaxes, ice numbs a little, and neither heals faster than walking and sleep. After a knock or a twist with swelling, use ice in a towel for 15 minutes. If you can't stand on your leg or move the injured part, see a doctor today.",
    },
  },
  painkiller: {
    name: { ar: 'مسكّن قبل التمرين', en: 'painkillers before training' },
    answer: {
      ar: 'بلاش مسكن عشان تتمرن: بيخبّي الألم اللي بيقولك وقّف. لو حاجة بتوجعك، ريّحها وقولّي أشيل اللي بيحمّل عليها. ولو محتاج مسكن كام يوم ورا بعض، اسأل دكتور.',
      en: "Don't take a painkiller in order to train: it hides the pain that tells you to stop. If something hurts, rest it and tell me, and I'll leave out what loads it. If you need painkillers for days in a row, ask a doctor.",
    },
  },
  nightshift: {
    name: { ar: 'التمرين مع شغل الليل', en: 'training when you work nights' },
    answer: {
      ar: 'نام الأول، واتمرن بعد ما تصحى، قبل الشيفت. لو لسه خارج من شيفت طويل، ارتاح أو اتمرن عشر دقايق خفاف. ولو شيفتاتك بتتغيّر، قولّي أيامك كل أسبوع.',
      en: 'Sleep first, and train after you get up, before your shift. Right after a long shift, rest, or do ten easy minutes. If your shifts change, tell me your days each week.',
    },
  },
  brokennights: {
    name: { ar: 'التمرين وعندك طفل بيصحّيك بالليل', en: 'training when a child wakes you at night' },
    answer: {
      ar: 'اتمرن في البيت لما البيبي ينام، وخلّي التمرين قصير: حتى عشر دقايق بتفرق. قولّي «معايا ١٠ دقايق»، أو بعد ليلة وحشة «طاقتي قليلة النهارده»، وأنا أظبط التمرين. ولو بتدوخ من قلة النوم، نام بدل التمرين. ولو ولدتي من قريب، اسألي دكتورتك الأول.',
      en: "Train at home while your child sleeps, and keep it short: even ten minutes count. Tell me “I have 10 minutes”, or after a bad night “I'm tired today”, and I'll adjust the workout. If you're dizzy from lack of sleep, take a nap instead. If you gave birth not long ago, ask your doctor first.",
    },
  },
  howcount: {
    name: { ar: 'تحسب سعراتك إزاي', en: 'how calories are counted' },
    answer: {
      ar: 'مش محتاج تحسب: اكتب اللي كلته بكلامك، زي «بيضتين ورغيف»، وفيلمو يجمع السعرات. والكمية بالمعلقة أو الكوباية تكفي. من هنا:',
      en: "You don't have to calculate anything: type what you ate in your own words, such as “2 eggs and a cup of rice”, and Velmo adds up the calories. Spoons and cups are exact enough. Start here:",
    },
    placeId: 'foodSearch',
  },
  halalwhey: {
    name: { ar: 'المكملات حلال ولا لأ', en: 'whether supplements are halal' },
    answer: {
      ar: 'الواي من اللبن، والكرياتين غالباً بيتصنّع من غير أي مصدر حيواني. راجع بس الإضافات: كبسولات الجيلاتين والإنزيمات ممكن يبقى مصدرها حيواني. علامة «حلال» على العبوة بتحسمها، ولو شاكك اسأل حد من أهل العلم.',
      en: "Whey comes from milk, and creatine is usually made without anything from animals. Check what's added to them: gelatine capsules and enzymes can come from animals. A halal mark on the pack settles it; if you're in doubt, ask a religious scholar.",
    },
  },
  omega3: {
    name: { ar: 'الأوميجا ٣', en: 'omega-3' },
    answer: joinTexts([
      {
        ar: 'سمك دهني مرتين في الأسبوع كفاية، زي {oilyFishFoods}.',
        en: 'Oily fish such as {oilyFishFoods} twice a week is enough.',
      },
      {
        ar: 'لو مش بتاكل سمك، كبسولات زيت الطحالب تنفع. بس الأوميجا ٣ مش بتبني عضل ولا بتخسّس. لو بتاخد دوا سيولة أو عندك مرض في القلب، اسأل دكتورك قبل الكبسولات.',
        en: 'If you eat no fish, capsules with algae oil are fine. But omega-3 builds no muscle and burns no fat. If you take blood thinners or have heart disease, ask your doctor before you take the capsules.',
      },
    ]),
  },
  fastdrinks: {
    name: { ar: 'تشرب إيه في الصيام المتقطع', en: 'what you can drink during intermittent fasting' },
    answer: {
      ar: 'في الصيام المتقطع مسموح بالمية، وبالشاي والقهوة من غير سكر ولا لبن. السكر واللبن والعصير بيتحسبوا أكل. وفي رمضان، لا أكل ولا شرب من الفجر للمغرب.',
      en: 'In intermittent fasting, water is fine, and so are tea and coffee without sugar or milk. Sugar, milk and juice count as food. In Ramadan, you eat and drink nothing from dawn to sunset.',
    },
  },
  ramadanweight: {
    name: { ar: 'الوزن في رمضان', en: 'your weight in Ramadan' },
    answer: {
      ar: 'زيادة الوزن في رمضان غالباً من المقلي والحلويات والعصاير، ومن قلة الحركة. افطر على مية و{iftarFoods}، وبعدها شوربة وطبق واحد فيه بروتين وخضار. الحلو كفاية منه حتة صغيرة مرتين في الأسبوع، وامشي نص ساعة بعد الفطار.',
      en: 'Weight gained in Ramadan mostly comes from fried food, sweets and juices, and from moving less. Break your fast with water and {iftarFoods}, then have soup and one plate with protein and vegetables. Keep sweets to a small piece twice a week, and walk for half an hour after iftar.',
    },
  },
  gripwidth: {
    name: { ar: 'مكان إيدك على البار', en: 'where to hold the bar' },
    answer: {
      ar: 'امسك أوسع من كتافك شوية في تمارين الصدر والعقلة، وبعرض كتافك في تمارين الباي والتراي، ورسغك على خط دراعك. قولّي اسم التمرين وأقولك بالظبط.',
      en: "For chest exercises and pull-ups, hold the bar with your hands a little wider than your shoulders; for curls and triceps, at shoulder width. Keep your wrists in line with your forearms. Name the exercise and I'll tell you exactly.",
    },
  },
  swinging: {
    name: { ar: 'جسمك بيتمرجح في التمرين', en: 'swinging your body in an exercise' },
    answer: {
      ar: 'لو جسمك بيتمرجح، الوزن تقيل عليك. خفّفه، وثبّت جسمك، وارفع بالراحة: كده العضلة هي اللي بتشتغل.',
      en: 'If your body swings, the weight is too heavy for you. Take a lighter one, keep your body still and lift slowly: that way the muscle does the work.',
    },
  },
  squeezing: {
    name: { ar: 'إنك تعصر العضلة في آخر الحركة', en: 'squeezing the muscle at the end of a movement' },
    answer: {
      ar: 'شد العضلة ثانية في آخر الحركة، وبعدها ارجع بالراحة. ده بيساعدك تحس بيها، بس مش لازم.',
      en: "Tighten the muscle for a second at the end of the movement, then go back slowly. It helps you feel the muscle, but it's optional.",
    },
  },
  wherelook: {
    name: { ar: 'تبص فين في التمرين', en: 'where to look during an exercise' },
    answer: {
      ar: 'بص قدامك، أو على الأرض قدامك بمترين، ورقبتك على خط ضهرك. ما ترفعش راسك لفوق، وما تلفش للمراية وانت شايل.',
      en: "Look straight ahead, or at the floor two metres in front of you, with your neck in line with your back. Don't throw your head back, and don't turn to the mirror while you lift.",
    },
  },
  taraweeh: {
    name: { ar: 'التمرين بعد التراويح', en: 'training after taraweeh' },
    answer: {
      ar: 'بعد التراويح وقت كويس: بتكون كلت وشربت وهضمت. ٤٠ دقيقة كفاية، واشرب وانت بتتمرن، وخلّص قبل النوم بساعة أو اتنين. لو وقتك ضيق، كفاية تمرين خفيف قبل الفطار بنص ساعة. مواعيدك بتتظبط هنا:',
      en: "After taraweeh is a good time: you've had food and water, and the meal has settled. 40 minutes is enough; drink while you train, and finish an hour or two before bed. If you're short of time, a light workout half an hour before iftar will do. Set your times here:",
    },
    placeId: 'ramadan',
  },
  ramadancalories: {
    name: { ar: 'سعراتك في رمضان', en: 'your calories in Ramadan' },
    answer: {
      ar: 'سعراتك في رمضان زي أي شهر، بس في ساعات أقل: حوالي نص السعرات في الفطار، والباقي سناك وسحور. حتى لو بتخس، كُل لحد هدفك وما تفوّتش السحور. هدف النهارده هنا:',
      en: "You need as many calories in Ramadan as in any other month, just in fewer hours: about half at iftar, the rest in a snack and at suhoor. Even if you're losing weight, eat up to your target and have suhoor. Today's target is here:",
    },
    placeId: 'food',
  },
  firstfasts: {
    name: { ar: 'الضعف في أول أيام الصيام', en: 'feeling weak in the first days of a fast' },
    answer: {
      ar: 'الضعف في أول أيام الصيام طبيعي، وغالباً بيروح في أسبوع. لحد ساعتها اتمرن بعد الفطار بأوزان أخف، ونام كفاية، وما تفوّتش السحور. لو دوخت، افطر واشرب. ولو عندك سكر أو بتاخد دوا، أو فيه حمل أو رضاعة، اسأل دكتورك قبل ما تصوم، ولو بدأت الصيام اسأله النهارده.',
      en: "Feeling weak in the first days of a fast is normal, and usually passes within a week. Until then, train after iftar with lighter weights, sleep enough, and don't skip suhoor. If you feel dizzy, break your fast and drink. If you have diabetes, take medicine, or are pregnant or breastfeeding, ask your doctor before you fast; if you've already started, ask today.",
    },
  },
  trainingfast: {
    name: { ar: 'التمرين بيفطّر ولا لأ', en: 'whether training breaks the fast' },
    answer: {
      ar: 'لأ، التمرين نفسه مش بيفطّر: اللي بيفطّر الأكل والشرب. أريح وقت آخر ساعة قبل المغرب، عشان تشرب بعدها على طول، أو بعد الفطار بساعة. قبل المغرب خلّيه خفيف، ولو دوخت وقّف. لو عندك سكر، اتمرن بعد الفطار بس، واسأل دكتورك الأول.',
      en: "No, training itself doesn't break the fast; eating and drinking do. The easiest times are the last hour before sunset, so that you can drink right after, or an hour after iftar. Before sunset, keep it light, and stop if you feel dizzy. If you have diabetes, train only after iftar, and ask your doctor first.",
    },
  },
  missedsuhoor: {
    name: { ar: 'التمرين لو فاتك السحور', en: 'training without suhoor' },
    answer: {
      ar: 'ما تتمرنش قبل الفطار النهارده. استنى ساعة أو اتنين بعده، وخد أوزان أخف. ولو تعبان، خلّي التمرين لبكرة. ابدأ الفطار بمية و{iftarFoods}، وبعدهم بروتين. لو حسيت قبل المغرب إنك هيغمى عليك، افطر واشرب.',
      en: "Don't train before iftar today. Train an hour or two after it, with lighter weights. If you're worn out, leave the workout for tomorrow. Begin iftar with water and {iftarFoods}, then eat something with protein. If you feel faint before sunset, break the fast and drink.",
    },
  },
  fastthirst: {
    name: { ar: 'العطش وانت بتتمرن صايم', en: 'thirst when you train while fasting' },
    answer: {
      ar: 'اتمرن بعد الفطار عشان تقدر تشرب. لو لازم تتمرن قبله، خلّي التمرين قصير، في آخر ساعة وبعيد عن الحر. ومن الفطار للسحور اشرب حوالي لترين على مهلك، وقلّل الملح. لو دوخت، وقّف واشرب، حتى قبل المغرب. لو عندك سكر أو مرض في القلب أو الكلى، أو فيه حمل، اسأل دكتور قبل ما تصوم وتتمرن.',
      en: "Train after iftar, so that you can drink. If you have to train before it, keep the workout short, in the last hour and out of the heat. From iftar to suhoor drink about 2 litres slowly, and eat less salt. If you feel dizzy, stop and drink, even before sunset. If you're pregnant or have diabetes, heart or kidney disease, ask a doctor before you fast and train.",
    },
  },
  sleepaids: {
    name: { ar: 'المغنسيوم والميلاتونين للنوم', en: 'magnesium and melatonin for sleep' },
    answer: {
      ar: 'المغنسيوم بيفيد النوم لو ناقص عندك بس، والميلاتونين بيفيد كام يوم بعد سفر طويل. قبل أي واحد فيهم اسأل دكتور أو صيدلي، خصوصاً لو بتاخد دوا، أو حامل، أو تحت ١٨ سنة. ميعاد نوم ثابت وأوضة ضلمة بيفيدوا أكتر.',
      en: 'Magnesium helps your sleep only if you lack it; melatonin helps for a few days after a long flight. Ask a doctor or pharmacist before taking either, especially if you take medicine, are pregnant or are under 18. A fixed bedtime and a dark room help more.',
    },
  },
  catchupsleep: {
    name: { ar: 'تعويض النوم في الإجازة', en: 'catching up on sleep' },
    answer: {
      ar: 'ساعة نوم زيادة في الإجازة بتريّحك، بس مش بتعوّض قلة نوم أسبوع كامل. نام بدري نص ساعة كل يوم، وخد قيلولة ٢٠ دقيقة لو محتاج.',
      en: "An extra hour of sleep at the weekend helps, but doesn't make up for a whole week of short nights. Go to bed half an hour earlier every day, and take a 20-minute nap if you need one.",
    },
  },
  examweeks: {
    name: { ar: 'التمرين أيام الامتحانات', en: 'training during exams' },
    answer: {
      ar: 'تمرينين قصيرين في الأسبوع كفاية في أيام الامتحانات. ٢٠ دقيقة حركة بتساعدك تركّز وتنام، ومش بتعطّل مذاكرتك. قولّي «عايز أسبوع خفيف» وأظبطه. ولو وقّفت أسبوعين، عضلك تقريباً مش هيقل.',
      en: "Two short workouts a week are enough during exams. Moving for 20 minutes helps you focus and sleep, and doesn't get in the way of studying. Tell me “I want a lighter week”, and I'll set it up. If you stop for two weeks, you lose hardly any muscle.",
    },
  },
  freeweightsfear: {
    name: { ar: 'الخوف من منطقة الأوزان الحرة', en: 'being nervous around the free weights' },
    // "I want to take the stairs without fear, my knee hurts."
    ...(FIRST_WEEK_QUESTIONS.stairs && {
      rather: [{ says: ON_STAIRS, answer: FIRST_WEEK_QUESTIONS.stairs.answer, placeId: 'care' }],
    }),
    answer: {
      ar: 'ناس كتير بتقلق في الأول. ابدأ بالأجهزة، أو خد دمبلين خفاف على جنب واعمل تمرين واحد. وروح في وقت هادي، زي الضهر. لو احتجت مساعدة، اسأل اللي شغالين في الجيم.',
      en: "Many people are nervous at the gym at first. Start on the machines, or take two light dumbbells to a quiet spot and do one exercise. Go at a quiet time, such as midday. If you need help, ask the gym's staff.",
    },
  },
  laughedat: {
    name: { ar: 'لو حد اتريق عليك في الجيم', en: 'if somebody laughs at you at the gym' },
    answer: {
      ar: 'أغلب الناس مركزة في تمرينها، وكلهم بدأوا من الأول زيك. لو حد اتريق عليك، غيّر مكانك وكمّل. ولو كررها أو صوّرك، قول لإدارة الجيم.',
      en: "Most people are busy with their own workout, and all of them were new once. If somebody laughs at you, move away and carry on. If they do it again, or film you, tell the gym's staff.",
    },
  },
  dailyabs: {
    name: { ar: 'تمارين البطن كل يوم', en: 'training abs every day' },
    answer: {
      ar: 'البطن كفاية عليها مرتين تلاتة في الأسبوع: دي عضلة زي غيرها ومحتاجة راحة. ودهون البطن بتنزل لما تاكل أقل شوية وتتحرك أكتر، حتى من غير تمارين بطن.',
      en: 'Two or three times a week is enough for your abs: they need rest like any other muscle. You lose belly fat by eating a little less and moving more, even without ab exercises.',
    },
  },
  whichbreakfast: {
    name: { ar: 'تفطر إيه', en: 'what to have for breakfast' },
    answer: joinTexts([
      {
        ar: 'افطر {breakfastFoods}، ومعاه خضار: البروتين والألياف بيشبّعوك لحد الغدا.',
        en: 'Have {breakfastFoods} with vegetables: protein and fibre keep you full until lunch.',
      },
      { ar: 'لو مستعجل، كُل {quickFoods}.', en: "If you're in a hurry, have {quickFoods}." },
      { ar: 'وفطارك في خطة الوجبات هنا:', en: 'Your meal plan has a breakfast for you here:' },
    ]),
    placeId: 'foodPlan',
  },
  twolanguages: {
    name: { ar: 'تكتبلي بأنهي لغة', en: 'which language to write in' },
    answer: {
      ar: 'اكتبلي بالعربي أو بالإنجليزي أو بالاتنين سوا، وبالفرانكو كمان. بفهم العامية والفصحى.',
      en: 'Write to me in Arabic, English or both at once, or in Arabic with Latin letters. I understand dialects and Standard Arabic.',
    },
  },
};
