/*
 * Lists the answers of setup as rows, each leading back to its own question. `useAnswers` turns
 * the stored profile, equipment and chosen place into label and value pairs, and `SetupAnswers`
 * draws them with a line between. Nothing is copied into local state, so a changed answer is
 * reflected in its row. Rows that don't apply to the user are left out rather than shown empty.
 */
import { type LocalizedText, namedGoal, type PainRegion, resolveTrainingStyle } from '@velmo/contracts';
import { countMessage, interpolateMessage, spokenLabel } from '@velmo/localisation';
import { activeCareMode, PAIN_REGION_TEXT } from '@velmo/training-engine';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { presentKit } from '../../domain/guide/onboarding/place';
import { GOAL_ANSWERS, LEVEL_ANSWERS } from '../../domain/guide/onboarding/training-answers';
import { locationTemplate } from '../../domain/person/places/location-templates';
import { regionsTold } from '../../domain/training/care/told-pain';
import { styleAt } from '../../domain/training/style/training-labels';
import type { OnboardingStep } from '../../state/onboarding';
import { useAppState } from '../../store/app-context';
import { account } from '../../store/cloud';
import { useAccountId } from '../../store/use-account-id';
import { Pressable } from '../../ui/controls/Pressable';
import { Section } from '../../ui/controls/Section';
import { Icon } from '../../ui/icon/Icon';
import { Row } from '../../ui/layout/Row';
import { openPath } from '../../ui/open-path';
import { Label } from '../../ui/text/Label';
import { useTheme } from '../../ui/theme/use-theme';
import type { StepProps } from './SetupPage';
import { usePlace } from './use-place';

/**
 * `step` serves both as the React key and as the question to go back to, so a step may appear only
 * once in the list.
 */
type Answer = { readonly step: OnboardingStep; readonly label: string; readonly value: string };

/** All that was answered, and what nobody has to. A tap leads to the question. */
export function SetupAnswers({ setup }: StepProps) {
  const { text } = useDisplay();
  const { line } = useTheme();
  const hadAccount = useAppState(({ cloudOwnerId }) => cloudOwnerId !== null);
  const isSignedIn = useAccountId() !== null;
  // Offered only to someone who never had an account, and only where sign-in is configured. A
  // returning owner who is signed out gets the sign-in link at the foot of the ready page instead.
  const mayHaveAccount = !isSignedIn && !hadAccount && account.getAuthConfiguration().configured;
  const answers = useAnswers(setup);
  // Here `place` is the row's index, not a training place. The first row gets no line above it;
  // the account row always has one, as it follows the answers.
  return (
    <Section style={{ gap: 0, paddingVertical: 4 }}>
      {answers.map((answer, place) => (
        <View key={answer.step} style={place > 0 && { borderTopWidth: 1, borderTopColor: line }}>
          <AnswerRow {...answer} onPress={() => setup.back(answer.step)} />
        </View>
      ))}
      {mayHaveAccount && (
        <View style={{ borderTopWidth: 1, borderTopColor: line }}>
          <AnswerRow
            label={text('الحساب', 'Account')}
            value={text('اختياري: نسخة من سجلك', 'Optional: a backup')}
            onPress={() => openPath('/account', { new: 1 })}
          />
        </View>
      )}
    </Section>
  );
}

/**
 * Takes no `step`, so the account row, which belongs to no question, can use it too. Label and
 * value are joined into one spoken label, so a screen reader reads them as one button.
 */
function AnswerRow({ label, value, onPress }: Omit<Answer, 'step'> & { readonly onPress: () => void }) {
  const { muted } = useTheme();
  return (
    <Pressable
      role="button"
      aria-label={spokenLabel(`${label}: ${value}`)}
      onPress={onPress}
      style={({ pressed }) => ({ justifyContent: 'center', minHeight: 48, opacity: pressed ? 0.7 : 1 })}
    >
      <Row style={{ gap: 10, paddingVertical: 6 }}>
        <Label subtle size={15}>
          {label}
        </Label>
        <View style={{ flex: 1 }}>
          <Value>{value}</Value>
        </View>
        <Icon name="create-outline" size={18} color={muted} />
      </Row>
    </Pressable>
  );
}

/** Stands at the end of its row. */
function Value({ children }: { readonly children: string }) {
  // The side is picked by the app's own direction: left when it runs right to left, otherwise
  // right.
  const { rtl } = useDisplay();
  return (
    <Label size={15} weight="semibold" style={{ textAlign: rtl ? 'left' : 'right' }}>
      {children}
    </Label>
  );
}

function useAnswers(setup: StepProps['setup']): readonly Answer[] {
  const { locale, name, text } = useDisplay();
  const profile = useAppState((state) => state.profile);
  const equipment = useAppState((state) => state.equipment);
  const hasLog = useAppState(({ sets }) => sets.length > 0);
  const goal = namedGoal(profile);
  const { experience, daysPerWeek, durationMinutes, startingLifts = [] } = profile;
  const care = activeCareMode(profile);
  // A care-first plan sets its own length. With 20 minutes there and 45 in the profile the row
  // says 20; with any other care plan, or none, it says 45.
  const minutes = care?.plan === 'careFirst' ? care.sessionMinutes : durationMinutes;
  // With no place chosen it falls back to `bodyweight`, which also leaves out the row for starting
  // weights.
  const { place: placeId = 'bodyweight' } = usePlace(setup);
  const place = locationTemplate(placeId);
  const present = presentKit(equipment);
  // Zero shows the place's name alone. With 6 items the row reads like "Home • equipment: 6".
  const kit = present.length;
  // Its name tells of dumbbells, which who has other weights may have unticked.
  const isPlainHome = placeId === 'home' && kit > 0 && !present.includes('dumbbells');
  const placeName = isPlainHome ? text('البيت', 'Home') : text(place.ar, place.en);
  const titleOf = (
    answers: readonly { readonly id: string; readonly title: LocalizedText }[],
    id: string,
  ) => {
    // An id without an answer gives an empty value instead of an error, so a new goal or level
    // must also be added to its answer list.
    const answer = answers.find((each) => each.id === id);
    return answer ? name(answer.title) : '';
  };
  const style = resolveTrainingStyle(profile);
  const isCalisthenics = style === 'calisthenics';
  // Starting weights mean nothing without equipment or for calisthenics, so either one drops the
  // row.
  const hasWeights = !isCalisthenics && placeId !== 'bodyweight';
  const goalAnswer = {
    step: 'goal' as const,
    label: text('الهدف', 'Goal'),
    value: titleOf(GOAL_ANSWERS, goal),
  };
  // Weights typed in win over a log, and a log wins over the promise to set them later. Three
  // entered lifts read "3 of 4 entered"; the 4 is written into both texts and has to change with
  // the number of lifts asked for.
  const lifts = {
    step: 'lifts' as const,
    label: text('أوزان البداية', 'Starting weights'),
    value:
      startingLifts.length > 0
        ? interpolateMessage(text('كتبت {n} من ٤', '{n} of 4 entered'), { n: startingLifts.length }, locale)
        : hasLog
          ? text('من سجلك', 'From your log')
          : text('هتتظبط من أول تمرين', 'Set in your first workout'),
  };
  // Joined into one string because strings compare by content, while a new array would differ from
  // the last one each time. This relies on region ids having no spaces.
  const regions = useAppState((state) => regionsTold(state.profile, new Date().toISOString()).join(' '));
  // Splitting gives one entry even when no region was told. It has no text, so `flatMap` drops it,
  // as it does any region without one, and `painful` stays empty.
  const painful = regions.split(' ').flatMap((region) => PAIN_REGION_TEXT[region as PainRegion] ?? []);
  const pain = {
    step: 'body' as const,
    label: text('بيوجعك', 'It hurts'),
    value: painful.map(name).join(text('، ', ', ')),
  };
  // This order is the order on screen. Pain comes first when there is any, the goal is left out
  // when it is `calisthenics`, and starting weights close the list when they apply.
  return [
    ...(painful.length > 0 ? [pain] : []),
    ...(goal === 'calisthenics' ? [] : [goalAnswer]),
    { step: 'level', label: text('المستوى', 'Level'), value: titleOf(LEVEL_ANSWERS, experience) },
    {
      step: 'style',
      label: text('الأسلوب', 'Style'),
      value: name(styleAt(style, equipment)),
    },
    {
      step: 'schedule',
      label: text('الجدول', 'Schedule'),
      value: interpolateMessage(
        text('{days} × {minutes} د', '{days} × {minutes} min'),
        { days: countMessage('days', daysPerWeek, locale), minutes },
        locale,
      ),
    },
    {
      step: 'place',
      label: text('المكان', 'Place'),
      value:
        kit > 0
          ? interpolateMessage(
              text('{place} • الأجهزة: {n}', '{place} • equipment: {n}'),
              { place: placeName, n: kit },
              locale,
            )
          : placeName,
    },
    ...(hasWeights ? [lifts] : []),
  ];
}
