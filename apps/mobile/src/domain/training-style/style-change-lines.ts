/*
 * Lists in Arabic and English what a switch of training style would alter, without altering
 * anything. It takes its patch from trainingStylePatch, as changeStyle does, and compares goal,
 * split and days with the profile. Fixed lines that depend on the style are added to those.
 */
import type { LocalizedText, TrainingProfile, TrainingStyle } from '@velmo/contracts';
import { arabicNumber, countedText } from '@velmo/training-engine';
import { trainingStylePatch } from './style-cards';
import { GOAL_LABELS, SPLIT_LABELS } from './training-labels';

/** What a style would change, told before it does. */
export function styleChangeLines(
  profile: TrainingProfile,
  style: TrainingStyle,
  nowUtc: string,
): readonly LocalizedText[] {
  const patch = trainingStylePatch(profile, style, nowUtc);
  // A field that the patch doesn't set falls back to the profile's own value and so counts as
  // unchanged below.
  const { goal = profile.goal, split = profile.split, daysPerWeek = profile.daysPerWeek } = patch;
  const lines: LocalizedText[] = [];
  if (goal !== profile.goal) lines.push(goalLine(GOAL_LABELS[goal], GOAL_LABELS[profile.goal]));
  if (style === 'calisthenics') lines.push(WAY_BACK);
  // The split line names the days as well, so a change of days gets its own line just when the
  // split stays. A new split that also goes from 3 to 4 days gives one line, not two.
  if (split !== profile.split) {
    const days = countedText(daysPerWeek, 'days');
    const { ar, en } = SPLIT_LABELS[split];
    lines.push({ ar: `التقسيمة: ${ar} • على ${days.ar}`, en: `Split: ${en} • over ${days.en}` });
  } else if (daysPerWeek !== profile.daysPerWeek) {
    lines.push({
      ar: `أيامك: ${arabicNumber(daysPerWeek)} في الأسبوع`,
      en: `Days: ${daysPerWeek} a week`,
    });
  }
  // This looks at the profile before the change: whoever has calisthenics settings already isn't
  // told of the level check again.
  if (style === 'calisthenics' && !profile.calisthenics) lines.push(LEVEL_CHECK);
  const own = OWN_LINES[style];
  if (own) lines.push(own);
  // Reached when goal, split and days all stay and the style has no line of its own. Calisthenics
  // never gets here, as it has WAY_BACK.
  return lines.length > 0 ? lines : [NOTHING_ELSE];
}

const goalLine = (goal: LocalizedText, old: LocalizedText): LocalizedText => ({
  ar: `هدفك: ${goal.ar} • بدل «${old.ar}»`,
  en: `Goal: ${goal.en} • instead of “${old.en}”`,
});

const WAY_BACK: LocalizedText = {
  ar: 'لو رجعت للحديد، هدفك يبقى «لياقة» وتغيّره براحتك.',
  en: 'If you go back to weights, your goal becomes Fitness, and you can change it any time.',
};

const LEVEL_CHECK: LocalizedText = {
  ar: 'اختبار مستوى • دقيقتين • تقدر تتخطاه',
  en: 'Level check • 2 minutes • you can skip it',
};

const NOTHING_ELSE: LocalizedText = {
  ar: 'هدفك وأيامك زي ما هم. البرنامج يرجع للأوزان والأجهزة.',
  en: 'Your goal and days stay. The program goes back to weights and machines.',
};

const OWN_LINES: { readonly [Style in TrainingStyle]?: LocalizedText } = {
  crossfit: {
    ar: 'أول حصتين قصيرين وخفاف عشان جسمك يتعود.',
    en: 'The first two sessions are short and light so your body adapts.',
  },
  powerlifting: {
    ar: 'أوزانك من مجموعاتك. اختبار الماكس اختياري، ومقفول للمبتدئين وفوق ٦٠ سنة وفي وضع العناية.',
    en: 'Loads come from your sets. A max test is optional and off for beginners, 60+ and Care mode.',
  },
  hybrid_calisthenics: {
    ar: 'السحب والدفع بوزن الجسم، والرجل بالحديد، وتقدر تغيّر ده.',
    en: 'Pulling and pushing go bodyweight, legs stay on weights; you can change that.',
  },
};
