/*
 * Shows what a reviewed form leads to: a suggestion that can be accepted, or the reasons why there
 * is none. `Outcome` branches on the status, and both branches save through `useSave`, which runs
 * one change of the app state and reports progress, success or failure. Nothing is stored before a
 * button is pressed: accepting stores the suggested targets, while a refusal may offer to remove
 * targets calculated earlier.
 */
import { number } from '@velmo/localisation';
import type { TargetsOutcome } from '@velmo/nutrition';
import { useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { hasComputedTargets, withToldContexts } from '../../../domain/nutrition/targets/special-care';
import { type TargetsForm, withTargetsOfForm } from '../../../domain/nutrition/targets/targets-form';
import { paceLabel } from '../../../domain/person/body/weight-pace';
import type { AppState } from '../../../state/app-state';
import { useAppActions, useAppState } from '../../../store/app-context';
import { Ring } from '../../../ui/charts/Ring';
import { Button } from '../../../ui/controls/Button';
import { Notice } from '../../../ui/controls/Notice';
import { Section } from '../../../ui/controls/Section';
import { Icon } from '../../../ui/icon/Icon';
import { Row } from '../../../ui/layout/Row';
import { isSaved } from '../../../ui/plan/is-saved';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useTheme } from '../../../ui/theme/use-theme';
import { MacroTiles } from '../MacroTiles';
import { refusalText } from './refusal-texts';

type Suggested = Extract<TargetsOutcome, { status: 'suggestion' }>;
/**
 * Takes in every other status, so one added to `TargetsOutcome` lands in `Refusal` and needs
 * `reasons` to compile.
 */
type Refused = Exclude<TargetsOutcome, Suggested>;

type OutcomeProps = { readonly form: TargetsForm; readonly outcome: TargetsOutcome };

/** What a form comes to. */
export const Outcome = ({ form, outcome }: OutcomeProps) =>
  outcome.status === 'suggestion' ? (
    <Suggestion form={form} suggestion={outcome} />
  ) : (
    <Refusal form={form} refusal={outcome} />
  );

function Refusal({ form, refusal }: { readonly form: TargetsForm; readonly refusal: Refused }) {
  const { text } = useDisplay();
  const { error } = useTheme();
  const { busy, said, save } = useSave();
  // Numbers that the app worked out before it was told must not go on as if nothing had been said.
  const isSpecial = refusal.reasons.some((reason) => reason.endsWith('for_special_context'));
  // Special cases are recognised by the ending of the reason code, so a code for a new one must
  // keep that ending. The hook stands left of `&&` because on the right it would be skipped
  // whenever `isSpecial` is false, which would break React's order of hooks.
  const hasOldEstimate = useAppState(hasComputedTargets) && isSpecial;
  // `said` stands outside the condition, so the notice stays even if saving makes the old
  // estimate, and with it the button, go away.
  return (
    <Section role="alert" style={{ borderWidth: 1.5, borderColor: error }}>
      {refusal.reasons.map((reason) => (
        <Row key={reason} style={{ alignItems: 'flex-start', gap: 10 }}>
          <Icon name="alert-circle" size={20} color={error} />
          <Label style={{ flex: 1 }}>{refusalText(reason, text)}</Label>
        </Row>
      ))}
      {hasOldEstimate && (
        <Button
          secondary
          busy={busy}
          title={text('شيل الأهداف المحسوبة', 'Remove the calculated targets')}
          testID="targets.remove-estimate"
          onPress={() => save((state) => withToldContexts(state, form.contexts))}
        />
      )}
      {said}
    </Section>
  );
}

/**
 * Accepting passes on the exact `targets`, not the rounded number in the ring. The ring is drawn
 * full, as it frames the number and measures no progress. The note on training appears only for
 * the Mifflin basis, where the chosen activity already includes it.
 */
function Suggestion({ form, suggestion }: { readonly form: TargetsForm; readonly suggestion: Suggested }) {
  const { locale, text } = useDisplay();
  const { primary } = useTheme();
  const { busy, said, save } = useSave();
  const { targets, basis } = suggestion;
  return (
    <Section style={{ gap: 16, borderWidth: 1.5, borderColor: primary }}>
      <Label bold size={18} role="heading">
        {text('أهداف مقترحة، تقدر تعدّلها', 'Suggested targets. Change them if you like.')}
      </Label>
      <View style={{ alignItems: 'center' }}>
        <Ring value={1} size={150} stroke={12}>
          <Label bold center size={32}>
            {number(Math.round(targets.energyKcal), locale)}
          </Label>
          <Label subtle center size={13}>
            {text('سعرة في اليوم', 'kcal a day')}
          </Label>
        </Ring>
      </View>
      <MacroTiles targets={targets} />
      <Warnings suggestion={suggestion} />
      <Extras extras={suggestion.extras} />
      {basis === 'mifflin_starting_estimate' && (
        <Label subtle size={14}>
          {text(
            'تمرينك المعتاد محسوب خلاص، فما تضيفش سعراته تاني. تابع وزنك على أسابيع، مش وزن يوم واحد.',
            "Your usual training is already counted, so don't add exercise calories. Watch how your weight changes over weeks, not from one day to the next.",
          )}
        </Label>
      )}
      <Button
        icon="checkmark"
        busy={busy}
        title={text('استخدم الأهداف دي', 'Use these targets')}
        testID="targets.use"
        onPress={() => save((state) => withTargetsOfForm(state, form, targets, new Date().toISOString()))}
      />
      {said}
    </Section>
  );
}

function Warnings({
  suggestion: { warningCodes = [], appliedRateKgPerWeek = 0 },
}: {
  suggestion: Suggested;
}) {
  // Without warning codes the list below is empty and nothing is drawn, so the default pace of 0
  // goes unused.
  const { locale, text } = useDisplay();
  const filled = useFilledText();
  const unit = useAppState((state) => state.unit);
  // This is the applied rate, not the one in the form, so the message names the pace that the
  // suggestion rests on.
  const pace = paceLabel(appliedRateKgPerWeek, unit, text, (value) => number(value, locale, 2));
  // Only the clamped rate is tested for; any other code gets the message about the calorie
  // minimum, so a new kind of warning needs a branch of its own.
  return warningCodes.map((code) => (
    <Row key={code} style={{ alignItems: 'flex-start', gap: 8 }}>
      <Icon name="information-circle-outline" size={18} />
      <Label size={15} style={{ flex: 1 }}>
        {code === 'goal_rate_clamped_to_safe_bound'
          ? filled(
              'وزنك كان هيتغيّر أسرع من الحد الآمن، فمشينا على {pace}.',
              'The weight change you chose was too fast to be safe, so we use {pace}.',
              { pace },
            )
          : text(
              'ما نزّلناش سعراتك تحت الحد الآمن، فوزنك هينزل أبطأ من اللي اخترته.',
              "We kept your calories at a safe minimum, so you'll lose weight more slowly than you chose.",
            )}
      </Label>
    </Row>
  ));
}

function Extras({ extras }: { readonly extras: Suggested['extras'] | undefined }) {
  const { locale, text } = useDisplay();
  if (!extras) return null;
  const [g, mg, ml] = [text('جم', 'g'), text('مجم', 'mg'), text('مل', 'ml')];
  // A null value means there is no such target, and its row is left out; 0 is a value and is
  // shown. A fibre minimum of 24.6 reads "25 g" in English. `as const` keeps each row a tuple, so
  // that the number isn't typed as a mix with the strings around it.
  const rows = [
    [text('ألياف (على الأقل)', 'Fibre (at least)'), extras.fiberMinG, g],
    [
      text('السكر المضاف وسكر العسل والعصير (بالكتير)', 'Added sugar, including honey and juice (at most)'),
      extras.freeSugarMaxG,
      g,
    ],
    [text('دهون مشبعة (بالكتير)', 'Saturated fat (at most)'), extras.saturatedFatMaxG, g],
    [text('صوديوم (بالكتير)', 'Sodium (at most)'), extras.sodiumMaxMg, mg],
    [text('مية (تقدير)', 'Water (rough estimate)'), extras.waterEstimateMl, ml],
  ] as const;
  return (
    <View style={{ gap: 8 }}>
      <Label weight="semibold">{text('أهداف يومية إضافية', 'Extra daily targets')}</Label>
      {rows.map(
        ([label, value, unit]) =>
          value !== null && (
            <Row key={label} style={{ alignItems: 'flex-start' }}>
              <Label size={15} style={{ flex: 1 }}>
                {label}
              </Label>
              <Label size={15} weight="semibold">
                {[number(Math.round(value), locale), unit].join(' ')}
              </Label>
            </Row>
          ),
      )}
    </View>
  );
}

/** Saves a change of the targets and says how it went. */
function useSave() {
  const { text } = useDisplay();
  const { update } = useAppActions();
  const [progress, setProgress] = useState<'busy' | 'saved' | 'failed'>();
  // Takes a function of the state, not a finished state, so that the change is built on the state
  // that `update` works with.
  const save = async (change: (state: AppState) => AppState) => {
    // Being busy also clears the notice of an earlier try, because `said` has no text for it.
    setProgress('busy');
    // Success is told only once the wait is over; anything but a truthy answer from `isSaved`
    // counts as a failure.
    setProgress((await isSaved(update(change))) ? 'saved' : 'failed');
  };
  // Before the first save and during one this is false, which React draws as nothing.
  const said =
    progress === 'saved' ? (
      <Notice
        tone="success"
        text={text('الأهداف اتحفظت. تقدر تغيّرها في أي وقت.', 'Targets saved. You can change them any time.')}
      />
    ) : (
      progress === 'failed' && (
        <Notice
          tone="error"
          text={text('الأهداف ما اتحفظتش. جرّب تاني.', "Couldn't save your targets. Try again.")}
        />
      )
    );
  return { busy: progress === 'busy', said, save };
}
