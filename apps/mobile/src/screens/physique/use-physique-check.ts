import type { MuscleId, PhysiqueCheckRequest, PhysiqueCheckResult, PhysiquePose } from '@velmo/contracts';
import { countMessage, number } from '@velmo/localisation';
import { useCallback, useRef, useState } from 'react';
import { copyOfPhoto } from '../../device/photos';
import { useDisplay } from '../../display/display-context';
import { ApiClientError } from '../../domain/cloud/api/api-client-error';
import { withoutAdjustment } from '../../domain/program/adjustment-changes';
import { PROGRESS_PHOTO_MAX } from '../../domain/progress/measurements';
import { type PhysiqueBaseline, sentBaseline } from '../../domain/progress/physique/physique-baseline';
import {
  withoutPhysiqueCheck,
  withPhysiqueCheck,
  withPhysiqueFocus,
} from '../../domain/progress/physique/physique-changes';
import { PHYSIQUE_POSES, physiqueSettings } from '../../domain/progress/physique/physique-checks';
import { physiqueErrorText } from '../../domain/progress/physique/physique-error-text';
import { activePhysiqueFocus, focusWeeks } from '../../domain/progress/physique/physique-focus';
import { buildPhysiqueRequest, physiqueResultStats } from '../../domain/progress/physique/physique-request';
import { hasRoomForPhotos, photoPath } from '../../domain/progress/progress-photos';
import type { AppState } from '../../state/app-state';
import { uuid } from '../../state/uuid';
import { useAppActions } from '../../store/app-context';
import { isSaved } from '../../ui/plan/is-saved';
import { track } from '../../ui/telemetry';
import { useFilledText } from '../../ui/text/use-filled-text';
import { usePhotoAnalysis } from './use-photo-analysis';
import { discard, SHOT_SIZE, type Shots, useShots } from './use-shots';

/** What came of the last action, told where the user took it. */
export type Told = {
  readonly at: 'photos' | 'analysis' | 'focus';
  readonly tone: 'success' | 'error';
  readonly text: string;
};

/** From photos of the body to a check-in, and from that to a focus of the program. */
export function usePhysiqueCheck() {
  const { languageTag, locale, name, text } = useDisplay();
  const filled = useFilledText();
  const { addProgressPhotos, current, update } = useAppActions();
  const work = useRef<Promise<void>>(undefined);
  const { shots, take, clear } = useShots(useCallback(async () => work.current, []));
  const analysis = usePhotoAnalysis();
  const [isComparing, setIsComparing] = useState(true);
  const [busy, setBusy] = useState<PhysiquePose | 'saving' | 'analyzing'>();
  const [told, setTold] = useState<Told>();
  /** The same for every try with the same photos. */
  const [requestId, setRequestId] = useState(uuid);
  const [selectedId, setSelectedId] = useState<string>();
  const [retake, setRetake] = useState<PhysiqueCheckResult>();
  /** Undefined stands for all that a focus could take. */
  const [muscles, setMuscles] = useState<readonly MuscleId[]>();
  const [isFocusDismissed, setIsFocusDismissed] = useState(false);
  const taken = PHYSIQUE_POSES.filter((pose) => shots[pose]);

  const tell = (at: Told['at'], tone: Told['tone'], told: string) => setTold({ at, tone, text: told });
  const tellUnsaved = (at: Told['at']) =>
    tell(at, 'error', text('الحفظ ما اكتملش. جرّب تاني.', "Saving didn't finish. Try again."));

  /** One thing at a time is done with the photos. */
  const run = (what: NonNullable<typeof busy>, task: () => Promise<void>) => {
    if (work.current) return;
    setBusy(what);
    setTold(undefined);
    work.current = task().finally(() => {
      work.current = undefined;
      setBusy(undefined);
    });
  };

  const hasRoom = (at: Told['at']): boolean => {
    if (hasRoomForPhotos(current().progressPhotos, taken.length)) return true;
    const most = number(PROGRESS_PHOTO_MAX, locale);
    tell(
      at,
      'error',
      filled(
        'موبايلك عليه {max} صورة تقدم، وده الحد. امسح القديم من «صور التقدم» الأول.',
        'This device already holds {max} progress photos. Delete older ones in Progress photos first.',
        { max: most },
      ),
    );
    return false;
  };

  const analyze = async (baseline: PhysiqueBaseline | null) => {
    setRetake(undefined);
    if (taken.length === 0 || !hasRoom('analysis')) return;
    try {
      const compared = isComparing ? sentBaseline(baseline) : null;
      const earlier = compared ? await imagesOf(compared, taken) : [];
      const request = buildPhysiqueRequest({
        requestId,
        current: taken.flatMap((pose) => imageOf(pose, shots[pose])),
        baseline: earlier,
        baselineDays: compared?.days ?? null,
        ...userOf(current()),
        locale: locale === 'en' ? 'en' : 'ar',
        languageTag,
      });
      if (!request) {
        const unusable = text(
          'الصور كبيرة أو ناقصة. صوّر تاني.',
          'The photos are too large or missing. Retake them.',
        );
        return tell('analysis', 'error', unusable);
      }
      const result = await analysis.ask(request);
      if (!result) return;
      track('physique_check_result', { photos: taken.length, ...physiqueResultStats(result) });
      if (result.canAssess) {
        const id = uuid();
        const check = {
          id,
          result,
          baselineCheckId: earlier.length > 0 ? (compared?.check.id ?? null) : null,
        };
        await addProgressPhotos(picturesOf(shots, id), (state, photos) =>
          withPhysiqueCheck(state, check, photos),
        );
        clear();
        setSelectedId(id);
        setMuscles(undefined);
      } else {
        setRetake(result);
      }
      setRequestId(uuid());
    } catch (error) {
      const code = error instanceof ApiClientError ? error.code : 'UNKNOWN';
      tell('analysis', 'error', name(physiqueErrorText(code)));
      track('physique_check_failed', { reason: code.slice(0, 40) });
      // It was withdrawn elsewhere: the switch has yet to show that.
      if (code === 'CONSENT_REQUIRED') analysis.consent.reload();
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
    muscles,
    setMuscles,
    isFocusDismissed,
    dismissFocus: () => setIsFocusDismissed(true),

    select: (id: string) => {
      setSelectedId(id);
      setMuscles(undefined);
    },

    take: (pose: PhysiquePose, from: 'camera' | 'library') =>
      run(pose, async () => {
        const status = await take(pose, from);
        if (status === 'taken') {
          setRequestId(uuid());
          setRetake(undefined);
        }
        if (status === 'refused') {
          const refused = text(
            'الكاميرا مش متاحة. اختار صورة من المعرض.',
            'Camera unavailable. Pick a photo from the gallery.',
          );
          tell('photos', 'error', refused);
        }
        if (status === 'failed') {
          const failed = text('مقدرناش نجهز الصورة. جرّب تاني.', "Couldn't prepare that photo. Try again.");
          tell('photos', 'error', failed);
        }
      }),

    /** Keeps the photos on the phone, and asks nobody about them. */
    savePhotosOnly: () =>
      run('saving', async () => {
        if (taken.length === 0 || !hasRoom('photos')) return;
        if (!(await isSaved(addProgressPhotos(picturesOf(shots))))) return tellUnsaved('photos');
        clear();
        const saved = text(
          'اتحفظت في صور التقدم على جهازك.',
          'Saved to your progress photos on this device.',
        );
        tell('photos', 'success', saved);
      }),

    analyze: (baseline: PhysiqueBaseline | null) => run('analyzing', () => analyze(baseline)),

    applyFocus: async (checkId: string, chosen: readonly MuscleId[]) => {
      setTold(undefined);
      const now = new Date().toISOString();
      const saved = await isSaved(update((state) => withPhysiqueFocus(state, checkId, chosen, now)));
      if (!saved) return tellUnsaved('focus');
      const applied = activePhysiqueFocus(current().profile, now)?.muscles.length ?? 0;
      if (applied === 0) return;
      const weeks = focusWeeks(physiqueSettings(current()));
      track('physique_focus_applied', { muscles: applied, weeks });
      tell(
        'focus',
        'success',
        filled(
          'تمام! برنامجك هيركّز عليها {weeks}: أول التمرين، مرات أكتر، ومجموعات زيادة.',
          'Done! Your program will prioritise these for {weeks}: earlier in the workout, more often and with extra sets.',
          { weeks: countMessage('weeks', weeks, locale) },
        ),
      );
    },

    endFocus: (adjustmentId: string) => {
      setTold(undefined);
      const now = new Date().toISOString();
      return isSaved(
        update((state) => ({ ...state, profile: withoutAdjustment(state.profile, adjustmentId, now) })),
      );
    },

    /** The photos stay. */
    deleteResult: async (checkId: string) => {
      if (!(await isSaved(update((state) => withoutPhysiqueCheck(state, checkId), false)))) return;
      setSelectedId(undefined);
      setMuscles(undefined);
      setTold(undefined);
    },
  };
}

export type PhysiqueCheckWork = ReturnType<typeof usePhysiqueCheck>;

const picturesOf = (shots: Shots, checkId?: string) =>
  PHYSIQUE_POSES.flatMap((pose) => {
    const uri = shots[pose]?.uri;
    return uri === undefined ? [] : [{ uri, view: pose, ...(checkId !== undefined && { checkId }) }];
  });

type Image = PhysiqueCheckRequest['current'][number];

const imageOf = (pose: PhysiquePose, photo: Shots[PhysiquePose]): Image[] =>
  photo ? [{ pose, image: photo.base64 }] : [];

/** The earlier photos of the poses that were taken anew; one that can't be read any more is left out. */
async function imagesOf({ photos }: PhysiqueBaseline, poses: readonly PhysiquePose[]): Promise<Image[]> {
  const images: Image[] = [];
  for (const pose of poses) {
    const photo = photos[pose];
    const copy = photo && (await copyOfPhoto(photoPath(photo), SHOT_SIZE).catch(() => undefined));
    if (!copy) continue;
    images.push(...imageOf(pose, copy));
    discard(copy);
  }
  return images;
}

const userOf = ({ profile, nutritionBody }: AppState) => ({
  profile,
  ...(nutritionBody && { sex: nutritionBody.sex, phase: nutritionBody.goal }),
});
