/** What records are built from: closed and open records, bounded texts and numbers, times. */
export * as checks from './schema';
