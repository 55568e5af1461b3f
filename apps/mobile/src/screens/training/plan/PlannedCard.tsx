/*
 * Presents today's planned workout with its title, size, time and pictures, and starts it. The
 * plan and its reasons come in as props; what is said around them is derived from the plan, the
 * profile and the moment given as now. The start button asks useReadPlan for the plan when
 * pressed. OutdatedPlan adds a line of its own below it when newer settings couldn't be turned
 * into a plan.
 */
import type { ReasonToken, SessionPlan } from '@velmo/training-engine';
import { useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { isOptional } from '../../../domain/training/plans/optional-session';
import { PHONE_DATE_WRONG, PLAN_NEEDED_TEXT, planFailure } from '../../../domain/training/plans/plan-needed';
import { sameAgain } from '../../../domain/training/plans/repeated-workout';
import { isPlanOutdated } from '../../../domain/training/plans/todays-plan';
import { liftingExerciseIds } from '../../../domain/training/session-plan/plan-parts';
import { planCounts, planTimeText } from '../../../domain/training/session-plan/plan-texts';
import { weekdayName } from '../../../domain/training/week/adherence';
import { localWeekday } from '../../../domain/training/week/training-week';
import { useAppState } from '../../../store/app-context';
import { usePlanBundles } from '../../../store/use-plan-bundles';
import { Button } from '../../../ui/controls/Button';
import { Pill } from '../../../ui/controls/Pill';
import { Section } from '../../../ui/controls/Section';
import { TextLink } from '../../../ui/controls/TextLink';
import { WhyLink } from '../../../ui/guide/WhyLink';
import { Row } from '../../../ui/layout/Row';
import { PictureStack } from '../../../ui/media/PictureStack';
import { linkTo } from '../../../ui/open-path';
import { TodayWhySheet } from '../../../ui/plan/TodayWhySheet';
import { useReadPlan } from '../../../ui/plan/use-read-plan';
import { useStartWorkout } from '../../../ui/plan/use-start-workout';
import { Label } from '../../../ui/text/Label';
import { useTheme } from '../../../ui/theme/use-theme';

/**
 * All three belong together: the reasons explain this plan, and now is the moment by which the
 * weekday, the optional label and the outdated check are judged.
 */
export type PlannedCardProps = {
  readonly plan: SessionPlan;
  readonly reasons: readonly ReasonToken[];
  readonly now: string;
};

/**
 * The most pictures in the stack; the rest is given as a number. With 6 lifts, 4 are shown and
 * more is 2. With 3 lifts, 3 - 4 would be -1, so Math.max makes it 0.
 */
const PICTURES = 4;

/** Today's workout, ready to start. */
export function PlannedCard({ plan, reasons, now }: PlannedCardProps) {
  const { locale, name, text } = useDisplay();
  const { success, surface } = useTheme();
  const startWorkout = useStartWorkout();
  // A function, called on the press of the start button and not while rendering. Its result is
  // what startWorkout gets, rather than the plan prop directly.
  const read = useReadPlan(plan);
  const [isExplained, setIsExplained] = useState(false);
  const timezone = useAppState((state) => state.timezone);
  // Taken from now in the stored timezone, so the name of the day doesn't depend on the zone the
  // phone is set to. localWeekday finds the day, weekdayName its label in both languages, and name
  // picks the language.
  const weekday = name(weekdayName(localWeekday(now, timezone)));
  // Changes the wording of the pill alone: a light, optional day isn't announced as today's
  // workout. Starting works the same in both cases.
  const isExtra = useAppState(({ profile }) => isOptional(plan, profile, now));
  // Just the lifting exercises get pictures, so this can be shorter than the whole plan. The
  // counts in the text come from planCounts instead.
  const lifts = liftingExerciseIds(plan);
  // When there is nothing to say about a repeat, the line is left out and takes no space.
  const again = sameAgain(plan, reasons);
  // One handler for both links below: seeing the exercises and changing the plan happen on the
  // same screen.
  const change = linkTo('/generate');
  return (
    <Section testID="training.today" style={{ gap: 14 }}>
      <Row style={{ flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 8, rowGap: 0 }}>
        <View>
          <Pill
            title={
              isExtra
                ? text(`خفيف واختياري • ${weekday}`, `Light and optional • ${weekday}`)
                : text(`تمرين النهارده • ${weekday}`, `Today's workout • ${weekday}`)
            }
          />
        </View>
        <WhyLink label={text('ليه التمرين ده؟', 'Why this?')} onPress={() => setIsExplained(true)} />
      </Row>
      <View style={{ gap: 4 }}>
        <Label bold size={24} role="heading">
          {name(plan.title)}
        </Label>
        <Row style={{ flexWrap: 'wrap', columnGap: 10, rowGap: 2 }}>
          <Label subtle size={15}>
            {planCounts(plan, text).join(' • ')}
          </Label>
          <Label size={15} color={success}>
            {planTimeText(plan, text, locale)}
          </Label>
        </Row>
      </View>
      {again && (
        <Label subtle size={14}>
          {name(again)}
        </Label>
      )}
      <PictureStack
        exerciseIds={lifts.slice(0, PICTURES)}
        more={Math.max(0, lifts.length - PICTURES)}
        ground={surface}
      />
      <Button
        icon="play"
        title={text('ابدأ التمرين', 'Start workout')}
        testID="training.start"
        onPress={() => startWorkout(read())}
      />
      <OutdatedPlan now={now} />
      <Row style={{ flexWrap: 'wrap', justifyContent: 'center', columnGap: 22, rowGap: 0 }}>
        <TextLink tone="muted" title={text('شوف التمارين', 'See exercises')} onPress={change} />
        <TextLink tone="muted" title={text('غيّر خطة النهارده', "Change today's plan")} onPress={change} />
      </Row>
      <TodayWhySheet
        plan={plan}
        visible={isExplained}
        reasons={reasons}
        onClose={() => setIsExplained(false)}
      />
    </Section>
  );
}

/** The settings have changed, and the phone can't get the plan that follows from them. */
function OutdatedPlan({ now }: Pick<PlannedCardProps, 'now'>) {
  // Two things must be true before anything shows: the plan is outdated, and the last attempt to
  // get plans left an error code. An outdated plan without an error stays silent. A wrong date on
  // the phone gets its own text, as the user can correct that; any other code gets the general
  // text about an outdated plan.
  const { name } = useDisplay();
  const isOutdated = useAppState((state) => isPlanOutdated(state, now));
  const { lastErrorCode } = usePlanBundles();
  if (!isOutdated || lastErrorCode === null) return null;
  return (
    <Label subtle center size={13} role="status">
      {name(lastErrorCode === PHONE_DATE_WRONG ? planFailure(lastErrorCode) : PLAN_NEEDED_TEXT.outdated)}
    </Label>
  );
}
