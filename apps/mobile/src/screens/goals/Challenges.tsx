import { countMessage } from '@velmo/localisation';
import type { PersonalChallengeStatus } from '@velmo/training-engine';
import { Fragment } from 'react';
import { useDisplay } from '../../display/display-context';
import { EMPTY_STATES } from '../../domain/guide/empty-states';
import { useAppActions, useAppState } from '../../store/app-context';
import { Divider } from '../../ui/controls/Divider';
import { Section } from '../../ui/controls/Section';
import { SectionTitle } from '../../ui/controls/SectionTitle';
import { formatDate } from '../../ui/dates';
import { EmptyState } from '../../ui/guide/EmptyState';
import { isSaved } from '../../ui/plan/is-saved';
import { partOf, useFilledText } from '../../ui/text/use-filled-text';
import { GoalRow } from './GoalRow';
import { useChallenges } from './use-challenges';
import { useTargetPhrase } from './use-target-phrase';

/** Targets that the user has set for a number of days. */
export function Challenges({ onNew }: { readonly onNew: () => void }) {
  const { text } = useDisplay();
  const { shown, canAdd } = useChallenges();
  return (
    <>
      <SectionTitle
        size={20}
        title={text('تحدياتك', 'Your challenges')}
        action={text('+ تحدي', '+ Challenge')}
        onAction={canAdd ? onNew : undefined}
      />
      {shown.length === 0 ? (
        <EmptyState isQuiet copy={EMPTY_STATES.challenges} icon="trophy" onPrimary={onNew} />
      ) : (
        <Section>
          {shown.map((status, place) => (
            <Fragment key={status.challenge.id}>
              {place > 0 && <Divider />}
              <ChallengeRow status={status} />
            </Fragment>
          ))}
        </Section>
      )}
    </>
  );
}

function ChallengeRow({ status }: { readonly status: PersonalChallengeStatus }) {
  const { text } = useDisplay();
  const filled = useFilledText();
  const phraseOf = useTargetPhrase();
  const caption = useCaption(status);
  const { update } = useAppActions();
  const { challenge, value, state } = status;
  const { id, kind, target } = challenge;
  const remove = () => {
    // The store tells of a failure.
    isSaved(
      update((latest) => ({
        ...latest,
        personalChallenges: (latest.personalChallenges ?? []).filter((one) => one.id !== id),
      })),
    );
  };
  return (
    <GoalRow
      title={phraseOf(kind, target)}
      value={value}
      target={target}
      valueLabel={partOf(filled, Math.min(value, target), target)}
      caption={caption}
      state={state === 'won' ? 'reached' : state}
      removeLabel={text('امسح التحدي', 'Remove challenge')}
      onRemove={remove}
    />
  );
}

function useCaption({ state, completedAtUtc, daysLeft }: PersonalChallengeStatus): string {
  const { locale, text } = useDisplay();
  const filled = useFilledText();
  const timezone = useAppState((app) => app.timezone);
  if (state === 'won') return `${text('كسبته', 'Won')} ${formatDate(completedAtUtc ?? '', locale, timezone)}`;
  return state === 'missed'
    ? text(
        'المدة خلصت قبل ما توصل للهدف. جرّب هدف أصغر أو مدة أطول.',
        'Time ran out before you reached the target. Try a smaller target or a longer time.',
      )
    : filled(
        'لوحدك • بنعدّ التمارين اللي خلصت بس • فاضل {days}',
        'Solo • only finished workouts count • {days} left',
        { days: countMessage('days', daysLeft, locale) },
      );
}
