package velmo.resttimer

import android.app.Notification
import android.app.NotificationChannel
import android.app.NotificationManager
import android.app.PendingIntent
import android.content.Context
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

private const val CHANNEL = "rest-countdown"
private const val COUNTDOWN = 7301

/** A countdown among the notifications, which the phone draws by itself until the rest is over. */
class VelmoRestTimerModule : Module() {
  private val context: Context?
    get() = appContext.reactContext

  private val notifications: NotificationManager?
    get() = context?.getSystemService(Context.NOTIFICATION_SERVICE) as? NotificationManager

  override fun definition() = ModuleDefinition {
    Name("VelmoRestTimer")

    AsyncFunction("show") { deadlineMs: Double, label: String ->
      val app = context ?: return@AsyncFunction
      val manager = notifications ?: return@AsyncFunction
      manager.createNotificationChannel(
        NotificationChannel(CHANNEL, label, NotificationManager.IMPORTANCE_LOW)
      )
      val deadline = deadlineMs.toLong()
      val countdown = Notification.Builder(app, CHANNEL)
        .setSmallIcon(smallIcon(app))
        .setContentTitle(label)
        .setContentIntent(openApp(app))
        .setWhen(deadline)
        .setUsesChronometer(true)
        .setChronometerCountDown(true)
        .setOngoing(true)
        .setOnlyAlertOnce(true)
        .setTimeoutAfter(maxOf(1L, deadline - System.currentTimeMillis()))
        .build()
      manager.notify(COUNTDOWN, countdown)
    }

    AsyncFunction("cancel") {
      notifications?.cancel(COUNTDOWN)
    }
  }

  /** The mark of all notifications. Android 8 can't draw the app's own icon that small, and crashes over it. */
  private fun smallIcon(app: Context): Int =
    app.resources.getIdentifier("notification_icon", "drawable", app.packageName)
      .takeIf { it != 0 } ?: app.applicationInfo.icon

  private fun openApp(app: Context): PendingIntent? =
    app.packageManager.getLaunchIntentForPackage(app.packageName)?.let {
      PendingIntent.getActivity(app, 0, it, PendingIntent.FLAG_IMMUTABLE)
    }
}
