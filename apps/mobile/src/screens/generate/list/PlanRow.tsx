import type { ReactNode } from 'react';
import { useDisplay } from '../../../display/display-context';
import { IconButton } from '../../../ui/controls/IconButton';
import { ExerciseRow } from '../../../ui/plan/ExerciseRow';
import { useTheme } from '../../../ui/theme/use-theme';

export type PlanRowProps = {
  readonly exerciseId: string;
  readonly title: string;
  readonly subtitle: string;
  /** Stands under the subtitle. */
  readonly tag: ReactNode;
  readonly onMenu: () => void;
};

/** A planned exercise. A tap shows how it is done; its menu changes the plan. */
export function PlanRow({ onMenu, ...row }: PlanRowProps) {
  const { text } = useDisplay();
  const { muted } = useTheme();
  return (
    <ExerciseRow
      {...row}
      control={
        <IconButton
          name="ellipsis-vertical"
          label={text('خيارات', 'Options')}
          color={muted}
          onPress={onMenu}
        />
      }
    />
  );
}
