/*
 * Shows an estimate of cardio fitness made from logged sets, resting heart rate, age and sex, or a
 * hint on what to log when there is none. factsOf draws these inputs from the state, the card
 * works out the estimate for them at one fixed time, and Estimate draws the number, its range, the
 * band, the chart and the caution. The pill in the heading gets its trend from the same points as
 * the chart.
 */
import type { LocalizedText } from '@velmo/contracts';
import { countMessage, interpolateMessage, number } from '@velmo/localisation';
import { eventsOfUser } from '@velmo/training-engine';
import { useMemo, useState } from 'react';
import { useDisplay } from '../../display/display-context';
import { ageFromBody } from '../../domain/person/body/age';
import {
  type CardioFitnessEstimate,
  cardioFitnessGap,
  estimateCardioFitness,
  recentRestingHr,
  trendOf,
} from '../../domain/progress/fitness/cardio-fitness';
import type { FitnessBand } from '../../domain/progress/fitness/fitness-bands';
import type { AppState } from '../../state/app-state';
import { useAppState } from '../../store/app-context';
import { TrendChart } from '../charts/TrendChart';
import { Section } from '../controls/Section';
import { formatDate } from '../dates';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';
import { TrendPill } from './TrendPill';

/** How fit walks and runs say that the user's heart is, or what they would have to tell for that. */
export function CardioFitnessCard() {
  const { text } = useDisplay();
  const known = useAppState(factsOf);
  // Taken once, when the card mounts. A new time on each render would change the key of the memo
  // below and make the estimate run again each time.
  const [now] = useState(() => new Date().toISOString());
  const { estimate, gap } = useMemo(() => {
    const { age, healthImports, id, sets, sex } = known;
    const events = eventsOfUser(sets, id);
    const restingHr = recentRestingHr(healthImports, now);
    const made = estimateCardioFitness({ events, now, age, sex, restingHr });
    // The gap is asked for only when no estimate could be made, so the two are never both set.
    return { estimate: made, gap: made ? null : cardioFitnessGap({ events, now, age }) };
  }, [known, now]);
  // Walks that were too gentle come first, whether or not the age is known. After that, a known
  // age decides if the hint also has to ask for the birth year. With an estimate the gap is null,
  // and the text picked here isn't shown.
  const missing = gap === 'easy' ? TOO_EASY : known.age ? NO_OUTING : NO_OUTING_NOR_AGE;
  return (
    <Section>
      <Row wrap style={{ justifyContent: 'space-between' }}>
        <Label bold size={17} role="heading" style={{ flexShrink: 1 }}>
          {text('لياقة القلب (تقدير)', 'Cardio fitness (estimate)')}
        </Label>
        <TrendPill trend={estimate && trendOf(estimate.points)} />
      </Row>
      {estimate ? (
        <Estimate estimate={estimate} />
      ) : (
        <Label subtle size={15}>
          {text(missing.ar, missing.en)}
        </Label>
      )}
    </Section>
  );
}

const TOO_EASY: LocalizedText = {
  ar: 'المشي اللي سجّلته كان هادي، ونبضك ما زادش كفاية عشان نحسب لياقتك. سجّل ١٠ دقايق أو أكتر من مشي سريع أو مشي على طلعة أو جري خفيف، واكتب المسافة ومتوسط النبض. ده تقدير، مش قياس في معمل.',
  en: "The walks you logged were too gentle for us to estimate your fitness: your heart rate didn't go up enough. Log a fast walk, an uphill walk or an easy run of at least 10 minutes, with its distance and your average heart rate. It's an estimate, not a lab test.",
};
const NO_OUTING: LocalizedText = {
  ar: 'سجّل مشي أو جري بسرعة ثابتة ١٠ دقايق أو أكتر، بالمسافة ومتوسط النبض، وهنديك تقدير للياقتك. ده مش قياس في معمل.',
  en: "Log a steady walk or run of at least 10 minutes, with the distance and your average heart rate, and we'll estimate your fitness. It isn't a lab test.",
};
const NO_OUTING_NOR_AGE: LocalizedText = {
  ar: 'سجّل مشي أو جري بسرعة ثابتة ١٠ دقايق أو أكتر، بالمسافة ومتوسط النبض. واكتب سنة ميلادك، وهنقدّر لياقتك. ده مش قياس في معمل.',
  en: "Log a steady walk or run of at least 10 minutes with its distance and your average heart rate, and add your birth year. Then we'll estimate your fitness. It isn't a lab test.",
};

function Estimate({ estimate }: { readonly estimate: CardioFitnessEstimate }) {
  const { locale, text } = useDisplay();
  const timezone = useAppState((state) => state.timezone);
  const { band, high, low, outings, points, restingHrSource, vo2max } = estimate;
  // The count goes in as a whole phrase from countMessage, number and noun together, because the
  // form of the noun depends on the count and the language.
  const caution = interpolateMessage(
    text(
      'تقدير من إيقاعك ونبضك في {outings} مشي أو جري. رقمك الحقيقي ممكن يبقى أعلى أو أقل.',
      'An estimate from your pace and heart rate on {outings}. Your real number may be higher or lower.',
    ),
    { outings: countMessage('outings', outings, locale) },
    locale,
  );
  // Joined to the caution only when the source of the resting heart rate is 'typical'. The 70 is
  // written into both texts and isn't read from the estimate, so it has to be kept equal to the
  // rate that the estimate assumes.
  const assumed = text(
    'مش عارفين نبضك في الراحة، فافترضنا إنه ٧٠، وده بيقلّل الدقة.',
    " We don't know your resting heart rate, so we use 70, and the result is less exact.",
  );
  // The band's line is left out when the estimate has no band, and the chart when there are fewer
  // than two points to join.
  return (
    <>
      <Label bold size={34}>
        {['~', number(vo2max, locale)].join('')}
      </Label>
      <Label subtle size={14}>
        {interpolateMessage(
          text(
            'تقدير VO₂max (مل/كجم/د) • الفترة الأخيرة: {low}–{high}',
            'Estimated VO2max (ml/kg/min) · lately {low}–{high}',
          ),
          { low, high },
          locale,
        )}
      </Label>
      {band && <Label weight="medium">{text(BAND_TEXTS[band].ar, BAND_TEXTS[band].en)}</Label>}
      {points.length > 1 && (
        <TrendChart
          points={points}
          height={130}
          format={(value) => number(value, locale)}
          dateLabel={(at) => formatDate(at, locale, timezone)}
        />
      )}
      <Label subtle size={13}>
        {restingHrSource === 'typical' ? caution + assumed : caution}
      </Label>
    </>
  );
}

/**
 * Keyed by the band's type, so a band added in the domain doesn't compile until it has its words
 * here.
 */
const BAND_TEXTS: Readonly<Record<FitnessBand, LocalizedText>> = {
  low: { ar: 'أقل من المتوسط بالنسبة لسنك', en: 'Below average for your age' },
  fair: { ar: 'متوسط بالنسبة لسنك', en: 'Average for your age' },
  good: { ar: 'كويس بالنسبة لسنك', en: 'Good for your age' },
  excellent: { ar: 'ممتاز بالنسبة لسنك', en: 'Excellent for your age' },
};

/**
 * Sex and age both come from the facts on the body. Sex is undefined while those are absent, and
 * the age is worked out for the moment of the call.
 */
function factsOf(state: AppState) {
  const { healthImports, id, nutritionBody, sets } = state;
  return {
    sets,
    id,
    healthImports,
    sex: nutritionBody?.sex,
    age: ageFromBody(nutritionBody, state, new Date().toISOString()),
  };
}
