/*
 * Shows what the user was told at the one place it belongs to; elsewhere it draws nothing.
 */
import { number } from '@velmo/localisation';
import { useDisplay } from '../../display/display-context';
import { PROGRESS_PHOTO_MAX } from '../../domain/progress/physique/progress-photos';
import { Notice } from '../../ui/controls/Notice';
import { useFilledText } from '../../ui/text/use-filled-text';
import { SAVED, type Told } from './told';

type ToldNoticeProps = { readonly told: Told | undefined; readonly at: Told['at'] };

export function ToldNotice({ told, at }: ToldNoticeProps) {
  const { locale } = useDisplay();
  const filled = useFilledText();
  if (told?.at !== at) return null;
  const { ar, en } = told.text;
  // The tone goes by identity with `SAVED`: an equal copy of that text would be shown as an error.
  return (
    <Notice
      tone={told.text === SAVED ? 'success' : 'error'}
      text={filled(ar, en, { max: number(PROGRESS_PHOTO_MAX, locale) })}
    />
  );
}
