import { countMessage, number } from '@velmo/localisation';
import { useMemo, useState } from 'react';
import { useDisplay } from '../../../display/display-context';
import { withHeld } from '../../../domain/basics/with-held';
import { fastestByFoodKg } from '../../../domain/nutrition/setup/setup-form';
import { foodChangeKg, weeksAtPace } from '../../../domain/nutrition/targets/slower-than-goal';
import { isInCare } from '../../../domain/nutrition/targets/special-care';
import { bodyweightIn, bodyweightLabel, parseBodyweight } from '../../../domain/person/body/body-units';
import {
  AGREED_WEIGHT,
  GOAL_WEEKS,
  isTooFast,
  losesTooMuch,
  mayAimAtWeight,
  newWeightGoal,
  weeksOfGoal,
} from '../../../domain/person/body/weight-goal';
import { paceIn } from '../../../domain/person/body/weight-pace';
import { useAppActions, useAppState } from '../../../store/app-context';
import { NotSaved } from '../../../ui/body/NotSaved';
import { Button } from '../../../ui/controls/Button';
import { OptionChip } from '../../../ui/controls/OptionChip';
import { RadioGroup } from '../../../ui/controls/RadioGroup';
import { Row } from '../../../ui/layout/Row';
import { openPath } from '../../../ui/open-path';
import { Field } from '../../../ui/page/Field';
import { Sheet } from '../../../ui/page/Sheet';
import { useMeasureLimits } from '../../../ui/person/use-measure-limits';
import { isSaved } from '../../../ui/plan/is-saved';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useTheme } from '../../../ui/theme/use-theme';
import { useLocalDay } from '../../../ui/use-local-day';

type GoalSheetProps = {
  readonly visible: boolean;
  readonly latestKg: number | undefined;
  readonly onClose: () => void;
};

/** A weight to reach, for whom it is the time to aim at one. */
export function GoalSheet({ visible, latestKg, onClose }: GoalSheetProps) {
  const { name, text } = useDisplay();
  const mayAim = useAppState(mayAimAtWeight);
  const hasGoal = useAppState(({ weightGoal }) => weightGoal !== undefined);
  const [isRemoving, setIsRemoving] = useState(false);
  const close = () => {
    setIsRemoving(false);
    onClose();
  };
  return (
    <Sheet visible={visible} title={text('هدف الوزن', 'Weight goal')} onClose={close}>
      {mayAim ? <GoalForm latestKg={latestKg} onDone={close} /> : <Label>{name(AGREED_WEIGHT)}</Label>}
      {hasGoal && <RemoveGoal isAsking={isRemoving} onAsk={setIsRemoving} onRemoved={close} />}
    </Sheet>
  );
}

type GoalFormProps = Pick<GoalSheetProps, 'latestKg'> & { readonly onDone: () => void };

/** No lower and no faster than is safe. */
function GoalForm({ latestKg, onDone }: GoalFormProps) {
  const { locale, name, text } = useDisplay();
  const filled = useFilledText();
  const today = useLocalDay();
  const { error } = useTheme();
  const { current, update } = useAppActions();
  const { goal, unit } = useAppState(({ weightGoal, unit }) => ({ goal: weightGoal, unit }));
  const [typed, setTyped] = useState(goal ? String(bodyweightIn(goal.targetKg, unit)) : '');
  const [chosenWeeks, setWeeks] = useState(goal ? Math.round(weeksOfGoal(goal)) : USUAL_WEEKS);
  const [refused, setRefused] = useState<string>();
  const [hasFailed, setHasFailed] = useState(false);
  const limits = useMeasureLimits();
  const targetKg = parseBodyweight(typed, unit);
  const foodKgAWeek = useAppState((state) => foodChangeKg(state, today, new Date().toISOString()));
  const changeKg = targetKg === null || latestKg === undefined ? 0 : targetKg - latestKg;
  // The food targets were told how fast: there it can be changed.
  const isByFood = foodKgAWeek !== 0 && changeKg * foodKgAWeek >= 0;
  const foodPaceKg = Math.abs(foodKgAWeek);
  const direction = Math.sign(changeKg);
  // No date is offered that the food targets couldn't keep once they are set.
  const fastestKg = useMemo(
    () =>
      direction === 0 || isByFood
        ? undefined
        : fastestByFoodKg(current(), direction < 0 ? 'lose' : 'gain', new Date().toISOString()),
    [current, direction, isByFood],
  );
  const fewestWeeks = fastestKg ? weeksAtPace(0, changeKg, fastestKg) : 0;
  const offered = GOAL_WEEKS.filter((count) => count >= fewestWeeks);
  const weeks = isByFood ? weeksAtPace(0, changeKg, foodPaceKg) : Math.max(chosenWeeks, fewestWeeks);
  const tooLight = useAppState(
    (state) => latestKg !== undefined && targetKg !== null && losesTooMuch(latestKg, targetKg, state),
  );
  const tooFast =
    !tooLight && latestKg !== undefined && targetKg !== null && isTooFast(latestKg, targetKg, weeks);

  const isCared = useAppState((state) => isInCare(state, new Date().toISOString()));
  const save = async () => {
    if (targetKg === null) return setRefused(typed);
    if (latestKg === undefined) return;
    const weightGoal = newWeightGoal(latestKg, targetKg, weeks, new Date().toISOString());
    const saved = await isSaved(update((state) => ({ ...state, weightGoal })));
    setHasFailed(!saved);
    if (saved) onDone();
  };
  return (
    <>
      <Field
        autoFocus={!goal}
        inColumn
        label={
          unit === 'kg'
            ? text('هدف الوزن (كجم)', 'Goal weight (kg)')
            : text('هدف الوزن (رطل)', 'Goal weight (lb)')
        }
        keyboardType="decimal-pad"
        returnKeyType="done"
        value={typed}
        onChangeText={setTyped}
        error={typed === refused ? limits.weight : undefined}
      />
      {isByFood ? (
        changeKg !== 0 && (
          <>
            <Label size={15}>
              {filled(
                'لو مشيت على أهداف أكلك ({pace} في الأسبوع)، هتوصل بعد حوالي {weeks}.',
                "With your food targets ({pace} a week), you'll get there in about {weeks}.",
                {
                  pace: `${number(paceIn(foodPaceKg, unit), locale, 2)} ${bodyweightLabel(unit, text)}`,
                  weeks: countMessage('weeks', weeks, locale),
                },
              )}
            </Label>
            <Button
              compact
              secondary
              title={text('غيّر السرعة', 'Change the pace')}
              onPress={() => {
                onDone();
                openPath('/nutrition-targets');
              }}
            />
          </>
        )
      ) : offered.length === 0 ? (
        <Label size={15}>
          {filled(
            'من غير ما تجوّع نفسك، هتوصل بعد حوالي {weeks}.',
            "Without going hungry, you'll get there in about {weeks}.",
            { weeks: countMessage('weeks', weeks, locale) },
          )}
        </Label>
      ) : (
        <>
          <Label weight="medium">{text('في كام أسبوع؟', 'In how many weeks?')}</Label>
          <RadioGroup label={text('في كام أسبوع؟', 'In how many weeks?')}>
            <Row wrap>
              {withHeld(offered, weeks).map((count) => (
                <OptionChip
                  key={count}
                  title={countMessage('weeks', count, locale)}
                  selected={count === weeks}
                  onPress={() => setWeeks(count)}
                />
              ))}
            </Row>
          </RadioGroup>
        </>
      )}
      {isCared && !tooLight && <Label size={15}>{name(AGREED_WEIGHT)}</Label>}
      {tooLight && (
        <Label size={15} color={error} role="alert" aria-live="polite">
          {name(AGREED_WEIGHT)}
        </Label>
      )}
      {tooFast && (
        <Label size={15} color={error} role="alert" aria-live="polite">
          {text(
            'كده وزنك هيتغيّر بأكتر من ١٪ تقريباً في الأسبوع. اختار مدة أطول عشان صحتك وعضلك.',
            "That's a change of more than about 1% of your weight a week. For your health and your muscles, give yourself more time.",
          )}
        </Label>
      )}
      {latestKg === undefined && (
        <Label subtle size={15}>
          {text('الأول سجّل وزنك الحالي.', 'Log your current weight first.')}
        </Label>
      )}
      {hasFailed && <NotSaved />}
      <Button
        title={text('احفظ الهدف', 'Save goal')}
        disabled={latestKg === undefined || typed === '' || tooFast || tooLight}
        onPress={save}
      />
    </>
  );
}

type RemoveGoalProps = {
  readonly isAsking: boolean;
  readonly onAsk: (isAsking: boolean) => void;
  readonly onRemoved: () => void;
};

function RemoveGoal({ isAsking, onAsk, onRemoved }: RemoveGoalProps) {
  const { text } = useDisplay();
  const { update } = useAppActions();
  const remove = () => {
    onRemoved();
    isSaved(update(({ weightGoal: _removed, ...state }) => state));
  };
  return isAsking ? (
    <Row wrap>
      <Button secondary title={text('سيبه', 'Keep it')} style={SHARE} onPress={() => onAsk(false)} />
      <Button variant="danger" title={text('امسح الهدف', 'Remove goal')} style={SHARE} onPress={remove} />
    </Row>
  ) : (
    <Button variant="ghost" title={text('امسح الهدف', 'Remove goal')} onPress={() => onAsk(true)} />
  );
}

const USUAL_WEEKS = 8;
const SHARE = { flexGrow: 1 };
