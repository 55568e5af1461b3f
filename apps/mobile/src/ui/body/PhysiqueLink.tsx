import { spokenLabel } from '@velmo/localisation';
import { View } from 'react-native';
import { Pressable } from '../controls/Pressable';
import { Section } from '../controls/Section';
import { Icon } from '../icon/Icon';
import type { IconName } from '../icon/mirrored-icon';
import { Row } from '../layout/Row';
import { openPath } from '../open-path';
import { Label } from '../text/Label';
import { useTheme } from '../theme/use-theme';

export type PhysiqueLinkProps = {
  readonly title: string;
  readonly line: string;
  readonly icon?: IconName | undefined;
  /** There is a reason to go there now. */
  readonly raised?: boolean | undefined;
  /** The reason is that the user has grown stronger. */
  readonly growth?: boolean | undefined;
  /** The screen that the user comes from. */
  readonly from?: string | undefined;
};

/** Leads to the check-in with photos of the body. */
export function PhysiqueLink({
  title,
  line,
  growth = false,
  icon = growth ? 'trending-up' : 'body',
  raised = false,
  from,
}: PhysiqueLinkProps) {
  const { muted, primary, success } = useTheme();
  return (
    <Pressable
      role="button"
      aria-label={spokenLabel(title, line)}
      onPress={() => openPath('/physique', from === undefined ? undefined : { from })}
      style={({ pressed }) => pressed && { opacity: 0.85 }}
    >
      <Section tone={raised ? 'raised' : 'surface'}>
        <Row>
          <Icon name={icon} size={24} color={growth ? success : primary} />
          <View style={{ flex: 1, gap: 2 }}>
            <Label weight="semibold">{title}</Label>
            <Label subtle size={14}>
              {line}
            </Label>
          </View>
          <Icon mirror name="chevron-forward" size={18} color={muted} />
        </Row>
      </Section>
    </Pressable>
  );
}
