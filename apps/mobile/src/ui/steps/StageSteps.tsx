/*
 * Draws a row of stages as round marks joined by a line, with a title under each. StageSteps gives
 * every stage a column of half line, mark, half line, so neighbouring halves meet at the column
 * edges. Mark and Way take their colours from a stage's place against `index`, which the owner
 * holds. A screen reader gets the whole row as one image with one label.
 */
import { number, spokenLabel } from '@velmo/localisation';
import { StyleSheet, View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { Icon } from '../icon/Icon';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';
import { useTheme } from '../theme/use-theme';

export type StageStepsProps = {
  /**
   * Each title is also its column's key, so no two may be the same.
   */
  readonly titles: readonly string[];
  /** Of the current stage, from 0. */
  readonly index: number;
};

/** Where one stands on a way of a few stages. */
export function StageSteps({ titles, index }: StageStepsProps) {
  const { locale, text } = useDisplay();
  const [stage, stages] = [number(index + 1, locale), number(titles.length, locale)];
  // `index` counts from 0, so as a number it is also the stage before, counted from 1: at index 1
  // the label says stage 2 and then "stage 1 done". At index 0 that part is left out.
  const before = number(index, locale);
  const spoken = [
    text(`المرحلة ${stage} من ${stages}`, `Stage ${stage} of ${stages}`),
    titles[index] ?? '',
    ...(index > 0 ? [text(`المرحلة ${before} خلصت`, `stage ${before} done`)] : []),
  ];
  return (
    <View accessible role="img" aria-label={spokenLabel(...spoken)}>
      <Row style={{ alignItems: 'flex-start', gap: 0 }}>
        {titles.map((title, at) => (
          <View key={title} style={{ flex: 1, gap: 6 }}>
            <Row style={{ gap: 6 }}>
              <Way shown={at > 0} done={at <= index} />
              <Mark at={at} index={index} />
              <Way shown={at < titles.length - 1} done={at < index} />
            </Row>
            <Label
              center
              size={13}
              weight={at === index ? 'semibold' : 'regular'}
              subtle={at !== index}
              style={{ paddingHorizontal: 2 }}
            >
              {title}
            </Label>
          </View>
        ))}
      </Row>
    </View>
  );
}

function Mark({ at, index }: { readonly at: number; readonly index: number }) {
  const { locale } = useDisplay();
  const { bg, line, muted, onPrimary, primary, success, surface2 } = useTheme();
  // A stage is done, current or still to come. At index 1 of three, the first gets a checkmark,
  // the second a 2 on the primary colour, the third a muted 3 with a visible border.
  const isDone = at < index;
  const isCurrent = at === index;
  const ground = isDone ? success : isCurrent ? primary : surface2;
  return (
    <View
      style={[styles.mark, { backgroundColor: ground, borderColor: isDone || isCurrent ? ground : line }]}
    >
      {isDone ? (
        <Icon name="checkmark" size={18} color={bg} />
      ) : (
        <Label bold center size={14} color={isCurrent ? onPrimary : muted}>
          {number(at + 1, locale)}
        </Label>
      )}
    </View>
  );
}

/** Half of the line between two stages. */
function Way({ shown, done }: { readonly shown: boolean; readonly done: boolean }) {
  const { line, success } = useTheme();
  // A half that isn't shown is transparent instead of left out: it still takes its share of the
  // width, so the first and last marks stay centred over their titles. Both halves of a joint
  // agree on colour, since `at < index` on the left stage is `at + 1 <= index` on the right one.
  return <View style={[styles.way, { backgroundColor: shown ? (done ? success : line) : 'transparent' }]} />;
}

/**
 * The radius is half of the mark's width, which makes it a circle. The way's negative margins
 * carry it 3 into the gap of 6 beside the mark and 3 past the column's edge, so that two halves
 * join without a break.
 */
const styles = StyleSheet.create({
  mark: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 30,
    height: 30,
    borderWidth: 1.5,
    borderRadius: 15,
  },
  way: { flex: 1, height: 2, marginHorizontal: -3 },
});
