/** Of friends, names and rankings. */
export const FRIENDS_TEXTS: Readonly<Record<string, string>> = {
  'Finished “{title}”': 'أنهى «{title}»',
  'Me & friends': 'أنا وأصدقائي',
  Tomorrow: 'غدًا',
  "The Friends page isn't available yet.": 'صفحة الأصدقاء غير متاحة بعد.',
  "The Friends page isn't working right now. Try again.": 'صفحة الأصدقاء لا تعمل الآن. حاول مجددًا.',
  "Your friend will see it in the app, but their phone didn't get a notification.":
    'سيرى صديقك ما أرسلته عندما يفتح التطبيق، لكن هاتفه لم يتلقَّ تنبيهًا.',
  'That username is taken. Choose another.': 'اسم المستخدم هذا محجوز. اختر غيره.',
  "You've only just asked how they are. Try again in a few hours.":
    'اطمأننت على صديقك قبل قليل. حاول مجددًا بعد بضع ساعات.',
  'You sent a high five a moment ago. Wait a few minutes.': 'أرسلت تشجيعًا قبل لحظات. انتظر بضع دقائق.',
  "You've reached today's limit for live sessions. Try again tomorrow.":
    'بدأتَ اليوم جلسات مباشرة كثيرة. حاول مجددًا غدًا.',
  "You've sent three invites to this friend in 24 hours. Try again tomorrow.":
    'أرسلت ثلاث دعوات إلى هذا الصديق خلال ٢٤ ساعة. حاول غدًا.',
  'Up to three people can check on you.': 'يمكن أن يطمئن عليك ثلاثة أشخاص على الأكثر.',
  "That didn't work. The invite may have expired, or you're no longer friends.":
    'لم ينجح ذلك. ربما انتهت الدعوة، أو لم تعودا صديقين.',
  "Couldn't save. Check the details and try again.": 'لم نتمكن من الحفظ. راجع البيانات وحاول مجددًا.',
  'Let friends and groups see when I can train': 'شارك أوقات فراغي مع الأصدقاء والمجموعات',
  'Tell friends when I start training': 'أخبر أصدقائي عندما أبدأ التمرين',
  'Tell me when a friend starts a workout': 'أخبرني عندما يبدأ صديق تمرينه',
  'Encouragement between friends (we only compare how many workouts each of you did)':
    'تشجيع بين الأصدقاء (نقارن عدد التمارين فقط)',
  'Private board with friends (shows only how many days you train)':
    'ترتيب خاص بين الأصدقاء (يُظهر عدد أيام تمرينك فقط)',
  'Encouragement works only with friends who have also turned it on and share their workouts. We compare only how many workouts each of you did this week, never weights, records or bodies. You get an encouraging note at most once a week.':
    'لا يعمل التشجيع إلا مع الأصدقاء الذين شغّلوه أيضًا ويشاركون تمارينهم. نقارن عدد تمارين هذا الأسبوع فقط، ولا نقارن أبدًا الأوزان أو الأرقام الشخصية أو الأجسام. يصلك التشجيع مرة في الأسبوع على الأكثر.',
  "On the board, you appear only to friends who have also turned it on, and only while you share workouts. If you mute a friend or they mute you, you don't see each other.":
    'لا تظهر في الترتيب إلا ما دمت تشارك تمارينك، ولا يراك فيه إلا الأصدقاء الذين شغّلوه أيضًا. وإن كتمت صديقًا أو كتمك، فلن يظهر أي منكما للآخر.',
  'Friends find you by this name': 'بهذا الاسم يبحث عنك أصدقاؤك',
  'Training is easier with a friend. Pick a username so that friends can add you by name or by QR code.':
    'التمرين مع صديق أسهل. اختر اسم مستخدم ليضيفك أصدقاؤك به أو برمز QR.',
  'What will friends see?': 'ماذا سيرى الأصدقاء؟',
  'Friends, training times and invites • your location stays private':
    'أصدقاء ومواعيد تمرين ودعوات • يبقى موقعك خاصًا',
  'Who sees what': 'من يرى ماذا؟',
  'Not available now': 'غير متاح الآن',
  'One date only': 'تاريخ واحد فقط',
  'Not free on that date': 'غير متاح في ذلك التاريخ',
  'when you start a workout': 'وقت بدء تمرينك',
  'Friends see only your name. Never your weights, photos or location.':
    'يرى الأصدقاء اسمك فقط، ولا يرون أبدًا أوزانك ولا صورك ولا موقعك.',
  "You can't share from here. Tell your friend your username.":
    'لا يمكنك المشاركة من هنا. أعطِ صديقك اسم المستخدم الذي اخترته.',
  "That isn't a Velmo friend code": 'هذا ليس رمز صداقة من فيلمو',
  "That isn't a username or a link. A username has 3 to 24 characters: lowercase letters, digits and _.":
    'ليس هذا اسم مستخدم ولا رابطًا. اسم المستخدم من ٣ إلى ٢٤ حرفًا: حروف إنجليزية صغيرة وأرقام وشرطة سفلية (_).',
  "Type a username (3 to 24 lowercase letters, digits or _) or paste your friend's link":
    'حروف إنجليزية صغيرة وأرقام و_ • من ٣ إلى ٢٤ حرفًا • أو الصق رابط صديقك',
  'Looking…': 'جارٍ البحث…',
  "That's your own name 🙂": 'هذا اسمك أنت 🙂',
  'No one has that name. Check the spelling, or ask your friend to open Friends and show you their code.':
    'لا أحد بهذا الاسم. راجع الحروف، أو اطلب من صديقك أن يفتح «الأصدقاء» ويريك رمزه.',
  'Scan their QR code instead': 'صوّر رمز صديقك',
  "That friend code isn't right": 'رمز صداقة غير صالح',
  "They'll get a request. They see nothing about you until they accept.":
    'سيصل إلى صديقك طلب. ولن يرى عنك شيئًا حتى يقبل.',
  'In 30 min': 'بعد ٣٠ دقيقة',
  "We couldn't reach the server, so nothing was saved. Try again when you're connected.":
    'لم نتمكن من الوصول إلى الخادم، فلم يُحفظ شيء. حاول مجددًا عند عودة الاتصال.',
  ' asks: gym?': ' يسأل: نتمرن؟',
  'Times in': 'الأوقات بتوقيت',
  "Times in your friend's time zone": 'الأوقات بتوقيت صديقك',
  'That time has passed; pick another.': 'مضى هذا الوقت؛ اختر غيره.',
  'Upcoming workouts': 'مواعيد التمرين القادمة',
  "I can't": 'لا أستطيع',
  Sent: 'أُرسلت',
  'Request sent': 'أُرسل الطلب',
  'Something here has changed since you opened this page, so we updated it.':
    'تغيّر شيء هنا بعد أن فتحت الصفحة، فحدّثناها.',
  'Invite sent': 'أُرسلت الدعوة',
  'That time has passed. Pick a later time today, or pick tomorrow.':
    'مضى هذا الوقت. اختر وقتًا لاحقًا اليوم أو غدًا.',
  "You're going": 'أكّدت حضورك',
  "You said you can't come": 'ردك: لا أستطيع الحضور',
  "You haven't answered yet": 'بانتظار ردك',
  'Training days in the last 30 days': 'أيام التمرين في آخر ٣٠ يومًا',
  You: 'أنت',
  'Members who share their workouts are ranked by their training days in the last 30 days. Challenges count only how often you train, never weights or looks.':
    'الترتيب حسب أيام التمرين خلال آخر ٣٠ يومًا، لمن يشاركون تمارينهم. تحسب التحديات عدد مرات التمرين فقط، لا الأوزان ولا شكل الجسم.',
  "Who's joining?": 'من سيحضر؟',
  'Friends board': 'ترتيب الأصدقاء',
  'Training days only • with friends who also turned the board on':
    'أيام التمرين فقط • مع الأصدقاء الذين فعّلوا الترتيب أيضًا',
  'Get the latest requests and invites': 'اعرض أحدث الطلبات والدعوات',
  'Phone notifications about friends': 'تنبيهات الأصدقاء على الهاتف',
  'Notifications about friends are on': 'تنبيهات الأصدقاء مفعّلة',
  'Turn off notifications on this phone': 'أوقف التنبيهات على هذا الهاتف',
  "Couldn't turn off notifications. Try again when you're online.":
    'لم نتمكن من إيقاف التنبيهات. حاول مجددًا عند عودة الاتصال.',
  'Best times for the group': 'أنسب المواعيد للمجموعة',
  until: 'حتى',
  "Challenges count only how often you train, never weights or looks. You won't see a number for members who keep their workouts private.":
    'تحسب التحديات عدد مرات التمرين فقط، لا الأوزان ولا شكل الجسم. من لا يشارك تمارينه لا يظهر رقمه.',
  'Workouts this week and the last training day': 'آخر يوم تمرين، وعدد تمارين الأسبوع',
  'Whether pain in Care mode gets better or worse (no numbers)':
    'تحسّن الألم أو ازدياده في وضع العناية (دون أرقام)',
  "Pick a friend or family member who uses Velmo. They see only what you choose, never your weights, notes or pain numbers. You can stop at any time. This isn't medical monitoring.":
    'اختر صديقًا أو قريبًا يستخدم فيلمو. لا يرى إلا ما تختاره، ولا يرى أبدًا أوزانك أو ملاحظاتك أو أرقام الألم. يمكنك إيقاف المشاركة في أي وقت. هذه ليست متابعة طبية.',
  'People you check on': 'أشخاص تطمئن عليهم',
  "If I haven't been active for a few days, tell the person who checks on me":
    'أخبر من يطمئن عليّ إن مرّت أيام دون نشاط مني',
  'checks on you': 'يطمئن عليك',
  'Sees nothing': 'لا يرى شيئًا',
  'Choose someone to check on you': 'اختر من يطمئن عليك',
  'Add someone as a friend first, then pick them here.': 'أضف شخصًا إلى أصدقائك أولًا، ثم اختره هنا.',
  'No workouts yet.': 'لا تمارين بعد.',
  'The pain they log in Care mode is easing.': 'يخف الألم الذي يسجّله في وضع العناية.',
  'No news from {displayName} yet.': 'لا أخبار من {displayName} بعد.',
  'Train together now': 'لنتمرن معًا الآن',
  'Train together live': 'لنتمرن معًا في الوقت نفسه',
  'You each log your workout on your own phone, at the same gym or apart. You see how many sets someone has done only if both of you share that. Weights and reps are never shared.':
    'يسجّل كل منكما تمرينه على هاتفه، في النادي نفسه أو عن بُعد. لا ترى عدد مجموعات صديقك إلا إن شارك كل منكما عدده. الأوزان والتكرارات لا تُشارك أبدًا.',
  'a friend': 'صديق',
  'Start your workout as usual; the numbers here update on their own.':
    'ابدأ تمرينك كالمعتاد، وستتغيّر الأرقام تلقائيًا.',
  Invited: 'أُرسلت الدعوة',
  "Your friend shares how many sets they've done. Share yours too, and you'll see each other's.":
    'يشارك صديقك عدد المجموعات التي أنهاها. شارك عدد مجموعاتك ليرى كل منكما ما أنهاه الآخر.',
  'Start a live session': 'ابدأ جلسة مشتركة الآن',
  "Who's training with you?": 'من يتمرن معك؟',
  'The session ends on its own after 4 hours. You can also start one from a group.':
    'تنتهي الجلسة من تلقاء نفسها بعد ٤ ساعات. يمكنك أيضًا بدؤها من مجموعة أصدقائك.',
  "Couldn't load the board. Try again.": 'لم نتمكن من تحميل الترتيب. حاول مجددًا.',
  "The consistency board isn't available yet.": 'الترتيب غير متاح بعد.',
  'Friends not shown: {hidden} (their board is off or their workouts are private).':
    'أصدقاء لا يظهرون: {hidden} (الترتيب متوقف لديهم أو تمارينهم خاصة).',
  'People on this board: {population}': 'عدد المشاركين: {population}',
  'Rank {rank}, {days}': 'المركز {rank}، {days}',
  'This board counts training days, not weights. Your strength has its own rank.':
    'هذا الترتيب يحسب أيام التمرين، لا الأوزان. أما قوتك فلها رتبة خاصة بها.',
  'See strength rank': 'اعرض رتبة القوة',
  "The board is optional and off until you join. You don't earn gems for it.":
    'الترتيب اختياري، ولن تظهر فيه إلا إذا انضممت. ولا تكسب منه جواهر.',
  'Join to see your rank.': 'انضم لترى ترتيبك.',
  "One point for each day with a finished workout, once it's synced. Two workouts on one day still earn one point. Rankings come from what people log themselves, and nobody checks their entries.":
    'تُحسب نقطة لكل يوم أنهيت فيه تمرينًا، بعد المزامنة. والتمرينان في يوم واحد بنقطة واحدة. يعتمد الترتيب على ما يسجّله المشاركون بأنفسهم، ولا يتحقق منه أحد.',
  "No rank yet. You'll get one when your finished workouts from the last 30 days are synced.":
    'لا ترتيب لك بعد. سيظهر بعد مزامنة تمارينك المكتملة من آخر ٣٠ يومًا.',
  'This score counts the days you did this exercise, not how much you lifted.':
    'تُحسب النقاط هنا بعدد الأيام التي أديت فيها هذا التمرين، لا بأقصى وزن.',
  'Nobody is on this board yet.': 'لا أحد في هذا الترتيب بعد.',
  'Top 100 participants. Equal scores share a rank.': 'أعلى ١٠٠ مشارك. المتساوون في النقاط لهم الترتيب نفسه.',
  ', you': '، أنت',
  'Another country…': 'بلد آخر…',
  'Two-letter country code (e.g. DE)': 'رمز البلد من حرفين (مثل DE)',
  'Others see only your nickname, country and score. If you leave, your rank is hidden; your logs stay private.':
    'لا يظهر إلا الاسم المستعار والبلد والنقاط. إن غادرت اختفى ترتيبك، وتبقى سجلاتك خاصة.',
  'Join with this name': 'انضم بهذا الاسم',
  "Couldn't load the friends board. Try again.": 'لم نتمكن من تحميل ترتيب الأصدقاء. حاول مجددًا.',
  'Only you and your friends see this board. It counts training days, nothing else. Turn it on under Friends → Who sees what (workout sharing must be on too).':
    'هذا الترتيب خاص بك وبأصدقائك ويحسب أيام التمرين فقط. شغّله من «الأصدقاء ← من يرى ماذا» (ويجب أن تكون مشاركة التمارين مفعّلة أيضًا).',
  'Open Friends': 'افتح صفحة الأصدقاء',
  'No friends on the board yet. They need to turn it on too.':
    'لا أصدقاء في الترتيب بعد. على أصدقائك تفعيله أيضًا.',
  "One point for each day with a finished workout, once it's synced. We never compare weights, records or bodies.":
    'نقطة عن كل يوم أنهيت فيه تمرينًا، بعد مزامنته. لا نقارن أبدًا الأوزان أو الأرقام الشخصية أو الأجسام.',
  'Send the invite': 'أرسل الدعوة',
  'Send friend request': 'أرسل طلب صداقة',
  "You already have 30 free times, and that's the limit. Remove one first.":
    'لديك ٣٠ موعدًا، وهذا أقصى عدد. أزل واحدًا أولًا.',
  'Check the date and the times. The end must be after the start.':
    'راجع التاريخ والوقت: يجب أن تكون النهاية بعد البداية.',
  '{displayName} reported a warning sign in Care mode, so their care exercises are paused. Call and ask how they are. If the symptoms are severe or sudden, they should call emergency services or go to an emergency department.':
    'سُجّلت علامة تحذير لدى {displayName} في وضع العناية، لذلك توقفت تمارين العناية. اتصل به واطمئن عليه. وإن كانت الأعراض شديدة أو مفاجئة، فعليه الاتصال بالإسعاف أو الذهاب إلى الطوارئ.',
  'Send me a weekly summary about me and my friends': 'ملخص أسبوعي عني وعن أصدقائي',
  'Send a friend a link to add you': 'أرسل إلى صديقك رابطًا ليضيفك',
  'Remove friend': 'أزله من أصدقائك',
  Coming: 'الحضور',
  'Create group': 'أنشئ المجموعة',
  'Wait a few seconds and try again.': 'انتظر بضع ثوانٍ وحاول مجددًا.',
  'How friends will see you': 'هكذا سيراك أصدقاؤك',
  'Available! This will be your name on Velmo.': 'متاح! سيكون هذا اسمك في فيلمو.',
  'That name is reserved for the app. Pick another.': 'هذا الاسم محجوز لفيلمو. اختر غيره.',
  "We'll check if the name is free once you're online.": 'عندما يعود الإنترنت، سنرى إن كان الاسم متاحًا.',
  "Dots aren't allowed. Use _ instead.": 'النقاط غير مسموح بها. ضع _ مكانها.',
  'Too short: at least 3 characters (up to 24).': 'الاسم قصير: اكتب من ٣ إلى ٢٤ حرفًا.',
  'Lowercase letters, numbers and _ only • 3 to 24 characters':
    'حروف إنجليزية صغيرة وأرقام وعلامة _ فقط • من ٣ إلى ٢٤ حرفًا',
  'Use English letters, like ahmed: lowercase letters, numbers and _ only.':
    'اكتبه بالإنجليزية، مثل ahmed: حروف صغيرة وأرقام وعلامة _ فقط.',
  'That name is taken. Try one of these:': 'هذا الاسم مستخدم. جرّب واحدًا من هذه:',
  'That name is taken. Pick another.': 'هذا الاسم مستخدم. اختر غيره.',
  'This username is reserved for you. You can change it in Friends.':
    'اسم المستخدم محجوز لك. يمكنك تغييره من «الأصدقاء».',
  'Friends see: {shown}. Never your weights, photos or location.':
    'يرى أصدقاؤك: {shown}. ولا يرون أبدًا أوزانك ولا صورك ولا موقعك.',
  "You can't bring the group back. Your friends stay your friends.":
    'لا يمكن استعادة المجموعة بعد ذلك، لكنك لن تفقد أصدقاءك.',
  'The pain they log in Care mode is getting worse. You could ask whether they want to see a doctor.':
    'الألم الذي يسجّله في وضع العناية يزداد. يمكنك أن تقترح عليه زيارة طبيب.',
  'The pain they log in Care mode is about the same as before.':
    'الألم الذي يسجّله في وضع العناية لم يتغير تقريبًا.',
  'Send friends a quick “Gym?”, start a group challenge, and train together live. We never share your location.':
    'تبادل مع أصدقائك دعوات «نتمرن؟»، ونافسهم في الالتزام داخل مجموعة، وتمرّن معهم في الوقت نفسه. لا نشارك موقعك أبدًا.',
  'Friends see only what you choose. A “Gym?” invite reaches them as a notification.':
    'يرى أصدقاؤك ما تختاره فقط، وتصلهم دعوة «نتمرن؟» في تنبيه.',
  'The invite will say: “Gym now?”': 'نص الدعوة: هل نتمرن الآن؟',
  "We'll tell you if there's no workout or news from {displayName} for {days}.":
    'إذا مر {days} دون تمرين أو خبر من {displayName}، فسيصلك تنبيه.',
  Join: 'أنا معكم',
  'Wants to train with you': 'يدعوك إلى التمرين معه',
  'Or let them scan your code': 'أو دع صديقك يصوّر رمزك',
  'Your friend code,': 'رمز الصداقة،',
  'Your friend code': 'رمز إضافة الأصدقاء',
  'Friend QR code': 'رمز الصداقة',
  "No two of you are free at the same time this week. Under “Who sees what”, each of you can say when you're free.":
    'لا يوجد وقت يناسب اثنين منكم هذا الأسبوع. يمكن لكل منكم إضافة أوقات فراغه في صفحة «من يرى ماذا».',
  '{start} · {free} of {total} free': '{start} · المتاحون: {free} من {total}',
  'Close “{group}” for everyone?': 'هل تريد إغلاق «{group}» للجميع؟',
  "Workout time for “Who's joining?”": 'موعد التمرين لدعوة «من سيحضر؟»',
  "Hasn't answered yet": 'لم يردّ بعد',
  'This invite has expired': 'فات موعد الدعوة',
  'Waiting for replies': 'بانتظار الردود',
  "hasn't answered yet": 'لم يردّ بعد',
  'Ask how they are': 'اطمئن عليه',
  "{displayName} asked you to check on their training and on how they're doing in Care mode.":
    'يطلب منك {displayName} أن تطمئن على تمارينه وعلى حاله في وضع العناية.',
  'Off • turn it on in “Who sees what”': 'متوقف • شغّله من «من يرى ماذا»',
  "Couldn't turn on notifications. They need a phone and your permission. If you've given it, try again later.":
    'لم نتمكن من تشغيل التنبيهات، فهي تعمل على الهاتف فقط وبإذن منك. إن كنت قد أذنت، فحاول لاحقًا.',
  'Add this time': 'أضف الموعد',
  'Save and continue': 'احفظ وتابع',
  'Later, in “Who sees what”, you can turn on a weekly summary, encouragement between friends and the friends board.':
    'يمكنك لاحقًا تشغيل الملخص الأسبوعي والتشجيع وترتيب الأصدقاء في «من يرى ماذا».',
  '{username} is taken. Pick one of these:': '{username} محجوز. اختر أحد هذه الأسماء:',
  'Go to workout': 'اذهب إلى التمرين',
  'Start and invite': 'ابدأ وأرسل الدعوة',
  'Finished · {sets}': 'انتهى التمرين · {sets}',
  'Hide my rank and leave': 'إخفاء ترتيبي والانسحاب',
  'My groups and workouts with friends': 'مجموعات أصدقائي والتمرين معًا',
  'Finished “{title}” {when}': 'أنهى «{title}» {when}',
  'Yes, close it': 'نعم، أغلقها',
  'Started a workout a little while ago': 'بدأ التمرين قبل قليل',
  'They get a notification after {days} with no workout or news from me':
    'تنبيه يصله بعد {days} دون تمرين أو خبر مني',
  'You get a notification after {days} without a workout or news from them':
    'تنبيه لك بعد {days} إن لم يتمرن ولم يصلنا خبر منه',
  'Choose the date first.': 'اختر التاريخ أولًا.',
  'No sets yet': 'لا مجموعات في التمرين بعد',
  'Share profile': 'شارك ملفك الشخصي',
  'My code': 'رمزي',
  'Share code': 'شارك الرمز',
  "Choose a nickname of 2 to 30 characters, and enter your country's two-letter code.":
    'اختر اسمًا مستعارًا من ٢ إلى ٣٠ حرفًا، واكتب رمز بلدك من حرفين.',
  'Invite for': 'دعوة إلى تمرين',
  'An alert if a warning sign is logged in Care mode': 'تنبيه عند تسجيل علامة تحذير في وضع العناية',
  '{days} ago': 'قبل {days}',
  'Your live session': 'جلستك المشتركة',
  Rejoin: 'ارجع إلى الجلسة',
  Unmute: 'ألغِ الكتم',
  Unblock: 'ألغِ الحظر',
  Blocked: 'المحظورون',
  'Scan QR': 'صوّر رمز QR',
  'How many workouts you did in the last 7 and 28 days, how long they took, and your last workout.':
    'عدد التمارين في آخر ٧ أيام وآخر ٢٨ يومًا، وآخر تمرين، ومتوسط المدة.',
  'Legs and abs': 'أرجل وبطن',
  '{hours} ago': 'قبل {hours}',
  'Join under a nickname': 'انضم باسم مستعار',
  'You need an account to see how you rank among your friends.':
    'لترى ترتيبك بين أصدقائك تحتاج إلى حساب في التطبيق.',
  'Members who keep their workouts private: {members}': 'أعضاء لا يشاركون تمارينهم: {members}',
  "Doesn't say when they're free": 'لا يشارك أوقات فراغه',
  'Share my set count': 'شارك عدد المجموعات التي أنهيتها',
  'Not free': 'غير متاح',
  'The number of sets is private': 'لا يشارك عدد المجموعات التي أنهاها',
  'Block, mute or report someone': 'حظر شخص أو كتمه أو الإبلاغ عنه',
  Groups: 'المجموعات',
};
