/*
 * Builds the sessions that can be done beside the plan, together with the texts that offer them.
 * For a session the user starts, the minutes come from the training mix, and the button text reads
 * them through the same function as the request, so the two agree. A nudge brings its own minutes
 * and leaves the mix aside. Both ways end in a request for the server plus a style for statistics.
 */
import type { EquipmentProfile, LocalizedText, TrainingMix } from '@velmo/contracts';
import { arabicNumber, countedText, type DailyNudge } from '@velmo/training-engine';
import type { SessionRequest } from '../plans/bundle-days';

export type ExtraSessionKind = 'cardio' | 'functional' | 'mobility' | 'stretch';

/** A session beside the plan that comes ready from the server. */
export type ExtraSession = {
  /**
   * The intersection narrows the kind of a general request to the four that are known here.
   */
  readonly request: SessionRequest & { readonly kind: ExtraSessionKind };
  /** How statistics call the way in which it is done. */
  readonly style: string;
};

/** How long the user wants such a session to be. */
export function extraSessionMinutes(mix: TrainingMix, kind: ExtraSessionKind): number {
  // There is no default case, so a kind added to the union without a length here leaves a path
  // without a return, which strict type checking reports.
  switch (kind) {
    case 'cardio':
      return mix.cardioSessionMinutes;
    case 'functional':
      return mix.functionalSessionMinutes;
    case 'mobility':
      return mix.mobilitySessionMinutes;
    case 'stretch':
      return mix.stretchSessionMinutes;
  }
}

export function extraSession(mix: TrainingMix, kind: ExtraSessionKind): ExtraSession {
  const minutes = extraSessionMinutes(mix, kind);
  // Only cardio names a style in the request itself; for the other kinds the style goes to
  // statistics alone.
  return {
    request: kind === 'cardio' ? { kind, minutes, style: 'zone2' } : { kind, minutes },
    style: STYLES[kind],
  };
}

/**
 * Being a const below its first use, this is read only when extraSession is called, after the
 * module has loaded. The Record type demands an entry for each kind.
 */
const STYLES: Readonly<Record<ExtraSessionKind, string>> = {
  cardio: 'zone2',
  functional: 'circuit',
  mobility: 'flow',
  stretch: 'static',
};

/** What the button says that starts such a session at once. */
export function startNowText(mix: TrainingMix, kind: ExtraSessionKind): LocalizedText {
  const minutes = extraSessionMinutes(mix, kind);
  const length = `${arabicNumber(minutes)} د`;
  switch (kind) {
    case 'cardio':
      return { ar: `ابدأ كارديو ${length} دلوقتي`, en: `Start ${minutes} min of cardio now` };
    case 'functional':
      return {
        ar: `ابدأ دايرة فانكشنال ${length} دلوقتي`,
        en: `Start the ${minutes}-min functional circuit now`,
      };
    case 'mobility':
      return { ar: `ابدأ جلسة مرونة ${length} دلوقتي`, en: `Start ${minutes} minutes of mobility now` };
    case 'stretch':
      return { ar: `ابدأ إطالة ${length} دلوقتي`, en: `Start the ${minutes}-min stretch now` };
  }
}

/** What the nudge of the day offers. */
export type NudgeOffer = ExtraSession & { readonly title: LocalizedText; readonly body: LocalizedText };

/**
 * A walk after lifting becomes easy cardio, unlike the zone2 cardio of extraSession. Just the
 * title depends on the equipment: a treadmill must be marked as present, and any other value gives
 * the plain walk.
 */
export function nudgeOffer({ kind, minutes }: DailyNudge, { availability }: EquipmentProfile): NudgeOffer {
  // Arabic changes the noun with the number, so the counted phrase comes from countedText, while
  // the English titles insert the bare number.
  const length = countedText(minutes, 'minutes').ar;
  if (kind === 'post_lift_walk') {
    return {
      request: { kind: 'cardio', minutes, style: 'easy' },
      style: 'easy',
      title:
        availability.treadmill === 'present'
          ? {
              ar: `نختم بمشي ${length} على مشاية مايلة؟`,
              en: `End with ${minutes} minutes of incline walking?`,
            }
          : { ar: `نختم بمشي ${length}؟`, en: `End with a ${minutes}-min walk?` },
      body: {
        ar: 'المشي بيقرّبك من هدف الكارديو الأسبوع ده، وبيساعد جسمك يرتاح.',
        en: "Walking brings you closer to this week's cardio target and helps you recover.",
      },
    };
  }
  // Any other kind of nudge ends here as a mobility session.
  return {
    request: { kind: 'mobility', minutes },
    style: 'flow',
    title: { ar: `جلسة مرونة ${length}؟`, en: `${minutes}-min mobility session?` },
    body: {
      ar: 'يوم راحة؟ حركة خفيفة للحوض والضهر والكتف.',
      en: 'Rest day? Easy movement for hips, back and shoulders.',
    },
  };
}
