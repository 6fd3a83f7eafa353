package com.corvalinemobile.share

import android.os.Bundle
import com.facebook.react.ReactActivity
import com.facebook.react.ReactActivityDelegate
import com.facebook.react.defaults.DefaultReactActivityDelegate

/** Opens when another app shares something. Runs the main app's JavaScript, which adapts to `presentation`. */
class ShareActivity : ReactActivity() {
  override fun onCreate(savedInstanceState: Bundle?) {
    SharedItems.forgetOldFiles(this)
    // React Native creates all views again, so the system must not restore the old ones.
    super.onCreate(null)
  }

  override fun getMainComponentName(): String = "CorvalineShare"

  override fun createReactActivityDelegate(): ReactActivityDelegate =
    object : DefaultReactActivityDelegate(this, mainComponentName) {
      override fun getLaunchOptions(): Bundle = Bundle().apply { putString("presentation", "ShareExtension") }
    }
}
