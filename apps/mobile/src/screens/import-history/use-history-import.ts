import { useRef, useState } from 'react';
import { pickTextFile } from '../../device/pick-text-file';
import type { LoadUnit } from '../../domain/basics/units/load-units';
import { withSameProposal } from '../../domain/guide/onboarding/schedule';
import { withImportedHistory } from '../../domain/workout/import/add-history';
import {
  type HistoryImportFailure,
  type HistoryImportPreview,
  previewHistoryImport,
} from '../../domain/workout/import/import-history';
import { useAppActions } from '../../store/app-context';
import { fetchPlanBundle } from '../../store/cloud';
import { goBack, openInPlace } from '../../ui/open-path';
import { track } from '../../ui/telemetry';

/** Why nothing can be shown of a file. */
export type ImportProblem = HistoryImportFailure['error'] | 'UNREADABLE';

const UNREADABLE = { error: 'UNREADABLE' } as const;

/** A history on its way into the app: the text, how it is read, and what that would add. */
export type HistoryImport = {
  readonly csv: string;
  readonly unit: LoadUnit;
  readonly preview: HistoryImportPreview | undefined;
  readonly problem: ImportProblem | undefined;
  readonly isReading: boolean;
  /** The text is that of a file, which nobody wants to read. */
  readonly isPicked: boolean;
  readonly pick: () => Promise<void>;
  readonly type: (csv: string) => void;
  readonly chooseUnit: (unit: LoadUnit) => void;
  readonly review: () => Promise<void>;
  readonly confirm: () => Promise<void>;
};

export function useHistoryImport(): HistoryImport {
  const { current, update } = useAppActions();
  const [csv, setCsv] = useState('');
  const [unit, setUnit] = useState(() => current().unit);
  const [preview, setPreview] = useState<HistoryImportPreview>();
  const [problem, setProblem] = useState<ImportProblem>();
  const [isReading, setIsReading] = useState(false);
  const [isPicked, setIsPicked] = useState(false);
  /**
   * What is being read or shown; undefined once the text is another one. A press may come before the screen has taken
   * in the last answer, so nothing else can tell what a new unit is for.
   */
  const file = useRef<{ readonly csv: string; readonly unit: LoadUnit }>(undefined);

  const show = (found?: HistoryImportPreview, wrong?: ImportProblem) => {
    setPreview(found);
    setProblem(wrong);
  };

  const read = async (text: string, fileUnit: LoadUnit) => {
    const asked = { csv: text, unit: fileUnit };
    file.current = asked;
    show();
    setIsReading(true);
    const result = await previewHistoryImport(current(), text, { unit: fileUnit }).catch(() => UNREADABLE);
    // Meanwhile something else was asked for.
    if (file.current !== asked) return;
    setIsReading(false);
    if ('error' in result) show(undefined, result.error);
    else show(result);
  };

  return {
    csv,
    unit,
    preview,
    problem,
    isReading,
    isPicked,

    async pick() {
      const text = await pickTextFile().catch(() => null);
      if (text === null) return show(undefined, 'UNREADABLE');
      if (text === undefined) return;
      setCsv(text);
      setIsPicked(true);
      await read(text, unit);
    },

    type(text) {
      file.current = undefined;
      setIsPicked(false);
      setCsv(text);
      setIsReading(false);
      show();
    },

    chooseUnit(next) {
      setUnit(next);
      if (file.current) read(file.current.csv, next);
    },

    review: () => read(csv, unit),

    async confirm() {
      if (!preview) return;
      try {
        await update((state) =>
          withSameProposal(state, withImportedHistory(state, preview), new Date().toISOString()),
        );
      } catch {
        // The page tells that it wasn't saved, and what was read stays for another try.
        return;
      }
      // The next workout may be started at once, and its loads come from these.
      fetchPlanBundle(current());
      track('ui_action', { control: `history_import_${preview.format}`, route: '/import-history' });
      // Both pages tell what came. That of the setup leads on to the first workout.
      if (current().onboardingStep) goBack('/');
      else openInPlace('/progress', { tab: 'history', imported: preview.sessions.length });
    },
  };
}
