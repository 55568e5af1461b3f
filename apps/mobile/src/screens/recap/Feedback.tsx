import type { LocalizedText } from '@velmo/contracts';
import type { WorkoutSession } from '@velmo/training-engine';
import { useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { withSessionRating } from '../../domain/workout/result/session-rating';
import type { SessionRating } from '../../state/records/session-rating';
import { useAppActions, useAppState } from '../../store/app-context';
import { Chip } from '../../ui/controls/Chip';
import { TextLink } from '../../ui/controls/TextLink';
import { Row } from '../../ui/layout/Row';
import { openPath } from '../../ui/open-path';
import { track } from '../../ui/telemetry';
import { Label } from '../../ui/text/Label';
import { useTheme } from '../../ui/theme/use-theme';
import { RatingChoices } from './RatingChoices';
import { WorkoutNote } from './WorkoutNote';

type Reason = SessionRating['reason'];

const REASONS: readonly (readonly [Reason, LocalizedText])[] = [
  ['none', { ar: 'لأ', en: 'No' }],
  ['too_hard', { ar: 'صعب', en: 'Too hard' }],
  ['too_long', { ar: 'طويل', en: 'Too long' }],
  ['confusing', { ar: 'مش واضح', en: 'Confusing' }],
  ['pain', { ar: 'ألم', en: 'Pain' }],
  ['enjoyed', { ar: 'عجبني', en: 'Enjoyed it' }],
];

/** How the workout was, by the user's own word. */
export function Feedback({ session }: { readonly session: WorkoutSession }) {
  const { text } = useDisplay();
  const { success } = useTheme();
  const { update } = useAppActions();
  const stored = useAppState(({ sessionRatings }) => sessionRatings)?.[session.id];
  const [isThanked, setIsThanked] = useState(false);

  const rate = async (rating: SessionRating) => {
    setIsThanked(false);
    try {
      await update((state) => withSessionRating(state, session.id, rating));
    } catch {
      // The store tells of it.
      return;
    }
    track('workout_rated', rating);
    setIsThanked(true);
  };
  return (
    <View style={{ gap: 10 }}>
      <Row style={{ gap: 8 }}>
        <Label bold size={19} role="heading">
          {text('عجبك التمرين؟', 'Did you like the workout?')}
        </Label>
        <Label subtle size={14}>
          {text('اختياري', 'Optional')}
        </Label>
      </Row>
      <RatingChoices
        value={stored?.rating}
        onPick={(rating) => rate({ rating, reason: stored?.reason ?? 'none' })}
      />
      {stored && (
        <Label subtle size={14}>
          {text('فيه حاجة ضايقتك؟', 'Did anything bother you?')}
        </Label>
      )}
      {stored && (
        <Row wrap>
          {/* A face has said already that they enjoyed it. */}
          {REASONS.filter(([reason]) => reason === stored.reason || reason !== 'enjoyed').map(
            ([reason, title]) => (
              <Chip
                key={reason}
                title={text(title.ar, title.en)}
                selected={stored.reason === reason}
                onPress={() => rate({ ...stored, reason })}
              />
            ),
          )}
        </Row>
      )}
      {isThanked && (
        <Label size={14} color={success} aria-live="polite">
          {text('شكراً! رأيك اتحفظ.', 'Thanks! Your feedback is saved.')}
        </Label>
      )}
      {stored?.reason === 'too_hard' && session.plan.focus !== 'care' && (
        <TextLink
          atStart
          title={text('خلّي البرنامج أسهل', 'Make the program easier')}
          onPress={() =>
            openPath('/coach', { prompt: text('التمرين كان صعب عليّا', 'The workout was too hard for me') })
          }
        />
      )}
      <WorkoutNote session={session} />
    </View>
  );
}
