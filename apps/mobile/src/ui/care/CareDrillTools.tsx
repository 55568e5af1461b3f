/*
 * Renders the care note, the firm-bed hint and the adaptive notes for one drill, and lets the user
 * skip it for pain or bring it back. Whether it is skipped is read from the app state by session
 * and exercise, not held in the component. Both taps write to that same state through an updater,
 * so the red notice and the undo link replace the skip link once the stored mark changes.
 */
import { careNoteForBlock, type PlanBlock, suitsBed } from '@velmo/training-engine';
import { useCallback } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import {
  isPainfulDrill,
  withoutPainfulDrill,
  withPainfulDrill,
} from '../../domain/training/care/painful-drill';
import type { AppState } from '../../state/app-state';
import { useAppActions, useAppState } from '../../store/app-context';
import { TextLink } from '../controls/TextLink';
import { useLocaleText } from '../guide/use-locale-text';
import { isSaved } from '../plan/is-saved';
import { useTheme } from '../theme/use-theme';
import { AdaptiveBlockNotes } from './AdaptiveBlockNotes';
import { CareLine } from './CareLine';

export type CareDrillToolsProps = {
  readonly sessionId: string;
  readonly block: Pick<PlanBlock, 'exerciseId' | 'reasons'>;
};

/** Stands under each drill of a care session: what to mind, and the way out when it hurts. */
export function CareDrillTools({ sessionId, block }: CareDrillToolsProps) {
  const { text } = useDisplay();
  const { error } = useTheme();
  const shown = useLocaleText();
  const { update } = useAppActions();
  const { exerciseId } = block;
  // The callback keeps the selector's identity until the session or the exercise changes; an
  // inline arrow would be a new function on each render.
  const hurts = useAppState(
    useCallback(
      (state: AppState) => isPainfulDrill(state, { sessionId, exerciseId }),
      [sessionId, exerciseId],
    ),
  );
  const note = careNoteForBlock(block);
  const skip = () => {
    // The note handed on is a finished string in the language shown at the tap, not a pair to be
    // translated later.
    const reason = text('اتخطّى بسبب ألم', 'Skipped because of pain');
    // Read before the updater is made, so the updater's outcome does not hang on when the store
    // runs it.
    const now = new Date().toISOString();
    isSaved(update((state) => withPainfulDrill(state, { sessionId, exerciseId, note: reason, now })));
  };
  const takeBack = () => {
    const now = new Date().toISOString();
    isSaved(update((state) => withoutPainfulDrill(state, { sessionId, exerciseId, now })));
  };
  return (
    <View style={{ gap: 8 }}>
      {note && <CareLine icon="shield-checkmark">{shown(note)}</CareLine>}
      {suitsBed(block) && (
        <CareLine icon="body">
          {text('ينفع كمان على سرير مرتبته ناشفة.', 'A bed with a firm mattress will do as well.')}
        </CareLine>
      )}
      <AdaptiveBlockNotes block={block} />
      {hurts ? (
        <>
          <CareLine icon="hand-left" color={error}>
            {text(
              'اتخطّينا باقي مجموعات التمرين ده، ومش هتلاقيه في جلساتك لمدة أسبوع.',
              'We skipped the remaining sets of this exercise, and your sessions will leave it out for a week.',
            )}
          </CareLine>
          <TextLink
            atStart
            role="button"
            icon="arrow-undo"
            title={text('مش بيوجعني، رجّعه', 'It no longer hurts: bring it back')}
            onPress={takeBack}
          />
        </>
      ) : (
        <TextLink
          atStart
          role="button"
          tone="muted"
          icon="hand-left"
          title={text('بيوجعني، تخطّاه', 'It hurts, skip it')}
          onPress={skip}
        />
      )}
    </View>
  );
}
