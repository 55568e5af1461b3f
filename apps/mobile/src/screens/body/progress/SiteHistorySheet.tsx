import { useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { siteLabels } from '../../../domain/progress/physique/body-labels';
import { byDate, measurementSeries } from '../../../domain/progress/physique/measurements';
import type { MeasurementSite } from '../../../state/records/body-measurement';
import { useAppActions, useAppState } from '../../../store/app-context';
import { useLengthFigures } from '../../../ui/body/use-body-figures';
import { Sparkline } from '../../../ui/charts/Sparkline';
import { Notice } from '../../../ui/controls/Notice';
import { TextLink } from '../../../ui/controls/TextLink';
import { formatWithYear } from '../../../ui/dates';
import { Row } from '../../../ui/layout/Row';
import { MenuCard } from '../../../ui/menu/MenuCard';
import { Sheet } from '../../../ui/page/Sheet';
import { useLastKnown } from '../../../ui/page/use-last-known';
import { isSaved } from '../../../ui/plan/is-saved';
import { Label } from '../../../ui/text/Label';

const MOST = 8;

type SiteHistorySheetProps = {
  /** Opens the sheet. */
  readonly site: MeasurementSite | undefined;
  readonly onClose: () => void;
};

/** The measurements of one part of the body; a wrong one can go. */
export function SiteHistorySheet({ site, onClose }: SiteHistorySheetProps) {
  const { locale, text } = useDisplay();
  const { update } = useAppActions();
  const { all, timezone } = useAppState(({ bodyMeasurements, timezone }) => ({
    all: bodyMeasurements,
    timezone,
  }));
  const { withUnit } = useLengthFigures();
  const [hasFailed, setHasFailed] = useState(false);
  const shownSite = useLastKnown(site);
  if (!shownSite) return null;
  const entries = byDate((all ?? []).filter((entry) => entry.site === shownSite));
  const series = measurementSeries(entries, shownSite);
  const remove = async (id: string) => {
    const saved = await isSaved(
      update((state) => ({
        ...state,
        bodyMeasurements: (state.bodyMeasurements ?? []).filter((entry) => entry.id !== id),
      })),
    );
    setHasFailed(!saved);
    if (saved && entries.length === 1) onClose();
  };
  return (
    <Sheet visible={site !== undefined} title={siteLabels(text)[shownSite]} onClose={onClose}>
      {series.length > 1 && (
        <View style={{ alignItems: 'center' }}>
          <Sparkline values={series} width={280} height={60} />
        </View>
      )}
      <MenuCard inSheet>
        {entries
          .slice(-MOST)
          .reverse()
          .map(({ id, date, cm }) => (
            <Row key={id} style={{ justifyContent: 'space-between', minHeight: 56 }}>
              <View style={{ flexShrink: 1 }}>
                <Label weight="semibold">{withUnit(cm)}</Label>
                <Label subtle size={13}>
                  {formatWithYear(date, locale, timezone)}
                </Label>
              </View>
              <TextLink
                role="button"
                tone="error"
                size={14}
                title={text('امسح', 'Delete')}
                label={`${text('امسح', 'Delete')} ${withUnit(cm)}`}
                onPress={() => remove(id)}
              />
            </Row>
          ))}
      </MenuCard>
      {hasFailed && (
        <Notice
          tone="error"
          text={text('الصورة ما اتمسحتش. جرّب تاني.', "Couldn't delete the photo. Try again.")}
        />
      )}
    </Sheet>
  );
}
