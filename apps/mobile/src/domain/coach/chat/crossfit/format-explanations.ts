/*
 * Holds the ready answers to questions about workout formats, in Arabic and English. The chat
 * finds the formats in a question and looks each up here, giving one line per format.
 */
import type { LocalizedText, WodFormat } from '@velmo/contracts';

/**
 * The type is partial because formats such as "rep_scheme" have no text, and the lookup must allow
 * for that. Each format that `formatsIn` can return has one. Freezing guards the table itself, not
 * the texts inside it.
 */
export const FORMAT_EXPLANATIONS: Readonly<Partial<Record<WodFormat, LocalizedText>>> = Object.freeze({
  amrap: {
    ar: 'أمراب: أكبر عدد جولات وعدّات في وقت محدد. السكور هو الجولات الكاملة والعدّات اللي بعدها.',
    en: "AMRAP: as many rounds and reps as possible in a fixed time. Your score is your full rounds, plus the reps of the round you didn't finish.",
  },
  emom: {
    ar: 'إيموم: كل دقيقة تعمل المطلوب، واللي يفضل من الدقيقة راحة.',
    en: 'EMOM: do the work at the start of every minute, then rest until the next one.',
  },
  tabata: {
    ar: 'تاباتا: ٢٠ ثانية شغل و١٠ راحة × ٨ جولات لكل حركة. السكور هو عدّات أقل جولة.',
    en: 'Tabata: 8 rounds of 20 s work and 10 s rest for each movement. Your score is the number of reps in your weakest round.',
  },
  chipper: {
    ar: 'تشيبر: قايمة طويلة من الحركات، تخلّصها بالترتيب مرة واحدة قبل ما الوقت المحدد يخلص.',
    en: 'Chipper: a long list of movements, done once, in order, within a time limit.',
  },
  interval: {
    ar: 'إنترفال: فترات شغل وفترات راحة بوقت ثابت، مش بأقصى مجهود.',
    en: 'Intervals: you work for a fixed time (not at full effort), rest for a fixed time, and repeat.',
  },
  for_time: {
    ar: 'فور تايم: تخلّص المطلوب في أسرع وقت، وفيه وقت محدد (تايم كاب)؛ لو خلص قبلك، سجّل العدّات اللي عملتها.',
    en: 'For time: finish the work as fast as you can, within a time limit; if time runs out, log your reps.',
  },
});
