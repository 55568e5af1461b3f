/*
 * Carries out the user's requests to the phone's health store and keeps their outcome for the
 * screen. Reading, sending and opening permissions all pass through run, which sets the busy flag,
 * clears the old answer, and turns a result or a thrown error into a message tagged with its task.
 * Plain settings skip run and go straight to the stored state. Switching sending on joins the two:
 * it saves the setting and then sends.
 */
import type { LocalizedText } from '@velmo/contracts';
import { useState } from 'react';
import {
  HealthStoreError,
  NO_HEALTH_STORE,
  openHealthPermissions,
  readHealthDevice,
  writeHealthWorkouts,
} from '../../domain/person/health/health-device';
import { pendingHealthWorkouts, withExported } from '../../domain/person/health/health-export';
import { withHealthReading } from '../../domain/person/health/health-import';
import type { AppState } from '../../state/app-state';
import { uuid } from '../../state/uuid';
import { useAppActions } from '../../store/app-context';
import { isSaved } from '../../ui/plan/is-saved';
import { track } from '../../ui/telemetry';

/** What became of something that the user asked for. */
export type HealthMessage =
  | { readonly text: LocalizedText; readonly isError: boolean }
  /** How many workouts went out. */
  | { readonly sent: number };

/** What the user asked for; the answer stands beside it. */
export type HealthTask = 'read' | 'send' | 'permissions';

/**
 * Fixes the route for each event of this hook, so callers name just the control.
 */
const told = (control: string) => track('ui_action', { control, route: '/health-connect' });

/** Reads the phone's health store and writes to it. One at a time. */
export function useHealthConnect() {
  // current() reads the state at the moment of the call. The hook does not subscribe to it, so a
  // change of state alone does not redraw its user.
  const { current, update } = useAppActions();
  const [isBusy, setIsBusy] = useState(false);
  // There is one slot for all tasks, so a new answer replaces the last one whatever task that
  // belonged to.
  const [answer, setAnswer] = useState<{ readonly task: HealthTask; readonly message: HealthMessage }>();

  // The shared frame of the tasks. An action resolves with a message to show or with undefined for
  // silence, and may throw; failure is the text for errors that bring none of their own.
  const run = async (
    task: HealthTask,
    action: () => Promise<HealthMessage | undefined>,
    failure: LocalizedText,
  ) => {
    // A request made while another is under way is dropped, not queued.
    if (isBusy) return;
    setIsBusy(true);
    // Cleared before the work starts, so an old success does not stand there while the new attempt
    // runs.
    setAnswer(undefined);
    try {
      const message = await action();
      if (message) setAnswer({ task, message });
    } catch (error) {
      // A HealthStoreError carries a text meant for the user, which is more exact than the task's
      // general one.
      const text = error instanceof HealthStoreError ? error.text : failure;
      setAnswer({ task, message: { text, isError: true } });
    } finally {
      // In finally, so a failed task also frees the buttons.
      setIsBusy(false);
    }
  };

  const send = () =>
    run(
      'send',
      async () => {
        // Read when the send starts, so after setSending it includes what was just saved.
        const { sessions, sets, healthExported = [], locale } = current();
        const now = new Date().toISOString();
        const pending = pendingHealthWorkouts({ sessions, sets, exported: healthExported, now, locale });
        // Returns what was really written, which may be less than what was pending. Just that is
        // recorded as exported, so the rest stays pending for the next send.
        const sent = await writeHealthWorkouts(pending);
        if (sent.length > 0) {
          // Merges into the exported list of the state at hand, not the one read above, which may
          // have aged while the phone was writing.
          await update((state) => ({ ...state, healthExported: withExported(state.healthExported, sent) }));
        }
        told('health_workouts_sent');
        // Nothing written is reported as everything having been sent before, so no message says
        // "Sent 0".
        return sent.length > 0 ? { sent: sent.length } : ALL_SENT;
      },
      { ar: 'الإرسال ما كملش. جرّب تاني.', en: "Sending didn't finish. Try again." },
    );

  // Merges settings into the state and resolves to whether that was saved, which setSending relies
  // on.
  const set = (changes: Partial<AppState>) => isSaved(update((state) => ({ ...state, ...changes })));

  return {
    isBusy,
    /** What became of a task, if it was the last one. */
    messageOf: (task: HealthTask) => (answer?.task === task ? answer.message : undefined),
    send,
    set,

    read: () =>
      run(
        'read',
        async () => {
          // Importing is switched on before the phone is read, so the setting does not wait for
          // the reading. The result is then merged into the state as it is after the read.
          await update((state) => ({ ...state, healthImportEnabled: true }));
          const read = await readHealthDevice();
          await update((state) => withHealthReading(state, read, uuid));
          return UPDATED;
        },
        { ar: 'الاستيراد ما كملش. جرّب تاني.', en: "The import didn't finish. Try again." },
      ),

    setSending: async (isOn: boolean) => {
      told(isOn ? 'health_export_on' : 'health_export_off');
      // Sends at once when switched on, but only after the setting was saved; switching off or a
      // failed save ends here.
      if ((await set({ healthExportEnabled: isOn })) && isOn) await send();
    },

    // Clears the setting and the imported observations in one update, so no state exists with one
    // but not the other. The list of exported workouts is left alone.
    disconnect: () => set({ healthImportEnabled: false, healthImports: [] }),

    openPermissions: () =>
      run(
        'permissions',
        async () => {
          await openHealthPermissions();
          // Opening the permissions shows itself on the phone, so success needs no message; a
          // failure still gets one.
          return undefined;
        },
        NO_HEALTH_STORE,
      ),
  };
}

const UPDATED: HealthMessage = {
  isError: false,
  text: {
    ar: 'بياناتك اتجدّدت. الخطوات والسعرات المحروقة والوزن بيظبطوا خطة أكلك، والنوم ونبض الراحة بيظبطوا تمرين النهارده.',
    en: "Your data is up to date. We adjust your meal plan to your steps, calories burned and weight, and today's workout to your sleep and resting heart rate.",
  },
};
const ALL_SENT: HealthMessage = {
  isError: false,
  text: { ar: 'كل تمارينك اتبعتت قبل كده.', en: 'All your workouts have already been sent.' },
};
