import type { LocalizedText, TrainingProfile } from '@velmo/contracts';
import { describeCoachSettingsChange } from '../../lines/settings-lines';
import type { CoachSettingsDraft } from '../local-result';

/**
 * "Can I keep my own exercises?", in a folded message, which may have lost its «ممكن». With anything beside it, such as a sore shoulder
 * or "every day", it is another question.
 */
const MAY_I_KEEP = new RegExp(
  [
    /^(?:(?:هو|هل|انا|طيب|طب|so|ok) )*/,
    /(?:(?:can|could|may) i (?:just )?(?:keep|stay|continue|stick)|(?:(?:ينفع|ممكن|اقدر|عادي|يصير|يمكنني|استطيع) (?:اني )?)?(?:اكمل|افضل|استمر|اثبت|اظل|ابقي|امشي))/,
    /(?: (?:doing|with|to|on|using|the|علي|في))*/,
    / (?:(?:same|my(?: own| old)?) exercises|ب?نفس (?:ال)?تمارين(?:ي)?|ب?تماريني)/,
    /(?: (?:القديمه|السابقه|بتاعتي|دي|هنا|here|as before|i did before))*[\s?؟.!]*$/,
  ]
    .map(({ source }) => source)
    .join(''),
  'u',
);

const YES_MOSTLY: LocalizedText = {
  ar: 'أيوه. خطتك فيها من تمارينك، ومعاها جديد عليك تقدر تبدّله. لو عايز تمارينك تفضل نفسها أغلب الوقت، أكّد التغيير ده.',
  en: 'Yes. Your plan has exercises of yours, and new ones that you can swap. To keep mostly the same exercises, confirm this change.',
};
const YES_ALREADY: LocalizedText = {
  ar: 'أيوه. برنامجك ماشي على كده: نفس التمارين أغلب الوقت. ولو طلع لك تمرين جديد عليك، تقدر تبدّله بواحد من بتوعك.',
  en: 'Yes. Your program keeps mostly the same exercises. If a new one comes up, you can swap it for one of yours.',
};

export type KeptExercises = {
  readonly line: LocalizedText;
  readonly settings: CoachSettingsDraft | null;
};

/** Whether somebody may go on with the exercises that they know; undefined for any other message. */
export function keptExercisesAsked(
  { varietyPreference }: Pick<TrainingProfile, 'varietyPreference'>,
  folded: string,
): KeptExercises | undefined {
  if (!MAY_I_KEEP.test(folded)) return undefined;
  if (varietyPreference === 'consistent') return { line: YES_ALREADY, settings: null };
  const change = { varietyPreference: 'consistent' } as const;
  return {
    line: YES_MOSTLY,
    settings: { change, lines: describeCoachSettingsChange(change), remaining: '' },
  };
}
