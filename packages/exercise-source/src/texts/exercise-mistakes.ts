import type { LocalizedText } from '@velmo/contracts';

const BIRD_DOG_MISTAKE: LocalizedText = {
  ar: 'حوضك يلف أو ضهرك يهبط عشان رجلك تطلع أعلى.',
  en: 'Turning your hips or letting your back sag to get the leg higher.',
};

/** What goes wrong in exercises that have a fault of their own, by exercise id. */
export const EXERCISE_MISTAKES: Readonly<Record<string, LocalizedText>> = {
  dead_bug: {
    ar: 'أسفل ضهرك يبعد عن الأرض وانت بتنزّل رجلك، أو تبدّل بسرعة.',
    en: 'Letting your lower back leave the floor as the leg goes down, or switching legs too fast.',
  },
  hollow_hold: {
    ar: 'أسفل ضهرك يدخل لجوه، أو تزق دقنك في صدرك.',
    en: 'Arching your lower back, or pressing your chin into your chest.',
  },
  bird_dog: BIRD_DOG_MISTAKE,
  bird_dog_hold: BIRD_DOG_MISTAKE,
  leg_press: {
    ar: 'تنزّل الوزن لحد ما مؤخرتك تترفع عن الكرسي، أو تفرد ركبك بعنف فوق.',
    en: 'Lowering the weight so far that your hips lift off the seat, or snapping your knees straight at the top.',
  },
  hip_abduction: {
    ar: 'تفتح رجليك بنترة، أو تتهز عشان تفتح أوسع، أو تسيب الوزن يقفلهم مرة واحدة.',
    en: 'Jerking the pads apart, rocking to open wider, or letting the weight slam your legs shut.',
  },
  reverse_hyperextension: {
    ar: 'تمرجح رجليك، أو تدخّل أسفل ضهرك لجوه عشان تعلّيهم زيادة.',
    en: 'Swinging your legs, or arching your lower back to lift them higher.',
  },
  superman: {
    ar: 'تنتر جسمك لأعلى حتة تقدر عليها، أو ترفع راسك فرقبتك تتني لورا.',
    en: 'Jerking up as high as you can, or lifting your head so that your neck bends back.',
  },
  oblique_crunch: {
    ar: 'تشد رقبتك بإيديك، أو تحرّك كوعك بس ناحية الركبة.',
    en: 'Pulling on your neck, or moving only your elbow towards the knee.',
  },
  heel_touch: {
    ar: 'تلزق دقنك في صدرك، أو تمد إيدك وجسمك ثابت.',
    en: 'Pressing your chin into your chest, or reaching with your arm while your body stays still.',
  },
  reverse_crunch: {
    ar: 'تمرجح رجليك عشان حوضك يطلع، أو ترميهم في النزول فضهرك يتني لورا.',
    en: 'Swinging your legs to throw your hips up, or dropping your legs so that your back arches.',
  },
};
