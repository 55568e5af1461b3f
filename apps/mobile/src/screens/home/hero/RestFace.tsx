/*
 * Draws the card of a rest day with what can still be done on it. The reasons, the profile and the
 * log decide between a question about what hurts, a missed workout to make up, tiles with light
 * activities and a link for whoever wants to train anyway. Some of these shut others out, so the
 * flags are worked out in order, later ones from earlier ones. A tile asks for its plan twice:
 * while drawing, to show its length, and at the press, to start it.
 */
import { number } from '@velmo/localisation';
import { activeCareMode, isCareFirst, type ReasonToken, type RestOption } from '@velmo/training-engine';
import { useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { wasLastPainful } from '../../../domain/guide/done-today';
import { TOUR_ANCHORS } from '../../../domain/guide/tour-stops';
import { lightSession, shownRestOptions } from '../../../domain/training/mix/rest-options';
import { REST_PAUSE } from '../../../domain/training/plans/pause-texts';
import { asksWhatHurts, isPainRest, PAIN_REST_TITLE } from '../../../domain/training/plans/unplaced-pain';
import { planTimeText } from '../../../domain/training/session-plan/plan-texts';
import { activeSessionPlan } from '../../../domain/training/week/light-sessions';
import { useAppActions, useAppState } from '../../../store/app-context';
import { HeroCard } from '../../../ui/controls/HeroCard';
import { Pill } from '../../../ui/controls/Pill';
import { Pressable } from '../../../ui/controls/Pressable';
import { WhyLink } from '../../../ui/guide/WhyLink';
import { Icon } from '../../../ui/icon/Icon';
import { Row } from '../../../ui/layout/Row';
import { linkTo, openPath } from '../../../ui/open-path';
import { TellWhatHurts } from '../../../ui/plan/TellWhatHurts';
import { TodayWhySheet } from '../../../ui/plan/TodayWhySheet';
import { useStartWorkout } from '../../../ui/plan/use-start-workout';
import { trackControl } from '../../../ui/telemetry';
import { Label } from '../../../ui/text/Label';
import { reasonLines } from '../../../ui/text/reason-lines';
import { TourAnchor } from '../../../ui/tour/TourAnchor';
import { useNow } from '../../../ui/use-now';
import { HERO_BUTTON, HERO_LIME, HERO_TEXT, HeroLine, HeroLinks, HeroTitle } from './HeroParts';
import { MakeUp, useMissedToMakeUp } from './MakeUp';

export type RestFaceProps = {
  /**
   * What the decision brings, not what is shown: the card can leave out some options or all of
   * them.
   */
  readonly options: readonly RestOption[];
  readonly reasons: readonly ReasonToken[];
};

/** A day without a workout. */
export function RestFace({ options, reasons }: RestFaceProps) {
  const { name, text } = useDisplay();
  const [isExplained, setIsExplained] = useState(false);
  // Nothing light either is sure to spare what nobody has named.
  const hurts = asksWhatHurts(reasons);
  // A rest for pain gets its own title, shows the first of the reasons as a line and takes away
  // the offer to make up a workout.
  const isForPain = isPainRest(reasons);
  // Kivo has just told them to rest what hurts.
  const restsPain = useAppState((state) => activeCareMode(state.profile) !== null && wasLastPainful(state));
  // That is the workout that whoever wants to train anyway would get.
  const canMakeUp = useMissedToMakeUp() !== undefined && !isForPain;
  // Whoever trains nothing but a sore joint has missed a care session: two ways to the same one would be a riddle.
  const isInCare = useAppState(({ profile }) => isCareFirst(profile));
  // In care, with a missed day and the options care_session and mobility_flow, only mobility_flow
  // goes on to shownRestOptions, and the make-up button stands for the care session. Without a
  // missed day both go on.
  const makesUpCare = isInCare && canMakeUp;
  const others = makesUpCare ? options.filter(({ activityId }) => activityId !== 'care_session') : options;
  // Either flag alone empties the list, whatever the decision brought. An empty list hides the
  // invitation and the row of tiles together, and it also makes offersCare false.
  const offered = hurts || restsPain ? [] : shownRestOptions(others);
  // That is all the training they have.
  const offersCare = isInCare && offered.some(({ activityId }) => activityId === 'care_session');
  return (
    <TourAnchor testID={TOUR_ANCHORS.homeRestDay} label={text('يوم راحة', 'Rest day')}>
      <HeroCard colors={['#2B3640', '#1D262D']}>
        <Row style={{ justifyContent: 'space-between', marginBottom: 10 }}>
          <Pill tone="success" icon="leaf" title={text('يوم راحة', 'REST DAY')} />
          {/* Its touch area is higher than the pill, and the line isn't. */}
          <View style={{ marginVertical: -9 }}>
            <WhyLink
              label={text('ليه راحة؟', 'Why rest?')}
              testID="home.why"
              onPress={() => setIsExplained(true)}
            />
          </View>
        </Row>
        <HeroTitle size={26}>{name(isForPain ? PAIN_REST_TITLE : REST_PAUSE.title)}</HeroTitle>
        {isForPain && <HeroLine>{reasonLines(reasons, text)[0]}</HeroLine>}
        {hurts && <TellWhatHurts secondary style={HERO_BUTTON} />}
        {canMakeUp && <MakeUp />}
        {offered.length > 0 && (
          <>
            <HeroLine>
              {text('تحب تتحرك شوية؟ اختار حاجة خفيفة.', 'Want to move a little? Pick something light.')}
            </HeroLine>
            <Row style={{ alignItems: 'stretch' }}>
              {offered.map((option) => (
                <OptionTile key={option.activityId} option={option} />
              ))}
            </Row>
          </>
        )}
        {!canMakeUp && !offersCare && (
          <HeroLinks
            links={[
              {
                icon: 'barbell',
                title: text('هتمرن برضه', 'I want to train anyway'),
                // What hurts is asked first.
                onPress: linkTo(hurts ? '/generate' : '/generate?anyway=1'),
              },
            ]}
          />
        )}
      </HeroCard>
      <TodayWhySheet visible={isExplained} reasons={reasons} onClose={() => setIsExplained(false)} />
    </TourAnchor>
  );
}

/**
 * One light activity as a tile that fills an equal share of the row.
 */
function OptionTile({ option }: { readonly option: RestOption }) {
  const { activityId, title, minutes } = option;
  const { locale, name, text } = useDisplay();
  const { current } = useAppActions();
  const startWorkout = useStartWorkout();
  // Can be missing for an option. The icon then falls back to medkit and the time to the option's
  // own minutes.
  const session = lightSession(option);
  const now = useNow();
  // Who is new to it, or spares a joint, walks for less time than most.
  const time = useAppState((state) => {
    // The selector returns a finished text and not the plan, since equal texts compare as equal
    // while a plan object built anew would count as a change.
    const plan = session && activeSessionPlan(state, now, session.request);
    return plan && planTimeText(plan, text, locale);
  });
  const press = async () => {
    trackControl('home_rest_option');
    // Checked before any plan is asked for, so the care option opens its own screen even if it has
    // a light session.
    if (activityId === 'care_session') return openPath('/care');
    // Hides the now of the hook on purpose of the press: the plan is asked for with the present
    // time and state, not with those of the last drawing.
    const now = new Date().toISOString();
    const plan = session && activeSessionPlan(current(), now, session.request);
    // Catches both an option without a light session and a session for which no plan comes back,
    // so a press still leads somewhere.
    if (!plan) return openPath('/training');
    await startWorkout(plan);
  };
  return (
    <Pressable
      role="button"
      aria-label={name(title)}
      onPress={press}
      style={({ pressed }) => ({
        flex: 1,
        gap: 4,
        minHeight: 96,
        padding: 14,
        borderRadius: 20,
        backgroundColor: 'rgba(255,255,255,0.08)',
        opacity: pressed ? 0.8 : 1,
      })}
    >
      <Row>
        <Icon name={session?.glyph ?? 'medkit'} size={22} color={HERO_LIME} />
      </Row>
      <Label bold color="#fff">
        {name(title)}
      </Label>
      <Label size={13} color={HERO_TEXT}>
        {time ?? text(`${number(minutes, locale)} د`, `${minutes} min`)}
      </Label>
    </Pressable>
  );
}
