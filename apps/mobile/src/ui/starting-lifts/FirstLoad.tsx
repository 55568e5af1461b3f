/*
 * Tells the user what a lift they entered leads to: an estimated maximum, the load and reps to
 * start with, and how many reps to leave in reserve. The numbers come ready in the prescription,
 * and this code only chooses which lines to show and puts the loads into the user's unit. A start
 * without added weight leaves just one line. When the start is lighter than the lift that was
 * entered, a link opens a sheet that says why.
 */
import type { StartingLift } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import { countMessage, interpolateMessage, number } from '@velmo/localisation';
import type { StartingLiftPrescription } from '@velmo/training-engine';
import { useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { formatSuggestedLoad } from '../../domain/basics/units/load-units';
import { WhyAskSheet } from '../coach/WhyAskSheet';
import { TextLink } from '../controls/TextLink';
import { TintBox } from '../controls/TintBox';
import { Icon } from '../icon/Icon';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';
import { useTheme } from '../theme/use-theme';

export type FirstLoadProps = {
  readonly lift: StartingLift;
  /**
   * Its `startKg` is null when the lift starts without added weight.
   */
  readonly first: StartingLiftPrescription;
  /** A greater number makes the lift easier, so there is no one-rep max. */
  readonly isAssisted: boolean;
};

/** What the first workout starts with, and what the lift says of the user's strength. */
export function FirstLoad({ lift, first, isAssisted }: FirstLoadProps) {
  const { locale, text } = useDisplay();
  const { success } = useTheme();
  const { e1rmKg, startKg, reps, rir } = first;
  const { unit } = lift.entered;
  // An exercise that the catalogue doesn't know, or one without load semantics, is read as
  // 'barTotal'.
  const semantics = exerciseById(lift.exerciseId)?.loadSemantics ?? 'barTotal';
  // Loads come in as kilograms and are shown in the unit in which the user entered the lift.
  const load = (kg: number) =>
    formatSuggestedLoad(kg, unit, semantics, text, (value) => number(value, locale, 1));
  // Only null means no added weight. A start of 0 would take the second branch and be shown as a
  // load.
  const start =
    startKg === null
      ? text(
          'هتبدأ من غير وزن إضافي، وأول تمرين هيظبط الباقي.',
          "You'll start without added weight. Your first workout shows us what comes next.",
        )
      : interpolateMessage(
          text('هنبدأ بـ{load} × {reps}', "We'll start you at {load} × {reps}"),
          { load: load(startKg), reps: number(reps, locale) },
          locale,
        );
  // The lines depend on two conditions. The maximum and the link need a start weight and a lift
  // that isn't assisted, since with assistance a smaller number is the harder one and "lighter"
  // would be wrong. The advice on when to stop needs the start weight alone.
  return (
    <TintBox style={{ gap: 4, padding: 12 }}>
      {startKg !== null && !isAssisted && (
        <Row style={{ justifyContent: 'space-between' }}>
          <Label subtle size={13} style={{ flexShrink: 1 }}>
            {text('أقصى وزن متوقع', 'Estimated max')}
          </Label>
          <Label size={13} weight="semibold">
            {interpolateMessage(
              text('حوالي {load}', 'about {load}'),
              { load: load(Math.round(e1rmKg)) },
              locale,
            )}
          </Label>
        </Row>
      )}
      <Row style={{ gap: 8 }}>
        <Icon name="flag" size={18} color={success} />
        <Label bold size={16} style={{ flex: 1 }}>
          {start}
        </Label>
      </Row>
      {startKg !== null && (
        <Label size={13}>
          {interpolateMessage(
            text(
              'وقّف وانت لسه قادر على {reps}. أول مجموعة تسجّلها بتظبط الباقي.',
              'Stop while you could still do {reps} more. Your first logged set shows us the right weight for the next ones.',
            ),
            { reps: countMessage('reps', rir, locale) },
            locale,
          )}
        </Label>
      )}
      {startKg !== null && !isAssisted && startKg < lift.loadKg - TOLERANCE_KG && <WhyLighter lift={lift} />}
    </TintBox>
  );
}

/**
 * Keeps a tiny difference between two kilogram values from bringing up the link. For a lift of 60
 * kg the limit is 59.99: a start of 59.995 shows no link, one of 57.5 does.
 */
const TOLERANCE_KG = 0.01;

/**
 * The question repeats the number just as the user typed it, not the converted kilograms, so that
 * they recognise it.
 */
function WhyLighter({ lift }: Pick<FirstLoadProps, 'lift'>) {
  const { locale, text } = useDisplay();
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View style={CLOSE_TO_TEXT}>
      <TextLink
        atStart
        role="button"
        size={13}
        title={interpolateMessage(
          text('ليه أقل من {value}؟', 'Why less than {value}?'),
          { value: number(lift.entered.value, locale, 1) },
          locale,
        )}
        onPress={() => setIsOpen(true)}
      />
      <WhyAskSheet
        visible={isOpen}
        onClose={() => setIsOpen(false)}
        why={{
          title: text('ليه أخف؟', 'Why lighter?'),
          lines: [
            text(
              'الرقم من الذاكرة، فبنبدأ أخف شوية. أول مجموعة تسجّلها بتظبط الباقي.',
              "It's an estimate from memory, so we start a little lighter. The first set you log corrects it.",
            ),
          ],
        }}
      />
    </View>
  );
}

/** The link is as high as a finger, its words aren't. */
const CLOSE_TO_TEXT = { marginTop: -8, marginBottom: -12 };
