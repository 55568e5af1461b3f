/** The phone's own form of each file in `src/device`, for `call-devices.mjs`; without the thousands of pictures. */
globalThis.deviceFiles = require.context('../../src/device', false, /^\.\/(?!picture-)[a-z-]+\.tsx?$/);
