/*
 * Explains a day's calorie target in a sheet: the rows of the sum, a protein tip for some targets,
 * and at the end where the number comes from and a button to change it. App state is read only
 * while the sheet is visible, and `targetWhy` turns it into one `why` object. Title, rows, tip and
 * `Origin` all draw from that object, so they agree with each other.
 */
import { number } from '@velmo/localisation';
import { useMemo } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { type TargetWhy, targetWhy } from '../../domain/nutrition/targets/target-why';
import {
  targetFloorLine,
  targetRows,
  targetSourceLine,
} from '../../domain/nutrition/targets/target-why-texts';
import { useAppState } from '../../store/app-context';
import { Button } from '../controls/Button';
import { WhySheet } from '../guide/WhySheet';
import { Icon } from '../icon/Icon';
import { Row } from '../layout/Row';
import { openPath } from '../open-path';
import { useLastKnown } from '../page/use-last-known';
import { Label } from '../text/Label';
import { useFilledText } from '../text/use-filled-text';
import { useTheme } from '../theme/use-theme';

export type TargetWhySheetProps = {
  readonly visible: boolean;
  readonly onClose: () => void;
  /** The day whose target is explained. */
  readonly day: string;
};

/** Why a day has so many calories. The sum is made when the sheet opens. */
export function TargetWhySheet({ visible, onClose, day }: TargetWhySheetProps) {
  const { locale, text } = useDisplay();
  const filled = useFilledText();
  const unit = useAppState((whole) => whole.unit);
  // While the sheet is closed this selects undefined, so changes in the store don't set off the
  // sum below.
  const state = useAppState((whole) => (visible ? whole : undefined));
  // The sum is made again when the state or the day changes, not at each render. The current time
  // is read inside the memo, so the passing of time alone doesn't renew it.
  const why = useLastKnown(
    useMemo(() => state && targetWhy(state, day, new Date().toISOString()), [state, day]),
  );
  // This calls hooks, so it has to stay above the early return: React needs the same hooks in the
  // same order at each render.
  const tip = useProteinTip(why);
  if (!why) return null;
  const kcal = number(why.target, locale);
  return (
    <WhySheet
      id="targets"
      testID="food.why-target-sheet"
      visible={visible}
      title={filled('ليه {kcal} سعرة؟', 'Why {kcal} kcal?', { kcal })}
      numbers={targetRows(why, text, locale, unit)}
      tip={tip}
      extra={<Origin why={why} onClose={onClose} />}
      onClose={onClose}
    />
  );
}

/**
 * Gives a tip only for a `smart` target, the kind whose protein per kilogram is read here. The
 * sentence about keeping muscle is for the goal `lose`; other goals get the plain figure.
 */
function useProteinTip(why: TargetWhy | undefined): string | undefined {
  const { locale } = useDisplay();
  const filled = useFilledText();
  // This also covers a `why` that is still undefined. It stands after the hooks so that they run
  // either way.
  if (why?.kind !== 'smart') return undefined;
  const grams = { grams: number(why.proteinGPerKg, locale, 1) };
  return why.goal === 'lose'
    ? filled(
        'البروتين طول ما وزنك بينزل: {grams} جم لكل كيلو من وزنك، عشان تحافظ على عضلك.',
        'Protein: {grams} g per kg of your weight while you lose weight, to keep your muscle.',
        grams,
      )
    : filled('البروتين: {grams} جم لكل كيلو من وزنك.', 'Protein: {grams} g per kg of your weight.', grams);
}

/** Whose number it is, how low it may go, and where it is changed. */
function Origin({ why, onClose }: { readonly why: TargetWhy; readonly onClose: () => void }) {
  const { locale, text } = useDisplay();
  const source = targetSourceLine(why, text);
  const floor = targetFloorLine(why, text, locale);
  // A `default` target leads to the setup, where details are added; any other kind leads to the
  // targets themselves. The button's title follows the same test, so change both together.
  const path = why.kind === 'default' ? '/nutrition-setup' : '/nutrition-targets';
  return (
    <View style={{ gap: 14 }}>
      {source !== '' && <Label>{source}</Label>}
      {floor && <Floor>{floor}</Floor>}
      <Button
        secondary
        icon="create-outline"
        testID="food.why-target.edit"
        title={
          why.kind === 'default'
            ? text('كمّل بياناتي', 'Add my details')
            : text('عدّل أهدافك', 'Edit my targets')
        }
        onPress={() => {
          // The sheet is told to close before the other page opens, so that it isn't left standing
          // over that page.
          onClose();
          openPath(path);
        }}
      />
    </View>
  );
}

function Floor({ children }: { readonly children: string }) {
  const { success } = useTheme();
  return (
    <Row style={{ gap: 10, padding: 12, borderWidth: 1.5, borderColor: success, borderRadius: 14 }}>
      <Icon name="shield-checkmark" size={20} color={success} />
      <Label size={15} style={{ flex: 1 }}>
        {children}
      </Label>
    </Row>
  );
}
