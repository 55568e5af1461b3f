import { CALISTHENICS_LADDERS } from '@velmo/exercise-catalog';
import { countMessage } from '@velmo/localisation';
import type { CalisthenicsCheckIn, CalisthenicsCheckInAnswer } from '@velmo/training-engine';
import { useDisplay } from '../../../display/display-context';
import { applyCheckInAnswer } from '../../../domain/training/style/calisthenics-choices';
import { type LadderStanding, stepsOf } from '../../../domain/training/style/ladder-standing';
import { FoldAway } from '../../../ui/choices/FoldAway';
import { Chip } from '../../../ui/controls/Chip';
import { Section } from '../../../ui/controls/Section';
import { Icon } from '../../../ui/icon/Icon';
import { Row } from '../../../ui/layout/Row';
import { useLastKnown } from '../../../ui/page/use-last-known';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useTheme } from '../../../ui/theme/use-theme';
import type { Calisthenics } from '../use-calisthenics';

export type CheckInProps = { readonly calisthenics: Calisthenics; readonly standing: LadderStanding };

/** Every two weeks: what they brought, and how to go on. */
export function CheckIn({ calisthenics, standing }: CheckInProps) {
  const { isHybrid, isMode, settings } = calisthenics;
  const { checkIn, input } = standing;
  // Once it is answered, the ladders are a moment late to tell.
  const isAnswered = settings.checkedAtUtc !== input.profile.calisthenics?.checkedAtUtc;
  const isAsked = isMode && !isHybrid && !isAnswered && checkIn?.due === true;
  const asked = useLastKnown(isAsked ? checkIn : undefined);
  return (
    <FoldAway isOpen={isAsked} gap={16}>
      {asked && <Summary calisthenics={calisthenics} standing={standing} checkIn={asked} />}
    </FoldAway>
  );
}

function Summary({
  calisthenics: { change },
  standing: { positions, input },
  checkIn,
}: CheckInProps & { readonly checkIn: CalisthenicsCheckIn }) {
  const { locale, name, text } = useDisplay();
  const filled = useFilledText();
  const { muted } = useTheme();
  const { levelledUp, missed, sessions, stalled } = checkIn;
  const times = countMessage('times', sessions, locale);
  const answer = (chosen: CalisthenicsCheckInAnswer) => () => {
    const steps = chosen === 'stepBack' ? stepsOf(positions, stalled) : {};
    change((profile, atUtc) => applyCheckInAnswer(profile, chosen, steps, atUtc, input.equipment));
  };
  return (
    <Section>
      <Row style={{ gap: 8 }}>
        <Icon name="calendar" size={20} color={muted} />
        <Label bold size={17} role="heading" style={{ flex: 1 }}>
          {text('مراجعة الأسبوعين', 'Two-week check-in')}
        </Label>
      </Row>
      <Label weight="medium">
        {levelledUp.length > 0
          ? filled(
              'اتمرنت {times}، وطلعت مستوى في {ladders}.',
              'You trained {times} and levelled up on {ladders}.',
              { times, ladders: countMessage('ladders', levelledUp.length, locale) },
            )
          : filled('اتمرنت {times}.', 'You trained {times}.', { times })}
      </Label>
      {stalled.length > 0 && (
        <Label subtle size={15}>
          {filled('واقف من فترة: {ladders}', 'Stuck for a while: {ladders}', {
            ladders: CALISTHENICS_LADDERS.filter(({ id }) => stalled.includes(id))
              .map(({ title }) => name(title))
              .join(text('، ', ', ')),
          })}
        </Label>
      )}
      {missed > 0 && (
        <Label subtle size={15}>
          {filled(
            'فاتك {workouts}، بس مستوياتك زي ما هي.',
            'You missed {workouts}, but you kept your levels.',
            {
              workouts: countMessage('workouts', missed, locale),
            },
          )}
        </Label>
      )}
      <Row wrap>
        <Chip selected title={text('كمّل', 'Keep going')} onPress={answer('continue')} />
        {stalled.length > 0 && (
          <Chip
            title={text('نزّلني مستوى في الحركات اللي مش بتقدّم فيها', "Lower my level where I'm stuck")}
            onPress={answer('stepBack')}
          />
        )}
        <Chip title={text('أسبوع تخفيف', 'A lighter week')} onPress={answer('lighter')} />
      </Row>
    </Section>
  );
}
