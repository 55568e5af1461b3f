import type { CareArea, CareMode } from '@velmo/contracts';
import { CARE_PROGRAMS, careStage } from '@velmo/training-engine';
import { router } from 'expo-router';
import type { ReactNode } from 'react';
import { useDisplay } from '../../../display/display-context';
import { AdviceBox } from '../../../ui/care/AdviceBox';
import { Section } from '../../../ui/controls/Section';
import { TextLink } from '../../../ui/controls/TextLink';
import { useLocaleText } from '../../../ui/guide/use-locale-text';
import { Label } from '../../../ui/text/Label';
import { useBackButton } from '../../../ui/use-back-button';
import { CarePage } from '../CarePage';
import { StartCareButton, useCanStartCare } from '../StartCareButton';
import { AdvanceChecklist } from './AdvanceChecklist';
import { ChangeStage } from './ChangeStage';
import { StageDrills } from './StageDrills';
import { StageStepper } from './StageStepper';

export type AreaDetailProps = {
  readonly area: CareArea;
  readonly care: CareMode;
  /** At the end of the page's title. */
  readonly action: ReactNode;
};

/** One area: where it stands, what comes next, and its drills. */
export function AreaDetail({ area, care, action }: AreaDetailProps) {
  const { rtl, text } = useDisplay();
  const shown = useLocaleText();
  const stage = careStage(care, area);
  const { stages, title } = CARE_PROGRAMS[area];
  const toAreas = () => router.setParams({ area: undefined });
  useBackButton(true, toAreas);
  const canStart = useCanStartCare(care);
  return (
    <CarePage action={action} contentKey={area} dock={canStart && <StartCareButton care={care} />}>
      <TextLink
        atStart
        role="button"
        icon={rtl ? 'arrow-forward' : 'arrow-back'}
        title={text('مناطق جسمك', 'Your body areas')}
        onPress={toAreas}
      />
      <Section>
        <Label bold size={22} role="heading">
          {shown(title)}
        </Label>
        <StageStepper area={area} stage={stage} />
        <Label size={15}>{shown(stages[stage].goal)}</Label>
        <AdviceBox area={area} care={care} />
      </Section>
      <AdvanceChecklist area={area} />
      <StageDrills area={area} stage={stage} />
      <ChangeStage area={area} stage={stage} />
    </CarePage>
  );
}
