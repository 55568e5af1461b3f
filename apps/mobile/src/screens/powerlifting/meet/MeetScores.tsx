import { number } from '@velmo/localisation';
import { ipfWeightClass, powerliftingScores } from '@velmo/training-engine';
import { useDisplay } from '../../../display/display-context';
import { latestBodyweightKg } from '../../../domain/person/body/bodyweight';
import { useAppState } from '../../../store/app-context';
import { Chip } from '../../../ui/controls/Chip';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import type { Powerlifter } from '../use-powerlifting';

export type MeetScoresProps = { readonly lifter: Powerlifter; readonly benchOnly: boolean };

/** The points of the projected total, and the class that the user would lift in. */
export function MeetScores({ lifter, benchOnly }: MeetScoresProps) {
  const { locale, text } = useDisplay();
  const filled = useFilledText();
  const bodyweightKg = useAppState(latestBodyweightKg);
  const bodySex = useAppState(({ nutritionBody }) => nutritionBody?.sex);
  const { settings, overview, setPl } = lifter;
  const sex = settings.scoreSex ?? bodySex;
  if (sex !== 'male' && sex !== 'female') {
    return (
      <Row wrap>
        <Chip title={text('نقط الرجالة', "Men's points")} onPress={() => setPl({ scoreSex: 'male' })} />
        <Chip title={text('نقط الستات', "Women's points")} onPress={() => setPl({ scoreSex: 'female' })} />
      </Row>
    );
  }
  if (bodyweightKg === null) return null;
  const { totalKg } = overview;
  const scores =
    totalKg === undefined ? undefined : powerliftingScores(totalKg, bodyweightKg, sex, benchOnly);
  const weightClass = ipfWeightClass(bodyweightKg, sex);
  const shown = (value: number) => number(value, locale, 1);
  const points =
    scores && `DOTS ${shown(scores.dots)} • IPF GL ${shown(scores.ipfGl)} • Wilks ${shown(scores.wilks)}`;
  return (
    <>
      {points && <Label size={14}>{points}</Label>}
      {weightClass && (
        <Label subtle size={13}>
          {filled(
            'فئتك: {limit} كجم (مش بننصحك تنزّل وزنك عشانها)',
            "Weight class: {limit} kg (we don't advise losing weight for it)",
            {
              limit: `\u2066${number(weightClass.limitKg, locale)}${weightClass.plus ? '+' : ''}\u2069`,
            },
          )}
        </Label>
      )}
    </>
  );
}
