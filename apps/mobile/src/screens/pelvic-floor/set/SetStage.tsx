/*
 * Fills the stage above the controls: a demonstration of the first drill while the set is idle,
 * and from then on a ring with the current step and its seconds. The outer component listens only
 * to the status, and the ring alone follows the elapsed time, which keeps the frequent redraws
 * small. What the ring shows is worked out anew from the plan and the elapsed time, so it holds no
 * timer or counter of its own. A caption below sums up the plan in either case.
 */
import type { LocalizedText } from '@velmo/contracts';
import { countMessage, number } from '@velmo/localisation';
import {
  type PelvicFloorLevel,
  type PelvicFloorStep,
  pelvicDrill,
  pelvicPhase,
} from '@velmo/training-engine';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { Ring } from '../../../ui/charts/Ring';
import { Row } from '../../../ui/layout/Row';
import { drillName } from '../../../ui/pelvic-floor/drill-looks';
import { PelvicFloorDemo } from '../../../ui/pelvic-floor/PelvicFloorDemo';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useTheme } from '../../../ui/theme/use-theme';
import type { Practice } from '../use-practice';
import { useMoment, useStatus } from './use-moment';

/** What to do now and for how long; before a set, how its first drill looks. */
export function SetStage({ practice }: { readonly practice: Practice }) {
  const { name } = useDisplay();
  const { plan, set } = practice;
  const isIdle = useStatus(set) === 'idle';
  // A plan without steps falls back to the breathing drill, so there is always something to
  // demonstrate.
  const first = plan.steps[0]?.drill ?? 'pf_relax_breathing';
  return (
    <View style={{ gap: 12 }}>
      <View style={{ justifyContent: 'center', gap: 12, minHeight: STAGE_HEIGHT }}>
        {isIdle ? (
          <>
            <Label bold center size={20}>
              {name(drillName(first))}
            </Label>
            <PelvicFloorDemo playing drill={first} height={180} />
          </>
        ) : (
          <RunningRing practice={practice} />
        )}
      </View>
      <Caption plan={plan} />
    </View>
  );
}

/** Keeps what stands below in its place when the ring comes. */
const STAGE_HEIGHT = 268;

/** Drawn ten times a second, and nothing else with it. */
function RunningRing({ practice: { plan, set } }: { readonly practice: Practice }) {
  const { largeMode, locale, name, text } = useDisplay();
  const { success } = useTheme();
  const filled = useFilledText();
  // Then only the step and its seconds have room in the ring.
  const status = useStatus(set);
  // This value changes with each tick of a running set, so whatever is read in this component is
  // drawn again that often. Costly views belong outside it.
  const elapsedMs = useMoment(set, (moment) => moment.elapsedMs);
  const { step, remainingSeconds } = pelvicPhase(plan, elapsedMs);
  const isRunning = status === 'running';
  // A missing step is checked first and means that the script is over, so a complete or saved set
  // is not called paused. While there is a step, any status but running reads as a pause.
  const phase = !step
    ? text('المجموعة خلصت', 'Set complete')
    : isRunning
      ? name(PHASES[step.kind])
      : text('متوقفة مؤقتاً • كمّل وقت ما تحب', "Paused • go on when you're ready");
  // Without a step this is undefined and the line is left out. For the third of ten repetitions it
  // ends in “3 of 10”.
  const progress =
    step &&
    `${name(drillName(step.drill))} • ${filled('{rep} من {reps}', '{rep} of {reps}', { rep: step.rep, reps: step.reps })}`;
  // The cue goes away during a pause, when there is no movement to guide, while the step and its
  // remaining seconds stay.
  const cue = isRunning && step ? pelvicDrill(step.drill)?.cue : undefined;
  const progressLine = progress && (
    <Label center subtle size={13}>
      {progress}
    </Label>
  );
  const cueLine = cue && (
    <Label center subtle size={12}>
      {name(cue)}
    </Label>
  );
  // The ring takes a share of the whole set, not of the step. Seconds are turned into milliseconds
  // for it: 25,000 ms of a 100-second plan give 25,000 / 100,000 = 0.25.
  return (
    <View style={{ alignItems: 'center', gap: 8 }}>
      {largeMode && progressLine}
      <Ring value={elapsedMs / (plan.totalSeconds * 1000)} size={256} stroke={14} color={success}>
        <View style={{ alignItems: 'center', gap: 2, width: largeMode ? 176 : 190 }}>
          {!largeMode && progressLine}
          <Label bold center size={20} aria-live="polite">
            {phase}
          </Label>
          {step && (
            <Row style={{ alignItems: 'baseline', gap: 4 }}>
              <Label bold size={46} color={success}>
                {number(remainingSeconds, locale)}
              </Label>
              <Label size={18} color={success}>
                {text('ث', 's')}
              </Label>
            </Row>
          )}
          {!largeMode && cueLine}
        </View>
      </Ring>
      {largeMode && cueLine}
    </View>
  );
}

/**
 * Relaxation names no level or position, as its text is the same for each level. For strength the
 * minutes are rounded but never below 1: 124 seconds give 2, and 20 seconds would give 1 and not
 * 0. The “of 5” is fixed text and has to change with the number of levels.
 */
function Caption({ plan: { focus, level, totalSeconds } }: Pick<Practice, 'plan'>) {
  const { locale, name, text } = useDisplay();
  const filled = useFilledText();
  return (
    <Label center subtle size={14}>
      {focus === 'relax'
        ? text(
            'استرخاء: اتنفّس وسيب عضلاتك ترتخي، من غير شد.',
            'Relaxation: just breathe and let go, no squeezing.',
          )
        : filled(
            'المستوى {level} من ٥ • {position} • حوالي {minutes}',
            'Level {level} of 5 • {position} • about {minutes}',
            {
              level: level.level,
              position: name(POSITIONS[level.position]),
              minutes: countMessage('minutes', Math.max(1, Math.round(totalSeconds / 60)), locale),
            },
          )}
    </Label>
  );
}

/**
 * The record type demands a text for each kind of step, so a new kind in the engine fails type
 * checking until it has one. The label that shows these texts is a live region, so a screen reader
 * can announce a new phase.
 */
const PHASES: Readonly<Record<PelvicFloorStep['kind'], LocalizedText>> = Object.freeze({
  inhale: { ar: 'خد نفس • سيب قاع الحوض يرتخي', en: 'Breathe in • let the pelvic floor soften' },
  exhale: { ar: 'طلّع النفس على مهلك', en: 'Breathe out slowly' },
  squeeze: { ar: 'شد وارفع', en: 'Squeeze & lift' },
  hold: { ar: 'شد وارفع واثبت', en: 'Squeeze, lift & hold' },
  release: { ar: 'سيب خالص', en: 'Let go completely' },
  quick: { ar: 'شدّة سريعة', en: 'Quick squeeze' },
  cough: { ar: 'كح وانت شادد', en: 'Cough while you squeeze' },
});

const POSITIONS: Readonly<Record<PelvicFloorLevel['position'], LocalizedText>> = Object.freeze({
  lying: { ar: 'نايم أو قاعد', en: 'lying or sitting' },
  sitting: { ar: 'قاعد', en: 'sitting' },
  standing: { ar: 'واقف', en: 'standing' },
});
