import { useState } from 'react';
import { useDisplay } from '../../display/display-context';
import { useAppActions, useAppStatus } from '../../store/app-context';
import { ResetSheet } from '../../ui/cloud/ResetSheet';
import { TaskNotice } from '../../ui/cloud/TaskNotice';
import { useTask } from '../../ui/cloud/use-task';
import { Button } from '../../ui/controls/Button';
import { Label } from '../../ui/text/Label';
import { ExportStored } from './ExportStored';

/**
 * The saved data couldn't be opened. Trying again clears nothing, and what is stored can be kept as it is. Where no try
 * helps, the way on is to start anew.
 */
export function LoadFailure({ error }: { readonly error: string }) {
  const { text } = useDisplay();
  const { retryLoad } = useAppActions();
  const isElsewhere = useAppStatus((status) => status.isElsewhere);
  return (
    <>
      <Label>{error}</Label>
      <Button title={text('جرّب تاني', 'Try again')} onPress={retryLoad} />
      {!isElsewhere && (
        <>
          <ExportStored />
          <StartAnew />
        </>
      )}
    </>
  );
}

function StartAnew() {
  const { text } = useDisplay();
  const task = useTask();
  const [isAsking, setIsAsking] = useState(false);
  return (
    <>
      <Button variant="ghost" title={text('ابدأ من جديد', 'Start over')} onPress={() => setIsAsking(true)} />
      <TaskNotice task={task} />
      <ResetSheet visible={isAsking} task={task} onClose={() => setIsAsking(false)} />
    </>
  );
}
