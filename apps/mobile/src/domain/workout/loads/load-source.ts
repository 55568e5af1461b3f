import type { LocalizedText } from '@velmo/contracts';
import { countMessage } from '@velmo/localisation';
import type { LoadSuggestion } from '@velmo/training-engine';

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
    detail: {
      ar: 'آخر مرات في نفس التمرين والجهاز',
      en: 'Your last sets of this exercise on the same equipment',
    },
  },
  {
    kind: 'entered',
    icon: 'create',
    title: { ar: 'من الوزن اللي كتبته', en: 'From the weight you entered' },
    detail: {
      ar: 'الأوزان اللي كتبتها في الإعداد أو أرقام الباور ليفتنج',
      en: 'Weights you entered at setup, or your powerlifting maxes',
    },
  },
  {
    kind: 'related',
    icon: 'git-compare',
    title: { ar: 'تقدير من تمرين قريب', en: 'Estimated from a related lift' },
    detail: {
      ar: 'مثلاً من بنش بار، وأخف شوية للأمان',
      en: 'e.g. from your barbell bench press, a little lighter to be safe',
    },
  },
  {
    kind: 'starting',
    icon: 'sparkles',
    title: { ar: 'وزن بداية تقديري', en: 'Starting estimate' },
    detail: {
      ar: 'من مستواك ووزنك. ابدأ خفيف وعدّل بعد أول مجموعة',
      en: 'From your level and bodyweight. Start light and adjust after the first set',
    },
  },
] as const satisfies readonly {
  readonly kind: LoadSourceKind;
  readonly icon: string;
  readonly title: LocalizedText;
  readonly detail: LocalizedText;
}[]);

/** Why today's load is above the last one, the same or below it. */
export const LOAD_CHANGES: ReadonlySet<string> = new Set([
  'LOAD_HELD_FOR_REP_PROGRESSION',
  'LOAD_STEP_FROM_ESTIMATED_MAX',
  'LOAD_STEP_AFTER_EXTRA_REPS',
  'REPS_EXTENDED_SMALL_STEPS',
  'LOAD_FROM_OTHER_REP_DAY',
  'LOAD_ESTIMATE_DELOAD',
]);

/** Null when no load is suggested. */
export function loadSourceKind(suggestion: LoadSuggestion | undefined): LoadSourceKind | null {
  if (!suggestion || suggestion.loadKg === null) return null;
  const { source, reasons } = suggestion;
  if (source === 'self_report' || reasons.some(({ code }) => SELF_REPORTED.includes(code))) return 'entered';
  return source;
}

const SELF_REPORTED = ['LOAD_FROM_SELF_REPORT', 'LOAD_ESTIMATED_FROM_SELF_REPORT'];

export function loadSourceTone(kind: LoadSourceKind | null): LoadSourceTone | null {
  if (kind === null) return null;
  return kind === 'history' || kind === 'entered' ? 'success' : 'estimate';
}

/** The source in a few words; null when no load is suggested. */
export function loadSourceTag(suggestion: LoadSuggestion | undefined, nameOf: NameOf): LocalizedText | null {
  const kind = loadSourceKind(suggestion);
  if (!suggestion || !kind) return null;
  const name = suggestion.source === 'related' ? relatedName(suggestion, nameOf) : undefined;
  if (name && kind === 'related') return { ar: `تقدير من ${name.ar}`, en: `Estimated from ${name.en}` };
  if (name && kind === 'entered') {
    return { ar: `تقدير من ${name.ar} اللي كتبته`, en: `Estimated from the ${name.en} you entered` };
  }
  return LOAD_SOURCES.find((source) => source.kind === kind)?.title ?? null;
}

/**
 * Why it is this weight, by the user's own figures, a sentence each: a translation doesn't know every way to join them. They
 * call the unit kilograms.
 */
export function loadSourceSentences(
  suggestion: LoadSuggestion,
  kind: LoadSourceKind,
  number: (value: number) => string,
  nameOf: NameOf,
): readonly LocalizedText[] {
  const { basis, reasons, targetRir } = suggestion;
  const wasAway = reasons.some(({ code }) => code === 'LOAD_REDUCED_AFTER_BREAK');
  if (kind === 'history') {
    const { referenceLoadKg, referenceReps } = basis;
    const isLighterForReps =
      !wasAway &&
      referenceReps !== null &&
      suggestion.repRange[0] > referenceReps + 1 &&
      (suggestion.loadKg ?? 0) < (referenceLoadKg ?? 0);
    return [
      ownSet(basis, number),
      ...(wasAway ? [AFTER_BREAK] : []),
      ...(isLighterForReps ? [MORE_REPS] : []),
      inReserve(targetRir),
    ];
  }
  const rounding = basis.roundedTo ? [roundedTo(number(basis.roundedTo))] : [];
  const reference = basis.referenceLoadKg === null ? null : number(basis.referenceLoadKg);
  if (kind === 'entered' && reference !== null && basis.referenceReps !== null) {
    return [enteredSet(reference, number(basis.referenceReps)), ...rounding];
  }
  if (kind !== 'starting' && reference !== null) {
    const name = relatedName(suggestion, nameOf);
    return [(kind === 'entered' ? fromEntered : fromRelated)(reference, name), ...rounding];
  }
  return [kind === 'entered' ? AS_ENTERED : fromLevel(reference), ...rounding];
}

const AFTER_BREAK: LocalizedText = {
  ar: 'خفّفناه شوية عشان بقالك فترة ما عملتش التمرين ده.',
  en: "A little lighter because it's been a while.",
};

const MORE_REPS: LocalizedText = {
  ar: 'النهارده العدّات أكتر، فالوزن أخف.',
  en: 'More reps today, so less weight.',
};

const AS_ENTERED: LocalizedText = {
  ar: 'من الوزن اللي كتبته للتمرين ده في الإعداد.',
  en: 'From the weight you entered at setup for this exercise.',
};

/** Not always the last time: heavy days and those with more reps each go on from their own. */
function ownSet(
  { referenceLoadKg, referenceReps }: LoadSuggestion['basis'],
  number: (value: number) => string,
): LocalizedText {
  if (referenceLoadKg === null || referenceReps === null) {
    return { ar: 'من آخر مجموعاتك في التمرين ده.', en: 'From your latest sets of this exercise.' };
  }
  const [load, reps] = [number(referenceLoadKg), number(referenceReps)];
  return { ar: `من مجموعة عملتها: ${load} كجم × ${reps}.`, en: `From a set you did: ${load} kg × ${reps}.` };
}

const enteredSet = (load: string, reps: string): LocalizedText => ({
  ar: `كتبت في الإعداد إنك بترفع ${load} كجم × ${reps}. بدأنا أخف شوية للأمان.`,
  en: `At setup you entered ${load} kg × ${reps}. We start a little lighter to be safe.`,
});

const inReserve = (reps: number): LocalizedText => ({
  ar: `الهدف تسيب ${countMessage('reps', reps, 'ar-EG')} احتياطي.`,
  en: `Aim to stop with ${countMessage('reps', reps, 'en')} in reserve.`,
});

const roundedTo = (kg: string): LocalizedText => ({
  ar: `وقرّبناه لأقرب ${kg} كجم.`,
  en: `Rounded to the nearest ${kg} kg.`,
});

function fromRelated(kg: string, name: LocalizedText | undefined): LocalizedText {
  if (!name) {
    return {
      ar: `قدّرناه: أقصى وزن ترفعه مرة واحدة حوالي ${kg} كجم. بناخد منه نسبة ثابتة، وننزل شوية كمان للأمان.`,
      en: `Estimated: the most you could lift once is about ${kg} kg. We take a fixed share of that, and a bit less to be safe.`,
    };
  }
  return {
    ar: `قدّرناه من ${name.ar}: أقصى وزن ترفعه مرة واحدة حوالي ${kg} كجم. بناخد منه نسبة ثابتة، وننزل شوية كمان للأمان.`,
    en: `Estimated from ${name.en}: the most you could lift once is about ${kg} kg. We take a fixed share of that, and a bit less to be safe.`,
  };
}

function fromEntered(kg: string, name: LocalizedText | undefined): LocalizedText {
  if (!name) {
    return {
      ar: `قدّرناه من الوزن اللي كتبته: أقصى وزن ترفعه مرة واحدة حوالي ${kg} كجم. بناخد منه نسبة ثابتة، وننزل شوية كمان للأمان.`,
      en: `Estimated from the weight you entered: the most you could lift once is about ${kg} kg. We take a fixed share of that, and a bit less to be safe.`,
    };
  }
  return {
    ar: `قدّرناه من ${name.ar} اللي كتبته: أقصى وزن ترفعه مرة واحدة حوالي ${kg} كجم. بناخد منه نسبة ثابتة، وننزل شوية كمان للأمان.`,
    en: `Estimated from the ${name.en} you entered: the most you could lift once is about ${kg} kg. We take a fixed share of that, and a bit less to be safe.`,
  };
}

function fromLevel(bodyweight: string | null): LocalizedText {
  if (bodyweight === null) {
    return {
      ar: 'لسه مفيش سجل للتمرين ده، فبدأنا بوزن خفيف من مستواك. أول مجموعة بتظبطه.',
      en: "You haven't logged this exercise yet, so we start light, going by your level. Your first set shows us the right weight.",
    };
  }
  return {
    ar: `لسه مفيش سجل للتمرين ده، فبدأنا بوزن خفيف من مستواك ووزنك (${bodyweight} كجم). أول مجموعة بتظبطه.`,
    en: `You haven't logged this exercise yet, so we start light, going by your level and bodyweight (${bodyweight} kg). Your first set shows us the right weight.`,
  };
}

const relatedName = ({ relatedExerciseId }: LoadSuggestion, nameOf: NameOf): LocalizedText | undefined =>
  relatedExerciseId === null ? undefined : nameOf(relatedExerciseId);
