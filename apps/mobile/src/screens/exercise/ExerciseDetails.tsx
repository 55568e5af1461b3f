import { arabicExerciseName, type ExerciseRecord, exerciseById } from '@velmo/exercise-catalog';
import { activePackTag } from '@velmo/localisation';
import { useLocalSearchParams } from 'expo-router';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { Segmented } from '../../ui/controls/Segmented';
import { ScreenNav } from '../../ui/exercise/ScreenNav';
import { EmptyState } from '../../ui/guide/EmptyState';
import { Icon } from '../../ui/icon/Icon';
import { Row } from '../../ui/layout/Row';
import { Loading } from '../../ui/list/Loading';
import { ExerciseMedia } from '../../ui/media/ExerciseMedia';
import { useV3Media } from '../../ui/media/use-v3-media';
import { goBack } from '../../ui/open-path';
import { Page } from '../../ui/page/Page';
import { Label } from '../../ui/text/Label';
import { textSize } from '../../ui/theme/sizes';
import { AboutTab } from './AboutTab';
import { ExerciseNav } from './ExerciseNav';
import { HistoryTab } from './HistoryTab';
import { ProgressTab } from './ProgressTab';
import { useSessions } from './use-sessions';

type Tab = 'about' | 'progress' | 'history';

/** The page of one exercise: how it is done, how the user does at it, and all sets that they logged. */
export function ExerciseDetails() {
  const { id } = useLocalSearchParams<{ id: string }>();
  const exercise = exerciseById(id);
  return exercise ? <ExercisePage key={id} exercise={exercise} /> : <NotFound />;
}

function ExercisePage({ exercise }: { readonly exercise: ExerciseRecord }) {
  const { name, text } = useDisplay();
  const [tab, setTab] = useState<Tab>('about');
  const sessions = useSessions(exercise);
  const arabicName = useArabicName(exercise);
  return (
    <Page header={<ExerciseNav exercise={exercise} />} gap={16}>
      <View style={{ gap: 2 }}>
        <Label bold size={26} role="heading">
          {name(exercise.name)}
        </Label>
        {arabicName && (
          <Label literal subtle size={14}>
            {arabicName}
          </Label>
        )}
      </View>
      <Demonstration exerciseId={exercise.id} />
      <Segmented
        options={[
          { id: 'about', title: text('طريقة الأداء', 'How to do it') },
          { id: 'progress', title: text('تقدّمي', 'My progress') },
          { id: 'history', title: text('السجل', 'History') },
        ]}
        value={tab}
        onChange={setTab}
      />
      {tab === 'about' && (
        <AboutTab exercise={exercise} sessions={sessions} onProgress={() => setTab('progress')} />
      )}
      {tab !== 'about' && !sessions && <Loading />}
      {tab === 'progress' && sessions && <ProgressTab exercise={exercise} sessions={sessions} />}
      {tab === 'history' && sessions && <HistoryTab exercise={exercise} sessions={sessions} />}
    </Page>
  );
}

/** What an English reader may hear it called in a gym here; in Arabic a setting adds the English names everywhere. */
function useArabicName({ id, name }: ExerciseRecord): string | undefined {
  const { locale } = useDisplay();
  const isEnglish = locale === 'en' && !activePackTag();
  return isEnglish && name.ar !== name.en ? arabicExerciseName({ id, name }) : undefined;
}

function Demonstration({ exerciseId }: { readonly exerciseId: string }) {
  const { rtl, text } = useDisplay();
  const isVideo = useV3Media(exerciseId)?.motion !== undefined;
  return (
    <View>
      <ExerciseMedia dimmed exerciseId={exerciseId} size={210} />
      {isVideo && (
        <View aria-hidden style={[styles.badge, rtl ? { right: 8 } : { left: 8 }]}>
          <Row style={{ gap: 4 }}>
            <Icon name="play" size={11} color="#fff" />
            {/* The picture doesn't grow with large text; a badge that did would cover the head in it. */}
            <Label weight="semibold" color="#fff" style={textSize(11, false)}>
              {text('فيديو • بيتكرر', 'Video • looping')}
            </Label>
          </Row>
        </View>
      )}
    </View>
  );
}

function NotFound() {
  const { text } = useDisplay();
  const leave = () => goBack('/training');
  return (
    <Page header={<ScreenNav onBack={leave} />}>
      <EmptyState
        mood="idle"
        icon="barbell"
        title={text('مش لاقيين التمرين', 'Exercise not found')}
        body={text('ارجع للمكتبة ودوّر عليه تاني.', 'Go back to the library and search again.')}
        primary={text('ارجع للمكتبة', 'Back to the library')}
        onPrimary={leave}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: 12,
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 12,
    backgroundColor: 'rgba(17,23,19,0.8)',
    pointerEvents: 'none',
  },
});
