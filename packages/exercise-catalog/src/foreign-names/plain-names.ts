/**
 * What people call the main lifts in their own sheets, folded; as short as they are, such names are nearer to some rare
 * exercise. One that leaves it open is taken for the lift with the bar: else what was on the bar would be in each hand.
 */
const PLAIN: Readonly<Record<string, string>> = {
  barbell_squat: 'squat|squats|back squat|barbell back squat|سكوات|اسكوات|سكوات خلفي|قرفصاء',
  barbell_bench: 'bench|bench press|flat bench|flat bench press|بنش|بنش برس|بنش بريس|بنش مستوي|بنش بار',
  incline_barbell_bench: 'incline bench|incline bench press|incline press|بنش مايل|بنش عالي',
  barbell_deadlift: 'deadlift|deadlifts|ديدلفت|ديد لفت|ديد ليفت|ديدليفت|رفعه مميته',
  barbell_rdl: 'rdl|rdls|romanian deadlift|ديدلفت روماني|ديدليفت روماني',
  barbell_ohp: 'ohp|overhead press|military press|shoulder press|ضغط كتف|كتف بار',
  barbell_row: 'row|rows|barbell row|bent over row|تجديف|تجديف بار',
  single_db_row: 'منشار',
  db_bench: 'db bench|db press|بنش دمبل|بنش دامبلز',
  db_bent_over_row: 'تجديف دمبل',
  smith_bench: 'smith bench|بنش سميث',
  leg_extension: 'leg ext|leg extensions|ليج اكستنشن',
  leg_curl: 'ham curl|hamstring curl|leg curls|ليج كيرل',
  barbell_curl: 'curl|curls|bicep curl|bicep curls|biceps curl|باي|باي بار|بايسبس',
  barbell_skullcrusher: 'skull crusher|skull crushers|skullcrusher|skullcrushers',
  triceps_pushdown:
    'tricep pushdown|tricep pushdowns|rope pushdown|pushdown|pushdowns|تراي|تراي كابل|تراي حبل|ترايسبس',
  pullup: 'pull up|pull-up|pull ups|pull-ups|pullups|عقله',
  pushup: 'push up|push-up|push ups|push-ups|pushups|ضغط',
  dip: 'dip|dips|متوازي',
  lat_pulldown:
    'pulldown|pulldowns|lat pulldown|lat pulldowns|سحب|سحب امامي|سحب عالي|lat pull down|lat pull-down|pull down',
  cable_row: 'seated row|seated rows|cable row|cable rows|سحب ارضي',
  pec_deck_fly: 'pec deck|pec dec|fly machine|chest fly machine|فراشه',
  leg_press: 'leg press|leg press 45|45 degree leg press|incline leg press|ليج برس|ليج بريس',
  standing_calf_raise: 'calf raise|calf raises|calf raise (machine)|سمانه',
  hip_abduction: 'abductor|abductors',
  hip_adduction: 'adductor|adductors',
  smith_squat: 'smith squat|smith machine squat',
  crunch: 'بطن',
};

export const PLAIN_NAMES: ReadonlyMap<string, string> = new Map(
  Object.entries(PLAIN).flatMap(([id, names]) => names.split('|').map((name) => [name, id] as const)),
);
