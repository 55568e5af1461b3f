import { MS_PER_DAY } from '@velmo/contracts';
import { countMessage } from '@velmo/localisation';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import type { ProgressPhoto } from '../../../state/records/physique';
import { useAppState } from '../../../store/app-context';
import { StoredPhoto } from '../../../ui/body/StoredPhoto';
import { OptionChip } from '../../../ui/controls/OptionChip';
import { RadioGroup } from '../../../ui/controls/RadioGroup';
import { Section } from '../../../ui/controls/Section';
import { formatDate, formatTime } from '../../../ui/dates';
import { Row } from '../../../ui/layout/Row';
import { Strip } from '../../../ui/list/Strip';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { radius } from '../../../ui/theme/sizes';
import { useTheme } from '../../../ui/theme/use-theme';

/** The ids of two photos. */
export type ComparedPair = { readonly before: string; readonly after: string };

type PhotoComparisonProps = {
  /** Of one pose, oldest first. */
  readonly photos: readonly ProgressPhoto[];
  readonly pair: ComparedPair;
  readonly onChange: (pair: ComparedPair) => void;
};

const INSET = 14;

/** Two photos side by side; nothing once one of them is deleted. */
export function PhotoComparison({ photos, pair, onChange }: PhotoComparisonProps) {
  const { locale, text } = useDisplay();
  const filled = useFilledText();
  const before = photos.find(({ id }) => id === pair.before);
  const after = photos.find(({ id }) => id === pair.after);
  if (!before || !after) return null;
  const days = Math.abs(Math.round((Date.parse(after.date) - Date.parse(before.date)) / MS_PER_DAY));
  return (
    <Section style={{ padding: INSET }}>
      <Dates
        title={text('قبل:', 'Before:')}
        photos={photos}
        chosen={before}
        onChoose={(id) => onChange({ ...pair, before: id })}
      />
      <Dates
        title={text('بعد:', 'After:')}
        photos={photos}
        chosen={after}
        onChoose={(id) => onChange({ ...pair, after: id })}
      />
      <Row style={{ gap: 8 }}>
        <Side photo={before} label={text('صورة «قبل»', '“Before” photo')} />
        <Side photo={after} label={text('صورة «بعد»', '“After” photo')} />
      </Row>
      <Label subtle size={14}>
        {days === 0
          ? text('الصورتين من نفس اليوم.', 'Both photos are from the same day.')
          : filled(
              'بين الصورتين {days}. عشان المقارنة تبقى مظبوطة، صوّر في نفس الإضاءة ونفس الوقت من اليوم.',
              'The photos are {days} apart. For a fair comparison, take your photos in the same light and at the same time of day.',
              { days: countMessage('days', days, locale) },
            )}
      </Label>
    </Section>
  );
}

type DatesProps = Pick<PhotoComparisonProps, 'photos'> & {
  readonly title: string;
  readonly chosen: ProgressPhoto;
  readonly onChoose: (id: string) => void;
};

function Dates({ title, photos, chosen, onChoose }: DatesProps) {
  const { locale } = useDisplay();
  const { surface } = useTheme();
  const timezone = useAppState((state) => state.timezone);
  const days = photos.map(({ date }) => formatDate(date, locale, timezone));
  return (
    <View style={{ gap: 6 }}>
      <Label size={14} weight="medium">
        {title}
      </Label>
      <RadioGroup label={title}>
        <Strip bleed={INSET} ground={surface} chosen={photos.indexOf(chosen)}>
          {photos.map(({ id, date }, place) => (
            <OptionChip
              key={id}
              title={
                days.filter((day) => day === days[place]).length > 1
                  ? `${days[place]} • ${formatTime(date, locale, timezone)}`
                  : (days[place] ?? '')
              }
              selected={id === chosen.id}
              onPress={() => onChoose(id)}
            />
          ))}
        </Strip>
      </RadioGroup>
    </View>
  );
}

function Side({ photo, label }: { readonly photo: ProgressPhoto; readonly label: string }) {
  const { locale } = useDisplay();
  const timezone = useAppState((state) => state.timezone);
  return (
    <View style={{ flex: 1, gap: 6 }}>
      <StoredPhoto
        photo={photo}
        fit="contain"
        label={label}
        style={{ height: 260, borderRadius: radius.md }}
      />
      <Label center size={14} weight="semibold">
        {formatDate(photo.date, locale, timezone)}
      </Label>
    </View>
  );
}
