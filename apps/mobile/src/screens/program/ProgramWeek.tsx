import type { LocalizedText } from '@velmo/contracts';
import { countMessage, spokenLabel } from '@velmo/localisation';
import { isCareFirst, WEEKDAY_TEXT } from '@velmo/training-engine';
import { useMemo } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { activeWorkout } from '../../domain/basics/log/active-workout';
import { REGULAR_PLAN } from '../../domain/training/plans/plan-cache';
import { type ComingDay, comingDays } from '../../domain/training/program/coming-days';
import { weekPlan } from '../../domain/training/week/training-week';
import { WEEK_DAY_KINDS, WEEKDAY_LETTERS } from '../../domain/training/week/week-day-kinds';
import { useAppActions, useAppState } from '../../store/app-context';
import { usePlanBundles } from '../../store/use-plan-bundles';
import { Icon } from '../../ui/icon/Icon';
import { Row } from '../../ui/layout/Row';
import { useNewerPlan } from '../../ui/plan/use-newer-plan';
import { usePlan } from '../../ui/plan/use-plan';
import { Label } from '../../ui/text/Label';
import { useFilledText } from '../../ui/text/use-filled-text';
import { LARGE_TEXT_SCALE, radius, textSize } from '../../ui/theme/sizes';
import { useTheme } from '../../ui/theme/use-theme';
import { useNow } from '../../ui/use-now';

/** What the coming days are for, and what their workouts train. */
export function ProgramWeek() {
  const now = useNow();
  const { locale, text } = useDisplay();
  const filled = useFilledText();
  const profile = useAppState((state) => state.profile);
  const sessions = useAppState((state) => state.sessions);
  const { current } = useAppActions();
  const hasWorkout = useAppState((state) => activeWorkout(state) !== undefined);
  // Whoever looks at the week gets a plan for it, where none is on this phone, or an older one than their settings.
  usePlan(false, REGULAR_PLAN, undefined, hasWorkout);
  useNewerPlan(now, undefined, SETTLE_MS);
  const bundles = usePlanBundles();
  // biome-ignore lint/correctness/useExhaustiveDependencies: the plans are read from the phone
  const days = useMemo(() => comingDays(current(), now), [profile, sessions, bundles, now, current]);
  const isInTwoLines = useIsTooLong(days.map(({ label }) => label));
  // Else seven filled days seem to belie the three that were chosen.
  const hasLightDays =
    !isCareFirst(profile) &&
    days.some(({ kind }) => kind !== 'lift' && kind !== 'rest') &&
    weekPlan({ profile }, now).every(({ run }) => run === undefined);
  return (
    <View style={{ gap: 8 }}>
      <Label subtle size={13}>
        {text('الأيام الجاية، من النهارده', 'The coming days, from today')}
      </Label>
      <Row wrap={isInTwoLines} style={{ alignItems: 'stretch', gap: GAP }}>
        {days.map((day, ahead) => (
          <Day key={day.weekday} day={day} isToday={ahead === 0} isInTwoLines={isInTwoLines} />
        ))}
      </Row>
      {hasLightDays && (
        <Label subtle size={13}>
          {filled(
            'بتتمرن {days}، والأيام التانية خفيفة.',
            'You train {days} a week. The other days are light.',
            {
              days: countMessage('days', profile.daysPerWeek, locale),
            },
          )}
        </Label>
      )}
    </View>
  );
}

/** Settings are changed one after another. */
const SETTLE_MS = 1500;
const GAP = 4;
const LABEL_SIZE = 11;
/** The width of a letter, as a share of its size: Latin and Arabic. */
const [LETTER, ARABIC_LETTER] = [0.56, 0.49];
/** Beside the week: the page's edges and the card's. */
const EDGES = 76;

/** Whether a word is wider than a seventh of the line: no phone should break "Mobility" in two. */
function useIsTooLong(labels: readonly LocalizedText[]): boolean {
  const { enlarged, name, rtl } = useDisplay();
  const { width, fontScale } = useWindowDimensions();
  const longest = Math.max(...labels.flatMap((label) => name(label).split(' ')).map(({ length }) => length));
  const size = textSize(LABEL_SIZE, enlarged).fontSize * Math.min(fontScale, LARGE_TEXT_SCALE);
  return 7 * (longest * (rtl ? ARABIC_LETTER : LETTER) * size + GAP) > width - EDGES;
}

type DayProps = {
  readonly day: ComingDay;
  readonly isToday: boolean;
  readonly isInTwoLines: boolean;
};

function Day({ day: { weekday, kind, label }, isToday, isInTwoLines }: DayProps) {
  const { name } = useDisplay();
  const theme = useTheme();
  const { glyph, color } = WEEK_DAY_KINDS[kind];
  const shown = (texts: readonly LocalizedText[]) => name(texts[weekday] ?? { ar: '', en: '' });
  return (
    <View
      accessible
      role="img"
      aria-label={spokenLabel(`${shown(WEEKDAY_TEXT)}: ${name(label)}`)}
      style={{
        ...(isInTwoLines ? { flexGrow: 1, flexBasis: '22%', maxWidth: '24%' } : { flex: 1 }),
        alignItems: 'center',
        gap: 4,
        paddingVertical: 8,
        borderRadius: radius.sm,
        backgroundColor: kind === 'rest' ? 'transparent' : theme.surface2,
      }}
    >
      <Label size={12} bold={isToday} subtle={!isToday}>
        {shown(WEEKDAY_LETTERS)}
      </Label>
      <Icon name={glyph} size={18} color={color === 'primary' || color === 'muted' ? theme[color] : color} />
      <Label
        center
        subtle={kind === 'rest'}
        size={LABEL_SIZE}
        numberOfLines={2}
        // A seventh of the line has no room for a larger word.
        maxFontSizeMultiplier={LARGE_TEXT_SCALE}
      >
        {name(label)}
      </Label>
    </View>
  );
}
