/*
 * Lays a finished workout out as a wrapping row of small tiles: the minutes if known, the working
 * sets, one measure of load and the gems earned. The numbers come from the result passed in and
 * are put into the user's locale here, while the load tile also reads the weight and length units
 * from the store. That tile is a component of its own because it has to choose between weight,
 * distance and a count of exercises. Several tiles carry a spoken text next to the short one on
 * screen, so both have to be kept in step when a value changes.
 */
import { sum } from '@velmo/contracts';
import { countMessage, englishNoun, number } from '@velmo/localisation';
import { useDisplay } from '../../display/display-context';
import { fromKg, unitWord } from '../../domain/basics/units/load-units';
import { distanceIn, effectiveLengthUnit } from '../../domain/person/body/body-units';
import type { WorkoutResult } from '../../domain/workout/result/workout-result';
import { useAppState } from '../../store/app-context';
import { MiniStat } from '../../ui/controls/MiniStat';
import { Row } from '../../ui/layout/Row';
import { signed } from '../../ui/text/signed';
import { useFilledText } from '../../ui/text/use-filled-text';
import { useTheme } from '../../ui/theme/use-theme';
import { useWeight } from '../../ui/use-weight';
import { GEM_BLUE } from './gem-color';

export type RecapStatsProps = {
  /** Null where nobody knows. */
  readonly minutes: number | null;
  readonly result: WorkoutResult;
};

/** The workout in four numbers, or three. */
export function RecapStats({ minutes, result }: RecapStatsProps) {
  const { locale, text } = useDisplay();
  const { primary, success, surface } = useTheme();
  const { workingSets, gems } = result;
  const duration = text('المدة', 'Duration');
  // Formatted once, as the tile and its spoken text both show it. The raw workingSets is still
  // needed below, where englishNoun takes the count itself.
  const sets = number(workingSets, locale);
  // The number is localised first and the sign is put on afterwards, because signed is given text
  // here and not a number.
  const earned = signed('+', number(gems, locale));
  return (
    <Row style={{ alignItems: 'stretch', flexWrap: 'wrap', gap: 6 }}>
      {minutes !== null && (
        <MiniStat
          icon="time"
          color={primary}
          ground={surface}
          value={text(`${number(minutes, locale)} د`, `${number(minutes, locale)} min`)}
          label={duration}
          spoken={`${duration} ${countMessage('minutes', minutes, locale)}`}
        />
      )}
      <MiniStat
        icon="layers"
        color={success}
        ground={surface}
        value={sets}
        label={text('المجموعات', englishNoun('sets', workingSets))}
        spoken={text(`المجموعات الأساسية: ${sets}`, `Working sets ${sets}`)}
      />
      <Load result={result} />
      <MiniStat
        icon="diamond"
        color={GEM_BLUE}
        ground={surface}
        value={earned}
        label={text('الجواهر', englishNoun('gems', gems))}
        spoken={text(`الجواهر ${earned}`, `Gems ${earned}`)}
      />
    </Row>
  );
}

/** Where no weight was moved, how much was done is the way that was gone, or else the number of exercises. */
function Load({ result: { sets, volumeKgReps, isBodyCounted, exercises } }: Pick<RecapStatsProps, 'result'>) {
  const filled = useFilledText();
  const { locale, text } = useDisplay();
  const { success, surface } = useTheme();
  const weight = useWeight();
  const unit = useAppState((state) => state.unit);
  const length = useAppState(effectiveLengthUnit);
  // A set without a distance adds nothing: 1000, none and 500 come to 1500 meters.
  const meters = sum(sets.map(({ distanceMeters }) => distanceMeters ?? 0));
  // What the three outcomes share. Props written after the spread win, which is how the walk icon
  // replaces the barbell for a distance.
  const tile = { icon: 'barbell', color: success, ground: surface } as const;
  const count = number(exercises, locale);
  // Weight goes first: 800 kg-reps with 1500 meters shows the weight, and the distance gets its
  // turn only when the volume is exactly 0.
  if (volumeKgReps === 0 && meters > 0) {
    // The figure is converted with the same length setting that picks the label on the next line,
    // so a new unit has to be handled in both.
    const far = number(distanceIn(meters, length), locale, 2);
    const label = length === 'imperial' ? text('أميال', 'miles') : text('كيلومتر', 'km');
    return <MiniStat {...tile} icon="walk" value={far} label={label} />;
  }
  // Reached with neither weight nor distance, as in a workout of plain bodyweight or timed sets,
  // so the tile is never left at zero weight.
  if (volumeKgReps === 0)
    return <MiniStat {...tile} value={count} label={text('التمارين', englishNoun('exercises', exercises))} />;
  // The volume stays in kilograms until here. The visible number is converted by fromKg and has
  // its unit in the label, while the spoken text gets the kilograms through weight, so it must not
  // be handed the converted number.
  return (
    <MiniStat
      {...tile}
      value={number(fromKg(volumeKgReps, unit), locale, 0)}
      label={
        isBodyCounted
          ? filled('اللي رفعته مع وزن جسمك ({word})', 'Lifted, including your bodyweight ({word})', {
              word: unitWord(unit, text),
            })
          : filled('مجموع اللي رفعته ({word})', 'Total lifted ({word})', { word: unitWord(unit, text) })
      }
      spoken={`${text('مجموع اللي رفعته', 'Weight lifted')} ${weight(volumeKgReps, 0)}`}
    />
  );
}
