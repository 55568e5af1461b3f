/** Of food: foods, meals, targets and plans. */
export const FOOD_TEXTS: Readonly<Record<string, string>> = {
  'More vegetables (a salad or cooked veg with each meal)': 'خضراوات أكثر (سلطة أو خضار مطبوخة مع كل وجبة)',
  'More fruit (2 portions a day)': 'فاكهة أكثر (حصتان في اليوم)',
  'Whole grains (whole-wheat baladi bread, oats, bulgur)':
    'حبوب كاملة (خبز بلدي من القمح الكامل، شوفان، برغل)',
  'Contains pork or pork products': 'يحتوي على لحم الخنزير أو مشتقاته',
  'Contains alcohol': 'يحتوي على الكحول',
  'Contains gelatin of unstated source': 'يحتوي على جيلاتين غير محدد المصدر',
  'Contains blood': 'يحتوي على الدم',
  'Meat from a non-halal animal': 'لحم حيوان غير حلال',
  'Pair with beans, lentils, eggs, dairy or meat to fill the missing lysine.':
    'اجمعها مع الفول أو العدس أو البيض أو الألبان أو اللحوم لتعويض الليسين الناقص.',
  'Pair with grains (bread, rice), eggs or dairy to fill the missing methionine.':
    'اجمعها مع الحبوب (الخبز، الأرز) أو البيض أو الألبان لتعويض الميثيونين الناقص.',
  'Add dairy, eggs, seeds or oats.': 'أضف الألبان أو البيض أو البذور أو الشوفان.',
  'Thickness and size of your palm, no fingers: meat, chicken, fish, liver':
    'بحجم كفك وسُمكه دون الأصابع: لحم، دجاج، سمك، كبد',
  'A closed fist ≈ 1 cup: rice, pasta, ful, cooked vegetables, fruit':
    'قبضة مغلقة ≈ كوب واحد: أرز، معكرونة، فول، خضار مطبوخة، فاكهة',
  'What fits in a cupped hand: nuts, seeds, dates, dried fruit, half a portion of rice':
    'ما يملأ الكف المضمومة: مكسرات، بذور، تمر، فاكهة مجففة، نصف حصة أرز',
  'Whole thumb ≈ 1 tablespoon: oil, ghee, butter, tahini, peanut butter':
    'الإبهام كله ≈ ملعقة طعام: زيت، سمن، زبدة، طحينة، زبدة فول سوداني',
  'Length of your index and middle fingers: a slice of cheese (≈30 g)':
    'طول السبابة والوسطى: شريحة جبن (≈٣٠ جم)',
  'Medium ≈ 50 g without shell (≈ 70 kcal, 6 g protein)':
    'المتوسطة ≈ ٥٠ جم دون القشرة (≈ ٧٠ سعرة، ٦ جم بروتين)',
  'Small ≈ 105 g, large ≈ 170 g — read the lid': 'الصغيرة ≈ ١٠٥ جم، والكبيرة ≈ ١٧٠ جم؛ اقرأ الغطاء',
  'A deck of cards ≈ 85 g cooked meat, chicken or fish': 'بحجم علبة ورق لعب ≈ ٨٥ جم لحم أو دجاج أو سمك مطبوخ',
  'More fibre': 'ألياف أكثر',
  'as sold': 'كما يُباع',
  'Good regular choice': 'اختيار جيد بانتظام',
  'Choose grilled over fried.': 'اختر المشوي بدل المقلي.',
  'Ask for sauces and tahini on the side.': 'اطلب الصلصات والطحينة جانبًا.',
  'Add a salad or vegetables; go easy on the bread and fries.':
    'أضف سلطة أو خضارًا؛ وقلل الخبز والبطاطس المقلية.',
  'Water or unsweetened tea instead of soft drinks.': 'ماء أو شاي دون سكر بدل المشروبات الغازية.',
  'Big: half is enough, or share it': 'كبير: نصفه يكفي، أو شاركه',
  'No supplements yet': 'لا مكملات بعد',
  'Your own food, with the values you entered.': 'طعامك الخاص، بالقيم التي أدخلتها.',
  "What's that?": 'ما معنى ذلك؟',
  "Today's meals": 'وجبات اليوم',
  'Your first logged meal shows up here. Start with breakfast: search by name or snap the plate.':
    'تظهر هنا أول وجبة تسجّلها. ابدأ بالفطور: ابحث بالاسم أو صوّر الطبق.',
  'Nothing logged on this day.': 'لا شيء مسجّل في هذا اليوم.',
  "This day hasn't come yet. See the plan below if you have one.":
    'لم يأتِ هذا اليوم بعد. انظر الخطة أدناه إن كانت لديك.',
  'This day is confirmed complete ✓': 'هذا اليوم مؤكد كاملًا ✓',
  'Day complete? Confirm it (every meal and drink logged)':
    'هل اليوم كامل؟ أكّده (كل الوجبات والمشروبات مسجّلة)',
  'Repeat meal today': 'كرر الوجبة اليوم',
  'Logged ✓': 'سُجّلت ✓',
  'Copy to another day or save': 'انسخها إلى يوم آخر أو احفظها',
  "Today's plan": 'خطة اليوم',
  'Full plan': 'الخطة كاملة',
  "All of today's plan meals are ticked ✓": 'كل وجبات خطة اليوم مؤشرة ✓',
  'Koshary, ful, chicken… over 3,000 foods': 'كشري، فول، دجاج… أكثر من ٣ آلاف طعام',
  'From food you can get, within your budget, matched to your training. Start in 3 minutes.':
    'من طعام متاح لك، ضمن ميزانيتك، ومتوافق مع تمرينك. ابدأ في ٣ دقائق.',
  "We estimate items and portions; you review before it's logged":
    'نقدّر الأصناف والكميات؛ وأنت تراجع قبل التسجيل',
  'Packaged products, or read the nutrition table': 'منتجات معبّأة، أو اقرأ جدول القيم الغذائية',
  'Type it or use the keyboard mic: “2 eggs and bread”':
    'اكتب أو استخدم ميكروفون لوحة المفاتيح: «بيضتان وخبز»',
  'Calories only': 'السعرات فقط',
  'Know the number from the menu or pack? Just type it': 'تعرف الرقم من القائمة أو العبوة؟ اكتبه مباشرة',
  'Same as the day before': 'مثل اليوم السابق',
  'Save a meal with the copy button, then log it in one tap': 'احفظ وجبة بزر النسخ ثم سجّلها بلمسة واحدة',
  'No saved meals yet. Open any logged meal → “Copy or save”.':
    'لا وجبات محفوظة بعد. افتح أي وجبة مسجّلة ← «انسخها أو احفظها».',
  'Eat it again': 'تناولها مجددًا',
  'Meals already logged from it stay as they are.': 'الوجبات المسجّلة منها سابقًا تبقى كما هي.',
  'Each meal keeps its slot (breakfast, lunch…).': 'تحتفظ كل وجبة بموضعها (الفطور، الغداء…).',
  "Today's supplements": 'مكملات اليوم',
  'Log more': 'سجّل المزيد',
  'Looking good': 'يبدو جيدًا',
  'See details': 'عرض التفاصيل',
  'From your weight trend': 'من اتجاه وزنك',
  'Tick what you took': 'أشّر على ما تناولته',
  "From what's at home": 'مما في المنزل',
  'The best dish for you': 'أفضل طبق لك',
  'You turned off “Show nutrition” in Settings, so calories and meal plans are hidden on Home and in the coach.':
    'أوقفت «عرض التغذية» من الإعدادات، لذلك تُخفى السعرات وخطط الوجبات في الرئيسية ولدى المدرب.',
  'Turn it on to get back:': 'فعّله لتستعيد:',
  "Today's calories and macros": 'سعرات اليوم وعناصره الكبرى',
  'Protein quality today': 'جودة البروتين اليوم',
  'builds muscle': 'يبني العضل',
  'Previous day': 'اليوم السابق',
  'Next day': 'اليوم التالي',
  "Today's goal": 'هدف اليوم',
  'No scale? Estimate with your hand:': 'لا ميزان؟ قدّر بيدك:',
  'Blood and nerves; only in animal foods': 'الدم والأعصاب؛ يوجد في الأطعمة الحيوانية فقط',
  'Carries oxygen; low iron causes anemia and fatigue': 'ينقل الأكسجين؛ ونقصه يسبب فقر الدم والتعب',
  'Too much raises blood pressure': 'الإفراط فيه يرفع ضغط الدم',
  'Not enough data': 'البيانات غير كافية',
  'Today is a training day': 'اليوم يوم تمرين',
  'Today is a rest day': 'اليوم يوم راحة',
  'You set this number yourself, so no formula is shown. Change it or switch back to the smart estimate in My targets.':
    'حددت هذا الرقم بنفسك، لذلك لا تظهر معادلة. غيّره أو عُد إلى التقدير الذكي من «أهدافي».',
  "This is your clinician's target (or one for a special context), so no formula is shown and we never change it on our own.":
    'هذا هدف وضعه المختص الذي يتابعك (أو هدف لحالة خاصة)، لذلك لا تظهر معادلة ولا نغيّره من تلقاء أنفسنا.',
  "A starting number until you add your details (age, height, weight, goal). Add them and we'll work it out.":
    'رقم مبدئي حتى تضيف بياناتك (العمر والطول والوزن والهدف). أضفها وسنحسبه.',
  'Add my details': 'أضف بياناتي',
  'Koshary, ful, grilled chicken, sushi…': 'كشري، فول، دجاج مشوي، sushi…',
  'What are you eating?': 'ماذا تأكل؟',
  'Search foods': 'ابحث في الأطعمة',
  'Look up this barcode': 'ابحث عن هذا الباركود',
  'Which meal?': 'أي وجبة؟',
  'The letter by a food (A to E) is a grade per 100 g. A is best. Open the food to see why.':
    'الحرف بجانب الطعام (من A إلى E) تقييم لكل ١٠٠ جم. A هو الأفضل. افتح الطعام لتعرف السبب.',
  'What does it mean?': 'ما معنى ذلك؟',
  'Your usual foods now': 'أطعمتك المعتادة الآن',
  'Popular near you': 'شائعة بالقرب منك',
  "We couldn't find that food": 'لم نجد هذا الطعام',
  'Try another name, describe it in words (free), or add it as a custom food from the label.':
    'جرّب اسمًا آخر، أو صفه بالكلمات (مجانًا)، أو أضفه طعامًا خاصًا من الملصق.',
  'No custom foods yet.': 'لا أطعمة خاصة بعد.',
  'Read a nutrition label': 'اقرأ ملصقًا غذائيًا',
  'Values per 100 g from the label. Leave unknowns empty.': 'القيم لكل ١٠٠ جم من الملصق. اترك المجهول فارغًا.',
  'How to estimate?': 'كيف أقدّر؟',
  "The app's grade per 100 g, not a verdict on your whole diet":
    'تقييم التطبيق لكل ١٠٠ جم، لا حكم على نظامك الغذائي كله',
  'Values unknown for this food': 'القيم غير معروفة لهذا الطعام',
  'Good muscle-building protein': 'بروتين جيد لبناء العضل',
  'An estimated recipe computed from USDA data. Oil and method matter; if yours is oilier, log a bit more.':
    'وصفة تقديرية محسوبة من بيانات USDA. الزيت والطريقة مهمان؛ وإن كان طعامك أكثر زيتًا فسجّل كمية أكبر قليلًا.',
  'Plans use your price': 'تستخدم الخطط سعرك',
  'Plans will use your price instead of the estimate': 'ستستخدم الخطط سعرك بدل التقدير',
  'Plans will use your price instead of the estimate.': 'ستستخدم الخطط سعرك بدل التقدير.',
  'Fits your remaining {value1} kcal': 'يناسب ما تبقى من يومك ({value1} سعرة)',
  'Portion these ready-to-eat ingredients by weight; reheat cooked foods thoroughly if needed.':
    'جهّز هذه المكونات الجاهزة للأكل بهذه الأوزان، وسخّن المطبوخ منها جيدًا عند الحاجة.',
  'This compares known logged amounts with a reference. It cannot estimate your deficiency probability or absorption; missing data can change the result.':
    'هذه مقارنة للقيم المعروفة فقط بكمية مرجعية؛ لا تقدّر احتمال النقص لديك ولا الامتصاص، وقد تغيّر البيانات الناقصة النتيجة.',
  'Above the safe limit — usually from supplements. Review the dose with a doctor or pharmacist.':
    'أعلى من الحد الآمن، وغالبًا ما يكون السبب المكملات. راجع الجرعة مع طبيب أو صيدلي.',
  '{percent}% of calories came from foods without a known value ({foods}). Only known amounts are totalled; missing amounts remain unknown.':
    '{percent}٪ من السعرات من أطعمة قيمتها غير معروفة ({foods}). نجمع المعروف فقط، ويبقى الباقي مجهولًا.',
  'Sun exposure cannot be prescribed as one duration for everyone; skin, season and conditions matter, and UV can damage skin. Ask a clinician about assessment if concerned.':
    'لا توجد مدة تعرّض للشمس تناسب الجميع؛ فأثرها يختلف باختلاف الجلد والفصل والطقس، وقد تضر الأشعة فوق البنفسجية الجلد. إن كنت قلقًا من النقص فاسأل طبيبًا عن التقييم المناسب.',
  'A comparison with reference intakes for your age and sex, not a blood test.':
    'هذه مقارنة بالكميات المرجعية لعمرك وجنسك، وليست تحليل دم.',
  'This is an estimate, not a blood test. With symptoms or a condition, get tested and ask a doctor before high-dose supplements.':
    'هذا تقدير وليس تحليل دم. إن كانت لديك أعراض أو مرض، فأجرِ تحليلًا واسأل طبيبًا قبل تناول مكملات بجرعات عالية.',
  'Only {days} with usable logs. At least 3 are needed for this comparison; this still cannot establish usual-intake adequacy.':
    'الأيام الصالحة للمقارنة: {days}. نحتاج إلى ٣ على الأقل، ولا يكفي ذلك لمعرفة إن كان طعامك المعتاد كافيًا.',
  'Vary your protein sources through the day. Legumes and grains can complement each other across meals.':
    'نوّع مصادر البروتين خلال اليوم. يمكن للبقوليات والحبوب أن يكمّل بعضها بعضًا، ولو في وجبات مختلفة.',
  'Upper intake level: {ul} {unit}/day from total intake. This is not a recommended dose or a guarantee of safety.':
    'الحد الآمن: {ul} {unit} في اليوم من كل المصادر. ليست هذه جرعة موصى بها ولا ضمانًا للسلامة.',
  'Upper intake level: {ul} {unit}/day from supplemental/fortified sources; fortification data may be incomplete. This is not a recommended dose or a guarantee of safety.':
    'الحد الآمن: {ul} {unit} في اليوم من المكملات والأطعمة المدعّمة، وقد تكون بيانات المدعّم ناقصة. ليست هذه جرعة موصى بها ولا ضمانًا للسلامة.',
  'Upper intake level: {ul} {unit}/day of preformed vitamin A only; food and supplement forms are not fully distinguished. This is not a recommended dose or a guarantee of safety.':
    'الحد الآمن: {ul} {unit} في اليوم من فيتامين أ الجاهز (ريتينول) فقط، ولا تميّز بياناتنا بين أنواعه تمامًا. ليست هذه جرعة موصى بها ولا ضمانًا للسلامة.',
  'Upper intake level: {ul} {unit}/day of folic acid from supplements and fortification, not DFE. Fortified-food folic acid is not separately tracked. This is not a recommended dose or a guarantee of safety.':
    'الحد الآمن: {ul} {unit} في اليوم من حمض الفوليك في المكملات والأطعمة المدعّمة، وليس بوحدة DFE. لا نحسب حمض الفوليك في الأطعمة المدعّمة وحده. ليست هذه جرعة موصى بها ولا ضمانًا للسلامة.',
  'Left out of the meals because of your allergy.': 'لن يدخل في الوجبات بسبب حساسيتك.',
  'Left out of the meals: liver isn’t safe in pregnancy.': 'لن تدخل في الوجبات: الكبد غير آمن أثناء الحمل.',
  'Available ingredients do not meet these constraints. Add ingredients or adjust the goal.':
    'المكونات المتاحة لا تكفي لهذا الهدف. أضف مكونات أو عدّل الهدف.',
  'AI is unavailable right now. Pick ingredients by hand.':
    'الذكاء الاصطناعي غير متاح الآن. اختر المكونات بنفسك.',
  'Recipe estimate · USDA FoodData Central data': 'وصفة تقديرية · بيانات USDA FoodData Central',
  'App score per 100 g using fixed assumptions, not a validated health rating or universal eating frequency. Portion size and your whole diet matter.':
    'تقييم التطبيق لكل ١٠٠ جم بافتراضات ثابتة، لا تصنيف صحي معتمد ولا عدد مرات يناسب الجميع. حجم الحصة ونظامك الغذائي كله مهمان.',
  'Food not found': 'لم يُعثر على الطعام',
  'It may have been removed, or the link is old. Search for it again.':
    'ربما حُذف، أو أن الرابط قديم. ابحث عنه مجددًا.',
  'Search for a food': 'ابحث عن طعام',
  'Put the empty plate on the scale, press zero (tare), then add the food.':
    'ضع الطبق الفارغ على الميزان واضغط الصفر (tare) ثم أضف الطعام.',
  'Weigh food in the same state as the entry: “cooked rice” after cooking, “dry rice” before. 100 g dry rice ≈ 280 g cooked.':
    'زن الطعام بحالته المكتوبة في السجل: «أرز مطبوخ» بعد الطهي، و«أرز جاف» قبله. ١٠٠ جم أرز جاف ≈ ٢٨٠ جم مطبوخ.',
  'Meat and chicken lose about a quarter when grilled: 100 g raw ≈ 70–75 g cooked.':
    'يفقد اللحم والدجاج نحو ربع وزنهما بالشواء: ١٠٠ جم نيئ ≈ ٧٠–٧٥ جم مطبوخ.',
  'Remove bones and peels first, or pick the entry that says it includes them.':
    'أزل العظام والقشور أولًا، أو اختر الصنف المكتوب فيه أنها محسوبة.',
  'After cooking, weigh the full pot and subtract the pot = the whole batch.':
    'بعد الطهي زن القدر ممتلئة واطرح وزنها = الطبخة كلها.',
  'Save the batch as a recipe in “My recipes” with its ingredients and final weight, then weigh just your plate.':
    'احفظ الطبخة وصفةً في «وصفاتي» بمكوناتها ووزنها النهائي، ثم زن طبقك فقط.',
  "Don't know the ingredients? Pick the ready Egyptian dish in the app (molokhia, bamya, mahshi…) and weigh your plate.":
    'لا تعرف المكونات؟ اختر الطبق المصري الجاهز في التطبيق (ملوخية، بامية، محشي…) وزن طبقك.',
  'Oil changes calories the most: one tablespoon is about 120 kcal.':
    'الزيت أكثر ما يغيّر السعرات: ملعقة الطعام الواحدة نحو ١٢٠ سعرة.',
  'Count the spoons you add to the pot and divide by the number of plates.':
    'عُدّ الملاعق التي تضيفها إلى القدر واقسمها على عدد الأطباق.',
  'Fried food soaks up oil: falafel and fries absorb 10–15% of their weight.':
    'الطعام المقلي يتشرب الزيت: الفلافل والبطاطس المقلية تمتص ١٠–١٥٪ من وزنها.',
  'A subsidized baladi loaf is 90 g (about 230 kcal). Bread size varies from bakery to bakery; weigh one once and remember it.':
    'رغيف الخبز البلدي المدعّم ٩٠ جم (نحو ٢٣٠ سعرة). يختلف حجم الخبز من مخبز إلى آخر؛ زن رغيفًا مرة واحدة وتذكره.',
  "Your hand gets you close. It's an estimate, and you can adjust the grams as you log.":
    'يدك تقرّبك من الكمية. هذا تقدير، ويمكنك تعديل الغرامات أثناء التسجيل.',
  'Protein: 1–2 palms (chicken, meat, fish, eggs).': 'البروتين: كف أو كفان (دجاج، لحم، سمك، بيض).',
  'Carbs: 1–2 fists (rice, pasta, bread, potatoes).': 'النشويات: قبضة أو قبضتان (أرز، معكرونة، خبز، بطاطس).',
  'More protein': 'بروتين أكثر',
  'No fish': 'دون سمك',
  'Adjust the rest of today': 'اضبط بقية اليوم',
  'After off-plan food': 'بعد طعام خارج الخطة',
  'Make it cheaper': 'اجعلها أرخص',
  'Cheaper swaps for the week': 'بدائل أرخص لهذا الأسبوع',
  "Best dish for what's left": 'أفضل طبق لما تبقى',
  Unknown: 'غير معروف',
  'Glass (kobaya)': 'كوب',
  'Eat often': 'تناوله كثيرًا',
  'If the plate is big, eat half and take the rest.': 'إن كان الطبق كبيرًا فتناول نصفه وخذ الباقي معك.',
  'Snap your food': 'صوّر طعامك',
  'Describe your food': 'صف طعامك',
  'Gym & fitness': 'طعام الرياضيين',
  'Build a meal plan': 'أعدّ خطة وجبات',
  'A meal plan that fits you': 'خطة وجبات تناسبك',
  'Free · offline': 'مجاني · دون اتصال',
  "The week's meal plan and groceries": 'خطة وجبات الأسبوع ومشترياتها',
  'Bones and muscle; mostly from sunlight, rare in food': 'العظام والعضلات؛ معظمه من الشمس ونادر في الطعام',
  'Basic foods': 'أطعمة أساسية',
  'The family pot': 'قدر العائلة',
  'Family food': 'طعام العائلة',
  'A golf ball ≈ 2 tablespoons peanut butter or tahini':
    'كرة غولف ≈ ملعقتا طعام من زبدة الفول السوداني أو الطحينة',
  'A tennis ball ≈ 1 cup fruit or cooked rice': 'كرة تنس ≈ كوب فاكهة أو أرز مطبوخ',
  Breakfast: 'الفطور',
  Lunch: 'الغداء',
  Dinner: 'العشاء',
  'Nutrition is off': 'التغذية متوقفة',
  'Pair it with another protein': 'اجمعه مع بروتين آخر',
  "I don't cook": 'لا أطبخ',
  'Illustrative recipe calculated from ingredients, not a measured restaurant dish. Adjust weights and oil; local review pending.':
    'وصفة توضيحية محسوبة من المكونات، وليست تحليلًا للطبق. عدّل الأوزان والزيت حسب طعامك. بانتظار مراجعة محلية.',
  'Good fibre': 'ألياف جيدة',
  'Good protein': 'بروتين جيد',
  'High in sugar': 'سكر مرتفع',
  'High in salt': 'ملح مرتفع',
  'Lots of calories in a small amount': 'سعرات كثيرة في كمية صغيرة',
  'Rich in vitamins and minerals': 'غني بالفيتامينات والمعادن',
  'Contains trans fat': 'يحتوي على دهون متحولة',
  'Mostly unsaturated fat (use measured amounts)': 'معظم دهونه غير مشبعة (استخدمه بمقادير محسوبة)',
  'Now and then': 'من وقت لآخر',
  'Eat rarely': 'تناوله نادرًا',
  'Legumes (fava beans, lentils, chickpeas) — cheap fibre and protein':
    'بقوليات (فول، عدس، حمص)، فهي رخيصة وغنية بالألياف والبروتين',
  'Folic acid 5 mg (prescription dose)': 'حمض الفوليك ٥ مجم (جرعة بوصفة طبية)',
  "Multivitamin (men's, typical)": 'فيتامينات متعددة للرجال (متوسط)',
  "Multivitamin (women's, with iron)": 'فيتامينات متعددة للنساء (مع الحديد)',
  'Vitamin D3 drops, 400 IU per drop': 'قطرات فيتامين د٣، ٤٠٠ وحدة للقطرة',
  'Cod liver oil (per ml; a teaspoon is 5 ml)': 'زيت كبد الحوت (لكل مل؛ الملعقة الصغيرة ٥ مل)',
  'Pre-workout (200 mg caffeine per scoop)': 'منشط قبل التمرين (٢٠٠ مجم كافيين للمغرفة)',
  'We never go below {kcal} (the safe floor).': 'لن ننزل أبدًا تحت {kcal} (الحد الآمن).',
  'We stopped at {kcal} (the safe floor), so the pace is a bit slower than you picked.':
    'توقفنا عند {kcal} (الحد الآمن)، لذلك سيكون النزول أبطأ قليلًا مما اخترت.',
  'Undo remove': 'تراجع عن الحذف',
  'Delete saved meal': 'احذف الوجبة المحفوظة',
  'Entry unavailable': 'الإضافة غير موجودة',
  'It may have been removed. Go back to your food log.': 'ربما حُذفت. ارجع إلى سجل الطعام.',
  'No {slot} logged yet': 'لم تسجّل {slot} بعد',
  'Quick add knows no vitamins or grams, so reports show them as “unknown”.':
    'الإضافة السريعة لا تعرف الفيتامينات ولا الجرامات، فتظهر في التقارير «غير معروفة».',
  "Couldn't match:": 'لم نجد هذه:',
  "That isn't halal ({reason}), so it can't be added.": 'هذا غير حلال ({reason})، لذا لن نضيفه.',
  'Camera unavailable. Type the barcode.': 'الكاميرا غير متاحة. اكتب رقم الباركود.',
  'Estimated digestible leucine {leucine} g. Uses digestibility assumptions; not a measured value or a universal meal threshold.':
    'ليوسين تقديري {leucine} جم. مبني على افتراضات للهضم، وليس تحليلًا أو هدفًا ثابتًا لكل وجبة.',
  unknown: 'غير معروف',
  'Enter a price up to 100,000.': 'اكتب سعرًا لا يزيد على ١٠٠٬٠٠٠.',
  '{kcal} kcal / serving': '{kcal} سعرة للحصة',

  'Adjustment undone.': 'تراجعت عن التعديل.',
  "Foods that don't fit your allergies or diet are left out of this example; your plan swaps in alternatives.":
    'حذفنا من المثال ما لا يناسب حساسيتك أو نظامك الغذائي، وستضع خطتك بدائل له.',
  'Meal unavailable': 'الوجبة غير موجودة',
  "The date and the food's source stay the same.": 'لن يتغير التاريخ ولا مصدر الطعام.',
  'A real person reviews your food, not Kivo.': 'شخص حقيقي يراجع طعامك، وليس كيفو.',
  'Velmo does not verify credentials. Only send to someone you know and trust.':
    'لا يتحقق فيلمو من الشهادات. أرسل فقط إلى شخص تعرفه وتثق به.',
  'Sign in to send a food summary to your dietitian.': 'سجّل الدخول لترسل ملخص طعامك إلى اختصاصي التغذية.',
  "Optional: send your week's summary to a dietitian you work with; they reply with notes and changes you approve.":
    'اختياري: أرسل ملخص أسبوعك إلى اختصاصي تتابع معه، فيرد بملاحظات وتعديلات لا تُطبّق إلا بموافقتك.',
  "Turn on food sharing in “Your trainer”: enter your dietitian's Velmo code and turn on Nutrition. Then come back here.":
    'فعّل مشاركة الطعام من صفحة «مدربك الشخصي»: أدخل رمز الاختصاصي وفعّل «الطعام»، ثم عد إلى هنا.',
  'Weight trend: unknown': 'اتجاه الوزن: غير معروف',
  'No photos, meal times or notes. You can delete the request anytime, and stopping sharing deletes all requests.':
    'دون صور ولا مواعيد وجبات ولا ملاحظات. يمكنك حذف الطلب في أي وقت، وإيقاف المشاركة يحذف كل الطلبات.',
  'Turn on Nutrition sharing with this person in “Your trainer” first.':
    'فعّل أولًا مشاركة «الطعام» مع هذا الاختصاصي من صفحة «مدربك الشخصي».',
  'You already have a request waiting with this person.': 'لديك طلب بانتظار رد هذا الاختصاصي.',
  'Only known amounts are totalled. Nutrients in foods with missing data remain unknown and may change the comparison.':
    'نجمع القيم المعروفة فقط. قيمة العنصر في الأطعمة ناقصة البيانات تبقى غير معروفة، وقد تغيّر المقارنة.',
  'Ask your dietitian to review': 'اطلب مراجعة من اختصاصي التغذية',
  'This is an estimate, not a diagnosis. With symptoms or a condition, ask a doctor.':
    'هذا تقدير وليس تشخيصًا. إن كانت لديك أعراض أو مرض فاسأل طبيبًا.',
  'The range uses portion assumptions, not a validated error margin. Food-composition errors and unlogged food are not included.':
    'يقوم المدى على افتراضات للكميات، وليس هامش خطأ مثبتًا. لا يشمل أخطاء بيانات الأطعمة ولا الطعام غير المسجّل.',
  '{slot}: already logged': '{slot}: مسجّل من قبل',
  "We don't know whether it has {allergen}. Check the ingredients.":
    'لا نعرف هل فيه {allergen}. راجع المكونات.',
  "Calorie suggestions from your weight trend are for adults with smart targets only, and aren't available in pregnancy, breastfeeding or under clinical care.":
    'اقتراحات السعرات من اتجاه الوزن للبالغين ذوي الأهداف الذكية فقط، ولا تتاح في الحمل أو الرضاعة أو مع متابعة مختص.',
  'Each change needs my OK': 'كل تعديل بموافقتي',
  'Confirm only when every meal, drink, oil and snack is logged. Editing a day cancels its confirmation. Today is excluded, and missing days are not zero intake.':
    'أكّد اليوم فقط إذا سُجّلت كل الوجبات والمشروبات والزيوت والوجبات الخفيفة. أي تعديل في اليوم يلغي تأكيده. لا يدخل اليوم الحالي في المراجعة، والأيام الناقصة لا تعني أنك لم تأكل.',
  'This is not a measurement of metabolism or a diagnosis.': 'هذا ليس قياسًا للحرق ولا تشخيصًا.',
  "The calculated targets were removed. Enter your clinician's numbers.":
    'أزلنا الأهداف المحسوبة. أدخل الأرقام التي حددها المختص.',
  'Pause, fasting, clinical care': 'إيقاف مؤقت، صيام، متابعة مختص',
  'Clinical context or treatment requiring professional guidance': 'حالة صحية أو علاج يحتاج إلى مختص',
  'Targets never change on their own; everything needs your OK.': 'لا تتغير الأهداف وحدها؛ كل شيء بموافقتك.',
  'No change needed': 'لا حاجة إلى تغيير',
  'Review is paused: it needs your OK on “Suggest calorie changes” above, or your settings or target type pause it. Manual and clinician targets stay protected.':
    'المراجعة متوقفة: تحتاج إلى موافقتك على «اقترح تعديل السعرات» أعلاه، أو أوقفتها إعداداتك أو نوع الهدف. تبقى الأهداف اليدوية وأهداف المختص محمية.',
  'This change would cross the current target boundary. Review the target with professional support.':
    'سيتجاوز هذا التغيير الحدود الحالية. راجع أهدافك بمساعدة مختص.',
  'The current trend does not call for a calorie adjustment.':
    'لا يحتاج الاتجاه الحالي إلى تعديل في السعرات.',
  'You chose “prefer not to say”, which is fine. The automatic calorie estimate and the meal plan need this, so pick one here if you like, or continue with your own targets, without a meal plan.':
    'اخترت «أفضّل ألا أقول»، وهذا حقك. يحتاج حساب السعرات وخطة الطعام إلى النوع: اختر هنا إن أردت، أو أكمل بأرقامك من دون خطة طعام.',
  "We'll use the right vitamin and mineral needs, but calories must come from your doctor. Enter them manually.":
    'سنضع احتياجات الفيتامينات والمعادن المناسبة، لكن السعرات يجب أن يحددها طبيبك. أدخلها يدويًا.',
  'Lactose intolerant': 'لا أتحمل اللاكتوز',
  ' · no pork, no alcohol, no gelatin of unknown source. This is fixed.':
    ' • بلا خنزير ولا كحول ولا جيلاتين مجهول المصدر. هذا ثابت.',
  'Dislikes · favourite cuisines': 'ما لا تحبه • مطبخك المفضل',
  'Dislikes: {n} · cuisines: {m}': 'لا تحبها: {n} · مطابخ: {m}',
  "Foods you don't eat": 'أطعمة لا تأكلها',
  "Something isn't valid. Review the steps.": 'توجد قيمة غير صحيحة. راجع الخطوات.',
  'Automatic targets need review for your profile. Use manual mode for targets agreed with a dietitian.':
    'يحتاج التقدير التلقائي إلى مراجعة لحالتك. يمكنك إدخال أهداف متفق عليها مع أخصائي تغذية في وضع الأهداف اليدوية.',
  'An adjustable starting log target, not measured hydration needs. Other drinks and food supply water; heat and sweat change requirements.':
    'هدف مبدئي للتسجيل يمكن تعديله، وليس قياسًا لاحتياجك من الماء. في المشروبات والطعام ماء أيضًا، ويتغير احتياجك مع الحر والعرق.',
  "We won't go below a safe minimum.": 'لن ننزل تحت الحد الأدنى الآمن للسعرات.',
  'Health-app data can inform the estimate but does not guarantee accuracy.':
    'قد تفيد بيانات تطبيق الصحة في التقدير، لكنها لا تضمن الدقة.',
  'This is a starting estimate. After two weeks of weigh-ins and logging, the app suggests a small adjustment if needed; nothing changes without your OK.':
    'هذا تقدير أولي. بعد أسبوعين من تسجيل الوزن والطعام يقترح التطبيق تعديلًا صغيرًا عند الحاجة، ولا يتغير شيء من دون موافقتك.',
  'Nothing changes on its own: every suggestion waits for your OK, and you can undo it. We never go below the safe calorie floor.':
    'لا يتغير شيء وحده: كل اقتراح ينتظر موافقتك، ويمكنك التراجع عنه. ولن ننزل أبدًا تحت الحد الآمن للسعرات.',
  "So plans and swaps never include food you don't eat or are allergic to.":
    'لتخلو الخطة والبدائل مما لا تأكله أو يسبب لك حساسية.',
  'So the numbers fit your body, only with your OK.': 'لتناسب الأرقام جسمك، وبموافقتك فقط.',
  'Mifflin estimate, starting protein at 1.6 g/kg (2 g/kg while losing), a 10% energy adjustment or your chosen weekly pace, and macros counted at 4/4/9 kcal per gram (Atwater). Editable assumptions, not measured metabolism.':
    'تقدير بمعادلة Mifflin، وبروتين مبدئي ١٫٦ جم/كجم (٢ جم/كجم أثناء النزول)، وتعديل طاقة ١٠٪ أو حسب السرعة التي تختارها، وتُحسب المغذيات بـ٤/٤/٩ سعرات للجرام (Atwater). افتراضات يمكن تعديلها، وليست قياسًا للأيض.',
  'The original equation used +5 and −161 coefficients in male and female study groups. Choose if appropriate; otherwise use manual targets. We never infer this from your name or photo.':
    'درست المعادلة الأصلية مجموعتين بالمعاملين +٥ و−١٦١. اختر المناسب إن عرفته؛ وإلا فاختر أهدافًا يدوية. لا نستنتجه أبدًا من اسمك أو صورتك.',
  'Prefer not to select': 'لن أختار',
  'These targets were provided by my clinician': 'حدد هذه الأهداف المختص الذي يتابعني',
  'Usual training is already included; do not add exercise calories again. Review trends over weeks, not one weigh-in.':
    'يشمل النشاط تمرينك المعتاد؛ لا تضف سعرات التمرين مرة أخرى. تابع الاتجاه على مدى أسابيع، لا وزن يوم واحد.',
  'If any context below applies, automatic estimation stops; clinician-defined targets remain available.':
    'إذا انطبقت عليك حالة مما يلي يتوقف الحساب التلقائي، وتبقى الأهداف التي يحددها مختص متاحة.',
  "After at least two weeks of weigh-ins and confirmed food logs, if the trend is off your goal we'll suggest a small change (about 100 kcal). Nothing changes without your OK, and you can undo any change.":
    'بعد أسبوعين على الأقل من تسجيل الوزن والطعام المؤكد، إذا ابتعد الاتجاه عن هدفك سنقترح تعديلًا صغيرًا (نحو ١٠٠ سعرة). لا يتغير شيء من دون موافقتك، ويمكنك التراجع عن أي تعديل.',
  'Nothing changes on its own: every suggestion waits for your OK and can be undone.':
    'لا يتغير شيء وحده: كل اقتراح ينتظر موافقتك ويمكن التراجع عنه.',
  'Not available for you right now (age, a special context or manual numbers).':
    'غير متاحة لحالتك الآن (السن أو حالة خاصة أو أرقام يدوية).',
  'These inputs are outside the current estimator’s range. Check them or use a professionally supported target.':
    'هذه الأرقام خارج نطاق الحساب الحالي. راجعها أو اختر هدفًا بمساعدة مختص.',
  'Automatic targets are unavailable for this context. Use clinician-provided targets; ordinary logging remains available.':
    'الحساب التلقائي غير متاح لهذه الحالة. استخدم أهدافًا يحددها مختص؛ ويبقى التسجيل العادي متاحًا.',
  'For this context, manual targets must come from your clinician.':
    'في هذه الحالة يجب أن يحدد الأهداف اليدوية المختص الذي يتابعك.',
  'This profile requires professional review before an initial estimate; no automatic deficit is suggested.':
    'تحتاج بياناتك إلى مراجعة مختص قبل أي تقدير أولي؛ لن نقترح عجزًا في السعرات تلقائيًا.',
  'Calories and macros conflict. Review the gram amounts or calories.':
    'السعرات والمغذيات غير متوافقة. راجع الجرامات أو السعرات.',
  'These macros cannot fit the energy target. Adjust the values.':
    'لا يمكن أن توافق هذه المغذيات هدف السعرات. عدّل القيم.',

  'A starting number, not worked out for you. Your doctor or dietitian sets your target; enter it in My targets.':
    'هذا رقم مبدئي غير محسوب لحالتك. يحدد هدفك طبيبك أو أخصائي التغذية؛ أدخله في أهدافي.',
  'Common requests are understood on your phone. Unclear ones go to the AI coach.':
    'يفهم هاتفك الطلبات المعتادة. وما لا يتضح يذهب إلى كيفو الذكي.',
  'OK, rebuild my plan': 'أوافق، أعد بناء خطتي',
  'Vitamin D is hard to get from food alone: 15–30 min of sun on arms, or a supplement as advised by your doctor.':
    'يصعب الحصول على فيتامين د من الطعام وحده: ١٥–٣٠ دقيقة من الشمس على الذراعين، أو مكمل حسب نصيحة طبيبك.',
  'Plans are estimates built from USDA data and Egyptian/world recipes, all halal and free of your allergens. Not a substitute for a doctor or dietitian for medical conditions.':
    'الخطة تقديرية ومحسوبة من بيانات USDA ووصفات مصرية وعالمية، كلها حلال وخالية مما يسبب لك حساسية. ولا تغني عن طبيب أو أخصائي تغذية في الحالات الطبية.',
  'Here a doctor or dietitian sets your calories, not the app. Stop the automatic estimate and remove the calculated plan?':
    'هنا يحدد الطبيب أو اختصاصي التغذية سعراتك، لا التطبيق. هل نوقف الحساب التلقائي ونزيل الخطة المحسوبة؟',
  "It's not about me": 'الكلام ليس عني',
  'Automatic targets need review for your profile. Enter targets agreed with a dietitian manually from the targets screen.':
    'تحتاج الأهداف التلقائية إلى مراجعة لحالتك. أدخل يدويًا من شاشة أهدافك أهدافًا متفقًا عليها مع أخصائي تغذية.',
  'No suitable foods under these settings. Review budget, preparation time and dislikes while keeping allergy and medical exclusions.':
    'لا يوجد طعام مناسب بهذه الإعدادات. راجع الميزانية ووقت الطبخ وما لا تحبه، وأبقِ الحساسيات والموانع الطبية كما هي.',
  'The AI coach is unavailable. Try the quick buttons.': 'كيفو الذكي غير متاح الآن. جرّب الأزرار السريعة.',

  'Enter a price up to {max}.': 'اكتب سعرًا لا يزيد على {max}.',
  'Quantities reflect selected recipes. Check your pantry before buying. Cooked ingredient weights are not raw purchase weights.':
    'الكميات حسب الوصفات المختارة. راجع ما لديك قبل الشراء. وزن المكوّن المطبوخ ليس وزنه نيئًا عند الشراء.',
  'Allergens: check every ingredient and package; unknown does not mean safe.':
    'الحساسيات: راجع كل مكوّن وعبوته؛ المجهول لا يعني أنه آمن.',
  'Missing nutrients stay unknown. This is a recipe estimate; allergen and food preparation review is still needed.':
    'تبقى القيم الناقصة مجهولة. الحساب تقديري، ولا يعني أن الحساسية أو سلامة التحضير قد رُوجعت.',
  'This dose is high if taken daily long-term. Make sure a doctor follows it.':
    'هذه الجرعة عالية إذا أُخذت يوميًا لمدة طويلة. تأكد من أن طبيبًا يتابعها.',
  "The app doesn't prescribe supplements. High doses (vitamin D, iron, zinc, 5 mg folic acid) should be doctor-advised.":
    'لا يصف التطبيق مكملات غذائية. الجرعات العالية (فيتامين د، حديد، زنك، فوليك ٥ مجم) يجب أن تكون باستشارة طبيب.',
  "Searches Open Food Facts (millions of products). If it's missing, photograph or type the label.":
    'نبحث في Open Food Facts (ملايين المنتجات). إن لم تجد منتجك، صوّر الملصق أو اكتبه.',
  "Products that aren't halal don't appear in the app.": 'لا تظهر في التطبيق منتجات غير حلال.',
  "Check allergens on the pack; scanning doesn't confirm a product is free of them. Products that aren't halal don't appear.":
    'راجع مسببات الحساسية على العبوة؛ فالمسح لا يؤكد خلو المنتج منها. ولا تظهر منتجات غير حلال.',
  'Remove draft image': 'أزل الصورة من المسودة',
  'Label extraction is unavailable. You can enter printed values manually.':
    'خدمة القراءة غير متاحة. يمكنك كتابة القيم يدويًا.',
  'I consent to sending this label image for extraction': 'أوافق على إرسال صورة الملصق لتحليلها',
  'Sodium (mg), not salt': 'صوديوم (ملجم)، وليس الملح',
  'Leave unknown values empty; missing values are not zero.': 'اترك المجهول فارغًا؛ فالقيم الناقصة ليست صفرًا.',
  'Camera permission is unavailable. Choose an image or type the label.':
    'الكاميرا غير متاحة. اختر صورة أو اكتب القيم.',
  'This is a draft transcription. Compare every value and unit with the photo and correct ambiguities before saving.':
    'هذه قراءة مبدئية. قارن كل رقم ووحدة بالصورة، وصحّح ما ليس واضحًا قبل الحفظ.',
  'Label extraction is unavailable. Your image and entries remain available for manual entry.':
    'قراءة الملصق غير متاحة. صورتك وما كتبته باقيان، ويمكنك المتابعة يدويًا.',
  "This product isn't halal ({label}), so it isn't available in the app.":
    'هذا المنتج غير حلال ({label})، لذا لا يوجد في التطبيق.',
  'Product found, but its nutrition values are incomplete. Fill them in from the package.':
    'وجدنا المنتج، لكن بعض قيمه ناقصة. أكملها من العبوة.',
  "This product's listed values don't add up. Compare them with the package before saving.":
    'هذه القيم غير متسقة. قارنها بالعبوة قبل الحفظ.',
  "This product isn't in the database yet. Photograph or type the nutrition table and it will be saved for next time.":
    'هذا المنتج ليس لدينا بعد. صوّر جدول القيم أو اكتبه، وستجده في المرة القادمة.',
  'Lookup is unavailable right now (offline?). You can type the values from the package.':
    'لا يمكننا البحث الآن. اكتب القيم من العبوة.',
  "That isn't halal ({label}), so it can't be saved.": 'هذا غير حلال ({label})، لذا لن نسجّله.',
  'The service is unavailable. Search the food and log it.': 'الخدمة غير متاحة الآن. ابحث عن الطعام وسجّله.',
  "The photo goes to {provider} for analysis. The raw photo isn't stored in your log.":
    'تُرسل الصورة إلى {provider} لتحليلها، ولا تُحفظ في سجلك.',
  'e.g. the chicken was fried, not grilled, and two plates of rice':
    'مثلًا: الدجاج مقلي وليس مشويًا، والأرز طبقان',
  "A photo can't show oil or exact weight. Adjust the grams below and the range narrows.":
    'لا تُظهر الصورة الزيت ولا الوزن بدقة. اضبط الجرامات أدناه فيضيق المدى.',
  'Hidden extras? Add them:': 'أشياء لا تظهر في الصورة؟ أضفها:',
  "Just checking (won't count)": 'للاطلاع فقط (لن تُحسب)',
  'Something wrong? Fix it in words': 'هل من خطأ؟ صحّحه بالكلام',
  "We couldn't see food. Try a clearer top-down photo.": 'لم نر طعامًا في الصورة. جرّب صورة أوضح من الأعلى.',
  "We left out an item that isn't halal; the app doesn't log non-halal food or drink.":
    'استبعدنا من الصورة ما هو غير حلال؛ فالتطبيق لا يسجّل طعامًا أو شرابًا غير حلال.',
  'Camera unavailable. Choose from the gallery.': 'الكاميرا غير متاحة. اختر صورة من المعرض.',
  "Your weight is falling faster than is good for you, so you need more food. If you don't know why, ask a doctor.":
    'ينخفض وزنك أسرع مما ينبغي، فأنت تحتاج إلى طعام أكثر. إن كنت لا تعرف السبب فاسأل طبيبًا.',
  '{weight} on {day} is far from your other weights. If it was a slip, delete it.':
    '{weight} يوم {day} بعيد عن بقية أوزانك. إن كان خطأً فاحذفه.',
};
