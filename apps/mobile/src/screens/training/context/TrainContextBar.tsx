/*
 * Sums up the style, place and length behind today's workout in one bordered bar. Values are read
 * from the store and formatted here, then handed to cells that only draw them. Pressing the style
 * opens another screen, while place and duration open sheets kept in this component. The sheets
 * write to the store themselves, and the bar follows from there.
 */
import { number } from '@velmo/localisation';
import { countedText, isCareFirst } from '@velmo/training-engine';
import { Fragment, useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { TOUR_ANCHORS } from '../../../domain/guide/tour-stops';
import { gymsForState } from '../../../domain/person/places/gyms';
import { todaysLength } from '../../../domain/training/plans/session-length';
import { resolveTrainingStyle } from '../../../domain/training/style/style-cards';
import { styleAt } from '../../../domain/training/style/training-labels';
import { useAppState } from '../../../store/app-context';
import { Row } from '../../../ui/layout/Row';
import { linkTo } from '../../../ui/open-path';
import { usePlaceName } from '../../../ui/places/use-place-name';
import { radius } from '../../../ui/theme/sizes';
import { useTheme } from '../../../ui/theme/use-theme';
import { TourAnchor } from '../../../ui/tour/TourAnchor';
import { useLocalDay } from '../../../ui/use-local-day';
import { ContextCell } from './ContextCell';
import { DurationSheet } from './DurationSheet';
import { PlaceSheet } from './PlaceSheet';

/** What today's workout is made from: style, place and time. Each leads to where it is changed. */
export function TrainContextBar() {
  const { largeMode, locale, name, text } = useDisplay();
  const { line } = useTheme();
  // The length is asked for by day, so a change of the local day makes the bar look it up again.
  const today = useLocalDay();
  const placeName = usePlaceName();
  // One value for both sheets, so they can't be open together; undefined means that neither is.
  const [open, setOpen] = useState<'place' | 'duration'>();
  const style = name(useAppState((state) => styleAt(resolveTrainingStyle(state.profile), state.equipment)));
  const place = useAppState((state) => placeName(currentPlace(state)));
  const minutes = useAppState((state) => todaysLength(state, today));
  const isInCare = useAppState(({ profile }) => isCareFirst(profile));
  const count = number(minutes, locale);
  // The cell shows a short form such as "60 min", while the spoken label uses counted text, which
  // has its own wording in Arabic and English.
  const spoken = countedText(minutes, 'minutes');
  const close = () => setOpen(undefined);

  // The order here is the order on screen. In care the last entry is false and the map below skips
  // it, leaving two cells and one divider instead of three and two. A divider is drawn before each
  // cell whose index is above 0, which works because the first entry is always a cell; a
  // conditional first entry could leave a stray line at the start.
  const cells = [
    <ContextCell
      key="style"
      icon="barbell"
      label={text('الأسلوب', 'Style')}
      value={style}
      a11y={text(`الأسلوب: ${style}، غيّره`, `Style: ${style}. Change it`)}
      stacked={largeMode}
      onPress={linkTo('/training-style')}
    />,
    <ContextCell
      key="place"
      icon="location"
      label={text('المكان', 'Place')}
      value={place}
      a11y={text(`المكان: ${place}، غيّره`, `Place: ${place}. Change it`)}
      stacked={largeMode}
      yields
      onPress={() => setOpen('place')}
    />,
    // Gentle sessions have a length of their own.
    !isInCare && (
      <ContextCell
        key="duration"
        icon="time"
        label={text('المدة', 'Duration')}
        value={text(`${count} د`, `${minutes} min`)}
        a11y={text(`المدة: ${spoken.ar}، غيّرها`, `Duration: ${spoken.en}. Change it`)}
        stacked={largeMode}
        onPress={() => setOpen('duration')}
      />
    ),
  ];
  // Large mode changes three things that have to agree: this container's direction, the dividers
  // (1 high between stacked cells, 1 wide between neighbours) and the cells' own stacked layout.
  // The side-by-side dividers have no height of their own and get it from alignItems 'stretch'.
  const Line = largeMode ? View : Row;
  return (
    <TourAnchor
      testID={TOUR_ANCHORS.trainContext}
      label={text('الأسلوب والمكان والمدة', 'Style, place and duration')}
    >
      <Line
        style={{
          alignItems: 'stretch',
          gap: 0,
          overflow: 'hidden',
          borderWidth: 1,
          borderColor: line,
          borderRadius: radius.lg,
        }}
      >
        {cells.map(
          (cell, place) =>
            cell && (
              <Fragment key={cell.key}>
                {place > 0 && (
                  <View style={{ backgroundColor: line, ...(largeMode ? { height: 1 } : { width: 1 }) }} />
                )}
                {cell}
              </Fragment>
            ),
        )}
      </Line>
      <PlaceSheet visible={open === 'place'} onClose={close} />
      <DurationSheet visible={open === 'duration'} minutes={minutes} onClose={close} />
    </TourAnchor>
  );
}

/**
 * Looks up the place whose id matches the current equipment. If the list has no such entry, it
 * builds one from the equipment's own name, so the bar still has something to show.
 */
const currentPlace = (state: Parameters<typeof gymsForState>[0]) =>
  gymsForState(state).find(({ id }) => id === state.equipment.id) ?? {
    name: state.equipment.name,
    equipment: state.equipment,
  };
