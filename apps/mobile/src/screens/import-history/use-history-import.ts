import { useRef, useState } from 'react';
import { pickTextFile } from '../../device/pick-text-file';
import { withImportedHistory } from '../../domain/import/add-history';
import {
  type HistoryImportFailure,
  type HistoryImportPreview,
  previewHistoryImport,
} from '../../domain/import/import-history';
import type { LoadUnit } from '../../domain/workout/load-units';
import { useAppActions } from '../../store/app-context';
import { openInPlace } from '../../ui/open-path';
import { track } from '../../ui/telemetry';

/** Why nothing can be shown of a file. */
export type ImportProblem = HistoryImportFailure['error'] | 'UNREADABLE';

/** A history on its way into the app: the text, how it is read, and what that would add. */
export type HistoryImport = {
  readonly csv: string;
  readonly unit: LoadUnit;
  readonly preview: HistoryImportPreview | undefined;
  readonly problem: ImportProblem | undefined;
  readonly isReading: boolean;
  readonly isSaving: boolean;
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
  const [isSaving, setIsSaving] = useState(false);
  /** Counts what was asked for: an answer that comes after the next question is dropped. */
  const question = useRef(0);

  const forget = () => {
    question.current += 1;
    setPreview(undefined);
    setProblem(undefined);
    setIsReading(false);
  };

  const read = async (text: string, fileUnit: LoadUnit) => {
    forget();
    const asked = question.current;
    setIsReading(true);
    const result = await previewHistoryImport(current(), text, { unit: fileUnit });
    if (asked !== question.current) return;
    setIsReading(false);
    if ('error' in result) setProblem(result.error);
    else setPreview(result);
  };

  return {
    csv,
    unit,
    preview,
    problem,
    isReading,
    isSaving,

    async pick() {
      try {
        const text = await pickTextFile();
        if (text === undefined) return;
        setCsv(text);
        await read(text, unit);
      } catch {
        forget();
        setProblem('UNREADABLE');
      }
    },

    type(text) {
      forget();
      setCsv(text);
    },

    chooseUnit(next) {
      setUnit(next);
      if (preview || isReading) read(csv, next);
    },

    review: () => read(csv, unit),

    async confirm() {
      if (!preview) return;
      setIsSaving(true);
      try {
        await update((state) => withImportedHistory(state, preview), false);
      } catch {
        // The page tells that it wasn't saved, and what was read stays for another try.
        return;
      } finally {
        setIsSaving(false);
      }
      track('ui_action', { control: `history_import_${preview.format}`, route: '/import-history' });
      openInPlace('/progress', { tab: 'history' });
    },
  };
}
