import { CARE_REMINDER, type ReasonToken, type SessionPlan } from '@velmo/training-engine';
import { useEffect } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { aimsOfCare, whyRestToday, whyThisWorkout } from '../../domain/guide/why-today';
import { isOptional } from '../../domain/training/plans/optional-session';
import { REST_PAUSE } from '../../domain/training/plans/pause-texts';
import { isPainRest } from '../../domain/training/plans/unplaced-pain';
import { partsOf } from '../../state/parts-of';
import { useAppState } from '../../store/app-context';
import { useSeenTips } from '../guide/use-seen-tips';
import { WhySheet } from '../guide/WhySheet';
import { Icon } from '../icon/Icon';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';
import { reasonLines } from '../text/reason-lines';
import { useTheme } from '../theme/use-theme';
import { useNow } from '../use-now';
import { isSaved } from './is-saved';

/** The tip that points at "Why this?". Who has asked once doesn't need it any more. */
export const WHY_TIP = 'home.whyToday';

export type TodayWhySheetProps = {
  readonly visible: boolean;
  readonly onClose: () => void;
  readonly reasons: readonly ReasonToken[];
  /** The workout that it explains; without one, a day of rest. */
  readonly plan?: SessionPlan;
};

const knownParts = partsOf(
  'id',
  'sessions',
  'sets',
  'timezone',
  'profile',
  'feedback',
  'feedbackReportedAtUtc',
);

/**
 * Tells why today looks as it does, by the user's own days. Whoever rests for pain doesn't do so for their week, and
 * cardio and mobility have days of their own: there the reason itself is the answer, and for care what it is to do.
 */
export function TodayWhySheet({ visible, onClose, reasons, plan }: TodayWhySheetProps) {
  const { name, text } = useDisplay();
  const known = useAppState(knownParts);
  const now = useNow();
  const { markSeen } = useSeenTips();
  const hasAsked = visible && plan !== undefined;
  useEffect(() => {
    if (hasAsked) isSaved(markSeen(WHY_TIP));
  }, [hasAsked, markSeen]);
  const care = plan ? aimsOfCare(plan).map(({ area, goal }) => `${name(area)}: ${name(goal)}`) : [];
  const planned = plan ? reasons.find(({ code }) => code.endsWith('_DAY_PLANNED')) : painOf(reasons);
  const why = care.length > 0 ? undefined : planned;
  const ownDays = visible && !planned && (plan ? whyThisWorkout(known, plan, now) : whyRestToday(known, now));
  const mayBeLeft = plan && isOptional(plan, known.profile, now);
  const answer = [
    why ? reasonLines([why], text)[0] : care.join('\n'),
    mayBeLeft &&
      text(
        'التمرين ده اختياري: لو سبته، مفيش حاجة هتفوتك.',
        "This workout is optional: if you leave it out, you won't miss anything.",
      ),
  ]
    .filter(Boolean)
    .join(' ');
  return (
    <WhySheet
      visible={visible}
      id="todayChoice"
      title={plan ? undefined : text('ليه راحة النهارده؟', 'Why rest today?')}
      answer={answer || ownDays || (plan ? undefined : REST_PAUSE.body)}
      extra={<Reasons reasons={reasons} told={why} />}
      onClose={onClose}
    />
  );
}

/** What leads the reasons of a rest for pain. */
const painOf = (reasons: readonly ReasonToken[]): ReasonToken | undefined =>
  isPainRest(reasons) ? reasons[0] : undefined;

/** What the answer has said already. */
const USUAL: ReadonlySet<string> = new Set(['PREFERRED_SPLIT_SLOT', 'REST_REQUESTED_OR_RECOMMENDED']);

type ReasonsProps = Pick<TodayWhySheetProps, 'reasons'> & { readonly told: ReasonToken | undefined };

function Reasons({ reasons, told }: ReasonsProps) {
  const { text } = useDisplay();
  const { success } = useTheme();
  const lines = reasonLines(
    reasons.filter((reason) => reason !== told && !USUAL.has(reason.code)),
    text,
  );
  const isCare = reasons.some(({ code }) => code.startsWith('CARE'));
  if (lines.length === 0 && !isCare) return null;
  return (
    <View style={{ gap: 8 }}>
      {lines.map((line) => (
        <Row key={line} style={{ alignItems: 'flex-start', gap: 8 }}>
          <Icon name="checkmark-circle" size={18} color={success} />
          <Label size={15} style={{ flex: 1 }}>
            {line}
          </Label>
        </Row>
      ))}
      {isCare && (
        <Label subtle size={12}>
          {text(CARE_REMINDER.ar, CARE_REMINDER.en)}
        </Label>
      )}
    </View>
  );
}
