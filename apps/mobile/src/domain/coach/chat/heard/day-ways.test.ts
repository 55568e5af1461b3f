/*
 * Each message is folded and read by dayWaysIn, and the weekdays it finds are compared with those
 * expected to be wanted and unwanted. The rows mix English, Arabic and Arabic in Latin letters,
 * with swaps, refusals, exceptions and days merely listed.
 */
import { expect, it } from 'vitest';
import { foldMessage } from '../fold-message';
import { dayWaysIn } from './day-ways';

/**
 * Counted from Sunday as 0, so a range that runs past Saturday wraps: "من السبت للاربع" is
 * expected as 0, 1, 2, 3, 6.
 */
const [SUN, MON, TUE, WED, THU, FRI, SAT] = [0, 1, 2, 3, 4, 5, 6];

// Both lists of a row have to be in ascending order, whatever order the message names the days in.
// In "swap monday and wednesday" the verb marks what follows as given up, then the pair is split
// at "and": Monday (1) is unwanted, Wednesday (3) wanted.
it.each<[string, wanted: number[], unwanted: number[]]>([
  ['Monday, Wednesday and Friday', [MON, WED, FRI], []],
  ['عايز اتمرن الحد والاربع ومفيش غيرهم', [SUN, WED], []],
  ['من السبت للاربع', [SUN, MON, TUE, WED, SAT], []],
  ['I work nights Sun to Tue so put my sessions on Thursday and Friday', [THU, FRI], [SUN, MON, TUE]],
  ['الاحد دوام والاثنين اجازة خل التمرين الاثنين', [MON], [SUN]],
  ['النادي مسكر الجمعة انقل تمرين الجمعة للسبت', [SAT], [FRI]],
  ['تمرين الخميس حوله السبت', [SAT], [THU]],
  ['my Thursday session, move it to Friday', [FRI], [THU]],
  ['تمرين الخميس، انقله للجمعة', [FRI], [THU]],
  ['can i move my tuesday workout to wednesday', [WED], [TUE]],
  ['غير الخميس للجمعة', [FRI], [THU]],
  ['انقل تمرين الجمعة ليوم الأربع', [WED], [FRI]],
  ['بدل الجمعة ويوم السبت', [SAT], [FRI]],
  ['swap monday and wednesday', [WED], [MON]],
  ['خل تمارين السبت يوم الجمعة على طول', [FRI], [SAT]],
  ['بدلًا من الأحد أفضل الاثنين', [MON], [SUN]],
  ['بدل الخميس بالجمعة', [FRI], [THU]],
  ['بدل الخميس الجمعة', [FRI], [THU]],
  ['Saturday is better than Thursday for me', [SAT], [THU]],
  ['شيل يوم الأربع وحط مكانه الجمعة', [FRI], [WED]],
  ['mondey and thirsday no gym, i work', [], [MON, THU]],
  ['sunday and tuesday are impossible for me', [], [SUN, TUE]],
  ['الاتنين والتلات عندي كورس', [], [MON, TUE]],
  ['مقدرش يوم الخميس', [], [THU]],
  ["friday doesn't suit me", [], [FRI]],
  ['السبت فاضي والاربعاء لا', [SAT], [WED]],
  ['مش فاضي غير الجمعة والسبت', [FRI, SAT], []],
  ['keep friday free', [], [FRI]],
  ["i'm free on tuesday and friday only", [TUE, FRI], []],
  ["i can't do mondays anymore, tuesdays are fine", [TUE], [MON]],
  ['tuesdays dont work anymore, wednesdays do', [WED], [TUE]],
  ['any day except friday', [], [FRI]],
  ['عايز السبت والتلات، الخميس عندي درس', [TUE, SAT], [THU]],
  ['الخميس والجمعة زحمة، مفيش تمرين فيهم', [], [THU, FRI]],
  ['train me sunday and tuesday, wednesdays my mother is here', [SUN, TUE], [WED]],
  ['عندي ميعاد دكتور يوم التلات، فخلي التمرين الأربع', [WED], [TUE]],
  ['٤ مرات وبلاش جمعة', [], [FRI]],
  ['next week i only have tuesday and saturday', [TUE, SAT], []],
  ['الأسبوع الجاي عندي التلات والسبت بس', [TUE, SAT], []],
  ['عندي شغل التلات', [], [TUE]],
  ['3ayez aghayar el ayam le etnen w arba3', [MON, WED], []],
  ['change my training days: tuesday and friday', [TUE, FRI], []],
  ['بدل ايام التمرين حد وتلات', [SUN, TUE], []],
  ['غير ايام التمرين من الأحد للاثنين', [MON], [SUN]],
])('hears on which days somebody trains: "%s"', (message, wanted, unwanted) => {
  // The cues are spelled as folding leaves the letters: "اجازة" in a row is met by "اجازه" there,
  // so unfolded text would miss it.
  const ways = dayWaysIn(foldMessage(message));
  // Days that are only named, as in "Monday, Wednesday and Friday", come back as unsaid and count
  // as wanted here, so no row tells the two apart. Joining them breaks the order, hence the sort;
  // its comparison as text suits single digits.
  expect([[...ways.wanted, ...ways.unsaid].sort(), ways.unwanted]).toEqual([wanted, unwanted]);
});
