/*
 * Lets the user enter, check and store the score of one workout. The entries collect in a loose
 * form, which the controls change piece by piece according to what the workout counts. On saving,
 * the form is read into a score or an error; only a score goes on to the store, and only a stored
 * one closes the sheet and is reported to the card. The score already logged for the plan comes
 * from the store and turns the sheet from saving into updating.
 */
import type { LocalizedText, WodScore } from '@velmo/contracts';
import { entryText } from '@velmo/localisation';
import { TIER_NAMES, type Wod, type WodScoring } from '@velmo/training-engine';
import { useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import {
  formOfScore,
  saveWodScore,
  scoreFromForm,
  scoreOf,
  TIERS,
  type WodScoreForm,
} from '../../../domain/training/crossfit/wod-results';
import { withScoredRounds } from '../../../domain/workout/live/scored-wod';
import { useAppActions, useAppState } from '../../../store/app-context';
import { LargeStepper } from '../../../ui/choices/LargeStepper';
import { Button } from '../../../ui/controls/Button';
import { Chip } from '../../../ui/controls/Chip';
import { Segmented } from '../../../ui/controls/Segmented';
import { ToggleRow } from '../../../ui/controls/ToggleRow';
import { Row } from '../../../ui/layout/Row';
import { Field } from '../../../ui/page/Field';
import { Sheet } from '../../../ui/page/Sheet';
import { isSaved } from '../../../ui/plan/is-saved';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useTheme } from '../../../ui/theme/use-theme';
import { useScoreText } from '../use-score-text';

export type ScoreSheetProps = {
  readonly visible: boolean;
  readonly onClose: () => void;
  readonly wod: Wod;
  /**
   * Ties the score to its plan: the logged score is looked up by it, and the new one is made with
   * it.
   */
  readonly planId: string;
  /**
   * Called after a successful save only, once `onClose` has been called.
   */
  readonly onSaved: (isRecord: boolean) => void;
};

/** The result of a workout of the day. What was entered stays for as long as its card is shown. */
export function ScoreSheet({ visible, onClose, wod, planId, onSaved }: ScoreSheetProps) {
  const { name, text } = useDisplay();
  const { error: errorColor } = useTheme();
  const filled = useFilledText();
  const resultOf = useScoreText();
  const { update } = useAppActions();
  // Empty until this plan has a score. It decides the title, the label of the button and what the
  // form starts with.
  const logged = useAppState(({ profile }) => scoreOf(planId, profile));
  // The initialiser runs only on the first render. A score that is logged later changes the title
  // but doesn't overwrite what is in the form. Without a score, the form starts with nothing but
  // the tier of the workout.
  const [form, setForm] = useState<WodScoreForm>(() => (logged ? formOfScore(logged) : { tier: wod.tier }));
  const [error, setError] = useState<LocalizedText>();
  // Any edit takes the last error away, since it may no longer hold. The changes are laid over the
  // newest form, so fields that aren't named keep their value.
  const change = (changes: Partial<WodScoreForm>) => {
    setError(undefined);
    setForm((entered) => ({ ...entered, ...changes }));
  };

  const save = async () => {
    // Gives either a score or the key of an error. With an error, nothing is written and the sheet
    // stays open.
    const read = scoreFromForm(wod, planId, form, new Date().toISOString());
    if ('error' in read) {
      // A distance is kept in the `reps` of the form, so a fault in it is reported as 'reps' and
      // needs its own wording here.
      setError(read.error === 'reps' && wod.scoring === 'meters' ? ERRORS.meters : ERRORS[read.error]);
      return;
    }
    // Set inside the update and read after it, because whether this is a record is only known once
    // the score is held against the state at that moment.
    let isRecord = false;
    const isDone = await isSaved(
      update((state) => {
        // The profile and the scored rounds change in one update, so they are stored together.
        // `profile` comes after the spread so that the one with the new score wins. `logged` is
        // still the score from before this save.
        const { profile, pr } = saveWodScore(state.profile, read.score);
        isRecord = pr;
        return { ...withScoredRounds(state, read.score, logged), profile };
      }),
    );
    // The sheet stays open with the form as it was, so the user can press the button again.
    if (!isDone) {
      setError(ERRORS.save);
      return;
    }
    onClose();
    onSaved(isRecord);
  };

  return (
    <Sheet
      visible={visible}
      title={
        logged
          ? filled('اتسجّل: {score}', 'Logged: {score}', { score: resultOf(logged) })
          : text('سجّل السكور', 'Log your score')
      }
      onClose={onClose}
    >
      <Segmented
        onCard
        options={[...TIERS].reverse().map((id) => ({ id, title: name(TIER_NAMES[id]) }))}
        value={form.tier}
        onChange={(tier) => change({ tier })}
      />
      <ResultEntry scoring={wod.scoring} form={form} change={change} isWrong={error === ERRORS.time} />
      <View style={{ gap: 8 }}>
        <Label size={15} weight="semibold">
          {text('كان عامل إزاي؟', 'How did it feel?')}
        </Label>
        <Row wrap>
          {EFFORTS.map(({ id, title }) => (
            <Chip
              key={id}
              title={name(title)}
              selected={form.effort === id}
              onPress={() => change({ effort: id })}
            />
          ))}
        </Row>
      </View>
      {error && (
        <Label size={14} color={errorColor} role="alert" aria-live="assertive">
          {name(error)}
        </Label>
      )}
      <Button
        icon="checkmark"
        title={logged ? text('عدّل السكور', 'Update score') : text('احفظ السكور', 'Save score')}
        onPress={save}
      />
    </Sheet>
  );
}

type ResultEntryProps = {
  readonly scoring: WodScoring;
  readonly form: WodScoreForm;
  readonly change: (changes: Partial<WodScoreForm>) => void;
  /**
   * True for an unreadable time only, and used to colour that field. Other errors appear just as
   * text above the button.
   */
  readonly isWrong: boolean;
};

/** The controls for what the workout counts. */
function ResultEntry({ scoring, form, change, isWrong }: ResultEntryProps) {
  const { text } = useDisplay();
  const { error } = useTheme();
  // An untouched stepper shows 0 while its key in the form stays undefined. Most workouts count
  // into `reps`, hence the default key.
  const stepper = (label: string, max: number, key: 'rounds' | 'reps' = 'reps') => (
    <LargeStepper
      label={label}
      value={form[key] ?? 0}
      min={0}
      max={max}
      onChange={(value) => change({ [key]: value })}
    />
  );
  switch (scoring) {
    // The switch decides whether reps or a time is asked for. Changing it back and forth clears
    // neither, so a typed time is there again when it is turned off.
    case 'time':
      return (
        <>
          <ToggleRow
            title={text('الوقت خلص قبل ما أخلّص', 'I ran out of time')}
            value={form.capped === true}
            onValueChange={(capped) => change({ capped })}
          />
          {form.capped ? (
            stepper(text('عدّاتك', 'Reps done'), 1000)
          ) : (
            <Field
              inColumn
              label={text('وقتك (دقيقة:ثانية)', 'Your time (min:sec)')}
              keyboardType="numbers-and-punctuation"
              literalDigits
              placeholder={text('٧:٢٠', '7:20')}
              value={form.time ?? ''}
              onChangeText={(time) => change({ time })}
              style={[{ fontSize: 28, textAlign: 'center' }, isWrong && { borderColor: error }]}
            />
          )}
        </>
      );
    // Five full rounds and 12 reps of the sixth are entered as `rounds` 5 and `reps` 12.
    case 'rounds_reps':
      return (
        <>
          {stepper(text('جولات كاملة', 'Full rounds'), 200, 'rounds')}
          {stepper(text('عدّات زيادة', 'Extra reps'), 300)}
        </>
      );
    case 'meters':
      return (
        <Field
          inColumn
          label={text('المسافة كلها (متر)', 'Total distance (m)')}
          keyboardType="number-pad"
          placeholder={text('٢٤٠٠', '2400')}
          value={form.reps === undefined ? '' : String(form.reps)}
          onChangeText={(typed) => {
            // `\D` removes all but 0–9, Arabic digits included, so `entryText` has to come first.
            // "2,400 m" leaves "2400".
            const digits = entryText(typed).replace(/\D/g, '');
            // An emptied field becomes undefined and not 0, so that the placeholder returns
            // instead of a zero.
            change({ reps: digits ? Number(digits) : undefined } as Partial<WodScoreForm>);
          }}
        />
      );
    case 'lowest_round':
      return stepper(text('أقل جولة (عدّات)', 'Lowest round (reps)'), 2000);
    case 'calories':
      return stepper(text('مجموع السعرات', 'Total calories'), 2000);
    case 'reps':
      return stepper(text('مجموع العدّات', 'Total reps'), 2000);
  }
}

/**
 * In the order of the chips. The effort is optional in a score, and no chip is selected until one
 * is pressed or a logged score brings its own.
 */
const EFFORTS: readonly { readonly id: NonNullable<WodScore['effort']>; readonly title: LocalizedText }[] = [
  { id: 'easy', title: { ar: 'سهل', en: 'Easy' } },
  { id: 'right', title: { ar: 'مظبوط', en: 'About right' } },
  { id: 'hard', title: { ar: 'صعب', en: 'Hard' } },
];

/**
 * `time` and `reps` are keys that reading the form can give; `save` is set by the sheet itself.
 * The time field is marked by comparing with the `time` object itself, so these entries must not
 * be copied before they are set as the error.
 */
const ERRORS = {
  time: { ar: 'اكتب الوقت كده: ٧:٢٠.', en: 'Enter the time like this: 7:20.' },
  reps: { ar: 'اكتب عدد العدّات.', en: 'Enter the reps.' },
  meters: { ar: 'اكتب مسافة لحد ١٠٠٬٠٠٠ متر.', en: 'Enter a distance of up to 100,000 m.' },
  save: { ar: 'ما اتحفظش. جرّب تاني.', en: "Couldn't save. Try again." },
} as const satisfies Record<string, LocalizedText>;
