/*
 * Shows where an exercise stands on its calisthenics ladder: what to aim for, how much bodyweight
 * it takes, and every step from first to last. The exercise's own `calisthenics` data names the
 * ladder, and without a match the card is not drawn. Two steps are marked separately, the one
 * whose page this is and the one the user trains now. The second is worked out from the user's
 * sets after the first render, so its flag appears a moment later.
 */
import { CALISTHENICS_LADDERS, type ExerciseRecord, exerciseById } from '@velmo/exercise-catalog';
import { interpolateMessage, number, spokenLabel } from '@velmo/localisation';
import {
  calisthenicsSettings,
  calisthenicsStepSpec,
  isTimedStep,
  ladderPositions,
} from '@velmo/training-engine';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { fromKg, unitWord } from '../../domain/basics/units/load-units';
import { latestBodyweightKg } from '../../domain/person/body/bodyweight';
import { ladderInput } from '../../domain/training/style/ladder-standing';
import { useAppState } from '../../store/app-context';
import { Pressable } from '../../ui/controls/Pressable';
import { Section } from '../../ui/controls/Section';
import { Icon } from '../../ui/icon/Icon';
import { Row } from '../../ui/layout/Row';
import { openPath } from '../../ui/open-path';
import { Label } from '../../ui/text/Label';
import { accentInk } from '../../ui/theme/edges';
import { radius } from '../../ui/theme/sizes';
import { useTheme } from '../../ui/theme/use-theme';

/**
 * Taken from the catalogue's own data, so the types here follow it when its shape changes.
 */
type Ladder = (typeof CALISTHENICS_LADDERS)[number];
type Rung = NonNullable<ExerciseRecord['calisthenics']>;

/** The ladder that an exercise is a step of; nothing for any other exercise. */
export function CalisthenicsLadderCard({ exercise }: { readonly exercise: ExerciseRecord }) {
  // Both lookups come before `LadderCard` is mounted, so its hooks run only with a real rung and
  // ladder. Hooks may not be called conditionally within one component.
  const rung = exercise.calisthenics;
  const ladder = CALISTHENICS_LADDERS.find(({ id }) => id === rung?.ladder);
  return rung && ladder ? <LadderCard exercise={exercise} rung={rung} ladder={ladder} /> : null;
}

function LadderCard({
  exercise,
  rung,
  ladder,
}: {
  readonly exercise: ExerciseRecord;
  readonly rung: Rung;
  readonly ladder: Ladder;
}) {
  const { locale, name, text } = useDisplay();
  const theme = useTheme();
  // An index into `ladder.steps` that starts at 0, while the numbers on the screen start at 1: a
  // value of 2 flags the step shown as 3.
  const ownStep = useOwnStep(ladder);
  return (
    <View style={{ gap: 10 }}>
      <Label bold size={20} role="heading">
        {interpolateMessage(text('سلّم {ladder}', '{ladder} ladder'), { ladder: name(ladder.title) }, locale)}
      </Label>
      <Section>
        <Dose ladder={ladder} rung={rung} />
        <BodyweightShare exercise={exercise} />
        {rung.straightArm && (
          <Label size={15} color={accentInk(theme)}>
            {text(
              'الأوتار بتاخد وقت لحد ما تتعوّد على الدراع المفرود. زوّد مدة الثبات بالتدريج.',
              'Tendons adapt slowly to straight-arm work, so make your holds longer little by little.',
            )}
          </Label>
        )}
        <View style={{ marginHorizontal: -8 }}>
          {ladder.steps.map(({ exerciseId }, step) => (
            <Step
              key={exerciseId}
              exerciseId={exerciseId}
              n={step + 1}
              isOwn={step === ownStep}
              isHere={exerciseId === exercise.id}
            />
          ))}
        </View>
      </Section>
    </View>
  );
}

/** The step that the user trains now; nothing until it is worked out. */
function useOwnStep(ladder: Ladder): number | undefined {
  // Takes only what the calculation needs. A new object here starts the calculation again, so a
  // field added to it can make that happen more often.
  const known = useAppState(({ equipment, id, profile, sets }) => ({ equipment, id, profile, sets }));
  // While this is undefined it equals no index, so no step is flagged.
  const [step, setStep] = useState<number>();
  useEffect(() => {
    // The page stands first, as it does before its history.
    const timer = setTimeout(() => {
      // Positions are worked out for the ladders together and only this one's is kept. With no
      // delay given, the timer fires as soon as it can after the effect has run.
      setStep(ladderPositions(ladderInput(known, new Date().toISOString()))[ladder.id].step);
    });
    // Cancels a calculation that has not started when the data changes or the page closes, so an
    // outdated one cannot set the step.
    return () => clearTimeout(timer);
  }, [known, ladder]);
  return step;
}

/** How much of the step is trained, and what moves the user on. */
function Dose({ ladder, rung }: { readonly ladder: Ladder; readonly rung: Rung }) {
  const { locale, text } = useDisplay();
  // The user's focus goes into the step's numbers, so the same step can ask for other repetitions
  // after the setting changes.
  const focus = useAppState(({ profile }) => calisthenicsSettings(profile).focus);
  const {
    exit,
    target: [low, high],
  } = calisthenicsStepSpec(ladder.id, rung.step, focus);
  const isTimed = isTimedStep(rung);
  // The comma is part of the inserted text, so a step of another type leaves no gap. With 5 to 8
  // repetitions an eccentric step reads 'Do 5–8 reps, each lowered over 4–5 s.' The timed message
  // has no place for it, so there it is not shown.
  const lowering =
    rung.type === 'eccentric' ? text(' بنزول بطيء ٤–٥ ثواني', ', each lowered over 4–5 s') : '';
  return (
    <Label>
      {interpolateMessage(
        isTimed
          ? text(
              'اثبت {low}–{high} ث. لما كل مجموعة توصل {exit} ث بأداء مظبوط، بتطلع مستوى.',
              'Hold for {low}–{high} s. Once you hold every set for {exit} s with good form, you move up a level.',
            )
          : text(
              'العدّات المطلوبة {low}–{high}{lowering}. لما كل مجموعة توصل لـ{exit}، بتطلع مستوى.',
              'Do {low}–{high} reps{lowering}. Once every set reaches {exit} reps, you move up a level.',
            ),
        { low, high, exit, lowering },
        locale,
      )}
    </Label>
  );
}

function BodyweightShare({ exercise: { bodyweightFraction } }: { readonly exercise: ExerciseRecord }) {
  const { locale, text } = useDisplay();
  const bodyweightKg = useAppState(latestBodyweightKg);
  const unit = useAppState((state) => state.unit);
  // Stays below the hooks, which must run in the same order on every render. A share of 0 is still
  // shown; only a missing one hides the line.
  if (bodyweightFraction === undefined) return null;
  // Rounded for reading only. The load is worked out from the exact share and rounded after the
  // change of unit: 0.64 of 80 kg is 51.2, shown as 64% and 51 kg.
  const percent = Math.round(100 * bodyweightFraction);
  return (
    <Label subtle size={15}>
      {bodyweightKg === null
        ? interpolateMessage(
            text(
              'بتشيل حوالي {percent}٪ من وزنك. سجّل وزن جسمك عشان تعرف بتشيل كام.',
              'You lift about {percent}% of your bodyweight. Log your bodyweight to see how much that is.',
            ),
            { percent },
            locale,
          )
        : interpolateMessage(
            text(
              'بتشيل حوالي {percent}٪ من وزن جسمك (≈ {load} {unit}).',
              'You lift about {percent}% of your bodyweight (≈ {load} {unit}).',
            ),
            {
              percent,
              load: Math.round(fromKg(bodyweightFraction * bodyweightKg, unit)),
              unit: unitWord(unit, text),
            },
            locale,
          )}
    </Label>
  );
}

/**
 * One row of the ladder. On the exercise's own page the row is not a button and cannot be pressed,
 * as it would only open the page again.
 */
function Step({
  exerciseId,
  n,
  isOwn,
  isHere,
}: {
  readonly exerciseId: string;
  readonly n: number;
  /** The user trains this step. */
  readonly isOwn: boolean;
  /** This is its page. */
  readonly isHere: boolean;
}) {
  const { locale, name, text } = useDisplay();
  const { muted, primary, surface2 } = useTheme();
  const exercise = exerciseById(exerciseId);
  // A step that the catalogue does not know is left out. The numbers come from the ladder, so the
  // others keep theirs and a gap shows.
  if (!exercise) return null;
  const title = name(exercise.name);
  // Used both on the screen and in the spoken label, so that a screen reader tells what the flag
  // shows.
  const yours = text('مستواك', 'Your level');
  return (
    <Pressable
      role={isHere ? undefined : 'button'}
      disabled={isHere}
      aria-label={spokenLabel(title, isOwn && yours)}
      onPress={() => openPath('/exercise/[id]', { id: exerciseId })}
      style={({ pressed }) => ({
        justifyContent: 'center',
        minHeight: 44,
        paddingHorizontal: 8,
        borderRadius: radius.sm,
        backgroundColor: isHere ? surface2 : 'transparent',
        opacity: pressed ? 0.7 : 1,
      })}
    >
      <Row style={{ gap: 10 }}>
        <Label center weight="semibold" color={isOwn ? primary : muted} style={{ minWidth: 24 }}>
          {number(n, locale)}
        </Label>
        <Label weight={isHere ? 'bold' : 'regular'} style={{ flex: 1 }}>
          {title}
        </Label>
        {isOwn && (
          <Row style={{ gap: 4 }}>
            <Icon name="flag" size={14} />
            <Label size={13} weight="semibold" color={primary}>
              {yours}
            </Label>
          </Row>
        )}
      </Row>
    </Pressable>
  );
}
