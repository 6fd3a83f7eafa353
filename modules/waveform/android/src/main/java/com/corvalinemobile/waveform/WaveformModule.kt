package com.corvalinemobile.waveform

import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

class WaveformModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("CorvalineWaveform")

    AsyncFunction("read") { address: String ->
      Waveform.read(appContext.reactContext ?: throw Exceptions.ReactContextLost(), address)
    }
  }
}
