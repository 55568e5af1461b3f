import type { NutritionPlan } from '@velmo/nutrition';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { ScrollView } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { checkedPlanItems } from '../../../domain/nutrition/planning/eaten-plan-items';
import { hasEnded } from '../../../domain/nutrition/planning/plan-checks';
import { agreedTargets, awaitsTargets, careContext } from '../../../domain/nutrition/targets/special-care';
import { useAppActions, useAppState } from '../../../store/app-context';
import { Button } from '../../../ui/controls/Button';
import { Notice } from '../../../ui/controls/Notice';
import { Segmented } from '../../../ui/controls/Segmented';
import { UndoBar } from '../../../ui/controls/UndoBar';
import { formatDate } from '../../../ui/dates';
import { EmptyState } from '../../../ui/guide/EmptyState';
import { Row } from '../../../ui/layout/Row';
import { openPath } from '../../../ui/open-path';
import { DockedPage } from '../../../ui/page/DockedPage';
import { NavTitle } from '../../../ui/page/NavTitle';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useLocalDay } from '../../../ui/use-local-day';
import { useTextParam } from '../../../ui/use-text-param';
import { OwnNumbers } from '../OwnNumbers';
import { CoachSheet } from './CoachSheet';
import { DayTab } from './DayTab';
import { ShopTab } from './ShopTab';
import { useNewWeek } from './use-new-week';
import { usePlanOffer } from './use-plan-offer';
import { WeekTab } from './WeekTab';

const MAX_PROMPT = 1000;

/** A week of meals that suits the user's targets, taste and budget. */
export function NutritionPlanScreen() {
  const { name, text } = useDisplay();
  const coach = useTextParam('coach');
  const [prompt] = useState(() => coach.slice(0, MAX_PROMPT));
  const [isCoachOpen, setIsCoachOpen] = useState(prompt !== '');
  const [shownDay, setShownDay] = useState<string>();
  const hasBody = useAppState(({ nutritionBody }) => nutritionBody !== undefined);
  const plan = useAppState(({ nutritionPlan }) => nutritionPlan);
  const isAwaitingTargets = useAppState((state) => awaitsTargets(state, new Date().toISOString()));
  const context = useAppState(careContext);
  const today = useLocalDay();
  const { current } = useAppActions();
  const offer = usePlanOffer();
  const scroller = useRef<ScrollView>(null);
  const { busy, error, needsTargets, newGoal, generate } = useNewWeek((made, source) => {
    setShownDay(made.days[0]?.day);
    if (!plan || source !== 'regenerate') return;
    const hasBegun = checkedPlanItems(current(), made.id, today).size > 0;
    offer.show(
      plan,
      hasBegun
        ? text(
            'خطتك الجديدة جاهزة. وجبات النهارده زي ما هي.',
            "Your new plan is ready. Today's meals stay as they are.",
          )
        : text('خطتك الجديدة جاهزة', 'Your new plan is ready'),
    );
  });
  const isCurrent = plan !== undefined && !hasEnded(plan, today);
  // Who has just asked for a plan isn't asked again.
  const isWanted = useTextParam('build') !== '';
  const begin = useEffectEvent(() => {
    if (isWanted && hasBody && !isCurrent && !isAwaitingTargets) generate('first');
  });
  useEffect(() => begin(), []);
  return (
    <DockedPage
      dockFloats
      contentKey={plan?.id}
      scrollerRef={scroller}
      edges={['left', 'right', 'bottom']}
      gap={18}
      dock={
        offer.message && <UndoBar floats message={offer.message} testID="plan.undo" onUndo={offer.takeBack} />
      }
    >
      <NavTitle title={text('خطة أكلك', 'Your meal plan')} />
      {error !== '' && (
        <Notice tone="error" text={error}>
          {needsTargets && <OwnNumbers />}
        </Notice>
      )}
      {newGoal && (
        <Notice text={newGoal.text}>
          <Button
            compact
            secondary
            title={text('غيّر هدفي والخطة', 'Change my target and plan')}
            testID="plan.new-goal"
            onPress={newGoal.accept}
          />
        </Notice>
      )}
      {!hasBody && (
        <EmptyState
          icon="restaurant"
          title={text('نعمل خطة على مقاسك', "Let's build a plan that fits you")}
          body={text(
            'محتاجين كام حاجة عنك: جسمك، أكلك، ميزانيتك ونظام يومك. ٣ دقايق بس.',
            'Tell us a little about your body, the food you like, your budget and your day. It takes just 3 minutes.',
          )}
          primary={text('ابدأ', 'Start')}
          onPrimary={() => openPath('/nutrition-setup')}
        />
      )}
      {hasBody && !isCurrent && isAwaitingTargets && (
        <EmptyState
          icon="calendar"
          title={text('لسه مفيش خطة', 'No plan yet')}
          body={name(agreedTargets(context))}
          primary={text('سجّل أكل', 'Log food')}
          onPrimary={() => openPath('/food', { log: 1 })}
          secondary={text('عندي هدف من مختص', 'A doctor set my target')}
          onSecondary={() => openPath('/nutrition-targets', { prescribed: 1 })}
        />
      )}
      {hasBody && !isCurrent && !isAwaitingTargets && (
        <EmptyState
          icon="calendar"
          title={
            plan
              ? text('الخطة القديمة خلصت', 'Your last plan has ended')
              : text('لسه مفيش خطة', 'No plan yet')
          }
          body={text(
            'هنجهّز وجبات أسبوع كامل من أكل متاح في بلدك.',
            "We'll plan a full week of meals from food you can get.",
          )}
          primary={text('اعمل خطة الأسبوع', 'Build my week')}
          onPrimary={busy ? undefined : () => generate('first')}
        />
      )}
      {hasBody && isCurrent && (
        <Week
          plan={plan}
          today={today}
          shownDay={shownDay ?? today}
          busy={busy}
          onDay={setShownDay}
          onTalk={() => setIsCoachOpen(true)}
          onNew={() => generate('regenerate')}
          onChanged={offer.show}
          onScroll={(y) => scroller.current?.scrollTo({ y, animated: false })}
        />
      )}
      <CoachSheet
        visible={isCoachOpen}
        initialPrompt={prompt}
        onClose={() => setIsCoachOpen(false)}
        onApplied={() => {
          setIsCoachOpen(false);
          if (hasBody) generate('coach');
          else openPath('/nutrition-setup');
        }}
      />
    </DockedPage>
  );
}

type WeekProps = {
  readonly plan: NutritionPlan;
  readonly today: string;
  readonly shownDay: string;
  readonly busy: boolean;
  readonly onDay: (day: string) => void;
  readonly onTalk: () => void;
  readonly onNew: () => void;
  readonly onChanged: (old: NutritionPlan, message: string) => void;
  readonly onScroll: (y: number) => void;
};

function Week({ plan, today, shownDay, onDay, onScroll, ...actions }: WeekProps) {
  const { text } = useDisplay();
  const [tab, setTab] = useState<'day' | 'week' | 'shop'>('day');
  const [isToCook, setIsToCook] = useState(false);
  const day = plan.days.find((each) => each.day === shownDay) ?? plan.days[0];
  if (!day) return null;
  const isToday = day.day === today;
  return (
    <>
      <WeekOf plan={plan} />
      <Segmented
        value={tab}
        testID="plan.tab"
        options={[
          { id: 'day', title: isToday ? text('النهارده', 'Today') : text('اليوم', 'Day') },
          { id: 'week', title: text('الأسبوع', 'Week') },
          { id: 'shop', title: text('المشتريات', 'Shopping') },
        ]}
        onChange={setTab}
      />
      {tab === 'day' && (
        <DayTab
          key={day.day}
          {...actions}
          plan={plan}
          planDay={day}
          isToday={isToday}
          onDay={onDay}
          onPrep={() => {
            setIsToCook(true);
            setTab('shop');
          }}
        />
      )}
      {tab === 'week' && (
        <WeekTab
          plan={plan}
          today={today}
          onDay={(next) => {
            onDay(next);
            setTab('day');
          }}
        />
      )}
      {tab === 'shop' && (
        <ShopTab
          plan={plan}
          onCooking={(y) => {
            if (isToCook) onScroll(y);
            setIsToCook(false);
          }}
        />
      )}
      <Row style={{ gap: 10 }}>
        <Button
          compact
          secondary
          style={{ flex: 1 }}
          title={text('غيّر الميزانية', 'Change budget')}
          onPress={() => openPath('/nutrition-setup', { only: 'budget' })}
        />
        <Button
          compact
          secondary
          style={{ flex: 1 }}
          title={text('تفضيلاتي', 'My preferences')}
          onPress={() => openPath('/nutrition-setup')}
        />
      </Row>
      <Label subtle center size={13}>
        {text(
          'الخطة تقديرية ومحسوبة من بيانات USDA ووصفات عربية وعالمية، وكلها حلال ومن غير الحاجات اللي عندك حساسية منها. لو عندك مرض، اسأل دكتور أو أخصائي تغذية.',
          "Plans are estimates from USDA data and recipes from the Arab world and beyond. All are halal and leave out what you're allergic to. If you have an illness, ask a doctor or dietitian.",
        )}
      </Label>
    </>
  );
}

function WeekOf({ plan: { days } }: { readonly plan: NutritionPlan }) {
  const { locale } = useDisplay();
  const filled = useFilledText();
  const [first, last] = [days[0]?.day, days.at(-1)?.day];
  if (!first || !last) return null;
  const dateOf = (day: string) => formatDate(`${day}T12:00:00Z`, locale, 'UTC');
  const isOneMonth = first.slice(0, 7) === last.slice(0, 7);
  return (
    <Label subtle size={14}>
      {filled(isOneMonth ? 'أسبوع {first}–{last}' : 'أسبوع {first} – {last}', 'Week of {first} – {last}', {
        first: locale !== 'en' && isOneMonth ? Number(first.slice(8)) : dateOf(first),
        last: dateOf(last),
      })}
    </Label>
  );
}
