/*
 * Gathers what a calorie estimate needs: sex, age, height, weight, goal, pace, care conditions and
 * daily work. Answers live in the shared `form`; the sections send changes up through `onChange`
 * or `onPrefs` and draw again from the new props. `read` carries results such as the estimate, the
 * pace cap and whether a professional is needed, and these decide which questions and notes
 * appear. Little is kept locally: whether the measurements are folded, the age as typed, and
 * whether the goal hint was due on opening.
 */
import { namedGoal } from '@velmo/contracts';
import { number, toLocaleDigits } from '@velmo/localisation';
import { isCareFirst } from '@velmo/training-engine';
import { useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import {
  ageIn,
  asksForPregnancy,
  birthYearOf,
  paceChoice,
  withGoal,
} from '../../../domain/nutrition/setup/setup-form';
import type { SpecialContext } from '../../../domain/nutrition/targets/special-care';
import {
  bodyweightLabel,
  effectiveLengthUnit,
  formatHeight,
  parseHeight,
} from '../../../domain/person/body/body-units';
import { paceLabel } from '../../../domain/person/body/weight-pace';
import { useAppState } from '../../../store/app-context';
import { Button } from '../../../ui/controls/Button';
import { Section } from '../../../ui/controls/Section';
import { ToggleRow } from '../../../ui/controls/ToggleRow';
import { Row } from '../../../ui/layout/Row';
import { Field } from '../../../ui/page/Field';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useUnbroken } from '../../../ui/text/use-unbroken';
import { accentInk } from '../../../ui/theme/edges';
import { useTheme } from '../../../ui/theme/use-theme';
import { ChoiceChips } from '../ChoiceChips';
import { FastestPace } from '../FastestPace';
import { OwnNumbers } from '../OwnNumbers';
import { SpecialContexts } from '../targets/TargetsFields';
import { PaceNote } from './PaceNote';
import { Question } from './Question';
import type { SetupStepProps } from './step-props';

/** Body, goal and work: what an estimate is made from. */
export function BodyStep(props: SetupStepProps) {
  const { text } = useDisplay();
  // Both callbacks take just the fields that change. A nested object such as `body` has to be
  // passed whole, as `Measures` does.
  const { form, read, onChange, onPrefs } = props;
  // Who has told all of this before isn't asked again.
  const [isFolded, setIsFolded] = useState(read.isMeasured);
  // `isMeasured` is read once, on mount, so completing the last measurement doesn't fold the
  // fields away while the user is still typing. Opening them is one-way until the step mounts
  // again. Hiding the pregnancy question or the smart switch leaves the stored `context` and
  // `targetsMode` as they were.
  return (
    <>
      {isFolded ? (
        <Known {...props} onChange={() => setIsFolded(false)} />
      ) : (
        <>
          <WhoAreYou {...props} />
          <Measures {...props} />
        </>
      )}
      <GoalAndPace {...props} />
      {asksForPregnancy(form, new Date().toISOString()) && <Pregnancy {...props} />}
      <OtherCare {...props} />
      <Question title={text('يومك في الشغل أو البيت', 'Your day, at work or at home')}>
        <ChoiceChips
          choices={[
            { id: 'desk', title: text('قعاد أغلب الوقت', 'Mostly sitting') },
            { id: 'standing', title: text('وقوف أغلب الوقت', 'Mostly standing') },
            { id: 'active', title: text('حركة كتير', 'Moving a lot') },
            { id: 'manual', title: text('مجهود بدني', 'Physical job') },
          ]}
          isChosen={(job) => job === form.prefs.jobActivity}
          onPress={(jobActivity) => onPrefs({ jobActivity })}
        />
      </Question>
      {!read.needsProfessional && (
        <Section tone="raised">
          <ToggleRow
            title={text(
              'خلّي التطبيق يحسب السعرات من تمرينك ونشاطك',
              'Let the app set calories from your training and activity',
            )}
            subtitle={text(
              'لو قفلت الاختيار ده، هنمشي على الأهداف اللي تحددها بنفسك.',
              'If you turn this off, we use the targets you set yourself.',
            )}
            value={form.targetsMode === 'smart'}
            testID="setup.smart"
            onValueChange={(isSmart) => onChange({ targetsMode: isSmart ? 'smart' : 'manual' })}
          />
        </Section>
      )}
    </>
  );
}

/**
 * The folded summary of the measurements. Its `onChange` takes no argument and unfolds the fields:
 * `BodyStep` writes it after the spread props, so it replaces the form's own `onChange`. Swapping
 * that order would make the Edit button call the form's callback instead.
 */
function Known({
  form: { sex, birthYear, body },
  onChange,
}: Pick<SetupStepProps, 'form'> & { readonly onChange: () => void }) {
  const { locale, text } = useDisplay();
  const filled = useFilledText();
  // Parsing and formatting the height must use the same unit, because `body` keeps centimetres
  // apart from feet and inches.
  const lengthUnit = useAppState(effectiveLengthUnit);
  const unit = useAppState((state) => state.unit);
  const unbroken = useUnbroken();
  // Any sex but 'female' reads as Man, so the card relies on a sex having been chosen. An age or
  // height that can't be worked out falls back to 0. The weight is the text as typed, not a parsed
  // number, so it isn't rounded here.
  const facts = [
    sex === 'female' ? text('ست', 'Woman') : text('راجل', 'Man'),
    // They told how old they are, of which the year of birth is only a guess.
    filled('السن {age}', 'age {age}', {
      age: number(ageIn({ birthYear }, new Date().toISOString()) ?? 0, locale),
    }),
    formatHeight(parseHeight(body, lengthUnit) ?? 0, lengthUnit, text, (value) => number(value, locale)),
    `${toLocaleDigits(body.weight, locale)} ${bodyweightLabel(unit, text)}`,
  ];
  // Each fact goes through `unbroken` before joining, which keeps the separators outside it. `map`
  // also passes an index, so a second parameter added to `unbroken` would receive that.
  return (
    <Section tone="raised">
      <Row style={{ gap: 10 }}>
        <View style={{ flex: 1 }}>
          <Label weight="semibold">{facts.map(unbroken).join(' · ')}</Label>
          <Label subtle size={14}>
            {text('من بياناتك.', 'From your profile.')}
          </Label>
        </View>
        <Button compact secondary title={text('عدّل', 'Edit')} testID="setup.edit-body" onPress={onChange} />
      </Row>
    </Section>
  );
}

function WhoAreYou({ form: { sex }, onChange }: SetupStepProps) {
  const { text } = useDisplay();
  // One stored fact is enough, for instance a single logged bodyweight with no height. The test
  // looks at the store and not at the form, so typing into this step doesn't by itself bring the
  // note up.
  const isKnown = useAppState(
    ({ nutritionBody, bodyFacts, profile, bodyweights }) =>
      nutritionBody !== undefined ||
      bodyFacts?.heightCm !== undefined ||
      profile.birthYear !== undefined ||
      bodyweights.length > 0,
  );
  // Tells someone who declined to give their sex from someone who hasn't answered; the form's
  // `sex` is unset for both. The explanation and `OwnNumbers` go away once a chip is chosen.
  const wasWithheld = useAppState(({ bodyFacts }) => bodyFacts?.sex === 'unspecified');
  return (
    <View style={{ gap: 14 }}>
      {isKnown && (
        <Label subtle size={14}>
          {text(
            'دي بياناتك اللي عندنا. لو حاجة اتغيّرت، صحّحها.',
            'We took these from your profile. Fix anything that changed.',
          )}
        </Label>
      )}
      <ChoiceChips
        choices={[
          { id: 'male', title: text('راجل', 'Man') },
          { id: 'female', title: text('ست', 'Woman') },
        ]}
        isChosen={(id) => id === sex}
        onPress={(id) => onChange({ sex: id })}
      />
      {!sex && wasWithheld && (
        <Section tone="raised">
          <Label size={15}>
            {text(
              'اخترت «أفضّل ما أقولش»، وده حقك. حساب السعرات وخطة الأكل محتاجين النوع (راجل أو ست): اختاره هنا لو تحب، أو كمّل بأرقامك من غير خطة أكل.',
              'You chose “prefer not to say”, which is fine. We need your sex to estimate your calories and plan your meals. Choose it here if you like, or go on with your own targets and no meal plan.',
            )}
          </Label>
          <OwnNumbers />
        </Section>
      )}
    </View>
  );
}

/**
 * Edits the raw text of the measurements. The length unit picks between one centimetre field and a
 * feet and inches pair, while the weight label follows the separate `unit` setting.
 */
function Measures({ form, onChange }: SetupStepProps) {
  const { text } = useDisplay();
  const filled = useFilledText();
  const isMetric = useAppState((state) => effectiveLengthUnit(state) === 'metric');
  const unit = useAppState((state) => state.unit);
  // The form stores a birth year, so the typed age is kept here as text. Converting the year back
  // on each keystroke could rewrite a half-typed age. The initial value is worked out once, so a
  // later change of `birthYear` from elsewhere doesn't reach the field while it is mounted.
  const [typedAge, setTypedAge] = useState(() => String(ageIn(form, new Date().toISOString()) ?? ''));
  // Called as a function, not used as a component: a component defined inside the render would be
  // a new type each time, and the input would remount and lose focus. Spreading `form.body` keeps
  // the other measurements, so typing a weight doesn't drop the height.
  const field = (key: keyof typeof form.body, label: string, keyboardType: 'decimal-pad' | 'number-pad') => (
    <Field
      keyboardType={keyboardType}
      label={label}
      value={form.body[key]}
      onChangeText={(typed) => onChange({ body: { ...form.body, [key]: typed } })}
    />
  );
  return (
    <Section>
      <Row style={{ alignItems: 'flex-end', gap: 10 }}>
        <Field
          keyboardType="number-pad"
          maxLength={3}
          label={text('السن', 'Age')}
          value={typedAge}
          onChangeText={(typed) => {
            setTypedAge(typed);
            // The year is counted back from the date at the moment of typing, so the form never
            // holds the age itself.
            onChange({ birthYear: birthYearOf(typed, new Date().toISOString()) });
          }}
        />
        {isMetric && field('cm', text('الطول (سم)', 'Height (cm)'), 'decimal-pad')}
      </Row>
      {!isMetric && (
        <Row style={{ alignItems: 'flex-end', gap: 10 }}>
          {field('feet', text('الطول (قدم)', 'Height (ft)'), 'number-pad')}
          {field('inches', text('بوصة', 'in'), 'number-pad')}
        </Row>
      )}
      <Row>
        {field(
          'weight',
          filled('الوزن ({unit})', 'Weight ({unit})', { unit: bodyweightLabel(unit, text) }),
          'decimal-pad',
        )}
      </Row>
    </Section>
  );
}

/** As a sign in the text's colour, not as a coloured picture. */
const TOO_FAST = ' \u26A0\uFE0E';

/**
 * Offers the goal, then the pace that goes with it. One pace is shown as a sentence and several as
 * chips, and the notes below depend on whether an estimate was worked out.
 */
function GoalAndPace({ form, read, onChange }: SetupStepProps) {
  const { goal, rateKgPerWeek, targetsMode } = form;
  const { estimate, maxRateKgPerWeek, needsProfessional } = read;
  const { locale, text } = useDisplay();
  const theme = useTheme();
  const filled = useFilledText();
  const unit = useAppState((state) => state.unit);
  // Not every body should lose weight: nothing is chosen for them, but what they said is remembered.
  const isForFitness = useAppState(
    ({ profile }) => namedGoal(profile) === 'general' && !isCareFirst(profile),
  );
  // Kept without a setter on purpose of staying fixed: the hint remains after a goal is picked, so
  // the chips don't jump under the finger.
  const [isLeftOpen] = useState(goal === undefined && isForFitness);
  // Paces stay in kilograms per week for comparing and saving; only the label follows the user's
  // weight unit.
  const labelOf = (pace: number) => paceLabel(pace, unit, text, (value) => number(value, locale, 2));
  const hasPaces = !needsProfessional && goal !== undefined && goal !== 'maintain';
  // Keep this a `const`: TypeScript narrows `estimate` through it, which is what lets
  // `estimate.reasons` and `PaceNote` go without a null check.
  const isWorkedOut = targetsMode === 'smart' && estimate?.status === 'ok';
  const { paces, chosen, fastest } = paceChoice(form, read);
  // Also narrows `fastest`, so `FastestPace` gets a defined number.
  const isFastestTold = goal === 'lose' && fastest !== undefined;
  // The comparisons with the cap are strict. With a cap of 0.5 and paces of 0.25, 0.5 and 0.75,
  // just 0.75 carries the sign. Without a worked-out estimate, a saved rate of 0.75 also brings up
  // the line naming 0.5; that line doesn't change the saved rate.
  return (
    <Question title={text('الهدف', 'Goal')}>
      {isLeftOpen && (
        <Label subtle size={14}>
          {text(
            'هدف تمرينك: وزنك ينزل وتتحرك أكتر. عايز أكلك يساعد؟ اختار «أخس».',
            'You train to lose weight and move more. Want your food to help? Choose “Lose fat”.',
          )}
        </Label>
      )}
      <ChoiceChips
        choices={[
          { id: 'lose', title: text('أخس', 'Lose fat') },
          { id: 'maintain', title: text('أثبّت وزني', 'Keep my weight') },
          { id: 'gain', title: text('أزوّد عضل', 'Build muscle') },
        ]}
        isChosen={(id) => id === goal}
        onPress={(id) => onChange(withGoal(id))}
      />
      {/* One pace is no choice, and a note may name it already. */}
      {paces.length === 1 && !isFastestTold && !(isWorkedOut && estimate.reasons.length > 0) && (
        <Label>{filled('بسرعة {pace}', 'At {pace}', { pace: labelOf(chosen) })}</Label>
      )}
      {paces.length > 1 && (
        <ChoiceChips
          choices={paces.map((pace) => ({
            id: pace,
            title: `${labelOf(pace)}${pace > maxRateKgPerWeek ? TOO_FAST : ''}`,
          }))}
          isChosen={(pace) => pace === chosen}
          onPress={(pace) => onChange({ rateKgPerWeek: pace })}
        />
      )}
      {hasPaces && isWorkedOut && <PaceNote estimate={estimate} />}
      {isFastestTold && <FastestPace kgPerWeek={fastest} />}
      {paces.length > 0 && !isWorkedOut && rateKgPerWeek > maxRateKgPerWeek && (
        <Label size={14} color={accentInk(theme)}>
          {filled('للأمان هنمشي على {cap} بالكتير.', "To keep you safe, we'll go no faster than {cap}.", {
            cap: labelOf(maxRateKgPerWeek),
          })}
        </Label>
      )}
    </Question>
  );
}

/**
 * Sets `context`, which is separate from the `otherCare` list. The advice about the doctor appears
 * for both pregnancy and lactation, since the test is for anything but 'none'.
 */
function Pregnancy({ form: { context }, onChange }: SetupStepProps) {
  const { text } = useDisplay();
  return (
    <Section>
      <Label weight="semibold">{text('حمل أو رضاعة؟', 'Pregnant or breastfeeding?')}</Label>
      <ChoiceChips
        choices={[
          { id: 'none', title: text('لأ', 'No') },
          { id: 'pregnancy', title: text('حامل', 'Pregnant') },
          { id: 'lactation', title: text('رضاعة', 'Breastfeeding') },
        ]}
        isChosen={(id) => id === context}
        onPress={(id) => onChange({ context: id })}
      />
      {context !== 'none' && (
        <Label size={15}>
          {text(
            'هنقارن أكلك بالفيتامينات والمعادن اللي محتاجاها دلوقتي، بس السعرات لازم يحددها دكتورك أو دكتورتك، وانتي تكتبي الرقم.',
            "We'll compare your food with the vitamins and minerals you need now. Your doctor must set your calories: enter the number they give you.",
          )}
        </Label>
      )}
    </Section>
  );
}

/** Asked before a number is worked out. */
function OtherCare({ form: { otherCare, isCareHeard }, onChange }: SetupStepProps) {
  const { text } = useDisplay();
  // The `key` remounts the list when `isCareHeard` flips, so it starts afresh. The chosen contexts
  // survive, as they are held in the form.
  return (
    <SpecialContexts
      isAsked
      key={String(isCareHeard)}
      form={{ contexts: otherCare }}
      without={ASKED_ABOVE}
      note={
        isCareHeard
          ? text(
              'قلت لكيفو إن عندك حالة من دول. لو ده مش صح، اقفلها.',
              "You told Kivo that you have one of these. If that's wrong, switch it off.",
            )
          : undefined
      }
      onChange={({ contexts }) => onChange({ otherCare: contexts })}
    />
  );
}
/**
 * Left out of the list because `Pregnancy` covers them, even when that question isn't being shown.
 * The names differ between the two: 'breastfeeding' here is 'lactation' in `context`.
 */
const ASKED_ABOVE: readonly SpecialContext[] = ['pregnancy', 'breastfeeding'];
