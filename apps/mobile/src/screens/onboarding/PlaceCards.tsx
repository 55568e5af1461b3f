/*
 * Draws the training places as a single-choice group of cards. The choice belongs to the parent:
 * `place` comes in, a tap hands the card's id to `onChoose`, and nothing is kept here. The places
 * for the style come first and the chosen one is appended, then the Set drops a repeat. So a
 * choice the style doesn't list still shows, selected, as the last card, while a listed one keeps
 * its position.
 */
import type { TrainingStyle } from '@velmo/contracts';
import type { EquipmentTemplate } from '@velmo/exercise-catalog';
import { Fragment } from 'react';
import { useDisplay } from '../../display/display-context';
import { placesFor } from '../../domain/guide/onboarding/place';
import { locationTemplate } from '../../domain/person/places/location-templates';
import { ChoiceCard } from '../../ui/controls/ChoiceCard';
import { RadioGroup } from '../../ui/controls/RadioGroup';
import { OwnWeightsInLine } from '../../ui/places/OwnWeights';

export type PlaceCardsProps = {
  readonly style: TrainingStyle;
  /**
   * Undefined until a place is chosen: then no card is selected and nothing is appended.
   */
  readonly place: EquipmentTemplate | undefined;
  readonly onChoose: (place: EquipmentTemplate) => void;
};

/** The kinds of place, those of the user's style first. A home's weights are asked for right below it. */
export function PlaceCards({ style, place, onChoose }: PlaceCardsProps) {
  const { text } = useDisplay();
  return (
    <RadioGroup label={text('المكان', 'Place')}>
      {[...new Set([...placesFor(style), ...(place ? [place] : [])])]
        .map(locationTemplate)
        .map(({ id, icon, ar, en, noteAr, noteEn }) => (
          <Fragment key={id}>
            <ChoiceCard
              compact
              icon={icon}
              title={text(ar, en)}
              subtitle={text(noteAr, noteEn)}
              selected={id === place}
              onPress={() => onChoose(id)}
            />
            {id === place && <OwnWeightsInLine />}
          </Fragment>
        ))}
    </RadioGroup>
  );
}
