/*
 * Shows training experience per muscle as a level, a bar towards the next level and a count of
 * sets. The panel has the training engine work out mastery from the logged sets, drops muscles
 * without a hard set and passes each remaining entry to a row that only formats it. If nothing
 * remains, one sentence takes the place of the rows, the note and the link.
 */
import { number } from '@velmo/localisation';
import { type MuscleMastery, muscleMastery } from '@velmo/training-engine';
import { View } from 'react-native';
import { useDisplay } from '../../../../display/display-context';
import { Pill } from '../../../../ui/controls/Pill';
import { ProgressBar } from '../../../../ui/controls/ProgressBar';
import { WhyLink } from '../../../../ui/guide/WhyLink';
import { Row } from '../../../../ui/layout/Row';
import { Label } from '../../../../ui/text/Label';
import { useFilledText } from '../../../../ui/text/use-filled-text';
import type { StrengthSectionProps } from '../strength-state';

/**
 * The cut takes the first entries in the order `muscleMastery` returns them, since nothing here
 * sorts.
 */
const MOST = 6;

/** How practised the most trained muscles are. */
export function MasteryPanel({ state: { id: userId, sets: events }, now }: StrengthSectionProps) {
  const { text } = useDisplay();
  const trained = muscleMastery({ events, now, userId }).filter(({ hardSets }) => hardSets > 0);
  if (trained.length === 0) {
    return (
      <Label size={15}>
        {text(
          'خبرتك في كل عضلة بتبدأ من أول مجموعة أساسية ليها.',
          'Your experience with each muscle starts with its first working set.',
        )}
      </Label>
    );
  }
  return (
    <>
      {trained.slice(0, MOST).map((mastery) => (
        <Mastery key={mastery.muscleId} mastery={mastery} />
      ))}
      <Label subtle size={13}>
        {text(
          'دي خبرتك حسب المجموعات اللي سجّلتها، مش قياس لحجم العضلة.',
          'Training experience from your logged sets, not a measure of muscle size.',
        )}
      </Label>
      <Row>
        <WhyLink id="mastery" label={text('بتتحسب إزاي؟', 'How is it counted?')} />
      </Row>
    </>
  );
}

function Mastery({ mastery }: { readonly mastery: MuscleMastery }) {
  const { locale, name } = useDisplay();
  const filled = useFilledText();
  // `toNext` is null at the top level, which fills the bar. Otherwise the bar counts from zero
  // sets, not from the start of the current level: 30 hard sets with 10 to go give 30 / 40 = 0.75.
  // The panel lets through only entries with `hardSets` above 0, so the divisor stays above 0 as
  // well.
  const { hardSets, level, title, toNext } = mastery;
  const done = number(hardSets, locale);
  return (
    <View style={{ gap: 6 }}>
      <Row wrap style={{ justifyContent: 'space-between' }}>
        <Label size={15} weight="medium" style={{ flexShrink: 1 }}>
          {name(mastery.name)}
        </Label>
        <Pill icon="ribbon" tone={level >= 4 ? 'accent' : 'muted'} title={name(title)} />
      </Row>
      <ProgressBar height={5} value={toNext === null ? 1 : hardSets / (hardSets + toNext)} />
      <Label subtle size={13}>
        {toNext === null
          ? filled('مجموعات: {sets} • أعلى مستوى', '{sets} sets • top level', { sets: done })
          : filled(
              'مجموعات: {sets} • فاضل للمستوى الجاي: {next}',
              'Sets: {sets} • {next} to the next level',
              {
                sets: done,
                next: number(toNext, locale),
              },
            )}
      </Label>
    </View>
  );
}
