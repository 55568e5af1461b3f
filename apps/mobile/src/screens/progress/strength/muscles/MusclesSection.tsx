/*
 * Lays out what the log says about each muscle: the week's sets against their targets, the user's
 * goals, and folds with effort, doses, mastery and balance, followed by cards on cardio,
 * progression and learned preferences. Each block receives the same `state` and `now` and derives
 * its own figures from them, so blocks don't depend on one another's results. The one piece of
 * state held here is whether all muscles are shown, which the card owns because its title toggles
 * it and its bars obey it.
 */
import { MS_PER_DAY } from '@velmo/contracts';
import { MUSCLES } from '@velmo/exercise-catalog';
import { number } from '@velmo/localisation';
import { eventsOfUser, performedSets, setsSince } from '@velmo/training-engine';
import { useState } from 'react';
import { useDisplay } from '../../../../display/display-context';
import { isDone } from '../../../../domain/basics/log/workout-sets';
import { isBodySpared } from '../../../../domain/person/body/pregnancy';
import { muscleAdaptation, setsOfTheWeek, wholeSets } from '../../../../domain/progress/strength/muscle-work';
import {
  progressEstimates,
  progressionReview,
} from '../../../../domain/progress/strength/progression-review';
import { CardioFitnessCard } from '../../../../ui/cardio/CardioFitnessCard';
import { Fold } from '../../../../ui/choices/Fold';
import { MetricBar } from '../../../../ui/controls/MetricBar';
import { Section } from '../../../../ui/controls/Section';
import { SectionTitle } from '../../../../ui/controls/SectionTitle';
import { OneByOne } from '../../../../ui/OneByOne';
import { Label } from '../../../../ui/text/Label';
import { useFilledText } from '../../../../ui/text/use-filled-text';
import { EffortCard } from '../analysis/EffortCard';
import { GrowthDoseCard } from '../analysis/GrowthDoseCard';
import { LearnedPreferencesCard } from '../analysis/LearnedPreferencesCard';
import { ProgressionTracksCard } from '../analysis/ProgressionTracksCard';
import { UndertrainedCard } from '../analysis/UndertrainedCard';
import type { StrengthSectionProps } from '../strength-state';
import { BalancePanel } from './BalancePanel';
import { GoalBars } from './GoalBars';
import { MasteryPanel } from './MasteryPanel';

/** The work that each muscle gets, and what the log says about how the user trains. */
export function MusclesSection(log: StrengthSectionProps) {
  return (
    <OneByOne>
      <MusclesCard {...log} />
      <Cardio {...log} />
      <Tracks {...log} />
      <Learned {...log} />
    </OneByOne>
  );
}

function MusclesCard(log: StrengthSectionProps) {
  const { text } = useDisplay();
  const [areAllShown, setAreAllShown] = useState(false);
  const weekly = setsOfTheWeek(log.state, log.now);
  // One muscle must reach a full set before bars appear. If the highest figure of the week is 0.5,
  // the card shows the `NoSets` message instead.
  const hasSets = MUSCLES.some(({ id }) => weekly[id] >= 1);
  // Spread into the title only when there are sets. Otherwise `false` is spread, which adds no
  // props, so the title offers no toggle for bars that aren't there.
  const all = {
    action: areAllShown ? text('اعرض أقل', 'Show less') : text('كل العضلات', 'All muscles'),
    onAction: () => setAreAllShown(!areAllShown),
  };
  // The effort fold is left out when `isBodySpared` holds; the folds on doses, mastery and balance
  // stay.
  return (
    <>
      <SectionTitle size={20} title={text('العضلات • ٧ أيام', 'Muscles • 7 days')} {...(hasSets && all)} />
      <Section>
        {hasSets ? <MuscleBars {...log} areAllShown={areAllShown} /> : <NoSets {...log} />}
        <GoalBars />
        <Label subtle size={13}>
          {text(
            'هدف العضلة هو عدد مجموعاتها في الأسبوع، مش حجم العضلة نفسها. مجموعة الشمال ومجموعة اليمين بيتحسبوا واحدة، والتمرين المركّب بيتحسب لكل عضلة بيشغّلها.',
            "Muscle goals measure your weekly sets, not the muscle's size. A set on the left and a set on the right count as one. An exercise for several muscles counts for each of them.",
          )}
        </Label>
        {!isBodySpared(log.state) && (
          <Fold
            title={text('المجهود والعدّات الاحتياطي', 'Effort, and how many more reps you could have done')}
          >
            <Effort {...log} />
          </Fold>
        )}
        <Fold
          title={text(
            'كل عضلة اشتغلت قد إيه • عضلات محتاجة شغل أكتر',
            'How much you trained each muscle • muscles that need more work',
          )}
        >
          <Doses {...log} />
        </Fold>
        <Fold title={text('خبرتك في كل عضلة • توازن الناحيتين', 'Muscle mastery • left/right balance')}>
          <MasteryPanel {...log} />
          <BalancePanel {...log} />
        </Fold>
      </Section>
    </>
  );
}

const FIRST = 6;

function MuscleBars({ state, now, areAllShown }: StrengthSectionProps & { readonly areAllShown: boolean }) {
  const { locale, name } = useDisplay();
  const filled = useFilledText();
  const weekly = setsOfTheWeek(state, now);
  const adaptation = muscleAdaptation(state, now);
  // Sorting uses the rounded figures that are displayed, so the order agrees with what the user
  // reads. Equal sets are ordered by the larger target: with 8 sets each, a target of 14 comes
  // before one of 10. `map` has already made a new array, so the in-place sort leaves the shared
  // `MUSCLES` list as it was.
  const muscles = MUSCLES.map(({ id, name: pair }) => ({
    id,
    title: name(pair),
    sets: wholeSets(weekly[id]),
    target: Math.round(adaptation[id].weeklyTarget),
  })).sort((a, b) => b.sets - a.sets || b.target - a.target);
  // The short list must be cut after sorting, or it would miss the most trained muscles. Only the
  // full list includes muscles at zero sets.
  const shown = areAllShown ? muscles : muscles.filter(({ sets }) => sets > 0).slice(0, FIRST);
  const figure = (value: number) => number(value, locale);
  // A target that rounds to 0 is replaced for the bar, while the label leaves it out. 4 sets
  // without a target are drawn as 4 of 4, and 0 sets as 0 of 1, so the bar never gets a target of
  // zero.
  return shown.map(({ id, title, sets, target }) => (
    <MetricBar
      key={id}
      title={title}
      value={sets}
      target={target || Math.max(1, sets)}
      valueLabel={
        target > 0
          ? filled('مجموعات: {sets} من {target}', '{sets} / {target} sets', {
              sets: figure(sets),
              target: figure(target),
            })
          : filled('مجموعات: {sets}', sets === 1 ? '{sets} set' : '{sets} sets', { sets: figure(sets) })
      }
    />
  ));
}

function NoSets({ state, now }: StrengthSectionProps) {
  const { text } = useDisplay();
  const log = performedSets(eventsOfUser(state.sets, state.id), now);
  // Separates two reasons for having no bars: sets were done within the last seven days but too
  // little of them counted for a muscle, or none were done at all. Each gets its own message, so
  // someone who did train isn't told that nothing was logged.
  const hasTrained = setsSince(log, Date.parse(now) - 7 * MS_PER_DAY).some(isDone);
  return (
    <Label size={15}>
      {hasTrained
        ? text(
            'مجموعاتك الأسبوع ده خفيفة، وهنا مش بنحسب غير المجموعات اللي بتبني عضل.',
            "Your sets this week were gentle, so they don't count here: only sets that build muscle do.",
          )
        : text('لسه مفيش مجموعات الأسبوع ده.', 'No sets logged this week yet.')}
    </Label>
  );
}

/**
 * As a component of its own, this runs `progressionReview` only when React renders it, not when
 * the card creates the element for the fold.
 */
const Effort = ({ state, now }: StrengthSectionProps) => (
  <EffortCard report={progressionReview(state, now).effort} />
);

function Doses({ state, now }: StrengthSectionProps) {
  // One call supplies both cards, so the doses and the undertrained muscles come from the same
  // estimate.
  const { doses, undertrained } = progressEstimates(state, now);
  return (
    <>
      <GrowthDoseCard doses={doses} />
      <UndertrainedCard items={undertrained} />
    </>
  );
}

function Cardio({ state: { id, sets }, now }: StrengthSectionProps) {
  // Only performed sets of this user are searched, so a run that was deleted doesn't bring up the
  // card.
  const hasCardio = performedSets(eventsOfUser(sets, id), now).some(({ kind }) => kind === 'cardio');
  return hasCardio && <CardioFitnessCard />;
}

function Tracks({ state, now }: StrengthSectionProps) {
  const { tracks } = progressionReview(state, now);
  const isSpared = isBodySpared(state);
  // Tracks of kind `strength` are dropped only while the body is spared; the other kinds pass in
  // either case.
  return <ProgressionTracksCard tracks={tracks.filter(({ kind }) => !isSpared || kind !== 'strength')} />;
}

const Learned = ({ state, now }: StrengthSectionProps) => (
  <LearnedPreferencesCard learned={progressionReview(state, now).learned} />
);
