import { View } from 'react-native';
import type { MascotMood } from '../../domain/basics/mascot-moods';
import type { EmptyStateCopy } from '../../domain/guide/empty-states';
import { LitMascot } from '../coach/LitMascot';
import { Button } from '../controls/Button';
import { Section } from '../controls/Section';
import { IconDisc } from '../icon/IconDisc';
import type { IconName } from '../icon/mirrored-icon';
import { Label } from '../text/Label';
import { useKivoOn } from './persona';
import { useLocaleText } from './use-locale-text';

/** What is given beside `copy` wins over it. A button shows once there is something that it does. */
export type EmptyStateProps = {
  readonly copy?: EmptyStateCopy | undefined;
  readonly mood?: MascotMood | undefined;
  /** Stands in for the coach where his persona is off. */
  readonly icon?: IconName | undefined;
  readonly title?: string | undefined;
  readonly body?: string | undefined;
  readonly primary?: string | undefined;
  readonly onPrimary?: (() => void) | undefined;
  readonly secondary?: string | undefined;
  readonly onSecondary?: (() => void) | undefined;
  /** The page has its own loud button: this one repeats it. */
  readonly isQuiet?: boolean | undefined;
  readonly testID?: string | undefined;
};

/** Where there is nothing to show yet, the coach says what will be here, and what brings it. */
export function EmptyState({
  copy,
  mood = copy?.mood ?? 'idle',
  icon = 'sparkles',
  title,
  testID = 'empty-state',
  onPrimary,
  onSecondary,
  isQuiet = false,
  ...given
}: EmptyStateProps) {
  const shown = useLocaleText();
  const isKivoOn = useKivoOn();
  const textOf = (part: 'body' | 'primary' | 'secondary') =>
    given[part] ?? (copy?.[part] && shown(copy[part]));
  const [body, primary, secondary] = [textOf('body'), textOf('primary'), textOf('secondary')];
  return (
    <Section style={{ alignItems: 'center', gap: 12, paddingVertical: 24 }}>
      <View testID={testID} style={{ alignItems: 'center', gap: 12, width: '100%' }}>
        {isKivoOn ? (
          <LitMascot mood={mood} size={96} interactive={false} animated={false} />
        ) : (
          <IconDisc name={icon} size={64} iconSize={30} />
        )}
        {title && (
          <Label bold center size={18}>
            {title}
          </Label>
        )}
        {body && (
          <Label center subtle={title !== undefined}>
            {body}
          </Label>
        )}
        {primary && onPrimary && (
          <Button
            secondary={isQuiet}
            title={primary}
            testID="empty-state.primary"
            style={{ alignSelf: 'stretch' }}
            onPress={onPrimary}
          />
        )}
        {secondary && onSecondary && (
          <Button compact variant="ghost" title={secondary} onPress={onSecondary} />
        )}
      </View>
    </Section>
  );
}
