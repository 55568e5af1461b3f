/*
 * Offers the changes that the user's feedback points to and lets them take each one up, take it
 * back or turn it down. useLearnedChanges keeps the changes taken up in a map by preference id,
 * and the card draws those as DoneCards and the rest as open suggestions. Applying and undoing
 * move an id between the two groups and update the store alongside. The map lives in component
 * state, so the way back on this card ends when the card unmounts.
 */
import type { LocalizedText } from '@velmo/contracts';
import type { LearnedPreference } from '@velmo/training-engine';
import { useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../../display/display-context';
import { withDismissed } from '../../../../domain/basics/dismissed-cards';
import { type LearnedChange, learnedChange } from '../../../../domain/progress/strength/learned-change';
import type { AppState } from '../../../../state/app-state';
import { useAppActions } from '../../../../store/app-context';
import { Button } from '../../../../ui/controls/Button';
import { Section } from '../../../../ui/controls/Section';
import { SectionTitle } from '../../../../ui/controls/SectionTitle';
import type { IconName } from '../../../../ui/icon/mirrored-icon';
import { Row } from '../../../../ui/layout/Row';
import { linkTo } from '../../../../ui/open-path';
import { isSaved } from '../../../../ui/plan/is-saved';
import { track } from '../../../../ui/telemetry';
import { Label } from '../../../../ui/text/Label';
import { DoneCard } from './DoneCard';

/**
 * Limits the open suggestions only. With five learned and one taken up, the card shows one
 * DoneCard and the four others.
 */
const MOST = 4;

/**
 * Typed over every action except 'none', so an action added to the engine's type doesn't compile
 * until it has an icon and a title here.
 */
const OFFERS: Readonly<
  Record<
    Exclude<LearnedPreference['action'], 'none'>,
    { readonly icon: IconName; readonly title: LocalizedText }
  >
> = {
  avoidFourWeeks: { icon: 'shuffle', title: { ar: 'ريّحني منه ٤ أسابيع', en: 'Leave it out for 4 weeks' } },
  avoidUntilRemoved: { icon: 'ban', title: { ar: 'شيله من خطتك', en: 'Take it out of my plan' } },
  addFavorite: { icon: 'heart', title: { ar: 'ضيفه للمفضلة', en: 'Add to favourites' } },
  tempoStandard: { icon: 'timer', title: { ar: 'رجّع سرعة العدّة العادية', en: 'Use the usual tempo' } },
};

/** What the user's answers suggest to change, each change with its way back while the card is shown. */
export function LearnedPreferencesCard({ learned }: { readonly learned: readonly LearnedPreference[] }) {
  const { text } = useDisplay();
  const { applied, apply, undo, dismiss } = useLearnedChanges();
  // The ids taken up are dropped before the cut, so the next suggestion moves into the free place.
  // Dismissed ids aren't looked at here: one disappears when the learned list no longer holds it.
  const shown = learned.filter(({ id }) => !applied.has(id)).slice(0, MOST);
  // Changes taken up count as well. Otherwise the card, and the undo with it, would vanish once
  // the last suggestion was accepted.
  if (shown.length + applied.size === 0) return null;
  return (
    <>
      <SectionTitle size={20} title={text('اللي اتعلّمناه من رأيك', 'Learned from your feedback')} />
      {[...applied].map(([id, { action }]) => (
        <DoneCard
          key={id}
          tone="surface"
          message={
            action === 'avoidFourWeeks' || action === 'avoidUntilRemoved'
              ? text(
                  'تمام. تقدر تتراجع من هنا، أو بعدين من «البرنامج والأيام ← تعديلات مؤقتة».',
                  'Done. You can undo this here, or later in Program & schedule → Temporary adjustments.',
                )
              : text('اتحفظ.', 'Saved.')
          }
          onUndo={() => undo(id)}
        />
      ))}
      {shown.length > 0 && (
        <View style={{ gap: 16 }}>
          {shown.map((preference) => (
            <Preference
              key={preference.id}
              preference={preference}
              onApply={() => apply(preference)}
              onDismiss={() => dismiss(preference)}
            />
          ))}
        </View>
      )}
    </>
  );
}

type PreferenceProps = {
  readonly preference: LearnedPreference;
  readonly onApply: () => void;
  readonly onDismiss: () => void;
};

function Preference({ preference: { kind, action, message }, onApply, onDismiss }: PreferenceProps) {
  const { name, text } = useDisplay();
  // An action of 'none' is advice without a change: there is no apply button, and the closing
  // button reads "Got it" instead of "No, keep it as it is".
  const offer = action === 'none' ? undefined : OFFERS[action];
  // Depends on the kind, not on the action, so an 'avoid' suggestion that also has an offer can
  // show three buttons.
  const logPain = kind === 'avoid' ? linkTo('/recovery') : undefined;
  return (
    <Section>
      <Label size={15}>{name(message)}</Label>
      <Row wrap>
        {offer && <Button compact secondary icon={offer.icon} title={name(offer.title)} onPress={onApply} />}
        {logPain && (
          <Button compact secondary icon="medkit" title={text('سجّل الألم', 'Log pain')} onPress={logPain} />
        )}
        <Button
          compact
          variant="ghost"
          title={offer ? text('لأ، سيبه', 'No, keep it as it is') : text('تمام', 'Got it')}
          onPress={onDismiss}
        />
      </Row>
    </Section>
  );
}

/**
 * Holds what learnedChange made, with its apply and undo functions, and adds the action because
 * the DoneCard chooses its message by it.
 */
type Applied = ReadonlyMap<string, LearnedChange & Pick<LearnedPreference, 'action'>>;

function useLearnedChanges() {
  const { current, update } = useAppActions();
  const [applied, setApplied] = useState<Applied>(new Map());
  // The store tells of a failure.
  const change = (next: (state: AppState) => AppState) => isSaved(update(next));
  return {
    applied,
    apply: (preference: LearnedPreference) => {
      const { id, action, kind } = preference;
      // The profile is read through current() at the moment of the tap. When no change comes of
      // it, nothing is marked, stored or tracked.
      const made = learnedChange(preference, current().profile, new Date().toISOString());
      if (!made) return;
      // A new Map each time, because React compares state by reference and wouldn't redraw for one
      // changed in place.
      setApplied(new Map([...applied, [id, { ...made, action }]]));
      change(made.apply);
      if (action === 'tempoStandard') track('tempo_changed', { value: 'standard' });
      track('progression_action', { action: 'learned_apply', kind });
    },
    undo: (id: string) => {
      const made = applied.get(id);
      if (!made) return;
      // Without its id in the map, the preference shows up among the suggestions again, provided
      // the learned list still holds it.
      setApplied(new Map([...applied].filter(([other]) => other !== id)));
      change(made.undo);
      track('progression_action', { action: 'learned_undo', kind: 'undo' });
    },
    // Leaves the map alone and only adds the id to the dismissed recommendations in the store. The
    // kind is used for tracking alone.
    dismiss: ({ id, kind }: LearnedPreference) => {
      change((state) => ({
        ...state,
        recommendationsDismissed: withDismissed(state.recommendationsDismissed, id),
      }));
      track('progression_action', { action: 'learned_dismiss', kind });
    },
  };
}
