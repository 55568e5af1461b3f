import type { CrossfitTier, LocalizedText } from '@velmo/contracts';
import { useDisplay } from '../../display/display-context';
import { withCrossfitSettings } from '../../domain/training/crossfit/settings-changes';
import { Section } from '../../ui/controls/Section';
import { SectionTitle } from '../../ui/controls/SectionTitle';
import { Segmented } from '../../ui/controls/Segmented';
import { ExplainLink } from '../../ui/guide/ExplainLink';
import { Row } from '../../ui/layout/Row';
import { Label } from '../../ui/text/Label';
import type { Crossfitter } from './use-crossfit';

/** How hard the workouts of the day are, and whose written loads they show. */
export function Level({ athlete }: { readonly athlete: Crossfitter }) {
  const { name, text } = useDisplay();
  const { settings, change } = athlete;
  const { division, level } = settings;
  return (
    <>
      <Row wrap style={{ justifyContent: 'space-between' }}>
        <SectionTitle size={20} title={text('مستواك', 'Your level')} />
        <ExplainLink
          label={text('يعني إيه Rx؟', "What's Rx?")}
          title={text('يعني إيه Rx؟', "What's Rx?")}
          okLabel={text('تمام', 'OK')}
          lines={[
            text(
              'الـRx: الأوزان والحركات زي ما هي مكتوبة، للمتقدمين.',
              'Rx: the weights and movements exactly as written, for advanced athletes.',
            ),
            text(
              'متعدّل: نفس التمرين بأوزان أخف وحركات أسهل شوية.',
              'Scaled: the same workout with lighter weights and slightly easier movements.',
            ),
            text(
              'تأسيس: أوزان خفيفة وحركات أساسية ووقت أقصر. أحسن بداية.',
              'Foundations: light weights, basic movements, shorter WODs. The best place to start.',
            ),
            text(
              'البنشمارك بيتقارن على نفس المستوى بس.',
              'Benchmark results are only compared at the same level.',
            ),
          ]}
        />
      </Row>
      <Section>
        <Segmented
          onCard
          options={[
            { id: 'foundations', title: text('تأسيس', 'Foundations') },
            { id: 'scaled', title: text('متعدّل', 'Scaled') },
            { id: 'rx', title: 'Rx' },
          ]}
          value={level}
          onChange={(id) => change((profile) => withCrossfitSettings(profile, { level: id }))}
        />
        <Label subtle size={14}>
          {name(MEANINGS[level])}
        </Label>
        <Label subtle size={13}>
          {text('أوزان Rx لمين؟', "Which standard weights (Rx): men's or women's?")}
        </Label>
        <Segmented
          onCard
          options={[
            { id: 'men', title: text('الرجالة', 'Men') },
            { id: 'women', title: text('الستات', 'Women') },
            { id: 'both', title: text('الاتنين', 'Both') },
          ]}
          value={division ?? 'both'}
          onChange={(id) =>
            change((profile) => withCrossfitSettings(profile, { division: id === 'both' ? undefined : id }))
          }
        />
        {!division && (
          <Label subtle size={13}>
            {text(
              'اختار أوزان الرجالة أو الستات عشان نقترح عليك اللي يناسبك. لو ما اخترتش، خد وزن تعرف تحرّكه بسرعة.',
              "Pick men's or women's weights, and we'll suggest the right ones. If you don't, use a weight you can move fast.",
            )}
          </Label>
        )}
      </Section>
    </>
  );
}

const MEANINGS: Readonly<Record<CrossfitTier, LocalizedText>> = Object.freeze({
  rx: {
    ar: 'الأوزان والحركات زي ما هي مكتوبة، للمتقدمين بس. لو لسه مش متقدم، هنخفّفهالك.',
    en: 'The weights and movements exactly as written, for advanced athletes only. Otherwise we make them easier for you.',
  },
  scaled: {
    ar: 'أوزان أخف وحركات أسهل شوية.',
    en: 'Lighter weights and slightly easier movements.',
  },
  foundations: {
    ar: 'أوزان خفيفة وحركات أساسية ووقت أقصر. أحسن بداية.',
    en: 'Light weights, basic movements, shorter WODs. The best place to start.',
  },
});
