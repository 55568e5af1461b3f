import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { SectionTitle } from '../../../ui/controls/SectionTitle';
import { ToolTile } from '../../../ui/food/ToolTile';
import type { IconName } from '../../../ui/icon/mirrored-icon';
import { Row } from '../../../ui/layout/Row';
import { linkTo } from '../../../ui/open-path';
import { useTheme } from '../../../ui/theme/use-theme';

type ChangePlanProps = {
  readonly busy: boolean;
  /** Only while something is left to eat. */
  readonly onRebalance: (() => void) | undefined;
  readonly onCheaper: () => void;
  readonly onTalk: () => void;
  readonly onPrep: () => void;
  readonly onNew: () => void;
};

type Tool = {
  readonly id: string;
  readonly icon: IconName;
  readonly title: string;
  readonly sub: string;
  readonly onPress: () => void;
};

/** The ways to another plan. */
export function ChangePlan({ busy, onRebalance, onCheaper, onTalk, onPrep, onNew }: ChangePlanProps) {
  const { text } = useDisplay();
  const { ink } = useTheme();
  const tools: readonly Tool[] = [
    ...(onRebalance
      ? [
          {
            id: 'rebalance',
            icon: 'options',
            title: text('اظبط باقي اليوم', 'Adjust the rest of today'),
            sub: text('لو أكلت حاجة مش في الخطة', "If you ate something that isn't in the plan"),
            onPress: onRebalance,
          } as const,
        ]
      : []),
    {
      id: 'cheaper',
      icon: 'cash-outline',
      title: text('خلّيها أرخص', 'Make it cheaper'),
      sub: text('بدايل أرخص للأسبوع', 'Cheaper swaps for the week'),
      onPress: onCheaper,
    },
    {
      id: 'talk',
      icon: 'chatbubble-ellipses-outline',
      title: text('عدّل بالكلام', 'Change it in your own words'),
      sub: text('«أرخص»، «بروتين أكتر»…', '“Cheaper”, “more protein”…'),
      onPress: onTalk,
    },
    {
      id: 'prep',
      icon: 'flame-outline',
      title: text('اطبخ مرة للأسبوع', 'Cook once for the week'),
      sub: text('الكميات وأيام الطبخ', 'Amounts and cooking days'),
      onPress: onPrep,
    },
    {
      id: 'out',
      icon: 'restaurant-outline',
      title: text('هاكل برا', 'Eating out'),
      sub: text('أنسب طبق للسعرات اللي فاضلالك', 'Best dish for the calories you have left'),
      onPress: linkTo('/restaurant'),
    },
    {
      id: 'new',
      icon: 'refresh',
      title: text('خطة جديدة', 'New plan'),
      sub: text('أسبوع جديد', 'A new week'),
      onPress: busy ? () => {} : onNew,
    },
  ];
  return (
    <View style={{ gap: 12 }}>
      <SectionTitle size={19} title={text('غيّر في الخطة', 'Change the plan')} />
      <Row style={{ flexWrap: 'wrap', alignItems: 'stretch', gap: 10 }}>
        {tools.map(({ id, onPress, ...tool }) => (
          <ToolTile key={id} {...tool} color={ink} testID={`plan.change.${id}`} onPress={onPress} />
        ))}
      </Row>
    </View>
  );
}
