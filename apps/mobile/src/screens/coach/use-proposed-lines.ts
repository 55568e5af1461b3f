import type { TrainingProfile } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import type { CoachActionReview } from '../../domain/coach/actions/validate-actions';
import { fieldLabel, valueLabel } from '../../domain/coach/chat/change-labels';
import { loadText } from '../../domain/coach/chat/load-words';
import type { CoachReview } from '../../domain/coach/chat/review';
import { useAppState } from '../../store/app-context';
import type { ChangeLine } from './ChangeList';
import type { ReplyWords } from './use-reply-words';

/** What would change for good, a line each. */
export function useProposedLines(
  { engine, settings, plan, proposal, cloud }: CoachReview,
  actionReview: CoachActionReview | undefined,
  words: ReplyWords,
): ChangeLine[] {
  const profile = useAppState((state) => state.profile);
  const unit = useAppState((state) => state.unit);
  const goal = plan?.liftGoal;
  const accepted = (actionReview?.checks ?? []).filter(({ ok }) => ok).flatMap(({ lines }) => lines);
  return [
    ...[...(engine?.lines ?? []), ...accepted].map((line) => plain('checkmark-circle-outline', words(line))),
    ...(settings?.lines ?? []).map((line) => plain('options-outline', words(line))),
    ...(goal
      ? [
          plain(
            'trophy-outline',
            words(
              { ar: 'هدف جديد: {exercise} {load}', en: 'New goal: {exercise} {load}' },
              {
                exercise: words(exerciseById(goal.exerciseId)?.name ?? { ar: '', en: '' }),
                load: words(loadText(goal.loadKg, unit, 'كيلو')),
              },
            ),
          ),
        ]
      : []),
    ...Object.entries(proposal?.patch ?? {}).map(([field, value]) => ({
      ...changeOf(field, value, words),
      was: currentValue(profile, field, value, words),
    })),
    ...(cloud?.output.changes ?? []).map(({ field, value }) => changeOf(field, value, words)),
  ];
}

const plain = (icon: ChangeLine['icon'], text: string): ChangeLine => ({ icon, text });

const changeOf = (field: string, value: unknown, words: ReplyWords): ChangeLine => ({
  icon: ICONS.get(field) ?? 'checkmark-circle-outline',
  about: words(fieldLabel(field)),
  text: words(valueLabel(value)),
});

const ICONS: ReadonlyMap<string, ChangeLine['icon']> = new Map([
  ['daysPerWeek', 'calendar-outline'],
  ['durationMinutes', 'time-outline'],
  ['sessionDurationMinutes', 'time-outline'],
]);

function currentValue(profile: TrainingProfile, field: string, next: unknown, words: ReplyWords) {
  const value = profile[field as keyof TrainingProfile];
  const isShown = (typeof value === 'number' || typeof value === 'string') && value !== next;
  return isShown ? words(valueLabel(value)) : undefined;
}
