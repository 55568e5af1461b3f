import type { PowerliftingLift } from '@velmo/contracts';
import { number } from '@velmo/localisation';
import { useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { unitWord } from '../../../domain/basics/units/load-units';
import { MAX_STEPS, stepsOfMax, withTypedMaxes } from '../../../domain/training/powerlifting/typed-maxes';
import { useAppState } from '../../../store/app-context';
import { Button } from '../../../ui/controls/Button';
import { Section } from '../../../ui/controls/Section';
import { Stepper } from '../../../ui/controls/Stepper';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { ESTIMATE_SOURCES, LIFT_NAMES, LIFTS } from '../lift-texts';
import { useLoadText } from '../use-load-text';
import type { Powerlifter } from '../use-powerlifting';

export type TypedMaxesProps = {
  readonly lifter: Powerlifter;
  /** What was typed outlives a closed editor. */
  readonly isOpen: boolean;
  readonly onDone: () => void;
};

/** Lets the user say what they can lift. */
export function TypedMaxes({ lifter, isOpen, onDone }: TypedMaxesProps) {
  const { locale, name, text } = useDisplay();
  const filled = useFilledText();
  const loadText = useLoadText();
  const unit = useAppState((state) => state.unit);
  const [typed, setTyped] = useState<Readonly<Partial<Record<PowerliftingLift, number>>>>({});
  if (!isOpen) return null;
  const { overview, settings, setPl } = lifter;
  const { step, fewest, most } = MAX_STEPS[unit];
  const save = async () => {
    const atUtc = new Date().toISOString();
    const isDone = await setPl((stored) => ({ maxes: withTypedMaxes(stored, typed, unit, atUtc) }), [], {
      ar: 'الماكسات اتحفظت. البرنامج هيمشي عليها ٤ أسابيع، وبعدها يرجع يحسب من مجموعاتك.',
      en: 'Maxes saved. The plan uses them for 4 weeks, then works from your logged sets again.',
    });
    if (!isDone) return;
    setTyped({});
    onDone();
  };
  return (
    <Section>
      {LIFTS.map((lift) => {
        const { e1rmKg, source } = overview.estimates[lift];
        const from = name(ESTIMATE_SOURCES[source]);
        return (
          <View key={lift} style={{ gap: 4 }}>
            <Stepper
              label={name(LIFT_NAMES[lift])}
              value={typed[lift] ?? stepsOfMax(lift, settings, e1rmKg, unit)}
              min={fewest}
              max={most}
              format={(count) => `${number(count * step, locale, 1)} ${unitWord(unit, text)}`}
              onChange={(count) => setTyped({ ...typed, [lift]: count })}
            />
            <Label subtle size={12}>
              {e1rmKg === undefined
                ? from
                : filled('البرنامج ماشي على {load} ({source})', 'Used by the plan: {load} ({source})', {
                    load: loadText(e1rmKg),
                    source: from,
                  })}
            </Label>
          </View>
        );
      })}
      {Object.keys(typed).length > 0 && (
        <Button icon="checkmark" title={text('احفظ الماكسات', 'Save maxes')} onPress={save} />
      )}
    </Section>
  );
}
