package com.corvalinemobile.share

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

    Function("close") {
      host?.let { it.runOnUiThread { it.finish() } }
    }
  }
}
