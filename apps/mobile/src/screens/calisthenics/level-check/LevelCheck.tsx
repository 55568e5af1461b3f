import { levelCheckDue, type PlacementAnswers } from '@velmo/training-engine';
import { useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { applyPlacement, levelCheckSkipKey } from '../../../domain/training/style/calisthenics-choices';
import type { LadderStanding } from '../../../domain/training/style/ladder-standing';
import { answersTo, askedQuestions } from '../../../domain/training/style/level-check';
import { useAppState } from '../../../store/app-context';
import { Button } from '../../../ui/controls/Button';
import { Section } from '../../../ui/controls/Section';
import { useSeenTips } from '../../../ui/guide/use-seen-tips';
import { Icon } from '../../../ui/icon/Icon';
import { Row } from '../../../ui/layout/Row';
import type { Outcome } from '../../../ui/plan/use-told-changes';
import { Label } from '../../../ui/text/Label';
import { useTheme } from '../../../ui/theme/use-theme';
import type { Calisthenics } from '../use-calisthenics';
import { Question } from './Question';

export type LevelCheckProps = {
  readonly calisthenics: Calisthenics;
  readonly now: string;
  readonly standing: LadderStanding | undefined;
  readonly isOpen: boolean;
  readonly onOpen: (isOpen: boolean) => void;
};

/** Places the ladders by a few answers: once at the start, and again every four weeks. */
export function LevelCheck({ calisthenics, now, standing, isOpen, onOpen }: LevelCheckProps) {
  const { text } = useDisplay();
  const { muted } = useTheme();
  const { isSeen, markSeen } = useSeenTips();
  const [answers, setAnswers] = useState<PlacementAnswers>({});
  const { isHybrid, isMode, settings } = calisthenics;
  const check = levelCheckDue(settings, now);
  const skipKey = levelCheckSkipKey(check, settings, now);
  const isAsked = isOpen || (check.due && !isSeen(skipKey));
  if (!isAsked || !(isMode || isHybrid)) return null;

  const isFirst = check.kind === 'first';
  return (
    <Section>
      <Row style={{ gap: 8 }}>
        <Icon name="refresh" size={20} color={muted} />
        <Label bold size={17} role="heading" style={{ flex: 1 }}>
          {isFirst
            ? text('اختبار سريع لمستواك', 'Quick level check')
            : text('جه وقت إعادة الاختبار', 'Time to test yourself again')}
        </Label>
      </Row>
      <Label subtle size={15}>
        {isFirst
          ? text(
              'في دقيقتين: جاوب على اللي تعرفه، واللي تسيبه مستواه هيفضل زي ما هو.',
              'Two minutes: answer what you know; anything you skip keeps its level.',
            )
          : text(
              'عدّى ٤ أسابيع: اختبر نفسك تاني عشان المستويات تفضل مظبوطة.',
              'Four weeks have passed. Test yourself again to keep your levels up to date.',
            )}
      </Label>
      {isOpen ? (
        <Form
          calisthenics={calisthenics}
          standing={standing}
          answers={answers}
          onAnswers={setAnswers}
          onDone={() => onOpen(false)}
        />
      ) : (
        <Row style={{ alignItems: 'stretch', gap: 10 }}>
          <Button
            title={text('ابدأ الاختبار', 'Start the check')}
            style={{ flexGrow: 1 }}
            onPress={() => onOpen(true)}
          />
          <Button
            secondary
            title={text('تخطّى', 'Skip')}
            style={{ flexGrow: 1 }}
            // It stays until that is saved; the store tells of a failure.
            onPress={() => markSeen(skipKey).catch(() => undefined)}
          />
        </Row>
      )}
    </Section>
  );
}

type FormProps = Pick<LevelCheckProps, 'calisthenics' | 'standing'> & {
  readonly answers: PlacementAnswers;
  readonly onAnswers: (answers: PlacementAnswers) => void;
  readonly onDone: () => void;
};

function Form({ calisthenics: { settings, change }, standing, answers, onAnswers, onDone }: FormProps) {
  const { text } = useDisplay();
  const availability = useAppState(({ equipment }) => equipment.availability);
  const questions = askedQuestions({ availability, skills: settings.skills, answers });
  const submit = async () => {
    const given = answersTo(questions, answers);
    const isPlaced =
      Object.keys(given).length === 0 ||
      (await change(
        (profile, atUtc) => applyPlacement(profile, given, atUtc, standing?.positions).profile,
        PLACED,
      ));
    if (!isPlaced) return;
    onAnswers({});
    onDone();
  };
  return (
    <View style={{ gap: 18 }}>
      {questions.map((question) => (
        <Question
          key={question.key}
          question={question}
          answer={answers[question.key]}
          onAnswer={(answer) => onAnswers({ ...answers, [question.key]: answer })}
        />
      ))}
      <Button icon="checkmark" title={text('اظبط مستوياتي', 'Set my levels')} onPress={submit} />
    </View>
  );
}

const PLACED: Outcome = {
  text: {
    ar: 'ظبطنا كل سلّم على مستواك. لو لقيت سلّم سهل أو صعب عليك، افتحه وغيّر مستواك.',
    en: 'Each ladder is set to your level. If one feels too easy or too hard, open it and change your level.',
  },
};
