import type { LocalizedText } from '@velmo/contracts';

/** What goes wrong in exercises that have a fault of their own, by exercise id. */
export const EXERCISE_MISTAKES: Readonly<Record<string, LocalizedText>> = {
  dead_bug: {
    ar: 'أسفل ضهرك يبعد عن الأرض وانت بتنزّل رجلك، أو تبدّل بسرعة. نزّلها على قد ما ضهرك يفضل لازق في الأرض.',
    en: 'Letting your lower back leave the floor as the leg goes down, or rushing the switch. Lower only as far as your back stays flat.',
  },
  hollow_hold: {
    ar: 'أسفل ضهرك يتقوّس، أو تزق دقنك في صدرك. علّي رجليك أو اتني ركبك لحد ما ضهرك يلزق في الأرض.',
    en: 'Arching the lower back or jamming the chin into the chest. Raise your legs or bend your knees until your back is flat again.',
  },
  bird_dog: {
    ar: 'حوضك يلف أو ضهرك يهبط عشان رجلك تطلع أعلى. مد رجلك لورا مش لفوق، وخلّي حوضك ناحية الأرض.',
    en: 'Turning the hips or sagging through the back to get the leg higher. Reach back rather than up, with your hips facing the floor.',
  },
  leg_press: {
    ar: 'تنزّل لحد ما حوضك يلف ويسيب الكرسي، أو تقفل ركبك بعنف فوق. وقّف النزول وأسفل ضهرك لسه ساند.',
    en: 'Going so deep that your hips curl off the seat, or snapping the knees straight at the top. Stop while your lower back still rests on the pad.',
  },
  hip_abduction: {
    ar: 'تفتح رجليك بنترة، أو تتهز عشان تفتح أوسع، أو تسيب الوزن يقفلهم مرة واحدة. الزق ضهرك في المسند وارجع بالراحة.',
    en: 'Jerking the pads apart, rocking to open wider or letting the weight slam your legs shut. Keep your back against the pad and return slowly.',
  },
  reverse_hyperextension: {
    ar: 'تمرجح رجليك، أو تقوّس أسفل ضهرك عشان تعلّيهم زيادة. اعصر مؤخرتك ووقّف أول ما رجليك تبقى على خط جسمك.',
    en: 'Swinging the legs, or arching the lower back to lift them higher. Squeeze your glutes and stop once your legs are in line with your body.',
  },
  superman: {
    ar: 'تنتر جسمك لأعلى حتة تقدر عليها، أو ترفع راسك فرقبتك تتني لورا. اطلع شوية بالراحة وعينك على الأرض.',
    en: 'Jerking up as high as you can, or lifting the head so that the neck bends back. Rise slowly and only a little, eyes on the floor.',
  },
  oblique_crunch: {
    ar: 'تشد رقبتك بإيدك، أو تحرّك كوعك بس ناحية الركبة. كتفك نفسه هو اللي يطلع ويلف، بعضلات جنبك.',
    en: 'Pulling on the neck, or moving only the elbow towards the knee. Let your waist lift and turn the whole shoulder.',
  },
  heel_touch: {
    ar: 'تلزق دقنك في صدرك، أو تمد إيدك وجسمك ثابت. ميّل من وسطك لحد ما ضلوعك تقرب من حوضك.',
    en: 'Tucking the chin hard, or reaching with the arm while the body stays still. Bend at the waist until your ribs move towards your hip.',
  },
  reverse_crunch: {
    ar: 'تمرجح رجليك عشان حوضك يطلع، أو ترميهم في النزول فضهرك يتقوس. لف حوضك لفوق ببطنك ونزّله بالراحة.',
    en: 'Swinging the legs to throw the hips up, or dropping them so that the back arches. Curl your hips up with your abs and lower them slowly.',
  },
};
