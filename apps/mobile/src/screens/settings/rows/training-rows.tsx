import { pelvicSettings } from '@velmo/training-engine';
import { useDisplay } from '../../../display/display-context';
import { useAppActions, useAppState } from '../../../store/app-context';
import { Button } from '../../../ui/controls/Button';
import { ToggleRow } from '../../../ui/controls/ToggleRow';
import { WhyLink } from '../../../ui/guide/WhyLink';
import { Row } from '../../../ui/layout/Row';
import { linkTo, openPath } from '../../../ui/open-path';
import { isSaved } from '../../../ui/plan/is-saved';
import type { SettingProps, SettingRows } from '../setting';
import { useChange } from '../use-change';
import { LinkSetting } from './LinkSetting';
import { SheetSetting } from './SheetSetting';
import { SwitchSetting } from './SwitchSetting';

/** What and where the user trains. */
export const TRAINING_ROWS: SettingRows = {
  program: ({ entry }) => <LinkSetting entry={entry} icon="calendar" />,
  equipment: ({ entry }) => <LinkSetting entry={entry} icon="business" />,
  ramadan: ({ entry }) => <LinkSetting entry={entry} icon="moon" />,
  restGames: RestGames,
  cycle: CycleQuestion,
  pelvic: PelvicFloor,
  redoSetup: ({ entry }) => <LinkSetting entry={entry} icon="refresh" />,
  import: ({ entry }) => <LinkSetting entry={entry} icon="download" />,
  fitnessCheck: ({ entry }) => <LinkSetting entry={entry} icon="speedometer" />,
};

function RestGames({ entry }: SettingProps) {
  const { text } = useDisplay();
  const change = useChange();
  const { isPaused, hasTips } = useAppState(({ restGamesAutoPause, restGamesOverrunTips }) => ({
    isPaused: restGamesAutoPause !== false,
    hasTips: restGamesOverrunTips !== false,
  }));
  return (
    <SheetSetting
      entry={entry}
      icon="game-controller"
      value={isPaused ? text('بتقف لوحدها', 'Auto-pause') : text('مش بتقف لوحدها', 'No auto-pause')}
    >
      {(close) => (
        <>
          <ToggleRow
            title={text('ألعاب الراحة تقف لوحدها لما الوقت يخلص', 'Pause games when your rest ends')}
            subtitle={text('اللعبة تقف وتتحفظ لما الراحة تخلص', 'The game pauses and saves when rest ends')}
            value={isPaused}
            onValueChange={(restGamesAutoPause) => change({ restGamesAutoPause })}
          />
          <ToggleRow
            title={text('تذكير لو اللعب طوّل الراحة', 'Remind me when a game makes my rest longer')}
            subtitle={text(
              'ملاحظة صغيرة لو الألعاب طوّلت راحتك',
              'A short note when a game makes your rest longer',
            )}
            value={hasTips}
            onValueChange={(restGamesOverrunTips) => change({ restGamesOverrunTips })}
          />
          <Button
            secondary
            title={text('افتح ألعاب الراحة', 'Open rest games')}
            onPress={() => {
              close();
              openPath('/rest-games');
            }}
          />
        </>
      )}
    </SheetSetting>
  );
}

function CycleQuestion({ entry }: SettingProps) {
  const { text } = useDisplay();
  const { update } = useAppActions();
  const isOn = useAppState(({ cycleCheckIn }) => cycleCheckIn === true);
  const flip = (cycleCheckIn: boolean) =>
    isSaved(
      update((state) => {
        const { cycleSymptoms: _answered, ...feedback } = state.feedback;
        return { ...state, cycleCheckIn, feedback: cycleCheckIn ? state.feedback : feedback };
      }),
    );
  return (
    <SwitchSetting
      entry={entry}
      icon="flower"
      subtitle={text(
        'السؤال بيظهر في «جسمك عامل إيه؟». بنعدّل تمرين النهارده حسب الأعراض بس، ومش بنتوقع مواعيد الدورة. إجاباتك بتروح لسيرفرنا لما نجهّز خطتك، ومش لحد تاني.',
        "You'll find the question in the daily check-in. We adjust today's workout only to the symptoms you tell us about; we don't predict your period. Your answers go to our server when we prepare your plan, and to nobody else.",
      )}
      value={isOn}
      onValueChange={flip}
    />
  );
}

/** Its own page switches it on, once it has said what it is. */
function PelvicFloor({ entry }: SettingProps) {
  const { text } = useDisplay();
  const { update } = useAppActions();
  const isOn = useAppState((state) => pelvicSettings(state).enabled);
  const open = linkTo('/pelvic-floor');
  const turnOff = () =>
    isSaved(
      update((state) => ({
        ...state,
        pelvicFloor: { ...pelvicSettings(state), enabled: false, reminders: false },
      })),
    );
  return (
    <>
      <SwitchSetting
        entry={entry}
        icon="body"
        subtitle={text(
          'قسم لوحده لتمارين تشد فيها قاع الحوض وتسيبه (كيجل). عمرها ما بتأثر على خطة تمرينك ولا على حساب التعب والجاهزية، وسجلها على موبايلك بس.',
          'Exercises that squeeze and relax the pelvic floor (Kegels), with a page of their own. They never affect your training plan, fatigue or readiness, and their log stays on this phone.',
        )}
        value={isOn}
        onValueChange={(value) => (value ? open() : turnOff())}
      />
      <Row style={{ flexWrap: 'wrap', justifyContent: 'space-between', paddingBottom: 6 }}>
        <WhyLink id="pelvic" />
        {isOn && (
          <Button
            compact
            secondary
            title={text('افتح تمارين قاع الحوض', 'Open pelvic floor training')}
            onPress={open}
          />
        )}
      </Row>
    </>
  );
}
