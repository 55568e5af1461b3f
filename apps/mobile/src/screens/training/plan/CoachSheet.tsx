/*
 * Offers ways to get a workout for today in a bottom sheet and passes each choice on to another
 * screen or to the caller. Every choice goes through leaveTo, which closes the sheet first and
 * moves on after a short wait. The two large choices are written out in the sheet, while the small
 * ones come from the QUICK_PICKS table at the end. Nothing is built here: the wish travels in the
 * query of the path, such as focus, preset or anyway.
 */
import type { LocalizedText } from '@velmo/contracts';
import { spokenLabel } from '@velmo/localisation';
import { isLightPlan } from '@velmo/training-engine';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import type { AppLink } from '../../../domain/basics/navigation/paths';
import { planForState } from '../../../domain/training/plans/todays-plan';
import { useAppActions, useAppState } from '../../../store/app-context';
import { useAccountId } from '../../../store/use-account-id';
import { Pressable } from '../../../ui/controls/Pressable';
import { KivoLine } from '../../../ui/guide/KivoLine';
import { Icon } from '../../../ui/icon/Icon';
import type { IconName } from '../../../ui/icon/mirrored-icon';
import { Row } from '../../../ui/layout/Row';
import { linkTo } from '../../../ui/open-path';
import { Sheet } from '../../../ui/page/Sheet';
import { Label } from '../../../ui/text/Label';
import { useTheme } from '../../../ui/theme/use-theme';
import { useReducedMotion } from '../../../ui/use-reduced-motion';
import { SheetAction } from './SheetAction';

export type CoachSheetProps = {
  readonly visible: boolean;
  /**
   * Called after onClose and the wait, not at the moment of the press.
   */
  readonly onChair: () => void;
  readonly onClose: () => void;
};

/** While the sheet slides away nothing else opens. */
const CLOSING_MS = 200;

/** The coach builds a workout for today: by recovery, for some muscles, or for a place. */
export function CoachSheet({ visible, onChair, onClose }: CoachSheetProps) {
  const { text } = useDisplay();
  const { primary, soft } = useTheme();
  const isReduced = useReducedMotion();
  // Differs from hasAccount below: someone can be signed out while the state still names a cloud
  // owner. Just that pairing gets the text that asks for a sign-in. A phone that never had an
  // account gets the usual question, as does anyone signed in.
  const isSignedIn = useAccountId() !== null;
  // Their plans come from the server; this phone makes those of who has none.
  const hasAccount = useAppState(({ cloudOwnerId }) => cloudOwnerId !== null);
  const { current } = useAppActions();
  /** Who asks for a workout on a day of cardio or stretching has that one already. */
  const openWorkout = () => {
    // Reads the state at the moment it runs, so the sheet needn't follow the whole state, and a
    // plan that changed while the sheet was open still counts.
    const today = planForState(current(), new Date().toISOString());
    // The kind is checked first, because a day of another kind may have no plan to look at.
    const isLight = today.kind === 'workout' && isLightPlan(today.plan);
    // linkTo returns a handler, hence the second pair of brackets, which runs it at once. A light
    // plan for today adds anyway=1; any other day opens the plain path.
    linkTo(isLight ? '/generate?anyway=1' : '/generate')();
  };
  // Returns a press handler and does nothing by itself, so it can be called while rendering. The
  // order matters: onClose starts the sheet's way out, and next waits for CLOSING_MS. With reduced
  // motion the wait is 0, yet next still runs in a later task than the close.
  const leaveTo = (next: () => void) => () => {
    onClose();
    setTimeout(next, isReduced ? 0 : CLOSING_MS);
  };
  return (
    <Sheet visible={visible} title={text('كيفو يجهّزلك تمرين', 'Kivo builds a workout')} onClose={onClose}>
      <KivoLine
        text={
          isSignedIn || !hasAccount
            ? text(
                'تحب أجهّزلك تمرين إيه؟ هراعي العضلات المرتاحة والأجهزة اللي عندك.',
                "What kind of workout would you like? I'll go by your recovery and the equipment you have.",
              )
            : text(
                'تمرين الكرسي جاهز دلوقتي. الباقي أجهّزهولك أول ما تسجّل دخول.',
                'The chair workout is ready now. I can make the others once you sign in.',
              )
        }
      />
      <SheetAction
        title={text('تمرين جديد للعضلات المرتاحة', 'A new workout for your rested muscles')}
        subtitle={text('العضلات المرتاحة الأول', 'Rested muscles first')}
        icon="sparkles"
        color={primary}
        ground={soft}
        onPress={leaveTo(openWorkout)}
      />
      <SheetAction
        title={text('اختار العضلات', 'Choose the muscles')}
        subtitle={text('من الخريطة', 'On the map')}
        icon="body"
        onPress={leaveTo(linkTo('/generate?focus=selected'))}
      />
      <Label subtle size={14} weight="semibold" role="heading">
        {text('اختيار سريع', 'Quick pick')}
      </Label>
      <Row wrap style={{ alignItems: 'stretch' }}>
        {QUICK_PICKS.map(({ id, label, icon, path }) => (
          <QuickPick
            key={id}
            title={text(label.ar, label.en)}
            icon={icon}
            onPress={leaveTo(id === 'chair' ? onChair : linkTo(path))}
          />
        ))}
      </Row>
      <Label subtle center size={12}>
        {text(
          'الاختيار السريع لتمرين النهارده بس. خطتك زي ما هي.',
          "A quick pick is for today's workout only. Your plan stays the same.",
        )}
      </Label>
    </Sheet>
  );
}

/**
 * One small tile of the quick picks. A basis of 45% leaves room for two in a row with a gap
 * between them, and flexGrow lets them fill the width, so a tile left alone in the last row
 * stretches across it.
 */
function QuickPick({
  title,
  icon,
  onPress,
}: {
  readonly title: string;
  readonly icon: IconName;
  readonly onPress: () => void;
}) {
  const { muted, surface2 } = useTheme();
  return (
    <Pressable
      role="button"
      aria-label={spokenLabel(title)}
      onPress={onPress}
      style={({ pressed }) => ({
        flexBasis: '45%',
        flexGrow: 1,
        justifyContent: 'center',
        minHeight: 52,
        paddingHorizontal: 10,
        paddingVertical: 8,
        borderRadius: 16,
        backgroundColor: surface2,
        opacity: pressed ? 0.75 : 1,
      })}
    >
      <Row style={{ gap: 8 }}>
        <Icon name={icon} size={20} color={muted} />
        <View style={{ flex: 1 }}>
          <Label size={14} weight="medium">
            {title}
          </Label>
        </View>
      </Row>
    </Pressable>
  );
}

/**
 * One entry of the table below. The label holds both languages, because the table is built once
 * when the module loads, before a display language is known.
 */
type Pick = {
  readonly id: string;
  readonly label: LocalizedText;
  readonly icon: IconName;
  readonly path: AppLink;
};

/**
 * Makes a pick whose id is also its preset, so 'home' leads to '/generate?preset=home'. Changing
 * an id therefore changes the request too. It has to stand above QUICK_PICKS, which calls it while
 * the module loads.
 */
const generated = (id: string, ar: string, en: string, icon: IconName): Pick => ({
  id,
  label: { ar, en },
  icon,
  path: `/generate?preset=${id}`,
});

/**
 * Shown in this order. The ids must be unique, as they serve as React keys, and the sheet looks
 * for 'chair' by name to call onChair instead of following a path.
 */
const QUICK_PICKS: readonly Pick[] = [
  generated('home', 'في البيت', 'At home', 'home-outline'),
  generated('gym', 'جيم', 'Gym', 'barbell-outline'),
  generated('cardio', 'كارديو', 'Cardio', 'bicycle-outline'),
  generated('travel', 'سفر', 'Travel', 'airplane-outline'),
  generated('bodyweight', 'بوزن الجسم بس', 'Bodyweight only', 'body-outline'),
  generated('dumbbells', 'دمبل بس', 'Dumbbells only', 'fitness-outline'),
  {
    id: 'chair',
    label: { ar: 'على الكرسي', en: 'Chair workout' },
    icon: 'accessibility-outline',
    path: '/workout',
  },
  {
    id: 'calisthenics',
    label: { ar: 'كالستنكس', en: 'Calisthenics' },
    icon: 'trophy-outline',
    path: '/calisthenics',
  },
];
