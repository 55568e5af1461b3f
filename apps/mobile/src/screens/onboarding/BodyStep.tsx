/*
 * Collects pain, height and weight, then leads either to the next setup step or into Care mode.
 * Typed text waits in setup.held and is parsed on each render; it reaches the store only when the
 * user leaves by one of the two buttons, which both call keep first. A change of unit is the
 * exception and is stored at once. Since the buttons depend on the stored pain, answering that
 * question can swap which one comes first.
 */
import { activeCareMode } from '@velmo/training-engine';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { ScrollView, TextInput } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { withEasyStart } from '../../domain/guide/onboarding/easy-start';
import { withPain } from '../../domain/guide/onboarding/pain';
import { effectiveLengthUnit } from '../../domain/person/body/body-units';
import { withHeight } from '../../domain/person/body/height';
import {
  shownHeight,
  shownWeight,
  typedHeightCm,
  typedWeightKg,
  withBodyweight,
} from '../../domain/person/body/measures';
import { saysPain } from '../../domain/training/care/told-pain';
import type { AppState } from '../../state/app-state';
import { uuid } from '../../state/uuid';
import { useAppActions, useAppState } from '../../store/app-context';
import { openPath } from '../../ui/open-path';
import { Field } from '../../ui/page/Field';
import { HeightFields } from '../../ui/person/HeightFields';
import { useMeasureLimits } from '../../ui/person/use-measure-limits';
import { isSaved } from '../../ui/plan/is-saved';
import { track } from '../../ui/telemetry';
import { Label } from '../../ui/text/Label';
import { BodyQuestion } from './BodyQuestion';
import { MeasureField } from './MeasureField';
import { PainQuestion } from './PainQuestion';
import { SetupPage, type StepProps } from './SetupPage';
import { useFinishSetup } from './use-finish-setup';

/** Height and weight, as far as the user wants to tell, and whether something hurts. */
export function BodyStep({ setup }: StepProps) {
  const { text } = useDisplay();
  const { current, update } = useAppActions();
  const unit = useAppState((state) => state.unit);
  const lengthUnit = useAppState(effectiveLengthUnit);
  const limits = useMeasureLimits();
  const storedHeight = useAppState(shownHeight);
  const storedWeight = useAppState(shownWeight);
  const hasPain = useAppState((state) => saysPain(state, new Date().toISOString()));
  const isInCare = useAppState(({ profile }) => activeCareMode(profile) !== null);
  const [opensCare, setOpensCare] = useState(false);
  // In held, undefined means untouched and '' means emptied. The ?? below depends on that: an
  // untouched field shows the stored measure, while an emptied one stays empty.
  const { height, weight, hasNoPain } = setup.held;
  // Pain counts as told if it is stored, if "none" was chosen and is still held, or if this step
  // was answered before.
  const isPainTold = hasPain || hasNoPain || setup.isAnswered('body');
  const heightField = useRef<TextInput>(null);
  const weightField = useRef<TextInput>(null);
  const page = useRef<ScrollView>(null);
  // What is only shown was rounded for that, so it isn't saved again.
  const heightCm = typedHeightCm(height ?? '', lengthUnit);
  // Null closes the footer, with the limits as the reason. Any other empty result lets the user go
  // on, and keep then writes nothing for that measure.
  const weightKg = typedWeightKg(weight ?? '', unit);

  // Units that nobody chose follow the phone, and would at once be as they were.
  const setUnits = (change: Partial<Pick<AppState, 'unit' | 'lengthUnit'>>) =>
    isSaved(update((state) => ({ ...state, ...change, unitPreference: 'manual' })));
  const keep = () => {
    // Read from the store at the moment of the press, not from the last render.
    const { profile, bodyFacts } = current();
    track('onboarding_body_saved', {
      age: profile.birthYear !== undefined,
      sex: bodyFacts?.sex !== undefined,
      height: Boolean(height ?? storedHeight),
      weight: Boolean(weight ?? storedWeight),
      unit,
    });
    // One time for both the weight entry and the pain answer.
    const now = new Date().toISOString();
    isSaved(
      update((state) => {
        // The three changes are chained in one update, each built on the state that the one before
        // returned, so they are stored together. A measure that wasn't typed passes the state
        // through unchanged.
        const tall = heightCm ? withHeight(state, heightCm) : state;
        const weighed = weightKg ? withBodyweight(tall, weightKg, now, uuid()) : tall;
        // Written for both answers. "No pain" is so far only held in setup, and this stores it.
        return withPain(weighed, saysPain(weighed, now), now);
      }),
    );
  };
  const finishSetup = useFinishSetup(setup);
  // The order matters: the answers are stored first, then setup is finished. If that fails, the
  // user stays on this step and Care isn't opened. The flag is set before the page opens, so that
  // the effect below can notice when Care mode becomes active.
  const startCare = async () => {
    keep();
    if (!(await finishSetup(withEasyStart))) return;
    setOpensCare(true);
    openPath('/care', { only: 1 });
  };
  // Who comes back without it finds the choice as it was.
  const startsCare = opensCare && isInCare;
  // Setup jumps to 'ready' only when both hold: the user went to Care from here and the mode is
  // now active. The effect event sees the latest setup without being a dependency, so the effect
  // runs when startsCare changes and not on every render.
  const end = useEffectEvent(() => setup.next('ready'));
  useEffect(() => {
    if (startsCare) end();
  }, [startsCare]);
  // On a small phone the next questions lie under the button: nobody passes over what they haven't seen.
  const askRest = () => {
    setup.hold({ hasNoPain: true });
    // An emptied field counts as missing, since '' is falsy. Focus goes to the first one that is
    // missing, height before weight, and nowhere if both are there.
    if (!(height ?? storedHeight)) heightField.current?.focus();
    else if (!(weight ?? storedWeight)) weightField.current?.focus();
  };
  const goOn = {
    title: hasPain ? text('كمّل بالتمرين العادي', 'Go on with normal workouts') : text('نكمل', 'Continue'),
    // Storing comes before moving on. Choosing normal workouts doesn't take the pain back: keep
    // stores it all the same.
    onPress: () => {
      keep();
      setup.next();
    },
  };
  const care = {
    title: text('ابدأ بوضع العناية', 'Start with Care mode'),
    onPress: startCare,
  };
  return (
    <SetupPage
      setup={setup}
      scrollerRef={page}
      footer={{
        // What Kivo advises comes first.
        ...(hasPain ? { ...care, secondary: goOn } : goOn),
        disabled: !isPainTold || heightCm === null || weightKg === null,
        reason: !isPainTold
          ? text('الأول: فيه ألم أو إصابة؟', 'First: any pain or injury?')
          : heightCm === null
            ? limits.height
            : limits.weight,
      }}
    >
      <BodyQuestion />
      {/* It matters most, so a small phone shows it too. */}
      <PainQuestion
        isAnswered={isPainTold}
        onNone={askRest}
        onPain={() => page.current?.scrollTo({ y: 0 })}
      />
      <Label subtle size={13} style={{ marginBottom: -6 }}>
        {text(
          'الطول والوزن اختياريين، وبيخلّوا أوزان تمرينك وسعراتك أدق.',
          'Height and weight are optional. They make your training weights and calories more accurate.',
        )}
      </Label>
      <MeasureField
        units={[
          { id: 'metric', title: text('سم', 'cm') },
          { id: 'imperial', title: text('قدم', 'ft') },
        ]}
        unit={lengthUnit}
        onUnit={(chosen) => {
          // Without this, a tap on the unit already chosen would wipe what was typed.
          if (chosen === lengthUnit) return;
          // The digits would mean something else in the new unit, so they are dropped. The value
          // is '' and not undefined, which also keeps the stored height from coming back into the
          // field.
          setup.hold({ height: '' });
          setUnits({ lengthUnit: chosen });
        }}
      >
        <HeightFields
          ref={heightField}
          lengthUnit={lengthUnit}
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => weightField.current?.focus()}
          value={height ?? storedHeight}
          onChangeText={(typed) => setup.hold({ height: typed })}
        />
      </MeasureField>
      <MeasureField
        units={[
          { id: 'kg', title: text('كجم', 'kg') },
          { id: 'lb', title: text('رطل', 'lb') },
        ]}
        unit={unit}
        onUnit={(chosen) => {
          if (chosen === unit) return;
          // For example, 175 typed as pounds would otherwise be read as 175 kg. If no height is
          // there either, the spread below gets '' and adds no key, so the length unit isn't
          // fixed.
          setup.hold({ weight: '' });
          // A height that stands there keeps its unit.
          setUnits({ unit: chosen, ...((height ?? storedHeight) && { lengthUnit }) });
        }}
      >
        <Field
          ref={weightField}
          label={unit === 'lb' ? text('الوزن (رطل)', 'Weight (lb)') : text('الوزن (كجم)', 'Weight (kg)')}
          placeholder={unit === 'lb' ? text('مثلاً ١٧٥', 'e.g. 175') : text('مثلاً ٧٨', 'e.g. 78')}
          keyboardType="decimal-pad"
          returnKeyType="done"
          maxLength={5}
          value={weight ?? storedWeight}
          onChangeText={(typed) => setup.hold({ weight: typed })}
        />
      </MeasureField>
      <Label subtle size={13}>
        {text('هنستخدم نفس الوحدة في أوزان تمرينك.', 'We use the same unit for your training weights.')}
      </Label>
    </SetupPage>
  );
}
