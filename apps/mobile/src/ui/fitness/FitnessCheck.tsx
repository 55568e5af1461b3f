import { entryDigits, interpolateMessage } from '@velmo/localisation';
import { Fragment } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { bodyweightIn, bodyweightLabel } from '../../domain/person/body/body-units';
import { isPregnant } from '../../domain/person/body/pregnancy';
import { FITNESS_TESTS } from '../../domain/progress/fitness/fitness-entry';
import type { FitnessTest } from '../../state/records/fitness-assessment';
import { useAppState } from '../../store/app-context';
import { KivoBubble } from '../coach/KivoBubble';
import { Divider } from '../controls/Divider';
import { Notice } from '../controls/Notice';
import { Pressable } from '../controls/Pressable';
import { Section } from '../controls/Section';
import { ToggleRow } from '../controls/ToggleRow';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';
import { useFilledText } from '../text/use-filled-text';
import { useTheme } from '../theme/use-theme';
import { Comparison } from './Comparison';
import { FitnessResultSheet } from './FitnessResultSheet';
import { TestCard } from './TestCard';
import { TEST_TEXTS } from './test-texts';
import { type FitnessCheckProps, useFitnessCheck } from './use-fitness-check';

/** Three short tests, each optional, that tell how heavy to start what was never trained. */
export function FitnessCheck(props: FitnessCheckProps) {
  // Each of them asks for all that one has.
  return useAppState(isPregnant) ? <PausedCheck /> : <Tests {...props} />;
}

function PausedCheck() {
  const { text } = useDisplay();
  return (
    <Notice
      text={text(
        'اختبار اللياقة متوقف في الحمل، عشان بيطلب أقصى مجهودك. مش محتاجينه: تمارينك هتفضل هادية.',
        "The fitness check is paused during pregnancy, because it asks for your full effort. You don't need it: your workouts stay gentle.",
      )}
    />
  );
}

function Tests(props: FitnessCheckProps) {
  const { text } = useDisplay();
  const filled = useFilledText();
  const { error } = useTheme();
  const unit = useAppState((state) => state.unit);
  const check = useFitnessCheck(props);
  const { change, entry, isImpossible, isSheetOpen, saved, show, test } = check;
  return (
    <View style={{ gap: 14 }}>
      <KivoBubble
        mood="think"
        text={text(
          '٣ اختبارات بسيطة، وكل واحد اختياري. وقّف فوراً لو حسيت بألم أو دوخة أو ضيق في صدرك.',
          'Three simple tests, each optional. Stop at once if you feel pain, dizziness or chest tightness.',
        )}
      />
      <Comparison check={check} />
      <TestCard key={test} check={check} />
      <Section style={{ gap: 0, paddingVertical: 6 }}>
        {FITNESS_TESTS.filter((other) => other !== test).map((other, place) => (
          <Fragment key={other}>
            {place > 0 && <Divider />}
            <OtherTest test={other} typed={entry[other]} onPress={() => show(other)} />
          </Fragment>
        ))}
      </Section>
      <ToggleRow
        title={text('وقّفت بسبب ألم', 'I stopped because of pain')}
        value={entry.stoppedForPain}
        onValueChange={(stoppedForPain) => change({ stoppedForPain })}
      />
      {isImpossible && (
        <Label color={error} role="alert" aria-live="polite">
          {filled(
            'راجع الأرقام: العدد من غير كسور، والوزن من {low} لـ{high} {unit}.',
            'Check your entries: whole numbers for the tests, and a weight from {low} to {high} {unit}.',
            {
              low: Math.ceil(bodyweightIn(30, unit)),
              high: Math.floor(bodyweightIn(350, unit)),
              unit: bodyweightLabel(unit, text),
            },
          )}
        </Label>
      )}
      {saved && !isSheetOpen && (
        <Notice
          tone="success"
          text={text(
            'النتيجة اتحفظت، وأوزان البداية محسوبة منها.',
            'Saved. Your starting weights are based on this result.',
          )}
        />
      )}
      <FitnessResultSheet check={check} />
    </View>
  );
}

function OtherTest({
  test,
  typed,
  onPress,
}: {
  readonly test: FitnessTest;
  readonly typed: string;
  readonly onPress: () => void;
}) {
  const { locale, name, text } = useDisplay();
  const digits = entryDigits(typed, locale);
  const value = test === 'plank' ? interpolateMessage(text('{n} ث', '{n} s'), { n: digits }, locale) : digits;
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => ({ justifyContent: 'center', minHeight: 48, opacity: pressed ? 0.7 : 1 })}
    >
      <Row style={{ justifyContent: 'space-between' }}>
        <Label weight="medium">{name(TEST_TEXTS[test].name)}</Label>
        <Label subtle>{typed === '' ? text('لسه', 'Not yet') : value}</Label>
      </Row>
    </Pressable>
  );
}
