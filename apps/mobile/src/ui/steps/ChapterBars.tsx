import { spokenLabel } from '@velmo/localisation';
import { useWindowDimensions, View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { ProgressBar } from '../controls/ProgressBar';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';

export type ChapterBarsProps = {
  readonly titles: readonly string[];
  /** Of the current chapter, from 0. */
  readonly index: number;
  /** How much of the current chapter is done, from 0 to 1. */
  readonly share: number;
  /** What a screen reader says of the whole: "About you, step 3 of 4". */
  readonly label: string;
};

/** How far one is in a few chapters, each with its bar. */
export function ChapterBars({ titles, index, share, label }: ChapterBarsProps) {
  const { largeMode } = useDisplay();
  // Three names side by side would break: the one that counts stays.
  const isNarrow = useWindowDimensions().width < 400 || largeMode;
  const done = Math.round(100 * (titles.length ? (index + share) / titles.length : 0));
  return (
    <View
      accessible
      role="progressbar"
      aria-label={spokenLabel(label)}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={done}
    >
      <View aria-hidden importantForAccessibility="no-hide-descendants" style={{ gap: 4 }}>
        <Row style={{ alignItems: 'flex-start', gap: 6 }}>
          {titles.map((title, at) => (
            <View key={title} style={{ flex: 1, gap: 4 }}>
              <ProgressBar height={4} value={at < index ? 1 : at > index ? 0 : share} />
              {!isNarrow && <Title isCurrent={at === index}>{title}</Title>}
            </View>
          ))}
        </Row>
        {isNarrow && <Title isCurrent>{titles[index] ?? ''}</Title>}
      </View>
    </View>
  );
}

function Title({ isCurrent, children }: { readonly isCurrent: boolean; readonly children: string }) {
  return (
    <Label center size={11} weight={isCurrent ? 'semibold' : 'regular'} subtle={!isCurrent}>
      {children}
    </Label>
  );
}
