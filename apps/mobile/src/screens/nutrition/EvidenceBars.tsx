/*
 * Shows two progress bars, one for days with a confirmed food log and one for days with a
 * weigh-in, each counted against a fixed goal and capped there.
 */
import { View } from 'react-native';
import type { TrendEvidence } from '../../domain/nutrition/reviews/trend-evidence';
import { ProgressBar } from '../../ui/controls/ProgressBar';
import { Label } from '../../ui/text/Label';
import { useFilledText } from '../../ui/text/use-filled-text';
import { useTheme } from '../../ui/theme/use-theme';

/**
 * The captions spell out 10 and 6 themselves, in both languages, so they must change together with
 * these two constants.
 */
const NEEDED_FOOD_DAYS = 10;
const NEEDED_WEIGH_INS = 6;

/** How far the user has come towards a first look at the weight's trend. */
export function EvidenceBars({ completeDays, weighInDays }: TrendEvidence) {
  const { success } = useTheme();
  const filled = useFilledText();
  // Capped so that 13 confirmed days read 10 of 10 and fill the bar at 1 rather than 1.3.
  const foodDays = Math.min(completeDays.length, NEEDED_FOOD_DAYS);
  const weighIns = Math.min(weighInDays, NEEDED_WEIGH_INS);
  return (
    <View style={{ gap: 14 }}>
      <View style={{ gap: 6 }}>
        <Label size={15}>
          {filled('أيام أكّدت فيها سجل أكلك: {days} من ١٠', 'Days you confirmed your food log: {days} of 10', {
            days: foodDays,
          })}
        </Label>
        <ProgressBar value={foodDays / NEEDED_FOOD_DAYS} />
      </View>
      <View style={{ gap: 6 }}>
        <Label size={15}>
          {filled('أيام سجّلت فيها وزنك: {days} من ٦', 'Days you logged your weight: {days} of 6', {
            days: weighIns,
          })}
        </Label>
        <ProgressBar value={weighIns / NEEDED_WEIGH_INS} color={success} />
      </View>
    </View>
  );
}
