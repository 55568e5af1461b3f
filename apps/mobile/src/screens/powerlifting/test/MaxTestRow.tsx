/*
 * Opens a sheet from which the user may ask for a max test, or learn why that is not possible now.
 * A single obstacle, worked out on each render, drives both places: its short text becomes the
 * row's subtitle, and its long text replaces the request form in the sheet. The row can be pressed
 * either way, so the reason can always be read in full.
 */
import { useState } from 'react';
import { useDisplay } from '../../../display/display-context';
import { isBodySpared } from '../../../domain/person/body/pregnancy';
import { useAppState } from '../../../store/app-context';
import { Button } from '../../../ui/controls/Button';
import { Notice } from '../../../ui/controls/Notice';
import { KivoLine } from '../../../ui/guide/KivoLine';
import { NavRow } from '../../../ui/menu/NavRow';
import { Sheet } from '../../../ui/page/Sheet';
import type { Powerlifter } from '../use-powerlifting';
import { isTestPending } from './is-test-pending';
import { TestRequest } from './TestRequest';

/** Leads to a test of the maxes, which nobody needs. */
export function MaxTestRow({ lifter }: { readonly lifter: Powerlifter }) {
  const { name, text } = useDisplay();
  const [isOpen, setIsOpen] = useState(false);
  // Shared by the sheet, the "Not now" button and the request form, which calls it as onDone.
  const close = () => setIsOpen(false);
  // Comes from the app state and not from the overview, so it is checked here, ahead of what the
  // engine reports.
  const isSpared = useAppState(isBodySpared);
  // A spared body comes first and hides any other obstacle, so its neutral wording shows even if
  // Care mode or a pending test would apply too.
  const obstacle = isSpared ? NOT_NOW : obstacleOf(lifter);
  return (
    <>
      <NavRow
        icon="shield-checkmark"
        title={text('اختبار الماكس', 'Max test')}
        subtitle={
          obstacle
            ? name(obstacle.short)
            : text(
                'عدّة واحدة تقيلة أو كذا عدّة أخف، بشروط أمان',
                'One heavy rep or several lighter ones, with safety rules',
              )
        }
        badge={text('اختياري', 'optional')}
        onPress={() => setIsOpen(true)}
      />
      <Sheet visible={isOpen} title={text('اختبار الماكس (اختياري)', 'Max test (optional)')} onClose={close}>
        <KivoLine
          text={text(
            'البرنامج بيحسب الماكس من مجموعاتك من غير اختبار. لو تحب تختبره، كل رفعة ليها الاختبار اللي يناسبها.',
            "Your plan estimates your max from your sets, so you don't need a test. If you'd like to do one anyway, each lift has a test that suits it.",
          )}
        />
        {obstacle ? <Notice text={name(obstacle.long)} /> : <TestRequest lifter={lifter} onDone={close} />}
        <Button compact variant="ghost" title={text('مش دلوقتي', 'Not now')} onPress={close} />
      </Sheet>
    </>
  );
}

/** Why no test can be asked for, in a line and in a sentence. */
function obstacleOf({ overview }: Powerlifter) {
  // The order sets which text wins when several apply: Care mode, then any other blocker, then a
  // test already waiting, then a meet. With Care mode on and a test pending, the user reads about
  // Care mode.
  const { blocker } = overview.maxTest;
  if (blocker === 'care') return IN_CARE;
  // Takes in each blocker other than care, so a new kind added to the engine would get this text
  // without a change here.
  if (blocker) return TOO_EARLY;
  if (isTestPending(overview)) return PENDING;
  // Looks at what the block is built on, not at whether a meet is stored: a meet that the plan
  // leaves out does not stand in the way of a test. Undefined means that the request form may
  // show.
  return overview.block.source === 'meet' ? MEET_AHEAD : undefined;
}

/** It names no reason: a pregnancy may have ended in a loss. */
const NOT_NOW = {
  short: { ar: 'متوقف دلوقتي', en: 'Paused for now' },
  long: {
    ar: 'اختبار الماكس متوقف دلوقتي، عشان تمارينك تفضل هادية.',
    en: 'The max test is paused for now, to keep your workouts gentle.',
  },
};
/**
 * Tells the user that the max is still estimated, so nothing is lost by the missing test.
 */
const IN_CARE = {
  short: { ar: 'مفيش اختبار في وضع العناية', en: 'No test while Care mode is on' },
  long: {
    ar: 'مفيش اختبار ماكس مع وضع العناية: الماكس بيتحسب من المجموعات العادية.',
    en: 'No max tests while Care mode is on: we estimate your max from your usual sets.',
  },
} as const;
/**
 * Worded without a cause, because it stands for several possible blockers.
 */
const TOO_EARLY = {
  short: {
    ar: 'مش متاح دلوقتي: الماكس بيتحسب من مجموعاتك',
    en: 'Not right now: your max comes from your sets',
  },
  long: {
    ar: 'مفيش اختبار ماكس ولا مجموعات من عدّة واحدة تقيلة دلوقتي: الماكس بيتحسب من مجموعات ٣–٨ عدّات.',
    en: 'No max tests or single heavy reps for now: we estimate your max from sets of 3–8 reps.',
  },
} as const;
/**
 * Points to the section drawn by PendingTest, which has the cancel button. Both rely on
 * isTestPending, so this text shows only while that section has a test to list.
 */
const PENDING = {
  short: { ar: 'مستني اليوم التقيل الجاي لكل رفعة', en: "Waiting for each lift's next heavy day" },
  long: {
    ar: 'فيه اختبار مستني في أول الصفحة؛ تقدر تلغيه من هناك.',
    en: 'You already have a test waiting at the top of this page. You can cancel it there.',
  },
} as const;
/**
 * Applies while the block's source is the meet; attempts then come from the ordinary sets.
 */
const MEET_AHEAD = {
  short: { ar: 'عندك بطولة: مفيش اختبار منفصل', en: 'You have a meet: no separate test' },
  long: {
    ar: 'عندك بطولة: البرنامج بيجهّزك ليها ومحاولاتك بتتحسب من مجموعاتك، فمفيش اختبار منفصل.',
    en: "You have a meet coming up. Your plan gets you ready for it and calculates your attempts from your sets, so there's no separate test.",
  },
} as const;
