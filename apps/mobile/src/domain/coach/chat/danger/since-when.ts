import { anyOf } from '../phrases';

/** For weeks, or each time again. */
const LASTING = anyOf(
  /(?<!\p{L})(?:for|since|been|over|about|in|going on) (?:\p{L}+ ){0,3}(?:weeks?|months?|years?|ages)(?!\p{L})|(?:weeks|months|years) now|(?:every|each) (?:time|morning|day|night|run|workout|session)|whenever|(?:times|once|twice) a (?:day|week|month)|on and off|comes and goes|now and then/u,
  /(?:بقال|صارل|صار ل|من|منذ|له|لها|طول) ?(?:\S+ )?(?:اسبوع|اسبوعين|اسابيع|شهر|شهرين|شهور|اشهر|سنه|سنين|سنوات|زمان|فتره|مده)(?!\p{L})|(?:كل|اول) ما (?=[اب])|كل (?:ما|مره|يوم|ليله|صبح|صباح|تمرين|فتره|شويه)(?!\p{L})|(?<!\p{L})(?:كلما|دايما|متكرره?|باستمرار|بيروح وييجي|بتروح وتيجي)(?!\p{L})/u,
);

/** What has just come, or got worse, is new, however long something was there before. */
const NEW = anyOf(
  /sudden|out of nowhere|today|tonight|right now|this morning|just (?:now|started|happened)|minutes|(?:an|\d+) hours?(?! a night)|(?:getting|got|much|far|way) (?:\p{L}+ )?worse|never (?:had|felt)/u,
  /فجاه|مره واحده|النهارده|الليله|دلوقتي|الان|الحين|هلا|(?<!كل )(?:ال)?(?:يوم|صبح) (?:زاد|صار)|(?:من|منذ|بقالي) (?:شويه?|قليل|دقايق|دقيقه|ساعه|ساعتين|ساعات|الصبح)|(?:زاد|زادت|اسوا|ساء|بيزيد|بتزيد)(?!\p{L})/u,
);

/** A chest, a heart or a breath that fails with each effort may be about to fail for good. */
const VITAL = anyOf(
  /chest|heart|breath|jaw|faint|pass(?:ed|ing)? out|black ?out|seizure/,
  /صدر|قلب|نفس|فكي|اغم|يغم|وعي|تشنج/,
);

/** Whether what a folded message tells of has gone on long enough to wait for a doctor. */
export const hasLasted = (folded: string): boolean =>
  LASTING.test(folded) && !NEW.test(folded) && !VITAL.test(folded);
