package com.corvalinemobile.waveform

import android.content.Context
import android.media.MediaCodec
import android.media.MediaExtractor
import android.media.MediaFormat
import android.net.Uri
import java.nio.ByteOrder
import java.nio.ShortBuffer
import kotlin.math.abs
import org.json.JSONArray

/** Computes the average loudness of each short part of a sound. */
object Waveform {
  /** The number of samples in one part, which lasts a few milliseconds. */
  private const val PART = 256
  /** In microseconds. */
  private const val TIMEOUT = 5_000L

  fun read(context: Context, address: String): Map<String, Any> {
    val extractor = MediaExtractor()
    try {
      extractor.setDataSource(context, Uri.parse(address), null)
      val track = (0 until extractor.trackCount).first { typeOf(extractor.getTrackFormat(it)).startsWith("audio/") }
      extractor.selectTrack(track)
      val format = extractor.getTrackFormat(track)
      val length = if (format.containsKey(MediaFormat.KEY_DURATION)) format.getLong(MediaFormat.KEY_DURATION) else 0L
      return mapOf("peaks" to JSONArray(decode(extractor, format)).toString(), "duration" to length / 1000.0)
    } finally {
      extractor.release()
    }
  }

  private fun typeOf(format: MediaFormat) = format.getString(MediaFormat.KEY_MIME).orEmpty()

  private fun decode(extractor: MediaExtractor, format: MediaFormat): List<Int> {
    val peaks = mutableListOf<Int>()
    val codec = MediaCodec.createDecoderByType(typeOf(format))
    try {
      codec.configure(format, null, null, 0)
      codec.start()
      val info = MediaCodec.BufferInfo()
      var isFed = false
      do {
        if (!isFed) isFed = feed(codec, extractor)
        val index = codec.dequeueOutputBuffer(info, TIMEOUT)
        if (index < 0) continue
        codec.getOutputBuffer(index)?.let { measure(it.order(ByteOrder.nativeOrder()).asShortBuffer(), peaks) }
        codec.releaseOutputBuffer(index, false)
      } while (info.flags and MediaCodec.BUFFER_FLAG_END_OF_STREAM == 0)
    } finally {
      codec.release()
    }
    return peaks
  }

  /** Passes the next data of the file to the decoder. Returns true at the end of the file. */
  private fun feed(codec: MediaCodec, extractor: MediaExtractor): Boolean {
    val index = codec.dequeueInputBuffer(TIMEOUT)
    val buffer = (if (index >= 0) codec.getInputBuffer(index) else null) ?: return false
    val size = extractor.readSampleData(buffer, 0)
    if (size < 0) {
      codec.queueInputBuffer(index, 0, 0, 0, MediaCodec.BUFFER_FLAG_END_OF_STREAM)
      return true
    }
    codec.queueInputBuffer(index, 0, size, extractor.sampleTime, 0)
    extractor.advance()
    return false
  }

  private fun measure(samples: ShortBuffer, peaks: MutableList<Int>) {
    while (samples.hasRemaining()) {
      val length = minOf(PART, samples.remaining())
      var sum = 0
      repeat(length) { sum += abs(samples.get().toInt()) }
      peaks += sum / length
    }
  }
}
