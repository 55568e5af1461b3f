import { useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { dayWeighed } from '../../../domain/person/body/weight-log';
import type { Bodyweight } from '../../../state/records/bodyweight';
import { useAppActions, useAppState } from '../../../store/app-context';
import { DeleteTwice } from '../../../ui/body/DeleteTwice';
import { useWeightFigures } from '../../../ui/body/use-body-figures';
import { SectionTitle } from '../../../ui/controls/SectionTitle';
import { formatWithYear } from '../../../ui/dates';
import { Row } from '../../../ui/layout/Row';
import { MenuCard } from '../../../ui/menu/MenuCard';
import { isSaved } from '../../../ui/plan/is-saved';
import { Label } from '../../../ui/text/Label';

/** Three weeks of who steps on the scale each day: so far back a slip has its say. */
const MOST = 21;

/** The latest weights; one that was mistyped can go. `entries` begin with the oldest. */
export function WeightEntries({ entries }: { readonly entries: readonly Bodyweight[] }) {
  const { locale, text } = useDisplay();
  const { update } = useAppActions();
  const timezone = useAppState((state) => state.timezone);
  const { withUnit } = useWeightFigures();
  const [asked, setAsked] = useState<string>();
  if (entries.length === 0) return null;
  const remove = (id: string) =>
    isSaved(
      update((state) => ({ ...state, bodyweights: state.bodyweights.filter((entry) => entry.id !== id) })),
    );
  return (
    <View style={{ gap: 12 }}>
      <SectionTitle size={20} title={text('الأوزان اللي سجّلتها', 'Your entries')} />
      <MenuCard>
        {entries
          .slice(-MOST)
          .reverse()
          .map(({ id, date, kg }) => (
            <Row
              key={id}
              style={{ flexWrap: 'wrap', justifyContent: 'space-between', minHeight: 60, gap: 8 }}
            >
              <View style={{ flexShrink: 1 }}>
                <Label weight="semibold">{withUnit(kg)}</Label>
                <Label subtle size={13}>
                  {formatWithYear(`${dayWeighed({ date }, timezone)}T12:00:00Z`, locale, 'UTC')}
                </Label>
              </View>
              <DeleteTwice
                title={text('امسح', 'Delete')}
                label={`${text('امسح', 'Delete')} ${withUnit(kg)}`}
                isAsked={asked === id}
                onAsk={(isAsked) => setAsked(isAsked ? id : undefined)}
                onDelete={() => remove(id)}
              />
            </Row>
          ))}
      </MenuCard>
    </View>
  );
}
