package com.corvalinemobile.share

import android.content.Intent
import android.net.Uri
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** Connects the JavaScript with the share target. In the main app there are no items, and the functions do nothing. */
class ShareBridgeModule : Module() {
  private val host: ShareActivity?
    get() = appContext.currentActivity as? ShareActivity

  override fun definition() = ModuleDefinition {
    Name("CorvalineShareBridge")

    AsyncFunction<List<Map<String, String>>>("getItems") {
      host?.let { SharedItems.read(it, it.intent) }.orEmpty()
    }

    Function("openUrl") { address: String ->
      host?.startActivity(Intent(Intent.ACTION_VIEW, Uri.parse(address)))
    }

    Function("close") {
      host?.let { it.runOnUiThread { it.finish() } }
    }
  }
}
