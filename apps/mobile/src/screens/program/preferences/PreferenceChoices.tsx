/*
 * Draws a labelled radio group with a card for each choice. It keeps no state: the parent passes
 * the chosen `value`, gets the tapped id through `onChoose`, and has to pass the new value back
 * for the selection to move.
 */
import type { LocalizedText } from '@velmo/contracts';
import { useDisplay } from '../../../display/display-context';
import { ChoiceCard } from '../../../ui/controls/ChoiceCard';
import { GroupLabel } from '../../../ui/controls/GroupLabel';
import { RadioGroup } from '../../../ui/controls/RadioGroup';
import type { IconName } from '../../../ui/icon/mirrored-icon';

type Choice<Id extends string> = {
  readonly id: Id;
  readonly icon: IconName;
  readonly title: LocalizedText;
  readonly subtitle: LocalizedText;
};

/**
 * `Id` ties the choices, the value and the callback together, so a caller with the ids of its own
 * list gets exactly those back in `onChoose`, without a cast. A `value` that matches no choice
 * leaves every card unselected.
 */
export type PreferenceChoicesProps<Id extends string> = {
  readonly title: string;
  readonly choices: readonly Choice<Id>[];
  readonly value: Id;
  readonly onChoose: (id: Id) => void;
};

/** A few ways, each with what it means. */
export function PreferenceChoices<Id extends string>({
  title,
  choices,
  value,
  onChoose,
}: PreferenceChoicesProps<Id>) {
  const { name } = useDisplay();
  return (
    <>
      <GroupLabel>{title}</GroupLabel>
      <RadioGroup label={title} style={{ gap: 4 }}>
        {choices.map((choice) => (
          <ChoiceCard
            key={choice.id}
            compact
            icon={choice.icon}
            title={name(choice.title)}
            subtitle={name(choice.subtitle)}
            selected={choice.id === value}
            onPress={() => onChoose(choice.id)}
          />
        ))}
      </RadioGroup>
    </>
  );
}
