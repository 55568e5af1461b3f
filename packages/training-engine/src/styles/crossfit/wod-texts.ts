/*
 * Puts a workout, or a coach's change of the settings, into short Arabic and English texts. A
 * headline names the benchmark if its id is known and is otherwise built from the format and its
 * numbers; a change gives one line for each setting it touches, in a fixed order. Arabic numbers
 * go through arNum, English ones are printed as they are.
 */
import type { CrossfitSettings, LocalizedText } from '@velmo/contracts';
import { arNum } from '../../basics/numbers';
import { benchmarkById } from './benchmarks';
import type { Wod } from './wod';
import { TIER_SHORT_NAMES, WOD_FORMAT_NAMES } from './wod-formats';

/**
 * Only these settings are told to the user. A field added here also needs its own branch in
 * describeCrossfitCoachChange, or its change goes unmentioned.
 */
type CoachChange = Pick<
  CrossfitSettings,
  'today' | 'level' | 'movementStyle' | 'runSpace' | 'skills' | 'scores'
>;

/** The workout in a few words, such as "AMRAP 12 min". */
export function wodHeadline(wod: Wod): LocalizedText {
  // A known benchmark wins over the format. An unknown id falls through to the format's own
  // headline instead of failing.
  const benchmark = wod.benchmarkId === undefined ? undefined : benchmarkById(wod.benchmarkId);
  if (benchmark) {
    return { ar: `بنشمارك: ${benchmark.name.ar}`, en: `Benchmark: ${benchmark.name.en}` };
  }
  // A Wod leaves out what its plan does not tell, so the zeros keep "undefined" out of the text:
  // an AMRAP without minutes reads "AMRAP 0 min".
  const { minutes = 0, rounds = 0, workSeconds = 0, restSeconds = 0 } = wod;
  // Each format returns, so there is no default; under strict type checking a new WodFormat is
  // reported here.
  switch (wod.format) {
    case 'amrap':
      return { ar: `أمراب ${arNum(minutes)} د`, en: `AMRAP ${minutes} min` };
    case 'emom':
      return { ar: `إيموم ${arNum(minutes)} د`, en: `EMOM ${minutes} min` };
    case 'tabata':
      return { ar: 'تاباتا', en: 'Tabata' };
    case 'interval':
      return {
        ar: `إنترفال ${arNum(workSeconds)}/${arNum(restSeconds)}`,
        en: `Intervals ${workSeconds}/${restSeconds}`,
      };
    case 'rounds_for_time':
      return { ar: `جولات فور تايم: ${arNum(rounds)}`, en: `${rounds} rounds for time` };
    case 'rep_scheme':
      return schemeHeadline(wod.scheme);
    case 'chipper':
      return { ar: 'تشيبر فور تايم', en: 'Chipper for time' };
    case 'for_time':
      return WOD_FORMAT_NAMES.for_time;
  }
}

const MOVEMENT_STYLE_LINES: Readonly<Record<NonNullable<CoachChange['movementStyle']>, LocalizedText>> =
  Object.freeze({
    standard: { ar: 'كل الحركات مسموحة في الـWOD', en: 'All movements allowed in WODs' },
    low_impact: { ar: 'الـWOD خفيف على المفاصل', en: 'WODs that are easy on your joints' },
    no_running: { ar: 'من غير جري في الـWOD', en: 'No running in WODs' },
    no_jumping: { ar: 'من غير نط في الـWOD', en: 'No jumping in WODs' },
  });

/** What the coach's change of the settings does, a line for each. */
export function describeCrossfitCoachChange(change: CoachChange): LocalizedText[] {
  const { today, level, movementStyle, runSpace, skills, scores } = change;
  const lines: LocalizedText[] = [];
  if (today) lines.push(nextWodLine(today));
  if (level) {
    const { ar, en } = TIER_SHORT_NAMES[level];
    lines.push({ ar: `مستوى الكروس فت: ${ar}`, en: `CrossFit level: ${en}` });
  }
  if (movementStyle) lines.push(MOVEMENT_STYLE_LINES[movementStyle]);
  // Compared with true and false because undefined means that the change leaves the space alone,
  // which must give no line.
  if (runSpace === true) lines.push({ ar: 'فيه مكان للجري', en: 'Space to run' });
  if (runSpace === false) lines.push({ ar: 'مفيش مكان للجري', en: 'No space to run' });
  // An empty list is truthy, so clearing all skills is told too.
  if (skills)
    lines.push({ ar: 'حركات الكروس فت اللي بتعرف تعملها اتغيّرت', en: 'Your CrossFit skills were updated' });
  if (scores) lines.push({ ar: 'سكور WOD جديد', en: 'A new WOD score' });
  return lines;
}

function schemeHeadline(scheme: Wod['scheme']): LocalizedText {
  if (!scheme) return WOD_FORMAT_NAMES.rep_scheme;
  return { ar: `${scheme.map(arNum).join('-')} فور تايم`, en: `${scheme.join('-')} for time` };
}

function nextWodLine({
  tier,
  minutes,
  format,
  benchmarkId,
}: NonNullable<CrossfitSettings['today']>): LocalizedText {
  const benchmark = benchmarkId === undefined ? undefined : benchmarkById(benchmarkId);
  // Keeps this order and drops what is not told: tier scaled, 20 minutes and the benchmark fran
  // give "Scaled, 20 min, Fran". Minutes of 0 count as not told.
  const parts = [
    tier && TIER_SHORT_NAMES[tier],
    minutes ? { ar: `${arNum(minutes)} د`, en: `${minutes} min` } : undefined,
    format && WOD_FORMAT_NAMES[format],
    benchmark?.name,
  ].filter((part) => part !== undefined);
  return {
    ar: `الـWOD الجاي: ${parts.map(({ ar }) => ar).join('، ')}`,
    en: `Next WOD: ${parts.map(({ en }) => en).join(', ')}`,
  };
}
