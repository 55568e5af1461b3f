/** Makes what one generator gives on a thread of its own, for `generate.mjs`. */
import { parentPort, workerData } from 'node:worker_threads';
import { GENERATORS } from './generators/index.mjs';

const generator = GENERATORS.find(({ name }) => name === workerData);
parentPort.postMessage(await generator.make());
