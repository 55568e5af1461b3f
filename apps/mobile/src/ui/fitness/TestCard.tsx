import { interpolateMessage } from '@velmo/localisation';
import { useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { MOST } from '../../domain/progress/fitness/assess-fitness';
import { FITNESS_TESTS } from '../../domain/progress/fitness/fitness-entry';
import { Button } from '../controls/Button';
import { Section } from '../controls/Section';
import { Segmented } from '../controls/Segmented';
import { TextLink } from '../controls/TextLink';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';
import { Counter } from './Counter';
import { TestTimer } from './TestTimer';
import { TEST_TEXTS } from './test-texts';
import type { FitnessCheckState } from './use-fitness-check';

const STAND_SECONDS = 30;

/** The one test that is being done. */
export function TestCard({ check }: { readonly check: FitnessCheckState }) {
  const { locale, name, text } = useDisplay();
  const { change, entry, isImpossible, isLast, isTimeUp, next, setTimeUp, skip, test } = check;
  const [isRunning, setRunning] = useState(false);
  const { name: title, instruction, counter } = TEST_TEXTS[test];
  const asksForStands = test === 'sitToStand' && isTimeUp;
  const place = interpolateMessage(
    text('{n} من ٣', '{n} of 3'),
    { n: FITNESS_TESTS.indexOf(test) + 1 },
    locale,
  );
  return (
    <Section style={{ gap: 16 }}>
      <View style={{ gap: 6 }}>
        <Row style={{ alignItems: 'baseline', justifyContent: 'space-between' }}>
          <Label bold size={26} role="heading" style={{ flexShrink: 1 }}>
            {name(title)}
          </Label>
          <Label subtle size={14}>
            {place}
          </Label>
        </Row>
        <Label>{text(instruction.ar, instruction.en)}</Label>
      </View>
      {test === 'pushups' && (
        <Segmented
          onCard
          options={[
            { id: 'full', title: text('كامل', 'Full') },
            { id: 'knee', title: text('على الركب', 'On your knees') },
          ]}
          value={entry.variant}
          onChange={(variant) => change({ variant })}
        />
      )}
      {test === 'sitToStand' && (
        <TestTimer
          seconds={STAND_SECONDS}
          label={text('ابدأ ٣٠ ث', 'Start 30 s')}
          onRunning={setRunning}
          onElapsed={(_seconds, ranOut) => ranOut && setTimeUp(true)}
        />
      )}
      {test === 'plank' && (
        <TestTimer
          label={text('ابدأ العد', 'Start timer')}
          onRunning={setRunning}
          onElapsed={(seconds) => change({ plank: String(seconds) })}
        />
      )}
      {asksForStands && (
        <Label bold center size={20} role="status" aria-live="polite">
          {text('الوقت خلص! قمت كام مرة؟', "Time's up! How many times did you stand up?")}
        </Label>
      )}
      <Counter
        value={entry[test]}
        onChange={(value) => change({ [test]: value })}
        max={MOST[test]}
        label={text(counter.ar, counter.en)}
        highlight={asksForStands && entry.sitToStand === ''}
      />
      <Row wrap style={{ justifyContent: 'space-between' }}>
        <View style={HALF}>
          <TextLink role="button" title={text('تخطّى الاختبار ده', 'Skip this test')} onPress={skip} />
        </View>
        <Button
          // While a clock runs, only its own button matters.
          secondary={isRunning}
          disabled={isImpossible}
          title={isLast ? text('شوف النتيجة', 'See my result') : text('التالي', 'Next')}
          onPress={next}
          style={HALF}
        />
      </Row>
    </Section>
  );
}

const HALF = { flexGrow: 1, flexBasis: '40%' } as const;
