import type { LocalizedText } from '@velmo/contracts';
import { arabicNumber, type PlanBlock } from '@velmo/training-engine';

export type PartRole = NonNullable<PlanBlock['role']>;

/** What a part of a plan is called, and its glyph of the icon font. */
export type PartLabel = LocalizedText & {
  readonly glyph:
    | 'barbell'
    | 'bicycle'
    | 'body'
    | 'fitness'
    | 'flame'
    | 'flash'
    | 'leaf'
    | 'medkit'
    | 'star'
    | 'walk';
};

type Labels = Readonly<Partial<Record<PartRole, PartLabel>>>;

/** Where a block stands in its plan. A block without a role is main work. */
export type PartPlace = {
  readonly role?: PartRole | undefined;
  /** The role of the block before; null where that has none, and before the first block of a plan. */
  readonly previous?: PartRole | null | undefined;
  readonly care?: boolean | undefined;
  /** Of the whole plan. */
  readonly focus?: string | undefined;
  /** The block is a balance drill of who trains for balance. */
  readonly balance?: boolean | undefined;
  /** The block is the workout of the day. */
  readonly wod?: boolean | undefined;
  readonly previousWod?: boolean | undefined;
  /** The plan has a workout of the day. */
  readonly crossfit?: boolean | undefined;
  /** The workout of the day came before. */
  readonly afterWod?: boolean | undefined;
};

export const PART_LABELS: Readonly<Record<PartRole, PartLabel>> = Object.freeze({
  warmup: { ar: 'تسخين', en: 'Warm-up', glyph: 'flame' },
  skill: { ar: 'مهارات كالستنكس', en: 'Calisthenics skills', glyph: 'star' },
  main: { ar: 'التمرين الأساسي', en: 'Main workout', glyph: 'barbell' },
  functional: { ar: 'دايرة فانكشنال', en: 'Functional circuit', glyph: 'fitness' },
  finisher: { ar: 'كارديو آخر التمرين', en: 'Cardio at the end', glyph: 'bicycle' },
  mobility: { ar: 'مرونة وتوازن', en: 'Mobility & balance', glyph: 'body' },
  cooldown: { ar: 'تهدئة وإطالة', en: 'Cool-down stretch', glyph: 'leaf' },
});

const BALANCE_PART_LABEL: PartLabel = Object.freeze({ ar: 'توازن', en: 'Balance', glyph: 'body' });

export const CARE_PART_LABELS: Labels = Object.freeze({
  main: { ar: 'تمارين عناية', en: 'Care exercises', glyph: 'medkit' },
  finisher: { ar: 'مشي خفيف', en: 'Easy walk', glyph: 'walk' },
});

export const STRETCH_PART_LABELS: Labels = Object.freeze({
  warmup: { ar: 'حركة خفيفة للتسخين', en: 'Easy warm-up', glyph: 'flame' },
  cooldown: { ar: 'الإطالات', en: 'Stretches', glyph: 'leaf' },
});

export const CROSSFIT_PART_LABELS: Labels = Object.freeze({
  skill: { ar: 'مهارة وطريقة أداء', en: 'Skill / technique', glyph: 'star' },
  main: { ar: 'تمرين القوة', en: 'Strength', glyph: 'barbell' },
});

export const WOD_PART_LABEL: PartLabel = Object.freeze({ ar: 'الـWOD', en: 'WOD', glyph: 'flash' });

export const AFTER_WOD_PART_LABEL: PartLabel = Object.freeze({
  ar: 'تمارين مساعدة وبطن',
  en: 'Support exercises & core',
  glyph: 'fitness',
});

/** Whether a plan is more than its main work, so that its parts are worth a header. */
export const planHasParts = (blocks: readonly Pick<PlanBlock, 'role'>[]): boolean =>
  blocks.some(({ role }) => role !== undefined && role !== 'main');

/** The header before a block, or none where the block goes on with the part before it. */
export function partHeader(place: PartPlace): PartLabel | undefined {
  const { role = 'main', previous, wod = false, previousWod = false } = place;
  const opensPart =
    previous === undefined ? role !== 'main' : (previous ?? 'main') !== role || previousWod !== wod;
  return opensPart ? partLabel(role, place) : undefined;
}

function partLabel(role: PartRole, place: PartPlace): PartLabel {
  const { balance, care, focus, wod, crossfit, afterWod } = place;
  if (wod) return WOD_PART_LABEL;
  if (balance) return BALANCE_PART_LABEL;
  if (crossfit && afterWod && role === 'main') return AFTER_WOD_PART_LABEL;
  return (
    (crossfit ? CROSSFIT_PART_LABELS[role] : undefined) ??
    (care || focus === 'care' ? CARE_PART_LABELS[role] : undefined) ??
    (focus === 'stretch' ? STRETCH_PART_LABELS[role] : undefined) ??
    PART_LABELS[role]
  );
}

/** How long a part takes and whether it may be skipped: "5 min · optional". */
export function partNote(minutes: number | undefined, optional: boolean): LocalizedText | undefined {
  const length = minutes ? { ar: `${arabicNumber(minutes)} د`, en: `${minutes} min` } : undefined;
  if (!optional) return length;
  if (!length) return OPTIONAL;
  return { ar: `${length.ar}، ${OPTIONAL.ar}`, en: `${length.en} · ${OPTIONAL.en}` };
}

const OPTIONAL: LocalizedText = { ar: 'اختياري', en: 'optional' };
