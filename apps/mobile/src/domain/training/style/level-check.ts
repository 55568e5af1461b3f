import type { CalisthenicsSettings, EquipmentProfile } from '@velmo/contracts';
import { PLACEMENT_QUESTIONS, type PlacementAnswers, type PlacementQuestion } from '@velmo/training-engine';

/** The answer to a question that is left out. */
export const SKIPPED = -1;

/** How far each answer goes, and in which steps. */
export const QUESTION_RANGES: Readonly<
  Record<PlacementQuestion['key'], { readonly max: number; readonly step: number }>
> = Object.freeze({
  push: { max: 60, step: 1 },
  pull: { max: 30, step: 1 },
  hang: { max: 90, step: 5 },
  dip: { max: 30, step: 1 },
  squat: { max: 60, step: 1 },
  handstand: { max: 120, step: 5 },
});

/** What makes sense to ask here: nothing about kit that isn't there, nor what another answer has settled. */
export const askedQuestions = ({
  availability,
  skills,
  answers,
}: Pick<EquipmentProfile, 'availability'> &
  Pick<CalisthenicsSettings, 'skills'> & { readonly answers: PlacementAnswers }): PlacementQuestion[] =>
  PLACEMENT_QUESTIONS.filter(({ key, ladder, needs }) => {
    if (needs !== undefined && availability[needs] === 'absent') return false;
    if (ladder === 'handstand') return skills.includes('handstand');
    return key !== 'hang' || answers.pull === 0;
  });

/** One step above a skipped question, a hold begins at its first whole step. */
export function steppedAnswer(key: PlacementQuestion['key'], value: number): number {
  if (value < 0) return SKIPPED;
  const { step } = QUESTION_RANGES[key];
  return Math.round(value / step) * step;
}

/** The answers to these questions, without those that were skipped. */
export const answersTo = (
  questions: readonly PlacementQuestion[],
  answers: PlacementAnswers,
): PlacementAnswers =>
  Object.fromEntries(
    questions.flatMap(({ key }) => {
      const answer = answers[key] ?? SKIPPED;
      return answer < 0 ? [] : [[key, answer]];
    }),
  );
