import type { AppLocale, ChooseText } from '@velmo/contracts';
import { countMessage, interpolateMessage, number } from '@velmo/localisation';
import type { LoadUnit } from '../../basics/units/load-units';
import { bodyweightLabel } from '../../person/body/body-units';
import { paceIn } from '../../person/body/weight-pace';
import type { SmartTarget, TargetRow, TargetWhy } from './target-why';

/** One line of the sum, as it is shown. */
export type ShownTargetRow = {
  readonly label: string;
  readonly value: string;
  /** It sums up those above it. */
  readonly total: boolean;
};

/** The sum behind a target that the app worked out; other targets have none. */
export const targetRows = (
  why: TargetWhy,
  text: ChooseText,
  locale: AppLocale,
  unit: LoadUnit,
): ShownTargetRow[] =>
  why.kind === 'smart'
    ? why.rows.map((row) => ({
        label: targetRowLabel(row, why, text, locale, unit),
        value: shownKcal(row, text, locale),
        total: row.id === 'maintenance' || row.id === 'total',
      }))
    : [];

function shownKcal({ id, kcal }: TargetRow, text: ChooseText, locale: AppLocale): string {
  const size = number(Math.abs(kcal), locale);
  if (id === 'rest' || id === 'total') return size;
  if (id === 'maintenance')
    return interpolateMessage(text('حوالي {kcal}', 'about {kcal}'), { kcal: size }, locale);
  return `${kcal < 0 ? '−' : '+'} ${size}`;
}

export function targetRowLabel(
  { id }: TargetRow,
  why: TargetWhy,
  text: ChooseText,
  locale: AppLocale,
  unit: LoadUnit,
): string {
  const smart: Partial<SmartTarget> = why.kind === 'smart' ? why : {};
  switch (id) {
    case 'rest':
      return text('اللي جسمك بيحرقه وانت مرتاح', 'What your body burns at rest');
    case 'life':
      return text('حركة يومك وشغلك', 'Daily life & work');
    case 'steps':
      return text('مشي زيادة (من تطبيق الصحة)', 'Extra walking (health app)');
    case 'training':
      return trainingLabel(smart.trainingDays ?? 0, text, locale);
    case 'maintenance':
      return text('عشان وزنك يثبت', 'To keep your weight steady');
    case 'goal':
      return goalLabel(smart, text, locale, unit);
    case 'dayType':
      return smart.dayType === 'training'
        ? text('النهارده يوم تمرين', 'Today is a training day')
        : text('النهارده يوم راحة', 'Today is a rest day');
    case 'trend':
      return text('تعديل وافقت عليه، حسب اتجاه وزنك', 'A change you accepted, based on your weight trend');
    case 'since':
      return text(
        'سنك أو وزنك أو أيام تمرينك اتغيّرت من ساعة ما حسبنا أهدافك',
        'Your age, weight or training days have changed since we calculated your targets',
      );
    case 'total':
      return text('هدفك النهارده', "Today's target");
  }
}

function trainingLabel(days: number, text: ChooseText, locale: AppLocale): string {
  if (days === 0) return text('تمرينك', 'Your training');
  const times = locale === 'en' ? `${days}×` : countMessage('times', days, locale);
  return interpolateMessage(
    text('تمرينك ({times} في الأسبوع)', 'Your training ({times} a week)'),
    { times },
    locale,
  );
}

function goalLabel(
  { goal, rateKgPerWeek = 0 }: Partial<SmartTarget>,
  text: ChooseText,
  locale: AppLocale,
  unit: LoadUnit,
): string {
  const sentence =
    goal === 'lose'
      ? text('هدفك: تنزل {rate} {unit} في الأسبوع', 'Your goal: lose {rate} {unit} a week')
      : text('هدفك: تزيد {rate} {unit} في الأسبوع', 'Your goal: gain {rate} {unit} a week');
  const rate = number(paceIn(rateKgPerWeek, unit), locale, 2);
  return interpolateMessage(sentence, { rate, unit: bodyweightLabel(unit, text) }, locale);
}

/** Who set a target that the app didn't work out. */
export function targetSourceLine(why: TargetWhy, text: ChooseText): string {
  if (why.kind === 'clinician' && why.isMissing) {
    return text(
      'هدفك بيحدده الدكتور أو أخصائي التغذية. لما تاخده منه، اكتبه في «أهدافي».',
      'Your doctor or dietitian sets your target. Once you have it, enter it in “My targets”.',
    );
  }
  switch (why.kind) {
    case 'manual':
      return text(
        'ده رقم انت حطيته بنفسك، فمش بنحسبه بمعادلة. تقدر تغيّره أو ترجع للتقدير الذكي من «أهدافي».',
        "You set this number yourself, so we don't calculate it with a formula. You can change it or switch back to the smart estimate in “My targets”.",
      );
    case 'clinician':
      return text(
        'الهدف ده بيحدده الدكتور أو أخصائي التغذية، فمش بنحسبه بمعادلة ومش بنغيّره من نفسنا.',
        "Your doctor or dietitian sets this target, so we don't calculate it, and we never change it on our own.",
      );
    case 'default':
      return text(
        'ده رقم مبدئي لحد ما تكمّل بياناتك (سنك وطولك ووزنك وهدفك وشغلك). كمّل الناقص وهنحسبهولك.',
        "This is a starting number until your details are complete (age, height, weight, goal, job). Fill in what's missing and we'll calculate your own.",
      );
    case 'smart':
      return '';
  }
}

/** How low the target may go, for who wants to lose weight. */
export function targetFloorLine(why: TargetWhy, text: ChooseText, locale: AppLocale): string | undefined {
  if (why.kind !== 'smart' || why.goal !== 'lose') return undefined;
  const sentence = why.floorApplied
    ? text(
        'سعراتك على أقل حد آمن ({kcal})، فدي أقصى سرعة آمنة لنزول وزنك.',
        "Your calories are at the safe minimum ({kcal}), so you can't safely lose weight any faster.",
      )
    : text('عمرنا ما هننزل عن {kcal} (أقل حد آمن).', 'We never go below {kcal} (the safe minimum).');
  return interpolateMessage(sentence, { kcal: number(why.floorKcal, locale) }, locale);
}
