import { denies, says } from '../denials';
import { anyOf, without, wordOf } from '../phrases';
import type { ClauseReader, Reading } from './reading';

const VOICE_ON_PHRASES = anyOf(
  /read (?:it |the workout |workouts |sets |them )?(?:out )?loud/,
  /voice cues|spoken cues|turn (?:on (?:the )?voice|(?:the )?voice on)/,
  /talk to me during/,
  /(?:شغل|عايزه?) (?:ال)?صوت/,
  /كلمني في التمرين|كلمنيش في التمرين/,
  /قول ?لي (?:العدات|التمرين) بصوت/,
);
const VOICE_OFF_PHRASES = anyOf(
  /turn (?:the )?(?:voice|sound) off|(?:stop|no|turn off|mute|kill) (?:the )?(?:voice|sounds?|talking|spoken cues)/,
  /(?:اقفل|بلاش|وقف|اكتم|اطفي|شيل|وطي|اوقف|كتم|ايقاف) (?:ال)?صوت/,
);
const LARGE_TEXT_PHRASES = anyOf(
  /bigger (?:text|font|buttons|letters)/,
  /larger? (?:text|font|mode|buttons|letters)/,
  /(?:can'?t|cannot) read (?:the )?(?:text|screen)/,
  /(?:text|font|letters|writing)(?:'?s| is| are) (?:way |too |so |really )*(?:small|tiny)|make (?:the )?(?:text|font|letters|everything) (?:bigger|larger)/,
  /خط (?:اكبر|كبير)/,
  /(?:الكلام|الخط|الكتابه|الحروف) (?:\S+ )?(?:صغير|مش باين)/,
  /(?:كبر|تكبير|كبري|كبرلي) (?:لي )?(?:ال)?(?:خط|كلام|كتابه|حروف)/,
);
const HIDE_MASCOT_PHRASES = anyOf(
  /(?:hide|remove|turn off|no) (?:the )?(?:mascot|kivo)(?! (?:notif|messages))/,
  /(?:مش عايزه?|مش عاوزه?|لا اريد) (?:ان )?(?:اشوف|اري|رويه) (?:ال)?(?:ماسكوت|كيفو)|(?:don'?t want to|stop) see(?:ing)? (?:the )?(?:mascot|kivo)/,
  /(?:شيل|اخفي|بلاش|سكت|اقفل) (?:ال)?(?:ماسكوت|كيفو|فيلمو)/,
);
export const RPE_WORD = wordOf('rpe');
export const RIR_WORDS = anyOf(wordOf('rir'), /reps in reserve/, /عدات احتياطي/);

const SCALE_VERBS = anyOf(/use|switch|show|back to/, wordOf('بدل', 'استخدم', 'عايز', 'ارجع', 'حول'));
const SCALES = anyOf(/scale|مقياس/, RPE_WORD);
const GIVEN_UP = /(?:instead of|rather than|from|not|بدل|مش) (?:the )?(?:ال)?(?:rpe|rir|reps in reserve)/;

/** Spoken cues, large text, the mascot and the scale of effort. */
export const appRequest: ClauseReader = (clause) => {
  const isSilent = says(clause, VOICE_OFF_PHRASES) || denies(clause, VOICE_ON_PHRASES);
  const scale = effortScale(clause);
  const appSettings: Reading['appSettings'] = {
    ...(isSilent ? { voiceCues: false } : VOICE_ON_PHRASES.test(clause) && { voiceCues: true }),
    ...(says(clause, LARGE_TEXT_PHRASES) && { largeMode: true }),
    ...(says(clause, HIDE_MASCOT_PHRASES) && { mascot: false }),
    ...(scale && { workoutEffortScale: scale }),
  };
  return Object.keys(appSettings).length > 0 ? { appSettings } : undefined;
};

function effortScale(clause: string): 'rpe' | 'rir' | undefined {
  if (!SCALE_VERBS.test(clause)) return undefined;
  const wanted = without(clause, GIVEN_UP);
  if (says(wanted, RPE_WORD)) return 'rpe';
  // Reps in reserve alone are a matter of how hard to train.
  return says(wanted, RIR_WORDS) && SCALES.test(clause) ? 'rir' : undefined;
}
