package com.corvalinemobile.waveform

import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import java.util.concurrent.Executors
import kotlinx.coroutines.CoroutineScope
import kotlinx.coroutines.SupervisorJob
import kotlinx.coroutines.asCoroutineDispatcher

class WaveformModule : Module() {
  /**
   * All Expo modules share one thread by default. Reading a sound over a slow network would hold up the others: no picker
   * would open, for example.
   */
  private val queue = CoroutineScope(Executors.newSingleThreadExecutor().asCoroutineDispatcher() + SupervisorJob())

  override fun definition() = ModuleDefinition {
    Name("CorvalineWaveform")

    AsyncFunction("read") { address: String ->
      Waveform.read(appContext.reactContext ?: throw Exceptions.ReactContextLost(), address)
    }.runOnQueue(queue)
  }
}
