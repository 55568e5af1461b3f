import { muscleText } from '@velmo/exercise-catalog';
import type { Readiness } from '@velmo/training-engine';
import { useDisplay } from '../../display/display-context';
import { activeWorkout } from '../../domain/basics/log/active-workout';
import type { ExtraSession } from '../../domain/training/mix/extra-sessions';
import { recoveringLiftingMuscles, suggestsActiveRecovery } from '../../domain/training/week/light-sessions';
import { useAppState } from '../../store/app-context';
import { Button } from '../../ui/controls/Button';
import { Section } from '../../ui/controls/Section';
import type { IconName } from '../../ui/icon/mirrored-icon';
import { Row } from '../../ui/layout/Row';
import { useStartSession } from '../../ui/plan/use-start-session';
import { track } from '../../ui/telemetry';
import { Label } from '../../ui/text/Label';
import { useFilledText } from '../../ui/text/use-filled-text';
import { useListed } from '../../ui/text/use-listed';

const MOST_NAMES = 3;

/** Offers something light while the muscles that lift are still tired. */
export function LightMovement({ readiness }: { readonly readiness: Readiness }) {
  const { name, text } = useDisplay();
  const filled = useFilledText();
  const listed = useListed();
  const hasWorkout = useAppState((state) => activeWorkout(state) !== undefined);
  const startSession = useStartSession('recovery');
  if (hasWorkout || !suggestsActiveRecovery(readiness)) return null;
  const recovering = recoveringLiftingMuscles(readiness);
  const muscles = listed(recovering.slice(0, MOST_NAMES).map((muscle) => name(muscleText(muscle))));
  return (
    <Section>
      <Label bold size={17} role="heading">
        {text('يوم حلو لحركة خفيفة', 'A good day for light movement')}
      </Label>
      <Label size={15}>
        {filled(
          'العضلات دي لسه بترتاح: {muscles}. الحركة الخفيفة بتساعدها ومش بتتعبها.',
          "Still recovering: {muscles}. Light movement helps, and won't tire you out.",
          { muscles },
        )}
      </Label>
      <Row wrap>
        {OFFERS.map(({ ar, en, icon, session }) => (
          <Button
            key={en}
            compact
            secondary
            icon={icon}
            title={text(ar, en)}
            style={{ flexGrow: 1 }}
            onPress={() => {
              const { kind } = session.request;
              track('recovery_suggestion_tapped', { kind, recovering_muscles: recovering.length });
              return startSession(session);
            }}
          />
        ))}
      </Row>
    </Section>
  );
}

type Offer = {
  readonly ar: string;
  readonly en: string;
  readonly icon: IconName;
  readonly session: ExtraSession;
};

const OFFERS: readonly Offer[] = [
  {
    ar: 'كارديو ٢٠ د',
    en: 'Cardio 20 min',
    icon: 'bicycle',
    session: { request: { kind: 'cardio', minutes: 20, style: 'zone2' }, style: 'zone2' },
  },
  {
    ar: 'مرونة ١٥ د',
    en: 'Mobility 15 min',
    icon: 'body',
    session: { request: { kind: 'mobility', minutes: 15, recovering: true }, style: 'flow' },
  },
];
