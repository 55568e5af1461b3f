/*
 * Lists the nutrients that stand out in the week, each with a coloured verdict and a line of facts
 * under it. The verdict comes from a table keyed by risk level, and the comparison with the week
 * before from a table keyed by trend. The heading's action and the rows share one handler, so they
 * lead to the same micronutrient page. An empty list is explained in words that depend on whether
 * enough days are logged.
 */
import { type DeficiencyRisk, isWellKnown, type RiskLevel } from '@velmo/nutrition';
import { Fragment } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { Divider } from '../../../ui/controls/Divider';
import { Pressable } from '../../../ui/controls/Pressable';
import { QuietPill, type QuietPillProps } from '../../../ui/controls/QuietPill';
import { Section } from '../../../ui/controls/Section';
import { NUTRIENT_INFO } from '../../../ui/food/nutrients';
import { Icon } from '../../../ui/icon/Icon';
import type { IconName } from '../../../ui/icon/mirrored-icon';
import { Row } from '../../../ui/layout/Row';
import { linkTo } from '../../../ui/open-path';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useTheme } from '../../../ui/theme/use-theme';
import { TitleWithTag } from './TitleWithTag';

/**
 * Risks are shown in the order given, whatever isEnough says; the flag only chooses the wording
 * for an empty list.
 */
type RisksProps = {
  readonly risks: readonly DeficiencyRisk[];
  /** So many days are logged that silence means something. */
  readonly isEnough: boolean;
};

/** The nutrients that the week had too little or too much of, against the week before. */
export function Risks({ risks, isEnough }: RisksProps) {
  const { text } = useDisplay();
  // The link carries no nutrient, so a tap on a row opens the general page and not the details of
  // that nutrient.
  const openMicros = linkTo('/nutrition-micros');
  return (
    <View style={{ gap: 12 }}>
      <TitleWithTag
        title={text('اللي نعرفه من أكلك', 'What your food log tells us')}
        action={text('التفاصيل', 'Details')}
        onAction={openMicros}
        tag={text('مقارنة بالكمية المرجعية', 'Compared with the reference amount')}
        tone="success"
      />
      {risks.length === 0 ? (
        <Label subtle>
          {isEnough
            ? text(
                'مفيش حاجة تلفت النظر في اللي سجّلته. بس ممكن برضه يكون فيه حاجة ناقصاك، أو أكل ما سجّلتوش.',
                "Nothing unusual in what you logged. You may still be short of a nutrient, or have eaten things that you didn't log.",
              )
            : text('لسه البيانات قليلة.', 'Not enough data yet.')}
        </Label>
      ) : (
        <Section style={{ gap: 4 }}>
          {risks.map((risk, place) => (
            <Fragment key={risk.nutrient}>
              {place > 0 && <Divider />}
              <Risk risk={risk} onPress={openMicros} />
            </Fragment>
          ))}
        </Section>
      )}
    </View>
  );
}

type RiskProps = { readonly risk: DeficiencyRisk; readonly onPress: () => void };

/**
 * The inner risk is the level, while the outer one is the whole record. The remaining fields go on
 * to the line of facts, which reads the trend, the percentage and the coverage.
 */
function Risk({ risk: { nutrient, risk, ...rest }, onPress }: RiskProps) {
  const { name, text } = useDisplay();
  const { ar, en, tone } = RISK_LABELS[risk];
  return (
    <Pressable
      role="button"
      testID={`insights.risk.${nutrient}`}
      onPress={onPress}
      style={({ pressed }) => [{ gap: 4, minHeight: 48, paddingVertical: 4 }, pressed && { opacity: 0.7 }]}
    >
      <Row style={{ gap: 8 }}>
        <Label weight="semibold" style={{ flex: 1 }}>
          {name(NUTRIENT_INFO[nutrient])}
        </Label>
        <QuietPill small title={text(ar, en)} tone={tone} />
      </Row>
      <Against {...rest} />
    </Pressable>
  );
}

/** How the amount compares with the reference, and with the week before. */
function Against({
  trend,
  percentOfTarget,
  coverage,
}: Pick<DeficiencyRisk, 'trend' | 'percentOfTarget' | 'coverage'>) {
  const { text } = useDisplay();
  const theme = useTheme();
  const filled = useFilledText();
  // Without a trend this stays undefined, and both the icon and its phrase drop out.
  const change = trend && TRENDS[trend];
  // Entries may be undefined or false and are filtered out before joining, so no stray separator
  // appears. At 50 percent with a better trend and well-known data, the line reads "You logged
  // about 50% of the reference amount · better than last week".
  const facts = [
    filled(
      'اللي سجّلته حوالي {percent}٪ من الكمية المرجعية',
      'You logged about {percent}% of the reference amount',
      {
        percent: percentOfTarget,
      },
    ),
    change && text(change.ar, change.en),
    !isWellKnown({ coverage }) && text('بعض الأكل بياناته ناقصة', 'some foods lack data'),
  ];
  return (
    <Row style={{ alignItems: 'flex-start', gap: 6 }}>
      {change && <Icon name={change.icon} size={16} color={theme[change.color]} />}
      <Label subtle size={14} style={{ flex: 1 }}>
        {facts.filter(Boolean).join(' · ')}
      </Label>
    </Row>
  );
}

/**
 * The tone is limited to those that the pill accepts, so a colour it doesn't know fails to
 * compile.
 */
type RiskLabel = { readonly ar: string; readonly en: string; readonly tone: QuietPillProps['tone'] };

/**
 * Typed by risk level, so a level added to the type needs a label here before the code compiles.
 * The high and moderate labels name no direction, because an excess such as too much sodium gets
 * them as well as a shortage.
 */
const RISK_LABELS: Readonly<Record<RiskLevel, RiskLabel>> = Object.freeze({
  high: { ar: 'راجع أكلك', en: 'Check your food', tone: 'error' },
  moderate: { ar: 'راجع الكمية', en: 'Check the amount', tone: 'accent' },
  watch: { ar: 'أقل شوية من الكمية المرجعية', en: 'A little low', tone: 'muted' },
  low: { ar: 'تمام', en: 'All good', tone: 'success' },
  unknown: { ar: 'مش معروف', en: 'Unknown', tone: 'muted' },
});

/**
 * The colour is a key into the theme, not a colour value, so the icon follows the current theme.
 */
type Trend = {
  readonly icon: IconName;
  readonly color: 'success' | 'error' | 'muted';
  readonly ar: string;
  readonly en: string;
};

/**
 * Keyed by the verdict on the change, not by the amount: the rising arrow means better, even where
 * better would mean eating less of something. NonNullable leaves out the missing trend, which the
 * caller handles before the lookup.
 */
const TRENDS: Readonly<Record<NonNullable<DeficiencyRisk['trend']>, Trend>> = {
  better: {
    icon: 'trending-up',
    color: 'success',
    ar: 'أحسن من الأسبوع اللي فات',
    en: 'better than last week',
  },
  worse: {
    icon: 'trending-down',
    color: 'error',
    ar: 'الأسبوع اللي فات كان أحسن',
    en: 'last week was better',
  },
  same: { icon: 'remove', color: 'muted', ar: 'زي الأسبوع اللي فات', en: 'same as last week' },
};
