/*
 * Lets the user mark the parts of the body that hurt, as chips that can be switched on and off one
 * by one. Each tap saves at once through withRegionToggled, and the chips then read their state
 * back from the profile.
 */
import type { PainRegion } from '@velmo/contracts';
import { PAIN_REGION_TEXT } from '@velmo/training-engine';
import { useDisplay } from '../../display/display-context';
import { regionsTold, withRegionToggled } from '../../domain/training/care/told-pain';
import { useAppActions, useAppState } from '../../store/app-context';
import { Chip } from '../../ui/controls/Chip';
import { Row } from '../../ui/layout/Row';
import { isSaved } from '../../ui/plan/is-saved';
import { Label } from '../../ui/text/Label';

/** The commonest first. */
const REGIONS: readonly PainRegion[] = [
  'knee',
  'lower_back',
  'shoulder',
  'neck',
  'hip',
  'ankle',
  'elbow',
  'wrist',
];

/** What hurts, so that no workout has to wait for it. */
export function PainPlaces() {
  const { name, text } = useDisplay();
  const { update } = useAppActions();
  // Joined into one string because strings compare by value: the selector's result stays equal for
  // as long as the same regions are told in the same order.
  const told = useAppState(({ profile }) => regionsTold(profile, new Date().toISOString()).join());
  // 'knee,hip' becomes two entries. With nothing told, split gives a single empty entry, which
  // matches no region, so no chip is selected.
  const chosen = told.split(',');
  return (
    <>
      <Label weight="semibold">{text('إيه اللي بيوجعك؟', 'What hurts?')}</Label>
      <Row wrap style={{ justifyContent: 'flex-start' }}>
        {REGIONS.map((region) => (
          <Chip
            key={region}
            title={name(PAIN_REGION_TEXT[region])}
            selected={chosen.includes(region)}
            onPress={() =>
              isSaved(update((state) => withRegionToggled(state, region, new Date().toISOString())))
            }
          />
        ))}
      </Row>
      <Label subtle size={13}>
        {text(
          'وضع العناية فيه تمارين هادية للمكان اللي بيوجعك، والتمرين العادي بيبعد عنه.',
          'Care mode has gentle exercises for what hurts, and your normal workouts keep load off it.',
        )}
      </Label>
    </>
  );
}
