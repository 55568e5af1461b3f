import { type RefObject, useRef } from 'react';
import { type ScrollView, useWindowDimensions, View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { Button } from '../../ui/controls/Button';
import { Notice } from '../../ui/controls/Notice';
import { Pill } from '../../ui/controls/Pill';
import { Section } from '../../ui/controls/Section';
import { EmptyState } from '../../ui/guide/EmptyState';
import { goBack, linkTo } from '../../ui/open-path';
import { DockedPage } from '../../ui/page/DockedPage';
import { useTopWhenTold } from '../../ui/page/use-top-when-told';
import { Label } from '../../ui/text/Label';
import { useReducedMotion } from '../../ui/use-reduced-motion';
import { Benchmarks } from './Benchmarks';
import { Level } from './Level';
import { RecentResults } from './RecentResults';
import { SafetyCard } from './SafetyCard';
import { Settings } from './settings/Settings';
import { useCrossfit } from './use-crossfit';
import { WodCard } from './wod/WodCard';

/** The workout of the day with its clock, and how CrossFit is set up. */
export function CrossFit() {
  const { name, text } = useDisplay();
  const { athlete, told, tell, switchOn } = useCrossfit();
  const { current, isProgram } = athlete;
  const scroller = useTopWhenTold(told);
  const { show, onCardLayout } = useCardInView(scroller);
  return (
    <DockedPage
      scrollerRef={scroller}
      gap={16}
      title={text('كروس فت', 'CrossFit')}
      onBack={() => goBack('/training')}
    >
      {told && <Notice tone={told.tone} text={name(told.text)} />}
      {!isProgram && (
        <Section>
          <Pill
            tone="muted"
            icon="ellipse-outline"
            title={text('مش أسلوب تمرينك دلوقتي', 'Not your current training style')}
          />
          <Label>
            {text(
              'تسخين، وجزء قوة أو مهارة، والـWOD (الجزء الأساسي، بالوقت) على مستواك، وتهدئة في الآخر.',
              'Warm-up, strength or skill work, the WOD at your level (the main part, timed), then a cool-down.',
            )}
          </Label>
          <Button
            icon="flash"
            title={text('خلّي برنامجي كروس فت', 'Make CrossFit my program')}
            onPress={switchOn}
          />
          <Label subtle size={13}>
            {text(
              'أول تمرينين قصيرين وخفاف عشان تتعلم الحركات.',
              'The first two workouts are short and light while you learn the movements.',
            )}
          </Label>
        </Section>
      )}
      {current && (
        <View onLayout={onCardLayout}>
          <WodCard
            key={current.planId}
            {...current}
            isProgram={isProgram}
            onStart={show}
            onSaved={(isRecord) => tell({ text: isRecord ? RECORD : SAVED })}
          />
        </View>
      )}
      {!current && isProgram && (
        <EmptyState
          icon="flash"
          title={text('الـWOD بتاع النهارده', "Today's WOD")}
          body={text('الـWOD بيتجهّز مع تمرين النهارده', "You get your WOD with today's workout")}
          primary={text('جهّز تمرين النهارده', "Build today's workout")}
          onPrimary={linkTo('/generate')}
        />
      )}
      <Level athlete={athlete} />
      <Benchmarks athlete={athlete} />
      <RecentResults scores={athlete.settings.scores} />
      <Settings athlete={athlete} />
      <SafetyCard />
    </DockedPage>
  );
}

const SAVED = { ar: 'السكور اتحفظ.', en: 'Score saved.' };
const RECORD = { ar: 'رقم جديد ليك في البنشمارك ده! 🎉', en: 'A new record on this benchmark! 🎉' };

/** Brings the card with the clock into view: all of its foot, and as much of its head as fits. */
function useCardInView(scroller: RefObject<ScrollView | null>) {
  const card = useRef({ y: 0, height: 0 });
  const { height: room } = useWindowDimensions();
  const reducedMotion = useReducedMotion();
  return {
    onCardLayout: ({ nativeEvent }: { nativeEvent: { layout: { y: number; height: number } } }) => {
      card.current = nativeEvent.layout;
    },
    show: () => {
      const { y, height } = card.current;
      scroller.current?.scrollTo({
        y: Math.max(y - AROUND, y + height + AROUND - room),
        animated: !reducedMotion,
      });
    },
  };
}

const AROUND = 12;
