// Made by scripts/import-drawings.mjs. Do not edit.

import type { LicensedDrawing } from '../licensed-drawing';
import start_0001 from '../../../../assets/licensed/everkinetic_0001_start.webp';
import end_0001 from '../../../../assets/licensed/everkinetic_0001_end.webp';
import small_0001 from '../../../../assets/licensed/everkinetic_0001_small.webp';
import start_0002 from '../../../../assets/licensed/everkinetic_0002_start.webp';
import end_0002 from '../../../../assets/licensed/everkinetic_0002_end.webp';
import small_0002 from '../../../../assets/licensed/everkinetic_0002_small.webp';
import start_0004 from '../../../../assets/licensed/everkinetic_0004_start.webp';
import end_0004 from '../../../../assets/licensed/everkinetic_0004_end.webp';
import small_0004 from '../../../../assets/licensed/everkinetic_0004_small.webp';
import start_0005 from '../../../../assets/licensed/everkinetic_0005_start.webp';
import end_0005 from '../../../../assets/licensed/everkinetic_0005_end.webp';
import small_0005 from '../../../../assets/licensed/everkinetic_0005_small.webp';
import start_0008 from '../../../../assets/licensed/everkinetic_0008_start.webp';
import end_0008 from '../../../../assets/licensed/everkinetic_0008_end.webp';
import small_0008 from '../../../../assets/licensed/everkinetic_0008_small.webp';
import start_0009 from '../../../../assets/licensed/everkinetic_0009_start.webp';
import end_0009 from '../../../../assets/licensed/everkinetic_0009_end.webp';
import small_0009 from '../../../../assets/licensed/everkinetic_0009_small.webp';
import start_0013 from '../../../../assets/licensed/everkinetic_0013_start.webp';
import end_0013 from '../../../../assets/licensed/everkinetic_0013_end.webp';
import small_0013 from '../../../../assets/licensed/everkinetic_0013_small.webp';
import start_0014 from '../../../../assets/licensed/everkinetic_0014_start.webp';
import end_0014 from '../../../../assets/licensed/everkinetic_0014_end.webp';
import small_0014 from '../../../../assets/licensed/everkinetic_0014_small.webp';
import start_0015 from '../../../../assets/licensed/everkinetic_0015_start.webp';
import end_0015 from '../../../../assets/licensed/everkinetic_0015_end.webp';
import small_0015 from '../../../../assets/licensed/everkinetic_0015_small.webp';
import start_0016 from '../../../../assets/licensed/everkinetic_0016_start.webp';
import end_0016 from '../../../../assets/licensed/everkinetic_0016_end.webp';
import small_0016 from '../../../../assets/licensed/everkinetic_0016_small.webp';
import start_0017 from '../../../../assets/licensed/everkinetic_0017_start.webp';
import end_0017 from '../../../../assets/licensed/everkinetic_0017_end.webp';
import small_0017 from '../../../../assets/licensed/everkinetic_0017_small.webp';
import start_0018 from '../../../../assets/licensed/everkinetic_0018_start.webp';
import end_0018 from '../../../../assets/licensed/everkinetic_0018_end.webp';
import small_0018 from '../../../../assets/licensed/everkinetic_0018_small.webp';
import start_0019 from '../../../../assets/licensed/everkinetic_0019_start.webp';
import end_0019 from '../../../../assets/licensed/everkinetic_0019_end.webp';
import small_0019 from '../../../../assets/licensed/everkinetic_0019_small.webp';
import start_0020 from '../../../../assets/licensed/everkinetic_0020_start.webp';
import end_0020 from '../../../../assets/licensed/everkinetic_0020_end.webp';
import small_0020 from '../../../../assets/licensed/everkinetic_0020_small.webp';
import start_0021 from '../../../../assets/licensed/everkinetic_0021_start.webp';
import end_0021 from '../../../../assets/licensed/everkinetic_0021_end.webp';
import small_0021 from '../../../../assets/licensed/everkinetic_0021_small.webp';
import start_0022 from '../../../../assets/licensed/everkinetic_0022_start.webp';
import end_0022 from '../../../../assets/licensed/everkinetic_0022_end.webp';
import small_0022 from '../../../../assets/licensed/everkinetic_0022_small.webp';
import start_0023 from '../../../../assets/licensed/everkinetic_0023_start.webp';
import end_0023 from '../../../../assets/licensed/everkinetic_0023_end.webp';
import small_0023 from '../../../../assets/licensed/everkinetic_0023_small.webp';
import start_0024 from '../../../../assets/licensed/everkinetic_0024_start.webp';
import end_0024 from '../../../../assets/licensed/everkinetic_0024_end.webp';
import small_0024 from '../../../../assets/licensed/everkinetic_0024_small.webp';
import start_0025 from '../../../../assets/licensed/everkinetic_0025_start.webp';
import end_0025 from '../../../../assets/licensed/everkinetic_0025_end.webp';
import small_0025 from '../../../../assets/licensed/everkinetic_0025_small.webp';
import start_0026 from '../../../../assets/licensed/everkinetic_0026_start.webp';
import end_0026 from '../../../../assets/licensed/everkinetic_0026_end.webp';
import small_0026 from '../../../../assets/licensed/everkinetic_0026_small.webp';
import start_0027 from '../../../../assets/licensed/everkinetic_0027_start.webp';
import end_0027 from '../../../../assets/licensed/everkinetic_0027_end.webp';
import small_0027 from '../../../../assets/licensed/everkinetic_0027_small.webp';
import start_0028 from '../../../../assets/licensed/everkinetic_0028_start.webp';
import end_0028 from '../../../../assets/licensed/everkinetic_0028_end.webp';
import small_0028 from '../../../../assets/licensed/everkinetic_0028_small.webp';
import start_0029 from '../../../../assets/licensed/everkinetic_0029_start.webp';
import end_0029 from '../../../../assets/licensed/everkinetic_0029_end.webp';
import small_0029 from '../../../../assets/licensed/everkinetic_0029_small.webp';
import start_0030 from '../../../../assets/licensed/everkinetic_0030_start.webp';
import end_0030 from '../../../../assets/licensed/everkinetic_0030_end.webp';
import small_0030 from '../../../../assets/licensed/everkinetic_0030_small.webp';
import start_0031 from '../../../../assets/licensed/everkinetic_0031_start.webp';
import end_0031 from '../../../../assets/licensed/everkinetic_0031_end.webp';
import small_0031 from '../../../../assets/licensed/everkinetic_0031_small.webp';
import start_0032 from '../../../../assets/licensed/everkinetic_0032_start.webp';
import end_0032 from '../../../../assets/licensed/everkinetic_0032_end.webp';
import small_0032 from '../../../../assets/licensed/everkinetic_0032_small.webp';
import start_0033 from '../../../../assets/licensed/everkinetic_0033_start.webp';
import end_0033 from '../../../../assets/licensed/everkinetic_0033_end.webp';
import small_0033 from '../../../../assets/licensed/everkinetic_0033_small.webp';
import start_0034 from '../../../../assets/licensed/everkinetic_0034_start.webp';
import end_0034 from '../../../../assets/licensed/everkinetic_0034_end.webp';
import small_0034 from '../../../../assets/licensed/everkinetic_0034_small.webp';
import start_0035 from '../../../../assets/licensed/everkinetic_0035_start.webp';
import end_0035 from '../../../../assets/licensed/everkinetic_0035_end.webp';
import small_0035 from '../../../../assets/licensed/everkinetic_0035_small.webp';
import start_0037 from '../../../../assets/licensed/everkinetic_0037_start.webp';
import end_0037 from '../../../../assets/licensed/everkinetic_0037_end.webp';
import small_0037 from '../../../../assets/licensed/everkinetic_0037_small.webp';
import start_0038 from '../../../../assets/licensed/everkinetic_0038_start.webp';
import end_0038 from '../../../../assets/licensed/everkinetic_0038_end.webp';
import small_0038 from '../../../../assets/licensed/everkinetic_0038_small.webp';
import start_0039 from '../../../../assets/licensed/everkinetic_0039_start.webp';
import end_0039 from '../../../../assets/licensed/everkinetic_0039_end.webp';
import small_0039 from '../../../../assets/licensed/everkinetic_0039_small.webp';
import start_0041 from '../../../../assets/licensed/everkinetic_0041_start.webp';
import end_0041 from '../../../../assets/licensed/everkinetic_0041_end.webp';
import small_0041 from '../../../../assets/licensed/everkinetic_0041_small.webp';
import start_0042 from '../../../../assets/licensed/everkinetic_0042_start.webp';
import end_0042 from '../../../../assets/licensed/everkinetic_0042_end.webp';
import small_0042 from '../../../../assets/licensed/everkinetic_0042_small.webp';
import start_0043 from '../../../../assets/licensed/everkinetic_0043_start.webp';
import end_0043 from '../../../../assets/licensed/everkinetic_0043_end.webp';
import small_0043 from '../../../../assets/licensed/everkinetic_0043_small.webp';
import start_0044 from '../../../../assets/licensed/everkinetic_0044_start.webp';
import end_0044 from '../../../../assets/licensed/everkinetic_0044_end.webp';
import small_0044 from '../../../../assets/licensed/everkinetic_0044_small.webp';
import start_0045 from '../../../../assets/licensed/everkinetic_0045_start.webp';
import end_0045 from '../../../../assets/licensed/everkinetic_0045_end.webp';
import small_0045 from '../../../../assets/licensed/everkinetic_0045_small.webp';
import start_0046 from '../../../../assets/licensed/everkinetic_0046_start.webp';
import end_0046 from '../../../../assets/licensed/everkinetic_0046_end.webp';
import small_0046 from '../../../../assets/licensed/everkinetic_0046_small.webp';
import start_0048 from '../../../../assets/licensed/everkinetic_0048_start.webp';
import end_0048 from '../../../../assets/licensed/everkinetic_0048_end.webp';
import small_0048 from '../../../../assets/licensed/everkinetic_0048_small.webp';
import start_0049 from '../../../../assets/licensed/everkinetic_0049_start.webp';
import end_0049 from '../../../../assets/licensed/everkinetic_0049_end.webp';
import small_0049 from '../../../../assets/licensed/everkinetic_0049_small.webp';
import start_0050 from '../../../../assets/licensed/everkinetic_0050_start.webp';
import end_0050 from '../../../../assets/licensed/everkinetic_0050_end.webp';
import small_0050 from '../../../../assets/licensed/everkinetic_0050_small.webp';
import start_0051 from '../../../../assets/licensed/everkinetic_0051_start.webp';
import end_0051 from '../../../../assets/licensed/everkinetic_0051_end.webp';
import small_0051 from '../../../../assets/licensed/everkinetic_0051_small.webp';
import start_0052 from '../../../../assets/licensed/everkinetic_0052_start.webp';
import end_0052 from '../../../../assets/licensed/everkinetic_0052_end.webp';
import small_0052 from '../../../../assets/licensed/everkinetic_0052_small.webp';
import start_0053 from '../../../../assets/licensed/everkinetic_0053_start.webp';
import end_0053 from '../../../../assets/licensed/everkinetic_0053_end.webp';
import small_0053 from '../../../../assets/licensed/everkinetic_0053_small.webp';
import start_0054 from '../../../../assets/licensed/everkinetic_0054_start.webp';
import end_0054 from '../../../../assets/licensed/everkinetic_0054_end.webp';
import small_0054 from '../../../../assets/licensed/everkinetic_0054_small.webp';
import start_0055 from '../../../../assets/licensed/everkinetic_0055_start.webp';
import end_0055 from '../../../../assets/licensed/everkinetic_0055_end.webp';
import small_0055 from '../../../../assets/licensed/everkinetic_0055_small.webp';
import start_0056 from '../../../../assets/licensed/everkinetic_0056_start.webp';
import end_0056 from '../../../../assets/licensed/everkinetic_0056_end.webp';
import small_0056 from '../../../../assets/licensed/everkinetic_0056_small.webp';
import start_0057 from '../../../../assets/licensed/everkinetic_0057_start.webp';
import end_0057 from '../../../../assets/licensed/everkinetic_0057_end.webp';
import small_0057 from '../../../../assets/licensed/everkinetic_0057_small.webp';
import start_0058 from '../../../../assets/licensed/everkinetic_0058_start.webp';
import end_0058 from '../../../../assets/licensed/everkinetic_0058_end.webp';
import small_0058 from '../../../../assets/licensed/everkinetic_0058_small.webp';
import start_0059 from '../../../../assets/licensed/everkinetic_0059_start.webp';
import end_0059 from '../../../../assets/licensed/everkinetic_0059_end.webp';
import small_0059 from '../../../../assets/licensed/everkinetic_0059_small.webp';
import start_0060 from '../../../../assets/licensed/everkinetic_0060_start.webp';
import end_0060 from '../../../../assets/licensed/everkinetic_0060_end.webp';
import small_0060 from '../../../../assets/licensed/everkinetic_0060_small.webp';
import start_0061 from '../../../../assets/licensed/everkinetic_0061_start.webp';
import end_0061 from '../../../../assets/licensed/everkinetic_0061_end.webp';
import small_0061 from '../../../../assets/licensed/everkinetic_0061_small.webp';
import start_0062 from '../../../../assets/licensed/everkinetic_0062_start.webp';
import end_0062 from '../../../../assets/licensed/everkinetic_0062_end.webp';
import small_0062 from '../../../../assets/licensed/everkinetic_0062_small.webp';
import start_0063 from '../../../../assets/licensed/everkinetic_0063_start.webp';
import end_0063 from '../../../../assets/licensed/everkinetic_0063_end.webp';
import small_0063 from '../../../../assets/licensed/everkinetic_0063_small.webp';
import start_0064 from '../../../../assets/licensed/everkinetic_0064_start.webp';
import end_0064 from '../../../../assets/licensed/everkinetic_0064_end.webp';
import small_0064 from '../../../../assets/licensed/everkinetic_0064_small.webp';
import start_0066 from '../../../../assets/licensed/everkinetic_0066_start.webp';
import end_0066 from '../../../../assets/licensed/everkinetic_0066_end.webp';
import small_0066 from '../../../../assets/licensed/everkinetic_0066_small.webp';
import start_0067 from '../../../../assets/licensed/everkinetic_0067_start.webp';
import end_0067 from '../../../../assets/licensed/everkinetic_0067_end.webp';
import small_0067 from '../../../../assets/licensed/everkinetic_0067_small.webp';
import start_0068 from '../../../../assets/licensed/everkinetic_0068_start.webp';
import end_0068 from '../../../../assets/licensed/everkinetic_0068_end.webp';
import small_0068 from '../../../../assets/licensed/everkinetic_0068_small.webp';
import start_0069 from '../../../../assets/licensed/everkinetic_0069_start.webp';
import end_0069 from '../../../../assets/licensed/everkinetic_0069_end.webp';
import small_0069 from '../../../../assets/licensed/everkinetic_0069_small.webp';
import start_0070 from '../../../../assets/licensed/everkinetic_0070_start.webp';
import end_0070 from '../../../../assets/licensed/everkinetic_0070_end.webp';
import small_0070 from '../../../../assets/licensed/everkinetic_0070_small.webp';
import start_0071 from '../../../../assets/licensed/everkinetic_0071_start.webp';
import end_0071 from '../../../../assets/licensed/everkinetic_0071_end.webp';
import small_0071 from '../../../../assets/licensed/everkinetic_0071_small.webp';
import start_0072 from '../../../../assets/licensed/everkinetic_0072_start.webp';
import end_0072 from '../../../../assets/licensed/everkinetic_0072_end.webp';
import small_0072 from '../../../../assets/licensed/everkinetic_0072_small.webp';
import start_0075 from '../../../../assets/licensed/everkinetic_0075_start.webp';
import end_0075 from '../../../../assets/licensed/everkinetic_0075_end.webp';
import small_0075 from '../../../../assets/licensed/everkinetic_0075_small.webp';
import start_0076 from '../../../../assets/licensed/everkinetic_0076_start.webp';
import end_0076 from '../../../../assets/licensed/everkinetic_0076_end.webp';
import small_0076 from '../../../../assets/licensed/everkinetic_0076_small.webp';
import start_0077 from '../../../../assets/licensed/everkinetic_0077_start.webp';
import end_0077 from '../../../../assets/licensed/everkinetic_0077_end.webp';
import small_0077 from '../../../../assets/licensed/everkinetic_0077_small.webp';
import start_0078 from '../../../../assets/licensed/everkinetic_0078_start.webp';
import end_0078 from '../../../../assets/licensed/everkinetic_0078_end.webp';
import small_0078 from '../../../../assets/licensed/everkinetic_0078_small.webp';
import start_0079 from '../../../../assets/licensed/everkinetic_0079_start.webp';
import end_0079 from '../../../../assets/licensed/everkinetic_0079_end.webp';
import small_0079 from '../../../../assets/licensed/everkinetic_0079_small.webp';
import start_0080 from '../../../../assets/licensed/everkinetic_0080_start.webp';
import end_0080 from '../../../../assets/licensed/everkinetic_0080_end.webp';
import small_0080 from '../../../../assets/licensed/everkinetic_0080_small.webp';
import start_0081 from '../../../../assets/licensed/everkinetic_0081_start.webp';
import end_0081 from '../../../../assets/licensed/everkinetic_0081_end.webp';
import small_0081 from '../../../../assets/licensed/everkinetic_0081_small.webp';
import start_0082 from '../../../../assets/licensed/everkinetic_0082_start.webp';
import end_0082 from '../../../../assets/licensed/everkinetic_0082_end.webp';
import small_0082 from '../../../../assets/licensed/everkinetic_0082_small.webp';
import start_0083 from '../../../../assets/licensed/everkinetic_0083_start.webp';
import end_0083 from '../../../../assets/licensed/everkinetic_0083_end.webp';
import small_0083 from '../../../../assets/licensed/everkinetic_0083_small.webp';
import start_0085 from '../../../../assets/licensed/everkinetic_0085_start.webp';
import end_0085 from '../../../../assets/licensed/everkinetic_0085_end.webp';
import small_0085 from '../../../../assets/licensed/everkinetic_0085_small.webp';
import start_0086 from '../../../../assets/licensed/everkinetic_0086_start.webp';
import end_0086 from '../../../../assets/licensed/everkinetic_0086_end.webp';
import small_0086 from '../../../../assets/licensed/everkinetic_0086_small.webp';
import start_0087 from '../../../../assets/licensed/everkinetic_0087_start.webp';
import end_0087 from '../../../../assets/licensed/everkinetic_0087_end.webp';
import small_0087 from '../../../../assets/licensed/everkinetic_0087_small.webp';
import start_0090 from '../../../../assets/licensed/everkinetic_0090_start.webp';
import end_0090 from '../../../../assets/licensed/everkinetic_0090_end.webp';
import small_0090 from '../../../../assets/licensed/everkinetic_0090_small.webp';
import start_0091 from '../../../../assets/licensed/everkinetic_0091_start.webp';
import end_0091 from '../../../../assets/licensed/everkinetic_0091_end.webp';
import small_0091 from '../../../../assets/licensed/everkinetic_0091_small.webp';
import start_0092 from '../../../../assets/licensed/everkinetic_0092_start.webp';
import end_0092 from '../../../../assets/licensed/everkinetic_0092_end.webp';
import small_0092 from '../../../../assets/licensed/everkinetic_0092_small.webp';
import start_0093 from '../../../../assets/licensed/everkinetic_0093_start.webp';
import end_0093 from '../../../../assets/licensed/everkinetic_0093_end.webp';
import small_0093 from '../../../../assets/licensed/everkinetic_0093_small.webp';
import start_0094 from '../../../../assets/licensed/everkinetic_0094_start.webp';
import end_0094 from '../../../../assets/licensed/everkinetic_0094_end.webp';
import small_0094 from '../../../../assets/licensed/everkinetic_0094_small.webp';
import start_0095 from '../../../../assets/licensed/everkinetic_0095_start.webp';
import end_0095 from '../../../../assets/licensed/everkinetic_0095_end.webp';
import small_0095 from '../../../../assets/licensed/everkinetic_0095_small.webp';
import start_0096 from '../../../../assets/licensed/everkinetic_0096_start.webp';
import end_0096 from '../../../../assets/licensed/everkinetic_0096_end.webp';
import small_0096 from '../../../../assets/licensed/everkinetic_0096_small.webp';
import start_0098 from '../../../../assets/licensed/everkinetic_0098_start.webp';
import end_0098 from '../../../../assets/licensed/everkinetic_0098_end.webp';
import small_0098 from '../../../../assets/licensed/everkinetic_0098_small.webp';
import start_0099 from '../../../../assets/licensed/everkinetic_0099_start.webp';
import end_0099 from '../../../../assets/licensed/everkinetic_0099_end.webp';
import small_0099 from '../../../../assets/licensed/everkinetic_0099_small.webp';
import start_0100 from '../../../../assets/licensed/everkinetic_0100_start.webp';
import end_0100 from '../../../../assets/licensed/everkinetic_0100_end.webp';
import small_0100 from '../../../../assets/licensed/everkinetic_0100_small.webp';
import start_0101 from '../../../../assets/licensed/everkinetic_0101_start.webp';
import end_0101 from '../../../../assets/licensed/everkinetic_0101_end.webp';
import small_0101 from '../../../../assets/licensed/everkinetic_0101_small.webp';
import start_0102 from '../../../../assets/licensed/everkinetic_0102_start.webp';
import end_0102 from '../../../../assets/licensed/everkinetic_0102_end.webp';
import small_0102 from '../../../../assets/licensed/everkinetic_0102_small.webp';
import start_0103 from '../../../../assets/licensed/everkinetic_0103_start.webp';
import end_0103 from '../../../../assets/licensed/everkinetic_0103_end.webp';
import small_0103 from '../../../../assets/licensed/everkinetic_0103_small.webp';
import start_0104 from '../../../../assets/licensed/everkinetic_0104_start.webp';
import end_0104 from '../../../../assets/licensed/everkinetic_0104_end.webp';
import small_0104 from '../../../../assets/licensed/everkinetic_0104_small.webp';
import start_0105 from '../../../../assets/licensed/everkinetic_0105_start.webp';
import end_0105 from '../../../../assets/licensed/everkinetic_0105_end.webp';
import small_0105 from '../../../../assets/licensed/everkinetic_0105_small.webp';
import start_0107 from '../../../../assets/licensed/everkinetic_0107_start.webp';
import end_0107 from '../../../../assets/licensed/everkinetic_0107_end.webp';
import small_0107 from '../../../../assets/licensed/everkinetic_0107_small.webp';
import start_0109 from '../../../../assets/licensed/everkinetic_0109_start.webp';
import end_0109 from '../../../../assets/licensed/everkinetic_0109_end.webp';
import small_0109 from '../../../../assets/licensed/everkinetic_0109_small.webp';
import start_0111 from '../../../../assets/licensed/everkinetic_0111_start.webp';
import end_0111 from '../../../../assets/licensed/everkinetic_0111_end.webp';
import small_0111 from '../../../../assets/licensed/everkinetic_0111_small.webp';
import start_0112 from '../../../../assets/licensed/everkinetic_0112_start.webp';
import end_0112 from '../../../../assets/licensed/everkinetic_0112_end.webp';
import small_0112 from '../../../../assets/licensed/everkinetic_0112_small.webp';
import start_0113 from '../../../../assets/licensed/everkinetic_0113_start.webp';
import end_0113 from '../../../../assets/licensed/everkinetic_0113_end.webp';
import small_0113 from '../../../../assets/licensed/everkinetic_0113_small.webp';
import start_0114 from '../../../../assets/licensed/everkinetic_0114_start.webp';
import end_0114 from '../../../../assets/licensed/everkinetic_0114_end.webp';
import small_0114 from '../../../../assets/licensed/everkinetic_0114_small.webp';
import start_0115 from '../../../../assets/licensed/everkinetic_0115_start.webp';
import end_0115 from '../../../../assets/licensed/everkinetic_0115_end.webp';
import small_0115 from '../../../../assets/licensed/everkinetic_0115_small.webp';
import start_0117 from '../../../../assets/licensed/everkinetic_0117_start.webp';
import end_0117 from '../../../../assets/licensed/everkinetic_0117_end.webp';
import small_0117 from '../../../../assets/licensed/everkinetic_0117_small.webp';
import start_0118 from '../../../../assets/licensed/everkinetic_0118_start.webp';
import end_0118 from '../../../../assets/licensed/everkinetic_0118_end.webp';
import small_0118 from '../../../../assets/licensed/everkinetic_0118_small.webp';
import start_0119 from '../../../../assets/licensed/everkinetic_0119_start.webp';
import end_0119 from '../../../../assets/licensed/everkinetic_0119_end.webp';
import small_0119 from '../../../../assets/licensed/everkinetic_0119_small.webp';
import start_0120 from '../../../../assets/licensed/everkinetic_0120_start.webp';
import end_0120 from '../../../../assets/licensed/everkinetic_0120_end.webp';
import small_0120 from '../../../../assets/licensed/everkinetic_0120_small.webp';
import start_0122 from '../../../../assets/licensed/everkinetic_0122_start.webp';
import end_0122 from '../../../../assets/licensed/everkinetic_0122_end.webp';
import small_0122 from '../../../../assets/licensed/everkinetic_0122_small.webp';
import start_0123 from '../../../../assets/licensed/everkinetic_0123_start.webp';
import end_0123 from '../../../../assets/licensed/everkinetic_0123_end.webp';
import small_0123 from '../../../../assets/licensed/everkinetic_0123_small.webp';
import start_0124 from '../../../../assets/licensed/everkinetic_0124_start.webp';
import end_0124 from '../../../../assets/licensed/everkinetic_0124_end.webp';
import small_0124 from '../../../../assets/licensed/everkinetic_0124_small.webp';
import start_0125 from '../../../../assets/licensed/everkinetic_0125_start.webp';
import end_0125 from '../../../../assets/licensed/everkinetic_0125_end.webp';
import small_0125 from '../../../../assets/licensed/everkinetic_0125_small.webp';
import start_0127 from '../../../../assets/licensed/everkinetic_0127_start.webp';
import end_0127 from '../../../../assets/licensed/everkinetic_0127_end.webp';
import small_0127 from '../../../../assets/licensed/everkinetic_0127_small.webp';
import start_0128 from '../../../../assets/licensed/everkinetic_0128_start.webp';
import end_0128 from '../../../../assets/licensed/everkinetic_0128_end.webp';
import small_0128 from '../../../../assets/licensed/everkinetic_0128_small.webp';
import start_0129 from '../../../../assets/licensed/everkinetic_0129_start.webp';
import end_0129 from '../../../../assets/licensed/everkinetic_0129_end.webp';
import small_0129 from '../../../../assets/licensed/everkinetic_0129_small.webp';
import start_0130 from '../../../../assets/licensed/everkinetic_0130_start.webp';
import end_0130 from '../../../../assets/licensed/everkinetic_0130_end.webp';
import small_0130 from '../../../../assets/licensed/everkinetic_0130_small.webp';
import start_0131 from '../../../../assets/licensed/everkinetic_0131_start.webp';
import end_0131 from '../../../../assets/licensed/everkinetic_0131_end.webp';
import small_0131 from '../../../../assets/licensed/everkinetic_0131_small.webp';
import start_0132 from '../../../../assets/licensed/everkinetic_0132_start.webp';
import end_0132 from '../../../../assets/licensed/everkinetic_0132_end.webp';
import small_0132 from '../../../../assets/licensed/everkinetic_0132_small.webp';
import start_0133 from '../../../../assets/licensed/everkinetic_0133_start.webp';
import end_0133 from '../../../../assets/licensed/everkinetic_0133_end.webp';
import small_0133 from '../../../../assets/licensed/everkinetic_0133_small.webp';
import start_0134 from '../../../../assets/licensed/everkinetic_0134_start.webp';
import end_0134 from '../../../../assets/licensed/everkinetic_0134_end.webp';
import small_0134 from '../../../../assets/licensed/everkinetic_0134_small.webp';
import start_0135 from '../../../../assets/licensed/everkinetic_0135_start.webp';
import end_0135 from '../../../../assets/licensed/everkinetic_0135_end.webp';
import small_0135 from '../../../../assets/licensed/everkinetic_0135_small.webp';
import start_0136 from '../../../../assets/licensed/everkinetic_0136_start.webp';
import end_0136 from '../../../../assets/licensed/everkinetic_0136_end.webp';
import small_0136 from '../../../../assets/licensed/everkinetic_0136_small.webp';
import start_0137 from '../../../../assets/licensed/everkinetic_0137_start.webp';
import end_0137 from '../../../../assets/licensed/everkinetic_0137_end.webp';
import small_0137 from '../../../../assets/licensed/everkinetic_0137_small.webp';
import start_0138 from '../../../../assets/licensed/everkinetic_0138_start.webp';
import end_0138 from '../../../../assets/licensed/everkinetic_0138_end.webp';
import small_0138 from '../../../../assets/licensed/everkinetic_0138_small.webp';
import start_0139 from '../../../../assets/licensed/everkinetic_0139_start.webp';
import end_0139 from '../../../../assets/licensed/everkinetic_0139_end.webp';
import small_0139 from '../../../../assets/licensed/everkinetic_0139_small.webp';
import start_0140 from '../../../../assets/licensed/everkinetic_0140_start.webp';
import end_0140 from '../../../../assets/licensed/everkinetic_0140_end.webp';
import small_0140 from '../../../../assets/licensed/everkinetic_0140_small.webp';
import start_0141 from '../../../../assets/licensed/everkinetic_0141_start.webp';
import end_0141 from '../../../../assets/licensed/everkinetic_0141_end.webp';
import small_0141 from '../../../../assets/licensed/everkinetic_0141_small.webp';
import start_0142 from '../../../../assets/licensed/everkinetic_0142_start.webp';
import end_0142 from '../../../../assets/licensed/everkinetic_0142_end.webp';
import small_0142 from '../../../../assets/licensed/everkinetic_0142_small.webp';
import start_0143 from '../../../../assets/licensed/everkinetic_0143_start.webp';
import end_0143 from '../../../../assets/licensed/everkinetic_0143_end.webp';
import small_0143 from '../../../../assets/licensed/everkinetic_0143_small.webp';
import start_0144 from '../../../../assets/licensed/everkinetic_0144_start.webp';
import end_0144 from '../../../../assets/licensed/everkinetic_0144_end.webp';
import small_0144 from '../../../../assets/licensed/everkinetic_0144_small.webp';
import start_0145 from '../../../../assets/licensed/everkinetic_0145_start.webp';
import end_0145 from '../../../../assets/licensed/everkinetic_0145_end.webp';
import small_0145 from '../../../../assets/licensed/everkinetic_0145_small.webp';
import start_0146 from '../../../../assets/licensed/everkinetic_0146_start.webp';
import end_0146 from '../../../../assets/licensed/everkinetic_0146_end.webp';
import small_0146 from '../../../../assets/licensed/everkinetic_0146_small.webp';
import start_0147 from '../../../../assets/licensed/everkinetic_0147_start.webp';
import end_0147 from '../../../../assets/licensed/everkinetic_0147_end.webp';
import small_0147 from '../../../../assets/licensed/everkinetic_0147_small.webp';
import start_0148 from '../../../../assets/licensed/everkinetic_0148_start.webp';
import end_0148 from '../../../../assets/licensed/everkinetic_0148_end.webp';
import small_0148 from '../../../../assets/licensed/everkinetic_0148_small.webp';
import start_0150 from '../../../../assets/licensed/everkinetic_0150_start.webp';
import end_0150 from '../../../../assets/licensed/everkinetic_0150_end.webp';
import small_0150 from '../../../../assets/licensed/everkinetic_0150_small.webp';
import start_0151 from '../../../../assets/licensed/everkinetic_0151_start.webp';
import end_0151 from '../../../../assets/licensed/everkinetic_0151_end.webp';
import small_0151 from '../../../../assets/licensed/everkinetic_0151_small.webp';
import start_0152 from '../../../../assets/licensed/everkinetic_0152_start.webp';
import end_0152 from '../../../../assets/licensed/everkinetic_0152_end.webp';
import small_0152 from '../../../../assets/licensed/everkinetic_0152_small.webp';
import start_0154 from '../../../../assets/licensed/everkinetic_0154_start.webp';
import end_0154 from '../../../../assets/licensed/everkinetic_0154_end.webp';
import small_0154 from '../../../../assets/licensed/everkinetic_0154_small.webp';
import start_0155 from '../../../../assets/licensed/everkinetic_0155_start.webp';
import end_0155 from '../../../../assets/licensed/everkinetic_0155_end.webp';
import small_0155 from '../../../../assets/licensed/everkinetic_0155_small.webp';
import start_0156 from '../../../../assets/licensed/everkinetic_0156_start.webp';
import end_0156 from '../../../../assets/licensed/everkinetic_0156_end.webp';
import small_0156 from '../../../../assets/licensed/everkinetic_0156_small.webp';
import start_0157 from '../../../../assets/licensed/everkinetic_0157_start.webp';
import end_0157 from '../../../../assets/licensed/everkinetic_0157_end.webp';
import small_0157 from '../../../../assets/licensed/everkinetic_0157_small.webp';
import start_0158 from '../../../../assets/licensed/everkinetic_0158_start.webp';
import end_0158 from '../../../../assets/licensed/everkinetic_0158_end.webp';
import small_0158 from '../../../../assets/licensed/everkinetic_0158_small.webp';
import start_0160 from '../../../../assets/licensed/everkinetic_0160_start.webp';
import end_0160 from '../../../../assets/licensed/everkinetic_0160_end.webp';
import small_0160 from '../../../../assets/licensed/everkinetic_0160_small.webp';
import start_0161 from '../../../../assets/licensed/everkinetic_0161_start.webp';
import end_0161 from '../../../../assets/licensed/everkinetic_0161_end.webp';
import small_0161 from '../../../../assets/licensed/everkinetic_0161_small.webp';
import start_0162 from '../../../../assets/licensed/everkinetic_0162_start.webp';
import end_0162 from '../../../../assets/licensed/everkinetic_0162_end.webp';
import small_0162 from '../../../../assets/licensed/everkinetic_0162_small.webp';
import start_0163 from '../../../../assets/licensed/everkinetic_0163_start.webp';
import end_0163 from '../../../../assets/licensed/everkinetic_0163_end.webp';
import small_0163 from '../../../../assets/licensed/everkinetic_0163_small.webp';
import start_0164 from '../../../../assets/licensed/everkinetic_0164_start.webp';
import end_0164 from '../../../../assets/licensed/everkinetic_0164_end.webp';
import small_0164 from '../../../../assets/licensed/everkinetic_0164_small.webp';
import start_0165 from '../../../../assets/licensed/everkinetic_0165_start.webp';
import end_0165 from '../../../../assets/licensed/everkinetic_0165_end.webp';
import small_0165 from '../../../../assets/licensed/everkinetic_0165_small.webp';
import start_0166 from '../../../../assets/licensed/everkinetic_0166_start.webp';
import end_0166 from '../../../../assets/licensed/everkinetic_0166_end.webp';
import small_0166 from '../../../../assets/licensed/everkinetic_0166_small.webp';
import start_0168 from '../../../../assets/licensed/everkinetic_0168_start.webp';
import end_0168 from '../../../../assets/licensed/everkinetic_0168_end.webp';
import small_0168 from '../../../../assets/licensed/everkinetic_0168_small.webp';
import start_0169 from '../../../../assets/licensed/everkinetic_0169_start.webp';
import end_0169 from '../../../../assets/licensed/everkinetic_0169_end.webp';
import small_0169 from '../../../../assets/licensed/everkinetic_0169_small.webp';
import start_0170 from '../../../../assets/licensed/everkinetic_0170_start.webp';
import end_0170 from '../../../../assets/licensed/everkinetic_0170_end.webp';
import small_0170 from '../../../../assets/licensed/everkinetic_0170_small.webp';
import start_0171 from '../../../../assets/licensed/everkinetic_0171_start.webp';
import end_0171 from '../../../../assets/licensed/everkinetic_0171_end.webp';
import small_0171 from '../../../../assets/licensed/everkinetic_0171_small.webp';
import start_0172 from '../../../../assets/licensed/everkinetic_0172_start.webp';
import end_0172 from '../../../../assets/licensed/everkinetic_0172_end.webp';
import small_0172 from '../../../../assets/licensed/everkinetic_0172_small.webp';
import start_0173 from '../../../../assets/licensed/everkinetic_0173_start.webp';
import end_0173 from '../../../../assets/licensed/everkinetic_0173_end.webp';
import small_0173 from '../../../../assets/licensed/everkinetic_0173_small.webp';
import start_0174 from '../../../../assets/licensed/everkinetic_0174_start.webp';
import end_0174 from '../../../../assets/licensed/everkinetic_0174_end.webp';
import small_0174 from '../../../../assets/licensed/everkinetic_0174_small.webp';
import start_0175 from '../../../../assets/licensed/everkinetic_0175_start.webp';
import end_0175 from '../../../../assets/licensed/everkinetic_0175_end.webp';
import small_0175 from '../../../../assets/licensed/everkinetic_0175_small.webp';
import start_0176 from '../../../../assets/licensed/everkinetic_0176_start.webp';
import end_0176 from '../../../../assets/licensed/everkinetic_0176_end.webp';
import small_0176 from '../../../../assets/licensed/everkinetic_0176_small.webp';
import start_0177 from '../../../../assets/licensed/everkinetic_0177_start.webp';
import end_0177 from '../../../../assets/licensed/everkinetic_0177_end.webp';
import small_0177 from '../../../../assets/licensed/everkinetic_0177_small.webp';
import start_0178 from '../../../../assets/licensed/everkinetic_0178_start.webp';
import end_0178 from '../../../../assets/licensed/everkinetic_0178_end.webp';
import small_0178 from '../../../../assets/licensed/everkinetic_0178_small.webp';
import start_0179 from '../../../../assets/licensed/everkinetic_0179_start.webp';
import end_0179 from '../../../../assets/licensed/everkinetic_0179_end.webp';
import small_0179 from '../../../../assets/licensed/everkinetic_0179_small.webp';
import start_0180 from '../../../../assets/licensed/everkinetic_0180_start.webp';
import end_0180 from '../../../../assets/licensed/everkinetic_0180_end.webp';
import small_0180 from '../../../../assets/licensed/everkinetic_0180_small.webp';
import start_0182 from '../../../../assets/licensed/everkinetic_0182_start.webp';
import end_0182 from '../../../../assets/licensed/everkinetic_0182_end.webp';
import small_0182 from '../../../../assets/licensed/everkinetic_0182_small.webp';
import start_0183 from '../../../../assets/licensed/everkinetic_0183_start.webp';
import end_0183 from '../../../../assets/licensed/everkinetic_0183_end.webp';
import small_0183 from '../../../../assets/licensed/everkinetic_0183_small.webp';
import start_0184 from '../../../../assets/licensed/everkinetic_0184_start.webp';
import end_0184 from '../../../../assets/licensed/everkinetic_0184_end.webp';
import small_0184 from '../../../../assets/licensed/everkinetic_0184_small.webp';
import start_0186 from '../../../../assets/licensed/everkinetic_0186_start.webp';
import end_0186 from '../../../../assets/licensed/everkinetic_0186_end.webp';
import small_0186 from '../../../../assets/licensed/everkinetic_0186_small.webp';
import start_0187 from '../../../../assets/licensed/everkinetic_0187_start.webp';
import end_0187 from '../../../../assets/licensed/everkinetic_0187_end.webp';
import small_0187 from '../../../../assets/licensed/everkinetic_0187_small.webp';
import start_0188 from '../../../../assets/licensed/everkinetic_0188_start.webp';
import end_0188 from '../../../../assets/licensed/everkinetic_0188_end.webp';
import small_0188 from '../../../../assets/licensed/everkinetic_0188_small.webp';
import start_0189 from '../../../../assets/licensed/everkinetic_0189_start.webp';
import end_0189 from '../../../../assets/licensed/everkinetic_0189_end.webp';
import small_0189 from '../../../../assets/licensed/everkinetic_0189_small.webp';
import start_0190 from '../../../../assets/licensed/everkinetic_0190_start.webp';
import end_0190 from '../../../../assets/licensed/everkinetic_0190_end.webp';
import small_0190 from '../../../../assets/licensed/everkinetic_0190_small.webp';
import start_0191 from '../../../../assets/licensed/everkinetic_0191_start.webp';
import end_0191 from '../../../../assets/licensed/everkinetic_0191_end.webp';
import small_0191 from '../../../../assets/licensed/everkinetic_0191_small.webp';
import start_0192 from '../../../../assets/licensed/everkinetic_0192_start.webp';
import end_0192 from '../../../../assets/licensed/everkinetic_0192_end.webp';
import small_0192 from '../../../../assets/licensed/everkinetic_0192_small.webp';
import start_0193 from '../../../../assets/licensed/everkinetic_0193_start.webp';
import end_0193 from '../../../../assets/licensed/everkinetic_0193_end.webp';
import small_0193 from '../../../../assets/licensed/everkinetic_0193_small.webp';
import start_0194 from '../../../../assets/licensed/everkinetic_0194_start.webp';
import end_0194 from '../../../../assets/licensed/everkinetic_0194_end.webp';
import small_0194 from '../../../../assets/licensed/everkinetic_0194_small.webp';
import start_0195 from '../../../../assets/licensed/everkinetic_0195_start.webp';
import end_0195 from '../../../../assets/licensed/everkinetic_0195_end.webp';
import small_0195 from '../../../../assets/licensed/everkinetic_0195_small.webp';
import start_0196 from '../../../../assets/licensed/everkinetic_0196_start.webp';
import end_0196 from '../../../../assets/licensed/everkinetic_0196_end.webp';
import small_0196 from '../../../../assets/licensed/everkinetic_0196_small.webp';
import start_0197 from '../../../../assets/licensed/everkinetic_0197_start.webp';
import end_0197 from '../../../../assets/licensed/everkinetic_0197_end.webp';
import small_0197 from '../../../../assets/licensed/everkinetic_0197_small.webp';
import start_0198 from '../../../../assets/licensed/everkinetic_0198_start.webp';
import end_0198 from '../../../../assets/licensed/everkinetic_0198_end.webp';
import small_0198 from '../../../../assets/licensed/everkinetic_0198_small.webp';
import start_0199 from '../../../../assets/licensed/everkinetic_0199_start.webp';
import end_0199 from '../../../../assets/licensed/everkinetic_0199_end.webp';
import small_0199 from '../../../../assets/licensed/everkinetic_0199_small.webp';
import start_0201 from '../../../../assets/licensed/everkinetic_0201_start.webp';
import end_0201 from '../../../../assets/licensed/everkinetic_0201_end.webp';
import small_0201 from '../../../../assets/licensed/everkinetic_0201_small.webp';
import start_0202 from '../../../../assets/licensed/everkinetic_0202_start.webp';
import end_0202 from '../../../../assets/licensed/everkinetic_0202_end.webp';
import small_0202 from '../../../../assets/licensed/everkinetic_0202_small.webp';
import start_0203 from '../../../../assets/licensed/everkinetic_0203_start.webp';
import end_0203 from '../../../../assets/licensed/everkinetic_0203_end.webp';
import small_0203 from '../../../../assets/licensed/everkinetic_0203_small.webp';
import start_0204 from '../../../../assets/licensed/everkinetic_0204_start.webp';
import end_0204 from '../../../../assets/licensed/everkinetic_0204_end.webp';
import small_0204 from '../../../../assets/licensed/everkinetic_0204_small.webp';
import start_0205 from '../../../../assets/licensed/everkinetic_0205_start.webp';
import end_0205 from '../../../../assets/licensed/everkinetic_0205_end.webp';
import small_0205 from '../../../../assets/licensed/everkinetic_0205_small.webp';
import start_0206 from '../../../../assets/licensed/everkinetic_0206_start.webp';
import end_0206 from '../../../../assets/licensed/everkinetic_0206_end.webp';
import small_0206 from '../../../../assets/licensed/everkinetic_0206_small.webp';
import start_0207 from '../../../../assets/licensed/everkinetic_0207_start.webp';
import end_0207 from '../../../../assets/licensed/everkinetic_0207_end.webp';
import small_0207 from '../../../../assets/licensed/everkinetic_0207_small.webp';
import start_0208 from '../../../../assets/licensed/everkinetic_0208_start.webp';
import end_0208 from '../../../../assets/licensed/everkinetic_0208_end.webp';
import small_0208 from '../../../../assets/licensed/everkinetic_0208_small.webp';
import start_0209 from '../../../../assets/licensed/everkinetic_0209_start.webp';
import end_0209 from '../../../../assets/licensed/everkinetic_0209_end.webp';
import small_0209 from '../../../../assets/licensed/everkinetic_0209_small.webp';
import start_0210 from '../../../../assets/licensed/everkinetic_0210_start.webp';
import end_0210 from '../../../../assets/licensed/everkinetic_0210_end.webp';
import small_0210 from '../../../../assets/licensed/everkinetic_0210_small.webp';
import start_0211 from '../../../../assets/licensed/everkinetic_0211_start.webp';
import end_0211 from '../../../../assets/licensed/everkinetic_0211_end.webp';
import small_0211 from '../../../../assets/licensed/everkinetic_0211_small.webp';
import start_0212 from '../../../../assets/licensed/everkinetic_0212_start.webp';
import end_0212 from '../../../../assets/licensed/everkinetic_0212_end.webp';
import small_0212 from '../../../../assets/licensed/everkinetic_0212_small.webp';
import start_0213 from '../../../../assets/licensed/everkinetic_0213_start.webp';
import end_0213 from '../../../../assets/licensed/everkinetic_0213_end.webp';
import small_0213 from '../../../../assets/licensed/everkinetic_0213_small.webp';
import start_0214 from '../../../../assets/licensed/everkinetic_0214_start.webp';
import end_0214 from '../../../../assets/licensed/everkinetic_0214_end.webp';
import small_0214 from '../../../../assets/licensed/everkinetic_0214_small.webp';
import start_0215 from '../../../../assets/licensed/everkinetic_0215_start.webp';
import end_0215 from '../../../../assets/licensed/everkinetic_0215_end.webp';
import small_0215 from '../../../../assets/licensed/everkinetic_0215_small.webp';
import start_0216 from '../../../../assets/licensed/everkinetic_0216_start.webp';
import end_0216 from '../../../../assets/licensed/everkinetic_0216_end.webp';
import small_0216 from '../../../../assets/licensed/everkinetic_0216_small.webp';
import start_0217 from '../../../../assets/licensed/everkinetic_0217_start.webp';
import end_0217 from '../../../../assets/licensed/everkinetic_0217_end.webp';
import small_0217 from '../../../../assets/licensed/everkinetic_0217_small.webp';
import start_0218 from '../../../../assets/licensed/everkinetic_0218_start.webp';
import end_0218 from '../../../../assets/licensed/everkinetic_0218_end.webp';
import small_0218 from '../../../../assets/licensed/everkinetic_0218_small.webp';
import start_0219 from '../../../../assets/licensed/everkinetic_0219_start.webp';
import end_0219 from '../../../../assets/licensed/everkinetic_0219_end.webp';
import small_0219 from '../../../../assets/licensed/everkinetic_0219_small.webp';
import start_0220 from '../../../../assets/licensed/everkinetic_0220_start.webp';
import end_0220 from '../../../../assets/licensed/everkinetic_0220_end.webp';
import small_0220 from '../../../../assets/licensed/everkinetic_0220_small.webp';
import start_0221 from '../../../../assets/licensed/everkinetic_0221_start.webp';
import end_0221 from '../../../../assets/licensed/everkinetic_0221_end.webp';
import small_0221 from '../../../../assets/licensed/everkinetic_0221_small.webp';
import start_0222 from '../../../../assets/licensed/everkinetic_0222_start.webp';
import end_0222 from '../../../../assets/licensed/everkinetic_0222_end.webp';
import small_0222 from '../../../../assets/licensed/everkinetic_0222_small.webp';
import start_0223 from '../../../../assets/licensed/everkinetic_0223_start.webp';
import end_0223 from '../../../../assets/licensed/everkinetic_0223_end.webp';
import small_0223 from '../../../../assets/licensed/everkinetic_0223_small.webp';
import start_0224 from '../../../../assets/licensed/everkinetic_0224_start.webp';
import end_0224 from '../../../../assets/licensed/everkinetic_0224_end.webp';
import small_0224 from '../../../../assets/licensed/everkinetic_0224_small.webp';
import start_0225 from '../../../../assets/licensed/everkinetic_0225_start.webp';
import end_0225 from '../../../../assets/licensed/everkinetic_0225_end.webp';
import small_0225 from '../../../../assets/licensed/everkinetic_0225_small.webp';
import start_0226 from '../../../../assets/licensed/everkinetic_0226_start.webp';
import end_0226 from '../../../../assets/licensed/everkinetic_0226_end.webp';
import small_0226 from '../../../../assets/licensed/everkinetic_0226_small.webp';
import start_0227 from '../../../../assets/licensed/everkinetic_0227_start.webp';
import end_0227 from '../../../../assets/licensed/everkinetic_0227_end.webp';
import small_0227 from '../../../../assets/licensed/everkinetic_0227_small.webp';
import start_0228 from '../../../../assets/licensed/everkinetic_0228_start.webp';
import end_0228 from '../../../../assets/licensed/everkinetic_0228_end.webp';
import small_0228 from '../../../../assets/licensed/everkinetic_0228_small.webp';
import start_0231 from '../../../../assets/licensed/everkinetic_0231_start.webp';
import end_0231 from '../../../../assets/licensed/everkinetic_0231_end.webp';
import small_0231 from '../../../../assets/licensed/everkinetic_0231_small.webp';
import start_0232 from '../../../../assets/licensed/everkinetic_0232_start.webp';
import end_0232 from '../../../../assets/licensed/everkinetic_0232_end.webp';
import small_0232 from '../../../../assets/licensed/everkinetic_0232_small.webp';
import start_0233 from '../../../../assets/licensed/everkinetic_0233_start.webp';
import end_0233 from '../../../../assets/licensed/everkinetic_0233_end.webp';
import small_0233 from '../../../../assets/licensed/everkinetic_0233_small.webp';
import start_0234 from '../../../../assets/licensed/everkinetic_0234_start.webp';
import end_0234 from '../../../../assets/licensed/everkinetic_0234_end.webp';
import small_0234 from '../../../../assets/licensed/everkinetic_0234_small.webp';
import start_0235 from '../../../../assets/licensed/everkinetic_0235_start.webp';
import end_0235 from '../../../../assets/licensed/everkinetic_0235_end.webp';
import small_0235 from '../../../../assets/licensed/everkinetic_0235_small.webp';
import start_0236 from '../../../../assets/licensed/everkinetic_0236_start.webp';
import end_0236 from '../../../../assets/licensed/everkinetic_0236_end.webp';
import small_0236 from '../../../../assets/licensed/everkinetic_0236_small.webp';
import start_0237 from '../../../../assets/licensed/everkinetic_0237_start.webp';
import end_0237 from '../../../../assets/licensed/everkinetic_0237_end.webp';
import small_0237 from '../../../../assets/licensed/everkinetic_0237_small.webp';
import start_0238 from '../../../../assets/licensed/everkinetic_0238_start.webp';
import end_0238 from '../../../../assets/licensed/everkinetic_0238_end.webp';
import small_0238 from '../../../../assets/licensed/everkinetic_0238_small.webp';
import start_0239 from '../../../../assets/licensed/everkinetic_0239_start.webp';
import end_0239 from '../../../../assets/licensed/everkinetic_0239_end.webp';
import small_0239 from '../../../../assets/licensed/everkinetic_0239_small.webp';
import start_0240 from '../../../../assets/licensed/everkinetic_0240_start.webp';
import end_0240 from '../../../../assets/licensed/everkinetic_0240_end.webp';
import small_0240 from '../../../../assets/licensed/everkinetic_0240_small.webp';
import start_0241 from '../../../../assets/licensed/everkinetic_0241_start.webp';
import end_0241 from '../../../../assets/licensed/everkinetic_0241_end.webp';
import small_0241 from '../../../../assets/licensed/everkinetic_0241_small.webp';
import start_0242 from '../../../../assets/licensed/everkinetic_0242_start.webp';
import end_0242 from '../../../../assets/licensed/everkinetic_0242_end.webp';
import small_0242 from '../../../../assets/licensed/everkinetic_0242_small.webp';
import start_0243 from '../../../../assets/licensed/everkinetic_0243_start.webp';
import end_0243 from '../../../../assets/licensed/everkinetic_0243_end.webp';
import small_0243 from '../../../../assets/licensed/everkinetic_0243_small.webp';
import start_0246 from '../../../../assets/licensed/everkinetic_0246_start.webp';
import end_0246 from '../../../../assets/licensed/everkinetic_0246_end.webp';
import small_0246 from '../../../../assets/licensed/everkinetic_0246_small.webp';
import start_0247 from '../../../../assets/licensed/everkinetic_0247_start.webp';
import end_0247 from '../../../../assets/licensed/everkinetic_0247_end.webp';
import small_0247 from '../../../../assets/licensed/everkinetic_0247_small.webp';
import start_0248 from '../../../../assets/licensed/everkinetic_0248_start.webp';
import end_0248 from '../../../../assets/licensed/everkinetic_0248_end.webp';
import small_0248 from '../../../../assets/licensed/everkinetic_0248_small.webp';
import start_0249 from '../../../../assets/licensed/everkinetic_0249_start.webp';
import end_0249 from '../../../../assets/licensed/everkinetic_0249_end.webp';
import small_0249 from '../../../../assets/licensed/everkinetic_0249_small.webp';
import start_0250 from '../../../../assets/licensed/everkinetic_0250_start.webp';
import end_0250 from '../../../../assets/licensed/everkinetic_0250_end.webp';
import small_0250 from '../../../../assets/licensed/everkinetic_0250_small.webp';
import start_0251 from '../../../../assets/licensed/everkinetic_0251_start.webp';
import end_0251 from '../../../../assets/licensed/everkinetic_0251_end.webp';
import small_0251 from '../../../../assets/licensed/everkinetic_0251_small.webp';
import start_0252 from '../../../../assets/licensed/everkinetic_0252_start.webp';
import end_0252 from '../../../../assets/licensed/everkinetic_0252_end.webp';
import small_0252 from '../../../../assets/licensed/everkinetic_0252_small.webp';
import start_0254 from '../../../../assets/licensed/everkinetic_0254_start.webp';
import end_0254 from '../../../../assets/licensed/everkinetic_0254_end.webp';
import small_0254 from '../../../../assets/licensed/everkinetic_0254_small.webp';
import start_0255 from '../../../../assets/licensed/everkinetic_0255_start.webp';
import end_0255 from '../../../../assets/licensed/everkinetic_0255_end.webp';
import small_0255 from '../../../../assets/licensed/everkinetic_0255_small.webp';
import start_0256 from '../../../../assets/licensed/everkinetic_0256_start.webp';
import end_0256 from '../../../../assets/licensed/everkinetic_0256_end.webp';
import small_0256 from '../../../../assets/licensed/everkinetic_0256_small.webp';
import start_0257 from '../../../../assets/licensed/everkinetic_0257_start.webp';
import end_0257 from '../../../../assets/licensed/everkinetic_0257_end.webp';
import small_0257 from '../../../../assets/licensed/everkinetic_0257_small.webp';
import start_0258 from '../../../../assets/licensed/everkinetic_0258_start.webp';
import end_0258 from '../../../../assets/licensed/everkinetic_0258_end.webp';
import small_0258 from '../../../../assets/licensed/everkinetic_0258_small.webp';
import start_0259 from '../../../../assets/licensed/everkinetic_0259_start.webp';
import end_0259 from '../../../../assets/licensed/everkinetic_0259_end.webp';
import small_0259 from '../../../../assets/licensed/everkinetic_0259_small.webp';
import start_0260 from '../../../../assets/licensed/everkinetic_0260_start.webp';
import end_0260 from '../../../../assets/licensed/everkinetic_0260_end.webp';
import small_0260 from '../../../../assets/licensed/everkinetic_0260_small.webp';
import start_0261 from '../../../../assets/licensed/everkinetic_0261_start.webp';
import end_0261 from '../../../../assets/licensed/everkinetic_0261_end.webp';
import small_0261 from '../../../../assets/licensed/everkinetic_0261_small.webp';
import start_0262 from '../../../../assets/licensed/everkinetic_0262_start.webp';
import end_0262 from '../../../../assets/licensed/everkinetic_0262_end.webp';
import small_0262 from '../../../../assets/licensed/everkinetic_0262_small.webp';
import start_0263 from '../../../../assets/licensed/everkinetic_0263_start.webp';
import end_0263 from '../../../../assets/licensed/everkinetic_0263_end.webp';
import small_0263 from '../../../../assets/licensed/everkinetic_0263_small.webp';
import start_0264 from '../../../../assets/licensed/everkinetic_0264_start.webp';
import end_0264 from '../../../../assets/licensed/everkinetic_0264_end.webp';
import small_0264 from '../../../../assets/licensed/everkinetic_0264_small.webp';
import start_0265 from '../../../../assets/licensed/everkinetic_0265_start.webp';
import end_0265 from '../../../../assets/licensed/everkinetic_0265_end.webp';
import small_0265 from '../../../../assets/licensed/everkinetic_0265_small.webp';
import start_0266 from '../../../../assets/licensed/everkinetic_0266_start.webp';
import end_0266 from '../../../../assets/licensed/everkinetic_0266_end.webp';
import small_0266 from '../../../../assets/licensed/everkinetic_0266_small.webp';
import start_0267 from '../../../../assets/licensed/everkinetic_0267_start.webp';
import end_0267 from '../../../../assets/licensed/everkinetic_0267_end.webp';
import small_0267 from '../../../../assets/licensed/everkinetic_0267_small.webp';
import start_0268 from '../../../../assets/licensed/everkinetic_0268_start.webp';
import end_0268 from '../../../../assets/licensed/everkinetic_0268_end.webp';
import small_0268 from '../../../../assets/licensed/everkinetic_0268_small.webp';
import start_0269 from '../../../../assets/licensed/everkinetic_0269_start.webp';
import end_0269 from '../../../../assets/licensed/everkinetic_0269_end.webp';
import small_0269 from '../../../../assets/licensed/everkinetic_0269_small.webp';
import start_0270 from '../../../../assets/licensed/everkinetic_0270_start.webp';
import end_0270 from '../../../../assets/licensed/everkinetic_0270_end.webp';
import small_0270 from '../../../../assets/licensed/everkinetic_0270_small.webp';
import start_0272 from '../../../../assets/licensed/everkinetic_0272_start.webp';
import end_0272 from '../../../../assets/licensed/everkinetic_0272_end.webp';
import small_0272 from '../../../../assets/licensed/everkinetic_0272_small.webp';
import start_0273 from '../../../../assets/licensed/everkinetic_0273_start.webp';
import end_0273 from '../../../../assets/licensed/everkinetic_0273_end.webp';
import small_0273 from '../../../../assets/licensed/everkinetic_0273_small.webp';
import start_0274 from '../../../../assets/licensed/everkinetic_0274_start.webp';
import end_0274 from '../../../../assets/licensed/everkinetic_0274_end.webp';
import small_0274 from '../../../../assets/licensed/everkinetic_0274_small.webp';
import start_0275 from '../../../../assets/licensed/everkinetic_0275_start.webp';
import end_0275 from '../../../../assets/licensed/everkinetic_0275_end.webp';
import small_0275 from '../../../../assets/licensed/everkinetic_0275_small.webp';
import start_0276 from '../../../../assets/licensed/everkinetic_0276_start.webp';
import end_0276 from '../../../../assets/licensed/everkinetic_0276_end.webp';
import small_0276 from '../../../../assets/licensed/everkinetic_0276_small.webp';
import start_0277 from '../../../../assets/licensed/everkinetic_0277_start.webp';
import end_0277 from '../../../../assets/licensed/everkinetic_0277_end.webp';
import small_0277 from '../../../../assets/licensed/everkinetic_0277_small.webp';
import start_0278 from '../../../../assets/licensed/everkinetic_0278_start.webp';
import end_0278 from '../../../../assets/licensed/everkinetic_0278_end.webp';
import small_0278 from '../../../../assets/licensed/everkinetic_0278_small.webp';
import start_0279 from '../../../../assets/licensed/everkinetic_0279_start.webp';
import end_0279 from '../../../../assets/licensed/everkinetic_0279_end.webp';
import small_0279 from '../../../../assets/licensed/everkinetic_0279_small.webp';
import start_0280 from '../../../../assets/licensed/everkinetic_0280_start.webp';
import end_0280 from '../../../../assets/licensed/everkinetic_0280_end.webp';
import small_0280 from '../../../../assets/licensed/everkinetic_0280_small.webp';
import start_0281 from '../../../../assets/licensed/everkinetic_0281_start.webp';
import end_0281 from '../../../../assets/licensed/everkinetic_0281_end.webp';
import small_0281 from '../../../../assets/licensed/everkinetic_0281_small.webp';
import start_0282 from '../../../../assets/licensed/everkinetic_0282_start.webp';
import end_0282 from '../../../../assets/licensed/everkinetic_0282_end.webp';
import small_0282 from '../../../../assets/licensed/everkinetic_0282_small.webp';
import start_0284 from '../../../../assets/licensed/everkinetic_0284_start.webp';
import end_0284 from '../../../../assets/licensed/everkinetic_0284_end.webp';
import small_0284 from '../../../../assets/licensed/everkinetic_0284_small.webp';
import start_0285 from '../../../../assets/licensed/everkinetic_0285_start.webp';
import end_0285 from '../../../../assets/licensed/everkinetic_0285_end.webp';
import small_0285 from '../../../../assets/licensed/everkinetic_0285_small.webp';
import start_0286 from '../../../../assets/licensed/everkinetic_0286_start.webp';
import end_0286 from '../../../../assets/licensed/everkinetic_0286_end.webp';
import small_0286 from '../../../../assets/licensed/everkinetic_0286_small.webp';
import start_0287 from '../../../../assets/licensed/everkinetic_0287_start.webp';
import end_0287 from '../../../../assets/licensed/everkinetic_0287_end.webp';
import small_0287 from '../../../../assets/licensed/everkinetic_0287_small.webp';
import start_0288 from '../../../../assets/licensed/everkinetic_0288_start.webp';
import end_0288 from '../../../../assets/licensed/everkinetic_0288_end.webp';
import small_0288 from '../../../../assets/licensed/everkinetic_0288_small.webp';
import start_0289 from '../../../../assets/licensed/everkinetic_0289_start.webp';
import end_0289 from '../../../../assets/licensed/everkinetic_0289_end.webp';
import small_0289 from '../../../../assets/licensed/everkinetic_0289_small.webp';
import start_0290 from '../../../../assets/licensed/everkinetic_0290_start.webp';
import end_0290 from '../../../../assets/licensed/everkinetic_0290_end.webp';
import small_0290 from '../../../../assets/licensed/everkinetic_0290_small.webp';
import start_0291 from '../../../../assets/licensed/everkinetic_0291_start.webp';
import end_0291 from '../../../../assets/licensed/everkinetic_0291_end.webp';
import small_0291 from '../../../../assets/licensed/everkinetic_0291_small.webp';
import start_0292 from '../../../../assets/licensed/everkinetic_0292_start.webp';
import end_0292 from '../../../../assets/licensed/everkinetic_0292_end.webp';
import small_0292 from '../../../../assets/licensed/everkinetic_0292_small.webp';
import start_0293 from '../../../../assets/licensed/everkinetic_0293_start.webp';
import end_0293 from '../../../../assets/licensed/everkinetic_0293_end.webp';
import small_0293 from '../../../../assets/licensed/everkinetic_0293_small.webp';
import start_0294 from '../../../../assets/licensed/everkinetic_0294_start.webp';
import end_0294 from '../../../../assets/licensed/everkinetic_0294_end.webp';
import small_0294 from '../../../../assets/licensed/everkinetic_0294_small.webp';
import start_0295 from '../../../../assets/licensed/everkinetic_0295_start.webp';
import end_0295 from '../../../../assets/licensed/everkinetic_0295_end.webp';
import small_0295 from '../../../../assets/licensed/everkinetic_0295_small.webp';
import start_0296 from '../../../../assets/licensed/everkinetic_0296_start.webp';
import end_0296 from '../../../../assets/licensed/everkinetic_0296_end.webp';
import small_0296 from '../../../../assets/licensed/everkinetic_0296_small.webp';

export const LICENSED_DRAWINGS: readonly LicensedDrawing[] = [
  { start: start_0001, end: end_0001, small: small_0001, title: "Static Neck Flexion and Extension", fits: ["everkinetic_33","neck_isometric_press"], similar: [] },
  { start: start_0002, end: end_0002, small: small_0002, title: "Static Neck Side Flexion", fits: ["everkinetic_36"], similar: [] },
  { start: start_0004, end: end_0004, small: small_0004, title: "Seated Military Press", fits: ["everkinetic_42","everkinetic_65","dataset_0091"], similar: ["barbell_ohp","wger_687","wger_1893","wger_566","dataset_1456","dataset_1457","wger_418","wger_1439","dataset_0765","smith_shoulder_press","wger_916","wger_569","dataset_0766","dataset_0774","machine_shoulder_press","dataset_0587","dataset_0603","dataset_0869","dataset_2318","wger_543","everkinetic_39","plate_shoulder_press","dataset_0405","dataset_0290","wger_1967","dataset_0404","dataset_3122","dataset_0546","dataset_1438","dataset_0086","dataset_0087"] },
  { start: start_0005, end: end_0005, small: small_0005, title: "Shoulder Shrugs", fits: ["everkinetic_46","db_shrug","dataset_0406","wger_572"], similar: ["wger_570","dataset_0305","dataset_0304","dataset_0329"] },
  { start: start_0008, end: end_0008, small: small_0008, title: "Front Cable Raises", fits: ["everkinetic_56","dataset_0161","wger_1731"], similar: ["cable_front_raise","dataset_0162","dataset_0164","wger_917","wger_1745","dataset_0978"] },
  { start: start_0009, end: end_0009, small: small_0009, title: "Cable Shoulder Shrugs", fits: ["everkinetic_59","dataset_0220"], similar: ["dataset_1018","wger_922","wger_1472"] },
  { start: start_0013, end: end_0013, small: small_0013, title: "Smith Machine Upright Row", fits: ["everkinetic_72","wger_691","dataset_0775"], similar: [] },
  { start: start_0014, end: end_0014, small: small_0014, title: "Upright Barbell Rows", fits: ["everkinetic_75","dataset_0120","dataset_0119","dataset_0121","dataset_0123"], similar: ["wger_693","wger_79","wger_289"] },
  { start: start_0015, end: end_0015, small: small_0015, title: "Upright Cable Row", fits: ["everkinetic_79","dataset_0246"], similar: [] },
  { start: start_0016, end: end_0016, small: small_0016, title: "Dumbbell Upright Rows", fits: ["everkinetic_83","everkinetic_210","dataset_0437","dataset_1765","wger_694"], similar: [] },
  { start: start_0017, end: end_0017, small: small_0017, title: "Bent-over Lateral Cable Raises", fits: ["dataset_0191","everkinetic_87"], similar: ["wger_1936"] },
  { start: start_0018, end: end_0018, small: small_0018, title: "Lateral Dumbbell Raises", fits: ["everkinetic_90","db_lateral_raise","wger_1338","dataset_0332","dataset_0334","wger_348","wger_1754"], similar: ["dataset_0415","dataset_0355","dataset_0356","dataset_0396","dataset_0395","wger_918","cable_lateral_raise","wger_1707","dataset_0178","wger_1378","dataset_0192","wger_1730","wger_1752","wger_1753","wger_1807","machine_lateral_raise","dataset_0584","wger_1654","wger_1744","wger_351","wger_1443","dataset_0977","dataset_0323","dataset_2317"] },
  { start: start_0019, end: end_0019, small: small_0019, title: "Ball Wall Circles", fits: ["everkinetic_93"], similar: [] },
  { start: start_0020, end: end_0020, small: small_0020, title: "Back Fly's with Exercise Band", fits: ["everkinetic_96","dataset_0993"], similar: ["band_pull_apart","wger_1380","cable_rear_delt_fly","dataset_0154","dataset_0225","wger_822","wger_1709","wger_1473"] },
  { start: start_0021, end: end_0021, small: small_0021, title: "Flat Bench Leg Raises", fits: ["everkinetic_99","lying_leg_raise","wger_377","wger_376","dataset_0620"], similar: ["dataset_1002","wger_1889","dataset_0491","dataset_0012","dataset_0013","dataset_2801","dataset_2802"] },
  { start: start_0022, end: end_0022, small: small_0022, title: "Smith Machine Rear Deltoid Row", fits: ["everkinetic_106","dataset_0762","dataset_1359","dataset_0761"], similar: ["dataset_1361","dataset_1360"] },
  { start: start_0023, end: end_0023, small: small_0023, title: "Lying Rear Lateral Raise", fits: ["everkinetic_109","dataset_0348"], similar: ["wger_1825","dataset_0326","wger_828","dataset_1328"] },
  { start: start_0024, end: end_0024, small: small_0024, title: "Rear Deltoid Row Dumbbell", fits: ["single_db_row","wger_2502","dataset_0292","wger_1471","wger_1701"], similar: ["everkinetic_112","dataset_0541","dataset_0377","wger_1227","wger_1186","dataset_0189","dataset_0064","wger_1304","wger_1637","dataset_0589"] },
  { start: start_0025, end: end_0025, small: small_0025, title: "Seated Cable Rows", fits: ["cable_row","wger_1117","everkinetic_115","wger_395","wger_2490","wger_1928","wger_512","wger_394","dataset_0180","dataset_0861","dataset_0239"], similar: ["dataset_1323","dataset_1321","dataset_0218","dataset_0160","wger_1621","dataset_0214","band_row","dataset_3144","row_machine","dataset_1350","wger_1725","wger_1119","wger_1120","dataset_0588","dataset_0571","plate_row","low_row","wger_2489","supported_machine_row","wger_380","dataset_0159","dataset_1320"] },
  { start: start_0026, end: end_0026, small: small_0026, title: "Reverse Grips Bent Over Barbell Rows", fits: ["everkinetic_119","dataset_0118","wger_1699","wger_84"], similar: ["dataset_1344","dataset_2327"] },
  { start: start_0027, end: end_0027, small: small_0027, title: "Stationary Abdominal Draw In", fits: ["everkinetic_122"], similar: ["wger_1828"] },
  { start: start_0028, end: end_0028, small: small_0028, title: "Rear Deltoid Row Barbell", fits: ["barbell_row","dataset_0027","wger_1698","wger_83","wger_508","everkinetic_1049","everkinetic_126","dataset_0076"], similar: ["dataset_3017","wger_448","db_bent_over_row","wger_81","dataset_0293","dataset_1345","wger_1905","dataset_0075"] },
  { start: start_0029, end: end_0029, small: small_0029, title: "T-Bar Rows", fits: ["everkinetic_130","t_bar_row","dataset_0606","wger_513"], similar: ["wger_919","dataset_1349","dataset_1351","dataset_0574","dataset_3200"] },
  { start: start_0030, end: end_0030, small: small_0030, title: "Barbell Shrugs", fits: ["everkinetic_134","barbell_shrug","dataset_0095","wger_571"], similar: ["wger_1925"] },
  { start: start_0031, end: end_0031, small: small_0031, title: "Incline Shoulder Press Dumbbell", fits: ["everkinetic_137","wger_1441"], similar: [] },
  { start: start_0032, end: end_0032, small: small_0032, title: "Bent Over Rear Deltoid Raise With Head On Bench", fits: ["everkinetic_143","dataset_0379"], similar: ["rear_delt_fly","dataset_0378","dataset_0380","dataset_0383","dataset_2292","wger_82","wger_487","wger_1098"] },
  { start: start_0033, end: end_0033, small: small_0033, title: "Front Dumbbell Raise", fits: ["everkinetic_146"], similar: ["db_front_raise","dataset_0310","dataset_0309","wger_256","dataset_0387","dataset_0392","dataset_0041","everkinetic_53","wger_254","dataset_0834"] },
  { start: start_0034, end: end_0034, small: small_0034, title: "Internal Cable Rotation", fits: ["everkinetic_149","dataset_0216"], similar: ["wger_1728"] },
  { start: start_0035, end: end_0035, small: small_0035, title: "Seated Rear Lateral Cable Raise", fits: ["everkinetic_152","dataset_0215"], similar: [] },
  { start: start_0037, end: end_0037, small: small_0037, title: "Lying One Arm Rear Lateral Raise", fits: ["everkinetic_164","dataset_0345","dataset_0341"], similar: ["dataset_0359"] },
  { start: start_0038, end: end_0038, small: small_0038, title: "One Arm Dumbbell Shoulder Press", fits: ["everkinetic_167","wger_1968","dataset_0361","dataset_0360"], similar: ["db_shoulder_press","everkinetic_69","wger_567","dataset_0426","dataset_0427","dataset_0414","dataset_0424","dataset_0553","dataset_0520","dataset_0547","dataset_0997","dataset_0388","dataset_3546","dataset_0539","dataset_0543"] },
  { start: start_0039, end: end_0039, small: small_0039, title: "One Arm Upright Row", fits: ["everkinetic_170","dataset_0363"], similar: [] },
  { start: start_0041, end: end_0041, small: small_0041, title: "Smith Machine Shoulder Shrugs", fits: ["everkinetic_215","wger_575","dataset_0767"], similar: ["dataset_0746","dataset_0580","dataset_1439","dataset_0604"] },
  { start: start_0042, end: end_0042, small: small_0042, title: "Bench Press", fits: ["barbell_bench","dataset_0025","wger_73","wger_1583","tempo_bench","hover_pause_bench","wger_445"], similar: ["wger_1546","feet_up_bench","banded_bench","board_press","dataset_1751","wger_1436","barbell_floor_press"] },
  { start: start_0043, end: end_0043, small: small_0043, title: "Incline Bench Press", fits: ["everkinetic_219","incline_barbell_bench","dataset_0047","wger_1778","wger_538"], similar: ["dataset_1719","wger_1467","dataset_0048","dataset_1257","dataset_0169"] },
  { start: start_0044, end: end_0044, small: small_0044, title: "Incline Bench Press with Bands", fits: [], similar: ["everkinetic_222","dataset_1254"] },
  { start: start_0045, end: end_0045, small: small_0045, title: "Bent Arm Pullover", fits: ["everkinetic_225","dataset_1316","dataset_0073"], similar: ["dataset_3010","dataset_0034","dataset_0022"] },
  { start: start_0046, end: end_0046, small: small_0046, title: "Dumbbell Bent Arm Pullover", fits: ["everkinetic_228"], similar: [] },
  { start: start_0048, end: end_0048, small: small_0048, title: "Cable Crossover", fits: ["everkinetic_234","wger_323","dataset_0155"], similar: ["wger_1691","wger_1484","dataset_1262","wger_1469"] },
  { start: start_0049, end: end_0049, small: small_0049, title: "Close Grip Barbell Bench Press", fits: ["everkinetic_238","close_grip_bench","dataset_0030","wger_76","dataset_0055"], similar: ["dataset_2432","wger_1228","dataset_1731"] },
  { start: start_0050, end: end_0050, small: small_0050, title: "Crossover with Bands", fits: ["everkinetic_249"], similar: ["cable_fly","wger_1689","dataset_0188","dataset_0227","wger_237","dataset_1269"] },
  { start: start_0051, end: end_0051, small: small_0051, title: "Decline Barbell Bench Press", fits: ["everkinetic_253","decline_barbell_bench","dataset_0033","wger_185"], similar: ["dataset_0753","dataset_1309","dataset_1256","dataset_0754","dataset_1626"] },
  { start: start_0052, end: end_0052, small: small_0052, title: "Decline Dumbbell Bench Press", fits: ["everkinetic_256","wger_186","dataset_0301"], similar: ["dataset_0303"] },
  { start: start_0053, end: end_0053, small: small_0053, title: "Decline Dumbbell Fly's", fits: ["everkinetic_260","dataset_0302","wger_239"], similar: ["dataset_0307","dataset_1276"] },
  { start: start_0054, end: end_0054, small: small_0054, title: "Chest Dips", fits: ["dip","everkinetic_263","wger_194","dataset_0251","dataset_1430","dataset_2363"], similar: ["weighted_dip","assisted_dip","band_assisted_dip","negative_dip","ring_dip","wger_501","wger_1269","dataset_0009","dataset_2364","dataset_3289","dataset_0639"] },
  { start: start_0055, end: end_0055, small: small_0055, title: "Bench Press Dumbbell", fits: ["db_bench","everkinetic_266","wger_75","dataset_0289"], similar: ["wger_1498","dataset_0352","dataset_0340","wger_1497","dataset_1743","dataset_1624","db_floor_press","wger_1084","wger_1353","dataset_1293","wger_1461"] },
  { start: start_0056, end: end_0056, small: small_0056, title: "Dumbbell Flys", fits: ["db_fly","everkinetic_270","dataset_0308","wger_238","dataset_3234"], similar: ["dataset_1277"] },
  { start: start_0057, end: end_0057, small: small_0057, title: "Flat Bench Cable Flys", fits: ["everkinetic_273","dataset_0185"], similar: ["dataset_0170","dataset_0158","dataset_1263"] },
  { start: start_0058, end: end_0058, small: small_0058, title: "Barbell Front Raise and Pullover", fits: ["everkinetic_279"], similar: [] },
  { start: start_0059, end: end_0059, small: small_0059, title: "Hammer Grip Incline Bench Press", fits: ["everkinetic_282","dataset_0321","dataset_0324","dataset_1623"], similar: ["dataset_1619","dataset_1618"] },
  { start: start_0060, end: end_0060, small: small_0060, title: "Incline Cable Fly's", fits: ["everkinetic_287","dataset_0171"], similar: ["dataset_1264"] },
  { start: start_0061, end: end_0061, small: small_0061, title: "Dumbbell Incline Bench Press", fits: ["everkinetic_291"], similar: [] },
  { start: start_0062, end: end_0062, small: small_0062, title: "Incline Dumbbell Fly's", fits: ["everkinetic_296","incline_db_fly","dataset_0319","wger_308"], similar: ["dataset_1278","dataset_1279","dataset_1280"] },
  { start: start_0063, end: end_0063, small: small_0063, title: "Incline Fly's with a Twist", fits: ["everkinetic_299","dataset_0331"], similar: [] },
  { start: start_0064, end: end_0064, small: small_0064, title: "Wide Grip Decline Barbell Pullover", fits: ["everkinetic_302","dataset_0037"], similar: ["dataset_1255"] },
  { start: start_0066, end: end_0066, small: small_0066, title: "Machine Bench Press", fits: ["chest_press","everkinetic_305","wger_129","wger_1694","dataset_0576","wger_379","wger_1094","wger_1918","plate_chest_press"], similar: ["dataset_1301","incline_machine_press","wger_1773","everkinetic_365","dataset_1299","dataset_1479","cable_chest_press","dataset_2144","dataset_3124","dataset_3758"] },
  { start: start_0067, end: end_0067, small: small_0067, title: "Barbell Neck Press", fits: ["everkinetic_309","dataset_0045"], similar: [] },
  { start: start_0068, end: end_0068, small: small_0068, title: "One Arm Bench Press", fits: ["everkinetic_312","dataset_0343","dataset_0342"], similar: ["dataset_1622","dataset_1617","dataset_1287","dataset_1290","dataset_1621","dataset_1281","dataset_1289","dataset_1620"] },
  { start: start_0069, end: end_0069, small: small_0069, title: "Bosu Ball Push Up", fits: ["everkinetic_315","dataset_0653","dataset_1307"], similar: ["dataset_0655","dataset_0663"] },
  { start: start_0070, end: end_0070, small: small_0070, title: "One Arm Barbell Floor Press", fits: ["everkinetic_318","dataset_0065"], similar: ["wger_2497","dataset_1298"] },
  { start: start_0071, end: end_0071, small: small_0071, title: "One Arm Flat Bench Fly’s", fits: ["everkinetic_321","dataset_1285"], similar: ["dataset_1286","dataset_1288","dataset_1292"] },
  { start: start_0072, end: end_0072, small: small_0072, title: "One Armed Biased Push Up", fits: ["everkinetic_324"], similar: [] },
  { start: start_0075, end: end_0075, small: small_0075, title: "Push Up with Feet Elevated", fits: ["everkinetic_330","everkinetic_333","decline_pushup","wger_1112","dataset_0279"], similar: [] },
  { start: start_0076, end: end_0076, small: small_0076, title: "Push Ups with feet on exercise ball", fits: ["everkinetic_337"], similar: ["dataset_2328"] },
  { start: start_0077, end: end_0077, small: small_0077, title: "Push Ups", fits: ["pushup","everkinetic_340","wger_1551","wger_1964","dataset_1311"], similar: ["hand_release_pushup","wger_1777","wger_801","wger_1113","wger_1902","knee_pushup","wger_1218","dataset_3211","incline_pushup","wger_1111","dataset_0493","dataset_3785","wger_2499","dataset_0806","ring_pushup","everkinetic_327","wger_1217","dataset_0642","dataset_0661","dataset_0778","dataset_1274","wger_985","dataset_0664","dataset_0258","dataset_1310"] },
  { start: start_0078, end: end_0078, small: small_0078, title: "Smith Machine Bench Press", fits: ["smith_bench","everkinetic_343","dataset_0748","dataset_1308"], similar: ["dataset_0764"] },
  { start: start_0079, end: end_0079, small: small_0079, title: "Straight Arm Dumbbell Pullover", fits: ["db_pullover","everkinetic_346","dataset_0375","wger_1273","dataset_0433"], similar: ["wger_161","everkinetic_407","dataset_1284","dataset_1295","dataset_0184","dataset_0288","dataset_1291"] },
  { start: start_0080, end: end_0080, small: small_0080, title: "Incline Dumbbell Press", fits: ["incline_db_press","everkinetic_350","wger_537"], similar: ["dataset_3545","wger_1693","dataset_1283","dataset_1265","dataset_1282","wger_1496"] },
  { start: start_0081, end: end_0081, small: small_0081, title: "Smith Machine Incline Bench Press", fits: ["everkinetic_354","wger_539","dataset_0757","wger_925"], similar: ["wger_1508","dataset_0758"] },
  { start: start_0082, end: end_0082, small: small_0082, title: "Wide Grip Bench Press", fits: ["everkinetic_358","dataset_0122"], similar: [] },
  { start: start_0083, end: end_0083, small: small_0083, title: "Wide Grip Decline Bench Press", fits: ["everkinetic_362","dataset_0036"], similar: [] },
  { start: start_0085, end: end_0085, small: small_0085, title: "Decline Chest Press", fits: ["everkinetic_368","dataset_1300","wger_1831"], similar: ["dataset_1260","dataset_1261"] },
  { start: start_0086, end: end_0086, small: small_0086, title: "Body Row", fits: ["inverted_row","everkinetic_371","wger_1198","dataset_0499","dataset_0497","wger_1219"], similar: ["wger_1738","dataset_0498","dataset_2300","dataset_2298","ring_row","dataset_0808","wger_674","wger_959","table_inverted_row","wger_2501","feet_elevated_inverted_row"] },
  { start: start_0087, end: end_0087, small: small_0087, title: "Pull Ups", fits: ["pullup","dataset_0652","wger_475","dataset_1763"], similar: ["weighted_pullup","dataset_0841","assisted_pullup","wger_1929","dataset_0970","band_assisted_pullup","dataset_1432","wger_477","negative_pullup","jumping_pullup","chest_to_bar_pullup","wger_821"] },
  { start: start_0090, end: end_0090, small: small_0090, title: "Narrow Parallel Grip Chin-ups", fits: ["chin_up","wger_152","everkinetic_380","dataset_1327","dataset_0139","dataset_0140","dataset_0674","wger_1292"], similar: ["everkinetic_383","dataset_0253","wger_1696","dataset_0651","wger_1737","dataset_0572","dataset_1431","dataset_0015","dataset_0627","dataset_0467"] },
  { start: start_0091, end: end_0091, small: small_0091, title: "Wide Grip Chin Up", fits: ["wide_grip_pullup","wger_1695","dataset_1429"], similar: ["everkinetic_386","dataset_0670","dataset_1367"] },
  { start: start_0092, end: end_0092, small: small_0092, title: "Straight Arm Push Down", fits: ["straight_arm_pulldown","everkinetic_389","dataset_0238","wger_628","wger_1726","dataset_0199"], similar: ["dataset_0237","wger_629","wger_1137","dataset_0232","wger_1634","wger_1727"] },
  { start: start_0093, end: end_0093, small: small_0093, title: "Underhand Pull downs", fits: ["everkinetic_392","everkinetic_398","wger_684","dataset_0245","wger_1127"], similar: ["wger_1125","dataset_0673","dataset_2736"] },
  { start: start_0094, end: end_0094, small: small_0094, title: "Upright Band Rows", fits: ["everkinetic_395"], similar: [] },
  { start: start_0095, end: end_0095, small: small_0095, title: "Underhand Pull down", fits: ["wger_259","wger_158"], similar: ["wger_1280"] },
  { start: start_0096, end: end_0096, small: small_0096, title: "V Bar Pull Down", fits: ["close_grip_pulldown","everkinetic_401","wger_695","dataset_2616"], similar: ["wger_1510","wger_1136","dataset_0818","dataset_0177"] },
  { start: start_0098, end: end_0098, small: small_0098, title: "Pullover On Stability Ball With Weight", fits: ["lat_pulldown","everkinetic_404","wger_723","wger_258","wger_1702","dataset_0198","dataset_0197","wger_354","wger_355","dataset_0150","dataset_2330"], similar: ["dataset_0579","plate_pulldown","dataset_0007","dataset_1347","dataset_0205","dataset_1325","wger_1138","wger_1635","wger_1971","dataset_0153","dataset_0678"] },
  { start: start_0099, end: end_0099, small: small_0099, title: "Barbell Dead Lifts", fits: ["barbell_deadlift","everkinetic_417","dataset_0032","wger_184","pause_deadlift","wger_604","clean_deadlift"], similar: ["axle_deadlift","banded_deadlift","wger_189","snatch_grip_deadlift","wger_484","dataset_0074","block_pull","trap_bar_deadlift","dataset_0811","dataset_0578","dataset_0157"] },
  { start: start_0100, end: end_0100, small: small_0100, title: "Smith Machine Dead Lifts", fits: ["everkinetic_420","everkinetic_412","dataset_0752"], similar: [] },
  { start: start_0101, end: end_0101, small: small_0101, title: "Barbell Good Mornings", fits: ["good_morning","everkinetic_423","dataset_0044","dataset_0115"], similar: ["ssb_good_morning","wger_2524","wger_1392","bodyweight_good_morning","dataset_0090","dataset_3759"] },
  { start: start_0102, end: end_0102, small: small_0102, title: "Smith Machine Good Mornings", fits: ["everkinetic_426","dataset_0749"], similar: [] },
  { start: start_0103, end: end_0103, small: small_0103, title: "Hyperextensions", fits: ["back_extension","wger_1143","wger_301","wger_1348","dataset_0489","dataset_0488"], similar: ["ghd_hip_extension"] },
  { start: start_0104, end: end_0104, small: small_0104, title: "Back Extension on Stability Ball", fits: ["everkinetic_433"], similar: ["dataset_1314","dataset_1333","dataset_1334","dataset_0835","dataset_1335","dataset_1336"] },
  { start: start_0105, end: end_0105, small: small_0105, title: "Supermans", fits: ["superman","everkinetic_436","wger_636"], similar: ["wger_1455","dataset_3433","wger_1210","wger_1908"] },
  { start: start_0107, end: end_0107, small: small_0107, title: "Dumbbell Dead Lifts", fits: ["db_rdl","wger_1652","dataset_0432","dataset_0434","everkinetic_444","wger_1370"], similar: ["wger_1003","dataset_1009","dataset_1010","dataset_1023"] },
  { start: start_0109, end: end_0109, small: small_0109, title: "Bridging", fits: ["glute_bridge","everkinetic_447","wger_265","wger_1906","dataset_3013","wger_292"], similar: ["barbell_glute_bridge","dataset_1409","dataset_0058","barbell_hip_thrust","wger_294","db_hip_thrust","wger_1642","machine_hip_thrust","wger_1528","single_leg_glute_bridge","wger_1740","dataset_1408","long_lever_bridge_hold","dataset_3561","dataset_1422","dataset_3523","wger_1503","wger_1686"] },
  { start: start_0111, end: end_0111, small: small_0111, title: "Body Leg Lifts", fits: ["dataset_0795","wger_1294"], similar: ["wger_1285"] },
  { start: start_0112, end: end_0112, small: small_0112, title: "One Legged Cable Kickback", fits: ["cable_glute_kickback","everkinetic_453","wger_1131","dataset_0228"], similar: ["machine_glute_kickback","wger_1132","wger_1723","dataset_2286","wger_1613","everkinetic_450"] },
  { start: start_0113, end: end_0113, small: small_0113, title: "Side Plank", fits: ["side_plank","wger_580","wger_2509","wger_1019"], similar: ["side_plank_knees","dataset_3544","wger_1288","dataset_0705","wger_1099","dataset_1774"] },
  { start: start_0114, end: end_0114, small: small_0114, title: "Barbell Lunges", fits: ["everkinetic_459","wger_46","dataset_0054","wger_802","everkinetic_480"], similar: ["front_rack_lunge","dataset_2810"] },
  { start: start_0115, end: end_0115, small: small_0115, title: "Dumbbell Lunges", fits: ["everkinetic_462","dataset_0336","wger_205","wger_206","db_walking_lunge"], similar: ["wger_1324","wger_984","dataset_3470","dataset_1460","db_split_squat","wger_1366","split_squat","dataset_2368","wger_991","wger_992","wger_1734","dataset_3635","dataset_1732","dataset_3644","dataset_0536"] },
  { start: start_0117, end: end_0117, small: small_0117, title: "Lying Leg Curl Machine", fits: ["lying_leg_curl","everkinetic_468","wger_365","dataset_0586","leg_curl","wger_364","wger_2495"], similar: ["dataset_3195","dataset_0339","wger_1603","dataset_0582"] },
  { start: start_0118, end: end_0118, small: small_0118, title: "Romanian Dead Lift", fits: ["barbell_rdl","everkinetic_471","dataset_0085","wger_1700","wger_507"], similar: ["wger_627","dataset_0116","wger_1688"] },
  { start: start_0119, end: end_0119, small: small_0119, title: "Seated Leg Curl", fits: ["seated_leg_curl","everkinetic_474","wger_366","dataset_0599"], similar: [] },
  { start: start_0120, end: end_0120, small: small_0120, title: "Standing Leg Curls", fits: ["standing_leg_curl","everkinetic_477","wger_367"], similar: [] },
  { start: start_0122, end: end_0122, small: small_0122, title: "Barbell Squat", fits: ["barbell_squat","everkinetic_485","dataset_1461","dataset_1462","wger_1801","wger_615","dataset_1436","dataset_1435","tempo_squat","wger_2662"], similar: ["wger_1437","pin_start_squat","cambered_bar_squat","safety_bar_squat"] },
  { start: start_0123, end: end_0123, small: small_0123, title: "Hack Squat Machine", fits: ["hack_squat","everkinetic_870","wger_1414","dataset_0743","wger_1464"], similar: ["v_squat","pendulum_squat","wger_1521","wger_1527"] },
  { start: start_0124, end: end_0124, small: small_0124, title: "Smith Machine Squats", fits: ["smith_squat","everkinetic_875","wger_341","wger_1747","dataset_0770","dataset_3281","dataset_1434"], similar: ["dataset_3142","everkinetic_877","dataset_0755","dataset_0750"] },
  { start: start_0125, end: end_0125, small: small_0125, title: "Hack Squat with barbell", fits: ["everkinetic_876","dataset_0046","wger_43"], similar: [] },
  { start: start_0127, end: end_0127, small: small_0127, title: "Leg Press", fits: ["leg_press","wger_371","dataset_0739","dataset_1463","dataset_1464","dataset_0740","wger_374"], similar: ["dataset_1425","horizontal_leg_press","dataset_2611","dataset_2287","wger_375"] },
  { start: start_0128, end: end_0128, small: small_0128, title: "Rear Lunges with Barbell", fits: ["everkinetic_879","dataset_0077","dataset_0078","wger_1830"], similar: [] },
  { start: start_0129, end: end_0129, small: small_0129, title: "Rear Lunges with Dumbbell", fits: ["everkinetic_880","wger_1651"], similar: ["reverse_lunge","wger_999","wger_1102"] },
  { start: start_0130, end: end_0130, small: small_0130, title: "Squats using Dumbbells", fits: ["everkinetic_881","dataset_0413"], similar: ["bodyweight_squat","wger_1312","dataset_3533","goblet_squat","wger_203","dataset_0534","wger_1963","wger_1803","dataset_0852","dataset_2803"] },
  { start: start_0131, end: end_0131, small: small_0131, title: "Side Squats with Barbell", fits: ["everkinetic_882","dataset_1410","dataset_0098","dataset_0097"], similar: ["side_lunge","wger_1907","wger_986","wger_987","wger_1407","cossack_squat","lateral_lunge_shift","wger_1653","dataset_3643","archer_squat","wger_1604"] },
  { start: start_0132, end: end_0132, small: small_0132, title: "Single Leg Squat with Barbell", fits: ["everkinetic_883"], similar: ["dataset_0068"] },
  { start: start_0133, end: end_0133, small: small_0133, title: "Squat to Bench with Barbell", fits: ["everkinetic_884","dataset_0026","wger_977"], similar: ["wger_397"] },
  { start: start_0134, end: end_0134, small: small_0134, title: "Step Ups with Barbell", fits: ["everkinetic_885","dataset_0114"], similar: [] },
  { start: start_0135, end: end_0135, small: small_0135, title: "Hip Adduction", fits: ["everkinetic_886","dataset_0168","wger_1724"], similar: [] },
  { start: start_0136, end: end_0136, small: small_0136, title: "Squat to Bench with Dumbbells", fits: ["everkinetic_887","dataset_0291"], similar: [] },
  { start: start_0137, end: end_0137, small: small_0137, title: "Step Ups with Dumbbells", fits: ["everkinetic_888","db_step_up","dataset_0431","wger_722"], similar: ["step_up","wger_981","dataset_1008","dataset_2796","dataset_2812"] },
  { start: start_0138, end: end_0138, small: small_0138, title: "Front Squat with Barbell", fits: ["front_squat","everkinetic_889","dataset_0042","wger_257","pause_front_squat","dataset_0039"], similar: ["dataset_0029","wger_1640","wger_1361","dataset_0533","dataset_1433","dataset_3194"] },
  { start: start_0139, end: end_0139, small: small_0139, title: "Front Squat to Bench with Barbells", fits: ["everkinetic_890","dataset_0024"], similar: [] },
  { start: start_0140, end: end_0140, small: small_0140, title: "Iron Cross with Dumbbells", fits: ["everkinetic_891"], similar: [] },
  { start: start_0141, end: end_0141, small: small_0141, title: "Jefferson Squats with Barbell", fits: ["everkinetic_892","dataset_0051"], similar: [] },
  { start: start_0142, end: end_0142, small: small_0142, title: "Leg Extensions", fits: ["leg_extension","everkinetic_893","wger_369","dataset_0585"], similar: ["wger_71","dataset_3007","seated_knee_extension"] },
  { start: start_0143, end: end_0143, small: small_0143, title: "Narrow Stance Leg Press", fits: ["everkinetic_894","wger_373"], similar: [] },
  { start: start_0144, end: end_0144, small: small_0144, title: "Lying Squat", fits: ["everkinetic_895","dataset_0744"], similar: [] },
  { start: start_0145, end: end_0145, small: small_0145, title: "Narrow Stance Hack Squats", fits: ["everkinetic_896","dataset_0741"], similar: [] },
  { start: start_0146, end: end_0146, small: small_0146, title: "Narrow Stance Squat with Barbell", fits: ["everkinetic_897","dataset_0063"], similar: [] },
  { start: start_0147, end: end_0147, small: small_0147, title: "One Leg Squat with Barbell", fits: ["dataset_0099","everkinetic_898"], similar: ["bulgarian_split_squat","wger_1706","dataset_0410","bodyweight_bulgarian_split_squat","wger_988","wger_989","dataset_0768","dataset_1001","dataset_0809"] },
  { start: start_0148, end: end_0148, small: small_0148, title: "One Arm Snatch with Barbell", fits: ["everkinetic_899","dataset_0067"], similar: ["dataset_3888","wger_1947"] },
  { start: start_0150, end: end_0150, small: small_0150, title: "One Arm Side Deadlift with Barbell", fits: ["everkinetic_900","dataset_0066"], similar: [] },
  { start: start_0151, end: end_0151, small: small_0151, title: "Overhead Squat with Barbell", fits: ["everkinetic_901","wger_441","dataset_0069"], similar: [] },
  { start: start_0152, end: end_0152, small: small_0152, title: "Pile Squat with Dumbbell", fits: ["everkinetic_902"], similar: ["wger_1088","wger_1612","wger_632","sumo_deadlift","dataset_0117","wger_630"] },
  { start: start_0154, end: end_0154, small: small_0154, title: "Speed Squats with Barbell", fits: ["everkinetic_903","dataset_0101"], similar: [] },
  { start: start_0155, end: end_0155, small: small_0155, title: "Squats with Exercise Bands", fits: ["everkinetic_904","dataset_1004"], similar: [] },
  { start: start_0156, end: end_0156, small: small_0156, title: "Thigh Abductor", fits: ["hip_abduction","everkinetic_905","wger_2491","wger_1748","wger_1672","dataset_0597"], similar: ["dataset_3006"] },
  { start: start_0157, end: end_0157, small: small_0157, title: "Thigh Adductor", fits: ["hip_adduction","everkinetic_906","wger_2492","wger_12","dataset_0598"], similar: [] },
  { start: start_0158, end: end_0158, small: small_0158, title: "Weighted Sissy Squat with Weight Plate", fits: ["everkinetic_907","dataset_0851"], similar: ["dataset_1489"] },
  { start: start_0160, end: end_0160, small: small_0160, title: "Wide Stance Squat with Barbell", fits: ["everkinetic_908","dataset_0124"], similar: [] },
  { start: start_0161, end: end_0161, small: small_0161, title: "Zecher Squats", fits: ["everkinetic_909","dataset_0127","dataset_1545"], similar: [] },
  { start: start_0162, end: end_0162, small: small_0162, title: "Bench Dips", fits: ["wger_197","dataset_0813","dataset_0812","dataset_1753"], similar: ["everkinetic_910","bench_dip","dataset_0129","dataset_1399","wger_1320","dataset_0815","dataset_0830","dataset_1754","wger_1774"] },
  { start: start_0163, end: end_0163, small: small_0163, title: "Incline Pushdown with Cable", fits: ["everkinetic_911","dataset_0172"], similar: [] },
  { start: start_0164, end: end_0164, small: small_0164, title: "Incline Triceps Extension with Cable", fits: ["everkinetic_912","dataset_0173"], similar: ["dataset_1725"] },
  { start: start_0165, end: end_0165, small: small_0165, title: "Lying Tricep Extension with Cable", fits: ["everkinetic_913","dataset_0186"], similar: [] },
  { start: start_0166, end: end_0166, small: small_0166, title: "One Arm Tricep Extension with Cable", fits: ["everkinetic_914","dataset_1723","wger_1969","wger_803","dataset_0231"], similar: ["wger_1662","wger_1298"] },
  { start: start_0168, end: end_0168, small: small_0168, title: "Decline Close Grip Bench to Skull Crusher", fits: ["everkinetic_916","dataset_0035","everkinetic_918","dataset_2186","dataset_0448"], similar: [] },
  { start: start_0169, end: end_0169, small: small_0169, title: "Decline Triceps Extension with Dumbbell", fits: ["everkinetic_917","dataset_0306"], similar: [] },
  { start: start_0170, end: end_0170, small: small_0170, title: "Decline EZ Bar Triceps Extension with Barbell", fits: ["dataset_1748"], similar: [] },
  { start: start_0171, end: end_0171, small: small_0171, title: "Tricep Dips using Machine", fits: ["machine_dip","everkinetic_919","dataset_1451","dataset_0591"], similar: [] },
  { start: start_0172, end: end_0172, small: small_0172, title: "Tricep Dips using Body Weight", fits: ["everkinetic_920","dataset_0814"], similar: ["dataset_1755","dataset_1767","dataset_0019","wger_1372"] },
  { start: start_0173, end: end_0173, small: small_0173, title: "One Arm Triceps Extension with Dumbbell", fits: [], similar: ["dataset_0362","dataset_0423","everkinetic_949","dataset_1738","everkinetic_921"] },
  { start: start_0174, end: end_0174, small: small_0174, title: "Incline Triceps Extension with Barbell", fits: ["everkinetic_922","dataset_0449"], similar: ["dataset_1752"] },
  { start: start_0175, end: end_0175, small: small_0175, title: "JM Press", fits: ["dataset_0052"], similar: ["dataset_0450","wger_1302"] },
  { start: start_0176, end: end_0176, small: small_0176, title: "Kneeling Triceps Concentration Extension with Cable", fits: ["everkinetic_924","dataset_0152"], similar: [] },
  { start: start_0177, end: end_0177, small: small_0177, title: "Kneeling Triceps Extension with Cable", fits: ["everkinetic_925","dataset_0176"], similar: [] },
  { start: start_0178, end: end_0178, small: small_0178, title: "Low Triceps Extension with Cable", fits: ["dataset_1726","everkinetic_926"], similar: [] },
  { start: start_0179, end: end_0179, small: small_0179, title: "Lying Close-Grip Triceps Extension Behind the Head with Barbell", fits: ["everkinetic_927","dataset_1720"], similar: [] },
  { start: start_0180, end: end_0180, small: small_0180, title: "Lying Close Grip Triceps Press to Chin with Barbell", fits: ["ez_skullcrusher","wger_246","everkinetic_928"], similar: ["wger_1468"] },
  { start: start_0182, end: end_0182, small: small_0182, title: "Lying Triceps Extension Across Face with Dumbbell", fits: ["everkinetic_930","dataset_0337"], similar: [] },
  { start: start_0183, end: end_0183, small: small_0183, title: "Lying Triceps Press with Barbell", fits: ["barbell_skullcrusher","everkinetic_931","dataset_0057","dataset_0060","dataset_0061","wger_1480","dataset_0056"], similar: ["dataset_1721"] },
  { start: start_0184, end: end_0184, small: small_0184, title: "Lying Two Arm Triceps Extension with Dumbbell", fits: ["db_skullcrusher","everkinetic_932","everkinetic_929","dataset_0351","wger_245","dataset_0338"], similar: ["dataset_1729","dataset_1746"] },
  { start: start_0186, end: end_0186, small: small_0186, title: "Single Arm Pronated Triceps Extension with Dumbbell", fits: ["dataset_0344","everkinetic_935"], similar: [] },
  { start: start_0187, end: end_0187, small: small_0187, title: "Single Arm Supinated Triceps Extension with Dumbbell", fits: ["dataset_0346","everkinetic_936"], similar: ["dataset_1735"] },
  { start: start_0188, end: end_0188, small: small_0188, title: "Close Triceps Pushup", fits: ["everkinetic_937","wger_1086","dataset_0259"], similar: ["diamond_pushup","dataset_0283","wger_386","dataset_2398","dataset_0490","dataset_0660","dataset_0975","dataset_1701"] },
  { start: start_0189, end: end_0189, small: small_0189, title: "Reverse Grip Triceps Pushdown", fits: ["everkinetic_938","dataset_0207"], similar: ["dataset_2406"] },
  { start: start_0190, end: end_0190, small: small_0190, title: "Reverse Triceps Bench Press with Barbell", fits: ["everkinetic_939","wger_498","dataset_2187"], similar: ["dataset_1258"] },
  { start: start_0191, end: end_0191, small: small_0191, title: "Seated One Arm Triceps Extension with Dumbbell", fits: ["dataset_0398","everkinetic_940"], similar: [] },
  { start: start_0192, end: end_0192, small: small_0192, title: "Seated Two-Arm Triceps Extension with Dumbbell", fits: ["dataset_0394","dataset_1737","everkinetic_941"], similar: ["dataset_1730"] },
  { start: start_0193, end: end_0193, small: small_0193, title: "Seated Overhead Triceps Extension with Barbell", fits: ["everkinetic_942","dataset_0092"], similar: ["dataset_1718","dataset_0453"] },
  { start: start_0194, end: end_0194, small: small_0194, title: "Seated Triceps Press with Dumbbell", fits: ["everkinetic_943","dataset_2188","dataset_0389","wger_549"], similar: ["dataset_2189","dataset_1736","dataset_1747"] },
  { start: start_0195, end: end_0195, small: small_0195, title: "Smith Machine Close Grip Bench Press", fits: ["dataset_0751","wger_598"], similar: ["dataset_1625"] },
  { start: start_0196, end: end_0196, small: small_0196, title: "Bent-Over One Arm Triceps Extension with Dumbbell", fits: ["everkinetic_945","dataset_1740"], similar: ["wger_1509","dataset_0860"] },
  { start: start_0197, end: end_0197, small: small_0197, title: "Bent-Over Two Arm Triceps Extension with Dumbbell", fits: ["everkinetic_946","dataset_1741","dataset_0420","dataset_0333","wger_655"], similar: ["dataset_1739","dataset_1728","dataset_1734","dataset_1742","wger_1490"] },
  { start: start_0198, end: end_0198, small: small_0198, title: "Standing Triceps Extension", fits: ["db_triceps_extension","everkinetic_915","dataset_0430","wger_1336","wger_211"], similar: ["dataset_0373"] },
  { start: start_0199, end: end_0199, small: small_0199, title: "One Arm Low-Pulley Triceps Extension with Cable", fits: ["everkinetic_948","wger_1668"], similar: ["cable_overhead_triceps","wger_1513","dataset_0194","dataset_1722","dataset_1724","dataset_1727"] },
  { start: start_0201, end: end_0201, small: small_0201, title: "Standing Overhead Triceps Extension with Barbell", fits: ["everkinetic_950","dataset_0109","wger_50","dataset_0637"], similar: ["dataset_1749","wger_1519"] },
  { start: start_0202, end: end_0202, small: small_0202, title: "Standing Triceps Extension with Towel", fits: ["everkinetic_951","dataset_0018"], similar: [] },
  { start: start_0203, end: end_0203, small: small_0203, title: "Tate Press with Dumbbell", fits: ["everkinetic_952","everkinetic_27","wger_1824","dataset_0436"], similar: [] },
  { start: start_0204, end: end_0204, small: small_0204, title: "Triceps Kickback with Dumbbell", fits: ["db_kickback","everkinetic_953","wger_1703","dataset_0354"], similar: [] },
  { start: start_0205, end: end_0205, small: small_0205, title: "Triceps Pushdown with Cable", fits: ["triceps_pushdown","everkinetic_954","wger_1185","dataset_0201","wger_660","wger_659","wger_805"], similar: ["wger_1661","wger_2522","wger_1481","wger_1485"] },
  { start: start_0206, end: end_0206, small: small_0206, title: "Triceps Pushdown with Rope and Cable", fits: ["everkinetic_955","wger_1900","dataset_0200"], similar: ["dataset_0149"] },
  { start: start_0207, end: end_0207, small: small_0207, title: "Triceps Pushdown with V Bar and Cable", fits: ["everkinetic_956","dataset_0241"], similar: ["dataset_2405"] },
  { start: start_0208, end: end_0208, small: small_0208, title: "Weighted Ball Side Bend", fits: ["everkinetic_957","dataset_0850"], similar: [] },
  { start: start_0209, end: end_0209, small: small_0209, title: "Incline Triceps Extensions with Dumbbell", fits: ["everkinetic_958","dataset_0330","dataset_1733","wger_911"], similar: [] },
  { start: start_0210, end: end_0210, small: small_0210, title: "Triceps Extensions using Machine", fits: ["machine_triceps_extension","everkinetic_960","dataset_0607","wger_661"], similar: [] },
  { start: start_0211, end: end_0211, small: small_0211, title: "Biceps Curls with Barbell", fits: ["barbell_curl","dataset_0031","wger_91"], similar: ["dataset_2407","dataset_0023","dataset_1683"] },
  { start: start_0212, end: end_0212, small: small_0212, title: "Standing Biceps Curl with Cable", fits: ["cable_curl","everkinetic_962","dataset_0868","wger_95","wger_1531","wger_912","dataset_1630"], similar: ["dataset_0229","dataset_1641","dataset_1644"] },
  { start: start_0213, end: end_0213, small: small_0213, title: "Alternating Hammer Curl with Dumbbell", fits: ["everkinetic_963","wger_1567"], similar: ["dataset_1648","dataset_1671","dataset_1669"] },
  { start: start_0214, end: end_0214, small: small_0214, title: "Alternating Incline Curl with Dumbbell", fits: ["everkinetic_964"], similar: [] },
  { start: start_0215, end: end_0215, small: small_0215, title: "Lying Incline Curl with Barbell", fits: ["dataset_0072","everkinetic_995","everkinetic_965"], similar: ["dataset_0454"] },
  { start: start_0216, end: end_0216, small: small_0216, title: "Hammer Curls with Rope and Cable", fits: ["cable_hammer_curl","everkinetic_966","dataset_0165","wger_275"], similar: [] },
  { start: start_0217, end: end_0217, small: small_0217, title: "Preacher Curl with Cable", fits: ["everkinetic_967","dataset_0195"], similar: ["dataset_1633","dataset_1639","dataset_1635","dataset_0209","dataset_1640"] },
  { start: start_0218, end: end_0218, small: small_0218, title: "Close Grip EZ Bar Curl with Barbell", fits: ["everkinetic_968","dataset_0446"], similar: [] },
  { start: start_0219, end: end_0219, small: small_0219, title: "Close Grip Standing Biceps Curls with Barbell", fits: ["everkinetic_969","dataset_0106"], similar: [] },
  { start: start_0220, end: end_0220, small: small_0220, title: "Concentration Curls with Dumbbell", fits: ["concentration_curl","everkinetic_970","wger_202"], similar: ["dataset_0418","dataset_0421","wger_1109","dataset_1642","dataset_0976","dataset_0403","dataset_1770"] },
  { start: start_0221, end: end_0221, small: small_0221, title: "Cross Body Hammer Curl with Dumbbell", fits: ["everkinetic_971","wger_1502","dataset_0298","dataset_1657"], similar: [] },
  { start: start_0222, end: end_0222, small: small_0222, title: "Drag Curl with Barbell", fits: ["everkinetic_972","dataset_0038"], similar: ["wger_1224","dataset_1632"] },
  { start: start_0223, end: end_0223, small: small_0223, title: "Alternating Bicep Curl with Dumbbell", fits: ["everkinetic_973","wger_1012","wger_1192","dataset_0285"], similar: ["dataset_2403","dataset_1670","wger_975"] },
  { start: start_0224, end: end_0224, small: small_0224, title: "Biceps Curl with Dumbbell", fits: ["db_curl","everkinetic_974","dataset_0294","wger_1931","wger_92","dataset_0416","wger_621"], similar: ["dataset_2401","wger_974","wger_1482","wger_1226","wger_1483","wger_1511","wger_1512","dataset_1664","wger_1666","dataset_5201","dataset_0853"] },
  { start: start_0225, end: end_0225, small: small_0225, title: "Prone Incline Biceps Curl with Dumbbell", fits: ["db_spider_curl","everkinetic_975","dataset_0374","wger_1465"], similar: ["dataset_1665","dataset_1674","dataset_1667","dataset_1675","dataset_1666"] },
  { start: start_0226, end: end_0226, small: small_0226, title: "EZ Bar Curl with Barbell", fits: ["ez_curl","everkinetic_976","dataset_0447","wger_94","dataset_2741"], similar: ["dataset_2404","dataset_1458"] },
  { start: start_0227, end: end_0227, small: small_0227, title: "Biceps Hammer Curl with Dumbbell", fits: ["hammer_curl","everkinetic_977","wger_272","wger_2504","dataset_0313","dataset_0312"], similar: ["dataset_2402","dataset_1678","dataset_3560","dataset_0636"] },
  { start: start_0228, end: end_0228, small: small_0228, title: "Flexor Incline Curls with Dumbbell", fits: ["incline_db_curl","everkinetic_978","everkinetic_980","dataset_0315","wger_204","dataset_0317"], similar: ["dataset_0320","dataset_1645"] },
  { start: start_0231, end: end_0231, small: small_0231, title: "Incline Inner Biceps Curl with Dumbbell", fits: ["everkinetic_981","dataset_0322"], similar: [] },
  { start: start_0232, end: end_0232, small: small_0232, title: "Lying Bicep Cable Curl", fits: ["everkinetic_982","dataset_1634"], similar: [] },
  { start: start_0233, end: end_0233, small: small_0233, title: "Lying Close Grip Biceps Curls with Cable", fits: ["everkinetic_983","dataset_0182"], similar: [] },
  { start: start_0234, end: end_0234, small: small_0234, title: "Lying High Bench Biceps Curl with Barbell", fits: ["everkinetic_984"], similar: [] },
  { start: start_0235, end: end_0235, small: small_0235, title: "Lying Supine Biceps Curl with Dumbbell", fits: ["everkinetic_985","dataset_1661","dataset_0350","wger_1530"], similar: ["dataset_1662"] },
  { start: start_0236, end: end_0236, small: small_0236, title: "Preacher Curl with Machine", fits: ["machine_biceps_curl","everkinetic_986","dataset_0592","dataset_1614","wger_1424","dataset_0575","everkinetic_1004"], similar: ["dataset_1615","dataset_1616"] },
  { start: start_0237, end: end_0237, small: small_0237, title: "One Arm Preacher Curl with Dumbbell", fits: ["everkinetic_987","wger_584"], similar: ["dataset_1414"] },
  { start: start_0238, end: end_0238, small: small_0238, title: "Overhead Curl with Cable", fits: ["everkinetic_988","dataset_1636","everkinetic_979"], similar: ["dataset_1643","dataset_1637"] },
  { start: start_0239, end: end_0239, small: small_0239, title: "Preacher Curl with Barbell", fits: ["preacher_curl","everkinetic_989","dataset_0070","wger_465","dataset_1627","dataset_0059"], similar: ["wger_913","dataset_0081","dataset_0452"] },
  { start: start_0240, end: end_0240, small: small_0240, title: "Preacher Hammer Curl with Dumbbell", fits: ["everkinetic_990","dataset_0370"], similar: ["dataset_1646","dataset_1663"] },
  { start: start_0241, end: end_0241, small: small_0241, title: "Reverse Plate Curls with Weight", fits: ["everkinetic_991"], similar: [] },
  { start: start_0242, end: end_0242, small: small_0242, title: "Seated Close Grip Concentration Curls with Barbell", fits: ["everkinetic_992","dataset_0089","dataset_1682"], similar: ["dataset_2414"] },
  { start: start_0243, end: end_0243, small: small_0243, title: "Seated Bicep Curl with Dumbbell", fits: ["everkinetic_993","dataset_1677","dataset_0391","wger_1289"], similar: ["everkinetic_994","dataset_0393","wger_1448","dataset_3123"] },
  { start: start_0246, end: end_0246, small: small_0246, title: "Standing Inner Biceps Curl with Dumbbell", fits: ["everkinetic_996","dataset_2321","wger_1225"], similar: [] },
  { start: start_0247, end: end_0247, small: small_0247, title: "Standing One Arm Bicep Curl with Cable", fits: ["everkinetic_997","dataset_0190"], similar: ["wger_1493","dataset_1413"] },
  { start: start_0248, end: end_0248, small: small_0248, title: "Standing One Arm Curl Over Incline Bench with Dumbbell", fits: ["everkinetic_998","dataset_0422"], similar: ["dataset_0428"] },
  { start: start_0249, end: end_0249, small: small_0249, title: "Two-Arm Preacher Curl with Dumbbell", fits: ["everkinetic_999","dataset_0402","wger_208","dataset_0372"], similar: ["dataset_1647","wger_1657","wger_1658","dataset_1673","dataset_0384"] },
  { start: start_0250, end: end_0250, small: small_0250, title: "Wide Grip Standing Biceps Curl with Barbell", fits: ["everkinetic_1000","dataset_1629","dataset_0113"], similar: [] },
  { start: start_0251, end: end_0251, small: small_0251, title: "Zottman Curl with Dumbbells", fits: ["everkinetic_1001","wger_1683","dataset_0439"], similar: [] },
  { start: start_0252, end: end_0252, small: small_0252, title: "Zottman Preacher Curl with Dumbbells", fits: ["dataset_2293","dataset_1672"], similar: ["everkinetic_1002","dataset_2294"] },
  { start: start_0254, end: end_0254, small: small_0254, title: "One Arm Bicep Curl with Olympic Bar or Barbell", fits: ["everkinetic_1005"], similar: [] },
  { start: start_0255, end: end_0255, small: small_0255, title: "Biceps Curl Seated on Stability Ball with Dumbbell", fits: ["everkinetic_1006","dataset_0390"], similar: ["dataset_1650","dataset_1668","dataset_1659","dataset_1660","dataset_1679","dataset_1676"] },
  { start: start_0256, end: end_0256, small: small_0256, title: "Biceps Curl Squat with Dumbbell", fits: ["everkinetic_1007","dataset_1655"], similar: [] },
  { start: start_0257, end: end_0257, small: small_0257, title: "Biceps Curl Reverse with Dumbbells", fits: ["everkinetic_1008","dataset_1654","dataset_0382","dataset_0429"], similar: ["dataset_0425","reverse_curl","dataset_0080","dataset_0110","wger_1290","wger_495","wger_493","dataset_0451","dataset_0206","wger_914","wger_439"] },
  { start: start_0258, end: end_0258, small: small_0258, title: "One Arm Bicep Concentration on Stability Ball with Dumbbell", fits: ["everkinetic_1009","dataset_0353"], similar: [] },
  { start: start_0259, end: end_0259, small: small_0259, title: "Bicep Curl with Deadlift with Barbell", fits: ["everkinetic_1010"], similar: [] },
  { start: start_0260, end: end_0260, small: small_0260, title: "Biceps Curl with Overhead Extension using Dumbbells on Stability Ball", fits: ["everkinetic_1011"], similar: [] },
  { start: start_0261, end: end_0261, small: small_0261, title: "Quick Alternating Biceps Curls with Band", fits: ["everkinetic_1012","dataset_0968"], similar: ["dataset_0986"] },
  { start: start_0262, end: end_0262, small: small_0262, title: "Bicep Curl Lunge with Bowling Motion", fits: ["everkinetic_1013"], similar: ["dataset_1651"] },
  { start: start_0263, end: end_0263, small: small_0263, title: "Bicep Curl on Stability Ball with Leg Raised", fits: ["dataset_1649","everkinetic_1014","dataset_1652"], similar: [] },
  { start: start_0264, end: end_0264, small: small_0264, title: "Lateral Lunge with Bicep Curl with Dumbbell", fits: ["everkinetic_1016"], similar: [] },
  { start: start_0265, end: end_0265, small: small_0265, title: "Forward Lunge with Bicep Curl using Dumbbell", fits: [], similar: ["everkinetic_1017","dataset_1658"] },
  { start: start_0266, end: end_0266, small: small_0266, title: "Step Up Single Leg Balance with Bicep Curl using Dumbbells", fits: [], similar: ["everkinetic_1018","dataset_1684"] },
  { start: start_0267, end: end_0267, small: small_0267, title: "Medicine Ball Biceps Curl on Stability Ball", fits: ["everkinetic_1019","dataset_0847"], similar: [] },
  { start: start_0268, end: end_0268, small: small_0268, title: "Stork Stance Bicep Curl with Dumbbells", fits: ["everkinetic_1020","dataset_1653"], similar: [] },
  { start: start_0269, end: end_0269, small: small_0269, title: "Biceps Curl V Sit on Dome with Dumbbells", fits: ["everkinetic_1021","dataset_1656"], similar: [] },
  { start: start_0270, end: end_0270, small: small_0270, title: "Ankle Circles", fits: ["everkinetic_1022","wger_1864"], similar: ["seated_ankle_circles"] },
  { start: start_0272, end: end_0272, small: small_0272, title: "Seated Calf Raise with Barbell", fits: ["everkinetic_1024","dataset_0088"], similar: [] },
  { start: start_0273, end: end_0273, small: small_0273, title: "Calves Press on Leg Machine", fits: ["leg_press_calf_raise","everkinetic_1025","wger_146","wger_1515","dataset_0738","dataset_1391"], similar: ["dataset_2334","dataset_1392","dataset_0742","dataset_2289","dataset_2335","dataset_1385"] },
  { start: start_0274, end: end_0274, small: small_0274, title: "Calf Raises with Band", fits: ["dataset_1369","everkinetic_1026"], similar: ["dataset_0999"] },
  { start: start_0275, end: end_0275, small: small_0275, title: "Donkey Calf Raises", fits: ["everkinetic_1027"], similar: ["dataset_0284","donkey_calf_raise","dataset_1253"] },
  { start: start_0276, end: end_0276, small: small_0276, title: "Seated One Leg Calf Raise with Dumbbell", fits: ["everkinetic_1028","dataset_0400","dataset_1380","dataset_1381"], similar: ["dataset_1379","wger_1620","dataset_1395"] },
  { start: start_0277, end: end_0277, small: small_0277, title: "Knee Circles", fits: ["everkinetic_1029","dataset_0257"], similar: [] },
  { start: start_0278, end: end_0278, small: small_0278, title: "Rocking Standing Calf Raise with Barbell", fits: ["everkinetic_1030","dataset_0111"], similar: [] },
  { start: start_0279, end: end_0279, small: small_0279, title: "Seated Calf Raise using Machine", fits: ["seated_calf_raise","everkinetic_1031","dataset_0594","wger_590"], similar: [] },
  { start: start_0280, end: end_0280, small: small_0280, title: "Smith Machine Reverse Calf Raises", fits: ["everkinetic_1032","dataset_0763"], similar: ["dataset_1396"] },
  { start: start_0281, end: end_0281, small: small_0281, title: "Standing Barbell Calf Raise", fits: ["everkinetic_1033","dataset_1372","dataset_0108"], similar: ["dataset_1370","calf_raise","dataset_1373","wger_1243","dataset_1397","dataset_1490","db_calf_raise","dataset_0417","everkinetic_1035","dataset_0773"] },
  { start: start_0282, end: end_0282, small: small_0282, title: "Standing Calf Raises using Machine", fits: ["standing_calf_raise","everkinetic_1034","wger_622","dataset_0605"], similar: ["wger_148","wger_1466","dataset_1383","dataset_1375","dataset_1384","dataset_2315"] },
  { start: start_0284, end: end_0284, small: small_0284, title: "Air Bike", fits: ["bicycle_crunch","everkinetic_1036","wger_1412"], similar: ["dataset_0972"] },
  { start: start_0285, end: end_0285, small: small_0285, title: "Ab Rollout with Barbell", fits: ["dataset_0103","everkinetic_1037"], similar: ["dataset_0796"] },
  { start: start_0286, end: end_0286, small: small_0286, title: "Ab Rollout on Knees with Barbell", fits: ["everkinetic_1038","wger_41","dataset_0084"], similar: ["ab_wheel_rollout","wger_1573","dataset_0857","dataset_0083"] },
  { start: start_0287, end: end_0287, small: small_0287, title: "Bent Knee Hip Raise", fits: ["everkinetic_1039","dataset_0484"], similar: ["reverse_crunch","wger_1772","dataset_0138","dataset_0865"] },
  { start: start_0288, end: end_0288, small: small_0288, title: "Seated Ab Crunch with Cable", fits: ["everkinetic_1040","dataset_0212"], similar: ["cable_crunch","dataset_0175","wger_173","machine_ab_crunch","wger_1924","wger_172","dataset_1452","dataset_3760"] },
  { start: start_0289, end: end_0289, small: small_0289, title: "Cross Body Crunch", fits: ["everkinetic_1041","dataset_0443","dataset_2312"], similar: ["oblique_crunch","dataset_1495","dataset_0635","wger_1479"] },
  { start: start_0290, end: end_0290, small: small_0290, title: "Crunches with Legs on Stability Ball", fits: ["everkinetic_1042"], similar: [] },
  { start: start_0291, end: end_0291, small: small_0291, title: "Crunches", fits: ["wger_174"], similar: ["crunch","dataset_0274","wger_167","wger_1933","wger_1648"] },
  { start: start_0292, end: end_0292, small: small_0292, title: "Decline Crunch", fits: ["decline_crunch","everkinetic_1044","dataset_0282"], similar: ["dataset_3670","wger_171","sit_up","dataset_0735","dataset_3679","wger_591"] },
  { start: start_0293, end: end_0293, small: small_0293, title: "Decline Oblique Crunch", fits: ["dataset_0495","everkinetic_1045"], similar: [] },
  { start: start_0294, end: end_0294, small: small_0294, title: "Side Bend with Dumbbell", fits: ["db_side_bend","everkinetic_1046","wger_1650","wger_1188","wger_577"], similar: ["dataset_0096","dataset_0222"] },
  { start: start_0295, end: end_0295, small: small_0295, title: "Stability Ball Abdominal Crunch", fits: ["everkinetic_1047","wger_165","dataset_0271","dataset_2297"], similar: ["dataset_0272","dataset_0840"] },
  { start: start_0296, end: end_0296, small: small_0296, title: "Exercise Ball Pull In", fits: ["everkinetic_1048","dataset_0650"], similar: ["dataset_0807"] },
];
