import type { MuscleId } from '@velmo/contracts';
import { MUSCLES, normalizeSearch } from '@velmo/exercise-catalog';
import type { Readiness } from '@velmo/training-engine';
import { useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { READINESS_WORDS } from '../../domain/progress/readiness/readiness-bands';
import { ListRow } from '../../ui/controls/ListRow';
import { SearchField } from '../../ui/list/SearchField';
import { Sheet } from '../../ui/page/Sheet';
import { Label } from '../../ui/text/Label';
import { useFilledText } from '../../ui/text/use-filled-text';
import { BandSwatch } from './BandSwatch';
import { SORENESS_WORDS } from './soreness';
import type { CheckIn } from './use-check-in';

export type AllMusclesSheetProps = {
  readonly visible: boolean;
  readonly readiness: Readiness;
  readonly soreness: CheckIn['answers']['soreness'];
  readonly onMuscle: (muscle: MuscleId) => void;
  readonly onClose: () => void;
};

/** Every muscle by its name, for those who don't find it on the body. */
export function AllMusclesSheet({
  visible,
  readiness,
  soreness = {},
  onMuscle,
  onClose,
}: AllMusclesSheetProps) {
  const { name, text } = useDisplay();
  const filled = useFilledText();
  const [search, setSearch] = useState('');
  const query = normalizeSearch(search);
  // A muscle is looked for by the name that stands here, and by the catalog's.
  const found = MUSCLES.filter(({ name: pair }) =>
    normalizeSearch([name(pair), pair.ar, pair.en].join(' ')).includes(query),
  );
  const placeholder = text('دوّر على عضلة', 'Search muscles');
  return (
    <Sheet visible={visible} title={text('كل العضلات', 'All muscles')} onClose={onClose}>
      <SearchField label={placeholder} placeholder={placeholder} value={search} onChange={setSearch} />
      <View>
        {found.length === 0 && (
          <Label subtle aria-live="polite">
            {text('مفيش عضلة بالاسم ده.', 'We found no muscle with that name.')}
          </Label>
        )}
        {found.map((muscle) => {
          const { band, score } = readiness[muscle.id];
          const level = soreness[muscle.id];
          const parts = [
            name(READINESS_WORDS[band]),
            score !== null && filled('{score} من ١٠٠', '{score}/100', { score: Math.round(score) }),
            level !== undefined && name(SORENESS_WORDS[level]),
          ];
          return (
            <ListRow
              key={muscle.id}
              chevron
              leading={<BandSwatch band={band} />}
              title={name(muscle.name)}
              subtitle={parts.filter(Boolean).join(' • ')}
              onPress={() => onMuscle(muscle.id)}
            />
          );
        })}
      </View>
    </Sheet>
  );
}
