import { number } from '@velmo/localisation';
import { useDisplay } from '../../../display/display-context';
import type { LadderStanding } from '../../../domain/training/style/ladder-standing';
import { MiniStat } from '../../../ui/controls/MiniStat';
import { Row } from '../../../ui/layout/Row';

export type FiguresProps = {
  readonly standing: LadderStanding;
  /** How many are chosen. */
  readonly skills: number;
};

export function Figures({ standing, skills }: FiguresProps) {
  const { locale, text } = useDisplay();
  const figures = [
    { label: text('سلالم التمارين', 'Ladders'), value: standing.ladders.length },
    { label: text('مستويات جديدة', 'New levels'), value: standing.levelledUp },
    { label: text('المهارات', 'Skills'), value: skills },
  ];
  return (
    <Row style={{ alignItems: 'flex-start', flexWrap: 'wrap' }}>
      {figures.map(({ label, value }) => (
        <MiniStat key={label} size={28} label={label} value={number(value, locale)} />
      ))}
    </Row>
  );
}
