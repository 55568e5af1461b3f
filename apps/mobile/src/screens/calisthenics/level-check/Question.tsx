import type { PlacementQuestion } from '@velmo/training-engine';
import { useDisplay } from '../../../display/display-context';
import { QUESTION_RANGES, SKIPPED, steppedAnswer } from '../../../domain/training/style/level-check';
import { LargeStepper } from '../../../ui/choices/LargeStepper';
import { useFilledText } from '../../../ui/text/use-filled-text';

export type QuestionProps = {
  readonly question: PlacementQuestion;
  readonly answer: number | undefined;
  readonly onAnswer: (answer: number) => void;
};

export function Question({ question, answer = SKIPPED, onAnswer }: QuestionProps) {
  const { name, text } = useDisplay();
  const filled = useFilledText();
  const { key, unit } = question;
  const { max, step } = QUESTION_RANGES[key];
  return (
    <LargeStepper
      stacked
      label={name(question.question)}
      value={answer}
      min={SKIPPED}
      max={max}
      step={step}
      word={answer < 0 ? text('تخطّى', 'Skip') : undefined}
      {...(unit === 'seconds' && { format: (seconds) => filled('{n} ث', '{n} s', { n: seconds }) })}
      onChange={(next) => onAnswer(steppedAnswer(key, next))}
    />
  );
}
