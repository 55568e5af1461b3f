/** Of the account, health data, imports and support. */
export const ACCOUNT_TEXTS: Readonly<Record<string, string>> = {
  'Name, age, height and starting weights for your lifts': 'الاسم والعمر والطول وأوزان البداية',
  'Your estimated max each week, for up to 6 main lifts.':
    'أقصى وزن متوقع لك كل أسبوع، في ٦ رفعات أساسية على الأكثر.',
  'How many days you logged, and how often you met your calorie and protein targets. No foods, no photos.':
    'عدد الأيام التي سجّلت فيها طعامك، ونسبة الأيام التي بلغت فيها هدف السعرات والبروتين. دون أطعمة أو صور.',
  'Only whether your pain gets better, stays the same or gets worse, never the scores.':
    'تغيّر الألم فقط (أخف أو كما هو أو أشد)، دون درجاته.',
  'Your trainer is a real person, not Coach Kivo. They can see a small summary of your training and send suggestions that you accept or decline. To add your trainer, you need an account.':
    'مدربك هنا شخص حقيقي، لا المدرب كيفو. يمكنه رؤية ملخص قصير لتمرينك وإرسال اقتراحات تقبلها أو ترفضها. لتضيف مدربك، تحتاج إلى حساب.',
  'Your trainer is the real person who gave you an invite code, not Coach Kivo. They see only what you choose to share, and you can stop at any time.':
    'مدربك هنا ليس المدرب كيفو، بل شخص حقيقي أعطاك رمز دعوة. لا يرى مدربك إلا ما تختاره، ويمكنك إيقاف المشاركة في أي وقت.',
  accepted: 'مقبول',
  declined: 'مرفوض',
  "Didn't get the email? Look in your spam folder.": 'لم تصل الرسالة؟ ابحث في البريد غير المرغوب فيه.',
  "A note only; your program won't change.": 'ملاحظة فقط؛ لن يتغير برنامجك.',
  "Some exercises aren't in your app version and were left out.":
    'بعض التمارين غير موجودة في إصدار التطبيق لديك، فاستبعدناها.',
  'Nothing changes until you accept, and you can undo it. Safety and pain rules always stay on.':
    'لا يتغير شيء حتى تقبل، ويمكنك التراجع. تبقى قواعد السلامة والألم مفعّلة دائمًا.',
  'The change is in your program now. You can undo it.': 'طبّقنا التعديل على برنامجك. يمكنك التراجع عنه.',
  "Your trainer will see that you've read the note.": 'سيرى مدربك أنك قرأت الملاحظة.',
  "Those settings have changed since the suggestion, so we can't undo it. Change them under “Program & schedule”.":
    'تغيّرت هذه الإعدادات بعد الاقتراح، فلا يمكننا التراجع عنه. عدّلها من «البرنامج والأيام».',
  'Sees your summary': 'يرى ملخصك',
  'What they see': 'البيانات التي يراها',
  'Your trainer never sees individual sets, your notes, food photos or pain scores. The summary is enough to follow your progress, and the rest stays private.':
    'لا يرى مدربك أبدًا تفاصيل مجموعاتك ولا ملاحظاتك ولا صور الطعام ولا درجات الألم. الملخص يكفي للمتابعة، والباقي خاص بك.',
  'Sees you as “{name}” · since {since} · last update: {updated}':
    'يراك باسم «{name}» • منذ {since} • آخر تحديث: {updated}',
  'Stop sharing and delete the summary?': 'هل تريد إيقاف المشاركة وحذف الملخص؟',
  'Yes, stop and delete': 'نعم، أوقف واحذف',
  "That code isn't active. Check it with your trainer.": 'هذا الرمز لا يعمل. تأكد منه مع مدربك.',
  'Share at least one thing. To stop completely, tap “Stop sharing and delete the summary”.':
    'شارك شيئًا واحدًا على الأقل. لإيقاف المشاركة نهائيًا اضغط «أوقف المشاركة واحذف الملخص».',
  "Sharing is off, and we've deleted the summary your trainer had.":
    'توقفت المشاركة، وحذفنا الملخص الذي كان لدى مدربك.',
  'Add your trainer': 'أضف مدربك',
  'Add another trainer': 'أضف مدربًا آخر',
  Find: 'ابحث',
  'Choose what this trainer sees:': 'اختر ما يراه هذا المدرب:',
  'The name your trainer will see': 'الاسم الذي سيراه مدربك',
  'Your email is never shared. Your trainer can suggest program changes; nothing changes unless you accept.':
    'لا نشارك بريدك الإلكتروني أبدًا. يمكن لمدربك أن يقترح تعديلات على برنامجك؛ ولا يتغير شيء قبل موافقتك.',
  'Choose at least one thing to share.': 'اختر شيئًا واحدًا على الأقل لمشاركته.',
  'Enter the name your trainer will see.': 'أدخل الاسم الذي سيراه مدربك.',
  'Done. Your trainer sees only what you chose, and you can stop sharing any time.':
    'تم. لا يرى مدربك إلا ما اخترته، ويمكنك إيقاف المشاركة في أي وقت.',
  "This suggestion doesn't fit your program any more. Ask your trainer for a new one.":
    'لم يعد هذا الاقتراح يناسب برنامجك. اطلب من مدربك اقتراحًا جديدًا.',
  "Couldn't reach the server. Try again.": 'لم نتمكن من الوصول إلى الخادم. حاول مجددًا.',
  'The code is 8 letters and digits, like ': 'الرمز من ٨ حروف وأرقام، مثل ',
  'Without an account, nothing is sent to AI. You can still log your training and food on your phone.':
    'دون حساب لا يُرسل شيء إلى الذكاء الاصطناعي. ويمكنك تسجيل تمارينك وطعامك على هذا الهاتف.',
  'When you ask Smart Kivo for help: your messages to Kivo, your meal plans and the food you have at home.':
    'رسائلك إلى كيفو وخطط وجباتك والطعام الذي لديك في البيت، عندما تطلب مساعدة كيفو الذكي.',
  "Photos and clips are sent for analysis only. Our server doesn't store them, only the result. The AI provider has its own policy.":
    'تُرسل الصور والمقاطع للتحليل فقط. تحفظ خوادمنا النتيجة وحدها، لا الصور ولا المقاطع. ولمزوّد الذكاء الاصطناعي سياسته الخاصة.',
  "Our server doesn't send the AI anything that you turn off here. What's saved on your phone stays until you delete it.":
    'كل ما توقفه هنا لا ترسله خوادمنا إلى الذكاء الاصطناعي. وكل ما حُفظ على هاتفك يبقى حتى تحذفه.',
  "The server isn't working right now. Try again later.": 'الخادم غير متاح الآن. حاول لاحقًا.',
  'This version has no AI, so nothing is sent.': 'لا ذكاء اصطناعي في هذا الإصدار، لذلك لا يُرسل شيء.',
  'Saving your choice…': 'جارٍ حفظ اختيارك…',
  "That didn't work. Try again.": 'لم يكتمل الطلب. حاول مجددًا.',
  'Something went wrong. Try again.': 'حدث خطأ ما. حاول مجددًا.',
  'The link worked. Enter a new password.': 'الرابط صالح. أدخل كلمة مرور جديدة.',
  'A change for you to check': 'تعديل ينتظر مراجعتك',
  'Email confirmed. Sign in to continue.': 'أكّدنا بريدك الإلكتروني. سجّل الدخول للمتابعة.',
  'Check server connection': 'تحقق من الاتصال بالخادم',
  "The server isn't working right now.": 'الخادم غير متاح حاليًا.',
  'Loading your account…': 'جارٍ تحميل حسابك…',
  'Not signed in': 'لم تسجّل الدخول',
  'Create account': 'أنشئ حسابًا',
  "Accounts aren't available yet": 'الحسابات غير متاحة بعد',
  'Linking…': 'جارٍ الربط…',
  'No cloud backup from this phone yet.': 'لم تُحفظ نسخة سحابية من هذا الهاتف بعد.',
  'You can train and log food without an account.': 'يمكنك التمرّن وتسجيل طعامك دون حساب.',
  "At least 12 characters. We'll email you a link to confirm your address.":
    '١٢ حرفًا على الأقل. سنرسل إليك رابط تأكيد بالبريد.',
  "Done. If there's an account for this address, we've sent a link there to set a new password.":
    'إن كان لهذا البريد حساب، فستصلك عليه رسالة فيها رابط لتعيين كلمة مرور جديدة.',
  'Send the confirmation email again': 'أعد إرسال رسالة التأكيد',
  "Done. If the address still needs confirming, there's a new link in your inbox.":
    'إن كان هذا البريد يحتاج إلى تأكيد، فستجد فيه رابطًا جديدًا.',
  'Opened the link in the email? Continue': 'فتحت الرابط من البريد؟ تابع',
  'Almost done. Open the link in the email we sent you.':
    'بقيت خطوة واحدة. افتح الرابط الذي أرسلناه إلى بريدك الإلكتروني.',
  'Password changed. Sign in with your new password.': 'تغيّرت كلمة المرور. سجّل الدخول بكلمة المرور الجديدة.',
  'Sync my data now': 'زامن بياناتي الآن',
  'The data on this phone stays': 'تبقى بياناتك محفوظة على هاتفك',
  "You're signed out. Your data is still on this phone.": 'خرجت من حسابك. بياناتك محفوظة على هاتفك.',
  'Your data file is ready.': 'ملف بياناتك جاهز.',
  'Your file is ready. Save it somewhere safe.': 'ملفك جاهز. احفظه في مكان آمن.',
  'Cloud account deleted.': 'حذفنا حسابك من السحابة.',
  'Data on this phone': 'بياناتك على هذا الهاتف',
  'Export account data': 'تصدير بيانات الحساب',
  "Enter your password so that we know it's you. The file holds personal data: keep it somewhere safe.":
    'أدخل كلمة المرور لنتأكد أنك صاحب الحساب. في الملف بيانات شخصية، فاحفظه في مكان آمن.',
  "Careful: we can't bring the account back after this. Your workouts, food log and backup in the cloud will be deleted.":
    'انتبه: ستُحذف من السحابة نسختك الاحتياطية وسجل تمارينك وطعامك، ولا يمكننا استعادة الحساب بعد ذلك.',
  'Also delete my data from this phone': 'احذف بياناتي من هذا الهاتف أيضًا',
  'Enter your password to sign in.': 'أدخل كلمة المرور لتسجيل الدخول.',
  'Will be deleted with the account': 'ستُحذف مع الحساب',
  'Will stay on this phone': 'ستبقى على هذا الهاتف',
  'Want to delete an account without signing in here? Open the account deletion page.':
    'لحذف حساب دون تسجيل الدخول هنا، افتح صفحة حذف الحساب.',
  'What do you need help with?': 'بماذا نساعدك؟',
  'How do I…': 'كيف يمكنني…',
  'During a workout, tap “Swap” below the exercise. Kivo suggests another exercise for the same muscle.':
    'أثناء التمرين، اضغط «استبدل» أسفل مجموعات الحركة، فيقترح كيفو حركة أخرى للعضلة نفسها.',
  'Food tab: Log food → camera. You can edit the estimate before saving.':
    'من صفحة الطعام: «سجّل الطعام» ← الكاميرا. يمكنك تعديل التقدير قبل الحفظ.',
  'In “Friends”, tap “Add a friend” and type their @username, or scan their QR code.':
    'في «الأصدقاء» اضغط «أضف صديقًا» واكتب اسم مستخدم صديقك، أو صوّر رمز QR على هاتفه.',
  'Export my data': 'تصدير بياناتي',
  'Settings → Privacy & data → Export your data from this phone. No account needed.':
    'الإعدادات ← الخصوصية والبيانات ← تصدير بياناتك من الهاتف. لا حاجة إلى حساب.',
  'Settings → Accessibility → Animated Coach Kivo. Buttons and tips keep working.':
    'أوقفه من الإعدادات ← سهولة الاستخدام ← حركة المدرب كيفو. وتظل الأزرار والنصائح تعمل.',
  'Your data, your choices': 'بياناتك بين يديك',
  'Your workouts, food and measurements are stored on your phone.':
    'تُحفظ سجلات التمرين والطعام والقياسات على هاتفك.',
  'With an account, you can keep a cloud backup.': 'يمكنك حفظ نسخة احتياطية في السحابة إن أنشأت حسابًا.',
  'Export your data, or delete it from this phone': 'تصدير بياناتك أو حذفها من الهاتف',
  'Safety with friends': 'الأمان مع الأصدقاء',
  "On the Friends page you can block, mute or report someone. Reports go to people at Velmo; a report alone doesn't remove anything or close an account.":
    'من صفحة «الأصدقاء» يمكنك حظر شخص أو كتمه أو الإبلاغ عنه. يقرأ البلاغات أشخاص من فيلمو؛ والبلاغ وحده لا يحذف شيئًا ولا يغلق حسابًا.',
  'Opens in your browser': 'يُفتح في متصفحك',
  "Couldn't open the link. Try again.": 'لم نتمكن من فتح الرابط. حاول مجددًا.',
  "The contact link isn't working right now. You can still export or delete your data in Account and Settings.":
    'رابط التواصل لا يعمل الآن. من «الحساب والإعدادات» يمكنك تصدير بياناتك أو حذفها.',
  "Your data is up to date. We adjust your meal plan to your steps, calories burned and weight, and today's workout to your sleep and resting heart rate.":
    'بياناتك محدّثة الآن. نضبط خطة طعامك بحسب خطواتك وسعراتك المحروقة ووزنك، وتمرين اليوم بحسب نومك ونبضك أثناء الراحة.',
  'All your workouts have already been sent.': 'سبق أن أرسلنا كل تمارينك.',
  "Sending didn't finish. Try again.": 'لم يكتمل الإرسال. حاول مجددًا.',
  'We adjust the calories in your meal plan to match your steps': 'نضبط سعرات خطة طعامك بحسب خطواتك',
  'We count only part of these calories, because watches often show too many':
    'نحسب جزءًا من هذه السعرات فقط، فالساعات الذكية كثيرًا ما تبالغ في تقديرها',
  'Your bodyweight from a smart scale goes into your weight log (once a day)':
    'تُضاف قراءة ميزانك الذكي إلى سجل الوزن (مرة في اليوم)',
  "If you skip the question about sleep, we adjust today's workout to your recorded sleep and heart rate":
    'نضبط تمرين اليوم بحسب نومك ونبضك إن تخطيت سؤال النوم',
  'Use sleep and resting heart rate for workouts': 'اضبط التمرين بحسب نومك ونبضك أثناء الراحة',
  'If you sleep under 6 hours, or your resting heart rate is at least 7 beats a minute higher than usual, you stop each set one rep earlier. After two such nights in a row, you do fewer sets.':
    'إن نمت أقل من ٦ ساعات، أو زاد نبضك وقت الراحة على المعتاد بـ٧ نبضات أو أكثر، فستنهي كل مجموعة قبل المعتاد بتكرار واحد. وإن تكرر ذلك ليلتين متتاليتين، فسنقلّل المجموعات.',
  "Send the workouts you haven't sent yet": 'أرسل التمارين التي لم تُرسل بعد',
  'No imported data yet • link Health Connect to see it here':
    'لا بيانات مستوردة بعد • اربط Health Connect لتراها هنا',
  'Deletes only the copy on this phone': 'يحذف النسخة الموجودة على هذا الهاتف فقط',
  'Coming from Strong or Hevy? Bring your log so I know your weights from day one.':
    'هل كنت تستخدم Strong أو Hevy؟ استورد سجلك لأعرف أوزانك من اليوم الأول.',
  'Choose the file': 'اختر الملف',
  'Exercises not found: {n}': 'تمارين لم نجدها: {n}',
  "Imported before: {workouts}. We won't add anything twice.": 'سُجّل من قبل: {workouts}. لن نضيف شيئًا مرتين.',
  'We need your permission to read your health data.': 'نحتاج إلى إذنك لقراءة بياناتك الصحية.',
  'What we read': 'البيانات التي نقرؤها',
  'What we send': 'البيانات التي نرسلها',
  "The import didn't finish. Try again.": 'لم يكتمل الاستيراد. حاول مجددًا.',
  'We send only the name, type and times of your workouts, without weights or notes, so that their minutes count on your watch.':
    'نرسل اسم التمرين ونوعه ووقته فقط، دون أوزان أو ملاحظات، لتُحتسب دقائق النشاط في ساعتك الذكية.',
  'Health Connect has nothing from the last two weeks.': 'لا شيء في Health Connect من الأسبوعين الأخيرين.',
  'The file gives its weights in {unit}, so we read them that way.':
    'الأوزان في الملف بوحدة {unit}، فقرأناها على هذا الأساس.',
  'In Velmo you log the plates on one side only, so we halved the weight for {names}.':
    'نسجّل هنا أقراص جانب واحد، فقسمنا الوزن على ٢ في: {names}.',
  "Not found: {names}. We won't add their sets.": 'لم نجد: {names}. لن تُضاف مجموعاتها.',
  "Lines we couldn't read: {n}": 'أسطر لم تُقرأ: {n}',
  'Reading the file…': 'تجري قراءة الملف…',
  "Exported {workouts} in Strong's CSV format.": 'اكتمل تصدير {workouts} بتنسيق Strong (CSV).',
  'Velmo workouts (CSV)': 'تمارينك من فيلمو (CSV)',
  'Choose a CSV file': 'اختر ملف CSV',
  'Paste the file content here': 'الصق محتوى الملف هنا',
  'We match each exercise to our library and show what will be added before saving anything.':
    'نطابق كل تمرين مع مكتبتنا ونعرض ما سيُضاف قبل حفظ أي شيء.',
  "After importing, you'll find your workouts in Progress → History.":
    'بعد الاستيراد تجد تمارينك في «التقدّم ← السجل».',
  "A CSV in Strong's layout: date, exercise, weight, reps, side and notes. Opens in Excel and Google Sheets; apps such as Hevy accept it.":
    'ملف CSV بتنسيق تطبيق Strong: التاريخ والتمرين والوزن والتكرارات والجانب والملاحظات. يُفتح في Excel وGoogle Sheets، وتقبله تطبيقات مثل Hevy.',
  "Couldn't read the file. Try again, or paste its text.":
    'لم نتمكن من قراءة الملف. حاول مجددًا أو الصق محتواه.',
  "We can't read this file. Use a CSV export from Strong or Hevy, or a sheet with date, exercise, weight and reps.":
    'لا يمكننا قراءة هذا الملف. استخدم ملف CSV من Strong أو Hevy، أو جدولًا فيه التاريخ والتمرين والوزن والتكرارات.',
  'No completed workouts to export yet.': 'لا تمارين مكتملة لتصديرها بعد.',
  "The export didn't finish. Try again.": 'لم يكتمل التصدير. حاول مجددًا.',
  'Exercise data': 'بيانات التمارين',
  'Velmo makes its own pictures and animations. No expert has checked the technique in them yet.':
    'صور فيلمو ورسومه المتحركة من إعدادنا. لم يراجع مختص طريقة الأداء فيها بعد.',
  'Stop sharing and delete the summary': 'أوقف المشاركة واحذف الملخص',
  'Food photos and form check': 'صور الطعام ومراجعة الأداء',
  "You can't create an account yet, but you can use everything that doesn't need one.":
    'لا يمكن إنشاء حساب بعد، لكن يمكنك استخدام كل ما لا يحتاج إلى حساب.',
  "You can't create an account yet: our server works, but it can't send emails.":
    'لا يمكن إنشاء حساب بعد: الخادم يعمل، لكنه لا يرسل البريد حتى الآن.',
  'Once the account is linked': 'بعد ربط الحساب',
  'Log food with a photo': 'تسجيل الطعام بالصورة',
  'The foods you search for and the barcodes you scan go to Open Food Facts, without your name or account.':
    'تُرسل أسماء الأطعمة التي تبحث عنها وأرقام الباركود إلى Open Food Facts، دون اسمك أو حسابك.',
  'Food-photo analysis and Smart Kivo each need your consent. Usage stats are optional.':
    'يحتاج كل من كيفو الذكي وتحليل صور الطعام إلى موافقة منفصلة. أما إحصائيات الاستخدام فاختيارية.',
  'Send workouts to Health Connect': 'أرسل التمارين إلى Health Connect',
  "We can't reach the server. Try again when you're online.":
    'لم نتمكن من الوصول إلى الخادم. حاول مجددًا بعد عودة الاتصال.',
  'Sign in again with your password before you export or delete your data.':
    'سجّل الدخول بكلمة المرور مجددًا قبل تصدير بياناتك أو حذفها.',
  "Accounts aren't available yet. Everything on this phone works without one.":
    'الحسابات غير متاحة بعد. كل ما على هاتفك يعمل دون حساب.',
  "This link has expired or doesn't work. Ask for a new one.":
    'الرابط غير صالح أو انتهت صلاحيته. اطلب رابطًا جديدًا.',
  "This link doesn't belong to this app.": 'هذا الرابط لا يخص هذا التطبيق.',
  'The email or password is incorrect.': 'البريد أو كلمة المرور غير صحيحة.',
  "This phone can't share files.": 'هذا الهاتف لا يتيح مشاركة الملفات.',
  "Type DELETE (or احذف) and enter your current password. The server deletes everything immediately; this can't be undone.":
    'اكتب «احذف» وكلمة المرور الحالية. يحذف الخادم كل شيء فورًا، ولا يمكن استرجاعه.',
  'Type DELETE (or احذف) and your password to confirm account deletion.':
    'اكتب «احذف» وكلمة المرور لتأكيد حذف الحساب.',
  "The server didn't confirm that your account was deleted. Try again.":
    'لم يصلنا تأكيد حذف الحساب. حاول مجددًا.',
  "The server didn't confirm your changes. They're safe on this phone. Try again later.":
    'لم يؤكد الخادم تعديلاتك، لكنها محفوظة على هاتفك. حاول مجددًا بعد قليل.',
  'This entry was deleted on another device. Delete it here too, or log it again.':
    'حُذفت هذه البيانات عبر هاتف آخر. احذفها هنا أيضًا أو سجّلها من جديد.',
  'This permanently deletes all your data in the cloud.': 'تُحذف كل بياناتك في السحابة نهائيًا.',
  'See what gets deleted': 'اعرض ما سيُحذف',
  'Permanently delete my account': 'احذف حسابي نهائيًا',
  'Turned off': 'متوقف',
  'Notifications about friends are off': 'أوقفنا تنبيهات الأصدقاء',
  'Sign in first.': 'سجّل الدخول أولًا.',
  'Lighter week: fewer sets for every muscle for one week, then it ends by itself':
    'أسبوع تخفيف: مجموعات أقل لكل العضلات لمدة أسبوع، ثم تعود خطتك من تلقاء نفسها',
  Email: 'البريد الإلكتروني',
  Password: 'كلمة المرور',
  'Current password': 'كلمة المرور الحالية',
  'New password': 'كلمة مرور جديدة',
  'At least 12 characters': '١٢ حرفًا على الأقل',
  'Save password': 'احفظ كلمة المرور',
  'Forgot password': 'نسيت كلمة المرور',
  "You're signed in": 'سجّلت الدخول',
  'Sign out': 'سجّل الخروج',
  'Sync paused': 'المزامنة متوقفة',
  "You're signed in.": 'دخلت إلى حسابك.',
  'Your data on this phone stays as it is. You can turn off automatic backup in Settings.':
    'تبقى بياناتك على الهاتف كما هي، ويمكنك إيقاف النسخ الاحتياطي التلقائي من الإعدادات.',
  "You don't need an account to export what's on this phone.": 'يمكنك تصدير بياناتك من هذا الهاتف دون حساب.',
  'Changes saved to your account: {acknowledged} • changes for you to check: {conflicts}':
    'تعديلات حُفظت في حسابك: {acknowledged} • تنتظر مراجعتك: {conflicts}',
  'Too many tries. Wait a little, then try again.': 'محاولات كثيرة. انتظر قليلًا ثم حاول مجددًا.',
  "Accounts and backup aren't available yet. Your data is safe on this phone.":
    'لا تتوفر الحسابات ولا النسخ الاحتياطي بعد. بياناتك محفوظة على هاتفك.',
  'Sign in again to use your account.': 'سجّل الدخول مجددًا لاستخدام حسابك.',
  "This phone still holds another account's data, so you can't sign in to this one yet. Sign back in to the other account, or export its data and then delete that data in the app's settings.":
    'على هذا الهاتف بيانات حساب آخر، لذلك أوقفنا الدخول إلى الحساب الجديد. ارجع إلى الحساب الأصلي، أو صدّر بياناته أولًا ثم احذفها من إعدادات التطبيق.',
  "We couldn't send the confirmation email. Try again later.":
    'لم نتمكن من إرسال رسالة التأكيد الآن. حاول مجددًا بعد قليل.',
  'The server is busy. Try again in a moment.': 'الخادم مشغول الآن. حاول مجددًا بعد قليل.',
  'Check that you typed your email and password correctly, and confirm your email before you sign in.':
    'تأكد من صحة البريد وكلمة المرور، وأكّد بريدك قبل تسجيل الدخول.',
  "That isn't your current password.": 'كلمة المرور الحالية غير صحيحة.',
  'The server took too long. Try again.': 'استغرق الاتصال وقتًا طويلًا. حاول مجددًا.',
  'Enter a valid email address.': 'أدخل بريدًا إلكترونيًا صحيحًا.',
  'Confirm your email first, with the link we sent you.': 'أكّد بريدك أولًا من الرابط الذي أرسلناه إليك.',
  'Wait a little before you ask for another email.': 'انتظر قليلًا قبل أن تطلب رسالة أخرى.',
  'Choose a stronger password of at least 12 characters.': 'اختر كلمة مرور أقوى، من ١٢ حرفًا على الأقل.',
  "We couldn't restore your backup. Your data on this phone is unchanged. Try again.":
    'لم نتمكن من استعادة النسخة الاحتياطية. بياناتك هنا كما هي. حاول مجددًا.',
  'A sync is already running': 'المزامنة جارية الآن',
  "Sign in to the account that this phone's data belongs to":
    'سجّل الدخول بالحساب الذي تعود إليه بيانات هذا الهاتف',
  'This account already has data. Restore its program first; the workouts and food on this phone are kept.':
    'في هذا الحساب بيانات محفوظة. استرجع البرنامج المحفوظ فيه أولًا، وسيبقى ما سجّلته على هذا الهاتف من تمارين وطعام كما هو.',
  'One entry is too big for the backup. Export your data first, then make the entry smaller.':
    'أحد سجلاتك أكبر مما تسعه النسخة الاحتياطية. صدّر بياناتك أولًا، ثم اختصره.',
  "We couldn't save some of your data in the cloud. It's still on this phone; see the sync warning.":
    'لم تُحفظ بعض بياناتك في السحابة، لكنها ما زالت على هاتفك. راجع تحذير المزامنة.',
  "Part of your history isn't here yet. Sync again to get the rest; nothing is lost.":
    'لم يصل جزء من سجلك بعد. زامن مجددًا ليصل الباقي. لم تفقد شيئًا.',
  'Your backup is too big to restore here. Everything on this phone is safe.':
    'نسخة السحابة أكبر مما يمكننا استعادته. بياناتك وتعديلاتك على هذا الهاتف كما هي.',
  'The account changed while we were syncing. We kept the data on this phone.':
    'تغيّر الحساب أثناء المزامنة. بياناتك هنا كما هي.',
  'Sign in to choose between two versions of your data': 'سجّل الدخول لتختار بين نسختين من بياناتك',
  'This entry has changed again. Check both versions once more.':
    'تغيّرت هذه البيانات مرة أخرى. راجع النسختين من جديد.',
  'Sync failed': 'لم تكتمل المزامنة',
  'Progress photos and imported health data stay on this phone, with three exceptions: your bodyweight syncs with your account; when you ask for a plan, we send how well you slept; and if you agree to an AI analysis, your progress photos are sent for it.':
    'تبقى صور المتابعة وبيانات الصحة المستوردة على هذا الهاتف، باستثناء ثلاثة أمور: وزنك الذي يتزامن مع حسابك، وحالة نومك التي نرسلها عندما تطلب خطة، وصور المتابعة التي نرسلها إن وافقت على تحليلها بالذكاء الاصطناعي.',
  'Your account and cloud data': 'الحساب وبيانات السحابة',
  'Sign out or delete the account': 'سجّل الخروج أو احذف الحساب',
  'Everkinetic drawings: {author}, CC BY-SA 4.0. Resized or changed drawings keep the licence of their source.':
    'رسومات Everkinetic: {author}، بترخيص CC BY-SA 4.0. تبقى الرسومات بترخيص المصدر وإن غيّرنا حجمها أو شكلها.',
  "We can't reach Health Connect. Install or update it.": 'لم نجد Health Connect. ثبّته أو حدّثه.',
  "Health Connect gathers data from Fitbit, Samsung Health and Garmin when they're linked to it, so you don't have to connect each one here.":
    'يجمع Health Connect بيانات Fitbit وSamsung Health وGarmin إن كانت مرتبطة به، فلا تحتاج إلى ربط كل تطبيق هنا على حدة.',
  'What we read stays on this phone, with two exceptions: your bodyweight syncs with your account, and when you ask for a plan, we send how well you slept. The numbers here are estimates, not a lab test or medical advice.':
    'كل ما نقرؤه يبقى على هاتفك، إلا أمرين: وزنك يتزامن مع حسابك، وعندما تطلب خطة نرسل مع طلبك كيف كان نومك. الأرقام هنا تقديرية: ليست فحصًا مخبريًا ولا نصيحة طبية.',
  'See your plan': 'اعرض خطتك',
  'iPhone & Watch • needs the latest version': 'للآيفون والساعة • يحتاج إلى أحدث نسخة',
  "With an account, you see the whole week's workouts ahead, and your data stays safe if you lose your phone.":
    'بإنشاء حساب ترى تمارين الأسبوع كله من أوله، وتبقى بياناتك محفوظة إن ضاع هاتفك.',
  "With an account, you see the whole week's workouts ahead, we keep a copy of your data in case you lose your phone, and you can add friends.":
    'وإن أنشأت حسابًا، فسترى تمارين الأسبوع كله من أوله، ويمكنك إضافة أصدقائك، ونحفظ نسخة من بياناتك تحسبًا لضياع هاتفك.',
  'Exercise data: Hasan Emir Yıldırım, MIT; wger contributors, individual Creative Commons licences; Greg Priday / Everkinetic, CC BY-SA 4.0.':
    'بيانات التمارين: حسن أمير يلدريم (MIT)، ومساهمو wger، كلٌّ بترخيصه من المشاع الإبداعي، وغريغ برايدي / Everkinetic بترخيص CC BY-SA 4.0.',
  'All your workouts become gentle.': 'ستصبح كل تمارينك هادئة.',
  'People helping me': 'من يساعدونني',
  'Someone who checks on you': 'شخص يطمئن عليك',
  'Workout invites and groups • your location is never shared':
    'دعوات تمرين ومجموعات أصدقاء • لا نشارك موقعك أبدًا',
  'Exactly what they get:': 'ما سيصله بالضبط:',
  'Preparing the file…': 'جارٍ تجهيز الملف…',
  'Wear OS • workout name, next exercise and rest timer only':
    'على ساعات Wear OS • اسم التمرين والحركة التالية ومؤقت الراحة فقط',
  'Kinds, time and quiet hours': 'الأنواع والموعد وساعات الهدوء',
  'Invite code from your trainer': 'رمز دعوة مدربك',
  'Connected • last reading {when}': 'متصل • آخر قراءة {when}',
  Connected: 'متصل',
  'Your data, safety with friends, and how to reach us': 'بياناتك، والأمان مع الأصدقاء، والتواصل معنا',
  ' • pelvic floor exercises on': ' • تمارين قاع الحوض مفعّلة',
  'Food log: on': 'تسجيل الطعام مفعّل',
  'Food log: off': 'تسجيل الطعام متوقف',
  'On • at most {maxPerDay} a day': 'مفعّلة • {maxPerDay} في اليوم على الأكثر',
  'Usage stats on': 'إحصائيات الاستخدام مفعّلة',
  'Usage stats off': 'إحصائيات الاستخدام متوقفة',
  'On this phone only • sign in to back up': 'على هاتفك فقط • سجّل الدخول لحفظ نسخة احتياطية',
  'On • at most {count} a day • quiet {hours}': 'مفعّلة • {count} في اليوم على الأكثر • ساعات الهدوء {hours}',
  'Connected: {names}': 'المتابعة مع: {names}',
  'Waiting for reply': 'بانتظار الرد',
  Applied: 'مُطبّق',
  Closed: 'مغلق',
  'Send to': 'إلى من ترسل؟',
  'Your question (optional), such as “I feel very tired after training. Am I eating enough?”':
    'سؤالك (اختياري)، مثلًا: «أشعر بالإرهاق بعد التمرين، هل آكل ما يكفي؟»',
  'Up to 4 requests a week, and only one at a time to each person.':
    '٤ طلبات في الأسبوع على الأكثر، وطلب مفتوح واحد فقط لكل شخص.',
  'Gym 2': 'النادي ٢',
  Work: 'العمل',
  'Home, Gym 2, Work…': 'البيت، النادي ٢، العمل…',
  '{name}: mark as free again': '{name}: أزل «مشغول الآن»',
  "Tell me “{query}” and I'll set it for you.": 'قل لي «{query}» وسأضبطه لك.',
  '{name} is hidden • buttons and tips still work': '{name} مخفي • الأزرار والنصائح تعمل من دونه',
  Deleted: 'حُذف',
  'Contact us': 'تواصل معنا',
  Beirut: 'بيروت',
  "This week's videos offline • mobile data • storage":
    'فيديوهات الأسبوع دون إنترنت • بيانات شبكة الهاتف • مساحة التخزين',
  "Email confirmed, and you're signed in.": 'أكّدنا بريدك، ودخلت إلى حسابك.',
  'Too many tries. Try again in a little while.': 'محاولات كثيرة. حاول بعد قليل.',
  'Your phone itself': 'هاتفك نفسه',
  'Sex (used only to estimate calories and compare strength and fitness)':
    'الجنس (للسعرات ومقارنة القوة واللياقة فقط)',
  'Everything about you is here: friends, body and settings. Kivo can change most settings if you ask.':
    'كل ما يخصك هنا: أصدقاؤك وجسمك وإعداداتك. ويستطيع كيفو تغيير معظم الإعدادات إن طلبت منه.',
  'Prepare a food summary and share it yourself': 'جهّز ملخص طعامك وأرسله بنفسك',
  "A friend who gets an alert if you aren't active for a few days": 'صديق يصله تنبيه إن غبت بضعة أيام',
  'Add a friend by their @username or QR code.': 'أضف صديقك باسم المستخدم أو رمز QR.',
  'Velmo • every step counts': 'فيلمو • أنت بطل الفيلم',
  'Strength rank: not yet': 'رتبة القوة: لم تُحدَّد بعد',
  'See the lifts': 'اعرض الرفعات',
  'Allergies: none': 'الحساسية: لا توجد',
  'Long-press: busy now': 'اضغط مطولًا إن كان مشغولًا الآن',
  'Search equipment': 'ابحث عن جهاز',
  'Find equipment: Smith…': 'ابحث عن جهاز: سميث…',
  'Add a place': 'أضف مكانًا',
  'Search… e.g. “Ramadan”': 'ابحث… مثل «رمضان»',
  'Sign in again': 'سجّل الدخول مجددًا',
  'Enter a height from {least} to {most} {unit}': 'اكتب طولًا من {least} إلى {most} {unit}',
  'Enter a weight from {least} to {most} {unit}': 'اكتب وزنًا من {least} إلى {most} {unit}',
  'Workouts a week: {value1} → {value2}': 'التمارين في الأسبوع: {value2} بدلًا من {value1}',
  'Duration: {value1} → {value2} min': 'مدة التمرين بالدقائق: {value2} بدلًا من {value1}',
  'Spoken help in workouts': 'إرشادات صوتية أثناء التمرين',
  'No backup yet': 'لا نسخة احتياطية بعد',
  "Your newest data isn't in the backup yet": 'بيانات جديدة ليست في النسخة الاحتياطية بعد',
  'Change units': 'تغيير الوحدات',
  'Swap an exercise': 'استبدال تمرين',
  'Or get back the program saved in your account; your log stays':
    'أو استرجع البرنامج المحفوظ في حسابك، ويبقى سجلك كما هو',
  'Use another email address': 'استخدم بريدًا آخر',
  'Saved videos': 'الفيديوهات المحفوظة',
  'Space for saved videos': 'المساحة المخصصة للفيديوهات المحفوظة',
  'Smart Kivo and your messages': 'كيفو الذكي ورسائلك',
  'Create your account': 'أنشئ حسابك',
  'Pick an area first': 'اختر منطقة أولًا',
  Stamina: 'تحمّل',
  'Kilograms (kg)': 'كيلوغرام (kg)',
  'Linked to your account': 'مرتبط بحسابك',
  'Type DELETE': 'اكتب «احذف»',
  'Change your password': 'تغيير كلمة المرور',
  'Your workout is backed up once you finish it': 'يُحفظ تمرينك في النسخة الاحتياطية حين تنهيه',
};
