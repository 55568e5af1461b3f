/*
 * Holds a fixed list of bilingual safety notes and sorts it for one user's situation. The sorting
 * drops nothing: each note lands in exactly one of two parts, so a caller can show the relevant
 * ones first and still offer the others. What decides is the `for` field alone; `group` plays no
 * part in the split.
 */
import type { LocalizedText } from '@velmo/contracts';
import type { PelvicFloorSituation } from './pelvic-settings';

export type PelvicSafetyNote = {
  readonly id: string;
  readonly group: 'everyone' | 'birth' | 'surgery' | 'pain';
  /** The situations that see the note first. */
  readonly for: 'all' | readonly PelvicFloorSituation[];
  readonly text: LocalizedText;
};

/** The notes that concern the user's situation, and the rest; all come first where no situation was named. */
export function pelvicSafetyNotes(situation?: PelvicFloorSituation): {
  first: readonly PelvicSafetyNote[];
  rest: readonly PelvicSafetyNote[];
} {
  // Without a named situation the shared frozen list itself is handed out, not a copy.
  if (situation === undefined || situation === 'unsaid') return { first: PELVIC_SAFETY_NOTES, rest: [] };
  // The check for 'all' has to stay: a note for everyone has no list to look in, and would
  // otherwise end up in `rest`.
  const concerns = (note: PelvicSafetyNote) => note.for === 'all' || note.for.includes(situation);
  // Both filters use the same test, once negated, and keep the list's order. For 'leaks', `first`
  // holds retention, blood_fever and prolapse, and `rest` the other four.
  return {
    first: PELVIC_SAFETY_NOTES.filter(concerns),
    rest: PELVIC_SAFETY_NOTES.filter((note) => !concerns(note)),
  };
}

/**
 * The order here is the order within both parts. The freeze covers the list only; the notes inside
 * are protected by their readonly types.
 */
export const PELVIC_SAFETY_NOTES: readonly PelvicSafetyNote[] = Object.freeze<PelvicSafetyNote[]>([
  {
    id: 'retention',
    group: 'everyone',
    for: 'all',
    text: {
      ar: 'لو مش قادر تتبوّل خالص، روح الطوارئ دلوقتي.',
      en: "If you can't pass urine at all, go to an emergency department now.",
    },
  },
  {
    id: 'blood_fever',
    group: 'everyone',
    for: 'all',
    text: {
      ar: 'دم أو حرقان في البول، أو ألم في الحوض مع سخونية: روح لدكتور قبل ما تبدأ.',
      en: 'Blood in your urine, burning when you pass urine, or pelvic pain with a fever: see a doctor first.',
    },
  },
  {
    id: 'postnatal_6w',
    group: 'birth',
    for: ['postnatal'],
    text: {
      ar: 'ولدتي من أقل من ٦ أسابيع، أو عملتي عملية من قريب: استني كشف المتابعة.',
      en: 'You gave birth less than 6 weeks ago, or had surgery recently: wait for your check-up.',
    },
  },
  {
    id: 'prolapse',
    group: 'birth',
    for: ['postnatal', 'leaks'],
    text: {
      ar: 'إحساس بتُقل أو حاجة نازلة أو بارزة في المهبل: اسألي دكتورة أو أخصائية قاع الحوض.',
      en: 'A heavy or dragging feeling, or a bulge in the vagina: ask a doctor or pelvic-health physiotherapist.',
    },
  },
  {
    id: 'pregnant',
    group: 'birth',
    for: ['postnatal'],
    text: {
      ar: 'لو انتي حامل، التمارين دي غالباً آمنة، بس اسألي دكتورتك أو القابلة الأول.',
      en: 'Pregnancy: these exercises are usually safe, but check with your doctor or midwife.',
    },
  },
  {
    id: 'recent_surgery',
    group: 'surgery',
    for: ['prostate'],
    text: {
      ar: 'عملت عملية من قريب: استنى لحد ما الجرّاح يوافق.',
      en: "Recent surgery: wait until your surgeon says it's okay.",
    },
  },
  {
    id: 'pelvic_pain',
    group: 'pain',
    for: ['pain'],
    text: {
      ar: 'ألم أو شد في الحوض: خلّيها «استرخاء بس» واسأل أخصائي قاع الحوض.',
      en: 'Pelvic pain or tightness: keep to relaxation only and ask a pelvic-health physiotherapist.',
    },
  },
]);
