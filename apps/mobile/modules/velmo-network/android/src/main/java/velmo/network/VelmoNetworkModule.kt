package velmo.network

import android.content.BroadcastReceiver
import android.content.Context
import android.content.Intent
import android.content.IntentFilter
import android.net.ConnectivityManager
import android.os.Build
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

private const val DATA_SAVER_EVENT = "onDataSaverChanged"

/** What a connection costs the user. Needs no permission but the one that reading the network takes. */
class VelmoNetworkModule : Module() {
  private val context: Context?
    get() = appContext.reactContext

  private val network: ConnectivityManager?
    get() = context?.getSystemService(Context.CONNECTIVITY_SERVICE) as? ConnectivityManager

  /** The system tells of the data saver apart from the network. */
  private val dataSaverReceiver = object : BroadcastReceiver() {
    override fun onReceive(context: Context, intent: Intent) {
      sendEvent(DATA_SAVER_EVENT)
    }
  }

  override fun definition() = ModuleDefinition {
    Name("VelmoNetwork")

    Events(DATA_SAVER_EVENT)

    AsyncFunction("state") {
      mapOf(
        "metered" to network?.isActiveNetworkMetered,
        // An app that the user exempts from the data saver should spare data all the same.
        "dataSaver" to network?.let {
          it.restrictBackgroundStatus != ConnectivityManager.RESTRICT_BACKGROUND_STATUS_DISABLED
        }
      )
    }

    OnStartObserving {
      val changes = IntentFilter(ConnectivityManager.ACTION_RESTRICT_BACKGROUND_CHANGED)
      // Since version 14 Android ends an app that doesn't say who may call it.
      if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.TIRAMISU) {
        context?.registerReceiver(dataSaverReceiver, changes, Context.RECEIVER_NOT_EXPORTED)
      } else {
        context?.registerReceiver(dataSaverReceiver, changes)
      }
    }

    OnStopObserving {
      context?.unregisterReceiver(dataSaverReceiver)
    }
  }
}
