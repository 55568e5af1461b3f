import type { LocalizedText } from '@velmo/contracts';
import { PELVIC_FLOOR_SITUATIONS, type PelvicFloorSituation, pelvicSettings } from '@velmo/training-engine';
import { useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { Button } from '../../../ui/controls/Button';
import { OptionChip } from '../../../ui/controls/OptionChip';
import { Pill } from '../../../ui/controls/Pill';
import { SectionTitle } from '../../../ui/controls/SectionTitle';
import { Row } from '../../../ui/layout/Row';
import { goBack } from '../../../ui/open-path';
import { DockedPage } from '../../../ui/page/DockedPage';
import { PelvicFloorThumb } from '../../../ui/pelvic-floor/PelvicFloorThumb';
import { Label } from '../../../ui/text/Label';
import type { Practice } from '../use-practice';
import { PrivacyGrid } from './PrivacyGrid';
import { SafetyNotes } from './SafetyNotes';

/** What the practice is, who sees it, and when to leave it alone. */
export function Intro({ practice }: { readonly practice: Practice }) {
  const { name, text } = useDisplay();
  const [situation, setSituation] = useState(practice.settings.situation);
  const question = text('محتاج التمارين دي ليه؟ (اختياري)', 'What brings you here? (optional)');
  const turnOn = () =>
    practice.change((state) => {
      const { situation: _earlier, ...settings } = pelvicSettings(state);
      return {
        ...state,
        pelvicFloor: {
          ...settings,
          enabled: true,
          safetyAckAtUtc: settings.safetyAckAtUtc ?? new Date().toISOString(),
          ...(situation && { situation }),
          ...(situation === 'pain' && { focus: 'relax' }),
        },
      };
    });
  return (
    <DockedPage
      gap={16}
      title={text('تمارين قاع الحوض', 'Pelvic floor training')}
      onBack={() => goBack('/training')}
    >
      <Row style={{ alignItems: 'flex-start', gap: 14 }}>
        <PelvicFloorThumb drill="pf_long_hold" size={64} />
        <View style={{ flex: 1, gap: 6 }}>
          <Pill tone="muted" title={text('اختياري • خاص', 'Optional • private')} />
          <Label bold size={20} role="heading">
            {text('تمارين كيجل واسترخاء، لو تحب', 'Kegel exercises and relaxation, if you want them')}
          </Label>
          <Label subtle>
            {text(
              'من دقيقتين لـ٤ دقايق، لحد ٣ مرات في اليوم. التمارين دي ممكن تساعد في التحكم في البول.',
              '2 to 4 minutes, up to 3 times a day. These exercises can help bladder control.',
            )}
          </Label>
        </View>
      </Row>
      <PrivacyGrid />
      <SectionTitle size={20} title={question} />
      <Row wrap role="radiogroup" aria-label={question}>
        {PELVIC_FLOOR_SITUATIONS.map((id) => (
          <OptionChip
            key={id}
            title={name(SITUATIONS[id])}
            selected={id === situation}
            onPress={() => setSituation(id === situation ? undefined : id)}
          />
        ))}
      </Row>
      <Label subtle size={13}>
        {text(
          'مش لازم تجاوب. إجابتك بتفضل على موبايلك، وبترتّب الملاحظات اللي تحت بس.',
          "You don't have to answer. Your answer stays on this phone, and only decides which notes below come first.",
        )}
      </Label>
      <SafetyNotes situation={situation} />
      <Button
        icon="checkmark"
        title={text('شغّل تمارين قاع الحوض', 'Turn on pelvic floor training')}
        onPress={turnOn}
      />
      <Label center subtle size={13}>
        {text(
          'تقدر تقفل تمارين قاع الحوض في أي وقت من «الإعدادات ← التمرين». السجل على موبايلك بس ومش بيتزامن.',
          "You can turn off these exercises any time in Settings → Training. The log stays on this phone and isn't synced.",
        )}
      </Label>
    </DockedPage>
  );
}

const SITUATIONS: Readonly<Record<PelvicFloorSituation, LocalizedText>> = Object.freeze({
  postnatal: { ar: 'بعد حمل أو ولادة', en: 'After a pregnancy or birth' },
  prostate: { ar: 'بعد عملية بروستاتا', en: 'After prostate surgery' },
  leaks: {
    ar: 'تسريب بول مع الكحة أو مع التقدّم في السن',
    en: 'Leaking urine when you cough, or as you get older',
  },
  pain: { ar: 'ألم أو شد في الحوض', en: 'Pelvic pain or tightness' },
  unsaid: { ar: 'أفضّل ما أقولش', en: 'Rather not say' },
});
