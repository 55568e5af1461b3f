/*
 * Draws three numbered steps side by side, each a bar over its title, and folds them into one
 * accessible element with one spoken sentence. The page owns the position and passes it in as
 * `current`; nothing is kept here. Bars fill up to and including the current step, while bold text
 * marks that step alone.
 */
import { number, spokenLabel } from '@velmo/localisation';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';
import { useFilledText } from '../text/use-filled-text';
import { useTheme } from '../theme/use-theme';

export type NumberedStepsProps = {
  /** Of the three steps. */
  readonly titles: readonly [string, string, string];
  /** From 1. */
  readonly current: number;
};

/** How far something has come on a page where all its steps stand. */
export function NumberedSteps({ titles, current }: NumberedStepsProps) {
  const { locale } = useDisplay();
  const filled = useFilledText();
  const { primary, surface2 } = useTheme();
  // The total is written into both texts, which fits the three titles the type demands. Titles
  // count from 0 and `current` from 1, so step 2 reads `titles[1]`; a number outside 1 to 3 leaves
  // the title empty.
  const spoken = filled('خطوة {n} من ٣: {label}', 'Step {n} of 3: {label}', {
    n: number(current, locale),
    label: titles[current - 1] ?? '',
  });
  return (
    <Row accessible aria-label={spokenLabel(spoken)} style={{ alignItems: 'flex-start', gap: 8 }}>
      {titles.map((title, place) => {
        // With `current` 2, places 0 and 1 get the primary bar (both are below 2), and place 1
        // alone is bold.
        const isCurrent = place + 1 === current;
        const label = `${number(place + 1, locale)}. ${title}`;
        return (
          <View key={title} style={{ flex: 1, gap: 6 }}>
            <View
              style={{
                height: 4,
                borderRadius: 2,
                backgroundColor: place < current ? primary : surface2,
              }}
            />
            <Label size={13} bold={isCurrent} subtle={!isCurrent}>
              {label}
            </Label>
          </View>
        );
      })}
    </Row>
  );
}
