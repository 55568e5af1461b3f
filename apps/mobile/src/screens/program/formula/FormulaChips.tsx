import type { ReactNode } from 'react';
import type { FormulaPatch } from '../../../domain/program/formula-choices';
import { Chip } from '../../../ui/controls/Chip';
import { GroupLabel } from '../../../ui/controls/GroupLabel';
import { Row } from '../../../ui/layout/Row';

export type FormulaChip = {
  readonly title: string;
  readonly selected: boolean;
  readonly patch: FormulaPatch;
};

export type FormulaChipsProps = {
  readonly title: string;
  /** Stands beside the title. */
  readonly why?: ReactNode;
  readonly chips: readonly FormulaChip[];
  readonly change: (patch: FormulaPatch) => void;
};

/** One number of the formula, as chips that are saved at once. */
export function FormulaChips({ title, why, chips, change }: FormulaChipsProps) {
  return (
    <>
      <Row style={{ flexWrap: 'wrap', justifyContent: 'space-between', gap: 8 }}>
        <GroupLabel>{title}</GroupLabel>
        {why}
      </Row>
      <Row style={{ flexWrap: 'wrap', gap: 8 }}>
        {chips.map((chip) => (
          <Chip
            key={chip.title}
            title={chip.title}
            selected={chip.selected}
            onPress={() => change(chip.patch)}
          />
        ))}
      </Row>
    </>
  );
}
