/*
 * Finds the exercises in the log on which one side is weaker and shows for each the gap, some
 * advice and one-sided exercises to try. BalancePanel runs the detection, or says that there is no
 * clear difference, and Imbalance draws one result. optionsFor picks the alternatives from the
 * user's profile, equipment and current feedback. The only write is the wish for more one-sided
 * work, which goes to the profile in the store.
 */
import { countMessage, number } from '@velmo/localisation';
import { detectSideImbalances, type SideImbalance, unilateralOptionsFor } from '@velmo/training-engine';
import { useMemo } from 'react';
import { useDisplay } from '../../../../display/display-context';
import { exerciseTitle } from '../../../../domain/basics/exercise-names';
import { feedbackInForce } from '../../../../domain/person/health/check-in';
import type { AppState } from '../../../../state/app-state';
import { useAppActions } from '../../../../store/app-context';
import { Chip } from '../../../../ui/controls/Chip';
import { Pill } from '../../../../ui/controls/Pill';
import { Section } from '../../../../ui/controls/Section';
import { TextLink } from '../../../../ui/controls/TextLink';
import { Row } from '../../../../ui/layout/Row';
import { openPath } from '../../../../ui/open-path';
import { ExerciseRow } from '../../../../ui/plan/ExerciseRow';
import { isSaved } from '../../../../ui/plan/is-saved';
import { Label } from '../../../../ui/text/Label';
import { useFilledText } from '../../../../ui/text/use-filled-text';
import type { StrengthSectionProps } from '../strength-state';

const MOST = 2;
/**
 * The number of chips on show. The search asks for one more, as optionsFor explains.
 */
const MOST_OPTIONS = 3;

/** The exercises on which one side is weaker, with what evens that out. */
export function BalancePanel({ state, now }: StrengthSectionProps) {
  const { text } = useDisplay();
  const { id: userId, sets: events } = state;
  // Kept until the sets, the time or the user change, so that other redraws don't go through the
  // log again. The cut takes the first results in the order the engine returns them.
  const imbalances = useMemo(
    () => detectSideImbalances({ events, now, userId }).slice(0, MOST),
    [events, now, userId],
  );
  if (imbalances.length === 0) {
    return (
      <Label size={15}>
        {text(
          'مفيش فرق واضح بين الناحيتين في سجلك.',
          'Your log shows no clear difference between your left and right sides.',
        )}
      </Label>
    );
  }
  return imbalances.map((imbalance) => (
    <Imbalance key={imbalance.exerciseId} imbalance={imbalance} state={state} now={now} />
  ));
}

function Imbalance({ imbalance, state, now }: StrengthSectionProps & { readonly imbalance: SideImbalance }) {
  const { locale, name, text } = useDisplay();
  const filled = useFilledText();
  const { update } = useAppActions();
  const { exerciseId, weakerSide, gapPercent, sessions, level, advice } = imbalance;
  // This holds between redraws because the imbalance object comes from the panel's own memoised
  // list. If that list were built anew on each render, the options would be searched for each time
  // as well.
  const options = useMemo(() => optionsFor(imbalance, state, now), [imbalance, state, now]);
  return (
    <Section tone="raised" style={{ padding: 10, gap: 10 }}>
      <ExerciseRow
        exerciseId={exerciseId}
        subtitle={filled(
          '{side}: أضعف بحوالي {gap}٪ • {workouts}',
          '{side}: about {gap}% weaker • {workouts}',
          {
            side: weakerSide === 'left' ? text('الشمال', 'Left') : text('اليمين', 'Right'),
            gap: number(gapPercent, locale),
            workouts: countMessage('sessions', sessions, locale),
          },
        )}
        tag={
          <Row style={{ marginTop: 4 }}>
            <Pill
              icon="git-compare"
              tone={level === 'large' ? 'accent' : 'muted'}
              title={
                level === 'large' ? text('فرق كبير', 'Big difference') : text('فرق واضح', 'Clear difference')
              }
            />
          </Row>
        }
      />
      <Label size={14}>{name(advice)}</Label>
      {!state.profile.preferUnilateral && (
        <TextLink
          atStart
          role="button"
          size={14}
          title={text('زوّد تمارين بإيد واحدة أو رجل واحدة', 'More exercises that train one side at a time')}
          // The store tells of a failure.
          onPress={() => isSaved(update(withOneSidedWork))}
        />
      )}
      {options.length > 0 && (
        <Row wrap>
          {options.map((id) => (
            <Chip
              key={id}
              title={exerciseTitle(id, name)}
              onPress={() => openPath('/exercise/[id]', { id })}
            />
          ))}
        </Row>
      )}
    </Section>
  );
}

/**
 * Only the first muscle of the exercise guides the search, and an empty list falls back to
 * 'chest'.
 */
function optionsFor(
  { exerciseId, muscles: [muscleId = 'chest'] }: SideImbalance,
  state: StrengthSectionProps['state'],
  now: string,
): readonly string[] {
  const { profile, equipment } = state;
  // Asks for one more than is shown, because the exercise itself may be among the answers: 4 are
  // asked for, 1 drops out and 3 remain. If it isn't among them, the cut brings the 4 down to 3.
  // Fewer may come back, and with none the row of chips is left out.
  return unilateralOptionsFor({
    muscleId,
    profile,
    equipment,
    feedback: feedbackInForce(state, now),
    limit: MOST_OPTIONS + 1,
  })
    .filter((id) => id !== exerciseId)
    .slice(0, MOST_OPTIONS);
}

/**
 * Copies the state and the profile instead of changing them. Once the preference is set, the link
 * that calls this is no longer drawn, so it can't be turned off from here.
 */
const withOneSidedWork = (state: AppState): AppState => ({
  ...state,
  profile: { ...state.profile, preferUnilateral: true },
});
