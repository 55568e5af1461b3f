/*
 * Lets the user pick the length of a workout and shows above the choices how much time that comes
 * to with the extras. A tap writes the minutes through withMinutes. Both the tiles and the time
 * line read the stored profile, so the line follows the pick without being passed anything.
 */
import { interpolateMessage, number } from '@velmo/localisation';
import { useDisplay } from '../../display/display-context';
import { withHeld } from '../../domain/basics/with-held';
import { withMinutes } from '../../domain/guide/onboarding/schedule';
import { mixSettings } from '../../domain/training/mix/mix-settings';
import { mixSummaryText, workoutTimeText } from '../../domain/training/mix/mix-texts';
import { DURATION_PRESETS } from '../../domain/training/plans/planner-input';
import { useAppActions, useAppState } from '../../store/app-context';
import { ChoiceTile } from '../../ui/controls/ChoiceTile';
import { RadioGroup } from '../../ui/controls/RadioGroup';
import { Icon } from '../../ui/icon/Icon';
import { Row } from '../../ui/layout/Row';
import { isSaved } from '../../ui/plan/is-saved';
import { Label } from '../../ui/text/Label';

/** How long one trains, and how long one is away for that. */
export function MinutesQuestion() {
  const { locale, text } = useDisplay();
  const { update } = useAppActions();
  // Used twice: withHeld gets it along with the presets to build the list of tiles, and each tile
  // is compared with it to find the selected one.
  const chosen = useAppState(({ profile }) => profile.durationMinutes);
  const title = text('دقايق التمرين', 'Minutes per workout');
  return (
    <RadioGroup label={title}>
      <Label weight="semibold">{title}</Label>
      <TimeLine />
      <Row wrap style={{ alignItems: 'stretch' }}>
        {withHeld(DURATION_PRESETS, chosen).map((minutes) => (
          <ChoiceTile
            role="radio"
            key={minutes}
            title={number(minutes, locale)}
            subtitle={text('د', 'min')}
            selected={minutes === chosen}
            onPress={() => isSaved(update((state) => withMinutes(state, minutes, new Date().toISOString())))}
            style={{ flexBasis: '22%', minHeight: 68 }}
          />
        ))}
      </Row>
    </RadioGroup>
  );
}

/**
 * Words the time in one of three ways: extras counted inside the duration, extras on top of it, or
 * no extras at all.
 */
function TimeLine() {
  const { locale, name, text } = useDisplay();
  const profile = useAppState((state) => state.profile);
  const settings = mixSettings(profile, new Date().toISOString());
  // lifting and extra are minutes that add up to the time spent. With lifting 45 and extra 15, the
  // line says about 60 min, of which training is 45.
  const { extra, lifting, mix } = settings;
  // Used only when the extras aren't inside the duration. Without extra minutes the sentence names
  // lifting alone, and the other values handed to it below have no placeholder to fill.
  const template =
    extra > 0
      ? text(
          'حوالي {total} د في المرة: تمرين {lifting} • {extras}',
          'About {total} min each time: training {lifting} · {extras}',
        )
      : text('حوالي {lifting} د في المرة، من غير إضافات', 'About {lifting} min each time, no extras');
  return (
    <Row style={{ gap: 8 }}>
      <Icon name="time-outline" size={18} />
      <Label size={14} style={{ flex: 1 }} aria-live="polite">
        {mix.extrasInsideDuration
          ? name(workoutTimeText(settings))
          : interpolateMessage(
              template,
              { total: lifting + extra, lifting, extras: name(mixSummaryText(settings)) },
              locale,
            )}
      </Label>
    </Row>
  );
}
