/*
 * Lists the max tests that are waiting, each with its way of testing and a safety notice, and lets
 * the user cancel them together. It shows nothing unless isTestPending finds one. What is pending
 * comes from the overview, so the section goes away by itself once a cancelled request has been
 * saved and the overview worked out again.
 */
import { POWERLIFTING_REASON_TEXT, testSafetyCode } from '@velmo/training-engine';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { LitMascot } from '../../../ui/coach/LitMascot';
import { Button } from '../../../ui/controls/Button';
import { Notice } from '../../../ui/controls/Notice';
import { Section } from '../../../ui/controls/Section';
import { useKivoOn } from '../../../ui/guide/persona';
import { Icon } from '../../../ui/icon/Icon';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';
import { useTheme } from '../../../ui/theme/use-theme';
import { LIFT_NAMES, LIFTS, TEST_MODES } from '../lift-texts';
import type { Powerlifter } from '../use-powerlifting';
import { isTestPending } from './is-test-pending';

/** The tests that come with the next heavy days, with what keeps them safe. */
export function PendingTest({ lifter: { overview, setPl } }: { readonly lifter: Powerlifter }) {
  const { name, text } = useDisplay();
  const { error } = useTheme();
  const isKivoOn = useKivoOn();
  // Stands after the hooks, which must run on each render even when there is nothing to show.
  if (!isTestPending(overview)) return null;
  // The patch is empty and the key is listed for removal instead. One request time covers the
  // lifts together, so clearing it calls off the whole request, not a single lift. The message is
  // told once the change is saved.
  const cancel = () => setPl({}, ['testRequestedAtUtc'], { ar: 'الاختبار اتلغى.', en: 'Test cancelled.' });
  return (
    <Section style={{ borderWidth: 1.5, borderColor: error }}>
      <Row>
        <View aria-hidden>
          {isKivoOn ? (
            <LitMascot mood="concern" size={52} interactive={false} animated={false} />
          ) : (
            <Icon name="warning" size={28} color={error} />
          )}
        </View>
        <Label bold size={18} role="heading" style={{ flex: 1 }}>
          {text('اختبار الماكس جاي', 'Max test coming up')}
        </Label>
      </Row>
      {LIFTS.map((lift) => {
        // Lifts can differ: one may still be waiting while another has no entry any more, and the
        // latter is skipped below.
        const pending = overview.maxTest.pending[lift];
        // Looked up by a code that depends on the lift. If there is no text for it, the lift is
        // listed without a notice.
        const safety = POWERLIFTING_REASON_TEXT[testSafetyCode(lift)];
        if (!pending) return null;
        const line = `${name(LIFT_NAMES[lift])}: ${name(TEST_MODES[pending.mode].text)}`;
        return (
          <View key={lift} style={{ gap: 8 }}>
            <Label weight="semibold">{line}</Label>
            {safety && <Notice calm tone="error" icon="warning" text={name(safety)} />}
          </View>
        );
      })}
      <Button
        compact
        variant="ghost"
        icon="close"
        title={text('الغي الاختبار', 'Cancel the test')}
        onPress={cancel}
      />
    </Section>
  );
}
