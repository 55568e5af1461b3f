/*
 * Offers the buttons that fit the status of a guided set and passes each press on. Starting,
 * pausing and resetting go straight to the shared `set`, whereas saving and rating go through
 * `practice.change`, which is given a function from the old state to the new. A set is saved only
 * once it is complete, and can be rated only after that, since the rating looks up its session in
 * the log by the id of the set's record.
 */
import type { LocalizedText } from '@velmo/contracts';
import {
  type PelvicFloorRating,
  ratePelvicFloorSession,
  recordPelvicFloorSession,
} from '@velmo/training-engine';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { uuid } from '../../../state/uuid';
import { Button } from '../../../ui/controls/Button';
import { Chip } from '../../../ui/controls/Chip';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';
import type { Practice } from '../use-practice';
import { useStatus } from './use-moment';

/** Runs, pauses and keeps the set. */
export function SetControls({ practice }: { readonly practice: Practice }) {
  const { text } = useDisplay();
  const { plan, set, message, say } = practice;
  const status = useStatus(set);
  // Serves both “New set” and “End without saving”. It writes nothing to the log, so a complete
  // set that was not saved is lost here.
  const end = () => {
    set.reset();
    say('');
  };
  const save = async () => {
    const { record } = set;
    // The status is read from the set itself, because the one from the last drawing may be out of
    // date when a second tap comes. It stays complete until the write has ended, so taps during
    // the write still get as far as `practice.change`.
    if (!record || set.moment.status !== 'complete') return;
    const isDone = await practice.change((state) => recordPelvicFloorSession(state, record));
    // Only a successful write moves the set on. After a failure it remains complete, and the Save
    // button stays for the second try that the message asks for.
    if (isDone) set.markSaved();
    say(
      isDone
        ? text(
            'المجموعة اتحفظت في سجل قاع الحوض، على موبايلك بس.',
            'Saved to your pelvic floor log, on this phone only.',
          )
        : text('المجموعة ما اتحفظتش. دوس «احفظ» تاني.', "Couldn't save. Tap “Save” again."),
    );
  };
  // Start and Resume share this call, so `set.start` is handed a new id and the current time for a
  // paused set too.
  const run = () => {
    say('');
    set.start(plan, uuid(), Date.now());
  };
  // A complete set still counts as under way, since it can be thrown away until it is saved.
  const isUnderWay = status === 'running' || status === 'paused' || status === 'complete';
  return (
    <View style={{ gap: 10 }}>
      {status === 'saved' && <Rating practice={practice} />}
      {status === 'saved' && <Button secondary title={text('مجموعة جديدة', 'New set')} onPress={end} />}
      {status === 'complete' && <Button icon="checkmark" title={text('احفظ', 'Save')} onPress={save} />}
      {status === 'running' && (
        <Button
          secondary
          icon="pause"
          title={text('وقّف مؤقتاً', 'Pause')}
          onPress={() => set.pause(Date.now())}
        />
      )}
      {(status === 'idle' || status === 'paused') && (
        <Button
          icon="play"
          title={status === 'idle' ? text('ابدأ', 'Start') : text('كمّل', 'Resume')}
          onPress={run}
        />
      )}
      {isUnderWay && (
        <Button
          compact
          variant="ghost"
          title={text('خلّص من غير ما تحفظ', 'End without saving')}
          onPress={end}
        />
      )}
      {status !== 'saved' && (
        <Label center subtle size={13}>
          {isUnderWay
            ? text(
                'لو سبت الصفحة، المجموعة بتقف مؤقتاً لوحدها.',
                'If you leave the page, the set pauses on its own.',
              )
            : text(
                'ادخل الحمام قبل ما تبدأ، وبعدها خد وضع مريح. لو سبت الصفحة، المجموعة بتقف مؤقتاً لوحدها.',
                'Empty your bladder first and get comfortable. If you leave the page, the set pauses on its own.',
              )}
        </Label>
      )}
      <Message>{message}</Message>
    </View>
  );
}

/** What a change came to, spoken when it appears. */
export function Message({ children }: { readonly children: string }) {
  // An empty message is how `say('')` takes the line away, leaving no blank label behind.
  if (!children) return null;
  return (
    <Label center size={14} role="status" aria-live="polite">
      {children}
    </Label>
  );
}

function Rating({ practice: { change, log, set } }: { readonly practice: Practice }) {
  const { name, text } = useDisplay();
  const id = set.record?.id ?? '';
  // The chosen chip is read from the log and not kept here, so it lights up only once the change
  // has reached the log.
  const rating = log.find((session) => session.id === id)?.rating;
  return (
    <View style={{ alignItems: 'center', gap: 10 }}>
      <Label weight="semibold">{text('المجموعة كانت عاملة إزاي؟', 'How did that feel?')}</Label>
      <Row wrap style={{ justifyContent: 'center' }}>
        {RATINGS.map((one) => (
          <Chip
            key={one.id}
            title={name(one.title)}
            selected={one.id === rating}
            onPress={() => change((state) => ratePelvicFloorSession(state, id, one.id))}
          />
        ))}
      </Row>
    </View>
  );
}

const RATINGS: readonly { readonly id: PelvicFloorRating; readonly title: LocalizedText }[] = [
  { id: 'easy', title: { ar: 'سهلة', en: 'Easy' } },
  { id: 'ok', title: { ar: 'مظبوطة', en: 'About right' } },
  { id: 'hard', title: { ar: 'صعبة', en: 'Hard' } },
];
