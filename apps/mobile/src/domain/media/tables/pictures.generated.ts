// Made by scripts/draw-exercises.mjs. Do not edit.

import type { BuiltInPicture } from '../built-in-picture';
import thumbs_ab_wheel_rollout from '../../../../assets/kelto-v3/thumbs/ab_wheel_rollout.87229af4.webp';
import thumbs_abdominal_brace from '../../../../assets/kelto-v3/thumbs/abdominal_brace.9b32514d.webp';
import thumbs_adductor_ball_squeeze from '../../../../assets/kelto-v3/thumbs/adductor_ball_squeeze.a144127a.webp';
import thumbs_adv_tuck_back_lever from '../../../../assets/kelto-v3/thumbs/adv_tuck_back_lever.02e9dc37.webp';
import thumbs_adv_tuck_front_lever from '../../../../assets/kelto-v3/thumbs/adv_tuck_front_lever.53b154d3.webp';
import thumbs_adv_tuck_planche from '../../../../assets/kelto-v3/thumbs/adv_tuck_planche.a4a930aa.webp';
import thumbs_air_bike_cardio from '../../../../assets/kelto-v3/thumbs/air_bike_cardio.d5ae41e8.webp';
import thumbs_american_kb_swing from '../../../../assets/kelto-v3/thumbs/american_kb_swing.8689b157.webp';
import thumbs_anti_rotation_press from '../../../../assets/kelto-v3/thumbs/anti_rotation_press.be235980.webp';
import thumbs_archer_pullup from '../../../../assets/kelto-v3/thumbs/archer_pullup.c7afcaec.webp';
import thumbs_archer_pushup from '../../../../assets/kelto-v3/thumbs/archer_pushup.d75f2692.webp';
import thumbs_archer_row from '../../../../assets/kelto-v3/thumbs/archer_row.89182c7e.webp';
import thumbs_archer_squat from '../../../../assets/kelto-v3/thumbs/archer_squat.09bf7415.webp';
import thumbs_arm_circles from '../../../../assets/kelto-v3/thumbs/arm_circles.bdd64eb2.webp';
import thumbs_assisted_dip from '../../../../assets/kelto-v3/thumbs/assisted_dip.b93a489e.webp';
import thumbs_assisted_pullup from '../../../../assets/kelto-v3/thumbs/assisted_pullup.f093e095.webp';
import thumbs_assisted_squat from '../../../../assets/kelto-v3/thumbs/assisted_squat.a04900ba.webp';
import thumbs_atlas_stone_load from '../../../../assets/kelto-v3/thumbs/atlas_stone_load.1933dffd.webp';
import thumbs_axle_deadlift from '../../../../assets/kelto-v3/thumbs/axle_deadlift.4506e0c0.webp';
import thumbs_axle_press from '../../../../assets/kelto-v3/thumbs/axle_press.14acd7f8.webp';
import thumbs_back_lever from '../../../../assets/kelto-v3/thumbs/back_lever.36b17392.webp';
import thumbs_band_ankle_eversion from '../../../../assets/kelto-v3/thumbs/band_ankle_eversion.babbca99.webp';
import thumbs_band_assisted_dip from '../../../../assets/kelto-v3/thumbs/band_assisted_dip.bea190f0.webp';
import thumbs_band_assisted_pullup from '../../../../assets/kelto-v3/thumbs/band_assisted_pullup.d84f2e1a.webp';
import thumbs_band_external_rotation_warmup from '../../../../assets/kelto-v3/thumbs/band_external_rotation_warmup.be145bc5.webp';
import thumbs_band_forward_punch from '../../../../assets/kelto-v3/thumbs/band_forward_punch.259e954f.webp';
import thumbs_band_lateral_walk from '../../../../assets/kelto-v3/thumbs/band_lateral_walk.9dfd45c1.webp';
import thumbs_band_pull_apart from '../../../../assets/kelto-v3/thumbs/band_pull_apart.40d267d0.webp';
import thumbs_band_row from '../../../../assets/kelto-v3/thumbs/band_row.b7a138e3.webp';
import thumbs_band_shoulder_pass_through from '../../../../assets/kelto-v3/thumbs/band_shoulder_pass_through.59e249ae.webp';
import thumbs_band_terminal_knee_extension from '../../../../assets/kelto-v3/thumbs/band_terminal_knee_extension.d83ee6d3.webp';
import thumbs_banded_bench from '../../../../assets/kelto-v3/thumbs/banded_bench.50439338.webp';
import thumbs_banded_deadlift from '../../../../assets/kelto-v3/thumbs/banded_deadlift.c51384ac.webp';
import thumbs_bar_facing_burpee from '../../../../assets/kelto-v3/thumbs/bar_facing_burpee.a4da0025.webp';
import thumbs_barbell_floor_press from '../../../../assets/kelto-v3/thumbs/barbell_floor_press.4ced8d70.webp';
import thumbs_barbell_glute_bridge from '../../../../assets/kelto-v3/thumbs/barbell_glute_bridge.bc88534c.webp';
import thumbs_barbell_hip_thrust from '../../../../assets/kelto-v3/thumbs/barbell_hip_thrust.e990e892.webp';
import thumbs_barbell_ohp from '../../../../assets/kelto-v3/thumbs/barbell_ohp.ecb80bc1.webp';
import thumbs_battle_rope_waves from '../../../../assets/kelto-v3/thumbs/battle_rope_waves.b4c9f10c.webp';
import thumbs_bear_hold from '../../../../assets/kelto-v3/thumbs/bear_hold.bbbe917e.webp';
import thumbs_behind_neck_jerk from '../../../../assets/kelto-v3/thumbs/behind_neck_jerk.bfd39b46.webp';
import thumbs_belt_squat from '../../../../assets/kelto-v3/thumbs/belt_squat.e756995d.webp';
import thumbs_bench_dip from '../../../../assets/kelto-v3/thumbs/bench_dip.35efdbd0.webp';
import thumbs_bench_pigeon_stretch from '../../../../assets/kelto-v3/thumbs/bench_pigeon_stretch.5fc270bb.webp';
import thumbs_bench_thoracic_extension from '../../../../assets/kelto-v3/thumbs/bench_thoracic_extension.f0d5bd44.webp';
import thumbs_bent_knee_calf_stretch from '../../../../assets/kelto-v3/thumbs/bent_knee_calf_stretch.163152c0.webp';
import thumbs_bird_dog from '../../../../assets/kelto-v3/thumbs/bird_dog.b1246081.webp';
import thumbs_bird_dog_hold from '../../../../assets/kelto-v3/thumbs/bird_dog_hold.bfa68d9f.webp';
import thumbs_block_clean from '../../../../assets/kelto-v3/thumbs/block_clean.d79751b7.webp';
import thumbs_block_pull from '../../../../assets/kelto-v3/thumbs/block_pull.e56841bb.webp';
import thumbs_block_snatch from '../../../../assets/kelto-v3/thumbs/block_snatch.ba9df414.webp';
import thumbs_board_press from '../../../../assets/kelto-v3/thumbs/board_press.786d4879.webp';
import thumbs_bodyweight_bulgarian_split_squat from '../../../../assets/kelto-v3/thumbs/bodyweight_bulgarian_split_squat.0911f4de.webp';
import thumbs_bodyweight_good_morning from '../../../../assets/kelto-v3/thumbs/bodyweight_good_morning.1f255391.webp';
import thumbs_bodyweight_single_leg_rdl from '../../../../assets/kelto-v3/thumbs/bodyweight_single_leg_rdl.fc5d7347.webp';
import thumbs_bodyweight_squat from '../../../../assets/kelto-v3/thumbs/bodyweight_squat.b8fb98a6.webp';
import thumbs_box_jump_over from '../../../../assets/kelto-v3/thumbs/box_jump_over.2133ab66.webp';
import thumbs_box_pistol_squat from '../../../../assets/kelto-v3/thumbs/box_pistol_squat.418d448b.webp';
import thumbs_broad_jump from '../../../../assets/kelto-v3/thumbs/broad_jump.92765858.webp';
import thumbs_bulgarian_split_squat from '../../../../assets/kelto-v3/thumbs/bulgarian_split_squat.357f08df.webp';
import thumbs_burpee from '../../../../assets/kelto-v3/thumbs/burpee.4873331b.webp';
import thumbs_burpee_box_jump_over from '../../../../assets/kelto-v3/thumbs/burpee_box_jump_over.8ca60b6e.webp';
import thumbs_burpee_pullup from '../../../../assets/kelto-v3/thumbs/burpee_pullup.3041b566.webp';
import thumbs_butterfly_pullup from '../../../../assets/kelto-v3/thumbs/butterfly_pullup.5335d5b9.webp';
import thumbs_butterfly_stretch from '../../../../assets/kelto-v3/thumbs/butterfly_stretch.f6fcf370.webp';
import thumbs_cable_chest_press from '../../../../assets/kelto-v3/thumbs/cable_chest_press.18c01314.webp';
import thumbs_cable_crunch from '../../../../assets/kelto-v3/thumbs/cable_crunch.2559f699.webp';
import thumbs_cable_fly from '../../../../assets/kelto-v3/thumbs/cable_fly.7ae25d78.webp';
import thumbs_cable_front_raise from '../../../../assets/kelto-v3/thumbs/cable_front_raise.36982e08.webp';
import thumbs_cable_hip_abduction from '../../../../assets/kelto-v3/thumbs/cable_hip_abduction.5d150463.webp';
import thumbs_cable_lateral_raise from '../../../../assets/kelto-v3/thumbs/cable_lateral_raise.17b572c6.webp';
import thumbs_cable_overhead_triceps from '../../../../assets/kelto-v3/thumbs/cable_overhead_triceps.1092d407.webp';
import thumbs_cable_pull_through from '../../../../assets/kelto-v3/thumbs/cable_pull_through.ce278d27.webp';
import thumbs_cable_rear_delt_fly from '../../../../assets/kelto-v3/thumbs/cable_rear_delt_fly.0fdccbf6.webp';
import thumbs_cable_woodchop from '../../../../assets/kelto-v3/thumbs/cable_woodchop.9785e61b.webp';
import thumbs_calf_raise from '../../../../assets/kelto-v3/thumbs/calf_raise.b9f25b68.webp';
import thumbs_cambered_bar_squat from '../../../../assets/kelto-v3/thumbs/cambered_bar_squat.d37e92fb.webp';
import thumbs_cat_cow from '../../../../assets/kelto-v3/thumbs/cat_cow.2379740b.webp';
import thumbs_chest_supported_row from '../../../../assets/kelto-v3/thumbs/chest_supported_row.84204235.webp';
import thumbs_chest_to_bar_pullup from '../../../../assets/kelto-v3/thumbs/chest_to_bar_pullup.843e66e7.webp';
import thumbs_chest_to_wall_handstand from '../../../../assets/kelto-v3/thumbs/chest_to_wall_handstand.444c7b7a.webp';
import thumbs_child_pose_side_reach from '../../../../assets/kelto-v3/thumbs/child_pose_side_reach.151c2bb5.webp';
import thumbs_childs_pose from '../../../../assets/kelto-v3/thumbs/childs_pose.3cd39b7d.webp';
import thumbs_chin_tuck from '../../../../assets/kelto-v3/thumbs/chin_tuck.5d83f902.webp';
import thumbs_circus_db_press from '../../../../assets/kelto-v3/thumbs/circus_db_press.1d682aac.webp';
import thumbs_clamshell from '../../../../assets/kelto-v3/thumbs/clamshell.49811b73.webp';
import thumbs_clean_high_pull from '../../../../assets/kelto-v3/thumbs/clean_high_pull.e94dab1b.webp';
import thumbs_clean_pull from '../../../../assets/kelto-v3/thumbs/clean_pull.1455f632.webp';
import thumbs_cobra_stretch from '../../../../assets/kelto-v3/thumbs/cobra_stretch.82a9eb96.webp';
import thumbs_copenhagen_short from '../../../../assets/kelto-v3/thumbs/copenhagen_short.19883027.webp';
import thumbs_cossack_squat from '../../../../assets/kelto-v3/thumbs/cossack_squat.bd72d93e.webp';
import thumbs_cross_body_shoulder_stretch from '../../../../assets/kelto-v3/thumbs/cross_body_shoulder_stretch.170aa75d.webp';
import thumbs_crunch from '../../../../assets/kelto-v3/thumbs/crunch.499f6d2a.webp';
import thumbs_cycling from '../../../../assets/kelto-v3/thumbs/cycling.06d3a33a.webp';
import thumbs_dataset_0551 from '../../../../assets/kelto-v3/thumbs/dataset_0551.aaf3a6c4.webp';
import thumbs_dataset_0983 from '../../../../assets/kelto-v3/thumbs/dataset_0983.8367d32e.webp';
import thumbs_dataset_0997 from '../../../../assets/kelto-v3/thumbs/dataset_0997.0dc8a55e.webp';
import thumbs_dataset_0998 from '../../../../assets/kelto-v3/thumbs/dataset_0998.b88ac8cb.webp';
import thumbs_dataset_1302 from '../../../../assets/kelto-v3/thumbs/dataset_1302.d9bc9309.webp';
import thumbs_dataset_1489 from '../../../../assets/kelto-v3/thumbs/dataset_1489.a1d123c1.webp';
import thumbs_dataset_2142 from '../../../../assets/kelto-v3/thumbs/dataset_2142.59ed0213.webp';
import thumbs_dataset_2208 from '../../../../assets/kelto-v3/thumbs/dataset_2208.a2831b11.webp';
import thumbs_dataset_3007 from '../../../../assets/kelto-v3/thumbs/dataset_3007.b2d33c38.webp';
import thumbs_dataset_3124 from '../../../../assets/kelto-v3/thumbs/dataset_3124.7d612966.webp';
import thumbs_dataset_3162 from '../../../../assets/kelto-v3/thumbs/dataset_3162.1d4ceafe.webp';
import thumbs_dataset_3288 from '../../../../assets/kelto-v3/thumbs/dataset_3288.baf13335.webp';
import thumbs_dataset_3327 from '../../../../assets/kelto-v3/thumbs/dataset_3327.86d48cde.webp';
import thumbs_db_bent_over_row from '../../../../assets/kelto-v3/thumbs/db_bent_over_row.94216d1e.webp';
import thumbs_db_box_step_over from '../../../../assets/kelto-v3/thumbs/db_box_step_over.80204bf2.webp';
import thumbs_db_calf_raise from '../../../../assets/kelto-v3/thumbs/db_calf_raise.96365f72.webp';
import thumbs_db_clean_and_jerk from '../../../../assets/kelto-v3/thumbs/db_clean_and_jerk.e2a0ce9f.webp';
import thumbs_db_floor_press from '../../../../assets/kelto-v3/thumbs/db_floor_press.4aade9e9.webp';
import thumbs_db_front_raise from '../../../../assets/kelto-v3/thumbs/db_front_raise.89255563.webp';
import thumbs_db_hip_thrust from '../../../../assets/kelto-v3/thumbs/db_hip_thrust.9fcea3e8.webp';
import thumbs_db_scaption_raise from '../../../../assets/kelto-v3/thumbs/db_scaption_raise.ca2097c5.webp';
import thumbs_db_shoulder_press from '../../../../assets/kelto-v3/thumbs/db_shoulder_press.26a6fdf8.webp';
import thumbs_db_split_squat from '../../../../assets/kelto-v3/thumbs/db_split_squat.15d8562e.webp';
import thumbs_dead_bug from '../../../../assets/kelto-v3/thumbs/dead_bug.b7b9ebf5.webp';
import thumbs_dead_hang from '../../../../assets/kelto-v3/thumbs/dead_hang.93552c77.webp';
import thumbs_deficit_hspu from '../../../../assets/kelto-v3/thumbs/deficit_hspu.ace2f34e.webp';
import thumbs_diamond_pushup from '../../../../assets/kelto-v3/thumbs/diamond_pushup.031f1d78.webp';
import thumbs_diaphragmatic_breathing from '../../../../assets/kelto-v3/thumbs/diaphragmatic_breathing.d828fc45.webp';
import thumbs_dip_station_knee_raise from '../../../../assets/kelto-v3/thumbs/dip_station_knee_raise.46c6549a.webp';
import thumbs_donkey_calf_raise from '../../../../assets/kelto-v3/thumbs/donkey_calf_raise.66f4d56d.webp';
import thumbs_door_towel_row from '../../../../assets/kelto-v3/thumbs/door_towel_row.a7908832.webp';
import thumbs_doorway_chest_stretch from '../../../../assets/kelto-v3/thumbs/doorway_chest_stretch.6c0557ad.webp';
import thumbs_double_under from '../../../../assets/kelto-v3/thumbs/double_under.212d1330.webp';
import thumbs_dragon_flag from '../../../../assets/kelto-v3/thumbs/dragon_flag.a38b7597.webp';
import thumbs_dragon_flag_negative from '../../../../assets/kelto-v3/thumbs/dragon_flag_negative.e00c7939.webp';
import thumbs_drop_snatch from '../../../../assets/kelto-v3/thumbs/drop_snatch.c8218598.webp';
import thumbs_eccentric_heel_drop from '../../../../assets/kelto-v3/thumbs/eccentric_heel_drop.0eb80c7e.webp';
import thumbs_eccentric_wrist_extension from '../../../../assets/kelto-v3/thumbs/eccentric_wrist_extension.a568a8b3.webp';
import thumbs_eccentric_wrist_flexion from '../../../../assets/kelto-v3/thumbs/eccentric_wrist_flexion.12a98075.webp';
import thumbs_elbow_bend_straighten from '../../../../assets/kelto-v3/thumbs/elbow_bend_straighten.c3004d13.webp';
import thumbs_elbow_crook_carry from '../../../../assets/kelto-v3/thumbs/elbow_crook_carry.786ceb1b.webp';
import thumbs_elevated_pike_pushup from '../../../../assets/kelto-v3/thumbs/elevated_pike_pushup.f38de08a.webp';
import thumbs_elliptical from '../../../../assets/kelto-v3/thumbs/elliptical.48526a36.webp';
import thumbs_face_pull from '../../../../assets/kelto-v3/thumbs/face_pull.13344da9.webp';
import thumbs_farmer_carry from '../../../../assets/kelto-v3/thumbs/farmer_carry.12b30053.webp';
import thumbs_farmer_hold from '../../../../assets/kelto-v3/thumbs/farmer_hold.046d0c87.webp';
import thumbs_feet_elevated_inverted_row from '../../../../assets/kelto-v3/thumbs/feet_elevated_inverted_row.8c7219c5.webp';
import thumbs_feet_up_bench from '../../../../assets/kelto-v3/thumbs/feet_up_bench.56f4adaa.webp';
import thumbs_figure_four_stretch from '../../../../assets/kelto-v3/thumbs/figure_four_stretch.7e67f5fa.webp';
import thumbs_finger_band_spread from '../../../../assets/kelto-v3/thumbs/finger_band_spread.4a1b4770.webp';
import thumbs_finger_wall_walk from '../../../../assets/kelto-v3/thumbs/finger_wall_walk.ba23d26d.webp';
import thumbs_flexed_arm_hang from '../../../../assets/kelto-v3/thumbs/flexed_arm_hang.7cd4eb8f.webp';
import thumbs_flutter_kick from '../../../../assets/kelto-v3/thumbs/flutter_kick.9312f412.webp';
import thumbs_foot_supported_l_sit from '../../../../assets/kelto-v3/thumbs/foot_supported_l_sit.bd78cf4c.webp';
import thumbs_forearm_flexor_stretch from '../../../../assets/kelto-v3/thumbs/forearm_flexor_stretch.841e867a.webp';
import thumbs_forearm_rotation from '../../../../assets/kelto-v3/thumbs/forearm_rotation.f7fe529d.webp';
import thumbs_frame_carry from '../../../../assets/kelto-v3/thumbs/frame_carry.89ec6e80.webp';
import thumbs_freestanding_handstand from '../../../../assets/kelto-v3/thumbs/freestanding_handstand.66a07796.webp';
import thumbs_freestanding_hspu from '../../../../assets/kelto-v3/thumbs/freestanding_hspu.7a2e187f.webp';
import thumbs_frog_stand from '../../../../assets/kelto-v3/thumbs/frog_stand.35e5b494.webp';
import thumbs_front_lever from '../../../../assets/kelto-v3/thumbs/front_lever.00c21624.webp';
import thumbs_front_rack_lunge from '../../../../assets/kelto-v3/thumbs/front_rack_lunge.caa4719f.webp';
import thumbs_german_hang from '../../../../assets/kelto-v3/thumbs/german_hang.d0c64caf.webp';
import thumbs_ghd_hip_extension from '../../../../assets/kelto-v3/thumbs/ghd_hip_extension.3748de5b.webp';
import thumbs_ghd_situp from '../../../../assets/kelto-v3/thumbs/ghd_situp.f1400f8e.webp';
import thumbs_glute_ham_raise from '../../../../assets/kelto-v3/thumbs/glute_ham_raise.6649b6f9.webp';
import thumbs_goblet_squat from '../../../../assets/kelto-v3/thumbs/goblet_squat.9df8cb59.webp';
import thumbs_grip_squeeze from '../../../../assets/kelto-v3/thumbs/grip_squeeze.5f789d3f.webp';
import thumbs_half_layout_front_lever from '../../../../assets/kelto-v3/thumbs/half_layout_front_lever.2cc4ef49.webp';
import thumbs_hamstring_heel_dig from '../../../../assets/kelto-v3/thumbs/hamstring_heel_dig.d81731fd.webp';
import thumbs_hand_on_head_rest from '../../../../assets/kelto-v3/thumbs/hand_on_head_rest.6dc30504.webp';
import thumbs_hand_release_pushup from '../../../../assets/kelto-v3/thumbs/hand_release_pushup.d154d176.webp';
import thumbs_handstand_pushup from '../../../../assets/kelto-v3/thumbs/handstand_pushup.67833375.webp';
import thumbs_handstand_walk from '../../../../assets/kelto-v3/thumbs/handstand_walk.a270f542.webp';
import thumbs_hang_clean from '../../../../assets/kelto-v3/thumbs/hang_clean.dddbff37.webp';
import thumbs_hang_power_clean from '../../../../assets/kelto-v3/thumbs/hang_power_clean.9291a894.webp';
import thumbs_hang_power_snatch from '../../../../assets/kelto-v3/thumbs/hang_power_snatch.34801489.webp';
import thumbs_hang_snatch from '../../../../assets/kelto-v3/thumbs/hang_snatch.4c2dba5b.webp';
import thumbs_hanging_knee_raise from '../../../../assets/kelto-v3/thumbs/hanging_knee_raise.89d838f3.webp';
import thumbs_hanging_leg_raise from '../../../../assets/kelto-v3/thumbs/hanging_leg_raise.e7101b52.webp';
import thumbs_head_lift_brace from '../../../../assets/kelto-v3/thumbs/head_lift_brace.6bbc10e2.webp';
import thumbs_heel_slide from '../../../../assets/kelto-v3/thumbs/heel_slide.89351cb9.webp';
import thumbs_heel_to_toe_walk from '../../../../assets/kelto-v3/thumbs/heel_to_toe_walk.f68f88df.webp';
import thumbs_heel_toe_walk from '../../../../assets/kelto-v3/thumbs/heel_toe_walk.0d15322a.webp';
import thumbs_heel_touch from '../../../../assets/kelto-v3/thumbs/heel_touch.a2d719fb.webp';
import thumbs_high_row from '../../../../assets/kelto-v3/thumbs/high_row.f54b1941.webp';
import thumbs_hip_90_90_switch from '../../../../assets/kelto-v3/thumbs/hip_90_90_switch.4506cc18.webp';
import thumbs_hip_hike from '../../../../assets/kelto-v3/thumbs/hip_hike.99b70adb.webp';
import thumbs_hip_hinge_dowel from '../../../../assets/kelto-v3/thumbs/hip_hinge_dowel.7628d607.webp';
import thumbs_hollow_hold from '../../../../assets/kelto-v3/thumbs/hollow_hold.3f7d18c2.webp';
import thumbs_hollow_rock from '../../../../assets/kelto-v3/thumbs/hollow_rock.0bb6c6bc.webp';
import thumbs_horizontal_leg_press from '../../../../assets/kelto-v3/thumbs/horizontal_leg_press.a749c14a.webp';
import thumbs_human_flag from '../../../../assets/kelto-v3/thumbs/human_flag.a606ff3d.webp';
import thumbs_human_flag_negative from '../../../../assets/kelto-v3/thumbs/human_flag_negative.a5e5c45a.webp';
import thumbs_inchworm from '../../../../assets/kelto-v3/thumbs/inchworm.e20dedfd.webp';
import thumbs_incline_machine_press from '../../../../assets/kelto-v3/thumbs/incline_machine_press.46b702b8.webp';
import thumbs_incline_pushup from '../../../../assets/kelto-v3/thumbs/incline_pushup.29600bdd.webp';
import thumbs_isometric_shoulder_external_rotation from '../../../../assets/kelto-v3/thumbs/isometric_shoulder_external_rotation.4830e52a.webp';
import thumbs_isometric_wrist_extension from '../../../../assets/kelto-v3/thumbs/isometric_wrist_extension.bb798fe8.webp';
import thumbs_isometric_wrist_flexion from '../../../../assets/kelto-v3/thumbs/isometric_wrist_flexion.274726f5.webp';
import thumbs_jaw_controlled_opening from '../../../../assets/kelto-v3/thumbs/jaw_controlled_opening.6c3eaa6d.webp';
import thumbs_jaw_resisted_opening from '../../../../assets/kelto-v3/thumbs/jaw_resisted_opening.8c2e9297.webp';
import thumbs_jaw_rest_position from '../../../../assets/kelto-v3/thumbs/jaw_rest_position.5e983e3d.webp';
import thumbs_jaw_side_glide from '../../../../assets/kelto-v3/thumbs/jaw_side_glide.4668c94f.webp';
import thumbs_jump_rope from '../../../../assets/kelto-v3/thumbs/jump_rope.a855cc95.webp';
import thumbs_jump_squat from '../../../../assets/kelto-v3/thumbs/jump_squat.d9a19100.webp';
import thumbs_jumping_jack from '../../../../assets/kelto-v3/thumbs/jumping_jack.49f0ef8f.webp';
import thumbs_jumping_lunge from '../../../../assets/kelto-v3/thumbs/jumping_lunge.666a8a39.webp';
import thumbs_jumping_muscle_up from '../../../../assets/kelto-v3/thumbs/jumping_muscle_up.9ad3df57.webp';
import thumbs_jumping_pullup from '../../../../assets/kelto-v3/thumbs/jumping_pullup.7f8aa543.webp';
import thumbs_keg_carry from '../../../../assets/kelto-v3/thumbs/keg_carry.9e2033e0.webp';
import thumbs_kettlebell_swing from '../../../../assets/kelto-v3/thumbs/kettlebell_swing.24d40f46.webp';
import thumbs_kipping_hspu from '../../../../assets/kelto-v3/thumbs/kipping_hspu.724c06dd.webp';
import thumbs_kipping_pullup from '../../../../assets/kelto-v3/thumbs/kipping_pullup.6faee28c.webp';
import thumbs_knee_pushup from '../../../../assets/kelto-v3/thumbs/knee_pushup.039c8030.webp';
import thumbs_knee_to_chest from '../../../../assets/kelto-v3/thumbs/knee_to_chest.80594cda.webp';
import thumbs_knee_to_wall_ankle_rock from '../../../../assets/kelto-v3/thumbs/knee_to_wall_ankle_rock.28a448a7.webp';
import thumbs_kneeling_adductor_rock_back from '../../../../assets/kelto-v3/thumbs/kneeling_adductor_rock_back.4c74e184.webp';
import thumbs_kneeling_hip_flexor_stretch from '../../../../assets/kelto-v3/thumbs/kneeling_hip_flexor_stretch.a7a7063f.webp';
import thumbs_kneeling_shin_stretch from '../../../../assets/kelto-v3/thumbs/kneeling_shin_stretch.9988fbe5.webp';
import thumbs_knees_to_elbows from '../../../../assets/kelto-v3/thumbs/knees_to_elbows.5cb476ac.webp';
import thumbs_l_sit from '../../../../assets/kelto-v3/thumbs/l_sit.c322c82a.webp';
import thumbs_l_sit_pullup from '../../../../assets/kelto-v3/thumbs/l_sit_pullup.494fea39.webp';
import thumbs_lateral_lunge_shift from '../../../../assets/kelto-v3/thumbs/lateral_lunge_shift.cfdfc466.webp';
import thumbs_lateral_step_down from '../../../../assets/kelto-v3/thumbs/lateral_step_down.f4f57a13.webp';
import thumbs_leg_swing_front_back from '../../../../assets/kelto-v3/thumbs/leg_swing_front_back.a67fa145.webp';
import thumbs_leg_swing_side from '../../../../assets/kelto-v3/thumbs/leg_swing_side.07a58ef9.webp';
import thumbs_legless_rope_climb from '../../../../assets/kelto-v3/thumbs/legless_rope_climb.454033c9.webp';
import thumbs_levator_scapulae_stretch from '../../../../assets/kelto-v3/thumbs/levator_scapulae_stretch.1ef971e9.webp';
import thumbs_log_press from '../../../../assets/kelto-v3/thumbs/log_press.d0068227.webp';
import thumbs_long_lever_bridge_hold from '../../../../assets/kelto-v3/thumbs/long_lever_bridge_hold.4ae0cdba.webp';
import thumbs_low_high_cable_fly from '../../../../assets/kelto-v3/thumbs/low_high_cable_fly.3b5ac381.webp';
import thumbs_low_row from '../../../../assets/kelto-v3/thumbs/low_row.77009f48.webp';
import thumbs_lying_spinal_twist from '../../../../assets/kelto-v3/thumbs/lying_spinal_twist.68a81c26.webp';
import thumbs_machine_ab_crunch from '../../../../assets/kelto-v3/thumbs/machine_ab_crunch.2e0cbb6d.webp';
import thumbs_machine_back_extension from '../../../../assets/kelto-v3/thumbs/machine_back_extension.10069a8e.webp';
import thumbs_machine_glute_kickback from '../../../../assets/kelto-v3/thumbs/machine_glute_kickback.ecc8682a.webp';
import thumbs_machine_hip_thrust from '../../../../assets/kelto-v3/thumbs/machine_hip_thrust.ac0b0df5.webp';
import thumbs_machine_lateral_raise from '../../../../assets/kelto-v3/thumbs/machine_lateral_raise.f1de1675.webp';
import thumbs_machine_shoulder_press from '../../../../assets/kelto-v3/thumbs/machine_shoulder_press.805353e6.webp';
import thumbs_man_maker from '../../../../assets/kelto-v3/thumbs/man_maker.61c68ae7.webp';
import thumbs_march_in_place from '../../../../assets/kelto-v3/thumbs/march_in_place.4dc48ffb.webp';
import thumbs_med_ball_clean from '../../../../assets/kelto-v3/thumbs/med_ball_clean.90d2adda.webp';
import thumbs_median_nerve_slider from '../../../../assets/kelto-v3/thumbs/median_nerve_slider.3cc89834.webp';
import thumbs_mirror_posture_reset from '../../../../assets/kelto-v3/thumbs/mirror_posture_reset.bdf18fbf.webp';
import thumbs_modified_curl_up from '../../../../assets/kelto-v3/thumbs/modified_curl_up.b22c046a.webp';
import thumbs_mountain_climber from '../../../../assets/kelto-v3/thumbs/mountain_climber.01b5cf15.webp';
import thumbs_muscle_snatch from '../../../../assets/kelto-v3/thumbs/muscle_snatch.7c222f12.webp';
import thumbs_muscle_up from '../../../../assets/kelto-v3/thumbs/muscle_up.12b8260b.webp';
import thumbs_neck_rotation_range from '../../../../assets/kelto-v3/thumbs/neck_rotation_range.38194a24.webp';
import thumbs_neck_side_stretch from '../../../../assets/kelto-v3/thumbs/neck_side_stretch.ca1ef574.webp';
import thumbs_negative_dip from '../../../../assets/kelto-v3/thumbs/negative_dip.f8590f9c.webp';
import thumbs_negative_muscle_up from '../../../../assets/kelto-v3/thumbs/negative_muscle_up.f7d9e52b.webp';
import thumbs_negative_pullup from '../../../../assets/kelto-v3/thumbs/negative_pullup.af3be0a9.webp';
import thumbs_ninety_ninety_hip_lift from '../../../../assets/kelto-v3/thumbs/ninety_ninety_hip_lift.4edb3b24.webp';
import thumbs_nordic_curl from '../../../../assets/kelto-v3/thumbs/nordic_curl.73bb4b5a.webp';
import thumbs_nordic_negative from '../../../../assets/kelto-v3/thumbs/nordic_negative.448c7bc2.webp';
import thumbs_oblique_crunch from '../../../../assets/kelto-v3/thumbs/oblique_crunch.b368e20f.webp';
import thumbs_one_arm_negative_chinup from '../../../../assets/kelto-v3/thumbs/one_arm_negative_chinup.47e5a36c.webp';
import thumbs_one_arm_pullup from '../../../../assets/kelto-v3/thumbs/one_arm_pullup.2595a591.webp';
import thumbs_one_arm_pushup from '../../../../assets/kelto-v3/thumbs/one_arm_pushup.abd17209.webp';
import thumbs_one_leg_front_lever from '../../../../assets/kelto-v3/thumbs/one_leg_front_lever.d6c0f1d6.webp';
import thumbs_one_leg_l_sit from '../../../../assets/kelto-v3/thumbs/one_leg_l_sit.fd2ac44e.webp';
import thumbs_outdoor_run from '../../../../assets/kelto-v3/thumbs/outdoor_run.17685a8f.webp';
import thumbs_overhead_triceps_stretch from '../../../../assets/kelto-v3/thumbs/overhead_triceps_stretch.6169e9e9.webp';
import thumbs_overhead_walking_lunge from '../../../../assets/kelto-v3/thumbs/overhead_walking_lunge.81b2dce9.webp';
import thumbs_palms_together_stretch from '../../../../assets/kelto-v3/thumbs/palms_together_stretch.0ffbfd96.webp';
import thumbs_parallel_bar_support_hold from '../../../../assets/kelto-v3/thumbs/parallel_bar_support_hold.20adbb78.webp';
import thumbs_pec_deck_fly from '../../../../assets/kelto-v3/thumbs/pec_deck_fly.dd28b9f2.webp';
import thumbs_pelvic_tilt from '../../../../assets/kelto-v3/thumbs/pelvic_tilt.349abca6.webp';
import thumbs_pendulum_squat from '../../../../assets/kelto-v3/thumbs/pendulum_squat.1a19deef.webp';
import thumbs_pendulum_swing from '../../../../assets/kelto-v3/thumbs/pendulum_swing.8d304e18.webp';
import thumbs_pf_knack from '../../../../assets/kelto-v3/thumbs/pf_knack.bb2ea785.webp';
import thumbs_pf_long_hold from '../../../../assets/kelto-v3/thumbs/pf_long_hold.054ed6b1.webp';
import thumbs_pf_quick_flicks from '../../../../assets/kelto-v3/thumbs/pf_quick_flicks.43d0280f.webp';
import thumbs_pike_pushup from '../../../../assets/kelto-v3/thumbs/pike_pushup.95e88d69.webp';
import thumbs_pin_start_squat from '../../../../assets/kelto-v3/thumbs/pin_start_squat.c92768c3.webp';
import thumbs_pistol_squat from '../../../../assets/kelto-v3/thumbs/pistol_squat.40b79e33.webp';
import thumbs_planche from '../../../../assets/kelto-v3/thumbs/planche.369c3726.webp';
import thumbs_planche_lean from '../../../../assets/kelto-v3/thumbs/planche_lean.5191dfea.webp';
import thumbs_plank from '../../../../assets/kelto-v3/thumbs/plank.4eabb83d.webp';
import thumbs_plantar_fascia_stretch from '../../../../assets/kelto-v3/thumbs/plantar_fascia_stretch.7ef41290.webp';
import thumbs_plate_ground_to_overhead from '../../../../assets/kelto-v3/thumbs/plate_ground_to_overhead.1cde5f19.webp';
import thumbs_plate_pulldown from '../../../../assets/kelto-v3/thumbs/plate_pulldown.603966cc.webp';
import thumbs_plate_row from '../../../../assets/kelto-v3/thumbs/plate_row.c096e897.webp';
import thumbs_plate_shoulder_press from '../../../../assets/kelto-v3/thumbs/plate_shoulder_press.1ad14b66.webp';
import thumbs_power_snatch from '../../../../assets/kelto-v3/thumbs/power_snatch.b8339e83.webp';
import thumbs_prone_cobra_lift from '../../../../assets/kelto-v3/thumbs/prone_cobra_lift.9ccbab17.webp';
import thumbs_prone_lying from '../../../../assets/kelto-v3/thumbs/prone_lying.e655c082.webp';
import thumbs_prone_on_elbows from '../../../../assets/kelto-v3/thumbs/prone_on_elbows.8f9dc8cd.webp';
import thumbs_prone_press_up from '../../../../assets/kelto-v3/thumbs/prone_press_up.d9ba4f96.webp';
import thumbs_prone_t_raise from '../../../../assets/kelto-v3/thumbs/prone_t_raise.8d292ce8.webp';
import thumbs_prone_y_raise from '../../../../assets/kelto-v3/thumbs/prone_y_raise.583858ae.webp';
import thumbs_pseudo_planche_pushup from '../../../../assets/kelto-v3/thumbs/pseudo_planche_pushup.407d417e.webp';
import thumbs_push_jerk from '../../../../assets/kelto-v3/thumbs/push_jerk.08b6a525.webp';
import thumbs_quad_set from '../../../../assets/kelto-v3/thumbs/quad_set.9ce8cbaf.webp';
import thumbs_quadruped_scapular_push from '../../../../assets/kelto-v3/thumbs/quadruped_scapular_push.c7d3b160.webp';
import thumbs_quadruped_thoracic_rotation from '../../../../assets/kelto-v3/thumbs/quadruped_thoracic_rotation.b36aa50b.webp';
import thumbs_radial_deviation_lift from '../../../../assets/kelto-v3/thumbs/radial_deviation_lift.54544b1f.webp';
import thumbs_rear_delt_fly from '../../../../assets/kelto-v3/thumbs/rear_delt_fly.8253f396.webp';
import thumbs_reverse_crunch from '../../../../assets/kelto-v3/thumbs/reverse_crunch.1a318707.webp';
import thumbs_reverse_curl from '../../../../assets/kelto-v3/thumbs/reverse_curl.5ba5b0ac.webp';
import thumbs_reverse_hyperextension from '../../../../assets/kelto-v3/thumbs/reverse_hyperextension.bf081b55.webp';
import thumbs_reverse_lunge from '../../../../assets/kelto-v3/thumbs/reverse_lunge.0ea41cc2.webp';
import thumbs_reverse_lunge_overhead_reach from '../../../../assets/kelto-v3/thumbs/reverse_lunge_overhead_reach.0949b954.webp';
import thumbs_reverse_pec_deck_fly from '../../../../assets/kelto-v3/thumbs/reverse_pec_deck_fly.7769d4f1.webp';
import thumbs_reverse_wrist_curl from '../../../../assets/kelto-v3/thumbs/reverse_wrist_curl.ed50acc3.webp';
import thumbs_ring_dip from '../../../../assets/kelto-v3/thumbs/ring_dip.44de08e6.webp';
import thumbs_ring_dip_rto from '../../../../assets/kelto-v3/thumbs/ring_dip_rto.0c32c887.webp';
import thumbs_ring_muscle_up from '../../../../assets/kelto-v3/thumbs/ring_muscle_up.cacd9d21.webp';
import thumbs_ring_pushup from '../../../../assets/kelto-v3/thumbs/ring_pushup.cc3a1eb4.webp';
import thumbs_ring_row from '../../../../assets/kelto-v3/thumbs/ring_row.50653ac7.webp';
import thumbs_rotating_db_press from '../../../../assets/kelto-v3/thumbs/rotating_db_press.919edb19.webp';
import thumbs_row_machine from '../../../../assets/kelto-v3/thumbs/row_machine.93fef02e.webp';
import thumbs_rowing_cardio from '../../../../assets/kelto-v3/thumbs/rowing_cardio.8d98d51b.webp';
import thumbs_russian_twist from '../../../../assets/kelto-v3/thumbs/russian_twist.bba605dd.webp';
import thumbs_safety_bar_squat from '../../../../assets/kelto-v3/thumbs/safety_bar_squat.701fb033.webp';
import thumbs_sandbag_carry from '../../../../assets/kelto-v3/thumbs/sandbag_carry.5e8bbe17.webp';
import thumbs_sandbag_clean from '../../../../assets/kelto-v3/thumbs/sandbag_clean.960528a1.webp';
import thumbs_sandbag_over_shoulder from '../../../../assets/kelto-v3/thumbs/sandbag_over_shoulder.ba22af95.webp';
import thumbs_scapular_pullup from '../../../../assets/kelto-v3/thumbs/scapular_pullup.a36f4fbf.webp';
import thumbs_scapular_squeeze from '../../../../assets/kelto-v3/thumbs/scapular_squeeze.81e1a218.webp';
import thumbs_sciatic_nerve_slider from '../../../../assets/kelto-v3/thumbs/sciatic_nerve_slider.4ce621bb.webp';
import thumbs_seated_ankle_circles from '../../../../assets/kelto-v3/thumbs/seated_ankle_circles.8b64e46e.webp';
import thumbs_seated_flexion_stretch from '../../../../assets/kelto-v3/thumbs/seated_flexion_stretch.16770a03.webp';
import thumbs_seated_hamstring_stretch from '../../../../assets/kelto-v3/thumbs/seated_hamstring_stretch.76dd2bf8.webp';
import thumbs_seated_knee_extension from '../../../../assets/kelto-v3/thumbs/seated_knee_extension.0377e9be.webp';
import thumbs_seated_knee_lift from '../../../../assets/kelto-v3/thumbs/seated_knee_lift.0922712a.webp';
import thumbs_seated_pelvic_rock from '../../../../assets/kelto-v3/thumbs/seated_pelvic_rock.70511dfa.webp';
import thumbs_seated_thoracic_extension from '../../../../assets/kelto-v3/thumbs/seated_thoracic_extension.db09a2d3.webp';
import thumbs_short_foot from '../../../../assets/kelto-v3/thumbs/short_foot.4f188573.webp';
import thumbs_shoulder_cars from '../../../../assets/kelto-v3/thumbs/shoulder_cars.ef0b4a9a.webp';
import thumbs_shrimp_squat from '../../../../assets/kelto-v3/thumbs/shrimp_squat.e267f0a6.webp';
import thumbs_shuttle_run from '../../../../assets/kelto-v3/thumbs/shuttle_run.f45e2ff0.webp';
import thumbs_side_lunge from '../../../../assets/kelto-v3/thumbs/side_lunge.58c13bf5.webp';
import thumbs_side_lying_adduction from '../../../../assets/kelto-v3/thumbs/side_lying_adduction.8434d942.webp';
import thumbs_side_lying_hip_abduction from '../../../../assets/kelto-v3/thumbs/side_lying_hip_abduction.88b42bd9.webp';
import thumbs_side_plank_knees from '../../../../assets/kelto-v3/thumbs/side_plank_knees.b4c3ab64.webp';
import thumbs_sidelying_external_rotation from '../../../../assets/kelto-v3/thumbs/sidelying_external_rotation.2ec095c3.webp';
import thumbs_single_arm_kb_swing from '../../../../assets/kelto-v3/thumbs/single_arm_kb_swing.2e8e7e37.webp';
import thumbs_single_leg_balance from '../../../../assets/kelto-v3/thumbs/single_leg_balance.30341f65.webp';
import thumbs_single_leg_balance_eyes_closed from '../../../../assets/kelto-v3/thumbs/single_leg_balance_eyes_closed.a8fc551f.webp';
import thumbs_single_leg_calf_raise from '../../../../assets/kelto-v3/thumbs/single_leg_calf_raise.0d87b3b2.webp';
import thumbs_single_leg_calf_raise_balance from '../../../../assets/kelto-v3/thumbs/single_leg_calf_raise_balance.e9b23414.webp';
import thumbs_single_leg_glute_bridge from '../../../../assets/kelto-v3/thumbs/single_leg_glute_bridge.41ef3d90.webp';
import thumbs_single_leg_rdl from '../../../../assets/kelto-v3/thumbs/single_leg_rdl.af313daa.webp';
import thumbs_single_leg_rdl_reach from '../../../../assets/kelto-v3/thumbs/single_leg_rdl_reach.a4d28015.webp';
import thumbs_single_leg_stance_reach from '../../../../assets/kelto-v3/thumbs/single_leg_stance_reach.7dd18323.webp';
import thumbs_sit_to_stand from '../../../../assets/kelto-v3/thumbs/sit_to_stand.e91e58f9.webp';
import thumbs_sit_up from '../../../../assets/kelto-v3/thumbs/sit_up.b8305a0a.webp';
import thumbs_skin_the_cat from '../../../../assets/kelto-v3/thumbs/skin_the_cat.5b709599.webp';
import thumbs_sled_pull from '../../../../assets/kelto-v3/thumbs/sled_pull.c7c2aa42.webp';
import thumbs_slider_hamstring_curl from '../../../../assets/kelto-v3/thumbs/slider_hamstring_curl.09fa9af0.webp';
import thumbs_smith_shoulder_press from '../../../../assets/kelto-v3/thumbs/smith_shoulder_press.791c6ed0.webp';
import thumbs_snatch_balance from '../../../../assets/kelto-v3/thumbs/snatch_balance.2e834139.webp';
import thumbs_snatch_grip_deadlift from '../../../../assets/kelto-v3/thumbs/snatch_grip_deadlift.e1d769d4.webp';
import thumbs_snatch_grip_push_press from '../../../../assets/kelto-v3/thumbs/snatch_grip_push_press.116ce7d7.webp';
import thumbs_snatch_high_pull from '../../../../assets/kelto-v3/thumbs/snatch_high_pull.4d5f8784.webp';
import thumbs_split_jerk from '../../../../assets/kelto-v3/thumbs/split_jerk.d0285f78.webp';
import thumbs_split_squat from '../../../../assets/kelto-v3/thumbs/split_squat.61a8dedf.webp';
import thumbs_sprint from '../../../../assets/kelto-v3/thumbs/sprint.6fd22f75.webp';
import thumbs_squat_bottom_press from '../../../../assets/kelto-v3/thumbs/squat_bottom_press.cf53fea4.webp';
import thumbs_squat_clean_thruster from '../../../../assets/kelto-v3/thumbs/squat_clean_thruster.2e4d305a.webp';
import thumbs_squat_to_stand from '../../../../assets/kelto-v3/thumbs/squat_to_stand.01079083.webp';
import thumbs_ssb_good_morning from '../../../../assets/kelto-v3/thumbs/ssb_good_morning.f8848039.webp';
import thumbs_stair_climber_cardio from '../../../../assets/kelto-v3/thumbs/stair_climber_cardio.c489f3da.webp';
import thumbs_standing_back_extension from '../../../../assets/kelto-v3/thumbs/standing_back_extension.5893715c.webp';
import thumbs_standing_hip_abduction_supported from '../../../../assets/kelto-v3/thumbs/standing_hip_abduction_supported.9119949f.webp';
import thumbs_standing_hip_cars from '../../../../assets/kelto-v3/thumbs/standing_hip_cars.5a06b793.webp';
import thumbs_standing_hip_circle from '../../../../assets/kelto-v3/thumbs/standing_hip_circle.042b4a0d.webp';
import thumbs_standing_quad_stretch from '../../../../assets/kelto-v3/thumbs/standing_quad_stretch.2b732d3b.webp';
import thumbs_standing_side_bend from '../../../../assets/kelto-v3/thumbs/standing_side_bend.5607f91c.webp';
import thumbs_standing_trunk_rotation from '../../../../assets/kelto-v3/thumbs/standing_trunk_rotation.7e4254d6.webp';
import thumbs_standing_wall_pelvic_tilt from '../../../../assets/kelto-v3/thumbs/standing_wall_pelvic_tilt.cc80efbc.webp';
import thumbs_star_reach_balance from '../../../../assets/kelto-v3/thumbs/star_reach_balance.382dfc53.webp';
import thumbs_step_up from '../../../../assets/kelto-v3/thumbs/step_up.24981453.webp';
import thumbs_stork_stand from '../../../../assets/kelto-v3/thumbs/stork_stand.87652266.webp';
import thumbs_straddle_back_lever from '../../../../assets/kelto-v3/thumbs/straddle_back_lever.91aadb89.webp';
import thumbs_straddle_front_lever from '../../../../assets/kelto-v3/thumbs/straddle_front_lever.e61caaa8.webp';
import thumbs_straddle_human_flag from '../../../../assets/kelto-v3/thumbs/straddle_human_flag.a5fe50a3.webp';
import thumbs_straddle_planche from '../../../../assets/kelto-v3/thumbs/straddle_planche.c10a8d3c.webp';
import thumbs_straddle_v_sit from '../../../../assets/kelto-v3/thumbs/straddle_v_sit.f0b51573.webp';
import thumbs_straight_bar_dip from '../../../../assets/kelto-v3/thumbs/straight_bar_dip.556fd6da.webp';
import thumbs_straight_leg_raise from '../../../../assets/kelto-v3/thumbs/straight_leg_raise.fd2890ef.webp';
import thumbs_suitcase_carry from '../../../../assets/kelto-v3/thumbs/suitcase_carry.81f15ef2.webp';
import thumbs_sumo_deadlift from '../../../../assets/kelto-v3/thumbs/sumo_deadlift.3c9e13e3.webp';
import thumbs_sumo_deadlift_high_pull from '../../../../assets/kelto-v3/thumbs/sumo_deadlift_high_pull.65161aa8.webp';
import thumbs_supine_chin_tuck_lift from '../../../../assets/kelto-v3/thumbs/supine_chin_tuck_lift.5f4f0c9c.webp';
import thumbs_supine_knee_rock from '../../../../assets/kelto-v3/thumbs/supine_knee_rock.e15be78c.webp';
import thumbs_supine_march from '../../../../assets/kelto-v3/thumbs/supine_march.48de3b1f.webp';
import thumbs_supine_serratus_punch from '../../../../assets/kelto-v3/thumbs/supine_serratus_punch.7ab60392.webp';
import thumbs_supported_deep_squat_hold from '../../../../assets/kelto-v3/thumbs/supported_deep_squat_hold.c31435ec.webp';
import thumbs_supported_machine_row from '../../../../assets/kelto-v3/thumbs/supported_machine_row.504fda09.webp';
import thumbs_table_inverted_row from '../../../../assets/kelto-v3/thumbs/table_inverted_row.bfef9542.webp';
import thumbs_table_slide from '../../../../assets/kelto-v3/thumbs/table_slide.4f76d510.webp';
import thumbs_tall_clean from '../../../../assets/kelto-v3/thumbs/tall_clean.71e6f122.webp';
import thumbs_tandem_stance from '../../../../assets/kelto-v3/thumbs/tandem_stance.6916e57d.webp';
import thumbs_tendon_glides from '../../../../assets/kelto-v3/thumbs/tendon_glides.e709531d.webp';
import thumbs_thoracic_open_book from '../../../../assets/kelto-v3/thumbs/thoracic_open_book.c6b2de10.webp';
import thumbs_thread_the_needle from '../../../../assets/kelto-v3/thumbs/thread_the_needle.a18368c4.webp';
import thumbs_thumb_opposition from '../../../../assets/kelto-v3/thumbs/thumb_opposition.bae52307.webp';
import thumbs_toes_to_bar from '../../../../assets/kelto-v3/thumbs/toes_to_bar.ddbd1b15.webp';
import thumbs_towel_hamstring_slide from '../../../../assets/kelto-v3/thumbs/towel_hamstring_slide.084d5d76.webp';
import thumbs_towel_roll_chest_opener from '../../../../assets/kelto-v3/thumbs/towel_roll_chest_opener.de74382d.webp';
import thumbs_towel_scrunch from '../../../../assets/kelto-v3/thumbs/towel_scrunch.6034834d.webp';
import thumbs_towel_shoulder_stretch from '../../../../assets/kelto-v3/thumbs/towel_shoulder_stretch.1098098e.webp';
import thumbs_trap_bar_deadlift from '../../../../assets/kelto-v3/thumbs/trap_bar_deadlift.62de4b1d.webp';
import thumbs_treadmill_run from '../../../../assets/kelto-v3/thumbs/treadmill_run.754c2bc2.webp';
import thumbs_treadmill_walk from '../../../../assets/kelto-v3/thumbs/treadmill_walk.0133ae47.webp';
import thumbs_tuck_back_lever from '../../../../assets/kelto-v3/thumbs/tuck_back_lever.f757f9be.webp';
import thumbs_tuck_dragon_flag from '../../../../assets/kelto-v3/thumbs/tuck_dragon_flag.6b8953d5.webp';
import thumbs_tuck_front_lever from '../../../../assets/kelto-v3/thumbs/tuck_front_lever.9f57ba28.webp';
import thumbs_tuck_front_lever_row from '../../../../assets/kelto-v3/thumbs/tuck_front_lever_row.7dcb5176.webp';
import thumbs_tuck_human_flag from '../../../../assets/kelto-v3/thumbs/tuck_human_flag.c9da66da.webp';
import thumbs_tuck_jump from '../../../../assets/kelto-v3/thumbs/tuck_jump.8d6c4e37.webp';
import thumbs_tuck_l_sit from '../../../../assets/kelto-v3/thumbs/tuck_l_sit.8d0946af.webp';
import thumbs_tuck_planche from '../../../../assets/kelto-v3/thumbs/tuck_planche.c5dae21c.webp';
import thumbs_tuck_v_sit from '../../../../assets/kelto-v3/thumbs/tuck_v_sit.75f7224c.webp';
import thumbs_v_sit from '../../../../assets/kelto-v3/thumbs/v_sit.3eaabb18.webp';
import thumbs_v_squat from '../../../../assets/kelto-v3/thumbs/v_squat.fa697f96.webp';
import thumbs_v_up from '../../../../assets/kelto-v3/thumbs/v_up.3a768f29.webp';
import thumbs_vertical_flag from '../../../../assets/kelto-v3/thumbs/vertical_flag.0158a2a8.webp';
import thumbs_vertical_leg_press from '../../../../assets/kelto-v3/thumbs/vertical_leg_press.048999bd.webp';
import thumbs_viking_press from '../../../../assets/kelto-v3/thumbs/viking_press.b8d9045a.webp';
import thumbs_walking from '../../../../assets/kelto-v3/thumbs/walking.cddd47db.webp';
import thumbs_walking_knee_hug from '../../../../assets/kelto-v3/thumbs/walking_knee_hug.beda2276.webp';
import thumbs_wall_angel from '../../../../assets/kelto-v3/thumbs/wall_angel.5da6b1a3.webp';
import thumbs_wall_biceps_stretch from '../../../../assets/kelto-v3/thumbs/wall_biceps_stretch.a6ec1666.webp';
import thumbs_wall_calf_stretch from '../../../../assets/kelto-v3/thumbs/wall_calf_stretch.0cb08685.webp';
import thumbs_wall_hspu_negative from '../../../../assets/kelto-v3/thumbs/wall_hspu_negative.f3d739d2.webp';
import thumbs_wall_plank from '../../../../assets/kelto-v3/thumbs/wall_plank.87ad1295.webp';
import thumbs_wall_posture_check from '../../../../assets/kelto-v3/thumbs/wall_posture_check.16334969.webp';
import thumbs_wall_pushup from '../../../../assets/kelto-v3/thumbs/wall_pushup.786b358c.webp';
import thumbs_wall_pushup_plus from '../../../../assets/kelto-v3/thumbs/wall_pushup_plus.5f7c38e8.webp';
import thumbs_wall_sit from '../../../../assets/kelto-v3/thumbs/wall_sit.11a73eb7.webp';
import thumbs_wall_slide from '../../../../assets/kelto-v3/thumbs/wall_slide.e4250112.webp';
import thumbs_wall_tibialis_raise from '../../../../assets/kelto-v3/thumbs/wall_tibialis_raise.fa0c5651.webp';
import thumbs_wall_walk from '../../../../assets/kelto-v3/thumbs/wall_walk.aefcd709.webp';
import thumbs_wall_wrist_press from '../../../../assets/kelto-v3/thumbs/wall_wrist_press.241f2de6.webp';
import thumbs_weighted_dip from '../../../../assets/kelto-v3/thumbs/weighted_dip.6e90f022.webp';
import thumbs_weighted_pullup from '../../../../assets/kelto-v3/thumbs/weighted_pullup.8fd2b0ce.webp';
import thumbs_wger_1080 from '../../../../assets/kelto-v3/thumbs/wger_1080.ea5a2d2e.webp';
import thumbs_wger_1091 from '../../../../assets/kelto-v3/thumbs/wger_1091.c413f675.webp';
import thumbs_wger_1100 from '../../../../assets/kelto-v3/thumbs/wger_1100.6da75f83.webp';
import thumbs_wger_1248 from '../../../../assets/kelto-v3/thumbs/wger_1248.8a7116eb.webp';
import thumbs_wger_1373 from '../../../../assets/kelto-v3/thumbs/wger_1373.6a26bab6.webp';
import thumbs_wger_1390 from '../../../../assets/kelto-v3/thumbs/wger_1390.851bf10d.webp';
import thumbs_wger_1438 from '../../../../assets/kelto-v3/thumbs/wger_1438.7f092bd6.webp';
import thumbs_wger_1446 from '../../../../assets/kelto-v3/thumbs/wger_1446.527a7d9f.webp';
import thumbs_wger_1447 from '../../../../assets/kelto-v3/thumbs/wger_1447.f90e1270.webp';
import thumbs_wger_1462 from '../../../../assets/kelto-v3/thumbs/wger_1462.796054a3.webp';
import thumbs_wger_1523 from '../../../../assets/kelto-v3/thumbs/wger_1523.dc83ddd9.webp';
import thumbs_wger_1525 from '../../../../assets/kelto-v3/thumbs/wger_1525.0d30bfc8.webp';
import thumbs_wger_1554 from '../../../../assets/kelto-v3/thumbs/wger_1554.58c00ff4.webp';
import thumbs_wger_1574 from '../../../../assets/kelto-v3/thumbs/wger_1574.3301459c.webp';
import thumbs_wger_1607 from '../../../../assets/kelto-v3/thumbs/wger_1607.5b8fd7db.webp';
import thumbs_wger_1732 from '../../../../assets/kelto-v3/thumbs/wger_1732.930a9cd2.webp';
import thumbs_wger_1743 from '../../../../assets/kelto-v3/thumbs/wger_1743.f9428779.webp';
import thumbs_wger_1855 from '../../../../assets/kelto-v3/thumbs/wger_1855.49b46317.webp';
import thumbs_wger_1858 from '../../../../assets/kelto-v3/thumbs/wger_1858.d665bb79.webp';
import thumbs_wger_2531 from '../../../../assets/kelto-v3/thumbs/wger_2531.d2e806c4.webp';
import thumbs_wger_478 from '../../../../assets/kelto-v3/thumbs/wger_478.09de5ee8.webp';
import thumbs_wger_490 from '../../../../assets/kelto-v3/thumbs/wger_490.546e0478.webp';
import thumbs_wger_500 from '../../../../assets/kelto-v3/thumbs/wger_500.0ccaa394.webp';
import thumbs_wger_57 from '../../../../assets/kelto-v3/thumbs/wger_57.07584051.webp';
import thumbs_wger_650 from '../../../../assets/kelto-v3/thumbs/wger_650.886994df.webp';
import thumbs_wger_683 from '../../../../assets/kelto-v3/thumbs/wger_683.8783f8f9.webp';
import thumbs_wger_909 from '../../../../assets/kelto-v3/thumbs/wger_909.72c99c0c.webp';
import thumbs_wger_980 from '../../../../assets/kelto-v3/thumbs/wger_980.316e0c96.webp';
import thumbs_wger_990 from '../../../../assets/kelto-v3/thumbs/wger_990.27d9c864.webp';
import thumbs_wide_leg_forward_fold from '../../../../assets/kelto-v3/thumbs/wide_leg_forward_fold.e146e3ac.webp';
import thumbs_worlds_greatest_stretch from '../../../../assets/kelto-v3/thumbs/worlds_greatest_stretch.9022a644.webp';
import thumbs_wrist_circles from '../../../../assets/kelto-v3/thumbs/wrist_circles.cf14efbf.webp';
import thumbs_wrist_curl from '../../../../assets/kelto-v3/thumbs/wrist_curl.6eb9dbb7.webp';
import thumbs_wrist_extensor_stretch from '../../../../assets/kelto-v3/thumbs/wrist_extensor_stretch.9f6ade1e.webp';
import thumbs_wrist_range_flex_ext from '../../../../assets/kelto-v3/thumbs/wrist_range_flex_ext.461effac.webp';
import thumbs_yoke_carry from '../../../../assets/kelto-v3/thumbs/yoke_carry.b6f1e09f.webp';
import stills_ab_wheel_rollout from '../../../../assets/kelto-v3/stills/ab_wheel_rollout.87229af4.webp';
import stills_abdominal_brace from '../../../../assets/kelto-v3/stills/abdominal_brace.9b32514d.webp';
import stills_adductor_ball_squeeze from '../../../../assets/kelto-v3/stills/adductor_ball_squeeze.a144127a.webp';
import stills_adv_tuck_back_lever from '../../../../assets/kelto-v3/stills/adv_tuck_back_lever.02e9dc37.webp';
import stills_adv_tuck_front_lever from '../../../../assets/kelto-v3/stills/adv_tuck_front_lever.53b154d3.webp';
import stills_adv_tuck_planche from '../../../../assets/kelto-v3/stills/adv_tuck_planche.a4a930aa.webp';
import stills_air_bike_cardio from '../../../../assets/kelto-v3/stills/air_bike_cardio.d5ae41e8.webp';
import stills_american_kb_swing from '../../../../assets/kelto-v3/stills/american_kb_swing.8689b157.webp';
import stills_anti_rotation_press from '../../../../assets/kelto-v3/stills/anti_rotation_press.be235980.webp';
import stills_archer_pullup from '../../../../assets/kelto-v3/stills/archer_pullup.c7afcaec.webp';
import stills_archer_pushup from '../../../../assets/kelto-v3/stills/archer_pushup.d75f2692.webp';
import stills_archer_row from '../../../../assets/kelto-v3/stills/archer_row.89182c7e.webp';
import stills_archer_squat from '../../../../assets/kelto-v3/stills/archer_squat.09bf7415.webp';
import stills_arm_circles from '../../../../assets/kelto-v3/stills/arm_circles.bdd64eb2.webp';
import stills_assisted_dip from '../../../../assets/kelto-v3/stills/assisted_dip.b93a489e.webp';
import stills_assisted_pullup from '../../../../assets/kelto-v3/stills/assisted_pullup.f093e095.webp';
import stills_assisted_squat from '../../../../assets/kelto-v3/stills/assisted_squat.a04900ba.webp';
import stills_atlas_stone_load from '../../../../assets/kelto-v3/stills/atlas_stone_load.1933dffd.webp';
import stills_axle_deadlift from '../../../../assets/kelto-v3/stills/axle_deadlift.4506e0c0.webp';
import stills_axle_press from '../../../../assets/kelto-v3/stills/axle_press.14acd7f8.webp';
import stills_back_lever from '../../../../assets/kelto-v3/stills/back_lever.36b17392.webp';
import stills_band_ankle_eversion from '../../../../assets/kelto-v3/stills/band_ankle_eversion.babbca99.webp';
import stills_band_assisted_dip from '../../../../assets/kelto-v3/stills/band_assisted_dip.bea190f0.webp';
import stills_band_assisted_pullup from '../../../../assets/kelto-v3/stills/band_assisted_pullup.d84f2e1a.webp';
import stills_band_external_rotation_warmup from '../../../../assets/kelto-v3/stills/band_external_rotation_warmup.be145bc5.webp';
import stills_band_forward_punch from '../../../../assets/kelto-v3/stills/band_forward_punch.259e954f.webp';
import stills_band_lateral_walk from '../../../../assets/kelto-v3/stills/band_lateral_walk.9dfd45c1.webp';
import stills_band_pull_apart from '../../../../assets/kelto-v3/stills/band_pull_apart.40d267d0.webp';
import stills_band_row from '../../../../assets/kelto-v3/stills/band_row.b7a138e3.webp';
import stills_band_shoulder_pass_through from '../../../../assets/kelto-v3/stills/band_shoulder_pass_through.59e249ae.webp';
import stills_band_terminal_knee_extension from '../../../../assets/kelto-v3/stills/band_terminal_knee_extension.d83ee6d3.webp';
import stills_banded_bench from '../../../../assets/kelto-v3/stills/banded_bench.50439338.webp';
import stills_banded_deadlift from '../../../../assets/kelto-v3/stills/banded_deadlift.c51384ac.webp';
import stills_bar_facing_burpee from '../../../../assets/kelto-v3/stills/bar_facing_burpee.a4da0025.webp';
import stills_barbell_floor_press from '../../../../assets/kelto-v3/stills/barbell_floor_press.4ced8d70.webp';
import stills_barbell_glute_bridge from '../../../../assets/kelto-v3/stills/barbell_glute_bridge.bc88534c.webp';
import stills_barbell_hip_thrust from '../../../../assets/kelto-v3/stills/barbell_hip_thrust.e990e892.webp';
import stills_barbell_ohp from '../../../../assets/kelto-v3/stills/barbell_ohp.ecb80bc1.webp';
import stills_battle_rope_waves from '../../../../assets/kelto-v3/stills/battle_rope_waves.b4c9f10c.webp';
import stills_bear_hold from '../../../../assets/kelto-v3/stills/bear_hold.bbbe917e.webp';
import stills_behind_neck_jerk from '../../../../assets/kelto-v3/stills/behind_neck_jerk.bfd39b46.webp';
import stills_belt_squat from '../../../../assets/kelto-v3/stills/belt_squat.e756995d.webp';
import stills_bench_dip from '../../../../assets/kelto-v3/stills/bench_dip.35efdbd0.webp';
import stills_bench_pigeon_stretch from '../../../../assets/kelto-v3/stills/bench_pigeon_stretch.5fc270bb.webp';
import stills_bench_thoracic_extension from '../../../../assets/kelto-v3/stills/bench_thoracic_extension.f0d5bd44.webp';
import stills_bent_knee_calf_stretch from '../../../../assets/kelto-v3/stills/bent_knee_calf_stretch.163152c0.webp';
import stills_bird_dog from '../../../../assets/kelto-v3/stills/bird_dog.b1246081.webp';
import stills_bird_dog_hold from '../../../../assets/kelto-v3/stills/bird_dog_hold.bfa68d9f.webp';
import stills_block_clean from '../../../../assets/kelto-v3/stills/block_clean.d79751b7.webp';
import stills_block_pull from '../../../../assets/kelto-v3/stills/block_pull.e56841bb.webp';
import stills_block_snatch from '../../../../assets/kelto-v3/stills/block_snatch.ba9df414.webp';
import stills_board_press from '../../../../assets/kelto-v3/stills/board_press.786d4879.webp';
import stills_bodyweight_bulgarian_split_squat from '../../../../assets/kelto-v3/stills/bodyweight_bulgarian_split_squat.0911f4de.webp';
import stills_bodyweight_good_morning from '../../../../assets/kelto-v3/stills/bodyweight_good_morning.1f255391.webp';
import stills_bodyweight_single_leg_rdl from '../../../../assets/kelto-v3/stills/bodyweight_single_leg_rdl.fc5d7347.webp';
import stills_bodyweight_squat from '../../../../assets/kelto-v3/stills/bodyweight_squat.b8fb98a6.webp';
import stills_box_jump_over from '../../../../assets/kelto-v3/stills/box_jump_over.2133ab66.webp';
import stills_box_pistol_squat from '../../../../assets/kelto-v3/stills/box_pistol_squat.418d448b.webp';
import stills_broad_jump from '../../../../assets/kelto-v3/stills/broad_jump.92765858.webp';
import stills_bulgarian_split_squat from '../../../../assets/kelto-v3/stills/bulgarian_split_squat.357f08df.webp';
import stills_burpee from '../../../../assets/kelto-v3/stills/burpee.4873331b.webp';
import stills_burpee_box_jump_over from '../../../../assets/kelto-v3/stills/burpee_box_jump_over.8ca60b6e.webp';
import stills_burpee_pullup from '../../../../assets/kelto-v3/stills/burpee_pullup.3041b566.webp';
import stills_butterfly_pullup from '../../../../assets/kelto-v3/stills/butterfly_pullup.5335d5b9.webp';
import stills_butterfly_stretch from '../../../../assets/kelto-v3/stills/butterfly_stretch.f6fcf370.webp';
import stills_cable_chest_press from '../../../../assets/kelto-v3/stills/cable_chest_press.18c01314.webp';
import stills_cable_crunch from '../../../../assets/kelto-v3/stills/cable_crunch.2559f699.webp';
import stills_cable_fly from '../../../../assets/kelto-v3/stills/cable_fly.7ae25d78.webp';
import stills_cable_front_raise from '../../../../assets/kelto-v3/stills/cable_front_raise.36982e08.webp';
import stills_cable_hip_abduction from '../../../../assets/kelto-v3/stills/cable_hip_abduction.5d150463.webp';
import stills_cable_lateral_raise from '../../../../assets/kelto-v3/stills/cable_lateral_raise.17b572c6.webp';
import stills_cable_overhead_triceps from '../../../../assets/kelto-v3/stills/cable_overhead_triceps.1092d407.webp';
import stills_cable_pull_through from '../../../../assets/kelto-v3/stills/cable_pull_through.ce278d27.webp';
import stills_cable_rear_delt_fly from '../../../../assets/kelto-v3/stills/cable_rear_delt_fly.0fdccbf6.webp';
import stills_cable_woodchop from '../../../../assets/kelto-v3/stills/cable_woodchop.9785e61b.webp';
import stills_calf_raise from '../../../../assets/kelto-v3/stills/calf_raise.b9f25b68.webp';
import stills_cambered_bar_squat from '../../../../assets/kelto-v3/stills/cambered_bar_squat.d37e92fb.webp';
import stills_cat_cow from '../../../../assets/kelto-v3/stills/cat_cow.2379740b.webp';
import stills_chest_supported_row from '../../../../assets/kelto-v3/stills/chest_supported_row.84204235.webp';
import stills_chest_to_bar_pullup from '../../../../assets/kelto-v3/stills/chest_to_bar_pullup.843e66e7.webp';
import stills_chest_to_wall_handstand from '../../../../assets/kelto-v3/stills/chest_to_wall_handstand.444c7b7a.webp';
import stills_child_pose_side_reach from '../../../../assets/kelto-v3/stills/child_pose_side_reach.151c2bb5.webp';
import stills_childs_pose from '../../../../assets/kelto-v3/stills/childs_pose.3cd39b7d.webp';
import stills_chin_tuck from '../../../../assets/kelto-v3/stills/chin_tuck.5d83f902.webp';
import stills_circus_db_press from '../../../../assets/kelto-v3/stills/circus_db_press.1d682aac.webp';
import stills_clamshell from '../../../../assets/kelto-v3/stills/clamshell.49811b73.webp';
import stills_clean_high_pull from '../../../../assets/kelto-v3/stills/clean_high_pull.e94dab1b.webp';
import stills_clean_pull from '../../../../assets/kelto-v3/stills/clean_pull.1455f632.webp';
import stills_cobra_stretch from '../../../../assets/kelto-v3/stills/cobra_stretch.82a9eb96.webp';
import stills_copenhagen_short from '../../../../assets/kelto-v3/stills/copenhagen_short.19883027.webp';
import stills_cossack_squat from '../../../../assets/kelto-v3/stills/cossack_squat.bd72d93e.webp';
import stills_cross_body_shoulder_stretch from '../../../../assets/kelto-v3/stills/cross_body_shoulder_stretch.170aa75d.webp';
import stills_crunch from '../../../../assets/kelto-v3/stills/crunch.499f6d2a.webp';
import stills_cycling from '../../../../assets/kelto-v3/stills/cycling.06d3a33a.webp';
import stills_dataset_0551 from '../../../../assets/kelto-v3/stills/dataset_0551.aaf3a6c4.webp';
import stills_dataset_0983 from '../../../../assets/kelto-v3/stills/dataset_0983.8367d32e.webp';
import stills_dataset_0997 from '../../../../assets/kelto-v3/stills/dataset_0997.0dc8a55e.webp';
import stills_dataset_0998 from '../../../../assets/kelto-v3/stills/dataset_0998.b88ac8cb.webp';
import stills_dataset_1302 from '../../../../assets/kelto-v3/stills/dataset_1302.d9bc9309.webp';
import stills_dataset_1489 from '../../../../assets/kelto-v3/stills/dataset_1489.a1d123c1.webp';
import stills_dataset_2142 from '../../../../assets/kelto-v3/stills/dataset_2142.59ed0213.webp';
import stills_dataset_2208 from '../../../../assets/kelto-v3/stills/dataset_2208.a2831b11.webp';
import stills_dataset_3007 from '../../../../assets/kelto-v3/stills/dataset_3007.b2d33c38.webp';
import stills_dataset_3124 from '../../../../assets/kelto-v3/stills/dataset_3124.7d612966.webp';
import stills_dataset_3162 from '../../../../assets/kelto-v3/stills/dataset_3162.1d4ceafe.webp';
import stills_dataset_3288 from '../../../../assets/kelto-v3/stills/dataset_3288.baf13335.webp';
import stills_dataset_3327 from '../../../../assets/kelto-v3/stills/dataset_3327.86d48cde.webp';
import stills_db_bent_over_row from '../../../../assets/kelto-v3/stills/db_bent_over_row.94216d1e.webp';
import stills_db_box_step_over from '../../../../assets/kelto-v3/stills/db_box_step_over.80204bf2.webp';
import stills_db_calf_raise from '../../../../assets/kelto-v3/stills/db_calf_raise.96365f72.webp';
import stills_db_clean_and_jerk from '../../../../assets/kelto-v3/stills/db_clean_and_jerk.e2a0ce9f.webp';
import stills_db_floor_press from '../../../../assets/kelto-v3/stills/db_floor_press.4aade9e9.webp';
import stills_db_front_raise from '../../../../assets/kelto-v3/stills/db_front_raise.89255563.webp';
import stills_db_hip_thrust from '../../../../assets/kelto-v3/stills/db_hip_thrust.9fcea3e8.webp';
import stills_db_scaption_raise from '../../../../assets/kelto-v3/stills/db_scaption_raise.ca2097c5.webp';
import stills_db_shoulder_press from '../../../../assets/kelto-v3/stills/db_shoulder_press.26a6fdf8.webp';
import stills_db_split_squat from '../../../../assets/kelto-v3/stills/db_split_squat.15d8562e.webp';
import stills_dead_bug from '../../../../assets/kelto-v3/stills/dead_bug.b7b9ebf5.webp';
import stills_dead_hang from '../../../../assets/kelto-v3/stills/dead_hang.93552c77.webp';
import stills_deficit_hspu from '../../../../assets/kelto-v3/stills/deficit_hspu.ace2f34e.webp';
import stills_diamond_pushup from '../../../../assets/kelto-v3/stills/diamond_pushup.031f1d78.webp';
import stills_diaphragmatic_breathing from '../../../../assets/kelto-v3/stills/diaphragmatic_breathing.d828fc45.webp';
import stills_dip_station_knee_raise from '../../../../assets/kelto-v3/stills/dip_station_knee_raise.46c6549a.webp';
import stills_donkey_calf_raise from '../../../../assets/kelto-v3/stills/donkey_calf_raise.66f4d56d.webp';
import stills_door_towel_row from '../../../../assets/kelto-v3/stills/door_towel_row.a7908832.webp';
import stills_doorway_chest_stretch from '../../../../assets/kelto-v3/stills/doorway_chest_stretch.6c0557ad.webp';
import stills_double_under from '../../../../assets/kelto-v3/stills/double_under.212d1330.webp';
import stills_dragon_flag from '../../../../assets/kelto-v3/stills/dragon_flag.a38b7597.webp';
import stills_dragon_flag_negative from '../../../../assets/kelto-v3/stills/dragon_flag_negative.e00c7939.webp';
import stills_drop_snatch from '../../../../assets/kelto-v3/stills/drop_snatch.c8218598.webp';
import stills_eccentric_heel_drop from '../../../../assets/kelto-v3/stills/eccentric_heel_drop.0eb80c7e.webp';
import stills_eccentric_wrist_extension from '../../../../assets/kelto-v3/stills/eccentric_wrist_extension.a568a8b3.webp';
import stills_eccentric_wrist_flexion from '../../../../assets/kelto-v3/stills/eccentric_wrist_flexion.12a98075.webp';
import stills_elbow_bend_straighten from '../../../../assets/kelto-v3/stills/elbow_bend_straighten.c3004d13.webp';
import stills_elbow_crook_carry from '../../../../assets/kelto-v3/stills/elbow_crook_carry.786ceb1b.webp';
import stills_elevated_pike_pushup from '../../../../assets/kelto-v3/stills/elevated_pike_pushup.f38de08a.webp';
import stills_elliptical from '../../../../assets/kelto-v3/stills/elliptical.48526a36.webp';
import stills_face_pull from '../../../../assets/kelto-v3/stills/face_pull.13344da9.webp';
import stills_farmer_carry from '../../../../assets/kelto-v3/stills/farmer_carry.12b30053.webp';
import stills_farmer_hold from '../../../../assets/kelto-v3/stills/farmer_hold.046d0c87.webp';
import stills_feet_elevated_inverted_row from '../../../../assets/kelto-v3/stills/feet_elevated_inverted_row.8c7219c5.webp';
import stills_feet_up_bench from '../../../../assets/kelto-v3/stills/feet_up_bench.56f4adaa.webp';
import stills_figure_four_stretch from '../../../../assets/kelto-v3/stills/figure_four_stretch.7e67f5fa.webp';
import stills_finger_band_spread from '../../../../assets/kelto-v3/stills/finger_band_spread.4a1b4770.webp';
import stills_finger_wall_walk from '../../../../assets/kelto-v3/stills/finger_wall_walk.ba23d26d.webp';
import stills_flexed_arm_hang from '../../../../assets/kelto-v3/stills/flexed_arm_hang.7cd4eb8f.webp';
import stills_flutter_kick from '../../../../assets/kelto-v3/stills/flutter_kick.9312f412.webp';
import stills_foot_supported_l_sit from '../../../../assets/kelto-v3/stills/foot_supported_l_sit.bd78cf4c.webp';
import stills_forearm_flexor_stretch from '../../../../assets/kelto-v3/stills/forearm_flexor_stretch.841e867a.webp';
import stills_forearm_rotation from '../../../../assets/kelto-v3/stills/forearm_rotation.f7fe529d.webp';
import stills_frame_carry from '../../../../assets/kelto-v3/stills/frame_carry.89ec6e80.webp';
import stills_freestanding_handstand from '../../../../assets/kelto-v3/stills/freestanding_handstand.66a07796.webp';
import stills_freestanding_hspu from '../../../../assets/kelto-v3/stills/freestanding_hspu.7a2e187f.webp';
import stills_frog_stand from '../../../../assets/kelto-v3/stills/frog_stand.35e5b494.webp';
import stills_front_lever from '../../../../assets/kelto-v3/stills/front_lever.00c21624.webp';
import stills_front_rack_lunge from '../../../../assets/kelto-v3/stills/front_rack_lunge.caa4719f.webp';
import stills_german_hang from '../../../../assets/kelto-v3/stills/german_hang.d0c64caf.webp';
import stills_ghd_hip_extension from '../../../../assets/kelto-v3/stills/ghd_hip_extension.3748de5b.webp';
import stills_ghd_situp from '../../../../assets/kelto-v3/stills/ghd_situp.f1400f8e.webp';
import stills_glute_ham_raise from '../../../../assets/kelto-v3/stills/glute_ham_raise.6649b6f9.webp';
import stills_goblet_squat from '../../../../assets/kelto-v3/stills/goblet_squat.9df8cb59.webp';
import stills_grip_squeeze from '../../../../assets/kelto-v3/stills/grip_squeeze.5f789d3f.webp';
import stills_half_layout_front_lever from '../../../../assets/kelto-v3/stills/half_layout_front_lever.2cc4ef49.webp';
import stills_hamstring_heel_dig from '../../../../assets/kelto-v3/stills/hamstring_heel_dig.d81731fd.webp';
import stills_hand_on_head_rest from '../../../../assets/kelto-v3/stills/hand_on_head_rest.6dc30504.webp';
import stills_hand_release_pushup from '../../../../assets/kelto-v3/stills/hand_release_pushup.d154d176.webp';
import stills_handstand_pushup from '../../../../assets/kelto-v3/stills/handstand_pushup.67833375.webp';
import stills_handstand_walk from '../../../../assets/kelto-v3/stills/handstand_walk.a270f542.webp';
import stills_hang_clean from '../../../../assets/kelto-v3/stills/hang_clean.dddbff37.webp';
import stills_hang_power_clean from '../../../../assets/kelto-v3/stills/hang_power_clean.9291a894.webp';
import stills_hang_power_snatch from '../../../../assets/kelto-v3/stills/hang_power_snatch.34801489.webp';
import stills_hang_snatch from '../../../../assets/kelto-v3/stills/hang_snatch.4c2dba5b.webp';
import stills_hanging_knee_raise from '../../../../assets/kelto-v3/stills/hanging_knee_raise.89d838f3.webp';
import stills_hanging_leg_raise from '../../../../assets/kelto-v3/stills/hanging_leg_raise.e7101b52.webp';
import stills_head_lift_brace from '../../../../assets/kelto-v3/stills/head_lift_brace.6bbc10e2.webp';
import stills_heel_slide from '../../../../assets/kelto-v3/stills/heel_slide.89351cb9.webp';
import stills_heel_to_toe_walk from '../../../../assets/kelto-v3/stills/heel_to_toe_walk.f68f88df.webp';
import stills_heel_toe_walk from '../../../../assets/kelto-v3/stills/heel_toe_walk.0d15322a.webp';
import stills_heel_touch from '../../../../assets/kelto-v3/stills/heel_touch.a2d719fb.webp';
import stills_high_row from '../../../../assets/kelto-v3/stills/high_row.f54b1941.webp';
import stills_hip_90_90_switch from '../../../../assets/kelto-v3/stills/hip_90_90_switch.4506cc18.webp';
import stills_hip_hike from '../../../../assets/kelto-v3/stills/hip_hike.99b70adb.webp';
import stills_hip_hinge_dowel from '../../../../assets/kelto-v3/stills/hip_hinge_dowel.7628d607.webp';
import stills_hollow_hold from '../../../../assets/kelto-v3/stills/hollow_hold.3f7d18c2.webp';
import stills_hollow_rock from '../../../../assets/kelto-v3/stills/hollow_rock.0bb6c6bc.webp';
import stills_horizontal_leg_press from '../../../../assets/kelto-v3/stills/horizontal_leg_press.a749c14a.webp';
import stills_human_flag from '../../../../assets/kelto-v3/stills/human_flag.a606ff3d.webp';
import stills_human_flag_negative from '../../../../assets/kelto-v3/stills/human_flag_negative.a5e5c45a.webp';
import stills_inchworm from '../../../../assets/kelto-v3/stills/inchworm.e20dedfd.webp';
import stills_incline_machine_press from '../../../../assets/kelto-v3/stills/incline_machine_press.46b702b8.webp';
import stills_incline_pushup from '../../../../assets/kelto-v3/stills/incline_pushup.29600bdd.webp';
import stills_isometric_shoulder_external_rotation from '../../../../assets/kelto-v3/stills/isometric_shoulder_external_rotation.4830e52a.webp';
import stills_isometric_wrist_extension from '../../../../assets/kelto-v3/stills/isometric_wrist_extension.bb798fe8.webp';
import stills_isometric_wrist_flexion from '../../../../assets/kelto-v3/stills/isometric_wrist_flexion.274726f5.webp';
import stills_jaw_controlled_opening from '../../../../assets/kelto-v3/stills/jaw_controlled_opening.6c3eaa6d.webp';
import stills_jaw_resisted_opening from '../../../../assets/kelto-v3/stills/jaw_resisted_opening.8c2e9297.webp';
import stills_jaw_rest_position from '../../../../assets/kelto-v3/stills/jaw_rest_position.5e983e3d.webp';
import stills_jaw_side_glide from '../../../../assets/kelto-v3/stills/jaw_side_glide.4668c94f.webp';
import stills_jump_rope from '../../../../assets/kelto-v3/stills/jump_rope.a855cc95.webp';
import stills_jump_squat from '../../../../assets/kelto-v3/stills/jump_squat.d9a19100.webp';
import stills_jumping_jack from '../../../../assets/kelto-v3/stills/jumping_jack.49f0ef8f.webp';
import stills_jumping_lunge from '../../../../assets/kelto-v3/stills/jumping_lunge.666a8a39.webp';
import stills_jumping_muscle_up from '../../../../assets/kelto-v3/stills/jumping_muscle_up.9ad3df57.webp';
import stills_jumping_pullup from '../../../../assets/kelto-v3/stills/jumping_pullup.7f8aa543.webp';
import stills_keg_carry from '../../../../assets/kelto-v3/stills/keg_carry.9e2033e0.webp';
import stills_kettlebell_swing from '../../../../assets/kelto-v3/stills/kettlebell_swing.24d40f46.webp';
import stills_kipping_hspu from '../../../../assets/kelto-v3/stills/kipping_hspu.724c06dd.webp';
import stills_kipping_pullup from '../../../../assets/kelto-v3/stills/kipping_pullup.6faee28c.webp';
import stills_knee_pushup from '../../../../assets/kelto-v3/stills/knee_pushup.039c8030.webp';
import stills_knee_to_chest from '../../../../assets/kelto-v3/stills/knee_to_chest.80594cda.webp';
import stills_knee_to_wall_ankle_rock from '../../../../assets/kelto-v3/stills/knee_to_wall_ankle_rock.28a448a7.webp';
import stills_kneeling_adductor_rock_back from '../../../../assets/kelto-v3/stills/kneeling_adductor_rock_back.4c74e184.webp';
import stills_kneeling_hip_flexor_stretch from '../../../../assets/kelto-v3/stills/kneeling_hip_flexor_stretch.a7a7063f.webp';
import stills_kneeling_shin_stretch from '../../../../assets/kelto-v3/stills/kneeling_shin_stretch.9988fbe5.webp';
import stills_knees_to_elbows from '../../../../assets/kelto-v3/stills/knees_to_elbows.5cb476ac.webp';
import stills_l_sit from '../../../../assets/kelto-v3/stills/l_sit.c322c82a.webp';
import stills_l_sit_pullup from '../../../../assets/kelto-v3/stills/l_sit_pullup.494fea39.webp';
import stills_lateral_lunge_shift from '../../../../assets/kelto-v3/stills/lateral_lunge_shift.cfdfc466.webp';
import stills_lateral_step_down from '../../../../assets/kelto-v3/stills/lateral_step_down.f4f57a13.webp';
import stills_leg_swing_front_back from '../../../../assets/kelto-v3/stills/leg_swing_front_back.a67fa145.webp';
import stills_leg_swing_side from '../../../../assets/kelto-v3/stills/leg_swing_side.07a58ef9.webp';
import stills_legless_rope_climb from '../../../../assets/kelto-v3/stills/legless_rope_climb.454033c9.webp';
import stills_levator_scapulae_stretch from '../../../../assets/kelto-v3/stills/levator_scapulae_stretch.1ef971e9.webp';
import stills_log_press from '../../../../assets/kelto-v3/stills/log_press.d0068227.webp';
import stills_long_lever_bridge_hold from '../../../../assets/kelto-v3/stills/long_lever_bridge_hold.4ae0cdba.webp';
import stills_low_high_cable_fly from '../../../../assets/kelto-v3/stills/low_high_cable_fly.3b5ac381.webp';
import stills_low_row from '../../../../assets/kelto-v3/stills/low_row.77009f48.webp';
import stills_lying_spinal_twist from '../../../../assets/kelto-v3/stills/lying_spinal_twist.68a81c26.webp';
import stills_machine_ab_crunch from '../../../../assets/kelto-v3/stills/machine_ab_crunch.2e0cbb6d.webp';
import stills_machine_back_extension from '../../../../assets/kelto-v3/stills/machine_back_extension.10069a8e.webp';
import stills_machine_glute_kickback from '../../../../assets/kelto-v3/stills/machine_glute_kickback.ecc8682a.webp';
import stills_machine_hip_thrust from '../../../../assets/kelto-v3/stills/machine_hip_thrust.ac0b0df5.webp';
import stills_machine_lateral_raise from '../../../../assets/kelto-v3/stills/machine_lateral_raise.f1de1675.webp';
import stills_machine_shoulder_press from '../../../../assets/kelto-v3/stills/machine_shoulder_press.805353e6.webp';
import stills_man_maker from '../../../../assets/kelto-v3/stills/man_maker.61c68ae7.webp';
import stills_march_in_place from '../../../../assets/kelto-v3/stills/march_in_place.4dc48ffb.webp';
import stills_med_ball_clean from '../../../../assets/kelto-v3/stills/med_ball_clean.90d2adda.webp';
import stills_median_nerve_slider from '../../../../assets/kelto-v3/stills/median_nerve_slider.3cc89834.webp';
import stills_mirror_posture_reset from '../../../../assets/kelto-v3/stills/mirror_posture_reset.bdf18fbf.webp';
import stills_modified_curl_up from '../../../../assets/kelto-v3/stills/modified_curl_up.b22c046a.webp';
import stills_mountain_climber from '../../../../assets/kelto-v3/stills/mountain_climber.01b5cf15.webp';
import stills_muscle_snatch from '../../../../assets/kelto-v3/stills/muscle_snatch.7c222f12.webp';
import stills_muscle_up from '../../../../assets/kelto-v3/stills/muscle_up.12b8260b.webp';
import stills_neck_rotation_range from '../../../../assets/kelto-v3/stills/neck_rotation_range.38194a24.webp';
import stills_neck_side_stretch from '../../../../assets/kelto-v3/stills/neck_side_stretch.ca1ef574.webp';
import stills_negative_dip from '../../../../assets/kelto-v3/stills/negative_dip.f8590f9c.webp';
import stills_negative_muscle_up from '../../../../assets/kelto-v3/stills/negative_muscle_up.f7d9e52b.webp';
import stills_negative_pullup from '../../../../assets/kelto-v3/stills/negative_pullup.af3be0a9.webp';
import stills_ninety_ninety_hip_lift from '../../../../assets/kelto-v3/stills/ninety_ninety_hip_lift.4edb3b24.webp';
import stills_nordic_curl from '../../../../assets/kelto-v3/stills/nordic_curl.73bb4b5a.webp';
import stills_nordic_negative from '../../../../assets/kelto-v3/stills/nordic_negative.448c7bc2.webp';
import stills_oblique_crunch from '../../../../assets/kelto-v3/stills/oblique_crunch.b368e20f.webp';
import stills_one_arm_negative_chinup from '../../../../assets/kelto-v3/stills/one_arm_negative_chinup.47e5a36c.webp';
import stills_one_arm_pullup from '../../../../assets/kelto-v3/stills/one_arm_pullup.2595a591.webp';
import stills_one_arm_pushup from '../../../../assets/kelto-v3/stills/one_arm_pushup.abd17209.webp';
import stills_one_leg_front_lever from '../../../../assets/kelto-v3/stills/one_leg_front_lever.d6c0f1d6.webp';
import stills_one_leg_l_sit from '../../../../assets/kelto-v3/stills/one_leg_l_sit.fd2ac44e.webp';
import stills_outdoor_run from '../../../../assets/kelto-v3/stills/outdoor_run.17685a8f.webp';
import stills_overhead_triceps_stretch from '../../../../assets/kelto-v3/stills/overhead_triceps_stretch.6169e9e9.webp';
import stills_overhead_walking_lunge from '../../../../assets/kelto-v3/stills/overhead_walking_lunge.81b2dce9.webp';
import stills_palms_together_stretch from '../../../../assets/kelto-v3/stills/palms_together_stretch.0ffbfd96.webp';
import stills_parallel_bar_support_hold from '../../../../assets/kelto-v3/stills/parallel_bar_support_hold.20adbb78.webp';
import stills_pec_deck_fly from '../../../../assets/kelto-v3/stills/pec_deck_fly.dd28b9f2.webp';
import stills_pelvic_tilt from '../../../../assets/kelto-v3/stills/pelvic_tilt.349abca6.webp';
import stills_pendulum_squat from '../../../../assets/kelto-v3/stills/pendulum_squat.1a19deef.webp';
import stills_pendulum_swing from '../../../../assets/kelto-v3/stills/pendulum_swing.8d304e18.webp';
import stills_pf_knack from '../../../../assets/kelto-v3/stills/pf_knack.bb2ea785.webp';
import stills_pf_long_hold from '../../../../assets/kelto-v3/stills/pf_long_hold.054ed6b1.webp';
import stills_pf_quick_flicks from '../../../../assets/kelto-v3/stills/pf_quick_flicks.43d0280f.webp';
import stills_pike_pushup from '../../../../assets/kelto-v3/stills/pike_pushup.95e88d69.webp';
import stills_pin_start_squat from '../../../../assets/kelto-v3/stills/pin_start_squat.c92768c3.webp';
import stills_pistol_squat from '../../../../assets/kelto-v3/stills/pistol_squat.40b79e33.webp';
import stills_planche from '../../../../assets/kelto-v3/stills/planche.369c3726.webp';
import stills_planche_lean from '../../../../assets/kelto-v3/stills/planche_lean.5191dfea.webp';
import stills_plank from '../../../../assets/kelto-v3/stills/plank.4eabb83d.webp';
import stills_plantar_fascia_stretch from '../../../../assets/kelto-v3/stills/plantar_fascia_stretch.7ef41290.webp';
import stills_plate_ground_to_overhead from '../../../../assets/kelto-v3/stills/plate_ground_to_overhead.1cde5f19.webp';
import stills_plate_pulldown from '../../../../assets/kelto-v3/stills/plate_pulldown.603966cc.webp';
import stills_plate_row from '../../../../assets/kelto-v3/stills/plate_row.c096e897.webp';
import stills_plate_shoulder_press from '../../../../assets/kelto-v3/stills/plate_shoulder_press.1ad14b66.webp';
import stills_power_snatch from '../../../../assets/kelto-v3/stills/power_snatch.b8339e83.webp';
import stills_prone_cobra_lift from '../../../../assets/kelto-v3/stills/prone_cobra_lift.9ccbab17.webp';
import stills_prone_lying from '../../../../assets/kelto-v3/stills/prone_lying.e655c082.webp';
import stills_prone_on_elbows from '../../../../assets/kelto-v3/stills/prone_on_elbows.8f9dc8cd.webp';
import stills_prone_press_up from '../../../../assets/kelto-v3/stills/prone_press_up.d9ba4f96.webp';
import stills_prone_t_raise from '../../../../assets/kelto-v3/stills/prone_t_raise.8d292ce8.webp';
import stills_prone_y_raise from '../../../../assets/kelto-v3/stills/prone_y_raise.583858ae.webp';
import stills_pseudo_planche_pushup from '../../../../assets/kelto-v3/stills/pseudo_planche_pushup.407d417e.webp';
import stills_push_jerk from '../../../../assets/kelto-v3/stills/push_jerk.08b6a525.webp';
import stills_quad_set from '../../../../assets/kelto-v3/stills/quad_set.9ce8cbaf.webp';
import stills_quadruped_scapular_push from '../../../../assets/kelto-v3/stills/quadruped_scapular_push.c7d3b160.webp';
import stills_quadruped_thoracic_rotation from '../../../../assets/kelto-v3/stills/quadruped_thoracic_rotation.b36aa50b.webp';
import stills_radial_deviation_lift from '../../../../assets/kelto-v3/stills/radial_deviation_lift.54544b1f.webp';
import stills_rear_delt_fly from '../../../../assets/kelto-v3/stills/rear_delt_fly.8253f396.webp';
import stills_reverse_crunch from '../../../../assets/kelto-v3/stills/reverse_crunch.1a318707.webp';
import stills_reverse_curl from '../../../../assets/kelto-v3/stills/reverse_curl.5ba5b0ac.webp';
import stills_reverse_hyperextension from '../../../../assets/kelto-v3/stills/reverse_hyperextension.bf081b55.webp';
import stills_reverse_lunge from '../../../../assets/kelto-v3/stills/reverse_lunge.0ea41cc2.webp';
import stills_reverse_lunge_overhead_reach from '../../../../assets/kelto-v3/stills/reverse_lunge_overhead_reach.0949b954.webp';
import stills_reverse_pec_deck_fly from '../../../../assets/kelto-v3/stills/reverse_pec_deck_fly.7769d4f1.webp';
import stills_reverse_wrist_curl from '../../../../assets/kelto-v3/stills/reverse_wrist_curl.ed50acc3.webp';
import stills_ring_dip from '../../../../assets/kelto-v3/stills/ring_dip.44de08e6.webp';
import stills_ring_dip_rto from '../../../../assets/kelto-v3/stills/ring_dip_rto.0c32c887.webp';
import stills_ring_muscle_up from '../../../../assets/kelto-v3/stills/ring_muscle_up.cacd9d21.webp';
import stills_ring_pushup from '../../../../assets/kelto-v3/stills/ring_pushup.cc3a1eb4.webp';
import stills_ring_row from '../../../../assets/kelto-v3/stills/ring_row.50653ac7.webp';
import stills_rotating_db_press from '../../../../assets/kelto-v3/stills/rotating_db_press.919edb19.webp';
import stills_row_machine from '../../../../assets/kelto-v3/stills/row_machine.93fef02e.webp';
import stills_rowing_cardio from '../../../../assets/kelto-v3/stills/rowing_cardio.8d98d51b.webp';
import stills_russian_twist from '../../../../assets/kelto-v3/stills/russian_twist.bba605dd.webp';
import stills_safety_bar_squat from '../../../../assets/kelto-v3/stills/safety_bar_squat.701fb033.webp';
import stills_sandbag_carry from '../../../../assets/kelto-v3/stills/sandbag_carry.5e8bbe17.webp';
import stills_sandbag_clean from '../../../../assets/kelto-v3/stills/sandbag_clean.960528a1.webp';
import stills_sandbag_over_shoulder from '../../../../assets/kelto-v3/stills/sandbag_over_shoulder.ba22af95.webp';
import stills_scapular_pullup from '../../../../assets/kelto-v3/stills/scapular_pullup.a36f4fbf.webp';
import stills_scapular_squeeze from '../../../../assets/kelto-v3/stills/scapular_squeeze.81e1a218.webp';
import stills_sciatic_nerve_slider from '../../../../assets/kelto-v3/stills/sciatic_nerve_slider.4ce621bb.webp';
import stills_seated_ankle_circles from '../../../../assets/kelto-v3/stills/seated_ankle_circles.8b64e46e.webp';
import stills_seated_flexion_stretch from '../../../../assets/kelto-v3/stills/seated_flexion_stretch.16770a03.webp';
import stills_seated_hamstring_stretch from '../../../../assets/kelto-v3/stills/seated_hamstring_stretch.76dd2bf8.webp';
import stills_seated_knee_extension from '../../../../assets/kelto-v3/stills/seated_knee_extension.0377e9be.webp';
import stills_seated_knee_lift from '../../../../assets/kelto-v3/stills/seated_knee_lift.0922712a.webp';
import stills_seated_pelvic_rock from '../../../../assets/kelto-v3/stills/seated_pelvic_rock.70511dfa.webp';
import stills_seated_thoracic_extension from '../../../../assets/kelto-v3/stills/seated_thoracic_extension.db09a2d3.webp';
import stills_short_foot from '../../../../assets/kelto-v3/stills/short_foot.4f188573.webp';
import stills_shoulder_cars from '../../../../assets/kelto-v3/stills/shoulder_cars.ef0b4a9a.webp';
import stills_shrimp_squat from '../../../../assets/kelto-v3/stills/shrimp_squat.e267f0a6.webp';
import stills_shuttle_run from '../../../../assets/kelto-v3/stills/shuttle_run.f45e2ff0.webp';
import stills_side_lunge from '../../../../assets/kelto-v3/stills/side_lunge.58c13bf5.webp';
import stills_side_lying_adduction from '../../../../assets/kelto-v3/stills/side_lying_adduction.8434d942.webp';
import stills_side_lying_hip_abduction from '../../../../assets/kelto-v3/stills/side_lying_hip_abduction.88b42bd9.webp';
import stills_side_plank_knees from '../../../../assets/kelto-v3/stills/side_plank_knees.b4c3ab64.webp';
import stills_sidelying_external_rotation from '../../../../assets/kelto-v3/stills/sidelying_external_rotation.2ec095c3.webp';
import stills_single_arm_kb_swing from '../../../../assets/kelto-v3/stills/single_arm_kb_swing.2e8e7e37.webp';
import stills_single_leg_balance from '../../../../assets/kelto-v3/stills/single_leg_balance.30341f65.webp';
import stills_single_leg_balance_eyes_closed from '../../../../assets/kelto-v3/stills/single_leg_balance_eyes_closed.a8fc551f.webp';
import stills_single_leg_calf_raise from '../../../../assets/kelto-v3/stills/single_leg_calf_raise.0d87b3b2.webp';
import stills_single_leg_calf_raise_balance from '../../../../assets/kelto-v3/stills/single_leg_calf_raise_balance.e9b23414.webp';
import stills_single_leg_glute_bridge from '../../../../assets/kelto-v3/stills/single_leg_glute_bridge.41ef3d90.webp';
import stills_single_leg_rdl from '../../../../assets/kelto-v3/stills/single_leg_rdl.af313daa.webp';
import stills_single_leg_rdl_reach from '../../../../assets/kelto-v3/stills/single_leg_rdl_reach.a4d28015.webp';
import stills_single_leg_stance_reach from '../../../../assets/kelto-v3/stills/single_leg_stance_reach.7dd18323.webp';
import stills_sit_to_stand from '../../../../assets/kelto-v3/stills/sit_to_stand.e91e58f9.webp';
import stills_sit_up from '../../../../assets/kelto-v3/stills/sit_up.b8305a0a.webp';
import stills_skin_the_cat from '../../../../assets/kelto-v3/stills/skin_the_cat.5b709599.webp';
import stills_sled_pull from '../../../../assets/kelto-v3/stills/sled_pull.c7c2aa42.webp';
import stills_slider_hamstring_curl from '../../../../assets/kelto-v3/stills/slider_hamstring_curl.09fa9af0.webp';
import stills_smith_shoulder_press from '../../../../assets/kelto-v3/stills/smith_shoulder_press.791c6ed0.webp';
import stills_snatch_balance from '../../../../assets/kelto-v3/stills/snatch_balance.2e834139.webp';
import stills_snatch_grip_deadlift from '../../../../assets/kelto-v3/stills/snatch_grip_deadlift.e1d769d4.webp';
import stills_snatch_grip_push_press from '../../../../assets/kelto-v3/stills/snatch_grip_push_press.116ce7d7.webp';
import stills_snatch_high_pull from '../../../../assets/kelto-v3/stills/snatch_high_pull.4d5f8784.webp';
import stills_split_jerk from '../../../../assets/kelto-v3/stills/split_jerk.d0285f78.webp';
import stills_split_squat from '../../../../assets/kelto-v3/stills/split_squat.61a8dedf.webp';
import stills_sprint from '../../../../assets/kelto-v3/stills/sprint.6fd22f75.webp';
import stills_squat_bottom_press from '../../../../assets/kelto-v3/stills/squat_bottom_press.cf53fea4.webp';
import stills_squat_clean_thruster from '../../../../assets/kelto-v3/stills/squat_clean_thruster.2e4d305a.webp';
import stills_squat_to_stand from '../../../../assets/kelto-v3/stills/squat_to_stand.01079083.webp';
import stills_ssb_good_morning from '../../../../assets/kelto-v3/stills/ssb_good_morning.f8848039.webp';
import stills_stair_climber_cardio from '../../../../assets/kelto-v3/stills/stair_climber_cardio.c489f3da.webp';
import stills_standing_back_extension from '../../../../assets/kelto-v3/stills/standing_back_extension.5893715c.webp';
import stills_standing_hip_abduction_supported from '../../../../assets/kelto-v3/stills/standing_hip_abduction_supported.9119949f.webp';
import stills_standing_hip_cars from '../../../../assets/kelto-v3/stills/standing_hip_cars.5a06b793.webp';
import stills_standing_hip_circle from '../../../../assets/kelto-v3/stills/standing_hip_circle.042b4a0d.webp';
import stills_standing_quad_stretch from '../../../../assets/kelto-v3/stills/standing_quad_stretch.2b732d3b.webp';
import stills_standing_side_bend from '../../../../assets/kelto-v3/stills/standing_side_bend.5607f91c.webp';
import stills_standing_trunk_rotation from '../../../../assets/kelto-v3/stills/standing_trunk_rotation.7e4254d6.webp';
import stills_standing_wall_pelvic_tilt from '../../../../assets/kelto-v3/stills/standing_wall_pelvic_tilt.cc80efbc.webp';
import stills_star_reach_balance from '../../../../assets/kelto-v3/stills/star_reach_balance.382dfc53.webp';
import stills_step_up from '../../../../assets/kelto-v3/stills/step_up.24981453.webp';
import stills_stork_stand from '../../../../assets/kelto-v3/stills/stork_stand.87652266.webp';
import stills_straddle_back_lever from '../../../../assets/kelto-v3/stills/straddle_back_lever.91aadb89.webp';
import stills_straddle_front_lever from '../../../../assets/kelto-v3/stills/straddle_front_lever.e61caaa8.webp';
import stills_straddle_human_flag from '../../../../assets/kelto-v3/stills/straddle_human_flag.a5fe50a3.webp';
import stills_straddle_planche from '../../../../assets/kelto-v3/stills/straddle_planche.c10a8d3c.webp';
import stills_straddle_v_sit from '../../../../assets/kelto-v3/stills/straddle_v_sit.f0b51573.webp';
import stills_straight_bar_dip from '../../../../assets/kelto-v3/stills/straight_bar_dip.556fd6da.webp';
import stills_straight_leg_raise from '../../../../assets/kelto-v3/stills/straight_leg_raise.fd2890ef.webp';
import stills_suitcase_carry from '../../../../assets/kelto-v3/stills/suitcase_carry.81f15ef2.webp';
import stills_sumo_deadlift from '../../../../assets/kelto-v3/stills/sumo_deadlift.3c9e13e3.webp';
import stills_sumo_deadlift_high_pull from '../../../../assets/kelto-v3/stills/sumo_deadlift_high_pull.65161aa8.webp';
import stills_supine_chin_tuck_lift from '../../../../assets/kelto-v3/stills/supine_chin_tuck_lift.5f4f0c9c.webp';
import stills_supine_knee_rock from '../../../../assets/kelto-v3/stills/supine_knee_rock.e15be78c.webp';
import stills_supine_march from '../../../../assets/kelto-v3/stills/supine_march.48de3b1f.webp';
import stills_supine_serratus_punch from '../../../../assets/kelto-v3/stills/supine_serratus_punch.7ab60392.webp';
import stills_supported_deep_squat_hold from '../../../../assets/kelto-v3/stills/supported_deep_squat_hold.c31435ec.webp';
import stills_supported_machine_row from '../../../../assets/kelto-v3/stills/supported_machine_row.504fda09.webp';
import stills_table_inverted_row from '../../../../assets/kelto-v3/stills/table_inverted_row.bfef9542.webp';
import stills_table_slide from '../../../../assets/kelto-v3/stills/table_slide.4f76d510.webp';
import stills_tall_clean from '../../../../assets/kelto-v3/stills/tall_clean.71e6f122.webp';
import stills_tandem_stance from '../../../../assets/kelto-v3/stills/tandem_stance.6916e57d.webp';
import stills_tendon_glides from '../../../../assets/kelto-v3/stills/tendon_glides.e709531d.webp';
import stills_thoracic_open_book from '../../../../assets/kelto-v3/stills/thoracic_open_book.c6b2de10.webp';
import stills_thread_the_needle from '../../../../assets/kelto-v3/stills/thread_the_needle.a18368c4.webp';
import stills_thumb_opposition from '../../../../assets/kelto-v3/stills/thumb_opposition.bae52307.webp';
import stills_toes_to_bar from '../../../../assets/kelto-v3/stills/toes_to_bar.ddbd1b15.webp';
import stills_towel_hamstring_slide from '../../../../assets/kelto-v3/stills/towel_hamstring_slide.084d5d76.webp';
import stills_towel_roll_chest_opener from '../../../../assets/kelto-v3/stills/towel_roll_chest_opener.de74382d.webp';
import stills_towel_scrunch from '../../../../assets/kelto-v3/stills/towel_scrunch.6034834d.webp';
import stills_towel_shoulder_stretch from '../../../../assets/kelto-v3/stills/towel_shoulder_stretch.1098098e.webp';
import stills_trap_bar_deadlift from '../../../../assets/kelto-v3/stills/trap_bar_deadlift.62de4b1d.webp';
import stills_treadmill_run from '../../../../assets/kelto-v3/stills/treadmill_run.754c2bc2.webp';
import stills_treadmill_walk from '../../../../assets/kelto-v3/stills/treadmill_walk.0133ae47.webp';
import stills_tuck_back_lever from '../../../../assets/kelto-v3/stills/tuck_back_lever.f757f9be.webp';
import stills_tuck_dragon_flag from '../../../../assets/kelto-v3/stills/tuck_dragon_flag.6b8953d5.webp';
import stills_tuck_front_lever from '../../../../assets/kelto-v3/stills/tuck_front_lever.9f57ba28.webp';
import stills_tuck_front_lever_row from '../../../../assets/kelto-v3/stills/tuck_front_lever_row.7dcb5176.webp';
import stills_tuck_human_flag from '../../../../assets/kelto-v3/stills/tuck_human_flag.c9da66da.webp';
import stills_tuck_jump from '../../../../assets/kelto-v3/stills/tuck_jump.8d6c4e37.webp';
import stills_tuck_l_sit from '../../../../assets/kelto-v3/stills/tuck_l_sit.8d0946af.webp';
import stills_tuck_planche from '../../../../assets/kelto-v3/stills/tuck_planche.c5dae21c.webp';
import stills_tuck_v_sit from '../../../../assets/kelto-v3/stills/tuck_v_sit.75f7224c.webp';
import stills_v_sit from '../../../../assets/kelto-v3/stills/v_sit.3eaabb18.webp';
import stills_v_squat from '../../../../assets/kelto-v3/stills/v_squat.fa697f96.webp';
import stills_v_up from '../../../../assets/kelto-v3/stills/v_up.3a768f29.webp';
import stills_vertical_flag from '../../../../assets/kelto-v3/stills/vertical_flag.0158a2a8.webp';
import stills_vertical_leg_press from '../../../../assets/kelto-v3/stills/vertical_leg_press.048999bd.webp';
import stills_viking_press from '../../../../assets/kelto-v3/stills/viking_press.b8d9045a.webp';
import stills_walking from '../../../../assets/kelto-v3/stills/walking.cddd47db.webp';
import stills_walking_knee_hug from '../../../../assets/kelto-v3/stills/walking_knee_hug.beda2276.webp';
import stills_wall_angel from '../../../../assets/kelto-v3/stills/wall_angel.5da6b1a3.webp';
import stills_wall_biceps_stretch from '../../../../assets/kelto-v3/stills/wall_biceps_stretch.a6ec1666.webp';
import stills_wall_calf_stretch from '../../../../assets/kelto-v3/stills/wall_calf_stretch.0cb08685.webp';
import stills_wall_hspu_negative from '../../../../assets/kelto-v3/stills/wall_hspu_negative.f3d739d2.webp';
import stills_wall_plank from '../../../../assets/kelto-v3/stills/wall_plank.87ad1295.webp';
import stills_wall_posture_check from '../../../../assets/kelto-v3/stills/wall_posture_check.16334969.webp';
import stills_wall_pushup from '../../../../assets/kelto-v3/stills/wall_pushup.786b358c.webp';
import stills_wall_pushup_plus from '../../../../assets/kelto-v3/stills/wall_pushup_plus.5f7c38e8.webp';
import stills_wall_sit from '../../../../assets/kelto-v3/stills/wall_sit.11a73eb7.webp';
import stills_wall_slide from '../../../../assets/kelto-v3/stills/wall_slide.e4250112.webp';
import stills_wall_tibialis_raise from '../../../../assets/kelto-v3/stills/wall_tibialis_raise.fa0c5651.webp';
import stills_wall_walk from '../../../../assets/kelto-v3/stills/wall_walk.aefcd709.webp';
import stills_wall_wrist_press from '../../../../assets/kelto-v3/stills/wall_wrist_press.241f2de6.webp';
import stills_weighted_dip from '../../../../assets/kelto-v3/stills/weighted_dip.6e90f022.webp';
import stills_weighted_pullup from '../../../../assets/kelto-v3/stills/weighted_pullup.8fd2b0ce.webp';
import stills_wger_1080 from '../../../../assets/kelto-v3/stills/wger_1080.ea5a2d2e.webp';
import stills_wger_1091 from '../../../../assets/kelto-v3/stills/wger_1091.c413f675.webp';
import stills_wger_1100 from '../../../../assets/kelto-v3/stills/wger_1100.6da75f83.webp';
import stills_wger_1248 from '../../../../assets/kelto-v3/stills/wger_1248.8a7116eb.webp';
import stills_wger_1373 from '../../../../assets/kelto-v3/stills/wger_1373.6a26bab6.webp';
import stills_wger_1390 from '../../../../assets/kelto-v3/stills/wger_1390.851bf10d.webp';
import stills_wger_1438 from '../../../../assets/kelto-v3/stills/wger_1438.7f092bd6.webp';
import stills_wger_1446 from '../../../../assets/kelto-v3/stills/wger_1446.527a7d9f.webp';
import stills_wger_1447 from '../../../../assets/kelto-v3/stills/wger_1447.f90e1270.webp';
import stills_wger_1462 from '../../../../assets/kelto-v3/stills/wger_1462.796054a3.webp';
import stills_wger_1523 from '../../../../assets/kelto-v3/stills/wger_1523.dc83ddd9.webp';
import stills_wger_1525 from '../../../../assets/kelto-v3/stills/wger_1525.0d30bfc8.webp';
import stills_wger_1554 from '../../../../assets/kelto-v3/stills/wger_1554.58c00ff4.webp';
import stills_wger_1574 from '../../../../assets/kelto-v3/stills/wger_1574.3301459c.webp';
import stills_wger_1607 from '../../../../assets/kelto-v3/stills/wger_1607.5b8fd7db.webp';
import stills_wger_1732 from '../../../../assets/kelto-v3/stills/wger_1732.930a9cd2.webp';
import stills_wger_1743 from '../../../../assets/kelto-v3/stills/wger_1743.f9428779.webp';
import stills_wger_1855 from '../../../../assets/kelto-v3/stills/wger_1855.49b46317.webp';
import stills_wger_1858 from '../../../../assets/kelto-v3/stills/wger_1858.d665bb79.webp';
import stills_wger_2531 from '../../../../assets/kelto-v3/stills/wger_2531.d2e806c4.webp';
import stills_wger_478 from '../../../../assets/kelto-v3/stills/wger_478.09de5ee8.webp';
import stills_wger_490 from '../../../../assets/kelto-v3/stills/wger_490.546e0478.webp';
import stills_wger_500 from '../../../../assets/kelto-v3/stills/wger_500.0ccaa394.webp';
import stills_wger_57 from '../../../../assets/kelto-v3/stills/wger_57.07584051.webp';
import stills_wger_650 from '../../../../assets/kelto-v3/stills/wger_650.886994df.webp';
import stills_wger_683 from '../../../../assets/kelto-v3/stills/wger_683.8783f8f9.webp';
import stills_wger_909 from '../../../../assets/kelto-v3/stills/wger_909.72c99c0c.webp';
import stills_wger_980 from '../../../../assets/kelto-v3/stills/wger_980.316e0c96.webp';
import stills_wger_990 from '../../../../assets/kelto-v3/stills/wger_990.27d9c864.webp';
import stills_wide_leg_forward_fold from '../../../../assets/kelto-v3/stills/wide_leg_forward_fold.e146e3ac.webp';
import stills_worlds_greatest_stretch from '../../../../assets/kelto-v3/stills/worlds_greatest_stretch.9022a644.webp';
import stills_wrist_circles from '../../../../assets/kelto-v3/stills/wrist_circles.cf14efbf.webp';
import stills_wrist_curl from '../../../../assets/kelto-v3/stills/wrist_curl.6eb9dbb7.webp';
import stills_wrist_extensor_stretch from '../../../../assets/kelto-v3/stills/wrist_extensor_stretch.9f6ade1e.webp';
import stills_wrist_range_flex_ext from '../../../../assets/kelto-v3/stills/wrist_range_flex_ext.461effac.webp';
import stills_yoke_carry from '../../../../assets/kelto-v3/stills/yoke_carry.b6f1e09f.webp';

export const THUMBS: Readonly<Record<string, BuiltInPicture>> = {
  ab_wheel_rollout: thumbs_ab_wheel_rollout,
  abdominal_brace: thumbs_abdominal_brace,
  adductor_ball_squeeze: thumbs_adductor_ball_squeeze,
  adv_tuck_back_lever: thumbs_adv_tuck_back_lever,
  adv_tuck_front_lever: thumbs_adv_tuck_front_lever,
  adv_tuck_planche: thumbs_adv_tuck_planche,
  air_bike_cardio: thumbs_air_bike_cardio,
  american_kb_swing: thumbs_american_kb_swing,
  anti_rotation_press: thumbs_anti_rotation_press,
  archer_pullup: thumbs_archer_pullup,
  archer_pushup: thumbs_archer_pushup,
  archer_row: thumbs_archer_row,
  archer_squat: thumbs_archer_squat,
  arm_circles: thumbs_arm_circles,
  assisted_dip: thumbs_assisted_dip,
  assisted_pullup: thumbs_assisted_pullup,
  assisted_squat: thumbs_assisted_squat,
  atlas_stone_load: thumbs_atlas_stone_load,
  axle_deadlift: thumbs_axle_deadlift,
  axle_press: thumbs_axle_press,
  back_lever: thumbs_back_lever,
  band_ankle_eversion: thumbs_band_ankle_eversion,
  band_assisted_dip: thumbs_band_assisted_dip,
  band_assisted_pullup: thumbs_band_assisted_pullup,
  band_external_rotation_warmup: thumbs_band_external_rotation_warmup,
  band_forward_punch: thumbs_band_forward_punch,
  band_lateral_walk: thumbs_band_lateral_walk,
  band_pull_apart: thumbs_band_pull_apart,
  band_row: thumbs_band_row,
  band_shoulder_pass_through: thumbs_band_shoulder_pass_through,
  band_terminal_knee_extension: thumbs_band_terminal_knee_extension,
  banded_bench: thumbs_banded_bench,
  banded_deadlift: thumbs_banded_deadlift,
  bar_facing_burpee: thumbs_bar_facing_burpee,
  barbell_floor_press: thumbs_barbell_floor_press,
  barbell_glute_bridge: thumbs_barbell_glute_bridge,
  barbell_hip_thrust: thumbs_barbell_hip_thrust,
  barbell_ohp: thumbs_barbell_ohp,
  battle_rope_waves: thumbs_battle_rope_waves,
  bear_hold: thumbs_bear_hold,
  behind_neck_jerk: thumbs_behind_neck_jerk,
  belt_squat: thumbs_belt_squat,
  bench_dip: thumbs_bench_dip,
  bench_pigeon_stretch: thumbs_bench_pigeon_stretch,
  bench_thoracic_extension: thumbs_bench_thoracic_extension,
  bent_knee_calf_stretch: thumbs_bent_knee_calf_stretch,
  bird_dog: thumbs_bird_dog,
  bird_dog_hold: thumbs_bird_dog_hold,
  block_clean: thumbs_block_clean,
  block_pull: thumbs_block_pull,
  block_snatch: thumbs_block_snatch,
  board_press: thumbs_board_press,
  bodyweight_bulgarian_split_squat: thumbs_bodyweight_bulgarian_split_squat,
  bodyweight_good_morning: thumbs_bodyweight_good_morning,
  bodyweight_single_leg_rdl: thumbs_bodyweight_single_leg_rdl,
  bodyweight_squat: thumbs_bodyweight_squat,
  box_jump_over: thumbs_box_jump_over,
  box_pistol_squat: thumbs_box_pistol_squat,
  broad_jump: thumbs_broad_jump,
  bulgarian_split_squat: thumbs_bulgarian_split_squat,
  burpee: thumbs_burpee,
  burpee_box_jump_over: thumbs_burpee_box_jump_over,
  burpee_pullup: thumbs_burpee_pullup,
  butterfly_pullup: thumbs_butterfly_pullup,
  butterfly_stretch: thumbs_butterfly_stretch,
  cable_chest_press: thumbs_cable_chest_press,
  cable_crunch: thumbs_cable_crunch,
  cable_fly: thumbs_cable_fly,
  cable_front_raise: thumbs_cable_front_raise,
  cable_hip_abduction: thumbs_cable_hip_abduction,
  cable_lateral_raise: thumbs_cable_lateral_raise,
  cable_overhead_triceps: thumbs_cable_overhead_triceps,
  cable_pull_through: thumbs_cable_pull_through,
  cable_rear_delt_fly: thumbs_cable_rear_delt_fly,
  cable_woodchop: thumbs_cable_woodchop,
  calf_raise: thumbs_calf_raise,
  cambered_bar_squat: thumbs_cambered_bar_squat,
  cat_cow: thumbs_cat_cow,
  chest_supported_row: thumbs_chest_supported_row,
  chest_to_bar_pullup: thumbs_chest_to_bar_pullup,
  chest_to_wall_handstand: thumbs_chest_to_wall_handstand,
  child_pose_side_reach: thumbs_child_pose_side_reach,
  childs_pose: thumbs_childs_pose,
  chin_tuck: thumbs_chin_tuck,
  circus_db_press: thumbs_circus_db_press,
  clamshell: thumbs_clamshell,
  clean_high_pull: thumbs_clean_high_pull,
  clean_pull: thumbs_clean_pull,
  cobra_stretch: thumbs_cobra_stretch,
  copenhagen_short: thumbs_copenhagen_short,
  cossack_squat: thumbs_cossack_squat,
  cross_body_shoulder_stretch: thumbs_cross_body_shoulder_stretch,
  crunch: thumbs_crunch,
  cycling: thumbs_cycling,
  dataset_0551: thumbs_dataset_0551,
  dataset_0983: thumbs_dataset_0983,
  dataset_0997: thumbs_dataset_0997,
  dataset_0998: thumbs_dataset_0998,
  dataset_1302: thumbs_dataset_1302,
  dataset_1489: thumbs_dataset_1489,
  dataset_2142: thumbs_dataset_2142,
  dataset_2208: thumbs_dataset_2208,
  dataset_3007: thumbs_dataset_3007,
  dataset_3124: thumbs_dataset_3124,
  dataset_3162: thumbs_dataset_3162,
  dataset_3288: thumbs_dataset_3288,
  dataset_3327: thumbs_dataset_3327,
  db_bent_over_row: thumbs_db_bent_over_row,
  db_box_step_over: thumbs_db_box_step_over,
  db_calf_raise: thumbs_db_calf_raise,
  db_clean_and_jerk: thumbs_db_clean_and_jerk,
  db_floor_press: thumbs_db_floor_press,
  db_front_raise: thumbs_db_front_raise,
  db_hip_thrust: thumbs_db_hip_thrust,
  db_scaption_raise: thumbs_db_scaption_raise,
  db_shoulder_press: thumbs_db_shoulder_press,
  db_split_squat: thumbs_db_split_squat,
  dead_bug: thumbs_dead_bug,
  dead_hang: thumbs_dead_hang,
  deficit_hspu: thumbs_deficit_hspu,
  diamond_pushup: thumbs_diamond_pushup,
  diaphragmatic_breathing: thumbs_diaphragmatic_breathing,
  dip_station_knee_raise: thumbs_dip_station_knee_raise,
  donkey_calf_raise: thumbs_donkey_calf_raise,
  door_towel_row: thumbs_door_towel_row,
  doorway_chest_stretch: thumbs_doorway_chest_stretch,
  double_under: thumbs_double_under,
  dragon_flag: thumbs_dragon_flag,
  dragon_flag_negative: thumbs_dragon_flag_negative,
  drop_snatch: thumbs_drop_snatch,
  eccentric_heel_drop: thumbs_eccentric_heel_drop,
  eccentric_wrist_extension: thumbs_eccentric_wrist_extension,
  eccentric_wrist_flexion: thumbs_eccentric_wrist_flexion,
  elbow_bend_straighten: thumbs_elbow_bend_straighten,
  elbow_crook_carry: thumbs_elbow_crook_carry,
  elevated_pike_pushup: thumbs_elevated_pike_pushup,
  elliptical: thumbs_elliptical,
  face_pull: thumbs_face_pull,
  farmer_carry: thumbs_farmer_carry,
  farmer_hold: thumbs_farmer_hold,
  feet_elevated_inverted_row: thumbs_feet_elevated_inverted_row,
  feet_up_bench: thumbs_feet_up_bench,
  figure_four_stretch: thumbs_figure_four_stretch,
  finger_band_spread: thumbs_finger_band_spread,
  finger_wall_walk: thumbs_finger_wall_walk,
  flexed_arm_hang: thumbs_flexed_arm_hang,
  flutter_kick: thumbs_flutter_kick,
  foot_supported_l_sit: thumbs_foot_supported_l_sit,
  forearm_flexor_stretch: thumbs_forearm_flexor_stretch,
  forearm_rotation: thumbs_forearm_rotation,
  frame_carry: thumbs_frame_carry,
  freestanding_handstand: thumbs_freestanding_handstand,
  freestanding_hspu: thumbs_freestanding_hspu,
  frog_stand: thumbs_frog_stand,
  front_lever: thumbs_front_lever,
  front_rack_lunge: thumbs_front_rack_lunge,
  german_hang: thumbs_german_hang,
  ghd_hip_extension: thumbs_ghd_hip_extension,
  ghd_situp: thumbs_ghd_situp,
  glute_ham_raise: thumbs_glute_ham_raise,
  goblet_squat: thumbs_goblet_squat,
  grip_squeeze: thumbs_grip_squeeze,
  half_layout_front_lever: thumbs_half_layout_front_lever,
  hamstring_heel_dig: thumbs_hamstring_heel_dig,
  hand_on_head_rest: thumbs_hand_on_head_rest,
  hand_release_pushup: thumbs_hand_release_pushup,
  handstand_pushup: thumbs_handstand_pushup,
  handstand_walk: thumbs_handstand_walk,
  hang_clean: thumbs_hang_clean,
  hang_power_clean: thumbs_hang_power_clean,
  hang_power_snatch: thumbs_hang_power_snatch,
  hang_snatch: thumbs_hang_snatch,
  hanging_knee_raise: thumbs_hanging_knee_raise,
  hanging_leg_raise: thumbs_hanging_leg_raise,
  head_lift_brace: thumbs_head_lift_brace,
  heel_slide: thumbs_heel_slide,
  heel_to_toe_walk: thumbs_heel_to_toe_walk,
  heel_toe_walk: thumbs_heel_toe_walk,
  heel_touch: thumbs_heel_touch,
  high_row: thumbs_high_row,
  hip_90_90_switch: thumbs_hip_90_90_switch,
  hip_hike: thumbs_hip_hike,
  hip_hinge_dowel: thumbs_hip_hinge_dowel,
  hollow_hold: thumbs_hollow_hold,
  hollow_rock: thumbs_hollow_rock,
  horizontal_leg_press: thumbs_horizontal_leg_press,
  human_flag: thumbs_human_flag,
  human_flag_negative: thumbs_human_flag_negative,
  inchworm: thumbs_inchworm,
  incline_machine_press: thumbs_incline_machine_press,
  incline_pushup: thumbs_incline_pushup,
  isometric_shoulder_external_rotation: thumbs_isometric_shoulder_external_rotation,
  isometric_wrist_extension: thumbs_isometric_wrist_extension,
  isometric_wrist_flexion: thumbs_isometric_wrist_flexion,
  jaw_controlled_opening: thumbs_jaw_controlled_opening,
  jaw_resisted_opening: thumbs_jaw_resisted_opening,
  jaw_rest_position: thumbs_jaw_rest_position,
  jaw_side_glide: thumbs_jaw_side_glide,
  jump_rope: thumbs_jump_rope,
  jump_squat: thumbs_jump_squat,
  jumping_jack: thumbs_jumping_jack,
  jumping_lunge: thumbs_jumping_lunge,
  jumping_muscle_up: thumbs_jumping_muscle_up,
  jumping_pullup: thumbs_jumping_pullup,
  keg_carry: thumbs_keg_carry,
  kettlebell_swing: thumbs_kettlebell_swing,
  kipping_hspu: thumbs_kipping_hspu,
  kipping_pullup: thumbs_kipping_pullup,
  knee_pushup: thumbs_knee_pushup,
  knee_to_chest: thumbs_knee_to_chest,
  knee_to_wall_ankle_rock: thumbs_knee_to_wall_ankle_rock,
  kneeling_adductor_rock_back: thumbs_kneeling_adductor_rock_back,
  kneeling_hip_flexor_stretch: thumbs_kneeling_hip_flexor_stretch,
  kneeling_shin_stretch: thumbs_kneeling_shin_stretch,
  knees_to_elbows: thumbs_knees_to_elbows,
  l_sit: thumbs_l_sit,
  l_sit_pullup: thumbs_l_sit_pullup,
  lateral_lunge_shift: thumbs_lateral_lunge_shift,
  lateral_step_down: thumbs_lateral_step_down,
  leg_swing_front_back: thumbs_leg_swing_front_back,
  leg_swing_side: thumbs_leg_swing_side,
  legless_rope_climb: thumbs_legless_rope_climb,
  levator_scapulae_stretch: thumbs_levator_scapulae_stretch,
  log_press: thumbs_log_press,
  long_lever_bridge_hold: thumbs_long_lever_bridge_hold,
  low_high_cable_fly: thumbs_low_high_cable_fly,
  low_row: thumbs_low_row,
  lying_spinal_twist: thumbs_lying_spinal_twist,
  machine_ab_crunch: thumbs_machine_ab_crunch,
  machine_back_extension: thumbs_machine_back_extension,
  machine_glute_kickback: thumbs_machine_glute_kickback,
  machine_hip_thrust: thumbs_machine_hip_thrust,
  machine_lateral_raise: thumbs_machine_lateral_raise,
  machine_shoulder_press: thumbs_machine_shoulder_press,
  man_maker: thumbs_man_maker,
  march_in_place: thumbs_march_in_place,
  med_ball_clean: thumbs_med_ball_clean,
  median_nerve_slider: thumbs_median_nerve_slider,
  mirror_posture_reset: thumbs_mirror_posture_reset,
  modified_curl_up: thumbs_modified_curl_up,
  mountain_climber: thumbs_mountain_climber,
  muscle_snatch: thumbs_muscle_snatch,
  muscle_up: thumbs_muscle_up,
  neck_rotation_range: thumbs_neck_rotation_range,
  neck_side_stretch: thumbs_neck_side_stretch,
  negative_dip: thumbs_negative_dip,
  negative_muscle_up: thumbs_negative_muscle_up,
  negative_pullup: thumbs_negative_pullup,
  ninety_ninety_hip_lift: thumbs_ninety_ninety_hip_lift,
  nordic_curl: thumbs_nordic_curl,
  nordic_negative: thumbs_nordic_negative,
  oblique_crunch: thumbs_oblique_crunch,
  one_arm_negative_chinup: thumbs_one_arm_negative_chinup,
  one_arm_pullup: thumbs_one_arm_pullup,
  one_arm_pushup: thumbs_one_arm_pushup,
  one_leg_front_lever: thumbs_one_leg_front_lever,
  one_leg_l_sit: thumbs_one_leg_l_sit,
  outdoor_run: thumbs_outdoor_run,
  overhead_triceps_stretch: thumbs_overhead_triceps_stretch,
  overhead_walking_lunge: thumbs_overhead_walking_lunge,
  palms_together_stretch: thumbs_palms_together_stretch,
  parallel_bar_support_hold: thumbs_parallel_bar_support_hold,
  pec_deck_fly: thumbs_pec_deck_fly,
  pelvic_tilt: thumbs_pelvic_tilt,
  pendulum_squat: thumbs_pendulum_squat,
  pendulum_swing: thumbs_pendulum_swing,
  pf_knack: thumbs_pf_knack,
  pf_long_hold: thumbs_pf_long_hold,
  pf_quick_flicks: thumbs_pf_quick_flicks,
  pike_pushup: thumbs_pike_pushup,
  pin_start_squat: thumbs_pin_start_squat,
  pistol_squat: thumbs_pistol_squat,
  planche: thumbs_planche,
  planche_lean: thumbs_planche_lean,
  plank: thumbs_plank,
  plantar_fascia_stretch: thumbs_plantar_fascia_stretch,
  plate_ground_to_overhead: thumbs_plate_ground_to_overhead,
  plate_pulldown: thumbs_plate_pulldown,
  plate_row: thumbs_plate_row,
  plate_shoulder_press: thumbs_plate_shoulder_press,
  power_snatch: thumbs_power_snatch,
  prone_cobra_lift: thumbs_prone_cobra_lift,
  prone_lying: thumbs_prone_lying,
  prone_on_elbows: thumbs_prone_on_elbows,
  prone_press_up: thumbs_prone_press_up,
  prone_t_raise: thumbs_prone_t_raise,
  prone_y_raise: thumbs_prone_y_raise,
  pseudo_planche_pushup: thumbs_pseudo_planche_pushup,
  push_jerk: thumbs_push_jerk,
  quad_set: thumbs_quad_set,
  quadruped_scapular_push: thumbs_quadruped_scapular_push,
  quadruped_thoracic_rotation: thumbs_quadruped_thoracic_rotation,
  radial_deviation_lift: thumbs_radial_deviation_lift,
  rear_delt_fly: thumbs_rear_delt_fly,
  reverse_crunch: thumbs_reverse_crunch,
  reverse_curl: thumbs_reverse_curl,
  reverse_hyperextension: thumbs_reverse_hyperextension,
  reverse_lunge: thumbs_reverse_lunge,
  reverse_lunge_overhead_reach: thumbs_reverse_lunge_overhead_reach,
  reverse_pec_deck_fly: thumbs_reverse_pec_deck_fly,
  reverse_wrist_curl: thumbs_reverse_wrist_curl,
  ring_dip: thumbs_ring_dip,
  ring_dip_rto: thumbs_ring_dip_rto,
  ring_muscle_up: thumbs_ring_muscle_up,
  ring_pushup: thumbs_ring_pushup,
  ring_row: thumbs_ring_row,
  rotating_db_press: thumbs_rotating_db_press,
  row_machine: thumbs_row_machine,
  rowing_cardio: thumbs_rowing_cardio,
  russian_twist: thumbs_russian_twist,
  safety_bar_squat: thumbs_safety_bar_squat,
  sandbag_carry: thumbs_sandbag_carry,
  sandbag_clean: thumbs_sandbag_clean,
  sandbag_over_shoulder: thumbs_sandbag_over_shoulder,
  scapular_pullup: thumbs_scapular_pullup,
  scapular_squeeze: thumbs_scapular_squeeze,
  sciatic_nerve_slider: thumbs_sciatic_nerve_slider,
  seated_ankle_circles: thumbs_seated_ankle_circles,
  seated_flexion_stretch: thumbs_seated_flexion_stretch,
  seated_hamstring_stretch: thumbs_seated_hamstring_stretch,
  seated_knee_extension: thumbs_seated_knee_extension,
  seated_knee_lift: thumbs_seated_knee_lift,
  seated_pelvic_rock: thumbs_seated_pelvic_rock,
  seated_thoracic_extension: thumbs_seated_thoracic_extension,
  short_foot: thumbs_short_foot,
  shoulder_cars: thumbs_shoulder_cars,
  shrimp_squat: thumbs_shrimp_squat,
  shuttle_run: thumbs_shuttle_run,
  side_lunge: thumbs_side_lunge,
  side_lying_adduction: thumbs_side_lying_adduction,
  side_lying_hip_abduction: thumbs_side_lying_hip_abduction,
  side_plank_knees: thumbs_side_plank_knees,
  sidelying_external_rotation: thumbs_sidelying_external_rotation,
  single_arm_kb_swing: thumbs_single_arm_kb_swing,
  single_leg_balance: thumbs_single_leg_balance,
  single_leg_balance_eyes_closed: thumbs_single_leg_balance_eyes_closed,
  single_leg_calf_raise: thumbs_single_leg_calf_raise,
  single_leg_calf_raise_balance: thumbs_single_leg_calf_raise_balance,
  single_leg_glute_bridge: thumbs_single_leg_glute_bridge,
  single_leg_rdl: thumbs_single_leg_rdl,
  single_leg_rdl_reach: thumbs_single_leg_rdl_reach,
  single_leg_stance_reach: thumbs_single_leg_stance_reach,
  sit_to_stand: thumbs_sit_to_stand,
  sit_up: thumbs_sit_up,
  skin_the_cat: thumbs_skin_the_cat,
  sled_pull: thumbs_sled_pull,
  slider_hamstring_curl: thumbs_slider_hamstring_curl,
  smith_shoulder_press: thumbs_smith_shoulder_press,
  snatch_balance: thumbs_snatch_balance,
  snatch_grip_deadlift: thumbs_snatch_grip_deadlift,
  snatch_grip_push_press: thumbs_snatch_grip_push_press,
  snatch_high_pull: thumbs_snatch_high_pull,
  split_jerk: thumbs_split_jerk,
  split_squat: thumbs_split_squat,
  sprint: thumbs_sprint,
  squat_bottom_press: thumbs_squat_bottom_press,
  squat_clean_thruster: thumbs_squat_clean_thruster,
  squat_to_stand: thumbs_squat_to_stand,
  ssb_good_morning: thumbs_ssb_good_morning,
  stair_climber_cardio: thumbs_stair_climber_cardio,
  standing_back_extension: thumbs_standing_back_extension,
  standing_hip_abduction_supported: thumbs_standing_hip_abduction_supported,
  standing_hip_cars: thumbs_standing_hip_cars,
  standing_hip_circle: thumbs_standing_hip_circle,
  standing_quad_stretch: thumbs_standing_quad_stretch,
  standing_side_bend: thumbs_standing_side_bend,
  standing_trunk_rotation: thumbs_standing_trunk_rotation,
  standing_wall_pelvic_tilt: thumbs_standing_wall_pelvic_tilt,
  star_reach_balance: thumbs_star_reach_balance,
  step_up: thumbs_step_up,
  stork_stand: thumbs_stork_stand,
  straddle_back_lever: thumbs_straddle_back_lever,
  straddle_front_lever: thumbs_straddle_front_lever,
  straddle_human_flag: thumbs_straddle_human_flag,
  straddle_planche: thumbs_straddle_planche,
  straddle_v_sit: thumbs_straddle_v_sit,
  straight_bar_dip: thumbs_straight_bar_dip,
  straight_leg_raise: thumbs_straight_leg_raise,
  suitcase_carry: thumbs_suitcase_carry,
  sumo_deadlift: thumbs_sumo_deadlift,
  sumo_deadlift_high_pull: thumbs_sumo_deadlift_high_pull,
  supine_chin_tuck_lift: thumbs_supine_chin_tuck_lift,
  supine_knee_rock: thumbs_supine_knee_rock,
  supine_march: thumbs_supine_march,
  supine_serratus_punch: thumbs_supine_serratus_punch,
  supported_deep_squat_hold: thumbs_supported_deep_squat_hold,
  supported_machine_row: thumbs_supported_machine_row,
  table_inverted_row: thumbs_table_inverted_row,
  table_slide: thumbs_table_slide,
  tall_clean: thumbs_tall_clean,
  tandem_stance: thumbs_tandem_stance,
  tendon_glides: thumbs_tendon_glides,
  thoracic_open_book: thumbs_thoracic_open_book,
  thread_the_needle: thumbs_thread_the_needle,
  thumb_opposition: thumbs_thumb_opposition,
  toes_to_bar: thumbs_toes_to_bar,
  towel_hamstring_slide: thumbs_towel_hamstring_slide,
  towel_roll_chest_opener: thumbs_towel_roll_chest_opener,
  towel_scrunch: thumbs_towel_scrunch,
  towel_shoulder_stretch: thumbs_towel_shoulder_stretch,
  trap_bar_deadlift: thumbs_trap_bar_deadlift,
  treadmill_run: thumbs_treadmill_run,
  treadmill_walk: thumbs_treadmill_walk,
  tuck_back_lever: thumbs_tuck_back_lever,
  tuck_dragon_flag: thumbs_tuck_dragon_flag,
  tuck_front_lever: thumbs_tuck_front_lever,
  tuck_front_lever_row: thumbs_tuck_front_lever_row,
  tuck_human_flag: thumbs_tuck_human_flag,
  tuck_jump: thumbs_tuck_jump,
  tuck_l_sit: thumbs_tuck_l_sit,
  tuck_planche: thumbs_tuck_planche,
  tuck_v_sit: thumbs_tuck_v_sit,
  v_sit: thumbs_v_sit,
  v_squat: thumbs_v_squat,
  v_up: thumbs_v_up,
  vertical_flag: thumbs_vertical_flag,
  vertical_leg_press: thumbs_vertical_leg_press,
  viking_press: thumbs_viking_press,
  walking: thumbs_walking,
  walking_knee_hug: thumbs_walking_knee_hug,
  wall_angel: thumbs_wall_angel,
  wall_biceps_stretch: thumbs_wall_biceps_stretch,
  wall_calf_stretch: thumbs_wall_calf_stretch,
  wall_hspu_negative: thumbs_wall_hspu_negative,
  wall_plank: thumbs_wall_plank,
  wall_posture_check: thumbs_wall_posture_check,
  wall_pushup: thumbs_wall_pushup,
  wall_pushup_plus: thumbs_wall_pushup_plus,
  wall_sit: thumbs_wall_sit,
  wall_slide: thumbs_wall_slide,
  wall_tibialis_raise: thumbs_wall_tibialis_raise,
  wall_walk: thumbs_wall_walk,
  wall_wrist_press: thumbs_wall_wrist_press,
  weighted_dip: thumbs_weighted_dip,
  weighted_pullup: thumbs_weighted_pullup,
  wger_1080: thumbs_wger_1080,
  wger_1091: thumbs_wger_1091,
  wger_1100: thumbs_wger_1100,
  wger_1248: thumbs_wger_1248,
  wger_1373: thumbs_wger_1373,
  wger_1390: thumbs_wger_1390,
  wger_1438: thumbs_wger_1438,
  wger_1446: thumbs_wger_1446,
  wger_1447: thumbs_wger_1447,
  wger_1462: thumbs_wger_1462,
  wger_1523: thumbs_wger_1523,
  wger_1525: thumbs_wger_1525,
  wger_1554: thumbs_wger_1554,
  wger_1574: thumbs_wger_1574,
  wger_1607: thumbs_wger_1607,
  wger_1732: thumbs_wger_1732,
  wger_1743: thumbs_wger_1743,
  wger_1855: thumbs_wger_1855,
  wger_1858: thumbs_wger_1858,
  wger_2531: thumbs_wger_2531,
  wger_478: thumbs_wger_478,
  wger_490: thumbs_wger_490,
  wger_500: thumbs_wger_500,
  wger_57: thumbs_wger_57,
  wger_650: thumbs_wger_650,
  wger_683: thumbs_wger_683,
  wger_909: thumbs_wger_909,
  wger_980: thumbs_wger_980,
  wger_990: thumbs_wger_990,
  wide_leg_forward_fold: thumbs_wide_leg_forward_fold,
  worlds_greatest_stretch: thumbs_worlds_greatest_stretch,
  wrist_circles: thumbs_wrist_circles,
  wrist_curl: thumbs_wrist_curl,
  wrist_extensor_stretch: thumbs_wrist_extensor_stretch,
  wrist_range_flex_ext: thumbs_wrist_range_flex_ext,
  yoke_carry: thumbs_yoke_carry,
};

export const STILLS: Readonly<Record<string, BuiltInPicture>> = {
  ab_wheel_rollout: stills_ab_wheel_rollout,
  abdominal_brace: stills_abdominal_brace,
  adductor_ball_squeeze: stills_adductor_ball_squeeze,
  adv_tuck_back_lever: stills_adv_tuck_back_lever,
  adv_tuck_front_lever: stills_adv_tuck_front_lever,
  adv_tuck_planche: stills_adv_tuck_planche,
  air_bike_cardio: stills_air_bike_cardio,
  american_kb_swing: stills_american_kb_swing,
  anti_rotation_press: stills_anti_rotation_press,
  archer_pullup: stills_archer_pullup,
  archer_pushup: stills_archer_pushup,
  archer_row: stills_archer_row,
  archer_squat: stills_archer_squat,
  arm_circles: stills_arm_circles,
  assisted_dip: stills_assisted_dip,
  assisted_pullup: stills_assisted_pullup,
  assisted_squat: stills_assisted_squat,
  atlas_stone_load: stills_atlas_stone_load,
  axle_deadlift: stills_axle_deadlift,
  axle_press: stills_axle_press,
  back_lever: stills_back_lever,
  band_ankle_eversion: stills_band_ankle_eversion,
  band_assisted_dip: stills_band_assisted_dip,
  band_assisted_pullup: stills_band_assisted_pullup,
  band_external_rotation_warmup: stills_band_external_rotation_warmup,
  band_forward_punch: stills_band_forward_punch,
  band_lateral_walk: stills_band_lateral_walk,
  band_pull_apart: stills_band_pull_apart,
  band_row: stills_band_row,
  band_shoulder_pass_through: stills_band_shoulder_pass_through,
  band_terminal_knee_extension: stills_band_terminal_knee_extension,
  banded_bench: stills_banded_bench,
  banded_deadlift: stills_banded_deadlift,
  bar_facing_burpee: stills_bar_facing_burpee,
  barbell_floor_press: stills_barbell_floor_press,
  barbell_glute_bridge: stills_barbell_glute_bridge,
  barbell_hip_thrust: stills_barbell_hip_thrust,
  barbell_ohp: stills_barbell_ohp,
  battle_rope_waves: stills_battle_rope_waves,
  bear_hold: stills_bear_hold,
  behind_neck_jerk: stills_behind_neck_jerk,
  belt_squat: stills_belt_squat,
  bench_dip: stills_bench_dip,
  bench_pigeon_stretch: stills_bench_pigeon_stretch,
  bench_thoracic_extension: stills_bench_thoracic_extension,
  bent_knee_calf_stretch: stills_bent_knee_calf_stretch,
  bird_dog: stills_bird_dog,
  bird_dog_hold: stills_bird_dog_hold,
  block_clean: stills_block_clean,
  block_pull: stills_block_pull,
  block_snatch: stills_block_snatch,
  board_press: stills_board_press,
  bodyweight_bulgarian_split_squat: stills_bodyweight_bulgarian_split_squat,
  bodyweight_good_morning: stills_bodyweight_good_morning,
  bodyweight_single_leg_rdl: stills_bodyweight_single_leg_rdl,
  bodyweight_squat: stills_bodyweight_squat,
  box_jump_over: stills_box_jump_over,
  box_pistol_squat: stills_box_pistol_squat,
  broad_jump: stills_broad_jump,
  bulgarian_split_squat: stills_bulgarian_split_squat,
  burpee: stills_burpee,
  burpee_box_jump_over: stills_burpee_box_jump_over,
  burpee_pullup: stills_burpee_pullup,
  butterfly_pullup: stills_butterfly_pullup,
  butterfly_stretch: stills_butterfly_stretch,
  cable_chest_press: stills_cable_chest_press,
  cable_crunch: stills_cable_crunch,
  cable_fly: stills_cable_fly,
  cable_front_raise: stills_cable_front_raise,
  cable_hip_abduction: stills_cable_hip_abduction,
  cable_lateral_raise: stills_cable_lateral_raise,
  cable_overhead_triceps: stills_cable_overhead_triceps,
  cable_pull_through: stills_cable_pull_through,
  cable_rear_delt_fly: stills_cable_rear_delt_fly,
  cable_woodchop: stills_cable_woodchop,
  calf_raise: stills_calf_raise,
  cambered_bar_squat: stills_cambered_bar_squat,
  cat_cow: stills_cat_cow,
  chest_supported_row: stills_chest_supported_row,
  chest_to_bar_pullup: stills_chest_to_bar_pullup,
  chest_to_wall_handstand: stills_chest_to_wall_handstand,
  child_pose_side_reach: stills_child_pose_side_reach,
  childs_pose: stills_childs_pose,
  chin_tuck: stills_chin_tuck,
  circus_db_press: stills_circus_db_press,
  clamshell: stills_clamshell,
  clean_high_pull: stills_clean_high_pull,
  clean_pull: stills_clean_pull,
  cobra_stretch: stills_cobra_stretch,
  copenhagen_short: stills_copenhagen_short,
  cossack_squat: stills_cossack_squat,
  cross_body_shoulder_stretch: stills_cross_body_shoulder_stretch,
  crunch: stills_crunch,
  cycling: stills_cycling,
  dataset_0551: stills_dataset_0551,
  dataset_0983: stills_dataset_0983,
  dataset_0997: stills_dataset_0997,
  dataset_0998: stills_dataset_0998,
  dataset_1302: stills_dataset_1302,
  dataset_1489: stills_dataset_1489,
  dataset_2142: stills_dataset_2142,
  dataset_2208: stills_dataset_2208,
  dataset_3007: stills_dataset_3007,
  dataset_3124: stills_dataset_3124,
  dataset_3162: stills_dataset_3162,
  dataset_3288: stills_dataset_3288,
  dataset_3327: stills_dataset_3327,
  db_bent_over_row: stills_db_bent_over_row,
  db_box_step_over: stills_db_box_step_over,
  db_calf_raise: stills_db_calf_raise,
  db_clean_and_jerk: stills_db_clean_and_jerk,
  db_floor_press: stills_db_floor_press,
  db_front_raise: stills_db_front_raise,
  db_hip_thrust: stills_db_hip_thrust,
  db_scaption_raise: stills_db_scaption_raise,
  db_shoulder_press: stills_db_shoulder_press,
  db_split_squat: stills_db_split_squat,
  dead_bug: stills_dead_bug,
  dead_hang: stills_dead_hang,
  deficit_hspu: stills_deficit_hspu,
  diamond_pushup: stills_diamond_pushup,
  diaphragmatic_breathing: stills_diaphragmatic_breathing,
  dip_station_knee_raise: stills_dip_station_knee_raise,
  donkey_calf_raise: stills_donkey_calf_raise,
  door_towel_row: stills_door_towel_row,
  doorway_chest_stretch: stills_doorway_chest_stretch,
  double_under: stills_double_under,
  dragon_flag: stills_dragon_flag,
  dragon_flag_negative: stills_dragon_flag_negative,
  drop_snatch: stills_drop_snatch,
  eccentric_heel_drop: stills_eccentric_heel_drop,
  eccentric_wrist_extension: stills_eccentric_wrist_extension,
  eccentric_wrist_flexion: stills_eccentric_wrist_flexion,
  elbow_bend_straighten: stills_elbow_bend_straighten,
  elbow_crook_carry: stills_elbow_crook_carry,
  elevated_pike_pushup: stills_elevated_pike_pushup,
  elliptical: stills_elliptical,
  face_pull: stills_face_pull,
  farmer_carry: stills_farmer_carry,
  farmer_hold: stills_farmer_hold,
  feet_elevated_inverted_row: stills_feet_elevated_inverted_row,
  feet_up_bench: stills_feet_up_bench,
  figure_four_stretch: stills_figure_four_stretch,
  finger_band_spread: stills_finger_band_spread,
  finger_wall_walk: stills_finger_wall_walk,
  flexed_arm_hang: stills_flexed_arm_hang,
  flutter_kick: stills_flutter_kick,
  foot_supported_l_sit: stills_foot_supported_l_sit,
  forearm_flexor_stretch: stills_forearm_flexor_stretch,
  forearm_rotation: stills_forearm_rotation,
  frame_carry: stills_frame_carry,
  freestanding_handstand: stills_freestanding_handstand,
  freestanding_hspu: stills_freestanding_hspu,
  frog_stand: stills_frog_stand,
  front_lever: stills_front_lever,
  front_rack_lunge: stills_front_rack_lunge,
  german_hang: stills_german_hang,
  ghd_hip_extension: stills_ghd_hip_extension,
  ghd_situp: stills_ghd_situp,
  glute_ham_raise: stills_glute_ham_raise,
  goblet_squat: stills_goblet_squat,
  grip_squeeze: stills_grip_squeeze,
  half_layout_front_lever: stills_half_layout_front_lever,
  hamstring_heel_dig: stills_hamstring_heel_dig,
  hand_on_head_rest: stills_hand_on_head_rest,
  hand_release_pushup: stills_hand_release_pushup,
  handstand_pushup: stills_handstand_pushup,
  handstand_walk: stills_handstand_walk,
  hang_clean: stills_hang_clean,
  hang_power_clean: stills_hang_power_clean,
  hang_power_snatch: stills_hang_power_snatch,
  hang_snatch: stills_hang_snatch,
  hanging_knee_raise: stills_hanging_knee_raise,
  hanging_leg_raise: stills_hanging_leg_raise,
  head_lift_brace: stills_head_lift_brace,
  heel_slide: stills_heel_slide,
  heel_to_toe_walk: stills_heel_to_toe_walk,
  heel_toe_walk: stills_heel_toe_walk,
  heel_touch: stills_heel_touch,
  high_row: stills_high_row,
  hip_90_90_switch: stills_hip_90_90_switch,
  hip_hike: stills_hip_hike,
  hip_hinge_dowel: stills_hip_hinge_dowel,
  hollow_hold: stills_hollow_hold,
  hollow_rock: stills_hollow_rock,
  horizontal_leg_press: stills_horizontal_leg_press,
  human_flag: stills_human_flag,
  human_flag_negative: stills_human_flag_negative,
  inchworm: stills_inchworm,
  incline_machine_press: stills_incline_machine_press,
  incline_pushup: stills_incline_pushup,
  isometric_shoulder_external_rotation: stills_isometric_shoulder_external_rotation,
  isometric_wrist_extension: stills_isometric_wrist_extension,
  isometric_wrist_flexion: stills_isometric_wrist_flexion,
  jaw_controlled_opening: stills_jaw_controlled_opening,
  jaw_resisted_opening: stills_jaw_resisted_opening,
  jaw_rest_position: stills_jaw_rest_position,
  jaw_side_glide: stills_jaw_side_glide,
  jump_rope: stills_jump_rope,
  jump_squat: stills_jump_squat,
  jumping_jack: stills_jumping_jack,
  jumping_lunge: stills_jumping_lunge,
  jumping_muscle_up: stills_jumping_muscle_up,
  jumping_pullup: stills_jumping_pullup,
  keg_carry: stills_keg_carry,
  kettlebell_swing: stills_kettlebell_swing,
  kipping_hspu: stills_kipping_hspu,
  kipping_pullup: stills_kipping_pullup,
  knee_pushup: stills_knee_pushup,
  knee_to_chest: stills_knee_to_chest,
  knee_to_wall_ankle_rock: stills_knee_to_wall_ankle_rock,
  kneeling_adductor_rock_back: stills_kneeling_adductor_rock_back,
  kneeling_hip_flexor_stretch: stills_kneeling_hip_flexor_stretch,
  kneeling_shin_stretch: stills_kneeling_shin_stretch,
  knees_to_elbows: stills_knees_to_elbows,
  l_sit: stills_l_sit,
  l_sit_pullup: stills_l_sit_pullup,
  lateral_lunge_shift: stills_lateral_lunge_shift,
  lateral_step_down: stills_lateral_step_down,
  leg_swing_front_back: stills_leg_swing_front_back,
  leg_swing_side: stills_leg_swing_side,
  legless_rope_climb: stills_legless_rope_climb,
  levator_scapulae_stretch: stills_levator_scapulae_stretch,
  log_press: stills_log_press,
  long_lever_bridge_hold: stills_long_lever_bridge_hold,
  low_high_cable_fly: stills_low_high_cable_fly,
  low_row: stills_low_row,
  lying_spinal_twist: stills_lying_spinal_twist,
  machine_ab_crunch: stills_machine_ab_crunch,
  machine_back_extension: stills_machine_back_extension,
  machine_glute_kickback: stills_machine_glute_kickback,
  machine_hip_thrust: stills_machine_hip_thrust,
  machine_lateral_raise: stills_machine_lateral_raise,
  machine_shoulder_press: stills_machine_shoulder_press,
  man_maker: stills_man_maker,
  march_in_place: stills_march_in_place,
  med_ball_clean: stills_med_ball_clean,
  median_nerve_slider: stills_median_nerve_slider,
  mirror_posture_reset: stills_mirror_posture_reset,
  modified_curl_up: stills_modified_curl_up,
  mountain_climber: stills_mountain_climber,
  muscle_snatch: stills_muscle_snatch,
  muscle_up: stills_muscle_up,
  neck_rotation_range: stills_neck_rotation_range,
  neck_side_stretch: stills_neck_side_stretch,
  negative_dip: stills_negative_dip,
  negative_muscle_up: stills_negative_muscle_up,
  negative_pullup: stills_negative_pullup,
  ninety_ninety_hip_lift: stills_ninety_ninety_hip_lift,
  nordic_curl: stills_nordic_curl,
  nordic_negative: stills_nordic_negative,
  oblique_crunch: stills_oblique_crunch,
  one_arm_negative_chinup: stills_one_arm_negative_chinup,
  one_arm_pullup: stills_one_arm_pullup,
  one_arm_pushup: stills_one_arm_pushup,
  one_leg_front_lever: stills_one_leg_front_lever,
  one_leg_l_sit: stills_one_leg_l_sit,
  outdoor_run: stills_outdoor_run,
  overhead_triceps_stretch: stills_overhead_triceps_stretch,
  overhead_walking_lunge: stills_overhead_walking_lunge,
  palms_together_stretch: stills_palms_together_stretch,
  parallel_bar_support_hold: stills_parallel_bar_support_hold,
  pec_deck_fly: stills_pec_deck_fly,
  pelvic_tilt: stills_pelvic_tilt,
  pendulum_squat: stills_pendulum_squat,
  pendulum_swing: stills_pendulum_swing,
  pf_knack: stills_pf_knack,
  pf_long_hold: stills_pf_long_hold,
  pf_quick_flicks: stills_pf_quick_flicks,
  pike_pushup: stills_pike_pushup,
  pin_start_squat: stills_pin_start_squat,
  pistol_squat: stills_pistol_squat,
  planche: stills_planche,
  planche_lean: stills_planche_lean,
  plank: stills_plank,
  plantar_fascia_stretch: stills_plantar_fascia_stretch,
  plate_ground_to_overhead: stills_plate_ground_to_overhead,
  plate_pulldown: stills_plate_pulldown,
  plate_row: stills_plate_row,
  plate_shoulder_press: stills_plate_shoulder_press,
  power_snatch: stills_power_snatch,
  prone_cobra_lift: stills_prone_cobra_lift,
  prone_lying: stills_prone_lying,
  prone_on_elbows: stills_prone_on_elbows,
  prone_press_up: stills_prone_press_up,
  prone_t_raise: stills_prone_t_raise,
  prone_y_raise: stills_prone_y_raise,
  pseudo_planche_pushup: stills_pseudo_planche_pushup,
  push_jerk: stills_push_jerk,
  quad_set: stills_quad_set,
  quadruped_scapular_push: stills_quadruped_scapular_push,
  quadruped_thoracic_rotation: stills_quadruped_thoracic_rotation,
  radial_deviation_lift: stills_radial_deviation_lift,
  rear_delt_fly: stills_rear_delt_fly,
  reverse_crunch: stills_reverse_crunch,
  reverse_curl: stills_reverse_curl,
  reverse_hyperextension: stills_reverse_hyperextension,
  reverse_lunge: stills_reverse_lunge,
  reverse_lunge_overhead_reach: stills_reverse_lunge_overhead_reach,
  reverse_pec_deck_fly: stills_reverse_pec_deck_fly,
  reverse_wrist_curl: stills_reverse_wrist_curl,
  ring_dip: stills_ring_dip,
  ring_dip_rto: stills_ring_dip_rto,
  ring_muscle_up: stills_ring_muscle_up,
  ring_pushup: stills_ring_pushup,
  ring_row: stills_ring_row,
  rotating_db_press: stills_rotating_db_press,
  row_machine: stills_row_machine,
  rowing_cardio: stills_rowing_cardio,
  russian_twist: stills_russian_twist,
  safety_bar_squat: stills_safety_bar_squat,
  sandbag_carry: stills_sandbag_carry,
  sandbag_clean: stills_sandbag_clean,
  sandbag_over_shoulder: stills_sandbag_over_shoulder,
  scapular_pullup: stills_scapular_pullup,
  scapular_squeeze: stills_scapular_squeeze,
  sciatic_nerve_slider: stills_sciatic_nerve_slider,
  seated_ankle_circles: stills_seated_ankle_circles,
  seated_flexion_stretch: stills_seated_flexion_stretch,
  seated_hamstring_stretch: stills_seated_hamstring_stretch,
  seated_knee_extension: stills_seated_knee_extension,
  seated_knee_lift: stills_seated_knee_lift,
  seated_pelvic_rock: stills_seated_pelvic_rock,
  seated_thoracic_extension: stills_seated_thoracic_extension,
  short_foot: stills_short_foot,
  shoulder_cars: stills_shoulder_cars,
  shrimp_squat: stills_shrimp_squat,
  shuttle_run: stills_shuttle_run,
  side_lunge: stills_side_lunge,
  side_lying_adduction: stills_side_lying_adduction,
  side_lying_hip_abduction: stills_side_lying_hip_abduction,
  side_plank_knees: stills_side_plank_knees,
  sidelying_external_rotation: stills_sidelying_external_rotation,
  single_arm_kb_swing: stills_single_arm_kb_swing,
  single_leg_balance: stills_single_leg_balance,
  single_leg_balance_eyes_closed: stills_single_leg_balance_eyes_closed,
  single_leg_calf_raise: stills_single_leg_calf_raise,
  single_leg_calf_raise_balance: stills_single_leg_calf_raise_balance,
  single_leg_glute_bridge: stills_single_leg_glute_bridge,
  single_leg_rdl: stills_single_leg_rdl,
  single_leg_rdl_reach: stills_single_leg_rdl_reach,
  single_leg_stance_reach: stills_single_leg_stance_reach,
  sit_to_stand: stills_sit_to_stand,
  sit_up: stills_sit_up,
  skin_the_cat: stills_skin_the_cat,
  sled_pull: stills_sled_pull,
  slider_hamstring_curl: stills_slider_hamstring_curl,
  smith_shoulder_press: stills_smith_shoulder_press,
  snatch_balance: stills_snatch_balance,
  snatch_grip_deadlift: stills_snatch_grip_deadlift,
  snatch_grip_push_press: stills_snatch_grip_push_press,
  snatch_high_pull: stills_snatch_high_pull,
  split_jerk: stills_split_jerk,
  split_squat: stills_split_squat,
  sprint: stills_sprint,
  squat_bottom_press: stills_squat_bottom_press,
  squat_clean_thruster: stills_squat_clean_thruster,
  squat_to_stand: stills_squat_to_stand,
  ssb_good_morning: stills_ssb_good_morning,
  stair_climber_cardio: stills_stair_climber_cardio,
  standing_back_extension: stills_standing_back_extension,
  standing_hip_abduction_supported: stills_standing_hip_abduction_supported,
  standing_hip_cars: stills_standing_hip_cars,
  standing_hip_circle: stills_standing_hip_circle,
  standing_quad_stretch: stills_standing_quad_stretch,
  standing_side_bend: stills_standing_side_bend,
  standing_trunk_rotation: stills_standing_trunk_rotation,
  standing_wall_pelvic_tilt: stills_standing_wall_pelvic_tilt,
  star_reach_balance: stills_star_reach_balance,
  step_up: stills_step_up,
  stork_stand: stills_stork_stand,
  straddle_back_lever: stills_straddle_back_lever,
  straddle_front_lever: stills_straddle_front_lever,
  straddle_human_flag: stills_straddle_human_flag,
  straddle_planche: stills_straddle_planche,
  straddle_v_sit: stills_straddle_v_sit,
  straight_bar_dip: stills_straight_bar_dip,
  straight_leg_raise: stills_straight_leg_raise,
  suitcase_carry: stills_suitcase_carry,
  sumo_deadlift: stills_sumo_deadlift,
  sumo_deadlift_high_pull: stills_sumo_deadlift_high_pull,
  supine_chin_tuck_lift: stills_supine_chin_tuck_lift,
  supine_knee_rock: stills_supine_knee_rock,
  supine_march: stills_supine_march,
  supine_serratus_punch: stills_supine_serratus_punch,
  supported_deep_squat_hold: stills_supported_deep_squat_hold,
  supported_machine_row: stills_supported_machine_row,
  table_inverted_row: stills_table_inverted_row,
  table_slide: stills_table_slide,
  tall_clean: stills_tall_clean,
  tandem_stance: stills_tandem_stance,
  tendon_glides: stills_tendon_glides,
  thoracic_open_book: stills_thoracic_open_book,
  thread_the_needle: stills_thread_the_needle,
  thumb_opposition: stills_thumb_opposition,
  toes_to_bar: stills_toes_to_bar,
  towel_hamstring_slide: stills_towel_hamstring_slide,
  towel_roll_chest_opener: stills_towel_roll_chest_opener,
  towel_scrunch: stills_towel_scrunch,
  towel_shoulder_stretch: stills_towel_shoulder_stretch,
  trap_bar_deadlift: stills_trap_bar_deadlift,
  treadmill_run: stills_treadmill_run,
  treadmill_walk: stills_treadmill_walk,
  tuck_back_lever: stills_tuck_back_lever,
  tuck_dragon_flag: stills_tuck_dragon_flag,
  tuck_front_lever: stills_tuck_front_lever,
  tuck_front_lever_row: stills_tuck_front_lever_row,
  tuck_human_flag: stills_tuck_human_flag,
  tuck_jump: stills_tuck_jump,
  tuck_l_sit: stills_tuck_l_sit,
  tuck_planche: stills_tuck_planche,
  tuck_v_sit: stills_tuck_v_sit,
  v_sit: stills_v_sit,
  v_squat: stills_v_squat,
  v_up: stills_v_up,
  vertical_flag: stills_vertical_flag,
  vertical_leg_press: stills_vertical_leg_press,
  viking_press: stills_viking_press,
  walking: stills_walking,
  walking_knee_hug: stills_walking_knee_hug,
  wall_angel: stills_wall_angel,
  wall_biceps_stretch: stills_wall_biceps_stretch,
  wall_calf_stretch: stills_wall_calf_stretch,
  wall_hspu_negative: stills_wall_hspu_negative,
  wall_plank: stills_wall_plank,
  wall_posture_check: stills_wall_posture_check,
  wall_pushup: stills_wall_pushup,
  wall_pushup_plus: stills_wall_pushup_plus,
  wall_sit: stills_wall_sit,
  wall_slide: stills_wall_slide,
  wall_tibialis_raise: stills_wall_tibialis_raise,
  wall_walk: stills_wall_walk,
  wall_wrist_press: stills_wall_wrist_press,
  weighted_dip: stills_weighted_dip,
  weighted_pullup: stills_weighted_pullup,
  wger_1080: stills_wger_1080,
  wger_1091: stills_wger_1091,
  wger_1100: stills_wger_1100,
  wger_1248: stills_wger_1248,
  wger_1373: stills_wger_1373,
  wger_1390: stills_wger_1390,
  wger_1438: stills_wger_1438,
  wger_1446: stills_wger_1446,
  wger_1447: stills_wger_1447,
  wger_1462: stills_wger_1462,
  wger_1523: stills_wger_1523,
  wger_1525: stills_wger_1525,
  wger_1554: stills_wger_1554,
  wger_1574: stills_wger_1574,
  wger_1607: stills_wger_1607,
  wger_1732: stills_wger_1732,
  wger_1743: stills_wger_1743,
  wger_1855: stills_wger_1855,
  wger_1858: stills_wger_1858,
  wger_2531: stills_wger_2531,
  wger_478: stills_wger_478,
  wger_490: stills_wger_490,
  wger_500: stills_wger_500,
  wger_57: stills_wger_57,
  wger_650: stills_wger_650,
  wger_683: stills_wger_683,
  wger_909: stills_wger_909,
  wger_980: stills_wger_980,
  wger_990: stills_wger_990,
  wide_leg_forward_fold: stills_wide_leg_forward_fold,
  worlds_greatest_stretch: stills_worlds_greatest_stretch,
  wrist_circles: stills_wrist_circles,
  wrist_curl: stills_wrist_curl,
  wrist_extensor_stretch: stills_wrist_extensor_stretch,
  wrist_range_flex_ext: stills_wrist_range_flex_ext,
  yoke_carry: stills_yoke_carry,
};
