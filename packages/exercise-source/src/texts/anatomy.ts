/*
 * Adds anatomical targets to exercises recognised by their English name, or in one case by their
 * pattern. A list of rules is run in order over each exercise; a rule that fits returns just the
 * fields it changes, and these are laid over the result so far. Whether a rule fits depends on the
 * uncorrected source alone, while the new fields may also draw on the row as corrected up to that
 * point. Several rules also empty or reduce the muscle list, so that the drill earns no training
 * volume for them.
 */
import type { LocalizedText } from '@velmo/contracts';
import type { Anatomy, ExerciseDraft } from '@velmo/exercise-catalog/making';
import { GYM_NAMES, namePattern } from '@velmo/exercise-catalog/making';
import { ANATOMY_NAMES as NAMES } from './anatomy-names';

/**
 * Names the small muscles that a drill is for, which training volume isn't counted for. `source` is the row as
 * it was before anything was corrected.
 */
export function withAnatomy(row: ExerciseDraft, source: ExerciseDraft): ExerciseDraft {
  // Lower-cased once for all rules, so their patterns must be written in lower case.
  const name = source.name.en.toLowerCase();
  let corrected = row;
  for (const { fits, fields } of ANATOMY_RULES) {
    // Fields are replaced whole, not merged. "Chin tuck with jaw release" first gets the neck
    // flexors, then the jaw rule puts its own anatomy in their place. The row passed in is never
    // changed, and it comes back as the same object when no rule fits.
    if (fits(name, source)) corrected = { ...corrected, ...fields(corrected, name, source) };
  }
  return corrected;
}

type AnatomyRule = {
  readonly fits: (name: string, source: ExerciseDraft) => boolean;
  readonly fields: (row: ExerciseDraft, name: string, source: ExerciseDraft) => Partial<ExerciseDraft>;
};

const SHARED_NOTE: LocalizedText = {
  ar: 'دي عضلات شغّالة في الحركة. حجم التمرين بيتحسب بس للعضلات اللي التطبيق بيتابعها، والتقديرات مش نسب تشغيل العضلة.',
  en: 'These are anatomical targets. Training volume only covers the muscle groups tracked by the app; estimates are not percentages of muscle activation.',
};

const BREATHING_NOTE: LocalizedText = {
  ar: 'تمرين تنفّس، مش مجموعة مقاومة للبطن.',
  en: 'A breathing exercise, not a set that trains your belly muscles.',
};

const anatomyOf = (...primary: readonly LocalizedText[]): Anatomy => ({ primary, note: SHARED_NOTE });

const PELVIC_FLOOR = namePattern('pelvic floor', GYM_NAMES.pelvicFloorContraction);

/** All that fit are applied; of several anatomies the last stays. */
const ANATOMY_RULES: readonly AnatomyRule[] = [
  {
    fits: (name) =>
      /diaphragmatic breathing|belly breathing|bobbing.*(?:exhale|recovery)|deep breathing/.test(name),
    fields: () => ({ anatomy: { primary: [NAMES.diaphragm], note: BREATHING_NOTE }, muscles: [] }),
  },
  {
    // The dot stands for exactly one character, so "push-up plus" and "push up plus" fit but
    // "pushup plus" doesn't.
    fits: (name) => /scapular push|push.up plus|serratus punch|scapula push/.test(name),
    // Starts from the source's muscles, so abs and triceps survive here even if an earlier
    // correction removed them. They stay visible as stabilizers, but with both credits at 0.
    fields: (_row, _name, source) => ({
      pattern: 'scapular_protraction',
      anatomy: anatomyOf(NAMES.serratus),
      muscles: source.muscles
        .filter(({ muscleId }) => muscleId === 'abs' || muscleId === 'triceps')
        .map((muscle) => ({ ...muscle, role: 'stabilizer', setCredit: 0, fatigueCredit: 0 })),
    }),
  },
  {
    // The second pattern holds back stretches and combined pulls: "face pull-apart with external
    // rotation" keeps its own muscles.
    fits: (name) =>
      /external (?:shoulder )?rotation|rotator cuff exercise|wall press-out/.test(name) &&
      !/stretch|row|pull.apart/.test(name),
    // Only mobility and rehab drills lose their upper back credit; a resistance exercise keeps its
    // muscles as they are.
    fields: ({ modality, muscles }) => ({
      anatomy: { ...anatomyOf(NAMES.externalRotators), secondary: [NAMES.posteriorDeltoid] },
      muscles:
        modality === 'mobility' || modality === 'rehab'
          ? muscles.filter(({ muscleId }) => muscleId !== 'upper_back')
          : muscles,
    }),
  },
  {
    fits: (name) =>
      /internal (?:shoulder |cable )?rotation|interior rotation/.test(name) &&
      !/hip|triceps|tri extension|preacher/.test(name),
    // Rehab drills go back to the source's pattern, which also undoes a pattern set by an earlier
    // correction.
    fields: ({ modality }, _name, source) => ({
      anatomy: anatomyOf(NAMES.subscapularis),
      muscles: [],
      pattern: modality === 'rehab' ? source.pattern : 'shoulder_internal_rotation',
    }),
  },
  {
    // The pattern alone is enough, whatever the name says, unless the name speaks of a bird or a
    // quadruped position, in either spelling.
    fits: (name, source) =>
      (source.pattern === 'hip_flexion' || name.includes('hip flexor stretch')) &&
      !/bird|quadr[ui]ped/.test(name),
    // A stretch names the hip flexors alone; other drills add the abdominals. The muscle list is
    // left untouched, unlike in most rules here.
    fields: (_row, name) => ({
      anatomy: name.includes('stretch')
        ? anatomyOf(NAMES.hipFlexors)
        : anatomyOf(NAMES.hipFlexors, NAMES.abdominals),
    }),
  },
  {
    fits: (name) => PELVIC_FLOOR.test(name),
    fields: () => ({ anatomy: anatomyOf(NAMES.pelvicFloor), muscles: [] }),
  },
  {
    fits: (name) => /chin[- ]tuck|neck extension|neck flexion|neck nod/.test(name),
    // Whatever isn't an extension counts as flexion, chin tucks and nods included.
    fields: (_row, name) => ({
      anatomy: anatomyOf(name.includes('extension') ? NAMES.cervicalExtensors : NAMES.cervicalFlexors),
      muscles: [],
    }),
  },
  {
    fits: (name) => /jaw|tmj/.test(name),
    fields: () => ({ anatomy: anatomyOf(NAMES.jaw), muscles: [] }),
  },
];
