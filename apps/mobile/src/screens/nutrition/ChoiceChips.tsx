import { Chip } from '../../ui/controls/Chip';
import type { IconName } from '../../ui/icon/mirrored-icon';
import { Row } from '../../ui/layout/Row';

export type Choice<Id> = { readonly id: Id; readonly title: string; readonly icon?: IconName | undefined };

type ChoiceChipsProps<Id> = {
  readonly choices: readonly Choice<Id>[];
  readonly isChosen: (id: Id) => boolean;
  readonly onPress: (id: Id) => void;
};

/** Choices in lines that wrap. Whether one holds or several do is up to their owner. */
export const ChoiceChips = <Id extends string | number | undefined>({
  choices,
  isChosen,
  onPress,
}: ChoiceChipsProps<Id>) => (
  <Row wrap>
    {choices.map(({ id, title, icon }) => (
      <Chip key={String(id)} title={title} icon={icon} selected={isChosen(id)} onPress={() => onPress(id)} />
    ))}
  </Row>
);
