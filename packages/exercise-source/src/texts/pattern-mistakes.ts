import type { LocalizedText } from '@velmo/contracts';
import type { MovementPattern } from '@velmo/exercise-catalog/making';

/** What usually goes wrong in a movement. */
export const PATTERN_MISTAKES: Readonly<Partial<Record<MovementPattern, LocalizedText>>> = {
  care_drill: {
    ar: 'إنك تكمّل والألم بيزيد، أو تستعجل، أو تكتم نفسك. هنا الأصغر والأبطأ أحسن.',
    en: 'Pushing on while pain builds, rushing, or holding your breath. Smaller and slower is better here.',
  },
  squat: {
    ar: 'رفع الكعب أو فقدان التوازن أو النزول أبعد من مدى تقدر تتحكم فيه.',
    en: 'Lifting the heels, losing balance or descending beyond your controlled range.',
  },
  hinge: {
    ar: 'تحويل الحركة لتني من الضهر بدل دفع الحوض لورا، أو إبعاد الحمل عن الجسم.',
    en: 'Bending through the back instead of hinging at the hips, or letting the load drift away.',
  },
  horizontal_push: {
    ar: 'ارتداد الوزن، أو فقدان ثبات الكتف، أو وزن يمنع الرجوع بتحكم.',
    en: "Bouncing the weight, losing shoulder stability or using a load you can't lower under control.",
  },
  vertical_push: {
    ar: 'تقويس الضهر عشان ترفع وزن أكبر، أو فتح الكوع على الجناب بالكامل، أو ضغط الكتف في مدى بيوجع. خلّي الكوع لقدام شوية.',
    en: 'Overarching the back to lift more, flaring the elbows straight out to the sides, or forcing the shoulder through a painful range. Keep the elbows slightly forward.',
  },
  horizontal_pull: {
    ar: 'الرمي بالجسم وسحب الوزن بالاندفاع بدل حركة متحكم فيها.',
    en: 'Throwing the torso and jerking the weight instead of pulling under control.',
  },
  vertical_pull: {
    ar: 'المرجحة أو السحب ورا الرقبة أو فقدان التحكم في الرجوع.',
    en: 'Swinging, pulling behind the neck or losing control on the return.',
  },
  elbow_flexion: {
    ar: 'مرجحة الجسم وتحريك الكوع عشان تزوّد الوزن بدل تني الكوع بتحكم.',
    en: 'Swinging the torso or moving the elbow to lift more instead of curling under control.',
  },
  elbow_extension: {
    ar: 'مرجحة الكتف أو قفل الكوع بعنف أو ترك الوزن يرجع بسرعة.',
    en: 'Swinging through the shoulder, snapping the elbow straight or letting the weight return quickly.',
  },
  lunge: {
    ar: 'خطوة ضيقة تسبب فقدان التوازن أو تحميل الرجل في اتجاه بيوجع الركبة.',
    en: 'A stance so narrow that balance is lost, or loading the leg through a painful knee position.',
  },
  knee_extension: {
    ar: 'رمي الوزن أو فقدان ثبات الجسم وقفل الركبة بعنف. لو بتستخدم جهاز، ظبط محوره مع مفصل الركبة.',
    en: 'Throwing the weight, losing body control or snapping the knee straight. On a machine, align its pivot with your knee.',
  },
  knee_flexion: {
    ar: 'هز الحوض أو تقويس الضهر عشان تكمّل العدّة، أو فقدان التحكم في الرجوع. لو بتستخدم جهاز، خليك ثابت على السند.',
    en: 'Shifting the hips, arching the back to finish a rep or losing control on the return. On a machine, stay supported against the pad.',
  },
  plantar_flexion: {
    ar: 'النط بدل الرفع بتحكم أو استخدام مدى بيسبب ألم في الكاحل.',
    en: 'Bouncing instead of lifting under control, or forcing a painful ankle range.',
  },
  carry: {
    ar: 'المشي في مسار مش فاضي أو حمل وزن يمنع ثبات الجسم والمشي الطبيعي.',
    en: 'Walking through obstacles or carrying a load that disrupts a steady torso and normal steps.',
  },
  anti_extension: {
    ar: 'إن ضهرك يتقوس أو وسطك يقع. خلّي الضلوع لتحت ووقّف أول ما الشكل يبوظ.',
    en: 'Letting the lower back arch or the hips sag. Keep the ribs down and stop as soon as the position breaks.',
  },
  anti_lateral_flexion: {
    ar: 'إن الحوض ينزل أو الجسم يلف لقدام. الكوع تحت الكتف والحوض فوق بعض.',
    en: 'Letting the hips drop or the body roll forward. Keep the elbow under the shoulder and the hips stacked.',
  },
  anti_rotation: {
    ar: 'إن الحوض أو الكتف يلفوا مع الشد. خلّيهم متوازيين، والدراع بس هو اللي يتحرك.',
    en: 'Letting the hips or shoulders twist with the pull. Keep them square; only the arms move.',
  },
  trunk_flexion: {
    ar: 'شد الرقبة بالإيد أو المرجحة عشان تطلع. اطلع بعضلات البطن في مدى صغير متحكم فيه.',
    en: 'Pulling on the neck or swinging up. Curl up with the abs through a small, controlled range.',
  },
  trunk_rotation: {
    ar: 'اللف من أسفل الضهر بالاندفاع. اللف يطلع من الحوض والضلوع، والحركة متحكم فيها.',
    en: 'Twisting from the lower back with momentum. Rotate through the hips and ribs, under control.',
  },
  trunk_lateral_flexion: {
    ar: 'الميل لقدام أو لورا بدل الميل للجنب، أو استخدام وزن يشد الجسم بالعافية.',
    en: 'Leaning forward or back instead of straight to the side, or using a load that drags the torso.',
  },
  trunk_extension: {
    ar: 'رمي الجسم لورا، أو تقويس الضهر بعد ما جسمك يبقى مستقيم.',
    en: 'Throwing the torso back or arching past a straight line.',
  },
  hip_extension: {
    ar: 'إنك تكمّل الحركة بتقويس الضهر بدل عصر المؤخرة. ادفع بالكعب وخلّي الضلوع لتحت.',
    en: 'Finishing by arching the lower back instead of squeezing the glutes. Drive through the heels and keep the ribs down.',
  },
  hip_abduction: {
    ar: 'لف الحوض أو الميل عشان ترفع الرجل أعلى. ارفع بس لحد ما الحوض يفضل ثابت.',
    en: 'Rolling the pelvis or leaning to lift the leg higher. Lift only as far as the pelvis stays still.',
  },
  hip_adduction: {
    ar: 'رمي الوزن أو فتح الرجل أوسع من مدى مريح للفخد الداخلي.',
    en: 'Throwing the weight or opening the legs wider than a comfortable inner-thigh range.',
  },
  hip_flexion: {
    ar: 'المرجحة أو تقويس أسفل الضهر عشان ترفع الرجل. ثبّت الجذع، ولو النسخة فيها لف الحوض لفوق اعمله بتحكم.',
    en: 'Swinging or arching the lower back to lift the legs. Keep the trunk controlled; if the variation includes a pelvic curl, perform it deliberately.',
  },
  dip: {
    ar: 'النزول أبعد من مكان ما مقدمة الكتف تبدأ توجع، أو هبوط الكتف لقدام.',
    en: 'Going deeper than where the front of the shoulder pinches, or letting the shoulders roll forward.',
  },
  horizontal_adduction: {
    ar: 'تحويل الفلاي لضغط بتني الكوع، أو فتح الدراع لمدى بيوجع الكتف.',
    en: 'Turning the fly into a press by bending the elbows, or opening into a painful shoulder range.',
  },
  horizontal_abduction: {
    ar: 'السحب بالضهر والمرجحة بدل حركة الكتف الخلفي المتحكم فيها.',
    en: 'Swinging the torso instead of moving through the rear shoulder under control.',
  },
  shoulder_abduction: {
    ar: 'هز الكتف لفوق ناحية الودن أو المرجحة عشان ترفع وزن أكبر.',
    en: 'Shrugging towards the ears or swinging to lift more weight.',
  },
  shoulder_flexion: {
    ar: 'تقويس الضهر أو المرجحة عشان ترفع الدراع.',
    en: 'Arching the back or swinging to raise the arm.',
  },
  shoulder_extension: {
    ar: 'تني الكوع وتحويلها لسحب، أو رمي الجسم لقدام.',
    en: 'Bending the elbows into a row, or throwing the torso forward.',
  },
  jump: {
    ar: 'الهبوط جامد أو بركب داخلة لجوه. اهبط بهدوء واتني الحوض والركب عشان تمتص الهبوط، حسب نوع النطة.',
    en: 'Landing stiffly or with knees collapsing inward. Land softly and bend hips and knees to absorb the landing as the jump requires.',
  },
  wrist_flexion: {
    ar: 'تحريك الدراع كله، أو وزن بيتني الرسغ لحد ما يوجع.',
    en: 'Moving the whole arm, or using a load that forces the wrist into a painful range.',
  },
  wrist_extension: {
    ar: 'تحريك الدراع كله، أو وزن بيتني الرسغ لحد ما يوجع.',
    en: 'Moving the whole arm, or using a load that forces the wrist into a painful range.',
  },
  scapular_elevation: {
    ar: 'لف الكتف، أو تني الكوع عشان تسحب، أو مد الراس لقدام.',
    en: 'Rolling the shoulders, bending the elbows to pull, or jutting the head forward.',
  },
  scapular_depression: {
    ar: 'تني الكوع وتحويلها لعقلة، أو المرجحة. الحركة صغيرة من لوح الكتف بس والدراع مفرود.',
    en: 'Bending the elbows into a pull-up or swinging. It is a small shoulder-blade movement with straight arms.',
  },
  dorsiflexion: {
    ar: 'رفع الكعب من الأرض أو الميل لقدام بدل رفع مشط القدم من الكاحل.',
    en: 'Lifting the heels or leaning forward instead of raising the forefoot from the ankle.',
  },
  locomotion: {
    ar: 'إنك تبدأ أسرع من إيقاع تقدر تتكلم فيه، أو تمسك المقابض وتتسند عليها، أو تاخد خطوة طويلة وتخبط بالكعب.',
    en: 'Starting faster than a talking pace, leaning on the handrails, or overstriding with a hard heel strike.',
  },
  cycling: {
    ar: 'كرسي واطي أو عالي زيادة، أو مقاومة تقيلة بتخليك تهز جسمك، أو إنك تبدأ بسرعة من غير تسخين.',
    en: 'A seat set too low or too high, resistance so heavy you rock your body, or starting hard without a warm-up.',
  },
  rowing: {
    ar: 'السحب بالدراع قبل الرجل، أو تقويس الضهر في أول السحبة، أو الرجوع بسرعة لقدام.',
    en: 'Pulling with the arms before the legs drive, rounding the back at the catch, or rushing forward on the recovery.',
  },
  conditioning: {
    ar: 'إنك تكمّل والشكل باظ عشان العدد أو الوقت. هدّي الإيقاع أو صغّر الحركة أول ما الشكل يبوظ.',
    en: 'Chasing the count or the clock after form breaks down. Slow the rhythm or scale the movement as soon as it does.',
  },
  balance: {
    ar: 'قفل ركبة الرجل اللي واقف عليها، أو حبس النفس، أو إنك تسيب المسند قبل ما تثبت.',
    en: 'Locking the standing knee, holding your breath, or letting go of the support before you are steady.',
  },
  balance_drill: {
    ar: 'قفل ركبة الرجل اللي واقف عليها، أو حبس النفس، أو التمرين من غير مسند قريب منك.',
    en: 'Locking the standing knee, holding your breath, or practising without support within reach.',
  },
  dynamic_warmup: {
    ar: 'رمي الجسم لآخر المدى بسرعة بدل ما توسّع المدى واحدة واحدة.',
    en: 'Flinging into end range instead of building the range gradually.',
  },
  static_stretch: {
    ar: 'النط في الإطالة، أو الضغط لحد الألم بدل شد خفيف، أو حبس النفس.',
    en: 'Bouncing, pushing into pain instead of a mild stretch, or holding your breath.',
  },
  mobility_flow: {
    ar: 'الحركة بسرعة وإن مفاصل تانية تعوّض بدل المفصل اللي بتشتغل عليه.',
    en: 'Moving fast and letting other joints compensate for the one you are working on.',
  },
};
