import { FORM_CHECK_MAX_FRAMES, FORM_CHECK_MIN_FRAMES } from '@velmo/contracts';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { type Footage, type FootageAnswer, pendingFootage, takeFootage } from '../../device/footage';
import { removePhoto } from '../../device/photo-files';
import { type FormFrame, framesFromVideo, toFrame } from '../../domain/workout/form-check/frames';

/** What the stills come from: the camera, a clip of the gallery, or pictures from there. */
export type FootageSource = Parameters<typeof takeFootage>[1];

export type Filmed = {
  readonly source: 'clip' | 'photos';
  readonly frames: readonly FormFrame[];
  /** Where the clip itself can be watched. */
  readonly clip?: string;
};

export type FootageProblem = 'no_camera' | 'bad_clip' | 'bad_photos' | 'too_few';

const LIMITS = { seconds: 20, pictures: FORM_CHECK_MAX_FRAMES };

/**
 * The stills of one movement, and the clip that they were taken from. They leave the phone's storage when others take
 * their place, and when the screen closes.
 */
export function useFootage(
  exerciseId: string,
  on: { readonly filmed: (filmed: Filmed) => void; readonly problem: (problem: FootageProblem) => void },
) {
  const purpose = `form-check:${exerciseId}`;
  const [filmed, setFilmed] = useState<Filmed>();
  const [isPreparing, setIsPreparing] = useState(false);
  const keep = useKeptFiles();

  const show = (next: Filmed | undefined): boolean => {
    setFilmed(next);
    return keep(next ? filesOf(next) : []);
  };

  const adopt = async (footage: Footage) => {
    setIsPreparing(true);
    try {
      const next = await prepared(footage);
      if (next.frames.length < FORM_CHECK_MIN_FRAMES) {
        discard(filesOf(next));
        return on.problem('too_few');
      }
      if (show(next)) on.filmed(next);
    } catch {
      on.problem(footage.kind === 'clip' ? 'bad_clip' : 'bad_photos');
    } finally {
      setIsPreparing(false);
    }
  };

  const resume = useEffectEvent((answer: FootageAnswer) => {
    if (answer.status === 'taken') adopt(answer.footage);
  });
  useEffect(() => {
    pendingFootage(purpose).then(resume);
  }, [purpose]);

  return {
    filmed,
    isPreparing,
    take: async (from: FootageSource) => {
      const answer = await takeFootage(purpose, from, LIMITS);
      if (answer.status === 'taken') return adopt(answer.footage);
      if (answer.status !== 'cancelled') on.problem(PROBLEMS[from]);
    },
    /** False when no fewer stills are enough. */
    remove: (frame: FormFrame): boolean => {
      if (!filmed || filmed.frames.length <= FORM_CHECK_MIN_FRAMES) return false;
      show({ ...filmed, frames: filmed.frames.filter((other) => other !== frame) });
      return true;
    },
    clear: () => show(undefined),
  };
}

const PROBLEMS: Readonly<Record<FootageSource, FootageProblem>> = {
  camera: 'no_camera',
  clips: 'bad_clip',
  pictures: 'bad_photos',
};

/** Leaves no file behind but those that it gives. */
async function prepared(footage: Footage): Promise<Filmed> {
  if (footage.kind === 'clip') {
    const { clip } = footage;
    try {
      return { source: 'clip', frames: await framesFromVideo(clip), clip: clip.uri };
    } catch (error) {
      discard([clip.uri]);
      throw error;
    }
  }
  const frames: FormFrame[] = [];
  try {
    for (const picture of footage.pictures.slice(0, FORM_CHECK_MAX_FRAMES)) {
      const frame = await toFrame(picture);
      if (frame) frames.push(frame);
    }
    return { source: 'photos', frames };
  } catch (error) {
    discard(frames.map(({ uri }) => uri));
    throw error;
  } finally {
    discard(footage.pictures.map(({ uri }) => uri));
  }
}

const filesOf = ({ frames, clip }: Filmed): readonly string[] => [
  ...frames.map(({ uri }) => uri),
  ...(clip === undefined ? [] : [clip]),
];

/**
 * Gives what says which files the screen needs from now on: the others are deleted, and all of them when it closes.
 * False when it has closed already.
 */
function useKeptFiles(): (files: readonly string[]) => boolean {
  const kept = useRef<readonly string[]>([]);
  const isOpen = useRef(true);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
      discard(kept.current);
    };
  }, []);
  return (files) => {
    if (!isOpen.current) {
      discard(files);
      return false;
    }
    discard(kept.current.filter((file) => !files.includes(file)));
    kept.current = files;
    return true;
  };
}

/** What can't be deleted now is when the app starts next. */
function discard(files: readonly string[]): void {
  for (const file of files) removePhoto(file).catch(() => undefined);
}
