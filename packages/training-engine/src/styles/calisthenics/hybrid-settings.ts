import {
  type HybridCalisthenicsSettings,
  hybridCalisthenicsSettingsSchema,
  isRecord,
  type LocalizedText,
  type TrainingProfile,
} from '@velmo/contracts';
import { selectSplit } from '../../profile/splits';
import { trainingDayNumber } from '../../week/training-days';
import {
  HYBRID_PATTERNS,
  type HybridPattern,
  type HybridSessionKind,
  hybridGroupName,
} from './hybrid-groups';

/** "mixed" has both kinds of work in every session, "alternating" gives each its own days. */
export type HybridLayout = 'mixed' | 'alternating';

export type HybridSettings = {
  readonly layout: HybridLayout;
  /** The groups trained with bodyweight, each once and in order. */
  readonly bodyweightPatterns: readonly HybridPattern[];
  readonly startedAtUtc: string | null;
};

export type HybridChangeIssue = 'INVALID_HYBRID' | 'UNEXPOSED_FIELD' | 'HYBRID_RANGE';

/** What the coach may change. */
export type HybridCoachChange = {
  readonly [Key in 'layout' | 'bodyweightPatterns']?: HybridSettings[Key] | undefined;
};

export const HYBRID_DEFAULT_LAYOUT: HybridLayout = 'mixed';
export const HYBRID_DEFAULT_BODYWEIGHT: readonly HybridPattern[] = Object.freeze(['pull', 'push', 'core']);

/** The skill practice of a mixed session. */
export const HYBRID_MIXED_SKILL_MINUTES = 45;
export const HYBRID_MIXED_MAX_SKILLS = 2;

export const HYBRID_LAYOUT_TEXT: Readonly<
  Record<HybridLayout, { readonly title: LocalizedText; readonly body: LocalizedText }>
> = Object.freeze({
  mixed: {
    title: { ar: 'الكالستنكس والحديد في نفس التمرين', en: 'Both in the same workout' },
    body: {
      ar: 'المهارات الأول، وبعدين سلالم الكالستنكس، وبعدين الحديد',
      en: 'Skills first, then the calisthenics ladders, then the gym lifts',
    },
  },
  alternating: {
    title: { ar: 'أيام بالتبادل', en: 'Alternating days' },
    body: { ar: 'يوم كالستنكس ويوم حديد', en: 'A calisthenics day, then a gym day' },
  },
});

const CHANGEABLE: readonly string[] = ['layout', 'bodyweightPatterns'];

export function hybridSettings({
  hybridCalisthenics: stored = {},
}: Pick<TrainingProfile, 'hybridCalisthenics'>): HybridSettings {
  return {
    layout: stored.layout === 'alternating' ? 'alternating' : HYBRID_DEFAULT_LAYOUT,
    bodyweightPatterns: inOrder(stored.bodyweightPatterns ?? HYBRID_DEFAULT_BODYWEIGHT),
    startedAtUtc: stored.startedAtUtc ?? null,
  };
}

/** After how many sessions a split begins anew, where that is more than one. */
const SPLIT_DAYS: Readonly<Partial<Record<string, number>>> = { upper_lower: 2, ppl: 3 };

/**
 * What the session of a day holds. The days are counted on from week to week, so that each part of a split takes turns
 * between the ladders and the gym.
 */
export function hybridDayKind(
  profile: Pick<
    TrainingProfile,
    'customSlots' | 'daysPerWeek' | 'goal' | 'scheduledWeekdays' | 'split' | 'style'
  >,
  date: string,
  layout: HybridLayout,
): HybridSessionKind {
  const { id } = selectSplit(profile);
  return hybridSessionKind(layout, trainingDayNumber(date, profile.scheduledWeekdays), SPLIT_DAYS[id]);
}

/** What the session at an index of the training weeks holds, for a split that repeats after `cycleLength`. */
export function hybridSessionKind(
  layout: HybridLayout,
  sessionIndex: number,
  cycleLength = 1,
): HybridSessionKind {
  if (layout !== 'alternating') return 'mixed';
  const cycle = wholeFrom(1, cycleLength);
  const index = wholeFrom(0, sessionIndex);
  // An even split would give each of its days one kind for good, so every other round starts with the other.
  const turned = cycle % 2 === 0 ? index + Math.floor(index / cycle) : index;
  return turned % 2 === 0 ? 'calisthenics' : 'gym';
}

/** The settings after the coach's change; null once an issue was added. */
export function validateHybridCoachChange(
  change: unknown,
  { hybridCalisthenics: stored }: Pick<TrainingProfile, 'hybridCalisthenics'>,
  now: string,
  issues: string[],
): HybridCalisthenicsSettings | null {
  const refuse = (issue: HybridChangeIssue): null => {
    issues.push(issue);
    return null;
  };
  if (!isRecord(change)) return refuse('INVALID_HYBRID');
  if (Object.keys(change).some((key) => !CHANGEABLE.includes(key))) return refuse('UNEXPOSED_FIELD');

  const { layout, bodyweightPatterns: patterns } = change;
  const changed = hybridCalisthenicsSettingsSchema.safeParse({
    ...stored,
    startedAtUtc: stored?.startedAtUtc ?? now,
    ...(layout !== undefined && { layout }),
    ...(patterns !== undefined && {
      bodyweightPatterns: Array.isArray(patterns) ? inOrder(patterns) : patterns,
    }),
  });
  return changed.success ? changed.data : refuse('HYBRID_RANGE');
}

/** A valid change in words. */
export function describeHybridCoachChange({
  layout,
  bodyweightPatterns,
}: HybridCoachChange): LocalizedText[] {
  const lines: LocalizedText[] = [];
  if (layout) {
    const { title } = HYBRID_LAYOUT_TEXT[layout];
    lines.push({ ar: `هايبرد: ${title.ar}`, en: `Hybrid: ${title.en.toLowerCase()}` });
  }
  if (bodyweightPatterns) {
    const chosen = labels((pattern) => bodyweightPatterns.includes(pattern));
    const rest = labels((pattern) => !bodyweightPatterns.includes(pattern));
    lines.push({
      ar: `كالستنكس: ${chosen.ar}. حديد: ${rest.ar}`,
      en: `Calisthenics: ${chosen.en}. Gym: ${rest.en}`,
    });
  }
  return lines;
}

const inOrder = (patterns: readonly unknown[]): HybridPattern[] =>
  HYBRID_PATTERNS.filter((pattern) => patterns.includes(pattern));

/** The whole part of a number, and at least `least`; that too for what is no number. */
const wholeFrom = (least: number, value: number): number => Math.max(least, Math.trunc(value) || 0);

function labels(isMeant: (pattern: HybridPattern) => boolean): LocalizedText {
  const names = HYBRID_PATTERNS.filter(isMeant).map(hybridGroupName);
  return {
    ar: names.map(({ ar }) => ar).join('، ') || 'ولا حاجة',
    en: names.map(({ en }) => en).join(', ') || 'none',
  };
}
