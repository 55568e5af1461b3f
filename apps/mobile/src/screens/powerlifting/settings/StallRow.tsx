/*
 * Lets the user mark the region where a lift slows down, with a row of chips per lift, and sums up
 * the marked ones in the row's value. The chips read from the overview and write through setPl, so
 * a tap shows once the overview has been worked out anew. When the overview names a lagging lift,
 * a closing line explains its extra set; that comes from the user's numbers, not from the chips.
 */
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { toggledWeakPoint } from '../../../domain/training/powerlifting/change-settings';
import { SettingRow } from '../../../ui/choices/SettingRow';
import { Chip } from '../../../ui/controls/Chip';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { LIFT_NAMES, LIFTS, OFFERED_REGIONS, REGIONS } from '../lift-texts';
import type { OpeningRowProps } from '../opening-row';

/** The point at which each lift slows down, so that its variation works on it. */
export function StallRow({ lifter, ...row }: OpeningRowProps) {
  const { locale, name, text } = useDisplay();
  const filled = useFilledText();
  const { overview, setPl } = lifter;
  const { weakPoints, laggingLift } = overview;
  // Returning an empty array makes flatMap drop a lift without a weak point. With only one lift
  // marked the summary holds one "lift: region" entry and no stray separator; with none it is an
  // empty string, and the hint shows in its place.
  const chosen = LIFTS.flatMap((lift) => {
    const region = weakPoints[lift];
    return region ? `${name(LIFT_NAMES[lift])}: ${name(REGIONS[region])}` : [];
  });
  // Stays undefined when no lift lags, which also hides the closing line below.
  const lagging = laggingLift && name(LIFT_NAMES[laggingLift]);
  return (
    <SettingRow
      {...row}
      icon="pause"
      title={text('الرفعة بتقف فين؟', 'Where does the lift slow down?')}
      value={
        chosen.join(' • ') ||
        text(
          'لسه ما اخترتش • لما تختار، هتاخد تمرين مساعد ٦ أسابيع',
          'Not chosen yet • once you choose, we add a support exercise for 6 weeks',
        )
      }
    >
      <Label subtle size={13}>
        {text(
          'اختار النقطة اللي الرفعة بتقف عندها؛ التمرين المساعد هيشتغل عليها ٦ أسابيع.',
          'Pick the point where the lift slows down, and a support exercise will work on it for 6 weeks.',
        )}
      </Label>
      {LIFTS.map((lift) => (
        <View key={lift} style={{ gap: 8 }}>
          <Label size={15} weight="semibold">
            {name(LIFT_NAMES[lift])}
          </Label>
          <Row wrap>
            {OFFERED_REGIONS[lift].map((region) => {
              // A lift holds one region at a time, so at most one chip in its row is selected.
              const isChosen = weakPoints[lift] === region;
              return (
                <Chip
                  key={region}
                  title={name(REGIONS[region])}
                  selected={isChosen}
                  onPress={() => {
                    // Taken at the press and outside the updater, so the patch carries the moment
                    // of the tap.
                    const atUtc = new Date().toISOString();
                    // The patch is a function of the stored settings, because weakPoints covers
                    // the lifts together and a change to one has to be built on what is stored for
                    // the others. isChosen tells the toggle whether the tapped chip was already
                    // selected.
                    setPl((stored) => ({
                      weakPoints: toggledWeakPoint(stored, lift, region, isChosen, atUtc),
                    }));
                  }}
                />
              );
            })}
          </Row>
        </View>
      ))}
      {lagging && (
        <Label subtle size={13}>
          {filled(
            'من أرقامك: {lift} متأخر شوية عن الباقي، فبياخد مجموعة زيادة في مرحلة القوة.',
            'Going by your numbers, the {lift} is a little behind your other lifts, so it gets an extra set in the strength block.',
            { lift: locale === 'en' ? lagging.toLowerCase() : lagging },
          )}
        </Label>
      )}
    </SettingRow>
  );
}
