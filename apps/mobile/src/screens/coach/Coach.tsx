import { exerciseById } from '@velmo/exercise-catalog';
import { useEffect, useMemo, useState } from 'react';
import { View } from 'react-native';
import { hush } from '../../device/speech';
import { useDisplay } from '../../display/display-context';
import { coachMascotMood } from '../../domain/basics/mascot-moods';
import { learnedForCoach } from '../../domain/coach/memory/learned-for-coach';
import { speakCue } from '../../domain/coach/spoken-cues';
import { useAppState } from '../../store/app-context';
import { useKivoOn } from '../../ui/guide/persona';
import { useAndroidKeyboardInset } from '../../ui/page/keyboard-inset';
import { Page } from '../../ui/page/Page';
import { useNewerPlan } from '../../ui/plan/use-newer-plan';
import { useTheme } from '../../ui/theme/use-theme';
import { useLater } from '../../ui/use-later';
import { useNow } from '../../ui/use-now';
import { useTextParam } from '../../ui/use-text-param';
import { CoachHeader } from './CoachHeader';
import { Composer, LONGEST_MESSAGE } from './Composer';
import { ConsentSheet } from './ConsentSheet';
import { MenuSheet } from './MenuSheet';
import { TalkPage } from './TalkPage';
import { useCoachChanges } from './use-coach-changes';
import { type CoachTalk, useCoachTalk } from './use-coach-talk';
import { useReadyCoach } from './use-ready-coach';
import { useReplyLocale } from './use-reply-words';

/** The talk with the coach. He shows what he would change, and changes nothing before the user agrees. */
export function Coach() {
  const prompt = useTextParam('prompt');
  const exerciseId = useTextParam('exerciseId');
  const asksForPain = useTextParam('about') === 'pain';
  const { bg } = useTheme();
  const isKivoOn = useKivoOn();
  const keyboard = useAndroidKeyboardInset();
  const [draft, setDraft] = useState(prompt.slice(0, LONGEST_MESSAGE));
  const [sheet, setSheet] = useState<'menu' | 'consent'>();
  const [isMemoryOpen, setIsMemoryOpen] = useState(true);
  const currentExerciseId = exerciseById(exerciseId)?.id;
  const talk = useCoachTalk(currentExerciseId, () => setSheet('consent'));
  const changes = useCoachChanges(talk);
  useReadyCoach();
  // He tells of the coming workouts, also of those that follow from what was just agreed.
  useNewerPlan(useNow(60_000));
  const readAloud = useReadAloud(talk);
  const learned = useLearned();
  const justReplied = useJustReplied(talk);

  const { turn, isBusy, isAiOn, thread } = talk;
  const isTyping = draft.trim() !== '';
  const isActive = turn.message !== '' || isTyping || isBusy;
  const hasReply = turn.reply !== '';
  const mood = coachMascotMood({ busy: isBusy, typing: isTyping, tone: turn.tone, justReplied, hasReply });
  const send = () => {
    const message = draft.trim();
    if (!message || isBusy) return;
    setDraft('');
    talk.send(message);
  };
  const clear = () => {
    talk.clear();
    setSheet(undefined);
  };
  return (
    <View style={{ flex: 1, paddingBottom: keyboard, backgroundColor: bg }}>
      <Page
        edges={['top', 'left', 'right']}
        header={
          <CoachHeader
            isBusy={isBusy}
            isAiOn={isAiOn}
            hasNews={learned.length > 0}
            onMore={() => setSheet('menu')}
          />
        }
        scroller={(parts) => (
          <TalkPage
            parts={parts}
            talk={talk}
            changes={changes}
            mood={mood}
            isActive={isActive}
            asksForPain={asksForPain}
            hasExercise={currentExerciseId !== undefined}
            onChoose={setDraft}
            onAi={() => setSheet('consent')}
          />
        )}
      />
      <Composer
        draft={draft}
        onDraft={setDraft}
        isBusy={isBusy}
        mood={isKivoOn && isActive ? mood : undefined}
        isMoodNew={justReplied}
        onSend={send}
      />
      <MenuSheet
        visible={sheet === 'menu'}
        onClose={() => setSheet(undefined)}
        learned={learned}
        changes={changes}
        isMemoryOpen={isMemoryOpen}
        onMemory={() => setIsMemoryOpen(!isMemoryOpen)}
        readsAloud={readAloud.isOn}
        onReadAloud={readAloud.toggle}
        isAiOn={isAiOn}
        onAi={() => setSheet('consent')}
        onClear={thread.length > 0 || turn.message ? clear : undefined}
      />
      <ConsentSheet visible={sheet === 'consent'} talk={talk} onClose={() => setSheet(undefined)} />
    </View>
  );
}

/** Reads each new answer to the user, who has both hands full. */
function useReadAloud({ turn: { reply, language } }: CoachTalk) {
  const display = useDisplay();
  const locale = useReplyLocale(language);
  const languageTag = locale === display.locale ? display.languageTag : locale;
  const [isOn, setIsOn] = useState(useAppState(({ voiceCues }) => voiceCues === true));
  useEffect(() => {
    if (!isOn || !reply) return;
    speakCue({ ar: reply, en: reply }, locale, languageTag);
    return hush;
  }, [isOn, reply, locale, languageTag]);
  return { isOn, toggle: () => setIsOn(!isOn) };
}

/** What the workouts taught the coach. It takes the whole log, so the talk is drawn first. */
function useLearned() {
  const isLater = useLater();
  const state = useAppState((whole) => (isLater ? whole : undefined));
  const { sessions, sets, profile, exerciseFeedbackLog, recommendationsDismissed } = state ?? {};
  // biome-ignore lint/correctness/useExhaustiveDependencies: nothing else of the state changes what was learned
  return useMemo(
    () => (state ? learnedForCoach(state, new Date().toISOString()) : []),
    [sessions, sets, profile, exerciseFeedbackLog, recommendationsDismissed],
  );
}

const NEW_FOR_MS = 2400;

/** For a moment after each new answer. */
function useJustReplied({ turn: { reply } }: CoachTalk): boolean {
  const [seen, setSeen] = useState('');
  useEffect(() => {
    if (!reply) return;
    const timer = setTimeout(setSeen, NEW_FOR_MS, reply);
    return () => clearTimeout(timer);
  }, [reply]);
  return reply !== '' && reply !== seen;
}
