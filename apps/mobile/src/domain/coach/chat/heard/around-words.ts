const words = (...lines: readonly string[]): ReadonlySet<string> => new Set(lines.join(' ').split(' '));

/** One says with them that one thinks, asks or is sorry. */
export const ASIDE = words(
  'thinking thought think wondering wonder wondered guess suppose believe reckon figured considering mulling pondering decided decide deciding dunno',
  'possible chance mind appreciate perhaps maybe probably possibly please pleease pls plz kindly sorry apologies forgive appreciated bother bothering annoying lie complain offence offense',
  'honestly actually basically seriously frankly anyway anyways normally idea favor favour told telling ask asked asking request requesting hoping hope',
  'بفكر افكر فكرت تفكير بسال اسال محتار محتاره قررت اعتقد اظن اتوقع اتمني يمكن ربما جايز لعل ممكن امكانيه احتمال مجال الاحسن الافضل الانسب',
  'معلش اسف اسفه عذرا المعذره هتعبك اتعبك اشتكي بيشتكي تعبتك بتعبك ازعاج الازعاج ازعجك بزعجك هتقل اتقل بتقل اكثرت كترت سامحني متزعلش تزعل زهقتك غثيتك طلباتي الطلبات طلبات خطرت جتلي جاتلي ارجوك ارجو رجاء بليز لطفا تكرمت سمحت فضلك ممنون ممنونه شاكر شاكرا شاكره',
  'فكره قولتلك قلتلك قلت قولت اقولك اقول اسالك بقولك بقول بتكلم بكلمك المهم بصراحه بجد جد جديا والله مدري اطلب بطلب طلبت طلب موضوع الموضوع بالموضوع الالف',
);

/** What others told one to do. */
export const ASKS_HIM = words('ask tell request اقولك اقوللك اقول اطلب اسالك اكلمك');

/** So only where the sentence goes on from them: "I'd love it if you could", but not "I love squats". */
export const LIKES = words(
  'love grateful glad happy great good different better best normally حلو غير مختلف مختلفه الوضع النظام',
);

/** A sentence of nothing else tells neither what is wished nor why: "my wife keeps telling me this", "it was fine last month". */
export const VAGUE = words(
  'wife husband mom mum mother dad father sister brother friend friends girlfriend boyfriend partner doctor doc gp physio physiotherapist therapist trainer dietitian nutritionist',
  "wife's husband's says said keeps suggested suggests can't cannot make up works hear out listen how put words explain recommended recommends advised advises thinks benefit same mine fit change something thing things need needs time month old setup setting before",
  'مراتي جوزي زوجتي زوجي امي ابويا اخويا اخي اختي صاحبي صاحبتي صديقي الدكتور دكتور دكتوره الدكتوره الطبيب الطبيبه طبيبي المدرب مدربي الكابتن اللي الجيم النادي',
  'قالي قالتلي قاللي قال قالت تقولي بيقولي بتقولي بيقول تقول يقول نصحني نصحتني ينصحني اقترح اقترحت اقترحوا شايف شايفه يري تري نفس بكده بذلك احسن افضل انسب دايما دايم فكرتي ليا لي كل علاج العلاج الطبيعي اخصايي',
  'لازم نغير اغير القديم الشهر فات مناسبني عندي لدي صغير بسيط بسيطه مصر مصره مصمم مصممه اسمعني اسمعيني للاخر للنهايه اقولها اشرحها ازاي كيف ساعتها ماشي حاجه واحده',
);

/** After these what is wished begins. Any other small word belongs to it: "sorry, I only have 25 minutes". */
export const LEADS_ON = words(
  'to if that but so and can could should would now بس لكن لذلك لذا ان لو اذا و دلوقتي الحين والحين الان والان',
);

/** What follows is wished, or is what one doesn't want to do to him. */
export const WANTS = words('want wanna عايز عايزه ودي');

/** They stand between all of these, and say nothing by themselves. */
export const SMALL = words(
  "i i'm im i've ive i'd id i'll ill am was were been being is it it's its it'd that's this that these there's there a an the my me you your we us of for with whether in on at by over about as from or well hey just only really all week day days yesterday today lately recently long while bit lot little again already last night morning",
  "be might may will shall should've would've do did have has had feel like any way some somehow see what's one thing quick small question here goes let's lets say know not sure don't help coach man keep changing gonna used lol haha hmm hm erm um umm uh er err ah oh try trying",
  'انا كان كنت كانت زمان تساعدني ساعدني مساعده بقالي صارلي صار من في علي عن اني انك هل هو هي او يا كابتن كوتش كده كدا يعني شويه كتير اوي جدا تاني ثاني كمان برضه برضو امبارح امس يوم اسبوع يومين ده دي هذا هذه ذلك حاجه واحده شي',
  'معايا معاك معي منك منكم شوي شوية فقط واحد بهذا بهذه بده النوع اعرف عارفين ادري متاكدا كثره كتر اللي ليك لك عندك فيه اكون هكون هبقي ابقي بقي خلاص طيب طب مش ما مو عارف عارفه متاكد متاكده ههه نفسي حاسس حاسه اصل المره مره للمره',
);

/** What one asks about the wish itself: "is that ok?", "ولا دي فكرة وحشة؟" */
export const OPINION = words(
  'ok okay alright fine right idea sense doable double possible think thoughts reasonable agree deal manage cool',
  'ماشي تمام اوك اوكي اوكيه رايك رايكم فكره منطقي معقول ينفع يصير تعرف تقدر ممكن موافق اتفقنا عادي صح مناسب',
);
export const ABOUT_IT = words(
  'is are that this it does do you what make makes can could would will be or not a an too yeah no pls please with by for me your work works',
  'ايه ايش وش شو هو هي هل ده دي دا هذا هذه كده كدا ولا لا او ام تعمل تعملها تعمله تسوي تسويها كويسه حلوه زينه جيده كلامي كلام انت يا في',
);
/** Of a person they would be a complaint. */
export const JUDGES = words('good bad silly stupid dumb terrible crazy وحشه سييه غبيه مجنونه غلط');
