/*
 * The settings held in the given formula are listed as bullet lines, with a button that leads to
 * the coach and one that resets them. When describeFormulaChange gives no lines, both the heading
 * and the reset button disappear, as there is nothing to list or undo, and the coach button
 * remains.
 */
import type { TrainingFormula } from '@velmo/contracts';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { describeFormulaChange } from '../../../domain/coach/lines/formula-lines';
import { Button } from '../../../ui/controls/Button';
import { GroupLabel } from '../../../ui/controls/GroupLabel';
import { Row } from '../../../ui/layout/Row';
import { linkTo } from '../../../ui/open-path';
import { Label } from '../../../ui/text/Label';

/**
 * The formula passed here should be the saved one, not the resolved one, or defaults would be
 * listed as the user's own settings.
 */
export type CurrentSettingsProps = { readonly formula: TrainingFormula; readonly onReset: () => void };

/** All that the user's formula sets, wherever that was chosen. */
export function CurrentSettings({ formula, onReset }: CurrentSettingsProps) {
  const { name, text } = useDisplay();
  // The finished text also serves as the React key below, so two settings must not produce the
  // same line.
  const lines = describeFormulaChange(formula).map((line) => `• ${name(line)}`);
  return (
    <>
      {lines.length > 0 && (
        <View style={{ gap: 4 }}>
          <GroupLabel>{text('إعداداتك الحالية', 'Your current settings')}</GroupLabel>
          {lines.map((line) => (
            <Label key={line} subtle size={14}>
              {line}
            </Label>
          ))}
        </View>
      )}
      <Row wrap>
        <Button
          compact
          secondary
          icon="chatbubble"
          title={text('قول لكيفو يغيّرها', 'Change settings with Kivo')}
          onPress={linkTo('/coach')}
        />
        {lines.length > 0 && (
          <Button
            compact
            secondary
            icon="refresh"
            title={text('رجّع الافتراضي', 'Reset to defaults')}
            onPress={onReset}
          />
        )}
      </Row>
    </>
  );
}
