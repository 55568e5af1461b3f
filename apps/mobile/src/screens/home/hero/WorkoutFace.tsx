/*
 * Draws the card of a planned workout: what it holds, remarks that fit it and the button that
 * starts it. The plan, the profile and firstDay settle whether it is worded as a first, an
 * optional or a usual workout. useSoon holds back the why link with its sheet and the offer to
 * make up a missed day, so that the title and the start button come first. The sheet and the pill
 * for the training week both draw on the same reasons.
 */
import { spokenLabel } from '@velmo/localisation';
import { isCareFirst, PREGNANCY_ADVICE, type ReasonToken, type SessionPlan } from '@velmo/training-engine';
import { useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { useSoon } from '../../../display/use-soon';
import { TOUR_ANCHORS } from '../../../domain/guide/tour-stops';
import { isOptional } from '../../../domain/training/plans/optional-session';
import { sameAgain } from '../../../domain/training/plans/repeated-workout';
import { isToFindLoads, liftingExerciseIds } from '../../../domain/training/session-plan/plan-parts';
import { planCounts, planTimeText } from '../../../domain/training/session-plan/plan-texts';
import { useAppState } from '../../../store/app-context';
import { Button } from '../../../ui/controls/Button';
import { HeroCard } from '../../../ui/controls/HeroCard';
import { Pill } from '../../../ui/controls/Pill';
import { WhyLink } from '../../../ui/guide/WhyLink';
import { Row } from '../../../ui/layout/Row';
import { PictureStack } from '../../../ui/media/PictureStack';
import { linkTo } from '../../../ui/open-path';
import { TodayWhySheet } from '../../../ui/plan/TodayWhySheet';
import { useReadPlan } from '../../../ui/plan/use-read-plan';
import { useStartWorkout } from '../../../ui/plan/use-start-workout';
import { trackControl } from '../../../ui/telemetry';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useIsTight } from '../../../ui/text/use-is-tight';
import { useUnbroken } from '../../../ui/text/use-unbroken';
import { useTheme } from '../../../ui/theme/use-theme';
import { TourAnchor } from '../../../ui/tour/TourAnchor';
import { HERO_BUTTON, HeroLine, HeroLinks, HeroTitle } from './HeroParts';
import { MakeUp } from './MakeUp';

export type WorkoutFaceProps = {
  readonly plan: SessionPlan;
  readonly reasons: readonly ReasonToken[];
  readonly firstDay: boolean;
};

/** Today's workout, ready to start. */
export function WorkoutFace({ plan, reasons, firstDay }: WorkoutFaceProps) {
  const { locale, name, rtl, text } = useDisplay();
  const { heroB } = useTheme();
  const profile = useAppState((state) => state.profile);
  const equipment = useAppState((state) => state.equipment);
  const startWorkout = useStartWorkout();
  const read = useReadPlan(plan);
  const [isExplained, setIsExplained] = useState(false);

  // What there is to do stands before what there is to ask.
  const isSoon = useSoon();
  const unbroken = useUnbroken();
  const isTight = useIsTight();
  const title = name(plan.title);
  // Each part goes through unbroken before the join and not the joined line, which leaves the
  // places around the dots free for a line break.
  const summary = [...planCounts(plan, text), planTimeText(plan, text, locale)].map(unbroken).join(' • ');
  const todays = text('تمرين النهارده', "Today's workout");
  // Feeds the pictures. Of 5 exercises three are drawn and more is 5 − 3 = 2; with 2 of them
  // Math.max keeps more at 0 instead of −1.
  const lifts = liftingExerciseIds(plan);
  // Can be empty, and then the remark about repeating the workout is left out.
  const again = sameAgain(plan, reasons);
  // Judged by the moment the plan was made and not by the clock, so passing time alone doesn't
  // change the wording of the card.
  const isExtra = isOptional(plan, profile, plan.createdAtUtc);
  // An optional workout leaves room for a missed one. So does a care session, but not for whoever
  // is care-first: to them it is the main training, and no second offer stands below it.
  const isBetweenWorkouts = isExtra || (plan.focus === 'care' && !isCareFirst(profile));
  const start = () => {
    trackControl('home_start');
    // What starts is the result of read at the press, not the plan that was passed in for drawing.
    return startWorkout(read());
  };
  // Pills, title, summary and pictures form one accessible element with one spoken label, so a
  // screen reader doesn't stop at each text. Buttons and links must stay outside it, because on
  // iOS the children of an accessible view can't be reached one by one.
  return (
    <TourAnchor testID={TOUR_ANCHORS.homeToday} label={todays}>
      <HeroCard>
        <View accessible aria-label={spokenLabel(`${todays}: ${title}`, summary)} style={{ gap: 4 }}>
          <Row
            style={{
              flexWrap: 'wrap',
              gap: 8,
              marginBottom: 16,
              [rtl ? 'paddingLeft' : 'paddingRight']: ROOM_FOR_WHY,
            }}
          >
            <Pill
              icon={firstDay ? 'sparkles' : 'calendar'}
              title={
                firstDay
                  ? text('أول تمرين', 'FIRST WORKOUT')
                  : isExtra
                    ? text('خفيف واختياري', 'LIGHT • OPTIONAL')
                    : text('تمرين النهارده', 'TODAY')
              }
            />
            <BlockWeek reasons={reasons} />
          </Row>
          <HeroTitle size={28}>{title}</HeroTitle>
          <HeroLine>{summary}</HeroLine>
          {firstDay && isToFindLoads(plan, equipment) && (
            <HeroLine size={14}>
              {text(
                'أول مجموعة في كل تمرين بنظبط بيها الوزن، فابدأ خفيف.',
                'The first set of each exercise shows us the right weight, so start light.',
              )}
            </HeroLine>
          )}
          {again && <HeroLine size={14}>{name(again)}</HeroLine>}
          {reasons.some(({ code }) => code === 'PREGNANCY_CARE') && (
            <HeroLine size={14}>{name(PREGNANCY_ADVICE)}</HeroLine>
          )}
          {!isTight && (
            <View style={{ marginTop: 16 }}>
              <PictureStack
                exerciseIds={lifts.slice(0, 3)}
                more={Math.max(0, lifts.length - 3)}
                ground={heroB}
              />
            </View>
          )}
        </View>
        <Button
          title={
            firstDay
              ? text('ابدأ أول تمرين', 'Start your first workout')
              : isExtra
                ? text('ابدأ التمرين الخفيف', 'Start the light workout')
                : text('ابدأ التمرين', 'Start workout')
          }
          icon="play"
          testID="home.start"
          secondary={isExtra}
          style={isExtra ? HERO_BUTTON : { marginTop: 14 }}
          onPress={start}
        />
        {isBetweenWorkouts && isSoon && <MakeUp />}
        <HeroLinks
          isDue={isSoon}
          links={[
            {
              icon: 'eye-outline',
              title: text('شوف التمارين', 'See exercises'),
              onPress: linkTo('/generate'),
            },
            isCareFirst(profile)
              ? { icon: 'medkit-outline', title: text('وضع العناية', 'Care mode'), onPress: linkTo('/care') }
              : {
                  icon: 'options-outline',
                  title: text('غيّر الوقت أو المكان', 'Change time or place'),
                  onPress: linkTo('/generate?adjust=1'),
                },
          ]}
        />
        {isSoon && (
          <View style={[{ position: 'absolute', top: 10 }, rtl ? { left: 18 } : { right: 18 }]}>
            <WhyLink
              label={text('ليه ده؟', 'Why this?')}
              testID="home.why"
              onPress={() => {
                trackControl('home_why_today');
                // The sheet came in together with this link, as both wait for isSoon, so it only
                // has to be made visible.
                setIsExplained(true);
              }}
            />
          </View>
        )}
      </HeroCard>
      {isSoon && (
        <TodayWhySheet
          plan={plan}
          visible={isExplained}
          reasons={reasons}
          onClose={() => setIsExplained(false)}
        />
      )}
    </TourAnchor>
  );
}

/**
 * Space kept free at the end of the row of pills, which is the left side in right-to-left layouts.
 * The why link lies over that corner with an absolute position and takes no room itself. The space
 * is there before the link appears, so the pills don't move when it does. A longer link text may
 * need a larger value.
 */
const ROOM_FOR_WHY = 84;

/** Which week of its block the plan has reached. */
function BlockWeek({ reasons }: Pick<WorkoutFaceProps, 'reasons'>) {
  const { text } = useDisplay();
  const filled = useFilledText();
  // The first reason with one of the block codes counts. A plan without such a reason gets no
  // pill.
  const reason = reasons.find(({ code }) => BLOCK_CODES.has(code));
  // Missing args become NaN through Number(undefined), and the next check drops NaN just like 0.
  const [week, weeks] = [Number(reason?.args?.week), Number(reason?.args?.weeks)];
  // Both numbers are needed even for a lighter week, although its title doesn't show them.
  if (!reason || !week || !weeks) return null;
  // Week 2 of 4 reads "Training block: week 2 of 4". The lighter week is told by its code alone.
  const title =
    reason.code === DELOAD
      ? text('أسبوع تخفيف', 'Lighter week')
      : // Whoever is in their fourth week here may begin their first cycle.
        filled('المرحلة: أسبوع {week} من {weeks}', 'Training block: week {week} of {weeks}', { week, weeks });
  return <Pill tone="muted" title={title} />;
}

/**
 * Has its own name because it is used twice: as a member of the set, so that the reason is found,
 * and in the choice of the title.
 */
const DELOAD = 'PERIODIZATION_DELOAD_WEEK';
/**
 * Typed with plain strings, so a code of any value can be looked up. A new code must be added
 * here, or BlockWeek passes over it.
 */
const BLOCK_CODES: ReadonlySet<string> = new Set(['PERIODIZATION_WEEK', DELOAD]);
