import { useDisplay } from '../../../display/display-context';
import { Notice } from '../../../ui/controls/Notice';
import { SectionTitle } from '../../../ui/controls/SectionTitle';
import { ExplainLink } from '../../../ui/guide/ExplainLink';
import { KivoLine } from '../../../ui/guide/KivoLine';
import { Row } from '../../../ui/layout/Row';
import { TrainingMixRows } from '../../../ui/plan/TrainingMixRows';
import { useStartExtraSession } from '../../../ui/plan/use-start-extra-session';
import { StartTile } from './StartTile';
import { useExtraTiles } from './use-extra-tiles';
import { WeeklyTargetsPanel } from './WeeklyTargetsPanel';
import { WorkoutTools } from './WorkoutTools';

/** Cardio, mobility and the like: on their own now, or with the days of lifting. */
export function ExtrasHub() {
  const { text } = useDisplay();
  const { startNow, minutesFor, active } = useStartExtraSession('extras');
  const tiles = useExtraTiles(minutesFor);
  return (
    <>
      <KivoLine
        mood="curl"
        text={text(
          'المدة اللي اخترتها بتشمل التمارين الأساسية بس. الإضافات بتزوّد عليها، ومش لازم تعملها.',
          'The duration you chose covers the main exercises only. Extras add to it, and you can skip them.',
        )}
      />
      <SectionTitle
        title={text('ابدأ واحدة من الإضافات دلوقتي، من غير تمرين', 'Start an extra now, without a workout')}
      />
      {active && (
        <Notice
          text={text(
            'عندك تمرين شغّال. خلّصه الأول، وبعدها اختار من هنا.',
            'You have a workout in progress. Finish it first, then start any of these.',
          )}
        />
      )}
      <Row style={{ flexWrap: 'wrap', alignItems: 'stretch', gap: 10 }}>
        {tiles.map(({ kind, ...tile }) => (
          <StartTile key={kind} {...tile} disabled={active !== undefined} onPress={() => startNow(kind)} />
        ))}
      </Row>
      <Row wrap style={{ justifyContent: 'space-between' }}>
        <SectionTitle title={text('في أيام التمرين', 'On training days')} />
        <ExtrasExplained />
      </Row>
      <TrainingMixRows />
      <WeeklyTargetsPanel />
      <WorkoutTools />
    </>
  );
}

function ExtrasExplained() {
  const { text } = useDisplay();
  return (
    <ExplainLink
      label={text('ليه؟', 'Why?')}
      title={text('الإضافات مع التمرين', 'Extras for your workouts')}
      okLabel={text('تمام', 'OK')}
      lines={[
        text(
          'الإضافات اختيارية. الوقت اللي اخترته بيشمل التمارين الأساسية بس، وكل إضافة بتزوّد عليه، وتقدر تتخطاها وانت بتتمرن.',
          'Extras are optional, and you can skip any of them during the workout. Each one adds time: the duration you chose covers the main exercises only.',
        ),
        text(
          'الكارديو الهادي بيبقى بإيقاع تقدر تتكلم فيه، وبيتعبك أقل من أي كارديو تاني.',
          'Steady cardio means a pace where you can still talk. It tires your body the least.',
        ),
        text(
          'مش بنحط كارديو الفترات التقيل في اليوم اللي قبل تمرين الرجلين، عشان رجليك تبقى مرتاحة.',
          'We never plan hard intervals for the day before leg day, so your legs stay fresh.',
        ),
        text(
          'من سن ٦٠ أو في وضع العناية، الكارديو بيفضل خفيف على المفاصل.',
          'From age 60, or in Care mode, cardio stays easy on your joints.',
        ),
      ]}
    />
  );
}
