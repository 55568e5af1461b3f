/**
 * Words of everyday talk that no food is called, folded. Without them a misspelt food would be heard in them: "شرب" is no
 * sharbat and "bread" no "bred".
 */
export const EVERYDAY_WORDS: ReadonlySet<string> = new Set(
  `انا انت انتي احنا هو هي هم ده دي دول دا هذا هذه ذا اللي الي كده كدا هنا هناك برضه كمان بس لسه خلاص يعني طبعا جدا اوي قوي خالص شوي
  كتير قليل كام حوالي تقريبا فقط لوحدي لوحده لوحدها سوا مع بعض زي مثل اول اخر تاني تالت
  اكل اكلت اكلنا كلت كلنا باكل هاكل شرب شربت شربنا بشرب فطرت فطرنا اتغديت اتغدينا اتعشيت اتعشينا اتسحرت خد خدت اخدت خذيت طلب طلبت
  عمل عملت عملنا جاب جبت جابلي جابتلي حط حطيت حاط حاطه دقت ضفت طبخت سخنت قطعت قسمت سبت فضل فضلت كان كانت كنت كانوا راح رحت جيت نزلت
  صحيت نمت انام قعدت لقيت اشتريت دفعت عزمني عزمتني عملتلي عملتها نقنقت لحست خلصت بلعت هضم جعان شبعان شبعت
  النهارده امبارح بكره الصبح الضهر العصر المغرب العشا بليل الليل نهار يوم اليوم امس ساعه دقيقه قبل بعد وقت عند بدري متاخر دلوقتي السريع
  الفطار الغدا العشا فطار فطور فطاري فطوري غدا غداي غدايا الغدا عشا عشاي عشايا سحور وجبتي سناك
  الفطور الافطار افطار الغداء غداء العشاء عشاء السحور غدانا عشانا فطورنا تغديت تعشيت
  بيت البيت شغل الشغل مكتب المكتب مدرسه جامعه جيم الجيم نادي شارع محل مطعم كافيه سوق سوبر ماركت عربيه ماتش الماتش سينما حفله عزومه فرح تمرين
  التمرين جري الجري مشي المشي سفر طريق مستشفي دكتور الدكتور
  ابني بنتي مراتي جوزي ماما اخويا اختي صاحبي صاحبتي زميلي زميلتي جارتي جارنا خالتي عمتي ستي جدتي حماتي العيال عيالي الولاد الواد البنت
  لابني لبنتي لجوزي الناس واحد صحابي اهلي
  حاجه حاجات شي اشياء كتاب كرسي ترابيزه موبايل قلم ورقه باب شباك وصفه الوصفه حجم نوع طعم لون ريحه سعر جنيه فلوس
  فيه فيها جواه جواها معاه معاها بوفيه البوفيه سوا
  حلو الحلو حلوه لذيذ لذيذه تحفه جامد خفيف خفيفه تقيل تقيله جديد جديده قديم بايت سخن سخنه دافي دافيه بارد بارده ساقع ساقعه متلج نضيف
  بعده بعدها معها ماشي صايم صايمه سوت سوي عالغدا عالعشا عالفطور ترويقتي ترويقه ريوق سحوري غدايي لاني كلها كله ما مره ماما سهرانين كليت فطرتش
  منها منه منهم عليا للمدرسه للشغل عالماشي الريق سخون دافيء متقطع مقطعه غويط صاروخ جوسي بالقشر
  كومبو ميديم ويل دن عرض اوفر ماركه
  i me my mine you your he she we us our they them his her its it this that these those some any
  ate eat eaten eating had have having drank drink drinking drunk finished made make cooked got get bought ordered shared left took take
  was were is are am be been did do done went go going came
  sunday monday tuesday wednesday thursday friday saturday weekend
  today yesterday morning noon afternoon evening night tonight breakfast lunch dinner supper brunch snack meal late early before after during while
  at new rich tub rashers fresh canteen cinema
  home work office gym school street party road trip match game run walk
  wife husband son daughter kid kids kids mum mom dad friend mate brother sister boss neighbour neighbor
  thing things stuff something bit few really very nice good lovely tasty yummy delicious cheap fancy usual leftover leftovers about around roughly
  maybe just only also too plus more another extra full big huge tiny quick quickly easy over combo medium well done rare
  chair table knife fork plate door book phone pen price money brand size kind sort`
    .split(/\s+/)
    .filter(Boolean),
);
