import { number } from '@velmo/localisation';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import type { TypedPortion } from '../../../domain/nutrition/meals/meal-portions';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useTheme } from '../../../ui/theme/use-theme';

/** What the meal was logged with, and what it comes to as typed. */
export function EnergyChange({ portions }: { readonly portions: readonly TypedPortion[] }) {
  const { locale, text } = useDisplay();
  const { primary } = useTheme();
  const filled = useFilledText();
  const was = sum(portions.map(({ component }) => component.nutrientSnapshot.energyKcal));
  const now = sum(portions.map(({ kcal }) => kcal));
  const isChanged = was !== now;
  return (
    <View
      accessible
      role="img"
      aria-label={filled('كان {was}، دلوقتي {now} سعرة', 'Was {was}, now {now} kcal', {
        was: number(was, locale),
        now: number(now, locale),
      })}
    >
      <Row wrap style={{ alignItems: 'baseline', justifyContent: 'center' }}>
        {isChanged && (
          <Label subtle>
            {filled('كان {was}', 'Was {was}', { was: number(was, locale) })}
            {text(' ←', ' →')}
          </Label>
        )}
        <Label bold size={34} color={primary}>
          {number(now, locale)}
        </Label>
        <Label subtle>{isChanged ? text('سعرة دلوقتي', 'kcal now') : text('سعرة', 'kcal')}</Label>
      </Row>
    </View>
  );
}

const sum = (energies: readonly (number | null)[]): number =>
  Math.round(energies.reduce<number>((total, kcal) => total + (kcal ?? 0), 0));
