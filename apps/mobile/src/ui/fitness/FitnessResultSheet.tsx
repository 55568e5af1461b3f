import type { TrainingExperience } from '@velmo/contracts';
import { interpolateMessage } from '@velmo/localisation';
import { Fragment } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { greetingName } from '../../domain/guide/onboarding/person-facts';
import { BAND_TEXT } from '../../domain/progress/fitness/assess-fitness';
import { FITNESS_TESTS } from '../../domain/progress/fitness/fitness-entry';
import { LEVEL_LABELS } from '../../domain/training/style/training-labels';
import type { FitnessResult } from '../../state/records/fitness-assessment';
import { useAppState } from '../../store/app-context';
import { LitMascot } from '../coach/LitMascot';
import { Button } from '../controls/Button';
import { Divider } from '../controls/Divider';
import { Notice } from '../controls/Notice';
import { ToggleRow } from '../controls/ToggleRow';
import { useKivoOn } from '../guide/persona';
import { Row } from '../layout/Row';
import { openPath } from '../open-path';
import { Sheet } from '../page/Sheet';
import { Label } from '../text/Label';
import { TEST_TEXTS } from './test-texts';
import type { FitnessCheckState } from './use-fitness-check';

/** What the check says about where to start, and the button that keeps it. */
export function FitnessResultSheet({ check }: { readonly check: FitnessCheckState }) {
  const { text } = useDisplay();
  const { closeSheet, isSheetOpen, result, save, saved } = check;
  return (
    <Sheet
      visible={isSheetOpen}
      title={text('نتيجة اختبار اللياقة', 'Fitness check result')}
      onClose={closeSheet}
    >
      {result && (
        <>
          <Greeting afterPain={result.suggestCare} />
          <Bands result={result} />
          <LoadsLine result={result} />
          <LevelChoice check={check} suggested={result.suggestedExperience} />
          <Warnings result={result} onLeave={closeSheet} />
          <Button
            title={saved ? text('اتحفظت', 'Saved') : text('احفظ النتيجة', 'Save result')}
            disabled={saved}
            onPress={save}
          />
          <Label subtle center size={13}>
            {text(
              'تقدير من اختبارات بسيطة، مش كشف طبي. المجموعات اللي بتسجّلها أهم من التقدير ده.',
              'An estimate from simple tests, not a medical check. The sets you log always tell us more.',
            )}
          </Label>
        </>
      )}
    </Sheet>
  );
}

function Greeting({ afterPain }: { readonly afterPain: boolean }) {
  const { locale, text } = useDisplay();
  const isKivoOn = useKivoOn();
  const name = useAppState((state) => greetingName(state, text));
  // Nobody did well by hurting themselves.
  const words = afterPain
    ? text('ده تقديري لبدايتك.', "Here's my estimate of where you should start.")
    : interpolateMessage(
        text(
          'عاش يا {name}! ده تقديري لبدايتك.',
          "Well done, {name}! Here's my estimate of where you should start.",
        ),
        { name },
        locale,
      );
  return (
    <Row>
      {isKivoOn && (
        <LitMascot mood={afterPain ? 'concern' : 'nod'} size={72} interactive={false} animated={false} />
      )}
      <Label size={18} weight="semibold" style={{ flex: 1 }}>
        {words}
      </Label>
    </Row>
  );
}

function Bands({ result: { bands } }: { readonly result: FitnessResult }) {
  const { name, text } = useDisplay();
  const done = FITNESS_TESTS.flatMap((test) => {
    const band = bands[test];
    return band ? [{ test, band: BAND_TEXT[band] }] : [];
  });
  return (
    <View>
      {done.map(({ test, band }, place) => (
        <Fragment key={test}>
          {place > 0 && <Divider />}
          <Row style={{ justifyContent: 'space-between', minHeight: 40 }}>
            <Label size={15}>{name(TEST_TEXTS[test].name)}</Label>
            <Label size={15} weight="medium">
              {text(band.ar, band.en)}
            </Label>
          </Row>
        </Fragment>
      ))}
    </View>
  );
}

/** The news: how heavy what was never trained begins. */
function LoadsLine({
  result: { startingLoadMultiplier, suggestCare, testsDone },
}: {
  readonly result: FitnessResult;
}) {
  const { locale, text } = useDisplay();
  const line = () => {
    if (testsDone === 0 && !suggestCare) {
      return text(
        'مفيش اختبارات متسجّلة، فهنبدأ بالتقدير المعتاد.',
        'No tests logged, so we start at the usual estimate.',
      );
    }
    if (startingLoadMultiplier === 1) {
      return text('أوزان البداية زي التقدير المعتاد.', 'Your starting weights stay at the usual estimate.');
    }
    const p = Math.round(Math.abs(1 - startingLoadMultiplier) * 100);
    const template =
      startingLoadMultiplier > 1
        ? text(
            'أوزان البداية أتقل من التقدير المعتاد بـ{p}٪. أول مجموعات تسجّلها هتظبط الباقي.',
            "Your starting weights are {p}% above the usual estimate. Your first sets show us if that's right.",
          )
        : text(
            'أوزان البداية أخف من التقدير المعتاد بـ{p}٪. لو طلعت سهلة هتزيد بسرعة.',
            "Your starting weights are {p}% below the usual estimate. If they feel easy, they'll go up quickly.",
          );
    return interpolateMessage(template, { p }, locale);
  };
  return (
    <Label bold size={20}>
      {line()}
    </Label>
  );
}

function LevelChoice({
  check: { experience, setUsesLevel, usesLevel },
  suggested,
}: {
  readonly check: FitnessCheckState;
  readonly suggested: TrainingExperience;
}) {
  const { locale, name, text } = useDisplay();
  if (suggested === experience) return null;
  return (
    <ToggleRow
      title={interpolateMessage(
        text('استخدم مستوى «{level}»', 'Use the “{level}” level'),
        { level: name(LEVEL_LABELS[suggested]) },
        locale,
      )}
      subtitle={text(
        'مجموعات أقل وأسهل في الأول. غيّر مستواك في أي وقت من «البرنامج والأيام».',
        'Fewer and easier sets at first. Change your level any time under “Program & schedule”.',
      )}
      value={usesLevel}
      onValueChange={setUsesLevel}
    />
  );
}

function Warnings({
  result: { lowerBodyBelowNorm60, suggestCare },
  onLeave,
}: {
  readonly result: FitnessResult;
  readonly onLeave: () => void;
}) {
  const { text } = useDisplay();
  const openCare = () => {
    onLeave();
    openPath('/care');
  };
  return (
    <>
      {lowerBodyBelowNorm60 && (
        <Notice
          calm
          tone="error"
          text={text(
            'قمت من الكرسي مرات أقل من المعتاد في سنك. هنبني التوازن وقوة رجليك بالراحة. لو بتقع أو بتدوخ، كلّم دكتورك.',
            "You stood up from the chair fewer times than is usual for your age. We'll build up your balance and leg strength gently. Talk to your doctor if you sometimes fall or feel dizzy.",
          )}
        />
      )}
      {suggestCare && (
        <Notice
          calm
          tone="error"
          text={text(
            'بسبب الألم، ابدأ بوضع العناية وخلّي أوزان البداية خفيفة.',
            'Because of your pain, start with Care mode and light weights.',
          )}
        >
          <Button secondary title={text('افتح وضع العناية', 'Open Care mode')} onPress={openCare} />
        </Notice>
      )}
    </>
  );
}
