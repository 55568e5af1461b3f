/*
 * Works out what one program would do to the profile and shows it as seven-day cells, lines for
 * the other changes, and running minutes. The preview is computed from the app state and the
 * current time while rendering; nothing is stored until the button passes that same preview to
 * onTake. Day draws a single cell from its lift and run values, with RUNS supplying the names of
 * the runs.
 */
import { type LocalizedText, weekdaysInOrder } from '@velmo/contracts';
import { spokenLabel } from '@velmo/localisation';
import { type HybridDay, WEEKDAY_TEXT } from '@velmo/training-engine';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import {
  type HybridPresetId,
  type HybridPreview,
  hybridPreview,
} from '../../../domain/training/style/hybrid-preview';
import { goalChange, splitChange } from '../../../domain/training/style/style-change-lines';
import { STYLE_SHORT } from '../../../domain/training/style/training-labels';
import { WEEK_DAY_KINDS, WEEKDAY_LETTERS } from '../../../domain/training/week/week-day-kinds';
import { useAppState } from '../../../store/app-context';
import { Button } from '../../../ui/controls/Button';
import { Icon } from '../../../ui/icon/Icon';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { radius } from '../../../ui/theme/sizes';
import { useTheme } from '../../../ui/theme/use-theme';
import { useNow } from '../../../ui/use-now';

export type HybridWeekProps = {
  readonly presetId: HybridPresetId;
  /**
   * Receives the whole preview, not just the id, so the caller applies the patch that was on
   * screen and needn't compute it again.
   */
  readonly onTake: (preview: HybridPreview) => void;
};

/** What a program would make of the user's week. */
export function HybridWeek({ presetId, onTake }: HybridWeekProps) {
  const { name, text } = useDisplay();
  const filled = useFilledText();
  const now = useNow();
  const { profile, sets, id } = useAppState((state) => ({
    profile: state.profile,
    sets: state.sets,
    id: state.id,
  }));
  // The week, the change lines, the minutes and the button all read this one object. Computing a
  // second preview for the button could apply something other than what the user has just seen.
  const preview = hybridPreview({ profile, sets, id }, presetId, now);
  // When qualityMinutes is 0 the caption leaves out the faster run, together with the promise
  // about the day before legs.
  const { longRunMinutes, qualityMinutes, message } = preview.volume;
  // The week doesn't show these.
  const otherChanges = [goalChange(profile, preview.patch), splitChange(profile, preview.patch)];
  // Cells follow the order from weekdaysInOrder, and a weekday without an entry in preview.week
  // adds no cell. A change line that is empty is skipped; the others use their English text as
  // key, so two lines must not share the same wording.
  return (
    <View style={{ gap: 12 }}>
      <Label weight="semibold">{text('أسبوعك هيبقى كده:', 'Your week would look like this:')}</Label>
      <Row style={{ alignItems: 'stretch', gap: 4 }}>
        {weekdaysInOrder(profile)
          .flatMap((weekday) => preview.week[weekday] ?? [])
          .map((day) => (
            <Day key={day.weekday} day={day} />
          ))}
      </Row>
      {otherChanges.map(
        (change) =>
          change && (
            <Label key={change.en} size={15}>
              {name(change)}
            </Label>
          ),
      )}
      <Label size={15}>{name(message)}</Label>
      <Label subtle size={13}>
        {qualityMinutes > 0
          ? filled(
              'جري طويل حوالي {long} د • جري سريع {quality} د. ده توزيع مقترح: الجري السريع عمره ما بيكون في اليوم اللي قبل تمرين الرجلين.',
              'Long run: about {long} min · faster run: {quality} min. A suggested week: the faster run is never on the day before you train legs.',
              { long: longRunMinutes, quality: qualityMinutes },
            )
          : filled(
              'جري طويل حوالي {long} دقيقة. ده توزيع مقترح.',
              'Long run: about {long} min. This is only a suggested week.',
              { long: longRunMinutes },
            )}
      </Label>
      <Button
        icon="checkmark"
        title={text('طبّق البرنامج ده', 'Use this program')}
        onPress={() => onTake(preview)}
      />
    </View>
  );
}

function Day({ day: { weekday, lift, run } }: { readonly day: HybridDay }) {
  const { name } = useDisplay();
  const { error, primary, success, surface2 } = useTheme();
  // A day counts as rest when it has neither lifting nor a run; it then loses its background and
  // shows the rest text.
  const isRest = !lift && !run;
  // Lifting comes first, so a day with both and an easy run is spoken as the lifting name, then "
  // + ", then "Easy run".
  const words = [...(lift ? [STYLE_SHORT.weightlifting] : []), ...(run ? [RUNS[run]] : [])];
  // The weekday is the index into both text lists, so they must share one order. An index outside
  // a list gives empty text instead of a crash.
  const shown = (texts: readonly LocalizedText[]) => name(texts[weekday] ?? { ar: '', en: '' });
  const purpose = isRest ? name(WEEK_DAY_KINDS.rest) : words.map(name).join(' + ');
  // Screen readers get one label for the cell, because the icons and the single letter say little
  // by themselves. The visible caption names just the run or the rest: a lifting day without a run
  // shows the barbell alone, while the label still says what it is.
  return (
    <View
      accessible
      role="img"
      aria-label={spokenLabel(`${shown(WEEKDAY_TEXT)}: ${purpose}`)}
      style={{
        flex: 1,
        alignItems: 'center',
        gap: 4,
        paddingVertical: 8,
        borderRadius: radius.sm,
        backgroundColor: isRest ? 'transparent' : surface2,
      }}
    >
      <Label subtle size={12}>
        {shown(WEEKDAY_LETTERS)}
      </Label>
      {lift && <Icon name="barbell" size={18} color={primary} />}
      {run && <Icon name="walk" size={18} color={run === 'quality' ? error : success} />}
      {(run || isRest) && (
        <Label center subtle={isRest} size={11}>
          {run ? name(RUNS[run]) : purpose}
        </Label>
      )}
    </View>
  );
}

/**
 * The satisfies clause makes the compiler demand a text for each kind of run, so a new kind in
 * HybridDay fails to build until it is named here. Day reads this while rendering, after the
 * module has loaded, so it can stand below it.
 */
const RUNS = {
  easy: { ar: 'جري هادي', en: 'Easy run' },
  quality: { ar: 'جري سريع', en: 'Faster run' },
  long: { ar: 'جري طويل', en: 'Long run' },
} as const satisfies Record<NonNullable<HybridDay['run']>, LocalizedText>;
