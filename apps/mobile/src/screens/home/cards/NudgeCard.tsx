/*
 * Offers at most one extra session for today and records what becomes of the offer. useNudge works
 * out the nudge from the app state and the current time, and notes it in the nudge log once it is
 * really shown. Offer then draws it with three answers: start it, skip it for today, or turn such
 * messages off. Each answer goes back into the app state, from which useNudge works out anew
 * whether there is still something to show.
 */
import { number } from '@velmo/localisation';
import type { DailyNudge } from '@velmo/training-engine';
import { useCallback, useMemo } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { nudgeOfToday } from '../../../domain/guide/nudge-of-today';
import { nudgeOffer } from '../../../domain/training/mix/extra-sessions';
import {
  wasNudgedToday,
  withNudgeRecord,
  withTrainingMix,
} from '../../../domain/training/week/training-week';
import { partsOf } from '../../../state/parts-of';
import { useAppActions, useAppState } from '../../../store/app-context';
import { useWhileShown } from '../../../store/visibility';
import { Button } from '../../../ui/controls/Button';
import { Pill } from '../../../ui/controls/Pill';
import { Pressable } from '../../../ui/controls/Pressable';
import { Section } from '../../../ui/controls/Section';
import { Icon } from '../../../ui/icon/Icon';
import { Row } from '../../../ui/layout/Row';
import { isSaved } from '../../../ui/plan/is-saved';
import { useStartSession } from '../../../ui/plan/use-start-session';
import { track } from '../../../ui/telemetry';
import { Label } from '../../../ui/text/Label';
import { signed } from '../../../ui/text/signed';
import { useNow } from '../../../ui/use-now';

/**
 * The parts of the app state from which the nudge is worked out. If nudgeOfToday comes to depend
 * on another part, it has to be listed here too, or useNudge won't follow its changes.
 */
const NUDGED = partsOf(
  'profile',
  'timezone',
  'sets',
  'sessions',
  'equipment',
  'nudgeLog',
  'careCheckIns',
  'sessionRatings',
  'feedback',
  'feedbackReportedAtUtc',
  'sleepReportedAtUtc',
  'cloudOwnerId',
  'nutritionBody',
  'pregnancy',
  'tourProgress',
);

/** The one thing to suggest today beside the plan, if any. */
export function NudgeCard() {
  const nudge = useNudge();
  return nudge && <Offer nudge={nudge} />;
}

/**
 * Separates working out a nudge from noting it: the memo only reads, and the log is written when
 * the card is shown.
 */
function useNudge(): DailyNudge | null {
  const { update } = useAppActions();
  const known = useAppState(NUDGED);
  const drawnAt = useNow();
  // biome-ignore lint/correctness/useExhaustiveDependencies: time passes, and with it the day
  const { nudge, isNew } = useMemo(() => {
    // A set counts from the moment at which it was logged, so the time has to be the latest.
    const now = new Date().toISOString();
    // Both answers use the same moment, so they can't fall on different sides of midnight.
    return { nudge: nudgeOfToday(known, now), isNew: !wasNudgedToday(known, now) };
  }, [known, drawnAt]);

  const kind = nudge?.kind;
  // Runs when the card is shown and not merely rendered, so a nudge that nobody could see isn't
  // counted. The callback depends on the kind rather than on the nudge object, which may be a new
  // one after each calculation.
  useWhileShown(
    useCallback(() => {
      // Writing the record changes the log, which makes isNew false on the next calculation. That
      // is what limits the event and the record to one a day.
      if (kind && isNew) {
        track('nudge_shown', { kind });
        // Each device keeps for itself what it has shown.
        isSaved(update((state) => withNudgeRecord(state, new Date().toISOString(), kind)));
      }
      // There is nothing to undo when the card goes out of sight.
      return () => {};
    }, [kind, isNew, update]),
  );
  return nudge;
}

function Offer({ nudge }: { readonly nudge: DailyNudge }) {
  const { name, text, locale } = useDisplay();
  const { update } = useAppActions();
  const startSession = useStartSession('nudge');
  const { kind, gems } = nudge;
  const equipment = useAppState((state) => state.equipment);
  // The same offer supplies the title, the body and the session to start, so the user gets what
  // the card describes.
  const offer = nudgeOffer(nudge, equipment);
  const { icon, color } = LOOKS[kind];

  // The record is written in the callback given to startSession, not before it. When no session
  // can be started, nothing is logged as accepted and the card stays with its offer.
  const accept = () =>
    startSession(offer, () => {
      track('nudge_accepted', { kind });
      return update((state) => withNudgeRecord(state, new Date().toISOString(), kind, 'accepted'));
    });
  // The dismissed outcome in today's log is what makes the card go away; there is no local state
  // for hiding it.
  const dismiss = () => {
    track('nudge_dismissed', { kind, turned_off: false });
    isSaved(update((state) => withNudgeRecord(state, new Date().toISOString(), kind, 'dismissed')));
  };
  const turnOff = () => {
    track('nudge_dismissed', { kind, turned_off: true });
    const now = new Date().toISOString();
    // The dismissal and the setting go into one update with one timestamp, so the state never
    // holds one without the other. The first hides today's card, the second keeps later ones from
    // coming.
    isSaved(
      update((state) =>
        withTrainingMix(withNudgeRecord(state, now, kind, 'dismissed'), { nudges: false }, now),
      ),
    );
  };
  return (
    <Section style={{ gap: 10, borderWidth: 1, borderColor: color }}>
      <Row style={{ gap: 10 }}>
        <Icon name={icon} size={26} color={color} />
        <View style={{ flex: 1, gap: 2 }}>
          <Label bold size={17}>
            {name(offer.title)}
          </Label>
          <Label subtle size={13}>
            {name(offer.body)}
          </Label>
        </View>
        <Pill icon="diamond" title={signed('+', number(gems, locale))} />
      </Row>
      <Row style={{ gap: 8 }}>
        <Button secondary compact icon="play" title={text('يلا', "Let's go")} onPress={accept} style={HALF} />
        <Button secondary compact title={text('مش النهارده', 'Not today')} onPress={dismiss} style={HALF} />
      </Row>
      <Pressable
        role="button"
        hitSlop={6}
        onPress={turnOff}
        style={({ pressed }) => pressed && { opacity: 0.7 }}
      >
        <Label subtle center size={12}>
          {text(
            'وقّف التشجيع ده (تقدر ترجّعه من «البرنامج والأيام»)',
            'Turn off messages like this (you can turn them back on under “Program & schedule”)',
          )}
        </Label>
      </Pressable>
    </Section>
  );
}

/**
 * Has to hold an entry for each kind of nudge, since Offer takes the icon and colour from it
 * without a fallback.
 */
const LOOKS = {
  post_lift_walk: { icon: 'walk', color: '#FF7A1A' },
  rest_day_mobility: { icon: 'body', color: '#34D399' },
} as const;

const HALF = { flex: 1 };
