/** How the phone of the tests treats exact alarms. */
export const testAlarms = { areAllowed: true };

export const exactAlarmsAllowed = async (): Promise<boolean> => testAlarms.areAllowed;

/** The user allows them there. */
export async function openAlarmSettings(): Promise<void> {
  testAlarms.areAllowed = true;
}
