import { anyOf, wordOf } from '../phrases';
import { sessionDayIn } from '../session-day';
import { CALISTHENICS_WORDS, CROSSFIT_WORDS, GYM_WORDS, POWERLIFTING_WORDS } from '../style-words';

const STYLES = anyOf(CALISTHENICS_WORDS, CROSSFIT_WORDS, POWERLIFTING_WORDS, GYM_WORDS);

/** "A crossfit workout" is one, unless it comes again. */
const THIS_SESSION = anyOf(
  /this (?:workout|session)|(?:just )?one workout/,
  /المره دي|التمرين ده|تمرين واحد/,
  new RegExp(
    `(?<!\\p{L})(?:an?|one) (?:${STYLES.source}) (?:workout|session)(?! (?:plan|program|split|routine|every|each|a|per|days?))`,
  ),
  new RegExp(`(?<!\\p{L})تمرين (?:${STYLES.source})(?! (?:كل|في|دايما|علي طول))`),
);
/** All of the message is meant for one day, its other clauses too. */
export const ONLY_ONCE =
  /(?:only|just) (?:for )?(?:today|tonight)|(?:today|tonight) only|(?:النهارده|اليوم|الليله) (?:بس|فقط)(?!\p{L})/u;

/** Also "I hate": either way it asks for no lasting change. */
const TOMORROW = wordOf('بكره');

export const isAboutOneSession = (text: string): boolean =>
  sessionDayIn(text) !== null || THIS_SESSION.test(text);

export const isOfOneDay = (clause: string) => isAboutOneSession(clause) || TOMORROW.test(clause);

const FOR_GOOD = anyOf(
  wordOf(/switch\p{L}*/u, /change/, /convert/, 'program', 'plan', 'always', 'from now on', 'style'),
  wordOf(/[انتي]?حول\p{L}*/u, 'اغير', /غيرلي/, /برنامج(?:ي)?/, 'دايما', 'من هنا ورايح', 'علي طول'),
);

/**
 * The clauses that may change the program. In a message about one day, a style is meant for that day, unless it is to
 * stay: "no legs today, I want crossfit".
 */
export function lastingClauses(clauses: readonly string[]): string[] {
  const lasting = clauses.filter((clause) => !isOfOneDay(clause));
  if (lasting.length === clauses.length) return lasting;
  return lasting.filter((clause) => !STYLES.test(clause) || FOR_GOOD.test(clause));
}
