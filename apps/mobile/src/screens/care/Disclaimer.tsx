import { CARE_DISCLAIMER } from '@velmo/training-engine';
import { useState } from 'react';
import { useDisplay } from '../../display/display-context';
import { Pressable } from '../../ui/controls/Pressable';
import { useLocaleText } from '../../ui/guide/use-locale-text';
import { Icon } from '../../ui/icon/Icon';
import { Row } from '../../ui/layout/Row';
import { InfoSheet } from '../../ui/page/InfoSheet';
import { Label } from '../../ui/text/Label';
import { useTheme } from '../../ui/theme/use-theme';

type FullDisclaimerProps = { readonly visible: boolean; readonly onClose: () => void };

/** What care mode is not, in full. */
export function FullDisclaimer({ visible, onClose }: FullDisclaimerProps) {
  const { text } = useDisplay();
  const shown = useLocaleText();
  return (
    <InfoSheet
      visible={visible}
      title={text('ده مش علاج', 'This is not treatment')}
      lines={[shown(CARE_DISCLAIMER)]}
      onClose={onClose}
    />
  );
}

/** Ends the views of care mode, and the agreement to it. */
export function DisclaimerLine() {
  const { text } = useDisplay();
  const { muted } = useTheme();
  const [isOpen, setIsOpen] = useState(false);
  const line = text(
    'وضع العناية مش علاج ومش تشخيص. اقرا الكلام كله',
    'Care mode is not treatment or a diagnosis. Read the full text',
  );
  return (
    <>
      <Pressable
        role="button"
        aria-label={line}
        onPress={() => setIsOpen(true)}
        style={({ pressed }) => ({ justifyContent: 'center', minHeight: 48, opacity: pressed ? 0.7 : 1 })}
      >
        <Row style={{ gap: 8 }}>
          <Icon name="shield-checkmark" size={18} color={muted} />
          <Label subtle size={13} style={{ flex: 1 }}>
            {line}
          </Label>
        </Row>
      </Pressable>
      <FullDisclaimer visible={isOpen} onClose={() => setIsOpen(false)} />
    </>
  );
}
