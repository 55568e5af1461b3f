import { number } from '@velmo/localisation';
import { isLightPlan, MUSCLE_TEXT } from '@velmo/training-engine';
import { useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { isHome } from '../../../domain/person/places/place-icons';
import { sessionOverrideFor } from '../../../domain/training/plans/session-override';
import { resolveTrainingStyle, styleCard } from '../../../domain/training/style/style-cards';
import { styleAt } from '../../../domain/training/style/training-labels';
import { useAppState } from '../../../store/app-context';
import { Row } from '../../../ui/layout/Row';
import { useGyms } from '../../../ui/places/use-gyms';
import { usePlaceName } from '../../../ui/places/use-place-name';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useLocalDay } from '../../../ui/use-local-day';
import { FOCUSES, GYM, LEVELS, PLACES, PROGRAM, SELECTED } from '../choices';
import type { Builder } from '../use-builder';
import { AdjustTile } from './AdjustTile';
import { LengthSheet } from './LengthSheet';
import { LevelSheet } from './LevelSheet';
import { MusclesSheet } from './MusclesSheet';
import { PlaceSheet } from './PlaceSheet';
import { StyleSheet } from './StyleSheet';

export type AdjustmentsProps = {
  readonly builder: Builder;
  /** Opens with the question which muscles to train. */
  readonly picksMuscles: boolean;
};

type Sheet = 'length' | 'place' | 'muscles' | 'level' | 'style';

/** What can be changed for this workout alone. */
export function Adjustments({ builder, picksMuscles }: AdjustmentsProps) {
  const { largeMode, locale, name, text } = useDisplay();
  const filled = useFilledText();
  const today = useLocalDay();
  const placeName = usePlaceName();
  const [open, setOpen] = useState<Sheet | undefined>(picksMuscles ? 'muscles' : undefined);
  const { profile, equipment, nextSessionOverride, upcomingSessionOverride } = useAppState((state) => ({
    profile: state.profile,
    equipment: state.equipment,
    nextSessionOverride: state.nextSessionOverride,
    upcomingSessionOverride: state.upcomingSessionOverride,
  }));
  const gyms = useGyms();
  const { choices, choose } = builder;
  const wished = sessionOverrideFor(
    {
      ...(nextSessionOverride && { nextSessionOverride }),
      ...(upcomingSessionOverride && { upcomingSessionOverride }),
    },
    today,
  )?.durationMinutes;
  // A day of cardio has a length of its own.
  const ownSeconds = builder.plan && isLightPlan(builder.plan) ? builder.plan.estimatedSeconds : undefined;
  const minutes = wished ?? (ownSeconds ? Math.round(ownSeconds / 60) : profile.durationMinutes);
  // Whoever has one place knows which one is meant, as long as a home isn't called a gym.
  const isNamed = gyms.length > 1 || isHome(equipment);
  const gym = isNamed ? gyms.find(({ id }) => id === equipment.id) : undefined;
  const place = PLACES.find(({ id }) => id === choices.place);
  const placeText = choices.place === GYM && gym ? placeName(gym) : name(place?.name ?? { ar: '', en: '' });
  const programStyle = resolveTrainingStyle(profile);
  const style = choices.style ?? programStyle;
  const textOf = (list: typeof FOCUSES | typeof LEVELS, chosen: string | undefined) =>
    name(list.find(({ id }) => id === chosen)?.name ?? { ar: '–', en: '–' });
  const [firstMuscle, ...others] = choices.focus === SELECTED ? choices.muscles : [];
  const more = others.length > 0 ? ` \u2066+${number(others.length, locale)}\u2069` : '';
  const musclesText = firstMuscle
    ? `${name(MUSCLE_TEXT[firstMuscle])}${more}`
    : choices.focus === PROGRAM
      ? text('برنامجك', 'Program')
      : textOf(FOCUSES, choices.focus);
  const close = () => setOpen(undefined);
  const tile = (sheet: Sheet) => ({ onPress: () => setOpen(sheet) });
  return (
    <View style={{ gap: 10 }}>
      <Label bold size={17} role="heading">
        {text('عدّل تمرين النهارده', "Adjust today's workout")}
      </Label>
      <Row style={{ flexWrap: largeMode ? 'wrap' : 'nowrap', alignItems: 'stretch', gap: 4 }}>
        <AdjustTile
          {...tile('length')}
          icon="time-outline"
          label={text('الوقت', 'Time')}
          value={filled('{n} د', '{n} min', { n: number(minutes, locale) })}
          changed={wished !== undefined}
        />
        <AdjustTile
          {...tile('place')}
          icon={place?.icon ?? 'location'}
          label={text('المكان', 'Place')}
          value={placeText}
          changed={choices.place !== GYM}
        />
        <AdjustTile
          {...tile('muscles')}
          icon="body-outline"
          label={text('العضلات', 'Muscles')}
          value={musclesText}
          changed={choices.focus !== PROGRAM}
        />
        <AdjustTile
          {...tile('level')}
          icon="trending-up"
          label={text('المستوى', 'Level')}
          value={textOf(LEVELS, profile.experience)}
          changed={false}
        />
        <AdjustTile
          {...tile('style')}
          icon={styleCard(style).icon}
          label={text('الأسلوب', 'Style')}
          value={name(styleAt(style, equipment))}
          changed={style !== programStyle}
        />
      </Row>
      <Label subtle size={13}>
        {[
          text(
            'الوقت والعضلات والأسلوب بيتغيّروا للتمرين ده بس، إلا لو دُست «خلّيه الافتراضي».',
            'Changes to time, muscles and style apply to this workout only, unless you tap “Save as default”.',
          ),
          text('المستوى بيغيّر برنامجك كله.', 'Changing the level changes your whole program.'),
        ].join(' ')}
      </Label>
      <LengthSheet visible={open === 'length'} onClose={close} minutes={minutes} />
      <PlaceSheet visible={open === 'place'} onClose={close} choices={choices} choose={choose} />
      <MusclesSheet
        visible={open === 'muscles'}
        onClose={close}
        choices={choices}
        choose={choose}
        picksAtFirst={picksMuscles}
      />
      <LevelSheet visible={open === 'level'} onClose={close} />
      <StyleSheet visible={open === 'style'} onClose={close} choices={choices} choose={choose} />
    </View>
  );
}
