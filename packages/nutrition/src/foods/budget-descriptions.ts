import type { LocalizedText } from '@velmo/contracts';

/** What five budgets buy, from the tightest up. Days and prices are those of the food database. */
export const EGYPT_BUDGETS: readonly LocalizedText[] = Object.freeze([
  {
    en: "About 80 EGP a day ($1.50): ful with oil, four baladi loaves, two eggs, qarish cheese, lentil soup, rice, koshary made at home and a yogurt. That's about 2,800 kcal and 115 g of protein. Bread on the ration card makes it cheaper still.",
    ar: 'حوالي ٨٠ جنيه في اليوم (دولار ونص): فول بالزيت، ٤ أرغفة بلدي، بيضتين، جبنة قريش، شوربة عدس، رز، كشري بيتي وزبادي. حوالي ٢٨٠٠ سعرة و١١٥ جم بروتين. ومع عيش التموين بيطلع أرخص.',
  },
  {
    en: 'About 130 EGP a day ($2.50): ful, eggs, qarish cheese and baladi bread, then two chicken legs with molokhia and rice, a banana and a yogurt.',
    ar: 'حوالي ١٣٠ جنيه في اليوم (دولارين ونص): فول وبيض وجبنة قريش وعيش بلدي، وبعدين وركين فراخ مع ملوخية ورز، وموزة وزبادي.',
  },
  {
    en: 'About 230 EGP a day ($4.40): eggs, white cheese and milk, a big plate of chicken breast with rice and salad, a tin of tuna, peanuts and two kinds of fruit.',
    ar: 'حوالي ٢٣٠ جنيه في اليوم (٤٫٤ دولار): بيض وجبنة بيضا ولبن، طبق كبير صدور فراخ مع رز وسلطة، علبة تونة، سوداني ونوعين فاكهة.',
  },
  {
    en: 'About 480 EGP a day ($9): an omelette with cheddar, salmon with basmati rice, a steak with vegetables, Greek yogurt with strawberries, whey protein, almonds and olive oil.',
    ar: 'حوالي ٤٨٠ جنيه في اليوم (٩ دولار): أومليت بالشيدر، سالمون مع رز بسمتي، ستيك مع خضار، زبادي يوناني بالفراولة، واي بروتين، لوز وزيت زيتون.',
  },
  {
    en: 'About 890 EGP a day ($17): salmon, beef fillet, shrimp, avocado, quinoa, blueberries and two scoops of protein powder, all in one day. Quality comes first.',
    ar: 'حوالي ٨٩٠ جنيه في اليوم (١٧ دولار): سالمون وفيليه بقري وجمبري في يوم واحد، وأفوكادو وكينوا وبلوبيري، وسكوبين واي بروتين. الجودة قبل السعر.',
  },
]);

/** The same for every other country. */
export const USUAL_BUDGETS: readonly LocalizedText[] = Object.freeze([
  {
    en: 'Basic foods only: bread, rice, pasta, beans and lentils, eggs, and vegetables in season.',
    ar: 'الأساسيات بس: عيش ورز ومكرونة، فول وعدس، بيض وخضار الموسم.',
  },
  {
    en: 'Mostly basic foods, with some chicken legs and wings, milk and cheese, cheap fruit and canned fish.',
    ar: 'أغلبه أكل أساسي، مع شوية أجنحة ووراك فراخ، ولبن وجبنة، وفاكهة رخيصة، وسمك معلب.',
  },
  {
    en: 'What most families buy: fresh chicken on most days, some meat or fish, dairy, fruit and vegetables.',
    ar: 'مشتريات أغلب البيوت: فراخ طازة معظم الأيام، شوية لحمة أو سمك، ألبان وفاكهة وخضار.',
  },
  {
    en: 'Lean meat and fish on most days, Greek yogurt, nuts, whey protein, imported fruit and olive oil.',
    ar: 'لحمة قليلة الدهن وسمك معظم الأيام، زبادي يوناني، مكسرات، واي بروتين، فاكهة مستوردة وزيت زيتون.',
  },
  {
    en: 'No limit: salmon, prime cuts of meat, imported specialities and the best supplements.',
    ar: 'من غير حدود: سالمون، أحسن قطع اللحمة، أصناف مستوردة وأحسن المكملات.',
  },
]);
