import type { LocalizedText } from '@velmo/contracts';
import type { MovementPattern } from '@velmo/exercise-catalog/making';

/** What usually goes wrong in a movement. */
export const PATTERN_MISTAKES: Readonly<Partial<Record<MovementPattern, LocalizedText>>> = {
  care_drill: {
    ar: 'تكمّل والألم بيزيد، أو تستعجل، أو تكتم نفسك.',
    en: 'Pushing on while pain builds, rushing, or holding your breath.',
  },
  squat: {
    ar: 'كعبك يترفع، أو توازنك يضيع، أو تنزل أكتر من اللي تقدر تتحكم فيه.',
    en: 'Lifting the heels, losing balance or descending beyond your controlled range.',
  },
  hinge: {
    ar: 'تتني ضهرك بدل ما تزق حوضك لورا، أو الوزن يبعد عن جسمك.',
    en: 'Bending through the back instead of hinging at the hips, or letting the load drift away.',
  },
  horizontal_push: {
    ar: 'الوزن بيرتد، أو كتفك مش ثابت، أو الوزن أتقل من إنك تنزّله بتحكم.',
    en: "Bouncing the weight, losing shoulder stability or using a load you can't lower under control.",
  },
  vertical_push: {
    ar: 'تقوّس ضهرك عشان ترفع وزن أكبر، أو تفتح كوعك على الجناب خالص، أو تكمّل وكتفك بيوجعك. خلّي كوعك لقدام شوية.',
    en: 'Overarching the back to lift more, flaring the elbows straight out to the sides, or forcing the shoulder through a painful range. Keep the elbows slightly forward.',
  },
  horizontal_pull: {
    ar: 'ترمي جسمك وتنتر الوزن بدل ما تسحبه بتحكم.',
    en: 'Throwing the torso and jerking the weight instead of pulling under control.',
  },
  vertical_pull: {
    ar: 'تتمرجح، أو تسحب ورا رقبتك، أو ترجع من غير تحكم.',
    en: 'Swinging, pulling behind the neck or losing control on the return.',
  },
  elbow_flexion: {
    ar: 'تمرجح جسمك أو تحرّك كوعك عشان ترفع أكتر، بدل ما تتني كوعك بتحكم.',
    en: 'Swinging the torso or moving the elbow to lift more instead of curling under control.',
  },
  elbow_extension: {
    ar: 'تمرجح كتفك، أو تقفل كوعك بعنف، أو تسيب الوزن يرجع بسرعة.',
    en: 'Swinging through the shoulder, snapping the elbow straight or letting the weight return quickly.',
  },
  lunge: {
    ar: 'خطوتك ضيقة فتوازنك يضيع، أو تحمّل على رجلك في وضع بيوجع ركبتك.',
    en: 'A stance so narrow that balance is lost, or loading the leg through a painful knee position.',
  },
  knee_extension: {
    ar: 'ترمي الوزن، أو جسمك يتهز، أو تقفل ركبتك بعنف. لو على جهاز، اظبط محوره مع ركبتك.',
    en: 'Throwing the weight, losing body control or snapping the knee straight. On a machine, align its pivot with your knee.',
  },
  knee_flexion: {
    ar: 'تهز حوضك أو تقوّس ضهرك عشان تكمّل العدّة، أو ترجع من غير تحكم. لو على جهاز، خليك ثابت على المسند.',
    en: 'Shifting the hips, arching the back to finish a rep or losing control on the return. On a machine, stay supported against the pad.',
  },
  plantar_flexion: {
    ar: 'تنط بدل ما ترفع بتحكم، أو تكمّل وكاحلك بيوجعك.',
    en: 'Bouncing instead of lifting under control, or forcing a painful ankle range.',
  },
  carry: {
    ar: 'تمشي في طريق مش فاضي، أو تشيل وزن ما يخليكش تمشي ثابت وطبيعي.',
    en: 'Walking through obstacles or carrying a load that disrupts a steady torso and normal steps.',
  },
  anti_extension: {
    ar: 'ضهرك يتقوّس أو وسطك يقع. خلّي ضلوعك لتحت ووقّف أول ما الوضع يبوظ.',
    en: 'Letting the lower back arch or the hips sag. Keep the ribs down and stop as soon as the position breaks.',
  },
  anti_lateral_flexion: {
    ar: 'حوضك ينزل أو جسمك يلف لقدام. خلّي كوعك تحت كتفك، وناحيتين حوضك فوق بعض.',
    en: 'Letting the hips drop or the body roll forward. Keep the elbow under the shoulder and the hips stacked.',
  },
  anti_rotation: {
    ar: 'حوضك أو كتافك يلفوا مع الشد. خلّيهم ثابتين، ودراعك بس هو اللي يتحرك.',
    en: 'Letting the hips or shoulders twist with the pull. Keep them square; only the arms move.',
  },
  trunk_flexion: {
    ar: 'تشد رقبتك بإيدك أو تتمرجح عشان تطلع. اطلع ببطنك في مدى صغير وبتحكم.',
    en: 'Pulling on the neck or swinging up. Curl up with the abs through a small, controlled range.',
  },
  trunk_rotation: {
    ar: 'تلف من أسفل ضهرك بعنف. لف بحوضك وضلوعك، وبتحكم.',
    en: 'Twisting from the lower back with momentum. Rotate through the hips and ribs, under control.',
  },
  trunk_lateral_flexion: {
    ar: 'تميل لقدام أو لورا بدل الجنب، أو الوزن يشد جسمك بالعافية.',
    en: 'Leaning forward or back instead of straight to the side, or using a load that drags the torso.',
  },
  trunk_extension: {
    ar: 'ترمي جسمك لورا، أو تقوّس ضهرك بعد ما جسمك يبقى مستقيم.',
    en: 'Throwing the torso back or arching past a straight line.',
  },
  hip_extension: {
    ar: 'تكمّل الحركة بتقويس ضهرك بدل ما تعصر مؤخرتك. زق بكعبك وخلّي ضلوعك لتحت.',
    en: 'Finishing by arching the lower back instead of squeezing the glutes. Drive through the heels and keep the ribs down.',
  },
  hip_abduction: {
    ar: 'تلف حوضك أو تميل عشان ترفع رجلك أعلى. ارفعها بس على قد ما حوضك يفضل ثابت.',
    en: 'Rolling the pelvis or leaning to lift the leg higher. Lift only as far as the pelvis stays still.',
  },
  hip_adduction: {
    ar: 'ترمي الوزن، أو تفتح رجلك أوسع من اللي يريّح فخدك من جوه.',
    en: 'Throwing the weight or opening the legs wider than a comfortable inner-thigh range.',
  },
  hip_flexion: {
    ar: 'تتمرجح أو تقوّس أسفل ضهرك عشان ترفع رجلك. ثبّت جسمك، ولو الحركة فيها لف الحوض لفوق اعمله بتحكم.',
    en: 'Swinging or arching the lower back to lift the legs. Keep the trunk controlled; if the variation includes a pelvic curl, perform it deliberately.',
  },
  dip: {
    ar: 'تنزل بعد ما كتفك من قدام يبدأ يوجعك، أو كتافك تلف لقدام.',
    en: 'Going deeper than where the front of the shoulder pinches, or letting the shoulders roll forward.',
  },
  horizontal_adduction: {
    ar: 'تتني كوعك فتبقى زقة مش ضمة، أو تفتح دراعك لحد ما كتفك يوجعك.',
    en: 'Turning the fly into a press by bending the elbows, or opening into a painful shoulder range.',
  },
  horizontal_abduction: {
    ar: 'تسحب بضهرك وتتمرجح بدل ما تشتغل بكتفك الخلفي بتحكم.',
    en: 'Swinging the torso instead of moving through the rear shoulder under control.',
  },
  shoulder_abduction: {
    ar: 'ترفع كتافك لودانك أو تتمرجح عشان ترفع وزن أكبر.',
    en: 'Shrugging towards the ears or swinging to lift more weight.',
  },
  shoulder_flexion: {
    ar: 'تقوّس ضهرك أو تتمرجح عشان ترفع دراعك.',
    en: 'Arching the back or swinging to raise the arm.',
  },
  shoulder_extension: {
    ar: 'تتني كوعك فتبقى سحب، أو ترمي جسمك لقدام.',
    en: 'Bending the elbows into a row, or throwing the torso forward.',
  },
  jump: {
    ar: 'تنزل على الأرض جامد أو ركبك داخلة لجوه. انزل بهدوء واتني حوضك وركبك مع النزلة، حسب نوع النطة.',
    en: 'Landing stiffly or with knees collapsing inward. Land softly and bend hips and knees to absorb the landing as the jump requires.',
  },
  wrist_flexion: {
    ar: 'تحرّك دراعك كله، أو الوزن يتني رسغك لحد ما يوجعك.',
    en: 'Moving the whole arm, or using a load that forces the wrist into a painful range.',
  },
  wrist_extension: {
    ar: 'تحرّك دراعك كله، أو الوزن يتني رسغك لحد ما يوجعك.',
    en: 'Moving the whole arm, or using a load that forces the wrist into a painful range.',
  },
  scapular_elevation: {
    ar: 'تلف كتافك، أو تتني كوعك عشان تسحب، أو تمد راسك لقدام.',
    en: 'Rolling the shoulders, bending the elbows to pull, or jutting the head forward.',
  },
  scapular_depression: {
    ar: 'تتني كوعك فتبقى عقلة، أو تتمرجح. الحركة صغيرة من لوح كتفك بس ودراعك مفرود.',
    en: 'Bending the elbows into a pull-up or swinging. It is a small shoulder-blade movement with straight arms.',
  },
  dorsiflexion: {
    ar: 'ترفع كعبك أو تميل لقدام بدل ما ترفع مشط رجلك من الكاحل.',
    en: 'Lifting the heels or leaning forward instead of raising the forefoot from the ankle.',
  },
  locomotion: {
    ar: 'تبدأ أسرع من إيقاع تقدر تتكلم فيه، أو تتسند على المقابض، أو تاخد خطوة طويلة وتخبط بكعبك.',
    en: 'Starting faster than a talking pace, leaning on the handrails, or overstriding with a hard heel strike.',
  },
  cycling: {
    ar: 'الكرسي واطي أو عالي زيادة، أو المقاومة تقيلة لدرجة إن جسمك بيتهز، أو تبدأ بسرعة من غير تسخين.',
    en: 'A seat set too low or too high, resistance so heavy you rock your body, or starting hard without a warm-up.',
  },
  rowing: {
    ar: 'تسحب بدراعك قبل ما رجلك تزق، أو تدوّر ضهرك في أول السحبة، أو ترجع لقدام بسرعة.',
    en: 'Pulling with the arms before the legs drive, rounding the back at the catch, or rushing forward on the recovery.',
  },
  conditioning: {
    ar: 'تكمّل عشان العدد أو الوقت وأداؤك باظ. هدّي الإيقاع أو صغّر الحركة أول ما ده يحصل.',
    en: 'Chasing the count or the clock after form breaks down. Slow the rhythm or scale the movement as soon as it does.',
  },
  balance: {
    ar: 'تقفل ركبة الرجل اللي واقف عليها، أو تكتم نفسك، أو تسيب المسند قبل ما تثبت.',
    en: 'Locking the standing knee, holding your breath, or letting go of the support before you are steady.',
  },
  balance_drill: {
    ar: 'تقفل ركبة الرجل اللي واقف عليها، أو تكتم نفسك، أو تتمرن من غير مسند قريب منك.',
    en: 'Locking the standing knee, holding your breath, or practising without support within reach.',
  },
  dynamic_warmup: {
    ar: 'ترمي جسمك لآخر المدى بسرعة بدل ما توسّعه واحدة واحدة.',
    en: 'Flinging into end range instead of building the range gradually.',
  },
  static_stretch: {
    ar: 'تنط في الإطالة، أو تزق لحد الألم بدل شد خفيف، أو تكتم نفسك.',
    en: 'Bouncing, pushing into pain instead of a mild stretch, or holding your breath.',
  },
  mobility_flow: {
    ar: 'تتحرك بسرعة فمفاصل تانية تشتغل بدل المفصل اللي بتشتغل عليه.',
    en: 'Moving fast and letting other joints compensate for the one you are working on.',
  },
};
