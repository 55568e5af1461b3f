/**
 * The Standard Arabic of the steps, mistakes and tips of exercises, by their English. A function, so that a phone builds
 * the table only when somebody reads one of them in Standard Arabic.
 */
export const movementTexts = (): Readonly<Record<string, string>> => ({
  'Push off your bent leg to return to the middle. Repeat on the other side.':
    'ادفع بساقك المثنية وارجع إلى المنتصف. كرر على الجانب الآخر.',
  'Let the platform come back slowly until you feel a stretch in your calf. Leave the safety stops in place.':
    'ارجع ببطء حتى تشعر بشد في السمانة، وأبقِ مساند الأمان في مكانها.',
  'Put the ball of one foot on the edge of a steady step, lean forward and rest your hands on something steady.':
    'ضع مشط قدم واحدة على حافة درجة ثابتة، ثم انحنِ إلى الأمام وأسند يديك إلى شيء ثابت.',
  'Lie on your back with your knees bent and your arms stretched out past your head. Put your feet under something firm if needed.':
    'استلقِ على ظهرك وركبتاك مثنيتان وذراعاك ممدودتان خلف رأسك، وثبّت قدميك إن احتجت.',
  'Lie on your back with your knees bent and your hands on your chest. Put your feet under something firm if needed.':
    'استلقِ على ظهرك وركبتاك مثنيتان ويداك على صدرك، وثبّت قدميك إن احتجت.',
  'Straighten your arm again without letting your elbow move out to the side.':
    'افرد ذراعك من جديد دون أن يتجه مرفقك إلى الخارج.',
  'Turn your palm down just as slowly. Do all your reps with one arm, then switch.':
    'أدر كفك إلى أسفل بالبطء نفسه. أكمل تكرارات إحدى الذراعين ثم بدّل.',
  'Straighten your elbow just as slowly, without forcing it at the end. Do all your reps with one arm, then switch.':
    'افرد مرفقك بالبطء نفسه دون أن تضغط عليه في آخر الحركة. أكمل تكرارات إحدى الذراعين ثم بدّل.',
  'Slowly bend your elbow again, with your upper arm close to your head.':
    'اثنِ مرفقك ببطء مجددًا وهو قريب من رأسك.',
  'Stand with your back and shoulders against the pads and your feet close together.':
    'أسند ظهرك وكتفيك إلى المساند وقدماك متقاربتان.',
  'Push up with the front leg. Finish one side, then switch.':
    'ادفع الأرض بالساق الأمامية لترتفع. أكمل تكرارات أحد الجانبين ثم بدّل.',
  'Raise the dumbbells above your chest, then open your arms to the sides in a wide arc, with your elbows slightly bent.':
    'ارفع الدمبلين فوق صدرك، ثم افتح ذراعيك إلى الجانبين في قوس واسع ومرفقاك مثنيان قليلًا.',
  'Straighten your arm fully.': 'افرد ذراعك تمامًا.',
  'Lower the dumbbells slowly, keeping your neck relaxed.': 'أنزل الدمبلين ببطء ورقبتك مسترخية.',
  'Put your hands on a steady bench or box and keep your body in one straight line.':
    'ضع يديك على مقعد أو صندوق ثابت وافرد جسمك على خط واحد.',
  'Bend your arm again slowly without letting your elbow drop.': 'ارجع ببطء دون أن يهبط مرفقك.',
  'Put the soles of your feet together and let your knees drop out to the sides.':
    'ضم باطن إحدى قدميك إلى باطن الأخرى وافتح ركبتيك.',
  'Lower the bar slowly until your arms are straight, keeping your back flat and still.':
    'أنزل البار ببطء حتى تستقيم ذراعاك، وظهرك ثابت ومستقيم.',
  'Push through your front heel to come up.': 'ادفع الأرض بكعب قدمك الأمامية وانهض.',
  'Lean back on an incline bench and hold the dumbbells above your chest with straight arms.':
    'أسند ظهرك إلى مقعد مائل وارفع الدمبلين فوق صدرك وذراعاك مفرودتان.',
  'Breathe out as you lift your shoulders slightly off the floor, and lower them slowly without pulling on your neck.':
    'ازفر وارفع كتفيك قليلًا عن الأرض، وانزل ببطء دون أن تشد رقبتك.',
  'Open your top arm behind you and follow it with your eyes.': 'افتح ذراعك العليا خلفك وعيناك تتبعانها.',
  'Push your hips back and let your chest come down between your arms.':
    'أرجع حوضك إلى الخلف واترك صدرك يهبط بين ذراعيك.',
  'Raise your left arm and bend your elbow so that your hand drops behind your head.':
    'ارفع ذراعك اليسرى واثنِها حتى تنزل يدك خلف رأسك.',
  'Raise your right arm and bend your elbow so that your hand drops behind your head.':
    'ارفع ذراعك اليمنى واثنِها حتى تنزل يدك خلف رأسك.',
  'Stand with a hand on a wall, and put the balls of your feet on a steady edge if you want your heels to go lower.':
    'قف ويدك على حائط، وضَعْ مشطي قدميك على حافة ثابتة إن أردت أن ينزل كعباك أكثر.',
  'Bend your knees and catch the kettlebells with your arms straight overhead, then stand up. Learn this with a light weight.':
    'انزل تحت الوزنين وذراعاك مفرودتان فوق رأسك، ثم انهض. تعلّم هذا التمرين بوزن خفيف.',
  'Put both hands on the floor at shoulder width and keep your body in one straight line from head to heels.':
    'ضع كلتا يديك على الأرض بعرض كتفيك، وافرد جسمك على خط واحد من رأسك إلى كعبيك.',
  'Lower your chest and push up, then lift one hand off the floor for a moment.':
    'أنزل صدرك ثم ادفع جسمك إلى أعلى، وارفع يدًا واحدة عن الأرض لحظة.',
  'Clear the path ahead, then lift a weight in each hand from the floor with bent knees and a flat back.':
    'أخلِ الطريق أمامك، ثم ارفع وزنًا في كل يد عن الأرض وركبتاك مثنيتان وظهرك مستقيم.',
  'Set the bench to about 30 degrees and the safety arms just below your chest when you lie back, or have someone beside you who can help.':
    'اضبط المقعد على ميل ٣٠ درجة تقريبًا وحواجز الأمان تحت مستوى صدرك بقليل، أو استعن بمساعد يقف بجانبك.',
  'Put a small cushion on the floor about 20 cm from the wall and your hands on either side of it, shoulder-width apart, then kick up to a handstand with your heels resting on the wall.':
    'ضع وسادة صغيرة على الأرض على بعد ٢٠ سم تقريبًا من الحائط، ويديك على جانبيها بعرض كتفيك، ثم اصعد إلى الوقوف على اليدين وكعباك مستندان إلى الحائط.',
  'Stand with the bar on your shoulders and your elbows pointing forward.':
    'قف والبار على كتفيك ومرفقاك إلى الأمام.',
  'Bend your knee slowly towards your chest without letting your hips lift off the seat.':
    'اثنِ ركبتك ببطء نحو صدرك دون أن يرتفع حوضك.',
  'Let the handle go back slowly until your arm is straight, keeping your chest up.':
    'أعد المقبض ببطء حتى تستقيم ذراعك، وصدرك ما زال مرفوعًا.',
  'Push yourself up on a single bar at waist height until your arms are straight.':
    'ارفع جسمك على بار واحد في مستوى خصرك حتى تستقيم ذراعاك.',
  'Stand with your feet wide and your toes turned out, holding one dumbbell in front of you in both hands.':
    'قف وقدماك متباعدتان وأصابعهما إلى الخارج، وأمسك دمبلًا واحدًا أمامك بكلتا يديك.',
  'Keep your back flat, push your hips back and let the dumbbell pass between your legs.':
    'أرجع حوضك إلى الخلف وظهرك مستقيم، ودع الدمبل يمر بين ساقيك.',
  'Drive your hips forward and squeeze your glutes until you stand tall. Your arms only hold the dumbbell.':
    'ادفع حوضك إلى الأمام وشد مؤخرتك حتى تقف مستقيمًا، دون أن تسحب الدمبل بذراعيك.',
  'Start with 5 minutes of gentle jogging.': 'ابدأ بجري خفيف ٥ دقائق.',
  'With each step, lift your heel behind you, bring the knee forward and set the foot down under you, as if pedalling.':
    'في كل خطوة ارفع كعبك خلفك، ثم قدّم ركبتك وأنزل قدمك تحتك، كأنك تركب دراجة.',
  'Stand with your feet hip-width apart and a dumbbell beside each shoulder.':
    'قف وقدماك بعرض حوضك، وفي كل يد دمبل بجانب كتفك.',
  'Keep your belly tight and lower the dumbbells slowly along the same arc.':
    'أنزل الدمبلين ببطء في القوس نفسه وبطنك مشدود.',
  'Warm up your wrists and get into a push-up position on a soft floor.':
    'بعد إحماء رسغيك، اتخذ وضع الضغط على أرض لينة.',
  'Lower your chest slowly, then push so hard that your feet and hands leave the floor, and stretch your arms forward.':
    'أنزل صدرك ببطء، ثم ادفع بقوة حتى تترك قدماك ويداك الأرض، ومُدّ ذراعيك إلى الأمام.',
  "Bring your hands back under your shoulders and land with your elbows slightly bent. Don't try this until you can do explosive push-ups.":
    'أعد يديك تحت كتفيك واهبط على كفّيك ومرفقاك مثنيان قليلًا. لا تبدأ هذا التمرين قبل أن تتقن الضغط الانفجاري.',
  'Dig your heels into the floor as if to pull them towards you, and sit up slowly.':
    'اضغط بكعبيك على الأرض كأنك تسحبهما نحوك، وارتفع ببطء حتى تجلس.',
  'Roll down slowly with your heels still pressed down.': 'انزل ببطء وكعباك ما زالا يضغطان على الأرض.',
  'Stand with your feet wide, the kettlebell overhead on a straight arm and your free hand behind your back.':
    'قف وقدماك متباعدتان والكيتلبل فوق رأسك، وذراعك مفرودة، ويدك الحرة خلف ظهرك.',
  'Watch the kettlebell, push your hips towards the arm that holds it and lower your torso to the other side.':
    'انظر إلى الكيتلبل، وادفع حوضك نحو الذراع التي تحمله، وأنزل جذعك إلى الجانب الآخر.',
  'Stand with your knees slightly bent and your feet hip-width apart, with a band around your thighs if you have one.':
    'ضع حبل مقاومة حول فخذيك إن كان لديك، وقف وركبتاك مثنيتان قليلًا وقدماك بعرض حوضك.',
  'Walk in wide steps, putting each foot forward and out to the side.':
    'امشِ بخطوات واسعة، وانقل كل قدم إلى الأمام وإلى الخارج.',
  'Keep your knees apart throughout. After a few steps, walk backwards the same way.':
    'أبقِ ركبتيك متباعدتين طوال الوقت. بعد بضع خطوات ارجع إلى الخلف بالطريقة نفسها.',
  'Lie on your back with your knees bent and your hands behind your head.':
    'استلقِ على ظهرك وركبتاك مثنيتان ويداك خلف رأسك.',
  'Get into a push-up position with straight arms.': 'اتخذ وضع الضغط وذراعاك مفرودتان.',
  'Get into a push-up position with your body in one line, and have somebody put a weight plate on your upper back.':
    'اتخذ وضع الضغط وجسمك على خط واحد، واطلب من شخص آخر أن يضع قرصًا على أعلى ظهرك.',
  'Roll up only three quarters of the way, without pulling on your neck.':
    'ارتفع ثلاثة أرباع المسافة فقط، دون أن تشد رقبتك.',
  'Pull the dumbbells to your waist and bring your shoulder blades together.':
    'اسحب الدمبلين إلى خصرك وضم لوحي كتفيك.',
  'Set the seat so that the handle is above your shoulder, rest your chest against the pad and take the handle in one hand.':
    'اضبط المقعد بحيث يكون المقبض أعلى من كتفك، وأسند صدرك إلى المسند وأمسك المقبض بيد واحدة.',
  'Pull your elbow down and back without turning your body.':
    'اسحب مرفقك إلى أسفل وإلى الخلف دون أن يلتف جسمك.',
  'Hold the medicine ball at your chest, with enough space in front of you to run.':
    'قف والكرة الطبية عند صدرك وأمامك مساحة خالية.',
  'Throw the ball forward from your chest with both hands, as far as you can.':
    'ارمِ الكرة بكلتا يديك من صدرك إلى الأمام، إلى أبعد ما تستطيع.',
  'Run after the ball at once, pick it up and repeat.': 'اركض خلف الكرة فورًا، والتقطها وكرر.',
  'Lie on your back with your arms by your sides and lift your straight legs just off the floor.':
    'استلقِ على ظهرك وذراعاك بجانبيك، وارفع ساقيك مفرودتين عن الأرض قليلًا.',
  'Stand with the pads of the machine on your shoulders and your hands loose by your sides.':
    'قف ومساند الجهاز على كتفيك، ويداك مرتخيتان بجانبك.',
  'Lift your shoulders straight up towards your ears, keeping your heels down.':
    'ارفع كتفيك إلى أعلى نحو أذنيك وكعباك على الأرض.',
  'Stand tall with enough room in front of you to skip forward.': 'قف مستقيمًا وأمامك مساحة للحركة.',
  'Hop lightly on one foot as your other knee comes up to hip height and the opposite arm swings forward.':
    'اقفز قفزة خفيفة على إحدى قدميك، وارفع الركبة الأخرى إلى مستوى حوضك والذراع المعاكسة لها إلى الأمام.',
  'Land softly on the ball of your foot, and switch legs with each hop.':
    'اهبط بهدوء على مشط قدمك، وبدّل الساق مع كل قفزة.',
  'Stand on a low, steady bench or box.': 'قف على مقعد أو صندوق منخفض وثابت.',
  'Step off the box, land on both feet in a squat and immediately jump straight up.':
    'انزل عن الصندوق بخطوة، واهبط على قدميك معًا في وضع القرفصاء، واقفز إلى أعلى فورًا.',
  'Land softly with your knees bent, then step up onto the box again without jumping.':
    'اهبط بهدوء وركبتاك مثنيتان، واصعد إلى الصندوق مجددًا دون قفز.',
  'Stand with your feet hip-width apart, holding a light stick at shoulder height with your hands a little wider than your shoulders.':
    'قف وقدماك بعرض حوضك، وأمسك عصا خفيفة أمام كتفيك بقبضة أوسع منهما قليلًا.',
  'Raise the stick until your arms are straight beside your ears.':
    'ارفع العصا حتى تستقيم ذراعاك بجانب أذنيك.',
  'Lower the stick slowly to your shoulders, with your belly tight and without arching your back.':
    'أنزل العصا ببطء إلى كتفيك، وبطنك مشدود دون أن تقوّس ظهرك.',
  'Stand tall at the machine and hold the handles with straight arms.':
    'قف مستقيمًا عند الجهاز وأمسك المقبضين وذراعاك مفرودتان.',
  'Stand with your back to a bench or box and hold on to something steady in front of you.':
    'قف وظهرك إلى مقعد أو صندوق، وأمسك بيديك شيئًا ثابتًا أمامك.',
  'Stand with your feet shoulder-width apart and the Smith bar on the back of your shoulders, a little lower than usual.':
    'قف وقدماك بعرض كتفيك، وبار السميث على كتفيك من الخلف، أسفل موضعه المعتاد بقليل.',
  'Stand with the bar on the front of your shoulders and your arms straight out in front of you.':
    'قف والبار على مقدمة كتفيك وذراعاك ممدودتان أمامك.',
  'Stand with a very light dumbbell in each hand in front of your thighs.':
    'قف وفي كل يد دمبل خفيف جدًا أمام فخذيك.',
  'Pull your elbows up to shoulder height, then turn your forearms up until the dumbbells are above your elbows.':
    'اسحب مرفقيك إلى مستوى كتفيك، ثم أدر ساعديك إلى أعلى حتى يصبح الدمبلان فوق مرفقيك.',
  'Press overhead until your arms are straight, then slowly go back the same way.':
    'ادفع الدمبلين إلى أعلى حتى تستقيم ذراعاك، ثم ارجع ببطء على المسار نفسه.',
  'Open your elbows to the sides as you press up, and stop before your arms are straight.':
    'افتح مرفقيك إلى الجانبين وأنت تدفع الدمبلين إلى أعلى، وتوقف قبل أن تستقيم ذراعاك.',
  'Stand with the dumbbells just outside your shoulders, your elbows by your sides and your forearms opened out, so that your arms make a W.':
    'قف والدمبلان بجانب كتفيك من الخارج، ومرفقاك بجانب جسمك وساعداك مفتوحان إلى الخارج مثل حرف W.',
  'Press the dumbbells up and slightly out until your arms are straight.':
    'ادفع الدمبلين إلى أعلى وإلى الخارج قليلًا حتى تستقيم ذراعاك.',
  'Lower the dumbbells slowly until your elbows are back by your sides.':
    'أنزل الدمبلين ببطء حتى يعود مرفقاك إلى جانبي جسمك.',
  'Stand with a kettlebell at each shoulder.': 'قف وأمسك كيتلبل عند كل كتف.',
  'Press one kettlebell up until that arm is straight.': 'ادفع أحد الوزنين إلى أعلى حتى تستقيم ذراعك.',
  'Lower that kettlebell while you press the other one up, without leaning to the side.':
    'أنزل الوزن المرفوع وادفع الآخر إلى أعلى في الوقت نفسه، دون أن يميل جسمك.',
  'Lean forward a little from the hips with a flat back, then straighten your hips fast so that the bar rises.':
    'انحنِ قليلًا من حوضك بظهر مستقيم، ثم افرد حوضك بسرعة كي يرتفع البار.',
  'Keep pulling the bar up to your chest with your elbows above your hands, then lower it under control.':
    'واصل السحب حتى يصل البار إلى صدرك ومرفقاك فوق يديك، ثم أنزله بتحكم.',
  'Stand sideways to a high cable and hold the handle in the hand nearer to it, with that arm straight out to the side.':
    'قف وجانبك نحو كيبل مرتفع، وأمسك المقبض باليد القريبة وذراعك مفرودة إلى الجانب.',
  'Pull the handle down to your thigh without bending your elbow.': 'اسحب المقبض إلى فخذك دون أن تثني مرفقك.',
  'Return slowly to shoulder height, and change arms after the set.':
    'أعد ذراعك ببطء إلى مستوى كتفك، وبدّل الذراع بعد إكمال التكرارات.',
  'With your elbows slightly bent, move your arms out to the sides in wide half circles until the dumbbells meet behind your head.':
    'افتح ذراعيك وحرّكهما في نصف دائرة واسعة حتى يلتقي الدمبلان خلف رأسك، ومرفقاك مثنيان قليلًا.',
  'Lie on your back with a kettlebell in one hand at your chest, and bend the knee on that side.':
    'استلقِ على ظهرك وأمسك الكيتلبل عند صدرك بيد واحدة، واثنِ الركبة التي في الجانب نفسه.',
  'Press the kettlebell up, letting the knee on that side cross over the other leg and your shoulder lift off the floor to reach further.':
    'ادفع الكيتلبل إلى أعلى، ودع ركبة الجانب نفسه تعبر فوق الساق الأخرى وكتفك ترتفع عن الأرض كي تمتد يدك أبعد.',
  'Lower the kettlebell slowly until your elbow touches the floor, and change arms after your last rep.':
    'أنزل الكيتلبل ببطء حتى يلمس مرفقك الأرض، وانتقل إلى اليد الأخرى عندما تنتهي.',
  'Lean back on a bench set to a low incline, about 15 degrees, and hold the Smith bar.':
    'أسند ظهرك إلى مقعد بميل خفيف، نحو ١٥ درجة، وأمسك بار السميث.',
  'Lean back on a bench set to a steep incline, about 60 degrees, and hold the Smith bar.':
    'أسند ظهرك إلى مقعد بميل كبير، نحو ٦٠ درجة، وأمسك بار السميث.',
  'Sit tall on a bench under the Smith bar and hold it with your hands wider than your shoulders.':
    'اجلس على مقعد تحت بار السميث وظهرك مستقيم، وأمسك البار بقبضة أوسع من كتفيك.',
  "Kneel on the machine's pad and hold the handles with your hands wider than your shoulders and your arms straight.":
    'أمسك المقبضين بقبضة أوسع من كتفيك، وضَعْ ركبتيك على وسادة الجهاز وذراعاك مفرودتان.',
  'Stand between two high cables with a handle in each hand and your elbows tight to your sides.':
    'قف بين كيبلين مرتفعين وأمسك مقبضًا في كل يد، ومرفقاك ملتصقان بجانبيك.',
  'Stand between two high cables and take each handle in the opposite hand, keeping your elbows tight to your sides.':
    'قف بين كيبلين مرتفعين وأمسك كل كيبل باليد البعيدة عنه، ومرفقاك ملتصقان بجانبيك.',
  'Lie on your back on a bench with your feet flat on the floor, holding one dumbbell with both hands.':
    'استلقِ على ظهرك على مقعد وقدماك ثابتتان على الأرض، وأمسك دمبلًا واحدًا بكلتا يديك.',
  'Hang the weight from a belt around your hips, then push yourself up on a single bar at waist height until your arms are straight.':
    'علّق الوزن بحزام حول حوضك، وارفع جسمك على بار واحد في مستوى خصرك حتى تستقيم ذراعاك.',
  'Lean forward as your hands come up, until you feel a stretch in your triceps.':
    'انحنِ إلى الأمام مع صعود يديك، حتى تشعر بشد خلف عضديك.',
  'Push the handle down as you stand up tall, until your arms are straight.':
    'افرد جسمك وأنت تدفع المقبض إلى أسفل، حتى تستقيم ذراعاك.',
  'Stand with your feet wider than your shoulders and two dumbbells on the floor between your feet. Bend your knees a little, bend forward from your hips with a flat back and grip both dumbbells.':
    'قف وقدماك متباعدتان أكثر من عرض كتفيك، ودمبلان على الأرض بين قدميك. اثنِ ركبتيك قليلًا وانحنِ من حوضك بظهر مستقيم وأمسك الدمبلين.',
  'Pull one dumbbell to your waist while the other one stays on the floor.':
    'اسحب أحد الدمبلين إلى خصرك، والآخر ثابت على الأرض.',
  'Lower the dumbbell slowly to the floor, then pull with the other arm.':
    'أنزل الدمبل ببطء إلى الأرض، ثم اسحب بالذراع الأخرى.',
  'Pull the rope down in an arc to your thighs, then bend your elbows and row it to your waist.':
    'اسحب الحبل إلى أسفل في قوس حتى فخذيك، ثم اثنِ مرفقيك واسحبه إلى خصرك.',
  'Straighten your arms and let the rope return slowly to face height.':
    'افرد ذراعيك وأرجع يديك ببطء إلى مستوى وجهك.',
  'Pull one handle to your belly with your elbow by your side.':
    'اسحب أحد المقبضين إلى بطنك، ومرفقك بجانب جسمك.',
  'Keep both legs straight and raise them together as high as you can without rounding your back.':
    'ارفع ساقيك مفرودتين معًا قدر ما تستطيع دون أن يتقوس ظهرك.',
  'Lower your legs slowly without touching the floor.': 'أنزل ساقيك ببطء دون أن تلمسا الأرض.',
  'Lie on your side with the roller under the side of your hip, and lean on your forearm.':
    'استلقِ على جانبك والأسطوانة الإسفنجية تحت جانب حوضك، واستند إلى ساعدك.',
  'Roll slowly for about a minute, then move the roller to just below your armpit and roll there.':
    'تحرّك على الأسطوانة ببطء لمدة دقيقة تقريبًا، ثم انقلها إلى أسفل إبطك بقليل وتابع.',
  'Press only as hard as is comfortable. Change sides when you finish.':
    'اجعل الضغط مريحًا غير مؤلم، ثم بدّل الجانب.',
  'Lie on your side with your bottom arm stretched out past your head and the roller just below that armpit.':
    'استلقِ على جانبك وذراعك السفلى ممدودة فوق رأسك، والأسطوانة الإسفنجية أسفل إبطك بقليل.',
  'Lie with your upper back across the roller, your hands behind your head and your hips slightly raised.':
    'استلقِ على ظهرك والأسطوانة الإسفنجية بالعرض تحت أعلى ظهرك، ويداك خلف رأسك، وحوضك مرفوع قليلًا.',
  'Press only as hard as is comfortable, and keep the roller off your neck and lower back.':
    'اجعل الضغط مريحًا غير مؤلم، وتجنّب رقبتك وأسفل ظهرك.',
  "Raise your elbows out to the sides until they're at shoulder height, without straightening them.":
    'ارفع مرفقيك إلى الجانبين حتى مستوى كتفيك دون أن تفردهما.',
  'Keep your legs straight and raise them to hip height or higher without swinging.':
    'ارفع ساقيك مفرودتين إلى مستوى حوضك أو أعلى دون تأرجح.',
  'Lower your legs slowly, keeping your back against the pad.': 'أنزل ساقيك ببطء وظهرك على المسند.',
  'Sit on the edge of a bench with a dumbbell in each hand and bend forward with a flat back.':
    'اجلس على حافة مقعد وانحنِ إلى الأمام وظهرك مستقيم، وأمسك دمبلًا في كل يد.',
  'Stand beside something steady. Hold on to it with one hand, and hold a dumbbell in the other.':
    'قف بجانب شيء ثابت وأمسك به بيد، وفي اليد الأخرى دمبل.',
  'Lie on your back and squeeze the foam roller between your calves and the backs of your thighs.':
    'استلقِ على ظهرك واثنِ ركبتيك على الأسطوانة الإسفنجية، واضغطها بين سمانتيك وفخذيك من الخلف.',
  'Bend your elbows, pointing them back, and go down slowly until your forearms rest on the bars.':
    'اثنِ مرفقيك إلى الخلف وانزل ببطء حتى يستند ساعداك إلى البارين.',
  'Push with your palms until your arms are straight, without throwing your body forward.':
    'ادفع بكفيك حتى تستقيم ذراعاك، دون أن تندفع بجسمك إلى الأمام.',
  'Stand with a dumbbell in each hand and raise your elbows in front of you to shoulder height.':
    'قف وفي كل يد دمبل، وارفع مرفقيك أمامك إلى مستوى كتفيك.',
  'Curl the dumbbells towards your head without moving your elbows.':
    'اثنِ ذراعيك وقرّب الدمبلين من رأسك دون أن يتحرك مرفقاك.',
  'Slowly straighten your arms in front of you, keeping your elbows up.':
    'افرد ذراعيك أمامك ببطء دون أن ينزل مرفقاك.',
  'Bend forward from the hips with a flat back, a light dumbbell in each hand and your palms facing back.':
    'انحنِ من حوضك بظهر مستقيم، وفي كل يد دمبل خفيف وكفّاك إلى الخلف.',
  'Raise the dumbbells out to the sides to shoulder height, turning your hands on the way until your thumbs point up.':
    'ارفع الدمبلين إلى الجانبين حتى مستوى كتفيك، ولفّ يديك أثناء الرفع حتى يشير الإبهامان إلى أعلى.',
  'Step back into a lunge, stand up and switch legs with every rep.':
    'ارجع بإحدى قدميك خطوة واسعة واثنِ ركبتيك، ثم قف وبدّل بين الساقين مع كل تكرار.',
  'Leave your first foot up there, take a long step back down with the other leg and sink into a lunge.':
    'اترك قدمك الأولى مرتفعة في مكانها، واخطُ بالأخرى خطوة واسعة إلى الخلف نحو الأرض، واثنِ ركبتيك.',
  'Finish your reps, then change legs.': 'أكمل تكراراتك، ثم بدّل الساق.',
  'Kick one straight leg out to the side and bring it back, keeping your hips still.':
    'مُدّ إحدى ساقيك مفرودة إلى الجانب ثم أعدها، مع ثبات حوضك.',
  'Kick one leg under your body to the other side and bring it back.':
    'مُدّ إحدى ساقيك تحت جسمك إلى الجانب الآخر ثم أعدها.',
  'Swing your hands past your other foot and come up on that side, drawing a circle in the air.':
    'مرّر يديك أمام أصابع قدمك الأخرى واصعد من ذلك الجانب، كأنك ترسم دائرة.',
  'Move slowly, and change direction halfway through.': 'تحرّك ببطء، وغيّر الاتجاه في منتصف التكرارات.',
  'Raise your arms wide apart, then bend from your hips and reach for the toes of one foot.':
    'ارفع ذراعيك متباعدتين، ثم انحنِ من حوضك ومُدّهما نحو أصابع إحدى قدميك.',
  'Clasp your hands overhead with your palms turned out, then bend from your hips and reach for the toes of one foot.':
    'شبّك يديك فوق رأسك وكفّاك إلى الخارج، ثم انحنِ من حوضك ومُدّ يديك نحو أصابع إحدى قدميك.',
  'Clasp your hands overhead, then bend from your hips and reach for the toes of one foot.':
    'شبّك يديك فوق رأسك، ثم انحنِ من حوضك ومُدّ يديك نحو أصابع إحدى قدميك.',
  'Bend your knees a little and straighten them fast, then drop into a full squat under the bar with your arms straight overhead.':
    'اثنِ ركبتيك قليلًا وافردهما بقوة، ثم انزل إلى وضع القرفصاء الكامل تحت البار وذراعاك مفرودتان فوق رأسك.',
  'Bend your knees, swing your arms and jump a short way forward.':
    'اثنِ ركبتيك وأرجح ذراعيك، واقفز مسافة قصيرة إلى الأمام.',
  'Go easy for five minutes, then speed up until talking gets hard.':
    'ابدأ بهدوء لمدة خمس دقائق، ثم زد السرعة حتى يصعب عليك الكلام.',
  'Keep your shoulders relaxed, and slow down bit by bit before you stop.':
    'أرخِ كتفيك، وخفّف السرعة تدريجيًا قبل أن تتوقف.',
  'Stand with your left foot forward, your knees slightly bent and your hands up in front of your face.':
    'قف وقدمك اليسرى إلى الأمام وركبتاك مثنيتان قليلًا، ويداك مرفوعتان أمام وجهك.',
  'Raise one straight leg without letting your hips drop, lower it and switch.':
    'ارفع ساقًا مفرودة دون أن ينخفض حوضك، ثم أنزلها وبدّل الساق.',
  'Step out to one side as your arms go up, then step back in as they come down.':
    'اخطُ إلى الجانب مع رفع ذراعيك، ثم ارجع وأنزلهما.',
  'Switch sides every time, at a steady pace and without jumping.':
    'بدّل الجانب في كل مرة، بإيقاع ثابت ودون قفز.',
  'Bring one knee up to hip height, swinging your arms.': 'ارفع إحدى ركبتيك إلى مستوى حوضك، مع أرجحة ذراعيك.',
  'Put one foot down before you lift the other, at a walking pace.':
    'أنزل قدمك قبل أن ترفع الأخرى، بإيقاع المشي.',
  'Roll the ball towards you with your heel as you kick the other leg up and across your body.':
    'اسحب الكرة نحوك بكعبك وأنت تركل بالساق الأخرى إلى أعلى وإلى الجانب المقابل.',
  'Put your hands on the floor beside your hips, much wider than your shoulders, with straight arms.':
    'ضع يديك على الأرض بجانب حوضك، وبينهما مسافة أوسع كثيرًا من كتفيك، وذراعاك مفرودتان.',
  'Sit on a bench with your feet wide and the bar on your upper back.':
    'اجلس على مقعد وقدماك متباعدتان والبار على أعلى ظهرك.',
  'Sit in the machine with your feet wide and the pad on your upper back.':
    'اجلس على الجهاز وقدماك متباعدتان والمسند على أعلى ظهرك.',
  'Sit on the floor with your legs as wide as is comfortable and your back straight.':
    'اجلس على الأرض وظهرك مستقيم، وباعد بين ساقيك قدر ما يريحك.',
  'Squat down a little, jump up and land softly with your knees bent.':
    'انزل قليلًا في وضع القرفصاء واقفز، ثم اهبط بهدوء وركبتاك مثنيتان.',
  'Get on your hands and knees with a flat back, and bend one leg to hold a light dumbbell behind the knee.':
    'انزل على يديك وركبتيك بظهر مستقيم، واثنِ إحدى ساقيك لتثبّت دمبلًا خفيفًا خلف ركبتها.',
  'Lie on your back with your knees bent and hold a dumbbell on your chest with both hands.':
    'استلقِ على ظهرك وركبتاك مثنيتان، وأمسك بيديك دمبلًا على صدرك.',
  'Round your back and go down slowly until your shoulders touch the floor.':
    'كوّر ظهرك وانزل إلى الخلف ببطء حتى تلمس كتفاك الأرض.',
  'Sit with your knees bent, your feet flat on the floor and your arms across your chest.':
    'اجلس وركبتاك مثنيتان وقدماك ثابتتان على الأرض، وذراعاك على صدرك.',
  'Come down slowly, keeping your neck relaxed.': 'انزل ببطء ورقبتك مسترخية.',
  'Lift your shoulders off the bench and bring your ribs towards your hips.':
    'ارفع كتفيك عن المقعد وقرّب أضلاعك من حوضك.',
  'Lie back on an incline bench with your knees bent and your hands behind your ears or on your chest.':
    'استلقِ على مقعد مائل وركبتاك مثنيتان، ويداك خلف أذنيك أو على صدرك.',
  "Choose a floor that isn't too hard, and a rope whose handles reach your armpits when you stand on its middle.":
    'اختر حبلًا يصل مقبضاه إلى إبطيك عندما تقف على منتصفه، وأرضًا ليست صلبة جدًا.',
  'Hold the bar with your palms facing you and pull yourself up until your chin is over it.':
    'أمسك العقلة وكفّاك نحوك، واسحب جسمك إلى أعلى حتى يتجاوزها ذقنك.',
  'Sit on the floor with your legs straight out in front of you.': 'اجلس على الأرض وساقاك مفرودتان أمامك.',
  'Lean forward from your hips and reach for your toes until you feel a stretch in the backs of your legs.':
    'انحنِ إلى الأمام من حوضك ومُدّ يديك نحو أصابع قدميك حتى تشعر بشد خلف فخذيك.',
  'Lean back a little and pull yourself up until your chest touches the bar.':
    'مِل إلى الخلف قليلًا واسحب جسمك إلى أعلى حتى يلمس صدرك العقلة.',
  'Stand with your back against a wall and your knees slightly bent.':
    'قف وظهرك إلى حائط وركبتاك مثنيتان قليلًا.',
  'Tighten your abs and tilt your pelvis until your lower back touches the wall.':
    'شد بطنك وأمِل حوضك حتى يلتصق أسفل ظهرك بالحائط.',
  'Sit tall in front of a cable at chest height or higher, holding the bar with a wide grip.':
    'اجلس وظهرك مستقيم أمام كيبل على ارتفاع صدرك أو أعلى، وأمسك البار بقبضة واسعة.',
  'Use your hands to sit up again, and repeat.': 'استعن بيديك لتعود إلى الجلوس، وكرر.',
  'Take a wide step to the side and squat with your chest up.':
    'اخطُ خطوة واسعة إلى الجانب وانزل إلى وضع القرفصاء وصدرك مرفوع.',
  'Stand up, bring your feet together and repeat on the other side.':
    'انهض وضمّ قدميك، وكرر على الجانب الآخر.',
  'Bend at the hips with a flat back, holding one kettlebell by the sides of its handle with both hands.':
    'انحنِ من حوضك بظهر مستقيم، وأمسك كيتلبل من جانبي مقبضه بكلتا يديك.',
  'Sit on a steady chair, the band tied to one of its back legs and looped around your ankle.':
    'اربط حبل المقاومة بإحدى الرجلين الخلفيتين لكرسي ثابت، ثم اجلس ولُفّ طرف الحبل حول كاحلك.',
  'Straighten your knee until your leg points straight out in front of you.':
    'افرد ركبتك حتى تستقيم ساقك أمامك.',
  'Bend your knee slowly, keeping the band tight.': 'اثنِ ركبتك ببطء وحبل المقاومة ما زال مشدودًا.',
  'Keep your thigh on the seat.': 'أبقِ فخذك على المقعد.',
  'Letting the band snap your leg back.': 'ترك حبل المقاومة يشد ساقك بسرعة.',
  'Sit tall on a bench with your feet flat on the floor, holding the bar of a low cable with your palms facing forward.':
    'اجلس على مقعد وظهرك مستقيم وقدماك ثابتتان، وأمسك بار كيبل منخفض وكفّاك إلى الأمام.',
  'Sit tall on the floor in front of a low cable with your feet firmly in place and your knees slightly bent, holding the bar with a wide grip.':
    'اجلس على الأرض أمام كيبل منخفض وظهرك مستقيم، وثبّت قدميك وركبتاك مثنيتان قليلًا، وأمسك البار بقبضة واسعة.',
  'Lie on your back with one foot flat on the floor and the other leg straight.':
    'استلقِ على ظهرك وإحدى ساقيك مثنية وقدمها على الأرض، والأخرى مفرودة.',
  'Ease your grip for a moment without letting go, then repeat.':
    'أرخِ قبضتيك لحظة دون أن تترك الدمبلين، وكرر.',
  'Squeeze the handles as hard as you can for three seconds.':
    'شد قبضتيك على الدمبلين بأقصى قوتك لمدة ٣ ثوانٍ.',
  'Stand holding a dumbbell in each hand by your sides.': 'قف وذراعاك إلى جانبيك وفي كل يد دمبل.',
  'Place two steady dumbbells close together, put your hands on them and keep your body in one straight line.':
    'ضع يديك على دمبلين ثابتين متقاربين واجعل جسمك خطًا واحدًا.',
  'Put your feet on a stability ball and your hands close together on the floor.':
    'ضع قدميك على كرة التوازن، ويديك متقاربتين على الأرض.',
  'Kneel and reach one straight arm far forward, with your hand on the floor.':
    'انزل على ركبتيك ومُدّ إحدى يديك بعيدًا أمامك على الأرض وذراعك مفرودة.',
  'Put your hands close together on a steady bench or box and keep your body in one straight line.':
    'ضع يديك متقاربتين على مقعد أو صندوق ثابت وافرد جسمك على خط واحد.',
  'Push your hips back and lower your chest until you feel a stretch all along your side.':
    'أرجع حوضك إلى الخلف وأنزل صدرك حتى تشعر بشد في جانبك كله.',
  'Kneel in front of a stability ball and put one hand on it with a straight arm.':
    'انزل على ركبتيك أمام كرة التوازن، وضَعْ عليها إحدى يديك وذراعك مفرودة.',
  'Rest on your knees with your hands close together on the floor and your body in one line from head to knees.':
    'استند إلى ركبتيك ويداك متقاربتان على الأرض، وجسمك على خط واحد من رأسك إلى ركبتيك.',
  'Return slowly, and turn to the other side on the next rep.':
    'أعد المقبض ببطء، وأدر صدرك إلى الجانب الآخر في التكرار التالي.',
  'Pull the handle to your waist and turn your chest to one side.':
    'اسحب المقبض إلى خصرك وأدر صدرك إلى أحد الجانبين.',
  'Stand facing a cable at waist height, holding the V-shaped handle in both hands.':
    'قف أمام كيبل على ارتفاع خصرك، وأمسك المقبض المثلث بكلتا يديك.',
  'Put the band across your upper back and its ends under your hands. Set your hands close together and keep your body in one straight line.':
    'مرّر حبل المقاومة على أعلى ظهرك وطرفاه تحت يديك. قرّب بين يديك وافرد جسمك على خط واحد.',
  'For the other half of your reps, set your hands wider than your shoulders.':
    'في النصف الثاني من التكرارات، اجعل المسافة بين يديك أوسع من كتفيك.',
  'Do half of your reps with your hands close together, lowering your chest to them.':
    'أدِّ نصف تكراراتك ويداك متقاربتان، وأنزل صدرك إليهما.',
  'Get into a push-up position with your hands close together.': 'اتخذ وضع الضغط ويداك متقاربتان.',
  'Raise your arms into a Y, then a T, then a W, then an L.': 'ارفع ذراعيك على شكل حرف Y، ثم T، ثم W، ثم L.',
  'Attach the band in front of you at chest height and hold both ends with straight arms.':
    'ثبّت حبل المقاومة أمامك على ارتفاع صدرك، وأمسك طرفيه وذراعاك مفرودتان.',
  'Stand and reach one arm overhead.': 'قف وارفع ذراعًا فوق رأسك.',
  'Stand or kneel and reach one arm overhead.': 'قف أو انزل على ركبتيك، وارفع ذراعًا فوق رأسك.',
  'Sit in front of a low cable and hold the bar with your palms down. Rest your forearms on your thighs, with your hands past your knees.':
    'اجلس أمام كيبل منخفض وأمسك البار وكفّاك إلى أسفل، ثم أسند ساعديك إلى فخذيك ويداك أمام ركبتيك.',
  'Reach one arm forward and hold for a moment.': 'مُدّ إحدى ذراعيك إلى الأمام واثبت لحظة.',
  "Stand on the machine's step and hold the bar with your palms facing forward.":
    'أمسك العقلة وكفّاك إلى الأمام، ثم قف على منصة الجهاز.',
  "Stand on the machine's step and hold the bar with your palms facing you.":
    'قف على منصة الجهاز وأمسك العقلة وكفّاك نحوك.',
  "Hold the bar with your palms facing you and rest your knees on the machine's pad.":
    'أمسك العقلة وكفّاك نحوك، وأسند ركبتيك إلى وسادة الجهاز.',
  'Move your head back slowly, only a short way.': 'أرجع رأسك إلى الخلف ببطء مسافة قصيرة فقط.',
  'Set a low cable to a very light weight and sit facing it, with the strap around your head.':
    'اختر وزنًا خفيفًا جدًا، وضَعْ على رأسك حزام الرأس الموصول بكيبل منخفض، واجلس مواجهًا للكيبل.',
  'Press the handles up until your arms are straight over your chest.':
    'ادفع المقبضين إلى أعلى حتى تستقيم ذراعاك فوق صدرك.',
  'Keep your palms facing out the whole time.': 'أبقِ كفيك متجهتين إلى الخارج طوال الحركة.',
  'Keep your palms facing in throughout.': 'أبقِ كفيك متجهتين إلى الداخل طوال الحركة.',
  'Hang by your fingers from a narrow edge with straight arms and your shoulders pulled down a little.':
    'أمسك حافة ضيقة بأصابعك وتعلّق بها وذراعاك مفرودتان وكتفاك مشدودتان قليلًا إلى أسفل.',
  'Hang with your palms over the top of the bar, without closing your fingers around it.':
    'تعلّق وكفّاك فوق العقلة دون أن تغلق أصابعك حولها.',
  'Pull the handle to your waist and turn your chest towards the pulling arm.':
    'اسحب المقبض إلى خصرك وأدر صدرك نحو الذراع التي تسحب.',
  'Sit tall in front of a low cable with your feet firmly in place and your knees slightly bent, holding the rope.':
    'اجلس أمام كيبل منخفض وظهرك مستقيم، وثبّت قدميك وركبتاك مثنيتان قليلًا، وأمسك الحبل.',
  'Sit tall in front of a low cable with your feet firmly in place and your knees slightly bent, holding the handle in one hand.':
    'اجلس أمام كيبل منخفض وظهرك مستقيم، وثبّت قدميك وركبتاك مثنيتان قليلًا، وأمسك المقبض بيد واحدة.',
  'Sit tall in front of a low cable with your feet firmly in place and your knees slightly bent, holding the bar with a wide grip.':
    'اجلس أمام كيبل منخفض وظهرك مستقيم، وثبّت قدميك وركبتاك مثنيتان قليلًا، وأمسك البار بقبضة واسعة.',
  'Sit tall in front of a low cable with your feet firmly in place and your knees slightly bent, holding the handle with a close grip.':
    'اجلس أمام كيبل منخفض وظهرك مستقيم، وثبّت قدميك وركبتاك مثنيتان قليلًا، وأمسك المقبض بيدين متقاربتين.',
  'Sit tall in front of a low cable with your feet firmly in place and your knees slightly bent, holding the handle.':
    'اجلس أمام كيبل منخفض وظهرك مستقيم، وثبّت قدميك وركبتاك مثنيتان قليلًا، وأمسك المقبض.',
  'Sit tall in front of a low cable with your feet firmly in place and your knees slightly bent, holding the V-shaped handle.':
    'اجلس أمام كيبل منخفض وظهرك مستقيم، وثبّت قدميك وركبتاك مثنيتان قليلًا، وأمسك المقبض المثلث.',
  'Go down towards one hand while the other arm straightens.': 'انزل نحو إحدى يديك وافرد الذراع الأخرى.',
  'Put your hands on the floor, wider apart than your shoulders, and keep your body in one straight line from head to heels.':
    'ضع يديك على الأرض متباعدتين بأكثر من عرض كتفيك، وافرد جسمك على خط واحد من رأسك إلى كعبيك.',
  'Put your hands close together on the floor and keep your body in one straight line from head to heels.':
    'ضع يديك متقاربتين على الأرض وافرد جسمك على خط واحد من رأسك إلى كعبيك.',
  'Stand facing a cable at waist height with your knees slightly bent and a flat back, holding the handle in one hand.':
    'قف أمام كيبل على ارتفاع خصرك وركبتاك مثنيتان قليلًا وظهرك مستقيم، وأمسك المقبض بيد واحدة.',
  'Stand between two cables with a handle in each hand.': 'قف بين كيبلين، وفي كل يد مقبض.',
  'Hold a hand gripper with your elbow bent by your side.': 'أمسك مقبض تقوية اليد ومرفقك مثني بجانب جسمك.',
  'Put your hands on the edge of a steady bench behind you and your heels on another bench in front.':
    'ضع يديك على حافة مقعد ثابت خلفك، وكعبيك على مقعد آخر أمامك.',
  "Keep your hips high and don't let them sway.": 'أبقِ حوضك مرتفعًا دون أن يتمايل.',
  'Put your hands and feet on the floor with your hips high and your knees slightly bent.':
    'ضع يديك وقدميك على الأرض، وارفع حوضك وركبتاك مثنيتان قليلًا.',
  'Bend only your elbows until your hands are behind your head.': 'اثنِ مرفقيك فقط حتى تصبح يداك خلف رأسك.',
  'Lie on your back on a bench and hold a dumbbell above your chest in one hand, with your palm facing your feet.':
    'استلقِ على ظهرك على مقعد وارفع دمبلًا فوق صدرك بيد واحدة وكفك نحو قدميك.',
  'Stand up as you slide your foot back in, and change legs after the set.':
    'انهض وأنت تعيد قدمك إلى المنتصف، وبدّل الساق عندما تنتهي.',
  'Keep one leg straight and slide it out to the side as you bend the other.':
    'اثنِ الساق الثابتة، ودع القدم الأخرى تنزلق إلى الجانب وساقها مفرودة.',
  'Stand with the bar on your upper back and one foot on a towel or something else that slides.':
    'قف والبار على أعلى ظهرك، وإحدى قدميك على منشفة أو شيء ينزلق.',
  'Attach the band near the floor behind you, loop it around your ankles and lie face down.':
    'ثبّت حبل المقاومة في مكان منخفض خلفك، واستلقِ على بطنك والحبل حول كاحليك.',
  'Return slowly without letting your elbow drop, and change arms after the set.':
    'ارجع ببطء دون أن يهبط مرفقك، وبدّل الذراع عندما تنتهي.',
  'Pull one handle back with your elbow close to your body.':
    'اسحب أحد المقبضين إلى الخلف ومرفقك قريب من جسمك.',
  'Sit tall on a bench with your feet flat on the floor and a kettlebell in one hand at your shoulder.':
    'اجلس على مقعد وظهرك مستقيم وقدماك ثابتتان على الأرض، وأمسك الكيتلبل بيد واحدة عند كتفك.',
  'Press the kettlebell up until your arm is straight beside your ear.':
    'ادفع الكيتلبل إلى أعلى حتى تستقيم ذراعك بجانب أذنك.',
  'Lower the kettlebell slowly to your shoulder with your belly tight, and change arms after the set.':
    'أنزل الكيتلبل ببطء إلى كتفك وبطنك مشدود. أكمل تكرارات إحدى الذراعين ثم بدّل.',
  'Support yourself on the bars with straight arms and your hands wider than your shoulders.':
    'ارفع جسمك على المتوازي وذراعاك مفرودتان ويداك متباعدتان بأكثر من عرض كتفيك.',
  'Return the handle slowly without moving your back, then pull with the other arm.':
    'أرجع المقبض ببطء دون أن يتحرك ظهرك، ثم اسحب بالذراع الأخرى.',
  'Pull one handle to your chest with your elbow slightly out.':
    'اسحب أحد المقبضين إلى صدرك، ومرفقك بعيد قليلًا عن جسمك.',
  'Tilt your head slowly towards one shoulder, as far as is comfortable.':
    'أمِل رأسك ببطء نحو إحدى كتفيك بقدر ما يريحك.',
  'Turn your head slowly to one side, as far as is comfortable.':
    'أدر رأسك ببطء إلى أحد الجانبين بقدر ما يريحك.',
  'Rest the backs of your upper arms on the sloped pad, holding the handles with your palms facing down.':
    'أسند أعلى ذراعيك من الخلف إلى المسند المائل، وأمسك المقبضين وكفّاك إلى أسفل.',
  'Stand with your feet hip-width apart, holding a dumbbell in one hand with your palm facing back.':
    'قف وقدماك بعرض حوضك، وفي يد واحدة دمبل وكفك إلى الخلف.',
  'Lie on your back on a bench with your feet flat on the floor, holding a dumbbell in one hand with your palm facing your feet.':
    'استلقِ على ظهرك على مقعد وقدماك ثابتتان على الأرض، وفي يد واحدة دمبل وكفك نحو قدميك.',
  'Stand facing a low cable, holding the handle in one hand with your palm facing back.':
    'قف أمام كيبل منخفض، وأمسك المقبض بيد واحدة وكفك إلى الخلف.',
  'Stand with your feet hip-width apart, holding a dumbbell in each hand with your palms facing back.':
    'قف وقدماك بعرض حوضك، وفي كل يد دمبل وكفّاك إلى الخلف.',
  'Stand with your feet hip-width apart, holding the bar with your palms facing back.':
    'قف وقدماك بعرض حوضك، والبار في يديك وكفّاك إلى الخلف.',
  'Stand facing a low cable, holding the handle with your palms facing back.':
    'قف أمام كيبل منخفض، وأمسك المقبض وكفّاك إلى الخلف.',
  'Stand facing a low cable, holding the bar with your palms facing back.':
    'قف أمام كيبل منخفض، وأمسك البار وكفّاك إلى الخلف.',
  'Lean forward from your hips with that knee straight, and pull the strap gently towards you until you feel a stretch in the back of your leg.':
    'انحنِ إلى الأمام من حوضك وركبتك مفرودة، واسحب الحزام نحوك برفق حتى تشعر بشد في الجزء الخلفي من ساقك وفخذك.',
  'Stand with one heel on the floor in front of you, and loop a strap or towel around the ball of that foot.':
    'قف وأحد كعبيك على الأرض أمامك، ولُفّ حزامًا أو منشفة حول مشط تلك القدم.',
  'Get into a push-up position with your hands on a steady bench and your arms straight.':
    'اتخذ وضع الضغط ويداك على مقعد ثابت وذراعاك مفرودتان.',
  'Roll up only a quarter of the way, without pulling on your neck.':
    'ارفع جذعك ربع المسافة فقط، دون أن تشد رقبتك.',
  'Roll up only halfway, without pulling on your neck.': 'ارتفع نصف المسافة فقط، دون أن تشد رقبتك.',
  'Squeeze the tennis ball and rise onto your toes as high as you can.':
    'اضغط على كرة التنس وارتفع على أطراف أصابع قدميك قدر استطاعتك.',
  'Stand with a stability ball between your back and a wall, a tennis ball between your knees and a dumbbell in each hand.':
    'قف وكرة التوازن بين ظهرك والحائط وكرة تنس بين ركبتيك، وفي كل يد دمبل.',
  'Stand with a stability ball between your back and a wall, a tennis ball between your ankles and a dumbbell in each hand.':
    'قف وكرة التوازن بين ظهرك والحائط وكرة تنس بين كاحليك، وفي كل يد دمبل.',
  'Sit or kneel in front of a stability ball and lean forward with your arms stretched out on it.':
    'اجلس أو انزل على ركبتيك أمام كرة التوازن، وانحنِ إلى الأمام وذراعاك ممدودتان عليها.',
  'Stand facing a low cable and hold its handle, with the balls of your feet on the edge of a steady step and your heels hanging off it.':
    'قف أمام كيبل منخفض وأمسك المقبض، ومشطا قدميك على حافة درجة ثابتة وكعباك في الهواء.',
  'Press the handles forward from your chest until your arms are straight.':
    'ادفع المقبضين إلى الأمام من جانبي صدرك حتى تستقيم ذراعاك.',
  'Pull the ropes to your belly with your elbows by your sides, and bring your shoulder blades together.':
    'اسحب الحبلين إلى بطنك ومرفقاك بجانبيك، وقرّب بين لوحي كتفيك.',
  'Sit tall between two cables with your feet firmly in place, and hold the rope of each cable in the opposite hand.':
    'اجلس بين كيبلين وظهرك مستقيم وثبّت قدميك، وأمسك بكل يد حبل الكيبل الذي في الجانب الآخر.',
  'Sit, lean forward and rest one elbow against the inside of the thigh on the same side. With that hand, hold the shin of your other leg.':
    'اجلس وانحنِ إلى الأمام وأسند أحد مرفقيك إلى باطن الفخذ في الجانب نفسه، وأمسك قصبة الساق الأخرى باليد نفسها.',
  'Lower yourself slowly onto your heels, lift your toes off the floor, and repeat.':
    'انزل ببطء على كعبيك، وارفع أصابع قدميك عن الأرض، ثم كرر.',
  'Put your hands on low bars or steady plates, with a pad for your head between them. Kick up into a handstand with your back to the wall.':
    'ضع على الأرض وسادة لرأسك، وعلى جانبيها عارضتين متوازيتين صغيرتين أو أقراصًا ثابتة ليديك. اصعد إلى الوقوف على اليدين وظهرك إلى الحائط.',
  'Stand, bend forward and hold the ab wheel on the floor in front of your feet.':
    'قف وانحنِ إلى الأمام وأمسك عجلة البطن على الأرض أمام قدميك.',
  'Turn your elbows over the bar, push until your arms are straight, then come down under control.':
    'أدر مرفقيك فوق العقلة وادفع جسمك إلى أعلى حتى تستقيم ذراعاك، ثم انزل بتحكم.',
  'Swing your body forward and back, and as you swing back, pull hard until your chest is above the bar.':
    'أرجح جسمك إلى الأمام والخلف، واسحب بقوة وأنت ترجع إلى الخلف حتى يتجاوز صدرك العقلة.',
  'Lower the kettlebell slowly, and change hands after the set.':
    'أنزل الكيتلبل ببطء، وبدّل اليد عندما تنتهي.',
  'Catch the kettlebell upside down, with its handle below and its base on top, and grip it hard.':
    'استقبل الكيتلبل مقلوبًا، قاعدته إلى أعلى ومقبضه إلى أسفل، واقبض عليه بقوة.',
  'Straighten your hips fast and bring the kettlebell up to your shoulder, close to your body.':
    'افرد جسمك بقوة وارفع الكيتلبل إلى كتفك قريبًا من جسمك.',
  'Bend forward at your hips with a flat back, holding the kettlebell in one hand in front of your legs.':
    'انحنِ من حوضك بظهر مستقيم، وأمسك الكيتلبل بيد واحدة أمام ساقيك.',
  'Lie on your back between two high cables and take each handle in the opposite hand.':
    'استلقِ على ظهرك بين كيبلين مرتفعين وأمسك كل كيبل باليد البعيدة عنه.',
  'Stand between two cables at shoulder height, and hold the left one in your right hand and the right one in your left.':
    'قف بين كيبلين على مستوى كتفيك وأمسك كل كيبل باليد البعيدة عنه.',
  'Stand between two low cables, holding a handle at each shoulder.':
    'قف بين كيبلين منخفضين، وأمسك المقبضين عند كتفيك.',
  'Lie face down on a bench with your hips at its edge, and hold on firmly.':
    'استلقِ على بطنك على مقعد وحوضك على حافته، وتمسّك بالمقعد جيدًا.',
  'Sit with your knees bent and a ball in your hands while a partner holds your feet. Lean back a little, keeping your spine straight.':
    'اجلس وركبتاك مثنيتان والكرة في يديك وزميلك يمسك قدميك، ومِل بجسمك قليلًا إلى الخلف وظهرك مستقيم.',
  'Rest the side of your hip on a sloping back-extension bench with your feet firmly in place.':
    'أسند جانب حوضك إلى مقعد تمرين الظهر المائل وثبّت قدميك.',
  'Lie on your back on a bench with your feet towards a low cable, holding its bar with a close grip and straight arms.':
    'استلقِ على ظهرك على مقعد وقدماك نحو كيبل منخفض، وأمسك البار المتصل به بقبضة ضيقة وذراعاك مفرودتان.',
  'Lie on your back on a bench and hold a dumbbell above your chest in one hand, with your palm facing your head.':
    'استلقِ على ظهرك على مقعد وارفع دمبلًا فوق صدرك بيد واحدة وكفك نحو رأسك.',
  'Kneel on one knee in front of a high cable and reach up to hold the handle in one hand.':
    'انزل على ركبة واحدة أمام كيبل مرتفع، وأمسك المقبض بيد واحدة وذراعك ممدودة إلى أعلى.',
  'Lean back on an incline bench in front of a high cable and hold the bar with your arms reaching up.':
    'أسند ظهرك إلى مقعد مائل أمام كيبل مرتفع، وأمسك البار وذراعاك ممدودتان إلى أعلى.',
  'Pull the rope up with your elbows close to your sides, and bring your shoulder blades together.':
    'اسحب الحبل إلى أعلى ومرفقاك قريبان من جانبيك، وقرّب بين لوحي كتفيك.',
  'Pull the handle up with your elbows close to your sides, and bring your shoulder blades together.':
    'اسحب المقبض إلى أعلى ومرفقاك قريبان من جانبيك، وقرّب بين لوحي كتفيك.',
  'Pull the bar up with your elbows close to your sides, and bring your shoulder blades together.':
    'اسحب البار إلى أعلى ومرفقاك قريبان من جانبيك، وقرّب بين لوحي كتفيك.',
  'Pull the dumbbells up with your elbows close to your sides, and bring your shoulder blades together.':
    'اسحب الدمبلين إلى أعلى ومرفقاك قريبان من جانبيك، وقرّب بين لوحي كتفيك.',
  'Kneel and hold the ab wheel on the floor under your shoulders.':
    'انزل على ركبتيك وأمسك عجلة البطن على الأرض تحت كتفيك.',
  'Kneel and hold the bar on the floor under your shoulders.':
    'اجثُ على ركبتيك وأمسك البار على الأرض تحت كتفيك.',
  'Lie on your back on a bench with your feet flat on the floor, holding the Smith bar with your palms facing your head.':
    'استلقِ على ظهرك على مقعد وقدماك ثابتتان على الأرض، وأمسك بار السميث وكفّاك نحو رأسك.',
  'Lean back on an incline bench, holding the Smith bar with your palms facing your head.':
    'أسند ظهرك إلى مقعد مائل، وأمسك بار السميث وكفّاك نحو رأسك.',
  'Stand over the bar and bend forward from the hips with a flat back, holding the handles with your palms facing forward.':
    'قف والبار بين ساقيك، وانحنِ من حوضك بظهر مستقيم، وأمسك المقبضين وكفّاك إلى الأمام.',
  'Sit tall on a bench with your feet flat on the floor, holding a dumbbell in one hand. When you raise it overhead, keep your palm facing back.':
    'اجلس على مقعد وظهرك مستقيم وقدماك ثابتتان، وأمسك دمبلًا بيد واحدة. عندما ترفعه فوق رأسك، وجّه كفك إلى الخلف.',
  'Lie on your back on a bench with your feet flat on the floor, holding a dumbbell in one hand with your palm facing your head.':
    'استلقِ على ظهرك على مقعد وقدماك ثابتتان على الأرض، وفي يد واحدة دمبل وكفك نحو رأسك.',
  'Sit tall in front of a cable at chest height or higher, holding the handle with your palms facing up.':
    'اجلس وظهرك مستقيم أمام كيبل على ارتفاع صدرك أو أعلى، وأمسك المقبض وكفّاك إلى أعلى.',
  'Lie on your back on a bench with your feet flat on the floor, a low cable behind your head and the rope in your hands.':
    'استلقِ على ظهرك على مقعد وقدماك ثابتتان على الأرض، وأمسك حبل كيبل منخفض خلف رأسك.',
  'Lie on your back on a bench with your feet flat on the floor, holding the bar with a wide grip and your palms facing your head.':
    'استلقِ على ظهرك على مقعد وقدماك ثابتتان على الأرض، وأمسك البار بقبضة واسعة وكفّاك نحو رأسك.',
  'Lie on your back on a bench with your feet flat on the floor, holding the bar at shoulder width with your palms facing your head.':
    'استلقِ على ظهرك على مقعد وقدماك ثابتتان على الأرض، وأمسك البار بعرض كتفيك وكفّاك نحو رأسك.',
  'Lean back on an incline bench, holding the bar with your palms facing your head.':
    'أسند ظهرك إلى مقعد مائل، وأمسك البار وكفّاك نحو رأسك.',
  'Sit at the pulldown with your thighs under the pad, holding the bar with your palms facing you.':
    'أمسك بار جهاز السحب وكفّاك نحوك، ثم اجلس وثبّت فخذيك تحت المسند.',
  'Lie on your back on a bench with your feet flat on the floor, holding a dumbbell in each hand with your palms facing your head.':
    'استلقِ على ظهرك على مقعد وقدماك ثابتتان على الأرض، وفي كل يد دمبل وكفّاك نحو رأسك.',
  'Sit at the pulldown with your thighs under the pad, holding the bar with a wide grip and your palms facing you.':
    'أمسك البار بقبضة واسعة وكفّاك نحوك، ثم اجلس على جهاز السحب وثبّت فخذيك تحت المسند.',
  'Sit at the pulldown with your thighs under the pad, holding the handles with your palms facing you.':
    'أمسك المقبضين وكفّاك نحوك، ثم اجلس على جهاز السحب وثبّت فخذيك تحت المسند.',
  'Lie on your back on a bench with your feet flat on the floor, holding the bar with your palms facing your head.':
    'استلقِ على ظهرك على مقعد وقدماك ثابتتان على الأرض، وأمسك البار وكفّاك نحو رأسك.',
  'Bend forward at your hips with a flat back and your knees slightly bent, holding the bar with your palms facing forward.':
    'انحنِ من حوضك بظهر مستقيم وركبتاك مثنيتان قليلًا، والبار في يديك وكفّاك إلى الأمام.',
  'Bend forward with a flat back and rest one hand on something steady, holding a dumbbell in the other.':
    'انحنِ إلى الأمام بظهر مستقيم، وأسند يدًا إلى شيء ثابت، وأمسك الدمبل بالأخرى.',
  'Bring the bar back to your chest and roll down slowly.': 'أرجع البار إلى صدرك وانزل ببطء.',
  'Use your abs to bring your knees and chest towards each other.': 'قرّب بين صدرك وركبتيك بعضلات بطنك.',
  'Bring your knees back to the middle, then lower them to the other side.':
    'ارجع إلى المنتصف، ثم كرر على الجانب الآخر.',
  'Hang from the bar with a partner in front of you.': 'تعلّق بالعقلة وزميلك واقف أمامك.',
  'Hang from the bar with straight legs.': 'تعلّق بالعقلة وساقاك مفرودتان.',
  "Hold the two handles that are close together, with your palms facing each other, and rest your knees on the machine's pad.":
    'أمسك المقبضين المتقاربين وكفّاك متقابلتان، وأسند ركبتيك إلى وسادة الجهاز.',
  'Jump your feet forward again and stand up with the dumbbells, keeping your back flat.':
    'اقفز بقدميك إلى الأمام مجددًا، وانهض بالدمبلين وظهرك مستقيم.',
  'Kneel in front of a cable set at chest height, holding the rope with straight arms.':
    'انزل على ركبتيك أمام كيبل على ارتفاع صدرك، وأمسك الحبل وذراعاك مفرودتان.',
  'Kneel, put your hands on a low bar and lean forward with a straight back.':
    'انزل على ركبتيك وضَعْ يديك على بار منخفض، وانحنِ إلى الأمام وظهرك مستقيم.',
  'Kneel on something soft with your heels held under a heavy, steady bench.':
    'اجثُ على شيء لين، وثبّت كعبيك تحت مقعد ثقيل وثابت.',
  'Kneel on the seat of the pulldown machine, facing away from it, with your heels under its pads.':
    'اجثُ على مقعد جهاز السحب وظهرك إلى الجهاز، وكعباك تحت المساند.',
  'Fix a band behind you and put it around your waist. Kneel and hold the ab wheel on the floor under your shoulders.':
    'اجثُ على ركبتيك وحبل المقاومة حول خصرك ومثبّت خلفك، وأمسك عجلة البطن على الأرض تحت كتفيك.',
  'Kneel with a straight back, holding a light weight in both hands.':
    'اجثُ على ركبتيك وظهرك مستقيم، وأمسك وزنًا خفيفًا بكلتا يديك.',
  'Kneel with your back to a band attached high up and hold the band beside your head.':
    'اجثُ على ركبتيك وخلفك حبل مقاومة مثبّت في مكان مرتفع، وأمسكه بجانب رأسك.',
  'Land with your elbows slightly bent, and steady yourself before the next rep.':
    'اهبط على يديك ومرفقاك مثنيان قليلًا، واثبت قبل التكرار التالي.',
  'Lean back on an incline bench between two low cables, holding a handle in each hand.':
    'أسند ظهرك إلى مقعد مائل بين كيبلين منخفضين، وفي كل يد مقبض.',
  'Let a partner push your legs gently towards your chest until you feel a stretch in your glutes.':
    'دع زميلك يدفع ساقيك نحو صدرك برفق حتى تشعر بشد في مؤخرتك.',
  'Let your arms hang behind your body, then curl the handles up without moving your elbows forward.':
    'دع ذراعيك تتدليان خلف جسمك، ثم اثنِ مرفقيك وارفع المقبضين دون أن يتقدم مرفقاك إلى الأمام.',
  'Let your partner push your legs down while you slow them with your abs.':
    'دع زميلك يدفع ساقيك إلى أسفل، وأبطئ نزولهما بعضلات بطنك.',
  'Lie back in the leg press with the balls of your feet on the lower edge of the platform and your knees nearly straight.':
    'استلقِ على جهاز دفع الساقين ومشطا قدميك على الحافة السفلى للمنصة وركبتاك مفرودتان تقريبًا.',
  'Lie on your back and loop a rope around the ball of one foot.':
    'استلقِ على ظهرك ولُفّ حبلًا حول مشط إحدى قدميك.',
  'Lie on your back and rest one ankle on the opposite knee.':
    'استلقِ على ظهرك وضَعْ كاحل إحدى الساقين على ركبة الأخرى.',
  'Lie on your back on the floor with your heels on a bench and the padded bar across your hips.':
    'استلقِ على ظهرك على الأرض وكعباك على مقعد، والبار فوق حوضك وبينهما وسادة.',
  'Lie on your back with your arms out to the sides and your knees bent above your hips.':
    'استلقِ على ظهرك وذراعاك مفتوحتان إلى الجانبين، وركبتاك مثنيتان فوق حوضك.',
  'Lie on your back with your hands behind your ears, your legs lifted and a band around your feet.':
    'استلقِ على ظهرك ويداك خلف أذنيك، وساقاك مرفوعتان وحبل المقاومة حول قدميك.',
  'Lie on your back with your knees bent and a band across your hips, and hold its ends down on the floor.':
    'استلقِ على ظهرك وركبتاك مثنيتان وحبل المقاومة على حوضك، وثبّت طرفيه على الأرض بيديك.',
  'Lie on your back with your knees bent and a low cable strapped to your ankles.':
    'اربط كيبلًا منخفضًا بكاحليك، ثم استلقِ على ظهرك وركبتاك مثنيتان.',
  'Lie on your back with your knees bent and the bar across your hips, with a cushion under the bar.':
    'استلقِ على ظهرك وركبتاك مثنيتان، وضع على حوضك وسادة وفوقها البار.',
  'Lie on your back with your knees bent and the bar on your chest.':
    'استلقِ على ظهرك وركبتاك مثنيتان والبار على صدرك.',
  'Lie on your back with your knees bent and your hands on your thighs.':
    'استلقِ على ظهرك وركبتاك مثنيتان ويداك على فخذيك.',
  'Lie on your back with your legs straight and hold a band that is attached to something solid behind your head.':
    'استلقِ على ظهرك وساقاك مفرودتان، وأمسك حبل مقاومة مثبّتًا خلف رأسك.',
  'Lie with your lower back on a stability ball and hold a weight behind your head with straight arms.':
    'أسند أسفل ظهرك إلى كرة التوازن، وأمسك وزنًا خلف رأسك وذراعاك مفرودتان.',
  'Lift your hips and turn them slowly to one side.': 'ارفع حوضك وأدره ببطء إلى أحد الجانبين.',
  'Lift your shoulders off the floor and slide your hands up your thighs until they touch your knees.':
    'ارفع كتفيك عن الأرض ومرّر يديك على فخذيك حتى تلمسا ركبتيك.',
  'Keep your legs straight, use your abs to raise them and turn your hips to one side.':
    'ارفع ساقيك مفرودتين بعضلات بطنك، وأدر حوضك إلى أحد الجانبين.',
  'Lift your straight legs, and let your partner push them gently down to one side.':
    'ارفع ساقيك مفرودتين، واترك زميلك يدفعهما برفق إلى أسفل نحو أحد الجانبين.',
  'Lower your legs slowly without swinging, and switch sides.': 'أنزل ساقيك ببطء دون أرجحة، وبدّل الجانب.',
  'Lower the weight, kneel again and switch legs.': 'أنزل الوزن وعُد إلى الجثو على ركبتيك، ثم بدّل الساق.',
  'Lower your chest and push up, then tap one shoulder with the opposite hand.':
    'أنزل صدرك ثم ادفع جسمك إلى أعلى، والمس كتفك باليد المقابلة.',
  'Lower your chest slowly, then push up so hard that you can switch hands in the air.':
    'أنزل صدرك ببطء، ثم ادفع بقوة تكفي لتبدّل موضع يديك في الهواء.',
  'Keep your shoulders on the floor and lower your knees slowly to one side.':
    'أنزل ركبتيك ببطء إلى أحد الجانبين وكتفاك على الأرض.',
  'Press the dumbbells up until your arms are straight, turning your palms towards your feet on the way.':
    'ادفع الدمبلين إلى أعلى وأنت تدير كفيك نحو قدميك، حتى تستقيم ذراعاك.',
  'Use your hamstrings to pull yourself back up, and let the cable help only as much as you need.':
    'ارجع إلى أعلى بعضلات الفخذ الخلفية، واستعن بالكيبل بقدر حاجتك فقط.',
  'Pull yourself up until your chin is over the bar, then come down slowly. On the next rep, pull until the bar is behind your head.':
    'اسحب جسمك إلى أعلى حتى يتجاوز ذقنك العقلة وانزل ببطء. وفي التكرار التالي اسحب جسمك حتى تصبح العقلة خلف رأسك.',
  'Push yourself back to the middle and curl the dumbbells to your shoulders. Then switch sides.':
    'ادفع الأرض وارجع إلى المنتصف، ثم ارفع الدمبلين إلى كتفيك وبدّل الجانب.',
  'Raise both legs until they point at the ceiling, then turn your hips to one side.':
    'ارفع ساقيك معًا حتى تتجها إلى السقف، ثم أدر حوضك إلى أحد الجانبين.',
  'Use your abs to raise your knees until your hips curl up towards your chest.':
    'ارفع ركبتيك بعضلات بطنك حتى يرتفع حوضك نحو صدرك.',
  'Raise your knees with your abs while your partner helps to lift them.':
    'ارفع ركبتيك بعضلات بطنك وزميلك يساعدك على رفعهما.',
  'Roll up onto your elbow, then onto your hand, and bring your feet under you into a deep squat.':
    'استند إلى مرفقك ثم إلى يدك، وضَعْ قدميك تحتك حتى تصبح في وضع القرفصاء العميق.',
  'Keep your chest up and your weight on the front leg.': 'أبقِ صدرك مرفوعًا ووزنك على الساق الأمامية.',
  "Keep your hips facing the floor and don't let them turn out to the side.":
    'أبقِ حوضك مواجهًا للأرض دون أن ينفتح إلى الجانب.',
  'Letting your front knee fall inwards.': 'ميل الركبة الأمامية إلى الداخل.',
  'Push with your front leg to stand up again.': 'ادفع الأرض بقدمك الأمامية وارجع إلى الوقوف.',
  'Push your hips back as the kettlebell goes down along your standing leg and the other leg rises behind you.':
    'ادفع حوضك إلى الخلف بينما ينزل الكيتلبل بمحاذاة ساقك وترتفع الساق الأخرى خلفك.',
  'Going so fast that you lose your balance.': 'الاستعجال حتى تفقد توازنك.',
  "Set the seat so that the machine's pivot is level with your waist and the pad rests on your chest or behind your shoulders.":
    'اضبط المقعد ليكون محور الجهاز في مستوى خصرك، والمسند على صدرك أو خلف كتفيك.',
  'Do most of your running at a pace where you can still talk.': 'اجعل معظم جريك بسرعة تسمح لك بالكلام.',
  'Setting the seat too low or too high, using so much resistance that your body rocks, or starting hard without a warm-up.':
    'ضبط المقعد منخفضًا أو مرتفعًا أكثر من اللازم، أو اختيار مقاومة ثقيلة تهز جسمك، أو البدء بقوة دون إحماء.',
  'A small lift is enough.': 'يكفي أن ترتفع قليلًا.',
  'Small movements are easier on your knees.': 'الحركة الصغيرة أخف على ركبتيك.',
  'A small, comfortable range is plenty.': 'تكفي حركة صغيرة مريحة.',
  'Go one centimetre deeper at a time.': 'زد العمق سنتيمترًا بعد سنتيمتر.',
  'Add only a little weight at a time.': 'زد الوزن شيئًا فشيئًا.',
  'Add resistance little by little.': 'زد المقاومة تدريجيًا.',
  'Add resistance when pedalling feels easy.': 'زد المقاومة عندما يصبح الإيقاع سهلًا.',
  'Add weight in the smallest steps you can.': 'عندما تزيد الوزن، أضف أصغر قدر ممكن.',
  'Making your holds longer too soon.': 'الاستعجال في إطالة مدة الثبات.',
  "Adding so much weight that you can't go as deep any more.": 'زيادة الوزن على حساب عمق النزول.',
  'After ten small moves, change legs.': 'بعد ١٠ تكرارات بدّل الساق.',
  'Bringing your head up on the same side of the bar every time.':
    'رفع الرأس على الجانب نفسه من العقلة في كل مرة.',
  'Always training the same leg.': 'تدريب الساق نفسها كل مرة.',
  'Gripping the bar from above is easier on your elbows.': 'الإمساك بالعقلة من أعلى أريح لمرفقيك.',
  'Put one end of the bar into the landmine, hold the handles at your shoulders and stand with your feet flat.':
    'ثبّت طرف البار في قاعدته وأمسك المقبضين عند كتفيك وقدماك ثابتتان على الأرض.',
  'Arching your back at the top.': 'ثني الظهر إلى الخلف في نهاية الحركة.',
  'Arching your back or swinging to raise your arms.': 'ثني الظهر إلى الخلف أو التأرجح لرفع الذراعين.',
  'Arching your back to finish the lift.': 'ثني الظهر إلى الخلف لإكمال الرفعة.',
  'Arching your back too much.': 'تقويس الظهر بشدة.',
  'Arching the back with the kettlebell overhead.': 'ثني الظهر إلى الخلف والوزن فوق الرأس.',
  'Arching your back.': 'ثني الظهر إلى الخلف.',
  'Arching the lower back near the bottom.': 'تقعير أسفل الظهر في آخر النزول.',
  'Arching your lower back.': 'تقعير أسفل الظهر.',
  'Arching your back to finish a rep, letting your elbows point straight out to the sides, or carrying on when your shoulder hurts.':
    'ثني الظهر إلى الخلف لإكمال التكرار، أو فتح المرفقين تمامًا إلى الجانبين، أو الاستمرار وكتفك تؤلمك.',
  'Arching your lower back at the end instead of squeezing your glutes.':
    'تقعير أسفل الظهر في نهاية الرفع بدل شد المؤخرة.',
  'Arching your lower back, or pressing your chin into your chest.':
    'ابتعاد أسفل الظهر عن الأرض، أو ضغط الذقن على الصدر.',
  'As you get stronger, use a thinner band.': 'استخدم حبل مقاومة أخف كلما زادت قوتك.',
  'At the end of the pull, turn your hands up and back, and bring your shoulder blades together.':
    'في نهاية السحب أدر يديك إلى أعلى وإلى الخلف، وقرّب بين لوحي كتفيك.',
  'At the top, move your head slightly forward between your arms.':
    'في نهاية الدفع قدّم رأسك قليلًا بين ذراعيك.',
  'Attach a rope, take both ends and face away from the cable with one foot forward, your hands behind your head and your elbows pointing forward.':
    'ركّب الحبل وأمسك طرفيه، ثم قف وظهرك إلى البكرة وإحدى قدميك إلى الأمام، ويداك خلف رأسك ومرفقاك متجهان إلى الأمام.',
  'Attach a rope to a low cable and hold it with your palms facing each other and your elbows at your sides.':
    'ركّب الحبل في بكرة منخفضة، وأمسكه وكفّاك متقابلتان ومرفقاك بجانبيك.',
  'Attach the narrow handle and take hold of it, then sit down with your thighs under the pad and your arms reaching up.':
    'ركّب المقبض الضيق وأمسكه، واجلس وثبّت فخذيك تحت المسند وذراعاك ممدودتان إلى أعلى.',
  'Find your balance first, then push up.': 'ثبّت توازنك أولًا، ثم ادفع جسمك إلى أعلى.',
  'Balance with your fingers, and if you lose your balance, turn to the side and land on your feet.':
    'حافظ على توازنك بأصابعك، وإن اختلّ فاستدر إلى الجانب وانزل على قدميك.',
  'Letting the dumbbell bang into your shoulder.': 'ارتطام الدمبل بالكتف.',
  'Letting the dumbbells bang against your shoulders.': 'ارتطام الدمبلين بالكتفين.',
  'Banging your elbows on the floor.': 'ارتطام المرفقين بالأرض.',
  'Banging your knee on the floor.': 'ارتطام الركبة بالأرض.',
  'Breathe slowly and deeply for 30 seconds or more.': 'تنفّس ببطء وعمق ٣٠ ثانية أو أكثر.',
  'Change direction with every rep, without letting your feet touch the floor.':
    'اعكس الاتجاه في كل تكرار دون أن تلمس قدماك الأرض.',
  'Do ten reps for each leg without bouncing.': 'أدِّ ١٠ تكرارات لكل ساق دون حركات مفاجئة.',
  'Draw a big, slow circle with your legs.': 'ارسم بساقيك دائرة كبيرة ببطء.',
  'Dropping onto the box, which can hurt your back.': 'الارتماء على الصندوق، فقد يؤذي ذلك ظهرك.',
  'Get into a push-up position with your feet up on a steady step.':
    'اتخذ وضع الضغط وقدماك مرفوعتان على درجة ثابتة.',
  'Get on your hands and knees with a band around your thighs.':
    'انزل على يديك وركبتيك وحبل المقاومة حول فخذيك.',
  'Hang from the bar and keep your body still.': 'تعلّق بالعقلة وجسمك ثابت.',
  'Hold for two breaths, or rock gently back and forth.': 'اثبت وخذ نفسين، أو تمايل برفق إلى الأمام والخلف.',
  "Hold the machine's handles and rest your knees on the pad.": 'أمسك مقبضي الجهاز وأسند ركبتيك إلى الوسادة.',
  "Keep your grip narrow, pull under control and don't throw your torso back.":
    'اسحب بتحكم بقبضة ضيقة، ولا تُرجع جذعك إلى الخلف.',
  'Make small, steady kicks from your hips with nearly straight legs.':
    'اضرب الماء بساقين شبه مفرودتين، بضربات صغيرة منتظمة تبدأ من حوضك.',
  'Kick your legs and roll your body to the side to take a breath.':
    'اضرب الماء بساقيك وأدر جسمك إلى الجانب كلما أخذت نفسًا.',
  'Kneel on one knee in front of a high cable and hold the handle in one hand, with that arm stretched up.':
    'انزل على ركبة واحدة أمام كيبل مرتفع، وأمسك المقبض بيد واحدة وذراعك ممدودة إلى أعلى.',
  'Lean forward and lift your feet until your body is parallel to the floor.':
    'مِل بجسمك إلى الأمام وارفع قدميك حتى يوازي جسمك الأرض.',
  'Lean forward over the straight leg with your hands on the floor, then return to the lunge.':
    'انحنِ فوق الساق المفرودة ويداك على الأرض، ثم ارجع إلى الوضع الأول.',
  'Keep your elbow bent and let your forearm come down slowly inwards until you feel a light stretch, then raise it again.':
    'أبقِ مرفقك مثنيًا ودع ساعدك ينزل ببطء إلى الداخل حتى تشعر بشد خفيف، ثم ارفعه مجددًا.',
  'Letting the kettlebell bang your forearm at the top.': 'ارتطام الوزن بالساعد في نهاية الرفعة.',
  'Begin by foam rolling your outer thighs, inner thighs and glutes.':
    'ابدأ بتمرير الأسطوانة الإسفنجية على جانب الفخذ وباطنه وعلى المؤخرة.',
  'Bend at the hip, reaching forward as your free leg goes back.':
    'انحنِ من حوضك وأنت تمد يدك إلى الأمام وساقك المرفوعة إلى الخلف.',
  'Let your hips do the bending; your knees stay as they are.': 'انحنِ من حوضك وحده، وأبقِ ركبتيك كما هما.',
  'Bend at your hips with a flat back.': 'انحنِ من حوضك بظهر مستقيم.',
  'Bend both knees and keep your back heel down.': 'اثنِ كلتا ركبتيك، وكعب القدم الخلفية على الأرض.',
  'Bend both knees slowly until you feel a stretch in the lower calf of the back leg.':
    'اثنِ الركبتين ببطء حتى تشعر بشد في أسفل سمانة الساق الخلفية.',
  'Stand with the balls of your feet on the edge of the platform, then bend forward and rest on your arms, with the pad on your hips, not on your back.':
    'انحنِ إلى الأمام واستند إلى ذراعيك، والوسادة على أعلى حوضك لا على ظهرك، ومشطا قدميك على حافة المنصة.',
  'Bend forward at your hips with a flat back and your knees slightly bent, holding the handle in one hand.':
    'انحنِ من حوضك بظهر مستقيم وركبتاك مثنيتان قليلًا، والمقبض في يد واحدة.',
  'Bend forward at your hips with a flat back and your knees slightly bent, holding the handles.':
    'انحنِ من حوضك بظهر مستقيم وركبتاك مثنيتان قليلًا وأمسك المقبضين.',
  'Bend forward at your hips with a flat back, holding a dumbbell in each hand.':
    'انحنِ إلى الأمام من حوضك بظهر مستقيم، وفي كل يد دمبل.',
  'Bend forward from the hips with a flat back and let a dumbbell hang from each hand.':
    'انحنِ من حوضك بظهر مستقيم، وفي كل يد دمبل، ودع ذراعيك تتدليان.',
  'Bend forward from the hips with a flat back and rest one hand on a bench or your thigh, holding a dumbbell in the other.':
    'انحنِ من حوضك بظهر مستقيم وأسند يدًا إلى مقعد أو إلى فخذك، وأمسك دمبلًا باليد الأخرى.',
  'Bend forward from your hips with a flat back and the dumbbells hanging under your chest.':
    'انحنِ إلى الأمام من حوضك بظهر مستقيم والدمبلان متدليان تحت صدرك.',
  'Bend forward with your arms stretched out and rest your forehead on the floor.':
    'انحنِ إلى الأمام وذراعاك ممدودتان وجبهتك على الأرض.',
  'Bend forward from your hips and put your hands on the floor or on a box.':
    'انحنِ من حوضك ويداك على الأرض أو على صندوق.',
  'Bend the knee again while you lower your chin to your chest. Do all your reps with one leg, then with the other if needed.':
    'اثنِ ركبتك مجددًا وأنت تخفض ذقنك نحو صدرك. أكمل تكرارات إحدى الساقين، ثم الأخرى إن لزم.',
  'Bend one elbow and curl your hand up to your shoulder.': 'اثنِ مرفقًا واحدًا وارفع يدك إلى كتفك.',
  'Bend one knee to bring your heel towards your glutes, then lower it slowly without arching your back.':
    'اثنِ ركبة واحدة وارفع كعبك نحو مؤخرتك، وأنزله ببطء دون أن تثني ظهرك إلى الخلف.',
  'Bend only your elbow and lower the dumbbell beside your head.': 'اثنِ مرفقك فقط وأنزل الدمبل بجانب رأسك.',
  'Bend only your elbow until your hand is near your forehead.': 'اثنِ مرفقك وحده حتى تقترب يدك من جبهتك.',
  'Bend only your elbows and bring the bar towards your forehead.': 'اثنِ مرفقيك فقط وقرّب البار من جبهتك.',
  'Bend only your elbows and lower the bar behind your head.': 'اثنِ مرفقيك فقط وأنزل البار خلف رأسك.',
  'Bend only your elbows and lower your head towards your hands.': 'اثنِ مرفقيك فقط وأنزل رأسك نحو يديك.',
  'Bend only your elbows to lower the bar slowly to just behind your head, then straighten them again.':
    'اثنِ مرفقيك فقط لتنزل البار ببطء إلى ما خلف رأسك بقليل، ثم افردهما.',
  'Bend only your elbows until your hands are near your forehead.': 'اثنِ مرفقيك فقط حتى تقترب يداك من جبهتك.',
  'Bend sideways and bring your ribs towards your hip.': 'انحنِ إلى الجانب وقرّب أضلاعك من حوضك.',
  'Bend sideways to touch one heel, then the other.':
    'مِل بجذعك إلى أحد الجانبين والمس كعبك، ثم كرر على الجانب الآخر.',
  'Bend slowly to the side, towards the dumbbell, then come back up without leaning forward or back.':
    'مِل ببطء إلى الجانب نحو الدمبل، ثم ارجع مستقيمًا دون أن تميل إلى الأمام أو الخلف.',
  'Bend slowly towards the weight without leaning forward.':
    'مِل ببطء إلى جهة الوزن، دون أن تنحني إلى الأمام.',
  'Bend the elbow a little if the pull is too strong.': 'اثنِ مرفقك قليلًا إن كان الشد قويًا.',
  'Bend your knee a little if the pull is too strong.': 'اثنِ ركبتك قليلًا إن كان الشد قويًا.',
  'Bend the other knee and bring your heel towards your glutes.': 'اثنِ ركبتك الأخرى وقرّب كعبك من مؤخرتك.',
  'Bend your standing leg as you slide the other foot back or to the side.':
    'اثنِ الساق التي تقف عليها ومرّر القدم الأخرى إلى الخلف أو إلى الجانب.',
  'Bend forward at your hips until your back is almost parallel to the floor, and grip the bar on the floor in front of you.':
    'انحنِ حتى يكاد ظهرك يوازي الأرض، وأمسك البار وهو على الأرض أمامك.',
  'Bend your elbow and bring your hand towards your ear, keeping your elbow at shoulder height.':
    'اثنِ مرفقك وقرّب يدك من أذنك، ومرفقك ثابت على مستوى كتفك.',
  'Bend your elbow and go down slowly until your upper arm is parallel to the floor.':
    'اثنِ مرفقك وانزل ببطء حتى يصبح أعلى ذراعك موازيًا للأرض.',
  'Bend your elbow and pull your body towards your hand, keeping your elbow high.':
    'اثنِ مرفقك واسحب جسمك نحو يدك، ومرفقك مرفوع.',
  'Bend your elbow slowly as far as is comfortable.': 'اثنِ مرفقك ببطء بقدر ما يريحك.',
  'Bend your elbows and bring your hands towards your ears, keeping your elbows at shoulder height.':
    'اثنِ مرفقيك وقرّب يديك من أذنيك، ومرفقاك ثابتان على مستوى كتفيك.',
  'Bend your elbows and bring your chest forward, close to the floor, then lift your chest.':
    'اثنِ مرفقيك ومرّر صدرك إلى الأمام قريبًا من الأرض، ثم ارفعه.',
  'Bend your elbows and go down slowly until your forearms rest on the floor.':
    'اثنِ مرفقيك وانزل ببطء حتى يستقر ساعداك على الأرض.',
  'Bend your elbows and go down slowly until your head is close to the floor.':
    'اثنِ مرفقيك وانزل ببطء حتى يقترب رأسك من الأرض.',
  'Bend your elbows and go down slowly until your upper arms are parallel to the floor.':
    'اثنِ مرفقيك وانزل ببطء حتى يصبح أعلى ذراعيك موازيًا للأرض.',
  'Bend your elbows and lower your head slowly to a point in front of your hands.':
    'اثنِ مرفقيك وأنزل رأسك ببطء إلى نقطة أمام يديك.',
  'Bend your elbows and lower your head slowly towards the floor.': 'اثنِ مرفقيك وأنزل رأسك ببطء نحو الأرض.',
  'Bend your elbows and pull your body towards your hands, keeping your elbows high.':
    'اثنِ مرفقيك واسحب جسمك نحو يديك ومرفقاك عاليان.',
  'Bend your elbows and raise the dumbbell to your chest, keeping it upright.':
    'اثنِ مرفقيك وارفع الدمبل حتى صدرك، وأبقِه عموديًا.',
  'Bend your elbows slightly and keep them that way.': 'اثنِ مرفقيك قليلًا وأبقهما كذلك.',
  'Go down slowly with your elbows pointing back, and stop before you feel a strain in your shoulders.':
    'اثنِ مرفقيك إلى الخلف وانزل ببطء، وتوقف قبل أن تشعر بشد في كتفيك.',
  "Point your elbows back and go down until they're bent at a right angle.":
    'اثنِ مرفقيك إلى الخلف وانزل حتى يصبحا بزاوية قائمة.',
  'Bend your knees, swing your arms and jump a short way back.':
    'اثنِ ركبتيك وأرجح ذراعيك واقفز إلى الخلف مسافة قصيرة.',
  'Keep your back close to the bench and your elbows pointing straight back. Go down until your elbows are at a right angle.':
    'انزل وظهرك قريب من المقعد ومرفقاك متجهان إلى الخلف، حتى ينثنيا بزاوية قائمة.',
  'Bend your elbows to bring the bar to your chest, then lower it under control.':
    'اثنِ مرفقيك لترفع البار إلى صدرك، ثم أنزله بتحكم.',
  'Bend your elbows to bring the dumbbells to your shoulders, then lower them slowly until your arms are straight.':
    'اثنِ مرفقيك وارفع الدمبلين إلى كتفيك، وأنزلهما ببطء حتى تستقيم ذراعاك.',
  'Bend your elbows to bring your chest towards the wall, then push back with your body in one line.':
    'اثنِ مرفقيك لتقرّب صدرك من الحائط، ثم ادفع نفسك إلى الخلف وجسمك على خط واحد.',
  'Bend your elbows to lower the bar to just behind your forehead, then straighten your arms again.':
    'اثنِ مرفقيك وأنزل البار خلف جبهتك قليلًا، وافرد ذراعيك مجددًا.',
  'Bend your elbows to lower the dumbbells slowly beside your head, then straighten your arms again.':
    'اثنِ مرفقيك لتنزل الدمبلين ببطء بجانب رأسك، ثم افرد ذراعيك.',
  'Bend your elbows to raise the handles under control, then lower them slowly until your arms are almost straight.':
    'اثنِ مرفقيك وارفع المقبضين بتحكم، وأنزلهما ببطء حتى تكاد ذراعاك تستقيمان.',
  'Bend your hips and knees to lower the bar slowly to the floor.':
    'أرجع حوضك إلى الخلف واثنِ ركبتيك، وأنزل البار ببطء إلى الأرض.',
  'Bend at your hips and knees, keep your back flat and grip the bar with your hands outside your legs.':
    'أرجع حوضك إلى الخلف واثنِ ركبتيك وظهرك مستقيم، وأمسك البار ويداك خارج ساقيك.',
  'Bend both knees and bring your heels towards your glutes.': 'اثنِ ركبتيك وقرّب كعبيك من مؤخرتك.',
  'Bend your knees and lean back in one line from knees to shoulders.':
    'اثنِ ركبتيك ومِل إلى الخلف وجسمك مستقيم من ركبتيك إلى كتفيك.',
  'Bend your knees, hug the sandbag and lift it from the floor.':
    'اثنِ ركبتيك وارفع كيس الرمل عن الأرض إلى حضنك.',
  'Bend your knees and pull your heels down and back.': 'اثنِ ركبتيك واسحب كعبيك إلى أسفل وإلى الخلف.',
  'Bend your knees under control and return slowly.': 'اثنِ ركبتيك بتحكم وارجع ببطء.',
  'Bend your knees if your lower back lifts off the floor.': 'إن ارتفع أسفل ظهرك عن الأرض فاثنِ ركبتيك.',
  'Bend your knees slightly, push your hips back and lean forward as far as you can with the stick still touching your head, upper back and tailbone.':
    'اثنِ ركبتيك قليلًا وادفع حوضك إلى الخلف، وانحنِ إلى الأمام ما دامت العصا تلامس رأسك وأعلى ظهرك وعظم العصعص.',
  'Bend your knees slowly to a right angle.': 'اثنِ ركبتيك ببطء حتى تصبحا بزاوية قائمة.',
  'Bend your knees slowly towards your chest without letting your hips lift off the seat.':
    'اثنِ ركبتيك ببطء نحو صدرك دون أن يرتفع حوضك.',
  'Bend your knees to bring the roller towards your glutes, then let it come back slowly.':
    'اثنِ ركبتيك واسحب المسند نحو مؤخرتك، ثم أعده ببطء.',
  'Bend your knees to come back up and start again.': 'اثنِ ركبتيك وارفع جسمك مجددًا، ثم كرر.',
  'Bend your knees to pull the pad towards you, then return slowly until your legs are almost straight.':
    'اثنِ ركبتيك لتسحب المسند نحوك، ثم ارجع ببطء حتى تصبح ساقاك شبه مفرودتين.',
  'Bend your knees and set the weights down before your grip gets weak.':
    'اثنِ ركبتيك وأنزل الوزنين قبل أن تضعف قبضتك.',
  'Bend your wrist and fingers down towards the floor while you tip your head towards that arm.':
    'اثنِ رسغك وأصابعك إلى أسفل نحو الأرض، وأمِل رأسك نحو هذه الذراع في الوقت نفسه.',
  'Bending at the hips on the way down.': 'الانحناء من الحوض أثناء النزول.',
  'Bending at the hips on the way up.': 'ثني الجسم عند الحوض أثناء الصعود.',
  'Bending at the hips to make it easier.': 'الانحناء من الحوض لتسهيل الحركة.',
  'Bending at the hips.': 'الانحناء من الحوض.',
  'Bending the arm that holds the weight.': 'ثني الذراع التي تحمل الوزن.',
  'Bending your arms.': 'ثني الذراعين.',
  'Bending your elbows as in a normal pulldown, or throwing your body forward.':
    'ثني المرفقين كما في السحب العادي، أو دفع الجسم إلى الأمام.',
  'Bending your elbows on the way down.': 'ثني المرفقين في النزول.',
  'Bending the elbows.': 'ثني المرفقين.',
  'Bending your knees as you turn your wrists under the bar.': 'ثني الركبتين وأنت تلف رسغيك تحت البار.',
  'Bending your bottom arm.': 'ثني الذراع السفلى.',
  'Arching your lower back too much.': 'ثني أسفل الظهر إلى الخلف أكثر من اللازم.',
  'Bending the straight arm too much.': 'ثني الذراع الأخرى أكثر من اللازم.',
  'Bending your wrists back.': 'ثني الرسغين إلى الخلف.',
  'Bending your back instead of pushing your hips back, or letting the weight drift away from your body.':
    'ثني الظهر بدل دفع الحوض إلى الخلف، أو ابتعاد الوزن عن جسمك.',
  'Bending your elbows as in a pull-up, or swinging.': 'ثني المرفقين كما في تمرين العقلة، أو التأرجح.',
  'Bending your elbows until the fly turns into a press, or opening your arms so wide that your shoulders hurt.':
    'ثني المرفقين حتى تصبح الحركة دفعًا، أو فتح الذراعين حتى تؤلمك كتفاك.',
  'Keep both shoulders at the same height.': 'أبقِ كتفيك على ارتفاع واحد.',
  'Bouncing instead of lifting smoothly, or carrying on when your ankle hurts.':
    'الارتداد بدل الرفع بتحكم، أو الاستمرار رغم ألم الكاحل.',
  'Bouncing the bar off the safety arms instead of letting it stop on them first.':
    'ارتداد البار عن حواجز الأمان بدل أن يستقر عليها أولًا.',
  'Bouncing on the band.': 'الارتداد على حبل المقاومة.',
  'Bouncing the bar off the boards.': 'ارتداد البار عن الألواح.',
  'Bouncing the bar off the safety arms.': 'ارتداد البار عن الحواجز.',
  'Bouncing the weight, letting your shoulders go loose, or using more weight than you can lower slowly.':
    'ارتداد الوزن، أو ارتخاء الكتفين، أو استخدام وزن لا تستطيع إنزاله ببطء.',
  "Tighten your belly and glutes so that your hips don't drop.": 'شد بطنك ومؤخرتك كي لا يهبط حوضك.',
  'Take a breath, then set your feet and your grip again.': 'خذ نفسًا، ثم اضبط وضع قدميك وقبضتك من جديد.',
  'Breathe and shift your weight gently from side to side.': 'تنفّس وانقل وزنك برفق من جانب إلى آخر.',
  'Breathe and stay relaxed, then close your eyes for a moment and notice how your body feels.':
    'تنفّس وابقَ مسترخيًا، ثم أغمض عينيك لحظة ولاحظ إحساسك بجسمك.',
  'Breathe calmly for 20 to 30 seconds.': 'تنفّس بهدوء من ٢٠ إلى ٣٠ ثانية.',
  'Breathe calmly while you hang.': 'تنفّس بهدوء وأنت معلّق.',
  'Breathe calmly, rest on your knees if you need to, then change sides.':
    'تنفّس بهدوء، واستند إلى ركبتيك عند الحاجة، ثم بدّل الجانب.',
  'Breathe calmly, and never hold your breath.': 'تنفّس بهدوء، ولا تحبس أنفاسك أبدًا.',
  "Breathe in a steady rhythm with the movement; don't hold your breath.":
    'تنفّس بإيقاع ثابت مع الحركة، ولا تحبس أنفاسك.',
  'Breathe in and tighten your belly before each rep; breathe out after the hard part.':
    'خذ نفسًا وشد بطنك قبل كل تكرار، وازفر بعد الجزء الصعب.',
  'Breathe in as your belly sinks and your chest lifts; breathe out as you round your back upwards.':
    'خذ نفسًا واترك بطنك يهبط وصدرك يرتفع، ثم ازفر وقوّس ظهرك إلى أعلى.',
  'Breathe in at the bottom and out as you stand up.': 'خذ نفسًا في الأسفل، وأخرجه وأنت تنهض.',
  'Breathe in on the way down and out on the way up.': 'خذ نفسًا وأنت تنزل، وأخرجه وأنت تصعد.',
  'Breathe in quietly through your nose for 4 seconds and let your belly lift your hand.':
    'خذ نفسًا هادئًا من أنفك على مدى ٤ ثوانٍ واترك بطنك يرفع يدك.',
  'Breathe in through your nose for four seconds, letting your belly rise.':
    'استنشق من أنفك ٤ ثوانٍ حتى يرتفع بطنك.',
  'Breathe in, tighten your belly, and squat down as if sitting between your knees, until your thighs are parallel to the floor.':
    'خذ نفسًا وشد بطنك، وانزل كأنك تجلس بين ساقيك حتى توازي فخذاك الأرض.',
  'Breathe in, tighten your belly, and squat down as if sitting between your knees, as deep as you can with your heels on the floor.':
    'خذ نفسًا وشد بطنك، وانزل كأنك تجلس بين ساقيك إلى أقصى ما تستطيع وكعباك على الأرض.',
  'Curl the dumbbells up to your shoulders with your forearms pointing a little outwards and your elbows by your sides.':
    'ارفع الدمبلين إلى كتفيك وساعداك مائلان قليلًا إلى الخارج، ومرفقاك ثابتان بجانبيك.',
  'Sit at the pulldown with your thighs under the pad, holding the handles with a close grip and your palms facing you.':
    'أمسك المقبضين بقبضة ضيقة وكفّاك نحوك، ثم اجلس على جهاز السحب وثبّت فخذيك تحت المسند.',
  'Sit at the machine and hold the handles with your palms down and your elbows bent behind you.':
    'اجلس على الجهاز وأمسك المقبضين وكفّاك إلى أسفل ومرفقاك مثنيان خلفك.',
  'Take a deep breath and feel the stretched side widen, then switch sides.':
    'خذ نفسًا يملأ الجانب المشدود، ثم بدّل الجانب.',
  'Breathe normally and come down under control before your elbows start to shake.':
    'تنفّس كالمعتاد وانزل بتحكم قبل أن يرتجف مرفقاك.',
  'Breathe normally and repeat ten times.': 'تنفّس كالمعتاد وكرّر ١٠ مرات.',
  'Keep your weight on your heels and breathe normally. Come up before your legs get too tired.':
    'تنفّس كالمعتاد ووزنك على كعبيك، وانهض قبل أن تتعب ساقاك كثيرًا.',
  'Breathe out and pull your belly button up towards your back.': 'ازفر وشد سُرّتك إلى أعلى نحو ظهرك.',
  'Breathe out as you pull and in as you lower the weight.': 'ازفر وأنت تسحب، وخذ نفسًا وأنت تنزل الوزن.',
  'Breathe out as you pull and in as you return.': 'ازفر وأنت تسحب، وخذ نفسًا وأنت ترجع.',
  'Breathe out as you stretch the band and in as you return.':
    'ازفر وأنت تشد حبل المقاومة، وخذ نفسًا وأنت تعيده.',
  'Breathe out fully and pull down lightly with your heels until your tailbone lifts off the floor.':
    'أخرج الهواء كله وشد بكعبيك إلى أسفل قليلًا حتى يرتفع عظم العصعص عن الأرض.',
  'Breathe out slowly for 6 seconds as your belly goes down on its own.':
    'ازفر ببطء في ٦ ثوانٍ وبطنك يهبط من تلقاء نفسه.',
  'Breathe out slowly for six seconds. Keep breathing like this for two or three minutes.':
    'ازفر ببطء على مدى ٦ ثوانٍ. استمر هكذا دقيقتين أو ثلاثًا.',
  'Breathe calmly the whole time. To get up, roll onto your side first.':
    'تنفّس بهدوء طوال الوقت، وعند النهوض انقلب على جانبك أولًا.',
  'Breathe through your nose and let your jaw and cheeks relax.': 'تنفّس من أنفك وأرخِ فكك وخديك.',
  "Breathe normally, and don't roll over bones, joints or your lower back.":
    'تنفّس، وأبعد الأسطوانة عن العظام والمفاصل وأسفل ظهرك.',
  'Bring both knees towards one elbow.': 'قرّب ركبتيك معًا من أحد مرفقيك.',
  'Bring your leg back slowly. Finish your reps on that side, then switch legs.':
    'أعد ساقك ببطء. أكمل تكرارات إحدى الساقين ثم بدّل.',
  'Bring your arm down and change legs.': 'أنزل ذراعك وبدّل الساق.',
  'Bring the hammer down on the middle of the tyre, letting your upper hand slide down the handle.':
    'اضرب منتصف الإطار بالمطرقة، واترك يدك العليا تنزلق على المقبض نحو يدك السفلى.',
  'Keep your belly tight, bring the kettlebell overhead and let it come back down the same way.':
    'شد بطنك وارفع الكيتلبل فوق رأسك، ثم دعه ينزل على المسار نفسه.',
  "Bring the bar to your shoulders. If it's heavy, rest it on your belly halfway.":
    'ارفع البار إلى كتفيك. إن كان ثقيلًا فأسنده إلى بطنك في منتصف الرفع.',
  'Bring one knee towards the opposite elbow as the other leg straightens.':
    'قرّب إحدى ركبتيك من المرفق المقابل، وافرد الساق الأخرى.',
  'Bring one knee towards your chest while your hips stay level.': 'قرّب إحدى ركبتيك من صدرك، وحوضك ثابت.',
  'Bring one knee towards your chest, put that foot back and switch legs.':
    'قرّب إحدى ركبتيك من صدرك ثم أعدها، وبدّل.',
  'Bring one knee towards your chest, then kick that leg back and up, across to the other side.':
    'قرّب إحدى ركبتيك من صدرك، ثم ادفع الساق نفسها إلى الخلف وإلى أعلى نحو الجانب الآخر.',
  'Bring one knee up to hip height and switch quickly, swinging your arms.':
    'ارفع إحدى ركبتيك إلى مستوى حوضك، ثم بدّل الساقين بسرعة وأنت تؤرجح ذراعيك.',
  'Bring one knee up to hip height and switch legs quickly.':
    'ارفع إحدى ركبتيك إلى مستوى حوضك، ثم بدّل الساقين بسرعة.',
  'Bring your elbow down towards the other arm.': 'أنزل مرفقك نحو الذراع الأخرى.',
  'Bring your arms together smoothly in front of your chest, pause, then open them slowly.':
    'ضم ذراعيك أمام صدرك بتحكم واثبت لحظة، ثم افتحهما ببطء.',
  'To bring your feet together again, step back with the front foot first, then forward with the back foot.':
    'ضم قدميك من جديد: أرجع الأمامية أولًا، ثم قدّم الخلفية.',
  'Bring the handles together in front of your chest with a slight bend in your elbows.':
    'ضم المقبضين أمام صدرك ومرفقاك مثنيان قليلًا.',
  'Keep your knees together and bring your top heel towards your glutes until you feel a stretch in the front of your thigh.':
    'قرّب كعبك من مؤخرتك وركبتاك متجاورتان حتى تشعر بشد في مقدمة الفخذ.',
  'When your arms are straight, bring the rings together.': 'قرّب الحلقتين إحداهما من الأخرى في نهاية الدفع.',
  'Bring your chest towards the wall, then push back until your arms are straight.':
    'قرّب صدرك من الحائط ثم ادفع بيديك حتى تستقيم ذراعاك.',
  'Use your abs to bring your chest towards your hips.': 'قرّب صدرك من حوضك بعضلات بطنك.',
  'Bring your elbow down as if you were putting it in your back pocket.':
    'أنزل مرفقك كأنك تضعه في جيبك الخلفي.',
  'Bring your elbow down towards the knee on the same side.': 'أنزل مرفقك نحو الركبة التي في الجانب نفسه.',
  'Bring your feet down and start again without pushing yourself back up.':
    'أنزل قدميك وابدأ من جديد دون أن تدفع نفسك إلى أعلى.',
  'Bring your feet forward again and stand up, with a small jump if you like.':
    'قرّب قدميك من يديك وانهض، واقفز قفزة صغيرة إن أحببت.',
  'Bring your hand down, then switch sides.': 'أرجع يدك، ثم بدّل الجانب.',
  'Bring your hands back to your chest slowly.': 'أرجع يديك إلى صدرك ببطء.',
  'Bring your hands together in front of your chest as if hugging someone, then open your arms again under control.':
    'ضم يديك أمام صدرك كأنك تحتضن شخصًا، ثم افتح ذراعيك مجددًا بتحكم.',
  'Bring your hands together in front of your chest in a wide arc, keeping your elbows slightly bent.':
    'ضم يديك أمام صدرك في قوس واسع ومرفقاك مثنيان قليلًا.',
  'Bring your hands together in front of your chest in a wide arc.': 'ضم يديك أمام صدرك في قوس واسع.',
  'Bring your heels closer to your glutes if your hamstrings cramp.':
    'قرّب كعبيك من مؤخرتك إن تشنجت عضلات الفخذ الخلفية.',
  'Bring your knee towards the wall with your heel down.': 'قرّب ركبتك من الحائط وكعبك على الأرض.',
  'Bring your knees towards your chest and curl your hips just off the floor.':
    'قرّب ركبتيك من صدرك وارفع حوضك قليلًا عن الأرض.',
  'Bring your knees towards your chest, lift your pelvis slightly off the floor and lower it slowly without swinging.':
    'قرّب ركبتيك من صدرك وارفع حوضك قليلًا عن الأرض، وأنزله ببطء دون أرجحة.',
  'Bring your legs together into a handstand. This is an advanced exercise.':
    'ارفع ساقيك وضمهما في وقفة على اليدين. هذا التمرين للمستوى المتقدم.',
  'Bring your shoulder blades together for a moment, then lower the dumbbells slowly.':
    'قرّب بين لوحي كتفيك لحظة، ثم أنزل الدمبلين ببطء.',
  'Bring your shoulder blades together for a moment, then let your arms come back slowly.':
    'قرّب بين لوحي كتفيك لحظة، ثم أعد ذراعيك ببطء.',
  'Bringing your elbows down instead of your knees up.': 'إنزال المرفقين إلى الركبتين بدل رفع الركبتين.',
  'Build up gradually to your top speed.': 'زد سرعتك تدريجيًا حتى أقصاها.',
  'Carrying on when your hands slip.': 'الاستمرار ويداك تنزلقان.',
  'Catch the bar on your shoulders in a squat and stand up.':
    'استقبل البار على كتفيك في وضع القرفصاء، ثم انهض.',
  'Catch the bar overhead in a squat and stand up.': 'استقبل البار فوق رأسك في وضع القرفصاء ثم انهض.',
  'Catch yourself with your hands and push yourself back up.':
    'عندما تصل إلى الأرض، استند إليها بيديك وادفع نفسك إلى أعلى.',
  'Catch yourself on your hands, give a light push and pull yourself back up with your hamstrings.':
    'استند إلى يديك في الأسفل وادفع بهما دفعة خفيفة، واسحب جسمك إلى أعلى بعضلات الفخذ الخلفية.',
  'Catching the bar with your elbows too low.': 'استقبال البار والمرفقان منخفضان.',
  'Change direction after ten circles, then change feet.': 'اعكس الاتجاه بعد ١٠ دوائر، ثم بدّل القدم.',
  'Change direction after ten circles.': 'اعكس الاتجاه بعد ١٠ دوائر.',
  'Change direction every few circles and keep breathing.': 'اعكس الاتجاه كل بضع دوائر واستمر في التنفس.',
  'Change direction halfway through, then switch feet.': 'اعكس الاتجاه في منتصف الوقت، ثم بدّل القدم.',
  'Change direction halfway through, then switch legs.': 'اعكس الاتجاه في منتصف الوقت، ثم بدّل الساق.',
  'Change direction halfway through.': 'اعكس الاتجاه في منتصف الوقت.',
  'Change direction after ten circles, then change arms.': 'اعكس الاتجاه بعد ١٠ دوائر، ثم بدّل الذراع.',
  'Change hands after your last rep.': 'انتقل إلى اليد الأخرى عندما تنتهي.',
  'Change sides and repeat.': 'بدّل وكرر على الجانب الآخر.',
  'After the last rep, change sides.': 'بدّل الجانب عندما تنتهي.',
  'With each new set, put the other hand in front.': 'بدّل اليد الأمامية في كل مجموعة.',
  'Step up with the other leg each time.': 'اصعد بالساق الأخرى في كل مرة.',
  'Check that the bar sits firmly before you put plates on it, and use the chest pad if the machine has one.':
    'تأكد من أن البار مثبّت جيدًا قبل وضع الأقراص، واستخدم مسند الصدر إن وُجد.',
  'Check the band for cracks, loop it firmly around the bar, then hold on to the bar and put a knee or foot in the band.':
    'تأكد من أن حبل المقاومة غير مشقوق، ولُفّه بإحكام حول العقلة، وضَعْ ركبتك أو قدمك فيه وأنت ممسك بالعقلة.',
  "Check that the band isn't torn, and attach it to something solid at chest height.":
    'تأكد أن حبل المقاومة غير ممزق، وثبّته في شيء متين على مستوى صدرك.',
  'If this is new to you, ask a trainer to show you how.':
    'إن كانت هذه مرتك الأولى، فاطلب من مدرب أن يريك الحركة.',
  "Choose a heavy, solid table, then shake it and pull down on its edge to make sure that it can't tip or slide.":
    'اختر طاولة ثقيلة ومتينة، ثم هزّها وشد حافتها إلى أسفل لتتأكد من أنها لا تنقلب ولا تنزلق.',
  'Choose a weight light enough that your body stays still.': 'اختر وزنًا خفيفًا ترفعه دون أن تؤرجح جسمك.',
  'Choose resistance you can control.': 'اختر وزنًا تستطيع التحكم فيه.',
  "If you can't control the movement, let the machine help you more.":
    'إن لم تستطع التحكم في الحركة فزد المساعدة.',
  'Circle your wrists slowly.': 'أدر رسغيك في دوائر ببطء.',
  'Clear the space in front of you and kick up into a handstand.': 'أخلِ المكان أمامك، ثم قف على يديك.',
  'Clear the space in front of you.': 'أفسح المكان أمامك.',
  'Sit between two high cables with a handle in each hand and your arms out to the sides at shoulder height.':
    'اجلس بين كيبلين مرتفعين، وفي كل يد مقبض، وذراعاك ممدودتان إلى الجانبين على مستوى كتفيك.',
  'Sit in the machine with your legs behind its pads and hold the handles.':
    'اجلس على الجهاز وساقاك خلف المساند وأمسك المقبضين.',
  'Sit sideways to a band attached at chest height and hold it in both hands with straight arms.':
    'اجلس وجانبك إلى حبل مقاومة مثبّت على ارتفاع صدرك، وأمسكه بكلتا يديك وذراعاك مفرودتان.',
  'Sit sideways to a cable at chest height and hold the handle in both hands with straight arms.':
    'اجلس وجانبك إلى كيبل على ارتفاع صدرك، وأمسك المقبض بكلتا يديك وذراعاك مفرودتان.',
  'Sit sideways to a cable at elbow height. Hold the handle in the hand nearer to the cable, with that elbow bent at your side.':
    'اجلس وجانبك إلى كيبل على ارتفاع مرفقك، وأمسك المقبض باليد القريبة من الكيبل ومرفقك مثني بجانبك.',
  'Sit tall on a bench with the bar on your upper back.': 'اجلس مستقيمًا على مقعد والبار على أعلى ظهرك.',
  'Sit up as you press the bar over your head.': 'ارفع جذعك حتى تجلس وأنت تدفع البار فوق رأسك.',
  'Sit on the floor with your back against a stability ball and your arms out to the sides.':
    'اجلس على الأرض وظهرك مستند إلى كرة التوازن وذراعاك مفتوحتان إلى الجانبين.',
  'Squat down, put the dumbbells on the floor and jump your feet back into a push-up position.':
    'انزل وضَعِ الدمبلين على الأرض، ثم اقفز بقدميك إلى الخلف إلى وضع الضغط الأرضي.',
  'Stand in front of a cable at chest height, holding the handles with straight arms.':
    'قف أمام كيبل على ارتفاع صدرك، وأمسك المقبضين وذراعاك مفرودتان.',
  'Stand in front of a cable at chest height, holding the rope with straight arms.':
    'قف أمام كيبل على ارتفاع صدرك، وأمسك الحبل وذراعاك مفرودتان.',
  'Stand with the Smith bar behind your thighs and hold it with your palms facing back.':
    'قف وبار السميث خلف فخذيك، وأمسكه وكفّاك إلى الخلف.',
  'Lie face down on a high bench and let the bar hang from straight arms.':
    'استلقِ على بطنك على مقعد مرتفع، وأمسك البار وذراعاك متدليتان.',
  'Lie face down on the back-extension bench with a very light plate in each hand.':
    'استلقِ على بطنك على مقعد تمرين الظهر، وفي كل يد قرص خفيف جدًا.',
  'Lie face down on the machine with the pad behind your ankles.':
    'استلقِ على بطنك على الجهاز والوسادة خلف كاحليك.',
  'Lie on your back and loop a band around the ball of one foot.':
    'استلقِ على ظهرك ولُفّ حبل مقاومة حول مشط قدمك.',
  'Lie on your back on a bench with a dumbbell in each hand.': 'استلقِ على ظهرك على مقعد وفي كل يد دمبل.',
  'Lie on your back with the soles of your feet together and your knees out to the sides.':
    'استلقِ على ظهرك وباطنا قدميك متلاصقان وركبتاك متباعدتان.',
  'Lie on your side with your knees bent and a band around your thighs.':
    'استلقِ على جانبك وركبتاك مثنيتان وحبل المقاومة حول فخذيك.',
  'Lift one leg off the floor and hold for a moment.': 'ارفع ساقًا عن الأرض واثبت لحظة.',
  'Bring your knees to your chest and lift your hips until your back is parallel to the floor.':
    'ضم ركبتيك إلى صدرك وارفع حوضك حتى يوازي ظهرك الأرض.',
  'Lower one foot to the side until it touches the floor, then bring it back.':
    'أنزل قدمًا إلى الجانب حتى تلمس الأرض، ثم أرجعها.',
  'Come down slowly before your grip fails.': 'انزل ببطء قبل أن تضعف قبضتك.',
  'Come down slowly until you hang with straight arms.': 'انزل ببطء حتى تتعلق وذراعاك مفرودتان.',
  'Come down under control. On the next rep, bring your head up on the other side of the bar.':
    'انزل بتحكم. في التكرار التالي، ارفع رأسك على الجانب الآخر من العقلة.',
  'Lower your upper body sideways slowly, without twisting.': 'أنزل جذعك إلى الجانب ببطء دون أن تلفّه.',
  'March or jog on the spot, swinging the opposite arm with each leg.':
    'امشِ أو اركض في مكانك، وكل ذراع تتأرجح مع الساق المقابلة.',
  'Move your legs smoothly while your arms push and pull the handles.':
    'حرّك ساقيك بسلاسة، وادفع المقبضين واسحبهما بذراعيك.',
  'Lift your top knee, keeping your heels together.': 'ارفع الركبة العليا وكعباك متلاصقان.',
  'Press both handles up until your arms are straight over your chest.':
    'ادفع المقبضين إلى أعلى حتى تستقيم ذراعاك فوق صدرك.',
  'Pull the band up and across your body, and let your chest turn with it.':
    'اسحب حبل المقاومة أمام جسمك إلى أعلى وإلى الجانب الآخر، واترك صدرك يدور معه.',
  'Pull yourself up so that your head passes the bar on one side.':
    'اسحب جسمك إلى أعلى بحيث يمر رأسك بجانب العقلة.',
  'Push the ball of your foot away from you, against the band.':
    'ادفع مشط قدمك إلى الأمام رغم شد حبل المقاومة.',
  'Push through your front heel to stand up, and change legs after your last rep.':
    'ادفع الأرض بكعب القدم الأمامية لتقف، وبدّل الساق عندما تنتهي.',
  'Push up until your arms are straight. Use less help as you get stronger.':
    'ادفع جسمك إلى أعلى حتى تستقيم ذراعاك، وقلّل المساعدة مع الوقت.',
  'Push your hips back and lower the bar close to your front leg, with a flat back.':
    'أرجع حوضك إلى الخلف وأنزل البار قريبًا من ساقك الأمامية، وظهرك مستقيم.',
  'Put your feet down before your grip fails.': 'أنزل قدميك إلى الأرض قبل أن تضعف قبضتك.',
  'Raise your arms into a T, then a Y, then an I, with your thumbs pointing up.':
    'ارفع ذراعيك على شكل حرف T، ثم Y، ثم I، وإبهاماك إلى أعلى.',
  'Reach one arm forward and the opposite leg behind you, keeping your back still.':
    'مُدّ ذراعًا إلى الأمام والساق المقابلة إلى الخلف وظهرك ثابت.',
  "Rest your knees on the machine's pad and hold the handles with straight arms.":
    'أسند ركبتيك إلى وسادة الجهاز وأمسك المقبضين وذراعاك مفرودتان.',
  'Return slowly, keeping your back still.': 'ارجع ببطء وظهرك ثابت.',
  'Return slowly, keeping your thighs still.': 'ارجع ببطء وفخذاك ثابتتان.',
  'Let your leg come back slowly, keeping your torso still, and change legs after the set.':
    'أعد ساقك ببطء وجذعك ثابت، وبدّل الساق عندما تنتهي.',
  'Roll your shoulders forward in big, slow circles.': 'أدر كتفيك إلى الأمام في دوائر كبيرة بطيئة.',
  'Sit on a bench between two cables with a handle in each hand.':
    'اجلس على مقعد بين كيبلين، وفي كل يد مقبض.',
  'Sit on the Roman chair with your feet under the pads and lean back slowly.':
    'اجلس على الكرسي الروماني وقدماك تحت المساند، وارجع إلى الخلف ببطء.',
  'Sit on the floor, lean back on your hands and lift your legs with your knees together.':
    'اجلس على الأرض واستند إلى يديك خلفك، وارفع ساقيك وركبتاك متلاصقتان.',
  'Attach a band in front of you, sit with one leg straight and loop the band over the top of that foot, near the toes.':
    'اجلس وساقك مفرودة، وحبل المقاومة مثبّت أمامك وملفوف حول مقدمة قدمك.',
  'Sit with the balls of your feet on the footrest and the pad on your thighs, just above your knees.':
    'اجلس ومشطا قدميك على مسند القدمين والوسادة على فخذيك فوق الركبتين بقليل.',
  'Squeeze your shoulder blades together, tighten your belly and bring the bar from the rack to above your shoulders.':
    'ضم لوحي كتفيك وشد بطنك، وارفع البار عن الحامل حتى يصبح فوق كتفيك.',
  'Stand between two low cables and hold each handle in the opposite hand.':
    'قف بين كيبلين منخفضين وأمسك كل مقبض باليد البعيدة عنه.',
  'Stand on one leg on the machine with the pad behind your other ankle, and hold the handles.':
    'قف على ساق واحدة على الجهاز والوسادة خلف كاحل الساق الأخرى، وأمسك المقبضين.',
  'Stand or sit comfortably with one hand on your belly.': 'قف أو اجلس مرتاحًا وإحدى يديك على بطنك.',
  'Stand sideways to a band attached low down and hold its free end with both hands.':
    'قف وجانبك إلى حبل مقاومة مثبّت في مكان منخفض، وأمسك طرفه بكلتا يديك.',
  'Stand tall with one hand behind your head.': 'قف مستقيمًا وإحدى يديك خلف رأسك.',
  'Stand with your feet wider than your shoulders and the kettlebell one step in front of you.':
    'قف وقدماك متباعدتان بأكثر من عرض كتفيك والكيتلبل على بُعد خطوة أمامك.',
  'Push your hips back, keeping your back flat, and take the kettlebell in both hands.':
    'ادفع حوضك إلى الخلف وأمسك الكيتلبل بكلتا يديك وظهرك مستقيم.',
  'Clear some space, put a cushion where your head will come down, and get into a steady handstand.':
    'أفسح مكانًا حولك وضَعْ وسادة حيث سينزل رأسك، واصعد إلى وقفة ثابتة على اليدين.',
  'Take full steps and keep your back upright.': 'اصعد الدرج بخطوات كاملة وظهرك مستقيم.',
  'Clip the safety key to your clothes, stand on the edges beside the belt and start it at walking speed.':
    'ثبّت مشبك الأمان في ملابسك، ثم قف على الحافتين الجانبيتين وشغّل الجهاز على سرعة مشي.',
  'Close your fingers to roll the bar back into your palms.': 'اقبض أصابعك ببطء ليعود البار إلى كفيك.',
  'Close your fingers to roll the dumbbells back into your palms.':
    'اثنِ أصابعك ببطء لتعيد الدمبلين إلى كفيك.',
  'Squeeze hard until your hand is closed, and hold for a second.':
    'اضغط المقبض بيدك بقوة حتى النهاية واثبت ثانية واحدة.',
  'Come back and change sides.': 'ارجع وبدّل الجانب.',
  'Come back and repeat on the other side.': 'ارجع وكرر على الجانب الآخر.',
  'Come back to the middle, then go to the other side. Move slowly, 5 to 10 times each way.':
    'ارجع إلى المنتصف وبدّل الجانب ببطء، من ٥ إلى ١٠ مرات لكل جانب.',
  'Come back slowly and switch sides.': 'ارجع ببطء وبدّل الجانب.',
  'Come back slowly until you sit tall.': 'ارجع ببطء حتى تجلس مستقيمًا.',
  'Come back the same way. If your shoulders feel tight, widen your grip.':
    'ارجع على المسار نفسه، ووسّع قبضتك إن شعرت بشد في كتفيك.',
  'Come back to the middle and repeat on the other side.': 'ارجع إلى المنتصف وكرر على الجانب الآخر.',
  'Come back to the push-up position and repeat on the other side.':
    'ارجع إلى وضع الضغط وكرر على الجانب الآخر.',
  'Come down hand under hand without sliding.': 'انزل يدًا تحت يد دون انزلاق.',
  'Come up until your hips are straight, squeezing your glutes.': 'اصعد وشد مؤخرتك حتى يستقيم جسمك.',
  'Come up and turn your chest towards one knee.': 'ارفع جذعك وأدر صدرك نحو إحدى ركبتيك.',
  'Swing your arms forward as you come up, and keep an even rhythm.':
    'اصعد بإيقاع منتظم وذراعاك تتأرجحان إلى الأمام.',
  'Come up for the next breath and repeat in a calm rhythm.': 'اصعد لتأخذ النفس التالي، وكرر بإيقاع هادئ.',
  'Come up the same way, and change sides. Use a light weight at first.':
    'اصعد على المسار نفسه، وبدّل الجانب. ابدأ بوزن خفيف.',
  'Come up until your body is straight and stop there, squeezing your glutes.':
    'ارتفع حتى يستقيم جسمك دون أن تميل إلى الخلف، وشد مؤخرتك.',
  "Come up until you're straight, and change sides after the set.":
    'ارفع جذعك حتى يستقيم جسمك، وبدّل الجانب بعد إكمال التكرارات.',
  'Coming down only when you have no strength left.': 'البقاء في الوضع حتى تنفد قوتك.',
  'Keep going down, as in a pull-up, until your arms are straight. Use your feet to get back to the start.':
    'أكمل النزول كما في تمرين العقلة حتى تستقيم ذراعاك، وارجع إلى البداية بمساعدة قدميك.',
  'Keep going down to the floor under control, then switch sides.': 'انزل حتى الأرض بتحكم، ثم بدّل الجانب.',
  'Keep pulling until your hands pass your thighs.': 'أكمل السحب حتى تتجاوز يداك فخذيك.',
  'Control the hammer as it bounces back, and do the same number of reps on each side.':
    'تحكّم في المطرقة عند ارتدادها، وكرر العدد نفسه على كل جانب.',
  "Count each leg's steps separately.": 'عُدّ خطوات كل ساق على حدة.',
  'Count to eight for each movement, in an even rhythm.': 'عُدّ حتى ثمانية في كل حركة، بإيقاع منتظم.',
  'Count the seconds in your head.': 'عُدّ الثواني في سرّك.',
  'Counting faster when the bar feels heavy.': 'الإسراع في العد عندما يثقل الوزن.',
  'Slamming the bar onto the safety arms.': 'إسقاط البار بقوة على الحواجز.',
  'Crouch with a flat back, one hand on the floor and the medicine ball in front of you.':
    'اثنِ ركبتيك وانزل بظهر مستقيم، وضع إحدى يديك على الأرض والكرة الطبية أمامك.',
  'Step forward and bring the ball to your chest with both hands.':
    'تقدّم خطوة وارفع الكرة إلى صدرك بكلتا يديك.',
  'With your second step, push the ball away as fast as you can.':
    'مع الخطوة الثانية ادفع الكرة إلى الأمام بأقصى سرعة.',
  'Cross one ankle over the opposite knee.': 'ضع أحد كاحليك فوق ركبة الساق الأخرى.',
  'Cross your arms in front of you, then open them until you feel a light stretch in your chest.':
    'ضم ذراعيك أمامك، ثم افتحهما حتى تشعر بشد خفيف في صدرك.',
  'Cross your arms over your chest and turn towards your front leg, keeping your hips still.':
    'ضع ذراعيك متقاطعتين على صدرك وأدر جذعك نحو ساقك الأمامية، وحوضك ثابت.',
  'Curl forward with your abs and bring your elbows towards your thighs.':
    'انثنِ إلى الأمام بعضلات بطنك وقرّب مرفقيك من فخذيك.',
  'Curl forward with your abs and turn towards one knee.':
    'انثنِ إلى الأمام بعضلات بطنك وأدر صدرك نحو إحدى ركبتيك.',
  'Curl the dumbbell towards your shoulder, then lower it slowly until your arm is straight.':
    'ارفع الدمبل نحو كتفك، ثم أنزله ببطء حتى تستقيم ذراعك.',
  'Curl the bar towards your shoulders, then lower it slowly with straight wrists.':
    'ارفع البار نحو كتفيك، ثم أنزله ببطء ورسغاك مستقيمان.',
  'Curl one dumbbell across your body towards the opposite shoulder.':
    'اثنِ مرفقًا واحدًا وارفع الدمبل أمام جسمك نحو الكتف المقابلة.',
  'Curl one dumbbell to your shoulder and press it overhead.': 'ارفع دمبلًا إلى كتفك وادفعه فوق رأسك.',
  'Curl the dumbbells up to your shoulders one at a time, with your elbows by your sides.':
    'ارفع دمبلًا إلى كتفك، ومرفقك ثابت بجانبك، ثم كرر بالذراع الأخرى.',
  'Curl the band towards your shoulders without moving your upper arms.':
    'اثنِ مرفقيك وارفع حبل المقاومة نحو كتفيك دون أن يتحرك أعلى ذراعيك.',
  'Curl the bar towards your shoulders without moving your upper arms.':
    'ارفع البار نحو كتفيك ومرفقاك ثابتان في مكانهما.',
  'Curl the bar towards your shoulders, then lower it slowly until your arms are straight.':
    'ارفع البار نحو كتفيك، ثم أنزله ببطء حتى تستقيم ذراعاك.',
  'Curl the bar up, then lower it slowly until your elbows are almost straight.':
    'ارفع البار، ثم أنزله ببطء حتى يصبح مرفقاك شبه مفرودين.',
  'Curl the dumbbell to your shoulder while your upper arm stays on the pad.':
    'اثنِ مرفقك وارفع الدمبل إلى كتفك، وأعلى ذراعك ثابت على المسند.',
  'Curl the dumbbell towards your shoulder without moving your upper arm.':
    'اثنِ مرفقك وارفع الدمبل نحو كتفك دون أن يتحرك أعلى ذراعك.',
  'Curl the dumbbells to your shoulders without swinging, then press them overhead until your arms are straight.':
    'ارفع الدمبلين إلى كتفيك دون أرجحة، ثم ادفعهما فوق رأسك حتى تستقيم ذراعاك.',
  'Curl the dumbbells to your shoulders, then press them overhead until your arms are straight.':
    'ارفع الدمبلين إلى كتفيك، ثم ادفعهما فوق رأسك حتى تستقيم ذراعاك.',
  'Curl the dumbbells towards your shoulders without moving your upper arms.':
    'ارفع الدمبلين نحو كتفيك ومرفقاك ثابتان في مكانهما.',
  'Curl the dumbbells towards your shoulders, then lower them slowly until your arms are straight.':
    'اثنِ مرفقيك وارفع الدمبلين نحو كتفيك، ثم أنزلهما ببطء حتى تستقيم ذراعاك.',
  'Curl the dumbbells up to your shoulders with your elbows by your sides.':
    'ارفع الدمبلين إلى كتفيك ومرفقاك ثابتان بجانبيك.',
  'Curl the handle towards your shoulder without moving your upper arm.':
    'اثنِ مرفقك وارفع المقبض نحو كتفك دون أن يتحرك أعلى ذراعك.',
  'Curl the bar towards your shoulders while you stay in the squat.':
    'اثنِ مرفقيك وقرّب البار من كتفيك وأنت في وضع القرفصاء.',
  'Curl the handle up without moving your elbow forward.':
    'ارفع المقبض بثني مرفقك، دون أن يتحرك المرفق إلى الأمام.',
  'Curl the handles towards your shoulders without moving your upper arms.':
    'اثنِ مرفقيك وارفع المقبضين نحو كتفيك دون أن يتحرك أعلى ذراعيك.',
  'Curl the rope towards your shoulder without moving your upper arm.':
    'اثنِ مرفقك وارفع الحبل نحو كتفك دون أن يتحرك أعلى ذراعك.',
  'Curl the rope towards your shoulders without moving your upper arms.':
    'اثنِ مرفقيك وارفع الحبل نحو كتفيك دون أن يتحرك عضداك.',
  'Curl the rope towards your shoulders, then lower it slowly.': 'ارفع الحبل نحو كتفيك، ثم أنزله ببطء.',
  'Keep your elbows by your sides and curl the bar towards your shoulders.':
    'اسحب البار نحو كتفيك ومرفقاك ثابتان بجانبيك.',
  "Curl up until you're sitting, then roll down slowly.": 'ارفع جذعك حتى تجلس، ثم انزل ببطء.',
  'Curl the dumbbells up without letting your elbows move forward, then lower them slowly.':
    'ارفع الدمبلين دون أن يتقدم مرفقاك، ثم أنزلهما ببطء.',
  'Curl your chest towards your hips as you breathe out, then return under control.':
    'قرّب صدرك من حوضك وأنت تزفر، وارجع بتحكم.',
  'Curl your fingers into a hook, straighten them, then gently make a full fist.':
    'اثنِ أصابعك كالخطاف، ثم افردها، ثم اقبض يدك كاملةً برفق.',
  'Use your abs to curl your ribs towards your hips.': 'قرّب أضلاعك من حوضك بعضلات بطنك.',
  'Curl your ribs towards your pelvis slowly, then return under control.':
    'اثنِ جذعك ببطء حتى تقترب أضلاعك من حوضك، ثم ارجع بتحكم.',
  'Curl your wrist up without moving your forearm.': 'اثنِ رسغك إلى أعلى دون أن يتحرك ساعدك.',
  'Keep your arms straight and curl your wrists up as far as they go.':
    'اثنِ رسغيك إلى أعلى بقدر ما تستطيع وذراعاك مفرودتان.',
  'Curl your wrists up without moving your forearms.': 'اثنِ رسغيك إلى أعلى دون أن يتحرك ساعداك.',
  'Lifting the bar by bending your elbows.': 'رفع البار بثني المرفقين.',
  'Stand up fully with the frame before you walk.': 'انهض بالإطار حتى تقف مستقيمًا، ثم امشِ.',
  'Press the heel into the floor and pull it towards you with about half your strength, without letting it move. Hold for 5 seconds.':
    'اضغط بكعبك على الأرض واسحبه نحوك بنصف قوتك دون أن يتحرك. اثبت ٥ ثوانٍ.',
  'Stay upright and bend your knees slightly.': 'اثنِ ركبتيك قليلًا، وجذعك مستقيم.',
  'Bend your knees a little, straighten them fast and press the weight overhead. Lower it to your shoulders first, then to the floor.':
    'اثنِ ركبتيك قليلًا، ثم افردهما بسرعة لتدفع الوزن فوق رأسك. أنزله إلى كتفيك أولًا، ثم إلى الأرض.',
  'Bend your knees a little, straighten them fast and press the bar overhead.':
    'اثنِ ركبتيك قليلًا وافردهما بسرعة، وادفع البار فوق رأسك.',
  'Do a push-up, then pull each dumbbell to your hip in turn.':
    'أدِّ تمرين الضغط مرة واحدة، ثم اسحب كل دمبل بدوره إلى جانب حوضك.',
  'Do a push-up, then push off and go straight into a few fast running steps.':
    'أدِّ تمرين الضغط مرة واحدة، ثم ادفع الأرض وانطلق فورًا لتجري بضع خطوات سريعة.',
  'Do five laps without a break and note your time.': 'أكمل ٥ جولات دون توقف وسجّل وقتك.',
  'Do it in one movement, without a pause.': 'اجعلها حركة واحدة دون توقف.',
  'Do one full push-up with your body in one line.': 'ابدأ بتكرار كامل من تمرين الضغط وجسمك مستقيم.',
  'Do ten circles each way, then change legs.': 'ارسم بركبتك ١٠ دوائر في كل اتجاه، ثم بدّل الساق.',
  'Keep your shoulder down and do 10 reps in each direction, then change arms.':
    'أدِّ ١٠ تكرارات في كل اتجاه وكتفك منخفضة، ثم بدّل الذراع.',
  'Doing many reps the first time, which can harm your muscles.':
    'أداء تكرارات كثيرة في المرة الأولى، وقد يؤذي ذلك عضلاتك.',
  'Doing too many reps at first.': 'تكرارات أكثر من اللازم في البداية.',
  'Doing too many reps in the first week.': 'تكرارات كثيرة في الأسبوع الأول.',
  "Don't arch your back.": 'لا تثنِ ظهرك إلى الخلف.',
  "Don't arch your lower back to lift your leg higher.": 'لا تقوّس أسفل ظهرك لترفع ساقك أكثر.',
  'Keep the same slight bend in your elbows.': 'أبقِ مرفقيك مثنيين قليلًا طوال الحركة.',
  "Don't bend your knees to move the weight.": 'لا تثنِ ركبتيك لتحريك الوزن.',
  "Don't bounce at the bottom.": 'تجنّب الارتداد في أسفل الحركة.',
  "Don't bounce the bar off your chest, and hook it back in place when you finish.":
    'لا تدع البار يرتطم بصدرك، وثبّته جيدًا على الخطافين عندما تنتهي.',
  "Lower yourself all the way; don't drop at the end.": 'انزل حتى تستقيم ذراعاك، ولا تهبط فجأة في النهاية.',
  "Don't drop under the bar.": 'لا تنزل تحت البار.',
  "Don't finish the lift by arching your back.": 'لا تكمل الرفعة بثني ظهرك إلى الخلف.',
  "Don't let your elbows point straight out to the sides, and don't let the weight bang down at the end.":
    'لا تفتح مرفقيك تمامًا إلى الجانبين ولا تدع الوزن يرتطم في النهاية.',
  'Stop before your back lifts off the floor.': 'توقف قبل أن يرتفع ظهرك عن الأرض.',
  "Don't let your back lift off the bench.": 'لا تدع ظهرك يرتفع عن المقعد.',
  "Don't lean back at the top.": 'لا تَمِلْ بظهرك إلى الخلف في أعلى الحركة.',
  "Don't lean back, and don't let the weight pull your arms up suddenly.":
    'لا تمِل بظهرك إلى الخلف، ولا تدع الوزن يشد ذراعيك فجأة.',
  "Don't lean far back to move the weight.": 'لا ترجع بظهرك كثيرًا إلى الخلف لتحريك الوزن.',
  "Don't lean your body over the bar.": 'لا تنحنِ بجسمك فوق البار.',
  "Don't let the cables pull your shoulders further back than is comfortable.":
    'لا تدع الكيبل يشد كتفيك إلى الخلف أكثر مما يريحك.',
  "Don't let your arms go back further than is comfortable for your shoulders.":
    'لا تُرجع ذراعيك إلى الخلف أكثر مما يريح كتفيك.',
  "Don't bang your elbows on the floor.": 'لا تضرب الأرض بمرفقيك.',
  "Don't let your hips rise or drop.": 'لا تدع حوضك يرتفع أو يهبط.',
  "Don't let your hips roll back.": 'لا تدع حوضك يدور إلى الخلف.',
  "Don't let your hips lift off the pad.": 'لا تدع حوضك يرتفع عن المسند.',
  'Keep your hips on the pad.': 'أبقِ حوضك على الوسادة.',
  "Don't lift your back off the bench to finish a rep.": 'لا ترفع ظهرك عن المقعد لتكمل التكرار.',
  "Don't pull on your head.": 'لا تشد رأسك بيديك.',
  "Don't pull with your back before you've pushed with your legs.": 'لا تسحب بظهرك قبل أن تدفع بساقيك.',
  "Don't push your knees down.": 'لا تدفع ركبتيك إلى أسفل.',
  "Don't rock your body back and forth.": 'لا تؤرجح ظهرك إلى الأمام والخلف.',
  "Don't rock back and forth.": 'لا تؤرجح ظهرك.',
  "Don't roll your shoulders or push your head forward.": 'لا تُدِر كتفيك ولا تدفع رأسك إلى الأمام.',
  "Don't round your back to go lower.": 'لا تقوّس ظهرك لتنزل أكثر.',
  "Don't shrug your shoulders or throw the weight.": 'لا ترفع كتفيك نحو أذنيك ولا ترفع الوزن بدفعة مفاجئة.',
  "Don't shrug your shoulders towards your ears.": 'لا ترفع كتفيك نحو أذنيك.',
  "Don't straighten your elbows suddenly or shrug your shoulders.": 'لا تفرد مرفقيك بعنف ولا ترفع كتفيك.',
  "Don't snap your knees straight at the top.": 'لا تفرد ركبتيك بعنف في النهاية.',
  "Don't start with your legs so wide that you feel a hard pull.": 'ابدأ بفتحة ساقين لا تشعر معها بشد قوي.',
  "Don't swing your body to finish a rep.": 'لا تؤرجح جسمك لتكمل التكرار.',
  "Don't throw the weight up or lift yourself off the seat.":
    'لا ترفع الوزن باندفاع، ولا ترفع حوضك عن المقعد.',
  "Don't swing your body back.": 'لا ترمِ جسمك إلى الخلف.',
  "Don't twist your body as you pull.": 'لا تُدر جسمك مع السحب.',
  'Drag your heels back towards you without dropping your hips.': 'اسحب كعبيك نحوك مجددًا دون أن يهبط حوضك.',
  'Draw a big W in the air with your legs, from one side to the other.':
    'ارسم بساقيك حرف W كبيرًا في الهواء، من جانب إلى آخر.',
  'Pull that arm towards your chest with the other hand, keeping your shoulders down.':
    'اسحب هذه الذراع نحوك بيدك الأخرى، وكتفك إلى أسفل.',
  'Pull one or both knees to your chest and hold them gently until your lower back relaxes.':
    'قرّب ركبتيك أو إحداهما من صدرك بيديك برفق حتى يسترخي أسفل ظهرك.',
  'Pull the ball of your foot towards your heel so that your arch rises, and hold for 5 seconds.':
    'اسحب مقدمة قدمك نحو كعبك حتى يرتفع قوس قدمك، واثبت ٥ ثوانٍ.',
  'Draw the biggest circle you can with your knee, without leaning.':
    'ارسم بركبتك أكبر دائرة تستطيعها دون أن يميل جسمك.',
  'Draw the circle with your big toe.': 'ارسم الدائرة بإبهام قدمك.',
  'Pull the strap over your shoulder and move your hips forward until you feel a stretch in the front of your thigh.':
    'اسحب الحزام فوق كتفك وادفع حوضك إلى الأمام حتى تشعر بشد في مقدمة الفخذ.',
  'Pull your shoulder blades together and slightly down, and hold for 3 seconds.':
    'قرّب بين لوحي كتفيك وأنزلهما قليلًا، واثبت ٣ ثوانٍ.',
  'Pull your shoulder blades together and turn your thumbs out. Lift your chest a few centimetres and hold for 5 seconds.':
    'قرّب بين لوحي كتفيك وأدر إبهاميك إلى الخارج. ارفع صدرك بضعة سنتيمترات واثبت ٥ ثوانٍ.',
  'Keep your elbows straight and pull your shoulders down, away from your ears, so that your chest rises a little.':
    'أنزل كتفيك بعيدًا عن أذنيك حتى يرتفع صدرك قليلًا، ومرفقاك مفرودان.',
  'Pull your shoulders down away from your ears without bending your elbows.':
    'أنزل كتفيك بعيدًا عن أذنيك دون أن تثني مرفقيك.',
  'Pull your shoulders down first, then pull yourself up until your chin passes the bar, and lower yourself under control.':
    'أنزل كتفيك أولًا، ثم اسحب جسمك حتى يتجاوز ذقنك العقلة، وانزل بتحكم.',
  "Rest when you're out of breath, and drink water.": 'اشرب الماء، واسترح إن ضاق نفَسك.',
  'Lower your hands slowly as you turn back, and switch sides with every rep.':
    'أنزل يديك ببطء وارجع إلى المنتصف، وبدّل الجانب مع كل تكرار.',
  'Lower your chest and push up, then touch your chest with one hand.':
    'أنزل صدرك وادفع جسمك إلى أعلى، ثم المس صدرك بيد واحدة.',
  'Press the band forward until your arm is straight, and let your chest turn with it.':
    'ادفع حبل المقاومة إلى الأمام حتى تستقيم ذراعك، واترك صدرك يدور معها.',
  'Push your hands up until your arms are straight, and turn your chest to one side.':
    'ادفع يديك إلى أعلى حتى تستقيم ذراعاك، وأدر صدرك إلى أحد الجانبين.',
  'Pull the band to your belly with your elbow by your side, and let your chest turn with it.':
    'اسحب حبل المقاومة إلى بطنك، ومرفقك بجانبك، واترك صدرك يلتف معه.',
  'Push the tyre forward and up with your legs and your chest.':
    'ادفع الإطار إلى الأمام وإلى أعلى بساقيك وصدرك.',
  'Push the log overhead with the help of your legs until your elbows are straight, then lower it under control.':
    'ادفع البار فوق رأسك بمساعدة ساقيك حتى يستقيم مرفقاك، ثم أنزله بتحكم.',
  'Straighten your legs hard and push the bar overhead until your elbows are straight, then lower it under control.':
    'افرد ساقيك بقوة وادفع البار فوق رأسك حتى يستقيم مرفقاك، ثم أنزله بتحكم.',
  'Stand up fast and go straight on into an overhead press, all in one motion.':
    'انهض بسرعة وادفع الوزن فوق رأسك في حركة واحدة.',
  'Push hard to stand up, keeping the bar over the middle of your feet.': 'اصعد بقوة والبار فوق منتصف قدميك.',
  'Push with your legs, then press until your arm is straight.': 'ادفع بساقيك، ثم أكمل بذراعك حتى تستقيم.',
  'Push your hips forward and stand tall.': 'ادفع حوضك إلى الأمام حتى تقف مستقيمًا.',
  'Straighten your hips fast and pull the dumbbells up close to your body.':
    'افرد جسمك بقوة وارفع الدمبلين قريبين منك.',
  'Straighten your hips fast and pull the bar up close to your body.':
    'افرد جسمك بقوة واسحب البار إلى أعلى قريبًا منك.',
  'Straighten your hips fast and pull the dumbbell up close to your body.':
    'افرد جسمك بقوة واسحب الدمبل إلى أعلى قريبًا منك.',
  'Straighten your hips fast and pull the kettlebells up close to your body.':
    'افرد جسمك بقوة واسحب الوزنين إلى أعلى قريبين منك.',
  'Straighten your hips fast, bring the bar to your shoulders and turn your elbows forward.':
    'افرد جسمك بقوة وارفع البار إلى كتفيك وأدر مرفقيك إلى الأمام.',
  'Straighten your hips fast, bring the kettlebell to your shoulder and turn your elbow forward.':
    'افرد جسمك بقوة وارفع الكيتلبل إلى كتفك وأدر مرفقك إلى الأمام.',
  'Straighten your hips fast, bring the kettlebells to your shoulders and turn your elbows forward.':
    'افرد جسمك بقوة وارفع الوزنين إلى كتفيك وأدر مرفقيك إلى الأمام.',
  'Drop fast into a half squat as your arms swing back.': 'انزل بسرعة إلى نصف سكوات وأرجح ذراعيك إلى الخلف.',
  'Drop into a lunge, then jump and switch legs in the air.':
    'قدّم ساقًا واثنِ ركبتيك، ثم اقفز وبدّل وضع ساقيك في الهواء.',
  'Let go of the bar and land softly on your feet.': 'اترك العقلة وانزل على قدميك بهدوء.',
  'Drop your chin and roll down bit by bit until your hands are near the floor.':
    'قرّب ذقنك من صدرك، ثم اثنِ ظهرك شيئًا فشيئًا حتى تقترب يداك من الأرض.',
  'Letting yourself drop on the last part of the way down.': 'السقوط في آخر النزول.',
  'Letting the bar drop onto your chest.': 'ترك البار يسقط على صدرك.',
  'Letting your back lift off the bench, or lowering the dumbbell further than is comfortable for your shoulders.':
    'ارتفاع الظهر عن المقعد، أو إنزال الدمبل أكثر مما يريح كتفيك.',
  'Dropping down without control.': 'النزول دون تحكم.',
  'Dropping fast to the lowest point.': 'النزول السريع إلى نهاية المدى.',
  'Letting your upper body drop fast.': 'النزول السريع.',
  'Letting your body drop from the top.': 'ترك الجسم يهبط دفعة واحدة.',
  'Landing hard when you drop from the bar.': 'السقوط بقوة من العقلة.',
  'Jumping down from the box.': 'القفز عن الصندوق عند النزول.',
  'Dropping off the bar when you get tired.': 'القفز عن العقلة عند التعب.',
  'Dropping onto the box.': 'الارتماء على الصندوق بدل الجلوس ببطء.',
  'Dropping onto your head.': 'السقوط على الرأس.',
  'Bending your chest down to your knees instead of lifting your knees.':
    'إنزال الصدر نحو الركبتين بدل رفعهما إليه.',
  'Dropping the weights.': 'رمي الوزنين على الأرض.',
  'Return slowly and turn your chest to the front again, keeping your abs tight.':
    'ارجع ببطء وأدر صدرك إلى الأمام من جديد، وبطنك مشدود.',
  'Return slowly until your arm is straight and your chest faces forward again.':
    'ارجع ببطء حتى تستقيم ذراعك ويعود صدرك إلى الأمام.',
  'Slowly let your shoulders rise again.': 'دع كتفيك ترتفعان مجددًا ببطء.',
  'Relax and close your mouth gently.': 'خفف الضغط وأغلق فمك برفق.',
  'Relax slowly without dropping the pillow.': 'خفف الضغط ببطء دون أن تسقط الوسادة.',
  'Relax slowly. For the next reps, move your hand to the back of your head, then to each side.':
    'خفف الضغط ببطء. في التكرارات التالية، ضع يدك خلف رأسك، ثم على كل جانب منه.',
  'Relax slowly. Finish one leg, then switch.': 'خفف الضغط ببطء. أكمل تكرارات إحدى الساقين ثم بدّل.',
  'Relax slowly. Finish your reps on one side, then switch.':
    'خفف الضغط ببطء. أكمل تكرارات أحد الجانبين ثم بدّل.',
  'Push the elbow gently back with your other hand and hold while you breathe.':
    'ادفع مرفقك إلى الخلف برفق بيدك الأخرى واثبت وأنت تتنفس.',
  'Push that elbow back gently with your other hand.': 'ادفع مرفقك إلى الخلف برفق بيدك الأخرى.',
  'Move your elbows back gently, or let a partner help.':
    'أرجع مرفقيك إلى الخلف برفق، أو اطلب من زميل أن يساعدك.',
  'Step up onto one leg, balance on it and curl the dumbbells to your shoulders.':
    'اصعد بساق واحدة وتوازن عليها، وارفع الدمبلين إلى كتفيك.',
  'Straighten your whole body and raise your shoulders with straight arms.':
    'افرد جسمك كله وارفع كتفيك وذراعاك مفرودتان.',
  'Face a high cable and hold the bar with your palms towards you and your arms straight out in front of you.':
    'قف أمام كيبل مرتفع وأمسك البار وكفّاك نحوك، وذراعاك ممدودتان أمامك.',
  'Face a wall and rest both hands on it.': 'قف أمام حائط وأسند كفيك إليه.',
  'Face a wall with your forearms on it, shoulder-width apart.': 'قف أمام حائط وساعداك عليه بعرض كتفيك.',
  'Face a wall with your forearms upright against it.': 'قف أمام حائط وأسند ساعديك إليه، ويداك إلى أعلى.',
  'Stand with your back to a low cable, take hold of the rope between your legs and walk two steps forward.':
    'قف وظهرك إلى بكرة منخفضة، وأمسك الحبل من بين ساقيك وتقدّم خطوتين.',
  'Attach the band in front of you at waist height and hold both ends with straight arms.':
    'ثبّت حبل المقاومة أمامك على مستوى خصرك، وأمسك طرفيه وذراعاك مفرودتان.',
  'Face the machine with your knees slightly bent, holding the handles overhead.':
    'قف أمام الجهاز وأمسك المقبضين فوق رأسك وركبتاك مثنيتان قليلًا.',
  'Face the sled, hold its rope or handles and bend your knees.':
    'قف ووجهك إلى الزلاجة وأمسك حبلها أو مقبضيها واثنِ ركبتيك.',
  'Face the straps and lean back with a straight body, holding one handle with your palm facing up.':
    'قف أمام الحبال المعلقة وأمسك المقبض بيد واحدة وكفك إلى أعلى، ومِل إلى الخلف وجسمك مستقيم.',
  'Falling back onto your heels.': 'رجوع وزنك إلى الكعبين.',
  'Dropping so fast that your shoulders take the shock.': 'النزول فجأة بحيث تتلقى كتفاك الصدمة.',
  'Falling forward.': 'السقوط إلى الأمام.',
  'Letting your knee fall inwards, or carrying on when it hurts.':
    'ميل الركبة إلى الداخل، أو الاستمرار وهي تؤلمك.',
  "Starting so fast that you can't talk, or leaning on the handrails.":
    'البدء بسرعة تمنعك من الكلام، أو الاستناد إلى المقابض.',
  'Turning the swing into a squat, or lifting the kettlebell with your arms.':
    'تحويل الأرجحة إلى سكوات، أو رفع الكيتلبل بالذراعين.',
  'Carrying on when your shoulders hurt, or jumping down.': 'الاستمرار وكتفاك تؤلمانك، أو القفز عند النزول.',
  'Dropping fast while your elbows turn.': 'النزول السريع أثناء دوران المرفقين.',
  'Stand sideways to a low cable with its strap around the ankle further from the machine, and hold on to the machine for balance.':
    'اربط كيبلًا منخفضًا بكاحلك البعيد عن الجهاز، ثم قف وجانبك إلى الجهاز وأمسكه للتوازن.',
  'Fasten a low cable to your ankle, face the machine, hold on to it and lean forward a little.':
    'اربط كيبلًا منخفضًا بكاحلك، ثم قف أمام الجهاز وأمسكه وانحنِ قليلًا إلى الأمام.',
  'You should feel the backs of your thighs working, with your lower back flat on the floor.':
    'ستشعر بعمل عضلات فخذيك الخلفية، وأسفل ظهرك ملتصق بالأرض.',
  'Find a pace you can keep to the end.': 'اختر وتيرة تستطيع الحفاظ عليها حتى النهاية.',
  'Find your balance before you jump to the other side.': 'ثبّت توازنك قبل أن تقفز إلى الجانب الآخر.',
  'Do all your reps with one arm, then switch.': 'أكمل تكرارات إحدى الذراعين ثم بدّل.',
  'Finish one leg, then switch.': 'أكمل تكرارات إحدى الساقين ثم بدّل.',
  'Finish one side, then switch.': 'أكمل تكرارات أحد الجانبين ثم بدّل.',
  'Finish standing tall with the bar at your hips.': 'قف مستقيمًا في النهاية والبار عند حوضك.',
  'Finish standing tall.': 'قف مستقيمًا في النهاية.',
  'Stand up fully, keeping the bar against your legs.': 'أكمل حتى تقف مستقيمًا، والبار ملاصق لساقيك.',
  'Finish your reps and switch legs.': 'أكمل تكراراتك وبدّل الساق.',
  'Finishing the rep with a swing.': 'إكمال التكرار بالتأرجح.',
  "First learn to come down from the wall safely, and skip this exercise when you're tired.":
    'تعلّم أولًا النزول عن الحائط بأمان، واترك هذا التمرين إن كنت متعبًا.',
  'Set the safety stops first.': 'اضبط مساند الأمان أولًا.',
  'Attach a band behind you at chest height, then stand or sit and hold its end beside your shoulder.':
    'ثبّت حبل المقاومة خلفك على ارتفاع صدرك وأمسك طرفه بجانب كتفك، واقفًا أو جالسًا.',
  'Stand facing a band attached at knee height, loop it behind one knee and put a hand on something steady.':
    'ثبّت حبل المقاومة أمامك على مستوى ركبتك ولُفّه خلفها، ثم قف ووجهك إلى نقطة التثبيت ويدك على شيء ثابت.',
  'Attach a light band at chest height and hold it with a straight arm.':
    'ثبّت حبل مقاومة خفيفًا على ارتفاع صدرك وأمسكه وذراعك مفرودة.',
  'Loop bands over the bar and stand on them, or hang chains evenly on both ends of the bar.':
    'مرّر حبال المقاومة فوق البار وتحت قدميك، أو علّق السلاسل على طرفي البار بالتساوي.',
  'Attach the band at elbow height and stand sideways to it.':
    'ثبّت حبل المقاومة على مستوى مرفقك ثم قف وجانبك إليه.',
  'Attach the band in front of you at chest height and hold its ends with straight arms.':
    'ثبّت حبل المقاومة أمامك على ارتفاع صدرك وأمسك طرفيه وذراعاك مفرودتان.',
  'Attach the band in front of you, loop it behind your knee and step back.':
    'ثبّت حبل المقاومة أمامك ولُفّه خلف ركبتك، وارجع خطوة.',
  'Set the bar or handles at about waist height and hold on from below with your body straight and your heels on the floor.':
    'ثبّت البار أو المقبضين على ارتفاع خصرك تقريبًا، وتعلّق بيديك، وجسمك مستقيم وكعباك على الأرض.',
  'Attach the weight to a belt, wear a weighted vest or hold a dumbbell between your feet, and hang from the bar with straight arms.':
    'ثبّت الوزن في حزام، أو ارتدِ سترة أوزان، أو أمسك دمبلًا بين قدميك، ثم تعلّق بالعقلة وذراعاك مفرودتان.',
  'Put on the weighted belt or vest and hold yourself up on the bars with straight arms.':
    'ثبّت الوزن في الحزام أو السترة، واستند إلى عارضتي المتوازي وذراعاك مفرودتان.',
  'Attaching the bands to something that can move.': 'تثبيت حبل المقاومة في شيء يتحرك.',
  'Flatten your back and move your knees away from your chest.': 'افرد ظهرك وأبعد ركبتيك عن صدرك.',
  'Float on your front with one arm stretched forward.': 'ابقَ طافيًا على بطنك وإحدى ذراعيك ممدودة أمامك.',
  'Letting yourself fall to the floor.': 'الارتماء على الأرض.',
  'Leaning far forward to get up.': 'الانحناء كثيرًا إلى الأمام للنهوض.',
  'Leaning too far forward.': 'الميل كثيرًا إلى الأمام.',
  'Go down slowly and push back up under control.': 'انزل ببطء واصعد بتحكم.',
  'Forcing tight hamstrings to stretch without a warm-up.': 'إطالة عضلات الفخذ الخلفية بالقوة دون إحماء.',
  'Forcing your knees back.': 'دفع الركبتين إلى الخلف بقوة.',
  'Hang with your arms behind you or start from “skin the cat”, then pull your knees to your chest, facing the floor.':
    'تعلّق وذراعاك خلفك أو ابدأ من «تدوير الجسم للخلف معلّقًا»، وضم ركبتيك إلى صدرك، ووجهك إلى الأرض.',
  'From a push-up position, walk your feet towards your hands and lift your hips high.':
    'اتخذ وضع الضغط وقرّب قدميك من يديك، وارفع حوضك عاليًا.',
  'From a push-up position, walk your feet towards your hands and lift your hips until your body makes an upside-down V.':
    'اتخذ وضع الضغط وقرّب قدميك من يديك وارفع حوضك حتى يصبح جسمك مثل الخيمة.',
  'Get on your hands and knees. Bring one knee forward, with that foot in front of your other hip, and stretch the other leg back.':
    'انزل على يديك وركبتيك. قدّم إحدى ركبتيك واجعل قدم الساق نفسها نحو الجانب الآخر، ومُدّ الساق الأخرى إلى الخلف.',
  'Start with the dumbbell in front of your chest and open your arm up towards the ceiling.':
    'ارفع الدمبل من أمام صدرك نحو السقف وأنت تفتح ذراعك.',
  'From standing, bend down and put your hands on the floor.': 'من الوقوف انحنِ وضَعْ يديك على الأرض.',
  'From standing, bend your knees a little and put your hands on the floor.':
    'قف ثم انحنِ وضَعْ يديك على الأرض وركبتاك مثنيتان قليلًا.',
  'From standing, squat down and put your hands on the floor in front of you.':
    'من الوقوف انزل إلى وضع القرفصاء وضَعْ يديك على الأرض أمامك.',
  'From standing, squat down and put your hands on the floor.':
    'من الوقوف انزل إلى وضع القرفصاء وضَعْ يديك على الأرض.',
  'Start with your arms straight over your chest, then point your elbows out and lower the dumbbells to your chest.':
    'افرد ذراعيك فوق صدرك، ثم افتح مرفقيك إلى الخارج وأنزل الدمبلين إلى صدرك.',
  'Gently tighten your belly and glutes until your lower back moves towards the wall, and hold for 3 seconds.':
    'شد بطنك ومؤخرتك برفق حتى يقترب أسفل ظهرك من الحائط، واثبت ٣ ثوانٍ.',
  'Gently tighten your belly until your lower back flattens against the floor, and hold for 3 seconds.':
    'شد بطنك برفق حتى يستوي أسفل ظهرك على الأرض، واثبت ٣ ثوانٍ.',
  'Support yourself above the rings with straight arms, the rings close to your sides.':
    'ادفع جسمك فوق الحلقتين حتى تستقيم ذراعاك، والحلقتان قريبتان من جانبيك.',
  'Support yourself above the rings with straight arms and turn your palms forward.':
    'ارتكز بيديك على الحلقتين وذراعاك مفرودتان، وأدر كفيك إلى الأمام.',
  'Get into a forearm plank with your body in one line.': 'اتخذ وضع البلانك على ساعديك، وجسمك على خط واحد.',
  'Get into a forearm plank.': 'اتخذ وضع البلانك على ساعديك.',
  'Get into a plank with your body in one line.': 'اتخذ وضع البلانك وجسمك على خط واحد.',
  'Get into a plank with your forearms on a roller.': 'اتخذ وضع البلانك وساعداك على الأسطوانة الإسفنجية.',
  'Get into a push-up position near a low bar.': 'اتخذ وضع الضغط بالقرب من بار منخفض.',
  'Get into a push-up position with a barbell under each hand, loaded with plates so that it rolls.':
    'اتخذ وضع الضغط وتحت كل يد بار يتدحرج على أقراصه.',
  'Get into a push-up position with one shin on a stability ball and the other leg lifted.':
    'اتخذ وضع الضغط وإحدى ساقيك على كرة التوازن والأخرى مرفوعة.',
  'Get into a push-up position with your body in one line.': 'اتخذ وضع الضغط وجسمك على خط واحد.',
  'Get into a push-up position with your feet on a stability ball and lift your hips high.':
    'اتخذ وضع الضغط وقدماك على كرة التوازن، وارفع حوضك عاليًا.',
  'Get into a push-up position with your feet on something that slides.':
    'اتخذ وضع الضغط وقدماك على شيء ينزلق.',
  'Get into a push-up position with your feet wider than your hips.':
    'اتخذ وضع الضغط الأرضي وقدماك متباعدتان أكثر من عرض حوضك.',
  'Get into a push-up position with your hands on the kettlebells and your feet wide.':
    'اتخذ وضع الضغط وقدماك متباعدتان، وكل يد على كيتلبل.',
  'Get into a push-up position with your hands wider than your shoulders.':
    'اتخذ وضع الضغط الأرضي ويداك متباعدتان أكثر من عرض كتفيك.',
  'Get into a push-up position with your shins on a stability ball.':
    'اتخذ وضع الضغط الأرضي وساقاك على كرة التوازن.',
  'Get into a push-up position with your shoulders over your hands.': 'اتخذ وضع الضغط وكتفاك فوق يديك.',
  'Get into a side plank on your forearm with a light dumbbell in your top hand.':
    'اتخذ وضع البلانك الجانبي على ساعدك وأمسك دمبلًا خفيفًا باليد العليا.',
  'Get into a side plank on your forearm with your hips up.':
    'اتخذ وضع البلانك الجانبي على ساعدك، وحوضك مرفوع.',
  'Stand on one leg with the knee slightly bent, the kettlebell in the opposite hand.':
    'قف على ساق واحدة وركبتها مثنية قليلًا، والكيتلبل في اليد المقابلة.',
  'Stand sideways to a band attached at shoulder height and hold its end with your arm straight out to the side.':
    'قف وجانبك إلى حبل مقاومة مثبّت على ارتفاع كتفك، وأمسك طرفه وذراعك مفرودة إلى الجانب.',
  'Stand with the bar on your upper back, your feet wider than your shoulders and your knees slightly bent.':
    'قف وقدماك متباعدتان أكثر من عرض كتفيك وركبتاك مثنيتان قليلًا، والبار على أعلى ظهرك.',
  'Start with your arm straight over your chest, then bend only your elbow so that the dumbbell passes over your face to the other side.':
    'ابدأ وذراعك مفرودة فوق صدرك، ثم اثنِ مرفقك فقط ومرّر الدمبل فوق وجهك إلى الجانب الآخر.',
  'Start with your arms straight over your chest, then bend only your elbows to lower the bar behind your head.':
    'ابدأ وذراعاك مفرودتان فوق صدرك، ثم اثنِ مرفقيك فقط وأنزل البار خلف رأسك.',
  'Start with your arms straight over your chest, then bend only your elbows until the bar is close to your chin.':
    'ابدأ وذراعاك مفرودتان فوق صدرك، ثم اثنِ مرفقيك فقط حتى يقترب البار من ذقنك.',
  'Step forward with one foot and stand up as you swing the weight to chest height.':
    'تقدّم بإحدى قدميك، ثم انهض وأنت تؤرجح الوزن إلى مستوى صدرك.',
  'Stand with your legs as wide as is comfortable and your back straight.':
    'قف وباعد بين ساقيك بقدر ما يريحك، وظهرك مستقيم.',
  "Step down, don't jump: it's easier on your ankles and knees.":
    'انزل قدمًا بعد الأخرى دون قفز، فهذا أخف على كاحليك وركبتيك.',
  'Stand with your feet hip-width apart and hold the kettlebell by the sides of its handle in front of your chest.':
    'قف وقدماك بعرض حوضك، وأمسك الكيتلبل من جانبي مقبضه أمام صدرك.',
  'Straighten your arm slowly.': 'افرد ذراعك ببطء.',
  'Support yourself with straight arms on a low bar behind your back.':
    'ارتكز بيديك على بار منخفض خلف ظهرك وذراعاك مفرودتان.',
  'Push yourself up on a single bar at waist height until your arms are straight and the bar is against your thighs.':
    'ارفع جسمك على بار واحد في مستوى خصرك حتى تستقيم ذراعاك ويلامس البار فخذيك.',
  'Get on your hands and feet with your knees just off the floor.':
    'استند إلى يديك وقدميك، وركبتاك مرفوعتان قليلًا عن الأرض.',
  'Get on your hands and knees and lift your knees just off the floor.':
    'انزل على يديك وركبتيك، ثم ارفع ركبتيك قليلًا عن الأرض.',
  'Get on your hands and knees with a flat back.': 'انزل على يديك وركبتيك بظهر مستقيم.',
  'Get on your hands and knees, with your knees as far apart as is comfortable.':
    'انزل على يديك وركبتيك وباعد بين ركبتيك بقدر ما يريحك.',
  'Get on your hands and knees.': 'انزل على يديك وركبتيك.',
  'Kneel on the floor and lie with your stomach on a stability ball.':
    'انزل على ركبتيك وأسند بطنك إلى كرة التوازن.',
  'Sit back against the sloping pad and hold the handles beside your upper chest.':
    'اجلس وظهرك ملتصق بالمسند المائل، وأمسك المقبضين بجانب أعلى صدرك.',
  'Get on your hands and the balls of your feet with your knees just off the floor.':
    'ارتكز على يديك ومشطي قدميك، وارفع ركبتيك قليلًا عن الأرض.',
  'Find your balance first, then close your eyes.': 'اثبت أولًا، ثم أغمض عينيك.',
  'Turn your chest slowly away from the band, keeping your hips still.':
    'أدر صدرك ببطء بعيدًا عن حبل المقاومة، وحوضك ثابت.',
  'Turn your chest slowly away from the cable, keeping your hips still.':
    'أدر صدرك ببطء بعيدًا عن الكيبل، وحوضك ثابت.',
  'Take a long step back and go down until your back knee is close to the floor.':
    'أرجع إحدى ساقيك خطوة واسعة وانزل حتى تقترب ركبتك الخلفية من الأرض.',
  'Swing the other leg across your body and out to the side, keeping your torso still.':
    'أرجح الساق الأخرى أمام جسمك ثم إلى الخارج، وجذعك ثابت.',
  'Switch feet without rocking your hips.': 'بدّل القدم دون أن يتمايل حوضك.',
  'Train at each station for the time given, with weights you can control.':
    'تمرّن في كل محطة طوال المدة المحددة بأوزان تستطيع التحكم فيها.',
  'Use a light weight, go slowly and have someone beside you.':
    'خذ وزنًا خفيفًا وتحرّك ببطء، واطلب من شخص أن يقف بجانبك.',
  'Use both hands, or stand on a box, to get your chin over the bar. Keep your palms facing you.':
    'ارتفع بكلتا يديك أو من فوق صندوق حتى يتجاوز ذقنك العقلة، وكفّاك نحوك.',
  'Get under the yoke, centre it on your upper back and set your feet under your hips.':
    'ادخل تحت الهيكل وضَعْ منتصف عارضته على أعلى ظهرك، وقدماك تحت جسمك.',
  'Getting one arm over the bar before the other.': 'رفع ذراع فوق العقلة قبل الأخرى.',
  'Getting one elbow above the rings before the other.': 'رفع أحد المرفقين فوق الحلقتين قبل الآخر.',
  'Move smoothly, without holding the end position.': 'تحرّك بسلاسة ولا تتوقف عند نهاية الحركة.',
  'Slide your lower jaw a few millimetres to one side and back to the middle.':
    'حرّك فكك السفلي بضعة مليمترات إلى أحد الجانبين ثم أرجعه إلى المنتصف.',
  'Go as low as your knees allow, then use your thighs to come back up.':
    'انزل بقدر ما تسمح ركبتاك، وارتفع بعضلات فخذيك.',
  'Go back up with both hands. Finish one side, then switch.':
    'اصعد مجددًا بكلتا يديك. أكمل تكرارات أحد الجانبين ثم بدّل.',
  'Go down into a half squat and jump up.': 'انزل إلى نصف سكوات ثم اقفز إلى الأعلى.',
  'Lower your hand only as far as is comfortable.': 'أنزل يدك إلى الحد المريح فقط.',
  'Go easy for five minutes, then add resistance or speed.': 'ابدأ بهدوء ٥ دقائق، ثم زد المقاومة أو السرعة.',
  'Keep going for 15 to 30 minutes.': 'استمر من ١٥ إلى ٣٠ دقيقة.',
  'Keep your balance for 30 to 60 seconds.': 'اثبت من ٣٠ إلى ٦٠ ثانية.',
  'Then do hip rolls, frog rocks, leg circles, leg swings and hip-flexor stretches, about ten reps of each.':
    'تابع بلف الحوض وحركة الضفدع ودوائر الساق وأرجحتها وإطالة مقدمة الحوض، حوالي ١٠ تكرارات لكل منها.',
  "Don't go so low that you can't push yourself back up.": 'انزل فقط إلى الحد الذي تستطيع الصعود منه.',
  'Go slowest halfway down.': 'أبطئ أكثر في منتصف النزول.',
  'Go slowly in both directions.': 'تحرّك ببطء في الاتجاهين.',
  'Go down slowly, then push yourself up hard.': 'انزل ببطء ثم اصعد بقوة.',
  'Go slowly, and rest if your foot cramps.': 'تمهّل، واسترح إن تشنجت قدمك.',
  'Go straight down and straight up.': 'انزل واصعد في خط مستقيم.',
  'Do gentle moves one after another: arm circles, side bends, turns and knee bends.':
    'تنقّل بين حركات خفيفة: دوائر الذراعين، والميل إلى الجانبين، وتدوير الجذع، وثني الركبتين.',
  'Do the full movement in every rep.': 'أدِّ الحركة كاملة في كل تكرار.',
  'Go up on two feet and down on one.': 'اصعد بالقدمين وانزل بقدم واحدة.',
  'Going deep on the first day.': 'النزول العميق من أول يوم.',
  'Going deeper than is comfortable for your shoulders.': 'النزول أعمق مما يريح كتفيك.',
  'Going further than you can control.': 'تحريك الساقين أبعد مما تستطيع التحكم فيه.',
  'Going lower even though the front of your shoulder hurts, or letting your shoulders roll forward.':
    'مواصلة النزول رغم ألم في مقدمة الكتف، أو انحناء الكتفين إلى الأمام.',
  'Carrying on when your elbow hurts.': 'الاستمرار رغم ألم المرفق.',
  'Letting the platform come so close that your hips lift off the pad, or snapping your knees straight.':
    'ترك المنصة تقترب حتى يرتفع حوضك عن المسند، أو فرد الركبتين بعنف.',
  'Going too deep too soon.': 'التسرع والنزول أعمق مما تقدر عليه.',
  'Do it before your first steps in the morning.': 'أدِّ التمرين صباحًا قبل خطواتك الأولى.',
  "Grip the dumbbell firmly and tighten your belly so that your back doesn't arch.":
    'أمسك الدمبل جيدًا وشد بطنك كي لا ينثني ظهرك إلى الخلف.',
  'With the thick bar on the floor or in the rack, grip it firmly from above with both hands.':
    'ضع البار السميك على الأرض أو على الحامل، وأمسكه جيدًا بكلتا يديك وكفّاك إلى أسفل.',
  'Halfway through, circle the other way.': 'في منتصف الوقت اعكس الاتجاه.',
  'Halfway through, put the other foot in front.': 'في منتصف الوقت بدّل القدم الأمامية.',
  'Hang from a high bar with straight arms and your thumbs over the bar.':
    'تعلّق بعقلة مرتفعة وإبهاماك فوقها، وذراعاك مفرودتان.',
  'Hang from one hand with that shoulder pulled down and the other hand on your chest or at your side.':
    'تعلّق بيد واحدة وكتفها مشدودة إلى أسفل، واليد الأخرى على صدرك أو بجانبك.',
  'Hang with your hands a little wider than your shoulders and raise your straight legs in front of you to hip height.':
    'تعلّق بالعقلة بقبضة أوسع قليلًا من كتفيك وارفع ساقيك مفرودتين أمامك إلى مستوى حوضك.',
  'Hang from the bar and lift your straight legs in front of you.':
    'تعلّق بالعقلة وارفع ساقيك مفرودتين أمامك.',
  'Hang from the bar and pull your shoulders down.': 'تعلّق بالعقلة وأنزل كتفيك.',
  'Hang from the bar with a straight body.': 'تعلّق بالعقلة وجسمك مستقيم.',
  'Hang from the bar with straight arms and a still body.': 'تعلّق بالعقلة وذراعاك مفرودتان وجسمك ثابت.',
  'Hang from the bar with your arms straight and your legs still.':
    'تعلّق بالعقلة وذراعاك مفرودتان وساقاك ثابتتان.',
  'Hang from the bar with straight arms and your shoulders away from your ears.':
    'تعلّق بالعقلة وذراعاك مفرودتان وكتفاك بعيدتان عن أذنيك.',
  'Hang from the bar with straight arms and your shoulders down.':
    'تعلّق بالعقلة وذراعاك مفرودتان وكتفاك إلى أسفل.',
  'Hang still from the bar with straight arms and legs.': 'تعلّق بالعقلة وجسمك ثابت، وافرد ذراعيك وساقيك.',
  'Hang from the bar with straight arms and a still body, and pull your shoulders down, away from your ears.':
    'تعلّق بالعقلة وذراعاك مفرودتان وكتفاك مشدودتان إلى أسفل، وجسمك ثابت.',
  'Hang from the bar with straight arms.': 'تعلّق بالعقلة وذراعاك مفرودتان.',
  'Hang from the bar and tighten your shoulders and abs.': 'تعلّق بالعقلة وشد كتفيك وبطنك.',
  'Hang from the bar with your hands shoulder-width apart.': 'تعلّق بالعقلة ويداك بعرض كتفيك.',
  'Hang under a low bar with a straight body and your heels on the floor.':
    'تعلّق تحت بار منخفض وجسمك مستقيم وكعباك على الأرض.',
  "Don't learn this exercise until pull-ups with a swing are easy for you. Hang with a tight body.":
    'لا تبدأ هذا التمرين قبل أن تسهل عليك العقلة بالأرجحة. تعلّق وجسمك مشدود.',
  'Hang with straight arms and raise your body into a tuck front lever.':
    'تعلّق وذراعاك مفرودتان، وضم ركبتيك إلى صدرك، ثم ارفع جسمك حتى يصبح ظهرك أفقيًا.',
  'Hang with straight arms and tighten your whole body.': 'تعلّق بذراعين مفرودتين، وشُدّ جسمك كله.',
  'Hang with straight arms and tuck your knees to your chest.': 'تعلّق وذراعاك مفرودتان وضم ركبتيك إلى صدرك.',
  'Hang with straight arms and your shoulders pulled down.':
    'تعلّق وذراعاك مفرودتان وكتفاك مشدودتان إلى أسفل.',
  'Hang, tuck your knees to your chest and raise your hips until your back is parallel to the floor.':
    'تعلّق وضم ركبتيك إلى صدرك وارفع حوضك حتى يصبح ظهرك أفقيًا.',
  'Have someone beside you, and check the locks and the safety stops before you get under the platform.':
    'اطلب من أحد أن يقف بجانبك، وافحص الأقفال ومساند الأمان قبل أن تدخل تحت المنصة.',
  'Throwing the sandbag while somebody stands behind you.': 'رمي كيس الرمل وخلفك شخص واقف.',
  'Swinging the hammer while someone is standing nearby.': 'التلويح بالمطرقة وبقربك شخص آخر.',
  'Curl the dumbbells to your shoulders, helping with a small swing of your hips.':
    'استعن بأرجحة بسيطة من حوضك لترفع الدمبلين إلى كتفيك.',
  'Hold a band in front of you with a wide grip and straight arms.':
    'أمسك حبل مقاومة أمامك بقبضة واسعة وذراعاك مفرودتان.',
  'Hold a bar or rings low enough for your feet to reach the floor.':
    'أمسك عقلة أو حلقات منخفضة تصل منها قدماك إلى الأرض.',
  'With a dumbbell in each hand, stand in front of a stable box no higher than your knee and put one foot flat on it.':
    'قف أمام صندوق ثابت لا يعلو ركبتك، وفي كل يد دمبل، وضَعْ قدمك كلها على الصندوق.',
  'Hold a fixed pole with one hand high and one low, arms straight.':
    'أمسك عمودًا ثابتًا بيد في الأعلى ويد في الأسفل وذراعاك مفرودتان.',
  'With one hand, hold a fixed post or a towel looped around it. Put your feet close to the post and lean back.':
    'أمسك بيد واحدة عمودًا ثابتًا أو منشفة ملفوفة حوله، وقرّب قدميك منه ومِل بجسمك إلى الخلف.',
  'With a wide grip, hold a light bar at your thighs or on the floor.':
    'أمسك بارًا خفيفًا بقبضة واسعة، وابدأ به من أمام فخذيك أو من الأرض.',
  'Hold a light dumbbell in your other hand and keep that upper arm against your side.':
    'أمسك دمبلًا خفيفًا باليد الأخرى، وألصق مرفقك بجانبك.',
  'Hold on to something steady and go only as low as is comfortable.':
    'تمسّك بشيء ثابت وانزل إلى الحد المريح فقط.',
  'Check the band for damage, then hold it with your hands shoulder-width apart and your arms straight in front of your chest.':
    'تأكد من سلامة حبل المقاومة، ثم أمسكه بكلتا يديك بعرض كتفيك وذراعاك ممدودتان أمام صدرك.',
  'Hold and breathe calmly.': 'اثبت وتنفّس بهدوء.',
  'Hold and breathe, then come back and switch sides.': 'اثبت وتنفّس، ثم ارجع وبدّل الجانب.',
  'Hold and breathe, then lower yourself slowly.': 'اثبت وتنفّس، ثم انزل ببطء.',
  'Hold and breathe, then put your feet on the floor to finish.':
    'اثبت وتنفّس، ثم أنزل قدميك إلى الأرض لتنهي الحركة.',
  'Hold and breathe, then step down gently.': 'اثبت وتنفّس، ثم انزل على قدميك برفق.',
  'Hold and breathe, then switch arms.': 'اثبت وتنفّس، ثم بدّل الذراع.',
  'Hold and breathe, then switch legs.': 'اثبت وتنفّس، ثم بدّل الساق.',
  'Hold and breathe, then switch sides.': 'اثبت وتنفّس، ثم بدّل الجانب.',
  'Hold and breathe. To make it harder, raise one leg, then the other.':
    'اثبت وتنفّس. ليصبح التمرين أصعب، ارفع ساقًا ثم بدّل.',
  'Hold, then put your feet on the floor or go back slowly the way you came.':
    'اثبت، ثم أنزل قدميك إلى الأرض أو ارجع ببطء على المسار نفسه.',
  'Hold and keep breathing. If your back lifts, raise your legs or bend your knees.':
    'اثبت واستمر في التنفس. إن ارتفع ظهرك فارفع ساقيك أو اثنِ ركبتيك.',
  'Hold where you feel a mild pull low in your calf, then switch legs.':
    'اثبت حين تشعر بشد خفيف أسفل السمانة، ثم بدّل الساق.',
  'Hold where you feel a mild stretch along your shins.': 'اثبت حين تشعر بشد خفيف على طول مقدمة ساقيك.',
  'Stop where you feel a mild stretch, hold and breathe, then switch legs.':
    'عندما تشعر بشد خفيف اثبت وتنفّس، ثم بدّل الساق.',
  'Stop where you feel a mild stretch and hold while you breathe, then switch sides.':
    'عندما تشعر بشد خفيف اثبت وتنفّس، ثم بدّل الجانب.',
  'Hold a mild stretch, then switch arms.': 'اثبت عندما تشعر بشد خفيف، ثم بدّل الذراع.',
  'Hold at the top with your shoulders down and keep breathing.':
    'اثبت وذقنك فوق العقلة وكتفاك إلى أسفل، واستمر في التنفس.',
  'Hold at the top, or go down halfway into a dip and hold there.':
    'اثبت في الأعلى، أو انزل إلى منتصف الحركة واثبت.',
  'Hold the back of one thigh and pull that knee towards your chest until you feel a comfortable stretch.':
    'أمسك إحدى ساقيك من خلف الفخذ وقرّب ركبتها من صدرك حتى تشعر بشد مريح.',
  "Hold both ends of the rope and face the point where it's attached, with your feet shoulder-width apart and your knees slightly bent.":
    'أمسك طرفي الحبل وواجه مكان تثبيته، وقدماك بعرض كتفيك وركبتاك مثنيتان قليلًا.',
  'Hold for 1 second at the bottom without relaxing.': 'اثبت لمدة ثانية عند أدنى نقطة دون أن ترتخي.',
  'Hold the bar on your chest for 1 second without relaxing.': 'ثبّت البار على صدرك لمدة ثانية دون أن ترتخي.',
  'Hold for 2 seconds, then lower your arms slowly.': 'اثبت ثانيتين وأنزل ذراعيك ببطء.',
  'Hold for 20 to 30 seconds and rise slowly.': 'اثبت من ٢٠ إلى ٣٠ ثانية، ثم انهض ببطء.',
  'Hold for 20 to 30 seconds while you breathe calmly.': 'اثبت من ٢٠ إلى ٣٠ ثانية وأنت تتنفس بهدوء.',
  'Hold for 20 to 30 seconds while you breathe, then change sides.':
    'اثبت من ٢٠ إلى ٣٠ ثانية وأنت تتنفس، ثم بدّل الجانب.',
  'Hold for 20 to 30 seconds, then change sides.': 'اثبت من ٢٠ إلى ٣٠ ثانية، ثم بدّل الجانب.',
  'Hold for 3 seconds, then let the knee bend slowly. Do all your reps with one leg, then switch.':
    'اثبت ٣ ثوانٍ، ثم اترك ركبتك تنثني ببطء. أكمل تكرارات إحدى الساقين ثم بدّل.',
  'Hold for 30 seconds, then change legs.': 'اثبت ٣٠ ثانية، ثم بدّل الساق.',
  'Hold for 5 seconds, then change sides.': 'اثبت ٥ ثوانٍ، ثم بدّل الجانب.',
  'Hold for 5 seconds, then do the same with your palm behind your head.':
    'اثبت ٥ ثوانٍ، ثم كرر الحركة وكفك خلف رأسك.',
  'Hold for a few breaths, then come down slowly.': 'اثبت وأنت تأخذ بضعة أنفاس، ثم انزل ببطء.',
  'Hold for a few seconds with your knees at your chest, then come down slowly.':
    'اثبت بضع ثوانٍ وركبتاك عند صدرك، ثم انزل ببطء.',
  'Hold for a few seconds with good form, then come down under control.':
    'اثبت بضع ثوانٍ بأداء صحيح، ثم انزل بتحكم.',
  'Hold for a few seconds with good form, then come down gently and switch sides.':
    'اثبت بضع ثوانٍ بأداء صحيح، ثم انزل برفق وبدّل الجانب.',
  'Hold for a few seconds with good form, then tuck your knees and go back slowly the way you came.':
    'اثبت بضع ثوانٍ بأداء صحيح، ثم ضم ركبتيك إلى صدرك وارجع ببطء على المسار نفسه.',
  'Hold for a moment and come down slowly.': 'اثبت لحظة وانزل ببطء.',
  'Hold for a moment at the bottom, then stand up.': 'اثبت لحظة في أسفل الحركة ثم انهض.',
  'Hold for a moment at the top.': 'اثبت لحظة والبار فوق رأسك.',
  'Hold for a moment, then slowly let your shoulders rise again.':
    'اثبت لحظة، ثم دع كتفيك ترتفعان مجددًا ببطء.',
  'Hold for ten seconds while you breathe normally, then repeat.': 'اثبت ١٠ ثوانٍ وأنت تتنفس كالمعتاد، وكرر.',
  'Keep breathing as you hold for ten seconds, then repeat.': 'اثبت ١٠ ثوانٍ وأنت تتنفس، وكرر.',
  'Keep breathing as you hold for ten seconds, then rest.': 'اثبت ١٠ ثوانٍ وأنت تتنفس، ثم استرح.',
  'Hold for three seconds, relax and repeat ten times.': 'اثبت ٣ ثوانٍ ثم استرخِ، وكرر ١٠ مرات.',
  'Hold for two seconds, then relax slowly.': 'اثبت ثانيتين، ثم استرخِ ببطء.',
  'Hold for two seconds and come down slowly.': 'اثبت ثانيتين وانزل ببطء.',
  'Hold for two seconds and return slowly.': 'اثبت ثانيتين وارجع ببطء.',
  'Hold for two seconds, and change legs after the set.': 'اثبت ثانيتين، وبدّل الساق عندما تنتهي.',
  'Hold for two seconds, then bring your hands back to your chest. Finish one side, then switch.':
    'اثبت ثانيتين ثم أعِد يديك إلى صدرك. أكمل التكرارات ثم بدّل الجانب.',
  'Hold for two seconds, return and switch sides.': 'اثبت ثانيتين، ثم ارجع وبدّل الجانب.',
  'Hold the bar there for a second without letting it touch your chest.':
    'ثبّت البار فوق صدرك لمدة ثانية دون أن يلمسه.',
  'Hold on firmly as you get on and off the machine.': 'تمسّك جيدًا وأنت تصعد إلى الجهاز وتنزل منه.',
  'Hold one dumbbell with both hands and raise it overhead with straight arms.':
    'أمسك دمبلًا واحدًا بكلتا يديك وارفعه فوق رأسك وذراعاك مفرودتان.',
  'Stand with your feet shoulder-width apart and hold on to something solid.':
    'تمسّك بشيء ثابت وقدماك بعرض كتفيك.',
  'Stand with your feet shoulder-width apart and hold on to something steady at waist height.':
    'تمسّك بشيء ثابت على ارتفاع خصرك وقدماك بعرض كتفيك.',
  'Stand with your feet hip-width apart and hold on to something steady.': 'تمسّك بشيء ثابت وقدماك بعرض حوضك.',
  'Hold that position and curl the dumbbells to your shoulders.':
    'اثبت في هذا الوضع وارفع الدمبلين إلى كتفيك بثني مرفقيك.',
  'Hold the EZ bar by its angled parts, with your palms facing forward and your elbows at your sides.':
    'أمسك البار المتعرّج من جزئه المائل وكفّاك إلى الأمام، ومرفقاك بجانبيك.',
  'Hold the L shape and come down before the shape breaks.': 'اثبت على شكل حرف L، وانزل قبل أن يختل الشكل.',
  'Hold the bar a little wider than your shoulders and hang with straight arms.':
    'أمسك العقلة بقبضة أوسع قليلًا من كتفيك وتعلّق وذراعاك مفرودتان.',
  'Hang from the bar with straight arms, your palms facing away and your hands a little wider than your shoulders.':
    'أمسك العقلة بقبضة أوسع قليلًا من كتفيك وكفّاك إلى الأمام، وتعلّق وذراعاك مفرودتان.',
  'Hold the bar with your hands a little wider than your shoulders, bend your knees slightly and lean forward from the hips with a flat back.':
    'أمسك البار بقبضة أوسع قليلًا من كتفيك، واثنِ ركبتيك قليلًا وانحنِ من حوضك بظهر مستقيم.',
  'Hold the bar at shoulder width with your palms facing you and hang with straight arms.':
    'أمسك العقلة بعرض كتفيك وكفّاك نحوك، وتعلّق وذراعاك مفرودتان.',
  'Hold the bar or rings and put your heels on a bench so your body is parallel to the floor.':
    'أمسك البار أو الحلقتين، وضَعْ كعبيك على مقعد بحيث يكون جسمك أفقيًا.',
  'Hold the bar with your hands shoulder-width apart and hang with straight arms.':
    'أمسك العقلة بعرض كتفيك وتعلّق وذراعاك مفرودتان.',
  'Hold the bar steady the whole time.': 'ثبّت البار بيديك طوال الوقت.',
  'Hang from the bar with straight arms, hands wider than your shoulders and palms facing away.':
    'أمسك العقلة بقبضة أوسع من كتفيك وكفّاك إلى الأمام، وتعلّق وذراعاك مفرودتان.',
  'Hold the bar with one hand and help with the other as needed.':
    'أمسك العقلة بيد واحدة، واستعن بالأخرى عند الحاجة.',
  'Hold the dumbbell in place.': 'ثبّت الدمبل في مكانه بيديك.',
  'Hold the edge of the pool with straight arms and float on your front.':
    'أمسك حافة المسبح وذراعاك مفرودتان وابقَ طافيًا على بطنك.',
  'Hold the rings and lean back with your heels on the floor and your arms straight.':
    'أمسك الحلقتين ومِل بجسمك إلى الخلف وكعباك على الأرض وذراعاك مفرودتان.',
  'When you feel a light stretch in your chest, bring your hands together again and turn your palms towards your face.':
    'عندما تشعر بشد خفيف في صدرك، ضم ذراعيك مجددًا، وأدر كفيك نحو وجهك.',
  'Use the muscles at the side of your waist to come back up until your body is straight, and change sides after the set.':
    'ارفع جذعك بعضلات جانب خصرك حتى يستقيم جسمك، وبدّل الجانب بعد إكمال التكرارات.',
  'With a mat below you, reach up to hold the rope and wrap your feet around it.':
    'قف على مرتبة وأمسك الحبل عاليًا فوق رأسك، ثم لُفّ قدميك حول الحبل.',
  'Hold the rope, keep your elbows at your sides and stand on the balls of your feet.':
    'أمسك الحبل ومرفقاك بجانبيك، وقف على مشطي قدميك.',
  'Turn your back to the straps, hold the handles and lean forward with your body in one line.':
    'قف وظهرك إلى الحبال المعلقة، وأمسك المقبضين ومِل إلى الأمام وجسمك مستقيم.',
  'Stand with your back to the straps, hold the handles out in front of you and lean forward with your body in one line.':
    'قف وظهرك إلى الحبال المعلقة، وأمسك المقبضين وذراعاك ممدودتان أمامك، ومِل إلى الأمام وجسمك مستقيم.',
  'Hold the weight in both hands at your chest and stand with your feet shoulder-width apart.':
    'أمسك الوزن بكلتا يديك أمام صدرك، وقف وقدماك بعرض كتفيك.',
  'Hold and keep breathing, relax slowly, then switch arms.':
    'اثبت وأنت تتنفس، ثم خفف الضغط ببطء وبدّل الذراع.',
  'Hold and keep breathing, then let go gently. If both shoulders are stiff, do the other side too.':
    'اثبت وأنت تتنفس، ثم أرخِ يديك برفق. وإن كان التيبس في كتفيك معًا فكرر على الجانب الآخر.',
  'Hold and keep breathing. Come down gently, then switch sides.':
    'اثبت وأنت تتنفس، وانزل برفق، ثم بدّل الجانب.',
  'Hold and keep breathing, then lower your leg gently and switch legs.':
    'اثبت وواصل التنفس، ثم أنزل ساقك برفق وكرّر بالأخرى.',
  'Hold and breathe calmly, then come back gently.': 'اثبت وأنت تتنفس، ثم ارجع برفق.',
  'Hold and keep breathing, then lower your hips slowly.': 'اثبت وأنت تتنفس، ثم أنزل حوضك ببطء.',
  'Hold and keep breathing, then lower your knees gently.': 'اثبت وأنت تتنفس، ثم أنزل ركبتيك برفق.',
  'Hold while you breathe, then switch arms.': 'اثبت وأنت تتنفس، ثم بدّل الذراع.',
  'Hold and breathe calmly, then switch feet.': 'اثبت وأنت تتنفس بهدوء، ثم بدّل القدم.',
  'Hold with a level back, then come down under control.': 'اثبت وظهرك أفقي، ثم انزل بتحكم.',
  'Keep your body level as you hold, then go back slowly the way you came.':
    'اثبت وجسمك أفقي، ثم ارجع ببطء على المسار نفسه.',
  'Keep your body level as you hold, then come down under control.': 'اثبت وجسمك أفقي، ثم انزل بتحكم.',
  'Keep your body tight as you hold, then step down gently.': 'اثبت وجسمك مشدود، ثم أنزل قدميك برفق.',
  'Hold and breathe calmly, without swinging.': 'اثبت وأنت تتنفس بهدوء، دون أرجحة.',
  'Hold with level hips, then change legs.': 'اثبت وحوضك مستوٍ، ثم بدّل الساق.',
  'Hold with straight arms, then come down slowly.': 'اثبت وذراعاك مفرودتان، ثم انزل ببطء.',
  'Hold with straight legs. To make it easier, bend your knees or keep one foot on the floor.':
    'اثبت وساقاك مفرودتان. لتسهيل التمرين، اثنِ ركبتيك أو أبقِ قدمًا على الأرض.',
  'Hold the weight with your arm down by your side and your shoulder relaxed.':
    'اثبت وذراعك متدلية بجانبك، وكتفك مسترخية.',
  'Hold your body out sideways, then come down gently and switch sides.':
    'اثبت وجانب جسمك متجه إلى الأرض، ثم انزل برفق وبدّل الجانب.',
  'Hold with your chin over the bar and your shoulders down.': 'اثبت وذقنك فوق العقلة وكتفاك إلى أسفل.',
  'Hold and look ahead, then come down gently.': 'اثبت وانظر أمامك، ثم انزل برفق.',
  'Look between your hands as you hold, then step down one foot at a time.':
    'اثبت وانظر بين يديك، ثم أنزل قدميك واحدة بعد الأخرى.',
  "Hold the position and look at the floor just ahead of your hands. If you're new to this, put a cushion in front of you before you start.":
    'اثبت وانظر إلى الأرض أمام يديك. في المرات الأولى ضع وسادة أمامك.',
  'Hold with your hips above your hands, then come down under control.':
    'اثبت وحوضك فوق يديك، ثم انزل بتحكم.',
  'Hold with your hips at shoulder height, then come down under control.':
    'اثبت وحوضك على مستوى كتفيك، ثم انزل بتحكم.',
  'Hold with your hips high, then come down under control.': 'اثبت وحوضك مرفوع، ثم انزل بتحكم.',
  'Hold with your hips in line with your shoulders, then come down gently and switch sides.':
    'اثبت وحوضك وكتفاك على خط واحد، ثم انزل برفق وبدّل الجانب.',
  'Hold with your shoulders low, then come down slowly.': 'اثبت وكتفاك إلى أسفل، ثم انزل ببطء.',
  'Hold your feet and sit up tall.': 'أمسك قدميك واجلس مستقيمًا.',
  'Hold your free arm out to the side for balance.': 'مُدّ ذراعك الحرة إلى الجانب للتوازن.',
  'Hold your hand open in front of you with relaxed fingers.': 'افتح يدك أمامك وأصابعك مسترخية.',
  'Hold your hand up with straight fingers and a straight wrist.': 'ارفع يدك وأصابعك مفرودة ورسغك مستقيم.',
  'Hold your hands out in front of you and make loose fists.': 'مُدّ يديك أمامك واقبض كفيك برفق.',
  'Hold yourself up on parallel bars with your arms straight and your body upright.':
    'ارتكز على المتوازي وذراعاك مفرودتان وجسمك مستقيم.',
  'Hold, and change legs for the next set.': 'اثبت، وبدّل الساق في المجموعة التالية.',
  'Hold, come down gently and switch sides.': 'اثبت، ثم انزل برفق وبدّل الجانب.',
  'Hold, squeezing your glutes, then tuck your knees and go back slowly the way you came.':
    'اثبت وشد مؤخرتك، ثم ضم ركبتيك إلى صدرك وارجع ببطء على المسار نفسه.',
  'Carrying on when your lower back arches or your hips drop.':
    'الاستمرار بعد أن يتقعّر أسفل ظهرك أو يهبط حوضك.',
  'Holding one leg high and letting the other drop.': 'رفع ساق وترك الأخرى تهبط.',
  'Holding your hips too high.': 'رفع الحوض أكثر من اللازم.',
  'Letting your shoulders rise to your ears.': 'ارتفاع الكتفين نحو الأذنين.',
  'Holding your breath the whole way.': 'حبس النفس طوال المسافة.',
  'Holding your breath.': 'حبس النفس.',
  'Set a decline bench to a slight slope, hook your feet under the pads and lie back with your hands on your chest.':
    'ثبّت قدميك تحت وسائد مقعد مائل قليلًا إلى أسفل، واستلقِ ويداك على صدرك.',
  'Hook your legs under the pads of the decline bench, lie back, grip the bar a little wider than your shoulders and lift it off the rack.':
    'ثبّت ساقيك تحت وسائد المقعد المائل إلى أسفل، واستلقِ وأمسك البار بقبضة أوسع قليلًا من كتفيك وارفعه عن الحامل.',
  'Keep your chest up and bring your arms together as if you were hugging someone.':
    'ضُمّ ذراعيك كأنك تحتضن شخصًا، وصدرك مرفوع.',
  'If you find it hard to balance, hold one dumbbell and touch a wall with your free hand.':
    'إن كان التوازن صعبًا فأمسك دمبلًا واحدًا واستند بيدك الأخرى إلى حائط.',
  'To make it easier, put a chair behind you, sit down on it and get up again.':
    'لتسهيل التمرين، ضع كرسيًا خلفك واجلس عليه ثم انهض.',
  "If it's too hard, bend your knees or lift one leg at a time.":
    'إن كان التمرين صعبًا فاثنِ ركبتيك أو ارفع ساقًا واحدة في كل مرة.',
  "If it's too hard, bend your knees.": 'إن كان التمرين صعبًا فاثنِ ركبتيك.',
  "If it's too hard, keep your knees on the floor.": 'إن كان التمرين صعبًا فأبقِ ركبتيك على الأرض.',
  "If it's too hard, keep your toes on the floor.": 'إن كان التمرين صعبًا فأبقِ أصابع قدميك على الأرض.',
  "If it's too hard, do only the first half: straighten your legs, lower your hips and start again.":
    'إن كان التمرين صعبًا فافرد ساقيك فقط، ثم أنزل حوضك وابدأ من جديد.',
  "If it's too hard, set the bar higher or bend your knees.":
    'إن كان التمرين صعبًا فاجعل البار أعلى أو اثنِ ركبتيك.',
  "If it's too hard, take a wider grip.": 'إن كان التمرين صعبًا فأمسك الحبل بقبضة أوسع.',
  'If switching quickly is too hard, step one foot forward and back at a time.':
    'إن صعبت عليك السرعة فبدّل ساقيك خطوة خطوة.',
  "If the front of your shoulders feels strained, don't go down so far.":
    'إن شعرت بشد في مقدمة كتفيك فقلّل مسافة النزول.',
  "If the front of your shoulders feels strained, don't open your arms so far.":
    'إن شعرت بشد في مقدمة كتفيك فلا تفتح ذراعيك إلى هذا الحد.',
  'If the front of your shoulders feels strained, raise the backrest.':
    'إن شعرت بشد في مقدمة كتفيك فارفع مسند الظهر.',
  "If you can't finish a rep yet, use a band, or step up to the top from a steady chair and just lower yourself slowly.":
    'إن كنت لا تستطيع بعدُ إكمال تكرار واحد، فاستخدم حبل مقاومة، أو اصعد إلى الأعلى من فوق كرسي ثابت واكتفِ بالنزول البطيء.',
  "If you can't reach the bar yet, raise only your knees, or lift your legs halfway.":
    'إن لم تصل قدماك إلى العقلة بعد فارفع ركبتيك فقط، أو ارفع ساقيك إلى منتصف المسافة.',
  "If you don't want to jump, step out to the side, one foot at a time.":
    'إن كنت لا تريد القفز فاخطُ إلى الجانب بقدم ثم بالأخرى.',
  'If you find yourself leaning on the rails, slow down.': 'إن وجدت نفسك تستند إلى المقبضين فخفف السرعة.',
  'If you have to swing or strain your neck, come up only halfway.':
    'إن اضطررت إلى الاندفاع أو إجهاد رقبتك، فارفع جذعك نصف المسافة فقط.',
  'If you have to swing to finish a rep, take some weight off the bar.':
    'إن احتجت إلى التأرجح لتكمل التكرار فخفف وزن البار.',
  'If you start to swing, pause between reps.': 'إن بدأت تتأرجح فتوقف لحظة بين التكرارات.',
  "If you're just starting out, switch between running and walking.": 'إن كنت مبتدئًا فبدّل بين الجري والمشي.',
  "If you're new to this, go down only a little.": 'في البداية انزل قليلًا فقط.',
  "If you're new to this, roll only a short way, towards a wall that stops the wheel.":
    'في البداية ادفع العجلة مسافة قصيرة فقط، نحو حائط يوقفها.',
  "If you're new to this, sit down onto a bench or hold on to something steady.":
    'إن كنت مبتدئًا، فانزل حتى تجلس على مقعد، أو تمسّك بشيء ثابت.',
  "If you're new to this, use a low step.": 'إن كنت مبتدئًا، فاختر درجة منخفضة.',
  "If you're new to this, use no weight, and stay near something you can hold on to.":
    'في البداية، تمرّن دون وزن بجانب شيء ثابت تستند إليه.',
  'If your lower back leaves the floor, raise your legs higher or bend your knees.':
    'إن ابتعد ظهرك عن الأرض فارفع ساقيك أعلى أو اثنِ ركبتيك.',
  'If your back rounds, use a lower platform.': 'إن تقوّس ظهرك فاستخدم منصة أخفض.',
  'If your back starts to arch, raise your legs higher.': 'إن بدأ أسفل ظهرك يرتفع عن الأرض فارفع ساقيك أكثر.',
  "If your back starts to round, don't go down so far.": 'إن بدأ ظهرك يتقوس فلا تنزل إلى هذا الحد.',
  'If your back starts to round, take some weight off the bar.': 'إن بدأ ظهرك يتقوس فخفف وزن البار.',
  'If your body starts to swing, take some weight off the bar.': 'إن بدأ ظهرك يتأرجح فخفف وزن البار.',
  'If you feel unsteady, hold on to something solid.': 'إن اختل توازنك فتمسّك بشيء ثابت.',
  'If you feel unsteady, start with light dumbbells and let your heels touch the floor between reps.':
    'إن اختل توازنك فابدأ بوزن خفيف واترك كعبيك يلمسان الأرض بين التكرارات.',
  'If your hips drop, rest or put your knees down.': 'إن هبط حوضك فاسترح أو ضع ركبتيك على الأرض.',
  'If your lower back arches, bend your knees.': 'إن تقوّس أسفل ظهرك إلى الداخل فاثنِ ركبتيك.',
  'If your lower back gets tired, keep your heels on the floor.': 'إن تعب أسفل ظهرك فأبقِ كعبيك على الأرض.',
  "If your shoulders feel strained, don't go down as far.": 'إن شعرت بشد في كتفيك فقلّل مسافة النزول.',
  'If your shoulders feel uncomfortable, bring your hands closer together.':
    'إن لم ترتح كتفاك فقرّب بين يديك.',
  'If your wrists or elbows feel uncomfortable, move your hands a little apart.':
    'إن شعرت بانزعاج في رسغيك أو مرفقيك، فباعد بين يديك قليلًا.',
  'Imagine a glass of water on your back.': 'تخيّل كوب ماء على ظهرك.',
  'Keep your shoulders over the bar during the pause.': 'أبقِ كتفيك فوق البار أثناء التوقف.',
  'In the pool, hold the kickboard with both arms straight in front of you and your face in the water.':
    'في المسبح، أمسك لوح السباحة وذراعاك ممدودتان أمامك ووجهك في الماء.',
  'In the pool, push off the wall and glide on your side with your bottom arm stretched forward, with or without a kickboard.':
    'في الماء، ادفع الحائط بقدميك وانزلق على جانبك، وذراعك السفلى ممدودة أمامك، بلوح السباحة أو من دونه.',
  'Throwing the pads apart, rocking to open wider, or letting the weight slam your legs shut.':
    'فتح الساقين بعنف، أو هزّ الجسم لفتحهما أكثر، أو ترك الوزن يغلقهما دفعة واحدة.',
  'Throwing yourself up as high as you can, or lifting your head so that your neck bends back.':
    'رفع الجسم بعنف إلى أعلى ما تستطيع، أو رفع الرأس حتى تنثني الرقبة إلى الخلف.',
  'Jump a little higher than usual with your body straight.': 'اقفز أعلى قليلًا من المعتاد وجسمك مستقيم.',
  'Jump less and pull more each week.': 'قلّل القفز وزد السحب كل أسبوع.',
  'Jump onto or over the box and come down on the other side.':
    'اقفز على الصندوق أو من فوقه، وانزل في الجهة الأخرى منه.',
  'Jump onto the box with both feet and land softly.': 'اقفز بكلتا قدميك واهبط على الصندوق بهدوء.',
  'Jump over the bar with both feet and turn for the next rep.':
    'اقفز فوق البار بكلتا قدميك واستدر للتكرار التالي.',
  'Jump to the bar and pull yourself up until your chin passes it.':
    'اقفز إلى العقلة واسحب جسمك إلى أعلى حتى يتجاوزها ذقنك.',
  'Jump up and pull your knees towards your chest.': 'اقفز إلى أعلى وضم ركبتيك نحو صدرك.',
  'Jump up and switch your legs in the air.': 'اقفز إلى أعلى وبدّل وضع ساقيك في الهواء.',
  'Jump your feet apart and together again.': 'اقفز وباعد بين قدميك، ثم اقفز وضمهما.',
  'Jump your feet apart as your arms go up, then jump back to the start, in a steady rhythm.':
    'اقفز وباعد بين قدميك وارفع ذراعيك، ثم اقفز لترجع إلى وضع البداية، بإيقاع ثابت.',
  'Jump your feet apart as your arms go up, then jump back to the starting position.':
    'اقفز وباعد بين قدميك وارفع ذراعيك، ثم اقفز مجددًا لترجع إلى وضع البداية.',
  'Jump your feet back into a push-up position. To make it harder, lower your chest too.':
    'اقفز بقدميك إلى الخلف إلى وضع الضغط. وإن أردته أصعب، فأنزل صدرك أيضًا.',
  'Jump your feet back into a push-up position, then forward again.':
    'اقفز بقدميك إلى الخلف لتصبح في وضع الضغط الأرضي، ثم أعدهما إلى الأمام بقفزة.',
  'Jump your feet forward and lift the dumbbells fast to your shoulders.':
    'اقفز بقدميك إلى الأمام وارفع الدمبلين بسرعة إلى كتفيك.',
  'Jump your feet forward and stand up.': 'اقفز بقدميك إلى الأمام ثم انهض.',
  'Jump your feet forward to your hands, then jump up with your arms overhead.':
    'أعد قدميك إلى الأمام بقفزة، ثم اقفز إلى أعلى ويداك فوق رأسك.',
  'Push yourself up and jump your feet forward, one on each side of the dumbbells, keeping your back flat.':
    'ادفع جسمك عن الأرض واقفز بقدميك إلى الأمام حتى يصبح الدمبلان بينهما، وظهرك مستقيم.',
  'Jump, pull and bring your shoulders over the bar.': 'اقفز واسحب جسمك إلى أعلى حتى ترتفع كتفاك فوق العقلة.',
  "Jumping down backwards when you're tired.": 'النزول عن الصندوق قفزًا إلى الخلف عند التعب.',
  'Jumping forward.': 'القفز إلى الأمام.',
  'Jumping hard into the hold.': 'الدخول في الوضع بقفزة عنيفة.',
  'Jumping hard without pulling.': 'القفز بقوة دون سحب.',
  'Jumping instead of leaning.': 'القفز بدل الميل إلى الأمام.',
  'Jumping so close that you step on the bar.': 'القفز قريبًا جدًا من البار بحيث تدوس عليه.',
  'Keep your back flat and keep breathing all the way.':
    'أبقِ ظهرك مستقيمًا واستمر في التنفس حتى نهاية المسافة.',
  'Keep a pace where you can still talk.': 'حافظ على وتيرة تستطيع معها الكلام.',
  'Keep switching between walking on your heels and on your toes, with small steps.':
    'امشِ بخطوات صغيرة، تارةً على كعبيك وتارةً على مشطي قدميك.',
  'Keep an even rhythm, with your knees slightly bent.': 'حافظ على إيقاع منتظم وركبتاك مثنيتان قليلًا.',
  'Keep breathing while you squeeze.': 'استمر في التنفس وأنت تضغط.',
  'Keep breathing, and end the set before your arms start to shake hard.':
    'استمر في التنفس، وتوقف قبل أن ترتجف ذراعاك بشدة.',
  'Keep breathing, and bring your hands back slowly before your grip fails.':
    'استمر في التنفس، وأرجع يديك ببطء قبل أن تضعف قبضتك.',
  'Keep circling, without a pause between reps.': 'واصل الحركة الدائرية دون توقف بين التكرارات.',
  'Keep pulling hard as the resistance grows, then lower the bar under control.':
    'استمر في السحب بقوة مع ازدياد المقاومة، ثم أنزل البار بتحكم.',
  'Keep holding your toes and straighten your knees until you feel a light stretch in the back of your thighs. Go back down and repeat.':
    'أبقِ يديك على أصابع قدميك وافرد ركبتيك حتى تشعر بشد خفيف خلف فخذيك، وكرر.',
  'Keep the keg as close to you as you can.': 'أبقِ البرميل أقرب ما يمكن إليك.',
  'Keep moving gently: no stretching, no holding.': 'حركة خفيفة مستمرة، دون شد ولا ثبات.',
  'Keep the movement small, with your legs and glutes relaxed.': 'اجعل الحركة صغيرة، وأرخِ ساقيك ومؤخرتك.',
  'Keep your body in one line from head to heels and breathe normally.':
    'أبقِ جسمك على خط واحد من رأسك إلى كعبيك وتنفّس كالمعتاد.',
  'Keep pushing as the resistance grows, until your elbows are fully straight.':
    'استمر في الدفع مع ازدياد المقاومة، حتى يستقيم مرفقاك.',
  'Keep pushing the floor away until your shoulder blades spread apart, then return.':
    'استمر في دفع الأرض حتى يتباعد لوحا كتفيك، ثم ارجع.',
  'Keep moving your knees slowly from side to side with your shoulders on the floor.':
    'واصل إمالة ركبتيك ببطء من جانب إلى آخر وكتفاك على الأرض.',
  'Keep the back leg straight and let your eyes follow your hand.':
    'أبقِ ساقك الخلفية مفرودة، وتابع يدك بعينيك.',
  'Keep the board level and your knees slightly bent, and look straight ahead.':
    'أبقِ اللوح مستويًا وركبتاك مثنيتان قليلًا وعيناك إلى الأمام.',
  'Use a light band and keep your elbow at your side.': 'أبقِ مرفقك بجانبك والمقاومة خفيفة.',
  'Keep the lift small and your neck relaxed.': 'لتكن الرفعة صغيرة ورقبتك مسترخية.',
  'Keep the movement small and your grip relaxed.': 'لتكن الحركة صغيرة وقبضتك مسترخية.',
  'Keep your back straight and the other leg behind you.': 'أبقِ الساق الأخرى خلفك وظهرك مستقيمًا.',
  'Keep the shoulder completely loose. Go on for a minute, then let the other arm swing.':
    'أرخِ كتفك تمامًا. استمر دقيقة، ثم اترك الذراع الأخرى تتأرجح.',
  'Keep your shoulder down, away from your ear.': 'أبقِ كتفك إلى أسفل بعيدًا عن أذنك.',
  'Keep the wall within reach.': 'ليكن الحائط دائمًا في متناول يدك.',
  'Use a light weight and move only your forearm.': 'ليكن الوزن خفيفًا والحركة من الساعد فقط.',
  'Continue for 20 to 30 seconds with your abs tight, and keep breathing.':
    'استمر من ٢٠ إلى ٣٠ ثانية وبطنك مشدود، وواصل التنفس.',
  'Keep your back as flat as a table.': 'أبقِ ظهرك مستويًا مثل سطح الطاولة.',
  "Keep your back flat and don't bounce at the bottom.": 'أبقِ ظهرك مستقيمًا وتجنّب الارتداد في أسفل الحركة.',
  'Keep your back flat and tighten your belly.': 'أبقِ ظهرك مستقيمًا وشد بطنك.',
  'Keep your back flat and your eyes on the floor.': 'أبقِ ظهرك مستقيمًا ووجهك إلى الأرض.',
  'Keep your back flat like a table.': 'ظهرك مستوٍ مثل الطاولة.',
  'Keep your back flat throughout.': 'أبقِ ظهرك مستقيمًا طوال الوقت.',
  'Keep your back straight and keep breathing.': 'أبقِ ظهرك مستقيمًا وواصل التنفس.',
  'Keep your body level, facing the floor.': 'أبقِ جسمك أفقيًا ووجهك إلى الأرض.',
  'Keep your body still; only the leg swings.': 'أبقِ جسمك ثابتًا، ودع الساق وحدها تتأرجح.',
  'Keep your body stretched out and level on the water, with small, quick kicks.':
    'جسمك ممدود ومستوٍ على الماء، وضربات ساقيك صغيرة وسريعة.',
  'Keep your body tight from start to finish.': 'أبقِ جسمك مشدودًا طوال الحركة.',
  'Keep your body upright.': 'أبقِ جسمك مستقيمًا.',
  'Keep your chest and elbows up.': 'أبقِ صدرك ومرفقيك مرفوعين.',
  'Keep your chest close to the bar.': 'أبقِ صدرك قريبًا من العقلة.',
  'Keep your chest on the bench and your neck relaxed.': 'أبقِ صدرك على المقعد ورقبتك مسترخية.',
  'Keep your chest on the pad for the whole rep.': 'أبقِ صدرك على المسند طوال التكرار.',
  'Keep your chest on the pad.': 'أبقِ صدرك على المسند.',
  'Keep your chest up and your knees in line with your toes.':
    'أبقِ صدرك مرفوعًا وركبتيك في اتجاه أصابع قدميك.',
  'Keep your chest up and your weight on your whole foot.': 'أبقِ صدرك مرفوعًا ووزنك على كامل قدميك.',
  'Keep your chin level as you turn your head.': 'أبقِ ذقنك على مستوى واحد وأنت تدير رأسك.',
  "Keep your chin close to your chest, and don't arch your lower back.":
    'قرّب ذقنك من صدرك، ولا تقعّر أسفل ظهرك.',
  'Only your forearm moves.': 'لا يتحرك إلا ساعدك.',
  'Keep your elbow at your side and turn only your forearm.': 'أبقِ مرفقك بجانبك وأدر الساعد وحده.',
  'Keep your elbow on the towel the whole time.': 'أبقِ مرفقك على المنشفة طوال الوقت.',
  'Keep your elbows above the bar.': 'أبقِ مرفقيك أعلى من البار.',
  'Keep your elbows at an angle to your body, not straight out to the sides.':
    'أبقِ مرفقيك مائلين نحو جسمك، لا مفتوحين إلى الجانبين تمامًا.',
  'Keep your elbows high and rest the log on your chest.': 'ارفع مرفقيك وأسند البار إلى صدرك.',
  'Keep your elbows on the pad.': 'أبقِ مرفقيك على المسند.',
  'Start with a light weight, have someone beside you who can help, and keep your elbows pointing up.':
    'أبقِ مرفقيك متجهين إلى أعلى، وابدأ بوزن خفيف، واطلب من أحد أن يقف بجانبك ليساعدك.',
  "Keep your elbows still and don't swing.": 'أبقِ مرفقيك ثابتين ولا تتأرجح.',
  'Keep your elbows still at your sides.': 'أبقِ مرفقيك ثابتين بجانبيك.',
  'Keep your elbows still; only your forearms move.': 'أبقِ مرفقيك ثابتين، وحرّك ساعديك فقط.',
  'Keep your eyes on the floor and your shoulders away from your ears.':
    'عيناك على الأرض وكتفاك بعيدتان عن أذنيك.',
  'Keep your feet on the step if your shoulders feel strained.':
    'أبقِ قدميك على درجة أو صندوق إن شعرت بشد في كتفيك.',
  'Keep your grip loose as the kettlebell turns over.': 'أبقِ قبضتك مرتخية والوزن يدور حول يدك.',
  'Keep your hand near the support.': 'أبقِ يدك قريبة من السند.',
  'Keep your hands close to your body the whole time.': 'أبقِ يديك قريبتين من جسمك طوال الحركة.',
  'Keep your heel down and your knee over your toes.': 'أبقِ كعبك على الأرض وركبتك فوق أصابع قدمك.',
  "Keep your heels down and don't bounce at the bottom.": 'لا ترفع كعبيك، وتجنّب الارتداد في أسفل الحركة.',
  'Keep your heels down and your chest up.': 'كعباك على الأرض وصدرك مرفوع.',
  'Keep your heels on the pedals and add resistance gradually.':
    'أبقِ كعبيك على الدواستين وزد المقاومة تدريجيًا.',
  'Keep your hips above your knees.': 'أبقِ حوضك فوق ركبتيك.',
  'Keep your hips and shoulders facing forward.': 'أبقِ حوضك وكتفيك متجهين إلى الأمام.',
  'Keep your hips back towards your heels.': 'أبقِ حوضك قريبًا من كعبيك.',
  'Keep your hips facing the wall.': 'أبقِ حوضك متجهًا إلى الحائط.',
  'Keep your hips high and your shoulders down, away from your ears.': 'ارفع حوضك وأنزل كتفيك.',
  'Keep your hips level and your shoulders over your hands.': 'أبقِ حوضك مستويًا وكتفيك فوق يديك.',
  'Keep your hips low and your abs tight, and speed up little by little.':
    'أبقِ حوضك منخفضًا وبطنك مشدودًا، وزد السرعة تدريجيًا.',
  'Keep your hips low and your back flat.': 'أبقِ حوضك منخفضًا وظهرك مستقيمًا.',
  'Keep your hips on the seat.': 'أبقِ حوضك على المقعد.',
  'Keep your hips still and turn from your chest.': 'أبقِ حوضك ثابتًا وأدر صدرك وحده.',
  'Keep your hips still.': 'أبقِ حوضك ثابتًا في مكانه.',
  'Keep your hips straight on the way down and up.': 'أبقِ جسمك مستقيمًا من ركبتيك إلى رأسك في النزول والصعود.',
  'Keep your hips straight; only your knees bend.': 'اثنِ ركبتيك فقط، لا حوضك.',
  'Keep your hips level and your knee in line with your toes.': 'أبقِ ركبتك في اتجاه أصابع قدمك وحوضك مستويًا.',
  'Keep your knee in line with your toes.': 'أبقِ ركبتك في اتجاه أصابع قدمك.',
  'Keep your knee straight and your lower back relaxed.': 'أبقِ ركبتك مفرودة وأسفل ظهرك مرتاحًا.',
  'Keep your knees in line with your toes.': 'أبقِ ركبتيك في اتجاه أصابع قدميك.',
  'Keep your knees together and turn from your chest.': 'أبقِ ركبتيك متلاصقتين وأدر صدرك وحده.',
  'Keep your legs slightly forward for balance.': 'أبقِ ساقيك إلى الأمام قليلًا للتوازن.',
  'Keep your lower back on the floor the whole time.': 'أبقِ أسفل ظهرك على الأرض طوال الحركة.',
  'Keep your lower back on the floor; if it lifts, raise your legs higher.':
    'أبقِ أسفل ظهرك على الأرض؛ وإن ارتفع عنها فارفع ساقيك أكثر.',
  'Keep your lower back still and move from the shoulders.': 'ثبّت أسفل ظهرك وحرّك كتفيك فقط.',
  "Keep your neck in line with your back and don't swing.": 'أبقِ رقبتك على امتداد ظهرك ولا تتأرجح.',
  'Keep your neck in line with your back.': 'أبقِ رقبتك على امتداد ظهرك.',
  'Keep your shoulders away from your ears.': 'أبقِ كتفيك بعيدتين عن أذنيك.',
  'Keep your neck relaxed and your chin a little away from your chest.':
    'أبقِ رقبتك مسترخية وذقنك بعيدًا عن صدرك.',
  'Keep your neck relaxed.': 'أبقِ رقبتك مسترخية.',
  'Keep your pelvis and lower back still while the leg moves.':
    'أبقِ حوضك وأسفل ظهرك ثابتين، وحرّك ساقك وحدها.',
  'Keep your shoulder blades on the pad.': 'أبقِ لوحي كتفيك على المسند.',
  'Keep your shoulders back and down the whole time.': 'أبقِ كتفيك إلى الخلف وإلى أسفل طوال الحركة.',
  'Keep your shoulders down and your back straight.': 'أبقِ كتفيك إلى أسفل وظهرك مستقيمًا.',
  'Keep your shoulders down and your neck relaxed.': 'أبقِ كتفيك منخفضتين ورقبتك مرتخية.',
  'Keep your shoulders down, away from your ears.': 'أبقِ كتفيك إلى أسفل ولا ترفعهما نحو أذنيك.',
  'Keep your shoulders down instead of shrugging.': 'أبقِ كتفيك إلى أسفل ولا ترفعهما نحو أذنيك.',
  'Keep facing the door, without turning your shoulders.': 'أبقِ كتفيك في مواجهة الباب دون أن تستدير.',
  'Keep your shoulders level throughout.': 'أبقِ كتفيك على مستوى واحد طوال الوقت.',
  'Keep your shoulders level.': 'أبقِ كتفيك على مستوى واحد.',
  'Keep your shoulders low, and stop if your fingers tingle.': 'أنزل كتفيك، وتوقف إن شعرت بوخز في أصابعك.',
  'Keep your shoulders still and move slowly.': 'تحرّك ببطء وكتفاك ثابتتان.',
  'Keep your shoulders pulled down as you hang.': 'أبقِ كتفيك مشدودتين إلى أسفل وأنت متعلّق بالعقلة.',
  'Keep your standing knee pointing the same way as the toes of that foot.':
    'وجّه ركبة الساق التي تقف عليها في اتجاه أصابع قدمك.',
  'Keep your belly tight and your shoulders away from your ears.': 'أبقِ بطنك مشدودًا وكتفيك بعيدتين عن أذنيك.',
  'Keep your body centred between your feet.': 'أبقِ جسمك في المنتصف بين قدميك.',
  'Keep your weight on the front leg.': 'أبقِ وزنك على الساق الأمامية.',
  'Keep your wrist straight and rest the kettlebell on your forearm.':
    'أبقِ رسغك مستقيمًا وأسند الكيتلبل إلى ساعدك.',
  'Keep your wrists straight.': 'أبقِ رسغيك مستقيمين.',
  'Letting your elbows move behind the bar.': 'رجوع المرفقين خلف البار.',
  'Keeping your elbows bent at the top.': 'بقاء المرفقين مثنيين في نهاية الدفع.',
  'Keeping your elbows bent.': 'ثني المرفقين.',
  'Keeping the elbows slightly bent.': 'بقاء المرفقين مثنيين قليلًا.',
  'Keeping your hips slightly bent.': 'بقاء الحوض مثنيًا قليلًا.',
  'Keeping the knees bent.': 'ثني الركبتين.',
  'Kick one straight leg up towards your outstretched hand without rounding your back.':
    'ارفع ساقًا مفرودة نحو يدك الممدودة دون أن تقوّس ظهرك.',
  'Kick your legs up and down in turn with small, steady movements, and keep breathing.':
    'حرّك ساقيك بالتناوب إلى أعلى وأسفل بحركات صغيرة منتظمة وأنت تتنفس.',
  'Kick up gently, one leg after the other, until your hips are over your shoulders.':
    'ارفع ساقيك واحدة بعد الأخرى بدفعة خفيفة حتى يصبح حوضك فوق كتفيك.',
  'Kick up into a handstand with your heels resting on a wall.':
    'اصعد إلى الوقوف على اليدين وكعباك مستندان إلى حائط.',
  'Kick up until your heels rest against the wall.': 'ارفع ساقيك حتى يستند كعباك إلى الحائط.',
  'Kick without stopping, keeping your head in line with your body and your eyes on the pool floor.':
    'اضرب الماء بساقيك دون توقف، ورأسك في وضعه الطبيعي وعيناك على قاع المسبح.',
  'Kicking or twisting to get higher.': 'الركل أو التفاف الجسم للصعود.',
  'Lifting your knees forward as you jump.': 'رفع الركبتين إلى الأمام أثناء القفز.',
  'Kicking wildly.': 'الركل العشوائي.',
  'Kneel and sit back on your heels with your knees slightly apart.':
    'انزل على ركبتيك واجلس على كعبيك وركبتاك متباعدتان قليلًا.',
  'Kneel and slide one straight leg forward, with your hands on the floor or on yoga blocks.':
    'انزل على ركبتيك ومُدّ ساقًا أمامك، واستند بيديك إلى الأرض أو إلى مكعبات يوغا.',
  'Hold the rope of a high cable beside your head and turn your back to the machine. Kneel at a bench and rest your elbows on it.':
    'أمسك حبل الكيبل العلوي وظهرك إلى الجهاز ويداك بجانب رأسك، ثم انزل على ركبتيك أمام مقعد وأسند مرفقيك إليه.',
  'Kneel beside a stability ball with your forearm on it.':
    'انزل على ركبتيك بجانب كرة التوازن وأسند ساعدك إليها.',
  'Kneel down with your knees as wide as you like.': 'اجثُ على ركبتيك وباعد بينهما بقدر ما يريحك.',
  'Kneel in a low lunge with your arms overhead and move your hips gently forward until you feel a stretch in the front of your hip.':
    'تقدّم خطوة طويلة وانزل حتى تلمس ركبتك الخلفية الأرض، وارفع ذراعيك وادفع حوضك إلى الأمام برفق حتى تشعر بشد في مقدمة الحوض.',
  'Kneel in front of a bench and rest your elbows on it.': 'انزل على ركبتيك أمام مقعد وأسند مرفقيك إليه.',
  'Kneel in front of a bench with your elbows on it and your palms together.':
    'انزل على ركبتيك أمام مقعد ومرفقاك عليه وكفّاك متلاصقتان.',
  'Kneel in front of a high cable, hold the rope beside your head and keep your hips still.':
    'انزل على ركبتيك أمام كيبل مرتفع وأمسك الحبل بجانب رأسك، وحوضك ثابت.',
  'Kneel in front of a stability ball and hug it.': 'انزل على ركبتيك أمام كرة التوازن واحتضنها.',
  'Kneel on a cushion with your feet behind you and your body in one line from knees to head.':
    'انزل على ركبتيك فوق وسادة وقدماك خلفك، وجسمك على خط واحد من ركبتيك إلى رأسك.',
  'Kneel on a cushion with your heels held down by a friend or something heavy, and your body in a straight line from knees to head.':
    'انزل على ركبتيك فوق وسادة، ودع أحدًا يمسك كعبيك أو ثبّتهما تحت شيء ثقيل، وجسمك على خط واحد من ركبتيك إلى رأسك.',
  'Kneel on a steady bench and hold the bar on the floor under your shoulders.':
    'ضع ركبتيك على مقعد ثابت، وأمسك البار على الأرض تحت كتفيك.',
  'Kneel on one knee at a high cable, hold its handle in one hand and rest that elbow on your front thigh.':
    'انزل على ركبة واحدة أمام كيبل مرتفع، وأمسك مقبضه بيد واحدة وأسند مرفقك إلى فخذك.',
  'Kneel on one knee and loop a strap around the foot behind you.':
    'انزل على ركبة واحدة ولُفّ حزامًا حول القدم الخلفية.',
  'Kneel on one knee with the other foot in front and both knees at right angles.':
    'انزل على ركبة واحدة وقدمك الأخرى أمامك، وركبتاك مثنيتان بزاوية قائمة.',
  'Kneel on something soft, put your hands on the floor a little wider than your shoulders, and make one straight line from head to knees.':
    'انزل على ركبتيك فوق شيء لين ويداك على الأرض متباعدتان أكثر قليلًا من عرض كتفيك، وجسمك على خط واحد من رأسك إلى ركبتيك.',
  'Kneel on something soft with the wheel under your shoulders and tighten your belly and glutes.':
    'اجثُ على سطح لين والعجلة تحت كتفيك، وشد بطنك ومؤخرتك.',
  'Kneel on something soft with your heels held down by a partner or a heavy object.':
    'انزل على ركبتيك فوق شيء لين وثبّت كعبيك تحت شيء ثقيل أو بمساعدة زميل.',
  "Hold on to something steady and kneel on the ball. Once you're balanced, have someone hand you the dumbbells.":
    'استند إلى شيء ثابت واجثُ على الكرة. وعندما تتوازن، اطلب من شخص أن يناولك الدمبلين.',
  "Kneel on the machine's pad and hold the handles with straight arms.":
    'ضع ركبتيك على وسادة الجهاز وأمسك المقبضين وذراعاك مفرودتان.',
  'Hold the handles, then kneel or stand on the pad.': 'أمسك المقبضين، ثم ضع ركبتيك على المسند أو قف عليه.',
  'Attach the band behind you, put it around your hips and kneel.':
    'اجثُ على ركبتيك، وحول حوضك حبل مقاومة مثبّت خلفك.',
  'Kneel with the bar on your upper back and your knees hip-width apart.':
    'انزل على ركبتيك والبار على أعلى ظهرك، وركبتاك بعرض حوضك.',
  'Kneel with your back to a bench or couch, rest the top of one foot on it and put the other foot flat on the floor in front of you.':
    'انزل على ركبة واحدة وظهر قدمك الخلفية على مقعد أو أريكة، والقدم الأخرى أمامك.',
  'Kneel with the tops of your feet flat on the floor.': 'انزل على ركبتيك وأصابع قدميك ممدودة إلى الخلف.',
  'Land lightly and keep an even rhythm.': 'اهبط بخفة وحافظ على إيقاع منتظم.',
  'Start slowly and land lightly on the balls of your feet.': 'ابدأ ببطء واهبط بخفة على مشطي قدميك.',
  'Land lightly on the balls of your feet.': 'اهبط بخفة على مشطي قدميك.',
  'Land lightly with your knees bent. You can step instead of jumping.':
    'اهبط بخفة وركبتاك مثنيتان. يمكنك أن تخطو بدل القفز.',
  'Land on both feet with bent knees and hold for a moment.':
    'اهبط على كلتا قدميك وركبتاك مثنيتان واثبت لحظة.',
  'Land on the balls of your feet with bent knees and take a moment before the next rep.':
    'اهبط على مشطي قدميك وركبتاك مثنيتان، وتمهّل لحظة قبل التكرار التالي.',
  'Land on your palms with your elbows slightly bent, and steady yourself before the next rep.':
    'اهبط على كفيك ومرفقاك مثنيان قليلًا، واثبت قبل التكرار التالي.',
  'Learn to land quietly before you push off harder.': 'تعلّم أن تهبط على يديك بهدوء قبل أن تدفع بقوة أكبر.',
  'Land softly in a squat, then kneel again, one knee at a time.':
    'اهبط بهدوء إلى وضع القرفصاء، ثم انزل على ركبتيك مجددًا واحدة بعد الأخرى.',
  'Land softly with the other leg in front, without your back knee hitting the floor.':
    'اهبط بهدوء وساقك الأخرى في الأمام، دون أن ترتطم ركبتك بالأرض.',
  'Land softly with your knees bent, and steady yourself before the next jump.':
    'اهبط بهدوء وركبتاك مثنيتان، واثبت قبل القفزة التالية.',
  'Land softly on the balls of your feet and keep a steady rhythm.':
    'اهبط بهدوء على مشطي قدميك وحافظ على إيقاع ثابت.',
  'Land softly on the balls of your feet.': 'اهبط بهدوء على مشطي قدميك.',
  'Land softly on the balls of your feet, with your knees bent.':
    'اهبط برفق على مقدمة قدميك أولًا وركبتاك مثنيتان.',
  'Land softly.': 'اهبط برفق.',
  'Land with your elbows slightly bent and go into the next rep.':
    'اهبط على يديك ومرفقاك مثنيان قليلًا، وانتقل إلى التكرار التالي.',
  'Land with your knees bent and steady yourself before the next jump.':
    'اهبط وركبتاك مثنيتان، واثبت قبل القفزة التالية.',
  'Land without a sound.': 'اهبط دون صوت.',
  'Landing on stiff legs, or with your knees falling inwards.':
    'الهبوط وركبتاك مفرودتان أو مائلتان إلى الداخل.',
  'Landing with your feet too wide.': 'الهبوط بقدمين متباعدتين أكثر من اللازم.',
  'Lay your other hand on your palm. Press up against it with about half your strength, without moving your wrist.':
    'ضع يدك الأخرى فوق كفك، وادفع بيدك السفلى إلى أعلى بنصف قوتك تقريبًا دون أن يتحرك رسغك.',
  'Lean back and let your legs do the work.': 'مِل بجسمك إلى الخلف واجعل الجهد على ساقيك.',
  'Move from your upper back, and let your hands support your head.':
    'مِل بأعلى ظهرك إلى الخلف، ويداك تسندان رأسك.',
  'With your knees straight, lean back gently as far as is comfortable.':
    'أبقِ ركبتيك مفرودتين، ومِل بجذعك إلى الخلف برفق بقدر ما يريحك.',
  'Lean back on an incline bench, holding a dumbbell in each hand with your palms facing each other.':
    'أسند ظهرك إلى مقعد مائل، وفي كل يد دمبل وكفّاك متقابلتان.',
  'Lean back on an incline bench, holding a dumbbell in each hand.':
    'أسند ظهرك إلى مقعد مائل، وفي كل يد دمبل.',
  'Lean back on an incline bench, holding a dumbbell in one hand with your palm facing in.':
    'أسند ظهرك إلى مقعد مائل، وأمسك دمبلًا بيد واحدة وكفك إلى الداخل.',
  'Lean back on an incline bench, holding a dumbbell in one hand.':
    'أسند ظهرك إلى مقعد مائل، وأمسك دمبلًا بيد واحدة.',
  "Lean back on an incline bench with the band behind its backrest, holding the band's ends at your chest.":
    'أسند ظهرك إلى مقعد مائل وحبل المقاومة خلف مسنده، وأمسك طرفي الحبل عند صدرك.',
  'Lean back on an incline bench, holding the Smith bar.': 'أسند ظهرك إلى مقعد مائل، وأمسك بار السميث.',
  'Lean back on an incline bench, holding the bar at shoulder width.':
    'أسند ظهرك إلى مقعد مائل، وأمسك البار بعرض كتفيك.',
  'Lean back on an incline bench, holding the bar.': 'أسند ظهرك إلى مقعد مائل، وأمسك البار.',
  'Lean back slowly from your knees.': 'مِل بجسمك إلى الخلف ببطء من ركبتيك.',
  'Lean back with your feet near the door and your arms straight.':
    'مِل بجسمك إلى الخلف وقدماك قريبتان من الباب وذراعاك مفرودتان.',
  'Lean forward a little and bend your elbows until your upper arms are nearly parallel to the floor, then press back up.':
    'انحنِ إلى الأمام قليلًا واثنِ مرفقيك حتى يكاد أعلى ذراعيك يوازي الأرض، ثم ادفع جسمك إلى أعلى.',
  "Lean forward and lift your hips until they're above your shoulders.":
    'مِل بجسمك إلى الأمام وارفع حوضك حتى يصبح فوق كتفيك.',
  'Lean forward and lift your straight legs until your body is parallel to the floor.':
    'مِل بجسمك إلى الأمام وارفع ساقيك مفرودتين حتى يصبح جسمك أفقيًا.',
  "Lean forward and raise the other leg behind you until it's in line with your back.":
    'انحنِ إلى الأمام وارفع الساق الأخرى خلفك حتى تصبح على خط واحد مع ظهرك.',
  'Lean forward and raise your body into one line with your legs together.':
    'مِل بجسمك إلى الأمام وارفعه مستقيمًا وساقاك مضمومتان.',
  'Lean forward from the hips while your other leg reaches back in line with your body, then stand up again.':
    'انحنِ من حوضك وافرد الساق الأخرى خلفك على امتداد جسمك، ثم ارجع واقفًا.',
  'Lean forward from your hips as far as you can with a flat back.':
    'انحنِ إلى الأمام من حوضك قدر استطاعتك وظهرك مستقيم.',
  'Lean forward from your hips with a flat back until you feel a stretch in the back of your leg.':
    'انحنِ إلى الأمام من حوضك بظهر مستقيم حتى تشعر بشد خلف فخذك.',
  'Lean forward from your hips with a straight back.': 'انحنِ إلى الأمام من حوضك بظهر مستقيم.',
  'Lean forward until you feel a mild stretch in your buttock, then switch legs.':
    'انحنِ إلى الأمام حتى تشعر بشد خفيف في المؤخرة، ثم بدّل الساق.',
  'Lean forward until you feel a stretch in the calf of your back leg.':
    'مِل بجسمك إلى الأمام حتى تشعر بشد في سمانة الساق الخلفية.',
  'Lean forward until your feet leave the floor.': 'مِل بجسمك إلى الأمام حتى ترتفع قدماك عن الأرض.',
  'Lean forward with a flat back and rest one hand on a bench or on your thigh.':
    'انحنِ بظهر مستقيم وأسند إحدى يديك إلى مقعد أو إلى فخذك.',
  'Lean forward with a flat back until you feel a mild pull in the backs of your thighs.':
    'انحنِ إلى الأمام وظهرك مستقيم حتى تشعر بشد خفيف خلف فخذيك.',
  'Lean forward with a flat back until you feel a stretch in your glutes.':
    'انحنِ إلى الأمام وظهرك مستقيم حتى تشعر بشد في مؤخرتك.',
  'Lean forward with one hand on a table and let the other arm hang down, holding a light weight.':
    'انحنِ إلى الأمام وأسند يدًا إلى طاولة، واترك الذراع الأخرى تتدلى وفي يدها وزن خفيف.',
  'Lean forward with your good hand on a bench or table and let the arm that hurts hang loose.':
    'أسند يدك السليمة إلى مقعد أو طاولة وانحنِ إلى الأمام، واترك الذراع التي تؤلمك تتدلى مسترخية.',
  'Lean forward, tuck your knees to your chest and lift your feet off the floor.':
    'مِل بجسمك إلى الأمام وضم ركبتيك إلى صدرك وارفع قدميك عن الأرض.',
  'Lean gently towards the wall until you feel a stretch in your side.':
    'مِل بجذعك برفق نحو الحائط حتى تشعر بشد في جانبك.',
  'Lean in a little until your hands carry some of your weight.':
    'انحنِ قليلًا إلى الأمام حتى تحمل يداك جزءًا من وزن جسمك.',
  'Lean your back against a wall and slide down until your knees are bent at a right angle.':
    'أسند ظهرك إلى حائط وانزل حتى تنثني ركبتاك بزاوية قائمة.',
  'Lean on a wall and step back with one leg, keeping that knee straight.':
    'استند إلى حائط، وأرجع إحدى ساقيك مفرودة إلى الخلف.',
  'Lean on a wall with one foot a short step behind the other.':
    'أسند يديك إلى حائط، وإحدى قدميك خلف الأخرى بخطوة قصيرة.',
  'Lean on your hands if your knees hurt.': 'استند إلى يديك إن آلمتك ركبتاك.',
  "Lean sideways, away from the back leg, until you feel a stretch on the outside of that leg's hip.":
    'مِل بجذعك جانبًا بعيدًا عن الساق الخلفية حتى تشعر بشد في جانب حوضك فوق تلك الساق.',
  'Lean back slightly, raise your hips and bring your knees towards your chest.':
    'مِل بجسمك قليلًا إلى الخلف، ثم ارفع حوضك وضم ركبتيك نحو صدرك.',
  'Lean to the other side until you feel a mild stretch along your ribs.':
    'انحنِ إلى الجانب الآخر حتى تشعر بشد خفيف على طول أضلاعك.',
  'Lean your back against a wall with your feet a step in front of you, hip-width apart.':
    'أسند ظهرك إلى حائط، وقدماك على بعد خطوة منه ومتباعدتان بعرض حوضك.',
  'Lean your back against a wall with your feet a step in front of you.':
    'أسند ظهرك إلى حائط وقدماك أمامك بخطوة.',
  'Lean your back against a wall with your feet a little in front of you and your heels on the floor.':
    'أسند ظهرك إلى حائط وقدماك أمامك قليلًا وكعباك على الأرض.',
  'Lean your back against a wall with your heels one step away from it.':
    'أسند ظهرك إلى حائط وكعباك على بعد خطوة منه.',
  'Lean your chest forward a little, bend your elbows and go down until your shoulders are level with your elbows.':
    'انحنِ قليلًا إلى الأمام واثنِ مرفقيك، وانزل حتى تصبح كتفاك على مستوى مرفقيك.',
  'Lean your chest forward and go down until your lower chest reaches the bar.':
    'انحنِ بصدرك إلى الأمام وانزل حتى يصل البار إلى أسفل صدرك.',
  'Lean your chest forward over the rings as your elbows turn to point behind you.':
    'انحنِ بصدرك إلى الأمام وأدر مرفقيك إلى الخلف.',
  'Lean your shoulders ahead of your hands and push the floor away.':
    'اجعل كتفيك أمام يديك وادفع الأرض بعيدًا عنك.',
  'Lean your shoulders forward past your hands and keep them there for the whole set.':
    'ادفع كتفيك إلى الأمام حتى تتجاوزا يديك، وأبقهما كذلك طوال المجموعة.',
  'Lean your shoulders further forward and hold.': 'ادفع كتفيك إلى الأمام أكثر واثبت.',
  'Lean forward until your shoulders are as far in front of your hands as you can control.':
    'قدّم كتفيك أمام يديك إلى أبعد حد تتحكم فيه.',
  'Lean your shoulders back slightly and raise your legs towards your face.':
    'مِل بكتفيك قليلًا إلى الخلف وارفع ساقيك نحو وجهك.',
  'Lean your shoulders slightly forward and go down slowly.': 'ادفع كتفيك إلى الأمام قليلًا وانزل ببطء.',
  'Leaning back at the top.': 'الميل إلى الخلف في نهاية الرفعة.',
  'Leaning back to make it easier.': 'الميل إلى الخلف لتسهيل الحركة.',
  'Leaning back.': 'الميل بالظهر إلى الخلف.',
  'Leaning far back to hold the keg.': 'الميل كثيرًا إلى الخلف لحمل البرميل.',
  'Leaning far to the side.': 'الميل كثيرًا إلى الجانب.',
  'Leaning forward or back instead of straight to the side, or using so much weight that it pulls you down.':
    'الميل إلى الأمام أو الخلف بدل الجانب، أو استخدام وزن ثقيل يشد جسمك إلى الأسفل.',
  'Leaning forward to finish the press.': 'الانحناء إلى الأمام لإكمال الدفع.',
  'Leaning further forward than your wrists are used to.': 'زيادة الميل قبل أن يعتاده رسغاك.',
  'Leaning back further than you can control.': 'الميل أكثر مما تستطيع التحكم فيه.',
  'Leaning sideways as you pull.': 'الميل إلى الجانب أثناء السحب.',
  'Leaning away from the kettlebell.': 'الميل بعيدًا عن الكيتلبل.',
  'Leaning away from the weight.': 'الميل بعيدًا عن الوزن.',
  'Learn the exercise without weight first.': 'تعلّم التمرين أولًا دون وزن.',
  'Learning it before you can do pull-ups without a swing.': 'البدء بهذا التمرين قبل إتقان العقلة دون أرجحة.',
  "If it's too hard, leave your bottom knee on the floor.":
    'إن كانت الحركة صعبة فأبقِ ركبتك السفلى على الأرض.',
  'Not letting the bar stop on the floor between reps.': 'أداء التكرارات دون أن يتوقف البار على الأرض.',
  'Legs first, then arms.': 'ادفع بساقيك أولًا، ثم بذراعيك.',
  'Let go of the wall and hold still, looking ahead.': 'ارفع يدك عن الحائط واثبت وأنت تنظر أمامك.',
  'Let go with one hand and lower yourself with the other, taking 5 seconds or more.':
    'اترك العقلة بيد وانزل بالأخرى في ٥ ثوانٍ أو أكثر.',
  'Let the bar rest on the board for a moment with your body tight.':
    'دع البار يستقر على اللوح لحظة وجسمك مشدود.',
  'Let your shoulder come down slowly with your elbow straight. Finish one side, then switch.':
    'أنزل كتفك ببطء ومرفقك مفرود. أكمل تكرارات أحد الجانبين ثم بدّل.',
  'Lower the band slowly, letting your wrists bend back.':
    'أنزل حبل المقاومة ببطء ودع رسغيك ينثنيان إلى الخلف.',
  'Lower the bar slowly, letting your wrists bend back.': 'أنزل البار ببطء حتى ينثني رسغاك إلى الخلف.',
  'Let the bar roll down to your fingertips.': 'دع البار يتدحرج إلى أطراف أصابعك.',
  'Let the bars roll apart slowly until your chest sinks a little.':
    'دع البارين يتباعدان ببطء حتى يهبط صدرك قليلًا.',
  'Lower the dumbbell slowly, letting your wrist bend back.': 'أنزل الدمبل ببطء واثنِ رسغك إلى الخلف.',
  'Lower the dumbbells slowly, letting your wrists bend back.':
    'أنزل الدمبلين ببطء حتى ينثني رسغاك إلى أسفل.',
  'Let the dumbbells roll down to your fingertips.': 'دع الدمبلين يتدحرجان إلى أطراف أصابعك.',
  'Keep your standing leg almost straight and let the other side of your pelvis drop a little.':
    'دع حوضك يهبط قليلًا من جهة الساق المعلقة، وركبة الساق التي تقف عليها شبه مفرودة.',
  'Let the knee bend a little, then use your thigh to straighten it against the band.':
    'دع ركبتك تنثني قليلًا، ثم افردها بعضلة فخذك رغم شد حبل المقاومة.',
  'Let the knee bend a little, then straighten it back against the band.':
    'دع ركبتك تنثني قليلًا، ثم افردها ضد شد حبل المقاومة.',
  'Let the leg sink slowly, and change sides after the set.': 'دع ساقك تهبط ببطء، وبدّل الجانب عندما تنتهي.',
  'Let your front leg slide forward slowly, only as far as is comfortable, with your hips facing forward.':
    'دع ساقك تنزلق إلى الأمام ببطء إلى الحد المريح، وحوضك متجه إلى الأمام.',
  'Make each swing a little bigger, then switch legs.': 'زد مدى الأرجحة تدريجيًا، ثم بدّل الساق.',
  'Let the table support your arm the whole time.': 'دع الطاولة تحمل ذراعك طوال الوقت.',
  'Let your fingers close gently. Finish one hand, then switch.':
    'دع أصابعك تنضم برفق. أكمل تكرارات إحدى اليدين ثم بدّل.',
  'Relax your shoulder blades slowly and take a breath before the next rep.':
    'دع لوحي كتفيك يعودان إلى مكانهما ببطء، وخذ نفسًا قبل التكرار التالي.',
  'Curl the dumbbells up, keeping your elbows behind your body.': 'ارفع الدمبلين ومرفقاك ثابتان خلف جسمك.',
  "Let your arms hang; they don't pull.": 'اترك ذراعيك متدليتين، ولا تسحب بهما.',
  'Let your right heel lift as you turn left, and your left heel as you turn right.':
    'أدر جذعك يسارًا ودع كعبك الأيمن يرتفع، ثم يمينًا ودع الأيسر يرتفع.',
  'Let your back return to its natural curve.': 'دع ظهرك يعود إلى تقوّسه الطبيعي.',
  'Let your back return to its natural position without arching it.':
    'دع ظهرك يعود إلى وضعه الطبيعي دون أن يتقعّر.',
  'Let your belly relax fully before the next rep.': 'دع بطنك يسترخي تمامًا قبل التكرار التالي.',
  'Let your belly, back and legs relax.': 'أرخِ بطنك وظهرك وساقيك.',
  'Let your bodyweight help you pull.': 'دع وزن جسمك يساعدك في السحب.',
  'Let your bottom and shoulder blades touch the wall and bring your head towards it without forcing your neck.':
    'ألصق مؤخرتك ولوحي كتفيك بالحائط، وقرّب رأسك منه دون أن تجهد رقبتك.',
  'Let your chest and back relax over the ball.': 'أرح صدرك على الكرة ودع ظهرك يسترخي.',
  'Let your chest come down between your arms until you feel a stretch in your sides and shoulders.':
    'دع صدرك يهبط بين ذراعيك حتى تشعر بشد في جانبيك وكتفيك.',
  'Let your chest sink between your shoulders without bending your elbows.':
    'دع صدرك يهبط بين كتفيك دون أن تثني مرفقيك.',
  'Let your chest come down slowly between your shoulders with your elbows straight.':
    'دع صدرك يهبط ببطء بين كتفيك ومرفقاك مفرودان.',
  'Slowly lower your upper body until you feel a light stretch in your chest.':
    'أنزل صدرك ببطء حتى تشعر فيه بشد خفيف.',
  "Let your feet carry less and less of your weight until you're hanging freely.":
    'انقل وزن جسمك من قدميك إلى يديك شيئًا فشيئًا حتى تتعلّق.',
  'Lower your forearm slowly as far as is comfortable, then rotate it up towards your stomach.':
    'دع ساعدك ينزل ببطء إلى الحد المريح، ثم أدره إلى أعلى نحو بطنك.',
  'Let your hands carry some of your weight.': 'دع يديك تحملان جزءًا من وزن جسمك.',
  'Let your head and shoulders rest on the floor.': 'أرِح رأسك وكتفيك على الأرض.',
  'Let your head hang, and breathe.': 'دع رأسك يتدلى وتنفّس.',
  'Let your head rest, breathe slowly and feel your back rise.':
    'أرِح رأسك وتنفّس ببطء، واشعر بظهرك يرتفع مع كل نفس.',
  'Move your knees a few centimetres to one side, then bring them back to the middle.':
    'حرّك ركبتيك بضعة سنتيمترات إلى أحد الجانبين، ثم أرجعهما إلى المنتصف.',
  'Let your knees drop to one side as your head turns to the other.':
    'أنزل ركبتيك إلى أحد الجانبين وأدر رأسك إلى الجانب الآخر.',
  'Let your lower back relax.': 'دع أسفل ظهرك يسترخي.',
  'Relax your shoulder and breathe, then lower your arm gently.': 'أرخِ كتفك وتنفّس، ثم أنزل ذراعك برفق.',
  'Let your teeth come slightly apart and rest the tip of your tongue just behind your upper teeth.':
    'أبعد أسنانك السفلى قليلًا عن العليا، وضَعْ طرف لسانك خلف أسنانك العليا.',
  'Let your wrists bend down slowly, then curl them up again.': 'اثنِ رسغيك إلى الأسفل ببطء، ثم ارفعهما.',
  'Coming out of the position suddenly.': 'الخروج المفاجئ من الوضع.',
  'Letting your arms move away from your body.': 'ابتعاد الذراعين عن الجسم.',
  'Letting the band snap your arms back.': 'ترك حبل المقاومة يشدك فجأة إلى الخلف.',
  'Letting the bands slam the bar down.': 'ترك حبال المقاومة تجذب البار إلى أسفل بعنف.',
  'Letting the bar crash onto the safety arms.': 'إسقاط البار على الحواجز.',
  'Letting the bar drift back and pull you with it.': 'ابتعاد البار إلى الخلف حتى يشدّك معه.',
  'Letting the bar slide down.': 'انزلاق البار إلى أسفل.',
  'Letting the kettlebells bang against your forearms.': 'ارتطام الوزنين بالساعدين.',
  'Letting your belly relax at the bottom.': 'ارتخاء البطن في أسفل الحركة.',
  'Letting your body move away from the bar.': 'ابتعاد الجسم عن البار.',
  'Letting your chest fall forward.': 'ميل الصدر إلى الأمام.',
  'Letting your chest rise before your hips.': 'ارتفاع الصدر قبل الحوض.',
  'Letting your elbow drift forward.': 'تحريك المرفق إلى الأمام.',
  'Letting your elbows move out to the sides while you hold.': 'انفتاح المرفقين إلى الخارج أثناء الثبات.',
  'Letting your elbows drop so that the bar rolls forward.': 'هبوط المرفقين وانزلاق البار.',
  'Letting your elbows drop during the pause.': 'هبوط المرفقين أثناء التوقف.',
  'Letting your elbows drop in the squat.': 'هبوط المرفقين في السكوات.',
  'Letting your elbows point out to the sides.': 'انفتاح المرفقين إلى الخارج.',
  'Letting your head drop.': 'تدلّي الرأس.',
  'Letting your heels touch the floor.': 'ملامسة الكعبين للأرض.',
  'Letting your hips drop to the floor.': 'هبوط الحوض إلى الأرض.',
  'Letting your hips drop.': 'هبوط الحوض.',
  'Letting your hips hang below your shoulders.': 'هبوط الحوض تحت مستوى الكتفين.',
  'Letting your hips rise before your chest.': 'ارتفاع الحوض قبل الصدر.',
  'Letting your hips rise before your shoulders.': 'ارتفاع الحوض قبل الكتفين.',
  'Letting your hips drop or bend.': 'هبوط الحوض أو انثناء الجسم عند الخصر.',
  'Letting your hips drop or rise, or letting your elbows point straight out to the sides.':
    'هبوط الحوض أو ارتفاعه، أو فتح المرفقين تمامًا إلى الجانبين.',
  'Letting your knee turn inwards.': 'ميل الركبة إلى الداخل.',
  'Letting your knees drop early.': 'إنزال الركبتين مبكرًا.',
  'Letting the straight leg drop.': 'هبوط الساق المفرودة.',
  'Letting your lower back leave the floor.': 'ارتفاع أسفل الظهر عن الأرض.',
  'Letting your lower shoulder go loose.': 'ارتخاء الكتف السفلى.',
  'Letting the rings slide outwards on the way down.': 'انزلاق الحلقات إلى الخارج أثناء النزول.',
  'Letting the weight pull your shoulder down.': 'ترك الوزن يشد كتفك إلى أسفل.',
  'Letting your shoulders move back on every rep.': 'رجوع الكتفين إلى الخلف مع كل تكرار.',
  'Letting your shoulders move back.': 'رجوع الكتفين إلى الخلف.',
  'Letting your shoulders relax while the bar rests on the boards.':
    'إرخاء الكتفين بعد أن يستقر البار على الألواح.',
  'Letting your shoulders go loose.': 'ارتخاء الكتفين.',
  'Letting your shoulders rise towards your ears.': 'ارتفاع الكتفين نحو الأذنين.',
  'Letting your shoulders roll forward.': 'انحناء الكتفين إلى الأمام.',
  'Letting your shoulders fall forward.': 'انحناء الكتفين إلى الأمام.',
  'Letting the straight leg hang low.': 'هبوط الساق المفرودة.',
  'Letting your wrist bend back.': 'انثناء الرسغ إلى الخلف.',
  'Letting your back rise with each rep.': 'ارتفاع الظهر مع كل تكرار.',
  'Letting your hips drop or your body roll forward.': 'هبوط الحوض أو دوران الجسم إلى الأمام.',
  'Letting your hips or shoulders turn with the pull.': 'دوران الحوض أو الكتفين مع الشد.',
  'Letting your legs relax.': 'ارتخاء الساقين.',
  'Letting your lower back leave the floor as you lower your leg, or switching legs too fast.':
    'ابتعاد أسفل الظهر عن الأرض وأنت تنزل ساقك، أو التبديل بسرعة.',
  'Lie back on an incline bench with a high cable behind your head and hold its bar with straight arms.':
    'أسند ظهرك إلى مقعد مائل والكيبل المرتفع خلف رأسك، وأمسك البار المتصل به وذراعاك مفرودتان.',
  'Lie back on the bench and hold the dumbbells above your chest with straight arms.':
    'استلقِ على المقعد وارفع الدمبلين فوق صدرك وذراعاك مفرودتان.',
  'Lie back with your feet flat and your shoulder blades together, grip the bar a little wider than your shoulders and lift it off the rack.':
    'استلقِ وقدماك ثابتتان على الأرض ولوحا كتفيك مضمومان، وأمسك البار بقبضة أوسع قليلًا من كتفيك وارفعه عن الحامل.',
  'Lie face down on a bench and hold a dumbbell between your feet.':
    'استلقِ على بطنك على مقعد وأمسك دمبلًا بين قدميك.',
  'Lie face down on a bench or the floor with your arms out to the sides like a T.':
    'استلقِ على بطنك على مقعد أو على الأرض وذراعاك ممدودتان إلى الجانبين كحرف T.',
  'Lie face down on a firm surface with your head turned to one side or your forehead on your hands.':
    'استلقِ على بطنك على سطح ثابت ورأسك ملتفت إلى جانب أو مستند إلى يديك.',
  'Lie face down on an incline bench and hold the EZ bar below you with your elbows bent.':
    'استلقِ على بطنك على مقعد مائل وأمسك البار المتعرّج تحتك ومرفقاك مثنيان.',
  'Lie face down on an incline bench or on the floor, holding a dumbbell in each hand.':
    'استلقِ على بطنك على مقعد مائل أو على الأرض، وفي كل يد دمبل.',
  'Lie face down on an incline bench or on the floor.': 'استلقِ على بطنك على مقعد مائل أو على الأرض.',
  'Lie face down on an incline bench or the floor with your arms stretched forward in a Y shape.':
    'استلقِ على بطنك على مقعد مائل أو على الأرض، وذراعاك ممدودتان إلى الأمام ومتباعدتان كحرف Y.',
  'Lie face down on an incline bench with your arms hanging in front of it, holding the bar.':
    'استلقِ على بطنك على مقعد مائل وذراعاك متدليتان أمامه، والبار في يديك.',
  'Lie face down on an incline bench with your arms hanging straight down, holding a dumbbell in each hand.':
    'استلقِ على بطنك على مقعد مائل وذراعاك متدليتان، وفي كل يد دمبل.',
  'Lie face down on an incline bench, holding a dumbbell in each hand.':
    'استلقِ على بطنك على مقعد مائل، وفي كل يد دمبل.',
  'Lie face down on an incline bench, holding a dumbbell in one hand.':
    'استلقِ على بطنك على مقعد مائل، وفي يد واحدة دمبل.',
  'Lie face down on an incline bench and let your arms hang straight down.':
    'استلقِ على بطنك على مقعد مائل وذراعاك متدليتان.',
  'Lie face down on the machine or a stable bench, with your hips at the edge and your legs hanging down, and hold on firmly.':
    'استلقِ على بطنك على الجهاز أو على طرف مقعد ثابت، وحوضك على الحافة وساقاك متدليتان، وتمسّك جيدًا.',
  'Lie face down on the machine with your hip bones past the edge of the pad and your heels firmly in place.':
    'استلقِ على بطنك على الجهاز وعظام حوضك خارج الوسادة وكعباك مثبّتان.',
  'Lie face down with a partner holding one of your ankles.': 'استلقِ على بطنك وزميلك يمسك أحد كاحليك.',
  'Lie face down with the pad against the backs of your ankles.': 'استلقِ على بطنك والوسادة خلف كاحليك.',
  'Lie face down with your arms at your sides and your forehead near the floor.':
    'استلقِ على بطنك وذراعاك بجانبيك وجبهتك قريبة من الأرض.',
  'Lie face down with your arms out in a T.': 'استلقِ على بطنك وذراعاك ممدودتان إلى الجانبين كحرف T.',
  'Lie face down with your arms out in front of you and pull a towel tight between your hands.':
    'استلقِ على بطنك وذراعاك ممدودتان أمامك، وشُدّ منشفة بين يديك.',
  'Lie face down with your arms stretched out in front of you, your neck relaxed and your eyes on the floor.':
    'استلقِ على بطنك وذراعاك ممدودتان أمامك ورقبتك مسترخية وعيناك على الأرض.',
  'Lie face down with your arms stretched out in front.': 'استلقِ على بطنك وذراعاك ممدودتان أمامك.',
  'Lie face down with your elbows under your shoulders and your forearms on the floor.':
    'استلقِ على بطنك ومرفقاك تحت كتفيك وساعداك على الأرض.',
  'Lie face down with your forehead near the floor and your arms by your sides.':
    'استلقِ على بطنك وجبهتك قريبة من الأرض وذراعاك بجانبيك.',
  "Lie face down with your knees just off the edge of the pad and in line with the machine's pivot, the roller above your heels.":
    'استلقِ على بطنك وركبتاك خارج حافة الوسادة بقليل وعند محور دوران الجهاز، والمسند فوق كعبيك.',
  'Lie face down with your palms beside your shoulders.': 'استلقِ على بطنك وكفّاك بجانب كتفيك.',
  'Lie face down with your palms under your shoulders.': 'استلقِ على بطنك وكفّاك تحت كتفيك.',
  'Lie on a bench and hold its edge behind your head.': 'استلقِ على مقعد وأمسك حافته خلف رأسك.',
  'Lie on a bench holding one dumbbell with both hands above your chest, with your elbows slightly bent.':
    'استلقِ على مقعد وأمسك دمبلًا واحدًا بكلتا يديك فوق صدرك ومرفقاك مثنيان قليلًا.',
  'Lie on a bench and hold the bar with a shoulder-width grip, your arms straight above your shoulders.':
    'استلقِ على مقعد وأمسك البار بعرض كتفيك وذراعاك مفرودتان فوق كتفيك.',
  'Lie on a bench with a dumbbell in each hand above your shoulders, palms facing each other.':
    'استلقِ على مقعد وارفع دمبلين فوق كتفيك وكفّاك متقابلتان.',
  'Lie on a bench, hold its edge behind your head and raise your body onto your upper back.':
    'استلقِ على مقعد وأمسك حافته خلف رأسك، وارفع جسمك مستندًا إلى أعلى ظهرك.',
  'Lie on a bench, hold its edge behind your head and straighten your legs.':
    'استلقِ على مقعد وأمسك طرفه خلف رأسك، ثم افرد ساقيك.',
  'Lie on a bench, hold its edge behind your head and tighten your whole body.':
    'استلقِ على مقعد وأمسك حافته خلف رأسك وشد جسمك كله.',
  'Lie on a bench, hold its edge behind your head and tuck your knees to your chest.':
    'استلقِ على مقعد وأمسك حافته خلف رأسك وضم ركبتيك إلى صدرك.',
  'Lie on a flat bench with a light dumbbell in each hand above your chest, palms facing each other and elbows slightly bent.':
    'استلقِ على مقعد مستوٍ وفي كل يد دمبل خفيف فوق صدرك، وكفّاك متقابلتان ومرفقاك مثنيان قليلًا.',
  'Lie on the bench with the bar over your chest, your arms straight and your hands on the angled parts.':
    'استلقِ على المقعد والبار فوق صدرك ويداك على جزأيه المائلين وذراعاك مفرودتان.',
  'Lie on the bench with your knees bent and your feet in the air or on the bench.':
    'استلقِ على المقعد وركبتاك مثنيتان، وقدماك في الهواء أو على المقعد.',
  'Lie on the bench with your feet flat on the floor and your shoulder blades together. Lift the bar out of the rack and hold it over your shoulders.':
    'استلقِ على المقعد وقدماك ثابتتان على الأرض ولوحا كتفيك مضمومان. ارفع البار عن الحامل وأمسكه فوق كتفيك.',
  "Lie on the bench with your legs straight, held in the air or resting on the floor, and don't push with them.":
    'استلقِ على المقعد وساقاك مفرودتان في الهواء أو على الأرض دون أن تدفع بهما.',
  'Lie on the bench, hold the bar with a grip narrower than your shoulders and bring it over your upper chest.':
    'استلقِ على المقعد وأمسك البار بقبضة أضيق من كتفيك واجعله فوق أعلى صدرك.',
  'Lie on the floor with your feet towards a low cable and hold its bar with straight arms.':
    'استلقِ على الأرض وقدماك نحو كيبل منخفض، وأمسك البار المتصل به وذراعاك مفرودتان.',
  'Lie on the floor with your head towards a low cable and hold its bar above your chest with straight arms.':
    'استلقِ على الأرض ورأسك نحو كيبل منخفض، وأمسك البار المتصل به فوق صدرك وذراعاك مفرودتان.',
  'Lie on the floor with your knees bent, feet flat and the dumbbells over your chest.':
    'استلقِ على الأرض وركبتاك مثنيتان وقدماك ثابتتان والدمبلان فوق صدرك.',
  'Lie on the floor with your lower legs on the ball and your hands beside your ears.':
    'استلقِ على الأرض وساقاك على الكرة ويداك بجانب أذنيك.',
  'Lie on your back and hold on to something steady behind your head.':
    'استلقِ على ظهرك وتمسّك بشيء ثابت خلف رأسك.',
  'Lie on your back and hold the ankles of a partner who stands behind your head.':
    'استلقِ على ظهرك وزميلك واقف عند رأسك، وأمسك كاحليه.',
  'Lie on your back and point one straight arm at the ceiling, with your hand empty or holding a light dumbbell.':
    'استلقِ على ظهرك وارفع ذراعًا مفرودة نحو السقف، دون وزن أو بدمبل خفيف.',
  'Lie on your back on a bench and hold the bar with your palms facing your head. Start with your arms straight and the bar slightly behind your head.':
    'استلقِ على ظهرك على مقعد وأمسك البار وكفّاك نحو رأسك، وذراعاك مفرودتان والبار خلف رأسك قليلًا.',
  'Lie on your back on a smooth floor with your knees bent and your heels on a towel, and lift your hips.':
    'استلقِ على ظهرك على أرض ملساء وركبتاك مثنيتان وكعباك على منشفة، وارفع حوضك.',
  'Lie on your back on the floor with your heels on a bench and your knees bent.':
    'استلقِ على ظهرك على الأرض وكعباك على مقعد وركبتاك مثنيتان.',
  'Lie on your back on the floor with your knees bent, holding a dumbbell in one hand.':
    'استلقِ على ظهرك على الأرض وركبتاك مثنيتان، وأمسك دمبلًا بيد واحدة.',
  'Lie on your back on the floor with your knees bent, holding a kettlebell in each hand.':
    'استلقِ على ظهرك على الأرض وركبتاك مثنيتان، وفي كل يد كيتلبل.',
  'Lie on your back on the floor with your knees bent, holding the bar.':
    'استلقِ على ظهرك على الأرض وركبتاك مثنيتان، وأمسك البار.',
  'Sit tall and rest one ankle on the opposite knee.': 'اجلس وظهرك مستقيم، وضَعْ كاحلك على الركبة المقابلة.',
  'Lie on your back under a rope that hangs from something solid, and hold it with both hands.':
    'استلقِ على ظهرك تحت حبل معلّق ومثبّت جيدًا، وأمسكه بكلتا يديك.',
  'Lie on your back with bent knees, or stand tall.': 'استلقِ على ظهرك وركبتاك مثنيتان، أو قف مستقيمًا.',
  'Lie on your back with bent knees, or stand with your back against a wall.':
    'استلقِ على ظهرك وركبتاك مثنيتان، أو قف وظهرك إلى حائط.',
  'Lie on your back with one heel on a stability ball and the other leg raised, and lift your hips.':
    'استلقِ على ظهرك وأحد كعبيك على كرة التوازن والساق الأخرى مرفوعة، وارفع حوضك.',
  'Lie on your back with one knee bent and that heel on the floor.':
    'استلقِ على ظهرك وإحدى ساقيك مثنية وكعبها على الأرض.',
  'Lie on your back with one leg bent and the other straight.':
    'استلقِ على ظهرك وإحدى ساقيك مثنية والأخرى مفرودة.',
  'Lie on your back with one leg straight, the other bent and your hands under your lower back.':
    'استلقِ على ظهرك وإحدى ساقيك مفرودة والأخرى مثنية، ويداك تحت أسفل ظهرك.',
  'Lie on your back with your arms stretched out past your head and your straight legs slightly raised.':
    'استلقِ على ظهرك وذراعاك ممدودتان إلى الخلف بجانب أذنيك، وساقاك مفرودتان ومرفوعتان قليلًا.',
  'Lie on your back with your arms by your sides and lift your legs just off the floor.':
    'استلقِ على ظهرك وذراعاك بجانبيك، وارفع ساقيك قليلًا عن الأرض.',
  'Lie on your back with your arms by your sides and your knees bent.':
    'استلقِ على ظهرك وذراعاك بجانبيك وركبتاك مثنيتان.',
  'Lie on your back with your arms by your sides and your legs straight.':
    'استلقِ على ظهرك وذراعاك بجانبيك وساقاك مفرودتان.',
  'Lie on your back with your arms out and your knees bent.':
    'استلقِ على ظهرك وذراعاك ممدودتان إلى الجانبين وركبتاك مثنيتان.',
  'Lie on your back with your arms out to the sides and your legs pointing up.':
    'استلقِ على ظهرك وذراعاك ممدودتان إلى الجانبين، وارفع ساقيك حتى تصبحا عموديتين.',
  'Lie on your back with your arms out to the sides.': 'استلقِ على ظهرك وذراعاك ممدودتان إلى الجانبين.',
  'Lie on your back with your arms stretched out behind your head.':
    'استلقِ على ظهرك وذراعاك ممدودتان خلف رأسك.',
  'Lie on your back with your arms up and your knees bent above your hips.':
    'استلقِ على ظهرك وذراعاك إلى أعلى وركبتاك بزاوية قائمة فوق حوضك.',
  'Lie on your back with your arms up and your bent knees right above your hips, and press your lower back into the floor.':
    'استلقِ على ظهرك وذراعاك إلى أعلى وركبتاك مثنيتان فوق حوضك، وألصق أسفل ظهرك بالأرض.',
  'Lie on your back with your bent knees dropped to one side.':
    'استلقِ على ظهرك، واثنِ ركبتيك وأمِلهما معًا إلى جانب واحد.',
  'Lie on your back with your body straight and your arms overhead.':
    'استلقِ على ظهرك وجسمك مستقيم وذراعاك ممدودتان خلف رأسك.',
  'Lie on your back with your feet on a wall or a chair and your hips and knees at right angles.':
    'استلقِ على ظهرك وقدماك على حائط أو كرسي، واثنِ وركيك وركبتيك بزاوية قائمة.',
  'Lie on your back with your hands behind your ears and your legs lifted.':
    'استلقِ على ظهرك ويداك خلف أذنيك وساقاك مرفوعتان.',
  'Lie on your back with your hands on the floor beside you and your knees bent.':
    'استلقِ على ظهرك ويداك على الأرض بجانبك وركبتاك مثنيتان.',
  'Lie on your back with your hands under your hips, your lower back pressed down and your legs slightly raised.':
    'استلقِ على ظهرك ويداك تحت حوضك، وأسفل ظهرك ملتصق بالأرض، وارفع ساقيك قليلًا.',
  'Lie on your back with your knees slightly bent and your heels well away from your hips.':
    'استلقِ على ظهرك وكعباك بعيدان عن حوضك وركبتاك مثنيتان قليلًا.',
  'Lie on your back with your knees bent and your heels on a towel or something else that slides, and lift your hips.':
    'استلقِ على ظهرك وركبتاك مثنيتان وكعباك على منشفة أو شيء آخر ينزلق، وارفع حوضك.',
  'Lie on your back on a smooth floor with your knees bent and your heels on a towel or something else that slides, then raise your hips.':
    'استلقِ على ظهرك على أرض ملساء وركبتاك مثنيتان وكعباك على منشفة أو شيء آخر ينزلق، وارفع حوضك.',
  'Lie on your back with your knees bent above your hips, and put your hands on your knees.':
    'استلقِ على ظهرك وارفع ركبتيك فوق حوضك وهما مثنيتان، وضَعْ يديك على ركبتيك.',
  'Lie on your back with your knees bent above your hips.': 'استلقِ على ظهرك وركبتاك مثنيتان فوق حوضك.',
  'Lie on your back with your knees bent and a band attached behind you, holding its ends at your shoulders.':
    'استلقِ على ظهرك وركبتاك مثنيتان وحبل المقاومة مثبّت خلفك، وأمسك طرفيه عند كتفيك.',
  'Lie on your back with your knees bent and a padded bar across your hips, holding it with both hands.':
    'استلقِ على ظهرك وركبتاك مثنيتان، والبار المبطّن فوق حوضك ويداك تمسكانه.',
  'Lie on your back with your knees bent and hold a plate above your chest with straight arms.':
    'استلقِ على ظهرك وركبتاك مثنيتان وارفع قرصًا فوق صدرك وذراعاك مفرودتان.',
  'Lie on your back with your knees bent and lift one foot off the floor.':
    'استلقِ على ظهرك وركبتاك مثنيتان، وارفع قدمًا عن الأرض.',
  'Lie on your back with your knees bent and lift your hips.': 'استلقِ على ظهرك وركبتاك مثنيتان، وارفع حوضك.',
  'Lie on your back with your knees bent and one hand beside your head.':
    'استلقِ على ظهرك وركبتاك مثنيتان وإحدى يديك بجانب رأسك.',
  'Lie on your back with your knees bent, the Smith bar across your hips and a cushion under the bar.':
    'استلقِ على ظهرك وركبتاك مثنيتان، وبار السميث على حوضك وبينهما وسادة.',
  'Lie on your back with your knees bent and the medicine ball on your chest.':
    'استلقِ على ظهرك وركبتاك مثنيتان والكرة الطبية على صدرك.',
  'Lie on your back with your knees bent, and gently tighten your belly.':
    'استلقِ على ظهرك وركبتاك مثنيتان، وشد بطنك برفق.',
  'Lie on your back with your knees bent and together and your arms out to the sides.':
    'استلقِ على ظهرك وركبتاك مثنيتان ومتلاصقتان وذراعاك ممدودتان إلى الجانبين.',
  'Lie on your back with your knees bent and your arms stretched out in front of you.':
    'استلقِ على ظهرك وركبتاك مثنيتان وذراعاك ممدودتان أمامك.',
  'Lie on your back with your knees bent and your arms stretched out past your head.':
    'استلقِ على ظهرك وركبتاك مثنيتان وذراعاك ممدودتان خلف رأسك.',
  'Lie on your back with your knees bent and your feet flat near your hips.':
    'استلقِ على ظهرك وركبتاك مثنيتان وقدماك على الأرض قرب حوضك.',
  'Lie on your back with your knees bent, your feet flat on the floor and your arms at your sides, and lift your shoulders slightly off the floor.':
    'استلقِ على ظهرك وركبتاك مثنيتان وقدماك على الأرض، وارفع كتفيك عنها قليلًا وذراعاك بجانبيك.',
  'Lie on your back with your knees bent and your feet flat.':
    'استلقِ على ظهرك وركبتاك مثنيتان وقدماك على الأرض.',
  'Lie on your back with your knees bent and your fingertips on the sides of your belly.':
    'استلقِ على ظهرك وركبتاك مثنيتان، وأطراف أصابعك على جانبي بطنك.',
  'Lie on your back with the soles of your feet together, your knees open and your hands behind your ears or on your chest.':
    'استلقِ على ظهرك وباطنا قدميك متلاصقان وركبتاك متباعدتان، ويداك خلف أذنيك أو على صدرك.',
  'Lie on your back with your knees bent and your hands behind your ears or on your chest.':
    'استلقِ على ظهرك وركبتاك مثنيتان ويداك خلف أذنيك أو على صدرك.',
  'Lie on your back with your knees bent and your hands behind your ears.':
    'استلقِ على ظهرك وركبتاك مثنيتان ويداك خلف أذنيك.',
  'Lie on your back with your knees bent, cross your arms and put a hand on each side of your belly.':
    'استلقِ على ظهرك وركبتاك مثنيتان، وذراعاك متقاطعتان فوق بطنك وكل يد على الجانب المقابل.',
  'Lie on your back with your knees bent and your hands on your chest or beside your head.':
    'استلقِ على ظهرك وركبتاك مثنيتان ويداك على صدرك أو بجانب رأسك.',
  'Lie on your back with your knees bent and your head on the floor or a thin pillow.':
    'استلقِ على ظهرك وركبتاك مثنيتان ورأسك على الأرض أو على وسادة رقيقة.',
  'Lie on your back with your knees bent and your shoulders slightly off the floor.':
    'استلقِ على ظهرك وركبتاك مثنيتان وكتفاك مرفوعتان عن الأرض قليلًا.',
  'Lie on your back with your knees bent. Put your feet under something firm if needed.':
    'استلقِ على ظهرك وركبتاك مثنيتان، وثبّت قدميك عند الحاجة.',
  'Lie on your back with your knees bent, hold a weight above your chest in one hand and lift your hips.':
    'استلقِ على ظهرك وركبتاك مثنيتان، وأمسك وزنًا فوق صدرك بيد واحدة، ثم ارفع حوضك.',
  'Lie on your back with your knees bent, your feet on the floor and your arms at your sides.':
    'استلقِ على ظهرك وركبتاك مثنيتان وقدماك على الأرض وذراعاك بجانبيك.',
  'Lie on your back with your knees bent, your feet on the floor and your hands on your chest.':
    'استلقِ على ظهرك وركبتاك مثنيتان وقدماك على الأرض ويداك على صدرك.',
  'Lie on your back with your knees bent.': 'استلقِ على ظهرك وركبتاك مثنيتان.',
  'Lie on your back with your knees raised and your hands beside your head, without pulling on it.':
    'استلقِ على ظهرك وركبتاك مرفوعتان ويداك بجانب رأسك دون أن تشده.',
  'Lie on your back with your legs straight and the ball in your hands behind your head.':
    'استلقِ على ظهرك وساقاك مفرودتان والكرة في يديك خلف رأسك.',
  'Lie on your back with your legs straight and your arms by your sides.':
    'استلقِ على ظهرك وساقاك مفرودتان وذراعاك بجانبيك.',
  'Lie on your back with your legs straight and your arms stretched out behind your head.':
    'استلقِ على ظهرك وساقاك مفرودتان وذراعاك ممدودتان خلف رأسك.',
  'Lie on your back with your legs straight, your hands at your sides and your lower back pressed into the floor.':
    'استلقِ على ظهرك وساقاك مفرودتان ويداك بجانبك، وأسفل ظهرك ملتصق بالأرض.',
  'Lie on your back with your legs up and your knees together.':
    'استلقِ على ظهرك وساقاك إلى أعلى وركبتاك متلاصقتان.',
  'Lie on your back with your knees at a right angle and your legs raised or resting on something.':
    'استلقِ على ظهرك وساقاك مرفوعتان أو مسنودتان، وركبتاك بزاوية قائمة.',
  'Lie on your back with your knees bent and your arms out to the sides.':
    'استلقِ على ظهرك وركبتاك مثنيتان وذراعاك ممدودتان إلى الجانبين.',
  'Lie on your back, press your lower back into the floor and tighten your belly.':
    'استلقِ على ظهرك وألصق أسفل ظهرك بالأرض وشد بطنك.',
  'Lie on your back.': 'استلقِ على ظهرك.',
  'Lie on your good side, bend your top elbow and put a folded towel between it and your ribs.':
    'استلقِ على جانبك السليم واثنِ مرفقك العلوي، وضَعْ منشفة مطوية بينه وبين أضلاعك.',
  'Lie on your side and rest on your forearm with your elbow under your shoulder and your legs together.':
    'استلقِ على جانبك واستند إلى ساعدك، ومرفقك تحت كتفك وساقاك متلاصقتان.',
  'Lie on your side and take hold of the back of your thigh with your hand.':
    'استلقِ على جانبك وأمسك فخذك من الخلف بيدك.',
  'Lie on your side on the floor with your knees slightly bent.':
    'استلقِ على جانبك على الأرض وركبتاك مثنيتان قليلًا.',
  'Lie on your side, propped up on your forearm, with your top leg resting on a bench.':
    'استلقِ على جانبك مستندًا إلى ساعدك، وضَعِ الساق العليا على مقعد.',
  'Lie on your side with a light dumbbell in your top hand.':
    'استلقِ على جانبك وأمسك دمبلًا خفيفًا باليد العليا.',
  'Lie on your side with your bottom elbow bent at a right angle and a light dumbbell in that hand.':
    'استلقِ على جانبك واثنِ مرفق ذراعك السفلى بزاوية قائمة، وأمسك بيدها دمبلًا خفيفًا.',
  'Lie on your side with the bottom leg bent and the top leg straight in line with your body.':
    'استلقِ على جانبك والساق السفلى مثنية والعليا مفرودة على امتداد جسمك.',
  'Lie on your side with the bottom leg straight and the foot of your top leg on the floor in front of it.':
    'استلقِ على جانبك والساق السفلى مفرودة، وقدم الساق العليا على الأرض أمامها.',
  'Lie on your side with your elbow under your shoulder, and rest the inside of your top knee on a stable bench.':
    'استلقِ على جانبك ومرفقك تحت كتفك، والجانب الداخلي من ركبتك العليا على مقعد ثابت.',
  'Lie on your side with your knees bent and your elbow under your shoulder.':
    'استلقِ على جانبك وركبتاك مثنيتان ومرفقك تحت كتفك.',
  'Lie on your side with your knees bent and your heels together.':
    'استلقِ على جانبك وركبتاك مثنيتان وكعباك متلاصقان.',
  'Lie on your side, hold a light dumbbell in your top hand and keep that elbow bent against your body.':
    'استلقِ على جانبك وأمسك دمبلًا خفيفًا باليد العليا، ومرفقك مثني وملتصق بجانبك.',
  'Lie on your side with your top hand flat on the floor in front of your chest.':
    'استلقِ على جانبك وكف يدك العليا على الأرض أمام صدرك.',
  'Lie on your side with your top leg straight and let a partner lift it gently.':
    'استلقِ على جانبك وساقك العليا مفرودة، واترك زميلًا يرفعها برفق.',
  'Lie on your side with your knees bent and your arms together in front of you.':
    'استلقِ على جانبك وركبتاك مثنيتان وذراعاك ممدودتان أمامك وكفّاك متلاصقتان.',
  'Lie on your side, pull your top knee towards your chest, and hold the ankle of your bottom leg behind you.':
    'استلقِ على جانبك وقرّب ركبتك العليا من صدرك، وأمسك كاحل ساقك الأخرى خلفك.',
  'Lie or sit with the foam roller under your hip.': 'استلقِ أو اجلس والأسطوانة الإسفنجية تحت وركك.',
  'Lie sideways over a stability ball with your feet steady on the floor.':
    'استلقِ على جانبك فوق كرة التوازن وقدماك ثابتتان على الأرض.',
  'Lie under the table and hold its edge with both hands, your body straight and your heels on the floor.':
    'استلقِ تحت الطاولة وأمسك حافتها بكلتا يديك، وجسمك مستقيم وكعباك على الأرض.',
  'Lie with your chest on the backrest of an incline bench, your arms hanging straight down in front of it with a dumbbell in each hand.':
    'أسند صدرك إلى مسند مقعد مائل، وذراعاك متدليتان أمامه وفي كل يد دمبل.',
  'Lie with your chest on the sloped pad, set your feet firmly on the base and hold the handles.':
    'أسند صدرك إلى المسند المائل وثبّت قدميك على القاعدة وأمسك المقبضين.',
  'Lie with your lower back on the pad and your feet in the middle of the platform.':
    'استلقِ وأسفل ظهرك على المسند وقدماك في منتصف المنصة.',
  'Lie face down on a flat bench with your hips at the edge, and hold on firmly.':
    'استلقِ على بطنك فوق مقعد مستوٍ وحوضك عند حافته، وأمسك المقعد جيدًا.',
  'Lie with your stomach on the machine and your hips at the edge of the pad, and hold the handles.':
    'استلقِ على بطنك على الجهاز وحوضك على حافة المسند، وأمسك المقبضين.',
  'Lie with your stomach and hips on a stability ball and put your hands on the floor in front of you.':
    'استلقِ وبطنك وحوضك على كرة التوازن، وأسند يديك إلى الأرض أمامك.',
  'Lie with your stomach on a stability ball and your feet on the floor.':
    'استلقِ على بطنك على كرة التوازن وقدماك على الأرض.',
  'Lie with your stomach on a stability ball and your hands on the floor.':
    'استلقِ على بطنك على كرة التوازن ويداك على الأرض.',
  'Lift the dumbbell fast to one shoulder.': 'ارفع الدمبل بسرعة إلى إحدى كتفيك.',
  'Lift the keg to your thighs, then hug it to your chest.': 'ارفع البرميل إلى فخذيك، ثم ضمه إلى صدرك.',
  'Lift the log onto your thighs, then roll it up your chest with your elbows high.':
    'ارفع البار إلى فخذيك، ثم دحرجه صعودًا إلى صدرك مع رفع مرفقيك.',
  "Lift your free hip, using the muscles of the standing side, until it's level with the other hip or slightly higher. Finish one leg, then switch.":
    'ارفع حوضك من جهة الساق الحرة، مستخدمًا عضلات ورك الساق التي تقف عليها، حتى تستوي الجهتان أو تعلو الجهة المرفوعة قليلًا. أكمل تكرارات إحدى الساقين ثم بدّل.',
  'Tighten your belly and lift the frame with your legs.': 'شد بطنك وارفع الإطار بقوة ساقيك.',
  "If your belly bulges in the middle, don't lift your head so high.":
    'إن برز بطنك في المنتصف فلا ترفع رأسك كثيرًا.',
  'Lift one arm and bend your elbow so that your hand drops behind your neck.':
    'ارفع ذراعًا واثنِها حتى تنزل يدك خلف رقبتك.',
  'Lift one bent knee out to the side without twisting your hips.':
    'ارفع إحدى ركبتيك إلى الجانب وهي مثنية، دون أن يدور حوضك.',
  'Lift one foot a little off the floor, balance on the other leg and look ahead.':
    'ارفع قدمًا قليلًا عن الأرض، وتوازن على الساق الأخرى وانظر أمامك.',
  'Lift one foot and rest it on the other leg, below the knee.':
    'ارفع قدمًا وأسندها إلى الساق الأخرى تحت الركبة.',
  'Lift one foot off the floor and hold without leaning.': 'ارفع قدمًا عن الأرض واثبت دون أن تميل.',
  'Lift one foot off the floor and lower it without moving your hips.':
    'ارفع قدمًا عن الأرض وأنزلها دون أن يتحرك حوضك.',
  'Lift one foot off the floor as you lower your chest.': 'ارفع قدمًا عن الأرض وأنت تُنزل صدرك.',
  'Lift one foot until that knee is above your hip.': 'ارفع ساقًا حتى تصبح ركبتها فوق حوضك.',
  'Lift one hand and tap the opposite shoulder.': 'ارفع يدًا والمس بها الكتف المقابلة.',
  'Lie with your lower back on a stability ball and your feet flat on the floor. Put your hands behind your head without pulling on your neck.':
    'استلقِ وأسفل ظهرك على كرة التوازن وقدماك ثابتتان على الأرض. ضع يديك خلف رأسك دون أن تشد رقبتك.',
  'Lie with your stomach on a stability ball and your feet on the floor or against a wall, and hold a weight to your chest.':
    'استلقِ على بطنك على كرة التوازن وقدماك مثبّتتان على الأرض أو الحائط، وضم وزنًا إلى صدرك.',
  'Lie with your stomach on a stability ball and your feet on the floor or against a wall. Put your hands behind your head without pulling on your neck.':
    'استلقِ على بطنك على كرة التوازن وقدماك مثبّتتان على الأرض أو الحائط. ضع يديك خلف رأسك دون أن تشد رقبتك.',
  "Lie face down on an incline bench with a dumbbell in each hand. Bend your elbows and raise your upper arms until they're beside your body.":
    'استلقِ على بطنك على مقعد مائل وفي كل يد دمبل، واثنِ مرفقيك وارفعهما إلى جانبيك.',
  'Lie on your back with your knees bent and hold a weight on your chest with both hands.':
    'استلقِ على ظهرك وركبتاك مثنيتان، وأمسك وزنًا على صدرك بكلتا يديك.',
  "Lower your legs and upper body slowly. Bend your knees if it's too hard.":
    'أنزل ساقيك وظهرك ببطء. إن كان التمرين صعبًا فاثنِ ركبتيك.',
  'Lift one knee a few centimetres without leaning back.':
    'ارفع إحدى ركبتيك بضعة سنتيمترات دون أن تميل إلى الخلف.',
  'Lift one knee and hug it towards your chest for a moment.': 'ارفع إحدى ركبتيك وضمها إلى صدرك لحظة.',
  'Lift one knee out to the side and draw circles with it from the hip.':
    'ارفع إحدى ركبتيك إلى الجانب وارسم بها دوائر من مفصل الورك.',
  'Lift one knee to hip height, then step forward with that leg into a lunge.':
    'ارفع إحدى ركبتيك إلى مستوى حوضك، ثم تقدّم بالساق نفسها خطوة واسعة واثنِ ركبتيك.',
  'Lift one knee, then the other, at an easy pace.': 'ارفع إحدى ركبتيك ثم الأخرى بإيقاع هادئ.',
  'Lift one leg and touch its toes with the opposite hand.': 'ارفع ساقًا والمس أصابع قدمها باليد المقابلة.',
  'Lift one leg or reach one arm forward and hold for a moment.':
    'ارفع ساقًا أو مُدّ ذراعًا إلى الأمام واثبت لحظة.',
  'Lift one straight leg in front of you as high as you can without leaning.':
    'ارفع ساقًا مفرودة أمامك قدر استطاعتك دون أن تميل.',
  'Lift your hand with the help of the other one.': 'ارفع يدك بمساعدة اليد الأخرى.',
  'Lift the backs of your hands, then lower them slowly, as far as is comfortable.':
    'ارفع يديك من الرسغين، ثم أنزلهما ببطء في مدى مريح.',
  'Keep your bottom leg straight and lift it a little off the floor, then lower it slowly.':
    'ارفع الساق السفلى قليلًا عن الأرض وركبتها مفرودة، ثم أنزلها ببطء.',
  'Lift the front of your feet towards your shins.': 'ارفع مقدمة قدميك نحو ساقيك.',
  'Lift the front of your foot towards your shin.': 'ارفع مقدمة قدمك نحو ساقك.',
  'Lift the other knee and draw a circle outwards with it.': 'ارفع الركبة الأخرى وارسم بها دائرة إلى الخارج.',
  'Lift the other leg straight out to the side, with your toes pointing forward.':
    'ارفع الساق الأخرى مفرودة إلى الجانب، وأصابع قدمها متجهة إلى الأمام.',
  'Lift your top leg, keeping it straight.': 'ارفع الساق العليا وهي مفرودة.',
  'Lift your top leg with your toes pointing forward, then lower it slowly.':
    'ارفع الساق العليا وأصابع قدمها متجهة إلى الأمام، ثم أنزلها ببطء.',
  'Use your legs to lift the weights until you stand tall.': 'ارفع الوزنين بقوة ساقيك حتى تقف مستقيمًا.',
  'Lift your hips with your glutes, not by arching your back.': 'ارفع حوضك بشد مؤخرتك، لا بتقويس أسفل ظهرك.',
  'Lift your arms a little with your thumbs up and pull your shoulder blades together.':
    'ارفع ذراعيك قليلًا وإبهاماك إلى أعلى، وقرّب بين لوحي كتفيك.',
  'Lift your arms a little with your thumbs up, pulling your shoulder blades towards your hips.':
    'ارفع ذراعيك قليلًا وإبهاماك إلى أعلى، واسحب لوحي كتفيك نحو حوضك.',
  'Lift your arms off the floor with your elbows slightly bent.':
    'ارفع ذراعيك عن الأرض ومرفقاك مثنيان قليلًا.',
  'Lift your arms, chest and legs slightly off the floor, pause, then lower them slowly.':
    'ارفع ذراعيك وصدرك وساقيك قليلًا عن الأرض واثبت لحظة، ثم أنزلها ببطء.',
  'Push down with your hands to lift your body, and tuck your knees to your chest.':
    'ادفع بيديك إلى أسفل لترفع جسمك، وضم ركبتيك إلى صدرك.',
  'Lift yourself up on your hands, with your knees tucked to your chest.':
    'ارفع جسمك على يديك وركبتاك مضمومتان إلى صدرك.',
  'Lift your chest and lean back a little over the back of the chair.':
    'ارفع صدرك ومِل بجسمك قليلًا إلى الخلف فوق ظهر الكرسي.',
  'Lift your chest and legs a little off the floor, looking down.':
    'ارفع صدرك وساقيك قليلًا عن الأرض وعيناك إلى أسفل.',
  'Lift your chest and pull the towel towards your upper chest.': 'ارفع صدرك واسحب المنشفة نحو أعلى صدرك.',
  'Lift your chest and rest on your forearms, with your hips and legs relaxed on the floor.':
    'ارفع صدرك واستند إلى ساعديك، وأرخِ حوضك وساقيك على الأرض.',
  'Lift your chest and squeeze your glutes until you feel a stretch in the front of your thigh.':
    'ارفع صدرك وشد مؤخرتك حتى تشعر بتمدد في مقدمة الفخذ.',
  'Lift your chest until your body is one straight line.': 'ارفع صدرك حتى يصبح جسمك خطًا مستقيمًا.',
  'Lift your chest, straighten your neck and relax your glutes.': 'ارفع صدرك ومُدّ رقبتك، ومؤخرتك مرتخية.',
  'Lift your chin slowly until you feel a light stretch in the front of your neck. Stop if you feel dizzy.':
    'ارفع ذقنك ببطء حتى تشعر بشد خفيف في مقدمة رقبتك، وتوقف إن شعرت بدوار.',
  'Lift your elbows out to the sides to shoulder height.': 'ارفع مرفقيك إلى الجانبين حتى مستوى كتفيك.',
  'Lift your feet off the floor and use your fingers to keep your balance.':
    'ارفع قدميك عن الأرض وحافظ على توازنك بأصابع يديك.',
  'Lift your hand slowly as far as is comfortable.': 'ارفع يدك ببطء بقدر ما يريحك.',
  'Lift your hand towards the ceiling, moving only your wrist.': 'ارفع يدك نحو السقف، والحركة من الرسغ فقط.',
  'Lift your hands off the floor for a moment.': 'ارفع يديك عن الأرض لحظة.',
  'Lift your head and shoulders just off the floor without flattening your back.':
    'ارفع رأسك وكتفيك قليلًا عن الأرض دون أن تضغط ظهرك على الأرض.',
  'Lift your head forward to breathe, then put your face back in the water.':
    'ارفع رأسك إلى الأمام لتتنفس، ثم أرجع وجهك إلى الماء.',
  'Lift your heel as high as you can and hold for a moment.': 'ارفع كعبك قدر استطاعتك واثبت لحظة.',
  'Lift your heels as high as you can and hold for a moment.': 'ارفع كعبيك قدر استطاعتك واثبت لحظة.',
  'Lift your hips and bring the bottom leg up towards the bench.': 'ارفع حوضك وقرّب الساق السفلى من المقعد.',
  'Lift your hips and squeeze your glutes.': 'ارفع حوضك وشد مؤخرتك.',
  'Lift your hips high by pulling in your abs.': 'ارفع حوضك عاليًا وأنت تشد بطنك.',
  'Lift your hips until you feel a mild pull in the backs of your thighs, and repeat.':
    'ارفع حوضك حتى تشعر بشد خفيف خلف فخذيك، وكرر.',
  'Lift your hips until your body is in one line from shoulder to knee.':
    'ارفع حوضك حتى يصبح جسمك على خط واحد من كتفك إلى ركبتك.',
  'Lift your hips until your body forms one straight line and your chest faces the ceiling.':
    'ارفع حوضك حتى يصبح جسمك خطًا واحدًا وصدرك مفتوح.',
  'Lift your hips until your body is in one line, then lower them close to the floor.':
    'ارفع حوضك حتى يصبح جسمك خطًا واحدًا، ثم أنزله حتى يقترب من الأرض.',
  'Lift your hips until your body is one straight line, then hold.':
    'ارفع حوضك حتى يصبح جسمك خطًا واحدًا واثبت.',
  'Lift your hips until your body is one straight line.': 'ارفع حوضك حتى يصبح جسمك خطًا واحدًا.',
  'Lift the back of your hand, moving only your wrist.': 'ارفع ظهر يدك بحركة الرسغ وحده.',
  'Lift the backs of your hands, moving only your wrists.': 'ارفع يديك إلى أعلى بحركة الرسغين وحدهما.',
  'Lift your legs and chest together until your hands are close to your feet, then lower them under control.':
    'ارفع ساقيك وصدرك معًا حتى تقترب يداك من قدميك، ثم انزل بتحكم.',
  'Lift your legs and torso as one until only your shoulders rest on the bench.':
    'ارفع ساقيك وجذعك معًا حتى لا يبقى على المقعد غير كتفيك.',
  'Lift your legs and torso together until your hands come near your feet.':
    'ارفع ساقيك وجذعك معًا حتى تقترب يداك من قدميك.',
  'Bring your knees towards your chest.': 'قرّب ركبتيك من صدرك.',
  'Lift your legs, and keep lifting until your hips rise a little.':
    'ارفع ساقيك إلى أعلى، واستمر حتى يرتفع حوضك قليلًا.',
  'Lift your shoulders and bring your ribs towards the hip on top.': 'ارفع كتفيك وقرّب أضلاعك من وركك العليا.',
  'Lift your shoulders and bring your ribs towards your hips.': 'ارفع كتفيك وقرّب أضلاعك من حوضك.',
  'Lift your shoulders and legs a little, and hold while you keep breathing.':
    'ارفع كتفيك وساقيك قليلًا، واثبت وأنت تتنفس.',
  'Lift your shoulders and legs just off the floor while your lower back stays down.':
    'ارفع كتفيك وساقيك قليلًا عن الأرض وأسفل ظهرك ملتصق بها.',
  'Lift your shoulders and turn your chest until one elbow is close to the opposite knee.':
    'ارفع كتفيك وأدر صدرك حتى يقترب أحد مرفقيك من الركبة المقابلة.',
  'Lift your shoulders off the floor and bring your ribs towards your hips.':
    'ارفع كتفيك عن الأرض وقرّب أضلاعك من حوضك.',
  'Lift your shoulders straight up towards your ears, pause, then lower them slowly.':
    'ارفع كتفيك عموديًا نحو أذنيك واثبت لحظة، ثم أنزلهما ببطء.',
  "Keep your legs straight, lift them until they're in line with your back and squeeze your glutes.":
    'ارفع ساقيك مفرودتين حتى تستقيما مع ظهرك، وشد مؤخرتك.',
  'Lift your legs, keeping them straight, until your feet come near the bar.':
    'ارفع ساقيك مفرودتين حتى تقترب قدماك من العقلة.',
  'Lift both legs, keeping them straight, and let your partner push them gently down.':
    'ارفع ساقيك مفرودتين، واترك زميلك يدفعهما برفق إلى أسفل.',
  'Keep your knees straight and lift your toes as high as you can.':
    'ارفع مقدمة قدميك قدر استطاعتك وركبتاك مفرودتان.',
  'Lift your toes towards your shins, pause and lower them slowly.':
    'ارفع أصابع قدميك نحو ساقيك واثبت لحظة، ثم أنزلها ببطء.',
  'Raising your shoulders slowly instead of hard and fast.': 'رفع الكتفين ببطء بدل رفعهما بقوة.',
  'Lifting the kettlebell with your shoulders.': 'رفع الوزن بالكتفين.',
  'Lifting your elbows even though your shoulders hurt.': 'رفع المرفقين رغم ألم الكتفين.',
  'Lifting your heels or leaning forward instead of raising your toes.':
    'رفع الكعبين أو الميل إلى الأمام بدل رفع مقدمة القدم.',
  'Lifting your heels, letting your knees fall inwards, or going lower than you can control.':
    'رفع الكعبين، أو ميل الركبتين إلى الداخل، أو النزول أكثر مما تستطيع التحكم فيه.',
  'Line up your ribs over your hips and your hips over your ankles, and let your shoulders drop to the same height.':
    'اجعل أضلاعك فوق حوضك وحوضك فوق كاحليك، وأرخِ كتفيك واجعلهما على مستوى واحد.',
  'Put the same weight on both sides and set the chest pad so you can just reach the handles with straight arms.':
    'ضع أقراصًا متساوية على الجانبين واضبط مسند الصدر بحيث تصل إلى المقبضين وذراعاك مفرودتان.',
  'Put the same weight on both sides, set the seat so the handles are at shoulder height, and rest your back on the pad.':
    'ضع أقراصًا متساوية على الجانبين واضبط المقعد بحيث يكون المقبضان على مستوى كتفيك، وظهرك مسنود.',
  'Put the same weight on both sides and set the seat so the handles are level with the middle of your chest.':
    'ضع أقراصًا متساوية على الجانبين واضبط المقعد بحيث يكون المقبضان على مستوى منتصف صدرك.',
  'Put the same weight on both sides and set the safety stop.':
    'ضع أقراصًا متساوية على الجانبين واضبط مسند الأمان.',
  'Put the same weight on both sides, sit with your thighs under the pads and hold the handles above your head.':
    'ضع أقراصًا متساوية على الجانبين، وثبّت فخذيك تحت المسند وأمسك المقبضين فوق رأسك.',
  'Put the same weight on both sides.': 'ضع أقراصًا متساوية على الجانبين.',
  'Straighten both elbows fully before you lift your legs.': 'افرد مرفقيك تمامًا قبل أن ترفع ساقيك.',
  'Keep the stretched-out leg fully straight.': 'أبقِ ركبة الساق الممدودة مفرودة تمامًا.',
  'Hold for a moment, then lower the dumbbell under control and switch sides.':
    'اثبت لحظة، ثم أنزل الدمبل بتحكم وبدّل الجانب.',
  'Straighten your elbows fully, then lower the handles to your shoulders under control.':
    'افرد مرفقيك تمامًا، ثم أنزل المقبضين بتحكم إلى كتفيك.',
  "Fully straightening the knee of the leg you stand on, holding your breath, or letting go of the support before you're steady.":
    'الفرد الكامل لركبة الساق التي تقف عليها، أو حبس النفس، أو ترك السند قبل أن تثبت.',
  'Locking your knees, holding your breath, or practising with nothing nearby to hold on to.':
    'فرد الركبتين تمامًا، أو حبس النفس، أو التمرين دون سند قريب.',
  'Look ahead and take short steps.': 'انظر أمامك ولتكن خطواتك قصيرة.',
  'Look ahead, and at the end turn slowly and walk back.': 'انظر أمامك، وفي النهاية استدر ببطء وارجع.',
  'Look at the floor and keep your neck straight.': 'انظر إلى الأرض ورقبتك مفرودة.',
  'Looking down, which makes you tip over.': 'النظر إلى أسفل، فيختل توازنك.',
  'Go down a little and shift your weight over one hand until that elbow bends more.':
    'انزل قليلًا وانقل وزنك إلى يد واحدة حتى ينثني مرفقها أكثر.',
  'Slowly lower yourself onto your forearms again, keeping your hips still.':
    'انزل على ساعديك ببطء وحوضك ثابت.',
  'Lower both knees slowly to one side.': 'أنزل ركبتيك معًا ببطء إلى أحد الجانبين.',
  'Lower both knees to one side as far as is comfortable.': 'أنزل ركبتيك إلى أحد الجانبين بقدر ما يريحك.',
  'Lower both legs slowly to one side, keeping your shoulders on the floor.':
    'أنزل ساقيك معًا ببطء إلى أحد الجانبين وكتفاك على الأرض.',
  'Lean your chest slightly forward and take 3 to 5 seconds to go down.':
    'انزل في ٣ إلى ٥ ثوانٍ وصدرك مائل قليلًا إلى الأمام.',
  'Take 3 to 5 seconds to lower yourself until your head gently touches the cushion.':
    'انزل في ٣ إلى ٥ ثوانٍ حتى يلمس رأسك الوسادة برفق.',
  'Bend down from your hips with a flat back.': 'انحنِ من حوضك إلى أسفل بظهر مستقيم.',
  'Lower the dumbbell behind your head as far as is comfortable for your shoulders, then bring it back above your chest.':
    'أنزل الدمبل خلف رأسك إلى الحد المريح لكتفيك، ثم أعده فوق صدرك.',
  'Lower the dumbbell behind your head with your elbows pointing forward, then straighten your arms again.':
    'أنزل الدمبل خلف رأسك ومرفقاك متجهان إلى الأمام، ثم افرد ذراعيك مجددًا.',
  'Take about 3 seconds to lower your hand. Finish one side, then switch.':
    'أنزل يدك على مدى ٣ ثوانٍ تقريبًا. أكمل تكرارات إحدى اليدين ثم بدّل.',
  'Take about 3 seconds to lower your leg. Finish one side, then switch.':
    'أنزل ساقك في ٣ ثوانٍ تقريبًا. أكمل تكرارات إحدى الساقين ثم بدّل.',
  'Lower the bar slowly to your upper chest, then press it up over your shoulders.':
    'أنزل البار ببطء إلى الجزء العلوي من صدرك، ثم ادفعه فوق كتفيك.',
  'Lower your leg slowly. Finish your reps with one leg, then switch.':
    'أنزل ساقك ببطء. أكمل تكرارات أحد الجانبين ثم بدّل.',
  'Lower the bar to the floor the same way.': 'أنزل البار إلى الأرض بالطريقة نفسها.',
  'Lower the bar to your lower chest with your elbows close to your body, then press it up.':
    'أنزل البار إلى أسفل صدرك ومرفقاك قريبان من جسمك، ثم ادفعه إلى الأعلى.',
  'Lower the bar to your lower chest, then press it up over your shoulders.':
    'أنزل البار إلى أسفل صدرك، ثم ادفعه فوق كتفيك.',
  'Lower the bar to your upper chest under control, without arching your back.':
    'أنزل البار إلى الجزء العلوي من صدرك بتحكم، دون أن تثني ظهرك إلى الخلف.',
  'Slowly lower one arm past your head and the opposite leg towards the floor, then bring them back up and switch.':
    'أنزل ببطء ذراعًا خلف رأسك والساق المقابلة نحو الأرض، ثم أرجعهما وبدّل الجانب.',
  'Lower one foot slowly until your toes tap the floor.': 'أنزل قدمًا ببطء حتى تلمس أصابعها الأرض.',
  'Lower your back to the bench bit by bit.': 'أنزل ظهرك على المقعد شيئًا فشيئًا.',
  'Go down on one leg while the other stays straight with its heel down.':
    'انزل على ساق واحدة والأخرى مفرودة وكعبها على الأرض.',
  'Come down slowly along the same path.': 'انزل ببطء على المسار نفسه.',
  'Come down slowly and change sides. To make it easier, rest your top knee on the bench instead of your top foot.':
    'انزل ببطء وبدّل الجانب. إن كان التمرين صعبًا فضع ركبتك العليا على المقعد بدل قدمك.',
  'Come down slowly and repeat towards the other hand.': 'انزل ببطء وكرر نحو اليد الأخرى.',
  'Come down slowly and repeat, then switch legs.': 'انزل ببطء وكرر، ثم بدّل الساق.',
  'Come down slowly and repeat.': 'انزل ببطء وكرر.',
  'Lower your hips slowly and repeat.': 'أنزل حوضك ببطء وكرر.',
  'Come down slowly and repeat. Bend your knees to make it easier.':
    'انزل ببطء وكرر. ويمكنك ثني ركبتيك ليصبح التمرين أسهل.',
  'Lower the roller slowly and repeat. Change legs halfway through.':
    'أنزل الأسطوانة ببطء وكرر، وبدّل الساق في منتصف التكرارات.',
  'Lower the roller slowly and repeat. Lift one leg to make it harder.':
    'أنزل الأسطوانة ببطء وكرر. وإن أردت تمرينًا أصعب، فارفع ساقًا.',
  'Come down slowly and rest. Halfway through the set, bend the other leg instead.':
    'انزل ببطء واسترح، وبدّل الساق المثنية في منتصف التكرارات.',
  'Come down slowly and rest.': 'انزل ببطء واسترح.',
  'Lower your legs slowly and stop before your lower back lifts.':
    'أنزل ساقيك ببطء، وتوقف قبل أن يرتفع أسفل ظهرك.',
  'Lower your hand slowly and switch arms.': 'أنزل يدك ببطء وبدّل الذراع.',
  'Lower your leg slowly, then switch.': 'أنزل ساقك ببطء، ثم بدّل الساق.',
  'Come down slowly and switch sides, without pulling on your neck.':
    'انزل ببطء وبدّل الجانب، دون أن تشد رقبتك.',
  'Come down slowly as far as is comfortable.': 'انزل ببطء إلى الحد المريح.',
  'Go down slowly until you feel a comfortable stretch in your shoulders, then return the same way.':
    'انزل ببطء حتى تشعر بشد مريح في كتفيك، وارجع على المسار نفسه.',
  'Go down slowly until you feel a comfortable stretch in your shoulders.':
    'انزل ببطء حتى تشعر بشد مريح في كتفيك.',
  'Come down slowly to just above the bench and rise again without bending at the hips.':
    'انزل ببطء حتى يقترب جسمك من المقعد، ثم ارتفع مجددًا دون أن تثني حوضك.',
  'Come down slowly until your arm is straight, then rest and switch sides.':
    'انزل ببطء حتى تستقيم ذراعك، ثم استرح وبدّل الجانب.',
  'Lower the dumbbell slowly to your shoulder, then all the way down, and switch arms.':
    'أنزل الدمبل ببطء إلى كتفك، ثم إلى جانبك، وبدّل الذراع.',
  'Lower your hands slowly to your shoulders.': 'أنزل يديك ببطء إلى كتفيك.',
  'Lower the band slowly to your shoulders with your belly tight, without arching your back.':
    'أنزل حبل المقاومة ببطء إلى كتفيك، وبطنك مشدود دون أن ينثني ظهرك إلى الخلف.',
  'Lower the bar slowly to your shoulders with your belly tight, without arching your back.':
    'أنزل البار ببطء إلى كتفيك، وبطنك مشدود دون أن ينثني ظهرك إلى الخلف.',
  'Lower the bar slowly to your shoulders with your knees slightly bent.':
    'أنزل البار ببطء إلى كتفيك وركبتاك مثنيتان قليلًا.',
  'Lower the dumbbell slowly to your shoulder with your belly tight, without arching your back.':
    'أنزل الدمبل ببطء إلى كتفك، وبطنك مشدود دون أن ينثني ظهرك إلى الخلف.',
  'Lower the dumbbells slowly to your shoulders with your belly tight, without arching your back.':
    'أنزل الدمبلين ببطء إلى كتفيك، وبطنك مشدود دون أن ينثني ظهرك إلى الخلف.',
  'Lower the dumbbells slowly to your shoulders with your knees slightly bent.':
    'أنزل الدمبلين ببطء إلى كتفيك وركبتاك مثنيتان قليلًا.',
  'Lower the handles slowly to your shoulders with your belly tight, without arching your back.':
    'أنزل المقبضين ببطء إلى كتفيك، وبطنك مشدود دون أن ينثني ظهرك إلى الخلف.',
  'Lower the kettlebell slowly to your shoulder with your knees slightly bent.':
    'أنزل الكيتلبل ببطء إلى كتفك وركبتاك مثنيتان قليلًا.',
  'Lower the kettlebells slowly to your shoulders with your belly tight, without arching your back.':
    'أنزل الوزنين ببطء إلى كتفيك، وبطنك مشدود دون أن يتقوّس ظهرك إلى الخلف.',
  'Lower the kettlebells slowly to your shoulders with your knees slightly bent.':
    'أنزل الوزنين ببطء إلى كتفيك وركبتاك مثنيتان قليلًا.',
  'Set the seat to your height and sit tall, holding the handles.':
    'اضبط المقعد بما يناسب طولك واجلس وظهرك مستقيم، وأمسك المقبضين.',
  'Set the seat to your height and sit with your back against the pad, holding the handle in one hand.':
    'اضبط المقعد بما يناسب طولك واجلس وظهرك ملتصق بالمسند، وأمسك المقبض بيد واحدة.',
  'Set the seat to your height and sit with your back against the pad, holding the handles with a close grip.':
    'اضبط المقعد بما يناسب طولك واجلس وظهرك ملتصق بالمسند، وأمسك المقبضين بقبضة ضيقة.',
  'Set the seat to your height and sit with your back against the pad, holding the handles.':
    'اضبط المقعد بما يناسب طولك واجلس وظهرك ملتصق بالمسند، وأمسك المقبضين.',
  'Set the seat to your height and sit with your chest against the pad, holding the handle in one hand.':
    'اضبط المقعد بما يناسب طولك واجلس وصدرك ملتصق بالمسند، وأمسك المقبض بيد واحدة.',
  'Set the seat to your height and sit with your chest against the pad, holding the handles with a close grip and your palms facing up.':
    'اضبط المقعد بما يناسب طولك واجلس وصدرك ملتصق بالمسند، وأمسك المقبضين بقبضة ضيقة وكفّاك إلى أعلى.',
  'Set the seat to your height and sit with your chest against the pad, holding the handles with a close grip.':
    'اضبط المقعد بما يناسب طولك واجلس وصدرك ملتصق بالمسند، وأمسك المقبضين بقبضة ضيقة.',
  'Set the seat to your height and sit with your chest against the pad, holding the handles with your palms facing up.':
    'اضبط المقعد بما يناسب طولك واجلس وصدرك ملتصق بالمسند، وأمسك المقبضين وكفّاك إلى أعلى.',
  'Set the seat to your height and sit with your chest against the pad, holding the handles.':
    'اضبط المقعد بما يناسب طولك واجلس وصدرك ملتصق بالمسند، وأمسك المقبضين.',
  'Stand up straight, then lower the bar to your shoulders under control.':
    'قف مستقيمًا، ثم أنزل البار إلى كتفيك بتحكم.',
  'Stand up straight, then lower the kettlebell to your shoulder under control.':
    'قف مستقيمًا، ثم أنزل الكيتلبل إلى كتفك بتحكم.',
  'Stand up straight, then lower the kettlebells to your shoulders under control.':
    'قف مستقيمًا، ثم أنزل الوزنين إلى كتفيك بتحكم.',
  'Go down slowly until the back knee touches the floor.': 'انزل ببطء حتى تلمس ركبتك الخلفية الأرض.',
  'Go down slowly until the bar reaches your chest and your elbows drop below the bar.':
    'انزل ببطء حتى يصل صدرك إلى العقلة وينزل مرفقاك تحتها.',
  'Come down slowly until your arms are fully straight.': 'انزل ببطء حتى تستقيم ذراعاك تمامًا.',
  'Come down slowly until your arms are straight, without letting your back drop.':
    'انزل ببطء حتى تستقيم ذراعاك دون أن يهبط ظهرك.',
  'Come down slowly until your arms are straight. Use less help as you get stronger.':
    'انزل ببطء حتى تستقيم ذراعاك، وقلّل المساعدة مع الوقت.',
  'Come down slowly until your arms are straight, without swinging.':
    'انزل ببطء حتى تستقيم ذراعاك، دون أرجحة.',
  'Come down slowly until your arms are straight.': 'انزل ببطء حتى تستقيم ذراعاك.',
  'Come down slowly until your arms are straight. The more upright you are, the easier it gets.':
    'انزل ببطء حتى تستقيم ذراعاك. كلما كنت أقرب إلى الوقوف كان التمرين أسهل.',
  'Go down slowly until your back knee gently touches the floor.':
    'انزل ببطء حتى تلمس ركبتك الخلفية الأرض برفق.',
  'Come down slowly until your heels touch the floor.': 'انزل ببطء حتى يلمس كعباك الأرض.',
  'Lower your shoulders slowly until your shoulder blades rest on the bench.':
    'أرجع كتفيك ببطء حتى يستقر لوحاهما على المقعد.',
  'Go down slowly until your thighs are parallel to the floor, then hold for two seconds.':
    'انزل ببطء حتى توازي فخذاك الأرض، واثبت ثانيتين.',
  'Come down slowly with a flat back.': 'انزل ببطء وظهرك مستقيم.',
  'Lower the bar slowly with your belly tight, without arching your back.':
    'أنزل البار ببطء وبطنك مشدود دون أن يتقوّس ظهرك إلى الخلف.',
  'Lower the dumbbells slowly with your belly tight, without arching your back.':
    'أنزل الدمبلين ببطء وبطنك مشدود دون أن ينثني ظهرك إلى الخلف.',
  'Come down slowly with your chest up.': 'انزل ببطء وصدرك مرفوع.',
  'Come down slowly with your knees tucked and without arching your back.':
    'انزل ببطء وركبتاك مضمومتان إلى صدرك دون أن يتقوّس أسفل ظهرك.',
  'Come down slowly, keeping your lower back on the floor.': 'انزل ببطء وأسفل ظهرك ملتصق بالأرض.',
  'Lower your legs slowly without arching your lower back.': 'أنزل ساقيك ببطء دون أن يتقوّس أسفل ظهرك.',
  'Come down slowly without dropping the tennis ball.': 'انزل ببطء دون أن تسقط كرة التنس.',
  'Lower your hips slowly, then your legs, without dropping them.':
    'أنزل حوضك ببطء ثم ساقيك، دون أن تتركهما تسقطان.',
  'Come down slowly without pulling on your neck.': 'انزل ببطء دون أن تشد رقبتك.',
  'Lower the dumbbells slowly without swinging your body, and change legs halfway through the set.':
    'أنزل الدمبلين ببطء دون أن تؤرجح جسمك، وبدّل الساق في منتصف التكرارات.',
  'Lower the dumbbells slowly, and change legs halfway through the set.':
    'أنزل الدمبلين ببطء، وبدّل الساق في منتصف التكرارات.',
  'Lower your hips slowly, and change legs after the set.': 'أنزل حوضك ببطء، وبدّل الساق عندما تنتهي.',
  'Come down slowly, and change sides after the set.': 'انزل ببطء، وبدّل الجانب بعد إكمال التكرارات.',
  'Come down slowly, and start the next set with your other hand in front.':
    'انزل ببطء، وبدّل اليد الأمامية في المجموعة التالية.',
  'Lower your legs slowly.': 'أنزل ساقيك ببطء.',
  "Come down slowly. Bend your knees if it's too hard.": 'انزل ببطء. إن كان التمرين صعبًا فاثنِ ركبتيك.',
  'Come down slowly. If your shoulders are stiff, pull up with the bar in front of you instead.':
    'انزل ببطء. إن كانت كتفاك متيبستين فاصعد والعقلة أمام صدرك، لا خلف رقبتك.',
  'Go straight down until your back knee is close to the floor.':
    'انزل عموديًا حتى تقترب ركبتك الخلفية من الأرض.',
  'Take about 3 seconds to lower that heel, as far as is comfortable. Finish your reps with one leg, then switch.':
    'أنزل كعبك في ٣ ثوانٍ تقريبًا إلى مستوى مريح. أكمل تكرارات إحدى الساقين ثم بدّل.',
  'Lower the bar gently to the boards.': 'أنزل البار على الألواح بهدوء.',
  'Take 3 seconds to lower the bar.': 'أنزل البار في ٣ ثوانٍ.',
  'Sit and hold a dumbbell with your thumb up. Rest your forearm on your thigh with your hand past your knee.':
    'اجلس وأمسك دمبلًا بيد واحدة، وأسند ساعدك إلى فخذك، ويدك أمام ركبتك وإبهامك إلى أعلى.',
  'Sit holding the Smith bar with your palms up, your forearms on your thighs and your hands past your knees.':
    'اجلس وأمسك بار السميث وكفّاك إلى أعلى، وأسند ساعديك إلى فخذيك ويداك أمام ركبتيك.',
  'Lean back on an incline bench and hold the bar above your chest with straight arms.':
    'أسند ظهرك إلى مقعد مائل وارفع البار فوق صدرك وذراعاك مفرودتان.',
  'Lie back on an incline bench and hold the dumbbells above your chest with straight arms.':
    'أسند ظهرك إلى مقعد مائل وارفع الدمبلين فوق صدرك وذراعاك مفرودتان.',
  'Lean back on an incline bench and hold the Smith bar above your chest with straight arms.':
    'أسند ظهرك إلى مقعد مائل وارفع بار السميث فوق صدرك وذراعاك مفرودتان.',
  'Lower the bar slowly until your elbows touch the floor.': 'أنزل البار ببطء حتى يلمس مرفقاك الأرض.',
  'Lower the bar to just above your knees, then straighten your hips fast.':
    'أنزل البار إلى ما فوق ركبتيك بقليل، ثم افرد جسمك بسرعة.',
  'Lower the bar to the boards as gently as you would to your chest.':
    'أنزل البار إلى الألواح برفق، كما تنزله إلى صدرك.',
  'Lower the bar back onto the rack slowly, keeping it close to your body.':
    'أرجع البار إلى الحامل ببطء وهو قريب من جسمك.',
  'Lower the bar towards your throat with your elbows pointing forward.':
    'أنزل البار نحو رقبتك ومرفقاك إلى الأمام.',
  'Lower the bar under control and stop it about 2–3 cm above your chest.':
    'أنزل البار بتحكم وأوقفه فوق صدرك بنحو ٢ أو ٣ سم.',
  'Lower the bar under control to the middle of your chest, then press it up over your shoulders.':
    'أنزل البار بتحكم إلى منتصف صدرك، ثم ادفعه فوق كتفيك.',
  'Lower the bar under control to your chest.': 'أنزل البار بتحكم إلى صدرك.',
  'Lower the bar under control, close to your body.': 'أنزل البار بتحكم قريبًا من جسمك.',
  'Lower the dumbbell behind your head while your hips sink a little.':
    'أنزل الدمبل خلف رأسك، ودع حوضك يهبط قليلًا.',
  'Lower the dumbbells slowly while you turn your palms back towards you.':
    'أنزل الدمبلين ببطء وأنت تدير كفيك نحوك مجددًا.',
  'Lower the weight until your elbow touches the floor, then press it up again, keeping your hips steady.':
    'أنزل الوزن حتى يلمس مرفقك الأرض، ثم ادفعه إلى أعلى وحوضك ثابت.',
  'Take about 3 seconds to lower your arms.': 'أنزل ذراعيك في ٣ ثوانٍ تقريبًا.',
  'Lower the dumbbells slowly until your upper arms touch the floor, pause for a moment and press them up.':
    'أنزل الدمبلين ببطء حتى يلمس مرفقاك الأرض، واثبت لحظة ثم ادفع الدمبلين إلى أعلى.',
  'Lower your legs slowly without swinging.': 'أنزل ساقيك ببطء دون تأرجح.',
  'Lower yourself a little with a flat back, and come back up until your body is straight, no further.':
    'انزل قليلًا وظهرك مستقيم، ثم ارتفع حتى يستقيم جسمك، دون أن تقوّس ظهرك إلى الخلف.',
  'Come down under control along the same path.': 'انزل بتحكم على المسار نفسه.',
  'Come down under control along the same path. Finish one side, then switch.':
    'انزل بتحكم على المسار نفسه. أكمل تكرارات أحد الجانبين ثم بدّل.',
  'Go down under control, push up so fast that your hands leave the floor, and clap.':
    'انزل بتحكم وادفع بسرعة حتى ترتفع يداك عن الأرض، ثم صفّق.',
  'Keep the rings close to your body and go down under control until your shoulders reach elbow height.':
    'انزل بتحكم والحلقتان قريبتان من جسمك حتى تصل كتفاك إلى مستوى مرفقيك.',
  'Go down under control until the bar reaches the safety arms.': 'انزل بتحكم حتى يصل البار إلى الحواجز.',
  'Come down under control until your arms are straight.': 'انزل بتحكم حتى تستقيم ذراعاك.',
  'Go down under control until your shoulders reach elbow height.':
    'انزل بتحكم حتى تصل كتفاك إلى مستوى مرفقيك.',
  'Go down under control until your thighs are parallel to the floor.': 'انزل بتحكم حتى توازي فخذاك الأرض.',
  'Go down under control with the rings beside your body.': 'انزل بتحكم والحلقتان بجانب جسمك.',
  'Come down under control with your body parallel to the floor.': 'انزل بتحكم وجسمك موازٍ للأرض.',
  'Go down under control with your chest up.': 'انزل بتحكم وصدرك مرفوع.',
  'Come down under control. Finish one side, then switch.':
    'انزل بتحكم. أكمل تكرارات أحد الجانبين ثم انتقل إلى الآخر.',
  'Go down until your chest touches the floor.': 'انزل حتى يلمس صدرك الأرض.',
  'Go down with your elbows close to your body and the rings steady.':
    'انزل ومرفقاك قريبان من جسمك والحلقتان ثابتتان.',
  'Lower your arms, push back up and switch legs.': 'أنزل ذراعيك وادفع الأرض بقدمك لتقف، ثم بدّل الساق.',
  'Lower your body in one straight line over 3 to 5 seconds.': 'أنزل جسمك مستقيمًا خلال ٣ إلى ٥ ثوانٍ.',
  'Keep your body in one straight line, parallel to the floor.': 'أبقِ جسمك مستقيمًا وموازيًا للأرض.',
  "Take 3 to 5 seconds to lower your body until it's parallel to the floor.":
    'أنزل جسمك في ٣ إلى ٥ ثوانٍ حتى يصبح أفقيًا.',
  'Lower your chest, then push yourself up until your arms are straight.':
    'أنزل صدرك ثم ادفع جسمك إلى أعلى حتى تستقيم ذراعاك.',
  'Lower your chest between your hands, then push back up, keeping your belly tight.':
    'أنزل صدرك بين يديك، ثم ادفع جسمك إلى أعلى وبطنك مشدود.',
  'Lower your chest close to the floor and push yourself back up.':
    'أنزل صدرك حتى يقترب من الأرض، ثم ادفع جسمك إلى أعلى.',
  'Lower your chest close to the floor with your elbows by your sides, then push up without letting your shoulders shift back.':
    'أنزل صدرك قريبًا من الأرض ومرفقاك بجانبيك، ثم ادفع جسمك إلى أعلى دون أن ترجع إلى الخلف.',
  'Lower your chest slowly towards the hand on the floor.': 'أنزل صدرك ببطء نحو اليد التي على الأرض.',
  'Lower your chest slowly, then push so hard that your hands leave the bench or box.':
    'أنزل صدرك ببطء، ثم ادفع بقوة حتى ترتفع يداك عن المقعد أو الصندوق.',
  'Lower your chest slowly, then push so hard that your hands leave the floor.':
    'أنزل صدرك ببطء، ثم ادفع بقوة حتى ترتفع يداك عن الأرض.',
  'Lower your chest to the floor, bring your feet back under your hips and stand up.':
    'أنزل صدرك إلى الأرض ثم أرجع قدميك تحت حوضك وانهض.',
  'Lower your chest to the floor, then stand up.': 'أنزل صدرك إلى الأرض ثم انهض.',
  'Bend down and take hold of the dumbbells. Jump your feet back and lower your chest to the floor between your hands.':
    'انزل وأمسك الدمبلين، واقفز بقدميك إلى الخلف وأنزل صدرك إلى الأرض بين يديك.',
  'Put your hands on the floor, jump your feet back and lower your chest to the floor.':
    'ضع يديك على الأرض واقفز بقدميك إلى الخلف، ثم أنزل صدرك إلى الأرض.',
  'Lower your chest towards your hands, then push yourself back up.':
    'أنزل صدرك نحو يديك، ثم ادفع نفسك إلى الأعلى.',
  'Lower your chest towards the floor, then push back up without letting your hips drop.':
    'أنزل صدرك نحو الأرض، ثم ادفع نفسك إلى الأعلى دون أن يهبط حوضك.',
  'Lower your chest, push up, then turn and reach one arm to the ceiling.':
    'أنزل صدرك وادفع جسمك إلى أعلى، ثم استدر إلى أحد الجانبين وارفع ذراعًا نحو السقف.',
  'Lower your chin slowly towards your chest until you feel a light stretch in the back of your neck.':
    'أنزل ذقنك ببطء نحو صدرك حتى تشعر بشد خفيف خلف رقبتك.',
  'Lower the elbow on the side of your front leg towards the floor, as far as is comfortable.':
    'قرّب المرفق المجاور لقدمك الأمامية من الأرض بقدر ما يريحك.',
  'Take about 3 seconds to lower your foot. Do all your reps with one leg, then switch.':
    'أنزل قدمك في ٣ ثوانٍ تقريبًا. أكمل تكرارات إحدى الساقين ثم بدّل.',
  'Lower your hands with the palms touching until you feel a mild stretch in your forearms.':
    'أنزل يديك وكفّاك متلاصقتان حتى تشعر بشد خفيف في ساعديك.',
  'Lower your head slowly and rest.': 'أنزل رأسك ببطء واسترح.',
  'Lower your head slowly and take a breath before the next rep.':
    'أنزل رأسك ببطء وخذ نفسًا قبل التكرار التالي.',
  'Lower your head slowly to a point in front of your hands.': 'أنزل رأسك ببطء إلى نقطة أمام يديك.',
  'Lower your head slowly to a point just in front of your hands, then push yourself back up.':
    'أنزل رأسك ببطء إلى نقطة أمام يديك بقليل، ثم ادفع جسمك إلى أعلى.',
  "Slowly lower your head until it's below the level of your hands.":
    'أنزل رأسك ببطء حتى يصبح تحت مستوى يديك.',
  'Lower your heel slowly to the floor, and change legs after the set.':
    'أنزل كعبك إلى الأرض ببطء، وبدّل الساق عندما تكمل تكراراتك.',
  'Lower your heel slowly until you feel a stretch in your calf.': 'أنزل كعبك ببطء حتى تشعر بشد في السمانة.',
  'Lower your heels slowly, then rise as high as you can.': 'أنزل كعبيك ببطء ثم ارتفع قدر استطاعتك.',
  'Lower your heels slowly to the floor.': 'أنزل كعبيك إلى الأرض ببطء.',
  'Lower your heels slowly until you feel a stretch in your calves.':
    'أنزل كعبيك ببطء حتى تشعر بشد في السمانتين.',
  'Lower your heels slowly, rise as high as you can and pause.':
    'أنزل كعبيك ببطء، ثم ارتفع قدر استطاعتك واثبت لحظة.',
  'Lower your heels until you feel a stretch, raise them as high as you can and pause.':
    'أنزل كعبيك حتى تشعر بشد، ثم ارفعهما قدر استطاعتك واثبت لحظة.',
  'Lower your hips slightly, turn and run back.': 'اخفض حوضك قليلًا واستدر واركض عائدًا.',
  'Lower your hips straight down with your knees in line with your toes.':
    'أنزل حوضك عموديًا وركبتاك في اتجاه أصابع قدميك.',
  'Lower your hips straight down with your back upright and your knees in line with your toes.':
    'أنزل حوضك عموديًا، وركبتاك في اتجاه أصابع قدميك، وظهرك مستقيم.',
  'Lower your hips to the floor, slide your heels back in, then lift your hips for the next rep.':
    'أنزل حوضك إلى الأرض واسحب كعبيك نحوك، ثم ارفع حوضك للتكرار التالي.',
  'Lower your legs to one side under control.': 'أنزل ساقيك إلى أحد الجانبين بتحكم.',
  'Lower your legs under control without extra swing.': 'أنزل ساقيك بتحكم دون أرجحة زائدة.',
  'Lower your torso sideways slowly, then come up until your body is straight.':
    'أنزل جذعك ببطء إلى الجانب، ثم ارتفع حتى يستقيم جسمك.',
  'Lower your torso slowly to the side.': 'أنزل جذعك ببطء إلى الجانب.',
  'Keep your back close to the bench and go down until your elbows are almost at a right angle, then press up.':
    'انزل وظهرك قريب من المقعد حتى يقترب مرفقاك من زاوية قائمة، ثم ادفع المقعد بيديك لترتفع.',
  'Lower yourself forward as slowly as you can, with your hands ready to catch you.':
    'انزل إلى الأمام بأبطأ ما تستطيع ويداك جاهزتان أمامك.',
  'Lower yourself forward slowly, keeping one straight line from knees to shoulders.':
    'انزل إلى الأمام ببطء وجسمك على خط واحد من ركبتيك إلى كتفيك.',
  'With your body straight from knees to head, lower yourself forward slowly, only as far as you can control.':
    'انزل إلى الأمام ببطء إلى أقصى حد تتحكم فيه، وجسمك مستقيم من ركبتيك إلى رأسك.',
  'Lower yourself forward slowly, using your hamstrings to hold you back.':
    'انزل إلى الأمام ببطء وقاوم النزول بعضلات الفخذ الخلفية.',
  'Take 3 to 5 seconds to lower yourself until your arms are straight, then step back up with your legs instead of pulling.':
    'انزل في ٣ إلى ٥ ثوانٍ حتى تستقيم ذراعاك، ثم اصعد بساقيك بدل السحب.',
  'Lower yourself slowly until your head touches the cushion, then press back up with your belly tight.':
    'انزل ببطء حتى يلمس رأسك الوسادة، ثم ادفع جسمك إلى أعلى وبطنك مشدود.',
  'Lower yourself slowly, keeping your heel down and your knee in line with your toes, then stand up again.':
    'انزل ببطء وكعبك على الأرض وركبتك باتجاه أصابع قدمك، ثم انهض.',
  'Lower yourself slowly. Finish your reps, then change legs.': 'انزل ببطء. أكمل تكراراتك ثم بدّل الساق.',
  'Lower yourself straight down until your back knee nears the floor, then push up with the front leg.':
    'انزل عموديًا حتى تقترب ركبتك الخلفية من الأرض، ثم ادفع الأرض بالساق الأمامية لتنهض.',
  'Lower yourself straight down, then push yourself back up with your front leg.':
    'انزل عموديًا، ثم ادفع الأرض بالساق الأمامية لتصعد.',
  'Lower yourself towards one hand while the other arm stays straight and only helps.':
    'انزل نحو إحدى يديك، والذراع الأخرى مفرودة وتساعد فقط.',
  'Lower yourself under control until your elbows are bent at a right angle, then press back up.':
    'انزل بتحكم حتى ينثني مرفقاك بزاوية قائمة، ثم ادفع نفسك إلى الأعلى.',
  'Lower yourself with your elbows close to your body, then push up again.':
    'انزل ومرفقاك قريبان من جسمك، ثم ادفع جسمك إلى أعلى.',
  'Lowering the bar onto your neck.': 'إنزال البار على الرقبة.',
  'Lunge forward, then to the side, then backwards, and return to the middle each time.':
    'خذ خطوة واسعة إلى الأمام، ثم إلى الجانب، ثم إلى الخلف. اثنِ ركبتك في كل خطوة، وارجع بعدها إلى المنتصف.',
  'Make a circle with your thumb and finger at every touch.': 'شكّل بإبهامك وإصبعك دائرة مع كل لمسة.',
  'Make a small jump and land softly.': 'اقفز قفزة صغيرة واهبط بهدوء.',
  'Make fast waves, one arm after the other.': 'حرّك ذراعيك بالتناوب بسرعة لتصنع موجات في الحبلين.',
  'Make many short attempts, and stop before you get tired.': 'أكثِر من المحاولات القصيرة، وتوقف قبل أن تتعب.',
  'Keep your body in one line from shoulders to toes.': 'اجعل جسمك على خط واحد من كتفيك إلى أصابع قدميك.',
  'Make small forward circles with your arms, and let the circles grow bit by bit.':
    'أدر ذراعيك إلى الأمام في دوائر صغيرة وكبّرها تدريجيًا.',
  "Make sure that your feet can't slip.": 'ثبّت قدميك جيدًا كي لا تنزلقا.',
  'Move as in a clean, only more slowly.': 'تحرّك كما في الكلين، لكن ببطء أكبر.',
  'Move from your pelvis and keep your standing knee still.': 'الحركة من الحوض، وركبتك ثابتة.',
  'Move in one smooth wave.': 'تحرّك بسلاسة كالموجة.',
  'Move one hand and the opposite foot together in small steps.': 'حرّك يدًا والقدم المقابلة معًا بخطوات صغيرة.',
  'Move one leg a little out to the side with its toes pointing forward.':
    'أبعد إحدى ساقيك قليلًا إلى الجانب، وأصابع قدمها متجهة إلى الأمام.',
  'Move only your ankle.': 'الحركة من الكاحل فقط.',
  'Shift your weight to the other hand, keeping your hips low and level.':
    'انقل وزنك إلى يدك الأخرى دون أن يرتفع حوضك أو يميل.',
  'At the top, move your body sideways from one hand to the other, then come down under control.':
    'وأنت في الأعلى، حرّك جسمك جانبًا من يد إلى أخرى، ثم انزل بتحكم.',
  'Move slowly between the two positions, then change legs.': 'تنقّل ببطء بين الوضعين، ثم بدّل الساق.',
  'Move slowly, keep your back straight and stop when you feel a gentle stretch.':
    'تحرّك ببطء وظهرك مستقيم، وتوقف عندما تشعر بشد خفيف.',
  'Move slowly, in time with your breath.': 'تحرّك ببطء مع إيقاع تنفّسك.',
  "Move smoothly and don't squeeze.": 'حرّك أصابعك بسلاسة ودون ضغط.',
  'Move the leg attached to the cable out to the side as far as you can without moving your hips, then return slowly.':
    'أبعد الساق الموصولة بالكيبل إلى الجانب بقدر ما تستطيع وحوضك ثابت، ثم ارجع ببطء.',
  'Move only your wrists and keep your arms still.': 'حرّك رسغيك فقط، وأبقِ ذراعيك ثابتتين.',
  'Move to a lighter band over time.': 'انتقل إلى حبل مقاومة أخف مع الوقت.',
  'Move under control and breathe normally.': 'تحرّك بتحكم وتنفّس كالمعتاد.',
  'Move under control through a comfortable range without swinging.': 'تحرّك ببطء في مدى مريح، دون أرجحة.',
  'Move with smooth, even steps, keeping your feet flat on the pedals and your back straight.':
    'تحرّك بخطوات هادئة منتظمة وكعباك على الدواستين وظهرك مستقيم.',
  'Slowly move your arm forward, up and out to the side against the band.':
    'حرّك ذراعك ببطء إلى الأمام وإلى أعلى وإلى الجانب مقاومًا شد الحبل.',
  'Move your arms up and down in turn to send steady waves along the rope.':
    'حرّك ذراعيك إلى الأعلى والأسفل بالتناوب لتصنع موجات منتظمة في الحبل.',
  'Move your feet apart while your knees stay together.': 'باعد بين قدميك وركبتاك متلاصقتان.',
  'Move your feet apart while your knees stay where they are.': 'باعد بين قدميك وركبتاك في مكانهما.',
  "Move your hands around the kettlebells; don't let them swing around your hands.":
    'أدر يديك حول الوزنين بدل أن يدور الوزنان حول يديك.',
  'Move your head back a little and press the bar straight up until your arms are straight.':
    'أرجع رأسك قليلًا، وادفع البار في خط مستقيم إلى الأعلى حتى تستقيم ذراعاك.',
  'Move your knees away from your chest and flatten your back.': 'أبعد ركبتيك عن صدرك وافرد ظهرك.',
  'Move your knees away from your chest until your thighs point straight up and your back is flat.':
    'أبعد ركبتيك عن صدرك حتى تصبح فخذاك عموديتين وظهرك مستقيمًا.',
  'Move your knees in small, slow circles.': 'حرّك ركبتيك في دوائر صغيرة بطيئة.',
  'Moving so fast that other joints do the work.': 'التحرك بسرعة تجعل مفاصل أخرى تقوم بالحركة.',
  'Moving your hips or arching your back to finish a rep, or losing control on the way back.':
    'تحريك الحوض أو ثني الظهر إلى الخلف لإكمال التكرار، أو فقدان التحكم في الرجوع.',
  'Moving your whole arm, or using so much weight that your wrist hurts.':
    'تحريك الذراع كلها، أو استخدام وزن يثني رسغك حتى يؤلمك.',
  'Never let the weight drop at the bottom.': 'لا تدع الوزن يسقط في آخر النزول.',
  'Only your pelvis moves; your shoulders stay against the wall.': 'حوضك وحده يتحرك، وكتفاك على الحائط.',
  'Open your legs slowly as far as is comfortable.': 'افتح ساقيك ببطء إلى الحد المريح.',
  'Open your arms slowly until you feel a light stretch across your chest.':
    'افتح ذراعيك ببطء حتى تشعر بشد خفيف في صدرك.',
  'Open your arms slowly until you feel a light stretch in your chest.':
    'افتح ذراعيك ببطء حتى تشعر بشد خفيف في صدرك.',
  'Open your mouth slowly while your tongue stays up, letting your jaw drop straight down.':
    'افتح فمك ببطء ولسانك ما زال في مكانه، ودع فكك ينزل مستقيمًا.',
  'Open your hand slowly, and change hands after your last rep.': 'افتح يدك ببطء. أكمل تكراراتك ثم بدّل اليد.',
  'Open your arm out and back with a slight bend in your elbow.':
    'افتح ذراعك إلى الخارج والخلف ومرفقك مثني قليلًا.',
  'Open your arms out and back under control, pause and return slowly.':
    'افتح ذراعيك إلى الخلف بتحكم واثبت لحظة، ثم أعدهما ببطء.',
  'Open your arms to the sides and behind you, keeping them at shoulder height.':
    'افتح ذراعيك إلى الخارج والخلف على مستوى كتفيك.',
  'Open your arms out and back in a wide arc, keeping your elbows slightly bent.':
    'افتح ذراعيك إلى الخارج والخلف في قوس واسع ومرفقاك مثنيان قليلًا.',
  'Open your arms out and back with a slight bend in your elbows.':
    'افتح ذراعيك إلى الخارج والخلف ومرفقاك مثنيان قليلًا.',
  'Open your arms out to the sides with a slight bend in the elbows and lower them slowly.':
    'افتح ذراعيك إلى الجانبين ومرفقاك مثنيان قليلًا، وأنزلهما ببطء.',
  'Open your arms slowly to shoulder level, then bring them together above your chest.':
    'افتح ذراعيك ببطء حتى مستوى كتفيك، ثم ضمهما فوق صدرك.',
  'Open your arms slowly to the sides with a slight bend in your elbows.':
    'افتح ذراعيك ببطء إلى الجانبين ومرفقاك مثنيان قليلًا.',
  'Open your arms to the sides with your palms up and let your shoulders drop.':
    'افتح ذراعيك إلى الجانبين وكفّاك إلى أعلى واترك كتفيك تهبطان.',
  'Open your arms wide until you feel a mild stretch in your chest, then bring them together again with the same bend in your elbows.':
    'افتح ذراعيك حتى تشعر بشد خفيف في صدرك، ثم ضمهما مجددًا ومرفقاك بالانثناء نفسه.',
  'Open your chest and lift that elbow towards the ceiling, then switch sides.':
    'افتح صدرك وارفع المرفق نحو السقف، ثم بدّل الجانب.',
  'Open your fingers fully and rest. Do all the reps with one hand, then switch.':
    'افتح أصابعك تمامًا واسترح. أكمل تكرارات إحدى اليدين ثم بدّل.',
  'Open your forearms outwards while your elbows stay still.': 'افتح ساعديك إلى الخارج ومرفقاك ثابتان.',
  'Open your hand wide after each round. Switch hands after the set.':
    'افتح يدك تمامًا بعد كل جولة، وبدّل اليد بعد انتهاء المجموعة.',
  'Turn your hips out to the side slowly, then turn them back.':
    'أدر حوضك إلى الخارج ببطء، ثم أعده إلى مكانه.',
  'Straighten your hips until your thighs are in line with your body, keeping your knees bent.':
    'أبعد فخذيك عن صدرك حتى تصبحا على امتداد جسمك، وركبتاك مثنيتان.',
  'Open your legs under control, pause and bring them back slowly without letting the weights slam.':
    'افتح ساقيك بتحكم، واثبت لحظة وارجع ببطء دون أن يرتطم الوزن.',
  'Lift your top knee while your heels stay together, then lower it slowly.':
    'ارفع ركبتك العليا وكعباك متلاصقان، ثم أنزلها ببطء.',
  'Letting the elbow go far out to the side.': 'فتح المرفق بعيدًا عن الجسم.',
  'Letting your elbows go out to the sides.': 'إبعاد المرفقين إلى الجانبين.',
  'Letting your elbows go out too wide.': 'إبعاد المرفقين كثيرًا عن الجسم.',
  'Letting your hips turn out to the side.': 'التفاف الحوض إلى الجانب.',
  'Pass the band behind your back at shoulder height and hold its ends with your elbows bent and raised to the sides.':
    'مرّر حبل المقاومة خلف ظهرك على مستوى كتفيك، وأمسك طرفيه ومرفقاك مثنيان ومرفوعان إلى الجانبين.',
  'Pass the kettlebell from hand to hand around your legs in a figure eight.':
    'مرّر الكيتلبل من يد إلى يد، مرة حول ساق ومرة حول الأخرى.',
  'Bring your chin over the bar and come down in front of it in one circular movement.':
    'مرّر ذقنك فوق العقلة، ثم انزل أمامها مكملًا الحركة الدائرية.',
  'Pass your feet between your arms, then lower them slowly behind you until you feel a comfortable stretch in your shoulders.':
    'مرّر قدميك بين ذراعيك، ثم أنزلهما خلفك ببطء حتى تشعر بشد مريح في كتفيك.',
  'Keep your arms straight and take them overhead, then behind you as far as is comfortable.':
    'مرّر ذراعيك مفرودتين فوق رأسك وإلى خلفك بقدر ما يريحك.',
  'Pause for 2 seconds at the bottom with your elbows still high.':
    'اثبت ثانيتين في أسفل الحركة ومرفقاك ما زالا مرتفعين.',
  'Pause for 2–3 seconds with your belly still tight.': 'اثبت ثانيتين أو ثلاثًا وبطنك مشدود.',
  'Pause for a moment with your upper arms on the floor, without relaxing.': 'اثبت لحظة دون أن ترتخي.',
  'On every rep, pause for two seconds at the bottom before you push up.':
    'في كل تكرار اثبت ثانيتين عند أدنى نقطة قبل أن تصعد.',
  'Pause, then let your shoulders rise again slowly.': 'اثبت لحظة، ثم دع كتفيك ترتفعان ببطء.',
  'Pedal at a steady pace with relaxed shoulders.': 'حرّك الدواستين بإيقاع ثابت وكتفاك مسترخيتان.',
  'Pedal while you push and pull the handles in a steady rhythm.':
    'أدر الدواستين وادفع المقبضين واسحبهما بإيقاع ثابت.',
  'Pick a version you can do with good form.': 'اختر شكلًا من التمرين تتقن أداءه.',
  'Pick the weight up with a flat back and stand tall.': 'ارفع الوزن عن الأرض وظهرك مستقيم، ثم قف منتصبًا.',
  'Imagine a straight line on the floor beside a wall.': 'تخيّل خطًا مستقيمًا على الأرض بجانب حائط.',
  'Place your hands on parallel bars or on the floor beside your hips and straighten your legs in front of you.':
    'ضع يديك على المتوازي أو على الأرض بجانب حوضك وافرد ساقيك أمامك.',
  'Put your hands beside your hips, on parallel bars or the floor, and straighten your arms.':
    'ضع يديك على المتوازي أو على الأرض بجانب حوضك وذراعاك مفرودتان.',
  'Place your hands on the floor or on low bars and rest your belly on your elbows, one on each side.':
    'ضع يديك على الأرض أو على عارضتين متوازيتين منخفضتين، وأسند جانبي بطنك إلى مرفقيك.',
  'Stand with your side to a wall and put your nearer palm on it, slightly behind you, at shoulder height.':
    'قف وجانبك إلى حائط، وضع كفك القريبة عليه خلف جسمك قليلًا في مستوى كتفك.',
  'Point the toes of your back foot at the wall.': 'وجّه أصابع قدمك الخلفية نحو الحائط.',
  "Practising when you're tired.": 'التدرب وأنت متعب.',
  'Press the bar up fast from your chest.': 'ادفع البار عن صدرك بسرعة.',
  'Press the handles forward under control, then let them come back until you feel a light stretch in your chest.':
    'ادفع المقبضين إلى الأمام بتحكم، ثم ارجع حتى تشعر بشد خفيف في صدرك.',
  'Keep your body still and press the handles forward until your arms are straight, then let them come back slowly until your elbows are at your sides.':
    'ثبّت جذعك وادفع المقبضين إلى الأمام حتى تستقيم ذراعاك، ثم ارجع ببطء حتى يصبح مرفقاك بجانب جسمك.',
  'Press forward without moving your back.': 'ادفع يديك إلى الأمام دون أن يتحرك ظهرك.',
  'Press the bar from a complete stop until your arms are straight, then set it back on the safety arms and pause.':
    'ادفع البار من الثبات التام حتى تستقيم ذراعاك، ثم أرجعه إلى حواجز الأمان ودعه يستقر لحظة.',
  'Press the bar from a complete stop until your arms are straight.':
    'ادفع البار من الثبات التام حتى تستقيم ذراعاك.',
  'Press into your palms and straighten your elbows until your forearms leave the floor.':
    'اضغط بكفيك على الأرض وافرد مرفقيك حتى يرتفع ساعداك عن الأرض.',
  'Press the platform away without straightening your knees all the way.':
    'ادفع المنصة دون أن تفرد ركبتيك تمامًا.',
  'Press lightly into the wall and slide your forearms up until you feel a stretch in your sides.':
    'ادفع الحائط برفق ومرّر ساعديك إلى أعلى حتى تشعر بشد في جانبيك.',
  'Press the kettlebell overhead until your arm is straight, without leaning.':
    'ادفع الكيتلبل فوق رأسك حتى تستقيم ذراعك دون أن يميل جسمك.',
  'Press steadily and keep your fingers relaxed.': 'اضغط بثبات وأصابعك مسترخية.',
  'Press that knee into the bench and lift your hips until your body is one straight line.':
    'اضغط بركبتك على المقعد وارفع حوضك حتى يستقيم جسمك.',
  'Press the back of your hand into the wall with about 30% of your strength and hold for 5 seconds.':
    'ادفع الحائط بظهر يدك بنحو ٣٠٪ من قوتك واثبت ٥ ثوانٍ.',
  'Press the band up until your arms are straight over your chest.':
    'ادفع حبل المقاومة إلى أعلى حتى تستقيم ذراعاك فوق صدرك.',
  'Sit down, unhook the bar, press it overhead and lower it under control.':
    'اجلس وفك البار من الخطافين، وادفعه فوق رأسك ثم أنزله بتحكم.',
  'Stay in the squat and press the bar overhead.': 'ابقَ في وضع القرفصاء وادفع البار فوق رأسك.',
  'Press the bar up and forward until your arm is straight.':
    'ادفع البار إلى أعلى وإلى الأمام حتى تستقيم ذراعك.',
  'Press the bar up until your arm is straight over your chest.':
    'ادفع البار إلى أعلى حتى تستقيم ذراعك فوق صدرك.',
  'Press the dumbbell up until your arm is straight over your chest.':
    'ادفع الدمبل إلى أعلى حتى تستقيم ذراعك فوق صدرك.',
  'Press the dumbbells together over your chest and keep squeezing.':
    'ألصق الدمبلين أحدهما بالآخر فوق صدرك واضغطهما معًا طوال الحركة.',
  'Press the dumbbells up over your chest, then lower them under control until your elbows reach the level of the bench.':
    'ادفع الدمبلين فوق صدرك، ثم أنزلهما بتحكم حتى يصل مرفقاك إلى مستوى المقعد.',
  'Press the dumbbells up, lower them halfway and hold there.':
    'ادفع الدمبلين إلى أعلى، ثم أنزلهما إلى منتصف المسافة واثبت.',
  'Press the handle forward and across your chest to the other side.':
    'ادفع المقبض إلى الأمام ومرّره أمام صدرك إلى الجانب الآخر.',
  'Press the handle up from shoulder height until your arm is straight.':
    'ادفع المقبض من مستوى كتفك إلى أعلى حتى تستقيم ذراعك.',
  'Press the handle up until your arm is straight over your chest.':
    'ادفع المقبض إلى أعلى حتى تستقيم ذراعك فوق صدرك.',
  'Press the handles forward without snapping your elbows straight, then let them come back under control until you feel a light stretch in your chest.':
    'ادفع المقبضين إلى الأمام دون أن تفرد مرفقيك بعنف، وارجع بتحكم حتى تشعر بشد خفيف في صدرك.',
  'Press the handles up from shoulder height until your arms are straight.':
    'ادفع المقبضين من مستوى كتفيك إلى أعلى حتى تستقيم ذراعاك.',
  'Press the dumbbells overhead until your arms are straight, then lower them under control to ear height.':
    'ادفع الدمبلين فوق رأسك حتى تستقيم ذراعاك، ثم أنزلهما بتحكم إلى مستوى أذنيك.',
  'Press the dumbbells up over your upper chest, then lower them under control.':
    'ادفع الدمبلين إلى أعلى فوق الجزء العلوي من صدرك، ثم أنزلهما بتحكم.',
  'Press through your heels and lift your hips a little off the floor.':
    'ادفع بكعبيك وارفع حوضك قليلًا عن الأرض.',
  'Press the handles up and lower them under control.': 'ادفع المقبضين إلى أعلى وأنزلهما بتحكم.',
  'Press the handles up and forward, following the path of the bar.':
    'ادفع المقبضين إلى أعلى وإلى الأمام على مسار البار.',
  'Press the handles up and forward without snapping your elbows straight, then let them come back under control.':
    'ادفع المقبضين إلى أعلى وإلى الأمام دون أن تفرد مرفقيك بعنف، وارجع بتحكم.',
  'Press the bar up until your elbows are fully straight.': 'ادفع البار إلى أعلى حتى يستقيم مرفقاك تمامًا.',
  'Press up gently and lift your chest, keeping your hips on the floor.':
    'ادفع الأرض بكفيك برفق وارفع صدرك، وأبقِ حوضك على الأرض.',
  'Press the bar up hard along the same path.': 'ادفع البار إلى أعلى بقوة على المسار نفسه.',
  'Press the bar straight up over your shoulders.': 'ادفع البار إلى أعلى في خط مستقيم فوق كتفيك.',
  'Press the kettlebell up until your arm is straight above your chest.':
    'ادفع الكيتلبل إلى أعلى حتى تستقيم ذراعك فوق صدرك.',
  'Press the dumbbell up until your arm is straight, without lifting your shoulder blades.':
    'ادفع الدمبل إلى أعلى حتى تستقيم ذراعك، ولوحا كتفيك ثابتان.',
  'Press the bar up until your arms are straight, without lifting your shoulder blades.':
    'ادفع البار إلى أعلى حتى تستقيم ذراعاك، ولوحا كتفيك ثابتان.',
  'Press the dumbbells up until your arms are straight, without lifting your shoulder blades.':
    'ادفع الدمبلين إلى أعلى حتى تستقيم ذراعاك، ولوحا كتفيك ثابتان.',
  'Press the dumbbells up until your arms are straight, turning your palms forward on the way.':
    'ادفع الدمبلين إلى الأعلى وأنت تدير كفيك إلى الأمام، حتى تستقيم ذراعاك.',
  'Press up with your triceps until your arms are straight.':
    'ادفع البار إلى أعلى بعضلات ذراعيك الخلفية حتى تستقيم ذراعاك.',
  'Press the bar up without letting your body move.': 'ادفع البار إلى أعلى دون أن يتحرك جسمك.',
  'Press the bar up without letting your hips move.': 'ادفع البار إلى أعلى دون أن يتحرك حوضك.',
  'Press the handles up without snapping your elbows straight, then lower them under control.':
    'ادفع المقبضين إلى أعلى دون أن تفرد مرفقيك بعنف، وأنزلهما بتحكم.',
  'Press the dumbbells up without wobbling. Use less weight than usual.':
    'ادفع الدمبلين إلى أعلى دون أن يتمايل جسمك. استخدم وزنًا أخف من المعتاد.',
  'Press with your arms and raise your chest as far as is comfortable, keeping your hips on the floor.':
    'ادفع بذراعيك وارفع صدرك بقدر ما يريحك، وحوضك على الأرض.',
  'Press your hands forward until your arms are straight.': 'ادفع يديك إلى الأمام حتى تستقيم ذراعاك.',
  'Slowly press your hands straight out in front of you without letting your body turn, then bring them back.':
    'ادفع يديك ببطء إلى الأمام دون أن يدور جسمك، ثم أرجعهما.',
  'Press your hands straight out without letting your body turn.':
    'ادفع يديك إلى الأمام حتى تستقيم ذراعاك، دون أن يدور جسمك.',
  'Press your head into your hand with about 30% of your strength, keep your head still and hold for 5 seconds.':
    'اضغط برأسك على يدك بنحو ٣٠٪ من قوتك دون أن يتحرك، واثبت ٥ ثوانٍ.',
  'Press your head lightly into your palm without letting your head move.':
    'اضغط برأسك على كفك برفق وأبقِ رأسك ثابتًا.',
  "Pressing before you're standing tall.": 'دفع الوزن إلى أعلى قبل أن تستقيم ساقاك.',
  'Pressing the dumbbells overhead instead of swinging them up.': 'دفع الدمبلين فوق الرأس بدل أرجحتهما.',
  'Putting your weight on your neck.': 'تحميل وزن جسمك على الرقبة.',
  'Pressing the bar up slowly instead of dropping under it.': 'الدفع البطيء بدل النزول السريع.',
  'Pressing with your arm only.': 'الدفع بالذراع وحدها.',
  'Pressing the log up too far in front of you.': 'دفع البار إلى الأمام بعيدًا عن جسمك.',
  'Pressing without help from your legs.': 'الدفع دون مساعدة الساقين.',
  'Hold a band or towel above your head, pull it tight between your hands, and step into a long lunge.':
    'شُدّ حبل مقاومة أو منشفة بين يديك فوق رأسك، وتقدّم خطوة طويلة واثنِ ركبتك الأمامية.',
  'Pull a little less with your hands each week.': 'خفف السحب بيديك أسبوعًا بعد أسبوع.',
  'Pull yourself up hand over hand, a little at a time.': 'اسحب جسمك إلى أعلى يدًا بعد يد، شيئًا فشيئًا.',
  'Pull as hard as you can for 3 to 5 seconds without moving.':
    'اسحب بأقصى قوتك من ٣ إلى ٥ ثوانٍ دون أن يتحرك جسمك.',
  'Roll out only a short way at first, and use your abs to pull yourself back.':
    'اسحب جسمك إلى الخلف بعضلات بطنك. ابدأ بمسافة قصيرة.',
  'Push your hips forward to pull the bar up, keeping it against your legs.':
    'ادفع حوضك إلى الأمام ليرتفع البار وهو ملاصق لساقيك.',
  'Pull the bar down towards your thighs without bending your elbows.':
    'اسحب البار إلى أسفل نحو فخذيك دون أن تثني مرفقيك.',
  'Pull the handles down with your arms and abs, pushing your hips back and bending your knees a little.':
    'اسحب المقبضين إلى أسفل بذراعيك وبطنك، وأرجع حوضك إلى الخلف واثنِ ركبتيك قليلًا.',
  'Pull the handles down: bend at your hips and tighten your belly first, then finish with your arms.':
    'اسحب المقبضين إلى أسفل بالانحناء من الحوض وشد البطن أولًا، ثم بذراعيك.',
  'Pull the bar off the floor fast.': 'اسحب البار بسرعة من الأرض.',
  'Pull yourself up fast, leaning back a little, until your lower chest is near the bar.':
    'اسحب جسمك إلى أعلى بسرعة حتى تقترب العقلة من أسفل صدرك، وأنت مائل قليلًا إلى الخلف.',
  'Pull gently and keep the elbow slightly bent.': 'شد برفق ومرفقك مثني قليلًا.',
  'Pull hard with your elbows going down and back, until your upper chest touches the bar.':
    'اسحب بقوة موجّهًا مرفقيك إلى أسفل وإلى الخلف، حتى يلمس أعلى صدرك العقلة.',
  'Pull the band apart until it comes close to your chest, then return slowly.':
    'باعد بين يديك حتى يقترب حبل المقاومة من صدرك، ثم أعدهما ببطء.',
  'Pull the bar to your upper chest with your elbows pointing down, and let it rise under control until your arms are straight.':
    'اسحب البار نحو أعلى صدرك ومرفقاك يتجهان إلى أسفل، ثم دعه يرتفع بتحكم حتى تستقيم ذراعاك.',
  'Pull the rope towards your face with your elbows high, moving your hands apart, then return under control.':
    'اسحب الحبل نحو وجهك ومرفقاك مرتفعان ويداك تتباعدان، ثم أعده بتحكم.',
  'Pull the dumbbell towards your hip with your elbow close to your body, then lower it under control.':
    'اسحب الدمبل نحو حوضك، ومرفقك قريب من جسمك، ثم أنزله بتحكم.',
  'Pull on the towel to test it before you trust it with all your weight.':
    'شد المنشفة لتختبر ثباتها قبل أن تحمّلها وزنك كله.',
  'Pull only gently, relax your shoulders and breathe slowly.':
    'اكتفِ بشد خفيف، وكتفاك مسترخيتان وتنفسك هادئ.',
  'Pull only lightly, without sudden movements.': 'شد خفيف فقط، دون حركات مفاجئة.',
  'Pull the band apart until it comes close to your chest.': 'باعد طرفي حبل المقاومة حتى يقترب من صدرك.',
  'Pull the band to your belly with your elbows by your sides, and bring your shoulder blades together.':
    'اسحب حبل المقاومة إلى بطنك ومرفقاك بجانبيك، وقرّب بين لوحي كتفيك.',
  'Pull the band to your upper chest, bringing your elbows down to your sides.':
    'اسحب حبل المقاومة نحو أعلى صدرك وأنزل مرفقيك إلى جانبيك.',
  'Pull outwards on the bar as if to stretch it, and tighten your belly.':
    'اسحب البار بيديك إلى الجانبين كأنك تمطّه، وشد بطنك.',
  'Pull the bar down to your thighs in a wide curve, then let it rise slowly to face height.':
    'أنزل البار إلى فخذيك في قوس واسع، ثم دعه يرتفع ببطء إلى مستوى وجهك.',
  'Pull the bar fast to your lower chest.': 'اسحب البار بسرعة نحو أسفل صدرك.',
  'Use your back muscles to pull the handles from overhead down to your belly.':
    'اسحب المقبضين من فوق رأسك إلى بطنك بعضلات ظهرك.',
  'Pull the bar to your lower ribs, then lower it slowly.': 'اسحب البار نحو أسفل أضلاعك، ثم أنزله ببطء.',
  'Pull the bar up close to your body with your elbows high, then lower it under control.':
    'اسحب البار إلى الأعلى قريبًا من جسمك ومرفقاك مرتفعان، ثم أنزله بتحكم.',
  'Pull the bar up fast and catch it on your shoulders in a full squat.':
    'اسحب البار بسرعة إلى أعلى واستقبله على كتفيك في سكوات كامل.',
  'Pull the bar up fast, catch it on your shoulders and stand up.':
    'اسحب البار بسرعة إلى أعلى واستقبله على كتفيك ثم انهض.',
  'Pull the bar up to your chest with your elbows high, then lower it.':
    'اسحب البار إلى صدرك ومرفقاك مرتفعان، ثم أنزله.',
  'Pull the dumbbells up beside your face with your elbows high and wide.':
    'اسحب الدمبلين إلى جانبي وجهك ومرفقاك مرتفعان ومتجهان إلى الخارج.',
  'Pull the handle diagonally across your body and let your chest turn with it.':
    'اسحب المقبض أمام جسمك في خط مائل إلى الجانب الآخر، واترك صدرك يدور معه.',
  'Pull the handle diagonally down towards your far knee, turning your chest and hips together, then return slowly.':
    'اسحب المقبض إلى أسفل في خط مائل نحو الركبة البعيدة عن الكيبل، وصدرك وحوضك يدوران معًا، ثم ارجع ببطء.',
  'Pull the bar to your chest with your elbows slightly out to the sides.':
    'اسحب البار إلى صدرك ومرفقاك بعيدان قليلًا عن جسمك.',
  'Pull the bar to your stomach with your elbows slightly out, and bring your shoulder blades together.':
    'اسحب البار إلى بطنك ومرفقاك بعيدان قليلًا عن جسمك، وقرّب بين لوحي كتفيك.',
  'Pull the handle to your chest with your elbows slightly out.':
    'اسحب المقبض إلى صدرك ومرفقاك بعيدان قليلًا عن جسمك.',
  'Pull the handle to your belly with your elbows by your sides, and bring your shoulder blades together.':
    'اسحب المقبض إلى بطنك ومرفقاك بجانبيك، وقرّب بين لوحي كتفيك.',
  'Pull the handle to your upper chest with your elbow out.':
    'اسحب المقبض نحو أعلى صدرك، ومرفقك متجه إلى الجانب.',
  'Pull the handle to your upper chest with your elbows close to your sides, then let it rise slowly.':
    'اسحب المقبض نحو أعلى صدرك ومرفقاك قريبان من جانبيك، ثم دعه يرتفع ببطء.',
  'Pull the handle to your upper chest with your elbows out.':
    'اسحب المقبض إلى الجزء العلوي من صدرك ومرفقاك متجهان إلى الجانبين.',
  'Pull the handles back and bring your shoulder blades together.':
    'اسحب المقبضين إلى الخلف وقرّب بين لوحي كتفيك.',
  'Pull the handles back with your elbows close to your body.':
    'اسحب المقبضين إلى الخلف ومرفقاك قريبان من جسمك.',
  'Pull the rings to your chest and keep them close.': 'اسحب الحلقتين إلى صدرك وهما قريبتان من جسمك.',
  'Pull the rope to your chest with your elbows slightly out.':
    'اسحب الحبل إلى صدرك ومرفقاك بعيدان قليلًا عن جسمك.',
  'Pull the rope to your belly with your elbows by your sides, and bring your shoulder blades together.':
    'اسحب الحبل إلى بطنك ومرفقاك بجانبيك، وقرّب بين لوحي كتفيك.',
  'Squat down and pull the stone into your lap.': 'ارفع الحجر إلى فخذيك وأنت في وضع القرفصاء.',
  'Pull the towel towards you with your toes.': 'اسحب المنشفة نحوك بأصابع قدمك.',
  'Pull the handle to your lower ribs with your elbows close to your body, then straighten your arms under control without rocking or sudden movements.':
    'اسحب المقبض إلى أسفل أضلاعك ومرفقاك قريبان من جسمك، ثم افرد ذراعيك بتحكم دون أرجحة أو حركة مفاجئة.',
  'Pull your hands towards your face with your elbows high and wide.':
    'اسحب يديك نحو وجهك ومرفقاك مرتفعان ومتجهان إلى الجانبين.',
  'Pull yourself up until your chin is over the bar.': 'اسحب جسمك إلى أعلى حتى يصبح ذقنك فوق العقلة.',
  'Keep your legs out in front and pull yourself up until your chin passes the bar.':
    'أبقِ ساقيك ممدودتين أمامك واسحب جسمك إلى أعلى حتى يتجاوز ذقنك العقلة.',
  'Pull yourself up until your chin passes the bar, then lower yourself slowly all the way, without swinging.':
    'اسحب جسمك إلى أعلى حتى يتجاوز ذقنك العقلة، ثم انزل ببطء حتى تستقيم ذراعاك، دون تأرجح.',
  'Pull yourself up until your chin passes the bar, then lower yourself slowly.':
    'اسحب جسمك إلى أعلى حتى يتجاوز ذقنك العقلة، ثم انزل ببطء.',
  'Pull yourself up until your chin passes your hands, then lower yourself under control.':
    'اسحب جسمك إلى أعلى حتى يتجاوز ذقنك يديك، ثم انزل بتحكم.',
  'Pull up slowly with the top hand until you feel a mild stretch in your stiff shoulder.':
    'اسحب المنشفة ببطء بيدك العليا حتى تشعر بشد خفيف في الكتف المتيبسة.',
  'Pull yourself up a little at a time, and stop for a second after each pull.':
    'اسحب جسمك إلى أعلى شيئًا فشيئًا، واثبت لمدة ثانية بعد كل سحبة.',
  'Hang from the bar and pull yourself up until your chest is near it.':
    'تعلّق بالعقلة واسحب جسمك إلى أعلى حتى يقترب صدرك منها.',
  'Pull with your abs, not your arms.': 'اسحب ببطنك لا بذراعيك.',
  'Pull with your abs, not with your arms or neck.': 'اسحب ببطنك لا بذراعيك ولا برقبتك.',
  'Pull your chest to the bar and squeeze your shoulder blades together.':
    'اسحب صدرك إلى البار وضم لوحي كتفيك.',
  'Pull your chest to the bar, keeping your elbows close to your body.':
    'اسحب صدرك إلى البار ومرفقاك قريبان من جسمك.',
  'Pull your chest to the door frame, keeping your elbow close to your body.':
    'اسحب صدرك إلى إطار الباب ومرفقك قريب من جسمك.',
  'Pull your chest to your hand with your body in one line.': 'اسحب صدرك إلى يدك، وجسمك على خط واحد.',
  'Pull your chest to your hands with your body in one line.': 'اسحب صدرك إلى يديك، وجسمك على خط واحد.',
  'Pull your chest towards one hand while the other arm straightens to the side.':
    'اسحب صدرك نحو إحدى يديك، والذراع الأخرى تستقيم إلى الجانب.',
  'Pull your chest towards the bar until your chin passes it, then lower yourself slowly until your arms are straight.':
    'اسحب صدرك نحو العقلة حتى يتجاوزها ذقنك، ثم انزل ببطء حتى تستقيم ذراعاك.',
  'Pull your chest towards the door with your elbows close to your sides, then go back slowly.':
    'اسحب صدرك نحو الباب ومرفقاك قريبان من جسمك، وارجع ببطء.',
  'Pull your chest towards the edge of the table, then lower yourself slowly.':
    'اسحب صدرك نحو الحافة، ثم انزل ببطء.',
  'Pull your chest towards the rings with your elbows beside your body.':
    'اسحب صدرك نحو الحلقتين ومرفقاك بجانب جسمك.',
  'Pull your chest up and bring your shoulder blades together.': 'اسحب صدرك إلى أعلى وقرّب بين لوحي كتفيك.',
  'Pull your chest up while your legs stay where they are.': 'اسحب صدرك إلى أعلى وساقاك في مكانهما.',
  'Pull your chest up, then lower yourself slowly without letting your hips drop.':
    'اسحب صدرك إلى الأعلى، ثم انزل ببطء دون أن يهبط حوضك.',
  'Pull your elbow back, keeping the kettlebell close to your body.':
    'اسحب مرفقك إلى الخلف والوزن قريب من جسمك.',
  'Pull your elbow down to your side.': 'اسحب مرفقك إلى أسفل نحو جانبك.',
  'Pull your elbows back and squeeze your shoulder blades together, then let your arms straighten slowly.':
    'اسحب مرفقيك إلى الخلف وضم لوحي كتفيك، ثم أعد يديك ببطء.',
  'Pull your elbows back beside your body, squeeze your shoulder blades together and return slowly.':
    'اسحب مرفقيك إلى الخلف بجانب جسمك وضم لوحي كتفيك، ثم أعد المقبضين ببطء.',
  'Pull your elbows back close to your sides, squeeze your shoulder blades together and return under control.':
    'اسحب مرفقيك إلى الخلف قريبين من جانبيك وضم لوحي كتفيك، وأعد المقبضين بتحكم.',
  'Pull your elbows back towards your pockets, then lower the dumbbells slowly.':
    'اسحب مرفقيك إلى الخلف نحو جيبيك، ثم أنزل الدمبلين ببطء.',
  'Pull your elbows back, squeeze your shoulder blades together and let the handles return slowly.':
    'اسحب مرفقيك إلى الخلف وضم لوحي كتفيك، ثم أعِد المقبضين ببطء.',
  'Pull your elbows back, squeeze your shoulder blades together and lower the dumbbells under control.':
    'اسحب مرفقيك إلى الخلف وضم لوحي كتفيك، وأنزل الدمبلين بتحكم.',
  'Pull your elbows back, squeeze your shoulder blades together and return under control.':
    'اسحب مرفقيك إلى الخلف وضم لوحي كتفيك، وارجع بتحكم.',
  'Pull your elbows down and back, squeeze your shoulder blades together and return under control.':
    'اسحب مرفقيك إلى أسفل وإلى الخلف وضم لوحي كتفيك، ثم أعِد المقبضين بتحكم.',
  'Pull your elbows down beside your body, then let the handles rise under control.':
    'اسحب مرفقيك إلى أسفل بجانب جسمك، واترك المقبضين يرتفعان بتحكم.',
  'Pull your elbows down until your chin reaches the bar, then lower yourself slowly.':
    'اسحب مرفقيك إلى الأسفل حتى يصل ذقنك إلى العقلة، ثم انزل ببطء.',
  'Pull your elbows up and out to shoulder height.': 'اسحب مرفقيك إلى أعلى وإلى الخارج حتى مستوى كتفيك.',
  'Pull your elbows up to shoulder height, then rotate your forearms upwards.':
    'اسحب مرفقيك إلى مستوى كتفيك، ثم أدر ساعديك إلى أعلى.',
  'Pull your toes back towards you without bending your knee.': 'اسحب مشط قدمك نحوك دون أن تثني ركبتك.',
  'Pull your heels back towards you.': 'اسحب كعبيك نحوك مجددًا.',
  'Pull your hips towards the bar while your back stays level.': 'اسحب حوضك نحو العقلة وظهرك أفقي.',
  'Pull your knees towards your chest, letting the ball roll with you.':
    'اسحب ركبتيك نحو صدرك والكرة تتدحرج معك.',
  'Use your hamstrings to pull yourself back up, with a light push from your hands if you need it.':
    'استخدم العضلات نفسها لترجع إلى أعلى، بدفعة خفيفة من يديك عند الحاجة.',
  'Pull yourself back with your abs. Learn the movement on your knees first.':
    'اسحب جسمك إلى الخلف بعضلات بطنك. أتقن الحركة على ركبتيك أولًا.',
  'Pull yourself towards one hand while the other arm straightens along the bar.':
    'اسحب جسمك نحو إحدى يديك، والذراع الأخرى تستقيم على طول العقلة.',
  'Pull yourself up towards one hand.': 'اسحب جسمك إلى أعلى نحو إحدى يديك.',
  'Hold the bar and pull yourself up until your chin is over it.':
    'أمسك العقلة واسحب جسمك إلى أعلى حتى يتجاوزها ذقنك.',
  'Pulling on your neck, or moving only your elbow towards the knee.':
    'سحب الرقبة باليد، أو تحريك المرفق وحده نحو الركبة.',
  'Pulling your head forward, or swinging instead of using your abs.':
    'شد الرأس إلى الأمام، أو التأرجح بدل استخدام عضلات البطن.',
  'Pulling up only to chin height, then struggling to finish.':
    'السحب حتى مستوى الذقن فقط، ثم إكمال الحركة بصعوبة.',
  'Pulling the band to your chest with your elbows low.': 'السحب إلى الصدر بمرفقين منخفضين.',
  'Pulling with bent arms, which can injure your biceps.': 'السحب بذراعين مثنيتين، وهذا قد يؤذي البايسبس.',
  'Pulling with bent arms.': 'السحب بذراعين مثنيتين.',
  'Pulling with both arms, as in an ordinary pull-up.': 'السحب بكلتا الذراعين كالعقلة العادية.',
  'Pulling with your arms only.': 'السحب بالذراعين فقط.',
  'Pulling with your arms.': 'السحب بالذراعين.',
  'Pulling with the hand while the elbow stays still.': 'السحب باليد وحدها والمرفق ثابت.',
  'Pulling with your arms before your legs push, rounding your back at the start, or sliding forward too fast.':
    'السحب بالذراعين قبل دفع الساقين، أو تقويس الظهر في بداية السحب، أو العودة إلى الأمام بسرعة.',
  'Pulling yourself up with your arms.': 'رفع الجسم كله بالذراعين.',
  'Move up and down a little, keeping your back straight.': 'ارتفع وانزل بحركات صغيرة وظهرك مستقيم.',
  'Push a little further until your shoulder blades spread apart, and hold for 2 seconds.':
    'ادفع الحائط أكثر قليلًا حتى يتباعد لوحا كتفيك، واثبت ثانيتين.',
  'Push with the lower hand and pull with the upper one to raise your legs, keeping your body close to the pole.':
    'ادفع باليد السفلى واسحب بالعليا لترفع ساقيك، وجسمك قريب من العمود.',
  'Push the pad back slowly until your body is upright and no further, then return under control.':
    'ادفع المسند إلى الخلف ببطء حتى يستقيم جسمك، لا أكثر، ثم ارجع بتحكم.',
  'Push yourself back to the middle and change sides.': 'ادفع الأرض لترجع إلى الوسط، ثم بدّل الجانب.',
  'Push back to the middle and switch sides.': 'ادفع بقدمك لتعود إلى الوسط ثم بدّل الجانب.',
  'Push back up onto your palms with your body in one line.':
    'ادفع جسمك إلى أعلى لتستند إلى كفيك مجددًا، وجسمك على خط واحد.',
  'Push back up with your hips still high and the ball steady.':
    'ادفع جسمك إلى أعلى وحوضك ما زال مرتفعًا والكرة ثابتة.',
  'Push back up with your shoulders only, and repeat slowly.': 'ادفع جسمك إلى أعلى بكتفيك فقط، وكرر ببطء.',
  'Push back up. Finish your reps on one leg, then switch.':
    'ادفع بالساق نفسها وارتفع مجددًا. أكمل تكرارات إحدى الساقين ثم بدّل.',
  'Push back up. The more you bend your knees, the easier it gets.':
    'ادفع جسمك إلى أعلى. كلما ثنيت ركبتيك أكثر كان التمرين أسهل.',
  'Push the handles down until your arms are straight, then let the handles rise under control.':
    'ادفع المقبضين إلى أسفل حتى تستقيم ذراعاك، واتركهما يرتفعان بتحكم.',
  'Press your hands down until your hips and legs leave the floor.':
    'ادفع بيديك إلى أسفل حتى يرتفع حوضك وساقاك عن الأرض.',
  'Push down on the rings, keep your shoulders away from your ears and hold.':
    'ادفع بيديك إلى أسفل وكتفاك بعيدتان عن أذنيك، واثبت.',
  'Push the handles forward and down until your arms are straight.':
    'ادفع المقبضين إلى الأمام وإلى أسفل حتى تستقيم ذراعاك.',
  'Push the plate forward until your arms are straight, squeezing it all the way.':
    'ادفع القرص إلى الأمام حتى تستقيم ذراعاك، وأنت تضغطه بين كفيك طوال الوقت.',
  'Push into the floor until your arm straightens and your chest lifts.':
    'ادفع الأرض حتى تستقيم ذراعك ويرتفع صدرك.',
  'Push the tyre over and keep your feet out of its way.': 'ادفع الإطار حتى ينقلب، وأبعد قدميك عنه.',
  'Push off sideways and land on the other leg.': 'ادفع الأرض واقفز جانبًا واهبط على الساق الأخرى.',
  'Push one leg back and up with the knee bent, and squeeze your glute.':
    'ارفع ساقًا إلى الخلف وإلى أعلى وركبتها مثنية، وشد مؤخرتك.',
  'Push the ball away as fast as you can, at a wall or to a partner.':
    'ادفع الكرة بأقصى سرعة نحو حائط أو إلى زميل.',
  'Push the band down until your arms are straight.': 'ادفع حبل المقاومة إلى أسفل حتى تستقيم ذراعاك.',
  'Push the bar back and up with straight arms.': 'ادفع البار إلى الخلف وإلى أعلى وذراعاك مفرودتان.',
  'Push down on the bar as you lift your knees.': 'ادفع العقلة إلى أسفل وأنت ترفع ركبتيك.',
  'Push the bar down until your arms are straight, then let it rise slowly to chest height.':
    'ادفع البار إلى أسفل حتى تستقيم ذراعاك، ثم أعده بتحكم إلى مستوى صدرك.',
  'Push the bar down with straight arms until your back is parallel to the floor.':
    'ادفع العقلة إلى أسفل بذراعين مفرودتين حتى يصبح ظهرك أفقيًا.',
  'Push the floor away and breathe normally.': 'ادفع الأرض بيديك وتنفّس كالمعتاد.',
  'Push the floor away and hold for a few seconds with good form.': 'ادفع الأرض واثبت بضع ثوانٍ بأداء صحيح.',
  'Press your forearm into the floor so that your shoulder stays away from your ear.':
    'ادفع الأرض بساعدك، وأبعد كتفك عن أذنك.',
  'Push the floor away and round your back upwards like a cat.': 'ادفع الأرض وقوّس ظهرك إلى أعلى كالقطة.',
  'Push the floor away and stand up with a flat back.': 'ادفع الأرض بقدميك وانهض وظهرك مستقيم.',
  'Push the floor away and stand up with the bar close to your legs.':
    'ادفع الأرض بقدميك وانهض والبار قريب من ساقيك.',
  'Push the floor away and straighten your hips fast.': 'ادفع الأرض وافرد جسمك بسرعة.',
  'Push the floor away until you stand tall, keeping your knees in line with your toes.':
    'ادفع الأرض بقدميك حتى تقف مستقيمًا، وركبتاك باتجاه أصابع قدميك.',
  "Push the floor away with your feet until you're standing tall.": 'ادفع الأرض بقدميك حتى تقف.',
  'Push the floor away until your upper back rises and your shoulder blades spread apart, and hold for 2 seconds.':
    'ادفع الأرض حتى يرتفع أعلى ظهرك ويتباعد لوحا كتفيك، واثبت ثانيتين.',
  'Push the floor away with your feet, keeping your back flat.': 'ادفع الأرض بقدميك، وظهرك مستقيم.',
  'Push the floor away with short, strong steps.': 'ادفع الأرض بخطوات قصيرة قوية.',
  'Push the floor away with your feet, keeping the bar close to your legs.':
    'ادفع الأرض بقدميك والبار قريب من ساقيك.',
  'Keep your belly tight and push the floor away with your hands. Come down one leg at a time before you get tired.':
    'ادفع الأرض بيديك وشد بطنك، وأنزل ساقيك واحدة بعد الأخرى قبل أن تتعب.',
  'Push the floor away, keep your hips at shoulder height and hold.':
    'ادفع الأرض، وأبقِ حوضك على مستوى كتفيك واثبت.',
  'Push the floor away with your feet, keeping your shoulders over the bar.':
    'ادفع الأرض بقدميك وكتفاك فوق البار.',
  'Push the floor away with your hands.': 'ادفع الأرض بيديك.',
  'Push the handle down until your arm is straight.': 'ادفع المقبض إلى أسفل حتى تستقيم ذراعك.',
  'Push the handle down until your arms are straight.': 'ادفع المقبض إلى أسفل حتى تستقيم ذراعاك.',
  'Push the bar down until your arms are straight.': 'ادفع البار إلى أسفل حتى تستقيم ذراعاك.',
  'Push the handles away until your arms are straight.': 'ادفع المقبضين إلى الأمام حتى تستقيم ذراعاك.',
  'Push the handles down until your arms are straight.': 'ادفع المقبضين إلى أسفل حتى تستقيم ذراعاك.',
  'Push the handles until your arms are straight.': 'ادفع المقبضين حتى تستقيم ذراعاك.',
  'Push your leg back steadily until your thigh is in line with your body, without arching your back, then return slowly.':
    'ادفع ساقك إلى الخلف بتحكم حتى تصبح فخذك على امتداد جسمك دون أن تقوّس أسفل ظهرك، ثم أعدها ببطء.',
  'Push the other leg straight back from the hip and squeeze your glute.':
    'ادفع الساق الأخرى إلى الخلف بحركة من حوضك وشد مؤخرتك.',
  'Lean back slowly against the pad.': 'ادفع المسند بظهرك إلى الخلف ببطء.',
  'Push the platform away without fully straightening your knees.': 'ادفع المنصة دون أن تفرد ركبتيك تمامًا.',
  'Push the platform away with the balls of your feet, as far as you can.':
    'ادفع المنصة بمشطي قدميك إلى أقصى مدى.',
  'Push down into the platform and stand up, keeping the bar close to you.':
    'ادفع المنصة إلى أسفل بقدميك وانهض، والبار قريب منك.',
  'Push the platform away with the middle of your feet, then return under control.':
    'ادفع المنصة بمنتصف قدميك وارجع بتحكم.',
  'Push the rope down until your arms are straight.': 'ادفع الحبل إلى أسفل حتى تستقيم ذراعاك.',
  'Push off the bent leg to return to the middle. Finish one side, then switch.':
    'ادفع بالساق المثنية لترجع إلى المنتصف. أكمل تكرارات أحد الجانبين ثم بدّل.',
  'Push with the front leg and step straight into the next lunge.':
    'ادفع الأرض بالساق الأمامية وانتقل مباشرة إلى الخطوة التالية.',
  'Push with your front leg to stand up again, keeping your back straight.':
    'ادفع الأرض بساقك الأمامية لتقف مجددًا وظهرك مستقيم.',
  'Push with the front leg to stand up again, keeping your back straight. Then switch legs.':
    'ادفع الأرض بساقك الأمامية لتقف مجددًا وظهرك مستقيم. بدّل الساق.',
  'Push with the front leg to stand up, and switch legs.': 'ادفع الأرض بساقك الأمامية لتقف، وبدّل الساق.',
  'Push through the heel of your standing foot to get up. Finish your reps with one leg, then switch.':
    'ادفع الأرض بكعب القدم التي تقف عليها لتنهض. أكمل تكرارات أحد الجانبين ثم بدّل.',
  'Push through the other heel to lift your hips without letting them tilt, then lower them slowly.':
    'ادفع بكعب القدم الأخرى لترفع حوضك دون أن يميل، ثم أنزله ببطء.',
  'Push with your front heel to stand up again.': 'ادفع الأرض بكعب القدم الأمامية لتعود واقفًا.',
  'Push with your hands and feet and lift your body into an arch.':
    'ادفع بيديك وقدميك وارفع جسمك على شكل قوس.',
  'Push with your hands until your arms are straight.': 'ادفع بيديك حتى تستقيم ذراعاك.',
  'Push with your heel and lift your hips without tilting them.': 'ادفع بكعبك وارفع حوضك دون أن يميل.',
  'Push with your heel and stop just before your knee is straight.':
    'ادفع بكعبك وتوقف قبل أن تستقيم ركبتك تمامًا.',
  'Push your heels into the bench and lift your hips until your body is straight from your shoulders to your knees.':
    'اضغط بكعبيك على المقعد وارفع حوضك حتى يستقيم جسمك من كتفيك إلى ركبتيك.',
  'Push with your heels and stand up until the bar is behind your thighs.':
    'ادفع الأرض بكعبيك وانهض حتى يصل البار إلى خلف فخذيك.',
  'Push with your heels and stop just before your knees are straight.':
    'ادفع المنصة بكعبيك وتوقف قبل أن تستقيم ركبتاك تمامًا.',
  'Push through your heels and raise your hips until your body is in one line from knees to shoulders.':
    'ادفع بكعبيك وارفع حوضك حتى يصبح جسمك على خط واحد من ركبتيك إلى كتفيك.',
  'Push with your heels until your hips are level with your knees and shoulders, then lower your hips slowly.':
    'ادفع بكعبيك حتى يستقيم جسمك من كتفيك إلى ركبتيك، ثم أنزل حوضك ببطء.',
  'Push with your heels and raise your hips until your torso is parallel to the floor, then squeeze your glutes.':
    'ادفع بكعبيك وارفع حوضك حتى يوازي جذعك الأرض، ثم شد مؤخرتك.',
  'Push until your arms are straight, then come down under control the way you went up.':
    'ادفع جسمك إلى أعلى حتى تستقيم ذراعاك، ثم انزل بتحكم على المسار نفسه.',
  'Stand up and swing your back leg forward into the next step.':
    'انهض وانقل ساقك الخلفية إلى الأمام لتبدأ بها الخطوة التالية مباشرة.',
  'Push up and find your balance again before the next rep.':
    'ادفع جسمك إلى أعلى وثبّت توازنك قبل التكرار التالي.',
  'Push up, then lower yourself towards the other side.': 'ادفع جسمك إلى أعلى، ثم انزل نحو الجانب الآخر.',
  'Push yourself up and turn the rings fully out again before the next rep.':
    'ادفع جسمك إلى أعلى، ثم أدر الحلقتين مجددًا إلى الخارج تمامًا قبل التكرار التالي.',
  'Push yourself up and turn the rings slightly out at the top.':
    'ادفع جسمك إلى أعلى، وفي نهاية الدفع أدر الحلقتين قليلًا إلى الخارج.',
  'Push yourself up and turn the rings slightly outwards.':
    'ادفع جسمك إلى أعلى وأدر الحلقتين قليلًا إلى الخارج.',
  'From a complete stop, push the floor away until you stand.': 'من الثبات التام، ادفع الأرض بقدميك حتى تقف.',
  'Push up from your front foot without jumping off the other one, then step down slowly.':
    'اصعد بقوة الساق الأمامية دون أن تقفز بالأخرى، ثم انزل ببطء.',
  'Push through your front foot to step up, then step down slowly with your knee in line with your toes.':
    'اصعد بقوة الساق الأمامية، ثم انزل ببطء وركبتك باتجاه أصابع قدمك.',
  'Push through your front heel to come up, and change legs after the set.':
    'ادفع الأرض بكعب قدمك الأمامية لتنهض، وبدّل الساق بعد انتهاء المجموعة.',
  'Push up through your front heel, and change legs when you finish the set.':
    'ادفع الأرض بكعبك واصعد، وبدّل الساق عندما تكمل تكراراتك.',
  'Push through your heel to stand up, keeping your knee in line with your toes. Finish one side, then switch.':
    'ادفع الأرض بكعبك لترتفع، وركبتك في اتجاه أصابع قدمك، وبدّل الساق عندما تنتهي.',
  'Push through your heels to stand up, and squeeze your glutes at the top.':
    'ادفع الأرض بكعبيك لتنهض وشد مؤخرتك في نهاية الحركة.',
  'Keep your belly tight and push through your heels to stand up.':
    'ادفع الأرض بكعبيك لتنهض وبطنك ما زال مشدودًا.',
  'Push through your heels to stand up, keeping your knees in line with your toes.':
    'ادفع الأرض بكعبيك لترتفع، وركبتاك في اتجاه أصابع قدميك.',
  'Push your shoulders up and hold, then walk your hands away from the wall to come down.':
    'ادفع الأرض بيديك حتى تقترب كتفاك من أذنيك واثبت، ثم ابتعد بيديك عن الحائط خطوة خطوة لتنزل.',
  'Push up until your arms are straight, keeping your body in one line.':
    'ادفع جسمك إلى أعلى وهو على خط واحد حتى تستقيم ذراعاك.',
  'Push up until your arms are straight, with your abs and glutes tight.':
    'ادفع جسمك إلى أعلى حتى تستقيم ذراعاك، وبطنك ومؤخرتك مشدودان.',
  'Push up until your arms are straight, with your hips still high.':
    'ادفع جسمك إلى أعلى حتى تستقيم ذراعاك وحوضك ما زال مرتفعًا.',
  'Push up until your arms are straight.': 'ادفع جسمك إلى أعلى حتى تستقيم ذراعاك.',
  'Push up until your arms are straight. Be sure of your handstand first.':
    'ادفع جسمك إلى أعلى حتى تستقيم ذراعاك. أتقن الوقوف على اليدين أولًا.',
  'Push up until your arms are straight, keeping your feet off the floor.':
    'ادفع جسمك إلى أعلى حتى تستقيم ذراعاك دون أن تلمس قدماك الأرض.',
  'Push up while the band helps you rise.': 'ادفع جسمك إلى أعلى بمساعدة حبل المقاومة.',
  'Push yourself back up, keeping your body tight.': 'ادفع جسمك إلى أعلى وأبقِه مشدودًا.',
  'Push yourself up, staying close to the bar.': 'ارفع جسمك وهو قريب من البار.',
  'Push up without letting your hips drop.': 'ادفع جسمك إلى أعلى دون أن يهبط حوضك.',
  'Push up without letting your hips turn. Finish one side, then switch.':
    'ادفع جسمك إلى أعلى دون أن يلتف حوضك. أكمل تكرارات أحد الجانبين ثم بدّل.',
  'Push up without fully straightening your knees.': 'ادفع جسمك إلى أعلى دون أن تفرد ركبتيك تمامًا.',
  'Push yourself up without shrugging your shoulders.': 'ادفع جسمك إلى أعلى دون أن ترفع كتفيك نحو أذنيك.',
  'Push up without twisting your body, and change sides after the set.':
    'ادفع جسمك إلى أعلى دون أن يدور، وبدّل الجانب عندما تنتهي.',
  'Push up without twisting your body, and change hands after the set.':
    'ادفع جسمك إلى أعلى دون أن يلتف، وبدّل اليد عندما تنتهي.',
  'Push up, put your foot back and switch legs without twisting your hips.':
    'ادفع جسمك إلى أعلى وأرجع قدمك إلى الأرض، وبدّل الساق دون أن يدور حوضك.',
  'Push with your legs and bring your hips forward.': 'ادفع الأرض بساقيك وقدّم حوضك إلى الأمام.',
  'Push with your legs first, then lean back slightly and pull the handle to your lower chest, and return in the reverse order.':
    'ادفع بساقيك أولًا، ثم مِل بجسمك قليلًا إلى الخلف واسحب المقبض إلى أسفل صدرك، وارجع بالترتيب العكسي.',
  'Push with your legs first, then lean back, then pull the handle to your stomach.':
    'ادفع بساقيك أولًا، ثم مِل بجسمك إلى الخلف، وأخيرًا اسحب المقبض إلى بطنك.',
  'Push with the balls of your feet, then return slowly until you feel your calves stretch.':
    'ادفع بمشطي قدميك، ثم ارجع ببطء حتى تشعر بشد في السمانة.',
  'Push your elbows into the floor until your upper back lifts a little.':
    'اضغط بمرفقيك على الأرض حتى يرتفع أعلى ظهرك قليلًا.',
  'Push your hand forward until your arm is straight, then a little further by bringing your shoulder forward.':
    'ادفع يدك إلى الأمام حتى تستقيم ذراعك، ثم تابع الدفع قليلًا بكتفك.',
  'Push your hips back and lean forward as one leg rises behind you. Keep your hips level.':
    'أرجع حوضك إلى الخلف وانحنِ والساق الأخرى ترتفع خلفك، دون أن يميل حوضك إلى أحد الجانبين.',
  'Push your hips back and lean forward with a flat back until you feel a stretch in the backs of your thighs.':
    'ادفع حوضك إلى الخلف وانحنِ بظهر مستقيم حتى تشعر بشد في فخذيك من الخلف.',
  'Push your hips back and lean forward with a flat back until you feel a stretch in your hamstrings.':
    'أرجع حوضك إلى الخلف وانحنِ وظهرك مستقيم حتى تشعر بشد خلف فخذيك.',
  'Push your hips back and lean forward with a flat back, keeping your weight on your front leg.':
    'ادفع حوضك إلى الخلف وانحنِ إلى الأمام وظهرك مستقيم، وأبقِ وزنك على ساقك الأمامية.',
  'Push your hips back and lean forward with a flat back.':
    'أرجع حوضك إلى الخلف وانحنِ إلى الأمام وظهرك مستقيم.',
  'Push your hips back and go down slowly without rounding your back.':
    'أرجع حوضك إلى الخلف وانزل ببطء دون أن تقوّس ظهرك.',
  'Push your hips back and go down slowly.': 'أرجع حوضك إلى الخلف وانزل ببطء.',
  'Push your hips back and lower the kettlebell slowly.': 'أرجع حوضك إلى الخلف وأنزل الكيتلبل ببطء.',
  'Push your hips back and lower the bar close to your legs.':
    'أرجع حوضك إلى الخلف وأنزل البار قريبًا من ساقيك.',
  'Keep your back flat, push your hips back and lower the dumbbells close to your legs until you feel a stretch in the backs of your thighs.':
    'ادفع حوضك إلى الخلف وأنزل الدمبلين قرب ساقيك بظهر مستقيم، حتى تشعر بشد خلف فخذيك.',
  'Keep your back flat, push your hips back and slide the bar down your legs until you feel a stretch in the back of your thighs.':
    'ادفع حوضك إلى الخلف وأنزل البار ملاصقًا لساقيك وظهرك مستقيم، حتى تشعر بشد في فخذيك من الخلف.',
  'Push your hips back and squat down with your chest up.':
    'أرجع حوضك إلى الخلف وانزل إلى وضع القرفصاء وصدرك مرفوع.',
  'Hold the kettlebell with both hands, push your hips back and swing it between your legs.':
    'أمسك الكيتلبل بكلتا يديك، وأرجع حوضك إلى الخلف وأرجح الوزن بين ساقيك.',
  'Push your hips back and swing the kettlebell between your legs with a flat back.':
    'أرجع حوضك إلى الخلف وأرجح الكيتلبل بين ساقيك، وظهرك مستقيم.',
  'Push your hips back and swing your arms behind you.': 'أرجع حوضك إلى الخلف وأرجح ذراعيك خلفك.',
  'Push your hips back and take the handle in both hands.': 'أرجع حوضك إلى الخلف وأمسك المقبض بكلتا يديك.',
  'Push your hips back and lean forward while the other leg rises behind you.':
    'أرجع حوضك إلى الخلف وانحنِ إلى الأمام والساق الأخرى ترتفع خلفك.',
  'Push your hips back up and repeat smoothly.': 'أرجع حوضك إلى الخلف وإلى أعلى وكرر بسلاسة.',
  'Push your hips back and up to return to the start.':
    'أرجع حوضك إلى الخلف وإلى أعلى حتى تعود إلى وضع البداية.',
  'Keep your back flat and push your hips back until you feel a stretch in your hamstrings.':
    'أرجع حوضك إلى الخلف وظهرك مستقيم حتى تشعر بشد خلف فخذيك.',
  'Keep your back flat and push your hips back, then straighten up and squeeze your glutes.':
    'ادفع حوضك إلى الخلف وظهرك مستقيم، ثم قف مستقيمًا وشد مؤخرتك.',
  'Push your hips forward and stand up again.': 'ادفع حوضك إلى الأمام وانهض مجددًا.',
  'Push your hips forward fast and let the kettlebell rise with your arms straight.':
    'ادفع حوضك إلى الأمام بسرعة واترك الوزن يرتفع وذراعاك مفرودتان.',
  'Push your hips forward fast until the weight reaches chest height.':
    'ادفع حوضك إلى الأمام بسرعة حتى يصل الوزن إلى مستوى صدرك.',
  'Push your hips forward to stand up again.': 'ادفع حوضك إلى الأمام لتقف من جديد.',
  'Push your hips forward to stand up.': 'ادفع حوضك إلى الأمام لتقف.',
  'Push your knee forward over your toes, keeping your heel down.':
    'ادفع ركبتك إلى الأمام فوق أصابع قدمك، وكعبك على الأرض.',
  'Push your knee forward over your toes without lifting your heel.':
    'ادفع ركبتك إلى الأمام فوق أصابع قدمك دون أن يرتفع كعبك.',
  'Push your knees apart against the band.': 'افتح ركبتيك إلى الخارج مقاومًا شد الحبل.',
  'Push your knees apart as far as you can.': 'افتح ركبتيك إلى الخارج قدر استطاعتك.',
  'Push your knees out, tighten your belly and stand up with a flat back.':
    'افتح ركبتيك إلى الخارج وشد بطنك، وانهض وظهرك مستقيم.',
  'Push your palms together hard and hold for 10 to 20 seconds while you breathe.':
    'اضغط كفيك معًا بقوة أمام صدرك واثبت من ١٠ إلى ٢٠ ثانية وأنت تتنفس.',
  'Push your shoulders down and lift your hips and legs, keeping your legs straight.':
    'ادفع كتفيك إلى أسفل وارفع حوضك وساقيك مفرودتين.',
  'Push your shoulders down and lift your hips off the floor with a little help from your heels.':
    'ادفع كتفيك إلى أسفل وارفع حوضك عن الأرض بمساعدة بسيطة من كعبيك.',
  'Push your shoulders down, away from your ears, and straighten your elbows.':
    'ادفع كتفيك إلى أسفل بعيدًا عن أذنيك وافرد مرفقيك.',
  'Push your upper back towards the ceiling and hold, then return slowly.':
    'ادفع الجزء العلوي من ظهرك نحو السقف واثبت، ثم ارجع ببطء.',
  'Push yourself under the bar.': 'ادفع نفسك تحت البار.',
  'Letting your hands do most of the work.': 'الدفع بقوة باليدين.',
  'Pushing with your back leg.': 'الدفع بالساق الخلفية.',
  'Pushing with your legs without noticing.': 'الدفع بالساقين دون أن تنتبه.',
  'Pushing with your legs.': 'الدفع بالساقين.',
  'Put a band just above your knees and stand with your feet hip-width apart and your knees slightly bent.':
    'ضع حبل مقاومة فوق ركبتيك بقليل ثم قف وقدماك بعرض حوضك وركبتاك مثنيتان قليلًا.',
  'Put a cushion under your back knee until you can control the movement.':
    'ضع وسادة تحت ركبتك الخلفية إلى أن تتقن الحركة.',
  'Put a cushion where your head will come down, then kick or walk up into a handstand against the wall.':
    'ضع وسادة حيث سينزل رأسك، ثم اصعد إلى الوقوف على اليدين وظهرك أو بطنك إلى الحائط.',
  'Put a knee under the tyre as it rises, then turn your hands and push it over.':
    'عندما يرتفع الإطار ضع ركبتك تحته وأدر يديك لتدفعه.',
  "Put a steady bench or box behind you, at the height you squat down to. Take the bar off the rack on your upper back and step back until you're close to the box.":
    'ضع خلفك مقعدًا أو صندوقًا ثابتًا بالارتفاع الذي تريد النزول إليه في السكوات. احمل البار على أعلى ظهرك وتراجع حتى تقترب من الصندوق.',
  'Put less weight on your heels each time.': 'قلّل استنادك إلى كعبيك في كل مرة.',
  'Stand facing a wall with one foot forward and that heel on the floor.':
    'قف أمام حائط وقدّم إحدى قدميك وكعبها على الأرض.',
  'Put one hand on the floor and the other on the ball, and keep your body in one straight line.':
    'ضع يدًا على الأرض ويدًا على الكرة، واجعل جسمك خطًا مستقيمًا.',
  'Put something soft under your knee.': 'ضع شيئًا لينًا تحت ركبتك.',
  'Put the balls of your feet on the edge of a steady step, lean forward and rest your hands on something steady.':
    'ضع مشطي قدميك على حافة درجة ثابتة وانحنِ إلى الأمام وأسند يديك إلى شيء ثابت.',
  'Put the bar back on the floor and flatten your back again before the next rep.':
    'أرجع البار إلى الأرض وافرد ظهرك مجددًا قبل التكرار التالي.',
  'Put the belt around your hips, not your belly.': 'ضع الحزام على حوضك لا على بطنك.',
  'Stand on the platform with your feet shoulder-width apart and clip the belt to the machine.':
    'قف على المنصة وقدماك بعرض كتفيك، ثم اربط الحزام بالجهاز.',
  'Sit on the floor with the ball under one glute, and take some of your weight on your hands.':
    'اجلس على الأرض والكرة تحت جانب واحد من مؤخرتك، واستند إلى يديك لتخفف الضغط.',
  'Put the weight down before you get tired. If you carry it in one hand, switch hands.':
    'أنزل الوزن قبل أن تتعب. وإن كنت تحمله بيد واحدة فبدّل اليد.',
  'Put the weights down the way you picked them up.': 'أنزل الوزنين كما رفعتهما.',
  'Put one foot in the straps behind you, then take a step forward with the other.':
    'ضع إحدى قدميك خلفك في الحبال المعلقة، وقدّم الأخرى خطوة.',
  'Put your feet in the straps and get into a push-up position.':
    'ضع قدميك في حلقتي الحبال المعلقة واستند إلى يديك في وضع الضغط.',
  'Put your feet on a bench and your hands on the floor under your shoulders.':
    'ضع قدميك على مقعد ويديك على الأرض تحت كتفيك.',
  'Put your feet on a stability ball and your hands on the floor under your shoulders.':
    'ضع قدميك على كرة التوازن ويديك على الأرض تحت كتفيك.',
  'Put your feet on a stable bench or box and your hands on the floor, a little wider than your shoulders.':
    'ضع قدميك على مقعد أو صندوق ثابت، ويديك على الأرض متباعدتين أكثر قليلًا من عرض كتفيك.',
  "Put your hands on the floor and your feet on a steady bench or box, and raise your hips until they're above your shoulders.":
    'ضع قدميك على مقعد أو صندوق ثابت ويديك على الأرض، وارفع حوضك فوق كتفيك.',
  'Put one hand on the floor under your shoulder and keep your body in one straight line from head to heels.':
    'ضع يدًا واحدة على الأرض تحت كتفك وافرد جسمك على خط واحد من رأسك إلى كعبيك.',
  'Put your hands and feet on the floor and lift your hips high.':
    'ضع يديك وقدميك على الأرض وارفع حوضك عاليًا.',
  'Put your hands and feet on the floor and lift your hips until your body makes an upside-down V.':
    'ضع يديك وقدميك على الأرض وارفع حوضك حتى يصبح جسمك مثل الخيمة.',
  'Put your hands on a low bar and lean forward with a straight body.':
    'ضع يديك على بار منخفض، ومِل إلى الأمام وجسمك مستقيم.',
  'Put your hands behind you on a stability ball that rests against a wall, and stretch your legs out in front of you.':
    'ضع يديك على كرة توازن مسندة إلى حائط خلفك، وافرد ساقيك أمامك.',
  'Put your hands on a steady support behind you with your legs out in front.':
    'ضع يديك على شيء ثابت خلفك وساقاك أمامك.',
  'Put your hands on steady handles or dumbbells to go deeper, and straighten your body.':
    'ضع يديك على مقبضين أو دمبلين ثابتين لتنزل إلى عمق أكبر، وافرد جسمك.',
  'Put your hands on the ball and keep your body in one straight line.':
    'ضع يديك على الكرة وافرد جسمك على خط واحد.',
  'Put your hands behind you on the edge of a steady bench, with your legs out in front.':
    'ضع يديك على حافة مقعد ثابت خلفك وساقاك أمامك.',
  "Put your hands on the edge of something steady that can't slide, such as a bench, a table or a kitchen counter.":
    'ضع يديك على حافة شيء ثابت لا ينزلق، كمقعد أو طاولة أو رخامة المطبخ.',
  'Put your hands on the floor a little wider than your shoulders and keep your body in one straight line from head to heels.':
    'ضع يديك على الأرض والمسافة بينهما أوسع قليلًا من عرض كتفيك، وافرد جسمك على خط واحد من رأسك إلى كعبيك.',
  'Put your hands on the floor and step or jump your feet back into a push-up position.':
    'ضع يديك على الأرض، وأرجع قدميك بخطوة أو بقفزة إلى وضع الضغط.',
  'Put your hands on the floor and your feet on the wall behind you at hip height or higher.':
    'ضع يديك على الأرض وقدميك على الحائط خلفك على ارتفاع حوضك أو أعلى.',
  'Put your hands on the floor, shoulder-width apart, in front of a wall.':
    'قف أمام حائط، ثم ضع يديك على الأرض بعرض كتفيك.',
  'Put your hands on the floor under your shoulders and keep your body in one straight line from head to heels.':
    'ضع يديك على الأرض تحت كتفيك وافرد جسمك على خط واحد من رأسك إلى كعبيك.',
  'Put your hands on the sled posts with straight arms and lean forward.':
    'ضع يديك على عمودي الزلاجة وذراعاك مفرودتان وجسمك مائل إلى الأمام.',
  'Put your hands on your hips and push your hips back.': 'ضع يديك على خصرك وأرجع حوضك إلى الخلف.',
  'Put your hands on your shoulders and turn your upper body from side to side.':
    'ضع يديك على كتفيك وأدر جذعك من جانب إلى آخر.',
  'Lower your head to the floor as soon as your chin starts to stick out.':
    'أنزل رأسك فور أن يبرز ذقنك إلى الأمام.',
  'Put your palms on a wall and lean towards it with your body in one line.':
    'أسند كفيك إلى حائط واتكئ عليه وجسمك على خط مستقيم.',
  'Put your palms together in front of your chest with your fingers pointing up.':
    'ضم كفيك أمام صدرك وأصابعك إلى أعلى.',
  'Put your shoulders under the pads and the balls of your feet on the edge of the platform, knees almost straight.':
    'ضع كتفيك تحت المساند ومشطي قدميك على حافة المنصة، وركبتاك شبه مفرودتين.',
  'Put your whole foot on each step and stay upright, with only a light touch on the rails.':
    'ضع قدمك كاملة على كل درجة وجسمك مستقيم، ويداك تلمسان المقبضين لمسًا خفيفًا.',
  'Put your whole foot on the box and step up.': 'ضع قدمك كلها على الصندوق واصعد عليه.',
  'Land with both feet fully on the box.': 'اهبط بكامل قدميك على الصندوق.',
  'Raise both legs together until they point at the ceiling.': 'ارفع ساقيك معًا حتى تتجها إلى السقف.',
  'Raise one arm and bend your elbow so that your hand drops behind your head.':
    'ارفع ذراعًا واثنِها حتى تنزل يدك خلف رأسك.',
  'Let go of the seat, raise that arm overhead and bend it so the hand drops behind your neck.':
    'اترك الكرسي وارفع الذراع التي كانت تمسكه فوق رأسك، واثنِها حتى تنزل يدك خلف رقبتك.',
  'Raise the band in front of you to shoulder height with nearly straight arms.':
    'ارفع حبل المقاومة أمامك إلى مستوى كتفيك وذراعاك شبه مفرودتين.',
  'Raise the bar in front of you to shoulder height with nearly straight arms.':
    'ارفع البار أمامك إلى مستوى كتفيك وذراعاك شبه مفرودتين.',
  'Raise the bar forward and up over your head, with nearly straight arms.':
    'ارفع البار أمامك وذراعاك شبه مفرودتين حتى يصبح فوق رأسك.',
  'Raise the bar to your chest and lower it slowly until your arms are straight.':
    'ارفع البار إلى صدرك، ثم أنزله ببطء حتى تستقيم ذراعاك.',
  'Raise the dumbbell out to the side to shoulder height, with your elbow slightly bent.':
    'ارفع الدمبل إلى الجانب حتى مستوى كتفك، ومرفقك مثني قليلًا.',
  'Lift your thumb towards the ceiling, moving only your wrist.': 'ارفع إبهامك نحو السقف بحركة الرسغ وحده.',
  'Raise the dumbbells in front of you to shoulder height with nearly straight arms.':
    'ارفع الدمبلين أمامك إلى مستوى كتفيك وذراعاك شبه مفرودتين.',
  'Raise the dumbbells forward and up over your head, with nearly straight arms.':
    'ارفع الدمبلين أمامك وذراعاك شبه مفرودتين حتى يصبحا فوق رأسك.',
  'Raise the dumbbells out to the sides to shoulder height, with your elbows slightly bent.':
    'ارفع الدمبلين إلى الجانبين حتى مستوى كتفيك ومرفقاك مثنيان قليلًا.',
  'Raise the dumbbells to the sides up to shoulder height, then bring your arms to the front.':
    'ارفع الدمبلين إلى الجانبين حتى مستوى كتفيك، ثم حرّك ذراعيك إلى الأمام.',
  'Raise the dumbbells to your shoulders without turning your hands, then lower them slowly.':
    'ارفع الدمبلين إلى كتفيك دون أن تدير يديك، وأنزلهما ببطء.',
  'Lift your thumbs towards the ceiling, moving only your wrists.':
    'ارفع إبهاميك نحو السقف بحركة الرسغين وحدهما.',
  'Lower the seat if the handles start below your shoulders.':
    'أنزل المقعد إن كان المقبضان يبدآن من تحت كتفيك.',
  'Raise the weight in front of you to shoulder height with nearly straight arms.':
    'ارفع الوزن أمامك إلى مستوى كتفيك وذراعاك شبه مفرودتين.',
  'Raise the weight overhead, straighten your elbow fully and keep your shoulder steady.':
    'ارفع الوزن فوق رأسك وافرد مرفقك تمامًا وثبّت كتفك.',
  'Raise your arm out to the side to shoulder height with a slight bend in the elbow, and lower it under control.':
    'ارفع ذراعك إلى الجانب حتى مستوى كتفك، ومرفقك مثني قليلًا، وأنزلها بتحكم.',
  "With your elbow slightly bent, raise your arm out to the side until it's at shoulder height.":
    'ارفع ذراعك إلى الجانب حتى مستوى كتفك، ومرفقك مثني قليلًا.',
  'Raise your arm out to the side to shoulder height, with your elbow slightly bent.':
    'ارفع ذراعك إلى الجانب حتى مستوى كتفك، ومرفقك مثني قليلًا.',
  'Raise your arms forward to shoulder height with your elbows slightly bent, then lower them slowly without leaning back.':
    'ارفع ذراعيك إلى الأمام حتى مستوى كتفيك ومرفقاك مثنيان قليلًا، وأنزلهما ببطء دون أن تميل إلى الخلف.',
  'Raise your arms forward to shoulder height, then lower them slowly.':
    'ارفع ذراعيك إلى الأمام حتى مستوى كتفيك، ثم أنزلهما ببطء.',
  'With your thumbs up, raise your arms diagonally, between front and side, to shoulder height or lower.':
    'ارفع ذراعيك في اتجاه بين الأمام والجانب، إلى مستوى كتفيك أو أقل، وإبهاماك إلى أعلى.',
  'Raise your arms out to the sides and clap overhead.': 'ارفع ذراعيك إلى الجانبين وصفّق فوق رأسك.',
  'Raise your arms out to the sides to shoulder height, with your elbows slightly bent.':
    'ارفع ذراعيك إلى الجانبين حتى مستوى كتفيك ومرفقاك مثنيان قليلًا.',
  "Raise your arms out to the sides until they're at shoulder height, then lower them slowly.":
    'ارفع ذراعيك إلى الجانبين حتى مستوى كتفيك، ثم أنزلهما ببطء.',
  "Raise your arms out to the sides until they're at shoulder height.":
    'ارفع ذراعيك إلى الجانبين حتى مستوى كتفيك.',
  "Resting on your upper back, raise your body in one straight line until it's almost vertical.":
    'استند إلى أعلى ظهرك وارفع جسمك مستقيمًا حتى يكاد يصبح عموديًا.',
  'Raise your body in one line, parallel to the floor, with your legs together.':
    'ارفع جسمك حتى يصير خطًا أفقيًا واحدًا وساقاك مضمومتان.',
  'Raise your body sideways with your legs straight and wide apart.':
    'ارفع جسمك جانبًا وساقاك مفرودتان ومتباعدتان.',
  "Raise your body until it's parallel to the floor, keeping your arms straight.":
    'ارفع جسمك حتى يوازي الأرض، وذراعاك مفرودتان.',
  'Raise your elbows to shoulder height and lower them slowly.': 'ارفع مرفقيك إلى مستوى كتفيك وأنزلهما ببطء.',
  'Raise your feet until your toes touch the bar, then lower them under control.':
    'ارفع قدميك حتى تلمس أصابعهما العقلة، ثم أنزلهما بتحكم.',
  'Lift your hips and legs, with your legs straight and wide apart.':
    'ارفع حوضك وساقيك إلى أعلى، والساقان مفرودتان ومتباعدتان.',
  'Raise your hips to shoulder height with straight arms.': 'ارفع حوضك إلى مستوى كتفيك وذراعاك مفرودتان.',
  'Raise your hips until you rest on your upper back.': 'ارفع حوضك حتى تستند إلى أعلى ظهرك.',
  'Raise your hips until your body is in one line from shoulders to knees, squeeze your glutes for a moment, then lower your hips.':
    'ارفع حوضك حتى يصبح جسمك على خط واحد من كتفيك إلى ركبتيك، وشد مؤخرتك لحظة، ثم أنزل حوضك.',
  'Raise your hips until your body is one straight line, and hold while you breathe.':
    'ارفع حوضك حتى يصبح جسمك خطًا واحدًا، واثبت وأنت تتنفس.',
  'Raise your hips, squeeze your glutes for a moment and come down under control.':
    'ارفع حوضك وشد مؤخرتك لحظة، ثم أنزل حوضك بتحكم.',
  'Pull with your shoulders and raise your knees until they touch your elbows.':
    'اسحب بكتفيك وارفع ركبتيك حتى تلمسا مرفقيك.',
  'Raise your knees and turn them towards one shoulder.': 'ارفع ركبتيك وأدرهما نحو إحدى كتفيك.',
  'Raise your knees towards your chest and curl your pelvis up a little, then lower your legs slowly.':
    'ارفع ركبتيك نحو صدرك وارفع معهما حوضك قليلًا، ثم أنزلهما ببطء.',
  'Raise your knees towards your chest, then lower them slowly without swinging.':
    'ارفع ركبتيك نحو صدرك، ثم أنزلهما ببطء دون تأرجح.',
  "Raise your legs behind you until they're in line with your back, and squeeze your glutes.":
    'ارفع ساقيك خلفك حتى تصبحا على امتداد ظهرك، وشد مؤخرتك.',
  'Bend your knees and raise them with your abs until your hips curl up.':
    'اثنِ ركبتيك وارفعهما بعضلات بطنك حتى يرتفع حوضك نحو صدرك.',
  'Raise your legs with your abs until your hips curl up.': 'ارفع ساقيك بعضلات بطنك حتى يرتفع حوضك نحو صدرك.',
  'Keep your legs straight and use your abs to raise them until your hips curl up.':
    'ارفع ساقيك مفرودتين بعضلات بطنك حتى يرتفع حوضك نحو صدرك.',
  'Raise your legs to hip height or higher without swinging, then lower them slowly.':
    'ارفع ساقيك إلى مستوى حوضك أو أعلى دون تأرجح، ثم أنزلهما ببطء.',
  'Raise your legs, then lower them slowly and stop before your back lifts off the floor.':
    'ارفع ساقيك، ثم أنزلهما ببطء إلى الحد الذي يبقى فيه أسفل ظهرك ملاصقًا للأرض.',
  'Raise your legs, then use your abs to lift your hips off the floor.':
    'ارفع ساقيك، ثم ارفع حوضك عن الأرض بعضلات بطنك.',
  'Raise your shoulders towards your ears, pause and lower them slowly, without rolling them or swinging.':
    'ارفع كتفيك نحو أذنيك واثبت لحظة وأنزلهما ببطء، دون أن تديرهما أو تتأرجح.',
  'Keep your arm straight and raise it until it points almost to the ceiling.':
    'ارفع ذراعك مفرودة حتى تكاد تتجه إلى السقف.',
  'Raise your straight arms out to the sides to shoulder height and hold.':
    'ارفع ذراعيك مفرودتين إلى الجانبين حتى مستوى كتفيك واثبت.',
  'Keep your arms straight and raise them up and out into a Y.':
    'ارفع ذراعيك مفرودتين إلى أعلى وإلى الخارج على شكل حرف Y.',
  'Raising your elbows above your shoulders.': 'رفع المرفقين أعلى من الكتفين.',
  'Reach both arms overhead, then return and switch legs.':
    'ارفع ذراعيك فوق رأسك، ثم عُد إلى الوقوف وبدّل الساق.',
  'Reach forward again and come down slowly.': 'مُدّ ذراعيك إلى الأمام مجددًا وانزل ببطء.',
  'Reach one arm and the opposite leg out in line with your body, and pause.':
    'مُدّ ذراعًا والساق المقابلة حتى تصبحا على امتداد جسمك، واثبت لحظة.',
  'Reach one arm and the opposite leg out in line with your body.':
    'مُدّ ذراعًا والساق المقابلة على امتداد جسمك.',
  'Reach one arm forward and the opposite leg back, and hold for a moment.':
    'مُدّ ذراعًا إلى الأمام والساق المقابلة إلى الخلف، واثبت لحظة.',
  'Reach one arm forward and up to head height.': 'مُدّ ذراعًا إلى الأمام وإلى أعلى حتى مستوى رأسك.',
  'Reach one hand slowly forward, then out to the side.': 'مُدّ إحدى يديك ببطء إلى الأمام، ثم إلى الجانب.',
  'Reach sideways and touch one heel.': 'مِل بجذعك إلى أحد الجانبين والمس الكعب القريب.',
  'Reach up without arching your back.': 'مُدّ ذراعيك إلى أعلى دون أن تثني ظهرك إلى الخلف.',
  'Reach your arms forward slowly until you feel your abs working.':
    'مُدّ ذراعيك إلى الأمام ببطء حتى تشعر بعضلات بطنك تعمل بقوة.',
  'Reach your free foot forward, tap the floor lightly and bring it back.':
    'مُدّ القدم الأخرى إلى الأمام والمس بها الأرض بخفة، ثم أعدها.',
  'Reach your hand higher until your shoulder blade lifts off the floor.':
    'مُدّ يدك نحو السقف حتى يرتفع لوح كتفك عن الأرض.',
  'Reach your top arm overhead until you feel a stretch all along that side.':
    'مُدّ ذراعك العليا فوق رأسك حتى تشعر بشد في جانبك كله.',
  'Reaching too far with your hands.': 'خطوات اليدين أوسع من اللازم.',
  'Relax and let your head return gently.': 'استرخِ واترك رأسك يعود برفق.',
  'Relax and repeat.': 'استرخِ وكرر.',
  'Relax your thigh fully. Do all your reps with one leg, then switch.':
    'اترك فخذك ترتخي تمامًا. أكمل تكرارات إحدى الساقين ثم بدّل.',
  'Let your foot relax slowly. Finish one side, then switch.':
    'أرخِ قدمك ببطء. أكمل تكرارات إحدى القدمين ثم انتقل إلى الأخرى.',
  'Relax your fingers and keep your forearm still.': 'أصابعك مرتخية وساعدك ثابت.',
  'Relaxing at the bottom.': 'الارتخاء في أسفل الحركة.',
  'Relaxing during the pause.': 'الارتخاء أثناء التوقف.',
  'Release the lock, lower the platform slowly and press it up without fully straightening your knees.':
    'افتح القفل وأنزل المنصة ببطء، ثم ادفعها دون أن تفرد ركبتيك تمامًا.',
  'Release the lock, squat down with your chest up as if sitting between your knees, and stand up under control.':
    'افتح قفل الجهاز وانزل وصدرك مرفوع كأنك تجلس بين ركبتيك، ثم انهض بتحكم.',
  'Release the lock, squat down under control and push yourself back up through the middle of your feet.':
    'افتح قفل الأمان وانزل بتحكم، ثم ادفع بمنتصف قدميك لتصعد.',
  'Release the locks, go down under control until your thighs are nearly parallel with the platform, and push up without straightening your knees suddenly.':
    'افتح الأقفال وانزل بتحكم حتى تكاد فخذاك توازيان المنصة، ثم ادفع المنصة دون أن تفرد ركبتيك بعنف.',
  'Take the weight with your legs, release the safety locks, then lower the platform under control until your knees are bent to about 90 degrees.':
    'احمل الوزن بساقيك أولًا ثم افتح قفل الأمان، وأنزل المنصة بتحكم حتى تقترب ركبتاك من ٩٠ درجة.',
  'Repeat slowly, then change arms.': 'كرر ببطء، ثم بدّل الذراع.',
  'Hold on to something at first. Repeat five times and change legs.':
    'كرر ٥ مرات ثم بدّل الساق. واستند في البداية إلى شيء ثابت.',
  'Repeat slowly 8 to 10 times.': 'كرر ببطء من ٨ إلى ١٠ مرات.',
  'Repeat slowly, then change sides.': 'كرر ببطء، ثم بدّل الجانب.',
  'Repeat smoothly with a relaxed neck.': 'كرر بسلاسة ورقبتك مسترخية.',
  'Repeat smoothly, without sudden movements.': 'كرر بسلاسة، دون حركات مفاجئة.',
  'Rest a light bar on your upper back, your hands far apart as for a snatch.':
    'ضع بارًا خفيفًا على أعلى ظهرك، ويداك متباعدتان كما في السناتش.',
  "Rest at the edge of the pool whenever you're out of breath.":
    'استرح عند حافة المسبح كلما احتجت إلى التقاط أنفاسك.',
  'Rest on your forearms and toes with your elbows under your shoulders and your legs straight.':
    'استند إلى ساعديك وأطراف أصابع قدميك، ومرفقاك تحت كتفيك وساقاك مفرودتان.',
  'Rest one hand and the same-side knee on a bench with your back flat and almost parallel to the floor, and hold the dumbbell in the other hand.':
    'أسند يدك وركبتك من الجانب نفسه إلى مقعد، وظهرك مستقيم وشبه أفقي، وأمسك الدمبل باليد الأخرى.',
  'Rest one heel on a steady chair in front of you, with that knee almost straight.':
    'ضع كعبك على كرسي ثابت أمامك وركبتك شبه مفرودة.',
  'Rest one shin across a bench, or on the floor in front of you.':
    'اثنِ إحدى ساقيك وضعها بالعرض على مقعد، أو على الأرض أمامك.',
  'Rest the backs of your arms on the wall with your elbows bent, and slide them up as far as is comfortable.':
    'اثنِ مرفقيك وألصق ذراعيك بالحائط خلفك، ثم مرّرهما عليه إلى أعلى بقدر ما يريحك.',
  'Rest the backs of your upper arms on the sloped pad, holding the handles with your palms facing each other.':
    'أسند أعلى ذراعيك إلى المسند المائل وأمسك المقبضين وكفّاك متقابلتان.',
  'Rest the backs of your upper arms on the sloped pad, holding the handles.':
    'أسند أعلى ذراعيك من الخلف إلى المسند المائل وأمسك المقبضين.',
  'Rest the bar on the front of your shoulders with your feet under your hips and your belly tight.':
    'ضع البار على مقدمة كتفيك وقدماك تحت حوضك، وبطنك مشدود.',
  'Rest the bar on the front of your shoulders with your feet under your hips.':
    'ضع البار على مقدمة كتفيك وقدماك تحت حوضك.',
  'Rest the bar on your shoulders with a pad on each side of your neck, hold the handles, lift the bar off the rack and take two steps back.':
    'ضع البار على كتفيك والمساند على جانبي رقبتك، وأمسك المقبضين وارفع البار عن الحامل وارجع خطوتين.',
  'Rest the bar on your upper back, with your hands far apart as for a snatch and your feet under your hips.':
    'ضع البار على أعلى ظهرك، ويداك متباعدتان كما في السناتش وقدماك تحت حوضك.',
  'Rest the bar on your upper back with your feet slightly forward, and turn the bar to free it from the hooks.':
    'ضع البار على أعلى ظهرك وقدماك إلى الأمام قليلًا، وأدر البار لتحرّره من الخطافين.',
  'Rest the bar on your upper back, not your neck, and take two steps back from the rack.':
    'ضع البار على أعلى ظهرك لا على رقبتك، وارجع خطوتين عن الحامل.',
  'Rest the bar on your upper back, tighten your belly and take two steps back from the rack.':
    'ضع البار على أعلى ظهرك، وشد بطنك وارجع خطوتين عن الحامل.',
  'Rest the kettlebells on your forearms and keep your wrists straight.':
    'أسند الوزنين إلى ساعديك ورسغاك مستقيمان.',
  'Rest until your breathing settles, then repeat.': 'استرح حتى يهدأ تنفّسك، ثم كرر.',
  'Rest well, then change hands.': 'استرح جيدًا، ثم بدّل اليد.',
  "Stand with your front foot on the middle of the band and your back foot on a bench, holding the band's ends.":
    'قف وقدمك الأمامية على منتصف حبل المقاومة والخلفية على مقعد، وأمسك طرفي الحبل.',
  "Lean against the machine with your knee in line with the point where the machine's arm turns, and the pad behind your leg, just above the heel.":
    'أسند جسمك إلى الجهاز وركبتك عند محور دورانه، والمسند خلف ساقك فوق الكعب مباشرة.',
  'Rest your chest on the machine with your hip in line with the point where its arm turns, hold the handles and put one foot on the pad.':
    'أسند صدرك إلى الجهاز وأمسك المقبضين، واجعل حوضك عند محور دوران ذراع الجهاز، ثم ضع قدمًا على المسند.',
  'Rest your forearm on a door frame, elbow at shoulder height.':
    'ضع ساعدك على إطار الباب ومرفقك على مستوى كتفك.',
  'Rest your forearm on a table with your hand over the edge and your thumb up, using no weight or a very light dumbbell.':
    'أسند ساعدك إلى طاولة ويدك خارج حافتها وإبهامك إلى أعلى، دون وزن أو بدمبل خفيف جدًا.',
  'Rest your forearm on a table with your wrist over the edge, palm down, using no weight or a very light dumbbell.':
    'أسند ساعدك إلى طاولة ورسغك خارج حافتها وكفك إلى أسفل، دون وزن أو بدمبل خفيف جدًا.',
  'Rest your forearm on a table with your wrist over the edge, palm up, using no weight or a very light dumbbell.':
    'أسند ساعدك إلى طاولة ورسغك خارج حافتها وكفك إلى أعلى، دون وزن أو بدمبل خفيف جدًا.',
  'Rest your forearms and your back on the pads of the machine and let your legs hang.':
    'أسند ساعديك وظهرك إلى مساند الجهاز واترك ساقيك تتدليان.',
  'Sit with your feet on the middle of the band and hold both ends with your palms down. Rest your forearms on your thighs, with your hands past your knees.':
    'اجلس وقدماك على منتصف حبل المقاومة، وأمسك طرفيه. أسند ساعديك إلى فخذيك ويداك أمام ركبتيك وكفّاك إلى أسفل.',
  'Sit with your feet on the middle of the band. Hold both ends and rest your forearms on your thighs, with your palms up and your hands past your knees.':
    'اجلس وقدماك على منتصف حبل المقاومة، وأمسك طرفيه. أسند ساعديك إلى فخذيك ويداك أمام ركبتيك وكفّاك إلى أعلى.',
  'Rest your hands lightly on the rails, without leaning on them.':
    'أسند يديك برفق إلى المقبضين، دون أن تتكئ عليهما.',
  'Rest your head and shoulders on the floor.': 'أرِح رأسك وكتفيك على الأرض.',
  'Rest your knees on your upper arms and lean forward slowly.':
    'أسند ركبتيك إلى أعلى ذراعيك ومِلْ بجسمك إلى الأمام ببطء.',
  'Rest your shoulders and upper back on a stability ball with your hips lifted, holding a dumbbell in each hand.':
    'أسند كتفيك وأعلى ظهرك إلى كرة التوازن وارفع حوضك، وفي كل يد دمبل.',
  'Rest your shoulders and upper back on a stability ball with your hips lifted, holding a dumbbell in one hand with your palm facing in.':
    'أسند كتفيك وأعلى ظهرك إلى كرة التوازن وارفع حوضك، وأمسك دمبلًا بيد واحدة وكفك إلى الداخل.',
  'Rest your shoulders and upper back on a stability ball with your hips lifted, holding a dumbbell in one hand.':
    'أمسك دمبلًا بيد واحدة، وأسند كتفيك وأعلى ظهرك إلى كرة التوازن وارفع حوضك.',
  'Rest your shoulders and upper back on a stability ball with your hips lifted, holding the bar.':
    'أمسك البار، ثم أسند كتفيك وأعلى ظهرك إلى كرة التوازن وارفع حوضك.',
  'Rest your upper back on a bench with the weight on your hips and your knees bent.':
    'أسند أعلى ظهرك إلى مقعد والوزن على حوضك وركبتاك مثنيتان.',
  'Rest your upper back on a stability ball and hold a dumbbell above your chest with both hands.':
    'أسند أعلى ظهرك إلى كرة التوازن وأمسك دمبلًا بكلتا يديك فوق صدرك.',
  'Resting the bar on your neck.': 'وضع البار على الرقبة.',
  'Resting your chin on the bar.': 'إسناد الذقن إلى العقلة.',
  'Bring your arms back along the same arc without touching the floor.':
    'ارجع على المسار نفسه دون أن تلمس يداك الأرض.',
  'Return slowly, then pull with the other arm.': 'أعد يدك ببطء، ثم اسحب بالذراع الأخرى.',
  'Put your hand and foot down again and change sides without dropping your hips.':
    'ارجع وبدّل الجانب دون أن يهبط حوضك.',
  'Return and change sides without letting your hips turn.': 'ارجع وبدّل الجانب دون أن يدور حوضك.',
  'Bring your arm and leg back down and change sides without twisting your hips.':
    'ارجع وبدّل الجانب دون أن يدور حوضك.',
  'Go back in the opposite order: first your arms, then your body, then your knees.':
    'ارجع بالترتيب العكسي: الذراعان، ثم الجذع، ثم الركبتان.',
  'On every rep, put the bar back on the floor and let it stop.':
    'في كل تكرار، أرجع البار إلى الأرض ودعه يتوقف تمامًا.',
  'Take about 3 seconds to return. Finish your reps with one foot, then switch.':
    'أرجع قدمك في ٣ ثوانٍ تقريبًا. أكمل تكرارات إحدى القدمين ثم بدّل.',
  'Return slowly along the same arc.': 'ارجع ببطء على المسار نفسه.',
  'Return slowly along the same path, and change arms after the set.':
    'ارجع ببطء على المسار نفسه. أكمل تكراراتك وبدّل الذراع.',
  'Return slowly along the same path.': 'ارجع ببطء على المسار نفسه.',
  'Return slowly and repeat on the other side.': 'ارجع ببطء وكرر على الجانب الآخر.',
  'Return slowly and repeat.': 'أعد قدمك ببطء وكرر.',
  'Slide your leg back slowly, then switch legs.': 'ارجع ببطء وبدّل الساق.',
  'Let your hands rise slowly to face height without bending your elbows.':
    'دع يديك ترتفعان ببطء إلى مستوى وجهك دون أن تثني مرفقيك.',
  'Bring your hands back slowly to the sides of your chest.': 'أرجع يديك ببطء إلى جانبي صدرك.',
  'Return slowly until your arm is straight, and change arms after the set.':
    'ارجع ببطء حتى تستقيم ذراعك، وبدّل الذراع عندما تنتهي.',
  'Return slowly until your arm is straight, without rocking.':
    'أرجع المقبض ببطء حتى تستقيم ذراعك، دون أن يتأرجح جسمك.',
  'Return slowly until your arms are overhead.': 'ارجع ببطء حتى تصبح ذراعاك فوق رأسك.',
  'Return slowly until your arms are straight, without rounding your back.':
    'أعد المقبض ببطء حتى تستقيم ذراعاك، دون أن تقوّس ظهرك.',
  'Return slowly until your arms are straight, keeping your chest against the pad.':
    'ارجع ببطء حتى تستقيم ذراعاك، وصدرك على المسند.',
  'Let the handles go back slowly until your arms are straight, keeping your chest up.':
    'أعد المقبضين ببطء حتى تستقيم ذراعاك، وصدرك ما زال مرفوعًا.',
  'Return slowly until your arms are straight, keeping your elbows at the same height all the way.':
    'ارجع ببطء حتى تستقيم ذراعاك، ومرفقاك على الارتفاع نفسه.',
  'Return slowly until your arms are straight, without rocking.':
    'أعد يديك ببطء حتى تستقيم ذراعاك، دون أن يتأرجح جسمك.',
  'Let the handle rise slowly until your arm is straight, without swinging your body.':
    'أرجع المقبض ببطء حتى تستقيم ذراعك، دون أن تؤرجح جسمك.',
  'Let the handles rise slowly until your arms are straight, without swinging your body.':
    'أرجع المقبضين ببطء حتى تستقيم ذراعاك، دون أن تؤرجح جسمك.',
  'Let the rope return slowly until your arms are straight.': 'أعد الحبل ببطء حتى تستقيم ذراعاك.',
  'Let your arm rise slowly until you feel a stretch in your back, and change arms after the set.':
    'أعد المقبض ببطء حتى تشعر بشد في ظهرك، وبدّل الذراع عندما تكمل تكراراتك.',
  'Let the handles come back slowly until your elbows are level with your chest.':
    'أنزل المقبضين ببطء حتى يصبح مرفقاك على مستوى صدرك.',
  'Return slowly until your hands are above your head.': 'أرجع يديك ببطء حتى تصبحا فوق رأسك.',
  'Let the handles come back slowly until your hands are beside your chest, keeping your shoulder blades against the pad.':
    'أعد المقبضين ببطء حتى تصبح يداك بجانب صدرك، ولوحا كتفيك على المسند.',
  'Let the handles come back slowly until your hands are beside your chest.':
    'أعد المقبضين ببطء حتى تصبح يداك بجانب صدرك.',
  'Let your arms go back slowly until you feel a comfortable stretch in your sides.':
    'أعد ذراعيك إلى أعلى ببطء حتى تشعر بشد مريح في جانبيك.',
  'Let your arms straighten slowly, staying in the squat.': 'افرد ذراعيك ببطء مع البقاء في وضع القرفصاء.',
  'Return slowly, keeping your hips still. Change sides after the set.':
    'ارجع ببطء وحوضك ثابت، وبدّل الجانب عندما تكمل تكراراتك.',
  'Return slowly, keeping your hips still.': 'ارجع ببطء وحوضك ثابت.',
  'Lower the handle slowly, keeping your back against the pad.': 'أنزل المقبض ببطء وظهرك ملاصق للمسند.',
  'Return slowly with your back straight and your shoulders down.': 'ارجع ببطء وظهرك مستقيم وكتفاك إلى أسفل.',
  'Return slowly, keeping your body in one line.': 'ارجع ببطء وجسمك ما زال مستقيمًا.',
  'Let the handles come back slowly, with your chest up and your abs tight.':
    'أعد المقبضين ببطء وصدرك مرفوع وبطنك مشدود.',
  'Lower your hand slowly, keeping your elbow close to your head, and change arms after the set.':
    'أنزل يدك ببطء خلف رأسك ومرفقك قريب منه، وبدّل الذراع عندما تكمل تكراراتك.',
  'Return slowly, keeping your elbows at the same height.': 'ارجع ببطء ومرفقاك على الارتفاع نفسه.',
  'Slowly bend your elbows again, with your upper arms close to your head.':
    'اثنِ مرفقيك ببطء مجددًا وهما قريبان من رأسك.',
  'Bend your arms again slowly, keeping your elbows in place.': 'اثنِ مرفقيك ببطء وهما في مكانهما.',
  'Return slowly with your hips facing forward, and change sides when you finish the set.':
    'ارجع ببطء وحوضك متجه إلى الأمام، وبدّل الجانب عندما تكمل تكراراتك.',
  'Lower the dumbbell slowly with your hips still up, and change sides after the set.':
    'أنزل الدمبل ببطء وحوضك مرفوع، وبدّل الجانب عندما تكمل تكراراتك.',
  'Return slowly without arching your back, and change arms after your last rep.':
    'ارجع ببطء دون أن ينثني ظهرك إلى الخلف، وبدّل الذراع عندما تكمل تكراراتك.',
  'Return slowly with your shoulders away from your ears.': 'ارجع ببطء وكتفاك بعيدتان عن أذنيك.',
  'Let your arms straighten slowly, keeping your shoulders down.': 'ارجع ببطء وكتفاك إلى أسفل.',
  'Bend your arms again slowly without letting your elbows drop.':
    'اثنِ ذراعيك ببطء مجددًا دون أن يهبط مرفقاك.',
  'Straighten your arms slowly without moving your back.': 'افرد ذراعيك ببطء دون أن يتحرك ظهرك.',
  'Return slowly without pulling with your arms.': 'ارجع ببطء دون أن تسحب بذراعيك.',
  'Return slowly, and change arms after your reps.': 'ارجع ببطء، وبدّل الذراع عندما تنتهي.',
  'Go back slowly, and change legs after the set.': 'ارجع ببطء، وبدّل الساق عندما تنتهي.',
  'Return slowly, and change sides after eight reps.': 'ارجع ببطء، وبدّل الجانب بعد ٨ تكرارات.',
  'Return slowly, and change sides after the set.': 'ارجع ببطء، وبدّل الجانب عندما تنتهي.',
  'Return slowly, and stop before the weights touch.': 'ارجع ببطء، وتوقف قبل أن تتلامس الأوزان.',
  'Return slowly, moving only your forearms.': 'ارجع ببطء ولا تحرّك غير ساعديك.',
  'Return slowly, then change legs.': 'أعِد ساقك ببطء، ثم انتقل إلى الأخرى.',
  'Return slowly, then change sides.': 'ارجع ببطء، ثم بدّل الجانب.',
  'Bring your hands slowly back to the start.': 'أعِد يديك ببطء إلى مكانهما.',
  'Return slowly. Finish one side, then switch.': 'أرجع يدك ببطء. أكمل تكرارات أحد الجانبين ثم بدّل.',
  'Return the bar gently to the safety arms.': 'أرجع البار إلى حواجز الأمان بهدوء.',
  'Return the bar to the safety arms and let it settle for a second before the next rep.':
    'أرجع البار إلى الحواجز ودعه يستقر لمدة ثانية قبل التكرار التالي.',
  'Return the bar to the rack or floor under control.': 'أرجع البار إلى الحامل أو الأرض بتحكم.',
  'Stand up straight again slowly, then switch legs.': 'ارجع إلى الوقوف ببطء، ثم بدّل الساق.',
  'Pull yourself back up to the bar in one controlled movement.':
    'اسحب جسمك مجددًا إلى العقلة في حركة واحدة وبتحكم.',
  'Bring your head back to the middle and tilt it to the other side.':
    'ارجع إلى المنتصف ثم انتقل إلى الجانب الآخر.',
  'Return to the middle and repeat on the other side, keeping the ball still.':
    'ارجع إلى المنتصف وكرر على الجانب الآخر والكرة ثابتة.',
  'Return to the middle and repeat on the other side, slowly and without bouncing.':
    'ارجع إلى المنتصف وكرر على الجانب الآخر، ببطء ودون اندفاع.',
  'Return to the middle and repeat on the other side.': 'ارجع إلى المنتصف وكرر على الجانب الآخر.',
  'Return to the middle under control, and change sides when you finish the set.':
    'ارجع إلى المنتصف بتحكم، وبدّل الجانب عندما تنتهي.',
  'Return to the middle, and change legs after your reps.': 'ارجع إلى المنتصف. أكمل تكراراتك وبدّل الساق.',
  'Return under control and switch legs.': 'ارجع بتحكم وبدّل الساق.',
  'Return under control until you lean slightly forward.': 'ارجع بتحكم حتى تميل قليلًا إلى الأمام.',
  'Rise only as far as is comfortable for your back.': 'ارتفع بقدر ما يريح ظهرك فقط.',
  'Rise onto the ball of your foot and hold for two seconds.': 'ارتفع على مشط قدمك واثبت ثانيتين.',
  'Rise onto your toes and let your knees move forward, keeping your body in one line from knees to shoulders.':
    'ارتفع على أطراف أصابع قدميك واترك ركبتيك تتقدمان، وجسمك على خط واحد من ركبتيك إلى كتفيك.',
  'Rise onto your toes as high as you can and hold for a moment.':
    'ارتفع على أصابع قدميك قدر استطاعتك واثبت لحظة.',
  'Rise onto your toes as high as you can, pause, then lower your heels slowly.':
    'ارتفع على أطراف أصابع قدميك قدر استطاعتك، واثبت لحظة وانزل ببطء.',
  'Rise onto your toes as high as you can.': 'ارتفع على أطراف أصابع قدميك قدر استطاعتك.',
  'Rise onto your toes with both feet, then shift your weight to one foot.':
    'ارتفع على مشطي قدميك وانقل وزنك إلى قدم واحدة.',
  'Rising a little during the pause.': 'الارتفاع قليلًا قبل انتهاء التوقف في الأسفل.',
  'Rock back and repeat slowly, then switch feet.': 'ارجع وكرر ببطء، ثم بدّل القدم.',
  'Rock back slowly and repeat, then change legs.': 'ارجع ببطء وكرر، ثم بدّل الساق.',
  'Rock back slowly. Repeat ten times, then change legs.': 'ارجع ببطء وكرر ١٠ مرات ثم بدّل الساق.',
  'Rock forward and repeat, then switch sides.': 'عُد بجسمك إلى الأمام وكرر، ثم بدّل الجانب.',
  'Rock your body a little until the arm swings by itself in small circles.':
    'حرّك جسمك قليلًا حتى تتأرجح ذراعك من تلقاء نفسها في دوائر صغيرة.',
  'Rock your body back and forth slowly over a short distance.':
    'حرّك جسمك ببطء إلى الخلف والأمام مسافة قصيرة.',
  'Move your hips back slowly until you feel a stretch in your inner thighs.':
    'أرجع حوضك إلى الخلف ببطء حتى تشعر بشد في باطن فخذيك.',
  'Rock your hips back until you feel a mild stretch in your inner thigh.':
    'أرجع حوضك إلى الخلف حتى تشعر بشد خفيف في باطن فخذك.',
  'Rocking back onto your heels too early.': 'انتقال وزن جسمك إلى الكعبين مبكرًا.',
  'Rocking forward to get up.': 'الاندفاع إلى الأمام للنهوض.',
  'Rocking with the legs only.': 'الأرجحة بالساقين فقط.',
  'Roll onto your front again and repeat on the other side.':
    'انقلب على بطنك من جديد، وكرر على الجانب الآخر.',
  'Roll down slowly as your hands come back.': 'انزل ببطء ويداك ترجعان إلى كتفيك.',
  'Roll down slowly.': 'أنزل ظهرك إلى الأرض ببطء، فقرة بعد فقرة.',
  'Roll the wheel forward only as far as you can with a flat back, then pull yourself back with your abs.':
    'ادفع العجلة إلى الأمام ما دام ظهرك مستقيمًا، ثم اسحبها إلى الخلف بعضلات بطنك.',
  'Roll the bar forward slowly, only as far as you can keep your back steady.':
    'دحرج البار إلى الأمام ببطء، إلى الحد الذي يبقى فيه ظهرك ثابتًا.',
  'Roll forward, open your legs into a V and lean towards the floor.':
    'تدحرج إلى الأمام وافتح ساقيك على شكل حرف V وانحنِ نحو الأرض.',
  'Roll your pelvis back until your lower back rounds a little, then keep rocking gently back and forth.':
    'أمِل حوضك إلى الخلف حتى ينحني أسفل ظهرك قليلًا، ثم واصل تحريك حوضك برفق إلى الأمام والخلف.',
  'Roll the stone up to your chest and tighten your belly.': 'احتضن الحجر وارفعه إلى صدرك، وشد بطنك.',
  'Roll slowly back and forth for about a minute, and pause on tight spots.':
    'تحرّك ببطء ذهابًا وإيابًا لمدة دقيقة تقريبًا، وتوقف قليلًا عند المواضع المشدودة.',
  'Roll slowly back and forth for about a minute.': 'تحرّك ببطء ذهابًا وإيابًا لمدة دقيقة تقريبًا.',
  'Turn the stick hand over hand until the weight has come all the way up.':
    'لُفّ العصا بيديك بالتناوب حتى يرتفع الوزن.',
  'Roll up a towel and lie on it lengthwise, from your head to your lower back, with your knees bent.':
    'لُفّ منشفة واستلقِ عليها بالطول، من رأسك إلى أسفل ظهرك، وركبتاك مثنيتان.',
  'Roll up to sitting bit by bit, without pulling on your neck.':
    'ارفع جذعك تدريجيًا حتى تصبح جالسًا، دون أن تشد رقبتك.',
  'Roll up to sitting while your hands reach past your knees.': 'ارتفع حتى تجلس ويداك تتجاوزان ركبتيك.',
  'Keep your chin near your chest and roll your head in a half circle from your right shoulder to your left.':
    'حرّك رأسك في نصف دائرة من كتفك اليمنى إلى اليسرى، وذقنك قريب من صدرك.',
  "Roll your hips to one side until they're close to the floor.":
    'أدر حوضك إلى أحد الجانبين حتى يقترب من الأرض.',
  'Roll your pelvis forward until you sit tall.': 'أمِل حوضك إلى الأمام حتى تجلس مستقيمًا.',
  'Roll your shoulders backwards in big, slow circles.': 'أدر كتفيك إلى الخلف في دوائر كبيرة بطيئة.',
  'Roll your wrists and shoulders over the bar and straighten your arms.':
    'أدر رسغيك وانقل كتفيك إلى ما فوق العقلة، ثم افرد ذراعيك.',
  'Roll your wrists in slow, full circles.': 'أدر رسغيك في دوائر كاملة بطيئة.',
  "Rolling your body towards the arm that's pulling.": 'التفاف الجسم نحو الذراع التي تسحب.',
  'Letting your chest turn towards the floor.': 'التفاف الصدر نحو الأرض.',
  'Rolling your shoulders, bending your elbows to pull, or pushing your head forward.':
    'تدوير الكتفين، أو ثني المرفقين للسحب، أو مد الرأس إلى الأمام.',
  'Letting your body turn towards the floor.': 'دوران الجسم نحو الأرض.',
  'Rolling your hips or leaning to lift your leg higher.': 'تدوير الحوض أو الميل لرفع الساق أكثر.',
  'Turn your forearm outwards, away from your stomach, without moving your elbow.':
    'أدر ساعدك بعيدًا عن بطنك، ومرفقك ثابت.',
  'Turn your forearm in towards your stomach without moving your elbow.':
    'أدر ساعدك إلى الداخل نحو بطنك، ومرفقك ثابت.',
  'Rotate your forearm up without letting your elbow leave your side.':
    'أدر ساعدك إلى أعلى دون أن يبتعد مرفقك عن جانبك.',
  'Keep your elbow still and rotate your forearm upwards.': 'أدر ساعدك إلى أعلى ومرفقك ثابت.',
  'Round your back slowly and let your head hang.': 'قوّس ظهرك إلى أعلى ببطء واترك رأسك يتدلى.',
  'Rounding your back and dropping your head.': 'تقويس الظهر وخفض الرأس.',
  'Rounding your back and letting your head hang.': 'تقويس الظهر وترك الرأس يتدلى.',
  'Rounding your back at the start.': 'تقويس الظهر في البداية.',
  'Rounding your back to reach the floor.': 'تقويس الظهر للوصول إلى الأرض.',
  'Rounding your back as you lift from the floor.': 'تقويس الظهر عند الرفع من الأرض.',
  'Rounding your back.': 'تقويس الظهر.',
  'Rounding the upper back.': 'تقوّس أعلى الظهر.',
  'Rounding your whole back.': 'تقويس الظهر كله.',
  'Rounding your back to go lower.': 'تقويس الظهر للنزول أكثر.',
  'Rounding your back to reach the bar.': 'تقويس الظهر للوصول إلى البار.',
  'Rounding your back to get the bar to the floor.': 'تقويس الظهر كي يصل البار إلى الأرض.',
  'Pull one dumbbell to your hip without turning your body.': 'اسحب دمبلًا إلى خصرك دون أن يدور جسمك.',
  'Pull the kettlebell to your waist while your hips stay level.':
    'اسحب الوزن بيد واحدة إلى خصرك، وحوضك مستوٍ.',
  'Pull the band towards your upper chest with your elbows out wide.':
    'اسحب حبل المقاومة نحو أعلى صدرك ومرفقاك متجهان إلى الجانبين.',
  'Pull the bar to your stomach and bring your shoulder blades together.':
    'اسحب البار إلى بطنك وقرّب بين لوحي كتفيك.',
  'Pull the bar to your waist with your elbow close to your body.':
    'اسحب البار إلى خصرك، ومرفقك قريب من جسمك.',
  'Pull the bar towards the bench and bring your shoulder blades together.':
    'اسحب البار نحو المقعد وقرّب بين لوحي كتفيك.',
  'Pull the bar towards your upper chest with your elbows out wide.':
    'اسحب البار نحو أعلى صدرك ومرفقاك متجهان إلى الجانبين.',
  'Pull the dumbbell to your waist with your elbow close to your body.':
    'اسحب الدمبل إلى خصرك، ومرفقك قريب من جسمك.',
  'Pull the dumbbells to your stomach and bring your shoulder blades together.':
    'اسحب الدمبلين إلى بطنك وقرّب بين لوحي كتفيك.',
  'Pull the dumbbells towards your upper chest with your elbows out wide.':
    'اسحب الدمبلين نحو أعلى صدرك ومرفقاك متجهان إلى الجانبين.',
  'Pull the handles towards your upper chest with your elbows out wide.':
    'اسحب المقبضين نحو أعلى صدرك ومرفقاك متجهان إلى الجانبين.',
  'Pull the handles to your stomach with your elbows close to your body.':
    'اسحب المقبضين إلى بطنك ومرفقاك قريبان من جسمك.',
  'Pull the kettlebell to your waist with your elbow close to your body.':
    'اسحب الكيتلبل إلى خصرك، ومرفقك قريب من جسمك.',
  'Pull the rope towards your upper chest with your elbows out wide.':
    'اسحب الحبل نحو أعلى صدرك ومرفقاك متجهان إلى الجانبين.',
  'Run fast for the distance or time you planned.': 'اركض سريعًا طوال المسافة أو المدة التي حددتها.',
  'Run on the spot with very small, very quick steps.': 'اركض في مكانك بخطوات صغيرة وسريعة جدًا.',
  'Run to each point in order, and back to the start each time. All the points together make one lap.':
    'اركض إلى كل علامة بالترتيب، وارجع إلى البداية في كل مرة. العلامات الثلاث معًا جولة واحدة.',
  'Run to the far line and touch it with your foot or hand.': 'اركض إلى الخط الآخر والمسه بقدمك أو يدك.',
  'Run with short, light steps and an upright body.': 'اركض بخطوات قصيرة خفيفة وجسمك مستقيم.',
  'Running at full speed without a warm-up.': 'الركض بأقصى سرعة دون إحماء.',
  'Rushing on the way down.': 'التسرع في النزول.',
  'Keep some strength for the way down.': 'احتفظ ببعض قوتك للنزول.',
  'Say “stop” as soon as you feel a stretch in your inner thigh.': 'قل «كفى» فور شعورك بشد في باطن فخذك.',
  "Put the bench under the Smith bar so that the bar comes down to the middle of your chest, and set the safety stops so that you can't get stuck under the bar.":
    'ثبّت المقعد تحت بار السميث بحيث ينزل البار إلى منتصف صدرك، واضبط مساند الأمان كي لا تعلق تحت البار.',
  'Hook the bar back in place when you finish.': 'ثبّت البار على الخطافين جيدًا عندما تنتهي.',
  'Set an almost upright bench under the bar so that the bar passes just in front of your face, and put the safety stops at chin height.':
    'ضع مقعدًا شبه قائم تحت البار بحيث يمر البار أمام وجهك بقليل، واضبط مساند الأمان على مستوى ذقنك.',
  'Set the weight down under control, change hands and repeat.':
    'أنزل الوزن بتحكم، ثم احمله باليد الأخرى وكرر.',
  'Set the bar in the rack at belly height, take it in the bend of your elbows and link your fingers.':
    'ضع البار على الحامل بارتفاع بطنك، واحمله في ثنيتي مرفقيك وشبّك أصابعك.',
  'Set the bar in a rack at knee height or just below, and grip it with your back flat.':
    'ضع البار على الحامل على مستوى ركبتيك أو تحتهما بقليل، وأمسكه وظهرك مستقيم.',
  'Set the bar in the rack at upper-chest height, grip it slightly wider than your shoulders, lift it off and take a step back with your belly and glutes tight.':
    'ضع البار على الحامل على مستوى أعلى صدرك، وأمسكه بقبضة أوسع قليلًا من كتفيك، ثم ارفعه عن الحامل وارجع خطوة وبطنك ومؤخرتك مشدودان.',
  'Set the bar on steady blocks at or above your knees and take a wide grip.':
    'ضع البار على مكعبات ثابتة بحيث يكون على مستوى ركبتيك أو أعلى، وأمسكه بقبضة واسعة.',
  'Set the bench at 30 to 45 degrees and sit back against it with the dumbbells at your shoulders.':
    'اضبط المقعد على ميل من ٣٠ إلى ٤٥ درجة، واجلس وظهرك ملاصق له والدمبلان عند كتفيك.',
  'Set the bench to about 30 degrees and lie back with a light dumbbell in each hand above your upper chest, with your elbows slightly bent.':
    'اضبط المقعد على ميل ٣٠ درجة تقريبًا، واستلقِ وارفع دمبلين خفيفين فوق أعلى صدرك ومرفقاك مثنيان قليلًا.',
  'Set the bench to about 45 degrees and lie on it face down, with the dumbbells hanging below you.':
    'اضبط المقعد على ميل ٤٥ درجة تقريبًا، واستلقِ عليه وصدرك إلى أسفل والدمبلان متدليان تحتك.',
  'Set the bench to about 60 degrees and sit back with a dumbbell in each hand, your arms hanging straight down.':
    'اضبط المقعد على ميل ٦٠ درجة تقريبًا، واجلس وظهرك مسنود وذراعاك متدليتان، وفي كل يد دمبل.',
  'Set the cable at face height, take both ends of the rope and step back.':
    'اضبط الكيبل على مستوى وجهك وأمسك الحبل من طرفيه وارجع خطوة.',
  'Set the cambered bar on your upper back, hold its sides and wait until it stops swinging.':
    'ضع البار المقوّس على أعلى ظهرك وأمسكه من جانبيه، وانتظر حتى يتوقف عن التأرجح.',
  'Set the machine so that your knees are level with the point where its arm turns, and the pad rests just above your heels.':
    'اضبط الجهاز بحيث تكون ركبتاك عند محور دوران ذراعه، والمسند فوق كعبيك مباشرة.',
  'Set the machine so that your knees sit just behind the pad, hook your feet in place and start with your body upright.':
    'اضبط الجهاز بحيث تكون ركبتاك خلف المسند بقليل، وثبّت قدميك وابدأ وجذعك منتصب.',
  'Set the pad behind your upper back and the belt or cushion on your hips, with your feet placed so your shins are upright at the top.':
    'أسند أعلى ظهرك إلى المسند وضع الحزام أو الوسادة على حوضك، وثبّت قدميك بحيث تكون ساقاك عموديتين حين ترفع حوضك.',
  'Set the pad just below your hip bones, so your hips can move freely, and hook your heels under the foot pads.':
    'اضبط الوسادة تحت عظمتي حوضك بقليل ليتحرك حوضك بحرية، وثبّت كعبيك تحت مسندي القدمين.',
  'Set the pad so that it reaches your armpits, sit with your upper arms flat on it and hold the bar with your hands shoulder-width apart.':
    'اضبط المسند بحيث يصل إلى إبطيك، واجلس وذراعاك عليه من الكتف إلى المرفق، وأمسك البار بعرض كتفيك.',
  "Set the rack's safety arms at the height the bar reaches at the bottom of your squat, and take the bar on your upper back.":
    'اضبط حواجز الأمان على ارتفاع البار في أدنى نقطة من السكوات، وضَعِ البار على أعلى ظهرك.',
  'Set the plates on blocks so that the bar is at your knees or just below them.':
    'ضع الأقراص على مكعبات بحيث يكون البار عند ركبتيك أو تحتهما بقليل.',
  'Set the cable high, hold the bar at shoulder width, step back and lean forward a little with almost straight elbows.':
    'اضبط البكرة في الأعلى وأمسك البار بعرض كتفيك، ثم ارجع خطوة وانحنِ قليلًا إلى الأمام ومرفقاك شبه مفرودين.',
  'Set the cable low, face away from it and hold the bar or rope between your legs.':
    'اضبط البكرة في الأسفل ثم قف وظهرك إليها، وأمسك البار أو الحبل من بين ساقيك.',
  'Set the cables at chest height and face away from them with one foot forward and the handles beside your chest.':
    'اضبط البكرتين على ارتفاع صدرك ثم قف وظهرك إليهما وإحدى قدميك إلى الأمام، والمقبضان بجانب صدرك.',
  'Set the cables at shoulder height, take the left handle in your right hand and the right one in your left, and step back.':
    'اضبط البكرتين على مستوى كتفيك، وأمسك المقبض الأيسر بيدك اليمنى والأيمن بيدك اليسرى، وارجع خطوة.',
  'Set the cables low and stand between them with a handle in each hand and one foot forward, or work one arm at a time on a single cable.':
    'اضبط البكرتين في الأسفل وقف بينهما وإحدى قدميك إلى الأمام، وأمسك مقبضًا في كل يد. أو استخدم كيبلًا واحدًا وتمرّن بذراع ثم بالأخرى.',
  "Set the rack's safety arms at knee height or lower and rest the bar on them.":
    'اضبط حواجز حامل البار على مستوى ركبتيك أو أسفل منهما، وضَعِ البار عليها.',
  'Set the rings close to the floor and get into a push-up position on them, with your arms and body straight.':
    'أنزل الحلقتين حتى تقتربا من الأرض، واتخذ وضع الضغط ويداك عليهما وذراعاك مفرودتان وجسمك مستقيم.',
  'Set the safety arms a little below the lowest point the bar will reach, and take the bar from the rack onto the front of your shoulders, elbows high.':
    'ضع حواجز الأمان أخفض قليلًا من أدنى نقطة يصل إليها البار. ضع البار على مقدمة كتفيك ومرفقاك مرفوعان، ثم ارفعه عن الحامل.',
  'Set the safety arms a little below the lowest point the bar will reach.':
    'ضع حواجز الأمان أخفض قليلًا من أدنى نقطة يصل إليها البار.',
  'Set the safety arms just below where your chest is when you lie on the bench, or have someone beside you who can help.':
    'اضبط حواجز الأمان أخفض قليلًا من مستوى صدرك وأنت مستلقٍ على المقعد، أو اطلب من شخص أن يقف بجانبك ليساعدك.',
  'Set the safety bar on your shoulders, hold the handles and bend your knees slightly.':
    'ضع البار على كتفيك وأمسك المقبضين واثنِ ركبتيك قليلًا.',
  'Set the seat and chest pad so you can just reach the handles with straight arms.':
    'اضبط المقعد ومسند الصدر بحيث تصل إلى المقبضين وذراعاك مفرودتان.',
  'Set the seat so the handles are above your shoulders, put your thighs under the pad or your chest against the chest pad, and take the handles.':
    'اضبط المقعد بحيث يكون المقبضان أعلى من كتفيك، وثبّت فخذيك تحت المسند أو أسند صدرك إلى مسند الصدر، وأمسك المقبضين.',
  'Set the seat so that your knee stays slightly bent at the bottom of the pedal stroke, and hold the handles.':
    'اضبط المقعد بحيث تبقى ركبتك مثنية قليلًا في أسفل دورة الدواسة، وأمسك المقبضين.',
  "Set the seat so that your knees are level with the point where the machine's arm turns, and the pad rests just above your feet.":
    'اضبط المقعد بحيث تكون ركبتاك عند النقطة التي تدور حولها ذراع الجهاز، والمسند على ساقيك فوق القدمين مباشرة.',
  'Set the seat so the handles are level with your belly, then rest your chest on the pad and take hold of the handles.':
    'اضبط المقعد بحيث يكون المقبضان على مستوى بطنك، وأسند صدرك إلى المسند وأمسك المقبضين.',
  'Set the seat so the handles are level with your shoulders and rest your whole back on the pad.':
    'اضبط المقعد بحيث يكون المقبضان على مستوى كتفيك، وأسند ظهرك كله إلى المسند.',
  'Set the seat so the handles line up with the middle of your chest, and rest your back and head on the pad.':
    'اضبط المقعد بحيث يكون المقبضان على مستوى منتصف صدرك، وأسند ظهرك ورأسك.',
  'Set the seat so the handles start at your upper chest, and lean back against the pad.':
    'اضبط المقعد بحيث يبدأ المقبضان عند أعلى صدرك، وألصق ظهرك بالمسند.',
  "Set the seat so your upper arms rest on the pad and your elbows line up with the point where the machine's arm turns.":
    'اضبط المقعد بحيث يكون مرفقاك عند محور دوران الجهاز، وأعلى ذراعيك على المسند.',
  'Set the seat so your elbows are slightly below shoulder height, and rest your whole back on the pad.':
    'اضبط المقعد بحيث يكون مرفقاك أخفض قليلًا من كتفيك، وأسند ظهرك كله.',
  'Set the seat so that your knee stays slightly bent when the pedal is at its lowest.':
    'اضبط المقعد بحيث تبقى ركبتك مثنية قليلًا عندما تكون الدواسة في الأسفل.',
  'Set the seat so that your knees start bent at about 90 degrees and your whole back is supported.':
    'اضبط المقعد بحيث تكون ركبتاك في البداية بزاوية ٩٠ درجة تقريبًا وظهرك كله مسنود.',
  'Set the seat so the pads rest on the outside of your arms and your shoulders line up with the points where the machine turns.':
    'اضبط المقعد بحيث يكون المسندان على ذراعيك من الخارج، وكتفاك عند محوري دوران الجهاز.',
  "Set the seat so that your upper arms rest fully on the pad, with your elbows in line with the machine's pivot.":
    'اضبط المقعد بحيث يستند أعلى ذراعيك بالكامل إلى المسند، ويكون مرفقاك عند محور دوران الجهاز.',
  'Stand with your back and shoulders against the pads and your feet shoulder-width apart.':
    'أسند ظهرك وكتفيك إلى المساند وقدماك بعرض كتفيك.',
  'Set your feet wide, put one hand behind your back and go down slowly.':
    'باعد بين قدميك وضَعْ إحدى يديك خلف ظهرك، وانزل ببطء.',
  'Put one heel in front of you, on the floor or on something low, and keep that knee almost straight.':
    'ضع كعبك أمامك على الأرض أو على شيء منخفض، وركبتك شبه مفرودة.',
  'Take hold of the bar with your back flat and your hips a little lower than in a normal deadlift.':
    'أمسك البار وظهرك مستقيم، وأنزل حوضك أكثر قليلًا مما تفعل في الديدلفت المعتاد.',
  'Setting your hands so far from the wall that your feet slip off it.':
    'إبعاد اليدين عن الحائط حتى تنزلق القدمان عنه.',
  'Setting your feet in one line, so that you lose your balance, or carrying on when your knee hurts.':
    'وضع القدمين على خط واحد بحيث يختل توازنك، أو الاستمرار رغم ألم الركبة.',
  'Shift across to the other side without standing all the way up.':
    'انتقل إلى الجانب الآخر دون أن تستقيم تمامًا.',
  'Shift your hips back over your rear knee and straighten your front leg, with its heel down and its toes up.':
    'أرجع حوضك حتى يصبح فوق ركبتك الخلفية وافرد الساق الأمامية، وكعبها على الأرض وأصابع قدمها إلى أعلى.',
  'Shift your weight forward until your shoulders are above your hands, and hold.':
    'انقل وزنك إلى يديك حتى يصبح كتفاك فوقهما، واثبت.',
  'Shrugging your shoulders towards your ears.': 'رفع الكتفين نحو الأذنين.',
  'Shrugging your shoulders.': 'رفع الكتفين.',
  'Letting your shoulders rise to your ears, or swinging to lift more weight.':
    'رفع الكتفين نحو الأذنين أو التأرجح لرفع وزن أكبر.',
  'Go down into a full squat with your chest up.': 'انزل إلى وضع القرفصاء الكامل وصدرك مرفوع.',
  'Go down into a squat with your chest up and your heels on the floor.':
    'انزل إلى وضع القرفصاء وصدرك مرفوع وكعباك على الأرض.',
  'Go down into the deepest squat that is comfortable, keeping your heels on the floor.':
    'انزل إلى أعمق وضع قرفصاء يريحك وكعباك على الأرض.',
  'Go down slowly until you feel a stretch in the front of your hip, then stay there for two breaths.':
    'انزل ببطء حتى تشعر بشد في مقدمة الحوض، واثبت مدة نفسين.',
  'Dropping lower as you move from hand to hand.': 'هبوط الجسم أثناء الانتقال من يد إلى أخرى.',
  'Sit and lean back a little with a straight back and bent knees.':
    'اجلس ومِل بجسمك قليلًا إلى الخلف وظهرك مستقيم وركبتاك مثنيتان.',
  'Sit and take hold of the back of your thigh with your hand.': 'اجلس وأمسك فخذك من الخلف بيدك.',
  'Sit at the curl machine with your upper arms on the pad, holding the handles.':
    'اجلس على جهاز البايسبس وأسند أعلى ذراعيك إلى المسند، وأمسك المقبضين.',
  'Sit at the machine and hold the handles with your elbows bent behind you.':
    'اجلس على الجهاز وأمسك المقبضين ومرفقاك مثنيان خلفك.',
  'Sit at the machine with your arms against the pads, holding the handles.':
    'اجلس على الجهاز وذراعاك ملاصقتان للوسادتين من الداخل، وأمسك المقبضين.',
  'Sit at the pulldown with your thighs under the pad, holding the handle in one hand.':
    'أمسك المقبض بيد واحدة، ثم اجلس على جهاز السحب وثبّت فخذيك تحت المسند.',
  'Sit at the pulldown with your thighs under the pad, holding the bar with a wide grip.':
    'أمسك البار بيدين متباعدتين، ثم اجلس على جهاز السحب وثبّت فخذيك تحت المسند.',
  'Sit at the pulldown with your thighs under the pad, holding the handle with your palms facing each other.':
    'أمسك المقبض وكفّاك متقابلتان، ثم اجلس على جهاز السحب وثبّت فخذيك تحت المسند.',
  'Sit at the pulldown with your thighs under the pad, holding the handles with your palms facing each other.':
    'أمسك المقبضين وكفّاك متقابلتان، ثم اجلس على جهاز السحب وثبّت فخذيك تحت المسند.',
  'Sit at the pulldown with your thighs under the pad, holding the V-shaped handle.':
    'أمسك المقبض المثلث، ثم اجلس على جهاز السحب وثبّت فخذيك تحت المسند.',
  'Sit at the pulldown with your thighs under the pad, holding the bar.':
    'أمسك البار ثم اجلس على جهاز السحب وثبّت فخذيك تحت المسند.',
  'Sit at the pulldown with your thighs under the pad, holding the handles with a close grip.':
    'أمسك المقبضين بقبضة ضيقة، ثم اجلس على جهاز السحب وثبّت فخذيك تحت المسند.',
  'Sit at the pulldown with your thighs under the pad, holding the handles with a wide grip.':
    'أمسك المقبضين بقبضة واسعة، ثم اجلس على جهاز السحب وثبّت فخذيك تحت المسند.',
  'Sit at the pulldown with your thighs under the pad, holding the handles.':
    'أمسك المقبضين، ثم اجلس على جهاز السحب وثبّت فخذيك تحت المسند.',
  'Sit at the pulldown with your thighs under the pad, holding the rope.':
    'أمسك الحبل، ثم اجلس على جهاز السحب وثبّت فخذيك تحت المسند.',
  'Sit at the triceps machine with your upper arms on the pad, holding the handles.':
    'اجلس على الجهاز وأسند أعلى ذراعيك إلى المسند، وأمسك المقبضين.',
  'Hold your other leg out in front and sit back slowly until you touch the bench or box.':
    'أرجع حوضك إلى الخلف وانزل ببطء حتى تلمس المقعد أو الصندوق، والساق الأخرى أمامك.',
  'Sit back and bend your knees only halfway, keeping your chest up.':
    'أرجع حوضك إلى الخلف واثنِ ركبتيك إلى نصف العمق فقط، وصدرك مرفوع.',
  'Keep your chest up, sit back and bend your knees until your thighs are parallel to the floor.':
    'أرجع حوضك إلى الخلف واثنِ ركبتيك حتى توازي فخذاك الأرض، وصدرك مرفوع.',
  'Sit back and down as low as is comfortable, keeping your heels on the floor.':
    'أرجع حوضك إلى الخلف وانزل بقدر ما يريحك وكعباك على الأرض.',
  'Sit back gently towards your heels.': 'أنزل مؤخرتك برفق نحو كعبيك.',
  'Sit back on your heels and stretch your arms out in front of you on the floor.':
    'اجلس على كعبيك ومُدّ ذراعيك أمامك على الأرض.',
  'Sit back over one leg while the other stays straight.':
    'انقل وزنك إلى إحدى ساقيك وانزل عليها، والأخرى مفرودة.',
  'Sit back towards your heels, lower your chest and stretch your arms forward.':
    'أرجع حوضك نحو كعبيك وأنزل صدرك، وذراعاك ممدودتان أمامك.',
  'Sit down and lift one foot off the floor.': 'اجلس وارفع قدمًا عن الأرض.',
  'Sit down as if onto a chair, chest up, then stand up under control.':
    'انزل كأنك تجلس على كرسي وصدرك مرفوع، ثم انهض بتحكم.',
  'Squat down as if sitting between your knees, chest up and heels on the floor, then stand up under control.':
    'انزل وصدرك مرفوع كأنك تجلس بين ساقيك، وكعباك على الأرض، ثم انهض بتحكم.',
  'Take about 3 seconds to sit down, without dropping onto the seat.':
    'انزل إلى المقعد في ٣ ثوانٍ تقريبًا دون أن ترتمي عليه.',
  'Stand on one leg with your arms stretched forward, and sit down slowly onto the box.':
    'انزل ببطء على ساق واحدة حتى تجلس على الصندوق، وذراعاك إلى الأمام.',
  'Sit facing a table, lay a towel on it and rest your forearm on the towel.':
    'اجلس أمام طاولة عليها منشفة، وأسند ساعدك إلى المنشفة.',
  'Sit for a second with your belly still tight.': 'ابقَ جالسًا لمدة ثانية وبطنك مشدود.',
  'Slide up a little if your knees feel uncomfortable.': 'ارتفع على الحائط قليلًا إن لم ترتح ركبتاك.',
  'Sit in a full squat with the bar on the front of your shoulders and your heels down.':
    'انزل إلى وضع القرفصاء الكامل والبار على مقدمة كتفيك وكعباك على الأرض.',
  "Sit in the leg press with the balls of your feet on the lower edge of the platform, your knees almost straight and the machine's safety stops on.":
    'اجلس على جهاز دفع الساقين ومقدمتا قدميك على الحافة السفلى للمنصة، وركبتاك شبه مفرودتين وقفل أمان الجهاز مفعّل.',
  'Sit in the machine with the pads against your inner thighs.':
    'اجلس على الجهاز والمساند على فخذيك من الداخل.',
  'Sit in the machine with the pads against your outer thighs.':
    'اجلس على الجهاز والمسندان على فخذيك من الخارج.',
  'Go down into a deep squat and hold one ankle with the opposite hand.':
    'انزل إلى وضع القرفصاء العميق وأمسك أحد كاحليك باليد المقابلة.',
  'Sit into a squat with a light dumbbell in each hand and your arms out in front.':
    'انزل إلى وضع القرفصاء وفي كل يد دمبل خفيف وذراعاك أمامك.',
  'Hold on to something fixed and sit into a squat with your arms out in front.':
    'أمسك شيئًا ثابتًا أمامك، وانزل إلى وضع القرفصاء وذراعاك ممدودتان.',
  'Loop a towel around something fixed, hold both ends and sit into a squat with your arms out in front.':
    'أمسك طرفي منشفة ملفوفة حول شيء ثابت، وانزل إلى وضع القرفصاء وذراعاك أمامك.',
  'Sit near the front of a stable chair or bench with your feet flat.':
    'اجلس على طرف كرسي أو مقعد ثابت وقدماك على الأرض.',
  'Sit near the front of a stable chair or bench, feet hip-width apart and heels under your knees.':
    'اجلس على طرف كرسي أو مقعد ثابت وقدماك بعرض حوضك وكعباك تحت ركبتيك.',
  'Sit on a bench with one ankle on the opposite knee.': 'اجلس على مقعد وكاحلك على الركبة المقابلة.',
  'Sit on a chair and hold the seat with one hand. Tilt your head to the other side until you feel a stretch in the side of your neck, then come back to the middle.':
    'اجلس على كرسي وأمسك حافته بيد، وأمِل رأسك إلى الجانب الآخر حتى تشعر بشد خفيف في جانب رقبتك، ثم ارجع إلى المنتصف.',
  'Sit on a stability ball between two high cables, with a handle in each hand and your arms out at shoulder height.':
    'اجلس على كرة التوازن بين كيبلين مرتفعين، وفي كل يد مقبض وذراعاك مفتوحتان على مستوى كتفيك.',
  'Sit on a stability ball with your side to the cable, holding the handle in both hands.':
    'اجلس على كرة التوازن وجانبك إلى الكيبل، وأمسك المقبض بكلتا يديك.',
  'Hold a dumbbell in one hand and sit on a stability ball, with one foot on the floor and the other leg straight out in front of you.':
    'اجلس على كرة التوازن وإحدى قدميك على الأرض والساق الأخرى مفرودة أمامك، وفي إحدى يديك دمبل.',
  'Sit on a stability ball with one leg straight in front of you and that heel on the floor.':
    'اجلس على كرة التوازن وافرد ساقًا أمامك وكعبها على الأرض.',
  'Sit on a stability ball, raise one arm and bend it so the hand drops behind your head.':
    'اجلس على كرة التوازن، وارفع ذراعًا واثنِها حتى تنزل يدك خلف رأسك.',
  'Sit on a stable chair with your feet wide apart on the floor.':
    'اجلس على كرسي ثابت وقدماك متباعدتان على الأرض.',
  'Sit on the Bosu ball with a dumbbell in each hand and lean back with your legs lifted.':
    'اجلس على نصف كرة التوازن وفي كل يد دمبل، ومِل بجسمك إلى الخلف وساقاك مرفوعتان.',
  'Sit on the edge of a bench or on the floor and lean back on your hands.':
    'اجلس على حافة مقعد أو على الأرض ومِل بجسمك إلى الخلف مستندًا إلى يديك.',
  'Sit on the edge of a bench with the band around your thighs, above your knees.':
    'اجلس على حافة مقعد وحبل المقاومة حول فخذيك فوق ركبتيك.',
  'Sit on the edge of a bench and lean forward with a dumbbell in each hand, keeping your upper arms against your sides.':
    'اجلس على حافة مقعد وفي كل يد دمبل، وانحنِ إلى الأمام وعضداك ملتصقان بجانبيك.',
  'Sit on the edge of a bench, lean forward and hold a dumbbell in one hand, with that upper arm against your side.':
    'اجلس على حافة مقعد وانحنِ إلى الأمام، وأمسك دمبلًا بيد واحدة وأعلى ذراعك ملتصق بجانبك.',
  'Sit on a stable bench with your hands on its edge beside your hips, then move your hips forward off the bench with your knees bent.':
    'اجلس على حافة مقعد ثابت ويداك على الحافة بجانب حوضك، ثم حرّك حوضك إلى الأمام خارج المقعد وركبتاك مثنيتان.',
  'Sit on the end of the bench with the dumbbells on your knees and lie back with them, feet flat on the floor.':
    'اجلس على طرف المقعد والدمبلان على ركبتيك، ثم استلقِ بهما وقدماك على الأرض.',
  'Sit on the floor with one knee bent and your hands behind that thigh.':
    'اجلس على الأرض واثنِ إحدى ساقيك، وأمسك فخذها من الخلف بكلتا يديك.',
  'Sit on the floor with your back against a wall and a hand behind your head.':
    'اجلس على الأرض وظهرك ملتصق بحائط، وضَعْ يدًا خلف رأسك.',
  'Sit on the floor with your knees bent, lean back a little with a straight back, and hold your hands or a weight in front of your chest.':
    'اجلس على الأرض وركبتاك مثنيتان، ومِل بجسمك قليلًا إلى الخلف وظهرك مستقيم ويداك أمام صدرك أو تمسكان وزنًا.',
  'Sit on the floor with your knees bent, put your hands behind you and lift your hips.':
    'اجلس على الأرض وركبتاك مثنيتان، وضَعْ يديك خلفك وارفع حوضك.',
  'Sit on the floor with your upper back against a stable bench and a padded bar across your hips.':
    'اجلس على الأرض وأسند أعلى ظهرك إلى مقعد ثابت، والبار المبطّن فوق حوضك.',
  'Sit on the floor with your upper back against a steady bench, a towel across your hips and the dumbbell on the towel.':
    'اجلس على الأرض وأعلى ظهرك مسنود إلى مقعد ثابت، وعلى حوضك منشفة فوقها الدمبل.',
  'Sit on the machine with your feet firmly in place and your hips just past the edge of the pad.':
    'اجلس على الجهاز وحوضك بعد حافة الوسادة بقليل وقدماك مثبّتتان.',
  'Kneel, lean forward and rest one forearm on the floor, with a light dumbbell in that hand.':
    'انزل على ركبتيك ومِل إلى الأمام، وأسند أحد ساعديك إلى الأرض وفي اليد نفسها دمبل خفيف.',
  'Sit or lie comfortably with one hand on your belly.': 'اجلس أو استلقِ مرتاحًا ويد على بطنك.',
  'Sit or lie with one leg straight and a rolled towel under that knee.':
    'اجلس أو استلقِ وإحدى ساقيك مفرودة وتحت ركبتها منشفة ملفوفة.',
  'Sit or stand and lift one foot off the floor.': 'اجلس أو قف وارفع قدمًا عن الأرض.',
  'Sit or stand tall and look straight ahead.': 'اجلس أو قف مستقيمًا وانظر أمامك.',
  'Sit or stand tall with relaxed shoulders.': 'اجلس أو قف مستقيمًا وكتفاك مسترخيتان.',
  'Sit or stand tall with your arms relaxed at your sides.': 'اجلس أو قف مستقيمًا وذراعاك مسترخيتان بجانبيك.',
  'Sit or stand tall with your shoulders down.': 'اجلس أو قف مستقيمًا وكتفاك إلى أسفل.',
  'Sit or stand with the dumbbells in front of your shoulders and your palms facing you.':
    'اجلس أو قف والدمبلان أمام كتفيك وكفّاك نحوك.',
  'Sit sideways on a stability ball with one leg bent in front of you and the other stretched out behind you.':
    'اجلس جانبيًا على كرة التوازن، وإحدى ساقيك مثنية أمامك والأخرى مفرودة إلى الخلف.',
  'Sit somewhere quiet with an upright, relaxed back.': 'اجلس في مكان هادئ وظهرك مستقيم ومسترخٍ.',
  'Sit tall and hold the edge of your chair with one hand.': 'اجلس مستقيمًا وأمسك حافة الكرسي بيد واحدة.',
  'Sit tall and hold the roller out in front of you with straight arms.':
    'اجلس مستقيمًا وأمسك الأسطوانة الإسفنجية أمامك وذراعاك مفرودتان.',
  'Sit tall with one leg off the floor and hold the roller out in front with straight arms.':
    'اجلس مستقيمًا وارفع ساقًا عن الأرض، وأمسك الأسطوانة الإسفنجية أمامك وذراعاك مفرودتان.',
  'Sit tall and lean forward a little, without pushing your knees down.':
    'اجلس مستقيمًا وانحنِ قليلًا إلى الأمام، دون أن تضغط على ركبتيك.',
  'Sit tall and place your palm on your forehead.': 'اجلس مستقيمًا وضَعْ كفك على جبهتك.',
  'Sit tall and relaxed against the back of a chair.': 'اجلس مستقيمًا ومسترخيًا على كرسي له ظهر.',
  "Lower your feet slowly with straight arms, and repeat. If that's too hard, pull your knees to your chest.":
    'أنزل قدميك ببطء وذراعاك مفرودتان، ثم كرر. إن كان ذلك صعبًا فضُمّ ركبتيك إلى صدرك.',
  'Step into a lunge, swing the ball forward past your hip as in bowling, and curl it to your shoulders.':
    'تقدّم خطوة واسعة واثنِ ركبتيك، وأرجح الكرة من جانبك إلى الأمام كما في البولينج، ثم ارفعها إلى كتفيك.',
  'Sit with one leg straight and a band around the ball of that foot.':
    'اجلس وافرد إحدى ساقيك، ولُفّ حبل المقاومة حول مشط القدم.',
  'Attach a band near the floor in front of you and loop the other end around one ankle. Stand on your other leg, lean forward and hold on to something steady.':
    'ثبّت حبل مقاومة في مكان منخفض ولُفّ طرفه حول أحد كاحليك. قف على الساق الأخرى ووجهك إلى مكان التثبيت، وانحنِ إلى الأمام مستندًا إلى شيء ثابت.',
  'Lie on your back with your knees bent while a partner holds your feet.':
    'استلقِ على ظهرك وركبتاك مثنيتان وزميلك يمسك قدميك.',
  'Curl the dumbbells up and slightly outwards to your shoulders, with your elbows by your sides.':
    'ارفع الدمبلين نحو كتفيك وإلى الخارج قليلًا، ومرفقاك ثابتان بجانب جسمك.',
  'Stand sideways to a high cable with your feet shoulder-width apart, holding the handle in both hands.':
    'قف وجانبك إلى كيبل مرتفع وقدماك بعرض كتفيك، وأمسك المقبض بكلتا يديك.',
  'Stand sideways to a low cable with your feet shoulder-width apart, holding the handle with both hands.':
    'قف وجانبك إلى كيبل منخفض وقدماك بعرض كتفيك، وأمسك المقبض بكلتا يديك.',
  'Pull the handle up and across your body, and let your chest turn with it.':
    'اسحب المقبض أمام جسمك إلى أعلى وإلى الجانب الآخر، واترك صدرك يدور معه.',
  'Bring your knees towards your chest and lift your hips a little.': 'قرّب ركبتيك من صدرك وارفع حوضك قليلًا.',
  'Curl the dumbbells to your shoulders without moving your elbows.':
    'ارفع الدمبلين إلى كتفيك دون تحريك مرفقيك.',
  'Lean back on a stability ball with your hips low and your chest up, holding a dumbbell in each hand with your palms facing each other.':
    'أسند ظهرك إلى كرة التوازن وحوضك منخفض وصدرك متجه إلى الأعلى، وفي كل يد دمبل وكفّاك متقابلتان.',
  'Lean back on a stability ball with your hips low and your chest up, holding a dumbbell in each hand.':
    'أسند ظهرك إلى كرة التوازن وحوضك منخفض وصدرك متجه إلى الأعلى، وفي كل يد دمبل.',
  'Lean back on a stability ball with your hips low and your chest up, holding a dumbbell in one hand with your palm facing in.':
    'أسند ظهرك إلى كرة التوازن وحوضك منخفض وصدرك إلى أعلى، وأمسك دمبلًا بيد واحدة وكفك إلى الداخل.',
  'Lean back on a stability ball with your hips low and your chest up, holding a dumbbell in one hand.':
    'أسند ظهرك إلى كرة التوازن وحوضك منخفض وصدرك متجه إلى الأعلى، وفي يد واحدة دمبل.',
  'Sit tall in front of a cable at chest height or higher, holding the V-shaped handle.':
    'اجلس وظهرك مستقيم أمام كيبل على ارتفاع صدرك أو أعلى، وأمسك المقبض المثلث.',
  'Sit tall in front of a cable at chest height or higher, holding the rope.':
    'اجلس وظهرك مستقيم أمام كيبل على ارتفاع صدرك أو أعلى، وأمسك الحبل.',
  'Sit tall on a bench, holding a dumbbell in one hand.': 'اجلس على مقعد وظهرك مستقيم وفي إحدى يديك دمبل.',
  'Sit tall on a chair with your hands on your thighs.': 'اجلس مستقيمًا على كرسي ويداك على فخذيك.',
  'Sit tall on a chair with your thighs fully supported.': 'اجلس مستقيمًا على كرسي وفخذاك مسنودتان بالكامل.',
  'Sit tall on a stable chair or bench and hold its edge.': 'اجلس مستقيمًا على كرسي أو مقعد ثابت وأمسك حافته.',
  'Sit tall with one arm out to the side below shoulder height, palm up and elbow slightly bent.':
    'اجلس مستقيمًا وافتح ذراعك إلى الجانب تحت مستوى كتفك، وكفك إلى أعلى ومرفقك مثني قليلًا.',
  'Sit tall with your arm at your side and your palm facing forward.':
    'اجلس مستقيمًا وذراعك بجانبك وكفك إلى الأمام.',
  'Sit tall with your hands clasped behind your head.': 'اجلس مستقيمًا وشبّك يديك خلف رأسك.',
  'Sit tall with your palm on the side of your head.': 'اجلس مستقيمًا وضَعْ كفك على جانب رأسك.',
  'Sit tall with your palm on your forehead.': 'اجلس مستقيمًا وضَعْ كفك على جبهتك.',
  'Sit tall with your shoulders down.': 'اجلس مستقيمًا وكتفاك إلى أسفل.',
  'Sit tall with your shoulders relaxed and down.': 'اجلس مستقيمًا وكتفاك مسترخيتان إلى أسفل.',
  'Sit tall with your shoulders relaxed.': 'اجلس مستقيمًا وكتفاك مسترخيتان.',
  'Sit tall with your teeth slightly apart.': 'اجلس مستقيمًا وباعد قليلًا بين أسنانك.',
  'Sit tall with your thumb under your chin.': 'اجلس مستقيمًا وضَعْ إبهامك تحت ذقنك.',
  'Sit tall with your tongue on the roof of your mouth.': 'اجلس مستقيمًا ولسانك على سقف فمك.',
  'Sit up and push your hands forward as you rise.': 'ارفع جذعك حتى تجلس وأنت تدفع يديك إلى الأمام.',
  'Sit on the floor with your knees bent, feet wide apart and hands behind you.':
    'اجلس على الأرض وركبتاك مثنيتان وقدماك متباعدتان ويداك خلفك.',
  'Sit with one foot resting on the other knee.': 'اجلس وإحدى قدميك على الركبة المقابلة.',
  'Sit with one knee up and rest your elbow on it. Bend that arm to a right angle and hold a light weight in the hand.':
    'اجلس وارفع إحدى ركبتيك وأسند مرفقك إليها. اثنِ هذه الذراع بزاوية قائمة وأمسك بيدها وزنًا خفيفًا.',
  'Sit with the balls of your feet on the platform and the pad on your thighs just above the knees, then release the lock.':
    'اجلس ومشطا قدميك على المنصة والمسند على فخذيك فوق الركبتين بقليل، ثم افتح القفل.',
  'Sit with the handles at shoulder height and hold them loosely.':
    'اجلس والمقبضان الدوّاران على مستوى كتفيك، وأمسكهما بقبضة مسترخية.',
  'Sit with the pad behind your upper back and your feet firmly on the platform, and start with a light weight.':
    'اجلس والمسند خلف أعلى ظهرك وقدماك ثابتتان على القاعدة، وابدأ بوزن خفيف.',
  'Sit with the soles of your feet together and let your knees fall open.':
    'اجلس وباطنا قدميك متلاصقان واترك ركبتيك تهبطان إلى الجانبين.',
  'Sit with the soles of your feet together and your knees out to the sides.':
    'اجلس وباطنا قدميك متلاصقان وركبتاك إلى الخارج.',
  'Sit so that the top of the backrest is just below your shoulder blades, and support your head with your hands.':
    'اجلس بحيث تكون حافة مسند الكرسي العليا تحت لوحي كتفيك بقليل، وأسند رأسك بيديك.',
  'Sit with your back against the pad and the handles level with your lower chest.':
    'اجلس وظهرك على المسند والمقبضان على مستوى أسفل صدرك.',
  'Sit with your back and hips on the pad and your feet shoulder-width apart in the middle of the platform.':
    'اجلس وظهرك وحوضك على المسند وقدماك بعرض كتفيك في منتصف المنصة.',
  'Sit with your back supported, fasten the belt if there is one, and hold the handles beside your body.':
    'اجلس وظهرك مسنود والحزام فوق فخذيك إن وُجد، وأمسك المقبضين بجانب جسمك.',
  'Sit with your back supported and your legs comfortably wide, the pads on the inside of your knees.':
    'اجلس وظهرك مسنود والمسندان على ركبتيك من الداخل، وابدأ وساقاك متباعدتان بقدر مريح.',
  'Sit with your back supported and the pads on the outside of your knees.':
    'اجلس وظهرك مسنود والمسندان على ركبتيك من الخارج.',
  'Sit with your bare foot flat and your toes straight and relaxed.':
    'اجلس وقدمك الحافية على الأرض وأصابعها ممدودة ومسترخية.',
  'Sit with one bare foot on a flat towel, and keep your heel still.':
    'اجلس وقدمك الحافية على منشفة مفرودة وكعبك ثابت.',
  'Sit with your chest against the pad and hold the handles in front of you.':
    'اجلس وصدرك على المسند وأمسك المقبضين أمامك.',
  'Sit with your chest against the pad and hold the handles.': 'اجلس وصدرك على المسند وأمسك المقبضين.',
  'Sit with your chest against the pad and hold the handles at shoulder height, with your elbows slightly bent.':
    'اجلس وصدرك على المسند، وأمسك المقبضين على مستوى كتفيك ومرفقاك مثنيان قليلًا.',
  'Sit with your feet on the platform, knees slightly bent and back straight, and take the handle.':
    'اجلس وقدماك على المنصة وركبتاك مثنيتان قليلًا وظهرك مستقيم، وأمسك المقبض.',
  'Sit with your feet strapped in and hold the handle with straight arms.':
    'اجلس وقدماك مثبّتتان، وأمسك المقبض وذراعاك مفرودتان.',
  'Sit with your forearm on a table, palm down.': 'اجلس وساعدك على طاولة وكفك إلى أسفل.',
  'Sit with your forearm on a table, palm up.': 'اجلس وساعدك على طاولة وكفك إلى أعلى.',
  'Sit and rest your forearm on a table, palm down, with your hand past the edge.':
    'اجلس وساعدك على طاولة ويدك خارج حافتها وكفك إلى أسفل.',
  'Sit with your forearm on your thigh and hold a light dumbbell near one end.':
    'اجلس وساعدك على فخذك وأمسك دمبلًا خفيفًا من أحد طرفيه.',
  'Sit with your forearm supported and hold a soft ball or a rolled towel.':
    'اجلس وساعدك مسنود، وأمسك كرة لينة أو منشفة ملفوفة.',
  'Sit with your forearms on your thighs, palms down and wrists just past your knees, holding very light dumbbells.':
    'أمسك دمبلين خفيفين جدًا، واجلس وساعداك على فخذيك، وكفّاك إلى أسفل ورسغاك أمام ركبتيك بقليل.',
  'Sit with your forearms on your thighs, palms up and wrists just past your knees, holding light dumbbells.':
    'اجلس وأمسك دمبلين خفيفين، وساعداك على فخذيك وكفّاك إلى أعلى ورسغاك أمام ركبتيك بقليل.',
  'Sit with your knees at the edge of the seat and the pad behind your ankles.':
    'اجلس وركبتاك على حافة المقعد والوسادة خلف كاحليك.',
  'Sit with your knees at the edge of the seat and the pad just above your ankles.':
    'اجلس وركبتاك عند حافة المقعد، والوسادة فوق كاحليك بقليل.',
  'Sit with your knees together and a band around your ankles.':
    'اجلس وركبتاك متلاصقتان وحبل المقاومة حول كاحليك.',
  'Sit with one leg out in front, loop the band around the ball of that foot and hold both ends.':
    'اجلس وساقك ممدودة أمامك، ولُفّ حبل المقاومة حول مشط قدمك وأمسك طرفيه.',
  'Sit with your leg out in front, loop a band around the front of your foot and attach its other end to something solid beside your other foot.':
    'اجلس وساقك ممدودة أمامك، ولُفّ حبل مقاومة حول مقدمة قدمك واربط طرفه بشيء ثابت بجانب قدمك الأخرى.',
  'Sit with one leg straight and a rope around the ball of that foot.':
    'اجلس وإحدى ساقيك مفرودة، ولُفّ حبلًا حول مشط قدمها.',
  'Sit with one leg straight and a rope or towel around the ball of that foot, or let a partner hold the foot.':
    'اجلس وساقك مفرودة، ولُفّ حبلًا أو منشفة حول مشط قدمك، أو دع زميلًا يمسك قدمك.',
  'Sit with your legs apart and a dumbbell in one hand, and rest the back of that upper arm against your inner thigh.':
    'اجلس وساقاك متباعدتان، وأسند أعلى ذراعك من الخلف إلى باطن فخذك وفي يدك دمبل.',
  'Sit with your legs straight and roll back until your feet pass over your head.':
    'اجلس وساقاك مفرودتان، وتدحرج إلى الخلف حتى تمر قدماك فوق رأسك.',
  'Sit with your legs straight and wide apart, and your hands on the floor between them.':
    'اجلس وساقاك مفرودتان ومتباعدتان، وضَعْ كفيك على الأرض بينهما.',
  'Sit with your legs straight and your hands on the floor or on handles beside your hips.':
    'اجلس وساقاك مفرودتان ويداك على الأرض أو على مقبضين بجانب حوضك.',
  'Sit with your legs straight and your palms on the floor behind your hips.':
    'اجلس وساقاك مفرودتان وكفّاك على الأرض خلف حوضك.',
  'Sit with your lower back against the pad and one foot on the platform.':
    'اجلس وأسفل ظهرك على المسند وقدم واحدة على المنصة.',
  'Sit with your thighs under the pads and hold the bar with your hands wider than your shoulders.':
    'أمسك البار بقبضة أوسع من كتفيك، ثم اجلس وفخذاك تحت المسند.',
  'Push your hips back and go down slowly until you touch the bench or box behind you.':
    'أرجع حوضك إلى الخلف وانزل ببطء حتى تلمس المقعد أو الصندوق خلفك.',
  'Slowly sit back towards your heels.': 'أرجع حوضك ببطء نحو كعبيك.',
  'Sit back towards your heels.': 'أرجع حوضك نحو كعبيك.',
  'Sit with your feet on the middle of the band, holding both ends. Lean forward and rest your elbows against the inside of your thighs.':
    'اجلس وقدماك على منتصف حبل المقاومة. انحنِ إلى الأمام وأسند مرفقيك إلى فخذيك من الداخل، وأمسك طرفي الحبل.',
  "Sit on the floor, then lift your hips so that you're on your hands and feet, facing up.":
    'اجلس، ثم استند إلى يديك وقدميك وارفع حوضك، ووجهك إلى أعلى.',
  'Pushing your hips back as if to sit down.': 'إرجاع الحوض إلى الخلف كأنك تجلس.',
  'Slide your arms back down slowly, keeping your shoulders relaxed.': 'أنزل ذراعيك ببطء وكتفاك مسترخيتان.',
  'Slide your arms down slowly and repeat 8 to 10 times.': 'أنزل ذراعيك ببطء وكرر من ٨ إلى ١٠ مرات.',
  'Slide down until your thighs are nearly parallel to the floor, and hold while you breathe.':
    'انزل حتى تصبح فخذاك شبه موازيتين للأرض، واثبت وأنت تتنفس.',
  'Slide down until your thighs are parallel to the floor, then hold.': 'انزل حتى توازي فخذاك الأرض واثبت.',
  'Slide one arm under your chest until that shoulder rests on the floor.':
    'مرّر ذراعًا تحت صدرك حتى تستقر كتفك على الأرض.',
  'Slide one knee under your body towards the opposite elbow.':
    'مرّر إحدى ركبتيك تحت جسمك نحو المرفق المقابل.',
  'Slide the heel back slowly. Finish your reps with one leg, then switch.':
    'أرجع كعبك ببطء. أكمل تكرارات إحدى الساقين ثم بدّل.',
  'Slide the towel forward and lean with it as far as is comfortable for your shoulder.':
    'مرّر المنشفة إلى الأمام وانحنِ معها بقدر ما يريح كتفك.',
  'Slide your arms down slowly without arching your back.': 'أنزل ذراعيك ببطء دون أن يتقوّس أسفل ظهرك.',
  'Slide your arms up as far as is comfortable.': 'مرّر ذراعيك على الحائط إلى أعلى بقدر ما يريحك.',
  'Slide your arms up without letting your back leave the wall.':
    'مرّر ذراعيك إلى أعلى دون أن يبتعد ظهرك عن الحائط.',
  'Take about 3 seconds to slide your heels away, and go only as far as you can control.':
    'أبعد كعبيك عن حوضك خلال ٣ ثوانٍ تقريبًا، إلى المدى الذي تتحكم فيه.',
  'Slide your hips forward slowly with straight arms until you feel a stretch in the front of your shoulders.':
    'ادفع حوضك إلى الأمام ببطء وذراعاك مفرودتان حتى تشعر بشد في مقدمة كتفيك.',
  'Slide your legs out slowly, keeping your hips up.': 'افرد ساقيك ببطء وحوضك ما زال مرفوعًا.',
  'Straightening your legs too fast.': 'فرد الساقين بسرعة دون تحكم.',
  'Slow down before the turn and speed up after it.': 'أبطئ قبل الاستدارة وأسرع بعدها.',
  'At the end, slow down little by little instead of stopping suddenly.':
    'أبطئ تدريجيًا في النهاية دون توقف مفاجئ.',
  'Slow down, walk back and repeat.': 'أبطئ، ثم ارجع ماشيًا وكرر.',
  'Slow the belt down before you step off.': 'خفف سرعة الجهاز قبل أن تنزل.',
  "Slowly bend the leg you're standing on until the heel of your other foot is close to the floor.":
    'اثنِ ببطء ركبة الساق التي تقف عليها حتى يقترب كعبك الآخر من الأرض.',
  'Small steps keep the yoke from swinging.': 'الخطوات الصغيرة تمنع الهيكل من التأرجح.',
  'Speed up as the bar passes your knees.': 'زد سرعة السحب عندما يتجاوز البار ركبتيك.',
  'Push faster and faster, right up to the last centimetre.': 'زد السرعة حتى آخر سنتيمتر.',
  'Use your wrists to spin the rope twice in one jump.': 'أدر الحبل من رسغيك مرتين في القفزة الواحدة.',
  'Spread your toes fully and repeat, then switch feet.': 'باعد بين أصابع قدمك تمامًا وكرر، ثم بدّل القدم.',
  'Squat with your heels down, and stand up without snapping your knees straight.':
    'انزل بتحكم وكعباك على الأرض، ثم انهض دون أن تفرد ركبتيك بعنف.',
  'With your chest up, squat as deep as you can control, then stand up again.':
    'انزل إلى أقصى حد تتحكم فيه وصدرك مرفوع، ثم انهض.',
  'Squat as deep as you can control, then stand up.': 'انزل إلى أقصى حد تتحكم فيه، ثم انهض.',
  'Squat down as if sitting between your knees, with your chest up.':
    'انزل كأنك تجلس بين ركبتيك، وصدرك مرفوع.',
  'Squat down as if sitting between your knees, with the bar against your body.':
    'انزل كأنك تجلس بين ركبتيك والبار ملاصق لجسمك.',
  'Squat down as if sitting between your knees, with the bar over the middle of your feet.':
    'انزل كأنك تجلس بين ركبتيك والبار فوق منتصف قدميك.',
  'Squat down slowly as far as you can with your heel on the floor.':
    'انزل ببطء إلى أعمق حدّ تستطيعه، وكعبك على الأرض.',
  'Squat down with your chest up and take hold of the bar behind you, palms facing back.':
    'انزل وصدرك مرفوع، وأمسك البار من خلفك وكفّاك إلى الخلف.',
  'Squat down with your chest up.': 'انزل إلى وضع القرفصاء وصدرك مرفوع.',
  'Squat down with your hands in front of you.': 'انزل إلى وضع القرفصاء ويداك أمامك.',
  'Squat down, then pull the band to your waist as you stand up.':
    'انزل إلى وضع القرفصاء، واسحب حبل المقاومة إلى خصرك وأنت تنهض.',
  'Squat down, then pull the rope to your waist as you stand up.':
    'انزل إلى وضع القرفصاء، ثم انهض وأنت تسحب الحبل إلى خصرك.',
  'Squat down, letting your heels lift and your arms swing back.':
    'انزل إلى وضع القرفصاء وكعباك يرتفعان وذراعاك تتأرجحان إلى الخلف.',
  "Squat under control with your chest up, push up from the middle of your feet, and don't let the bar tip you forward.":
    'انزل بتحكم وصدرك مرفوع، وادفع بمنتصف قدميك لتنهض، ولا تدع البار يميل بك إلى الأمام.',
  'Squat with a straight back and stand up.': 'انزل إلى وضع القرفصاء وظهرك مستقيم، ثم انهض.',
  'Squat with your chest up.': 'انزل إلى وضع القرفصاء وصدرك مرفوع.',
  'Squat down, keeping your heels on the floor.': 'انزل إلى وضع القرفصاء وكعباك على الأرض.',
  'Put a cushion in front of you, squat and place your hands on the floor shoulder-width apart.':
    'اجلس القرفصاء وضَعْ يديك على الأرض بعرض كتفيك، وأمامك وسادة.',
  'Squat, put your palms on the floor and rest your knees on your upper arms.':
    'اجلس القرفصاء وضَعْ كفيك على الأرض وأسند ركبتيك إلى عضديك.',
  'Squatting deep on every pull.': 'سكوات عميق مع كل سحبة.',
  'Squeeze with about half your strength and hold for 3 seconds.': 'اضغط بنصف قوتك تقريبًا واثبت ٣ ثوانٍ.',
  'Squeeze the pillow between your knees with about half your strength and hold for 5 seconds.':
    'اضغط الوسادة بركبتيك بنصف قوتك تقريبًا واثبت ٥ ثوانٍ.',
  'Squeeze your glute and move your hips forward a little until you feel a stretch at the front of your hip.':
    'شد مؤخرتك وادفع حوضك إلى الأمام قليلًا حتى تشعر بشد في مقدمة الحوض.',
  'Squeeze your glute to push your leg back, then let it come forward again slowly.':
    'شد مؤخرتك لتدفع ساقك إلى الخلف، ثم أعدها ببطء.',
  'Squeeze your glutes and lift your hips until your body is straight from shoulders to knees, then lower your hips slowly.':
    'شد مؤخرتك وارفع حوضك حتى يستقيم جسمك من كتفيك إلى ركبتيك، ثم أنزل حوضك ببطء.',
  "Squeeze your glutes and raise your legs until they're level with your body, no higher.":
    'شد مؤخرتك وارفع ساقيك إلى مستوى جسمك لا أعلى منه.',
  'Squeeze your glutes and rise until your body is in one line.': 'شد مؤخرتك وارتفع حتى يصبح جسمك خطًا واحدًا.',
  'Squeeze your glutes for a second, then lower your hips slowly.':
    'شد مؤخرتك لمدة ثانية، ثم أنزل حوضك ببطء.',
  'Squeeze your glutes for the whole rep.': 'شد مؤخرتك طوال التكرار.',
  'Squeeze your glutes to keep your hips straight.': 'شد مؤخرتك كي لا ينثني حوضك.',
  'Squeeze your knees together and hold for a moment.': 'ضم ركبتيك واثبت لحظة.',
  'Squeeze your legs together under control and return slowly.': 'ضم ساقيك بتحكم وارجع ببطء.',
  'Squeeze your shoulder blades together and tighten your belly before you lift the bar.':
    'ضم لوحي كتفيك وشد بطنك قبل أن ترفع البار عن الحامل.',
  'Squeeze your shoulder blades together for a moment and come down slowly.':
    'ضم لوحي كتفيك لحظة وانزل ببطء.',
  'Stand a step in front of a bench with the bar across your shoulders, and put one foot behind you on the bench.':
    'قف وظهرك إلى مقعد وبينك وبينه خطوة واسعة، والبار على أعلى ظهرك. ضع إحدى قدميك على المقعد خلفك.',
  "Stand an arm's length from the wall with the ball at your chest.":
    'قف على بعد ذراع من الحائط والكرة عند صدرك.',
  'Stand and hold one dumbbell upright, with its upper end resting on both palms.':
    'قف واحمل دمبلًا واحدًا عموديًا، وكفّاك تحت قرصه العلوي.',
  'Stand and cross one leg behind the other.': 'قف ومرّر ساقًا خلف الأخرى.',
  'Stand and hold a post or door frame with straight arms.': 'قف وأمسك عمودًا أو إطار باب وذراعاك مفرودتان.',
  'Stand and hold a weight in both hands in front of your chest.': 'قف وأمسك وزنًا بكلتا يديك أمام صدرك.',
  'Stand facing a wall and press the ball against it at chest height with one palm. Keep that arm nearly straight.':
    'قف أمام حائط وثبّت الكرة عليه بكفك على ارتفاع صدرك، وذراعك شبه مفرودة.',
  'Stand and pinch one or two plates by the rim between your fingers and thumb.':
    'قف وأمسك قرصًا أو قرصين من الحافة بين أصابعك وإبهامك.',
  'Stand and squeeze a plate between your palms in front of your chest.': 'قف واضغط قرصًا بين كفيك أمام صدرك.',
  "Stand at arm's length from a solid wall with your palms on it at chest height.":
    'قف على بعد ذراع من حائط متين وكفّاك عليه في مستوى صدرك.',
  "Stand at arm's length from a wall with your palms on it at chest height.":
    'قف على بعد ذراع من حائط وكفّاك عليه في مستوى صدرك.',
  'Stand behind an incline bench and rest the back of one upper arm on its pad, holding a dumbbell in that hand.':
    'قف خلف مقعد مائل وفي يدك دمبل، وأسند الجزء الخلفي من أعلى ذراعك إلى مسند المقعد.',
  'Stand beside a door frame with your palm or forearm on it at shoulder height.':
    'قف بجانب إطار باب وكفك أو ساعدك عليه في مستوى كتفك.',
  'Stand beside a low cable and take the handle in the hand further from the cable.':
    'قف بجانب كيبل منخفض وأمسك المقبض باليد البعيدة عنه.',
  'Stand beside a wall or a steady chair that you can hold on to.':
    'قف بجانب حائط أو كرسي ثابت يمكنك الاستناد إليه.',
  'Stand beside a wall with your hands on your hips.': 'قف بجانب حائط ويداك على خصرك.',
  'Stand beside a wall with your palm on it and your arm stretched up.':
    'قف بجانب حائط وكفك عليه وذراعك ممدودة إلى أعلى.',
  'Stand beside the bar. Bend your hips and knees, keep your back flat and hold the bar in the middle with one hand.':
    'قف بجانب البار، وانزل بظهر مستقيم وركبتين مثنيتين، وأمسكه من منتصفه بيد واحدة.',
  'Stand beside the weight, bend your knees and take it in one hand.':
    'قف بجانب الوزن واثنِ ركبتيك وأمسكه بيد واحدة.',
  'Stand between two weights, then bend your knees and hips with a flat back and take each handle in the middle.':
    'قف بين وزنين، ثم اثنِ ركبتيك وانزل وظهرك مستقيم، وأمسك كل مقبض من منتصفه.',
  'Stand close to the bar, take hold of it, and tighten your belly and back.':
    'قف قريبًا من البار وأمسكه، وشد بطنك وظهرك.',
  'Stand facing a high cable and hold the bar with your elbows close to your sides.':
    'قف أمام كيبل مرتفع وأمسك البار ومرفقاك ملتصقان بجانبيك.',
  'Stand facing a high cable and hold the rope with your arms straight in front of you.':
    'قف أمام كيبل مرتفع وأمسك الحبل وذراعاك ممدودتان أمامك.',
  'Stand facing a low cable, holding the handle in one hand with your palm facing forward.':
    'قف أمام كيبل منخفض وأمسك المقبض بيد واحدة وكفك إلى الأمام.',
  'Stand facing a low cable, holding the bar.': 'قف أمام كيبل منخفض وأمسك البار.',
  'Stand facing a low cable, holding the rope with your palms facing each other.':
    'قف أمام كيبل منخفض وأمسك الحبل وكفّاك متقابلتان.',
  'Hold the ball overhead and face a wall or a partner.': 'قف أمام حائط أو زميل وارفع الكرة فوق رأسك.',
  'Stand facing a wall with your fingertips on it at waist height.':
    'قف أمام حائط وأطراف أصابعك عليه في مستوى خصرك.',
  'Stand facing the machine and hold the handles above your head.': 'قف أمام الجهاز وأمسك المقبضين فوق رأسك.',
  'Stand facing the tyre with your feet wide. Hold the hammer with one hand near its head and the other at the end of the handle.':
    'قف أمام الإطار وقدماك متباعدتان. أمسك المطرقة بإحدى يديك قرب رأسها وبالأخرى عند طرف المقبض.',
  'Face the tyre and step back a little, then lean your chest on it and put your hands under its edge.':
    'قف أمام الإطار وقدماك إلى الخلف قليلًا، وأسند صدرك إليه وضَعْ يديك تحت حافته.',
  'Hold the bar of a low cable with your palms up and your elbows at your sides, and move half a step back so that the cable stays tight.':
    'أمسك بار كيبل منخفض وكفّاك إلى الأعلى ومرفقاك بجانب جسمك، وارجع نصف خطوة ليبقى الكيبل مشدودًا.',
  'Stand holding a band or stick in front of your thighs with a wide grip.':
    'قف وأمسك حبل مقاومة أو عصا بقبضة واسعة أمام فخذيك.',
  'Stand holding a broomstick along your spine so that it touches your head, upper back and tailbone.':
    'قف وأمسك عصا مكنسة على امتداد ظهرك، بحيث تلامس رأسك وأعلى ظهرك وعظم العصعص.',
  'Stand holding a kettlebell by your side.': 'قف وأمسك كيتلبل بيد واحدة بجانبك.',
  'Stand holding on to something steady and rise onto your toes.':
    'قف وتمسّك بشيء ثابت وارتفع على أطراف أصابع قدميك.',
  'Stand holding one dumbbell in front of your thigh.': 'قف وأمسك دمبلًا واحدًا أمام فخذك.',
  'Stand holding the bar with your hands shoulder-width apart, your palms facing your thighs and your elbows at your sides.':
    'قف وأمسك البار بعرض كتفيك وكفّاك نحو فخذيك ومرفقاك بجانبيك.',
  'Stand and hold the bar with your hands shoulder-width apart, palms forward and elbows at your sides.':
    'قف وأمسك البار بعرض كتفيك وكفّاك إلى الأمام ومرفقاك بجانبيك.',
  'Stand holding the bar in front of your thighs with straight arms and your hands shoulder-width apart.':
    'قف وأمسك البار أمام فخذيك، ويداك بعرض كتفيك وذراعاك مفرودتان.',
  'Stand in chest-deep water.': 'قف في ماء يصل إلى صدرك.',
  'Stand a long step in front of a bench, facing away from it, and rest the top of your back foot on it.':
    'قف وظهرك إلى مقعد، وضَعْ ظهر إحدى قدميك عليه، والأخرى أمامك بخطوة واسعة.',
  'Stand in front of a mirror with your weight spread evenly over both feet.':
    'قف أمام مرآة ووزن جسمك موزّع بالتساوي على قدميك.',
  "Stand in front of a stable box or step that's no higher than your knee, and put one whole foot on it.":
    'قف أمام صندوق أو درجة ثابتة لا تعلو ركبتك، وضَعْ قدمك كلها عليها.',
  'Stand in front of a steady bench or box and put one whole foot on it, holding a dumbbell in each hand.':
    'قف أمام مقعد أو صندوق ثابت وفي كل يد دمبل، وضَعْ عليه إحدى قدميك كاملة.',
  'Lay the middle of the band on a steady bench or box, put your whole foot on it and take an end in each hand.':
    'ضع منتصف حبل المقاومة على مقعد أو صندوق ثابت، وثبّته بوضع إحدى قدميك كاملة فوقه، وأمسك طرفيه.',
  'Stand in front of a steady bench or box and put one whole foot on it.':
    'قف أمام مقعد أو صندوق ثابت، وضَعْ عليه إحدى قدميك كاملة.',
  'Stand in front of a steady box with a dumbbell in each hand.': 'قف أمام صندوق ثابت وفي كل يد دمبل.',
  'Stand between the two cables with a handle in each hand at shoulder height, step forward and keep a slight bend in your elbows.':
    'قف بين الكيبلين وفي كل يد مقبض على مستوى كتفيك، وتقدّم خطوة ومرفقاك مثنيان قليلًا.',
  'Stand inside the frame, then bend your knees and hips with a flat back and take hold of each handle in the middle.':
    'قف في منتصف الإطار، ثم اثنِ ركبتيك وانزل وظهرك مستقيم، وأمسك كل مقبض من منتصفه.',
  'Stand inside the trap bar, then bend your knees and hips with a flat back and hold each handle in the middle.':
    'قف في منتصف البار السداسي، ثم اثنِ ركبتيك وانزل وظهرك مستقيم، وأمسك كل مقبض من منتصفه.',
  'Stand inside the trap bar, squat down with a flat back and grip the handles.':
    'قف داخل البار السداسي، ثم انزل وظهرك مستقيم وأمسك مقبضيه.',
  'Stand with a hand on a wall and one heel right in front of the toes of your other foot.':
    'قف ويدك على حائط وكعب إحدى قدميك أمام أصابع الأخرى مباشرة.',
  'Stand on a platform 2.5–5 cm high with the bar over the middle of your feet. Use about 10% less weight than for your normal deadlift.':
    'قف على منصة ارتفاعها من ٢٫٥ إلى ٥ سم والبار فوق منتصف قدميك. خذ وزنًا أقل من المعتاد بنحو ١٠٪.',
  'Stand on a Bosu ball, sideways to the cable, and hold the handle in the hand nearer the cable.':
    'قف على نصف كرة التوازن وجانبك إلى الكيبل، وأمسك المقبض باليد القريبة منه.',
  'Stand on a Bosu ball with your feet hip-width apart.': 'قف على نصف كرة التوازن وقدماك بعرض حوضك.',
  'Stand on a low, steady box.': 'قف على صندوق منخفض وثابت.',
  'Stand on a stable step or box and hold the bar with your hands shoulder-width apart.':
    'قف على درجة أو صندوق ثابت وأمسك العقلة ويداك بعرض كتفيك.',
  'Stand on firm, non-slip ground with your feet shoulder-width apart.':
    'قف على أرض ثابتة غير زلقة وقدماك بعرض كتفيك.',
  'Stand on one foot with the Smith bar on your upper back.': 'قف على قدم واحدة وبار السميث على أعلى ظهرك.',
  'Stand on one leg and bend forward with the other leg straight behind you. Let your arms hang, with a dumbbell in each hand.':
    'أمسك دمبلًا في كل يد، وقف على ساق واحدة وانحنِ إلى الأمام والساق الأخرى مفرودة خلفك، ودع ذراعيك تتدليان.',
  'Stand on one leg and hold on to something steady.': 'قف على ساق واحدة وتمسّك بشيء ثابت.',
  'Stand on one leg and hold the other foot behind you with your hand.':
    'قف على ساق واحدة وأمسك القدم الأخرى خلفك بيدك.',
  'Stand on one leg and hold the other foot behind you.': 'قف على ساق واحدة وأمسك القدم الأخرى خلفك.',
  'Stand on one leg and lean forward with the other leg straight behind you.':
    'قف على ساق واحدة وانحنِ إلى الأمام وساقك الأخرى مفرودة خلفك.',
  'Stand on one leg beside a wall, with that knee slightly bent.':
    'قف بجانب حائط على ساق واحدة وركبتها مثنية قليلًا.',
  'Stand on one leg with a steady bench or box behind you.': 'قف على ساق واحدة وخلفك مقعد أو صندوق ثابت.',
  'Stand on one leg on the machine, hold the handles and put your other leg against the pad or footplate.':
    'قف على ساق واحدة على الجهاز وأمسك المقبضين، وضَعْ ساقك الأخرى على الوسادة أو لوح القدم المتحرك.',
  'Stand on one leg with a hand near a wall.': 'قف على ساق واحدة ويدك قريبة من حائط.',
  'Stand on one leg with a hand on a wall.': 'قف على ساق واحدة ويدك على حائط.',
  'Stand on one leg with that knee slightly bent, near a wall in case you need support.':
    'قف على ساق واحدة وركبتها مثنية قليلًا، قرب حائط تستند إليه عند الحاجة.',
  'Stand on one leg with that knee slightly bent and the dumbbells in front of your thighs.':
    'قف على ساق واحدة وركبتها مثنية قليلًا، والدمبلان أمام فخذيك.',
  'Stand on one leg with the kettlebell at your shoulder.': 'قف على ساق واحدة والكيتلبل عند كتفك.',
  'Stand on one leg with the knee slightly bent, holding a dumbbell in each hand.':
    'أمسك دمبلًا في كل يد، وقف على ساق واحدة وركبتك مثنية قليلًا.',
  'Stand on one leg with the knee slightly bent, holding the bar.':
    'قف على ساق واحدة وركبتها مثنية قليلًا، والبار في يديك.',
  'Stand on one leg with that knee slightly bent.': 'قف على ساق واحدة وركبتها مثنية قليلًا.',
  'Stand on one leg with the toes of your other foot on a low step behind you, holding a dumbbell in each hand.':
    'قف على ساق واحدة وأصابع قدمك الأخرى على درجة منخفضة خلفك، وفي كل يد دمبل.',
  'Stand on one leg with the other foot on something that slides, such as a towel.':
    'قف على ساق واحدة والقدم الأخرى على شيء ينزلق، مثل منشفة.',
  'Stand on one leg with the other leg straight out in front of you.':
    'قف على ساق واحدة والأخرى ممدودة أمامك.',
  'Stand on one leg with the other stretched out in front and your arms forward for balance.':
    'قف على ساق واحدة والأخرى ممدودة أمامك وذراعاك إلى الأمام للتوازن.',
  'Stand on one leg with your arms out in front of you for balance.':
    'قف على ساق واحدة وذراعاك أمامك للتوازن.',
  'Stand on one leg with your fingertips on a wall.': 'قف على ساق واحدة وأطراف أصابع يدك على حائط.',
  'Stand on one leg, on the floor or on the edge of a step, with one hand on a wall.':
    'قف على ساق واحدة، على الأرض أو على حافة درجة، واستند إلى حائط.',
  'Stand on something stable so that your chin is above the bar, hold the bar and lift your feet.':
    'قف على شيء ثابت وأمسك العقلة وذقنك فوقها، ثم ارفع قدميك.',
  'Stand on the balance board next to something you can hold on to.':
    'قف على لوح التوازن بجانب شيء يمكنك أن تتمسّك به.',
  'Stand in the machine with your shoulders under the pads, the ball of one foot on the edge of the platform and that heel hanging off it.':
    'قف على الجهاز وكتفاك تحت المساند، ومشط إحدى قدميك على حافة المنصة وكعبها في الهواء.',
  'Stand on the floor, or on a step with your heels over the edge, and put a hand on a wall.':
    'قف على الأرض، أو على حافة درجة وكعباك خارجها، واستند إلى حائط.',
  'Stand on the middle of the band and hold its ends at your sides with your elbows slightly bent.':
    'قف على منتصف حبل المقاومة وأمسك طرفيه بجانبيك ومرفقاك مثنيان قليلًا.',
  'Stand on the middle of the band and hold its ends in front of your thighs, hands shoulder-width apart.':
    'قف على منتصف حبل المقاومة وأمسك طرفيه أمام فخذيك ويداك بعرض كتفيك.',
  'Stand on the middle of the band and hold its ends with straight arms, palms forward.':
    'قف على منتصف حبل المقاومة وأمسك طرفيه وذراعاك مفرودتان وكفّاك إلى الأمام.',
  'Stand on the middle of the band with your feet hip-width apart and hold its ends in front of your shoulders.':
    'قف على منتصف حبل المقاومة وقدماك بعرض حوضك، وأمسك طرفيه أمام كتفيك.',
  'Stand on the middle of the band with your feet hip-width apart, holding both ends.':
    'قف على منتصف حبل المقاومة وقدماك بعرض حوضك، وأمسك طرفيه.',
  'Stand on the middle of the band with your feet shoulder-width apart and hold its ends at your shoulders.':
    'قف على منتصف حبل المقاومة وقدماك بعرض كتفيك، وأمسك طرفيه عند كتفيك.',
  'Stand on the edges beside the belt, clip the safety key to your clothes and start the belt slowly.':
    'قف على الحافتين الجانبيتين وثبّت مشبك الأمان في ملابسك، ثم شغّل الجهاز على سرعة منخفضة.',
  'Stand on your toes with your arms overhead.': 'قف على أطراف أصابع قدميك وذراعاك فوق رأسك.',
  'Stand one small step away from a steady box.': 'قف على بعد خطوة صغيرة من صندوق ثابت.',
  'Stand with the medicine ball at your chest.': 'قف والكرة الطبية عند صدرك.',
  'Stand or sit and hold a plate out in front of you with nearly straight arms.':
    'قف أو اجلس وأمسك قرصًا أمامك وذراعاك شبه مفرودتين.',
  'Stand or sit and hold a towel behind your back, with the hand on your stiff side at the bottom and the other at the top.':
    'قف أو اجلس وأمسك منشفة خلف ظهرك: بيد الكتف المتيبسة من أسفل، وباليد الأخرى من أعلى.',
  'Stand or sit facing a wall with your palms on it at shoulder height.':
    'قف أو اجلس أمام حائط وكفّاك عليه في مستوى كتفيك.',
  'Stand or sit sideways to a wall with your elbow bent at your side and the back of your hand against the wall.':
    'قف أو اجلس وجانبك إلى حائط، ومرفقك مثني بجانبك وظهر يدك على الحائط.',
  'Stand or sit tall and bring one arm across your chest.': 'قف أو اجلس مستقيمًا ومرّر ذراعًا أمام صدرك.',
  'Stand or sit tall with the dumbbells at your shoulders and your palms facing forward.':
    'قف أو اجلس مستقيمًا والدمبلان عند كتفيك وكفّاك إلى الأمام.',
  'Stand or sit tall with one arm at your side and your belly tight.':
    'قف أو اجلس مستقيمًا وإحدى ذراعيك بجانبك وبطنك مشدود.',
  'Stand or sit tall with your arms out to the sides.': 'قف أو اجلس مستقيمًا وذراعاك ممدودتان إلى الجانبين.',
  'Stand or sit tall with your arms at your sides, using very light dumbbells, a band or no weight.':
    'قف أو اجلس مستقيمًا وذراعاك بجانبيك، وأمسك دمبلين خفيفين جدًا أو حبل مقاومة، أو تمرّن دون وزن.',
  'Stand or sit with your palms together in front of your chest.': 'قف أو اجلس وكفّاك متلاصقتان أمام صدرك.',
  'Stand over the bar and bend forward from the hips with a flat back, holding the handles.':
    'قف والبار بين ساقيك، وانحنِ من حوضك بظهر مستقيم، وأمسك المقبضين.',
  'Stand over the bar, bend your knees and hips with a flat back and grip the bar with your palms forward.':
    'قف والبار فوق منتصف قدميك، ثم اثنِ ركبتيك وانزل وظهرك مستقيم، وأمسك البار وكفّاك إلى الأمام.',
  'Stand sideways to a cable or band and hold the handle in both hands at your chest.':
    'قف وجانبك إلى كيبل أو حبل مقاومة، وأمسك المقبض بكلتا يديك عند صدرك.',
  'Stand sideways to a cable set at shoulder height and take the handle in the hand further from the cable.':
    'قف وجانبك إلى كيبل على مستوى كتفك، وأمسك المقبض باليد البعيدة عنه.',
  'Stand sideways to a high cable with your feet wider than your shoulders and hold the handle with both hands.':
    'قف وجانبك إلى كيبل مرتفع وقدماك متباعدتان أكثر من عرض كتفيك، وأمسك المقبض بكلتا يديك.',
  'Stand sideways to a wall and lean into it with your body in one straight line.':
    'قف وجانبك إلى حائط واستند إليه وجسمك على خط واحد.',
  'Stand sideways to a wall with one hand on it.': 'قف وجانبك إلى حائط، وأسند إليه يدك.',
  'Stand sideways to a cable at elbow height and hold the handle in the hand further from it, with that elbow at a right angle against your side.':
    'قف وجانبك إلى كيبل على ارتفاع مرفقك، وأمسك المقبض باليد البعيدة عنه، ومرفقها مثني بزاوية قائمة وملتصق بجانبك.',
  'Stand sideways to the cable with your feet shoulder-width apart, holding the handle.':
    'قف وجانبك إلى الكيبل وقدماك بعرض كتفيك، وأمسك المقبض.',
  'Stand sideways to a cable at chest height and hold the handle in the hand nearer the cable.':
    'قف وجانبك إلى كيبل على ارتفاع صدرك، وأمسك المقبض باليد القريبة منه.',
  'Stand under the bar, facing one end of it, and hold it with one hand in front of the other.':
    'قف تحت العقلة ووجهك نحو أحد طرفيها، وأمسكها بيديك، إحداهما أمام الأخرى.',
  'Stand sideways on a low step or the bottom stair with one foot hanging off the edge, and hold on to something steady.':
    'قف بإحدى قدميك على درجة منخفضة أو على أولى درجات السلّم، والأخرى في الهواء بجانبها، واستند إلى شيء ثابت.',
  'Stand tall with a hand on a wall or the back of a chair.': 'قف مستقيمًا واستند إلى حائط أو ظهر كرسي.',
  'Stand tall and hold on to something steady.': 'قف مستقيمًا وتمسّك بشيء ثابت.',
  'Stand tall, then lower the bar before your grip weakens.': 'قف مستقيمًا، ثم أنزل البار قبل أن تضعف قبضتك.',
  'Stand tall, then lower the bar the same way.': 'قف مستقيمًا وأنزل البار على المسار نفسه.',
  'Stand tall and lower the bar under control.': 'قف مستقيمًا وأنزل البار بتحكم.',
  'Stand up tall with the bar, then lower it under control.': 'قف مستقيمًا وأنزل البار بتحكم.',
  'Stand tall and return the bar gently to the blocks.': 'قف مستقيمًا وأرجع البار إلى المكعبات بهدوء.',
  'Stand tall, then lower the bar gently onto the safety arms.':
    'قف مستقيمًا، ثم أنزل البار على حواجز الأمان بهدوء.',
  'Stand up straight, then step down one foot at a time.': 'قف مستقيمًا، ثم انزل عن الصندوق قدمًا بعد الأخرى.',
  'Stand tall and walk with short steps, shoulders back and down.':
    'قف مستقيمًا وامشِ بخطوات قصيرة وكتفاك إلى الخلف والأسفل.',
  'Stand tall on the supporting leg.': 'افرد الساق التي تقف عليها.',
  'Stand tall on your toes with straight arms, holding a light bar at your hips.':
    'قف مستقيمًا على أطراف أصابع قدميك، وأمسك بارًا خفيفًا عند حوضك وذراعاك مفرودتان.',
  'Stand tall with your arms straight by your sides and a dumbbell in each hand.':
    'قف مستقيمًا وفي كل يد دمبل بجانبك وذراعاك مفرودتان.',
  'Stand tall with a dumbbell in each hand.': 'قف مستقيمًا وفي كل يد دمبل.',
  'Stand tall with room for a few steps ahead of you.': 'قف مستقيمًا وأمامك مكان لبضع خطوات.',
  'Stand tall with a light weight or a light bag in one hand, at your side.':
    'قف مستقيمًا وأمسك بيد واحدة وزنًا خفيفًا أو حقيبة خفيفة بجانبك.',
  'Stand tall with a weight in one hand by your side.': 'قف مستقيمًا وأمسك وزنًا في يد واحدة بجانبك.',
  'Stand tall with relaxed arms.': 'قف مستقيمًا وذراعاك مسترخيتان.',
  'Stand tall with relaxed shoulders.': 'قف مستقيمًا وكتفاك مسترخيتان.',
  'Stand tall with some space around you.': 'قف مستقيمًا وحولك مساحة خالية.',
  "Stand tall with the rope's handles in your hands and your elbows by your sides.":
    'قف مستقيمًا وأمسك مقبضي الحبل ومرفقاك بجانبيك.',
  'Stand tall with your belly tight.': 'قف مستقيمًا وبطنك مشدود.',
  'Stand tall with your arms bent at your sides.': 'قف مستقيمًا وذراعاك مثنيتان بجانب جسمك.',
  'Stand tall with your feet hip-width apart, and rest a hand on a wall if you need help balancing.':
    'قف مستقيمًا وقدماك بعرض حوضك، واستند إلى حائط إن احتجت إلى التوازن.',
  'Stand tall with your feet hip-width apart.': 'قف مستقيمًا وقدماك بعرض حوضك.',
  'Stand tall with your knees together.': 'قف مستقيمًا وركبتاك متلاصقتان.',
  'Stand tall, holding on to something if you need to.': 'قف مستقيمًا، وتمسّك بشيء ثابت عند الحاجة.',
  'Stand under a bar slightly higher than your raised hands.': 'قف تحت عقلة أعلى قليلًا من يديك المرفوعتين.',
  'Stand up again and change legs.': 'ارجع إلى الوقوف وبدّل الساق.',
  'Stand up again and squeeze your glutes.': 'ارجع إلى الوقوف وشد مؤخرتك.',
  'Stand up again with your chest facing forward, then switch legs.':
    'ارجع إلى الوقوف وصدرك متجه إلى الأمام، ثم بدّل الساق.',
  'Stand up again and switch legs.': 'ارجع إلى الوقوف وبدّل الساق.',
  'Stand up and press the bar up and forward until your arms are straight.':
    'انهض وادفع البار إلى أعلى وإلى الأمام حتى تستقيم ذراعاك.',
  'Stand up and repeat at a steady pace with your belly tight.': 'انهض وكرر بإيقاع ثابت وبطنك مشدود.',
  'Stand up and switch legs.': 'انهض وبدّل الساق.',
  'Stand up as fast as you can with a flat back. Use a moderate weight.':
    'انهض بأقصى سرعة وظهرك مستقيم. استخدم وزنًا متوسطًا.',
  'Stand up as you open your arms out to the sides to form a T.': 'انهض وافتح ذراعيك إلى الجانبين كحرف T.',
  'Stand up fast with the ball close to your body.': 'انهض بسرعة والكرة قريبة من جسمك.',
  'Stand up fast and let the bar rise with you.': 'انهض بقوة واترك البار يرتفع معك.',
  'Stand up fast and press the bar overhead in the same movement.':
    'انهض بقوة وادفع البار فوق رأسك في الحركة نفسها.',
  'Stand up fast and press the dumbbells overhead.': 'انهض بقوة وادفع الدمبلين فوق رأسك.',
  'Stand up fast and throw the ball at a point high on the wall.':
    'انهض بقوة واقذف الكرة إلى نقطة عالية على الحائط.',
  'Push hard to stand up, without rocking.': 'انهض بقوة دون أن تتأرجح.',
  'Push yourself back up hard, without leaning forward.': 'انهض بقوة دون أن تميل إلى الأمام.',
  'Stand up fast, press both kettlebells overhead and lower them to your shoulders.':
    'انهض بقوة وادفع الوزنين فوق رأسك، ثم أنزلهما إلى كتفيك.',
  'Straighten your legs to push yourself up, and move your hands higher.':
    'افرد ساقيك لترفع جسمك، وانقل يديك إلى أعلى.',
  'Stand up tall.': 'انهض حتى تقف مستقيمًا.',
  'Stand up with a flat back and level shoulders.': 'انهض وظهرك مستقيم وكتفاك على مستوى واحد.',
  'Stand up with a flat back, keeping the bar close to your legs.': 'انهض وظهرك مستقيم والبار قريب من ساقيك.',
  'Stand up, letting your hips and chest rise together.': 'انهض وحوضك وصدرك يرتفعان معًا.',
  'Stand up, keeping your shoulders level.': 'انهض وكتفاك على مستوى واحد.',
  'Stand up with the bar, keeping your back flat and your chest forward.':
    'انهض بالبار وظهرك مستقيم وصدرك إلى الأمام.',
  'Stand up with the bar, then curl it to your shoulders without swinging.':
    'انهض بالبار، ثم ارفعه إلى كتفيك دون أرجحة.',
  'Stand up with your chest high.': 'انهض وصدرك مرفوع.',
  'Use your legs to stand up; your hands are only for balance.': 'انهض بساقيك؛ يداك للتوازن فقط.',
  'Stand up without letting your arms move.': 'انهض دون أن تتحرك ذراعاك.',
  'Stand up without letting your knee fall inwards, then change legs. Hold on to something steady if you need to.':
    'انهض دون أن تميل ركبتك إلى الداخل، ثم بدّل الساق. تمسّك بشيء ثابت عند الحاجة.',
  'Stand up without rocking. Finish one side, then switch.':
    'انهض دون أن تتأرجح. أكمل تكرارات أحد الجانبين ثم بدّل.',
  'Stand up, push your hips forward and place the stone on the platform.':
    'انهض وادفع حوضك إلى الأمام وضَعِ الحجر على المنصة.',
  'Stand with a dumbbell in each hand and a clear path ahead.': 'قف وفي كل يد دمبل وأمامك طريق خالٍ.',
  'Stand with a dumbbell in each hand and a slight bend in your elbows.':
    'قف وفي كل يد دمبل ومرفقاك مثنيان قليلًا.',
  'Stand with a dumbbell in each hand and your palms facing each other, as if holding a hammer.':
    'قف وفي كل يد دمبل وكفّاك متقابلتان، كأنك تمسك مطرقة.',
  'Stand with a dumbbell in each hand, bend your knees slightly and lean forward from the hips with a flat back and your arms hanging straight.':
    'قف وفي كل يد دمبل، واثنِ ركبتيك قليلًا وانحنِ من حوضك بظهر مستقيم وذراعاك متدليتان.',
  'Stand with a dumbbell in each hand, palms forward and elbows at your sides.':
    'قف وفي كل يد دمبل وكفّاك إلى الأمام ومرفقاك بجانبيك.',
  'Stand with a dumbbell in each hand.': 'قف وفي كل يد دمبل.',
  'Stand with a foot on each side of the bar and hold it with one hand in front of you and one behind.':
    'قف والبار بين قدميك، وأمسكه بيد من أمامك وبالأخرى من خلفك.',
  'Stand with a foot on each side of the stone, wrap your arms under it and bring your chest over it.':
    'قف والحجر بين قدميك، ثم انحنِ ولُفّ ذراعيك تحته وصدرك فوقه.',
  'Stand with a kettlebell at each shoulder and your feet shoulder-width apart.':
    'قف وقدماك بعرض كتفيك، وأمسك كيتلبل عند كل كتف.',
  'Stand with your knees relaxed, holding a light dumbbell in each hand in front of your thighs.':
    'قف وركبتاك مثنيتان قليلًا، وفي كل يد دمبل خفيف أمام فخذيك.',
  'Stand with a light dumbbell in each hand, your elbows out to the sides at shoulder height and your forearms hanging down.':
    'قف وفي كل يد دمبل خفيف، ومرفقاك إلى الجانبين بارتفاع كتفيك وساعداك متدليان.',
  'Stand with a stability ball between your back and a wall, holding a dumbbell in each hand.':
    'قف وكرة التوازن بين ظهرك والحائط، وفي كل يد دمبل.',
  'Stand with a steady bench or box behind you and lift one leg in front of you.':
    'قف وخلفك مقعد أو صندوق ثابت، وارفع ساقًا أمامك.',
  'Stand and hold a stick along your back so it touches your head, upper back and hips.':
    'قف وأمسك عصا بطول ظهرك تلامس رأسك وأعلى ظهرك وحوضك.',
  'Stand with your feet shoulder-width apart and bend down to hold your toes.':
    'قف وقدماك بعرض كتفيك وانحنِ لتمسك أصابع قدميك.',
  'Stand with one foot forward and your knees slightly bent.':
    'قف وإحدى قدميك أمام الأخرى وركبتاك مثنيتان قليلًا.',
  'Stand with one foot on a low step and the other in the air, with a hand on a wall.':
    'قف بقدم واحدة على درجة منخفضة والأخرى في الهواء، واستند إلى حائط.',
  'Stand with the Smith bar behind your legs, squat down with a flat back and grip the bar.':
    'قف وبار السميث خلف ساقيك، وانزل وأمسكه وظهرك مستقيم.',
  'Stand with the thick bar over the middle of your feet and hold it with all your fingers.':
    'قف والبار السميك فوق منتصف قدميك وأمسكه بكل أصابعك.',
  'Stand with the sandbag between your feet and keep your back flat.':
    'قف وكيس الرمل بين قدميك، وظهرك مستقيم.',
  "Stand with the sandbag between your feet, and make sure there's free space behind you.":
    'قف وكيس الرمل بين قدميك، واترك خلفك مساحة خالية.',
  'Stand in the machine with your shoulders under the pads, the balls of your feet on the edge of the platform and your heels hanging off it.':
    'قف على الجهاز وكتفاك تحت المساند، ومشطا قدميك على حافة المنصة وكعباك في الهواء.',
  'Stand with the balls of your feet on the middle of the band and hold its ends at your shoulders.':
    'قف بمشطي قدميك على منتصف حبل المقاومة وأمسك طرفيه عند كتفيك.',
  'Stand with the bar at your shoulders and your elbows pointing forward.':
    'قف والبار عند كتفيك ومرفقاك إلى الأمام.',
  'Stand holding the bar in front of your thighs with a wide grip.': 'قف وأمسك البار عند فخذيك بقبضة واسعة.',
  'Stand with the bar at your thighs, holding it just outside your legs.':
    'قف والبار عند فخذيك، وأمسكه ويداك خارج ساقيك مباشرة.',
  'Stand holding the bar in front of your thighs, with your legs almost straight.':
    'قف وأمسك البار أمام فخذيك، وساقاك شبه مفرودتين.',
  'Hold the bar at your thighs and lean forward a little, until your shoulders are over it.':
    'قف وأمسك البار عند فخذيك، ومِل قليلًا إلى الأمام حتى تصبح كتفاك فوقه.',
  'Stand holding the bar at your thighs with a wide grip, your shoulders over the bar.':
    'قف وأمسك البار عند فخذيك بقبضة واسعة، وكتفاك فوق البار.',
  'Stand with the bar in front of your thighs and your knees slightly bent.':
    'قف والبار أمام فخذيك وركبتاك مثنيتان قليلًا.',
  'Rest on your forearms and toes, with your elbows under your shoulders and your legs straight.':
    'استند إلى ساعديك وأطراف أصابع قدميك، ومرفقاك تحت كتفيك وساقاك مفرودتان.',
  'Stand with the bar in the bend of your elbows.': 'قف والبار في ثنيتي مرفقيك أمام جسمك.',
  'Stand with the bar on the floor behind you, squat down and take hold of it behind your legs.':
    'قف والبار خلفك على الأرض، وانزل وأمسكه من خلف ساقيك.',
  'Stand with your feet hip-width apart, a thin plate under each heel and the bar on the floor right behind you.':
    'قف والبار على الأرض خلف كعبيك مباشرة، وقدماك بعرض حوضك وتحت كل كعب قرص رقيق.',
  'Stand with the bar on the front of your shoulders and your elbows pointing forward.':
    'قف والبار على كتفيك ومرفقاك إلى الأمام.',
  'Stand with the bar on your upper back and your knees slightly bent.':
    'قف والبار على أعلى ظهرك وركبتاك مثنيتان قليلًا.',
  'Stand with the bar on your upper back and your legs nearly straight.':
    'قف والبار على أعلى ظهرك وساقاك شبه مفرودتين.',
  'Stand with the bar over the middle of your feet. Bend your knees and hips with a flat back and take hold of the bar.':
    'قف والبار فوق منتصف قدميك. اثنِ ركبتيك وانزل وظهرك مستقيم، وأمسك البار.',
  'Stand with the bar over the middle of your feet and hold it with a wide grip.':
    'قف والبار فوق منتصف قدميك، وأمسكه بقبضة واسعة.',
  'Stand with the bar over the middle of your feet and hold it with your hands just outside your legs.':
    'قف والبار فوق منتصف قدميك، وأمسكه ويداك خارج ساقيك مباشرة.',
  'Stand with the bar over the middle of your feet. Take a wide grip and keep your back flat.':
    'قف والبار فوق منتصف قدميك، وأمسكه بقبضة واسعة وظهرك مستقيم.',
  'Use about 15% less weight than for your usual deadlift. Stand with the bar over the middle of your feet, bend your knees and hips with a flat back and grip the bar.':
    'خذ وزنًا أقل من المعتاد بنحو ١٥٪، وقف والبار فوق منتصف قدميك. اثنِ ركبتيك وانزل وظهرك مستقيم، وأمسك البار.',
  'Stand with the dumbbells hanging beside your thighs.': 'قف والدمبلان متدليان بجانب فخذيك.',
  'Stand with the dumbbells in front of your thighs and your knees slightly bent.':
    'قف والدمبلان أمام فخذيك وركبتاك مثنيتان قليلًا.',
  'Stand with the dumbbells on your shoulders and your abs tight.': 'قف والدمبلان على كتفيك، وبطنك مشدود.',
  'Stand with the dumbbells on your shoulders and your feet shoulder-width apart.':
    'قف والدمبلان على كتفيك وقدماك بعرض كتفيك.',
  'Stand and hold the free end of the bar in both hands at your chest.':
    'قف وأمسك الطرف الحر للبار بكلتا يديك عند صدرك.',
  'Stand with the kettlebell at your shoulder and your feet wider than your hips.':
    'قف والكيتلبل عند كتفك وقدماك متباعدتان بأكثر من عرض حوضك.',
  'Stand with the kettlebell in front of you and take it in one hand.':
    'قف والكيتلبل أمامك وأمسكه بيد واحدة.',
  'Stand with the kettlebell on your shoulder and your abs tight.': 'قف والكيتلبل على كتفك، وبطنك مشدود.',
  'Stand with the kettlebell on your shoulder and your elbow pointing forward.':
    'قف والكيتلبل على كتفك ومرفقك إلى الأمام.',
  'Bend forward at your hips with a flat back and your knees slightly bent, holding the kettlebells in front of your shins.':
    'انحنِ من حوضك بظهر مستقيم وركبتاك مثنيتان قليلًا، وأمسك كيتلبل بكل يد أمام ساقيك.',
  'Stand with the kettlebells on your shoulders and your abs tight.': 'قف والوزنان على كتفيك، وبطنك مشدود.',
  'Stand with the kettlebells on your shoulders and your elbows pointing forward.':
    'قف والوزنان على كتفيك ومرفقاك إلى الأمام.',
  'Stand with the log in front of your feet and hold the handles inside it.':
    'قف والبار الأسطواني أمام قدميك، وأمسك المقبضين الموجودين داخله.',
  'Stand with the thick-handled dumbbell on the floor in front of you and grip it with both hands.':
    'قف والدمبل السميك على الأرض أمامك، ثم انحنِ وأمسكه بكلتا يديك.',
  'Stand with the bar on the front of your shoulders and your elbows high.':
    'قف والبار على مقدمة كتفيك ومرفقاك مرتفعان.',
  'Stand with the dumbbells on the front of your shoulders and your elbows high.':
    'قف والدمبلان على مقدمة كتفيك ومرفقاك مرتفعان.',
  'Stand with your arms out in front, holding a stick with a weight hanging from it on a cord.':
    'أمسك عصا يتدلى منها وزن بحبل، وقف وذراعاك ممدودتان أمامك.',
  'Stand with your arms out in front, holding both ends of the band.':
    'قف وأمسك طرفي حبل المقاومة وذراعاك ممدودتان أمامك.',
  'Stand with your arms out to the sides at shoulder height.':
    'قف وذراعاك ممدودتان إلى الجانبين على مستوى كتفيك.',
  'Stand with your arms straight out in front of you at shoulder height.':
    'قف وذراعاك ممدودتان أمامك على مستوى كتفيك.',
  "Stand with your back against a wall, your heels a hand's width from it and your knees slightly bent.":
    'أسند ظهرك إلى الحائط وكعباك على بُعد كف منه، وركبتاك مثنيتان قليلًا.',
  'Stand with your back and head on a wall and your arms against it in a W.':
    'قف وظهرك ورأسك على حائط وذراعاك عليه كحرف W.',
  'Stand with your back to a bench and rest the top of one foot on it, the other foot far enough forward that its heel stays down.':
    'قف وظهرك إلى مقعد وضَعْ عليه ظهر إحدى قدميك، والقدم الأخرى متقدمة بما يكفي ليبقى كعبها على الأرض.',
  'Stand with your back to a high cable and hold the rope beside your head.':
    'قف وظهرك إلى كيبل مرتفع وأمسك الحبل بجانب رأسك.',
  'Stand with your back to a low cable and hold the rope between your legs.':
    'قف وظهرك إلى كيبل منخفض وأمسك الحبل بين ساقيك.',
  "Stand with your back against a wall and your heels a hand's width away from it.":
    'أسند ظهرك إلى الحائط وكعباك على بعد عرض كف منه.',
  'Stand with your elbows bent at your sides and hold the band with your palms up.':
    'قف ومرفقاك مثنيان بجانبيك، وأمسك حبل المقاومة وكفّاك إلى أعلى.',
  'Stand with your feet a little wider than your hips and the kettlebell on the floor in front of you.':
    'قف وقدماك متباعدتان أكثر قليلًا من عرض حوضك والكيتلبل على الأرض أمامك.',
  'Stand with your feet about twice as wide as your shoulders, toes turned out slightly.':
    'قف والمسافة بين قدميك ضعف عرض كتفيك، وأصابعهما إلى الخارج قليلًا.',
  'Stand with your feet hip-width apart and a dumbbell in each hand.': 'قف وقدماك بعرض حوضك، وفي كل يد دمبل.',
  'Stand with your feet hip-width apart and plenty of free space in front of you.':
    'قف وقدماك بعرض حوضك وأمامك مساحة خالية.',
  'Stand with your feet hip-width apart and lift one arm overhead.':
    'قف وقدماك بعرض حوضك وارفع ذراعًا فوق رأسك.',
  'Stand with your feet hip-width apart and your arms in front of you.': 'قف وقدماك بعرض حوضك وذراعاك أمامك.',
  'Stand with your feet hip-width apart and your hands behind your head.':
    'قف وقدماك بعرض حوضك ويداك خلف رأسك.',
  'Stand with your feet hip-width apart and your knees slightly bent.':
    'قف وقدماك بعرض حوضك وركبتاك مثنيتان قليلًا.',
  'Stand with your feet hip-width apart, a dumbbell in one hand and the other hand on your head or hip.':
    'قف وقدماك بعرض حوضك وأمسك دمبلًا بإحدى يديك، وضَعِ الأخرى على رأسك أو خصرك.',
  'Stand with your feet hip-width apart, holding a dumbbell in each hand with your palms facing each other.':
    'قف وقدماك بعرض حوضك، وفي كل يد دمبل وكفّاك متقابلتان.',
  'Stand with your feet hip-width apart, holding a dumbbell in each hand.':
    'قف وقدماك بعرض حوضك، وفي كل يد دمبل.',
  'Stand with your feet hip-width apart, holding a dumbbell in one hand with your palm facing in.':
    'قف وقدماك بعرض حوضك، وفي يد واحدة دمبل وكفك إلى الداخل.',
  'Stand with your feet hip-width apart, holding a dumbbell in one hand.':
    'قف وقدماك بعرض حوضك، وأمسك دمبلًا بيد واحدة.',
  'Stand with your feet hip-width apart, holding a kettlebell in each hand.':
    'قف وقدماك بعرض حوضك، وفي كل يد كيتلبل.',
  'Stand with your feet hip-width apart, holding the Smith bar.': 'قف وقدماك بعرض حوضك، وأمسك بار السميث.',
  'Stand with your feet hip-width apart, holding the bar with a close grip and your palms facing forward.':
    'قف وقدماك بعرض حوضك، وأمسك البار بقبضة ضيقة وكفّاك إلى الأمام.',
  'Stand with your feet hip-width apart, holding the bar with a wide grip.':
    'قف وقدماك بعرض حوضك، وأمسك البار بقبضة واسعة.',
  'Stand with your feet hip-width apart, holding the bar.': 'قف وقدماك بعرض حوضك، والبار في يديك.',
  'Stand with your feet hip-width apart, holding the handles.': 'قف وقدماك بعرض حوضك وأمسك المقبضين.',
  'Stand with your feet hip-width apart, holding the kettlebell in one hand.':
    'قف وقدماك بعرض حوضك، والكيتلبل في يد واحدة.',
  'Stand with your feet hip-width apart, holding the medicine ball in both hands.':
    'قف وقدماك بعرض حوضك، والكرة الطبية في يديك.',
  'Stand with your feet hip-width apart, holding the weight in both hands.':
    'قف وقدماك بعرض حوضك، والوزن في يديك.',
  'Stand with your feet hip-width apart.': 'قف وقدماك بعرض حوضك.',
  'Stand with your feet much wider than your shoulders, holding a dumbbell in each hand.':
    'قف وقدماك متباعدتان جدًا، وفي كل يد دمبل.',
  'Stand with your feet much wider than your shoulders.': 'قف وقدماك متباعدتان جدًا.',
  'Stand with your feet shoulder-width apart, then reach down and hold your toes. Bend your knees if you need to.':
    'قف وقدماك بعرض كتفيك، ثم انحنِ وأمسك أصابع قدميك، واثنِ ركبتيك إن احتجت.',
  'Stand with your feet shoulder-width apart and raise the ball overhead in one hand.':
    'قف وقدماك بعرض كتفيك، وارفع الكرة فوق رأسك بيد واحدة.',
  'Stand with your feet shoulder-width apart and raise the ball overhead.':
    'قف وقدماك بعرض كتفيك وارفع الكرة فوق رأسك.',
  'Stand with your feet shoulder-width apart and some free space around you.':
    'قف وقدماك بعرض كتفيك وحولك مساحة خالية.',
  'Stand with your feet shoulder-width apart and the ball in your hands.':
    'قف وقدماك بعرض كتفيك والكرة بين يديك.',
  'Stand with your feet shoulder-width apart and your arms in front of you for balance.':
    'قف وقدماك بعرض كتفيك وذراعاك أمامك للتوازن.',
  'Stand with your feet shoulder-width apart and your hands on your lower back.':
    'قف وقدماك بعرض كتفيك ويداك على أسفل ظهرك.',
  'Stand with your feet shoulder-width apart and your knees slightly bent.':
    'قف وقدماك بعرض كتفيك وركبتاك مثنيتان قليلًا.',
  'Stand with your feet shoulder-width apart, breathe in and tighten your belly.':
    'قف وقدماك بعرض كتفيك، وخذ نفسًا وشد بطنك.',
  'Stand with your feet shoulder-width apart and the bar on your upper back.':
    'قف وقدماك بعرض كتفيك والبار على أعلى ظهرك.',
  'Stand with your feet shoulder-width apart.': 'قف وقدماك بعرض كتفيك.',
  'Stand with your feet together and your arms at your sides.': 'قف وقدماك متلاصقتان وذراعاك بجانبيك.',
  'Stand with your feet together and your arms by your sides.': 'قف وقدماك متلاصقتان وذراعاك بجانبيك.',
  'Stand with your feet together, your knees slightly bent and your hands on your knees.':
    'قف وقدماك متلاصقتان ويداك على ركبتيك المثنيتين قليلًا.',
  'Stand with your feet together and your toes pointing forward.':
    'قف وقدماك متلاصقتان وأصابعهما إلى الأمام.',
  'Stand with your feet together, holding a dumbbell in each hand.': 'قف وقدماك متجاورتان، وفي كل يد دمبل.',
  'Stand with your feet together.': 'قف وقدماك متلاصقتان.',
  'Stand with your feet very wide and your toes slightly out.':
    'قف وقدماك متباعدتان جدًا وأصابعهما إلى الخارج قليلًا.',
  'Stand with your feet very wide and your toes turned out.': 'قف وقدماك متباعدتان جدًا وأصابعهما إلى الخارج.',
  'Stand with your feet wide and your knees slightly bent.': 'قف وقدماك متباعدتان وركبتاك مثنيتان قليلًا.',
  'Stand with your feet wide and your toes pointing forward.': 'قف وقدماك متباعدتان وأصابعهما إلى الأمام.',
  'Stand with your feet wide and your toes turned out. Squat down and hold the bar between your feet.':
    'قف وقدماك متباعدتان وأصابعهما إلى الخارج، ثم انزل وأمسك البار بين قدميك.',
  'Stand with your feet wide and your toes turned out. Squat down and hold the dumbbells between your feet.':
    'قف وقدماك متباعدتان وأصابعهما إلى الخارج، ثم انزل وأمسك الدمبلين بين قدميك.',
  'Stand with your feet wide, your toes turned out and the kettlebell on the floor between your heels.':
    'قف وقدماك متباعدتان وأصابعهما إلى الخارج، والكيتلبل على الأرض بين كعبيك.',
  'Stand with your feet wide and your toes turned out. Squat down and hold the kettlebell between your feet.':
    'قف وقدماك متباعدتان وأصابعهما إلى الخارج. انزل وأمسك الكيتلبل بين قدميك.',
  'Stand with your feet wide, your knees slightly bent and your arms out in front of you.':
    'قف وقدماك متباعدتان وركبتاك مثنيتان قليلًا وذراعاك أمامك.',
  'Stand with your feet wider than your hips and hold the kettlebell in one hand.':
    'قف وقدماك متباعدتان أكثر من عرض حوضك، وأمسك الكيتلبل بيد واحدة.',
  'Stand with your feet wider than your hips and two kettlebells on the floor in front of you.':
    'قف وقدماك متباعدتان أكثر من عرض حوضك وأمامك على الأرض قطعتا كيتلبل.',
  'Stand with your feet wider than your shoulders and your knees slightly bent.':
    'قف وقدماك متباعدتان أكثر من عرض كتفيك وركبتاك مثنيتان قليلًا.',
  'Stand with your feet wider than your shoulders and your toes turned out, holding a dumbbell in each hand.':
    'قف وقدماك متباعدتان أكثر من عرض كتفيك وأصابعهما إلى الخارج، وفي كل يد دمبل.',
  'Stand with your feet wider than your shoulders and your toes turned out.':
    'قف وقدماك متباعدتان أكثر من عرض كتفيك، وأصابع قدميك إلى الخارج.',
  'Stand with your hands on your hips and your feet shoulder-width apart.':
    'قف ويداك على خصرك وقدماك بعرض كتفيك.',
  'Stand with your knees slightly bent and hold light dumbbells beside one hip.':
    'قف وركبتاك مثنيتان قليلًا، وأمسك دمبلين خفيفين بجانب إحدى وركيك.',
  'Stand with your knees slightly bent and one end of the rope in each hand.':
    'قف وركبتاك مثنيتان قليلًا وأمسك طرفًا من الحبل في كل يد.',
  'Stand with your knees slightly bent and your feet hip-width apart, with a band around your thighs if you like.':
    'ضع حبل مقاومة حول فخذيك إن أردت، ثم قف وركبتاك مثنيتان قليلًا وقدماك بعرض حوضك.',
  'Stand with your knees slightly bent and your weight on the balls of your feet.':
    'قف وركبتاك مثنيتان قليلًا ووزنك على مشطي قدميك.',
  'Stand, bend down and put your hands on the floor, bending your knees as needed.':
    'قف وانحنِ وضَعْ يديك على الأرض، واثنِ ركبتيك عند الحاجة.',
  'Stand holding the bar behind your thighs with your palms facing back, and bend forward a little.':
    'قف وانحنِ قليلًا وأمسك البار خلف فخذيك وكفّاك إلى الخلف.',
  'Stand, bend forward and hold the bar on the floor in front of your feet.':
    'قف وانحنِ إلى الأمام وأمسك البار على الأرض أمام قدميك.',
  'Stand, or lie on your side or stomach. Hold your ankle behind you, or let a partner hold it for you.':
    'قف أو استلقِ على جانبك أو بطنك، واثنِ ركبتك وأمسك كاحلك من الخلف، أو دع زميلًا يساعدك.',
  'Standing so upright that your muscles have nothing to do.':
    'إبقاء الجسم شبه عمودي، فلا تعمل عضلاتك بما يكفي.',
  'Start as for a clean, with your shoulders over the bar.': 'اتخذ وضع بداية الكلين وكتفاك فوق البار.',
  'Start at the bottom of a lunge with your body upright.':
    'ابدأ وإحدى ساقيك أمامك والأخرى خلفك وركبتاك مثنيتان، وجذعك مستقيم.',
  'Start every rep with the bar on the floor and pull it hard to your lower chest.':
    'ابدأ كل تكرار والبار على الأرض، واسحبه بقوة إلى أسفل صدرك.',
  'Start from a steady L-sit with straight legs, on bars or the floor.':
    'اثبت أولًا على شكل حرف L على المتوازي أو الأرض وساقاك مفرودتان.',
  'Start from a steady tuck L-sit with straight arms.':
    'ضع يديك بجانب حوضك وارفع جسمك عليهما، وذراعاك مفرودتان وركبتاك مضمومتان إلى صدرك.',
  'Start from a steady tuck back lever with straight arms.':
    'اثبت أولًا في التعلّق الأفقي الخلفي وركبتاك مضمومتان إلى صدرك وذراعاك مفرودتان.',
  'Start from a steady tuck front lever with straight arms.':
    'اثبت أولًا في التعلّق الأفقي الأمامي وركبتاك مضمومتان إلى صدرك وذراعاك مفرودتان.',
  'Start from a steady tuck planche with straight arms.':
    'ابدأ ثابتًا على يديك وقدماك مرفوعتان عن الأرض، وجسمك أفقي وركبتاك مضمومتان إلى صدرك وذراعاك مفرودتان.',
  'Start from a vertical flag: arms straight, feet pointing up and your body beside the pole.':
    'ابدأ وجسمك مرفوع عموديًا بجانب العمود وقدماك إلى أعلى، وذراعاك مفرودتان.',
  'Start from an advanced tuck front lever with straight arms.':
    'ابدأ من التعلّق الأفقي الأمامي بركبتين مثنيتين وظهر مستقيم وذراعين مفرودتين.',
  'Start gently: the faster you go, the harder it gets.': 'ابدأ بهدوء، فكلما أسرعت زادت المقاومة.',
  'Start in a plank with your feet by the wall. Walk them up the wall and bring your hands closer to it.':
    'ابدأ من البلانك وقدماك عند الحائط. اصعد بقدميك عليه وقرّب يديك منه.',
  'Start in a push-up position with your hands on two dumbbells and your feet wide.':
    'ابدأ من وضع الضغط ويداك على الدمبلين وقدماك متباعدتان.',
  'Start in a push-up position on the floor.': 'ابدأ من وضع تمرين الضغط على الأرض.',
  'Start in a push-up position with a straight body.': 'ابدأ من وضع الضغط وجسمك مستقيم.',
  'Start in a push-up position with your feet against the wall.': 'ابدأ من وضع الضغط وقدماك ملاصقتان للحائط.',
  'Start in a push-up position with your hands on the dumbbells.': 'ابدأ من وضع الضغط ويداك على الدمبلين.',
  'Start with a light weight, and control it on the way up and down, without bouncing.':
    'ابدأ بوزن خفيف، وتحكّم فيه صعودًا ونزولًا دون أرجحة.',
  "Start with a light weight, and don't swing your body.": 'ابدأ بوزن خفيف، ولا تؤرجح جسمك.',
  'Start with a light weight, and have someone beside you who can help.':
    'ابدأ بوزن خفيف، واطلب من شخص أن يقف بجانبك ليساعدك في رفع البار عند الحاجة.',
  'Start with a lighter weight than for a normal shoulder press.':
    'ابدأ بوزن أخف مما ترفعه في ضغط الكتف المعتاد.',
  'Start with much less weight than in a normal curl.':
    'ابدأ بوزن أخف بكثير مما ترفعه في تمرين البايسبس المعتاد.',
  'Start with much less weight than in your usual deadlift.':
    'ابدأ بوزن أخف بكثير مما ترفعه في الديدلفت المعتاد.',
  'Start on your hands and knees with a flat back.': 'انزل على يديك وركبتيك، وأبقِ ظهرك مستقيمًا.',
  'Start on your hands and knees with one hand behind your head.': 'استند إلى يديك وركبتيك وضَعْ يدًا خلف رأسك.',
  'Start on your hands and knees, then stretch one leg out to the side.':
    'انزل على يديك وركبتيك ومُدّ إحدى ساقيك إلى الجانب.',
  'Start on your hands and knees with straight arms and your hands under your shoulders.':
    'انزل على يديك وركبتيك، ويداك تحت كتفيك وذراعاك مفرودتان.',
  'Start on your hands and knees, hands under your shoulders and knees under your hips.':
    'انزل على يديك وركبتيك، ويداك تحت كتفيك وركبتاك تحت حوضك.',
  'Start on your hands and knees, with your hands under your shoulders, your knees under your hips and your back flat.':
    'استند إلى يديك وركبتيك، ويداك تحت كتفيك وركبتاك تحت حوضك، وظهرك مستقيم.',
  'Start on your hands and knees.': 'انزل على يديك وركبتيك.',
  'Start slowly and raise the speed or the incline little by little.':
    'ابدأ ببطء وزد السرعة أو ميل الجهاز تدريجيًا.',
  'Walk slowly for five minutes, then speed up until you breathe a little harder.':
    'امشِ ببطء ٥ دقائق، ثم زد سرعتك حتى يتسارع تنفّسك قليلًا.',
  'Lift the bar off the floor slowly, then speed up at the end of the pull.':
    'ابدأ ببطء من الأرض ثم أسرع في نهاية السحب.',
  'Start with a short slide.': 'ابدأ بمسافة قصيرة.',
  'Start with a stick or an empty bar.': 'ابدأ بعصا أو ببار فارغ.',
  'Start with light resistance and increase it gradually.': 'ابدأ بمقاومة خفيفة وزدها تدريجيًا.',
  'Start with light resistance and pedal at a steady rhythm with relaxed shoulders.':
    'ابدأ بمقاومة خفيفة وحرّك الدواستين بإيقاع ثابت وكتفاك مسترخيتان.',
  "Start with the bar resting on the rack's safety arms, just above your chest.":
    'ابدأ والبار على حواجز الأمان فوق صدرك بقليل.',
  'Start with the empty bar.': 'ابدأ بالبار الفارغ.',
  'Start with very few reps.': 'ابدأ بتكرارات قليلة جدًا.',
  'Start with your arm straight over your chest, then bend only your elbow to lower the dumbbell towards your head.':
    'ابدأ وذراعك مفرودة فوق صدرك، ثم اثنِ مرفقك فقط وأنزل الدمبل نحو رأسك.',
  'Start with your arm straight over your chest, then bend only your elbow until your hand is near your forehead.':
    'ابدأ وذراعك مفرودة فوق صدرك، ثم اثنِ مرفقك فقط حتى تقترب يدك من جبهتك.',
  'Start with your arms straight over your chest, then bend only your elbows to lower the bar towards your head.':
    'ابدأ وذراعاك مفرودتان فوق صدرك، ثم اثنِ مرفقيك فقط وأنزل البار نحو رأسك.',
  'Start with your arms straight over your chest, then bend only your elbows to lower the dumbbells towards your head.':
    'ابدأ وذراعاك مفرودتان فوق صدرك، ثم اثنِ مرفقيك فقط وأنزل الدمبلين نحو رأسك.',
  'Start with your arms straight over your chest, then bend only your elbows to lower the rope towards your head.':
    'ابدأ وذراعاك مفرودتان فوق صدرك، ثم اثنِ مرفقيك فقط وأنزل الحبل نحو رأسك.',
  'Start with your arms straight over your chest, then bend only your elbows until your hands are near your forehead.':
    'ابدأ وذراعاك مفرودتان فوق صدرك، ثم اثنِ مرفقيك فقط حتى تقترب يداك من جبهتك.',
  'Start with your bodyweight only.': 'ابدأ بوزن جسمك وحده.',
  'Start with your feet on something low, and move to something higher over time.':
    'ابدأ وقدماك على شيء منخفض، وزد ارتفاعه مع الوقت.',
  'Start with your hand behind your head and your elbow forward, then straighten your arm up and forward.':
    'ابدأ ويدك خلف رأسك، ومرفقك إلى الأمام، ثم افرد ذراعك إلى أعلى وإلى الأمام.',
  'Start with your hands behind your head and your elbows forward, then straighten your arms up and forward.':
    'ابدأ ويداك خلف رأسك ومرفقاك إلى الأمام، ثم افرد ذراعيك إلى أعلى وإلى الأمام.',
  'Start with your hands and feet on the floor and your hips high, like an upside-down V.':
    'ابدأ ويداك وقدماك على الأرض وحوضك مرتفع، وجسمك على شكل خيمة.',
  'Start with your shoulders over the bar.': 'كتفاك فوق البار في البداية.',
  'Starting before you can hold still on the rings for 20 seconds with straight arms.':
    'البدء بهذا التمرين قبل أن تستطيع الثبات على الحلقات ٢٠ ثانية وذراعاك مفرودتان.',
  "Starting so fast that you can't talk, or taking steps so long that your heels hit the ground hard.":
    'البدء بسرعة لا تستطيع الكلام معها، أو المشي بخطوات طويلة تهبط فيها بقوة على كعبك.',
  'Starting with a heavy stone.': 'البدء بحجر ثقيل.',
  'Starting before your feet are held firmly.': 'البدء دون تثبيت القدمين جيدًا.',
  'Pulling with your arms first.': 'بدء السحب بالذراعين.',
  'Starting without a push from your legs.': 'البدء دون دفعة من الساقين.',
  'Keep your body as stiff as a board.': 'أبقِ جسمك مشدودًا كاللوح.',
  'Stay level, as if there were a full cup on your back.': 'أبقِ حوضك مستويًا كأن على ظهرك كوب ماء.',
  'Stay near a wall if you find it hard to balance.': 'ابقَ قرب حائط إن كان التوازن صعبًا.',
  'Stay tall through the whole rep.': 'أبقِ ظهرك مستقيمًا طوال التكرار.',
  'Stay there as you breathe, then lower yourself slowly.': 'اثبت وأنت تتنفس، ثم انزل ببطء.',
  "Don't let your muscles relax at the bottom.": 'أبقِ جسمك مشدودًا في أسفل الحركة.',
  'Stay upright instead of leaning away from the lifted leg.': 'ابقَ مستقيمًا ولا تمِل إلى الجانب الآخر.',
  'Stay upright and go down slowly, with your elbows pointing back.':
    'أبقِ جسمك مستقيمًا واثنِ مرفقيك إلى الخلف وانزل ببطء.',
  'Step back and go halfway down into a lunge.': 'اخطُ خطوة إلى الخلف وانزل نصف المسافة.',
  'Step back and lower yourself until your back knee is close to the floor.':
    'ارجع خطوة وانزل حتى تقترب ركبتك الخلفية من الأرض.',
  'Step back and stand with your feet shoulder-width apart.': 'ارجع خطوة ثم قف وقدماك بعرض كتفيك.',
  'Put your feet back on the step gently instead of dropping.': 'أعد قدميك إلى الدرجة برفق بدل القفز.',
  'Step onto the box again, and change legs after the last rep.':
    'اصعد على الصندوق مجددًا بخطوة، وبدّل الساق بعد آخر تكرار.',
  'Step back, bend your knees a little and reach both arms overhead.':
    'ارجع خطوة إلى الخلف وانزل قليلًا وارفع ذراعيك فوق رأسك.',
  'Step forward and return, then step backwards and return.':
    'اخطُ إلى الأمام وعُد إلى مكانك، ثم اخطُ إلى الخلف وعُد.',
  'Step forward into a lunge and pass the kettlebell under your thigh from one hand to the other.':
    'تقدّم خطوة واسعة واثنِ ركبتيك، ومرّر الكيتلبل من يد إلى أخرى تحت فخذ الساق المتقدمة.',
  'Step forward into a lunge and turn your chest towards the front leg.':
    'تقدّم خطوة واسعة واثنِ ركبتيك، وأدر صدرك نحو الساق الأمامية.',
  'Step forward until you feel a mild stretch in your chest.': 'تقدّم خطوة حتى تشعر بشد خفيف في صدرك.',
  'Step into a lunge with an upright back and curl the dumbbells to your shoulders.':
    'تقدّم خطوة واسعة واثنِ ركبتيك وظهرك مستقيم، وارفع الدمبلين إلى كتفيك.',
  'Step off the box and land quietly on one leg, with that knee bent and not falling inwards.':
    'انزل بخطوة عن الصندوق واهبط بهدوء على ساق واحدة، وركبتها مثنية دون أن تميل إلى الداخل.',
  'Step on before the belt moves, and clip the safety key to your clothes.':
    'اصعد والجهاز متوقف وثبّت مشبك الأمان في ملابسك.',
  'Step onto the machine and start at a low speed.': 'اصعد إلى الجهاز وابدأ بسرعة منخفضة.',
  'Hold the rails as you step onto the machine, and start at the slowest speed.':
    'اصعد إلى الجهاز وأنت تمسك المقبضين، وابدأ بأبطأ سرعة.',
  'Step onto the machine, hold the handles and stand tall.': 'اصعد إلى الجهاز وأمسك المقبضين ثم قف مستقيمًا.',
  'Step or hop down on the other side and turn for the next rep.':
    'انزل على الجانب الآخر بخطوة أو قفزة خفيفة واستدر للتكرار التالي.',
  'Step across the box and down on the other side, one foot at a time.':
    'اعبر فوق الصندوق وانزل على الجانب الآخر، قدمًا تلو الأخرى.',
  'Stand on a bench and hold the bar with your chin above it, palms facing you or away. Then take your feet off the bench.':
    'قف على مقعد وأمسك العقلة وذقنك فوقها، وكفّاك نحوك أو إلى الأمام. ثم ارفع قدميك عن المقعد.',
  'Use the leg on the step to come up, without pushing off with the other.':
    'اصعد بقوة الساق الأمامية، دون أن تدفع الأرض بالأخرى.',
  'Stop the bar a few centimetres above your throat.': 'أوقف البار فوق حلقك ببضعة سنتيمترات.',
  'Stop and set the yoke down under control.': 'توقف وأنزل الهيكل على الأرض بتحكم.',
  'Stop and set the frame down under control.': 'توقف وأنزل الإطار على الأرض بتحكم.',
  'Stop when you feel a strong stretch in the backs of your thighs, with your back still flat.':
    'توقف عندما تشعر بشد قوي في فخذيك من الخلف، وظهرك ما زال مستقيمًا.',
  'Stop at once if the table moves.': 'توقف فورًا إن تحركت الطاولة.',
  'Stop before the plates slip, then change hands.': 'توقف قبل أن ينزلق القرص من يدك، ثم بدّل اليد.',
  'Stop before your hips start to bend, then use your thighs to come back up.':
    'توقف قبل أن ينثني جسمك عند الحوض، وارجع بقوة فخذيك.',
  'Stop if you feel dizzy or have chest pain.': 'توقف إن شعرت بدوار أو بألم في صدرك.',
  'Stop before your hips lift off the seat or your back leaves the pad.':
    'توقف قبل أن ترتفع مؤخرتك عن المقعد أو يبتعد ظهرك عن المسند.',
  'Stop the bar for 1–2 seconds just below your knees.': 'أوقف البار ثانية أو ثانيتين تحت ركبتيك بقليل.',
  'Stop if the swing turns into a squat or your back rounds.':
    'توقف إن تحولت الحركة إلى سكوات أو إن تقوّس ظهرك.',
  'Stop when you feel a stretch in the back of your thigh, then stand up again. Finish one side, then switch.':
    'توقف عن النزول عندما تشعر بشد خلف فخذك، ثم عُد إلى الوقوف. أكمل تكرارات أحد الجانبين ثم بدّل.',
  'Stop when your landings get loud.': 'أنهِ المجموعة عندما يعلو صوت هبوطك.',
  'Stop when your shoulders reach elbow height, then use your feet to get back up.':
    'توقف عندما تصل كتفاك إلى مستوى مرفقيك، واستعن بقدميك لترجع إلى أعلى.',
  'Stop, then put the keg down by bending your knees, not your back.':
    'توقف، واثنِ ركبتيك لا ظهرك وأنت تنزل البرميل.',
  'Open your legs wide and straighten them, keeping your body level.': 'افرد ساقيك وباعد بينهما وجسمك أفقي.',
  'Straighten one knee fully and hold for a moment.': 'افرد ركبة واحدة تمامًا واثبت لحظة.',
  'Straighten one knee slowly as far as is comfortable, and hold for 3 seconds.':
    'افرد إحدى ركبتيك ببطء بقدر ما يريحك، واثبت ٣ ثوانٍ.',
  'Straighten one leg in front of you at hip height.': 'افرد ساقًا أمامك على مستوى حوضك.',
  'Straighten one leg in line with your body and keep the other tucked.':
    'افرد ساقًا على امتداد جسمك، وأبقِ الأخرى مثنية نحو صدرك.',
  "Straighten your knee smoothly, and stop when it's straight.": 'افرد ركبتك بسلاسة، وتوقف فور استقامتها.',
  'Slowly straighten that leg upwards until you feel a stretch in the back of your thigh.':
    'افرد ساقك إلى أعلى ببطء حتى تشعر بشد خلف فخذك.',
  'Straighten your arm again, and change arms after the set.':
    'افرد ذراعك مجددًا، وبدّل الذراع عندما تكمل تكراراتك.',
  'Straighten your arm again, keeping your upper arm still and your elbow in.':
    'افرد ذراعك مجددًا دون أن يتحرك عضدك أو يميل مرفقك إلى الخارج.',
  'Lean back until your arm is straight, keeping your body in one line.':
    'أمِل جسمك إلى الخلف حتى تستقيم ذراعك، وأبقِه مستقيمًا من رأسك إلى قدميك.',
  'Straighten your arms again without moving your elbows.': 'افرد ذراعيك مجددًا ومرفقاك في مكانهما.',
  'Straighten your arms again without letting your elbows move out to the sides.':
    'افرد ذراعيك مجددًا دون أن يتجه مرفقاك إلى الخارج.',
  'Push up until your arms are straight, then come down slowly the way you went up.':
    'ادفع العقلة إلى أسفل حتى تستقيم ذراعاك، ثم انزل ببطء على المسار نفسه.',
  'Straighten your arms and lower the bar to the floor slowly.': 'افرد ذراعيك وأنزل البار إلى الأرض ببطء.',
  'Straighten your arms and tip back into a front lever.':
    'افرد ذراعيك ومِل بجسمك إلى الخلف حتى تصل إلى وضع التعلّق الأفقي الأمامي.',
  'Straighten your arms forward and up, then bend them slowly until you feel a comfortable stretch.':
    'افرد ذراعيك إلى الأمام والأعلى، ثم اثنِ مرفقيك ببطء حتى تشعر بشد مريح.',
  'Straighten your arms overhead, push back up and switch legs.':
    'افرد ذراعيك فوق رأسك، ثم ارجع إلى الوقوف وبدّل الساق.',
  'Straighten your arms slowly as you squat down again.': 'افرد ذراعيك ببطء وأنت تنزل مجددًا.',
  'Straighten your arms slowly, and stand up when the set is done.':
    'افرد ذراعيك ببطء، وانهض عندما تنتهي المجموعة.',
  'Straighten your arms slowly.': 'افرد ذراعيك ببطء.',
  'Straighten your arms under control and return slowly.': 'افرد ذراعيك بتحكم، ثم اثنِهما ببطء.',
  'Straighten your arms, push the floor away and keep your body in one line.':
    'افرد ذراعيك وادفع الأرض، وأبقِ جسمك على خط واحد.',
  'Straighten your back and tighten your belly.': 'افرد ظهرك وشد بطنك.',
  'Straighten your body with your chest near the wall and only your toes touching it.':
    'افرد جسمك، وصدرك قريب من الحائط وأصابع قدميك وحدها تلامسه.',
  'Push your hand back until your arm is straight.': 'ادفع يدك إلى الخلف حتى تستقيم ذراعك.',
  'Straighten your arm behind you, then bend your elbow again slowly.':
    'افرد ذراعك إلى الخلف، ثم اثنِ مرفقك ببطء.',
  'Straighten your elbows again without moving your shoulders.': 'افرد مرفقيك مجددًا دون أن تتحرك كتفاك.',
  'Push your hands back until your arms are straight.': 'ادفع يديك إلى الخلف حتى تستقيم ذراعاك.',
  'Straighten your elbows to push back up. The lower you lean, the harder it gets.':
    'افرد مرفقيك لتدفع جسمك إلى أعلى. كلما زاد ميل جسمك صار التمرين أصعب.',
  'Straighten your elbows until your arms lie along the bench.': 'افرد مرفقيك حتى تمتد ذراعاك على المقعد.',
  'Straighten your hips fast and bring the dumbbells to your shoulders.':
    'افرد جسمك بسرعة وارفع الدمبلين إلى كتفيك.',
  'Straighten your hips fast and let the bar rise.': 'افرد جسمك بسرعة واترك البار يرتفع.',
  'Straighten your hips fast as the bar passes your thighs.': 'افرد جسمك بسرعة عندما يتجاوز البار فخذيك.',
  'Straighten your hips fast as the bar reaches your thighs.': 'افرد جسمك بسرعة عندما يصل البار إلى فخذيك.',
  'Keep your elbows close to your ribs and straighten your hips fast.':
    'افرد جسمك بسرعة ومرفقاك قريبان من أضلاعك.',
  'Straighten your knees fully and hold for a moment.': 'افرد ركبتيك تمامًا واثبت لحظة.',
  'Straighten your knees under control, pause, then lower your legs slowly.':
    'افرد ركبتيك بتحكم واثبت لحظة، ثم أنزل ساقيك ببطء.',
  'Straighten your leg slowly, keeping your hips up, and change legs after your last rep.':
    'افرد ساقك ببطء وحوضك ما زال مرتفعًا، وبدّل الساق عندما تنتهي.',
  'Straighten your legs and open them as wide as is comfortable.': 'افرد ساقيك وباعد بينهما بقدر ما يريحك.',
  'Stretch your legs out behind you, wide apart, and keep your hips straight.':
    'افرد ساقيك إلى الخلف وباعد بينهما، وجسمك مستقيم.',
  'Straighten your legs slowly, keeping your hips up.': 'افرد ساقيك ببطء وحوضك مرفوع.',
  'Strap your feet in, hold the handle and sit with a straight back.':
    'ثبّت قدميك بالرباط وأمسك المقبض وظهرك مستقيم.',
  'Stretch a band from one bar to the other, put your knees or feet on it and push yourself up until your arms are straight.':
    'مُدّ حبل مقاومة بين عارضتي المتوازي وضَعْ عليه ركبتيك أو قدميك، ثم ادفع جسمك إلى أعلى حتى تستقيم ذراعاك.',
  'Stretch one arm out in front of you, palm down and elbow straight but relaxed.':
    'مُدّ ذراعك أمامك وكفك إلى أسفل ومرفقك مفرود برفق.',
  'Stretch one arm out in front of you, palm up.': 'مُدّ ذراعًا أمامك وكفها إلى أعلى.',
  'Stretching your neck to reach the bar.': 'مد الرقبة للوصول إلى العقلة.',
  'After each hit, let the bounce help you lift the hammer.':
    'بعد كل ضربة دع الارتداد يساعدك على رفع المطرقة.',
  'Support yourself on one straight arm and keep that shoulder down.':
    'ارتكز على ذراع واحدة مفرودة وكتفها مشدودة إلى أسفل.',
  'Support yourself on the bars or rings with straight arms and your shoulders down.':
    'ارفع جسمك على المتوازي أو الحلقتين وذراعاك مفرودتان وكتفاك إلى أسفل.',
  'Support yourself on the bars with straight arms and your shoulders away from your ears.':
    'ارفع جسمك على المتوازي وذراعاك مفرودتان وكتفاك بعيدتان عن أذنيك.',
  'Support yourself on the bars with straight arms, or on the forearm pads if there are any, with your shoulders down.':
    'ارفع جسمك على المتوازي وذراعاك مفرودتان، أو أسند ساعديك إلى المساند إن وُجدت، وكتفاك إلى أسفل.',
  'Support yourself on the parallel bars with straight arms.': 'ارتكز على المتوازي وذراعاك مفرودتان.',
  'Support yourself on your hands with your legs apart and off the floor.':
    'استند إلى يديك وساقاك متباعدتان ومرفوعتان عن الأرض.',
  'Sway your body gently so that the arm swings on its own in small circles.':
    'هزّ جسمك برفق حتى تتأرجح الذراع من تلقاء نفسها في دوائر صغيرة.',
  'Move your chest forward, close to the floor, then lift it.':
    'مرّر صدرك قريبًا من الأرض، ثم إلى الأمام وإلى أعلى.',
  'Bring your hands up in a wide curve until they meet in front of your upper chest, then lower them slowly without leaning back.':
    'ارفع يديك بحركة واسعة حتى تلتقيا أمام أعلى صدرك، ثم أنزلهما ببطء دون أن تميل إلى الخلف.',
  'Swim a length, then repeat lying on your other side.':
    'اسبح طول المسبح على جانبك، ثم كرر على الجانب الآخر.',
  'Swim at a steady pace with your body stretched out and level, breathing regularly.':
    'اسبح بإيقاع ثابت وجسمك ممدود ومستوٍ، وتنفّسك منتظم.',
  'Swim the distance as fast as you can, with your body flat in the water.':
    'اسبح المسافة بأسرع ما تستطيع وجسمك مستوٍ على الماء.',
  'Swing from your shoulders: first your body arches, then it rounds a little.':
    'تأرجح من كتفيك: يتقوّس جسمك أولًا إلى الخلف، ثم ينحني قليلًا إلى الأمام.',
  'Swing the kettlebell between your legs as your hips go back.':
    'أرجح الوزن بين ساقيك، وحوضك يرجع إلى الخلف.',
  'Swing one leg from side to side in front of you.': 'أرجح إحدى ساقيك أمامك يمينًا ويسارًا.',
  'With nearly straight arms, swing the bar down slowly in an arc towards one hip.':
    'أنزل البار ببطء في قوس نحو أحد جانبي حوضك وذراعاك شبه مفرودتين.',
  'Swing the hammer up beside you and over your shoulder.': 'ارفع المطرقة من جانبك حتى تتجاوز كتفك.',
  'Swing your arms as you step, and lift your knees a little higher as you go on.':
    'أرجح ذراعيك مع خطواتك وارفع ركبتيك أعلى شيئًا فشيئًا.',
  'Swing your arms and torso in one big circle, down and up.':
    'أرجح ذراعيك وجذعك في دائرة كبيرة، إلى أسفل ثم إلى أعلى.',
  'Swinging the kettlebell in a wide arc away from you.': 'أرجحة الوزن في قوس بعيد عن جسمك.',
  'Swinging your body to get your hand up.': 'أرجحة الجسم لرفع اليد.',
  'Swinging your knees.': 'أرجحة الركبتين.',
  'Swinging your legs to help pull yourself up.': 'أرجحة الساقين للصعود.',
  'Swinging your legs.': 'أرجحة الساقين.',
  'Swinging your whole body.': 'أرجحة الجسم كله.',
  'Swinging your body to get your arms up.': 'التأرجح لرفع الذراعين.',
  'Swinging yourself up.': 'الصعود بالتأرجح.',
  'Swinging your body instead of using the backs of your shoulders.':
    'أرجحة الجسم بدل استخدام العضلات الخلفية للكتفين.',
  'Swinging your body or moving your elbows to lift more.': 'أرجحة الجسم أو تحريك المرفقين لرفع وزن أكبر.',
  'Swinging your legs to throw your hips up, or dropping your legs so that your back arches.':
    'أرجحة الساقين لرفع الحوض، أو تركهما تسقطان حتى يرتفع أسفل الظهر عن الأرض.',
  'Swinging your legs, or arching your lower back to lift them higher.':
    'أرجحة الساقين، أو تقعير أسفل الظهر لرفعهما أعلى.',
  'Lifting your legs by swinging, or by arching your lower back.':
    'التأرجح أو تقعير أسفل الظهر لرفع الساقين.',
  'Swinging, pulling behind the neck or losing control on the return.':
    'التأرجح، أو السحب خلف الرقبة، أو إعادة البار دون تحكم.',
  'Switch hands while your hips stay level.': 'بدّل اليد دون أن يميل حوضك.',
  'Switch hands with every rep and keep your hips level.': 'بدّل اليد مع كل تكرار وحوضك مستوٍ.',
  'Switch hands without rocking your hips.': 'بدّل اليد دون أن يتمايل حوضك.',
  'Keep switching legs at an easy pace.': 'بدّل بين ساقيك بإيقاع هادئ.',
  'Switch legs with every rep.': 'بدّل الساق مع كل تكرار.',
  'Switch legs, then change hands.': 'بدّل الساق، ثم بدّل اليد.',
  'Switch sides without lowering your shoulders.': 'بدّل الجانب دون أن تهبط كتفاك.',
  'Switch sides without twisting your hips.': 'انتقل إلى الجانب الآخر دون أن يدور حوضك.',
  'Take 3 seconds to go down.': 'انزل في ٣ ثوانٍ.',
  'Take a big breath and tighten your belly before each rep; breathe out after the hardest part.':
    'خذ نفسًا عميقًا وشد بطنك قبل كل تكرار، وازفر بعد أصعب جزء.',
  "Take a big breath and tighten your belly before each rep; breathe out at the top or once you've caught the weight.":
    'خذ نفسًا عميقًا وشد بطنك قبل كل تكرار، وازفر في أعلى الحركة أو بعد أن تستقبل الوزن.',
  'Take a breath, then gently straighten up again.': 'خذ نفسًا واعتدل برفق.',
  'Take a breath and return, then switch sides.': 'خذ نفسًا وارجع، ثم بدّل الجانب.',
  'Take a breath before every jump.': 'خذ نفسًا قبل كل قفزة.',
  'Take a breath between the two lifts.': 'خذ نفسًا بين الكلين والجيرك.',
  'Take a breath, sink under the water and let the air out slowly in bubbles.':
    'خذ نفسًا وانزل تحت الماء، وأخرج الزفير كله ببطء على شكل فقاعات.',
  'Step into a long lunge and put both hands on the floor, on the inner side of your front foot.':
    'تقدّم خطوة طويلة وانزل، وضَعْ يديك على الأرض بجانب قدمك الأمامية من الداخل.',
  'Take a long step forward and lower yourself until your back knee is just above the floor.':
    'تقدّم خطوة طويلة وانزل حتى تقترب ركبتك الخلفية من الأرض.',
  'Take a long step forward and keep your feet there, with your back heel raised.':
    'تقدّم خطوة طويلة وثبّت قدميك في مكانهما، وكعب القدم الخلفية مرفوع.',
  'Take a long step forward and go down until your back knee is close to the floor.':
    'تقدّم خطوة واسعة وانزل حتى تقترب ركبتك الخلفية من الأرض.',
  'Take a long step forward and put your hands on the floor by the inner side of that foot.':
    'تقدّم خطوة طويلة وضَعْ يديك على الأرض بجانب قدمك الأمامية من الداخل.',
  'Take a long step forward with a dumbbell in each hand.': 'تقدّم خطوة طويلة وفي كل يد دمبل.',
  'Hold a light weight in your hands and take a long step forward.': 'تقدّم خطوة طويلة وفي يديك وزن خفيف.',
  'Get into a push-up position with your hands much wider than your shoulders and your fingers turned out a little.':
    'اتخذ وضع الضغط والمسافة بين يديك أكبر كثيرًا من عرض كتفيك، وأصابعك متجهة إلى الخارج قليلًا.',
  'Get into a push-up position with your hands together under your chest, thumbs and index fingers forming a triangle.':
    'اتخذ وضع الضغط ويداك متلاصقتان تحت صدرك، والإبهامان والسبابتان على شكل مثلث.',
  'Get into a push-up position with your hands under your shoulders and your body in one line.':
    'اتخذ وضع الضغط ويداك تحت كتفيك، وجسمك على خط واحد.',
  'Take a stroke with the other arm and roll onto your side to breathe.':
    'اسحب الماء بالذراع الأخرى وأدر جسمك إلى الجانب لتتنفس.',
  'Take a very wide grip and start with your hips lower than usual.':
    'أمسك البار بقبضة واسعة جدًا وابدأ وحوضك أخفض من المعتاد.',
  'Take a very wide grip on the bar and hang with straight arms.':
    'أمسك العقلة بقبضة واسعة جدًا وتعلّق وذراعاك مفرودتان.',
  'Hold the bar or rings with a wide grip and lean back with straight arms.':
    'أمسك البار أو الحلقات بقبضة واسعة ومِل بجسمك إلى الخلف وذراعاك مفرودتان.',
  'Take a wide grip on the bar and hang with straight arms.':
    'أمسك العقلة بقبضة واسعة وتعلّق وذراعاك مفرودتان.',
  'Stand with your feet wide and your toes turned out, then bend your knees and grip the bar on the floor with your hands close together.':
    'قف وقدماك متباعدتان وأصابعهما إلى الخارج، ثم اثنِ ركبتيك وأمسك البار على الأرض بقبضة ضيقة.',
  'Take a wide stance with your toes turned out, bend your knees and grip the bar between your legs with straight arms and a flat back.':
    'باعد بين قدميك كثيرًا وأصابعهما إلى الخارج، واثنِ ركبتيك وأمسك البار بين ساقيك وذراعاك مفرودتان وظهرك مستقيم.',
  'Take a wide step to the side and sit back over that leg while the other stays straight.':
    'اخطُ خطوة واسعة إلى الجانب، ثم أرجع حوضك إلى الخلف وانزل على هذه الساق، والأخرى مفرودة.',
  'Take hold of your toes and pull them towards your shin until you feel a mild stretch in the sole of your foot.':
    'أمسك أصابع قدمك واسحبها نحو ساقك حتى تشعر بشد خفيف في باطن القدم.',
  'Use a lighter weight than usual.': 'اختر وزنًا أخف من المعتاد.',
  'Take small steps and keep your body tight.': 'امشِ بخطوات صغيرة وجسمك مشدود.',
  'Take small steps to the side, keeping the band tight all the time.':
    'تحرّك بخطوات صغيرة إلى الجانب وحبل المقاومة مشدود طوال الوقت.',
  'Take the bar from the rack onto the front of your shoulders with high elbows.':
    'خذ البار من الحامل على مقدمة كتفيك ومرفقاك مرتفعان.',
  'Take the bar from the rack onto the front of your shoulders, elbows forward.':
    'ضع البار على مقدمة كتفيك ومرفقاك إلى الأمام، وارفعه عن الحامل.',
  'Take the bar from the rack onto the front of your shoulders with your feet under your hips.':
    'ارفع البار عن الحامل وهو على مقدمة كتفيك، وقدماك تحت حوضك.',
  'Take the bar on the front of your shoulders with your elbows high, and step back.':
    'احمل البار على مقدمة كتفيك ومرفقاك مرتفعان، وارجع خطوة إلى الخلف.',
  'Hold the handles, then carefully kneel or stand on the platform.':
    'أمسك المقبضين وضَعْ ركبتيك أو قدميك على المسند برفق.',
  'Take two breaths and come back up slowly.': 'خذ نفسين، ثم ارفع جذعك ببطء.',
  'Take two breaths and come down slowly onto your upper back.': 'خذ نفسين، ثم انزل ببطء على أعلى ظهرك.',
  'Take two breaths there, then lower your hips slowly.': 'تنفّس مرتين في هذا الوضع ثم أنزل حوضك ببطء.',
  'Take your other hand away and lower the working hand over about 4 seconds. Do all your reps with one arm, then switch.':
    'أبعد اليد المساعدة وأنزل الأخرى في ٤ ثوانٍ تقريبًا. أكمل تكرارات إحدى الذراعين ثم بدّل.',
  'While the bar rests on the safety arms, get under it and tighten your belly.':
    'خذ مكانك تحت البار وهو على حواجز الأمان، وشد بطنك.',
  'Lie on the bench under the bar, which rests on the safety arms.':
    'استلقِ على المقعد تحت البار وهو على حواجز الأمان.',
  'Take your time adding weight: these muscles are small.': 'زد الوزن على مهل، فهذه العضلات صغيرة.',
  'Take your time: being steady matters more than being fast.': 'تمهّل؛ الثبات أهم من السرعة.',
  'Take your usual bench position with your feet flat on the floor and the bar above your shoulders.':
    'استلقِ على المقعد كالمعتاد وقدماك ثابتتان على الأرض والبار فوق كتفيك.',
  'Take your usual squat position with about 15% less weight.': 'اتخذ وضع السكوات المعتاد بوزن أقل بنحو ١٥٪.',
  'Using more weight than you can lift in a thruster.':
    'استخدام وزن أثقل مما تستطيع رفعه في السكوات مع ضغط الكتف.',
  'Taking steps that are too long.': 'خطوات أطول من اللازم.',
  'Taking too narrow a grip.': 'قبضة أضيق من اللازم.',
  'Keep your whole body tight while you hold the bar still above your chest.':
    'شد جسمك كله والبار ثابت فوق صدرك.',
  "Let the bar rest on your chest, but don't relax your muscles.":
    'دع البار يستقر على صدرك، وأبقِ جسمك مشدودًا.',
  'Catch the bar on the front of your shoulders.': 'استقبل البار على مقدمة كتفيك.',
  'The hand on your belly moves; the one on your chest stays almost still.':
    'اليد التي على بطنك تتحرك، والتي على صدرك تبقى شبه ثابتة.',
  'The higher the edge, the easier the exercise.': 'كلما ارتفعت الحافة صار التمرين أسهل.',
  'The higher your feet, the more weight is on your shoulders.': 'كلما ارتفعت قدماك زاد الوزن على كتفيك.',
  'The straighter your body gets, the further forward you have to lean.':
    'كلما فردت جسمك أكثر احتجت إلى الميل إلى الأمام أكثر.',
  'Go slowest as your elbows pass the bar.': 'أبطئ أكثر حين يدور مرفقاك عند صدرك.',
  'Let the straight arm help only a little.': 'الذراع المفرودة تساعد قليلًا فقط.',
  'Keep the straight leg at shoulder height.': 'الساق المفرودة تبقى على مستوى كتفيك.',
  'A rep only counts once you turn the rings out at the top.':
    'لا يكتمل التكرار حتى تدير الحلقتين إلى الخارج في نهاية الدفع.',
  'The way down is the exercise; your feet bring you up.': 'التمرين هو النزول، أما الصعود فبقدميك.',
  'Keep the weight directly above your ears.': 'أبقِ الوزن فوق رأسك بمحاذاة أذنيك طوال الوقت.',
  'Get under the shoulder pads, with your back against the backrest and your feet in the middle of the platform.':
    'ضع كتفيك تحت الوسادتين وظهرك على المسند وقدميك في منتصف المنصة.',
  'Press your back and shoulders into the pads, with your feet shoulder-width apart in the middle of the platform.':
    'ألصق ظهرك وكتفيك بالمساند، وضَعْ قدميك بعرض كتفيك في منتصف المنصة.',
  'Put your shoulders under the pads and your feet in the middle of the platform, and press your back into the backrest.':
    'ألصق ظهرك بالمسند، وكتفاك تحت الوسادتين وقدماك في منتصف المنصة.',
  'Do the exercises in this routine one after the other before training.':
    'أدِّ حركات هذه السلسلة واحدة بعد الأخرى قبل التمرين.',
  'Three slow reps are better than five fast ones.': '٣ تكرارات بطيئة أفضل من ٥ سريعة.',
  'The power comes from your legs.': 'القوة تأتي من ساقيك.',
  'Throw the ball with your whole body.': 'اقذف الكرة بقوة جسمك كله.',
  'Letting your body drop as you turn over.': 'ترك الجسم يسقط أثناء الدوران.',
  'Throwing your head back.': 'رمي الرأس إلى الخلف.',
  'Throwing your knees up.': 'رمي الركبتين إلى أعلى.',
  'Throwing your legs up.': 'رمي الساقين إلى أعلى.',
  'Throwing the weight up, rocking your body, or snapping your knees straight.':
    'رمي الوزن إلى الأعلى، أو اهتزاز الجسم، أو فرد الركبتين بعنف.',
  'Jerking the weight, or opening your legs wider than is comfortable.':
    'تحريك الوزن بعنف، أو فتح الساقين أكثر مما يريحك.',
  'Throwing the ball with your arms only.': 'الرمي بالذراعين فقط.',
  'Throwing your body back, or pulling suddenly instead of smoothly.':
    'دفع الجسم إلى الخلف، أو الجذب بعنف بدل السحب بتحكم.',
  'Throwing your body back, or arching your back once your body is straight.':
    'دفع الجسم إلى الخلف فجأة، أو ثني الظهر إلى الخلف بعد أن يستقيم جسمك.',
  'Going fast and all the way from the first rep instead of building up gradually.':
    'الوصول إلى آخر المدى بسرعة من أول تكرار، بدل توسيع الحركة شيئًا فشيئًا.',
  'Tighten your abs and glutes, then hold and keep breathing.': 'شد بطنك ومؤخرتك واثبت وأنت تتنفس.',
  'Tighten your abs and push your hands up until your arms are straight beside your ears.':
    'شد بطنك وادفع يديك إلى أعلى حتى تستقيم ذراعاك بجانب أذنيك.',
  'Tighten your belly and bend your knees slightly.': 'شد بطنك واثنِ ركبتيك قليلًا.',
  "Tighten your belly and don't arch your back.": 'شد بطنك ولا تثنِ ظهرك إلى الخلف.',
  'Tighten your belly and glutes and go down slowly with your elbow close to your body.':
    'شد بطنك ومؤخرتك وانزل ببطء ومرفقك قريب من جسمك.',
  'Tighten your belly and glutes at the same time.': 'شد بطنك ومؤخرتك معًا.',
  'Tighten your belly and lean slightly forward.': 'شد بطنك وانحنِ قليلًا إلى الأمام.',
  'Tighten your belly and look up a little.': 'شد بطنك وانظر إلى أعلى قليلًا.',
  'Tighten your belly and pull yourself up, without swinging, until your chin is past the bar.':
    'شد بطنك واسحب دون أرجحة حتى يتجاوز ذقنك العقلة.',
  'Tighten your belly and push the floor away until you stand tall, then lower the bar under control.':
    'شد بطنك وادفع الأرض بقدميك حتى تقف مستقيمًا، ثم أنزل البار بتحكم.',
  'Tighten your belly and push the floor away until you stand tall.':
    'شد بطنك وادفع الأرض بقدميك حتى تقف مستقيمًا.',
  'Tighten your belly and push the floor away.': 'شد بطنك وادفع الأرض بقدميك.',
  'Tighten your belly and push your hips back.': 'شد بطنك وأرجع حوضك إلى الخلف.',
  'Tighten your belly and squat under control with your chest up.': 'شد بطنك وانزل بتحكم وصدرك مرفوع.',
  'Tighten your belly and stand up with the bar against your body.': 'شد بطنك وانهض والبار ملاصق لجسمك.',
  'Tighten your belly and lift the yoke with your legs.': 'شد بطنك وارفع الهيكل بقوة ساقيك.',
  'Tighten your belly and step back from the rack.': 'شد بطنك وارجع خطوة.',
  'Tighten your belly and straighten your hips until you stand tall.': 'شد بطنك وافرد جسمك حتى تقف مستقيمًا.',
  'Tighten your belly, lift the bar off the rack and take two steps back.':
    'شد بطنك وارفع البار عن الحامل، ثم ارجع خطوتين.',
  'Take your usual deadlift position and tighten your belly.': 'اتخذ وضع الديدلفت المعتاد وشد بطنك.',
  'Tighten your belly before every rep.': 'شد بطنك قبل كل تكرار.',
  'Tighten your belly gently and lift your head and shoulders together, just a few centimetres. Hold for 8 seconds while you breathe.':
    'شد بطنك برفق وارفع رأسك وكتفيك معًا بضعة سنتيمترات فقط. اثبت ٨ ثوانٍ وأنت تتنفس.',
  'Tighten your belly gently and lift your knees just 2 cm off the floor.':
    'شد بطنك برفق وارفع ركبتيك عن الأرض سنتيمترين فقط.',
  'Tighten your belly gently and slide one heel away until that leg is almost straight.':
    'شد بطنك برفق ومرّر أحد كعبيك على الأرض بعيدًا عنك حتى تكاد ساقك تستقيم.',
  'Tighten your belly without arching your back.': 'شد بطنك دون أن تثني ظهرك إلى الخلف.',
  'Tighten your belly, push the floor away and stand up with the bar close to your body.':
    'شد بطنك وادفع الأرض بقدميك، وانهض والبار قريب من جسمك.',
  'Tighten your belly, push the floor away and stand up with the dumbbells close to your body.':
    'شد بطنك وادفع الأرض بقدميك، وانهض والدمبلان قريبان من جسمك.',
  'Tighten your belly, push the floor away and stand up with the handle close to your body.':
    'شد بطنك وادفع الأرض بقدميك، وانهض والمقبض قريب من جسمك.',
  'Tighten your belly, push the floor away and stand up with the handles close to your body.':
    'شد بطنك وادفع الأرض بقدميك، وانهض والمقبضان قريبان من جسمك.',
  'Tighten your belly, push the floor away and stand up with the kettlebell close to your body.':
    'شد بطنك وادفع الأرض بقدميك، وانهض والكيتلبل قريب من جسمك.',
  'Tighten your belly and push the floor away until you stand tall, keeping the bar close to your legs.':
    'شد بطنك وادفع الأرض بقدميك حتى تقف مستقيمًا، والبار ملاصق لساقيك.',
  'Tighten your thigh and lift the straight leg to the height of the other knee.':
    'شد عضلة فخذك وارفع الساق المفرودة إلى مستوى الركبة الأخرى.',
  'Tighten your thigh, press your knee gently into the towel and hold for 5 seconds.':
    'شد عضلة فخذك واضغط بركبتك على المنشفة برفق واثبت ٥ ثوانٍ.',
  'Tighten your upper back and your belly.': 'شد بطنك وأعلى ظهرك.',
  'Tighten your whole body before the bar moves.': 'شد جسمك كله قبل أن يتحرك البار.',
  'With one hand resting on your head, tilt your head to that side without pulling.':
    'ضع يدك على رأسك وأمِله إلى الجانب دون أن تشده.',
  'Lean forward with a flat back until you feel a stretch in the back of your thighs.':
    'انحنِ إلى الأمام وظهرك مستقيم، حتى تشعر بشد خلف فخذيك.',
  'Tip the keg, put one hand under it and the other on its far edge.':
    'أمِل البرميل، وضَعْ يدًا تحته والأخرى على حافته البعيدة.',
  'Tip your head forward a little and pull yourself up until the bar is behind your head at ear height, no further.':
    'أمِل رأسك قليلًا إلى الأمام واسحب جسمك إلى أعلى حتى تصبح العقلة خلف رأسك، عند مستوى أذنيك أو فوقه.',
  'Leaning forward on the way up.': 'الميل إلى الأمام أثناء الصعود.',
  'To breathe, turn your head to the side, keeping one ear in the water. Take a breath and turn your face back down.':
    'أدر رأسك لتأخذ نفسًا وأبقِ إحدى أذنيك في الماء، ثم أعد وجهك إلى أسفل.',
  'To make it gentler, step instead of jumping.': 'لتخفيف التمرين، اخطُ بقدميك بدلًا من القفز.',
  'Touch the box as lightly as if it were an egg.': 'المس الصندوق برفق كأنه بيضة.',
  'Touch the floor lightly with your elbows.': 'المس الأرض بمرفقيك برفق.',
  'Let the bar touch the safety arms gently.': 'دع البار يلمس الحواجز بهدوء.',
  'Touch the wall whenever you need to.': 'المس الحائط كلما احتجت.',
  'Letting the bar touch your chest during the pause.': 'ملامسة البار للصدر أثناء التوقف.',
  'Training it every day without rest.': 'أداء التمرين كل يوم دون راحة.',
  'Training only one side.': 'تدريب جانب واحد وإهمال الآخر.',
  'Tuck your chin in, lift your head about 1 cm and hold for 5 seconds while you breathe.':
    'قرّب ذقنك من رقبتك وارفع رأسك سنتيمترًا واحدًا، واثبت ٥ ثوانٍ وأنت تتنفس.',
  'Tuck your knees and pass your feet back between your arms.':
    'ضم ركبتيك إلى صدرك ومرّر قدميك إلى الخلف بين ذراعيك.',
  'Pressing your chin into your chest, or reaching with your arm while your body stays still.':
    'ضغط الذقن على الصدر، أو مد الذراع والجسم ثابت.',
  'Keep your arm straight and turn away from the wall until you feel a stretch in your biceps.':
    'أدر جسمك بعيدًا عن الحائط، وذراعك مفرودة، حتى تشعر بشد في البايسبس.',
  'Lift one shoulder towards the opposite knee, then lower it slowly.':
    'ارفع إحدى كتفيك نحو الركبة المقابلة، ثم أنزلها ببطء.',
  'Log each side separately.': 'سجّل كل جانب على حدة.',
  'Turn one shoulder towards the opposite knee while the other leg straightens, then switch.':
    'أدر كتفك نحو الركبة المقابلة وأنت تفرد الساق الأخرى، ثم بدّل.',
  'Turn over, hang under the bar, pull your chest to it once, then start again with the push-up.':
    'استدر وتعلّق تحت البار واسحب صدرك إليه مرة، ثم ابدأ مجددًا بتمرين الضغط.',
  'Turn slowly away from the door until you feel a stretch in your chest.':
    'أدر جسمك ببطء بعيدًا عن الباب حتى تشعر بشد في صدرك.',
  'Turn smoothly, without sudden movements.': 'أدر جذعك بسلاسة، دون حركات مفاجئة.',
  'Turn the handles in a steady rhythm, keeping your back straight.':
    'أدر المقبضين بذراعيك بإيقاع ثابت وظهرك مستقيم.',
  'Pull the rope gently to turn your foot inwards until you feel a stretch on the outside of your shin.':
    'اسحب الحبل برفق ليدير قدمك إلى الداخل، حتى تشعر بشد في الجانب الخارجي من ساقك.',
  'Turn the rope with your wrists and take small hops on the balls of your feet.':
    'أدر الحبل من رسغيك، واقفز قفزات صغيرة على مشطي قدميك.',
  'Turn your ankle in slow, full circles.': 'أدر كاحلك في دوائر كاملة بطيئة.',
  'Keep your elbow still and turn your arm out until your forearm points up.':
    'أدر ذراعك إلى الخارج حتى يتجه ساعدك إلى أعلى، ومرفقك ثابت.',
  "Turn your body and pass one leg underneath you until you're facing up.":
    'أدر جسمك ومرّر إحدى ساقيك تحتك حتى يتجه وجهك إلى أعلى.',
  'Turn your chest and hands away from the cable.': 'أدر صدرك ويديك بعيدًا عن الكيبل.',
  'Turn your chest and hands to one side, then to the other.':
    'أدر صدرك ويديك إلى أحد الجانبين، ثم إلى الآخر.',
  'Turn your chest, reach one arm to the ceiling and hold for two breaths.':
    'أدر صدرك وارفع ذراعًا نحو السقف، وتنفّس مرتين.',
  'Turn your chest, reach up to the ceiling with the other arm and hold for one breath.':
    'أدر صدرك وارفع الذراع الأخرى نحو السقف، وخذ نفسًا.',
  'Turn your chest towards your front leg and reach the arm on that side up to the ceiling.':
    'أدر صدرك نحو ساقك الأمامية، وارفع الذراع التي في الجانب نفسه نحو السقف.',
  'Turn your chest away from the wall until you feel a mild stretch.':
    'أدر صدرك بعيدًا عن الحائط حتى تشعر بشد خفيف.',
  'Turn your chest slowly to the ceiling while the knee in front of you stays on the floor.':
    'أدر صدرك ببطء نحو السقف وأبقِ الركبة التي أمامك على الأرض.',
  "With a straight back, turn your chest towards the leg that's bent out to your side.":
    'أدر صدرك نحو الساق المثنية بجانبك، وظهرك مستقيم.',
  'Turn your elbow up to the ceiling and follow it with your eyes, keeping your hips still.':
    'أدر مرفقك نحو السقف وعيناك تتبعانه وحوضك ثابت.',
  'Turn your elbows forward fast.': 'أدر مرفقيك بسرعة إلى الأمام.',
  'Turn your elbows forward, catch the dumbbells on your shoulders with your knees bent, and stand up.':
    'أدر مرفقيك إلى الأمام واستقبل الوزن على كتفيك وركبتاك مثنيتان، ثم انهض.',
  'Turn your foot outwards against the band without moving your knee.':
    'أدر قدمك إلى الخارج رغم شد حبل المقاومة، دون أن تتحرك ركبتك.',
  'Turn your forearm outwards, return slowly, then switch sides.':
    'أدر ساعدك إلى الخارج وارجع ببطء، ثم بدّل الجانب.',
  'Lift your forearm slowly, with no weight or a very light dumbbell.':
    'ارفع ساعدك ببطء، دون وزن أو بدمبل خفيف جدًا.',
  'Keep your elbows still and turn your forearms up until they point at the ceiling.':
    'أدر ساعديك إلى أعلى حتى يتجها إلى السقف، ومرفقاك ثابتان.',
  'Slowly turn your palm up, then down, keeping your elbow still.':
    'أدر كفك ببطء إلى أعلى ثم إلى أسفل ومرفقك ثابت.',
  'Turn your hand slowly one way, as far as is comfortable, then the other way.':
    'أدر يدك ببطء إلى جهة بقدر ما يريحك، ثم إلى الجهة الأخرى.',
  'Turn your hands around the handles until the kettlebells rest at your shoulders.':
    'أدر يديك حول الوزنين حتى يستقرا عند كتفيك.',
  'Turn your head halfway to the right and lower your chin towards your right armpit until you feel a light stretch in the back of your neck on the left.':
    'أدر رأسك نصف المسافة إلى اليمين، وأنزل ذقنك نحو إبطك الأيمن حتى تشعر بشد خفيف خلف رقبتك من الجهة اليسرى.',
  'Turn your head halfway to the left and lower your chin towards your left armpit until you feel a light stretch in the back of your neck on the right.':
    'أدر رأسك نصف المسافة إلى اليسار، وأنزل ذقنك نحو إبطك الأيسر حتى تشعر بشد خفيف خلف رقبتك من الجهة اليمنى.',
  "Tilt your head to the right until you feel a light stretch in the left side of your neck. You can rest your hand on your head, but don't pull.":
    'أمِل رأسك نحو كتفك اليمنى حتى تشعر بشد خفيف في الجانب الأيسر من رقبتك. يمكنك أن تسند يدك إلى رأسك دون أن تجذبه.',
  "Tilt your head to the left until you feel a light stretch in the right side of your neck. You can rest your hand on your head, but don't pull.":
    'أمِل رأسك نحو كتفك اليسرى حتى تشعر بشد خفيف في الجانب الأيمن من رقبتك. يمكنك أن تسند يدك إلى رأسك دون أن تجذبه.',
  'Turn your head halfway to the other side and look down towards the pocket on that side.':
    'أدر رأسك نصف المسافة نحو الجانب الآخر، وانظر إلى أسفل نحو جيب بنطالك في ذلك الجانب.',
  'Turn your head instead of lifting it, and keep kicking while you breathe.':
    'أدر رأسك بدل أن ترفعه، وواصل ضرب الماء بساقيك وأنت تتنفس.',
  'Turn your head slowly to one side as far as is comfortable, and wait a second.':
    'أدر رأسك ببطء إلى أحد الجانبين بقدر ما يريحك، وانتظر ثانية.',
  'Turn your hips and leg slowly to one side without moving your shoulders.':
    'أدر حوضك وساقك ببطء إلى أحد الجانبين وكتفاك ثابتتان.',
  'Turn your palm up slowly.': 'أدر كفك إلى أعلى ببطء.',
  'Turn your upper body slowly to one side.': 'أدر أعلى جسمك ببطء إلى أحد الجانبين.',
  'Turn slowly to one side from your waist, as far as is comfortable.':
    'أدر جذعك ببطء إلى أحد الجانبين بقدر ما يريحك.',
  'Turn slowly to one side from your waist, with your chest up.':
    'أدر خصرك ببطء إلى أحد الجانبين وصدرك مرفوع.',
  'Turn your whole chest from side to side under control.': 'أدر صدرك كله يمينًا ويسارًا بتحكم.',
  'Turning the swing into a squat.': 'تحويل الأرجحة إلى سكوات.',
  'Bending your knees so much that it becomes a squat.': 'ثني الركبتين حتى تتحول الحركة إلى سكوات.',
  'Turning with your knee straight.': 'الدوران على ركبة مفرودة.',
  'Not turning the rings all the way out.': 'عدم إدارة الحلقتين إلى الخارج حتى النهاية.',
  'Bringing your elbows forward too slowly.': 'التأخر في إدارة المرفقين إلى الأمام.',
  'Turning your hips or letting your back sag to get your leg higher.':
    'التفاف الحوض أو هبوط الظهر لترتفع الساق أكثر.',
  'Twisting and swinging.': 'الدوران والتأرجح.',
  'Twisting fast from your lower back.': 'الدوران من أسفل الظهر بعنف.',
  'Twisting your back while you carry the sandbag.': 'التفاف الظهر وأنت تحمل الوزن.',
  'Twisting your hips as you pull.': 'التفاف الحوض أثناء السحب.',
  'Twisting your hips to finish the rep.': 'التفاف الحوض لإكمال التكرار.',
  'Twisting your hips to one side.': 'التفاف الحوض إلى أحد الجانبين.',
  'Twisting towards the pulling arm.': 'التفاف الجسم نحو الذراع التي تسحب.',
  'Twisting towards the weight.': 'التفاف الجسم نحو الوزن.',
  'Two good seconds are better than five crooked ones.': 'ثانيتان بأداء متقن أفضل من خمس بجسم مائل.',
  'Lie on the bench, unhook the bar, lower it under control and press it up.':
    'استلقِ على المقعد وحرّر البار من الخطافين، وأنزله بتحكم ثم ادفعه إلى أعلى.',
  'Open your legs only as far as feels comfortable in your hips.': 'باعد بين ساقيك بالقدر المريح لحوضك فقط.',
  'Keep the movement small, without pulling on your neck or swinging.':
    'اجعل الحركة صغيرة، دون شد الرقبة أو التأرجح.',
  'Bend forward at your hips with a flat back and your knees slightly bent, holding the V-shaped handle with your palms facing each other.':
    'انحنِ من حوضك بظهر مستقيم وركبتاك مثنيتان قليلًا، وأمسك المقبض المثلث وكفّاك متقابلتان.',
  'Pull the handle to your stomach and bring your shoulder blades together.':
    'اسحب المقبض إلى بطنك وقرّب بين لوحي كتفيك.',
  'Lower the handle slowly until your arms are straight, keeping your back flat and still.':
    'أنزل المقبض ببطء حتى تستقيم ذراعاك، وظهرك ثابت ومستقيم.',
  'Pull the handles to your stomach and bring your shoulder blades together.':
    'اسحب المقبضين إلى بطنك وقرّب بين لوحي كتفيك.',
  'Lower the handles slowly until your arms are straight, keeping your back flat and still.':
    'أنزل المقبضين ببطء حتى تستقيم ذراعاك، وظهرك ثابت ومستقيم.',
  'Pull the handle to your stomach and bring your shoulder blade towards your spine.':
    'اسحب المقبض إلى بطنك وقرّب لوح كتفك من عمودك الفقري.',
  'Lower the handle slowly until your arm is straight, keeping your back flat and still.':
    'أنزل المقبض ببطء حتى تستقيم ذراعك، وظهرك ثابت ومستقيم.',
  'Use the backs of your thighs to pull yourself up, and help with your hands if you need to.':
    'ارفع جسمك بعضلات الفخذ الخلفية، واستعن بيديك إن احتجت.',
  'Use the handles for balance, not to pull yourself up.': 'استخدم المقبضين للتوازن، لا لتشد نفسك إلى أعلى.',
  'Use the muscles on the other side of your waist to come back up, and change hands after the set.':
    'شد عضلات الجانب الآخر من خصرك لترجع مستقيمًا، وبدّل اليد بعد إكمال التكرارات.',
  'Use the wall less and less.': 'قلّل استعانتك بالحائط تدريجيًا.',
  'Press very lightly, with just one thumb.': 'ضغط خفيف جدًا، بإبهام واحد فقط.',
  'Use your abs to curl your shoulders towards your knees, then lower them slowly.':
    'ارفع كتفيك نحو ركبتيك بعضلات بطنك، ثم انزل ببطء.',
  'Use your hips first, then your arms.': 'ادفع بحوضك أولًا، ثم اسحب بذراعيك.',
  'Go only as deep as is comfortable for your knees, then use your thighs to come back up.':
    'لا تنزل أكثر مما يريح ركبتيك، ثم ارجع إلى أعلى بقوة فخذيك.',
  "Using a bar that's too heavy to control.": 'وزن أثقل مما تستطيع التحكم فيه.',
  "Using a box that's too high for you to land on safely.": 'استخدام صندوق أعلى من أن تهبط عليه بأمان.',
  'Using a door that opens towards you.': 'استخدام باب يُفتح نحوك.',
  'Using a heavy bar.': 'استخدام بار ثقيل.',
  'Using a platform that is too high.': 'الوقوف على منصة أعلى من اللازم.',
  'Using a pole that moves.': 'استخدام عمود غير ثابت.',
  'Using plates that slide.': 'استخدام أقراص تنزلق.',
  'Using too much weight.': 'استخدام وزن أثقل من اللازم.',
  'Using your usual bench press weight.': 'استخدام وزنك المعتاد في ضغط الصدر.',
  'Using your shoulders to help, snapping your elbows straight, or letting the weight come back fast.':
    'الاستعانة بالكتفين، أو فرد المرفقين بعنف، أو ترك الوزن يعود بسرعة.',
  'Wait 2 seconds, then slowly stand up straight again.': 'انتظر ثانيتين ثم عُد ببطء إلى الوقوف مستقيمًا.',
  'Pause for a second, then lower yourself slowly.': 'انتظر لمدة ثانية ثم انزل ببطء.',
  'Walk a few steps on your heels with your toes up.': 'امشِ بضع خطوات على كعبيك وأصابع قدميك مرفوعة.',
  'Walk as if your hand were empty.': 'امشِ كأن يدك فارغة.',
  'Turn round and walk back on the balls of your feet with your heels up.':
    'استدر وارجع ماشيًا على مشطي قدميك وكعباك مرفوعان.',
  'Walk backwards with short steps and straight arms.': 'امشِ إلى الخلف بخطوات قصيرة وذراعاك مفرودتان.',
  'Walk briskly for 5 minutes, then run at an easy pace with short steps.':
    'امشِ مشيًا سريعًا لمدة ٥ دقائق، ثم اركض ركضًا خفيفًا بخطوات قصيرة.',
  'Walk first, then speed up bit by bit to an easy run.':
    'ابدأ بالمشي، ثم زد السرعة تدريجيًا حتى تجري جريًا خفيفًا.',
  'Walk or run with natural steps and an upright back.': 'امشِ أو اركض بخطوات طبيعية وظهرك مستقيم.',
  'Walk so that each heel touches the toes of your other foot.':
    'امشِ وكعبك يلمس أصابع القدم الأخرى في كل خطوة.',
  'Walk with your back straight.': 'امشِ وظهرك مستقيم.',
  'Walk slowly and stay upright.': 'امشِ ببطء وجسمك مستقيم.',
  'Move one hand and the opposite foot together, in small steps.':
    'حرّك يدًا والقدم المقابلة معًا بخطوات صغيرة.',
  'Look ahead and walk with short steps.': 'انظر أمامك وامشِ بخطوات قصيرة.',
  "Take short steps and don't lean to either side.": 'امشِ بخطوات قصيرة دون أن تميل.',
  'Keep your back straight and walk with short, quick steps.': 'امشِ بخطوات قصيرة سريعة وجسمك مستقيم.',
  'Walk with your chest up, taking short, quick steps.': 'امشِ بخطوات قصيرة سريعة وصدرك مرفوع.',
  'Look ahead and walk with short, quick steps.': 'انظر أمامك وامشِ بخطوات قصيرة سريعة.',
  'Walk with short, quick steps, keeping your shoulders back and down.':
    'امشِ بخطوات قصيرة سريعة وكتفاك إلى الخلف وإلى أسفل.',
  'Walk with short, steady steps and level shoulders.': 'امشِ بخطوات قصيرة ثابتة وكتفاك على مستوى واحد.',
  'Walk your feet back until your body is one straight line.': 'ارجع بقدميك حتى يصبح جسمك خطًا واحدًا.',
  'Walk your feet up the wall and bring your hands closer to it, as far as is comfortable.':
    'اصعد بقدميك على الحائط وقرّب يديك منه بقدر ما يريحك.',
  'Walk your feet up to your hands in small steps and stand up.':
    'تقدّم بقدميك نحو يديك بخطوات صغيرة ثم انهض.',
  'Walk your fingers up the wall as far as is comfortable for your shoulder.':
    'اصعد بأصابعك على الحائط ما دامت كتفك مرتاحة.',
  'Walk your hands down your shins and let your back round gently.':
    'مرّر يديك على ساقيك إلى أسفل تدريجيًا واترك ظهرك ينحني برفق.',
  'Walk your hands forward to a push-up position.': 'تقدّم بيديك خطوة خطوة حتى تصل إلى وضع الضغط الأرضي.',
  'Walk your hands forward into a push-up position, keeping your glutes and abs tight.':
    'تقدّم بيديك خطوة خطوة حتى وضع الضغط، وأبقِ بطنك ومؤخرتك مشدودين.',
  'Slowly walk your hands away from the wall and your feet down it.':
    'ابتعد بيديك عن الحائط خطوة خطوة، وقدماك تنزلان عليه ببطء.',
  'Walk your hands out to a push-up position.': 'تقدّم بيديك خطوة خطوة إلى وضع الضغط.',
  'Walk your hands to one side until you feel a mild stretch along your ribs.':
    'حرّك يديك إلى أحد الجانبين حتى تشعر بشد خفيف على طول أضلاعك.',
  "Starting to walk before you're standing fully upright.": 'المشي قبل أن تقف مستقيمًا.',
  "Walking where things are in your way, or carrying so much that you can't walk steadily.":
    'المشي في طريق فيه عوائق، أو حمل وزن يفقدك ثباتك.',
  'Warm up for at least ten minutes and choose flat ground.':
    'ابدأ بإحماء مدته ١٠ دقائق على الأقل، واختر أرضًا مستوية.',
  'Warm up well and mark three points: 20, 40 and 60 metres from the start.':
    'ابدأ بإحماء جيد، وضَعْ على الأرض ثلاث علامات على بعد ٢٠ و٤٠ و٦٠ مترًا من البداية.',
  'Warm up with five minutes of easy running.': 'ابدأ بجري خفيف لمدة ٥ دقائق للإحماء.',
  'Warm up with two easy lengths of the pool.': 'للإحماء، اسبح طول المسبح مرتين على مهل.',
  'Warm up your hamstrings and inner thighs first.': 'ابدأ بإحماء عضلات الفخذين الخلفية والداخلية.',
  "Warm up your shoulders. From “skin the cat”, straighten your body until it's level, chest towards the floor and arms straight.":
    'ابدأ بإحماء كتفيك. ثم من وضع «تدوير الجسم للخلف معلّقًا» افرد جسمك حتى يوازي الأرض، وصدرك نحوها وذراعاك مفرودتان.',
  'Warm up your shoulders, then hang from a bar or rings with straight arms.':
    'ابدأ بإحماء كتفيك، ثم تعلّق بعقلة أو حلقات وذراعاك مفرودتان.',
  'Warm up your shoulders, then hold a fixed pole with straight arms, one hand high and the other low.':
    'ابدأ بإحماء كتفيك، ثم أمسك عمودًا ثابتًا بيد في الأعلى ويد في الأسفل وذراعاك مفرودتان.',
  'Warm up your wrists and elbows and start from a steady advanced tuck planche.':
    'بعد إحماء رسغيك ومرفقيك، ارتكز على يديك وارفع جسمك أفقيًا، وركبتاك مثنيتان وظهرك مستقيم.',
  'Warm up your wrists and elbows, then start from a steady planche or tuck planche.':
    'بعد إحماء رسغيك ومرفقيك، ارفع قدميك عن الأرض واثبت على يديك وجسمك أفقي، وركبتاك مضمومتان إلى صدرك أو ساقاك مفرودتان.',
  'Warm up your wrists, then get into a push-up position with your fingers turned slightly out and your arms straight.':
    'بعد إحماء رسغيك، ابدأ من وضع الضغط وأصابعك إلى الخارج قليلًا وذراعاك مفرودتان.',
  'Warm up your wrists, then place your hands on the floor or on low bars and keep your arms straight.':
    'ابدأ بإحماء رسغيك، ثم ضَعْ يديك على الأرض أو على متوازٍ صغير وذراعاك مفرودتان.',
  'Warm up your wrists, elbows and shoulders well, then place your hands on the floor or on low bars.':
    'ابدأ بإحماء رسغيك ومرفقيك وكتفيك جيدًا، ثم ضَعْ يديك على الأرض أو على متوازٍ صغير.',
  'Warm up your wrists. Get into a push-up position with your hands beside your waist and your fingers turned out.':
    'ابدأ بإحماء رسغيك. اتخذ وضع الضغط ويداك بجانب خصرك وأصابعهما إلى الخارج.',
  'Watch the kettlebell and lean away from it until your arm is straight above you.':
    'أبقِ عينيك على الكيتلبل، وانحنِ بجسمك بعيدًا عنه حتى تستقيم ذراعك فوقك.',
  'Watch the kettlebell, push your hips towards the arm that holds it, and slide your free hand down the leg nearest to it.':
    'انظر إلى الكيتلبل، وادفع حوضك نحو الذراع التي تحمله، وأنزل يدك الحرة على الساق القريبة منها.',
  'Wear comfortable running shoes and choose a safe, even and well-lit route.':
    'ارتدِ حذاء جري مريحًا واختر طريقًا آمنًا ومستويًا وجيد الإضاءة.',
  "Wear comfortable shoes, choose a safe route and take water with you when it's hot.":
    'ارتدِ حذاءً مريحًا واختر طريقًا آمنًا، وخذ ماءً معك في الحر.',
  "Stand a little less than arm's length from a solid wall, with your feet apart, and put one palm on the wall in front of your shoulder.":
    'قف أمام حائط على مسافة أقل قليلًا من طول ذراعك وقدماك متباعدتان، وضَعْ كفك عليه أمام كتفك.',
  'Bend your elbow to bring your chest towards the wall without turning your body, then push back.':
    'اثنِ مرفقك وقرّب صدرك من الحائط دون أن يدور جسمك، ثم ادفع نفسك إلى الخلف.',
  "Stand at arm's length from a solid wall and press a folded towel against it at chest height with your fists.":
    'قف على بعد ذراع من حائط متين، وثبّت عليه بقبضتيك منشفة مطوية على مستوى صدرك.',
  'Keep your wrists straight, in line with your forearms.': 'أبقِ رسغيك على استقامة ساعديك.',
  'Sit on the edge of a steady chair, or in your wheelchair with its brakes on.':
    'اجلس على طرف كرسي ثابت، أو في كرسيك المتحرك ومكابحه مشدودة.',
  'Hold the weight in one hand beside your leg, and lean forward with a flat back until your chest is close to your thighs.':
    'أمسك الوزن بيد واحدة بجانب ساقك، ومِل إلى الأمام وظهرك مستقيم حتى يقترب صدرك من فخذيك.',
  'Pull the weight to your waist with your elbow close to your body, then lower it slowly.':
    'اسحب الوزن إلى خصرك، ومرفقك قريب من جسمك، ثم أعِده ببطء.',
  'When it gets easy, stand further from the wall.': 'عندما يصبح التمرين سهلًا، قف أبعد عن الحائط.',
  'When the round is done, switch legs.': 'عندما تنتهي الجولة بدّل الساق.',
  'When the weight gets heavy, have someone beside you who can help.':
    'عندما يثقل الوزن، اطلب من شخص أن يقف بجانبك ليساعدك عند الحاجة.',
  "When you're done, put your feet down gently instead of dropping.": 'عندما تنتهي، أنزل قدميك برفق دون قفز.',
  "When you're done, step out of the band slowly so that it doesn't snap up at you.":
    'عندما تنتهي، أخرج قدمك من حبل المقاومة ببطء كي لا يرتد إلى وجهك.',
  'When you feel a light stretch in your chest, bring your arm back in, as if hugging someone.':
    'عندما تشعر بشد خفيف في صدرك، ضم ذراعك مجددًا كأنك تحتضن شخصًا.',
  'When your chin drops to the bar, lower yourself slowly.':
    'عندما ينخفض ذقنك إلى مستوى العقلة، أكمل النزول ببطء.',
  'When you feel a stretch in your hamstrings, stand up again.': 'عندما تشعر بشد خلف فخذيك ارجع إلى الوقوف.',
  'When your landings get heavy, take a short rest.': 'استرح قليلًا عندما يصبح هبوطك ثقيلًا.',
  'When your legs drop, the set is over.': 'أنهِ المجموعة عندما تهبط ساقاك.',
  'With a single cable, work one arm at a time.': 'إن كان الكيبل واحدًا فتمرّن بذراع ثم بالأخرى.',
  'With the other hand, bend your wrist down until you feel a mild stretch along the top of your forearm.':
    'اثنِ رسغك إلى أسفل باليد الأخرى حتى تشعر بشد خفيف على طول ظهر الساعد.',
  'With your other hand, gently push the raised elbow back.': 'ادفع مرفقك إلى الخلف برفق بيدك الأخرى.',
  'Without a band, simply spread your fingers wide.':
    'إن لم يكن لديك رباط مطاطي، فباعد بين أصابعك قدر استطاعتك.',
  'You should see your kneecap slide up a little.': 'سترى العظمة التي في مقدمة ركبتك تتحرك قليلًا نحو فخذك.',
  'Keep your arm beside your ear.': 'أبقِ ذراعك بجانب أذنك.',
  'Your arms do the work; your back stays relaxed.': 'ادفع بذراعيك وحدهما وظهرك مسترخٍ.',
  'Your arms only guide the kettlebell.': 'ذراعاك للتوجيه فقط، لا للرفع.',
  'Keep your body as straight as a board from head to heels.': 'أبقِ جسمك مستقيمًا كاللوح من رأسك إلى كعبيك.',
  'Keep your body parallel to the floor.': 'أبقِ جسمك موازيًا للأرض.',
  'Keep your chin above the bar all the way across.': 'أبقِ ذقنك فوق العقلة أثناء الانتقال.',
  'Keep your elbows pointing up the whole time.': 'أبقِ مرفقيك متجهين إلى الأعلى طوال الوقت.',
  'Keep your forearms still.': 'أبقِ ساعديك ثابتين.',
  'Your grip decides how much you can lift.': 'قبضتك هي التي تحدد الوزن.',
  'At the bottom, your head and hands make a triangle.': 'في أسفل الحركة يشكّل رأسك ويداك مثلثًا.',
  'Keep your head exactly where it is.': 'أبقِ رأسك في مكانه تمامًا.',
  'The power comes from your hips; your arms only hold on.': 'القوة من حوضك؛ ذراعاك تمسكان فقط.',
  'Keep your hips facing the floor as you lean forward.': 'أبقِ حوضك موازيًا للأرض أثناء الانحناء.',
  'Keep your shoulders far in front of your hands.': 'أبقِ كتفيك أمام يديك بمسافة كبيرة.',
  'Your shoulders stay still; only your legs move.': 'كتفاك ثابتتان وساقاك وحدهما تتحركان.',
  'Keep your upper arms still.': 'أبقِ عضديك ثابتين.',
  'Tighten your belly before you push.': 'شد بطنك قبل أن تدفع.',
  'Stand tall with the kettlebell in front of your thighs, holding the sides of its handle with both hands.':
    'قف مستقيمًا وأمسك مقبض الكيتلبل من جانبيه بكلتا يديك أمام فخذيك.',
  'Keep your elbows by your sides.': 'أبقِ مرفقيك بجانب جسمك.',
  'Bend your elbows and lift the kettlebell to your chest.': 'اثنِ مرفقيك وارفع الكيتلبل إلى صدرك.',
  'Letting your elbows drift forward.': 'ترك المرفقين يتحركان إلى الأمام.',
  'Breathe out as you lift and in as you lower.': 'ازفر عند الرفع، وخذ نفسًا عند الإنزال.',
  'Tighten your belly and press the kettlebell up until your arm is straight.':
    'شد بطنك وادفع الكيتلبل إلى أعلى حتى تستقيم ذراعك.',
  'Stand with your feet hip-width apart and hold the kettlebell at your shoulder, resting on your forearm, with your wrist straight.':
    'قف وقدماك بعرض حوضك، والكيتلبل عند كتفك مستندًا إلى ساعدك، ورسغك مستقيم.',
  'Stand tall as you press.': 'قف مستقيمًا أثناء الدفع.',
  'Get into a push-up position with your feet wide, one hand on the kettlebell and the other on the floor.':
    'اتخذ وضع الضغط وقدماك متباعدتان، وإحدى يديك على الكيتلبل والأخرى على الأرض.',
  'Bend forward from your hips with a flat back and let the bar hang from straight arms.':
    'انحنِ إلى الأمام من حوضك بظهر مستقيم، وأمسك البار وذراعاك متدليتان.',
  'Knot a towel in the middle and shut it in a door that opens away from you, with the knot at face height on the other side. Hold both ends and lean back with straight arms.':
    'اعقد منشفة من منتصفها، وأغلق عليها بابًا يُفتح بعيدًا عنك، على أن تكون على مستوى وجهك والعقدة خلف الباب. أمسك طرفيها ومِل بجسمك إلى الخلف وذراعاك مفرودتان.',
  'Stand between two low cables with a handle in each hand.': 'قف بين كيبلين منخفضين وفي كل يد مقبض.',
  'Lie on your side on the seat of the machine with your top foot on the platform.':
    'استلقِ على جانبك على مقعد الجهاز، وضَعْ قدمك العليا على المنصة.',
  'Lift your straight legs in front of you until your body makes an L, and hold.':
    'ارفع ساقيك مفرودتين أمامك حتى يصبح جسمك على شكل حرف L، واثبت.',
  'Breathe normally and come down under control. Bend your knees to make it easier.':
    'تنفّس كالمعتاد وانزل بتحكم. ولتسهيل التمرين، اثنِ ركبتيك.',
  'After your rows, sit up tall and lift your shoulders towards your ears with straight arms.':
    'بعد أن تنهي تكرارات السحب، اجلس وظهرك مستقيم، وارفع كتفيك نحو أذنيك وذراعاك مفرودتان.',
  'Bend your knees a little, straighten them fast and press the weight overhead. Lower it to your shoulder first, then to the floor.':
    'اثنِ ركبتيك قليلًا وافردهما بسرعة وادفع الوزن فوق رأسك. أنزله إلى كتفك أولًا، ثم إلى الأرض.',
  'Bring one knee towards the opposite elbow, then switch legs as if running.':
    'قرّب إحدى ركبتيك من المرفق المقابل، ثم بدّل ساقيك كأنك تجري.',
  'Keep switching between front and back. If your shoulders are stiff, stay at the front: pull yourself up until your chin is over the bar.':
    'بدّل في كل مرة بين الأمام والخلف. إن كانت كتفاك متيبستين فاكتفِ بالسحب حتى يتجاوز ذقنك العقلة.',
  'Kneel on something soft with your heels held down. Hold a high cable with both hands to take some of your weight.':
    'انزل على ركبتيك فوق سطح لين وثبّت كعبيك. أمسك بكلتا يديك مقبض كيبل مرتفع يحمل جزءًا من وزن جسمك.',
  'Let a partner pull your arms back gently until you feel a light stretch in your chest.':
    'دع زميلك يسحب ذراعيك إلى الخلف برفق حتى تشعر بشد خفيف في صدرك.',
  'Lie back on a decline bench with your feet hooked under the pads, holding a weight on your chest.':
    'استلقِ على مقعد مائل ورأسك إلى أسفل، وقدماك مثبّتتان، وأمسك وزنًا على صدرك.',
  'Lie on your back with one elbow bent and resting on the floor, holding a light dumbbell in that hand.':
    'استلقِ على ظهرك وأمسك دمبلًا خفيفًا بيد واحدة، ومرفقك مثني ومستند إلى الأرض.',
  'Attach a band to something low. Lie on your back with your feet towards it, your legs straight and the band around your feet.':
    'ثبّت حبل المقاومة في شيء منخفض وأدخل قدميك في طرفه الآخر، ثم استلقِ على ظهرك وساقاك مفرودتان.',
  'Lift your chest until your body is one straight line, then turn your chest to one side.':
    'ارفع صدرك حتى يستقيم جسمك، ثم أدر صدرك إلى أحد الجانبين.',
  'Lie sideways over a stability ball with your feet firmly in place, holding a weight to your chest.':
    'أسند جانبك إلى كرة التوازن وثبّت قدميك، وأمسك وزنًا على صدرك.',
  'Switch between fast and easy walking every minute or two.':
    'بدّل كل دقيقة أو دقيقتين بين المشي السريع والمشي الهادئ.',
  'Attach a band behind you, loop it over the front of one ankle and step forward with that foot.':
    'ثبّت حبل المقاومة خلفك ومرّره حول كاحلك من الأمام، وتقدّم خطوة بهذه القدم.',
  'Attach the band behind you at chest height, take both ends and step forward with your arms open to the sides.':
    'ثبّت حبل المقاومة خلفك على ارتفاع صدرك، وأمسك طرفيه وتقدّم خطوة وذراعاك مفتوحتان إلى الجانبين.',
  'Bring your knees together again, keeping your lower back still.': 'ضم ركبتيك مجددًا وأسفل ظهرك ثابت.',
  'Pull both legs towards you until you feel a stretch in your glutes.':
    'اسحب ساقيك نحوك حتى تشعر بشد في مؤخرتك.',
  'Bend from your hips and reach for your toes, or swing your hands from one foot to the other.':
    'انحنِ من حوضك ومُدّ يديك نحو أصابع قدميك، أو حرّك يديك من قدم إلى أخرى.',
  'Bend the knee again, repeat ten times and change legs.': 'اثنِ ركبتك مجددًا وكرر ١٠ مرات، وبدّل الساق.',
  'Bend your knees until the dumbbell is straight above them.': 'اثنِ ركبتيك حتى يصبح الدمبل فوقهما تمامًا.',
  'Breathe out and pull your belly button in towards your back.': 'ازفر وشد سُرّتك إلى الداخل نحو ظهرك.',
  'Bring the dumbbell back above your chest as you lift your hips.': 'أرجع الدمبل فوق صدرك وأنت ترفع حوضك.',
  'Bring your foot back and switch legs, keeping your lower back on the floor.':
    'أعد ساقك ثم كرر بالأخرى، وأسفل ظهرك ملتصق بالأرض.',
  'Bring your arms together and go slowly back down into the squat.': 'ضم ذراعيك أمامك وانزل مجددًا ببطء.',
  'Catch the ball and bring it over your head again under control.': 'استقبل الكرة وأرجعها فوق رأسك بتحكم.',
  'Catch the ball with your elbows slightly bent, or let a partner catch it.':
    'استقبل الكرة ومرفقاك مثنيان قليلًا، أو اطلب من زميل أن يمسكها.',
  'Catch the ball with your knees slightly bent, and steady yourself before the next throw.':
    'استقبل الكرة وركبتاك مثنيتان قليلًا، واثبت قبل الرمية التالية.',
  'Bend your knees slightly as you catch the ball, and push it away again at once.':
    'استقبل الكرة وركبتاك مثنيتان قليلًا، وادفعها مجددًا على الفور.',
  'Circle the weight slowly around your head with your elbows in.':
    'أدر الوزن ببطء حول رأسك ومرفقاك قريبان منه.',
  'Make big, slow circles with your foot.': 'أدر كاحلك في دوائر كبيرة بطيئة.',
  'Make big, slow circles with your hips.': 'أدر حوضك في دوائر كبيرة بطيئة.',
  'Lower your shoulders and pull your elbows down to your sides.':
    'أنزل كتفيك واسحب مرفقيك إلى أسفل حتى يلامسا جانبيك.',
  'Lie on your back with your knees bent and your feet on the floor. Hold a light dumbbell against the outside of each thigh.':
    'استلقِ على ظهرك وركبتاك مثنيتان وقدماك على الأرض. ثبّت دمبلًا خفيفًا على كل فخذ من الخارج.',
  'Lie on your side on the back-extension bench with your hip on the pad and your feet firmly in place.':
    'استلقِ على جانبك على الكرسي الروماني وحوضك على الوسادة، وثبّت قدميك.',
  'Lift your chest and legs a little off the floor, then open your arms to the sides and bring them back.':
    'ارفع صدرك وساقيك قليلًا عن الأرض، ثم افتح ذراعيك إلى الجانبين وأرجعهما.',
  'Lower the bar slowly until your arm is straight, and change arms after the set.':
    'أنزل البار ببطء حتى تستقيم ذراعك، وبدّل الذراع عندما تنتهي.',
  'Reach under your body with the hand further from the dumbbell, and drag the dumbbell to the other side.':
    'اسحب الدمبل من تحتك إلى الجانب الآخر باليد البعيدة عنه.',
  'Stand sideways to the free end of the bar. Bend forward from the hips with a flat back and hold the bar in one hand.':
    'قف وجانبك إلى الطرف الحر للبار. انحنِ من حوضك بظهر مستقيم، وأمسك البار بيد واحدة.',
  "Keep your body straight and your heels on the floor, and pull yourself up the rope hand over hand until you're standing.":
    'اسحب نفسك على الحبل يدًا بعد يد حتى تقف، وجسمك مستقيم وكعباك على الأرض.',
  'Use your chest to bring your arms together again. The more upright you are, the easier it gets.':
    'ضم ذراعيك مجددًا بعضلات صدرك. كلما كنت أقرب إلى الوقوف كان التمرين أسهل.',
  "Bring your legs back to the middle and lower them to the other side. If it's too hard, bend your knees.":
    'ارجع إلى المنتصف وكرر على الجانب الآخر. إن كان التمرين صعبًا فاثنِ ركبتيك.',
  'Lower your arms slowly along the same path.': 'أنزل ذراعيك ببطء على المسار نفسه.',
  'Curl the ball up to your shoulders with your elbows by your sides.':
    'ارفع الكرة إلى كتفيك ومرفقاك ثابتان بجانب جسمك.',
  'Curl the band up to your shoulders with your elbows by your sides.':
    'ارفع حبل المقاومة إلى كتفيك ومرفقاك ثابتان بجانبيك.',
  'Curl the bar up to your shoulder with your elbow by your side.':
    'اثنِ مرفقك وارفع البار إلى كتفك، ومرفقك ثابت بجانب جسمك.',
  'Curl the bar up to your shoulders with your elbows by your sides.':
    'ارفع البار إلى كتفيك ومرفقاك ثابتان بجانبيك.',
  'Curl the dumbbell up to your shoulder with your elbow by your side.':
    'اثنِ مرفقك وارفع الدمبل حتى كتفك، ومرفقك ثابت بجانب جسمك.',
  'Curl the handle up to your shoulder with your elbow by your side.':
    'اثنِ مرفقك وارفع المقبض حتى كتفك، ومرفقك ثابت بجانب جسمك.',
  'Curl the handle up to your shoulders with your elbows by your sides.':
    'اثنِ مرفقيك وارفع المقبض حتى كتفيك، ومرفقاك ثابتان بجانبيك.',
  'Curl the kettlebell up to your shoulder with your elbow by your side.':
    'ارفع الكيتلبل إلى كتفك، ومرفقك ثابت بجانب جسمك.',
  'Curl the rope up to your shoulders with your elbows by your sides.':
    'ارفع الحبل حتى كتفيك، ومرفقاك ثابتان بجانبيك.',
  'Curl the weight up to your shoulders with your elbows by your sides.':
    'اثنِ مرفقيك وارفع الوزن حتى كتفيك، ومرفقاك ثابتان بجانبيك.',
  'Pull one elbow back as if drawing a bow, and let your chest turn with it.':
    'اسحب مرفقًا إلى الخلف كأنك تشد قوسًا، وصدرك يدور معه.',
  'Draw small circles with your knees while your lower back stays on the floor.':
    'ارسم بركبتيك دوائر صغيرة وأسفل ظهرك ملتصق بالأرض.',
  'Pull your elbows back and bring your shoulder blades together.':
    'اسحب مرفقيك إلى الخلف وقرّب بين لوحي كتفيك.',
  'Bring your shoulder blades together and down without bending your elbows.':
    'قرّب بين لوحي كتفيك وأنزلهما دون أن تثني مرفقيك.',
  'Pull your shoulder down, away from your ear.': 'أنزل كتفك بعيدًا عن أذنك.',
  'Pull the bar back up with your waist muscles, then repeat on the other side.':
    'أعد البار إلى أعلى بعضلات خصرك وكرر على الجانب الآخر.',
  "Push your hips forward and squeeze your glutes until you're upright.":
    'ادفع حوضك إلى الأمام وشد مؤخرتك حتى يستقيم جسمك.',
  'Push your hips forward and squeeze your glutes; your arms only hold on.':
    'ادفع حوضك إلى الأمام وشد مؤخرتك، ولا تسحب بذراعيك.',
  'Push your hips forward to stand up. Start with a light weight.':
    'ادفع حوضك إلى الأمام لتقف. ابدأ بوزن خفيف.',
  'Get into the water and swim slowly.': 'ادخل الماء وابدأ بهدوء.',
  'Taking such a short step that your front knee goes far past your toes.':
    'خطوة قصيرة تجعل ركبتك الأمامية تتجاوز أصابع قدمك كثيرًا.',
  'Return to the middle, then slowly to the starting position, and switch sides.':
    'ارجع إلى المنتصف، ثم إلى وضع البداية ببطء، وبدّل الجانب.',
  'Keep an even rhythm. Then do the same, starting with the other leg.':
    'استمر بإيقاع منتظم، ثم ابدأ بالساق الأخرى.',
  'Hold a dumbbell in one hand, take a step forward and bend at the hips with a flat back. Rest your free hand on your thigh or a chair.':
    'أمسك الدمبل بيد وقدّم إحدى قدميك خطوة، وانحنِ من حوضك بظهر مستقيم. أسند يدك الحرة إلى فخذك أو إلى كرسي.',
  'Get under a low bar, a pair of straps or the edge of a strong table and hold on, with your knees bent and your feet flat on the floor.':
    'أمسك بارًا منخفضًا أو الحبال المعلقة أو حافة طاولة متينة، وجسمك تحت يديك وركبتاك مثنيتان وقدماك ثابتتان على الأرض.',
  'Pull your chest up with your body in one line from shoulders to knees.':
    'اسحب صدرك إلى أعلى وجسمك على خط واحد من كتفيك إلى ركبتيك.',
  'Hold a low bar, straps or the edge of a sturdy table. Keep your body straight below it, with your heels on the floor.':
    'أمسك بارًا منخفضًا أو حبالًا معلقة أو حافة طاولة متينة. أبقِ جسمك مستقيمًا تحتها وكعبيك على الأرض.',
  "Hold for a few seconds without bending your elbows. If that's too hard, pull your knees to your chest.":
    'اثبت بضع ثوانٍ دون أن تثني مرفقيك. إن كان التمرين صعبًا فضم ركبتيك إلى صدرك.',
  'Hold for a second and lower your shoulders slowly, without rolling them.':
    'اثبت لمدة ثانية وأنزل كتفيك ببطء، دون أن تديرهما.',
  'Hold your arms out in front or link your fingers.': 'مُدّ ذراعيك أمامك أو شبّك يديك.',
  'Hop sideways onto your other leg and let the leg you jumped from swing behind it.':
    'اقفز إلى الجانب من ساق واحدة واهبط على الأخرى، واترك الأولى تتأرجح خلفها.',
  'Move smoothly, and change direction halfway through your reps.':
    'تحرّك بسلاسة، واعكس الاتجاه في منتصف التكرارات.',
  'Keeping that leg straight, pull it across in front of the other one.':
    'اسحب الساق الموصولة بالكيبل وهي مفرودة حتى تعبر أمام الأخرى.',
  "Keep your abs tight and don't let your hips drop.": 'أبقِ بطنك مشدودًا ولا تدع حوضك يهبط.',
  'Keep your toes pointing forward and your knees apart. Then come back the other way.':
    'أبقِ أصابع قدميك إلى الأمام وركبتيك متباعدتين، ثم ارجع في الاتجاه الآخر.',
  'Open your knees slowly to the sides.': 'باعد بين ركبتيك ببطء.',
  'Rounding your back as you get tired.': 'تقوّس الظهر مع التعب.',
  'Letting the band slip from under your feet.': 'انزلاق حبل المقاومة من تحت قدميك.',
  'Letting your elbows drop as you get tired.': 'هبوط المرفقين مع التعب.',
  'Lie back on a decline bench with your feet hooked under the pads and your hands beside your ears.':
    'استلقِ على مقعد مائل ورأسك إلى أسفل، وقدماك مثبّتتان ويداك بجانب أذنيك.',
  'Lie face down, resting on your forearms with your elbows under your shoulders.':
    'استلقِ على بطنك مستندًا إلى ساعديك ومرفقاك تحت كتفيك.',
  'Lie on a decline bench with your feet hooked under the pads, holding a dumbbell in each hand.':
    'استلقِ على مقعد مائل ورأسك إلى أسفل، وثبّت قدميك، وفي كل يد دمبل.',
  'Lie on your back on a bench with your feet flat on the floor, holding a dumbbell in each hand with your palms facing each other.':
    'استلقِ على ظهرك على مقعد وقدماك ثابتتان على الأرض، وأمسك دمبلًا في كل يد وكفّاك متقابلتان.',
  'Lie on your back on a bench with your feet flat on the floor, holding a dumbbell in each hand.':
    'استلقِ على ظهرك على مقعد وقدماك ثابتتان على الأرض، وفي كل يد دمبل.',
  'Lie on your back on a bench with your feet flat on the floor, holding a dumbbell in one hand.':
    'استلقِ على ظهرك على مقعد وقدماك ثابتتان على الأرض، وأمسك دمبلًا بيد واحدة.',
  "Run the band under a bench, lie back on the bench with your feet flat on the floor and hold the band's ends at your chest.":
    'مرّر حبل المقاومة تحت مقعد، واستلقِ على المقعد وقدماك ثابتتان على الأرض، وأمسك طرفي الحبل عند صدرك.',
  'Lie on your back on a bench with your feet flat on the floor, holding the Smith bar at shoulder width.':
    'استلقِ على ظهرك على مقعد وقدماك ثابتتان على الأرض، وأمسك بار السميث بعرض كتفيك.',
  'Lie on your back on a bench with your feet flat on the floor, holding the Smith bar with a wide grip.':
    'استلقِ على ظهرك على مقعد وقدماك ثابتتان على الأرض، وأمسك بار السميث بقبضة واسعة.',
  'Lie on your back on a bench with your feet flat on the floor, holding the Smith bar.':
    'استلقِ على ظهرك على مقعد وقدماك ثابتتان على الأرض وأمسك بار السميث.',
  'Lie on your back on a bench with your feet flat on the floor, holding the bar with a close grip.':
    'استلقِ على ظهرك على مقعد وقدماك ثابتتان على الأرض وأمسك البار بقبضة ضيقة.',
  'Lie on your back on a bench with your feet flat on the floor, holding the bar with a wide grip.':
    'استلقِ على ظهرك على مقعد وقدماك ثابتتان على الأرض وأمسك البار بقبضة واسعة.',
  'Lie on your back on a bench with your feet flat on the floor, holding the bar.':
    'استلقِ على ظهرك على مقعد وقدماك ثابتتان على الأرض وأمسك البار.',
  'Lie on your back with your knees bent and your feet on the floor close to your hips.':
    'استلقِ على ظهرك وركبتاك مثنيتان وقدماك ثابتتان قرب حوضك.',
  'Lie on your back with your knees bent. Bring the kettlebell to the side of your chest with both hands, then hold it in one hand.':
    'استلقِ على ظهرك وركبتاك مثنيتان. ارفع الكيتلبل إلى جانب صدرك بكلتا يديك، ثم أمسكه بيد واحدة.',
  'Lie on your side, hold a light dumbbell in your top hand and keep that elbow bent at a right angle against your waist.':
    'استلقِ على جانبك وأمسك دمبلًا خفيفًا باليد العليا، ومرفقها مثني بزاوية قائمة وملتصق بجانبك.',
  'Lie on your side, resting on your forearm.': 'استلقِ على جانبك مستندًا إلى ساعدك.',
  'Lie on your back or stomach with your knees bent and a band around your ankles.':
    'استلقِ على ظهرك أو بطنك وركبتاك مثنيتان، وحبل المقاومة حول كاحليك.',
  'Lie with your lower back on a stability ball and your feet flat on the floor.':
    'استلقِ وأسفل ظهرك على كرة التوازن وقدماك ثابتتان على الأرض.',
  'Lie with your stomach on a stability ball and your feet on the floor or against a wall.':
    'استلقِ ببطنك على كرة التوازن، وثبّت قدميك على الأرض أو الحائط.',
  "Lift your hands off the floor and move them out in a wide arc until they're past your head.":
    'ارفع يديك عن الأرض وحرّكهما في قوس واسع حتى تمتدا أمام رأسك.',
  'Look down, and rest when your back gets tired.': 'انظر إلى أسفل، واسترح عندما يتعب ظهرك.',
  'Lower that arm and reach the other one forward without moving the ball.':
    'أنزل ذراعك ومُدّ الأخرى دون أن تتحرك الكرة.',
  'Lower the bar slowly until the plates touch the floor.': 'أنزل البار ببطء حتى تلمس الأقراص الأرض.',
  'Lower the weight slowly until your arm is straight.': 'أنزل الوزن ببطء حتى تستقيم ذراعك.',
  'Lower your leg under control and switch legs.': 'أنزل ساقك بتحكم، ثم بدّل الساق.',
  'Lower your knee under control and repeat, then change sides.': 'أنزل ركبتك بتحكم وكرر، ثم بدّل الجانب.',
  'Come down slowly to the plank without letting your back sink.':
    'انزل ببطء إلى وضع البلانك دون أن يهبط ظهرك.',
  'Lower the dumbbells slowly to your chest, then press them up, still squeezed together.':
    'أنزل الدمبلين ببطء إلى صدرك، ثم ادفعهما إلى أعلى وهما متلاصقان.',
  'Lower the kettlebell slowly until your elbow touches the floor.':
    'أنزل الكيتلبل ببطء حتى يلمس مرفقك الأرض.',
  'Come down slowly with a relaxed neck, keeping your lower back on the floor.':
    'انزل ببطء، ورقبتك مسترخية وأسفل ظهرك ملتصق بالأرض.',
  'Lower your hands slowly without moving your forearms.': 'أنزل يديك ببطء دون أن يتحرك ساعداك.',
  'Lower the foot slowly, keeping your hips still, then change sides.':
    'أنزل قدمك ببطء وحوضك ثابت، ثم بدّل الجانب.',
  'Lower the leg slowly, keeping your hips still, then change sides.':
    'أنزل ساقك ببطء وحوضك ثابت، ثم بدّل الجانب.',
  'Lower the dumbbell slowly, keeping your hips down on the bench.': 'أنزل الدمبل ببطء وحوضك ملاصق للمقعد.',
  'Lower your legs slowly with your hips pressed down.': 'أنزل ساقيك ببطء دون أن يرتفع حوضك.',
  'Come up only until your body is in a straight line, then lower yourself slowly.':
    'توقف عندما يستقيم جسمك، وانزل ببطء.',
  'Lower the leg slowly without arching your lower back, then change legs.':
    'أنزل ساقك ببطء دون أن تقعّر أسفل ظهرك، ثم بدّل الساق.',
  "Come down slowly without bending at your hips. If that's too hard, bend your knees.":
    'انزل ببطء دون أن تثني حوضك. إن كان التمرين صعبًا فاثنِ ركبتيك.',
  'Lower your leg slowly without leaning. Finish one side, then switch.':
    'أنزل ساقك ببطء دون أن يميل جسمك. أكمل تكرارات أحد الجانبين ثم بدّل.',
  'Lower the weight slowly without lifting your hips.': 'أنزل الوزن ببطء دون أن يرتفع حوضك عن المقعد.',
  'Lower your toes slowly without letting them slap the floor.':
    'أنزل أصابع قدميك ببطء دون أن تضرب بها الأرض.',
  'Go straight down over your front leg until that thigh is parallel to the floor.':
    'انزل عموديًا ووزنك على ساقك الأمامية حتى توازي فخذك الأرض.',
  'Lower your arms under control and repeat in a steady rhythm.': 'أنزل ذراعيك بتحكم وكرر بإيقاع ثابت.',
  'Kick up and down, one leg after the other, small and fast.':
    'حرّك ساقيك إلى أعلى وأسفل بالتناوب حركات صغيرة سريعة.',
  'Put your feet flat on the floor and lower your shoulders.': 'ضع قدميك كاملتين على الأرض وأنزل كتفيك.',
  'Press the bar back up until your arms are straight. Start with a light weight and have someone beside you.':
    'ادفع البار إلى أعلى حتى تستقيم ذراعاك. ابدأ بوزن خفيف واستعن بمساعد يقف بجانبك.',
  'Pull hard until your chest is above the bar and turn your elbows over it.':
    'اسحب بقوة حتى يتجاوز صدرك العقلة، وأدر مرفقيك فوقها.',
  'Slide your free foot back in as you rise, and change legs after the set.':
    'أعد قدمك إلى جانب الأخرى وأنت ترتفع، وبدّل الساق عندما تنتهي.',
  'Use your chest muscles to pull the bars together again. At first, let them roll only a short way apart.':
    'ضم البارين مجددًا بعضلات صدرك. ابدأ بمسافة قصيرة.',
  'Pull with both hands and hold still, with your arms out to the sides.':
    'شد بكلتا يديك واثبت، وذراعاك ممدودتان إلى الجانبين.',
  'Pull your chest up as you bring your elbows down to your sides.':
    'اسحب صدرك إلى أعلى ومرفقاك ينزلان نحو جانبيك.',
  'Pull your hands in again without letting your lower back sink.': 'اسحب يديك نحوك دون أن يهبط أسفل ظهرك.',
  "Push back up. If your shoulder hurts, don't go as deep. Change arms when you finish.":
    'ادفع جسمك إلى أعلى. إن آلمتك كتفك فقلّل النزول. وعندما تنتهي، بدّل الذراع.',
  'Push the bar up without fully straightening your knees.': 'ادفع البار إلى أعلى دون أن تفرد ركبتيك تمامًا.',
  'Push your hips back and lean forward while the stick keeps touching all three.':
    'أرجع حوضك إلى الخلف وانحنِ إلى الأمام والعصا تلامس النقاط الثلاث.',
  'Push your hips forward fast so that the weight swings up to chest height. Keep your arms relaxed.':
    'ادفع حوضك إلى الأمام بسرعة حتى يرتفع الوزن إلى مستوى صدرك وذراعاك مسترخيتان.',
  'Put your foot down and switch legs.': 'أنزل قدمك وبدّل الساق.',
  'Put the kettlebell down softly and switch hands.': 'أنزل الوزن برفق وانتقل إلى اليد الأخرى.',
  'Raise the roller to shoulder height, then push your shoulders forward and pull them back.':
    'ارفع الأسطوانة إلى مستوى كتفيك، ثم ادفع كتفيك إلى الأمام وأرجعهما.',
  'Raise the knee nearest the wall to hip height and stay steady on the other leg.':
    'ارفع الركبة القريبة من الحائط إلى مستوى حوضك واثبت على الساق الأخرى.',
  'Rest on your forearms or hands with your legs stretched out behind you and your body in one line from head to heels.':
    'استند إلى ساعديك أو يديك وساقاك ممدودتان خلفك، وجسمك على خط واحد من رأسك إلى كعبيك.',
  'Rest the side of your hip on one bar and hook your feet firmly under the other.':
    'أسند جانب حوضك إلى إحدى عارضتي المتوازي، وثبّت قدميك تحت العارضة الأخرى.',
  'Focus on your breath as it comes and goes.': 'راقب أنفاسك وهي تدخل وتخرج.',
  'Rest your stomach on a stability ball with your toes on the floor.':
    'أسند بطنك إلى كرة التوازن وأصابع قدميك على الأرض.',
  'Rest your thighs on the back-extension bench with your heels hooked under the pads and your body straight.':
    'أسند فخذيك إلى مقعد تمرين الظهر وثبّت كعبيك، وجسمك مستقيم.',
  'Return slowly until your forearms are parallel to the floor, keeping your elbows still.':
    'ارجع ببطء حتى يوازي ساعداك الأرض، ومرفقاك ثابتان.',
  'Bring your knees back together slowly, keeping your feet flat on the floor.':
    'ضم ركبتيك ببطء وقدماك ثابتتان.',
  'Return slowly, and change arms when you finish. Keep the weight light.':
    'ارجع ببطء، وبدّل الذراع عندما تكمل تكراراتك. يكفيك وزن خفيف.',
  'Let your hands rise slowly, keeping the band tight.': 'دع يديك ترتفعان ببطء وحبل المقاومة ما زال مشدودًا.',
  'Return slowly along the same path. Use a very light weight.':
    'ارجع ببطء بالطريقة نفسها. استخدم وزنًا خفيفًا جدًا.',
  'Stand tall again and repeat in a steady rhythm.': 'قف مستقيمًا مجددًا وكرر بإيقاع ثابت.',
  'Roll the bar forward slowly with your belly tight, without arching your lower back.':
    'دحرج البار إلى الأمام ببطء وبطنك مشدود، دون أن يتقعّر أسفل ظهرك.',
  'Roll the ball in small, slow circles.': 'أدر الكرة في دوائر صغيرة بطيئة.',
  'Keep your shoulder steady and pull yourself up without twisting.':
    'ثبّت كتفك واسحب جسمك إلى أعلى دون أن يلتف.',
  'Lower your shoulders and pull the handle to your upper chest, bringing your elbows down.':
    'أنزل كتفيك واسحب المقبض نحو أعلى صدرك ومرفقاك يتجهان إلى أسفل.',
  'Lower your shoulders and pull the bar to your upper chest, bringing your elbows down.':
    'أنزل كتفيك واسحب البار نحو أعلى صدرك ومرفقاك يتجهان إلى أسفل.',
  'Lower your shoulders and pull the handles to your upper chest, bringing your elbows down.':
    'أنزل كتفيك واسحب المقبضين نحو أعلى صدرك ومرفقاك يتجهان إلى أسفل.',
  'Lower your shoulders and pull the rope to your upper chest, bringing your elbows down.':
    'أنزل كتفيك واسحب الحبل نحو أعلى صدرك ومرفقاك يتجهان إلى أسفل.',
  'Lower your shoulders and pull yourself up until your chin passes your hands.':
    'أنزل كتفيك واسحب جسمك إلى أعلى حتى يتجاوز ذقنك يديك.',
  'Squat down a little and jump as high as you can.': 'انزل قليلًا ثم اقفز بقوة.',
  'Bend one knee, keeping that heel on the floor and the other leg straight.':
    'اثنِ إحدى ساقيك وانزل نحوها وكعبها على الأرض، وأبقِ الأخرى مفرودة.',
  'Sit all the way up, raising the plate over your head.':
    'ارفع جذعك حتى تصبح جالسًا، وارفع القرص فوق رأسك وأنت تصعد.',
  'Sit at the cable row with your feet firmly in place, hold a narrow handle and keep your torso upright and still.':
    'اجلس أمام كيبل منخفض وثبّت قدميك، وأمسك مقبضًا ضيقًا وجذعك مستقيم وثابت.',
  'Sit back towards your heels, then push your hips forward and jump onto your feet.':
    'أرجع حوضك نحو كعبيك، ثم ادفعه إلى الأمام بقوة واقفز لتهبط على قدميك.',
  'Sit on a stability ball with your feet flat on the floor, hold a weight in your hands and lean back a little.':
    'اجلس على كرة التوازن وقدماك ثابتتان على الأرض، ومِل بجسمك قليلًا إلى الخلف والوزن في يديك.',
  'Sit on a stability ball with your feet flat on the floor, holding a dumbbell in each hand with your palms facing each other.':
    'اجلس على كرة التوازن وقدماك ثابتتان على الأرض، وفي كل يد دمبل وكفّاك متقابلتان.',
  'Sit on a stability ball with your feet flat on the floor, holding a dumbbell in each hand.':
    'اجلس على كرة التوازن وقدماك ثابتتان على الأرض، وفي كل يد دمبل.',
  'Sit on a stability ball with your feet flat on the floor, holding a dumbbell in one hand.':
    'اجلس على كرة التوازن وقدماك ثابتتان على الأرض، وأمسك دمبلًا بيد واحدة.',
  'Sit on the edge of a bench with a dumbbell in each hand and bend forward from the hips. Keep your upper arms along your sides.':
    'اجلس على حافة مقعد وفي كل يد دمبل، وانحنِ إلى الأمام من حوضك. أبقِ أعلى ذراعيك ملاصقًا لجانبيك.',
  'Sit tall on a bench with your feet flat on the floor, holding a dumbbell in each hand with your palms facing each other.':
    'اجلس على مقعد وظهرك مستقيم وقدماك ثابتتان، وفي كل يد دمبل وكفّاك متقابلتان.',
  'Sit tall on a bench with your feet flat on the floor, holding a dumbbell in each hand.':
    'اجلس على مقعد وظهرك مستقيم وقدماك ثابتتان، وفي كل يد دمبل.',
  'Sit tall on a bench with your feet flat on the floor, holding a dumbbell in one hand with your palm facing in.':
    'اجلس على مقعد وظهرك مستقيم وقدماك ثابتتان، وأمسك دمبلًا بيد واحدة وكفك إلى الداخل.',
  'Sit tall on a bench with your feet flat on the floor, holding a kettlebell in each hand.':
    'اجلس على مقعد وظهرك مستقيم وقدماك ثابتتان، وفي كل يد كيتلبل.',
  'Sit tall on a bench with your feet flat on the floor, holding the Smith bar.':
    'اجلس على مقعد وظهرك مستقيم وقدماك ثابتتان، وأمسك بار السميث.',
  'Sit tall on a bench with your feet flat on the floor, holding the bar with a close grip.':
    'اجلس على مقعد وظهرك مستقيم وقدماك ثابتتان، والبار في يديك بقبضة ضيقة.',
  'Sit tall on a bench with your feet flat on the floor, holding the bar.':
    'اجلس على مقعد وظهرك مستقيم وقدماك ثابتتان، والبار في يديك.',
  'Sit tall with the band around your back under your armpits, or attached behind you, and hold its ends beside your chest.':
    'اجلس مستقيمًا، ومرّر حبل المقاومة خلف ظهرك تحت إبطيك أو ثبّته خلفك، وأمسك طرفيه بجانب صدرك.',
  'Sit tall with your knees slightly bent and the band around the balls of your feet, holding both ends.':
    'اجلس وظهرك مستقيم وركبتاك مثنيتان قليلًا، ولُفّ حبل المقاومة حول مشطي قدميك وأمسك طرفيه.',
  'Sit tall with your legs out in front of you, your knees slightly bent and the band around the balls of your feet, holding both ends in one hand.':
    'اجلس وظهرك مستقيم وساقاك ممدودتان أمامك وركبتاك مثنيتان قليلًا، ولُفّ حبل المقاومة حول مشطي قدميك وأمسك طرفيه بيد واحدة.',
  'Slam the ball hard into the floor in front of you.': 'اقذف الكرة بقوة على الأرض أمامك.',
  'Stand with one foot a long step in front of the other.': 'قف وإحدى قدميك أمام الأخرى بخطوة واسعة.',
  'Stand in front of a strong door frame and hold it with one hand at chest height. Set your feet close to it and lean back.':
    'قف أمام إطار باب متين وأمسكه بيد واحدة على ارتفاع صدرك. قرّب قدميك منه ومِل بجسمك إلى الخلف.',
  'Stand or sit tall. If you use a weight, hold it close to your body.':
    'قف أو اجلس مستقيمًا. إن كان معك وزن فقرّبه من جسمك.',
  'Stand sideways to the bar and take its free end in the hand nearer to it.':
    'قف وجانبك إلى الطرف الحر للبار، وأمسكه باليد القريبة.',
  'Stand sideways to a low cable with its strap around the ankle nearer to it, and hold on to something steady.':
    'قف بجانب كيبل منخفض واربطه بكاحلك القريب منه، وتمسّك بشيء ثابت.',
  'Stand up with your arm straight, then lower the kettlebell slowly to your shoulder. Use a light weight at first.':
    'انهض وذراعك مفرودة، ثم أنزل الكيتلبل ببطء إلى كتفك. ابدأ بوزن خفيف.',
  "Push up with the leg you're standing on, then change legs. Don't try this exercise until ordinary single-leg squats are easy.":
    'انهض بالساق التي تقف عليها، ثم بدّل الساق. أجّل هذا التمرين حتى يسهل عليك السكوات العادي بساق واحدة.',
  'Use your hamstrings and glutes to stand up. Change legs after the set.':
    'انهض بعضلات فخذك الخلفية ومؤخرتك، وبدّل الساق بعد انتهاء المجموعة.',
  'Stand and hold one end of a towel behind your head with one hand. Take the other end behind your back with your free hand, or have a partner hold it.':
    'قف وأمسك طرف منشفة خلف رأسك بيد، وطرفها الآخر خلف ظهرك باليد الأخرى، أو دع زميلًا يمسكه.',
  'Stand with one foot forward, your knees slightly bent and your hands up in front of your face.':
    'قف وإحدى قدميك أمام الأخرى وركبتاك مثنيتان قليلًا، ويداك مرفوعتان أمام وجهك.',
  'Stand and hold the free end of the bar in both hands in front of your chest.':
    'قف وأمسك الطرف الحر للبار بكلتا يديك أمام صدرك.',
  'Start small and swing a bit wider each time, then change legs.':
    'ابدأ بمدى صغير ووسّعه تدريجيًا، ثم بدّل الساق.',
  'Start with five minutes of fast walking or easy running.': 'ابدأ بمشي سريع أو جري خفيف لمدة ٥ دقائق.',
  'Lift one leg and your torso together until your hands come near that foot.':
    'ارفع إحدى ساقيك وجذعك معًا حتى تقترب يداك من قدمك.',
  "Come down slowly and switch legs. Bend your knees if it's too hard.":
    'انزل ببطء وبدّل الساق. إن كان التمرين صعبًا فاثنِ ركبتيك.',
  'Step forward and throw the ball with your arms and abs.': 'تقدّم خطوة واقذف الكرة بقوة ذراعيك وبطنك.',
  'Hold the kettlebell in one hand, step forward with the opposite foot and bend at the hips with a flat back. Rest your free hand on your thigh or a chair.':
    'أمسك الكيتلبل بيد وتقدّم خطوة بالقدم التي في الجانب الآخر، وانحنِ من حوضك بظهر مستقيم. أسند يدك الحرة إلى فخذك أو إلى كرسي.',
  'Step back with one foot and place it diagonally behind the other, then bend both knees.':
    'اخطُ إلى الخلف بإحدى قدميك في خط مائل حتى تصبح خلف الأخرى، ثم اثنِ ركبتيك.',
  'Keep your lower back flat on the floor, and stop your legs before they touch it.':
    'أوقف ساقيك قبل أن تلمسا الأرض، وأسفل ظهرك ملتصق بها.',
  'Stop the dumbbells under control, then swing them back to the other side.':
    'أوقف الدمبلين بتحكم وأرجعهما إلى الجانب الأول.',
  'Stop when your hips begin to drop.': 'توقف عندما يبدأ حوضك في الهبوط.',
  'Straighten your legs slowly without letting your feet touch the floor.':
    'افرد ساقيك ببطء دون أن تلمس قدماك الأرض.',
  'Straighten your legs slowly without letting your hips drop.': 'افرد ساقيك ببطء دون أن يهبط حوضك.',
  'Straighten your arms fully.': 'افرد ذراعيك تمامًا.',
  'Push your hands out to the sides until your arms are straight.':
    'ادفع يديك إلى الجانبين حتى تستقيم ذراعاك.',
  'Pull the bar down in an arc to your thighs.': 'اسحب البار إلى أسفل في قوس حتى فخذيك.',
  'Pull the handle down to your thighs with nearly straight arms.':
    'اسحب المقبض إلى فخذيك وذراعاك شبه مفرودتين.',
  'Pull the rope down in an arc to your thighs.': 'اسحب الحبل إلى أسفل في قوس حتى يصل إلى فخذيك.',
  'Swing the dumbbells up across your body to the other side and let your chest turn.':
    'مرّر الدمبلين أمام جسمك وارفعهما إلى الجانب الآخر، واترك صدرك يدور معهما.',
  'Lie on a decline bench with your feet hooked under the pads and hold the bar over your chest with a close grip.':
    'استلقِ على مقعد مائل ورأسك إلى أسفل، وثبّت قدميك، وأمسك البار فوق صدرك بقبضة ضيقة.',
  'Lower the bar to your lower chest with your elbows in, and press it up.':
    'أنزل البار إلى أسفل صدرك ومرفقاك قريبان من جسمك، ثم ادفعه إلى أعلى.',
  'Then bend only your elbows until your hands are near your forehead, and straighten your arms again.':
    'بعد ذلك اثنِ مرفقيك فقط حتى تقترب يداك من جبهتك، ثم افرد ذراعيك من جديد.',
  'Both movements together make one rep.': 'الحركتان معًا تكرار واحد.',
  'Sit at a high cable and hold the rope beside your head.': 'اجلس أمام كيبل مرتفع وأمسك الحبل بجانب رأسك.',
  'Pull your knees to your chest, lift your shoulders and reach forward past your knees.':
    'اسحب ركبتيك إلى صدرك وارفع كتفيك، ومُدّ ذراعيك بجانب ركبتيك.',
  'Stretch out again slowly without letting your heels touch the floor.':
    'افرد جسمك من جديد ببطء دون أن يلمس كعباك الأرض.',
  'Bring your hands down and together in front of your hips, with your elbows slightly bent.':
    'ضم يديك من أعلى إلى أسفل حتى تلتقيا أمام حوضك، ومرفقاك مثنيان قليلًا.',
  'Jump your feet back into a push-up position.': 'اقفز بقدميك إلى الخلف لتصل إلى وضع تمرين الضغط.',
  'Jump your feet in again and stand up, then finish with a jumping jack.':
    'اقفز بقدميك إلى الأمام وانهض، ثم اقفز فاتحًا ساقيك ورافعًا ذراعيك فوق رأسك.',
  'Sit tall on the edge of a bench with the bar on your upper back.':
    'اجلس على حافة مقعد والبار على أعلى ظهرك، وأبقِ ظهرك مستقيمًا.',
  'Lower your leg slowly, and switch legs with each rep.': 'أنزل ساقك ببطء، وبدّل بين الساقين مع كل تكرار.',
  'Bring your hands up and together in front of your shoulders, keeping your elbows slightly bent.':
    'ارفع يديك وضمهما أمام كتفيك ومرفقاك مثنيان قليلًا.',
  'With your arms nearly straight, pull them back along your body until your hands reach your hips.':
    'اسحب ذراعيك شبه مفرودتين إلى الخلف بجانب جسمك حتى تصل يداك إلى حوضك.',
  "Raise your straight arms out and up in a circle until they're overhead.":
    'ارسم بذراعيك المفرودتين قوسًا من الجانبين حتى تصبحا فوق رأسك.',
  'Swing the other leg forward and back while your torso stays still.':
    'أرجح الساق الأخرى إلى الأمام والخلف وجذعك ثابت.',
  'After all three lunges, switch legs.': 'بعد الحركات الثلاث بدّل الساق.',
  'Take a wide step to the side and bend that knee while the other leg stays straight.':
    'اخطُ بإحدى ساقيك خطوة واسعة إلى الجانب واثنِ ركبتها، والساق الأخرى مفرودة.',
  'Take one leg off the pad and lower the pad slowly with the other.':
    'أبعد إحدى ساقيك عن الوسادة، وأنزل الوسادة ببطء بالساق الأخرى.',
  'Throw the ball straight up as fast as you can.': 'اقذف الكرة عموديًا إلى أعلى بأقصى سرعة.',
  'Tighten your abs and tilt your pelvis until your lower back touches the floor or wall.':
    'شد بطنك وأمِل حوضك إلى الخلف حتى يلتصق أسفل ظهرك بالأرض أو الحائط.',
  'Hang from the bar with straight arms and your legs down.':
    'تعلّق بالعقلة وذراعاك مفرودتان وساقاك إلى أسفل.',
  'Tighten your belly and press your lower back into the floor.': 'شد بطنك وألصق أسفل ظهرك بالأرض.',
  'Turn back to the front, stand up and switch legs.': 'أرجع صدرك إلى المنتصف وانهض، ثم بدّل الساق.',
  'Turn the plate left and right like a steering wheel.': 'أدر القرص يمينًا ويسارًا كعجلة القيادة.',
  'Twisting your shoulder up as you pull.': 'دوران الكتف إلى أعلى مع السحب.',
  'Walk your hands back to your feet without letting your lower back sink, then stand up.':
    'أرجع يديك نحو قدميك خطوة خطوة دون أن يهبط أسفل ظهرك، ثم قف.',
  'When your mind wanders, come back to your breath. Go on for five to ten minutes.':
    'إن شرد ذهنك فارجع بهدوء إلى تنفّسك. استمر من ٥ إلى ١٠ دقائق.',
  'With straight arms, bring your shoulder blades together and slightly up.':
    'قرّب بين لوحي كتفيك وارفعهما قليلًا، وذراعاك مفرودتان.',
  "Don't drop onto the bench or box. Push through your heels to stand up.":
    'لا تُلقِ وزنك على المقعد أو الصندوق. ادفع الأرض بكعبيك لتنهض.',
  'Lower the kettlebell slowly until your arms are straight.': 'أنزل الكيتلبل ببطء حتى تستقيم ذراعاك.',
  'Leaning back as you lift.': 'الميل إلى الخلف مع الرفع.',
  'Lower the kettlebell slowly to your shoulder.': 'أنزل الكيتلبل ببطء إلى كتفك.',
  'Pull the dumbbells to your waist, then lower them slowly until your arms are straight.':
    'اسحب الدمبلين إلى خصرك، ثم أنزلهما ببطء حتى تستقيم ذراعاك.',
  'Hold for a moment and lower your shoulders slowly.': 'اثبت لحظة، ثم أنزل كتفيك ببطء.',
  'Lower your toes slowly as far as is comfortable.': 'أنزل مشط القدم ببطء إلى الحد المريح.',
  'Lower your hands slowly as far as is comfortable.': 'أنزل يديك ببطء إلى الحد المريح.',
  "Before you start, check that the band isn't torn.": 'قبل أن تبدأ، تأكد من أن حبل المقاومة غير ممزق.',
  'Come down slowly until your arms are straight. Bend your knees to make it easier.':
    'انزل ببطء حتى تستقيم ذراعاك. اثنِ ركبتيك لتسهيل التمرين.',
  'Set the seat so that your knee is slightly bent when the pedal is furthest from you.':
    'اضبط المقعد بحيث تكون ركبتك مثنية قليلًا والدواسة في أبعد نقطة عنك.',
  "Before you start, check that the band isn't torn. If you attach it in a door, shut the door with the band's knot on the other side.":
    'قبل أن تبدأ، تأكد من أن حبل المقاومة غير ممزق. وإن كان مثبّتًا في باب، فأغلق الباب بحيث تكون العقدة في الجهة الأخرى منه.',
  'Move your hands apart as you pull.': 'باعد بين يديك وأنت تسحب.',
  'Straighten your arm upwards while your free hand or your partner gently pulls down on the other end of the towel.':
    'افرد ذراعك إلى أعلى، بينما تشد يدك الأخرى أو زميلك الطرف الآخر من المنشفة برفق إلى أسفل.',
  'Return slowly until your forearm is parallel to the floor, keeping your elbow still.':
    'ارجع ببطء حتى يوازي ساعدك الأرض، ومرفقك ثابت.',
  'Lower your hand slowly as far as is comfortable.': 'أنزل يدك ببطء إلى الحد المريح.',
  'Lower your hand slowly without moving your forearm.': 'أنزل يدك ببطء دون أن يتحرك ساعدك.',
  'Bring one knee towards your chest, then switch legs as if running.':
    'قرّب إحدى ركبتيك من صدرك، ثم بدّل الساقين كأنك تجري.',
  'Straighten your legs and repeat on the other side, without letting your hips drop.':
    'افرد ساقيك وكرر على الجانب الآخر، دون أن يهبط حوضك.',
  'Breathe in as you bring them back, then switch.': 'خذ نفسًا وأنت تعيدهما، ثم بدّل.',
  'Move slowly, only as far as is comfortable, and stop if you feel dizzy or your neck hurts.':
    'تحرّك ببطء بقدر ما يريحك، وتوقف إن شعرت بدوار أو آلمتك رقبتك.',
  'Support yourself on the rings with straight arms.': 'ارفع جسمك على الحلقتين وذراعاك مفرودتان تمامًا.',
  'Support yourself on bars or rings with straight arms.':
    'ارفع جسمك على المتوازي أو الحلقات وذراعاك مفرودتان تمامًا.',
  'Pull your chin straight back, as if making a double chin.':
    'أرجع ذقنك إلى الخلف في خط مستقيم، كأنك تصنع ذقنًا مزدوجة.',
  'Put your hands on the floor or low bars with straight arms.':
    'ضع كفيك على الأرض أو على مقبضين متوازيين منخفضين وذراعاك مفرودتان تمامًا.',
  'Support yourself on parallel bars with straight arms and your shoulders down.':
    'ارفع جسمك على المتوازي وذراعاك مفرودتان تمامًا وكتفاك إلى أسفل.',
  'Get into a push-up position with your fingers turned out and your arms straight.':
    'اتخذ وضع الضغط وأصابعك إلى الخارج وذراعاك مفرودتان تمامًا.',
  'Press the bar back up. Use a light weight, have someone beside you, and stop if your shoulders hurt.':
    'استخدم وزنًا خفيفًا واطلب من شخص أن يقف بجانبك. ادفع البار إلى أعلى، وتوقف إن آلمتك كتفاك.',
  'Lower your shoulder and pull the handle to your upper chest, bringing your elbow down.':
    'أنزل كتفك واسحب المقبض حتى الجزء العلوي من صدرك، ومرفقك متجه إلى أسفل.',
  'Keep your knees together and lift your top foot.': 'ارفع القدم العليا وركبتاك متلاصقتان.',
  'Keep your heels together and lift your top knee, then lower it.':
    'ارفع ركبتك العليا وكعباك متلاصقان، ثم أرجعها.',
  'Next, keep your knees together and lift your top foot, then lower it.':
    'بعد ذلك ارفع القدم العليا وركبتاك متلاصقتان، ثم أنزلها.',
  'Repeat slowly, keeping your hips still, then change sides.': 'كرر ببطء وحوضك ثابت، ثم بدّل الجانب.',
  'Press your hands straight up over your head without leaning.': 'ادفع يديك إلى أعلى فوق رأسك دون أن تميل.',
  'Lower the weight slowly until your elbow touches the floor, pause and press again.':
    'أنزل الوزن ببطء حتى يلمس مرفقك الأرض، واثبت لحظة وادفعه مجددًا.',
  'Lower the leg slowly. Finish one side, then switch.': 'أنزل ساقك ببطء، وبدّل الساق عندما تكمل تكراراتك.',
  'Lower the bar to your chest, press it up once, and repeat both moves.':
    'أنزل البار إلى صدرك وادفعه إلى أعلى مرة، ثم كرر الحركتين.',
  'Raise the bar in front of you to head height as your arms straighten.':
    'ارفع البار أمامك إلى مستوى رأسك حتى تستقيم ذراعاك.',
  "Squat to pick up the ball and repeat. Use one that doesn't bounce.":
    'انزل إلى وضع القرفصاء لالتقاط الكرة، ثم كرر. استخدم كرة لا ترتد.',
  'Lower the weight the same way, slowly.': 'أنزل الوزن ببطء بالطريقة نفسها.',
  'Curl one dumbbell up to your shoulder with your elbow by your side.':
    'ارفع دمبلًا واحدًا حتى كتفك، ومرفقك ثابت بجانب جسمك.',
  'Switch arms with every rep.': 'بدّل الذراع في كل تكرار.',
  'Curl one dumbbell up, keeping your elbow behind your body.': 'ارفع دمبلًا واحدًا ومرفقك ثابت خلف جسمك.',
  'Curl one dumbbell towards your shoulder without moving your upper arm.':
    'اثنِ مرفقك وارفع دمبلًا واحدًا نحو كتفك دون أن يتحرك أعلى ذراعك.',
  'Raise one dumbbell in front of you to shoulder height with a nearly straight arm.':
    'ارفع دمبلًا واحدًا أمامك إلى مستوى كتفك، وذراعك شبه مفرودة.',
  'Curl one dumbbell to your shoulder without swinging, then press it overhead until your arm is straight.':
    'ارفع دمبلًا واحدًا إلى كتفك دون أرجحة، ثم ادفعه فوق رأسك حتى تستقيم ذراعك.',
  'Raise one dumbbell out to the side to shoulder height, with your elbow slightly bent.':
    'ارفع دمبلًا واحدًا إلى الجانب حتى مستوى كتفك، ومرفقك مثني قليلًا.',
  'Press one kettlebell up until your arm is straight over your chest.':
    'ادفع كيتلبل واحدًا إلى أعلى حتى تستقيم ذراعك فوق صدرك.',
  'Lower your hands slowly until your arms are straight.': 'أنزل يديك ببطء حتى تستقيم ذراعاك.',
  'Lower your arms slowly.': 'أنزل ذراعيك ببطء.',
  "Push yourself up smoothly. If your shoulders hurt, don't go as deep.":
    'ادفع جسمك إلى أعلى بسلاسة. إن آلمتك كتفاك فقلل النزول.',
  'Attach the band high up, sit facing it and hold its ends with your arms reaching up.':
    'ثبّت حبل المقاومة في مكان مرتفع، واجلس أمامه وأمسك طرفيه وذراعاك ممدودتان إلى أعلى.',
  'Sit tall with the band under your thighs and hold its ends with your arms straight at your sides.':
    'اجلس مستقيمًا وحبل المقاومة تحت فخذيك، وأمسك طرفيه وذراعاك مفرودتان بجانبيك.',
  'Carrying on while the pain gets worse, rushing, or holding your breath.':
    'الاستمرار رغم ألم متزايد، أو الاستعجال، أو حبس النفس.',
  'Swing the kettlebell back between your legs, then straighten your hips fast so that it rises to chest height.':
    'أرجح الكيتلبل إلى الخلف بين ساقيك، ثم ادفع حوضك إلى الأمام بقوة حتى يرتفع الوزن إلى مستوى صدرك.',
  'Rise onto your toes as high as you can, pause, then lower your heel slowly.':
    'ارتفع على مشط قدمك إلى أعلى ما تستطيع واثبت لحظة، ثم انزل ببطء.',
  'Arching your back as you press.': 'ثني الظهر إلى الخلف أثناء الدفع.',
  'As you swing back, push your hips up and pull yourself up until your chin passes the bar.':
    'مع التأرجح إلى الخلف ارفع حوضك واسحب جسمك إلى أعلى حتى يتجاوز ذقنك العقلة.',
  'Bend your knees, pick up the ball and repeat.': 'اثنِ ركبتيك والتقط الكرة وكرر.',
  'Bending your arms too early.': 'ثني الذراعين مبكرًا.',
  'Breathe in, let your belly drop gently and open your chest.': 'خذ نفسًا واترك بطنك يهبط برفق وصدرك ينفتح.',
  'Breathe out, round your back towards the ceiling and bring your chin towards your chest.':
    'ازفر وقوّس ظهرك إلى أعلى وقرّب ذقنك من صدرك.',
  'Breathe with both shoulders on the floor, then switch sides.': 'تنفّس وكتفاك على الأرض، ثم بدّل الجانب.',
  'Lower the dumbbells to your shoulders as you go down into the next rep.':
    'أنزل الدمبلين إلى كتفيك وأنت تنزل في التكرار التالي.',
  'Raise your arm over your chest again without arching your back.':
    'أعد ذراعك فوق صدرك دون أن تقوّس أسفل ظهرك.',
  'Raise your arms over your chest again without arching your back.':
    'أعد ذراعيك فوق صدرك دون أن تقوّس أسفل ظهرك.',
  'Catch the ball and go straight down into the next rep.':
    'استقبل الكرة وانزل بها مباشرة لتبدأ التكرار التالي.',
  'Catch the bar overhead in a quarter squat with your feet slightly wider than before, then stand up.':
    'استقبل البار فوق رأسك في ربع سكوات وقدماك متباعدتان أكثر قليلًا، ثم انهض.',
  'Catch the bar on your shoulders in a quarter squat and stand up.':
    'استقبل البار على كتفيك في ربع سكوات ثم انهض.',
  'Catch the bar overhead in a quarter squat and stand up.': 'استقبل البار فوق رأسك في ربع سكوات ثم انهض.',
  'Catch the dumbbells with your knees slightly bent, then stand up.':
    'استقبل الدمبلين وركبتاك مثنيتان قليلًا ثم انهض.',
  'Catching the bar with bent elbows.': 'استقبال البار بمرفقين مثنيين.',
  "Lift your hips and bring your straight leg back under you until you're on one knee.":
    'ارفع حوضك ومرّر ساقك المفرودة تحتك حتى ترتكز على ركبة واحدة.',
  "Climbing to the top when you're tired.": 'مواصلة الصعود إلى آخر الحبل رغم التعب.',
  'Come back to the middle and steady yourself, then switch legs.': 'ارجع إلى المنتصف واثبت، ثم بدّل الساق.',
  'Lifting the ball with your arms only.': 'رفع الكرة بقوة الذراعين.',
  'Lifting the dumbbells by bending your elbows.': 'رفع الدمبلين بثني المرفقين.',
  'Lifting the kettlebells by bending your elbows.': 'رفع الوزنين بثني المرفقين.',
  'Bend a little at your hips, then lift the dumbbell fast to your shoulder.':
    'انحنِ قليلًا من حوضك وارفع الدمبل بسرعة إلى كتفك.',
  'Bend a little at your hips with a flat back.': 'انحنِ قليلًا من حوضك بظهر مستقيم.',
  'Bend your knees a little, then push hard with your legs to send the bar straight up.':
    'اثنِ ركبتيك قليلًا، ثم ادفع بساقيك بقوة ليرتفع البار في خط مستقيم.',
  'Bend your knees a little, then straighten them hard to send the bar up.':
    'اثنِ ركبتيك قليلًا، ثم افردهما بقوة لتدفع البار إلى أعلى.',
  'Bend your knees a little and push the bar up.': 'اثنِ ركبتيك قليلًا وادفع البار إلى أعلى.',
  'Bend your knees a little, push the dumbbell overhead and bend your knees again to get under it.':
    'اثنِ ركبتيك قليلًا وادفع الدمبل فوق رأسك، ثم اثنِهما مجددًا لتنزل تحته.',
  'Bend your knees a little, jump and pull yourself up until your chin passes the bar.':
    'اثنِ ركبتيك قليلًا واقفز واسحب جسمك إلى أعلى حتى يتجاوز ذقنك العقلة.',
  'Bend your knees slightly and swing your arms back.': 'اثنِ ركبتيك قليلًا وأرجح ذراعيك إلى الخلف.',
  'Keep your body upright and bend your knees slightly.': 'اثنِ ركبتيك قليلًا، وجذعك مستقيم.',
  'Bending at the hips before the pull.': 'الانحناء من الحوض قبل السحب.',
  'Pull the other thigh towards you and hold, then switch sides.':
    'اسحب الفخذ السفلى نحوك واثبت، ثم بدّل الجانب.',
  'Bring your heel towards your glutes with your knees together.': 'قرّب كعبك من مؤخرتك وركبتاك متجاورتان.',
  'Use your legs to push the bar up.': 'ادفع البار إلى أعلى بقوة ساقيك.',
  'From that pause, push hard to stand up.': 'انهض بقوة من وضع الثبات.',
  'Push the floor away with the middle of your feet and stand up with your chest lifted.':
    'ادفع الأرض بمنتصف قدميك وانهض وصدرك مرفوع.',
  'Push hard to stand up, without bouncing.': 'اصعد بقوة دون ارتداد.',
  'Push with your legs and straighten your hips fast.': 'ادفع بساقيك وافرد جسمك بسرعة.',
  'Push your hips forward fast and bring the bag up to one shoulder.':
    'ادفع حوضك إلى الأمام بقوة وارفع الكيس إلى كتف واحدة.',
  'Push your hips forward fast and roll the bag up to your chest.':
    'ادفع حوضك إلى الأمام بقوة وسرعة، ودحرج الكيس على جسمك حتى صدرك.',
  'Letting yourself drop instead of coming down slowly.': 'السقوط بدل النزول ببطء.',
  'Dropping the sandbag without looking.': 'رمي كيس الرمل دون أن تنظر أين يسقط.',
  'Landing on your neck.': 'السقوط على الرقبة.',
  'Dropping your elbows and letting the ball move away from you.': 'إنزال المرفقين وابتعاد الكرة عن الجسم.',
  "Face a wall with one foot a hand's length away from it.": 'قف أمام حائط وإحدى قدميك على بعد شبر منه.',
  'Bend at your hips and rest your hands on the floor or a chair.':
    'انحنِ من حوضك وضَعْ يديك على الأرض أو على كرسي.',
  'Push your chest forward and your feet back, then swing your feet forward and up, and pull yourself up at the same moment.':
    'ادفع صدرك إلى الأمام وقدميك إلى الخلف، ثم أرجح قدميك إلى الأمام والأعلى واسحب جسمك في اللحظة نفسها.',
  'Go slowly and keep your heels in place.': 'تمهّل، وكعباك ثابتان في مكانهما.',
  'Grabbing the bar with sweaty hands.': 'الإمساك بالعقلة ويداك متعرقتان.',
  'Squat down, get your hands under the bag and lift it onto your thighs.':
    'انزل وأمسك الكيس من أسفله وارفعه إلى فخذيك.',
  'Hang from the bar with your shoulders pulled down.': 'تعلّق بالعقلة وكتفاك مشدودتان إلى أسفل.',
  'Hang with your wrists bent over the rings and the heels of your hands on top (a false grip).':
    'تعلّق ورسغاك مثنيان فوق الحلقتين، وقاعدتا كفيك مستندتان إليهما.',
  "Don't learn this exercise until you can do 5 pull-ups without swinging. Hang with your body tight and your shoulders pulled down.":
    'تعلّق وجسمك مشدود وكتفاك إلى أسفل. تعلّم هذا التمرين بعد أن تستطيع أداء ٥ تكرارات على العقلة دون أرجحة.',
  'Put a hand on a wall and lift one knee in front of you.': 'استند بيدك إلى حائط وارفع إحدى ركبتيك أمامك.',
  'Put one hand on a wall, bend one knee and take hold of that ankle with your free hand.':
    'أسند يدًا إلى حائط، واثنِ إحدى ركبتيك إلى الخلف، وأمسك كاحل الساق نفسها بيدك الأخرى.',
  'Hold the bag at your shoulder or chest, then bend your knees to put it down.':
    'ثبّت الكيس عند كتفك أو صدرك، ثم اثنِ ركبتيك لتضعه على الأرض.',
  'Hold the bar still on your chest for 2–3 seconds.': 'ثبّت البار على صدرك ثانيتين أو ثلاثًا.',
  'Hold the bar overhead with a wide grip and straight arms.':
    'ارفع البار فوق رأسك بقبضة واسعة ومرفقاك مفرودان تمامًا.',
  'Stand on a mat, reach up to grip the rope and keep your legs away from it.':
    'قف على مرتبة وأمسك الحبل من موضع عالٍ، وساقاك بعيدتان عنه.',
  "Hug the sandbag; don't pull on it.": 'احتضن كيس الرمل، ولا تشده بذراعيك.',
  'If you feel a pull in your front knee, bring that foot closer to you.':
    'إن شعرت بشد في ركبتك الأمامية فقرّب قدمك الأمامية منك.',
  "Starting the jerk before you're steady.": 'بدء الجيرك قبل أن تتوازن.',
  'Pulling the bar off the blocks suddenly.': 'نزع البار عن المكعبات بحركة مفاجئة.',
  'Jump and land softly with both feet fully on the box.':
    'اقفز واهبط على الصندوق بهدوء، وقدماك بكاملهما عليه.',
  "Jumping before you're upright.": 'القفز قبل أن يستقيم جسمك.',
  'Keep the plate close to your body all the way up.': 'أبقِ القرص قريبًا من جسمك طوال الحركة.',
  "Keep your head up and don't arch your back.": 'أبقِ رأسك مرفوعًا، ولا تثنِ ظهرك إلى الخلف.',
  "Keep your head between your arms and don't arch your back.":
    'أبقِ رأسك بين ذراعيك، ولا تثنِ ظهرك إلى الخلف.',
  "Keep your neck straight and don't arch your back.": 'أبقِ رقبتك مفرودة، ولا تثنِ ظهرك إلى الخلف.',
  'First learn to do 3 handstand push-ups with your arms alone. Then kick up to a handstand with your back to the wall and a pad under your head.':
    'تعلّم أولًا أداء ٣ تكرارات بقوة ذراعيك وحدهما. ثم اصعد إلى الوقوف على اليدين وظهرك إلى الحائط ووسادة تحت رأسك.',
  'Kick your legs straight up and push with your arms right after.':
    'افرد ساقيك إلى أعلى بقوة، ثم ادفع بذراعيك فورًا.',
  'Leaning back to hold the sandbag.': 'الميل إلى الخلف لحمل كيس الرمل.',
  'Leaning too far back.': 'الميل كثيرًا إلى الخلف.',
  'Learn the movement with a trainer and a light bar.': 'تعلّم الحركة ببار خفيف ومع مدرب.',
  'Learn the movement without weight first.': 'تعلّم الحركة دون وزن أولًا.',
  'Let the bag fall behind you, turn round and change shoulders.': 'دع الكيس يسقط خلفك، ثم استدر وبدّل الكتف.',
  'Let the bar rest on the safety arms for a second, but keep your body tight.':
    'دع البار يستقر على الحواجز لمدة ثانية وجسمك مشدود.',
  'Let your knees go down on their own as you breathe.': 'دع ركبتيك تهبطان وحدهما وأنت تتنفس.',
  'Lean slightly forward and take small steps with your hands.':
    'مِل بجسمك قليلًا إلى الأمام وتحرّك بخطوات صغيرة بيديك.',
  "Letting go of the rope while you're still high up.": 'إفلات الحبل وأنت في الأعلى.',
  'Letting the bar crash onto your back.': 'ترك البار يسقط على ظهرك.',
  'Letting the bar come forward.': 'انحراف البار إلى الأمام.',
  'Pressing the bar forward around your face instead of straight up.':
    'دفع البار في قوس أمام وجهك بدل رفعه في خط مستقيم.',
  'Letting the bar move away from you.': 'ابتعاد البار عن الجسم.',
  'Letting the bar sink into your chest.': 'ترك البار يغوص في الصدر.',
  'Letting your elbows drop as you bend your knees.': 'هبوط المرفقين عند ثني الركبتين.',
  'Letting the rings move away from you.': 'ابتعاد الحلقتين عنك.',
  'Letting the weight come forward.': 'انحراف الوزن إلى الأمام.',
  'Lie on your back. Hold the weight straight up above one shoulder, and bend the knee on that side.':
    'استلقِ على ظهرك. ارفع الوزن فوق إحدى كتفيك بذراع مفرودة، واثنِ الركبة التي في الجانب نفسه.',
  'Raise one arm in front of you and overhead, then turn your palm outwards as the arm moves on behind you.':
    'ارفع ذراعك إلى الأمام ثم إلى أعلى، وأدر كفك إلى الخارج بينما ترجع الذراع إلى الخلف.',
  'Bend your knees and hips with a flat back and lift the bag onto your thighs.':
    'اثنِ ركبتيك وانزل وظهرك مستقيم، وارفع الكيس إلى فخذيك.',
  'Lift your knees and take them across to the other side.': 'ارفع ركبتيك وانقلهما إلى الجانب الآخر.',
  'Lift your elbow first, then push your hand up fast.': 'ارفع مرفقك أولًا، ثم ادفع يدك بقوة إلى أعلى.',
  'Join your hands around the bag and tighten your belly.': 'شبّك يديك حول الكيس وشد بطنك.',
  'Lower the dumbbell gently and switch sides.': 'أنزل الدمبل بهدوء وبدّل الجانب.',
  'Lower the bar to your shoulders under control and finish your reps without standing up.':
    'أنزل البار إلى كتفيك بتحكم وأكمل تكراراتك دون أن تنهض.',
  'Lower the bar under control to the middle of your chest.': 'أنزل البار بتحكم إلى منتصف صدرك.',
  'Lower yourself under control to your usual depth.': 'انزل بتحكم كما في السكوات العادي.',
  'Lower yourself under control until your head touches the pad, then pull your knees in.':
    'انزل بتحكم حتى يلمس رأسك الوسادة، وضم ركبتيك نحو صدرك.',
  "Lower yourself backwards under control. While you're still learning, stop when your body is parallel to the floor.":
    'انزل إلى الخلف بتحكم. وفي تمارينك الأولى، توقف عندما يصبح جسمك موازيًا للأرض.',
  'Take your raised knee out to the side, then slowly round behind you.':
    'افتح ركبتك إلى الجانب وأدرها خلفك ببطء.',
  'Open your eyes as soon as you wobble, then switch legs.': 'افتح عينيك حالما يختل توازنك، ثم بدّل الساق.',
  'Straighten your hips and lift your elbows high with the bar close to your body.':
    'افرد جسمك وارفع مرفقيك عاليًا والبار قريب منك.',
  'Stand with your feet shoulder-width apart and the ball on the floor between them.':
    'قف وقدماك بعرض كتفيك، والكرة على الأرض بين قدميك.',
  'Stand with your feet shoulder-width apart and the dumbbells on the floor in front of you.':
    'قف وقدماك بعرض كتفيك والدمبلان أمامك على الأرض.',
  'Stand with your feet shoulder-width apart and the plate on the floor between them.':
    'قف وقدماك بعرض كتفيك، والقرص على الأرض بين قدميك.',
  'Press the plate overhead until your arms are straight, then lower it under control.':
    'ادفع القرص فوق رأسك حتى تستقيم ذراعاك، ثم أنزله بتحكم.',
  'Press the bar overhead, then lower it to your shoulders and go straight into the next rep.':
    'ادفع البار فوق رأسك، ثم أعده مباشرة إلى كتفيك للتكرار التالي.',
  'Press the bar up until your arms are straight, then lower it gently.':
    'ادفع البار حتى تستقيم ذراعاك، ثم أرجعه بهدوء.',
  'Press until your arms are straight, then lower the bar under control.':
    'ادفع البار حتى تستقيم ذراعاك، ثم أنزله بتحكم.',
  'Press up until your arms are straight.': 'ادفع جسمك إلى أعلى حتى تستقيم ذراعاك تمامًا.',
  'Press your back heel into the floor and lean forward.':
    'اضغط بكعب القدم الخلفية على الأرض ومِل بجسمك إلى الأمام.',
  'Press your lower back into the floor and curve your body like a banana, keeping all your muscles tight.':
    'ألصق أسفل ظهرك بالأرض، واجعل جسمك مشدودًا ومقوّسًا كالموزة.',
  'Pushing the bar up the last bit with your arms.': 'دفع البار بالذراعين في النهاية.',
  'Pull the bar up to your collarbone with your elbows high, then lower it the same way.':
    'ارفع البار حتى أسفل رقبتك ومرفقاك عاليان، ثم أنزله على المسار نفسه.',
  'Pull your knees up and squeeze the rope between your feet.': 'اسحب ركبتيك إلى أعلى وثبّت الحبل بين قدميك.',
  'Pull yourself under the ball and catch it at your chest in a squat.':
    'انزل بسرعة تحت الكرة واستقبلها عند صدرك وأنت في وضع القرفصاء.',
  'Pull yourself under the bar, catch it overhead in a full squat and stand up.':
    'اسحب جسمك تحت البار واستقبله فوق رأسك في سكوات كامل، ثم انهض.',
  'Pull yourself under the bar, catch it on your shoulders in a full squat and stand up.':
    'اسحب جسمك تحت البار واستقبله على كتفيك في سكوات كامل ثم انهض.',
  'Pulling with your arms too early.': 'السحب المبكر بالذراعين.',
  'Push your hand up until your arm is straight, lower the kettlebell and switch hands.':
    'ادفع يدك إلى أعلى حتى تستقيم ذراعك، ثم أنزل الوزن وبدّل اليد.',
  'Push away from the bar and go straight into the next swing.':
    'ادفع جسمك إلى الخلف دون أن تترك العقلة، وانتقل مباشرة إلى الأرجحة التالية.',
  'Push with your legs before you pull.': 'ادفع بساقيك قبل أن تسحب.',
  'Pushing off with the foot on the floor.': 'الدفع بالقدم التي على الأرض.',
  'Put your hands back on the floor and push up, so that your chest and hips rise together.':
    'أعد يديك إلى الأرض وادفع جسمك إلى أعلى، وصدرك وحوضك يرتفعان معًا.',
  'Raise the band overhead and as far behind you as is comfortable.':
    'ارفع حبل المقاومة فوق رأسك ثم إلى الخلف بقدر ما يريحك.',
  'Raise the ball overhead and come up onto your toes.': 'ارفع الكرة فوق رأسك وارتفع على أطراف أصابع قدميك.',
  'Raise the weight overhead, straighten your arms and tighten your belly.':
    'ارفع الوزن فوق رأسك وافرد مرفقيك تمامًا وشد بطنك.',
  'Reach that foot out to the side and bring it back, then reach it behind you.':
    'مُدّ القدم نفسها إلى الجانب وأعدها، ثم مُدّها إلى الخلف.',
  'Rest the bar on the back of your shoulders, a little lower than usual. Use a grip that feels comfortable for your shoulders.':
    'ضع البار على كتفيك من الخلف، أدنى قليلًا من موضعه المعتاد. أمسكه بقبضة تريح كتفيك.',
  'Stand up again and let your arms go back up smoothly.': 'افرد جسمك مجددًا ودع يديك تعودان إلى أعلى بسلاسة.',
  'Come up to the middle and go down over the other leg.': 'ارتفع إلى المنتصف ثم انزل على الساق الأخرى.',
  'Rock forward and back without changing the shape of your body.':
    'تأرجح إلى الأمام والخلف دون أن يتغير شكل جسمك.',
  'Roll up onto your other elbow, then onto that hand, and keep your eyes on the weight.':
    'ارتفع على مرفقك الآخر ثم على يدك، وعيناك على الوزن.',
  'Rounding your back as you lift.': 'تقويس الظهر أثناء الرفع.',
  'Push your hips back and go down with the bar over the middle of your feet.':
    'أرجع حوضك إلى الخلف وانزل والبار فوق منتصف قدميك.',
  'Push your hips back and sit gently onto the box.': 'أرجع حوضك إلى الخلف واجلس بهدوء على الصندوق.',
  'Set the bar on steady blocks at or above your knees and grip it just outside your legs.':
    'ضع البار على مكعبات ثابتة عند ركبتيك أو فوقهما، وأمسكه ويداك خارج ساقيك مباشرة.',
  'Shift your hips forward until you feel a mild stretch at the front of your hip.':
    'ادفع حوضك إلى الأمام حتى تشعر بشد خفيف في مقدمة الورك.',
  'Squat down over one leg, keeping that heel flat and the other leg straight.':
    'انزل على إحدى ساقيك وكعبها على الأرض، والساق الأخرى مفرودة.',
  'Sit on the floor with one leg straight and the other bent, its foot pulled in towards you.':
    'اجلس على الأرض وإحدى ساقيك مفرودة والأخرى مثنية إلى الداخل.',
  'Slam the ball hard into the floor in front of your feet.': 'اضرب الأرض بالكرة بقوة أمام قدميك.',
  'Squat, then press the dumbbells overhead as you stand up.':
    'انزل إلى وضع القرفصاء، وادفع الدمبلين فوق رأسك وأنت تنهض.',
  'Squat down with a flat back and take the plate by both sides.':
    'انزل إلى وضع القرفصاء وأمسك القرص من جانبيه وظهرك مستقيم.',
  'Squat down with a flat back and your chest up, and take hold of the ball.':
    'انزل إلى وضع القرفصاء وأمسك الكرة وظهرك مستقيم وصدرك مرفوع.',
  'Squat down with a flat back and take the dumbbell in one hand.':
    'انزل إلى وضع القرفصاء وظهرك مستقيم، وأمسك الدمبل بيد واحدة.',
  'Squeeze your glutes until your lower back flattens a little.': 'شد مؤخرتك حتى يستقيم أسفل ظهرك قليلًا.',
  'Stand tall, lower the dumbbell under control and switch hands.':
    'قف مستقيمًا، ثم أنزل الدمبل بتحكم وبدّل اليد.',
  'Stand up fast with the plate close to your body.': 'انهض بسرعة والقرص قريب من جسمك.',
  'Stand up fast with the dumbbell close to your body.': 'انهض بسرعة والدمبل قريب من جسمك.',
  'Push through your front leg to stand up, then step forward with the other.':
    'ادفع الأرض بالساق الأمامية وانهض، ثم تقدّم خطوة بالأخرى.',
  'Push yourself up with your front leg, keeping your elbows high, then step forward with the other leg.':
    'انهض بقوة الساق الأمامية دون أن يهبط مرفقاك، ثم تقدّم بالأخرى.',
  'Start with small swings, make them bigger, then switch legs.':
    'ابدأ بمدى صغير ووسّعه تدريجيًا، ثم بدّل الساق.',
  'Learn the movement with a stick first.': 'تعلّم الحركة بعصا أولًا.',
  'Step forward with that leg and hug the other knee.': 'تقدّم خطوة بهذه الساق، ثم ضم الركبة الأخرى إلى صدرك.',
  'Straighten your hips fast as the bar reaches the top of your thighs.':
    'افرد جسمك بسرعة عندما يصل البار إلى أعلى فخذيك.',
  'Straighten your hips fast with the bar close to your body.': 'افرد جسمك بسرعة والبار قريب منك.',
  'Straighten your knees fast and come up until your hands touch your feet.':
    'افرد ركبتيك بقوة وارتفع حتى تلمس يداك قدميك.',
  'Swing the kettlebell back, then straighten your hips fast.':
    'أرجح الوزن إلى الخلف، ثم ادفع حوضك إلى الأمام بسرعة.',
  'Swing the dumbbells from between your legs up over your head in one movement.':
    'أرجح الدمبلين من بين ساقيك إلى ما فوق رأسك في حركة واحدة.',
  "Gently swing the leg that's further from the wall forward and back.":
    'أرجح الساق البعيدة عن الحائط برفق إلى الأمام والخلف.',
  'Swinging the dumbbell away from you.': 'أرجحة الدمبل بعيدًا عنك.',
  'Swinging the plate away from you.': 'أرجحة القرص بعيدًا عن جسمك.',
  'Take a long step forward and lower yourself under control.': 'تقدّم خطوة طويلة وانزل بتحكم.',
  'Take a long step forward and lower yourself until your back knee is close to the floor.':
    'تقدّم خطوة طويلة وانزل حتى تقترب ركبتك الخلفية من الأرض.',
  'Keep your back flat, take the kettlebells and swing them back between your legs.':
    'أمسك الوزنين وظهرك مستقيم، وأرجحهما إلى الخلف بين ساقيك.',
  'Taking steps that are too short.': 'خطوة قصيرة جدًا.',
  'Let the bar touch the top of your thighs.': 'اجعل البار يلامس أعلى فخذيك.',
  'The higher you hold the sandbag, the easier it is on your back.':
    'كلما كان كيس الرمل أعلى على صدرك كان أخف على ظهرك.',
  'Keep the rings close to your chest as you go from the pull into the dip.':
    'أبقِ الحلقتين قريبتين من صدرك وأنت تنتقل من السحب إلى الدفع.',
  'Lower one ear towards your shoulder until you feel a mild stretch.':
    'أنزل أذنك نحو كتفك حتى تشعر بشد خفيف.',
  'Leaning forward as you start to stand up.': 'الميل إلى الأمام عند بدء النهوض.',
  'Leaning forward as you bend your knees.': 'ميل الصدر إلى الأمام عند ثني الركبتين.',
  'Turn your wrists under the bar and straighten your arms overhead, keeping your knees straight.':
    'أدر رسغيك تحت البار وافرد ذراعيك فوق رأسك، وركبتاك مفرودتان.',
  'Walk with short steps and an upright body, then bend your knees to put the bag down.':
    'امشِ بخطوات قصيرة وجسمك مستقيم، ثم اثنِ ركبتيك لتضع الكيس على الأرض.',
  'If you lose your balance, turn to the side and land on your feet.':
    'إذا اختل توازنك فاستدر إلى الجانب وانزل على قدميك.',
  'With your other hand, hold that arm just above the elbow and pull it closer to your chest.':
    'أمسك ذراعك فوق المرفق بيدك الأخرى واسحبها نحو صدرك.',
  'With the other hand, pull your fingers down and towards you.':
    'اسحب أصابعك بيدك الأخرى إلى أسفل باتجاه جسمك.',
  'Pull yourself under the bar fast, without bending your knees first.':
    'اسحب جسمك بسرعة تحت البار، دون أن تثني ركبتيك قبل ذلك.',
  'Pulling the bar off the floor suddenly.': 'نزع البار عن الأرض بحركة مفاجئة.',
  'Keep your hips facing the floor.': 'أبقِ حوضك موازيًا للأرض.',
  'Change direction after each circle, without arching your back.':
    'اعكس الاتجاه بعد كل دائرة، دون أن تثني ظهرك إلى الخلف.',
  'Lower your hips slowly with your chin towards your chest and your back flat.':
    'أنزل حوضك ببطء وذقنك نحو صدرك، وظهرك مستقيم.',
  'Lie on your side on an incline bench, holding a dumbbell in your top hand.':
    'استلقِ على جانبك على مقعد مائل، وفي اليد العليا دمبل.',
  'Sit in the machine with the balls of your feet on the lower edge of the platform and your knees nearly straight.':
    'اجلس على الجهاز ومشطا قدميك على الحافة السفلى للمنصة وركبتاك شبه مفرودتين.',
  'Return slowly until you feel a stretch in your calves.': 'ارجع ببطء حتى تشعر بشد في السمانة.',
  'Lie on your back with your knees bent and your arms pointing at the ceiling.':
    'استلقِ على ظهرك وركبتاك مثنيتان وذراعاك مفرودتان نحو السقف.',
  'Reach up with your hands until your shoulders leave the floor.':
    'مُدّ يديك إلى أعلى حتى ترتفع كتفاك عن الأرض.',
  'Pull yourself up and bring your knees towards your chest at the same time.':
    'اسحب جسمك إلى أعلى وقرّب ركبتيك من صدرك في الوقت نفسه.',
  'Take a long step forward with the leg opposite the dumbbell, and go down until your back knee is close to the floor.':
    'اخطُ خطوة واسعة إلى الأمام بالساق البعيدة عن الدمبل، وانزل حتى تقترب ركبتك الخلفية من الأرض.',
  'Push with the front leg to stand up again. Finish your reps, then change hands and legs.':
    'ادفع الأرض بالساق الأمامية وارجع إلى الوقوف. أكمل تكراراتك ثم بدّل اليد والساق.',
  'Rest your upper back against the pad of the machine, with the belt across your hips and your knees bent.':
    'أسند أعلى ظهرك إلى مسند الجهاز والحزام على حوضك، واثنِ ركبتيك.',
  'Rest one knee and your forearms on the machine, with the pad behind the ankle of your other leg.':
    'ضع ركبة واحدة على الجهاز واستند إلى ساعديك، والوسادة خلف كاحل الساق الأخرى.',
  'Put your hands on two low, steady steps set a little more than shoulder-width apart, with your body in one straight line from head to heels.':
    'ضع كفّيك على درجتين منخفضتين ثابتتين بينهما مسافة أوسع قليلًا من كتفيك، واجعل جسمك خطًا واحدًا من رأسك إلى كعبيك.',
  'Drop your hands from the steps to the floor between them, land with bent elbows and keep going down until your chest is close to the floor.':
    'أنزل يديك دفعة واحدة إلى الأرض بين الدرجتين، واثنِ مرفقيك مع النزول حتى يقترب صدرك من الأرض.',
  'Push so hard that your hands leave the floor and land back on the steps.':
    'ادفع بقوة حتى تترك يداك الأرض وتعودا إلى الدرجتين.',
  'Keep your feet in place and walk your hands one step to the side, as if moving round a clock face. Then do the next push-up.':
    'انقل يديك خطوة إلى الجانب كعقرب الساعة وقدماك في مكانهما، ثم كرر الضغط.',
  'In the next set, go round the other way.': 'في المجموعة التالية دُر في الاتجاه الآخر.',
  'Lie on your side and hold the ankle of your top leg behind you.':
    'استلقِ على جانبك وأمسك كاحل ساقك العليا خلفك.',
  'Sit on a chair with your feet flat and wider than your hips.':
    'اجلس على كرسي وقدماك ثابتتان على الأرض ومتباعدتان أكثر من عرض حوضك.',
  'Round your back bit by bit and let your chest come down between your knees, with your head and arms hanging.':
    'قوّس ظهرك تدريجيًا وأنزل صدرك بين ركبتيك، ودع رأسك وذراعيك تتدلى.',
  'Lower your chest as you bring one knee out towards the elbow on the same side.':
    'أنزل صدرك وأنت ترفع إحدى ركبتيك من الجانب نحو مرفقك في الجهة نفسها.',
  'Sit or stand tall and clasp your hands in front of your chest.': 'اجلس أو قف منتصبًا وشبّك يديك أمام صدرك.',
  'Push your hands forward and round your upper back until you feel a stretch between your shoulder blades.':
    'ادفع يديك إلى الأمام وقوّس أعلى ظهرك حتى تشعر بشد بين لوحي كتفيك.',
  'Lie face down with your palms on the floor beside your ribs.':
    'استلقِ على بطنك وكفّاك على الأرض بجانب أضلاعك.',
  'Straighten your arms and lift your chest, hips and thighs off the floor, resting on your palms and the tops of your feet.':
    'افرد ذراعيك وارفع صدرك وحوضك وفخذيك عن الأرض، مستندًا إلى كفّيك وظاهر قدميك.',
  'Keep your shoulders down, and stop if your lower back hurts.':
    'أبقِ كتفيك منخفضتين، وتوقف إذا آلمك أسفل ظهرك.',
  'Pull the rope gently to turn the sole of your foot outwards until you feel a stretch along the inside of your shin.':
    'اسحب الحبل برفق ليدير باطن قدمك إلى الخارج، حتى تشعر بشد في الجانب الداخلي من ساقك.',
  'Raise one leg, keeping it straight, and lower it slowly across your body towards the opposite hand. Keep your shoulders on the floor.':
    'ارفع ساقًا مفرودة وأنزلها ببطء نحو اليد المقابلة، وكتفاك على الأرض.',
  'Reach back, hold one foot with the opposite hand and bring the heel towards your glutes until you feel a stretch in the front of your thigh.':
    'أمسك إحدى قدميك خلفك باليد المقابلة وقرّب كعبها من مؤخرتك حتى تشعر بشد في مقدمة فخذك.',
  'Step into a lunge, swing the dumbbells forward past your hips as in bowling, and curl them to your shoulders.':
    'تقدّم خطوة واسعة واثنِ ركبتيك، وأرجح الدمبلين إلى الأمام بجانب حوضك كما في البولينج، ثم ارفعهما إلى كتفيك.',
  'Stand up, reach as high as you can and turn your chest to one side. Switch sides every time.':
    'قف ومُدّ يديك إلى أعلى ما تستطيع، وأدر صدرك إلى أحد الجانبين. بدّل الجانب في كل مرة.',
  'Lie on your back with one leg straight up and let a partner hold that heel.':
    'استلقِ على ظهرك وارفع ساقًا مفرودة، ودع زميلك يمسك كعبها.',
  'Lie face down and let a partner hold one of your ankles.': 'استلقِ على بطنك ودع زميلك يمسك أحد كاحليك.',
  'With the other hand, gently bend your wrist sideways towards the little finger until you feel a stretch on the thumb side.':
    'باليد الأخرى أمِل كفك برفق نحو الخنصر، حتى تشعر بشد في رسغك من جهة الإبهام.',
  'Bend from your hips and reach for the toes of one foot.': 'انحنِ من حوضك ومُدّ يديك نحو أصابع إحدى قدميك.',
  'Come up slowly as you breathe in, then reach for the other foot.':
    'اصعد ببطء مع الشهيق، ثم انزل نحو القدم الأخرى.',
  'Take a long step forward into a lunge as you swing the weight up to chest height.':
    'تقدّم خطوة واسعة واثنِ ركبتيك وأنت تؤرجح الوزن إلى مستوى صدرك.',
  'Push yourself up with your front leg as you lower the weight, then switch legs.':
    'ادفع الأرض بالساق الأمامية وارجع إلى الوقوف وأنت تُنزل الوزن، ثم بدّل الساق.',
  'Lower your shoulders and pull yourself up until your chin is level with the board.':
    'أنزل كتفيك واسحب جسمك إلى أعلى حتى يصل ذقنك إلى مستوى اللوحة.',
  "Stand at arm's length from the bag with one foot forward, your knees slightly bent and your hands up in front of your face.":
    'قف على بعد ذراع من الكيس وإحدى قدميك إلى الأمام وركبتاك مثنيتان قليلًا، ويداك مرفوعتان أمام وجهك.',
  'Wear boxing gloves, and rest between rounds.': 'ارتدِ قفازي ملاكمة، واسترح بين الجولات.',
  'Bring both knees towards your chest.': 'قرّب ركبتيك من صدرك.',
  'Lie on your back, raise one straight leg and hold it behind the knee with the opposite hand.':
    'استلقِ على ظهرك وارفع ساقًا مفرودة، وأمسكها من خلف الركبة باليد المقابلة.',
  'Keep your hips on the floor and bring your leg slowly across your body until you feel a stretch in the back of your thigh.':
    'حرّك ساقك ببطء أمام جسمك إلى الجانب الآخر حتى تشعر بشد خلف فخذك، وحوضك على الأرض.',
  'Roll up to sitting bit by bit and push one elbow towards the opposite knee.':
    'ارفع جذعك تدريجيًا حتى تصبح جالسًا، وقرّب أحد مرفقيك من الركبة المقابلة.',
  'Roll down slowly the same way, and switch sides with every rep.':
    'انزل ببطء بالطريقة نفسها، وبدّل الجانب في كل تكرار.',
  'Lie on your back and hold the back of one thigh with both hands, with that knee bent above your hips.':
    'استلقِ على ظهرك واثنِ إحدى ركبتيك فوق حوضك، وأمسك فخذك من الخلف بيديك.',
  "Straighten that knee slowly until you feel a stretch in the back of your thigh. The knee doesn't have to be fully straight.":
    'افرد تلك الركبة ببطء حتى تشعر بشد خلف فخذك، ولا يلزم أن تستقيم تمامًا.',
  'Sit and lean back a little with a straight back, your knees bent and your feet off the floor.':
    'اجلس ومِل إلى الخلف قليلًا وظهرك مستقيم، وركبتاك مثنيتان وقدماك مرفوعتان عن الأرض.',
  'Support yourself on your fingertips under your shoulders, with your body in one straight line from head to heels.':
    'استند إلى أطراف أصابعك تحت كتفيك، واجعل جسمك خطًا واحدًا من رأسك إلى كعبيك.',
  'With your upper back against a steady bench, sit on the floor with one foot flat and the other leg raised.':
    'اجلس على الأرض وأسند أعلى ظهرك إلى مقعد ثابت، وإحدى قدميك على الأرض والساق الأخرى مرفوعة.',
  'Sit on the floor with your upper back against a steady bench, a dumbbell on your hips, one foot flat and the other leg raised.':
    'اجلس على الأرض وأسند أعلى ظهرك إلى مقعد ثابت والدمبل على حوضك، وإحدى قدميك على الأرض والساق الأخرى مرفوعة.',
  'Stand up and reach as high as you can.': 'انهض ومُدّ يديك إلى أعلى ما تستطيع.',
  'Straighten your hips fast and pull one kettlebell up close to your body.':
    'افرد وركيك بسرعة واسحب كيتلبل واحدًا إلى أعلى قريبًا من جسمك.',
  'Turn your elbow forward, bend your knees as you catch the kettlebell at your shoulder, and stand up.':
    'أدر مرفقك إلى الأمام واستقبل الكيتلبل عند كتفك وركبتاك مثنيتان، ثم انهض.',
  'Stand with your feet wider than your hips, the kettlebell in one hand in front of your thighs.':
    'باعد بين قدميك أكثر من عرض حوضك، وأمسك الكيتلبل بيد واحدة أمام فخذيك.',
  'Bend at your hips with a flat back and let the kettlebell swing back between your legs.':
    'انحنِ من حوضك بظهر مستقيم، ودع الكيتلبل يتأرجح إلى الخلف بين ساقيك.',
  'Straighten your hips fast, keeping your elbow close to your ribs.':
    'افرد حوضك بسرعة ومرفقك قريب من أضلاعك.',
  'Turn your hand around the handle until the kettlebell rests at your shoulder.':
    'أدر يدك حول المقبض حتى يستقر الكيتلبل عند كتفك.',
  'Your hips lift the kettlebell; your arm only guides it.':
    'حوضك هو ما يرفع الكيتلبل، أما ذراعك فتوجهه فقط.',
  'Letting the kettlebell flip over and bang your forearm.': 'انقلاب الكيتلبل وارتطامه بالساعد.',
  'Push the rope down and back until your arms are straight and your hands are beside your hips.':
    'ادفع الحبل إلى أسفل وإلى الخلف حتى تستقيم ذراعاك وتصبح يداك بجانب حوضك.',
  'Lower the kettlebell under control, then repeat with the other hand.':
    'أنزل الوزن بتحكم، ثم كرّر باليد الأخرى.',
  'Pull one handle to your upper chest, bringing your elbow down, while the other arm stays straight.':
    'اسحب أحد المقبضين نحو أعلى صدرك، ومرفقك متجه إلى أسفل، والذراع الأخرى مفرودة.',
  'Let the handle go up slowly, then pull with the other arm without leaning back.':
    'أرجع المقبض إلى أعلى ببطء، ثم اسحب باليد الأخرى دون أن تميل بجسمك إلى الخلف.',
  'Push one hand down until that arm is straight.': 'ادفع إحدى يديك إلى أسفل حتى تستقيم ذراعك.',
  'Return slowly without moving your elbow, then push with the other hand.':
    'ارجع ببطء ومرفقك ثابت، ثم ادفع باليد الأخرى.',
  'Bend one knee slowly towards your chest while the other leg stays nearly straight.':
    'اثنِ إحدى ركبتيك ببطء نحو صدرك، والساق الأخرى شبه مفرودة.',
  'Push with your heel, stop just before your knee is straight, and switch legs with each rep.':
    'ادفع بكعبك وتوقف قبل أن تستقيم ركبتك تمامًا، وبدّل الساق في كل تكرار.',
  'Return the handle slowly, keeping your chest against the pad, then pull with the other arm.':
    'أرجع المقبض ببطء وصدرك ملتصق بالمسند، ثم اسحب باليد الأخرى.',
  'Hold for 20 to 30 seconds while you breathe.': 'اثبت من ٢٠ إلى ٣٠ ثانية وأنت تتنفس.',
  'Push off your bent leg to return to the middle.': 'ادفع بساقك المثنية وارجع إلى المنتصف.',
  'Stand up without letting your knee fall inwards. Hold on to something steady if you need to.':
    'انهض دون أن تميل ركبتك إلى الداخل. تمسّك بشيء ثابت عند الحاجة.',
  'Curl one dumbbell up to your shoulder with your elbow against the arm blaster.':
    'ارفع دمبلًا واحدًا إلى كتفك دون أن يبتعد مرفقك عن مسنده.',
  'Learn the movement without weight first, then wear a weighted vest.':
    'تعلّم الحركة أولًا دون وزن، ثم ارتدِ سترة أوزان.',
  'Raise the dumbbells overhead. Step forward into a lunge and lower the dumbbells behind your head.':
    'ارفع الدمبلين فوق رأسك. تقدّم خطوة واسعة واثنِ ركبتيك، وأنزل الدمبلين خلف رأسك.',
  'Stand with your feet hip-width apart, holding the plate in both hands at your chest.':
    'قف وقدماك بعرض حوضك، وأمسك القرص بيديك أمام صدرك.',
  'Sit at the pulldown with your thighs under the pad, holding the bar with a close grip and your palms facing you.':
    'أمسك بار جهاز السحب بقبضة ضيقة وكفّاك نحوك، ثم اجلس وثبّت فخذيك تحت المسند.',
  'Keeping the knee bent, push that leg back and up, and squeeze your glute.':
    'ارفع الساق نفسها إلى الخلف وإلى أعلى دون أن تفرد ركبتها، وشد مؤخرتك.',
  'Stand facing a low cable, holding the bar with a close grip and your palms facing forward.':
    'قف أمام كيبل منخفض وأمسك البار بقبضة ضيقة وكفّاك إلى الأمام.',
  'Attach bands or chains evenly on both sides and take your usual bench position with the bar over your shoulders.':
    'ثبّت حبال المقاومة أو السلاسل بالتساوي على جانبي البار، واستلقِ على المقعد كالمعتاد والبار فوق كتفيك.',
  'Face a cable attached at head height, holding both ends of its rope.':
    'قف أمام كيبل مثبّت على مستوى رأسك وأمسك طرفي الحبل.',
  'Get into a push-up position with your feet wide. Put one hand on the floor under the middle of your chest and the other behind your back.':
    'اتخذ وضع الضغط وباعد بين قدميك أكثر من عرض كتفيك. ضع يدًا على الأرض تحت منتصف صدرك والأخرى خلف ظهرك.',
  'Hold each position for a second and lower your arms slowly. Use a very light weight.':
    'اثبت لمدة ثانية في كل وضع وأنزل ذراعيك ببطء. استخدم وزنًا خفيفًا جدًا.',
  'Kneel at a high cable and hold the rope beside your head.':
    'انزل على ركبتيك أمام كيبل مرتفع وأمسك الحبل بجانب رأسك.',
  'Lean back on a steep incline bench, holding the bar at shoulder height.':
    'أسند ظهرك إلى مقعد شبه قائم، وأمسك البار.',
  'Lie on the bench as usual, with your feet steady, your shoulder blades together and the bar over your shoulders.':
    'استلقِ على المقعد كالمعتاد وقدماك ثابتتان ولوحا كتفيك مضمومان والبار فوق كتفيك.',
  'Lie on the floor with your knees bent, under a bar set low in the rack. Lift the bar out of the rack and hold it over your shoulders.':
    'استلقِ على الأرض تحت بار منخفض على الحامل وركبتاك مثنيتان. ارفع البار عن الحامل وأمسكه فوق كتفيك.',
  'Lower one dumbbell slowly to your upper chest while the other arm stays straight.':
    'أنزل أحد الدمبلين ببطء إلى الجزء العلوي من صدرك، والذراع الأخرى مفرودة.',
  'Lower the ball slowly until your arms are straight, without swinging your body.':
    'أنزل الكرة ببطء حتى تستقيم ذراعاك، دون أن تؤرجح جسمك.',
  'Lower the band slowly and stop just before your elbows are straight.':
    'أنزل حبل المقاومة ببطء، وتوقف قبل أن يستقيم مرفقاك تمامًا.',
  'Lower the band slowly until your arms are straight, without swinging your body.':
    'أنزل حبل المقاومة ببطء حتى تستقيم ذراعاك، دون أن تؤرجح جسمك.',
  'Lower the band slowly without leaning back.': 'أنزل حبل المقاومة ببطء دون أن تميل إلى الخلف.',
  'Lower the bar slowly along the same path.': 'أنزل البار ببطء على المسار نفسه.',
  'Lower the bar slowly and stop just before your elbows are straight.':
    'أنزل البار ببطء، وتوقف قبل أن يستقيم مرفقاك تمامًا.',
  'Lower the bar slowly until your arm is straight, without twisting your body.':
    'أنزل البار ببطء حتى تستقيم ذراعك دون أن يلتف جسمك.',
  'Lower the bar slowly until your arm is straight, without swinging your body.':
    'أنزل البار ببطء حتى تستقيم ذراعك، دون أن تؤرجح جسمك.',
  'Lower the bar slowly until your arms are straight, without swinging your body.':
    'أنزل البار ببطء حتى تستقيم ذراعاك، دون أن تؤرجح جسمك.',
  'Lower the bar slowly until your arms are straight.': 'أنزل البار ببطء حتى تستقيم ذراعاك.',
  'Lower the bar slowly, keeping your neck relaxed.': 'أنزل البار ببطء ورقبتك مسترخية.',
  'Lower the bar slowly with your chest still on the bench.': 'أنزل البار ببطء وصدرك على المقعد.',
  'Lower the bar slowly without leaning back.': 'أنزل البار ببطء دون أن تميل إلى الخلف.',
  'Lower the dumbbell slowly and repeat with the other arm.': 'أنزل الدمبل ببطء وكرر بالذراع الأخرى.',
  'Lower the dumbbell slowly and stop just before your elbow is straight.':
    'أنزل الدمبل ببطء، وتوقف قبل أن يستقيم مرفقك تمامًا.',
  'Lower the dumbbell slowly until your arm is straight and you feel your biceps stretch.':
    'أنزل الدمبل ببطء حتى تستقيم ذراعك وتشعر بشد في البايسبس.',
  'Lower the dumbbell slowly until your arm is straight, without twisting your body.':
    'أنزل الدمبل ببطء حتى تستقيم ذراعك دون أن يلتف جسمك.',
  'Lower the dumbbell slowly until your arm is straight, without swinging your body.':
    'أنزل الدمبل ببطء حتى تستقيم ذراعك، دون أن تؤرجح جسمك.',
  'Lower the dumbbell slowly with a flat back. Use a light weight.':
    'أنزل الدمبل ببطء وظهرك مستقيم. اختر وزنًا خفيفًا.',
  'Lower the dumbbell slowly with your chest still on the bench.': 'أنزل الدمبل ببطء وصدرك على المقعد.',
  'Lower the dumbbell slowly with your elbows by your sides.': 'أنزل الدمبل ببطء ومرفقاك بجانبيك.',
  'Lower the dumbbell slowly with your palm down, and turn your palm up again at the bottom.':
    'أنزل الدمبل ببطء وكفك إلى أسفل، ثم أدر كفك إلى أعلى عند نهاية النزول.',
  'Lower the dumbbell slowly without leaning back.': 'أنزل الدمبل ببطء دون أن تميل إلى الخلف.',
  'Lower the dumbbell slowly without lifting your chest.': 'أنزل الدمبل ببطء دون أن يرتفع صدرك.',
  'Lower the dumbbell slowly without swinging or shrugging.': 'أنزل الدمبل ببطء دون أن تتأرجح أو ترفع كتفيك.',
  'Lower the dumbbell slowly. After the last rep, change arms.':
    'أنزل الدمبل ببطء. أكمل تكراراتك ثم بدّل الذراع.',
  'Lower the dumbbell slowly, and change sides after the set.': 'أنزل الدمبل ببطء، وبدّل الجانب عندما تنتهي.',
  'Lower the dumbbells slowly along the same path.': 'أنزل الدمبلين ببطء على المسار نفسه.',
  'Lower the dumbbells slowly and repeat, without swinging.': 'أنزل الدمبلين ببطء وكرر، دون أرجحة.',
  'Lower the dumbbells slowly and stop just before your elbows are straight.':
    'أنزل الدمبلين ببطء، وتوقف قبل أن يستقيم مرفقاك تمامًا.',
  'Lower the dumbbells slowly and turn your palms back towards you.':
    'أنزل الدمبلين ببطء وأدر كفيك نحوك مجددًا.',
  'Lower the dumbbells slowly until your arms are straight and you feel your biceps stretch.':
    'أنزل الدمبلين ببطء حتى تستقيم ذراعاك وتشعر بشد في البايسبس.',
  'Lower the dumbbells slowly until your arms are straight, keeping your back flat and still.':
    'أنزل الدمبلين ببطء حتى تستقيم ذراعاك، وظهرك ثابت ومستقيم.',
  'Lower the dumbbells slowly until your arms are straight, keeping your chest on the bench.':
    'أنزل الدمبلين ببطء حتى تستقيم ذراعاك، وصدرك ما زال على المقعد.',
  'Lower the dumbbells slowly until your arms are straight, without swinging your body.':
    'أنزل الدمبلين ببطء حتى تستقيم ذراعاك، دون أن تؤرجح جسمك.',
  'Lower the dumbbells slowly until your arms are straight.': 'أنزل الدمبلين ببطء حتى تستقيم ذراعاك.',
  'Keep your back flat and lower the dumbbells slowly, turning your palms to face behind you again.':
    'أنزل الدمبلين ببطء حتى تتجه كفّاك إلى الخلف مجددًا، وظهرك مستقيم.',
  'When your shoulders start to rise towards your ears, lower the dumbbells slowly.':
    'أنزل الدمبلين ببطء عندما تبدأ كتفاك في الارتفاع نحو أذنيك.',
  'Lower the dumbbells slowly with a flat back. Use a light weight.':
    'أنزل الدمبلين ببطء وظهرك مستقيم. اختر وزنًا خفيفًا.',
  'Lower the dumbbells slowly with your chest still on the bench.': 'أنزل الدمبلين ببطء وصدرك على المقعد.',
  'Lower the dumbbells slowly with your palms down, and turn your palms up again at the bottom.':
    'أنزل الدمبلين ببطء وكفّاك إلى أسفل، ثم أدر كفيك إلى أعلى عند نهاية النزول.',
  'Lower the dumbbells slowly, without swinging. Use only a little more weight than usual.':
    'أنزل الدمبلين ببطء دون أرجحة. استخدم وزنًا أثقل من المعتاد بقليل فقط.',
  'Lower the dumbbells slowly without leaning back.': 'أنزل الدمبلين ببطء دون أن تميل إلى الخلف.',
  'Lower the dumbbells slowly without letting your feet touch the floor.':
    'أنزل الدمبلين ببطء دون أن تلمس قدماك الأرض.',
  'Lower the dumbbells slowly without lifting your chest.': 'أنزل الدمبلين ببطء دون أن يرتفع صدرك.',
  'Lower the dumbbells slowly without swinging or shrugging.':
    'أنزل الدمبلين ببطء دون أن تتأرجح أو ترفع كتفيك.',
  'Lower the dumbbells slowly.': 'أنزل الدمبلين ببطء.',
  'Lower the handle slowly and stop just before your elbow is straight.':
    'أنزل المقبض ببطء، وتوقف قبل أن يستقيم مرفقك تمامًا.',
  'Lower the handle slowly until your arm is straight and you feel your biceps stretch.':
    'أنزل المقبض ببطء حتى تستقيم ذراعك وتشعر بشد في البايسبس.',
  'Lower the handle slowly until your arm is straight, without swinging your body.':
    'أنزل المقبض ببطء حتى تستقيم ذراعك، دون أن تؤرجح جسمك.',
  'Lower the handle slowly until your arms are straight, without swinging your body.':
    'أنزل المقبض ببطء حتى تستقيم ذراعاك، دون أن تؤرجح جسمك.',
  'Lower the handle slowly with your chest still on the bench.': 'أنزل المقبض ببطء وصدرك على المقعد.',
  'Lower the handles slowly and stop just before your elbows are straight.':
    'أنزل المقبضين ببطء، وتوقف قبل أن يستقيم مرفقاك تمامًا.',
  'Lower the handles slowly until your arms are straight and you feel your biceps stretch.':
    'أنزل المقبضين ببطء حتى تستقيم ذراعاك وتشعر بشد في البايسبس.',
  'Lower the handles slowly until your arms are straight, keeping your back still.':
    'أنزل المقبضين ببطء حتى تستقيم ذراعاك، وظهرك ثابت.',
  'Lower the kettlebell slowly and turn your palm back towards you.': 'أنزل الكيتلبل ببطء وأدر كفك نحوك.',
  'Lower the kettlebell slowly until your arm is straight, keeping your back flat and still.':
    'أنزل الكيتلبل ببطء حتى تستقيم ذراعك، وظهرك ثابت ومستقيم.',
  'Lower the kettlebell slowly until your arm is straight, without swinging your body.':
    'أنزل الكيتلبل ببطء حتى تستقيم ذراعك، دون أن تؤرجح جسمك.',
  'Lower the kettlebell slowly. After the last rep, change sides.':
    'أنزل الكيتلبل ببطء، وبدّل الجانب بعد إكمال التكرارات.',
  'Lower the rope slowly and stop just before your elbow is straight.':
    'أنزل الحبل ببطء، وتوقف قبل أن يستقيم مرفقك تمامًا.',
  'Lower the rope slowly and stop just before your elbows are straight.':
    'أنزل الحبل ببطء، وتوقف قبل أن يستقيم مرفقاك تمامًا.',
  'Lower the rope slowly until your arms are straight, without swinging your body.':
    'أنزل الحبل ببطء حتى تستقيم ذراعاك، دون أن تؤرجح جسمك.',
  'Lower the rope slowly with your chest still on the bench.': 'أنزل الحبل ببطء وصدرك على المقعد.',
  'Lower the weight slowly until your arms are straight, without swinging your body.':
    'أنزل الوزن ببطء حتى تستقيم ذراعاك، دون أن تؤرجح جسمك.',
  'Lower the weight slowly without leaning back.': 'أنزل الوزن ببطء دون أن تميل إلى الخلف.',
  'Lower your arm slowly. After the last rep, change arms.': 'أنزل ذراعك ببطء، وبدّل الذراع عندما تنتهي.',
  'Lower your arms slowly with your shoulders away from your ears.':
    'أنزل ذراعيك ببطء وكتفاك بعيدتان عن أذنيك.',
  'Lower your arms slowly, keeping your shoulders down.': 'أنزل ذراعيك ببطء وكتفاك بعيدتان عن أذنيك.',
  'Lower your arms slowly without lifting your chest.': 'أنزل ذراعيك ببطء دون أن يرتفع صدرك.',
  'Lower your hips slowly, and change sides after the set.': 'أنزل حوضك ببطء، وبدّل الجانب عندما تنتهي.',
  'Lower your legs slowly and repeat on the other side.': 'أنزل ساقيك ببطء وكرر على الجانب الآخر.',
  'Pull one kettlebell to your stomach and bring your shoulder blade towards your spine.':
    'اسحب كيتلبل واحدًا إلى بطنك وقرّب لوح كتفك من عمودك الفقري.',
  'Pull the dumbbell up with your elbow close to your side, and bring your shoulder blade towards your spine.':
    'اسحب الدمبل إلى أعلى ومرفقك قريب من جانبك، وقرّب لوح كتفك من عمودك الفقري.',
  'Pull the handle back and bring your shoulder blade towards your spine.':
    'اسحب المقبض إلى الخلف وقرّب لوح كتفك من عمودك الفقري.',
  'Pull the handle to your belly with your elbow by your side, and bring your shoulder blade towards your spine.':
    'اسحب المقبض إلى بطنك، ومرفقك بجانبك، وقرّب لوح كتفك من عمودك الفقري.',
  'Sit tall on the middle of the band and hold both ends.':
    'اجلس مستقيمًا على منتصف حبل المقاومة وأمسك طرفيه.',
  'Sit with your legs apart and place your hands between them, on the floor or on low bars.':
    'اجلس وساقاك متباعدتان، وضَعْ يديك بينهما على الأرض أو على متوازٍ منخفض.',
  'Hold a bar at chest height. If yours is higher, stand on a box.':
    'أمسك عقلة على مستوى صدرك، وقف على صندوق إن كانت أعلى من ذلك.',
  'Stand on the floor or a box so that the bar is just above your head, and take hold of it.':
    'قف على الأرض أو على صندوق، وأمسك العقلة وهي فوق رأسك بقليل.',
  'Stand or kneel. Hold the free end of the bar in one hand, at your shoulder.':
    'قف أو انزل على ركبتيك، وأمسك الطرف الحر للبار بيد واحدة عند كتفك.',
  "Once you're up, curl the dumbbells to your shoulders, lower them slowly and repeat.":
    'ارفع الدمبلين إلى كتفيك وأنت واقف، ثم أنزلهما ببطء وكرر.',
  'Start with the band at your shoulders, and press it up until your arms are straight beside your ears.':
    'ابدأ وحبل المقاومة عند كتفيك، ثم ادفعه إلى أعلى حتى تستقيم ذراعاك بجانب أذنيك.',
  'Start with the bar at your shoulders, and press it up until your arms are straight beside your ears.':
    'ابدأ والبار عند كتفيك، ثم ادفعه إلى أعلى حتى تستقيم ذراعاك بجانب أذنيك.',
  'Start with the dumbbell at your shoulder, and press it up until your arm is straight beside your ear.':
    'ابدأ والدمبل عند كتفك، ثم ادفعه إلى أعلى حتى تستقيم ذراعك بجانب أذنك.',
  'Start with the dumbbells at your shoulders, and press one overhead while the other stays still.':
    'ابدأ والدمبلان عند كتفيك، ثم ادفع أحدهما فوق رأسك والآخر ثابت.',
  'Start with the dumbbells at your shoulders, and press them up until your arms are straight beside your ears.':
    'ابدأ والدمبلان عند كتفيك، ثم ادفعهما إلى أعلى حتى تستقيم ذراعاك بجانب أذنيك.',
  'Start with the handles at your shoulders, and press one overhead while the other stays still.':
    'ابدأ والمقبضان عند كتفيك، ثم ادفع أحدهما فوق رأسك والآخر ثابت.',
  'Start with the handles at your shoulders, and press them up until your arms are straight beside your ears.':
    'ابدأ والمقبضان عند كتفيك، ثم ادفعهما إلى أعلى حتى تستقيم ذراعاك بجانب أذنيك.',
  'Start with the kettlebells at your shoulders, and press one overhead while the other stays still.':
    'ابدأ والوزنان عند كتفيك، ثم ادفع أحدهما فوق رأسك والآخر ثابت.',
  'Start with the kettlebells at your shoulders, and press them up until your arms are straight beside your ears.':
    'ابدأ والوزنان عند كتفيك، ثم ادفعهما إلى أعلى حتى تستقيم ذراعاك بجانب أذنيك.',
  'Start with your arm straight up, then lower the dumbbell slowly to the side of your chest, keeping your elbow fairly close to your body.':
    'ابدأ وذراعك مفرودة إلى أعلى، ثم أنزل الدمبل ببطء إلى جانب صدرك، ومرفقك قريب من جسمك.',
  'Start with your arm straight up, then lower the dumbbell slowly to your lower chest, keeping your elbow fairly close to your body.':
    'ابدأ وذراعك مفرودة إلى أعلى، ثم أنزل الدمبل ببطء إلى أسفل صدرك، ومرفقك قريب من جسمك.',
  'Start with your arm straight up, then lower the dumbbell slowly to your upper chest, keeping your elbow fairly close to your body.':
    'ابدأ وذراعك مفرودة إلى أعلى، ثم أنزل الدمبل ببطء إلى الجزء العلوي من صدرك، ومرفقك قريب من جسمك.',
  'Start with your arms straight up, then lower the bar slowly to the middle of your chest with your elbows close to your sides.':
    'ابدأ وذراعاك مفرودتان إلى أعلى، ثم أنزل البار ببطء إلى منتصف صدرك ومرفقاك قريبان من جانبيك.',
  'Start with your arms straight up, then lower the bar slowly to the middle of your chest, keeping your elbows fairly close to your body.':
    'ابدأ وذراعاك مفرودتان إلى أعلى، ثم أنزل البار ببطء إلى منتصف صدرك ومرفقاك قريبان من جسمك.',
  'Start with your arms straight up, then lower the bar slowly to the middle of your chest, keeping your elbows under your hands.':
    'ابدأ وذراعاك مفرودتان إلى أعلى، ثم أنزل البار ببطء إلى منتصف صدرك، ومرفقاك تحت يديك.',
  'Start with your arms straight up, then lower the bar slowly to your lower chest, keeping your elbows fairly close to your body.':
    'ابدأ وذراعاك مفرودتان إلى أعلى، ثم أنزل البار ببطء إلى أسفل صدرك ومرفقاك قريبان من جسمك.',
  'Start with your arms straight up, then lower the bar slowly to your lower chest, keeping your elbows under your hands.':
    'ابدأ وذراعاك مفرودتان إلى أعلى، ثم أنزل البار ببطء إلى أسفل صدرك، ومرفقاك تحت يديك.',
  'Start with your arms straight up, then lower the bar slowly to your upper chest with your elbows close to your sides.':
    'ابدأ وذراعاك مفرودتان إلى أعلى، ثم أنزل البار ببطء إلى الجزء العلوي من صدرك ومرفقاك قريبان من جانبيك.',
  'Start with your arms straight up, then lower the bar slowly to your upper chest, keeping your elbows fairly close to your body.':
    'ابدأ وذراعاك مفرودتان إلى أعلى، ثم أنزل البار ببطء إلى الجزء العلوي من صدرك ومرفقاك قريبان نسبيًا من جسمك.',
  'Start with your arms straight up, then lower the bar slowly towards your upper chest with your elbows out.':
    'ابدأ وذراعاك مفرودتان إلى أعلى، ثم أنزل البار ببطء نحو أعلى صدرك ومرفقاك متجهان إلى الجانبين.',
  'Start with your arms straight up, then lower the bar towards your upper chest with your elbows forward.':
    'ابدأ وذراعاك مفرودتان إلى أعلى، ثم أنزل البار نحو أعلى صدرك ومرفقاك إلى الأمام.',
  'Start with your arms straight up and the dumbbells close together, then lower them slowly to the middle of your chest with your elbows close to your sides.':
    'ابدأ وذراعاك مفرودتان إلى أعلى والدمبلان متقاربان، ثم أنزلهما ببطء إلى منتصف صدرك ومرفقاك قريبان من جانبيك.',
  'Start with your arms straight up, then lower the dumbbells slowly to the sides of your chest, keeping your elbows fairly close to your body.':
    'ابدأ وذراعاك مفرودتان إلى أعلى، ثم أنزل الدمبلين ببطء إلى جانبي صدرك ومرفقاك قريبان من جسمك.',
  'Start with your arms straight up, then lower the dumbbells slowly to your lower chest, keeping your elbows fairly close to your body.':
    'ابدأ وذراعاك مفرودتان إلى أعلى، ثم أنزل الدمبلين ببطء إلى أسفل صدرك ومرفقاك قريبان من جسمك.',
  'Start with your arms straight up, then lower the dumbbells slowly to your upper chest, keeping your elbows fairly close to your body.':
    'ابدأ وذراعاك مفرودتان إلى أعلى، ثم أنزل الدمبلين ببطء إلى الجزء العلوي من صدرك ومرفقاك قريبان من جسمك.',
  'Stop at shoulder height and lower the dumbbells slowly.': 'توقف عند مستوى كتفيك وأنزل الدمبلين ببطء.',
  'Stop just below chest height and lower the bar slowly along the same path.':
    'أوقف البار عند أسفل صدرك، ثم أنزله ببطء على المسار نفسه.',
  'Stop just below chest height and lower the bar slowly. If your shoulders hurt, try a wider grip; if they still hurt, stop.':
    'توقف عندما يصل البار إلى أسفل صدرك، وأنزله ببطء. إن آلمتك كتفاك فأمسك بقبضة أوسع، وإن استمر الألم فتوقف.',
  'Stop just below chest height and lower the dumbbells slowly along the same path.':
    'توقف عند أسفل صدرك وأنزل الدمبلين ببطء على المسار نفسه.',
  'Take your usual bench position with the bar over your shoulders, and have a partner hold 2–3 wooden boards on your chest.':
    'استلقِ على المقعد كالمعتاد والبار فوق كتفيك، واطلب من زميل أن يمسك لوحين خشبيين أو ثلاثة على صدرك.',
  'Tighten your belly, push the floor away and stand up as fast as you can, keeping the bar close to your body.':
    'شد بطنك وادفع الأرض بقدميك، وانهض بأسرع ما تستطيع والبار قريب من جسمك.',
  'Lift your chest until your back is straight.': 'ارفع صدرك حتى يستقيم ظهرك.',
  'Stand on the middle of the band with your feet hip-width apart, holding both ends at your shoulders.':
    'قف على منتصف حبل المقاومة وقدماك بعرض حوضك، وأمسك طرفيه عند كتفيك.',
  'Curl the bar up to your shoulders with your elbows against the arm blaster.':
    'ارفع البار حتى كتفيك، ومرفقاك ثابتان على المسند.',
  'Raise the plate in front of you to shoulder height with nearly straight arms.':
    'ارفع القرص أمامك إلى مستوى كتفيك وذراعاك شبه مفرودتين.',
  'Lower the plate slowly without leaning back.': 'أنزل القرص ببطء دون أن تميل إلى الخلف.',
  'Curl the plate up to your shoulders with your elbows by your sides.':
    'اثنِ مرفقيك وارفع القرص حتى كتفيك، ومرفقاك ثابتان بجانبيك.',
  'Lower the plate slowly until your arms are straight, without swinging your body.':
    'أنزل القرص ببطء حتى تستقيم ذراعاك، دون أن تؤرجح جسمك.',
  'Curl the dumbbells up to your shoulders with your elbows against the arm blaster.':
    'ارفع الدمبلين إلى كتفيك ومرفقاك ثابتان على المسند.',
  'Lower the dumbbells slowly until your elbows are in front of you again.':
    'أنزل الدمبلين ببطء حتى يعود مرفقاك أمامك.',
  'Raise the bar above your chest, then lower your arms behind your head in an arc, with your elbows slightly bent.':
    'ارفع البار فوق صدرك، ثم أنزل ذراعيك خلف رأسك في قوس ومرفقاك مثنيان قليلًا.',
  'Raise the dumbbell above your chest, then lower your arm behind your head in an arc, with your elbow slightly bent.':
    'ارفع الدمبل فوق صدرك، ثم أنزل ذراعك خلف رأسك في قوس ومرفقك مثني قليلًا.',
  'Raise the dumbbells above your chest, then lower your arms behind your head in an arc, with your elbows slightly bent.':
    'ارفع الدمبلين فوق صدرك، ثم أنزل ذراعيك خلف رأسك في قوس ومرفقاك مثنيان قليلًا.',
  'Raise the dumbbells above your chest, then lower your arms behind your head, keeping them nearly straight.':
    'ارفع الدمبلين فوق صدرك، ثم أنزل ذراعيك خلف رأسك وهما شبه مفرودتين.',
  'Raise the rope above your chest, then lower your arms behind your head in an arc, with your elbows slightly bent.':
    'ارفع الحبل فوق صدرك، ثم أنزل ذراعيك خلف رأسك في قوس ومرفقاك مثنيان قليلًا.',
  'Raise the dumbbell above your chest, then open your arm to the side in a wide arc, with your elbow slightly bent.':
    'ارفع الدمبل فوق صدرك، ثم افتح ذراعك إلى الجانب في قوس واسع ومرفقك مثني قليلًا.',
  'Raise the handle above your chest, then open your arm to the side in a wide arc, with your elbow slightly bent.':
    'ارفع المقبض فوق صدرك، ثم افتح ذراعك إلى الجانب في قوس واسع ومرفقك مثني قليلًا.',
  'Raise the dumbbells above your chest, then open your arms to the sides in a wide arc, keeping your elbows slightly bent.':
    'ارفع الدمبلين فوق صدرك، ثم افتح ذراعيك إلى الجانبين في قوس واسع ومرفقاك مثنيان قليلًا.',
  'Raise the handles above your chest, then open your arms to the sides in a wide arc, with your elbows slightly bent.':
    'ارفع المقبضين فوق صدرك، ثم افتح ذراعيك إلى الجانبين في قوس واسع ومرفقاك مثنيان قليلًا.',
  'Change legs halfway through the set.': 'بدّل الساق في منتصف التكرارات.',
  'Kneel at a high cable and hold the handle beside your head.':
    'انزل على ركبتيك أمام كيبل مرتفع، وأمسك المقبض بجانب رأسك.',
  'Lie on your back with your knees bent. Bend your elbows too and rest them on the floor beside you.':
    'استلقِ على ظهرك وركبتاك مثنيتان، واثنِ مرفقيك وثبّتهما على الأرض بجانبك.',
  'Pull the handle down and across your body, and let your chest turn with it.':
    'اسحب المقبض أمام جسمك إلى أسفل وإلى الجانب الآخر، واترك صدرك يدور معه.',
  'Pull yourself in with your back muscles until your elbows are by your sides.':
    'اسحب جسمك بعضلات ظهرك حتى يصبح مرفقاك بجانبيك.',
  'Keep your chest up and go down slowly, only as far as you can without losing your balance.':
    'انزل ببطء وصدرك مرفوع، بقدر ما تستطيع دون أن تفقد توازنك.',
  'Stand up slowly with your weight over the middle of your feet.': 'انهض ببطء ووزنك على منتصف قدميك.',
  'Rest your shoulders and upper back on a stability ball with your hips and one foot lifted, holding a dumbbell in each hand.':
    'أمسك دمبلًا في كل يد، وأسند كتفيك وأعلى ظهرك إلى كرة التوازن، وارفع حوضك وإحدى قدميك عن الأرض.',
  'Start with your arms above your chest, then open them out towards the floor, with your elbows slightly bent.':
    'ابدأ وذراعاك فوق صدرك، ثم افتحهما إلى الجانبين نحو الأرض ومرفقاك مثنيان قليلًا.',
  'Pull the dumbbells to your stomach, turning your palms as you pull, and bring your shoulder blades together.':
    'اسحب الدمبلين إلى بطنك وأدر كفيك أثناء السحب، وقرّب بين لوحي كتفيك.',
  'Stand with your back to a high cable and hold the handle beside your head.':
    'قف وظهرك إلى كيبل مرتفع، وأمسك المقبض بجانب رأسك.',
  'Lie with your lower back on a stability ball, your feet flat on the floor and your arms straight up.':
    'استلقِ وأسفل ظهرك على كرة التوازن، وقدماك ثابتتان على الأرض وذراعاك مفرودتان إلى أعلى.',
  'Lower the bar slowly until your fingers open a little.': 'أنزل البار ببطء حتى تنفتح أصابعك قليلًا.',
  'Sit at a high cable and hold the handle beside your head.':
    'اجلس أمام كيبل مرتفع، وأمسك المقبض بجانب رأسك.',
  'Press the dumbbells overhead, then go back the same way slowly. Use a very light weight.':
    'ادفع الدمبلين إلى أعلى حتى تستقيم ذراعاك، ثم أنزلهما ببطء على المسار نفسه. استخدم وزنًا خفيفًا جدًا.',
  "Stay upright, take short steps, and walk when you're out of breath.":
    'أبقِ جسمك مستقيمًا وخطواتك قصيرة، وامشِ عندما تلهث.',
  "Press the dumbbells up in a wide arc until they're close together over your head.":
    'ارفع الدمبلين من الجانبين في قوس واسع حتى يتقاربا فوق رأسك.',
  'Raise the incline little by little. Walk naturally and keep your back straight.':
    'ارفع ميل الجهاز تدريجيًا، وامشِ بخطوات طبيعية وظهرك مستقيم.',
  'Let go of the rails. If you need them, lower the incline or the speed.':
    'لا تمسك المقبضين. إن احتجت إليهما، فقلّل الميل أو السرعة.',
  'Open your legs to the sides, then cross them like scissors, changing the leg on top each time.':
    'افتح ساقيك إلى الجانبين، ثم مرّر ساقًا فوق الأخرى مثل المقص، وبدّل العليا في كل مرة.',
  'Bring your left hand back in front of your face at once, and keep the right one there as a guard the whole time.':
    'أعد يدك اليسرى فورًا أمام وجهك، ودع اليمنى تحميه طوال الوقت.',
  'Pull the kettlebell to your stomach with your elbows close to your body.':
    'اسحب الكيتلبل إلى بطنك ومرفقاك قريبان من جسمك.',
  "Lower your chest slowly until it's close to the floor.": 'أنزل صدرك ببطء حتى يقترب من الأرض.',
  'For this exercise, a light weight works better than a heavy one.': 'الوزن الخفيف هنا أنفع من الثقيل.',
  'Bend from your hips with a flat back, pull the handle towards your stomach and lower it under control.':
    'انحنِ من حوضك بظهر مستقيم، واسحب المقبض نحو بطنك، ثم أنزله بتحكم.',
  "Bend your elbows so they point back, and go down slowly until you're close to the floor.":
    'اثنِ مرفقيك إلى الخلف وانزل ببطء حتى يقترب حوضك من الأرض.',
  'Choose enough help to do every rep properly: on this machine, a bigger number means more help.':
    'اختر مساعدة تكفي لأداء كل التكرارات بإتقان. الرقم الأكبر هنا يعني مساعدة أكبر.',
  'Choose how much help you want: on this machine, more weight makes the exercise easier.':
    'اختر مقدار المساعدة: هنا كلما زاد الوزن صار التمرين أسهل.',
  "Push the bar down with straight arms and raise your body until it's parallel to the floor.":
    'ادفع العقلة إلى أسفل وذراعاك مفرودتان، وارفع جسمك حتى يوازي الأرض.',
  'Stand with your feet wide. Hold one kettlebell overhead with a straight arm and let the second hang from your other hand.':
    'قف وقدماك متباعدتان، وارفع كيتلبل فوق رأسك بذراع مفرودة، والآخر متدلٍّ في يدك الأخرى.',
  'Go slowly: it works better than going fast.': 'تحرّك ببطء، فالبطء هنا أنفع من السرعة.',
  'Carrying on after your form breaks down, just to finish the reps or the time.':
    'الاستمرار بعد أن يسوء أداؤك لمجرد بلوغ العدد أو الوقت.',
  'Hang from the bar and lift your legs, keeping them straight, until your feet are near the bar.':
    'تعلّق وارفع ساقيك مفرودتين حتى تقتربا من العقلة.',
  "Have someone beside you who can help: it's hard to get out from under the bar on this bench.":
    'اطلب من شخص أن يقف بجانبك ليساعدك، فالخروج من تحت البار وحدك صعب هنا.',
  'Keep looking at the top kettlebell, push your hips out to that side and lower the other kettlebell along the leg below it.':
    'انظر إلى الكيتلبل المرفوع، وادفع حوضك نحو الذراع التي تحمله، وأنزل الآخر بمحاذاة الساق القريبة منه.',
  'Lay your other hand on top, and press up against it with about half your strength, without moving your wrist.':
    'ضع إحدى يديك فوق ظهر الأخرى، وادفع بيدك السفلى إلى أعلى بنصف قوتك تقريبًا دون أن يتحرك رسغك.',
  "It's normal to lean forward a little more than in an ordinary squat.":
    'من الطبيعي أن تميل إلى الأمام هنا أكثر قليلًا مما في السكوات المعتاد.',
  "Let go of the rails once you're steady, and slow down to a stop before you step off.":
    'اترك المقبضين حين تتوازن، وفي النهاية أبطئ الجهاز حتى يتوقف ثم انزل.',
  'Lie on an incline bench with your head at the top, hold the bench behind your head and straighten your legs.':
    'استلقِ على مقعد مائل ورأسك في الأعلى، وأمسك طرف المقعد خلف رأسك وافرد ساقيك.',
  'Lift your shoulders up towards your ears with straight arms.':
    'ارفع كتفيك إلى أعلى نحو أذنيك وذراعاك مفرودتان.',
  'Lower your forearm over about 3 seconds. Finish one side, then do the other if needed.':
    'أنزل ساعدك في ٣ ثوانٍ تقريبًا. أكمل تكرارات أحد الجانبين، ثم مرّن الآخر إن لزم.',
  'Come down slowly over the ball until you feel a stretch in your abs.':
    'انزل ببطء حتى يتمدد بطنك فوق الكرة.',
  "If it's too hard, move your feet closer to the wall.": 'قرّب قدميك من الحائط إن كان التمرين صعبًا.',
  "Open your arms out to the sides until they're level with your shoulders, then return slowly.":
    'افتح ذراعيك إلى الجانبين حتى تصبحا على مستوى كتفيك، ثم ارجع ببطء.',
  "Push yourself up until you're steady above the rings.": 'ادفع جسمك إلى أعلى حتى تثبت فوق الحلقتين.',
  'Pull the handle towards your belly, squeeze your shoulder blades together and return it under control.':
    'اسحب المقبض نحو بطنك وضم لوحي كتفيك، وأرجعه بتحكم.',
  'Push the floor away as if you were trying to grow taller.': 'ادفع الأرض كأنك تريد أن تزداد طولًا.',
  'Raise the speed or incline gradually, and slow down before you stop.':
    'زد السرعة أو ميل الجهاز تدريجيًا، وأبطئ قبل أن تتوقف.',
  'Raise that leg, keeping it straight, and pull it gently towards you until you feel a stretch in the back of your thigh.':
    'ارفع ساقك مفرودة واسحبها نحوك برفق حتى تشعر بشد خلف فخذك.',
  "Raise your hips until they're level with your shoulders and knees, then lower them under control.":
    'ارفع حوضك حتى يصبح على مستوى كتفيك وركبتيك، ثم أنزله بتحكم.',
  'Relax your hand while you tip your head gently the other way. Do all your reps with one arm, then the other if needed.':
    'اترك يدك ترتخي وأمِل رأسك برفق إلى الجانب الآخر. أكمل تكرارات إحدى الذراعين، ثم الأخرى إن لزم.',
  "Set the backrest so that your knees line up with the point where the machine's arm turns, with one pad behind your legs just above the heels and the other firm on your thighs.":
    'اضبط المسند الخلفي بحيث تكون ركبتاك عند النقطة التي يدور حولها الجهاز، واجعل الوسادة السفلية خلف ساقيك فوق الكعبين بقليل، وثبّت العليا على فخذيك.',
  'Set the seat so that your knee is slightly bent when the pedal is at the bottom.':
    'اضبط المقعد بحيث تنثني ركبتك قليلًا عندما تكون الدواسة في الأسفل.',
  "Set the rack's safety arms at shoulder height with the bar on them, and hold the bar with your hands a little wider than your shoulders.":
    'اضبط حواجز الأمان في الحامل على ارتفاع كتفيك وضَعْ البار عليها، ثم أمسكه بقبضة أوسع من كتفيك قليلًا.',
  'Stand with your feet hip-width apart and the bar over the middle of your feet.':
    'قف وقدماك بعرض حوضك والبار فوق منتصف كل قدم.',
  'Hold the fixed handles while you step onto the pedals and find your balance.':
    'أمسك المقبضين الثابتين لتحفظ توازنك وأنت تصعد على الدواستين.',
  "Take both ends of the band and step back until it's tight.":
    'أمسك حبل المقاومة من طرفيه وتراجع خطوة حتى يشتد.',
  "Use less weight than usual, because it's harder to keep your balance.": 'خذ وزنًا أخف، فالتوازن هنا أصعب.',
  'You can lift more weight than from the floor, but keep your back just as flat.':
    'ترفع هنا وزنًا أثقل مما ترفعه من الأرض، لكن أبقِ ظهرك مستقيمًا بالقدر نفسه.',
  'Change legs after the set.': 'بدّل الساق بعد المجموعة.',
  'Touch your thumb to each fingertip in turn, from the index finger to the little finger.':
    'المس بإبهامك طرف كل إصبع بالتتابع، من السبابة إلى الخنصر.',
  'With someone beside you who can help, unhook the bar and lower it slowly until your knees are bent at a right angle.':
    'اطلب من مساعد أن يقف بجانبك، ثم حرّر البار وأنزله ببطء حتى تصبح ركبتاك بزاوية قائمة.',
  'Wait 3 seconds and slide back gently. Do all your reps on one side, then on the other if needed.':
    'انتظر ٣ ثوانٍ وارجع برفق. أكمل تكرارات أحد الجانبين، ثم الآخر إن لزم.',
  'Wait 3 seconds, then walk your fingers down step by step. Do the same with the other hand if needed.':
    'انتظر ٣ ثوانٍ وأنزل أصابعك خطوة خطوة، ثم كرّر باليد الأخرى إن كانت تحتاج إلى ذلك.',
  'What counts is how fast you get under the bar.': 'أهم ما في التمرين أن تنزل بسرعة تحت البار.',
  'Focus on the end of the lift.': 'ركّز على نهاية الحركة.',
  'The slow lowering is what counts.': 'الأهم هنا أن تُنزل يدك ببطء.',
  'Get into a side plank with your forearm on a steady bench, your elbow under your shoulder and one foot on top of the other.':
    'اتخذ وضع البلانك الجانبي، وأسند ساعدك إلى مقعد ثابت ومرفقك تحت كتفك، وقدماك إحداهما فوق الأخرى.',
  "Attach the band in front of you at face height, take both ends and step back until it's tight.":
    'ثبّت حبل المقاومة أمامك على مستوى وجهك، وأمسك طرفيه وارجع إلى الخلف حتى يشتد.',
  'Take a wide step to the left and bend your left knee while the other leg stays straight.':
    'اخطُ خطوة واسعة إلى اليسار واثنِ ركبتك اليسرى، وساقك اليمنى مفرودة.',
  'Stand with your left foot a long step in front of the other.': 'قف وقدمك اليسرى أمام الأخرى بخطوة واسعة.',
  'Get on your hands and knees, then put your left hand behind your head.':
    'استند إلى يديك وركبتيك وضَعْ يدك اليسرى خلف رأسك.',
  'Stand sideways to a wall with your left palm on it behind you at shoulder height.':
    'قف وجانبك الأيسر إلى الحائط، وضع كفك اليسرى عليه خلفك على مستوى كتفك.',
  'Take a wide step to the right and bend your right knee while the other leg stays straight.':
    'اخطُ خطوة واسعة إلى اليمين واثنِ ركبتك اليمنى، وساقك اليسرى مفرودة.',
  'Stand with your right foot a long step in front of the other.': 'قف وقدمك اليمنى أمام الأخرى بخطوة واسعة.',
  'Get on your hands and knees, then put your right hand behind your head.':
    'انزل على يديك وركبتيك وضَعْ يدك اليمنى خلف رأسك.',
  'Stand sideways to a wall with your right palm on it behind you at shoulder height.':
    'قف وجانبك الأيمن إلى حائط، وأسند إليه كفك اليمنى خلفك بارتفاع كتفك.',
  'Lie on your right side with your elbow under your shoulder and one foot on top of the other.':
    'استلقِ على جانبك الأيمن ومرفقك تحت كتفك وقدماك إحداهما فوق الأخرى.',
  'Stand on your right leg with the other leg straight out in front of you.':
    'قف على ساقك اليمنى والأخرى ممدودة أمامك.',
  'Lie on your side with your knees bent and one leg on top of the other.':
    'استلقِ على جانبك وركبتاك مثنيتان وساقاك إحداهما فوق الأخرى.',
  'Lie on your side, resting on your forearm with one foot on top of the other.':
    'استلقِ على جانبك مستندًا إلى ساعدك، وإحدى قدميك فوق الأخرى.',
  "Raise one straight leg until it's parallel to the floor, without leaning back.":
    'ارفع ساقًا مفرودة حتى توازي الأرض، دون أن تميل إلى الخلف.',
  'When you feel a stretch in your hamstrings, push your hips forward and stand up, keeping your back flat all the way.':
    'عندما تشعر بشد خلف فخذيك ادفع حوضك إلى الأمام وانهض، وظهرك مستقيم طوال الوقت.',
  "Hold the band in the hand that's further from where it's attached, with that elbow bent against your side.":
    'أمسك حبل المقاومة باليد الأبعد عن نقطة تثبيته، ومرفقك مثني وملتصق بجانبك.',
  'Stand on one leg and imagine a star on the floor around you.':
    'قف على ساق واحدة، وتخيّل نجمة حولها على الأرض.',
  'Let your partner push the ball of your foot gently towards you, and say “stop” as soon as you feel a stretch in your calf.':
    'دع زميلك يدفع مشط قدمك نحوك برفق، وقل له «كفى» فور شعورك بشد في السمانة.',
  'Let your partner gently bring your heel towards your glutes, and say “stop” as soon as you feel a stretch in the front of your thigh.':
    'دع زميلك يقرّب كعبك من مؤخرتك برفق، وقل له «كفى» فور شعورك بشد في مقدمة فخذك.',
  'Press the dumbbell up again and switch arms.': 'ادفع الدمبل إلى أعلى مجددًا وبدّل الذراع.',
  'Unhook the bar and straighten your arms over your chest, then bend only your elbows to lower the bar towards your head.':
    'حرّر البار من خطافيه وافرد ذراعيك فوق صدرك، ثم اثنِ مرفقيك فقط وأنزل البار نحو رأسك.',
  'Unhook the bar at your shoulders, and press it up until your arms are straight beside your ears.':
    'حرّر البار وهو عند كتفيك، وادفعه إلى أعلى حتى تستقيم ذراعاك بجانب أذنيك.',
  'Make small, slow movements, in front of a mirror if you can.': 'حركة صغيرة وبطيئة، أمام مرآة إن أمكن.',
  'Start with just a few reps: this exercise can make you very sore.':
    'ابدأ بتكرارات قليلة، فهذا التمرين يترك ألمًا عضليًا شديدًا في الأيام التالية.',
  'Lie on a flat bench and grip the bar at shoulder width (any narrower strains your wrists), then lift it off the rack.':
    'استلقِ على مقعد مستوٍ وأمسك البار بعرض كتفيك وارفعه عن الحامل. القبضة الأضيق من ذلك تُجهد رسغيك.',
  'Push into the floor with the balls of your feet and keep your hips low.':
    'ادفع الأرض بمشطي قدميك وأبقِ حوضك منخفضًا.',
  'Slowly spread your fingers against the band and hold for a second.':
    'باعد بين أصابعك ببطء رغم مقاومة الرباط المطاطي، واثبت ثانية.',
  "Come down slowly and change hands. Don't try this until two-arm chin-ups with added weight are easy.":
    'انزل ببطء وبدّل اليد. أجّل هذا التمرين حتى تسهل عليك العقلة بكلتا اليدين مع وزن إضافي.',
  'Stand sideways to the cable and hold the handle in the hand closer to it.':
    'قف وجانبك إلى الكيبل، وأمسك المقبض باليد القريبة منه.',
  'Count the reps on each side separately.': 'عُدّ تكرارات كل جانب على حدة.',
  'Landing with both feet in one line, as if on a tightrope.':
    'الهبوط والقدمان على خط واحد، كأنك تمشي على حبل.',
  'Sit with your heels on the floor in front of you and your hands on parallel bars or on the floor beside your hips.':
    'اجلس وكعباك على الأرض أمامك، ويداك بجانب حوضك على المتوازي أو على الأرض.',
  "Don't swing your upper body up to move the weight.": 'لا تؤرجح جذعك إلى أعلى لتحريك الوزن.',
  'Lean away from the raised arm until you feel a stretch all along that side.':
    'انحنِ إلى الجانب الآخر حتى تشعر بشد في جانبك كله.',
  'Set the safety arms, take an empty bar from the rack onto your upper back and stand with your feet hip-width apart, knees slightly bent.':
    'ركّب حواجز الأمان، وضَعِ البار فارغًا على أعلى ظهرك وارفعه عن الحامل، ثم قف وقدماك بعرض حوضك وركبتاك مثنيتان قليلًا.',
  'Stand with your feet shoulder-width apart, holding a kettlebell in both hands.':
    'قف وقدماك بعرض كتفيك، والكيتلبل في يديك.',
  'Start with the dumbbells in front of your shoulders and your palms towards you. Turn your palms forward as you press up.':
    'ابدأ والدمبلان أمام كتفيك وكفّاك نحوك، وأدر كفيك إلى الأمام وأنت تدفع إلى أعلى.',
  'Stand with the bar on your upper back and your feet hip-width apart.':
    'قف وقدماك بعرض حوضك والبار على أعلى ظهرك.',
  'Hold the bar. Rest your forearms on your thighs or a bench, with your palms down and your hands past your knees or the edge.':
    'أمسك البار وكفّاك إلى أسفل، وأسند ساعديك إلى فخذيك أو إلى مقعد، ويداك أمام ركبتيك أو خارج حافة المقعد.',
  'Raise the bar overhead, then bend only your elbows until your hands are behind your head.':
    'ارفع البار فوق رأسك، ثم اثنِ مرفقيك فقط حتى تصبح يداك خلف رأسك.',
  'Straighten your arms up again, with your elbows close to your head and your abs tight.':
    'افرد ذراعيك إلى أعلى مجددًا، ومرفقاك قريبان من رأسك، وبطنك مشدود.',
  'Hold the bar. Rest your forearms on your thighs or a bench, with your palms up and your hands past your knees or the edge.':
    'أمسك البار وكفّاك إلى أعلى، وأسند ساعديك إلى فخذيك أو إلى مقعد، ويداك أمام ركبتيك أو خارج حافة المقعد.',
  'Press the bar up until your arms are straight, keeping your wrists in line with your forearms.':
    'ادفع البار إلى أعلى حتى تستقيم ذراعاك، ورسغاك على استقامة ساعديك.',
  'Hold a dumbbell in each hand. Bend forward at your hips with a flat back and your knees slightly bent.':
    'أمسك دمبلًا في كل يد، وانحنِ من حوضك بظهر مستقيم وركبتاك مثنيتان قليلًا.',
  'Hold a dumbbell in each hand. Stand or sit and bend forward from the hips with a flat back.':
    'قف أو اجلس وفي كل يد دمبل، وانحنِ إلى الأمام من حوضك بظهر مستقيم.',
  'Hold the bar. Bend forward at your hips with a flat back and your knees slightly bent.':
    'أمسك البار، وانحنِ من حوضك بظهر مستقيم وركبتاك مثنيتان قليلًا.',
  'Sit in the leg press with the balls of your feet on the lower edge of the platform and your knees nearly straight.':
    'اجلس على جهاز دفع الساقين ومشطا قدميك على الحافة السفلى للمنصة وركبتاك شبه مفرودتين.',
  'Lie with your upper back across a bench, your feet flat on the floor and a dumbbell in each hand.':
    'أسند أعلى ظهرك إلى المقعد وجسمك متعامد معه وقدماك ثابتتان على الأرض، وفي كل يد دمبل.',
  'Breathe out as you slowly lower one arm and the opposite leg, keeping your lower back on the floor.':
    'ازفر وأنت تنزل ذراعًا والساق المقابلة ببطء، وأسفل ظهرك ملتصق بالأرض.',
  'Stand with the bar over the middle of your feet. Keep your back flat, push your hips back, bend your knees and grip the bar firmly.':
    'قف والبار فوق منتصف قدميك. أرجع حوضك إلى الخلف واثنِ ركبتيك، وأمسك البار جيدًا وظهرك مستقيم.',
  'Lie on a decline bench with your feet hooked under the pads, holding the bar.':
    'استلقِ على مقعد مائل ورأسك إلى أسفل، وثبّت قدميك وأمسك البار.',
  'Hold a dumbbell in one hand. Sit, lean forward and rest that elbow against the inside of your thigh.':
    'أمسك دمبلًا بيد واحدة واجلس، ثم انحنِ إلى الأمام وأسند مرفقك إلى فخذك من الداخل.',
  'Stand holding a dumbbell in both hands in front of your chest.':
    'قف وأمسك دمبلًا واحدًا بكلتا يديك أمام صدرك.',
  'Hold a dumbbell in each hand and rest the backs of your upper arms on the sloped pad.':
    'أمسك دمبلًا في كل يد وأسند أعلى ذراعيك من الخلف إلى المسند المائل.',
  'Raise the dumbbells overhead, then bend only your elbows until your hands are behind your head.':
    'ارفع الدمبلين فوق رأسك، ثم اثنِ مرفقيك فقط حتى تصبح يداك خلف رأسك.',
  'Squeeze your shoulder blades together for a moment, then straighten your arms slowly.':
    'قرّب بين لوحي كتفيك لحظة وارجع ببطء.',
  'Stand between two cables with one foot forward and a handle in each hand.':
    'قف بين كيبلين وإحدى قدميك أمام الأخرى، وفي كل يد مقبض.',
  'Stand with your feet hip-width apart, holding a plate in both hands.':
    'قف وقدماك بعرض حوضك، والقرص في يديك.',
  'Stand and hold the bar in front of your thighs, with your hands a little wider than your shoulders.':
    'قف وأمسك البار أمام فخذيك بقبضة أوسع قليلًا من كتفيك.',
  'Hold a dumbbell in each hand. Lie with your chest on an incline bench and let your arms hang down.':
    'أمسك دمبلًا في كل يد، وأسند صدرك إلى مقعد مائل وذراعاك متدليتان.',
  'Stand with the bar on your upper back and your feet shoulder-width apart.':
    'قف وقدماك بعرض كتفيك والبار على أعلى ظهرك.',
  'Stand facing a cable at waist height, holding the handle in one hand. Bend your knees slightly and keep your back flat.':
    'قف أمام كيبل على ارتفاع خصرك وأمسك المقبض بيد واحدة. اثنِ ركبتيك قليلًا وأبقِ ظهرك مستقيمًا.',
  'Pull the handle to your waist, moving your elbow back beside your body.':
    'اسحب المقبض إلى خصرك، ومرفقك يرجع إلى الخلف بجانب جسمك.',
  'Sit with your lower back against the pad and your feet on the platform, close together.':
    'اجلس وأسفل ظهرك على المسند وقدماك متقاربتان على المنصة.',
  'Sit with your lower back against the pad and your feet on the platform, wider than your shoulders.':
    'اجلس وأسفل ظهرك على المسند وقدماك على المنصة متباعدتان أكثر من عرض كتفيك.',
  'Go down slowly with your heels flat until your knees are bent to a right angle or a little more.':
    'انزل ببطء حتى تنثني ركبتاك بزاوية قائمة أو أكثر بقليل، وكعباك ثابتان على المنصة.',
  'Lower your chest to your hands, keeping your elbows by your sides.': 'أنزل صدرك إلى يديك ومرفقاك بجانبيك.',
  'Stand with the bar on your upper back and your feet wider than your shoulders.':
    'قف وقدماك متباعدتان أكثر من عرض كتفيك والبار على أعلى ظهرك.',
  'Stand with the bar overhead in a wide grip and your arms straight.':
    'قف والبار فوق رأسك بقبضة واسعة وذراعاك مفرودتان تمامًا.',
  'Hold the bar with your palms facing up and rest the backs of your upper arms on the sloped pad.':
    'أمسك البار وكفّاك إلى أعلى، وأسند أعلى ذراعيك من الخلف إلى المسند المائل.',
  'Hang from the bar. Keep your arms straight and your body still.':
    'تعلّق بالعقلة وذراعاك مفرودتان وجسمك ثابت.',
  'Push your hips back with your knees slightly bent, and lower the bar close to your legs.':
    'أرجع حوضك إلى الخلف وركبتاك مثنيتان قليلًا، وأنزل البار قريبًا من ساقيك.',
  'Unhook the bar and straighten your arms. Lower the bar slowly to your upper chest, keeping your elbows fairly close to your body.':
    'حرّر البار من الخطافين وافرد ذراعيك إلى أعلى، ثم أنزله ببطء إلى الجزء العلوي من صدرك ومرفقاك قريبان نسبيًا من جسمك.',
  'Lower the handles slowly, keeping your back against the pad.': 'أنزل المقبضين ببطء وظهرك على المسند.',
  'Hold a dumbbell in one hand and rest the back of that upper arm on the sloped pad.':
    'أمسك دمبلًا بيد واحدة، وأسند أعلى ذراعك من الخلف إلى المسند المائل.',
  'Unhook the bar and straighten your arms. Lower the bar slowly to the middle of your chest with your elbows close to your sides.':
    'حرّر البار من خطافيه وافرد ذراعيك إلى أعلى، ثم أنزله ببطء إلى منتصف صدرك ومرفقاك قريبان من جانبيك.',
  'Stand with the bar close to your shins. Bend your hips and knees, keep your back flat and grip the bar firmly.':
    'قف والبار قريب من قصبتي ساقيك. انحنِ من حوضك واثنِ ركبتيك وظهرك مستقيم، وأمسك البار جيدًا.',
  'Bend your knees and catch the bar with your arms straight overhead, then stand up. Learn this with a light weight.':
    'انزل تحت البار وذراعاك مفرودتان فوق رأسك، ثم انهض. تعلّم هذا التمرين بوزن خفيف.',
  'Stand facing a high cable, holding the bar. Lean forward a little and keep your arms straight.':
    'قف أمام كيبل مرتفع وأمسك البار، وانحنِ قليلًا إلى الأمام وذراعاك مفرودتان.',
  'Stand facing a high cable, holding the rope. Lean forward a little and keep your arms straight.':
    'قف أمام كيبل مرتفع وأمسك الحبل، وانحنِ قليلًا إلى الأمام وذراعاك مفرودتان.',
  'Hold a dumbbell in each hand. Stand or sit, lean forward with a flat back and keep your elbows bent by your sides.':
    'أمسك دمبلًا في كل يد، وانحنِ إلى الأمام واقفًا أو جالسًا وظهرك مستقيم، ومرفقاك مثنيان بجانب جسمك.',
  'Stand facing a high cable, holding the bar. Keep your elbows tight to your sides.':
    'قف أمام كيبل مرتفع وأمسك البار، ومرفقاك ملتصقان بجانبيك.',
  'Bring your hands back slowly, moving only your forearms.': 'ارجع ببطء ولا تحرّك غير ساعديك.',
  'Stand sideways to the cable, holding the handle. Keep your arms straight in front of your chest.':
    'قف وجانبك إلى الكيبل، وأمسك المقبض بكلتا يديك وذراعاك ممدودتان أمام صدرك.',
  'Hold the handles of the straps and lean back with straight arms, your heels on the floor and your body in one line.':
    'أمسك مقبضي الحبال المعلقة وذراعاك مفرودتان، ومِل إلى الخلف وجسمك مستقيم وكعباك على الأرض.',
  'Pull the bar up in front of your body, keeping your elbows higher than your hands.':
    'اسحب البار إلى أعلى أمام جسمك ومرفقاك أعلى من يديك.',
  'Pull the dumbbells up in front of your body, keeping your elbows higher than your hands.':
    'اسحب الدمبلين إلى أعلى أمام جسمك ومرفقاك أعلى من يديك.',
  'Stop just below chest height and lower the dumbbells slowly. If your shoulders hurt, stop lower than that.':
    'توقف عندما يصل الدمبلان إلى أسفل صدرك، وأنزلهما ببطء. إن آلمتك كتفاك فتوقف قبل هذا الارتفاع.',
  'Let the handle rise slowly until your arms are straight, without swinging your body.':
    'أعد المقبض ببطء حتى تستقيم ذراعاك، دون أن تؤرجح جسمك.',
  'Stand with the ball of one foot on the edge of a steady step and your heel hanging off it.':
    'قف على مشط إحدى قدميك على حافة درجة ثابتة وكعبها في الهواء.',
  'Let the bar rise slowly until your arms are straight, without swinging your body.':
    'أعد البار ببطء حتى تستقيم ذراعاك، دون أن تؤرجح جسمك.',
  'Stand facing a high cable, holding the handle in one hand. Keep your elbow tight to your side.':
    'قف أمام كيبل مرتفع وأمسك المقبض بيد واحدة، ومرفقك ملتصق بجانبك.',
  'Bring your hand back slowly, moving only your forearm.': 'أرجع المقبض ببطء، وحرّك ساعدك وحده.',
  'Warm up your fingers. Then hang from an edge of the fingerboard with your arms straight and your body still.':
    'ابدأ بإحماء أصابعك، ثم تعلّق بحافة لوحة التسلق وذراعاك مفرودتان وجسمك ثابت.',
  'Hold the bar with a close grip and your palms facing down. Rest the backs of your upper arms on the sloped pad.':
    'أمسك البار بقبضة ضيقة وكفّاك إلى أسفل، وأسند أعلى ذراعيك من الخلف إلى المسند المائل.',
  'Sit tall facing the cable and hold the bar in both hands, with your arms straight out in front of you.':
    'اجلس أمام الكيبل وظهرك مستقيم، وأمسك البار بكلتا يديك وذراعاك ممدودتان أمامك.',
  'Get on your hands and knees, with your hands under your shoulders and your knees under your hips.':
    'انزل على يديك وركبتيك، ويداك تحت كتفيك وركبتاك تحت حوضك.',
  'Face the straps and lean back with a straight body, holding the handles with your palms facing up.':
    'قف أمام الحبال المعلقة وأمسك مقبضيها وكفّاك إلى أعلى، ومِل إلى الخلف وجسمك مستقيم.',
  'Stand with your feet hip-width apart, holding a kettlebell in one hand.':
    'قف وقدماك بعرض حوضك، وأمسك الكيتلبل بيد واحدة.',
  'Stand a long step in front of a bench, facing away from it. Rest your right foot on the bench behind you.':
    'قف وظهرك إلى مقعد وبينك وبينه خطوة واسعة. ضع قدمك اليمنى على المقعد خلفك.',
  'Stand a long step in front of a bench, facing away from it. Rest your left foot on the bench behind you.':
    'قف وظهرك إلى مقعد وبينك وبينه خطوة واسعة. ضع قدمك اليسرى على المقعد خلفك.',
  'Stand with the kettlebell between your feet. Keep your back flat, push your hips back, bend your knees and grip the kettlebell firmly.':
    'قف والكيتلبل بين قدميك. أرجع حوضك إلى الخلف واثنِ ركبتيك، وأمسك الكيتلبل جيدًا وظهرك مستقيم.',
  'Keep your chin near your chest and roll your head in a half circle from your left shoulder to your right.':
    'حرّك رأسك في نصف دائرة من كتفك اليسرى إلى اليمنى، وذقنك قريب من صدرك.',
  'Keep your chin near your chest and roll your head in a half circle from shoulder to shoulder.':
    'حرّك رأسك في نصف دائرة من كتف إلى كتف، وذقنك قريب من صدرك.',
  'Stand with the ball of your right foot on the edge of a steady step and your heel hanging off it.':
    'قف بمشط قدمك اليمنى على حافة درجة ثابتة وكعبك في الهواء.',
  'Raise your arms into a Y, then a T, then a W, with your thumbs pointing up.':
    'ارفع ذراعيك على شكل حرف Y، ثم T، ثم W، وإبهاماك إلى أعلى.',
  'Hold for a second, then lower your arms slowly. Use little or no weight.':
    'اثبت لمدة ثانية وأنزل ذراعيك ببطء. استخدم وزنًا خفيفًا، أو تمرّن دون وزن.',
  'Sit with your knees bent and the ball in your hands, and lean back a little.':
    'اجلس وأمسك الكرة بيديك، ومِل بجسمك قليلًا إلى الخلف وركبتاك مثنيتان.',
  'Hold the bar of a low cable with your palms facing forward. Sit, lean forward and rest your elbows against the inside of your thighs.':
    'أمسك بار كيبل منخفض وكفّاك إلى الأمام واجلس، ثم انحنِ إلى الأمام وأسند مرفقيك إلى فخذيك من الداخل.',
  'Stand on one leg facing a low cable. Put its strap around your other ankle, and hold on to something steady.':
    'اربط طرف كيبل منخفض بأحد كاحليك، وقف أمامه على الساق الأخرى وتمسّك بشيء ثابت.',
  'Stand facing a high cable, holding the handle. Lean forward a little.':
    'قف أمام كيبل مرتفع وأمسك المقبض، وانحنِ قليلًا إلى الأمام.',
  'Stand facing a low cable and hold the handle in one hand. Bend forward from the hips with a flat back.':
    'قف أمام كيبل منخفض وأمسك المقبض بيد واحدة، وانحنِ من حوضك بظهر مستقيم.',
  'Stand sideways to a cable at chest height. Hold its handle close to your chest with both hands.':
    'قف وجانبك إلى كيبل على مستوى صدرك، وأمسك مقبضه بكلتا يديك قريبًا من صدرك.',
  'Stand with the ball of your left foot on the edge of a steady step and your heel hanging off it.':
    'قف على حافة درجة ثابتة بمشط قدمك اليسرى، وكعبك في الهواء.',
  'Hold a dumbbell in each hand. Rest your forearms on your thighs or a bench, with your palms up and your hands past your knees or the edge.':
    'أمسك دمبلًا في كل يد، وأسند ساعديك إلى فخذيك أو إلى مقعد، ويداك أمام ركبتيك أو خارج حافة المقعد وكفّاك إلى أعلى.',
  'Lift your chest, arms and legs a little off the floor, with your thumbs pointing up.':
    'ارفع صدرك وذراعيك وساقيك قليلًا عن الأرض وإبهاماك إلى أعلى.',
  'Warm up your fingers. Then hold an edge of the fingerboard with one hand, with that elbow bent and your feet on the floor.':
    'ابدأ بإحماء أصابعك، ثم أمسك حافة لوحة التسلق بيد واحدة ومرفقك مثني وقدماك على الأرض.',
  'Rest on your knees with your hands under your shoulders and your body in one line from head to knees.':
    'استند إلى ركبتيك ويداك تحت كتفيك، وجسمك على خط واحد من رأسك إلى ركبتيك.',
  'Pull the dumbbells up close to your body while your elbows move back.':
    'اسحب الدمبلين إلى أعلى قريبين من جسمك ومرفقاك يرجعان إلى الخلف.',
  'Stand with a dumbbell in each hand. Turn your palms forward and keep your hands a little away from your body.':
    'قف وأمسك دمبلًا في كل يد، وكفّاك إلى الأمام ويداك بعيدتان قليلًا عن جسمك.',
  'Bring the dumbbells down to your shoulders first, then lower them slowly until your arms are straight.':
    'أنزل الدمبلين إلى كتفيك أولًا، ثم أكمل إنزالهما ببطء حتى تستقيم ذراعاك.',
  'Hold a dumbbell in each hand and bend forward at your hips with a flat back.':
    'أمسك دمبلًا في كل يد، وانحنِ إلى الأمام من حوضك بظهر مستقيم.',
  'Press the dumbbells up until your arms are straight, keeping your wrists in line with your forearms.':
    'ادفع الدمبلين إلى أعلى حتى تستقيم ذراعاك، ورسغاك على خط ساعديك.',
  'Lean on a wall with one leg straight behind you and that heel on the floor.':
    'استند إلى حائط وإحدى ساقيك مفرودة خلفك وكعبها على الأرض.',
  'Face a wall with one foot behind the other and both heels down.':
    'قف أمام حائط وإحدى قدميك خلف الأخرى وكعباك على الأرض.',
  'Stand with the balls of your feet on the edge of a steady step and your heels hanging off it.':
    'قف ومشطا قدميك على حافة درجة ثابتة وكعباك في الهواء.',
  'Face the straps and lean back with a straight body, holding the handles with your palms facing each other.':
    'قف أمام الحبال المعلقة وأمسك مقبضيها وكفّاك متقابلتان، ومِل إلى الخلف وجسمك مستقيم.',
  'Lie on your back with your knees bent. Put your palms on the floor beside your ears with your fingers pointing to your shoulders.':
    'استلقِ على ظهرك وركبتاك مثنيتان، وكفّاك على الأرض بجانب أذنيك وأصابعك نحو كتفيك.',
  'Face away from the point where the straps are fixed and hold the handles in front of you. Lean forward with a straight body and your weight on your hands.':
    'قف وظهرك إلى مكان تثبيت الحبال وأمسك المقبضين أمامك، ومِل إلى الأمام وجسمك مستقيم ووزنك على يديك.',
  'Hold the handles of the straps at your sides and push yourself up until your arms are straight, with your shoulders down.':
    'أمسك مقبضي الحبال المعلقة وارفع نفسك بينهما، وذراعاك مفرودتان بجانب جسمك وكتفاك إلى أسفل.',
  'Stand between two low cables with one foot forward and a handle in each hand.':
    'قف بين كيبلين منخفضين وإحدى قدميك أمام الأخرى، وفي كل يد مقبض.',
  'Keep your knee straight and gently pull your foot towards you.': 'اسحب مشط قدمك نحوك برفق وركبتك مفرودة.',
  'Hang from the bar with your palms facing you. Keep your arms straight and your body still.':
    'تعلّق بالعقلة وكفّاك نحوك وذراعاك مفرودتان وجسمك ثابت.',
  'Hold a dumbbell in each hand. Stand behind an incline bench and lean forward until your chest rests on its top edge.':
    'أمسك دمبلًا في كل يد، وقف خلف مقعد مائل وانحنِ حتى يستند صدرك إلى حافته.',
  'Stand with the kettlebells close to your shins. Bend your hips and knees, keep your back flat and grip the kettlebells firmly.':
    'قف وأمام كل قدم كيتلبل قريب من ساقك. انحنِ من حوضك واثنِ ركبتيك وظهرك مستقيم، وأمسكهما جيدًا.',
  'Stand with the kettlebells at your shoulders and your elbows close to your ribs.':
    'قف وعند كل كتف كيتلبل، ومرفقاك قريبان من أضلاعك.',
  'Put the roller or ball under the muscle, and take some of your weight on your hands.':
    'ضع الأسطوانة الإسفنجية أو الكرة تحت العضلة، واستند إلى يديك لتخفف الضغط.',
  'Stand with the dumbbells beside your feet. Keep your back flat, push your hips back, bend your knees and grip the dumbbells firmly.':
    'قف والدمبلان بجانب قدميك. أرجع حوضك إلى الخلف واثنِ ركبتيك، وأمسك الدمبلين وظهرك مستقيم.',
  'Stand sideways to a low cable and hold its handle in the hand further from it.':
    'قف وجانبك إلى كيبل منخفض، والمقبض في اليد البعيدة عن الكيبل.',
  'Stand with your arms straight out in front of you at shoulder height, holding both ends of the band.':
    'قف وذراعاك ممدودتان أمامك على مستوى كتفيك، وأمسك طرفي حبل المقاومة.',
  'Bend your knees a little and straighten them fast to drive the bar up, then drop under it with your arms straight overhead.':
    'اثنِ ركبتيك قليلًا ثم افردهما بقوة ليندفع البار إلى أعلى، وانزل تحته وذراعاك مفرودتان فوق رأسك.',
  'Sit tall on a bench with a dumbbell in each hand. Turn your palms forward and keep your hands a little away from your body.':
    'اجلس على مقعد وظهرك مستقيم، وأمسك دمبلًا في كل يد وكفّاك إلى الأمام ويداك بعيدتان قليلًا عن جسمك.',
  'Hold the dumbbells up with straight arms and lift your legs, keeping them straight. Then lower the dumbbells slowly to your chest.':
    'ابدأ وذراعاك مفرودتان إلى أعلى، وارفع ساقيك مفرودتين عن الأرض، ثم أنزل الدمبلين ببطء إلى صدرك.',
  'Bend forward at your hips with a flat back and bent knees, and grip two dumbbells on the floor with your palms facing forward.':
    'انحنِ من حوضك بظهر مستقيم وركبتاك مثنيتان، وأمسك دمبلين على الأرض وكفّاك إلى الأمام.',
  'Hold a dumbbell in each hand. Lie face down on an incline bench and let your arms hang straight down.':
    'أمسك دمبلًا في كل يد، واستلقِ على بطنك على مقعد مائل وذراعاك متدليتان.',
  'Stand between two high cables with a handle in each hand, and lean forward with a flat back.':
    'قف بين كيبلين مرتفعين وفي كل يد مقبض، وانحنِ إلى الأمام وظهرك مستقيم.',
  'Stand between two cables, and hold the left one in your right hand and the right one in your left.':
    'قف بين كيبلين وأمسك كل كيبل باليد البعيدة عنه.',
  'Stand facing a high cable and hold the handle, with your elbows tight to your sides.':
    'قف أمام كيبل مرتفع وأمسك المقبض ومرفقاك ملتصقان بجانبيك.',
  'Sit tall in front of two cables at chest height or higher, holding a handle in each hand.':
    'اجلس وظهرك مستقيم أمام كيبلين على ارتفاع صدرك أو أعلى، وفي كل يد مقبض.',
  'Sit or kneel facing a high cable, holding the handle. Start with your arms reaching up.':
    'اجلس أو انزل على ركبتيك أمام كيبل مرتفع، وأمسك المقبض وذراعاك ممدودتان إلى أعلى.',
  'Stand with your back to a low cable, holding the handle in one hand with your palm facing forward. Keep your arm slightly behind your body.':
    'قف وظهرك إلى كيبل منخفض، وأمسك المقبض بيد واحدة وكفك إلى الأمام، وذراعك خلف جسمك قليلًا.',
  'Lie on your back with the dumbbells on your hips, the soles of your feet together and your knees out.':
    'استلقِ على ظهرك وباطنا قدميك متلاصقان وركبتاك إلى الخارج، والدمبلان على حوضك.',
  'Press the dumbbells from the front of your shoulders to just above your head, then lower them behind your head.':
    'ادفع الدمبلين من أمام كتفيك حتى يتجاوزا رأسك بقليل فقط، ثم أنزلهما خلف رأسك.',
  'Press the dumbbells up again, then bring them over your head and down to the front of your shoulders. Use a light weight, and stop if your shoulders hurt.':
    'ادفع الدمبلين مجددًا فوق رأسك وأعدهما إلى أمام كتفيك. ليكن الوزن خفيفًا، وتوقف إن آلمتك كتفاك.',
  'Stand facing a low cable and hold the handle in one hand. Lean forward with a flat back and keep that elbow bent by your side.':
    'قف أمام كيبل منخفض وانحنِ إلى الأمام وظهرك مستقيم، وأمسك المقبض بيد واحدة ومرفقك مثني بجانب جسمك.',
  'Stand with your back to the cable, holding the bar. Take a step forward.':
    'أمسك البار، وقف وظهرك إلى الكيبل، ثم تقدّم خطوة.',
  'Push the weight up with your shoulders only, keeping your elbows straight.':
    'ادفع الوزن إلى أعلى بكتفيك وحدهما، دون أن تثني مرفقيك.',
  'Stand with the bar on your upper back and one foot a long step in front of the other.':
    'قف وإحدى قدميك أمام الأخرى بخطوة واسعة والبار على أعلى ظهرك.',
  'Raise the dumbbells at an angle between front and side, with your thumbs up.':
    'ارفع الدمبلين في اتجاه بين الأمام والجانب، وإبهاماك إلى أعلى.',
  'Stand on one leg facing a band attached near the floor. Put its end around your other ankle, and hold on to something steady.':
    'اربط كاحل إحدى ساقيك بحبل مقاومة مثبّت أمامك في مكان منخفض. قف على الساق الأخرى وتمسّك بشيء ثابت.',
  'Sit with the balls of your feet on the edge of a steady step and the weight on your thighs, just above your knees.':
    'اجلس ومشطا قدميك على حافة درجة ثابتة والوزن على فخذيك فوق الركبتين بقليل.',
  'Stand facing a high cable, hold the rope with straight arms and lean forward a little.':
    'قف أمام كيبل مرتفع وأمسك الحبل، وانحنِ قليلًا إلى الأمام وذراعاك مفرودتان.',
  'Lean back on an incline bench in front of a high cable and hold the bar with a close grip and your arms reaching up.':
    'أسند ظهرك إلى مقعد مائل أمام كيبل مرتفع، وأمسك البار بقبضة ضيقة وذراعاك ممدودتان إلى أعلى.',
  'Sit on a bench below a high cable and hold the handle in one hand, with that arm stretched up.':
    'اجلس على مقعد تحت كيبل مرتفع وأمسك المقبض بيد واحدة وذراعك ممدودة إلى أعلى.',
  'Lie on a decline bench with your feet hooked under the pads. Hold a handle in each hand, with a low cable on each side.':
    'استلقِ على مقعد مائل بين كيبلين منخفضين ورأسك إلى أسفل، وثبّت قدميك وأمسك مقبضًا في كل يد.',
  'Sit sideways to a high cable and hold the handle in the hand further from the cable.':
    'اجلس وجانبك إلى كيبل مرتفع، وأمسك المقبض باليد البعيدة عنه.',
  'Lean back on an incline bench. Hold a handle in each hand, with a low cable on each side.':
    'أسند ظهرك إلى مقعد مائل بين كيبلين منخفضين، وأمسك مقبضًا بكل يد.',
  'Stand facing a high cable with your elbows tight to your sides, holding the handle with your palms facing each other.':
    'قف أمام كيبل مرتفع، وأمسك المقبض وكفّاك متقابلتان ومرفقاك ملتصقان بجانبيك.',
  'Stand with your back to the cable, holding the handle in one hand. Take a step forward.':
    'أمسك المقبض بيد واحدة، وقف وظهرك إلى الكيبل، ثم تقدّم خطوة.',
  'Bring your knees back together slowly, keeping your back against the pad.':
    'أعد ركبتيك إلى الوسط ببطء وظهرك على المسند.',
  'Curl the dumbbells with your palms up, then turn your palms away from you at the top.':
    'ارفع الدمبلين وكفّاك إلى أعلى، وفي نهاية الرفع أدر كفيك إلى الأمام.',
  'Get on your hands and feet with your knees just off the floor and a dumbbell on the floor beside your waist.':
    'استند إلى يديك وقدميك وركبتاك مرفوعتان قليلًا عن الأرض، والدمبل على الأرض بجانب خصرك.',
  'Hold the bar and stand with one foot half a step back and its heel off the floor.':
    'قف وإحدى قدميك خلف الأخرى بنصف خطوة وكعبها مرفوع، وأمسك البار.',
  'Stand between two high cables with one foot forward and a handle in each hand.':
    'قف بين كيبلين مرتفعين وإحدى قدميك أمام الأخرى، وأمسك مقبضًا في كل يد.',
  'Hang from the bar with a wide grip. Keep your arms straight and your body still.':
    'تعلّق بالعقلة بقبضة واسعة وذراعاك مفرودتان وجسمك ثابت.',
  'Hang from two parallel handles with your palms facing each other. Keep your arms straight and your body still.':
    'تعلّق بمقبضين متوازيين وكفّاك متقابلتان، وذراعاك مفرودتان وجسمك ثابت.',
  'Hold the bar with your palms facing back. Bend forward at your hips with a flat back and your knees slightly bent.':
    'أمسك البار وكفّاك إلى الخلف، وانحنِ من حوضك بظهر مستقيم وركبتاك مثنيتان قليلًا.',
  'Hold the bar with your palms facing forward. Bend forward at your hips with a flat back and your knees slightly bent.':
    'أمسك البار وكفّاك إلى الأمام، وانحنِ من حوضك بظهر مستقيم وركبتاك مثنيتان قليلًا.',
  'Stand a long step in front of a bench, facing away from it, holding a dumbbell in each hand. Rest one foot on the bench behind you.':
    'قف وظهرك إلى مقعد وبينك وبينه خطوة واسعة، وفي كل يد دمبل. ضع إحدى قدميك على المقعد خلفك.',
  'Lie on your side with your bottom arm out in front of you and that elbow at a right angle, your hand pointing up and your palm facing your feet.':
    'استلقِ على جانبك وذراعك السفلى أمامك ومرفقك مثني بزاوية قائمة، ويدك إلى أعلى وكفك نحو قدميك.',
  'Lie on your side with a light dumbbell in your top hand. Bend that elbow at a right angle and rest it on your ribs.':
    'استلقِ على جانبك وأمسك دمبلًا خفيفًا باليد العليا، ومرفقك مثني بزاوية قائمة ومستند إلى أضلاعك.',
  'Stand sideways to a cable at elbow height and hold the handle in the nearer hand, with that elbow at a right angle against your side.':
    'قف وجانبك إلى كيبل على ارتفاع مرفقك، وأمسك المقبض باليد القريبة منه، ومرفقك مثني بزاوية قائمة وملتصق بجانبك.',
  'Let the band come back slowly until your arms are straight.': 'أعد الحبل ببطء حتى تستقيم ذراعاك.',
  'Hold the handles of the straps with your palms facing each other. Lean back with your heels on the floor and your body in one line.':
    'أمسك مقبضي الحبال المعلقة وكفّاك متقابلتان، ومِل إلى الخلف بجسم مستقيم وكعباك على الأرض.',
  'Stand sideways to a low cable and hold its handle in the hand further from it, so that the cable runs in front of your body.':
    'قف وجانبك إلى كيبل منخفض، وأمسك المقبض باليد البعيدة عنه بحيث يمر السلك أمام جسمك.',
  'Stand sideways to a low cable and hold its handle in the hand further from it, so that the cable runs behind your back.':
    'قف وجانبك إلى كيبل منخفض، والمقبض في يدك البعيدة عنه، والكيبل يمر خلف ظهرك.',
  'Stand facing two low cables with a handle in each hand.': 'قف أمام كيبلين منخفضين وأمسك مقبضًا بكل يد.',
  'Sit in front of a low cable and hold the bar with your palms up. Rest your forearms on your thighs with your hands past your knees.':
    'اجلس أمام كيبل منخفض وأمسك البار وكفّاك إلى أعلى، وأسند ساعديك إلى فخذيك ويداك أمام ركبتيك.',
  'Raise your arms to make a Y, with your thumbs up.': 'ارفع ذراعيك على شكل حرف Y، وإبهاماك إلى أعلى.',
  'Sit on the floor with your palms behind you and your fingers pointing back.':
    'اجلس على الأرض وكفّاك خلفك وأصابعك إلى الخلف.',
  'Put the roller under your calf, and take some of your weight on your hands.':
    'ضع الأسطوانة الإسفنجية تحت سمانتك، واستند إلى يديك لتخفف الضغط عنها.',
  'Put the roller under the back of your thigh, and take some of your weight on your hands.':
    'ضع الأسطوانة الإسفنجية تحت فخذك من الخلف، واستند إلى يديك لتخفف الضغط.',
  'Put the roller under the muscle beside your shin, and take some of your weight on your hands.':
    'ضع الأسطوانة الإسفنجية تحت العضلة التي بجانب قصبة ساقك، واستند إلى يديك لتخفف الضغط.',
  'Put the roller under the outside of your thigh, and take some of your weight on your hands.':
    'ضع الأسطوانة الإسفنجية تحت الجانب الخارجي من فخذك، واستند إلى يديك لتخفف الضغط.',
  'Put the roller under the front of your thigh, and take some of your weight on your hands.':
    'ضع الأسطوانة الإسفنجية تحت فخذك من الأمام، واستند إلى يديك لتخفف الضغط.',
  'Put the roller under your glutes, and take some of your weight on your hands.':
    'ضع الأسطوانة الإسفنجية تحت مؤخرتك، واستند إلى يديك لتخفف الضغط.',
  'Put the roller under the inside of your thigh, and take some of your weight on your hands.':
    'ضع الأسطوانة الإسفنجية تحت الجانب الداخلي من فخذك، واستند إلى يديك لتخفف الضغط.',
  'Hold a dumbbell in each hand. Rest your forearms on your thighs or a bench, with your palms down and your hands past your knees or the edge.':
    'أمسك دمبلًا في كل يد وكفّاك إلى أسفل، وأسند ساعديك إلى فخذيك أو إلى مقعد، ويداك أمام ركبتيك أو خارج حافة المقعد.',
  'Stand sideways to a cable at hip height and hold its handle in the hand further from the cable.':
    'قف وجانبك إلى كيبل على مستوى حوضك، وأمسك المقبض باليد البعيدة عن الكيبل.',
  'Sit on the floor with one leg bent in front of you and the other bent out to the side, with both knees at right angles.':
    'اجلس على الأرض وإحدى ساقيك مثنية أمامك والأخرى مثنية إلى الجانب، وكلتا الركبتين بزاوية قائمة.',
  'Stand facing a high cable, holding the rope. Keep your elbows tight to your sides.':
    'قف أمام كيبل مرتفع وأمسك الحبل، ومرفقاك ملتصقان بجانبيك.',
  'Stand facing a low cable and hold the handle. Bend forward from the hips with a flat back.':
    'قف أمام كيبل منخفض وأمسك المقبض، وانحنِ من حوضك بظهر مستقيم.',
  'Pull the handle to your waist, moving your elbows back beside your body.':
    'اسحب المقبض إلى خصرك، وأرجع مرفقيك إلى الخلف بجانب جسمك.',
  'Stand up fast and pull the kettlebell to your upper chest, keeping your elbows higher than your hands.':
    'انهض بقوة واسحب الكيتلبل إلى الجزء العلوي من صدرك ومرفقاك أعلى من يديك.',
  'Stand facing a band attached high up, holding both ends. Keep your elbows tight to your sides.':
    'قف أمام حبل مقاومة مثبّت في مكان مرتفع وأمسك طرفيه، ومرفقاك ملتصقان بجانبيك.',
  'Stand sideways to a low cable and hold its handle in the hand further from it. Bend forward with a flat back.':
    'قف وجانبك إلى كيبل منخفض وأمسك مقبضه باليد البعيدة، ثم انحنِ إلى الأمام وظهرك مستقيم.',
  'Hold the Smith bar and bend forward at your hips with a flat back.':
    'أمسك بار السميث، وانحنِ إلى الأمام من حوضك بظهر مستقيم.',
  'Hold the bar and bend forward at your hips with a flat back.':
    'أمسك البار، وانحنِ إلى الأمام من حوضك بظهر مستقيم.',
  'Hold a dumbbell in each hand. Bend forward with a flat back and rest your forehead on a bench.':
    'أمسك دمبلًا في كل يد، وانحنِ إلى الأمام وظهرك مستقيم وجبهتك مسندة إلى مقعد.',
  'Stand sideways to a cable at elbow height and hold the handle in the nearer hand, with that elbow bent at your side.':
    'قف وجانبك إلى كيبل على ارتفاع مرفقك، وأمسك المقبض باليد القريبة منه ومرفقك مثني بجانبك.',
  'Sit between two cables, and hold the left one in your right hand and the right one in your left.':
    'اجلس بين كيبلين وأمسك كل كيبل باليد البعيدة عنه.',
  'Pull the dumbbell up in front of your body, keeping your elbow higher than your hand.':
    'اسحب الدمبل إلى أعلى أمام جسمك، ومرفقك أعلى من يدك.',
  'Stop just below chest height and lower the dumbbell slowly. If your shoulder hurts, stop lower than that.':
    'توقف عندما يصل الدمبل إلى أسفل صدرك، وأنزله ببطء. إن آلمتك كتفك فتوقف قبل هذا الارتفاع.',
  'Let the band come back slowly until your elbows are level with your chest.':
    'ارجع ببطء حتى يصبح مرفقاك على مستوى صدرك.',
  'Lie on your back on a bench with your feet flat on the floor. Hold a handle in each hand, with a low cable on each side.':
    'استلقِ على ظهرك على مقعد بين كيبلين منخفضين وقدماك ثابتتان على الأرض، وأمسك مقبضًا بكل يد.',
  'With nearly straight arms, raise the bar from your thighs to above your chest, then lower it behind your head.':
    'ارفع البار من فخذيك حتى يصبح فوق صدرك وذراعاك شبه مفرودتين، ثم أنزله خلف رأسك.',
  'Lie on a decline bench with your feet hooked under the pads, holding the bar with a wide grip.':
    'استلقِ على مقعد مائل ورأسك إلى أسفل، وثبّت قدميك وأمسك البار بقبضة واسعة.',
  'Lie on your back on the floor with your knees bent, holding the middle of the bar in one hand.':
    'استلقِ على ظهرك على الأرض وركبتاك مثنيتان، وأمسك البار من منتصفه بيد واحدة.',
  'Unhook the bar and straighten your arms. Lower the bar slowly to the middle of your chest, keeping your elbows fairly close to your body.':
    'حرّر البار من خطافيه وافرد ذراعيك إلى أعلى، ثم أنزله ببطء إلى منتصف صدرك ومرفقاك قريبان من جسمك.',
  'Hang from two parallel handles that are close together, with your palms facing each other. Keep your arms straight and your body still.':
    'تعلّق بمقبضين متوازيين متقاربين وكفّاك متقابلتان، وذراعاك مفرودتان وجسمك ثابت.',
  'Hang from the bar with a wide grip and your palms facing you. Keep your arms straight and your body still.':
    'تعلّق بالعقلة بقبضة واسعة وكفّاك نحوك وذراعاك مفرودتان وجسمك ثابت.',
  'Stand with the bar on your upper back and your feet much wider than your shoulders.':
    'قف وقدماك متباعدتان جدًا والبار على أعلى ظهرك.',
  'Stand on one leg with the bar on your upper back and a steady bench or box behind you.':
    'قف على ساق واحدة وخلفك مقعد أو صندوق ثابت، والبار على أعلى ظهرك.',
  'Stand in front of a steady bench or box and put one whole foot on it, with the bar on your upper back.':
    'قف والبار على أعلى ظهرك أمام مقعد أو صندوق ثابت، وضَعْ عليه إحدى قدميك كاملة.',
  'Lie on your back on the machine with your shoulders against the pads and your feet on the platform.':
    'استلقِ على ظهرك على الجهاز وكتفاك على المساند وقدماك على المنصة.',
  'Stand with the bar on your upper back and your feet close together.':
    'قف وقدماك متقاربتان والبار على أعلى ظهرك.',
  'Stand with the bar close to your shins. Bend your hips and knees, keep your back flat and grip the middle of the bar firmly with one hand.':
    'قف والبار قريب من قصبتي ساقيك. انحنِ من حوضك واثنِ ركبتيك وظهرك مستقيم، وأمسك البار جيدًا من منتصفه بيد واحدة.',
  'Bend your knees and catch the bar with your arm straight overhead, then stand up. Learn this with a light weight.':
    'انزل تحت الوزن وذراعك مفرودة فوق رأسك، ثم انهض. تعلّم هذا التمرين بوزن خفيف.',
  'Learn the movement without weight first, then hold a weight against your chest with your free hand.':
    'تعلّم الحركة أولًا دون وزن، ثم أمسك الوزن على صدرك بيدك الحرة.',
  'Stand with the bar on your upper back, your feet wider than your shoulders and your toes turned out.':
    'قف والبار على أعلى ظهرك، وقدماك متباعدتان أكثر من عرض كتفيك وأصابع قدميك إلى الخارج.',
  'Lean back on an incline bench. Reach back to a low cable and hold the bar.':
    'أسند ظهرك إلى مقعد مائل، وأمسك من خلف رأسك بارًا موصولًا بكيبل منخفض.',
  'Lie on your back on a bench with your feet flat on the floor. Reach back to a low cable and hold the bar.':
    'استلقِ على ظهرك على مقعد وقدماك ثابتتان على الأرض، وأمسك من خلف رأسك بارًا موصولًا بكيبل منخفض.',
  'Raise the dumbbell overhead, then bend only your elbow until your hand is behind your head.':
    'ارفع الدمبل فوق رأسك، ثم اثنِ مرفقك فقط حتى تصبح يدك خلف رأسك.',
  'Straighten your arm up again, with your elbow close to your head and your abs tight.':
    'افرد ذراعك إلى أعلى مجددًا، ومرفقك قريب من رأسك، وبطنك مشدود.',
  'Stand facing a high cable, holding the bar with your palms facing up. Keep your elbows tight to your sides.':
    'قف أمام كيبل مرتفع وأمسك البار وكفّاك إلى أعلى، ومرفقاك ملتصقان بجانبيك.',
  'Hold a dumbbell in one hand. Stand or sit, lean forward with a flat back and keep that elbow bent by your side.':
    'أمسك دمبلًا بيد واحدة، وانحنِ إلى الأمام واقفًا أو جالسًا وظهرك مستقيم، ومرفقك مثني بجانب جسمك.',
  'Stand facing a high cable, holding the V-shaped handle. Keep your elbows tight to your sides.':
    'قف أمام كيبل مرتفع وأمسك المقبض المثلث، ومرفقاك ملتصقان بجانبيك.',
  'Hold the bar of a low cable with your palms facing up and rest the backs of your upper arms on the sloped pad.':
    'أمسك بار كيبل منخفض وكفّاك إلى أعلى، وأسند أعلى ذراعيك من الخلف إلى المسند المائل.',
  'Pull the bar up close to your body while your elbows move back.':
    'اسحب البار إلى أعلى قريبًا من جسمك ومرفقاك يرجعان إلى الخلف.',
  'Stand between two high cables with a handle in each hand and your arms out to the sides at shoulder height.':
    'قف بين كيبلين مرتفعين، وفي كل يد مقبض، وذراعاك ممدودتان إلى الجانبين على مستوى كتفيك.',
  'Curl the dumbbells up, with your forearms pointing a little outwards and your elbows behind your body.':
    'ارفع الدمبلين وساعداك مائلان قليلًا إلى الخارج، ومرفقاك ثابتان خلف جسمك.',
  'Let the bar go back slowly until your arms are straight.': 'أعد البار ببطء حتى تستقيم ذراعاك.',
  'Hold a dumbbell in each hand with your palms facing each other and rest the backs of your upper arms on the sloped pad.':
    'أمسك دمبلًا في كل يد وكفّاك متقابلتان، وأسند أعلى ذراعيك من الخلف إلى المسند المائل.',
  'Stand with your feet hip-width apart, holding a plate in both hands with your palms facing back.':
    'قف وقدماك بعرض حوضك، والقرص في يديك وكفّاك إلى الخلف.',
  'Hold the bar with a close grip and your palms facing forward. Sit, lean forward and rest your elbows against the inside of your thighs.':
    'أمسك البار بقبضة ضيقة وكفّاك إلى الأمام واجلس، ثم انحنِ إلى الأمام وأسند مرفقيك إلى فخذيك من الداخل.',
  'Lie face down on an incline bench and let your arms hang straight down, holding the bar with your palms facing forward.':
    'استلقِ على بطنك على مقعد مائل وذراعاك متدليتان، وأمسك البار وكفّاك إلى الأمام.',
  'Stand with your feet hip-width apart, holding the middle of the bar in one hand with your palm facing forward.':
    'قف وقدماك بعرض حوضك، وأمسك البار من منتصفه بيد واحدة وكفك إلى الأمام.',
  'Sit on a stability ball with a dumbbell in one hand. Lean forward and rest that elbow against the inside of your thigh.':
    'اجلس على كرة التوازن وأمسك دمبلًا بيد واحدة. انحنِ إلى الأمام وأسند مرفق الذراع نفسها إلى فخذك من الداخل.',
  'Stand on one leg with your other foot behind you on a stability ball and a dumbbell in each hand.':
    'قف على ساق واحدة والقدم الأخرى خلفك على كرة التوازن، وفي كل يد دمبل.',
  'Sit on a stability ball with your feet flat on the floor, holding a medicine ball in both hands.':
    'اجلس على كرة التوازن وقدماك ثابتتان على الأرض، والكرة الطبية في يديك.',
  'Sit with the ball of one foot on the edge of a steady step and the weight on that thigh, just above the knee.':
    'اجلس ومشط إحدى قدميك على حافة درجة ثابتة، والوزن على فخذ الساق نفسها فوق الركبة بقليل.',
  'Stand with the bar on your upper back and your heels on the edge of a steady step.':
    'قف وكعباك على حافة درجة ثابتة والبار على أعلى ظهرك.',
  'Stand with the bar on your upper back, the balls of your feet on the edge of a steady step and your heels hanging off it.':
    'قف ومشطا قدميك على حافة درجة ثابتة وكعباك في الهواء والبار على أعلى ظهرك.',
  'Stand with the balls of your feet on the edge of a steady step and your heels hanging off it, holding a dumbbell in each hand.':
    'أمسك دمبلًا في كل يد، وقف ومشطا قدميك على حافة درجة ثابتة وكعباك في الهواء.',
  'Sit at the pulldown with your thighs under the pad and a handle in each hand.':
    'أمسك مقبضًا بكل يد، ثم اجلس على جهاز السحب وثبّت فخذيك تحت المسند.',
  'Attach the band high up and kneel or sit below it, holding both ends with a close grip.':
    'ثبّت حبل المقاومة في مكان مرتفع، وانزل على ركبتيك أو اجلس تحته وأمسك طرفيه بقبضة ضيقة.',
  'Attach the band high up and kneel or sit below it, holding both ends with your palms facing you.':
    'ثبّت حبل المقاومة في مكان مرتفع، وانزل على ركبتيك أو اجلس تحته، وأمسك طرفيه وكفّاك نحوك.',
  'Stand sideways to a band attached at chest height. Hold its end close to your chest with both hands.':
    'قف وجانبك إلى حبل مقاومة مثبّت على مستوى صدرك، وأمسك طرفه بكلتا يديك قريبًا من صدرك.',
  'Stand on the band or attach it near the floor. Hold one end in one hand and lean forward a little.':
    'قف على حبل المقاومة أو ثبّته في مكان منخفض. أمسك طرفه بيد واحدة وانحنِ قليلًا إلى الأمام.',
  'Pull the band to your waist, moving your elbow back.':
    'اسحب حبل المقاومة إلى خصرك، ومرفقك يرجع إلى الخلف.',
  'Stand with your back to a band attached at chest height, holding its free end in one hand. Put one foot forward.':
    'قف وخلفك حبل مقاومة مثبّت على مستوى صدرك، وقدّم إحدى قدميك وأمسك طرف الحبل بيد واحدة.',
  'Stand with your back to a band attached near the floor and hold it between your legs.':
    'قف وظهرك إلى حبل مقاومة مثبّت في مكان منخفض، وأمسكه من بين ساقيك.',
  'Stand with the ball of one foot on the edge of a steady step and your heel hanging off it. Keep the middle of the band under that foot and hold both ends.':
    'ضع منتصف حبل المقاومة على حافة درجة ثابتة، وقف عليه بمشط قدم واحدة وكعبك في الهواء، وأمسك طرفيه.',
  'Stand on one leg with your heel on the edge of a steady step and the middle of the band under your foot, holding both ends.':
    'قف على ساق واحدة وكعبها على حافة درجة ثابتة ومنتصف حبل المقاومة تحته، وأمسك طرفي الحبل.',
  'Stand with your back to a band attached high up and hold the band beside your head.':
    'قف وخلفك حبل مقاومة مثبّت في الأعلى، وأمسكه بجانب رأسك.',
  'Stand with your back to a band attached high up and hold it beside your head.':
    'قف وظهرك إلى حبل مقاومة مثبّت في مكان مرتفع، وأمسكه بجانب رأسك.',
  'Push your hips back with your knees almost straight, and lower the band close to your legs.':
    'أرجع حوضك إلى الخلف وساقاك شبه مفرودتين، وأنزل حبل المقاومة قريبًا منهما.',
  'Lay the middle of the band over the edge of a steady step. Stand on it with the balls of your feet, let your heels hang off and hold both ends.':
    'ضع منتصف حبل المقاومة على حافة درجة ثابتة، وقف عليه بمشطي قدميك وكعباك في الهواء، وأمسك طرفيه.',
  'Stand facing a band attached near the floor, holding both ends.':
    'ثبّت حبل المقاومة في مكان منخفض، وقف أمامه وأمسك طرفيه.',
  'Lie with your chest on an incline bench and let your arms hang down, holding the bar.':
    'أسند صدرك إلى مقعد مائل وذراعاك متدليتان، ثم أمسك البار.',
  'Stand with the bar on your upper back and your feet together.':
    'قف وقدماك متلاصقتان والبار على أعلى ظهرك.',
  'Bend forward from the hips with a flat back and rest one hand on a bench or your thigh, holding the middle of the bar in the other.':
    'انحنِ من حوضك بظهر مستقيم وأسند يدًا إلى مقعد أو إلى فخذك، وأمسك البار من منتصفه باليد الأخرى.',
  'Hold the bar. Rest your forearms on a bench, with your palms down and your hands past the edge.':
    'أمسك البار وكفّاك إلى أسفل، وأسند ساعديك إلى مقعد ويداك خارج حافته.',
  'Hold the bar. Rest your forearms on a bench, with your palms up and your hands past the edge.':
    'أمسك البار، وأسند ساعديك إلى مقعد، ويداك خارج حافته وكفّاك إلى أعلى.',
  'Start with the bar above your chest. Lower it slowly behind your head and bring it back.':
    'ابدأ والبار فوق صدرك وأنزله خلف رأسك ببطء، ثم أعده إلى مكانه.',
  'Lie on a decline bench with your feet hooked under the pads, holding the bar with your palms facing your head.':
    'استلقِ على مقعد مائل ورأسك إلى أسفل، وثبّت قدميك، وأمسك البار وكفّاك نحو رأسك.',
  'Lie with your chest on an incline bench and let your arms hang down, holding the bar with your palms facing forward.':
    'أسند صدرك إلى مقعد مائل وذراعاك متدليتان، ثم أمسك البار وكفّاك إلى الأمام.',
  'Hold the bar with your palms facing down and rest the backs of your upper arms on the sloped pad.':
    'أمسك البار وكفّاك إلى أسفل، وأسند الجزء الخلفي من أعلى ذراعيك إلى المسند المائل.',
  'Raise the bar overhead, then lower it slowly behind your head, no lower than your ears.':
    'ارفع البار إلى أعلى، ثم أنزله ببطء خلف رأسك، إلى مستوى أذنيك فقط.',
  'Press the bar from the front of your shoulders to just above your head, then lower it behind your head.':
    'ادفع البار من أمام كتفيك حتى يعلو رأسك بقليل فقط، ثم أنزله خلف رأسك.',
  'Press the bar up again, then bring it over your head and down to the front of your shoulders. Use a light weight, and stop if your shoulders hurt.':
    'ادفع البار مجددًا فوق رأسك وأعده إلى أمام كتفيك. ليكن الوزن خفيفًا، وتوقف إن آلمتك كتفاك.',
  'Stand a long step in front of a bench, facing away from it, with the bar on your upper back. Rest one foot on the bench behind you.':
    'قف وظهرك إلى مقعد وبينك وبينه خطوة واسعة، والبار على أعلى ظهرك. ضع إحدى قدميك على المقعد خلفك.',
  'Stand holding the bar behind your back with your palms facing back.':
    'قف وأمسك البار خلف ظهرك وكفّاك إلى الخلف.',
  'Hold the bar with your palms facing forward. Stand, lean forward and let your arms hang straight down.':
    'قف وأمسك البار وكفّاك إلى الأمام، ثم انحنِ إلى الأمام وذراعاك متدليتان.',
  'Push your hips back with your knees almost straight, and lower the bar close to your legs.':
    'أرجع حوضك إلى الخلف وساقاك شبه مفرودتين، وأنزل البار قريبًا منهما.',
  'Stop just below chest height and lower the bar slowly. If your shoulders hurt, stop lower than that.':
    'توقف عندما يصل البار إلى أسفل صدرك، وأنزله ببطء. إن آلمتك كتفاك فتوقف قبل هذا الارتفاع.',
  'Hang from the bar with a close grip and your palms facing you. Keep your arms straight and your body still.':
    'تعلّق بالعقلة بقبضة ضيقة وكفّاك نحوك وذراعاك مفرودتان وجسمك ثابت.',
  'Lean back again slowly until your arm is straight.': 'مِل إلى الخلف ببطء من جديد حتى تستقيم ذراعك.',
  'Lean back again slowly until your arms are straight.': 'مِل إلى الخلف ببطء من جديد حتى تستقيم ذراعاك.',
  'Lower your hand slowly, then press with the other arm, without leaning to the side.':
    'أنزل ذراعك ببطء وكرر بالأخرى، دون أن تميل إلى الجانب.',
  'Sit between two high cables, then reach up and across to hold each handle with the opposite hand.':
    'اجلس بين كيبلين مرتفعين وأمسك كل كيبل باليد البعيدة عنه، وذراعاك ممدودتان إلى أعلى.',
  'Stand over the handle of a low cable. Keep your back flat, push your hips back, bend your knees and grip the handle firmly.':
    'قف ومقبض كيبل منخفض بين قدميك. أرجع حوضك إلى الخلف واثنِ ركبتيك، وأمسك المقبض جيدًا وظهرك مستقيم.',
  'Lie on a decline bench with your feet hooked under the pads. With one hand, hold the handle of a low cable beside you.':
    'استلقِ على مقعد مائل ورأسك إلى أسفل، وثبّت قدميك، وبجانبك كيبل منخفض ومقبضه في يدك.',
  'Let the handle come back slowly until your elbow is level with your chest.':
    'أنزل المقبض ببطء حتى يصبح مرفقك على مستوى صدرك.',
  'Kneel facing a high cable, holding the handle. Start with your arms reaching up.':
    'انزل على ركبتيك أمام كيبل مرتفع، وأمسك المقبض وذراعاك ممدودتان إلى أعلى.',
  'Hold the handle of a low cable. Lie with your chest on an incline bench and let your arms hang down.':
    'أمسك مقبض كيبل منخفض بكلتا يديك، وأسند صدرك إلى مقعد مائل وذراعاك متدليتان.',
  'Lean back on a stability ball with your hips low and your chest up. Hold a handle in each hand, with a low cable on each side.':
    'أسند ظهرك إلى كرة التوازن بين كيبلين منخفضين، وأمسك مقبضًا في كل يد، وحوضك منخفض وصدرك متجه إلى الأعلى.',
  'Let the rope rise slowly until your arms are straight, without swinging your body.':
    'أعد الحبل ببطء حتى تستقيم ذراعاك، دون أن تؤرجح جسمك.',
  'Rest your shoulders and upper back on a stability ball with your hips lifted. With one hand, hold the handle of a low cable beside you.':
    'أسند كتفيك وأعلى ظهرك إلى كرة التوازن وارفع حوضك، وبجانبك كيبل منخفض ومقبضه في يدك.',
  'Lean back on a stability ball with your hips low and your chest up. With one hand, hold the handle of a low cable beside you.':
    'أسند ظهرك إلى كرة التوازن وحوضك منخفض وصدرك متجه إلى الأعلى، وبجانبك كيبل منخفض ومقبضه في يدك.',
  'Lean back on an incline bench. With one hand, hold the handle of a low cable beside you.':
    'أسند ظهرك إلى مقعد مائل، وبجانبك كيبل منخفض ومقبضه في يدك.',
  'Hold the handle of a low cable in one hand with your palm facing up and rest the back of that upper arm on the sloped pad.':
    'أمسك مقبض كيبل منخفض بيد واحدة وكفك إلى أعلى، وأسند الجزء الخلفي من أعلى ذراعك إلى المسند المائل.',
  'Hold the handle of a low cable in one hand with your palm facing down and rest the back of that upper arm on the sloped pad.':
    'أمسك مقبض كيبل منخفض بيد واحدة وكفك إلى أسفل، وأسند ظهر عضدك إلى المسند المائل.',
  'Kneel facing a high cable, holding the handle in one hand. Start with your arm reaching up.':
    'اجثُ على ركبتيك أمام كيبل مرتفع، وأمسك المقبض بيد واحدة وذراعك ممدودة إلى أعلى.',
  'Squeeze your shoulder blade towards your spine for a moment, then straighten your arm slowly.':
    'قرّب لوح كتفك من عمودك الفقري لحظة وارجع ببطء.',
  'Stand with your back to the cable, holding the rope. Take a step forward.':
    'أمسك الحبل، وقف وظهرك إلى الكيبل، ثم تقدّم خطوة.',
  'Stand facing a cable at waist height, holding the handle. Bend your knees slightly and keep your back flat.':
    'قف أمام كيبل على ارتفاع خصرك وأمسك المقبض. اثنِ ركبتيك قليلًا وأبقِ ظهرك مستقيمًا.',
  'Pull the handle to your waist, turning your palms and moving your elbows back beside your body.':
    'اسحب المقبض إلى خصرك وأدر كفيك أثناء السحب، ومرفقاك يرجعان إلى الخلف بجانب جسمك.',
  'Rest your shoulders and upper back on a stability ball with your hips lifted. Hold a handle in each hand, with a low cable on each side.':
    'أمسك مقبضي كيبلين منخفضين على جانبيك، وأسند كتفيك وأعلى ظهرك إلى كرة التوازن وارفع حوضك.',
  'Let the handles come back slowly until your arms are straight.': 'أعد المقبضين ببطء حتى تستقيم ذراعاك.',
  'Let the rope come back slowly until your arms are straight.': 'أعد الحبل ببطء حتى تستقيم ذراعاك.',
  'Stand facing a high cable with your elbows tight to your sides, holding the rope.':
    'قف أمام كيبل مرتفع، وأمسك الحبل بيديك ومرفقاك ملتصقان بجانبيك.',
  'Tip your head forward a little and pull the bar slowly down behind it, no lower than your ears.':
    'أمِل رأسك قليلًا إلى الأمام، واسحب البار ببطء خلف رأسك إلى مستوى أذنيك فقط.',
  'Hang the arm blaster from your neck and stand facing a high cable, holding the bar with your palms facing up. Keep your elbows against the arm blaster.':
    'علّق مسند الذراعين في رقبتك وقف أمام كيبل مرتفع، وأمسك البار وكفّاك إلى أعلى ومرفقاك مستندان إلى المسند.',
  'Hold the bar of a low cable with your palms facing down and rest the backs of your upper arms on the sloped pad.':
    'أمسك بار كيبل منخفض وكفّاك إلى أسفل، وأسند أعلى ذراعيك من الخلف إلى المسند المائل.',
  'Let the ropes return slowly until your arms are straight.': 'أعد الحبلين ببطء حتى تستقيم ذراعاك.',
  'Hold the rope of a low cable. Lie with your chest on an incline bench and let your arms hang down.':
    'أمسك حبل كيبل منخفض، وأسند صدرك إلى مقعد مائل وذراعاك متدليتان.',
  'Hold the rope of a low cable with your palms facing each other and rest the backs of your upper arms on the sloped pad.':
    'أمسك حبل كيبل منخفض وكفّاك متقابلتان، وأسند أعلى ذراعيك من الخلف إلى المسند المائل.',
  'Lean back on an incline bench. Reach back to a low cable and hold the rope.':
    'أسند ظهرك إلى مقعد مائل، وأمسك من خلف رأسك الحبل الموصول بكيبل منخفض.',
  'Lie on your back on the floor with your knees bent. Reach back to a low cable and hold the rope.':
    'استلقِ على ظهرك على الأرض وركبتاك مثنيتان، وأمسك حبل كيبل منخفض خلف رأسك.',
  'Hold the rope of a low cable in one hand with your palm facing in and rest the back of that upper arm on the sloped pad.':
    'أمسك حبل كيبل منخفض بيد واحدة وكفك إلى الداخل، وأسند الجزء الخلفي من أعلى ذراعك إلى المسند المائل.',
  'Sit on a bench with your back to two cables at chest height and a handle in each hand.':
    'اجلس على مقعد وظهرك إلى كيبلين على مستوى صدرك، وفي كل يد مقبض.',
  'Sit tall in front of two low cables with your feet firmly in place and a handle in each hand.':
    'اجلس أمام كيبلين منخفضين وظهرك مستقيم، وثبّت قدميك وأمسك مقبضًا بكل يد.',
  'Hold the handle of a low cable in one hand with your palm facing forward. Sit, lean forward and rest that elbow against the inside of your thigh.':
    'أمسك مقبض كيبل منخفض بيد واحدة وكفك إلى الأمام واجلس، ثم انحنِ إلى الأمام وأسند مرفقك إلى فخذك من الداخل.',
  'Stand facing the cable, holding the rope. Keep your arms straight in front of you.':
    'قف أمام الكيبل وأمسك الحبل وذراعاك ممدودتان أمامك.',
  'Hold the bar of a low cable with your palms facing forward. Sit into a squat and rest your elbows against the inside of your thighs.':
    'أمسك بار كيبل منخفض وكفّاك إلى الأمام، وانزل إلى وضع القرفصاء وأسند مرفقيك إلى فخذيك من الداخل.',
  'Stand holding the bar of a low cable behind your back with your palms facing back.':
    'قف وأمسك بار كيبل منخفض خلف ظهرك وكفّاك إلى الخلف.',
  'Stand between two high cables, and hold the left one in your right hand and the right one in your left.':
    'قف بين كيبلين مرتفعين وأمسك كل كيبل باليد البعيدة عنه.',
  'Stand on one leg facing a low cable and hold its handle, with the ball of your foot on the edge of a steady step and your heel hanging off it.':
    'قف على ساق واحدة أمام كيبل منخفض وأمسك المقبض، ومشط قدمك على حافة درجة ثابتة وكعبها في الهواء.',
  'Stand with your back to the cable, holding the handle in one hand so that your palm faces back when your arm is overhead. Take a step forward.':
    'قف وظهرك إلى الكيبل، وأمسك المقبض بيد واحدة بحيث تتجه كفك إلى الخلف حين ترفع ذراعك، ثم تقدّم خطوة.',
  'Stand facing a cable at waist height, holding the V-shaped handle. Bend your knees slightly and keep your back flat.':
    'قف أمام كيبل على ارتفاع خصرك وأمسك المقبض المثلث. اثنِ ركبتيك قليلًا وأبقِ ظهرك مستقيمًا.',
  'Stand facing a high cable and hold the bar by its ends.': 'قف أمام كيبل مرتفع وأمسك البار من طرفيه.',
  'Hang the arm blaster from your neck and stand facing a high cable, holding the handle. Keep your elbows against the arm blaster.':
    'علّق مسند الذراعين في رقبتك وقف أمام كيبل مرتفع وأمسك المقبض، ومرفقاك مستندان إلى المسند.',
  'Stand facing two low cables with a handle in each hand. Lean forward with a flat back and keep your upper arms along your sides.':
    'قف أمام كيبلين منخفضين وفي كل يد مقبض، وانحنِ إلى الأمام وظهرك مستقيم وأعلى ذراعيك بجانبيك.',
  'Lie on your back with one knee bent, the other leg straight and your hands under your lower back.':
    'استلقِ على ظهرك وإحدى ركبتيك مثنية والساق الأخرى مفرودة، ويداك تحت أسفل ظهرك.',
  'Lie on your back on a bench with a dumbbell in each hand by your thighs and your palms up.':
    'استلقِ على ظهرك على مقعد، وفي كل يد دمبل بجانب فخذيك وكفّاك إلى أعلى.',
  'Hold the dumbbells. Bend forward at your hips with a flat back and your knees slightly bent, until your hands are in front of your shins.':
    'أمسك الدمبلين وانحنِ من حوضك بظهر مستقيم وركبتاك مثنيتان قليلًا، حتى تصبح يداك أمام قصبتي ساقيك.',
  'Lie on a decline bench with your feet hooked under the pads, holding a dumbbell in each hand with your palms facing each other.':
    'استلقِ على مقعد مائل ورأسك إلى أسفل، وثبّت قدميك، وفي كل يد دمبل وكفّاك متقابلتان.',
  'Lie on a decline bench with your feet hooked under the pads, holding a dumbbell in one hand.':
    'استلقِ على مقعد مائل ورأسك إلى أسفل، وثبّت قدميك، وأمسك دمبلًا بيد واحدة.',
  'Lie on a decline bench with your feet hooked under the pads, holding a dumbbell in one hand with your palm facing in.':
    'استلقِ على مقعد مائل ورأسك إلى أسفل، وثبّت قدميك تحت المسندين، وأمسك دمبلًا بيد واحدة وكفك إلى الداخل.',
  'Hold a dumbbell in each hand and let your arms hang down with your palms forward.':
    'أمسك دمبلًا في كل يد وذراعاك متدليتان وكفّاك إلى الأمام.',
  'Hold a dumbbell in each hand and sit on a stability ball. Bend forward from the hips and keep your upper arms along your sides.':
    'اجلس على كرة التوازن وانحنِ إلى الأمام من حوضك، وأعلى ذراعيك ملاصق لجانبيك وفي كل يد دمبل.',
  'Hold a dumbbell in each hand. Kneel behind a stability ball and rest the backs of your upper arms on it.':
    'اجثُ خلف كرة التوازن وفي كل يد دمبل، وأسند إليها أعلى ذراعيك من الخلف.',
  'Lie face down on the floor with your arms out to the sides and a light dumbbell in each hand.':
    'استلقِ على بطنك على الأرض وذراعاك مفتوحتان إلى الجانبين وفي كل يد دمبل خفيف.',
  'Lie on your back on a bench with a dumbbell in each hand and your arms hanging down on either side.':
    'استلقِ على ظهرك على مقعد وذراعاك متدليتان على الجانبين، وفي كل يد دمبل.',
  'Hold a dumbbell in one hand with your palm facing in and rest the back of that upper arm on the sloped pad.':
    'أمسك دمبلًا بيد واحدة وكفك إلى الداخل، وأسند أعلى ذراعك من الخلف إلى المسند المائل.',
  'Hold a dumbbell in one hand. Lie face down on an incline bench and let that arm hang straight down.':
    'أمسك دمبلًا بيد واحدة، واستلقِ على بطنك على مقعد مائل وذراعك متدلية.',
  'Hold a dumbbell in one hand with your palm facing in. Lie face down on an incline bench and let that arm hang straight down.':
    'أمسك دمبلًا بيد واحدة وكفك إلى الداخل، واستلقِ على بطنك على مقعد مائل وذراعك متدلية.',
  'Hold a dumbbell in one hand with your palm facing down and rest the back of that upper arm on the sloped pad.':
    'أمسك دمبلًا بيد واحدة وكفك إلى أسفل، وأسند أعلى ذراعك من الخلف إلى المسند المائل.',
  'Hold a dumbbell in one hand with your palm facing back. Lie face down on an incline bench and let that arm hang straight down.':
    'أمسك دمبلًا بيد واحدة وكفك إلى الخلف، واستلقِ على بطنك على مقعد مائل وذراعك متدلية.',
  'Hold a dumbbell in one hand. Rest that forearm on your thigh or a bench, with your palm down and your hand past your knee or the edge.':
    'أمسك دمبلًا بيد واحدة وكفك إلى أسفل، وأسند ساعدك إلى فخذك ويدك أمام ركبتك، أو إلى مقعد ويدك خارج حافته.',
  'Stand with the dumbbell close to your shins. Bend your hips and knees, keep your back flat and grip the dumbbell firmly with one hand.':
    'قف والدمبل قريب من قصبتي ساقيك. انحنِ من حوضك واثنِ ركبتيك وظهرك مستقيم، وأمسكه جيدًا بيد واحدة.',
  'Bend your knees and catch the dumbbell with your arm straight overhead, then stand up. Learn this with a light weight.':
    'انزل تحت الوزن وذراعك مفرودة فوق رأسك، ثم انهض. تعلّم هذا التمرين بوزن خفيف.',
  'Hold a dumbbell in one hand. Rest that forearm on your thigh or a bench, with your palm up and your hand past your knee or the edge.':
    'أمسك دمبلًا وأسند ساعدك إلى فخذك أو إلى مقعد، ويدك أمام ركبتك أو خارج حافة المقعد وكفك إلى أعلى.',
  'Curl the dumbbell with your palm up, then turn your palm away from you at the top.':
    'ارفع الدمبل وكفك إلى أعلى، وفي نهاية الرفع أدر كفك إلى الأمام.',
  'Hold a dumbbell in each hand. Rest your forearms on a bench, with your thumbs up and your hands past the edge.':
    'أمسك دمبلًا في كل يد، وأسند ساعديك إلى مقعد، ويداك خارج حافته وإبهاماك إلى أعلى.',
  'Hold a dumbbell in one hand. Rest that forearm on a bench, with your thumb up and your hand past the edge.':
    'أمسك دمبلًا وأسند ساعدك إلى مقعد، ويدك خارج حافته وإبهامك إلى أعلى.',
  'Hold a dumbbell in one hand. Rest that forearm on a bench, with your palm down and your hand past the edge.':
    'أمسك دمبلًا وأسند ساعدك إلى مقعد، ويدك خارج حافته وكفك إلى أسفل.',
  'Hold a dumbbell in one hand. Rest that forearm on a bench, with your palm up and your hand past the edge.':
    'أمسك دمبلًا وأسند ساعدك إلى مقعد، ويدك خارج حافته وكفك إلى أعلى.',
  'Hold a dumbbell in each hand. Rest your forearms on a bench, with your palms down and your hands past the edge.':
    'أمسك دمبلًا في كل يد، وأسند ساعديك إلى مقعد ويداك خارج حافته وكفّاك إلى أسفل.',
  'Hold a dumbbell in each hand. Rest your forearms on a bench, with your palms up and your hands past the edge.':
    'أمسك دمبلًا في كل يد، وأسند ساعديك إلى مقعد، ويداك خارج حافته وكفّاك إلى أعلى.',
  'Stand and hold a dumbbell in each hand above your head with your palms facing forward.':
    'قف وارفع دمبلًا في كل يد فوق رأسك وكفّاك إلى الأمام.',
  'Hold a dumbbell in each hand with your palms facing each other. Lie face down on an incline bench and let your arms hang straight down.':
    'أمسك دمبلًا في كل يد وكفّاك متقابلتان، واستلقِ على بطنك على مقعد مائل وذراعاك متدليتان.',
  'Keep your back upright and bend your knees a little, then straighten them fast and press the dumbbells overhead.':
    'اثنِ ركبتيك قليلًا بظهر مستقيم، ثم افردهما بسرعة وادفع الدمبلين فوق رأسك.',
  'Hold a dumbbell in one hand with your palm facing forward. Lie with your chest on an incline bench and let that arm hang down.':
    'أمسك دمبلًا بيد واحدة وكفك إلى الأمام، وأسند صدرك إلى مقعد مائل وذراعك متدلية.',
  'Hold a dumbbell in each hand with your palms facing forward. Lie with your chest on an incline bench and let your arms hang down.':
    'أمسك دمبلًا في كل يد وكفّاك إلى الأمام، وأسند صدرك إلى مقعد مائل وذراعاك متدليتان.',
  'Hold a dumbbell in each hand with your palms facing forward. Bend forward at your hips with a flat back and your knees slightly bent.':
    'أمسك دمبلًا في كل يد وكفّاك إلى الأمام، وانحنِ من حوضك بظهر مستقيم وركبتاك مثنيتان قليلًا.',
  'Hold a dumbbell in each hand with your palms facing down and rest the backs of your upper arms on the sloped pad.':
    'أمسك دمبلًا في كل يد وكفّاك إلى أسفل، وأسند أعلى ذراعيك من الخلف إلى المسند المائل.',
  'Hold a dumbbell in each hand with your palms facing back. Lie face down on an incline bench and let your arms hang straight down.':
    'أمسك دمبلًا في كل يد وكفّاك إلى الخلف، واستلقِ على بطنك على مقعد مائل وذراعاك متدليتان.',
  'Stand with a dumbbell in front of each shoulder and your palms facing you.':
    'قف وأمسك دمبلين أمام كتفيك وكفّاك نحوك.',
  'Sit tall on a bench with a dumbbell in each hand. Keep your elbows by your sides, bent at right angles.':
    'اجلس على مقعد وظهرك مستقيم وفي كل يد دمبل، ومرفقاك بجانبيك ومثنيان بزاوية قائمة.',
  'Bring the dumbbells down to your shoulders, then lower them slowly until your arms are straight.':
    'أنزل الدمبلين إلى كتفيك، ثم إلى أسفل ببطء حتى تستقيم ذراعاك.',
  'Sit with a dumbbell in each hand. Rest your forearms on your thighs, with your thumbs up and your hands past your knees.':
    'اجلس وفي كل يد دمبل، وأسند ساعديك إلى فخذيك، ويداك أمام ركبتيك وإبهاماك إلى أعلى.',
  'Sit on the edge of a bench with a dumbbell in one hand. Bend forward from the hips and keep that upper arm along your side.':
    'اجلس على حافة مقعد وفي يدك دمبل، وانحنِ إلى الأمام من حوضك وأبقِ أعلى ذراعك ملاصقًا لجانبك.',
  'Hold a dumbbell in one hand with your palm facing back. Sit, lean forward and rest that elbow against the inside of your thigh.':
    'اجلس وأمسك دمبلًا بيد واحدة وكفك إلى الخلف، ثم انحنِ إلى الأمام وأسند مرفقك إلى فخذك من الداخل.',
  'Stand with the ball of one foot on the edge of a steady step and your heel hanging off it, holding a dumbbell in each hand.':
    'أمسك دمبلًا في كل يد، وقف بمشط قدم واحدة على حافة درجة ثابتة وكعبك في الهواء.',
  'Hold a dumbbell in each hand and stand on one leg with a steady bench or box behind you.':
    'أمسك دمبلًا في كل يد وقف على ساق واحدة، وخلفك مقعد أو صندوق ثابت.',
  'Bring the dumbbell down to your shoulder first, then lower it slowly until your arm is straight.':
    'أنزل الدمبل إلى كتفك أولًا، ثم إلى أسفل ببطء حتى تستقيم ذراعك.',
  'Stand with a dumbbell in each hand. Lean forward with a flat back and keep your upper arms along your sides.':
    'أمسك دمبلًا في كل يد وانحنِ إلى الأمام وظهرك مستقيم، وأبقِ أعلى ذراعيك بجانب جسمك.',
  'Stand with a light dumbbell in each hand, your arms down in front of your thighs and your palms facing forward.':
    'قف وفي كل يد دمبل خفيف أمام فخذيك وكفّاك إلى الأمام.',
  'Stand with a dumbbell in one hand. Lean forward with a flat back and keep that upper arm along your side.':
    'قف وفي يدك دمبل، وانحنِ إلى الأمام وظهرك مستقيم وأعلى ذراعك بجانبك.',
  'Hold a dumbbell in one hand. Stand, lean forward and let that arm hang straight down.':
    'قف وأمسك دمبلًا بيد واحدة، ثم انحنِ إلى الأمام وذراعك متدلية.',
  'Push your hips back with your knees almost straight, and lower the dumbbells close to your legs.':
    'أرجع حوضك إلى الخلف وساقاك شبه مفرودتين، وأنزل الدمبلين بمحاذاة ساقيك.',
  'Hold a dumbbell in each hand. Stand on one leg, lean forward with a flat back and keep your elbows bent by your sides.':
    'قف على ساق واحدة وفي كل يد دمبل، وانحنِ إلى الأمام وظهرك مستقيم، ومرفقاك مثنيان بجانب جسمك.',
  'Start with your arms straight up, then lower the dumbbells slowly to the sides of your chest with your palms facing each other.':
    'ابدأ وذراعاك مفرودتان إلى أعلى، ثم أنزل الدمبلين ببطء إلى جانبي صدرك وكفّاك متقابلتان.',
  'Hold the bar with a close grip and your palms facing up. Rest the backs of your upper arms on the sloped pad.':
    'أمسك البار بقبضة ضيقة وكفّاك إلى أعلى، وأسند أعلى ذراعيك من الخلف إلى المسند المائل.',
  'Lie on a decline bench with your feet hooked under the pads, holding the bar with a close grip.':
    'استلقِ على مقعد مائل ورأسك إلى أسفل، وثبّت قدميك وأمسك البار بقبضة ضيقة.',
  'Hold the bar and let your arms hang down with your palms forward.':
    'أمسك البار وكفّاك إلى الأمام، واترك ذراعيك متدليتين.',
  'Put your hands on a steady bench or box with your fingers pointing towards your feet, and keep your body in one straight line.':
    'ضع يديك على مقعد أو صندوق ثابت وأصابعك نحو قدميك، وافرد جسمك على خط واحد.',
  'Lie under a high, strong bench, then hold its edges and hang under it with your body straight and your heels on the floor.':
    'استلقِ تحت مقعد مرتفع ومتين وأمسك حافتيه، وجسمك مستقيم وكعباك على الأرض.',
  'Hold a kettlebell in each hand. Bend forward at your hips with a flat back and your knees slightly bent.':
    'أمسك كيتلبل في كل يد، وانحنِ من حوضك بظهر مستقيم وركبتاك مثنيتان قليلًا.',
  'Start with the kettlebell in front of your shoulder and your palm towards you. Turn your palm forward as you press up.':
    'ابدأ والكيتلبل أمام كتفك وكفك نحوك، ثم ادفعه إلى أعلى وأنت تدير كفك إلى الأمام.',
  'Bend your knees a little and straighten them fast to drive the kettlebells up, then drop under them with your arms straight overhead.':
    'اثنِ ركبتيك قليلًا وافردهما بقوة لترفع الوزنين، ثم انزل تحتهما وذراعاك مفرودتان فوق رأسك.',
  'Keep your back upright and bend your knees a little, then straighten them fast and press the kettlebells overhead.':
    'اثنِ ركبتيك قليلًا وظهرك مستقيم، ثم افردهما بسرعة وادفع الوزنين فوق رأسك.',
  'Stand with your feet wide and a kettlebell in one hand. Bend forward from the hips with a flat back.':
    'قف وقدماك متباعدتان والكيتلبل في إحدى يديك، وانحنِ من حوضك بظهر مستقيم.',
  'Stand and hold a kettlebell in both hands in front of your chest, with your elbows close to your ribs.':
    'قف وأمسك الكيتلبل بكلتا يديك أمام صدرك ومرفقاك قريبان من أضلاعك.',
  'Stand holding a kettlebell in both hands in front of your chest.':
    'قف وأمسك كيتلبل واحدًا بكلتا يديك أمام صدرك.',
  'Stand with your feet hip-width apart, holding a kettlebell in both hands.':
    'قف وقدماك بعرض حوضك، والكيتلبل في يديك.',
  'Stand with the kettlebell close to your shins. Bend your hips and knees, keep your back flat and grip the kettlebell firmly with one hand.':
    'قف والكيتلبل قريب من قصبتي ساقيك. انحنِ من حوضك واثنِ ركبتيك وظهرك مستقيم، وأمسكه جيدًا بيد واحدة.',
  'Bend your knees a little and straighten them fast to drive the kettlebell up, then drop under it with your arm straight overhead.':
    'اثنِ ركبتيك قليلًا وافردهما بقوة لتدفع الكيتلبل إلى أعلى، ثم انزل تحته وذراعك مفرودة فوق رأسك.',
  'Keep your back upright and bend your knees a little, then straighten them fast and press the kettlebell overhead.':
    'اثنِ ركبتيك قليلًا بظهر مستقيم، ثم افردهما بسرعة وادفع الكيتلبل فوق رأسك.',
  'Stand on one leg with the other leg straight out in front of you, holding a kettlebell at your chest.':
    'قف على ساق واحدة والأخرى ممدودة أمامك، وأمسك الكيتلبل عند صدرك.',
  'Kneel with your back upright and the bar on your upper back.':
    'انزل على ركبتيك بظهر مستقيم والبار على أعلى ظهرك.',
  'Get into a push-up position on your knees, with your body in one line from head to knees.':
    'اتخذ وضع تمرين الضغط مستندًا إلى ركبتيك، وجسمك على خط واحد من رأسك إلى ركبتيك.',
  'Turn your hips to the right and punch from the side with your left hand, keeping that elbow bent and at shoulder height.':
    'أدر حوضك إلى اليمين واضرب بيدك اليسرى من الجانب، ومرفقك مثني على مستوى كتفك.',
  'Sit on the edge of a bench and lean back on your hands, with your legs straight and off the floor.':
    'اجلس على حافة مقعد ومِل بجسمك إلى الخلف مستندًا إلى يديك، وساقاك مفرودتان ومرفوعتان عن الأرض.',
  'Sit with your lower back against the pad and your feet on the platform, shoulder-width apart.':
    'اجلس وأسفل ظهرك على المسند وقدماك بعرض كتفيك على المنصة.',
  'Stand with the handles over the middle of your feet. Keep your back flat, push your hips back, bend your knees and grip the handles firmly.':
    'قف والمقبضان بمحاذاة منتصف قدميك. أرجع حوضك إلى الخلف واثنِ ركبتيك، وأمسك المقبضين جيدًا وظهرك مستقيم.',
  'Kneel with your back upright, holding the handles.': 'انزل على ركبتيك بظهر مستقيم وأمسك المقبضين.',
  'Sit with your chest against the pad and hold the handles in front of you with your palms facing each other.':
    'اجلس وصدرك ملتصق بمسند الجهاز، وأمسك المقبضين أمامك وكفّاك متقابلتان.',
  'Hang from the bar with one palm facing you and the other facing away. Keep your arms straight and your body still.':
    'تعلّق بالعقلة وإحدى كفّيك نحوك والأخرى إلى الخارج، وذراعاك مفرودتان وجسمك ثابت.',
  'Stand and hold the bar by its two parallel handles, with your palms facing each other.':
    'قف وأمسك البار من مقبضيه المتوازيين، وكفّاك متقابلتان.',
  'Hold the bar with one hand, palm facing you, and help with the other hand as needed.':
    'أمسك العقلة بيد واحدة وكفك نحوك، واستعن بيدك الأخرى حسب حاجتك.',
  'Lie on your side with one leg on top of the other and both legs straight.':
    'استلقِ على جانبك وساقاك مفرودتان إحداهما فوق الأخرى.',
  'Stretch one arm out in front of you with your palm down.': 'مُدّ إحدى ذراعيك أمامك وكفها إلى أسفل.',
  'Stand facing the machine with the balls of your feet on the edge of the platform and your heels hanging off it. Keep your body straight and lean in with your shoulders under the pads.':
    'قف مواجهًا للجهاز ومشطا قدميك على حافة المنصة وكعباك في الهواء، ومِل على الجهاز وكتفاك تحت المساند وجسمك مستقيم.',
  'Sit in the leg press with the ball of one foot on the lower edge of the platform and that knee nearly straight.':
    'اجلس على جهاز دفع الساقين وضَعْ مشط قدم واحدة على الحافة السفلى للمنصة، وركبتك شبه مفرودة.',
  'Unhook the bar and raise it overhead, then lower it slowly behind your head, no lower than your ears.':
    'حرّر البار من خطافيه وارفعه إلى أعلى، ثم أنزله ببطء خلف رأسك، إلى مستوى أذنيك فقط.',
  'Hold the Smith bar. Bend forward at your hips with a flat back and your knees slightly bent.':
    'أمسك بار السميث، وانحنِ من حوضك بظهر مستقيم وركبتاك مثنيتان قليلًا.',
  'Lie on a decline bench with your feet hooked under the pads, holding the Smith bar.':
    'استلقِ على مقعد مائل ورأسك إلى أسفل، وثبّت قدميك وأمسك بار السميث.',
  'Unhook the bar and straighten your arms. Lower the bar slowly to your lower chest, keeping your elbows fairly close to your body.':
    'حرّر البار وافرد ذراعيك إلى أعلى، ثم أنزله ببطء إلى الجزء السفلي من صدرك ومرفقاك قريبان من جسمك.',
  'Lie on a decline bench with your feet hooked under the pads, holding the Smith bar with your palms facing your head.':
    'استلقِ على مقعد مائل ورأسك إلى أسفل، وثبّت قدميك، وأمسك بار السميث وكفّاك نحو رأسك.',
  'Lie on a decline bench with your feet hooked under the pads, holding the Smith bar at shoulder width.':
    'استلقِ على مقعد مائل ورأسك إلى أسفل، وثبّت قدميك وأمسك بار السميث بعرض كتفيك.',
  'Unhook the bar and straighten your arms. Lower the bar slowly to your lower chest with your elbows close to your sides.':
    'حرّر البار من الخطافين وافرد ذراعيك إلى أعلى، ثم أنزله ببطء إلى أسفل صدرك ومرفقاك قريبان من جانبيك.',
  'Lie on a decline bench with your feet hooked under the pads, holding the Smith bar at shoulder width with your palms facing your head.':
    'استلقِ على مقعد مائل ورأسك إلى أسفل، وثبّت قدميك، وأمسك بار السميث بعرض كتفيك وكفّاك نحو رأسك.',
  'Hold the Smith bar with a close grip. Bend forward at your hips with a flat back and your knees slightly bent.':
    'أمسك بار السميث بقبضة ضيقة، وانحنِ من حوضك بظهر مستقيم وركبتاك مثنيتان قليلًا.',
  'Bend forward from the hips with a flat back and rest one hand on a bench or your thigh, holding the Smith bar in the other.':
    'انحنِ من حوضك بظهر مستقيم وأسند يدًا إلى مقعد أو إلى فخذك، وأمسك بار السميث باليد الأخرى.',
  'Hold the Smith bar with your palms facing forward. Bend forward at your hips with a flat back and your knees slightly bent.':
    'أمسك بار السميث وكفّاك إلى الأمام، وانحنِ من حوضك بظهر مستقيم وركبتاك مثنيتان قليلًا.',
  'Stand with your heels on the edge of a steady step and the bar on your upper back.':
    'قف وكعباك على حافة درجة ثابتة والبار على أعلى ظهرك.',
  'Unhook the bar and straighten your arms. Lower the bar slowly to the middle of your chest, keeping your elbows under your hands.':
    'حرّر البار وافرد ذراعيك إلى أعلى، ثم أنزله ببطء إلى منتصف صدرك، ومرفقاك تحت يديك.',
  'Lie on a decline bench with your feet hooked under the pads, holding the Smith bar with a wide grip.':
    'استلقِ على مقعد مائل ورأسك إلى أسفل، وثبّت قدميك وأمسك بار السميث بقبضة واسعة.',
  'Unhook the bar and straighten your arms. Lower the bar slowly to your lower chest, keeping your elbows under your hands.':
    'حرّر البار من الخطافين وافرد ذراعيك إلى أعلى، ثم أنزله ببطء إلى أسفل صدرك، ومرفقاك تحت يديك.',
  'Lean forward and lift your feet with your legs wide apart until your body is parallel to the floor.':
    'مِل بجسمك إلى الأمام وارفع ساقيك وهما متباعدتان حتى يوازي جسمك الأرض.',
  'Set up a steady bench on each side of you and a third one in front. Put your hands on the first two and your heels on the third.':
    'ضع كل كف على مقعد ثابت بجانبك، وكعبيك على مقعد ثالث أمامك.',
  'Learn the movement without weight first, then have someone put a weight on your thighs.':
    'تعلّم الحركة دون وزن أولًا، ثم اطلب من شخص آخر أن يضع الوزن على فخذيك.',
  'Learn the movement without weight first, then hang a weight from a belt around your hips.':
    'تعلّم الحركة دون وزن أولًا، ثم علّق الوزن بحزام حول حوضك.',
  'Pull your chest up towards your hands, keeping your elbows by your sides.':
    'اسحب صدرك إلى أعلى نحو يديك، ومرفقاك بجانبيك.',
  'Stand with your feet much wider than your shoulders, holding a weight in both hands.':
    'قف وقدماك متباعدتان جدًا، والوزن في يديك.',
  'Learn the movement without weight first, then have someone put a weight on your upper back.':
    'تعلّم الحركة دون وزن أولًا، ثم اطلب من شخص أن يضع الوزن على أعلى ظهرك.',
  'Stand with your feet hip-width apart, holding a weight in both hands.':
    'قف وقدماك بعرض حوضك، وأمسك الوزن بكلتا يديك.',
  'Learn the movement without weight first, then have someone put a weight between your feet.':
    'تعلّم الحركة دون وزن أولًا، ثم اطلب من أحد أن يضع الوزن بين قدميك.',
  'Learn the movement without weight first, then hold a weight in both hands.':
    'تعلّم الحركة دون وزن أولًا، ثم أمسك الوزن بكلتا يديك.',
  'Set up a steady bench on each side of you and a third one in front. Put your hands on the first two and your heels on the third. Rest the weight on your thighs.':
    'ضع كل كف على مقعد ثابت بجانبك وكعبيك على مقعد ثالث أمامك، والوزن على فخذيك.',
  'Attach the band high up and kneel in front of it. Hold its end in one hand with your arm reaching up.':
    'ثبّت حبل المقاومة في مكان مرتفع وانزل على ركبتيك أمامه، وأمسك طرفه بيد واحدة وذراعك ممدودة إلى أعلى.',
  'Return slowly.': 'ارجع ببطء.',
  'Stand on one leg with the knee slightly bent.': 'قف على ساق واحدة وركبتك مثنية قليلًا.',
  'Stand on the band with your front foot, rest your back foot on a bench and hold one end in one hand.':
    'قف بقدمك الأمامية على حبل المقاومة وضع قدمك الخلفية على مقعد، وأمسك طرف الحبل بيد واحدة.',
  'Let your hand go back slowly, keeping the band tight.': 'أعد يدك ببطء والحبل ما زال مشدودًا.',
  'Breathe calmly, rest on your knees if you need to.': 'تنفّس بهدوء، واستند إلى ركبتيك عند الحاجة.',
  'Roll the ab wheel forward slowly with your belly tight, without arching your lower back.':
    'دحرج عجلة البطن إلى الأمام ببطء وبطنك مشدود، دون أن يتقعّر أسفل ظهرك.',
  'Roll the ab wheel forward slowly, only as far as you can keep your back steady.':
    'دحرج عجلة البطن إلى الأمام ببطء، إلى الحد الذي يبقى فيه ظهرك ثابتًا.',
  'Lie on your back on a bench with your feet flat on the floor, holding the bar at shoulder width.':
    'استلقِ على ظهرك على مقعد وقدماك ثابتتان على الأرض، وأمسك البار بعرض كتفيك.',
  'Stand with your feet hip-width apart, holding the bar at shoulder width.':
    'قف وقدماك بعرض حوضك، وأمسك البار بعرض كتفيك.',
  'Stand with your feet hip-width apart, holding the bar with your palms facing forward.':
    'قف وقدماك بعرض حوضك، وأمسك البار وكفّاك إلى الأمام.',
  'Stand facing a low cable, holding the bar with your palms facing forward.':
    'قف أمام كيبل منخفض وأمسك البار وكفّاك إلى الأمام.',
  'Start with your arms straight up, then lower the dumbbells slowly to the sides of your chest with your elbows close to your sides.':
    'ابدأ وذراعاك مفرودتان إلى أعلى، ثم أنزل الدمبلين ببطء إلى جانبي صدرك ومرفقاك ملاصقان لجسمك.',
  'Stand with your feet hip-width apart, holding the bar with a wide grip and your palms facing forward.':
    'قف وقدماك بعرض حوضك، وأمسك البار بقبضة واسعة وكفّاك إلى الأمام.',
  'Hang the arm blaster from your neck and stand with your feet hip-width apart, holding the bar with your palms facing forward.':
    'علّق مسند الذراعين في رقبتك وقف وقدماك بعرض حوضك، وأمسك البار وكفّاك إلى الأمام.',
  'Hang the arm blaster from your neck and stand with your feet hip-width apart, holding a dumbbell in each hand.':
    'علّق مسند الذراعين في رقبتك وقف وقدماك بعرض حوضك، وفي كل يد دمبل.',
  'Hang the arm blaster from your neck and stand with your feet hip-width apart, holding a dumbbell in each hand with your palms facing each other.':
    'علّق مسند الذراعين في رقبتك وقف وقدماك بعرض حوضك، وأمسك دمبلًا في كل يد وكفّاك متقابلتان.',
  'Sit tall on a bench with your feet flat on the floor, holding the bar with your palms facing forward.':
    'اجلس على مقعد وظهرك مستقيم وقدماك ثابتتان، وأمسك البار وكفّاك إلى الأمام.',
  'Sit with your lower back against the pad and each foot on its own platform, shoulder-width apart.':
    'اجلس وأسفل ظهرك على المسند وكل قدم على منصة مستقلة، وقدماك بعرض كتفيك.',
  'Stand with your feet hip-width apart, holding the Smith bar with your palms facing forward.':
    'قف وقدماك بعرض حوضك، وأمسك بار السميث وكفّاك إلى الأمام.',
  'Sit with your forearm supported, your elbow bent and your hand empty or holding a light dumbbell by one end.':
    'اجلس وساعدك مسنود ومرفقك مثني، دون وزن أو بدمبل خفيف تمسكه من طرفه.',
});
