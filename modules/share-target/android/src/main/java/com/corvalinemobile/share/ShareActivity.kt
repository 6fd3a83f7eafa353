package com.corvalinemobile.share

import android.os.Bundle
import com.facebook.react.ReactActivity
import com.facebook.react.ReactActivityDelegate
import com.facebook.react.defaults.DefaultReactActivityDelegate

/** What other apps open when they share something: the same program, which is told that it serves as share target. */
class ShareActivity : ReactActivity() {
  override fun onCreate(savedInstanceState: Bundle?) {
    SharedItems.forgetFiles(this)
    // The program draws its screens anew; what the system has kept of them would get in the way.
    super.onCreate(null)
  }

  override fun getMainComponentName(): String = "CorvalineShare"

  override fun createReactActivityDelegate(): ReactActivityDelegate =
    object : DefaultReactActivityDelegate(this, mainComponentName) {
      override fun getLaunchOptions(): Bundle = Bundle().apply { putString("presentation", "ShareExtension") }
    }
}
