/*
 * Gathers what an analysis needs from today's shots, the photos of the baseline and the app's
 * state, and passes it to `buildPhysiqueRequest`. Both sets of photos end up in `imagesOf`, so
 * both are listed in the order of `PHYSIQUE_POSES`.
 */
import type { PhysiqueCheckRequest, PhysiquePose } from '@velmo/contracts';
import { copyOfPhoto } from '../../device/photos';
import type { PhysiqueBaseline } from '../../domain/progress/physique/physique-baseline';
import { PHYSIQUE_POSES } from '../../domain/progress/physique/physique-checks';
import { buildPhysiqueRequest } from '../../domain/progress/physique/physique-request';
import { photoPath } from '../../domain/progress/physique/progress-photos';
import type { AppState } from '../../state/app-state';
import { discard, SHOT_SIZE, type Shots } from './use-shots';

type Images = PhysiqueCheckRequest['current'];

/** What is sent of the photos and of the user; null when the server would refuse it. */
export async function analysisRequest(
  requestId: string,
  shots: Shots,
  baseline: PhysiqueBaseline | null,
  { profile, nutritionBody, locale, languageTag }: AppState,
): Promise<PhysiqueCheckRequest | null> {
  // Sex and phase are left out altogether when there is no `nutritionBody`. Any locale but 'en' is
  // sent as 'ar'.
  return buildPhysiqueRequest({
    requestId,
    current: imagesOf(shots),
    baseline: baseline ? await earlierImages(baseline, shots) : [],
    baselineDays: baseline?.days ?? null,
    profile,
    ...(nutritionBody && { sex: nutritionBody.sex, phase: nutritionBody.goal }),
    locale: locale === 'en' ? 'en' : 'ar',
    languageTag: languageTag ?? locale,
  });
}

/**
 * Poses without image data are skipped, so the list may be shorter than the list of poses, or
 * empty.
 */
const imagesOf = (shots: Shots): Images =>
  PHYSIQUE_POSES.flatMap((pose) => {
    const image = shots[pose]?.base64;
    return image === undefined ? [] : [{ pose, image }];
  });

/** Of the poses that were taken anew. A photo that can't be read any more is left out. */
async function earlierImages({ photos }: PhysiqueBaseline, shots: Shots): Promise<Images> {
  const copies: Partial<Record<PhysiquePose, Shots[PhysiquePose]>> = {};
  for (const pose of PHYSIQUE_POSES) {
    const photo = shots[pose] && photos[pose];
    // A failed copy becomes undefined, so one unreadable file costs its own pose and not the whole
    // request.
    const copy = photo && (await copyOfPhoto(photoPath(photo), SHOT_SIZE).catch(() => undefined));
    if (!copy) continue;
    copies[pose] = copy;
    // Only the `base64` of the copy is read afterwards, so it can be discarded already.
    discard(copy);
  }
  // The cast hides that poses may be missing, which `imagesOf` allows for.
  return imagesOf(copies as Shots);
}
