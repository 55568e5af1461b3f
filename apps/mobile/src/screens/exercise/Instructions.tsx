import type { AdaptiveLimits } from '@velmo/contracts';
import type { ExerciseRecord } from '@velmo/exercise-catalog';
import { adaptiveExcluded } from '@velmo/training-engine';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import {
  exerciseContentLines,
  hasUsableInstructions,
  isForeignLine,
  stepsOf,
  tipOf,
} from '../../domain/training/exercises/exercise-content';
import { useAppState } from '../../store/app-context';
import { Pill } from '../../ui/controls/Pill';
import { Section } from '../../ui/controls/Section';
import { StepNumber } from '../../ui/controls/StepNumber';
import { TintBox } from '../../ui/controls/TintBox';
import { Icon } from '../../ui/icon/Icon';
import { Row } from '../../ui/layout/Row';
import { Label } from '../../ui/text/Label';
import { LEFT_TO_RIGHT } from '../../ui/text/left-to-right';
import { useTheme } from '../../ui/theme/use-theme';

/** How the movement is done, in words. */
export function Instructions({ exercise }: { readonly exercise: ExerciseRecord }) {
  const { locale, name, text } = useDisplay();
  const { breathing, contentStatus, contentWarnings = [], mistakes, setup } = exercise;
  const tip = tipOf(exercise);
  const isDoneSeated = useAppState(({ profile }) => isForChair(exercise, profile.adaptiveLimits));
  const { ar, en } = stepsOf(exercise);
  const startsWithSetup = setup !== undefined && ar[0] === setup.ar && en[0] === setup.en;
  return (
    <View style={{ gap: 10 }}>
      <Label bold size={20} role="heading">
        {text('الخطوات', 'Instructions')}
      </Label>
      <Section>
        {contentWarnings.map((warning) => (
          <Label key={warning.en}>{name(warning)}</Label>
        ))}
        {isDoneSeated && (
          <Label bold>
            {text(
              'خليك قاعد: التمرين ده بيتعمل على الكرسي زي ما بيتعمل وقوف.',
              'Stay seated: you do it on a chair just as you would standing up.',
            )}
          </Label>
        )}
        {setup && (
          <>
            <Label bold>{text('وضع البداية', 'Setup')}</Label>
            <Label>{name(setup)}</Label>
            <Label bold>{text('الحركة خطوة بخطوة', 'Movement, step by step')}</Label>
          </>
        )}
        {contentStatus.arabic === 'englishSource' && locale !== 'en' && (
          <Pill
            tone="muted"
            icon="language"
            title={text('الشرح الأصلي بالإنجليزي', 'The original instructions, in English')}
          />
        )}
        <Steps lines={exerciseContentLines(exercise, locale).slice(startsWithSetup ? 1 : 0)} />
        {breathing && (
          <>
            <Label bold>{text('النَفَس', 'Breathing')}</Label>
            <Label>{name(breathing)}</Label>
          </>
        )}
        {mistakes && (
          <>
            <Label bold>{text('غلطات تبعد عنها', 'Mistakes to avoid')}</Label>
            {exerciseContentLines({ instructions: mistakes }, locale).map((line) => (
              <Line key={line}>{line}</Line>
            ))}
          </>
        )}
        {tip && <Tip>{name(tip)}</Tip>}
      </Section>
    </View>
  );
}

/** Told to stand, who never does would think that it isn't for them. */
const isForChair = (exercise: ExerciseRecord, limits: AdaptiveLimits | undefined): boolean =>
  limits?.seatedOnly === true &&
  exercise.instructions.en.some((line) => /\bstand\b/i.test(line) && !/\bsit\b/i.test(line)) &&
  !adaptiveExcluded(exercise, limits);

function Steps({ lines }: { readonly lines: readonly string[] }) {
  const { text } = useDisplay();
  if (!hasUsableInstructions(lines)) {
    return (
      <Label subtle>
        {text('لسه مفيش خطوات مكتوبة للحركة دي.', 'No written steps for this exercise yet.')}
      </Label>
    );
  }
  return (
    <View role="list" style={{ gap: 10 }}>
      {lines.map((line, at) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a step is its place, and may be said twice
        <Row key={at} role="listitem" style={{ alignItems: 'flex-start' }}>
          <StepNumber n={at + 1} />
          <View style={{ flex: 1, paddingTop: 2 }}>
            <Line>{line}</Line>
          </View>
        </Row>
      ))}
    </View>
  );
}

/** A line in Latin letters runs from the left, also among Arabic ones. */
const Line = ({ children }: { readonly children: string }) => (
  <Label style={isForeignLine(children) && LEFT_TO_RIGHT}>{children}</Label>
);

function Tip({ children }: { readonly children: string }) {
  const { success } = useTheme();
  return (
    <TintBox style={{ padding: 12 }}>
      <Row style={{ alignItems: 'flex-start', gap: 8 }}>
        <Icon name="bulb" size={20} color={success} />
        <Label size={15} style={{ flex: 1 }}>
          {children}
        </Label>
      </Row>
    </TintBox>
  );
}
