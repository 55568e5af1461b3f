/*
 * Tells in short bilingual lines what switching to another style would change in a profile,
 * without changing anything. styleChangeLines gets the patch from trainingStylePatch, and the
 * goal, split and days helpers compare their part of it with the profile. Each gives a line or
 * undefined, so what stays the same drops out, and the style's own note ends the list.
 */
import type { LocalizedText, TrainingProfile, TrainingStyle } from '@velmo/contracts';
import { arabicNumber, countedText } from '@velmo/training-engine';
import type { ProfilePatch } from '../profile-patch';
import { trainingStylePatch } from './style-cards';
import { GOAL_LABELS, SPLIT_LABELS } from './training-labels';

/** What a style would change, told before it does. */
export function styleChangeLines(
  profile: TrainingProfile,
  style: TrainingStyle,
  nowUtc: string,
): readonly LocalizedText[] {
  const patch = trainingStylePatch(profile, style, nowUtc);
  const isCalisthenics = style === 'calisthenics';
  // The split comes before the days because its line names them already: a new split that also
  // goes from three to four days takes one line, and daysChange is asked only when the split
  // stays.
  const lines = [
    goalChange(profile, patch),
    splitChange(profile, patch) ?? daysChange(profile, patch),
    isCalisthenics && !profile.calisthenics ? LEVEL_CHECK : undefined,
    OWN_LINES[style],
  ].filter((line) => line !== undefined);
  // Only a style without an entry in OWN_LINES can leave the list empty, and the caller still gets
  // one line to show.
  return lines.length > 0 ? lines : [NOTHING_ELSE];
}

/** The goal that would take the place of the user's own. */
export function goalChange(
  profile: Pick<TrainingProfile, 'goal'>,
  { goal = profile.goal }: ProfilePatch,
): LocalizedText | undefined {
  // The default in the signature fills in the present goal when the patch has none, so an empty
  // patch ends here.
  if (goal === profile.goal) return undefined;
  const [next, old] = [GOAL_LABELS[goal], GOAL_LABELS[profile.goal]];
  return { ar: `هدفك: «${next.ar}» بدل «${old.ar}»`, en: `Goal: “${next.en}” instead of “${old.en}”` };
}

/** Another way to spread the muscles over the week. */
export function splitChange(
  profile: Pick<TrainingProfile, 'split' | 'daysPerWeek'>,
  { split = profile.split, daysPerWeek = profile.daysPerWeek }: ProfilePatch,
): LocalizedText | undefined {
  if (split === profile.split) return undefined;
  // When the patch has no new days, the present number is told along with the new split.
  const days = countedText(daysPerWeek, 'days');
  const { ar, en } = SPLIT_LABELS[split];
  return { ar: `التقسيمة: ${ar} • ${days.ar} في الأسبوع`, en: `Split: ${en} • ${days.en} a week` };
}

function daysChange(
  profile: Pick<TrainingProfile, 'daysPerWeek'>,
  { daysPerWeek = profile.daysPerWeek }: ProfilePatch,
): LocalizedText | undefined {
  if (daysPerWeek === profile.daysPerWeek) return undefined;
  return { ar: `أيامك: ${arabicNumber(daysPerWeek)} في الأسبوع`, en: `Days: ${daysPerWeek} a week` };
}

const LEVEL_CHECK: LocalizedText = {
  ar: 'اختبار مستوى • دقيقتين • تقدر تتخطاه',
  en: 'Level check • 2 minutes • you can skip it',
};

const NOTHING_ELSE: LocalizedText = {
  ar: 'هدفك وأيامك زي ما هم. البرنامج هيرجع للأوزان والأجهزة.',
  en: 'Your goal and days stay the same. The program goes back to weights and machines.',
};

/**
 * A style without an entry reads as undefined, which styleChangeLines filters out.
 */
const OWN_LINES: { readonly [Style in TrainingStyle]?: LocalizedText } = {
  crossfit: {
    ar: 'أول تمرينين قصيرين وخفاف عشان جسمك يتعوّد.',
    en: 'The first two workouts are short and light so your body can adapt.',
  },
  powerlifting: {
    ar: 'أوزانك بتتحدد من مجموعاتك. اختبار الماكس اختياري، ومش متاح للمبتدئين ولا لو سنك ٦٠ أو أكتر ولا في وضع العناية.',
    en: "Your weights come from your sets. A max test is optional. It isn't offered to beginners, to people aged 60 or over, or in Care mode.",
  },
  hybrid_calisthenics: {
    ar: 'السحب والدفع بوزن جسمك، وتمارين الرجلين بالأوزان. تقدر تغيّر ده.',
    en: 'You do your pulling and pushing exercises with your bodyweight, and train your legs with weights. You can change that.',
  },
};
