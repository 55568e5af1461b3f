/*
 * Asks for the pain after a care session and stores it with the check-in made for that session.
 * The picked number stays in local state until it is saved, and is compared with the pain at the
 * start to choose a warning. Saving reaches onDone only after the store has kept the rating; the
 * link in the footer calls onDone at once and stores nothing.
 */
import { CARE_FLARE_RISE, CARE_STOP_PAIN, careCheckInFor, withCareCheckIn } from '@velmo/training-engine';
import { useState } from 'react';
import { useDisplay } from '../../display/display-context';
import { useAppActions, useAppState, useAppStatus } from '../../store/app-context';
import { PainScale } from '../choices/PainScale';
import { Button } from '../controls/Button';
import { Notice } from '../controls/Notice';
import { TextLink } from '../controls/TextLink';
import { Sheet } from '../page/Sheet';
import { isSaved } from '../plan/is-saved';
import { Label } from '../text/Label';

export type CareAfterSheetProps = {
  readonly visible: boolean;
  readonly sessionId: string;
  /** The pain was stored, or the user doesn't want to tell it: the session may end. */
  readonly onDone: () => void;
  /** Back to the session. */
  readonly onClose: () => void;
};

/** Asks for the pain after a care session. */
export function CareAfterSheet({ visible, sessionId, onDone, onClose }: CareAfterSheetProps) {
  const { text } = useDisplay();
  const { update } = useAppActions();
  const careCheckIns = useAppState((state) => state.careCheckIns) ?? [];
  const storeError = useAppStatus((status) => status.error);
  const [pain, setPain] = useState<number | null>(null);
  const [wasVisible, setWasVisible] = useState(visible);
  // Drops the picked number whenever the sheet opens or closes, so an old rating can't be saved
  // for the next session. It happens during the render, and so the old number isn't painted first,
  // as it could be with an effect. Setting wasVisible keeps this from running again.
  if (visible !== wasVisible) {
    setWasVisible(visible);
    setPain(null);
  }

  // Without a check-in there is no earlier pain to compare with and saving is disabled, but the
  // user can still finish without a rating.
  const checkIn = careCheckInFor({ careCheckIns }, sessionId);
  // A pain of 3 before and 6 now is a rise of 3, which is held against CARE_FLARE_RISE. When the
  // pain is both higher and severe, the notice speaks of the rise.
  const wentUp = pain !== null && checkIn !== undefined && pain - checkIn.painBefore >= CARE_FLARE_RISE;
  const isStrong = pain !== null && pain >= CARE_STOP_PAIN;
  const save = async () => {
    if (!checkIn) return;
    const rated = update((state) => withCareCheckIn(state, { ...checkIn, painAfter: pain }));
    // If the rating wasn't kept the sheet stays open with the number still picked, so the user can
    // try again.
    if (await isSaved(rated)) onDone();
  };
  return (
    <Sheet
      visible={visible}
      title={text('ألمك دلوقتي كام؟', 'How much pain now?')}
      onClose={onClose}
      footer={
        <>
          <Button
            icon="checkmark"
            title={text('احفظ وخلّص', 'Save & finish')}
            disabled={pain === null || !checkIn}
            onPress={save}
          />
          <TextLink
            role="button"
            tone="muted"
            title={text('خلّص من غير رقم الألم', 'Finish without rating your pain')}
            onPress={onDone}
          />
        </>
      }
    >
      <Label subtle>
        {text(
          'بنقارن ألمك دلوقتي بألمك أول الجلسة، عشان نعرف نخلّي الجلسات الجاية أصعب ولا أهدى.',
          'We compare your pain now with your pain at the start of the session. That decides whether your next sessions get harder or gentler.',
        )}
      </Label>
      <PainScale value={pain} onPick={setPain} />
      {(wentUp || isStrong) && (
        <Notice
          calm
          tone="error"
          text={
            wentUp
              ? text(
                  'الألم زاد. ارتاح النهارده، والجلسة الجاية هتبقى أهدى. لو الألم فضل عالي لبكرة أو زاد، روح لدكتور أو أخصائي علاج طبيعي.',
                  "Pain went up. Rest today; your next session will be gentler. If it's still high tomorrow or getting worse, see a doctor or physiotherapist.",
                )
              : text(
                  'الألم شديد. ارتاح النهارده، والجلسة الجاية هتبقى أهدى. لو فضل شديد لبكرة أو زاد، روح لدكتور أو أخصائي علاج طبيعي.',
                  "That's severe pain. Rest today; your next session will be gentler. If it's still this bad tomorrow or getting worse, see a doctor or physiotherapist.",
                )
          }
        />
      )}
      {storeError && <Notice tone="error" text={storeError} />}
    </Sheet>
  );
}
