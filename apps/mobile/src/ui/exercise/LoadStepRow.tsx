import type { EquipmentProfile } from '@velmo/contracts';
import { interpolateMessage, number, spokenLabel } from '@velmo/localisation';
import { FREE_WEIGHT_STEP_KG } from '@velmo/training-engine';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { unitWord } from '../../domain/basics/units/load-units';
import { POUND_STEPS, placeLoadSteps } from '../../domain/person/places/load-steps';
import { useAppState } from '../../store/app-context';
import { Pill } from '../controls/Pill';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';

export type LoadStepRowProps = {
  readonly equipment: EquipmentProfile;
  /** Stands before the words: a picture. */
  readonly leading?: ReactNode;
};

/** Tells by how much loads go up at a place. */
export function LoadStepRow({ equipment, leading }: LoadStepRowProps) {
  const { locale, name, text } = useDisplay();
  const inPounds = useAppState(({ unit }) => unit) === 'lb';
  const steps = placeLoadSteps(equipment);
  const written = (kg: number) => `${number(kg, locale, 2)} ${unitWord('kg', text)}`;
  const values = {
    bar: written(steps.bar),
    dumbbell: written(steps.dumbbell),
    stack: written(steps.stack),
    free: written(FREE_WEIGHT_STEP_KG),
  };
  const inKilograms = interpolateMessage(
    steps.changePlates && steps.bar < FREE_WEIGHT_STEP_KG
      ? text(
          'عندك طارات فكّة، فالوزن بيزيد في البار {bar} بدل {free}، وفي الدمبل {dumbbell}، وفي الكيبل والأجهزة {stack}.',
          'You have small plates, so bars go up by {bar} instead of {free}. Dumbbells go up by {dumbbell}, cables and machines by {stack}.',
        )
      : text(
          'الوزن بيزيد في البار {bar}، وفي الدمبل {dumbbell}، وفي الكيبل والأجهزة {stack}.',
          'Barbell weights go up by {bar}, dumbbells by {dumbbell}, cables and machines by {stack}.',
        ),
    values,
    locale,
  );
  const explanation = inPounds ? name(POUND_STEPS) : inKilograms;
  const title = text('خطوة زيادة الوزن', 'Weight step');
  return (
    <Row
      accessible
      role="group"
      aria-label={spokenLabel(`${title}: ${explanation}`)}
      style={{ minHeight: 56, paddingVertical: 6 }}
    >
      {leading}
      <View style={{ flex: 1, gap: 2 }}>
        <Label weight="medium">{title}</Label>
        <Label subtle size={14}>
          {explanation}
        </Label>
      </View>
      <Pill tone="success" title={inPounds ? text('٥ رطل', '5 lb') : values.bar} />
    </Row>
  );
}
