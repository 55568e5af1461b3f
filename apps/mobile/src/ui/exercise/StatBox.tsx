import { MiniStat } from '../controls/MiniStat';
import type { IconName } from '../icon/mirrored-icon';
import { useTheme } from '../theme/use-theme';

export type StatBoxProps = {
  readonly icon: IconName;
  /** Of the glyph. */
  readonly color: string;
  readonly value: string;
  readonly label: string;
};

/** A figure of a workout or an exercise on a tile of its own. Tiles share their row equally. */
export function StatBox(stat: StatBoxProps) {
  const { surface } = useTheme();
  return <MiniStat {...stat} ground={surface} />;
}
