import { dayOrUtcDay, type LocalizedText, MS_PER_DAY, shiftDate, weekdayOf } from '@velmo/contracts';
import {
  CARE_PROGRAMS,
  countedText,
  isLightPlan,
  listedTexts,
  recoverySummary,
  type SessionPlan,
  stageOfCareBlock,
} from '@velmo/training-engine';
import type { AppState } from '../../state/app-state';
import { dayBegun } from '../basics/log/day-begun';
import { finishedSessions } from '../progress/history/session-rows';
import { currentReadiness } from '../progress/readiness/current-readiness';
import { isForHalf, isForWholeBody } from '../training/session-plan/parts-of-body';
import { targetMuscleShares } from '../training/session-plan/plan-parts';
import { weekdayName } from '../training/week/adherence';
import { sleepsUntil } from '../training/week/today';
import { nextDueDay } from '../training/week/training-week';

type Asked = Pick<AppState, 'sessions' | 'sets' | 'timezone' | 'profile'>;
type AskedOfMuscles = Asked & Parameters<typeof currentReadiness>[0];
type CareAim = { readonly area: LocalizedText; readonly goal: LocalizedText };

/** Why today has this workout, by the user's own days; absent where they don't tell. */
export function whyThisWorkout(
  state: AskedOfMuscles,
  plan: SessionPlan,
  now: string,
): LocalizedText | undefined {
  const { sessions, timezone, profile } = state;
  if (isLightPlan(plan)) return undefined;
  const last = finishedSessions(sessions).findLast((session) => !isLightPlan(session.plan));
  if (!last) {
    const days = countedText(profile.scheduledWeekdays.length, 'days');
    return {
      ar: `بتتمرن ${days.ar} في الأسبوع، والنهارده البداية.`,
      en: `You train ${days.en} a week, and you start today.`,
    };
  }
  const lastDay = dayBegun(last, timezone);
  const daysSince = (Date.parse(dayOrUtcDay(now, timezone)) - Date.parse(lastDay)) / MS_PER_DAY;
  // A weekday alone names none of an earlier week.
  if (daysSince < 1 || daysSince > 6) return undefined;
  const day = weekdayName(weekdayOf(lastDay));
  const [before, today] = [last.plan.title, plan.title];
  // No half of the body has its turn after a workout for all of it.
  if (isForWholeBody(last.plan) && isForHalf(plan)) {
    if (daysSince > 1) return undefined;
    return {
      ar: `امبارح كان «${before.ar}». عشان ما تكررش التمرين كله يومين ورا بعض، النهارده «${today.ar}» بس.`,
      en: `Yesterday was “${before.en}”. Today is only “${today.en}”, so that you don't repeat the whole workout two days in a row.`,
    };
  }
  if (before.en !== today.en) {
    return {
      ar: `يوم ${day.ar} كان «${before.ar}». النهارده دور «${today.ar}».`,
      en: `On ${day.en} you did “${before.en}”, so today it's time for “${today.en}”.`,
    };
  }
  if (daysSince === 1) return undefined;
  const trained = [last.plan, plan].flatMap((each) => targetMuscleShares(each)).map(({ id }) => id);
  const { recovering } = recoverySummary(currentReadiness(state, now));
  const resting = recovering.filter(({ id }) => trained.includes(id));
  const spared = resting.filter(({ band }) => band === 'preferLighter');
  if (spared.length > 0) {
    const names = listedTexts(spared.map(({ name }) => ({ ...name, en: name.en.toLowerCase() })));
    return {
      ar: `آخر «${today.ar}» كان يوم ${day.ar}، والنهارده دوره من جديد. وفيه عضلات لسه بترتاح، فشغلها أقل: ${names.ar}.`,
      en: `You last did “${today.en}” on ${day.en}, so it's time for it again. Some muscles are still recovering and get less work: ${names.en}.`,
    };
  }
  if (resting.length > 0) {
    return {
      ar: `آخر «${today.ar}» كان يوم ${day.ar}، والنهارده دوره من جديد.`,
      en: `You last did “${today.en}” on ${day.en}, so it's time for it again.`,
    };
  }
  return {
    ar: `عضلاتك ارتاحت من يوم ${day.ar}. النهارده دور «${today.ar}» من جديد.`,
    en: `Your muscles have rested since ${day.en}, so it's time for “${today.en}” again.`,
  };
}

/** What a care session does for each area that it looks after; none for other workouts. */
export function aimsOfCare({ focus, blocks }: SessionPlan): readonly CareAim[] {
  if (focus !== 'care') return [];
  const isMostlyCare = 2 * blocks.filter(stageOfCareBlock).length >= blocks.length;
  const stages = new Map(
    blocks.flatMap((block) => {
      const told = stageOfCareBlock(block);
      return told ? [[told.area, told.stage] as const] : [];
    }),
  );
  return [...stages].map(([area, stage]) => {
    const { title, stages: all } = CARE_PROGRAMS[area];
    return { area: title, goal: isMostlyCare ? all[stage].goal : WHAT_CAN_BE_DONE };
  });
}

/** For whom limits leave few drills of their program, and the session moves the rest of the body. */
const WHAT_CAN_BE_DONE: LocalizedText = {
  ar: 'اللي يناسبك من تمارينها. وباقي التمارين بتحرّك باقي جسمك.',
  en: 'the exercises for it that suit you. The others keep the rest of your body moving.',
};

/** Why a day between two workouts is for rest; absent where none is to come. */
export function whyRestToday(state: Asked, now: string): LocalizedText | undefined {
  const today = dayOrUtcDay(now, state.timezone);
  // In the night after a workout that of the new day is still ahead.
  const next = nextDueDay(state, sleepsUntil(state, now) ? today : shiftDate(today, 1));
  // In a week its day would have the name of today.
  if (!next || next > shiftDate(today, 6)) return undefined;
  const day = weekdayName(weekdayOf(next));
  return {
    ar: `تمرينك الجاي يوم ${day.ar}، وقبله راحة لعضلاتك.`,
    en: `Your next workout is on ${day.en}. Until then, your muscles can rest.`,
  };
}
