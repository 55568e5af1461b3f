/** Of food: foods, meals, targets and plans. */
export const FOOD_TEXTS: Readonly<Record<string, string>> = {
  'No {slot} logged yesterday': '{slot}: لم تسجّل شيئًا أمس',
  "First choose the amount the label's numbers are for, such as 100 g.":
    'اختر أولًا الكمية التي حُسبت لها أرقام الملصق، مثل ١٠٠ جم.',
  'Bought ready': 'يُشترى جاهزًا',
  'I ate this meal': 'أكلت الوجبة كلها',
  'Swap {value1} now and then': 'استبدل {value1} أحيانًا',
  'Copy or save {slot}': 'انسخ أو احفظ {slot}',
  'I ate {food}': 'أكلت: {food}',
  'Swap {food}': 'استبدل: {food}',
  'More vegetables (a salad or cooked vegetables with each meal)':
    'خضراوات أكثر (سلطة أو خضراوات مطبوخة مع كل وجبة)',
  'More fruit (2 portions a day)': 'فاكهة أكثر (حصتان في اليوم)',
  'Whole grains (whole-wheat baladi bread, oats, bulgur)': 'حبوب كاملة (خبز من القمح الكامل، شوفان، برغل)',
  'Contains pork or pork products': 'يحتوي على لحم الخنزير أو مشتقاته',
  'Contains alcohol': 'يحتوي على الكحول',
  "Contains gelatine, but the label doesn't say what it's made from": 'يحتوي على جيلاتين غير محدد المصدر',
  'Contains blood': 'يحتوي على دم',
  'Meat from a non-halal animal': 'لحم حيوان غير حلال',
  'This protein is incomplete. Have it with {lysineFoods}.':
    'هذا البروتين غير كامل. تناول معه {lysineFoods}.',
  'This protein is incomplete. Have it with {methionineFoods}.':
    'هذا البروتين غير كامل. تناول معه {methionineFoods}.',
  'This protein is incomplete. Have it with {tryptophanFoods}.':
    'هذا البروتين غير كامل. تناول معه {tryptophanFoods}.',
  'The size and thickness of your palm, without the fingers: meat, chicken, fish, liver':
    'قطعة بحجم كفك دون الأصابع وبالسماكة نفسها: لحم، دجاج، سمك، كبد',
  'A closed fist ≈ 1 cup: rice, pasta, ful, cooked vegetables, fruit':
    'قبضة مغلقة ≈ كوب واحد: أرز، معكرونة، فول، خضار مطبوخة، فاكهة',
  'What fits in a cupped hand: nuts, seeds, dates, dried fruit, half a portion of rice':
    'ملء كفك وأصابعك مضمومة كالوعاء: مكسرات، بذور، تمر، فاكهة مجففة، نصف حصة أرز',
  'Whole thumb ≈ 1 tablespoon: oil, ghee, butter, tahini, peanut butter':
    'الإبهام كله ≈ ملعقة كبيرة: زيت، سمن، زبدة، طحينة، زبدة فول سوداني',
  'The size of your index and middle fingers together: a piece of cheese (≈30 g)':
    'بحجم السبابة والوسطى معًا: قطعة جبن (≈٣٠ جم)',
  'Medium ≈ 50 g without shell (≈ 70 kcal, 6 g protein)':
    'البيضة المتوسطة ≈ ٥٠ جم دون القشرة (≈ ٧٠ سعرة، ٦ جم بروتين)',
  'Small ≈ 105 g, large ≈ 170 g; the lid says how much':
    'الصغيرة ≈ ١٠٥ جم، والكبيرة ≈ ١٧٠ جم؛ الوزن مكتوب على الغطاء',
  'A deck of cards ≈ 85 g of cooked meat, chicken or fish': 'علبة ورق لعب ≈ ٨٥ جم لحم أو دجاج أو سمك مطبوخ',
  'More fibre': 'ألياف أكثر',
  'as sold': 'كما يُباع',
  Drained: 'مصفّى',
  'Good for every day': 'اختيار جيد لكل يوم',
  'Choose grilled food instead of fried.': 'اختر المشوي بدل المقلي.',
  'There is a lot of salt on {days}. The saltiest food: {foods}. Swap it, or have less of it.':
    'في {days} ملح كثير. أكثر الأطعمة ملوحة: {foods}. استبدله، أو خذ منه أقل.',
  'Ask for sauces and tahini on the side.': 'اطلب الصلصات والطحينة في طبق منفصل.',
  'Add a salad or vegetables, and take less bread and fewer fries.':
    'أضف سلطة أو خضراوات، وقلّل الخبز والبطاطس المقلية.',
  'Have water or unsweetened tea instead of soft drinks.':
    'اشرب الماء أو الشاي دون سكر بدل المشروبات الغازية.',
  'Big: half is enough, or share it': 'كبير: يكفي نصفه، أو تقاسمه مع غيرك',
  'No supplements yet': 'لا مكملات بعد',
  'A food you added yourself, with the values you entered.': 'طعام أضفته بنفسك، بالقيم التي أدخلتها.',
  "What's that?": 'ما معنى ذلك؟',
  "Today's meals": 'وجبات اليوم',
  'Copy day': 'انسخ هذا اليوم',
  'Your first logged meal will show up here. Search by name or take a photo of your plate.':
    'تظهر هنا أول وجبة تسجّلها. ابحث بالاسم أو التقط صورة للطبق.',
  'Nothing logged on this day.': 'لا شيء مسجّل في هذا اليوم.',
  "This day hasn't come yet. See the plan below if you have one.":
    'لم يأتِ هذا اليوم بعد. إن كانت لديك خطة، فستجدها أدناه.',
  'You confirmed that this day is fully logged ✓': 'أكّدت أن طعام هذا اليوم مسجّل كله ✓',
  'Logged every meal and drink? Confirm the day': 'هل سجّلت كل الوجبات والمشروبات؟ أكّد ذلك',
  'Repeat meal today': 'كرّر الوجبة اليوم',
  'Logged ✓': 'سُجّلت ✓',
  'Copy to another day or save': 'انسخها إلى يوم آخر أو احفظها',
  "Today's plan": 'خطة اليوم',
  'Full plan': 'الخطة كاملة',
  "You've had all the day's meals ✓": 'تناولت كل وجبات اليوم ✓',
  'Rice, beans, bananas… over 3,000 foods': 'أرز، فول، موز… أكثر من ٣ آلاف صنف',
  'Meals that fit your training and your budget, made from food you can get. Setup takes 3 minutes.':
    'وجبات من طعام متاح لك، تناسب ميزانيتك وتمرينك. أسئلة الخطة تستغرق ٣ دقائق.',
  'We recognise the foods and estimate the portions, and you check them before logging':
    'نتعرّف على الأطعمة ونقدّر كمياتها، وأنت تراجعها قبل تسجيلها',
  'For packaged food: we read the numbers from the pack': 'للطعام المعبّأ: نقرأ الأرقام من العبوة',
  'Type it or use the keyboard mic: “2 eggs and bread”':
    'اكتب أو استخدم ميكروفون لوحة المفاتيح: «بيضتان وخبز»',
  'Calories only': 'السعرات فقط',
  'Know the calories from the menu or pack? Just type them in':
    'هل تعرف السعرات من قائمة المطعم أو العبوة؟ اكتبها مباشرة',
  'Same as the day before': 'مثل اليوم السابق',
  'Save a meal with the copy button, then log it in one tap': 'احفظ وجبة بزر النسخ ثم سجّلها بضغطة واحدة',
  'No saved meals yet. Open any logged meal and tap “Copy to another day or save”.':
    'لا وجبات محفوظة بعد. افتح أي وجبة مسجّلة، ثم اختر «انسخها إلى يوم آخر أو احفظها».',
  'Foods you often log': 'أطعمة تسجّلها كثيرًا',
  'Meals you logged before stay as they are.': 'الوجبات التي سجّلتها سابقًا تبقى كما هي.',
  'Breakfast stays breakfast, lunch stays lunch.': 'يبقى الفطور فطورًا، والغداء غداءً.',
  "Today's supplements": 'مكملات اليوم',
  'Log more': 'سجّل المزيد',
  'All good': 'كل شيء على ما يرام',
  'Fresh, mild curd cheese made from skimmed milk. It is one of the cheapest sources of protein, and is usually eaten with tomato, a little oil and bread.':
    'جبن طازج خفيف الطعم من حليب منزوع الدسم. من أرخص مصادر البروتين، ويؤكل عادةً مع الطماطم وقليل من الزيت والخبز.',
  'Gluten-free': 'خالٍ من الغلوتين',
  'See details': 'اعرض التفاصيل',
  'From your weight trend': 'بحسب اتجاه وزنك',
  'Tick what you took': 'ضع علامة على ما تناولته',
  "From what's at home": 'مما لديك في البيت',
  'The best dish for you': 'أفضل طبق لك',
  "You turned off “Show nutrition” in Settings, so Home and Kivo don't show calories or meal plans.":
    'أوقفت «اعرض الطعام والسعرات» من الإعدادات، لذلك لا تظهر السعرات ولا خطط الوجبات في الرئيسية ولا عند كيفو.',
  'Turn nutrition on, and you get these back:': 'اعرض الطعام والسعرات لتستعيد ما يلي:',
  "Today's calories and macros": 'سعرات اليوم ومغذياته الكبرى',
  'Protein quality today': 'جودة البروتين اليوم',
  'builds muscle': 'يبني العضلات',
  'Previous day': 'اليوم السابق',
  'Next day': 'اليوم التالي',
  "Today's target": 'هدف اليوم',
  'No scale? Estimate with your hand:': 'ليس لديك ميزان؟ يمكنك التقدير بيدك:',
  'Blood and nerves; found naturally only in food from animals':
    'الدم والأعصاب؛ ومصادره الطبيعية حيوانية فقط',
  'Helps your blood carry oxygen; too little iron can cause anaemia and tiredness':
    'ينقل الأكسجين؛ ونقص الحديد يسبب فقر الدم والتعب',
  'Too much salt raises blood pressure': 'الإفراط في الملح يرفع ضغط الدم',
  'Not enough data': 'البيانات غير كافية',
  'Today is a training day': 'اليوم يوم تمرين',
  'Today is a rest day': 'اليوم يوم راحة',
  "You set this number yourself, so we don't calculate it with a formula. You can change it or switch back to the smart estimate in “My targets”.":
    'حددت هذا الرقم بنفسك، لذلك لا نحسبه بمعادلة. يمكنك تغييره أو الرجوع إلى التقدير الذكي من «أهدافي».',
  "Your doctor or dietitian sets this target, so we don't calculate it, and we never change it on our own.":
    'هذا الهدف يحدده طبيبك أو اختصاصي التغذية، لذلك لا نحسبه بمعادلة ولا نغيّره من تلقاء أنفسنا.',
  "This is a starting number until your details are complete (age, height, weight, goal, job). Fill in what's missing and we'll calculate your own.":
    'رقم مبدئي حتى تكتمل بياناتك (العمر والطول والوزن والهدف وطبيعة العمل). أكمل الناقص لنحسب رقمك.',
  'Add my details': 'أضف بياناتك',
  'What are you eating?': 'ماذا تأكل؟',
  'Search foods': 'ابحث في الأطعمة',
  'Look up this barcode': 'ابحث عن هذا الباركود',
  'Which meal?': 'أي وجبة؟',
  'The letter by a food (A to E) is a grade per 100 g. A is best.':
    'الحرف بجانب الطعام (من A إلى E) تقييم لكل ١٠٠ جم، والأفضل هو A.',
  'What does the letter mean?': 'ما معنى هذا الحرف؟',
  'From your log': 'من سجلك',
  'Popular in your country': 'الأطعمة الشائعة في بلدك',
  "We couldn't find that food": 'لم نجد هذا الطعام',
  'Try another name, describe the food in words (free), or add it yourself from the label.':
    'جرّب اسمًا آخر، أو صِف الطعام بالكلمات (مجانًا)، أو أضفه بنفسك من الملصق.',
  "You haven't added any foods yet.": 'لم تضف أطعمة بعد.',
  'Scan a nutrition label': 'صوّر ملصق العبوة',
  "Copy the values per 100 g from the label. If one isn't there, leave it empty.":
    'انقل من الملصق القيم لكل ١٠٠ جم. وما لم تجده فيه اتركه فارغًا.',
  'How do I estimate the amount?': 'كيف أقدّر الكمية؟',
  'Our grade for 100 g of this food, not for everything you eat':
    'تقييمنا لـ١٠٠ جم من هذا الطعام، لا لكل ما تأكله',
  'Values unknown for this food': 'القيم الغذائية لهذا الطعام غير معروفة',
  'Good muscle-building protein': 'بروتين جيد لبناء العضلات',
  'Estimated from a typical recipe and USDA data. If yours is oilier, log a bit more.':
    'وصفة تقديرية محسوبة من بيانات USDA. إن كان طعامك أكثر زيتًا فسجّل كمية أكبر قليلًا.',
  'Plans use your price': 'تُحسب تكلفة الخطة بالسعر الذي كتبته',
  'Plans will use your price instead of the estimate': 'ستعتمد الخطة السعر الذي أدخلته بدل التقدير',
  'Plans will use your price instead of the estimate.': 'ستستخدم الخطة السعر الذي كتبته بدل التقدير.',
  'Fits the {value1} kcal you have left': 'يناسب ما تبقى لك اليوم ({value1} سعرة)',
  "This food is ready to eat: just weigh it. If you warm it up, make sure it's hot all the way through.":
    'هذا الطعام جاهز، ما عليك إلا أن تزنه. وإن سخّنته فتأكد أنه ساخن من الداخل أيضًا.',
  "This compares what you logged with a reference amount. It doesn't show whether you lack something, or how much your body absorbs. Food you didn't log changes the result.":
    'نقارن ما سجّلته بالكمية المرجعية. لا يبيّن ذلك إن كان لديك نقص، ولا مقدار ما يمتصه جسمك. والطعام الذي لم تسجّله يغيّر النتيجة.',
  'Above the safe limit, usually from supplements. Check the dose with a doctor or pharmacist.':
    'أعلى من الحد الآمن، وغالبًا ما يكون السبب المكملات. راجع الجرعة مع طبيب أو صيدلي.',
  '{percent}% of calories came from foods with missing data ({foods}). We add up only the amounts we know.':
    'يأتي {percent}٪ من السعرات من أطعمة بياناتها ناقصة ({foods})، والمجموع هنا للقيم المعروفة فقط.',
  "How much sun you need depends on your skin, the season and where you are. Too much sun harms your skin. Ask a doctor if you're unsure.":
    'تختلف حاجتك إلى الشمس باختلاف بشرتك والفصل والمكان، وكثرة التعرض لها تضر الجلد. إن كان لديك شك، فاسأل طبيبًا.',
  'A comparison with the reference amounts for your age and sex, not a blood test.':
    'هذه مقارنة بالكميات المرجعية لعمرك وجنسك، وليست تحليل دم.',
  'This is an estimate, not a blood test. If you have symptoms or an illness, get tested. Ask a doctor before you take high-dose supplements.':
    'هذا تقدير وليس تحليل دم. إن كانت لديك أعراض أو مرض، فاطلب إجراء تحليل. واسأل طبيبًا قبل تناول مكملات بجرعات عالية.',
  "Your food log is complete enough on only {days}. We need at least 3 to compare, and even then we can't tell whether you usually get enough of each nutrient.":
    'أيام سجّلت فيها طعامك بقدر كافٍ: {days}. نحتاج إلى ٣ على الأقل للمقارنة، وحتى بعدها لا نعرف هل تحصل عادةً على ما يكفيك من كل عنصر غذائي.',
  'Eat different sources of protein through the day. Beans and grains each add what the other lacks, even if you eat them in different meals.':
    'نوّع مصادر البروتين خلال اليوم. فالبقوليات والحبوب يكمّل بعضها بعضًا، ولو في وجبات مختلفة.',
  'Upper limit: {ul} {unit} a day, from food and supplements together. This limit is neither a dose to aim for nor a guarantee of safety.':
    'الحد الآمن: {ul} {unit} في اليوم من كل المصادر. هذا الحد ليس جرعة موصى بها ولا ضمانًا للسلامة.',
  "Upper limit: {ul} {unit} a day, from supplements and from foods that have this nutrient added. We may not know all of those foods. This limit isn't a dose to aim for or a guarantee of safety.":
    'الحد الآمن: {ul} {unit} في اليوم من المكملات والأطعمة المدعّمة بهذا العنصر، وقد لا نعرف كل هذه الأطعمة. هذا الحد ليس جرعة موصى بها ولا ضمانًا للسلامة.',
  "Upper limit: {ul} {unit} a day, counting only ready-made vitamin A (retinol), as in liver and many supplements. We can't always tell it apart from the vitamin A in plants. This limit isn't a dose to aim for or a guarantee of safety.":
    'الحد الآمن: {ul} {unit} في اليوم من فيتامين أ الجاهز (ريتينول) فقط، كالموجود في الكبد وكثير من المكملات. ولا تميّز بياناتنا دائمًا بينه وبين فيتامين أ الموجود في النباتات. هذا الحد ليس جرعة موصى بها ولا ضمانًا للسلامة.',
  "Upper limit: {ul} {unit} of folic acid a day, from supplements and from foods that have it added. We count only what's in your supplements, not what's added to foods. This limit isn't a dose to aim for or a guarantee of safety.":
    'الحد الآمن: {ul} {unit} في اليوم من حمض الفوليك في المكملات والأطعمة المدعّمة. نحسب ما في مكملاتك فقط، لا ما أُضيف إلى الأطعمة. هذا الحد ليس جرعة موصى بها ولا ضمانًا للسلامة.',
  'Left out of the meals because of your allergy.': 'استبعدنا هذا المكوّن من الوجبات بسبب حساسيتك.',
  'Left out of the meals because of your diet.': 'استبعدنا هذا المكوّن من الوجبات بسبب نظامك الغذائي.',
  "Liver isn't safe in pregnancy, so it's left out of the meals.":
    'استبعدنا الكبد من وجباتك، فهو غير آمن أثناء الحمل.',
  "What you have at home isn't enough for this goal. Add ingredients or change the goal.":
    'المكونات المتاحة لا تكفي لهذا الهدف. أضف مكونات أو عدّل الهدف.',
  "AI isn't available right now. Pick the ingredients yourself.":
    'الذكاء الاصطناعي غير متاح الآن. اختر المكونات بنفسك.',
  'Recipe estimate · USDA FoodData Central data': 'وصفة تقديرية • بيانات USDA FoodData Central',
  'This is our own grade per 100 g, by fixed rules, not an official health rating. Our advice on how often to eat this food is a hint, not a rule for everybody. Your portion and the rest of your food count too.':
    'هذا تقييمنا لكل ١٠٠ جم وفق قواعد ثابتة، وليس تصنيفًا صحيًا رسميًا. ونصيحتنا عن عدد مرات تناول هذا الطعام اقتراح عام، لا قاعدة للجميع. ولحجم حصتك وبقية طعامك أثر أيضًا.',
  'Food not found': 'لم نجد الطعام',
  'It may have been removed, or the link is old. Search for it again.':
    'ربما حُذف هذا الطعام أو كان الرابط قديمًا. ابحث عنه مجددًا.',
  'Search for a food': 'ابحث عن طعام',
  'Put the empty plate on the scale, press zero (tare), then add the food.':
    'ضع الطبق الفارغ على الميزان واضغط زر التصفير، ثم أضف الطعام.',
  'Weigh food the way its name in the app says: “cooked rice” after cooking, “dry rice” before. 100 g of dry rice ≈ 280 g cooked.':
    'زِن الطعام في الحالة المذكورة في اسمه: «أرز مطبوخ» بعد الطبخ، و«أرز جاف» قبله. ١٠٠ جم أرز جاف ≈ ٢٨٠ جم مطبوخ.',
  'Meat and chicken lose about a quarter of their weight when grilled: 100 g raw ≈ 70–75 g cooked.':
    'يفقد اللحم والدجاج نحو ربع وزنهما بالشواء: ١٠٠ جم نيء ≈ ٧٠–٧٥ جم مطبوخ.',
  "Remove bones and peel first, or pick a food whose name says they're included.":
    'أزل العظام والقشور أولًا، أو اختر طعامًا كُتب في اسمه «بالعظم» أو «بالقشر».',
  "After cooking, weigh the full pot and subtract the weight of the empty pot. What's left is the weight of all the food.":
    'بعد الطبخ زِن القدر وفيها الطعام، ثم اطرح وزنها فارغة. الباقي هو وزن الطبخة كلها.',
  'Save the whole pot as a recipe in “My recipes” with its ingredients and final weight, then weigh just your portion.':
    'أضف الطبخة إلى «وصفاتي» بمكوناتها ووزنها النهائي، ثم زِن حصتك فقط.',
  "Don't know the ingredients? Pick the Egyptian dish from the app's list (molokhia, bamya, mahshi…) and weigh your portion.":
    'لا تعرف المكونات؟ اختر الطبق الجاهز في التطبيق (كبسة، مقلوبة، كسكس…) ثم زِن حصتك.',
  'Oil changes calories the most: one tablespoon is about 120 kcal.':
    'الزيت أكثر ما يغيّر السعرات: الملعقة الكبيرة نحو ١٢٠ سعرة.',
  'Count the spoons of oil you add to the pot and divide them by the number of portions.':
    'احسب عدد ملاعق الزيت التي تضيفها إلى القدر واقسمه على عدد الأطباق.',
  'Fried food soaks up oil: falafel and fries absorb 10–15% of their weight.':
    'الطعام المقلي يتشرب الزيت: الفلافل والبطاطس المقلية تمتص زيتًا يعادل ١٠–١٥٪ من وزنها.',
  'A subsidised baladi loaf is 90 g (about 230 kcal). Bread size varies from bakery to bakery; weigh a loaf once and remember the number.':
    'في كل ١٠٠ جم من الخبز نحو ٢٦٠ سعرة. يختلف حجم الخبز من مخبز إلى آخر؛ زِن رغيفًا مرة واحدة وتذكّر وزنه.',
  'Measuring with your hand gives a rough amount. You can adjust the grams as you log.':
    'يدك مقياس تقريبي للكمية، ويمكنك تعديل الغرامات أثناء التسجيل.',
  'Protein: 1–2 palms (chicken, meat, fish, eggs).': 'البروتين: كف أو كفان (دجاج، لحم، سمك، بيض).',
  'Days you logged fully, but with calories or protein missing for some foods: {value1}.':
    'أيام سجّلتها كاملة لكن فيها أطعمة لا نعرف سعراتها أو بروتينها: {value1}.',
  'overlaps a logged workout': 'يتداخل وقته مع تمرين مسجّل',
  'On average, what you log is far from your target. Check the portions, and whether everything is logged, before you change the target.':
    'متوسط ما تسجّله بعيد عن هدفك. راجع الكميات وتأكد من تسجيل كل شيء قبل أن تغيّر الهدف.',
  "Check your targets: calories must be from 1 to 10,000, and macros can't be below 0.":
    'راجع أهدافك: السعرات من ١ إلى ١٠٬٠٠٠، والمغذيات الكبرى صفر أو أكثر.',
  'Carbs: 1–2 fists (rice, pasta, bread, potatoes).':
    'الكربوهيدرات: قبضة أو قبضتان (أرز، معكرونة، خبز، بطاطس).',
  'More protein': 'بروتين أكثر',
  'No fish': 'دون سمك',
  'Adjust the rest of today': 'اضبط بقية اليوم',
  "If you ate something that isn't in the plan": 'إن أكلت شيئًا ليس في الخطة',
  'Make it cheaper': 'اجعلها أرخص',
  'Cheaper swaps for the week': 'بدائل أرخص لهذا الأسبوع',
  'Best dish for the calories you have left': 'أنسب طبق للسعرات الباقية لك',
  Unknown: 'غير معروف',
  'Glass (kobaya)': 'كوب',
  'Eat it whenever you like': 'تناوله كلما شئت',
  'If the portion is big, eat half and take the other half home.':
    'إن كان الطبق كبيرًا فتناول نصفه وخذ الباقي معك.',
  'Take a photo of your food': 'التقط صورة لطعامك',
  'Describe your food': 'اكتب ما أكلته',
  'Gym & fitness': 'طعام الرياضيين',
  'Build a meal plan': 'جهّز خطة طعام',
  'A meal plan that fits you': 'خطة طعام تناسبك',
  'Free · works offline': 'مجاني • دون إنترنت',
  "The week's meal plan and groceries": 'خطة طعام الأسبوع ومشترياته',
  'Bones and muscle; mostly from sunlight, rare in food':
    'العظام والعضلات؛ مصدره الأول الشمس، وهو نادر في الطعام',
  'Basic foods': 'أطعمة أساسية',
  'The family pot': 'طبخة العائلة',
  'Family food': 'طعام العائلة',
  'A golf ball ≈ 2 tablespoons of peanut butter or tahini':
    'كرة غولف ≈ ملعقتان كبيرتان من زبدة الفول السوداني أو الطحينة',
  'A tennis ball ≈ 100 g of cooked rice': 'كرة تنس ≈ ١٠٠ جم أرز مطبوخ',
  Breakfast: 'الفطور',
  Lunch: 'الغداء',
  Dinner: 'العشاء',
  '{name}, {kcal} kcal, options': '{name}، {kcal} سعرة، خيارات',
  'Your local price': 'السعر في بلدك',
  'Nutrition is off': 'قسم الطعام والسعرات غير مفعّل',
  'Pair it with another protein': 'كُل معه مصدر بروتين آخر',
  "I don't cook": 'لا أطبخ',
  'Calculated from the ingredients, not measured in a real dish. Change the weights and the oil to match what you cook.':
    'القيم محسوبة من المكونات، وليست قياسًا لطبق حقيقي. عدّل الأوزان وكمية الزيت حسب طبقك.',
  'A good amount of fibre': 'كمية جيدة من الألياف',
  'A good amount of protein': 'كمية جيدة من البروتين',
  'High in sugar': 'سكر كثير',
  'High in salt': 'ملح كثير',
  'Lots of calories in a small amount': 'سعرات كثيرة في كمية صغيرة',
  'Rich in vitamins and minerals': 'غني بالفيتامينات والمعادن',
  'Contains trans fat': 'يحتوي على دهون متحولة',
  'Mostly unsaturated fat (measure how much you use)': 'معظم دهونه غير مشبعة (استخدمه بكمية محسوبة)',
  'Now and then': 'من وقت لآخر',
  'Best eaten rarely': 'تناوله نادرًا',
  'Legumes (fava beans, lentils, chickpeas): cheap fibre and protein':
    'بقوليات (فول، عدس، حمص): رخيصة وغنية بالألياف والبروتين',
  'Folic acid 5 mg (prescription dose)': 'حمض الفوليك ٥ مجم (جرعة بوصفة طبية)',
  "Multivitamin (men's, typical)": 'فيتامينات متعددة للرجال (تركيبة معتادة)',
  "Multivitamin (women's, with iron)": 'فيتامينات متعددة للنساء (مع الحديد)',
  'Vitamin D3 drops, 400 IU per drop': 'قطرات فيتامين د٣ (٤٠٠ وحدة دولية للقطرة)',
  'Cod liver oil (per ml; a teaspoon is 5 ml)': 'زيت كبد الحوت (لكل مل؛ الملعقة الصغيرة ٥ مل)',
  'Pre-workout (200 mg caffeine per scoop)': 'مكمّل ما قبل التمرين (٢٠٠ مجم من الكافيين في المكيال)',
  '{days} of the week': '{days} من الأسبوع',
  'We never go below {kcal} (the safe minimum).': 'لا ننزل أبدًا عن {kcal} (الحد الأدنى الآمن).',
  "Your calories are at the safe minimum ({kcal}), so you can't safely lose weight any faster.":
    'سعراتك عند الحد الأدنى الآمن ({kcal})، فهذه أقصى وتيرة آمنة لنزول وزنك.',
  "The fastest safe pace for you is {pace}. Any faster, and you'd eat less than your body needs.":
    'أقصى وتيرة آمنة لك: {pace}. وأي وتيرة أسرع تجعل طعامك أقل من حاجة جسمك.',
  'Put it back': 'تراجع',
  'Delete saved meal': 'احذف الوجبة المحفوظة',
  "We can't find what you logged": 'لم نجد السعرات التي سجّلتها',
  'It may have been removed. Go back to your food log.': 'ربما لم تعد الوجبة موجودة. ارجع إلى سجل الطعام.',
  'No {slot} logged yet': '{slot}: لا شيء مسجّل بعد',
  "From calories alone we can't tell what the food weighed or which vitamins it had, so your reports show those as “unknown”.":
    'السعرات وحدها لا تكفي لمعرفة الفيتامينات ووزن الطعام، فيظهر مكانهما في التقارير «غير معروف».',
  "We couldn't find:": 'لم نجد:',
  "That isn't halal ({reason}), so it can't be added.": 'هذا غير حلال ({reason})، لذا لن نضيفه.',
  "We can't use the camera. Type the number under the barcode.": 'الكاميرا غير متاحة. اكتب رقم الباركود.',
  'This portion has about {leucine} g of leucine that your body can use. Leucine triggers muscle building, but not every meal needs a lot of it. This is an estimate.':
    'يستفيد جسمك من نحو {leucine} جم من الليوسين في هذه الكمية. الليوسين يحفّز بناء العضلات، لكن لا يلزم أن يكون كثيرًا في كل وجبة. هذا تقدير، لا قياس.',
  unknown: 'غير معروف',
  '{kcal} kcal / serving': '{kcal} سعرة للحصة',
  'Change undone.': 'تراجعنا عن التعديل.',

  "This example leaves out foods you're allergic to or that don't fit your diet; your plan has others in their place.":
    'حذفنا من المثال ما لا يناسب حساسيتك أو نظامك الغذائي، وستضع خطتك بدائل له.',
  "We can't find this meal": 'الوجبة غير موجودة',
  'Only the amounts change.': 'لن تتغير إلا الكميات.',
  'A real person, not Kivo, checks your food.': 'يراجع طعامك شخص حقيقي، لا كيفو.',
  "We don't check anyone's qualifications. Only send your food summary to someone you know and trust.":
    'لا نتحقق من شهادات أحد. لا ترسل ملخص طعامك إلا إلى شخص تعرفه وتثق به.',
  'Sign in to send a food summary to your dietitian.': 'سجّل الدخول لترسل ملخص طعامك إلى اختصاصي التغذية.',
  "Optional: send your week's summary to a dietitian you work with; they reply with notes and changes for you to approve.":
    'اختياري: أرسل ملخص أسبوعك إلى اختصاصي التغذية، فيرد بملاحظات وتعديلات لا تُطبّق إلا بموافقتك.',
  "To share your food log, open “Your trainer”, enter your dietitian's Velmo code and turn on Food. Then come back here.":
    'شغّل مشاركة الطعام من صفحة «مدربك الشخصي»: أدخل رمز الاختصاصي وشغّل «الطعام»، ثم ارجع إلى هنا.',
  'Weight change: unknown': 'تغيّر الوزن: غير معروف',
  "Photos, meal times and notes aren't sent. You can delete a request any time, and if you stop sharing, all your requests are deleted.":
    'لا نرسل صورًا ولا مواعيد وجبات ولا ملاحظات. يمكنك حذف الطلب في أي وقت، وإيقاف المشاركة يحذف كل الطلبات.',
  'First turn on “Food” for this person under “Your trainer”.':
    'شغّل أولًا مشاركة «الطعام» مع هذا الاختصاصي من صفحة «مدربك الشخصي».',
  'You already have a request waiting with this dietitian.': 'لديك طلب بانتظار رد هذا الاختصاصي.',
  'We add up only the amounts we know, so foods without data can make the comparison less exact.':
    'نجمع القيم المعروفة فقط، فقد لا تكون المقارنة دقيقة إن نقصت بيانات بعض الأطعمة.',
  'Ask your dietitian to check this': 'اطلب مراجعة من اختصاصي التغذية',
  'This is an estimate, not a diagnosis. If you have symptoms or an illness, ask a doctor.':
    'هذا تقدير وليس تشخيصًا. إن كانت لديك أعراض أو مرض فاسأل طبيبًا.',
  "You see a range because some portions are estimates. Food you didn't log isn't counted.":
    'نعرض نطاقًا لا رقمًا واحدًا لأن بعض الكميات تقديرية. ولا يدخل فيه الطعام الذي لم تسجّله.',
  '{slot}: already logged': '{slot}: الوجبة مسجّلة من قبل',
  "We don't know whether it has {allergen}. Check the ingredients.":
    'لا نعرف إن كان هذا الطعام يحتوي على {allergen}. راجع المكونات.',
  "Only adults who use smart targets get calorie suggestions from their weight trend. We don't give any during pregnancy, while breastfeeding, or with an illness or treatment that needs a doctor's advice.":
    'لا نقترح تعديل السعرات بحسب اتجاه وزنك إلا للبالغين الذين يستخدمون الأهداف الذكية. ولا نقترحه أثناء الحمل أو الرضاعة، أو عند وجود حالة صحية أو علاج يحتاج إلى مختص.',
  'Each change needs my OK': 'كل تعديل بموافقتي',
  "Confirm a day only when all meals, drinks, oil and snacks are logged. If you change a day, confirm it again. Today doesn't count yet, and we don't count a missing day as a day without food.":
    'لا تؤكّد يومًا إلا إذا سجّلت فيه كل الوجبات والمشروبات والزيوت والوجبات الخفيفة. إن عدّلت يومًا، فأكّده مجددًا. اليوم الحالي غير محسوب بعد، ولا نحسب اليوم الناقص كأنك لم تأكل فيه.',
  "This doesn't measure how much energy your body burns, and isn't a diagnosis.":
    'هذا ليس قياسًا لما يحرقه جسمك ولا تشخيصًا.',
  'We removed the targets that we calculated. Enter the numbers from your doctor or dietitian.':
    'أزلنا الأهداف التي حسبناها. أدخل الأرقام التي حددها طبيبك أو اختصاصي التغذية.',
  'Pause, fasting, medical care': 'إيقاف مؤقت، صيام، متابعة مختص',
  "An illness or treatment that needs a doctor's advice": 'حالة صحية أو علاج يحتاج إلى مختص',
  'Gradual loss': 'إنقاص تدريجي',
  'Targets never change on their own; everything needs your OK.':
    'لا تتغير الأهداف من تلقاء نفسها؛ كل شيء بموافقتك.',
  'No change needed': 'لا حاجة إلى تغيير',
  'Fasting changes your weight from day to day, so the check pauses during Ramadan and starts again by itself afterwards.':
    'الصيام يغيّر وزنك من يوم إلى آخر، لذلك تتوقف المراجعة في رمضان وتعود وحدها بعده.',
  "The check is paused. Turn on “Suggest calorie changes” above. If it's already on, look at how your targets were set: those you set yourself or got from a doctor or dietitian stay as they are.":
    'المراجعة متوقفة. شغّل «اقترح تعديل السعرات» أعلاه. وإن كان مفعّلًا بالفعل، فراجع طريقة تحديد أهدافك: ما حددته بنفسك أو حدده المختص يبقى كما هو.',
  'Fewer calories would take you below the safe limit. Talk to a doctor or dietitian about your target.':
    'إن خفضنا سعراتك أكثر، أصبحت تحت الحد الآمن. راجع هدفك مع طبيب أو اختصاصي تغذية.',
  'Your calories can stay as they are.': 'لا تحتاج سعراتك إلى تعديل.',
  'You chose “prefer not to say”, which is fine. We need your sex to estimate your calories and plan your meals. Choose it here if you like, or go on with your own targets and no meal plan.':
    'اخترت «أفضّل عدم الإجابة»، وهذا حقك. يختلف حساب السعرات وخطة الطعام بين الرجل والمرأة: اختر هنا إن أردت، أو تابع بأرقام تحددها بنفسك، من دون خطة طعام.',
  "Only have the calories? Leave the rest empty, and we'll work it out from them.":
    'لديك السعرات وحدها؟ اترك الباقي فارغًا، وسنحسبه منها.',
  "We'll compare your food with the vitamins and minerals you need now. Your doctor must set your calories: enter the number they give you.":
    'سنقارن ما في طعامك من فيتامينات ومعادن بما تحتاجين إليه الآن. أما السعرات فيجب أن يحددها طبيبك أو طبيبتك: أدخلي الرقم الذي حُدّد لك.',
  'Lactose intolerant': 'لا أتحمل اللاكتوز',
  ' · no pork, no alcohol, no gelatine of unknown origin. This never changes.':
    ' • بلا لحم خنزير ولا كحول ولا جيلاتين مجهول المصدر. هذا لا يتغيّر.',
  'Copied to {day} ✓': 'نُسخت إلى: {day} ✓',
  'Cuisines you like': 'ما البلدان التي تحب طعامها؟',
  'Dislikes · favourite cuisines': 'ما لا تحبه • بلدان تحب طعامها',
  "Dislikes: {n} · your country's food": 'ما لا تحبه: {n} · طعام بلدك',
  'Dislikes: {n} · favourite cuisines: {m}': 'ما لا تحبه: {n} · بلدان تحب طعامها: {m}',
  "Foods you don't like": 'أطعمة لا تحبها',
  "Something isn't right. Go back and check your answers.": 'توجد قيمة غير صحيحة. راجع الخطوات.',
  "We can't calculate your calories safely, so a doctor or dietitian sets them. You can already log your food and see its vitamins and minerals.":
    'لا يمكننا حساب سعراتك بأمان، فيحددها طبيب أو اختصاصي تغذية. ويمكنك من الآن تسجيل طعامك ومعرفة ما فيه من فيتامينات ومعادن.',
  'While you are pregnant or breastfeeding, a doctor or dietitian sets your calories. You can already log your food and see which vitamins and minerals you need.':
    'مع الحمل أو الرضاعة يحدد سعراتك طبيب أو اختصاصي تغذية. ويمكنك من الآن تسجيل طعامك ومعرفة ما تحتاجين إليه من فيتامينات ومعادن.',
  'This is a rough number. You need more water in the heat and when you sweat.':
    'رقم تقريبي. في الحر ومع التعرق تحتاج إلى ماء أكثر.',
  'Water, from drinks and food: about {amount} L': 'الماء من الشراب والطعام: نحو {amount} لتر',
  "Your body needs at least this many calories, so we'll keep your weight steady.":
    'يحتاج جسمك إلى هذه السعرات على الأقل، لذا سيكون هدفك تثبيت وزنك.',
  'Data from your health app makes the estimate better, but not exact.':
    'قد تفيد بيانات تطبيق الصحة في التقدير، لكنها لا تضمن الدقة.',
  "This is a starting estimate. Log your weight and food for two weeks, and we'll suggest a small change if you need one. Nothing changes without your OK.":
    'هذا تقدير أولي. سجّل وزنك وطعامك لمدة أسبوعين، وسنقترح تعديلًا صغيرًا عند الحاجة. ولن يتغير شيء من دون موافقتك.',
  'Nothing changes on its own: every suggestion waits for your OK, and you can undo it. We never go below a safe number of calories.':
    'لا يتغير شيء من تلقاء نفسه: كل اقتراح ينتظر موافقتك، ويمكنك التراجع عنه. ولن ننزل أبدًا تحت الحد الآمن للسعرات.',
  "So plans and swaps never include food you don't eat or are allergic to.":
    'لتخلو الخطة والبدائل مما لا تأكله ومما يسبب لك حساسية.',
  'So the numbers fit your body. Nothing changes without your OK.':
    'لتناسب الأرقام جسمك. ولا يتغير شيء دون موافقتك.',
  'We work out your calories with the Mifflin equation, and plan 1.6 to 2 g of protein per kg of your weight, depending on your goal. To lose or gain weight, calories change by 10%, or by as much as your weekly pace needs. Protein and carbs count as 4 kcal a gram, fat as 9. You can change all your targets: these are estimates, not measurements of your body.':
    'نحسب السعرات بمعادلة Mifflin، والبروتين من ١٫٦ إلى ٢ غرام لكل كيلوغرام من وزنك بحسب هدفك. ولإنقاص وزنك أو زيادته، نغيّر السعرات بنسبة ١٠٪ أو حسب السرعة التي اخترتها. في غرام البروتين أو الكربوهيدرات ٤ سعرات، وفي غرام الدهون ٩. يمكنك تغيير أهدافك كلها: هذه تقديرات لا قياسات لجسمك.',
  'The equation adds 5 kcal for men and takes off 161 for women, as in the study it comes from. Choose the one that fits you, or use your own targets. We never guess your sex from your name or photo.':
    'المعادلة تضيف ٥ سعرات للرجال وتطرح ١٦١ سعرة للنساء، كما في الدراسة التي أُخذت منها. اختر ما يناسبك، أو اكتب أهدافك بنفسك. لا نخمّن جنسك أبدًا من اسمك أو صورتك.',
  "I'd rather not choose": 'أفضّل ألا أختار',
  'My doctor or dietitian gave me these targets': 'هذه الأهداف حددها مختص يتابعني',
  "Your usual training is already counted, so don't add exercise calories. Watch how your weight changes over weeks, not from one day to the next.":
    'تمرينك المعتاد محسوب بالفعل، فلا تضف سعراته مرة أخرى. تابع وزنك على مدى أسابيع، لا في يوم واحد.',
  "If any of these is true for you, we don't calculate targets. You can still enter targets from your doctor or dietitian.":
    'إن انطبقت عليك حالة منها، فلن نحسب لك أهدافًا. ويمكنك إدخال أهداف يحددها مختص.',
  "Log your weight for at least two weeks, and confirm the days when you logged all your food. If your weight isn't moving towards your goal, we'll suggest a small change (usually 100 kcal). Nothing changes without your OK, and you can undo any change.":
    'سجّل وزنك أسبوعين على الأقل، وأكّد الأيام التي سجّلت فيها كل طعامك. إن لم يتجه وزنك نحو هدفك، فسنقترح تعديلًا صغيرًا (غالبًا ١٠٠ سعرة). لا يتغير شيء من دون موافقتك، ويمكنك التراجع عن أي تعديل.',
  'Nothing changes on its own: every suggestion waits for your OK and can be undone.':
    'لا يتغير شيء من تلقاء نفسه: كل اقتراح ينتظر موافقتك ويمكن التراجع عنه.',
  "We can't give you these suggestions now, because of your age or health, or because you set your own numbers.":
    'هذه الاقتراحات غير متاحة لك الآن، بسبب عمرك أو صحتك، أو لأنك حددت أرقامك بنفسك.',
  "We can't calculate targets from these numbers. Check them, or use the targets from your doctor or dietitian.":
    'لا يمكننا حساب أهداف من هذه الأرقام. راجعها، أو استخدم ما حدده لك طبيبك أو اختصاصي التغذية.',
  "We can't safely calculate targets for you. Use the ones from your doctor or dietitian; you can still log your food.":
    'لا يمكننا حساب أهداف آمنة لك. استخدم ما حدده لك طبيبك أو اختصاصي التغذية؛ ويمكنك مواصلة تسجيل طعامك.',
  'In your case, your targets have to come from a doctor or dietitian.':
    'في حالتك، يجب أن يحدد أهدافك المختص الذي يتابعك.',
  "Talk to a doctor or dietitian before you start. We won't suggest eating less.":
    'استشر طبيبًا أو اختصاصي تغذية قبل أن تبدأ. لن نقترح عليك تقليل طعامك.',
  "The calories and the macros don't match. Check both.":
    'السعرات والمغذيات الكبرى غير متوافقة. راجعهما معًا.',
  "These macros don't add up to your calories. Change the numbers.":
    'مجموع هذه المغذيات لا يوافق السعرات. راجع الأرقام.',

  'Your doctor or dietitian sets your target. Once you have it, enter it in “My targets”.':
    'يحدد هدفك الطبيب أو اختصاصي التغذية. حين تحصل عليه، أدخله في «أهدافي».',
  'Your phone understands everyday requests. Unclear ones go to Smart Kivo.':
    'يفهم هاتفك الطلبات المعتادة. وما لا يفهمه يذهب إلى كيفو الذكي.',
  'OK, rebuild my plan': 'أوافق، جهّز خطة جديدة',
  'Plants have no vitamin B12. Without meat, fish, eggs or dairy you need a supplement; ask your doctor how much.':
    'لا تحتوي النباتات على فيتامين ب١٢. من دون اللحوم والأسماك والبيض والألبان تحتاج إلى مكمل؛ اسأل طبيبك عن الجرعة.',
  'Vitamin D is hard to get from food alone. A little sun on your arms helps, or a supplement if your doctor advises it.':
    'يصعب الحصول على فيتامين د من الطعام وحده. يساعدك تعريض ذراعيك للشمس قليلًا، أو مكمل غذائي إن نصحك به طبيبك.',
  "Plans are estimates from USDA data and recipes from the Arab world and beyond. All are halal and leave out what you're allergic to. If you have an illness, ask a doctor or dietitian.":
    'الخطة تقديرية ومحسوبة من بيانات USDA ووصفات عربية وعالمية، كلها حلال وخالية مما يسبب لك حساسية. إن كان لديك مرض، فاسأل طبيبًا أو اختصاصي تغذية.',
  'In your case, a doctor or dietitian should set your calories, not the app. Stop the automatic estimate and remove the meal plan we made?':
    'في هذه الحالة يحدد الطبيب أو اختصاصي التغذية سعراتك، لا التطبيق. هل نوقف حساب السعرات التلقائي ونزيل خطة الطعام التي أعددناها؟',
  "It's not about me": 'لا أقصد نفسي',
  "No foods fit your settings. Try a bigger budget, more cooking time or fewer dislikes. We'll still leave out what you're allergic to.":
    'لا يوجد طعام مناسب. جرّب ميزانية أكبر أو وقت طبخ أطول أو قائمة أقصر لما لا تحبه. ولن نضيف ما لديك حساسية منه.',
  "Smart Kivo isn't answering right now. Try the quick buttons.":
    'كيفو الذكي غير متاح الآن. جرّب الأزرار السريعة.',

  'Enter a price up to {max}.': 'اكتب سعرًا لا يزيد على {max}.',
  "The amounts fit the recipes you chose. Check what you have at home first. Some foods weigh less or more once they're cooked.":
    'الكميات حسب الوصفات التي اخترتها. راجع ما لديك قبل الشراء، وتذكّر أن وزن الطعام يتغير بعد الطبخ.',
  "Allergens: check every ingredient and pack. Unknown doesn't mean safe.":
    'الحساسية: راجع كل مكوّن وعبوته؛ «غير معروف» لا تعني أنه آمن.',
  "A value that's missing for one ingredient is missing for the whole recipe. These numbers are estimates. Check the ingredients for allergens yourself.":
    'القيمة الناقصة في أحد المكونات تبقى ناقصة في الوصفة كلها. هذه الأرقام تقديرية. راجع مسببات الحساسية في المكونات بنفسك.',
  "This is a high dose to take every day for a long time. Take it only under a doctor's care.":
    'هذه الجرعة عالية إذا أُخذت يوميًا لمدة طويلة. لا تأخذها دون متابعة طبيب.',
  "We don't tell you which supplements to take. Take high doses (vitamin D, iron, zinc, 5 mg folic acid) only if a doctor tells you to.":
    'لا نحدد لك المكملات التي تتناولها. لا تأخذ الجرعات العالية (فيتامين د، حديد، زنك، حمض الفوليك ٥ مجم) إلا إذا وصفها لك طبيب.',
  "We search Open Food Facts (millions of products). If your product isn't there, take a photo of the label or type in its numbers.":
    'نبحث في Open Food Facts (ملايين المنتجات). إن لم تجد منتجك، فالتقط صورة للملصق أو اكتب قيمه الغذائية.',
  "Products that aren't halal don't appear in the app.": 'لا تظهر في التطبيق منتجات غير حلال.',
  "Check the pack for allergens: a scan can't promise that there are none. We don't show products that aren't halal.":
    'راجع مسببات الحساسية على العبوة؛ فتصوير الباركود لا يؤكد خلو المنتج منها. ولا نعرض المنتجات غير الحلال.',
  'Remove the photo': 'أزل الصورة',
  "We can't read labels right now. Type the numbers from the pack.":
    'لا يمكننا قراءة الملصقات الآن. اكتب الأرقام من العبوة.',
  'I agree to send this photo so that AI can read the label':
    'أوافق على إرسال هذه الصورة إلى الذكاء الاصطناعي لقراءة الملصق',
  'Sodium (mg), not salt': 'صوديوم (مجم)، وليس الملح',
  "If you don't know a number, leave it empty; empty doesn't mean zero.":
    'اترك ما لا تعرفه فارغًا؛ فالفارغ لا يعني صفرًا.',
  'We need your permission to use the camera. You can also choose a photo, or type the numbers from the label.':
    'نحتاج إلى إذنك لاستخدام الكاميرا. ويمكنك أيضًا اختيار صورة، أو كتابة الأرقام من الملصق.',
  "This is what we read in your photo. Compare every number and unit with the label, and correct what's wrong before you save.":
    'هذا ما قرأناه في صورتك. قارن كل رقم ووحدة بالملصق، وصحّح أي خطأ قبل الحفظ.',
  "We can't read the label right now. Your photo and what you typed are still here, so you can enter the rest yourself.":
    'لا يمكننا قراءة الملصق الآن. صورتك وما كتبته ما زالا هنا، فأكمل الباقي بنفسك.',
  "This product isn't halal ({label}), so it isn't available in the app.":
    'هذا المنتج غير حلال ({label})، لذا فهو غير متوفر في التطبيق.',
  'We found the product, but some of its values are missing. Fill them in from the pack.':
    'وجدنا المنتج، لكن بعض قيمه ناقصة. أكملها من العبوة.',
  'Something is wrong with the numbers we have for this product. Compare them with the pack before you save.':
    'يبدو أن في أرقام هذا المنتج خطأ. قارنها بالعبوة قبل الحفظ.',
  "We don't know this product yet. Take a photo of the nutrition table or type in its numbers, and we'll know the product next time.":
    'لا نعرف هذا المنتج بعد. صوّر جدول القيم الغذائية أو اكتب قيمه، وستجد المنتج في المرة القادمة.',
  "We can't search right now; you may be offline. Type in the numbers from the pack.":
    'لا يمكننا البحث الآن، ربما لانقطاع الإنترنت. اكتب القيم من العبوة.',
  "That isn't halal ({label}), so it can't be saved.": 'هذا غير حلال ({label})، لذا لن نحفظه.',
  "AI isn't available right now. Search for the food and log it.":
    'الذكاء الاصطناعي غير متاح الآن. ابحث عن الطعام وسجّله.',
  "Your photo or description goes to {provider} for analysis. The photo isn't kept in your log.":
    'تُرسل الصورة أو الوصف إلى {provider} للتحليل، ولا تُحفظ الصورة في سجلك.',
  'e.g. the chicken was fried, not grilled, and two plates of rice':
    'مثلًا: الدجاج مقلي وليس مشويًا، والأرز طبقان',
  "A photo can't show the oil or the exact weight. Adjust the grams below for a better estimate.":
    'الصورة لا تُظهر الزيت ولا الوزن بدقة. صحّح الوزن بالغرام أدناه ليصبح التقدير أدق.',
  'Anything missing? Add it:': 'هل ينقص شيء؟ أضفه:',
  "Just checking (won't count)": 'للاطلاع فقط (لن تُحسب)',
  'Anything wrong? Tell us in your own words': 'هل هناك خطأ؟ اكتب التصحيح',
  "We couldn't see any food. Try a clearer photo from above.":
    'لم نرَ طعامًا في الصورة. التقط صورة أوضح للطبق من أعلى.',
  "We left out what isn't halal; the app doesn't log non-halal food or drink.":
    'استبعدنا طعامًا أو شرابًا غير حلال؛ فالتطبيق لا يسجّل إلا الحلال.',
  "Your weight is falling faster than is good for you, so you need more food. If you don't know why it's falling, ask a doctor.":
    'ينخفض وزنك أسرع مما ينبغي، فجسمك يحتاج إلى طعام أكثر. إن لم يكن السبب واضحًا، فاسأل طبيبًا.',
  'We send the photo to {provider} only to read the label. Check the numbers before you log them.':
    'تُرسل الصورة إلى {provider} لقراءة الملصق فقط. راجع الأرقام قبل التسجيل.',
  'Analysing your food…': 'جارٍ تحليل الطعام…',
  "We work out what you're eating and how much, then look up each food in our list.":
    'نحدّد ما في طبقك وكميته، ثم نبحث عن كل صنف في قائمتنا.',
  'Sign in to describe your food to AI, or search for the food and log it.':
    'سجّل الدخول لتصف طعامك للذكاء الاصطناعي، أو ابحث عن الطعام وأضفه.',
  'e.g. 2 eggs, 2 slices of toast and some cheese': 'مثلًا: بيضتان وشريحتا توست وقطعة جبن أبيض',
  'Recipe deleted. Meals you logged from it stay as they are.':
    'حُذفت الوصفة. تبقى الوجبات التي سجّلتها منها كما هي.',
  'You have 50 recipes, which is the limit. Delete one to add another.':
    'بلغت ٥٠ وصفة، وهذا هو الحد. احذف واحدة لتضيف وصفة جديدة.',
  'Recipe saved. Meals you logged before stay as they were.': 'حُفظت الوصفة. تبقى الوجبات السابقة كما كانت.',
  'Your goal, daily targets, plan settings and food grades, and the nutrients we have too little data for':
    'هدفك وأهداف يومك، وإعدادات خطتك، وتقييم طعامك، والعناصر الغذائية التي بياناتها ناقصة',
  'For more of this nutrient:': 'أطعمة غنية بهذا العنصر:',
  'A complete protein has enough of every amino acid you need to build muscle.':
    'في البروتين الكامل ما يكفي من كل الأحماض الأمينية الأساسية التي يحتاج إليها جسمك.',
  "A protein's quality depends on its amino acids and on how well you digest it. The number on the Food page is an estimate of how much your body can use, not a measurement.":
    'تعتمد جودة البروتين على أحماضه الأمينية وسهولة هضمه. والرقم في صفحة الطعام تقدير لما يمكن أن يستفيد منه جسمك، وليس قياسًا.',
  "Say it your way: “I'm allergic to eggs and want to spend 100 a day”":
    'قل ما تريد بكلماتك: «لدي حساسية من البيض وأريد أن أنفق ١٠٠ في اليوم»',
  'Training days get more calories and rest days a bit fewer; the weekly average stays the same.':
    'نزيد السعرات في أيام التمرين ونقللها قليلًا في أيام الراحة، ويبقى متوسط الأسبوع كما هو.',
  "Your new plan is ready. Today's meals stay as they are.": 'خطتك الجديدة جاهزة، وتبقى وجبات اليوم كما هي.',
  'Calories are more than 10% off your target on {days}. “New plan” below brings them closer.':
    'تختلف السعرات عن هدفك بأكثر من ١٠٪ في {days}. اضغط «خطة جديدة» في الأسفل لتقترب من هدفك.',
  'No food in this plan comes up often enough to cook once for the whole week.':
    'لا يتكرر في هذه الخطة طعام بما يكفي لتطبخه دفعة واحدة للأسبوع كله.',
  'Swaps that fit your preferences, with about the same calories.':
    'بدائل تناسب تفضيلاتك، بالسعرات نفسها تقريبًا.',
  'Sign in to use Smart Kivo. Everyday requests work without an account.':
    'يحتاج كيفو الذكي إلى تسجيل الدخول. الطلبات المعتادة تعمل دون حساب.',
  "Only your carbs change; protein and fat stay the same. We'll look again in a week. You can undo this until your targets change again.":
    'التعديل يغيّر الكربوهيدرات فقط؛ ويبقى البروتين والدهون كما هما. نراجع مجددًا بعد أسبوع. ويمكنك التراجع عن هذا التعديل إلى أن تتغير أهدافك مرة أخرى.',
  'If you turn this off, we use the targets you set yourself.':
    'إذا أوقفت هذا الخيار، فسنعتمد الأهداف التي تحددها بنفسك.',
  "To keep you safe, we'll go no faster than {cap}.": 'لسلامتك، لن نتجاوز {cap}.',
  'Where do you shop?': 'أين تتسوق؟',
  'Prices are estimates, and they change. You can enter your own price for any food on its page.':
    'الأسعار تقديرية وتتغير. يمكنك كتابة السعر الذي تدفعه لأي طعام في صفحته.',
  'Digits only, up to 100,000. If you leave the box empty, the plan uses the level you chose above.':
    'أرقام فقط، حتى ١٠٠٬٠٠٠. إن تركت الخانة فارغة، فستتبع الخطة المستوى المختار أعلاه.',
  "Your plans and swaps never include what you're allergic to. Packaged and restaurant food can still contain traces: read the label, or ask.":
    'كل ما لديك حساسية منه لن يظهر أبدًا في الخطط ولا في البدائل. لكن قد تحتوي الأطعمة المعبأة وأطعمة المطاعم على آثار منه: اقرأ الملصق أو اسأل.',
  'I take my lunch with me': 'آخذ غدائي معي',
  'Who cooks?': 'من يطبخ؟',
  'Why do we ask? {reason}': 'لماذا نسأل؟ {reason}',
  "To keep it safe, there's a weekly limit: you lose at most 1% of your weight (never over {loss}), or gain at most 0.5% (never over {gain}).":
    'لسلامتك، لا نخطط لنقص أكثر من ١٪ من وزنك في الأسبوع ({loss} على الأكثر)، ولا لزيادة أكثر من ٠٫٥٪ ({gain} على الأكثر).',
  'The weight change you chose was too fast to be safe, so we use {pace}.':
    'كان وزنك سيتغير أسرع من الحد الآمن، فاعتمدنا {pace}.',
  "We kept your calories at a safe minimum, so you'll lose weight more slowly than you chose.":
    'أبقينا سعراتك عند حد أدنى آمن، لذلك سينقص وزنك بوتيرة أبطأ مما اخترت.',
  'Protein: {grams} g per kg of your weight while you lose weight, to keep your muscle.':
    'البروتين: {grams} جم لكل كجم من وزنك أثناء إنقاصه، لتحافظ على عضلاتك.',
  'Large egg, without shell': 'بيضة كبيرة دون قشر',
  'Baladi bread': 'خبز أسمر',
  'Moving a lot': 'حركة كثيرة',
  'A real person can check your food log': 'شخص حقيقي يراجع طعامك',
  'Leaving out: {value1}': 'سنستبعد من وجباتك: {value1}',
  'Cottage cheese, 1% fat': 'جبن كوتيدج ١٪',
  'Whole-wheat pita (close to baladi bread)': 'خبز عربي من القمح الكامل (قريب من الخبز البلدي)',
  'White pita bread': 'خبز عربي أبيض (بيتا)',
  'Home-made koshary (estimated)': 'كشري بيتي (تقديري)',
  'Molokhia with a little garlic oil (estimated)': 'ملوخية بقليل من الثوم والزيت (قيم تقديرية)',
  "About 80 EGP a day ($1.50): ful with oil, four baladi loaves, two eggs, qarish cheese, lentil soup, rice, koshary made at home and a yogurt. That's about 2,800 kcal and 115 g of protein. Bread on the ration card makes it cheaper still.":
    'نحو ٨٠ جنيهًا مصريًا في اليوم (دولار ونصف): فول بالزيت، و٤ أرغفة بلدية، وبيضتان، وجبن قريش، وشوربة عدس، وأرز، وكشري بيتي، وزبادي. نحو ٢٨٠٠ سعرة و١١٥ جم بروتين. وتقل التكلفة أكثر مع الخبز المدعوم.',
  'About 230 EGP a day ($4.40): eggs, white cheese and milk, a big plate of chicken breast with rice and salad, a tin of tuna, peanuts and two kinds of fruit.':
    'نحو ٢٣٠ جنيهًا في اليوم (٤٫٤ دولار): بيض وجبن أبيض وحليب، وطبق كبير من صدور الدجاج مع الأرز والسلطة، وعلبة تونة، وفول سوداني، ونوعان من الفاكهة.',
  'Iron bisglycinate 25 mg': 'حديد بيسغلايسينات ٢٥ مجم',
  'AI · estimate': 'تقدير بالذكاء الاصطناعي',
  'You can cook': 'تستطيع الطبخ',
  Everything: 'كل شيء',
  'You eat everything': 'تأكل كل شيء',
  'About {value1} kcal a day come from sugar in drinks ({value2}). Drink half as much, or swap one drink a day for one without sugar.':
    'يأتيك نحو {value1} سعرة في اليوم من سكر المشروبات ({value2}). اشرب نصف الكمية فقط، أو اجعل أحد مشروباتك كل يوم دون سكر.',
  '{value1}: this week you got about {value2}% of what you need. Foods that have it: {value3}.':
    '{value1}: حصلت هذا الأسبوع على نحو {value2}٪ من احتياجك. تجده في: {value3}.',
  'Eat beans or lentils with bread or rice, or add an egg or yogurt.':
    'تناول الفول أو العدس مع الخبز أو الأرز، أو أضف بيضة أو كوب زبادي.',
  cheese: 'جبن',
  'On {day} you logged {weight}, far from your usual bodyweight. If it was a mistake, delete it.':
    'وزنك يوم {day} ({weight}) بعيد عن المعتاد. إن كان خطأ، فاحذفه.',
  'Chicken breast, skinless boneless, raw': 'صدر دجاج نيء (فيليه)',
  'Garlic, raw': 'ثوم نيء',
  'Sweet red pepper, raw': 'فلفل أحمر حلو نيء',
  'Parsley, fresh': 'بقدونس طازج',
  'Egg, qarish cheese and bread': 'بيض وجبن قريش وخبز',
  'Blend everything until smooth, adding the water little by little.':
    'اخلط كل شيء في الخلاط حتى ينعم، وأضف الماء شيئًا فشيئًا.',
  'About 130 EGP a day ($2.50): ful, eggs, qarish cheese and baladi bread, then two chicken legs with molokhia and rice, a banana and a yogurt.':
    'نحو ١٣٠ جنيهًا في اليوم (٢٫٥ دولار): فول وبيض وجبن قريش وخبز بلدي، ثم فخذا دجاج مع الملوخية والأرز، وموزة وزبادي.',
  'What most families buy: fresh chicken on most days, some meat or fish, dairy, fruit and vegetables.':
    'مشتريات معظم البيوت: دجاج طازج في أغلب الأيام، وقليل من اللحم أو السمك، وألبان وفاكهة وخضار.',
  dry: 'قبل الطبخ',
  Palm: 'كف اليد',
  Fist: 'قبضة اليد',
  Thumb: 'الإبهام',
  'A full ladle of stew or soup ≈ 200–250 g': 'مغرفة ممتلئة من اليخنة أو الشوربة ≈ ٢٠٠–٢٥٠ جم',
  'A bottle cap ≈ 1 teaspoon of oil': 'غطاء زجاجة ≈ ملعقة صغيرة من الزيت',
  Garlic: 'ثوم',
  'Lactose intolerance: no regular milk': 'عدم تحمّل اللاكتوز: دون حليب عادي',
  'Home cooking with the family': 'طعام البيت مع العائلة',
  'Eating out / delivery': 'أكل خارج البيت أو توصيل',
  'Lunches to take with you': 'غداء تأخذه معك',
  'On your feet at work': 'عمل يتطلب الوقوف',
  'No change for now: either we need a few more workouts to compare, or the last change is still too new.':
    'لا تعديل الآن: إما أن آخر تعديل ما زال حديثًا، أو أننا نحتاج إلى بضعة تمارين أخرى للمقارنة.',
  Describe: 'اكتب وصفًا',
  'Describe it': 'اكتب وصفًا',
  'My foods & recipes': 'أطعمتي ووصفاتي',
  'Packaged products · Open Food Facts · check the pack': 'منتجات معبأة • Open Food Facts • راجع العبوة',
  'With your hand or a scale': 'بيدك أو بالميزان',
  'Worth a look: {count}': 'يحتاج إلى انتباهك: {count}',
  'I ate it': 'تناولتها',
  'No {slot} logged': '{slot}: لا شيء مسجّل',
  'Healthier swaps for the same meal': 'بدائل أفضل لصحتك في الوجبة نفسها',
  '{known} of {all} values known for this portion': 'القيم المعروفة في هذه الكمية: {known} من {all}',
  'The percentages show how much of your daily need this covers, going by your age and sex.':
    'تبيّن النسب كم تغطي هذه الكمية من احتياجك اليومي، حسب عمرك وجنسك.',
  'With a scale, cups and spoons, or your hand': 'بالميزان أو بالكوب والملعقة أو بيدك',
  'Weigh the empty pot once and write its weight down.': 'زِن قِدر الطبخ فارغة مرة واحدة واكتب وزنها.',
  'Diabetes, or another special case?': 'هل لديك مرض السكري أو حالة خاصة أخرى؟',
  'Kidney disease, eating disorder, weight-loss surgery…': 'مرض في الكلى، اضطراب أكل، جراحة لإنقاص الوزن…',
  "You told Kivo that you have one of these. If that's wrong, switch it off.":
    'أخبرت كيفو بأن لديك إحدى هذه الحالات. إن لم يكن ذلك صحيحًا فأوقفها.',
  'A balanced plate, measured with your hand': 'وجبة متوازنة تقيسها بيدك',
  'Fats: 1–2 thumbs (oil, tahini, nuts).': 'الدهون: بحجم إبهام أو إبهامين (زيت، طحينة، مكسرات).',
  'Is it a food we already have? Link the barcode to it': 'هل هذا الطعام موجود في التطبيق؟ اربط الباركود به',
  'Read the label': 'اقرأ الملصق',
  'Weight of what you ate (g)': 'وزن الحصة التي أكلتها (جم)',
  Found: 'وجدناه',
  'I checked everything against the pack: the name, the numbers and their units, the amount they refer to (such as 100 g), and the serving weight.':
    'راجعت كل شيء على العبوة: الاسم، والأرقام ووحداتها، والكمية التي حُسبت لها، ووزن الحصة.',
  "Couldn't open the photo. Try a smaller one, or type the numbers from the pack.":
    'لم نتمكن من فتح الصورة. جرّب صورة أصغر أو أدخل القيم بنفسك.',
  "Couldn't link this barcode to the food. Try again.": 'لم نتمكن من ربط الباركود بالطعام. حاول مجددًا.',
  'Check the name, units, serving weight and values. If the label is per 100 ml, add the density (about 1 for drinks). All correct? Save again.':
    'راجع الاسم والوحدات ووزن الحصة والقيم. إن كانت القيم لكل ١٠٠ مل، فأدخل الكثافة (نحو ١ للمشروبات). إن كان كل شيء صحيحًا، فاحفظ مجددًا.',
  'Found it! Compare the values with the pack, then log it.': 'وجدناه! قارن القيم بما على العبوة ثم سجّله.',
  "That isn't a valid barcode. One of its digits may be wrong.": 'راجع الباركود، فقد يكون فيه رقم خاطئ.',
  'We estimated this portion from a photo: {low}–{high} kcal. Weigh the food if you can, and correct the grams here.':
    'تقدير من صورة: {low}–{high} سعرة. زِن الطعام إن أمكن، وصحّح الغرامات هنا.',
  'Estimate for this portion: {low}–{high} kcal. If you know the grams, enter them here.':
    'تقدير لهذه الحصة: {low}–{high} سعرة. إن كنت تعرف الغرامات فاكتبها هنا.',
  'Pick the right food': 'اختر الطعام المطابق',
  'Take the photo from above, in good light': 'التقط الصورة من أعلى في إضاءة جيدة',
  'Describe your food without AI': 'صِف طعامك دون ذكاء اصطناعي',
  'Found: {food}': 'وجدنا: {food}',
  'Describe your food to the AI': 'صِف طعامك للذكاء الاصطناعي',
  'Check the grams before logging; amounts without a weight are estimates.':
    'راجع الغرامات قبل أن تسجّل؛ الكميات التي لم تكتب وزنها تقديرية.',
  'Answer in your own words': 'أجب بكلماتك',
  'Saved with your recent estimates, but not counted in your food':
    'حُفظت الوجبة في تقديراتك الأخيرة، ولم تُضف إلى سجل طعامك',
  "We don't know these foods. Try clearer names.": 'لم نتعرّف على هذه الأطعمة. جرّب اسمًا أوضح.',
  'These macros come to about {sum} kcal.': 'مجموع هذه المغذيات نحو {sum} سعرة.',
  "The macros add up to {sum} kcal, but you entered {kcal}. They're more than 15% apart, so one number is probably wrong.":
    'مجموع المغذيات {sum} سعرة، والمكتوب {kcal}. الفرق أكثر من ١٥٪، فالأرجح أن أحد الأرقام خاطئ.',
  'Free, works offline · type it or use the keyboard mic':
    'مجاني ودون إنترنت • اكتب أو استخدم ميكروفون لوحة المفاتيح',
  "Remove what you've bought": 'أزل ما اشتريته',
  "Your list is full. First remove what you've bought.": 'قائمة مشترياتك ممتلئة. أزل أولًا ما اشتريته.',
  'For each ingredient, choose raw or cooked, as you weighed it. Enter only the oil that stays in the food, and count it once.':
    'اختر المكوّن نيئًا أو مطبوخًا، كما وزنته. وسجّل فقط الزيت الذي يبقى في الطعام، ولا تسجّله مرتين.',
  '{kcal} kcal and {protein} g protein left': 'بقي لك {kcal} سعرة و{protein} جم بروتين',
  'Meal name, e.g. My usual breakfast': 'اسم الوجبة، مثلًا: فطوري المعتاد',
  Free: 'مجاني',
  'No {slot} logged the day before': '{slot}: لا شيء مسجّل في اليوم السابق',
  'Add it': 'أضفه',
  "You've reached the limit of 100 supplements. Remove one first.": 'بلغت الحد: ١٠٠ مكمل. أزل واحدًا أولًا.',
  'µg folic acid': 'ميكروغرام حمض الفوليك',
  'Example: vitamin D 1000 IU = 25 µg. Enter folic acid in µg (1 mg = 1000 µg).':
    'مثال: فيتامين د ١٠٠٠ IU = ٢٥ ميكروغرامًا. أدخل حمض الفوليك بالميكروغرام (١ مجم = ١٠٠٠ ميكروغرام).',
  'This amount is too large. Check the label.': 'هذه الكمية كبيرة جدًا. راجع الملصق.',
  'kcal eaten': 'سعرة أكلتها',
  'Nutrients compared with the reference amount: {names}':
    'العناصر الغذائية مقارنةً بالكمية المرجعية: {names}',
  'Leftovers are fine the next day': 'يمكنك أن تأكل في اليوم التالي ما تبقّى من الطعام',
  "That change is outside the safe limits, so we can't make it.":
    'هذا التعديل خارج الحدود الآمنة، ولا يمكن تطبيقه.',
  'Changes made. You can undo them any time.': 'طبّقنا التعديلات. يمكنك التراجع في أي وقت.',
  'No full days logged yet. We need at least 3 days of food for a useful summary.':
    'لم تسجّل أيامًا كاملة بعد. نحتاج إلى ٣ أيام مسجّلة على الأقل ليكون الملخص مفيدًا.',
  "You haven't logged enough food for this number yet.": 'لم تسجّل بعد طعامًا يكفي للحساب.',
  "Nothing unusual in what you logged. You may still be short of a nutrient, or have eaten things that you didn't log.":
    'لا شيء لافت فيما سجّلته. لكن ربما ينقصك عنصر غذائي، أو أكلت شيئًا لم تسجّله.',
  'My logged food': 'طعامي المسجّل',
  'Add your age and sex so we can pick the right reference amounts.':
    'أضف عمرك وجنسك لنختار الكميات المرجعية المناسبة لك.',
  'Add age and sex': 'أضف عمرك وجنسك',
  "To compare, we need at least 3 days with all your food logged. A day far below your calorie target doesn't count, and today counts once it's over.":
    'للمقارنة نحتاج إلى ٣ أيام على الأقل سجّلت فيها كل طعامك. واليوم الذي تقل سعراته كثيرًا عن هدفك لا يُحسب، أما اليوم الحالي فيُحسب بعد أن ينتهي.',
  'Weekly summary and tips': 'ملخص أسبوعي ونصائح',
  'Remove {name}': 'أزل {name}',
  'Or pick the ingredients yourself': 'أو اختر المكونات بنفسك',
  'Most used': 'الأكثر استخدامًا',
  'Suggest meals': 'اقترح وجبات',
  "We didn't understand that. Pick the ingredients below.": 'لم نفهم الجملة. اختر المكونات من القائمة أدناه.',
  'Added {items}. Check the amounts below.': 'أضفنا {items}. راجع الكميات في الأسفل.',
  'Nothing cheaper is left that gives you as much protein. For a cheaper plan, choose a lower budget.':
    'لا توجد بدائل أرخص تمنحك القدر نفسه من البروتين. إن أردت خطة أرخص، فاختر ميزانية أقل.',
  'Use the swaps all week': 'طبّق البدائل على الأسبوع',
  'This day is over your budget. Try “Make it cheaper” below.':
    'وجبات هذا اليوم أغلى من ميزانيتك. جرّب «اجعلها أرخص» في الأسفل.',
  "The day's calories fit your target now": 'أصبحت سعرات اليوم مناسبة لهدفك',
  'The cheaper foods are now in your plan': 'البدائل الأرخص في خطتك الآن',
  "You logged {kcal} kcal today that aren't in the plan. Adjust your remaining meals to stay on target?":
    'سجّلت اليوم {kcal} سعرة ليست في الخطة. هل نعدّل بقية وجباتك لتبقى ضمن هدفك؟',
  'Tell us a little about your body, the food you like, your budget and your day. It takes just 3 minutes.':
    'حدّثنا قليلًا عن جسمك وميزانيتك ونظام يومك وما تحبه من طعام. ٣ دقائق فقط.',
  'Build my week': 'جهّز خطة الأسبوع',
  'Remove from the log': 'أزلها من السجل',
  'Untick {food}': 'أزل علامة الصح: {food}',
  'Choose milk and cheese that say “pasteurised” on the pack.': 'اختاري حليبًا وجبنًا كُتب عليهما «مبستر».',
  "Your weight is low for your height. If it's falling and you don't know why, see a doctor.":
    'وزنك قليل بالنسبة إلى طولك. إذا كان ينقص ولا تعرف السبب، فراجع طبيبًا.',
  'Or type a daily budget ({currency})': 'أو اكتب ميزانية يومية ({currency})',
  'The plan is over your daily budget on average. Try “Make it cheaper” below.':
    'تتجاوز الخطة في المتوسط ميزانيتك اليومية. جرّب «اجعلها أرخص» في الأسفل.',
  'Some meals are empty: your allergies and preferences leave too few foods. To change a preference, use “Change it in your own words” below.':
    'بعض الوجبات فارغة: لم تترك الحساسيات والتفضيلات إلا أطعمة قليلة. يمكنك تغيير أحد تفضيلاتك من «عدّلها بكلماتك» في الأسفل.',
  'The amounts are approximate. Rice, pasta, beans and lentils are weighed dry.':
    'الكميات تقريبية. الأرز والمعكرونة والبقول بوزنها وهي جافة.',
  'The amounts are approximate. Rice, pasta, beans and lentils are weighed dry. Meat and chicken are weighed cooked, so buy a little more of them.':
    'الكميات تقريبية. الأرز والمعكرونة والبقول بوزنها وهي جافة، واللحم والدجاج بعد الطبخ، فاشترِ منهما أكثر قليلًا.',
  'Cook these amounts on these days and keep the food in the fridge for up to {days}. The weights are for cooked food.':
    'اطبخ هذه الكميات في أيامها، واحفظها في الثلاجة {days} على الأكثر. الأوزان بعد الطبخ.',
  'Nothing else fits your settings.': 'لا يوجد بديل يناسب إعداداتك.',
  'To send your request to the AI provider, we first need your consent on the Kivo page.':
    'وافق أولًا من صفحة كيفو على إرسال طلبك إلى مزوّد الذكاء الاصطناعي.',
  "You've changed your targets since then, so we can't undo this. Change them yourself in “My targets”.":
    'غيّرت أهدافك بعد هذا التعديل، فلا يمكننا التراجع عنه. يمكنك تغييرها بنفسك في «أهدافي».',
  'Undo last change': 'تراجع عن آخر تعديل',
  'More data needed': 'نحتاج إلى بيانات أكثر',
  'To suggest a change, we need your weight on at least 6 of the last 21 days, and a confirmed food log for at least 10 of them.':
    'حتى نقترح تعديلًا، نحتاج من آخر ٢١ يومًا إلى وزنك في ٦ أيام على الأقل، وتأكيدك لسجل الطعام في ١٠ أيام على الأقل.',
  'This suggestion comes from your weight trend. Illness, travel, water retention, a new scale or creatine can change the trend too. If any of these applies to you now, pause the check.':
    'يستند هذا الاقتراح إلى اتجاه وزنك. قد يتغيّر الاتجاه بسبب المرض أو السفر أو احتباس الماء أو ميزان جديد أو الكرياتين؛ إن انطبق عليك شيء من ذلك الآن، فأوقف المراجعة مؤقتًا.',
  'We took these from your profile. Fix anything that changed.':
    'هذه بياناتك المسجّلة لدينا. صحّح ما تغيّر منها.',
  'Lose fat': 'إنقاص الدهون',
  'Keep my weight': 'تثبيت الوزن',
  'Choose “man” or “woman” so we can calculate your calories, or continue with your own numbers.':
    'اختر «رجل» أو «امرأة» لنحسب السعرات، أو تابع بأرقامك.',
  'Choose your goal.': 'اختر هدفك.',
  'How we got this': 'كيف حسبناها',
  "Your watch's numbers are part of this estimate. Watches can count too much or too little.":
    'أرقام ساعتك جزء من هذا التقدير، وقد تكون أعلى من الحقيقة أو أقل.',
  'Yes, suggest changes': 'نعم، اقترح تعديلات',
  'So that we can calculate how many calories you burn and set a safe calorie target.':
    'لنحسب ما يحرقه جسمك ونضع هدفًا آمنًا.',
  'Remove the calculated targets': 'أزل الأهداف المحسوبة',
  'My own numbers': 'أرقامي الخاصة',
  'Weight-loss surgery': 'عملية تكميم المعدة أو ما يشبهها',
  'Check these numbers.': 'راجع هذه الأرقام.',
  'Which number should we use to calculate your calories?': 'أي رقم نعتمد عليه في حساب سعراتك؟',
  'Fill in your weight, height and activity, then choose which number we should use to calculate your calories. Or set your own targets.':
    'أدخل وزنك وطولك ونشاطك، ثم اختر الرقم الذي نحسب به سعراتك، أو حدّد أهدافك بنفسك.',
  '{confirmed} of {days} days confirmed': 'أيام مؤكدة: {confirmed} من {days}',
  Reviewed: 'راجعته',
  "If you agree, we look at your weight and your food about once a week. We need at least two weeks of both, and only count days that you've confirmed as fully logged. If your weight isn't moving towards your goal, we suggest a small change (usually 100 kcal).":
    'إن وافقت، فسنراجع وزنك وطعامك كل أسبوع تقريبًا. نحتاج إلى أن تسجّلهما لمدة أسبوعين على الأقل، ولا نحسب إلا الأيام التي أكّدت أنك سجّلت فيها كل طعامك. وإن لم يتجه وزنك نحو هدفك، فسنقترح تعديلًا صغيرًا (غالبًا ١٠٠ سعرة).',
  'Likely {low}–{high} • some portions are estimates: make them exact':
    'غالبًا بين {low} و{high} • بعض الكميات تقديرية، فصحّحها',
  '“{food}” is a guess, and may be {kcal} kcal off • make it exact':
    '«{food}» بالتقدير، وقد يختلف بنحو {kcal} سعرة • صحّح الكمية',
  'fullness & hormones': 'للشبع والهرمونات',
  "A sample plate: your photo wasn't analysed": 'هذا مثال فقط، ولم تُحلَّل صورة طعامك',
  Indian: 'هندي',
  Bangladeshi: 'بنغلاديشي',
  Peruvian: 'بيروفي',
  Eggplant: 'باذنجان',
  "We'll change:": 'سنغيّر:',
  'About 480 EGP a day ($9): an omelette with cheddar, salmon with basmati rice, a steak with vegetables, Greek yogurt with strawberries, whey protein, almonds and olive oil.':
    'نحو ٤٨٠ جنيهًا في اليوم (٩ دولارات): أومليت بالشيدر، وسلمون مع أرز بسمتي، وستيك مع الخضار، وزبادي يوناني بالفراولة، ومسحوق بروتين، ولوز وزيت زيتون.',
  'Mostly basic foods, with some chicken legs and wings, milk and cheese, cheap fruit and canned fish.':
    'أغذية أساسية في معظمها، مع بعض أفخاذ الدجاج وأجنحته، وحليب وجبن، وفاكهة رخيصة وسمك معلب.',
  'Lean meat and fish on most days, Greek yogurt, nuts, whey protein, imported fruit and olive oil.':
    'لحم قليل الدهن وسمك في معظم الأيام، وزبادي يوناني، ومكسرات، ومسحوق بروتين، وفاكهة مستوردة وزيت زيتون.',
  'No limit: salmon, prime cuts of meat, imported specialities and the best supplements.':
    'دون حدود: سلمون، وأفضل قطع اللحم، وأصناف مستوردة، وأجود المكملات.',
  'International and gym food': 'أطعمة عالمية وأطعمة للرياضيين',
  'Small tea glass ≈ 120–150 ml; Turkish coffee cup ≈ 60–80 ml':
    'كوب الشاي الصغير ≈ ١٢٠–١٥٠ مل؛ فنجان القهوة التركية ≈ ٦٠–٨٠ مل',
  'A meal from what you have at home. Change the amounts if you like.':
    'طبق مما لديك في البيت. عدّل الكميات إن أردت.',
  'Foods from any local market': 'أطعمة متاحة في أي سوق',
  'A plan with cheaper foods': 'خطة بأطعمة أرخص',
  'No snacks': 'دون وجبات خفيفة',
  'Saltiest foods: {value1}.': 'أكثر أطعمتك ملحًا: {value1}.',
  'Cut down on pickles, salty cheese and table salt.':
    'قلّل المخللات والجبن المالح والملح الذي تضيفه إلى الطعام.',
  'Mix your plant proteins': 'نوّع مصادر البروتين النباتي',
  'Only {value1}% of your protein has everything your muscles need.':
    '{value1}٪ فقط من بروتينك فيه كل ما تحتاج إليه عضلاتك.',
  'What your body burns at rest': 'السعرات التي يحرقها جسمك أثناء الراحة',
  'To keep your weight steady': 'ليثبت وزنك',
  'Your age, weight or training days have changed since we calculated your targets':
    'تغيّر عمرك أو وزنك أو أيام تمرينك منذ حساب أهدافك',
  'Show nutrition': 'اعرض الطعام والسعرات',
  'Or: Me → Settings → Food → “Show nutrition”': 'أو من: أنا ← الإعدادات ← الطعام ← «اعرض الطعام والسعرات»',
  'More foods · USDA reference': 'المزيد من الأطعمة • مرجع USDA',
  'What your body can use': 'ما يمكن أن يستفيد منه جسمك',
  'Log food · {day}': 'سجّل طعامًا • {day}',
  'Same {slot} as yesterday · {kcal} kcal': '{slot} مثل أمس • {kcal} سعرة',
  'Same {slot} as the day before · {kcal} kcal': '{slot} مثل اليوم السابق • {kcal} سعرة',
  'matters more than carbs and fat when you train.': 'أهم من الكربوهيدرات والدهون لمن يتمرن.',
  'matters more than carbs and fat: aim for {protein} g a day to keep your muscle while you lose weight.':
    'أهم من الكربوهيدرات والدهون: اجعل هدفك {protein} جم في اليوم لتحافظ على عضلاتك بينما ينقص وزنك.',
  'matters more than carbs and fat: aim for {protein} g a day to keep your muscle.':
    'أهم من الكربوهيدرات والدهون: هدفك {protein} جم يوميًا لتحافظ على عضلاتك.',
  'matters more than carbs and fat: aim for {protein} g a day to build muscle.':
    'أهم من الكربوهيدرات والدهون: اجعل هدفك {protein} جم في اليوم لبناء العضلات.',
  'Meals eaten: {done} of {total}. Those from the plan are shown above, marked “From the plan”.':
    'وجبات أكلتها: {done} من {total}. وجبات الخطة تظهر أعلاه بعلامة «من الخطة».',
  'You logged something else in place of this meal.': 'سجّلت طعامًا آخر بدلًا من هذه الوجبة.',
  "We'll plan a full week of meals from food you can get.": 'سنجهّز وجبات أسبوع كامل من طعام متاح لك.',
  'Same as the day before · {kcal} kcal': 'مثل اليوم السابق • {kcal} سعرة',
  'Look up this product': 'ابحث عن هذا المنتج',
  'Find an alternative': 'ابحث عن بديل',
  'e.g. yogurt, sliced bread, tuna': 'مثلًا: زبادي، خبز توست، تونة',
  'Choose a photo': 'اختر صورة',
  "Product saved. From now on you'll find it when you search.": 'حُفظ المنتج. ستجده من الآن عند البحث.',
  'To use AI, you need an account. Search works without one.':
    'الذكاء الاصطناعي يحتاج إلى حساب. أما البحث فيعمل دون حساب.',
  'Send the photo or description to the AI, so that it can recognise the food':
    'أرسل الصورة أو الوصف إلى الذكاء الاصطناعي ليتعرّف على الطعام',
  'Add an item': 'أضف طعامًا',
  'Put a spoon or a flatbread beside the plate, so that we can judge the size better':
    'ضع بجانب الطبق ملعقة أو رغيفًا لنقدّر الحجم بدقة أكبر',
  'e.g. 2 falafel sandwiches with salad and a sweet tea': 'مثلًا: شطيرة دجاج مع السلطة وكوب شاي بسكر',
  "Added to that day's food": 'حُفظت الوجبة في سجل ذلك اليوم',
  "Added to today's food": 'سُجّلت الوجبة في طعام اليوم',
  'Enter 0 to 1,000 g for each macro.': 'أدخل لكل من البروتين والكربوهيدرات والدهون رقمًا من ٠ إلى ١٬٠٠٠ جم.',
  'Fix this first: the macros alone come to more calories than you entered.':
    'صحّح هذا أولًا: سعرات المغذيات الكبرى وحدها أكثر من السعرات التي أدخلتها.',
  'Find the foods': 'اعرض الأطعمة',
  'Put commas or “and” between foods. You can add amounts too: 200 g rice, half a pizza, 3 falafel.':
    'افصل بين الأطعمة بفاصلة أو «و». ويمكنك كتابة الكمية: ٢٠٠ جم أرز، نصف بيتزا، ٣ تمرات.',
  'Your list is empty. In “My recipes”, tap “Add to groceries” on any recipe.':
    'القائمة فارغة. في «وصفاتي» اضغط «أضف إلى المشتريات» عند أي وصفة.',
  'Save your first recipe to repeat it without entering the ingredients again.':
    'احفظ أول وصفة لك لتكررها دون إدخال المكونات مجددًا.',
  'How many servings? (to log or shop for)': 'كم حصة؟ (للتسجيل أو الشراء)',
  'Your portion is logged. If you change the recipe later, this meal stays as it is.':
    'سُجّلت حصتك. إن غيّرت الوصفة لاحقًا، فستبقى هذه الوجبة كما هي.',
  "Couldn't save your shopping list. Try again.": 'لم تُحفظ قائمة المشتريات. حاول مجددًا.',
  'The ingredients are on your shopping list, enough for the servings you chose.':
    'أُضيفت المكونات إلى قائمة المشتريات حسب عدد الحصص.',
  'Add to groceries': 'أضف إلى المشتريات',
  'Check the name, the ingredients and their grams, the final weight and the servings. If you changed the recipe on another device, open it again.':
    'راجع الاسم والمكونات ووزن كل منها بالغرام والوزن النهائي وعدد الحصص. إن غيّرت الوصفة على جهاز آخر، فافتحها من جديد.',
  'Shawarma, koshary, pizza…': 'شاورما، سمك مشوي، بيتزا…',
  'Search for a dish': 'ابحث عن طبق',
  'No matching dishes.': 'لا أطباق مطابقة.',
  'Search supplements': 'ابحث عن مكمل',
  'No doses due today.': 'لا جرعات اليوم.',
  'Your diet, allergies and budget, and the foods you eat most ({count}) with their names, amounts and grades':
    'نظامك الغذائي وحساسيتك وميزانيتك، والأطعمة التي تأكلها أكثر من غيرها ({count}) بالاسم والكمية والتقييم',
  'Looks good': 'جيد',
  'Log 3 days of food first': 'سجّل طعام ٣ أيام أولًا',
  'Change it in your own words': 'عدّلها بكلماتك',
  'No leftovers': 'دون طعام من اليوم السابق',
  'Sent. The reply will show up here.': 'أرسلنا طلبك. سيظهر الرد هنا.',
  "You've sent 4 requests this week, which is the limit.": 'بلغت الحد: ٤ طلبات في الأسبوع.',
  'This request has changed. Go back and open it again.': 'تغيّر هذا الطلب. ارجع وافتحه مجددًا.',
  'Nothing unusual in what you logged this week.': 'لا شيء لافت فيما سجّلته هذا الأسبوع.',
  'Foods with no vitamin or mineral data: {foods}. If you have the pack, open “Barcode” and take a photo of its label.':
    'أطعمة دون بيانات فيتامينات ومعادن: {foods}. إن كانت لديك عبوة منها، فافتح «باركود» وصوّر ملصقها.',
  'Calculated on your phone.': 'حسبنا كل ذلك على هاتفك.',
  'Not enough data yet.': 'البيانات ما زالت قليلة.',
  'some foods lack data': 'بيانات بعض الأطعمة ناقصة',
  'Tips based on your food': 'نصائح تناسب ما تأكله',
  'No new tips right now.': 'لا نصائح جديدة الآن.',
  'Cut down on pickles, salty cheese, crisps, instant soups and table salt.':
    'قلّل من المخللات والجبن المالح ورقائق البطاطس والحساء الجاهز وملح الطعام.',
  'Key nutrients only': 'الأساسية فقط',
  '{name}: grams you have at home': '{name}: كم غرامًا لديك؟',
  'Search for an ingredient': 'ابحث عن مكوّن',
  'No allergies saved · all food is halal': 'لا حساسية مسجّلة • طعام حلال فقط',
  '2. Meal goals (optional)': '٢. أهداف الوجبة (اختياري)',
  'Meals from what you have at home, planned on your phone': 'وجبات مما لديك في البيت، يقترحها هاتفك',
  '1. What do you have at home?': '١. ماذا لديك في البيت؟',
  'e.g. I only have rice, lentils and tomatoes. I want 25 g of protein':
    'مثلًا: لدي أرز وعدس وطماطم فقط، وأريد ٢٥ غرامًا من البروتين',
  'Let AI read it': 'دع الذكاء الاصطناعي يقرؤه',
  'Which “{name}”?': 'أي «{name}» تقصد؟',
  'If you have an illness or often worry about food, ask a doctor or dietitian first. The amounts we suggest are estimates.':
    'إن كان لديك مرض، أو كان الطعام يقلقك، فاسأل طبيبًا أو اختصاصي تغذية أولًا. الكميات المقترحة تقديرية.',
  'Which ingredients do you have? Type or pick them below.':
    'ما المكونات التي لديك؟ اكتبها أو اخترها من القائمة.',
  'No plan yet': 'لا توجد خطة بعد',
  "On this budget, the plan has less than {grams} g of protein on {days}, which isn't enough for you. Choose the next higher budget.":
    'بهذه الميزانية يقل البروتين عن {grams} جم في {days}، وهذا لا يكفيك. اختر الميزانية التي تليها.',
  'Or add {cheapFoods}.': 'أو أضف {cheapFoods}.',
  'With kidney disease, your doctor decides how much protein, potassium, salt and water is right for you. Ask before you eat more of anything or take a supplement.':
    'مع مرض الكلى، يحدد طبيبك كمية البروتين والبوتاسيوم والملح والماء المناسبة لك. اسأله قبل أن تزيد أي طعام أو تتناول مكملاً.',
  "Whey and casein protein aren't for you, going by what you've told me about your allergies, your health and what you eat. Before you buy another powder, read what's in it. You don't need one anyway: you get plenty of protein from {proteinFoods}.":
    'بروتين مصل اللبن والكازين لا يناسبانك، بحسب ما ذكرته عن حساسيتك وصحتك ونظامك الغذائي. وإن أردت شراء مسحوق آخر، فاقرأ مكوناته أولاً. ولست بحاجة إليه أصلاً: ستجد ما يكفي من البروتين في {proteinFoods}.',
  'In pregnancy, eat a bit of everything, and wash fruit and vegetables well. For protein, have {mainFoods}, always cooked through. Of dairy foods, have only pasteurised ones: {dairyFoods}. Leave out liver, soft eggs, mish (old, salty cheese), and fish that is raw, salted or smoked. Your doctor tells you how much you need, and which vitamins.':
    'في الحمل نوّعي طعامك، واغسلي الخضار والفاكهة جيدًا. البروتين تجدينه في {mainFoods}، بشرط أن يكون مطهوًا جيدًا. ومن منتجات الألبان، تناولي المبستر فقط: {dairyFoods}. وتجنبي الكبد، والسمك النيء أو المملح أو المدخن، والبيض غير المكتمل النضج، والمش (جبن قديم مملح). وطبيبتك تحدد لك الكميات والفيتامينات.',
  "{food} isn't safe in pregnancy: if you've had any, tell your doctor today. With a fever, vomiting or bad cramps, or if the baby moves less, go to an emergency department at once.":
    'لا تتناولي {food} في أثناء الحمل، وإن فعلتِ فأخبري طبيبتك اليوم. وإن أصابتك حمى أو قيء أو مغص شديد، أو قلّت حركة الجنين، فتوجهي إلى الطوارئ فورًا.',
  'Ask your doctor before you fast in pregnancy: it depends on how yours is going. If they agree, eat and drink enough between sunset and dawn. If you feel dizzy or very thirsty, or vomit, break the fast at once and call them. If the baby moves less, go to an emergency department right away.':
    'اسألي طبيبتك قبل الصيام في الحمل: يختلف الأمر من حمل إلى آخر. إن وافقت، فكُلي واشربي ما يكفي بين المغرب والفجر. ومع الدوخة أو العطش الشديد أو القيء، أفطري فورًا واتصلي بها. وإن قلّت حركة الجنين، فاذهبي إلى الطوارئ حالًا.',
  'No energy drinks in pregnancy: they have a lot of caffeine and other stimulants.':
    'لا مشروبات طاقة في الحمل: ففيها الكثير من الكافيين ومنبّهات أخرى.',
  'No liver in pregnancy: it has so much vitamin A that it can harm the baby.':
    'لا تأكلي الكبد في الحمل: فيه من فيتامين أ ما قد يضر الجنين.',
  '{food}: not in pregnancy. It may contain germs or mercury that can harm the baby.':
    '{food}: لا يناسب الحمل، فقد يحمل جراثيم أو زئبقًا يضر الجنين.',
  '{food}: in pregnancy, no more than 2 cups a day, all coffee and tea together.':
    '{food}: كوبان في اليوم على الأكثر أثناء الحمل، ويشمل ذلك كل القهوة والشاي.',
  '{food}: good in pregnancy, cooked through and about twice a week.':
    '{food}: مناسب في الحمل، مطهوًا جيدًا ونحو مرتين في الأسبوع.',
  '{food}: fine in pregnancy when cooked through.': '{food}: لا بأس أثناء الحمل بشرط الطهي الجيد حتى الداخل.',
  '{food}: fine in pregnancy if the pack says “pasteurised”.':
    '{food}: مناسب في الحمل إن كُتب على العبوة «مبستر».',
  '{food}: in pregnancy, the usual pinch in food is fine. Before you drink it every day, ask your doctor.':
    '{food}: الكمية المعتادة في الطعام مناسبة في الحمل. أما المشروب اليومي، فاسألي عنه طبيبتك أولًا.',
  '{food}: good in pregnancy, washed well.': '{food}: مناسب في الحمل بعد غسله جيدًا.',
  '{food}: fine in pregnancy, in a normal portion.': '{food}: مناسب في الحمل بالكمية المعتادة.',
  '{food}: a serving ({grams} g) is a good source of {nutrients}.':
    '{food}: في الحصة ({grams} جم) قدر جيد من {nutrients}.',
  'Good alternatives: {foods}.': 'بدائل جيدة: {foods}.',
  "Only drink milk that's boiled or pasteurised: raw milk can give you food poisoning. In pregnancy, don't eat cheese made from raw milk either.":
    'لا تشرب الحليب إلا مغليًا أو مبسترًا، فالخام قد يسبب التسمم. وفي الحمل يجب كذلك تجنّب الجبن المصنوع من حليب خام.',
  "{day}: {eatenKcal} kcal logged. The protein isn't known.":
    '{day}: سجّلت {eatenKcal} سعرة، أما البروتين فغير معروف.',
  "{day}: {eatenKcal} of {energyKcal} kcal logged. The protein isn't known.":
    '{day}: سجّلت {eatenKcal} من {energyKcal} سعرة، أما البروتين فغير معروف.',
  "You have {leftKcal} of {energyKcal} kcal left today. The protein in what you logged isn't known. Your target is {proteinG} g.":
    'بقي لك اليوم {leftKcal} سعرة من {energyKcal}. والبروتين فيما سجّلته غير معروف، وهدفك {proteinG} جم.',
  "You logged {eatenKcal} kcal, and your target is {energyKcal}. That's {overKcal} kcal over, which is fine for one day. The protein isn't known.":
    'سجّلت {eatenKcal} سعرة، وهدفك {energyKcal}، أي بزيادة {overKcal} سعرة، ولا بأس بذلك في يوم واحد. أما البروتين فغير معروف.',
  "It's hard to get enough protein from plants alone: the plan has less than {grams} g on {days}.":
    'يصعب أن تحصل على ما يكفي من البروتين من النباتات وحدها: في الخطة أقل من {grams} جم في {days}.',
  '{grams} g is enough': 'يكفيك {grams} جم',
  'On this budget, the plan has less calcium than you need. Add {calciumFoods} when you can.':
    'بهذه الميزانية يقل الكالسيوم في الخطة عما تحتاج إليه. أضف {calciumFoods} متى استطعت.',
  'You get vitamin D from {vitaminDFoods}.': 'تجد فيتامين د في {vitaminDFoods}.',
  "For iron, have {ironFoods}, with lemon to help your body absorb it. Don't drink tea with your meals.":
    'للحديد: {ironFoods}، ومع الليمون يمتص جسمك منه أكثر. ولا تشرب الشاي مع الطعام.',
  "The plan has less than {grams} g of protein on {days}, which isn't enough for you. Swap a food for one with more protein, or ask for “more protein” in “Change it in your own words”.":
    'البروتين أقل من {grams} جم في {days}، وهذا لا يكفيك. استبدل طعامًا بآخر فيه بروتين أكثر، أو اطلب «بروتين أكثر» من «عدّلها بكلماتك».',
  'Where your target comes from': 'مصدر هدفك',
  'No change suggested yet': 'لم نقترح تعديلًا بعد',
  'Change saved.': 'حُفظ التعديل.',
  'Something changed while we were saving. Look at the new result.':
    'تغيّرت بعض بياناتك أثناء الحفظ. راجع النتيجة الجديدة.',
  'The next suggestion comes a week after the last change you accepted.':
    'يأتي الاقتراح التالي بعد أسبوع من آخر تعديل وافقت عليه.',
  "Your weight is changing fast. Find out why before you change your calories; if you can't explain it, ask a doctor.":
    'يتغير وزنك بسرعة. اعرف السبب قبل أن تغيّر سعراتك، وإن لم يتضح فاسأل طبيبًا.',
  "You haven't weighed yourself for a long time, so we can't suggest a change yet.":
    'مرت مدة طويلة دون أن تزن نفسك، لذلك لا يمكننا اقتراح تعديل الآن.',
  'Your targets change only after you accept the suggestion.': 'لا يتغير أي هدف إلا بعد أن تقبل الاقتراح.',
  'How much you spend on food': 'كم تنفق على الطعام؟',
  'Eating out or delivery': 'الأكل خارج البيت أو طلب التوصيل',
  'A mix': 'مزيج من كل ذلك',
  'Continue with my own numbers': 'تابع بأرقامك',
  'Complete your body details first.': 'أكمل بيانات جسمك أولًا.',
  'What your body burns at rest: {kcal} kcal a day': 'يحرق جسمك {kcal} سعرة في اليوم دون أي حركة',
  'To keep your weight steady: about {kcal} kcal': 'ليثبت وزنك: نحو {kcal} سعرة',
  'To gain weight: +{kcal} kcal': 'ليزيد وزنك: ⁦+{kcal}⁩ سعرة',
  'To lose weight: −{kcal} kcal': 'لإنقاص وزنك: ⁦−{kcal}⁩ سعرة',
  'This is a starting estimate. You can change it any time.': 'هذا تقدير أولي. يمكنك تعديله في أي وقت.',
  'You can change your mind any time in “Target check”.': 'يمكنك تغيير رأيك في أي وقت من «مراجعة الأهداف».',
  'So your meals fit your time and kitchen.': 'لتناسب الوجبات وقتك ومطبخك.',
  'So the plan uses food you can afford.': 'لتبقى الخطة في حدود ميزانيتك.',
  'Protein: {grams} g per kg of bodyweight while you lose weight.':
    'البروتين أثناء إنقاص الوزن: {grams} جم لكل كجم من وزن جسمك.',
  'Nothing changes until you accept': 'لا يتغير شيء حتى توافق',
  'Targets saved. You can change them any time.': 'حُفظت الأهداف. يمكنك تغييرها في أي وقت.',
  "Couldn't save your targets. Try again.": 'لم تُحفظ الأهداف. حاول مجددًا.',
  'Seen ({n})': 'اقتراحات راجعتها ({n})',
  'This is how I understood you. Check it before you confirm.': 'هكذا فهمت طلبك. راجعه قبل أن توافق.',
  'Eggs, rice, sushi…': 'بيض، أرز، سوشي…',
  'Two fingers': 'إصبعان',
  'High protein ({value1} g)': 'بروتين مرتفع ({value1} جم)',
  'Ladle (kebsha)': 'مغرفة',
  'Cheap and high in fibre: {value1}.': 'رخيص وغني بالألياف: {value1}.',
  'Living in student housing or away from family': 'سكن طلابي أو سكن بعيد عن الأهل',
  'Physical job': 'عمل بدني',
  'More often in your plan': 'مرات أكثر في خطتك',
  'Desk job': 'عمل مكتبي',
  Desk: 'عمل مكتبي',
  'Your job': 'عملك',
  'your job': 'طبيعة عملك',
  'Mostly standing': 'وقوف معظم الوقت',
  'Mostly sitting': 'جلوس معظم الوقت',
  Active: 'كثير الحركة',
  'Food name': 'اسم الطعام',
  'New food': 'طعام جديد',
  'Add it yourself': 'أضفه بنفسك',
  'Foods I added': 'أطعمة أضفتها',
  'Add a new food': 'أضف طعامًا جديدًا',
  'Your foods': 'أطعمتك',
  'Added by you': 'أضفته بنفسك',
  'Back to the food': 'العودة إلى الطعام',
  'Search for another food': 'ابحث عن طعام آخر',
  'Food details': 'تفاصيل الطعام',
  'Calories in what you cook': 'احسب سعرات ما تطبخه',
  'Contains {allergen}': 'يحتوي على {allergen}',
  'May contain {allergen}': 'قد يحتوي على {allergen}',
  'Careful: {allergen} allergy': 'انتبه: حساسية {allergen}',
  'That depends on who made it. Read the ingredients, or ask.':
    'يختلف ذلك حسب من أعدّه. اقرأ المكونات أو اسأل.',
  'Lupin sets off many peanut allergies.':
    'يثير الترمس الحساسية لدى كثير ممن لديهم حساسية من الفول السوداني.',
  'The label says it contains {allergens}': 'مكتوب على العبوة أن المنتج يحتوي على: {allergens}',
  'Protein and carbs have 4 kcal per gram, fat has 9. If you left one of them empty, the real total may be higher.':
    'السعرات في كل غرام: ٤ للبروتين والكربوهيدرات، و٩ للدهون. إن تركت خانة فارغة، فقد يكون المجموع الحقيقي أعلى.',
  'Your weight is moving away from your goal: change your food targets':
    'وزنك يبتعد عن هدفك: عدّل أهداف الطعام',
  'Antioxidant that protects cells': 'مضاد أكسدة يحمي الخلايا',
  'Turns carbs into energy': 'تحويل الكربوهيدرات إلى طاقة',
  'Your goal: lose {rate} {unit} a week': 'هدفك: إنقاص {rate} {unit} في الأسبوع',
  'Your goal: gain {rate} {unit} a week': 'هدفك: زيادة {rate} {unit} في الأسبوع',
  'Daily life & work': 'حركة يومك وعملك',
  'Daily life and job: {kcal} kcal': 'حركة يومك وعملك: {kcal} سعرة',
  "Let's build a plan that fits you": 'لنجهّز خطة تناسبك',
  'Save & build my plan': 'احفظ وجهّز خطتي',
  'If I follow my plan': 'حسب خطتي',
  'I made this · log the meal': 'أعددتها • سجّل الوجبة',
  'Pause the check (illness, travel, water retention, or a new scale)':
    'أوقف المراجعة مؤقتًا (مرض، أو سفر، أو احتباس سوائل، أو ميزان جديد)',
  'A suggestion is ready': 'لدينا اقتراح جاهز',
  'Your weight has changed a lot. First check your entries and the scale. Could illness or travel explain it?':
    'تغيّر وزنك كثيرًا. راجع الميزان وما سجّلته أولًا، وقد يكون السبب أيضًا مرضًا أو سفرًا.',
  'Protein powder is OK': 'لا مانع لدي من مسحوق البروتين',
  'Protein powder allowed': 'مسحوق البروتين مسموح',
  'No protein powder': 'دون مسحوق البروتين',
  'I cook for myself': 'أطبخ لنفسي',
  'Student housing or a small kitchen': 'سكن طلابي أو مطبخ صغير',
  'Basic stove': 'موقد عادي',
  '3 meals + snack': '٣ وجبات ووجبة خفيفة',
  'An eating disorder, or worry about one': 'اضطراب في الأكل، أو شك في الإصابة به',
  'Diabetes, or medication for it': 'مرض السكري أو أدويته',
  'Pregnancy, breastfeeding, diabetes, kidneys…': 'حمل، رضاعة، سكري، كلى…',
  'Calculate an estimate': 'احسب تقديرًا',
  'Confirm the days when you logged all your food': 'أكّد الأيام التي سجّلت فيها كل طعامك',
  'Confirmed as fully logged': 'أكّدت أن طعام هذا اليوم مسجّل كله',
  '2 meals': 'وجبتان',
  'Slice the eggs and the tomato, and eat them with the cheese and bread.':
    'قطّع البيض والطماطم، ثم تناولهما مع الجبن والخبز.',
  'Soften the onion and garlic in the oil, add the tomato and simmer it into a sauce.':
    'قلّب البصل والثوم في الزيت على النار حتى يلينا، ثم أضف الطماطم واتركها على نار هادئة حتى تصير صلصة.',
  'Soften the onion in the oil, add the tomato and simmer it into a sauce.':
    'اطبخ البصل في الزيت حتى يلين، ثم أضف الطماطم واتركها على نار هادئة حتى تصير صلصة.',
  'Soften the onion and pepper in the oil, add the tomato and let it simmer until you have a sauce.':
    'قلّب البصل والفلفل في الزيت على النار حتى يلينا، ثم أضف الطماطم واتركها على نار هادئة حتى تصير صلصة.',
  'Layer the rice, pasta, lentils and chickpeas, and pour the sauce over them.':
    'ضع الأرز والمعكرونة والعدس والحمص طبقات، وصبّ عليها الصلصة.',
  'Soften the carrot in the oil, then add the zucchini and the cooked chicken. Cook until the zucchini is soft and the chicken is hot all through.':
    'اطبخ الجزر في الزيت حتى يلين، ثم أضف الكوسة والدجاج المطبوخ واتركهما حتى تلين الكوسة ويسخن الدجاج جيدًا.',
  'Serve the chicken and vegetables with the rice.': 'قدّم الدجاج والخضار مع الأرز.',
  'Bring the water to the boil and stir in the finely chopped molokhia.':
    'اغلِ الماء، ثم أضف إليه الملوخية المفرومة وحرّكها.',
  "Fry the garlic in the oil until it's golden, and stir it into the molokhia.":
    'حمّر الثوم في الزيت حتى يصير ذهبيًا، ثم أضفه إلى الملوخية وحرّكها.',
  'Soften the onion, carrot and tomato in the oil.': 'اطبخ البصل والجزر والطماطم في الزيت حتى تلين.',
  'Add the lentils and water, simmer until the carrot is cooked, and blend.':
    'أضف العدس والماء، واترك الشوربة على نار هادئة حتى ينضج الجزر، ثم اخلطها في الخلاط.',
  'Chop the tomato, cucumber and lettuce, and mix in the tuna.':
    'قطّع الطماطم والخيار والخس، ثم اخلطها بالتونة.',
  'Eat it with the bread.': 'تناولها مع الخبز.',
  'Mix the oats with the yogurt, and top them with the sliced banana.':
    'اخلط الشوفان بالزبادي، وأضف الموز المقطّع فوقه.',
  "Fry the onion in the oil until it's brown.": 'حمّر البصل في الزيت حتى يصير بنيًا.',
  'Warm the lentils and rice together, and top them with the onion.':
    'سخّن العدس والأرز معًا، وأضف البصل فوقهما.',
  'Chop the parsley and tomato finely, and mix them with the bulgur, lemon juice and oil.':
    'افرم البقدونس والطماطم فرمًا ناعمًا، ثم اخلطهما بالبرغل وعصير الليمون والزيت.',
  'Soften the carrot and tomato in the oil over a low heat, then add the zucchini and chickpeas and cook until the zucchini is soft.':
    'اطبخ الجزر والطماطم في الزيت على نار هادئة حتى يلينا، ثم أضف الكوسة والحمص واتركهما حتى تلين الكوسة.',
  'Serve the vegetables over the warm couscous.': 'ضع الخضار على الكسكس الساخن.',
  "Break the eggs into the sauce, cover the pan, and cook until they're firm all the way through.":
    'اكسر البيض فوق الصلصة، ثم غطّها واتركها حتى ينضج البيض كله.',
  'Warm the beans with the lemon juice.': 'سخّن الفول مع عصير الليمون.',
  'Add the okra and simmer for 10 minutes.': 'أضف البامية واتركها على نار هادئة ١٠ دقائق.',
  "Stir the rice into the sauce and keep stirring until it's hot, then lay the hot, cooked chicken on top.":
    'اخلط الأرز بالصلصة على النار حتى يسخن، ثم ضع فوقه الدجاج المطبوخ ساخنًا.',
  'Serve the fish with the rice, and pour the lemon juice over the chopped tomato and cucumber.':
    'أضف عصير الليمون إلى الطماطم والخيار المقطّعين، ثم قدّمهما مع السمك والأرز.',
  'Usually 200–250 ml. Milk ≈ 1.03 g per ml.': 'غالبًا ٢٠٠–٢٥٠ مل. الحليب ≈ ١٫٠٣ جم لكل مل.',
  'Tick “I checked the numbers” first.': 'ضع علامة على «راجعت الأرقام» أولًا.',
  'Your weight trend suggests a change to your calories': 'لدينا اقتراح لسعراتك بناءً على اتجاه وزنك',
  "You're close to the lowest weight that's healthy for you. From here on, your weight should stay where it is.":
    'اقتربت من أقل وزن صحي لك. هدفك من الآن تثبيت وزنك.',
  'Has a professional given you targets? Save first, then enter them in “My targets”.':
    'هل حدد لك مختص أهدافًا؟ احفظ أولًا، ثم أدخلها في «أهدافي».',
  'Grade {letter} on a scale from A to E': 'تقييم {letter} على مقياس من A إلى E',
  'Likely range {low} to {high} kcal': 'المتوقع بين {low} و{high} سعرة',
  '{low} to {high}': 'من {low} إلى {high}',
  '{before} → {after} kcal': 'من {before} إلى {after} سعرة',
  'We suggest {change} kcal: {before} → {after}': 'نقترح ⁦{change}⁩ سعرة: من {before} إلى {after}',
  'raw beef': 'لحم مفروم نيء',
  'Ground beef, raw, 90% lean': 'لحم بقري مفروم نيء، ١٠٪ دهون',
  'Ground beef, cooked, 90% lean': 'لحم بقري مفروم مطبوخ، ١٠٪ دهون',
  '“{name}” saved to your meals': 'أضفنا «{name}» إلى وجباتك المحفوظة',
  "Couldn't log it. Try again.": 'لم نتمكن من تسجيل الوصفة. حاول مجددًا.',
  "What you've already logged stays as it is.": 'سجل طعامك السابق محفوظ كما هو.',
  'How much did you have?': 'ما الكمية التي تناولتها؟',
  'Extra walking (health app): {kcal} kcal': 'مشي إضافي (من تطبيق الصحة): {kcal} سعرة',
  'Extra walking (health app)': 'مشي إضافي (من تطبيق الصحة)',
  'Search to add an ingredient': 'ابحث عن مكوّن لتضيفه',
  'One more snack a day': 'وجبة خفيفة إضافية في اليوم',
  '1 snack': 'وجبة خفيفة واحدة',
  '2 snacks': 'وجبتان خفيفتان',
  '{count} snacks': 'الوجبات الخفيفة: {count}',
  'Age in years': 'العمر بالسنوات',
  'Suggest calorie changes based on your weight trend?': 'هل نقترح عليك تعديل السعرات حسب اتجاه وزنك؟',
  'Something else? e.g. cabbage': 'شيء آخر؟ مثلًا: ملفوف',
  'Do you want to lose weight, gain weight or stay as you are?': 'هل تريد إنقاص وزنك أم زيادته أم تثبيته؟',
  chicken: 'دجاج',
  Lamb: 'لحم ضأن',
  'Organ meats and feet (tripe, trotters…)': 'أحشاء وأطراف (كرش، مقادم…)',
  'Tomato, raw': 'طماطم نيئة',
  'Lemon juice': 'عصير ليمون',
  'Big supermarkets, imported food': 'متاجر كبرى ومنتجات مستوردة',
  'losing weight': 'إنقاص وزنك',
  'gaining weight': 'زيادة وزنك',
  'keeping your weight': 'تثبيت وزنك',
  'What the AI understood • check it': 'هذا ما فهمه الذكاء الاصطناعي • راجعه',
  'A computer mouse ≈ a medium potato (≈ 150 g)': 'فأرة الحاسوب ≈ حبة بطاطس متوسطة (≈ ١٥٠ جم)',
  'The Americas': 'الأمريكتان',
  'Protein: {v} g per kg of your weight': 'بروتين {v} جم لكل كيلوغرام من وزنك',
  'Log your weight': 'سجّل وزنك',
  'First agree to send your description to the AI.': 'وافق أولًا على إرسال وصفك إلى الذكاء الاصطناعي.',
  'Enter a valid age.': 'أدخل عمرًا صحيحًا.',
  'packed lunch': 'غداء تأخذه معك',
  'Ideas from what you have at home': 'أفكار مما لديك في البيت',
  'a food allergy': 'حساسية من طعام',
  'back to today': 'العودة إلى اليوم',
  'Turn nutrition on': 'اعرض الطعام والسعرات',
  'Add to {slot}': 'أضف إلى {slot}',
  'Your last plan has ended': 'انتهت خطتك السابقة',
  'Enter the whole barcode (8, 12 or 13 digits).': 'اكتب الباركود كاملًا (٨ أو ١٢ أو ١٣ رقمًا).',
  'Product saved and portion logged.': 'حُفظ المنتج وسُجّلت الحصة.',
  'e.g. café sandwich': 'مثلًا: شطيرة من المقهى',
  'Back to food': 'العودة إلى الطعام',
  'Copy to:': 'انسخ إلى يوم:',
  'Copy to {day}': 'انسخ إلى: {day}',
  ', over target': '، أكثر من هدفك',
  'better than last week': 'أفضل من الأسبوع الماضي',
  'A little low': 'أقل قليلًا من الكمية المرجعية',
  'Read what I wrote': 'حلّل ما كتبته',
  'Would you rather ask Kivo?': 'هل تفضّل أن تسأل كيفو؟',
  'No limit': 'بلا حدود',
  'Back to regular meals': 'العودة إلى الوجبات المعتادة',
  'Ramadan plan: iftar and suhoor': 'خطة رمضان: إفطار وسحور',
  'Thumb tip to the first knuckle ≈ 1 teaspoon: oil, sugar, honey':
    'من طرف الإبهام إلى أول مفصل ≈ ملعقة صغيرة: زيت، سكر، عسل',
  'A small matchbox ≈ 30 g of cheese': 'علبة كبريت صغيرة ≈ ٣٠ جم من الجبن',
  'About 890 EGP a day ($17): salmon, beef fillet, shrimp, avocado, quinoa, blueberries and two scoops of protein powder, all in one day. Quality comes first.':
    'نحو ٨٩٠ جنيهًا في اليوم (١٧ دولارًا): سلمون وفيليه بقري وروبيان في يوم واحد، وأفوكادو وكينوا وتوت أزرق، ومكيالان من مسحوق البروتين. الجودة أولًا.',
  'Log your food for a few days': 'سجّل طعامك بضعة أيام',
  'Your foods and recipes': 'أطعمتك ووصفاتك',
  'Half a dish': 'نصف طبق',
  'What you logged reaches the reference amount': 'ما سجّلته بلغ الكمية المرجعية',
  'Fast food & cafés': 'وجبات سريعة ومقاهٍ',
  Choline: 'الكولين',
  Copper: 'النحاس',
  Magnesium: 'المغنيسيوم',
  Manganese: 'المنغنيز',
  Phosphorus: 'الفوسفور',
  Selenium: 'السيلينيوم',
  Potassium: 'البوتاسيوم',
  'Sodium (from salt)': 'الصوديوم (من الملح)',
  'Folate (B9)': 'حمض الفوليك (ب٩)',
  'Helps your body make blood and new cells; very important before and during pregnancy':
    'تكوين الدم والخلايا؛ مهم جدًا قبل الحمل وأثناءه',
  'Beef liver, cooked, plain': 'كبد بقري مطبوخ دون إضافات',
  'Pasta, cooked without oil': 'معكرونة مسلوقة دون زيت',
  'Couscous and vegetables (estimated)': 'كسكس بالخضار (تقديري)',
  'Eat beans or lentils on the same day as bread or rice.':
    'تناول البقوليات (الفول، العدس) والحبوب (الأرز، الخبز) في اليوم نفسه.',
  'Quick meals (20 min)': 'وجبات سريعة التحضير (٢٠ دقيقة)',
  salmon: 'سلمون',
  Pasta: 'معكرونة',
  'Basic foods only: bread, rice, pasta, beans and lentils, eggs, and vegetables in season.':
    'الأساسيات فقط: خبز وأرز ومعكرونة، وفول وعدس، وبيض وخضار الموسم.',
  'You had “{value1}” {value2} ({value3} kcal a day). Its grade is {value4}. In the same meal, try this instead: {value5}.':
    'أكلت «{value1}» {value2} ({value3} سعرة في اليوم)، وتقييمه {value4}. جرّب مكانه في الوجبة نفسها: {value5}.',
  'Supports your brain and helps your body use protein': 'وظائف المخ والاستفادة من البروتين',
  'Vitamin B complex (typical)': 'فيتامين ب المركب (تركيبة معتادة)',
  'Electrolyte sachet (typical)': 'كيس أملاح معدنية (تركيبة معتادة)',
  'Cupped hand': 'حفنة',
  Mushroom: 'فطر',
  'More carbs on training days, fewer on rest days': 'كربوهيدرات أكثر في أيام التمرين وأقل في أيام الراحة',
  '+{value1} kcal on training days': '⁦+{value1}⁩ سعرة في أيام التمرين',
  'On average you eat {value1} g of fibre a day; the target is {value2} g.':
    'تتناول في المتوسط {value1} جم من الألياف في اليوم، والهدف {value2} جم.',
  'On average you eat {value1} g of protein a day; the target is {value2} g.':
    'تتناول في المتوسط {value1} جم من البروتين في اليوم، والهدف {value2} جم.',
  'Oil and ghee': 'الزيت والسمن',
  '{value1}: {value2}% of your calories come from foods without data ({value3})':
    '{value1}: {value2}٪ من السعرات مصدرها أطعمة بلا بيانات ({value3})',
  'Open Food Facts · community data (ODbL / DbCL); compare with the pack.':
    '‏Open Food Facts • بيانات يضيفها المستخدمون (ODbL / DbCL)؛ قارنها بالعبوة.',
  'The dish that best fits the calories you have left today': 'أنسب طبق للسعرات الباقية لك اليوم',
  'Protein quality is fine (estimate)': 'جودة البروتين جيدة (تقدير)',
  'High-quality protein (estimate)': 'بروتين عالي الجودة (تقدير)',
  'Fava beans, dry': 'فول جاف نيء',
  'The food you log comes to about {value1} kcal a day on average (probably {value2}–{value3})':
    'متوسط ما تسجّله نحو {value1} سعرة في اليوم (غالبًا {value2}–{value3})',
  'You logged about {value1}% of the reference amount': 'المسجّل نحو {value1}٪ من الكمية المرجعية',
  'Fast food': 'وجبات سريعة',
  Snacks: 'وجبات خفيفة',
  'Sauces & condiments': 'صلصات وتتبيلات',
  'Dips & sauces': 'غموس وصلصات',
  'Cereals & oats': 'شوفان وحبوب الفطور',
  'Dried fruit & dates': 'تمر وفاكهة مجففة',
  'Nuts & seeds': 'مكسرات وبذور',
  'Sugar & sweets': 'سكر وحلوى',
  'Other foods': 'أطعمة أخرى',
  'Sandwiches & wraps': 'شطائر ولفائف',
  Liver: 'كبد',
  'Pasta & noodles': 'معكرونة ونودلز',
  'Leaving out': 'سنستبعد',
  'Days you confirmed your food log: {days} of 10': 'الأيام المؤكدة في سجل طعامك: {days} من ١٠',
  'To suggest a change, we need your weight logged for at least two weeks.':
    'سجّل وزنك على مدى أسبوعين على الأقل لنقترح تعديلًا.',
  'Why more calories on training days?': 'لماذا تزيد السعرات في أيام التمرين؟',
  'Protein {value1} g · Carbs {value2} g · Fat {value3} g · Fibre {value4} g':
    'بروتين {value1} جم • كربوهيدرات {value2} جم • دهون {value3} جم • ألياف {value4} جم',
  "You'll lose only about {pace}, so that you still eat enough.":
    'سينخفض وزنك بنحو {pace} فقط، ليبقى طعامك كافيًا.',
  'Unit for vitamins A, D and E on the label': 'وحدة الفيتامينات (أ، د، هـ) على الملصق',
  'The amounts are estimates. If you have an allergy, check the ingredients on the packs.':
    'المقادير تقديرية. إن كانت لديك حساسية، فراجع المكونات على العبوات.',
  'Yes, stop it': 'نعم، أوقفه',
  'Protein: {grams} g per kg of your weight.': 'البروتين: {grams} جم لكل كيلوغرام من وزنك.',
  'Added sugar, including honey and juice (at most)': 'السكر المضاف وسكر العسل والعصير (على الأكثر)',
  'Protein: {value} g per kg of your weight': 'بروتين {value} جم لكل كيلوغرام من وزنك',
  'Avoid: {items}': 'تجنّب: {items}',
  "Rebuild this week's plan": 'خطة جديدة لهذا الأسبوع',
  'Your week: {below} below the reference amount, {above} above the limit.':
    'أسبوعك: {below} تحت الكمية المرجعية، و{above} فوق الحد الأقصى.',
  'Below the reference amount this week: {names}.': 'أسبوعك: {names} أقل من الكمية المرجعية.',
  'Compared with the reference amount': 'مقارنةً بالكمية المرجعية',
  'Check the amount': 'راجع الكمية',
  '{size}, about {grams}': '{size}، نحو {grams}',
  'last week was better': 'الأسبوع الماضي كان أفضل',
  'Above the ideal, as for most people': 'أعلى من المثالي، كحال أغلب الناس',
  'Reference amount: {target} {unit} a day': 'الكمية المرجعية: {target} {unit} في اليوم',
  'What your food log tells us': 'ما نعرفه من طعامك',
  'Change the plan': 'تغيير الخطة',
  'Uses {cost} of your {budget} budget': 'الطعام: {cost} من ميزانية {budget}',
  'Let the app set calories from your training and activity': 'يحسب التطبيق السعرات من تمرينك ونشاطك',
  'Local market': 'سوق الحي',
  'Longest cooking time for one meal': 'أقصى وقت لطبخ وجبة واحدة',
  'Usual activity, training included': 'نشاطك المعتاد، بما فيه التمرين',
  'Weight in kilograms': 'الوزن بالكيلوغرام',
  'Your goal, and how fast to get there': 'هدفك وسرعة الوصول إليه',
  'What you logged is below the reference amount': 'ما سجّلته أقل من الكمية المرجعية',
  'Sample snack': 'وجبة خفيفة تجريبية',
  'Vitamin D3 1,000 IU': 'فيتامين د٣، ١٠٠٠ وحدة دولية',
  'Vitamin D3 2,000 IU': 'فيتامين د٣، ٢٠٠٠ وحدة دولية',
  'Vitamin D3 5,000 IU': 'فيتامين د٣، ٥٠٠٠ وحدة دولية',
  'Vitamin D3 10,000 IU': 'فيتامين د٣، ١٠٬٠٠٠ وحدة دولية',
  'Vitamin D3 50,000 IU (weekly)': 'فيتامين د٣ بجرعة ٥٠٬٠٠٠ وحدة دولية (مرة في الأسبوع)',
  'Vitamin D3 200,000 IU oral ampoule': 'أمبول فيتامين د٣ للشرب، ٢٠٠ ألف وحدة دولية',
  'Calcium 600 mg + vitamin D 400 IU': 'كالسيوم ٦٠٠ مجم + فيتامين د ٤٠٠ وحدة دولية',
  'Vitamin E 400 IU (natural)': 'فيتامين هـ ٤٠٠ وحدة دولية (طبيعي)',
  'Snacks a day: {value1}': 'الوجبات الخفيفة في اليوم: {value1}',
  'Blood clotting and bones': 'العظام ووقف نزيف الجروح',
  'Tuna, canned in water, drained': 'تونة بالماء، مصفّاة',
  'Oats, dry': 'شوفان جاف',
  'Stir in the olive oil, and serve with the chopped tomato and cucumber.':
    'أضف زيت الزيتون واخلطه بالفول، ثم قدّمه مع الطماطم والخيار المقطّعين.',
  "What amount are the label's numbers for?": 'لأي كمية كُتبت أرقام الملصق؟',
  'Check the food': 'راجع الطعام',
  'Logged: {food}': 'سجّلنا: {food}',
  '{day}: which meal?': 'أي وجبة ({day})؟',
  'Removed: {name}': 'أزلنا: {name}',
  "Main meal: {value}% of the day's calories": 'الوجبة الرئيسية: {value}٪ من سعرات اليوم',
  Confirmed: 'مؤكَّد',
  'Your target now: {kcal} kcal': 'هدفك الآن: {kcal} سعرة',
  'Open my weight log': 'افتح سجل وزني',
  'A smaller amount': 'كمية أقل',
  'Your new plan is ready': 'خطتك الجديدة جاهزة',
  Helped: 'عضلات مساعدة',
  'Logging to {slot}. Change the meal': 'التسجيل في {slot}. تغيير الوجبة',
  'Usually 140–185 g with the liquid, about 110–130 g drained':
    'غالبًا ١٤٠–١٨٥ جم مع السائل، ونحو ١١٠–١٣٠ جم بعد التصفية',
  'Cheapest sources of protein: {value1}.': 'أرخص الأطعمة الغنية بالبروتين: {value1}.',
  'Eat more: {items}': 'أكثِر من: {items}',
  'Eat less: {items}': 'قلّل من: {items}',
  'Change budget': 'تغيير الميزانية',
  'Cup & spoon': 'بالكوب والملعقة',
  'Dishes & meals · checked by us': 'أطباق ووجبات • راجعناها',
  'Usual (calories change by 10%)': 'المعتاد (تتغير السعرات بنسبة ١٠٪)',
  'A doctor set my target': 'لديّ هدف من مختص',
  'Calculate my target': 'احسب هدفي',
  'Take a photo of the nutrition table': 'التقط صورة لجدول القيم الغذائية',
  'Take a photo of the label': 'التقط صورة للملصق',
  'Take a photo of your meal': 'التقط صورة لطعامك',
  'Scan a barcode or label': 'صوّر الباركود أو الملصق',
  '{kcal} of {goal} kcal left': 'بقيت {kcal} سعرة من {goal}',
  'Eat different kinds of protein': 'نوّع مصادر البروتين',
  'Food photo': 'صورة الطعام',
  'Why more calories than on a rest day?': 'لماذا سعرات هذا اليوم أكثر من سعرات يوم الراحة؟',
  'Most similar': 'الأكثر شبهًا',
  'Your target and special cases': 'هدفك والحالات الخاصة',
  'age {age}': 'العمر {age}',
  'Weight change per week': 'تغيّر الوزن في الأسبوع',
  'Choose how much your weight should change each week.': 'اختر مقدار تغيّر وزنك في الأسبوع.',
  'Enter how much you can spend on food each day, in digits only.': 'أدخل ميزانية طعامك اليومية بالأرقام.',
  'Target from a doctor or dietitian': 'هدف حدّده مختص',
  'A full week of meals that fit your target and training, with food you can get in your country. You can change the budget in the plan.':
    'وجبات أسبوع كامل من أطعمة متاحة في بلدك، تناسب هدفك وتمرينك. ويمكنك تغيير الميزانية من الخطة.',
  'Your weight or training has changed. {to} kcal a day would now suit you better than {from}.':
    'تغيّر وزنك أو تمرينك. الأنسب لك الآن {to} سعرة في اليوم بدلًا من {from}.',
  "About one loaf (enter your loaf's weight)": 'حوالي رغيف (أدخل وزن رغيفك)',
  'Chicken breast, roasted, skinless': 'صدر دجاج مطبوخ في الفرن دون جلد',
  'Sardines, canned in oil, drained, with bones': 'سردين بالزيت، مصفّى، بالعظم',
  'Molokhia leaves, boiled, plain': 'ورق ملوخية مسلوق دون إضافات',
  'Very economical': 'اقتصادي جدًا',
  'Fish oil 1,000 mg (300 mg EPA+DHA)': 'زيت سمك أوميغا ٣، ١٠٠٠ مجم (٣٠٠ مجم EPA+DHA)',
  'Caffeine tablet 200 mg': 'قرص كافيين ٢٠٠ مجم',
  'Sugary drink': 'مشروب سكري',
  'Fewer carbs, a little more fat': 'كربوهيدرات أقل ودهون أكثر قليلًا',
  'Protein: {value1} g per kg of your weight': 'البروتين: {value1} جم لكل كجم من وزن جسمك',
  'Targets: {value1} kcal, protein {value2} g, carbs {value3} g, fat {value4} g':
    'أهدافك: {value1} سعرة، بروتين {value2} جم، كربوهيدرات {value3} جم، دهون {value4} جم',
  Beef: 'لحم بقري',
  'Omega-3 (from plants)': 'أوميغا ٣ (نباتي)',
  'Save the new amounts': 'احفظ الكميات الجديدة',
  Edit: 'عدّل',
  'Weight after cooking (g)': 'الوزن بعد الطبخ (جم)',
  'Calculated from your ingredients and the cooked weight': 'محسوبة من المكونات والوزن بعد الطبخ',
  'Edit my targets': 'عدّل أهدافك',
  'Log your food, and your finished days will appear here.': 'سجّل طعامك، وسيظهر ملخص كل يوم هنا بعد انتهائه.',
  'Starting numbers': 'أرقام مبدئية',
  'Change my targets': 'عدّل أهدافك',
  '{slot} · {day}': '{slot} • {day}',
  'Simple mujadara (estimated)': 'مجدّرة سهلة (قيم تقديرية)',
  'Magnesium citrate (200 mg magnesium)': 'سيترات المغنيسيوم (٢٠٠ مجم مغنيسيوم)',
  'Best picks for you now': 'أنسب الخيارات لك الآن',
  '{value1} tablets': 'قرصان',
  'Suggest calorie changes from my weight trend': 'اقتراح تعديل السعرات بحسب اتجاه وزني',
  'Enter calories from 1 to 20,000.': 'أدخل عدد السعرات: من ١ إلى ٢٠٬٠٠٠.',
  Age: 'العمر',
  'Check your age, height and weight. You must be 14 or older.':
    'راجع العمر (١٤ سنة على الأقل) والطول والوزن.',
  'A change you accepted, based on your weight trend': 'تعديل وافقت عليه، مبني على اتجاه وزنك',
  'Up to 4 requests a week, and one open request with each person.':
    'حتى ٤ طلبات في الأسبوع، ولكل شخص طلب واحد بانتظار الرد.',
  'Foods with no vitamin or mineral data: {value1}. If you have the pack, open “Barcode” and take a photo of its label.':
    'أطعمة دون بيانات فيتامينات ومعادن: {value1}. إن كان لديك ملصق أحدها، فصوّره من «باركود».',
  'Cook once for the week': 'اطبخ مرة للأسبوع كله',
  'A suggestion needs your weight from at least 6 days, and 10 days whose food log you confirmed, all in the last 21 days.':
    'حتى نقترح تعديلًا، نحتاج إلى وزنك في ٦ أيام على الأقل، وإلى ١٠ أيام أكّدت سجل طعامها، خلال آخر ٢١ يومًا.',
  'Check your birth year (14 or older), height and weight.':
    'راجع سنة الميلاد (العمر ١٤ فأكثر) والطول والوزن.',
  'You get {value1} mg of sodium a day on average (limit {value2}).':
    'تتناول في المتوسط {value1} مجم صوديوم في اليوم (الحد {value2}).',
  'Bones, teeth, muscle contraction': 'العظام والأسنان وانقباض العضلات',
  'Was {value1}, now {value2} kcal': 'كانت السعرات {value1}، والآن {value2}',
  'Left out:': 'المستبعد:',
  "The day's calories are closer to your target": 'أصبحت سعرات اليوم أقرب إلى هدفك',
  'Suggestions from your weight trend': 'اقتراحات بحسب اتجاه وزنك',
  'Ordering tips': 'نصائح لطلبك في المطعم',
  'Türkiye, Iran & Central Asia': 'تركيا وإيران وآسيا الوسطى',
  'A normal flat plate ≈ 200–250 g cooked (≈ 260–330 kcal)':
    'طبق عادي ≈ ٢٠٠–٢٥٠ جم بعد الطبخ (≈ ٢٦٠–٣٣٠ سعرة)',
  '{value1} is low': 'كمية {value1} قليلة',
  'My dietitian': 'اختصاصي التغذية',
  'Save the product only, without logging': 'احفظ المنتج فقط دون تسجيله',
  'That photo is too big. Choose a smaller one.': 'حجم الصورة كبير جدًا. اختر صورة أصغر.',
  'Choose yes or no.': 'اختر «نعم» أو «لا».',
  'Water (rough estimate)': 'ماء (تقدير)',
  'Only {value1}% of your protein has all that your muscles need.':
    '{value1}٪ فقط من البروتين الذي تتناوله فيه كل ما تحتاج إليه عضلاتك.',
  'Omega-3 (from fish)': 'أوميغا ٣ (من السمك)',
  "We can't search right now (are you offline?). Type the numbers from the pack.":
    'لا يمكننا البحث الآن. تأكد من اتصالك بالإنترنت، أو اكتب القيم من العبوة.',
  'Oil and portion size differ from one restaurant to another, so these numbers are estimates.':
    'تختلف المطاعم في الزيت والكمية، لذلك الأرقام تقديرية.',
  "Turn on food sharing in “Your trainer”: enter your dietitian's Velmo code and turn on Food. Then come back here.":
    'لمشاركة الطعام، أدخل رمز الاختصاصي في صفحة «مدربك الشخصي» وشغّل «الطعام»، ثم ارجع إلى هنا.',
  'Added sugar, including honey and juice (max)': 'سكر مضاف (على الأكثر)، ويشمل العسل والعصير',
  'Minus {value1} g': 'أنقص {value1} جم',
  'raw chicken': 'دجاج نيء',
  'low fat yogurt': 'زبادي قليل الدسم',
  'Microwave only': 'ميكروويف فقط',
  'Fat: {value1}% of calories': 'الدهون: {value1}٪ من السعرات',
  'Bones and energy': 'العظام والطاقة',
  'Serving weight on the pack (g)': 'وزن الحصة على الملصق (جم)',
  'Optional note, e.g. “half a plate”': 'ملاحظة اختيارية، مثل «نصف طبق»',
  'Name (optional)': 'الاسم (اختياري)',
  'Carbs in grams': 'الكربوهيدرات بالغرام',
  'Fat in grams': 'الدهون بالغرام',
  '{value1} in grams: {value2}': '{value1} بالغرام: {value2}',
  '{value1}: {value2} of {value3} grams': '{value1} بالغرام: {value2} من {value3}',
  Vegan: 'نباتي صرف',
  'You entered only calories, no grams, so we count those calories as they are.':
    'إن كتبت السعرات فقط دون غرامات، فستُحتسب كما هي.',
  'A food tip from your log': 'نصيحة غذائية من سجلك',
  'Bones and metabolism': 'العظام والتمثيل الغذائي',
  'When you only know the calories (label or restaurant).': 'حين لا تعرف إلا السعرات (من الملصق أو المطعم).',
  'From a label': 'من ملصق العبوة',
  'about {value1} min to prepare': 'التحضير: حوالي {value1} د',
  '≈ 300–350 ml of soup, ful or yogurt': '≈ ٣٠٠–٣٥٠ مل حساء أو فول أو زبادي',
  'Simple lentil soup': 'شوربة عدس سهلة',
  'Protein in grams': 'البروتين بالغرام',
  'brown bread': 'خبز قمح كامل',
  'Supplement from a label': 'مكمل غذائي من ملصق العبوة',
  'Turn on food sharing': 'شغّل مشاركة بيانات طعامك',
  'Sample pork sausage': 'سجق خنزير (مثال)',
  'Tabbouleh with cooked bulgur (estimated)': 'تبولة ببرغل مطبوخ (قيم تقديرية)',
  "Set a goal weight closer to your weight now, and I'll match your calories to it: {value1}.":
    'حدد هنا وزنًا مستهدفًا أقرب إلى وزنك الحالي، وسنضبط سعراتك عليه: {value1}.',
  "Foods that don't fit your allergies or diet are left out of this example; your plan has others in their place.":
    'حذفنا من المثال ما لا يناسب حساسيتك أو نظامك الغذائي، وستجد بدائله في خطتك.',
  'First agree above to send the photo to the AI.': 'وافق أعلاه أولًا على الإرسال إلى الذكاء الاصطناعي.',
  'Vitamin B12 injection 1,000 µg': 'حقنة فيتامين ب١٢ (١٬٠٠٠ ميكروغرام)',
  'Iron 65 mg (ferrous sulfate 325 mg)': 'حديد ٦٥ مجم (كبريتات الحديدوز ٣٢٥ مجم)',
  "What's in a serving": 'مكونات الحصة الواحدة',
  'Milk and dairy': 'حليب ومشتقاته',
  'Very high in vitamin A: once a week at most, and not during pregnancy':
    'غني جدًا بفيتامين أ: مرة في الأسبوع على الأكثر، ولا يناسب الحامل',
  'Within the ideal amount': 'ضمن الحد المثالي',
  'red pepper': 'فلفل أحمر حلو',
  'Your target for carbs is {carbG} g, and for fat {fatG} g.':
    'هدفك من الكربوهيدرات {carbG} جم، ومن الدهون {fatG} جم.',
  'A different meal': 'وجبة مختلفة',
  'two squares of chocolate': 'مربعين من الشوكولاتة',
  'Changes you accepted before: {kcal} kcal': 'تعديلات وافقت عليها سابقًا: {kcal} سعرة',
  'How we work them out': 'كيف نحسبها؟',
  "Confirm the days when you logged all your food, and we'll compare them with your target.":
    'أكّد الأيام التي سجّلت فيها كل طعامك، وسنقارنها بهدفك.',
  'We need 3 full days': 'نحتاج إلى ٣ أيام كاملة',
  'Full days so far: {days}. We need at least 3 for a useful summary.':
    'الأيام الكاملة حتى الآن: {days}. نحتاج إلى ٣ على الأقل ليفيدك الملخص.',
  "Without going hungry, you'll get there in about {weeks}.": 'دون أن تجوّع نفسك، ستصل بعد نحو {weeks}.',
  'You have {leftG} g of protein left today.': 'بقي لك اليوم {leftG} جم من البروتين.',
  'more is fine: calories count': 'لا بأس بالزيادة، المهم السعرات',
  'soy mince': 'صويا مفرومة',
  'Muscles, nerves and energy': 'العضلات والأعصاب والطاقة',
  'That change is outside the safe limits. Try a smaller one.':
    'هذا التعديل خارج الحدود الآمنة. جرّب تعديلًا أصغر.',
  'Check your targets': 'راجع أهدافك',
  'Okra with tomato (estimated)': 'بامية بالطماطم (قيم تقديرية)',
};
