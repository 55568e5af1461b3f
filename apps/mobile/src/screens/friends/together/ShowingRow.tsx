import { useDisplay } from '../../../display/display-context';
import { ToggleRow } from '../../../ui/controls/ToggleRow';

/** Whether the user shows their sets to those who train with them. */
export type Showing = {
  readonly isShowing: boolean;
  readonly onShowing: (isShowing: boolean) => void;
};

export function ShowingRow({ isShowing, onShowing }: Showing) {
  const { text } = useDisplay();
  return (
    <ToggleRow
      title={text('شارك عدد المجموعات اللي خلّصتها', 'Share my set count')}
      value={isShowing}
      onValueChange={onShowing}
    />
  );
}
