package velmo.region

import android.content.Context
import android.telephony.TelephonyManager
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** The countries of the mobile network and of the SIM card. Neither needs a permission. */
class VelmoRegionModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("VelmoRegion")

    AsyncFunction("countries") {
      val phone = appContext.reactContext?.getSystemService(Context.TELEPHONY_SERVICE) as? TelephonyManager
      mapOf(
        "network" to phone?.networkCountryIso?.ifBlank { null },
        "sim" to phone?.simCountryIso?.ifBlank { null }
      )
    }
  }
}
