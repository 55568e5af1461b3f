import { spokenLabel } from '@velmo/localisation';
import { useState } from 'react';
import { WHY_COPY, type WhyId } from '../../domain/guide/why-catalog';
import { Pressable } from '../controls/Pressable';
import { Icon } from '../icon/Icon';
import { Row } from '../layout/Row';
import { trackControl } from '../telemetry';
import { Label } from '../text/Label';
import { useTheme } from '../theme/use-theme';
import { useLocaleText } from './use-locale-text';
import { WhySheet, type WhySheetProps } from './WhySheet';

export type WhyLinkProps = {
  readonly id?: WhyId | undefined;
  readonly label?: string | undefined;
  readonly iconOnly?: boolean | undefined;
  /** Does this in place of opening a sheet. */
  readonly onPress?: (() => void) | undefined;
  /** What the sheet shows beside the explanation. */
  readonly sheet?: Omit<WhySheetProps, 'visible' | 'onClose' | 'id'> | undefined;
  readonly testID?: string | undefined;
};

/** A small "Why?" that opens the explanation. */
export function WhyLink({
  id,
  label,
  iconOnly = false,
  onPress,
  sheet,
  testID = id && `why-link.${id}`,
}: WhyLinkProps) {
  const { primary } = useTheme();
  const shown = useLocaleText();
  const [isOpen, setIsOpen] = useState(false);
  const title = label ?? shown(WHY_COPY.link);
  const open = () => {
    trackControl('why_open');
    if (onPress) onPress();
    else setIsOpen(true);
  };
  return (
    <>
      <Pressable
        role="button"
        aria-label={spokenLabel(title)}
        testID={testID}
        hitSlop={10}
        onPress={open}
        style={({ pressed }) => ({
          alignItems: 'center',
          justifyContent: 'center',
          flexShrink: 1,
          minHeight: 44,
          ...(iconOnly && { minWidth: 32 }),
          opacity: pressed ? 0.7 : 1,
        })}
      >
        <Row style={{ gap: 4 }}>
          <Icon name="help-circle" size={iconOnly ? 22 : 18} color={primary} />
          {!iconOnly && (
            <Label size={14} weight="semibold" color={primary} style={{ flexShrink: 1 }}>
              {title}
            </Label>
          )}
        </Row>
      </Pressable>
      {id && !onPress && <WhySheet {...sheet} id={id} visible={isOpen} onClose={() => setIsOpen(false)} />}
    </>
  );
}
