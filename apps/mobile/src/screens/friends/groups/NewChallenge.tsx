/*
 * Begins as a single button and opens into rows of chips for what is counted, the target and the
 * length in days. Each row writes to its own piece of state, and the start button sends the three
 * together with the group's id in one act call.
 */
import type { ChallengeKind } from '@velmo/contracts';
import { countMessage, number } from '@velmo/localisation';
import { useState } from 'react';
import { useDisplay } from '../../../display/display-context';
import { Button } from '../../../ui/controls/Button';
import { Chip } from '../../../ui/controls/Chip';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';
import type { FriendsData } from '../friends-data';

/**
 * The target that is set at first, 3, has to be in this list; otherwise the form would open with
 * no target selected.
 */
const TARGETS = [2, 3, 4, 6, 8, 12];
/**
 * The const assertion keeps the literal values, and the type of the days state is read from them.
 * A length added here therefore widens what can be sent to act as well.
 */
const LENGTHS = [7, 14, 30] as const;

export type NewChallengeProps = Pick<FriendsData, 'busy' | 'act'> & { readonly groupId: string };

/** Sets the group something to do. What was chosen last is offered again. */
export function NewChallenge({ groupId, busy, act }: NewChallengeProps) {
  const { locale, text } = useDisplay();
  // Closing only flips this flag. The component stays mounted and its other state is left alone,
  // which is why the earlier choices are there when the form opens again.
  const [isOpen, setIsOpen] = useState(false);
  const [kind, setKind] = useState<ChallengeKind>('training_days');
  const [target, setTarget] = useState(3);
  const [days, setDays] = useState<(typeof LENGTHS)[number]>(7);
  // This return has to stay below the hooks, so that they run in the same order whether the form
  // is open or closed.
  if (!isOpen) {
    return (
      <Row>
        <Button
          compact
          secondary
          icon="flag-outline"
          title={text('تحدي جديد', 'New challenge')}
          onPress={() => setIsOpen(true)}
        />
      </Row>
    );
  }
  // The const assertion keeps the ids literal, so setKind accepts them. The titles depend on the
  // language, so the list is built inside the component.
  const kinds = [
    ['training_days', text('أيام تمرين', 'Training days')],
    ['sessions', text('عدد التمارين', 'Workouts')],
  ] as const;
  return (
    <>
      <Row wrap>
        {kinds.map(([id, title]) => (
          <Chip key={id} title={title} selected={id === kind} onPress={() => setKind(id)} />
        ))}
      </Row>
      <Row wrap>
        {TARGETS.map((option) => (
          <Chip
            key={option}
            title={number(option, locale)}
            selected={option === target}
            onPress={() => setTarget(option)}
          />
        ))}
      </Row>
      <Row wrap>
        {LENGTHS.map((option) => (
          <Chip
            key={option}
            title={countMessage('days', option, locale)}
            selected={option === days}
            onPress={() => setDays(option)}
          />
        ))}
      </Row>
      <Label subtle size={13}>
        {text(
          'التحدي بيعدّ مرات التمرين بس، مش الأوزان ولا شكل الجسم. اللي مش بيشارك تمارينه مش هيظهر رقمه.',
          "Challenges count only how often you train, never weights or looks. You won't see a number for members who keep their workouts private.",
        )}
      </Label>
      <Row>
        <Button
          compact
          style={{ flex: 1 }}
          title={text('ابدأ التحدي', 'Start challenge')}
          busy={busy}
          onPress={async () => {
            // Awaited so that the form and its busy button stay in view until act has finished;
            // closing first would take away the sign that something is under way.
            await act({ action: 'challenge', groupId, kind, target, days });
            setIsOpen(false);
          }}
        />
        <Button compact variant="ghost" title={text('إلغاء', 'Cancel')} onPress={() => setIsOpen(false)} />
      </Row>
    </>
  );
}
