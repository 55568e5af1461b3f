package velmo.exactalarms

import android.app.AlarmManager
import android.content.Context
import android.content.Intent
import android.net.Uri
import android.os.Build
import android.provider.Settings
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** Whether alerts come on the second. Since version 14 Android allows that only once the user has. */
class VelmoExactAlarmsModule : Module() {
  private val context: Context?
    get() = appContext.reactContext

  override fun definition() = ModuleDefinition {
    Name("VelmoExactAlarms")

    AsyncFunction("allowed") {
      areAllowed()
    }

    AsyncFunction("openSettings") {
      openAlarmsAndReminders()
    }
  }

  private fun areAllowed(): Boolean {
    if (Build.VERSION.SDK_INT < Build.VERSION_CODES.S) return true
    val alarms = context?.getSystemService(Context.ALARM_SERVICE) as? AlarmManager
    return alarms?.canScheduleExactAlarms() ?: true
  }

  /** The system's page "Alarms & reminders", for this app. */
  private fun openAlarmsAndReminders() {
    if (Build.VERSION.SDK_INT < Build.VERSION_CODES.S) return
    val app = context ?: return
    val page = Uri.fromParts("package", app.packageName, null)
    app.startActivity(
      Intent(Settings.ACTION_REQUEST_SCHEDULE_EXACT_ALARM, page).addFlags(Intent.FLAG_ACTIVITY_NEW_TASK)
    )
  }
}
