import { number } from '@velmo/localisation';
import { useDisplay } from '../../display/display-context';
import { durationClock, formatClock, formatDateTime, formatDayOnly, timezoneLabel } from '../dates';
import { Specimens } from '../gallery/Specimens';
import { useSample } from '../gallery/use-sample';
import { Icon } from '../icon/Icon';
import { Row } from '../layout/Row';
import { Label } from './Label';

const SIZES = [12, 13, 14, 15, 16, 17, 18, 22, 24, 30];
const WEIGHTS = ['regular', 'medium', 'semibold', 'bold'] as const;

export function TextGallery() {
  const { locale } = useDisplay();
  const sample = useSample();
  return (
    <>
      <Specimens name="Sizes">
        {SIZES.map((size) => (
          <Label key={size} size={size}>
            {sample(
              `${size}: Strong today, stronger tomorrow`,
              `${number(size, locale)}: قوي النهارده وأقوى بكرة`,
            )}
          </Label>
        ))}
      </Specimens>
      <Specimens name="Weights">
        {WEIGHTS.map((weight) => (
          <Label key={weight} weight={weight}>
            {sample('Rest well between heavy sets', 'ارتاح كويس بين المجموعات التقيلة')}
          </Label>
        ))}
      </Specimens>
      <Specimens name="Long text, marks and mixed numbers">
        <Label>
          {sample(
            'Keep your back flat, push the floor away, and breathe out on the way up. If the last set felt easy, add 2.5 kg next time.',
            'خلّي ضهرك مستقيم، وادفع الأرض بعيد عنك، وطلّع نَفَسك وانت طالع. لو آخر مجموعة كانت سهلة، زوّد ٢٫٥ كجم المرة الجاية.',
          )}
        </Label>
        <Label>{sample('Bench press · 3 × 10 · 80 kg · RPE 8', 'ضغط بنش · ٣ × ١٠ · ٨٠ كجم · RPE 8')}</Label>
        <Label subtle>{sample('62.5 kg → 65 kg (+4%)', '٦٢٫٥ كجم ← ٦٥ كجم (+٤٪)')}</Label>
      </Specimens>
      <Specimens name="Dates and times">
        <Label>{formatDateTime('2026-02-03T17:30:00Z', locale, 'Africa/Cairo')}</Label>
        <Label>{formatDayOnly('2026-02-03', locale)}</Label>
        <Label>{['07:00', '19:30'].map((clock) => formatClock(clock, locale)).join(' · ')}</Label>
        <Label>{[75, 3725].map((seconds) => durationClock(seconds, locale)).join(' · ')}</Label>
        <Label>{timezoneLabel('Africa/Cairo', locale, '2026-02-03T17:30:00Z')}</Label>
      </Specimens>
      <Specimens name="Icons in a row">
        <Row>
          <Icon name="barbell" />
          <Icon name="arrow-forward" mirror />
          <Icon name="chevron-forward" mirror />
          <Icon name="play" />
          <Label style={{ flex: 1 }}>{sample('The first one starts the line', 'الأول هو بداية السطر')}</Label>
        </Row>
      </Specimens>
    </>
  );
}
