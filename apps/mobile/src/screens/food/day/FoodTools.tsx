import type { LocalizedText } from '@velmo/contracts';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import type { AppPath } from '../../../domain/basics/navigation/paths';
import { SCREENS } from '../../../domain/basics/navigation/screens';
import { useAppState } from '../../../store/app-context';
import { SectionTitle } from '../../../ui/controls/SectionTitle';
import { ToolTile } from '../../../ui/food/ToolTile';
import { WhyLink } from '../../../ui/guide/WhyLink';
import { Icon } from '../../../ui/icon/Icon';
import type { IconName } from '../../../ui/icon/mirrored-icon';
import { Row } from '../../../ui/layout/Row';
import { linkTo } from '../../../ui/open-path';
import { Label } from '../../../ui/text/Label';
import { useTheme } from '../../../ui/theme/use-theme';

type Tool = readonly [
  id: string,
  icon: IconName,
  path: AppPath,
  title: LocalizedText,
  sub: readonly [ar: string, en: string],
];

const TOOLS: readonly Tool[] = [
  [
    'plan',
    'calendar',
    '/nutrition-plan',
    SCREENS['nutrition-plan'].title,
    ['أكل أسبوع كامل', 'A whole week of meals'],
  ],
  [
    'targets',
    'flag',
    '/nutrition-targets',
    SCREENS['nutrition-targets'].title,
    ['السعرات والماكروز', 'Calories & macros'],
  ],
  [
    'review',
    'trending-up',
    '/nutrition-review',
    SCREENS['nutrition-review'].title,
    ['من اتجاه وزنك', 'From your weight trend'],
  ],
  [
    'insights',
    'bulb',
    '/nutrition-insights',
    SCREENS['nutrition-insights'].title,
    ['نصايح على حسب أكلك', 'Tips based on your food'],
  ],
  [
    'micros',
    'nutrition',
    '/nutrition-micros',
    SCREENS['nutrition-micros'].title,
    ['مقارنة باحتياجاتك', 'Compared with your needs'],
  ],
  [
    'supplements',
    'medkit',
    '/supplements',
    SCREENS.supplements.title,
    ['علّم على اللي خدته', 'Tick what you took'],
  ],
  ['pantry', 'basket', '/pantry', SCREENS.pantry.title, ['من اللي في البيت', "From what's at home"]],
  ['recipes', 'book', '/recipes', SCREENS.recipes.title, ['احسب سعرات طبخك', 'Calories in what you cook']],
  [
    'restaurant',
    'restaurant',
    '/restaurant',
    SCREENS.restaurant.title,
    ['أنسب طبق ليك', 'The best dish for you'],
  ],
  [
    'portions',
    'hand-left',
    '/portion-guide',
    SCREENS['portion-guide'].title,
    ['بإيدك أو بالميزان', 'With your hand or a scale'],
  ],
  [
    'prefs',
    'options',
    '/nutrition-setup',
    SCREENS['nutrition-setup'].title,
    ['حساسية وحلال وميزانية', 'Allergies, halal, budget'],
  ],
  [
    'dietitian',
    'person',
    '/nutrition-dietitian',
    { ar: 'أخصائي التغذية', en: 'My dietitian' },
    ['شخص حقيقي بيراجع أكلك', 'A real person can check your food log'],
  ],
];

/** Everything else that the app does for food. */
export function FoodTools() {
  const { name, text } = useDisplay();
  const { ink } = useTheme();
  const hasBody = useAppState((state) => state.nutritionBody !== undefined);
  return (
    <View style={{ gap: 14 }}>
      <SectionTitle title={text('أدوات التغذية', 'Food tools')} />
      <Row style={{ flexWrap: 'wrap', alignItems: 'stretch', gap: 10 }}>
        {TOOLS.map(([id, icon, path, title, [subAr, subEn]]) => (
          <ToolTile
            key={id}
            icon={icon}
            title={name(title)}
            sub={text(subAr, subEn)}
            color={ink}
            testID={`food.tool.${id}`}
            onPress={linkTo(id === 'plan' && !hasBody ? '/nutrition-setup' : path)}
          />
        ))}
      </Row>
      <Halal />
    </View>
  );
}

function Halal() {
  const { text } = useDisplay();
  const { success } = useTheme();
  return (
    <Row style={{ justifyContent: 'center', gap: 6 }}>
      <Icon name="checkmark-circle" size={18} color={success} />
      <Label subtle size={14} style={{ flexShrink: 1 }}>
        {text('كل الأكل في التطبيق حلال', 'All food in the app is halal')}
      </Label>
      <WhyLink iconOnly id="halal" />
    </Row>
  );
}
