import { number } from '@velmo/localisation';
import { type AttemptPlan, meetWarmups } from '@velmo/training-engine';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { fromKg } from '../../../domain/basics/units/load-units';
import { attemptShares } from '../../../domain/training/powerlifting/attempt-shares';
import { useAppState } from '../../../store/app-context';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { radius } from '../../../ui/theme/sizes';
import { useTheme } from '../../../ui/theme/use-theme';
import { LIFT_NAMES, LIFTS } from '../lift-texts';
import { useLoadText } from '../use-load-text';
import { MeetScores, type MeetScoresProps } from './MeetScores';

/** What to call for at the meet, and what that would come to. */
export function Attempts({ lifter, benchOnly }: MeetScoresProps) {
  const { name, text } = useDisplay();
  const filled = useFilledText();
  const loadText = useLoadText();
  const attemptText = useAttemptText();
  const { surface2 } = useTheme();
  const { attempts, block, totalKg } = lifter.overview;
  const isClose = block.weeksToMeet !== undefined && block.weeksToMeet <= 1;
  return (
    <View style={{ gap: 10, padding: 14, borderRadius: radius.md, backgroundColor: surface2 }}>
      <Label bold role="heading">
        {text('محاولاتك', 'Your attempts')}
      </Label>
      {LIFTS.filter((lift) => !benchOnly || lift === 'bench').map((lift) => {
        const plan = attempts[lift];
        return (
          <View key={lift} style={{ gap: 2 }}>
            <Row style={{ flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 8, rowGap: 2 }}>
              <Label size={15}>{name(LIFT_NAMES[lift])}</Label>
              <Label size={15} weight="semibold" style={{ flexShrink: 1 }}>
                {plan
                  ? [plan.opener, plan.second, plan.third].map(attemptText).join(' • ')
                  : text('الأول اكتب الماكس', 'Enter your max first')}
              </Label>
            </Row>
            {plan && isClose && <Warmups plan={plan} />}
          </View>
        );
      })}
      <Label subtle size={13}>
        {name(attemptShares(attempts))}
      </Label>
      <Label subtle size={13}>
        {text(
          'لو المحاولة التانية كانت سهلة، زوّد ٢٫٥–٥ كجم على التالتة المكتوبة فوق. لو جابت آخرك، خلّي التالتة أتقل من التانية بـ٢٫٥ كجم بس.',
          'If your second attempt was easy, add 2.5–5 kg to the third attempt shown above. If the second took all your strength, make the third only 2.5 kg heavier than the second.',
        )}
      </Label>
      {totalKg !== undefined && (
        <Label weight="semibold">
          {filled('المجموع المتوقع: {total}', 'Expected total: {total}', { total: loadText(totalKg) })}
        </Label>
      )}
      <MeetScores lifter={lifter} benchOnly={benchOnly} />
    </View>
  );
}

/** Meets are lifted in kilograms, whatever the user counts in. */
function useAttemptText(): (kg: number) => string {
  const { locale, text } = useDisplay();
  const loadText = useLoadText();
  const unit = useAppState((state) => state.unit);
  return (kg) => {
    if (unit === 'kg') return loadText(kg);
    return `${number(kg, locale, 1)} ${text('كجم', 'kg')} (${loadText(kg)})`;
  };
}

function Warmups({ plan: { opener, third } }: { readonly plan: AttemptPlan }) {
  const { locale, text } = useDisplay();
  const filled = useFilledText();
  const unit = useAppState((state) => state.unit);
  const sets = meetWarmups(third, opener).map(
    ({ loadKg, reps }) => `${number(fromKg(loadKg, unit), locale, 1)}×${number(reps, locale)}`,
  );
  return (
    <Label subtle size={13}>
      {filled('إحماء: {sets}', 'Warm-up: {sets}', { sets: sets.join(text('، ', ', ')) })}
    </Label>
  );
}
