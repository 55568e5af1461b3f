/*
 * Shows how developed each muscle of a check-in is, as rows of five dots. `MuscleReadings` orders
 * the readings and frames them with a heading and a footnote, and hands each to `MuscleReading`,
 * which adds the name, the note and up to two pills. `Dots` turns the rating into a picture and a
 * spoken text. Nothing here keeps state: all comes from the props, the display settings and the
 * theme.
 */
import type { PhysiqueCheckResult } from '@velmo/contracts';
import { muscleText } from '@velmo/exercise-catalog';
import { number, spokenLabel } from '@velmo/localisation';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { CHANGE_TEXT } from '../../../domain/progress/physique/physique-texts';
import { QuietPill } from '../../../ui/controls/QuietPill';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useTheme } from '../../../ui/theme/use-theme';
import { CHANGE_TONES } from './tones';

type Reading = PhysiqueCheckResult['muscles'][number];

/**
 * One dot is drawn per entry, so the list has to agree with the "of 5" that `Dots` speaks.
 */
const LEVELS = [1, 2, 3, 4, 5];

/** Every muscle that could be read, the least developed first. */
export function MuscleReadings({ readings }: { readonly readings: readonly Reading[] }) {
  const { text } = useDisplay();
  // With no readings the heading and the footnote go too, so that no empty block is left.
  if (readings.length === 0) return null;
  // The readings are copied before sorting, because `sort` works in place and would reorder the
  // stored result.
  return (
    <View style={{ gap: 14 }}>
      <Label weight="semibold" size={17} role="heading">
        {text('عضلة عضلة', 'Muscle by muscle')}
      </Label>
      {[...readings]
        .sort((a, b) => a.development - b.development)
        .map((reading) => (
          <MuscleReading key={reading.muscle} reading={reading} />
        ))}
      <Label subtle size={14}>
        {text(
          'تقييم كل عضلة من ١ لـ٥ مقارنة بباقي جسمك، مش بحد تاني.',
          'Each muscle is rated 1–5 compared with the rest of your body, not with other people.',
        )}
      </Label>
    </View>
  );
}

/**
 * The row of pills is left out when there is neither a change nor partial visibility, as an empty
 * row would still take up a gap.
 */
function MuscleReading({ reading }: { readonly reading: Reading }) {
  const { name, text } = useDisplay();
  const { muscle, development, change, visibility, note } = reading;
  return (
    <View style={{ gap: 4 }}>
      <Row wrap style={{ justifyContent: 'space-between' }}>
        <Label weight="medium">{name(muscleText(muscle))}</Label>
        <Dots development={development} />
      </Row>
      {(change || visibility === 'partial') && (
        <Row wrap>
          {change && <QuietPill small title={name(CHANGE_TEXT[change])} tone={CHANGE_TONES[change]} />}
          {visibility === 'partial' && <QuietPill small title={text('جزء منها مش باين', 'Partly visible')} />}
        </Row>
      )}
      <Label subtle size={14}>
        {note}
      </Label>
    </View>
  );
}

/**
 * The row is announced as a single image, since the dots carry no text. A rating of 3 fills dots 1
 * to 3 with the primary colour and leaves 4 and 5 in the line colour.
 */
function Dots({ development }: Pick<Reading, 'development'>) {
  const { locale } = useDisplay();
  const filled = useFilledText();
  const { line, primary } = useTheme();
  return (
    <Row
      accessible
      role="img"
      aria-label={spokenLabel(filled('{n} من ٥', '{n} of 5', { n: number(development, locale) }))}
      style={{ gap: 4 }}
    >
      {LEVELS.map((level) => (
        <View
          key={level}
          style={{
            width: 10,
            height: 10,
            borderRadius: 5,
            backgroundColor: level <= development ? primary : line,
          }}
        />
      ))}
    </Row>
  );
}
