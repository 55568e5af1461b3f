/*
 * Draws one line of a ranking, with the place in a disc, the name and the count of training days.
 * Place, name and days are also joined into a single label for screen readers, which uses the same
 * count text as the visible row. `Medal` colours the disc by rank, and the user's own row stands
 * out by its background, a bolder name and a word beside it.
 */
import { countMessage, number, spokenLabel } from '@velmo/localisation';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { Row } from '../../ui/layout/Row';
import { Label } from '../../ui/text/Label';
import { useFilledText } from '../../ui/text/use-filled-text';
import { velmoThemes } from '../../ui/theme/palettes';
import { radius } from '../../ui/theme/sizes';
import { useTheme } from '../../ui/theme/use-theme';

type RankRowProps = {
  readonly rank: number;
  readonly name: string;
  /** Stands under the name. */
  readonly detail?: string;
  /** Training days. */
  readonly score: number;
  readonly isMe: boolean;
};

/** Somebody's place on a board. */
export function RankRow({ rank, name, detail, score, isMe }: RankRowProps) {
  const { largeMode, locale, text } = useDisplay();
  const filled = useFilledText();
  const { soft } = useTheme();
  const days = countMessage('days', score, locale);
  const place = filled('المركز {rank}، {days}', 'Rank {rank}, {days}', { rank, days });
  // Comes out as `Mona, Rank 2, 0 days, you` on the user's own row; elsewhere the last part is
  // false and the label ends with the days. The screen's tests find rows by this text.
  const spoken = spokenLabel(name, place, isMe && text('انت', 'you'));
  return (
    <View
      accessible
      role="img"
      aria-label={spoken}
      style={{
        justifyContent: 'center',
        minHeight: 56,
        paddingHorizontal: 10,
        paddingVertical: 6,
        borderRadius: radius.md,
        backgroundColor: isMe ? soft : 'transparent',
      }}
    >
      <Row>
        <Medal rank={rank} isPlain={score === 0} />
        <View style={{ flex: 1 }}>
          <Row style={{ gap: 0 }}>
            <Label
              literal
              weight={isMe ? 'bold' : 'medium'}
              numberOfLines={largeMode ? 2 : 1}
              style={{ flexShrink: 1 }}
            >
              {name}
            </Label>
            {isMe && <Label bold>{text(' • انت', ' • you')}</Label>}
          </Row>
          {detail && (
            <Label subtle size={13}>
              {detail}
            </Label>
          )}
        </View>
        <Label size={15} weight="semibold">
          {days}
        </Label>
      </Row>
    </View>
  );
}

/** The first three have theirs in gold, silver and bronze. */
function Medal({ rank, isPlain }: { readonly rank: number; readonly isPlain: boolean }) {
  const { locale } = useDisplay();
  // This `ink` is for plain discs. The metals don't change with the theme, so the number on them
  // takes the light theme's ink in dark mode as well.
  const { ink, surface2 } = useTheme();
  // Ranks start at 1 and the list at 0: rank 2 gives `METALS[1]`, while rank 4 gives `METALS[3]`,
  // which is undefined and falls back to the plain surface. A score of 0 gets no metal, even at
  // rank 1.
  const metal = isPlain ? undefined : METALS[rank - 1];
  return (
    <View
      style={{
        alignItems: 'center',
        justifyContent: 'center',
        minWidth: 36,
        height: 36,
        paddingHorizontal: 4,
        borderRadius: 18,
        backgroundColor: metal ?? surface2,
      }}
    >
      <Label bold center size={15} color={metal ? velmoThemes.light.ink : ink}>
        {number(rank, locale)}
      </Label>
    </View>
  );
}

/**
 * Ordered by rank, since the rank picks the entry.
 */
const METALS = ['#FFC233', '#C9D1E0', '#E09A5B'];
