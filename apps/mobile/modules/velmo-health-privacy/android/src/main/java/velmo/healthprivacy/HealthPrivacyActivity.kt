package velmo.healthprivacy

import android.app.Activity
import android.content.Intent
import android.net.Uri
import android.os.Bundle

/** Opens the app's page on privacy for whoever asks, before sharing health data, what becomes of it. */
class HealthPrivacyActivity : Activity() {
  override fun onCreate(savedInstanceState: Bundle?) {
    super.onCreate(savedInstanceState)
    startActivity(Intent(Intent.ACTION_VIEW, Uri.parse("velmo://support")).setPackage(packageName))
    finish()
  }
}
