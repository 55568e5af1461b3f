/*
 * Holds the drills for a stiff neck, for neck trouble that reaches into the arm, and for the jaw,
 * as plain data without logic. An area leads from stage 1, which eases and moves gently, through
 * control in stage 2 to strength in stage 3. Within a stage the entries stand in the order of the
 * session, from one warm-up drill through the main ones to any cooldown. Drills come back from
 * stage to stage with a new dose or role: the chin tuck for the neck goes from 2 sets of 8 as main
 * work to a warm-up of 2 sets of 10, then 1 of 10.
 */
import type { CareProgramsOf } from './care-program';

/**
 * The mapped type ties a key to the `area` inside it, so a missing program or a swapped area
 * doesn't compile. Drill ids are plain strings and the three doses are optional, so spelling and
 * "one dose per drill" must be kept by hand. The `who` text of `neck` quotes the title of
 * `neck_disc` in both languages: change them together. A primer here is also a core drill, and
 * every stage has at least one. Notes depend on the area: in stage 1 the chin tuck has
 * `armSymptoms` for the neck but `armEase` for the disc, so entries can't simply be shared.
 */
export const NECK_PROGRAMS: CareProgramsOf<'neck' | 'neck_disc' | 'jaw'> = {
  neck: {
    area: 'neck',
    title: { ar: 'الرقبة', en: 'Neck' },
    who: {
      ar: 'تيبّس أو وجع في الرقبة من القعدة أو الشاشات، أو صداع بيبدأ من الرقبة، من غير إصابة. لو فيه ألم أو شكشكة لحد دراعك، اختار «غضروف الرقبة والعصب (ألم بينزل لدراعك)».',
      en: 'A stiff or sore neck from sitting or screens, or headaches that start in the neck, without an injury. If pain or tingling runs down your arm, choose “Neck disc & pinched nerve (pain into the arm)”.',
    },
    stages: {
      1: {
        title: { ar: 'ريّح رقبتك', en: 'Relax your neck' },
        goal: {
          ar: 'حركات رقبة صغيرة ومريحة، وتنشيط عضلات الرقبة العميقة ولوحين الكتف.',
          en: 'Small, comfortable neck movements, and exercises for the muscles deep in your neck and around your shoulder blades.',
        },
        entries: [
          { id: 'diaphragmatic_breathing', sets: 1, hold: 60, part: 'warmup', core: true },
          { id: 'chin_tuck', sets: 2, reps: 8, part: 'main', core: true, primer: true, note: 'armSymptoms' },
          { id: 'neck_rotation_range', sets: 1, hold: 40, part: 'main', core: true, note: 'painFree' },
          { id: 'scapular_squeeze', sets: 2, reps: 10, part: 'main', core: true, primer: true },
          { id: 'thoracic_open_book', sets: 1, hold: 40, part: 'main' },
          { id: 'neck_side_stretch', sets: 1, hold: 30, part: 'cooldown', core: true, note: 'painFree' },
          { id: 'levator_scapulae_stretch', sets: 1, hold: 30, part: 'cooldown', note: 'painFree' },
        ],
      },
      2: {
        title: { ar: 'ثبات', en: 'Control' },
        goal: {
          ar: 'تزق راسك في إيدك بالراحة ورقبتك ثابتة، وتقوّي أعلى ضهرك.',
          en: 'You press your head lightly against your hand without moving your neck, and strengthen your upper back.',
        },
        entries: [
          { id: 'chin_tuck', sets: 2, reps: 10, part: 'warmup', core: true, primer: true },
          { id: 'neck_isometric_press', sets: 1, reps: 4, part: 'main', core: true },
          { id: 'wall_slide', sets: 2, reps: 8, part: 'main', core: true, note: 'painFree' },
          {
            id: 'band_pull_apart',
            sets: 2,
            reps: 12,
            part: 'main',
            core: true,
            primer: true,
            alt: ['scapular_squeeze'],
            note: 'light',
          },
          { id: 'thread_the_needle', sets: 1, hold: 30, part: 'main' },
          { id: 'neck_side_stretch', sets: 1, hold: 30, part: 'cooldown', core: true },
          { id: 'levator_scapulae_stretch', sets: 1, hold: 30, part: 'cooldown' },
        ],
      },
      3: {
        title: { ar: 'قوّي عضلاتك', en: 'Build strength' },
        goal: {
          ar: 'تمارين خفيفة لأعلى الضهر والكتف، عشان الحمل على رقبتك يقل.',
          en: 'Light exercises for your upper back and shoulders, so that your neck has less to carry.',
        },
        entries: [
          { id: 'chin_tuck', sets: 1, reps: 10, part: 'warmup', core: true, primer: true },
          { id: 'prone_y_raise', sets: 2, reps: 8, part: 'main', core: true },
          { id: 'prone_t_raise', sets: 2, reps: 8, part: 'main', core: true },
          {
            id: 'band_row',
            sets: 2,
            reps: 12,
            part: 'main',
            core: true,
            alt: ['cable_row', 'scapular_squeeze'],
            note: 'light',
          },
          { id: 'face_pull', sets: 2, reps: 12, part: 'main', alt: ['band_pull_apart'], note: 'light' },
          { id: 'neck_isometric_press', sets: 1, reps: 4, part: 'main' },
          { id: 'levator_scapulae_stretch', sets: 1, hold: 30, part: 'cooldown', core: true },
        ],
      },
    },
  },
  neck_disc: {
    area: 'neck_disc',
    title: {
      ar: 'غضروف الرقبة والعصب (ألم بينزل لدراعك)',
      en: 'Neck disc & pinched nerve (pain into the arm)',
    },
    who: {
      ar: 'غضروف في الرقبة أو عصب مضغوط مع ألم أو شكشكة في دراع واحد، من غير ما الإيد تضعف. ما تبدأش غير بعد ما دكتور يكشف عليك.',
      en: 'A neck disc problem or pinched nerve with pain or tingling down one arm, but no weakness in the hand. Start only after a doctor has checked you.',
    },
    stages: {
      1: {
        title: { ar: 'هدّي ألم دراعك', en: 'Ease your arm pain' },
        goal: {
          ar: 'أوضاع تريّح الدراع وحركات رقبة صغيرة وتمارين هادية للعصب.',
          en: 'Positions that ease the pain in your arm, small neck movements, and gentle movements for the nerve.',
        },
        entries: [
          { id: 'diaphragmatic_breathing', sets: 1, hold: 60, part: 'warmup', core: true },
          { id: 'hand_on_head_rest', sets: 1, hold: 60, part: 'main', core: true, note: 'armEase' },
          { id: 'chin_tuck', sets: 2, reps: 8, part: 'main', core: true, primer: true, note: 'armEase' },
          { id: 'scapular_squeeze', sets: 2, reps: 10, part: 'main', core: true, primer: true },
          { id: 'median_nerve_slider', sets: 1, reps: 6, part: 'main', note: 'nerveGentle' },
          { id: 'thoracic_open_book', sets: 1, hold: 40, part: 'main' },
          { id: 'neck_rotation_range', sets: 1, hold: 30, part: 'main', note: 'painFree' },
        ],
      },
      2: {
        title: { ar: 'ثبات', en: 'Control' },
        goal: {
          ar: 'تزق براسك على إيدك بالراحة ورقبتك ثابتة، مع تمارين هادية لأعصاب دراعك وتقوية العضلات حوالين لوحين الكتف.',
          en: 'You press your head lightly against your hand while your neck stays still, do gentle movements for the nerves in your arm, and strengthen the muscles around your shoulder blades.',
        },
        entries: [
          { id: 'chin_tuck', sets: 2, reps: 10, part: 'warmup', core: true, primer: true },
          { id: 'neck_isometric_press', sets: 1, reps: 4, part: 'main', core: true },
          { id: 'median_nerve_slider', sets: 2, reps: 8, part: 'main', core: true, note: 'nerveGentle' },
          {
            id: 'band_pull_apart',
            sets: 2,
            reps: 12,
            part: 'main',
            core: true,
            primer: true,
            alt: ['scapular_squeeze'],
            note: 'light',
          },
          { id: 'wall_slide', sets: 2, reps: 8, part: 'main', note: 'painFree' },
          { id: 'seated_thoracic_extension', sets: 2, reps: 6, part: 'main' },
          { id: 'thread_the_needle', sets: 1, hold: 30, part: 'cooldown' },
          { id: 'doorway_chest_stretch', sets: 1, hold: 30, part: 'cooldown', note: 'painFree' },
        ],
      },
      3: {
        title: { ar: 'قوّي عضلاتك', en: 'Build strength' },
        goal: {
          ar: 'تمارين خفيفة لأعلى الضهر والكتف، قبل ما ترجع لتمارين الزق ورفع الدراع فوق الراس.',
          en: 'Light exercises for your upper back and shoulders, before you go back to pressing and lifting overhead.',
        },
        entries: [
          { id: 'chin_tuck', sets: 1, reps: 10, part: 'warmup', core: true, primer: true },
          { id: 'prone_y_raise', sets: 2, reps: 8, part: 'main', core: true },
          { id: 'prone_t_raise', sets: 2, reps: 8, part: 'main', core: true },
          {
            id: 'band_row',
            sets: 2,
            reps: 12,
            part: 'main',
            core: true,
            alt: ['cable_row', 'scapular_squeeze'],
            note: 'light',
          },
          { id: 'face_pull', sets: 2, reps: 12, part: 'main', alt: ['band_pull_apart'], note: 'light' },
          { id: 'neck_isometric_press', sets: 1, reps: 5, part: 'main' },
          { id: 'median_nerve_slider', sets: 1, reps: 8, part: 'main', note: 'nerveGentle' },
          { id: 'wall_pushup_plus', sets: 2, reps: 10, part: 'main' },
          { id: 'doorway_chest_stretch', sets: 1, hold: 30, part: 'cooldown', core: true },
        ],
      },
    },
  },
  jaw: {
    area: 'jaw',
    title: { ar: 'الفك', en: 'Jaw' },
    who: {
      ar: 'فكك مشدود أو بيوجع أو بيطقطق، أو بتجز على سنانك، من غير خبطة في الوش قبلها، وبقك بيفتح عادي.',
      en: 'A tight, sore or clicking jaw, or a habit of clenching or grinding your teeth. Not after a blow to the face, and only if your mouth opens normally.',
    },
    stages: {
      1: {
        title: { ar: 'ريّح الفك', en: 'Relax your jaw' },
        goal: {
          ar: 'تريّح فكك، وتفتح بقك فتحة صغيرة، وتليّن رقبتك.',
          en: 'You let your jaw rest, open your mouth a little, and loosen your neck.',
        },
        entries: [
          { id: 'diaphragmatic_breathing', sets: 1, hold: 60, part: 'warmup', core: true },
          { id: 'jaw_rest_position', sets: 1, hold: 60, part: 'main', core: true, primer: true },
          { id: 'jaw_controlled_opening', sets: 1, reps: 6, part: 'main', core: true, note: 'jawSmall' },
          { id: 'chin_tuck', sets: 2, reps: 8, part: 'main', core: true, primer: true },
          { id: 'neck_rotation_range', sets: 1, hold: 40, part: 'main', note: 'painFree' },
          { id: 'scapular_squeeze', sets: 2, reps: 10, part: 'main' },
          { id: 'neck_side_stretch', sets: 1, hold: 30, part: 'cooldown', core: true, note: 'painFree' },
        ],
      },
      2: {
        title: { ar: 'تحكّم', en: 'Control' },
        goal: {
          ar: 'تفتح بقك في خط مستقيم وتحرّك فكك للجنبين بالراحة، مع مقاومة خفيفة من إيدك.',
          en: 'You lower your jaw in a straight line and move it smoothly to the sides, with light resistance from your hand.',
        },
        entries: [
          { id: 'jaw_rest_position', sets: 1, hold: 45, part: 'warmup', core: true, primer: true },
          { id: 'jaw_controlled_opening', sets: 2, reps: 6, part: 'main', core: true, note: 'jawSmall' },
          { id: 'jaw_side_glide', sets: 1, reps: 6, part: 'main', core: true, note: 'jawSmall' },
          { id: 'jaw_resisted_opening', sets: 1, reps: 5, part: 'main', core: true, note: 'jawSmall' },
          { id: 'chin_tuck', sets: 2, reps: 10, part: 'main', core: true, primer: true },
          { id: 'scapular_squeeze', sets: 2, reps: 10, part: 'main' },
          { id: 'neck_side_stretch', sets: 1, hold: 30, part: 'cooldown' },
          { id: 'levator_scapulae_stretch', sets: 1, hold: 30, part: 'cooldown', note: 'painFree' },
        ],
      },
      3: {
        title: { ar: 'قوّي عضلاتك', en: 'Build strength' },
        goal: {
          ar: 'تمارين لثبات الفك وتقوية الرقبة وأعلى الضهر، عشان فكك يفضل مرتاح طول اليوم.',
          en: 'You steady your jaw and strengthen your neck and upper back, so that your jaw stays relaxed through the day.',
        },
        entries: [
          { id: 'jaw_rest_position', sets: 1, hold: 30, part: 'warmup', core: true, primer: true },
          { id: 'jaw_resisted_opening', sets: 2, reps: 6, part: 'main', core: true, note: 'jawSmall' },
          { id: 'jaw_side_glide', sets: 2, reps: 6, part: 'main', core: true, note: 'jawSmall' },
          { id: 'neck_isometric_press', sets: 1, reps: 5, part: 'main', core: true },
          { id: 'prone_t_raise', sets: 2, reps: 8, part: 'main' },
          {
            id: 'band_row',
            sets: 2,
            reps: 12,
            part: 'main',
            core: true,
            alt: ['cable_row', 'scapular_squeeze'],
            note: 'light',
          },
          { id: 'levator_scapulae_stretch', sets: 1, hold: 30, part: 'cooldown' },
        ],
      },
    },
  },
};
