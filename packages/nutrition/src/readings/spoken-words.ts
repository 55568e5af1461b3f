/** Words that several tables of sayings have, as one of their `one|other`. */

/** Who else may have eaten; Arabic adds letters that tell whose they are. */
export const PEOPLE =
  'صاح*|صحب*|صحاب*|اصحاب*|زميل*|زملا*|زمايل*|اخو*|خوي*|خوات*|اخت*|اخي*|مرات*|زوج*|جوز*|بنت*|ابن*|امي|ماما|بابا|ابويا|ابوي|عيال*|ولاد*|اولاد*|خطيب*|خالي|خالتي|عمي|عمتي|جدي|جدتي|تيته|حمات*|صديق*|رفيق*|جماعه|شباب|اهلي|عيله|عايله|عائله|friend|friends|wife|husband|hubby|partner|brother|brothers|sister|sisters|mum|mom|dad|son|sons|daughter|kid|kids|cousin|cousins|colleague|colleagues|roommate|flatmate|coworker|girlfriend|boyfriend|family|people|everyone|everybody|الكل|mate|mates|جيران*|ضيوف*|حاج|guest|guests|neighbour|neighbours|neighbor|neighbors|us';

/** What somebody did who ate. */
export const ATE =
  'اكلت|كلت|كليت|اكلنا|كلنا|شربت|شربنا|اخذت|خذيت|خدت|اخدت|اخذنا|جبت|جبنا|طلبت|طلبنا|فطرت|تغديت|اتغديت|غديت|تعشيت|اتعشيت|اتسحرت|تريقت|عملت|عملنا|سويت|سوينا|طبخت|حطيت|لقيت|تناولت|اشتريت|شريت|افطرت|ate|had|drank|grabbed|ordered|finished|made|snacked|took|got';
export const DEEDS: ReadonlySet<string> = new Set(ATE.split('|'));

export const SPOONS = 'معلقه|معلقتين|معالق|ملعقه|ملعقتين|ملاعق';

export const PARTS = 'نص|نصف|ربع|تلت|ثلث';

export const WITH_RICE = 'مندي|كبسه|بخاري|مظبي|مضبي|مضغوط';

export const SIZE = 'large|medium|small|كبير|كبيره|صغير|صغيره|وسط|لارج|ميديم';

export const HOT_DRINK = 'شاي|قهوه|نسكافيه|كابتشينو|لاتيه|tea|coffee|cappuccino|latte';

export const IN_BREAD = 'ham|bacon|turkey|chicken|beef|tuna|prawn|egg|cheese';

export const FLAVOURED =
  'muffin|muffins|cupcake|cupcakes|cookie|cookies|brownie|brownies|flapjack|flapjacks|bar|bars|cheesecake|yoghurt|yogurt|juice|smoothie|squash|cordial|tea|crumble|scone|scones|biscuit|biscuits';

export const NUTS = 'cashews|peanuts|almonds|pecans|walnuts|nuts|raisins|pretzels|hazelnuts';

export const BREADS = 'sandwich|toastie|wrap|roll|bagel';

export const DIET = 'diet|zero|light|free|slimline|دايت|زيرو|لايت';

/** What is cut up as a chicken is, and is none. */
export const BIRDS = 'بط|بطه|وز|وزه|حمام|حمامه|سمان|ارنب|ارانب';

/** What one takes of a bird on a table. */
export const CUTS_OF_BIRDS = 'ورك|وركين|صدر|دبوس|جناح|فخد|فخده';

/** What several do with food that they have together. */
export const SHARED =
  'قسم*|تقاسم*|اتقاسم*|شارك*|تشارك*|اتشارك*|مشارك*|مقسوم*|اتقسم*|تقسم*|shared|split|halved';
