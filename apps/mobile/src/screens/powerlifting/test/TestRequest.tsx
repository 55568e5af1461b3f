/*
 * Shows how each lift would be tested, asks the user to confirm that a spotter or safety arms are
 * there, and then stores a request. The kind of test is saved as soon as it is tapped, apart from
 * the request. The engine turns that wish into a mode per lift, which comes back through
 * overview.maxTest.modes, so the list shows what will really be done. Pressing the button only
 * stores the time of asking; the tests themselves fall on later heavy days.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { CheckRow } from '../../../ui/choices/CheckRow';
import { Button } from '../../../ui/controls/Button';
import { Notice } from '../../../ui/controls/Notice';
import { QuietPill } from '../../../ui/controls/QuietPill';
import { Segmented } from '../../../ui/controls/Segmented';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';
import { radius } from '../../../ui/theme/sizes';
import { useTheme } from '../../../ui/theme/use-theme';
import { LIFT_NAMES, LIFTS, REP_TEST_REASONS, TEST_MODES } from '../lift-texts';
import type { Powerlifter } from '../use-powerlifting';

export type TestRequestProps = { readonly lifter: Powerlifter; readonly onDone: () => void };

/** Asks for a test, once the user has said that somebody or something catches the bar. */
export function TestRequest({ lifter, onDone }: TestRequestProps) {
  const { name, text } = useDisplay();
  const { surface2 } = useTheme();
  // Kept in this component alone and never saved, so a freshly mounted form starts unticked and
  // the user has to confirm again. The request button stays disabled until then.
  const [isUnderstood, setIsUnderstood] = useState(false);
  const { overview, settings, setPl } = lifter;
  // Holds the engine's decision per lift, which may differ from the kind the user chose: with
  // "single" picked, a lift can still get a test with several reps.
  const { modes } = overview.maxTest;
  // Reached only through the button that the tick enables; the function itself does not check the
  // tick.
  const request = () => {
    // Closes the sheet before the save starts, so the user does not wait for it.
    onDone();
    // A single timestamp stands for the lifts together. The empty list means that no other setting
    // is removed, and the text that follows is told once the save is done.
    return setPl({ testRequestedAtUtc: new Date().toISOString() }, [], {
      ar: 'تمام: أول يوم تقيل لكل رفعة في الأسبوعين الجايين هيبقى يوم اختبارها، ولو جسمك تعبان يومها هيتأجّل.',
      en: "OK: you'll test each lift on its first heavy day in the next two weeks. If you're tired that day, the test waits.",
    });
  };
  return (
    <>
      <Segmented
        onCard
        options={[
          { id: 'single', title: text('عدّة واحدة تقيلة، لو مسموح', 'One heavy rep, if allowed') },
          { id: 'rep_max', title: text('كذا عدّة بوزن أخف (آمن أكتر)', 'Several lighter reps (safer)') },
        ]}
        value={settings.testKind ?? 'single'}
        onChange={(testKind) => setPl({ testKind })}
      />
      <View style={{ gap: 12, padding: 14, borderRadius: radius.md, backgroundColor: surface2 }}>
        {LIFTS.map((lift) => {
          // why is set only when there is something to explain, for instance recent_test, which
          // also brings up the note under the list.
          const { mode, why } = modes[lift];
          // Stays undefined without a why. The line then shows the way of testing alone, and
          // otherwise adds the reason in brackets.
          const reason = why && REP_TEST_REASONS[why];
          const how = name(TEST_MODES[mode].text);
          return (
            <Row key={lift}>
              <View style={{ flex: 1, gap: 2 }}>
                <Label weight="semibold">{name(LIFT_NAMES[lift])}</Label>
                <Label subtle size={13}>
                  {reason ? `${how} (${name(reason)})` : how}
                </Label>
              </View>
              <QuietPill
                small
                tone={mode === 'single' ? 'success' : 'accent'}
                title={name(TEST_MODES[mode].tag)}
              />
            </Row>
          );
        })}
      </View>
      {LIFTS.some((lift) => modes[lift].why === 'recent_test') && (
        <Label subtle size={13}>
          {text(
            'اختبرت الماكس من أقل من ٨ أسابيع. لو الاختبار ده كان عدّة واحدة بوزن قريب من الماكس، الاختبار الجاي هيبقى بأكتر من عدّة.',
            'You tested your max less than 8 weeks ago. If that was a single rep close to your max, the next test uses more reps.',
          )}
        </Label>
      )}
      <Notice
        calm
        tone="error"
        icon="warning"
        text={text(
          'قبل الاختبار: في السكوات والبنش لازم حد فاهم يسندك، أو حواجز أمان (سيفتي) متظبطة. ما تختبرش البنش أبداً من غير حد أو حاجة تلحق البار. سخّن كويس الأول، ووقّف فوراً لو حسيت بوجع أو الحركة باظت.',
          'Before testing, have a spotter who knows what to do, or set safety arms or pins for the squat and bench press. Never test the bench press with nothing to catch the bar. Warm up fully, and stop at once if anything hurts or your form gets worse.',
        )}
      />
      <CheckRow
        checked={isUnderstood}
        title={text('فاهم، ومعايا حد يسندني أو حواجز أمان', 'Understood: I have a spotter or safety arms')}
        onPress={() => setIsUnderstood(!isUnderstood)}
      />
      <Button
        icon="shield-checkmark"
        title={text('اختبر الماكس', 'Test my max')}
        disabled={!isUnderstood}
        onPress={request}
      />
      <Label subtle center size={13}>
        {text(
          'الاختبار في أول يوم تقيل لكل رفعة في الأسبوعين الجايين. لو جسمك تعبان يومها، بيتأجّل.',
          "You test each lift on its first heavy day in the next two weeks. If you're tired that day, the test waits.",
        )}
      </Label>
    </>
  );
}
