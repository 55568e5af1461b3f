import { EMPTY_STATES } from '../../domain/guide/empty-states';
import { Section } from '../controls/Section';
import { Specimens } from '../gallery/Specimens';
import { useSample } from '../gallery/use-sample';
import { EmptyState } from './EmptyState';
import { ExplainLink } from './ExplainLink';
import { InlineTip } from './InlineTip';
import { KivoLine } from './KivoLine';
import { GuidePreview } from './persona';
import { WhyExplanation } from './WhyExplanation';

const nothing = () => {};

export function GuideGallery() {
  const sample = useSample();
  const views = (
    <>
      <InlineTip
        id="gallery"
        mood="nod"
        title={sample('Not sure?', 'مش متأكد؟')}
        body={sample('Take the lower weight.', 'ابدأ بالوزن الأقل.')}
      />
      <EmptyState copy={EMPTY_STATES.recommendations} onPrimary={nothing} onSecondary={nothing} />
      <KivoLine text={sample('What shall I build?', 'أجهّزلك إيه؟')} />
      <ExplainLink
        label={sample('Routine or program?', 'روتين ولا برنامج؟')}
        title={sample('Routine or program?', 'روتين ولا برنامج؟')}
        lines={[
          sample('A routine is your own order.', 'الروتين: ترتيبك انت.'),
          sample('The program is the plan that Kivo builds.', 'البرنامج: الخطة اللي كيفو بيبنيها.'),
        ]}
        okLabel={sample('OK', 'تمام')}
      />
    </>
  );
  return (
    <>
      <Specimens name="Tips and empty screens">
        <GuidePreview kivoOn>{views}</GuidePreview>
      </Specimens>
      <Specimens name="Without the coach's persona">
        <GuidePreview kivoOn={false}>{views}</GuidePreview>
      </Specimens>
      <Specimens name="Why?">
        <Section>
          <WhyExplanation
            id="weight"
            tabs={[]}
            numbers={[
              { label: sample('Last time', 'المرة اللي فاتت'), value: sample('60 kg × 8', '٦٠ كجم × ٨') },
              {
                label: sample(
                  'A small step up, since all sets were easy',
                  'زيادة صغيرة، عشان كل المجموعات كانت سهلة',
                ),
                value: sample('+2.5 kg', '+٢٫٥ كجم'),
              },
              { label: sample('Today', 'النهارده'), value: sample('62.5 kg', '٦٢٫٥ كجم'), total: true },
            ]}
            sources={[
              { label: sample('Your last three workouts', 'آخر ٣ تمارين ليك'), active: true },
              { label: sample('A similar exercise', 'تمرين مشابه') },
            ]}
            tip={sample('Too heavy? Take off a plate.', 'تقيل؟ شيل طارة.')}
            onSelect={nothing}
            onOk={nothing}
            onClose={nothing}
          />
        </Section>
      </Specimens>
    </>
  );
}
