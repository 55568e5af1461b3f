import type { CareMode } from '@velmo/contracts';
import { countMessage, interpolateMessage } from '@velmo/localisation';
import {
  CARE_ADVANCE_MIN_DAYS,
  CARE_ADVANCE_MIN_SESSIONS,
  CARE_GREEN_MAX_PAIN,
  isShortOnChair,
} from '@velmo/training-engine';
import type { ReactNode } from 'react';
import { useDisplay } from '../../../display/display-context';
import { CarePainTrendCard } from '../../../ui/care/CarePainTrendCard';
import { CareReferralNotices } from '../../../ui/care/CareReferralNotices';
import { StopCard } from '../../../ui/care/StopCard';
import { useAdaptiveLimits } from '../../../ui/care/use-adaptive-limits';
import { useIsPaused } from '../../../ui/care/use-care-advice';
import { Button } from '../../../ui/controls/Button';
import { TextLink } from '../../../ui/controls/TextLink';
import { ToggleRow } from '../../../ui/controls/ToggleRow';
import { WhyLink } from '../../../ui/guide/WhyLink';
import { Row } from '../../../ui/layout/Row';
import { RowGroup } from '../../../ui/menu/NavRow';
import { Label } from '../../../ui/text/Label';
import { AreaCard } from '../area/AreaCard';
import { CarePage } from '../CarePage';
import { PauseNotice } from '../PauseNotice';
import { More } from './More';
import { TodayCard } from './TodayCard';

export type CareHomeProps = {
  readonly care: CareMode;
  /** At the end of the page's title. */
  readonly action: ReactNode;
  /** Asks the safety questions again. */
  readonly onRescreen: () => void;
};

/** Today's session and the areas looked after; or that all waits for a doctor. */
export function CareHome({ care, action, onRescreen }: CareHomeProps) {
  const { text } = useDisplay();
  const isPaused = useIsPaused(care);
  return (
    <CarePage action={action} contentKey="home">
      {isPaused ? (
        <PauseNotice>
          <Button
            secondary
            icon="refresh"
            title={text('دكتور كشف عليّا، اسألني تاني', 'A doctor has checked me. Ask me the questions again')}
            onPress={onRescreen}
          />
          <TextLink
            role="button"
            tone="muted"
            title={text('دُست بالغلط؟ جاوب على الأسئلة تاني', 'Tapped by mistake? Answer the questions again')}
            onPress={onRescreen}
          />
        </PauseNotice>
      ) : (
        <>
          <TodayCard care={care} />
          <SeatedSwitch care={care} />
          {/* Each session asks for a new sign before it begins; nobody has to pass a red card on the way to it. */}
          <StopCard areas={care.areas} />
          <CareReferralNotices onRescreen={onRescreen} />
        </>
      )}
      <AreasHead />
      {care.areas.map((area) => (
        <AreaCard key={area} area={area} care={care} />
      ))}
      <CarePainTrendCard />
      <More care={care} />
    </CarePage>
  );
}

/** Whoever simply wants to sit needn't look for it among what a body can't do. */
function SeatedSwitch({ care }: Pick<CareHomeProps, 'care'>) {
  const { text } = useDisplay();
  const { limits, change } = useAdaptiveLimits();
  return (
    <RowGroup>
      <ToggleRow
        icon="accessibility"
        title={text('بتمرن على كرسي (متحرك أو عادي)', 'I train sitting down (wheelchair or chair)')}
        subtitle={
          isShortOnChair(care)
            ? text(
                'التمارين اللي تنفع على الكرسي أقل. لو النزول على الأرض بس اللي صعب، اعمل جلستك العادية على السرير.',
                'A chair leaves fewer exercises for what hurts. If only getting down to the floor is difficult, do your usual session on a bed.',
              )
            : undefined
        }
        value={limits.seatedOnly}
        onValueChange={(isOn) => change('seatedOnly', isOn)}
      />
    </RowGroup>
  );
}

function AreasHead() {
  const { locale, text } = useDisplay();
  const tip = text(
    'بتطلع مرحلة بعد {sessions} و{days} على الأقل، لو الألم فضل {pain} من ١٠ أو أقل. ولو زاد، بنقترح ترجع مرحلة.',
    'You move up a stage after at least {sessions} and {days} with pain no higher than {pain} out of 10. If your pain rises, we suggest going back a stage.',
  );
  const values = {
    sessions: countMessage('sessions', CARE_ADVANCE_MIN_SESSIONS, locale),
    days: countMessage('days', CARE_ADVANCE_MIN_DAYS, locale),
    pain: CARE_GREEN_MAX_PAIN,
  };
  return (
    <Row style={{ justifyContent: 'space-between', marginTop: 6 }}>
      <Label bold size={20} role="heading" style={{ flexShrink: 1 }}>
        {text('المناطق اللي بنعتني بيها', 'Body areas you look after')}
      </Label>
      <WhyLink
        id="careStages"
        label={text('المراحل دي إيه؟', 'What are the stages?')}
        sheet={{ tip: interpolateMessage(tip, values, locale) }}
      />
    </Row>
  );
}
