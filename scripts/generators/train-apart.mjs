/** Learns some of the chat's wishes on a thread of its own, for `chat-wishes.mjs`. */
import { parentPort, workerData } from 'node:worker_threads';
import { load } from './source-files.mjs';

const { train } = await load('apps/mobile/src/domain/coach/chat/wishes/train.ts');
parentPort.postMessage(train(workerData.lesson, workerData.how));
