/*
 * Shows what the answers come to, reading it all from `read` and changing nothing. Without an
 * estimate it asks for the body details, and where a professional is needed or the estimate is not
 * `ok` it gives advice instead of numbers. Otherwise the daily average comes first and its
 * explanation below. The average includes the changes accepted earlier, whereas the explanation
 * starts from the bare estimate and lists those changes on a line of their own.
 */
import { number } from '@velmo/localisation';
import type { SmartTargetsResult } from '@velmo/nutrition';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { agreedTargets } from '../../../domain/nutrition/targets/special-care';
import { lifeKcalOf } from '../../../domain/nutrition/targets/target-why';
import { withOffset } from '../../../domain/nutrition/targets/trend-offset';
import { Section } from '../../../ui/controls/Section';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { keepGrams } from '../keep-grams';
import { PaceNote } from './PaceNote';
import type { SetupStepProps } from './step-props';

/** What the answers come to, before anything is saved. */
export function ReviewStep({ form, read }: SetupStepProps) {
  const { estimate, acceptedKcal, needsProfessional, asksTrend } = read;
  const { name, text } = useDisplay();
  // Has to come first, because the next check reads the estimate's status. It also means that
  // somebody who needs a professional is still asked for missing measures before the advice
  // appears.
  if (!estimate) {
    return <Label>{text('الأول كمّل بيانات جسمك.', 'Complete your body details first.')}</Label>;
  }
  if (needsProfessional || estimate.status !== 'ok') {
    // The context counts for a woman only: one left in the form after a switch to another sex is
    // passed on as `none`.
    return (
      <Section>
        <Label>{name(agreedTargets(form.sex === 'female' ? form.context : 'none'))}</Label>
        <Label subtle size={14}>
          {text(
            'معاك أهداف من مختص؟ احفظ الأول، وبعدها اكتبها في «أهدافي».',
            'Has a professional given you targets? Save first, then enter them in “My targets”.',
          )}
        </Label>
      </Section>
    );
  }
  // The text about suggestions needs both that the question was asked and that it was answered
  // with yes. An open answer counts as no here.
  return (
    <>
      <DailyAverage estimate={estimate} acceptedKcal={acceptedKcal} />
      <HowWeGotThis
        estimate={estimate}
        acceptedKcal={acceptedKcal}
        hasTrend={asksTrend && form.trend === true}
      />
    </>
  );
}

/**
 * The estimate is required here, unlike in `read`: `ReviewStep` has ruled out the empty case
 * before it renders either part.
 */
type Reckoned = { readonly estimate: SmartTargetsResult; readonly acceptedKcal: number };

function DailyAverage({ estimate, acceptedKcal }: Reckoned) {
  // Water is taken from the estimate as it is, as accepted calorie changes don't touch it. It is
  // shown in litres with one decimal: 2,480 ml reads as 2.5.
  const { waterMl } = estimate;
  const average = withOffset(estimate.average, acceptedKcal);
  const { locale, text } = useDisplay();
  const filled = useFilledText();
  // Rounds for display only; the offset has been applied to the unrounded values by then.
  const whole = (value: number) => number(Math.round(value), locale);
  return (
    <View style={{ gap: 8 }}>
      <Label subtle>{text('المتوسط في اليوم', 'Daily average')}</Label>
      <Label bold size={36}>
        {filled('{energy} سعرة', '{energy} kcal', { energy: whole(average.energyKcal) })}
      </Label>
      <Label>
        {keepGrams(
          filled(
            'بروتين {p} جم · كارب {c} جم · دهون {f} جم · ألياف {fi} جم',
            'Protein {p} g · Carbs {c} g · Fat {f} g · Fibre {fi} g',
            {
              p: whole(average.proteinG),
              c: whole(average.carbG),
              f: whole(average.fatG),
              fi: whole(average.fiberG),
            },
          ),
        )}
      </Label>
      <Label>
        {filled(
          'المية، من الشرب والأكل: حوالي {amount} لتر',
          'Water, from drinks and food: about {amount} L',
          {
            amount: number(waterMl / 1000, locale, 1),
          },
        )}
      </Label>
      <Label subtle size={13}>
        {text(
          'رقم تقريبي. في الحر ومع العرق جسمك محتاج مية أكتر.',
          'This is a rough number. You need more water in the heat and when you sweat.',
        )}
      </Label>
    </View>
  );
}

type HowWeGotThisProps = Reckoned & { readonly hasTrend: boolean };

function HowWeGotThis({ estimate, acceptedKcal, hasTrend }: HowWeGotThisProps) {
  const { locale, text } = useDisplay();
  const filled = useFilledText();
  const { average, bmrKcal, breakdown, maintenanceKcal, training, rest } = estimate;
  // Returns an object rather than a string, so that it can be handed to `filled` as the value for
  // `{kcal}`.
  const kcal = (value: number) => ({ kcal: number(Math.round(value), locale) });
  const { stepsKcal, exerciseKcal } = breakdown;
  // Targets are rounded to fives, and so is what they are compared with.
  const steadyKcal = 5 * Math.round(maintenanceKcal / 5);
  // Uses the average without `acceptedKcal`, or an accepted change would be told twice: once as
  // part of the goal and once on its own line.
  const aboveKcal = Math.round(average.energyKcal) - steadyKcal;
  // Less than one rounding step apart counts as equal. Against 2,235 an average of 2,237 gives no
  // goal line, while 1,735 gives −500 and the line on losing weight.
  const forGoalKcal = Math.abs(aboveKcal) < 5 ? 0 : aboveKcal;
  // Lines that don't apply are false and are dropped when rendered. The signs are written into the
  // texts, so the loss is negated and the accepted change made absolute first. Invisible direction
  // marks around sign and number keep the two together in right-to-left Arabic. The totals for
  // training and rest days include the accepted change, as the headline does, and appear only if
  // the two differ.
  const lines = [
    filled(
      'جسمك بيحرق في اليوم من غير أي حركة: {kcal} سعرة',
      'What your body burns at rest: {kcal} kcal a day',
      kcal(bmrKcal),
    ),
    filled('حركة يومك وشغلك: {kcal} سعرة', 'Daily life and job: {kcal} kcal', kcal(lifeKcalOf(estimate))),
    stepsKcal !== 0 &&
      filled(
        'مشي زيادة (من تطبيق الصحة): {kcal} سعرة',
        'Extra walking (health app): {kcal} kcal',
        kcal(stepsKcal),
      ),
    filled('تمرينك: {kcal} سعرة في اليوم', 'Your training: {kcal} kcal/day', kcal(exerciseKcal)),
    filled(
      'عشان وزنك يثبت: حوالي {kcal} سعرة',
      'To keep your weight steady: about {kcal} kcal',
      kcal(steadyKcal),
    ),
    forGoalKcal > 0 &&
      filled('عشان وزنك يزيد: ⁦+{kcal}⁩ سعرة', 'To gain weight: +{kcal} kcal', kcal(forGoalKcal)),
    forGoalKcal < 0 &&
      filled('عشان وزنك ينزل: ⁦−{kcal}⁩ سعرة', 'To lose weight: −{kcal} kcal', kcal(-forGoalKcal)),
    acceptedKcal !== 0 &&
      filled('تعديلات وافقت عليها قبل كده: {kcal} سعرة', 'Changes you accepted before: {kcal} kcal', {
        kcal: `⁦${acceptedKcal < 0 ? '−' : '+'}${number(Math.abs(acceptedKcal), locale)}⁩`,
      }),
    training.energyKcal !== rest.energyKcal &&
      filled(
        'أيام التمرين: {t} سعرة · أيام الراحة: {r} سعرة',
        'Training days: {t} kcal · rest days: {r} kcal',
        {
          t: number(Math.round(training.energyKcal + acceptedKcal), locale),
          r: number(Math.round(rest.energyKcal + acceptedKcal), locale),
        },
      ),
  ];
  // Each line's text is also its React key, so no two lines may read the same. The note on watches
  // depends on `wearableKcal` not being null: a reading of zero still counts as one.
  return (
    <Section>
      <Label bold size={17} role="heading">
        {text('حسبناها إزاي', 'How we got this')}
      </Label>
      {lines.map(
        (line) =>
          line && (
            <Label key={line} size={15}>
              {line}
            </Label>
          ),
      )}
      <PaceNote estimate={estimate} />
      <Label subtle size={14}>
        {breakdown.wearableKcal === null
          ? text(
              'بيانات تطبيق الصحة بتساعد، بس الرقم بيفضل تقديري.',
              'Data from your health app makes the estimate better, but not exact.',
            )
          : text(
              'الرقم ده داخل فيه تقدير ساعتك الذكية، وممكن يطلع أكتر أو أقل من الحقيقي.',
              "Your watch's numbers are part of this estimate. Watches can count too much or too little.",
            )}
      </Label>
      <Label subtle size={14}>
        {hasTrend
          ? text(
              'ده تقدير مبدئي. سجّل وزنك وأكلك أسبوعين، وهنقترح تعديل صغير لو لزم. مفيش حاجة هتتغيّر من غير موافقتك.',
              "This is a starting estimate. Log your weight and food for two weeks, and we'll suggest a small change if you need one. Nothing changes without your OK.",
            )
          : text(
              'ده تقدير مبدئي. تقدر تعدّله في أي وقت.',
              'This is a starting estimate. You can change it any time.',
            )}
      </Label>
    </Section>
  );
}
