/*
 * Runs a check-in from taking the photos to the stored result. Taking, saving and analysing all go
 * through `run`, which lets one task work at a time and keeps the text it returns. An analysis
 * builds a request, asks `usePhotoAnalysis`, and then either keeps the photos with the result or
 * asks for new ones. `useShots` owns the photo files, and on closing waits for the task that is
 * running here.
 */
import type { LocalizedText, PhysiqueCheckResult, PhysiquePose } from '@velmo/contracts';
import { useCallback, useRef, useState } from 'react';
import { ApiClientError } from '../../domain/cloud/api/api-client-error';
import { type PhysiqueBaseline, sentBaseline } from '../../domain/progress/physique/physique-baseline';
import { withoutPhysiqueCheck, withPhysiqueCheck } from '../../domain/progress/physique/physique-changes';
import { PHYSIQUE_POSES } from '../../domain/progress/physique/physique-checks';
import { physiqueErrorText } from '../../domain/progress/physique/physique-error-text';
import { physiqueResultStats } from '../../domain/progress/physique/physique-request';
import { hasRoomForPhotos } from '../../domain/progress/physique/progress-photos';
import { uuid } from '../../state/uuid';
import { useAppActions } from '../../store/app-context';
import { isSaved } from '../../ui/plan/is-saved';
import { track } from '../../ui/telemetry';
import { analysisRequest } from './analysis-request';
import { NO_ROOM, NOT_TAKEN, SAVED, type Told, UNSAVED, UNUSABLE } from './told';
import { usePhotoAnalysis } from './use-photo-analysis';
import { type Shots, useShots } from './use-shots';

/** From photos of the body to a check-in. */
export function usePhysiqueCheck() {
  const { addProgressPhotos, current, update } = useAppActions();
  // The running task. A ref rather than state, because a second tap has to see it before the next
  // render.
  const work = useRef<Promise<void>>(undefined);
  // The ref is read when the screen closes, not now. Closing thus waits for the task of that
  // moment before the files are removed.
  const { shots, take, clear } = useShots(useCallback(async () => work.current, []));
  const analysis = usePhotoAnalysis();
  const [isComparing, setIsComparing] = useState(true);
  const [busy, setBusy] = useState<PhysiquePose | 'saving' | 'analyzing'>();
  const [told, setTold] = useState<Told>();
  /** The same for every try with the same photos. */
  const [requestId, setRequestId] = useState(uuid);
  const [selectedId, setSelectedId] = useState<string>();
  // Set only when the photos couldn't be assessed. Nothing was stored in that case.
  const [retake, setRetake] = useState<PhysiqueCheckResult>();
  const taken = PHYSIQUE_POSES.filter((pose) => shots[pose]);

  /** One thing at a time is done with the photos. What it gives is told. */
  const run = (
    what: NonNullable<typeof busy>,
    at: Told['at'],
    task: () => Promise<LocalizedText | undefined>,
  ) => {
    // A call during another task is dropped, not queued.
    if (work.current) return;
    setBusy(what);
    setTold(undefined);
    const finished = async () => {
      try {
        const text = await task();
        if (text) setTold({ at, text });
      } finally {
        // The task is awaited, so this comes after the assignment below even when the task ends at
        // once. Otherwise the ref would stay set and block what follows.
        work.current = undefined;
        setBusy(undefined);
      }
    };
    work.current = finished();
  };
  // Counts the photos to be added against the newest state.
  const hasRoom = () => hasRoomForPhotos(current().progressPhotos, taken.length);

  /** Keeps the photos with what was seen in them. */
  const keep = async (result: PhysiqueCheckResult, baselineCheckId: string | null) => {
    const id = uuid();
    // The photos and the check-in go into the store in one step, tied by the same id.
    await addProgressPhotos(picturesOf(shots, id), (state, photos) =>
      withPhysiqueCheck(state, { id, result, baselineCheckId }, photos),
    );
    // Only after saving, since this removes the files the photos were read from. If saving throws,
    // the shots are still there.
    clear();
    setSelectedId(id);
  };

  const analyze = async (baseline: PhysiqueBaseline | null): Promise<LocalizedText | undefined> => {
    setRetake(undefined);
    // Asked before the request, so that no analysis is spent on photos that couldn't be kept.
    if (!hasRoom()) return NO_ROOM;
    try {
      const compared = isComparing ? sentBaseline(baseline) : null;
      const request = await analysisRequest(requestId, shots, compared, current());
      if (!request) return UNUSABLE;
      const result = await analysis.ask(request);
      // Consent was withdrawn or missing: nothing is told, and the photos stay.
      if (!result) return;
      track('physique_check_result', { photos: taken.length, ...physiqueResultStats(result) });
      // The request may hold no earlier photos even though a baseline was given. The check-in then
      // names none, as nothing was compared.
      const wasCompared = request.baseline.length > 0;
      if (result.canAssess) await keep(result, wasCompared && compared ? compared.check.id : null);
      else setRetake(result);
      // Comes after keeping the result. If that throws, the next try with these photos goes out
      // under the same id.
      setRequestId(uuid());
    } catch (error) {
      const code = error instanceof ApiClientError ? error.code : 'UNKNOWN';
      // Cut to 40 characters, whatever the code holds.
      track('physique_check_failed', { reason: code.slice(0, 40) });
      // It was withdrawn elsewhere: the switch has yet to show that.
      if (code === 'CONSENT_REQUIRED') analysis.consent.reload();
      return physiqueErrorText(code);
    }
  };

  return {
    analysis,
    shots,
    taken,
    isComparing,
    setIsComparing,
    busy,
    told,
    retake,
    selectedId,
    select: setSelectedId,

    take: (pose: PhysiquePose, from: 'camera' | 'library') =>
      run(pose, 'photos', async () => {
        const status = await take(pose, from);
        // Backing out leaves the shots, the request id and a call for new photos as they were.
        if (status === 'cancelled') return;
        if (status !== 'taken') return NOT_TAKEN[status];
        // Other photos make another request, so the id of the last one must not be used again.
        setRequestId(uuid());
        setRetake(undefined);
      }),

    /** Keeps the photos on the phone, and asks nobody about them. */
    savePhotosOnly: () =>
      run('saving', 'photos', async () => {
        if (!hasRoom()) return NO_ROOM;
        if (!(await isSaved(addProgressPhotos(picturesOf(shots))))) return UNSAVED;
        clear();
        return SAVED;
      }),

    analyze: (baseline: PhysiqueBaseline | null) => run('analyzing', 'analysis', () => analyze(baseline)),

    /** The photos stay. */
    deleteResult: async (checkId: string) => {
      const deleted = await isSaved(update((state) => withoutPhysiqueCheck(state, checkId)));
      // With nothing selected, `useShownCheck` falls back to the newest check-in left.
      if (deleted) setSelectedId(undefined);
    },
  };
}

export type PhysiqueCheckWork = ReturnType<typeof usePhysiqueCheck>;

/**
 * Goes through the poses in their fixed order and skips those without a photo. Without a check-in
 * the `checkId` key is left out altogether rather than set to undefined.
 */
const picturesOf = (shots: Shots, checkId?: string) =>
  PHYSIQUE_POSES.flatMap((pose) => {
    const uri = shots[pose]?.uri;
    return uri === undefined ? [] : [{ uri, view: pose, ...(checkId !== undefined && { checkId }) }];
  });
