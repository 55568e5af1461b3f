import type { CareArea } from '@velmo/contracts';
import { countMessage, interpolateMessage } from '@velmo/localisation';
import { CARE_ADVANCE_MIN_SESSIONS, CARE_PROGRAMS, type CareStage } from '@velmo/training-engine';
import { useDisplay } from '../../../display/display-context';
import { useChangeStage } from '../../../ui/care/use-change-stage';
import { Chip } from '../../../ui/controls/Chip';
import { Section } from '../../../ui/controls/Section';
import { useLocaleText } from '../../../ui/guide/use-locale-text';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';

const STAGES: readonly CareStage[] = [1, 2, 3];

/** For whom a professional told which stage to train. */
export function ChangeStage({ area, stage }: { readonly area: CareArea; readonly stage: CareStage }) {
  const { locale, text } = useDisplay();
  const shown = useLocaleText();
  const change = useChangeStage(area, stage);
  const template = text(
    'لو مختص نصحك بكده • كل مرحلة {sessions} على الأقل',
    'If your doctor or physiotherapist advised it • at least {sessions} per stage',
  );
  const sessions = countMessage('sessions', CARE_ADVANCE_MIN_SESSIONS, locale);
  return (
    <Section>
      <Label weight="semibold" role="heading">
        {text('غيّر المرحلة بنفسك', 'Change the stage yourself')}
      </Label>
      <Label subtle size={14}>
        {interpolateMessage(template, { sessions }, locale)}
      </Label>
      <Row wrap>
        {STAGES.map((each) => (
          <Chip
            key={each}
            title={shown(CARE_PROGRAMS[area].stages[each].title)}
            selected={each === stage}
            onPress={() => change(each)}
          />
        ))}
      </Row>
    </Section>
  );
}
