import type { LocalizedText } from '@velmo/contracts';

/** What the coach says to a change that the user agreed to, or took back. */
export const TOLD = {
  onlyToday: {
    ar: 'ظبطتلك تمرين النهارده بس. إعداداتك المعتادة زي ما هي.',
    en: "Done, for today's workout only. Your usual settings stay as they are.",
  },
  ifTraining: {
    ar: 'هراعي اللي قلته لو اتمرنت النهارده. إعداداتك المعتادة زي ما هي.',
    en: "I'll take that into account if you train today. Your usual settings stay as they are.",
  },
  underWay: {
    ar: 'تمرينك اللي شغّال زي ما هو. عشان تقصّره، دوس «وقتي ضيق» في آخر صفحته.',
    en: 'The workout under way stays as it is. To shorten it, tap “Short on time” at the end of its page.',
  },
  onlyTomorrow: {
    ar: 'ظبطتلك تمرين بكرة بس. إعداداتك المعتادة زي ما هي.',
    en: "Done, for tomorrow's workout only. Your usual settings stay as they are.",
  },
  resting: {
    ar: 'خد راحتك. مفيش تذكير بالتمرين لحد ما ترجع.',
    en: "Rest well. No workout reminders until you're back.",
  },
  moved: {
    ar: 'التمرين اتنقل. باقي أيامك زي ما هي.',
    en: 'Your workout has moved. Your other days stay as they are.',
  },
  notSaved: { ar: 'التعديل ما اتحفظش. جرّب تاني.', en: "Couldn't save the change. Try again." },
  done: { ar: 'التعديل اتطبّق. تقدر تتراجع عنه.', en: 'Done. You can undo it.' },
  planChanged: {
    ar: 'التعديل ما اتطبّقش، لأن خطتك اتغيّرت بعد ما طلبته. اطلبه تاني.',
    en: "That change wasn't made, because your plan has changed since you asked. Ask again.",
  },
  applied: {
    ar: 'إعداداتك اتغيّرت، والتمرين الجاي هيتبني عليها. تقدر تتراجع.',
    en: 'Your settings have changed, and your next workout will use them. You can undo this.',
  },
  settingsMoved: {
    ar: 'التعديل ما اتطبّقش: يا إما برا الحدود الآمنة، يا إما إعداداتك اتغيّرت. اطلبه تاني، أو اطلب تعديل أصغر.',
    en: "That change wasn't made: your settings have changed since you asked, or the change is outside the safe limits. Ask again, or ask for a smaller change.",
  },
  nextWorkout: { ar: 'لتمرين النهارده بس.', en: "For today's workout only." },
  planSaved: {
    ar: 'الخطة اتحفظت، والهدف اتضاف لأهدافك. تقدر تتراجع عن إعدادات الخطة.',
    en: 'Plan saved, and its goal was added to your goals. You can undo the plan settings.',
  },
  changeSaved: { ar: 'التعديل اتحفظ. تقدر تتراجع.', en: 'Change saved. You can undo it.' },
  preferencesChanged: {
    ar: 'التعديل ما اتحفظش. ممكن إعداداتك تكون اتغيّرت، فراجع طلبك تاني.',
    en: "Couldn't save the change. Your settings may have changed, so look at your request again.",
  },
  cloudApplied: {
    ar: 'التعديل اتطبّق على البرنامج. تقدر تتراجع.',
    en: 'The change is in your program now. You can undo it.',
  },
  cloudRefused: {
    ar: 'التعديل ما اتطبّقش. اعمل مزامنة وراجع الاقتراح.',
    en: 'Nothing was changed. Sync, then look at the suggestion again.',
  },
  cloudUndone: {
    ar: 'رجّعنا البرنامج زي ما كان قبل التعديل. قواعد الأمان زي ما هي.',
    en: 'Your program is back to how it was. The safety rules stay.',
  },
  cloudKept: {
    ar: 'مقدرناش نتراجع عن التعديل: البرنامج اتغيّر بعده. راجعه من «البرنامج والأيام».',
    en: "Couldn't undo: your program has changed since. Have a look at it under “Program & schedule”.",
  },
  fieldsRestored: { ar: 'إعداداتك رجعت زي ما كانت.', en: 'Your settings are back to what they were.' },
  fieldsChanged: {
    ar: 'إعداداتك اتغيّرت بعد ما طبّقنا الاقتراح، فمش هينفع نتراجع عنه. بص على برنامجك.',
    en: "We can't undo this: your settings have changed since. Have a look at your program.",
  },
  settingsRestored: {
    ar: 'الإعدادات اللي اتغيّرت رجعت زي ما كانت.',
    en: 'Your settings are back to what they were.',
  },
  settingsChanged: {
    ar: 'الإعدادات دي اتغيّرت بعد التعديل، فمش هينفع تتراجع عنه. راجعها من صفحتها.',
    en: "Those settings have changed again since, so we can't undo the earlier change. Have a look at them on their own page.",
  },
  markedAbsent: {
    ar: 'سجّلنا إن الجهاز مش موجود عندك. هنبدّل التمارين اللي محتاجاه، ونقولك تبدأ بوزن كام.',
    en: "We noted that you don't have this equipment. We'll swap the exercises that need it, and give you a weight to start with.",
  },
  preferred: {
    ar: '{name} في المفضلة دلوقتي، وهتلاقيه أكتر في خطتك.',
    en: '{name} was added to your favourites and will come up more often in your plan.',
  },
  inItsPlace: {
    ar: '{name} بقى مكان {other} في خطتك. تقدر تتراجع.',
    en: '{name} takes the place of {other} in your plan. You can undo it.',
  },
  rested: {
    ar: 'شلنا {name} من خطتك ٤ أسابيع، وهييجي مكانه بديل لنفس العضلة. تقدر تتراجع.',
    en: '{name} stays out of your plan for 4 weeks, and another exercise for the same muscle takes its place. You can undo it.',
  },
} as const satisfies Readonly<Record<string, LocalizedText>>;
