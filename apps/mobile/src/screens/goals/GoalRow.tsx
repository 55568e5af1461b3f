import { spokenLabel } from '@velmo/localisation';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { IconButton } from '../../ui/controls/IconButton';
import { ProgressBar } from '../../ui/controls/ProgressBar';
import { Row } from '../../ui/layout/Row';
import { Label } from '../../ui/text/Label';
import { accentInk } from '../../ui/theme/edges';
import { useTheme } from '../../ui/theme/use-theme';

export type GoalRowProps = {
  /** Stands before the title. */
  readonly picture?: ReactNode;
  readonly title: string;
  readonly value: number;
  readonly target: number;
  readonly valueLabel: string;
  readonly caption: string;
  /** A paused one shows no progress. */
  readonly state: 'active' | 'reached' | 'missed' | 'paused';
  readonly removeLabel: string;
  readonly onRemove: () => void;
};

/** Something that the user aims at, and how far it is. */
export function GoalRow({
  picture,
  title,
  value,
  target,
  valueLabel,
  caption,
  state,
  removeLabel,
  onRemove,
}: GoalRowProps) {
  const theme = useTheme();
  const isPaused = state === 'paused';
  const shown = state === 'reached' ? `✓ ${title}` : title;
  const color = {
    active: accentInk(theme),
    reached: theme.success,
    missed: theme.muted,
    paused: theme.muted,
  }[state];
  return (
    <View style={{ gap: 8 }}>
      <Row style={{ gap: 10 }}>
        {picture}
        <Label weight="semibold" style={{ flex: 1 }}>
          {shown}
        </Label>
        <IconButton
          name="trash-outline"
          size={20}
          color={theme.muted}
          label={`${removeLabel}: ${title}`}
          onPress={onRemove}
        />
      </Row>
      <View
        accessible
        role="group"
        aria-label={spokenLabel(shown, ...(isPaused ? [] : [valueLabel]), caption)}
        style={{ gap: 6 }}
      >
        {!isPaused && (
          <>
            <ProgressBar value={value / target} color={color} />
            <Label size={14} weight="medium">
              {valueLabel}
            </Label>
          </>
        )}
        <Label subtle size={13}>
          {caption}
        </Label>
      </View>
    </View>
  );
}
