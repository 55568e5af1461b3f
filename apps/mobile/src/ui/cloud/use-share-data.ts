import { useDisplay } from '../../display/display-context';
import { pause } from '../../domain/basics/in-slices';
import type { Export } from '../../domain/cloud/personal-data/personal-data';
import { shareExport } from '../../domain/cloud/personal-data/share-export';
import type { Task } from './use-task';

/** Gives what shares the phone's data as a file. Years of it take seconds to write, so that is told first. */
export function useShareData({ run, tell }: Task): (makeFile: () => Export, place: string) => Promise<void> {
  const { text } = useDisplay();
  return (makeFile, place) =>
    run(async () => {
      tell({ tone: 'info', text: text('بنجهّز الملف…', 'Preparing the file…'), place });
      await pause();
      await shareExport(makeFile(), text('بياناتك من فيلمو', 'Your data from Velmo'));
      return text('ملف بياناتك جاهز.', 'Your data file is ready.');
    }, place);
}
