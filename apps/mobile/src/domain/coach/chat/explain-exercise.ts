import type { LocalizedText, TrainingProfile } from '@velmo/contracts';
import { explainExerciseInclusion, type SessionPlan } from '@velmo/training-engine';
import { nameOf } from './exercise-texts';

/** Why an exercise is in the plan; for one that isn't, what it would be there for. */
export function explainExercise(
  exerciseId: string,
  profile: TrainingProfile,
  plan: SessionPlan | null,
): LocalizedText[] {
  const planned = plan?.blocks.find((block) => block.exerciseId === exerciseId);
  const reasons = explainExerciseInclusion({
    block: planned ?? { exerciseId, role: 'main', reasons: [] },
    plan: planned && plan,
    profile,
  });
  const name = nameOf(exerciseId);
  return [
    { ar: `«${name.ar}»:`, en: `“${name.en}”:` },
    ...(reasons.length > 0 ? reasons : [ROUNDS_OUT]),
    ...(planned ? [] : [NOT_TO_COME]),
    OFFERS_ANOTHER,
  ];
}

const ROUNDS_OUT: LocalizedText = {
  ar: 'تمرين زيادة للعضلات اللي بتمرّنها النهارده.',
  en: 'Extra work for the muscles you train today.',
};
const NOT_TO_COME: LocalizedText = {
  ar: '(مش في تمرينك الجاي.)',
  en: "(It isn't in your next workout.)",
};
const OFFERS_ANOTHER: LocalizedText = {
  ar: 'مش مناسب ليك؟ قولّي «صعب» أو «مش بحبه» وهقترح بديل.',
  en: "Not right for you? Say it's too hard or you dislike it and I'll suggest a replacement.",
};
