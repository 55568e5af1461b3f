/*
 * Explains to the user where a suggested load comes from and why it is that weight. A suggestion
 * may first be replaced by one that goes by today's sets; its kind is then worked out, and the
 * kind decides the tag, the tone and the sentences. The sentences are chosen with gaps in them and
 * filled in a separate step, so the same choice serves kilograms, pounds and either language. What
 * fills a gap and which sentence has that gap must therefore change together.
 */
import type { AppLocale, ChooseText, LocalizedText, SetEvent } from '@velmo/contracts';
import { countMessage, interpolateMessage, number } from '@velmo/localisation';
import { type LoadSuggestion, loadToKg } from '@velmo/training-engine';
import { isDone } from '../../basics/log/workout-sets';
import { fromKg, type LoadUnit, unitWord } from '../../basics/units/load-units';

/** Where a suggested load comes from, as the user is told. */
export type LoadSourceKind = 'history' | 'entered' | 'related' | 'starting';

/** How far a load can be trusted: the user's own figures, or an estimate. */
export type LoadSourceTone = 'success' | 'estimate';

/** Gives an exercise's name; nothing for one that the catalog lacks. */
export type NameOf = (exerciseId: string) => LocalizedText | undefined;

/** The best source first. */
export const LOAD_SOURCES = Object.freeze([
  {
    kind: 'history',
    icon: 'checkmark-circle',
    title: { ar: 'من مجموعاتك', en: 'From your sets' },
  },
  {
    kind: 'entered',
    icon: 'create',
    title: { ar: 'من الوزن اللي كتبته', en: 'From the weight you entered' },
  },
  {
    kind: 'related',
    icon: 'git-compare',
    title: { ar: 'تقدير من تمرين مشابه', en: 'Estimated from a similar exercise' },
  },
  {
    kind: 'starting',
    icon: 'sparkles',
    title: { ar: 'وزن بداية تقديري', en: 'Starting estimate' },
  },
] as const satisfies readonly {
  /**
   * Satisfies checks each entry but keeps the literal kinds and icon names, which a plain type
   * annotation would widen.
   */
  readonly kind: LoadSourceKind;
  readonly icon: string;
  readonly title: LocalizedText;
}[]);

/** Why today's load or reps are above the last ones, the same or below them. */
export const LOAD_CHANGES: ReadonlySet<string> = new Set([
  'UNDULATION_HEAVY_DAY',
  'UNDULATION_VOLUME_DAY',
  'LITTLE_RESERVE_FEWER_REPS',
  'LITTLE_RESERVE_LIGHTER_LOAD',
  'REPEATED_MISSED_REPS_LIGHTER_LOAD',
  'LOAD_HELD_FOR_REP_PROGRESSION',
  'LOAD_STEP_FROM_ESTIMATED_MAX',
  'LOAD_STEP_AFTER_EXTRA_REPS',
  'REPS_EXTENDED_SMALL_STEPS',
  'LOAD_FROM_OTHER_REP_DAY',
  'LOAD_ESTIMATE_DELOAD',
]);

/** The user's gym and unit round a load by less than this. */
const ROUNDED_BY = 0.03;

/**
 * Where the next set's load comes from: once the sets of today have changed it, or one has missed its reps with it, no longer
 * from what the plan went by.
 */
export function loadSourceOfNext(
  suggestion: LoadSuggestion | undefined,
  sets: readonly SetEvent[],
): LoadSuggestion | undefined {
  // This also stops a load of 0, by which the comparison below would divide.
  if (!suggestion?.loadKg) return suggestion;
  const working = sets.filter(({ kind }) => kind === 'working');
  // The last done set by its place in the list, not by its time.
  const last = working.findLast(isDone);
  const next = working.find((set) => !isDone(set));
  // Both are compared in kilograms, whatever unit each was logged in.
  const [lastKg, nextKg] = [last, next].map((set) => (set ? loadToKg(set.load) : null));
  // Without a done set and an open one that both have a load, there is nothing to compare, so the
  // plan's own source stands.
  if (!last || !lastKg || !nextKg) return suggestion;
  // With 68 kg suggested, a next set of 67.5 is 0.7% off and counts as planned; 75 is about 10%
  // off and doesn't.
  const isAsPlanned = Math.abs(nextKg / suggestion.loadKg - 1) <= ROUNDED_BY;
  // Unknown reps are not a miss. Only falling below the lower end of the range is.
  const hasMissed = last.reps !== null && last.reps < suggestion.repRange[0];
  if (isAsPlanned && !hasMissed) return suggestion;
  // The old reasons have to go: a self-report code among them would still make this an entered
  // load, and others would explain a change that no longer applies. The reference becomes the set
  // just done, and its load was not rounded from anything.
  return {
    ...suggestion,
    loadKg: nextKg,
    source: 'history',
    relatedExerciseId: null,
    reasons: [],
    basis: { ...suggestion.basis, referenceLoadKg: lastKg, referenceReps: last.reps, roundedTo: null },
  };
}

/** Null when no load is suggested. */
export function loadSourceKind(suggestion: LoadSuggestion | undefined): LoadSourceKind | null {
  // Only null means that there is no suggestion; a load of 0 still has a source.
  if (!suggestion || suggestion.loadKg === null) return null;
  const { source, reasons } = suggestion;
  // The codes go before the source, so an estimate from a related lift counts as entered when that
  // lift was itself only reported.
  if (source === 'self_report' || reasons.some(({ code }) => SELF_REPORTED.includes(code))) return 'entered';
  return source;
}

const SELF_REPORTED = ['LOAD_FROM_SELF_REPORT', 'LOAD_ESTIMATED_FROM_SELF_REPORT'];

/**
 * Entered loads rank with logged ones here, even where the load was estimated from an entry for
 * another exercise.
 */
export function loadSourceTone(kind: LoadSourceKind | null): LoadSourceTone | null {
  if (kind === null) return null;
  return kind === 'history' || kind === 'entered' ? 'success' : 'estimate';
}

/** The source in a few words; null when no load is suggested. */
export function loadSourceTag(suggestion: LoadSuggestion | undefined, nameOf: NameOf): LocalizedText | null {
  const kind = loadSourceKind(suggestion);
  if (!suggestion || !kind) return null;
  // The name is looked up by source and not by kind, because an entered load may also come from a
  // related exercise.
  const name = suggestion.source === 'related' ? relatedName(suggestion, nameOf) : undefined;
  if (name && kind === 'related') return { ar: `تقدير من ${name.ar}`, en: `Estimated from ${name.en}` };
  if (name && kind === 'entered') {
    return {
      ar: `تقدير من الوزن اللي كتبته في ${name.ar}`,
      en: `Estimated from the weight you entered for ${name.en}`,
    };
  }
  // Reached for history and starting loads, and for those whose related exercise has no name;
  // these get the general title.
  return LOAD_SOURCES.find((source) => source.kind === kind)?.title ?? null;
}

/** Why it is this weight. All its figures are in kilograms. */
export function loadSourceSentence(
  suggestion: LoadSuggestion,
  kind: LoadSourceKind,
  shown: (value: number) => string,
  nameOf: NameOf,
): LocalizedText {
  const sentences = loadSourceSentences(suggestion, kind, nameOf);
  // Runs once per language, as the numbers and the plural of the reps depend on the locale as much
  // as the words do.
  const said = (language: 'ar' | 'en', locale: AppLocale) => {
    const text: ChooseText = (ar, en) => ({ ar, en })[language];
    const values = valuesOf(suggestion, nameOf, { kg: shown, reps: shown, unit: 'kg', text, locale });
    // The sentences are joined before the gaps are filled, so one set of values serves them all.
    return interpolateMessage(sentences.map(({ ar, en }) => text(ar, en)).join(' '), values, locale);
  };
  return { ar: said('ar', 'ar-EG'), en: said('en', 'en') };
}

/**
 * Why it is this weight, by the user's own figures, a sentence each: a translation doesn't know every way to join them. Their
 * gaps are filled by `loadSourceValues`.
 */
export function loadSourceSentences(
  suggestion: LoadSuggestion,
  kind: LoadSourceKind,
  nameOf: NameOf,
): readonly LocalizedText[] {
  const { basis, loadKg, reasons, repRange } = suggestion;
  const { referenceLoadKg, referenceReps, roundedTo } = basis;
  if (kind === 'history') {
    // A break explains a lighter load by itself, so the sentence about more reps is then left out.
    const wasAway = reasons.some(({ code }) => code === 'LOAD_REDUCED_AFTER_BREAK');
    // A reason from this list already accounts for the change, and comparing the reps would add a
    // second explanation.
    const isTold = reasons.some(({ code }) => LOAD_CHANGES.has(code));
    // After 97.5 kg × 5, a suggestion of 92.5 kg for 8 reps or more is lighter for the reps. A
    // missing reference load counts as 0, which no load is below.
    const isLighterForReps =
      !isTold &&
      !wasAway &&
      referenceReps !== null &&
      repRange[0] > referenceReps &&
      (loadKg ?? 0) < (referenceLoadKg ?? 0);
    // The mirror case: a range starting at 5 after a set of 8, with more weight. A missing
    // reference load counts as infinite here, so that nothing is heavier than it.
    const isHeavierForReps =
      !isTold &&
      referenceReps !== null &&
      repRange[0] < referenceReps &&
      (loadKg ?? 0) > (referenceLoadKg ?? Number.POSITIVE_INFINITY);
    // First the set or sets it goes by, then what changed, and last how hard to go. A single set
    // is quoted only when both its load and its reps are known.
    return [
      referenceLoadKg === null || referenceReps === null ? OWN_SETS : OWN_SET,
      ...(wasAway ? [AFTER_BREAK] : []),
      ...(isLighterForReps ? [MORE_REPS] : []),
      ...(isHeavierForReps ? [FEWER_REPS] : []),
      suggestion.targetRir === 0 ? NONE_IN_RESERVE : IN_RESERVE,
    ];
  }
  // Null and 0 both mean that no rounding is told.
  const rounding = roundedTo ? [ROUNDED] : [];
  // Without a reference load there is no figure to quote, so even a related estimate gets the text
  // about the user's level.
  if (referenceLoadKg === null) return [kind === 'entered' ? AS_ENTERED : FROM_LEVEL, ...rounding];
  if (kind === 'starting') return [FROM_BODYWEIGHT, ...rounding];
  // With reps, the reference is a set that the user entered, and it can be quoted as such.
  if (kind === 'entered' && referenceReps !== null) return [ENTERED_SET, ...rounding];
  // A reference load without reps is worded as the most that can be lifted once; with reps, as a
  // set that was done.
  const texts = kind === 'entered' ? FROM_ENTERED : referenceReps === null ? FROM_RELATED : FROM_RELATED_SET;
  return [relatedName(suggestion, nameOf) ? texts.named : texts.unnamed, ...rounding];
}

/** What stands in the gaps of those sentences, in the user's unit and words. */
export function loadSourceValues(
  suggestion: LoadSuggestion,
  nameOf: NameOf,
  unit: LoadUnit,
  text: ChooseText,
  locale: AppLocale,
): Readonly<Record<string, string>> {
  // Kilograms keep up to two decimals, so 2.5 stays exact, while converted pounds are rounded to
  // whole ones.
  const kg = (load: number) => number(fromKg(load, unit), locale, unit === 'kg' ? 2 : 0);
  const reps = (count: number) => number(count, locale);
  return valuesOf(suggestion, nameOf, { kg, reps, unit, text, locale });
}

/**
 * Loads and reps have a formatter each, because only loads are converted to the user's unit.
 */
type Shown = {
  readonly kg: (load: number) => string;
  readonly reps: (count: number) => string;
  readonly unit: LoadUnit;
  readonly text: ChooseText;
  readonly locale: AppLocale;
};

/**
 * Fills every gap, whether or not a chosen sentence has it. A missing figure becomes 0 and a
 * missing name an empty text; neither is seen, as the sentences with those gaps are chosen only
 * when the figure or name is there.
 */
function valuesOf(
  suggestion: LoadSuggestion,
  nameOf: NameOf,
  { kg, reps, unit, text, locale }: Shown,
): Readonly<Record<string, string>> {
  const { referenceLoadKg, referenceReps, roundedTo } = suggestion.basis;
  const name = relatedName(suggestion, nameOf);
  return {
    load: kg(referenceLoadKg ?? 0),
    unit: unitWord(unit, text),
    reps: reps(referenceReps ?? 0),
    step: kg(roundedTo ?? 0),
    reserve: countMessage('reps', suggestion.targetRir, locale),
    name: name ? text(name.ar, name.en) : '',
  };
}

const AFTER_BREAK: LocalizedText = {
  ar: 'خفّفنا الوزن شوية عشان بقالك فترة ما عملتش التمرين ده.',
  en: "A little lighter because you haven't done this exercise for a while.",
};

const MORE_REPS: LocalizedText = {
  ar: 'العدّات المرة دي أكتر، فالوزن أخف.',
  en: "You're doing more reps this time, so the weight is lower.",
};

const FEWER_REPS: LocalizedText = {
  ar: 'العدّات المرة دي أقل، فالوزن أتقل.',
  en: "You're doing fewer reps this time, so the weight is higher.",
};

const AS_ENTERED: LocalizedText = {
  ar: 'من الوزن اللي كتبته للتمرين ده في البداية.',
  en: 'From the weight you entered for this exercise during setup.',
};

const ENTERED_SET: LocalizedText = {
  ar: 'كتبت في البداية إنك بترفع {load} {unit} × {reps}. بدأنا أخف شوية للأمان.',
  en: 'At setup you entered {load} {unit} × {reps}. We start a little lighter to be safe.',
};

/** Not always the last time: heavy days and those with more reps each go on from their own. */
const OWN_SET: LocalizedText = {
  ar: 'من مجموعة عملتها: {load} {unit} × {reps}.',
  en: 'From a set you did: {load} {unit} × {reps}.',
};

const OWN_SETS: LocalizedText = {
  ar: 'من آخر مجموعاتك في التمرين ده.',
  en: 'From your latest sets of this exercise.',
};

/**
 * The gap takes the number with its noun, such as 2 reps or 1 rep, so the sentence must not add
 * the word itself.
 */
const IN_RESERVE: LocalizedText = {
  ar: 'الهدف إنك توقّف وانت لسه قادر على {reserve}.',
  en: 'Aim to stop {reserve} before your limit.',
};

/**
 * Stands in for the sentence above at a target of 0, which would otherwise ask to stop 0 reps
 * before the limit.
 */
const NONE_IN_RESERVE: LocalizedText = {
  ar: 'وقّف لما تحس إن العدّة الجاية مش هتطلع مظبوطة.',
  en: "Stop when your next rep wouldn't be a good one.",
};

const ROUNDED: LocalizedText = {
  ar: 'وقرّبناه لأقرب {step} {unit}.',
  en: 'Rounded to the nearest {step} {unit}.',
};

/**
 * Only for a reference without reps, as the text has no gap for them.
 */
const FROM_RELATED = {
  unnamed: {
    ar: 'قدّرنا الوزن: أقصى وزن ترفعه مرة واحدة حوالي {load} {unit}. بناخد منه نسبة ثابتة، وننزل شوية كمان للأمان.',
    en: 'Estimated: the most you could lift once is about {load} {unit}. We use a fixed percentage of that, minus a little to be safe.',
  },
  named: {
    ar: 'قدّرنا الوزن من {name}: أقصى وزن ترفعه مرة واحدة حوالي {load} {unit}. بناخد منه نسبة ثابتة، وبنقلّلها شوية كمان للأمان.',
    en: 'Estimated from {name}: the most you could lift once is about {load} {unit}. We use a fixed percentage of that, minus a little to be safe.',
  },
};

const FROM_RELATED_SET = {
  unnamed: {
    ar: 'قدّرنا الوزن من مجموعة {load} {unit} × {reps} في تمرين مشابه. وبنبدأ بوزن خفيف للأمان.',
    en: 'Estimated from a related lift: you did {load} {unit} × {reps}. We start easy to be safe.',
  },
  named: {
    ar: 'قدّرنا الوزن من {name}، من مجموعة {load} {unit} × {reps}. وبنبدأ بوزن خفيف للأمان.',
    en: 'Estimated from {name}: you did {load} {unit} × {reps}. We start easy to be safe.',
  },
};

/**
 * Used for an entered load whose reference has no reps; the name is that of the related exercise,
 * if it has one.
 */
const FROM_ENTERED = {
  unnamed: {
    ar: 'قدّرنا الوزن من اللي كتبته: أقصى وزن ترفعه مرة واحدة حوالي {load} {unit}. بناخد منه نسبة ثابتة، وبنقلّلها شوية كمان للأمان.',
    en: 'Estimated from the weight you entered: the most you could lift once is about {load} {unit}. We use a fixed percentage of that, minus a little to be safe.',
  },
  named: {
    ar: 'قدّرنا الوزن من اللي كتبته في {name}: أقصى وزن ترفعه مرة واحدة حوالي {load} {unit}. بناخد منه نسبة ثابتة، وننزل شوية كمان للأمان.',
    en: 'Estimated from the weight you entered for {name}: the most you could lift once is about {load} {unit}. We use a fixed percentage of that, minus a little to be safe.',
  },
};

const FROM_LEVEL: LocalizedText = {
  ar: 'لسه مفيش سجل للتمرين ده، فبدأنا بوزن خفيف حسب مستواك. أول مجموعة بتظبطه.',
  en: "You haven't logged this exercise yet, so we start light, going by your level. Your first set shows us the right weight.",
};

/**
 * The load quoted here is the reference of the basis, not the suggested load itself.
 */
const FROM_BODYWEIGHT: LocalizedText = {
  ar: 'لسه مفيش سجل للتمرين ده، فبدأنا بوزن خفيف ({load} {unit}) حسب مستواك ووزن جسمك. أول مجموعة بتظبطه.',
  en: "You haven't logged this exercise yet, so we start light ({load} {unit}), going by your level and bodyweight. Your first set shows us the right weight.",
};

/**
 * Undefined both when no exercise is related and when the related one has no name, so callers need
 * a wording for that.
 */
const relatedName = ({ relatedExerciseId }: LoadSuggestion, nameOf: NameOf): LocalizedText | undefined =>
  relatedExerciseId === null ? undefined : nameOf(relatedExerciseId);
