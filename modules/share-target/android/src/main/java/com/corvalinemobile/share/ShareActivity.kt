package com.corvalinemobile.share

import android.os.Build
import android.os.Bundle
import android.webkit.WebView
import com.facebook.react.ReactActivity
import com.facebook.react.ReactActivityDelegate
import com.facebook.react.defaults.DefaultReactActivityDelegate
import java.lang.ref.WeakReference

/** Opens when another app shares something. Runs the main app's JavaScript, which adapts to `presentation`. */
class ShareActivity : ReactActivity() {
  override fun onCreate(savedInstanceState: Bundle?) {
    SharedItems.forgetOldFiles(this)
    // Another share may still be open above the app that it came from. All of them run the same JavaScript, which can
    // only navigate in one: a press in this share would open a sheet in the other.
    newest.get()?.reactDelegate?.unloadApp()
    newest = WeakReference(this)
    // React Native creates all views again, so the system must not restore the old ones.
    super.onCreate(null)
  }

  override fun onResume() {
    super.onResume()
    // A later share has emptied this one. Begin again with the same items.
    if (newest.get() !== this) recreate()
  }

  override fun getMainComponentName(): String = "CorvalineShare"

  override fun createReactActivityDelegate(): ReactActivityDelegate =
    object : DefaultReactActivityDelegate(this, mainComponentName) {
      override fun getLaunchOptions(): Bundle = Bundle().apply { putString("presentation", "ShareExtension") }
    }

  private companion object {
    var newest = WeakReference<ShareActivity>(null)

    init {
      // React Native keeps cookies in the web view's folder. Android ends a process that opens the folder of another.
      if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.P) WebView.setDataDirectorySuffix("share")
    }
  }
}
