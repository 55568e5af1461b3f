import type { ExerciseRecord } from '@velmo/exercise-catalog';
import { isCareFirst } from '@velmo/training-engine';
import { useDisplay } from '../../display/display-context';
import { isDrill } from '../../domain/training/exercises/exercise-muscles';
import { howToLogTips, howToLogTitle } from '../../domain/training/exercises/how-to-log';
import { useAppState } from '../../store/app-context';
import { TintBox } from '../../ui/controls/TintBox';
import { WhyLink } from '../../ui/guide/WhyLink';
import { Icon } from '../../ui/icon/Icon';
import { Row } from '../../ui/layout/Row';
import { Label } from '../../ui/text/Label';
import { useTheme } from '../../ui/theme/use-theme';

/** What to write down for a set. It explains, so it has the green of tips. */
export function HowToLogCard({ exercise }: { readonly exercise: ExerciseRecord }) {
  const { name, text } = useDisplay();
  const { success } = useTheme();
  const isInCare = useAppState(({ profile }) => isCareFirst(profile));
  return (
    <TintBox>
      <Row style={{ gap: 8 }}>
        <Icon name="pulse" size={20} color={success} />
        <Label bold size={18} role="heading" style={{ flex: 1 }}>
          {name(howToLogTitle(exercise))}
        </Label>
      </Row>
      {howToLogTips(exercise).map(({ ar, en }) => (
        <Label key={en} size={15}>
          {text(ar, en)}
        </Label>
      ))}
      {!isInCare && !isDrill(exercise) && <OfLifting />}
    </TintBox>
  );
}

/** Neither drills nor care sessions have warm-ups, or repetitions to spare. */
function OfLifting() {
  const { text } = useDisplay();
  return (
    <>
      <Label subtle size={13}>
        {text(
          'الإحماء مش محسوب في أرقامك • الاحتياطي (RIR) = العدّات اللي كنت لسه قادر عليها. لو حاجة وجعتك، وقّف وسجّل الألم.',
          "Warm-up sets don't count towards your records. RIR = reps you could still do. If something hurts, stop and log the pain.",
        )}
      </Label>
      <Row style={{ flexWrap: 'wrap', gap: 16 }}>
        <WhyLink id="rir" label={text('يعني إيه «الاحتياطي»؟', 'What is RIR?')} />
        <WhyLink id="warmup" label={text('والإحماء؟', 'Warm-ups?')} />
      </Row>
    </>
  );
}
