/*
 * Draws the menu rows that lead to exercise grouping, the Ramadan times and the rest games. Two
 * subtitles follow live values: the Ramadan row puts the stored settings and the user's local day
 * through ramadanStatus, and the games row counts GAME_IDS, so a longer list changes the text by
 * itself. Nothing is edited here; each row just opens its page through linkTo.
 */
import { useDisplay } from '../../../display/display-context';
import { ramadanStatus } from '../../../domain/person/health/ramadan';
import { formatDay } from '../../../domain/person/health/schedule-texts';
import { GAME_IDS } from '../../../state/records/game-save';
import { useAppState } from '../../../store/app-context';
import { SectionTitle } from '../../../ui/controls/SectionTitle';
import { NavRow, RowGroup } from '../../../ui/menu/NavRow';
import { linkTo } from '../../../ui/open-path';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useLocalDay } from '../../../ui/use-local-day';

/** What changes a workout or its breaks. */
export function WorkoutTools() {
  const { locale, text } = useDisplay();
  const filled = useFilledText();
  const fasting = useAppState(({ ramadan }) => ramadan);
  // The status is asked for the local day as well as the settings, so the row can change from one
  // day to the next without an edit.
  const status = ramadanStatus(fasting, useLocalDay());
  // The end date is read in the on branch alone; the off text needs no date.
  const schedule = status.on
    ? filled('شغّال لحد {day}', 'On until {day}', { day: formatDay(status.endDate, locale) })
    : text('مقفول', 'Off');
  return (
    <>
      <SectionTitle title={text('أدوات التمرين', 'Workout tools')} />
      <RowGroup>
        <NavRow
          icon="git-compare"
          title={text('سوبرسِت ودواير', 'Supersets & circuits')}
          subtitle={text(
            'من ٢ لـ٦ حركات ورا بعض • للتمرين اللي شغّال دلوقتي',
            '2 to 6 exercises one after the other · for your current workout',
          )}
          onPress={linkTo('/training-modes?mode=rounds')}
        />
        <NavRow
          icon="moon"
          title={text('مواعيد رمضان', 'Ramadan schedule')}
          subtitle={`${schedule} · ${text(
            'اختار مواعيد الفطار والسحور والتمرين',
            'Set your iftar, suhoor and training times',
          )}`}
          onPress={linkTo('/training-modes?mode=schedule')}
        />
        <NavRow
          icon="game-controller"
          title={text('ألعاب الراحة', 'Games between sets')}
          subtitle={filled('ألعاب صغيرة بين المجموعات: {n}', '{n} small games between sets', {
            n: GAME_IDS.length,
          })}
          onPress={linkTo('/rest-games')}
        />
      </RowGroup>
    </>
  );
}
