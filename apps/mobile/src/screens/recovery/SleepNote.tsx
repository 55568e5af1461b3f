import { useMemo, useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { type WearableReadiness, wearableReadiness } from '../../domain/person/health/wearable-readiness';
import { useAppState } from '../../store/app-context';
import { WhyLink } from '../../ui/guide/WhyLink';
import { Row } from '../../ui/layout/Row';
import { InfoSheet } from '../../ui/page/InfoSheet';
import { Label } from '../../ui/text/Label';
import { useFilledText } from '../../ui/text/use-filled-text';

export type SleepNoteProps = { readonly isAnswered: boolean; readonly now: string };

/** What the watch knows of the night, and what a bad one changes. */
export function SleepNote({ isAnswered, now }: SleepNoteProps) {
  const { text } = useDisplay();
  const [isOpen, setIsOpen] = useState(false);
  const watch = useWatch(now);
  return (
    <View>
      {watch && <WatchNote {...watch} isAnswered={isAnswered} />}
      <Row>
        <WhyLink
          label={text('ليلة نوم وحشة بتغيّر إيه؟', "What does a bad night's sleep change?")}
          onPress={() => setIsOpen(true)}
        />
      </Row>
      <InfoSheet
        visible={isOpen}
        onClose={() => setIsOpen(false)}
        title={text('النوم والتمرين', 'Sleep and training')}
        lines={[
          text(
            'ليلة نوم وحشة مش بتلغي التمرين. في التمارين التقيلة وقّف قبل المعتاد بعدّة واحدة. لو اتكررت ليلتين ورا بعض، قلّل المجموعات.',
            'One bad night is no reason to skip training. On heavy lifts, stop one rep earlier than usual. After two bad nights in a row, do fewer sets.',
          ),
        ]}
      />
    </View>
  );
}

/** Nothing when the user doesn't let it count, or it tells nothing of the night. */
function useWatch(now: string): WearableReadiness | undefined {
  const { observations, timezone } = useAppState((state) => ({
    observations:
      state.healthImportEnabled && state.wearableReadiness !== false ? state.healthImports : undefined,
    timezone: state.timezone,
  }));
  return useMemo(() => {
    if (!observations?.length) return undefined;
    const watch = wearableReadiness(observations, timezone, now);
    return watch.lastNightMinutes !== null || watch.restingHrRaised ? watch : undefined;
  }, [observations, timezone, now]);
}

function WatchNote({
  lastNightMinutes,
  restingHr,
  baselineHr,
  restingHrRaised,
  isAnswered,
}: WearableReadiness & Pick<SleepNoteProps, 'isAnswered'>) {
  const { text } = useDisplay();
  const filled = useFilledText();
  const parts = [
    lastNightMinutes !== null &&
      filled('من ساعتك: نوم حوالي {h} س و{m} د.', 'From your watch: about {h} h {m} min of sleep.', {
        h: Math.floor(Math.round(lastNightMinutes) / 60),
        m: Math.round(lastNightMinutes) % 60,
      }),
    restingHrRaised &&
      filled(
        'نبضك في الراحة {hr} (المعتاد {baseline})، فبنعتبر إن نومك امبارح كان وحش.',
        'Your resting heart rate was {hr} (usually {baseline}), so we assume you slept badly last night.',
        { hr: restingHr ?? 0, baseline: baselineHr ?? 0 },
      ),
    isAnswered
      ? text('إجابتك هنا أهم من أرقام ساعتك.', "Your answer here counts more than your watch's data.")
      : text(
          'بنمشي على أرقام ساعتك لحد ما تقول نمت إزاي، وكلامك أهم. أرقام الساعة تقدير، مش قياس طبي.',
          "If you don't say how you slept, we use your watch's numbers. They're an estimate, not a medical measurement.",
        ),
  ];
  return (
    <Label subtle size={14}>
      {parts.filter(Boolean).join(' ')}
    </Label>
  );
}
