/*
 * Sums up the training mix in one menu row and leaves the way to its editor to the caller's
 * onPress. The wording is derived from the profile at each render.
 */
import { useDisplay } from '../../display/display-context';
import { mixSettings } from '../../domain/training/mix/mix-settings';
import { useAppState } from '../../store/app-context';
import { Section } from '../../ui/controls/Section';
import { MenuRow } from '../../ui/menu/MenuRow';

/** What stands around the lifting, and the way to change it. */
export function MixSummaryRow({ onPress }: { readonly onPress: () => void }) {
  const { text } = useDisplay();
  const profile = useAppState((state) => state.profile);
  const { extra, mix } = mixSettings(profile, new Date().toISOString());
  // Both kinds of day are needed, as the subtitle names both. With 2 cardio days and 0 mobility
  // sessions this is false, hasExtras is true, and the row says "Training + extras".
  const hasOtherDays = mix.cardioDaysPerWeek > 0 && mix.mobilitySessionsPerWeek > 0;
  const hasExtras = extra > 0 || mix.cardioDaysPerWeek > 0 || mix.mobilitySessionsPerWeek > 0;
  return (
    <Section style={{ paddingVertical: 4 }}>
      <MenuRow
        icon="options"
        title={text('تمرينك فيه إيه؟', 'Your training mix')}
        subtitle={
          hasOtherDays
            ? text('تمرين + أيام كارديو ومرونة (مقترح)', 'Training + cardio and mobility days (suggested)')
            : hasExtras
              ? text('تمرين + إضافات (مقترح)', 'Training + extras (suggested)')
              : text('تمرين بس', 'Just training')
        }
        value={text('عدّل', 'Edit')}
        onPress={onPress}
      />
    </Section>
  );
}
