// Files as other training logs write them: small, with what makes each of them hard to read.

/** Of the first phones: commas, no units, the length in words. */
export const STRONG_OLD = `Date,Workout Name,Duration,Exercise Name,Set Order,Weight,Reps,Distance,Seconds,Notes,Workout Notes,RPE
2019-03-04 18:30:12,"Push, heavy",1h 5m,Bench Press (Barbell),W,40,10,0,0,,"Good day
felt ""strong""",
2019-03-04 18:30:12,"Push, heavy",1h 5m,Bench Press (Barbell),1,80,5,0,0,,,8
2019-03-04 18:30:12,"Push, heavy",1h 5m,Bench Press (Barbell),2,80,5,0,0,,,7.5
2019-03-04 18:30:12,"Push, heavy",1h 5m,Bench Press (Barbell),D,60,9,0,0,,,0
2019-03-04 18:30:12,"Push, heavy",1h 5m,Plank,1,0,0,0,60,,,
`;

/** Of Android phones: semicolons, and a unit in each line. The timer ran on for days. */
export const STRONG_ANDROID = `Date;Workout Name;Exercise Name;Set Order;Weight;Weight Unit;Reps;RPE;Distance;Distance Unit;Seconds;Notes;Workout Notes;Workout Duration
2021-06-01 07:00:00;Morning;Deadlift (Barbell);1;225;lbs;5;;;;0;;;62h 43m
2021-06-01 07:00:00;Morning;Deadlift (Barbell);2;225;lbs;5;;;;0;;;62h 43m
`;

/** Of today: units in the headings, and lines for rests and notes between the sets. */
export const STRONG_NEW = `Workout #;Date;Workout Name;Duration (sec);Exercise Name;Set Order;Weight (kg);Reps;RPE;Distance (meters);Seconds;Notes;Workout Notes
"1";"2024-01-15 18:30:00";"رجل";"540";"Squat (Barbell)";"1";"102,5";"5";"0";"";"0";"";""
"1";"2024-01-15 18:30:00";"رجل";"540";"Squat (Barbell)";"Rest Timer";"0";"0";"";"";"120";"";""
"1";"2024-01-15 18:30:00";"رجل";"540";"Squat (Barbell)";"F";"102,5";"4";"10";"";"0";"";""
"1";"2024-01-15 18:30:00";"رجل";"540";"Squat (Barbell)";"Note";"";"";"";"";"";"Knees out";""
`;

export const HEVY = `"title","start_time","end_time","description","exercise_title","superset_id","exercise_notes","set_index","set_type","weight_kg","reps","distance_km","duration_seconds","rpe"
"Pull","17 Jan 2024, 18:30","17 Jan 2024, 19:10","","Lat Pulldown (Cable)",,"",0,"warmup",30,12,,,
"Pull","17 Jan 2024, 18:30","17 Jan 2024, 19:10","","Lat Pulldown (Cable)",,"",1,"normal",62.5,10,,,9
"Pull","17 Jan 2024, 18:30","17 Jan 2024, 19:10","","Lat Pulldown (Cable)",,"",2,"dropset",45,8,,,4
"Pull","17 Jan 2024, 18:30","17 Jan 2024, 19:10","","Moon Walk Sideways",,"",0,"normal",,8,,,
`;

export const HEVY_POUNDS = HEVY.replace('weight_kg', 'weight_lbs').replaceAll(', 18:30', ', 6:30 PM');

export const SHEET = `Date,Exercise,Set,Weight (lbs),Reps
3/14/2024,Bicep Curl (Dumbbell),1,25,12
3/15/2024,Bicep Curl (Dumbbell),1,25,12
4/1/2024,Bicep Curl (Dumbbell),1,30 lb,10
soon,Bicep Curl (Dumbbell),1,30,10
`;

export const ARABIC_SHEET = `التاريخ;التمرين;المجموعة;الوزن;العدّات
١٥/٠١/٢٠٢٤ ٦:٣٠ م;بنش بار مستوي;١;٦٢٫٥;٨
15 يناير 2024، 6:30 م;بنش بار مستوي;2;60 كجم;8
`;
