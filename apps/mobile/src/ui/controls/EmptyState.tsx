import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Icon } from '../icon/Icon';
import type { IconName } from '../icon/mirrored-icon';
import { Label } from '../text/Label';
import { useTheme } from '../theme/use-theme';
import { Section } from './Section';

export type EmptyStateProps = {
  readonly icon: IconName;
  readonly title: string;
  readonly body?: string | undefined;
  readonly children?: ReactNode;
};

/** Stands where there is nothing to show yet. */
export function EmptyState({ icon, title, body, children }: EmptyStateProps) {
  const { primary, soft } = useTheme();
  return (
    <Section style={{ alignItems: 'center', paddingVertical: 28 }}>
      <View
        style={{
          alignItems: 'center',
          justifyContent: 'center',
          width: 64,
          height: 64,
          borderRadius: 32,
          backgroundColor: soft,
        }}
      >
        <Icon name={icon} size={30} color={primary} />
      </View>
      <Label bold center size={18}>
        {title}
      </Label>
      {body && (
        <Label center subtle>
          {body}
        </Label>
      )}
      {children}
    </Section>
  );
}
