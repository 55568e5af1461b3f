/*
 * Holds the wording for each workout format: a short name, a sentence of help and the order to
 * list them in. `useFormatLine` goes further and describes one particular workout, filling its
 * minutes, rounds, scheme or work and rest times into a line in the current language. It falls
 * back on more general wording or on default numbers where some of those are absent.
 */
import type { LocalizedText, WodFormat } from '@velmo/contracts';
import { countMessage } from '@velmo/localisation';
import type { Wod } from '@velmo/training-engine';
import { useDisplay } from '../../../display/display-context';
import { useFilledText } from '../../../ui/text/use-filled-text';

/**
 * The `Record` type makes the compiler ask for an entry when a format is added. The freeze is
 * shallow: it guards the table, not the text objects inside it.
 */
export const WOD_FORMAT_SHORT_NAMES: Readonly<Record<WodFormat, LocalizedText>> = Object.freeze({
  for_time: { ar: 'فور تايم', en: 'For time' },
  rounds_for_time: { ar: 'جولات فور تايم', en: 'Rounds for time' },
  rep_scheme: { ar: 'عدّات بتقل', en: 'Fewer reps each round' },
  chipper: { ar: 'تشيبر', en: 'Chipper' },
  amrap: { ar: 'AMRAP', en: 'AMRAP' },
  emom: { ar: 'EMOM', en: 'EMOM' },
  tabata: { ar: 'تاباتا', en: 'Tabata' },
  interval: { ar: 'إنترفال', en: 'Intervals' },
});

export const WOD_FORMAT_HELP: Readonly<Record<WodFormat, LocalizedText>> = Object.freeze({
  for_time: {
    ar: 'خلّص كل حاجة في أسرع وقت، قبل ما الوقت المحدد (التايم كاب) يخلص.',
    en: 'Finish everything as fast as you can, before time runs out.',
  },
  rounds_for_time: {
    ar: 'عدد جولات محدد، خلّصه في أسرع وقت.',
    en: 'A fixed number of rounds, as fast as you can.',
  },
  rep_scheme: {
    ar: 'نفس الحركات بعدّات بتقل (زي ٢١-١٥-٩) في أسرع وقت.',
    en: 'The same movements with fewer reps each round (like 21-15-9), as fast as you can.',
  },
  chipper: {
    ar: 'قايمة طويلة من الحركات تخلّصها بالترتيب، جولة واحدة، في أسرع وقت.',
    en: 'A long list of moves, done once, in order, as fast as you can.',
  },
  amrap: {
    ar: 'كرّر الجولة على قد ما تقدر قبل ما الوقت يخلص.',
    en: 'Repeat the round as many times as you can before time runs out.',
  },
  emom: {
    ar: 'كل دقيقة اعمل الحركات دي، وارتاح لآخر الدقيقة.',
    en: "Every minute, do these movements; rest for what's left of the minute.",
  },
  tabata: {
    ar: '٢٠ ث شغل و١٠ ث راحة، ٨ مرات لكل حركة، ودقيقة راحة بين الحركات.',
    en: "20 s work and 10 s rest, 8 times per movement, with a minute's rest between movements.",
  },
  interval: {
    ar: 'فترات تمرين وراحة بوقت ثابت، لكذا جولة.',
    en: 'Fixed work and rest periods for a number of rounds.',
  },
});

/**
 * Unlike the two tables, a plain array isn't checked for completeness, so a new format has to be
 * added here by hand.
 */
export const WOD_FORMAT_ORDER: readonly WodFormat[] = [
  'amrap',
  'emom',
  'for_time',
  'rounds_for_time',
  'rep_scheme',
  'chipper',
  'tabata',
  'interval',
];

/** How a workout of the day goes, in a line. */
export function useFormatLine(wod: Wod): string {
  const { locale, name, text } = useDisplay();
  const filled = useFilledText();
  const { format, minutes, rounds, scheme, benchmarkId, workSeconds, restSeconds, timeCapSeconds } = wod;
  // Compared with `undefined` rather than tested for truth, so a count of 0 would still be put
  // into words.
  const roundsText = rounds === undefined ? undefined : countMessage('rounds', rounds, locale);
  // The templates begin with a space so that the result can be appended as it is, and no cap gives
  // an empty string. 1200 seconds reads as a 20-min cap; 90 seconds is rounded up to 2 minutes.
  const cap = timeCapSeconds
    ? filled(' (تايم كاب {minutes} د)', ' ({minutes}-min cap)', { minutes: Math.round(timeCapSeconds / 60) })
    : '';
  // There is no default case: every format returns, so under strict checking a new one without a
  // case fails to compile. The cap is appended to the four formats done for time and to `chipper`,
  // but not to `amrap`, `emom`, `tabata` or `interval`.
  switch (format) {
    case 'amrap':
      // Without a length there is nothing to fill in, so the general help sentence stands in.
      if (minutes === undefined) return name(WOD_FORMAT_HELP.amrap);
      return filled('اعمل أكبر عدد جولات تقدر عليه في {minutes}', 'As many rounds as you can in {minutes}', {
        minutes: countMessage('minutes', minutes, locale),
      });
    case 'emom':
      // A benchmark is described as doing all its movements within each minute, any other EMOM as
      // taking one movement a minute in turn.
      return benchmarkId
        ? text(
            'كل دقيقة: الحركات دي كلها ورا بعض، وارتاح لآخر الدقيقة.',
            "Every minute: all of these in a row, then rest for what's left of the minute.",
          )
        : text(
            'كل دقيقة حركة بالدور، وارتاح باقي الدقيقة.',
            "One movement a minute, in turn; rest for what's left of the minute.",
          );
    case 'for_time':
      return text('خلّص كل حاجة في أسرع وقت', 'Finish everything as fast as you can') + cap;
    case 'rounds_for_time':
      return (
        (roundsText === undefined
          ? text('خلّص الجولات في أسرع وقت', 'Finish the rounds as fast as you can')
          : filled('خلّص {rounds} في أسرع وقت', '{rounds} as fast as you can', { rounds: roundsText })) + cap
      );
    // The scheme is joined with hyphens, so [21, 15, 9] reads 21-15-9.
    case 'rep_scheme':
      return (
        filled(
          'نفس الحركات بعدّات بتقل ({scheme}) في أسرع وقت',
          'Fewer reps each round ({scheme}), as fast as you can',
          {
            scheme: (scheme ?? []).join('-'),
          },
        ) + cap
      );
    case 'chipper':
      return (
        text('قايمة طويلة من الحركات تخلّصها بالترتيب من غير ما تعيدها', 'A long list done once, in order') +
        cap
      );
    // Missing times fall back on 20 and 10 seconds, the same numbers as in the help text. The 8
    // repeats are part of the wording and don't come from the workout.
    case 'tabata':
      return filled(
        '{work} ث شغل و{rest} ث راحة، ٨ مرات لكل حركة',
        '{work} s work, {rest} s rest, 8 times per movement',
        { work: workSeconds ?? 20, rest: restSeconds ?? 10 },
      );
    // The rounds come last, after a comma in the script of the language, and are left out with
    // their comma when the workout has none.
    case 'interval':
      return (
        filled('{work} ث شغل و{rest} ث راحة', '{work} s work, {rest} s rest', {
          work: workSeconds ?? 0,
          rest: restSeconds ?? 0,
        }) + (roundsText === undefined ? '' : text('، ', ', ') + roundsText)
      );
  }
}
