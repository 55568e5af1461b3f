import { useDisplay } from '../../../display/display-context';

/** What is said of a setting that couldn't be saved. */
export const useNotSaved = (): string =>
  useDisplay().text('التعديل ما اتحفظش. جرّب تاني.', "Couldn't save. Try again.");
