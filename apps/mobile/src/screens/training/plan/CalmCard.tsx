/*
 * Draws one row with an icon, a title and a line of text, which can also act as a button. Whether
 * it does hangs on one prop, spoken: it gives the press handler its reason to exist, and the role,
 * the label, the disabled state and the chevron all follow from that handler.
 */
import { View } from 'react-native';
import type { AppLink } from '../../../domain/basics/navigation/paths';
import { Pressable } from '../../../ui/controls/Pressable';
import { Section } from '../../../ui/controls/Section';
import { Icon } from '../../../ui/icon/Icon';
import type { IconName } from '../../../ui/icon/mirrored-icon';
import { Row } from '../../../ui/layout/Row';
import { linkTo } from '../../../ui/open-path';
import { Label } from '../../../ui/text/Label';
import { useTheme } from '../../../ui/theme/use-theme';

export type CalmCardProps = {
  readonly icon: IconName;
  readonly title: string;
  readonly body: string;
  /** Of a card that leads to another workout; without it there is nothing to press. */
  readonly spoken?: string | undefined;
  /**
   * Has an effect only together with spoken. Left out, it falls back to '/generate'.
   */
  readonly path?: AppLink | undefined;
};

/** A day without a workout, in one row. */
export function CalmCard({ icon, title, body, spoken, path = '/generate' }: CalmCardProps) {
  const { muted, success, surface2 } = useTheme();
  // The test is for undefined, so a path alone doesn't make the card pressable. With spoken set,
  // linkTo gives the handler; otherwise open stays undefined, and the card has no button role, no
  // label and no chevron.
  const open = spoken === undefined ? undefined : linkTo(path);
  return (
    <Pressable
      role={open && 'button'}
      aria-label={open && spoken}
      disabled={!open}
      testID="training.today"
      onPress={open}
      style={({ pressed }) => pressed && { opacity: 0.8 }}
    >
      <Section>
        <Row>
          <View
            style={{
              alignItems: 'center',
              justifyContent: 'center',
              width: 52,
              height: 52,
              borderRadius: 16,
              backgroundColor: surface2,
            }}
          >
            <Icon name={icon} size={24} color={success} />
          </View>
          <View style={{ flex: 1, gap: 2 }}>
            <Label bold size={20} role="heading">
              {title}
            </Label>
            <Label subtle size={15}>
              {body}
            </Label>
          </View>
          {open && <Icon mirror name="chevron-forward" size={18} color={muted} />}
        </Row>
      </Section>
    </Pressable>
  );
}
