/*
 * A titled row of chips where each chip carries the patch it stands for. The component keeps no
 * state: the caller works out which chip is selected, and a press hands that chip's patch to
 * change as it is.
 */
import type { ReactNode } from 'react';
import type { FormulaPatch } from '../../../domain/training/program/formula-choices';
import { Chip } from '../../../ui/controls/Chip';
import { GroupLabel } from '../../../ui/controls/GroupLabel';
import { Row } from '../../../ui/layout/Row';

export type FormulaChip = {
  /**
   * Also the React key, so titles must differ within one group.
   */
  readonly title: string;
  /**
   * Nothing here enforces a single selection; the caller's conditions have to exclude each other.
   */
  readonly selected: boolean;
  /**
   * A key set to undefined is passed on too, which is how a chip such as Auto clears a stored
   * value.
   */
  readonly patch: FormulaPatch;
};

export type FormulaChipsProps = {
  readonly title: string;
  /** Stands beside the title. */
  readonly why?: ReactNode;
  /**
   * Shown in the order given.
   */
  readonly chips: readonly FormulaChip[];
  readonly change: (patch: FormulaPatch) => void;
};

/** One number of the formula, as chips that are saved at once. */
export function FormulaChips({ title, why, chips, change }: FormulaChipsProps) {
  return (
    <>
      <Row wrap style={{ justifyContent: 'space-between' }}>
        <GroupLabel>{title}</GroupLabel>
        {why}
      </Row>
      <Row wrap>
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
