/** Of the games between two sets. */
export const GAMES_TEXTS: Readonly<Record<string, string>> = {
  you: 'أنت',
  'Swipe in any direction. Merge equal tiles until you reach 2048.':
    'اسحب في أي اتجاه. ادمج المربعات المتساوية وصولًا إلى ٢٠٤٨.',
  'Swipe to slide until a wall stops you. Plan your stops and reach the portal.':
    'مرّر إصبعك لتنزلق حتى يوقفك حائط. خطّط لوقفاتك لتصل إلى البوابة.',
  'Each step flips the light you land on and the four next to it. Switch all the lights off.':
    'كل خطوة تعكس الخانة التي تصل إليها والخانات الأربع المجاورة لها: المطفأة تضيء والمضيئة تنطفئ. أطفئ كل الأضواء.',
  'Swipe to tilt the board. Both marbles slide together. Stop one in each portal.':
    'اسحب لإمالة اللوحة. تنزلق الكرتان معًا. أوقف كرة في كل بوابة.',
  'Marbles roll until they hit a wall or each other': 'تتدحرج الكرات حتى تصطدم بحائط أو بكرة أخرى',
  'Swipe towards an arrow to block it. Block several in a row for more points. You have three lives.':
    'اسحب إصبعك نحو السهم القادم لتصدّه. كلما صددت أسهمًا أكثر على التوالي زادت نقاطك. لديك ثلاث فرص.',
  'Swipe left or right to line up the piece, and down to drop it. What sticks out falls off. Build five floors.':
    'اسحب يمينًا أو يسارًا لمحاذاة القطعة، وإلى أسفل لإسقاطها. يسقط ما يتجاوز الحافة. أكمل خمسة طوابق.',
  'Find the matching pairs': 'ابحث عن كل صورتين متطابقتين',
  'Next set': 'المجموعة التالية',
  'Pause the game automatically when your rest ends': 'إيقاف اللعبة تلقائيًا عند انتهاء الراحة',
  'Your game is saved. Your next set is ready when you are.': 'لعبتك محفوظة. ومجموعتك التالية بانتظارك.',
  'Turn off this reminder': 'أوقف هذا التذكير',
  'Swipe and play, offline and at your own pace. We save your game from one rest to the next.':
    'اسحب والعب على مهلك، حتى دون إنترنت. ويبقى تقدمك محفوظًا من راحة إلى أخرى.',
  'The game is paused. Your rest countdown keeps going.': 'اللعبة متوقفة، ووقت الراحة مستمر.',
  "Resume whenever you're ready.": 'تابع متى شئت.',
  'Nice! Puzzle solved': 'أحسنت! حللت اللغز',
  'Each number appears once in every row, column and box. Select a cell, then a number.':
    'يظهر كل رقم مرة واحدة في كل صف وعمود ومربع. اختر خانة ثم رقمًا.',
  'Some numbers are wrong': 'بعض الأرقام خاطئة',
  'Correct so far': 'صحيح حتى الآن',
  'Choose a shape, then the cell for its top-left corner. Fill rows or columns to clear them.':
    'اختر شكلًا، ثم الخانة التي يقع فيها ركنه العلوي الأيسر. املأ صفًا أو عمودًا ليختفي.',
  'Choose your guess from these words': 'اختر تخمينك من هذه الكلمات',
  "Turn over two cards to find a pair. If they don't match, tap another card to go on.":
    'اقلب بطاقتين وابحث عن صورتين متطابقتين. إن اختلفتا، فاضغط على بطاقة أخرى للمتابعة.',
  'One swipe, one step. Eat gems and grow without hitting your tail or the edge.':
    'كل سحبة بإصبعك خطوة. دع الثعبان يأكل الجواهر ويطول دون أن يصطدم بذيله أو بالحافة.',
  "Fill every tile in one unbroken path. Don't enter a tile twice. Go through 1, then 2, then 3.":
    'املأ كل الخانات بمسار واحد متصل يمر بالأرقام ١ ثم ٢ ثم ٣. لا ترجع أبدًا إلى خانة مررت بها.',
  'Carry on where you left off': 'تابع من حيث توقفت',
  'Continue playing': 'تابع اللعب',
  visited: 'مررت بها',
  'Push both crates into the light green outlines. You can push, but never pull. Stuck? Start again.':
    'ادفع الصندوقين إلى المكانين المحددين بالأخضر الفاتح. الصناديق تُدفع ولا تُسحب. إن علقت فابدأ من جديد.',
  'not in the word': 'غير موجود',
  'Do your set, then continue your game.': 'أكمل مجموعتك، ثم تابع اللعبة.',
  'left to right': 'من اليسار إلى اليمين',
  wall: 'حائط',
  'Triangle: you · circles: rocks · diamonds: stars': 'المثلث: أنت · الدوائر: صخور · المعيّنات: نجوم',
  'Lights out walk': 'أطفئ أنوار المدينة',
  'Pale green means lit · the circle is you': 'الأخضر الفاتح: خانة مضاءة · الدائرة: أنت',
  'Swipe towards the light green arrow': 'اسحب نحو السهم الأخضر الفاتح',
  'Place the shapes and fill the lines': 'رتّب الأشكال وأكمل الصفوف',
  "Guess an Arabic word of {count} letters. Green box: the letter is in the right place. Light green circle: it's in the word, but in another place.":
    'خمّن كلمة من {count} حروف. مربع أخضر: الحرف في مكانه. دائرة خضراء فاتحة: الحرف في الكلمة، لكن في مكان آخر.',
  filled: 'ممتلئ',
  umbrella: 'مظلة',
  'right place': 'في مكانه الصحيح',
  'To keep playing, resume your workout on the workout page.': 'تابع التمرين من صفحته لتكمل اللعب.',
  'Swipe left or right to dodge rocks and collect stars. Swipe up or down to go straight on.':
    'اسحب يمينًا أو يسارًا لتفادي الصخور وجمع النجوم. واسحب إلى أعلى أو أسفل لتتقدم في مسارك.',
  'Circle: you · light green outline: portal': 'الدائرة: أنت · الإطار الأخضر الفاتح: بوابة',
  'Visit the light green checkpoints in order': 'مُرّ بالنقاط الخضراء الفاتحة بالترتيب',
  'Make another workout': 'أنشئ تمرينًا آخر',
  '25 workouts': '٢٥ تمرينًا',
  'Use the direction buttons below.': 'استخدم أزرار الاتجاهات في الأسفل.',
  Unlimited: 'كلمة جديدة',
  'Ice slide': 'انزلاق على الجليد',
  'Game board. Use the direction buttons below.': 'لوحة اللعبة. استخدم أزرار الاتجاهات في الأسفل.',
  Up: 'أعلى',
  Down: 'أسفل',
  'Orange: your piece · light green: the top floor so far': 'البرتقالي: قطعتك · الأخضر الفاتح: آخر طابق',
  'Play with one thumb • {value1} adventures': 'العب بإبهامك وحده • المغامرات: {value1}',
  "Circle: the snake's head · diamond shape: a gem": 'الدائرة: رأس الثعبان · المعيّن: جوهرة',
  unlit: 'مطفأ',
  marble: 'كرة',
  lit: 'مضاء',
  'in another place': 'في مكان آخر',
  "Today's word": 'كلمة اليوم',
};
