import type { CareCheckIn } from '@velmo/contracts';
import { number } from '@velmo/localisation';
import { CARE_FLARE_RISE, type CompletedCheckIn, completedCareSessions } from '@velmo/training-engine';
import { Fragment } from 'react';
import { useDisplay } from '../../../display/display-context';
import { useAppState } from '../../../store/app-context';
import { Divider } from '../../../ui/controls/Divider';
import { formatDate } from '../../../ui/dates';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';
import { useTheme } from '../../../ui/theme/use-theme';

const SHOWN = 5;

/** The last sessions that were rated at their end too, the newest first. */
export const recentPain = (careCheckIns: readonly CareCheckIn[] | undefined): CompletedCheckIn[] =>
  completedCareSessions(careCheckIns).slice(-SHOWN).reverse();

/** The pain before and after the last sessions. */
export function RecentPain() {
  const careCheckIns = useAppState((state) => state.careCheckIns);
  return (
    <>
      {recentPain(careCheckIns).map((checkIn, place) => (
        <Fragment key={checkIn.sessionId}>
          {place > 0 && <Divider />}
          <Session checkIn={checkIn} />
        </Fragment>
      ))}
    </>
  );
}

function Session({ checkIn: { atUtc, painAfter, painBefore } }: { readonly checkIn: CompletedCheckIn }) {
  const { locale, text } = useDisplay();
  const timezone = useAppState((state) => state.timezone);
  const { error, ink } = useTheme();
  const [before, after] = [number(painBefore, locale), number(painAfter, locale)];
  return (
    <Row style={{ flexWrap: 'wrap', justifyContent: 'space-between', minHeight: 40 }}>
      <Label subtle>{formatDate(atUtc, locale, timezone)}</Label>
      <Label weight="medium" color={painAfter - painBefore >= CARE_FLARE_RISE ? error : ink}>
        {text(
          `الألم قبل الجلسة ${before} ← بعدها ${after} من ${number(10, locale)}`,
          `Pain out of 10: ${before} before → ${after} after`,
        )}
      </Label>
    </Row>
  );
}
