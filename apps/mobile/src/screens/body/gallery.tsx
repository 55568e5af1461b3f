import { MS_PER_DAY } from '@velmo/contracts';
import { number } from '@velmo/localisation';
import { useDisplay } from '../../display/display-context';
import { Section } from '../../ui/controls/Section';
import { formatDate } from '../../ui/dates';
import { Specimens } from '../../ui/gallery/Specimens';
import { useSample } from '../../ui/gallery/use-sample';
import { Label } from '../../ui/text/Label';
import { SampleStore } from '../developer/SampleStore';
import { BodySegment } from '../progress/body/BodySegment';
import { WeightChart } from './weight/WeightChart';

const DAY = 20_450;
const WEIGHTS = [82.4, 82.1, 82.3, 81.6, 81.2, 81.4, 80.7, 80.2];
const GOALS = [
  { en: 'On the way', ar: 'في الطريق', goal: 76 },
  { en: 'Goal reached', ar: 'وصلت للهدف', goal: 80.2 },
  { en: 'Without a goal', ar: 'من غير هدف', goal: undefined },
];

const daysAgo = (days: number) => new Date(Date.now() - days * MS_PER_DAY).toISOString();

const sampleBody = () => ({
  bodyweights: WEIGHTS.map((kg, index) => ({ id: `${index}`, date: daysAgo(28 - index * 4), kg })),
  bodyMeasurements: [84, 82.5].map((cm, index) => ({
    id: `${index}`,
    date: daysAgo(20 - index * 20),
    site: 'waist' as const,
    cm,
  })),
});

export function BodyGallery() {
  const { locale } = useDisplay();
  const sample = useSample();
  return (
    <>
      <Specimens name="The body in Progress">
        <SampleStore changes={sampleBody()}>
          <BodySegment />
        </SampleStore>
      </Specimens>
      <Specimens name="Bodyweight">
        {GOALS.map(({ en, ar, goal }) => (
          <Section key={en}>
            <Label weight="semibold">{sample(en, ar)}</Label>
            <WeightChart
              points={WEIGHTS.map((y, index) => ({ x: DAY + index * 6, y }))}
              goal={goal}
              format={(value) => number(value, locale, 1)}
              dateLabel={(day) => formatDate(day * MS_PER_DAY, locale, 'UTC')}
              summary={sample(en, ar)}
            />
          </Section>
        ))}
      </Specimens>
    </>
  );
}
