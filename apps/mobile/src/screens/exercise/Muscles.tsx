import type { ChooseText, LocalizedText, MuscleId } from '@velmo/contracts';
import { type ExerciseRecord, MUSCLES } from '@velmo/exercise-catalog';
import { number } from '@velmo/localisation';
import { isCareFirst } from '@velmo/training-engine';
import { useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import {
  creditedMuscles,
  isDrill,
  musclesIn,
  needsReview,
} from '../../domain/training/exercises/exercise-muscles';
import { useAppState } from '../../store/app-context';
import { ACTIVATION_COLORS } from '../../ui/body-map/body-colors';
import { MuscleMap } from '../../ui/body-map/MuscleMap';
import { Button } from '../../ui/controls/Button';
import { Section } from '../../ui/controls/Section';
import { WhyLink } from '../../ui/guide/WhyLink';
import { Row } from '../../ui/layout/Row';
import { Sheet } from '../../ui/page/Sheet';
import { Label } from '../../ui/text/Label';

type ExerciseProps = { readonly exercise: ExerciseRecord };

/** What the exercise trains or stretches. */
export function Muscles({ exercise }: ExerciseProps) {
  const { text } = useDisplay();
  const unchecked = needsReview(exercise);
  const { anatomy, muscles, provenance } = exercise;
  const isTold = anatomy || unchecked || muscles.length > 0 || (provenance.rawTargets ?? []).length > 0;
  // Of walking and the like there is nothing to show but two pale bodies.
  if (!isTold && !isDrill(exercise)) return null;
  const direct = musclesIn(exercise, 'direct');
  const indirect = musclesIn(exercise, 'indirect');
  return (
    <View style={{ gap: 10 }}>
      <Label bold size={20} role="heading">
        {headingOf(exercise, text)}
      </Label>
      <Section>
        {unchecked ? (
          <Label>
            {text(
              'لسه ما راجعناش العضلات اللي التمرين ده بيشغّلها.',
              "We haven't checked yet which muscles this exercise trains.",
            )}
          </Label>
        ) : (
          <MuscleMap
            compact
            activation
            legend={false}
            selected={anatomy ? [] : direct}
            secondary={anatomy ? [...direct, ...indirect] : indirect}
          />
        )}
        {anatomy && <AnatomyLists anatomy={anatomy} />}
        {!anatomy && !unchecked && <MuscleLists exercise={exercise} />}
        <Footer exercise={exercise} />
      </Section>
    </View>
  );
}

function headingOf(exercise: ExerciseRecord, text: ChooseText): string {
  if (!isDrill(exercise)) return text('العضلات اللي بتشتغل', 'Muscles worked');
  return exercise.modality === 'stretch'
    ? text('العضلات اللي بتتمدّ', 'Muscles stretched')
    : text('العضلات والمفاصل', 'Muscles & joints');
}

function AnatomyLists({ anatomy }: { readonly anatomy: NonNullable<ExerciseRecord['anatomy']> }) {
  const { name, text } = useDisplay();
  const list = (names: readonly LocalizedText[]) => names.map(name).join(text('، ', ', '));
  const { primary, secondary = [], note } = anatomy;
  return (
    <>
      <Named title={text('أساسي', 'Primary')} names={list(primary)} />
      {secondary.length > 0 && <Named title={text('مساعد', 'Secondary')} names={list(secondary)} />}
      {note && (
        <Label subtle size={13}>
          {name(note)}
        </Label>
      )}
    </>
  );
}

function MuscleLists({ exercise }: ExerciseProps) {
  const { text } = useDisplay();
  const nameOf = useMuscleName();
  const list = (ids: readonly MuscleId[]) => ids.map(nameOf).join(text('، ', ', '));
  const [direct, indirect, stabilizers] = (['direct', 'indirect', 'stabilizer'] as const).map((role) =>
    musclesIn(exercise, role),
  ) as [readonly MuscleId[], readonly MuscleId[], readonly MuscleId[]];
  const { rawTargets = [] } = exercise.provenance;
  return (
    <>
      {direct.length > 0 && (
        <Named title={text('أساسي', 'Primary')} names={list(direct)} color={ACTIVATION_COLORS.primary} />
      )}
      {indirect.length > 0 && (
        <Named
          title={text('مساعد', 'Secondary')}
          names={list(indirect)}
          color={ACTIVATION_COLORS.secondary}
        />
      )}
      {stabilizers.length > 0 && (
        <Label subtle size={14}>
          {[text('تثبيت', 'Keeping you steady'), list(stabilizers)].join(': ')}
        </Label>
      )}
      {exercise.muscles.length === 0 && rawTargets.length > 0 && (
        <Label subtle size={14}>
          {rawTargets.join(', ')}
        </Label>
      )}
    </>
  );
}

/** The muscles say it; what they do stands small below them. */
function Named({
  title,
  names,
  color,
}: {
  readonly title: string;
  readonly names: string;
  /** Of the muscles on the map. */
  readonly color?: string | undefined;
}) {
  return (
    <Row style={{ alignItems: 'flex-start', gap: 10 }}>
      {color && (
        <View style={{ width: 14, height: 14, marginTop: 5, borderRadius: 4, backgroundColor: color }} />
      )}
      <View style={{ flex: 1 }}>
        <Label weight="semibold">{names}</Label>
        <Label subtle size={13}>
          {title}
        </Label>
      </View>
    </Row>
  );
}

function Footer({ exercise }: ExerciseProps) {
  const { text } = useDisplay();
  const [isOpen, setOpen] = useState(false);
  const isInCare = useAppState(({ profile }) => isCareFirst(profile));
  if (isDrill(exercise)) {
    // Whoever trains nothing else counts no sets.
    if (isInCare) return null;
    return (
      <Label subtle size={13}>
        {exercise.modality === 'rehab'
          ? text(
              'تمرين هادي: مش بيتحسب في مجموعات العضلة في الأسبوع.',
              "Gentle exercise: it isn't counted in a muscle's weekly sets.",
            )
          : text(
              'تمرين تسخين أو إطالة أو توازن: مجموعاته مش بتتحسب للعضلات.',
              "Warm-up, stretch or balance exercise: its sets don't count towards any muscle.",
            )}
      </Label>
    );
  }
  if (needsReview(exercise) || creditedMuscles(exercise).length === 0) return null;
  const title = text('المجموعة بتتحسب إزاي لكل عضلة؟', 'How does a set count for each muscle?');
  return (
    <Row>
      <WhyLink label={title} onPress={() => setOpen(true)} />
      <Sheet visible={isOpen} title={title} onClose={() => setOpen(false)}>
        <SetCredits exercise={exercise} onDone={() => setOpen(false)} />
      </Sheet>
    </Row>
  );
}

function SetCredits({ exercise, onDone }: ExerciseProps & { readonly onDone: () => void }) {
  const { locale, text } = useDisplay();
  const nameOf = useMuscleName();
  return (
    <>
      <Label bold role="heading">
        {text('نصيب كل عضلة من المجموعة (تقدير)', 'How much a set counts for each muscle (estimate)')}
      </Label>
      {creditedMuscles(exercise).map(({ muscleId, setCredit }) => (
        <Row key={muscleId} style={{ justifyContent: 'space-between' }}>
          <Label style={{ flexShrink: 1 }}>{nameOf(muscleId)}</Label>
          <Label subtle>
            {setCredit === 1
              ? text('مجموعة كاملة', '1 set that counts')
              : `${number(setCredit, locale, 2)} ${text('مجموعة محسوبة', 'sets that count')}`}
          </Label>
        </Row>
      ))}
      <Label subtle size={13}>
        {text(
          'ده تقدير لحجم تمرين كل عضلة، مش لنموها. جزء منه مبني على أبحاث، والباقي تقديرنا. التعب بنحسبه لوحده.',
          'This estimates how much work each muscle gets, not how much it grows. Some numbers come from research; others are our estimates. Fatigue is counted separately.',
        )}
      </Label>
      <Button title={text('تمام', 'Got it')} onPress={onDone} />
    </>
  );
}

function useMuscleName(): (id: MuscleId) => string {
  const { name } = useDisplay();
  return (id) => {
    const muscle = MUSCLES.find((one) => one.id === id);
    return muscle ? name(muscle.name) : id;
  };
}
