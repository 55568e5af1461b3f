/*
 * Ties each care area to the professionals who should review its content, and each of those roles
 * to a name in Arabic and English. A program's area leads to its roles through the second table,
 * and a role to its wording through the first. Both records are typed by the full set of keys, so
 * a new area or role doesn't compile until it has an entry.
 */
import type { CareArea, LocalizedText } from '@velmo/contracts';

/** Who should review care content. */
export type CareReviewerRole =
  | 'physiotherapist'
  | 'pelvic_health_physiotherapist'
  | 'doctor'
  | 'orofacial_pain_dentist'
  | 'occupational_therapist';

/**
 * The English names carry their article, to stand inside a sentence.
 */
export const CARE_REVIEWER_LABELS: Readonly<Record<CareReviewerRole, LocalizedText>> = Object.freeze({
  physiotherapist: { ar: 'أخصائي علاج طبيعي', en: 'a physiotherapist' },
  pelvic_health_physiotherapist: {
    ar: 'أخصائية علاج طبيعي لقاع الحوض',
    en: 'a pelvic-health physiotherapist',
  },
  doctor: { ar: 'دكتور', en: 'a doctor' },
  orofacial_pain_dentist: {
    ar: 'دكتور أسنان متخصص في ألم الفك',
    en: 'a dentist who treats jaw pain',
  },
  occupational_therapist: { ar: 'أخصائي علاج وظيفي', en: 'an occupational therapist' },
});

/**
 * One array shared by many areas: a change here changes the reviewers of each of them.
 */
const GENERAL: readonly CareReviewerRole[] = ['physiotherapist'];

/** By the area of the program. */
export const CARE_PROGRAM_REVIEWERS: Readonly<Record<CareArea, readonly CareReviewerRole[]>> = Object.freeze({
  lower_back: GENERAL,
  sciatica: GENERAL,
  stenosis: GENERAL,
  upper_back: GENERAL,
  neck: GENERAL,
  neck_disc: GENERAL,
  jaw: ['orofacial_pain_dentist'],
  shoulder: GENERAL,
  elbow_wrist: GENERAL,
  wrist_hand: GENERAL,
  hip: GENERAL,
  sacroiliac: GENERAL,
  thigh: GENERAL,
  knee: GENERAL,
  ankle_foot: GENERAL,
  hernia: ['doctor', 'physiotherapist'],
  ab_separation: ['pelvic_health_physiotherapist'],
  rounded_back: GENERAL,
  anterior_tilt: GENERAL,
  posterior_tilt: GENERAL,
  winged_scapula: GENERAL,
  uneven_posture: GENERAL,
  gentle_strength: GENERAL,
});
