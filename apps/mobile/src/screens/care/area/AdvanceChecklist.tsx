import type { CareArea } from '@velmo/contracts';
import { interpolateMessage, number, spokenLabel } from '@velmo/localisation';
import {
  CARE_ADVANCE_MIN_DAYS,
  CARE_ADVANCE_MIN_SESSIONS,
  CARE_GREEN_MAX_PAIN,
  completedCareSessions,
} from '@velmo/training-engine';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { useAppState } from '../../../store/app-context';
import { useCareAdvice } from '../../../ui/care/use-care-advice';
import { SectionTitle } from '../../../ui/controls/SectionTitle';
import { Icon } from '../../../ui/icon/Icon';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';
import { useTheme } from '../../../ui/theme/use-theme';

/** What the next stage asks for, and what of it is done. The last stage has no next one. */
export function AdvanceChecklist({ area }: { readonly area: CareArea }) {
  const { locale, text } = useDisplay();
  const careCheckIns = useAppState((state) => state.careCheckIns);
  const advice = useCareAdvice(area);
  if (!advice || advice.stage === 3) return null;
  const { daysInStage, daysNeeded, sessionsInStage, sessionsNeeded, stage } = advice;
  const last = completedCareSessions(careCheckIns).slice(-3);
  const shown = (value: number) => number(value, locale);
  const [sessions, leastSessions] = [sessionsInStage, CARE_ADVANCE_MIN_SESSIONS].map(shown);
  const [days, leastDays] = [Math.min(daysInStage, CARE_ADVANCE_MIN_DAYS), CARE_ADVANCE_MIN_DAYS].map(shown);
  const pain = text(
    'الألم بعد الجلسات الأخيرة {pain} من ١٠ أو أقل',
    'Pain no higher than {pain} out of 10 after recent sessions',
  );
  return (
    <View style={{ gap: 4 }}>
      <SectionTitle
        size={19}
        title={text(`إمتى تبدأ المرحلة ${shown(stage + 1)}؟`, `When can you move to stage ${stage + 1}?`)}
      />
      <Check
        isMet={sessionsNeeded === 0}
        title={text(
          `جلسات في المرحلة دي: ${sessions} من ${leastSessions}`,
          `Sessions in this stage: ${sessions} of ${leastSessions}`,
        )}
      />
      <Check
        isMet={daysNeeded === 0}
        title={text(
          `أيام في المرحلة دي: ${days} من ${leastDays}`,
          `Days in this stage: ${days} of ${leastDays}`,
        )}
      />
      <Check
        isMet={last.length > 0 && last.every(({ painAfter }) => painAfter <= CARE_GREEN_MAX_PAIN)}
        title={interpolateMessage(pain, { pain: CARE_GREEN_MAX_PAIN }, locale)}
      />
    </View>
  );
}

function Check({ isMet, title }: { readonly isMet: boolean; readonly title: string }) {
  const { text } = useDisplay();
  const { muted, success } = useTheme();
  return (
    <View
      accessible
      role="img"
      aria-label={spokenLabel(isMet ? text(`${title}، تمام`, `${title}, done`) : title)}
    >
      <Row style={{ gap: 10, minHeight: 36 }}>
        <Icon
          name={isMet ? 'checkmark-circle' : 'ellipse-outline'}
          size={22}
          color={isMet ? success : muted}
        />
        <Label size={15} style={{ flex: 1 }}>
          {title}
        </Label>
      </Row>
    </View>
  );
}
