/*
 * Shows what was imported: two daily averages, a slot for a fitness card that the caller supplies,
 * and a list of recent observations. The averages and the list both start from healthImports in
 * the app state but are worked out separately, so a zero left out of the list is still handed to
 * the averaging. When the list is empty, the text depends on whether importing is on. Wording for
 * each kind of observation comes from useTitle.
 */
import { countMessage, number } from '@velmo/localisation';
import { type ReactNode, useMemo } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { dailyAverage, overlapsRecordedSession } from '../../domain/person/health/observations';
import type { HealthObservation } from '../../state/records/health-observation';
import { useAppState } from '../../store/app-context';
import { useWeightFigures } from '../../ui/body/use-body-figures';
import { ListRow } from '../../ui/controls/ListRow';
import { StatTile } from '../../ui/controls/StatTile';
import { formatDate } from '../../ui/dates';
import { Row } from '../../ui/layout/Row';
import { Label } from '../../ui/text/Label';
import { useFilledText } from '../../ui/text/use-filled-text';
import { useTimeOf } from '../../ui/use-time-of';

/**
 * Limits the list after zero readings are dropped, so those do not use up places.
 */
const SHOWN = 30;
/**
 * Length in days of the stretch that is averaged, for steps and active energy alike.
 */
const AVERAGE_DAYS = 14;
/**
 * The least number of days passed to the averaging; a missing average shows as a dash, or hides
 * both tiles if the other is missing too.
 */
const FEWEST_DAYS = 3;
/**
 * One shared array stands in for absent imports. A fresh [] in the selector would be a new
 * reference on each run and would make the memos below recompute.
 */
const NONE: readonly HealthObservation[] = [];

/** What was read, latest first. */
export function Imported({ fitness }: { readonly fitness: ReactNode }) {
  // The locale goes into numbers and dates, while text picks between the two written languages.
  const { locale, text } = useDisplay();
  const filled = useFilledText();
  // Matters just for an empty list: it separates "connected, but nothing came" from "not connected
  // yet".
  const isOn = useAppState(({ healthImportEnabled }) => healthImportEnabled === true);
  const state = useAppState(({ healthImports = NONE, sessions, timezone }) => ({
    healthImports,
    sessions,
    timezone,
  }));
  const { healthImports, sessions, timezone } = state;
  // The moment that the averages count back from. It is taken for the imports at hand, and is a
  // dependency of the memo below.
  const now = useTimeOf(healthImports);
  // The results are unpacked by position, so the order of the kinds in the array must match the
  // names: steps first, then energy.
  const [steps, energy] = useMemo(
    () =>
      (['steps', 'active_energy'] as const).map((kind) =>
        dailyAverage(healthImports, kind, timezone, now, AVERAGE_DAYS, FEWEST_DAYS),
      ),
    [healthImports, timezone, now],
  );
  // Expects the stored imports to run from oldest to newest, since it takes the end of the array
  // and turns it round. With 40 readings above zero it keeps the 11th to the 40th and shows the
  // 40th first. The filter has already made a new array, so reversing does not touch the one in
  // the state. The overlap with a logged session is checked for cardio alone.
  const latest = useMemo(
    () =>
      healthImports
        // A phone that counts no steps tells of none for each day.
        .filter(({ value }) => value > 0)
        .slice(-SHOWN)
        .reverse()
        .map((each) => ({
          each,
          isLogged: each.kind === 'cardio' && overlapsRecordedSession(each, sessions),
        })),
    [healthImports, sessions],
  );
  // A hook, so it is called here once and the function it returns is used inside the loop.
  const titleOf = useTitle();
  return (
    <>
      {(steps != null || energy != null) && (
        <Row>
          <StatTile
            label={text('متوسط الخطوات في اليوم', 'Average steps a day')}
            value={steps == null ? '—' : number(Math.round(steps), locale)}
          />
          <StatTile
            label={text('متوسط سعرات النشاط في اليوم', 'Average calories burned by moving, per day')}
            value={
              energy == null ? '—' : filled('{n} سعرة', '{n} kcal', { n: number(Math.round(energy), locale) })
            }
          />
        </Row>
      )}
      {fitness}
      {latest.length === 0 && (
        <Label subtle>
          {isOn
            ? text(
                'مفيش حاجة في Health Connect من آخر أسبوعين.',
                'Health Connect has nothing from the last two weeks.',
              )
            : text(
                'لسه مفيش بيانات مستوردة • اربط Health Connect عشان تظهر هنا',
                'No imported data yet • link Health Connect to see it here',
              )}
        </Label>
      )}
      <View>
        {latest.map(({ each, isLogged }) => (
          <ListRow
            key={each.id}
            title={titleOf(each)}
            subtitle={[
              formatDate(each.start, locale, state.timezone),
              each.source === 'apple_health' ? 'Apple Health' : 'Health Connect',
              ...(isLogged ? [text('في نفس وقت تمرين متسجّل', 'overlaps a logged workout')] : []),
            ].join(' • ')}
          />
        ))}
      </View>
    </>
  );
}

/**
 * Gives back a function that words one observation. The unit of the value depends on the kind:
 * sleep and cardio are in minutes, for instance.
 */
function useTitle(): (observation: HealthObservation) => string {
  const { locale } = useDisplay();
  const filled = useFilledText();
  const { withUnit } = useWeightFigures();
  return ({ kind, value }) => {
    // The whole number used by the kinds that need no decimals. Weight and sleep start from the
    // raw value instead.
    const n = number(Math.round(value), locale);
    switch (kind) {
      case 'steps':
        return filled('الخطوات: {n}', 'Steps: {n}', { n });
      case 'active_energy':
        return filled('{n} سعرة من الحركة', '{n} kcal from activity', { n });
      case 'weight':
        // Passes the unrounded value, because rounding first would lose the decimals before the
        // unit is applied.
        return filled('الوزن {weight}', 'Weight {weight}', { weight: withUnit(value) });
      case 'sleep':
        // Minutes are split into hours and a rest: 450 gives 7 hours, from 7.5 rounded down, and
        // 30 minutes.
        return filled('نوم {hours} س {minutes} د', 'Sleep {hours} h {minutes} min', {
          hours: number(Math.floor(value / 60), locale),
          minutes: number(Math.round(value % 60), locale),
        });
      case 'resting_hr':
        return filled('نبض الراحة {n}', 'Resting heart rate {n} bpm', { n });
      case 'cardio':
        // Rounded before it is counted, so that the form of the word fits the number that is
        // shown.
        return filled('نشاط: {minutes}', 'Activity: {minutes}', {
          minutes: countMessage('minutes', Math.round(value), locale),
        });
    }
  };
}
